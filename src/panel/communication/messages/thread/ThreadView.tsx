/*
 * Shows an open conversation: its head with the archive button, notes, the log of messages and the
 * reply composer. The payload's messages are placed among their neighbours, lose their oldest part
 * while it is not needed and end as MessageItem rows. The refs of the log and the foot are shared
 * with the scrolling hooks, which follow the newest message and call for older portions. Archiving
 * and downloading report failures in one common note, and props the view does not take out go on
 * to the composer.
 */
import { useEffect, useLayoutEffect, useMemo, useRef, useState } from 'preact/hooks';
import { errorText, failureText } from '../../../../core/api';
import { joinFacts } from '../../../../core/facts';
import { useAction, useStableCall } from '../../../../core/hooks';
import { type BootstrapData, comingGuests } from '../../../../core/records';
import { isTeam, type SessionUser } from '../../../../core/session';
import { useNow, warsawToday } from '../../../../core/time';
import { Button, ErrorNote, followKeyboard, Icon, IconButton, Pill } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { MessageSafetyCheck } from '../../safety';
import { archiveThread, downloadAttachment, type ThreadAnswer } from '../api';
import type { ComposerTools } from '../compose/insert';
import { ReplyComposer } from '../compose/ReplyComposer';
import { isGroupThread, type Message, type MessageAttachment } from '../message';
import { ThreadAvatar } from '../ThreadAvatar';
import type { Typer } from '../typing';
import { threadTitle } from '../wording';
import { placeMessages } from './layout';
import { MessageItem } from './MessageItem';
import { useNewestInView, useOlderPortions } from './scrolling';
import { ThreadHead } from './ThreadHead';
import { MessagesLoading } from './ThreadStates';

interface Props extends ComposerTools {
  /**
   * Its items may be absent; the log is then drawn empty.
   */
  payload: ThreadAnswer;
  /** Its messages are being read again and must not be seen meanwhile. */
  withheld: boolean;
  user: SessionUser;
  data: BootstrapData;
  typing: readonly Typer[];
  onBack: () => void;
  /**
   * Gets the new state, not the former one, and the unread count from the server's answer.
   */
  onArchived: (archived: boolean, unread?: number) => void;
  onSent: (sentOver: ThreadAnswer, reply: Message) => void;
  onBlocked: () => void;
}

/**
 * One shared array, so that useMemo sees the same input on each render without messages; a new []
 * every time would make it place them again.
 */
const none: Message[] = [];

export function ThreadView({ withheld, user, data, onBack, onArchived, onBlocked, ...composer }: Props) {
  const { thread, items } = composer.payload;
  // Withheld messages count as none for the hooks below too. When they come back, the shown count
  // has dropped to 0, so the log starts at its end again instead of announcing them as news.
  const messages = (!withheld && items) || none;
  const placed = useMemo(() => placeMessages(messages), [messages]);
  const now = useNow();
  const today = warsawToday(now);
  // Guests are looked up for a team member in a group's thread; otherwise the composer gets an
  // empty list.
  const guests = thread.group_id && isTeam(user.role) ? comingGuests(data, [thread.group_id]) : [];

  const heading = useRef<HTMLHeadingElement>(null);
  const log = useRef<HTMLOListElement>(null);
  const foot = useRef<HTMLDivElement>(null);
  // With 100 messages, 60 are skipped at first and the newest 40 are drawn.
  const skipped = useOlderPortions(log, placed.length);
  // Takes all messages, not the drawn slice, so that older portions appearing above do not count
  // as news.
  const { hasNews, showNews } = useNewestInView(log, foot, messages);
  // Runs once per mount and puts the focus on the thread's title. preventScroll keeps the focus
  // from moving the view away from the newest message.
  useLayoutEffect(() => heading.current?.focus({ preventScroll: true }), []);
  useEffect(() => (foot.current ? followKeyboard(foot.current) : undefined), []);

  const archiving = useAction();
  const [downloadError, setDownloadError] = useState('');
  const archive = () =>
    archiving.run(async () => {
      // The note below is shared, so an old download error would otherwise remain beside the new
      // action.
      setDownloadError('');
      // Request and callback both take the opposite of the present state. The callback waits for
      // the answer, so after a failure the parent is not told of any change.
      const { unread } = await archiveThread(thread.id, !thread.archived);
      onArchived(!thread.archived, unread);
    });
  const download = (attachment: MessageAttachment) => {
    // An archiving error comes first in the shared note and would hide a failed download if it
    // were not cleared.
    archiving.clear();
    setDownloadError('');
    // Not run through useAction, so there is no busy state here and a second file can be asked for
    // while the first is on its way.
    downloadAttachment(attachment).catch((error) =>
      setDownloadError(errorText(error, translate('Nie udało się pobrać pliku.'))),
    );
  };
  const inGroup = isGroupThread(thread);
  const subject = thread.subject ?? '';
  // Spread into each MessageItem. `download` is a new function on every render; without
  // useStableCall that alone would defeat the memo there.
  const shared = {
    user,
    subject,
    inGroup,
    today,
    onDownload: useStableCall(download),
    onBlocked: useStableCall(onBlocked),
  };

  return (
    <div class="msg-thread">
      <div class="msg-lead">
        <ThreadHead onBack={onBack}>
          <ThreadAvatar thread={thread} size={40} />
          <div class="grow">
            <h2 ref={heading} tabIndex={-1} translate={false}>
              {threadTitle(thread)}
            </h2>
            <p class="clip" translate={false}>
              {joinFacts(subject, inGroup && translate('Wiadomość grupowa'))}
            </p>
          </div>
          <IconButton
            icon={thread.archived ? 'Inbox' : 'Archive'}
            label={thread.archived ? translate('Przywróć z archiwum') : translate('Archiwizuj rozmowę')}
            disabled={!!archiving.busy}
            onClick={archive}
          />
        </ThreadHead>
        <div class="msg-note">
          <MessageSafetyCheck canViewPayments={user.role === 'parent'} />
        </div>
        <ErrorNote>{failureText(archiving.error) || downloadError}</ErrorNote>
        {thread.involved === false && (
          <p class="msg-note">
            <Icon name="Eye" size={16} />
            {translate('Podgląd organizacji — nie uczestniczysz w tej rozmowie.')}
          </p>
        )}
        {thread.archived && (
          <p class="msg-note">
            <Pill tone="gold">{translate('Archiwum')}</Pill>
            {translate('Nowa wiadomość przywróci tę rozmowę do skrzynki.')}
          </p>
        )}
      </div>
      {withheld ? (
        <MessagesLoading />
      ) : (
        // biome-ignore lint/a11y/noNoninteractiveTabindex: it scrolls, so the keyboard must reach it
        <ol ref={log} class="msg-log inset-focus" tabIndex={0} aria-label={translate('Wiadomości w rozmowie')}>
          {placed.slice(skipped).map((place) => (
            <MessageItem key={place.message.id} {...place} {...shared} />
          ))}
        </ol>
      )}
      <div ref={foot} class="msg-foot">
        <ReplyComposer
          {...composer}
          userId={user.id}
          today={today}
          guests={guests.map(({ name }) => name)}
          above={
            hasNews && (
              <Button type="button" lead className="msg-jump" icon="ArrowDown" onClick={showNews}>
                {translate('Nowe wiadomości')}
              </Button>
            )
          }
        />
      </div>
    </div>
  );
}
