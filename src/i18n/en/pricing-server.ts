/** What the server says of tariffs, discounts, instalments and the month's run. */
const texts = {
  'Cennik i opłaty są dostępne dla administracji organizacji':
    "Pricing and fees are available to the organization's administration",
  'Recepcja ma podgląd cennika i opłat. Zmiany wprowadza administrator lub kierownik.':
    'Reception can view pricing and fees. Changes are made by an administrator or manager.',
  'Taryfa sezonowa wymaga daty rozpoczęcia i zakończenia sezonu':
    "A season rate needs the season's start and end dates",
  'Data zakończenia nie może być wcześniejsza niż data rozpoczęcia':
    'The end date cannot be earlier than the start date',
  'Sezon może trwać najwyżej 13 miesięcy': 'A season can last at most 13 months',
  'Podaj liczbę wejść w karnecie': 'Enter the number of visits in the pass',
  'Karnet nie należy do organizacji': 'The pass does not belong to the organization',
  'Raty ustawisz w taryfie sezonowej. Pojedynczą należność rozłożysz na raty w zakładce Raty.':
    'Set installments in a season rate. Split a single amount due in the Installments tab.',
  'Każda rata musi wynosić co najmniej 1 zł. Zmniejsz liczbę rat.':
    'Each installment must be at least PLN 1. Reduce the number of installments.',
  'Uczestnik nie należy do organizacji': 'The participant does not belong to the organization',
  'Nie znaleziono taryfy': 'Rate not found',
  'Taryfa została zmieniona. Odśwież dane.': 'The rate has changed. Refresh the data.',
  'Taryfa ma już wystawione należności. Aby zmienić grupę, rodzaj lub daty sezonu, wstrzymaj ją i utwórz nową taryfę.':
    'Amounts due have already been issued from this rate. To change the group, type or season dates, pause it and create a new rate.',
  'Rabat procentowy może wynosić najwyżej 100%': 'A percentage discount can be at most 100%',
  'Taryfa nie należy do organizacji': 'The rate does not belong to the organization',
  'Taki kod rabatowy już istnieje w organizacji': 'This discount code already exists in the organization',
  'Organizacja ma już aktywny rabat rodzeństwa. Zmień istniejącą regułę.':
    'The organization already has an active sibling discount. Change the existing rule.',
  'Nie znaleziono rabatu': 'Discount not found',
  'Rabat został zmieniony. Odśwież dane.': 'The discount has changed. Refresh the data.',
  'Rodzaju rabatu nie można zmienić. Utwórz nowy rabat.': 'The discount type cannot be changed. Create a new discount.',
  'Nie znaleziono aktywnego kodu rabatowego': 'Active discount code not found',
  'Kod nie obejmuje wybranej taryfy': 'The code does not cover the selected rate',
  'Limit użyć tego kodu został wyczerpany': "This code's usage limit has been reached",
  'Uczestnik wykorzystał już limit tego kodu': "The participant has already reached this code's limit",
  'Kod rabatowy nie jest jeszcze ważny': 'The discount code is not valid yet',
  'Kod rabatowy stracił ważność': 'The discount code has expired',
  'Nie znaleziono przypisania kodu': 'Code assignment not found',
  'Kod został już naliczony w należności': 'The code has already been applied to an amount due',
  'Harmonogram rat może trwać najwyżej 24 miesiące': 'An installment schedule can last at most 24 months',
  'Suma rat musi być równa kwocie należności': 'The installments must add up to the amount due',
  'Termin pierwszej raty nie może być wcześniejszy niż dzisiaj':
    'The first installment cannot be due earlier than today',
  'Na raty można rozłożyć tylko nieopłaconą należność': 'Only an unpaid amount due can be split into installments',
  'Należność ma już wpłaty. Na raty rozłożysz tylko należność bez wpłat.':
    'The amount due already has payments. You can only split an amount due without payments.',
  'Należność wynika z zamówienia, rezerwacji, karnetu lub wydarzenia i ma własny sposób rozliczenia.':
    'The amount due comes from an order, booking, pass or event and is billed in its own way.',
  'Ta należność jest już rozłożona na raty': 'This amount due is already split into installments',
  'Ta należność jest ratą innego planu': 'This amount due is an installment of another plan',
  'Należność czeka na rozliczenie anulowanego zapisu. Zakończ to rozliczenie w Płatnościach.':
    'The amount due is waiting for the settlement of a cancelled enrollment. Finish that settlement in Payments.',
  'Nie da się jednoznacznie przypisać tej należności do zapisu do grupy. Rozłóż ją na raty po wyjaśnieniu w Płatnościach.':
    'This amount due cannot be clearly matched to a group enrollment. Split it after clarifying this in Payments.',
  'Należność zmieniła się. Odśwież dane.': 'The amount due has changed. Refresh the data.',
  'Należność rozłożona na raty': 'Amount due split into installments',
  'Dane zmieniły się od przygotowania podglądu. Sprawdź nowy podgląd i wystaw ponownie.':
    'The data has changed since the preview was prepared. Check the new preview and issue again.',
  'W tym okresie nie ma należności do wystawienia.': 'There are no amounts due to issue in this period.',
  'To naliczenie jest już anulowane.': 'This charge is already cancelled.',
  'Należność ma już wpłaty, więc nie można anulować naliczenia.':
    'The amount due already has payments, so the charge cannot be cancelled.',
};

/**
 * The terms are kept consistent: "taryfa" is a rate, "należność" an amount due, "rata" an
 * installment and "naliczenie" a charge. Many refusals differ only in which of these they concern,
 * so mixing them would send the user to the wrong record. Full stops are uneven: "Nie znaleziono
 * taryfy" has none, "Taryfa została zmieniona. Odśwież dane." has two, and each key must keep its
 * exact form. Limits such as 13 months for a season, 24 months for a schedule and PLN 1 per
 * installment are fixed words in both languages. Double quotes surround values that contain an
 * apostrophe.
 */
export default texts;
