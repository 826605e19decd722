/** What the sample people have written to each other. */

export interface Line {
  /** A sample account's sign-in name, or `guardian` for the other family of the story. */
  from: string;
  /** In a group: the private addressee. */
  to?: string;
  /** Days ago at a time of day, or minutes ago. */
  at: [daysAgo: number, time: string] | number;
  /**
   * May be left out when a line only carries files, as with the plan of the show; an empty text is
   * stored then. In stories with a `family`, `{child}` may stand here too, but only once in each
   * text, because the seeding replaces the first occurrence alone.
   */
  body?: string;
  /** Names of the product's photographs, of PDF documents, or of a file that was `removed`. */
  files?: string[];
  /**
   * True means that nobody in the audience has read the line; left out, everybody in it has. There
   * is no setting for single persons. In the story about the show the lines from 48 and 47 minutes
   * ago are unread for all members but the instructor who wrote them.
   */
  unread?: boolean;
}

/**
 * Each story becomes one conversation, and `between` decides its shape. Two names give a direct
 * conversation, in which each line reaches the other person. A group's name gives a group
 * conversation, in which a line without `to` reaches all members but its writer. Names of people
 * are looked up among the sample accounts, so each needs an account there; `guardian` is the
 * exception and is found through `family`.
 */
export interface Story {
  /**
   * Also the key from which the conversation's id is made and, together with a line's position,
   * the ids of its messages, so no two stories may share a subject. The key is the text as written
   * here, before `{child}` is replaced, and does not depend on the child's name.
   */
  subject: string;
  /** Two people, or the name of a group. */
  between: [string, string] | string;
  /** The group of the child whose guardian is `guardian`; `{child}` stands for that child's first name. */
  family?: string;
  /**
   * People for whom the conversation starts in the archive, each on their own. They need not be
   * named in `between`: the story about the invoice also lists the owner, who writes nothing in
   * it.
   */
  archivedBy?: string[];
  /**
   * To be written oldest first, since the seeding keeps this order and does not sort. The story
   * about Ignacy runs from nine days ago at 19:20 and 19:46 through eight days ago to 130 minutes
   * ago. Lines of a direct story that names `instructor` first are also repeated in the long
   * conversation of a large seeding, which takes over their sender and text alone.
   */
  lines: Line[];
}

// biome-ignore format: one message a line
export const stories: Story[] = [
  { subject: 'Pokaz półroczny: stroje i próba', between: 'Taniec współczesny', family: 'Taniec współczesny', lines: [
    { from: 'owner', at: [2, '18:12'], body: 'Dzień dobry, zbliża się pokaz półroczny. Próbę generalną zrobimy na ostatnich zajęciach przed występem, w Sali lustrzanej. Godzina bez zmian.' },
    { from: 'parent', to: 'owner', at: [2, '18:40'], body: 'Dziękujemy za informację. Czy na widownię mogą przyjść też dziadkowie Zuzi?' },
    { from: 'owner', to: 'parent', at: [1, '08:05'], body: 'Oczywiście, miejsc wystarczy dla wszystkich.' },
    { from: 'guardian', to: 'instructor', at: [1, '16:20'], body: 'Czy stroje trzeba kupić, czy zapewnia je klub?' },
    { from: 'owner', at: [1, '17:02'], body: 'Stroje zapewnia klub. Z domu potrzebne są tylko czarne legginsy.' },
    { from: 'instructor', at: 48, body: 'Kula do finału już wisi. Na próbę wchodzimy od strony szatni.', files: ['dance'], unread: true },
    { from: 'instructor', at: 47, files: ['Plan pokazu.pdf'], unread: true },
  ] },
  { subject: 'Ignacy, postępy na akrobatyce', between: ['instructor', 'parent'], lines: [
    { from: 'instructor', at: [9, '19:20'], body: 'Pani Agato, Ignacy pierwszy raz stanął dziś na rękach przy drabinkach. Był z siebie bardzo dumny!' },
    { from: 'parent', at: [9, '19:46'], body: 'Opowiadał o tym przez całą kolację. Czy może ćwiczyć w domu?' },
    { from: 'instructor', at: [8, '09:10'], body: 'Tak, ale tylko na materacu i przy dorosłym. Przesyłam krótką rozgrzewkę na nadgarstki.', files: ['Rozgrzewka w domu.pdf'] },
    { from: 'parent', at: 130, body: 'Ćwiczymy codziennie. Po najbliższych zajęciach odbierze go babcia, jest na liście osób upoważnionych.', unread: true },
  ] },
  { subject: 'Dopłata za zajęcia', between: ['kamil.rozanski', 'parent'], lines: [
    { from: 'kamil.rozanski', at: [4, '22:47'], body: 'Pilne! Mamy nowy numer konta. Dopłać 49 zł natychmiast przez http://orvano-platnosci.example/doplata albo podaj kod BLIK.' },
    { from: 'parent', at: [3, '07:15'], body: 'Panie Kamilu, czy to na pewno Pan? W aplikacji nie widzę takiej należności. Zadzwonię do recepcji.' },
  ] },
  { subject: 'Faktura dla pracodawcy', between: ['parent', 'reception'], archivedBy: ['parent', 'reception', 'owner'], lines: [
    { from: 'parent', at: [41, '10:02'], body: 'Dzień dobry, potrzebuję zaświadczenia o opłatach za zajęcia dzieci, do dofinansowania z pracy.', files: ['removed'] },
    { from: 'reception', at: [41, '12:30'], body: 'Dzień dobry, zaświadczenie w załączniku. Skan wniosku usunęliśmy, bo był na nim numer PESEL.', files: ['Zaświadczenie o opłatach.pdf'] },
    { from: 'parent', at: [41, '12:41'], body: 'Bardzo dziękuję!' },
  ] },
  { subject: 'Czepki i okulary', between: 'Pływanie, żółwiki', family: 'Pływanie, żółwiki', lines: [
    { from: 'grzegorz.luczak', at: [6, '17:35'], body: 'Zaczynamy nurkowanie po krążki. Proszę spakować dzieciom podpisany czepek i okularki.' },
    { from: 'grzegorz.luczak', at: [6, '17:37'], files: ['swimming'] },
  ] },
  { subject: 'Miejsce w grupie dla rodzeństwa', between: ['guardian', 'owner'], family: 'Robotyka, konstruktorzy', lines: [
    { from: 'guardian', at: 95, body: 'Dzień dobry, {child} uwielbia robotykę i teraz młodszy brat też chce chodzić. Czy jest szansa na miejsce od nowego semestru?', unread: true },
    { from: 'guardian', at: 93, body: 'Pasuje nam każdy dzień poza wtorkiem.', unread: true },
  ] },
  { subject: '{child}, nieobecność w przyszłym tygodniu', between: ['guardian', 'reception'], family: 'Ceramika', lines: [
    { from: 'guardian', at: [1, '13:58'], body: 'Dzień dobry, {child} ma wizytę u ortodonty i nie dotrze na ceramikę. Czy te zajęcia można odrobić?' },
    { from: 'reception', at: [1, '14:20'], body: 'Tak. Proszę zgłosić nieobecność w kalendarzu, a w zakładce Odrabianie pojawią się wolne terminy.' },
    { from: 'guardian', at: 25, body: 'Zgłoszone, dziękuję.', unread: true },
  ] },
  { subject: 'Zestawy na robotykę', between: ['iga.zmuda', 'owner'], lines: [
    { from: 'iga.zmuda', at: [5, '18:31'], body: 'W dwóch zestawach nie działają czujniki odległości. Czy możemy dokupić nowe przed zawodami?', files: ['robotics'] },
    { from: 'owner', at: [4, '09:14'], body: 'Zamówione, kurier powinien być w ciągu tygodnia.' },
  ] },
  { subject: 'Wystawa prac w holu', between: ['wojciech.kepa', 'manager'], lines: [
    { from: 'wojciech.kepa', at: [12, '20:45'], files: ['art', 'education'] },
    { from: 'wojciech.kepa', at: [12, '20:46'], body: 'Prace są już po wypale. Zmieszczą się na dwóch stołach przy recepcji.' },
    { from: 'manager', at: [11, '10:08'], body: 'Piękne! Stoły będą czekać.' },
  ] },
  { subject: 'Klucze do hali', between: ['admin', 'instructor'], lines: [
    { from: 'admin', at: [16, '11:24'], body: 'Wymieniliśmy zamek w magazynku z materacami. Nowy klucz czeka w recepcji.' },
    { from: 'instructor', at: [16, '15:50'], body: 'Odebrany, dziękuję.' },
  ] },
];
