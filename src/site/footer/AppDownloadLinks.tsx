/*
 * Offers the mobile app in two layouts built from the same two elements: a small block with a QR
 * code for the footers, and a wide pair of columns. The addresses come from loadDownloads. Until
 * they arrive, Android points to a fixed file under apiBaseUrl, while iOS shows a muted note in
 * place of a link.
 */
import { Link } from 'wouter-preact';
import { useLoad } from '../../core/hooks';
import { safeHref } from '../../core/links';
import { apiBaseUrl } from '../../core/platform';
import { downloadQrImageFile } from '../../core/settings';
import { Pill } from '../../ui';
import { translate, useLanguage } from '../../ui/translation';
import { loadDownloads } from '../api';

export function AppDownloadLinks({ compact = false }: { compact?: boolean }) {
  // Put as lang on both layouts, because these texts are translated while the text around them, as
  // in SiteFooter, can be fixed Polish.
  const language = useLanguage();
  const { data } = useLoad(loadDownloads, { key: 'downloads' });
  // Decides both the link or note and, in the wide layout, the sentence above it, so the two
  // cannot contradict each other.
  const iosAddress = safeHref(data?.ios_url);
  const look = compact ? 'small-link' : 'button mk-button';

  // The fallback is taken only for null or undefined, so this link has a target even before the
  // data is there.
  const android = (
    <a class={look} href={safeHref(data?.android_url) ?? `${apiBaseUrl}/downloads/Orvano.apk`}>
      {translate('Pobierz na Android')}
    </a>
  );
  const ios = iosAddress ? (
    <a class={look} href={iosAddress}>
      {translate('Pobierz z App Store')}
    </a>
  ) : (
    <Pill tone="muted">{translate('iPhone i iPad: panel w przeglądarce')}</Pill>
  );

  if (compact) {
    return (
      <div class="mk-code" lang={language}>
        <Link href="/aplikacja-mobilna">
          <img
            loading="lazy"
            src={downloadQrImageFile}
            width={116}
            height={116}
            alt={translate('Kod QR do pobrania aplikacji Orvano')}
          />
        </Link>
        <div>
          <b>{translate('Aplikacja mobilna')}</b>
          {android}
          {ios}
        </div>
      </div>
    );
  }
  return (
    <div class="mk-stores reveal" lang={language}>
      <div>
        <h3 class="mk-title">Android</h3>
        <p class="mk-text">
          {translate(
            'Podpisana aplikacja do pobrania bezpośrednio z naszej strony. Wymaga zgody na instalację z tego źródła.',
          )}
        </p>
        {android}
      </div>
      <div>
        <h3 class="mk-title">iOS</h3>
        <p class="mk-text">
          {iosAddress
            ? translate('Aplikacja na iPhone jest dostępna w App Store.')
            : translate(
                'Aplikacji na iPhone i iPad nie ma jeszcze w App Store. Na tych urządzeniach korzystaj z pełnego panelu w przeglądarce.',
              )}
        </p>
        {ios}
      </div>
    </div>
  );
}
