/** In lower case and without diacritics: "Łódź" gives "lodz". */
export const fold = (text: string) => text.toLowerCase().normalize('NFD').replace(/\p{M}/gu, '').replaceAll('ł', 'l');

/** 1250 grosze give "12,50". */
export const writeAmount = (grosze: number) => (grosze / 100).toFixed(2).replace('.', ',');

export const zloty = (grosze: number) => `${writeAmount(grosze)} zł`;
