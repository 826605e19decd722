/*
 * Shows the cookie policy in one of two forms. If the legal package holds a published cookies
 * document, LegalPackageView renders it and nothing else here is used. Otherwise the page is put
 * together from translated texts, the table of device storage entries and the cookie section of
 * the privacy document.
 */
import { Link } from 'wouter-preact';
import { useLoad } from '../../core/hooks';
import { Icon } from '../../ui';
import { translate } from '../../ui/translation';
import { tie } from '../parts/text';
import { loadLegalPackage } from './api';
import { documentOf, isPublished, legalLanguage } from './documents';
import { LegalHead } from './LegalHead';
import { LegalPackageView } from './LegalPackageView';
import { deviceStorageInventory, inventoryHeads } from './storage-inventory';

export function CookiePolicy() {
  const lang = legalLanguage();
  const { data } = useLoad(loadLegalPackage, { key: 'legal' });
  const cookies = data?.documents?.cookies;
  // While nothing has loaded, cookies is undefined and the built-in page below is shown, so the
  // reader does not face a blank page. A cookies document that is present but not published leads
  // there too.
  if (cookies && isPublished(cookies)) return <LegalPackageView doc={cookies} data={data} lang={lang} />;

  // Takes the first privacy section whose heading contains "cookie" in upper or lower case. The
  // pattern is not tied to the start, so a numbered heading such as "9. Cookie i pamięć
  // urządzenia" matches. With no sections or no match the result is undefined, and the block below
  // is left out.
  const onCookies = documentOf(data, 'privacy').doc.sections?.find(([heading]) => /cookie/i.test(heading));
  // The article carries the reader's language, but the section taken from the privacy document is
  // marked as Polish, since it is shown without translation.
  return (
    <article class="mk-reading mk-legal" lang={lang}>
      <LegalHead
        title={translate('Polityka cookies')}
        lead={translate('Jakie pliki cookies i wpisy w pamięci urządzenia wykorzystuje Orvano — i dlaczego.')}
      />
      <div class="mk-prose">
        <section class="mp-box mk-summary mk-tint">
          <Icon name="ShieldCheck" size={26} />
          <h2>{translate('Bez reklam i bez śledzenia')}</h2>
          <p>
            {translate(
              'Serwis nie uruchamia skryptów reklamowych ani analitycznych. Używamy wyłącznie elementów niezbędnych do logowania, bezpieczeństwa i zapamiętania Twoich ustawień, dlatego nie prosimy o zgodę na profilowanie.',
            )}
          </p>
        </section>
        <Inventory />
        {onCookies && (
          <section lang="pl">
            <h2>{onCookies[0]}</h2>
            <p>{tie(onCookies[1])}</p>
          </section>
        )}
        <section>
          <h2>{translate('Jak usunąć dane z urządzenia')}</h2>
          <p>
            {translate(
              'Pliki cookies i pamięć strony usuniesz w ustawieniach przeglądarki (Prywatność → Dane witryn). Wylogowanie usuwa sesję oraz informację orva_signed_in. W aplikacji mobilnej wylogowanie usuwa token z bezpiecznego magazynu systemu.',
            )}
          </p>
          <p>
            {translate('Pełne zasady przetwarzania danych opisuje ')}
            <Link href="/polityka-prywatnosci">{translate('Polityka prywatności')}</Link>
            {translate('. Pytania prześlij przez ')}
            <Link href="/kontakt">{translate('formularz kontaktowy')}</Link>.
          </p>
        </section>
      </div>
    </article>
  );
}

/**
 * The first field of an inventory row becomes the row's header and is shown as it stands, marked
 * as Polish. The remaining fields become translated cells and must line up with inventoryHeads
 * after its first entry. A cell's key is its own text, so the keys are unique only if the texts
 * within a row differ.
 */
function Inventory() {
  return (
    // biome-ignore lint/a11y/noNoninteractiveTabindex: the keyboard scrolls it sideways
    <section class="mk-wide mk-inventory" tabIndex={0} aria-labelledby="mk-inventory-caption">
      <table>
        <caption id="mk-inventory-caption">{translate('Lista elementów zapisywanych na urządzeniu')}</caption>
        <thead>
          <tr>
            {inventoryHeads.map((head) => (
              <th key={head} scope="col">
                {translate(head)}
              </th>
            ))}
          </tr>
        </thead>
        <tbody>
          {deviceStorageInventory.map(([name, ...cells]) => (
            <tr key={name}>
              <th scope="row">
                <code lang="pl">{name}</code>
              </th>
              {cells.map((cell) => (
                <td key={cell}>{translate(cell)}</td>
              ))}
            </tr>
          ))}
        </tbody>
      </table>
    </section>
  );
}
