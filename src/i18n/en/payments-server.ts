/** What the server says of online payments and fiscal invoices. */
const texts = {
  'Ten operator płatności nie jest jeszcze włączony.': 'This payment provider is not enabled yet.',
  'Płatność tej należności została już rozpoczęta.': 'A payment of this amount due has already been started.',
  'Operator odrzucił płatność. Spróbuj ponownie.': 'The payment provider rejected the payment. Please try again.',
  'Wybierz stawkę VAT.': 'Choose a VAT rate.',
  'Organizacja przykładowa nie wystawia faktur.': 'A sample organization does not issue invoices.',
  'Najpierw połącz konto Fakturowni.': 'Connect a Fakturownia account first.',
  'Ta należność ma już swoją fakturę.': 'This amount due already has an invoice.',
  'Dane faktury zmieniły się. Sprawdź podgląd ponownie.': 'The invoice details have changed. Check the preview again.',
  'Sprawdź należność i termin płatności w panelu.': 'Check the amount due and the payment deadline in your workspace.',
  'Anulowanej należności nie można już zmienić.': 'A cancelled amount due can no longer be changed.',
  'Na tej należności zapisano już wpłatę. Kwotę zmienisz przez „Korektę”.':
    'A payment has already been recorded on this amount due. Use “Correction” to change the amount.',
};

/**
 * Polish "należność" is rendered as "amount due" throughout, and "faktura" as "invoice"; keeping
 * the terms apart matters because one message says that an amount due already has an invoice. The
 * message about a recorded payment names the “Correction” action in quotation marks, so its
 * wording has to follow the label the user sees. None of these entries takes a value, so each one
 * is shown as a complete sentence.
 */
export default texts;
