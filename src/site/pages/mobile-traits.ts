/*
 * Lists four traits of the mobile app as cards, each with an icon, a title, a sentence and a tone.
 */
import type { CardContent } from './GridCard';

/**
 * Typed as `CardContent`, so the entries have the shape of the cards on the other pages, and an
 * unfit field fails the type check here.
 */
export const mobileTraits: readonly CardContent[] = [
  {
    icon: 'ShieldCheck',
    title: 'Bezpieczne logowanie',
    text: 'Token sesji leży w bezpiecznym magazynie systemu, a administratorzy logują się dwuskładnikowo.',
    tone: 'green',
  },
  {
    icon: 'BellRing',
    title: 'Powiadomienia',
    text: 'Push działa po skonfigurowaniu Firebase, a centrum powiadomień w aplikacji od razu.',
    tone: 'gold',
  },
  {
    icon: 'WifiOff',
    title: 'Słaby zasięg',
    text: 'Aplikacja jasno mówi, że straciła połączenie, i pozwala bezpiecznie ponowić próbę.',
    tone: 'blue',
  },
  {
    icon: 'Accessibility',
    title: 'Dostępność',
    text: 'Większy tekst, wysoki kontrast i obsługa czytników ekranu.',
    tone: 'pink',
  },
];
