/** One line of a statement. */
export interface Operation {
  booked_on: string;
  /** Grosze; below 0 for money that leaves the account. */
  amount: number;
  currency: string;
  counterparty: string;
  counterparty_account: string;
  title: string;
  bank_reference: string;
}

export interface Statement {
  format: 'csv' | 'mt940';
  bank: string;
  account: string;
  operations: Operation[];
}

const banks = {
  mbank: /mbank|BREXPLPW/i,
  pko: /\bPKO\b|BPKOPLPW/,
  ing: /\bING\b|INGBPLPW/,
  santander: /santander|WBKPPLPP/i,
  pekao: /pekao|PKOPPLPW/i,
};

/** By the name or the code in the lines above the operations. */
export const bankOf = (head: string) => Object.entries(banks).find(([, mark]) => mark.test(head))?.[0] ?? 'other';

/** "-1 234,50" and "149," in grosze; NaN for anything else. */
export function readAmount(written: string): number {
  const [, sign, whole, cents = ''] = /^([+-]?)(\d+)(?:[.,](\d{0,2}))?$/.exec(written.replace(/\s/g, '')) ?? [];
  return Number(`${sign}${whole}${cents.padEnd(2, '0')}`);
}

/** An account number in its usual groups; "" where the text has none. */
export function accountIn(text: string): string {
  return (
    /\d{2}(?: ?\d{4}){6}/
      .exec(text)?.[0]
      .replaceAll(' ', '')
      .replace(/(?=(?:\d{4})+$)/g, ' ') ?? ''
  );
}
