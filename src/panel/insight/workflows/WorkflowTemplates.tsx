/*
 * Shows ready-made processes as cards and hands the clicked template object to the caller through
 * onOpen. Nothing is saved or copied here.
 */
import { Block, Icon } from '../../../ui';
import { translate } from '../../../ui/translation';
import type { WorkflowRule } from './api';
import { workflowTemplates } from './templates';

interface Props {
  /** What the server emits; while that is unknown, every template is offered. */
  events?: readonly string[] | null;
  onOpen: (template: WorkflowRule) => void;
}

export function WorkflowTemplates({ events, onOpen }: Props) {
  // With events null or undefined, includes is not called and `?? true` keeps the template. An
  // empty list is different: it gives false for each template, so the block disappears.
  const offered = workflowTemplates.filter(({ event }) => events?.includes(event) ?? true);
  if (offered.length === 0) return null;
  return (
    <Block title={translate('Zacznij od procesu branżowego')}>
      <div class="wf-templates">
        {offered.map((template) => (
          <button key={template.name} type="button" class="card" onClick={() => onOpen(template)}>
            <b>{translate(template.name)}</b>
            <small>
              {translate('Otwórz i dopasuj')}
              <Icon name="ArrowRight" size={14} />
            </small>
          </button>
        ))}
      </div>
    </Block>
  );
}
