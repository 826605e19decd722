/*
 * Turns the completeness flags of a report into one amber notice with a line for each reason.
 * Unmarked classes get their own line with a link to the place where attendance is filled in,
 * while the other caveats come as ready texts and are listed after it. Without flags, or with no
 * line to show, nothing is rendered.
 */
import { panelHref } from '../../../core/links';
import { Icon, LinkButton, Notice } from '../../../ui';
import { translate } from '../../../ui/translation';
import type { Completeness, Costs, RevenueSplit } from './report';
import { formatCount, missingRatesCaveat, unattributedCaveat, undatedCaveat } from './wording';

interface Props {
  completeness?: Completeness | null;
  split?: RevenueSplit | null;
  costs?: Costs | null;
}

/** Which figures are approximate, and why. */
export function ReportCompletenessNotice({ completeness, split, costs }: Props) {
  if (!completeness?.flags) return null;
  const { flags, unmarked_classes, unmarked_path, unknown_cancellations } = completeness;
  // The split and the costs need both their flag and their data, since the text is made from the
  // data. The texts also serve as list keys, so they have to differ from each other.
  const caveats = [
    flags.revenue_split && split && unattributedCaveat(split),
    flags.retention && undatedCaveat(unknown_cancellations),
    flags.costs && costs && missingRatesCaveat(costs),
  ].filter(Boolean);
  // Attendance is tested apart because its line is not among the caveats.
  if (!flags.attendance && caveats.length === 0) return null;
  return (
    <Notice tone="amber" calm>
      <b>{translate('Część wskaźników jest przybliżona')}</b>
      <ul>
        {flags.attendance && (
          <li>
            {translate('Dane przybliżone: zakończone zajęcia bez obecności: {0}', formatCount(unmarked_classes))}{' '}
            <LinkButton href={panelHref(unmarked_path) ?? '/panel/obecnosci'}>
              {translate('Uzupełnij obecności')}
              <Icon name="ArrowRight" size={16} className="go" />
            </LinkButton>
          </li>
        )}
        {caveats.map((caveat) => (
          <li key={caveat}>{caveat}</li>
        ))}
      </ul>
    </Notice>
  );
}
