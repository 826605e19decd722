/*
 * Builds, at import time, a bilingual Polish and English list of gymnastics drills, from warm-ups
 * through technique, tactics, conditioning and games to cool-downs. One shared authoring function
 * turns a category, a slug and a block of details into each entry, and the notation helpers supply
 * the equipment lines and drawing elements inside that block. Small local helpers and point lists
 * keep repeated picture parts in the same place, so that a diagram, its arrows and its animation
 * frames agree with each other. Those constants are read while the exported array is being
 * evaluated, so they have to be defined above it. Nothing here changes them afterwards: the point
 * lists are only spread, mapped or sliced into new arrays.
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
 * Binds the collection's identifier and the 'gym' setting once, so the entries below pass only a
 * category, a slug and their details. The strength circuit also sets surface to 'stations' in its
 * own details; no other drill here does so. Slugs are written in plain ASCII without Polish
 * diacritics, as in 'przewrot-w-przod-progresja', and each is different, which has to stay true
 * when an entry is copied as a starting point for a new one.
 */
const drill = exerciseAuthoring('gimnastyka-akrobatyka', 'gym');

/**
 * Like every bilingual text here, this pair holds Polish first and English second; swapping the
 * two would still satisfy the type but put each language in the other's place. The name carries no
 * number, because each drill adds its own through counted: 3 for the backward roll, the points
 * lane and the ninja course, and '3–4' for the box jumps. Rewording it therefore changes the
 * equipment of four drills, while the island tag game spells out its own thin-mat wording and
 * stays as it is.
 */
const landingMats: Text = ['materace asekuracyjne', 'landing mats'];
/**
 * Used by the forward roll drill, whose setup text puts these under stations 2 and 3, hence the
 * count of 2 there. They are listed separately from that drill's three flat mats, because the
 * thick ones lie beneath the rolling surface and do not replace it. The hanging drill words its
 * single thick mat itself, so an edit here does not reach it.
 */
const thickMats: Text = ['grube materace asekuracyjne', 'thick landing mats'];
/**
 * Shared by the forward and backward roll drills, with the count '1–2' in the first and 2 in the
 * second. Neither picture has a wedge symbol: both draw a 'box' item and place a separate text
 * label, 'pochylnia' or 'wedge', to its left. A change of wording here leaves those labels
 * untouched, so they need the same edit to keep the picture and the equipment list in step.
 */
const wedge: Text = ['klin lub pochylnia', 'wedge or incline'];
/**
 * The singular form suits the points lane and the ninja course, which both count exactly 1. The
 * box jump drill needs several and writes its own plural pair, and the strength circuit names a
 * box or a step, so neither of them follows a change made here.
 */
const lowBox: Text = ['niska skrzynia', 'low box'];

/**
 * Fixes the role and the letter for the coach, leaving only the position to the caller, so the
 * marker looks the same in each diagram and frame that uses it. The letter is a plain string and
 * not a language pair, so both languages show the same one. Being an arrow function held in a
 * const, it is not hoisted and must stay above the exported array that calls it.
 */
const coachAt = (x: number, y: number) => playerAt(x, y, 'coach', 'T');
/**
 * Places each mat through itemAt because the rotation is given as an option of the single item;
 * the itemsAt calls in these drills pass positions alone. The result is a nested array that
 * diagrams take without spreading, just as they take the arrays from inline map calls. The points
 * themselves are spread, so a list such as rowPoints([32, 68], [38, 53, 68]) needs its three dots
 * in the call. Mats at other angles, such as the 20 and 15 degree islands in the tag game, call
 * itemAt directly.
 */
const turnedMatsAt = (...points: Point[]) => points.map(([x, y]) => itemAt('mat', x, y, { rot: 90 }));
/**
 * Hands the same points to both helpers, so each player stands exactly on a mat and the two can't
 * drift apart when a position is edited. The mats come first in the returned pair and the players
 * after them, the same order that the hand-written diagrams follow. All players made here belong
 * to group 'A'; a drill that needs partners or numbered children places its mats and players
 * separately instead.
 */
const playersOnMats = (...points: Point[]) => [itemsAt('mat', ...points), playersAt('A', ...points)];

/**
 * Two rows of three: the x values 26, 50 and 74 are each combined with y 42 and y 70. The joint
 * mobility warm-up and the rag doll cool-down both draw this layout, with the coach at (50, 14),
 * in line with the middle column and clear of the row at 42. Moving a value shifts players and
 * mats together in both pictures, so check the two drills, not just the one being edited.
 */
const sixPlaces = rowPoints([26, 50, 74], [42, 70]);
/**
 * The order is the route, not a reading order: the first three points run from x 20 to x 80, the
 * last three come back from 80 to 20. The diagram numbers stations with index + 1, so the fourth
 * point, directly across from the third, is station 4. The change frame moves every group on by
 * taking slice(1) and appending [20, 26], which puts group 1 at (50, 26) and group 6 at station 1.
 * That appended point and the arrow ends are literals, so moving a station means updating them
 * too.
 */
const circuitStations: Point[] = [
  [20, 26],
  [50, 26],
  [80, 26],
  [80, 74],
  [50, 74],
  [20, 74],
];
/**
 * Five waiting places, the smallest group the drill accepts, at a constant x and 12 apart in y.
 * Child n stands at y = 14 + 12 × n, which gives 26 for child 1 and 74 for child 5. chainTurn uses
 * that same formula to start its arrow beside the performer, so the first value and the spacing
 * can't be changed here alone. The drill's main diagram also has literal arrows starting at y 26
 * and y 38, beside children 1 and 2.
 */
const chainQueue: Point[] = [
  [26, 26],
  [26, 38],
  [26, 50],
  [26, 62],
  [26, 74],
];

/** One child of the queue performs on the mat; the others keep their places and numbers. */
function chainTurn(performer: number) {
  // performer counts from 1. Its place is swapped for (62, 50), the centre of the mat, and not
  // removed, since dropping an entry would shift the numbers of the children behind it. For
  // performer 2, child 2 moves from (26, 38) to the mat, the arrow runs from (30, 38) to (58, 50),
  // and slice keeps two numbers, one for each skill shown so far. There are three number
  // positions, so a fourth turn would still show three. The Point annotation keeps the literal a
  // coordinate pair instead of a plain number array.
  return [
    numberedPlayersAt('A', ...chainQueue.map((place, index): Point => (index + 1 === performer ? [62, 50] : place))),
    numbersAt(...rowPoints([69], [42, 50, 58]).slice(0, performer)),
    pointArrow('move', [30, 14 + performer * 12], [58, 50]),
  ];
}

/**
 * Figures recur in the prose, equipment and picture of an entry, and nothing here computes one
 * from another, so change them together and in both languages. The relay's '6–9' mats are 2–3
 * teams times 3 mats, the judges' 9 cards are 3 judges times 3, and the points lane's maximum of
 * 12 is 4 tasks times 3 points. Numbers in brackets in the steps refer to the numbers drawn in the
 * diagram. Entries are grouped by category, four to each. Diagrams may nest arrays, which lets
 * helper results and map calls sit beside single elements.
 */
export default [
  drill('warmup', 'berek-wyspy-na-materacach', {
    numbers: { age: [5, 10], minutes: [6, 8], players: [6, 20], levels: 'bi', intensity: 4 },
    tags: 'berek rownowaga ladowanie dzieci',
    title: ['Berek z wyspami', 'Island tag'],
    summary: [
      'Berek, w którym ratunkiem jest materac, ale tylko dla tego, kto stanie na nim nieruchomo jak po zeskoku. Rozgrzewa i uczy hamowania.',
      'A game of tag in which a mat is safe only for a child who holds a still landing on it. It warms everyone up and teaches them to stop.',
    ],
    setup: [
      'Na polu około 15 × 12 m rozrzuć 5–6 cienkich materacy, co najmniej 3 m od siebie i od ścian. To wyspy. Berek (B) zakłada narzutkę; powyżej 12 dzieci wybierz dwóch berków.',
      'Scatter 5–6 thin mats over an area of about 15 × 12 m, at least 3 m from each other and from the walls. These are the islands. The chaser (B) wears a bib; with more than 12 children choose two.',
    ],
    steps: [
      [
        'Na próbę każdy podchodzi do wyspy, wskakuje na nią obunóż i zastyga: kolana ugięte, ramiona w przód.',
        'As a rehearsal, everyone walks up to an island, jumps on with both feet and freezes: knees bent, arms forward.',
      ],
      [
        'Na hasło „rekin!” berek zaczyna gonić. Uciekający zwalnia przed wyspą, ląduje na niej i jest bezpieczny, póki liczy głośno do pięciu. Potem musi szukać innej.',
        'On the call “shark!” the chase begins. A runner slows down before an island, lands on it and is safe while counting aloud to five. Then they must find another.',
      ],
      [
        'Kto zostanie dotknięty, robi 3 podskoki w górę z zatrzymaniem i wraca do zabawy.',
        'Anyone who is tagged does 3 straight jumps, holding each landing, and rejoins the game.',
      ],
      [
        'Zagrajcie 4 rundy po minucie, każdą z nowym berkiem. W ostatniej na wyspie stoi się na jednej nodze.',
        'Play 4 one-minute rounds, each with a new chaser. In the last one the children stand on one leg on the islands.',
      ],
    ],
    coaching: [
      [
        'Słuchaj lądowań. Gdy dudnią, ogłoś, że hałas budzi rekina, i pokaż, jak uginają się kolana.',
        'Listen to the landings. If they thud, announce that noise wakes the shark and show how the knees give.',
      ],
      [
        'Chwal po imieniu tych, którzy zastygli bez dodatkowego kroku; reszta zacznie ich naśladować.',
        'Praise by name those who freeze without an extra step; the rest will start to copy them.',
      ],
      [
        'Berek czatujący przy wyspie zatrzymuje zabawę. Każ mu odejść na trzy duże kroki.',
        'A chaser who lurks by an island stalls the game. Send them three big steps away.',
      ],
    ],
    easier: [
      [
        'Wszyscy poruszają się szybkim marszem, a na wyspę po prostu wchodzą.',
        'Everyone moves at a brisk walk and simply steps onto the islands.',
      ],
    ],
    harder: [
      [
        'Po każdej rundzie zabierz jedną wyspę, aż zostaną trzy.',
        'Take away one island after each round until three are left.',
      ],
    ],
    mistakes: [
      [
        'Wbieganie na materac z pełną prędkością i ślizg na kolanach.',
        'Hitting the mat at full speed and sliding on the knees.',
      ],
      [
        'Ucieczka z głową odwróconą do berka, prosto na kolegę.',
        'Running with the head turned to the chaser, straight into a friend.',
      ],
    ],
    safety: [
      [
        'Użyj materacy z antypoślizgowym spodem. Przesunięty lub zawinięty popraw od razu, zatrzymując zabawę.',
        'Use mats with a non-slip base. If one shifts or curls up, stop the game and straighten it at once.',
      ],
      [
        'Na wyspie mieści się najwyżej dwoje dzieci i nikt nikogo nie spycha. Berek dotyka lekko pleców lub ramienia.',
        'An island holds two children at most and nobody is pushed off. The chaser tags lightly on the back or arm.',
      ],
    ],
    equipment: [counted(['cienkie materace asekuracyjne', 'thin landing mats'], ['5–6', '5–6']), counted(gear.bibs, 2)],
    diagram: [
      itemAt('mat', 22, 30, { rot: 20 }),
      itemAt('mat', 78, 72, { rot: 15 }),
      itemsAt('mat', [54, 27], [80, 32], [26, 74]),
      playerAt(50, 54, 'B', 'B'),
      playersAt('A', [38, 46], [61, 60], [26, 74]),
      pointArrow('run', [36, 44], [27, 35]),
      pointArrow('run', [63, 62], [73, 69]),
    ],
  }),

  drill('warmup', 'zwierzece-chody', {
    numbers: { age: [5, 14], minutes: [5, 8], players: [4, 20], levels: 'bia', intensity: 3 },
    tags: 'rozgrzewka sila-podporowa nadgarstki koordynacja',
    familySafe: true,
    title: ['Zwierzęce chody', 'Animal walks'],
    summary: [
      'Niedźwiedź, krab i żaba przemierzają salę, a nadgarstki i barki stopniowo przyjmują ciężar ciała.',
      'A bear, a crab and a frog cross the hall while wrists and shoulders gradually take the body’s weight.',
    ],
    setup: [
      'Wyznacz start i metę w odległości 8–10 m. Dzieci stają w trzech rzędach, 2 m jeden od drugiego. Cała trójka idzie tym samym chodem; rysunek pokazuje trzy kolejne przejścia. Wraca się marszem, bokiem toru.',
      'Mark a start and a finish 8–10 m apart. The children form three lines, 2 m from each other. All three leaders do the same walk; the picture shows the three crossings in turn. They walk back outside the lane.',
    ],
    steps: [
      [
        'W klęku podpartym rozstawcie szeroko palce i 10 razy przenieście ciężar nad dłonie i z powrotem.',
        'On all fours, spread your fingers and rock your weight over your hands and back 10 times.',
      ],
      [
        'Niedźwiedź (1): idź na dłoniach i stopach z biodrami wysoko, stawiając jednocześnie prawą rękę i lewą nogę. Dwie długości.',
        'Bear (1): walk on hands and feet with hips high, moving the right hand and left foot together. Two lengths.',
      ],
      [
        'Krab (2): usiądź, oprzyj dłonie za sobą, unieś biodra i idź stopami do przodu. Jedna długość, z odpoczynkiem w połowie.',
        'Crab (2): sit, put your hands behind you, lift your hips and travel feet first. One length, with a rest halfway.',
      ],
      [
        'Żaba (3): z przysiadu połóż dłonie daleko przed sobą i doskocz do nich obunóż. Po dwóch długościach strząśnij ręce.',
        'Frog (3): from a squat, place your hands well ahead and jump both feet up to them. After two lengths shake out your hands.',
      ],
    ],
    coaching: [
      [
        'Cała dłoń leży na podłodze. Kto podpiera się na pięściach lub opuszkach, zwykle ma już zmęczone nadgarstki.',
        'The whole hand lies on the floor. A child who switches to fists or fingertips usually has tired wrists.',
      ],
      [
        'Głowa nie chowa się w barkach: powiedz „odepchnij podłogę i pokaż szyję”.',
        'The head should not sink between the shoulders: say “push the floor away and show me your neck”.',
      ],
      [
        'Nagradzaj najcichsze zwierzę zamiast najszybszego, a ruch sam stanie się dokładny.',
        'Reward the quietest animal instead of the fastest and the movement will tidy itself up.',
      ],
    ],
    easier: [
      [
        'Skróć tor do 5 m; niedźwiedź może iść na ugiętych nogach.',
        'Shorten the lane to 5 m; the bear may keep its knees bent.',
      ],
    ],
    harder: [
      [
        'Niedźwiedź idzie bokiem, a żaba na chwilę zawisa na rękach z podkurczonymi nogami.',
        'The bear travels sideways and the frog hovers on its hands for a moment with legs tucked.',
      ],
    ],
    mistakes: [
      ['Krab szoruje pośladkami po podłodze.', 'The crab drags its bottom along the floor.'],
      [
        'Żaba rzuca się na ręce, zamiast najpierw je postawić.',
        'The frog dives onto its hands instead of placing them first.',
      ],
    ],
    safety: [
      [
        'Następna trójka rusza, gdy poprzednia minie połowę toru, żeby nikt nie dostał piętą w twarz. Przy bólu nadgarstka dziecko kończy marszem.',
        'The next three start when those ahead pass halfway, so that no heel meets a face. A child whose wrist hurts walks the rest.',
      ],
    ],
    equipment: [['mata lub gładka podłoga', 'a mat or smooth floor']],
    diagram: [
      rectZone(22, 24, 58, 56),
      textAt(22, 15, 'start', 'start'),
      textAt(80, 15, 'meta', 'finish'),
      playersAt('A', ...rowPoints([18], [35, 53, 71])),
      pointArrow('move', [22, 35], [78, 35]),
      pointArrow('move', [22, 53], [78, 53]),
      pointArrow('jump', [22, 71], [78, 71]),
      numbersAt(...rowPoints([84], [35, 53, 71])),
    ],
  }),

  drill('warmup', 'mobilizacja-stawow', {
    numbers: { age: [7, 18], minutes: [6, 8], players: [4, 25], levels: 'bia', intensity: 2 },
    tags: 'rozgrzewka mobilnosc nadgarstki barki',
    familySafe: true,
    title: ['Stawy gotowe do podporów', 'Joints ready for support work'],
    summary: [
      'Stała kolejność od szyi po stopy, z dodatkową minutą dla nadgarstków. Rób ją przed każdą lekcją ze staniem na rękach lub gwiazdą.',
      'A fixed order from neck to feet, with an extra minute for the wrists. Use it before any lesson with handstands or cartwheels.',
    ],
    setup: [
      'Materace leżą w dwóch rzędach, tak by rozłożone ramiona sąsiadów się nie stykały. Trener ćwiczy z przodu, twarzą do grupy. Zacznijcie od minuty truchtu w miejscu.',
      'Lay the mats in two rows so that neighbours’ outstretched arms do not touch. The coach works at the front, facing the group. Begin with a minute of jogging on the spot.',
    ],
    steps: [
      [
        'Szyja: powoli spójrz w prawo i w lewo, potem przechyl ucho do barku. Po 4 razy na stronę.',
        'Neck: look slowly right and left, then tip an ear towards the shoulder. 4 times each way.',
      ],
      [
        'Barki: 8 krążeń prostymi ramionami w przód i 8 w tył. Zakończ z ramionami przy uszach i 5 razy sięgnij do sufitu.',
        'Shoulders: 8 straight-arm circles forwards and 8 backwards. Finish with arms by the ears and reach for the ceiling 5 times.',
      ],
      [
        'Tułów i biodra: w rozkroku zrób po 4 skłony w bok i po 6 krążeń bioder w każdą stronę.',
        'Trunk and hips: with feet apart, do 4 side bends and 6 hip circles each way.',
      ],
      [
        'Nadgarstki: spleć palce i krąż dłońmi przez 20 sekund. W klęku podpartym kołysz się nad dłońmi 10 razy z palcami w przód i 10 razy z palcami na boki.',
        'Wrists: interlace the fingers and circle the hands for 20 seconds. On all fours, rock over the hands 10 times with fingers forwards and 10 with fingers turned out.',
      ],
      [
        'Kolana i stopy: 8 wolnych przysiadów, 10 wspięć na palce i po 6 krążeń każdą stopą.',
        'Knees and feet: 8 slow squats, 10 heel raises and 6 circles with each foot.',
      ],
      [
        'Sprawdzian: wytrzymaj 10 sekund w podporze przodem na prostych rękach. Kto czuje jeszcze sztywność w nadgarstkach, powtarza kołysanie.',
        'The check: hold a straight-arm front support for 10 seconds. Anyone whose wrists still feel stiff repeats the rocking.',
      ],
    ],
    coaching: [
      [
        'Pierwsze powtórzenia są małe, dopiero ostatnie w pełnym zakresie. Narzuć tempo własnym liczeniem.',
        'The first repetitions are small and only the last use the full range. Set the pace with your own counting.',
      ],
      [
        'Gdy przy ramionach w górze wystają żebra, ruch idzie z pleców, nie z barków. Poproś o wydech i napięcie brzucha.',
        'If the ribs stick out when the arms are overhead, the back is doing the shoulders’ work. Ask for a breath out and a firm stomach.',
      ],
    ],
    easier: [
      [
        'Przy kołysaniu biodra zostają blisko pięt, a podpór robi się na kolanach.',
        'Keep the hips near the heels while rocking, and hold the support on the knees.',
      ],
    ],
    harder: [
      [
        'Zakończ przejściem na rękach ze skłonu do podporu i z powrotem, 4 razy.',
        'Finish by walking the hands out from a forward fold to front support and back, 4 times.',
      ],
    ],
    mistakes: [
      ['Szybkie wymachy z rozpędu zamiast prowadzonego ruchu.', 'Fast, flung movements instead of guided ones.'],
      [
        'Odrywanie nasady dłoni od materaca podczas kołysania.',
        'Lifting the heel of the hand off the mat while rocking.',
      ],
    ],
    safety: [
      [
        'Bez pełnych krążeń głową i odrzucania jej w tył. Kto czuje kłucie w nadgarstku, tego dnia nie ćwiczy w podporach.',
        'No full head circles and no throwing the head back. Anyone with a sharp pain in the wrist does no support work that day.',
      ],
    ],
    equipment: [onePerPerson(gear.mats)],
    diagram: [coachAt(50, 14), playersOnMats(...sixPlaces)],
  }),

  drill('warmup', 'skoki-i-skakanka', {
    numbers: { age: [6, 16], minutes: [6, 8], players: [2, 24], levels: 'bia', intensity: 4 },
    tags: 'skakanka skoki rozgrzewka lydki',
    familySafe: true,
    title: ['Skakanka i sprężyste skoki', 'Skipping and springy jumps'],
    summary: [
      'Krótkie serie na skakance na zmianę ze skokami gimnastycznymi w miejscu budzą łydki i stopy przed odbiciami.',
      'Short bouts of skipping alternate with gymnastic jumps on the spot to wake up calves and feet for take-offs.',
    ],
    setup: [
      'Każdy ma własne pole około 3 × 3 m. Dobierz skakankę: przydepnięta pośrodku sięga rączkami do pach. Na twardej podłodze do skoków bez skakanki podłóż materace.',
      'Everyone has their own square of about 3 × 3 m. Size the rope: with a foot on its middle, the handles reach the armpits. On a hard floor, use mats for the jumps without the rope.',
    ],
    steps: [
      [
        'Bez skakanki zrób 10 wspięć na palce i 20 niskich podskoków ze złączonymi stopami.',
        'Without the rope, do 10 heel raises and 20 low bounces with feet together.',
      ],
      [
        'Skacz przez skakankę obunóż 2 razy po 30 sekund, z 20 sekundami przerwy. Po skusze po prostu zacznij znowu.',
        'Skip on both feet twice for 30 seconds, with 20 seconds of rest. If you trip the rope, just start again.',
      ],
      [
        'Odłóż skakankę poza pole. Wykonaj 5 wyskoków prostych, 5 kucznych i 4 z półobrotem, zatrzymując każde lądowanie na dwie sekundy.',
        'Put the rope outside your square. Do 5 straight jumps, 5 tuck jumps and 4 half-turn jumps, holding each landing for two seconds.',
      ],
      [
        'Wróć do skakanki na 30 sekund biegu w miejscu, z nogi na nogę. Na koniec maszeruj, aż oddech się uspokoi.',
        'Take up the rope again for 30 seconds of running on the spot, one foot at a time. Then march until your breathing settles.',
      ],
    ],
    coaching: [
      [
        'Skakanką kręcą nadgarstki, łokcie są przy żebrach. Szeroko rozłożone ręce skracają linkę i stąd skuchy.',
        'The wrists turn the rope and the elbows stay by the ribs. Wide arms shorten the rope, which is why it catches.',
      ],
      [
        'Wystarczy skok na dwa palce nad podłogą, ze śródstopia na śródstopie.',
        'A jump two fingers high is enough, from the balls of the feet and back onto them.',
      ],
      [
        'Kto wędruje po polu, niech wybierze punkt na ścianie i nie spuszcza z niego wzroku.',
        'Anyone who drifts around the square should pick a spot on the wall and keep looking at it.',
      ],
    ],
    easier: [
      [
        'Przerzuć skakankę przed stopy, zatrzymaj ją i dopiero wtedy przeskocz.',
        'Swing the rope over to your feet, let it stop and only then jump it.',
      ],
    ],
    harder: [
      [
        'Kręć skakanką w tył albo krzyżuj ręce przy co czwartym skoku.',
        'Turn the rope backwards, or cross the arms on every fourth jump.',
      ],
    ],
    mistakes: [
      [
        'Podrzucanie pięt do pośladków przy każdym obrocie linki.',
        'Kicking the heels up to the bottom on every turn of the rope.',
      ],
      [
        'W skoku kucznym klatka opada do kolan, zamiast kolana iść w górę.',
        'In the tuck jump the chest drops to the knees instead of the knees coming up.',
      ],
    ],
    safety: [
      [
        'Nikt nie przechodzi między polami, gdy kręcą się skakanki. Przy bólu pięty lub pod kolanem zamień skoki na marsz.',
        'Nobody walks between the squares while ropes are turning. With pain in the heel or below the kneecap, march instead of jumping.',
      ],
    ],
    equipment: [counted(['skakanki', 'skipping ropes'], ['1 na dziecko', '1 per child']), optional(gear.mats)],
    diagram: [
      rowPoints([24, 50, 76], [34, 70]).map(([x, y]) => [rectZone(x - 9, y - 14, 18, 28), playerAt(x, y + 5)]),
      [24, 50, 76].map((x) => pointArrow('jump', [x, 35], [x, 23])),
    ],
  }),

  drill('technique', 'przewrot-w-przod-progresja', {
    numbers: { age: [5, 12], minutes: [10, 15], players: [4, 16], levels: 'b', intensity: 3 },
    tags: 'przewrot akrobatyka asekuracja technika',
    title: ['Przewrót w przód z pochylni', 'Forward roll down a wedge'],
    summary: [
      'Trzy stacje prowadzą do pierwszego przewrotu: kołyska uczy okrągłych pleców, pochylnia daje rozpęd, a płaski materac sprawdza całość.',
      'Three stations lead to a first roll: rocking teaches a round back, the wedge lends momentum and a flat mat puts it all together.',
    ],
    setup: [
      'Ułóż w linii: materac do kołyski (1), pochylnię z materacem u jej niskiego końca (2) i materac do przewrotu na płaskim (3). Pod stacje 2 i 3 podłóż grube materace. Trener klęczy z boku stacji, na której robi się przewrót.',
      'Set out in a line: a mat for rocking (1), the wedge with a mat at its low end (2) and a mat for rolling on the flat (3). Put the thick mats under stations 2 and 3. The coach kneels beside whichever station is being used for rolls.',
    ],
    steps: [
      [
        'Stacja 1: w siadzie skulonym obejmij kolana, przyciągnij brodę i zrób 6 kołysek do łopatek. Ostatnią zakończ w przysiadzie.',
        'Station 1: sit tucked, hug your knees, drop your chin and rock back to the shoulder blades 6 times. Finish the last one in a squat.',
      ],
      [
        'Stacja 2: kucnij na górze pochylni, połóż dłonie przed stopami, unieś biodra i spójrz na pępek. Ugnij ręce i stocz się przez łopatki. Zrób 4 przewroty z pomocą trenera.',
        'Station 2: squat at the top of the wedge, put your hands in front of your feet, lift your hips and look at your tummy. Bend your arms and roll over the shoulder blades. Do 4 rolls with the coach’s help.',
      ],
      [
        'Stacja 3 jest dla tych, którzy trzy razy z rzędu stoczyli się bez oparcia na głowie. Z przysiadu odepchnij się nogami i zrób przewrót na płaskim materacu, 3 razy.',
        'Station 3 is for those who have rolled three times running with no weight on the head. From a squat, push with your legs and roll on the flat mat, 3 times.',
      ],
      [
        'Kończ z piętami blisko pośladków, sięgnij rękami w przód i wstań. Czekając na swoją kolej, wróć do kołysek.',
        'Finish with your heels close to your bottom, reach forwards and stand up. While waiting for your turn, go back to rocking.',
      ],
    ],
    coaching: [
      [
        'Pierwsze dotykają materaca łopatki. Jeśli dziecko stawia czubek głowy, zatrzymaj je i każ unieść biodra wyżej.',
        'The shoulder blades meet the mat first. If a child puts the crown of the head down, stop them and ask for higher hips.',
      ],
      [
        'Asekurując, unoś biodra dziecka, żeby odciążyć szyję, i pilnuj schowanej głowy. Nigdy jej nie dociskaj.',
        'When spotting, lift the child’s hips to keep weight off the neck and see that the head stays tucked. Never press on it.',
      ],
      [
        'Plaśnięcie plecami oznacza, że kulka otworzyła się za wcześnie. Powiedz: „nos przy kolanach do samego końca”.',
        'A slap of the back means the tuck opened too soon. Say “nose to knees right to the end”.',
      ],
    ],
    easier: [
      [
        'Zostań przy kołysce i pochylni; przewrót może kończyć się w siadzie.',
        'Stay with rocking and the wedge; the roll may end sitting down.',
      ],
    ],
    harder: [
      [
        'Zacznij ze stania, a po przewrocie od razu wyskocz w górę.',
        'Start from standing and go straight into a stretched jump after the roll.',
      ],
    ],
    mistakes: [
      ['Opieranie się na czubku głowy.', 'Resting on the crown of the head.'],
      [
        'Toczenie się przez jeden bark, bo ręce uginają się nierówno.',
        'Rolling over one shoulder because the arms bend unevenly.',
      ],
      ['Odpychanie się dłońmi za plecami przy wstawaniu.', 'Pushing off with the hands behind the back to get up.'],
    ],
    safety: [
      [
        'Przewroty odbywają się pojedynczo i tylko przy trenerze: stacje 2 i 3 działają na zmianę. Bez rozbiegu i bez skoku.',
        'Rolls are done one at a time and only beside the coach: stations 2 and 3 are open in turn. No run-up and no dive.',
      ],
      [
        'Ból szyi lub zawroty głowy kończą ćwiczenie. Dziecko po urazie szyi albo z zespołem Downa robi przewroty tylko za zgodą lekarza.',
        'Neck pain or dizziness ends the drill. A child with a past neck injury or with Down’s syndrome rolls only with a doctor’s approval.',
      ],
    ],
    equipment: [counted(thickMats, 2), counted(wedge, ['1–2', '1–2']), counted(['płaskie materace', 'flat mats'], 3)],
    diagram: [
      turnedMatsAt([40, 22], [40, 55], [40, 83]),
      itemAt('box', 40, 44),
      textAt(23, 44, 'pochylnia', 'wedge'),
      playerAt(40, 22),
      coachAt(47, 47),
      pointArrow('move', [40, 28], [40, 40]),
      pointArrow('move', [40, 63], [40, 76]),
      numbersAt([33, 22], [33, 53], [33, 83]),
    ],
    frames: [
      {
        caption: ['Kołyska na okrągłych plecach', 'Rocking on a round back'],
        elements: [playerAt(40, 22), coachAt(47, 22), pointArrow('move', [40, 26], [40, 35]), numberAt(33, 22, 1)],
      },
      {
        caption: ['Przewrót z pochylni z pomocą trenera', 'A spotted roll down the wedge'],
        elements: [playerAt(40, 43), coachAt(47, 47), pointArrow('move', [40, 47], [40, 61]), numberAt(33, 53, 2)],
      },
      {
        caption: ['Przewrót na płaskim materacu i wstanie', 'A roll on the flat mat to standing'],
        elements: [playerAt(40, 76), coachAt(47, 82), pointArrow('move', [40, 80], [40, 91]), numberAt(33, 83, 3)],
      },
    ],
  }),

  drill('technique', 'stanie-na-rekach-przy-scianie', {
    numbers: { age: [7, 18], minutes: [10, 15], players: [2, 16], levels: 'bia', intensity: 3 },
    tags: 'stanie-na-rekach sila napiecie-ciala technika',
    title: ['Stanie na rękach przy ścianie', 'Wall handstand'],
    summary: [
      'Wejście stopami po ścianie, brzuchem do niej, uczy prostej sylwetki bez ryzykownego wymachu. Każdy wchodzi tylko tak wysoko, jak umie zejść.',
      'Walking the feet up the wall, stomach towards it, teaches a straight shape without a risky kick-up. Everyone climbs only as high as they can climb down.',
    ],
    setup: [
      'Połóż materace krótszym bokiem do gładkiej ściany, co 2 m. Na każdym ćwiczy jedna osoba (1–3). Jej partner B stoi dalej od ściany, nieco z boku, liczy czas i ogląda sylwetkę.',
      'Lay the mats 2 m apart, short side against a bare wall. One gymnast (1–3) works on each. Their partner B stands further from the wall and a little to the side, counting and watching the shape.',
    ],
    steps: [
      [
        'Stań z ramionami przy uszach, napnij brzuch i pośladki, wyciągnij się w górę na 10 sekund. Tę samą sylwetkę masz pokazać do góry nogami.',
        'Stand with arms by your ears, tighten your stomach and bottom and stretch tall for 10 seconds. This is the shape you will show upside down.',
      ],
      [
        'Kucnij tyłem do ściany, połóż dłonie na szerokość barków i wejdź stopami na wysokość bioder. Wytrzymaj 5 sekund na prostych rękach i zejdź.',
        'Squat with your back to the wall, place your hands shoulder-width apart and walk your feet up to hip height. Hold for 5 seconds on straight arms and come down.',
      ],
      [
        'Gdy trener jest obok, wejdź wyżej i przesuń dłonie ku ścianie, na około 30 cm od niej. Dotykaj jej tylko palcami stóp przez 5–15 sekund.',
        'When the coach is beside you, climb higher and walk your hands in to about 30 cm from the wall. Touch it with your toes only for 5–15 seconds.',
      ],
      [
        'Odejdź dłońmi od ściany i zejdź po niej stopami. B mówi, czy ciało było proste, i zamieniacie się. Każdy ma 4 wejścia.',
        'Walk your hands away from the wall and your feet down it. B says whether the body was straight, and you swap. Each has 4 turns.',
      ],
    ],
    coaching: [
      [
        'Patrz z boku: nadgarstki, barki i biodra tworzą linię. Gdy brzuch wisi ku ścianie, każ schować żebra i ścisnąć pośladki.',
        'Look from the side: wrists, shoulders and hips form a line. If the stomach sags towards the wall, ask for ribs in and bottom tight.',
      ],
      [
        'Barki mają zakrywać uszy, a oczy patrzeć na dłonie bez zadzierania głowy.',
        'The shoulders should cover the ears, and the eyes see the hands without the head poking out.',
      ],
      [
        'Niech ćwiczący liczy na głos razem z partnerem. Wtedy na pewno oddycha.',
        'Have the gymnast count aloud with their partner. That way you know they are breathing.',
      ],
    ],
    easier: [
      [
        'Podpór przodem ze stopami opartymi o ścianę na wysokości kolan.',
        'Hold a front support with the feet on the wall at knee height.',
      ],
    ],
    harder: [
      [
        'Przy asekuracji trenera oderwij od ściany jedną stopę, potem na dwie sekundy obie.',
        'With the coach spotting, take one foot off the wall, then both for two seconds.',
      ],
    ],
    mistakes: [
      [
        'Uginanie łokci, przez co głowa zbliża się do materaca.',
        'Bending the elbows so that the head sinks towards the mat.',
      ],
      [
        'Stanie do ostatka sił, których brakuje potem na zejście.',
        'Holding on until no strength is left for the way down.',
      ],
    ],
    safety: [
      [
        'Do pionu wchodzi tylko ten, kogo trener asekuruje za biodra. Partner nie podtrzymuje i stoi poza miejscem możliwego upadku.',
        'Only the gymnast whose hips the coach is spotting goes to vertical. The partner does not support and stands clear of where they could fall.',
      ],
      [
        'Rozgrzej wcześniej nadgarstki. Gdy drżą ręce albo kręci się w głowie, trzeba zejść od razu, nigdy przewrotem.',
        'Warm up the wrists first. If the arms shake or the head spins, come down at once, and never by rolling out.',
      ],
    ],
    equipment: [counted(['cienkie materace', 'thin mats'], ['1 na stanowisko', '1 per station'])],
    diagram: [
      rectZone(14, 96, 70, 4),
      textAt(38, 92, 'ściana', 'wall'),
      turnedMatsAt(...rowPoints([26, 50, 74], [88])),
      numberedPlayersAt('A', ...rowPoints([26, 50, 74], [82])),
      playersAt('B', ...rowPoints([33, 57, 81], [70])),
      [26, 50, 74].map((x) => pointArrow('move', [x, 86], [x, 97])),
    ],
  }),

  drill('technique', 'przewrot-w-tyl-po-pochylni', {
    numbers: { age: [6, 14], minutes: [10, 15], players: [4, 14], levels: 'bi', intensity: 3 },
    tags: 'przewrot-w-tyl akrobatyka asekuracja technika',
    title: ['Przewrót w tył z pochylni', 'Backward roll down a slope'],
    summary: [
      'Spadek przenosi biodra nad głową, więc dziecko może skupić się na tym, co chroni szyję: mocnym odepchnięciu rękami.',
      'The slope carries the hips over the head, so the child can concentrate on what protects the neck: a strong push with the hands.',
    ],
    setup: [
      'W linii leżą: materac do ćwiczeń wstępnych (1), pochylnia (2) i materac do lądowania (3). Trener stoi z boku pochylni. Drugą pochylnię i trzeci materac rozstaw, jeśli jest drugi dorosły do asekuracji.',
      'In a line lie a mat for preparation (1), the wedge (2) and a landing mat (3). The coach stands beside the wedge. Set out the second wedge and third mat if there is another adult to spot.',
    ],
    steps: [
      [
        'Na materacu (1) przyjmij siad skulony z dłońmi przy uszach, wnętrzem do sufitu. Zrób 6 kołysek w tył, za każdym razem stawiając całe dłonie obok głowy, palcami do barków.',
        'On the mat (1), sit tucked with your hands by your ears, palms to the ceiling. Rock back 6 times, each time planting your whole hands beside your head, fingers towards the shoulders.',
      ],
      [
        'Usiądź na wysokim końcu pochylni (2), plecami do spadku. Przyciągnij brodę, ustaw dłonie przy uszach i czekaj na „już” trenera.',
        'Sit on the high end of the wedge (2) with your back to the slope. Tuck your chin, set your hands by your ears and wait for the coach’s “go”.',
      ],
      [
        'Potocz się w tył z kolanami przy brzuchu. Gdy dłonie dotkną pochylni, mocno ją odepchnij; trener w tej chwili unosi twoje biodra.',
        'Roll back with your knees to your stomach. As your hands touch the wedge, push it away hard; at that moment the coach lifts your hips.',
      ],
      [
        'Wyląduj na stopach na materacu (3), wstań i wróć bokiem do kołysek. Każdy robi 4–5 przewrotów.',
        'Land on your feet on the mat (3), stand up and walk round to the rocking mat. Everyone does 4–5 rolls.',
      ],
    ],
    coaching: [
      [
        'Łokcie celują w przód, na szerokość barków. Gdy rozjadą się na boki, ręce nie mają z czego pchać.',
        'The elbows point forwards, shoulder-width apart. Once they splay, the arms have nothing to push with.',
      ],
      [
        'Chwytaj oburącz za biodra i unoś je w górę. Pchanie pleców lub nóg dociska szyję do podłoża.',
        'Take the hips in both hands and lift upwards. Pushing the back or legs presses the neck into the wedge.',
      ],
      [
        'Kto staje w połowie, zwykle rozwinął kulkę. Wróć z nim do szybszej, ciasnej kołyski.',
        'A child who stalls halfway has usually opened the tuck. Go back to a quicker, tighter rock.',
      ],
    ],
    easier: [
      [
        'Ćwicz samą kołyskę ze stawianiem dłoni, bez przechodzenia przez głowę.',
        'Practise only the rock and the hand placement, without going over.',
      ],
    ],
    harder: [
      [
        'Zacznij z przysiadu i wyląduj w rozkroku na prostych nogach.',
        'Start from a squat and land in a straddle with straight legs.',
      ],
    ],
    mistakes: [
      ['Odrzucanie głowy w tył na początku ruchu.', 'Throwing the head back at the start.'],
      ['Skręcanie głowy i przetaczanie się przez bark.', 'Turning the head and rolling over one shoulder.'],
      ['Lądowanie na kolanach zamiast na stopach.', 'Landing on the knees instead of the feet.'],
    ],
    safety: [
      [
        'Każdy przewrót asekuruje dorosły. Na pochylnię wchodzi dopiero ten, kto w kołysce stawia obie dłonie płasko.',
        'An adult spots every roll. Only a child who plants both hands flat when rocking goes on to the wedge.',
      ],
      [
        'Nie ćwiczą dzieci z bólem szyi ani z przeciwwskazaniem do przewrotów. Koki i twarde spinki trzeba zdjąć z tyłu głowy.',
        'Children with neck pain or advised against rolling sit this out. Buns and hard clips must come off the back of the head.',
      ],
    ],
    equipment: [counted(wedge, 2), counted(landingMats, 3)],
    diagram: [
      turnedMatsAt([40, 28], [40, 67]),
      itemAt('box', 40, 56),
      textAt(21, 55, 'pochylnia', 'wedge'),
      playerAt(40, 28),
      coachAt(47, 58),
      pointArrow('move', [40, 34], [40, 51]),
      pointArrow('move', [40, 58], [40, 73]),
      numbersAt([33, 28], [33, 55], [33, 69]),
    ],
  }),

  drill('technique', 'gwiazda-po-linii', {
    numbers: { age: [6, 15], minutes: [10, 15], players: [3, 12], levels: 'bia', intensity: 3 },
    tags: 'gwiazda przerzut-bokiem akrobatyka technika',
    title: ['Gwiazda po linii', 'Cartwheel along a line'],
    summary: [
      'Ręka, ręka, noga, noga: cztery znaczniki na taśmie pokazują, czy przerzut bokiem idzie prosto i w równym rytmie.',
      'Hand, hand, foot, foot: four markers on a tape show whether the cartwheel travels straight and in an even rhythm.',
    ],
    setup: [
      'Połącz 2–3 materace w ścieżkę i naklej wzdłuż niej taśmę. Połóż na taśmie płaskie znaczniki: dwa dla dłoni (1, 2), na szerokość barków, i dwa dla stóp (3, 4). Trener stoi po stronie, w którą zwrócą się plecy dziecka.',
      'Join 2–3 mats into a strip and run tape along it. Lay flat markers on the tape: two for the hands (1, 2), shoulder-width apart, and two for the feet (3, 4). The coach stands on the side that the child’s back will face.',
    ],
    steps: [
      [
        'Stań na początku linii z ramionami w górze i zrób wypad wygodniejszą nogą. Jeśli z przodu jest lewa noga, pierwsza pójdzie lewa ręka.',
        'Stand at the start of the line with arms up and lunge on whichever leg feels natural. If the left leg is in front, the left hand goes first.',
      ],
      [
        'Zacznij od małej gwiazdy: postaw dłonie na 1 i 2 i przeskocz nisko, na ugiętych nogach, na ich drugą stronę. Powtórz 4 razy.',
        'Begin with a small cartwheel: put your hands on 1 and 2 and hop round them, low and with bent legs. Repeat 4 times.',
      ],
      [
        'Teraz mocno machnij tylną nogą i przenieś biodra nad dłońmi. Noga, która poszła w górę pierwsza, ląduje na 3, druga na 4.',
        'Now swing the back leg hard and take your hips over your hands. The leg that went up first lands on 3, the other on 4.',
      ],
      [
        'Zatrzymaj się z ramionami w górze i sprawdź, czy stopy są na taśmie. Zrób 6 prób na lepszą stronę i 2 małe gwiazdy na drugą.',
        'Stop with your arms up and check whether your feet are on the tape. Take 6 turns on your better side and 2 small cartwheels on the other.',
      ],
    ],
    coaching: [
      [
        'Powinny być słyszalne cztery równe dotknięcia. Gdy słychać dwa, mów rytm razem z dzieckiem.',
        'You should hear four even beats. If you hear two, say the rhythm along with the child.',
      ],
      [
        'Stopy lądują obok linii, gdy biodra idą dookoła, a nie górą. Poproś o dłuższy wypad i wyższy zamach.',
        'Feet land off the line when the hips go round instead of over. Ask for a longer lunge and a higher swing.',
      ],
      [
        'Dziecko patrzy na dłonie, dopóki pierwsza stopa nie stanie na materacu.',
        'The child looks at their hands until the first foot is on the mat.',
      ],
    ],
    easier: [
      [
        'Ułóż znaczniki po łuku i prostuj go w miarę postępów.',
        'Lay the markers in a curve and straighten it as the child improves.',
      ],
    ],
    harder: [
      [
        'Zakończ w wypadzie, twarzą do miejsca startu, z obiema stopami na taśmie przez trzy sekundy.',
        'Finish in a lunge facing the start, with both feet on the tape for three seconds.',
      ],
    ],
    mistakes: [
      ['Stawianie pierwszej dłoni tuż przy stopie.', 'Putting the first hand down right next to the foot.'],
      ['Uginanie łokci w chwili, gdy nogi są najwyżej.', 'Bending the elbows just as the legs are highest.'],
    ],
    safety: [
      [
        'Asekuruj od strony pleców, za biodra, z głową poza torem nóg. Kolejka czeka 2 m od ścieżki.',
        'Spot at the hips from behind the child’s back, with your head out of the path of the legs. The queue waits 2 m from the strip.',
      ],
      [
        'Materace nie mogą się rozsuwać, a znaczniki mają być płaskie i przyklejone: dłoń nie może trafić w szparę ani się poślizgnąć.',
        'The mats must not part and the markers must be flat and taped down, so that no hand finds a gap or slips.',
      ],
    ],
    equipment: [counted(gear.mats, ['2–3', '2–3']), counted(['taśma i płaskie krążki', 'tape and marker rings'], 4)],
    diagram: [
      itemAt('mat', 44, 72),
      rectZone(24, 71, 50, 2),
      itemsAt('ring', ...rowPoints([41, 47, 58, 67], [72])),
      playerAt(27, 72),
      coachAt(44, 85),
      pointArrow('move', [30, 64], [72, 64]),
      numbersAt(...rowPoints([41, 47, 58, 67], [56])),
    ],
  }),

  drill('tactics', 'uklad-z-czterech-elementow', {
    numbers: { age: [7, 15], minutes: [12, 18], players: [6, 24], levels: 'ia', intensity: 3 },
    tags: 'uklad kompozycja przejscia wspolpraca',
    title: ['Układ z czterech elementów', 'A four-skill routine'],
    summary: [
      'Pary wybierają cztery znane elementy i szukają takiej kolejności, w której koniec jednego jest początkiem następnego.',
      'Pairs choose four skills they know and look for an order in which the end of one is the start of the next.',
    ],
    setup: [
      'Ułóż ścieżkę z 3–4 materacy. Obok wyłóż 12 kart: po trzy z równowagą, przewrotem lub przetoczeniem, skokiem i pozą końcową. Osoba 1 ćwiczy, osoba 2 patrzy z boku. Pozostałe pary w tym czasie planują i próbują póz.',
      'Lay a strip of 3–4 mats. Beside it spread 12 cards: three each of balances, rolls, jumps and finishing poses. Gymnast 1 performs while gymnast 2 watches from the side. Meanwhile the other pairs plan and try out poses.',
    ],
    steps: [
      [
        'Para ma 2 minuty na wybór po jednym elemencie z każdej grupy, na przykład: waga (1), przewrót w przód (2), wyskok z półobrotem (3), poza w klęku (4). Karty zostają dla innych.',
        'The pair has 2 minutes to pick one skill from each group, for example an arabesque (1), a forward roll (2), a half-turn jump (3) and a kneeling pose (4). The cards stay for the others.',
      ],
      [
        'Osoba 1 przechodzi układ powoli. Osoba 2 wskazuje miejsca, w których trzeba było poprawić ustawienie albo się zastanowić. Potem zamiana.',
        'Gymnast 1 goes through the routine slowly. Gymnast 2 points out where they had to shuffle or stop to think. Then they swap.',
      ],
      [
        'Poprawcie najsłabsze połączenie: zmieńcie kolejność albo dodajcie krok, obrót lub przysiad. Każdy próbuje jeszcze 2 razy.',
        'Mend the weakest link: change the order or add a step, a turn or a squat. Each has 2 more tries.',
      ],
      [
        'Pokażcie układ innej parze, od postawy początkowej do pozy trzymanej 3 sekundy. Widzowie nazywają cztery elementy.',
        'Show the routine to another pair, from the starting stance to a pose held for 3 seconds. The audience names the four skills.',
      ],
    ],
    coaching: [
      [
        'Zamiast podawać rozwiązanie, zapytaj: „W jakiej pozycji kończysz przewrót i co można z niej zacząć?”.',
        'Instead of giving the answer, ask: “What position does your roll end in, and what can start from there?”',
      ],
      [
        'Szukaj zmiany poziomów: w dobrym układzie jest coś przy ziemi, coś w staniu i coś w powietrzu.',
        'Look for changes of level: a good routine has something on the floor, something standing and something in the air.',
      ],
      [
        'Oceniaj też ręce i stopy między elementami. Tam najczęściej znika napięcie.',
        'Watch hands and feet between the skills too. That is where tension most often disappears.',
      ],
    ],
    easier: [['Trzy elementy w kolejności podanej przez trenera.', 'Three skills in an order given by the coach.']],
    harder: [
      [
        'Para wykonuje układ równocześnie na dwóch ścieżkach, licząc do ośmiu.',
        'The pair performs in unison on two strips, counting in eights.',
      ],
    ],
    mistakes: [
      ['Wybór najtrudniejszych kart kosztem płynności.', 'Picking the hardest cards at the cost of flow.'],
      [
        'Zejście z materaca bez zaznaczenia końca układu.',
        'Walking off the mat without showing that the routine has ended.',
      ],
    ],
    safety: [
      [
        'Na kartach są tylko elementy, które dzieci wykonują już bez pomocy. Na ścieżce ćwiczy jedna osoba, zawsze w tym samym kierunku.',
        'The cards show only skills the children already do unaided. One gymnast uses the strip at a time, always in the same direction.',
      ],
    ],
    equipment: [counted(gear.mats, ['3–4', '3–4']), counted(['karty z elementami', 'skill cards'], 12)],
    diagram: [
      turnedMatsAt(...rowPoints([38], [38, 53, 68])),
      playerAt(38, 26, 'A', '1'),
      playerAt(22, 52, 'B', '2'),
      coachAt(66, 52),
      pointArrow('move', [38, 30], [38, 54]),
      pointArrow('jump', [38, 57], [38, 73]),
      numbersAt(...rowPoints([32], [33, 46, 61, 74])),
    ],
  }),

  drill('tactics', 'para-lustro-i-przeciwwaga', {
    numbers: { age: [7, 16], minutes: [10, 15], players: [4, 24], levels: 'bi', intensity: 2 },
    tags: 'pary zaufanie rownowaga wspolpraca',
    title: ['Lustro i przeciwwaga w parach', 'Mirror and counterbalance in pairs'],
    summary: [
      'Partnerzy najpierw zgrywają tempo bez dotyku, a potem powierzają sobie ciężar w pozycjach, których nie da się utrzymać samemu.',
      'Partners first match their timing without touching, then trust each other with their weight in positions nobody could hold alone.',
    ],
    setup: [
      'Dobierz pary o podobnym wzroście i wadze. A i B stają twarzą do siebie na materacu, 2 m od sąsiadów. Jeden materac zostaw wolny do pokazu. Naucz chwytu za nadgarstki i hasła „wracamy”.',
      'Pair children of similar height and weight. A and B face each other on a mat, 2 m from their neighbours. Keep one mat free for demonstrating. Teach the wrist-to-wrist grip and the call “back up”.',
    ],
    steps: [
      [
        'Lustro: A powoli unosi ramiona, kuca i staje na jednej nodze, a B porusza się równo z nim. Po minucie prowadzi B.',
        'Mirror: A slowly lifts the arms, squats and stands on one leg while B moves in time. After a minute B leads.',
      ],
      [
        'Litera V: zbliżcie palce stóp, chwyćcie się za nadgarstki i odchylajcie w przeciwne strony, aż ręce się wyprostują. Wytrzymajcie 5 sekund, 3 razy.',
        'The V: bring your toes close, grip wrists and lean away from each other until your arms are straight. Hold for 5 seconds, 3 times.',
      ],
      [
        'Krzesełka: z litery V zejdźcie jednocześnie do półprzysiadu, policzcie do trzech i razem wstańcie. Powtórzcie 4 razy.',
        'Chairs: from the V, sink together into a half squat, count to three and rise together. Repeat 4 times.',
      ],
      [
        'Połączcie ruch lustrzany z obiema przeciwwagami w pokaz na 20 sekund i zaprezentujcie go sąsiedniej parze.',
        'Link a mirrored movement and both counterbalances into a 20-second piece and show it to the next pair.',
      ],
    ],
    coaching: [
      [
        'W literze V ciało jest proste od pięt po głowę. Wypięte biodra znaczą, że dziecko jeszcze nie ufa: zmniejsz odchylenie.',
        'In the V the body is straight from heels to head. Hips sticking out mean the child does not trust it yet: reduce the lean.',
      ],
      [
        'Cięższy partner odchyla się mniej. Pozwól parze samej znaleźć punkt równowagi.',
        'The heavier partner leans less. Let the pair find the balance point themselves.',
      ],
      [
        'Jedna osoba liczy na głos wejście i wyjście, żeby oboje ruszali w tej samej chwili.',
        'One partner counts them in and out aloud so that both move at the same moment.',
      ],
    ],
    easier: [
      [
        'Oprzyjcie się dłońmi o dłonie i lekko pochylcie ku sobie, jak daszek.',
        'Put palms against palms and lean gently towards each other like a roof.',
      ],
    ],
    harder: [
      [
        'Stańcie bokiem, chwyćcie się jedną ręką i odchylcie w wachlarz.',
        'Stand side by side, grip with one hand and lean apart into a fan.',
      ],
    ],
    mistakes: [
      ['Przeciąganie partnera ugiętymi rękami.', 'Tugging at the partner with bent arms.'],
      ['Chwyt za same palce, który się wyślizguje.', 'Holding by the fingers, which slip.'],
    ],
    safety: [
      [
        'Chwyt puszcza się dopiero wtedy, gdy oboje stoją prosto. Na „wracamy” para kończy pozycję; puszczenie dla żartu kończy ćwiczenie.',
        'Let go only when both are upright. On “back up” the pair comes out of the position; letting go as a joke ends the drill.',
      ],
      [
        'Dłonie mają być suche, bez zegarków i bransoletek. Za plecami ćwiczących nie ma ściany ani sprzętu.',
        'Hands must be dry, with no watches or bracelets. There is no wall or apparatus behind either partner.',
      ],
    ],
    equipment: [onePerPair(gear.mats)],
    diagram: [
      itemsAt('mat', ...rowPoints([30, 70], [34, 70])),
      playersAt('A', [27.5, 34], [67.5, 34], [27.5, 70]),
      playersAt('B', [32.5, 34], [72.5, 34], [32.5, 70]),
      pointArrow('move', [25, 34], [18, 34]),
      pointArrow('move', [35, 34], [42, 34]),
    ],
  }),

  drill('tactics', 'sedziowie-ocena-ukladu', {
    numbers: { age: [8, 16], minutes: [10, 15], players: [6, 24], levels: 'ia', intensity: 1 },
    tags: 'ocena sedziowanie feedback uklad',
    title: ['Dziś my sędziujemy', 'Our turn to judge'],
    summary: [
      'Dzieci oceniają krótki układ według jednego kryterium naraz. Kto umie dostrzec napięte stopy u kolegi, zaczyna pilnować własnych.',
      'Children mark a short routine on one thing at a time. Anyone who can spot pointed feet in a friend starts to mind their own.',
    ],
    setup: [
      'Z trzech materacy ułóż planszę. Trzy metry dalej siada troje sędziów (S). Każdy ma trzy dwustronne karty z ocenami 1–5 i jedno kryterium: napięcie ciała, płynność albo zatrzymania. Trener prowadzi tabelę.',
      'Make a floor area from three mats. Three judges (S) sit three metres away. Each has three double-sided cards showing the marks 1–5 and one criterion: body tension, flow or held finishes. The coach keeps the score sheet.',
    ],
    steps: [
      [
        'Trener pokazuje trzy proste elementy raz starannie, raz niedbale. Ustalcie wspólnie, jak wygląda 5, a jak 3.',
        'The coach shows three simple skills once neatly and once sloppily. Agree together what a 5 looks like, and a 3.',
      ],
      [
        'Zawodnik zgłasza się uniesieniem ręki i wykonuje znany sobie układ, najwyżej 20 sekund.',
        'The gymnast presents with a raised arm and performs a routine they know, 20 seconds at most.',
      ],
      [
        'Na „trzy” sędziowie jednocześnie podnoszą karty. Jeden mówi, co się udało, a drugi daje jedną radę.',
        'On “three” the judges raise their cards together. One says what went well and another gives one tip.',
      ],
      [
        'Co trzy występy zmień sędziów. Jeśli starczy czasu, chętni powtarzają układ i próbują poprawić własną sumę.',
        'Change the judges after every three performances. If time allows, volunteers go again and try to raise their own total.',
      ],
    ],
    coaching: [
      [
        'Pytaj sędziego: „Co dokładnie było widać?”. „Ugięte kolana w gwieździe” pomaga, „słabo” nie.',
        'Ask the judge: “What exactly did you see?” “Bent knees in the cartwheel” helps; “not great” does not.',
      ],
      [
        'Nie ogłaszaj rankingu. Zapisuj wyniki po to, by każdy zobaczył, nad którym kryterium pracować.',
        'Do not announce a ranking. Record the marks so that each child can see which criterion to work on.',
      ],
    ],
    easier: [
      [
        'Wszyscy sędziowie patrzą tylko na lądowanie i pokazują 3, 4 albo 5.',
        'All the judges watch only the landing and show 3, 4 or 5.',
      ],
    ],
    harder: [
      [
        'Zawodnik najpierw sam podaje swoje trzy oceny i porównuje je z sędziowskimi.',
        'The gymnast first gives their own three marks and compares them with the judges’.',
      ],
    ],
    mistakes: [
      [
        'Punkty za przyjaźń albo za trudność, a nie za wykonanie.',
        'Marks for friendship or difficulty instead of execution.',
      ],
      ['Zerkanie na kartę sąsiada przed wyborem własnej.', 'Glancing at a neighbour’s card before choosing one’s own.'],
    ],
    safety: [
      [
        'Po siedzeniu trzeba się znów rozruszać, a przed widownią nie próbuje się nowych elementów. Nikogo nie zmuszaj do występu.',
        'After sitting, warm up again, and try no new skills in front of an audience. Make nobody perform against their will.',
      ],
    ],
    equipment: [
      counted(['karty z ocenami 1–5', 'score cards 1–5'], 9),
      counted(gear.mats, 3),
      ['tablica lub arkusz ocen', 'board or score sheet'],
    ],
    diagram: [
      turnedMatsAt([32, 52]),
      playerAt(32, 52),
      rectZone(62, 30, 18, 44),
      textAt(71, 25, 'sędziowie', 'judges'),
      [38, 52, 66].map((y) => [playerAt(74, y, 'neutral', 'S'), itemAt('card', 68, y)]),
      coachAt(50, 78),
    ],
  }),

  drill('tactics', 'tor-z-wyborem-trudnosci', {
    numbers: { age: [6, 12], minutes: [12, 18], players: [6, 20], levels: 'bia', intensity: 3 },
    tags: 'tor wybor samoocena punkty',
    title: ['Tor za jeden, dwa lub trzy punkty', 'A lane for one, two or three points'],
    summary: [
      'Na każdym przyrządzie dziecko samo wybiera trudność. Punkty dostaje tylko za czyste wykonanie, więc opłaca się znać swoje możliwości.',
      'At each piece of apparatus the child chooses the difficulty. Only a clean attempt scores, so it pays to know what you can do.',
    ],
    setup: [
      'Ustaw w linii, co 2 m: ławkę (1), materac (2), niską skrzynię (3) i obręcz (4). Pozostałe materace połóż przy ławce i za skrzynią. Pokaż po trzy wersje zadań, od najłatwiejszej, za 1, 2 i 3 punkty. Trener stoi między materacem a skrzynią.',
      'Set out in a line, 2 m apart: a bench (1), a mat (2), a low box (3) and a hoop (4). Put the other mats beside the bench and behind the box. Show three versions of each task, easiest first, worth 1, 2 and 3 points. The coach stands between mat and box.',
    ],
    steps: [
      [
        'Ławka (1): przejdź przodem, bokiem albo na palcach z obrotem pośrodku. Materac (2): przetocz się bokiem, zrób kołyskę do stania albo przewrót w przód.',
        'Bench (1): walk forwards, sideways or on tiptoe with a turn in the middle. Mat (2): do a log roll, a rock to stand or a forward roll.',
      ],
      [
        'Skrzynia (3): wejdź i zejdź, zeskocz prosto albo zeskocz pajacykiem. Obręcz (4): stań w niej na 3 sekundy na palcach, na jednej nodze albo w wadze.',
        'Box (3): step up and down, jump off straight or jump off in a star. Hoop (4): stand in it for 3 seconds on tiptoe, on one leg or in an arabesque.',
      ],
      [
        'Przed każdym zadaniem pokaż na palcach, za ile punktów ćwiczysz. Upadek, podparcie lub krok po lądowaniu to zero za to zadanie.',
        'Before each task, show on your fingers how many points you are going for. A fall, a hand down or a step on landing makes that task a zero.',
      ],
      [
        'Przejdź tor 4 razy, sumując punkty (najwyżej 12). Po każdym przejściu wolno utrudnić sobie tylko jedno zadanie.',
        'Go along the lane 4 times, adding up your points (12 at most). After each turn you may move up on only one task.',
      ],
    ],
    coaching: [
      [
        'Chwal głośno także decyzję o łatwiejszej wersji. To właśnie rozsądny wybór jest tu ćwiczony.',
        'Praise a decision to step down just as loudly. Choosing well is the very thing being practised.',
      ],
      [
        'Temu, kto dwa razy bezbłędnie zrobił „jedynkę”, zaproponuj „dwójkę” z twoją ręką w pogotowiu.',
        'Offer a child who has twice done a perfect “one” a try at the “two”, with your hand ready.',
      ],
    ],
    easier: [
      ['Zostaw po dwie wersje zadań i nie sumuj punktów.', 'Keep two versions of each task and do not add up points.'],
    ],
    harder: [
      [
        'Dziecko zapowiada sumę przed startem i stara się trafić dokładnie w nią.',
        'The child announces a total before starting and tries to hit it exactly.',
      ],
    ],
    mistakes: [
      ['Wybieranie „trójki”, bo wybrał ją kolega.', 'Choosing the “three” because a friend did.'],
      ['Zmiana decyzji w połowie skoku lub przewrotu.', 'Changing one’s mind halfway through a jump or roll.'],
    ],
    safety: [
      [
        'Przewrót wybierają tylko dzieci, którym trener już go zaliczył. Skrzynia sięga najwyżej do kolan.',
        'Only children the coach has already passed on the forward roll may choose it. The box is knee-high at most.',
      ],
      [
        'Na przyrządzie jest jedna osoba. Do obręczy się wchodzi, nie wskakuje, bo nadepnięta ucieka spod stopy.',
        'One child is on each piece at a time. Step into the hoop rather than jumping: trodden on, it shoots from under the foot.',
      ],
    ],
    equipment: [
      counted(['ławki gimnastyczne', 'gym benches'], ['1–2', '1–2']),
      counted(lowBox, 1),
      counted(landingMats, 3),
      counted(gear.hoops, 2),
    ],
    diagram: [
      itemAt('bench', 27, 70),
      turnedMatsAt([46, 70]),
      itemAt('box', 62, 70),
      itemAt('hoop', 84, 70),
      playerAt(8, 70),
      pointArrow('move', [11, 70], [21, 70]),
      pointArrow('move', [34, 70], [43, 70]),
      pointArrow('move', [49, 70], [59, 70]),
      pointArrow('jump', [65, 70], [77, 70]),
      numbersAt(...rowPoints([27, 46, 62, 84], [57])),
      coachAt(55, 84),
    ],
  }),

  drill('conditioning', 'obwod-sily-gimnastycznej', {
    numbers: { age: [8, 18], minutes: [12, 15], players: [6, 24], levels: 'bia', intensity: 4 },
    tags: 'sila brzuch obwod przygotowanie-motoryczne',
    title: ['Obwód siły gimnastycznej', 'Gymnastic strength circuit'],
    summary: [
      'Sześć stacji z ciężarem własnego ciała, na zmianę dla brzucha, nóg, ramion i grzbietu. Liczy się sylwetka, nie liczba powtórzeń.',
      'Six bodyweight stations that take stomach, legs, arms and back in turn. The shape counts, not the number of repetitions.',
    ],
    setup: [
      'Rozstaw sześć stacji z materacami w dwóch rzędach: 1–3 w jedną stronę, 4–6 z powrotem. Na stacji 2 postaw skrzynię, na 3 ławeczkę. Podziel dzieci na sześć grup po 1–4 osoby. Praca trwa 30 sekund, zmiana 20.',
      'Set out six stations with mats in two rows: 1–3 one way and 4–6 back. Put the box at station 2 and the small bench at 3. Form six groups of 1–4. Work lasts 30 seconds and the change 20.',
    ],
    steps: [
      [
        'Stacja 1, łódka: leżąc na plecach, dociśnij lędźwie, unieś łopatki i nogi. Trzymaj 5 sekund, odpocznij 2 i powtarzaj.',
        'Station 1, hollow: lying on your back, press the lower back down and lift shoulder blades and legs. Hold for 5 seconds, rest for 2 and repeat.',
      ],
      [
        'Stacja 2, wejścia: wchodź na skrzynię raz prawą, raz lewą nogą i na górze prostuj się z ramionami przy uszach.',
        'Station 2, step-ups: step onto the box with right and left leg in turn, stretching tall on top with arms by your ears.',
      ],
      [
        'Stacja 3, pompki: z dłońmi na ławeczce uginaj ręce, prowadząc łokcie blisko tułowia.',
        'Station 3, press-ups: with hands on the bench, bend your arms and keep the elbows close to the body.',
      ],
      [
        'Stacja 4, łuk: leżąc na brzuchu, unoś proste ramiona i nogi tuż nad materac na 3 sekundy.',
        'Station 4, arch: lying on your front, lift straight arms and legs just off the mat for 3 seconds at a time.',
      ],
      [
        'Stacja 5, wyskoki: z półprzysiadu wyskocz prosto w górę i zatrzymaj lądowanie. Stacja 6, podpór tyłem: unoś biodra do linii prostej na 5 sekund.',
        'Station 5, jumps: from a half squat, jump straight up and hold the landing. Station 6, back support: lift the hips into a straight line for 5 seconds at a time.',
      ],
      [
        'Na sygnał każda grupa idzie o stację dalej, z szóstej na pierwszą. Zróbcie 2 obwody, a między nimi 90 sekund przerwy na wodę.',
        'On the signal each group moves on one station, from the sixth to the first. Do 2 circuits with a 90-second water break between them.',
      ],
    ],
    coaching: [
      [
        'Stań tak, by widzieć stacje 1 i 3. Odstające lędźwie i opadające biodra to pierwsze oznaki zmęczenia.',
        'Stand where you can see stations 1 and 3. A lifting lower back and sagging hips are the first signs of fatigue.',
      ],
      [
        'Umów się z grupą: gdy sylwetka się psuje, przechodzi się na łatwiejszą wersję bez pytania.',
        'Agree with the group that when the shape breaks, they switch to an easier version without asking.',
      ],
      [
        'W drugim obwodzie ogłoś jeden wspólny szczegół, na przykład proste kolana w łódce, łuku i podporze.',
        'For the second circuit name one shared detail, such as straight knees in the hollow, arch and support.',
      ],
    ],
    easier: [
      [
        'Po 20 sekund pracy; łódka i podpór tyłem z ugiętymi nogami.',
        'Work for 20 seconds, with bent legs in the hollow and back support.',
      ],
    ],
    harder: [
      [
        'Po 40 sekund pracy; łódka z kołysaniem, pompki na podłodze.',
        'Work for 40 seconds, with a rocking hollow and press-ups on the floor.',
      ],
    ],
    mistakes: [
      ['Ściganie się na powtórzenia w połowie zakresu.', 'Racing through half-range repetitions.'],
      ['Wstrzymywanie oddechu w pozycjach statycznych.', 'Holding the breath in the static shapes.'],
    ],
    safety: [
      [
        'Ławeczkę i skrzynię zabezpiecz przed przesuwaniem; na skrzynię wchodzi się po kolei. Ból pleców lub stawu oznacza przerwę, nie zaciskanie zębów.',
        'Secure the bench and box against sliding, and take turns on the box. Pain in the back or a joint means a rest, not gritted teeth.',
      ],
    ],
    equipment: [
      counted(gear.mats, 6),
      counted(['ławeczka', 'small bench'], 1),
      counted(['niska skrzynia lub step', 'low box or step'], 1),
      ['stoper lub minutnik', 'stopwatch or timer'],
    ],
    surface: 'stations',
    diagram: [
      circuitStations.map(([x, y], index) => [rectZone(x - 9, y - 13, 18, 26), numberAt(x - 5, y - 8, index + 1)]),
      pointArrow('move', [30, 26], [40, 26]),
      pointArrow('move', [80, 41], [80, 59]),
      pointArrow('move', [40, 74], [30, 74]),
    ],
    frames: [
      {
        caption: ['Każda grupa ćwiczy 30 sekund na swojej stacji', 'Each group works for 30 seconds at its station'],
        elements: [numberedPlayersAt('A', ...circuitStations)],
      },
      {
        caption: ['Zmiana: wszyscy o jedną stację dalej', 'Change: everyone moves on one station'],
        elements: [
          numberedPlayersAt('A', ...circuitStations.slice(1), [20, 26]),
          pointArrow('move', [30, 26], [40, 26]),
          pointArrow('move', [60, 26], [70, 26]),
          pointArrow('move', [80, 41], [80, 59]),
          pointArrow('move', [70, 74], [60, 74]),
          pointArrow('move', [40, 74], [30, 74]),
          pointArrow('move', [20, 59], [20, 41]),
        ],
      },
    ],
  }),

  drill('conditioning', 'kolyska-i-wisy', {
    numbers: { age: [7, 18], minutes: [8, 12], players: [2, 14], levels: 'bia', intensity: 3 },
    tags: 'wisy drabinki chwyt barki',
    title: ['Zwisy i kołysanie', 'Hangs and swings'],
    summary: [
      'Krótkie zwisy na drabinkach lub drążku wzmacniają chwyt i barki, a małe wahadło oswaja z pierwszymi zamachami.',
      'Short hangs from wall bars or a bar strengthen grip and shoulders, and a small pendulum introduces the first swings.',
    ],
    setup: [
      'Ćwiczy się na co drugim przęśle drabinek, zawsze nad materacem; otwórz tyle stanowisk, ile masz materacy. Dobierz szczebel tak, by w zwisie stopy były 10–20 cm nad materacem. Reszta czeka 2 m dalej.',
      'Use every other section of the wall bars, always above a mat; open as many places as you have mats for. Choose a rung that leaves the feet 10–20 cm above the mat. The others wait 2 m away.',
    ],
    steps: [
      [
        'Stań na niskim szczeblu plecami do drabinki, chwyć szczebel nad głową i powoli opuść stopy. Wiś 10 sekund, 2 razy.',
        'Stand on a low rung with your back to the bars, grip a rung overhead and slowly lower your feet. Hang for 10 seconds, twice.',
      ],
      [
        'W kolejnym zwisie, nie uginając łokci, odsuń barki od uszu i znów je rozluźnij. Zrób to 5 razy.',
        'In the next hang, keeping the elbows straight, draw your shoulders away from your ears and release them. Do this 5 times.',
      ],
      [
        'Złącz nogi i kołysz nimi na boki jak wahadło zegara, 6 małych wahnięć. Na drążku kołysz się lekko w przód i w tył.',
        'Put your legs together and swing them from side to side like a clock pendulum, 6 small swings. On a bar, swing gently forwards and back.',
      ],
      [
        'W ostatnim zwisie 5 razy przyciągnij kolana do brzucha. Po każdym zadaniu zejdź, strząśnij dłonie i odpocznij co najmniej 30 sekund.',
        'In the last hang draw your knees to your stomach 5 times. After every task come down, shake out your hands and rest for at least 30 seconds.',
      ],
    ],
    coaching: [
      [
        'Patrz na palce. Gdy zaczynają się prostować, chwyt zaraz puści: każ zejść, choćby liczenie jeszcze trwało.',
        'Watch the fingers. Once they start to uncurl the grip is about to go: call the child down even if the count is not over.',
      ],
      [
        'Wahadło ma być małe i sztywne, ze złączonymi stopami. Luźne nogi szarpią barkami.',
        'The pendulum is small and tight, with feet together. Loose legs jerk the shoulders.',
      ],
    ],
    easier: [
      [
        'Zwis ze stopami opartymi o materac i ugiętymi kolanami.',
        'Hang with the feet resting on the mat and the knees bent.',
      ],
    ],
    harder: [
      [
        'Unieś proste nogi do poziomu i wytrzymaj 3 sekundy.',
        'Raise straight legs to horizontal and hold for 3 seconds.',
      ],
    ],
    mistakes: [
      ['Opadanie do zwisu z szarpnięciem.', 'Dropping into the hang with a jerk.'],
      [
        'Bezwładne opuszczanie nóg, tak że pięty uderzają o szczeble.',
        'Letting the legs fall so that the heels hit the rungs.',
      ],
    ],
    safety: [
      [
        'Przed zajęciami sprawdź mocowanie i szczeble. Ćwiczymy suchymi dłońmi, bez pierścionków i sznurków przy ubraniu.',
        'Check the fixings and rungs before class. Hands must be dry, with no rings and no cords on clothing.',
      ],
      [
        'Chwyt puszcza się dopiero po zatrzymaniu kołysania. Dziecko po zwichnięciu barku lub łokcia nie wisi bez zgody lekarza.',
        'Let go only once the swing has stopped. A child who has dislocated a shoulder or elbow does not hang without a doctor’s approval.',
      ],
    ],
    equipment: [
      counted(['drabinki lub drążek', 'wall bars or a bar'], 1),
      counted(['gruby materac asekuracyjny', 'thick landing mat'], ['1–2', '1–2']),
    ],
    diagram: [
      [28, 50, 72].map((x) => [itemAt('ladder', x, 14), itemAt('mat', x, 28), playerAt(x, 21)]),
      pointArrow('move', [53, 21], [61, 21]),
      coachAt(39, 36),
    ],
  }),

  drill('conditioning', 'wyskoki-na-skrzynie-i-ladowanie', {
    numbers: { age: [8, 18], minutes: [8, 12], players: [3, 16], levels: 'ia', intensity: 4 },
    tags: 'wyskoki moc ladowanie skrzynia',
    title: ['Wskok na skrzynię i ciche lądowanie', 'Box jumps and quiet landings'],
    summary: [
      'Kilka mocnych odbić z pełnym odpoczynkiem i zeskoki zatrzymane w miejscu: siła nóg rośnie razem z umiejętnością hamowania.',
      'A few powerful take-offs with full rest, and landings held on the spot: leg power grows together with the ability to brake.',
    ],
    setup: [
      'Ustaw 3–4 stabilne skrzynie o wysokości 20–40 cm, co 3 m, każdą z materacem za nią. Przy skrzyni ćwiczy do czterech osób podobnego wzrostu. Trener patrzy od strony materacy, żeby widzieć kolana.',
      'Set out 3–4 stable boxes 20–40 cm high, 3 m apart, each with a mat beyond it. Up to four gymnasts of similar height share a box. The coach watches from the mat side in order to see the knees.',
    ],
    steps: [
      [
        'Na podłodze zrób 5 wyskoków z zatrzymaniem: stopy na szerokość bioder, kolana nad stopami, ramiona w przód.',
        'On the floor, do 5 jumps with a held landing: feet hip-width apart, knees over the feet, arms forward.',
      ],
      [
        'Stań pół kroku przed skrzynią, zamachnij się ramionami i wskocz obunóż, całymi stopami. Wyprostuj się i zejdź. Zrób 2 serie po 4 wskoki.',
        'Stand half a step from the box, swing your arms and jump up with both feet, landing on the whole foot. Stand tall and step down. Do 2 sets of 4.',
      ],
      [
        'Dodaj zeskok w przód na materac: palce, pięty, ugięcie kolan i 3 sekundy bez ruchu. Znów 2 serie po 4.',
        'Add a jump forwards onto the mat: toes, heels, bend the knees and stay still for 3 seconds. Again 2 sets of 4.',
      ],
      [
        'Między seriami odpoczywaj minutę i licz, ile lądowań następnej osoby obyło się bez kroku.',
        'Rest for a minute between sets and count how many of the next gymnast’s landings need no step.',
      ],
    ],
    coaching: [
      [
        'Kolana schodzące się do środka to sygnał, by wrócić do skoków na podłodze.',
        'Knees that fall inwards are the signal to go back to jumps on the floor.',
      ],
      [
        'Jeśli ktoś ląduje na skrzyni w głębokim przysiadzie, jest dla niego za wysoka.',
        'If someone arrives on the box in a deep squat, it is too high for them.',
      ],
    ],
    easier: [
      [
        'Wejdź na skrzynię krokiem i ćwicz sam zeskok z 20 cm.',
        'Step onto the box and practise only the landing from 20 cm.',
      ],
    ],
    harder: [
      [
        'Przy zeskoku dodaj ćwierć obrotu, raz w prawo, raz w lewo.',
        'Add a quarter turn to the jump down, once right and once left.',
      ],
    ],
    mistakes: [
      ['Lądowanie na skrzyni z piętami poza krawędzią.', 'Landing on the box with the heels over the edge.'],
      ['Głośny zeskok na sztywne nogi.', 'A loud, stiff-legged landing.'],
    ],
    safety: [
      [
        'Używaj skrzyń z miękkim wierzchem, które się nie przesuwają. Nie zeskakujemy tyłem ani na materac, na którym ktoś stoi.',
        'Use padded boxes that cannot slide. Nobody jumps off backwards or onto a mat that is still occupied.',
      ],
      [
        'Skacz na początku części siłowej, póki nogi są świeże. Zahaczenie o krawędź albo ból kolana lub pięty kończy serię.',
        'Jump early in the conditioning, while legs are fresh. Clipping the edge, or pain in a knee or heel, ends the set.',
      ],
    ],
    equipment: [counted(['niskie skrzynie', 'low boxes'], ['3–4', '3–4']), counted(landingMats, ['3–4', '3–4'])],
    diagram: [
      [26, 50, 74].map((x) => [
        itemAt('box', x, 48),
        itemAt('mat', x, 57),
        playerAt(x, 28),
        pointArrow('jump', [x, 32], [x, 46]),
      ]),
      coachAt(50, 78),
    ],
  }),

  drill('conditioning', 'hollow-i-grzbiet-w-parach', {
    numbers: { age: [7, 18], minutes: [8, 10], players: [2, 24], levels: 'bia', intensity: 3 },
    tags: 'hollow arch napiecie-ciala brzuch',
    familySafe: true,
    title: ['Łódka i łuk w parach', 'Hollow and arch in pairs'],
    summary: [
      'Dwie sylwetki, z których składa się niemal każdy element gimnastyczny. Partner sprawdza napięcie, którego samemu nie widać.',
      'The two shapes that make up nearly every gymnastic skill. A partner checks the tension you cannot see for yourself.',
    ],
    setup: [
      'Każda para ma materac: A leży, B klęczy obok. Na wolnym materacu pokaż obie pozycje z ochotnikiem. Trener mierzy czas wszystkim naraz.',
      'Each pair has a mat: A lies on it and B kneels alongside. Use a spare mat to show both shapes with a volunteer. The coach times everyone together.',
    ],
    steps: [
      [
        'Łódka: A leży na plecach, dociska lędźwie, unosi łopatki i proste nogi, a dłonie trzyma nad udami. Wytrzymuje 15 sekund; B patrzy, czy pod plecami nie ma szpary.',
        'Hollow: A lies face up, presses the lower back down and lifts shoulder blades and straight legs, hands above the thighs. A holds for 15 seconds while B looks for a gap under the back.',
      ],
      [
        'Łuk: A obraca się na brzuch, wyciąga ramiona przy uszach i unosi je razem z nogami kilka centymetrów. Trzyma 15 sekund, patrząc w materac.',
        'Arch: A turns face down, stretches the arms by the ears and lifts them and the legs a few centimetres. A holds for 15 seconds, looking at the mat.',
      ],
      [
        'Próba kleju: A wraca do łódki, a B przez 5 sekund delikatnie próbuje rozsunąć stopy A. Potem zamiana ról; każdy robi 3 takie serie.',
        'The glue test: A returns to the hollow and for 5 seconds B gently tries to part A’s feet. Then swap; each does 3 such sets.',
      ],
      [
        'Na koniec każdy przetacza się 4 razy z łódki do łuku i z powrotem, nie dotykając materaca dłońmi ani stopami.',
        'To finish, each rolls from hollow to arch and back 4 times without hands or feet touching the mat.',
      ],
    ],
    coaching: [
      [
        'Lędźwie są ważniejsze niż nisko trzymane nogi. Gdy się odrywają, nogi idą wyżej.',
        'The lower back matters more than low legs. When it lifts, the legs go higher.',
      ],
      [
        'Łuk ma być długi, nie wysoki: powiedz „sięgnij do dwóch ścian naraz”.',
        'The arch should be long, not high: say “reach for both walls at once”.',
      ],
    ],
    easier: [
      [
        'Łódka z kolanami nad brzuchem, łuk z rękami wzdłuż tułowia, po 8 sekund.',
        'Hollow with knees over the stomach and arch with arms by the sides, 8 seconds each.',
      ],
    ],
    harder: [
      [
        'Łódka z ramionami przy uszach i 10 kołysań bez zmiany kształtu.',
        'Hollow with arms by the ears, rocking 10 times without changing shape.',
      ],
    ],
    mistakes: [
      ['Ciągnięcie samej głowy, gdy łopatki dalej leżą.', 'Craning the head while the shoulder blades stay down.'],
      ['Uginanie kolan i zadzieranie brody w łuku.', 'Bending the knees and lifting the chin in the arch.'],
    ],
    safety: [
      [
        'Partner dotyka tylko stóp i nigdy nie naciska na nogi ani plecy. Ból w krzyżu oznacza koniec pozycji.',
        'The partner touches only the feet and never presses on the legs or back. Pain in the lower back ends the hold.',
      ],
    ],
    equipment: [onePerPair(gear.mats), gear.stopwatch],
    diagram: [
      itemsAt('mat', ...rowPoints([30, 70], [32, 66])),
      playersAt('A', [30, 32], [70, 32], [30, 66]),
      playersAt('B', [33, 41], [73, 41], [33, 75]),
      pointArrow('move', [30, 28], [30, 18]),
    ],
  }),

  drill('game', 'tor-ninja', {
    numbers: { age: [6, 13], minutes: [12, 20], players: [6, 24], levels: 'bia', intensity: 4 },
    tags: 'tor-przeszkod zabawa technika ninja',
    title: ['Tor ninja', 'Ninja course'],
    summary: [
      'Nocna wyprawa przez most, pod laserami i po murze. Wygrywa cisza i dokładność, a nie czas.',
      'A night mission over a bridge, under lasers and across a wall. Silence and precision win, not speed.',
    ],
    setup: [
      'Ustaw tor w podkowę: ławka (1), materac (2), obręcze przyklejone do podłogi (3), niska skrzynia (4) i materac tuż za nią (5). Trzeci materac połóż wzdłuż ławki. Stań przy skrzyni jako strażnik.',
      'Build a horseshoe: a bench (1), a mat (2), hoops taped to the floor (3), a low box (4) and a mat right behind it (5). Lay the third mat along the bench. Stand by the box as the guard.',
    ],
    steps: [
      [
        'Podbiegnij na palcach do mostu (1) i przejdź po nim z ramionami w bok. Na materacu (2) przeczołgaj się pod niewidzialnymi laserami.',
        'Run on tiptoe to the bridge (1) and cross it with arms out. On the mat (2), crawl under the invisible lasers.',
      ],
      [
        'Dobiegnij do kamieni (3) i skacz obunóż z obręczy do obręczy. Wejdź na mur (4), zeskocz na materac (5) i zastygnij w pozie ninja na 3 sekundy.',
        'Run to the stones (3) and jump two-footed from hoop to hoop. Climb the wall (4), jump down to the mat (5) and freeze in a ninja pose for 3 seconds.',
      ],
      [
        'Po przejściu próbnym zaczyna się misja: 4 okrążenia. Każde głośne lądowanie to jeden alarm dla całej grupy.',
        'After a practice lap the mission begins: 4 laps. Every loud landing is one alarm for the whole group.',
      ],
      [
        'Policzcie alarmy i wspólnie zmieńcie jedno zadanie. W drugiej misji spróbujcie wywołać ich mniej.',
        'Count the alarms and change one task together. On the second mission try to set off fewer.',
      ],
    ],
    coaching: [
      [
        'Ogłaszaj alarm bez imienia, a ciche lądowanie z imieniem.',
        'Call an alarm without a name and a silent landing with one.',
      ],
      [
        'Gdy rośnie kolejka, daj czekającym zadanie: stanie na jednej nodze „na czatach”.',
        'If a queue builds, give those waiting a job: standing on one leg “on lookout”.',
      ],
    ],
    easier: [
      [
        'Most pokonuje się na czworakach, a z muru się schodzi.',
        'Cross the bridge on all fours and step down from the wall.',
      ],
    ],
    harder: [
      ['Po moście tyłem, a po kamieniach na jednej nodze.', 'Cross the bridge backwards and the stones on one leg.'],
    ],
    mistakes: [
      [
        'Doganianie poprzednika i wchodzenie na zajęty przyrząd.',
        'Catching up with the child ahead and getting onto occupied apparatus.',
      ],
      [
        'Odbieganie zaraz po zeskoku, bez zatrzymania.',
        'Running off straight after the jump without holding the landing.',
      ],
    ],
    safety: [
      [
        'Następny ninja rusza, gdy poprzedni zejdzie z materaca 2. Nie ma wyprzedzania ani biegu po ławce.',
        'The next ninja starts when the one ahead has left mat 2. No overtaking and no running on the bench.',
      ],
      [
        'Ze skrzyni zeskakuje się tylko na stopy: bez salt, kopnięć i przewrotów, nawet jeśli ktoś „umie”.',
        'Jumps from the box land on the feet only: no somersaults, kicks or rolls, even from those who say they can.',
      ],
    ],
    equipment: [counted(gear.bench, 1), counted(landingMats, 3), counted(gear.hoops, 4), counted(lowBox, 1)],
    diagram: [
      itemAt('bench', 36, 30),
      turnedMatsAt([62, 30], [38, 72]),
      itemsAt('hoop', [72, 72], [54, 72]),
      itemAt('box', 44, 72),
      playerAt(14, 30),
      pointArrow('run', [17, 30], [29, 30]),
      pointArrow('move', [43, 30], [59, 30]),
      pointArrow('run', [66, 30], [82, 40], [84, 60], [77, 69]),
      pointArrow('jump', [71, 72], [55, 72]),
      numbersAt([36, 22], [62, 17], [63, 83], [45, 83], [32, 72]),
    ],
  }),

  drill('game', 'lustro-nauczyciel-i-uczen', {
    numbers: { age: [5, 14], minutes: [6, 10], players: [2, 24], levels: 'bia', intensity: 1 },
    tags: 'lustro rownowaga koncentracja zabawa',
    familySafe: true,
    title: ['Nauczyciel i jego lustro', 'The teacher and the mirror'],
    summary: [
      'Jedno dziecko pokazuje pozę, drugie odbija ją aż po czubki palców. Cicha zabawa, która uczy widzieć ułożenie ciała.',
      'One child shows a pose and the other reflects it to the fingertips. A quiet game that teaches them to see how a body is placed.',
    ],
    setup: [
      'Para staje twarzą do siebie po dwóch stronach materaca. Jedno dziecko jest nauczycielem (N), drugie lustrem. Przypomnij kilka póz: bocian, gwiazda w staniu, kulka, siad równoważny.',
      'Partners face each other across a mat. One is the teacher (N) and the other the mirror. Remind them of a few poses: stork, standing star, tuck and V-sit.',
    ],
    steps: [
      [
        'Nauczyciel powoli przyjmuje pozę i zastyga. Lustro ją odbija: gdy on unosi prawą rękę, ono unosi lewą.',
        'The teacher moves slowly into a pose and freezes. The mirror reflects it: when the teacher lifts the right arm, the mirror lifts the left.',
      ],
      [
        'Oboje liczą szeptem do pięciu. Po 4 pozach zamieniają się rolami.',
        'Both whisper a count to five. After 4 poses they swap roles.',
      ],
      [
        'W drugiej rundzie lustro zamyka oczy, a nauczyciel zmienia jeden szczegół. Lustro ma go znaleźć i powtórzyć. Po 3 zagadki na osobę.',
        'In the second round the mirror shuts their eyes and the teacher changes one detail. The mirror has to find it and copy it. 3 puzzles each.',
      ],
      [
        'Na koniec para po cichu ustala, kto prowadzi, i porusza się 20 sekund. Trener zgaduje, które dziecko jest lustrem.',
        'Finally the pair secretly agrees who leads and moves for 20 seconds. The coach guesses which child is the mirror.',
      ],
    ],
    coaching: [
      [
        'Dobry nauczyciel to taki, za którym da się nadążyć. Powiedz to, zanim zaczną się wzajemnie gubić.',
        'A good teacher is one who can be followed. Say so before they start trying to lose each other.',
      ],
      [
        'Kieruj uwagę na drobiazgi: czy stopa jest obciągnięta, dokąd patrzy głowa, jak ułożone są palce.',
        'Draw attention to small things: is the foot pointed, where is the head looking, how are the fingers held?',
      ],
    ],
    easier: [
      [
        'Trener jest nauczycielem dla wszystkich, a obie stopy zostają na podłodze.',
        'The coach is everyone’s teacher and both feet stay on the floor.',
      ],
    ],
    harder: [
      [
        'Lustro ogląda trzy pozy z rzędu i odtwarza je z pamięci.',
        'The mirror watches three poses in a row and repeats them from memory.',
      ],
    ],
    mistakes: [
      ['Zmiana pozy, zanim partner zdąży ją przyjąć.', 'Changing pose before the partner has got into it.'],
      ['Kopiowanie samych rąk, bez nóg i tułowia.', 'Copying only the arms and forgetting legs and trunk.'],
    ],
    safety: [
      [
        'Bez mostków, szpagatów i stania na głowie: lustro może nie być tak gibkie jak nauczyciel i zawsze wolno mu odmówić.',
        'No bridges, splits or headstands: the mirror may be less supple than the teacher and may always say no.',
      ],
    ],
    equipment: [onePerPair(gear.mats)],
    diagram: [
      [30, 70].map((x) => [
        itemAt('mat', x, 48),
        playerAt(x - 7, 48, 'A', 'N'),
        playerAt(x + 7, 48, 'B'),
        pointArrow('move', [x - 5, 39], [x + 5, 39]),
      ]),
      textAt(50, 74, 'N – nauczyciel', 'N – teacher'),
    ],
  }),

  drill('game', 'dodaj-ruch-lancuch', {
    numbers: { age: [7, 15], minutes: [8, 12], players: [5, 14], levels: 'bia', intensity: 2 },
    tags: 'pamiec uklad zabawa koncentracja',
    title: ['Dodaj ruch', 'Add a move'],
    summary: [
      'Każdy powtarza to, co pokazali poprzednicy, i dokłada jeden element. Z zabawy pamięciowej powstaje układ całej grupy.',
      'Each child repeats what those before have shown and adds one skill. A memory game turns into the whole group’s routine.',
    ],
    setup: [
      'Dzieci odliczają i stają jedno obok drugiego 2 m od pięciometrowej maty, tak by każde widziało ćwiczącego. Ustalcie, z czego wolno wybierać: skoki, obroty, równowagi, przetoczenia i opanowane przewroty.',
      'The children number off and stand side by side 2 m from a five-metre mat, so that all can see the performer. Agree what they may choose from: jumps, turns, balances, sideways rolls and rolls they have mastered.',
    ],
    steps: [
      [
        'Osoba 1 wchodzi na matę, wykonuje jeden element, na przykład wyskok prosty, głośno go nazywa i wraca na miejsce.',
        'Child 1 steps onto the mat, performs one skill, such as a straight jump, names it aloud and goes back.',
      ],
      [
        'Osoba 2 powtarza ten element i dodaje własny. Osoba 3 pokazuje oba i dokłada trzeci.',
        'Child 2 repeats that skill and adds their own. Child 3 shows both and adds a third.',
      ],
      [
        'Kto zapomni, prosi grupę o podpowiedź bez słów. Nikt nie odpada. Po 6–7 elementach następna osoba zaczyna nowy łańcuch.',
        'Anyone who forgets asks the group for a hint without words. Nobody is out. After 6–7 skills the next child starts a new chain.',
      ],
      [
        'Wybierzcie ulubiony łańcuch i wykonajcie go po kolei bez zatrzymań, jeśli chcecie – do muzyki.',
        'Choose your favourite chain and perform it one by one without stopping, to music if you like.',
      ],
    ],
    coaching: [
      [
        'Czekający zaznaczają każdy element rękami. Lepiej pamiętają i nie stygną.',
        'Those waiting mark each skill with their arms. They remember better and stay warm.',
      ],
      [
        'Dzieci mniej pewne siebie ustaw na początku, gdy łańcuch jest jeszcze krótki.',
        'Put the less confident children first, while the chain is still short.',
      ],
    ],
    easier: [
      [
        'Łańcuch ma najwyżej 4 elementy, a grupa mówi ich nazwy na głos.',
        'The chain has 4 skills at most and the group calls out their names.',
      ],
    ],
    harder: [
      [
        'Każdy nowy element musi być na innym poziomie niż poprzedni i zaczynać się z jego pozycji końcowej.',
        'Each new skill must be on a different level from the last and start from its finishing position.',
      ],
    ],
    mistakes: [
      [
        'Niedbałe „odhaczanie” cudzych elementów, byle dojść do swojego.',
        'Rushing through other people’s skills to get to one’s own.',
      ],
      ['Dokładanie kilku ruchów naraz.', 'Adding several moves at once.'],
    ],
    safety: [
      [
        'Trener zatwierdza każdy nowy element. Kto go nie umie, robi łatwiejszy zamiennik, na przykład przetoczenie zamiast przewrotu.',
        'The coach approves every new skill. A child who cannot do it uses an easier stand-in, such as a log roll for a forward roll.',
      ],
    ],
    equipment: [['mata o długości 5 m', 'one 5 m mat'], optional(['muzyka', 'music'])],
    diagram: [
      turnedMatsAt([62, 50]),
      numberedPlayersAt('A', ...chainQueue),
      pointArrow('move', [30, 26], [58, 45]),
      pointArrow('move', [30, 38], [58, 52]),
      numbersAt([69, 42], [69, 50]),
      textAt(66, 72, 'powtórz i dodaj', 'repeat and add'),
    ],
    frames: [
      { caption: ['Osoba 1 pokazuje pierwszy element', 'Child 1 shows the first skill'], elements: chainTurn(1) },
      {
        caption: ['Osoba 2 powtarza go i dodaje drugi', 'Child 2 repeats it and adds a second'],
        elements: chainTurn(2),
      },
      {
        caption: ['Osoba 3 powtarza oba i dodaje trzeci', 'Child 3 repeats both and adds a third'],
        elements: chainTurn(3),
      },
    ],
  }),

  drill('game', 'sztafeta-akrobatyczna', {
    numbers: { age: [6, 12], minutes: [10, 15], players: [6, 18], levels: 'bia', intensity: 4 },
    tags: 'sztafeta przewrot druzyna zabawa',
    title: ['Sztafeta akrobatyczna', 'Rolling relay'],
    summary: [
      'Drużyny toczą się przez trzy materace. Punkty są za staranność, a stoper mierzy tylko czas rundy, więc pośpiech się nie opłaca.',
      'Teams roll their way along three mats. Points are for neatness and the stopwatch only times the round, so rushing does not pay.',
    ],
    setup: [
      'Dla każdej z 2–3 drużyn ułóż tor z trzech materacy, z 3 m odstępu między torami. Drużyny A i B czekają na starcie. Trener stoi między torami, przy środkowych materacach.',
      'For each of 2–3 teams lay a lane of three mats, with 3 m between lanes. Teams A and B wait at the start. The coach stands between the lanes, by the middle mats.',
    ],
    steps: [
      [
        'Na pierwszym materacu połóż się w poprzek i przetocz jak naleśnik, z prostymi rękami i nogami.',
        'On the first mat, lie across it and roll like a log, with straight arms and legs.',
      ],
      [
        'Na drugim zatrzymaj się w przysiadzie i zrób jeden przewrót w przód. Na trzecim zrób kołyskę, wstań i zastygnij na mecie z ramionami w górze.',
        'On the second, stop in a squat and do one forward roll. On the third, rock back, stand up and freeze at the finish with arms raised.',
      ],
      [
        'Uniesione ramiona to sygnał dla następnej osoby. Wróć na koniec rzędu zewnętrzną stroną toru.',
        'Raised arms are the signal for the next child. Return to the back of the line along the outside of the lane.',
      ],
      [
        'Po próbie rozegrajcie 3 rundy po 2 minuty. Drużyna ma punkt za każde przejście zakończone trzema sekundami bez ruchu.',
        'After a practice go, play 3 rounds of 2 minutes. The team scores for every turn that ends with three seconds of stillness.',
      ],
    ],
    coaching: [
      [
        'Gdy przewroty robią się krzywe, zatrzymaj rundę i ogłoś, że punkt jest tylko za przewrót z pełnego zatrzymania.',
        'When rolls start going crooked, stop the round and announce that only a roll from a full stop scores.',
      ],
      [
        'Naleśnik zjeżdża z materaca, gdy barki i biodra nie obracają się razem. Przypomnij o napiętym brzuchu.',
        'A log roll veers off when shoulders and hips do not turn together. Remind them to keep the stomach tight.',
      ],
    ],
    easier: [['Zamiast przewrotu trzy zajęcze skoki.', 'Three bunny hops instead of the forward roll.']],
    harder: [
      [
        'Po przewrocie wyskok z pełnym obrotem i zatrzymane lądowanie.',
        'Follow the roll with a full-turn jump and a held landing.',
      ],
    ],
    mistakes: [
      ['Wpadanie w przewrót prosto z biegu.', 'Going into the roll straight from a run.'],
      ['Start, gdy poprzednik jest jeszcze na materacu.', 'Starting while the previous child is still on the mat.'],
    ],
    safety: [
      [
        'Przewrót robią tylko dzieci, które umieją go bez pomocy; pozostałe skaczą po zajęczemu za tyle samo punktów.',
        'Only children who can roll unaided do the forward roll; the others bunny-hop for the same points.',
      ],
      [
        'Po każdej rundzie dosuń materace. Komu kręci się w głowie, ten siada i opuszcza kolejkę.',
        'Push the mats back together after every round. Anyone who feels dizzy sits down and misses a turn.',
      ],
    ],
    equipment: [counted(gear.mats, ['6–9', '6–9']), gear.stopwatch],
    diagram: [
      turnedMatsAt(...rowPoints([32, 68], [38, 53, 68])),
      playerAt(32, 24),
      playerAt(68, 24, 'B'),
      pointArrow('move', [32, 28], [32, 80]),
      pointArrow('move', [68, 28], [68, 80]),
      textAt(50, 24, 'start', 'start'),
      textAt(50, 80, 'meta', 'finish'),
    ],
  }),

  drill('cooldown', 'rozciaganie-nog-i-plecow', {
    numbers: { age: [6, 99], minutes: [6, 10], players: [1, 30], levels: 'bia', intensity: 1 },
    tags: 'rozciaganie wyciszenie oddech elastycznosc',
    familySafe: true,
    title: ['Rozciąganie nóg i pleców', 'Stretching legs and back'],
    summary: [
      'Pięć spokojnych pozycji dla mięśni, które pracowały przy skokach i przewrotach. To wyciszenie, nie trening szpagatu.',
      'Five calm positions for the muscles that worked in jumps and rolls. This is winding down, not splits training.',
    ],
    setup: [
      'Grupa siada na materacach wzdłuż boków kwadratu, twarzą do środka. Trener pokazuje pozycje na materacu pośrodku. Włącz cicho muzykę.',
      'The group sits on mats along the sides of a square, facing in. The coach shows the positions on a mat in the middle. Put the music on low.',
    ],
    steps: [
      [
        'W siadzie prostym wydłuż plecy i pochyl się z bioder, kładąc dłonie na goleniach. Zostań 20 sekund, 2 razy.',
        'Sitting with legs straight, lengthen your back and fold from the hips, hands on shins. Stay for 20 seconds, twice.',
      ],
      [
        'Złącz podeszwy i pozwól kolanom opaść na boki. Siedź prosto przez 30 sekund.',
        'Put the soles together and let the knees fall open. Sit tall for 30 seconds.',
      ],
      [
        'W klęku jednonóż przesuń biodra lekko w przód, aż poczujesz ciągnięcie z przodu uda tylnej nogi. Po 30 sekund na stronę.',
        'Kneeling on one knee, ease the hips forwards until you feel a stretch at the front of the rear thigh. 30 seconds each side.',
      ],
      [
        'Połóż się na plecach, rozłóż ramiona i przełóż ugięte kolana na jedną stronę. Po 30 sekundach zmień stronę.',
        'Lie on your back, spread your arms and lower your bent knees to one side. After 30 seconds change sides.',
      ],
      [
        'Przyciągnij kolana do klatki, weź 5 wolnych oddechów i wstań przez bok.',
        'Hug your knees to your chest, take 5 slow breaths and roll onto your side to get up.',
      ],
    ],
    coaching: [
      [
        'Patrz na twarze: grymas lub wstrzymany oddech znaczy, że trzeba się trochę wycofać.',
        'Watch the faces: a grimace or held breath means it is time to ease off.',
      ],
      [
        'W skłonie prowadzi pępek, nie czoło. Mały skłon z długimi plecami daje więcej niż głęboki z garbem.',
        'The navel leads the fold, not the forehead. A small fold with a long back does more than a deep, hunched one.',
      ],
    ],
    easier: [
      [
        'Ugnij kolana w skłonie i usiądź na złożonej bluzie.',
        'Bend the knees in the fold and sit on a folded sweatshirt.',
      ],
    ],
    harder: [
      [
        'Wydłuż pozycje do 45 sekund, a w klęku unieś ramię po stronie tylnej nogi.',
        'Extend the holds to 45 seconds and, when kneeling, raise the arm on the side of the back leg.',
      ],
    ],
    mistakes: [
      ['Pogłębianie skłonu szarpnięciami.', 'Bouncing to get deeper into the fold.'],
      [
        'Wyginanie krzyża w klęku zamiast przesunięcia bioder.',
        'Arching the lower back when kneeling instead of moving the hips.',
      ],
    ],
    safety: [
      [
        'Nikt nikogo nie dociska, także trener. Ma być czuć łagodne ciągnięcie w mięśniu, nigdy ból w stawie ani mrowienie.',
        'Nobody pushes anyone further, the coach included. It should be a gentle pull in the muscle, never joint pain or tingling.',
      ],
    ],
    equipment: [onePerPerson(gear.mats), gear.quietMusic],
    diagram: [
      rectZone(32, 22, 36, 60),
      itemAt('mat', 50, 52),
      coachAt(50, 52),
      playersAt('A', [50, 22], [68, 38], [68, 66], [50, 82], [32, 66], [32, 38]),
    ],
  }),

  drill('cooldown', 'lalka-szmaciana-i-oddech', {
    numbers: { age: [5, 99], minutes: [4, 6], players: [1, 30], levels: 'bia', intensity: 1 },
    tags: 'oddech relaks wyciszenie kregoslup',
    familySafe: true,
    title: ['Szmaciana lalka i oddech', 'Rag doll and breathing'],
    summary: [
      'Po godzinie napinania ciało uczy się czegoś odwrotnego: mięknie kawałek po kawałku, aż porusza się tylko brzuch.',
      'After an hour of staying tight, the body learns the opposite: it softens bit by bit until only the tummy moves.',
    ],
    setup: [
      'Każdy staje na swoim materacu, w dwóch rzędach przed trenerem. Jeśli się da, przygaś światło. Mów coraz ciszej i wolniej.',
      'Everyone stands on their own mat, in two rows facing the coach. Dim the lights if you can. Speak more and more softly and slowly.',
    ],
    steps: [
      [
        'Wyciągnij się w górę jak lalka na sznurkach. Trener „odcina” je po kolei: opadają dłonie, łokcie, ramiona i głowa.',
        'Stretch up like a puppet on strings. The coach “cuts” them one by one: hands, elbows, arms and head drop.',
      ],
      [
        'Ugnij kolana, zwieś tułów i przez 10 sekund kołysz luźnymi rękami. Powoli się wyprostuj i powtórz całość.',
        'Bend your knees, let your body hang and sway your loose arms for 10 seconds. Uncurl slowly and do it all again.',
      ],
      [
        'Przez przysiad połóż się na plecach z dłońmi na brzuchu. Weź 8 oddechów: wdech nosem unosi dłonie, dłuższy wydech je opuszcza.',
        'Squat, then lie on your back with your hands on your tummy. Take 8 breaths: breathing in through the nose lifts the hands and a longer breath out lowers them.',
      ],
      [
        'Poleż pół minuty w ciszy. Porusz palcami, przeciągnij się i usiądź.',
        'Lie in silence for half a minute. Wiggle your fingers, stretch and sit up.',
      ],
    ],
    coaching: [
      [
        'Gimnastycy nawet leżąc obciągają stopy. Gdy stopy same rozchylą się na boki, napięcie naprawdę puściło.',
        'Gymnasts point their feet even lying down. When the feet fall open by themselves, the tension has really gone.',
      ],
      [
        'Nie uciszaj chichotu podniesionym głosem. Stań bliżej i mów dalej szeptem.',
        'Do not raise your voice at giggles. Move closer and carry on in a whisper.',
      ],
    ],
    easier: [
      [
        'Zrób lalkę w siadzie skrzyżnym i zostań przy 4 oddechach.',
        'Do the doll sitting cross-legged and keep to 4 breaths.',
      ],
    ],
    harder: [
      [
        'Licz w myślach: wdech do trzech, wydech do pięciu, przez 10 oddechów.',
        'Count silently: in for three and out for five, for 10 breaths.',
      ],
    ],
    mistakes: [
      ['Rzucanie się na materac zamiast powolnego zejścia.', 'Flopping onto the mat instead of going down slowly.'],
      ['Nabieranie powietrza na siłę, z uniesionymi barkami.', 'Forcing the breath in with raised shoulders.'],
    ],
    safety: [
      [
        'Ze zwisu tułowia i z leżenia podnosimy się powoli, głowa na końcu. Kto miewa zawroty, nie opuszcza głowy poniżej bioder.',
        'Come up slowly from hanging and from lying, head last. Anyone prone to dizziness keeps the head above the hips.',
      ],
    ],
    equipment: [onePerPerson(gear.mats)],
    diagram: [playersOnMats(...sixPlaces), coachAt(50, 14)],
  }),

  drill('cooldown', 'kot-slimak-mobilnosc-kregoslupa', {
    numbers: { age: [6, 99], minutes: [5, 7], players: [1, 24], levels: 'bia', intensity: 1 },
    tags: 'mobilnosc kregoslup oddech wyciszenie',
    familySafe: true,
    title: ['Kot i ślimak', 'Cat and snail'],
    summary: [
      'Łagodne ruchy kręgosłupa w klęku podpartym rozluźniają plecy po łukach, podporach i lądowaniach.',
      'Gentle movements of the spine on all fours ease the back after arches, supports and landings.',
    ],
    setup: [
      'Każdy klęka na materacu: dłonie pod barkami, kolana pod biodrami. Trener ustawia się bokiem do grupy, żeby było widać linię pleców. Numery na rysunku to trzy kolejne pozycje, które wszyscy robią razem.',
      'Everyone kneels on a mat, hands under shoulders and knees under hips. The coach is side-on to the group so that the line of the back shows. The numbers in the picture are the three positions, which everyone does together.',
    ],
    steps: [
      [
        'Kot (1): z wydechem wypchnij plecy do sufitu, z wdechem łagodnie je opuść i spójrz przed dłonie. Powtórz 6 razy.',
        'Cat (1): breathing out, push your back to the ceiling; breathing in, lower it gently and look just past your hands. Repeat 6 times.',
      ],
      [
        'Kot szuka ogona (2): zbliż prawy bark do prawego biodra i obejrzyj się, potem w lewo. Po 4 razy na stronę.',
        'Cat looks for its tail (2): bring your right shoulder towards your right hip and look back, then to the left. 4 times each side.',
      ],
      [
        'Ślimak (3): usiądź na piętach, oprzyj czoło o materac i schowaj ręce wzdłuż nóg. Zostań w skorupce na 5 oddechów.',
        'Snail (3): sit on your heels, rest your forehead on the mat and tuck your arms along your legs. Stay in the shell for 5 breaths.',
      ],
      [
        'Ślimak wystawia rogi: przesuń dłonie daleko w przód i wróć do klęku podpartego. Przejdź całość jeszcze raz, wolniej.',
        'The snail puts out its horns: slide your hands far forwards and return to all fours. Go through it all once more, slower.',
      ],
    ],
    coaching: [
      [
        'Ruch zaczyna się od „ogona” i falą dochodzi do głowy. Szukaj odcinka pleców, który zostaje płaski.',
        'The movement starts at the “tail” and ripples to the head. Look for the part of the back that stays flat.',
      ],
      [
        'Bardzo gibkie dzieci zapadają się w krzyżu. Poproś je o połowę wygięcia i pełne zaokrąglenie.',
        'Very supple children collapse into the lower back. Ask them for half the dip and all of the rounding.',
      ],
    ],
    easier: [
      ['Przy zmęczonych nadgarstkach oprzyj się na przedramionach.', 'With tired wrists, rest on the forearms.'],
    ],
    harder: [
      [
        'Połącz ślimaka i kota w jedną płynną falę w przód i w tył, z zamkniętymi oczami.',
        'Join snail and cat into one smooth wave forwards and back, with eyes closed.',
      ],
    ],
    mistakes: [
      ['Uginanie łokci zamiast ruchu pleców.', 'Bending the elbows instead of moving the back.'],
      ['Zarzucanie głowy do tyłu przy wdechu.', 'Flinging the head back on the breath in.'],
    ],
    safety: [
      [
        'W ślimaku ciężar spoczywa na piętach, nie na głowie. Kogo bolą kolana, ten zwija się w kłębek, leżąc na boku.',
        'In the snail the weight rests on the heels, not the head. Anyone with sore knees curls up lying on their side.',
      ],
    ],
    equipment: [onePerPerson(gear.mats)],
    diagram: [
      itemsAt('mat', ...rowPoints([26, 50, 74], [44]), [38, 72], [62, 72]),
      numberedPlayersAt('A', ...rowPoints([26, 50, 74], [44])),
      numbersAt(...rowPoints([26, 50, 74], [34])),
      coachAt(50, 14),
    ],
  }),

  drill('cooldown', 'rownowaga-na-jednej-nodze-cicho', {
    numbers: { age: [5, 99], minutes: [4, 6], players: [1, 30], levels: 'bia', intensity: 1 },
    tags: 'rownowaga wyciszenie stabilizacja koncentracja',
    familySafe: true,
    title: ['Cicha równowaga na jednej nodze', 'Quiet balance on one leg'],
    summary: [
      'Trzy nieruchome pozycje w zupełnej ciszy. Rozbiegana grupa odzyskuje skupienie, a stopy uczą się drobnych korekt.',
      'Three still positions in complete silence. A lively group regains its focus while the feet learn to make tiny corrections.',
    ],
    setup: [
      'Ułóż cienkie materace w rogach kwadratu, a przy większej grupie także wzdłuż boków. Trener stoi pośrodku. Ćwiczymy boso; każdy wybiera nieruchomy punkt na wysokości oczu.',
      'Lay thin mats at the corners of a square, and along its sides for a bigger group. The coach stands in the middle. Work barefoot; everyone picks a fixed spot at eye level.',
    ],
    steps: [
      [
        'Stań ze złączonymi stopami i przez 3 oddechy poczuj, jak pięty i palce opierają się o materac.',
        'Stand with feet together and for 3 breaths feel your heels and toes resting on the mat.',
      ],
      [
        'Bocian: unieś kolano przed siebie, ramiona w bok. Wytrzymaj 15 sekund na każdej nodze.',
        'Stork: lift one knee in front, arms out. Hold for 15 seconds on each leg.',
      ],
      [
        'Mała jaskółka: wyciągnij prostą nogę w tył, nisko nad materacem, i lekko pochyl tułów. Po 10 sekund na nogę.',
        'Little swallow: stretch one straight leg behind, low over the mat, and tilt the body slightly. 10 seconds on each leg.',
      ],
      [
        'Flaming: oprzyj stopę o łydkę i zostań tak na 4 oddechy, potem zmień nogę. Odstaw stopę tak, żeby nikt tego nie usłyszał.',
        'Flamingo: rest one foot on the calf and stay for 4 breaths, then change legs. Put the foot down so that nobody hears it.',
      ],
    ],
    coaching: [
      [
        'Powiedz, że drganie kostki to dobra praca, a podparcie nie jest przegraną. Dzieci przestaną skakać, by się ratować.',
        'Say that a wobbling ankle is good work and a toe down is not losing. The children will stop hopping to save themselves.',
      ],
      [
        'Stój nieruchomo i pokazuj zmiany gestem. Chodzący trener ściąga na siebie wzrok i psuje równowagę.',
        'Stand still and signal changes with a gesture. A coach who walks about draws the eyes and upsets the balance.',
      ],
    ],
    easier: [['Palce uniesionej nogi dotykają materaca.', 'The toes of the free leg touch the mat.']],
    harder: [['W pozycji bociana zamknij oczy na 5 sekund.', 'In the stork, close your eyes for 5 seconds.']],
    mistakes: [
      ['Wypychanie biodra nogi podporowej w bok.', 'Pushing the hip of the standing leg out to the side.'],
      ['Zerkanie na sąsiadów zamiast na swój punkt.', 'Glancing at neighbours instead of one’s own spot.'],
    ],
    safety: [
      [
        'Stań na środku materaca, z dala od krawędzi, i nie opieraj stopy o kolano. Kto czuje się niepewnie, ćwiczy przy ścianie.',
        'Stand in the middle of the mat, away from its edge, and do not rest the foot on the knee. Anyone unsteady works beside a wall.',
      ],
    ],
    equipment: [onePerPerson(gear.mats)],
    diagram: [rectZone(32, 22, 36, 60), coachAt(50, 52), playersOnMats(...rowPoints([38, 62], [31, 73]))],
  }),
];
