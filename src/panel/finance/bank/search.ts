import { formatMoney, moneyForBank } from '../../../core/money';
import { wordSearch } from '../../../core/search';

const plainAmount = (text: string) => text.replace(/\s|zł|pln/gi, '').replaceAll('.', ',');

/** Whether `searchWords` or an amount in grosze are what was typed: "Bąk Ignacy", "149.00", "1 490 zł". */
export function bankSearch(query: string): (words: string, amount: number) => boolean {
  const isFound = wordSearch(query);
  const typed = plainAmount(query);
  // As the bank writes it, and as it stands on the page.
  const isAmount = (text: string) => typed !== '' && plainAmount(text).includes(typed);
  return (words, amount) => isFound(words) || isAmount(moneyForBank(amount)) || isAmount(formatMoney(amount));
}
