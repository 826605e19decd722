/*
 * Draws the goals screen: filters over a grid of goal cards, a dialog with one goal's detail and
 * an editor for a new or an existing goal. The list and the opened goal are two separate records,
 * each with its own loading and error state, and the opened goal is chosen by the id in the
 * address. Participant, search and view are local state that narrows the list already loaded,
 * without another request. Starting an edit first closes the detail and then hands the goal to the
 * editor. The editor saves through the list's record, while a guardian's confirmation is written
 * through the opened goal's record.
 */
import { useMemo, useState } from 'preact/hooks';
import { useOpened, useQueryParam, useScreenRecords } from '../../../core/hooks';
import { nameOptions } from '../../../core/labels';
import { type BootstrapData, dataIndex } from '../../../core/records';
import type { Reload } from '../../../core/screen-props';
import type { SessionUser } from '../../../core/session';
import {
  Block,
  FilterBar,
  FilterSelect,
  LinkButton,
  LongList,
  PanelEmptyState,
  RecordGrid,
  ScreenOutcome,
  SearchField,
  Skeleton,
} from '../../../ui';
import { translate } from '../../../ui/translation';
import { acknowledgeGoal, type GoalDraft, loadGoal, loadGoals } from './api';
import { GoalCard } from './GoalCard';
import { GoalDetailDialog } from './GoalDetailDialog';
import { GoalsIntro } from './GoalsIntro';
import { type GoalView, goalViews, newGoal, shownGoals } from './goal';
import { ProgressGoalEditor } from './ProgressGoalEditor';
import './goals.css';

interface Props {
  user: SessionUser;
  data: BootstrapData;
  /**
   * Goes to the list's record only; the opened goal's record is set up without it.
   */
  onDone: Reload;
}

/** Participants' goals: the team keeps them, guardians read the shared ones and confirm that they have. */
export function DevelopmentProgress({ user, data, onDone }: Props) {
  const list = useScreenRecords(loadGoals, { key: 'goals', onDone });
  const [openId, setOpenId] = useQueryParam('skill');
  // An empty id gives null in place of a loader, so no goal is asked for while the address names
  // none.
  const opened = useScreenRecords(openId ? () => loadGoal(openId) : null, { key: openId });
  const { dialog: edited, open: openEditor, close: closeEditor } = useOpened<GoalDraft>();
  // An empty string stands for everyone. The same value is given to a new goal, so a chosen
  // participant is already filled in when the editor opens.
  const [participant, setParticipant] = useState('');
  const [search, setSearch] = useState('');
  const [view, setView] = useState<GoalView>('all');

  const forParent = user.role === 'parent';
  const detail = opened.data;
  // Gives undefined for a participant who is not in the loaded data, which the card and the dialog
  // accept.
  const nameOf = (id: string) => dataIndex(data).participants.get(id)?.name;
  // Stays without a value until the list has arrived, which keeps the skeleton apart from the
  // empty state. An answer whose items are null becomes an empty array and so counts as loaded.
  const goals = useMemo(
    () => list.data && (list.data.items ?? []).filter((goal) => !participant || goal.participant_id === participant),
    [list.data, participant],
  );
  // Search and view apply after the participant filter, and the intro is given the goals from
  // before this step. With 5 goals of which 2 are completed, the completed view draws 2 cards
  // while the intro still counts 5.
  const shown = useMemo(() => shownGoals(goals ?? [], search, view), [goals, search, view]);

  // A goal that could not be opened is still named in the address.
  const open = (id: string) => (id === openId ? opened.reload() : setOpenId(id));
  // The dialog is drawn from the loaded record and not from the id, so both have to go: the record
  // to take the dialog away, the id so that the address stops naming the goal.
  const closeDetail = () => {
    opened.clear();
    setOpenId('');
  };
  // Serves both the new goal from the intro and the goal shown in the detail. The goal comes in as
  // an argument, so clearing the opened record first does not lose it.
  const edit = (goal: GoalDraft) => {
    closeDetail();
    openEditor(goal);
  };
  // The outcome bar shows the error of either record, so its one action deals with both: it lets
  // go of the opened goal and asks for the list again.
  const loadAgain = () => {
    closeDetail();
    void list.reload();
  };

  return (
    <div class="screen goals">
      <ScreenOutcome
        error={opened.error || list.error}
        notice={list.notice}
        busy={opened.loading}
        action={<LinkButton onClick={loadAgain}>{translate('Odśwież postępy')}</LinkButton>}
      />
      <GoalsIntro goals={goals} forParent={forParent} onNew={() => edit(newGoal(participant))} />

      <Block>
        <FilterBar>
          <SearchField
            label={translate('Szukaj celu')}
            placeholder={translate('Umiejętność lub obserwacja')}
            value={search}
            onValue={setSearch}
          />
          <FilterSelect
            label={translate('Uczestnik')}
            value={participant}
            onValue={setParticipant}
            options={[
              { value: '', label: translate('Wszyscy w moim zakresie') },
              ...nameOptions(data.participants ?? []),
            ]}
          />
          <FilterSelect
            label={translate('Widok')}
            value={view}
            onValue={setView}
            options={goalViews
              .filter(({ value }) => !forParent || value !== 'private')
              .map(({ value, label }) => ({ value, label: translate(label) }))}
          />
        </FilterBar>
        {!goals && list.loading && <Skeleton shape="cards" label={translate('Wczytywanie ścieżek rozwoju…')} />}
        {goals && shown.length === 0 && (
          <PanelEmptyState
            icon="Sprout"
            title={translate('Każda pasja ma swój początek')}
            text={
              forParent
                ? translate('Udostępnione obserwacje prowadzącego pojawią się tutaj.')
                : translate('Dodaj cel lub zmień filtry, aby zobaczyć ścieżkę uczestnika.')
            }
          />
        )}
        {shown.length > 0 && (
          <RecordGrid>
            <LongList
              rows={shown}
              choice={`${participant} ${view} ${search}`}
              draw={(goal) => (
                <GoalCard
                  key={goal.id}
                  goal={goal}
                  participantName={nameOf(goal.participant_id)}
                  disabled={opened.loading}
                  onOpen={() => open(goal.id)}
                />
              )}
            />
          </RecordGrid>
        )}
      </Block>

      {detail && (
        <GoalDetailDialog
          detail={detail}
          participantName={nameOf(detail.skill.participant_id)}
          forParent={forParent}
          error={opened.error}
          busy={!!opened.busy}
          onEdit={() => edit(detail.skill)}
          onAcknowledge={() => opened.write(() => acknowledgeGoal(detail.skill))}
          onClose={closeDetail}
        />
      )}
      {edited && (
        <ProgressGoalEditor
          goal={edited}
          data={data}
          onSave={(send) => list.save(send, { onSaved: closeEditor })}
          onClose={closeEditor}
        />
      )}
    </div>
  );
}
