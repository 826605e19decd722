/** What the server says about bank statements and their transfers. */
const texts = {
  'Nie znaleźliśmy operacji w tym pliku. Wybierz w banku eksport CSV lub MT940.':
    'We found no transactions in this file. Choose the CSV or MT940 export at your bank.',
  'Nie udało się odczytać kwoty jednej z operacji. Wyeksportuj wyciąg ponownie.':
    'Could not read the amount of one of the transactions. Export the statement again.',
  'Plik wyciągu jest za duży.': 'The statement file is too large.',
  'Wybierz przelewy do rozliczenia.': 'Choose the transfers to settle.',
  'Stan tego przelewu nie pozwala na tę operację.': 'The state of this transfer does not allow this action.',
  'Przypisane kwoty muszą dawać razem kwotę przelewu.':
    'The assigned amounts must add up to the amount of the transfer.',
  'Z wyciągu można rozliczać tylko wpływy w PLN.': 'Only payments in PLN can be settled from a statement.',
  'Kwota jest wyższa niż saldo należności. Potwierdź nadpłatę.':
    'The amount is higher than the balance due. Confirm the overpayment.',
  'To dopasowanie wymaga sprawdzenia przed rozliczeniem.': 'This match needs a review before it is settled.',
};

/**
 * The texts carry no slots, so they name a rule without the amounts involved. By their wording, a
 * transfer of 100 PLN may be split as 60 and 40, while 60 and 30 leaves 10 unassigned and fits the
 * message on assigned amounts. A payment of 100 against a balance of 80 fits the overpayment text,
 * which asks for confirmation and is not a flat refusal. CSV, MT940 and PLN are format and
 * currency codes and stay untranslated.
 */
export default texts;
