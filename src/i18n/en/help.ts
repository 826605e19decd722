/** The help centre, the family questions and the quick answers. */
const texts = {
  'Instrukcje krok po kroku, odpowiedzi organizatora i kontakt, gdy czegoś nie wiesz.':
    "Step-by-step guides, the organizer's answers and a contact for when you are not sure.",
  'Instrukcje dla zespołu, pytania rodziców do włączenia i zgłoszenia w jednym miejscu.':
    "Guides for the team, parents' questions to turn on and support requests in one place.",
  'Instrukcje krok po kroku i zgłoszenia do obsługi w jednym miejscu.':
    'Step-by-step guides and support requests in one place.',
  'Pytania i odpowiedzi': 'Questions and answers',
  'Pytania rodziców': "Parents' questions",
  Artykuły: 'Articles',
  Wsparcie: 'Support',
  'Zgłoś problem': 'Report a problem',
  'Sekcje centrum pomocy': 'Help center sections',
  'Zgłoszenia do obsługi': 'Support requests',
  'Kontakt z obsługą': 'Contact support',
  'Nie znalazłeś odpowiedzi?': "Didn't find an answer?",
  'Napisz do organizatora albo zgłoś problem z aplikacją. Odpowiedź otrzymasz w aplikacji.':
    'Message the organizer or report a problem with the app. You will get a reply in the app.',
  'Zgłoś problem — odpowiedź i historię sprawy znajdziesz w zakładce Wsparcie.':
    'Report a problem — you will find the reply and the case history on the Support tab.',
  'Gotowe odpowiedzi': 'Ready answers',
  'Wstawiono odpowiedź: {0}': 'Answer inserted: {0}',
  'Szukaj gotowej odpowiedzi': 'Search ready answers',
  'Zamknij gotowe odpowiedzi': 'Close ready answers',
  'Źródło odpowiedzi': 'Answer source',
  'Odpowiedzi zespołu': 'Team answers',
  'FAQ organizacji': 'Organization FAQ',
  'Tematy odpowiedzi': 'Answer topics',
  'Nie udało się wczytać gotowych odpowiedzi.': 'Could not load ready answers.',
  'Przed wysłaniem przeczytaj tekst i dopasuj go do sytuacji.':
    'Before sending, read the text and adapt it to the situation.',
  'Brak pasujących odpowiedzi. Zmień wyszukiwane słowo lub temat.':
    'No matching answers. Change the search word or the topic.',
  'Wstaw odpowiedź: {0}': 'Insert answer: {0}',
  Wstaw: 'Insert',
  Tak: 'Yes',
  'Czy ten artykuł był pomocny?': 'Was this article helpful?',
  'Dziękujemy za opinię!': 'Thanks for your feedback!',
  'Dziękujemy. Opisz problem w zgłoszeniu — pomożemy i poprawimy instrukcję.':
    'Thank you. Describe the problem in a support request — we will help and improve the guide.',
  'Wszystkie artykuły': 'All articles',
  'Wczytywanie artykułu…': 'Loading article…',
  'Powiązane artykuły': 'Related articles',
  'Ten artykuł jest niedostępny': 'This article is not available',
  'Artykuł nie dotyczy Twojej roli albo modułu, którego organizacja nie używa.':
    'The article does not apply to your role, or it covers a module that the organization does not use.',
  'Przejdź do listy artykułów': 'Go to the article list',
  'Zaktualizowano {0}': 'Updated {0}',
  'Wersja {0}': 'Version {0}',
  '{0} min czytania': '{0} min read',
  'Krok po kroku': 'Step by step',
  'Dobrze wiedzieć': 'Good to know',
  'Przejdź do sekcji panelu': 'Go to a workspace section',
  'Przejdź do': 'Go to',
  'W czym możemy pomóc?': 'How can we help?',
  'Wpisz pytanie lub słowo kluczowe — przeszukamy instrukcje i odpowiedzi organizatora.':
    "Type a question or a keyword — we will search the guides and the organizer's answers.",
  'Szukaj w pomocy': 'Search help',
  'Np. BLIK, nieobecność, kod QR': 'E.g. BLIK, absence, QR code',
  'Kategorie pomocy': 'Help categories',
  'Znalezione artykuły: {0}': 'Articles found: {0}',
  'Nie udało się wczytać pomocy.': 'Could not load help.',
  'Polecane dla Ciebie': 'Recommended for you',
  'Mojej roli': 'My role',
  Rodziców: 'Parents',
  Prowadzących: 'Instructors',
  'Pokaż pomoc dla': 'Show help for',
  'Widzisz pomoc tak, jak widzą ją rodzice. Możesz przesłać link do artykułu w wiadomości.':
    'You see help as parents see it. You can send a link to an article in a message.',
  'Widzisz pomoc tak, jak widzą ją prowadzący.': 'You see help as instructors see it.',
  'Brak artykułów w tej kategorii': 'No articles in this category',
  'Wybierz inną kategorię lub wyszukaj temat.': 'Choose another category or search for a topic.',
  'Oceny artykułów w organizacji': 'Article ratings in the organization',
  'Głosy „Nie” wskazują instrukcje, przy których rodzice lub zespół potrzebowali dodatkowej pomocy. Warto wtedy dodać własne pytanie do FAQ.':
    '“No” votes point to guides where parents or the team needed more help. Consider adding your own question to the FAQ.',
  'Nie udało się wczytać ocen.': 'Could not load ratings.',
  'Nikt jeszcze nie ocenił artykułów w tej wersji pomocy.':
    'Nobody has rated the articles in this version of help yet.',
  'Tak: {0}': 'Yes: {0}',
  'Nie: {0}': 'No: {0}',
  'Wyniki dla „{0}”': 'Results for “{0}”',
  'Nie znaleźliśmy wszystkich słów naraz — pokazujemy najbliższe wyniki.':
    'We did not find all the words together — these are the closest results.',
  'Nie znaleźliśmy artykułu': 'We did not find an article',
  'Spróbuj innego słowa albo opisz problem w zgłoszeniu — odpowiemy w aplikacji.':
    'Try another word or describe the problem in a support request — we will reply in the app.',
  'Odpowiedzi organizatora': "Organizer's answers",
  'Brak pasujących pytań': 'No matching questions',
  'Zmień wyszukiwane słowo lub temat.': 'Change the search word or the topic.',
  'Organizacja nie dodała jeszcze odpowiedzi': 'The organization has not added any answers yet',
  'Masz pytanie? Napisz do organizatora — chętnie pomoże.':
    'Have a question? Message the organizer — they will be glad to help.',
  'Gdy organizacja włączy pytania rodziców, pojawią się tutaj i w gotowych odpowiedziach.':
    "When the organization turns on parents' questions, they will appear here and in ready answers.",
  'Szukaj w pytaniach': 'Search questions',
  'Tematy pytań': 'Question topics',
  'Włączono pytania: {0}.': 'Questions turned on: {0}.',
  'Pytanie zostało zarchiwizowane.': 'Question archived.',
  'Filtr widoczności': 'Visibility filter',
  Włączone: 'On',
  'Wyłączone gotowe odpowiedzi w tym temacie: {0}': 'Ready answers turned off in this topic: {0}',
  'Włącz wszystkie w temacie': 'Turn on all in this topic',
  'Nie udało się zapisać zmian.': 'Could not save changes.',
  'Brak pytań w tym widoku': 'No questions in this view',
  'Zmień filtr, temat lub wyszukiwane słowo.': 'Change the filter, the topic or the search word.',
  'Archiwizować pytanie?': 'Archive this question?',
  'Pytanie „{0}” zniknie z aplikacji i strony organizacji. Historia zmian zostanie zachowana.':
    "The question “{0}” will disappear from the app and the organization's website. Its change history will be kept.",
  'Dodano pytanie.': 'Question added.',
  'Zapisano kopię odpowiedzi dla Twojej organizacji.': 'Copy of the answer saved for your organization.',
  'Zapisano zmiany.': 'Changes saved.',
  'Edytuj pytanie': 'Edit question',
  'Nowe pytanie': 'New question',
  Zapisz: 'Save',
  'Zapisanie zmian utworzy kopię tej odpowiedzi dla Twojej organizacji. Gotowy tekst pozostanie bez zmian.':
    'Saving changes will create a copy of this answer for your organization. The ready text stays unchanged.',
  Temat: 'Subject',
  'Pytanie (polski)': 'Question (Polish)',
  'Odpowiedź (polski)': 'Answer (Polish)',
  'Wersja angielska (opcjonalnie)': 'English version (optional)',
  'Rodzice korzystający z aplikacji po angielsku zobaczą tę wersję. Bez niej wyświetlimy tekst polski.':
    'Parents who use the app in English will see this version. Without it we show the Polish text.',
  'Pytanie (angielski)': 'Question (English)',
  'Odpowiedź (angielski)': 'Answer (English)',
  'Zmieniłeś tekst polski. Sprawdź, czy wersja angielska nadal do niego pasuje.':
    'You changed the Polish text. Check that the English version still matches it.',
  'Widoczne w aplikacji i w gotowych odpowiedziach': 'Visible in the app and in ready answers',
  'Na stronie organizacji (sekcja FAQ)': "On the organization's website (FAQ section)",
  'Na stronie organizacji pytania publikuje właściciel lub administrator.':
    "Questions are published on the organization's website by the owner or an administrator.",
  'Ktoś w międzyczasie zmienił to pytanie. Zamknij okno, odśwież listę i spróbuj ponownie.':
    'Someone changed this question in the meantime. Close the window, refresh the list and try again.',
  'Pytanie jest widoczne dla rodziców.': 'The question is visible to parents.',
  'Pytanie zostało ukryte.': 'Question hidden.',
  'Pytanie ukryto w aplikacji. Na stronie organizacji jest nadal.':
    "The question is hidden in the app. It is still on the organization's website.",
  'Pytanie pojawi się na stronie organizacji.': "The question will appear on the organization's website.",
  'Pytanie zdjęto ze strony organizacji.': "Question removed from the organization's website.",
  'Przywrócono gotowy tekst.': 'Ready text restored.',
  'Nowsza wersja gotowego tekstu': 'Newer ready text',
  'Widoczne w aplikacji': 'Visible in the app',
  'Na stronie organizacji': "On the organization's website",
  'Przywróć gotowy tekst': 'Restore ready text',
  'Pytanie jest na stronie organizacji — zmienia je właściciel lub administrator.':
    "This question is on the organization's website — the owner or an administrator changes it.",
  'Własne pytanie': 'Custom question',
  'Edytowana kopia': 'Edited copy',
  'Gotowa odpowiedź': 'Ready answer',
  'Pokaż całą odpowiedź': 'Show the whole answer',
  'Gotowe odpowiedzi są wyłączone, dopóki ich nie włączysz. Edycja tworzy kopię dla Twojej organizacji — gotowy tekst pozostaje bez zmian i możesz do niego wrócić.':
    'Ready answers are off until you turn them on. Editing creates a copy for your organization — the ready text stays unchanged and you can return to it.',
  'Dodaj pytanie': 'Add question',
  'Widoczne dla rodziców': 'Visible to parents',
  'z {0}': 'of {0}',
  'Własne i edytowane': 'Custom and edited',
  'Dla {0} edytowanych pytań dostępna jest nowsza wersja gotowego tekstu.':
    'A newer version of the ready text is available for edited questions ({0}).',
  'Dla {0} edytowanego pytania dostępna jest nowsza wersja gotowego tekstu.':
    'A newer version of the ready text is available for edited questions ({0}).',
  'Masz dostęp tylko do podglądu. Pytania zmienia osoba z uprawnieniem do strony organizacji.':
    "You have view-only access. Questions are changed by someone with permission for the organization's website.",
  'Edycja pytań wymaga dostępu do całej organizacji. Możesz je przeglądać.':
    'Editing questions requires access to the whole organization. You can browse them.',
  'Możesz włączać pytania w aplikacji. Na stronie organizacji pytania publikuje i zmienia właściciel lub administrator.':
    "You can turn questions on in the app. On the organization's website they are published and changed by the owner or an administrator.",
  'Nie udało się wczytać pytań.': 'Could not load questions.',
  'Najczęstsze pytania': 'Frequently asked questions',
};

/**
 * Two Polish keys about newer ready text share one English value on purpose. Polish changes the
 * noun with the number, as in "Dla 1 edytowanego pytania" but "Dla 5 edytowanych pytań", while the
 * English puts the number in brackets, "edited questions (5)", and so reads well for either.
 * Dropping one key as a duplicate would leave that Polish form without a translation. "Tak" and
 * "Tak: {0}" are likewise separate properties, one a bare answer and the other a count. Quotation
 * marks and long dashes inside a key are part of it: the Polish „{0}” must keep its own marks even
 * though the English value uses “{0}”.
 */
export default texts;
