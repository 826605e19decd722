/*
 * Sends the two payroll requests: one reads the rows of a month, the other approves one person's
 * pay for it.
 */
import { apiRequest, withQuery } from '../../../core/api';
import type { Items, PayrollRow } from '../../../core/records';

export interface PayApproval {
  /** YYYY-MM */
  month: string;
  staff_id: string;
}

export function loadPayroll(month: string): Promise<Items<PayrollRow>> {
  return apiRequest(withQuery('/payroll', { month }));
}

export function approvePay(approval: PayApproval): Promise<unknown> {
  return apiRequest('/payroll/approve', approval);
}
