/*
 * Holds one process as a draft and takes it through saving, checking and publishing. The draft
 * keeps typed texts, and ruleOf turns it into a sendable rule at each request. Saving replaces the
 * draft with the server's answer, whose id and version the next request needs. A check sends the
 * draft with the sample and yields a fingerprint, which publishing sends back together with the
 * draft's version. Writes go through the studio passed in, while the check has its own busy and
 * error state.
 */
import { useState } from 'preact/hooks';
import { errorText } from '../../../../core/api';
import { type ScreenRecords, usePreview } from '../../../../core/hooks';
import { Button, DialogFoot, Modal, Notice, TextAreaField } from '../../../../ui';
import { plural, text, translate } from '../../../../ui/translation';
import {
  checkWorkflow,
  publishWorkflow,
  type Studio,
  saveWorkflow,
  type WorkflowCheck,
  type WorkflowRule,
} from '../api';
import { domainEvents, workflowConditionFields } from '../vocabulary';
import { DefinitionFields } from './DefinitionFields';
import { ruleOf, type WorkflowDraft } from './draft';

interface Props {
  rule: WorkflowRule;
  /** Writes go through the screen, which tells their outcome even if the editor has been closed meanwhile. */
  studio: ScreenRecords<Studio>;
  /** The event to check on, as typed JSON. */
  sample: string;
  /**
   * The sample text belongs to the caller and is not part of the draft, so saving a process does
   * not store it.
   */
  onSample: (sample: string) => void;
  onClose: () => void;
}

/** Edit, save, check on a sample, and publish exactly what was checked. */
export function WorkflowEditor({ rule, studio, sample, onSample, onClose }: Props) {
  // The rule is only the starting value; a later change of this prop does not reset the draft.
  const [draft, setDraft] = useState<WorkflowDraft>(rule);
  // The very object that the last save returned. The success notice shows while saved === draft,
  // and since each edit creates a new draft object, the first edit hides it.
  const [saved, setSaved] = useState<WorkflowDraft>();
  // The key is the text of both inputs of a check, so an edit to the draft or to the sample gives
  // a different key.
  const check = usePreview(JSON.stringify([draft, sample]), {
    // JSON.parse runs before checkWorkflow is called, so a sample that is not JSON throws and no
    // request goes out.
    prepare: () => checkWorkflow(ruleOf(draft), JSON.parse(sample)),
    // The publish request carries no definition, only the draft's version and the check's
    // fingerprint. Edits must therefore be saved before they can be published, and the button
    // stays disabled while the draft has no id.
    apply: (checked: WorkflowCheck) =>
      studio.write(() => publishWorkflow(ruleOf(draft), checked), {
        name: 'publish',
        notice: text('Opublikowano sprawdzoną wersję procesu.'),
        onSaved: onClose,
      }),
  });
  // Holds the name of the running operation, not just a flag: 'save', 'publish' or 'prepare'
  // selects the button that shows progress, while any name disables all of them.
  const busy = studio.busy || check.busy;
  const { preview } = check;

  const save = (event: Event) => {
    // Without this the browser would submit the form itself and reload the page.
    event.preventDefault();
    // The footer shows a save's notice only when there is no preview.
    check.back();
    void studio.write(() => saveWorkflow(ruleOf(draft)), {
      name: 'save',
      notice: text('Szkic zapisany. Opublikowana wersja pozostaje aktywna do nowej publikacji.'),
      onSaved: (answer) => {
        // The answer brings the new version, which the next save sends as expected_version;
        // keeping the old draft would send an outdated one. For a first save it also brings the id
        // that publishing needs.
        setDraft(answer);
        setSaved(answer);
      },
    });
  };
  const tryOut = (form: HTMLFormElement | null) => {
    // The check button does not submit the form, so the browser's validation has to be started by
    // hand. A missing form also ends here.
    if (!form?.reportValidity()) return;
    // The footer falls back to the studio's error when the check has none, so an error left by an
    // earlier write would appear beside the new result.
    studio.clear();
    void check.prepare();
  };

  return (
    <Modal title={translate('Proces · {0}', draft.name)} onClose={onClose}>
      <form onSubmit={save}>
        {/* A save's answer replaces the fields, and a publication closes them. */}
        <fieldset class="modal-body wf-fields" disabled={busy === 'save' || busy === 'publish'}>
          <DefinitionFields
            draft={draft}
            onChange={(values) => setDraft((old) => ({ ...old, ...values }))}
            events={studio.data?.events ?? Object.keys(domainEvents)}
            fields={studio.data?.fields ?? Object.keys(workflowConditionFields)}
          />
          <details class="wf-sample">
            <summary>{translate('Dane przykładu do sprawdzenia')}</summary>
            <TextAreaField
              label={translate('Dane przykładu JSON')}
              hint={translate('Wpisz obiekt JSON z polami zdarzenia. Przykład służy tylko sprawdzeniu warunków.')}
              className="textarea code"
              spellcheck={false}
              value={sample}
              onValue={onSample}
            />
          </details>
        </fieldset>
        <DialogFoot error={check.error === undefined ? studio.error : errorText(check.error)}>
          {preview ? (
            <Notice
              tone={preview.matched ? 'green' : 'amber'}
              live="status"
              action={
                <Button type="button" busy={busy === 'publish'} disabled={!draft.id || !!busy} onClick={check.apply}>
                  {translate(draft.id ? 'Zatwierdź i opublikuj' : 'Najpierw zapisz szkic')}
                </Button>
              }
            >
              <b>{translate(preview.matched ? 'Warunki spełnione' : 'Warunki niespełnione')}</b>
              <p>
                {plural(
                  preview.actions.length,
                  'zaplanowane działanie. Niczego nie wysłano ani nie zapisano.',
                  'zaplanowane działania. Niczego nie wysłano ani nie zapisano.',
                  'zaplanowanych działań. Niczego nie wysłano ani nie zapisano.',
                )}
              </p>
            </Notice>
          ) : (
            saved === draft &&
            studio.notice && (
              <Notice tone="green" live="status">
                {studio.notice}
              </Notice>
            )
          )}
          <Button secondary={!!preview} busy={busy === 'save'} disabled={!!busy}>
            {translate('Zapisz szkic')}
          </Button>
          <Button
            type="button"
            secondary
            busy={busy === 'prepare'}
            disabled={!!busy}
            onClick={(event) => tryOut(event.currentTarget.form)}
          >
            {translate('Sprawdź na przykładzie')}
          </Button>
        </DialogFoot>
      </form>
    </Modal>
  );
}
