/*
 * Shows the filtered requests beside the detail of the chosen one. The choice and the view come
 * from the parent, while the list is derived from the plan's data on each render. The detail is
 * drawn from the choice and not from the filtered list, so a request stays open even when the
 * current view leaves it out. Opening scrolls the detail into view, and closing gives the focus
 * back to the row.
 */
import { useLayoutEffect, useRef } from 'preact/hooks';
import type { Room, StaffingRequest } from '../../../core/records';
import type { SessionUser } from '../../../core/session';
import { formatTerm } from '../../../core/time';
import { Avatar, bringIntoView, EmptyState, FilterSelect, Icon, StatusPill } from '../../../ui';
import { translate } from '../../../ui/translation';
import { RequestDetail } from './RequestDetail';
import { type RequestView, requestsIn, requestViews, staffingStatuses } from './staffing';
import type { RequestChoice } from './use-request-choice';
import type { Staffing } from './use-staffing';

interface Props {
  user: SessionUser;
  rooms: readonly Room[];
  plan: Staffing;
  choice: RequestChoice;
}

/** The requests on the left, the chosen one on the right; below one another where there is no room for both. */
export function RequestsTab({ user, rooms, plan, choice }: Props) {
  const { request, view } = choice;
  // The two refs serve opening and closing: detail is the target for scrolling, list is searched
  // for the row that gets the focus back.
  const detail = useRef<HTMLElement>(null);
  const list = useRef<HTMLUListElement>(null);
  // Undefined until the plan has data, and then the list card is not drawn at all. An empty array
  // means that the view holds no requests, and the empty state appears.
  const shown = plan.data && requestsIn(view, plan.data.items, user);

  // Depends on the id alone, so fresh data for the same request doesn't move the page under the
  // reader. Closing makes the id undefined and causes no scrolling.
  useLayoutEffect(() => {
    // On a phone the detail begins below the list, beside a long list above the window.
    if (request?.id) bringIntoView(detail.current);
  }, [request?.id]);

  // The close button disappears together with the detail, which would leave keyboard users without
  // a focused element, so the focus goes to the button of the row they came from.
  const close = () => {
    // Relies on each list item carrying the request id as its DOM id. If the view has since
    // filtered the request out, no row is found and the focus step is skipped.
    const row = [...(list.current?.children ?? [])].find(({ id }) => id === request?.id);
    choice.select('');
    row?.querySelector('button')?.focus();
  };

  // The key on the detail is choice.turn and not the request id, so a new turn starts the detail
  // afresh even for the same request.
  return (
    <div class="stf-requests">
      <div class="stf-bar">
        <FilterSelect
          label={translate('Widok próśb')}
          value={view}
          onValue={choice.setView}
          options={Object.entries(requestViews).map(([value, label]) => ({
            value: value as RequestView,
            label: translate(label),
          }))}
        />
        <p class="footnote">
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
                <RequestRow request={one} chosen={one.id === request?.id} onChoose={() => choice.select(one.id)} />
              </li>
            ))}
          </ul>
        </div>
      )}
      <section ref={detail} class="card stf-detail">
        {request ? (
          <RequestDetail key={choice.turn} request={request} user={user} rooms={rooms} plan={plan} onClose={close} />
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

/**
 * The whole row is one button, which is also what close looks for inside the list item. When the
 * row isn't chosen, aria-current is undefined, so the attribute is left out instead of reading
 * "false". A proposed person is shown after an arrow, as in "A → B"; without one, only the current
 * instructor's name appears.
 */
function RequestRow({ request, chosen, onChoose }: RowProps) {
  const { status, name, occurrence, original_name, target_name } = request;
  return (
    <button type="button" class="row stf-row" aria-current={chosen || undefined} onClick={onChoose}>
      <Avatar id={request.original_id} name={original_name} size={36} />
      <span class="grow">
        <StatusPill states={staffingStatuses} status={status} />
        <b>{name}</b>
        <small>{occurrence ? formatTerm(occurrence.start) : translate('Termin niedostępny')}</small>
        <small>{target_name ? `${original_name} → ${target_name}` : original_name}</small>
      </span>
      <Icon name="ChevronRight" size={18} />
    </button>
  );
}
