/*
 * Describes each industry by a name, typical cases, modules and a sample day, filed under its
 * slug. The slug links this table to the addresses: `/rozwiazania/camp` gives `camp` through
 * `industrySlugOf`, and `camp` picks the profile. That function gives an empty string for other
 * pages, which is no key of this table, so it has to be ruled out before the lookup.
 */
import type { IndustrySlug } from '../paths';

/**
 * The record below demands one profile for each `IndustrySlug`. A slug added to the list in
 * `paths.ts` gets its address at once, and the type check then fails here until its profile is
 * written; a key that is no slug is refused as well.
 */
interface IndustryProfile {
  /**
   * Words for the reader and free to change, unlike the key of the profile, which is part of the
   * page's address.
   */
  name: string;
  /**
   * Pairs of a short title and one sentence, three for each industry at present. Both parts are
   * strings, so the type check does not notice if they are swapped; the labels in the tuple only
   * name the positions.
   */
  cases: [title: string, text: string][];
  /**
   * Free text, five entries for each industry at present. They are not references to
   * `moduleCatalogEntries`, so nothing in the types connects the two: a module renamed there keeps
   * its old wording here, and an entry may add a remark of its own, as "Turnieje (moduł do
   * włączenia)" does.
   */
  modules: string[];
  /**
   * Three moments of one day, written as `HH:MM` with a leading zero, as in '08:00'. The type
   * accepts any string and does not sort, so the entries must be kept in order of time by hand:
   * for `dance` they run 16:00, 16:20, 16:21, each line following from the one before.
   */
  day: [time: string, line: string][];
}

/** The slug is also the key of the industry's stock photograph. */
export const industryProfiles: Record<IndustrySlug, IndustryProfile> = {
  sport: {
    name: 'Sport i akademie',
    cases: [
      ['Grupy wiekowe i poziomy', 'Każdy rocznik ma własny limit miejsc, trenera i stałe godziny.'],
      ['Treningi i obecności', 'Trener zaznacza obecność w telefonie, także przy słabym zasięgu.'],
      ['Turnieje i wyjazdy', 'Zgłoszenia, terminarz i wyniki są tam, gdzie plan treningów.'],
    ],
    modules: [
      'Kalendarz i grupy',
      'Obecności i odrabianie',
      'Turnieje (moduł do włączenia)',
      'Sklep klubowy — stroje',
      'Płatności i karnety',
    ],
    day: [
      ['15:30', 'Rodzic zgłasza nieobecność w aplikacji.'],
      ['16:30', 'Trener widzi ją na liście i zaznacza resztę drużyny.'],
      ['18:00', 'Rodzina wybiera termin odrabiania.'],
    ],
  },
  education: {
    name: 'Edukacja, języki i korepetycje',
    cases: [
      ['Poziomy i testy', 'Dobierasz grupę do poziomu i zapisujesz, co uczeń już potrafi.'],
      ['Materiały i zadania', 'Po lekcji rodzina dostaje materiały i potwierdza wykonanie zadań.'],
      ['Semestry i odnowienia', 'Kopiujesz plan na nowy semestr i wysyłasz oferty kontynuacji.'],
    ],
    modules: [
      'Pracownia zajęć',
      'Postępy i certyfikaty PDF',
      'Zajęcia indywidualne',
      'Odnowienia semestru',
      'Wiadomości do rodzin',
    ],
    day: [
      ['14:00', 'Lektorka układa konspekt w pracowni zajęć.'],
      ['16:00', 'Prowadzi lekcję i udostępnia zadanie domowe.'],
      ['19:00', 'Rodzic potwierdza, że zadanie jest zrobione.'],
    ],
  },
  music: {
    name: 'Muzyka i śpiew',
    cases: [
      ['Lekcje indywidualne', 'Udostępniasz wolne terminy, a uczniowie rezerwują je sami.'],
      ['Sale i instrumenty', 'Sala z fortepianem nie trafi do dwóch osób na tę samą godzinę.'],
      ['Koncerty i recitale', 'Wydarzenie ma swój termin, limit miejsc i listę zapisanych.'],
    ],
    modules: ['Zajęcia indywidualne', 'Zasoby i sale', 'Wydarzenia', 'Postępy', 'Karnety'],
    day: [
      ['13:00', 'Rodzic rezerwuje lekcję gitary z karnetu.'],
      ['15:00', 'Po lekcji nauczyciel zapisuje nową umiejętność.'],
      ['20:00', 'Rodzina zapisuje ucznia na recital.'],
    ],
  },
  dance: {
    name: 'Taniec i balet',
    cases: [
      ['Style i poziomy', 'Od baletu po hip-hop: każda grupa ma poziom, limit i listę oczekujących.'],
      ['Pokazy i stroje', 'Zapisy na pokaz i zamówienie stroju w dobrym rozmiarze są w jednej aplikacji.'],
      ['Zastępstwa', 'Zmianę prowadzącego sprawdzasz w podglądzie, zanim trafi do grafiku.'],
    ],
    modules: ['Grupy i lista oczekujących', 'Sklep klubowy', 'Wydarzenia', 'Plan kadry', 'Wiadomości'],
    day: [
      ['16:00', 'Instruktorka prosi o zastępstwo.'],
      ['16:20', 'Kierownik sprawdza podgląd i zatwierdza zmianę.'],
      ['16:21', 'Rodziny dostają powiadomienie.'],
    ],
  },
  robotics: {
    name: 'Robotyka i STEAM',
    cases: [
      ['Projekty i etapy', 'Konspekt dzieli projekt na etapy, a postępy pokazują, co już działa.'],
      ['Sprzęt i zestawy', 'Rezerwujesz zestawy na zajęcia i wiesz, ile zostało wolnych.'],
      ['Warsztaty', 'Jednorazowe spotkania mają własne zapisy, cenę i limit miejsc.'],
    ],
    modules: ['Postępy', 'Zasoby i sprzęt', 'Wydarzenia i warsztaty', 'Konspekty', 'Raporty'],
    day: [
      ['17:00', 'Grupa siada do zarezerwowanych zestawów.'],
      ['18:30', 'Robot jedzie, a prowadzący zatwierdza osiągnięcie.'],
      ['18:35', 'Rodzice widzą je w aplikacji.'],
    ],
  },
  art: {
    name: 'Plastyka i pracownie',
    cases: [
      ['Warsztaty i cykle', 'Sobotnie warsztaty i całoroczny kurs mieszczą się w jednym grafiku.'],
      ['Zgody na wizerunek', 'Zanim zrobisz zdjęcie, wiesz, kto może się na nim znaleźć.'],
      ['Materiały', 'Jedną wiadomością mówisz grupie, co przynieść na zajęcia.'],
    ],
    modules: ['Grupy i warsztaty', 'Zgody na wizerunek', 'Wiadomości', 'Płatności', 'Strona placówki'],
    day: [
      ['10:00', 'Zaczynają się warsztaty z ceramiki.'],
      ['12:00', 'Przed zdjęciem prac prowadząca sprawdza zgody.'],
      ['17:00', 'Rodziny dostają wiadomość, kiedy odebrać prace.'],
    ],
  },
  camp: {
    name: 'Obozy, półkolonie i wydarzenia',
    cases: [
      ['Turnusy', 'Każdy ma własny termin, limit miejsc, zaliczkę i listę rezerwową.'],
      ['Dokumenty', 'Przed wyjazdem widzisz, czyich zgód jeszcze brakuje.'],
      ['Logistyka', 'Plan wyjazdu i potrzebny sprzęt są pod ręką całej kadry.'],
    ],
    modules: ['Turnusy i zasoby', 'Dokumenty i zgody', 'Płatności zaliczkowe', 'Obecności dzienne', 'Wiadomości'],
    day: [
      ['08:00', 'Wychowawca sprawdza obecność na zbiórce.'],
      ['12:00', 'Biuro odnotowuje ostatnią dopłatę za turnus.'],
      ['20:00', 'Rodzice czytają wiadomość o minionym dniu.'],
    ],
  },
};
