/*
 * Shows one organization in a read-only side drawer. The name and slug come from the directory row
 * and are there at once, while the facts are requested by id and drawn below when they arrive.
 * Facts only lays out what it is given and makes no request.
 */
import { formatNumber } from '../../../core/numbers';
import type { UserRole } from '../../../core/session';
import { Card, Detail, FactList, Pill, QuietLine, Row, SideDrawer } from '../../../ui';
import { text, translate } from '../../../ui/translation';
import { CountList } from '../centre/CountList';
import { formatDateShort, formatDateTimeShort } from '../centre/format';
import { Moment } from '../centre/Moment';
import { ResourceState } from '../centre/ResourceState';
import { usePlatformResource } from '../centre/resource';
import { loadOrganizationFacts, type OrganizationFacts, type OrganizationSummary } from './api';

/**
 * The satisfies clause makes the type check demand a label for each role, so a role added to
 * UserRole is reported here until it has one.
 */
const roleLabels = {
  owner: text('Właściciele'),
  admin: text('Administratorzy'),
  manager: text('Kierownicy'),
  reception: text('Recepcja'),
  instructor: text('Prowadzący'),
  parent: text('Rodzice'),
  platform: text('Operatorzy platformy'),
} satisfies Record<UserRole, string>;

interface Props {
  organization: OrganizationSummary;
  onClose: () => void;
}

export function OrganizationDetailDrawer({ organization: { id, name, slug }, onClose }: Props) {
  // The id serves both as the request's parameter and as the resource's key, which ties the loaded
  // facts to the organization that is open.
  const facts = usePlatformResource(() => loadOrganizationFacts(id), { key: id });
  return (
    <SideDrawer
      narrow
      readOnly
      title={name}
      subject={slug}
      closeLabel={translate('Zamknij szczegóły')}
      onClose={onClose}
    >
      <ResourceState of={facts} label={translate('Wczytywanie szczegółów organizacji')} />
      {facts.data && <Facts {...facts.data} />}
    </SideDrawer>
  );
}

/**
 * The rest object keeps the four values of the first card: creation date, last activity, active
 * participants and groups. The modules have three outcomes: a filled list gives pills, an empty
 * one says that no modules are on, and null or undefined says that there is no data. The audits
 * make no such distinction, so null and an empty list both give the quiet line. Audit rows are
 * keyed by position because an entry has only an action and a time, and two entries may share
 * both.
 */
function Facts({ synthetic, members, modules, audits, ...facts }: OrganizationFacts) {
  return (
    <>
      {synthetic && (
        <div class="pill-row">
          <Pill tone="gold">{translate('Dane przykładowe')}</Pill>
        </div>
      )}
      <div class="card pc-facts">
        <FactList>
          <Detail label={translate('Utworzona')}>{formatDateShort(facts.created_at)}</Detail>
          <Detail label={translate('Ostatnia aktywność')}>{formatDateTimeShort(facts.last_activity)}</Detail>
          <Detail label={translate('Aktywni uczestnicy')}>{formatNumber(facts.active_participants)}</Detail>
          <Detail label={translate('Grupy')}>{formatNumber(facts.groups)}</Detail>
        </FactList>
      </div>
      <Card padded title={translate('Zespół według ról')}>
        <CountList counts={members} labels={roleLabels} empty={translate('Brak członków.')} />
      </Card>
      <Card padded title={translate('Włączone moduły')}>
        {modules?.length ? (
          <div class="pill-row">
            {modules.map(({ key, label }) => (
              <Pill key={key}>{translate(label)}</Pill>
            ))}
          </div>
        ) : (
          <p class="sub">{translate(modules ? 'Brak włączonych modułów.' : 'brak danych')}</p>
        )}
      </Card>
      <Card
        title={translate('Ostatnie 20 działań w organizacji')}
        subtitle={translate('Wyłącznie rodzaj działania i czas — bez szczegółów i danych osobowych.')}
      >
        {audits?.length ? (
          <ul class="rows pc-log">
            {audits.map(({ action, created_at }, place) => (
              <Row key={place} title={action} end={<Moment at={created_at} />} />
            ))}
          </ul>
        ) : (
          <QuietLine icon="History">{translate('Brak wpisów.')}</QuietLine>
        )}
      </Card>
    </>
  );
}
