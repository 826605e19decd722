/*
 * Lets staff browse, write and open lesson plans. useStudio keeps the items and the selection,
 * while the draft kept here decides what the shelf holds: the editor if there is one, otherwise
 * the detail of the selected plan. A new plan, an edit, a copy and a plan from the planner all
 * enter through edit. Saved or changed plans go back through show.
 */
import { useEffect, useLayoutEffect, useState } from 'preact/hooks';
import { useLocation, useSearch } from 'wouter-preact';
import { useHistoryState } from 'wouter-preact/use-browser-location';
import { type BootstrapData, dataIndex, firstGoingOn, type LessonPlan } from '../../core/records';
import type { Reload } from '../../core/screen-props';
import type { SessionUser } from '../../core/session';
import { Button, PanelEmptyState } from '../../ui';
import { plural, translate } from '../../ui/translation';
import type { LessonDraft } from './api';
import { copyOf, draftFromPlanner, draftOf, newLessonPlanDraft } from './editor/draft';
import { LessonEditor } from './editor/LessonEditor';
import { PlanDetail } from './PlanDetail';
import { PlanShelf } from './PlanShelf';
import { StudioHead } from './StudioHead';
import { useStudio } from './use-studio';

interface Props {
  user: SessionUser;
  data: BootstrapData;
  onDone: Reload;
}

/** The staff's lesson plans: written, led, printed, and in part shared with the families. */
export function LearningStudio({ user, data, onDone }: Props) {
  const { calls, items, loading, selected, select, show } = useStudio<LessonPlan>(onDone);
  const [draft, setDraft] = useState<LessonDraft>();
  // An open draft locks the shelf and the button for a new plan just as a running call does, so a
  // click there cannot replace the text being written.
  const locked = calls.busy || !!draft;
  // Whoever goes on to the shelf or to another plan has been asked about the text, but not about a save that may yet fail.
  const query = useSearch();
  // The effect depends on the query alone, so the end of a call does not close the editor by
  // itself. As a layout effect it also runs ahead of the effect in usePlannerDraft, so on the
  // first draw it cannot wipe a draft taken over there.
  useLayoutEffect(() => {
    if (!calls.busy) setDraft(undefined);
  }, [query]);

  const edit = (opened: LessonDraft) => {
    // A draft without an id belongs to no listed plan, so the selection is cleared.
    select(opened.id ?? '');
    setDraft(opened);
  };
  usePlannerDraft(user, edit);

  // The editor is keyed by request_key, so another draft mounts a new editor with its own initial
  // text. The detail is keyed by the plan's id and keeps its state when show brings a newer
  // version of the same plan.
  return (
    <div class="screen">
      <StudioHead
        calls={calls}
        editing={!!draft}
        eyebrow={translate('PRACOWNIA PROWADZĄCEGO')}
        title={[translate('Pomysł nabiera'), translate('dobrego rytmu.')]}
        text={translate('Zaplanuj spotkanie krok po kroku. Zostaw rodzinom to, co pomoże kontynuować przygodę.')}
        action={
          <Button
            type="button"
            icon="Plus"
            secondary={!!selected}
            disabled={locked}
            onClick={() => edit(newLessonPlanDraft(firstGoingOn(data.groups ?? [], data)?.id))}
          >
            {translate('Nowy konspekt')}
          </Button>
        }
      />
      <PlanShelf
        items={items}
        data={data}
        loading={loading}
        selectedId={selected?.id}
        disabled={locked}
        countLabel={(count) => plural(count, 'konspekt w pracowni', 'konspekty w pracowni', 'konspektów w pracowni')}
        stateOf={({ publication, minutes }) => ({
          tone: publication?.active ? 'green' : 'purple',
          label: publication?.active
            ? translate('Udostępniono v{0}', publication.version ?? '')
            : translate('Prywatny szkic'),
          line: minutes ? translate('{0} min', minutes) : '',
        })}
        empty={
          <PanelEmptyState
            icon="NotebookPen"
            title={translate('Czas na pierwszy konspekt')}
            text={translate('Stwórz plan, dodaj etapy i przygotuj informacje dla opiekunów.')}
          />
        }
        onSelect={select}
      >
        {draft ? (
          <LessonEditor
            key={draft.request_key}
            initial={draft}
            groups={data.groups ?? []}
            calls={calls}
            onSaved={show}
            onClose={() => setDraft(undefined)}
          />
        ) : (
          selected && (
            <PlanDetail
              key={selected.id}
              plan={selected}
              group={dataIndex(data).groups.get(selected.group_id)}
              user={user}
              calls={calls}
              onEdit={() => edit(draftOf(selected))}
              onCopy={() => edit(copyOf(selected))}
              onChanged={show}
              onClose={() => select('')}
            />
          )
        )}
      </PlanShelf>
    </div>
  );
}

/** Takes a plan over from the planner, once: neither a reload nor the way back brings it again. */
function usePlannerDraft(user: SessionUser, open: (draft: LessonDraft) => void) {
  const [, navigate] = useLocation();
  const handedOver = useHistoryState<{ trainingDraft?: unknown } | null>()?.trainingDraft;
  // The handler is new on each render and is left out of the list on purpose of timing: only a
  // change of the handed-over value may run this.
  useEffect(() => {
    if (!handedOver) return;
    // The history state is of unknown shape, and draftFromPlanner may give nothing for it. The
    // editor then stays shut, but the state is still cleared below.
    const draft = draftFromPlanner(handedOver, user);
    if (draft) open(draft);
    // Replacing the entry without a state drops the handed-over plan. Path and query stay the
    // same, so the effect that clears the draft on a new query is not set off.
    navigate(location.pathname + location.search, { replace: true });
  }, [handedOver]);
}
