/*
 * Lists the groups with a meter of how full each is, cut short until the person asks for the rest.
 * The figure and the count of seats in the heading come from the occupancy KPI and are not added
 * up from the rows. GroupMeter draws one row and deals with each missing figure on its own.
 */
import { useState } from 'preact/hooks';
import { Link } from 'wouter-preact';
import { joinFacts } from '../../../../core/facts';
import { panelHref } from '../../../../core/links';
import { formatPercent } from '../../../../core/numbers';
import { Icon, LinkButton, Pill, ProgressBar, QuietLine } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { byOccupancy } from '../figures';
import type { BreakdownRow, ReportKpis } from '../report';
import { formatCount } from '../wording';
import { ReportCard } from './ReportCard';

/**
 * With exactly this many groups there is nothing to unfold, so the button appears from the ninth
 * group on.
 */
const shownAtFirst = 8;

interface Props {
  groups: readonly BreakdownRow[];
  occupancy: ReportKpis['occupancy'];
}

export function GroupOccupancyCard({ groups, occupancy }: Props) {
  const [expanded, setExpanded] = useState(false);
  // The whole list is put in order before it is cut, so the short list holds the first of all
  // groups. An undefined end makes slice keep everything: of 12 groups, 8 are shown at first and
  // 12 once expanded.
  const shown = byOccupancy(groups).slice(0, expanded ? undefined : shownAtFirst);
  return (
    <ReportCard
      icon="Layers3"
      tone="purple"
      title={translate('Obłożenie grup')}
      subtitle={
        occupancy &&
        translate(
          'Stan bieżący · {0} z {1} miejsc zajętych',
          formatCount(occupancy.enrolled),
          formatCount(occupancy.capacity),
        )
      }
      figure={typeof occupancy?.value === 'number' ? formatPercent(occupancy.value) : undefined}
      foot={
        groups.length > shownAtFirst && (
          <div class="card-foot">
            <LinkButton aria-expanded={expanded} onClick={() => setExpanded(!expanded)}>
              {expanded ? translate('Pokaż mniej') : translate('Pokaż wszystkie ({0})', groups.length)}
              <Icon name={expanded ? 'ChevronUp' : 'ChevronDown'} size={16} />
            </LinkButton>
          </div>
        )
      }
    >
      {groups.length === 0 ? (
        <QuietLine icon="Info">{translate('Brak grup w wybranym zakresie.')}</QuietLine>
      ) : (
        <ul class="rows">
          {shown.map((group) => (
            <GroupMeter key={group.id} {...group} />
          ))}
        </ul>
      )}
    </ReportCard>
  );
}

/**
 * The pill for a full group needs a capacity above 0, so a group with 0 or unknown places never
 * counts as full. With 10 places, 10 or 11 enrolled earn it and 9 do not; a missing enrolled count
 * is taken as 0.
 */
function GroupMeter(group: BreakdownRow) {
  const { path, enrolled, capacity, occupancy, waitlist, branch_name, instructor_name } = group;
  const name = group.name || translate('Bez nazwy');
  // Used both on the screen and in the meter's spoken label. When occupancy is not a number, the
  // small text leaves it out and a missing value draws the bar at 0.
  const share = formatPercent(occupancy);
  return (
    <li class="meter-row">
      <div>
        <Link class="grow-target" href={panelHref(path) ?? '/panel/grupy'}>
          {name}
        </Link>
        {!!waitlist && <Pill tone="gold">{translate('Oczekuje: {0}', formatCount(waitlist))}</Pill>}
        {!!capacity && (enrolled ?? 0) >= capacity && <Pill tone="green">{translate('Komplet')}</Pill>}
      </div>
      <span class="num">{translate('{0}/{1} miejsc', formatCount(enrolled), formatCount(capacity))}</span>
      <small class="sub">{joinFacts(branch_name, instructor_name, typeof occupancy === 'number' && share)}</small>
      <span role="img" aria-label={translate('{0}: obłożenie {1}', name, share)}>
        <ProgressBar value={occupancy ?? 0} max={100} />
      </span>
    </li>
  );
}
