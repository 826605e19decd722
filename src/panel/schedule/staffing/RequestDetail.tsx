import type { Room, StaffingRequest } from '../../../core/records';
import type { SessionUser } from '../../../core/session';
import { formatDate, formatTime, longDay } from '../../../core/time';
import { Avatar, Button, Icon, Pill } from '../../../ui';
import { translate } from '../../../ui/translation';
import { Block } from './Block';
import { Candidates } from './Candidates';
import { ChangeApproval } from './ChangeApproval';
import { dayAndTime, requestSteps, staffingStatus } from './staffing';
import type { StaffingState } from './use-staffing';

interface Props {
  request: StaffingRequest;
  user: SessionUser;
  rooms: readonly Room[];
  plan: StaffingState;
  onClose: () => void;
}

export function RequestDetail({ request, user, rooms, plan, onClose }: Props) {
  const { status, name, occurrence, reason, target_name } = request;
  const { label, tone } = staffingStatus(status);
  const steps = requestSteps(request, user);
  const { busy, records } = plan;
  return (
    <>
      <header>
        <Pill tone={tone}>{translate(label)}</Pill>
        <button type="button" class="icon-button" aria-label={translate('Zamknij szczegóły')} onClick={onClose}>
          <Icon name="X" />
        </button>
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
        <Block title={translate('Informacja dla organizatora')}>
          <p class="stf-note">{reason}</p>
          <small class="sub">
            {translate('Ta notatka jest dostępna zgłaszającemu, dotychczasowemu prowadzącemu i administracji.')}
          </small>
        </Block>
      )}
      {target_name && <Person label={translate('Propozycja zastępstwa')} id={request.target_id} name={target_name} />}

      {steps.propose && <Candidates request={request} plan={plan} />}
      {steps.answer && (
        <Block title={translate('Czy możesz poprowadzić te zajęcia?')}>
          <p>{translate('Przyjęcie propozycji oznacza Twoją gotowość. Organizator zatwierdzi zmianę osobno.')}</p>
          <div class="stf-actions">
            <Button
              type="button"
              disabled={busy}
              busy={records.busy === 'accept'}
              onClick={() => plan.decide(request, 'accept')}
            >
              {translate('Przyjmuję')}
            </Button>
            <Button
              type="button"
              secondary
              disabled={busy}
              busy={records.busy === 'decline'}
              onClick={() => plan.decide(request, 'decline')}
            >
              {translate('Nie mogę')}
            </Button>
          </div>
        </Block>
      )}
      {steps.approve && <ChangeApproval rooms={rooms} plan={plan} />}
      {steps.cancel && (
        <div class="stf-actions">
          <Button
            type="button"
            secondary
            disabled={busy}
            busy={records.busy === 'cancel'}
            onClick={() => plan.decide(request, 'cancel')}
          >
            {translate('Anuluj prośbę')}
          </Button>
        </div>
      )}

      <Block title={translate('Historia decyzji')}>
        <ol class="stf-history">
          {request.history.map((step) => (
            <li key={step.version}>
              <b>{translate(staffingStatus(step.status).label)}</b>
              <small class="sub">{[dayAndTime(step.at), step.target_name].filter(Boolean).join(' · ')}</small>
            </li>
          ))}
        </ol>
      </Block>
    </>
  );
}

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
