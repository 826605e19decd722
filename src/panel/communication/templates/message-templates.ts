import { useEffect, useLayoutEffect, useMemo, useState } from 'preact/hooks';
import { raise } from '../../../core/events';
import { useForm, useLoad } from '../../../core/hooks';
import { type BootstrapData, dataIndex, openAmount } from '../../../core/records';
import type { SessionUser } from '../../../core/session';
import { entryOf } from '../../../core/tables';
import { translate, useLanguage } from '../../../ui/translation';
import { loadTransferDetails } from '../../finance';
import { loadMessageTemplates } from './api';
import { fillTemplate, templateCandidates } from './fill';
import { cleanPlaceholderText } from './format';
import { type FilledMessage, filledText, outdatedWords, refill, takeWritten } from './inserted';
import { invoicePlaceholderKeys } from './invoice-values';
import { type MessageText, mergePlaceholderValues, templatePlaceholders } from './template';

interface Options {
  /** False for a role without templates: nothing is loaded, but `unfilled` still tells. */
  enabled: boolean;
  user: SessionUser;
  data: BootstrapData;
  /** The group that the message goes to, "" until it is chosen; undefined for a message to one person. */
  groupId: string | undefined;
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
  const isFilledIn = !!ids.template;
  // A colleague may have moved the class since the panel's data were loaded, and a whole group would read the old day.
  useEffect(() => {
    if (isFilledIn) raise('orva-outdated');
  }, [isFilledIn]);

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
  // A payment that comes in meanwhile changes what the family is asked for.
  useEffect(() => {
    if (transfer.data) void transfer.follow();
  }, [invoice && openAmount(invoice)]);

  const filling = useMemo(() => {
    const { groups, participants } = dataIndex(data);
    const groupName = cleanPlaceholderText(groups.get(groupId ?? '')?.name);
    if (!template) return { ...ownMessage, values: mergePlaceholderValues({ nazwa_zajec: groupName }) };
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
  const { filled, billed } = useFilledMessage(template?.id ?? '', filling, text, onText);
  // A bill's words may have outlasted its template.
  const earlier = groupId === undefined ? filled.earlier : [...filled.earlier, ...billed];

  const placeholdersIn = ({ subject, body }: MessageText) =>
    templatePlaceholders(subject, body).map((key) => ({
      key,
      label: translate(entryOf(list?.variables ?? {}, key) ?? key),
    }));
  return {
    user,
    data,
    list,
    template,
    candidates: fillGroupId ? candidates : { ...candidates, rooms: [] },
    chosen: { occurrence, room, invoice },
    choose,
    filled: template ? placeholdersIn(filled).filter(({ key }) => entryOf(filled.values, key)) : [],
    /** What the text still says although the writer has chosen otherwise. */
    outdated: outdatedWords({ ...filled, earlier }, text),
    /** What the writer has to replace before the message can be sent. */
    unfilled: placeholdersIn(text),
  };
}

const ownMessage: FilledMessage = { subject: '', body: '', original: '', values: {}, earlier: [] };

/**
 * Puts the values of the present choices into the form. Each template, and the writer's own message, has its text again
 * when the writer returns to it. Without an own message the writer goes on with what was changed in the template's.
 */
function useFilledMessage(
  templateId: string,
  filling: FilledMessage,
  text: MessageText,
  onText: (text: MessageText) => void,
) {
  const [{ shown, messages }, store] = useState({
    shown: '',
    messages: { '': ownMessage } as Record<string, FilledMessage>,
  });
  const current = messages[shown] ?? filling;

  useLayoutEffect(() => {
    const left = takeWritten(current, text);
    const all = { ...messages, [shown]: left };
    let taken = all[templateId] ?? filling;
    if (shown && !templateId) {
      if (left.typed && !taken.typed) taken = { ...filling, ...text };
      // It may have been written before another child was chosen.
      const earlier = Object.values(all).flatMap((one) => [...one.earlier, ...Object.values(one.values)]);
      taken = { ...taken, earlier: outdatedWords({ ...current, earlier }, filledText(taken)) };
    }
    const next = refill(taken, filling.values);
    store({ shown: templateId, messages: { ...all, [templateId]: next } });
    const filled = filledText(next);
    if (filled.body !== text.body) changeWhileWriting(text.body, filled.body);
    if (filled.subject !== text.subject || filled.body !== text.body) onText(filled);
    // Shared data that come again with the same values leave the text alone.
  }, [templateId, JSON.stringify(filling.values)]);

  const billed = Object.values(messages).flatMap(({ values }) =>
    invoicePlaceholderKeys.map((key) => values[key] ?? ''),
  );
  return { filled: current, billed: billed.filter(Boolean) };
}

/** Whoever is writing the letter goes on where they were: a text that is set as a whole puts the caret at its end. */
function changeWhileWriting(old: string, next: string): void {
  const letter = document.activeElement;
  if (!(letter instanceof HTMLTextAreaElement) || letter.value !== old) return;
  let start = 0;
  while (old[start] === next[start]) start++;
  let end = 0;
  while (end < Math.min(old.length, next.length) - start && old.at(-1 - end) === next.at(-1 - end)) end++;
  letter.setRangeText(next.slice(start, next.length - end), start, old.length - end, 'preserve');
}
