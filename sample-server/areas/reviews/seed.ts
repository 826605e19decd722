/*
 * Fills the platform's review list with 45 invented reviews, or 130 in the large sample. The
 * twenty rows are dealt out in turn: the first pass applies a row's story, such as a reply, a
 * hiding reason or a sample account, and later passes reuse just its role, rating, title and text.
 * Where no account is named, the author and organization follow from the place in the list.
 */
import type { UserRole } from '../../../src/core/session';
import type { Seeding } from '../../area';
import { daytimeAgo, iso } from '../../clock';
import { accountOf } from '../../seed/accounts';
import { seedId } from '../../seed/random';
import type { World } from '../../world';
import { authorOf, invented, reviewsOf, type StoredReview, signatureOf } from './state';

/**
 * What sets a row apart on its first use. Everything but reply and account is copied straight into
 * the stored review.
 */
interface Story
  extends Partial<
    Pick<StoredReview, 'hidden_reason' | 'edited_after_hide' | 'edited_after_reply' | 'test' | 'as_participant'>
  > {
  reply?: string;
  /** The sample account that wrote it. */
  account?: string;
}

type Row = [role: UserRole, rating: number, title: string, text: string, story?: Story];

/** The newest first. */
const rows: Row[] = [
  [
    'manager',
    5,
    'Grafik w jedno popołudnie',
    'Plan semestru dla czternastu grup ułożyliśmy w jedno popołudnie. Kolizje sal widać od razu, a rodzice dostają wiadomość o każdej zmianie.',
    { account: 'manager', reply: 'Dziękujemy! Udanego semestru dla całego zespołu.' },
  ],
  [
    'reception',
    3,
    '',
    'Przy ladzie działa sprawnie, ale płatności za rodzeństwo wolałabym przyjmować jednym kliknięciem.',
    {
      account: 'reception',
      hidden_reason: 'Opinia zawierała imiona dzieci. Usuń je, a przywrócimy publikację.',
      edited_after_hide: true,
    },
  ],
  [
    'parent',
    5,
    'Troje dzieci, jeden kalendarz',
    'Wreszcie wiem, kto, gdzie i o której ma zajęcia. Nieobecność zgłaszam z autobusu i od razu wybieram termin odrobienia.',
  ],
  [
    'instructor',
    4,
    'Obecność w minutę',
    'Listę sprawdzam w hali bez zasięgu, a telefon wysyła ją później sam. Przydałby się większy wybór gotowych rozgrzewek.',
    { reply: 'Dziękujemy za podpowiedź. Rozgrzewki znajdziesz też w planerze treningu.', edited_after_reply: true },
  ],
  [
    'owner',
    5,
    'Koniec z arkuszami',
    'Przez osiem lat prowadziliśmy szkołę w trzech arkuszach i zeszycie na recepcji. Przeniesienie uczestników zajęło nam jeden wieczór, a pierwsze naliczenie opłat poszło bez poprawek. Najbardziej cenię dopasowanie przelewów z wyciągu: to, co zabierało mi dwie soboty w miesiącu, trwa teraz kwadrans. Prowadzący polubili aplikację szybciej, niż się spodziewałam, a rodzice przestali dzwonić z pytaniem, czy zajęcia się odbędą.',
  ],
  ['owner', 4, 'Opinia na próbę', 'Sprawdzam na koncie przykładowym, jak wygląda dodawanie opinii.', { test: true }],
  [
    'parent',
    4,
    '',
    'Chodzę na ceramikę dla dorosłych. Karnet i wolne terminy mam zawsze pod ręką.',
    { as_participant: true },
  ],
  [
    'owner',
    2,
    'Trudny początek',
    'Ustawienie cenników i zniżek zajęło nam dużo więcej czasu, niż zakładaliśmy.',
    { reply: 'Przykro nam. Napisz do nas przez centrum pomocy, a przejdziemy przez cenniki razem.' },
  ],
  [
    'parent',
    1,
    'Zajęcia znów odwołane',
    'Trzeci raz w tym miesiącu klub odwołał trening. Tak się nie robi.',
    { hidden_reason: 'Opinia dotyczy organizatora zajęć, a nie Orvano.' },
  ],
  [
    'instructor',
    5,
    'Konspekty pod ręką',
    'Plan zajęć składam z gotowych ćwiczeń i prowadzę go etap po etapie z telefonu.',
  ],
  ['parent', 5, '', 'Opłata za zajęcia to dwa dotknięcia. Przypomnienie przychodzi w samą porę.'],
  [
    'owner',
    5,
    'Zastępstwa bez telefonów',
    'Gdy ktoś zachoruje, od razu widzę, kto jest wolny. Rodzice dowiadują się sami.',
  ],
  ['parent', 3, 'Dużo powiadomień', 'Aplikacja jest czytelna, ale na początku dostawałam za dużo powiadomień.'],
  [
    'owner',
    4,
    'Raporty, które czytam',
    'Widzę, które grupy się zapełniają, a które trzeba połączyć. Chciałbym więcej wykresów.',
  ],
  ['parent', 5, 'Spokojny odbiór', 'Babcia odbiera wnuczkę z kodem, a ja od razu o tym wiem.'],
  ['instructor', 5, '', 'Wiadomości od rodziców mam w jednym miejscu i nie podaję już prywatnego numeru.'],
  ['owner', 5, 'Obóz bez segregatora', 'Zapisy, zaliczki i zgody na trzy turnusy zebraliśmy bez jednej kartki.'],
  ['parent', 4, 'Widać postępy', 'Lubię zaglądać do celów syna. Dobrze wiedzieć, nad czym teraz pracuje.'],
  ['owner', 5, '', 'Lista rezerwowa sama proponuje wolne miejsca. Grupy są pełne od września.'],
  ['instructor', 4, 'Jasne rozliczenie', 'Na koniec miesiąca widzę wszystkie swoje godziny i nie muszę ich liczyć.'],
];

/**
 * Nine names against eight initials give 72 different pairs before one repeats. Nine shares no
 * factor with the twenty rows, so a repeated text comes back under another name: the third row is
 * by Ewa W. at place 2 and by Zofia D. at place 22.
 */
const firstNames = ['Anna', 'Marek', 'Ewa', 'Paweł', 'Zofia', 'Tomasz', 'Aleksandra', 'Michał', 'Julia'];
/**
 * Four divides twenty, so a repeated text without an account keeps its organization: places 3 and
 * 23 both take the last one. Another number of rows can break that pairing.
 */
const organizations = [
  'Szkoła Tańca Obrót',
  'Pływalnia Fala',
  'Pracownia Kleks',
  'Akademia Młodego Konstruktora i Wynalazcy',
];

export function seedReviews(world: World, { now, isLarge }: Seeding) {
  const reviews = Array.from({ length: isLarge ? 130 : 45 }, (_, place): StoredReview => {
    const [role, rating, title, text, story] = rows[place % rows.length] as Row;
    // The older ones repeat the texts, without their stories.
    const { account: signInName, reply, ...marks } = (place < rows.length && story) || {};
    // A review tied to an account takes its user id, name and organization from there. The others
    // get a user id seeded from their place.
    const account = signInName ? accountOf(world, signInName) : undefined;
    const tenant = account?.tenant_name ?? (organizations[place % organizations.length] as string);
    // Each place lies seven days and one hour further back than the one before, which keeps the
    // list newest first. Place 3 asks for (4 + 21) * 24 + 3 = 603 hours ago, its reply for 579 and
    // its edit for 555. A count of 4 or more would bring the newest review's dates up to now or
    // beyond.
    const daysAfter = (count: number) => iso(daytimeAgo(now, (4 + place * 7 - count) * 24 + place));
    // Besides parents and test reviews, places 1, 4, 7 and so on hide their organization, so that
    // the list shows both kinds. The tenant keeps its name either way; just the organization field
    // is left empty.
    const showsOrganization = role !== 'parent' && !marks.test && place % 3 !== 1;
    // The default for as_participant comes before the marks so that a story can override it. The
    // fields after them win over the story, and the hiding reason alone decides whether the status
    // is hidden.
    return {
      as_participant: false,
      ...marks,
      id: seedId('review', place),
      user_id: account?.id ?? seedId('reviewer', place),
      version: 1,
      moderation_version: 1,
      rating,
      title,
      text,
      author: authorOf(account?.name ?? `${firstNames[place % firstNames.length]} ${'KNWLSBDM'[place % 8]}`),
      role_label: signatureOf(role, marks.as_participant),
      tenant: { name: tenant },
      show_organization: showsOrganization,
      organization: showsOrganization ? invented(tenant) : '',
      status: marks.hidden_reason ? 'hidden' : 'published',
      reply: reply ? { text: reply, created_at: daysAfter(1), updated_at: daysAfter(1) } : null,
      created_at: daysAfter(0),
      updated_at: daysAfter(marks.edited_after_hide || marks.edited_after_reply ? 2 : 0),
    };
  });
  // The batch is built newest first, the order reviewsOf is kept in, so it needs no sorting.
  reviewsOf(world).push(...reviews);
}
