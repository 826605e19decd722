/*
 * Shows one announcement in a dialog: its status, read counts, card, possible actions and
 * recipients. Actions only names a write and hands it to `run`, which puts the server's answer
 * into `details`, tells the parent and loads again in the background. `action.busy` ties the parts
 * together: during a write it locks the dialog, disables the buttons and keeps a change event from
 * closing the dialog. Editing leaves through onEdit and writes nothing here.
 */
import { isGone } from '../../../../core/api';
import { useWindowEvent } from '../../../../core/events';
import { useAction, useLoad } from '../../../../core/hooks';
import { Button, ErrorNote, LoadFailure, Modal, Notice, Skeleton, StatusPill } from '../../../../ui';
import { translate, translateServerMessage } from '../../../../ui/translation';
import { type Announcement, announcementErrorText, announcementStamp, goneText, shownTitle } from '../announcement';
import {
  amendAnnouncement,
  archiveAnnouncement,
  loadAnnouncement,
  publishAnnouncement,
  type Saved,
  unscheduleAnnouncement,
} from '../api';
import { AnnouncementCard } from '../card/AnnouncementCard';
import { ReadStats } from './ReadStats';
import { Recipients } from './Recipients';
import { statesWith } from './sent';
import './sent.css';

interface Props {
  id: string;
  onClose: () => void;
  /** Gets the server's message, which may be empty. */
  onChanged: (message: string) => void;
  onEdit: (announcement: Announcement) => void;
}

/** An announcement as its sender sees it: how it stands, who has read it, and what can be done with it. */
export function AnnouncementDetails({ id, onClose, onChanged, onEdit }: Props) {
  const details = useLoad(() => loadAnnouncement(id), { key: id });
  const action = useAction();
  // Undefined until the first answer; the title then falls back to a general one and the body
  // shows the skeleton.
  const item = details.data?.announcement;

  // What is shown may be outdated; but the outcome of an action under way has yet to be told.
  useWindowEvent('orva-announcements-changed', () => {
    if (!action.busy) onClose();
  });

  // Each button's write goes through here. If it throws, none of the steps after it run: the old
  // item stays and the error appears below the buttons. The name lets the button that was pressed
  // show that it is busy.
  const run = (name: string, write: () => Promise<Saved>) =>
    action.run(
      async () => {
        const { announcement, message } = await write();
        // The recipients already loaded are carried over, so their list stays in place until the
        // reload, whatever the answer holds. The buttons pass this item to the next write, so it
        // has to be the one just stored, with its new version.
        if (announcement) details.replace({ announcement: { ...announcement, recipients: item?.recipients } });
        onChanged(message ?? '');
        // Not awaited: the action ends, and the buttons work again, without waiting for this load.
        void details.reload({ silent: true });
      },
      { name },
    );

  // An announcement that is gone gets a notice of its own instead of a load failure. The content
  // depends on `item` alone, so it stays visible during a silent reload.
  return (
    <Modal
      title={(item && shownTitle(item)) || translate('Ogłoszenie')}
      focusForm={false}
      locked={!!action.busy}
      onClose={onClose}
    >
      <div class="modal-body an-dialog">
        {isGone(details.error) ? (
          <Notice live="status">{translate(goneText)}</Notice>
        ) : (
          <LoadFailure small of={details} text={announcementErrorText(details.error)} />
        )}
        {details.loading && !item && <Skeleton shape="rows" label={translate('Wczytywanie ogłoszenia')} />}
        {item && (
          <>
            <StatusLine item={item} />
            {item.status === 'published' && item.stats && <ReadStats stats={item.stats} />}
            <AnnouncementCard item={item} preview autoRead={false} />
            <Actions item={item} busy={action.busy} run={run} onEdit={() => onEdit(item)} />
            <ErrorNote>{announcementErrorText(action.error)}</ErrorNote>
            {!!item.recipients?.length && <Recipients recipients={item.recipients} />}
          </>
        )}
      </div>
    </Modal>
  );
}

/**
 * The planned time appears only while the status is 'scheduled', but a failure is told in any
 * status.
 */
function StatusLine({ item: { status, schedule_at, failure } }: { item: Announcement }) {
  return (
    <p class="line">
      <StatusPill states={statesWith(status)} status={status} />
      {status === 'scheduled' && (
        <span class="footnote">{translate('Publikacja: {0}', announcementStamp(schedule_at))}</span>
      )}
      {failure && <span class="form-error">{translateServerMessage(failure)}</span>}
    </p>
  );
}

interface ActionsProps {
  item: Announcement;
  /**
   * The name of the write under way; empty when there is none.
   */
  busy: string;
  run: (name: string, write: () => Promise<Saved>) => void;
  onEdit: () => void;
}

/**
 * The status decides the buttons. A draft or a failed one can be edited, published or archived; a
 * scheduled one can also be paused; a published one can be edited, pinned or archived; an archived
 * one can only be restored.
 */
function Actions({ item, busy, run, onEdit }: ActionsProps) {
  const { status, pinned, expired } = item;
  // Either sign of moderation is enough to leave the sender without any action.
  if (item.moderated || status === 'moderated') return null;
  const archived = status === 'archived';
  // The props that the writing buttons share. Any write disables them all, but only the one whose
  // name equals `busy` shows as busy, so each name must be used once. `as const` keeps 'button' a
  // literal type instead of a string.
  const does = (name: string, write: () => Promise<Saved>) =>
    ({ type: 'button', disabled: !!busy, busy: busy === name, onClick: () => run(name, write) }) as const;

  return (
    <div class="line an-actions">
      {!archived && (
        <Button type="button" secondary icon="Pencil" disabled={!!busy} onClick={onEdit}>
          {translate('Edytuj')}
        </Button>
      )}
      {status === 'published' && (
        <Button secondary icon="Pin" {...does('pin', () => amendAnnouncement(item, { pinned: !pinned }))}>
          {translate(pinned ? 'Odepnij' : 'Przypnij')}
        </Button>
      )}
      {['draft', 'scheduled', 'failed'].includes(status) && (
        <Button icon="Send" {...does('publish', () => publishAnnouncement(item))}>
          {translate('Opublikuj teraz')}
        </Button>
      )}
      {status === 'scheduled' && (
        <Button secondary {...does('pause', () => unscheduleAnnouncement(item))}>
          {translate('Wstrzymaj publikację')}
        </Button>
      )}
      <Button
        secondary
        icon={archived ? 'RotateCcw' : 'Archive'}
        {...does('archive', () => archiveAnnouncement(item, !archived))}
      >
        {translate(archived ? 'Przywróć' : 'Przenieś do archiwum')}
      </Button>
      {status === 'published' && !expired && (
        <span class="footnote">
          {translate('Odbiorcy nie zobaczą już ogłoszenia, ale powiadomienia zostaną. Pomyłkę sprostuj nowym.')}
        </span>
      )}
    </div>
  );
}
