/*
 * A dashboard card that previews up to four branches with their photo, address and number of
 * active participants, and links to the full list. Without rows it offers a button for adding a
 * branch. It only displays what it is given; `data` is undefined while the dashboard loads.
 */
import { Link } from 'wouter-preact';
import { formatNumber } from '../../../core/numbers';
import { Button, Card, Icon, PanelEmptyState, photoSources } from '../../../ui';
import { polishForm, translate } from '../../../ui/translation';
import type { BranchRow, DashboardData } from './dashboard-data';
import { panelPath } from './row-facts';

/**
 * Serves the card's link and the add button, and goes to `panelPath` along with each row's own
 * path.
 */
const branches = '/panel/placowki';

/**
 * The count is the total, not the rows shown: with nine branches it says 9 above four rows.
 */
export function BranchesCard({ data }: { data: DashboardData | undefined }) {
  return (
    <Card
      className="db-card"
      icon="Building2"
      tone="blue"
      title={translate('Twoje placówki')}
      subtitle={translate('Aktywni uczestnicy w placówkach')}
      count={data?.branches.total}
      link={{ label: translate('Wszystkie placówki'), path: branches }}
      loading={!data}
    >
      {data?.branches.rows.length ? (
        <ul class="rows">
          {data.branches.rows.slice(0, 4).map((row) => (
            <li key={row.branch_id}>
              <PlaceRow row={row} />
            </li>
          ))}
        </ul>
      ) : (
        <PanelEmptyState
          compact
          icon="Building2"
          title={translate('Brak placówek')}
          text={translate('Dodaj pierwszą placówkę, aby zobaczyć jej obłożenie.')}
          action={
            <Button secondary href={branches}>
              {translate('Dodaj placówkę')}
            </Button>
          }
        />
      )}
    </Card>
  );
}

/**
 * Missing parts leave no gap: a row without a photo gets an icon tile, and one without a city
 * shows the address with no trailing comma. The image has an empty `alt` because the name stands
 * beside it. The number check lets 0 through, so an empty branch shows 0, while a missing count
 * hides the figure. One person reads "aktywny uczestnik"; the other two Polish forms are the same.
 */
function PlaceRow({ row: { name, address, city, photo, active_participants: people, path } }: { row: BranchRow }) {
  return (
    <Link class="row" href={panelPath(path, branches)}>
      {photo ? (
        <img class="db-photo" {...photoSources(photo, '48px')} width={48} height={48} alt="" loading="lazy" />
      ) : (
        <span class="ov-tile db-photo blue">
          <Icon name="Building2" />
        </span>
      )}
      <span class="grow">
        <b>{name}</b>
        <small class="clip">{[address, city].filter(Boolean).join(', ')}</small>
      </span>
      {typeof people === 'number' && (
        <span class="end db-people">
          <b class="num">{formatNumber(people)}</b>
          <small>
            {translate(polishForm(people, 'aktywny uczestnik', 'aktywnych uczestników', 'aktywnych uczestników'))}
          </small>
        </span>
      )}
    </Link>
  );
}
