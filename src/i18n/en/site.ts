/** What the public site translates: its footers, the cookie notice and the showcase of the lesson studio. */
const texts = {
  'Informacja o plikach cookies': 'Information about cookies',
  'Używamy wyłącznie niezbędnych plików cookies i pamięci przeglądarki — bez reklam i analityki.':
    'We use only essential cookies and browser storage — no advertising and no analytics.',
  Rozumiem: 'Got it',
  Prywatność: 'Privacy',
  Regulamin: 'Terms',
  'Kod QR do pobrania aplikacji Orvano': 'QR code to download the Orvano app',
  'Pobierz na Android': 'Download for Android',
  'Pobierz z App Store': 'Download on the App Store',
  'iPhone i iPad: panel w przeglądarce': 'iPhone and iPad: use the browser',
  'Podpisana aplikacja do pobrania bezpośrednio z naszej strony. Wymaga zgody na instalację z tego źródła.':
    'A signed app, downloaded straight from our website. You need to allow installation from this source.',
  'Aplikacja na iPhone jest dostępna w App Store.': 'The iPhone app is available on the App Store.',
  'Aplikacji na iPhone i iPad nie ma jeszcze w App Store. Na tych urządzeniach korzystaj z pełnego panelu w przeglądarce.':
    'The app for iPhone and iPad is not on the App Store yet. On these devices, use the full workspace in your browser.',
  'WIĘCEJ PRZESTRZENI NA PROWADZENIE ZAJĘĆ': 'MORE ROOM FOR TEACHING',
  'Od pierwszego pomysłu.': 'From the first idea.',
  'Po „zrobiliśmy to!”.': 'To “we did it!”.',
  'Otwarty notes, bryły geometryczne, kredki i książki z jabłkiem przed tablicą z planem zajęć':
    'An open notebook, geometric solids, crayons and books with an apple in front of a board with a lesson plan',
  'Pasja ma swój dalszy ciąg.': 'Passion goes on.',
  'Etapy pracy z materiałami': 'Stages of working with materials',
  '01 / PRZYGOTUJ': '01 / PREPARE',
  '02 / UDOSTĘPNIJ': '02 / SHARE',
  '03 / KONTYNUUJ': '03 / CONTINUE',
  'PRACOWNIA ORVANO': 'ORVANO STUDIO',
  'Z pomysłu w plan.': 'From idea to plan.',
  'Ułóż etapy spotkania i sprawdź, czy mieszczą się w czasie. Gdy brakuje pierwszego zdania, asystent przygotuje szkic, a Ty nadasz mu własny charakter.':
    'Arrange the stages of a session and check that they fit the time. When the first sentence will not come, the assistant prepares a draft and you make it your own.',
  'Dobra lekcja zostaje na dłużej.': 'A good lesson lasts.',
  'Przekaż rodzinom podsumowanie, zadanie i przydatne linki. Ty wybierasz chwilę, w której je zobaczą.':
    'Give families a summary, an assignment and useful links. You choose the moment they see them.',
  'Mała praktyka. Duży krok.': 'A little practice. A big step.',
  'Rodzic znajduje materiały swoich dzieci w jednym miejscu i potwierdza wykonane zadanie.':
    "Parents find their children's materials in one place and confirm a completed assignment.",
  'Prywatny konspekt dla kadry.': 'A private lesson plan for staff.',
  'Osobna publikacja dla rodziny.': 'A separate publication for the family.',
  'Otwórz swoją przestrzeń': 'Open your workspace',
  'Prezentacja funkcji. Zdjęcia ilustracyjne.': 'Feature presentation. Photos are illustrative.',
};

/**
 * The table holds both answers about the iPhone app, that it is on the App Store and that it is
 * not there yet, so it does not settle which one applies; that choice belongs to the code that
 * picks the key. Numbers such as '01 / ' are part of the key as well as the value, so reordering
 * the stages means changing both. 'From the first idea.' and 'To “we did it!”.' are two halves of
 * one headline and should be reworded together. Prywatność needs no quotes as a key, because
 * accented letters are valid in identifiers.
 */
export default texts;
