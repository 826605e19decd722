/*
 * Describes six kinds of user, each with an icon, a title, a sentence, a photograph, highlights
 * and a tone. The interface is private to the module, so other code meets the shape only through
 * the exported list.
 */
import type { IconName, Tone } from '../../ui';

interface AudienceRole {
  /**
   * Drawn from the names that the ui folder exports, so a misspelled icon stops the type check.
   * `photo` below is a plain string and gets no such check: a wrong key there compiles.
   */
  icon: IconName;
  title: string;
  text: string;
  /** The key of a portfolio photograph. */
  photo: string;
  /**
   * Three for each role at present, though the type sets no number.
   */
  highlights: string[];
  tone: Tone;
}

/**
 * `readonly` covers the list alone: the type refuses a push or a reorder, but the fields and
 * `highlights` inside a role stay writable, so treat these shared objects as constants.
 */
export const audienceRoles: readonly AudienceRole[] = [
  {
    icon: 'Building2',
    title: 'Właściciel i administracja',
    text: 'Widzisz całą organizację naraz i decydujesz, kto ma dostęp do czego.',
    photo: 'editorial-plan',
    highlights: [
      'Pulpit z kluczowymi wskaźnikami',
      'Uprawnienia per moduł i oddział',
      'Profil firmy, płatności i faktury',
    ],
    tone: 'purple',
  },
  {
    icon: 'ClipboardCheck',
    title: 'Recepcja',
    text: 'Znajdujesz rodzinę, zapis i należność, zanim przy ladzie urośnie kolejka.',
    photo: 'operations',
    highlights: ['Globalna wyszukiwarka Ctrl+K', 'Zapytania z formularza w CRM', 'Szybkie rozliczenia'],
    tone: 'blue',
  },
  {
    icon: 'GraduationCap',
    title: 'Prowadzący',
    text: 'Plan dnia, lista obecności i konspekt czekają w telefonie, gdy wchodzisz na salę.',
    photo: 'learning',
    highlights: ['Obecności i odrabianie', 'Konspekty i materiały', 'Zastępstwa i dyspozycyjność'],
    tone: 'green',
  },
  {
    icon: 'Heart',
    title: 'Rodzic i uczestnik',
    text: 'Wiesz, kto, gdzie i o której ma zajęcia, a drobne sprawy załatwiasz po drodze.',
    photo: 'family',
    highlights: ['Plan całej rodziny', 'Nieobecność w dwóch dotknięciach', 'Płatności i faktury'],
    tone: 'pink',
  },
  {
    icon: 'Network',
    title: 'Sieć placówek',
    text: 'Każdy oddział prowadzi własny grafik, a Ty porównujesz je w jednym miejscu.',
    photo: 'business',
    highlights: ['Oddziały i sale', 'Uprawnienia kierowników', 'Raporty przekrojowe'],
    tone: 'orange',
  },
  {
    icon: 'Tent',
    title: 'Organizator obozów i wydarzeń',
    text: 'Przed wyjazdem wiesz, kto jedzie, kto zapłacił i czyich dokumentów brakuje.',
    photo: 'editorial-contact',
    highlights: ['Turnusy i limity', 'Zaliczki i dopłaty', 'Dokumenty uczestników'],
    tone: 'gold',
  },
];
