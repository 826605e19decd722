/*
 * Lets the office pick a guardian request from a list and approve or reject it beside its details.
 * One `action` carries the busy state, error and status for the list, the form and the status line
 * alike. A choice goes through `leave` before it takes effect, and a verdict is sent first,
 * followed by a refresh of the overview and then the outcome message. The form is shown while the
 * chosen request is open and the action has no status to report.
 */
import { useRef, useState } from 'preact/hooks';
import { joinFacts } from '../../../../core/facts';
import { leave } from '../../../../core/unsaved';
import { EmptyState, FilterBar, FilterSelect, Icon, LongList, Notice, Pill, StatusPill } from '../../../../ui';
import { text, translate } from '../../../../ui/translation';
import { reviewGuardianRequest, type Verdict } from '../api';
import { SafetyStatusLine } from '../pieces';
import type { FamilySafetyOverview, GuardianRequest } from '../records';
import { type Refresh, useSafetyAction } from '../safety-action';
import { formatSafetyStamp, requestKindLabel } from '../words';
import { DecisionForm } from './DecisionForm';
import { RequestDetail } from './RequestDetail';
import { isOpenRequest, requestStates } from './request';

/**
 * Keyed by the decision of a verdict, so `decide` can look the message up directly. A new kind of
 * decision needs an entry here.
 */
const outcomes = {
  approve: text('Wniosek zatwierdzony. Zmiana została zastosowana, a rodzina otrzymała powiadomienie.'),
  reject: text('Wniosek odrzucony. Skład opiekunów pozostaje bez zmian.'),
};

interface Props {
  overview: FamilySafetyOverview;
  mayInvite: boolean;
  refresh: Refresh;
}

/** The office verifies the people outside the program, and writes down here what it has decided. */
export function GuardianRequestReview({ overview, mayInvite, refresh }: Props) {
  const action = useSafetyAction();
  // Starts with the requests that still wait for a decision; "all" adds the closed ones.
  const [filter, setFilter] = useState<'open' | 'all'>('open');
  /** `turn` counts the choices: each begins with an empty form, and brings the details into sight. */
  const [choice, setChoice] = useState({ id: '', turn: 0 });
  // An overview without requests is treated as an empty list, which leads to the empty state.
  const requests = overview.requests ?? [];
  const listed = filter === 'open' ? requests.filter(isOpenRequest) : requests;
  // Searched among all requests, not the listed ones. A request just decided drops out of the
  // "open" list, yet its details and the outcome message stay on screen.
  const chosen = requests.find(({ id }) => id === choice.id);

  const columns = useRef<HTMLDivElement>(null);
  // Both steps sit in the callback, so the old message and the old choice remain until `leave`
  // runs it. `columns` marks the part of the page that is being left.
  const choose = (id: string) =>
    leave(
      () => {
        action.clear();
        // The number grows even when the same request is pressed again: turn 1 becomes 2, the
        // details get a new key, and the form in them starts over.
        setChoice({ id, turn: choice.turn + 1 });
      },
      { place: columns.current },
    );
  const decide = (request: GuardianRequest, verdict: Verdict) =>
    action.run(async () => {
      await reviewGuardianRequest(request, verdict);
      // Reached only if the verdict went through; a failure above skips both the refresh and the
      // message. Waiting here means the list already shows the new state when the outcome is
      // announced.
      await refresh();
      const outcome = outcomes[verdict.decision];
      // An approved removal is the one case with an extra sentence, since the contact details on
      // the child's card may need a look as well. The two parts are translated before they are
      // joined.
      return verdict.decision === 'approve' && request.kind === 'remove'
        ? `${translate(outcome)} ${translate('Sprawdź też dane kontaktowe na karcie dziecka.')}`
        : outcome;
    });

  // The status line has two possible places. With a request chosen it sits in the details, and
  // leaves errors to the form while that request is open; with none chosen, for instance because
  // the refresh no longer brings it, it stands below the columns, so the message is not lost.
  return (
    <>
      <Notice calm icon="ShieldCheck">
        {translate(
          'Zatwierdzenie zmienia dostęp do danych dziecka. Zweryfikuj tożsamość i uprawnienia poza systemem. Sprawy sporne rozpatruje administrator lub kierownik, a ostatniego opiekuna nie można usunąć.',
        )}
      </Notice>
      <div ref={columns} class="fs-review">
        <div class="card record-list">
          <FilterBar>
            <FilterSelect
              label={translate('Widok wniosków')}
              value={filter}
              onValue={setFilter}
              options={[
                { value: 'open', label: translate('Do rozpatrzenia') },
                { value: 'all', label: translate('Wszystkie') },
              ]}
            />
          </FilterBar>
          {listed.length === 0 && (
            <EmptyState
              icon="Inbox"
              title={translate('Brak wniosków')}
              text={translate(
                filter === 'open'
                  ? 'Żaden wniosek nie czeka na rozpatrzenie.'
                  : 'Nie złożono jeszcze wniosków o zmianę opiekunów.',
              )}
            />
          )}
          <LongList
            rows={listed}
            choice={filter}
            draw={(request) => (
              <RequestButton
                key={request.id}
                request={request}
                pressed={request === chosen}
                disabled={action.busy}
                onClick={() => choose(request.id)}
              />
            )}
          />
        </div>

        {chosen ? (
          <RequestDetail key={choice.turn} request={chosen} mayInvite={mayInvite}>
            {isOpenRequest(chosen) && !action.status && (
              <DecisionForm
                locked={!!chosen.custody_dispute && !overview.senior}
                busy={action.busy}
                error={action.error}
                onDecide={(verdict) => decide(chosen, verdict)}
              />
            )}
            <SafetyStatusLine action={action} errorElsewhere={isOpenRequest(chosen)} />
          </RequestDetail>
        ) : (
          <div class="card">
            <EmptyState
              icon="ShieldCheck"
              title={translate('Wybierz wniosek')}
              text={translate(
                'Sprawdź szczegóły, zweryfikuj osoby poza systemem i zdecyduj. Zmiana następuje dopiero po zatwierdzeniu.',
              )}
            />
          </div>
        )}
      </div>
      {!chosen && <SafetyStatusLine action={action} />}
    </>
  );
}

interface ButtonProps {
  request: GuardianRequest;
  pressed: boolean;
  disabled: boolean;
  onClick: () => void;
}

/**
 * `button` holds what is left of the props, `disabled` and `onClick`, and is spread onto the
 * element as it is. A prop added to `ButtonProps` would land there too unless it is taken out by
 * name. `aria-pressed` tells assistive technology which request is open beside the list.
 */
function RequestButton({ request, pressed, ...button }: ButtonProps) {
  return (
    <button {...button} type="button" class="row fs-request-row" aria-pressed={pressed}>
      <span class="grow">
        <span class="pill-row">
          <StatusPill states={requestStates} status={request.status} otherTone="purple" />
          {request.custody_dispute && <Pill tone="pink">{translate('Spór')}</Pill>}
        </span>
        <b>{joinFacts(requestKindLabel(request.kind), request.participant_name)}</b>
        <small>{joinFacts(request.requester_name, formatSafetyStamp(request.created_at))}</small>
      </span>
      <Icon name="ChevronRight" size={18} />
    </button>
  );
}
