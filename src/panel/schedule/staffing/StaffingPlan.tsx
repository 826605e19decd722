/*
 * Ties together the screen for substitutes and availability. One plan holds the loaded data and
 * the outcome of writes, and it is passed to both tabs and to the request form, so they share its
 * busy state. The address sets the tab, and a class id in the query leads either to an existing
 * request or to a prepared form. After a request is sent, the form closes and the new request is
 * chosen in the list.
 */
import { useEffect, useLayoutEffect, useState } from 'preact/hooks';
import { useLocation } from 'wouter-preact';
import { useQueryParam } from '../../../core/hooks';
import type { BootstrapData, StaffingRequest } from '../../../core/records';
import type { Reload } from '../../../core/screen-props';
import type { SessionUser } from '../../../core/session';
import { Button, Icon, IntroPhoto, LinkButton, ScreenIntro, ScreenOutcome, Skeleton } from '../../../ui';
import { translate } from '../../../ui/translation';
import { AvailabilityTab } from './AvailabilityTab';
import { RequestForm } from './RequestForm';
import { RequestsTab } from './RequestsTab';
import { isActive } from './staffing';
import { useRequestChoice } from './use-request-choice';
import { useStaffing } from './use-staffing';
import './staffing.css';

interface Props {
  user: SessionUser;
  data: BootstrapData;
  onDone: Reload;
}

type StaffingTab = 'requests' | 'availability';

/**
 * Only the end of the path counts: a path ending in '/dyspozycyjnosc' opens availability, any
 * other path opens the requests.
 */
const tabOf = (path: string): StaffingTab => (path.endsWith('/dyspozycyjnosc') ? 'availability' : 'requests');

/** Substitutes for single classes, from the request to the approved change, and the times in which people can help. */
export function StaffingPlan({ user, data, onDone }: Props) {
  // Called once here and passed down; a second call in a child would not be the plan whose outcome
  // this screen displays.
  const plan = useStaffing(onDone);
  const requests = plan.data?.items;
  const [path] = useLocation();
  // Local state is needed because the tab buttons switch the tab without touching the address.
  const [tab, setTab] = useState(() => tabOf(path));
  // A navigation overrides whatever tab was clicked before. As a layout effect it runs before the
  // browser paints, so the previous tab doesn't flash up.
  useLayoutEffect(() => setTab(tabOf(path)), [path]);
  // The callback clears the plan and brings the requests tab forward, since a request's detail is
  // drawn only there.
  const choice = useRequestChoice(requests, () => {
    plan.clear();
    setTab('requests');
  });

  /** The request form, on the class that a link named. */
  const [form, setForm] = useState<{ classId?: string }>();
  // The value is wrapped in an object so that an open form without a class differs from a closed
  // one: { classId: undefined } opens the form on the soonest class, while undefined keeps it
  // shut.
  const openForm = (classId?: string) => {
    plan.clear();
    setForm({ classId });
  };

  // The class id from the address, used once by the effect below and then emptied.
  const [linkedClass, setLinkedClass] = useQueryParam('occurrence');
  // Waits until the requests are loaded, because only they show whether the class already has an
  // open request. If a link names class X and an active request for X exists, that request is
  // opened; if the only request for X is no longer active, the form opens with X chosen.
  useEffect(() => {
    if (!linkedClass || !requests) return;
    // Somebody may have asked already: a second request for the same class would be refused.
    const known = requests.find((request) => isActive(request) && request.occurrence?.id === linkedClass);
    // Both ways clear the plan or choose a request before the parameter is emptied; the id is read
    // from this render, so emptying it afterwards loses nothing.
    if (known) choice.select(known.id);
    else openForm(linkedClass);
    // Without this, every new requests array would run the effect again and reopen the form or the
    // request that the user had just closed. The empty value stops the next run at the guard.
    setLinkedClass('');
  }, [linkedClass, requests]);

  // Stands in for the screen only during a load with nothing to show yet. A later reload keeps the
  // screen in place, and when loading ends without data the screen is drawn too, with its outcome
  // line and refresh link.
  if (!requests && plan.loading) return <Skeleton shape="page" label={translate('Wczytywanie planu kadry')} />;

  // A dash stands for data that is missing, while a real zero stays 0, because ?? replaces only
  // null and undefined. With the statuses offered, applied and offered, the three facts are
  // counted separately and the one for 'offered' shows 2.
  const count = (counts: (request: StaffingRequest) => boolean) => requests?.filter(counts).length ?? '–';

  return (
    <div class="screen">
      <ScreenIntro
        eyebrow={translate('DOBRY ZESPÓŁ. SPOKOJNY PLAN.')}
        title={[translate('Każde zajęcia'), translate('w dobrych rękach.')]}
        text={translate('Dostępność, propozycja i wspólna decyzja. Zadbaj o ciągłość zajęć w jednym miejscu.')}
        action={
          <Button type="button" icon="Plus" onClick={() => openForm()}>
            {translate('Zgłoś zastępstwo')}
          </Button>
        }
        aside={
          <IntroPhoto
            photo="education"
            alt={translate('Prowadzenie zajęć — zdjęcie ilustracyjne')}
            icon="UserRoundCheck"
            caption={translate('Więcej wsparcia. Mniej pośpiechu.')}
          />
        }
        facts={[
          {
            icon: 'Clock3',
            value: count(isActive),
            label: translate('Otwarte prośby'),
          },
          {
            icon: 'MessageCircle',
            tone: 'amber',
            value: count(({ status }) => status === 'offered'),
            label: translate('Czekają na odpowiedź'),
          },
          {
            icon: 'CheckCheck',
            tone: 'green',
            value: count(({ status }) => status === 'applied'),
            label: translate('Zatwierdzone zmiany'),
          },
        ]}
      />
      <PlanTabs tab={tab} onTab={setTab} />
      <ScreenOutcome
        error={plan.error}
        notice={plan.notice}
        busy={!!plan.busy}
        action={
          <LinkButton disabled={!!plan.busy} onClick={() => plan.refresh()}>
            {translate('Odśwież dane')}
          </LinkButton>
        }
      />
      {tab === 'requests' ? (
        <RequestsTab user={user} rooms={data.rooms ?? []} plan={plan} choice={choice} />
      ) : (
        <AvailabilityTab user={user} plan={plan} />
      )}
      {form && (
        <RequestForm
          user={user}
          data={data}
          classId={form.classId}
          plan={plan}
          onSent={(id) => {
            // The form is unmounted first, then the new request is chosen. The view is set as
            // well, because the filter in use may not list a request that has just been made.
            setForm(undefined);
            choice.select(id);
            choice.setView('active');
          }}
          onClose={() => setForm(undefined)}
        />
      )}
    </div>
  );
}

/**
 * Holds no state: the pressed look and aria-pressed both come from the tab passed in, so they
 * can't disagree.
 */
function PlanTabs({ tab, onTab }: { tab: StaffingTab; onTab: (tab: StaffingTab) => void }) {
  // Built on each render, so the labels are translated when they are drawn and not when the module
  // loads. The const assertion keeps the keys as literals, which lets onTab accept them as
  // StaffingTab.
  const tabs = [
    { key: 'requests', label: translate('Zastępstwa'), icon: 'Users' },
    { key: 'availability', label: translate('Dyspozycyjność'), icon: 'CalendarDays' },
  ] as const;
  return (
    <div class="ov-segments is-page">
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
