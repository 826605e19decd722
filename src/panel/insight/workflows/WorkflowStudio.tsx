/*
 * Puts together the workflow screen: key counts, templates, rule cards, recent runs and the
 * dialogs. Rules and runs come from one screen record, `studio`. Pausing writes through it, the
 * editor receives it whole, and its error and notice appear in one place above the lists. Cards
 * and templates only call back; this component decides which dialog opens.
 */
import { useState } from 'preact/hooks';
import { useOpened, useScreenRecords } from '../../../core/hooks';
import { formatNumber } from '../../../core/numbers';
import { Button, LinkButton, PanelEmptyState, photoSources, RecordGrid, ScreenIntro, ScreenOutcome } from '../../../ui';
import { text, translate } from '../../../ui/translation';
import { loadStudio, pauseWorkflow, type StoredWorkflow, type WorkflowRule } from './api';
import { WorkflowEditor } from './editor/WorkflowEditor';
import { newWorkflow } from './templates';
import { WorkflowCard } from './WorkflowCard';
import { WorkflowHistoryDialog } from './WorkflowHistoryDialog';
import { WorkflowRuns } from './WorkflowRuns';
import { WorkflowTemplates } from './WorkflowTemplates';
import './workflows.css';

/**
 * One value for both dialogs, so they cannot be open together. The editor also takes rules that
 * are not stored yet, such as a template or `newWorkflow`; the history needs a stored one, since
 * it loads that rule's versions.
 */
type OpenDialog = { kind: 'editor'; rule: WorkflowRule } | { kind: 'history'; rule: StoredWorkflow };

/** The organization's automated processes, and what they have really done. */
export function WorkflowStudio() {
  const studio = useScreenRecords(loadStudio, { key: 'workflows' });
  const { dialog, open, close } = useOpened<OpenDialog>(studio.clear);
  // Kept on the screen and not in the editor, so a sample typed for one rule is still there after
  // closing and opening another. It starts as an empty JSON object.
  const [sample, setSample] = useState('{}');
  const { data, busy } = studio;
  // The empty defaults let the lists below be filtered and mapped before anything has loaded. An
  // empty list is thus no proof that there are no rules, which is why the empty state also tests
  // `data`.
  const { items = [], runs = [] } = data ?? {};
  // Hands on the missing `data` itself instead of a length, so the facts do not claim zero before
  // the load. Once loaded, an empty list does count as 0.
  const count = (list: readonly unknown[]) => formatNumber(data && list.length);

  // The single way into the editor, for a new process, a template and an existing card alike.
  const edit = (rule: WorkflowRule) => open({ kind: 'editor', rule });
  // `paused` is the state wanted, as the card passes it, and it also picks the notice. While the
  // write runs, `busy` disables the pause and edit buttons on all cards, not just this one.
  const pause = (rule: StoredWorkflow, paused: boolean) =>
    studio.write(() => pauseWorkflow(rule, paused), {
      notice: text(
        paused ? 'Proces wstrzymany. Historia i opublikowana wersja są zachowane.' : 'Proces został wznowiony.',
      ),
    });

  // The second fact counts rules that have a published version, including paused ones and those
  // with a newer draft. The third counts completed runs among the loaded ones only, so it is no
  // lifetime total. `WorkflowRuns` gets the rules too, to find the names.
  return (
    <div class="screen">
      <ScreenIntro
        eyebrow="Workflow Studio"
        icon="Workflow"
        title={[translate('Dobre procesy.'), translate('Spokojniejszy dzień.')]}
        text={translate(
          'Łącz zdarzenia, warunki i bezpieczne akcje. Najpierw sprawdź przykład, następnie opublikuj dokładną wersję.',
        )}
        action={
          <Button type="button" icon="Plus" onClick={() => edit(newWorkflow)}>
            {translate('Zbuduj proces')}
          </Button>
        }
        aside={
          <img
            class="intro-aside"
            {...photoSources('robotics', '176px')}
            alt={translate('Praca nad projektem w pracowni')}
          />
        }
        facts={[
          { icon: 'Layers', value: count(items), label: translate('zapisanych procesów') },
          {
            icon: 'BadgeCheck',
            tone: 'green',
            value: count(items.filter(({ published_version }) => published_version)),
            label: translate('opublikowanych wersji'),
          },
          {
            icon: 'Zap',
            tone: 'blue',
            value: count(runs.filter(({ status }) => status === 'completed')),
            label: translate('wykonań w ostatniej historii'),
          },
        ]}
      />
      <ScreenOutcome
        error={studio.error}
        notice={studio.notice}
        busy={!!busy}
        action={<LinkButton onClick={() => studio.reload()}>{translate('Odśwież')}</LinkButton>}
      />

      <WorkflowTemplates events={data?.events} onOpen={edit} />
      {data && items.length === 0 && (
        <PanelEmptyState
          icon="Workflow"
          title={translate('Twój pierwszy proces')}
          text={translate('Wybierz szablon i dostosuj go do pracy organizacji.')}
        />
      )}
      {items.length > 0 && (
        <RecordGrid>
          {items.map((rule) => (
            <WorkflowCard
              key={rule.id}
              rule={rule}
              busy={!!busy}
              onPause={(paused) => pause(rule, paused)}
              onEdit={() => edit(rule)}
              onHistory={() => open({ kind: 'history', rule })}
            />
          ))}
        </RecordGrid>
      )}
      <WorkflowRuns runs={runs} rules={items} />

      {dialog?.kind === 'editor' && (
        <WorkflowEditor rule={dialog.rule} studio={studio} sample={sample} onSample={setSample} onClose={close} />
      )}
      {dialog?.kind === 'history' && <WorkflowHistoryDialog rule={dialog.rule} onClose={close} />}
    </div>
  );
}
