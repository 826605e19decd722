/*
 * Builds a fixed catalogue of 24 ice and inline skating exercises, with Polish and English wording
 * and drawn diagrams, and exports it as one array. The data flows one way: shared text pairs, cone
 * rows and small geometry helpers feed the entries, and each entry passes through one authoring
 * function bound near the top. Everything is evaluated once, when the module loads, and the file
 * changes no state of its own afterwards. The constants must stay above the exported array,
 * because its initialiser reads them immediately and a const read before its declaration throws a
 * ReferenceError.
 */
import {
  circleZone,
  coneAt,
  conesAt,
  counted,
  type Drawing,
  exerciseAuthoring,
  gear,
  itemAt,
  itemsAt,
  numberAt,
  numberedPlayersAt,
  numbersAt,
  onePerPerson,
  optional,
  type Point,
  playerAt,
  playersAt,
  pointArrow,
  rectZone,
  ringPoints,
  rowPoints,
  type Text,
  textAt,
} from '../notation';

/**
 * Binds the collection id and the rink setting once, so an entry supplies only its section, its
 * slug and its content. The three off-rink entries set surface to studio themselves. On rink
 * diagrams a point is [x, y] in percent, x along the ice and y across it. The scale follows from
 * the braking drill: its lines at x 37.5 and 62.5 are labelled 15 m, so 1 percent is 0.6 m along.
 * The rink is half as wide as it is long, so 1 percent is 0.3 m across. New distances should be
 * converted with those two factors.
 */
const drill = exerciseAuthoring('lyzwiarstwo-rolki', 'rink');

/**
 * Polish comes first and English second, as in the other text pairs here; swapping them would
 * still compile but show the wrong language. This rule opens the safety list of all 21 rink
 * exercises, while the three studio exercises leave it out because they are done without skates.
 * Those lists refer to this one array, so a wording change reaches all of them together. Keep the
 * sentence general enough for ice and inline skates and for learners and experienced skaters
 * alike; anything that holds for one exercise belongs in that entry's own safety item.
 */
const protectiveGear: Text = [
  'Zapięty kask obowiązuje każdego. Uczący się noszą też ochraniacze kolan, łokci i nadgarstków, a na lodzie wszyscy mają rękawiczki.',
  'A fastened helmet is compulsory for everyone. Learners also wear knee, elbow and wrist guards, and on ice everyone wears gloves.',
];
/**
 * Used by 13 of the rink exercises, and never in the same list as the stick rule. The 3-on-3 game
 * shows why: its players attack and track back on one pitch, so a single direction of travel could
 * not be kept there. The text leaves the direction to the coach instead of naming one, which lets
 * it stay true in exercises that reverse halfway, such as the interval laps, where the second set
 * runs the opposite way, or tag, where the direction changes every 90 seconds.
 */
const oneDirection: Text = [
  'Jeździmy w jednym kierunku, wskazanym przez trenera, nigdy pod prąd. Na taflę wchodzimy i schodzimy z niej tylko na jego sygnał.',
  'Skate in the one direction the coach has set, never against the flow. Enter and leave the rink only on the coach’s signal.',
];
/**
 * Added straight after the protective gear rule in the six exercises played with sticks: the four
 * tactics entries, the 3-on-3 game and the slalom relay. It builds on that rule, replacing the
 * plain helmet with one that has a cage and adding gloves, shin guards and, on ice, a neck guard,
 * so it is not meant to stand alone. The ban on body contact is relied on by the entries: in the
 * 1-on-1 exercise the defender wins the puck with the stick and steers the attacker by position.
 * An exercise that introduces sticks needs both items.
 */
const stickGame: Text = [
  'Z kijem ćwiczymy w kasku z kratą, rękawicach i nagolennikach, na lodzie także z osłoną szyi. Łopatka zostaje poniżej kolan; nie ma gry ciałem.',
  'Stick work needs a helmet with a cage, gloves and shin guards, and on ice a neck guard too. Stick blades stay below the knee; there is no body contact.',
];

/**
 * An equipment label, so it is a short lower-case noun phrase, unlike the full sentences used for
 * safety. It only names what to bring; the duty to wear it comes from the shared safety rule. The
 * closing breathing circle has its own shorter label that mentions helmets alone, so editing this
 * pair does not change that entry.
 */
const helmetsAndPads: Text = ['kaski i ochraniacze', 'helmets and pads'];
/**
 * Equipment lists accept a bare text pair or one wrapped by a helper, and this label is used both
 * ways: bare in three tactics exercises, and inside onePerPerson in the 3-on-3 game. Keep it a
 * plain plural without a number or a phrase such as "one each", since the wrapper is what adds the
 * quantity.
 */
const sticks: Text = ['kije hokejowe', 'hockey sticks'];
/**
 * For the passing and breakout exercises, which list pucks without an alternative here. The
 * passing exercise names balls in a separate label instead, because there a ball replaces the
 * stick as well: it is thrown by hand.
 */
const pucks: Text = ['krążki', 'pucks'];
/**
 * For the 1-on-1 and 2-on-1 exercises, where either object can be played with a stick. It is kept
 * apart from the plain puck label so that offering balls here does not offer them in the breakout
 * exercise too.
 */
const pucksOrBalls: Text = ['krążki lub piłki', 'pucks or balls'];
/**
 * Singular on purpose of its uses: the strength stations wrap it in onePerPerson, and the
 * stretching entry lists it bare. The shoe warm-up needs a plural, optional item and therefore
 * carries its own pair, which does not follow edits made here.
 */
const mat: Text = ['mata do ćwiczeń', 'exercise mat'];

/** One clockwise lap, 3 m inside the boards. */
const rinkLoop = [
  pointArrow('run', [12, 10], [50, 10], [86, 10], [92, 15], [95, 28], [95, 50]),
  pointArrow('run', [95, 50], [95, 72], [92, 85], [86, 90], [50, 90], [12, 90]),
  pointArrow('run', [12, 90], [8, 85], [5, 72], [5, 50], [5, 28], [8, 15], [12, 10]),
];

/** The rink is twice as long as it is wide, so a true circle spans half as many percent along it. */
function centreRing(count: number, radius: number, start = 0): Point[] {
  // The radius is given in percent of the rink's length. Doubling it gives the same distance in
  // percent of the width, and the stretch of 0.5 brings the lengthwise extent back. For radius 7.5
  // that is 15 percent across, or 4.5 m, and 7.5 percent along, also 4.5 m, which matches the 9 m
  // label. Radius 12.5 gives 7.5 m, hence the 15 m label. The breathing circle puts people at 9
  // around a line drawn at 7.5, so they stand 0.9 m outside it. Arrows typed by hand around these
  // rings do not follow a changed radius.
  return ringPoints(count, 50, 50, radius * 2, { stretch: 0.5, start });
}

/** A path past each cone of a lane on alternate sides. */
function weave(xs: number[], y: number): Point[] {
  // Even positions pass at y - 6 and odd ones at y + 6, about 1.8 m to either side of the cone
  // row, so the order of xs decides the side and should follow the direction of travel. With the
  // slalom cones and y 30 the path runs [30, 24], [35, 36], [40, 24] and so on to [55, 36]. Only
  // the points beside the cones are returned, and an empty list gives none; callers add their own
  // start and exit, such as [23, 29] and [62, 29]. The Point[] return type makes each literal a
  // point instead of a plain number array.
  return xs.map((x, index) => [x, index % 2 ? y + 6 : y - 6]);
}

/** From the left goal line to a line across the rink and back. */
function shuttleTo(x: number, order: number): Drawing {
  // The way out is drawn at y 32 and the way back at y 38, because on one line the two arrows
  // would cover each other. They lie evenly around y 35, the row of the middle skater in the base
  // diagram. The number goes at y 23, clear of the arrows and level with the turning point. For x
  // 37.5 and order 1 the run goes from 10 to 37.5 and back, with a 1 at [37.5, 23]. The result is
  // a nested array, which a frame takes without spreading. The last sprint is drawn separately,
  // since it has no return leg.
  return [pointArrow('run', [10, 32], [x, 32]), pointArrow('run', [x, 38], [10, 38]), numberAt(x, 23, order)];
}

/**
 * Positions along the rink, 5 percent apart, which is the 3 m spacing named in the setup text. The
 * first cone at 30 lies 10 percent, or 6 m, beyond the first waiting child at 20, again as the
 * text says. The same six values place the cones of both lanes and bend the path in the upper one,
 * so the two stay in step. Six values in two lanes give the 12 cones listed as equipment. The
 * queue, the exit at x 62 and the return arrow are typed separately and must be moved by hand if
 * this row changes.
 */
const slalomCones = [30, 35, 40, 45, 50, 55];
/**
 * A longer row than the warm-up slalom: steps of 8 percent are 4.8 m, close to the 5 m in the
 * setup, because these skaters also control a puck. Both teams share the values, at y 28 and y 72,
 * so neither lane is longer than the other. The list must end before x 73, where the dribbling
 * arrows leave the cones and the shots begin at 74; a last cone beyond that would make the path
 * double back. Adding or removing a value also changes the 12 cones in the equipment list by two.
 */
const relayCones = [26, 34, 42, 50, 58, 66];
/**
 * Four places in one row, shared by the strength stations and the stretching exercise; both put a
 * mat and a person on the same points. These diagrams show a studio, so the rink's metre scale
 * does not apply. The row spacing of 22 is built into literals elsewhere: number labels repeat the
 * four x values at y 45, and the station arrows run from 26 to 36, leaving 6 free after the mat at
 * 20 and before the one at 42. The coach at x 53 stands over the middle of the row, (20 + 86) / 2.
 * Moving a mat means updating these too.
 */
const studioMats = rowPoints([20, 42, 64, 86], [56]);
/**
 * Five hoops for six skaters, because the game needs one fewer hoop than players. The frame for
 * the moment the music stops reuses this list as the positions of five skaters, and the sixth
 * stays at [54, 48] with an exclamation mark. Adding a hoop therefore calls for another skater in
 * the base diagram. Three hand-typed arrows end just short of the second, fourth and fifth hoops,
 * showing children who brake before stepping in, so those arrows must move along with their hoops.
 * The annotation keeps the literals typed as points; without it TypeScript would infer number[][].
 */
const musicHoops: Point[] = [
  [28, 36],
  [45, 30],
  [66, 34],
  [62, 64],
  [36, 66],
];

/**
 * Four entries for each of six sections, in session order from warmup to cooldown. Slugs are
 * separate from titles and need not match them. Ranges are [lowest, highest], and tags form one
 * space-separated string, so a tag of several words takes hyphens. Text, equipment and drawing
 * repeat the same facts and must be edited together: the 3-on-3 game has two pitches with two
 * goals of two cones, so 8 cones are both listed and drawn. Times should add up as well: the
 * interval laps take 3 + 6 + 3 + 6 + 2 = 20 minutes, the lower bound given.
 */
export default [
  drill('warmup', 'rozgrzewka-na-butach', {
    numbers: { age: [6, 99], minutes: [5, 8], players: [1, 24], levels: 'bia', intensity: 2 },
    tags: 'rozgrzewka rownowaga mobilnosc suchy-trening dom',
    familySafe: true,
    title: ['Rozgrzewka w butach', 'Warm-up in shoes'],
    summary: [
      'Kilka minut na sucho, zanim założysz łyżwy lub rolki: stawy, pozycja do jazdy, równowaga i odbicie w bok.',
      'A few minutes on dry land before the skates go on: joints, skating stance, balance and the sideways push.',
    ],
    setup: [
      'Grupa w butach sportowych staje łukiem przed trenerem, co 2 m. Trzy części ćwiczy się w miejscu, każdą około 2 minut: 1 – stawy, 2 – przysiady i równowaga, 3 – przeskoki.',
      'The group stand in trainers in an arc facing the coach, 2 m apart. The three parts are done on the spot, about 2 minutes each: 1 – joints, 2 – squats and balance, 3 – hops.',
    ],
    steps: [
      [
        'Część 1: maszeruj pół minuty, a potem zrób po 8 krążeń w każdą stronę stopami, biodrami, ramionami i nadgarstkami.',
        'Part 1: march for half a minute, then circle your ankles, hips, arms and wrists 8 times each way.',
      ],
      [
        'Część 2: wykonaj 10 przysiadów do pozycji łyżwiarskiej, z kolanami nad palcami i dłońmi przed sobą.',
        'Part 2: do 10 squats into skating stance, knees over toes and hands out in front.',
      ],
      [
        'Zostań w tej pozycji, przenieś ciężar na jedną nogę i unieś drugą na 10 sekund. Po dwa razy na stronę.',
        'Stay in that stance, shift your weight onto one leg and lift the other for 10 seconds. Twice on each side.',
      ],
      [
        'Część 3: przeskakuj bokiem z nogi na nogę jak panczenista, zatrzymując każde lądowanie. Zrób 3 serie po 10 skoków.',
        'Part 3: hop sideways from leg to leg like a speed skater, holding each landing. Do 3 sets of 10 hops.',
      ],
    ],
    coaching: [
      [
        'Nos, kolano i palce stopy ustawiają się w pionie. Tego samego będziesz wymagać za chwilę na tafli.',
        'Nose, knee and toes line up vertically. You will be asking for the same on the rink in a moment.',
      ],
      [
        'Kto po lądowaniu musi doskakiwać, skacze za daleko.',
        'Anyone who needs extra hops to land is jumping too far.',
      ],
    ],
    easier: [
      [
        'Zamiast skoków rób szerokie kroki w bok, a przy staniu na jednej nodze dotykaj ściany.',
        'Take wide side steps instead of hops, and touch a wall when standing on one leg.',
      ],
    ],
    harder: [
      [
        'Po każdym lądowaniu sięgnij przeciwną ręką do buta.',
        'After each landing reach the opposite hand to your shoe.',
      ],
    ],
    mistakes: [
      ['Pochylanie pleców zamiast ugięcia kolan i kostek.', 'Bending the back instead of the knees and ankles.'],
    ],
    safety: [
      [
        'Skaczemy na suchej, nieśliskiej podłodze, z dala od toreb i łyżew. Przy wejściu na lód bywa mokro, więc wybierz inne miejsce.',
        'Hop on a dry, non-slip floor, clear of bags and skates. The rink entrance is often wet, so choose another spot.',
      ],
    ],
    equipment: [optional(['maty do ćwiczeń', 'exercise mats'])],
    surface: 'studio',
    diagram: [
      playerAt(50, 18, 'coach', 'T'),
      playersAt('A', [22, 36], [34, 49], [50, 54], [66, 49], [78, 36]),
      pointArrow('jump', [48, 67], [34, 67]),
      pointArrow('jump', [52, 67], [66, 67]),
      numbersAt(...rowPoints([25, 50, 75], [84])),
      textAt(80, 17, '3 × 2 min'),
    ],
  }),

  drill('warmup', 'slalom-na-slizgu', {
    numbers: { age: [5, 12], minutes: [8, 12], players: [4, 16], levels: 'bi', intensity: 2 },
    tags: 'slalom slizg skret dzieci rozgrzewka',
    title: ['Slalom na ślizgu', 'Gliding slalom'],
    summary: [
      'Kilka odepchnięć, niska pozycja i wężyk między pachołkami na obu nogach. Dzieci rozgrzewają się i odkrywają, że skręca się kolanami.',
      'A few pushes, a low crouch and a wiggle through the cones on both feet. Children warm up and discover that the knees do the steering.',
    ],
    setup: [
      'Ustaw wzdłuż tafli dwa tory po 6 pachołków, co 3 m. Przy każdym, 6 m przed pierwszym pachołkiem, czeka połowa grupy. Powrót prowadzi po zewnętrznej stronie, wzdłuż bandy.',
      'Set two lanes of 6 cones, 3 m apart, along the rink. Half the group queue at each, 6 m before the first cone. The way back is on the outside, along the boards.',
    ],
    steps: [
      [
        'Odepchnij się 4–5 razy, ustaw stopy równolegle i ugnij kolana. Ręce trzymaj przed sobą jak na kierownicy.',
        'Push off 4–5 times, set your feet parallel and bend your knees. Hold your hands in front as if on a steering wheel.',
      ],
      [
        'Omijaj pachołki raz z lewej, raz z prawej, kierując „kierownicę” i oba kolana w stronę skrętu. Gdy zwalniasz, odepchnij się raz i jedź dalej.',
        'Pass the cones on the left and right in turn, pointing the “wheel” and both knees into each turn. If you slow down, push once and carry on.',
      ],
      [
        'Za ostatnim pachołkiem skręć ku bandzie i spokojnie wróć do kolejki. Następne dziecko rusza, gdy miniesz czwarty pachołek.',
        'After the last cone turn towards the boards and skate gently back to the queue. The next child starts when you pass the fourth cone.',
      ],
      [
        'Po 4 przejazdach grupy zamieniają się torami. W kolejnych 4 każdy liczy, ile pachołków minie bez dodatkowego odepchnięcia.',
        'After 4 runs the groups swap lanes. In the next 4 everyone counts how many cones they pass without an extra push.',
      ],
    ],
    coaching: [
      [
        'Oczy patrzą na następny pachołek. Kto spogląda pod nogi, zaczyna skręt za późno.',
        'Eyes are on the next cone. Anyone looking at their feet starts the turn too late.',
      ],
      [
        'Gdy dziecko jedzie prosto mimo skręcania rąk, ma sztywne nogi. Każ położyć dłonie na kolanach i nimi sterować.',
        'If a child goes straight on despite turning the arms, the legs are stiff. Have them put their hands on their knees and steer with those.',
      ],
    ],
    easier: [
      [
        'Zostaw co drugi pachołek i pozwól skręcać małymi kroczkami.',
        'Leave every other cone and allow turning with little steps.',
      ],
    ],
    harder: [
      [
        'Przy każdym pachołku zejdź tak nisko, by dotknąć dłonią jego czubka.',
        'At each cone get low enough to touch its tip with your hand.',
      ],
    ],
    mistakes: [
      ['Prostowanie się i odchylanie w tył po skręcie.', 'Standing up and leaning back after a turn.'],
      ['Rozjeżdżanie się stóp coraz szerzej.', 'Letting the feet drift wider and wider.'],
    ],
    safety: [
      protectiveGear,
      oneDirection,
      [
        'Przesunięte pachołki poprawia trener. Gdy ktoś upadnie na torze, kolejka czeka, aż wstanie i odjedzie.',
        'The coach resets any cones that move. If someone falls in the lane, the queue waits until they are up and away.',
      ],
    ],
    equipment: [counted(gear.cones, 12), helmetsAndPads],
    diagram: [
      conesAt(...rowPoints(slalomCones, [30, 70])),
      numberedPlayersAt('A', ...rowPoints([20, 15, 10], [30])),
      pointArrow('run', [23, 29], ...weave(slalomCones, 30), [62, 29]),
      pointArrow('move', [65, 26], [62, 12], [20, 11], [11, 22]),
    ],
  }),

  drill('warmup', 'berek-lodowy', {
    numbers: { age: [7, 14], minutes: [8, 12], players: [6, 20], levels: 'bi', intensity: 3 },
    tags: 'berek hamowanie zwinnosc zabawa rozgrzewka',
    title: ['Berek na tafli', 'Rink tag'],
    summary: [
      'W obręczy berek nie łapie, ale trzeba przed nią wyhamować i wolno zostać tylko chwilę. Dużo startów, skrętów i zatrzymań.',
      'A hoop is safe from the tagger, but you must stop before it and may stay only a moment. Plenty of starts, turns and stops.',
    ],
    setup: [
      'Wyznacz pachołkami pole około 26 × 20 m, z dala od band, i połóż w nim 4 płaskie obręcze. Dwoje berków (B) zakłada narzutki. Wskaż kierunek, w którym wszyscy krążą po polu.',
      'Cone off an area of about 26 × 20 m, clear of the boards, and lay 4 flat hoops in it. Two taggers (B) put on bibs. Set the direction in which everyone circles the area.',
    ],
    steps: [
      [
        'Na sygnał berki ruszają w pościg. Wolno skręcać, zwalniać i ścinać przez środek, ale nie zawracać pod prąd.',
        'On the signal the taggers give chase. Skaters may turn, slow down and cut through the middle, but not double back against the flow.',
      ],
      [
        'Uciekający może zahamować przed obręczą i wejść do niej krokiem. Jest tam bezpieczny, póki głośno liczy do pięciu; potem musi odjechać.',
        'A skater being chased may stop in front of a hoop and step into it. They are safe there while counting aloud to five, and must then leave.',
      ],
      [
        'Dotknięty w ramię jedzie do najbliższego pachołka, robi tam 3 przysiady i wraca do gry.',
        'Anyone touched on the arm skates to the nearest cone, does 3 squats there and rejoins the game.',
      ],
      [
        'Co 90 sekund zatrzymaj zabawę, zmień berki i kierunek jazdy. Rozegrajcie 4–5 rund.',
        'Every 90 seconds stop the game and change the taggers and the direction. Play 4–5 rounds.',
      ],
    ],
    coaching: [
      [
        'Przed grą sprawdź, czy każdy umie się zatrzymać. Obręcz chroni tylko tego, kto wyhamował przed nią.',
        'Before playing, check that everyone can stop. A hoop protects only those who have stopped before it.',
      ],
      [
        'Gdy berki polują wciąż na najwolniejszych, daj im punkt tylko za każdą nową złapaną osobę.',
        'If the taggers keep hunting the slowest, give them a point only for each new person caught.',
      ],
    ],
    easier: [
      [
        'Goni jeden berek, a w obręczy można liczyć do dziesięciu.',
        'Use one tagger and allow a count of ten in a hoop.',
      ],
    ],
    harder: [
      [
        'Zostaw dwie obręcze; do tej samej nie wolno wrócić dwa razy z rzędu.',
        'Leave two hoops; nobody may use the same one twice running.',
      ],
    ],
    mistakes: [
      ['Hamowanie na koledze albo chwytanie go za kurtkę.', 'Using a friend as a brake or grabbing their jacket.'],
    ],
    safety: [
      protectiveGear,
      [
        'Na obręcz się nie najeżdża, bo ucieka spod nóg, i mieści ona jedną osobę. Berek nie popycha i omija leżących szerokim łukiem.',
        'Never skate onto a hoop, as it shoots away, and it holds one person only. Taggers do not push, and give anyone who has fallen a wide berth.',
      ],
      oneDirection,
    ],
    equipment: [counted(gear.cones, 4), counted(gear.hoops, 4), counted(gear.bibs, 2)],
    diagram: [
      rectZone(28, 16, 44, 68),
      conesAt(...rowPoints([28, 72], [16, 84])),
      itemsAt('hoop', [34, 28], [66, 28], [66, 72], [34, 72]),
      playerAt(42, 26, 'B', 'B'),
      playerAt(58, 75, 'B', 'B'),
      playersAt('A', [53, 25], [67, 48], [46, 75], [33, 50], [50, 50]),
      pointArrow('run', [44, 26], [50.5, 25]),
      pointArrow('run', [55, 25], [62.5, 27]),
      pointArrow('run', [56, 75], [49, 75]),
    ],
  }),

  drill('warmup', 'krazenie-i-przeplatanki', {
    numbers: { age: [9, 99], minutes: [8, 12], players: [6, 24], levels: 'bia', intensity: 3 },
    tags: 'rozgrzewka okrazenia przeplatanki tempo odstepy',
    title: ['Okrążenia z wyprzedzaniem', 'Laps with a changing leader'],
    summary: [
      'Grupa krąży gęsiego, a ostatnia osoba wyprzedza kolumnę i obejmuje prowadzenie. Spokojna jazda przeplata się z krótkim przyspieszeniem.',
      'The group circle in single file while the last skater overtakes and takes the lead. Easy skating alternates with a short burst.',
    ],
    setup: [
      'Ustaw kolumny po 5–6 osób o podobnym tempie, 3 m od bandy. Odstęp w kolumnie to co najmniej 3 m, między kolumnami ćwierć okrążenia. Bramki zdejmij z tafli. Trener z gwizdkiem stoi na środku.',
      'Form files of 5–6 skaters of similar pace, 3 m from the boards. Keep at least 3 m between skaters and a quarter of a lap between files. Take the goals off the rink. The coach stands in the centre with a whistle.',
    ],
    steps: [
      [
        'Przejedźcie 2 okrążenia w tempie rozmowy. Na łukach, kto umie, jedzie przeplatanką, a pozostali na obu nogach.',
        'Skate 2 laps at talking pace. On the bends, those who can do crossovers; the rest glide on both feet.',
      ],
      [
        'Na gwizdek ostatnia osoba woła „jadę!”, zjeżdża do wewnątrz i na prostej wyprzedza kolumnę.',
        'On the whistle the last skater calls “coming through!”, moves to the inside and overtakes the file on the straight.',
      ],
      [
        'Wraca na tor dopiero 3 m przed prowadzącym i zwalnia do tempa grupy. Wtedy może paść następny gwizdek.',
        'They move back into line only when 3 m ahead of the leader, and ease to the group’s pace. Then the next whistle can go.',
      ],
      [
        'Gdy każdy wyprzedzi raz, zatrzymaj kolumny dwoma gwizdkami i powtórzcie całość w przeciwną stronę.',
        'When everyone has overtaken once, stop the files with two whistles and repeat in the opposite direction.',
      ],
    ],
    coaching: [
      [
        'Gwiżdż, gdy kolumna wychodzi z łuku: wyprzedzający ma wtedy przed sobą całą prostą.',
        'Whistle as the file comes out of a bend, so that the overtaker has the whole straight ahead.',
      ],
      [
        'Pilnuj nowego prowadzącego. Zwykle jedzie dalej z rozpędu i rozrywa kolumnę.',
        'Watch the new leader, who usually carries on at speed and pulls the file apart.',
      ],
    ],
    easier: [
      [
        'Na czas wyprzedzania kolumna przestaje się odpychać i sunie na obu nogach.',
        'While being overtaken, the file stops pushing and glides on both feet.',
      ],
    ],
    harder: [
      [
        'Wyprzedzają dwie ostatnie osoby, jedna za drugą, w równym rytmie odepchnięć.',
        'The last two overtake together, one behind the other, matching their strides.',
      ],
    ],
    mistakes: [
      [
        'Zajeżdżanie drogi prowadzącemu tuż po jego minięciu.',
        'Cutting in front of the leader straight after passing.',
      ],
    ],
    safety: [
      protectiveGear,
      oneDirection,
      [
        'Wyprzedzamy tylko od środka tafli, nigdy między kolumną a bandą. Nikt nie trzyma poprzednika ani nie hamuje bez ostrzeżenia.',
        'Overtake only on the inside, never between the file and the boards. Nobody holds the skater ahead or brakes without warning.',
      ],
    ],
    equipment: [helmetsAndPads, gear.whistle],
    diagram: [
      playerAt(50, 50, 'coach', 'T'),
      numberedPlayersAt('A', ...rowPoints([58, 51, 44, 37, 30], [10])),
      rinkLoop,
    ],
    frames: [
      {
        caption: [
          'Ostatnia osoba wyprzedza od środka i wychodzi na czoło',
          'The last skater overtakes on the inside and takes the lead',
        ],
        elements: [pointArrow('run', [31, 15], [38, 24], [58, 24], [68, 11]), numberAt(44, 32, 1)],
      },
    ],
  }),

  drill('technique', 'upadek-i-wstawanie', {
    numbers: { age: [5, 99], minutes: [8, 12], players: [2, 14], levels: 'b', intensity: 2 },
    tags: 'upadek wstawanie bezpieczenstwo podstawy poczatkujacy',
    title: ['Upadek i wstawanie', 'Falling and getting up'],
    summary: [
      'Pierwsza lekcja każdego początkującego: zejść nisko, upaść na bok i samodzielnie wstać. Kto to umie, przestaje się bać jazdy.',
      'Every beginner’s first lesson: get low, fall to the side and stand up unaided. Once you can, skating stops being frightening.',
    ],
    setup: [
      'Wydziel pas wzdłuż bandy, po którym nikt inny nie jeździ. Ćwiczący stoją co najmniej 3 m od siebie i od bandy, przodem do trenera. Numery oznaczają trzy fazy: przysiad, upadek, wstanie.',
      'Set aside a strip along the boards where nobody else skates. Learners stand at least 3 m from each other and the boards, facing the coach. The numbers mark three phases: squat, fall, get up.',
    ],
    steps: [
      [
        'Przysiad (1): ugnij kolana jak najniżej, wyciągnij ręce przed siebie i przyciągnij brodę do mostka.',
        'Squat (1): bend your knees as far as you can, hold your arms in front and tuck your chin in.',
      ],
      [
        'Upadek (2): osuń się na bok, na udo i pośladek, z głową w górze. Od razu zabierz dłonie na brzuch.',
        'Fall (2): tip onto your side, landing on thigh and buttock with your head up. Bring your hands in to your tummy at once.',
      ],
      [
        'Wstanie (3): obróć się do klęku, postaw jedną stopę, oprzyj obie dłonie na tym kolanie i wypchnij się w górę. Dostaw drugą stopę i zostań na ugiętych nogach.',
        'Get up (3): roll to your knees, set one foot down, press both hands on that knee and push up. Bring the other foot in and keep your knees bent.',
      ],
      [
        'Powtórz po 3 razy na każdy bok. Potem pojedynczo zróbcie kilka wolnych kroków w stronę pasa i upadnijcie w nim na sygnał.',
        'Repeat 3 times on each side. Then, one at a time, take a few slow steps towards the strip and fall in it on the signal.',
      ],
    ],
    coaching: [
      [
        'Upadnij pierwszy i zrób to z uśmiechem. Ucz jednego odruchu: „chwieję się – ręce na kolana”.',
        'Be the first to fall, and smile as you do. Teach one reflex: “wobbling – hands on knees”.',
      ],
      [
        'Jeśli łyżwa odjeżdża przy wstawaniu, stoi za daleko. Ma być tuż pod kolanem, całą płozą lub wszystkimi kółkami na podłożu.',
        'If the skate slides away on getting up, it is too far out. It belongs right under the knee, with the whole blade or all wheels down.',
      ],
    ],
    easier: [
      [
        'Zacznij na gumowej wykładzinie poza taflą, od przewrotu na bok z klęku.',
        'Start on the rubber flooring off the rink, tipping sideways from a kneel.',
      ],
    ],
    harder: [
      [
        'Upadnij z wolnego ślizgu i wstań, zanim trener doliczy do pięciu.',
        'Fall from a slow glide and be up before the coach counts to five.',
      ],
    ],
    mistakes: [
      [
        'Machanie rękami i prostowanie się, co kończy się upadkiem na plecy.',
        'Flailing and straightening up, which ends in a fall on the back.',
      ],
      ['Wstawanie z siadu, z obiema nogami przed sobą.', 'Trying to stand from sitting, both legs out in front.'],
    ],
    safety: [
      protectiveGear,
      [
        'Nie podpieramy się prostą ręką i nie łapiemy sąsiada. Na lodzie dłonie zwijamy w pięści, żeby nikt nie przejechał po palcach.',
        'Never break a fall with a straight arm or grab a neighbour. On ice, curl the hands into fists so that nobody skates over the fingers.',
      ],
      [
        'Po uderzeniu głową ćwiczący kończy jazdę i zostaje z dorosłym. Ból głowy, nudności lub senność wymagają pilnej pomocy lekarza.',
        'After a blow to the head the learner stops skating and stays with an adult. Headache, nausea or drowsiness need urgent medical help.',
      ],
    ],
    equipment: [helmetsAndPads, ['łyżwy lub rolki', 'ice or inline skates']],
    diagram: [
      rectZone(0, 72, 100, 28),
      playerAt(43, 52, 'coach', 'T'),
      numberedPlayersAt('A', [24, 88], [42, 88], [57, 88], [72, 54]),
      pointArrow('move', [73, 59], [77, 82]),
      numbersAt([24, 77], [42, 77], [57, 77]),
      textAt(13, 94, 'banda', 'boards'),
    ],
  }),

  drill('technique', 'slizg-i-hamowanie-pluga', {
    numbers: { age: [5, 99], minutes: [8, 15], players: [2, 14], levels: 'b', intensity: 2 },
    tags: 'slizg hamowanie plug podstawy poczatkujacy',
    title: ['Ślizg i hamowanie pługiem', 'Glide and snowplough stop'],
    summary: [
      'Rozpęd, jazda na obu nogach i zatrzymanie z płozami w kształcie litery V, czubkami do siebie. Pierwszy hamulec, który nie jest bandą.',
      'A run-up, a two-foot glide and a stop with the skates in a V, toes together. The first brake that is not the boards.',
    ],
    setup: [
      'Niebieskie linie, odległe o 15 m, zaznacz pachołkami przy bandach; gdy masz tylko trzy, na pierwszej wystarczy jeden. Za drugą linią jest strefa hamowania. Ćwiczący startują pojedynczo, kilka metrów przed pierwszą.',
      'Mark the blue lines, 15 m apart, with cones by the boards; with only three cones, one is enough on the first line. The braking zone lies beyond the second. Learners start one at a time, a few metres before the first.',
    ],
    steps: [
      [
        'Najpierw w miejscu, przy bandzie: ugnij kolana i odsuwaj jedną stopę piętą na zewnątrz, aż zeskrobiesz trochę śniegu. Po 5 razy każdą nogą.',
        'First on the spot, at the boards: bend your knees and push one foot out, heel first, until you scrape up a little snow. Do 5 with each foot.',
      ],
      [
        'Rozpędź się małymi krokami. Za pierwszą linią ustaw stopy równolegle i suń z rękami przed sobą (1); jeśli zwalniasz, odepchnij się ponownie.',
        'Build speed with small steps. Past the first line set your feet parallel and glide, arms in front (1); push again if you slow down.',
      ],
      [
        'Za drugą linią rozsuń pięty, skieruj czubki do siebie i naciskaj wewnętrzne krawędzie, aż staniesz (2). Na rolkach rób to seriami: rozsuń stopy szeroko i ściągaj czubki do środka.',
        'Past the second line push your heels apart, turn the toes in and press on the inside edges until you stop (2). On inline skates do it in pulses: feet wide, then steer the toes in.',
      ],
      [
        'Postój nieruchomo, licząc do trzech, i wróć wzdłuż bandy. Zrób 6–8 przejazdów.',
        'Stand still for a count of three and return along the boards. Do 6–8 runs.',
      ],
    ],
    coaching: [
      [
        'Hamuje się ugięciem kolan: im mocniejszy nacisk, tym niżej biodra. Między kolanami ma się zmieścić piłka.',
        'The braking comes from the knees: the harder the press, the lower the hips. There should be room for a ball between the knees.',
      ],
      [
        'Jeśli ktoś zamiast stanąć skręca, obciąża jedną nogę. Stań przed nim i każ patrzeć na twoje dłonie.',
        'Anyone who turns instead of stopping is loading one leg. Stand ahead of them and have them look at your hands.',
      ],
    ],
    easier: [
      [
        'Hamuj już po trzech krokach, odstawiając w pług tylko jedną nogę.',
        'Brake after just three steps, turning only one foot into the plough.',
      ],
    ],
    harder: [
      ['Hamuj na niespodziewany sygnał, na odcinku najwyżej 2 m.', 'Brake on a surprise signal, within 2 m at most.'],
    ],
    mistakes: [
      ['Zjeżdżanie się czubków, aż łyżwy się skrzyżują.', 'Letting the toes run together until the skates cross.'],
    ],
    safety: [
      protectiveGear,
      [
        'Za strefą zostaje co najmniej 10 m wolnej tafli. Nie hamujemy ząbkami ani o bandę, a następna osoba rusza, gdy strefa jest pusta.',
        'Keep at least 10 m of clear rink beyond the zone. No stopping with toe picks or on the boards, and the next skater starts once the zone is empty.',
      ],
      oneDirection,
    ],
    equipment: [counted(gear.cones, 3), helmetsAndPads],
    diagram: [
      conesAt(...rowPoints([37.5, 62.5], [10, 90])),
      numberedPlayersAt('A', [28, 38], [28, 62]),
      playerAt(80, 22, 'coach', 'T'),
      rectZone(63.5, 20, 11, 60, 'red'),
      textAt(50, 20, '15 m'),
    ],
    frames: [
      {
        caption: ['Rozpęd i ślizg na obu nogach', 'Push off and glide on both feet'],
        elements: [pointArrow('move', [31, 38], [61, 38]), numberAt(43, 29, 1)],
      },
      {
        caption: ['Pług i zatrzymanie w strefie', 'Snowplough to a stop in the zone'],
        elements: [
          numberedPlayersAt('A', [71, 38], [28, 62]),
          playerAt(80, 22, 'coach', 'T'),
          pointArrow('move', [59, 38], [68, 38]),
          numberAt(69, 50, 2),
        ],
      },
    ],
  }),

  drill('technique', 'crossovery-na-lukach', {
    numbers: { age: [9, 99], minutes: [12, 18], players: [2, 16], levels: 'ia', intensity: 3 },
    tags: 'crossover luk technika skret predkosc',
    title: ['Przeplatanka po kole', 'Crossovers round the circle'],
    summary: [
      'Zewnętrzna noga przechodzi przed wewnętrzną i obie odpychają. Dzięki temu na łuku przyspieszasz, zamiast tracić prędkość.',
      'The outer foot crosses in front of the inner and both push. That way you gain speed on a bend instead of losing it.',
    ],
    setup: [
      'Rozstaw 8 pachołków na środkowym kole o średnicy 9 m. Po jego zewnętrznej stronie jadą naraz 2–4 osoby, w równych odstępach. Reszta czeka za niebieską linią.',
      'Space 8 cones round the 9 m centre circle. Between 2 and 4 skaters go round the outside at once, evenly spaced. The rest wait behind the blue line.',
    ],
    steps: [
      [
        'Obróć barki do środka: zewnętrzna ręka z przodu, wewnętrzna z tyłu. Przejedź 2 koła, odpychając się tylko zewnętrzną nogą, jak na hulajnodze.',
        'Turn your shoulders to the centre, outer arm in front and inner arm behind. Skate 2 circles pushing with the outer leg only, as on a scooter.',
      ],
      [
        'Po odepchnięciu przenieś zewnętrzną łyżwę przed wewnętrzną i postaw ją bliżej środka koła. Przez 2 koła rób jedno takie przełożenie co drugi pachołek.',
        'After a push, carry the outer skate across the inner and set it down nearer the centre. For 2 circles make one such crossover at every other cone.',
      ],
      [
        'Dodaj drugie odepchnięcie: wewnętrzna noga wypycha podłoże pod ciałem, na zewnątrz koła, i wraca obok drugiej. Jedź tak bez przerwy przez 30 sekund.',
        'Add the second push: the inner leg drives under the body, towards the outside of the circle, then comes back alongside. Keep this going for 30 seconds.',
      ],
      [
        'Zjedź i wpuść następną grupę. W kolejnym wejściu wszyscy jadą w przeciwną stronę; słabszej stronie dajcie jedną serię więcej.',
        'Peel off and let the next group on. On the next turn everyone goes the other way; give the weaker side one extra set.',
      ],
    ],
    coaching: [
      [
        'Słuchaj rytmu: dwa równe odepchnięcia. Kulejący krok znaczy, że wewnętrzna noga tylko ucieka, zamiast pchać.',
        'Listen to the rhythm: two even pushes. A limping step means the inner leg is only getting out of the way, not pushing.',
      ],
      [
        'Do środka pochylają się biodra, a barki zostają poziomo. Kto zahacza łyżwą o łyżwę, stoi za wysoko.',
        'The hips lean in while the shoulders stay level. Anyone who clips one skate with the other is standing too tall.',
      ],
    ],
    easier: [
      [
        'Przekładaj nogi w marszu bokiem wzdłuż bandy, trzymając się jej.',
        'Cross your feet while walking sideways along the boards, holding on.',
      ],
    ],
    harder: [
      [
        'Na każdym kole przyspieszaj, nie oddalając się od pachołków o więcej niż metr.',
        'Speed up on every circle without drifting more than a metre from the cones.',
      ],
    ],
    mistakes: [
      ['Barki odwrócone na zewnątrz koła.', 'Shoulders turned out of the circle.'],
      [
        'Odpychanie się czubkiem w tył zamiast całą krawędzią w bok.',
        'Pushing back off the toe instead of sideways off the whole edge.',
      ],
    ],
    safety: [
      protectiveGear,
      oneDirection,
      [
        'Upadek wyrzuca na zewnątrz łuku, więc czekający stoją z dala od koła. Na kole nie wyprzedzamy.',
        'A fall throws a skater outwards, so those waiting stand well back from the circle. No overtaking on it.',
      ],
    ],
    equipment: [counted(gear.cones, 8), helmetsAndPads],
    diagram: [
      conesAt(...centreRing(8, 7.5)),
      numberedPlayersAt('A', [39, 50], [61, 50]),
      pointArrow('run', [39.3, 55], [42, 66], [50, 72], [58, 66], [60.5, 56]),
      pointArrow('run', [60.7, 45], [58, 34], [50, 28], [42, 34], [39.5, 44]),
      textAt(50, 50, 'Ø 9 m'),
    ],
  }),

  drill('technique', 'jazda-tylem-i-zwroty', {
    numbers: { age: [9, 99], minutes: [10, 15], players: [2, 10], levels: 'ia', intensity: 3 },
    tags: 'jazda-tylem c-cut zwrot technika hokej',
    title: ['Jazda tyłem i zwrot', 'Backward skating and the turn'],
    summary: [
      'Łyżwy na zmianę rysują literę C i pchają do tyłu. Na końcu odcinka zwrot pozwala odjechać przodem bez zatrzymania.',
      'The skates take turns carving a letter C to drive you backwards. At the end a turn lets you skate away forwards without stopping.',
    ],
    setup: [
      'Ustaw wzdłuż bandy 3 pachołki co 12 m: start, środek i koniec. Ćwiczący staje przy pierwszym, tyłem do kierunku jazdy. Trener jest z boku i widzi cały tor.',
      'Set 3 cones along the boards, 12 m apart: start, middle and end. The skater stands at the first with their back to the direction of travel. The coach is to the side, with the whole lane in view.',
    ],
    steps: [
      [
        'Usiądź jak na wysokim stołku. Odwróć jedną piętę na zewnątrz, wypchnij łyżwę w bok i przyciągnij ją łukiem pod siebie. Rysuj takie C na zmianę obiema nogami (1).',
        'Sit as if on a high stool. Turn one heel out, press the skate sideways and draw it back under you in a curve. Carve these Cs with each leg in turn (1).',
      ],
      [
        'Przy środkowym pachołku spójrz przez ramię i jedź dalej, wydłużając ślizg po każdym odepchnięciu.',
        'At the middle cone look over your shoulder and carry on, gliding longer after each push.',
      ],
      [
        'Przy ostatnim (2) obróć głowę, barki i biodra ku środkowi tafli. Unieś nogę z tej strony, postaw ją czubkiem w kierunku jazdy i przenieś na nią ciężar.',
        'At the last cone (2) turn head, shoulders and hips towards the middle of the rink. Lift the foot on that side, set it down pointing the way you are going and step onto it.',
      ],
      [
        'Zawróć łukiem i wróć przodem, 5 m od toru (3). Po 4 przejazdach przenieś start na drugi koniec, żeby ćwiczyć zwrot przez drugie ramię.',
        'Swing round and skate back forwards, 5 m from the lane (3). After 4 runs move the start to the other end to practise turning over the other shoulder.',
      ],
    ],
    coaching: [
      [
        'Ciężar zostaje nad nogą, która jedzie prosto. Samo kręcenie biodrami nie daje prędkości.',
        'The weight stays over the leg that is gliding straight. Wiggling the hips alone gives no speed.',
      ],
      [
        'Zwrot robi się nisko. Jeśli głowa wyskakuje w górę, przećwicz go w miejscu, pięta do pięty.',
        'The turn is made low. If the head pops up, rehearse it on the spot, heel to heel.',
      ],
    ],
    easier: [
      [
        'Jedź tyłem „beczkami”, obiema nogami naraz, i obracaj się dopiero po zatrzymaniu.',
        'Go backwards with two-footed lemons and turn round only after stopping.',
      ],
    ],
    harder: [
      [
        'Ruszaj przodem, a przy środkowym pachołku wykonaj dodatkowy zwrot do jazdy tyłem.',
        'Set off forwards and add a turn to backwards at the middle cone.',
      ],
    ],
    mistakes: [
      [
        'Pochylanie się tak mocno, że ciężar ucieka na czubki.',
        'Leaning so far forwards that the weight tips onto the toes.',
      ],
    ],
    safety: [
      protectiveGear,
      [
        'Przed ruszeniem obejrzyj się i sprawdź tor. Następna osoba startuje dopiero po zwrocie poprzedniej, bo jadący tyłem nie zobaczy leżącego.',
        'Look behind and check the lane before setting off. The next skater starts only after the previous one has turned, as someone going backwards cannot see anyone who has fallen.',
      ],
      oneDirection,
    ],
    equipment: [counted(gear.cones, 3), helmetsAndPads],
    diagram: [
      conesAt(...rowPoints([26, 46, 66], [11])),
      numberedPlayersAt('A', [24, 22], [18, 22]),
      playerAt(56, 62, 'coach', 'T'),
      pointArrow('move', [27, 22], [66, 22]),
      pointArrow('move', [67, 22], [73, 25], [74, 35], [68, 41]),
      pointArrow('run', [66, 41], [26, 41], [18, 32]),
      numbersAt([33, 30], [79, 29], [33, 50]),
    ],
  }),

  drill('tactics', 'podanie-w-ruchu-3-0', {
    numbers: { age: [8, 99], minutes: [10, 15], players: [3, 12], levels: 'bia', intensity: 3 },
    tags: 'podanie wspolpraca ruch hokej komunikacja',
    title: ['Podania w trójce, 3 na 0', 'Passing in threes, 3 on 0'],
    summary: [
      'Trójka jedzie przez całą taflę trzema korytarzami, wymienia podania i miejsca, a kończy strzałem. Bez obrońców, za to z rozmową.',
      'A trio skate the length of the rink in three lanes, trade passes and places, and finish with a shot. No defenders, but plenty of talk.',
    ],
    setup: [
      'Trójki czekają na jednym końcu tafli: 1 na lewym skrzydle, 2 z krążkiem w środku, 3 na prawym, po 8 m od siebie. Atakują pustą bramkę naprzeciwko. Bez kijów można podawać piłkę rękami.',
      'Trios wait at one end: 1 on the left wing, 2 in the middle with the puck, 3 on the right, 8 m apart. They attack the empty goal opposite. Without sticks, a ball can be passed by hand.',
    ],
    steps: [
      [
        'Ruszcie razem. 1 woła o krążek, a 2 podaje mu po tafli, o metr przed łopatkę kija.',
        'Set off together. 1 calls for the puck and 2 slides it a metre ahead of 1’s stick blade.',
      ],
      [
        '1 zjeżdża z krążkiem do środka, a 2 przejeżdża za jego plecami na zwolnione skrzydło.',
        '1 carries the puck into the middle, while 2 crosses behind to the vacant wing.',
      ],
      [
        '1 podaje w poprzek do 3, który pilnuje, by nie minąć dalszej niebieskiej linii przed krążkiem.',
        '1 passes across to 3, who takes care not to cross the far blue line ahead of the puck.',
      ],
      [
        '3 podjeżdża i strzela po tafli z około 8 m. Wróćcie wzdłuż bandy i przesuńcie się o jedną pozycję; każdy gra na każdej dwa razy.',
        '3 skates in and shoots low from about 8 m. Return along the boards and move over one position; everyone plays each twice.',
      ],
    ],
    coaching: [
      [
        'Łopatka odbierającego leży na tafli i pokazuje cel. Nie ma celu, nie ma podania.',
        'The receiver’s blade is down, showing a target. No target, no pass.',
      ],
      [
        'Krążek się prowadzi i wypuszcza, a nie uderza. Głośny stuk przy przyjęciu zdradza sztywne ręce.',
        'The puck is swept and released, not slapped. A loud clack on receiving betrays stiff hands.',
      ],
      [
        'Wymagaj imienia przed każdym podaniem. Trójka, która milczy, zwykle zjeżdża się w jeden korytarz.',
        'Insist on a name before each pass. A silent trio usually bunches into one lane.',
      ],
    ],
    easier: [
      ['Jedźcie wolno, 4 m od siebie, bez zmiany korytarzy.', 'Skate slowly, 4 m apart, without changing lanes.'],
    ],
    harder: [
      [
        'Wymieńcie pięć podań, za każdym razem jadąc na miejsce odbierającego.',
        'Make five passes, each time following your pass into the receiver’s lane.',
      ],
    ],
    mistakes: [
      [
        'Podanie tam, gdzie partner jest, a nie tam, gdzie za chwilę będzie.',
        'Passing to where the partner is rather than where they are about to be.',
      ],
    ],
    safety: [
      protectiveGear,
      stickGame,
      [
        'Przy zmianie korytarza pierwszeństwo ma jadący z krążkiem. Następna trójka rusza, gdy nikogo nie ma przy bramce ani za nią.',
        'In the lane change the puck carrier has right of way. The next trio start when nobody is at or behind the goal.',
      ],
    ],
    equipment: [['kije lub piłki', 'sticks or balls'], pucks, helmetsAndPads],
    diagram: [numberedPlayersAt('A', ...rowPoints([14], [24, 50, 76]))],
    frames: [
      {
        caption: ['Środkowy 2 podaje przed kij skrzydłowego 1', 'Centre 2 passes ahead of winger 1’s stick'],
        elements: [
          numberedPlayersAt('A', [29, 24], [24, 50], [27, 76]),
          itemAt('ball', 27.5, 48),
          pointArrow('pass', [28, 45], [33, 27]),
        ],
      },
      {
        caption: [
          'Gracze 1 i 2 zamieniają korytarze, podanie w poprzek do 3',
          'Players 1 and 2 swap lanes, and the pass goes across to 3',
        ],
        elements: [
          numberedPlayersAt('A', [52, 48], [42, 46], [56, 76]),
          itemAt('ball', 54.5, 54),
          pointArrow('run', [43, 41], [48, 28], [58, 24]),
          pointArrow('pass', [55.5, 57], [60, 73]),
        ],
      },
      {
        caption: ['Skrzydłowy 3 kończy akcję strzałem', 'Winger 3 finishes with a shot'],
        elements: [
          numberedPlayersAt('A', [74, 46], [76, 24], [78, 70]),
          itemAt('ball', 81, 66),
          pointArrow('shot', [82.5, 64], [92, 52]),
        ],
      },
    ],
  }),

  drill('tactics', 'obrona-1-na-1', {
    numbers: { age: [10, 99], minutes: [12, 18], players: [2, 12], levels: 'ia', intensity: 3 },
    tags: 'obrona 1-na-1 odleglosc hokej pozycja',
    title: ['Obrona 1 na 1', 'Defending 1 on 1'],
    summary: [
      'Obrońca jedzie tyłem, trzyma odstęp i zamyka środek, aż napastnikowi zostanie tylko banda. Krążek odbiera kijem, bez kontaktu.',
      'The defender skates backwards, holds the gap and shuts the middle until the attacker has only the boards left. The puck is won with the stick, without contact.',
    ],
    setup: [
      'Gra toczy się w prawej połowie tafli, w pasie 24 × 20 m sięgającym do bandy. Napastnik (N) z krążkiem staje przy linii środkowej, obrońca (O) 4 m dalej, twarzą do niego. Pozostałe pary czekają za linią.',
      'Play in the right half, in a 24 × 20 m area that reaches the boards. The attacker (N) has the puck at the centre line, and the defender (O) stands 4 m on, facing them. Other pairs wait behind the line.',
    ],
    steps: [
      [
        'N rusza w stronę bramki. O cofa się z tą samą prędkością, w odległości około 3 m, z kijem w jednej ręce przed sobą.',
        'N sets off for the goal. O backs up at the same speed, about 3 m away, with the stick out in front in one hand.',
      ],
      [
        'O ustawia się o pół ciała bliżej środka niż rywal. Zostawia mu wolną drogę wzdłuż bandy i stopniowo ją zwęża.',
        'O stays half a body nearer the middle than the opponent, leaving the way along the boards open and gradually narrowing it.',
      ],
      [
        'Gdy N ma już mało miejsca, O krótkim ruchem samej ręki wybija mu krążek.',
        'Once N is short of room, O pokes the puck away with a short movement of the arm alone.',
      ],
      [
        'N zdobywa punkt za strzał ze środka pola, O za wybicie lub zepchnięcie rywala do narożnika. Po 4 akcjach zamieńcie się rolami.',
        'N scores for a shot from the middle, O for a poke or for steering the opponent into the corner. Swap roles after 4 attacks.',
      ],
    ],
    coaching: [
      [
        'Obrońca patrzy na pierś napastnika. Kto śledzi krążek, daje się nabrać na pierwszy zwód.',
        'The defender watches the attacker’s chest. Anyone who follows the puck falls for the first fake.',
      ],
      [
        'Łokieć zostaje ugięty aż do wybicia, żeby napastnik nie znał zasięgu kija.',
        'The elbow stays bent until the poke, so that the attacker cannot judge the stick’s reach.',
      ],
    ],
    easier: [
      ['Napastnik jedzie połową prędkości i nie robi zwodów.', 'The attacker goes at half speed and does not fake.'],
    ],
    harder: [
      [
        'Napastnik rozpędza się od swojej niebieskiej linii, a obrońca musi dopasować prędkość.',
        'The attacker builds speed from their own blue line and the defender has to match it.',
      ],
    ],
    mistakes: [
      ['Rzucanie się całym ciałem po krążek.', 'Lunging for the puck with the whole body.'],
      ['Cofanie się aż pod własną bramkę.', 'Backing off all the way to the goal.'],
    ],
    safety: [
      protectiveGear,
      stickGame,
      [
        'Do bandy spychamy ustawieniem, nigdy pchnięciem. Nie wkładamy kija między łyżwy, a metr od bandy akcja się kończy.',
        'Steer to the boards by position, never by a push. Never put a stick between the skates, and play stops a metre from the boards.',
      ],
    ],
    equipment: [sticks, pucksOrBalls, helmetsAndPads],
    diagram: [
      rectZone(50, 2, 40, 66),
      playerAt(52, 44, 'A', 'N'),
      playerAt(59, 47, 'B', 'O'),
      textAt(74, 78, '24 × 20 m'),
    ],
    frames: [
      {
        caption: ['Obrońca jedzie tyłem i trzyma odstęp', 'The defender skates backwards and holds the gap'],
        elements: [
          playerAt(62, 40, 'A', 'N'),
          playerAt(69, 45, 'B', 'O'),
          itemAt('ball', 65, 39),
          pointArrow('dribble', [51, 44], [59.5, 41]),
          pointArrow('move', [71.5, 45], [79, 43]),
          textAt(66, 56, '3 m'),
        ],
      },
      {
        caption: [
          'Obrońca zamyka środek i kieruje rywala do bandy',
          'The defender shuts the middle and steers the attacker wide',
        ],
        elements: [
          playerAt(66, 33, 'A', 'N'),
          playerAt(72, 42, 'B', 'O'),
          itemAt('ball', 68.5, 28),
          pointArrow('dribble', [70, 25], [78, 14]),
          pointArrow('move', [74, 39], [82, 27]),
        ],
      },
      {
        caption: ['Krótki ruch kija wybija krążek', 'A short poke knocks the puck away'],
        elements: [
          playerAt(77, 15, 'A', 'N'),
          playerAt(83, 29, 'B', 'O'),
          itemAt('ball', 81, 11),
          pointArrow('shot', [82.7, 25], [81.3, 14]),
        ],
      },
    ],
  }),

  drill('tactics', 'przewaga-2-na-1', {
    numbers: { age: [10, 99], minutes: [12, 18], players: [3, 12], levels: 'ia', intensity: 3 },
    tags: 'atak przewaga 2-na-1 podanie hokej',
    title: ['Dwóch na jednego', 'Two on one'],
    summary: [
      'Podać czy strzelać? Napastnik z krążkiem czyta ustawienie obrońcy i wybiera to, czego ten nie pilnuje.',
      'Pass or shoot? The puck carrier reads the defender’s position and picks whichever is left open.',
    ],
    setup: [
      'Napastnicy 1 i 2 stają przed linią środkową, 10 m od siebie; krążek ma 1. Obrońca czeka na niebieskiej linii. Celem jest bramka albo dwa pachołki rozstawione na 2 m.',
      'Attackers 1 and 2 stand short of the centre line, 10 m apart; 1 has the puck. The defender waits on the blue line. The target is a goal or two cones 2 m apart.',
    ],
    steps: [
      [
        'Napastnicy jadą równolegle i nie zbliżają się do siebie. Obrońca cofa się między nimi, z kijem na linii podania.',
        'The attackers skate in parallel without drifting together. The defender backs up between them, stick in the passing lane.',
      ],
      [
        '1 jedzie tak, jakby miał strzelać. Jeśli obrońca rusza do niego, podaje do wolnego partnera (1).',
        '1 skates as if to shoot. If the defender comes across, 1 passes to the free partner (1).',
      ],
      [
        '2 przyjmuje krążek i od razu strzela (2). Jeśli obrońca zostaje przy 2, podania nie ma: 1 sam wjeżdża i strzela.',
        '2 takes the puck and shoots at once (2). If the defender stays with 2 there is no pass: 1 drives in and shoots.',
      ],
      [
        'Akcja trwa do strzału lub przechwytu, najwyżej 10 sekund. Strzelec zostaje obrońcą, a po przechwycie ten, kto stracił krążek. Co 5 akcji zaczyna drugie skrzydło.',
        'Play lasts until a shot or an interception, 10 seconds at most. The shooter, or whoever lost the puck, defends next. Every 5 attacks start from the other wing.',
      ],
    ],
    coaching: [
      [
        'Po akcji zapytaj: „Gdzie był obrońca?”. Chwal trafną decyzję, nawet jeśli strzał był niecelny.',
        'After the play ask: “Where was the defender?” Praise the right decision even if the shot missed.',
      ],
      [
        'Gracz bez krążka musi być widoczny. Jeśli zasłania go obrońca, niech zwolni o pół metra.',
        'The player without the puck must be visible. If the defender is in the way, they should drop back half a metre.',
      ],
    ],
    easier: [
      [
        'Obrońca gra bez kija i wyraźnie wybiera jednego z napastników.',
        'The defender plays without a stick and clearly commits to one attacker.',
      ],
    ],
    harder: [
      [
        'Dwie sekundy po starcie za napastnikami rusza wracający drugi obrońca.',
        'A second defender starts chasing back two seconds after the attackers.',
      ],
    ],
    mistakes: [
      ['Podanie na siłę przez kij obrońcy.', 'Forcing a pass through the defender’s stick.'],
      ['Zwlekanie z decyzją aż do linii bramkowej.', 'Putting off the decision until the goal line.'],
    ],
    safety: [
      protectiveGear,
      stickGame,
      [
        'Strzelamy po tafli, bez zamachu. Obrońca nie kładzie się pod krążek, a napastnicy po strzale omijają bramkę łukiem.',
        'Shoot along the surface, with no backswing. The defender does not lie down to block, and the attackers curve away from the goal after shooting.',
      ],
    ],
    equipment: [sticks, pucksOrBalls, ['pachołki lub bramka', 'cones or a goal']],
    diagram: [numberedPlayersAt('A', [45, 33], [45, 67]), playerAt(62.5, 50, 'B')],
    frames: [
      {
        caption: [
          'Napastnicy jadą równolegle, obrońca się cofa',
          'The attackers advance in parallel as the defender backs up',
        ],
        elements: [
          numberedPlayersAt('A', [56, 33], [55, 67]),
          playerAt(71, 50, 'B'),
          itemAt('ball', 59, 37),
          pointArrow('run', [59, 31], [72, 31]),
          pointArrow('run', [58, 67], [71, 67]),
        ],
      },
      {
        caption: ['Obrońca rusza do krążka, więc 1 podaje', 'The defender goes for the puck, so 1 passes'],
        elements: [
          numberedPlayersAt('A', [73, 32], [76, 69]),
          playerAt(80, 37, 'B'),
          itemAt('ball', 74.5, 39),
          pointArrow('pass', [75, 42], [78, 64]),
          numberAt(71, 53, 1),
        ],
      },
      {
        caption: ['Napastnik 2 strzela bez zwlekania', 'Attacker 2 shoots without delay'],
        elements: [
          numberedPlayersAt('A', [77, 29], [79, 68]),
          playerAt(82, 40, 'B'),
          itemAt('ball', 82, 64),
          pointArrow('shot', [83.5, 62], [92, 52]),
          numberAt(88, 69, 2),
        ],
      },
    ],
  }),

  drill('tactics', 'wyjscie-z-tercji', {
    numbers: { age: [12, 99], minutes: [12, 20], players: [5, 15], levels: 'a', intensity: 4 },
    tags: 'wyjscie taktyka tercja podanie hokej',
    title: ['Wyjście z tercji pod pressingiem', 'Breaking out under pressure'],
    summary: [
      'Obrońca, skrzydłowy i środkowy wyprowadzają krążek spod własnej bramki dwoma podaniami, zanim dopadną ich dwaj rywale.',
      'A defender, a winger and a centre move the puck out from their own goal in two passes before two forecheckers close them down.',
    ],
    setup: [
      'Gra toczy się w lewej tercji. Obrońca A1 ma krążek za bramką, skrzydłowy A2 stoi przy bandzie, środkowy A3 przed bramką. B1 i B2, w innych narzutkach, czekają przy niebieskiej linii.',
      'Play in the left-hand zone. Defender A1 has the puck behind the goal, winger A2 is on the boards and centre A3 in front of the goal. B1 and B2, in the other bibs, wait by the blue line.',
    ],
    steps: [
      [
        'Gdy A1 rusza, B1 jedzie do niego, a B2 pilnuje środka. A1 wyjeżdża zza bramki i podaje wzdłuż bandy do A2 (1).',
        'As A1 moves, B1 goes at them and B2 guards the middle. A1 comes out from behind the goal and passes up the boards to A2 (1).',
      ],
      [
        'A2 przyjmuje krążek plecami do bandy i ściąga na siebie B2. A3 zatacza łuk poniżej krążka i dostaje krótkie podanie w pełnej jeździe (2).',
        'A2 receives with their back to the boards and draws B2. A3 swings in a curve below the puck and takes a short pass at full speed (2).',
      ],
      [
        'A3 wyprowadza krążek za niebieską linię (3), co daje punkt. Jeśli B2 został przy A3, krążek wywozi sam A2.',
        'A3 carries the puck over the blue line (3) for a point. If B2 has stayed with A3, A2 carries it out instead.',
      ],
      [
        'B zdobywają punkt za przechwyt albo zatrzymanie rywali w tercji przez 12 sekund. Grajcie na zmianę obiema stronami, a po 6 próbach zmieńcie role.',
        'B score by intercepting or by keeping A in the zone for 12 seconds. Alternate sides and change roles after 6 attempts.',
      ],
    ],
    coaching: [
      [
        'A1 ogląda się przez ramię, zanim ruszy, i wybiera stronę przeciwną do pressingu.',
        'A1 checks over the shoulder before moving and picks the side away from the pressure.',
      ],
      [
        'Środkowy najczęściej rusza za wcześnie. Jeśli skrzydłowy widzi jego plecy, każ mu zejść niżej i poczekać.',
        'The centre usually leaves too early. If the winger sees the centre’s back, tell the centre to swing lower and wait.',
      ],
    ],
    easier: [['Naciska tylko jeden rywal, połową prędkości.', 'Only one opponent presses, at half speed.']],
    harder: [
      [
        'Trener wrzuca krążek w narożnik i obie drużyny ruszają jednocześnie.',
        'The coach dumps the puck into a corner and both teams start together.',
      ],
    ],
    mistakes: [['Podanie w poprzek, przed własną bramką.', 'Passing across the front of one’s own goal.']],
    safety: [
      protectiveGear,
      stickGame,
      [
        'Do bandy dojeżdżamy pod kątem, z głową w górze. Rywala odwróconego plecami nie wolno dotknąć; gdy krążek utknie, trener przerywa akcję.',
        'Approach the boards at an angle, head up. Never touch an opponent whose back is turned; if the puck gets stuck, the coach stops play.',
      ],
    ],
    equipment: [sticks, pucks, gear.bibsInTwoColours, helmetsAndPads],
    diagram: [
      rectZone(0, 0, 37.5, 100),
      playerAt(3, 44, 'A', 'A1'),
      playerAt(22, 9, 'A', 'A2'),
      playerAt(14, 54, 'A', 'A3'),
      playerAt(33, 38, 'B', 'B1'),
      playerAt(34, 60, 'B', 'B2'),
    ],
    frames: [
      {
        caption: ['A1 podaje zza bramki do skrzydłowego', 'A1 passes from behind the goal to the winger'],
        elements: [
          playerAt(4, 32, 'A', 'A1'),
          playerAt(22, 9, 'A', 'A2'),
          playerAt(14, 56, 'A', 'A3'),
          playerAt(13, 39, 'B', 'B1'),
          playerAt(30, 42, 'B', 'B2'),
          pointArrow('pass', [6, 28], [19.5, 11]),
          numberAt(10, 13, 1),
        ],
      },
      {
        caption: ['A2 ściąga rywala i odgrywa do środkowego', 'A2 draws an opponent and lays it off to the centre'],
        elements: [
          playerAt(6, 28, 'A', 'A1'),
          playerAt(22, 9, 'A', 'A2'),
          playerAt(21, 38, 'A', 'A3'),
          playerAt(11, 33, 'B', 'B1'),
          playerAt(29, 15, 'B', 'B2'),
          pointArrow('pass', [22, 14], [22, 33]),
          numberAt(18, 22, 2),
        ],
      },
      {
        caption: ['A3 wywozi krążek za niebieską linię', 'A3 carries the puck over the blue line'],
        elements: [
          playerAt(9, 26, 'A', 'A1'),
          playerAt(24, 8, 'A', 'A2'),
          playerAt(26, 40, 'A', 'A3'),
          playerAt(16, 35, 'B', 'B1'),
          playerAt(29, 18, 'B', 'B2'),
          pointArrow('dribble', [29, 41], [45, 43]),
          numberAt(33, 52, 3),
        ],
      },
    ],
  }),

  drill('conditioning', 'sprinty-od-bandy-do-bandy', {
    numbers: { age: [10, 99], minutes: [10, 15], players: [3, 16], levels: 'ia', intensity: 5 },
    tags: 'sprint hamowanie kondycja szybkosc linie',
    title: ['Sprinty od linii do linii', 'Line-to-line sprints'],
    summary: [
      'Coraz dłuższe odcinki tam i z powrotem, z pełnym zatrzymaniem na każdej linii. Bardzo mocne ćwiczenie startu i hamowania.',
      'Ever longer runs out and back, with a full stop on each line. A very hard drill for starts and stops.',
    ],
    setup: [
      'Rozgrzani zawodnicy stają falami po 3–4 osoby na linii bramkowej, co najmniej 4 m od siebie, obok bramki. Każdy ma własny korytarz. Trener mierzy czas.',
      'Warmed-up skaters line up on the goal line in waves of 3–4, at least 4 m apart and clear of the goal. Each has a lane of their own. The coach keeps time.',
    ],
    steps: [
      [
        'Na sygnał jedź sprintem do bliższej niebieskiej linii, zatrzymaj się i wróć na linię bramkową (1).',
        'On the signal sprint to the near blue line, stop and come back to the goal line (1).',
      ],
      [
        'Bez przerwy zrób to samo do linii środkowej (2), a potem do dalszej niebieskiej (3). Hamuj zawsze twarzą do tej samej bandy, żeby pracowały obie strony.',
        'Without a break do the same to the centre line (2) and then the far blue line (3). Always stop facing the same boards, so that both sides get worked.',
      ],
      [
        'Ostatni odcinek prowadzi przez całą taflę, do przeciwnej linii bramkowej (4). Zacznij hamować kilka metrów przed nią.',
        'The last run goes the whole length, to the opposite goal line (4). Start braking a few metres before it.',
      ],
      [
        'Wróć wolno wzdłuż bandy i odpocznij 3 minuty, gdy jadą inne fale. Zrób 3 powtórzenia, dzieci do 13 lat dwa.',
        'Skate slowly back along the boards and rest for 3 minutes while the other waves go. Do 3 repeats, or two for children up to 13.',
      ],
    ],
    coaching: [
      [
        'Po zatrzymaniu idą trzy krótkie, szybkie kroki, a dopiero potem długie odepchnięcia.',
        'After a stop come three short, quick steps, and only then the long strides.',
      ],
      [
        'Gdy czas pogarsza się o ponad 10% albo zawodnik jedzie wyprostowany, to jego ostatnie powtórzenie.',
        'When a time worsens by more than 10% or the skater is bolt upright, that is their last repeat.',
      ],
    ],
    easier: [
      [
        'Skończ po odcinku do linii środkowej. Na rolkach zamiast hamowania zawracaj ciasnym łukiem.',
        'Finish after the run to the centre line. On inline skates make a tight turn instead of stopping.',
      ],
    ],
    harder: [['Powroty z niebieskich linii jedź tyłem.', 'Skate the returns from the blue lines backwards.']],
    mistakes: [
      [
        'Zwalnianie długo przed linią zamiast mocnego hamowania.',
        'Coasting long before the line instead of braking hard.',
      ],
    ],
    safety: [
      protectiveGear,
      oneDirection,
      [
        'Ćwiczą tylko ci, którzy pewnie hamują; metą jest linia, nigdy banda. Zawroty głowy, nudności lub ból w klatce oznaczają koniec wysiłku.',
        'Only those who stop reliably take part; the finish is the line, never the boards. Dizziness, nausea or chest pain mean the effort is over.',
      ],
    ],
    equipment: [helmetsAndPads, gear.stopwatch],
    diagram: [numberedPlayersAt('A', ...rowPoints([6.67], [18, 35, 70]))],
    frames: [
      {
        caption: ['Do bliższej niebieskiej linii i z powrotem', 'To the near blue line and back'],
        elements: [shuttleTo(37.5, 1)],
      },
      {
        caption: ['Do linii środkowej i z powrotem', 'To the centre line and back'],
        elements: [shuttleTo(50, 2)],
      },
      {
        caption: ['Do dalszej niebieskiej linii i z powrotem', 'To the far blue line and back'],
        elements: [shuttleTo(62.5, 3)],
      },
      {
        caption: ['Sprint do przeciwnej linii bramkowej', 'Sprint to the far goal line'],
        elements: [pointArrow('run', [10, 35], [93, 35]), numberAt(88, 25, 4)],
      },
    ],
  }),

  drill('conditioning', 'interwal-okrazen', {
    numbers: { age: [11, 99], minutes: [20, 30], players: [4, 24], levels: 'ia', intensity: 4 },
    tags: 'interwal wytrzymalosc okrazenia kondycja tempo',
    title: ['Okrążenia interwałowe', 'Interval laps'],
    summary: [
      'Pół minuty szybko, pół minuty luźno. Buduje wytrzymałość i uczy rozkładać siły tak, by ostatni odcinek był równy pierwszemu.',
      'Half a minute fast, half a minute easy. It builds endurance and teaches pacing, so that the last effort matches the first.',
    ],
    setup: [
      'Zdejmij bramki z tafli. Grupa ustawia się wzdłuż bandy, 3 m od niej, z odstępami co najmniej 5 m; szybsi stają z przodu. Trener na środku ma gwizdek i widzi zegar.',
      'Take the goals off the rink. The group spread out 3 m from the boards with gaps of at least 5 m, faster skaters in front. The coach stands in the centre with a whistle and a view of the clock.',
    ],
    steps: [
      [
        'Rozjedźcie się przez 3 minuty, stopniowo wydłużając odepchnięcie.',
        'Skate easily for 3 minutes, gradually lengthening your stride.',
      ],
      [
        'Na jeden gwizdek jedź przez 30 sekund szybko, na osiem w skali do dziesięciu: nisko, z przeplatanką na łukach.',
        'On one whistle skate fast for 30 seconds, at eight out of ten: low, with crossovers on the bends.',
      ],
      [
        'Na dwa gwizdki zjedź bliżej bandy i przez 30 sekund jedź luźno, nie zatrzymując się. Sześć takich zmian to seria.',
        'On two whistles move nearer the boards and skate easily for 30 seconds without stopping. Six of these make a set.',
      ],
      [
        'Odpocznijcie 3 minuty, napijcie się i pojedźcie drugą serię w przeciwnym kierunku. Zakończcie 2 minutami wolnej jazdy.',
        'Rest for 3 minutes, have a drink and skate the second set in the opposite direction. Finish with 2 minutes of slow skating.',
      ],
    ],
    coaching: [
      [
        'Niech każdy zapamięta, ile przejechał w pierwszym odcinku. Jeśli w szóstym brakuje ćwierci okrążenia, zaczął za mocno.',
        'Have everyone note how far they got in the first effort. If the sixth is a quarter of a lap short, they began too hard.',
      ],
      [
        'Zmęczeni drobią i odpychają się w tył. Przypominaj: „w bok i do końca”.',
        'Tired skaters take choppy steps and push backwards. Remind them: “sideways and all the way”.',
      ],
    ],
    easier: [
      [
        'Jedź szybko 15 sekund, a luźno 45; w serii zrób cztery powtórzenia.',
        'Skate fast for 15 seconds and easily for 45, with four repeats in a set.',
      ],
    ],
    harder: [
      [
        'Dodaj trzecią serię, z rękami założonymi na plecy na prostych.',
        'Add a third set, with hands behind your back on the straights.',
      ],
    ],
    mistakes: [
      [
        'Tak szybka jazda w przerwie, że oddech nie zdąży się uspokoić.',
        'Skating so fast in the recovery that the breath never settles.',
      ],
    ],
    safety: [
      protectiveGear,
      oneDirection,
      [
        'Szybsi wyprzedzają od środka, po okrzyku „mijam!”. Kto musi przerwać, podnosi rękę i staje przy bandzie na prostej, nie na łuku.',
        'Faster skaters pass on the inside after calling “passing!”. Anyone who must stop raises a hand and pulls in at the boards on a straight, not on a bend.',
      ],
    ],
    equipment: [gear.whistle, ['zegar', 'clock'], helmetsAndPads],
    diagram: [
      playerAt(50, 50, 'coach', 'T'),
      numberedPlayersAt('A', ...rowPoints([66, 55, 44, 33], [10])),
      textAt(27, 50, '30 s / 30 s'),
      textAt(73, 50, '2 × 6'),
      rinkLoop,
    ],
  }),

  drill('conditioning', 'rownowaga-na-jednej-nodze', {
    numbers: { age: [8, 99], minutes: [10, 15], players: [1, 16], levels: 'bia', intensity: 3 },
    tags: 'rownowaga sila-nog suchy-trening stabilizacja dom',
    familySafe: true,
    title: ['Siła i równowaga na jednej nodze', 'Single-leg strength and balance'],
    summary: [
      'Podczas jazdy prawie cały czas stoisz na jednej nodze. Cztery stacje na sucho wzmacniają udo, pośladek i kostkę, które ją trzymają.',
      'In skating you are on one leg nearly all the time. Four dry-land stations strengthen the thigh, buttock and ankle that hold it steady.',
    ],
    setup: [
      'Wyznacz w rzędzie cztery stacje, każdą dla najwyżej 4 osób. Każdy ćwiczy na własnej macie, a przy pierwszej stacji ma krzesło, na czwartej poduszkę lub zwinięty ręcznik. W domu wystarczy jedna mata.',
      'Mark four stations in a row, each for up to 4 people. Everyone works on their own mat, and has a chair at the first station and a cushion or rolled towel at the fourth. At home one mat is enough.',
    ],
    steps: [
      [
        'Stacja 1: z dłonią na oparciu krzesła zrób po 8 płytkich przysiadów na jednej nodze, z drugą wysuniętą w tył.',
        'Station 1: with a hand on the chair back, do 8 shallow squats on each leg, the other held behind you.',
      ],
      [
        'Stacja 2: zrób wykrok w bok, cofając biodra, i wróć do stania na jednej nodze. Po 8 razy w każdą stronę.',
        'Station 2: lunge sideways, sending your hips back, and return to stand on one leg. Do 8 each way.',
      ],
      [
        'Stacja 3: wespnij się na palce jednej nogi i opuszczaj piętę, licząc do trzech. Po 10 razy.',
        'Station 3: rise onto the toes of one foot and lower the heel to a count of three. Do 10 on each.',
      ],
      [
        'Stacja 4: stań ugiętą nogą na poduszce i wytrzymaj po 20 sekund. Zmieniajcie stacje co 75 sekund i zróbcie 2 obiegi.',
        'Station 4: stand on the cushion on one bent leg and hold for 20 seconds a side. Change stations every 75 seconds and do 2 circuits.',
      ],
    ],
    coaching: [
      [
        'Patrz z przodu na kolano. Jeśli ucieka do środka tutaj, na tafli łyżwa będzie się kłaść na wewnętrzną krawędź.',
        'Watch the knee from the front. If it drops inwards here, the skate will collapse onto its inside edge on the rink.',
      ],
      [
        'Każ zaczynać od słabszej nogi i tyle samo powtórzeń zrobić mocniejszą.',
        'Have them start with the weaker leg and do the same number on the stronger.',
      ],
    ],
    easier: [
      [
        'Podpieraj się palcami wolnej stopy, a na stacji 4 stań na samej macie.',
        'Keep the toes of the free foot down, and at station 4 stand on the bare mat.',
      ],
    ],
    harder: [
      [
        'W przysiadzie i na poduszce prowadź wolną nogę w bok, jak przy odepchnięciu.',
        'In the squat and on the cushion, reach the free leg sideways as in a skating push.',
      ],
    ],
    mistakes: [['Opadanie biodra po stronie uniesionej nogi.', 'Letting the hip drop on the side of the raised leg.']],
    safety: [
      [
        'Ćwiczymy bez łyżew i rolek. Krzesło nie może mieć kółek, a poduszka leży na macie, nie na śliskiej podłodze. Przy bólu kolana spłyć przysiad.',
        'No skates of any kind here. The chair must not have castors, and the cushion lies on the mat, not on a slippery floor. Squat less deeply if a knee hurts.',
      ],
    ],
    equipment: [
      onePerPerson(mat),
      counted(['krzesła', 'chairs'], ['1–4', '1–4']),
      counted(['poduszki lub ręczniki', 'cushions or towels'], ['1–4', '1–4']),
    ],
    surface: 'studio',
    diagram: [
      itemsAt('mat', ...studioMats),
      playersAt('A', ...studioMats),
      itemAt('chair', 12, 56),
      playerAt(53, 20, 'coach', 'T'),
      numbersAt(...rowPoints([20, 42, 64, 86], [45])),
      [26, 48, 70].map((x) => pointArrow('move', [x, 56], [x + 10, 56])),
    ],
  }),

  drill('conditioning', 'tor-przeszkod', {
    numbers: { age: [7, 99], minutes: [10, 15], players: [3, 16], levels: 'bia', intensity: 4 },
    tags: 'tor-przeszkod koordynacja slalom obwod kondycja',
    title: ['Tor przeszkód', 'The obstacle course'],
    summary: [
      'Slalom, podskok, niski przejazd i sprint, jedno po drugim. Nogi pracują mocno, a pozycję trzeba zmieniać w ruchu.',
      'A slalom, a hop, a low glide and a sprint, one after another. The legs work hard and the stance has to change on the move.',
    ],
    setup: [
      'Wzdłuż tafli ustaw: pachołek startowy, zygzak z 6 pachołków (1), taśmę lub linkę leżącą płasko w poprzek toru (2), bramkę z 2 pachołków (3) i czerwony pachołek mety (4), co najmniej 8 m przed bandą.',
      'Along the rink set a start cone, a zigzag of 6 cones (1), a tape or rope lying flat across the course (2), a gate of 2 cones (3) and a red finish cone (4) at least 8 m short of the boards.',
    ],
    steps: [
      [
        'Objedź pachołki zygzaka po zewnętrznej stronie (1), odpychając się między skrętami.',
        'Skate round the outside of each zigzag cone (1), pushing between the turns.',
      ],
      [
        'Wyrównaj stopy, podskocz obunóż nad linką (2) i wyląduj na ugiętych kolanach.',
        'Bring your feet level, hop over the rope with both (2) and land on bent knees.',
      ],
      [
        'Przez bramkę (3) przejedź w głębokim przysiadzie, z rękami w przodzie. Wstań i jedź sprintem do mety (4), a za nią zahamuj.',
        'Glide through the gate (3) in a deep squat, arms forwards. Rise, sprint to the finish (4) and brake beyond it.',
      ],
      [
        'Wróć wolno wzdłuż bandy. Następna osoba rusza, gdy miniesz bramkę. Po przejeździe próbnym zrób 5 szybkich, z minutą odpoczynku.',
        'Return slowly along the boards. The next skater starts when you are through the gate. After a practice run do 5 fast ones, with a minute’s rest.',
      ],
    ],
    coaching: [
      [
        'Przed linką wzrok idzie na bramkę, nie w dół. Wystarczy podskok na kilka centymetrów.',
        'Before the rope the eyes go to the gate, not down. A hop of a few centimetres is enough.',
      ],
      [
        'W przysiadzie golenie napierają na języki butów. Kto siada na piętach, przewróci się w tył.',
        'In the squat the shins press on the tongues of the boots. Anyone who sits on their heels will topple backwards.',
      ],
    ],
    easier: [
      [
        'Zwolnij i przejdź nad linką krokiem, a w bramce oprzyj dłonie na kolanach. Tak jadą wszyscy początkujący.',
        'Slow down and step over the rope, and put your hands on your knees in the gate. All beginners do it this way.',
      ],
    ],
    harder: [['Zygzak pokonaj tyłem i zrób zwrot przed linką.', 'Take the zigzag backwards and turn before the rope.']],
    mistakes: [
      [
        'Tak szybki wjazd w slalom, że brakuje miejsca na trzeci skręt.',
        'Entering the slalom so fast that there is no room for the third turn.',
      ],
    ],
    safety: [
      protectiveGear,
      oneDirection,
      [
        'Linka leży luźno: nie wolno jej napinać, unosić ani przywiązywać. Początkujący przechodzą nad nią krokiem. Bramka nie ma poprzeczki. Po upadku wstrzymaj start i popraw tor.',
        'The rope lies loose: never stretch, raise or tie it. Beginners step over it. The gate has no crossbar. After a fall, hold the start and reset the course.',
      ],
    ],
    equipment: [counted(gear.cones, 10), ['taśma lub linka', 'tape or rope'], helmetsAndPads],
    diagram: [
      conesAt([18, 44], [24, 56], [30, 44], [36, 56], [42, 44], [48, 56]),
      itemAt('rope', 58, 50, { rot: 90 }),
      conesAt([69, 42], [69, 58]),
      coneAt(86, 44, 'red'),
      playerAt(11, 52, 'A', '1'),
      pointArrow('run', [13, 48], [18, 37], [24, 63], [30, 37], [36, 63], [42, 37], [48, 63], [54, 51]),
      pointArrow('jump', [55, 50], [63, 50]),
      pointArrow('run', [64, 50], [86, 50]),
      numbersAt(...rowPoints([30, 58, 69, 86], [27])),
    ],
  }),

  drill('game', 'hokej-3-na-3', {
    numbers: { age: [8, 99], minutes: [12, 20], players: [6, 16], levels: 'bia', intensity: 4 },
    tags: 'hokej gra male-pole 3-na-3 wspolpraca',
    title: ['Hokej 3 na 3', '3-on-3 hockey'],
    summary: [
      'Mecz na małym polu, bez bramkarzy i spalonych. Każdy co chwilę ma krążek, musi się uwolnić albo wrócić do obrony.',
      'A small-area game with no goalkeepers or offside. Everyone is constantly on the puck, getting free or tracking back.',
    ],
    setup: [
      'Podziel część tafli na dwa sąsiednie pola 24 × 12 m; dla jednej szóstki wystarczy jedno. Na krótszych bokach ustaw bramki z dwóch pachołków, szerokie na 2 m. Trójki mają różne narzutki, rezerwowi czekają poza polem.',
      'Divide part of the rink into two neighbouring 24 × 12 m pitches; six players need only one. At the short ends set two-cone goals 2 m wide. The trios wear different bibs, and substitutes wait off the pitch.',
    ],
    steps: [
      [
        'Trener wrzuca miękki krążek lub piłkę na środek. Gol liczy się po strzale po tafli, jeśli poprzedziło go co najmniej jedno podanie.',
        'The coach drops a soft puck or ball in the middle. A goal counts from a shot along the surface, provided at least one pass came before it.',
      ],
      [
        'Po stracie każdy kryje najbliższego rywala. Nikt nie staje na stałe między pachołkami.',
        'On losing the puck everyone marks the nearest opponent. Nobody camps between the cones.',
      ],
      [
        'Po golu strzelcy wracają na swoją połowę, a rywale zaczynają spod bramki. Gdy krążek opuści pole, trener podaje nowy drużynie, która go nie wybiła.',
        'After a goal the scorers drop to their own half and the others restart from their goal. If the puck leaves the pitch, the coach gives a new one to the team that did not put it out.',
      ],
      [
        'Grajcie 4 mecze po 3 minuty, z minutą przerwy i zmianą rywali. Rezerwowi wchodzą co minutę.',
        'Play 4 games of 3 minutes, with a minute’s break and a change of opponents. Substitutes come on every minute.',
      ],
    ],
    coaching: [
      [
        'Szukaj trójkąta: gracz z krążkiem ma mieć partnera z boku i drugiego za sobą lub przed sobą.',
        'Look for a triangle: the puck carrier should have one partner to the side and another behind or ahead.',
      ],
      [
        'Po podaniu trzeba odjechać w wolne miejsce. Chwal ten ruch głośniej niż gole.',
        'After passing, a player must skate into space. Praise that move louder than the goals.',
      ],
      [
        'Jeśli jedna osoba zabiera całą grę, pozwól jej tylko asystować albo zmień składy.',
        'If one player takes over the game, let them only assist, or change the teams.',
      ],
    ],
    easier: [
      [
        'Grajcie piłką, a obrońcy zostają na długość kija od prowadzącego.',
        'Play with a ball, and defenders stay a stick’s length from the carrier.',
      ],
    ],
    harder: [['Przed golem krążka musi dotknąć cała trójka.', 'All three must touch the puck before a goal.']],
    mistakes: [['Cała szóstka w jednym kłębku przy krążku.', 'All six in one huddle round the puck.']],
    safety: [
      protectiveGear,
      stickGame,
      [
        'Nikt nie wjeżdża po krążek na sąsiednie pole. Gdy ktoś upadnie, gra staje, a kije i łyżwy trzymamy z dala od leżącego.',
        'Nobody chases a puck onto the next pitch. When someone falls, play stops and sticks and skates are kept away from them.',
      ],
    ],
    equipment: [
      onePerPerson(sticks),
      ['miękkie krążki lub piłka', 'soft pucks or a ball'],
      counted(gear.cones, 8),
      gear.bibsInTwoColours,
    ],
    diagram: [
      rectZone(9, 6, 40, 40),
      rectZone(9, 54, 40, 40),
      conesAt(...rowPoints([10, 48], [22, 30, 70, 78])),
      numberedPlayersAt('A', [22, 38], [36, 13], [17, 15]),
      numberedPlayersAt('B', [31, 39], [42, 38], [24, 14]),
      itemAt('ball', 25, 33),
      pointArrow('pass', [26, 31], [34, 17]),
      pointArrow('shot', [38.5, 16], [48, 26]),
      textAt(71, 50, '24 × 12 m'),
    ],
  }),

  drill('game', 'lodowe-krzesla-muzyczne', {
    numbers: { age: [5, 10], minutes: [8, 12], players: [6, 20], levels: 'b', intensity: 2 },
    tags: 'zabawa hamowanie muzyka dzieci reakcja',
    title: ['Muzyczne obręcze', 'Musical hoops'],
    summary: [
      'Krzesełka w wersji na łyżwy i rolki: gdy muzyka cichnie, trzeba wyhamować i zająć obręcz. Nikt nie odpada z zabawy.',
      'Musical chairs on skates: when the music stops, you have to brake and claim a hoop. Nobody is ever out.',
    ],
    setup: [
      'Rozłóż płaskie obręcze co najmniej 4 m od siebie i od band, o jedną mniej, niż jest dzieci. Powyżej 16 dzieci grajcie w dwóch turach. Trener z muzyką stoi przy bandzie.',
      'Lay flat hoops at least 4 m from each other and the boards, one fewer than there are children. With more than 16 children play in two shifts. The coach stands at the boards with the music.',
    ],
    steps: [
      [
        'Póki gra muzyka, dzieci jadą między obręczami, wszystkie w tę samą stronę wokół środka tafli.',
        'While the music plays the children skate between the hoops, all the same way round the centre of the rink.',
      ],
      [
        'Po 20–30 sekundach wyłącz ją. Każdy podjeżdża do wolnej obręczy, hamuje przed nią i wchodzi do środka małym krokiem.',
        'After 20–30 seconds switch it off. Each child skates to a free hoop, stops in front of it and takes a small step in.',
      ],
      [
        'Kto został bez obręczy, podnosi rękę i wybiera sposób jazdy na następną rundę: pingwinem, „beczkami” albo jak samolot.',
        'Whoever is left without a hoop raises a hand and chooses how to skate in the next round: like a penguin, with lemons or like an aeroplane.',
      ],
      [
        'Włącz muzykę i grajcie dalej w pełnym składzie. Zróbcie 8–10 rund, w połowie zmieniając kierunek.',
        'Start the music and play on with everyone in. Do 8–10 rounds, changing direction halfway.',
      ],
    ],
    coaching: [
      [
        'Obręcz należy do tego, kto pierwszy się przy niej zatrzymał, a nie do tego, kto pierwszy dojechał.',
        'A hoop belongs to the first to stop beside it, not the first to get there.',
      ],
      [
        'Wyłącz czasem muzykę właśnie wtedy, gdy najwolniejsze dziecko mija obręcz.',
        'Now and then stop the music just as the slowest child is passing a hoop.',
      ],
    ],
    easier: [
      [
        'Połóż tyle obręczy, ile jest dzieci; wystarczy stanąć obok swojej.',
        'Put down as many hoops as there are children; stopping beside one is enough.',
      ],
    ],
    harder: [
      [
        'Obręcz jest zajęta dopiero po przysiadzie i 3 sekundach bez ruchu.',
        'A hoop is claimed only after a squat and 3 seconds of stillness.',
      ],
    ],
    mistakes: [['Celowe przewracanie się zamiast hamowania.', 'Falling over on purpose instead of braking.']],
    safety: [
      protectiveGear,
      oneDirection,
      [
        'Do obręczy nie wjeżdżamy ani nie wskakujemy i nikogo z niej nie wypychamy. Muzyka gra na tyle cicho, żeby było słychać trenera.',
        'Never skate or jump into a hoop, or push anyone out of one. Keep the music low enough for the coach to be heard.',
      ],
    ],
    equipment: [counted(gear.hoops, ['10–15', '10–15']), ['głośnik i muzyka', 'a speaker and music']],
    diagram: [
      itemsAt('hoop', ...musicHoops),
      playerAt(46, 92, 'coach', 'T'),
      playersAt('A', [32, 20], [55, 22], [73, 48], [52, 76], [26, 56], [54, 48]),
      pointArrow('run', [34.5, 19], [39, 20], [42.5, 25]),
      pointArrow('run', [72.5, 53], [70, 61], [65.5, 64]),
      pointArrow('run', [49.5, 77], [44, 76], [39, 70]),
    ],
    frames: [
      {
        caption: [
          'Muzyka cichnie: kto został bez obręczy, wybiera następny sposób jazdy',
          'The music stops: whoever has no hoop picks the next way to skate',
        ],
        elements: [
          playersAt('A', ...musicHoops),
          playerAt(54, 48, 'neutral', '!'),
          playerAt(46, 92, 'coach', 'T'),
          numberAt(59, 48, 1),
        ],
      },
    ],
  }),

  drill('game', 'sztafeta-slalomowa', {
    numbers: { age: [7, 99], minutes: [10, 15], players: [6, 16], levels: 'bia', intensity: 3 },
    tags: 'sztafeta slalom krazek druzyna kontrola',
    title: ['Sztafeta slalomowa z krążkiem', 'Slalom relay with a puck'],
    summary: [
      'Dwie drużyny prowadzą krążki między pachołkami i kończą strzałem. Liczą się też gole, więc opłaca się zwolnić i nie gubić krążka.',
      'Two teams take pucks through the cones and finish with a shot. Goals count too, so it pays to slow down and keep the puck.',
    ],
    setup: [
      'Ustaw dwa tory po 6 pachołków, co 5 m, po jednym w każdej połowie szerokości tafli. Drużyny A i B czekają przed nimi, każdy z kijem i krążkiem. Obie strzelają do tej samej pustej bramki.',
      'Set two lanes of 6 cones, 5 m apart, one on each side of the rink. Teams A and B wait in front of them, each skater with a stick and a puck. Both shoot at the same empty goal.',
    ],
    steps: [
      [
        'Na sygnał pierwsi ruszają slalomem, prowadząc krążek raz jedną, raz drugą stroną łopatki. Kto go zgubi, wraca z nim do ominiętego pachołka.',
        'On the signal the first skaters weave through, moving the puck with each side of the blade in turn. Anyone who loses it takes it back to the cone they missed.',
      ],
      [
        'Tuż za ostatnim pachołkiem strzel po tafli do bramki. Masz jedną próbę, a krążek zostaje tam, gdzie się zatrzymał.',
        'Just past the last cone, shoot along the surface at the goal. You have one try, and the puck stays where it stops.',
      ],
      [
        'Skręć do swojej bandy i wróć wzdłuż niej. Następna osoba rusza, gdy w drodze powrotnej miniesz linię środkową.',
        'Turn to your own boards and come back along them. The next skater starts when you cross the centre line on your way back.',
      ],
      [
        'Każdy gol to punkt, a drużyna, która skończy pierwsza, dostaje dodatkowe 2. Rozegrajcie 3 wyścigi, zamieniając tory.',
        'Each goal is a point, and the team that finishes first gets 2 more. Hold 3 races, swapping lanes.',
      ],
    ],
    coaching: [
      [
        'Krążek jedzie przed ciałem, przykryty łopatką. Jeśli odskakuje, gracz stuka w niego, zamiast go prowadzić.',
        'The puck travels in front of the body, cupped by the blade. If it jumps away, the player is tapping rather than guiding it.',
      ],
      [
        'Przed strzałem jedno spojrzenie na bramkę, a po nim łopatka wskazuje cel.',
        'One look at the goal before the shot, and afterwards the blade points at the target.',
      ],
    ],
    easier: [
      [
        'Zostaw po 3 pachołki i pozwól pchać krążek jedną stroną łopatki.',
        'Leave 3 cones per lane and allow pushing the puck with one side of the blade.',
      ],
    ],
    harder: [
      [
        'Trzeci pachołek objedź dookoła, a strzelaj z bekhendu.',
        'Make a full circle round the third cone and shoot backhand.',
      ],
    ],
    mistakes: [
      ['Wypuszczanie krążka daleko przed siebie i gonienie go.', 'Knocking the puck far ahead and chasing it.'],
    ],
    safety: [
      protectiveGear,
      stickGame,
      [
        'Podczas wyścigu nikt nie wjeżdża między koniec torów a bramkę. Krążki zbieramy razem, dopiero po ostatnim strzale.',
        'During a race nobody skates between the end of the lanes and the goal. Collect the pucks together, only after the last shot.',
      ],
    ],
    equipment: [['kije i krążki', 'sticks and pucks'], counted(gear.cones, 12), helmetsAndPads],
    diagram: [
      conesAt(...rowPoints(relayCones, [28, 72])),
      playerAt(16, 28, 'A', '1'),
      playerAt(16, 72, 'B', '1'),
      [28, 72].map((y) => pointArrow('dribble', [19, y], ...weave(relayCones, y), [73, y])),
      pointArrow('shot', [74, 29], [92, 47]),
      pointArrow('shot', [74, 71], [92, 53]),
    ],
  }),

  drill('game', 'zbieranie-skarbow', {
    numbers: { age: [5, 11], minutes: [8, 12], players: [6, 16], levels: 'b', intensity: 3 },
    tags: 'zabawa zbieranie druzyna dzieci zwrotnosc',
    title: ['Zbieranie skarbów', 'Treasure hunt'],
    summary: [
      'Dwie drużyny zwożą piłki swojego koloru do bazy. Dzieci hamują, kucają i zawracają dziesiątki razy, nawet o tym nie myśląc.',
      'Two teams ferry the balls of their colour to base. The children stop, crouch and turn dozens of times without even thinking about it.',
    ],
    setup: [
      'Na środku tafli rozsyp 30 miękkich piłek, po 15 czerwonych i niebieskich. Po lewej połóż czerwoną obręcz lub kosz drużyny A, po prawej niebieską drużyny B. Każda drużyna jeździ pętlą: po skarb jedną stroną, do bazy drugą.',
      'Scatter 30 soft balls in the middle, 15 red and 15 blue. Put team A’s red hoop or basket on the left and team B’s blue one on the right. Each team skates a loop: out on one side, home on the other.',
    ],
    steps: [
      [
        'Na sygnał dzieci ruszają z bazy, jedno po drugim, i wypatrują piłki swojego koloru.',
        'On the signal the children leave base one after another and look for a ball of their colour.',
      ],
      [
        'Przed polem skarbów hamują i dalej idą kroczkami. Kucają, biorą jedną piłkę i wstają.',
        'They brake before the treasure area and go on with little steps. They crouch, take one ball and stand up.',
      ],
      [
        'Wracają drugą stroną pętli, zatrzymują się przy bazie i wkładają piłkę do środka. Rzucona wraca na środek.',
        'They return on the other side of the loop, stop at base and place the ball inside. A thrown ball goes back to the middle.',
      ],
      [
        'Wygrywa drużyna, która pierwsza zwiezie wszystkie swoje skarby. Zagrajcie 3 razy; w ostatniej rundzie wszyscy zbierają razem, a trener liczy na głos.',
        'The first team to bring home all its treasure wins. Play 3 times; in the last round everyone collects together while the coach counts aloud.',
      ],
    ],
    coaching: [
      [
        'Po piłkę schodzi się kolanami, z jedną dłonią opartą na udzie. Skłon na prostych nogach kończy się na brzuchu.',
        'Go down for the ball with the knees, one hand on the thigh. Bending over on straight legs ends in a belly flop.',
      ],
      [
        'Piłkę wozi się oburącz przed sobą: ręce same układają się wtedy w dobrą pozycję.',
        'The ball is carried in front in both hands, which puts the arms in a good position by itself.',
      ],
    ],
    easier: [
      [
        'Przysuń bazy na 8 m od skarbów, a najmłodszym podawaj piłki do ręki.',
        'Move the bases to 8 m from the treasure and hand the balls to the youngest.',
      ],
    ],
    harder: [
      [
        'Z piłką wracaj „beczkami”, nie odrywając stóp od tafli.',
        'Bring the ball home with lemons, feet never leaving the surface.',
      ],
    ],
    mistakes: [
      [
        'Zgarnianie kilku piłek naraz i gubienie ich po drodze.',
        'Scooping up several balls at once and dropping them on the way.',
      ],
    ],
    safety: [
      protectiveGear,
      oneDirection,
      [
        'Nie rzucamy się na piłki i ich nie kopiemy. Zanim sięgniesz po skarb, sprawdź, czy tuż obok dłoni nie przejeżdża czyjaś łyżwa.',
        'No diving on the balls or kicking them. Before reaching for a treasure, check that nobody’s skate is passing close to your hand.',
      ],
    ],
    equipment: [counted(gear.softBalls, 30), counted(['kosze lub obręcze', 'baskets or hoops'], 2)],
    diagram: [
      rectZone(40, 28, 20, 44),
      itemAt('ball', 44, 38, { color: 'red' }),
      itemAt('ball', 52, 50, { color: 'red' }),
      itemAt('ball', 45, 62, { color: 'red' }),
      itemAt('ball', 55, 39, { color: 'blue' }),
      itemAt('ball', 56, 62, { color: 'blue' }),
      itemAt('hoop', 5, 32, { color: 'red' }),
      itemAt('hoop', 95, 68, { color: 'blue' }),
      numberedPlayersAt('A', [18, 32], [12, 32]),
      numberedPlayersAt('B', [82, 68], [88, 68]),
      pointArrow('run', [21, 32], [42, 37]),
      pointArrow('run', [79, 68], [58, 63]),
      pointArrow('move', [41, 62], [22, 58], [8, 38]),
      pointArrow('move', [59, 38], [78, 42], [92, 62]),
    ],
  }),

  drill('cooldown', 'dlugie-slizgi', {
    numbers: { age: [6, 99], minutes: [4, 8], players: [1, 24], levels: 'bia', intensity: 1 },
    tags: 'wyciszenie slizg oddech rozluznienie okrag',
    title: ['Długie ślizgi', 'Long glides'],
    summary: [
      'Coraz mniej odepchnięć, coraz dłuższa jazda. Spokojne krążenie obniża tętno i zostawia na koniec uczucie lekkości.',
      'Fewer and fewer pushes, longer and longer glides. Calm circling brings the pulse down and ends the session with a feeling of ease.',
    ],
    setup: [
      'Grupa rozstawia się równo na okręgu o średnicy około 15 m, z trenerem w środku. Gdy jest więcej niż 12 osób, powiększ okrąg, by zachować 3 m odstępu.',
      'The group space themselves evenly round a circle about 15 m across, with the coach in the middle. With more than 12 people, widen it to keep 3 m gaps.',
    ],
    steps: [
      [
        'Przez minutę jedź swobodnie po okręgu, z opuszczonymi barkami i luźnymi rękami.',
        'Skate easily round the circle for a minute, shoulders down and arms loose.',
      ],
      [
        'Odepchnij się trzy razy i suń na obu nogach, licząc do pięciu. Wdech bierz przy odepchnięciach, wydech rozciągnij na cały ślizg.',
        'Push three times and glide on both feet for a count of five. Breathe in on the pushes and let the out-breath last the whole glide.',
      ],
      [
        'Po dwóch okrążeniach zostaw dwa odepchnięcia, a po następnych dwóch tylko jedno.',
        'After two laps cut down to two pushes, and after two more to just one.',
      ],
      [
        'Na sygnał zatrzymajcie się, zmieńcie kierunek i przejedźcie jeszcze dwa okrążenia. W ostatnim ślizgu jedźcie, aż łyżwy same staną.',
        'On the signal stop, change direction and skate two more laps. Hold the last glide until the skates stop by themselves.',
      ],
    ],
    coaching: [
      [
        'Mów coraz ciszej i wolniej; grupa przejmie tempo twojego głosu.',
        'Speak more and more softly and slowly; the group will take its pace from your voice.',
      ],
      [
        'Na koniec każdy powinien swobodnie rozmawiać. Kto jeszcze dyszy, jedzie dodatkowe wolne okrążenie.',
        'By the end everyone should be able to chat. Anyone still panting skates one more slow lap.',
      ],
    ],
    easier: [
      [
        'Maszeruj małymi krokami i suń tylko przez dwie sekundy.',
        'March with small steps and glide for only two seconds.',
      ],
    ],
    harder: [
      [
        'Spróbuj objechać cały okrąg, odpychając się najwyżej cztery razy.',
        'Try to get round the whole circle with no more than four pushes.',
      ],
    ],
    mistakes: [
      [
        'Rozluźnienie aż do prostych kolan i odchylonych pleców.',
        'Relaxing to the point of straight knees and a backward lean.',
      ],
    ],
    safety: [protectiveGear, oneDirection],
    equipment: [helmetsAndPads],
    diagram: [
      circleZone(50, 50, 12.5),
      numberedPlayersAt('A', ...centreRing(6, 12.5)),
      playerAt(50, 50, 'coach', 'T'),
      pointArrow('move', ...centreRing(6, 12.5), [61, 39]),
      textAt(50, 86, 'Ø 15 m'),
    ],
  }),

  drill('cooldown', 'rozciaganie-po-jezdzie', {
    numbers: { age: [7, 99], minutes: [5, 8], players: [1, 24], levels: 'bia', intensity: 1 },
    tags: 'rozciaganie wyciszenie nogi regeneracja dom',
    familySafe: true,
    title: ['Rozciąganie po jeździe', 'Stretching after skating'],
    summary: [
      'Cztery pozycje dla mięśni, które najdłużej trzymały niską postawę: ud, pośladków, łydek i pleców.',
      'Four positions for the muscles that held the low stance longest: thighs, buttocks, calves and back.',
    ],
    setup: [
      'Po zdjęciu łyżew lub rolek przejdźcie do ciepłego miejsca. Każdy ma matę, a w pobliżu ławkę do podparcia. Pozycje 1–4 robi się po kolei na własnej macie, po 30 sekund na stronę.',
      'With skates off, move somewhere warm. Everyone has a mat, and a bench nearby for support. Positions 1–4 are done in order on your own mat, for 30 seconds a side.',
    ],
    steps: [
      [
        'Pozycja 1, przód uda: połóż się na boku, chwyć kostkę górnej nogi i przyciągnij piętę do pośladka, wysuwając biodro w przód.',
        'Position 1, front of the thigh: lie on your side, hold the top ankle and draw the heel to your buttock, easing the hip forwards.',
      ],
      [
        'Pozycja 2, pośladek: leżąc na plecach, załóż kostkę na przeciwne kolano i przyciągnij dolną nogę, trzymając ją pod udem.',
        'Position 2, buttock: lying on your back, cross one ankle over the other knee and draw the bottom leg in, holding it behind the thigh.',
      ],
      [
        'Pozycja 3, łydka: oprzyj dłonie o ławkę, cofnij prostą nogę i opuść jej piętę na podłogę.',
        'Position 3, calf: put your hands on the bench, step one straight leg back and lower its heel to the floor.',
      ],
      [
        'Pozycja 4, plecy: usiądź na piętach, połóż tułów na udach i sięgnij rękami w przód, najpierw nieco w prawo, potem w lewo.',
        'Position 4, back: sit on your heels, lay your trunk on your thighs and reach forwards, first a little to the right, then to the left.',
      ],
    ],
    coaching: [
      [
        'Ma ciągnąć w środku mięśnia. Kto czuje kolano, niech poluzuje chwyt.',
        'The pull belongs in the middle of the muscle. Anyone who feels it in the knee should loosen their hold.',
      ],
      [
        'Przy okazji zapytaj o otarcia i drętwienie stóp: to znak, że but jest źle dobrany lub zasznurowany.',
        'Take the chance to ask about rubbing and numb feet: they mean a boot fits badly or is badly laced.',
      ],
    ],
    easier: [
      [
        'Trzymaj pozycje po 15 sekund, a pośladek rozciągaj, siedząc na ławce.',
        'Hold the positions for 15 seconds, and stretch the buttock sitting on the bench.',
      ],
    ],
    harder: [
      [
        'Dodaj tył uda: oprzyj piętę na ławce i pochyl się z prostymi plecami.',
        'Add the back of the thigh: rest a heel on the bench and lean forwards with a flat back.',
      ],
    ],
    mistakes: [['Pogłębianie pozycji szarpnięciami.', 'Jerking to get deeper into a position.']],
    safety: [
      [
        'Załóż suchą bluzę i nie kładź się na zimnej posadzce. Łyżwy odłóż w osłonach, z dala od mat; miejsca stłuczonego przy upadku nie rozciągaj.',
        'Put on a dry top and do not lie on a cold floor. Put skates away in their guards, clear of the mats; do not stretch a spot bruised in a fall.',
      ],
    ],
    equipment: [mat, ['ławka', 'bench']],
    surface: 'studio',
    diagram: [
      playerAt(53, 20, 'coach', 'T'),
      itemsAt('mat', ...studioMats),
      playersAt('A', ...studioMats),
      numbersAt(...rowPoints([20, 42, 64, 86], [45])),
      textAt(53, 76, '30 s'),
    ],
  }),

  drill('cooldown', 'slizg-na-jednej-nodze', {
    numbers: { age: [6, 99], minutes: [4, 8], players: [1, 16], levels: 'bia', intensity: 1 },
    tags: 'wyciszenie rownowaga slizg jedna-noga kontrola',
    title: ['Ślizg na jednej nodze', 'The one-foot glide'],
    summary: [
      'Powolna jazda „bocianem” od pachołka do pachołka. Wymaga tyle skupienia, że grupa sama cichnie.',
      'A slow “stork” glide from cone to cone. It takes so much concentration that the group quietens by itself.',
    ],
    setup: [
      'Postaw 3 pachołki przy bandzie: na pierwszej niebieskiej linii (1), środkowej (2) i drugiej niebieskiej (3). Kolejka czeka kilka metrów przed pierwszym.',
      'Put 3 cones near the boards: on the first blue line (1), the centre line (2) and the second blue line (3). The queue waits a few metres before the first.',
    ],
    steps: [
      [
        'Odepchnij się spokojnie kilka razy, zbliż stopy i rozłóż ręce w bok.',
        'Push off gently a few times, bring your feet close and hold your arms out to the sides.',
      ],
      [
        'Przy pachołku 1 przenieś ciężar na prawą nogę, a lewą stopę unieś do kostki. Suń tak przez 3 sekundy.',
        'At cone 1 shift your weight onto the right leg and lift the left foot to the ankle. Glide like this for 3 seconds.',
      ],
      [
        'Postaw stopę, odepchnij się raz lub dwa i od pachołka 2 jedź tak samo na lewej nodze.',
        'Put the foot down, push once or twice and from cone 2 do the same on the left leg.',
      ],
      [
        'Przy pachołku 3 stań na obu nogach i wróć szerokim łukiem przez środek tafli. Zrób 4–5 przejazdów, każdy zaczynając inną nogą niż poprzedni.',
        'At cone 3 return to both feet and come back in a wide curve through the middle of the rink. Do 4–5 runs, alternating the starting leg.',
      ],
    ],
    coaching: [
      [
        'Najpierw ciężar, potem stopa. Kto od razu spada na uniesioną nogę, miał łyżwy za szeroko.',
        'Weight first, then the foot. Anyone who drops straight back onto the lifted leg had their skates too wide.',
      ],
      [
        'Prosty tor jazdy oznacza pionową płozę. Jeśli ściąga do środka, sprawdź kolano i sznurowanie buta.',
        'A straight track means an upright skate. If it curves inwards, check the knee and the lacing.',
      ],
    ],
    easier: [
      [
        'Unoś stopę tylko na sekundę, jadąc z dłonią tuż nad bandą.',
        'Lift the foot for only a second, with a hand hovering over the boards.',
      ],
    ],
    harder: [
      [
        'Przejedź cały odcinek od 1 do 3 na jednej nodze, z drugą wyciągniętą nisko w tył.',
        'Glide all the way from 1 to 3 on one foot, the other stretched low behind you.',
      ],
    ],
    mistakes: [['Patrzenie na uniesioną łyżwę.', 'Looking at the lifted skate.']],
    safety: [protectiveGear, oneDirection],
    equipment: [counted(gear.cones, 3), helmetsAndPads],
    diagram: [
      conesAt(...rowPoints([37.5, 50, 62.5], [16])),
      numberedPlayersAt('A', [26, 25], [20, 25]),
      playerAt(72, 44, 'coach', 'T'),
      pointArrow('move', [29, 25], [69, 25]),
      numbersAt(...rowPoints([37.5, 50, 62.5], [7])),
      textAt(42, 33, '3 s'),
    ],
  }),

  drill('cooldown', 'oddech-w-kole', {
    numbers: { age: [5, 99], minutes: [3, 6], players: [2, 24], levels: 'bia', intensity: 1 },
    tags: 'wyciszenie oddech podsumowanie krag pochwala',
    title: ['Oddech i pochwała w kole', 'Breath and praise in a circle'],
    summary: [
      'Ostatnie minuty na tafli: kilka liczonych oddechów i po jednym zdaniu o tym, co się udało. Każdy schodzi z własnym małym sukcesem.',
      'The last minutes on the rink: a few counted breaths and a sentence each about what went well. Everyone leaves with a small success of their own.',
    ],
    setup: [
      'Grupa staje wokół środkowego koła, na wyciągnięcie rąk od siebie, z trenerem pośrodku. Stopy ustawione w literę V lub T, żeby nie odjeżdżały. Kije zostają przy bandzie.',
      'The group stand round the centre circle, an arm’s length apart, with the coach in the middle. Feet are in a V or a T so that they do not roll away. Sticks stay at the boards.',
    ],
    steps: [
      [
        'Połóż dłonie na brzuchu. Zrób 5 oddechów: wdech nosem na trzy, wydech na pięć.',
        'Put your hands on your belly. Take 5 breaths: in through the nose for three, out for five.',
      ],
      [
        'Unieś barki do uszu i opuść je z głośnym westchnieniem. Powtórz 3 razy.',
        'Lift your shoulders to your ears and drop them with a loud sigh. Repeat 3 times.',
      ],
      [
        'Po kolei dokończcie zdanie: „Dziś udało mi się…”. W grupie powyżej 12 osób powiedzcie je sąsiadowi.',
        'In turn, finish the sentence: “Today I managed to…”. In a group of more than 12, say it to your neighbour.',
      ],
      [
        'Trener chwali grupę za jedną konkretną rzecz. Po wspólnych oklaskach zjedźcie gęsiego do wyjścia.',
        'The coach praises the group for one specific thing. After a round of applause, skate to the exit in single file.',
      ],
    ],
    coaching: [
      [
        'Miej w zanadrzu pochwałę dla dziecka, które nic nie wymyśli, choćby za samodzielne wstanie po upadku.',
        'Have some praise ready for a child who cannot think of anything, if only for getting up unaided after a fall.',
      ],
      [
        'Spoceni szybko marzną. Gdy ktoś zaczyna się trząść, dokończcie rozmowę w szatni.',
        'Sweaty skaters chill quickly. If someone starts shivering, finish the talk in the changing room.',
      ],
    ],
    easier: [
      [
        'Zróbcie 3 oddechy przy bandzie, a na pytania trenera odpowiadajcie podniesieniem ręki.',
        'Take 3 breaths at the boards and answer the coach’s questions by raising a hand.',
      ],
    ],
    harder: [
      [
        'Powiedz też, co dziś dobrze zrobiła osoba po twojej prawej.',
        'Also say what the person on your right did well today.',
      ],
    ],
    mistakes: [
      [
        'Porównywanie, kto był najszybszy, zamiast mówienia o własnym postępie.',
        'Comparing who was fastest instead of talking about one’s own progress.',
      ],
    ],
    safety: [
      protectiveGear,
      [
        'Oczy zostają otwarte i nie trzymamy się za ręce, bo jeden upadek pociągnąłby następne. Kask zdejmujemy dopiero poza taflą.',
        'Keep your eyes open and do not hold hands, as one fall would pull others down. Helmets come off only once you have left the rink.',
      ],
    ],
    equipment: [['kaski', 'helmets']],
    diagram: [
      circleZone(50, 50, 7.5),
      playerAt(50, 50, 'coach', 'T'),
      playersAt('A', ...centreRing(6, 9)),
      textAt(27, 50, '5 × (3 s + 5 s)'),
      textAt(72, 50, '3 ×'),
    ],
  }),
];
