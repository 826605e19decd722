/** What the phone app adds: notifications, reminders, work without a connection, shared documents. */
export default {
  '15 minut przed': '15 minutes before',
  'Administrator nie skonfigurował APNs dla iPhone.': 'The administrator has not set up APNs for iPhone.',
  'Administrator nie włączył Firebase.': 'The administrator has not turned on Firebase.',
  'Bądź na bieżąco': 'Stay up to date',
  'Brak zajęć w zapisanym planie na najbliższe dni.': 'The saved schedule has no classes for the coming days.',
  'Dokument Orvano': 'Orvano document',
  'Dokument przekracza limit pobierania': 'The document exceeds the download limit',
  'Dzień wcześniej': 'The day before',
  Dzisiaj: 'Today',
  'Godzinę przed': '1 hour before',
  'Gotowe. Powiadomienia na tym telefonie są włączone.': 'Done. Notifications are on for this phone.',
  'Jutro: {0}': 'Tomorrow: {0}',
  'Kiedy przypomnieć': 'When to remind you',
  'Kolejka offline jest pełna. Połącz się z internetem.': 'The offline queue is full. Connect to the internet.',
  'Konspekt: {0}': 'Lesson plan: {0}',
  'Lista ({0}): {1}': 'List ({0}): {1}',
  'Na ekranie blokady pokazujemy tylko ogólną informację. Zmienisz to w sekcji Powiadomienia.':
    'The lock screen only shows general information. You can change this under Notifications.',
  'Nie otrzymano tokenu urządzenia. Spróbuj po ponownym połączeniu.':
    'No device token was received. Try again once you have reconnected.',
  'Nie przegap zajęć': 'Never miss a class',
  'Nie teraz': 'Not now',
  'Nie udało się otworzyć strony na tym telefonie.': 'Could not open the page on this phone.',
  'Nie udało się pobrać dokumentu. Sprawdź sesję i uprawnienia.':
    'Could not download the document. Check your session and permissions.',
  'Nie udało się włączyć powiadomień. Spróbuj ponownie później.':
    'Could not turn on notifications. Please try again later.',
  'Nie udało się włączyć przypomnień. Spróbuj ponownie później.':
    'Could not turn on reminders. Please try again later.',
  'Nie udało się zapisać dokumentu': 'Could not save the document',
  'Nie udało się zapisać ustawień urządzenia': 'Could not save the device settings',
  'Nie udało się zarejestrować urządzenia do powiadomień.': 'Could not register this device for notifications.',
  'Nie udzielono zgody na powiadomienia': 'Notifications were not allowed',
  'Nie udzielono zgody na powiadomienia.': 'Notifications were not allowed.',
  'Nieprawidłowe zdjęcie': 'Invalid photo',
  'Nieprawidłowy adres': 'Invalid address',
  'Nieprawidłowy adres dokumentu': 'Invalid document address',
  'Nieprawidłowy czas przypomnienia': 'Invalid reminder time',
  'Niezapisane listy obecności: {0}. Poczekają na tym telefonie, aż znów otworzysz na nim organizację {1}.':
    'Unsaved attendance lists: {0}. They stay on this phone until you open the organization {1} here again.',
  'Nowe należności, terminy i potwierdzenia płatności.': 'New invoices, due dates and payment confirmations.',
  'Nowe powiadomienie': 'New notification',
  'Obecności czekające na wysłanie: {0}. Wyślemy je automatycznie.':
    'Attendance waiting to be sent: {0}. It will be sent automatically.',
  'Odwołane lub przeniesione zajęcia, nowa godzina albo miejsce, zapisy i lista oczekujących.':
    'Cancelled or moved classes, a new time or location, enrollment and the waiting list.',
  Otwórz: 'Open',
  'Płatności i terminy': 'Payments and due dates',
  'Początek o {0}. Szczegóły w Orvano.': 'Starts at {0}. Details in Orvano.',
  'Pokazujemy zapisany plan z {0}. Zmiany i zapisy będą możliwe po powrocie połączenia.':
    'This is the schedule saved on {0}. Changes and enrollment will be possible once the connection is back.',
  'Powiadomienia urządzenia wymagają aplikacji Android lub iPhone.':
    'Device notifications need the Android or iPhone app.',
  'Powiadomimy Cię od razu o zmianach w grafiku, nowych wiadomościach i zadaniach.':
    "We'll let you know right away about schedule changes, new messages and tasks.",
  'Powiadomimy Cię od razu, gdy zmieni się godzina lub miejsce zajęć, przyjdzie wiadomość albo zbliży się termin płatności.':
    "We'll let you know right away when the time or location of a class changes, a message arrives or a payment due date is near.",
  'Przejdź do kalendarza': 'Go to the calendar',
  "Przypomnienia na telefonie działają w aplikacji Orvano na Androida i iPhone'a.":
    'Phone reminders work in the Orvano app for Android and iPhone.',
  'Przypomnienia o zajęciach': 'Class reminders',
  'Przypomnienia przed zajęciami Twoimi i Twoich dzieci.': "Reminders before your classes and your children's.",
  'Przypomnienia urządzenia są dostępne w aplikacji Android/iPhone':
    'Device reminders are available in the Android/iPhone app',
  'Przypomnienia wyłączone.': 'Reminders are off.',
  'Sesja została zmieniona. Spróbuj ponownie.': 'The session has changed. Try again.',
  'Telefon odmówił dostępu do swojej pamięci. Zwolnij w niej miejsce i spróbuj ponownie.':
    'The phone denied access to its storage. Free up some space and try again.',
  'Telefon przypomni o zajęciach Twoich i Twoich dzieci. Na ekranie blokady widać tylko nazwę zajęć i godzinę. System telefonu może dostosować czas przypomnienia do oszczędzania baterii.':
    "Your phone will remind you of your classes and your children's. The lock screen only shows the name and time of the class. The phone may shift a reminder to save battery.",
  'Tryb offline': 'Offline mode',
  'Twój plan bez internetu': 'Your schedule without internet',
  'Ułóż trening': 'Plan a training session',
  'Wiadomości i ogłoszenia od prowadzących, organizatora i rodziców oraz zadania w Orvano.':
    'Messages and announcements from instructors, the organizer and parents, and tasks in Orvano.',
  'Wiadomości od prowadzących': 'Messages from instructors',
  'Wiadomości od rodziców i zespołu': 'Messages from parents and the team',
  'Wkrótce: {0}': 'Soon: {0}',
  'Włącz powiadomienia': 'Turn on notifications',
  'Włącz przypomnienia': 'Turn on reminders',
  'Włącz przypomnienia na telefonie — godzinę przed zajęciami. Zmienisz to w Moim koncie.':
    'Turn on reminders on your phone, an hour before each class. You can change this in My account.',
  'Włączanie…': 'Turning on…',
  Wyjdź: 'Leave',
  'Wyjść przed zapisaniem obecności?': 'Leave before attendance is saved?',
  Wyłączone: 'Off',
  'Zadania i zgłoszenia': 'Tasks and support requests',
  Zajęcia: 'Classes',
  'Zaloguj się ponownie': 'Log in again',
  'Zamykamy panel…': 'Closing the workspace…',
  'Zamknij planowanie treningu': 'Close training planning',
  'Zamknij powiadomienie': 'Close notification',
  'Zapisano bezpiecznie na urządzeniu. Synchronizacja nastąpi po powrocie połączenia.':
    'Saved safely on this device. It will synchronize once the connection is back.',
  'Zapisz lub otwórz dokument': 'Save or open the document',
  'Zaplanowane przypomnienia: {0}': 'Scheduled reminders: {0}',
  'Zaplanowano przypomnienia: {0}': 'Reminders scheduled: {0}',
  Zostań: 'Stay',
  'Zdjęcie jest niedostępne': 'The photo is not available',
  'Zgłoszone nieobecności': 'Reported absences',
  'Zgoda systemu na powiadomienia jest wyłączona. Włącz ją w ustawieniach telefonu.':
    "Notification permission is off. Turn it on in your phone's settings.",
  'Zmiany terminu i miejsca': 'Date and location changes',
  'Zmiany w grafiku': 'Schedule changes',
  'Zmiany w harmonogramie': 'Schedule changes',
};
