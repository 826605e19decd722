/*
 * Shows a task's checklist and a button for each stage other than the current one, and sends every
 * press at once as a change of its own. Each change has a name, and `busy` brings that name back,
 * so the pressed control can show its progress while all the others are locked.
 */
import { optionsOf } from '../../../core/labels';
import { panelHref } from '../../../core/links';
import type { WorkItem } from '../../../core/records';
import { Button, CheckField, Icon, LinkButton } from '../../../ui';
import { translate } from '../../../ui/translation';
import { edit, stepToggle } from '../api';
import { workStages } from '../kinds';
import type { Changes } from './changes';

export function TaskPlan({ task, changes: { busy, send } }: { task: WorkItem; changes: Changes }) {
  const source = panelHref(task.source_path);
  return (
    <section class="work-part">
      <div class="work-line">
        <h3>{translate('Plan działania')}</h3>
        {source && (
          // The address holds the dialog open, so leaving it closes the dialog.
          <LinkButton href={source} className="push">
            {translate('Przejdź do powiązanej sprawy')}
            <Icon name="ArrowRight" size={16} />
          </LinkButton>
        )}
      </div>
      {task.checklist?.map(({ text, done }, place) => {
        // The tick shows at once, until the task's next version brings its own.
        const name = `step ${place} of ${task.version}`;
        // With version 4, the step at place 1 is named "step 1 of 4", and its box shows the
        // opposite of `done` while `busy` holds that name. Once version 5 arrives the name no
        // longer matches, so the stored value is not turned round a second time. A finished task
        // keeps its steps locked until it is moved to another stage.
        return (
          <CheckField
            key={place}
            label={text}
            checked={busy === name ? !done : done}
            disabled={!!busy || task.status === 'done'}
            onValue={() => send(stepToggle(task, place), name)}
          />
        );
      })}
      <div class="work-line">
        {optionsOf(workStages.tasks)
          .filter(({ value }) => value !== task.status)
          .map(({ value: status, label }) => (
            <Button
              key={status}
              type="button"
              secondary
              small
              icon="ArrowRight"
              busy={busy === status}
              disabled={!!busy}
              onClick={() => send(edit('tasks', task, { status }), status)}
            >
              {label}
            </Button>
          ))}
      </div>
    </section>
  );
}
