import { useLayoutEffect, useMemo, useRef } from 'preact/hooks';
import { useForm, useLoad } from '../../../core/hooks';
import { type BootstrapData, dataIndex } from '../../../core/records';
import type { SessionUser } from '../../../core/session';
import { entryOf } from '../../../core/tables';
import { translate, useLanguage } from '../../../ui/translation';
import { loadTransferDetails } from '../../finance';
import { loadMessageTemplates } from './api';
import { fillTemplate, templateCandidates } from './fill';
import {
  type AppliedText,
  applyTemplateValues,
  isEdited,
  isSameText,
  type MessageTemplate,
  type MessageText,
  templatePlaceholders,
} from './template';

interface Options {
  /** False for a role without templates: nothing is loaded, but `unfilled` still tells. */
  enabled: boolean;
  user: SessionUser;
  data: BootstrapData;
  /** The group that the message goes to, or "". */
  groupId: string;
  /** The form's subject and body, and how to change them. */
  text: MessageText;
  onText: (text: MessageText) => void;
}

export type MessageTemplates = ReturnType<typeof useMessageTemplates>;

/** Keeps a new message filled from the chosen template. `TemplateFields` and `TemplateHints` draw what it gives. */
export function useMessageTemplates({ enabled, user, data, groupId, text, onText }: Options) {
  const language = useLanguage();
  const { data: list } = useLoad(enabled ? () => loadMessageTemplates(language) : null, { key: 'templates' });
  const { form: ids, change: choose } = useForm({ template: '', occurrence: '', room: '', invoice: '' });
  const template = list?.items?.find(({ id }) => id === ids.template);

  // A choice counts only while it is on offer.
  const candidates = useMemo(
    () => templateCandidates(template, { data, groupId }, Date.now()),
    [template, data, groupId],
  );
  const occurrence = candidates.occurrences.find(({ id }) => id === ids.occurrence);
  const room = candidates.rooms.find(({ id }) => id === ids.room);
  const invoice = candidates.invoices.find(({ id }) => id === ids.invoice);
  const fillGroupId = groupId || occurrence?.group_id;
  const transfer = useLoad(invoice ? () => loadTransferDetails(invoice.id) : null, { key: invoice?.id ?? '' });

  const result = useMemo(() => {
    if (!template) return undefined;
    // An edited text is filled only once, so it waits for the title that the bank transfer must really have.
    const billed = transfer.loading ? undefined : invoice;
    const context = {
      data,
      groupId: fillGroupId,
      occurrenceId: occurrence?.id,
      roomId: room?.id,
      invoice: billed,
      transfer: transfer.data,
      participantName: billed && dataIndex(data).participants.get(billed.participant_id)?.name,
    };
    return fillTemplate(template, context, { nazwa_organizacji: user.tenant_name }, language, Date.now());
  }, [template, data, fillGroupId, occurrence, room, invoice, transfer.loading, transfer.data, user, language]);
  useAppliedText(template, result, text, onText);

  const labelled = (keys: string[]) =>
    keys.map((key) => ({ key, label: translate(entryOf(list?.variables ?? {}, key) ?? key) }));
  return {
    user,
    data,
    list,
    template,
    candidates: fillGroupId ? candidates : { ...candidates, rooms: [] },
    chosen: { occurrence, room, invoice },
    choose,
    filled: labelled(result?.filled ?? []),
    /** What the writer has to replace before the message can be sent. */
    unfilled: labelled(templatePlaceholders(text.subject, text.body)),
  };
}

/** Puts each new result into the form: whole while the writer has changed nothing, else into what is still unfilled. */
function useAppliedText(
  template: MessageTemplate | undefined,
  result: ReturnType<typeof fillTemplate> | undefined,
  text: MessageText,
  onText: (text: MessageText) => void,
) {
  const applied = useRef<AppliedText>(undefined);
  useLayoutEffect(() => {
    if (!template || !result) {
      applied.current = undefined;
      return;
    }
    const edited = isEdited(text, applied.current, template.id);
    const { subject, body } = edited
      ? applyTemplateValues(text, result.values)
      : { subject: result.subject || template.name, body: result.body };
    if (!edited) applied.current = { templateId: template.id, subject, body };
    if (!isSameText(text, { subject, body })) onText({ subject, body });
  }, [result]);
}
