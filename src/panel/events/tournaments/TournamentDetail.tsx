/*
 * Loads one tournament and holds the state its hero, tabs and dialogs share: the data, the running
 * action, the open dialog, the tab and the round. Children get the tournament and the runner as
 * one bundle of props; a write returns the new tournament, which replaces the loaded one and
 * closes the dialog. Editing differs in that the form saves by itself and only its result passes
 * through the runner. Until there is a tournament, a skeleton or an error with the way back is all
 * that shows.
 */
import { useEffect, useMemo, useState } from 'preact/hooks';
import { errorText, failureText } from '../../../core/api';
import { changesOf } from '../../../core/changes';
import { useAction, useLoad, useOpened, useVisibleInterval } from '../../../core/hooks';
import { namesOf } from '../../../core/labels';
import type { Participant } from '../../../core/records';
import { isFormOpen, LinkButton, Notice, ScreenOutcome, Skeleton } from '../../../ui';
import { translate } from '../../../ui/translation';
import { withAdviceToTell } from '../advice';
import { loadTournament, updateTournament } from './api';
import { withDistinctLabels } from './labels';
import { PageDialogs } from './PageDialogs';
import type { DeskProps, PageDialog } from './page';
import type { Tournament } from './records';
import { TournamentForm } from './TournamentForm';
import { TournamentHero } from './TournamentHero';
import { TournamentTabs } from './TournamentTabs';
import { beginsAsBefore, type TabKey, tabsOf } from './tournament';
import { termsOf } from './tournament-draft';

interface Props {
  id: string;
  participants?: readonly Participant[];
  /** Opens on the travel plans. */
  travel: boolean;
  onBack: () => void;
}

/** One tournament. Every write of its tabs and dialogs goes through the one runner here. */
export function TournamentDetail({ id, participants, travel, onBack }: Props) {
  const loaded = useLoad(() => loadTournament(id), { key: id });
  // Another one only with newer data: a form whose answer was lost goes by that.
  const tournament = useMemo(
    () => (loaded.data?.id ? withDistinctLabels(loaded.data, namesOf(participants ?? [])) : undefined),
    [loaded.data],
  );
  const action = useAction();
  // The runner's clear is handed over here, so that a dialog need not show the outcome of an
  // earlier action.
  const { dialog, open, close } = useOpened<PageDialog>(action.clear);
  // The travel flag is read for the first draw only; later changes of the prop don't move the
  // reader to another tab.
  const [tab, setTab] = useState<TabKey>(travel ? 'logistics' : 'games');
  const [round, setRound] = useState('all');
  useEffect(() => {
    window.scrollTo(0, 0);
  }, []);
  // Children are counted by these lists. A question is answered about what stood there when it was asked.
  const isCounting = tab === 'operations' || tab === 'logistics';
  // The two counting tabs ask again every 30 seconds, and the others pass null for the delay. A
  // tick that finds a form open does nothing, so the data isn't changed under someone who is
  // typing.
  useVisibleInterval(() => isFormOpen() || void loaded.follow(), isCounting ? 30_000 : null);

  const runTournamentAction: DeskProps['onAction'] = (call, notice) =>
    action.run(
      async () => {
        // The order matters: the call has to succeed before the data is replaced and the dialog
        // closed. If it fails, both steps are skipped and the dialog stays open with what was
        // entered.
        loaded.replace(await call());
        close();
      },
      { notice },
    );
  // Drops the dialog and the old error before asking for the data again, so the outcome on screen
  // belongs to the new load.
  const refresh = () => {
    close();
    action.clear();
    void loaded.reload();
  };

  const back = (
    <LinkButton className="trn-back" icon="ArrowLeft" onClick={onBack}>
      {translate('Wszystkie turnieje')}
    </LinkButton>
  );
  if (!tournament) {
    if (loaded.loading) return <Skeleton shape="cards" count={2} label={translate('Wczytywanie turnieju')} />;
    return (
      <div class="block">
        {back}
        <Notice tone="red" live="alert">
          {errorText(loaded.error, translate('Nie znaleziono turnieju.'))}
        </Notice>
      </div>
    );
  }

  // Runs after the form has saved. Compares the saved tournament with the one the form was opened
  // on, to tell the user what else the change touches.
  const onEdited = (saved: Tournament, opened: Tournament) => {
    const { date, location, entrant_count } = saved;
    // Advice to tell people is added only if the date or place changed and someone is entered: a
    // new location with 4 entrants brings it, the same change with 0 entrants gives the plain
    // notice.
    const isMoved = Object.keys(changesOf({ date, location }, opened)).length > 0;
    // With an unchanged date this is empty and the sentence about correcting times falls away.
    // Otherwise it names the tabs that beginsAsBefore picks out.
    const left = tabsOf(saved).filter(({ key }) => date !== opened.date && beginsAsBefore(key, saved, opened));
    const places = left.map(({ label }) => label).join(', ');
    const notice =
      translate('Zmiany zostały zapisane.') + (places && ` ${translate('Popraw też godziny: {0}.', places)}`);
    // Nothing is sent here, as the form has already saved. The finished result goes through the
    // runner for the sake of its replace, close and notice.
    return runTournamentAction(async () => saved, isMoved && entrant_count > 0 ? withAdviceToTell(notice) : notice);
  };

  const busy = !!action.busy;
  const refusal = failureText(action.error);
  // A refused action goes before a failed load. While a dialog is open the page itself shows
  // neither, and PageDialogs is given the refusal instead.
  const trouble = refusal || failureText(loaded.error);
  const desk = { tournament, busy, onAction: runTournamentAction, onOpen: open };
  return (
    <div class="screen">
      <div class="block">
        {back}
        <TournamentHero {...desk} />
      </div>
      <ScreenOutcome
        error={dialog ? '' : trouble}
        notice={action.notice}
        busy={busy}
        action={<LinkButton onClick={refresh}>{translate('Odśwież dane')}</LinkButton>}
      />
      <TournamentTabs
        {...desk}
        error={dialog ? '' : refusal}
        tab={tab}
        setTab={setTab}
        round={round}
        setRound={setRound}
      />
      {dialog?.kind === 'edit' ? (
        <TournamentForm
          initial={dialog.opened}
          save={(draft) => updateTournament(dialog.opened, termsOf(draft))}
          onSaved={(saved) => onEdited(saved, dialog.opened)}
          onClose={close}
        />
      ) : (
        dialog && (
          <PageDialogs
            {...desk}
            dialog={dialog}
            error={refusal}
            failure={action.error}
            onRefresh={refresh}
            onClose={close}
          />
        )
      )}
    </div>
  );
}
