import { useLayoutEffect, useRef } from 'preact/hooks';
import type { Room, StaffingRequest } from '../../../core/records';
import type { SessionUser } from '../../../core/session';
import { EmptyState, Icon, Pill, SelectField } from '../../../ui';
import { translate } from '../../../ui/translation';
import { RequestDetail } from './RequestDetail';
import { dayAndTime, type RequestView, requestsIn, requestViews, staffingStatus } from './staffing';
import type { StaffingState } from './use-staffing';

interface Props {
  user: SessionUser;
  rooms: readonly Room[];
  plan: StaffingState;
}

/** The requests on the left, the chosen one on the right; below one another where there is no room for both. */
export function RequestsTab({ user, rooms, plan }: Props) {
  const { records, request, view } = plan;
  const detail = useRef<HTMLElement>(null);
  const list = useRef<HTMLUListElement>(null);
  const shown = records.data && requestsIn(view, records.data.items, user);

  useLayoutEffect(() => {
    // On a phone the detail begins below the list, beside a long list above the window.
    const top = detail.current?.getBoundingClientRect().top ?? 0;
    if (request?.id && (top < 0 || top > innerHeight / 2)) detail.current?.scrollIntoView();
  }, [request?.id]);

  const close = () => {
    const row = [...(list.current?.children ?? [])].find(({ id }) => id === request?.id);
    plan.select('');
    row?.querySelector('button')?.focus();
  };

  return (
    <div class="stf-requests">
      <div class="stf-bar">
        <SelectField
          label={translate('Widok próśb')}
          value={view}
          onValue={(next) => plan.setView(next as RequestView)}
          options={Object.entries(requestViews).map(([value, label]) => ({ value, label: translate(label) }))}
        />
        <p class="sub">
          {translate('Zajęcia zmieniają się dopiero po przyjęciu propozycji i zatwierdzeniu podglądu.')}
        </p>
      </div>
      {shown && (
        <div class="card stf-list">
          {shown.length === 0 && (
            <EmptyState
              icon="CalendarCheck"
              title={translate('Plan jest spokojny')}
              text={translate('Nie ma próśb w wybranym widoku.')}
            />
          )}
          <ul ref={list} class="rows">
            {shown.map((one) => (
              <li key={one.id} id={one.id}>
                <RequestRow request={one} chosen={one.id === request?.id} onChoose={() => plan.select(one.id)} />
              </li>
            ))}
          </ul>
        </div>
      )}
      <section ref={detail} class="card stf-detail">
        {request ? (
          <RequestDetail key={request.id} request={request} user={user} rooms={rooms} plan={plan} onClose={close} />
        ) : (
          <EmptyState
            icon="UserRoundCheck"
            title={translate('Dobra zmiana zaczyna się od rozmowy.')}
            text={translate('Wybierz prośbę, sprawdź szczegóły i zaplanuj kolejny krok.')}
          />
        )}
      </section>
    </div>
  );
}

interface RowProps {
  request: StaffingRequest;
  chosen: boolean;
  onChoose: () => void;
}

function RequestRow({ request, chosen, onChoose }: RowProps) {
  const { status, name, occurrence, original_name, target_name } = request;
  const { label, tone } = staffingStatus(status);
  return (
    <button type="button" class="row stf-row" aria-current={chosen || undefined} onClick={onChoose}>
      <span class="grow">
        <Pill tone={tone}>{translate(label)}</Pill>
        <b>{name}</b>
        <small>{occurrence ? dayAndTime(occurrence.start) : translate('Termin niedostępny')}</small>
        <small>{target_name ? `${original_name} → ${target_name}` : original_name}</small>
      </span>
      <Icon name="ChevronRight" size={18} />
    </button>
  );
}
