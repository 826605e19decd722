/*
 * Works out Poland's public holidays for any year without a stored table. Easter is computed
 * first, and the movable feasts are counted from it.
 */
import { addDays } from '../../clock';

/** Easter Sunday by the Gregorian calendar's computus. */
export function easter(year: number): string {
  const century = Math.floor(year / 100);
  const skipped = century - Math.floor(century / 4) - Math.floor((8 * century + 13) / 25);
  // Days from 21 March to the Easter full moon: 12 for 2026, which is 2 April.
  let moon = (19 * (year % 19) + skipped + 15) % 30;
  // For 1954 this lowers 28 to 27 and gives 18 April instead of 25 April.
  if (moon === 29 || (moon === 28 && year % 19 > 10)) moon--;
  // The full moon's weekday, 0 being Sunday.
  const sunday = (year + Math.floor(year / 4) + moon + 2 - century + Math.floor(century / 4)) % 7;
  return addDays(`${year}-03-28`, moon - sunday);
}

/** Poland's days off work. */
export function publicHolidays(year: number): { day: string; name: string }[] {
  // With Easter on 5 April 2026, the feasts 49 and 60 days later fall on 24 May and 4 June.
  const sunday = easter(year);
  return [
    [`${year}-01-01`, 'Nowy Rok'],
    [`${year}-01-06`, 'Święto Trzech Króli'],
    [sunday, 'Wielkanoc'],
    [addDays(sunday, 1), 'Poniedziałek Wielkanocny'],
    [`${year}-05-01`, 'Święto Pracy'],
    [`${year}-05-03`, 'Święto Konstytucji 3 Maja'],
    [addDays(sunday, 49), 'Zielone Świątki'],
    [addDays(sunday, 60), 'Boże Ciało'],
    [`${year}-08-15`, 'Wniebowzięcie Najświętszej Maryi Panny'],
    [`${year}-11-01`, 'Wszystkich Świętych'],
    [`${year}-11-11`, 'Narodowe Święto Niepodległości'],
    // A day off since 2025.
    ...(year >= 2025 ? [[`${year}-12-24`, 'Wigilia Bożego Narodzenia']] : []),
    [`${year}-12-25`, 'Boże Narodzenie'],
    [`${year}-12-26`, 'Drugi dzień Bożego Narodzenia'],
  ]
    .map(([day = '', name = '']) => ({ day, name }))
    .sort((a, b) => a.day.localeCompare(b.day));
}

/**
 * Expects an ISO day, whose first four characters give the year.
 */
export const isPublicHoliday = (day: string) => publicHolidays(Number(day.slice(0, 4))).some((one) => one.day === day);
