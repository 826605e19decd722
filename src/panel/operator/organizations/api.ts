/*
 * Describes and requests the two reads behind the organization screens: a page of summaries for
 * the directory and the facts of one organization for the drawer.
 */
import { apiPath, apiRequest, withQuery } from '../../../core/api';

/**
 * Used both as the requested limit and as the pager's step. The two must stay equal, or pages
 * would overlap or skip rows.
 */
export const pageSize = 20;

export interface OrganizationSummary {
  id: string;
  name: string;
  slug: string;
  synthetic?: boolean;
  active_participants: number;
  members_total: number;
  groups: number;
  last_activity?: string | null;
}

export interface OrganizationPage {
  items: OrganizationSummary[];
  /** Of all pages. */
  total: number;
}

export interface DirectoryView {
  q: string;
  sort: 'created' | 'name';
  /**
   * Rows to skip: 0, 20, 40 and so on.
   */
  offset: number;
}

export interface OrganizationFacts {
  synthetic?: boolean;
  created_at: string;
  last_activity?: string | null;
  active_participants: number;
  groups: number;
  /** How many people have each role. */
  members?: Record<string, number> | null;
  /** Nothing, unlike an empty list, means that the server does not know. */
  modules?: { key: string; label: string }[] | null;
  audits?: { action: string; created_at: string }[] | null;
}

/**
 * The query is free text, so it is encoded before it joins the address: "A&B" becomes "A%26B" and
 * cannot begin another parameter.
 */
export function loadOrganizations({ q, sort, offset }: DirectoryView): Promise<OrganizationPage> {
  return apiRequest(
    withQuery(`/platform-center/organizations?q=${encodeURIComponent(q)}`, { sort, limit: pageSize, offset }),
  );
}

export function loadOrganizationFacts(id: string): Promise<OrganizationFacts> {
  return apiRequest(apiPath`/platform-center/organizations/${id}`);
}
