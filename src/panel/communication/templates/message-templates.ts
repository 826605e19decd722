import { useLayoutEffect, useMemo, useState } from 'preact/hooks';
import { useForm, useLoad } from '../../../core/hooks';
import { type BootstrapData, dataIndex } from '../../../core/records';
import type { SessionUser } from '../../../core/session';
import { entryOf } from '../../../core/tables';
import { translate, useLanguage } from '../../../ui/translation';
import { loadTransferDetails } from '../../finance';
import { loadMessageTemplates } from './api';
import { type FilledMessage, fillTemplate, templateCandidates } from './fill';
import { cleanPlaceholderText } from './format';
import { applyTemplateValues, followText, type MarkedText, outdatedKeys, standingKeys, unmarked } from './inserted';
import { type MessageText, mergePlaceholderValues, type PlaceholderValues, templatePlaceholders } from './template';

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

/** Keeps a new message filled by the writer's choices. `TemplateFields` and `TemplateHints` draw what it gives. */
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

  const filling = useMemo(() => {
    const { groups, participants } = dataIndex(data);
    const groupName = cleanPlaceholderText(groups.get(groupId)?.name);
    if (!template) return { ...emptyMessage, values: mergePlaceholderValues({ nazwa_zajec: groupName }) };
    // A family must not read another title than the bank transfer really has.
    const billed = transfer.loading ? undefined : invoice;
    const context = {
      data,
      groupId: fillGroupId,
      occurrenceId: occurrence?.id,
      roomId: room?.id,
      invoice: billed,
      transfer: transfer.data,
      participantName: billed && participants.get(billed.participant_id)?.name,
    };
    return fillTemplate(template, context, { nazwa_organizacji: user.tenant_name }, language, Date.now());
  }, [
    template,
    data,
    groupId,
    fillGroupId,
    occurrence,
    room,
    invoice,
    transfer.loading,
    transfer.data,
    user,
    language,
  ]);
  const { subject, body } = useFilledMessage(template?.id ?? '', filling, text, onText);

  const labelled = (keys: string[]) =>
    [...new Set(keys)].map((key) => ({ key, label: translate(entryOf(list?.variables ?? {}, key) ?? key) }));
  return {
    user,
    data,
    list,
    template,
    candidates: fillGroupId ? candidates : { ...candidates, rooms: [] },
    chosen: { occurrence, room, invoice },
    choose,
    filled: labelled(template ? [...standingKeys(subject), ...standingKeys(body)] : []),
    /** What the text still says although the writer has chosen otherwise. */
    outdated: labelled([...outdatedKeys(subject, filling.values), ...outdatedKeys(body, filling.values)]),
    /** What the writer has to replace before the message can be sent. */
    unfilled: labelled(templatePlaceholders(text.subject, text.body)),
  };
}

const emptyMessage: FilledMessage = { subject: unmarked(''), body: unmarked('') };

interface Draft extends FilledMessage {
  /** The writer has changed something in it. */
  typed?: boolean;
}

const mapDraft = (draft: Draft, change: (text: MarkedText) => MarkedText): Draft => ({
  ...draft,
  subject: change(draft.subject),
  body: change(draft.body),
});

function followDraft(draft: Draft, text: MessageText, values: PlaceholderValues): Draft {
  const subject = followText(draft.subject, text.subject, values);
  const body = followText(draft.body, text.body, values);
  return subject === draft.subject && body === draft.body ? draft : { subject, body, typed: true };
}

/**
 * Puts the values of the present choices into the form. Each template, and the writer's own message, has its text again
 * when the writer returns to it. Without an own message the writer goes on with what was changed in the template's.
 */
function useFilledMessage(
  templateId: string,
  filling: FilledMessage & { values: PlaceholderValues },
  text: MessageText,
  onText: (text: MessageText) => void,
): FilledMessage {
  const { values } = filling;
  const [stored, setStored] = useState({ shown: '', drafts: { '': emptyMessage } as Record<string, Draft> });
  const { shown, drafts } = stored;
  const current = followDraft(drafts[shown] ?? emptyMessage, text, values);
  if (current !== drafts[shown]) setStored({ shown, drafts: { ...drafts, [shown]: current } });

  useLayoutEffect(() => {
    let draft = current;
    if (templateId !== shown) {
      const goesOn = !templateId && current.typed && !drafts['']?.typed;
      const carried = { subject: unmarked(text.subject), body: unmarked(text.body) };
      draft = goesOn ? carried : (drafts[templateId] ?? filling);
    }
    const next = mapDraft(draft, (held) => applyTemplateValues(held, values));
    setStored({ shown: templateId, drafts: { ...drafts, [shown]: current, [templateId]: next } });
    const filled = { subject: next.subject.text, body: next.body.text };
    if (filled.subject !== text.subject || filled.body !== text.body) onText(filled);
  }, [filling]);

  return current;
}
