/*
 * Shows one person's notifications as tabs: the inbox, the preferences and, for an admin, the
 * organization's outgoing deliveries. Only the chosen tab is rendered, so the unread count and the
 * preferences are held here, where they outlast a switch of tabs. The inbox reports the count
 * upwards, and it then feeds both the heading and the tab's badge. Preferences load whichever tab
 * is open, because the inbox takes its relevant categories from them and the language alignment
 * depends on them.
 */
import { useEffect, useState } from 'preact/hooks';
import { errorText } from '../../../core/api';
import { useAction, useLoad, useQueryParam } from '../../../core/hooks';
import type { Reload } from '../../../core/screen-props';
import type { SessionUser } from '../../../core/session';
import { ErrorState, Icon, LoadingState, lazyScreen, ScreenIntro, SegmentedTabs } from '../../../ui';
import { getLanguage, translate } from '../../../ui/translation';
import { usualCategories } from './categories';
import { NotificationInbox } from './inbox/NotificationInbox';
import { loadPreferences, reportLanguage } from './preferences/api';
import { NotificationPreferencesPage } from './preferences/NotificationPreferencesPage';
import './notifications.css';

/**
 * The module is imported on demand, and its named export is picked out because the loader has to
 * yield the component itself. The placeholder is a function, so its label is translated when it is
 * shown and not when this module loads.
 */
const DeliveryCentre = lazyScreen(
  () => import('./delivery/DeliveryCentre').then((m) => m.DeliveryCentre),
  () => <LoadingState label={translate('Wczytywanie centrum dostaw…')} />,
);

interface Props {
  user: SessionUser;
  /** Adds the tab of the organization's outgoing queue. */
  admin?: boolean;
  onChange: Reload;
  /** Closes the dialog that the centre stands in. */
  onClose?: () => void;
}

type Tab = 'inbox' | 'preferences' | 'delivery';

/** A person's notifications and how they want to be reached. */
export function NotificationCentre({ user, admin = false, onChange, onClose }: Props) {
  const [asked] = useQueryParam('tab');
  // The query parameter decides the opening tab only: `useState` ignores its argument after the
  // first render, so a later click is not undone by the parameter.
  const [tab, setTab] = useState(firstTab(asked, admin));
  const [unread, setUnread] = useState<number>();
  const preferences = usePreferences();

  const tabs: { key: Tab; label: string; count?: number }[] = [
    { key: 'inbox', label: translate('Twoje powiadomienia'), count: unread },
    { key: 'preferences', label: translate('Ustawienia odbioru') },
  ];
  if (admin) tabs.push({ key: 'delivery', label: translate('Centrum dostaw') });

  return (
    <section class="screen nc-centre">
      <ScreenIntro
        eyebrow={translate('BĄDŹ BLISKO TEGO, CO WAŻNE')}
        title={translate('Wszystko na bieżąco.')}
        text={unreadLine(unread)}
        aside={<Icon name="BellRing" size={44} className="intro-aside" />}
      />
      <SegmentedTabs
        look="page"
        label={translate('Sekcje centrum powiadomień')}
        items={tabs}
        value={tab}
        onChange={setTab}
      />
      {tab === 'inbox' && (
        <NotificationInbox
          user={user}
          relevant={preferences.data?.relevant ?? usualCategories}
          onUnread={setUnread}
          onChange={onChange}
          onClose={onClose}
        />
      )}
      {tab === 'preferences' && <PreferencesTab {...preferences} />}
      {tab === 'delivery' && <DeliveryCentre />}
    </section>
  );
}

/** A load that fails later is told too: what is held is outdated then, and saving it would be refused. */
function PreferencesTab({ data, loading, error, aligning, replace, reload }: ReturnType<typeof usePreferences>) {
  // The three parts are decided separately. A failed reload therefore shows a compact error above
  // the form that is still held, while a failed first load shows the full error alone.
  return (
    <>
      {loading && !data && <LoadingState label={translate('Wczytywanie ustawień…')} />}
      {!loading && error !== undefined && <ErrorState compact={!!data} text={errorText(error)} onRetry={reload} />}
      {data && (
        <NotificationPreferencesPage pref={data} locked={aligning || loading} onSaved={replace} reload={reload} />
      )}
    </>
  );
}

function firstTab(asked: string, admin: boolean): Tab {
  // 'dostawy' from someone who is not an admin falls back to the inbox, as does an unknown or
  // empty value. Otherwise a tab that is missing from the bar could be open.
  if (asked === 'ustawienia') return 'preferences';
  return asked === 'dostawy' && admin ? 'delivery' : 'inbox';
}

function unreadLine(unread: number | undefined): string {
  // Undefined means that the inbox has not reported yet, so nothing is claimed about reading. A
  // count of 3 gives the "Nieprzeczytane: 3" line, and 0 gives the one that says all is read.
  if (unread === undefined) return translate('Twój rytm, Twoje ustawienia.');
  return unread > 0
    ? translate('Nieprzeczytane: {0} · Twój rytm, Twoje ustawienia.', unread)
    : translate('Wszystko przeczytane · Twój rytm, Twoje ustawienia.');
}

/** Whoever has not chosen a language for notifications gets them in that of the interface. */
function usePreferences() {
  const preferences = useLoad(loadPreferences, { key: 'preferences' });
  const alignment = useAction();
  const { data } = preferences;
  // Only the first answer: a later one may hold the language that the person has just saved.
  useEffect(() => {
    const language = getLanguage();
    // Only an explicit false counts as "not chosen"; data that have not arrived, or that lack the
    // field, stop here. With false, 'pl' held and an interface in 'en', 'en' is reported.
    if (data?.language_set !== false || data.language === language) return;
    void alignment.run(async () => {
      await reportLanguage(language);
      // Reached only once the report has succeeded. It writes back the data captured when the
      // effect ran, so preferences saved in the meantime would be overwritten in the held copy;
      // `aligning` locks the form for that time.
      preferences.replace({ ...data, language });
    });
  }, [data !== undefined]);
  return { ...preferences, aligning: alignment.busy !== '' };
}
