/*
 * Draws the form that enters participants into a tournament, either singly or together as one
 * named team. The dialog keeps the name, the search text and the chosen ids, while the list inside
 * it loads the participants, narrows them by the search and reports each new selection back.
 * Submitting builds the request from that state and hands it to onAction, with busy and error
 * coming in through the dialog's props.
 */
import { useState } from 'preact/hooks';
import { errorText } from '../../../core/api';
import { joinFacts } from '../../../core/facts';
import { useLoad } from '../../../core/hooks';
import { Checklist, EmptyState, ErrorNote, FormDialog, memo, SearchField, Skeleton, TextField } from '../../../ui';
import { translate } from '../../../ui/translation';
import { addEntrants, loadTournamentOptions } from './api';
import { candidatesOf, selectionLimit } from './candidates';
import { entrantWord } from './labels';
import type { PageDialogProps } from './page';
import type { Tournament } from './records';

/**
 * The cut comes after the search, so somebody beyond it can still be found by name. With 450
 * matching candidates the first 300 are drawn and the hint gives both numbers.
 */
const mostListed = 300;

export function AddEntrantsDialog({ tournament, onAction, ...dialog }: PageDialogProps) {
  const [name, setName] = useState('');
  const [query, setQuery] = useState('');
  // The ids are kept here and not in the list, so the footnote also counts those that the current
  // search hides.
  const [selected, setSelected] = useState<string[]>([]);
  const isTeam = tournament.entrant_type === 'team';
  const limit = selectionLimit(tournament);
  // A team is sent as one entrant with a name and members, anything else as bare participant ids.
  // The name is trimmed here just as in the submit check, so " A " counts as one letter and keeps
  // the button disabled.
  const entrants = isTeam ? { name: name.trim(), member_ids: selected } : { participant_ids: selected };

  return (
    <FormDialog
      title={entrantWord(tournament, 'add')}
      subject={tournament.name}
      submitLabel={translate('Dodaj do turnieju')}
      busyLabel={translate('Zapisywanie…')}
      submitDisabled={selected.length === 0 || (isTeam && name.trim().length < 2)}
      cancelLabel={translate('Anuluj')}
      onSubmit={() => onAction(() => addEntrants(tournament, entrants), translate('Zgłoszenia zostały dodane.'))}
      {...dialog}
    >
      {isTeam && (
        <TextField
          label={translate('Nazwa drużyny')}
          placeholder={translate('np. Orły U10')}
          hint={translate('Nazwa może być widoczna publicznie — nie używaj w niej imion ani nazwisk dzieci.')}
          required
          minLength={2}
          maxLength={80}
          value={name}
          onValue={setName}
        />
      )}
      <SearchField
        label={translate('Szukaj uczestnika')}
        placeholder={translate('Imię lub nazwisko')}
        value={query}
        onValue={setQuery}
        // Enter would submit the form around it.
        onKeyDown={(event) => event.key === 'Enter' && event.preventDefault()}
      />
      <Candidates tournament={tournament} query={query} selected={selected} onSelected={setSelected} />
      <p class="footnote" aria-live="polite">
        {translate('Zaznaczono {0} z {1} możliwych', selected.length, limit)}
        {!isTeam && translate(' (wolnych miejsc: {0})', limit)}.
      </p>
    </FormDialog>
  );
}

interface CandidatesProps {
  tournament: Tournament;
  query: string;
  selected: string[];
  onSelected: (ids: string[]) => void;
}

/**
 * The memo spares up to 300 rows a redraw while a team name is typed: the name is not among these
 * props, and the state setter passed as onSelected keeps its identity.
 */
const Candidates = memo(({ tournament, query, selected, onSelected }: CandidatesProps) => {
  const { data, error } = useLoad(loadTournamentOptions, { key: 'options' });
  // The error has to be looked at before the missing data, or a failed load would show the
  // skeleton for good.
  if (error) return <ErrorNote>{errorText(error)}</ErrorNote>;
  if (!data) return <Skeleton shape="rows" count={1} label={translate('Wczytywanie uczestników')} />;

  const candidates = candidatesOf(tournament, data.participants, query);
  if (candidates.length === 0) {
    return (
      <EmptyState
        icon="Users"
        title={translate('Brak uczestników do wyboru')}
        text={translate(
          query
            ? 'Zmień wyszukiwanie.'
            : 'Wszyscy uczestnicy są już zgłoszeni lub organizacja nie ma jeszcze uczestników.',
        )}
      />
    );
  }
  // At the limit only rows that are not chosen get disabled, so a choice can still be taken back.
  // With a limit of 2 and two ids chosen, a third opens up once one of them is unticked.
  const isFull = selected.length >= selectionLimit(tournament);
  return (
    <Checklist
      className="trn-candidates"
      label={translate('Uczestnicy organizacji')}
      hint={
        candidates.length > mostListed &&
        translate('Pokazano {0} z {1}. Zawęź wyszukiwanie.', mostListed, candidates.length)
      }
      value={selected}
      onValue={onSelected}
      options={candidates.slice(0, mostListed).map(({ id, name, birth_year }) => ({
        value: id,
        label: joinFacts(name, !!birth_year && translate('rocznik {0}', birth_year)),
        disabled: isFull && !selected.includes(id),
      }))}
    />
  );
});
