/*
 * Draws the message screen and keeps its parts in step: the list of a box, the open conversation,
 * the signs of typing, the spoken announcements and the dialog for a new message. The address
 * decides which conversation is open, and useOpenThread loads the id it holds, while the box is
 * local state. The children report what was done through callbacks, and the handlers here refresh
 * the list and the thread and announce the result. A report can come after the person has moved
 * on, so those on archiving and replies are checked against the conversation that is open now.
 */
import { useLayoutEffect, useState } from 'preact/hooks';
import { useMountedRef, useStableCall } from '../../../core/hooks';
import type { BootstrapData } from '../../../core/records';
import type { SessionUser } from '../../../core/session';
import { Button, classNames, IconButton, lazyDialog, ScreenHeader } from '../../../ui';
import { translate } from '../../../ui/translation';
import { SafetyCasesDialog } from '../safety';
import { useOpenThread, useThreadListing } from './answers';
import type { ThreadAnswer } from './api';
import { type ComposerAddon, type Insert, useInsertRegistry } from './compose/insert';
import { ListPane } from './list/ListPane';
import type { Box, Message } from './message';
import { useMessageNews } from './news';
import { attachmentImageCache } from './thread/image-cache';
import { NoThread, ThreadFailure, ThreadLoading } from './thread/ThreadStates';
import { ThreadView } from './thread/ThreadView';
import { useThreadAddress } from './thread-address';
import { typersIn, useTypers } from './typing';
import './messages.css';

const NewMessageDialog = lazyDialog(() => import('./compose/NewMessageDialog').then((m) => m.NewMessageDialog));

interface Props {
  user: SessionUser;
  data: BootstrapData;
  onUnread?: (total: number) => void;
  /** Gets the way into the composer that is in front, or null while there is none. */
  onInsertText?: (insert: Insert | null) => void;
  composerAddon?: ComposerAddon;
}

export function MessageCenter({ user, data, onUnread, onInsertText, composerAddon }: Props) {
  const [box, setBox] = useState<Box>('all');
  const [composing, setComposing] = useState(false);
  // The turn is the key of the status text below, so the same words said twice still replace the
  // element and count as a change for a screen reader. Two replies in a row give the same text
  // with turns 1 and 2.
  const [announcement, setAnnouncement] = useState({ text: '', turn: 0 });
  const announce = (text: string) => setAnnouncement(({ turn }) => ({ text, turn: turn + 1 }));
  // An answer may come without a total. Only a number is passed on, 0 included, so a missing one
  // does not overwrite what the caller already shows.
  const reportUnread = (total: unknown) => {
    if (typeof total === 'number') onUnread?.(total);
  };

  const address = useThreadAddress();
  const list = useThreadListing(box);
  const thread = useOpenThread(address.id);
  const typers = useTypers(user);
  const noteOwnSend = useMessageNews({ user, list, thread, onUnread: reportUnread, announce });
  const registerInsert = useInsertRegistry(onInsertText);
  // The owner is made of the person and the organization, so a change of either sets a new one. A
  // layout effect does it before the browser paints.
  useLayoutEffect(() => attachmentImageCache.setOwner(`${user.id}|${user.tenant_id}`), [user.id, user.tenant_id]);

  const isOpen = useMountedRef();
  /** Another conversation may have been opened meanwhile, or another section. */
  const onArchived = useStableCall((threadId: string, archived: boolean, unread?: number) => {
    // Once the screen is gone, nothing is reported, announced or loaded.
    if (!isOpen.current) return;
    reportUnread(unread);
    announce(archived ? translate('Rozmowa przeniesiona do archiwum.') : translate('Rozmowa przywrócona do skrzynki.'));
    // An archived conversation is closed and a restored one is loaded again, but only if it is
    // still the open one. Otherwise the conversation on screen is left alone, and just the list
    // catches up.
    if (address.id === threadId) {
      if (archived) address.close();
      else thread.refresh();
    }
    list.refresh();
  });
  const refresh = () => {
    thread.refresh();
    list.refresh();
  };
  const onUnblocked = () => {
    // The messages are withheld before the new load starts, so the old ones do not stay on screen
    // while it runs.
    thread.withhold();
    refresh();
  };
  const afterSend = (said: string) => {
    noteOwnSend();
    announce(said);
  };
  const onReplied = useStableCall((sentOver: ThreadAnswer, reply: Message) => {
    // A reply to a conversation that is no longer open must not be added to the one that is.
    if (!isOpen.current || address.id !== sentOver.thread.id) return;
    // Taking the reply in comes before the refresh: it shows the reply at once and discards a load
    // under way that may lack it. The refresh then fetches the state that the server has.
    thread.takeIn(reply, sentOver);
    afterSend(translate('Odpowiedź wysłana.'));
    refresh();
  });
  const onSent = useStableCall((threadId?: string) => {
    setComposing(false);
    afterSend(translate('Wiadomość wysłana.'));
    // The list ends up on the box "all" either way. Changing the box loads it by itself, so a
    // refresh is needed only when it is already chosen.
    if (box === 'all') list.refresh();
    else setBox('all');
    // A message to the open conversation reloads it, and one to another conversation opens that.
    // Without an id in the answer, the person stays where they are.
    if (threadId === address.id) thread.refresh();
    else if (threadId) address.open(threadId);
  });

  const title = translate('Wiadomości i powiadomienia');
  // An unknown total counts as 0, so the subtitle falls to the line below and not to a number.
  const unread = list.answer?.unread_total ?? 0;
  // Until it is known the line stays empty: what is below must not move.
  const allRead = list.isCurrent ? translate('Wszystko przeczytane') : '\u00a0';
  // Spread into both the open conversation and the dialog, so the two composers get the same addon
  // and register in the same place.
  const composer = { registerInsert, composerAddon };
  return (
    <section class={classNames('msg-center', !!address.id && 'has-thread')} aria-label={title}>
      <div class="msg-top">
        <ScreenHeader
          title={title}
          subtitle={unread > 0 ? translate('Nieprzeczytane: {0}', unread) : allRead}
          action={
            <div class="line msg-actions">
              <IconButton
                lined
                className="round"
                icon="Bell"
                label={translate('Powiadomienia')}
                href="/panel/powiadomienia"
              />
              <Button type="button" icon="PenLine" onClick={() => setComposing(true)}>
                <span>{translate('Nowa wiadomość')}</span>
              </Button>
            </div>
          }
        />
        <SafetyCasesDialog onUnblocked={onUnblocked} />
      </div>
      {address.id && <h1 class="sr-only msg-hidden-title">{title}</h1>}
      <div class="card msg-panes">
        <ListPane
          userId={user.id}
          box={box}
          list={list}
          openId={address.id}
          typers={typers}
          onBox={setBox}
          onOpen={address.open}
          onCompose={() => setComposing(true)}
        />
        {!address.id ? (
          <NoThread />
        ) : thread.answer ? (
          <ThreadView
            key={address.id}
            payload={thread.answer}
            withheld={thread.withheld}
            user={user}
            data={data}
            typing={typersIn(typers, address.id)}
            onBack={address.close}
            onArchived={(archived, unread) => onArchived(address.id, archived, unread)}
            onSent={onReplied}
            onBlocked={refresh}
            {...composer}
          />
        ) : thread.error ? (
          <ThreadFailure error={thread.error} onRetry={thread.retry} onBack={address.close} />
        ) : (
          <ThreadLoading busy={thread.loading} onBack={address.close} />
        )}
      </div>
      <p class="sr-only" role="status">
        <span key={announcement.turn}>{announcement.text}</span>
      </p>
      {composing && (
        <NewMessageDialog user={user} data={data} onClose={() => setComposing(false)} onSent={onSent} {...composer} />
      )}
    </section>
  );
}
