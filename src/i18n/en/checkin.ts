/** The attendance code that families show, and the scanner that reads it. */
const texts = {
  Obecny: 'Present',
  Spóźniony: 'Late',
  Odrabia: 'Make-up',
  Nieobecny: 'Absent',
  Usprawiedliwiony: 'Excused',
  '{0} — zmieniono z „{1}” na „Obecny”': '{0} — changed from “{1}” to “Present”',
  '{0} — obecność była już zapisana ({1})': '{0} — attendance was already recorded ({1})',
  '{0} — obecność była już potwierdzona': '{0} — attendance was already confirmed',
  '{0} — obecność potwierdzona': '{0} — attendance confirmed',
  'Nie udało się pobrać kodu obecności.': 'Could not get the attendance code.',
  'Kod obecności': 'Attendance code',
  'Pokaż kod prowadzącemu przy wejściu na zajęcia.': 'Show the code to the instructor when you arrive for class.',
  'Wybierz uczestnika': 'Choose a participant',
  'Kod ukryto po 10 minutach, aby oszczędzać baterię.': 'The code was hidden after 10 minutes to save battery.',
  'Pokaż kod: {0}': 'Show code: {0}',
  'Pokaż kod': 'Show code',
  'Kod zmienia się co 30 sekund — zrzut ekranu nie zadziała.':
    'The code changes every 30 seconds — a screenshot will not work.',
  'Ukryj kod': 'Hide code',
  'Kod QR obecności: {0}': 'Attendance QR code: {0}',
  'Kod do wpisania: {0}': 'Code to type in: {0}',
  'Kod do wpisania': 'Code to type in',
  'Czas do zmiany kodu': 'Time until the code changes',
  'Nowy kod za {0} s': 'New code in {0} s',
  'Brak internetu. Nowy kod pojawi się po odzyskaniu połączenia.':
    'No internet. A new code will appear once the connection is back.',
  'Brak internetu': 'No internet',
  'Kod niedostępny': 'Code unavailable',
  'Odświeżanie kodu…': 'Refreshing the code…',
  'Przygotowujemy kod…': 'Preparing the code…',
  'Skanowanie obecności': 'Attendance scanning',
  'Zajęcia są odwołane — obecności nie potwierdza się kodem.':
    'The class is cancelled — attendance is not confirmed by code.',
  'Kody można skanować od 30 minut przed rozpoczęciem do 30 minut po zakończeniu zajęć.':
    'Codes can be scanned from 30 minutes before the class starts until 30 minutes after it ends.',
  'Sprawdzanie kodu…': 'Checking the code…',
  'Skieruj aparat na kod QR w aplikacji uczestnika. Obecność zapisze się automatycznie.':
    "Point the camera at the QR code in the participant's app. Attendance is saved automatically.",
  'Wpisz kod ręcznie': 'Enter the code manually',
  'Wyłącz aparat': 'Turn off camera',
  'Uruchamianie aparatu…': 'Starting the camera…',
  'Aparat wstrzymany.': 'The camera is paused.',
  'Wznów aparat': 'Resume camera',
  'Aparat jest wyłączony.': 'The camera is off.',
  'Włącz aparat': 'Turn on camera',
  'Kod z aplikacji uczestnika': "Code from the participant's app",
  Potwierdź: 'Confirm',
  'Wpisz 8 cyfr widocznych pod kodem QR albo użyj czytnika kodów podłączonego do urządzenia.':
    'Enter the 8 digits shown below the QR code or use a code reader connected to the device.',
  'Potwierdzeni w tej sesji': 'Confirmed in this session',
  'Nie udało się potwierdzić obecności.': 'Could not confirm attendance.',
  'Ta przeglądarka nie odczytuje kodów QR. Wpisz kod ręcznie.':
    'This browser cannot read QR codes. Enter the code manually.',
  'To urządzenie nie udostępnia aparatu. Wpisz kod ręcznie.':
    'No camera is available on this device. Enter the code manually.',
  'Aparat działa w aplikacji lub na stronie otwartej przez HTTPS. Wpisz kod ręcznie.':
    'The camera works in the app or on a page opened over HTTPS. Enter the code manually.',
  'Brak zgody na użycie aparatu. Zezwól na dostęp do aparatu w ustawieniach telefonu lub przeglądarki albo wpisz kod ręcznie.':
    'No permission to use the camera. Allow camera access in the phone or browser settings or enter the code manually.',
  'Nie znaleziono aparatu w tym urządzeniu. Wpisz kod ręcznie.':
    'No camera was found on this device. Enter the code manually.',
  'Aparat jest używany przez inną aplikację. Zamknij ją i spróbuj ponownie.':
    'Another app is using the camera. Close it and try again.',
  'Nie udało się uruchomić aparatu. Spróbuj ponownie albo wpisz kod ręcznie.':
    'Could not start the camera. Try again or enter the code manually.',
};

/**
 * In "{0} — changed from “{1}” to “Present”" the second slot takes a status word, so it needs the
 * English one for the sentence to read in one language: "Late" gives “Late” to “Present”. The
 * singular status forms at the top supply such words, apart from the plural ones of the attendance
 * list. Times are written into the texts: for a class from 16:00 to 17:00 the scanning message
 * describes 15:30 to 17:30. The 10 minutes, 30 seconds and 8 digits are literal too, so a change
 * of any of them must reach both key and value, while the countdown {0} is filled in.
 */
export default texts;
