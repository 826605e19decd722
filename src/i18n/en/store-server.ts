/** What the server says about the club store. */
const texts = {
  'Nie udało się odczytać koszyka.': 'Could not read the cart.',
  'Jedna pozycja koszyka mieści najwyżej 100 sztuk.': 'One cart item can have a quantity of at most 100.',
  'Produkt musi mieć od 1 do 100 wariantów.': 'A product must have 1 to 100 variants.',
  'Każdy wariant musi mieć własne SKU.': 'Each variant must have its own SKU.',
  'Produkt może mieć najwyżej 8 zdjęć.': 'A product can have at most 8 photos.',
  'Potwierdź prawa do zdjęcia.': 'Confirm your rights to the photo.',
  'Zdjęcie musi być plikiem PNG.': 'The photo must be a PNG file.',
  'Nowy zwrot lub reklamacja': 'New return or complaint',
  'Zamówienie gotowe do odbioru': 'Order ready for collection',
  'Zamówienie zostało wysłane': 'Your order has been shipped',
  'Jednego z produktów nie ma już w ofercie. Usuń go z koszyka.':
    'One of the products is no longer offered. Remove it from the cart.',
  'W magazynie nie ma tylu sztuk. Zmniejsz ilość w koszyku.':
    'There are not that many in stock. Reduce the quantity in the cart.',
  'Uzupełnij adres dostawy i telefon.': 'Fill in the delivery address and phone.',
  'Koszyk jest pusty.': 'The cart is empty.',
  'Zaakceptuj warunki sprzedawcy.': "Accept the seller's terms.",
  'Produkty różnych sprzedawców zamów osobno.': 'Order products from different sellers separately.',
  'Ten sprzedawca nie przyjmuje teraz zamówień.': 'This seller is not taking orders now.',
  'Sprzedawca nie podał jeszcze warunków sprzedaży.': 'The seller has not given any terms of sale yet.',
  'Ten sprzedawca nie oferuje wysyłki.': 'This seller does not offer shipping.',
  'Zwrot dotyczy tylko opłaconego zamówienia.': 'Only a paid order can be returned.',
  'Do tego zamówienia zgłoszono już zwrot lub reklamację.':
    'A return or complaint has already been submitted for this order.',
  'Anulować można tylko nieopłacone zamówienie.': 'Only an unpaid order can be cancelled.',
  'Zamówienie nie może przejść do tego etapu.': 'The order cannot move to this stage.',
  'Ta decyzja nie pasuje do stanu zgłoszenia.': "This decision does not fit the request's status.",
  'Sprawdź identyfikator konta u operatora.': 'Check the payment provider account ID.',
  'NIP sprzedawcy musi mieć 10 cyfr.': "The seller's NIP must have 10 digits.",
  'Najpierw uzgodnij podział tej wpłaty.': "Reconcile this payment's split first.",
  'Poprzedni zwrot czeka jeszcze na operatora.': 'The previous refund is still waiting for the payment provider.',
  'Potwierdź zlecenie.': 'Confirm the request.',
  'Podział tej wpłaty został już zlecony.': "This payment's split has already been requested.",
  'Ten zwrot nie dotyczy tej wpłaty.': 'This refund does not belong to this payment.',
  'Połączenie ze sprzedawcą wymaga Twojej zgody.': 'Connecting to the seller requires your consent.',
  'W organizacji tego sprzedawcy masz inną rolę niż rodzic.':
    "You have a role other than parent in this seller's organization.",
  'SKU „{0}” jest już używane w innym produkcie sklepu': 'SKU “{0}” is already used by another product in the store',
};

/**
 * The Polish word 'zwrot' has two translations here, so it cannot be replaced mechanically: it is
 * a 'return' where goods come back on a paid order, and a 'refund' where money waits for the
 * payment provider or is matched to a payment. The limits of 100 items, 1 to 100 variants, 8
 * photos and 10 digits are written into the keys, so a changed limit needs a new key as well as a
 * new value. Only the SKU message has a slot: with AB-1 in {0} it reads 'SKU “AB-1” is already
 * used by another product in the store'.
 */
export default texts;
