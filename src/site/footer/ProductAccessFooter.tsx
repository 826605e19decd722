/*
 * Draws a short footer from the maker's contact, a language picker, three links, the compact app
 * downloads and the company line. Its own labels go through translate, unlike the fixed Polish of
 * SiteFooter, and its links are plain anchors, not the router's Link.
 */
import { makerContactAddress } from '../../core/settings';
import { LanguagePicker } from '../../ui';
import { translate } from '../../ui/translation';
import { AppDownloadLinks } from './AppDownloadLinks';
import { CompanyLine } from './CompanyLine';
import './footers.css';

/** Under the public pages outside the marketing site: signing in, the store, the catalogue, an organizer's page. */
export function ProductAccessFooter() {
  // CompanyLine renders nothing until the company is known, so the footer has to look whole
  // without it.
  return (
    <footer class="mk-access">
      <div class="mk-access-maker">
        <b>{translate('Orvano')}</b>
        <small>{translate('by Tessaro')}</small>
        <a href={`mailto:${makerContactAddress}`}>{makerContactAddress}</a>
        <LanguagePicker compact />
      </div>
      <nav aria-label={translate('Orvano')}>
        <a href="/kontakt">{translate('Kontakt')}</a>
        <a href="/polityka-prywatnosci">{translate('Prywatność')}</a>
        <a href="/regulamin">{translate('Regulamin')}</a>
      </nav>
      <AppDownloadLinks compact />
      <CompanyLine />
    </footer>
  );
}
