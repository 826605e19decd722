/*
 * Shows the groups that people are waiting to join, with the number waiting and the places free in
 * each. The total feeds the subtitle and the count, while the rows alone decide between the list
 * and the quiet line.
 */
import { Card, LinkButton, QuietLine } from '../../../ui';
import { plural, translate } from '../../../ui/translation';
import type { DashboardData, WaitlistRow } from './dashboard-data';
import { panelPath } from './row-facts';

const groups = '/panel/grupy';

export function WaitlistsCard({ data }: { data: DashboardData | undefined }) {
  // Undefined while loading. A total of 0 also takes the general subtitle, but is still passed on
  // as the count.
  const total = data?.waitlist.total;
  return (
    <Card
      className="db-card"
      icon="ClipboardList"
      tone="purple"
      title={translate('Listy oczekujące')}
      subtitle={
        total
          ? plural(total, 'osoba czeka na miejsce', 'osoby czekają na miejsce', 'osób czeka na miejsce')
          : translate('Osoby czekające na miejsce w grupach')
      }
      count={total}
      link={{ label: translate('Wszystkie grupy'), path: groups }}
      loading={!data}
    >
      {data?.waitlist.rows.length ? (
        <ul class="rows">
          {data.waitlist.rows.map((row) => (
            <GroupRow key={row.group_id} row={row} />
          ))}
        </ul>
      ) : (
        <QuietLine>{translate('Wszystkie zapisane osoby mają swoje miejsce.')}</QuietLine>
      )}
    </Card>
  );
}

/**
 * The number in the tile is hidden from screen readers because the same number follows in words.
 * Polish needs three forms: 1 osoba czeka, 3 osoby czekają, 5 osób czeka. No free places, whether
 * 0 or missing, has words of its own.
 */
function GroupRow({ row: { group_name, waiting, free, path } }: { row: WaitlistRow }) {
  return (
    <li class="row">
      <span class="ov-tile db-waiting num" aria-hidden="true">
        {waiting}
      </span>
      <span class="grow">
        <b>{group_name}</b>
        <small>
          {plural(waiting, 'osoba czeka', 'osoby czekają', 'osób czeka')}
          {' · '}
          {free ? plural(free, 'wolne miejsce', 'wolne miejsca', 'wolnych miejsc') : translate('Brak wolnych miejsc')}
        </small>
      </span>
      <LinkButton href={panelPath(path, groups)} aria-label={translate('Pokaż listę oczekujących: {0}', group_name)}>
        {translate('Pokaż')}
      </LinkButton>
    </li>
  );
}
