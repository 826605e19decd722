import type { OrganizationFacts } from '../../../src/panel/operator/organizations/api';
import { type Organization, platformState } from '../../world';

export interface ListedOrganization extends Organization {
  synthetic: boolean;
}

/** Customers that nobody can sign in to here: of them there is only what the operator sees. */
export const customersOf = platformState<(ListedOrganization & { facts: OrganizationFacts })[]>(() => []);

/** When the organizations that were there from the start were founded, by their ids. */
export const foundingsOf = platformState<Record<string, string>>(() => ({}));
