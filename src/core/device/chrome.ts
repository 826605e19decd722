/*
 * Drives the phone's splash screen, haptics, status bar and in-app browser through Capacitor
 * plugins. The first three are decoration, so a failing plugin call there is swallowed. A page
 * that does not open is reported to the caller, in translated words where the native side failed.
 */
import { translate } from '../../ui/translation';
import { platformName } from '../platform';
import { inOurWords } from './in-our-words';
import { Haptics, ImpactStyle, NotificationType, SplashScreen, StatusBar, Style } from './plugins';

export type HapticKind = 'tap' | 'success' | 'warning';

let splashHidden = false;

export function hideSplash(): void {
  if (splashHidden) return;
  // Set before the call, so a hide that fails is not tried again.
  splashHidden = true;
  SplashScreen.hide({ fadeOutDuration: 300 }).catch(ignore);
}

export function hapticFeedback(kind: HapticKind): void {
  const feedback =
    kind === 'tap'
      ? Haptics.impact({ style: ImpactStyle.Light })
      : Haptics.notification({ type: kind === 'success' ? NotificationType.Success : NotificationType.Warning });
  feedback.catch(ignore);
}

export async function applyStatusBarStyle(): Promise<void> {
  try {
    await StatusBar.setOverlaysWebView({ overlay: false });
    await StatusBar.setStyle({ style: Style.Light });
    if (platformName === 'android') await StatusBar.setBackgroundColor({ color: '#F6F7FB' });
  } catch {
    // The system's own style does as well.
  }
}

export async function openInAppBrowser(url: string): Promise<void> {
  // The import stands outside inOurWords, so a failure to load the plugin keeps its own error.
  const { Browser } = await import('@capacitor/browser');
  await inOurWords(
    () => Browser.open({ url, toolbarColor: '#161d3b' }),
    translate('Nie udało się otworzyć strony na tym telefonie.'),
  );
}

function ignore() {}
