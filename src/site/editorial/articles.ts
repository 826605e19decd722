/*
 * Holds the Polish text of the guide articles and ties each one, at compile time, to an address
 * listed in articlePaths. The slug type is derived from those paths, so an entry whose slug has no
 * matching `/blog/` path there does not type-check. The reverse is not checked: a path added there
 * without an article here still compiles, so the two lists are to be extended together. The import
 * is type-only and is erased, so this module does not load the paths at run time.
 */
import type { articlePaths } from '../paths';

/**
 * Works on each member of a union by itself: '/blog/dobry-plan-tygodnia' gives
 * 'dobry-plan-tygodnia', while a path such as '/blog', without the second slash, gives never and
 * drops out of the result.
 */
type SlugOf<Path> = Path extends `/blog/${infer Slug}` ? Slug : never;

export interface Article {
  /**
   * Indexing with number turns the list into the union of its members. This needs the literal
   * types of the paths: if articlePaths were widened to string[], SlugOf would give never and no
   * article would compile.
   */
  slug: SlugOf<(typeof articlePaths)[number]>;
  title: string;
  /**
   * A plain string, not a closed set of names, so a misspelt category compiles and counts as a new
   * one.
   */
  category: string;
  /** A portfolio photograph when it begins with "editorial-", else a stock photograph. */
  photo: string;
  intro: string;
  /**
   * Sections in reading order. The labels of the tuple are only for the reader: both halves are
   * strings, so the compiler does not notice a heading and a text that have changed places.
   */
  body: [heading: string, text: string][];
}

/**
 * The annotation is what checks the slugs against the paths. It does not check that they differ,
 * so two entries with one slug would compile. The readonly stops push and sort on the shared
 * array, though not a write to a field of an article.
 */
export const articles: readonly Article[] = [
  {
    slug: 'dobry-plan-tygodnia',
    title: 'Dobry tydzień zaczyna się od czytelnego planu.',
    category: 'Organizacja',
    photo: 'editorial-plan',
    intro: 'Trzy nawyki, dzięki którym recepcja, kadra i rodziny patrzą na ten sam grafik.',
    body: [
      [
        'Jeden plan dla wszystkich',
        'Kartka na drzwiach, arkusz w biurze i wiadomość na grupie to trzy plany, które prędzej czy później zaczną się różnić. Wybierz jedno miejsce i wpisz w nim każde zajęcia z godziną, salą i prowadzącym. Stałe spotkania dodaj jako serię, a święta i ferie zaznacz od razu na cały semestr. Na pytanie „czy dziś są zajęcia?” każdy odpowie sobie wtedy sam.',
      ],
      [
        'Zostaw miejsce na zmiany',
        'Plan wypełniony co do minuty rozsypuje się przy pierwszym przeziębieniu. Zostaw kwadrans między grupami i choć jedno wolne okno na odrabianie. Poproś kadrę o aktualną dyspozycyjność, zanim będzie potrzebna: szukanie zastępstwa zajmie chwilę zamiast całego popołudnia. Zmieniaj pojedynczy termin, a nie całą serię, i od razu daj znać rodzinom.',
      ],
      [
        'Kwadrans na przegląd tygodnia',
        'Raz w tygodniu, zawsze o tej samej porze, przejrzyj najbliższe siedem dni. Czy każde zajęcia mają prowadzącego i salę? Czy ktoś czeka na miejsce, które właśnie się zwolniło? W której grupie spada frekwencja? Każdą otwartą sprawę zamień w zadanie z terminem i jedną odpowiedzialną osobą.',
      ],
    ],
  },
  {
    slug: 'rodzinny-kalendarz-pasji',
    title: 'Każda pasja ma swoje miejsce w rodzinnym kalendarzu.',
    category: 'Rodzina',
    photo: 'hero',
    intro: 'Jak pogodzić basen, gitarę i angielski, nie nosząc całego tygodnia w głowie.',
    body: [
      [
        'Cała rodzina w jednym widoku',
        'Kłopot rzadko sprawiają jedne zajęcia. Zaczyna się, gdy dwoje dzieci kończy o tej samej porze na dwóch końcach miasta. Oglądaj plan wszystkich razem, najlepiej w niedzielę wieczorem, i od razu ustal, kto kogo odwozi. Zanim dopiszesz coś nowego, policz dojazd i sprawdź, czy w tygodniu zostaje choć jedno wolne popołudnie.',
      ],
      [
        'Nieobecność zgłoś od razu',
        'Gdy tylko wiesz, że dziecko nie przyjdzie, zgłoś to przy konkretnych zajęciach. Prowadzący nie będzie czekał, a z miejsca skorzysta ktoś inny. Poznaj też zasady odrabiania swojego organizatora: do kiedy trzeba zgłosić nieobecność, jak długo ważny jest kredyt i w których grupach można go wykorzystać.',
      ],
      [
        'Powiadomienia na Twoich zasadach',
        'Odwołany trening to wiadomość na teraz, a nowe materiały mogą poczekać do wieczora. Wybierz, które sprawy mają trafiać na telefon, a które wystarczy dostać e-mailem, i ustaw godziny ciszy. Im mniej powiadomień, tym łatwiej zauważyć to jedno ważne.',
      ],
    ],
  },
  {
    slug: 'komunikacja-wokol-zajec',
    title: 'Dobre wiadomości budują spokojną codzienność.',
    category: 'Społeczność',
    photo: 'editorial-contact',
    intro: 'Jak pisać do rodzin, żeby wiadomość została przeczytana i nie wracała jako dziesięć pytań.',
    body: [
      [
        'Jedna wiadomość, jedna sprawa',
        'Rodzic czyta w autobusie albo w kolejce do kasy. Zacznij od tego, co się zmienia, kiedy i kogo dotyczy: „W czwartek trening grupy młodszej zaczyna się o 17:00, w małej sali”. Wyjaśnienie daj niżej. Przypomnienie o opłacie i zaproszenie na pokaz zasługują na osobne wiadomości.',
      ],
      [
        'Tylko do tych, których to dotyczy',
        'Kto dostaje wszystko, przestaje czytać cokolwiek. Zmianę sali wyślij jednej grupie, a ogłoszenia dla całej placówki zostaw na sprawy naprawdę wspólne. O zdrowiu, zachowaniu i płatnościach dziecka pisz wyłącznie do jego opiekunów. Przed wysłaniem spójrz jeszcze raz na odbiorców.',
      ],
      [
        'Poproś o decyzję wprost',
        'Jeśli czekasz na odpowiedź, napisz, na jaką i do kiedy: „Potwierdź udział do piątku” działa lepiej niż „prosimy o kontakt”. Szkic może przygotować asystent, ale zawsze czyta go i poprawia człowiek. To Ty znasz te rodziny, więc sprawdź daty, kwoty i ton, zanim wyślesz wiadomość.',
      ],
    ],
  },
];
