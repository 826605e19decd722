/*
 * Lists the announcements that were sent, planned, drafted or archived, one tab for each filter.
 * The tab and `reloadKey` form the key of the load, so a change of either asks the server again.
 * Each answer is stored with the status it was asked for: the counts are taken from whatever
 * answer came last, the rows only from one that fits the open tab. A click on a row just hands its
 * id to the parent.
 */
import { useState } from 'preact/hooks';
import { joinFacts } from '../../../../core/facts';
import { useLoad } from '../../../../core/hooks';
import {
  Icon,
  LoadFailure,
  LoadingState,
  LongList,
  PanelEmptyState,
  ProgressBar,
  SegmentedTabs,
  StatusPill,
} from '../../../../ui';
import { translate, translateServerMessage } from '../../../../ui/translation';
import {
  type Announcement,
  announcementErrorText,
  announcementStamp,
  audienceSummary,
  shownTitle,
} from '../announcement';
import { loadSent, type SentFilter } from '../api';
import { Badges } from '../card/Badges';
import { readSentence, readShare, statesWith } from './sent';
import './sent.css';

interface Props {
  /** Each change loads the list again. */
  reloadKey: number;
  onOpen: (id: string) => void;
}

export function SentAnnouncementsList({ reloadKey, onOpen }: Props) {
  const [status, setStatus] = useState<SentFilter>('all');
  // The last answer is kept for the counts on the tabs.
  const sent = useLoad(async () => ({ ...(await loadSent(status)), status }), {
    key: `${status} ${reloadKey}`,
    onChange: 'keep',
  });
  const counts = sent.data?.counts;
  // After a switch from 'all' to 'draft' the kept answer still says 'all', so this is undefined
  // and the loading state shows instead of the wrong rows. A new `reloadKey` leaves the status
  // alone, so the rows stay until the answer. An answer without items counts as an empty list, not
  // as a missing one.
  const items = sent.data?.status === status ? (sent.data.items ?? []) : undefined;

  // LoadFailure is given the rows of this tab as its data, so a kept answer for another tab does
  // not pass for something shown.
  return (
    <div class="an-column">
      <SegmentedTabs
        look="lined"
        label={translate('Status ogłoszeń')}
        value={status}
        onChange={setStatus}
        items={[
          { key: 'all', label: translate('Wszystkie') },
          { key: 'published', label: translate('Opublikowane'), count: counts?.published },
          { key: 'scheduled', label: translate('Zaplanowane'), count: counts?.scheduled },
          { key: 'draft', label: translate('Szkice'), count: counts?.draft },
          { key: 'archived', label: translate('Archiwum') },
        ]}
      />
      <LoadFailure of={{ ...sent, data: items }} text={announcementErrorText(sent.error)} />
      {!items ? (
        sent.loading && <LoadingState label={translate('Wczytywanie ogłoszeń')} />
      ) : items.length === 0 ? (
        <PanelEmptyState
          icon="Megaphone"
          title={translate(status === 'all' ? 'Nie ma jeszcze wysłanych ogłoszeń' : 'Brak ogłoszeń w tym widoku')}
          text={translate('Ogłoszenie trafia do wybranych rodzin i kadry w aplikacji. Przeczytanie widzisz tutaj.')}
        />
      ) : (
        <div class="card rows">
          <LongList
            rows={items}
            choice={status}
            draw={(item) => <SentRow key={item.id} item={item} onOpen={() => onOpen(item.id)} />}
          />
        </div>
      )}
    </div>
  );
}

/**
 * A scheduled announcement tells when it will appear. Any other gives its time of publication,
 * even once archived, and without one, as for a draft, the time it was created.
 */
function when({ status, schedule_at, published_at, created_at }: Announcement): string {
  if (status === 'scheduled') return translate('Publikacja: {0}', announcementStamp(schedule_at));
  return announcementStamp(published_at) || translate('Utworzono {0}', announcementStamp(created_at));
}

/**
 * Badges gets the item marked as read, whatever its own read state. Only a published item has the
 * bar, which is fed the percentage out of 100; missing stats become an empty object for the
 * helpers.
 */
function SentRow({ item, onOpen }: { item: Announcement; onOpen: () => void }) {
  const { status, failure } = item;
  const stats = item.stats ?? {};
  return (
    <button type="button" class="row an-sent" onClick={onOpen}>
      <span class="an-sent-text">
        <span class="pill-row">
          <StatusPill states={statesWith(status)} status={status} />
          <Badges item={{ ...item, read: true }} />
        </span>
        <b>{shownTitle(item)}</b>
        <small>{joinFacts(when(item), audienceSummary(item.audience), item.author?.name)}</small>
        {failure && <span class="form-error">{translateServerMessage(failure)}</span>}
      </span>
      {status === 'published' && (
        <span class="an-sent-read">
          <ProgressBar tone="green" value={readShare(stats)} max={100} />
          <small class="num">{readSentence(stats)}</small>
        </span>
      )}
      <Icon name="ChevronRight" size={18} />
    </button>
  );
}
