/*
 * Holds the requests behind the branding screen: reading, adding and switching short addresses,
 * previewing the site behind one, and saving a group's alternative names. The two changes to
 * existing records send the version the caller last read together with the new values.
 */
import { apiChange, apiPath, apiRequest, loadShared } from '../../../core/api';
import type { Group, Items } from '../../../core/records';
import { loadOrganizerSite, type OrganizerSiteData } from '../../../site';

/**
 * What the form supplies for a new address. The state and version in ShortAddress are not part of
 * it.
 */
export interface NewShortAddress {
  slug: string;
  kind: 'site' | 'group';
  /** The group's id; empty for the whole site. */
  target_id: string;
}

export interface ShortAddress extends NewShortAddress {
  active: boolean;
  version: number;
}

export type PublicSiteView = Pick<OrganizerSiteData, 'site' | 'groups'>;

export function loadShortAddresses(): Promise<Items<ShortAddress>> {
  return apiRequest('/branding/aliases');
}

export function addShortAddress(address: NewShortAddress): Promise<unknown> {
  return apiRequest('/branding/aliases', address);
}

export function switchShortAddress({ slug, version, active }: ShortAddress): Promise<unknown> {
  // Sends the opposite of the state the caller holds, so the record must be current. An active
  // address at version 3 gives version 3 with active false.
  const change = { version, active: !active };
  return apiChange(apiPath`/branding/aliases/${slug}`, change, loadShortAddresses, { method: 'PATCH' });
}

export function previewShortAddress({ slug }: ShortAddress): Promise<PublicSiteView> {
  // The preview flag goes along with the slug.
  return loadOrganizerSite({ alias: slug, preview: true });
}

/**
 * Takes id and version from the group and leaves its other fields out of the request, so only the
 * names are put forward for change.
 */
export function saveGroupNames({ id, version }: Group, aliases: string[]): Promise<unknown> {
  return apiChange(apiPath`/resources/groups/${id}`, { version, aliases }, loadShared, { method: 'PATCH' });
}
