/** In lower case and without diacritics: "Łódź" gives "lodz". */
export const fold = (text: string) => text.toLowerCase().normalize('NFD').replace(/\p{M}/gu, '').replaceAll('ł', 'l');

/** A name as it is compared: its words, whatever their order, case and signs. */
export function plainName(name: string): string {
  const words = fold(name)
    .replace(/\p{Cf}/gu, '')
    .match(/[\p{L}\p{N}]+/gu);
  return [...new Set(words)].sort().join(' ');
}

/** 1250 grosze give "12,50". */
export const writeAmount = (grosze: number) => (grosze / 100).toFixed(2).replace('.', ',');

export const zloty = (grosze: number) => `${writeAmount(grosze)} zł`;
