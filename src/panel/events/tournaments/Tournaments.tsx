/*
 * Switches between the list of tournaments and a single one, by the tournament id in the address.
 * The list is loaded in both cases, because its error also tells that the module is switched off.
 * Creating goes from the form through `onCreated`, which reloads the list and then opens the new
 * tournament by changing the address. That change in turn clears the notice and closes the form.
 */
import { useLayoutEffect, useState } from 'preact/hooks';
import { errorCode, errorText, failureText } from '../../../core/api';
import { useLoad, useQueryParam } from '../../../core/hooks';
import type { Participant } from '../../../core/records';
import type { SessionUser } from '../../../core/session';
import { Button, LinkButton, PanelEmptyState, ScreenIntro, ScreenOutcome, Skeleton } from '../../../ui';
import { translate } from '../../../ui/translation';
import { createTournament, loadTournaments } from './api';
import type { Named } from './records';
import { TournamentDetail } from './TournamentDetail';
import { TournamentForm } from './TournamentForm';
import { type StatusFilter, TournamentList } from './TournamentList';
import { newTournament } from './tournament-draft';
import './matches.css';
import './tournaments.css';

interface Props {
  user: SessionUser;
  participants?: readonly Participant[];
}

/** The tournaments that the viewer may see, or the one that the address names. */
export function Tournaments({ user, participants }: Props) {
  const [openId, setOpenId] = useQueryParam('turniej', { history: 'push', keepOthers: false });
  const [view] = useQueryParam('widok');
  // Keyed by the open tournament, so that the list is fresh however one comes back to it.
  const list = useLoad(loadTournaments, { key: openId, onChange: 'keep' });
  const [filter, setFilter] = useState<StatusFilter>('all');
  const [creating, setCreating] = useState(false);
  const [notice, setNotice] = useState('');

  // Runs before the screen is painted, so that neither a notice nor an open form from before the
  // switch is seen on coming back to the list.
  useLayoutEffect(() => {
    setNotice('');
    setCreating(false);
  }, [openId]);

  // The notice stands while the list reloads and goes when the new tournament opens. If the reload
  // does not succeed, the address is left alone and the notice stays beside the list.
  const onCreated = async ({ id, name }: Named) => {
    setCreating(false);
    setNotice(translate('Turniej „{0}” został utworzony. Dodaj zawodników i wygeneruj harmonogram.', name));
    // Another one may have been opened meanwhile.
    if (await list.reload()) setOpenId(id);
  };

  // Comes before the look at `openId`, so an address that names a tournament ends here too. It
  // must stay below the hooks, which have to run in the same order on every render.
  if (errorCode(list.error) === 'MODULE_DISABLED') {
    const title = translate('Moduł „Turnieje i rozgrywki” jest wyłączony');
    return <PanelEmptyState icon="Trophy" title={title} text={errorText(list.error)} />;
  }
  // The key holds the id and the view, so a change of either builds the detail anew and no state
  // is carried from one tournament to the next.
  if (openId) {
    return (
      <TournamentDetail
        key={`${openId} ${view}`}
        id={openId}
        participants={participants}
        travel={view === 'dojazd'}
        onBack={() => setOpenId('')}
      />
    );
  }

  // Changes the wording alone; the right to create comes with the list.
  const isParent = user.role === 'parent';
  // Absent until the list has loaded and says that the viewer may manage. The same button is used
  // in the intro and in the empty state.
  const create = list.data?.can_manage && (
    <Button
      type="button"
      icon="Plus"
      onClick={() => {
        // The notice about the last created tournament would otherwise stand behind the new form.
        setNotice('');
        setCreating(true);
      }}
    >
      {translate('Nowy turniej')}
    </Button>
  );
  // With neither data nor a load under way, the place of the list stays empty, and the error above
  // with its retry is what remains.
  return (
    <div class="screen">
      <ScreenOutcome
        error={failureText(list.error)}
        notice={notice}
        busy={false}
        action={<LinkButton onClick={() => list.reload()}>{translate('Spróbuj ponownie')}</LinkButton>}
      />
      <ScreenIntro
        icon="Trophy"
        eyebrow={translate('TURNIEJE I ROZGRYWKI')}
        title={translate(isParent ? 'Rozgrywki Twojego dziecka' : 'Fair play, jasne wyniki.')}
        text={translate(
          isParent
            ? 'Zgłoś dziecko do otwartych zawodów i sprawdź jego terminarz oraz wyniki.'
            : 'Drabinki pucharowe, ligi, składy i wyniki w jednym miejscu — od zgłoszeń po tabelę końcową.',
        )}
        action={create}
      />
      {!list.data ? (
        list.loading && <Skeleton shape="cards" count={3} label={translate('Wczytywanie turniejów')} />
      ) : list.data.items.length > 0 ? (
        <TournamentList items={list.data.items} filter={filter} onFilter={setFilter} onOpen={setOpenId} />
      ) : (
        <PanelEmptyState
          icon="Trophy"
          title={translate(isParent ? 'Brak turniejów z Twoim dzieckiem' : 'Nie ma jeszcze turniejów')}
          text={translate(
            isParent
              ? 'Gdy organizator opublikuje turniej z udziałem Twojego dziecka, pojawi się tutaj.'
              : 'Utwórz pierwszy turniej: wybierz format, dodaj zawodników i wygeneruj harmonogram.',
          )}
          action={create}
        />
      )}
      {creating && (
        <TournamentForm
          save={(draft, requestKey) => createTournament(newTournament(draft, requestKey))}
          onSaved={onCreated}
          onClose={() => setCreating(false)}
        />
      )}
    </div>
  );
}
