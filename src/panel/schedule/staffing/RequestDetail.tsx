/*
 * Shows one substitute request in full: its state, the class, the people involved, the steps open
 * to this user, and the history. Which steps appear is decided in one place by requestSteps, from
 * the request and the user, and each block below checks its own flag. Answers and cancelling are
 * sent from here, while proposing and approving are handed to components with state of their own.
 * All of them share one plan, so work in one disables the buttons of the others.
 */
import { joinFacts } from '../../../core/facts';
import { labelOf } from '../../../core/labels';
import type { Room, StaffingRequest } from '../../../core/records';
import type { SessionUser } from '../../../core/session';
import { formatDate, formatTerm, formatTime, longDay } from '../../../core/time';
import { AskFirst, Avatar, Button, IconButton, LinkButton, StatusPill, TimelineEntry } from '../../../ui';
import { text, translate } from '../../../ui/translation';
import { type Decision, decideRequest } from './api';
import { Candidates } from './Candidates';
import { ChangeApproval } from './ChangeApproval';
import { DetailPart } from './DetailPart';
import { requestSteps, staffingStatuses } from './staffing';
import type { Staffing } from './use-staffing';

interface Props {
  request: StaffingRequest;
  user: SessionUser;
  rooms: readonly Room[];
  plan: Staffing;
  onClose: () => void;
}

/**
 * What the user reads after each decision. The satisfies clause makes a missing or misspelt
 * decision a type error, so a new Decision can't go without its notice.
 */
const decisionNotices = {
  accept: text('Przyjęto propozycję. Zmiana czeka jeszcze na zatwierdzenie administracji.'),
  decline: text('Propozycja odrzucona. Organizator może wskazać inną osobę.'),
  cancel: text('Prośba anulowana.'),
} satisfies Record<Decision, string>;

/**
 * The parent gives this component a key, so local state further down lasts only as long as that
 * key and the keys set below stay the same.
 */
export function RequestDetail({ request, user, rooms, plan, onClose }: Props) {
  const { status, name, occurrence, reason, target_name } = request;
  // The flags are checked independently of one another; cancelling, for example, can be offered
  // next to another step.
  const steps = requestSteps(request, user);
  // Builds the props that the three decision buttons spread. The decision itself is the name of
  // the write: while 'accept' is running, plan.busy equals 'accept', so that button shows
  // progress, and the decline and cancel buttons are disabled without showing it.
  const decides = (decision: Decision) => ({
    disabled: !!plan.busy,
    busy: plan.busy === decision,
    // Built on render but run on click. The write gets the request from this render, so the
    // decision refers to the state the user was looking at.
    onClick: () =>
      plan.write(() => decideRequest(request, decision), { name: decision, notice: decisionNotices[decision] }),
  });

  // The two keys differ on purpose. Candidates is keyed by version, so any change to the request
  // drops a list found for the earlier state. ChangeApproval is keyed by the proposed person:
  // another person resets the tick, the room and the preview, but a newer version alone does not.
  // That matters because preparing a preview replaces the plan's data, and a remount at that
  // moment would lose the preview.
  return (
    <>
      <header>
        <StatusPill states={staffingStatuses} status={status} />
        <IconButton icon="X" label={translate('Zamknij szczegóły')} onClick={onClose} />
      </header>
      <div>
        <h3>{name}</h3>
        {occurrence && (
          <p class="stf-when">
            {formatDate(occurrence.start, { ...longDay, year: 'numeric' })} ·{' '}
            <time dateTime={occurrence.start}>
              {formatTime(occurrence.start)}–{formatTime(occurrence.end)}
            </time>
          </p>
        )}
      </div>
      <Person label={translate('Dotychczasowy prowadzący')} id={request.original_id} name={request.original_name} />
      {reason && (
        <DetailPart title={translate('Informacja dla organizatora')}>
          <p class="typed stf-note">{reason}</p>
          <small class="sub">
            {translate('Ta notatka jest dostępna zgłaszającemu, dotychczasowemu prowadzącemu i administracji.')}
          </small>
        </DetailPart>
      )}
      {target_name && <Person label={translate('Propozycja zastępstwa')} id={request.target_id} name={target_name} />}

      {steps.propose && <Candidates key={request.version} request={request} plan={plan} />}
      {steps.answer && (
        <DetailPart title={translate('Czy możesz poprowadzić te zajęcia?')}>
          <p>{translate('Przyjęcie propozycji oznacza Twoją gotowość. Organizator zatwierdzi zmianę osobno.')}</p>
          <div class="line">
            <Button type="button" lead {...decides('accept')}>
              {translate('Przyjmuję')}
            </Button>
            <Button type="button" secondary small {...decides('decline')}>
              {translate('Nie mogę')}
            </Button>
          </div>
        </DetailPart>
      )}
      {steps.approve && <ChangeApproval key={request.target_id} request={request} rooms={rooms} plan={plan} />}
      {steps.cancel && (
        <div class="line">
          <AskFirst
            subject={
              <>
                <b>{name}</b>
                {occurrence && ` · ${formatTerm(occurrence.start)}`}
              </>
            }
            loses={translate('Obsada zajęć się nie zmieni.')}
          >
            <LinkButton danger {...decides('cancel')}>
              {translate('Anuluj prośbę')}
            </LinkButton>
          </AskFirst>
        </div>
      )}

      <DetailPart title={translate('Historia decyzji')}>
        <ol class="timeline">
          {request.history.map((step) => (
            <TimelineEntry
              key={step.version}
              icon={step.status === 'applied' ? 'Check' : 'Clock3'}
              tone={step.status === 'applied' ? 'green' : 'muted'}
              time={joinFacts(formatTerm(step.at), step.target_name)}
            >
              {labelOf(staffingStatuses, step.status)}
            </TimelineEntry>
          ))}
        </ol>
      </DetailPart>
    </>
  );
}

/**
 * The id is optional because a request can carry a target name without a target id; the name is
 * what decides whether the person is shown.
 */
function Person({ label, id, name }: { label: string; id?: string; name: string }) {
  return (
    <div class="stf-person">
      <Avatar id={id} name={name} size={36} />
      <div>
        <small class="sub">{label}</small>
        <b>{name}</b>
      </div>
    </div>
  );
}
