/*
 * Asks the server who could take over a class and lets the office propose one of them. Nothing is
 * loaded until the button is pressed; the list then stays in local state until a proposal is
 * saved. Searching and proposing both run through the shared plan, whose busy name tells which
 * button is at work. The order of the people is kept as received, with no sorting here.
 */
import { useState } from 'preact/hooks';
import type { StaffingCandidate, StaffingRequest } from '../../../core/records';
import { Avatar, Button, EmptyState, ErrorNote } from '../../../ui';
import { text, translate } from '../../../ui/translation';
import { loadCandidates, proposeSubstitute } from './api';
import { DetailPart } from './DetailPart';
import type { Staffing } from './use-staffing';

/** Who could lead the class, as the server ranks them. */
export function Candidates({ request, plan }: { request: StaffingRequest; plan: Staffing }) {
  // Undefined means that nobody has asked yet, and the whole part stays hidden. An empty array
  // means that the search found nobody, and the empty state is drawn.
  const [people, setPeople] = useState<StaffingCandidate[]>();
  const { busy } = plan;

  // The state is set inside the asked function, after the await. If loading fails, that step is
  // not reached and an earlier list stays as it was.
  const find = () => plan.ask(async () => setPeople((await loadCandidates(request)).items), { name: 'candidates' });
  // The person's user_id names the write, so only the button in that person's row shows progress,
  // while the others are merely disabled.
  const propose = ({ user_id }: StaffingCandidate) =>
    plan.write(() => proposeSubstitute(request, user_id), {
      name: user_id,
      notice: text('Propozycja wysłana do prowadzącego. Harmonogram pozostaje bez zmian.'),
      // The list was worked out for the request as it stood before the proposal, so it is dropped
      // and has to be asked for again.
      onSaved: () => setPeople(undefined),
    });

  // People who are not eligible stay in the list with the reason, but without a button, so the
  // office can see why somebody was passed over.
  return (
    <>
      <div class="line">
        <Button type="button" lead icon="Sparkles" disabled={!!busy} busy={busy === 'candidates'} onClick={find}>
          {translate('Sprawdź dostępne osoby')}
        </Button>
      </div>
      {people && (
        <DetailPart title={translate('Podpowiedzi planu')}>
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
                <Avatar id={person.user_id} name={person.name} size={36} />
                <CandidateFacts person={person} />
                {person.eligible && (
                  <Button
                    type="button"
                    secondary
                    small
                    disabled={!!busy}
                    busy={busy === person.user_id}
                    onClick={() => propose(person)}
                  >
                    {translate('Zaproponuj')}
                  </Button>
                )}
              </li>
            ))}
          </ul>
        </DetailPart>
      )}
    </>
  );
}

/**
 * Eligible people get their availability, workload and qualifications; for the others the reason
 * replaces all of that.
 */
function CandidateFacts({ person }: { person: StaffingCandidate }) {
  // Only the value 'declared' counts as declared availability; anything else reads as still to be
  // confirmed. With 'declared' and day_minutes of 90, the line says that availability is declared
  // and that the person has 90 minutes of classes that day. Empty qualifications are replaced by a
  // reminder to check them.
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
          <p class="typed stf-note">
            {qualifications || translate('Brak opisu kwalifikacji — sprawdź przed zatwierdzeniem.')}
          </p>
        </>
      ) : (
        <ErrorNote>{reason}</ErrorNote>
      )}
    </div>
  );
}
