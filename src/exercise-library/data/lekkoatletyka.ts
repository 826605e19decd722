/*
 * Builds the athletics exercise list while the module loads and exports it as the default value.
 * Each entry goes through the shared `drill` function with a category, an identifier and an object
 * holding its limits, bilingual wording, equipment and diagram. Wording is given as pairs, Polish
 * first and English second. Diagrams use one coordinate plane in which x grows to the right and y
 * grows downwards, and drills run round a track reuse the lap points declared ahead of the list.
 * Those constants have to come before the exported array because its entries read them as soon as
 * it is evaluated. Ready-made entries from the progressions module are appended last.
 */
import {
  circleZone,
  coneAt,
  conesAt,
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
import progressions from '../progressions/lekkoatletyka';

/**
 * Fixes the discipline and the word 'field' once, so a call below passes just a category, an
 * identifier and the content object. Entries that set a `surface` of their own use 'track' or
 * 'stations', and none of them spells out 'field'. The ones drawn with the lap points below all
 * set 'track', so an entry that starts using those points should set it as well. The imported
 * progressions are spread into the result directly and do not pass through this function.
 */
const drill = exerciseAuthoring('lekkoatletyka', 'field');

/**
 * The constants from here to `drinkingWater` name equipment that several entries share, so a
 * change of wording reaches all of them at once. The order inside a pair matters: Polish at index
 * 0, English at index 1, as in the titles and steps. They hold only the bare name. Amounts are
 * added where they are used, through helpers such as `counted` or `onePerPair`, so keep numbers
 * out of the text itself. Equipment needed by a single entry, such as the rake or the timer, is
 * written inline there instead.
 */
const measuringTape: Text = ['taśma miernicza', 'measuring tape'];
/**
 * Listed by the two technique drills whose setup needs a drawn mark: the start line of the crouch
 * start and the 60 cm take-off zone of the long jump. Both list it bare, without an amount.
 */
const chalk: Text = ['kreda do linii', 'chalk for the line'];
/**
 * The name is plural and carries no amount because its two users count differently. The exchange
 * drill wraps it with `onePerPair`, while the relay order drill uses `counted` with its own text
 * pair, one per team. Putting a number into this text would clash with one of them.
 */
const batons: Text = ['pałeczki sztafetowe', 'relay batons'];
/**
 * Kept apart from `gear.stopwatch`, which the timed races and laps ask for. The hill sprints need
 * visible seconds because runners leave every 10 s and rest for 2 min, and the continuous run
 * measures its walking and running in minutes. Those are the two entries that list it.
 */
const watch: Text = ['zegarek z sekundnikiem', 'watch that shows seconds'];
/**
 * Three entries share this name with three different needs: one per person in the strength
 * circuit, optional after the jog and stretches, and one per pair in partner stretching. The
 * wrapper at the place of use decides which applies, so the name has to read well with each of
 * them. The non-slip landing mat in the children's team event is a separate inline text, because
 * it needs a line at 1 m.
 */
const exerciseMats: Text = ['maty do ćwiczeń', 'exercise mats'];
/**
 * Used by two cooldown entries that end in still stretching. In the jog and stretch entry the
 * first step tells people to put it on, so dropping it from that equipment list would leave the
 * step without its item.
 */
const warmTop: Text = ['ciepła bluza', 'warm top'];
/**
 * The height is left out of the name because it differs between entries: 15–20 cm on the forest
 * course, 30–50 cm in the three-stride drill, and 15–20 cm or 30 cm for the two-footed hops. The
 * amount given to `counted` is 4, 5 and 4 in that order, and it matches the number of x positions
 * passed to `hurdlesAt` in the same entry. Nothing ties the two together, so when a hurdle is
 * added, change the count, the diagram and the setup text together.
 */
const lowHurdles: Text = ['niskie płotki', 'low hurdles'];
/**
 * Goes with the entries in which a figure is written down and used afterwards: lap times set
 * against a plan, two relay orders compared, finishing times with the delay subtracted, and places
 * added up in the mini meeting. The pencil is part of the same text, so it needs no separate item.
 */
const resultSheet: Text = ['karta wyników i ołówek', 'results sheet and pencil'];
/**
 * `counted` takes either a number or a text pair, and this name is used with both. The throwing
 * lesson passes "3 per pair", which agrees with its setup where A holds 3 balls, and the mini
 * meeting passes the plain number 6. The ball symbols in the throwing diagram do not follow that
 * amount: one is drawn for each thrower.
 */
const throwingBalls: Text = ['piłki palantowe', 'small throwing balls'];
/**
 * Listed by the hill sprints, the continuous run and the breathing walk. For the walk it is the
 * whole equipment list, and its last step has the walkers drink at the finish.
 */
const drinkingWater: Text = ['woda do picia', 'drinking water'];

// A lap in the third lane, anticlockwise from the finish line.
const trackFinish: Point = [74.5, 95.1];
/**
 * Points are in running order, from the end of the home straight up to the back straight, so y
 * falls from 80 to 20. The first and last mirror each other about y = 50, and the middle one is
 * the outermost point of the bend. The ends of the straights are left out because `toBackStraight`
 * adds them on either side; including them here would put them in the path twice. The breathing
 * walk places a walker on [97.5, 50] with literal numbers, so moving this bend means moving that
 * walker too.
 */
const trackRightBend: Point[] = [
  [91, 80],
  [97.5, 50],
  [91, 20],
];
/**
 * Where the right bend ends and the back straight begins. It has the same x as `trackFinish`, and
 * the two y values add up to 100 (4.9 and 95.1), so the straights lie at equal distances from the
 * centre at [50, 50]. From here the run goes left, towards smaller x. Keep the four corners
 * matched when changing one, or the oval becomes lopsided.
 */
const trackTopRight: Point = [74.5, 4.9];
/**
 * The joint between the two arrows of a full lap: `toBackStraight` ends on this point and
 * `fromBackStraight` starts on it. Both have to use the same point, otherwise a gap or an overlap
 * shows on the back straight. Players on this straight are placed with a literal y of 4.9, for
 * example the second pair in the continuous run at x = 60 and 64.5, and they do not follow if this
 * value changes.
 */
const trackTopMid: Point = [50, 4.9];
/**
 * Half a lap from the finish, since [25.5, 4.9] is `trackFinish` [74.5, 95.1] turned through 180
 * degrees about the centre: 100 - 74.5 = 25.5 and 100 - 95.1 = 4.9. On the 400 m lap that is the
 * 200 m mark, which is why the even-pace drill puts its second yellow cone just inside it at
 * [25.5, 11]. `firstHalfLap` ends here and `intoLeftBend` starts here, so a pair of arrows built
 * from them meets without a gap.
 */
const trackTopLeft: Point = [25.5, 4.9];
/**
 * Five points in running order, top to bottom, so y rises from 10.9 to 89.1. They are symmetrical
 * about the middle point [2.5, 50]: 10.9 pairs with 89.1 and 27.4 with 72.6, at equal x. Other
 * code picks them by position: `slice(1, 4)` takes the middle three, `slice(0, 4)` drops the last,
 * and `slice(-1)` in the 800 m kick frame takes only [14, 89.1]. Adding, removing or reordering
 * points changes what those slices return without a type error, so recheck each one after an edit.
 */
const trackLeftBend: Point[] = [
  [14, 10.9],
  [6.6, 27.4],
  [2.5, 50],
  [6.6, 72.6],
  [14, 89.1],
];
/**
 * The end of the left bend and the start of the home straight, directly below `trackTopLeft` with
 * the same x. From here the run goes right, towards larger x, until it reaches the finish at 74.5.
 */
const trackBottomLeft: Point = [25.5, 95.1];
/**
 * The middle of the home straight, level with both of its ends at y = 95.1, so it adds a point to
 * the path without changing its direction. It is the counterpart of `trackTopMid`, but no arrow
 * ends here; it is used just inside `homeStraight`.
 */
const trackBottomMid: Point = [50, 95.1];

/**
 * First part of the lap, from the finish round the right bend to the middle of the back straight:
 * 1 + 3 + 1 + 1 = 6 points. It is kept as a list of points and not as a finished arrow because its
 * users need different things. The continuous run draws it as 'run', the breathing walk as 'move',
 * and `firstHalfLap` extends it by one more point. Callers spread it into `pointArrow`, which
 * takes the points as separate arguments after the kind.
 */
const toBackStraight = [trackFinish, ...trackRightBend, trackTopRight, trackTopMid];
/**
 * The closing stretch, ending on `trackFinish` itself, so a path that ends with this list comes
 * back to the exact point where `toBackStraight` starts. The list does not include any of the
 * bend, so whatever precedes it has to lead to the lower left corner. In the handicap race that is
 * `intoLeftBend`, and in the 800 m kick frame it is [2.5, 50], [2.5, 60] and the last bend point.
 * The red cones of the handicap race share the finish x of 74.5 but are typed as numbers.
 */
const homeStraight = [trackBottomLeft, trackBottomMid, trackFinish];
/**
 * Second part of the lap: the middle of the back straight, its left end, three bend points and the
 * three points of the home straight, 8 in all. The slice keeps [6.6, 27.4], [2.5, 50] and [6.6,
 * 72.6] and leaves out the two outer bend points nearest the straights. Drawn together with
 * `toBackStraight`, it closes the lap: the first path ends at `trackTopMid`, where this one
 * begins, and this one ends at the finish. It reads `homeStraight`, so it has to be declared after
 * it.
 */
const fromBackStraight = [trackTopMid, trackTopLeft, ...trackLeftBend.slice(1, 4), ...homeStraight];
/**
 * Starts where `firstHalfLap` stops and follows the left bend as far as [6.6, 72.6], 5 points in
 * all. The end is left open on purpose for the caller to choose. The even-pace drill adds [15,
 * 90], stopping near its 300 m cone, while the handicap race adds `homeStraight` and carries on to
 * the finish. The last bend point is dropped so that it does not crowd the caller's next point,
 * [15, 90] lying almost on top of [14, 89.1].
 */
const intoLeftBend = [trackTopLeft, ...trackLeftBend.slice(0, 4)];
/**
 * Unlike the lists above, this is the finished result of `pointArrow`, so it goes into a diagram
 * as it is and must not be spread as points. It has 7 points, the 6 of `toBackStraight` plus the
 * left end of the back straight, which makes exactly half a lap. The same value is placed in the
 * even-pace, 800 m and handicap diagrams and in the first 800 m frame, so a change here shows in
 * all of them. Its kind is fixed as 'run'; a walking path has to be built from the point lists.
 */
const firstHalfLap = pointArrow('run', ...toBackStraight, trackTopLeft);

/** Set across a line that is run from left to right. */
function hurdlesAt(xs: number[], y: number) {
  // Gives one element for each x, all at the same y, so `hurdlesAt([48, 54, 60, 66], 50)` yields
  // four hurdles 6 units apart, and an empty list yields none. The result is an array that callers
  // put in a diagram unspread, since diagram lists accept nested arrays. Arrows and numbers beside
  // the hurdles are placed by hand. In the three-stride drill hurdles stand at 28, 42, 56, 70 and
  // 84, and each arrow runs from 2 units past one to 2 units short of the next, for example 30 to
  // 40, so moving a hurdle means moving its arrows.
  return xs.map((x) => itemAt('hurdle', x, y, { rot: 90 }));
}

/**
 * Draws two partners whose colour and label always agree: the first point becomes A and the second
 * B. The order of the arguments therefore sets the roles, and swapping them would contradict the
 * steps and captions, which speak of A and B by name. In the animated drills each frame calls it
 * again with new positions. In the crouch start A moves from x = 19 to 28 and then 55 while y
 * stays at 41, so the runner keeps to one lane.
 */
function pairAt(a: Point, b: Point) {
  // Spreading a point into the x and y arguments compiles because `Point` is a tuple of fixed
  // length; a plain `number[]` would be rejected. For `pairAt([19, 41], [19, 59])` this gives a
  // player at 19, 41 coloured and labelled A, and another at 19, 59 coloured and labelled B. The
  // two come back as a nested array, which the partner stretch relies on when it maps over row
  // points and gets one pair for each: [27, 28] becomes A at x = 27 and B at x = 33.
  return [playerAt(...a, 'A', 'A'), playerAt(...b, 'B', 'B')];
}

/** In race order, wearing the two colours in turn. */
function racersAt(...points: Point[]) {
  // The label is the argument position plus one, turned into text, and the colour follows the
  // remainder of the index: 0 gives A with "1", 1 gives B with "2", 2 gives A with "3", 3 gives B
  // with "4". So 1 and 3 share a colour against 2 and 4, which the team version of the 800 m drill
  // depends on. Keep each runner in the same argument position from frame to frame, even after an
  // overtake. In the kick frame the fourth point [6, 27.5] is already ahead of the third [9.5,
  // 22], yet it still has to come fourth to stay runner 4.
  return points.map(([x, y], index) => playerAt(x, y, index % 2 ? 'B' : 'A', String(index + 1)));
}

/**
 * Entries are grouped by category in the order of a session: warm-up, technique, tactics,
 * conditioning, game and cooldown, four of each, followed by the progressions. Figures in the
 * wording are repeated by hand in diagrams and equipment, so change them together. In the handicap
 * race, times of 84, 80, 76 and 72 s subtracted from the slowest give starts after 0, 4, 8 and 12
 * s, which the diagram shows as "+4 +8 +12 s". Numbers in brackets in the steps refer to the
 * numbers drawn. `frames` is optional, and an entry without a picture sets `diagram` to null, as
 * leg rolling does.
 */
export default [
  drill('warmup', 'krokodyle-w-rzece', {
    numbers: { age: [6, 10], minutes: [6, 10], players: [6, 24], levels: 'b', intensity: 4 },
    tags: 'berek zabawa uniki bieg dzieci',
    title: ['Berek „Krokodyle w rzece”', 'Crocodiles in the river'],
    summary: [
      'Dzieci przebiegają z brzegu na brzeg, omijając krokodyle, i w zabawie rozgrzewają się zrywami, unikami oraz zmianami kierunku.',
      'Children run from bank to bank past the crocodiles, warming up through play with bursts, dodges and changes of direction.',
    ],
    setup: [
      'Dwiema taśmami wyznacz brzegi rzeki szerokiej na 12 m i długiej na 20 m, a jej końce zaznacz pachołkami. Dwa krokodyle (B) w narzutkach stoją w rzece, reszta w szeregu na jednym brzegu.',
      'Lay two tapes as the banks of a river 12 m wide and 20 m long, and mark its ends with cones. Two crocodiles (B) in bibs stand in the river and the rest line up on one bank.',
    ],
    steps: [
      [
        'Zrób dwie przeprawy truchtem, póki krokodyle „śpią”, żeby dzieci poznały granice pola.',
        'Make two crossings at a jog while the crocodiles are “asleep”, so that the children learn the boundaries.',
      ],
      [
        'Zawołaj „Przeprawa!”. Wszyscy biegną na drugi brzeg, a krokodyle, nie wychodząc z rzeki, próbują ich dotknąć.',
        'Call “Cross!” Everyone runs for the other bank while the crocodiles, staying in the river, try to tag them.',
      ],
      [
        'Daj narzutkę każdemu złapanemu: od teraz też jest krokodylem. Odczekaj 15 s i zarządź przeprawę z powrotem.',
        'Give a bib to everyone caught: they are crocodiles too from now on. Wait 15 s and call the crossing back.',
      ],
      [
        'Skończ rundę, gdy zostanie dwoje biegaczy; to oni łapią w następnej. Rozegraj 3–4 rundy.',
        'End the round when two runners are left; they are the catchers in the next one. Play 3–4 rounds.',
      ],
    ],
    coaching: [
      [
        'Pokaż unik: krok w jedną stronę, mocne odepchnięcie i ucieczka w drugą.',
        'Show the dodge: a step one way, a hard push and away the other.',
      ],
      [
        'Dziecku, które boi się ruszyć, podpowiedz lukę albo przebiegnij pierwszy raz razem z nim.',
        'If a child is afraid to go, point out a gap or run the first crossing with them.',
      ],
    ],
    easier: [
      ['Zacznij od jednego krokodyla i zwęź rzekę do 8 m.', 'Start with one crocodile and narrow the river to 8 m.'],
    ],
    harder: [
      [
        'Przeprawa musi się zmieścić w 5 s, które odliczasz na głos.',
        'The crossing must be made within 5 s, which you count down aloud.',
      ],
    ],
    mistakes: [
      ['Oglądanie się za siebie w pełnym biegu.', 'Looking back while running flat out.'],
      ['Obieganie rzeki za pachołkami.', 'Going round the river outside the cones.'],
    ],
    safety: [
      [
        'Wszyscy biegną w jedną stronę. Krokodyl dotyka pleców lub ramienia i nie łapie za ubranie.',
        'Everyone runs the same way. A crocodile touches the back or arm and never grabs clothing.',
      ],
      [
        'Za każdym brzegiem zostaw 5 m na wyhamowanie; na mokrej trawie graj truchtem.',
        'Leave 5 m beyond each bank for slowing down; on wet grass play at a jog.',
      ],
    ],
    equipment: [['taśmy do wyznaczania linii', 'line-marking tapes'], counted(gear.cones, 4), gear.bibs],
    diagram: [
      rectZone(36, 14, 28, 70, 'blue'),
      rectZone(34, 14, 2, 70, 'white'),
      rectZone(64, 14, 2, 70, 'white'),
      playersAt('B', [52, 38], [46, 63]),
      playersAt('A', ...rowPoints([28], [22, 36, 50, 64, 77])),
      pointArrow('run', [31, 22], [50, 20], [72, 24]),
      pointArrow('run', [31, 77], [50, 79], [72, 74]),
      pointArrow('move', [53, 34], [56, 25]),
      textAt(50, 90, '12 m'),
      textAt(73, 50, '20 m'),
    ],
  }),

  drill('warmup', 'abc-biegowe-na-20-m', {
    numbers: { age: [9, 99], minutes: [8, 12], players: [2, 24], levels: 'bia', intensity: 3 },
    tags: 'skip technika-biegu koordynacja rozgrzewka prosta',
    title: ['ABC biegowe na 20 metrach', 'Running drills over 20 metres'],
    summary: [
      'Skipy, podskoki i przeplatanka na krótkiej prostej rozkładają krok biegowy na części oraz budzą stopy i biodra przed szybkim bieganiem.',
      'High knees, skips and crossovers on a short straight break the stride into parts and wake up the feet and hips for fast running.',
    ],
    setup: [
      'Wyznacz pachołkami trzy tory po 20 m, 3 m jeden od drugiego, i podziel grupę na trzy rzędy. Stań z boku, w połowie długości. Każde ćwiczenie wykonuje się dwa razy, z powrotem marszem obok toru.',
      'Cone out three 20 m lanes, 3 m apart, and split the group into three lines. Stand to the side, halfway along. Each drill is done twice, with a walk back beside the lane.',
    ],
    steps: [
      [
        'Przetruchtaj odcinek, krążąc ramionami w przód, a za drugim razem w tył.',
        'Jog the length circling your arms forwards, and backwards the second time.',
      ],
      [
        'Wykonaj skip A: unoś udo do poziomu i stawiaj stopę sprężyście pod biodrem.',
        'Do high knees: lift the thigh to level and bring the foot down springily under the hip.',
      ],
      [
        'Wykonaj skip C: podrywaj pięty pod pośladki, szybko i drobnym krokiem.',
        'Do heel flicks: snap the heels up under the seat with quick, small steps.',
      ],
      [
        'Pokonaj tor podskokami z nogi na nogę, z kolanem i przeciwną ręką idącymi w górę.',
        'Skip down the lane, driving one knee and the opposite arm upwards.',
      ],
      [
        'Biegnij bokiem przeplatanką, krzyżując nogę raz z przodu, raz z tyłu; za drugim razem drugim bokiem.',
        'Go sideways with crossover steps, one in front and one behind; face the other way the second time.',
      ],
      [
        'Połącz 5 m skipu A z płynnym przejściem w bieg na 70% szybkości.',
        'Link 5 m of high knees into a smooth run at 70% of top speed.',
      ],
    ],
    coaching: [
      [
        'Z boku widać, czy biodra są wysoko. Kto „siada” w skipie, niech unosi kolana niżej.',
        'From the side you can see whether the hips are high. Anyone who “sits” in the drill should lift the knees less.',
      ],
      [
        'Palce stopy są zadarte, a kontakt z ziemią krótki i cichy.',
        'The toes are pulled up and each contact with the ground is short and quiet.',
      ],
      [
        'Nogi pracują szybko, ale do przodu posuwamy się wolno; to nie wyścig.',
        'The legs work fast but progress is slow; this is not a race.',
      ],
    ],
    easier: [['Skróć tory do 10 m i ćwicz skipy w marszu.', 'Shorten the lanes to 10 m and march through the drills.']],
    harder: [
      ['Wykonuj skip A tylko jedną nogą, drugą truchtając.', 'Do high knees with one leg only while the other jogs.'],
      [
        'Na klaśnięcie przechodź ze skipu A w skip C bez gubienia rytmu.',
        'On a clap switch from high knees to heel flicks without losing the rhythm.',
      ],
    ],
    mistakes: [
      ['Odchylanie tułowia, żeby wyżej unieść kolana.', 'Leaning back to get the knees higher.'],
      ['Ręce zwisające bezwładnie albo machające w poprzek ciała.', 'Arms hanging limp or swinging across the body.'],
    ],
    safety: [
      [
        'Ćwicz na trawie lub tartanie, nie na betonie. Następny rusza, gdy poprzednik jest w połowie toru.',
        'Work on grass or a track, not concrete. The next runner goes when the one ahead is halfway.',
      ],
    ],
    equipment: [counted(gear.cones, 6), measuringTape],
    diagram: [
      conesAt(...rowPoints([26, 76], [26, 47, 68])),
      playersAt('A', ...rowPoints([15, 21], [26, 47, 68])),
      [26, 47, 68].map((y) => [pointArrow('run', [29, y], [73, y]), pointArrow('move', [74, y + 8], [22, y + 8])]),
      playerAt(51, 88, 'coach', 'T'),
      textAt(51, 18, '20 m'),
    ],
  }),

  drill('warmup', 'lesny-tor-przeszkod', {
    numbers: { age: [6, 9], minutes: [8, 12], players: [4, 16], levels: 'b', intensity: 3 },
    tags: 'tor-przeszkod koordynacja plotki skoki dzieci',
    title: ['Leśny tor przeszkód', 'Forest obstacle course'],
    summary: [
      'Wyprawa po kamieniach, przez strumyk, nad kłodami i między drzewami uczy najmłodszych łączyć skoki z biegiem bez zatrzymywania się.',
      'A trip over stepping stones, across a stream, over logs and between trees teaches the youngest to link jumping and running without stopping.',
    ],
    setup: [
      'Na prostej o długości 30 m ułóż kolejno 5 obręczy, linę wzdłuż toru, 4 płotki wysokie na 15–20 cm (co 2 m) i slalom z 4 pachołków. Dzieci stoją w rzędzie za pierwszym (S). Najpierw przejdźcie tor razem.',
      'Along a 30 m straight lay out 5 hoops, a rope lengthways, 4 hurdles 15–20 cm high (2 m apart) and a slalom of 4 cones. The children line up behind the first (S). Walk the course together first.',
    ],
    steps: [
      [
        'Skacz obunóż z obręczy do obręczy jak po kamieniach (1).',
        'Jump with both feet from hoop to hoop as if on stepping stones (1).',
      ],
      [
        'Posuwaj się wzdłuż strumyka z liny (2), przeskakując 4 razy z brzegu na brzeg.',
        'Work your way along the rope stream (2), jumping from bank to bank 4 times.',
      ],
      [
        'Przebiegnij nad kłodami, czyli płotkami (3), unosząc wysoko kolana.',
        'Run over the logs, which are the hurdles (3), lifting your knees high.',
      ],
      [
        'Omiń slalomem drzewa (4) i wróć marszem obok toru. Zrób 5–6 wypraw, każdą trochę żwawiej.',
        'Weave between the trees (4) and walk back beside the course. Make 5–6 trips, each a little brisker.',
      ],
    ],
    coaching: [
      [
        'Poproś o skoki tak ciche, żeby nie spłoszyć saren; dzieci same ugną kolana.',
        'Ask for jumps quiet enough not to scare the deer, and the children will bend their knees by themselves.',
      ],
      [
        'Jeśli dziecko staje przed każdym płotkiem, zmień odstępy albo połóż płotki płasko.',
        'If a child stops at every hurdle, change the spacing or lay the hurdles flat.',
      ],
    ],
    easier: [
      [
        'Zsuń obręcze, by się stykały, a płotki pozwól pokonywać marszem.',
        'Push the hoops together so that they touch, and let the children walk over the hurdles.',
      ],
    ],
    harder: [
      [
        'Po kamieniach skacz na jednej nodze, w każdej wyprawie na innej.',
        'Hop over the stones on one leg, changing legs with each trip.',
      ],
    ],
    mistakes: [
      ['Lądowanie na brzegu obręczy.', 'Landing on the edge of a hoop.'],
      ['Przeskakiwanie płotków obunóż zamiast biegu.', 'Jumping the hurdles two-footed instead of running.'],
    ],
    safety: [
      [
        'Lina leży luźno na ziemi, a płotki przewracają się od lekkiego trącenia.',
        'The rope lies loose on the ground and the hurdles tip over at a light touch.',
      ],
      [
        'Następne dziecko rusza, gdy poprzednie minie strumyk. Nie ma wyprzedzania.',
        'The next child starts when the one ahead is past the stream. There is no overtaking.',
      ],
    ],
    equipment: [
      counted(gear.hoops, 5),
      ['lina lub skakanka', 'rope or skipping rope'],
      counted(lowHurdles, 4),
      counted(gear.cones, 4),
    ],
    diagram: [
      playerAt(7, 50, 'A', 'S'),
      playersAt('A', [7, 58], [7, 66]),
      itemsAt('hoop', ...rowPoints([12, 16.5, 21, 25.5, 30], [50])),
      itemAt('rope', 40, 50),
      hurdlesAt([48, 54, 60, 66], 50),
      conesAt(...rowPoints([74, 80, 86, 92], [50])),
      numbersAt([22, 35], [39, 35], [57, 35], [83, 35]),
      pointArrow('jump', [12, 59], [32, 59]),
      pointArrow('jump', [35, 59], [44, 59]),
      pointArrow('run', [46, 59], [68, 59]),
      pointArrow('run', [70, 53], [74, 44], [80, 56], [86, 44], [92, 56], [97, 49]),
    ],
  }),

  drill('warmup', 'przebiezki-narastajace-60-m', {
    numbers: { age: [12, 99], minutes: [8, 12], players: [1, 16], levels: 'ia', intensity: 4 },
    tags: 'przyspieszenia progresja sprint rozgrzewka technika-biegu',
    title: ['Przebieżki narastające na 60 m', 'Build-up runs over 60 m'],
    summary: [
      'Bieg, który co 20 m staje się szybszy, domyka rozgrzewkę i pozwala dojść do dużej prędkości bez usztywniania barków i karku.',
      'A run that gets faster every 20 m rounds off the warm-up and lets athletes reach high speed without tightening the neck and shoulders.',
    ],
    setup: [
      'Na prostej 60 m postaw pachołek pomarańczowy na starcie, żółte na 20. i 40. metrze oraz czerwony na końcu. Zostaw za nim 20 m wybiegu. Biega się trójkami, obok siebie.',
      'On a 60 m straight put an orange cone at the start, yellow ones at 20 and 40 m and a red one at the end. Leave 20 m of run-out beyond it. Athletes run in threes, side by side.',
    ],
    steps: [
      [
        'Rusz z marszu i pierwsze 20 m przebiegnij swobodnie, na 60% szybkości.',
        'Roll in from a walk and run the first 20 m easily, at 60% of top speed.',
      ],
      [
        'Od pierwszego żółtego pachołka przyspieszaj do 75%, mocniej pracując ramionami.',
        'From the first yellow cone build to 75%, working the arms harder.',
      ],
      [
        'Od drugiego dojdź do 90% i utrzymaj tę prędkość do czerwonego pachołka.',
        'From the second, build to 90% and hold that speed to the red cone.',
      ],
      [
        'Wytrać prędkość na wybiegu i wróć marszem, przez około 90 s. Zrób 4–5 przebieżek, pierwszą najwyżej na 75%.',
        'Ease down in the run-out and walk back, taking about 90 s. Do 4–5 runs, keeping the first to 75% at most.',
      ],
    ],
    coaching: [
      [
        'Prędkość rośnie płynnie: przy pachołku nie powinno być widać szarpnięcia.',
        'Speed rises smoothly: there should be no visible jerk at a cone.',
      ],
      [
        'Na ostatnim odcinku patrz na twarz i dłonie. Zaciśnięte znaczą, że to już ponad 90%.',
        'In the last section watch the face and hands. If they are clenched, that is more than 90%.',
      ],
      [
        'Stopa spada pod biodro; krok wydłuża się od odbicia, nie od sięgania.',
        'The foot lands under the hip; the stride grows from the push, not from reaching.',
      ],
    ],
    easier: [['Skróć odcinki do 15 m i kończ na 80% szybkości.', 'Shorten the sections to 15 m and top out at 80%.']],
    harder: [
      [
        'Biegnij szybko, luźno i znów szybko, nie tracąc prędkości w środkowym odcinku.',
        'Run fast, float and run fast again, losing no speed in the middle section.',
      ],
      ['Ostatnie dwie przebieżki wykonaj na łuku bieżni.', 'Do the last two runs on the bend of a track.'],
    ],
    mistakes: [
      ['Ściganie się z sąsiadem od pierwszego metra.', 'Racing a neighbour from the first metre.'],
      ['Gwałtowne hamowanie tuż za czerwonym pachołkiem.', 'Braking hard just past the red cone.'],
    ],
    safety: [
      [
        'Przebieżki robi się po truchcie i ćwiczeniach, nigdy na zimno. Ukłucie z tyłu uda kończy bieganie na ten dzień.',
        'These runs follow a jog and drills and are never done cold. A twinge in the back of the thigh ends running for the day.',
      ],
    ],
    equipment: [counted(gear.cones, 4), measuringTape],
    diagram: [
      playersAt('A', [9, 42], [9, 50], [9, 58]),
      coneAt(13, 34),
      coneAt(37, 34, 'yellow'),
      coneAt(61, 34, 'yellow'),
      coneAt(85, 34, 'red'),
      textAt(25, 34, '60%'),
      textAt(49, 34, '75%'),
      textAt(73, 34, '90%'),
      textAt(49, 78, '60 m'),
      pointArrow('run', [13, 50], [87, 50]),
      pointArrow('move', [90, 68], [13, 68]),
    ],
  }),

  drill('technique', 'start-niski-na-komendy', {
    numbers: { age: [10, 99], minutes: [12, 18], players: [2, 12], levels: 'bi', intensity: 4 },
    tags: 'start-niski start komendy akceleracja technika',
    title: ['Start niski na trzy komendy', 'Crouch start on three commands'],
    summary: [
      'Nauka pozycji „na miejsca” i „gotów” oraz pierwszych kroków sprawia, że sprinter wypycha się do przodu, zamiast od razu wstawać.',
      'Learning the “on your marks” and “set” positions and the first strides gets a sprinter driving forwards instead of standing straight up.',
    ],
    setup: [
      'Zaznacz linię startu i dwa tory po 20 m, z pachołkami na 10. i 20. metrze. Startuje para A i B, reszta czeka 3 m za nimi. Stań z boku linii. Każdy odmierza miejsce dla nóg: przednia dwie stopy od linii, tylna trzy.',
      'Mark a start line and two 20 m lanes, with cones at 10 and 20 m. A and B start together and the rest wait 3 m behind. Stand beside the line. Everyone measures their foot positions: front foot two shoe lengths from the line, back foot three.',
    ],
    steps: [
      [
        'Na komendę „Na miejsca!” ustaw stopy, mocniejszą z przodu, i uklęknij na tylnym kolanie. Oprzyj palce tuż przed linią, nieco szerzej niż barki.',
        'On “On your marks!” place your feet, the stronger one in front, and kneel on the back knee. Set your fingers just behind the line, a little wider than the shoulders.',
      ],
      [
        'Na „Gotów!” unieś biodra trochę powyżej barków i znieruchomiej. Przećwicz samo to przejście 3 razy.',
        'On “Set!” raise your hips a little above your shoulders and hold still. Practise this move alone 3 times.',
      ],
      [
        'Na klaśnięcie odepchnij się obiema nogami i wyrzuć tylne kolano do przodu. Biegnij w pochyleniu do pierwszego pachołka.',
        'On the clap push with both legs and drive the back knee through. Keep leaning forwards as far as the first cone.',
      ],
      [
        'Prostuj się stopniowo do 20. metra. Wykonaj 3 starty na 80% i 3 pełną mocą, wracając marszem.',
        'Rise gradually up to 20 m. Do 3 starts at 80% and 3 at full effort, walking back each time.',
      ],
    ],
    coaching: [
      [
        'W pozycji „gotów” przednie kolano jest zgięte pod kątem prostym, a głowa przedłuża plecy.',
        'In the set position the front knee is at a right angle and the head is in line with the back.',
      ],
      [
        'Przy wyjściu szukaj z boku jednej skośnej linii od pięty do głowy.',
        'As they leave, look from the side for one slanting line from heel to head.',
      ],
      [
        'Zmieniaj pauzę przed klaśnięciem od 1 do 3 s, żeby nie dało się jej zgadnąć.',
        'Vary the pause before the clap from 1 to 3 s so that it cannot be guessed.',
      ],
    ],
    easier: [
      ['Startuj z wykroku, podpierając się jedną ręką.', 'Start from a split stance with one hand on the ground.'],
    ],
    harder: [
      ['Startuj z bloków, ustawiając je samodzielnie.', 'Start from blocks that you have set yourself.'],
      [
        'Wydłuż bieg do 30 m i zmierz czas dwóch ostatnich prób.',
        'Lengthen the run to 30 m and time the last two attempts.',
      ],
    ],
    mistakes: [
      ['Patrzenie na metę w pozycji „gotów”.', 'Looking at the finish in the set position.'],
      ['Za długi pierwszy krok, z lądowaniem na pięcie.', 'An overlong first step that lands on the heel.'],
    ],
    safety: [
      [
        'Podłoże musi być suche, a bloki dobrze osadzone, żeby stopa nie uciekła przy odepchnięciu.',
        'The ground must be dry and any blocks firmly fixed, so that a foot cannot slip on the push.',
      ],
      [
        'Nikt nie przechodzi przed linią, gdy czyjeś dłonie są na ziemi.',
        'Nobody walks along the line while anyone’s hands are on the ground.',
      ],
    ],
    equipment: [counted(gear.cones, 4), chalk, optional(['bloki startowe', 'starting blocks'])],
    diagram: [
      rectZone(22, 28, 2, 44, 'white'),
      pairAt([19, 41], [19, 59]),
      playerAt(26, 19, 'coach', 'T'),
      conesAt(...rowPoints([53, 83], [30, 70])),
      textAt(83, 79, '20 m'),
      pointArrow('run', [25, 41], [83, 41]),
      pointArrow('run', [25, 59], [83, 59]),
    ],
    frames: [
      {
        caption: [
          'Po komendzie „Na miejsca!” (1) biegacze podchodzą i klękają, po „Gotów!” (2) unoszą biodra.',
          'On “On your marks!” (1) the runners walk up and kneel, and on “Set!” (2) they raise their hips.',
        ],
        elements: [
          pairAt([19, 41], [19, 59]),
          playerAt(26, 19, 'coach', 'T'),
          pointArrow('move', [6, 50], [16, 50]),
          numbersAt([9, 41], [19, 31]),
        ],
      },
      {
        caption: [
          'Po sygnale (3) wypychają się do przodu i biegną w pochyleniu do 10. metra.',
          'At the signal (3) they drive out and stay leaning forwards up to 10 m.',
        ],
        elements: [
          pairAt([28, 41], [28, 59]),
          playerAt(26, 19, 'coach', 'T'),
          pointArrow('run', [31, 41], [53, 41]),
          pointArrow('run', [31, 59], [53, 59]),
          numberAt(40, 50, 3),
        ],
      },
      {
        caption: [
          'Na drugim odcinku (4) prostują się stopniowo i mijają pachołki w pełnym biegu.',
          'Over the second section (4) they rise gradually and pass the cones at full speed.',
        ],
        elements: [
          pairAt([55, 41], [55, 59]),
          playerAt(26, 19, 'coach', 'T'),
          pointArrow('run', [58, 41], [88, 41]),
          pointArrow('run', [58, 59], [88, 59]),
          numberAt(70, 50, 4),
        ],
      },
    ],
  }),

  drill('technique', 'przekazanie-paleczki-w-strefie', {
    numbers: { age: [10, 99], minutes: [12, 20], players: [4, 16], levels: 'bia', intensity: 3 },
    tags: 'sztafeta paleczka strefa-zmian komunikacja technika',
    title: ['Przekazanie pałeczki w strefie zmian', 'Baton exchange in the zone'],
    summary: [
      'Para ćwiczy start na znacznik i zmianę na hasło, bez oglądania się, tak aby pałeczka przeszła z ręki do ręki, nie tracąc prędkości.',
      'A pair practises leaving on a check mark and exchanging on a call, without looking back, so that the baton changes hands without losing speed.',
    ],
    setup: [
      'Czerwonymi pachołkami wyznacz strefę zmian o długości 30 m, a żółty postaw 4 m przed nią. Odbierający B czeka tuż za początkiem strefy, podający A staje 20 m wcześniej z pałeczką w prawej ręce.',
      'Mark a 30 m changeover zone with red cones and put a yellow one 4 m before it. Receiver B waits just inside the zone, and A stands 20 m back with the baton in the right hand.',
    ],
    steps: [
      [
        'Zacznijcie w marszu: na hasło „Hop!” B wyciąga lewą rękę w tył, kciukiem w dół, a A wkłada w nią pałeczkę. Powtórzcie 5 razy, potem 5 razy w truchcie.',
        'Begin at a walk: on the call “Hand!” B reaches back with the left hand, thumb down, and A pushes the baton into it. Do it 5 times, then 5 at a jog.',
      ],
      [
        'Zajmijcie miejsca. A nabiega na 75% szybkości, a B rusza, gdy A mija żółty pachołek, i odtąd patrzy tylko przed siebie.',
        'Take your places. A runs in at 75% of top speed; B sets off as A passes the yellow cone and from then on looks only ahead.',
      ],
      [
        'Przekażcie pałeczkę w drugiej połowie strefy. A woła dopiero wtedy, gdy może dosięgnąć dłoni, i puszcza, gdy poczuje chwyt.',
        'Exchange in the second half of the zone. A calls only when close enough to reach the hand, and lets go on feeling the grip.',
      ],
      [
        'Wykonajcie po 4 zmiany w każdej roli. Jeśli A wpada na B, odsuńcie żółty pachołek od strefy; jeśli nie dogania, przysuńcie go.',
        'Do 4 exchanges in each role. If A runs up on B, move the yellow cone away from the zone; if A cannot catch up, bring it closer.',
      ],
    ],
    coaching: [
      [
        'Do hasła B biegnie z pracą obu ramion; ręka wystawiona za wcześnie hamuje.',
        'Until the call B runs with both arms pumping; a hand put out early is a brake.',
      ],
      [
        'Dłoń ma być nieruchomym celem. To podający odpowiada za trafienie.',
        'The hand should be a still target. Finding it is the giver’s job.',
      ],
      [
        'A trzyma się lewej połowy toru, B prawej, a pałeczka wędruje środkiem.',
        'A keeps to the left half of the lane and B to the right, with the baton travelling down the middle.',
      ],
    ],
    easier: [
      [
        'Biegnijcie truchtem, a B odbiera pałeczkę, patrząc na nią przez ramię.',
        'Jog it, with B watching the baton over the shoulder.',
      ],
    ],
    harder: [
      ['Nabiegaj na 90% szybkości i dobierz znacznik od nowa.', 'Run in at 90% and work out the check mark afresh.'],
      [
        'Przećwiczcie zmianę z lewej ręki do prawej, zamieniając strony toru.',
        'Practise left hand to right, swapping sides of the lane.',
      ],
    ],
    mistakes: [
      ['A zwalnia, zanim odda pałeczkę.', 'A slows down before handing over.'],
      [
        'B rusza raz mocno, raz ostrożnie, więc znacznik nic nie daje.',
        'B leaves hard one time and gently the next, so the mark is useless.',
      ],
    ],
    safety: [
      [
        'Po zmianie A wyhamowuje we własnym torze i schodzi dopiero po obejrzeniu się.',
        'After the exchange A slows down in the same lane and looks round before stepping off.',
      ],
      [
        'Upuszczoną pałeczkę podnieście, zanim ruszy następna para.',
        'Pick up a dropped baton before the next pair starts.',
      ],
    ],
    equipment: [onePerPair(batons), counted(gear.cones, 3), measuringTape],
    diagram: [
      rectZone(40, 38, 50, 24, 'red'),
      coneAt(40, 33, 'red'),
      coneAt(90, 33, 'red'),
      coneAt(33, 38, 'yellow'),
      pairAt([8, 46], [43, 54]),
      textAt(65, 31, '30 m'),
      pointArrow('run', [11, 46], [72, 46]),
      pointArrow('run', [46, 54], [95, 54]),
    ],
    frames: [
      {
        caption: [
          'A nabiega, a B czeka w wykroku i obserwuje żółty pachołek.',
          'A runs in while B waits in a split stance, watching the yellow cone.',
        ],
        elements: [pairAt([16, 46], [43, 54]), pointArrow('run', [19, 46], [33, 46])],
      },
      {
        caption: [
          'Gdy A mija znacznik, B rusza i już się nie ogląda.',
          'As A passes the mark, B goes and does not look back again.',
        ],
        elements: [
          pairAt([33, 46], [43, 54]),
          pointArrow('run', [36, 46], [68, 46]),
          pointArrow('run', [46, 54], [76, 54]),
        ],
      },
      {
        caption: [
          'Na hasło „Hop!” pałeczka przechodzi z prawej ręki A do lewej ręki B.',
          'On “Hand!” the baton goes from A’s right hand to B’s left.',
        ],
        elements: [pairAt([69, 46], [80, 54]), pointArrow('pass', [71.5, 48], [77.5, 52.5])],
      },
    ],
  }),

  drill('technique', 'skok-w-dal-z-krotkiego-rozbiegu', {
    numbers: { age: [8, 99], minutes: [15, 25], players: [2, 12], levels: 'bia', intensity: 3 },
    tags: 'skok-w-dal rozbieg odbicie ladowanie technika',
    title: ['Skok w dal z krótkiego rozbiegu', 'Long jump from a short run-up'],
    summary: [
      'Osiem kroków rozbiegu, odbicie z jednej nogi i lądowanie na obu pozwalają oddać wiele skoków i nauczyć się trafiać w miejsce odbicia.',
      'Eight approach strides, a one-footed take-off and a two-footed landing allow plenty of jumps and teach athletes to hit the take-off spot.',
    ],
    setup: [
      'Spulchnij piasek i tuż przed zeskocznią zaznacz kredą strefę odbicia szeroką na 60 cm. Dwa pachołki po bokach rozbiegu, 10–14 m wcześniej, to znak, od którego rusza skoczek (S). Reszta czeka za nim.',
      'Loosen the sand and chalk a take-off zone 60 cm deep just before the pit. Two cones either side of the runway, 10–14 m back, are the mark from which the jumper (S) starts. The rest wait behind.',
    ],
    steps: [
      [
        'Skocz 3 razy z miejsca do piasku, lądując na obu nogach w przysiadzie, z rękami z przodu.',
        'Do 3 standing jumps into the sand, landing on both feet in a squat with your arms in front.',
      ],
      [
        'Odmierz rozbieg: przebiegnij 8 kroków od strefy odbicia w stronę pachołków i zapamiętaj, jak daleko od nich wypadł ostatni. Stamtąd ruszaj, z nogą odbijającą z przodu.',
        'Measure the run-up: run 8 strides from the take-off zone towards the cones and note how far from them the last one lands. Start from there, with the take-off foot in front.',
      ],
      [
        'Rozpędź się, postaw w strefie całą stopę i odbij się, wyrzucając drugie kolano do poziomu. Przed lądowaniem wysuń obie nogi w przód.',
        'Build up speed, plant the whole foot in the zone and take off, driving the other knee up to level. Reach both legs forwards before landing.',
      ],
      [
        'Wyjdź z piasku do przodu i wróć obok rozbiegu. Oddaj 6–8 skoków; dwa ostatnie zmierz od śladu odbicia.',
        'Leave the pit at the far end and walk back beside the runway. Take 6–8 jumps, measuring the last two from the take-off footprint.',
      ],
    ],
    coaching: [
      [
        'Słuchaj rozbiegu: rytm ma przyspieszać, a dwa ostatnie kroki są najszybsze.',
        'Listen to the approach: the rhythm should quicken, with the last two steps the fastest.',
      ],
      [
        'Przy odbiciu tułów jest pionowy, a wzrok sięga za zeskocznię.',
        'At take-off the trunk is upright and the eyes look beyond the pit.',
      ],
      [
        'Gdy ktoś dwa razy chybia strefę o tyle samo, przesuń jego start o tę odległość.',
        'When someone misses the zone by the same amount twice, move their start by that distance.',
      ],
    ],
    easier: [
      [
        'Skacz z 4 kroków i odbijaj się z dowolnego miejsca przed piaskiem.',
        'Jump from 4 strides and take off anywhere before the sand.',
      ],
    ],
    harder: [
      ['Wydłuż rozbieg do 12 kroków.', 'Lengthen the run-up to 12 strides.'],
      ['Zwęź strefę do 20 cm i licz tylko skoki niespalone.', 'Narrow the zone to 20 cm and count only legal jumps.'],
    ],
    mistakes: [
      [
        'Drobienie lub wydłużanie kroków ze wzrokiem wbitym w strefę.',
        'Chopping or stretching the strides with eyes fixed on the zone.',
      ],
      ['Siadanie do tyłu i podpieranie się rękami za plecami.', 'Sitting back and putting the hands down behind.'],
    ],
    safety: [
      [
        'Sprawdź, czy w piasku nie ma szkła ani kamieni i czy każdy do niego dolatuje.',
        'Check that there is no glass or stone in the sand and that everyone can reach it.',
      ],
      [
        'Skoczek rusza na twój znak, gdy zeskocznia jest pusta, a grabie leżą daleko, zębami w dół.',
        'The jumper goes on your signal, when the pit is empty and the rake is well away, teeth down.',
      ],
    ],
    equipment: [['grabie', 'rake'], measuringTape, counted(gear.cones, 2), chalk],
    diagram: [
      rectZone(66, 38, 24, 24, 'yellow'),
      rectZone(62, 42, 3, 16, 'white'),
      playerAt(14, 50, 'A', 'S'),
      conesAt([17, 41], [17, 59]),
      textAt(39, 38, '10–14 m'),
      pointArrow('run', [17, 50], [62, 50]),
      pointArrow('jump', [64, 50], [80, 50]),
    ],
    frames: [
      {
        caption: [
          'Skoczek rusza od znaku i przyspiesza przez osiem kroków.',
          'The jumper leaves the mark and speeds up over eight strides.',
        ],
        elements: [playerAt(22, 50, 'A', 'S'), pointArrow('run', [25, 50], [62, 50])],
      },
      {
        caption: [
          'Odbija się ze strefy jedną nogą, z drugim kolanem wysoko.',
          'The take-off is from one foot in the zone, with the other knee high.',
        ],
        elements: [playerAt(63.5, 50, 'A', 'S'), pointArrow('jump', [66.5, 50], [80, 50])],
      },
      {
        caption: [
          'Ląduje na obu nogach i wychodzi z piasku do przodu.',
          'The jumper lands on both feet and walks out at the far end.',
        ],
        elements: [playerAt(80, 50, 'A', 'S'), pointArrow('move', [83, 50], [94, 58], [86, 70], [60, 71])],
      },
    ],
  }),

  drill('technique', 'rzut-pilka-palantowa', {
    numbers: { age: [8, 14], minutes: [12, 18], players: [2, 14], levels: 'bi', intensity: 3 },
    tags: 'rzut rzuty pilka-palantowa technika dzieci',
    title: ['Rzut piłką palantową', 'Ball throw for distance'],
    summary: [
      'Rzut znad barku, najpierw z miejsca, a potem z trzech kroków, uczy brać siłę z nóg i bioder, tak jak później w rzucie oszczepem.',
      'An overarm throw, first standing and then from three steps, teaches children to draw power from the legs and hips, as they later will with a javelin.',
    ],
    setup: [
      'Zaznacz linię rzutów, a przed nią pole o długości co najmniej 50 m, z parami pachołków na 10., 20. i 30. metrze. Pary stają wzdłuż linii co 3 m: A ma 3 piłki i rzuca, B czeka 5 m za nim. Opis dotyczy praworęcznych; leworęczni ćwiczą odwrotnie.',
      'Mark a throwing line and a sector at least 50 m long, with pairs of cones at 10, 20 and 30 m. Pairs stand 3 m apart along the line: A has 3 balls and throws, and B waits 5 m behind. The steps are for right-handers; left-handers reverse them.',
    ],
    steps: [
      [
        'Chwyć piłkę palcami i stań lewym bokiem do pola. Prawą rękę wyciągnij daleko w tył, lewą wskaż niebo nad pachołkami.',
        'Hold the ball in your fingers and stand with your left side to the sector. Stretch the right arm well back and point the left at the sky above the cones.',
      ],
      [
        'Obróć prawe biodro do przodu, przeprowadź łokieć nad barkiem i wyrzuć piłkę jak z bata. Oddaj 3 rzuty lekko i 3 mocniej.',
        'Turn the right hip to the front, bring the elbow through above the shoulder and whip the ball away. Make 3 easy throws and 3 harder ones.',
      ],
      [
        'Cofnij się o 4 m i dodaj kroki: lewa, prawa skrzyżnie, lewa i rzut. Zatrzymaj się przed linią. Rzuć tak 6 razy, w dwóch kolejkach.',
        'Move back 4 m and add the steps: left, right across, left and throw. Stop behind the line. Throw like this 6 times, in two turns.',
      ],
      [
        'Po każdych 3 rzutach A idą na sygnał po swoje piłki i sprawdzają, za którymi pachołkami upadła najdalsza. Potem rzucają B.',
        'After every 3 throws the As fetch their balls on the signal and see which cones the longest got past. Then the Bs throw.',
      ],
    ],
    coaching: [
      [
        'Kolejność to noga, biodro, bark, ręka. Jeśli zaczyna ręka, wróć do rzutów z miejsca.',
        'The order is leg, hip, shoulder, arm. If the arm goes first, return to standing throws.',
      ],
      [
        'Lewa noga przy wyrzucie jest mocna jak słupek, a ciało przechodzi nad nią.',
        'At release the left leg is as firm as a post and the body goes over it.',
      ],
      [
        'Dziecku, które rzuca w ziemię, wskaż wysoki cel, choćby czubek dalekiego drzewa.',
        'Give a child who throws into the ground a high target, such as the top of a distant tree.',
      ],
    ],
    easier: [['Rzucaj piłką tenisową, tylko z miejsca.', 'Use a tennis ball and throw only from standing.']],
    harder: [
      ['Poprzedź trzy kroki pięcioma metrami truchtu.', 'Lead into the three steps with five metres of jogging.'],
      ['Licz tylko rzuty, które upadną w pasie szerokim na 5 m.', 'Count only throws that land in a strip 5 m wide.'],
    ],
    mistakes: [
      ['Łokieć poniżej barku i pchanie piłki.', 'The elbow below the shoulder, pushing the ball.'],
      ['Z przodu noga po tej samej stronie co ręka rzucająca.', 'The foot on the throwing side in front.'],
    ],
    safety: [
      [
        'Wszyscy rzucają w jedną stronę i tylko w puste pole. Piłki się przynosi, nie odrzuca.',
        'Everyone throws the same way and only into an empty sector. Balls are carried back, never thrown.',
      ],
      [
        'Najpierw rozgrzej barki. Ból łokcia lub barku kończy rzucanie.',
        'Warm the shoulders up first. Pain in the elbow or shoulder ends the throwing.',
      ],
    ],
    equipment: [counted(throwingBalls, ['3 na parę', '3 per pair']), counted(gear.cones, 6), measuringTape],
    diagram: [
      rectZone(30, 28, 66, 44, 'orange'),
      rectZone(28, 28, 2, 44, 'white'),
      [36, 50, 64].map((y) => [playerAt(20, y, 'A', 'A'), itemAt('ball', 15, y), playerAt(6, y, 'A', 'B')]),
      conesAt(...rowPoints([46, 62, 78], [28, 72])),
      textAt(46, 80, '10 m'),
      textAt(78, 80, '30 m'),
      [36, 50, 64].map((y) => pointArrow('throw', [31, y], [72, y])),
    ],
  }),

  drill('tactics', 'rowne-tempo-na-okrazeniu', {
    numbers: { age: [12, 99], minutes: [20, 30], players: [1, 12], levels: 'ia', intensity: 4 },
    tags: 'tempo splity bieznia wytrzymalosc taktyka',
    surface: 'track',
    title: ['Równe tempo na okrążeniu', 'Even pace for a lap'],
    summary: [
      'Okrążenia biegane na zapowiedziany czas, z kontrolą co 100 m, wyrabiają czucie tempa i oduczają zbyt szybkiego początku.',
      'Laps run to a declared time, checked every 100 m, build a sense of pace and cure the habit of starting too fast.',
    ],
    setup: [
      'Przy wewnętrznej krawędzi bieżni 400 m postaw żółte pachołki na 100., 200. i 300. metrze (1–3). Dobierz trójki o podobnych możliwościach. Startują z linii mety, za prowadzącym (S), przeciwnie do ruchu wskazówek zegara.',
      'On the inner edge of a 400 m track put yellow cones at 100, 200 and 300 m (1–3). Form threes of similar ability. They start at the finish line behind a leader (S) and run anticlockwise.',
    ],
    steps: [
      [
        'Wybierz tempo, w którym dasz radę przebiec 2 km, i policz międzyczasy. Okrążenie w 2 min to 30 s na każde 100 m.',
        'Choose a pace you could hold for 2 km and work out the splits. A 2 min lap means 30 s for each 100 m.',
      ],
      [
        'Pobiegnij pierwsze okrążenie, sprawdzając czas przy każdym pachołku i łagodnie poprawiając tempo.',
        'Run the first lap checking the time at every cone and adjusting the pace gently.',
      ],
      [
        'Odpocznij 2 min w marszu i zmień prowadzącego. W drugim okrążeniu sprawdź czas tylko na 200. metrze.',
        'Walk for 2 min and change the leader. On the second lap check the time only at 200 m.',
      ],
      [
        'Przebiegnij jeszcze 2–3 okrążenia bez zegarka, z taką samą przerwą. Zgadnij swój czas, zanim go usłyszysz; wygrywa najmniejsza różnica wobec planu.',
        'Run 2–3 more laps with no watch and the same recovery. Guess your time before you hear it; the smallest gap from the plan wins.',
      ],
    ],
    coaching: [
      [
        'Najwięcej mówi pierwsza setka. Dwie sekundy za szybko to taki sam błąd jak dwie za wolno.',
        'The first 100 m tells you most. Two seconds fast is as much an error as two seconds slow.',
      ],
      [
        'Niech biegacz zapamięta, na ile kroków wypada oddech przy dobrym tempie.',
        'Have runners notice how many steps they take to a breath at the right pace.',
      ],
      [
        'Uprzedź, że równe tempo z każdym okrążeniem wydaje się trochę cięższe.',
        'Warn them that the same pace feels a little harder with every lap.',
      ],
    ],
    easier: [
      [
        'Biegaj po 200 m, a trener gwiżdże, gdy należy mijać pachołek.',
        'Run 200 m at a time, with the coach whistling when you should be passing the cone.',
      ],
    ],
    harder: [
      [
        'Pobiegnij dwa okrążenia bez przerwy, drugie dokładnie o 2 s szybciej.',
        'Run two laps without a break, the second exactly 2 s faster.',
      ],
    ],
    mistakes: [
      ['Nadrabianie straty jednym zrywem.', 'Making up lost time in a single surge.'],
      ['Finisz, który psuje dobrze wymierzone okrążenie.', 'A sprint finish that spoils a well-judged lap.'],
    ],
    safety: [
      [
        'Wyprzedzaj od zewnątrz, a po biegu od razu zejdź z pierwszego toru, patrząc, czy nikt nie nadbiega.',
        'Overtake on the outside, and leave lane one as soon as you finish, checking that nobody is coming.',
      ],
    ],
    equipment: [gear.stopwatch, counted(gear.cones, 3), resultSheet],
    diagram: [
      playerAt(72, 95, 'A', 'S'),
      playersAt('A', [67, 95], [62, 95]),
      coneAt(83, 12, 'yellow'),
      coneAt(25.5, 11, 'yellow'),
      coneAt(17, 88, 'yellow'),
      numbersAt([80, 21], [27, 21], [20, 79]),
      textAt(50, 50, '30 s / 100 m'),
      firstHalfLap,
      pointArrow('run', ...intoLeftBend, [15, 90]),
    ],
  }),

  drill('tactics', 'pozycja-i-finisz-na-800-m', {
    numbers: { age: [13, 99], minutes: [20, 30], players: [4, 8], levels: 'ia', intensity: 5 },
    tags: '800-m bieg-sredni pozycja finisz taktyka',
    surface: 'track',
    title: ['Pozycja i finisz w biegu na 800 m', 'Position and kick in the 800 m'],
    summary: [
      'Bieg w zwartej grupie z otwartą końcówką uczy, gdzie się ustawić, jak nie dać się zamknąć przy krawężniku i kiedy zaatakować.',
      'A run in a tight pack with an open finish teaches where to sit, how to avoid being boxed in at the kerb and when to attack.',
    ],
    setup: [
      'Czwórki o zbliżonych wynikach stają przed linią mety, w narzutkach dwóch kolorów, żeby łatwiej było śledzić pozycje. Czerwony pachołek w połowie ostatniego łuku, około 140 m przed metą, otwiera finisz.',
      'Fours with similar times line up at the finish, in bibs of two colours so that positions are easy to follow. A red cone halfway round the last bend, about 140 m from home, opens the kick.',
    ],
    steps: [
      [
        'Rozdaj role: 1 prowadzi, 2 biegnie przy jego zewnętrznym barku, 3 przy krawężniku za nimi, a 4 zamyka grupę.',
        'Hand out the roles: 1 leads, 2 runs on the leader’s outside shoulder, 3 sits on the kerb behind them and 4 brings up the rear.',
      ],
      [
        'Przebiegnijcie pierwsze okrążenie razem, na 70% możliwości. Na przeciwległej prostej drugiego każdy szuka miejsca do ataku, a 4 wychodzi na zewnątrz.',
        'Run the first lap together at 70% effort. On the back straight of the second everyone looks for a place to attack from, and 4 moves wide.',
      ],
      [
        'Od czerwonego pachołka ścigajcie się. Wybierz jedną chwilę na atak i nie zwalniaj, dopóki nie miniesz mety.',
        'From the red cone it is a race. Pick one moment to attack and do not ease off until you are past the line.',
      ],
      [
        'Odpocznijcie 8 min w marszu i truchcie, omawiając, kto miał wolną drogę. Pobiegnijcie drugi raz w odwrotnej kolejności.',
        'Walk and jog for 8 min, talking over who had a clear run. Race once more in the reverse order.',
      ],
    ],
    coaching: [
      [
        'Pozycję poprawia się na prostej: cały łuk po drugim torze to ponad 3 m więcej.',
        'Improve position on the straight: a whole bend in lane two is over 3 m further.',
      ],
      [
        'Zamknięty biegacz czeka na lukę albo cofa się o krok i wychodzi bokiem.',
        'A boxed-in runner waits for a gap, or drops back a step and goes round.',
      ],
      [
        'Na ostatnich 50 m wołaj o szybkie ręce; zmęczeni próbują wydłużać krok.',
        'Over the last 50 m call for quick arms; tired runners try to lengthen the stride.',
      ],
    ],
    easier: [
      [
        'Biegnijcie tylko drugie okrążenie, czyli 400 m z tym samym finiszem.',
        'Run only the second lap: 400 m with the same finish.',
      ],
    ],
    harder: [
      [
        'Powiedz po cichu jednej osobie, by zaatakowała już 250 m przed metą.',
        'Quietly tell one runner to attack with 250 m to go.',
      ],
      [
        'Niech kolory narzutek biegną jako zespoły: wygrywa niższa suma miejsc.',
        'Let the bib colours race as teams: the lower total of places wins.',
      ],
    ],
    mistakes: [
      ['Kilka krótkich zrywów zamiast jednego ataku.', 'Several short surges instead of one attack.'],
      ['Oglądanie się na ostatniej prostej.', 'Looking round in the home straight.'],
    ],
    safety: [
      [
        'Biegamy bez kolców i bez łokci. Do krawężnika wolno zejść dopiero z przewagą dwóch kroków.',
        'No spikes and no elbows. Cut in to the kerb only when two strides clear.',
      ],
      [
        'Najwyżej dwa biegi, po pełnej rozgrzewce, nie w upale i nie tuż po infekcji.',
        'Two races at most, after a full warm-up, not in the heat and not just after an infection.',
      ],
    ],
    equipment: [gear.stopwatch, counted(gear.cones, 1), gear.bibsInTwoColours],
    diagram: [
      racersAt([72, 95], [67, 95], [62, 95], [57, 95]),
      coneAt(5.5, 50, 'red'),
      textAt(50, 50, '800 m'),
      firstHalfLap,
    ],
    frames: [
      {
        caption: [
          'Na przeciwległej prostej biegacz 4 wychodzi na zewnątrz, żeby mieć wolną drogę.',
          'On the back straight runner 4 moves wide to have a clear run.',
        ],
        elements: [
          racersAt([40, 10], [44.5, 8.5], [49, 10], [60, 10]),
          firstHalfLap,
          pointArrow('move', [59, 7], [55, 1.5], [45, 1]),
        ],
      },
      {
        caption: [
          'Od czerwonego pachołka zaczyna się finisz, który trwa aż za linię mety.',
          'The kick starts at the red cone and lasts through the finish line.',
        ],
        elements: [
          racersAt([3, 43], [4, 35], [9.5, 22], [6, 27.5]),
          coneAt(5.5, 50, 'red'),
          pointArrow('run', [2.5, 50], [2.5, 60], ...trackLeftBend.slice(-1), ...homeStraight),
        ],
      },
    ],
  }),

  drill('tactics', 'ustawienie-sztafety-4x100', {
    numbers: { age: [12, 99], minutes: [18, 25], players: [4, 12], levels: 'ia', intensity: 4 },
    tags: 'sztafeta kolejnosc zmiany znaczniki druzyna',
    title: ['Ustawienie sztafety 4×100 m', 'Choosing a 4×100 m relay order'],
    summary: [
      'Zespół próbuje dwóch kolejności na skróconym dystansie i sprawdza ze stoperem, kto najlepiej startuje, kto zmienia, a kto kończy.',
      'A team tries two orders over a shortened distance and lets the stopwatch show who starts best, who exchanges best and who should finish.',
    ],
    setup: [
      'Na prostej 160 m lub dużej pętli wyznacz cztery odcinki po 40 m i trzy strefy zmian po 20 m. Przed każdą strefą stoi żółty znacznik. Biegacz 1 jest na starcie, a 2, 3 i 4 na początkach stref.',
      'On a 160 m straight or a large loop mark four 40 m legs and three 20 m changeover zones. A yellow check mark stands before each zone. Runner 1 is at the start and 2, 3 and 4 at the beginnings of the zones.',
    ],
    steps: [
      [
        'Ustalcie kolejność: na pierwszą zmianę dobry startowiec, na drugą i trzecią ci, którzy pewnie odbierają i podają, na czwartą ktoś, kto lubi walkę na finiszu.',
        'Agree an order: a good starter first, those who both take and give the baton surely on legs two and three, and someone who enjoys a close finish last.',
      ],
      [
        'Odmierzcie znaczniki, na początek 15 stóp, i sprawdźcie je w biegu na 80%. Biegacze 1 i 3 niosą pałeczkę w prawej ręce, 2 i 4 w lewej.',
        'Measure the check marks, 15 shoe lengths to begin with, and test them in a run at 80%. Runners 1 and 3 carry the baton in the right hand, 2 and 4 in the left.',
      ],
      [
        'Pobiegnijcie na czas. Zapiszcie wynik i to, która zmiana była za ciasna, a która za długa.',
        'Run against the clock. Note the time, and which exchange was cramped and which was stretched.',
      ],
      [
        'W czasie 5 min przerwy zamieńcie dwie osoby i poprawcie znaczniki. Pobiegnijcie znowu i wybierzcie ustawienie na zawody.',
        'During a 5 min rest swap two runners and reset the marks. Run again and choose the order for the competition.',
      ],
    ],
    coaching: [
      [
        'Patrz na pałeczkę, nie na biegaczy: szukasz miejsca, w którym zwalnia.',
        'Watch the baton rather than the runners: you are looking for where it slows down.',
      ],
      [
        'Znacznik należy do pary. Po każdej zamianie trzeba go odmierzyć od nowa.',
        'A check mark belongs to a pair. It has to be measured again after every swap.',
      ],
      [
        'Przypomnij, że na stadionie 1 i 3 biegną po łuku; kto to lubi, ma tam pierwszeństwo.',
        'Remind them that on a track 1 and 3 run the bends; those who like a bend get first call there.',
      ],
    ],
    easier: [
      [
        'Porównajcie ustawienia na 75% szybkości, licząc tylko płynne zmiany.',
        'Compare the orders at 75% speed, counting only smooth exchanges.',
      ],
    ],
    harder: [
      [
        'Przenieście wybrane ustawienie na pełne okrążenie ze strefami po 30 m.',
        'Take the chosen order onto a full lap with 30 m zones.',
      ],
      [
        'Pobiegnijcie obok drugiego zespołu, by nauczyć się słyszeć własne hasło.',
        'Run alongside another team to learn to pick out your own call.',
      ],
    ],
    mistakes: [
      ['Układanie składu wyłącznie według rekordów na 100 m.', 'Picking the order from 100 m bests alone.'],
      ['Przekładanie pałeczki z ręki do ręki w biegu.', 'Switching the baton from hand to hand on the run.'],
    ],
    safety: [
      [
        'Każdy zespół ma własny tor, a kto oddał pałeczkę, zostaje w nim, aż przebiegną wszyscy.',
        'Each team has its own lane, and those who have handed over stay in it until everyone has gone by.',
      ],
      [
        'Czekający na zmianę są ubrani i w ruchu, żeby nie ruszać sprintem na wystygłych nogach.',
        'Runners waiting for their leg keep their layers on and keep moving, so as not to sprint on cold legs.',
      ],
    ],
    equipment: [
      counted(batons, ['1 na zespół', '1 per team']),
      counted(gear.cones, ['9 na zespół', '9 per team']),
      gear.stopwatch,
      resultSheet,
    ],
    diagram: [
      [22, 45, 68].map((x) => [rectZone(x, 33, 13, 34, 'red'), coneAt(x - 3, 29, 'yellow')]),
      numberedPlayersAt('A', [5, 42], [24, 58], [47, 42], [70, 58]),
      pointArrow('run', [8, 42], [30, 42]),
      pointArrow('run', [27, 58], [53, 58]),
      pointArrow('run', [50, 42], [76, 42]),
      pointArrow('run', [73, 58], [96, 58]),
      pointArrow('pass', [30, 44], [33, 56]),
      pointArrow('pass', [53, 56], [56, 44]),
      pointArrow('pass', [76, 44], [79, 56]),
      textAt(51, 77, '4×40 m'),
    ],
  }),

  drill('tactics', 'trzy-kroki-miedzy-plotkami', {
    numbers: { age: [10, 99], minutes: [15, 22], players: [2, 10], levels: 'bia', intensity: 4 },
    tags: 'plotki rytm przeszkody sprint prosta',
    title: ['Trzy kroki między płotkami', 'Three strides between hurdles'],
    summary: [
      'Bieg przez pięć niskich płotków w rytmie trzykrokowym pozwala atakować każdy tą samą nogą i nie zwalniać przed przeszkodą.',
      'Running five low hurdles in a three-stride rhythm lets an athlete attack each with the same leg and not slow down before it.',
    ],
    setup: [
      'Ustaw 5 płotków wysokich na 30–50 cm: pierwszy 10 m od pomarańczowego pachołka, następne co 6 m (dla dorosłych co 7 m). Czerwony pachołek to meta. Biegnie jedna osoba (S), kolejna czeka.',
      'Set 5 hurdles 30–50 cm high: the first 10 m from the orange cone and the rest 6 m apart (7 m for adults). The red cone is the finish. One athlete (S) runs while the next waits.',
    ],
    steps: [
      [
        'Przebiegnij 2 razy obok płotków, nad płaskimi znacznikami, licząc głośno: „hop, raz, dwa, trzy”.',
        'Run twice beside the hurdles, over flat markers, counting aloud: “over, one, two, three”.',
      ],
      [
        'Przećwicz dobieg do pierwszego płotka. Jeśli wypada na niewygodną nogę, zamień stopy na starcie.',
        'Practise the approach to the first hurdle. If it comes up on the awkward leg, swap your feet at the start.',
      ],
      [
        'Pokonaj 3 płotki na 80% szybkości. Po lądowaniu zrób trzy kroki (1–3) i z trzeciego odbij się do następnego.',
        'Run 3 hurdles at 80% of top speed. After landing take three strides (1–3) and take off from the third for the next one.',
      ],
      [
        'Przebiegnij 4 razy cały tor, aż za czerwony pachołek. Między biegami odpocznij 2 min.',
        'Run the whole flight 4 times, right past the red cone. Rest for 2 min between runs.',
      ],
    ],
    coaching: [
      [
        'Dopasuj rozstaw do biegacza: jeśli sadzi susy, przysuń płotki, jeśli drobi, rozsuń.',
        'Fit the spacing to the runner: if they bound, bring the hurdles in; if they chop, move them out.',
      ],
      [
        'Odbicie jest daleko przed płotkiem, lądowanie blisko za nim, a atak prowadzi kolano.',
        'Take-off is well before the hurdle and landing close behind it, with the knee leading the attack.',
      ],
      [
        'O rytmie decyduje pierwszy krok po lądowaniu; ma być biegowy, nie ratunkowy.',
        'The first stride after landing decides the rhythm; it should be a running step, not a recovery.',
      ],
    ],
    easier: [['Użyj płotków 20 cm ustawionych co 5 m.', 'Use 20 cm hurdles set 5 m apart.']],
    harder: [
      [
        'Podnieś płotki do 60 cm i prowadź drugą nogę bokiem.',
        'Raise the hurdles to 60 cm and bring the trail leg round the side.',
      ],
      [
        'Zwiększ rozstaw o 1,5 m i biegnij na cztery kroki, zmieniając nogę atakującą.',
        'Add 1.5 m to the spacing and run four strides, alternating the lead leg.',
      ],
    ],
    mistakes: [
      ['Wysoki skok nad płotkiem zamiast długiego kroku.', 'Jumping high over the hurdle instead of striding it.'],
      ['Hamowanie i dokładanie kroczku tuż przed odbiciem.', 'Braking and adding a little step just before take-off.'],
    ],
    safety: [
      [
        'Biegaj tylko w tę stronę, w którą płotek się przewraca; wracaj obok toru.',
        'Run only in the direction in which the hurdles topple, and return beside the lane.',
      ],
      [
        'Nie ćwicz na mokrej trawie. Startuj, gdy wszystkie płotki stoją, a tor jest pusty.',
        'Do not hurdle on wet grass. Start only when every hurdle is up and the lane is empty.',
      ],
    ],
    equipment: [counted(lowHurdles, 5), counted(gear.markers, 5), counted(gear.cones, 2), measuringTape],
    diagram: [
      playerAt(6, 50, 'A', 'S'),
      playerAt(5, 60),
      coneAt(9, 42),
      hurdlesAt([28, 42, 56, 70, 84], 50),
      coneAt(95, 42, 'red'),
      numbersAt([44.5, 40], [49, 40], [53.5, 40]),
      textAt(18, 61, '10 m'),
      textAt(35, 61, '6 m'),
      pointArrow('run', [9, 50], [26, 50]),
      [30, 44, 58, 72, 86].map((x) => pointArrow('run', [x, 50], [x + 10, 50])),
    ],
  }),

  drill('conditioning', 'podbiegi-6x40-m', {
    numbers: { age: [12, 99], minutes: [15, 20], players: [1, 12], levels: 'ia', intensity: 5 },
    tags: 'podbiegi sila-biegowa moc sprint kondycja',
    title: ['Krótkie podbiegi 6×40 m', 'Short hill sprints, 6×40 m'],
    summary: [
      'Szybkie biegi pod łagodną górę, przedzielone pełnym odpoczynkiem, wzmacniają odbicie i same wymuszają wysoką pracę kolan.',
      'Fast runs up a gentle hill, with full recovery in between, strengthen the push-off and bring the knees up without being told.',
    ],
    setup: [
      'Znajdź równe zbocze o nachyleniu 5–8%. Pomarańczowy pachołek postaw na dole, żółty po 20 m, czerwony po 40 m. Biegacze ruszają pojedynczo, od pierwszego (S), co 10 s.',
      'Find an even slope of 5–8%. Put an orange cone at the bottom, a yellow one after 20 m and a red one after 40 m. Runners go one at a time, from the first (S), every 10 s.',
    ],
    steps: [
      [
        'Wbiegnij raz na 60% i raz na 75% szybkości, żeby poznać podłoże.',
        'Run up once at 60% and once at 75% of top speed to get to know the ground.',
      ],
      [
        'Rusz z wykroku i do żółtego pachołka rozpędź się do 90–95%, krótkim, mocnym krokiem.',
        'Start from a split stance and reach 90–95% by the yellow cone, with short, powerful strides.',
      ],
      [
        'Utrzymaj rytm do czerwonego pachołka, pracując łokciami mocno w tył.',
        'Hold the rhythm to the red cone, driving the elbows hard backwards.',
      ],
      [
        'Zejdź marszem bokiem trasy i odpocznij, razem 2 min. Wykonaj 6 podbiegów, a na koniec przejdź się po płaskim.',
        'Walk down beside the course and rest, 2 min in all. Do 6 sprints and finish with a walk on the flat.',
      ],
    ],
    coaching: [
      [
        'Pochylenie idzie od kostek, całym ciałem; wzrok pada kilka metrów w górę zbocza.',
        'The lean comes from the ankles through the whole body, with the eyes a few metres up the slope.',
      ],
      [
        'Stań przy żółtym pachołku i sprawdź, czy noga odbijająca prostuje się do końca.',
        'Stand by the yellow cone and check that the driving leg straightens fully.',
      ],
      [
        'Gdy podbieg trwa o sekundę dłużej niż najlepszy, seria tego biegacza jest skończona.',
        'When a sprint takes a second longer than their best, that runner’s set is over.',
      ],
    ],
    easier: [
      [
        'Zrób 4 podbiegi tylko do żółtego pachołka; od tego zaczynają najmłodsi.',
        'Do 4 sprints to the yellow cone only; the youngest start with this.',
      ],
    ],
    harder: [
      ['Dołóż dwa podbiegi, nie skracając przerw.', 'Add two sprints without shortening the rests.'],
      ['W dwóch powtórzeniach pokonaj pierwsze 20 m wieloskokiem.', 'Bound the first 20 m in two of the repetitions.'],
    ],
    mistakes: [
      ['Zginanie się w pasie, z głową w dół.', 'Folding at the waist with the head down.'],
      ['Zbieganie na start, by szybciej zacząć następny podbieg.', 'Running back down to start the next one sooner.'],
    ],
    safety: [
      [
        'Trasa musi być sucha, bez dziur i z dala od ruchu aut i rowerów.',
        'The course must be dry, free of holes and away from cars and bicycles.',
      ],
      [
        'Zacznij po 10 min rozgrzewki. Przerwij przy bólu łydki lub ścięgna Achillesa i przy zawrotach głowy.',
        'Begin after a 10 min warm-up. Stop at any calf or Achilles pain or dizziness.',
      ],
    ],
    equipment: [counted(gear.cones, 3), watch, drinkingWater],
    diagram: [
      playerAt(16, 70, 'A', 'S'),
      playersAt('A', [11, 74], [6, 78]),
      coneAt(17, 61),
      coneAt(50, 42, 'yellow'),
      coneAt(83, 23, 'red'),
      pointArrow('run', [19, 68], [85, 30]),
      pointArrow('move', [88, 42], [20, 82]),
      textAt(34, 36, '6×40 m'),
      textAt(70, 68, '5–8%'),
    ],
  }),

  drill('conditioning', 'skoki-obunoz-przez-plotki', {
    numbers: { age: [10, 99], minutes: [10, 15], players: [1, 12], levels: 'ia', intensity: 4 },
    tags: 'plyometria plotki skoki odbicie moc',
    title: ['Skoki obunóż przez płotki', 'Two-footed hurdle hops'],
    summary: [
      'Krótkie serie skoków przez cztery niskie płotki uczą szybkiego, sprężystego odbicia, potrzebnego i sprinterom, i skoczkom.',
      'Short sets of hops over four low hurdles teach the quick, springy rebound that sprinters and jumpers both need.',
    ],
    setup: [
      'Na trawie lub tartanie ustaw 4 płotki co 1 m: dla dzieci wysokie na 15–20 cm, dla starszych na 30 cm. Ćwiczący stają w rzędzie przed pierwszym, trener z boku.',
      'On grass or a track set 4 hurdles 1 m apart: 15–20 cm high for children and 30 cm for older athletes. Athletes line up in front of the first, with the coach to the side.',
    ],
    steps: [
      [
        'Rozgrzej stopy: wykonaj 2×10 niskich podskoków w miejscu, prawie bez zginania kolan.',
        'Warm up the feet with 2×10 low bounces on the spot, hardly bending the knees.',
      ],
      [
        'Przeskocz płotki 1–4 pojedynczo, zatrzymując każde lądowanie na 2 s. Zrób 2 przejścia.',
        'Jump hurdles 1–4 one at a time, holding each landing for 2 s. Go through twice.',
      ],
      [
        'Połącz skoki: odbijaj się od razu po lądowaniu, z zamachem ramion, a zatrzymaj dopiero za czwartym płotkiem.',
        'Link the hops: rebound straight from each landing with a swing of the arms, and stop only after the fourth hurdle.',
      ],
      [
        'Wykonaj 2 serie po 3 przejścia. Między przejściami odpocznij 45 s, między seriami 2 min.',
        'Do 2 sets of 3 runs. Rest for 45 s between runs and 2 min between sets.',
      ],
    ],
    coaching: [
      [
        'Powiedz, że ziemia parzy. Długi przysiad między płotkami oznacza, że są za wysokie.',
        'Tell them the ground is hot. A long squat between hurdles means they are too high.',
      ],
      [
        'Raz stań na wprost: kolana mają zostawać nad stopami, a stopy lądować równocześnie.',
        'Watch one run from the front: knees should stay over the feet and both feet land together.',
      ],
      [
        'Nad płotkiem kolana idą w górę przed tułów, a klatka zostaje wysoko.',
        'Over the hurdle the knees come up in front and the chest stays high.',
      ],
    ],
    easier: [
      [
        'Między płotkami zrób jeden mały podskok na poprawienie równowagi.',
        'Put in one small bounce between hurdles to regain balance.',
      ],
    ],
    harder: [
      ['Za ostatnim płotkiem rusz od razu w 10 m sprintu.', 'Go straight into a 10 m sprint after the last hurdle.'],
      ['Przeskakuj płotki bokiem, po jednym przejściu na stronę.', 'Hop the hurdles sideways, one run on each side.'],
    ],
    mistakes: [
      ['Ciężkie lądowanie na piętach.', 'Landing heavily on the heels.'],
      ['Przerzucanie stóp bokiem, obok płotka.', 'Swinging the feet round the side of the hurdle.'],
    ],
    safety: [
      [
        'Używaj lekkich płotków, które ustępują pod stopą, nigdy ławek ani sztywnych barierek.',
        'Use light hurdles that give way under a foot, never benches or rigid bars.',
      ],
      [
        'Nie dokładaj serii ponad plan. Z bolącym kolanem, piszczelą lub piętą się nie skacze.',
        'Add no sets beyond the plan. Nobody jumps with a sore knee, shin or heel.',
      ],
    ],
    equipment: [counted(lowHurdles, 4), measuringTape],
    diagram: [
      playersAt('A', [24, 50], [16, 50]),
      hurdlesAt([36, 48, 60, 72], 50),
      numbersAt([36, 37], [48, 37], [60, 37], [72, 37]),
      playerAt(58, 74, 'coach', 'T'),
      textAt(42, 61, '1 m'),
      pointArrow('jump', [28, 50], [82, 50]),
    ],
  }),

  drill('conditioning', 'obwod-silowy-biegacza', {
    numbers: { age: [10, 99], minutes: [15, 25], players: [6, 24], levels: 'bia', intensity: 4 },
    tags: 'obwod sila masa-ciala stabilizacja dom',
    familySafe: true,
    surface: 'stations',
    title: ['Obwód siłowy biegacza', 'A runner’s strength circuit'],
    summary: [
      'Sześć prostych ćwiczeń z masą własnego ciała wzmacnia nogi, biodra i tułów, dzięki czemu sylwetka nie sypie się pod koniec biegu.',
      'Six simple bodyweight exercises strengthen the legs, hips and trunk, so that posture holds together late in a run.',
    ],
    setup: [
      'Rozłóż maty w kręgu, w sześciu miejscach co 4 m, i ponumeruj stacje. Na każdej ćwiczą 1–4 osoby. W domu wystarczy jedna mata i te same ćwiczenia po kolei.',
      'Lay mats in a ring at six places 4 m apart and number the stations. Each takes 1–4 people. At home one mat and the same exercises in order will do.',
    ],
    steps: [
      [
        'Pokaż wszystkie ćwiczenia. Pracujcie po 30 s, a w 30 s przerwy przechodźcie na stację z następnym numerem.',
        'Show all the exercises. Work for 30 s and use the 30 s rest to walk to the next number.',
      ],
      [
        'Na stacji 1 rób przysiady z piętami na ziemi. Na stacji 2 trzymaj podpór przodem na przedramionach.',
        'At station 1 do squats with the heels down. At station 2 hold a front plank on the forearms.',
      ],
      [
        'Na stacji 3 rób wykroki w tył, na zmianę nogami. Na stacji 4 leż na plecach z ugiętymi kolanami i unoś biodra.',
        'At station 3 do reverse lunges, alternating legs. At station 4 lie on your back with knees bent and lift the hips.',
      ],
      [
        'Na stacji 5 wspinaj się na palce i powoli opuszczaj. Na stacji 6 trzymaj podpór bokiem, po 15 s na stronę.',
        'At station 5 rise onto the toes and lower slowly. At station 6 hold a side plank, 15 s on each side.',
      ],
      [
        'Po pełnym obwodzie odpocznij 2 min i napij się. Wykonaj 2–3 obwody.',
        'After a full circuit rest for 2 min and have a drink. Do 2–3 circuits.',
      ],
    ],
    coaching: [
      [
        'Nie licz powtórzeń, tylko tempo: dwie sekundy w dół, jedna w górę.',
        'Count the tempo rather than the repetitions: two seconds down, one up.',
      ],
      [
        'W wykroku przednie kolano patrzy tam, gdzie palce stopy, a miednica jest pozioma.',
        'In the lunge the front knee points the same way as the toes and the pelvis stays level.',
      ],
      [
        'Kto w podporze potrafi powiedzieć zdanie, ten oddycha prawidłowo.',
        'Anyone who can say a sentence in the plank is breathing properly.',
      ],
    ],
    easier: [['Pracuj po 20 s, a podpory wykonuj na kolanach.', 'Work for 20 s and do the planks from the knees.']],
    harder: [
      ['Unoszenie bioder i wspięcia wykonuj na jednej nodze.', 'Do the hip lifts and calf raises on one leg.'],
      ['Wydłuż pracę do 40 s, a przerwę skróć do 20 s.', 'Lengthen the work to 40 s and cut the rest to 20 s.'],
    ],
    mistakes: [
      ['Biodra opadające w podporze.', 'Hips sagging in the plank.'],
      [
        'Wyginanie lędźwi zamiast napinania pośladków przy unoszeniu bioder.',
        'Arching the lower back instead of squeezing the buttocks in the hip lift.',
      ],
    ],
    safety: [
      [
        'Dzieci ćwiczą bez dodatkowego obciążenia. Mięśnie mogą piec, ale ból stawu lub pleców kończy ćwiczenie.',
        'Children use no added weight. Muscles may burn, but pain in a joint or the back ends the exercise.',
      ],
      [
        'Mata nie może się ślizgać; w domu odsuń ją od kantów mebli.',
        'The mat must not slide; at home move it away from the corners of furniture.',
      ],
    ],
    equipment: [
      onePerPerson(exerciseMats),
      ['kartki z numerami stacji (6)', 'station number cards (6)'],
      ['minutnik', 'timer'],
    ],
    diagram: [
      itemsAt('mat', [33, 24], [67, 24], [84, 50], [67, 76], [33, 76], [16, 50]),
      numbersAt([33, 14], [67, 14], [93, 50], [67, 86], [33, 86], [7, 50]),
      pointArrow('move', [41, 24], [59, 24]),
      pointArrow('move', [72, 31], [80, 43]),
      pointArrow('move', [80, 57], [72, 69]),
      pointArrow('move', [59, 76], [41, 76]),
      pointArrow('move', [28, 69], [20, 57]),
    ],
  }),

  drill('conditioning', 'bieg-ciagly-w-tempie-rozmowy', {
    numbers: { age: [8, 99], minutes: [15, 25], players: [1, 24], levels: 'bia', intensity: 3 },
    tags: 'bieg-ciagly baza-tlenowa test-rozmowy wytrzymalosc dom',
    familySafe: true,
    surface: 'track',
    title: ['Bieg ciągły w tempie rozmowy', 'Continuous run at talking pace'],
    summary: [
      'Kilkanaście minut biegu tak spokojnego, że da się rozmawiać, buduje wytrzymałość i pokazuje, że bieganie nie musi kończyć się zadyszką.',
      'A quarter of an hour of running easy enough for a chat builds endurance and shows that a run need not end in gasping.',
    ],
    setup: [
      'Dobierz pary o podobnym tempie i rozstaw je na obu prostych, żeby nie było czołówki ani ogona. Wszyscy biegną przeciwnie do ruchu wskazówek zegara. Z rodzicem można biegać po pętli w parku.',
      'Pair up runners of similar pace and spread the pairs along both straights, so that there is no front or back of the field. Everyone runs anticlockwise. With a parent, a loop in the park will do.',
    ],
    steps: [
      [
        'Zacznij od 2 min żwawego marszu i przejdź w trucht wolniejszy, niż masz ochotę.',
        'Begin with 2 min of brisk walking, then break into a jog slower than you feel like.',
      ],
      [
        'Biegnij obok partnera przez 10–20 min; dzieci do 10 lat przez 10 min. Nie licz okrążeń.',
        'Run beside your partner for 10–20 min, or 10 min for children up to 10. Do not count laps.',
      ],
      [
        'Na każdej prostej powiedz partnerowi całe zdanie. Jeśli musisz je przerwać, by złapać oddech, zwolnijcie albo przejdźcie 50 m marszem.',
        'On every straight say a whole sentence to your partner. If you have to break it for air, slow down together or walk 50 m.',
      ],
      [
        'Zakończ 3 min marszu i zapamiętaj, ile minut udało się przebiec bez przerwy.',
        'Finish with 3 min of walking and remember how many minutes you ran without a break.',
      ],
    ],
    coaching: [
      [
        'Zadaj pytanie każdej mijającej cię parze. Odpowiedź jednym słowem znaczy, że biegną za szybko.',
        'Ask each passing pair a question. A one-word answer means they are going too fast.',
      ],
      [
        'Tempo nadaje wolniejszy z pary, a w rodzinie zawsze dziecko.',
        'The slower partner sets the pace, and in a family it is always the child.',
      ],
    ],
    easier: [['Przeplataj 2 min truchtu z 1 min marszu.', 'Alternate 2 min of jogging with 1 min of walking.']],
    harder: [
      [
        'Co tydzień dodawaj minutę lub dwie biegu, nie zmieniając tempa.',
        'Add a minute or two of running each week without changing the pace.',
      ],
      [
        'Co trzecią minutę przyspiesz na 15 s i wróć do rozmowy.',
        'Every third minute pick up the pace for 15 s, then return to the conversation.',
      ],
    ],
    mistakes: [
      ['Pierwsze okrążenie sprintem, następne marszem.', 'Sprinting the first lap and walking the next.'],
      ['Długi, głośny krok z lądowaniem daleko przed sobą.', 'A long, noisy stride that lands far out in front.'],
    ],
    safety: [
      [
        'W upale biegaj rano lub w cieniu i rób przerwy na picie; przy smogu odpuść.',
        'In hot weather run early or in the shade and stop for drinks; skip the run when there is smog.',
      ],
      [
        'Dziecko jest cały czas w zasięgu wzroku dorosłego. Kto ma astmę, zabiera inhalator.',
        'A child stays in an adult’s sight throughout. Anyone with asthma brings their inhaler.',
      ],
    ],
    equipment: [watch, drinkingWater],
    diagram: [
      numberedPlayersAt('A', [42, 95], [37.5, 95]),
      playerAt(60, 4.9, 'B', '3'),
      playerAt(64.5, 4.9, 'B', '4'),
      textAt(50, 50, '10–20 min'),
      pointArrow('run', ...toBackStraight),
      pointArrow('run', ...fromBackStraight),
    ],
  }),

  drill('game', 'trojboj-druzynowy-dla-dzieci', {
    numbers: { age: [6, 11], minutes: [20, 30], players: [8, 30], levels: 'b', intensity: 3 },
    tags: 'trojboj bieg-skok-rzut druzyna zawody dzieci',
    surface: 'stations',
    title: ['Drużynowy trójbój dla dzieci', 'Run, jump and throw for teams'],
    summary: [
      'Trzy drużyny biegają, skaczą i rzucają na wspólne konto, więc każde dziecko poznaje smak zawodów, a żadne nie zostaje ostatnie.',
      'Three teams run, jump and throw for a shared score, so every child gets a taste of competition and none comes last.',
    ],
    setup: [
      'Urządź trzy stacje: bieg między pachołkami na 15 m (1), matę do skoku z miejsca (2) i koło o średnicy 4 m, 6 m od miejsca rzutu (3). Podziel dzieci na trzy równe drużyny; na każdej stacji ktoś starszy liczy punkty.',
      'Set three stations: a 15 m sprint between cones (1), a mat for the standing jump (2) and a circle 4 m across, 6 m from the throwing spot (3). Make three equal teams; someone older keeps score at each station.',
    ],
    steps: [
      [
        'Na stacji 1 biegnijcie po kolei do pachołka i wracajcie bokiem, marszem. Następny rusza, gdy poprzednik minie metę; każdy bieg to punkt.',
        'At station 1 take turns sprinting to the cone and walk back along the side. The next child goes when the one ahead finishes; every run is a point.',
      ],
      [
        'Na stacji 2 skacz obunóż z miejsca na matę. Ustane lądowanie daje punkt, a dalsze niż 1 m – dwa.',
        'At station 2 do a two-footed standing jump onto the mat. A landing you can hold earns a point, or two if it is beyond 1 m.',
      ],
      [
        'Na stacji 3 rzuć woreczkiem znad głowy. Trafienie w koło to punkt; woreczki zbierajcie razem, gdy rzucą wszyscy.',
        'At station 3 throw a beanbag overarm. A hit in the circle is a point; collect the bags together once everyone has thrown.',
      ],
      [
        'Zmieniaj stacje co 6 min: minuta prób, 4 min liczenia punktów, minuta na przejście. Na koniec zsumuj wyniki i powiedz, w czym każda drużyna była najmocniejsza.',
        'Rotate every 6 min: a minute to practise, 4 min of scoring and a minute to move. At the end add up the scores and say what each team did best.',
      ],
    ],
    coaching: [
      [
        'Jedna wskazówka na stację wystarczy: „biegnij za pachołek”, „machnij rękami”, „łokieć wysoko”.',
        'One cue for each station is enough: “run past the cone”, “swing your arms”, “elbow high”.',
      ],
      [
        'Wymieszaj w drużynach starszych z młodszymi i pilnuj kolejki, by najlepsi nie startowali częściej.',
        'Mix older and younger children in the teams and keep the queue in order, so that the best do not get extra turns.',
      ],
    ],
    easier: [
      [
        'Sześciolatki rzucają z 4 m, a dwa punkty dostają za skok na 70 cm.',
        'Six-year-olds throw from 4 m and get two points for a 70 cm jump.',
      ],
    ],
    harder: [
      [
        'Startuj do biegu z siadu, a co drugi rzut oddaj słabszą ręką.',
        'Start the sprint from sitting and make every other throw with the weaker arm.',
      ],
    ],
    mistakes: [
      ['Odbicie z jednej nogi w skoku z miejsca.', 'Taking off from one foot in the standing jump.'],
      ['Ruszanie do biegu, zanim poprzednik skończy.', 'Setting off before the previous runner has finished.'],
    ],
    safety: [
      [
        'Rzuty skieruj na zewnątrz, z dala od pozostałych stacji.',
        'Aim the throws outwards, away from the other stations.',
      ],
      [
        'Sprawdź, czy mata nie odjeżdża przy lądowaniu; skacze na nią jedno dziecko naraz.',
        'Check that the mat does not slide on landing; one child jumps onto it at a time.',
      ],
    ],
    equipment: [
      ['pachołki (2) i znaczniki do koła', 'cones (2) and markers for the circle'],
      ['mata antypoślizgowa z kreską na 1 m', 'non-slip mat with a line at 1 m'],
      counted(gear.beanbags, 10),
      gear.stopwatch,
    ],
    diagram: [
      numbersAt([14, 14], [86, 60], [42, 60]),
      conesAt([22, 24], [72, 24]),
      playerAt(17, 24, 'A', 'S'),
      pointArrow('run', [25, 24], [69, 24]),
      itemAt('mat', 71, 72),
      pointArrow('jump', [86, 72], [71, 72]),
      playerAt(42, 72, 'B'),
      circleZone(18, 72, 7),
      pointArrow('throw', [39, 72], [19, 72]),
      textAt(50, 46, '3×6 min'),
    ],
  }),

  drill('game', 'sztafeta-wahadlowa-z-zadaniami', {
    numbers: { age: [6, 11], minutes: [10, 15], players: [8, 28], levels: 'bi', intensity: 4 },
    tags: 'sztafeta zadania praca-zespolowa zabawa dzieci',
    title: ['Sztafeta wahadłowa z zadaniami', 'Shuttle relay with tasks'],
    summary: [
      'Bieg tam i z powrotem z zadaniem na półmetku daje dzieciom wiele krótkich sprintów, a o wyniku decyduje też zręczność i zgranie.',
      'A run there and back with a task at the turn gives children many short sprints, and lets skill and teamwork count as well as speed.',
    ],
    setup: [
      'Cztery drużyny stają w rzędach za pachołkami, co 4 m. Przed każdą, 15 m dalej, wyznacz znacznikami koło. W pierwszym i trzecim połóż obręcz, w drugim i czwartym piłkę.',
      'Four teams line up behind cones 4 m apart. Mark a circle 15 m in front of each. Put a hoop in the first and third and a ball in the second and fourth.',
    ],
    steps: [
      ['Na sygnał pobiegnij do koła swojej drużyny.', 'On the signal run to your team’s circle.'],
      [
        'Wykonaj zadanie: przełóż obręcz przez siebie od głowy do stóp albo 3 razy podrzuć i złap piłkę. Odłóż przybór na środek koła.',
        'Do the task: pass the hoop over yourself from head to feet, or toss and catch the ball 3 times. Put it back in the middle of the circle.',
      ],
      [
        'Wróć prawą stroną toru, klepnij dłoń następnej osoby i stań na końcu. Gdy pobiegną wszyscy, drużyna kuca.',
        'Come back on the right of the lane, tap the next runner’s hand and go to the back. When everyone has run, the team crouches.',
      ],
      [
        'Rozegraj 4 wyścigi z minutą przerwy. Po każdym przesuń drużyny o jeden tor, żeby wszystkie miały oba zadania.',
        'Run 4 races with a minute’s rest. After each, move the teams along one lane so that they all get both tasks.',
      ],
    ],
    coaching: [
      [
        'Pokaż hamowanie przed kołem: krótsze kroki i ugięte kolana, bez ślizgu.',
        'Show how to brake before the circle: shorter steps and bent knees, with no skidding.',
      ],
      [
        'Dawaj dodatkowy punkt za równo odłożony przybór i za doping do ostatniego biegacza.',
        'Give a bonus point for equipment put back neatly and for cheering right to the last runner.',
      ],
    ],
    easier: [
      [
        'Skróć tor do 10 m; wystarczy wskoczyć do obręczy albo unieść piłkę nad głowę.',
        'Shorten the lane to 10 m; jumping into the hoop or lifting the ball overhead is enough.',
      ],
    ],
    harder: [
      [
        'Pierwsze 5 m pokonuj skokami obunóż, a zamiast klepnięcia przekazuj woreczek.',
        'Cover the first 5 m in two-footed jumps and hand over a beanbag instead of a tap.',
      ],
    ],
    mistakes: [
      ['Start przed klepnięciem.', 'Leaving before the tap.'],
      [
        'Rzucanie przyboru byle gdzie, przez co następny musi go szukać.',
        'Flinging the equipment anywhere, so that the next runner has to look for it.',
      ],
    ],
    safety: [
      [
        'Rzędy stoją prosto, a wracający mija swój rząd bokiem, nie wbiega w niego.',
        'The lines stay straight, and a returning runner goes past the side of the team, not into it.',
      ],
      [
        'Po piłkę, która uciekła na cudzy tor, idzie trener.',
        'The coach fetches any ball that rolls into another lane.',
      ],
    ],
    equipment: [counted(gear.cones, 4), gear.markers, counted(gear.hoops, 2), counted(gear.softBalls, 2)],
    diagram: [
      playersAt('A', ...rowPoints([13, 19], [22, 60])),
      playersAt('B', ...rowPoints([13, 19], [41, 79])),
      [22, 41, 60, 79].map((y) => circleZone(78, y, 5)),
      itemsAt('hoop', [78, 22], [78, 60]),
      itemsAt('ball', [78, 41], [78, 79]),
      pointArrow('run', [22, 23], [72, 23]),
      pointArrow('run', [72, 17], [23, 17]),
      textAt(48, 90, '15 m'),
    ],
  }),

  drill('game', 'bieg-poscigowy-z-handicapem', {
    numbers: { age: [12, 99], minutes: [12, 20], players: [4, 20], levels: 'ia', intensity: 5 },
    tags: 'handicap poscig wyscig motywacja sprint',
    surface: 'track',
    title: ['Bieg pościgowy z handicapem', 'Handicap pursuit race'],
    summary: [
      'Wolniejsi ruszają wcześniej, szybsi gonią, a na ostatniej prostej spotykają się wszyscy, więc każdy ma prawdziwą szansę wygrać.',
      'Slower runners leave first, faster ones chase and all meet in the home straight, so everyone has a real chance of winning.',
    ],
    setup: [
      'Oba końce linii mety oznacz czerwonymi pachołkami; stąd startuje się do jednego okrążenia. Przygotuj ostatnie czasy biegaczy na 400 m i podziel ich na serie po 4–6 osób.',
      'Mark both ends of the finish line with red cones; the one-lap race starts here too. Have the runners’ recent 400 m times ready and split them into heats of 4–6.',
    ],
    steps: [
      [
        'Odejmij czas każdego od czasu najwolniejszego. Przy wynikach 84, 80, 76 i 72 s biegacze 1–4 ruszają po 0, 4, 8 i 12 s.',
        'Subtract each time from the slowest. With times of 84, 80, 76 and 72 s, runners 1–4 leave after 0, 4, 8 and 12 s.',
      ],
      [
        'Włącz stoper, gdy rusza biegacz 1, i wywołuj następnych po imieniu, odliczając każdemu ostatnie 3 s.',
        'Start the watch as runner 1 leaves and call the others by name, counting down the last 3 s for each.',
      ],
      [
        'Biegnij okrążenie przeciwnie do ruchu wskazówek zegara, odrabiając stratę stopniowo. Wygrywa ten, kto pierwszy minie pachołki.',
        'Run the lap anticlockwise, closing the gap gradually. The first past the cones wins.',
      ],
      [
        'Maszeruj co najmniej 8 min. Jeśli starczy czasu i sił, pobiegnijcie jeden rewanż z poprawionymi odstępami.',
        'Walk for at least 8 min. If time and legs allow, run one rematch with corrected gaps.',
      ],
    ],
    coaching: [
      [
        'Goniący ma odrobić połowę straty do 200. metra, a nie całą na pierwszym łuku.',
        'A chaser should make up half the gap by 200 m, not all of it on the first bend.',
      ],
      [
        'Uciekający biegnie swoje i patrzy przed siebie; kroki za plecami i tak usłyszy.',
        'The front runner runs their own race and looks ahead; they will hear the footsteps anyway.',
      ],
      [
        'Od czasu na mecie odejmij opóźnienie i pochwal każdego, kto poprawił własny wynik.',
        'Subtract the delay from each finishing time and praise everyone who beat their own mark.',
      ],
    ],
    easier: [['Ścigajcie się na 200 m, z odstępami o połowę mniejszymi.', 'Race over 200 m with the gaps halved.']],
    harder: [
      [
        'Niech każdy sam zadeklaruje czas; kto pobiegnie o ponad 3 s szybciej, nie może wygrać.',
        'Let runners declare their own times; anyone more than 3 s faster cannot win.',
      ],
      ['W rewanżu zwycięzca rusza o 2 s później.', 'In the rematch the winner leaves 2 s later.'],
    ],
    mistakes: [
      ['Rezygnacja z walki w chwili, gdy ktoś wyprzedza.', 'Giving up the moment someone goes past.'],
      ['Odstępy ustalone według dawnych rekordów.', 'Gaps based on old personal bests.'],
    ],
    safety: [
      [
        'Doganiany trzyma swoją linię, a goniący mija go z prawej, z zapasem miejsca.',
        'A runner being caught holds their line and the chaser passes on the right with room to spare.',
      ],
      [
        'To wysiłek maksymalny, tylko dla zdrowych i rozgrzanych. Za metą idź dalej, a przy zasłabnięciu od razu wołaj trenera.',
        'This is an all-out effort, only for those who are well and warmed up. Keep walking after the line, and call the coach at once if you feel faint.',
      ],
    ],
    equipment: [gear.stopwatch, counted(gear.cones, 2), resultSheet],
    diagram: [
      numberedPlayersAt('A', [97, 42], [94.5, 70], [85, 88], [70, 95]),
      coneAt(74.5, 91.8, 'red'),
      coneAt(74.5, 99.5, 'red'),
      textAt(50, 50, '+4 +8 +12 s'),
      firstHalfLap,
      pointArrow('run', ...intoLeftBend, ...homeStraight),
    ],
  }),

  drill('game', 'mini-mityng-z-sedziowaniem', {
    numbers: { age: [10, 16], minutes: [30, 45], players: [8, 40], levels: 'bia', intensity: 4 },
    tags: 'mityng zawody sedziowanie fair-play szkola',
    surface: 'track',
    title: ['Minimityng z własnymi sędziami', 'A mini meeting judged by the athletes'],
    summary: [
      'Sprint, skok w dal i rzut rozegrane jak na zawodach, z uczestnikami w roli sędziów, oswajają z przepisami i emocjami pierwszego startu.',
      'A sprint, a long jump and a throw run as in competition, with athletes acting as judges, get them used to the rules and the nerves of a first meeting.',
    ],
    setup: [
      'Na prostej wyznacz 60 m, od pomarańczowego do czerwonego pachołka (2). Przygotuj skocznię (3) i stanowisko rzutów (4), skierowane w pustą część murawy. Trzy grupy zmieniają konkurencje co 8–12 min; w każdej połowa startuje, a połowa sędziuje, potem odwrotnie.',
      'Mark 60 m on the straight, from an orange cone to a red one (2). Prepare the jumping pit (3) and a throwing area (4) facing an empty part of the infield. Three groups change events every 8–12 min; in each, half compete and half judge, then they swap.',
    ],
    steps: [
      [
        'Po wspólnej rozgrzewce rozdaj karty wyników i pokaż, jak mierzyć czas i odległość.',
        'After a warm-up together hand out the results sheets and show how to time and measure.',
      ],
      [
        'Biegnijcie 60 m parami, na komendy startera. Każdy tor ma swojego sędziego, który zatrzymuje stoper, gdy tułów biegacza mija metę.',
        'Run the 60 m in pairs on the starter’s commands. Each lane has its own judge, who stops the watch as the runner’s torso crosses the line.',
      ],
      [
        'Oddaj 2 skoki w dal. Sędziowie pilnują odbicia, mierzą do najbliższego śladu w piasku i grabią.',
        'Take 2 long jumps. The judges watch the take-off, measure to the nearest mark in the sand and rake.',
      ],
      [
        'Oddaj 2 rzuty piłką palantową, nie wychodząc z koła. Sędziowie wchodzą w pole dopiero po obu i mierzą dłuższy.',
        'Make 2 ball throws without leaving the circle. The judges go out only after both and measure the longer.',
      ],
      [
        'Zsumuj miejsca z trzech konkurencji, osobno w grupach wieku; wygrywa najniższa suma. Wyczytaj też rekordy życiowe i podziękujcie sędziom.',
        'Add up the places from the three events within each age group; the lowest total wins. Read out personal bests too, and thank the judges.',
      ],
    ],
    coaching: [
      [
        'Przy skoku zero taśmy leży w piasku, a wynik czyta się przy miejscu odbicia.',
        'In the jump the zero of the tape goes in the sand and the result is read at the take-off.',
      ],
      [
        'Stań za decyzją młodego sędziego. Gdy sam nie jest pewny, zarządź powtórkę próby.',
        'Back a young judge’s decision. When the judge is unsure, have the attempt taken again.',
      ],
      [
        'Po spalonej próbie pomóż zawodnikowi zmienić jedną rzecz, na przykład cofnąć rozbieg o stopę.',
        'After a foul help the athlete change one thing, such as moving the run-up back a shoe length.',
      ],
    ],
    easier: [
      [
        'Biegnijcie 40 m, a skok mierzcie od faktycznego miejsca odbicia.',
        'Run 40 m and measure the jump from the actual take-off point.',
      ],
    ],
    harder: [
      [
        'Wprowadź wywoływanie do prób i minutę na każdą z nich, jak na prawdziwych zawodach.',
        'Call athletes up and allow one minute for each attempt, as at a real meeting.',
      ],
    ],
    mistakes: [
      ['Zaokrąglanie wyniku na korzyść kolegi.', 'Rounding a result in a friend’s favour.'],
      ['Siedzenie bez ruchu aż do własnej próby.', 'Sitting still right up to your own attempt.'],
    ],
    safety: [
      [
        'Rzutami kieruje dorosły, a pole rzutów nie sięga skoczni ani bieżni. Bez drugiego opiekuna rozgrywaj konkurencje po kolei.',
        'An adult runs the throws, and the sector reaches neither the pit nor the track. Without a second adult, hold the events one after another.',
      ],
      [
        'Grupy zmieniają miejsca razem, na sygnał, i nigdy nie idą przez pole rzutów.',
        'Groups move together on a signal and never cross the throwing sector.',
      ],
    ],
    equipment: [
      gear.stopwatch,
      measuringTape,
      counted(throwingBalls, 6),
      ['grabie i pachołki (2)', 'rake and cones (2)'],
      resultSheet,
    ],
    diagram: [
      coneAt(39.5, 89),
      coneAt(74.5, 89, 'red'),
      playerAt(37, 95, 'A'),
      playerAt(32.5, 97, 'B'),
      pointArrow('run', [40, 95], trackFinish),
      textAt(60, 84, '60 m'),
      rectZone(44, 64, 12, 10, 'yellow'),
      pointArrow('run', [22, 69], [42, 69]),
      pointArrow('jump', [43, 69], [53, 69]),
      circleZone(26, 34, 8, 'orange'),
      playerAt(26, 34),
      pointArrow('throw', [29, 34], [66, 32]),
      numberAt(48, 84, 2),
      numberAt(18, 69, 3),
      numberAt(15, 40, 4),
    ],
  }),

  drill('cooldown', 'trucht-i-rozciaganie-nog', {
    numbers: { age: [8, 99], minutes: [8, 12], players: [1, 30], levels: 'bia', intensity: 1 },
    tags: 'rozciaganie wyciszenie regeneracja bieg dom',
    familySafe: true,
    title: ['Trucht i rozciąganie nóg', 'Jog and leg stretches'],
    summary: [
      'Kilka minut bardzo wolnego truchtu i cztery spokojne pozycje obniżają tętno oraz rozluźniają łydki, uda i biodra po bieganiu.',
      'A few minutes of very slow jogging and four quiet stretches bring the pulse down and loosen the calves, thighs and hips after running.',
    ],
    setup: [
      'Wybierz trawnik około 30×20 m. Grupa truchta dookoła niego (1), a potem staje w półkolu przed trenerem (2), co 2 m. W domu wystarczy ogród lub marsz po pokoju.',
      'Choose a lawn of about 30×20 m. The group jogs round it (1), then stands in a semicircle facing the coach (2), 2 m apart. At home a garden or a walk round the room will do.',
    ],
    steps: [
      [
        'Truchtaj 3–4 min, coraz wolniej, aż przejdziesz w marsz. Załóż bluzę i stań w półkolu.',
        'Jog for 3–4 min, slower and slower, until you are walking. Put on a top and join the semicircle.',
      ],
      [
        'Rozciągnij łydkę: cofnij prostą nogę i dociśnij piętę do ziemi. Tę i każdą następną pozycję trzymaj 25 s na stronę.',
        'Stretch the calf: step one straight leg back and press the heel down. Hold this and each later stretch for 25 s a side.',
      ],
      [
        'Rozciągnij przód uda: chwyć kostkę i przyciągnij piętę do pośladka, trzymając kolana razem.',
        'Stretch the front of the thigh: hold the ankle and draw the heel to your bottom, knees together.',
      ],
      [
        'Rozciągnij tył uda: wysuń nogę na piętę i pochyl się od bioder z prostymi plecami.',
        'Stretch the back of the thigh: put one heel forwards and tip from the hips with a straight back.',
      ],
      [
        'Uklęknij w wykroku, napnij pośladek i przesuń biodra lekko w przód. Na koniec wstań i strzepnij nogi.',
        'Kneel in a lunge, tighten the buttock and ease the hips forwards. To finish, stand up and shake out your legs.',
      ],
    ],
    coaching: [
      [
        'Truchtaj na czele i nie pozwól się wyprzedzać; inaczej grupa znów zacznie się ścigać.',
        'Jog at the front and let nobody pass, or the group will start racing again.',
      ],
      [
        'Pytaj, gdzie ciągnie. Jeśli w stawie, a nie w mięśniu, popraw ustawienie.',
        'Ask where it pulls. If it is in a joint and not the muscle, correct the position.',
      ],
    ],
    easier: [
      [
        'Zastąp trucht marszem, a przy staniu na jednej nodze trzymaj się płotu.',
        'Walk instead of jogging, and hold a fence when standing on one leg.',
      ],
    ],
    harder: [
      [
        'W klęku unieś rękę po stronie tylnej nogi i przechyl się w przeciwną stronę.',
        'In the kneeling lunge raise the arm on the back-leg side and lean the other way.',
      ],
    ],
    mistakes: [
      ['Sprężynowanie zamiast spokojnego trzymania pozycji.', 'Bouncing instead of holding the position still.'],
      ['Tylna stopa skręcona na zewnątrz przy rozciąganiu łydki.', 'The back foot turned out in the calf stretch.'],
    ],
    safety: [
      [
        'Nie rozciągaj mięśnia, w którym coś zakłuło na treningu; może być naderwany.',
        'Do not stretch a muscle that gave a sharp twinge in training; it may be torn.',
      ],
    ],
    equipment: [optional(exerciseMats), warmTop],
    diagram: [
      playerAt(50, 38, 'coach', 'T'),
      playersAt('A', [33, 42], [38, 58], [50, 65], [62, 58], [67, 42]),
      numbersAt([20, 88], [50, 51]),
      pointArrow('run', [25, 86], [72, 85], [88, 50], [72, 15], [28, 15], [12, 48], [18, 79]),
    ],
  }),

  drill('cooldown', 'spacer-z-dlugim-wydechem', {
    numbers: { age: [7, 99], minutes: [4, 6], players: [1, 40], levels: 'bia', intensity: 1 },
    tags: 'oddech spacer wyciszenie regeneracja dom',
    familySafe: true,
    surface: 'track',
    title: ['Spacer z długim wydechem', 'A walk with a long out-breath'],
    summary: [
      'Jedno okrążenie marszem, w którym kroki odmierzają wdech i dłuższy od niego wydech, uspokaja ciało i głowę po wysiłku.',
      'One lap at a walk, with the steps measuring a breath in and a longer breath out, calms body and mind after effort.',
    ],
    setup: [
      'Idący rozchodzą się po zewnętrznych torach, kilka metrów od siebie, i ruszają przeciwnie do ruchu wskazówek zegara. Poza stadionem wystarczy 400 m cichej alejki.',
      'Walkers spread out over the outer lanes, a few metres apart, and set off anticlockwise. Away from a track, 400 m of quiet path will do.',
    ],
    steps: [
      [
        'Pierwsze 100 m idź swobodnie i oddychaj tak, jak chce ciało. Opuść barki i rozluźnij dłonie.',
        'Walk the first 100 m freely, breathing as your body wants. Drop your shoulders and loosen your hands.',
      ],
      [
        'Przez następne 100 m wdychaj nosem na 3 kroki i wydychaj na 3, z dłonią na brzuchu.',
        'For the next 100 m breathe in through the nose for 3 steps and out for 3, with a hand on your belly.',
      ],
      [
        'Wydłuż wydech do 5 kroków, wypuszczając powietrze tak, jak studzi się zupę. Idź tak 150 m.',
        'Lengthen the out-breath to 5 steps, letting the air go as if cooling soup. Walk 150 m like this.',
      ],
      [
        'Na ostatnich 50 m przestań liczyć i wyłów trzy dźwięki z otoczenia. Na mecie napij się wody.',
        'Over the last 50 m stop counting and pick out three sounds around you. Have a drink at the finish.',
      ],
    ],
    coaching: [
      [
        'Przy wdechu unosi się dłoń na brzuchu, a barki zostają na miejscu.',
        'On the in-breath the hand on the belly rises and the shoulders stay put.',
      ],
      [
        'Dzieci oddychają szybciej niż dorośli, więc nie narzucaj całej grupie jednego liczenia.',
        'Children breathe faster than adults, so do not make the whole group keep one count.',
      ],
    ],
    easier: [['Wdychaj na 2 kroki, a wydychaj na 3.', 'Breathe in for 2 steps and out for 3.']],
    harder: [
      ['Oddychaj tylko nosem, na 4 kroki wdechu i 6 wydechu.', 'Breathe only through the nose, 4 steps in and 6 out.'],
    ],
    mistakes: [
      ['Nabieranie powietrza na siłę.', 'Forcing in as much air as possible.'],
      ['Przyspieszanie kroku, żeby zdążyć z liczeniem.', 'Speeding up to fit the count.'],
    ],
    safety: [
      [
        'Nie wstrzymuj oddechu. Jeśli zadyszka nie mija po kilku minutach marszu, powiedz o tym dorosłemu lub trenerowi.',
        'Never hold your breath. If you are still breathless after a few minutes of walking, tell an adult or the coach.',
      ],
    ],
    equipment: [drinkingWater],
    diagram: [
      playersAt('A', [60, 95], [97.5, 50], [38, 4.9], [2.5, 50]),
      textAt(50, 50, '3 : 5'),
      pointArrow('move', ...toBackStraight),
      pointArrow('move', ...fromBackStraight),
    ],
  }),

  drill('cooldown', 'rolowanie-nog-i-stop', {
    numbers: { age: [10, 99], minutes: [6, 10], players: [1, 24], levels: 'bia', intensity: 1 },
    tags: 'automasaz rolowanie nogi regeneracja dom',
    familySafe: true,
    title: ['Rolowanie nóg i stóp', 'Rolling the legs and feet'],
    summary: [
      'Powolny automasaż piłeczką i wałkiem, od podeszew po pośladki, zmniejsza uczucie sztywności po biegach i skokach.',
      'Slow self-massage with a small ball and a roller, from the soles to the buttocks, eases the stiff feeling after running and jumping.',
    ],
    setup: [
      'Każdy potrzebuje 2×1 m równej podłogi lub trawy, wałka i piłki tenisowej. Ćwiczy się bez butów. W domu wałek zastąpi pełna plastikowa butelka owinięta ręcznikiem.',
      'Everyone needs 2×1 m of level floor or grass, a roller and a tennis ball. Shoes come off. At home a full plastic bottle wrapped in a towel can stand in for the roller.',
    ],
    steps: [
      [
        'Stojąc przy ścianie lub siedząc, tocz piłkę podeszwą od pięty do palców, po 30 s każdą stopą.',
        'Standing by a wall or sitting, roll the ball under your sole from heel to toes, 30 s for each foot.',
      ],
      [
        'Usiądź z łydką na wałku i przesuwaj się powoli w przód i w tył, obracając stopę raz do środka, raz na zewnątrz. Poświęć 45 s każdej nodze.',
        'Sit with a calf on the roller and move slowly back and forth, turning the foot in and then out. Give each leg 45 s.',
      ],
      [
        'Oprzyj się na przedramionach, z wałkiem pod udami, i przez 1 min roluj je od bioder do miejsca tuż nad kolanami.',
        'Lie on your forearms with the roller under your thighs and roll for 1 min from the hips to just above the knees.',
      ],
      [
        'Usiądź na wałku, załóż kostkę na przeciwne kolano i roluj pośladek krótkimi ruchami, po 45 s na stronę.',
        'Sit on the roller, cross an ankle over the other knee and roll the buttock in short strokes, 45 s a side.',
      ],
    ],
    coaching: [
      [
        'Nacisk to najwyżej 5 w skali do 10; reguluje się go, przenosząc ciężar na ręce.',
        'Pressure is 5 out of 10 at most, and is controlled by shifting weight onto the hands.',
      ],
      [
        'Na tkliwym miejscu lepiej zatrzymać się na dwa oddechy, niż jeździć po nim tam i z powrotem.',
        'On a tender spot it is better to pause for two breaths than to scrub back and forth.',
      ],
    ],
    easier: [
      [
        'Siedź i tocz wałek po nogach rękami, bez obciążania go ciałem.',
        'Sit and push the roller along your legs by hand, without putting body weight on it.',
      ],
    ],
    harder: [['Przy rolowaniu łydki połóż na niej drugą nogę.', 'Rest the other leg on top while rolling the calf.']],
    mistakes: [
      [
        'Przekonanie, że im bardziej boli, tym lepiej działa.',
        'Believing that the more it hurts, the better it works.',
      ],
      ['Zapadanie się w lędźwiach przy rolowaniu ud.', 'Letting the lower back sag while rolling the thighs.'],
    ],
    safety: [
      [
        'Roluj tylko mięśnie: nie kości, stawy, ścięgno Achillesa ani kręgosłup.',
        'Roll muscles only: not bones, joints, the Achilles tendon or the spine.',
      ],
      [
        'Zrezygnuj przy świeżym urazie, obrzęku lub żylakach; przerwij, gdy noga drętwieje.',
        'Leave it out with a fresh injury, swelling or varicose veins, and stop if a leg goes numb.',
      ],
    ],
    equipment: [onePerPerson(['wałki piankowe', 'foam rollers']), onePerPerson(['piłki tenisowe', 'tennis balls'])],
    diagram: null,
  }),

  drill('cooldown', 'rozciaganie-w-parach', {
    numbers: { age: [10, 99], minutes: [5, 8], players: [2, 30], levels: 'bi', intensity: 1 },
    tags: 'rozciaganie pary zaufanie wyciszenie nogi',
    title: ['Rozciąganie z oparciem w partnerze', 'Stretching with a partner’s support'],
    summary: [
      'Partner daje równowagę, a ćwiczący sam decyduje o zakresie, dzięki czemu rozciąganie jest spokojniejsze i uczy uważności na drugą osobę.',
      'A partner provides the balance while the athlete decides how far to go, which makes stretching calmer and teaches care for one another.',
    ],
    setup: [
      'Dobierz pary A i B o podobnym wzroście i ustaw je w dwóch rzędach, co 3 m. Stań pośrodku. Umówcie się, że słowo „stop” od razu kończy pozycję.',
      'Make pairs, A and B, of similar height and set them in two rows, 3 m apart. Stand in the middle. Agree that the word “stop” ends a stretch at once.',
    ],
    steps: [
      [
        'Stańcie twarzą do siebie i połóżcie lewą dłoń na barku partnera. Prawą przyciągnijcie własną piętę do pośladka; po 20 s zmieńcie stronę.',
        'Face each other and rest the left hand on your partner’s shoulder. With the right, draw your own heel to your bottom; change sides after 20 s.',
      ],
      [
        'Oprzyjcie się dłońmi o dłonie, cofnijcie jedną nogę i opuśćcie piętę na ziemię, po 20 s na łydkę.',
        'Put palm against palm, step one leg back and lower the heel to the ground, 20 s for each calf.',
      ],
      [
        'A kładzie się na plecach i unosi prostą nogę, a B tylko podtrzymuje ją za piętę. Wytrzymajcie po 20 s na nogę i zamieńcie się.',
        'A lies down and raises a straight leg, while B does no more than hold it up by the heel. Stay 20 s on each leg and swap.',
      ],
      [
        'Usiądźcie plecami do siebie, oprzyjcie się lekko i weźcie 5 wolnych oddechów. Podziękujcie sobie za trening.',
        'Sit back to back, lean gently on each other and take 5 slow breaths. Thank each other for the session.',
      ],
    ],
    coaching: [
      [
        'Pomagający patrzy na twarz partnera i pyta „Tak dobrze?”, zanim cokolwiek zmieni.',
        'The helper watches the partner’s face and asks “Is that all right?” before changing anything.',
      ],
      [
        'Gdy u leżącego odrywa się biodro albo ugina druga noga, uniesiona jest za wysoko.',
        'If the hip lifts or the other leg bends, the raised leg is too high.',
      ],
    ],
    easier: [
      [
        'Leżący ugina drugą nogę i stawia stopę na ziemi.',
        'The one lying down bends the other leg and puts that foot on the ground.',
      ],
    ],
    harder: [
      [
        'Przy rozciąganiu uda stańcie z zamkniętymi oczami, polegając na oparciu partnera.',
        'Close your eyes in the thigh stretch and rely on your partner’s support.',
      ],
    ],
    mistakes: [
      ['Siłowanie się przy oparciu dłońmi.', 'Turning the palm-to-palm stretch into a pushing match.'],
      ['Puszczanie nogi partnera bez uprzedzenia.', 'Letting go of a partner’s leg without warning.'],
    ],
    safety: [
      [
        'Nikt nie dociska partnera ani nie pogłębia mu pozycji. Kto nie chce być dotykany, ćwiczy przy płocie lub ścianie.',
        'Nobody presses on a partner or pushes them deeper. Anyone who prefers not to be touched uses a fence or wall.',
      ],
    ],
    equipment: [onePerPair(exerciseMats), warmTop],
    diagram: [
      rowPoints([27, 67], [28, 72]).map(([x, y]) => pairAt([x, y], [x + 6, y])),
      playerAt(50, 50, 'coach', 'T'),
    ],
  }),

  ...progressions,
];
