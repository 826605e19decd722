import { type ComponentChildren, Fragment } from 'preact';
import { useCallback, useEffect, useLayoutEffect, useMemo, useRef, useState } from 'preact/hooks';
import { useLocation } from 'wouter-preact';
import { errorCode, errorText, isGone } from '../../core/api';
import { useAction, useDebounced, useDocumentTitle, useLatest } from '../../core/hooks';
import type { Edit, ResourceKind } from '../../core/screen-props';
import type { Shell } from '../../core/sections';
import { isNative, type SessionUser } from '../../core/session';
import { deviceStorage } from '../../core/storage';
import { PromotionSlot } from '../../promotions';
import {
  DataNoteContext,
  DialogBoundary,
  ErrorState,
  Icon,
  LinkButton,
  lazyCard,
  Modal,
  Notice,
  Skeleton,
  Toast,
  useEscape,
} from '../../ui';
import { text, translate } from '../../ui/translation';
import { ErrorHelpLink, NotificationCentre } from '../communication';
import { PlatformNoticeBanners } from '../operator';
import { LegalReacceptNotice } from '../organization';
import { ResourceEditor, saveRecord } from '../resources';
import { BehindSign, dataNotes } from './BehindSign';
import { BottomBar } from './BottomBar';
import { CommandPalette } from './CommandPalette';
import { Drawer } from './Drawer';
import { useDeparture } from './departure';
import { type NavItem, visibleSections } from './navigation';
import { SectionHead } from './SectionHead';
import { SectionView } from './SectionView';
import { preloadSection } from './sections';
import { useShellData } from './shell-data';
import { TopBar } from './TopBar';
import '../../ui/styles/patterns.css';
import './shell.css';

const ForegroundPushToast = lazyCard(() => import('../device').then((module) => module.ForegroundPushToast));

interface EditorTarget {
  kind: ResourceKind | 'occurrences';
  row?: { id?: string };
}

interface PanelProps {
  user: SessionUser;
  onLogout: () => Promise<void>;
  /** The way to the plan that a phone keeps, offered while no data come. */
  keptPlan?: ComponentChildren;
}

/** The frame around every signed-in screen. */
export function Panel({ user, onLogout, keptPlan }: PanelProps) {
  const [path, navigate] = useLocation();
  const section = path.split('/')[2] ?? '';
  const shellData = useShellData(user, section);
  const { data, stats, loaded, error, reload, act, toast, setToast, setUnreadMessages } = shellData;
  const visible = useMemo(() => visibleSections(user, shellData.modules), [user, shellData.modules]);

  const [drawerOpen, setDrawerOpen] = useState(false);
  const [paletteOpen, setPaletteOpen] = useState(false);
  const [notificationsOpen, setNotificationsOpen] = useState(false);
  const [editor, setEditor] = useState<EditorTarget>();
  const [font, setFont] = useFontScale();

  const { depart, cover } = useDeparture(user.tenant_name);
  const signOut = useCallback(() => depart(onLogout), [onLogout]);

  const closeDrawer = useCallback(() => setDrawerOpen(false), []);
  const toggleDrawer = () => setDrawerOpen(!drawerOpen);
  const closePalette = () => setPaletteOpen(false);
  // Another record may have been opened while this one was being saved.
  const closeEditor = () => setEditor((open) => (open === editor ? undefined : open));
  const edit: Edit = useCallback((kind, row) => setEditor({ kind, row }), []);

  // A link or the browser's back button leads away below an open window, which would stay over the other section.
  // Not in an effect after the drawing: on a busy computer it would close what the next key has opened.
  useLayoutEffect(() => {
    setDrawerOpen(false);
    setPaletteOpen(false);
    setNotificationsOpen(false);
    setEditor(undefined);
  }, [section]);
  const sectionName = useNewSection(section, visible, !shellData.modules);
  useEffect(() => preloadSection(section, user.role), [section, user.role]);
  useEscape(closeDrawer, drawerOpen);
  usePaletteKey(() => setPaletteOpen(true));

  const save = async (values: object) => editor && saveRecord(act, editor.kind, editor.row?.id, values);

  // Kept while nothing in them changes: a toast or a new count does not draw the section or the drawer again.
  const shell = useUnchanged<Shell>({
    user,
    data,
    stats,
    act,
    writeAttendance: shellData.writeAttendance,
    reload,
    edit,
    navigate,
    depart,
    onLogout: signOut,
    font,
    setFont,
    setUnreadMessages,
  });
  const badges = useUnchanged({
    notifications: shellData.unreadNotifications,
    messages: shellData.unreadMessages,
    announcements: shellData.unreadAnnouncements,
  });
  const roleClass = user.role === 'parent' ? ' family-shell' : user.role === 'instructor' ? ' trainer-shell' : '';
  // What is shown stays when it cannot be loaded again, unless it is no longer this person's to see.
  const covered = error !== undefined && (!loaded || isGone(error));
  // Half a second late: on a good line nobody sees it.
  const wasBehind = useDebounced(shellData.behind, 500);
  const note = !covered && wasBehind ? dataNotes[shellData.behind] : undefined;

  return (
    <DataNoteContext.Provider value={note}>
      <div class={`app-shell${roleClass}${cover ? ' is-left' : ''}`} style={{ '--font-scale': font }}>
        {cover}
        <a class="skip" href="#workspace">
          {translate('Przejdź do panelu')}
        </a>
        <Drawer
          user={user}
          visible={visible}
          current={section}
          badges={badges}
          open={drawerOpen}
          onClose={closeDrawer}
        />
        <TopBar
          user={user}
          drawerOpen={drawerOpen}
          unreadNotifications={badges.notifications}
          onDrawer={toggleDrawer}
          onSearch={() => setPaletteOpen(true)}
          onNotifications={() => setNotificationsOpen(true)}
          onLogout={signOut}
        />
        {user.synthetic && (
          <p class="sample-banner gold" role="status">
            <Icon name="FlaskConical" size={16} />
            {translate('Przestrzeń przykładowa — dane poglądowe.')}
          </p>
        )}
        <BehindSign note={note} />
        <main id="workspace" class="stack" data-section={section} aria-label={sectionName} tabIndex={-1}>
          <PlatformNoticeBanners />
          {/* Asked for together with the data, so that it seldom comes after them and moves the page */}
          {!covered && section === '' && <PromotionSlot tenant={user.tenant_id} role={user.role} />}
          {covered && (
            <ErrorState
              icon="WifiOff"
              title={translate('Nie udało się wczytać danych')}
              text={errorText(error)}
              onRetry={reload}
              action={
                <>
                  {errorCode(error) === 'OFFLINE' && keptPlan}
                  <ErrorHelpLink error={{ code: errorCode(error) }} role={user.role} />
                </>
              }
            />
          )}
          {error !== undefined && !covered && <OfflineNotice text={errorText(error)} onRetry={reload} />}
          {!loaded && !covered && <Skeleton shape="page" label={translate('Wczytywanie danych')} />}
          {loaded && (
            // Only covered: what was typed there comes back with the data.
            <div class="stack" hidden={covered}>
              <SectionHead section={section} user={user} visible={visible} onAddClass={() => edit('occurrences')} />
              {section !== 'konto' && user.role !== 'platform' && <LegalReacceptNotice />}
              <SectionView
                key={section}
                section={section}
                shell={shell}
                visible={visible}
                modules={shellData.modules}
              />
            </div>
          )}
        </main>
        <footer class="footer">
          <span>
            {translate('Ludzie ')}•{translate(' Pasja ')}•{translate(' Rozwój ')}•{translate(' Technologia ')}
          </span>
          <span>Orvano by Tessaro</span>
        </footer>
        <BottomBar
          user={user}
          visible={visible}
          current={section}
          badges={badges}
          drawerOpen={drawerOpen}
          onDrawer={toggleDrawer}
          onNavigate={closeDrawer}
        />
        {paletteOpen && (
          <DialogBoundary onClose={closePalette}>
            <CommandPalette data={data} onClose={closePalette} paths={visible.map(({ key }) => key)} />
          </DialogBoundary>
        )}
        {editor && (
          <DialogBoundary onClose={closeEditor}>
            <ResourceEditor editor={editor} data={data} user={user} onClose={closeEditor} onSave={save} />
          </DialogBoundary>
        )}
        {notificationsOpen && (
          <Modal title={translate('Centrum powiadomień')} focusForm={false} onClose={() => setNotificationsOpen(false)}>
            <div class="modal-body">
              <NotificationCentre user={user} onChange={reload} onClose={() => setNotificationsOpen(false)} />
            </div>
          </Modal>
        )}
        {isNative && <ForegroundPushToast />}
        <Toast onClose={() => setToast('')}>{toast.text && <Fragment key={toast}>{toast.text}</Fragment>}</Toast>
      </div>
    </DataNoteContext.Provider>
  );
}

/** The object of the last drawing as long as all its values are the same. */
function useUnchanged<T extends object>(next: T): T {
  const kept = useRef(next);
  if (Object.entries(next).some(([key, value]) => kept.current[key as keyof T] !== value)) kept.current = next;
  return kept.current;
}

function OfflineNotice({ text, onRetry }: { text: string; onRetry: () => Promise<void> }) {
  const { run, busy } = useAction();
  return (
    <Notice tone="amber" icon="WifiOff" live="status">
      {text}{' '}
      <LinkButton disabled={busy !== ''} onClick={() => run(onRetry)}>
        {translate('Spróbuj ponownie')}
      </LinkButton>
    </Notice>
  );
}

function useFontScale(): [number, (font: number) => void] {
  const [font, setFont] = useState(() => Number(deviceStorage.get('orva_font')) || 1);
  const keep = useCallback((next: number) => {
    setFont(next);
    deviceStorage.set('orva_font', String(next));
  }, []);
  return [font, keep];
}

/** Gives the section's name. */
function useNewSection(section: string, visible: readonly NavItem[], isIncomplete: boolean): string {
  const shown = useRef(section);
  useEffect(() => {
    window.scrollTo(0, 0);
    if (shown.current === section) return;
    shown.current = section;
    // After a window or the menu has closed and given the focus back.
    requestAnimationFrame(() => {
      if (document.activeElement?.closest('#workspace, [role="dialog"]')) return;
      document.getElementById('workspace')?.focus({ preventScroll: true });
    });
  }, [section]);
  // The name under which the section was opened; a later change of the modules does not rename an open page.
  const label = useMemo(
    () => visible.find(({ key }) => key === section)?.label ?? text('Panel'),
    [section, isIncomplete],
  );
  useDocumentTitle(translate(label));
  return translate(label);
}

/** Ctrl+K or Cmd+K, also while a field has the focus. */
function usePaletteKey(openPalette: () => void) {
  const latest = useLatest(openPalette);
  useEffect(() => {
    const onKey = (event: KeyboardEvent) => {
      if (!(event.ctrlKey || event.metaKey) || event.key.toLowerCase() !== 'k') return;
      event.preventDefault();
      latest.current();
    };
    window.addEventListener('keydown', onKey);
    return () => window.removeEventListener('keydown', onKey);
  }, []);
}
