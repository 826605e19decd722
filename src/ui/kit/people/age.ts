import { polishForm, text, translate } from '../../translation';

/** Whole years on the device's calendar; null for a text that is no birth date or gives no believable age. */
export function ageFromBirthDate(birthDate?: string | null, now = new Date()): number | null {
  if (!birthDate || !/^\d{4}-\d{2}-\d{2}/.test(birthDate)) return null;
  // Noon keeps the day the same whatever the device's clock change.
  const born = new Date(`${birthDate}T12:00:00`);
  if (Number.isNaN(born.getTime())) return null;
  const months = now.getMonth() - born.getMonth();
  const beforeBirthday = months < 0 || (months === 0 && now.getDate() < born.getDate());
  const age = now.getFullYear() - born.getFullYear() - (beforeBirthday ? 1 : 0);
  return age >= 0 && age < 120 ? age : null;
}

export function ageLabel(birthDate?: string | null, now?: Date): string {
  const age = ageFromBirthDate(birthDate, now);
  return age === null ? '' : `${age} ${translate(polishForm(age, text('rok'), text('lata'), text('lat')))}`;
}
