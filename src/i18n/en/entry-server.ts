/** What the server says about registration, members and personal data. */
const texts = {
  'Języki obce': 'Foreign languages',
  'Obozy i półkolonie': 'Camps and day camps',
  Inne: 'Other',
  'Wybierz rolę z listy.': 'Choose a role from the list.',
  'Nie można zmienić dostępu właściciela, operatora ani własnego.':
    "You cannot change the owner's, the operator's or your own access.",
  'Ta osoba ma już dostęp do organizacji.': 'This person already has access to the organization.',
  'Masz już dostęp do tej organizacji. Inną rolę może nadać Ci jej administrator.':
    'You already have access to this organization. Its administrator can give you another role.',
  'Zaproszenie zostało utworzone.': 'The invitation has been created.',
  'Rola została zmieniona. Ta osoba zaloguje się ponownie.':
    'The role has been changed. This person will need to log in again.',
  'Dostęp został odebrany.': 'Access has been revoked.',
  'To konto nie ma już dostępu do żadnej organizacji.': 'This account no longer has access to any organization.',
  'Nie znaleźliśmy tego NIP w wykazie podatników VAT. Wpisz dane ręcznie.':
    'We did not find this NIP in the VAT taxpayer register. Enter the details manually.',
  'Nazwa organizacji musi mieć co najmniej 3 znaki.': "The organization's name must have at least 3 characters.",
  'Wybierz branżę z listy.': 'Choose an industry from the list.',
  'Konto z tym adresem już istnieje. Zaloguj się albo podaj inny e-mail.':
    'An account with this address already exists. Log in or enter another email.',
  'Twoja organizacja jest gotowa. Zostały dwa kroki.': 'Your organization is ready. Two steps remain.',
  'Prośba o usunięcie danych': 'Data deletion request',
  'Prośba trafiła do administratorów organizacji.': "Your request has reached the organization's administrators.",
  'Potwierdź, że rozumiesz skutki tej operacji.': 'Confirm that you understand the effects of this action.',
  'Najpierw przekaż własność organizacji albo złóż wniosek o jej zamknięcie.':
    'First transfer ownership of the organization or request its closure.',
  'Usunięcie konta zostało zaplanowane.': 'The account deletion has been scheduled.',
  'Usunięcie konta zostało anulowane.': 'The account deletion has been cancelled.',
  'Własność została przekazana. Masz teraz rolę administratora.':
    'Ownership has been transferred. You are now an administrator.',
  'Wniosek o zamknięcie organizacji trafił do operatora platformy.':
    'The closure request has reached the platform operator.',
  'Dane tego uczestnika zostały już zanonimizowane.': "This participant's data has already been anonymized.",
  'Uczestnik ma aktywne zapisy. Najpierw je zakończ.': 'The participant has active enrollments. End them first.',
  'Uczestnik ma nadchodzące rezerwacje. Najpierw je anuluj.':
    'The participant has upcoming bookings. Cancel them first.',
  'Dane uczestnika zostały zanonimizowane.': "The participant's data has been anonymized.",
  'Zaproszenie wysłano e-mailem.': 'Invitation sent by email.',
};

/**
 * These are whole messages with no placeholders, so a name or number cannot be filled in without
 * adding a {0} to both the key and the value. The minimum of 3 characters and the "two steps" that
 * remain are therefore fixed wording, to be edited in both languages if the rule changes. NIP is
 * kept as it is in English, since it is the name of the Polish tax number and the user has to
 * recognize it on their own documents. Scheduling and cancelling an account deletion differ by one
 * word in Polish, so take care to pair each key with its own outcome.
 */
export default texts;
