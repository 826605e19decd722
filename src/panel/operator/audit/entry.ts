/*
 * Puts the platform's own audit actions into words: a label for each known action and a short line
 * made from its detail. The prefix of the action picks which parts of the detail are read, and
 * joinFacts puts together those that are there.
 */
import { joinFacts } from '../../../core/facts';
import { noFigure } from '../../../core/numbers';
import { entryOf } from '../../../core/tables';
import { text, translate } from '../../../ui/translation';
import type { AuditEntry } from '../../organization';
import { noticeAudienceLabels, noticeSeverityLabels } from '../notices/notice';

export const actionLabels = {
  'platform.notice_created': text('Utworzono komunikat'),
  'platform.notice_withdrawn': text('Wycofano komunikat'),
  'platform.flag_set': text('Zmieniono flagę funkcji'),
  'platform.flag_cleared': text('Przywrócono wartość domyślną flagi'),
};

/** One short line about an action of the platform; "" for any other, whose details are not the operator's to read. */
export function describeAuditDetail({ action, detail, resource_id }: Omit<AuditEntry, 'id' | 'created_at'>): string {
  // The detail may be null; the empty object then leaves each part undefined, and a flag action
  // still reads "flaga · —".
  const { flag, scope, enabled, severity, audience } = detail ?? {};
  if (action.startsWith('platform.flag')) {
    return joinFacts(
      String(flag || resource_id || translate('flaga')),
      scope === 'global' ? translate('globalnie') : String(scope || noFigure),
      typeof enabled === 'boolean' && translate(enabled ? 'włączona' : 'wyłączona'),
    );
  }
  if (action.startsWith('platform.notice')) {
    // A missing severity becomes the string "undefined", which has no label, so its part is left
    // out: a withdrawn notice with only an audience reads as that audience alone.
    const looks = [entryOf(noticeSeverityLabels, String(severity)), entryOf(noticeAudienceLabels, String(audience))];
    return joinFacts(...looks.map((look) => look && translate(look.label)));
  }
  return '';
}
