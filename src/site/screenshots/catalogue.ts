import type { IconName } from '../../ui';

const laptop = { device: 'laptop', width: 1920, height: 1200, widths: [960, 1440, 1920] } as const;
const phone = { device: 'phone', width: 1080, height: 2243, widths: [360, 720, 1080] } as const;

export type Device = 'laptop' | 'phone';

/** A screen of the program; `npm run screenshots` takes its files, one for each width. */
export interface Screenshot {
  id: string;
  device: Device;
  title: string;
  description: string;
  icon: IconName;
  alt: string;
  width: number;
  height: number;
  widths: readonly [number, number, number];
}

const screenshots = [
  {
    id: 'org-pulpit',
    ...laptop,
    title: 'Pulpit organizatora',
    description: 'Uczestnicy, wpłaty, zajęcia dnia i frekwencja w jednym widoku.',
    icon: 'House',
    alt: 'Pulpit organizatora Orvano z kluczowymi wskaźnikami',
  },
  {
    id: 'org-kalendarz',
    ...laptop,
    title: 'Kalendarz zajęć',
    description: 'Tydzień wszystkich grup, sal i prowadzących z kontrolą konfliktów.',
    icon: 'CalendarDays',
    alt: 'Tygodniowy kalendarz zajęć w panelu Orvano',
  },
  {
    id: 'org-platnosci',
    ...laptop,
    title: 'Płatności i należności',
    description: 'Faktury, wpłaty i zaległości z filtrowaniem i eksportem.',
    icon: 'Wallet',
    alt: 'Lista płatności i należności w panelu Orvano',
  },
  {
    id: 'org-uczestnicy',
    ...laptop,
    title: 'Uczestnicy i rodziny',
    description: 'Kartoteka, opiekunowie, zapisy i historia w jednym miejscu.',
    icon: 'Users',
    alt: 'Kartoteka uczestników w panelu Orvano',
  },
  {
    id: 'org-raporty',
    ...laptop,
    title: 'Raporty',
    description: 'Frekwencja, przychody i obłożenie grup w czytelnych zestawieniach.',
    icon: 'ChartNoAxesCombined',
    alt: 'Raporty frekwencji i przychodów w Orvano',
  },
  {
    id: 'org-ai',
    ...laptop,
    title: 'Asystent Orva AI',
    description: 'Propozycje do akceptacji — bez samodzielnych decyzji.',
    icon: 'Sparkles',
    alt: 'Asystent Orva AI w panelu organizatora',
  },
  {
    id: 'rec-centrum',
    ...laptop,
    title: 'Centrum dnia',
    description: 'Dzisiejsze zajęcia, braki obsady, płatności i zadania recepcji.',
    icon: 'ClipboardCheck',
    alt: 'Centrum dnia recepcji w Orvano',
  },
  {
    id: 'rec-crm',
    ...laptop,
    title: 'Zapytania i CRM',
    description: 'Nowe kontakty ze strony, rozmowy i zapisy na zajęcia próbne.',
    icon: 'ContactRound',
    alt: 'Lejek CRM z zapytaniami w Orvano',
  },
  {
    id: 'rec-kadra',
    ...laptop,
    title: 'Plan kadry i zastępstwa',
    description: 'Dostępność prowadzących i proces zatwierdzania zastępstw.',
    icon: 'UserRoundCheck',
    alt: 'Plan kadry i zastępstw w Orvano',
  },
  {
    id: 'par-start',
    ...phone,
    title: 'Start rodziny',
    description: 'Dzieci, dzisiejsze zajęcia i najważniejsze sprawy.',
    icon: 'House',
    alt: 'Ekran startowy aplikacji rodzica Orvano',
  },
  {
    id: 'par-kalendarz',
    ...phone,
    title: 'Rodzinny kalendarz',
    description: 'Wszystkie zajęcia dzieci w jednym planie.',
    icon: 'CalendarDays',
    alt: 'Kalendarz rodziny w aplikacji Orvano',
  },
  {
    id: 'par-platnosci',
    ...phone,
    title: 'Płatności',
    description: 'Należności, historia wpłat i faktury.',
    icon: 'Wallet',
    alt: 'Płatności rodzica w aplikacji Orvano',
  },
  {
    id: 'par-postepy',
    ...phone,
    title: 'Postępy',
    description: 'Osiągnięcia zatwierdzone przez prowadzących.',
    icon: 'Award',
    alt: 'Postępy dziecka w aplikacji Orvano',
  },
  {
    id: 'par-wiadomosci',
    ...phone,
    title: 'Wiadomości',
    description: 'Kontakt z prowadzącymi i recepcją.',
    icon: 'MessageCircle',
    alt: 'Wiadomości w aplikacji rodzica Orvano',
  },
  {
    id: 'ins-start',
    ...phone,
    title: 'Mój dzień',
    description: 'Dzisiejsze grupy, sale i zadania prowadzącego.',
    icon: 'House',
    alt: 'Ekran Mój dzień w aplikacji prowadzącego Orvano',
  },
  {
    id: 'ins-obecnosci',
    ...phone,
    title: 'Lista obecności',
    description: 'Obecność, spóźnienie i odrabianie jednym dotknięciem.',
    icon: 'ClipboardCheck',
    alt: 'Lista obecności w aplikacji prowadzącego Orvano',
  },
  {
    id: 'ins-wiadomosci',
    ...phone,
    title: 'Wiadomości',
    description: 'Ogłoszenia do grup i rozmowy z rodzicami.',
    icon: 'MessageCircle',
    alt: 'Wiadomości prowadzącego w aplikacji Orvano',
  },
  {
    id: 'ins-ai',
    ...phone,
    title: 'Asystent Orva AI',
    description: 'Konspekty i projekty wiadomości do Twojej akceptacji.',
    icon: 'Sparkles',
    alt: 'Asystent Orva AI w aplikacji prowadzącego',
  },
] as const satisfies readonly Screenshot[];

export type ScreenshotId = (typeof screenshots)[number]['id'];

export const appScreenshots = Object.fromEntries<Screenshot>(screenshots.map((shot) => [shot.id, shot])) as Record<
  ScreenshotId,
  Screenshot
>;

export function screenshotFile(id: string, width: number): string {
  return `/assets/screens/${id}-${width}.webp`;
}

interface ShowcaseSet {
  device: Device;
  label: string;
  icon: IconName;
  /** Names the showcase for assistive technology. */
  lead: string;
  ids: readonly [ScreenshotId, ...ScreenshotId[]];
}

export type ShowcaseRole = 'organizer' | 'reception' | 'parent' | 'instructor';

export const showcaseSets: Record<ShowcaseRole, ShowcaseSet> = {
  organizer: {
    device: 'laptop',
    label: 'Organizator',
    icon: 'Building2',
    lead: 'Panel webowy właściciela i administracji',
    ids: ['org-pulpit', 'org-kalendarz', 'org-platnosci', 'org-uczestnicy', 'org-raporty', 'org-ai'],
  },
  reception: {
    device: 'laptop',
    label: 'Recepcja',
    icon: 'ClipboardCheck',
    lead: 'Centrum dnia, zapisy i rozliczenia przy ladzie',
    ids: ['rec-centrum', 'rec-crm', 'rec-kadra'],
  },
  parent: {
    device: 'phone',
    label: 'Rodzic i uczestnik',
    icon: 'Heart',
    lead: 'Aplikacja mobilna rodziny',
    ids: ['par-start', 'par-kalendarz', 'par-platnosci', 'par-postepy', 'par-wiadomosci'],
  },
  instructor: {
    device: 'phone',
    label: 'Prowadzący',
    icon: 'GraduationCap',
    lead: 'Aplikacja prowadzącego',
    ids: ['ins-start', 'ins-obecnosci', 'ins-wiadomosci', 'ins-ai'],
  },
};
