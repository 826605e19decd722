/*
 * Builds the catalogue of posture-correction exercises and exports it as one array, assembled once
 * when the module loads. Each entry comes from a call to the bound drill helper, which receives a
 * category, a slug and an object holding bilingual text, numeric ranges, equipment and a diagram.
 * Diagrams are made by calling the imported notation helpers with plain x and y numbers, so a
 * picture is data here and nothing is drawn. Notes, equipment entries and mat positions used by
 * several drills are declared first and shared, so changing one of them changes each drill that
 * names it. Everything runs top to bottom, which means these constants must stay above the
 * exported array: reading a const before its declaration has run throws.
 */
import {
  counted,
  exerciseAuthoring,
  gear,
  itemAt,
  itemsAt,
  numberAt,
  numberedPlayersAt,
  numbersAt,
  onePerPair,
  onePerPerson,
  optional,
  type Point,
  playerAt,
  playersAt,
  pointArrow,
  rectZone,
  rowPoints,
  type Text,
  textAt,
} from '../notation';

/**
 * Fixes the two arguments common to the whole catalogue, so the calls below pass only what
 * differs: category, slug and content. The slug is the drill's own key, and no two calls below
 * share one, so a new drill needs a fresh slug rather than a copied one. Two drills also set
 * surface to 'stations' and one sets it to 'room'; the others leave that property out. Changing
 * either argument here affects all the drills at once, because none of them calls
 * exerciseAuthoring directly.
 */
const drill = exerciseAuthoring('gimnastyka-korekcyjna', 'gym');

/**
 * Text values in this catalogue are pairs with Polish at index 0 and English at index 1, and
 * swapping them would put the wrong language in both places. This pair is shared by reference: the
 * drills that use it put the same array at the end of their safety list, so an edit here reaches
 * all of them and mutating it through one drill would alter the others. It is not added
 * automatically. A few drills, such as the waiters' relay and the statue game, carry only their
 * own safety lines, so a new drill must name it explicitly to include it.
 */
const physiotherapyNote: Text = [
  'Dziecko z rozpoznaną wadą postawy, na przykład skoliozą, ćwiczy według planu swojego fizjoterapeuty. Jego zalecenia mają pierwszeństwo przed tym opisem.',
  'A child with a diagnosed posture condition, such as scoliosis, follows their physiotherapist’s plan. That advice comes before this description.',
];

/**
 * The first two entries are already wrapped with a quantity, so drills drop them straight into
 * their equipment lists. The towels and exercise cards below stay as bare text because their
 * amount varies: towels are one per person in the toe exercise but counted as 3 in the station
 * circuit, and cards are counted as 5 in the circuit and 9 in the bingo game. perChild is the
 * opposite case, a quantity without an item, passed as the second argument of counted where a
 * number would otherwise stand, as in counted(gear.beanbags, perChild).
 */
const ownMats = onePerPerson(gear.mats);
const ownBeanbags = onePerPerson(gear.beanbags);
const towels: Text = ['ręczniki', 'towels'];
const exerciseCards: Text = ['karty z ćwiczeniami', 'exercise cards'];
const perChild: Text = ['1 na dziecko', '1 per child'];

/**
 * These helpers are called while the exported array is being built, so they have to be defined
 * above it. playersOnMats feeds one list of points to both the mats and the players, which keeps
 * each player exactly on a mat; it returns a two-element array that drills place in a diagram
 * without spreading, so diagrams contain nested arrays. groupsAt labels by position in its
 * argument list, not by coordinates: the first point becomes G1 and the fifth G5. Reordering the
 * points therefore moves the groups, which is how the second frame of the station circuit shows
 * the change of stations.
 */
const coachAt = (x: number, y: number) => playerAt(x, y, 'coach', 'T');
const playersOnMats = (...points: Point[]) => [itemsAt('mat', ...points), playersAt('A', ...points)];
const groupsAt = (...points: Point[]) => points.map(([x, y], index) => playerAt(x, y, 'A', `G${index + 1}`));

/**
 * The first list holds x values and the second y values, so fourPlaces combines x 30 and 70 with y
 * 38 and 70. Many drills hard-code arrows around these spots, for example from [30, 33] to [30,
 * 23] beside the mat at [30, 38]; moving a place leaves such arrows behind, so both must change
 * together. fivePlaces needs two calls because its rows differ: three mats at y 42 and two at y
 * 72. The x values 38 and 62 lie midway between 26 and 50 and between 50 and 74, giving the
 * staggered rows described in the setups that use it.
 */
const fourPlaces = rowPoints([30, 70], [38, 70]);
const fivePlaces = [...rowPoints([26, 50, 74], [42]), ...rowPoints([38, 62], [72])];
const circuitStations: Point[] = [
  [20, 26],
  [50, 26],
  [80, 26],
  [66, 74],
  [34, 74],
];
/**
 * Joins consecutive stations 1 to 5 with literal coordinates, so moving a station means
 * recalculating its arrows. Station boxes are 16 by 24 around their centre: station 1 at [20, 26]
 * spans x 12 to 28 and station 2 at [50, 26] spans 42 to 58, so the first arrow runs from 29 to
 * 41, one unit clear of each box. The third arrow goes from y 40 to 60, between the box edges at
 * 38 and 62. The way back from station 5 to station 1 is not in this list; only the second frame
 * adds it, as its own arrow.
 */
const circuitArrows = [
  pointArrow('move', [29, 26], [41, 26]),
  pointArrow('move', [59, 26], [71, 26]),
  pointArrow('move', [78, 40], [69, 60]),
  pointArrow('move', [57, 74], [43, 74]),
];

/**
 * Entries are grouped as warmup, technique, tactics, conditioning, game and cooldown, and a new
 * drill fits beside others of its category. Figures recur in prose, equipment and diagram with
 * nothing here tying them together, so edit them as a set. In the relay, four cones 3 m apart make
 * three gaps, hence the 9 m lanes, the counted 4 and the four x positions. In the bird dog, 6
 * repetitions a side give the twelve in the last step. In the circuit's second frame, slice(1)
 * plus [20, 26] puts G1 at station 2 and G5 at station 1, as its caption says.
 */
export default [
  drill('warmup', 'marsz-z-korekcja-postawy', {
    numbers: { age: [5, 16], minutes: [5, 8], players: [2, 20], levels: 'bia', intensity: 2 },
    tags: 'postawa marsz rozgrzewka stopy',
    familySafe: true,
    title: ['Marsz z koroną', 'Walking with a crown'],
    summary: [
      'Woreczek na głowie od razu zdradza każde zgarbienie. Zmiany chodu rozgrzewają stopy, a przystanki uczą sprawdzać własną postawę.',
      'A beanbag on the head gives away every slouch at once. Changes of gait warm up the feet, and the stops teach children to check their own posture.',
    ],
    setup: [
      'Wyznacz wzdłuż linii ścieżkę długości 10 m i wskaż na jej końcu cel na wysokości oczu. Dzieci stają boso w rzędzie, co 2 m, z woreczkami na głowach. Trener patrzy z boku. Marsz trwa około 5 minut; wraca się obok ścieżki.',
      'Mark a 10 m lane along a line and point out a target at eye level at its end. The children stand barefoot in file, 2 m apart, with beanbags on their heads. The coach watches from the side. Walk for about 5 minutes, returning beside the lane.',
    ],
    steps: [
      [
        'Przed startem sprawdź się od dołu: stopy równolegle, kolana luźne, brzuch lekko napięty, barki szeroko, czubek głowy do sufitu.',
        'Before starting, check yourself from the ground up: feet parallel, knees soft, tummy lightly firm, shoulders wide, crown to the ceiling.',
      ],
      [
        'Przejdź 2 długości zwykłym krokiem, przetaczając stopę od pięty do palców i patrząc na cel.',
        'Walk 2 lengths normally, rolling each foot from heel to toes and looking at the target.',
      ],
      [
        'Zrób po jednej długości na palcach, z wysokim unoszeniem kolan i stopa za stopą po linii.',
        'Do one length each on tiptoe, with high knees and heel to toe along the line.',
      ],
      [
        'Na hasło „kontrola” zatrzymaj się na 5 sekund i popraw, co trzeba. Ostatnią długość przejdź bez woreczka, jakby wciąż tam leżał.',
        'On the call “check”, stop for 5 seconds and put right whatever needs it. Walk the last length without the beanbag, as if it were still there.',
      ],
    ],
    coaching: [
      [
        'Z boku ucho powinno być nad barkiem. Woreczek spadający do przodu znaczy, że dziecko patrzy pod nogi.',
        'From the side, the ear should be over the shoulder. A beanbag that falls forwards means the child is looking at their feet.',
      ],
      [
        'Ręce mają się swobodnie kołysać. Sztywny marsz „na baczność” nie przetrwa poza salą.',
        'The arms should swing freely. A stiff parade march will not survive outside the hall.',
      ],
      [
        'Podczas kontroli dawaj dziecku tylko jedną wskazówkę i powiedz, co już jest dobrze.',
        'At a check, give a child only one cue and say what is already right.',
      ],
    ],
    easier: [
      [
        'Tylko zwykły chód, z miękkim, luźno wypełnionym woreczkiem.',
        'Ordinary walking only, with a soft, loosely filled beanbag.',
      ],
    ],
    harder: [
      [
        'Co piąty krok zrób półprzysiad, a na końcu ścieżki pełny obrót.',
        'Do a half squat on every fifth step and a full turn at the end of the lane.',
      ],
    ],
    mistakes: [
      ['Zadzieranie brody, żeby przytrzymać woreczek.', 'Lifting the chin to keep the beanbag on.'],
      ['Stawianie stóp palcami mocno na zewnątrz.', 'Walking with the toes turned far out.'],
    ],
    safety: [
      [
        'Woreczek lub książkę, które spadły, podnosi się od razu, z przysiadu, żeby następna osoba się nie poślizgnęła.',
        'Pick up a fallen beanbag or book at once, by squatting, so that the next child does not slip on it.',
      ],
      physiotherapyNote,
    ],
    equipment: [
      onePerPerson(['woreczki lub cienkie książki', 'beanbags or thin books']),
      ['linia na podłodze', 'a line on the floor'],
    ],
    diagram: [
      rectZone(12, 63, 70, 14),
      textAt(26, 57, 'ścieżka', 'lane'),
      numberedPlayersAt('A', [36, 70], [26, 70], [16, 70]),
      pointArrow('move', [39, 70], [82, 70]),
      itemAt('target', 86, 70),
      coachAt(64, 44),
    ],
  }),

  drill('warmup', 'kot-i-kon-rozgrzewka-kregoslupa', {
    numbers: { age: [5, 99], minutes: [5, 7], players: [1, 24], levels: 'bia', intensity: 2 },
    tags: 'kregoslup rozgrzewka oddech mobilnosc',
    familySafe: true,
    title: ['Kot i koń', 'Cat and horse'],
    summary: [
      'Zaokrąglanie i łagodne wyginanie pleców w rytmie oddechu rozgrzewa kręgosłup i pomaga znaleźć pozycję pośrodku.',
      'Rounding and gently dipping the back in time with the breath warms the spine and helps to find the position in between.',
    ],
    setup: [
      'Materace leżą w dwóch rzędach, na mijankę, 1,5 m od siebie. Wszyscy klękają bokiem do trenera, z dłońmi pod barkami i kolanami pod biodrami. Całość zajmuje około 5 minut.',
      'Lay the mats in two staggered rows, 1.5 m apart. Everyone kneels side-on to the coach, hands under shoulders and knees under hips. It all takes about 5 minutes.',
    ],
    steps: [
      [
        'Kot się złości: wydychając powietrze z cichym „sss”, podwiń ogon i unieś środek pleców. Zatrzymaj na 3 sekundy.',
        'The cat is cross: breathing out with a soft “sss”, tuck your tail and lift the middle of your back. Hold for 3 seconds.',
      ],
      [
        'Koń czeka na siodło: z wdechem opuść lekko plecy i wysuń mostek w przód. Szyja zostaje długa.',
        'The horse waits for its saddle: breathing in, let the back dip a little and send the breastbone forwards. The neck stays long.',
      ],
      [
        'Zmieniaj kota w konia 8 razy. Usiądź na 15 sekund na piętach i zrób drugą serię.',
        'Change from cat to horse 8 times. Sit back on your heels for 15 seconds and do a second set.',
      ],
      [
        'Zmniejszaj oba ruchy, aż plecy zatrzymają się w połowie drogi, jak blat stołu. Zostań tak na 5 oddechów.',
        'Make both movements smaller until the back stops halfway, like a table top. Stay there for 5 breaths.',
      ],
    ],
    coaching: [
      [
        'Dziecko z okrągłymi plecami niech dłużej zostaje koniem, a dziecko z mocno wygiętym krzyżem – kotem.',
        'Let a round-backed child stay longer as the horse, and a hollow-backed child as the cat.',
      ],
      [
        'Uda stoją pionowo. Jeśli całe ciało jeździ w przód i w tył, kręgosłup prawie się nie rusza.',
        'The thighs stay vertical. If the whole body slides to and fro, the spine is hardly moving.',
      ],
    ],
    easier: [
      [
        'Ten sam ruch w siadzie na krześle, z dłońmi na kolanach.',
        'Do the same movement sitting on a chair, hands on knees.',
      ],
    ],
    harder: [
      [
        'Porusz najpierw samą miednicą, a potem samą górą pleców, po 5 razy.',
        'Move only the pelvis, then only the upper back, 5 times each.',
      ],
    ],
    mistakes: [
      ['Kiwanie głową przy nieruchomych plecach.', 'Nodding the head while the back stays still.'],
      ['Zapadanie się między łopatkami w pozycji konia.', 'Sinking between the shoulder blades as the horse.'],
    ],
    safety: [
      [
        'Wygięcie w dół jest małe i bezbolesne. Nikt nie siada na „koniu” ani nie naciska mu na plecy.',
        'The dip is small and painless. Nobody sits on the “horse” or presses on its back.',
      ],
      physiotherapyNote,
    ],
    equipment: [ownMats],
    diagram: [playersOnMats(...fivePlaces), pointArrow('move', [26, 37], [26, 27]), coachAt(50, 14)],
  }),

  drill('warmup', 'aktywacja-stop-recznik-i-palce', {
    numbers: { age: [5, 16], minutes: [6, 8], players: [1, 20], levels: 'bi', intensity: 1 },
    tags: 'stopy plaskostopie luk-stopy zabawa',
    familySafe: true,
    title: ['Sprytne stopy', 'Clever feet'],
    summary: [
      'Palce stóp zwijają ręcznik, zbierają kredki i przenoszą woreczek. Zabawa budzi małe mięśnie podtrzymujące łuk stopy.',
      'Toes gather up a towel, collect crayons and carry a beanbag. The game wakes the small muscles that support the arch.',
    ],
    setup: [
      'Dzieci siedzą boso na brzegu materacy, z ugiętymi kolanami i dłońmi opartymi za sobą. Przed każdym leży ręcznik, 5 grubych kredek i woreczek, a w zasięgu stopy stoi pudełko. Na zadanie przypada około 90 sekund.',
      'The children sit barefoot at the edge of their mats, knees bent and hands propped behind. In front of each lie a towel, 5 chunky crayons and a beanbag, with a box within reach of the foot. Allow about 90 seconds a task.',
    ],
    steps: [
      [
        'Przywitaj palce: rozsuń je jak wachlarz 8 razy, a potem spróbuj 5 razy unieść sam paluch.',
        'Say hello to your toes: fan them out 8 times, then try to lift just the big toe 5 times.',
      ],
      [
        'Postaw stopy na brzegu ręcznika i podciągaj go palcami pod siebie, nie odrywając pięt. Zwiń go 2 razy.',
        'Put your feet on the edge of the towel and gather it in with your toes, keeping the heels down. Gather it twice.',
      ],
      [
        'Chwytaj kredki palcami i wkładaj do pudełka: 5 prawą stopą, potem 5 lewą.',
        'Pick up the crayons with your toes and put them in the box: 5 with the right foot, then 5 with the left.',
      ],
      [
        'Obejmij woreczek podeszwami obu stóp, unieś go na 3 sekundy i połóż na pudełku. Po 6 razach rozmasuj stopy dłońmi.',
        'Clasp the beanbag between your soles, lift it for 3 seconds and put it on the box. After 6 times rub your feet with your hands.',
      ],
    ],
    coaching: [
      [
        'Przy zwijaniu ręcznika kolana są nad stopami. Gdy się stykają, łuk opada: włóż między nie pięść dziecka jako miarkę.',
        'While gathering the towel the knees stay over the feet. If they touch, the arch drops: have the child use a fist as a spacer.',
      ],
      [
        'Po każdym chwycie palce mają się całkiem wyprostować. Rozluźnienie jest tak samo ważne jak zaciśnięcie.',
        'After each grip the toes should straighten fully. Letting go matters as much as gripping.',
      ],
    ],
    easier: [['Zamiast kredek zbieraj zwinięte skarpetki.', 'Collect rolled-up socks instead of crayons.']],
    harder: [
      [
        'Przenoś kredki, stojąc na jednej nodze, z ręką przy ścianie.',
        'Move the crayons standing on one leg, with a hand near the wall.',
      ],
    ],
    mistakes: [
      [
        'Ściąganie ręcznika całą nogą, bez pracy palców.',
        'Dragging the towel with the whole leg while the toes do nothing.',
      ],
      ['Ćwiczenie tylko sprawniejszą stopą.', 'Using only the cleverer foot.'],
    ],
    safety: [
      [
        'Kredki mają być woskowe i tępe; zbierz je z podłogi, zanim dzieci wstaną. Przy skurczu przerwij i łagodnie odegnij palce ku górze.',
        'Use blunt wax crayons and clear them from the floor before anyone stands. With cramp, stop and gently bend the toes upwards.',
      ],
      [
        'Każdy ma własny ręcznik. Dziecko ze skaleczeniem, kurzajką lub grzybicą ćwiczy w skarpetkach, własnymi przyborami.',
        'Everyone has their own towel. A child with a cut, verruca or athlete’s foot wears socks and shares no equipment.',
      ],
    ],
    equipment: [onePerPerson(towels), ['kredki i pudełko', 'crayons and a box'], ownBeanbags],
    diagram: [
      [26, 50, 74].map((x) => [playersOnMats([x, 42]), itemAt('box', x, 62), pointArrow('move', [x, 46], [x, 58])]),
    ],
  }),

  drill('warmup', 'otwieranie-klatki-i-nitka-igly', {
    numbers: { age: [6, 16], minutes: [6, 8], players: [1, 20], levels: 'bia', intensity: 2 },
    tags: 'barki klatka mobilnosc rozgrzewka',
    familySafe: true,
    title: ['Otwarta książka i nitka w igle', 'Open book and thread the needle'],
    summary: [
      'Skręty górnej części pleców i krążenia ramion na podłodze przywracają ruch, którego brakuje po dniu w ławce.',
      'Upper-back turns and arm circles on the floor bring back the movement that a day at a desk takes away.',
    ],
    setup: [
      'Rozłóż materace w dwóch rzędach, zostawiając po obu stronach miejsce na wyprostowaną rękę. Dzieci kładą się na boku, z kolanami ugiętymi przed biodrami i złączonymi dłońmi przed sobą. Na każdą stronę przeznacz 3 minuty.',
      'Lay the mats in two rows with room for an outstretched arm on either side. The children lie on one side, knees bent in front of the hips and palms together in front of them. Allow 3 minutes for each side.',
    ],
    steps: [
      [
        'Książka: z wdechem przenieś górną rękę łukiem za siebie, wodząc za nią wzrokiem. Z wydechem zamknij książkę. Powtórz 6 razy.',
        'Book: breathing in, take the top arm over in an arc behind you and follow it with your eyes. Breathing out, close the book. Repeat 6 times.',
      ],
      [
        'Tą samą ręką narysuj tuż nad podłogą 4 duże koła: nad głową, za plecami i przez biodro.',
        'With the same arm draw 4 big circles just above the floor: overhead, behind you and across the hip.',
      ],
      [
        'Nitka: w klęku podpartym unieś tę rękę w bok, a potem przewlecz ją pod drugą, aż bark dotknie materaca. Zrób to 5 razy.',
        'Needle: on all fours, lift that arm to the side, then thread it under the other until the shoulder touches the mat. Do this 5 times.',
      ],
      [
        'Powtórz wszystko na drugą stronę. Na koniec poleż na plecach z ramionami w bok przez 3 oddechy.',
        'Repeat everything on the other side. Finish on your back with arms out for 3 breaths.',
      ],
    ],
    coaching: [
      [
        'W książce kolana leżą jedno na drugim. Gdy górne odjeżdża, skręca się miednica: niech dziecko przytrzyma je dolną ręką.',
        'In the book the knees stay stacked. If the top one slides away, the pelvis is turning: let the child hold it with the lower hand.',
      ],
      [
        'Za ręką ma się obracać mostek. Dłoń nie musi dotknąć podłogi.',
        'The breastbone should turn with the arm. The hand does not have to reach the floor.',
      ],
    ],
    easier: [
      [
        'Otwieraj książkę z dłonią na żebrach i ugiętym łokciem.',
        'Open the book with the hand on the ribs and the elbow bent.',
      ],
    ],
    harder: [
      [
        'Rób nitkę, siedząc na piętach, i zatrzymuj każde otwarcie na 2 oddechy.',
        'Thread the needle sitting on your heels and hold each opening for 2 breaths.',
      ],
    ],
    mistakes: [
      ['Rzucanie ręki za siebie z rozmachu.', 'Flinging the arm back with momentum.'],
      ['Uciekanie bioder w bok podczas nitki.', 'Letting the hips swing sideways while threading.'],
    ],
    safety: [
      [
        'W nitce ciężar niesie ręka podporowa i bark, nigdy szyja. Przy bólu barku lub mrowieniu palców zmniejsz koło.',
        'When threading, the supporting arm and shoulder take the weight, never the neck. With shoulder pain or tingling fingers, make the circle smaller.',
      ],
      physiotherapyNote,
    ],
    equipment: [ownMats],
    diagram: [
      playersOnMats(...fourPlaces),
      pointArrow('move', [30, 33], [30, 23]),
      pointArrow('move', [70, 33], [70, 23]),
      coachAt(50, 14),
    ],
  }),

  drill('technique', 'wzorzec-postawy-przy-scianie', {
    numbers: { age: [6, 16], minutes: [6, 10], players: [1, 16], levels: 'b', intensity: 1 },
    tags: 'postawa sciana lopatki samokontrola',
    familySafe: true,
    title: ['Pięć punktów przy ścianie', 'Five points at the wall'],
    summary: [
      'Ściana pomaga poczuć, co znaczy stać prosto. Prawdziwe zadanie zaczyna się potem: odejść i zabrać tę postawę ze sobą.',
      'The wall shows what standing straight feels like. The real task comes next: to walk away and take that posture along.',
    ],
    setup: [
      'Dzieci stają boso tyłem do gładkiej ściany, 1,5 m od siebie. Trzy kroki przed każdym naklej kawałek taśmy. Trener ogląda je z boku. Jedna próba trwa około minuty.',
      'The children stand barefoot with their backs to a bare wall, 1.5 m apart. Stick a piece of tape three steps in front of each. The coach looks from the side. One attempt takes about a minute.',
    ],
    steps: [
      [
        'Dotknij ściany po kolei piętami, łydkami, pośladkami, łopatkami i tyłem głowy. Policz na głos pięć punktów.',
        'Touch the wall in turn with heels, calves, bottom, shoulder blades and the back of the head. Count the five points aloud.',
      ],
      [
        'Wsuń płaską dłoń za krzyż. Jeśli mieści się pięść, lekko napnij brzuch. Opuść rękę i stój tak 15 sekund, spokojnie oddychając.',
        'Slide a flat hand behind your lower back. If a fist fits, firm your tummy a little. Lower the arm and stand for 15 seconds, breathing calmly.',
      ],
      [
        'Niczego nie zmieniając, przejdź do swojej taśmy i postój na niej 10 sekund.',
        'Changing nothing, walk to your tape and stand on it for 10 seconds.',
      ],
      [
        'Wróć do ściany i sprawdź, który punkt „uciekł”. Zrób 5 prób, a przed ostatnią otrząśnij się i ustaw bez pomocy ściany.',
        'Return to the wall and see which point has “escaped”. Make 5 attempts; before the last, shake out and line yourself up without the wall.',
      ],
    ],
    coaching: [
      [
        'Głowa cofa się poziomo, jak szuflada. Jeśli sięga ściany tylko z zadartą brodą, niech na razie jej nie dotyka.',
        'The head slides back level, like a drawer. If it reaches the wall only with the chin up, let it stay off for now.',
      ],
      [
        'Budowa ciała bywa różna: pięty mogą stać kilka centymetrów od ściany, a mała szpara za krzyżem jest prawidłowa.',
        'Builds differ: the heels may stand a few centimetres from the wall, and a small gap behind the lower back is right.',
      ],
      [
        'Pytaj „co teraz czujesz inaczej?”, zamiast ustawiać dziecko rękami.',
        'Ask “what feels different now?” instead of arranging the child with your hands.',
      ],
    ],
    easier: [
      ['Najpierw znajdź te same punkty w leżeniu na plecach.', 'First find the same points lying on your back.'],
    ],
    harder: [
      [
        'Z taśmy obejdź salę, usiądź, wstań i dopiero wtedy sprawdź się przy ścianie.',
        'From the tape, walk round the hall, sit, stand and only then check at the wall.',
      ],
    ],
    mistakes: [
      ['Wypinanie żeber, żeby docisnąć łopatki.', 'Thrusting the ribs out to press the shoulder blades back.'],
      ['Usztywnianie kolan i wstrzymywanie oddechu.', 'Locking the knees and holding the breath.'],
    ],
    safety: [
      [
        'Wybierz ścianę bez haków, gniazdek i grzejników. Kto blednie lub ma mroczki od stania bez ruchu, od razu siada.',
        'Choose a wall without hooks, sockets or radiators. Anyone who turns pale or light-headed from standing still sits down at once.',
      ],
      physiotherapyNote,
    ],
    equipment: [gear.maskingTape, ['wolny odcinek ściany', 'a clear stretch of wall']],
    diagram: [
      rectZone(0, 18, 2.5, 68),
      textAt(8, 12, 'ściana', 'wall'),
      [32, 52, 72].map((y) => [playerAt(5, y), rectZone(25, y - 4, 2, 8), pointArrow('move', [8, y], [24, y])]),
      coachAt(16, 90),
    ],
  }),

  drill('technique', 'neutralna-miednica-talerz-z-woda', {
    numbers: { age: [6, 16], minutes: [6, 10], players: [1, 20], levels: 'bi', intensity: 1 },
    tags: 'miednica brzuch kregoslup swiadomosc-ciala',
    familySafe: true,
    title: ['Talerz z wodą', 'A dish of water'],
    summary: [
      'Wyobrażony talerz na brzuchu pomaga poczuć, jak przechyla się miednica, i znaleźć ustawienie, w którym nic się nie wylewa.',
      'An imaginary dish on the tummy helps children feel the pelvis tilt and find the position in which nothing spills.',
    ],
    setup: [
      'Dzieci leżą na plecach na materacach w dwóch rzędach, z ugiętymi kolanami i stopami na szerokość bioder. Dłonie kładą na kościach biodrowych: to brzegi talerza. Trener chodzi między rzędami przez 6–8 minut.',
      'The children lie on their backs on mats in two rows, knees bent and feet hip-width apart. Their hands rest on the hip bones: the rim of the dish. The coach walks between the rows for 6–8 minutes.',
    ],
    steps: [
      [
        'Z wydechem przelej wodę w stronę pępka: krzyż przykleja się do materaca. Zatrzymaj na 3 sekundy.',
        'Breathing out, tip the water towards your navel: the lower back sticks to the mat. Hold for 3 seconds.',
      ],
      [
        'Z wdechem przelej ją w stronę stóp: pod krzyżem robi się mały tunel. Przelewaj tam i z powrotem 10 razy.',
        'Breathing in, tip it towards your feet: a little tunnel opens under the lower back. Tip to and fro 10 times.',
      ],
      [
        'Zatrzymaj talerz poziomo, z tunelem na grubość palców. Lekko napnij dół brzucha i weź 5 oddechów.',
        'Stop with the dish level and the tunnel as thick as your fingers. Lightly firm the lower tummy and take 5 breaths.',
      ],
      [
        'Nie roniąc kropli, wysuń piętę po materacu i wróć, po 5 razy każdą nogą. Potem wstań i poszukaj tego samego ustawienia miednicy.',
        'Without spilling a drop, slide one heel along the mat and back, 5 times with each leg. Then stand and look for the same position of the pelvis.',
      ],
    ],
    coaching: [
      [
        'Ruch jest mały, a pośladki cały czas leżą. Kto unosi biodra, pcha nogami zamiast pracować brzuchem.',
        'The movement is small and the bottom stays down. A child who lifts the hips is pushing with the legs instead of using the tummy.',
      ],
      [
        'W pozycji pośredniej zapytaj dziecko o cokolwiek. Jeśli odpowiada swobodnie, napięcie jest w sam raz.',
        'In the level position, ask the child any question. If they answer easily, the effort is just right.',
      ],
    ],
    easier: [
      [
        'Dziecko wsuwa dłoń pod krzyż i na zmianę ją przygniata i uwalnia.',
        'The child slides a hand under the lower back and alternately squashes and frees it.',
      ],
    ],
    harder: [
      [
        'Unoś na zmianę ugięte nogi, kolano nad biodro, bez poruszenia talerza.',
        'Lift each bent leg in turn, knee over hip, without moving the dish.',
      ],
    ],
    mistakes: [
      ['Wciąganie brzucha na bezdechu.', 'Sucking the tummy in while holding the breath.'],
      ['Unoszenie żeber zamiast przechylenia miednicy.', 'Lifting the ribs instead of tilting the pelvis.'],
    ],
    safety: [
      [
        'Tunel pod plecami ma być niewielki. Jeśli przechył boli, dziecko zostaje w wygodnej pozycji, a ty mówisz o tym rodzicowi.',
        'The tunnel under the back stays small. If tilting hurts, the child rests in a comfortable position and you tell the parent.',
      ],
      physiotherapyNote,
    ],
    equipment: [ownMats],
    diagram: [
      playersOnMats(...fourPlaces),
      pointArrow('move', [29, 30], [22, 30]),
      pointArrow('move', [31, 30], [38, 30]),
      coachAt(50, 52),
    ],
  }),

  drill('technique', 'lopatki-y-t-w-na-brzuchu', {
    numbers: { age: [8, 18], minutes: [8, 12], players: [1, 20], levels: 'bia', intensity: 2 },
    tags: 'lopatki plecy wzmacnianie barki',
    familySafe: true,
    title: ['Litery Y, T i W', 'The letters Y, T and W'],
    summary: [
      'Trzy ułożenia ramion w leżeniu na brzuchu wzmacniają mięśnie, które trzymają łopatki przy żebrach.',
      'Three arm shapes, lying face down, strengthen the muscles that hold the shoulder blades against the ribs.',
    ],
    setup: [
      'Materace leżą w dwóch rzędach, co najmniej 2 m od siebie. Dzieci kładą się na brzuchu, z czołem na złożonym ręczniku i stopami na podłodze. Seria trzech liter trwa około 2 minut.',
      'Lay the mats in two rows, at least 2 m apart. The children lie face down, forehead on a folded towel and feet on the floor. One set of three letters takes about 2 minutes.',
    ],
    steps: [
      [
        'Y: wyciągnij ramiona skośnie w przód, kciukami do góry. Unieś je 5 cm, zatrzymaj na 2 sekundy i opuść. Powtórz 6 razy.',
        'Y: reach diagonally forwards, thumbs up. Lift the arms 5 cm, hold for 2 seconds and lower. Repeat 6 times.',
      ],
      [
        'T: rozłóż ramiona prosto w bok. Zbliż łopatki do kręgosłupa i dopiero wtedy unieś ręce, 6 razy.',
        'T: spread the arms straight out. Draw the shoulder blades towards the spine and only then lift the hands, 6 times.',
      ],
      [
        'W: ugnij łokcie i skieruj je ku żebrom. Unieś przedramiona, zsuwając łopatki w stronę tylnych kieszeni, 6 razy.',
        'W: bend the elbows and point them towards the ribs. Lift the forearms, sliding the shoulder blades towards your back pockets, 6 times.',
      ],
      [
        'Odpocznij 40 sekund z rękami wzdłuż tułowia. Zrób 3 serie; w ostatniej trener podaje litery w dowolnej kolejności.',
        'Rest for 40 seconds with arms by your sides. Do 3 sets; in the last the coach calls the letters in any order.',
      ],
    ],
    coaching: [
      [
        'Między uchem a barkiem ma zostać miejsce. Gdy barki wędrują w górę, każ unosić ręce niżej.',
        'There should be space between ear and shoulder. If the shoulders creep up, ask for a lower lift.',
      ],
      [
        'Spójrz od strony głowy, czy obie łopatki ruszają równo. Stałą różnicę zanotuj i przekaż rodzicom.',
        'Look from the head end to see whether both shoulder blades move alike. Note any lasting difference and tell the parents.',
      ],
    ],
    easier: [['Tylko T i W, po 4 powtórzenia, bez zatrzymania.', 'Only T and W, 4 repetitions each, with no hold.']],
    harder: [
      [
        'Weź w dłonie po lekkim woreczku i trzymaj każdą literę 5 sekund.',
        'Take a light beanbag in each hand and hold every letter for 5 seconds.',
      ],
    ],
    mistakes: [
      ['Odrywanie czoła i klatki od podłoża.', 'Lifting the forehead and chest off the floor.'],
      [
        'Machanie samymi dłońmi przy nieruchomych łopatkach.',
        'Flapping the hands while the shoulder blades stay still.',
      ],
    ],
    safety: [
      [
        'Bez hantli. Gdy ciągnie w krzyżu, podłóż pod brzuch zwiniętą bluzę; gdy kłuje w barku, pomiń literę Y.',
        'No dumbbells. If the lower back pulls, put a rolled sweatshirt under the tummy; if the shoulder pinches, leave out the Y.',
      ],
      physiotherapyNote,
    ],
    equipment: [ownMats, onePerPerson(['złożone ręczniki', 'folded towels']), optional(gear.beanbags)],
    diagram: [
      playersOnMats(...fourPlaces),
      pointArrow('move', [28, 34], [22, 23]),
      pointArrow('move', [32, 34], [38, 23]),
      pointArrow('move', [67, 38], [58, 38]),
      pointArrow('move', [73, 38], [82, 38]),
    ],
  }),

  drill('technique', 'stabilizacja-lukow-stop-w-staniu', {
    numbers: { age: [6, 16], minutes: [8, 12], players: [1, 16], levels: 'bi', intensity: 2 },
    tags: 'stopy luk-stopy kolana rownowaga',
    familySafe: true,
    title: ['Stopa jak trójnóg', 'The tripod foot'],
    summary: [
      'Dziecko unosi łuk stopy i uczy się go nie gubić, gdy wspina się na palce, ugina kolana i staje na jednej nodze.',
      'The child lifts the arch and learns not to lose it while rising, bending the knees and standing on one leg.',
    ],
    setup: [
      'Złącz cienkie materace w pas i wskaż na nim linię. Dzieci stają na niej boso, metr od siebie, przodem do lustra, jeśli je masz. Stopy równolegle, na szerokość bioder. Zaplanuj dwie serie po 4 minuty.',
      'Join thin mats into a strip and point out a line along it. The children stand on it barefoot, a metre apart, facing the mirror if you have one. Feet are parallel and hip-width apart. Plan two sets of 4 minutes.',
    ],
    steps: [
      [
        'Znajdź trzy punkty: piętę, poduszkę pod paluchem i pod małym palcem. Nie odrywając ich, unieś środek stopy jak mostek dla mrówki. Trzymaj 5 sekund, 5 razy.',
        'Find three points: the heel and the pads under the big and little toes. Keeping them down, lift the middle of the foot like a bridge for an ant. Hold for 5 seconds, 5 times.',
      ],
      [
        'Wspinaj się na palce, licząc do dwóch, i opadaj, licząc do trzech. Po każdym z 8 powtórzeń mostek ma dalej stać.',
        'Rise onto your toes for a count of two and lower for three. After each of 8 repetitions the bridge should still be standing.',
      ],
      [
        'Zrób 8 półprzysiadów, prowadząc kolana nad drugimi palcami stóp.',
        'Do 8 half squats, guiding the knees over the second toes.',
      ],
      [
        'Zrób krok w przód i stań na tej nodze na 10 sekund, pilnując trzech punktów. Wróć, zmień nogę, a przed drugą serią strząśnij stopy.',
        'Step forwards and stand on that leg for 10 seconds, minding the three points. Step back, change legs and shake out your feet before the second set.',
      ],
    ],
    coaching: [
      [
        'Stań za dzieckiem: pięta ma być pionowo. Gdy kostka zapada się do środka, poproś o lekkie skierowanie kolan na zewnątrz.',
        'Stand behind the child: the heel should be upright. If the ankle rolls in, ask them to turn the knees out slightly.',
      ],
      [
        'Palce leżą długie i luźne. Zbielałe, podkurczone palce tylko udają pracę łuku.',
        'The toes lie long and loose. White, clawed toes only imitate the work of the arch.',
      ],
    ],
    easier: [
      [
        'Unoś łuk w siadzie, a wspięcia rób z dłońmi na ścianie.',
        'Lift the arch sitting down, and do the rises with hands on a wall.',
      ],
    ],
    harder: [['Zrób po 5 płytkich przysiadów na jednej nodze.', 'Do 5 shallow squats on each leg alone.']],
    mistakes: [
      [
        'Stawanie na zewnętrznych krawędziach z oderwanym paluchem.',
        'Rolling onto the outer edges with the big toe off the floor.',
      ],
      ['Schodzenie się kolan w półprzysiadzie.', 'Letting the knees meet in the half squat.'],
    ],
    safety: [
      [
        'Materac ma być twardy i nie może się ślizgać. Stopę, która boli albo jest sztywna, powinien obejrzeć lekarz.',
        'The mat must be firm and must not slide. A foot that is painful or stiff should be seen by a doctor.',
      ],
      physiotherapyNote,
    ],
    equipment: [ownMats, optional(['lustro', 'a mirror'])],
    diagram: [
      rectZone(22, 64, 56, 26),
      textAt(50, 95, 'lustro', 'mirror'),
      numberedPlayersAt('A', ...rowPoints([32, 50, 68], [71])),
      [32, 50, 68].map((x) => pointArrow('move', [x, 75], [x, 86])),
    ],
  }),

  drill('tactics', 'tor-korekcyjny-na-stacjach', {
    numbers: { age: [8, 16], minutes: [12, 20], players: [5, 20], levels: 'bia', intensity: 2 },
    tags: 'stacje obwod postawa kompleks',
    title: ['Pięć stacji dobrej postawy', 'Five posture stations'],
    summary: [
      'Małe grupy same wykonują znane ćwiczenia od stóp po łopatki, a trener ma czas podejść do każdego dziecka.',
      'Small groups work through familiar exercises from feet to shoulder blades on their own, leaving the coach time for each child.',
    ],
    setup: [
      'Rozstaw w pętli pięć stacji z materacem i kartą ćwiczenia; stację 5 przy ścianie, ręczniki na stacji 1. Podziel dzieci na grupy G1–G5. Praca trwa minutę, przejście 20 sekund. W grupach powyżej dwóch osób połowa ćwiczy, połowa obserwuje, ze zmianą po 30 sekundach.',
      'Set out five stations in a loop, each with a mat and an exercise card; put station 5 by a wall and the towels at station 1. Form groups G1–G5. Work lasts a minute and the change 20 seconds. In groups of more than two, half work and half watch, swapping after 30 seconds.',
    ],
    steps: [
      [
        'Obejdźcie razem stacje. Na 1 zwija się ręcznik palcami stóp, na 2 unosi biodra w leżeniu na plecach, po 3 sekundy w górze.',
        'Tour the stations together. At 1 you gather a towel with your toes; at 2 you lie on your back and lift the hips for 3 seconds at a time.',
      ],
      [
        'Na 3 unosi się ramiona w literę W w leżeniu na brzuchu, na 4 wyciąga przeciwną rękę i nogę w klęku, a na 5 stoi prosto przy ścianie i odchodzi od niej na 3 kroki.',
        'At 3 you lie face down and lift the arms in a W, at 4 you reach with opposite arm and leg on all fours, and at 5 you stand tall at the wall and walk 3 steps from it.',
      ],
      [
        'Grupy zaczynają na stacjach ze swoim numerem. Na sygnał porządkują miejsce i idą o jedną dalej, G5 na stację 1.',
        'The groups start at the station with their own number. On the signal they tidy up and move on one, G5 to station 1.',
      ],
      [
        'Po pełnym obiegu odpocznijcie minutę. Jeśli jest czas, zróbcie drugi; każdy wybiera wtedy jedną stację, na której szczególnie się postara.',
        'After a full lap rest for a minute. If there is time, do a second, with each child choosing one station to take special care over.',
      ],
    ],
    coaching: [
      [
        'Na karcie umieść rysunek i jedno zdanie do sprawdzenia, na przykład „czoło leży”. Długich opisów nikt nie czyta.',
        'Put a picture and one thing to check on each card, such as “forehead down”. Nobody reads long descriptions.',
      ],
      [
        'Pierwszy obieg spędź przy stacji 4, gdzie najłatwiej o błąd. Zobaczysz tam po kolei wszystkich.',
        'Spend the first lap at station 4, where mistakes come most easily. You will see everyone there in turn.',
      ],
    ],
    easier: [
      [
        'Trzy stacje, a przed każdą zmianą krótki pokaz.',
        'Three stations, with a short demonstration before each change.',
      ],
    ],
    harder: [
      [
        'Zakryj karty: grupa odchodząca objaśnia ćwiczenie następnej.',
        'Cover the cards: the group leaving explains the exercise to the next.',
      ],
    ],
    mistakes: [
      [
        'Robienie jak największej liczby powtórzeń w minutę.',
        'Cramming as many repetitions as possible into the minute.',
      ],
      ['Garbienie się w czasie czekania i przejść.', 'Slouching while waiting and changing stations.'],
    ],
    safety: [
      [
        'Używaj tylko ćwiczeń, które grupa już zna. Między stacjami się chodzi, a ręczniki nie zostają w przejściu.',
        'Use only exercises the group already knows. Walk between stations and leave no towels in the way.',
      ],
      physiotherapyNote,
    ],
    equipment: [counted(gear.mats, 5), counted(towels, 3), counted(exerciseCards, 5)],
    surface: 'stations',
    diagram: [
      circuitStations.map(([x, y], index) => [rectZone(x - 8, y - 12, 16, 24), numberAt(x - 5, y - 8, index + 1)]),
      circuitArrows,
    ],
    frames: [
      {
        caption: ['Grupy zaczynają na stacjach ze swoim numerem', 'Groups start at the station with their number'],
        elements: groupsAt(...circuitStations),
      },
      {
        caption: ['Po minucie zmiana: G5 idzie na stację 1', 'After a minute they move on: G5 goes to station 1'],
        elements: [
          groupsAt(...circuitStations.slice(1), [20, 26]),
          circuitArrows,
          pointArrow('move', [31, 60], [22, 40]),
        ],
      },
    ],
  }),

  drill('tactics', 'postawa-w-codziennosci-plecak-i-siedzenie', {
    numbers: { age: [7, 16], minutes: [10, 15], players: [3, 16], levels: 'bia', intensity: 1 },
    tags: 'plecak siedzenie nauka rodzice',
    familySafe: true,
    title: ['Plecak, biurko i przerwa', 'School bag, desk and break'],
    summary: [
      'Cztery kąciki przenoszą dobrą postawę z sali do domu i szkoły. Warto zaprosić rodziców i ćwiczyć na prawdziwych plecakach.',
      'Four corners take good posture from the hall to home and school. It is worth inviting parents and using real school bags.',
    ],
    setup: [
      'Podziel salę na cztery kąciki: plecaki z wagą, krzesło ze stolikiem, miejsce przed lustrem lub partnerem i wolną podłogę na przerwę. Grupki po 2–4 osoby zmieniają kącik co 2–3 minuty, na dźwięk minutnika.',
      'Divide the hall into four corners: bags and scale, chair and table, a place in front of a mirror or a partner, and clear floor for the break. Groups of 2–4 change corners every 2–3 minutes, when the timer rings.',
    ],
    steps: [
      [
        'Plecak: zważcie go, wyjmijcie, co zbędne, i zważcie znowu. Najcięższe książki włóżcie przy plecach. Powinien ważyć najwyżej 10–15% masy ciała właściciela.',
        'Bag: weigh it, take out what is not needed and weigh it again. Pack the heaviest books against the back. It should weigh no more than 10–15% of its owner’s body weight.',
      ],
      [
        'Siedzenie: usiądź głęboko, oprzyj plecy, postaw całe stopy, a przedramiona połóż na blacie. „Pisz” przez 30 sekund; koledzy sprawdzają, czy głowa nie opada.',
        'Sitting: sit well back against the backrest, feet flat and forearms on the table. “Write” for 30 seconds while the others check that your head does not droop.',
      ],
      [
        'Lustro: stań 10 sekund z plecakiem na jednym ramieniu, potem na obu, i porównaj barki. Dociągnij szelki, żeby przylegał do pleców.',
        'Mirror: stand for 10 seconds with the bag on one shoulder, then on both, and compare your shoulders. Tighten the straps so that it sits against your back.',
      ],
      [
        'Przerwa: 5 razy sięgnij do sufitu, zrób 5 krążeń barków i 5 przysiadów, popatrz 20 sekund w dal. W domu powtarzaj to co pół godziny nauki.',
        'Break: reach for the ceiling 5 times, do 5 shoulder circles and 5 squats, and look into the distance for 20 seconds. At home repeat this after every half hour of study.',
      ],
    ],
    coaching: [
      [
        'Nie ucz jednej idealnej pozycji na cały dzień. Plecom najbardziej służy częsta zmiana i wstawanie.',
        'Do not teach one perfect position for the whole day. Backs do best with frequent changes and getting up.',
      ],
      [
        'Na koniec każde dziecko mówi rodzicowi jedną rzecz, którą zmieni od jutra. Zapytaj o nią za tydzień.',
        'At the end each child tells a parent one thing they will change tomorrow. Ask about it next week.',
      ],
    ],
    easier: [['Cała grupa obchodzi kąciki razem z trenerem.', 'The whole group tours the corners with the coach.']],
    harder: [
      [
        'Trener siada i pakuje plecak z trzema błędami, a dzieci je znajdują i naprawiają.',
        'The coach sits and packs a bag with three mistakes for the children to find and fix.',
      ],
    ],
    mistakes: [
      ['Szelki tak luźne, że plecak wisi na pośladkach.', 'Straps so loose that the bag hangs over the bottom.'],
      ['Nogi dyndające nad podłogą, bez podnóżka.', 'Feet dangling above the floor with no footrest.'],
    ],
    safety: [
      [
        'Ważymy plecaki, nie dzieci: procent rodzic policzy w domu. Plecak podnosi się z ugiętych nóg, bez zarzucania go zamachem.',
        'Weigh the bags, not the children: parents can work out the percentage at home. Lift a bag with bent knees, without swinging it on.',
      ],
      physiotherapyNote,
    ],
    equipment: [
      counted(['plecaki szkolne', 'school bags'], ['3–4', '3–4']),
      ['waga łazienkowa lub bagażowa', 'a bathroom or luggage scale'],
      ['krzesło i stolik', 'a chair and a small table'],
      ['minutnik kuchenny', 'a kitchen timer'],
    ],
    surface: 'stations',
    diagram: [
      rowPoints([8, 53], [8, 54]).map(([x, y]) => rectZone(x, y, 39, 38)),
      textAt(28, 25, 'plecak', 'bag'),
      textAt(72, 25, 'siedzenie', 'sitting'),
      textAt(72, 72, 'lustro', 'mirror'),
      textAt(28, 72, 'krótka przerwa', 'short break'),
      itemAt('box', 28, 35),
      itemAt('chair', 72, 35),
    ],
  }),

  drill('tactics', 'cwiczenia-w-parach-z-lustrem', {
    numbers: { age: [8, 16], minutes: [8, 12], players: [2, 20], levels: 'bia', intensity: 1 },
    tags: 'pary lustro swiadomosc feedback',
    familySafe: true,
    title: ['Przegląd postawy w parach', 'Posture check in pairs'],
    summary: [
      'Partner z listą kontrolną i lustro dają dwie opinie o tej samej postawie. Dziecko uczy się porównywać to, co czuje, z tym, co widać.',
      'A partner with a checklist and a mirror give two opinions of the same posture. The child learns to compare what they feel with what can be seen.',
    ],
    setup: [
      'Pary stają 2 m od lustra: A przodem do niego, B krok z tyłu, z kartą. Na karcie jest pięć punktów: stopy równolegle, kolana na wprost, biodra równo, barki równo, ucho nad barkiem. Jeden przegląd trwa 2 minuty.',
      'Pairs stand 2 m from the mirror: A facing it and B a step behind with the card. The card has five points: feet parallel, knees forward, hips level, shoulders level, ear over shoulder. One check takes 2 minutes.',
    ],
    steps: [
      [
        'A maszeruje w miejscu przez 10 sekund, zatrzymuje się, zamyka oczy i staje tak, jak wydaje mu się prosto.',
        'A marches on the spot for 10 seconds, stops, closes their eyes and stands in the way that feels straight.',
      ],
      [
        'B sprawdza cztery punkty od tyłu, a piąty po przejściu na bok. Wymienia dwa, które są dobrze, i jeden do poprawy.',
        'B checks four points from behind and walks round to the side for the fifth. B names two that are right and one to improve.',
      ],
      [
        'A otwiera oczy, poprawia ten punkt w lustrze i trzyma postawę 15 sekund. Potem odwraca się od lustra i próbuje ją odtworzyć.',
        'A opens their eyes, corrects that point in the mirror and holds for 15 seconds. Then A turns away from the mirror and tries to find it again.',
      ],
      [
        'Zamieńcie się rolami. W drugiej kolejce sprawdźcie te same punkty w półprzysiadzie.',
        'Swap roles. In the second round check the same points in a half squat.',
      ],
    ],
    coaching: [
      [
        'Ucz zdań o ustawieniu, nie o wyglądzie: „prawy bark jest wyżej” zamiast „krzywo stoisz”.',
        'Teach sentences about position, not looks: “your right shoulder is higher” instead of “you’re crooked”.',
      ],
      [
        'Uprzedź, że poprawiona postawa z początku wydaje się dziwna. To znak, że ciało przywykło do innej.',
        'Warn them that the corrected posture feels odd at first. It shows the body was used to another.',
      ],
    ],
    easier: [['Na karcie zostają dwa punkty: stopy i barki.', 'The card has only two points: feet and shoulders.']],
    harder: [
      [
        'A celowo ukrywa jeden drobny błąd, a B ma go znaleźć w 10 sekund.',
        'A deliberately hides one small fault and B has 10 seconds to find it.',
      ],
    ],
    mistakes: [
      ['Prostowanie się dopiero na widok odbicia.', 'Straightening up only on seeing the reflection.'],
      ['Zasypywanie partnera wszystkimi uwagami naraz.', 'Giving the partner every comment at once.'],
    ],
    safety: [
      [
        'Poprawiamy słowem, bez dotykania i bez uwag o figurze. Kto nie chce być oglądany przez kolegę, pracuje sam lub z trenerem.',
        'Correct with words, without touching and without remarks about body shape. Anyone who does not want a classmate looking works alone or with the coach.',
      ],
      physiotherapyNote,
    ],
    equipment: [['lustro', 'a mirror'], onePerPair(['karty kontrolne', 'checklist cards'])],
    diagram: [
      rectZone(20, 96, 60, 4),
      textAt(50, 91, 'lustro', 'mirror'),
      [30, 64].map((x) => [
        playerAt(x, 76, 'A', 'A'),
        playerAt(x, 60, 'B', 'B'),
        pointArrow('move', [x + 3, 62], [x + 9, 76]),
      ]),
      itemAt('card', 25, 60),
    ],
  }),

  drill('tactics', 'chod-z-woreczkiem-na-torze', {
    numbers: { age: [6, 12], minutes: [10, 15], players: [3, 16], levels: 'bia', intensity: 2 },
    tags: 'rownowaga woreczek tor postawa',
    title: ['Tor z woreczkiem na głowie', 'Beanbag balance course'],
    summary: [
      'Linia, ławka, slalom i obręcze sprawdzają, czy proste plecy wytrzymają, gdy uwagę zajmują przeszkody.',
      'A line, a bench, a slalom and hoops test whether a tall back lasts when obstacles take the attention.',
    ],
    setup: [
      'Na 12 m ustaw kolejno: linię długości 3 m (1), ławkę szeroką stroną do góry (2), dwa pachołki (3) i dwie obręcze (4). Dzieci idą pojedynczo z woreczkiem na głowie i wracają bokiem. Trener stoi przy ławce. Przejście trwa około minuty.',
      'Over 12 m set out a 3 m line (1), a bench with its wide side up (2), two cones (3) and two hoops (4). The children go one by one with a beanbag on the head and return along the side. The coach stands by the bench. One turn takes about a minute.',
    ],
    steps: [
      ['Przejdź po linii (1) stopa za stopą, z ramionami w bok.', 'Walk the line (1) heel to toe, with arms out.'],
      [
        'Wejdź na ławkę (2), zatrzymaj się pośrodku na 3 sekundy i zejdź krokiem na jej końcu.',
        'Step onto the bench (2), stop in the middle for 3 seconds and step down at the end.',
      ],
      [
        'Omiń pachołki (3) na palcach, jeden z prawej, drugi z lewej. W każdej obręczy (4) zrób wolny półprzysiad.',
        'Pass the cones (3) on tiptoe, one on the right and one on the left. Do a slow half squat in each hoop (4).',
      ],
      [
        'Gdy woreczek spadnie, kucnij po niego i powtórz tę przeszkodę. Przejdź tor 4–5 razy i policz przejścia bez zguby.',
        'If the beanbag falls, squat to get it and repeat that obstacle. Do the course 4–5 times and count the turns without a drop.',
      ],
    ],
    coaching: [
      [
        'Woreczek spada najczęściej przy wejściu na ławkę. Naucz zerkać w dół samymi oczami, bez pochylania głowy.',
        'The beanbag falls most often when stepping onto the bench. Teach them to glance down with the eyes alone.',
      ],
      [
        'Sprawdzaj, czy woreczek leży na czubku głowy. Zsunięty na czoło wymusza odchylenie szyi.',
        'Check that the beanbag lies on the crown. Slipped onto the forehead, it makes the neck tip back.',
      ],
    ],
    easier: [
      [
        'Ławkę przechodzi się z woreczkiem w ręce albo zastępuje drugą linią.',
        'Cross the bench with the beanbag in the hand, or replace it with a second line.',
      ],
    ],
    harder: [
      [
        'Linię pokonaj tyłem, a na ławce zrób ćwierć obrotu i dokończ ją bokiem.',
        'Walk the line backwards, and make a quarter turn on the bench to finish it sideways.',
      ],
    ],
    mistakes: [
      ['Przytrzymywanie woreczka ręką.', 'Steadying the beanbag with a hand.'],
      ['Unoszenie barków i drobienie na sztywnych nogach.', 'Hunching the shoulders and shuffling on stiff legs.'],
    ],
    safety: [
      [
        'Na ławce jest jedno dziecko, a trener idzie obok z ręką w pogotowiu. Z ławki się nie zeskakuje.',
        'One child is on the bench at a time, with the coach alongside and a hand ready. Nobody jumps off.',
      ],
      [
        'Spadającego woreczka nie łapiemy. Najpierw trzeba zejść z ławki, dopiero potem go podnieść.',
        'Do not grab at a falling beanbag. Step off the bench first and only then pick it up.',
      ],
    ],
    equipment: [
      counted(gear.beanbags, perChild),
      counted(gear.bench, 1),
      counted(gear.hoops, 2),
      counted(gear.cones, 2),
    ],
    diagram: [
      rectZone(12, 71, 18, 2),
      itemAt('bench', 42, 72),
      itemsAt('cone', [58, 72], [67, 72]),
      itemsAt('hoop', [78, 72], [85, 72]),
      playerAt(7, 72),
      pointArrow('move', [12, 64], [30, 64]),
      pointArrow('move', [35, 64], [50, 64]),
      pointArrow('move', [55, 64], [70, 64]),
      pointArrow('move', [75, 64], [88, 64]),
      numbersAt(...rowPoints([21, 42, 62, 81], [56])),
      coachAt(42, 82),
    ],
  }),

  drill('conditioning', 'deska-i-deska-boczna-stopniowana', {
    numbers: { age: [7, 18], minutes: [8, 12], players: [1, 20], levels: 'bia', intensity: 3 },
    tags: 'deska brzuch stabilizacja wzmacnianie',
    familySafe: true,
    title: ['Deska na trzech poziomach', 'Planks at three levels'],
    summary: [
      'Krótkie podpory przodem i bokiem budują wytrzymałość tułowia. Każdy wybiera poziom, na którym utrzyma prostą linię do końca.',
      'Short front and side holds build endurance in the trunk. Everyone picks the level at which they can keep a straight line to the end.',
    ],
    setup: [
      'Materace leżą w dwóch rzędach. Pokaż poziomy: pierwszy na kolanach przez 10 sekund, drugi na stopach przez 15, trzeci na stopach przez 25. Numery na rysunku to cztery kolejne pozycje. Runda trwa około 3 minut.',
      'Lay the mats in two rows. Show the levels: the first on the knees for 10 seconds, the second on the feet for 15, the third on the feet for 25. The numbers in the picture are the four positions in order. A round takes about 3 minutes.',
    ],
    steps: [
      [
        'Deska przodem (1): oprzyj się na przedramionach, z łokciami pod barkami. Ustaw głowę, plecy i biodra w jednej linii i wytrzymaj swój czas. Odpocznij 20 sekund.',
        'Front plank (1): rest on your forearms, elbows under shoulders. Line up head, back and hips and hold for your time. Rest for 20 seconds.',
      ],
      [
        'Deska na prawym boku (2): oprzyj się na prawym przedramieniu, drugą dłoń połóż na biodrze i unieś miednicę. Znów 20 sekund przerwy.',
        'Right side plank (2): rest on your right forearm, put the other hand on your hip and lift the pelvis. Take another 20 seconds of rest.',
      ],
      [
        'Deska na lewym boku (3): ten sam poziom i czas co na prawym, nawet jeśli ta strona jest silniejsza.',
        'Left side plank (3): the same level and time as on the right, even if this side is stronger.',
      ],
      [
        'Odpoczynek (4): usiądź na piętach z rękami w przód na 30 sekund. Zrób 3 rundy; poziom wyżej idzie ten, kto przez całą rundę utrzymał linię.',
        'Rest (4): sit on your heels with arms forward for 30 seconds. Do 3 rounds; move up a level only after holding the line for a whole round.',
      ],
    ],
    coaching: [
      [
        'Przykucnij, żeby widzieć plecy z boku. Deska kończy się w chwili, gdy opadają biodra, bez względu na stoper.',
        'Crouch so that you see the backs from the side. A plank ends the moment the hips sag, whatever the stopwatch says.',
      ],
      [
        'Gdy łopatki sterczą jak skrzydełka, powiedz: „odepchnij materac łokciami”.',
        'When the shoulder blades stick out like wings, say “push the mat away with your elbows”.',
      ],
    ],
    easier: [
      ['Deska w staniu, z przedramionami opartymi o ścianę.', 'Do the plank standing, with forearms against a wall.'],
    ],
    harder: [
      [
        'Na trzecim poziomie unoś na 3 sekundy jedną nogę, nie ruszając miednicą.',
        'At the third level lift one leg for 3 seconds without moving the pelvis.',
      ],
    ],
    mistakes: [
      ['Pośladki wypchnięte w górę jak dach.', 'The bottom pushed up like a roof.'],
      ['W desce bokiem górny bark opada ku podłodze.', 'In the side plank the top shoulder rolls towards the floor.'],
    ],
    safety: [
      [
        'Nie urządzaj konkursu, kto dłużej. Dzieci mają swobodnie oddychać i położyć się, gdy poczują ból krzyża lub barku.',
        'Hold no contest for the longest plank. Children should breathe freely and lie down if the lower back or a shoulder hurts.',
      ],
      physiotherapyNote,
    ],
    equipment: [ownMats, gear.stopwatch],
    diagram: [
      itemsAt('mat', ...fourPlaces),
      numberedPlayersAt('A', ...fourPlaces),
      numbersAt(...rowPoints([22, 62], [38, 70])),
    ],
  }),

  drill('conditioning', 'mostek-biodrowy-z-woreczkiem', {
    numbers: { age: [7, 18], minutes: [6, 10], players: [1, 20], levels: 'bia', intensity: 2 },
    tags: 'mostek posladki tyl-uda wzmacnianie',
    familySafe: true,
    title: ['Most zwodzony z woreczkiem', 'Drawbridge with a beanbag'],
    summary: [
      'Unoszenie bioder wzmacnia pośladki i tył ud, a woreczek między kolanami pilnuje, by nogi pracowały równo.',
      'Lifting the hips strengthens the buttocks and the backs of the thighs, while a beanbag between the knees keeps both legs working evenly.',
    ],
    setup: [
      'Dzieci leżą na plecach na materacach w dwóch rzędach, z rękami wzdłuż tułowia. Stopy stoją pod kolanami, między kolanami jest złożony woreczek (na rysunku piłka). Trzy serie zajmują około 6 minut.',
      'The children lie on their backs on mats in two rows, arms by their sides. Feet are under the knees, with a folded beanbag between the knees (a ball in the picture). Three sets take about 6 minutes.',
    ],
    steps: [
      [
        'Lekko ściśnij woreczek i z wydechem przyklej krzyż do materaca.',
        'Squeeze the beanbag lightly and, breathing out, press the lower back to the mat.',
      ],
      [
        'Wciśnij pięty i unieś biodra, aż barki, biodra i kolana utworzą prostą. Policz do trzech: pod mostem płynie statek.',
        'Press through the heels and lift the hips until shoulders, hips and knees form a line. Count to three: a ship is passing under the bridge.',
      ],
      [
        'Opuszczaj most przez 3 sekundy, od łopatek do pośladków. Zrób 2 serie po 8 powtórzeń, z 30 sekundami przerwy.',
        'Lower the bridge over 3 seconds, from shoulder blades to bottom. Do 2 sets of 8 with 30 seconds of rest.',
      ],
      [
        'W trzeciej serii zrób 5 powtórzeń z zatrzymaniem na 6 sekund. Potem przytul kolana do brzucha.',
        'In the third set do 5 repetitions with a 6-second hold. Then hug your knees to your tummy.',
      ],
    ],
    coaching: [
      [
        'Zapytaj, gdzie dziecko czuje pracę. Ma wskazać pośladki; jeśli pokazuje krzyż, most jest za wysoki.',
        'Ask where the child feels the work. It should be the buttocks; if they point to the lower back, the bridge is too high.',
      ],
      [
        'Przy koślawych kolanach zamień woreczek na grubszy wałek albo go odłóż, żeby kolana zostały nad stopami.',
        'With knock knees, swap the beanbag for a thicker roll or leave it out, so that the knees stay over the feet.',
      ],
    ],
    easier: [['Unoś biodra tylko na wysokość pięści, po 5 razy.', 'Lift the hips only a fist high, 5 times a set.']],
    harder: [
      [
        'W górze wyprostuj jedno kolano, nie gubiąc woreczka i nie przechylając miednicy.',
        'At the top straighten one knee without losing the beanbag or tilting the pelvis.',
      ],
    ],
    mistakes: [
      ['Wypychanie brzucha i żeber zamiast bioder.', 'Pushing up the tummy and ribs instead of the hips.'],
      [
        'Stopy za daleko od pośladków, co kończy się skurczem uda.',
        'Feet too far from the bottom, which ends in thigh cramp.',
      ],
    ],
    safety: [
      [
        'Ciężar leży na łopatkach, nie na karku. Gdy biodra są w górze, nie wolno obracać głowy.',
        'The weight lies on the shoulder blades, not the neck. Do not turn the head while the hips are up.',
      ],
      physiotherapyNote,
    ],
    equipment: [ownMats, ownBeanbags],
    diagram: [
      playersOnMats(...fourPlaces),
      itemsAt('ball', [33.5, 38], [73.5, 38]),
      pointArrow('move', [30, 33], [30, 23]),
      pointArrow('move', [70, 33], [70, 23]),
    ],
  }),

  drill('conditioning', 'ptak-pies-naprzemienne-wyciagniecie', {
    numbers: { age: [7, 18], minutes: [6, 10], players: [1, 20], levels: 'bia', intensity: 2 },
    tags: 'ptak-pies stabilizacja kregoslup rownowaga',
    familySafe: true,
    title: ['Ptak-pies', 'Bird dog'],
    summary: [
      'Ręka sięga w przód, przeciwna noga w tył, a woreczek na plecach ani drgnie. Tułów uczy się stabilności, gdy kończyny są w ruchu.',
      'One arm reaches forwards, the opposite leg back, and the beanbag on the back does not stir. The trunk learns to stay steady while the limbs move.',
    ],
    setup: [
      'Rozłóż materace w dwóch rzędach, z metrem wolnego miejsca z przodu i z tyłu. Dzieci przyjmują klęk podparty, a trener kładzie każdemu woreczek na krzyżu. Pracujcie 6–8 minut.',
      'Lay the mats in two rows with a clear metre in front and behind. The children get on all fours and the coach lays a beanbag on each lower back. Work for 6–8 minutes.',
    ],
    steps: [
      [
        'Wyciągnij w przód samą rękę, kciukiem do góry, i odstaw. Po 4 razy na stronę.',
        'Reach one arm forwards, thumb up, and put it down. 4 times each side.',
      ],
      [
        'Wysuń samą nogę po podłodze i unieś ją do wysokości biodra. Po 4 razy na stronę.',
        'Slide one leg back along the floor and lift it to hip height. 4 times each side.',
      ],
      [
        'Połącz oba ruchy: prawa ręka i lewa noga, 3 sekundy bez ruchu, powrót i zmiana. Po 6 razy na stronę.',
        'Join the two: right arm and left leg, 3 seconds still, return and change. 6 times each side.',
      ],
      [
        'Odpocznij 30 sekund i powtórz pełną wersję. Policz, ile razy z dwunastu woreczek został na miejscu.',
        'Rest for 30 seconds and repeat the full version. Count how many times out of twelve the beanbag stayed put.',
      ],
    ],
    coaching: [
      [
        'Mów „dalej”, nie „wyżej”: pięta odpycha ścianę z tyłu, a palce stopy celują w podłogę.',
        'Say “longer”, not “higher”: the heel pushes the wall behind and the toes point at the floor.',
      ],
      [
        'Woreczek zsuwa się na bok, gdy otwiera się biodro. Wystarczy obniżyć nogę o dłoń.',
        'The beanbag slides off sideways when the hip opens. Lowering the leg by a hand’s width is enough.',
      ],
    ],
    easier: [['Palce dłoni i stopy cały czas suną po podłodze.', 'Fingers and toes slide along the floor throughout.']],
    harder: [
      ['Wyciągniętą ręką i nogą narysuj 3 małe kwadraty.', 'Draw 3 small squares with the outstretched hand and foot.'],
    ],
    mistakes: [
      ['Patrzenie przed siebie z zadartą głową.', 'Looking ahead with the head craned up.'],
      [
        'Wyrzucanie nogi ponad biodro i zapadanie się krzyża.',
        'Kicking the leg above the hip so that the lower back caves in.',
      ],
    ],
    safety: [
      [
        'Sprawdź, czy niczyja pięta nie sięga głowy sąsiada. Przy wrażliwych kolanach podłóż złożony koc.',
        'Check that nobody’s heel can reach a neighbour’s head. Put a folded blanket under tender knees.',
      ],
      physiotherapyNote,
    ],
    equipment: [ownMats, ownBeanbags],
    diagram: [
      playersOnMats(...fourPlaces),
      [30, 70].map((x) => [
        pointArrow('move', [x + 3, 36], [x + 12, 36]),
        pointArrow('move', [x - 3, 40], [x - 12, 40]),
      ]),
    ],
  }),

  drill('conditioning', 'przysiad-przy-scianie-i-wspiecia', {
    numbers: { age: [8, 18], minutes: [8, 12], players: [1, 16], levels: 'bia', intensity: 3 },
    tags: 'przysiad nogi sciana wzmacnianie',
    familySafe: true,
    title: ['Niewidzialne krzesło i wspięcia', 'Invisible chair and heel raises'],
    summary: [
      'Przysiad trzymany przy ścianie wzmacnia uda przy prostych plecach, a wspięcia na palce dokładają pracę łydek i stóp.',
      'A squat held against the wall strengthens the thighs with a straight back, and heel raises add work for calves and feet.',
    ],
    setup: [
      'Dzieci opierają się plecami o gładką ścianę, nie o drabinki, 1,5 m od siebie. Przed każdym leży mata antypoślizgowa, na której staną stopy. Trener mierzy czas; runda z przerwą trwa około 3 minut.',
      'The children lean back against a bare wall, not the wall bars, 1.5 m apart. In front of each lies a non-slip mat for the feet. The coach keeps time; a round with its rest takes about 3 minutes.',
    ],
    steps: [
      [
        'Wysuń stopy na matę, na długość uda od ściany, i rozstaw je na szerokość bioder.',
        'Walk your feet out onto the mat, a thigh’s length from the wall, and set them hip-width apart.',
      ],
      [
        'Zsuń plecy jak na wysokie krzesło, z biodrami nieco wyżej niż kolana. Siedź 20 sekund, z rękami luźno przy ścianie.',
        'Slide down as if onto a tall stool, hips a little above the knees. Sit for 20 seconds with your arms loose against the wall.',
      ],
      [
        'Wstań, odwróć się i dotknij ściany palcami. Zrób 12 wolnych wspięć, zatrzymując się na sekundę w górze.',
        'Stand, turn round and touch the wall with your fingertips. Do 12 slow heel raises, pausing for a second at the top.',
      ],
      [
        'Przez minutę pochodź i strząśnij nogi. Wykonaj 3 rundy.',
        'Walk about and shake out your legs for a minute. Do 3 rounds.',
      ],
    ],
    coaching: [
      [
        'Z przodu kolano ma być nad środkiem stopy, z boku nad kostką. Popraw stopy, zanim włączysz stoper.',
        'From the front the knee is over the middle of the foot, from the side over the ankle. Fix the feet before you start the watch.',
      ],
      [
        'We wspięciu ciężar idzie na paluch i drugi palec. Gdy kostki uciekają na zewnątrz, każ wspinać się niżej.',
        'In the raise the weight goes onto the big and second toes. If the ankles roll out, ask for a lower rise.',
      ],
    ],
    easier: [['Płytki przysiad przez 10 sekund i 8 wspięć.', 'A shallow squat for 10 seconds and 8 raises.']],
    harder: [
      [
        'Siedź 35 sekund, przesuwając ramiona po ścianie w górę i w dół.',
        'Sit for 35 seconds, sliding the arms up and down the wall.',
      ],
    ],
    mistakes: [
      [
        'Opieranie dłoni o uda i odrywanie łopatek od ściany.',
        'Propping the hands on the thighs and peeling the shoulder blades off the wall.',
      ],
      ['Spadanie na pięty po wspięciu.', 'Dropping onto the heels after a raise.'],
    ],
    safety: [
      [
        'Ćwiczymy boso lub w butach, nigdy w samych skarpetkach. Pieczenie ud jest normalne, ale przy bólu kolana trzeba wstać.',
        'Work barefoot or in shoes, never in socks alone. Burning thighs are normal, but knee pain means standing up.',
      ],
      physiotherapyNote,
    ],
    equipment: [['ściana', 'a wall'], onePerPerson(['maty antypoślizgowe', 'non-slip mats']), gear.stopwatch],
    diagram: [
      rectZone(14, 0, 72, 6),
      textAt(38, 10, 'ściana', 'wall'),
      [26, 50, 74].map((x) => [playerAt(x, 10), itemAt('mat', x, 22), pointArrow('move', [x, 14], [x, 24])]),
    ],
  }),

  drill('game', 'zamrozona-statua-postawy', {
    numbers: { age: [5, 12], minutes: [6, 10], players: [4, 24], levels: 'b', intensity: 3 },
    tags: 'statua zabawa postawa muzyka',
    familySafe: true,
    title: ['Muzeum prostych posągów', 'The museum of tall statues'],
    summary: [
      'Gdy muzyka milknie, dzieci zastygają w posągu wskazanym kolorem. Prosta postawa ma się pojawić od razu, bez długiego ustawiania.',
      'When the music stops the children freeze as the statue shown by a colour. A tall posture has to appear at once, without lengthy arranging.',
    ],
    setup: [
      'Wyznacz pole około 12 × 10 m, a dla więcej niż 12 dzieci 20 × 15 m, z dala od ścian. Trener stoi na jego brzegu z muzyką i trzema kartami. Zabawa to 8–10 zatrzymań, co 20–30 sekund.',
      'Mark an area of about 12 × 10 m, or 20 × 15 m for more than 12 children, away from the walls. The coach stands at its edge with the music and three cards. The game has 8–10 stops, one every 20–30 seconds.',
    ],
    steps: [
      [
        'Przećwiczcie posągi po 5 sekund. Czerwony to król: stoi prosto z rękami wzdłuż tułowia. Żółty to świecznik: łokcie w bok, dłonie w górę. Zielony to bocian na jednej nodze.',
        'Practise the statues for 5 seconds each. Red is the king, standing tall with arms by his sides. Yellow is the candlestick: elbows out, hands up. Green is the stork on one leg.',
      ],
      [
        'Przy muzyce dzieci biegają lekko po całym polu. Gdy zapada cisza, patrzą na kartę i zastygają na 8 sekund.',
        'While the music plays the children run lightly all over the area. When it stops they look at the card and freeze for 8 seconds.',
      ],
      [
        'Trener zwiedza muzeum i chwali jeden szczegół u dwóch lub trzech posągów. Kto się zachwiał, ustawia się od nowa i gra dalej.',
        'The coach tours the museum and praises one detail on two or three statues. Anyone who wobbles resets and plays on.',
      ],
      [
        'W ostatnich 3 rundach zwiedzającym zostaje dziecko, które wskazuje posąg z najdłuższą szyją.',
        'In the last 3 rounds a child becomes the visitor and points out the statue with the longest neck.',
      ],
    ],
    coaching: [
      [
        'Na każde zatrzymanie wybierz jedną rzecz do oglądania: stopy, brzuch albo barki.',
        'Choose one thing to look at for each stop: feet, tummy or shoulders.',
      ],
      [
        'Przypominaj, że te posągi oddychają. Czerwona twarz oznacza za dużo napięcia.',
        'Remind them that these statues breathe. A red face means too much tension.',
      ],
    ],
    easier: [
      ['Jeden posąg, bez kart, i marsz zamiast biegu.', 'One statue, no cards, and walking instead of running.'],
    ],
    harder: [
      [
        'Dzieci biegają z woreczkiem w dłoni i w ciszy kładą go na głowie.',
        'The children run with a beanbag in one hand and put it on their heads when the music stops.',
      ],
    ],
    mistakes: [
      ['Świecznik z wypiętym brzuchem i wygiętym krzyżem.', 'A candlestick with its tummy out and its back arched.'],
      ['Bocian zawsze na tej samej nodze.', 'A stork that always uses the same leg.'],
    ],
    safety: [
      [
        'Biegamy z odstępem na wyciągnięte ręce i hamujemy na stopach, bez ślizgów. Posągów się nie dotyka.',
        'Run an arm’s length apart and stop on your feet, without sliding. Nobody touches the statues.',
      ],
    ],
    equipment: [['muzyka', 'music'], counted(['kolorowe karty', 'colour cards'], 3), optional(gear.beanbags)],
    diagram: [
      rectZone(16, 24, 68, 62),
      playersAt('A', [26, 36], [56, 34], [76, 46], [36, 60], [62, 72], [26, 76]),
      pointArrow('run', [29, 37], [42, 44]),
      pointArrow('run', [75, 50], [72, 66]),
      pointArrow('run', [59, 73], [44, 78]),
      coachAt(50, 15),
    ],
  }),

  drill('game', 'bingo-korekcyjne', {
    numbers: { age: [6, 12], minutes: [12, 16], players: [3, 20], levels: 'b', intensity: 2 },
    tags: 'bingo zabawa powtorzenia motywacja',
    familySafe: true,
    title: ['Bingo korekcyjne', 'Posture bingo'],
    summary: [
      'Dziewięć znanych ćwiczeń na planszy 3 × 3. Losowanie sprawia, że dzieci same czekają na kolejne powtórzenia.',
      'Nine familiar exercises on a 3 × 3 board. The draw has children looking forward to the next repetitions.',
    ],
    setup: [
      'Każde dziecko siada przy materacu z planszą 3 × 3 i wpisuje w nią liczby 1–9 we własnej kolejności. Trener ma dziewięć ponumerowanych kart z ćwiczeniami. Jedno losowanie z ćwiczeniem trwa około minuty.',
      'Each child sits by a mat with a 3 × 3 board and fills it with the numbers 1–9 in their own order. The coach has nine numbered exercise cards. One draw with its exercise takes about a minute.',
    ],
    steps: [
      [
        'Przypomnij karty: 1 – koci grzbiet, 2 – unoszenie bioder, 3 – litera W na brzuchu, 4 – wspięcia, 5 – półprzysiad, 6 – wachlarz z palców stóp, 7 – bocian, 8 – deska na kolanach, 9 – stanie przy ścianie.',
        'Go over the cards: 1 – cat back, 2 – hip lift, 3 – face-down W, 4 – heel raises, 5 – half squat, 6 – toe fan, 7 – stork, 8 – kneeling plank, 9 – standing at the wall.',
      ],
      [
        'Dzieci po kolei losują kartę. Wszyscy robią ćwiczenie: karty 1–6 po 8 powtórzeń, karty 7–9 dwa razy po 10 sekund.',
        'The children take turns to draw a card. Everyone does the exercise: 8 repetitions for cards 1–6, and twice 10 seconds for cards 7–9.',
      ],
      [
        'Po ćwiczeniu każdy skreśla tę liczbę. Kto ma trzy w rzędzie, kolumnie lub po skosie, woła „bingo!” i pokazuje następne ćwiczenie.',
        'After the exercise everyone crosses off that number. Whoever has three in a row, column or diagonal calls “bingo!” and demonstrates the next exercise.',
      ],
      [
        'Grajcie do skreślenia wszystkich 9 pól. Każdy zakreśla jedno ćwiczenie, które zrobi w domu, i zabiera planszę.',
        'Play until all 9 squares are crossed off. Each child circles one exercise to do at home and takes the board along.',
      ],
    ],
    coaching: [
      [
        'Licz powtórzenia na głos, powoli. Skreślać wolno dopiero na twój znak, więc pośpiech nic nie daje.',
        'Count the repetitions yourself, slowly. Crossing off waits for your signal, so hurrying gains nothing.',
      ],
      [
        'Przed ćwiczeniem zapytaj losującego, na co trzeba w nim uważać. Dowiesz się, co grupa pamięta.',
        'Before each exercise ask the child who drew it what to watch out for. You will learn what the group remembers.',
      ],
    ],
    easier: [['Gotowe plansze z obrazkami i po 5 powtórzeń.', 'Ready-made picture boards and 5 repetitions each.']],
    harder: [
      [
        'Pole wolno skreślić dopiero wtedy, gdy partner nazwie jedną rzecz zrobioną dobrze.',
        'A square may be crossed off only when a partner has named one thing done well.',
      ],
    ],
    mistakes: [
      [
        'Urywanie ostatnich powtórzeń, żeby chwycić flamaster.',
        'Cutting the last repetitions short to grab the marker.',
      ],
      ['Garbienie się nad planszą między ćwiczeniami.', 'Hunching over the board between exercises.'],
    ],
    safety: [
      [
        'Na czas ćwiczenia plansze i zamknięte flamastry leżą poza materacem, żeby nikt na nich nie stanął ani się nie położył.',
        'During an exercise, boards and capped markers lie off the mat so that nobody steps or lies on them.',
      ],
      physiotherapyNote,
    ],
    equipment: [
      counted(['plansze bingo', 'bingo boards'], perChild),
      counted(['flamastry', 'felt-tip markers'], perChild),
      counted(exerciseCards, 9),
      gear.mats,
    ],
    surface: 'room',
    diagram: [
      rectZone(34, 29, 32, 46),
      numbersAt(...rowPoints([40, 50, 60], [38, 52, 66])),
      coachAt(50, 19),
      playersAt('A', [22, 56], [78, 56]),
    ],
  }),

  drill('game', 'sztafeta-z-woreczkami', {
    numbers: { age: [6, 12], minutes: [10, 14], players: [6, 18], levels: 'bia', intensity: 3 },
    tags: 'sztafeta woreczek druzyna postawa',
    title: ['Sztafeta kelnerów', 'Waiters’ relay'],
    summary: [
      'Drużyny przenoszą woreczki na głowach, po drodze wykonując dwa zadania. Szybciej dochodzi ten, kto idzie prosto i spokojnie.',
      'Teams carry beanbags on their heads, with two tasks on the way. Those who walk tall and calmly arrive sooner.',
    ],
    setup: [
      'Wyznacz dwa tory długości 9 m. Pachołki co 3 m oznaczają start, dwie stacje i metę; mogą stać między torami, wspólne dla obu. Za metą postaw kosz. Drużyny A i B mają po 4–6 woreczków. Runda trwa około 3 minut.',
      'Mark two lanes 9 m long. Cones every 3 m show the start, two stations and the finish; they may stand between the lanes and serve both. Put the basket beyond the finish. Teams A and B have 4–6 beanbags each. A round takes about 3 minutes.',
    ],
    steps: [
      [
        'Pierwsza osoba kładzie woreczek na głowie i maszeruje do stacji 1. Tam robi 3 wspięcia na palce.',
        'The first child puts a beanbag on their head and walks to station 1, where they do 3 heel raises.',
      ],
      [
        'Na stacji 2 robi 2 półprzysiady z łokciami w bok i dłońmi w górze, jakby niosła dwie tace.',
        'At station 2 they do 2 half squats with elbows out and hands up, as if carrying two trays.',
      ],
      [
        'Na mecie wrzuca woreczek do kosza, wraca truchtem po zewnętrznej stronie i klepie następną osobę. Zgubiony woreczek zakłada się tam, gdzie spadł.',
        'At the finish they drop the beanbag in the basket, jog back on the outside and tag the next child. A dropped beanbag is put back on where it fell.',
      ],
      [
        'Zagrajcie 3 rundy, dokładając woreczki z kosza, aż pójdzie każdy. Punkt jest za każde przejście bez zguby i jeden dla drużyny, która skończy pierwsza.',
        'Play 3 rounds, reusing beanbags from the basket until everyone has been. Each turn without a drop scores a point, and the team that finishes first gets one more.',
      ],
    ],
    coaching: [
      [
        'Stań przy stacji 2. W emocjach półprzysiad zmienia się w skłon, a kolana uciekają do środka.',
        'Stand at station 2. In the excitement the half squat turns into a bow and the knees fall in.',
      ],
      [
        'Przyznaj dodatkowy punkt rzędowi, który najładniej stoi, czekając.',
        'Give a bonus point to the line that stands best while waiting.',
      ],
    ],
    easier: [
      [
        'Woreczek leży na otwartej dłoni, a zadanie jest tylko na jednej stacji.',
        'The beanbag lies on an open palm and only one station has a task.',
      ],
    ],
    harder: [
      [
        'Odcinek między stacjami pokonuje się stopa za stopą, a ostatni na palcach.',
        'Walk heel to toe between the stations and on tiptoe for the last stretch.',
      ],
    ],
    mistakes: [
      ['Bieg z głową wysuniętą w przód.', 'Running with the head poked forwards.'],
      ['Wciskanie woreczka pod opaskę lub we włosy.', 'Wedging the beanbag under a headband or into the hair.'],
    ],
    safety: [
      [
        'Z woreczkiem tylko się chodzi. Kosz stoi co najmniej 2 m od ściany, a wracający nie przecinają torów.',
        'With a beanbag on, walking only. The basket stands at least 2 m from the wall, and those returning do not cross the lanes.',
      ],
    ],
    equipment: [counted(gear.beanbags, ['8–12', '8–12']), counted(gear.cones, 4), ['kosz', 'a basket']],
    diagram: [
      itemsAt('cone', ...rowPoints([20, 41, 62, 83], [40, 68])),
      playerAt(14, 40),
      playerAt(14, 68, 'B'),
      rowPoints([23, 44, 65], [40, 68]).map(([x, y]) => pointArrow('move', [x, y], [x + 15, y])),
      textAt(20, 29, 'start', 'start'),
      textAt(41, 29, 'stacja 1', 'station 1'),
      textAt(62, 29, 'stacja 2', 'station 2'),
      textAt(83, 29, 'meta', 'finish'),
    ],
  }),

  drill('game', 'przekaz-plecami-pilka-lekarska', {
    numbers: { age: [7, 16], minutes: [8, 12], players: [4, 20], levels: 'bia', intensity: 2 },
    tags: 'pilka rotacja siad druzyna',
    title: ['Piłka wędruje za plecy', 'Pass it back'],
    summary: [
      'Drużyny siedzą w rzędach i podają piłkę do tyłu, bokiem i górą. Żeby jej dosięgnąć, trzeba się wyprostować i obrócić tułów.',
      'Teams sit in lines and hand a ball backwards, round the side and overhead. To reach it they have to sit tall and turn the trunk.',
    ],
    setup: [
      'Drużyny A i B siadają skrzyżnie w dwóch rzędach, jedno dziecko za drugim, na wyciągnięcie rąk. Pierwsza osoba siedzi na materacu i trzyma piłkę: zwykłą, a od 10 lat lekarską do 1 kg. Runda trwa około 2 minut.',
      'Teams A and B sit cross-legged in two lines, one behind another, an arm’s length apart. The first child sits on the mat and holds the ball: an ordinary one, or from age 10 a medicine ball of up to 1 kg. A round takes about 2 minutes.',
    ],
    steps: [
      [
        'Wydłuż plecy, obróć się w prawo i podaj piłkę oburącz osobie za tobą. Ostatni odsyła ją do przodu lewą stroną. Zróbcie 3 okrążenia.',
        'Sit tall, turn to the right and hand the ball with both hands to the child behind. The last child sends it forwards on the left. Do 3 laps.',
      ],
      [
        'Zmieńcie kierunek: do tyłu lewą stroną, do przodu prawą, także 3 okrążenia.',
        'Change direction: back on the left and forwards on the right, 3 laps again.',
      ],
      [
        'Teraz zwykłą piłkę podaje się górą, na wyciągniętych rękach. Ostatni wstaje, przechodzi z nią na początek, a rząd się cofa, aż każdy poprowadzi raz.',
        'Now pass an ordinary ball overhead with long arms. The last child stands and walks to the front with it while the line shuffles back, until everyone has led once.',
      ],
      [
        'W finale zróbcie po 2 okrążenia w każdą stronę. Wygrywa rząd, który skończy bez upuszczenia piłki i pierwszy usiądzie prosto.',
        'For the final do 2 laps each way. The winning line finishes without dropping the ball and is first to sit up tall.',
      ],
    ],
    coaching: [
      [
        'Najpierw wzrost, potem skręt. Oba pośladki zostają na podłodze, a nos i mostek idą za piłką.',
        'Grow first, then turn. Both sitting bones stay down, and nose and breastbone follow the ball.',
      ],
      [
        'Gdy plecy zaczynają się zaokrąglać, zrób przerwę na rozprostowanie nóg, zamiast poganiać.',
        'When backs begin to round, take a break to stretch the legs instead of urging them on.',
      ],
    ],
    easier: [['Lekka piłka plażowa i siad na piętach.', 'A light beach ball, sitting on the heels.']],
    harder: [
      [
        'Podawajcie w siadzie prostym, dwie piłki jedna po drugiej.',
        'Pass sitting with straight legs, two balls one after the other.',
      ],
    ],
    mistakes: [
      ['Podawanie jedną ręką, bez obrotu tułowia.', 'Passing with one hand and no turn of the trunk.'],
      ['Kładzenie się do tyłu przy podaniu górą.', 'Lying back for the overhead pass.'],
    ],
    safety: [
      [
        'Piłkę się podaje, nie rzuca, i puszcza dopiero wtedy, gdy odbierający ją trzyma. Piłka lekarska nigdy nie idzie nad głowami.',
        'The ball is handed over, not thrown, and released only when the receiver has it. A medicine ball never goes overhead.',
      ],
      physiotherapyNote,
    ],
    equipment: [
      counted(['lekkie piłki lekarskie lub zwykłe piłki', 'light medicine balls or ordinary balls'], ['2–3', '2–3']),
      counted(gear.mats, ['1 na drużynę', '1 per team']),
    ],
    diagram: [
      itemAt('mat', 28, 36, { rot: 90 }),
      itemAt('mat', 28, 70, { rot: 90 }),
      playersAt('A', ...rowPoints([28, 42, 56, 70], [36])),
      playersAt('B', ...rowPoints([28, 42, 56, 70], [70])),
      itemAt('ball', 32, 29),
      pointArrow('pass', [35, 29], [70, 29]),
      pointArrow('pass', [33, 63], [70, 63]),
    ],
  }),

  drill('cooldown', 'rozciaganie-klatki-w-drzwiach', {
    numbers: { age: [7, 99], minutes: [5, 8], players: [1, 20], levels: 'bia', intensity: 1 },
    tags: 'rozciaganie klatka postawa wyciszenie',
    familySafe: true,
    title: ['Rozciąganie klatki w drzwiach', 'Doorway chest stretch'],
    summary: [
      'Framuga pomaga łagodnie wydłużyć mięśnie piersiowe, które ściągają barki do przodu. Ćwiczenie łatwo zabrać do domu.',
      'A door frame gently lengthens the chest muscles that pull the shoulders forwards. It is an easy exercise to take home.',
    ],
    setup: [
      'Przy każdej framudze lub słupku ćwiczy jedna osoba, około 90 sekund. Czekający leżą obok na materacach, na plecach, z ramionami ułożonymi w świecznik. Dużą grupę rozstaw także bokiem do ściany.',
      'One person works at each door frame or post, for about 90 seconds. Those waiting lie on mats nearby, on their backs with arms in a candlestick shape. With a big group, also use places side-on to a wall.',
    ],
    steps: [
      [
        'Stań bokiem przy framudze i oprzyj o nią przedramię, z łokciem trochę poniżej barku.',
        'Stand beside the frame and rest your forearm on it, elbow a little below the shoulder.',
      ],
      [
        'Zrób mały krok w przód, aż poczujesz ciągnięcie z przodu klatki. Zostań 20 sekund, wydłużając wydechy.',
        'Take a small step forwards until you feel a pull across the front of the chest. Stay for 20 seconds, lengthening each breath out.',
      ],
      [
        'Cofnij się, opuść rękę i powtórz z drugą. Potem zrób jeszcze po 20 sekund na stronę z łokciem na wysokości barku.',
        'Step back, lower the arm and repeat with the other. Then do 20 more seconds each side with the elbow at shoulder height.',
      ],
      [
        'Zrób 5 krążeń barków w tył i połóż się na materacu na minutę. Sprawdź, czy barki leżą teraz bliżej podłogi.',
        'Circle the shoulders backwards 5 times and lie on a mat for a minute. Notice whether they now rest closer to the floor.',
      ],
    ],
    coaching: [
      [
        'Do przodu przesuwa się całe ciało naraz. Jeśli prowadzi brzuch albo broda, skróć krok.',
        'The whole body moves forwards as one. If the tummy or chin leads, shorten the step.',
      ],
      [
        'Poproś o pokazanie palcem, gdzie ciągnie. Dobre miejsce jest pod obojczykiem, nie w samym stawie.',
        'Ask them to point to where it pulls. The right place is below the collarbone, not in the joint itself.',
      ],
    ],
    easier: [
      [
        'Oprzyj o framugę samą dłoń na wysokości biodra i lekko odwróć od niej tułów.',
        'Rest just the hand on the frame at hip height and turn the body slightly away.',
      ],
    ],
    harder: [
      [
        'W wąskich drzwiach oprzyj oba przedramiona naraz i zostań 30 sekund.',
        'In a narrow doorway rest both forearms at once and stay for 30 seconds.',
      ],
    ],
    mistakes: [
      ['Zawisanie całym ciężarem na ręce.', 'Hanging the whole body weight on the arm.'],
      ['Unoszenie barku do ucha.', 'Hitching the shoulder up to the ear.'],
    ],
    safety: [
      [
        'Zablokuj otwarte drzwi i trzymaj palce z dala od zawiasów. Przy mrowieniu ręki przerwij; po zwichnięciu barku pomiń to ćwiczenie.',
        'Wedge the door open and keep fingers away from the hinges. Stop if the arm tingles; after a dislocated shoulder leave this one out.',
      ],
      physiotherapyNote,
    ],
    equipment: [['framuga lub słupek', 'a door frame or post'], gear.mats],
    diagram: [
      [24, 50].map((x) => [
        rectZone(x, 34, 2, 20),
        textAt(x + 3, 28, 'drzwi', 'doorway'),
        playerAt(x + 5, 54),
        pointArrow('move', [x + 5, 50], [x + 5, 38]),
      ]),
      itemsAt('mat', [78, 40], [78, 62]),
    ],
  }),

  drill('cooldown', 'pozycja-dziecka-i-oddech-przeponowy', {
    numbers: { age: [5, 99], minutes: [4, 6], players: [1, 30], levels: 'bia', intensity: 1 },
    tags: 'oddech relaks wyciszenie przepona',
    familySafe: true,
    title: ['Ukłon i oddech w żebra', 'Child’s pose and rib breathing'],
    summary: [
      'W skulonej pozycji oddech sam trafia do pleców i boków. Potem dziecko odnajduje ten sam spokojny oddech w siadzie i leżeniu.',
      'In a curled-up position the breath finds its own way to the back and sides. The child then finds the same calm breath sitting and lying down.',
    ],
    setup: [
      'Materace leżą w dwóch rzędach, na mijankę; obok połóż poduszki dla chętnych. Trener siada z przodu i mówi półgłosem. Potrzeba około 5 minut ciszy.',
      'Lay the mats in two staggered rows, with cushions nearby for those who want them. The coach sits at the front and speaks in a low voice. You need about 5 quiet minutes.',
    ],
    steps: [
      [
        'Usiądź na piętach, rozsuń kolana i połóż tułów między udami. Wyciągnij ręce w przód, a czoło oprzyj o materac.',
        'Sit on your heels, part your knees and lay your body between your thighs. Stretch your arms forwards and rest your forehead on the mat.',
      ],
      [
        'Weź 6 oddechów nosem. Poczuj, jak plecy rosną przy wdechu niczym ciasto i opadają przy wydechu.',
        'Take 6 breaths through the nose. Feel your back rise like dough as you breathe in and sink as you breathe out.',
      ],
      [
        'Powoli usiądź i obejmij dłońmi dolne żebra. Przez 5 oddechów rozsuwaj nimi dłonie jak harmonijkę.',
        'Sit up slowly and cup your lower ribs in your hands. For 5 breaths let them push your hands apart like an accordion.',
      ],
      [
        'Połóż się na plecach, z jedną dłonią na mostku, drugą na brzuchu. Przez minutę oddychaj tak, by poruszała się głównie dolna.',
        'Lie on your back with one hand on your breastbone and one on your tummy. For a minute breathe so that mainly the lower one moves.',
      ],
    ],
    coaching: [
      [
        'Nie narzucaj wspólnego rytmu. Małe dzieci oddychają szybciej niż starsze i dorośli.',
        'Do not impose one rhythm. Small children breathe faster than older ones and adults.',
      ],
      [
        'Dobry oddech jest prawie niesłyszalny. Gdy ktoś sapie, poproś, by tylko „powąchał kwiatek”.',
        'A good breath can hardly be heard. If someone is puffing, ask them just to “smell a flower”.',
      ],
    ],
    easier: [
      [
        'Włóż jedną poduszkę między pięty a pośladki, drugą pod czoło.',
        'Put one cushion between heels and bottom and another under the forehead.',
      ],
    ],
    harder: [
      [
        'W ukłonie przejdź dłońmi w prawo i weź 4 oddechy w lewy bok, potem odwrotnie.',
        'In the pose, walk the hands to the right and take 4 breaths into the left side, then the reverse.',
      ],
    ],
    mistakes: [
      ['Biodra wysoko w górze i ciężar na głowie.', 'Hips high in the air and the weight on the head.'],
      [
        'Wypychanie brzucha mięśniami, bez związku z oddechem.',
        'Pushing the tummy out with the muscles, out of step with the breath.',
      ],
    ],
    safety: [
      [
        'Nie wstrzymujemy oddechu i nie zakrywamy nosa poduszką. Kto czuje duszność, zawroty lub ból kolan, siada wygodnie i oddycha po swojemu.',
        'No breath-holding and no cushion over the nose. Anyone who feels breathless or dizzy, or has sore knees, sits comfortably and breathes normally.',
      ],
    ],
    equipment: [ownMats, optional(gear.cushions)],
    diagram: [playersOnMats(...fivePlaces), coachAt(50, 14)],
  }),

  drill('cooldown', 'rozciaganie-tylu-ud-w-leze', {
    numbers: { age: [7, 99], minutes: [5, 8], players: [1, 24], levels: 'bia', intensity: 1 },
    tags: 'rozciaganie tyl-uda miednica wyciszenie',
    familySafe: true,
    title: ['Noga jak maszt', 'A leg like a mast'],
    summary: [
      'Rozciąganie tyłu uda z paskiem, w leżeniu, przy którym plecy nie mogą się zgarbić. Luźniejsze uda ułatwiają proste siedzenie.',
      'A strap stretch for the back of the thigh, done lying down so that the back cannot hunch. Looser thighs make sitting tall easier.',
    ],
    setup: [
      'Dzieci leżą na plecach na materacach w dwóch rzędach, z ugiętymi nogami. Każde ma pasek lub ręcznik tak długi, by trzymać go z łokciami przy podłodze. Na jedną nogę przypadają 2–3 minuty.',
      'The children lie on their backs on mats in two rows, knees bent. Each has a strap or towel long enough to hold with the elbows near the floor. Allow 2–3 minutes for each leg.',
    ],
    steps: [
      [
        'Przyciągnij prawe kolano, załóż pasek na środek stopy i chwyć jego końce.',
        'Draw in the right knee, loop the strap round the middle of the foot and hold its ends.',
      ],
      [
        'Powoli postaw maszt: 5 razy wyprostuj kolano piętą do sufitu i znów je ugnij.',
        'Raise the mast slowly: straighten the knee with the heel to the ceiling and bend it again, 5 times.',
      ],
      [
        'Zatrzymaj nogę tam, gdzie tył uda łagodnie ciągnie. Wytrzymaj 25 sekund, odpocznij i powtórz.',
        'Stop the leg where the back of the thigh pulls gently. Hold for 25 seconds, rest and repeat.',
      ],
      [
        'Ugnij kolano, zdejmij pasek i przez 3 oddechy porównaj obie nogi. Zrób to samo z lewą.',
        'Bend the knee, take off the strap and compare the two legs for 3 breaths. Do the same with the left.',
      ],
    ],
    coaching: [
      [
        'Kość krzyżowa leży na materacu. Gdy pośladek się odrywa, noga jest za blisko głowy.',
        'The base of the spine stays on the mat. If the bottom lifts, the leg is too close to the head.',
      ],
      [
        'W okresie szybkiego wzrostu uda sztywnieją. Powiedz to nastolatkom, zanim zaczną się porównywać.',
        'Thighs tighten during a growth spurt. Tell teenagers so before they start comparing.',
      ],
    ],
    easier: [
      [
        'Oprzyj piętę o ścianę lub krzesło i zostaw kolano lekko ugięte.',
        'Rest the heel on a wall or chair and leave the knee slightly bent.',
      ],
    ],
    harder: [
      [
        'Drugą nogę wyprostuj na materacu i skieruj palce obu stóp ku sobie.',
        'Straighten the other leg along the mat and draw the toes of both feet towards you.',
      ],
    ],
    mistakes: [
      ['Podnoszenie głowy i barków w stronę stopy.', 'Lifting the head and shoulders towards the foot.'],
      ['Szarpanie paskiem, żeby sięgnąć dalej.', 'Tugging on the strap to get further.'],
    ],
    safety: [
      [
        'Mrowienie lub „prąd” biegnący do stopy to znak, by ugiąć kolano. Nie używaj gum, które mogą strzelić w twarz; paski zbierz po ćwiczeniu.',
        'Tingling or a shooting feeling to the foot means bend the knee. Use no elastic bands, which can snap into the face; collect the straps afterwards.',
      ],
      physiotherapyNote,
    ],
    equipment: [ownMats, onePerPerson(['ręczniki lub paski', 'towels or straps'])],
    diagram: [
      playersOnMats(...fourPlaces),
      itemAt('rope', 30, 46),
      pointArrow('move', [33, 34], [36, 23]),
      pointArrow('move', [73, 34], [76, 23]),
    ],
  }),

  drill('cooldown', 'rozluznienie-napnij-i-puszczaj', {
    numbers: { age: [5, 99], minutes: [5, 8], players: [1, 30], levels: 'bia', intensity: 1 },
    tags: 'relaksacja napiecie oddech wyciszenie',
    familySafe: true,
    title: ['Napnij i puść', 'Squeeze and let go'],
    summary: [
      'Wędrówka od stóp do twarzy: każda część ciała na chwilę twardnieje, a potem mięknie. Dziecko uczy się zauważać zbędne napięcie.',
      'A journey from feet to face: each part of the body hardens for a moment and then softens. The child learns to notice needless tension.',
    ],
    setup: [
      'Wszyscy leżą na plecach na materacach w dwóch rzędach, nie dotykając się. Gra cicha muzyka. Każde napięcie trwa 4 sekundy, rozluźnienie 15, i powtarza się je dwa razy; razem około 6 minut.',
      'Everyone lies on their back on mats in two rows, not touching. Quiet music plays. Each squeeze lasts 4 seconds and each release 15, and is done twice; about 6 minutes in all.',
    ],
    steps: [
      [
        'Nogi: przyciągnij palce stóp do siebie i usztywnij uda jak surowy makaron. Potem pozwól im się „ugotować”.',
        'Legs: pull your toes towards you and stiffen your thighs like dry spaghetti. Then let them “cook”.',
      ],
      [
        'Środek: napnij brzuch i pośladki, jakby miał po tobie przejść kot. Kot poszedł, więc brzuch mięknie.',
        'Middle: tighten your tummy and bottom as if a cat were about to walk over you. The cat has gone, so the tummy softens.',
      ],
      [
        'Ręce i barki: wyciśnij w pięściach dwie cytryny i unieś barki do uszu. Upuść cytryny, a barki niech odpłyną w dół.',
        'Arms and shoulders: squeeze two lemons in your fists and pull your shoulders to your ears. Drop the lemons and let the shoulders drift down.',
      ],
      [
        'Twarz: zmarszcz nos, jakby usiadła na nim mucha, i wygładź go. Poleż minutę bez ruchu, po czym usiądź przez bok.',
        'Face: wrinkle your nose as if a fly had landed on it, and smooth it out. Lie still for a minute, then roll to one side and sit up.',
      ],
    ],
    coaching: [
      [
        'Najważniejsza jest cisza po słowie „puść”. Odlicz ją w myślach, bo łatwo ją skrócić.',
        'The silence after “let go” matters most. Count it in your head, as it is easy to cut short.',
      ],
      [
        'Zapytaj na koniec, co najtrudniej było rozluźnić. To miejsce dziecko może sprawdzać przy odrabianiu lekcji.',
        'Ask at the end what was hardest to relax. That is the place the child can check during homework.',
      ],
    ],
    easier: [
      [
        'Tylko pięści, a potem całe ciało naraz, po 3 razy.',
        'Only the fists, then the whole body at once, 3 times each.',
      ],
    ],
    harder: [
      [
        'Napinaj jedną stronę ciała, zostawiając drugą całkiem luźną.',
        'Tense one side of the body while leaving the other completely loose.',
      ],
    ],
    mistakes: [
      [
        'Zaciskanie zębów i wstrzymywanie oddechu przy każdym napięciu.',
        'Clenching the teeth and holding the breath with every squeeze.',
      ],
      ['Wyginanie pleców w łuk przy napinaniu brzucha.', 'Arching the back when tightening the tummy.'],
    ],
    safety: [
      [
        'Napinamy na pół siły i omijamy miejsca obolałe lub po urazie. Oczy mogą zostać otwarte.',
        'Squeeze at half strength and skip anywhere sore or injured. Eyes may stay open.',
      ],
      physiotherapyNote,
    ],
    equipment: [ownMats, gear.quietMusic],
    diagram: [playersOnMats(...rowPoints([26, 50, 74], [42, 70])), coachAt(50, 14)],
  }),
];
