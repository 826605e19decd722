import { organizationState } from '../../world';
import type { Content } from './pack';

/** Imported skill maps and lesson templates, which no list of the shared data holds. */
export const templatesOf = organizationState<{ id: string; name: string; content: Content }[]>(() => []);

/** The id of the record that was made from an item, by the item's id. */
export const importsOf = organizationState<Record<string, string>>(() => ({}));
