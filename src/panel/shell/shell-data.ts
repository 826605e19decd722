import { useCallback, useEffect, useState } from 'preact/hooks';
import { apiQuestion, apiRequest, isGone } from '../../core/api';
import { hideSplash, saveOfflineSnapshot, useAppResume } from '../../core/device';
import { useWindowEvent } from '../../core/events';
import { useEnabledModules, useModulesRead } from '../../core/modules';
import type { BootstrapData } from '../../core/records';
import { canRead, isStaff, type SessionUser } from '../../core/session';
import { getLanguage, translate } from '../../ui/translation';
import { useCounts } from './counts';
import { useOutdatedCaughtUp } from './outdated';
import { type Behind, useSavedMarks, useShared, useSharedData } from './shared-data';
import { useWriting } from './writing';

/** What the frame and all sections of the panel rest on, part by part. */
export function useShellData(user: SessionUser, section?: string) {
  const shared = useSharedData(section);
  const figures = useFigures();
  const { notifications, ...counts } = useCounts(user);
  const reload = useCallback(async () => {
    for (const { reload } of [figures, notifications]) void reload();
    await shared.reload();
  }, []);
  const { isWriting, ...writing } = useWriting(reload);
  useModulesRead();
  const { enabled: modules } = useEnabledModules();

  // Figures that are missing keep nobody from the data: that is told once these are there.
  const besides = [figures.error, notifications.error].find((one) => shared.loaded && one && !isGone(one));
  const error = shared.error ?? besides;
  // Whoever gives up a write that is under way, and looks for what it has made, is not to take it for missing.
  const isBehind = shared.isOutdated || isWriting;
  const behind: Behind = !isBehind ? '' : shared.isCutOff ? 'missing' : 'loading';

  useEffect(() => void reload(), []);
  useAppResume(reload);
  useOutdatedCaughtUp();
  useSyncTold(writing.setToast, (hasNews) => (hasNews || error !== undefined) && void reload());
  useSnapshotKept(user, shared.data, modules);
  useEffect(() => void (shared.hasBegun && hideSplash()), [shared.hasBegun]);
  useNotificationLanguage(user);

  const data = useSavedMarks(shared.data);
  return { data, loaded: shared.loaded, error, behind, stats: figures.stats, reload, modules, ...writing, ...counts };
}

/** The server's figures for the organizer's dashboard. */
function useFigures() {
  const [stats, setStats] = useState<Record<string, unknown>>({});
  return { stats, ...useShared(async () => setStats(await apiRequest('/dashboard'))) };
}

/** Says what became of attendance that the phone has kept. It tells whenever it finds the network, also with nothing to send. */
function useSyncTold(setToast: (text: string) => void, onNetwork: (hasNews: boolean) => void) {
  useWindowEvent('orva-sync', ({ sent, conflicts, refusal }) => {
    if (refusal) {
      setToast(translate('Obecność nie została zapisana. {0}', refusal));
    } else if (conflicts) {
      setToast(translate('Synchronizacja wykryła konflikt. Odśwież listę obecności i zatwierdź aktualne dane.'));
    } else if (sent > 0) {
      setToast(translate('Zsynchronizowano obecności: {0}', sent));
    }
    onNetwork(!!refusal || conflicts > 0 || sent > 0);
  });
}

/** Keeps on the phone what its plan needs without a network. */
function useSnapshotKept(user: SessionUser, data: BootstrapData, modules: ReadonlySet<string> | undefined) {
  useEffect(() => {
    if (!data.occurrences) return;
    const coaches = isStaff(user.role) || user.role === 'instructor';
    const coaching = coaches && canRead(user, 'learning') && !!modules?.has('learning');
    saveOfflineSnapshot(user, data, coaching).catch(ignore);
  }, [data, modules, user]);
}

/** Tells the server once in which language to write notifications, unless the person has chosen one. */
function useNotificationLanguage({ id, role }: SessionUser) {
  useEffect(() => {
    if (role === 'platform') return;
    let open = true;
    const tell = async () => {
      const preferences = await apiRequest<{ language?: string; language_set?: boolean }>('/notifications/preferences');
      const language = getLanguage();
      if (open && preferences.language_set === false && preferences.language !== language) {
        await apiQuestion('/notifications/language', { language });
      }
    };
    tell().catch(ignore);
    return () => {
      open = false;
    };
  }, [id, role]);
}

function ignore() {}
