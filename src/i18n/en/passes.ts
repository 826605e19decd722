/** Passes, individual appointments and seats from the waiting lists. */
const texts = {
  Odśwież: 'Refresh',
  'Wczytywanie karnetów…': 'Loading passes…',
  'Nie udało się wczytać karnetów.': 'The passes could not be loaded.',
  'DOBRY RYTM. WIĘCEJ MOŻLIWOŚCI.': 'A GOOD RHYTHM. MORE OPPORTUNITIES.',
  'Twoja pasja.': 'Your passion.',
  'Wejście po wejściu.': 'Visit by visit.',
  'Karnety na zajęcia indywidualne. Wybierz pakiet, zaplanuj termin i miej całą historię pod ręką.':
    'Passes for individual classes. Choose a package, plan an appointment and keep the whole history at hand.',
  'Zobacz wolne terminy': 'See available slots',
  'Dostępne wejścia': 'Available visits',
  'opłacone wejścia w karnetach': 'paid visits on passes',
  'TWÓJ NASTĘPNY KROK': 'YOUR NEXT STEP',
  'karnety gotowe lub zaplanowane': 'passes ready or scheduled',
  'karnety do opłacenia': 'passes to be paid for',
  'Pełna historia': 'Full history',
  'każde wejście i anulowanie': 'every visit and cancellation',
  'Karnety uczestników': "Participants' passes",
  'Moje karnety': 'My passes',
  'Wszyscy uczestnicy': 'All participants',
  'Miejsce na kolejne możliwości': 'Room for more opportunities',
  'Wybierz karnet poniżej. Saldo i historia pojawią się tutaj po zamówieniu.':
    'Choose a pass below. Its balance and history will appear here after you order it.',

  'Gotowy do użycia': 'Ready to use',
  'Ważny od wybranej daty': 'Valid from the chosen date',
  'Oczekuje na wpłatę': 'Awaiting payment',
  'Ważność zakończona': 'Expired',
  Nieopłacony: 'Unpaid',
  'Ważność tego karnetu minęła. Zapytaj organizatora, zanim zapłacisz.':
    'This pass has expired. Ask the organizer before you pay.',
  Wykorzystany: 'Used up',
  Wycofany: 'Withdrawn',
  pozostało: 'left',
  'pula wejść: {0}': 'total visits: {0}',
  'Pozostałe wejścia': 'Remaining visits',
  'Do {0} min · cena terminu do {1}': 'Up to {0} min · appointment price up to {1}',
  Historia: 'History',
  Zarezerwuj: 'Book',
  Wycofaj: 'Withdraw',

  'WYBIERZ SWÓJ RYTM': 'CHOOSE YOUR RHYTHM',
  'Oferta karnetów': 'Passes on offer',
  'Nowy pakiet': 'New package',
  'Jeden karnet należy do jednego uczestnika. Pełna wpłata odblokowuje rezerwacje w okresie ważności. Anulowanie w terminie oddaje wejście bez przedłużania ważności.':
    'One pass belongs to one participant. Full payment unlocks bookings while the pass is valid. Cancelling before the deadline returns the visit without extending the validity.',
  INDYWIDUALNIE: 'INDIVIDUAL',
  'W ofercie': 'On offer',
  Ukryty: 'Hidden',
  'za cały pakiet': 'for the whole package',
  'Wejścia: {0} · dni ważności: {1}': 'Visits: {0} · days of validity: {1}',
  'Termin do {0} minut': 'Appointment of up to {0} minutes',
  'Cena terminu do {0}': 'Appointment price up to {0}',
  'Wybierz karnet': 'Choose pass',
  'Ukryj nową sprzedaż': 'Hide from new sales',
  'Opublikuj ofertę': 'Publish offer',
  'Organizator przygotowuje pakiety': 'The organizer is preparing packages',
  'Dodaj ofertę, określ liczbę wejść, cenę i zakres terminów.':
    'Add an offer and set the number of visits, the price and the range of appointments.',
  'Nowe karnety pojawią się w tym miejscu.': 'New passes will appear here.',

  'Twój nowy karnet': 'Your new pass',
  'Pierwszy dzień ważności': 'First day of validity',
  'Ważność biegnie od wybranego dnia, także przed wpłatą. Wejście obejmuje termin do {0} min i ceny {1}. Zakup nie rezerwuje miejsca.':
    'The validity period runs from the chosen day, even while the pass is not paid for. A visit covers an appointment of up to {0} min and up to {1}. The purchase does not book a place.',
  'Zamów · {0}': 'Order · {0}',

  'Nowy pakiet indywidualny': 'New individual package',
  'Liczba wejść': 'Number of visits',
  'Dni ważności': 'Days of validity',
  'Cena pakietu (PLN)': 'Package price (PLN)',
  'Maks. czas terminu (min)': 'Max. appointment length (min)',
  'Maks. cena pojedynczego terminu (PLN)': 'Max. price of one appointment (PLN)',
  '0 zł obejmuje tylko bezpłatne terminy.': 'PLN 0 covers free appointments only.',
  'Warunki zakupionego karnetu są zachowane. Dla innej ceny lub liczby wejść utwórz nową ofertę.':
    'The terms of a purchased pass are kept. For another price or number of visits, create a new offer.',
  'Opublikuj pakiet': 'Publish package',

  'Historia wejść': 'Visit history',
  '{0}/{1} wejść': '{0}/{1} visits',
  'Zwrot po anulowaniu': 'Return after cancellation',
  'Rezerwacja terminu': 'Appointment booking',
  'Zapis: {0}': 'Recorded: {0}',
  'Pierwsze wejście przed Tobą': 'Your first visit is ahead',
  'Potwierdzone rezerwacje i zwroty pojawią się tutaj.': 'Confirmed bookings and returns will appear here.',

  'Wycofaj karnet': 'Withdraw pass',
  'Przyszłe rezerwacje muszą być najpierw anulowane. Jeśli odnotowano wpłatę, recepcja otrzyma zadanie jej rozliczenia.':
    'Future bookings must be cancelled first. If a payment was recorded, reception will receive a task to settle it.',
  'Potwierdź wycofanie': 'Confirm withdrawal',

  'TWÓJ CZAS NA ROZWÓJ': 'YOUR TIME TO GROW',
  'Dobry termin.': 'A good time.',
  'Nowe możliwości.': 'New opportunities.',
  'Zajęcia indywidualne i miejsca, które czekają na Twoje potwierdzenie.':
    'Individual classes and places that await your confirmation.',
  'Udostępnij termin': 'Make a slot available',
  'dostępne terminy': 'available slots',

  'Miejsca z listy oczekujących': 'Places from the waiting list',
  '{0} do potwierdzenia': '{0} to confirm',
  'Miejsce jest zarezerwowane przez 24 godziny. Po odmowie lub upływie terminu oferta przechodzi do kolejnej osoby.':
    'The place is held for 24 hours. After a refusal or when the deadline passes, the offer goes to the next person.',
  'Potwierdź do {0}': 'Confirm by {0}',
  'Potwierdź zapis': 'Confirm enrollment',
  Odrzuć: 'Decline',
  'Miejsce może przypaść kolejnej osobie.': 'The place may go to the next person.',
  Przyjęta: 'Accepted',
  Odrzucona: 'Declined',
  Wygasła: 'Expired',
  'Bez ofert do potwierdzenia': 'No offers to confirm',
  'Po zwolnieniu miejsca otrzymasz powiadomienie w panelu.':
    'You will receive a notification in your workspace when a place becomes free.',

  'Potwierdzone rezerwacje': 'Confirmed bookings',
  'Moje zajęcia indywidualne': 'My individual classes',
  'Wejście z karnetu': 'Visit from a pass',
  'Anuluj rezerwację': 'Cancel booking',
  'Tutaj pojawi się Twój kolejny termin': 'Your next appointment will appear here',
  'Zarezerwowane zajęcia zobaczysz także w kalendarzu.': 'You will also see booked classes in the calendar.',

  'Cena za jeden termin': 'Price per appointment',
  'Wczytywanie terminów…': 'Loading slots…',
  'Anulowanie do {0} h przed zajęciami': 'Cancellation up to {0} h before the class',
  'Wycofaj termin': 'Withdraw slot',
  'Brak terminów do rezerwacji': 'No slots to book',
  'Udostępnij pierwszy termin dla klientów.': 'Make the first slot available to customers.',
  'Organizator nie udostępnił jeszcze terminów.': 'The organizer has not made any slots available yet.',

  'Udostępnij termin indywidualny': 'Make an individual slot available',
  'Nazwa zajęć': 'Class name',
  'Wybierz prowadzącego': 'Choose an instructor',
  'Początek (czas tego urządzenia)': "Start (this device's time)",
  'Cena (PLN)': 'Price (PLN)',
  'Termin anulowania (godziny przed)': 'Cancellation deadline (hours before)',
  'Sprawdź i udostępnij': 'Check and make available',

  'Potwierdź rezerwację': 'Confirm booking',
  'Cena pojedynczego terminu: ': 'Price of a single appointment: ',
  '. Anulowanie do {0} h przed zajęciami.': '. Cancellation up to {0} h before the class.',
  Rozliczenie: 'Billing',
  'Pojedynczy termin · {0}': 'Single appointment · {0}',
  '{0} · pozostałe wejścia: {1}': '{0} · remaining visits: {1}',
  'Rezerwacja wykorzysta jedno wejście. System sprawdzi ważność, długość i cenę terminu. Nie powstanie druga należność.':
    'The booking will use one visit. The validity, length and price of the appointment will be checked. No second charge will be created.',
  'Po potwierdzeniu należność za ten termin pojawi się w płatnościach.':
    'After confirmation, the charge for this appointment will appear in payments.',
  'Ten termin jest bezpłatny.': 'This appointment is free of charge.',
  'Nie masz dostępu do karnetów. Ten termin zapisze osoba z dostępem do finansów.':
    'You do not have access to passes. Someone with access to finances can book this appointment.',
  'Potwierdź · {0}': 'Confirm · {0}',
  '1 wejście': '1 visit',
  'Termin zostanie zwolniony. Wejście z karnetu wróci na saldo bez przedłużania ważności. Nieopłacona należność będzie anulowana; otrzymane wpłaty wymagają rozliczenia przez recepcję.':
    'The slot will become free. A visit from a pass returns to the balance without extending the validity. An unpaid charge will be cancelled; payments received must be settled by reception.',
  'Potwierdź anulowanie': 'Confirm cancellation',
};

/**
 * Some entries are pieces of a longer sentence. "Cena pojedynczego terminu: " ends with a space
 * and ". Anulowanie do {0} h przed zajęciami." begins with a full stop, so a price fits between
 * them: with 80 and 24 they read "Price of a single appointment: 80. Cancellation up to 24 h
 * before the class." Trimming either key or value would break the join. The similar key without
 * the stops is a separate entry. Two Polish states, "Ważność zakończona" and "Wygasła", share the
 * English "Expired", so an English text cannot be traced back to one key. In "{0}/{1} wejść", 3
 * and 10 give "3/10 visits".
 */
export default texts;
