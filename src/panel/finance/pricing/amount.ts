import { moneyAsTyped } from '../../../core/money';

/** Typed złoty ("149", "1 234,56 zł", "PLN 12.30") as grosze. A sign or an unfinished "149," is no amount. */
export function parseZlotyAmount(typed: string): number | null {
  const plain = typed.replace(/\s/g, '').replace(/zł|pln/gi, '');
  const [, zloty, grosze = ''] = /^(\d{1,7})(?:[.,](\d{1,2}))?$/.exec(plain) ?? [];
  return zloty === undefined ? null : Number(zloty + grosze.padEnd(2, '0'));
}

/** What an amount field opens with; nothing for a new record. */
export function formatZlotyInput(grosze: number | null | undefined): string {
  return typeof grosze === 'number' ? moneyAsTyped(grosze) : '';
}
