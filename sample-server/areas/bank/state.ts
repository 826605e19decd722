import type { BankTransaction } from '../../../src/panel/finance/bank/api';
import { organizationState } from '../../world';
import type { Operation, Statement } from './formats/statement';

export type StoredTransfer = Operation &
  Pick<BankTransaction, 'id' | 'version' | 'status' | 'allocations' | 'decided_by' | 'decided_at' | 'note'>;

export interface StoredImport extends Omit<Statement, 'operations'> {
  id: string;
  file_name: string;
  /** Of the uploaded bytes; a seeded import has none. */
  digest: string;
  period_from: string;
  period_to: string;
  created_at: string;
  user_name: string;
  total: number;
  incoming: number;
  /** The incoming ones that no earlier import had. */
  transfers: StoredTransfer[];
}

/** Newest first. */
export const importsOf = organizationState<StoredImport[]>(() => []);
