/** What the server says about AI and its consent. */
const texts = {
  'Nie znamy takiej zgody.': 'We do not know this consent.',
  'Z funkcji AI mogą korzystać tylko osoby pełnoletnie.': 'Only adults may use AI features.',
  'Potwierdź wysłanie treści do dostawcy AI.': 'Confirm sending the content to the AI provider.',
  'Ustawienia AI zmieniły się. Potwierdź wysłanie ponownie.': 'The AI settings have changed. Confirm sending again.',
  'Najpierw wyraź zgodę na funkcje AI.': 'Give your consent to AI features first.',
  'Ten dostawca AI nie jest jeszcze skonfigurowany.': 'This AI provider is not configured yet.',
  'Miesięczny limit kosztów AI został wykorzystany.': 'The monthly AI cost limit has been used up.',
  'Wykorzystano limit pytań do asystenta.': 'The limit of questions to the assistant has been used up.',
  'Aktywne zapisy, zajęcia z najbliższych 14 dni i obecności z ostatnich 30 dni w grupach, które widzisz.':
    'Active enrollments, classes in the next 14 days and attendance in the last 30 days, in the groups you can see.',
  'Są osoby na listach oczekujących. Sprawdź, czy można otworzyć kolejną grupę.':
    'There are people on waiting lists. Check whether another group can be opened.',
  'Porozmawiaj z rodzinami uczestników, którzy ostatnio opuszczali zajęcia.':
    'Talk to the families of participants who have recently missed classes.',
  'W najbliższych dwóch tygodniach nie ma zajęć. Uzupełnij kalendarz.':
    'There are no classes in the next two weeks. Fill in the calendar.',
  'Wybierz decyzję.': 'Choose a decision.',
  'To zapytanie jest już rozliczone.': 'This request has already been settled.',
  'Ta propozycja nie czeka już na decyzję.': 'This suggestion is no longer awaiting a decision.',
  'Wiadomość do rodziców': 'Message to parents',
  'Ten alias ma niedozwoloną postać.': 'The format of this alias is not allowed.',
  'Masz już skrót z takim aliasem.': 'You already have a shortcut with this alias.',
};

/**
 * No entry here has a numbered slot, so each value can be shown as it stands. The periods of 14
 * and 30 days, and the "two weeks" in the calendar hint, are part of the wording on both sides: a
 * different period needs a new key as well as a new value, or the text will state the old one.
 * Refusals that call for different actions keep separate texts, for example giving consent first,
 * confirming the sending, and confirming it again after the settings changed. Merging them would
 * hide from the reader which step is due.
 */
export default texts;
