/*
 * Lays out the whole form of a process definition and owns none of its data. The draft comes in
 * from the editor, and each input reports its change through onChange, the lists of conditions and
 * actions as complete new arrays. The selects for events and condition fields offer what the
 * caller passes, plus the value already in the draft. A stored value that is absent from those
 * lists therefore stays visible and selected.
 */
import { optionsOf } from '../../../../core/labels';
import { CheckField, SelectField, TextField } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { domainEvents } from '../vocabulary';
import { ActionFields } from './ActionFields';
import { ConditionFields } from './ConditionFields';
import type { WorkflowDraft } from './draft';

interface Props {
  draft: WorkflowDraft;
  /**
   * Takes only the changed keys, which the editor merges into its latest draft: { name } leaves
   * the conditions as they were. A nested list must come complete, since the merge is shallow.
   */
  onChange: (values: Partial<WorkflowDraft>) => void;
  /**
   * May repeat the draft's own event; a Set removes the duplicate before the options are built.
   */
  events: readonly string[];
  /**
   * Passed on to ConditionFields, which adds each row's own field in the same way.
   */
  fields: readonly string[];
}

/** The three steps of a process: when, if, then. */
export function DefinitionFields({ draft, onChange, events, fields }: Props) {
  return (
    <>
      <TextField
        label={translate('Nazwa')}
        required
        maxLength={150}
        value={draft.name}
        onValue={(name) => onChange({ name })}
      />
      <section class="wf-step">
        <h3 class="eyebrow">{translate('1 · KIEDY')}</h3>
        <SelectField
          label={translate('Zdarzenie')}
          hint={translate('Lista zawiera tylko zdarzenia, które Orvano naprawdę wysyła w tej organizacji.')}
          options={optionsOf(domainEvents, [...new Set([...events, draft.event])])}
          value={draft.event}
          onValue={(event) => onChange({ event })}
        />
      </section>
      <section class="wf-step">
        <h3 class="eyebrow">{translate('2 · JEŻELI')}</h3>
        <SelectField
          label={translate('Spełnienie warunków')}
          options={[
            { value: 'all', label: translate('Wszystkie') },
            { value: 'any', label: translate('Dowolny') },
          ]}
          value={draft.match}
          onValue={(match) => onChange({ match: match === 'any' ? 'any' : 'all' })}
        />
        <ConditionFields
          conditions={draft.conditions}
          fields={fields}
          onValue={(conditions) => onChange({ conditions })}
        />
      </section>
      <section class="wf-step">
        <h3 class="eyebrow">{translate('3 · TO')}</h3>
        <ActionFields actions={draft.actions} onValue={(actions) => onChange({ actions })} />
      </section>
      <CheckField
        label={translate('Uruchamiaj po publikacji')}
        checked={draft.enabled}
        onValue={(enabled) => onChange({ enabled })}
      />
    </>
  );
}
