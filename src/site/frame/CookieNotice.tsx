/*
 * Shows the cookie notice until it is dismissed on this device. The stored mark is read once after
 * mounting, and the button writes the mark and hides the notice.
 */
import { useEffect, useState } from 'preact/hooks';
import { Link } from 'wouter-preact';
import { deviceStorage } from '../../core/storage';
import { Button, Icon } from '../../ui';
import { getLanguage, translate } from '../../ui/translation';

const storageKey = 'orva_cookie_notice';

/** Where storage cannot be read the notice could never be dismissed for good, so it does not show. */
function isUnread(): boolean {
  try {
    // A first visit reads null, which differs from '1', so the notice shows.
    return localStorage.getItem(storageKey) !== '1';
  } catch {
    return false;
  }
}

export function CookieNotice() {
  const [shows, setShows] = useState(false);
  // Read in an effect, so the first render is always empty and needs no storage.
  useEffect(() => setShows(isUnread()), []);
  if (!shows) return null;

  const dismiss = () => {
    // Must write the same key and value that isUnread compares with, or the notice would return on
    // the next visit.
    deviceStorage.set(storageKey, '1');
    setShows(false);
  };
  return (
    <section class="mk-cookies" lang={getLanguage()} aria-label={translate('Informacja o plikach cookies')}>
      <Icon name="ShieldCheck" />
      <p>
        {translate('Używamy wyłącznie niezbędnych plików cookies i pamięci przeglądarki — bez reklam i analityki.')}{' '}
        <Link href="/polityka-cookies">{translate('Szczegóły')}</Link>
      </p>
      <Button secondary small type="button" onClick={dismiss}>
        {translate('Rozumiem')}
      </Button>
    </section>
  );
}
