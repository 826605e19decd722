/*
 * Builds the line of facts under a document's name.
 */
import { joinFacts } from '../../../../core/facts';
import { translate } from '../../../../ui/translation';
import { formatShortDate } from '../format';
import type { ProfileDocument } from '../history';

/** The version, and when and by whom that very version was accepted. */
export function documentFacts({ version, current_accepted, accepted_at, accepted_by }: ProfileDocument): string {
  // Acceptances of other versions are dropped: at version 3, someone who accepted only version 2
  // is not named. The set below lists a repeated name once.
  const names = (accepted_by ?? []).filter((acceptance) => acceptance.version === version).map(({ name }) => name);
  return joinFacts(
    translate('Wersja {0}', version),
    current_accepted && accepted_at && translate('zaakceptowano {0}', formatShortDate(accepted_at)),
    [...new Set(names)].join(', '),
  );
}
