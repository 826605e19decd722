/*
 * Ties together the received feed, the list of sent announcements and the three dialogs of one
 * screen. The address can steer it: an id leads to a card in the feed or, for a writer whose feed
 * lacks it, to the details, and the other two parameters open the wizard. One `dialog` value
 * decides what lies on top, and the wizard and the details both hand over to the editor through
 * `edit`. After a change both lists are asked to load again, the feed by a call and the sent list
 * by a new `reloadKey`.
 */
import { useEffect, useLayoutEffect, useState } from 'preact/hooks';
import { useWindowEvent } from '../../../core/events';
import { useExpiry, useOpened, useQueryParam } from '../../../core/hooks';
import type { BootstrapData } from '../../../core/records';
import { isTeam, type SessionUser } from '../../../core/session';
import { Button, lazyDialog, Notice, ScreenHeader, SegmentedTabs } from '../../../ui';
import { translate, translateServerMessage } from '../../../ui/translation';
import { AnnouncementFeed } from './AnnouncementFeed';
import { goneText } from './announcement';
import { type AnnouncementDraft, announcementToDraft, newAnnouncementDraft } from './editor/draft';
import { useAnnouncementFeed } from './feed';
import { AnnouncementDetails } from './sent/AnnouncementDetails';
import { SentAnnouncementsList } from './sent/SentAnnouncementsList';
import './announcements.css';

/**
 * The dialogs' code comes by dynamic import, apart from this screen's own, and `preload` can fetch
 * it ahead of opening.
 */
const AnnouncementEditor = lazyDialog(() => import('./editor/AnnouncementEditor').then((m) => m.AnnouncementEditor));
const ScheduleChangeWizard = lazyDialog(() =>
  import('./wizard/ScheduleChangeWizard').then((m) => m.ScheduleChangeWizard),
);

/**
 * One kind at a time, each with just the data it needs, so two dialogs cannot be open together.
 */
type OpenDialog =
  | { kind: 'editor'; draft: AnnouncementDraft }
  | { kind: 'wizard'; changeId?: string; occurrenceId?: string }
  | { kind: 'details'; id: string };

/** What was announced to the person; for the team also what it has sent, and the way to send more. */
export function Announcements({ user, data }: { user: SessionUser; data: BootstrapData }) {
  const writer = isTeam(user.role);
  const [linkedId, clearAddress] = useQueryParam('id', { keepOthers: false });
  const [changeId] = useQueryParam('zmiana');
  const [occurrenceId] = useQueryParam('zajecia');
  const [section, setSection] = useState<'feed' | 'sent'>('feed');
  const [archive, setArchive] = useState(false);
  // Its value means nothing; a change of it tells the sent list to load again.
  const [reloadKey, setReloadKey] = useState(0);
  // Wrapped in an object so that the same message twice in a row still counts as a new notice.
  const [notice, setNotice] = useState<{ message: string }>();
  const { dialog, open, ...opened } = useOpened<OpenDialog>();
  const feed = useAnnouncementFeed(archive, linkedId);
  useExpiry(notice, 6000, () => setNotice(undefined));

  useEffect(() => {
    // Others than writers get no wizard, whatever the address says. The dialog is not among the
    // dependencies, so closing it does not open it again.
    if (writer && (changeId || occurrenceId)) open({ kind: 'wizard', changeId, occurrenceId });
  }, [writer, changeId, occurrenceId]);

  useEffect(() => {
    // The editor follows the wizard without a gap; should it not arrive, it says so itself.
    if (dialog?.kind === 'wizard') AnnouncementEditor.preload().catch(() => undefined);
  }, [dialog]);

  // A notification can lead here while the screen is open on another tab.
  useEffect(() => {
    if (!linkedId) return;
    // The linked card can be highlighted, or found missing, only in the current feed, so both
    // switches go back there.
    setSection('feed');
    setArchive(false);
  }, [linkedId]);

  // Only a current feed that has loaded without an error can prove that an announcement is absent.
  // Without this check each linked one would seem gone while loading.
  const isKnown = !feed.loading && !feed.error && !archive;
  // For a writer this may be one that they sent, so the details are tried; anyone else is told
  // that it is gone.
  const isMissing = linkedId && isKnown && !feed.items.some(({ id }) => id === linkedId);
  const linksToSent = writer && isMissing;
  // At once: a late effect would open again what has just been closed.
  useLayoutEffect(() => {
    // An open dialog is never replaced by the link.
    if (linksToSent && !dialog) open({ kind: 'details', id: linkedId });
  }, [linksToSent, linkedId]);

  useWindowEvent('orva-announcements-changed', () => setReloadKey((key) => key + 1));

  const edit = (draft: AnnouncementDraft) => open({ kind: 'editor', draft });
  const compose = () => edit(newAnnouncementDraft());
  // The address is cleared together with the dialog. Were the id to stay, a trip to the archive
  // and back would turn `linksToSent` off and on, and the details would open once more.
  const close = () => {
    opened.close();
    clearAddress('');
  };
  // An empty message shows no notice, but both lists are still loaded again.
  const changed = (message: string) => {
    if (message) setNotice({ message });
    setReloadKey((key) => key + 1);
    feed.load();
  };

  return (
    <div class="screen an-screen">
      <ScreenHeader
        title={translate('Ogłoszenia')}
        subtitle={translate(
          writer
            ? 'Informacje dla rodzin i kadry: zmiany godzin, miejsc i ważne komunikaty.'
            : 'Ważne informacje od organizatora zajęć.',
        )}
        action={writer && <WriterActions onChange={() => open({ kind: 'wizard' })} onCompose={compose} />}
      />
      {notice && (
        <Notice tone="green" live="status">
          {translateServerMessage(notice.message)}
        </Notice>
      )}
      {isMissing && !writer && <Notice live="status">{translate(goneText)}</Notice>}
      <div class="an-sections">
        {writer && (
          <SegmentedTabs
            look="page"
            label={translate('Sekcje ogłoszeń')}
            value={section}
            onChange={setSection}
            items={[
              { key: 'feed', label: translate('Odebrane'), count: feed.unread },
              {
                key: 'sent',
                label: translate(user.role === 'instructor' ? 'Moje ogłoszenia' : 'Wysłane i zaplanowane'),
              },
            ]}
          />
        )}
        {section === 'sent' ? (
          <SentAnnouncementsList reloadKey={reloadKey} onOpen={(id) => open({ kind: 'details', id })} />
        ) : (
          <AnnouncementFeed
            feed={feed}
            archive={archive}
            onArchive={setArchive}
            // A highlighted card takes the focus whenever the feed is drawn anew; not from a dialog.
            highlightId={dialog ? '' : linkedId}
            onCompose={writer ? compose : undefined}
          />
        )}
      </div>

      {dialog?.kind === 'editor' && (
        <AnnouncementEditor
          initial={dialog.draft}
          data={data}
          onClose={close}
          onSaved={(message) => {
            // The address is cleared first, and the effect on the id does nothing for an empty
            // one, so the section chosen next stays.
            close();
            setSection('sent');
            changed(message);
          }}
        />
      )}
      {dialog?.kind === 'wizard' && (
        <ScheduleChangeWizard
          initialChangeId={dialog.changeId}
          initialOccurrenceId={dialog.occurrenceId}
          onClose={close}
          onReady={edit}
        />
      )}
      {dialog?.kind === 'details' && (
        <AnnouncementDetails
          id={dialog.id}
          onClose={close}
          onChanged={changed}
          onEdit={(announcement) => edit(announcementToDraft(announcement))}
        />
      )}
    </div>
  );
}

function WriterActions({ onChange, onCompose }: { onChange: () => void; onCompose: () => void }) {
  // The label on the second button keeps its full name for assistive technology whichever part of
  // the text is visible.
  return (
    <div class="line an-head-actions">
      <Button type="button" secondary icon="CalendarClock" onClick={onChange}>
        <span class="an-wide-only">{translate('Zmiana terminu lub miejsca')}</span>
      </Button>
      <Button type="button" icon="Plus" aria-label={translate('Nowe ogłoszenie')} onClick={onCompose}>
        <span>
          {translate('Nowe')}
          <span class="an-wide-only">{translate(' ogłoszenie')}</span>
        </span>
      </Button>
    </div>
  );
}
