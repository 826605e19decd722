/** Registration, members and invitations, personal data and its protection. */
const texts = {
  'Odebrać dostęp osobie ': 'Revoke access for ',
  'Przestanie być opiekunem swoich dzieci w tej organizacji, a każde z nich będzie potrzebować innego opiekuna.':
    'This person will no longer be the guardian of their children here, and each child will need another guardian.',
  'Przejrzyj potem jej zajęcia, zadania, wiadomości, zaplanowane ogłoszenia i profil w Kadrze.':
    "Then check this person's classes, tasks, messages, scheduled announcements and staff profile.",
  'Sprawdź też dane kontaktowe na karcie dziecka.': "Also check the contact details on the child's card.",
  'Upewnij się, że to opiekun: będzie mógł odebrać dziecko. Każde dziecko wymaga osobnego zaproszenia.':
    'Make sure this is a guardian: they will be able to collect the child. Each child needs an invitation of its own.',
  'Ta osoba zobaczy tylko panel kadry. Zaproś ją na inny adres.':
    'This person will only see the staff workspace. Invite them at another address.',
  'Dostęp: ': 'Access: ',
  'Zapisz rolę': 'Save role',
  'Rola w organizacji': 'Role in the organization',
  'Zmiana wyloguje tę osobę z bieżących sesji, aby nowe uprawnienia obowiązywały od razu.':
    'The change logs this person out of their current sessions, so that the new permissions apply at once.',
  'Dezaktywacja odbiera dostęp do tej organizacji. Historia działań, rozliczeń i obecności pozostaje.':
    'Deactivation revokes access to this organization. The history of actions, billing and attendance stays.',
  'Odbierz dostęp': 'Revoke access',
  'Zaproszenie do organizacji': 'Invitation to the organization',
  'Utwórz zaproszenie': 'Create invitation',
  'E-mail osoby zapraszanej': "Invitee's email",
  Rola: 'Role',
  'Powiązany uczestnik (tylko opiekun)': 'Linked participant (guardians only)',
  'Bez powiązania opiekun nie zobaczy swojego dziecka. Jeśli nie ma go na liście, najpierw dodaj uczestnika.':
    'Without a link the guardian does not see their child. If the child is not on the list, add the participant first.',
  'Link jest prywatny i ważny 48 godzin. Przekaż go wyłącznie właściwej osobie.':
    'The link is private and valid for 48 hours. Give it only to the right person.',
  'Prywatny link zaproszenia': 'Private invitation link',
  'Kopiuj link': 'Copy link',
  'Dołącz do swojej społeczności.': 'Join your community.',
  'Przyjmij zaproszenie do Orvano i wybierz bezpieczny dostęp.':
    'Accept your invitation to Orvano and choose secure access.',
  'Ten link jest niepełny. Otwórz cały link z zaproszenia.':
    'This link is incomplete. Open the whole link from your invitation.',
  'Hasło dla nowego konta': 'Password for the new account',
  'Potwierdź hasło już istniejącego konta': 'Confirm the password of your existing account',
  'Użyj aplikacji 2FA': 'Use the 2FA app',
  'Przyjmij zaproszenie': 'Accept invitation',
  'To zaproszenie wygasło albo przyjęła je wcześniejsza próba. Spróbuj się zalogować hasłem, które w niej podano. Jeśli nie dostaniesz się do organizacji, poproś o nowe zaproszenie.':
    'This invitation has expired, or your earlier try accepted it. Try to log in with the password you entered then. If you cannot get into the organization, ask for a new invitation.',
  'Udała się wcześniejsza próba: zaloguj się hasłem, które w niej podano. Jeśli konto istniało już przed nią, zarejestruj organizację z innym adresem e-mail.':
    'Your earlier try succeeded: log in with the password you entered then. If the account existed before it, register the organization with another email address.',
  'Zaproszenie jest już przyjęte? ': 'Invitation already accepted? ',
  'Zapisano zmiany': 'Changes saved',
  'Zarządzaj dostępem': 'Manage access',
  'Zaproś osobę': 'Invite a person',
  'Dostępy przypisane wyłącznie do bieżącej organizacji.': 'Access assigned to the current organization only.',
  'Osoby z dostępem': 'People with access',
  Platforma: 'Platform',
  'Rodzic / opiekun': 'Parent / guardian',
  'Administrator organizacji': 'Organization administrator',
  'CAŁE KONTO': 'WHOLE ACCOUNT',
  'Usunięcie konta zaplanowane': 'Account deletion scheduled',
  'Usuń konto': 'Delete account',
  'Wczytujemy stan konta…': 'Loading the account status…',
  'Najpierw rozwiąż sprawy wskazane powyżej.': 'First resolve the matters shown above.',
  'Potwierdzisz hasłem w następnym kroku.': 'You will confirm with your password in the next step.',
  'Usuń konto…': 'Delete account…',
  'Odśwież panel': 'Refresh workspace',
  'Usunięcie dotyczy całego konta Orvano we wszystkich organizacjach, do których należysz.':
    'Deletion covers your whole Orvano account in every organization you belong to.',
  'Twoje organizacje: {0}': 'Your organizations: {0}',
  'Przez {0} dni konto działa normalnie i możesz anulować usunięcie.':
    'For {0} days the account works normally and you can cancel the deletion.',
  'Potem usuwamy dane logowania, profil, urządzenia, powiadomienia i powiązania z organizacjami.':
    'Then we delete your login details, profile, devices, notifications and links to organizations.',
  'Faktury, płatności i historia obecności pozostają w organizacjach bez Twojego imienia i e-maila — tego wymagają przepisy.':
    'Invoices, payments and attendance history stay with the organizations without your name and email — the law requires it.',
  'Dane dzieci prowadzi organizacja. O ich usunięcie poproś administratora organizacji.':
    "Children's data is kept by the organization. Ask its administrator to delete it.",
  'Usunięcie {0}': 'Deletion on {0}',
  'Pozostało dni: {0}. Do tego czasu konto działa normalnie, a usunięcie możesz anulować jednym przyciskiem.':
    'Days left: {0}. Until then the account works normally, and you can cancel the deletion with one button.',
  'Okres karencji minął. Usunięcie zostanie wykonane wkrótce, chyba że je anulujesz.':
    'The grace period is over. The deletion will be carried out soon unless you cancel it.',
  'Usunięcie czeka, aż przekażesz własność organizacji albo złożysz wniosek o jej zamknięcie.':
    'The deletion waits until you transfer ownership of the organization or request its closure.',
  'Konto przykładowe: automatyczne usunięcie jest wstrzymane, aby zachować stały dostęp.':
    'Sample account: automatic deletion is on hold so that access stays available.',
  'Anuluj usunięcie konta': 'Cancel account deletion',
  'Zaplanuj usunięcie konta': 'Schedule account deletion',
  'Konto zostanie usunięte {0}. Do tego dnia możesz anulować usunięcie w sekcji „Moje konto”.':
    'The account will be deleted on {0}. Until that day you can cancel the deletion under My account.',
  'Rozumiem, że po {0} dniach konto zostanie trwale usunięte i nie będzie można go przywrócić.':
    'I understand that after {0} days the account will be permanently deleted and cannot be restored.',
  'Konto operatora platformy usuwa się w procedurze platformy. Napisz na {0}.':
    "A platform operator's account is deleted through the platform's procedure. Write to {0}.",
  'Własność organizacji': 'Organization ownership',
  'Jesteś jedynym właścicielem organizacji „{0}”. Przekaż własność innemu administratorowi albo zamknij organizację.':
    'You are the only owner of the organization “{0}”. Transfer ownership to another administrator or close the organization.',
  'W tej organizacji nie ma innego administratora. Dodaj go w sekcji „Dostępy i zaproszenia” albo złóż wniosek o zamknięcie organizacji.':
    "This organization has no other administrator. Add one under Access and invitations or request the organization's closure.",
  'Aby przekazać własność albo zamknąć organizację, przełącz organizację na „{0}” w karcie konta.':
    'To transfer ownership or close the organization, switch to “{0}” on the account card.',
  'Nowy właściciel': 'New owner',
  'Przekaż własność': 'Transfer ownership',
  'Zamknij organizację': 'Close organization',
  'Wniosek o zamknięcie trafi do operatora platformy, który zaplanuje usunięcie danych osobowych organizacji „{0}”. Faktury, płatności i dokumenty księgowe pozostają przez okres wymagany przepisami. Po złożeniu wniosku możesz zaplanować usunięcie konta.':
    'The closure request goes to the platform operator, who will schedule the deletion of the personal data of the organization “{0}”. Invoices, payments and accounting documents stay for the period required by law. Once the request is submitted, you can schedule the deletion of your account.',
  'Rozumiem, że organizacja „{0}” zostanie zgłoszona do zamknięcia.':
    'I understand that the organization “{0}” will be submitted for closure.',
  'Zgłoś zamknięcie organizacji': 'Request organization closure',
  'Wysłać administratorowi tej organizacji prośbę o usunięcie Twoich danych?':
    "Send this organization's administrator a request to delete your data?",
  'TWOJE DANE · RODO': 'YOUR DATA · GDPR',
  'Prawa dotyczące Twoich danych': 'Your data rights',
  'Pobierz kopię swoich danych z tej organizacji (konto, dzieci, zapisy, obecności, płatności, wiadomości). Możesz też poprosić tę organizację o usunięcie danych albo usunąć całe konto Orvano poniżej.':
    'Download a copy of your data from this organization (account, children, enrollment, attendance, payments, messages). You can also ask this organization to delete your data, or delete your whole Orvano account below.',
  'Pobierz moje dane': 'Download my data',
  'Poproś organizację o usunięcie danych': 'Ask the organization to delete my data',
  'Kod 2FA lub kod odzyskiwania': '2FA code or recovery code',
  '6 cyfr z aplikacji uwierzytelniającej albo niewykorzystany kod odzyskiwania.':
    '6 digits from your authenticator app, or an unused recovery code.',
  'Sekcja dla właściciela i administratora': 'A section for the owner and administrators',
  'Ochroną danych zarządza właściciel lub administrator organizacji.':
    "Data protection is managed by the organization's owner or administrator.",
  'Anonimizacja uczestników, konta w trakcie usuwania i zasady przechowywania danych.':
    'Participant anonymization, accounts being deleted and data retention rules.',
  'Konta w trakcie usuwania': 'Accounts being deleted',
  'Wczytujemy wnioski…': 'Loading requests…',
  'Anonimizacja uczestników': 'Participant anonymization',
  'Zanonimizowani: {0}': 'Anonymized: {0}',
  'Filtr uczestników': 'Participant filter',
  Zarchiwizowani: 'Archived',
  Aktywni: 'Active',
  'Szukaj uczestnika': 'Search for a participant',
  'Imię lub nazwisko': 'First or last name',
  'Wczytujemy uczestników…': 'Loading participants…',
  'Co obejmuje anonimizacja uczestnika': 'What anonymizing a participant covers',
  Usuwamy: 'We delete',
  'Imię i nazwisko, e-mail, telefon i notatki (data urodzenia zostaje zredukowana do roku).':
    'Name, email, phone and notes (the date of birth is reduced to the year).',
  'Powiązania z opiekunami, osoby upoważnione do odbioru, aktywne kody odbioru i imiona w dzienniku odbiorów.':
    'Links to guardians, people authorized to collect, active collection codes and names in the collection log.',
  'Notatki z obecności, powody nieobecności, opisy postępów i wcześniejsze wersje rekordu.':
    'Attendance notes, reasons for absence, progress descriptions and earlier versions of the record.',
  Zostaje: 'What stays',
  'Faktury, płatności i dokumenty fiskalne — wymagane przepisami o rachunkowości i podatkach.':
    'Invoices, payments and fiscal documents — required by accounting and tax law.',
  'Statusy obecności i zapisy jako anonimowe statystyki.':
    'Attendance statuses and enrollment as anonymous statistics.',
  'Dziennik zdarzeń z informacją, kto i kiedy wykonał anonimizację.':
    'The audit log, with who carried out the anonymization and when.',
  'Operacji nie można cofnąć. Najpierw zakończ aktywne zapisy, listę oczekujących i rezerwacje uczestnika.':
    "This cannot be undone. First end the participant's active enrollment, waiting list entries and bookings.",
  'Nikt z członków organizacji nie zaplanował usunięcia konta.':
    'No member of the organization has scheduled an account deletion.',
  'usunięcie {0}': 'deletion on {0}',
  Wstrzymane: 'On hold',
  'Po usunięciu konta osoba znika z listy członków, a jej faktury i historia obecności pozostają. Otrzymasz powiadomienie, jeśli trzeba przypisać prowadzącego lub opiekuna.':
    'Once the account is deleted, the person leaves the member list, while their invoices and attendance history stay. You will be notified if an instructor or guardian has to be assigned.',
  'Dane osobowe i kontaktowe': 'Personal and contact details',
  'Powiązania z opiekunami': 'Links to guardians',
  'Osoby upoważnione do odbioru': 'People authorized to collect',
  'Imiona w dzienniku odbiorów': 'Names in the collection log',
  'Notatki z obecności': 'Attendance notes',
  'Powody nieobecności': 'Reasons for absence',
  'Wcześniejsze wersje rekordu': 'Earlier versions of the record',
  'Teksty przelewów bankowych (płatnik, tytuł, notatka)': 'Bank transfer texts (payer, title, note)',
  Faktury: 'Invoices',
  'Wpłaty i zwroty': 'Payments and refunds',
  'Wpisy obecności': 'Attendance entries',
  'Zapisy do grup': 'Group enrollment',
  'Rocznik {0}': 'Born in {0}',
  'Anonimizacja danych uczestnika': 'Participant data anonymization',
  'Sprawdzamy powiązane dane…': 'Checking related data…',
  'Anonimizuj dane': 'Anonymize data',
  'Zostanie usunięte': 'Will be deleted',
  'Pozostanie bez danych osobowych': 'Will stay without personal data',
  'Uczestnik ma nieopłacone należności. Faktury pozostaną, ale nie będzie już danych kontaktowych do rozliczenia.':
    'The participant has unpaid charges. The invoices will stay, but there will be no contact details left to settle them.',
  'Powód (opcjonalnie, do dziennika)': 'Reason (optional, for the log)',
  'Twoje hasło': 'Your password',
  'Rozumiem, że anonimizacji nie można cofnąć.': 'I understand that anonymization cannot be undone.',
  Brak: 'None',
  'Brak uczestników w tym widoku': 'No participants in this view',
  'Zmień wyszukiwaną frazę lub filtr.': 'Change the search phrase or the filter.',
  'Zarchiwizowani uczestnicy pojawią się tutaj, gdy zakończą udział w zajęciach.':
    'Archived participants will appear here once they stop attending classes.',
  'Uczestnik zanonimizowany': 'Anonymized participant',
  Zanonimizowany: 'Anonymized',
  'Anonimizuj: {0}': 'Anonymize: {0}',
  Anonimizuj: 'Anonymize',
  'Pokazujemy {0} z {1}. Zawęź wyszukiwanie.': 'Showing {0} of {1}. Narrow your search.',
  'zanonimizowano {0}': 'anonymized on {0}',
  zarchiwizowany: 'archived',
  aktywny: 'active',
  'Organizacja utworzona': 'Organization created',
  'Zaloguj się adresem ': 'Log in with ',
  'Włącz logowanie dwuskładnikowe dla bezpieczeństwa organizacji.':
    'Turn on two-factor authentication to keep the organization safe.',
  'Zrób miejsce': 'Make room',
  'na rozwój.': 'to grow.',
  'ZAŁÓŻ ORGANIZACJĘ': 'CREATE AN ORGANIZATION',
  'Rejestracja organizacji': 'Organization registration',
  'Masz już konto? ': 'Already have an account? ',
  'Zaznacz wymagane zgody i oświadczenia': 'Select the required consents and declarations',
  Wstecz: 'Back',
  'Tworzymy organizację…': 'Creating the organization…',
  'Utwórz organizację': 'Create organization',
  Dalej: 'Next',
  'Etapy rejestracji': 'Registration steps',
  Ukończono: 'Completed',
  'Dane organizacji': 'Organization data',
  'Nazwa organizacji': 'Organization name',
  'NIP (opcjonalnie)': 'NIP (optional)',
  'np. 5260250274': 'e.g. 5260250274',
  'Sprawdzam…': 'Checking…',
  'Pobierz dane z wykazu VAT': 'Fetch from the VAT register',
  'Dane pobrane z wykazu podatników VAT. Sprawdź je przed zapisem.':
    'Details fetched from the VAT taxpayer register. Check them before saving.',
  'NIP sprawdzamy lokalnie. Pobranie danych korzysta z publicznego wykazu podatników VAT Ministerstwa Finansów.':
    "We check the NIP locally. Fetching the details uses the Ministry of Finance's public VAT taxpayer register.",
  Branża: 'Industry',
  'Ilu aktywnych uczestników planujesz? ': 'How many active participants do you expect? ',
  'ponad 1000': 'over 1000',
  'Siedziba i pierwsza placówka': 'Registered office and first branch',
  'Nazwa pierwszej placówki (opcjonalnie)': 'Name of the first branch (optional)',
  'np. Siedziba główna': 'e.g. Head office',
  'Telefon kontaktowy (opcjonalnie)': 'Contact phone (optional)',
  'Kolejne placówki, sale i kadrę dodasz po zalogowaniu.':
    'You can add more branches, rooms and staff after logging in.',
  'Konto właściciela': "Owner's account",
  'Powtórz hasło': 'Repeat password',
  'Po pierwszym logowaniu włączysz logowanie dwuskładnikowe — jest wymagane dla administracji.':
    'After your first login you will turn on two-factor authentication — it is required for administration.',
  Zgody: 'Consents',
  'Wczytuję…': 'Loading…',
  'Podaj nazwę organizacji': "Enter the organization's name",
  'NIP ma nieprawidłową sumę kontrolną': 'The NIP has an invalid checksum',
  'REGON: 9 lub 14 cyfr': 'REGON: 9 or 14 digits',
  'Kod pocztowy w formacie 00-000': 'Postal code in the format 00-000',
  'Podaj imię i nazwisko': 'Enter your full name',
  'Podaj poprawny e-mail': 'Enter a valid email',
  'Hasło musi mieć co najmniej 12 znaków': 'The password must have at least 12 characters',
};

/**
 * Some entries are pieces of a longer line: 'Odebrać dostęp osobie ', 'Zaloguj się adresem ' and
 * 'Masz już konto? ' end with a space, and so do their values, because whatever follows would
 * otherwise touch the last word. Trimming the key also breaks the match. Capitals matter as well:
 * 'Usunięcie {0}' and 'usunięcie {0}' are two keys, giving "Deletion on" and "deletion on".
 * English adds "on", so {0} there has to be a date, whereas in 'Przez {0} dni' it is a number of
 * days: 14 gives "For 14 days the account works normally". The password minimum of 12 is fixed
 * text in both languages.
 */
export default texts;
