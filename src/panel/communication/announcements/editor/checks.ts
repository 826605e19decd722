import { text } from '../../../../ui/translation';
import { isSecureLink } from '../announcement';
import { groupsLeftOut, isIncomplete } from './audience';
import { type AnnouncementDraft, isPublished, plannedInstant } from './draft';
import type { ReachCount } from './reach';
import { fromWarsawWallTime } from './wall-time';

const isLater = (instant: string | null, than: number) => !!instant && Date.parse(instant) > than;

/** What first keeps a draft from being saved, as a Polish source text, or "". `opened` is the time it was planned for. */
export function draftFault(draft: AnnouncementDraft, reach: ReachCount | null, opened = '', now = Date.now()): string {
  const open = !isPublished(draft);
  const planned = plannedInstant(draft);
  if (draft.title.trim().length < 3) return text('Wpisz tytuł (co najmniej 3 znaki).');
  if (!draft.body.trim()) return text('Wpisz treść ogłoszenia.');
  if (open && isIncomplete(draft.audience)) return text('Wybierz odbiorców ogłoszenia.');
  if (groupsLeftOut(draft).length > 0) return text('Odbiorcy muszą obejmować grupy wszystkich zajęć ze zmiany.');
  // It may have gone out in time while somebody corrected it: then the server says so.
  const earliest = draft.status === 'scheduled' && draft.schedule === opened ? 0 : now + 60_000;
  if (open && draft.mode === 'schedule' && !isLater(planned, earliest)) {
    return text('Podaj przyszłą datę i godzinę publikacji.');
  }
  if (draft.expires && !isLater(fromWarsawWallTime(draft.expires), planned ? Date.parse(planned) : now)) {
    return text('Data wygaśnięcia musi być późniejsza niż publikacja.');
  }
  if (draft.map_url && !isSecureLink(draft.map_url)) return text('Link do mapy musi zaczynać się od https://');
  if (open && reach?.numbers && !reach.loading && !reach.numbers.total) {
    return text('Wybrani odbiorcy nie obejmują żadnej osoby.');
  }
  return '';
}
