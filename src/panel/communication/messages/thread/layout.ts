import { warsawDayKey } from '../../../../core/time';
import type { Message, MessageAttachment } from '../message';

export interface Placed {
  message: Message;
  opensDay: boolean;
  opensUnread: boolean;
  /** Shows who wrote it: the first of one sender's messages in a row. */
  opensRun: boolean;
  isNewestOwn: boolean;
}

/** Where each message stands among its neighbours. */
export function placeMessages(messages: readonly Message[]): Placed[] {
  const days = messages.map(({ created_at }) => warsawDayKey(created_at));
  const firstUnread = messages.findIndex(({ unread }) => unread);
  const newestOwn = messages.findLastIndex(({ own }) => own);
  return messages.map((message, index) => {
    const opensDay = days[index] !== days[index - 1];
    const opensUnread = index === firstUnread;
    const opensRun = opensDay || opensUnread || message.sender_id !== messages[index - 1]?.sender_id;
    return { message, opensDay, opensUnread, opensRun, isNewestOwn: index === newestOwn };
  });
}

/** Known before the picture is, so that nothing moves when it comes. */
export function thumbnailBox({ width, height }: Pick<MessageAttachment, 'width' | 'height'>) {
  const [w, h] = [width || 4, height || 3];
  const pixels = width && height ? Math.min(260, Math.max(120, Math.round((240 * w) / h))) : 240;
  return { width: `${pixels}px`, aspectRatio: `${w} / ${h}` };
}
