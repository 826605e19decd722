/*
 * Turns threads, messages, receipts and sizes into the short texts that the message screens show.
 * Days are compared as Warsaw day keys, so a label changes at Warsaw's midnight and not at that of
 * the device. The functions hold no state of their own: today and the user's id come in as
 * arguments.
 */
import { distinctName } from '../../../core/namesakes';
import { formatNumber } from '../../../core/numbers';
import { addDays, formatDate, formatTime, longDay, warsawDayKey } from '../../../core/time';
import { translate } from '../../../ui/translation';
import { isGroupThread, type LastMessage, type MessageThread, type Receipt } from './message';

/**
 * A group without a name of its own is called by its participants, and without those by a plain
 * word. An empty string falls through like a missing name.
 */
export function threadTitle(thread: MessageThread): string {
  const names = (thread.participants ?? []).map(({ name }) => name).join(', ');
  return isGroupThread(thread)
    ? distinctName({ id: thread.group_id ?? '', name: thread.group_name }) || names || translate('Grupa')
    : names || translate('Rozmowa');
}

export function listTimeLabel(instant: string | null | undefined, today: string): string {
  const day = warsawDayKey(instant);
  if (day === today) return formatTime(instant);
  // The year appears just when it differs from today's: on 2026-03-10 a message from December
  // reads "30 gru 2025", one from the day before "9 mar".
  const year = day.slice(0, 4) === today.slice(0, 4) ? undefined : 'numeric';
  return formatDate(instant, { day: 'numeric', month: 'short', year });
}

export function dayLabel(instant: string, today: string): string {
  const day = warsawDayKey(instant);
  if (day === today) return translate('Dzisiaj');
  return day === addDays(today, -1) ? translate('Wczoraj') : formatDate(instant, longDay);
}

function attachmentPreviewText({ attachments, attachment }: LastMessage): string {
  if (!attachments) return '';
  if (attachment?.kind === 'removed') return translate('Załącznik został usunięty');
  // An attachment of unknown kind is worded as a file, so the count below is told for pictures
  // alone.
  if (attachment?.kind !== 'image') return translate('Załącznik: {0}', attachment?.name ?? '');
  return attachments > 1 ? translate('Zdjęcia: {0}', attachments) : translate('Zdjęcie');
}

/** The newest message in one line. */
export function previewText(thread: MessageThread, userId: string): string {
  // A thread without a last message goes through as an empty one and gives an empty text.
  const last = thread.last ?? {};
  const said = last.body_preview || attachmentPreviewText(last);
  if (last.sender_id === userId) return translate('Ty: {0}', said);
  return isGroupThread(thread) && last.sender ? `${last.sender}: ${said}` : said;
}

/**
 * Names two people at most; a third turns the line into a general one.
 */
export function typingText([first, second, third]: readonly { name: string }[]): string {
  if (!first) return '';
  if (third) return translate('Kilka osób pisze…');
  return second ? translate('{0} i {1} piszą…', first.name, second.name) : translate('{0} pisze…', first.name);
}

export function receiptState(receipt: Receipt): { text: string; isRead: boolean; isComplete: boolean } {
  // Missing or unreadable counts become 0, which reads as sent but not yet read.
  const read = Number(receipt.read) || 0;
  const total = Number(receipt.total) || 0;
  if (read <= 0) return { text: translate('Wysłane'), isRead: false, isComplete: false };
  if (receipt.kind !== 'group') return { text: translate('Przeczytane'), isRead: true, isComplete: true };
  return {
    text: translate('Przeczytało {0} z {1}', read, total),
    isRead: true,
    isComplete: total > 0 && read >= total,
  };
}

const megabyte = 1024 * 1024;

export function fileSizeText(bytes: number): string {
  if (bytes >= megabyte) return `${formatNumber(bytes / megabyte)} MB`;
  // Under half a kilobyte would round to 0, so 1 KB is the least: 500 bytes give "1 KB".
  return `${formatNumber(Math.max(1, Math.round(bytes / 1024)))} KB`;
}
