/*
 * Reads MT940 messages into a `Statement` and writes messages that the reader understands. The
 * reader cuts the text at its tags and takes the fields in order. It carries the currency of the
 * opening balance and the latest entry along, because an entry does not name its currency, and its
 * title and other party come in the field after it.
 */
import { sumOf } from '../../../lists';
import { writeAmount } from '../../../texts';
import { accountIn, bankOf, type Operation, readAmount, type Statement } from './statement';

/** Day, perhaps a second date, credit or debit (R: reversed), amount, kind, references. */
const entry = /^(\d\d)(\d\d)(\d\d)(?:\d{4})?(R?[CD])[A-Z]?(\d+,\d*)[A-Z]\w{3}(?:.*\/\/)?(.*)/;

/** The numbered subfields: 20 to 25 are the title, 32 and 33 the other party, 38 its account. */
function readDetails(value: string): Partial<Operation> {
  // Lines may break inside a word, so the parts are joined without a space.
  const text = value.replace(/\r?\n/g, '');
  const subfields = [...text.matchAll(/[~<^](\d\d)([^~<^]*)/g)];
  if (subfields.length === 0) return { title: text.trim() };
  const joined = (numbers: RegExp) =>
    subfields
      .flatMap(([, number = '', content]) => (numbers.test(number) ? [content] : []))
      .join('')
      .trim();
  return { title: joined(/2[0-5]/), counterparty: joined(/3[23]/), counterparty_account: accountIn(joined(/38/)) };
}

/** Nothing for a text that is not MT940. */
export function readMt940(text: string): Statement | undefined {
  // The cut leaves no empty piece before a tag at the very start, so `head` can itself be a field
  // and goes through the loop too.
  const [head = '', ...fields] = text.replace(/^-}?\r?$/gm, '').split(/^(?=:\d\d[A-Z]?:)/m);
  if (!/^:25:/m.test(text)) return undefined;
  const statement: Statement = { format: 'mt940', bank: bankOf(head), account: '', operations: [] };
  let currency = 'PLN';
  /** The one that the next details belong to. */
  let last: Operation | undefined;
  for (const field of [head, ...fields]) {
    const [, tag, value = ''] = /^:(\d\d)[A-Z]?:(.*)/s.exec(field) ?? [];
    if (tag === '86' && last) Object.assign(last, readDetails(value));
    // Details count only directly after their entry; those after a closing balance belong to no
    // transfer.
    last = undefined;
    if (tag === '25') statement.account ||= accountIn(value);
    // In C260309EUR0, the currency follows one letter and six digits.
    if (tag === '60') currency = value.slice(7, 10);
    if (tag === '61') {
      // A line that the pattern does not fit gets NaN as its amount, for which `readStatement`
      // refuses the whole file.
      const [, year, month, day, side, amount = '', reference = ''] = entry.exec(value) ?? [];
      last = {
        booked_on: `20${year}-${month}-${day}`,
        amount: readAmount(amount) * (side === 'C' || side === 'RD' ? 1 : -1),
        currency,
        counterparty: '',
        counterparty_account: '',
        title: '',
        bank_reference: reference.trim(),
      };
      statement.operations.push(last);
    }
  }
  return statement;
}

const shortDay = (day: string) => day.slice(2).replaceAll('-', '');
const side = (amount: number) => (amount < 0 ? 'D' : 'C');
/**
 * Pieces of 27 characters, numbered on from `first`. `readDetails` joins 20 to 25 and 32 to 33, so
 * up to 162 characters of a title and 54 of a name come back.
 */
const subfields = (first: number, text: string) =>
  (text.match(/.{1,27}/g) ?? []).map((part, place) => `~${first + place}${part}`);

/** One message for each currency. The account begins empty. */
export function writeMt940(account: string, operations: readonly Operation[]): string {
  const lines = [...new Set(operations.map(({ currency }) => currency))].flatMap((currency, place) => {
    const own = operations.filter((one) => one.currency === currency);
    const balance = (amount: number, { booked_on }: Operation) =>
      `${side(amount)}${shortDay(booked_on)}${currency}${writeAmount(Math.abs(amount))}`;
    // As the account begins at 0, the sum of the operations is the closing balance.
    const sum = sumOf(own, ({ amount }) => amount);
    return [
      '{1:F01BREXPLPWAXXX0000000000}{4:',
      `:20:ST${place + 1}`,
      `:25:PL${account.replaceAll(' ', '')}`,
      `:28C:${place + 1}`,
      `:60F:${balance(0, own[0] as Operation)}`,
      ...own.flatMap(({ booked_on, amount, title, counterparty, counterparty_account, bank_reference }) => [
        `:61:${shortDay(booked_on)}${side(amount)}${writeAmount(Math.abs(amount))}NTRFNONREF//${bank_reference}`,
        ':86:020~00TRF',
        ...subfields(20, title),
        ...subfields(32, counterparty),
        `~38${counterparty_account.replaceAll(' ', '')}`,
      ]),
      `:62F:${balance(sum, own.at(-1) as Operation)}`,
      '-}',
    ];
  });
  return `${lines.join('\r\n')}\r\n`;
}
