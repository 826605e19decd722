/*
 * Shows one logistics plan with its place, times and free seats, and a row for each seat that
 * concerns the viewer. A family gets a row per eligible child, with a button to ask for a seat or
 * give it up; others get a row per request, with decisions if they may manage. The rules for both
 * look at the plan, the request and the current time, and each click is written through onAction.
 * Editing opens another dialog instead.
 */
import { useNow } from '../../../core/time';
import {
  AskFirst,
  Button,
  ExportDownloadButton,
  Icon,
  ProgressBar,
  RecordFact,
  RecordFacts,
  Row,
  StatusPill,
} from '../../../ui';
import { text, translate } from '../../../ui/translation';
import { decideSeat, type SeatDecision, type SeatWish, sendSeatWish, travelListPath } from './api';
import { seatDecisions, seatWish } from './desk-rules';
import { planStateLabels, seatStateLabels } from './labels';
import type { DeskProps } from './page';
import type { LogisticsPlan, Named, SeatRequest, TournamentLogisticsBlock } from './records';
import { formatPlanTime } from './times';
import { isFamilyView } from './tournament';

/**
 * The satisfies check makes a new kind of decision fail to compile until it has a label here.
 */
const decisionLabels = {
  confirmed: text('Potwierdź miejsce'),
  waitlisted: text('Przenieś na listę rezerwową'),
  declined: text('Odrzuć zgłoszenie'),
} satisfies Record<SeatDecision, string>;

const wishNotices = {
  request: text('Zgłoszenie miejsca zostało zapisane.'),
  withdraw: text('Zgłoszenie zostało wycofane.'),
} satisfies Record<SeatWish['action'], string>;

/**
 * The rights come from two places: logistics.can_manage covers editing and seat decisions,
 * tournament.can_record the travel list.
 */
interface Props extends DeskProps {
  logistics: TournamentLogisticsBlock;
  plan: LogisticsPlan;
}

export function PlanCard(props: Props) {
  const { tournament, logistics, plan } = props;
  const { kind, place, destination, capacity, available } = plan;
  // Read once for the card and handed down, so that its rows are judged by the same moment.
  const now = useNow();
  const family = isFamilyView(tournament);
  // A family's rows start from the children and not from the requests, or a child without a
  // request would have no row to ask from. The list of eligible children may be missing, and then
  // no rows are drawn.
  const seats = family
    ? logistics.eligible?.map((child) => <ChildSeat key={child.id} {...props} child={child} now={now} />)
    : plan.requests.map((request) => <RequestedSeat key={request.id} {...props} request={request} now={now} />);
  // The seat count is tested by type and not by truth, because 0 free seats must still be shown.
  // With a capacity of 20 and 5 available the bar stands at 15 of 20; with 0 available it is full.
  // A missing count hides bar and text together.
  return (
    <article class="card trn-plan">
      <div class="trn-plan-body">
        <header class="line">
          <h4>{plan.title}</h4>
          <StatusPill states={planStateLabels} status={plan.state} />
        </header>
        <RecordFacts>
          <RecordFact icon="MapPin">
            {kind === 'transport' && destination ? `${place} → ${destination}` : place}
          </RecordFact>
          <RecordFact icon="Clock3">{`${formatPlanTime(plan.starts)} – ${formatPlanTime(plan.ends)}`}</RecordFact>
        </RecordFacts>
        {typeof available === 'number' && (
          <p class="trn-progress">
            <ProgressBar steps value={capacity - available} max={capacity} />
            {translate('Dostępne miejsca: {0} z {1}', available, capacity)}
          </p>
        )}
        {plan.instructions && <p class="typed is-quiet">{plan.instructions}</p>}
        {!family && <PlanActions {...props} />}
      </div>
      {!!seats?.length && <ul class="rows">{seats}</ul>}
    </article>
  );
}

/**
 * Each right brings its own button, and somebody may hold just one of them. With neither, nothing
 * is returned, so no empty row of actions is left on the card.
 */
function PlanActions({ tournament, logistics, plan, busy, onOpen }: Props) {
  if (!logistics.can_manage && !tournament.can_record) return null;
  return (
    <div class="row-actions">
      {logistics.can_manage && (
        <Button secondary small icon="Pencil" disabled={busy} onClick={() => onOpen({ kind: 'plan', plan })}>
          {translate('Edytuj plan')}
        </Button>
      )}
      {tournament.can_record && (
        <ExportDownloadButton
          className="button secondary small"
          path={travelListPath(tournament, plan.id)}
          name="orvano-logistics.csv"
        >
          <Icon name="Download" size={16} />
          {translate('Lista wyjazdu CSV')}
        </ExportDownloadButton>
      )}
    </div>
  );
}

function ChildSeat({ tournament, plan, child, now, busy, onAction }: Props & { child: Named; now: number }) {
  // Undefined for a child nobody has asked for yet. The rule for the button and the status pill
  // below both have to accept that.
  const request = plan.requests.find(({ participant_id }) => participant_id === child.id);
  const action = seatWish(plan, request, now);
  // An unknown number of free seats counts as 1, so the button offers a seat. Only a known count
  // of 0 or less turns it into joining the waiting list.
  const asking = translate((plan.available ?? 1) > 0 ? 'Zgłoś miejsce' : 'Dołącz do listy rezerwowej');
  // Takes the action as a parameter because the outer one may still be empty at this point; the
  // button below is made only when there is one. The same value picks the request and the notice,
  // so the two cannot disagree.
  const send = (action: SeatWish['action']) =>
    onAction(
      () => sendSeatWish(tournament, plan.id, { participant_id: child.id, action }),
      translate(wishNotices[action]),
    );
  // When the rules allow no action this stays empty, and the row shows just the name and the
  // state.
  const button = action && (
    <Button
      onClick={() => send(action)}
      secondary
      small
      lead={action === 'request'}
      danger={action === 'withdraw'}
      disabled={busy}
    >
      {action === 'withdraw' ? translate('Wycofaj miejsce') : asking}
    </Button>
  );
  // Only giving up a confirmed seat is asked about first, since that seat may go to somebody else.
  // A first request or leaving the waiting list goes out at once.
  return (
    <Row
      title={child.name}
      actions={
        button && request?.state === 'confirmed' ? (
          <AskFirst
            subject={
              <>
                <b>{child.name}</b> · {plan.title}
              </>
            }
            loses={translate('Miejsce może przypaść kolejnej osobie.')}
          >
            {button}
          </AskFirst>
        ) : (
          button
        )
      }
      detail={<StatusPill states={seatStateLabels} status={request?.state} />}
    />
  );
}

function RequestedSeat(props: Props & { request: SeatRequest; now: number }) {
  const { tournament, logistics, plan, request, now, busy, onAction } = props;
  // Without the right to manage the list is empty, so the row shows the state of the request but
  // no buttons.
  const decisions = logistics.can_manage ? seatDecisions(plan, request, now) : [];
  const decide = (state: SeatDecision) =>
    onAction(() => decideSeat(tournament, plan.id, request, state), translate('Decyzja o miejscu została zapisana.'));
  // Its label is told apart from a namesake's.
  const player = tournament.entrants.find(({ participant_id }) => participant_id === request.participant_id);
  // If no entrant carries the request's participant_id, the name in the request itself is shown.
  return (
    <Row
      title={player?.label ?? request.participant}
      actions={
        decisions.length > 0 &&
        decisions.map((state) => (
          <Button
            key={state}
            secondary
            small
            lead={state === 'confirmed'}
            danger={state === 'declined'}
            disabled={busy}
            onClick={() => decide(state)}
          >
            {translate(decisionLabels[state])}
          </Button>
        ))
      }
      detail={<StatusPill states={seatStateLabels} status={request.state} />}
    />
  );
}
