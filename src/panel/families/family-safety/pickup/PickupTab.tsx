/*
 * Shows one child's authorized persons, the one-time code just issued and the recent handovers,
 * and runs the writes that change them. Each write goes through one shared `action`, so the tab
 * and its dialog have a common busy state and outcome, and is followed by `refresh`, which brings
 * a new `child`. A code's digits come only with the answer to issuing it; they are kept in a map
 * outside the component, while the overview lists codes without them. The two are matched by the
 * code's id to learn when the digits must go.
 */
import { useEffect, useState } from 'preact/hooks';
import { newClientId } from '../../../../core/client-id';
import { sessionMemory } from '../../../../core/session';
import { Block, Button, Notice, PanelEmptyState, RecordGrid } from '../../../../ui';
import { text, translate } from '../../../../ui/translation';
import { changePickupPerson, type IssuedCode, issuePickupCode, revokePickupCode } from '../api';
import { HandoverRow } from '../HandoverRow';
import { SafetyStatusLine } from '../pieces';
import type { FamilySafetyChild, HandoverRecord, PickupCode, PickupPerson } from '../records';
import { type Refresh, useSafetyAction, useSafetyDialog, useWish } from '../safety-action';
import { withBrackets } from '../words';
import { CodeBox } from './CodeBox';
import { PersonCard } from './PersonCard';
import { PersonDialog } from './PersonDialog';

/**
 * The state of authorization that a toggle asks for: which person, and whether active afterwards.
 */
type Right = Pick<PickupPerson, 'id' | 'active'>;
/**
 * The person's id is added to the issued code so that `confirm` can tell whose code is held.
 */
type HeldCode = IssuedCode & { person_id: string };

/** The only place on this device where codes' digits are, by child. One that comes after its tab was left waits here. */
const heldCodes = sessionMemory(() => new Map<string, HeldCode>());

/** Who may collect a child, their one-time codes, and who did. */
export function PickupTab({ child, refresh }: { child: FamilySafetyChild; refresh: Refresh }) {
  const action = useSafetyAction();
  const dialog = useSafetyDialog<{ person?: PickupPerson }>(action);
  const memory = heldCodes();
  const held = memory.get(child.id);
  // The map is changed in place, which causes no render. Setting a new empty object does.
  const [, redraw] = useState({});
  // There is one place per child, so a newer code takes the place of an earlier one, whoever that
  // was for.
  const hold = (code: HeldCode) => {
    memory.set(child.id, code);
    redraw({});
  };
  // Removes the code only if it is still the one with this id. When code B replaces code A, the
  // effect's cleanup for A runs with A's id, finds B in the map and leaves it there.
  const drop = (id = held?.id) => {
    if (memory.get(child.id)?.id === id) memory.delete(child.id);
    redraw({});
  };
  const { persons, codes, active, limit } = child.pickup;
  const { busy } = action;
  const isFull = active >= limit;
  // Once it has opened the door, or its time is over, it opens none. Whoever leaves has seen it.
  const status = codes.find(({ id }) => id === held?.id)?.status;
  // No status means that the list does not know the code yet, as between `hold` and the end of
  // `refresh`, so the digits stay. Once it is "active", the cleanup drops them when the status
  // changes, another code is held or the tab is left. Any other status drops them at once.
  useEffect(() => {
    if (status === 'active') return drop;
    if (status) drop();
  }, [status, held?.id]);

  // If `send` fails, the dialog stays open with what was typed and shows the error. `dialog.shown`
  // belongs to the render that made this function, so it still tells an edit from an addition
  // after `close`.
  const submitPickupPerson = (send: () => Promise<unknown>) =>
    action.run(async () => {
      await send();
      dialog.close();
      await refresh();
      return dialog.shown?.person ? text('Dane osoby zostały zapisane.') : text('Dodano osobę upoważnioną do odbioru.');
    });
  // Drops the person's held digits and gives the text for the outcome. Both a direct success and a
  // wish found fulfilled later come through here, so the two end alike.
  const confirm = ({ id, active }: Right) => {
    if (held?.person_id === id) drop();
    return active
      ? text('Upoważnienie przywrócone.')
      : text('Upoważnienie wycofane. Aktywne kody tej osoby zostały unieważnione.');
  };
  const wish = useWish(
    action,
    (right: Right) => persons.some(({ id, active }) => id === right.id && active === right.active),
    confirm,
  );
  // The new state is fixed before the request, since `person` is what the list showed at the
  // click. If the run does not succeed, the same state becomes a wish, checked against the persons
  // of later overviews.
  const toggle = async (person: PickupPerson) => {
    const right = { id: person.id, active: !person.active };
    const isDone = await action.run(async () => {
      await changePickupPerson(person, { active: right.active });
      const confirmation = confirm(right);
      await refresh();
      return confirmation;
    });
    if (!isDone) wish(right);
  };
  const issue = ({ id }: PickupPerson) =>
    action.run(async () => {
      // Held before the refresh, so that the digits can be shown without waiting for the new list.
      // If the tab has been left meanwhile, the map still receives them under this child.
      hold({ ...(await issuePickupCode(id, newClientId())), person_id: id });
      await refresh();
      return text('Kod wygenerowany. Pokaż go wyłącznie osobie, która odbierze dziecko.');
    });
  const revoke = ({ id }: PickupCode) =>
    action.run(async () => {
      await revokePickupCode(id);
      // The id is given because the revoked code need not be the held one; another person's digits
      // then stay on show.
      drop(id);
      await refresh();
      return text('Kod został unieważniony.');
    });

  return (
    <>
      <Notice calm>
        {translate(
          'Wskaż osoby, którym wolno odebrać dziecko (maks. {0}). Prowadzący może zweryfikować odbiór na liście lub jednorazowym kodem. Rejestr odbiorów widzą opiekunowie i administracja — nie rozstrzyga on sporów o opiekę.',
          limit,
        )}
      </Notice>
      <SafetyStatusLine action={action} errorElsewhere={!!dialog.shown} />
      {held && <CodeBox key={held.id} issued={held} onHide={() => drop()} />}

      <Block
        title={translate('Osoby upoważnione')}
        note={translate('{0} z {1} aktywnych', active, limit)}
        action={
          <Button
            type="button"
            icon="Plus"
            title={isFull ? translate('Osiągnięto limit osób — wycofaj upoważnienie, aby dodać nową') : undefined}
            disabled={busy || isFull}
            onClick={() => dialog.open({})}
          >
            {translate('Dodaj osobę')}
          </Button>
        }
      >
        {persons.length === 0 ? (
          <PanelEmptyState
            compact
            icon="UserPlus"
            title={translate('Nie wskazano osób do odbioru')}
            text={translate('Dodaj babcię, dziadka lub inną zaufaną osobę, aby prowadzący mogli zweryfikować odbiór.')}
          />
        ) : (
          <RecordGrid>
            {persons.map((person) => (
              <PersonCard
                key={person.id}
                person={person}
                child={child}
                code={codes.find(({ person_id, status }) => person_id === person.id && status === 'active')}
                busy={busy}
                isFull={isFull}
                onIssue={() => issue(person)}
                onRevoke={revoke}
                onEdit={() => dialog.open({ person })}
                onToggle={() => toggle(person)}
              />
            ))}
          </RecordGrid>
        )}
      </Block>

      <RecentHandovers handovers={child.handovers} />

      {dialog.shown && (
        <PersonDialog
          child={child}
          person={dialog.shown.person}
          busy={busy}
          error={action.error}
          onSave={submitPickupPerson}
          onClose={dialog.close}
        />
      )}
    </>
  );
}

function RecentHandovers({ handovers }: { handovers: HandoverRecord[] }) {
  return (
    <Block title={translate('Ostatnie odbiory')} note={translate('Wpisy rejestruje prowadzący lub recepcja.')}>
      {handovers.length === 0 ? (
        <PanelEmptyState
          compact
          icon="DoorOpen"
          title={translate('Brak zarejestrowanych odbiorów')}
          text={translate('Gdy prowadzący zarejestruje odbiór dziecka, wpis pojawi się tutaj.')}
        />
      ) : (
        <ul class="card rows">
          {handovers.map((record) => (
            <HandoverRow
              key={record.id}
              record={record}
              title={withBrackets(record.person_name, record.person_relation)}
            />
          ))}
        </ul>
      )}
    </Block>
  );
}
