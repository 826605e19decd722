/*
 * Builds a list of orienteering exercises, each with Polish and English wording and a small plan
 * of the field. One call to exerciseAuthoring takes the shared numbers and yields drill, which the
 * default export calls once per exercise with a phase, a slug and a body. Wording that is reused
 * sits in constants declared above the array, because the array is evaluated as the module loads
 * and a const read before its declaration throws. In the diagrams a zone is given as left, top,
 * width and height, and y grows downwards, so the N label sits at y 11 and S at y 89.
 */
import { exerciseAuthoring, numberAt, numbersAt, playerAt, pointArrow, rectZone, type Text, textAt } from '../notation';

/**
 * Six of the eight exercises pass no numbers of their own, so a change here concerns them
 * directly. The other two name just the key that differs: the relay gives players as [6, 24] and
 * the closing drawing exercise gives intensity as 1. The relay needs the higher minimum because it
 * fields two teams that run in pairs or threes: 6 people make two teams of three, and 24 make two
 * teams of twelve, or six pairs each. Before changing a range, check it against the setups and
 * steps below, since those also assume pairs, teams and a certain length of time.
 */
const drill = exerciseAuthoring('orientacja', 'field', {
  numbers: { age: [8, 18], minutes: [6, 12], players: [4, 24], levels: 'bi', intensity: 2 },
});

/**
 * Each Text holds the Polish wording first and the English second, and swapping them would put the
 * wrong language in every place the constant is used. Seven exercises list this item; the closing
 * drawing exercise needs paper and pencils instead. The wording has to stay general because the
 * cards differ: compass letters in the warm-up, control codes on the courses, password letters in
 * the relay. On the course with two controls and a decoy, the three codes must differ, or a pair
 * standing at control 3 could not tell from the card that it had gone wrong.
 */
const controls: Text = ['pachołki i karty z kodami', 'cones and code cards'];
/**
 * Six exercises list the sketches. The warm-up works from the cards alone, and the closing
 * exercise starts by collecting the sketches so that the group draws from memory. The north mark
 * is part of the item because setting the map depends on it: a pair turns the sheet until two
 * landmarks line up with the ground, and the partner then checks that the arrow points north.
 * Sketches also carry what a given exercise adds, such as the expected codes, the hatched lake or
 * the pretend hazard, so they have to be prepared per exercise.
 */
const maps: Text = ['szkice terenu z zaznaczoną północą', 'sketch maps of the area with north marked'];
/**
 * Every exercise puts this rule first in its safety list, so an edit changes all eight and must
 * suit a walk in a square as well as a relay run in pairs. It is one bilingual pair, and safety is
 * a list of such pairs, hence the brackets in [stayInSight]; passed bare, its two language strings
 * would stand where whole rules belong. The relay adds a second rule about loops that must not
 * cross and partners who stay together. The curly apostrophe in the English text matters too: a
 * straight one would end the single-quoted string.
 */
const stayInSight: Text = [
  'Ćwiczymy na zamkniętym terenie bez ruchu pojazdów, zawsze w zasięgu wzroku prowadzącego. Przed startem pokaż granice i ustal sygnał powrotu, a po ćwiczeniu policz grupę.',
  'Use a closed, traffic-free area and stay in the instructor’s sight at all times. Show the boundaries and agree a recall signal before starting, and count the group afterwards.',
];

/**
 * Serves one exercise twice, as the summary and as the single coaching point of the practice
 * entry, so the sentence must read well both as an introduction and as advice to an instructor.
 * The two uses differ in shape: summary takes the pair itself, coaching takes a list and needs the
 * brackets. The example is the pattern the steps ask for: landmark, turn, landmark. One partner
 * studies the sketch for 30 seconds, tells the route in that form, hands the sketch over and then
 * leads from memory, so dropping the example would leave the telling step unexplained.
 */
const rememberLandmarks: Text = [
  'Trasę zapamiętuje się jako krótką opowieść z obiektów i skrętów, na przykład „do ławki, w prawo, do drzewa”, a nie jako kreskę na mapie.',
  'Remember a route as a short story of landmarks and turns, such as “to the bench, right, to the tree”, rather than as a line on the map.',
];
/**
 * Also used as both summary and coaching, here in the last exercise, whose diagram has to agree
 * with it. The thicket spans y 41 to 59, and the start and control 1 both lie at y 50. The upper
 * arrow passes at y 36, 5 units clear of the thicket, while the lower one swings out to y 76, 17
 * units clear. The upper way is therefore the shorter one, and the one that gets the pretend
 * hazard on the sketch. Round two floods the longer way, so the better choice may change; the
 * advice ranks footing and view above length, not one fixed side.
 */
const saferBeforeShorter: Text = [
  'Z dwóch dozwolonych dróg lepsza jest ta o pewnym podłożu i dobrej widoczności, nawet jeśli trzeba nadłożyć kilka kroków.',
  'Of two permitted routes, the better one has firm footing and a clear view, even if it takes a few more steps.',
];

/**
 * The slug mapa-z-pamieci occurs under both cooldown and practice, so only phase and slug together
 * tell the entries apart. Numbered points follow the order of the controls in the steps. Drawn
 * shapes match the text: the lake covers y 30 to 80 while start and control lie at y 50, so the
 * northern way climbs 25 units to y 25 and the southern one drops 35 to y 85, leaving north
 * shorter. In the relay each leg brings two cards, so three legs fill the six letters of KOMPAS or
 * FOREST; replacement words need equal, even lengths in both languages.
 */
export default [
  drill('warmup', 'cztery-kierunki', {
    title: ['Cztery kierunki', 'Four directions'],
    summary: [
      'Marsz po kwadracie, którego boki to strony świata. Uczestnicy odkrywają, że północ zostaje na miejscu, choćby się obrócili.',
      'A walk in a square whose sides are the compass points. Participants discover that north stays put however they turn.',
    ],
    setup: [
      'Wyznacz pachołkami kwadrat 20 × 20 m, jednym bokiem ku prawdziwej północy. Na środku boków połóż karty: N – północ, E – wschód, S – południe, W – zachód. Grupa staje luźno pośrodku.',
      'Cone off a 20 × 20 m square with one side facing real north. Put a card at the middle of each side: N for north, E for east, S for south and W for west. The group spreads out in the middle.',
    ],
    steps: [
      [
        'Wszyscy stają twarzą do N i wskazują wschód po prawej, zachód po lewej i południe za plecami. Potem prowadzący wywołuje kierunek, a grupa maszeruje do właściwego boku i wraca na środek.',
        'Everyone faces N and points to east on the right, west on the left and south behind. The instructor then calls a direction, and the group walks to that side and back to the middle.',
      ],
      [
        'Po 8 hasłach zakryj wszystkie karty oprócz N. Obejdźcie kwadrat wzdłuż boków, raz marszem, raz truchtem; po każdym zakręcie uczestnicy wołają, w którą stronę świata teraz zmierzają.',
        'After 8 calls, cover every card but N. Go round the sides of the square, once walking and once jogging; after each corner everyone calls out which way they are now heading.',
      ],
    ],
    coaching: [
      [
        'Każ najpierw wskazać kierunek ręką, a ruszać dopiero na klaśnięcie. Zobaczysz, kto go zna, a kto tylko idzie za grupą.',
        'Have everyone point first and move only on your clap. You will see who knows the direction and who just follows the crowd.',
      ],
    ],
    safety: [stayInSight],
    equipment: [controls],
    diagram: [
      rectZone(27, 15.5, 46, 69),
      playerAt(50, 50),
      textAt(50, 11, 'N'),
      textAt(76, 50, 'E'),
      textAt(50, 89, 'S'),
      textAt(24, 50, 'W'),
      pointArrow('move', [50, 46], [50, 18]),
    ],
  }),

  drill('technique', 'obroc-mape', {
    title: ['Obróć mapę', 'Set the map'],
    summary: [
      'Najważniejszy nawyk w orientacji: trzymać mapę tak, żeby to, co na niej jest po lewej, było po lewej także w terenie.',
      'The key habit in orienteering: holding the map so that what is on its left is on your left on the ground too.',
    ],
    setup: [
      'Postaw pachołki 1–4 przy czterech wyraźnych obiektach, na przykład przy ławce, drzewie, bramce i latarni. Zaznacz obiekty i numery na szkicu i pokaż grupie, gdzie jest północ. Każda para dostaje szkic i zaczyna przy punkcie 1.',
      'Put cones 1–4 by four clear landmarks, such as a bench, a tree, a goal and a lamp post. Mark the landmarks and numbers on the sketch and show the group where north is. Each pair takes a sketch and starts at control 1.',
    ],
    steps: [
      [
        'Trzymaj szkic poziomo i połóż kciuk na punkcie 1. Znajdź wokół dwa narysowane obiekty i obracaj kartkę, aż oba będą na niej w tych samych kierunkach co w terenie. Partner sprawdza, czy strzałka wskazuje północ.',
        'Hold the sketch flat with your thumb on control 1. Find two of its landmarks around you and turn the sheet until both lie in the same directions as on the ground. Your partner checks that the arrow points north.',
      ],
      [
        'Wskaż ręką punkt 2 i przejdźcie do niego. Tam szkic bierze partner, ustawia go od nowa i prowadzi do punktu 3. Zmieniajcie się tak aż do punktu 4, a potem przejdźcie trasę w odwrotną stronę.',
        'Point to control 2 and walk there together. Your partner then takes the sketch, sets it again and leads to control 3. Keep swapping as far as control 4, then walk the route in reverse.',
      ],
    ],
    coaching: [
      [
        'Na zakręcie człowiek obchodzi mapę, a ona zostaje zgodna z terenem. Jeśli napisy są stale „do czytania”, uczestnik zapomina ją ustawiać.',
        'At a turn the person moves round the map while it stays true to the ground. If the writing is always the right way up, the map is not being set.',
      ],
    ],
    safety: [stayInSight],
    equipment: [controls, maps],
    diagram: [
      numbersAt([18, 76], [30, 22], [76, 26], [80, 74]),
      playerAt(23, 76),
      pointArrow('move', [23.5, 71], [29.5, 26]),
    ],
  }),

  drill('technique', 'dwa-punkty-i-powrot', {
    title: ['Dwa punkty i powrót', 'Two controls and home'],
    summary: [
      'Pierwsza krótka trasa: punkty po kolei i sprawdzenie kodu przy każdym. Trzeci pachołek uczy, że nie każdy napotkany punkt jest nasz.',
      'A first short course: controls in order, with a code check at each. A third cone teaches that not every control you see is yours.',
    ],
    setup: [
      'Ustaw trzy pachołki, 20–30 m od startu, każdy z innym kodem na karcie. Na szkicu oznacz start trójkątem, punkty 1 i 2 kółkami, a obok wpisz ich kody. Punkt 3 stoi dla zmyłki i nie należy do trasy.',
      'Set out three cones 20–30 m from the start, each with a different code on its card. On the sketch, mark the start with a triangle and controls 1 and 2 with circles, and write their codes alongside. Control 3 is a decoy and not on the course.',
    ],
    steps: [
      [
        'Pary ruszają co 20 sekund. Ustawcie szkic, dojdźcie do punktu 1 i porównajcie kod z karty z kodem na szkicu. Jeśli się zgadza, idźcie do punktu 2; jeśli nie, wróćcie do ostatniego pewnego miejsca.',
        'Pairs leave every 20 seconds. Set the sketch, go to control 1 and compare the code on its card with the one on the sketch. If it matches, go on to control 2; if not, return to the last place you were sure of.',
      ],
      [
        'Po sprawdzeniu drugiego kodu wróćcie na start i powiedzcie prowadzącemu, przy czym stał każdy punkt. Potem szkic bierze druga osoba i prowadzi trasę w odwrotnej kolejności.',
        'After checking the second code, return to the start and tell the instructor what each control stood beside. Then the other partner takes the sketch and leads the course in reverse order.',
      ],
    ],
    coaching: [
      [
        'Zanim para odejdzie od punktu, niech pokaże kciukiem, gdzie jest, i ręką, dokąd idzie. Kto trafia do punktu 3, zwykle szedł na widok pachołka, bez mapy.',
        'Before a pair leaves a control, have them thumb where they are and point where they are going. Those who end up at 3 usually chased a cone, not the map.',
      ],
    ],
    safety: [stayInSight],
    equipment: [controls, maps],
    diagram: [
      playerAt(22, 78),
      numbersAt([32, 22], [68, 38], [74, 72]),
      pointArrow('move', [22, 73], [33, 27], [65, 37]),
      pointArrow('move', [66, 42], [48, 66], [25, 77]),
    ],
  }),

  drill('tactics', 'wybor-trasy-omijanie', {
    title: ['Którędy dookoła?', 'Which way round?'],
    summary: [
      'Prostą drogę do punktu zagradza teren zakazany. Pary wybierają obejście na mapie, a potem sprawdzają w terenie, czy miały rację.',
      'An out-of-bounds area blocks the direct way to the control. Pairs choose a way round on the map, then test on the ground whether they were right.',
    ],
    setup: [
      'Między startem a punktem 1, odległymi o 40 m, ogrodź pachołkami podłużne „jezioro”, do którego nie wolno wchodzić. Przesuń je nieco w bok, żeby jedno obejście było krótsze, i zakreskuj na szkicu.',
      'Between the start and control 1, 40 m apart, cone off a long “lake” that nobody may enter. Set it slightly to one side so that one way round is shorter, and hatch it on the sketch.',
    ],
    steps: [
      [
        'Przesuńcie palcem po obu obejściach, północnym i południowym. Powiedzcie, które wybieracie i dlaczego, a potem przejdźcie nim do punktu 1, licząc kroki, i odczytajcie kod.',
        'Trace both ways round with a finger, north and south. Say which you choose and why, then walk it to control 1, counting your steps, and read the code.',
      ],
      [
        'Wróćcie drugim obejściem, znów licząc kroki. Porównajcie długość i liczbę zakrętów. Przed drugą rundą prowadzący przenosi punkt bliżej drugiego końca jeziora: czy wybór się zmieni?',
        'Come back the other way, counting steps again. Compare the length and the number of turns. For a second round the instructor moves the control towards the other end of the lake: does your choice change?',
      ],
    ],
    coaching: [
      [
        'Decyzja zapada na starcie. Kto idzie prosto aż do brzegu i dopiero tam skręca, nadkłada drogi; pokaż mu, jak od razu celować w róg jeziora.',
        'The decision is made at the start. Walking straight to the shore and turning only there adds distance; show how to aim for the lake’s corner from the outset.',
      ],
    ],
    safety: [stayInSight],
    equipment: [controls, maps],
    diagram: [
      rectZone(43, 30, 14, 50, 'blue'),
      playerAt(16, 50),
      numberAt(84, 50, 1),
      pointArrow('move', [18.5, 47], [41, 25], [59, 25], [82, 47]),
      pointArrow('move', [18.5, 53], [41, 85], [59, 85], [82, 53]),
    ],
  }),

  drill('game', 'sztafeta-kodow', {
    numbers: { players: [6, 24] },
    title: ['Sztafeta kodów', 'Code relay'],
    summary: [
      'Pary kolejno obiegają pętlę swojej drużyny i przynoszą litery, z których powstaje hasło. Dobrze odczytany kod jest wart więcej niż szybkie nogi.',
      'Pairs take turns round their team’s loop and bring back letters that make a password. A correctly read code is worth more than fast legs.',
    ],
    setup: [
      'Wyznacz obok siebie dwa jednakowe pola, po jednym dla drużyny, każde ze startem i punktami 1 i 2. Pod pachołkami schowaj karty z literami hasła, po jednej na każdy bieg. Drużyna dzieli się na pary lub trójki i dostaje jeden szkic.',
      'Mark two identical areas side by side, one per team, each with a start and controls 1 and 2. Under each cone hide cards with letters of a password, one for every leg. Each team splits into pairs or threes and gets one sketch.',
    ],
    steps: [
      [
        'Pierwsza para ustawia szkic, biegnie do punktu 1, potem do 2, i z każdego zabiera jedną kartę. Wraca na start i przekazuje szkic następnej parze jak pałeczkę.',
        'The first pair sets the sketch, runs to control 1 and then 2, and takes one card from each. They return to the start and hand the sketch to the next pair like a baton.',
      ],
      [
        'Obie drużyny biegną tyle samo razy, na przykład trzy przy haśle KOMPAS; w mniejszej ktoś biegnie ponownie. Wygrywa ta, która zachowa kolejność punktów i pierwsza ułoży hasło. Na rewanż zamieńcie pola i weźcie nowe słowo.',
        'Both teams run the same number of legs, for example three for the password FOREST; in a smaller team someone runs again. The first to spell it, with controls taken in order, wins. Swap areas and use a new word for the rematch.',
      ],
    ],
    coaching: [
      [
        'Pilnuj zmian: nowa para rusza dopiero po ustawieniu szkicu i wskazaniu punktu 1. W rewanżu mapę niesie ta osoba, która jej jeszcze nie miała.',
        'Watch the handovers: a new pair leaves only after setting the sketch and pointing to control 1. In the rematch, the map goes to whoever has not carried it.',
      ],
    ],
    safety: [
      stayInSight,
      [
        'Pętle drużyn nie mogą się przecinać. Nikt nie wyrusza sam: para biegnie w tempie wolniejszej osoby i wraca razem.',
        'The teams’ loops must not cross. Nobody goes out alone: a pair runs at the slower partner’s pace and comes back together.',
      ],
    ],
    equipment: [controls, maps],
    diagram: [
      rectZone(10, 10, 36, 80),
      rectZone(54, 10, 36, 80, 'red'),
      numbersAt([16, 30], [39, 24]),
      numbersAt([60, 30], [83, 24]),
      pointArrow('move', [25, 84], [19, 34], [36, 28], [30, 84]),
    ],
  }),

  drill('cooldown', 'mapa-z-pamieci', {
    numbers: { intensity: 1 },
    title: ['Mapa z pamięci', 'A map from memory'],
    summary: [
      'Spokojny powrót obok dwóch znanych miejsc, a potem rysowanie tego, co zostało w głowie. Oddech zwalnia, a teren zamienia się w mapę.',
      'A calm walk back past two familiar places, then drawing what stuck in the mind. Breathing slows and the ground turns into a map.',
    ],
    setup: [
      'Zbierz szkice. Wybierz drogę powrotną obok wyraźnego obiektu (1) do miejsca zbiórki (2), w którym można usiąść. Tam czekają kartki i ołówki.',
      'Collect the sketch maps. Choose a way back past a clear landmark (1) to a meeting place (2) where the group can sit. Have paper and pencils waiting there.',
    ],
    steps: [
      [
        'Idźcie powoli całą grupą przez punkt 1 do punktu 2. Po drodze każdy po cichu zapamiętuje trzy obiekty i to, po której stronie je mijał.',
        'Walk slowly as a group past point 1 to point 2. On the way, everyone silently notes three landmarks and which side they passed them on.',
      ],
      [
        'Usiądźcie tyłem do trasy i przez 3 minuty rysujcie ją z góry, z obiektami i strzałką północy. Porównajcie rysunki w parach, a potem odwróćcie się i sprawdźcie je z terenem.',
        'Sit with your backs to the route and spend 3 minutes drawing it from above, with the landmarks and a north arrow. Compare drawings in pairs, then turn round and check them against the ground.',
      ],
    ],
    coaching: [
      [
        'Liczy się położenie obiektów, nie uroda rysunku. Kto rysuje drzewo z boku, tego zapytaj, jak widzi je ptak: wystarczy kółko.',
        'What counts is where things are, not how pretty they look. If someone draws a tree from the side, ask how a bird sees it: a circle will do.',
      ],
    ],
    safety: [stayInSight],
    equipment: [['kartki i ołówki', 'paper and pencils']],
    diagram: [playerAt(82, 24), numbersAt([50, 33], [22, 76]), pointArrow('move', [79, 25], [51, 38], [24, 73])],
  }),

  drill('practice', 'mapa-z-pamieci', {
    title: ['Zapamiętaj i przejdź', 'Memorise it, then walk it'],
    summary: rememberLandmarks,
    steps: [
      [
        'Ustaw dwa punkty z kodami, 20–30 m od siebie, i zaznacz je na szkicu. Jedna osoba z pary ogląda go przez 30 sekund, opowiada drogę od startu przez punkt 1 do punktu 2 i oddaje szkic partnerowi.',
        'Set two controls with codes 20–30 m apart and mark them on the sketch. One of each pair studies it for 30 seconds, describes the way from the start through control 1 to control 2 and hands the sketch to the partner.',
      ],
      [
        'Ta sama osoba prowadzi z pamięci, a partner idzie obok i sprawdza kody. Kto straci pewność, staje i może zerknąć na szkic przez 5 sekund. Po powrocie zamieńcie się rolami i weźcie szkic z inną trasą.',
        'The same person leads from memory while the partner walks alongside and checks the codes. A leader who is unsure stops and may look at the sketch for 5 seconds. Back at the start, swap roles and take a sketch with another route.',
      ],
    ],
    coaching: [rememberLandmarks],
    safety: [stayInSight],
    equipment: [maps, controls],
    diagram: [playerAt(18, 78), numbersAt([40, 27], [80, 42]), pointArrow('move', [19.5, 74], [42, 32], [77, 41])],
  }),

  drill('tactics', 'wybor-bezpiecznej-trasy', {
    title: ['Wybór bezpiecznej trasy', 'Choosing the safer route'],
    summary: saferBeforeShorter,
    steps: [
      [
        'Między startem a punktem 1 zaznacz pachołkami mały kwadrat, „gęste zarośla”, który wolno obejść z obu stron. Na szkicu dorysuj przy krótszej drodze umowne utrudnienie, na przykład śliskie korzenie. Pary porównują oba dojścia.',
        'Between the start and control 1, cone off a small square “thicket” that may be passed on either side. On the sketch, add a pretend hazard such as slippery roots to the shorter way. Pairs compare the two approaches.',
      ],
      [
        'Każda para podaje prowadzącemu swój wybór i jeden powód, idzie do punktu, odczytuje kod i wraca tą samą drogą. W drugiej rundzie zmień warunki, na przykład „dłuższą drogę zalał deszcz”, i niech zdecydują od nowa.',
        'Each pair gives the instructor its choice and one reason, walks to the control, reads the code and returns the same way. For round two change the conditions, say “rain has flooded the longer way”, and let them decide afresh.',
      ],
    ],
    coaching: [saferBeforeShorter],
    safety: [stayInSight],
    equipment: [maps, controls],
    diagram: [
      rectZone(44, 41, 12, 18),
      playerAt(18, 50),
      numberAt(82, 50, 1),
      pointArrow('move', [21, 48], [42, 36], [58, 36], [79.5, 48]),
      pointArrow('move', [20.5, 53], [40, 76], [60, 76], [80, 53]),
    ],
  }),
];
