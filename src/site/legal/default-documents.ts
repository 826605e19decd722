/*
 * Builds the Polish draft texts of the terms, the privacy policy and the accessibility statement
 * from a company profile that may be partly or wholly empty. The provider and the contact are
 * settled once and handed to the functions that write the sections. Each missing value is either
 * replaced by a phrase that fits the sentence or dropped together with its label, so the text has
 * no gaps. Terms and privacy are numbered as a last step.
 */
import type { CompanyProfile } from '../../panel/organization';
import type { DocumentKey, LegalDocument, LegalSection } from './api';

/**
 * All three drafts carry this one version, so a change of wording in a single draft shows as a new
 * version only if the number moves for all of them.
 */
const legalVersion = '2026-10-16.2';

/**
 * Any field may be absent. The code below tests for truthiness, so an empty string and null count
 * as absent too.
 */
type Company = Partial<CompanyProfile>;

/** The drafts that stand until the operator publishes its own documents. They do without any of the company's data. */
export function defaultLegalDocuments(company: Company) {
  // The phrase must work as a name in the middle of a sentence, because terms and privacy both
  // insert it where the legal name would stand. The operator || also replaces an empty string,
  // which ?? would let through.
  const provider = company.legal_name || 'operator Orvano wskazany przed zawarciem umowy';
  const contact = company.contact_email || 'formularz kontaktowy na stronie';
  // A draft gets sections but neither html nor links.
  const draft = (title: string, sections: LegalSection[]) => ({ title, version: legalVersion, sections });
  // The privacy policy prefers its own address and falls back to the general contact: with only
  // contact_email set to a@b, all three texts show a@b. The satisfies check verifies the shape but
  // keeps the exact keys, so a caller can read .terms.sections without first testing that the
  // document exists. There is no draft for "business" or "cookies".
  return {
    terms: draft('Regulamin usług Orvano', numbered(terms(company, provider, contact))),
    privacy: draft(
      'Polityka prywatności i plików cookie',
      numbered(privacy(company, provider, company.privacy_email || contact)),
    ),
    accessibility: draft('Dostępność Orvano', accessibility(contact)),
  } satisfies Partial<Record<DocumentKey, LegalDocument>>;
}

/**
 * The number comes from the position, so a section can be added or moved without renumbering the
 * rest: place 0 turns "Usługodawca i zakres" into "1. Usługodawca i zakres". The pairs are built
 * anew and the input stays as it was. The stated return type keeps each result a pair, where a
 * plain array of strings would be inferred.
 */
const numbered = (sections: LegalSection[]) =>
  sections.map(([heading, text], place): LegalSection => [`${place + 1}. ${heading}`, text]);

/**
 * The opening contains its own separator and label, so both vanish with a missing value: ", NIP "
 * with "5" gives ", NIP 5", and with null gives an empty string.
 */
const ifGiven = (opening: string, value: string | null | undefined) => (value ? opening + value : '');

function seatOf({ street, postal_code, city, country }: Company): string {
  // A postal code or a country alone does not make a seat. For 90-001 and DE without street and
  // city the result is empty, and ifGiven then drops the words "z siedzibą" as well.
  if (!street && !city) return '';
  // Filtering before the join avoids a stray space when one part is missing: a city without a
  // postal code gives just "Graz".
  const town = [postal_code, city].filter(Boolean).join(' ');
  // The country is named only when it is not PL. For PL the expression is false, and the filter
  // removes it like an empty part. Polna 1, 90-001, Łódź and PL give "Polna 1, 90-001 Łódź"; Graz
  // with AT gives "Graz, AT".
  return [street, town, country !== 'PL' && country].filter(Boolean).join(', ');
}

/**
 * Only the first section depends on the arguments; the others are fixed text.
 */
function terms(company: Company, provider: string, contact: string): LegalSection[] {
  // The result is set directly after the provider's name with no space between them, so each
  // opening begins with its own space or comma. Company A with only a KRS number of 7 reads "A,
  // KRS 7".
  const details =
    ifGiven(' z siedzibą: ', seatOf(company)) + ifGiven(', NIP ', company.tax_no) + ifGiven(', KRS ', company.krs);
  // The section that names the provider has to stay first, because the test for the provider's
  // details reads the text at index 0.
  return [
    [
      'Usługodawca i zakres',
      `Usługodawcą platformy jest ${provider}${details}. Kontakt: ${contact}. Regulamin określa zasady korzystania z serwisu, panelu i aplikacji Orvano, które służą do organizowania zajęć, zapisów, rozliczeń i komunikacji.`,
    ],
    [
      'Platforma a organizator zajęć',
      'Orvano dostarcza narzędzia. Zajęcia oferuje i prowadzi organizator: to on ustala program, ceny i zasady uczestnictwa oraz jest stroną umowy o zajęcia.',
    ],
    [
      'Warunki techniczne i konto',
      'Potrzebne są dostęp do internetu, aktualna przeglądarka lub aplikacja oraz adres e-mail. Użytkownik podaje prawdziwe dane, chroni hasło i kody odzyskiwania, a podejrzenie przejęcia konta niezwłocznie zgłasza.',
    ],
    [
      'Role, dzieci i opieka',
      'Zakres dostępu wynika z roli nadanej przez organizację. Konto zakłada osoba pełnoletnia. W imieniu dziecka działa rodzic lub inny uprawniony opiekun.',
    ],
    [
      'Zamówienia i płatności',
      'Cena i przedmiot zamówienia są widoczne przed jego złożeniem. Płatności online obsługuje operator wybrany przez organizatora, a wpłata zostaje zaliczona po jej potwierdzeniu. Orvano nie przechowuje danych kart.',
    ],
    [
      'Zapisy, zmiany i zwroty',
      'Zapis zależy od wolnych miejsc; wpis na listę oczekujących nie gwarantuje miejsca. Zasady nieobecności, odrabiania, rezygnacji i zwrotów określa organizator, w granicach obowiązującego prawa.',
    ],
    [
      'Odstąpienie od umowy i prawa konsumenta',
      'Konsument może odstąpić od umowy zawartej na odległość w ciągu 14 dni bez podania przyczyny, z wyjątkami przewidzianymi w ustawie. Oświadczenie kieruje do strony tej umowy. Regulamin nie ogranicza ustawowych praw konsumenta.',
    ],
    [
      'Reklamacje',
      'Reklamacje dotyczące platformy przyjmuje usługodawca, a dotyczące zajęć i towarów — organizator lub sprzedawca. Zgłoszenie powinno zawierać opis problemu, żądanie i dane do odpowiedzi. Konsument otrzymuje odpowiedź w ciągu 14 dni.',
    ],
    [
      'Treści i dozwolone korzystanie',
      'Użytkownik zachowuje prawa do swoich treści i odpowiada za to, że może je udostępnić. Nie wolno zamieszczać treści bezprawnych, naruszać cudzych praw, obchodzić zabezpieczeń ani zakłócać działania platformy. Naruszenie można zgłosić usługodawcy.',
    ],
    [
      'Funkcje AI',
      'Asystent przygotowuje propozycje, które mogą zawierać błędy. Przed użyciem sprawdza je i zatwierdza człowiek. Korzystanie z asystenta jest dobrowolne, a organizacja może go wyłączyć.',
    ],
    [
      'Dostępność, aktualizacje i odpowiedzialność',
      'Platforma jest rozwijana i aktualizowana, co może wymagać przerw technicznych. Działanie integracji zależy też od ich dostawców i konfiguracji. Usługodawca odpowiada na zasadach określonych w przepisach prawa.',
    ],
    [
      'Zmiany regulaminu i kontakt',
      'Regulamin może się zmienić z ważnych przyczyn, takich jak zmiana prawa lub zakresu usług. Użytkownik dowiaduje się o tym z wyprzedzeniem i może zrezygnować z usługi. Pytania przyjmujemy przez formularz kontaktowy.',
    ],
    [
      'Zakończenie umowy i eksport danych organizacji',
      'Użytkownik może zażądać usunięcia konta. Przed zakończeniem współpracy właściciel może przygotować eksport danych organizacji. Dane, których przechowywania wymaga prawo, pozostają przez wymagany okres.',
    ],
    [
      'Spory i prawo właściwe',
      'Umowa podlega prawu polskiemu, co nie pozbawia konsumenta ochrony przysługującej mu w kraju zwykłego pobytu. Konsument może skorzystać z pomocy rzecznika konsumentów i z pozasądowego rozwiązywania sporów.',
    ],
    [
      'Postanowienia końcowe',
      'Regulamin jest dostępny bezpłatnie w formie, którą można zapisać i wydrukować. Nieważność jednego postanowienia nie wpływa na pozostałe. Zasady przetwarzania danych opisuje polityka prywatności.',
    ],
  ];
}

/**
 * Zero counts as not set, just like null, so a period of 0 is never printed.
 */
function retention({ account_retention_days: days, contact_retention_months: months }: Company): string {
  // This phrase is used in two sentences and has to fit the grammar of both.
  const unset = 'okres, który operator poda przed publikacją';
  // For the account period only the number or the phrase changes: 30 gives "30 dni". For enquiries
  // the preposition changes too, so it sits inside the branches: 12 gives "do 12 miesięcy", while
  // a missing value gives "przez" and the phrase.
  return `Dane konta przechowujemy, dopóki z niego korzystasz. Na ich uporządkowanie po zakończeniu dostępu planujemy ${days ? `${days} dni` : unset}. Zwykłe zapytania kontaktowe przechowujemy ${months ? `do ${months} miesięcy` : `przez ${unset}`}. Dokumenty rozliczeniowe pozostają tak długo, jak wymaga tego prawo.`;
}

/**
 * The contact received here is already the privacy address where there is one, so it can differ
 * from the contact in the other two texts.
 */
function privacy(company: Company, provider: string, contact: string): LegalSection[] {
  // The brackets are needed because + binds tighter than ||. Without them the region would be
  // joined only to the fallback phrase and lost whenever a hosting provider is named. As written,
  // a region is added in both cases, and a missing one leaves no trace.
  const hosting =
    (company.hosting_provider || 'dostawca wskazany w umowie') +
    ifGiven(', region zadeklarowany przez operatora: ', company.hosting_region);
  // CookiePolicy finds its section here by looking for "cookie" in the headings and takes the
  // first match, so that word must stay in the heading of the section on device storage and out of
  // the earlier ones. That section also spells out the names of the storage entries as plain text,
  // so a renamed entry has to be changed here by hand.
  return [
    [
      'Administrator i kontakt',
      `Za dane kont i zapytań kontaktowych odpowiada ${provider}. Kontakt w sprawach danych: ${contact}. Administratorem danych uczestników zajęć jest ich organizator, a platforma przetwarza je na jego zlecenie.`,
    ],
    [
      'Cele i podstawy prawne',
      'Dane przetwarzamy, aby prowadzić konto i wykonać umowę (art. 6 ust. 1 lit. b RODO), wypełnić obowiązki prawne (lit. c) oraz odpowiadać na zapytania, dbać o bezpieczeństwo i dochodzić roszczeń (lit. f). Informacje marketingowe wysyłamy tylko za zgodą (lit. a).',
    ],
    [
      'Zakres i źródła danych',
      'Są to dane konta i kontaktowe, informacje o zapisach, obecnościach i rozliczeniach, wiadomości oraz dane techniczne sesji. Pochodzą od Ciebie, od opiekuna, od organizatora albo od operatora płatności.',
    ],
    [
      'Odbiorcy i dostawcy',
      `Dane widzą uprawnione osoby w Twojej organizacji. W niezbędnym zakresie otrzymują je dostawcy włączonych usług: płatności, faktur, poczty i powiadomień. Hosting: ${hosting}.`,
    ],
    [
      'Chmura, AI i przekazywanie danych',
      'Wysłanie danych do dostawcy AI w chmurze wymaga konfiguracji i wyraźnej zgody organizacji. Przekazanie danych poza Europejski Obszar Gospodarczy jest dopuszczalne tylko z zabezpieczeniami przewidzianymi w RODO.',
    ],
    ['Okres przechowywania', retention(company)],
    [
      'Twoje prawa',
      'Masz prawo do dostępu do danych, ich sprostowania, usunięcia, przeniesienia i ograniczenia przetwarzania, a także do sprzeciwu i wycofania zgody. Możesz złożyć skargę do Prezesa Urzędu Ochrony Danych Osobowych.',
    ],
    [
      'Dzieci i uprawnienia',
      'Dane dziecka podaje opiekun lub organizator. Widzą je tylko powiązani opiekunowie i osoby, którym organizacja nadała odpowiednią rolę. Zgoda na wizerunek jest osobna i można ją wycofać.',
    ],
    [
      'Cookie i pamięć urządzenia',
      'Plik cookie orva_session utrzymuje zalogowaną sesję. W pamięci przeglądarki zapisujemy rozmiar tekstu (orva_font), informację o trwającej sesji (orva_signed_in), zamknięcie komunikatu o cookies (orva_cookie_notice) oraz Twoje ustawienia, takie jak język i kontrast. Szczegóły opisuje strona „Polityka cookies”.',
    ],
    [
      'Bezpieczeństwo i dobrowolność',
      'Dostęp chronią role, logowanie dwuskładnikowe administratorów i dziennik zdarzeń. Podanie danych jest dobrowolne, ale bez danych wymaganych nie założymy konta ani nie odpowiemy na zapytanie.',
    ],
    [
      'Automatyczne decyzje i profilowanie',
      'Nie podejmujemy wyłącznie automatycznych decyzji, które wywołują skutki prawne, i nie profilujemy użytkowników w celach reklamowych. Propozycje asystenta zatwierdza człowiek.',
    ],
    [
      'Zmiany polityki',
      'Aktualna treść i numer wersji są zawsze na tej stronie. O istotnych zmianach informujemy w panelu.',
    ],
  ];
}

/**
 * These headings stay without numbers, as the caller does not pass this list through numbered. The
 * contact is the general one, even if a privacy address is set.
 */
function accessibility(contact: string): LegalSection[] {
  return [
    [
      'Obsługa interfejsu',
      'Orvano projektujemy z myślą o obsłudze klawiaturą i czytnikiem ekranu. W panelu powiększysz tekst i włączysz wysoki kontrast, a animacje respektują systemowe ustawienie ograniczenia ruchu.',
    ],
    [
      'Zgłoszenie bariery',
      `Jeśli coś utrudnia Ci korzystanie z Orvano, wybierz w formularzu kontaktowym temat „Pomoc techniczna”. Opisz, na której stronie i na jakim urządzeniu to się dzieje. Kontakt: ${contact}.`,
    ],
    [
      'Zakres sprawdzenia',
      'Ekrany sprawdzamy testami automatycznymi, w szerokości telefonu i komputera. Nie zastępuje to niezależnego audytu i nie jest deklaracją pełnej zgodności z WCAG. Za dostępność własnych materiałów odpowiadają organizatorzy.',
    ],
  ];
}
