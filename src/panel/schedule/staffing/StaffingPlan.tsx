import type { BootstrapData, StaffingStatus } from '../../../core/records';
import type { Reload } from '../../../core/screen-props';
import type { SessionUser } from '../../../core/session';
import { Button, Icon, photoSources, ScreenIntro, ScreenOutcome, Skeleton } from '../../../ui';
import { translate } from '../../../ui/translation';
import { AvailabilityTab } from './AvailabilityTab';
import { RequestForm } from './RequestForm';
import { RequestsTab } from './RequestsTab';
import { staffingStatus } from './staffing';
import { type StaffingTab, useStaffing } from './use-staffing';
import './staffing.css';

interface Props {
  user: SessionUser;
  data: BootstrapData;
  onDone: Reload;
}

/** Substitutes for single classes, from the request to the approved change, and the times in which people can help. */
export function StaffingPlan({ user, data, onDone }: Props) {
  const plan = useStaffing(onDone);
  const { records, busy, error, tab } = plan;
  if (!records.data && records.loading) return <Skeleton shape="page" label={translate('Wczytywanie planu kadry')} />;

  const requests = records.data?.items;
  const count = (counts: (status: StaffingStatus) => boolean) =>
    requests ? requests.filter(({ status }) => counts(status)).length : '–';

  return (
    <div class="screen">
      <ScreenIntro
        eyebrow={translate('DOBRY ZESPÓŁ. SPOKOJNY PLAN.')}
        title={[translate('Każde zajęcia'), translate('w dobrych rękach.')]}
        text={translate('Dostępność, propozycja i wspólna decyzja. Zadbaj o ciągłość zajęć w jednym miejscu.')}
        action={
          <Button type="button" onClick={plan.openForm}>
            <Icon name="Plus" size={18} />
            {translate('Zgłoś zastępstwo')}
          </Button>
        }
        aside={<IntroPhoto />}
        facts={[
          {
            icon: 'Clock3',
            value: count((status) => staffingStatus(status).active),
            label: translate('Otwarte prośby'),
          },
          {
            icon: 'MessageCircle',
            value: count((status) => status === 'offered'),
            label: translate('Czekają na odpowiedź'),
          },
          {
            icon: 'CheckCheck',
            value: count((status) => status === 'applied'),
            label: translate('Zatwierdzone zmiany'),
          },
        ]}
      />
      <PlanTabs tab={tab} onTab={plan.setTab} />
      <ScreenOutcome
        error={error}
        notice={records.notice}
        busy={busy}
        action={
          <button type="button" class="small-link" disabled={busy} onClick={() => records.refresh()}>
            {translate('Odśwież dane')}
          </button>
        }
      />
      {tab === 'requests' ? (
        <RequestsTab user={user} rooms={data.rooms ?? []} plan={plan} />
      ) : (
        <AvailabilityTab user={user} records={records} busy={busy} />
      )}
      {plan.form && (
        <RequestForm
          user={user}
          data={data}
          classId={plan.form.classId}
          error={records.error}
          busy={busy}
          onSend={plan.report}
          onClose={plan.closeForm}
        />
      )}
    </div>
  );
}

function IntroPhoto() {
  return (
    <figure class="intro-aside stf-photo">
      <img {...photoSources('education', '240px')} alt={translate('Prowadzenie zajęć — zdjęcie ilustracyjne')} />
      <figcaption>
        <Icon name="UserRoundCheck" size={18} />
        {translate('Więcej wsparcia. Mniej pośpiechu.')}
      </figcaption>
    </figure>
  );
}

function PlanTabs({ tab, onTab }: { tab: StaffingTab; onTab: (tab: StaffingTab) => void }) {
  const tabs = [
    { key: 'requests', label: translate('Zastępstwa'), icon: 'Users' },
    { key: 'availability', label: translate('Dyspozycyjność'), icon: 'CalendarDays' },
  ] as const;
  return (
    <div class="ov-segments">
      {tabs.map(({ key, label, icon }) => (
        <button
          key={key}
          type="button"
          aria-pressed={tab === key}
          class={tab === key ? 'active' : undefined}
          onClick={() => onTab(key)}
        >
          <Icon name={icon} size={18} />
          {label}
        </button>
      ))}
    </div>
  );
}
