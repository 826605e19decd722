/*
 * Builds a bilingual collection of children's day-camp activities, Polish text first and English
 * second, and exports it as one array. Loading the module runs every authoring call in that array
 * once, in order, with a phase, a slug and a content object. The content mixes prose with diagrams
 * made from notation calls, and small local helpers cover the shapes that recur or need matching
 * offsets. Diagram coordinates here stay between 0 and 100, with y growing downwards. Helpers
 * return element groups that go into a diagram without spreading, so nested arrays are normal
 * there.
 */
import {
  circleZone,
  coneAt,
  exerciseAuthoring,
  gear,
  itemAt,
  itemsAt,
  nothingNeeded,
  numberAt,
  numberedPlayersAt,
  numbersAt,
  optional,
  type Point,
  playerAt,
  pointArrow,
  rectZone,
  ringPoints,
  rowPoints,
  type Team,
  type Text,
  textAt,
} from '../notation';

/**
 * Binds both arguments once, so every activity below is authored with the same pair. The result is
 * called as drill(phase, slug, content), and the phases used are intro, warmup, practice,
 * application, game and reflection. This constant has to be initialised before the exported array,
 * because the array calls it while the module is still loading; moving it below the export would
 * throw a ReferenceError on import.
 */
const drill = exerciseAuthoring('polkolonie', 'field');

/**
 * Shared by the compass activity and the cipher hunt, so both equipment lists hold this same array
 * and a change in wording reaches both. The order matters: Polish at index 0, English at index 1,
 * as in the inline pairs below. Like the other constants here, it must stay above the exported
 * array, which reads it during module load.
 */
const pens: Text = ['długopisy', 'pens'];
/**
 * Used in the equipment lists of the timeline and the certificates. The timeline text depends on a
 * quantity that this entry does not carry: its setup gives each child 5 stickers, because step 1
 * picks 5 events and step 2 puts one sticker under each. Changing the number of events there means
 * changing the setup text, the steps and the five number marks in its diagram together.
 */
const stickers: Text = ['naklejki', 'stickers'];
/**
 * Listed right after the stickers in the same two activities, where children draw a face on a
 * sticker in one and write or draw on the back of a certificate in the other. The Text annotation
 * on these three constants makes the compiler check the pair here; without it the literal would be
 * inferred as a plain string[].
 */
const feltTips: Text = ['flamastry', 'felt-tip pens'];

/**
 * Takes the centre first, then radius and count, whereas ringPoints wants the count first:
 * numberedRing(50, 52, 24, 12) becomes ringPoints(12, 50, 52, 24). All four are plain numbers, so
 * the compiler cannot catch a swapped pair. The points are spread because numberedPlayersAt takes
 * them as separate arguments after the team. The callers below leave the team out and so get
 * 'neutral'. Where a caller also draws a circleZone round the ring, it repeats the same centre
 * with radius 30, leaving a gap of 6 outside a ring of 24 and 2 outside one of 28; move both
 * together.
 */
function numberedRing(x: number, y: number, radius: number, count: number, team: Team = 'neutral') {
  return numberedPlayersAt(team, ...ringPoints(count, x, y, radius));
}

/** Targets, each with its order mark above it. */
function checkpointsAt(...points: Point[]) {
  // Both calls receive the points in the same order, so the order of the arguments decides which
  // mark belongs to which target; callers must list points in visiting order, matching their route
  // arrows and step texts. Subtracting 8 moves a mark up because y grows downwards: a target at
  // [74, 22] gets its mark at [74, 14]. A point with y below 8 would put its mark at a negative y;
  // the smallest y passed here is 22. The Point annotation keeps each mapped result typed as a
  // coordinate pair, and map builds new pairs, leaving the caller's points unchanged.
  return [itemsAt('target', ...points), numbersAt(...points.map(([x, y]): Point => [x, y - 8]))];
}

/** A tarp that hangs from between two trees; the point is its top left corner. */
function shelterAt(x: number, y: number) {
  // The tarp is 24 wide and 14 high, and the poles stand 2 outside each side on its top edge,
  // which is why the right one is at x + 26, that is 24 + 2. For shelterAt(12, 24) the tarp spans
  // x 12 to 36 and y 24 to 38, with poles at x 10 and 38. If the width changes, the 26 must change
  // with it, and so must the rope items in the den diagram, which are placed by hand at the middle
  // of a top edge: 12 + 12 = 24 and 64 + 12 = 76.
  return [rectZone(x, y, 24, 14), itemsAt('pole', [x - 2, y], [x + 26, y])];
}

/** One team's column and its slalom along the line y. */
function slalomTrack(team: Team, y: number) {
  // The arrow's four bends reuse the cone x values 28, 44, 60 and 76 and swing 9 above and below
  // the line in turn, so it passes each cone on the opposite side from the last; move a cone and
  // its bend must move too. For y = 30 the path is [18, 30], [28, 21], [44, 39], [60, 21], [76,
  // 39], [87, 30]. Players run from 15 back to 5, so the first listed stands nearest the cones as
  // the chain's head. A track fills y - 9 to y + 9: rows at 30 and 70 leave 22 free between them,
  // and rows 18 apart would touch.
  return [
    itemsAt('cone', ...rowPoints([28, 44, 60, 76], [y])),
    numberedPlayersAt(team, ...rowPoints([15, 10, 5], [y])),
    pointArrow('move', [18, y], [28, y - 9], [44, y + 9], [60, y - 9], [76, y + 9], [87, y]),
  ];
}

/**
 * Several facts are stated twice and must be edited together. Each minutes range is repeated in
 * the setup text of both languages; the festival's [40, 70] is the sum of 25–40 to prepare and
 * 15–30 for the show. Player labels in diagrams, such as O, S or x, are explained in the prose.
 * Frames restate all player positions: where one player of a numbered set becomes x, the others
 * are placed singly with their old numbers. Code that maps rowPoints by index relies on x varying
 * first, so in the knots diagram indexes 0 to 2 form the upper row, group A.
 */
export default [
  drill('intro', 'poranny-krag-powitalny', {
    numbers: { age: [6, 13], minutes: [8, 12], players: [8, 40], levels: 'bia', intensity: 1 },
    tags: 'kolo powitanie plan-dnia obecnosc',
    title: ['Poranny krąg', 'The morning circle'],
    summary: [
      'Dzieci witają się, odpowiadają przy sprawdzaniu obecności i oglądają plan dnia w obrazkach: stały początek uspokaja, bo każdy wie, co go dziś czeka.',
      'The children say hello, answer the register and see the day’s plan in pictures: a familiar start settles them, because everyone knows what lies ahead.',
    ],
    setup: [
      'Zbierz grupę w kręgu o średnicy 6–10 m, co dzień w tym samym miejscu. Opiekun (O) staje w środku, a tablica z planem tuż za kręgiem. Czas: 8–12 min.',
      'Gather the group in a circle 6–10 m across, in the same place every day. The leader (O) stands in the middle, with the plan board just outside the circle. Time: 8–12 min.',
    ],
    steps: [
      [
        'Czytaj imiona z listy. Wywołane dziecko mówi „jestem” i pokazuje swój gest na dzień dobry, a krąg go powtarza. Na koniec odliczcie i porównaj wynik z listą.',
        'Read the names from the register. Each child says “here” and makes a good-morning gesture, which the circle copies. Then count off and check the total against the register.',
      ],
      [
        'Podejdź do tablicy i przypnij po kolei 4–6 obrazków z planem dnia. Dzieci zgadują, co oznaczają; wskaż wyraźnie obiad i porę odbioru.',
        'Go to the board and pin up 4–6 pictures of the day’s plan in order. The children guess what each one means; point out lunch and home time clearly.',
      ],
      [
        'Dyżurny synoptyk patrzy w niebo i ogłasza pogodę. Ustalcie razem, co trzeba dziś mieć przy sobie: czapkę, bluzę czy kurtkę od deszczu.',
        'The day’s weather reporter looks at the sky and announces the weather. Decide together what to carry today: a sun hat, a jumper or a raincoat.',
      ],
      [
        'Podaj hasło dnia, na przykład „Nikt nie bawi się sam”. Powtórzcie je 3 razy: szeptem, zwykłym głosem i na całe gardło.',
        'Give the motto of the day, such as “Nobody plays alone”. Say it together 3 times: in a whisper, in a normal voice and at the top of your voices.',
      ],
    ],
    coaching: [
      [
        'Obracaj się powoli, żeby nikt nie oglądał przez cały czas twoich pleców.',
        'Keep turning slowly so that nobody looks at your back the whole time.',
      ],
      [
        'Zauważ, kto jest dziś cichszy niż zwykle, i zagadnij go później na osobności.',
        'Notice who is quieter than usual today and have a word with them later, away from the group.',
      ],
    ],
    easier: [
      [
        'Nieśmiałe dziecko tylko macha ręką, gdy usłyszy swoje imię.',
        'A shy child simply waves on hearing their name.',
      ],
    ],
    harder: [
      [
        'Dodaj próbę pamięci: zasłoń tablicę, a grupa odtwarza plan po kolei.',
        'Add a memory test: cover the board and have the group recite the plan in order.',
      ],
    ],
    mistakes: [
      [
        'Zaznaczanie obecności, gdy za dziecko odpowiada kolega.',
        'Marking a child present when a friend answers for them.',
      ],
      [
        'Długie ogłoszenia, przy których krąg się rozchodzi.',
        'Long announcements during which the circle drifts apart.',
      ],
    ],
    safety: [
      [
        'Każdą różnicę między listą a liczbą dzieci wyjaśnij od razu, zanim grupa ruszy z miejsca zbiórki.',
        'Clear up any difference between the register and the head count at once, before the group leaves the meeting place.',
      ],
    ],
    equipment: [
      ['lista obecności', 'register'],
      ['tablica na plan dnia', 'board for the day’s plan'],
      ['obrazki zajęć i pogody', 'activity and weather pictures'],
    ],
    diagram: [
      numberedRing(50, 52, 24, 12),
      playerAt(50, 52, 'coach', 'O'),
      itemAt('box', 50, 16),
      textAt(50, 8, 'Plan dnia', 'Today’s plan'),
      circleZone(50, 52, 30),
    ],
  }),

  drill('intro', 'strefa-bezpieczenstwa-i-kumple', {
    numbers: { age: [6, 13], minutes: [10, 15], players: [8, 40], levels: 'bia', intensity: 2 },
    tags: 'bezpieczenstwo kumple granice zbiorka',
    title: ['Nasz teren i mój kumpel', 'Our ground and my buddy'],
    summary: [
      'Grupa obchodzi granice terenu, dobiera się w pary i ćwiczy zbiórkę na gwizdek – od tej chwili każdy wie, dokąd wolno iść i na kogo ma uważać.',
      'The group walks the boundary, pairs up and practises gathering at the whistle – from now on everyone knows how far they may go and who to look out for.',
    ],
    setup: [
      'Wyznacz pachołkami teren około 40×30 m, widoczny w całości ze środka. Na środku postaw chorągiewkę: to miejsce zbiórki. Czas: 10–15 min.',
      'Use cones to mark an area of about 40×30 m, all of it visible from the middle. Stand a flag in the middle as the meeting point. Time: 10–15 min.',
    ],
    steps: [
      [
        'Obejdźcie razem teren od pachołka do pachołka. Przy każdym dzieci mówią, co leży już za granicą, a ty pokazujesz stamtąd toaletę, wodę i chorągiewkę.',
        'Walk the boundary together from cone to cone. At each one the children say what lies out of bounds, and you point out the toilet, the drinking water and the flag.',
      ],
      [
        'Połącz dzieci w pary kumpli i daj obojgu opaski z tym samym numerem; przy nieparzystej liczbie utwórz trójkę. Każdy zapamiętuje imię i ubranie kumpla.',
        'Pair the children up as buddies and give both a wristband with the same number; with an odd number, make one trio. Everyone memorises their buddy’s name and clothes.',
      ],
      [
        'Pary rozchodzą się po terenie. Na 3 gwizdki biegną razem do chorągiewki, unoszą złączone ręce i odliczają numerami. Zróbcie 3 próby, celując w 30 sekund.',
        'The pairs spread out. At 3 whistles they run to the flag together, raise their joined hands and call out their numbers in order. Try it 3 times, aiming for 30 seconds.',
      ],
      [
        'W ostatniej próbie zatrzymaj jedno dziecko przy drugim opiekunie. Jego kumpel ma od razu zgłosić: „Nie ma mojej pary” i opisać, kogo brakuje.',
        'In the last try, keep one child back with another leader. Their buddy must report straight away, “My buddy is missing”, and describe who it is.',
      ],
    ],
    coaching: [
      [
        'Chwal pary, które przybiegły razem, a nie dziecko, które było pierwsze.',
        'Praise the pairs who arrive together rather than the child who gets there first.',
      ],
      [
        'Trzy gwizdki znaczą tylko zbiórkę. Nie używaj ich do niczego innego.',
        'Three whistles mean only one thing: gather. Never use them for anything else.',
      ],
    ],
    easier: [
      ['Zmniejsz teren o połowę, a kumple niech chodzą za rękę.', 'Halve the area and have buddies walk hand in hand.'],
    ],
    harder: [
      [
        'Dodaj niezapowiedzianą zbiórkę w środku innej zabawy, jeszcze tego samego dnia.',
        'Add a surprise gathering in the middle of another game later the same day.',
      ],
    ],
    mistakes: [
      ['Bieg na zbiórkę bez oglądania się na kumpla.', 'Running to the flag without checking on the buddy.'],
      ['Szukanie zaginionego kolegi na własną rękę.', 'Going off alone to look for a missing friend.'],
    ],
    safety: [
      [
        'Granica biegnie z dala od jezdni i wody; za pachołki wychodzimy tylko z opiekunem, a kumpel nie zastępuje liczenia dzieci.',
        'Keep the boundary well away from roads and water; children pass the cones only with a leader, and buddies never replace a head count.',
      ],
    ],
    equipment: [
      gear.cones,
      gear.whistle,
      ['chorągiewka zbiórki', 'meeting-point flag'],
      ['opaski z numerami par', 'wristbands with pair numbers'],
    ],
    diagram: [
      rectZone(10, 10, 80, 80),
      itemsAt('cone', ...rowPoints([10, 90], [10, 90])),
      itemAt('target', 50, 50),
      textAt(50, 41, 'Zbiórka', 'Meeting point'),
      rowPoints([20, 74], [26, 74]).map(([x, y], index) => [
        playerAt(x, y, 'A', `${index + 1}`),
        playerAt(x + 6, y, 'B', `${index + 1}`),
      ]),
      pointArrow('run', [28, 31], [46, 50]),
      pointArrow('run', [71, 71], [54, 53]),
    ],
  }),

  drill('intro', 'druzyny-flagi-i-okrzyki', {
    numbers: { age: [6, 13], minutes: [15, 25], players: [12, 40], levels: 'bia', intensity: 1 },
    tags: 'druzyny flaga okrzyk integracja',
    title: ['Nazwa, flaga i okrzyk', 'A name, a flag and a chant'],
    summary: [
      'Cztery drużyny złożone z młodszych i starszych wymyślają nazwę, rysują flagę i układają okrzyk; wspólna praca zbliża dzieci, które dopiero się poznały.',
      'Four teams of younger and older children invent a name, draw a flag and make up a chant; working together brings children who have only just met closer.',
    ],
    setup: [
      'Plac 20×20 m podziel na 4 stanowiska, każde z płótnem, kijkiem i pastelami. Opiekun (O) zostaje na środku i widzi wszystkie. Czas: 15–25 min.',
      'Divide a 20×20 m area into 4 stations, each with a cloth, a stick and pastels. The leader (O) stays in the middle, in sight of them all. Time: 15–25 min.',
    ],
    steps: [
      [
        'Ustaw dzieci od najmłodszego do najstarszego i każ odliczyć do czterech. Każdy idzie na stanowisko ze swoim numerem, a tam drużyna losuje kapitana (K) na dziś.',
        'Line the children up from youngest to oldest and count them off in fours. Each goes to the station with their number, where the team draws lots for today’s captain (K).',
      ],
      [
        'Kapitan pyta każdego o imię i o jeden pomysł na nazwę. Po 3 minutach głosujcie; przy remisie połączcie dwa pomysły w jeden.',
        'The captain asks everyone for their name and one idea for a team name. Vote after 3 minutes; if there is a tie, join two ideas into one.',
      ],
      [
        'Przez 8 minut rysujcie flagę: pośrodku znak drużyny, dookoła obrys dłoni każdego z was. Przyklejcie ją do kijka i ułóżcie okrzyk z 2 wersów.',
        'Spend 8 minutes on the flag: the team’s emblem in the middle and an outline of everyone’s hand round it. Tape it to the stick and make up a chant of 2 lines.',
      ],
      [
        'Wywołuj drużyny kolejno na środek. Pokazują flagę i wykonują okrzyk 2 razy, a pozostali witają je, skandując ich nazwę.',
        'Call the teams into the middle one at a time. They show their flag and perform the chant twice, and the others greet them by chanting their name.',
      ],
    ],
    coaching: [
      [
        'Niech najmłodsi podają pomysły pierwsi, zanim starsi zdecydują za nich.',
        'Have the youngest give their ideas first, before the older ones decide for them.',
      ],
      [
        'Dobry okrzyk dodaje sił swoim i nie wyśmiewa innych.',
        'A good chant cheers your own team on and mocks nobody.',
      ],
    ],
    easier: [
      [
        'Podaj początek okrzyku: „Raz, dwa, trzy, … to właśnie my!”.',
        'Give them a chant to complete: “One, two, three, … is the team to be!”',
      ],
    ],
    harder: [
      [
        'Dodaj do okrzyku układ ruchów, w którym każdy ma własny gest.',
        'Add a routine to the chant in which everyone has a move of their own.',
      ],
    ],
    mistakes: [
      [
        'Wybieranie składów przez kapitanów, aż ktoś zostaje ostatni.',
        'Letting captains pick teams until someone is left till last.',
      ],
      ['Rysowanie całej flagi przez jedno zdolne dziecko.', 'One talented child drawing the whole flag.'],
    ],
    safety: [
      [
        'Kijki mają tępe końce; flagę nosimy pionowo, nie biegamy z nią i nie machamy przy twarzach.',
        'Sticks must have blunt ends; flags are carried upright, never at a run and never waved near faces.',
      ],
    ],
    equipment: [
      ['kawałki jasnego płótna', 'pieces of plain cloth'],
      ['kijki do flag', 'flag sticks'],
      ['pastele olejne', 'oil pastels'],
      ['mocna taśma klejąca', 'strong sticky tape'],
    ],
    diagram: [
      rowPoints([6, 56], [6, 56]).map(([x, y], index) => [
        rectZone(x, y, 38, 38),
        textAt(x + 19, y + 8, `Drużyna ${index + 1}`, `Team ${index + 1}`),
        itemAt('pole', x + 14, y + 23),
        playerAt(x + 23, y + 23, x < 50 ? 'A' : 'B', 'K'),
      ]),
      playerAt(50, 50, 'coach', 'O'),
    ],
  }),

  drill('intro', 'slonce-woda-i-cien', {
    numbers: { age: [6, 13], minutes: [8, 12], players: [2, 40], levels: 'bia', intensity: 2 },
    tags: 'upal woda bezpieczenstwo slonce',
    familySafe: true,
    title: ['Słońce, woda i cień', 'Sun, water and shade'],
    summary: [
      'Krótka poranna zabawa w hasła uczy trzech nawyków na gorące dni: osłoń głowę i skórę, pij, zanim poczujesz pragnienie, i odpoczywaj w cieniu.',
      'A short morning game of calls teaches three habits for hot days: cover your head and skin, drink before you feel thirsty and rest in the shade.',
    ],
    setup: [
      'W cieniu ustaw stolik z podpisanymi butelkami. Około 10 m dalej, w słońcu, postaw pachołek. Grajcie rano, zanim zrobi się gorąco. Czas: 8–12 min.',
      'Put a table with named water bottles in the shade. Stand a cone in the sun about 10 m away. Play in the morning, before it gets hot. Time: 8–12 min.',
    ],
    steps: [
      [
        'Zacznijcie w cieniu. Każdy zakłada czapkę i smaruje własnym kremem nos, uszy, kark, ręce i nogi. Sąsiad pokazuje, które miejsce zostało pominięte.',
        'Start in the shade. Everyone puts on a hat and rubs their own sun cream on their nose, ears, neck, arms and legs. A neighbour points out any spot they have missed.',
      ],
      [
        'Na hasło „słońce” truchtajcie do pachołka i złapcie się za czapkę. Na „cień” wróćcie i usiądźcie, a na „woda” wypijcie przy stoliku 2 łyki z własnej butelki.',
        'On the call “sun”, jog to the cone and touch your hat. On “shade”, come back and sit down, and on “water”, take 2 sips from your own bottle at the table.',
      ],
      [
        'Podaj 8–10 haseł w zmiennej kolejności. Po każdym „woda” zaczekaj, aż wszyscy spokojnie przełkną i zakręcą butelki.',
        'Give 8–10 calls in a changing order. After every “water”, wait until everyone has swallowed calmly and closed their bottle.',
      ],
      [
        'Usiądźcie w cieniu i umówcie się: w upał pijemy co 20 minut, a ból głowy, zawroty lub mdłości od razu zgłaszamy dorosłemu. Każdy ćwiczy zdanie „Źle się czuję”.',
        'Sit in the shade and agree: in hot weather we drink every 20 minutes and tell an adult at once about a headache, dizziness or feeling sick. Everyone practises saying “I feel ill”.',
      ],
    ],
    coaching: [
      [
        'Noś czapkę i pij razem z dziećmi, bo naśladują to, co widzą.',
        'Wear a hat and drink with the children, because they copy what they see.',
      ],
      [
        'Zaglądaj do butelek: pełna w południe znaczy, że ktoś nie pije.',
        'Check the bottles: one that is still full at noon means someone is not drinking.',
      ],
    ],
    easier: [
      [
        'Zostaw dwa hasła, „słońce” i „cień”, a pijcie wspólnie na końcu.',
        'Use only two calls, “sun” and “shade”, and drink together at the end.',
      ],
    ],
    harder: [
      [
        'Zamiast haseł podawaj sytuacje: „piecze mnie kark”, „mam sucho w ustach”.',
        'Replace the calls with situations, such as “my neck is burning” or “my mouth is dry”.',
      ],
    ],
    mistakes: [
      ['Picie na wyścigi albo z cudzej butelki.', 'Racing to drink, or drinking from someone else’s bottle.'],
      ['Smarowanie się kremem tylko raz na cały dzień.', 'Putting on sun cream only once for the whole day.'],
    ],
    safety: [
      [
        'Od 30°C tylko cień, bez biegania; osłabione dziecko schłodź i daj mu pić, a gdy mdleje lub majaczy, nie dawaj pić, dzwoń pod 112 i chłodź je dalej.',
        'At 30°C or more, play only in the shade and without running; cool a weak but alert child and give them water, but if they faint or are confused, call 112, keep cooling them and give no drink.',
      ],
    ],
    equipment: [
      ['podpisane butelki z wodą', 'named water bottles'],
      ['czapki z daszkiem', 'sun hats'],
      ['krem z filtrem', 'sun cream'],
      ['pachołek', 'cone'],
    ],
    diagram: [
      rectZone(6, 24, 30, 52, 'blue'),
      textAt(21, 32, 'Cień i woda', 'Shade and water'),
      itemAt('box', 14, 52),
      itemAt('cone', 82, 54),
      textAt(82, 68, 'Słońce', 'Sun'),
      numberedPlayersAt('neutral', [72, 42], [80, 36], [28, 62], [22, 68]),
      pointArrow('run', [69, 42], [30, 44]),
      pointArrow('run', [31, 62], [78, 56]),
    ],
  }),

  drill('warmup', 'berek-kolorow', {
    numbers: { age: [6, 13], minutes: [6, 10], players: [4, 30], levels: 'bia', intensity: 3 },
    tags: 'berek kolory obserwacja bieg',
    familySafe: true,
    title: ['Berek kolorów', 'Colour tag'],
    summary: [
      'Przed berkiem chroni tylko dotknięcie wywołanego koloru, więc dzieci muszą słuchać, rozglądać się i szybko wybierać drogę, a przy tym dobrze się rozgrzewają.',
      'Only touching the colour that was called keeps a runner safe, so the children have to listen, look around and pick a route quickly, warming up as they go.',
    ],
    setup: [
      'W rogach pola 20×20 m postaw pachołki: czerwony, niebieski, żółty i zielony. Daj szarfy 2 berkom (B), a w małej grupie jednemu. Czas: 6–10 min.',
      'Put a red, a blue, a yellow and a green cone in the corners of a 20×20 m area. Give sashes to 2 taggers (B), or to just one in a small group. Time: 6–10 min.',
    ],
    steps: [
      [
        'Uciekający truchtają po całym polu, a berki czekają na środku. Zawołaj kolor, na przykład „Czerwony!”. Berki liczą głośno do trzech i ruszają w pogoń.',
        'The runners jog all over the area while the taggers wait in the middle. Call a colour, such as “Red!” The taggers count to three aloud and give chase.',
      ],
      [
        'Bezpieczny jest ten, kto dotyka pachołka w tym kolorze albo trzyma za rękę kogoś, kto już jest bezpieczny. Przy pachołku rośnie więc łańcuch.',
        'A runner is safe when touching the cone of that colour or holding the hand of someone who is already safe. A chain therefore grows out from the cone.',
      ],
      [
        'Kto zostanie klepnięty po drodze, przejmuje szarfę i goni przy następnym kolorze. Nikt nie odpada; po 10 sekundach wszyscy wracają do truchtu.',
        'Anyone tagged on the way takes over the sash and chases on the next colour. Nobody is out; after 10 seconds everyone goes back to jogging.',
      ],
      [
        'Wywołaj 8–10 kolorów, a w połowie zrób pół minuty marszu. Berka, który 3 razy z rzędu nikogo nie złapał, zastąp ochotnikiem.',
        'Call 8–10 colours, with half a minute of walking halfway through. If a tagger catches nobody 3 times running, let a volunteer take over.',
      ],
    ],
    coaching: [
      [
        'Wołaj kolor, od którego większość jest daleko, żeby każdy się przebiegł.',
        'Call a colour that most of them are far from, so that everyone gets a run.',
      ],
      [
        'Jeśli ktoś myli barwy, przy każdym haśle wskazuj ręką właściwy róg.',
        'If a child confuses colours, point to the right corner as you call.',
      ],
    ],
    easier: [
      [
        'Berki poruszają się tylko szybkim marszem i liczą do pięciu.',
        'The taggers may only walk fast, and they count to five.',
      ],
    ],
    harder: [
      [
        'Zamiast nazw kolorów wołaj skojarzenia: „cytryna”, „trawa”, „truskawka”, „niebo”.',
        'Call out things in place of the colour names: “lemon”, “grass”, “strawberry”, “sky”.',
      ],
    ],
    mistakes: [
      ['Bieg z głową odwróconą w stronę berka.', 'Running with the head turned towards the tagger.'],
      ['Czatowanie berka tuż przy pachołku.', 'A tagger lying in wait right by the cone.'],
    ],
    safety: [
      [
        'Gramy na suchej, równej trawie; berek lekko dotyka pleców lub ramienia, a przed pachołkiem zwalniamy i nie rzucamy się na niego.',
        'Play on dry, level grass; taggers touch the back or arm lightly, and runners slow down before the cone and never dive for it.',
      ],
    ],
    equipment: [
      ['pachołki w czterech kolorach', 'cones in four colours'],
      ['szarfy dla berków', 'sashes for the taggers'],
    ],
    diagram: [
      rectZone(15, 15, 70, 70),
      coneAt(19, 21, 'red'),
      coneAt(81, 21, 'blue'),
      coneAt(19, 79, 'yellow'),
      coneAt(81, 79, 'green'),
      playerAt(47, 50, 'A', 'B'),
      playerAt(54, 50, 'A', 'B'),
      numberedPlayersAt('B', [46, 26], [26, 56], [68, 32], [42, 72], [70, 66]),
      pointArrow('run', [43, 26], [23, 21]),
      pointArrow('run', [25, 52], [20, 26]),
      textAt(50, 8, '„Czerwony!”', '“Red!”'),
    ],
  }),

  drill('warmup', 'wiatr-wieje-na', {
    numbers: { age: [6, 13], minutes: [6, 10], players: [4, 30], levels: 'bia', intensity: 2 },
    tags: 'krag zamiana-miejsc poznawanie-sie ruch',
    familySafe: true,
    title: ['Wiatr wieje na…', 'The wind blows on…'],
    summary: [
      'Miejscami zamieniają się wszyscy, do których pasuje zdanie osoby ze środka: dzieci ruszają się, śmieją i odkrywają, ile mają ze sobą wspólnego.',
      'Everyone who fits the statement made from the middle swaps seats: the children move, laugh and discover how much they have in common.',
    ],
    setup: [
      'Ustaw krzesła w kręgu o średnicy 5–8 m, siedziskami do środka. Liczba krzeseł to liczba dzieci − 1. Wołający (C) staje pośrodku. Czas: 6–10 min.',
      'Set chairs in a circle 5–8 m across, facing inwards. The number of chairs is the number of children − 1. The caller (C) stands in the middle. Time: 6–10 min.',
    ],
    steps: [
      [
        'Wołający mówi: „Wiatr wieje na tych, którzy…” i kończy zdanie czymś, co dotyczy także jego, na przykład „lubią naleśniki” albo „jeżdżą na rowerze”.',
        'The caller says, “The wind blows on everyone who…” and ends with something that is true of them too, such as “likes pancakes” or “rides a bike”.',
      ],
      [
        'Kogo to dotyczy, ten wstaje i szybkim krokiem szuka innego krzesła. Nie wolno wrócić na swoje ani usiąść na sąsiednim, chyba że innego wolnego już nie ma.',
        'Everyone it applies to gets up and walks briskly to another chair. They may not go back to their own, or take the one next to it unless no other is free.',
      ],
      [
        'Wołający też zajmuje wolne miejsce. Kto zostanie bez krzesła, staje w środku, mówi swoje imię i podaje następne zdanie.',
        'The caller takes a free seat too. Whoever is left without a chair stands in the middle, says their name and makes the next statement.',
      ],
      [
        'Rozegrajcie 10–12 rund; na hasło „Huragan!” przesiadają się wszyscy. Na koniec zapytaj, czego nowego dzieci dowiedziały się o sobie nawzajem.',
        'Play 10–12 rounds; on the call “Hurricane!” everyone changes seats. To finish, ask what the children have found out about one another.',
      ],
    ],
    coaching: [
      [
        'Mówimy o tym, co lubimy i umiemy, nie o ciele, pieniądzach ani kłopotach w domu.',
        'Statements are about likes and skills, never about bodies, money or troubles at home.',
      ],
      [
        'Kto trafia do środka trzeci raz, oddaje głos komuś, kto jeszcze nie wołał.',
        'A child who lands in the middle a third time hands over to someone who has not called yet.',
      ],
    ],
    easier: [
      [
        'Pierwsze zdania podaje opiekun i dotyczą one kolorów ubrań.',
        'The leader makes the first statements, all about the colours of clothes.',
      ],
    ],
    harder: [
      [
        'Dodaj drugi warunek: „na tych, którzy lubią psy i umieją pływać”.',
        'Add a second condition: “on everyone who likes dogs and can swim”.',
      ],
    ],
    mistakes: [
      ['Siadanie z rozpędu i spychanie kolegi z krzesła.', 'Landing on a chair at speed and shoving someone off it.'],
      ['Zdania wymierzone w jedną osobę.', 'Statements aimed at one person.'],
    ],
    safety: [
      [
        'Krzesła stoją stabilnie na twardym, równym podłożu; nie biegamy, nie odsuwamy ich, a miejsce należy do tego, kto pierwszy go dotknął.',
        'Chairs stand firmly on hard, level ground; nobody runs or pulls a chair away, and a seat belongs to whoever touched it first.',
      ],
    ],
    equipment: [gear.chairs],
    diagram: [
      itemsAt('chair', ...ringPoints(10, 50, 50, 30)),
      playerAt(50, 50, 'A', 'C'),
      numberedPlayersAt('B', [33, 27], [67, 73]),
      pointArrow('move', [36, 29], [71, 33]),
      pointArrow('move', [64, 71], [29, 67]),
      textAt(50, 92, '„Wiatr wieje na…”', '“The wind blows on…”'),
    ],
  }),

  drill('warmup', 'zwierzece-marsze', {
    numbers: { age: [6, 12], minutes: [6, 10], players: [2, 30], levels: 'bia', intensity: 3 },
    tags: 'zwierzeta rozgrzewka sprawnosc opowiesc',
    familySafe: true,
    title: ['Zwierzęta idą do wodopoju', 'Off to the waterhole'],
    summary: [
      'Dzieci przechodzą przez polanę jako niedźwiedzie, żaby i bociany z opowieści opiekuna – rozgrzewają ręce, nogi i równowagę, nie licząc żadnych powtórzeń.',
      'The children cross a clearing as the bears, frogs and storks of the leader’s story – warming up arms, legs and balance without counting a single repetition.',
    ],
    setup: [
      'Wyznacz pachołkami start i metę odległe o 10 m, a między nimi 3 tory szerokie na 2 m. Rozdziel dzieci po równo między tory. Czas: 6–10 min.',
      'Mark a start and a finish 10 m apart with cones, with 3 lanes 2 m wide between them. Share the children evenly among the lanes. Time: 6–10 min.',
    ],
    steps: [
      [
        'Zacznij: „Las się budzi i wszystkim chce się pić”. Przeciągnijcie się, pokrążcie nadgarstkami i zróbcie 5 przysiadów. Pokaż obrazek zwierzęcia z każdego toru.',
        'Begin: “The forest is waking up and everyone is thirsty.” Stretch, circle your wrists and do 5 squats. Show the picture of each lane’s animal.',
      ],
      [
        'Torem 1 idzie niedźwiedź: na dłoniach i stopach, z biodrami w górze. Torem 2 skacze żaba: z przysiadu do przysiadu. Torem 3 kroczy bocian, wysoko unosząc kolana.',
        'The bear takes lane 1 on hands and feet, hips high. The frog takes lane 2, hopping from squat to squat. The stork stalks down lane 3, lifting its knees high.',
      ],
      [
        'Następne dziecko rusza, gdy poprzednie minie połowę drogi. Z mety wracajcie marszem poza pachołkami i stańcie na kolejnym torze, aż każdy przejdzie wszystkie trzy.',
        'The next child sets off when the one ahead is halfway. From the finish, walk back outside the cones and join the next lane, until everyone has done all three.',
      ],
      [
        'W drugiej rundzie opowiadaj dalej: na „Burza!” zwierzęta zastygają na 3 sekundy, a na „Myśliwy śpi!” poruszają się bez jednego szmeru.',
        'In the second round carry the story on: at “Storm!” the animals freeze for 3 seconds, and at “The hunter is asleep!” they move without a sound.',
      ],
    ],
    coaching: [
      [
        'Chwal najbardziej podobne zwierzę, a nie najszybsze.',
        'Praise the most lifelike animal rather than the fastest.',
      ],
      [
        'Żaba skacze krótko i ląduje cicho, z kolanami skierowanymi tam, gdzie palce stóp.',
        'A frog takes short hops and lands quietly, knees pointing the same way as its toes.',
      ],
    ],
    easier: [
      [
        'Skróć tory do 5 m i pozwól niedźwiedziom iść na kolanach.',
        'Shorten the lanes to 5 m and let the bears crawl on their knees.',
      ],
    ],
    harder: [
      [
        'Dodaj kraba: marsz bokiem na dłoniach i stopach, brzuchem do góry.',
        'Add a crab: walking sideways on hands and feet, tummy up.',
      ],
    ],
    mistakes: [
      ['Zamienianie przeprawy w wyścig.', 'Turning the crossing into a race.'],
      ['Wracanie środkiem toru, naprzeciw idących.', 'Walking back down a lane into those still crossing.'],
    ],
    safety: [
      [
        'Dzieci opierają dłonie o ziemię, więc sprawdź, czy w trawie nie ma szkła, kamieni ani os; kogo boli nadgarstek, ten idzie jak bocian.',
        'Hands go on the ground, so check the grass for glass, stones and wasps; a child with a sore wrist walks like the stork.',
      ],
    ],
    equipment: [gear.cones, ['obrazki zwierząt', 'animal pictures']],
    diagram: [
      itemsAt('cone', ...rowPoints([10, 90], [20, 86])),
      numberedPlayersAt('A', ...rowPoints([10], [34, 54, 74])),
      pointArrow('move', [14, 34], [89, 34]),
      pointArrow('jump', [14, 54], [89, 54]),
      pointArrow('move', [14, 74], [89, 74]),
      numbersAt(...rowPoints([50], [28, 47, 68])),
      textAt(50, 10, 'Start → wodopój', 'Start → waterhole'),
    ],
  }),

  drill('warmup', 'echo-rytmiczne', {
    numbers: { age: [6, 13], minutes: [5, 8], players: [2, 40], levels: 'bia', intensity: 2 },
    tags: 'rytm echo koordynacja sluch',
    familySafe: true,
    title: ['Rytmiczne echo', 'Rhythm echo'],
    summary: [
      'Opiekun wyklaskuje i wytupuje krótkie rytmy, a grupa oddaje je jak echo; w kilka minut rozbiegane dzieci zaczynają słuchać i działać razem.',
      'The leader claps and stamps short rhythms and the group sends them back like an echo; within minutes a scattered group is listening and acting as one.',
    ],
    setup: [
      'Dzieci stają w półkolu o promieniu 3–5 m, na długość ręki od siebie. Opiekun (O) staje naprzeciw, tak by wszyscy widzieli jego dłonie. Czas: 5–8 min.',
      'The children stand an arm’s length apart in a semicircle with a radius of 3–5 m. The leader (O) faces them where everyone can see the leader’s hands. Time: 5–8 min.',
    ],
    steps: [
      [
        'Wypróbujcie 3 dźwięki: klaśnięcie, klepnięcie w uda i tupnięcie. Potem maszerujcie w miejscu i liczcie głośno do czterech, aż złapiecie wspólne tempo.',
        'Try out 3 sounds: a clap, a pat on the thighs and a stamp. Then march on the spot, counting to four aloud, until you all share one pulse.',
      ],
      [
        'Zagraj rytm na cztery, na przykład „uda, uda, klaśnięcie, cisza”, i wskaż grupę. Dzieci od razu go powtarzają. Podaj 6 rytmów, każdy po 2 razy.',
        'Play a four-beat rhythm, such as “pat, pat, clap, rest”, and point to the group. The children repeat it straight away. Give 6 rhythms, each of them twice.',
      ],
      [
        'Oddaj prowadzenie 3–4 ochotnikom. Każdy staje na twoim miejscu i pokazuje własny rytm, a ty odpowiadasz razem z grupą.',
        'Hand over to 3–4 volunteers. Each takes your place and shows a rhythm of their own, and you answer along with the group.',
      ],
      [
        'Na koniec echo oddala się w góry: powtórzcie ostatni rytm 4 razy, coraz ciszej, aż zostanie sam ruch. Wytrzymajcie 5 sekund w ciszy.',
        'To finish, the echo fades into the hills: repeat the last rhythm 4 times, more and more softly, until only the movement is left. Hold the silence for 5 seconds.',
      ],
    ],
    coaching: [
      [
        'Gdy echo się rozsypuje, zwolnij i powtórz ten sam rytm, zamiast go tłumaczyć.',
        'When the echo falls apart, slow down and play the same rhythm again instead of explaining it.',
      ],
      [
        'Pokazuj ciszę rozłożonymi rękami, bo inaczej dzieci ją skrócą.',
        'Show a rest by spreading your hands, or the children will cut it short.',
      ],
    ],
    easier: [
      [
        'Tylko klaszczcie, mówiąc do rytmu sylaby: „le-mo-nia-da”.',
        'Use claps only and say syllables in time: “wa-ter-me-lon”.',
      ],
    ],
    harder: [
      [
        'Wydłuż rytm do ośmiu uderzeń albo niech dzieci słuchają z zamkniętymi oczami.',
        'Stretch the rhythm to eight beats, or have the children listen with their eyes closed.',
      ],
    ],
    mistakes: [
      ['Odpowiadanie, zanim prowadzący skończy.', 'Answering before the leader has finished.'],
      ['Przyspieszanie z każdym powtórzeniem.', 'Speeding up with every repeat.'],
    ],
    safety: [
      [
        'Klepiemy lekko i tylko własne ciało; nie klaszczemy nikomu przy uchu, a dziecko wrażliwe na hałas może stanąć dalej.',
        'Pat gently and only your own body; never clap by anyone’s ear, and let a child who is sensitive to noise stand further off.',
      ],
    ],
    equipment: [nothingNeeded('instrumentem jest ciało', 'the body is the instrument')],
    diagram: [
      playerAt(50, 20, 'coach', 'O'),
      numberedPlayersAt('neutral', [24, 38], [30, 58], [43, 70], [57, 70], [70, 58], [76, 38]),
      pointArrow('pass', [50, 25], [50, 58]),
      textAt(50, 88, 'Posłuchaj i powtórz', 'Listen and repeat'),
    ],
  }),

  drill('practice', 'mapa-i-kompas', {
    numbers: { age: [8, 15], minutes: [20, 30], players: [9, 30], levels: 'ia', intensity: 2 },
    tags: 'orientacja kompas mapa teren',
    title: ['Z mapą i kompasem', 'With map and compass'],
    summary: [
      'Trójki układają plan terenu zgodnie z północą i idą na azymut do pięciu punktów kontrolnych: uczą się ufać pomiarowi, a nie temu, dokąd biegną inni.',
      'Trios set a site plan to north and follow bearings to five control points: they learn to trust their own reading rather than where the others are running.',
    ],
    setup: [
      'Na terenie 60×40 m rozstaw 5 punktów z literami. Każda trójka (T) dostaje kompas i plan z azymutami oraz odległościami. Start jest na środku. Czas: 20–30 min.',
      'Set out 5 control points with letters over a 60×40 m area. Each trio (T) gets a compass and a plan with bearings and distances. Start in the middle. Time: 20–30 min.',
    ],
    steps: [
      [
        'Połóżcie kompas na planie i obracajcie kartkę, aż jej strzałka północy pokryje się z północnym końcem igły. Wskażcie w terenie 2 obiekty widoczne na planie.',
        'Lay the compass on the plan and turn the sheet until its north arrow lines up with the north end of the needle. Point to 2 things around you that are on the plan.',
      ],
      [
        'Nastawcie na tarczy azymut punktu 1. Trzymając kompas poziomo, obracajcie się, aż północny koniec igły wskaże N na tarczy. Strzałka na płytce pokazuje teraz drogę.',
        'Set the bearing for point 1 on the dial. Holding the compass level, turn round until the north end of the needle points to N on the dial. The arrow on the baseplate now shows the way.',
      ],
      [
        'Wypuszczaj trójki co minutę. Jedno dziecko pilnuje kierunku, drugie liczy kroki (mniej więcej 3 na 2 m), a trzecie śledzi plan i przy punkcie zapisuje literę.',
        'Send the trios off a minute apart. One child keeps the direction, another counts steps (roughly 3 to every 2 m) and the third follows the plan and notes the letter at the point.',
      ],
      [
        'Zamieńcie się zadaniami i idźcie tak samo do punktów 2 i 3. Punkty 4 i 5 znajdźcie już z samym planem, a potem wróćcie na środek sprawdzić litery.',
        'Swap jobs and go on to points 2 and 3 in the same way. Find points 4 and 5 from the plan alone, then come back to the middle to check your letters.',
      ],
    ],
    coaching: [
      [
        'Wybierz drzewo lub słup na linii marszu i idź do niego, zamiast patrzeć na igłę.',
        'Pick a tree or a post on your line and walk to it instead of staring at the needle.',
      ],
      [
        'Gdy trójka się zgubi, odeślij ją do ostatniego pewnego punktu.',
        'When a trio gets lost, send them back to the last point they were sure of.',
      ],
    ],
    easier: [
      [
        'Zostaw 3 punkty, a azymuty zastąp czterema stronami świata.',
        'Keep 3 points and use north, south, east and west in place of bearings.',
      ],
    ],
    harder: [
      [
        'Dodaj fałszywe punkty z innymi literami, 5 m od prawdziwych.',
        'Add decoy points with different letters 5 m from the real ones.',
      ],
    ],
    mistakes: [
      ['Marsz za igłą zamiast za strzałką kierunku.', 'Following the needle instead of the direction arrow.'],
      ['Pomiar przy telefonie lub metalowym ogrodzeniu.', 'Taking a bearing next to a phone or a metal fence.'],
    ],
    safety: [
      [
        'Wszystkie punkty leżą w zasięgu wzroku opiekuna, z dala od dróg i wody; trójka się nie rozdziela, a plan czyta na stojąco.',
        'Every point is in the leader’s sight and away from roads and water; a trio never splits up, and stands still to read the plan.',
      ],
    ],
    equipment: [
      ['kompasy płytkowe', 'baseplate compasses'],
      ['plany terenu', 'site plans'],
      ['tabliczki punktów z literami', 'control signs with letters'],
      pens,
    ],
    diagram: [
      checkpointsAt([74, 22], [12, 22], [32, 62], [62, 80], [88, 62]),
      playerAt(51, 52, 'A', 'T'),
      pointArrow('run', [53, 49], [72, 25]),
      pointArrow('run', [71, 22], [15, 22]),
      pointArrow('run', [13, 26], [29, 60]),
      textAt(14, 92, '↑ Północ', '↑ North'),
    ],
  }),

  drill('practice', 'trzy-wezly', {
    numbers: { age: [8, 15], minutes: [15, 25], players: [6, 24], levels: 'bia', intensity: 1 },
    tags: 'wezly zrecznosc harcerskie uwaga',
    title: ['Trzy węzły', 'Three knots'],
    summary: [
      'Dzieci wiążą węzeł płaski, ósemkę i wyblinkę, a potem rozpinają linę między drzewami – od razu widzą, do czego służy każdy węzeł i czy naprawdę trzyma.',
      'The children tie a reef knot, a figure of eight and a clove hitch, then rig a line between trees – they see at once what each knot is for and whether it really holds.',
    ],
    setup: [
      'Wybierz 2 drzewa lub słupki odległe o 4 m. Grupy A i B siadają po obu stronach, każde dziecko z metrową linką. Czas: 15–25 min.',
      'Choose 2 trees or posts 4 m apart. Groups A and B sit on either side, each child with a metre of cord. Time: 15–25 min.',
    ],
    steps: [
      [
        'Węzeł płaski łączy dwa końce: prawy połóż na lewy i przewiń pod spodem, potem lewy na prawy i znów pod spodem. Mają wyjść 2 splecione pętelki. Zawiążcie go 3 razy.',
        'A reef knot joins two ends: right over left and under, then left over right and under. You should see 2 loops linked together. Tie it 3 times.',
      ],
      [
        'Ósemka to zgrubienie na końcu linki: zrób oczko, kładąc koniec na wierzchu, przeprowadź go pod długą częścią i włóż w oczko od góry. Sąsiad sprawdza, czy widać cyfrę 8.',
        'A figure of eight is a stopper: make a loop with the end on top, take the end under the long part and put it down through the loop. A neighbour checks that it looks like an 8.',
      ],
      [
        'Wyblinka mocuje linkę do słupka: owiń ją raz, poprowadź koniec na ukos przez pierwszy zwój, owiń drugi raz i wsuń koniec pod ten ukos. Ćwiczcie na patykach.',
        'A clove hitch fixes a cord to a post: wrap it round once, cross diagonally over the first turn, wrap it round again and tuck the end under that diagonal. Practise on sticks.',
      ],
      [
        'Grupa A rozpina długą linę na wysokości kolan: wyblinka na każdym drzewie, ósemki na końcach. Grupa B idzie wzdłuż niej i pociągając ręką, sprawdza węzły. Potem zmiana.',
        'Group A rigs the long rope at knee height: a clove hitch on each tree and a figure of eight in each end. Group B walks along it, tugging by hand to test the knots. Then swap.',
      ],
    ],
    coaching: [
      [
        'Pokazuj węzeł, siedząc obok dziecka, bo z naprzeciwka widzi wszystko odwrotnie.',
        'Show a knot sitting beside the child, because from opposite they see it all reversed.',
      ],
      ['Najpierw ułóż zwoje równo, dopiero potem zaciskaj.', 'Lay the turns neatly first and only then pull tight.'],
    ],
    easier: [
      [
        'Ćwiczcie tylko węzeł płaski, na dwóch linkach różnego koloru.',
        'Practise only the reef knot, with two cords of different colours.',
      ],
    ],
    harder: [
      ['Wiążcie z zamkniętymi oczami, każdy węzeł w 20 sekund.', 'Tie with your eyes closed, each knot in 20 seconds.'],
    ],
    mistakes: [
      [
        'Dwa razy prawy na lewy, czyli ślizgający się węzeł babski.',
        'Right over left twice, which gives a granny knot that slips.',
      ],
      ['Zbyt krótkie końce, które wysuwają się z węzła.', 'Ends left so short that they pull out of the knot.'],
    ],
    safety: [
      [
        'Linek nie zakładamy na szyję ani nikogo nie wiążemy; po linie nie chodzimy, nie skaczemy przez nią i zdejmujemy ją zaraz po ćwiczeniu.',
        'Cords never go round a neck and nobody is tied up; do not walk on the rope or jump it, and take it down as soon as you finish.',
      ],
    ],
    equipment: [
      ['linki długości 1 m', 'cords 1 m long'],
      ['lina długości 8 m', 'rope 8 m long'],
      ['gładkie patyki', 'smooth sticks'],
    ],
    diagram: [
      itemsAt('pole', [22, 54], [78, 54]),
      itemAt('rope', 50, 54),
      pointArrow('move', [25, 61], [75, 61]),
      rowPoints([34, 50, 66], [34, 76]).map(([x, y], index) => playerAt(x, y, index < 3 ? 'A' : 'B', `${index + 1}`)),
      rectZone(26, 25, 48, 18),
      textAt(50, 18, 'Grupa A wiąże', 'Group A ties'),
    ],
  }),

  drill('practice', 'tropienie-sladow', {
    numbers: { age: [6, 12], minutes: [15, 25], players: [9, 30], levels: 'bia', intensity: 2 },
    tags: 'trop spostrzegawczosc natura zespol',
    title: ['Tropiciele', 'Trackers'],
    summary: [
      'Małe zespoły idą po znakach z patyków, szyszek i wstążek do ukrytej skrzynki; wygrywa tu uważne patrzenie, bo kto pędzi, ten gubi trop.',
      'Small teams follow signs made of sticks, pine cones and ribbons to a hidden box; careful looking is what counts, because anyone who rushes loses the trail.',
    ],
    setup: [
      'Przed zajęciami ułóż trasę około 80 m z 4 znakami i ukryj na końcu skrzynkę. Zespoły po 3–5 dzieci czekają przy opiekunie na starcie (S). Czas: 15–25 min.',
      'Beforehand, lay a trail of about 80 m with 4 signs and hide the box at its end. Teams of 3–5 wait with the leader at the start (S). Time: 15–25 min.',
    ],
    steps: [
      [
        'Pokaż na ziemi znaki: strzałka z patyków to „idź tędy”, wstążka na tyczce to „dobra droga”, a krąg z szyszek to „skarb jest w promieniu 10 kroków”.',
        'Show the signs on the ground: an arrow of sticks means “this way”, a ribbon on a pole “right track” and a ring of pine cones “treasure within 10 steps”.',
      ],
      [
        'Wypuszczaj zespoły co 2 minuty. Przy znakach 1, 2 i 3 czekają tyczka ze wstążką i strzałka. Kto je zauważy, po cichu podnosi rękę i czeka na resztę.',
        'Send the teams off 2 minutes apart. At signs 1, 2 and 3 there is a pole with a ribbon, and an arrow. Whoever spots them raises a hand quietly and waits for the rest.',
      ],
      [
        'Po każdym znaku zmieniajcie prowadzącego. Jeśli przez 40 kroków nic nie znajdziecie, wróćcie do ostatniej strzałki i sprawdźcie, dokąd wskazuje.',
        'Change who leads after every sign. If you find nothing in 40 steps, go back to the last arrow and check where it points.',
      ],
      [
        'Od kręgu z szyszek (4) szukajcie skrzynki. Weźcie po jednej odznace, odłóżcie skrzynkę do kryjówki i opowiedzcie opiekunowi, jakie ślady zwierząt były po drodze.',
        'From the ring of pine cones (4), search for the box. Take one badge each, hide the box again and tell the leader what traces of animals you saw on the way.',
      ],
    ],
    coaching: [
      [
        'Zakładając trasę, przykucnij i sprawdź, czy znak widać z wysokości oczu dziecka.',
        'As you lay the trail, crouch to check that each sign shows from a child’s eye level.',
      ],
      [
        'Tropiciel patrzy w trzy miejsca: pod nogi, przed siebie i na boki.',
        'A tracker looks in three places: at the ground, ahead and to the sides.',
      ],
    ],
    easier: [
      [
        'Skróć trasę tak, by od każdego znaku było widać następny.',
        'Shorten the trail so that each sign can be seen from the one before.',
      ],
    ],
    harder: [
      [
        'Dodaj ślepą odnogę zakończoną krzyżykiem z patyków, który znaczy „zawróć”.',
        'Add a dead end marked with crossed sticks, meaning “turn back”.',
      ],
    ],
    mistakes: [
      ['Rozdeptywanie znaków przed następnym zespołem.', 'Trampling the signs before the next team comes.'],
      [
        'Głośne zdradzanie kryjówki tym, którzy jeszcze szukają.',
        'Shouting out the hiding place to those still searching.',
      ],
    ],
    safety: [
      [
        'Opiekunowie widzą całą trasę; nie dotykamy grzybów, jagód ani śmieci, a po powrocie sprawdzamy, czy nikt nie ma kleszcza.',
        'Leaders can see the whole trail; nobody touches fungi, berries or litter, and everyone checks for ticks afterwards.',
      ],
    ],
    equipment: [
      ['tyczki ze wstążkami', 'poles with ribbons'],
      ['patyki i szyszki', 'sticks and pine cones'],
      ['skrzynka z odznakami', 'box of badges'],
    ],
    diagram: [
      playerAt(8, 84, 'coach', 'S'),
      itemsAt('pole', [26, 68], [44, 78], [58, 52]),
      itemAt('target', 78, 44),
      itemAt('box', 88, 20),
      textAt(88, 11, 'Skarb', 'Treasure'),
      pointArrow('run', [10, 80], [25, 60], [43, 69], [56, 44], [75, 37], [85, 24]),
      numbersAt([26, 76], [44, 86], [58, 60], [78, 52]),
    ],
  }),

  drill('practice', 'mini-pierwsza-pomoc', {
    numbers: { age: [8, 15], minutes: [15, 25], players: [6, 20], levels: 'ia', intensity: 1 },
    tags: 'pierwsza-pomoc 112 pomoc bezpieczenstwo',
    title: ['Umiem wezwać pomoc', 'I can get help'],
    summary: [
      'W parach, na lalce, dzieci ćwiczą wołanie dorosłego, rozmowę z numerem 112 i opatrzenie małego skaleczenia, żeby w prawdziwej potrzebie wiedzieć, od czego zacząć.',
      'In pairs, with a doll, the children practise fetching an adult, talking to 112 and dressing a small cut, so that in a real emergency they know where to begin.',
    ],
    setup: [
      'Na stanowisku 4×4 m połóż lalkę na macie, a obok zostaw apteczkę i kartę alarmową. Opiekun (O) stoi 5 m dalej. Pary wchodzą kolejno. Czas: 15–25 min.',
      'Lay the doll on a mat in a 4×4 m station, with the first-aid kit and emergency card nearby. The leader (O) stands 5 m away. Pairs take turns. Time: 15–25 min.',
    ],
    steps: [
      [
        'Para rozgląda się, czy można bezpiecznie podejść, i głośno pyta: „Co się stało? Słyszysz mnie?”. Dziecko 1 biegnie po opiekuna, a dziecko 2 zostaje przy lalce.',
        'The pair checks that it is safe to approach and asks loudly, “What happened? Can you hear me?” Child 1 runs to fetch the leader while child 2 stays with the doll.',
      ],
      [
        'Gdy ktoś nie odpowiada lub mocno krwawi, dzwonimy pod 112. Zagraj dyspozytora: dziecko mówi, gdzie jest, co się stało i jak się nazywa, i nie rozłącza się pierwsze.',
        'If someone does not respond or is bleeding heavily, we call 112. Play the operator: the child says where they are, what happened and their name, and does not hang up first.',
      ],
      [
        'Teraz lalka ma tylko skaleczone kolano. Załóżcie rękawiczki, przepłuczcie rankę czystą wodą, przyciśnijcie gazik, osuszcie skórę dookoła i naklejcie plaster.',
        'Now the doll has only a cut knee. Put on gloves, rinse the cut with clean water, press a gauze pad on it, dry the skin around it and put on a plaster.',
      ],
      [
        'Zamieńcie się rolami; czekające pary ćwiczą rozmowę między sobą. Na koniec powtórzcie chórem adres półkolonii i zasadę numer 1: najpierw wołam dorosłego.',
        'Swap roles; the waiting pairs rehearse the call with each other. To finish, chant the camp’s address together and rule number 1: first I call an adult.',
      ],
    ],
    coaching: [
      [
        'Ucz zaczynać od adresu, bo bez niego pomoc nie wie, dokąd jechać.',
        'Teach them to start with the address, because without it help does not know where to go.',
      ],
      [
        'Mów spokojnie, bez strasznych opisów; kto się boi, może najpierw popatrzeć.',
        'Speak calmly and leave out frightening details; a worried child may watch first.',
      ],
    ],
    easier: [
      [
        'Dziecko czyta zgłoszenie z karty, a plaster nakleja z opiekunem.',
        'The child reads the call from the card and puts the plaster on with the leader.',
      ],
    ],
    harder: [
      [
        'Dodaj scenkę poza terenem, w której trzeba opisać miejsce bez adresu.',
        'Add a scene away from camp in which the place must be described without an address.',
      ],
    ],
    mistakes: [
      ['Odbieganie obojga dzieci od poszkodowanego.', 'Both children running off and leaving the casualty.'],
      ['Dotykanie palcami środka gazika lub plastra.', 'Touching the middle of the gauze or plaster with the fingers.'],
    ],
    safety: [
      [
        'Dzwonimy tylko na niby, bez prawdziwego telefonu; wyjmij z apteczki nożyczki i leki, a prawdziwą ranę zawsze ogląda dorosły.',
        'Calls are only pretend, with no real phone; take scissors and medicines out of the kit, and always have an adult see to a real wound.',
      ],
    ],
    equipment: [
      ['duża lalka i mata', 'large doll and a mat'],
      ['apteczka do ćwiczeń', 'practice first-aid kit'],
      ['karta z numerem 112 i adresem', 'card with 112 and the address'],
      ['butelka czystej wody', 'bottle of clean water'],
    ],
    diagram: [
      rectZone(32, 20, 36, 38),
      textAt(50, 13, 'Pierwsza pomoc', 'First aid'),
      itemAt('mat', 50, 38),
      playerAt(40, 42, 'A', '1'),
      playerAt(60, 38, 'B', '2'),
      playerAt(50, 80, 'coach', 'O'),
      itemAt('box', 20, 66),
      itemAt('card', 28, 66),
      pointArrow('run', [41, 47], [48, 75]),
      numberAt(50, 90, 1),
    ],
  }),

  drill('application', 'podchody-z-szyframi', {
    numbers: { age: [8, 15], minutes: [35, 55], players: [12, 36], levels: 'ia', intensity: 3 },
    tags: 'podchody szyfry zadania wspolpraca',
    title: ['Podchody z szyframi', 'The cipher hunt'],
    summary: [
      'Patrole odnajdują sześć punktów, łamią na każdym szyfr i składają z liter hasło do skrzynki: przydają się i szybkie nogi, i cierpliwe głowy.',
      'Patrols find six points, crack a cipher at each and build the password to the box from the letters: quick legs and patient heads are both needed.',
    ],
    setup: [
      'Na trasie około 300 m rozwieś 6 kopert z szyframi, a na mecie postaw skrzynkę. Patrole po 4–6 dzieci zbierają się przy opiekunie na starcie (S). Czas: 35–55 min.',
      'Hang 6 cipher envelopes along a route of about 300 m and put the box at the finish. Patrols of 4–6 gather by the leader at the start (S). Time: 35–55 min.',
    ],
    steps: [
      [
        'Rozdaj klucze i przećwicz 3 szyfry: wspak (SAL to LAS), liczbowy (1 to A, 2 to B) oraz GA-DE-RY-PO-LU-KI, w którym litery z pary zamieniają się (IPT to KOT).',
        'Hand out the keys and practise 3 ciphers: backwards (EERT is TREE), numbers (1 is A, 2 is B) and GA-DE-RY-PO-LU-KI, where the letters of each pair swap (EPA is DOG).',
      ],
      [
        'Co 4 minuty wyślij patrol do punktu 1. Na każdym punkcie przepiszcie wiadomość, odłóżcie kopertę i rozszyfrujcie tekst: podaje jedną literę hasła i miejsce następnego punktu.',
        'Send a patrol to point 1 every 4 minutes. At each point, copy the message, put the envelope back and decode the text: it gives one letter of the password and where to go next.',
      ],
      [
        'Każdy złamany szyfr to 3 punkty, a podpowiedź opiekuna to −1 punkt. Po każdej kopercie klucz i długopis przechodzą do kolejnej osoby.',
        'Each cipher cracked scores 3 points, and a hint from a leader scores −1. After every envelope the key and the pen pass to the next person.',
      ],
      [
        'Na mecie ułóżcie hasło z 6 liter, na przykład KOMPAS, i szepnijcie je opiekunowi: daje 5 punktów. Skrzynkę otwieracie wspólnie, gdy dotrze ostatni patrol.',
        'At the finish, arrange the 6 letters into the password, such as FOREST, and whisper it to the leader for 5 points. Open the box together once the last patrol is in.',
      ],
    ],
    coaching: [
      [
        'Rozszyfruj rano każdą kopertę, bo jedna literówka zatrzyma wszystkie patrole.',
        'Decode every envelope yourself that morning, as one wrong letter will stop every patrol.',
      ],
      [
        'Podzielcie się wyrazami wiadomości, żeby każdy miał swój kawałek do złamania.',
        'Share out the words of a message so that everyone has a piece to crack.',
      ],
    ],
    easier: [
      [
        'Użyj jednego szyfru i skróć wiadomości do dwóch wyrazów.',
        'Use a single cipher and cut the messages to two words.',
      ],
    ],
    harder: [
      [
        'Dodaj kopertę zaszyfrowaną podwójnie: wspak, a do tego liczbami.',
        'Add an envelope that is coded twice: backwards and in numbers as well.',
      ],
    ],
    mistakes: [
      ['Zabieranie koperty, której szukają następne patrole.', 'Taking away an envelope that the next patrols need.'],
      ['Odbieganie najszybszych od reszty patrolu.', 'The fastest running ahead of the rest of the patrol.'],
    ],
    safety: [
      [
        'Trasa nie przecina ulic, a każdy odcinek widzi któryś z opiekunów; na 3 gwizdki wszyscy wracają na start, gdzie liczysz dzieci.',
        'The route crosses no roads and every leg is in sight of a leader; at 3 whistles everyone returns to the start for a head count.',
      ],
    ],
    equipment: [
      ['koperty i klucze do szyfrów', 'envelopes and cipher keys'],
      ['skrzynka z niespodzianką', 'box with a surprise'],
      pens,
      gear.whistle,
    ],
    diagram: [
      playerAt(6, 88, 'coach', 'S'),
      checkpointsAt([16, 58], [32, 76], [42, 40], [58, 66], [66, 30], [84, 44]),
      pointArrow('run', [8, 84], [17, 64], [33, 82], [43, 46], [59, 72], [68, 36], [82, 48]),
      itemAt('box', 90, 10),
      textAt(90, 2, 'Meta', 'Finish'),
    ],
  }),

  drill('application', 'baza-druzyny', {
    numbers: { age: [8, 15], minutes: [30, 45], players: [12, 36], levels: 'ia', intensity: 2 },
    tags: 'baza schronienie projekt wezly',
    title: ['Baza pod plandeką', 'A tarp den'],
    summary: [
      'Trzy drużyny projektują i stawiają daszki z plandeki, a potem sprawdzają je w próbie deszczu – plan, węzły i podział pracy dają bazę na resztę dnia.',
      'Three teams design and pitch tarp shelters, then put them to a rain test – a plan, knots and shared jobs give them a den for the rest of the day.',
    ],
    setup: [
      'Wybierz 3 pary drzew odległych o 4–5 m, po jednej na drużynę. Przy każdej połóż plandekę 4×3 m, linę, sznurki i 4 śledzie. Czas: 30–45 min.',
      'Choose 3 pairs of trees 4–5 m apart, one for each team. At each, leave a 4×3 m tarp, a rope, some cords and 4 pegs. Time: 30–45 min.',
    ],
    steps: [
      [
        'Przez 5 minut planujcie, rysując patykiem na ziemi: skąd wieje wiatr, gdzie będzie wejście, kto wiąże, kto trzyma, a kto napina. Pokażcie plan opiekunowi.',
        'Plan for 5 minutes, drawing on the ground with a stick: where the wind comes from, where the entrance goes, and who ties, holds and tightens. Show the leader your plan.',
      ],
      [
        'Rozepnijcie linę między drzewami na wysokości 1 m: owińcie pień 2 razy i zawiążcie 2 półsztyki. Przywiążcie do niej długi bok plandeki, przewlekając sznurki przez oczka.',
        'Stretch the rope between the trees 1 m up: go round the trunk twice and tie 2 half hitches. Tie a long side of the tarp to it with cords through the eyelets.',
      ],
      [
        'Przeciwległy bok odciągnijcie do ziemi w stronę, z której wieje, i przypnijcie śledziami. Napinajcie rogi po kolei, aż na skośnym dachu nie będzie fałd.',
        'Pull the opposite side down to the ground towards the wind and peg it. Tighten the corners one by one until the sloping roof has no folds.',
      ],
      [
        'Sprawdź węzły, zaproś drużynę pod dach i polej go z konewki. Dajcie sobie 5 minut na poprawki, a potem odwiedźcie sąsiadów i pochwalcie jedno ich rozwiązanie.',
        'Check the knots, invite the team under the roof and sprinkle it from the watering can. Allow 5 minutes for repairs, then visit the neighbours and praise one of their ideas.',
      ],
    ],
    coaching: [
      [
        'Nie poprawiaj dachu za dzieci; zapytaj, którędy spłynie z niego woda.',
        'Do not fix the roof for them; ask which way the water will run off it.',
      ],
      [
        'Śledź trzyma najlepiej wciśnięty ukośnie, główką od plandeki.',
        'A peg holds best pushed in at a slant, its head leaning away from the tarp.',
      ],
    ],
    easier: [
      [
        'Rozepnij liny wcześniej, a dzieci tylko mocują plandekę.',
        'Rig the ropes beforehand so that the children only attach the tarp.',
      ],
    ],
    harder: [
      [
        'Dodaj warunek: baza ma osłaniać z dwóch stron i mieć suche miejsce na plecaki.',
        'Add a condition: the den must be closed on two sides and have a dry place for bags.',
      ],
    ],
    mistakes: [
      ['Zbyt płaski dach, na którym zbiera się woda.', 'A roof so flat that water pools on it.'],
      ['Ciągnięcie plandeki we wszystkie strony naraz.', 'Pulling the tarp in every direction at once.'],
    ],
    safety: [
      [
        'Nie budujemy pod suchymi konarami, w silnym wietrze ani przed burzą; między linami nie biegamy, a po zabawie wszystkie zdejmujemy.',
        'Never build under dead branches, in strong wind or with a storm coming; nobody runs among the ropes, and they all come down afterwards.',
      ],
    ],
    equipment: [
      ['plandeki z oczkami', 'tarps with eyelets'],
      ['jaskrawe liny i sznurki', 'brightly coloured ropes and cords'],
      ['plastikowe śledzie', 'plastic pegs'],
      ['konewka', 'watering can'],
    ],
    diagram: [
      shelterAt(12, 24),
      shelterAt(64, 24),
      shelterAt(38, 64),
      itemsAt('rope', [24, 24], [76, 24]),
      numberedPlayersAt('A', [19, 46], [29, 46], [50, 86]),
      numberedPlayersAt('B', [71, 46], [81, 46]),
      textAt(50, 9, 'Trzy bazy', 'Three dens'),
    ],
  }),

  drill('application', 'festiwal-talentow', {
    numbers: { age: [6, 15], minutes: [40, 70], players: [12, 40], levels: 'bia', intensity: 2 },
    tags: 'festiwal wystep talent scena',
    title: ['Festiwal talentów', 'The talent festival'],
    summary: [
      'Zespoły przygotowują krótkie występy dla całej półkolonii; nie ma jury ani miejsc, za to każdy słyszy od widowni, co mu się naprawdę udało.',
      'Teams prepare short acts for the whole camp; there is no jury and no ranking, but everyone hears from the audience what they did really well.',
    ],
    setup: [
      'Wyznacz scenę 6×4 m, przed nią widownię w 2 łukach, a z tyłu 3 kąciki prób. Podziel dzieci na 3 zespoły. Czas: 25–40 min przygotowań i 15–30 min pokazu.',
      'Mark a 6×4 m stage, an audience in 2 arcs in front of it and 3 rehearsal corners at the back. Make 3 teams. Time: 25–40 min to prepare and 15–30 min for the show.',
    ],
    steps: [
      [
        'W kąciku każdy mówi, co lubi robić: śpiewać, tańczyć, żartować, pokazywać sztuczki. W 5 minut złóżcie z tego pomysł na występ trwający najwyżej 4 minuty.',
        'In your corner, everyone says what they like doing: singing, dancing, telling jokes, doing tricks. In 5 minutes turn that into an idea for an act of no more than 4 minutes.',
      ],
      [
        'Rozdzielcie role, także zapowiadanie i podawanie rekwizytów, i ćwiczcie. Opiekun ogląda próbę każdego zespołu, od wejścia aż po ukłon.',
        'Share out the roles, including announcing and handling props, and rehearse. The leader watches each team’s run-through from entrance to bow.',
      ],
      [
        'Wylosuj kolejność i posadź wszystkich na widowni. Zespół wchodzi na scenę, zapowiada swój numer i zaczyna, gdy zapadnie cisza. Po ukłonie biją brawo wszyscy.',
        'Draw lots for the order and seat everyone in the audience. A team goes on stage, announces its act and begins once it is quiet. After the bow, everyone applauds.',
      ],
      [
        'Po każdym występie 3 widzów kończy zdanie „Najbardziej podobało mi się…”, a ty doceniasz tych, których pominęli. Festiwal zamyka wspólny ukłon.',
        'After each act, 3 spectators finish the sentence “What I liked best was…”, and you praise anyone they left out. The festival closes with one big bow.',
      ],
    ],
    coaching: [
      [
        'Nikogo nie wypychaj na scenę, bo praca za kulisami to też udział.',
        'Push nobody on to the stage, as working behind the scenes is taking part too.',
      ],
      [
        'Gdy zapomnisz, co dalej, weź oddech i graj: widownia nie zna scenariusza.',
        'If you forget what comes next, breathe and carry on: the audience does not know the script.',
      ],
    ],
    easier: [
      [
        'Zaproponuj znaną piosenkę z gestami, wykonywaną całym zespołem.',
        'Suggest a familiar action song for the whole team to perform together.',
      ],
    ],
    harder: [
      [
        'Dodaj wylosowany rekwizyt, który musi odegrać ważną rolę w występie.',
        'Add a prop, drawn by lot, that must play an important part in the act.',
      ],
    ],
    mistakes: [
      [
        'Spieranie się o pomysł tak długo, że brakuje czasu na próbę.',
        'Arguing over the idea until there is no time to rehearse.',
      ],
      ['Żarty i parodie kosztem innych dzieci.', 'Jokes and impressions at other children’s expense.'],
    ],
    safety: [
      [
        'Bez salt, piramid i podnoszenia kolegów; każdy numer zatwierdza opiekun, a nagrywamy tylko za zgodą dzieci i ich rodziców.',
        'No somersaults, pyramids or lifts; the leader approves every act, and nothing is filmed without the consent of the children and their parents.',
      ],
    ],
    equipment: [
      ['stroje i rekwizyty', 'costumes and props'],
      ['koce dla widowni', 'blankets for the audience'],
      optional(gear.speaker),
    ],
    diagram: [
      rectZone(30, 5, 40, 26, 'yellow'),
      textAt(50, 11, 'Scena', 'Stage'),
      numberedPlayersAt('A', ...rowPoints([40, 50, 60], [22])),
      numberedPlayersAt(
        'neutral',
        [28, 40],
        [39, 45],
        [50, 47],
        [61, 45],
        [72, 40],
        [31, 55],
        [44, 60],
        [56, 60],
        [69, 55],
      ),
      [6, 38, 70].map((x) => rectZone(x, 80, 24, 14)),
      textAt(50, 74, 'Kąciki prób', 'Rehearsal corners'),
    ],
  }),

  drill('application', 'misja-skarbu-stacje', {
    numbers: { age: [7, 14], minutes: [50, 75], players: [16, 40], levels: 'bia', intensity: 3 },
    tags: 'gra-terenowa stacje misja przygoda',
    title: ['Misja: skarb kapitana', 'Mission: the captain’s treasure'],
    summary: [
      'Załogi opływają sześć wysp z zadaniami i zdobywają kawałki hasła do wspólnej skrzyni; zadania są tak różne, że każde dziecko w którymś okaże się potrzebne.',
      'Crews sail round six islands of tasks and win pieces of the password to a shared chest; the tasks are so varied that every child turns out to be needed in one.',
    ],
    setup: [
      'Wokół skrzyni, w kole o średnicy 30 m, oznacz kolorowymi pachołkami 6 stacji z kartami zadań. Utwórz 4–6 załóg; każda zaczyna na innej stacji. Czas: 50–75 min.',
      'Round the chest, in a circle 30 m across, mark 6 stations with coloured cones and task cards. Make 4–6 crews; each starts at a different station. Time: 50–75 min.',
    ],
    steps: [
      [
        'Przeczytaj list kapitana: skrzynię otworzy hasło z 6 słów, po jednym z każdej wyspy. Na wyspie macie 6 minut, potem na sygnał płyniecie do następnej, a z szóstej do pierwszej.',
        'Read the captain’s letter: a password of 6 words, one from each island, opens the chest. You have 6 minutes on an island, then sail to the next at the signal; island 1 follows island 6.',
      ],
      [
        'Wyspa 1: wrzućcie 15 woreczków do obręczy z 3 m. Wyspa 2: złóżcie pociętą mapę. Wyspa 3: stojąc w kole, przełóżcie obręcz przez wszystkich bez puszczania rąk.',
        'Island 1: land 15 beanbags in a hoop from 3 m. Island 2: piece together a cut-up map. Island 3: stand in a ring and pass a hoop over everyone without letting go of hands.',
      ],
      [
        'Wyspa 4: ustawcie się bez słów według miesięcy urodzin. Wyspa 5: przenieście woreczki na głowach przez 10 m. Wyspa 6: odgadnijcie 5 zwierząt pokazanych na migi.',
        'Island 4: line up by birthday month without speaking. Island 5: carry beanbags on your heads for 10 m. Island 6: guess 5 animals from mimes.',
      ],
      [
        'Po zadaniu odczytajcie słowo z odwrotu karty i odłóżcie przybory. Po 6 rundach ułóżcie przy skrzyni hasło, na przykład „Zgodna załoga zawsze znajdzie swój skarb”.',
        'After a task, read the word on the back of the card and reset the kit. After 6 rounds, meet at the chest and build the password, such as “A united crew always finds treasure”.',
      ],
    ],
    coaching: [
      [
        'Zmieniaj stacje wszystkim naraz i uprzedzaj o tym minutę wcześniej.',
        'Move all the crews on together and give them a minute’s warning.',
      ],
      [
        'Załodze, która skończy przed czasem, zaproponuj pobicie własnego wyniku.',
        'Challenge a crew that finishes early to beat its own result.',
      ],
    ],
    easier: [
      [
        'Daj każdej załodze pomocnika, który czyta i pokazuje zadania.',
        'Give each crew a helper who reads out and demonstrates the tasks.',
      ],
    ],
    harder: [
      [
        'Dodaj ładunek: kubek wody, który trzeba donieść pełny przez wszystkie wyspy.',
        'Add a cargo: a cup of water that must be carried round all the islands and stay full.',
      ],
    ],
    mistakes: [
      [
        'Wchodzenie na stację, zanim zwolni ją poprzednia załoga.',
        'Entering a station before the last crew has left it.',
      ],
      ['Wyręczanie młodszych przez najstarsze dziecko.', 'The oldest child doing the tasks for the younger ones.'],
    ],
    safety: [
      [
        'Przy każdej zmianie policz załogi, a po trzeciej zrób przerwę na wodę w cieniu; rzucamy na zewnątrz koła, gdy nikt nie zbiera woreczków.',
        'Count the crews at every change and take a drink in the shade after the third; throw away from the circle, and only when nobody is collecting beanbags.',
      ],
    ],
    equipment: [
      gear.cones,
      ['skrzynia ze skarbem dla wszystkich', 'chest with treasure for everyone'],
      ['list kapitana i karty zadań', 'captain’s letter and task cards'],
      gear.beanbags,
      gear.hoops,
      ['mapa pocięta na kawałki', 'map cut into pieces'],
    ],
    diagram: [
      itemAt('box', 50, 48),
      textAt(50, 57, 'Skarb', 'Treasure'),
      coneAt(50, 12, 'red'),
      coneAt(78, 31, 'blue'),
      coneAt(78, 69, 'green'),
      coneAt(50, 88, 'yellow'),
      coneAt(22, 69, 'orange'),
      coneAt(22, 31, 'purple'),
      numbersAt([50, 20], [71, 35], [71, 65], [50, 80], [29, 65], [29, 35]),
      pointArrow('move', [54, 14], [75, 28]),
      pointArrow('move', [78, 36], [78, 64]),
      pointArrow('move', [75, 72], [54, 86]),
      pointArrow('move', [46, 86], [25, 72]),
      pointArrow('move', [22, 64], [22, 36]),
    ],
  }),

  drill('game', 'zdobycie-flagi', {
    numbers: { age: [8, 15], minutes: [12, 25], players: [12, 20], levels: 'ia', intensity: 4 },
    tags: 'gra-druzynowa flaga strategia bieg',
    title: ['Zdobyć flagę', 'Capture the flag'],
    summary: [
      'Dwie drużyny próbują wykraść flagę rywali, strzegąc własnej i ratując zamrożonych kolegów: sam szybki bieg nie wystarczy, potrzebny jest plan.',
      'Two teams try to steal each other’s flag while guarding their own and rescuing frozen teammates: speed alone is not enough, it takes a plan.',
    ],
    setup: [
      'Pole 40×20 m przedziel pachołkami. Na końcach, w strefach 5×5 m, połóż flagi: niebieską drużyny A i czerwoną drużyny B. Czas: 12–25 min.',
      'Halve a 40×20 m field with cones. Put the flags in 5×5 m zones at the ends: blue for team A and red for team B. Time: 12–25 min.',
    ],
    steps: [
      [
        'Przez minutę ustalcie, kto atakuje, kto broni, a kto ratuje. Na sygnał atakujący ruszają po flagę. Obrońcy nie wchodzą do strefy własnej flagi.',
        'Take a minute to decide who raids, who defends and who rescues. At the signal the raiders set off for the flag. Defenders may not enter their own flag zone.',
      ],
      [
        'Kto zostanie dotknięty na połowie rywali, zamarza w miejscu z ręką w górze (x). Jeśli niósł flagę, wraca ona do strefy. W strefie wolno odetchnąć przez 10 sekund.',
        'Anyone tagged in the other half freezes on the spot with a hand up (x). If they had the flag, it goes back to its zone. A raider may rest in the zone for 10 seconds.',
      ],
      [
        'Zamrożonego uwalnia kolega, przybijając mu piątkę. Oboje wracają wtedy bezpiecznie na swoją połowę i dopiero stamtąd mogą znów atakować.',
        'A teammate frees a frozen player with a high five. Both then have a safe passage back to their own half, and only from there may they raid again.',
      ],
      [
        'Przeniesienie flagi za linię środkową daje punkt; flaga wraca, a zamrożeni są wolni. Rozegrajcie 2–4 rundy po 4 minuty, z przerwą na wodę i zmianę ról.',
        'Carrying the flag over the centre line scores a point; the flag goes back and the frozen go free. Play 2–4 rounds of 4 minutes, with breaks to drink and change roles.',
      ],
    ],
    coaching: [
      [
        'Atakujcie we dwoje: jedna osoba odciąga obrońcę, druga biegnie po flagę.',
        'Raid in twos: one draws the defender away while the other goes for the flag.',
      ],
      [
        'Gdy ktoś stoi zamrożony dłużej niż minutę, ogłoś odwilż dla wszystkich.',
        'If anyone stays frozen for more than a minute, announce a thaw for all.',
      ],
    ],
    easier: [
      [
        'Złapany nie zamarza, tylko wraca na swoją połowę i gra dalej.',
        'A tagged player does not freeze but goes back to their own half and plays on.',
      ],
    ],
    harder: [
      [
        'Dodaj każdej drużynie drugą flagę w rogu pola, żeby rozciągnąć obronę.',
        'Add a second flag for each team in a corner of the field to stretch the defence.',
      ],
    ],
    mistakes: [
      [
        'Atak całą drużyną i pozostawienie flagi bez obrony.',
        'Raiding with the whole team and leaving the flag unguarded.',
      ],
      ['Udawanie, że nie poczuło się dotknięcia.', 'Pretending not to have felt the tag.'],
    ],
    safety: [
      [
        'Flagi to chusty bez drzewców; łapiemy lekkim dotknięciem, bez pchania, podcinania i ciągnięcia za ubranie, na polu bez dziur.',
        'The flags are cloths without sticks; tag with a light touch, never a push, trip or tug at clothes, on ground free of holes.',
      ],
    ],
    equipment: [gear.cones, ['chusty: niebieska i czerwona', 'cloths: one blue, one red'], gear.bibsInTwoColours],
    diagram: [
      rectZone(5, 20, 90, 60),
      itemsAt('cone', ...rowPoints([50], [20, 40, 60, 80])),
      rectZone(5, 42, 12, 16, 'blue'),
      rectZone(83, 42, 12, 16, 'red'),
      itemAt('target', 10, 50, { color: 'blue' }),
      itemAt('target', 90, 50, { color: 'red' }),
      numberedPlayersAt('A', [40, 30], [38, 62], [23, 50]),
      numberedPlayersAt('B', [68, 52], [62, 70], [79, 62]),
      pointArrow('run', [43, 30], [70, 30], [87, 47]),
    ],
    frames: [
      {
        caption: ['Obrońca dotyka atakującego, a ten zamarza', 'A defender tags the raider, who freezes'],
        elements: [
          playerAt(70, 30, 'A', 'x'),
          playerAt(38, 62, 'A', '2'),
          playerAt(23, 50, 'A', '3'),
          numberedPlayersAt('B', [68, 52], [62, 70], [79, 62]),
          pointArrow('move', [68, 48], [70, 34]),
        ],
      },
      {
        caption: [
          'Kolega przybija piątkę i uwolniony wraca na swoją połowę',
          'A teammate gives a high five and the freed raider goes home',
        ],
        elements: [
          playerAt(70, 30, 'A', 'x'),
          playerAt(38, 62, 'A', '2'),
          playerAt(23, 50, 'A', '3'),
          numberedPlayersAt('B', [77, 46], [62, 70], [79, 62]),
          pointArrow('run', [40, 59], [68, 34]),
          pointArrow('run', [67, 29], [42, 29]),
        ],
      },
      {
        caption: [
          'Flaga przeniesiona za linię środkową daje punkt',
          'The flag carried over the centre line scores a point',
        ],
        elements: [
          numberedPlayersAt('A', [86, 46], [64, 60], [23, 50]),
          numberedPlayersAt('B', [70, 54], [62, 70], [79, 62]),
          pointArrow('run', [84, 42], [74, 29], [58, 28], [40, 32]),
        ],
      },
    ],
  }),

  drill('game', 'dwa-ognie-z-piankowa-pilka', {
    numbers: { age: [8, 14], minutes: [10, 20], players: [10, 20], levels: 'bia', intensity: 4 },
    tags: 'dwa-ognie rzuty refleks gra-druzynowa',
    title: ['Dwa ognie z piankową piłką', 'Dodgeball with a foam ball'],
    summary: [
      'Zbici nie siadają na ławce, tylko rzucają zza pleców rywali, więc wszyscy do końca podają, celują i robią uniki, a miękka piłka odbiera strach przed trafieniem.',
      'Players who are hit throw from behind their opponents instead of sitting out, so everyone passes, aims and dodges to the end, and the soft ball takes away the fear.',
    ],
    setup: [
      'Boisko 18×8 m przedziel pachołkami. Drużyny A i B zajmują po połowie; każda wysyła jedną osobę (x) za linię końcową rywali. Czas: 10–20 min.',
      'Halve an 18×8 m court with cones. Teams A and B take a half each, and each sends one player (x) behind the opponents’ end line. Time: 10–20 min.',
    ],
    steps: [
      [
        'Wylosuj, kto zaczyna. Z piłką wolno zrobić 3 kroki i trzymać ją 5 sekund; potem rzućcie w rywala, nie przekraczając linii, albo podajcie górą do swojego gracza x.',
        'Toss for who starts. With the ball you may take 3 steps and hold it for 5 seconds; then throw at an opponent without crossing the line, or pass overhead to your own x.',
      ],
      [
        'Zbity jest ten, kogo piłka trafi z powietrza poniżej barków, po czym spadnie na ziemię. Złapanie piłki, trafienie po koźle i trafienie w głowę nie zbijają.',
        'You are out if the ball hits you below the shoulders before bouncing and then drops to the ground. A catch, a hit after a bounce and a hit on the head do not put you out.',
      ],
      [
        'Zbity obchodzi boisko bokiem, staje za linią końcową rywali i dalej rzuca. Piłkę z ziemi bierze drużyna, na której polu leży, a zza linii końcowej – stojący tam gracze x.',
        'A player who is out walks round the side, stands behind the opponents’ end line and keeps throwing. A loose ball belongs to the team in whose half it stops, or behind an end line to the x players there.',
      ],
      [
        'Runda trwa 4 minuty albo do zbicia całej drużyny; wygrywa ta, której zostało więcej osób w polu. Zagrajcie 2–4 rundy, zmieniając strony i graczy x.',
        'A round lasts 4 minutes or until one team is all out; the team with more players left on court wins. Play 2–4 rounds, changing ends and the x players.',
      ],
    ],
    coaching: [
      [
        'Stój zawsze przodem do piłki i cofaj się, gdy przeleci na drugą stronę.',
        'Always face the ball, and back away when it flies over to the other side.',
      ],
      [
        'Szybkie podanie za plecy rywali daje więcej niż mocny rzut z daleka.',
        'A quick pass behind the opponents does more than a hard throw from far away.',
      ],
    ],
    easier: [
      [
        'Każdy ma 2 życia i schodzi z pola dopiero po drugim trafieniu.',
        'Everyone has 2 lives and leaves the court only after the second hit.',
      ],
    ],
    harder: [
      [
        'Dodaj drugą piłkę, tak by atak mógł przyjść z obu stron naraz.',
        'Add a second ball so that attacks can come from both sides at once.',
      ],
    ],
    mistakes: [
      ['Stawanie w gromadce, w którą łatwo trafić.', 'Huddling in a bunch that is easy to hit.'],
      ['Oddawanie wszystkich rzutów najsilniejszemu.', 'Leaving every throw to the strongest player.'],
    ],
    safety: [
      [
        'Gramy wyłącznie suchą piłką z pianki i celujemy poniżej barków; po trafieniu w głowę zatrzymaj grę i sprawdź, jak czuje się dziecko.',
        'Play only with a dry foam ball and aim below the shoulders; after a hit on the head, stop the game and check on the child.',
      ],
    ],
    equipment: [
      ['piłka piankowa', 'foam ball'],
      gear.cones,
      ['taśma do wyznaczenia boiska', 'tape for marking the court'],
    ],
    diagram: [
      rectZone(10, 32, 80, 36),
      itemsAt('cone', ...rowPoints([50], [32, 50, 68])),
      numberedPlayersAt('A', [39, 58], [38, 40], [24, 40], [22, 58]),
      numberedPlayersAt('B', [64, 40], [62, 59], [78, 42], [76, 60]),
      itemAt('ball', 43, 58),
      pointArrow('throw', [45, 58], [59, 59]),
      playerAt(95, 50, 'A', 'x'),
      playerAt(5, 50, 'B', 'x'),
    ],
    frames: [
      {
        caption: [
          'Zbity gracz 2 idzie bokiem za linię drużyny A',
          'Player 2 is hit and walks round behind team A’s line',
        ],
        elements: [
          numberedPlayersAt('A', [39, 58], [38, 40], [24, 40], [22, 58]),
          numberedPlayersAt('B', [64, 40], [62, 59], [78, 42], [76, 60]),
          playerAt(95, 50, 'A', 'x'),
          playerAt(5, 50, 'B', 'x'),
          pointArrow('move', [61, 64], [42, 82], [6, 68]),
        ],
      },
      {
        caption: [
          'Zbici rzucają zza linii końcowych, gdy dostaną piłkę',
          'Players who are out throw from the end lines when the ball reaches them',
        ],
        elements: [
          numberedPlayersAt('A', [39, 58], [38, 40], [24, 40], [22, 58]),
          playerAt(64, 40, 'B', '1'),
          playerAt(78, 42, 'B', '3'),
          playerAt(76, 60, 'B', '4'),
          playerAt(95, 50, 'A', 'x'),
          playerAt(5, 50, 'B', 'x'),
          playerAt(5, 63, 'B', 'x'),
          pointArrow('throw', [8, 49], [21, 42]),
          pointArrow('throw', [92, 51], [79, 58]),
        ],
      },
    ],
  }),

  drill('game', 'sztafeta-z-gabkami', {
    numbers: { age: [6, 12], minutes: [12, 20], players: [12, 30], levels: 'bia', intensity: 3 },
    tags: 'woda sztafeta upal gra-druzynowa',
    title: ['Sztafeta z gąbkami', 'The sponge relay'],
    summary: [
      'Drużyny przenoszą wodę gąbką z wiadra do pojemnika – liczy się to, ile doniosą, a nie kto pierwszy, i każdy przy okazji chłodzi się w gorący dzień.',
      'Teams carry water by sponge from a bucket to a container – what counts is how much arrives, not who is first, and everyone cools off on a hot day.',
    ],
    setup: [
      'Na trawie wyznacz 4 tory po 10 m, co 3 m. Na starcie każdego postaw wiadro z wodą i gąbką, na końcu pusty pojemnik. Utwórz 4 drużyny. Czas: 12–20 min.',
      'Lay out 4 lanes on grass, 10 m long and 3 m apart. Put a bucket of water with a sponge at each start and an empty container at each end. Make 4 teams. Time: 12–20 min.',
    ],
    steps: [
      [
        'Stańcie rzędami przy wiadrach. Na sygnał pierwsza osoba nasącza gąbkę i niesie ją szybkim marszem do pojemnika swojej drużyny.',
        'Line up by the buckets. At the signal the first player soaks the sponge and carries it at a brisk walk to the team’s container.',
      ],
      [
        'Wyciśnijcie gąbkę do ostatniej kropli, wróćcie swoim torem i podajcie ją następnej osobie do ręki. Potem stańcie na końcu rzędu.',
        'Squeeze out every last drop, come back along your own lane and hand the sponge to the next player. Then go to the back of the line.',
      ],
      [
        'Po 3 minutach zatrzymaj grę, postaw pojemniki obok siebie i porównajcie poziom wody. Daj drużynom minutę na naradę, jak gubić jej mniej.',
        'After 3 minutes stop the game, stand the containers side by side and compare the levels. Give the teams a minute to work out how to spill less.',
      ],
      [
        'Przelejcie wodę do wiader i rozegrajcie jeszcze 2 rundy, ostatnią z gąbką nad głową. Tym, co zostanie, podlejcie drzewa lub grządki.',
        'Pour the water back into the buckets and play 2 more rounds, the last with the sponge held overhead. Use what is left to water trees or flower beds.',
      ],
    ],
    coaching: [
      [
        'Nieś gąbkę na otwartych dłoniach, bo ściśnięta gubi wodę po drodze.',
        'Carry the sponge on open palms, because a squeezed one loses its water on the way.',
      ],
      [
        'Dziecko, które nie chce się zmoczyć, może mierzyć czas i poziom wody.',
        'A child who does not want to get wet can keep time and measure the water.',
      ],
    ],
    easier: [
      [
        'Skróć tory do 5 m i napełniajcie jeden wspólny pojemnik.',
        'Shorten the lanes to 5 m and fill one shared container.',
      ],
    ],
    harder: [
      [
        'Nieście gąbkę parami, każdy jedną ręką, nie ściskając jej po drodze.',
        'Carry the sponge in pairs, one hand each, without squeezing it on the way.',
      ],
    ],
    mistakes: [
      ['Rzucanie gąbki zamiast podania jej do ręki.', 'Throwing the sponge instead of handing it over.'],
      ['Wyciskanie w pośpiechu, obok pojemnika.', 'Squeezing in a hurry and missing the container.'],
    ],
    safety: [
      [
        'Mokra trawa jest śliska, więc maszerujemy, a rozmokłe tory przenosimy; wody z wiader nie pijemy i nie zostawiamy jej bez nadzoru.',
        'Wet grass is slippery, so walk, and move any lane that gets muddy; nobody drinks from the buckets, and they are never left full unattended.',
      ],
    ],
    equipment: [
      ['wiadra z wodą', 'buckets of water'],
      ['duże gąbki', 'large sponges'],
      ['jednakowe przezroczyste pojemniki', 'identical clear containers'],
    ],
    diagram: [
      itemsAt('box', ...rowPoints([12], [26, 44, 62, 80])),
      itemsAt('target', ...rowPoints([88], [26, 44, 62, 80])),
      playerAt(19, 26, 'A', '1'),
      playerAt(19, 44, 'B', '1'),
      playerAt(19, 62, 'A', '2'),
      playerAt(19, 80, 'B', '2'),
      pointArrow('move', [23, 26], [84, 26]),
      pointArrow('move', [84, 44], [23, 44]),
      pointArrow('move', [23, 62], [84, 62]),
      pointArrow('move', [84, 80], [23, 80]),
      textAt(50, 12, 'Wiadro → pojemnik', 'Bucket → container'),
    ],
  }),

  drill('game', 'stonoga', {
    numbers: { age: [6, 13], minutes: [8, 15], players: [12, 30], levels: 'bia', intensity: 3 },
    tags: 'wspolpraca rytm stonoga sztafeta',
    title: ['Stonoga', 'The centipede'],
    summary: [
      'Drużyna połączona w łańcuch pokonuje slalom równym krokiem i nie może się rozerwać: dzieci przekonują się, że wspólny rytm daje więcej niż pośpiech.',
      'A team linked in a chain walks a slalom in step and must not come apart: the children find that a shared rhythm gets them further than hurrying.',
    ],
    setup: [
      'Ustaw 2 slalomy po 4 pachołki co 3 m, a za nimi wspólną linię mety z bramką. Drużyny A i B stają na starcie w rzędach po 3–8 osób. Czas: 8–15 min.',
      'Set 2 slaloms of 4 cones 3 m apart and, beyond them, one finish line marked by a gate. Teams A and B line up at the start in files of 3–8. Time: 8–15 min.',
    ],
    steps: [
      [
        'Połóżcie dłonie na barkach osoby przed sobą. Głowa stonogi (1) woła „lewa, prawa”, a wy maszerujecie w miejscu, aż wszystkie nogi pójdą równo.',
        'Put your hands on the shoulders of the person in front. The centipede’s head (1) calls “left, right” and you march on the spot until all the legs move together.',
      ],
      [
        'Przejdźcie slalom na próbę, mijając pachołki raz z lewej, raz z prawej. Głowa skręca szerokim łukiem, żeby ogon też się zmieścił.',
        'Walk the slalom once for practice, passing the cones on the left and right in turn. The head takes wide bends so that the tail gets round too.',
      ],
      [
        'Na sygnał rusza po jednej stonodze z każdej drużyny. Gdy łańcuch pęknie, stańcie, połączcie się i policzcie do trzech. Punkt zdobywa ta, której ogon pierwszy minie metę.',
        'At the signal one centipede from each team sets off. If the chain breaks, stop, link up and count to three. The one whose tail crosses the finish first scores a point.',
      ],
      [
        'Po każdym przejściu głowa idzie na koniec rzędu. Rozegrajcie 4–6 wyścigów; w ostatnim przejście bez zerwania daje dodatkowy punkt.',
        'After each crossing the head goes to the back of the file. Hold 4–6 races; in the last one, getting through unbroken earns an extra point.',
      ],
    ],
    coaching: [
      [
        'Długość kroku wyznacza ten, kto ma najkrótsze nogi.',
        'Whoever has the shortest legs sets the length of the step.',
      ],
      [
        'Gdy dzieci depczą sobie po piętach, zatrzymaj je i zacznijcie znów od lewej nogi.',
        'When they tread on each other’s heels, stop them and start again on the left foot.',
      ],
    ],
    easier: [
      [
        'Idźcie trójkami po prostej, trzymając się wspólnej szarfy.',
        'Walk in threes in a straight line, all holding one sash.',
      ],
    ],
    harder: [
      [
        'Idźcie w ciszy, łapiąc rytm tylko z ruchu barków osoby z przodu.',
        'Walk in silence, taking the rhythm only from the shoulders in front.',
      ],
    ],
    mistakes: [
      [
        'Przyspieszanie głowy, gdy ogon jest jeszcze na zakręcie.',
        'The head speeding up while the tail is still on a bend.',
      ],
      ['Wieszanie się na barkach poprzednika.', 'Hanging on the shoulders of the person in front.'],
    ],
    safety: [
      [
        'Stonoga maszeruje, nigdy nie biegnie; nie trzymamy za szyję ani kaptur, a gdy ktoś się potknie, wszyscy puszczają i stają.',
        'The centipede walks and never runs; nobody holds a neck or a hood, and if anyone stumbles, everyone lets go and stops.',
      ],
    ],
    equipment: [gear.cones, ['bramka do oznaczenia mety', 'gate to mark the finish']],
    diagram: [
      slalomTrack('A', 30),
      slalomTrack('B', 70),
      itemAt('goal', 92, 30, { rot: 90 }),
      textAt(92, 16, 'Meta', 'Finish'),
    ],
  }),

  drill('reflection', 'krag-ogniska-ciepla', {
    numbers: { age: [6, 13], minutes: [8, 12], players: [3, 40], levels: 'bia', intensity: 1 },
    tags: 'refleksja krag zakonczenie-dnia emocje',
    familySafe: true,
    title: ['Krąg przy latarence', 'The lantern circle'],
    summary: [
      'Kamyk wędruje wokół latarenki, a kto go trzyma, opowiada o najlepszej chwili dnia; grupa wycisza się i wraca do domu z dobrym wspomnieniem.',
      'A pebble travels round a lantern and whoever holds it tells of the best moment of the day; the group winds down and goes home with a good memory.',
    ],
    setup: [
      'W cichym miejscu usiądźcie na kocach w kręgu o średnicy 3–8 m. Na środku, zamiast ogniska, postaw latarenkę i połóż przy niej kamyk. Czas: 8–12 min.',
      'Somewhere quiet, sit on blankets in a circle 3–8 m across. In the middle, in place of a campfire, put a lantern with a pebble beside it. Time: 8–12 min.',
    ],
    steps: [
      [
        'Włącz latarenkę i weźcie 3 spokojne oddechy. Przypomnij półgłosem, co działo się od rana, i zostaw 20 sekund ciszy na wybranie jednej chwili.',
        'Switch on the lantern and take 3 calm breaths together. In a low voice recall what has happened since morning, and leave 20 seconds of silence to choose one moment.',
      ],
      [
        'Weź kamyk i zacznij: „Najlepiej było mi dziś, kiedy…”. Podaj go osobie po lewej. Mówi tylko ten, kto trzyma kamyk, jednym lub dwoma zdaniami.',
        'Pick up the pebble and begin: “My best moment today was when…” Pass it to your left. Only the person holding the pebble speaks, in one or two sentences.',
      ],
      [
        'Kto czuł podobnie, kładzie bez słowa dłoń na sercu. Kto nie chce mówić, podaje kamyk dalej; po okrążeniu zapytaj, czy ktoś chce go dostać jeszcze raz.',
        'Anyone who felt the same silently puts a hand on their heart. Anyone who prefers not to speak passes the pebble on; after the round, ask if someone would like it back.',
      ],
      [
        'Odłóż kamyk na środek i podziękuj grupie za jedną konkretną rzecz. Policzcie szeptem do trzech i dmuchnijcie, a ty w tej chwili zgaś latarenkę.',
        'Put the pebble back in the middle and thank the group for one particular thing. Whisper a count of three and blow together as you switch the lantern off.',
      ],
    ],
    coaching: [
      [
        'Na każdą wypowiedź odpowiadaj tak samo: spojrzeniem i krótkim „dziękuję”.',
        'Answer every child in the same way: with a look and a short “thank you”.',
      ],
      [
        'Ponad 20 dzieci podziel na dwa kręgi, żeby ostatnie też miały słuchaczy.',
        'Split more than 20 children into two circles so that the last still have listeners.',
      ],
    ],
    easier: [
      [
        'Wystarczy jedno słowo albo pokazanie ulubionej zabawy gestem.',
        'One word is enough, or a mime of the favourite game.',
      ],
    ],
    harder: [
      [
        'W drugim okrążeniu każdy mówi, co było dziś trudne i co mu wtedy pomogło.',
        'In a second round everyone says what was hard today and what helped.',
      ],
    ],
    mistakes: [
      ['Komentowanie i poprawianie cudzych wspomnień.', 'Commenting on or correcting other people’s memories.'],
      ['Naciskanie na dziecko, które woli milczeć.', 'Pressing a child who would rather stay quiet.'],
    ],
    safety: [
      [
        'Używamy latarenki na baterie, nigdy ognia; jeśli dziecko powie coś niepokojącego, nie dopytuj przy grupie, lecz porozmawiaj z nim zaraz potem na osobności.',
        'Use a battery lantern, never a flame; if a child says something worrying, do not probe in front of the group but talk privately straight afterwards.',
      ],
    ],
    equipment: [
      ['latarenka na baterie', 'battery lantern'],
      ['gładki kamyk', 'smooth pebble'],
      ['koce do siedzenia', 'blankets to sit on'],
    ],
    diagram: [
      numberedRing(50, 50, 28, 12),
      itemAt('ball', 50, 50),
      circleZone(50, 50, 8, 'yellow'),
      pointArrow('pass', [52, 23], [61, 25]),
      textAt(50, 91, 'Mówi ten, kto ma kamyk', 'The pebble holder speaks'),
    ],
  }),

  drill('reflection', 'pocztowka-z-polkolonii', {
    numbers: { age: [6, 13], minutes: [12, 20], players: [4, 40], levels: 'bia', intensity: 1 },
    tags: 'pocztowka rysunek pamiatka refleksja',
    familySafe: true,
    title: ['Pocztówka z półkolonii', 'A postcard from camp'],
    summary: [
      'Każde dziecko rysuje scenę z dzisiejszego dnia i dopisuje kilka słów do bliskiej osoby – powstaje pamiątka, od której w domu łatwo zacząć rozmowę.',
      'Each child draws a scene from the day and adds a few words to someone close – a keepsake that makes it easy to start talking at home.',
    ],
    setup: [
      'Dzieci siadają łukiem w cieniu, na placyku około 6×6 m, z kartonikami i kredkami. Przed nimi połóż wzór obu stron kartki, za nimi pudełko. Czas: 12–20 min.',
      'The children sit in an arc in a shady spot of about 6×6 m, with cards and crayons. Lay a model of both sides of the card in front and the box behind them. Time: 12–20 min.',
    ],
    steps: [
      [
        'Pokaż wzór: z przodu obrazek, z tyłu wiadomość. Poproś, by każdy zamknął oczy i wybrał chwilę, której najchętniej zrobiłby dziś zdjęcie.',
        'Show the model: a picture on the front, a message on the back. Ask everyone to close their eyes and choose the moment they would most like to have photographed today.',
      ],
      [
        'Przez 6–8 minut rysujcie tę scenę na całej przedniej stronie. Niech będzie widać, gdzie to było, kto tam był i co robił.',
        'Spend 6–8 minutes drawing that scene over the whole front. Show where it was, who was there and what they were doing.',
      ],
      [
        'Z tyłu napiszcie, do kogo jest kartka, i dokończcie 2 zdania: „Dziś udało mi się…” oraz „Zapytaj mnie o…”. Dodajcie podpis, datę i własny znaczek.',
        'On the back, write who the card is for and finish 2 sentences: “Today I managed to…” and “Ask me about…” Add your name, the date and a stamp of your own design.',
      ],
      [
        'Kto chce, pokazuje pocztówkę sąsiadowi. Wrzućcie kartki do pudełka; przy odbiorze dyżurny listonosz rozda je autorom, by sami je wręczyli.',
        'Anyone who wishes shows their card to a neighbour. Post the cards in the box; at home time the day’s postie hands them back for the children to deliver themselves.',
      ],
    ],
    coaching: [
      [
        'Zamiast zgadywać, co jest na rysunku, poproś: „Opowiedz mi o nim”.',
        'Instead of guessing what a drawing shows, say, “Tell me about it.”',
      ],
      [
        'Adresata wybiera dziecko: może to być babcia, brat albo ono samo za rok.',
        'The child chooses who it is for: a granny, a brother or themselves a year from now.',
      ],
    ],
    easier: [
      [
        'Dziecko tylko rysuje, a jedno zdanie dyktuje opiekunowi.',
        'The child only draws and dictates one sentence to the leader.',
      ],
    ],
    harder: [
      [
        'Opisz tę chwilę trzema zmysłami: co było widać, co słychać i czym pachniało.',
        'Describe the moment through three senses: what you saw, heard and smelt.',
      ],
    ],
    mistakes: [
      ['Poprawianie pisowni na gotowej pamiątce.', 'Correcting the spelling on a finished keepsake.'],
      ['Wrzucanie kartki bez podpisu autora.', 'Posting a card without the author’s name.'],
    ],
    safety: [
      [
        'Na kartkach nie piszemy adresów ani telefonów; nie czytamy ich na głos i nie fotografujemy bez zgody autora.',
        'No addresses or phone numbers go on the cards, and none is read aloud or photographed unless its author agrees.',
      ],
    ],
    equipment: [
      ['kartoniki formatu A6', 'A6 cards'],
      ['kredki', 'crayons'],
      ['pudełko na pocztówki', 'postcard box'],
    ],
    diagram: [
      rectZone(12, 14, 36, 24, 'yellow'),
      rectZone(52, 14, 36, 24, 'blue'),
      textAt(30, 26, 'Przód: rysunek', 'Front: picture'),
      textAt(70, 26, 'Tył: wiadomość', 'Back: message'),
      numberedPlayersAt('neutral', [22, 54], [35, 63], [50, 66], [65, 63], [78, 54]),
      itemAt('box', 50, 86),
    ],
  }),

  drill('reflection', 'os-czasu-dnia', {
    numbers: { age: [7, 13], minutes: [10, 20], players: [2, 32], levels: 'bia', intensity: 1 },
    tags: 'os-czasu refleksja emocje plan',
    familySafe: true,
    title: ['Oś czasu naszego dnia', 'Our day on a timeline'],
    summary: [
      'Grupa odtwarza dzień na długim pasie papieru i zaznacza naklejkami swoje nastroje: widać, że tę samą chwilę można przeżyć różnie i co warto jutro zmienić.',
      'The group retraces the day on a long paper strip and marks its moods with stickers: it shows that one moment can feel different to each child, and what to change tomorrow.',
    ],
    setup: [
      'Rozwiń na twardym podłożu pas papieru 3×0,5 m i narysuj wzdłuż strzałkę od rana do teraz. Dzieci siadają po jednej stronie, każde z 5 naklejkami. Czas: 10–20 min.',
      'Unroll a 3×0.5 m paper strip on firm ground and draw an arrow along it from morning to now. The children sit along one side with 5 stickers each. Time: 10–20 min.',
    ],
    steps: [
      [
        'Przypomnijcie sobie 5 najważniejszych wydarzeń dnia i ustalcie ich kolejność. Ochotnicy rysują je nad strzałką i numerują od 1 do 5.',
        'Recall the 5 main events of the day and agree on their order. Volunteers draw them above the arrow and number them 1 to 5.',
      ],
      [
        'Na każdej naklejce narysujcie minę: wesołą, spokojną, smutną albo złą. Podchodźcie po 5 osób i przyklejcie po jednej pod każdym wydarzeniem, tak jak się wtedy czuliście.',
        'Draw a face on each sticker: happy, calm, sad or cross. Come up 5 at a time and stick one under each event to show how you felt then.',
      ],
      [
        'Obejrzyjcie oś od lewej do prawej. Zapytaj, gdzie jest najwięcej uśmiechów, a gdzie miny najbardziej się różnią; 2–3 chętnych opowiada dlaczego.',
        'Look along the line from left to right. Ask where the most smiles are and where the faces differ most; 2–3 volunteers say why.',
      ],
      [
        'Wybierzcie jedną rzecz, którą chcecie jutro powtórzyć, i jedną do zmiany. Zapisz obie przy grocie strzałki i wróć do nich rano.',
        'Choose one thing to do again tomorrow and one to change. Write both by the arrowhead and come back to them in the morning.',
      ],
    ],
    coaching: [
      [
        'Przyjmij smutną minę tak samo życzliwie jak wesołą, bez przekonywania, że było fajnie.',
        'Welcome a sad face as warmly as a happy one, without insisting that it was fun.',
      ],
      [
        'Pomagaj nazwać uczucie dokładniej: zmęczenie, nuda, duma, ulga.',
        'Help them name a feeling more exactly: tired, bored, proud, relieved.',
      ],
    ],
    easier: [
      [
        'Narysuj wcześniej 3 wydarzenia i daj do wyboru tylko 2 miny.',
        'Draw 3 events beforehand and offer a choice of just 2 faces.',
      ],
    ],
    harder: [
      [
        'Każdy rysuje własną linię nastroju, która wznosi się i opada wzdłuż osi.',
        'Everyone draws a mood line of their own that rises and falls along the strip.',
      ],
    ],
    mistakes: [
      ['Rysowanie takiej miny, jaką wybrał kolega.', 'Drawing the same face as a friend.'],
      ['Dochodzenie, kto przykleił złą minę.', 'Trying to find out who put up a cross face.'],
    ],
    safety: [
      [
        'Naklejek nie podpisujemy i nikt nie musi się z nich tłumaczyć; o kłótniach i przykrościach rozmawiaj z dzieckiem poza grupą.',
        'Stickers carry no names and nobody has to explain theirs; talk about quarrels and hurt feelings with the child away from the group.',
      ],
    ],
    equipment: [['rolka papieru', 'roll of paper'], stickers, feltTips],
    diagram: [
      rectZone(6, 36, 88, 14, 'white'),
      pointArrow('move', [9, 43], [91, 43]),
      numbersAt(...rowPoints([16, 33, 50, 67, 84], [35])),
      numberedPlayersAt('neutral', ...rowPoints([22, 36, 50, 64, 78], [66])),
      textAt(50, 20, 'Od rana do teraz', 'From morning to now'),
    ],
  }),

  drill('reflection', 'dyplomy-mocnych-stron', {
    numbers: { age: [6, 13], minutes: [20, 30], players: [8, 40], levels: 'bia', intensity: 1 },
    tags: 'dyplom pochwala zakonczenie-turnusu mocne-strony',
    title: ['Dyplomy mocnych stron', 'Certificates of strengths'],
    summary: [
      'Na zakończenie turnusu każde dziecko dostaje dyplom za coś, co naprawdę pokazało, i słyszy o tym przy całej grupie – wraca do domu z poczuciem, że je zauważono.',
      'At the end of camp every child receives a certificate for something they really showed, and hears it in front of the group – they leave knowing they were noticed.',
    ],
    setup: [
      'Dzień wcześniej wypisz każdemu dyplom z inną mocną stroną. Dzieci siadają w kręgu o średnicy 6–10 m, a opiekun (O) staje tuż za nim z dyplomami. Czas: 20–30 min.',
      'The day before, write everyone a certificate for a different strength. The children sit in a circle 6–10 m across, the leader (O) just outside it with the certificates. Time: 20–30 min.',
    ],
    steps: [
      [
        'Przypomnij 3 wspólne przygody z turnusu. Powiedz, że dziś nie ma miejsc ani zwycięzców, bo każdy wniósł do grupy coś innego.',
        'Recall 3 adventures you have shared at camp. Explain that there are no places or winners today, because everyone brought something different to the group.',
      ],
      [
        'Czytaj imię, tytuł i jedno zdanie o prawdziwym zdarzeniu, na przykład: „Ola, mistrzyni wytrwałości: wiązała ósemkę tak długo, aż wyszła”.',
        'Read out the name, the title and one sentence about a real event, for example: “Ola, champion of sticking at it: she kept tying that knot until it came right.”',
      ],
      [
        'Wejdź z dyplomem do kręgu. Dziecko odbiera go i wybiera gratulacje: uścisk dłoni, piątkę albo ukłon. Grupa nagradza każdego tak samo, 3 klaśnięciami i okrzykiem.',
        'Step into the circle with the certificate. The child takes it and chooses a handshake, a high five or a bow. The group salutes everyone alike, with 3 claps and a cheer.',
      ],
      [
        'Podajcie dyplom osobie po lewej: przykleja na odwrocie naklejkę, dopisuje lub rysuje coś miłego i go oddaje. Na koniec unieście wszystkie dyplomy naraz.',
        'Pass your certificate to the person on your left, who puts a sticker on the back, writes or draws something kind and returns it. To finish, hold all the certificates up together.',
      ],
    ],
    coaching: [
      [
        'Notuj dobre chwile przez cały turnus, zaczynając od najcichszych dzieci.',
        'Note good moments throughout the camp, starting with the quietest children.',
      ],
      [
        'Sprawdź dyplomy z listą i miej w zapasie kilka czystych.',
        'Check the certificates against the register and keep a few blank ones spare.',
      ],
    ],
    easier: [
      [
        'Onieśmielonemu dziecku podaj dyplom tam, gdzie siedzi.',
        'Take the certificate to a shy child where they are sitting.',
      ],
    ],
    harder: [
      [
        'Dzieci dzień wcześniej losują imiona i same układają pochwały, które sprawdzasz.',
        'The day before, the children draw names and write the praise themselves for you to check.',
      ],
    ],
    mistakes: [
      [
        'Ogólniki, które pasują do każdego, jak „za udział”.',
        'Vague praise that fits anyone, such as “for taking part”.',
      ],
      ['Tytuły z ukrytą przyganą, jak „król spóźnień”.', 'Titles with a hidden dig, such as “king of lateness”.'],
    ],
    safety: [
      [
        'Chwalimy za czyny, nigdy za wygląd, i nie zdradzamy prywatnych spraw; długą uroczystość urządź w cieniu, z wodą pod ręką.',
        'Praise what children did, never their looks, and give away nothing private; hold a long ceremony in the shade with water to hand.',
      ],
    ],
    equipment: [['imienne dyplomy', 'named certificates'], stickers, feltTips],
    diagram: [
      numberedRing(50, 54, 28, 10),
      playerAt(50, 17, 'coach', 'O'),
      itemAt('card', 50, 33),
      textAt(50, 5, 'Dyplom dla każdego', 'A certificate for all'),
      circleZone(50, 54, 30),
    ],
  }),
];
