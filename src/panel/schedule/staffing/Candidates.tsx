import type { StaffingCandidate, StaffingRequest } from '../../../core/records';
import { Button, EmptyState, ErrorNote, Icon } from '../../../ui';
import { translate } from '../../../ui/translation';
import { Block } from './Block';
import type { StaffingState } from './use-staffing';

/** Who could lead the class, as the server ranks them. */
export function Candidates({ request, plan }: { request: StaffingRequest; plan: StaffingState }) {
  const { candidates, busy, records } = plan;
  const people = candidates.data?.items;
  return (
    <>
      <div class="stf-actions">
        <Button
          type="button"
          secondary={!!people}
          disabled={busy}
          busy={candidates.loading}
          onClick={plan.findCandidates}
        >
          {!candidates.loading && <Icon name="Sparkles" size={18} />}
          {translate('Sprawdź dostępne osoby')}
        </Button>
      </div>
      {people && (
        <Block title={translate('Podpowiedzi planu')}>
          <p class="sub">
            {translate(
              'Najpierw osoby bez konfliktu, z zadeklarowaną dostępnością, potem z mniejszą liczbą minut tego dnia. To reguły harmonogramu.',
            )}
          </p>
          {people.length === 0 && (
            <EmptyState
              icon="Users"
              title={translate('Brak kandydatów')}
              text={translate('Uzupełnij profile kadry i aktywne konta prowadzących.')}
            />
          )}
          <ul class="stf-candidates">
            {people.map((person) => (
              <li key={person.user_id}>
                <CandidateFacts person={person} />
                {person.eligible && (
                  <Button
                    type="button"
                    secondary
                    disabled={busy}
                    busy={records.busy === person.user_id}
                    onClick={() => plan.propose(request, person)}
                  >
                    {translate('Zaproponuj')}
                  </Button>
                )}
              </li>
            ))}
          </ul>
        </Block>
      )}
    </>
  );
}

function CandidateFacts({ person }: { person: StaffingCandidate }) {
  const { name, eligible, availability, day_minutes, qualifications, reason } = person;
  return (
    <div class="grow">
      <b>{name}</b>
      {eligible ? (
        <>
          <small class="sub">
            {translate(availability === 'declared' ? 'Dostępność zadeklarowana' : 'Dostępność do potwierdzenia')}
            {' · '}
            {translate('{0} min zajęć tego dnia', day_minutes)}
          </small>
          <p class="stf-note">
            {qualifications || translate('Brak opisu kwalifikacji — sprawdź przed zatwierdzeniem.')}
          </p>
        </>
      ) : (
        <ErrorNote>{reason}</ErrorNote>
      )}
    </div>
  );
}
