/*
 * Shows the registration part of a tournament: the settings, the entry of a child and the list of
 * entries with the decisions open to the viewer. The writes go through `onAction` as functions,
 * and the forms are redrawn from the tournament that comes back in the props. The settings form
 * lays its unsaved changes over the stored values, and remembers sends without an answer until the
 * next tournament arrives. The list is shown to both kinds of viewer, while the family view and
 * the right to manage decide which forms stand above it.
 */
import { useLayoutEffect, useState } from 'preact/hooks';
import { isAnswerLost, isHeld } from '../../../core/api';
import { changesOf } from '../../../core/changes';
import { nameOptions } from '../../../core/labels';
import { warsawDayKey } from '../../../core/time';
import { useLeaveGuard } from '../../../core/unsaved';
import {
  AskFirst,
  Avatar,
  Block,
  Button,
  CheckField,
  ErrorNote,
  NumberField,
  PanelEmptyState,
  Row,
  SelectField,
  StatusPill,
  TextField,
} from '../../../ui';
import { text, translate } from '../../../ui/translation';
import { decideRegistration, type RegistrationDecision, registerChild, saveRegistrationPolicy } from './api';
import { registrationDecisions } from './desk-rules';
import { registrationStatusLabels } from './labels';
import type { DeskProps } from './page';
import type { Named, RegistrationEntry, TournamentRegistration } from './records';
import { formatWarsawDateTime } from './times';
import { isFamilyView } from './tournament';

/**
 * `satisfies` makes the compiler ask for words for any decision added to the type, while the keys
 * stay exact.
 */
const decisionLabels = {
  accept: text('Potwierdź udział'),
  waitlist: text('Na listę rezerwową'),
  decline: text('Odrzuć zgłoszenie'),
  withdraw: text('Wycofaj zgłoszenie'),
} satisfies Record<RegistrationDecision, string>;

/**
 * The tournament's own `registration` may be missing, so the caller checks it once and passes it
 * on its own.
 */
type Props = DeskProps & { registration: TournamentRegistration };

/** Families put their children forward; the organizer opens the list and decides. */
export function TournamentRegistrationDesk({ error, ...props }: Props & { error: string }) {
  // `error` is taken out first, so that the rest can be spread over the child forms and rows as it
  // is.
  const { tournament, registration } = props;
  const { open, deadline, eligible, items } = registration;
  const [showsSettings, setShowsSettings] = useState(false);
  const family = isFamilyView(tournament);
  // Settings are for a draft alone. Once the status moves on, the button goes and so does an
  // opened form, even with `showsSettings` still true.
  const maySet = tournament.can_manage && tournament.status === 'draft';
  return (
    <Block
      title={translate(family ? 'Zapisy rodzinne' : 'Rejestracja zawodników')}
      note={
        open
          ? translate('Zapisy otwarte do {0}', deadline ? formatWarsawDateTime(deadline) : '—')
          : translate('Zapisy rodzinne są zamknięte.')
      }
      action={
        maySet && (
          <Button
            secondary
            icon="Settings"
            aria-expanded={showsSettings}
            onClick={() => setShowsSettings(!showsSettings)}
          >
            {translate('Ustawienia zapisów')}
          </Button>
        )
      }
    >
      {maySet && showsSettings && <SettingsForm {...props} />}
      {family && open && !!eligible?.length && <EntryForm {...props} eligible={eligible} />}
      <ErrorNote>{error}</ErrorNote>
      {items.length === 0 ? (
        <PanelEmptyState
          icon="ClipboardList"
          title={translate('Brak zgłoszeń rodzinnych')}
          text={translate('Nowe zgłoszenia pojawią się tutaj po otwarciu zapisów.')}
        />
      ) : (
        <ul class="card rows">
          {items.map((entry) => (
            <EntryRow key={entry.id} {...props} entry={entry} />
          ))}
        </ul>
      )}
    </Block>
  );
}

/**
 * The settings under edit are never a full copy of the stored ones: `changes` holds the touched
 * fields and `form` is worked out anew on each render. An untouched field thus follows what a
 * colleague saves.
 */
function SettingsForm({ tournament, registration, busy, onAction }: Props) {
  // In the shape of the fields: the deadline as a Warsaw day, or the day of the tournament where
  // there is none, and the capacity as text. The checkbox edits `enabled`, not `open`, which the
  // note and the entry form go by.
  const saved = {
    open: registration.enabled,
    deadline: warsawDayKey(registration.deadline) || tournament.date,
    capacity: String(registration.capacity),
  };
  /** Only what this person has changed, over the tournament as it stands. */
  const [changes, setChanges] = useState<Partial<typeof saved>>({});
  /** What was sent without an answer, and over what. If it has arrived, a change that was taken back is still one. */
  const [lost, setLost] = useState<{ sent: (typeof changes)[]; over: typeof saved }>();
  const form = { ...saved, ...changes };
  // Comparing the two as text works because the spread starts from `saved` and so keeps its order
  // of keys.
  useLeaveGuard(JSON.stringify(form) !== JSON.stringify(saved));
  // Normally a field put back to its stored value stops being a change. With a send unanswered it
  // is kept: after 16 was sent as 20, typing 16 again must still count, as 20 may be what is
  // stored.
  const edit = (change: typeof changes) =>
    setChanges((old) => (lost ? { ...old, ...change } : changesOf({ ...old, ...change }, saved)));
  // Settles the open question whenever a new tournament comes in, before the screen is painted.
  // Say 16 was stored, 20 was sent without an answer, and 16 was typed again. If 20 is stored now,
  // the send has arrived and 16 stays as a change. If a colleague's 24 is there, it has not, and
  // 16 is dropped because it equals what the send was made over.
  useLayoutEffect(() => {
    // What stands there by now is forgotten: a colleague's later change would be undone with it.
    const hasArrived = lost?.sent.some((one) => isHeld(one, saved));
    setChanges((old) => changesOf(lost && !hasArrived ? changesOf(old, lost.over) : old, saved));
    setLost(undefined);
  }, [tournament]);
  // For the two text-valued fields; the checkbox holds a boolean and calls `edit` itself.
  const field = (name: 'deadline' | 'capacity') => ({
    value: form[name],
    onValue: (value: string) => edit({ [name]: value }),
  });
  const submit = async (event: Event) => {
    event.preventDefault();
    const save = () =>
      saveRegistrationPolicy(tournament, { ...form, capacity: Number(form.capacity) }).catch((failure) => {
        // The list grows with repeated tries, since any of them may be the one that arrived.
        // `changes` is what stood at the moment of sending, not what has been typed since.
        if (isAnswerLost(failure)) setLost({ sent: [...(lost?.sent ?? []), changes], over: saved });
        // Thrown on, so that `onAction` still learns of the failure and the typed changes are not
        // cleared below.
        throw failure;
      });
    if (await onAction(save, translate('Zapisano ustawienia rejestracji.'))) setChanges({});
  };
  return (
    <form class="card trn-form" onSubmit={submit}>
      <TextField
        {...field('deadline')}
        label={translate('Ostatni dzień zapisów')}
        type="date"
        required
        max={tournament.date}
      />
      <NumberField {...field('capacity')} label={translate('Limit listy startowej')} required min={2} max={64} />
      <CheckField
        label={translate('Pozwól rodzinom zgłaszać uczestników')}
        checked={form.open}
        onValue={(open) => edit({ open })}
      />
      <Button disabled={busy}>{translate('Zapisz ustawienia zapisów')}</Button>
    </form>
  );
}

function EntryForm({ tournament, eligible, busy, onAction }: DeskProps & { eligible: Named[] }) {
  const [picked, setPicked] = useState('');
  // A child that has been entered leaves the choice.
  const child = eligible.some(({ id }) => id === picked) ? picked : '';
  // The empty choice together with `required` keeps the browser from submitting without a child.
  const submit = (event: Event) => {
    event.preventDefault();
    void onAction(() => registerChild(tournament, child), translate('Zgłoszenie przyjęto do rozpatrzenia.'));
  };
  return (
    <form class="card trn-form" onSubmit={submit}>
      <SelectField
        label={translate('Wybierz uczestnika')}
        note={tournament.public_results && translate('Imię, inicjał nazwiska i wyniki zobaczy każdy.')}
        required
        value={child}
        onValue={setPicked}
        options={[{ value: '', label: translate('Wybierz osobę') }, ...nameOptions(eligible)]}
      />
      <Button disabled={busy}>{translate('Zgłoś na zawody')}</Button>
    </form>
  );
}

function EntryRow({ tournament, registration, entry, busy, onAction }: Props & { entry: RegistrationEntry }) {
  // Which decisions are offered is worked out from the tournament and this entry; with none, the
  // row has no buttons.
  const decisions = registrationDecisions(tournament, entry);
  const decide = (decision: RegistrationDecision) =>
    onAction(() => decideRegistration(tournament, entry, decision), translate('Zaktualizowano zgłoszenie.'));
  return (
    <Row
      lead={<Avatar name={entry.name} size={36} />}
      title={entry.name}
      detail={<StatusPill states={registrationStatusLabels} status={entry.status} />}
      actions={
        decisions.length > 0 &&
        decisions.map((decision) => {
          // These two end the entry, so their button is coloured as dangerous and goes inside a
          // question that names the child and what is lost. The others act on the first press.
          const isFinal = decision === 'decline' || decision === 'withdraw';
          const button = (
            <Button
              key={decision}
              secondary
              small
              lead={decision === 'accept'}
              danger={isFinal}
              disabled={busy}
              onClick={() => decide(decision)}
            >
              {translate(decisionLabels[decision])}
            </Button>
          );
          if (!isFinal) return button;
          // The key is needed here as well, because this wrapper, not the button, is then the item
          // of the list. A withdrawn entry is said to be repeatable while registration is open; a
          // declined one is not.
          return (
            <AskFirst
              key={decision}
              subject={
                <>
                  <b>{entry.name}</b> · {tournament.name}
                </>
              }
              loses={translate(
                decision === 'withdraw' && registration.open
                  ? 'Zgłoszenie możesz ponowić do końca zapisów.'
                  : 'Tego zgłoszenia nie będzie można przywrócić.',
              )}
            >
              {button}
            </AskFirst>
          );
        })
      }
    />
  );
}
