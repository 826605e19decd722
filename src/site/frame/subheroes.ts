/*
 * Supplies the title, lead and optional photograph for the top of product and industry pages.
 * Texts and photographs are in two tables with different keys: the texts of an industry are found
 * by its slug, photographs by the full path. The function subheroOf joins them into the content
 * that Subhero draws, and a page without texts gets none even if it has a photograph.
 */
import { entryOf } from '../../core/tables';
import type { PhotoKey } from '../../ui';
import { type IndustrySlug, industrySlugOf, type MarketingPath, type productPaths } from '../paths';

/**
 * The union of the listed paths, so the table below follows that list by itself.
 */
type ProductPath = (typeof productPaths)[number];

/**
 * The title is one string, and Subhero breaks it into lines at the full stops. A missing photo is
 * a normal case and gives the plain look.
 */
export interface SubheroContent {
  title: string;
  lead: string;
  photo?: PhotoKey;
}

/**
 * The Record demands an entry for each product path and each industry slug, so a new one does not
 * compile until its texts are written. The two kinds of key cannot clash, as paths begin with a
 * slash and slugs do not. Keep a title to two sentences, since Subhero shows no third, and avoid
 * abbreviations with a full stop, which would split the line.
 */
const subheroTexts: Record<ProductPath | IndustrySlug, [title: string, lead: string]> = {
  '/funkcje': [
    'Profesjonalne narzędzia dla nowoczesnych organizatorów.',
    'Jedno wspólne miejsce dla całej organizacji: od pierwszego zapisu po ostatnie zajęcia semestru.',
  ],
  '/dla-kogo': [
    'Dla każdej pasji. Dla ludzi.',
    'Sport, języki, muzyka, sztuka czy technologia: Orvano dopasowuje się do tego, czego uczysz.',
  ],
  '/demo': [
    'Poznaj swoją przyszłą przestrzeń.',
    'Interfejs dopasowuje się do roli: każdy widzi to, czego potrzebuje, i nic ponad to.',
  ],
  '/ai': [
    'Twój asystent. Twoje decyzje.',
    'Orva AI przygotowuje propozycje i teksty, a dostawców podłączasz w panelu, z kontrolą prywatności i dostępu.',
  ],
  '/aplikacja-mobilna': [
    'Wszystkie Twoje zajęcia. Zawsze pod ręką.',
    'Rodzinny kalendarz, wiadomości i codzienna praca prowadzącego w jednym miejscu.',
  ],
  '/integracje': [
    'Twój ekosystem. Jedna przestrzeń.',
    'Połączenia konfiguruje administrator, a status każdej integracji jest zawsze widoczny.',
  ],
  '/kontakt': [
    'Porozmawiajmy o Twoich możliwościach.',
    'Opowiedz nam o swojej placówce, a zapytanie trafi prosto do centrum obsługi Tessaro.',
  ],
  '/pomoc': [
    'Jesteśmy blisko. Na każdym etapie.',
    'Odpowiedzi na pytania, które pojawiają się w codziennej pracy z Orvano.',
  ],
  '/faq': ['Dobre pytania. Jasne odpowiedzi.', 'Wszystko, co warto wiedzieć, zanim zaczniesz.'],
  '/blog': ['Dobre pomysły. Lepsza codzienność.', 'Poradniki i inspiracje dla organizatorów, prowadzących i rodzin.'],
  '/historie-klientow': ['Wasze pasje. Wasze historie.', 'Zobacz, jak Orvano wspiera różne rodzaje zajęć.'],
  sport: [
    'Więcej czasu na sport. Więcej przestrzeni na rozwój.',
    'Treningi, grupy i obecności: czytelny plan dla rodzin i wygodny dziennik dla kadry.',
  ],
  education: [
    'Wiedza rośnie. Organizacja staje się prostsza.',
    'Kursy, języki i korepetycje: poziomy, sale, konspekty i kontakt z opiekunami w jednym miejscu.',
  ],
  music: ['Daj pasji wybrzmieć.', 'Lekcje gry na instrumentach i zajęcia grupowe w jednym grafiku.'],
  dance: [
    'Dobry rytm dla Twojej szkoły tańca.',
    'Grupy, style i poziomy, grafik kadry i sal oraz zapisy, które same pilnują limitu miejsc.',
  ],
  robotics: [
    'Z pomysłu do nowych możliwości.',
    'Robotyka, programowanie i STEAM: grupy projektowe, konspekty i postępy uczestników.',
  ],
  art: [
    'Więcej miejsca na wyobraźnię.',
    'Warsztaty twórcze z uporządkowanym programem, limitami miejsc i materiałami pracowni.',
  ],
  camp: [
    'Przygody dobrze zorganizowane.',
    'Obozy, półkolonie i wydarzenia: terminy, limity, zapisy, należności i dokumenty.',
  ],
};

/**
 * Partial, so a path may be left out: '/kontakt' and '/historie-klientow' have texts but no
 * photograph. The industry pages are not listed either and so are drawn plain.
 */
const subheroPhoto: Partial<Record<MarketingPath, PhotoKey>> = {
  '/funkcje': 'education',
  '/dla-kogo': 'hero',
  '/demo': 'swimming',
  '/ai': 'robotics',
  '/aplikacja-mobilna': 'camp',
  '/integracje': 'music',
  '/pomoc': 'education',
  '/faq': 'dance',
  '/blog': 'art',
};

/** Product and industry pages have one. */
export function subheroOf(path: MarketingPath): SubheroContent | undefined {
  // An industry page is looked up by its slug, any other by its path: for the music page the key
  // is 'music', for '/faq' it is '/faq' itself. Where no texts are found, the result is undefined
  // and the photograph is not looked up.
  const texts = entryOf(subheroTexts, industrySlugOf(path) || path);
  return texts && { title: texts[0], lead: texts[1], photo: subheroPhoto[path] };
}
