/*
 * Holds the office's ready-made packs: documents, message templates and checklists, written as
 * tables of words. Small makers turn each row into an item, giving every kind its own preview
 * shape, and the packs at the end group those items under titles and search words. A row may have
 * Polish words only; its item then has no English version and readers fall back to the Polish one.
 * Item ids here carry no pack prefix, and imports are remembered by item id alone, so an id must
 * be unique across all the packs, not just within its own.
 */
import type { Content, Item, Pack } from './pack';

/**
 * The meaning of the last two places depends on the maker. The second is a summary for documents
 * and checklists but the subject line for messages. The third is the full text of a document, the
 * middle part of a message, or a checklist's steps in a single string.
 */
type Words = [title: string, second: string, body: string];

/**
 * Lists each placeholder once, braces included, in order of first appearance: the Polish rules
 * give {nazwa_organizacji}, {adres} and {dzien_platnosci}. Names may use only the letters a to z
 * in lower case and underscores; a capital, a digit or a letter such as ń would keep a placeholder
 * off the list without any error. A text with none makes match return null, which Set accepts as
 * empty, so the result is an empty list.
 */
const placeholders = (text: string) => [...new Set(text.match(/\{[a-z_]+\}/g))];

/** Makes items of one kind from their Polish words and, where there are any, their English ones. */
const itemsOf =
  (write: (words: Words, isEnglish: boolean) => Content) =>
  (id: string, pl: Words, en?: Words): Item => ({ id, pl: write(pl, false), en: en && write(en, true) });

/**
 * Only the body is searched, so a placeholder in a title or summary would not be listed. The names
 * stay Polish in the English text too, which gives both versions of a document the same list.
 * Importing copies the body as it stands, with its placeholders unfilled; the list itself serves
 * the preview and is not stored with the record.
 */
const document = itemsOf(([title, summary, body]) => ({
  kind: 'document',
  title,
  summary,
  preview: { placeholders: placeholders(body), body },
}));

/**
 * Steps are separated by a semicolon and a space, so a step cannot contain that pair itself, and a
 * separator left at the end would add an empty step. The monthly list, for example, splits into
 * five steps. The second word serves twice: as the summary in the library and as the description
 * that the imported task keeps. The steps get their ids and unticked state only on import.
 */
const checklist = itemsOf(([title, summary, steps]) => ({
  kind: 'checklist',
  title,
  summary,
  preview: { description: summary, items: steps.split('; ') },
}));

/**
 * Takes the category first, so that a row in the table needs just an id and its words. The summary
 * is the bare text, without the greeting and signature, which keeps it short in a list.
 */
const message = (category: string) =>
  itemsOf(([title, subject, text], isEnglish) => {
    // The Polish greeting ends in a comma and the sentence runs on, so Polish texts start with a
    // small letter, while the English ones open like a new sentence. The organization's name is
    // added as a signature, so it belongs in no row and shows up among the variables of every
    // message. For the welcome message they are {nazwa_zajec} from the subject, then {data},
    // {godzina}, {sala} and {nazwa_organizacji}.
    const body = `${isEnglish ? 'Hello' : 'Dzień dobry'},\n\n${text}\n\n{nazwa_organizacji}`;
    return {
      kind: 'message_template',
      title,
      summary: text,
      preview: { category, subject, body, variables: placeholders(subject + body) },
    };
  });

/**
 * The category goes into the preview and from there into the imported template. It is not part of
 * the item's id, so two rows may not share an id even if their categories differ.
 */
const general = message('general');
/**
 * For messages about a change to a class, such as a substitute, a return after a break or a
 * different place.
 */
const schedule = message('schedule');
/**
 * For messages about money: an overdue payment, an offer of instalments and thanks for a payment.
 */
const payments = message('payments');

// biome-ignore format: a table, one language to a line
const documents = [
  document('rules',
    ['Regulamin uczestnictwa w zajęciach', 'Zapisy, opłaty, nieobecności i rezygnacja.', '§ 1. Organizator\nZajęcia prowadzi {nazwa_organizacji}, {adres}.\n\n§ 2. Zapisy\nO przyjęciu decyduje kolejność zgłoszeń. Gdy grupa jest pełna, uczestnik trafia na listę rezerwową.\n\n§ 3. Opłaty\nOpłatę wnosi się z góry, do {dzien_platnosci}. dnia miesiąca.\n\n§ 4. Nieobecności\nZajęcia, na których nieobecność zgłoszono dzień wcześniej, można odrobić w ciągu 30 dni.\n\n§ 5. Bezpieczeństwo\nOrganizator sprawuje opiekę od początku do końca zajęć. Dziecko odbiera opiekun lub osoba upoważniona.\n\n§ 6. Rezygnacja\nRezygnacja działa z końcem miesiąca, w którym ją złożono.'],
    ['Terms of taking part in classes', 'Enrollment, fees, absences and leaving.', '1. Organizer\nClasses are run by {nazwa_organizacji}, {adres}.\n\n2. Enrollment\nPlaces are given in order of application. When a group is full, the participant joins the waiting list.\n\n3. Fees\nFees are paid in advance, by day {dzien_platnosci} of the month.\n\n4. Absences\nA class missed with a day’s notice can be made up within 30 days.\n\n5. Safety\nThe organizer supervises from the start of the class to its end. A child is collected by a guardian or an authorized person.\n\n6. Leaving\nNotice takes effect at the end of the month in which it is given.']),
  document('image',
    ['Zgoda na publikację zdjęć i nagrań', 'Dobrowolna zgoda, którą można w każdej chwili wycofać.', 'Zgadzam się, aby {nazwa_organizacji} nieodpłatnie publikowała zdjęcia i nagrania z zajęć z udziałem mojego dziecka na stronie {adres_strony}.\n\nZgoda jest dobrowolna i nie wpływa na udział w zajęciach. Mogę ją wycofać, pisząc na {email}.'],
    ['Consent to publishing photos and videos', 'Voluntary, and can be withdrawn at any time.', 'I agree that {nazwa_organizacji} may publish, free of charge, photos and videos of my child in class at {adres_strony}.\n\nThis consent is voluntary and does not affect taking part. I can withdraw it by writing to {email}.']),
  document('way-home',
    ['Zgoda na samodzielny powrót do domu', 'Dla dzieci, które wracają z zajęć bez opiekuna.', 'Zgadzam się, aby moje dziecko samodzielnie wracało z zajęć, które prowadzi {nazwa_organizacji}, jeśli kończą się przed godziną {godzina}.\n\nDziecko zna drogę i mój numer telefonu. Odpowiadam za nie od chwili wyjścia z placówki.'],
    ['Consent to going home alone', 'For children who leave class without a guardian.', 'I agree that my child may go home alone from classes run by {nazwa_organizacji} that end before {godzina}.\n\nMy child knows the way and my phone number. I am responsible for them from the moment they leave the venue.']),
  document('health',
    ['Oświadczenie o braku przeciwwskazań', 'Składane przed pierwszymi zajęciami ruchowymi.', 'Oświadczam, że nie znam przeciwwskazań zdrowotnych do udziału mojego dziecka w zajęciach {nazwa_zajec}.\n\nO alergiach, przyjmowanych lekach i każdej zmianie stanu zdrowia powiadomię prowadzącego przed zajęciami.']),
];

// biome-ignore format: a table, one language to a line
const messages = [
  general('welcome',
    ['Witamy w grupie', 'Witamy na zajęciach {nazwa_zajec}', 'cieszymy się, że do nas dołączacie! Pierwsze spotkanie: {data}, godz. {godzina}, {sala}.'],
    ['Welcome to the group', 'Welcome to {nazwa_zajec}', 'We are glad you are joining us! The first class is on {data} at {godzina}, {sala}.']),
  general('trial',
    ['Po zajęciach próbnych', 'Jak wrażenia po zajęciach?', 'dziękujemy za wspólne zajęcia {nazwa_zajec}. Miejsce w grupie czeka przez trzy dni: wystarczy odpisać.'],
    ['After a trial class', 'How was the class?', 'Thank you for coming to {nazwa_zajec}. We will hold the place for three days: just reply.']),
  general('show',
    ['Zaproszenie na pokaz', 'Pokaz grupy {nazwa_zajec}', 'zapraszamy całe rodziny na pokaz: {data}, godz. {godzina}, {adres}. Prosimy zabrać: {co_zabrac}.'],
    ['Invitation to a show', '{nazwa_zajec}: our show', 'Whole families are welcome at our show on {data} at {godzina}, {adres}. Please bring: {co_zabrac}.']),
  general('missed',
    ['Dawno się nie widzieliśmy', 'Czy wszystko w porządku?', 'od kilku tygodni nie widzimy się na zajęciach {nazwa_zajec}. Jeśli termin przestał pasować, chętnie poszukamy innego.']),
  schedule('substitute',
    ['Zastępstwo na zajęciach', 'Zastępstwo: {nazwa_zajec}', 'zajęcia ({data}, godz. {godzina}) poprowadzi {imie_prowadzacego}. Miejsce i pora się nie zmieniają.'],
    ['A substitute instructor', 'Substitute: {nazwa_zajec}', 'The class on {data} at {godzina} will be led by {imie_prowadzacego}. The place and time stay the same.']),
  schedule('break',
    ['Powrót po przerwie', 'Wracamy: {nazwa_zajec}', 'po przerwie widzimy się {data} o godz. {godzina}, {sala}. Do zobaczenia!'],
    ['Back after the break', 'We are back: {nazwa_zajec}', 'After the break we meet on {data} at {godzina}, {sala}. See you there!']),
  schedule('outdoors',
    ['Zajęcia w plenerze', '{nazwa_zajec} w plenerze', 'zajęcia ({data}, godz. {godzina}) odbędą się na świeżym powietrzu: {nowe_miejsce}. Prosimy o strój na pogodę i wodę.']),
  payments('overdue',
    ['Płatność po terminie', 'Zaległa płatność: {imie_uczestnika}', 'termin płatności {kwota} minął {termin}. Prosimy o przelew na konto {numer_konta}, tytułem {tytul_przelewu}.'],
    ['Overdue payment', 'Overdue payment: {imie_uczestnika}', '{kwota} was due on {termin}. Please transfer it to {numer_konta} with the title {tytul_przelewu}.']),
  payments('instalments',
    ['Propozycja rat', 'Możemy rozłożyć płatność', 'jeśli wpłata {kwota} naraz jest kłopotem, rozłożymy ją na raty. Prosimy o wiadomość do {termin}.'],
    ['An offer of instalments', 'We can split the payment', 'If paying {kwota} at once is difficult, we will split it. Please write to us by {termin}.']),
  payments('thanks',
    ['Podziękowanie za wpłatę', 'Wpłata dotarła', 'dziękujemy za wpłatę za zajęcia ({imie_uczestnika}). Wszystko jest rozliczone.'],
    ['Thanks for a payment', 'Your payment has arrived', 'Thank you for paying for the classes of {imie_uczestnika}. Everything is settled.']),
];

// biome-ignore format: a table, one language to a line
const season = [
  checklist('season',
    ['Otwarcie sezonu', 'Na cztery tygodnie przed pierwszymi zajęciami.', 'Potwierdź sale i godziny; Zbierz dyspozycyjność kadry; Ustal cennik i zniżki; Wpisz dni wolne; Opublikuj grupy; Zaproś rodziny z poprzedniego sezonu'],
    ['Opening the season', 'Four weeks before the first class.', 'Confirm rooms and times; Collect staff availability; Set prices and discounts; Enter the days off; Publish the groups; Invite last season’s families']),
  checklist('instructor',
    ['Wdrożenie prowadzącego', 'Zanim nowa osoba zostanie sama z grupą.', 'Podpisz umowę; Sprawdź kwalifikacje i wymagane zaświadczenia; Omów standardy ochrony dzieci; Zaproś do aplikacji; Pokaż apteczkę i wyjścia ewakuacyjne; Zaplanuj wspólne zajęcia'],
    ['Onboarding an instructor', 'Before a new person is alone with a group.', 'Sign the contract; Check qualifications and required certificates; Go through the child protection standards; Invite them to the app; Show the first-aid kit and the exits; Plan a class together']),
  checklist('month',
    ['Zamknięcie miesiąca', 'W ostatnim dniu roboczym.', 'Uzupełnij obecności; Wczytaj wyciąg bankowy; Przypomnij o zaległościach; Rozlicz prowadzących; Nalicz opłaty za kolejny miesiąc'],
    ['Closing the month', 'On the last working day.', 'Complete attendance; Import the bank statement; Send overdue reminders; Settle with instructors; Bill the next month']),
];

// biome-ignore format: a table, one language to a line
const trips = [
  document('trip-consent',
    ['Zgoda na udział w wyjeździe', 'Na zawody, wycieczkę lub obóz.', 'Zgadzam się na udział mojego dziecka w wyjeździe do {miejsce} w dniach {termin}, który organizuje {nazwa_organizacji}.\n\nZnam program i regulamin. W nagłym wypadku proszę o wezwanie pomocy i natychmiastowy telefon do mnie.']),
  checklist('trip',
    ['Przed wyjazdem', 'Na tydzień przed zbiórką.', 'Zbierz zgody i karty uczestników; Potwierdź ubezpieczenie; Potwierdź transport i nocleg; Przekaż kuchni listę diet; Spakuj apteczkę; Wyślij rodzinom plan i telefony opiekunów']),
];

/**
 * These come before the disciplines in the library, in this order. The roots are extra search
 * words here and play no part in recommending, since packs of the organization group are
 * recommended to everybody. A pack may mix kinds, as the one for trips does with a document and a
 * checklist. Items without English still count towards the total: messages have 10 items with 8 in
 * both languages, while trips have 2 with none.
 */
export const organizationPacks: Pack[] = [
  {
    id: 'documents',
    group: 'organization',
    icon: 'FileSignature',
    title: { pl: 'Regulaminy i zgody', en: 'Terms and consents' },
    discipline: { pl: 'Dokumenty', en: 'Documents' },
    description: {
      pl: 'To, co rodzina akceptuje przed pierwszymi zajęciami, napisane prostym językiem.',
      en: 'What a family accepts before the first class, in plain words.',
    },
    roots: ['zgoda', 'regulamin', 'wizerunek', 'oświadczenie'],
    items: documents,
  },
  {
    id: 'messages',
    group: 'organization',
    icon: 'MessageSquareText',
    title: { pl: 'Wiadomości do rodzin', en: 'Messages to families' },
    discipline: { pl: 'Komunikacja', en: 'Communication' },
    description: {
      pl: 'Powitanie, zmiany w zajęciach i uprzejme słowa o pieniądzach.',
      en: 'A welcome, changes to classes and polite words about money.',
    },
    roots: ['płatność', 'przypomnienie', 'zastępstwo', 'payment'],
    items: messages,
  },
  {
    id: 'season',
    group: 'organization',
    icon: 'ClipboardCheck',
    title: { pl: 'Sezon krok po kroku', en: 'The season step by step' },
    discipline: { pl: 'Praca biura', en: 'Office work' },
    description: {
      pl: 'Listy, dzięki którym nic nie umknie na starcie sezonu ani na koniec miesiąca.',
      en: 'Lists that let nothing slip at the start of the season or the end of the month.',
    },
    roots: ['zadania', 'kadra', 'rozliczenia'],
    items: season,
  },
  {
    id: 'trips',
    group: 'organization',
    icon: 'Bus',
    title: { pl: 'Wyjazdy i zawody', en: 'Trips and competitions' },
    discipline: { pl: 'Poza placówką', en: 'Away from the venue' },
    description: {
      pl: 'Zgoda opiekuna i wszystko, co trzeba sprawdzić przed zbiórką.',
      en: 'The guardian’s consent and everything to check before setting off.',
    },
    roots: ['obóz', 'wycieczka'],
    items: trips,
  },
];
