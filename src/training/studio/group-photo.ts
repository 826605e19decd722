/*
 * Picks a group's photo by its category, with 'education' where no entry is found.
 */
import type { Group } from '../../core/records';
import { entryOf } from '../../core/tables';
import { categoryPhotoKeys, photoSources } from '../../ui';

export function groupPhoto(group: Group | undefined, size: string) {
  return photoSources(entryOf(categoryPhotoKeys, group?.category ?? '') ?? 'education', size);
}
