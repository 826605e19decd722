/*
 * Builds a list of climbing drills once, when the module loads, and exports it in the order
 * warm-up, technique, tactics, conditioning, game, cool-down. Each entry is one call to the shared
 * builder, which gets a category, a slug and a record of Polish and English texts, number ranges,
 * equipment and a diagram. The constants above the list hold safety texts, equipment names and
 * picture parts that several drills reuse, and the small functions turn coordinates into lists of
 * diagram elements. Shared values enter several drills as the same object, so treat them as
 * read-only.
 */
import {
  type ColorName,
  counted,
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
  rowPoints,
  type Text,
  textAt,
} from '../notation';

/**
 * Ties every drill below to the same two arguments, so an entry gives only its category, its slug
 * and its content. Five drills are done away from the wall and name their own surface: 'stations'
 * for core-i-antagonisty and 'studio' for the floor warm-up, the forearm stretches, the
 * self-massage and the body scan. The same five set familySafe; the drills that use the wall, a
 * rope or the hanging bar set neither field. Slugs and tags are written without Polish diacritics,
 * with spaces between tags and hyphens inside a tag of several words, as in 'trzy-punkty'.
 */
const drill = exerciseAuthoring('wspinaczka', 'wall');

/**
 * Every text pair is Polish first, English second, and nothing in the strings marks the language,
 * so swapped entries would show up only to a reader. The annotation matters too: without it
 * TypeScript would infer string[], which says nothing about a pair. This rule goes into each drill
 * that has people above crash mats, but not into the five floor drills or
 * asekuracja-wezel-komendy, which relies on the rope rule. The 20 cm figure is repeated in the
 * equipment of trawers-nisko, so change both together.
 */
const crashMatSafety: Text = [
  'Pod całą ścianą leżą materace o grubości co najmniej 20 cm, bez szczelin. W strefie upadku jest tylko wspinacz i osoba, która go asekuruje.',
  'Crash mats at least 20 cm thick lie under the whole wall, with no gaps. Only the climber and the person securing them are in the fall zone.',
];
/**
 * Used where people stay low enough to jump off, such as the traverses and the children's games,
 * and there it directly follows the crash mat rule. Drills on problems of up to 3 m leave it out,
 * and most of them word their own limit for children's feet instead. The 1.5 m figure is therefore
 * written out again in trzy-punkty-podparcia, ciche-stopy, czytanie-trasy, odpoczynek-na-scianie,
 * projekt-boulderowy, piramida-boulderowa and wspinaczka-po-kolorze. Changing it here alone would
 * leave the drills contradicting one another.
 */
const jumpHeightSafety: Text = [
  'Wchodzimy tylko tak wysoko, by móc bezpiecznie zeskoczyć na materac (dzieci najwyżej około 1,5 m). Lądujemy na obie ugięte nogi.',
  'Climb only as high as you can safely jump down to the mat (about 1.5 m at most for children). Land on both feet with bent knees.',
];
/**
 * Belongs to the three drills whose setup names a spotter: wspinaczka-po-kolorze,
 * flagowanie-biodra and projekt-boulderowy. Who spots differs between them: an adult in the first,
 * a member of the group of three in the second, two people at once in the third. The text
 * therefore describes only the technique and leaves the person to each setup. A drill that gains a
 * spotter needs this text in its safety list as well as the figure in its diagram.
 */
const spotterSafety: Text = [
  'Spotujący trzyma dłonie blisko bioder wspinacza, z kciukami przy palcach. Kieruje upadek na materac, nie próbuje łapać całego ciężaru.',
  'The spotter keeps their hands near the climber’s hips, thumbs tucked in, and steers a fall onto the mat instead of catching the whole weight.',
];
/**
 * Comes first in the safety list of both rope drills, asekuracja-wezel-komendy and
 * przepinanie-ekspresow. The things it tells partners to check are the ones that the second step
 * of asekuracja-wezel-komendy walks through: harness and knot as (1), the rope and the knot in its
 * end as (2), device and carabiner as (3). An item added to or dropped from this sentence has to
 * be matched in that step, or the rule and the routine being taught will differ.
 */
const ropeSafety: Text = [
  'Z liną wspinamy się tylko pod okiem instruktora z uprawnieniami. Przed każdym wejściem partnerzy sprawdzają uprząż, węzeł, przyrząd, karabinek i węzeł na końcu liny.',
  'Climb on a rope only under a qualified instructor. Before every climb, partners check the harness, knot, belay device, carabiner and the knot in the rope’s end.',
];

/**
 * Shared by flagowanie-biodra and piramida-boulderowa, which need a wall with no further detail.
 * Drills with a special requirement write their own pair in place, for example 'low wall with big
 * holds' in trawers-nisko or 'problem with two jugs' in odpoczynek-na-scianie. Rewording this
 * constant therefore changes two drills and leaves the specific entries as they are.
 */
const boulderingWall: Text = ['ściana boulderowa', 'bouldering wall'];
/**
 * Listed by the four drills flagowanie-biodra, odpoczynek-na-scianie, projekt-boulderowy and
 * piramida-boulderowa. Automasaz-dloni also speaks of chalk, but only to have it washed off, so it
 * does not list it as equipment.
 */
const chalk: Text = ['magnezja', 'chalk'];
/**
 * Means the thin mat for exercises on the floor, as opposed to gear.mats, which the wall drills
 * list. The two must not be swapped: a drill that sends people up the wall needs the thick mats
 * described in the crash mat rule. The four drills that list this mat are also the four whose
 * diagrams are drawn with peopleOnMats. Oddech-i-skan-ciala is a floor drill as well, but its
 * setup has people lying on the thick mats, so it lists gear.mats.
 */
const floorMat: Text = ['mata', 'exercise mat'];

/**
 * Draws several holds of one colour, each exactly at the point given. A problem with mixed colours
 * takes one call per colour: czytanie-trasy calls it with green, red and blue, two points each, to
 * get six holds. Coordinates run from left to right and from top to bottom, so a smaller y is
 * higher on the wall: in that drill the green start is at y 78 and the last blue hold at y 19. The
 * colours have to agree with the drill's texts, which refer to holds by colour.
 */
function holds(color: ColorName, ...points: Point[]) {
  // Yields one element per point in the order given, and an empty list when there are no points.
  // The points are often typed again in the arrow that shows the route: in wspinaczka-po-kolorze
  // the arrow passes through 22,76 then 37,63 then 45,47 then 62,35, which are the first four
  // yellow holds, and stops at 71,22, just short of the fifth at 72,19. Nothing links the two
  // lists, so moving a hold means moving the matching arrow point and any number beside it.
  return points.map(([x, y]) => itemAt('wall-hold', x, y, { color }));
}

/** Holds across the wall, every second one a little higher. */
function traverse(xs: number[], y: number, color?: ColorName) {
  // Even positions stay at y and odd ones go to y - 4, which is higher because y grows downwards.
  // With the six shared columns and y 86 the holds land at 86, 82, 86, 82, 86, 82. A surrounding
  // zone must therefore leave room for y - 4 as well as y. Without a colour, color && { color } is
  // undefined, so itemAt is called as if the options had been left out, instead of getting an
  // object whose color is undefined.
  return xs.map((x, index) => itemAt('wall-hold', x, index % 2 ? y - 4 : y, color && { color }));
}

/** A strip over the low traverse, down to the crash mat. */
function band(top: number) {
  // The height is worked out from the top so that the lower edge stays at 92: band(76) is 16 high
  // and band(78) is 14 high, and both end at 92. A top of 92 or more would give a zero or negative
  // height. The same edge is written out by hand in other diagrams: the lava strip runs from 84
  // for 8, the relay zone from 68 for 24, and the floor in wisy-i-lopatki starts at 92. Moving the
  // edge means changing those too. The height or time label of a drill stands 5 or 6 units above
  // the top passed here.
  return rectZone(0, top, 100, 92 - top);
}

/** Upright pieces that join into one line hanging from the top of the wall. */
function ropeStrand(x: number, pieces: number) {
  // Array.from calls the mapper with the indexes 0 to pieces - 1, so the centres lie at 14, 26, 38
  // and so on, and the last one at 14 + 12 * (pieces - 1). Six pieces end at 74, above the climber
  // who stands at 86 in asekuracja-wezel-komendy; five end at 62, above the climber at 71 in
  // przepinanie-ekspresow. The step of 12 goes with the drawn length of a rope piece: a larger
  // step would open gaps in the line. The quarter turn makes the pieces upright. Zero pieces give
  // an empty list.
  return Array.from({ length: pieces }, (_, index) => itemAt('rope', x, 14 + 12 * index, { rot: 90 }));
}

/**
 * Puts a mat and a person of group 'A' at every point, so the two cannot drift apart when a
 * position is edited. Points may be typed one by one, as for the arc in rozgrzewka-na-podlodze, or
 * spread from rowPoints for a straight row. Things that belong to a person are placed separately
 * with the same spacing: in automasaz-dloni the people are at x 25, 50 and 75 on y 60, and their
 * balls at 30, 55 and 80 on y 67, which is 5 to the right and 7 down. Move both lists together.
 */
function peopleOnMats(...points: Point[]) {
  // The same points are spread into both calls, and flat merges the two results by one level, so
  // the caller gets a single list with the mats ahead of the people. Oddech-i-skan-ciala does not
  // use this helper because it needs mats turned by 90 degrees and people of the group 'neutral',
  // neither of which can be passed here; it writes the two lists out in the same order, mats
  // first.
  return [itemsAt('mat', ...points), playersAt('A', ...points)].flat();
}

/**
 * Columns for a traverse across the whole picture, 14 apart and symmetrical about the middle: 15
 * and 85 are both 35 away from 50. Four drills pass it to traverse: trawers-nisko,
 * berek-na-trawersie, trawersy-4x4 and podloga-to-lawa. There the columns 29, 57 and 85 become the
 * raised holds, because they have odd indexes. Sztafeta-trawersow and zejscie-luzne bring their
 * own columns, since the first needs five holds per line and the second four. Adding, removing or
 * reordering a value here changes which holds are raised in all four drills.
 */
const sixAcross = [15, 29, 43, 57, 71, 85];
/**
 * Two arrows for a crossing and the way back: the first runs to the right at y 79, the second to
 * the left at y 90. The gap between them holds the traverse, whose holds lie at 82 and 86 in
 * trawers-nisko and at 83 and 87 in trawersy-4x4 and zejscie-luzne. Each of these three drills
 * also draws a band from 76 or 78 down to 92, so both arrows fall inside it. A band that starts
 * below 79, or a traverse moved by more than a few units, would collide with them. The pair goes
 * into a diagram as one nested list, without spreading.
 */
const outAndBack = [pointArrow('move', [12, 79], [90, 79]), pointArrow('move', [90, 90], [12, 90])];
/**
 * Two spotters for projekt-boulderowy, one on each side of the climber's starting place: 18 and 58
 * are both 20 away from 38. The main diagram and all three frames use this constant, so the
 * spotters stay still while the climber and the arrows change from frame to frame. The letter S
 * has a meaning only within a drill, given by its setup text: here it marks a spotter, while in
 * odpoczynek-na-scianie it marks the person who keeps time.
 */
const spotters = [playerAt(18, 89, 'B', 'S'), playerAt(58, 89, 'B', 'S')];
/**
 * The instructor who holds the rope in asekuracja-wezel-komendy, kept at one place in the main
 * diagram and in its three frames. Only the climber moves: from y 86 on the ground to y 67 on the
 * wall, with the arrow pointing up in the second frame and down in the third. In the first frame
 * the number 3 is set beside this figure at 49,87, so it has to follow if the figure moves.
 * Przepinanie-ekspresow draws its own instructor at 16,88 and does not depend on this constant.
 */
const belayer = playerAt(40, 87, 'coach', 'A');

/**
 * The array is evaluated as the module loads, so every constant it uses must be declared above it.
 * Age, minutes and players are pairs of lowest and highest value. Numbers in brackets in the setup
 * and steps refer to numbers in the picture: in asekuracja-wezel-komendy, 1 to 3 are the checks in
 * the first frame, 4 the climb and 5 the lowering. Renumbering or reordering steps means changing
 * the drawing too. Where a drill has frames, they list people, arrows, zones, numbers and labels,
 * while holds and ropes appear only in the main diagram.
 */
export default [
  drill('warmup', 'rozgrzewka-na-podlodze', {
    numbers: { age: [8, 99], minutes: [6, 10], players: [1, 24], levels: 'bia', intensity: 2 },
    tags: 'rozgrzewka mobilnosc palce nadgarstki barki',
    familySafe: true,
    title: ['Rozgrzewka od stóp po palce', 'Warm-up from feet to fingers'],
    summary: [
      'Siedem minut na macie: najpierw tętno, potem biodra i barki, na końcu dłonie – żeby pierwszy chwyt nie trafił na zimne palce.',
      'Seven minutes on the mat: pulse first, then hips and shoulders, hands last – so that the first hold does not meet cold fingers.',
    ],
    setup: [
      'Ułóż maty w łuk przed trenerem, co 2 m, z dala od ściany. Rozgrzewka ma trzy części: tętno (1), duże stawy (2) i dłonie (3). Można ją zrobić także w domu, razem z rodzicem.',
      'Lay the mats in an arc facing the coach, 2 m apart and away from the wall. There are three parts: pulse (1), big joints (2) and hands (3). It can also be done at home with a parent.',
    ],
    steps: [
      [
        'Tętno: obok maty truchtaj minutę w miejscu, zrób 20 pajacyków i przez 30 s „wchodź po drabinie”, wysoko unosząc kolana.',
        'Pulse: beside the mat, jog on the spot for a minute, do 20 star jumps and “climb a ladder” with high knees for 30 s.',
      ],
      [
        'Biodra: zatocz każdym kolanem 8 dużych kół na zewnątrz, potem w szerokim przysiadzie przenieś ciężar 10 razy z nogi na nogę.',
        'Hips: draw 8 big outward circles with each knee, then shift your weight from leg to leg 10 times in a wide squat.',
      ],
      [
        'Barki: zrób po 10 krążeń ramion w przód i w tył, a w klęku podpartym 10 razy zsuń i rozsuń łopatki.',
        'Shoulders: circle the arms 10 times each way, then on all fours draw the shoulder blades together and apart 10 times.',
      ],
      [
        'Nadgarstki: zostań w klęku i kołysz się łagodnie nad dłońmi, 10 razy w przód i w tył oraz 10 razy na boki.',
        'Wrists: stay on all fours and rock gently over your hands, 10 times forwards and back and 10 times sideways.',
      ],
      [
        'Palce: 2 × 15 razy zaciśnij dłonie i otwórz je szeroko, jak przy strzepywaniu wody.',
        'Fingers: close your hands and flick them wide open 2 × 15 times, as if shaking off water.',
      ],
      [
        'Na koniec zahacz palce jednej dłoni o drugą i 3 razy po 5 s lekko ciągnij łokcie na boki.',
        'To finish, hook the fingers of one hand into the other and gently pull the elbows apart 3 times for 5 s.',
      ],
    ],
    coaching: [
      [
        'Do dłoni przechodź dopiero wtedy, gdy wszystkim zrobiło się ciepło.',
        'Move on to the hands only when everyone feels warm.',
      ],
      [
        'W ruchu łopatek łokcie są proste; jeśli się uginają, wychodzi pompka.',
        'The elbows stay straight as the shoulder blades move; if they bend, it becomes a press-up.',
      ],
      [
        'Przy okazji obejrzyj dłonie: pierścionki i bransoletki zostają w szatni.',
        'Take the chance to look at hands: rings and bracelets stay in the changing room.',
      ],
    ],
    easier: [
      [
        'Zamień trucht i pajacyki na marsz, a nadgarstkami krąż na stojąco, bez obciążenia.',
        'March instead of jogging and jumping, and circle the wrists standing, with no weight on them.',
      ],
    ],
    harder: [
      [
        'Dodaj 30 s chodu niedźwiedzia wokół maty, z kolanami tuż nad podłogą.',
        'Add 30 s of bear crawl round the mat, knees just off the floor.',
      ],
    ],
    mistakes: [
      [
        'Odginanie zimnych palców na siłę zamiast poruszania nimi.',
        'Forcing cold fingers back instead of moving them.',
      ],
      [
        'Pomijanie bioder – potem brakuje zakresu na wysoki stopień.',
        'Skipping the hips – high footholds are then out of reach.',
      ],
    ],
    safety: [
      [
        'Ból palca lub nadgarstka już w rozgrzewce zgłoś dorosłemu i tego dnia nie obciążaj ręki.',
        'If a finger or wrist hurts in the warm-up, tell an adult and keep weight off that hand for the day.',
      ],
      [
        'Nie rozgrzewamy się pod ścianą, na której ktoś się wspina, ani na macie, która się ślizga.',
        'Never warm up beneath a wall where someone is climbing, or on a mat that slides.',
      ],
    ],
    equipment: [floorMat, gear.stopwatch],
    surface: 'studio',
    diagram: [
      playerAt(50, 20, 'coach', 'T'),
      peopleOnMats([16, 52], [33, 63], [50, 68], [67, 63], [84, 52]),
      numbersAt([42, 38], [50, 38], [58, 38]),
      textAt(50, 88, '7 min'),
    ],
  }),

  drill('warmup', 'trawers-nisko', {
    numbers: { age: [5, 12], minutes: [8, 12], players: [2, 14], levels: 'b', intensity: 2 },
    tags: 'trawers rozgrzewka dzieci rownowaga bouldering',
    title: ['Pierwszy trawers', 'A first traverse'],
    summary: [
      'Wędrówka w bok tuż nad materacem, po dużych chwytach – dziecko przekonuje się, że na ścianie niosą je nogi, a nie ręce.',
      'A sideways journey just above the mat on big holds – the child finds out that on the wall it is the legs, not the arms, that carry them.',
    ],
    setup: [
      'Wybierz 5–6 m pionowej ściany z dużymi zielonymi chwytami, najwyżej na 1,5 m, i stopniami tuż nad materacem. Na ścianie jest naraz dwoje dzieci, 2 m od siebie; reszta czeka poza materacem.',
      'Choose 5–6 m of vertical wall with big green holds no higher than 1.5 m and footholds just above the mat. Two children climb at a time, 2 m apart; the rest wait off the mat.',
    ],
    steps: [
      [
        'Każde dziecko wchodzi na pierwsze stopnie, liczy do 3 i zeskakuje miękko jak kot. Powtarzamy 2 razy.',
        'Each child steps onto the first footholds, counts to 3 and jumps off softly like a cat. Do this twice.',
      ],
      [
        'Od lewego końca (1) idź w bok jak krab: stopa, druga stopa, ręka, druga ręka.',
        'From the left end (1), go sideways like a crab: foot, other foot, hand, other hand.',
      ],
      [
        'W połowie drogi stań mocno na obu nogach, puść jedną rękę i pomachaj grupie.',
        'Halfway along, stand firmly on both feet, let go with one hand and wave to the group.',
      ],
      [
        'Na prawym końcu (2) zejdź, strząśnij ręce i poczekaj z boku, aż dojdzie druga osoba.',
        'At the right end (2), step down, shake out your arms and wait to one side for the other climber.',
      ],
      [
        'Wróćcie tą samą drogą, teraz zaczynając lewą nogą. Każda dwójka ma 2–3 takie kolejki.',
        'Go back the same way, now leading with the left foot. Each pair gets 2–3 such turns.',
      ],
    ],
    coaching: [
      [
        'Pytaj „gdzie teraz stanie stopa?”, zanim dziecko sięgnie ręką.',
        'Ask “where will your foot go?” before the child reaches with a hand.',
      ],
      [
        'Ręce długie jak u małpki; zgięte łokcie męczą się po kilku ruchach.',
        'Arms long like a monkey’s; bent elbows tire after a few moves.',
      ],
      [
        'Kto spadnie, wchodzi w tym samym miejscu i idzie dalej.',
        'Anyone who comes off gets back on at the same spot and carries on.',
      ],
    ],
    easier: [
      [
        'Skróć drogę do 2 m i pozwól używać chwytów we wszystkich kolorach.',
        'Shorten the way to 2 m and allow holds of every colour.',
      ],
    ],
    harder: [['Zaklej taśmą dwa chwyty, których nie wolno dotknąć.', 'Tape over two holds that must not be touched.']],
    mistakes: [
      [
        'Ręce uciekają daleko w bok, a stopy zostają – dziecko zawisa ukosem.',
        'The hands race ahead while the feet stay behind – the child hangs at a slant.',
      ],
      ['Stawanie na stopniu piętą lub kolanem.', 'Standing on a foothold with a heel or a knee.'],
    ],
    safety: [crashMatSafety, jumpHeightSafety],
    equipment: [
      ['niska ściana z dużymi chwytami', 'low wall with big holds'],
      ['materace asekuracyjne (od 20 cm)', 'crash mats (20 cm or more)'],
    ],
    diagram: [
      band(76),
      textAt(50, 71, '1,5 m'),
      traverse(sixAcross, 86, 'green'),
      numberedPlayersAt('A', [50, 84], [8, 84]),
      outAndBack,
      numbersAt([6, 72], [94, 72]),
    ],
  }),

  drill('warmup', 'berek-na-trawersie', {
    numbers: { age: [7, 14], minutes: [6, 10], players: [4, 14], levels: 'bi', intensity: 3 },
    tags: 'berek trawers rozgrzewka zabawa dzieci',
    title: ['Berek na trawersie', 'Traverse tag'],
    summary: [
      'Pościg bokiem po niskich chwytach, w którym wygrywa sprawniejsza praca stóp – podnosi tętno i uczy szybko wybierać stopnie.',
      'A sideways chase on low holds, won by the neater footwork – it raises the pulse and teaches a quick choice of footholds.',
    ],
    setup: [
      'Wyznacz 6–8 m pionowej ściany z dużymi chwytami do 1,2 m. Grają trzy osoby naraz: berek (B) na lewym końcu i dwoje uciekających, co 2 m. Pozostali liczą czas poza materacem.',
      'Mark out 6–8 m of vertical wall with big holds up to 1.2 m. Three play at a time: the tagger (B) at the left end and two runners, 2 m apart. The others count the time, off the mat.',
    ],
    steps: [
      [
        'Każda trójka przechodzi najpierw trawers spokojnie, żeby poznać chwyty i rozgrzać palce.',
        'Each trio first crosses the traverse calmly to learn the holds and warm up the fingers.',
      ],
      [
        'Na sygnał wszyscy ruszają w prawo. Berek łapie, dotykając chwytu, który uciekający dopiero co puścił, i wołając „mam!”.',
        'On the signal all move to the right. The tagger makes a catch by touching the hold that a runner has just let go of and calling “got you!”',
      ],
      [
        'Kto dotrze do końca, schodzi i ma punkt. Kto spadnie, liczy głośno do 3 i wraca w tym samym miejscu.',
        'Reach the end and you step down with a point. If you come off, count aloud to 3 and get back on at the same spot.',
      ],
      [
        'Runda trwa do złapania, najwyżej 30 s. Zmieniajcie trójki i miejsca, aż każdy będzie berkiem.',
        'A round lasts until a catch, 30 s at most. Rotate trios and places until everyone has been the tagger.',
      ],
    ],
    coaching: [
      [
        'Najszybszą osobę ustaw z przodu, żeby uciekający nie wpadali na siebie.',
        'Put the quicker runner in front so that the two do not bunch up.',
      ],
      [
        'Gdy stopy zaczynają się ślizgać, przypomnij: patrzymy na stopnie, nie na berka.',
        'When feet start slipping, remind them: eyes on the footholds, not on the tagger.',
      ],
    ],
    easier: [
      [
        'Uciekający dostają 5 s przewagi i mogą raz podeprzeć się nogą o materac.',
        'The runners get a 5 s start and may put a foot on the mat once.',
      ],
    ],
    harder: [
      [
        'Berek używa wszystkich chwytów, a uciekający tylko dwóch wskazanych kolorów.',
        'The tagger uses any hold, the runners only two named colours.',
      ],
    ],
    mistakes: [
      ['Ucieczka w górę zamiast w bok.', 'Escaping upwards instead of sideways.'],
      [
        'Rzucanie się do dalekiego chwytu – ręka nie utrzymuje ciężaru.',
        'Lunging for a distant hold – the hand cannot take the weight.',
      ],
    ],
    safety: [
      crashMatSafety,
      jumpHeightSafety,
      [
        'Nikogo nie ciągniemy, nie spychamy i nie mijamy na ścianie. Gdy ktoś upadnie, gra staje, aż wstanie.',
        'No pulling, pushing or passing anyone on the wall. If someone falls over, play stops until they are up.',
      ],
    ],
    equipment: [gear.mats, ['szarfa dla berka', 'sash for the tagger']],
    diagram: [
      band(78),
      textAt(50, 72, '1,2 m'),
      traverse(sixAcross, 89),
      playerAt(8, 83, 'B', 'B'),
      playersAt('A', [40, 83], [68, 83]),
      pointArrow('move', [12, 81], [30, 81]),
      pointArrow('move', [72, 81], [92, 81]),
    ],
  }),

  drill('warmup', 'wspinaczka-po-kolorze', {
    numbers: { age: [6, 14], minutes: [8, 12], players: [2, 12], levels: 'bi', intensity: 2 },
    tags: 'kolory planowanie zabawa trasa dzieci',
    title: ['Żółta ścieżka', 'The yellow trail'],
    summary: [
      'Do celu prowadzi tylko jeden kolor, a pozostałe chwyty są pułapkami – dzieci uczą się oglądać drogę, zanim na nią wejdą.',
      'Only one colour leads to the goal and the other holds are traps – children learn to look at a route before they get on it.',
    ],
    setup: [
      'Na łatwej, niskiej ścianie wybierz 5 żółtych chwytów biegnących ukosem w prawo. Cel oznacz tuż nad ostatnim, najwyżej na 2,5 m. Dzieci pracują w parach, spotuje dorosły.',
      'On an easy, low wall pick 5 yellow holds rising to the right. Mark the goal just above the last, no higher than 2.5 m. The children work in pairs and an adult spots.',
    ],
    steps: [
      [
        'Stańcie 3 kroki od ściany, znajdźcie wszystkie żółte chwyty i policzcie je na głos.',
        'Stand 3 steps back from the wall, find all the yellow holds and count them aloud.',
      ],
      [
        'Narysuj drogę palcem w powietrzu i powiedz partnerowi, którą ręką zaczniesz.',
        'Trace the route in the air with a finger and tell your partner which hand you will start with.',
      ],
      [
        'Wejdź, chwytając tylko żółte; stopy mogą stawać wszędzie. Partner spoza materaca woła „pułapka!”, gdy złapiesz inny kolor.',
        'Climb using only yellow for your hands; feet may go anywhere. From off the mat your partner calls “trap!” if you take another colour.',
      ],
      [
        'Dotknij celu, zejdź po dowolnych chwytach i zamieńcie się rolami.',
        'Touch the goal, climb down on any holds and swap roles.',
      ],
      [
        'Wylosujcie kartę z nowym kolorem i znajdźcie jego ścieżkę do tej samej wysokości. Zróbcie 3 kolory.',
        'Draw a card with a new colour and find its trail to the same height. Do 3 colours.',
      ],
    ],
    coaching: [
      [
        'Dziecko, które utknęło, zapytaj o następny żółty chwyt, zamiast go pokazywać.',
        'Ask a child who is stuck where the next yellow hold is instead of pointing to it.',
      ],
      [
        'Jeśli ktoś myli kolory, oznacz jego chwyty kawałkami białej taśmy.',
        'If someone confuses colours, mark their holds with bits of white tape.',
      ],
    ],
    easier: [
      ['Dopuść dwa kolory i przenieś cel o jeden chwyt niżej.', 'Allow two colours and move the goal one hold lower.'],
    ],
    harder: [
      [
        'Wybrany kolor obowiązuje także stopy, również w zejściu.',
        'The chosen colour applies to the feet too, and on the way down.',
      ],
    ],
    mistakes: [
      [
        'Start bez obejrzenia drogi – szukanie chwytu w zwisie zabiera siły.',
        'Starting without looking – hunting for a hold while hanging wastes strength.',
      ],
      ['Zeskok spod celu zamiast zejścia.', 'Jumping from the goal instead of climbing down.'],
    ],
    safety: [
      [
        'Ustaw cel tak, by stopy dziecka nie znalazły się wyżej niż 1,5 m, a u najmłodszych 1 m.',
        'Set the goal so that a child’s feet never go above 1.5 m, or 1 m for the youngest.',
      ],
      crashMatSafety,
      spotterSafety,
    ],
    equipment: [
      ['ściana z kolorowymi chwytami', 'wall with coloured holds'],
      ['karty z kolorami', 'colour cards'],
      ['materace pod drogą', 'mats under the route'],
    ],
    diagram: [
      holds('yellow', [22, 76], [37, 63], [45, 47], [62, 35], [72, 19]),
      holds('red', [52, 72], [40, 28]),
      holds('blue', [20, 52], [78, 46]),
      holds('green', [66, 59]),
      itemAt('target', 76, 10),
      playerAt(16, 87, 'A', '1'),
      pointArrow('move', [18, 83], [22, 76], [37, 63], [45, 47], [62, 35], [71, 22]),
    ],
  }),

  drill('technique', 'trzy-punkty-podparcia', {
    numbers: { age: [7, 99], minutes: [10, 15], players: [2, 12], levels: 'bia', intensity: 2 },
    tags: 'technika trzy-punkty podstawy ruch rownowaga',
    title: ['Trzy punkty podparcia', 'Three points of contact'],
    summary: [
      'Porusza się tylko jedna ręka lub noga, a trzy pozostałe trzymają ścianę – tak powstaje spokojny ruch, który można w każdej chwili zatrzymać.',
      'Only one hand or foot moves while the other three stay on the wall – it builds calm movement that can be stopped at any moment.',
    ],
    setup: [
      'Każda para dostaje łatwy, pionowy boulder z 6 dużych niebieskich chwytów, do 3 m. Jedna osoba się wspina, partner (P) stoi z boku, poza strefą upadku, i liczy błędy.',
      'Each pair gets an easy vertical problem of 6 big blue holds, up to 3 m. One climbs while the partner (P) stands to the side, outside the fall zone, and counts slips.',
    ],
    steps: [
      [
        'Stań na najniższych stopniach i po kolei oderwij na 2 s każdą rękę i każdą nogę. Poczuj, dokąd muszą się przesunąć biodra.',
        'Stand on the lowest footholds and lift each hand and each foot in turn for 2 s. Feel where your hips need to go.',
      ],
      [
        'Wspinaj się w rytmie: stopa (1), druga stopa (2), ręka (3). Każdy ruch zapowiedz na głos, zanim go zrobisz.',
        'Climb to a rhythm: foot (1), other foot (2), hand (3). Say each move aloud before you make it.',
      ],
      [
        'Partner stawia kreskę za każdym razem, gdy dwie kończyny odrywają się naraz. Zejście też się liczy.',
        'Your partner makes a mark whenever two limbs come off at once. The way down counts too.',
      ],
      [
        'Zamieniajcie się po każdym przejściu. W 3 próbach spróbuj zejść do zera kresek.',
        'Swap after every climb. Try to get down to no marks in 3 goes.',
      ],
    ],
    coaching: [
      [
        'Najpierw biodra nad nogę, która zostaje, dopiero potem ruch.',
        'Hips over the foot that stays put first, and only then the move.',
      ],
      [
        'Kogo obraca jak drzwi, ten niech rozstawi stopy szerzej.',
        'Anyone who swings open like a door needs their feet wider apart.',
      ],
      [
        'Wysokość zdobywa się prostowaniem nóg, nie podciąganiem.',
        'Gain height by straightening the legs, not by pulling up.',
      ],
    ],
    easier: [
      [
        'Ćwicz na trawersie tuż nad materacem; partner podpowiada, która kończyna rusza.',
        'Practise on a traverse just above the mat, with your partner calling which limb moves.',
      ],
    ],
    harder: [
      [
        'Przed każdym chwytem zatrzymaj nad nim dłoń na 3 s.',
        'Hover your hand over each hold for 3 s before taking it.',
      ],
    ],
    mistakes: [
      ['Ręka rusza, zanim stopa pewnie stanie.', 'The hand sets off before the foot has settled.'],
      [
        'Wyciąganie się na całą długość – nie widać wtedy stopni.',
        'Stretching out to full length – the footholds are then out of sight.',
      ],
    ],
    safety: [
      crashMatSafety,
      [
        'Dzieci zawracają, gdy stopy są na 1,5 m. Sąsiednie pary dzielą co najmniej 2 m ściany.',
        'Children turn back when their feet reach 1.5 m. Keep at least 2 m of wall between neighbouring pairs.',
      ],
    ],
    equipment: [
      gear.mats,
      ['łatwe bouldery w pionie', 'easy vertical problems'],
      ['kartka i ołówek (1 na parę)', 'paper and pencil (1 per pair)'],
    ],
    diagram: [
      holds('blue', [36, 80], [54, 70], [38, 57], [56, 44], [40, 31], [54, 18]),
      playerAt(45, 75, 'A', '1'),
      playerAt(84, 88, 'coach', 'P'),
      pointArrow('move', [54, 70], [38, 57], [54, 46]),
      numbersAt([28, 80], [62, 70], [30, 57]),
    ],
  }),

  drill('technique', 'ciche-stopy', {
    numbers: { age: [8, 99], minutes: [8, 12], players: [2, 12], levels: 'bia', intensity: 2 },
    tags: 'technika stopy precyzja cichy-ruch rownowaga',
    title: ['Ciche stopy', 'Silent feet'],
    summary: [
      'But ma trafić na stopień bez dźwięku i bez poprawek, a sędzią jest ucho partnera – najprostsza lekcja dokładnej pracy nóg.',
      'The shoe must land on the foothold with no sound and no shuffling, judged by a partner’s ear – the simplest lesson in precise footwork.',
    ],
    setup: [
      'Wycisz muzykę i wybierz łatwy boulder do 3 m, z 6 pomarańczowymi chwytami i wyraźnymi stopniami. Osoba 1 się wspina, osoba 2 słucha z boku, poza strefą upadku.',
      'Turn off the music and pick an easy problem up to 3 m, with 6 orange holds and clear footholds. Person 1 climbs while person 2 listens from the side, outside the fall zone.',
    ],
    steps: [
      [
        'Stojąc na materacu, dotknij 5 razy każdą stopą niskiego stopnia samym czubkiem buta, pod dużym palcem.',
        'Standing on the mat, touch a low foothold 5 times with each foot, using just the tip of the shoe under the big toe.',
      ],
      [
        'Wspinaj się tak: spójrz na stopień (1), zatrzymaj but tuż nad nim (2), postaw i obciąż (3).',
        'Climb like this: look at the foothold (1), pause the shoe just above it (2), place it and weight it (3).',
      ],
      [
        'Partner liczy każde stuknięcie i szurnięcie, w górę i w dół. Wynik podaje dopiero po zejściu.',
        'Your partner counts every tap and scrape, up and down, and gives the score only once you are off.',
      ],
      [
        'Zamieńcie się rolami. Każdy ma 3 przejścia i próbuje być ciszej niż poprzednio.',
        'Swap roles. Each of you has 3 climbs and tries to be quieter than the last time.',
      ],
    ],
    coaching: [
      [
        'Patrz na oczy: mają zostać na stopniu, aż but go dotknie.',
        'Watch the eyes: they should stay on the foothold until the shoe touches it.',
      ],
      [
        'Stopa spada z hukiem, gdy ciężar nie przeszedł na drugą nogę.',
        'A foot lands with a thud when the weight has not moved to the other leg.',
      ],
      [
        'Stawaj na czubku – wtedy but można obrócić bez odrywania.',
        'Stand on the tip – the shoe can then pivot without lifting.',
      ],
    ],
    easier: [
      [
        'Wybierz połogą ścianę z dużymi stopniami i licz tylko w drodze w górę.',
        'Choose a slab with big footholds and count only on the way up.',
      ],
    ],
    harder: [
      [
        'Używaj najmniejszych stopni; raz postawionej stopy nie wolno poprawić.',
        'Use the smallest footholds; once placed, a foot may not be adjusted.',
      ],
    ],
    mistakes: [
      ['Zsuwanie buta po ścianie, aż trafi na stopień.', 'Sliding the shoe down the wall until it finds the foothold.'],
      ['Stawanie śródstopiem – noga nie może się obrócić.', 'Standing on the arch – the leg cannot turn.'],
    ],
    safety: [
      crashMatSafety,
      [
        'Słuchający nie podchodzi pod wspinacza i nie zamyka oczu. Stopy dzieci zostają poniżej 1,5 m.',
        'The listener never steps under the climber or closes their eyes. Children’s feet stay below 1.5 m.',
      ],
    ],
    equipment: [gear.mats, ['buty wspinaczkowe', 'climbing shoes']],
    diagram: [
      holds('orange', [52, 80], [36, 69], [54, 57], [38, 44], [56, 32], [42, 19]),
      playerAt(43, 84, 'A', '1'),
      playerAt(84, 88, 'B', '2'),
      pointArrow('move', [52, 80], [36, 69], [52, 59]),
      numbersAt([60, 80], [28, 69], [62, 57]),
    ],
  }),

  drill('technique', 'flagowanie-biodra', {
    numbers: { age: [10, 99], minutes: [12, 18], players: [3, 12], levels: 'ia', intensity: 3 },
    tags: 'technika flagowanie biodra rownowaga bouldering',
    title: ['Biodro do ściany, noga we fladze', 'Hip in, leg flagged'],
    summary: [
      'Skręt biodra wydłuża zasięg, a wolna noga odstawiona w bok równoważy ciało – daleki chwyt osiąga się bez podciągania.',
      'Turning the hip in lengthens the reach and the free leg, held out to the side, balances the body – a distant hold comes without a pull-up.',
    ],
    setup: [
      'Na pionowej lub lekko przewieszonej ścianie do 3 m wybierz 5 dobrych fioletowych chwytów w szerokim zygzaku. W trójce jedna osoba się wspina, druga spotuje (S), trzecia obserwuje biodra.',
      'On a vertical or slightly overhanging wall up to 3 m, pick 5 good purple holds in a wide zigzag. In each three, one climbs, one spots (S) and one watches the hips.',
    ],
    steps: [
      [
        'Na starcie (1) trzymaj chwyt lewą ręką, stań na zewnętrznej krawędzi prawego buta i obróć prawe biodro do ściany.',
        'At the start (1), hold on with your left hand, stand on the outside edge of your right shoe and turn your right hip to the wall.',
      ],
      [
        'Lewą nogę wyciągnij w lewo i oprzyj czubkiem o samą ścianę – to flaga. Wstań na prawej nodze i sięgnij prawą ręką daleko w prawo (2).',
        'Stretch your left leg out to the left, toe against the bare wall – that is the flag. Stand up on the right leg and reach far to the right with the right hand (2).',
      ],
      [
        'Zmień strony: lewa stopa na stopień, lewe biodro do ściany, flaga prawą nogą, lewa ręka do chwytu po lewej (3).',
        'Change sides: left foot on a foothold, left hip to the wall, right leg flagging, left hand to the hold on the left (3).',
      ],
      [
        'Dokończ zygzak i zejdź. Zmieniajcie role, aż każdy zrobi 4 przejścia, w tym jedno przodem do ściany, dla porównania.',
        'Finish the zigzag and climb down. Rotate until everyone has had 4 climbs, one of them square to the wall for comparison.',
      ],
    ],
    coaching: [
      [
        'Do ściany idzie biodro po stronie ręki, która sięga.',
        'The hip that turns in is on the side of the reaching hand.',
      ],
      [
        'Ręka trzymająca zostaje prawie prosta; zgięty łokieć oznacza za mały skręt.',
        'The holding arm stays almost straight; a bent elbow means too little twist.',
      ],
      [
        'Flaga jest dobra, gdy dłoń może na chwilę zawisnąć przed chwytem.',
        'The flag is right when the hand can hover for a moment before the hold.',
      ],
    ],
    easier: [
      [
        'Ćwicz jeden ruch tuż nad materacem, po 5 razy na stronę, z bliższym chwytem.',
        'Practise one move just above the mat, 5 times each side, with a closer hold.',
      ],
    ],
    harder: [
      [
        'Nie zmieniaj stopy na stopniu: wolną nogę przełóż za nogą podporową.',
        'Do not swap feet on the foothold: pass the free leg behind the standing one.',
      ],
    ],
    mistakes: [
      [
        'Wolna noga wisi bezwładnie – ciało odchyla się od ściany.',
        'The free leg dangles – the body swings away from the wall.',
      ],
      ['Skręt samych barków, z biodrami wciąż przodem.', 'Twisting only the shoulders, with the hips still square.'],
    ],
    safety: [
      crashMatSafety,
      spotterSafety,
      [
        'Obracaj but razem z kolanem. Przy bólu kolana lub barku przerwij i zejdź.',
        'Let the shoe pivot with the knee. If a knee or shoulder hurts, stop and climb down.',
      ],
    ],
    equipment: [boulderingWall, gear.mats, chalk],
    diagram: [
      holds('purple', [30, 74], [68, 60], [30, 46], [68, 32], [32, 18]),
      playerAt(40, 78, 'A', '1'),
      playerAt(50, 89, 'coach', 'S'),
      pointArrow('move', [43, 75], [65, 62]),
      pointArrow('move', [64, 58], [34, 47]),
      numbersAt([22, 74], [76, 58], [22, 46]),
      textAt(86, 68, 'flaga', 'flag'),
    ],
  }),

  drill('technique', 'asekuracja-wezel-komendy', {
    numbers: { age: [12, 99], minutes: [15, 25], players: [2, 12], levels: 'ia', intensity: 2 },
    tags: 'asekuracja wezel bezpieczenstwo komendy top-rope',
    title: ['Wędka: węzeł, kontrola, komendy', 'Top rope: knot, checks and calls'],
    summary: [
      'Stały rytuał wspinacza i asekurującego, ćwiczony najpierw na ziemi, potem na 2 m – ma wejść w nawyk, zanim zrobi się wysoko.',
      'The fixed routine between climber and belayer, practised on the ground and then at 2 m – it has to be a habit before things get high.',
    ],
    setup: [
      'Lina wisi w sprawdzonym górnym stanowisku. Wspinacz (W) wiąże się do jednego końca, na drugim asekuruje instruktor (A). Czekający ćwiczą węzeł w parach, poza strefą upadku.',
      'The rope hangs from a checked top anchor. The climber (W) ties into one end and the instructor (A) belays on the other. Those waiting practise the knot in pairs, outside the fall zone.',
    ],
    steps: [
      [
        'Węzeł: dociągnij uprząż nad biodrami, przełóż linę przez oba punkty wiązania i zawiąż podwójną ósemkę. Zaciśnij ją, zostawiając co najmniej 10 cm końcówki.',
        'Knot: tighten the harness above your hips, thread both tie-in points and tie a rethreaded figure of eight. Pull it tight, leaving a tail of at least 10 cm.',
      ],
      [
        'Kontrola: sprawdźcie sobie nawzajem uprzęże i ósemkę (1), bieg liny i węzeł na jej końcu (2), założenie przyrządu i zamknięcie karabinka (3).',
        'Check: go over each other’s harnesses and the knot (1), the run of the rope and the knot in its end (2), the threading of the device and the locked carabiner (3).',
      ],
      [
        'Komendy: na ziemi przećwiczcie „Mogę iść?” – „Możesz”, „Blok!” – „Jest blok” oraz „Dół!” – „Opuszczam”. Usiądź na próbę w uprzęży.',
        'Calls: on the ground rehearse “Ready to climb?” – “Climb”, “Take!” – “Got you” and “Lower!” – “Lowering”. Sit in the harness to test it.',
      ],
      [
        'Wejście (4): po komendach wejdź na około 2 m. Instruktor na bieżąco wybiera luz i pokazuje grupie, że dłoń nigdy nie puszcza liny hamującej.',
        'Climb (4): after the calls, go up about 2 m. The instructor keeps taking in and shows the group that the hand never leaves the brake strand.',
      ],
      [
        'Opuszczanie (5): zawołaj „Blok!”, poczekaj na odpowiedź i obciąż linę. Po „Dół!” odchyl się i krocz szeroko po ścianie. Potem wiąże się następna osoba.',
        'Lowering (5): call “Take!”, wait for the answer and weight the rope. After “Lower!”, lean back and walk down with wide feet. Then the next person ties in.',
      ],
    ],
    coaching: [
      [
        'Sprawdza się ręką i na głos: pociągnij węzeł, naciśnij zamek, nazwij, co widzisz.',
        'Check by hand and aloud: tug the knot, press the gate, name what you see.',
      ],
      [
        'W dobrej ósemce liny biegną parami; przy wątpliwości wiążemy od nowa.',
        'In a good figure of eight the strands run in pairs; if in doubt, retie it.',
      ],
      [
        'Każdą komendę zaczynaj od imienia – na hali woła wiele osób naraz.',
        'Start every call with a name – many people shout at once in a climbing centre.',
      ],
    ],
    easier: [
      [
        'Zostań na ziemi: zawiąż węzeł 3 razy razem z instruktorem i tylko usiądź w uprzęży.',
        'Stay on the ground: tie the knot 3 times along with the instructor and just sit in the harness.',
      ],
    ],
    harder: [
      [
        'Do 2 m asekuruje uczestnik o zbliżonej wadze, a instruktor cały czas trzyma za nim linę hamującą.',
        'A participant of similar weight belays up to 2 m while the instructor holds the brake strand behind them throughout.',
      ],
    ],
    mistakes: [
      [
        'Rozmowa podczas wiązania – węzeł zostaje niedokończony.',
        'Chatting while tying in – the knot is left unfinished.',
      ],
      ['Lina przełożona tylko przez jeden punkt wiązania.', 'The rope threaded through only one tie-in point.'],
      ['Puszczenie chwytów przed odpowiedzią asekurującego.', 'Letting go of the holds before the belayer answers.'],
    ],
    safety: [
      ropeSafety,
      [
        'Nikt nie odrywa się od ziemi, dopóki instruktor sam nie sprawdzi węzła. To ćwiczenie nie uprawnia do samodzielnej asekuracji.',
        'Nobody leaves the ground until the instructor has checked the knot in person. This drill does not qualify anyone to belay alone.',
      ],
      [
        'Zwiąż włosy i schowaj sznurki bluzy: przyrząd może je wciągnąć razem z liną.',
        'Tie back hair and tuck in drawstrings: the device can drag them in with the rope.',
      ],
    ],
    equipment: [
      onePerPerson(['uprzęże', 'harnesses']),
      ['lina założona na wędkę', 'rope rigged as a top rope'],
      ['przyrząd z zakręcanym karabinkiem', 'belay device with locking carabiner'],
      ['kawałki liny do nauki węzła', 'rope lengths for knot practice'],
    ],
    diagram: [
      itemsAt('hoop', [30, 4], [70, 4]),
      ropeStrand(26, 6),
      ropeStrand(34, 6),
      playerAt(26, 86, 'A', 'W'),
      belayer,
    ],
    frames: [
      {
        caption: ['Kontrola: wspinacz, lina, asekurujący', 'Partner check: climber, rope, belayer'],
        elements: [
          playerAt(26, 86, 'A', 'W'),
          belayer,
          numbersAt([17, 86], [30, 62], [49, 87]),
          textAt(50, 96, 'kontrola partnerska', 'partner check'),
        ],
      },
      {
        caption: ['Wejście na około 2 m', 'Climbing to about 2 m'],
        elements: [playerAt(26, 67, 'A', 'W'), belayer, pointArrow('move', [18, 86], [18, 67]), numberAt(10, 76, 4)],
      },
      {
        caption: ['Blok i powolne opuszczanie', 'Take, then lower slowly'],
        elements: [playerAt(26, 67, 'A', 'W'), belayer, pointArrow('move', [18, 67], [18, 87]), numberAt(10, 76, 5)],
      },
    ],
  }),

  drill('tactics', 'czytanie-trasy', {
    numbers: { age: [9, 99], minutes: [12, 20], players: [2, 10], levels: 'ia', intensity: 2 },
    tags: 'taktyka czytanie-trasy planowanie crux pamiec',
    title: ['Czytanie drogi z ziemi', 'Reading the route from the ground'],
    summary: [
      'Najpierw plan pokazany rękami, potem próba i porównanie jednego z drugim – myślenie na ziemi nie kosztuje siły.',
      'First a plan mimed with the hands, then an attempt and a comparison of the two – thinking on the ground costs no strength.',
    ],
    setup: [
      'Ułóż nieznany grupie boulder do 3 m z 6 chwytów: zielonych na dole (1), czerwonych w środku (2) i niebieskich u góry (3). Pary oglądają go zza materaca, trener (T) stoi z boku.',
      'Set a problem new to the group, up to 3 m, with 6 holds: green at the bottom (1), red in the middle (2) and blue at the top (3). Pairs study it from behind the mat, the coach (T) to one side.',
    ],
    steps: [
      [
        'Przez 2 min oglądaj drogę z przodu i z obu boków. Znajdź start, top i stronę, z której trzyma każdy chwyt.',
        'Study the route for 2 min from the front and both sides. Find the start, the top and the good side of each hold.',
      ],
      [
        'Wskaż crux, czyli najtrudniejszy ruch, oraz miejsce, w którym da się odpocząć. Zaznacz oba na szkicu.',
        'Pick out the crux, the hardest move, and a place where you could rest. Mark both on a sketch.',
      ],
      [
        'Pokaż partnerowi całą drogę w powietrzu, część po części, nazywając ręce i stopy.',
        'Mime the whole route to your partner, section by section, naming hands and feet.',
      ],
      [
        'Wspinaj się według planu. Partner nie podpowiada, tylko zapamiętuje, gdzie ruchy były inne.',
        'Climb to your plan. Your partner gives no hints and just remembers where the moves differed.',
      ],
      [
        'Porównajcie plan z przejściem, zmieńcie jedną rzecz i spróbuj ponownie. Potem zamiana ról.',
        'Compare plan and climb, change one thing and try again. Then swap roles.',
      ],
    ],
    coaching: [
      [
        'Czytaj od cruxa w dół: która ręka musi trafić na kluczowy chwyt?',
        'Read down from the crux: which hand has to arrive on the key hold?',
      ],
      [
        'Magnezja pokazuje, gdzie łapano, a czarne ślady gumy – gdzie stawano.',
        'Chalk shows where people have held on, black rubber marks where they have stood.',
      ],
      [
        'Chwal trafny plan także wtedy, gdy na jego wykonanie zabrakło siły.',
        'Praise a sound plan even when the strength to carry it out ran short.',
      ],
    ],
    easier: [
      [
        'Zaplanuj tylko trzy pierwsze ruchy rąk, razem z trenerem.',
        'Plan only the first three hand moves, together with the coach.',
      ],
    ],
    harder: [
      [
        'Oglądaj drogę 45 s, odwróć się i opowiedz ją z pamięci.',
        'Look for 45 s, turn away and describe the route from memory.',
      ],
    ],
    mistakes: [
      [
        'Plan dla samych rąk – w cruxie nie ma gdzie stanąć.',
        'A plan for the hands alone – there is nowhere to stand at the crux.',
      ],
      ['Dokładnie obejrzany start i pominięta końcówka.', 'A carefully studied start and an overlooked finish.'],
    ],
    safety: [
      [
        'Zaplanuj też zejście i miejsce lądowania. Dzieciom ustaw top tak, by stopy nie były wyżej niż 1,5 m.',
        'Plan the way down and the landing too. For children, set the top so that their feet stay within 1.5 m.',
      ],
      crashMatSafety,
    ],
    equipment: [
      ['nieznany grupie boulder', 'problem new to the group'],
      ['notes do szkicowania drogi', 'notebook for sketching the route'],
    ],
    diagram: [
      holds('green', [42, 78], [56, 67]),
      holds('red', [42, 55], [58, 43]),
      holds('blue', [44, 31], [54, 19]),
      itemAt('target', 54, 9),
      playerAt(12, 88, 'coach', 'T'),
      playerAt(46, 88, 'A', '1'),
      pointArrow('move', [45, 84], [42, 78], [56, 67], [42, 55], [58, 43], [44, 31], [53, 21]),
      textAt(76, 43, 'crux', 'crux'),
      textAt(21, 31, 'odpoczynek', 'rest'),
      numbersAt([68, 73], [68, 53], [68, 25]),
    ],
  }),

  drill('tactics', 'odpoczynek-na-scianie', {
    numbers: { age: [12, 99], minutes: [12, 20], players: [2, 10], levels: 'ia', intensity: 3 },
    tags: 'taktyka odpoczynek przedramiona oddech wytrzymalosc',
    title: ['Odpoczynek bez schodzenia', 'Resting without coming off'],
    summary: [
      'Dwa postoje na dobrych chwytach, przed trudnym miejscem i po nim – przedramiona i oddech wracają do formy jeszcze na ścianie.',
      'Two stops on good holds, before and after the hard part – the forearms and the breath recover while you are still on the wall.',
    ],
    setup: [
      'Na ścianie do 3 m wybierz linię z dwiema żółtymi klamami i trudniejszym pomarańczowym chwytem między nimi. Jedna osoba ćwiczy odpoczynek (R), druga (S) mierzy czas z boku.',
      'On a wall up to 3 m, choose a line with two yellow jugs and a harder orange hold between them. One person practises resting (R) while the other (S) times from the side.',
    ],
    steps: [
      [
        'Wejdź i zejdź 2 razy bez postojów. Oceń zmęczenie przedramion od 1 do 10 i odpocznij 3 min.',
        'Climb up and down twice without stopping. Rate your forearm fatigue from 1 to 10 and rest for 3 min.',
      ],
      [
        'Teraz zatrzymaj się na pierwszej klamie (1): ręka prosta, biodra nad stopami, uchwyt najlżejszy z możliwych.',
        'Now stop at the first jug (1): arm straight, hips over your feet, grip as light as it can be.',
      ],
      [
        'Przez 20 s strząsaj ręce na zmianę, co 5 s, raz nad głową, raz w dole. Wydłużaj wydech.',
        'For 20 s shake out each arm in turn, changing every 5 s, first overhead and then hanging down. Lengthen your out-breath.',
      ],
      [
        'Przejdź crux (2) bez wahania, odpocznij tak samo na drugiej klamie (3), dokończ drogę i zejdź.',
        'Go through the crux (2) without hesitating, rest in the same way on the second jug (3), finish and climb down.',
      ],
      [
        'Od razu powtórz przejście z postojami, oceń zmęczenie i porównaj obie liczby. Zamieńcie się rolami.',
        'Repeat the climb with its stops straight away, rate your fatigue and compare the two numbers. Swap roles.',
      ],
    ],
    coaching: [
      [
        'Szukaj pozycji stopami: kilka centymetrów potrafi odciążyć całą rękę.',
        'Find the position with your feet: a few centimetres can unload a whole arm.',
      ],
      [
        'Jeśli na postoju zmęczenie rośnie, to nie jest odpoczynek – idź dalej.',
        'If fatigue grows during a stop, it is not a rest – move on.',
      ],
      [
        'Poproś o pełne zdanie. Kto je swobodnie wypowie, może ruszać.',
        'Ask for a full sentence. A climber who says it easily is ready to go.',
      ],
    ],
    easier: [
      ['Odpoczywaj w zacięciu, w szerokim rozkroku, po 10 s.', 'Rest in a corner, bridging wide, for 10 s at a time.'],
    ],
    harder: [
      [
        'Przenieś ćwiczenie na lekkie przewieszenie i zrób 3 przejścia bez dotykania materaca.',
        'Move to a slight overhang and do 3 laps without touching the mat.',
      ],
    ],
    mistakes: [
      ['Postój na ugiętym łokciu – ręka męczy się dalej.', 'Stopping on a bent elbow – the arm goes on tiring.'],
      [
        'Szukanie odpoczynku dopiero wtedy, gdy palce się otwierają.',
        'Looking for a rest only when the fingers are already opening.',
      ],
    ],
    safety: [
      [
        'Schodź, póki panujesz nad chwytem. Strząsaj rękę tylko wtedy, gdy obie stopy stoją pewnie, u dzieci nie wyżej niż 1,5 m.',
        'Climb down while you still control your grip. Shake out only with both feet secure, for children no higher than 1.5 m.',
      ],
      crashMatSafety,
    ],
    equipment: [['boulder z dwiema klamami', 'problem with two jugs'], gear.stopwatch, chalk],
    diagram: [
      holds('orange', [42, 78], [40, 47], [44, 16]),
      holds('yellow', [58, 62], [58, 30]),
      playerAt(52, 65, 'A', 'R'),
      playerAt(12, 88, 'B', 'S'),
      pointArrow('move', [38, 86], [42, 78], [49, 68]),
      pointArrow('move', [50, 61], [40, 47], [55, 32]),
      textAt(80, 62, 'odpoczynek', 'rest'),
      textAt(80, 30, 'odpoczynek', 'rest'),
      textAt(22, 47, 'crux', 'crux'),
      numbersAt([59, 56], [48, 47], [59, 24]),
    ],
  }),

  drill('tactics', 'projekt-boulderowy', {
    numbers: { age: [10, 99], minutes: [20, 30], players: [3, 8], levels: 'ia', intensity: 3 },
    tags: 'bouldering strategia proby crux wspolpraca',
    title: ['Projekt w czterech próbach', 'A project in four attempts'],
    summary: [
      'Za trudny boulder dzielimy na dół i górę, a patenty zbieramy od całej grupy – każda próba ma odpowiedzieć na jedno pytanie.',
      'A problem that is too hard is split into a bottom and a top, with ideas pooled from the group – every attempt should answer one question.',
    ],
    setup: [
      'Wybierz czerwony boulder z 5 chwytów, do 3 m, o stopień trudniejszy niż zwykle, z łatwymi chwytami obok. Jedna osoba próbuje, dwie spotują (S). Między swoimi próbami każdy odpoczywa 3 min.',
      'Choose a red problem of 5 holds, up to 3 m and a grade harder than usual, with easy holds beside it. One person tries and two spot (S). Everyone rests 3 min between their attempts.',
    ],
    steps: [
      [
        'Obejrzyjcie boulder razem, wskażcie crux i ustalcie, w którą stronę można z niego spaść.',
        'Look at the problem together, find the crux and agree which way a climber might fall from it.',
      ],
      [
        'Próba 1: przejdź tylko dół, do trzeciego chwytu. Szukaj ustawienia, które kosztuje najmniej siły.',
        'Attempt 1: climb only the bottom, to the third hold. Look for the position that costs the least strength.',
      ],
      [
        'Próba 2: dojdź do trzeciego chwytu po łatwych chwytach obok i spróbuj samej góry z cruxem.',
        'Attempt 2: reach the third hold by the easy holds alongside and try just the top with its crux.',
      ],
      [
        'Próba 3: każdy podaje jeden patent, który mu pomógł. Wybierz swój i spróbuj całości od startu.',
        'Attempt 3: everyone shares one trick that helped. Choose yours and try the whole problem from the start.',
      ],
      [
        'Próba 4: popraw jeden szczegół i idź jeszcze raz. Zapamiętaj najwyższy chwyt – następnym razem celem będzie kolejny.',
        'Attempt 4: change one detail and go again. Remember your highest hold – next time, aim for the one above it.',
      ],
    ],
    coaching: [
      [
        'Po odpadnięciu pytaj, co puściło pierwsze: ręka, stopa czy równowaga.',
        'After a fall, ask what went first: hand, foot or balance.',
      ],
      [
        'Patent wysokiej osoby rzadko pasuje niskiej; szukajcie co najmniej dwóch.',
        'A tall climber’s solution rarely suits a short one; look for at least two.',
      ],
      [
        'Jeden nowy ruch to już udana sesja, nawet bez topu.',
        'One new move makes a good session, even without the top.',
      ],
    ],
    easier: [
      [
        'Dołóż w cruxie jeden stopień lub chwyt innego koloru.',
        'Allow one extra foothold or hold of another colour at the crux.',
      ],
    ],
    harder: [
      [
        'Po przejściu znajdź drugi sposób na crux i porównaj, który jest pewniejszy.',
        'Once you have topped it, find a second way through the crux and compare which is more reliable.',
      ],
    ],
    mistakes: [
      [
        'Kolejna próba zaraz po upadku – ten sam błąd, tylko mniej siły.',
        'Another go straight after a fall – the same error with less strength.',
      ],
      [
        'Ciągłe zaczynanie od dołu i brak sił na naukę góry.',
        'Always starting from the bottom, with nothing left for learning the top.',
      ],
    ],
    safety: [
      crashMatSafety,
      spotterSafety,
      [
        'Ostry ból lub trzask w palcu kończy wspinanie na ten dzień. Młodzieży nie dawaj projektów na małych krawądkach.',
        'Sharp pain or a pop in a finger ends climbing for the day. Do not give young climbers projects on small crimps.',
      ],
      [
        'Z cruxa musi dać się spaść na nogi; stopy dzieci zostają do 1,5 m. Osobę cięższą od spotujących asekuruje trener.',
        'A fall from the crux must be feet first; keep children’s feet within 1.5 m. The coach spots anyone heavier than the spotters.',
      ],
    ],
    equipment: [
      ['trudny boulder nad materacami', 'hard problem above crash mats'],
      chalk,
      ['szczotka do chwytów', 'hold brush'],
    ],
    diagram: [
      holds('red', [38, 76], [56, 63], [40, 49], [58, 35], [46, 20]),
      itemAt('target', 50, 9),
      textAt(76, 35, 'crux', 'crux'),
      playerAt(38, 87, 'A', '1'),
      spotters,
    ],
    frames: [
      {
        caption: ['Próba 1: sam dół', 'Attempt 1: the bottom only'],
        elements: [
          rectZone(28, 45, 38, 36, 'green'),
          playerAt(38, 87, 'A', '1'),
          spotters,
          pointArrow('move', [38, 76], [56, 63], [42, 51]),
          numberAt(21, 63, 1),
        ],
      },
      {
        caption: ['Próba 2: od trzeciego chwytu przez crux', 'Attempt 2: from the third hold through the crux'],
        elements: [
          rectZone(28, 16, 38, 40, 'orange'),
          playerAt(35, 53, 'A', '1'),
          spotters,
          pointArrow('move', [40, 49], [58, 35], [48, 22]),
          numberAt(21, 36, 2),
        ],
      },
      {
        caption: ['Próby 3 i 4: całość, od startu do topu', 'Attempts 3 and 4: the whole problem, start to top'],
        elements: [
          playerAt(38, 87, 'A', '1'),
          spotters,
          pointArrow('move', [38, 83], [38, 76], [56, 63], [40, 49], [58, 35], [46, 20], [49, 12]),
          numberAt(21, 49, 3),
        ],
      },
    ],
  }),

  drill('tactics', 'przepinanie-ekspresow', {
    numbers: { age: [14, 99], minutes: [15, 25], players: [2, 8], levels: 'a', intensity: 3 },
    tags: 'przepinanie ekspresy asekuracja bezpieczenstwo rytm',
    title: ['Wpinki pod ochroną wędki', 'Clipping on a top rope'],
    summary: [
      'Wpinanie luźnego kawałka liny w dwa ekspresy, z asekuracją od góry – pierwszy krok do prowadzenia, jeszcze bez ryzyka lotu.',
      'Clipping a loose tail of rope into two quickdraws while belayed from above – a first step towards leading, without the risk of a lead fall.',
    ],
    setup: [
      'Powieś ekspresy na 1,2 m i 2,5 m, obok dobrych chwytów. Wspinacza (W) asekuruje na wędce instruktor (A). Do uprzęży dowiąż osobno 3 m liny, która służy tylko do wpinania.',
      'Hang quickdraws at 1.2 m and 2.5 m beside good holds. The instructor (A) belays the climber (W) on a top rope. Tie a separate 3 m tail to the harness, used only for clipping.',
    ],
    steps: [
      [
        'Na ziemi zrób po 10 wpinek każdą ręką w dolny ekspres, z zamkiem zwróconym raz w lewo, raz w prawo.',
        'On the ground, clip the lower quickdraw 10 times with each hand, with the gate facing left and then right.',
      ],
      [
        'Sprawdzaj każdą: lina ma iść od ściany, przez karabinek, na zewnątrz do twojego węzła. Odwrotną wypnij i popraw.',
        'Check each one: the rope must run from the wall side, through the carabiner and out to your knot. Undo and redo any back-clip.',
      ],
      [
        'Po kontroli partnerskiej stań na stopniach, zawiśnij na prostej ręce i wepnij dolny ekspres (1).',
        'After the partner check, step onto the footholds, hang from a straight arm and clip the lower quickdraw (1).',
      ],
      [
        'Wejdź, aż górny ekspres (2) będzie między biodrem a barkiem. Weź linę tuż przy węźle i wepnij ją jednym ruchem.',
        'Climb until the upper quickdraw (2) is between hip and shoulder. Take the rope right at your knot and clip it in one movement.',
      ],
      [
        'Poproś o blok, wypnij linę ćwiczebną z ekspresów i daj się opuścić. Zrób 3 wejścia, zmieniając rękę.',
        'Call “Take!”, take the practice tail out of the quickdraws and be lowered. Do 3 climbs, changing hands.',
      ],
    ],
    coaching: [
      [
        'Najpierw pozycja, potem lina: kto nie może puścić ręki na 3 s, jeszcze nie wpina.',
        'Position first, rope second: if you cannot free a hand for 3 s, do not clip yet.',
      ],
      [
        'Ustal karabinek jednym palcem, a linę wciśnij przez zamek pozostałymi.',
        'Steady the carabiner with one finger and press the rope through the gate with the others.',
      ],
      [
        'Pilnuj, by lina ćwiczebna nie biegła za nogą – w prowadzeniu obraca to głową w dół.',
        'Keep the tail from running behind a leg – on the lead that flips a climber upside down.',
      ],
    ],
    easier: [
      [
        'Wpinaj tylko dolny ekspres, stojąc jedną nogą na materacu.',
        'Clip only the lower quickdraw, with one foot on the mat.',
      ],
    ],
    harder: [
      [
        'Każdą wpinkę zrób słabszą ręką w 3 s, bez poprawiania stóp.',
        'Make every clip with your weaker hand within 3 s, without adjusting your feet.',
      ],
    ],
    mistakes: [
      [
        'Wpinka odwrotna – przy locie lina może sama otworzyć zamek.',
        'Back-clipping – in a fall the rope can open the gate by itself.',
      ],
      [
        'Branie liny spod poprzedniego ekspresu, czyli wpinka w „Z”.',
        'Taking rope from below the last quickdraw, making a Z-clip.',
      ],
    ],
    safety: [
      ropeSafety,
      [
        'Wędki nigdy nie wpinamy w ekspresy ani nie odwiązujemy. Nie bierz liny w zęby i nie wkładaj palców w karabinek ani plakietkę.',
        'Never clip the top rope into the quickdraws or untie it. Do not hold rope in your teeth or put fingers through a carabiner or bolt hanger.',
      ],
      crashMatSafety,
    ],
    equipment: [
      counted(['ekspresy', 'quickdraws'], 2),
      ['wędka z uprzężami i przyrządem', 'top rope, harnesses and belay device'],
      ['lina ćwiczebna (3 m)', 'practice rope (3 m)'],
    ],
    diagram: [
      holds('blue', [28, 78], [28, 62], [42, 45]),
      itemAt('ring', 48, 74, { color: 'orange' }),
      itemAt('ring', 48, 54, { color: 'orange' }),
      textAt(62, 74, '1,2 m'),
      textAt(62, 54, '2,5 m'),
      ropeStrand(36, 5),
      playerAt(36, 71, 'A', 'W'),
      playerAt(16, 88, 'coach', 'A'),
    ],
    frames: [
      {
        caption: ['Wpinka w dolny ekspres', 'Clipping the lower quickdraw'],
        elements: [
          playerAt(35, 72, 'A', 'W'),
          playerAt(16, 88, 'coach', 'A'),
          pointArrow('move', [38, 73], [46, 74]),
          numberAt(48, 80, 1),
        ],
      },
      {
        caption: ['Wpinka w górny ekspres, na wysokości tułowia', 'Clipping the upper quickdraw at body height'],
        elements: [
          playerAt(35, 54, 'A', 'W'),
          playerAt(16, 88, 'coach', 'A'),
          pointArrow('move', [38, 54], [46, 54]),
          numberAt(48, 60, 2),
        ],
      },
    ],
  }),

  drill('conditioning', 'wisy-i-lopatki', {
    numbers: { age: [10, 99], minutes: [10, 15], players: [1, 10], levels: 'bia', intensity: 3 },
    tags: 'sila-chwytu zwis lopatki wzmacnianie bezpieczenstwo',
    title: ['Zwisy z podparciem i łopatki', 'Supported hangs and shoulder blades'],
    summary: [
      'Krótkie zwisy na drążku lub klamach, ze stopami na podnóżku – wzmacniają chwyt i barki, nie przeciążając palców.',
      'Short hangs on a bar or jugs with the feet on a stool – they strengthen the grip and shoulders without overloading the fingers.',
    ],
    setup: [
      'Wybierz drążek z dwiema klamami po bokach, dosięgalny z podnóżka. Podnóżek ustaw stabilnie, nieco z boku, poza miejscem lądowania. Ćwiczymy po pełnej rozgrzewce, pojedynczo.',
      'Choose a bar with a jug on each side that can be reached from a stool. Stand the stool firmly, a little to one side and clear of the landing. Work one at a time, fully warmed up.',
    ],
    steps: [
      [
        'Chwyć drążek na szerokość barków i uginaj nogi, aż ręce przejmą około połowy ciężaru. Stopy zostają na podnóżku.',
        'Grip the bar at shoulder width and bend your legs until your arms take about half your weight. Your feet stay on the stool.',
      ],
      [
        'Łopatki (1): nie zginając łokci, ściągnij barki od uszu, tak by ciało uniosło się o kilka centymetrów. Zrób 2 × 5 powtórzeń.',
        'Shoulder blades (1): without bending the elbows, draw your shoulders away from your ears so that you rise a few centimetres. Do 2 × 5.',
      ],
      [
        'Zwisy: przełóż dłonie na klamy i wytrzymaj 4 × 10 s z aktywnymi barkami. Po każdym zwisie odpocznij minutę.',
        'Hangs: move your hands to the jugs and hold for 4 × 10 s with active shoulders. Rest for a minute after each hang.',
      ],
      [
        'Kończ każdy zwis, stając na nogach, i dopiero potem puszczaj chwyty. Po serii 15 razy szeroko otwórz dłonie.',
        'End each hang by standing up, and only then let go. After the set, open your hands wide 15 times.',
      ],
    ],
    coaching: [
      [
        'Patrz na szyję: gdy znika między barkami, zwis jest skończony.',
        'Watch the neck: when it disappears between the shoulders, the hang is over.',
      ],
      [
        'Obciążenie reguluje się nogami; po 10 s ma zostać wyraźny zapas.',
        'Set the load with the legs; after 10 s there should be plenty left.',
      ],
      [
        'Dłoń obejmuje chwyt otwarcie, bez kciuka założonego na palce.',
        'The hand takes the hold with an open grip, no thumb wrapped over the fingers.',
      ],
    ],
    easier: [
      [
        'Wiś po 5 s, tylko na drążku, z większością ciężaru na nogach.',
        'Hang for 5 s on the bar only, with most of the weight on your legs.',
      ],
    ],
    harder: [['Oprzyj na podnóżku tylko czubek jednej stopy.', 'Rest only the toes of one foot on the stool.']],
    mistakes: [
      [
        'Podciąganie się łokciami zamiast ruchu łopatek.',
        'Pulling with the elbows instead of moving the shoulder blades.',
      ],
      [
        'Nagłe opadnięcie w zwis – szarpie barki i palce.',
        'Dropping into the hang – it jerks the shoulders and fingers.',
      ],
    ],
    safety: [
      [
        'Bez małych krawądek i dodatkowego ciężaru: u dzieci i nastolatków grozi to urazem chrząstek wzrostowych palców.',
        'No small edges and no added weight: in children and teenagers these risk injuring the fingers’ growth plates.',
      ],
      crashMatSafety,
      [
        'Ból palca, łokcia lub barku kończy ćwiczenie. Obrzęk stawu palca trzeba pokazać lekarzowi.',
        'Pain in a finger, elbow or shoulder ends the drill. A swollen finger joint needs to be seen by a doctor.',
      ],
    ],
    equipment: [['drążek i dwie klamy', 'bar and two jugs'], ['stabilny podnóżek', 'stable stool'], gear.stopwatch],
    diagram: [
      rectZone(0, 92, 100, 8),
      itemAt('hurdle', 50, 54),
      holds('green', [38, 54], [62, 54]),
      itemAt('bench', 41, 87),
      playerAt(50, 67, 'A', '1'),
      pointArrow('jump', [58, 73], [58, 60]),
      textAt(50, 45, '4 × 10 s'),
      numberAt(68, 67, 1),
    ],
  }),

  drill('conditioning', 'trawersy-4x4', {
    numbers: { age: [12, 99], minutes: [30, 40], players: [1, 8], levels: 'ia', intensity: 3 },
    tags: 'wytrzymalosc trawers arc przedramiona seria',
    title: ['Cztery razy cztery minuty', 'Four times four minutes'],
    summary: [
      'Długie, łatwe trawersowanie bez schodzenia ze ściany – przedramiona uczą się pracować i odpoczywać w ruchu.',
      'Long, easy traversing without stepping off the wall – the forearms learn to work and to recover on the move.',
    ],
    setup: [
      'Każdej osobie lub parze przydziel 4–6 m pionowej ściany z dużymi chwytami, tuż nad materacem. Seria to 4 min wspinania i 4 min przerwy; w parze jedno odpoczywa, gdy drugie się wspina.',
      'Give each person or pair 4–6 m of vertical wall with big holds, just above the mat. A set is 4 min of climbing and 4 min of rest; in a pair, one rests while the other climbs.',
    ],
    steps: [
      [
        'Seria 1: idź od lewego końca (1) do prawego (2) i z powrotem po dowolnych chwytach. Znajdź tempo, przy którym możesz rozmawiać.',
        'Set 1: go from the left end (1) to the right (2) and back on any holds. Find a pace at which you can talk.',
      ],
      [
        'Seria 2: trzymaj każdy chwyt najlżej, jak się da, i przed każdym sięgnięciem raz strząśnij rękę.',
        'Set 2: hold everything as lightly as you can and give your hand one shake before each reach.',
      ],
      [
        'Seria 3: rób dwa ruchy stopami na każdy ruch ręką, a na nawrotach zmieniaj stopy na jednym stopniu.',
        'Set 3: make two foot moves for each hand move, and swap feet on one foothold at each end.',
      ],
      [
        'Seria 4: idź płynnie, bez dodatkowych zadań, i policz długości. Zapisz wynik oraz zmęczenie w skali od 1 do 10.',
        'Set 4: climb smoothly with no extra task and count your lengths. Note the total and your fatigue from 1 to 10.',
      ],
    ],
    coaching: [
      [
        'Przedramiona mają być ciepłe, nie twarde: około 4 w skali do 10.',
        'Forearms should feel warm, not hard: about 4 out of 10.',
      ],
      [
        'Łokcie unoszące się na boki zapowiadają odpadnięcie – wskaż większe chwyty.',
        'Elbows lifting outwards warn of a fall – point to bigger holds.',
      ],
      [
        'Podawaj czas co minutę, żeby nikt nie oglądał się na zegar.',
        'Call the time every minute so that nobody twists round for the clock.',
      ],
    ],
    easier: [
      [
        'Skróć serie do 2 min i pozwól stanąć na materacu przy każdym nawrocie.',
        'Cut the sets to 2 min and allow a step onto the mat at each end.',
      ],
    ],
    harder: [['W co drugiej minucie omijaj największe chwyty.', 'Leave out the biggest holds every other minute.']],
    mistakes: [
      [
        'Za trudny trawers – po minucie przedramiona są twarde i seria się rwie.',
        'Too hard a traverse – the arms are pumped after a minute and the set falls apart.',
      ],
    ],
    safety: [
      crashMatSafety,
      jumpHeightSafety,
      [
        'W przerwach pij wodę, zdejmij ciasne buty i obejrzyj dłonie. Pęcherz lub zdarta skóra kończy serię.',
        'In the breaks, drink, take off tight shoes and look at your hands. A blister or torn skin ends the set.',
      ],
    ],
    equipment: [gear.mats, gear.stopwatch, ['woda do picia', 'drinking water']],
    diagram: [
      band(78),
      traverse(sixAcross, 87),
      playerAt(7, 85, 'A', '1'),
      outAndBack,
      textAt(50, 72, '4 × 4 min'),
      numbersAt([6, 74], [94, 74]),
    ],
  }),

  drill('conditioning', 'core-i-antagonisty', {
    numbers: { age: [10, 99], minutes: [12, 20], players: [1, 20], levels: 'bia', intensity: 3 },
    tags: 'core antagonisci obwod sila plank',
    familySafe: true,
    title: ['Obwód na tułów i mięśnie pchające', 'Circuit for the trunk and pushing muscles'],
    summary: [
      'Pięć stacji z podporami i pchaniem, którego na ścianie prawie nie ma – dla równowagi barków i stóp, które nie spadają ze stopni.',
      'Five stations of planks and the pushing that climbing hardly ever asks for – for balanced shoulders and feet that stay on the holds.',
    ],
    setup: [
      'Rozłóż 5 stacji z matami, po 1–4 osoby na każdej. Ćwiczymy 30 s, w 20 s przechodzimy dalej; 3 obwody z minutą przerwy. W domu zrób wszystko na jednej macie, a rodzic niech mierzy czas.',
      'Set out 5 mat stations for 1–4 people each. Work for 30 s and move on in 20 s; do 3 circuits with a minute’s rest. At home use one mat for everything, with a parent keeping time.',
    ],
    steps: [
      [
        'Stacja 1: deska na przedramionach. Napnij pośladki i odpychaj podłogę, z takim napięciem jak w przewieszeniu.',
        'Station 1: forearm plank. Tighten your seat and press the floor away, as tense as you would be on an overhang.',
      ],
      [
        'Stacja 2: pompki z łokciami blisko żeber. Opuszczaj się przez 2 s, a na górze rozsuń łopatki.',
        'Station 2: press-ups with the elbows close to the ribs. Take 2 s to lower and spread the shoulder blades at the top.',
      ],
      [
        'Stacja 3: leżąc na plecach z rękami i kolanami w górze, opuszczaj na zmianę rękę i przeciwną nogę. Krzyż przylega do maty.',
        'Station 3: on your back with arms and knees up, lower one arm and the opposite leg in turn. The lower back stays on the mat.',
      ],
      [
        'Stacja 4: podpór bokiem na przedramieniu, po 15 s na stronę, z wolną ręką wyciągniętą do sufitu.',
        'Station 4: side plank on the forearm, 15 s each side, with the free arm reaching for the ceiling.',
      ],
      [
        'Stacja 5: z podporu przodem wypchnij biodra w górę i w tył, aż ramiona znajdą się przy uszach, po czym wróć.',
        'Station 5: from a high plank, push your hips up and back until your arms are by your ears, then return.',
      ],
    ],
    coaching: [
      [
        'Pięć równych pompek daje więcej niż piętnaście z opadającym brzuchem.',
        'Five good press-ups do more than fifteen with a sagging middle.',
      ],
      [
        'Na stacji 3 spróbuj wsunąć dłoń pod krzyż; jeśli wchodzi, skróć ruch nogi.',
        'At station 3, try to slide a hand under the lower back; if it fits, shorten the leg movement.',
      ],
      [
        'Rób obwód po wspinaniu, bo zmęczony tułów psuje technikę.',
        'Do the circuit after climbing, since a tired trunk spoils technique.',
      ],
    ],
    easier: [
      [
        'Podpory i pompki wykonuj z kolan, po 20 s, w 2 obwodach.',
        'Do the planks and press-ups from the knees, 20 s each, for 2 circuits.',
      ],
    ],
    harder: [
      [
        'W desce sięgaj na zmianę rękami daleko przed siebie, nie kołysząc biodrami.',
        'In the plank, reach far ahead with each hand in turn without rocking the hips.',
      ],
    ],
    mistakes: [
      [
        'Łokcie szeroko w pompce – obciążają przód barku.',
        'Elbows wide in the press-up – they strain the front of the shoulder.',
      ],
      ['Wstrzymywanie oddechu w podporach.', 'Holding the breath in the planks.'],
    ],
    safety: [
      [
        'Gdy boli nadgarstek, zostań przy podporach na przedramionach. Ból krzyża lub barku kończy stację.',
        'If a wrist hurts, keep to forearm planks. Pain in the lower back or a shoulder ends the station.',
      ],
    ],
    equipment: [floorMat, gear.stopwatch],
    surface: 'stations',
    diagram: [
      peopleOnMats([18, 32], [50, 26], [82, 32], [68, 72], [32, 72]),
      pointArrow('move', [26, 31], [42, 27]),
      pointArrow('move', [58, 27], [74, 31]),
      pointArrow('move', [80, 41], [71, 64]),
      pointArrow('move', [60, 72], [40, 72]),
      numbersAt([18, 21], [50, 15], [82, 21], [68, 84], [32, 84]),
    ],
  }),

  drill('conditioning', 'piramida-boulderowa', {
    numbers: { age: [12, 99], minutes: [30, 45], players: [1, 10], levels: 'ia', intensity: 4 },
    tags: 'bouldering piramida wytrzymalosc-silowa seria postep',
    title: ['Piramida boulderowa', 'Bouldering pyramid'],
    summary: [
      'Od łatwych boulderów do trudnych i z powrotem, z odmierzonymi przerwami – trening dobrego ruchu mimo rosnącego zmęczenia.',
      'From easy problems to hard ones and back, with measured rests – practice in moving well as fatigue builds.',
    ],
    setup: [
      'Każdy wybiera 3 znane sobie bouldery do 3 m: łatwy zielony (1), średni żółty (2) i trudny czerwony (3). Linie dzielą co najmniej 2 m, na każdej wspina się jedna osoba naraz.',
      'Everyone picks 3 problems they know, up to 3 m: an easy green (1), a medium yellow (2) and a hard red (3). The lines are at least 2 m apart, with one climber on each at a time.',
    ],
    steps: [
      [
        'Podstawa: przejdź zielony boulder 4 razy, z przerwami po 30 s. Za każdym razem zejdź po chwytach.',
        'Base: climb the green problem 4 times with 30 s rests. Climb down on the holds every time.',
      ],
      [
        'Środek: przejdź żółty 3 razy, odpoczywając po 90 s. Powtarzaj dokładnie tę samą sekwencję.',
        'Middle: climb the yellow 3 times, resting for 90 s. Repeat exactly the same sequence.',
      ],
      [
        'Szczyt: zrób 2 próby na czerwonym, każdą po 3 min przerwy. Próba liczy się także bez topu.',
        'Peak: make 2 attempts on the red, each after 3 min of rest. An attempt counts even without the top.',
      ],
      [
        'Zejście: wróć przez 3 żółte i 4 zielone, z przerwami jak poprzednio. Ostatnie przejście ma być najładniejsze.',
        'Descent: come back through 3 yellows and 4 greens with the same rests. Make the last climb your neatest.',
      ],
    ],
    coaching: [
      [
        'Trudny boulder to taki, który wypoczęty wspinacz robi w 2–3 próbach.',
        'A hard problem is one that the climber, when fresh, does in 2–3 attempts.',
      ],
      [
        'Porównaj pierwsze zielone z ostatnim: stopy mają być tak samo dokładne.',
        'Compare the first green with the last: the feet should be just as precise.',
      ],
      [
        'Pilnuj przerw na początku, gdy wszyscy czują się mocni i chcą je skracać.',
        'Enforce the rests early on, when everyone feels strong and wants to cut them.',
      ],
    ],
    easier: [
      [
        'Zrób 3 zielone, 2 żółte i znów 3 zielone, bez czerwonego.',
        'Do 3 greens, 2 yellows and 3 greens again, with no red.',
      ],
    ],
    harder: [
      [
        'W drugiej połowie piramidy skróć wszystkie przerwy o jedną trzecią.',
        'Cut every rest by a third in the second half of the pyramid.',
      ],
    ],
    mistakes: [
      [
        'Dokładanie prób na czerwonym – brakuje sił na drugą połowę.',
        'Adding attempts on the red – nothing is left for the second half.',
      ],
    ],
    safety: [
      crashMatSafety,
      [
        'Dwa odpadnięcia z rzędu na żółtym lub ból palców kończą piramidę. Młodzież wspina się bez małych krawądek.',
        'Two falls in a row on the yellow, or sore fingers, end the pyramid. Young climbers avoid small crimps.',
      ],
      [
        'Zmęczone nogi gorzej lądują, więc schodź, zamiast skakać. Stopy dzieci zostają poniżej 1,5 m.',
        'Tired legs land badly, so climb down instead of jumping. Children’s feet stay below 1.5 m.',
      ],
    ],
    equipment: [boulderingWall, gear.mats, chalk],
    diagram: [
      holds('green', [16, 72], [22, 54], [16, 36]),
      holds('yellow', [47, 72], [53, 54], [47, 36]),
      holds('red', [79, 72], [85, 54], [79, 36]),
      numberedPlayersAt('A', [18, 86], [50, 86], [82, 86]),
      pointArrow('move', [18, 82], [16, 72], [22, 54], [17, 39]),
      textAt(18, 27, '4 ×'),
      textAt(50, 27, '3 ×'),
      textAt(82, 27, '2 ×'),
      numbersAt([18, 95], [50, 95], [82, 95]),
    ],
  }),

  drill('game', 'zdobywanie-zamku', {
    numbers: { age: [5, 10], minutes: [10, 15], players: [4, 12], levels: 'b', intensity: 2 },
    tags: 'gra fabula dzieci zbieranie wspinaczka-zabawowa',
    title: ['Zdobywanie zamku', 'Storming the castle'],
    summary: [
      'Dwie drużyny rycerzy wynoszą skarby z muru, póki smok śpi – dzieci wiele razy wchodzą i, co ważniejsze, spokojnie schodzą.',
      'Two teams of knights carry treasure off the castle wall while the dragon sleeps – the children climb up many times and, more importantly, calmly down.',
    ],
    setup: [
      'Nad dużymi chwytami przyklej kolorowe karty, najwyżej na 1,8 m, po 2 na dziecko. Każda drużyna ma swoją połowę ściany i pudełko poza materacem. Z drużyny wspina się jedna osoba naraz.',
      'Stick coloured cards above big holds, no higher than 1.8 m, 2 per child. Each team has its own half of the wall and a box off the mat. One child per team climbs at a time.',
    ],
    steps: [
      [
        'Opowiedz, że ściana to mur zamku, a za nim śpi smok. Budzi go każdy głośny zeskok.',
        'Explain that the wall belongs to a castle with a dragon asleep inside. Any loud jump will wake it.',
      ],
      [
        'Pierwszy rycerz z każdej drużyny wspina się po jedną kartę, odkleja ją i upuszcza na materac, żeby mieć wolne ręce.',
        'The first knight of each team climbs to one card, peels it off and drops it on the mat to keep both hands free.',
      ],
      [
        'Rycerz schodzi po chwytach, zanosi skarb do swojego pudełka i przybija piątkę następnemu. Jeśli zeskoczy, karta wraca na mur.',
        'The knight climbs down, takes the treasure to the team’s box and high-fives the next. If the knight jumps off, the card goes back on the wall.',
      ],
      [
        'Zamek jest zdobyty, gdy znikną wszystkie karty. Policzcie je razem, zamieńcie się połowami ściany i zagrajcie ponownie.',
        'The castle is taken when all the cards are gone. Count them together, swap halves of the wall and play again.',
      ],
    ],
    coaching: [
      [
        'Najniższe karty zostaw dla najmniejszych; wyższym dzieciom wskaż kolor.',
        'Save the lowest cards for the smallest; give taller children a colour to fetch.',
      ],
      ['Po kartę sięga się dopiero wtedy, gdy obie stopy stoją.', 'Reach for a card only when both feet are placed.'],
      [
        'Gdy robi się nerwowo, szepnij „smok otwiera oko” – wszyscy nieruchomieją na 3 s.',
        'If it gets frantic, whisper “the dragon opens an eye” – everyone freezes for 3 s.',
      ],
    ],
    easier: [
      ['Powieś karty tak, by wystarczyło wejść na pierwszy stopień.', 'Hang the cards so that one step up is enough.'],
    ],
    harder: [
      [
        'Po kartę wolno iść tylko po chwytach w jej kolorze; stopy stają dowolnie.',
        'Use only handholds of the card’s colour to fetch it; feet may go anywhere.',
      ],
    ],
    mistakes: [
      ['Schodzenie z kartą w dłoni lub w zębach.', 'Climbing down with the card in a hand or between the teeth.'],
      ['Podskok do karty zamiast kroku wyżej.', 'Jumping for the card instead of stepping higher.'],
    ],
    safety: [
      crashMatSafety,
      jumpHeightSafety,
      [
        'Następny rycerz wchodzi na materac dopiero po piątce. Kart nie przypinamy pinezkami, a pudełka stoją poza strefą upadku.',
        'The next knight steps onto the mat only after the high five. Never fix cards with pins, and keep the boxes out of the fall zone.',
      ],
    ],
    equipment: [
      gear.mats,
      ['kolorowe karty na taśmie', 'coloured cards with tape'],
      counted(['pudełka na skarby', 'treasure boxes'], 2),
    ],
    diagram: [
      holds('red', [12, 73]),
      holds('yellow', [34, 68]),
      holds('blue', [64, 68]),
      holds('green', [86, 73]),
      itemAt('card', 12, 68, { color: 'red' }),
      itemAt('card', 34, 63, { color: 'yellow' }),
      itemAt('card', 64, 63, { color: 'blue' }),
      itemAt('card', 86, 68, { color: 'green' }),
      itemsAt('box', [8, 89], [92, 89]),
      playerAt(40, 87, 'A', '1'),
      playerAt(70, 87, 'B', '2'),
      pointArrow('move', [40, 83], [38, 65]),
      pointArrow('move', [30, 65], [12, 85]),
      pointArrow('move', [70, 83], [68, 65]),
      textAt(50, 55, '≤ 1,8 m'),
    ],
  }),

  drill('game', 'podloga-to-lawa', {
    numbers: { age: [5, 10], minutes: [8, 12], players: [4, 14], levels: 'b', intensity: 2 },
    tags: 'gra trawers wspolpraca dzieci wyobraznia',
    title: ['Podłoga to lawa', 'The floor is lava'],
    summary: [
      'Cała wyprawa musi przejść po ścianie na drugi brzeg, nie dotykając materaca – wygrywają wszyscy razem, więc opłaca się podpowiadać.',
      'The whole expedition has to cross the wall without touching the mat – everyone wins together, so it pays to help each other.',
    ],
    setup: [
      'Wyznacz taśmą start i metę 6 m trawersu z dużymi chwytami do 1,3 m. Materac między nimi to lawa. Na ścianie są najwyżej 3 osoby, co 2 m; reszta czeka na „brzegu”.',
      'Tape a start and finish on a 6 m traverse with big holds up to 1.3 m. The mat between them is lava. At most 3 children are on the wall, 2 m apart; the rest wait on the “shore”.',
    ],
    steps: [
      [
        'Pierwsze dziecko rusza w prawo. Następne wchodzi, gdy poprzednie oddali się o 2 m.',
        'The first child sets off to the right. The next gets on when the one ahead is 2 m away.',
      ],
      [
        'Kto dotrze na drugi brzeg, schodzi z materaca i zostaje przewodnikiem: podpowiada innym, gdzie postawić stopę.',
        'Whoever reaches the far shore steps off the mat and becomes a guide, telling the others where to put their feet.',
      ],
      [
        'Kto dotknie lawy, wraca na ścianę w tym samym miejscu, a drużyna oddaje jeden z 5 „lodowych kamieni”, czyli woreczków.',
        'Anyone who touches the lava gets back on at the same spot, and the team hands over one of its 5 “ice stones”, the beanbags.',
      ],
      [
        'Wyprawa się udaje, jeśli na końcu został choć jeden kamień. W drodze powrotnej spróbujcie ocalić ich więcej.',
        'The expedition succeeds if at least one stone is left at the end. Try to save more on the way back.',
      ],
    ],
    coaching: [
      [
        'Ucz konkretnych podpowiedzi: „noga na niebieski” pomaga bardziej niż „dawaj!”.',
        'Teach useful hints: “foot on the blue one” helps more than “come on!”',
      ],
      [
        'Najwolniejsze dziecko puść jako drugie – ma kogo naśladować i nie zostaje samo.',
        'Send the slowest child second – they have someone to copy and are not left alone.',
      ],
    ],
    easier: [
      [
        'Oznacz taśmą w połowie drogi wyspę, na której wolno stanąć i odpocząć.',
        'Tape an island halfway along where children may stand and rest.',
      ],
    ],
    harder: [
      [
        'Wulkan rozgrzał czerwone chwyty: ich także nie wolno dotykać.',
        'The volcano has heated the red holds: they must not be touched either.',
      ],
    ],
    mistakes: [
      [
        'Doganianie poprzednika – trzeba czekać na ścianie i ręce słabną.',
        'Catching up with the child ahead – waiting on the wall tires the arms.',
      ],
    ],
    safety: [
      crashMatSafety,
      jumpHeightSafety,
      [
        'Powiedz, że lawa jest na niby i zawsze wolno zejść. Pomagamy tylko słowem: nikt nikogo nie trzyma ani nie wciąga.',
        'Say that the lava is pretend and stepping down is always allowed. Help with words only: nobody holds or hauls anyone.',
      ],
    ],
    equipment: [gear.mats, gear.maskingTape, counted(gear.beanbags, 5)],
    diagram: [
      rectZone(0, 84, 100, 8, 'red'),
      textAt(50, 96, 'lawa', 'lava'),
      traverse(sixAcross, 80),
      numberedPlayersAt('A', [78, 78], [50, 78], [22, 78]),
      pointArrow('move', [5, 71], [95, 71]),
      textAt(50, 65, '≤ 1,3 m'),
    ],
  }),

  drill('game', 'bingo-wspinaczkowe', {
    numbers: { age: [7, 16], minutes: [10, 15], players: [3, 12], levels: 'bia', intensity: 2 },
    tags: 'gra bingo zadania technika wspolpraca',
    title: ['Wspinaczkowe bingo', 'Climbing bingo'],
    summary: [
      'Dziewięć małych zadań na karcie i partner, który je zalicza – każdy próbuje ruchów, których sam by nie wybrał.',
      'Nine small tasks on a card and a partner to sign them off – everyone tries moves they would not have chosen themselves.',
    ],
    setup: [
      'Przygotuj karty 3 × 3 z zadaniami z kroków 1 i 2, na każdej w innym układzie. Pary lub trójki dostają po 2–3 m niskiej ściany z kolorowymi chwytami; karty leżą poza materacem.',
      'Prepare 3 × 3 cards with the tasks from steps 1 and 2, arranged differently on each. Pairs or threes get 2–3 m of low wall with coloured holds; the cards stay off the mat.',
    ],
    steps: [
      [
        'Pokaż zadania dla nóg: zmiana stóp na stopniu, krok skrzyżny, 5 bezgłośnych kroków, przysiad na ścianie, 3 s na jednej nodze.',
        'Show the leg tasks: swap feet on a foothold, a cross-over step, 5 silent steps, a squat on the wall, 3 s on one foot.',
      ],
      [
        'Pokaż zadania dla rąk: obie dłonie na jednym chwycie, dotknięcie 4 kolorów, dłoń na głowie przez 3 s, 3 ruchy na prostych rękach.',
        'Show the arm tasks: both hands on one hold, touch 4 colours, a hand on your head for 3 s, 3 moves with straight arms.',
      ],
      [
        'Wybierz pole, zapowiedz je i wykonaj zadanie. Partner skreśla je, jeśli się udało, i sam wchodzi na ścianę.',
        'Choose a square, announce it and do the task. Your partner crosses it off if it worked, then takes their turn on the wall.',
      ],
      [
        'Trzy pola w rzędzie, kolumnie lub po skosie to „bingo!”. Grajcie dalej, aż minie 10 min albo zapełnicie kartę.',
        'Three in a row, column or diagonal is “bingo!” Play on until 10 min are up or the card is full.',
      ],
    ],
    coaching: [
      [
        'Na środku karty wpisz zadanie, które ta osoba najchętniej omija.',
        'Put the task that this climber most likes to avoid in the centre square.',
      ],
      [
        'Partner, który nie zalicza pola, musi powiedzieć, czego zabrakło.',
        'A partner who refuses a square has to say what was missing.',
      ],
    ],
    easier: [
      [
        'Zespół ma jedną wspólną kartę z obrazkami i dzieli się zadaniami.',
        'The team shares one picture card and divides up the tasks.',
      ],
    ],
    harder: [
      [
        'Całą linię trzech zadań trzeba wykonać bez schodzenia ze ściany.',
        'A whole line of three tasks must be done without stepping off the wall.',
      ],
    ],
    mistakes: [
      [
        'Skreślanie pola za ruch, który skończył się odpadnięciem.',
        'Crossing off a square for a move that ended in a fall.',
      ],
    ],
    safety: [
      crashMatSafety,
      jumpHeightSafety,
      [
        'Nie dopisujemy zadań ze skokiem ani zwisem głową w dół. Z ołówkiem nie wchodzi się na materac.',
        'Add no tasks with jumps or hanging upside down. Nobody takes a pencil onto the mat.',
      ],
    ],
    equipment: [gear.mats, ['karty bingo z ołówkami', 'bingo cards with pencils']],
    diagram: [
      holds('red', [10, 78]),
      holds('yellow', [22, 69]),
      holds('blue', [36, 74]),
      holds('green', [46, 66]),
      itemsAt('card', ...rowPoints([68, 78, 88], [20, 28, 36])),
      textAt(78, 13, 'bingo', 'bingo'),
      numberedPlayersAt('A', [12, 87], [66, 88], [78, 88]),
      pointArrow('move', [10, 78], [22, 69], [33, 73]),
    ],
  }),

  drill('game', 'sztafeta-trawersow', {
    numbers: { age: [7, 15], minutes: [10, 15], players: [6, 16], levels: 'bia', intensity: 3 },
    tags: 'sztafeta trawers druzyna szybkosc wspolpraca',
    title: ['Sztafeta na dwóch trawersach', 'Two-traverse relay'],
    summary: [
      'Drużyny pokonują trawers na czas, a każde dotknięcie materaca kosztuje sekundy – okazuje się, że dokładnie znaczy szybko.',
      'Teams cross a traverse against the clock and every touch of the mat costs seconds – it turns out that precise means fast.',
    ],
    setup: [
      'Wyznacz dwa niskie trawersy po 5 chwytów: drużyna A idzie górnym od lewej (1), drużyna B dolnym od prawej (2). Linie leżą jedna nad drugą, więc drużyny startują po kolei, nigdy razem.',
      'Mark two low traverses of 5 holds: team A takes the upper from the left (1), team B the lower from the right (2). One line lies above the other, so the teams go in turn, never together.',
    ],
    steps: [
      [
        'Każdy raz przechodzi swój trawers na próbę. Drużyny ustalają kolejność; w mniejszej ktoś idzie 2 razy.',
        'Everyone has one practice crossing. The teams settle their order; in a smaller team someone goes twice.',
      ],
      [
        'Włącz stoper dla drużyny A. Następna osoba rusza, gdy poprzednia złapie ostatni chwyt oburącz i zawoła „już!”.',
        'Start the watch for team A. The next climber goes when the one before has both hands on the last hold and calls “go!”',
      ],
      [
        'Dotknięcie materaca lub falstart to 3 s kary; po upadku wraca się w tym samym miejscu. Potem idzie drużyna B, a A liczy kary.',
        'Touching the mat or a false start adds 3 s; after a fall, get back on at the same spot. Then team B goes and A counts penalties.',
      ],
      [
        'Zamieńcie się trawersami i powtórzcie. Wygrywa niższa suma obu czasów razem z karami.',
        'Swap traverses and repeat. The lower total of both times, with penalties, wins.',
      ],
    ],
    coaching: [
      [
        'Po pierwszej rundzie podaj osobno czas i kary: widać, ile kosztował pośpiech.',
        'After round one, give time and penalties separately: it shows what rushing cost.',
      ],
      [
        'Daj drużynom minutę na pokazanie sobie najlepszych stopni.',
        'Give the teams a minute to show each other the best footholds.',
      ],
    ],
    easier: [
      [
        'Wolno używać chwytów z obu linii, a pierwsze dotknięcie materaca jest bez kary.',
        'Holds of both lines are allowed and the first touch of the mat is free.',
      ],
    ],
    harder: [
      [
        'Każdy musi po drodze raz skrzyżować ręce i raz zmienić stopy na stopniu.',
        'Everyone must cross hands once and swap feet once on the way.',
      ],
    ],
    mistakes: [
      [
        'Przelatywanie na samych rękach – stopy spadają i rosną kary.',
        'Swinging across on the arms alone – feet slip and penalties mount.',
      ],
    ],
    safety: [
      crashMatSafety,
      jumpHeightSafety,
      [
        'Na ścianie jest tylko jedna drużyna, żeby nikt nie znalazł się pod kimś. Do ostatniego chwytu nie wolno skakać.',
        'Only one team is on the wall, so that nobody is ever beneath another climber. No jumping for the last hold.',
      ],
    ],
    equipment: [gear.mats, gear.stopwatch],
    diagram: [
      rectZone(0, 68, 100, 24),
      traverse([18, 34, 50, 66, 82], 78),
      traverse([18, 34, 50, 66, 82], 87),
      playerAt(7, 76, 'A', '1'),
      playerAt(93, 85, 'B', '1'),
      pointArrow('move', [10, 70], [90, 70]),
      pointArrow('move', [90, 91], [10, 91]),
      textAt(26, 63, 'A →'),
      textAt(74, 63, '← B'),
      numbersAt([6, 63], [94, 63]),
    ],
  }),

  drill('cooldown', 'zejscie-luzne', {
    numbers: { age: [6, 99], minutes: [4, 8], players: [1, 16], levels: 'bia', intensity: 1 },
    tags: 'wyciszenie trawers oddech rozluznienie zejscie',
    title: ['Ostatni, leniwy trawers', 'One last lazy traverse'],
    summary: [
      'Kilka bardzo wolnych przejść po największych chwytach – tętno opada, a zajęcia kończą się ruchem, który na pewno się uda.',
      'A few very slow crossings on the biggest holds – the pulse comes down and the session ends on movement that is sure to go well.',
    ],
    setup: [
      'Wybierz 4–5 m pionowej lub połogiej ściany z zielonymi klamami tuż nad materacem. Na odcinek wchodzi jedna osoba; większą grupę rozstaw wzdłuż całej ściany.',
      'Choose 4–5 m of vertical wall or slab with green jugs just above the mat. One person uses a stretch at a time; spread a larger group along the whole wall.',
    ],
    steps: [
      [
        'Przejdź w prawo o połowę wolniej niż zwykle. Każdy ruch ręki rób na jednym długim wydechu.',
        'Cross to the right at half your usual speed. Make each hand move on one long breath out.',
      ],
      [
        'Na końcu ugnij kolana, wyprostuj ręce i przez 3 oddechy pozwól plecom się wydłużyć.',
        'At the end, bend your knees, straighten your arms and let your back lengthen for 3 breaths.',
      ],
      [
        'Wróć w lewo, po każdym ruchu opuszczając na chwilę luźną rękę.',
        'Come back to the left, letting one arm hang loose for a moment after each move.',
      ],
      [
        'Zejdź na materac i pospaceruj minutę poza nim, strząsając dłonie. Zrób 2–3 takie kolejki.',
        'Step down and stroll off the mat for a minute, shaking out your hands. Have 2–3 such turns.',
      ],
    ],
    coaching: [
      [
        'Mów ciszej i wolniej – grupa przejmie twoje tempo.',
        'Speak more softly and slowly – the group will take on your pace.',
      ],
      [
        'Po zejściu przedramiona mają być miększe niż przed wejściem.',
        'The forearms should feel softer after the traverse than before it.',
      ],
    ],
    easier: [
      [
        'Idź stopami po materacu i tylko przekładaj dłonie po chwytach.',
        'Walk along the mat and just move your hands from hold to hold.',
      ],
    ],
    harder: [
      [
        'Trzymaj chwyty tak lekko, jakby były z kruchego ciasta, i nie zatrzymuj ruchu.',
        'Take the holds as lightly as if they were made of pastry, and never stop moving.',
      ],
    ],
    mistakes: [
      [
        '„Jeszcze jedna próba” na trudnym boulderze zamiast wyciszenia.',
        '“One more go” on a hard problem instead of winding down.',
      ],
    ],
    safety: [crashMatSafety, jumpHeightSafety],
    equipment: [gear.mats],
    diagram: [
      band(78),
      traverse([20, 40, 60, 80], 87, 'green'),
      playerAt(8, 85, 'A', '1'),
      outAndBack,
      textAt(50, 72, '5–8 min'),
    ],
  }),

  drill('cooldown', 'rozciaganie-przedramion', {
    numbers: { age: [8, 99], minutes: [5, 8], players: [1, 24], levels: 'bia', intensity: 1 },
    tags: 'rozciaganie przedramiona nadgarstki wyciszenie dom',
    familySafe: true,
    title: ['Rozciąganie przedramion', 'Forearm stretches'],
    summary: [
      'Cztery łagodne pozycje po 20 s dla mięśni, które przez całe zajęcia zaciskały palce – dłonie znów swobodnie się otwierają.',
      'Four gentle 20 s positions for the muscles that have been closing the fingers all session – the hands open freely again.',
    ],
    setup: [
      'Grupa klęczy lub siedzi na matach w rzędzie, przodem do trenera, z dala od ściany. Pozycje 1–4 robimy 2 razy. Ten sam zestaw można powtórzyć w domu z rodzicem.',
      'The group kneels or sits on mats in a row facing the coach, away from the wall. Go through positions 1–4 twice. The same set can be repeated at home with a parent.',
    ],
    steps: [
      [
        'Pozycja 1: wyprostuj rękę jak do znaku „stop” i drugą lekko przyciągnij całą dłoń do siebie. Trzymaj 20 s na stronę.',
        'Position 1: hold one arm out as if signalling “stop” and ease the whole hand towards you with the other. Hold for 20 s each side.',
      ],
      [
        'Pozycja 2: przy prostym łokciu opuść dłoń palcami w dół i delikatnie naciśnij jej grzbiet, po 20 s na rękę.',
        'Position 2: with the elbow straight, drop the hand so the fingers point down and press gently on its back, 20 s each arm.',
      ],
      [
        'Pozycja 3: złóż dłonie przed mostkiem i opuszczaj je, dopóki ich nasady się stykają. Zostań tak 20 s.',
        'Position 3: put your palms together at your breastbone and lower them as far as the heels of the hands still touch. Stay for 20 s.',
      ],
      [
        'Pozycja 4: usiądź na piętach, wyciągnij ręce daleko po macie i rozsuń palce. Po 20 s podnieś się i strząśnij dłonie.',
        'Position 4: sit on your heels, slide your arms far along the mat and spread your fingers. After 20 s, come up and shake out your hands.',
      ],
    ],
    coaching: [
      ['Naciskaj na dłoń, nie na same czubki palców.', 'Press on the palm, not on the fingertips alone.'],
      [
        'Ciągnięcie ma być w środku przedramienia; jeśli jest w nadgarstku, zmniejsz kąt.',
        'The pull belongs in the middle of the forearm; if it is in the wrist, ease the angle.',
      ],
    ],
    easier: [
      [
        'Ugnij łokieć i poruszaj dłonią bez pomocy drugiej ręki, po 10 s.',
        'Bend the elbow and move the hand without help from the other, for 10 s.',
      ],
    ],
    harder: [
      [
        'Pozycję 1 zrób w klęku podpartym, z palcami zwróconymi do kolan i małym naciskiem.',
        'Do position 1 on all fours, fingers towards your knees, with little weight on them.',
      ],
    ],
    mistakes: [['Mocne, szarpane odginanie zmęczonych palców.', 'Bending tired fingers back hard and in jerks.']],
    safety: [
      [
        'Przerwij przy mrowieniu lub kłuciu. Palca, który zabolał na ścianie albo spuchł, nie rozciągamy.',
        'Stop at any tingling or stabbing. Never stretch a finger that hurt on the wall or has swollen.',
      ],
    ],
    equipment: [floorMat],
    surface: 'studio',
    diagram: [
      playerAt(50, 20, 'coach', 'T'),
      peopleOnMats(...rowPoints([20, 40, 60, 80], [60])),
      numbersAt(...rowPoints([20, 40, 60, 80], [45])),
      textAt(50, 86, '20 s'),
    ],
  }),

  drill('cooldown', 'automasaz-dloni', {
    numbers: { age: [8, 99], minutes: [4, 8], players: [1, 24], levels: 'bia', intensity: 1 },
    tags: 'automasaz przedramiona regeneracja wyciszenie dom',
    familySafe: true,
    title: ['Automasaż dłoni i przedramion', 'Hand and forearm self-massage'],
    summary: [
      'Kciuk i mała piłka rozluźniają po kolei dłoń, palce i przedramię – a przy okazji widać każde otarcie, którym trzeba się zająć.',
      'A thumb and a small ball loosen the palm, fingers and forearm in turn – and show up any graze that needs attention.',
    ],
    setup: [
      'Po umyciu rąk z magnezji każdy siada na macie z małą piłką. Masujemy dłoń (1), palce (2) i przedramię (3), najpierw jednej ręki. W domu można to robić przy stole.',
      'After washing off the chalk, everyone sits on a mat with a small ball. Massage the palm (1), fingers (2) and forearm (3), one arm first. At home it can be done at a table.',
    ],
    steps: [
      [
        'Dłoń: połóż ją na piłce i przez 30 s zataczaj małe koła, także pod nasadą kciuka.',
        'Palm: rest it on the ball and make small circles for 30 s, including under the base of the thumb.',
      ],
      [
        'Palce: każdy obejmij drugą dłonią i 3 razy lekko pogładź od czubka do nasady.',
        'Fingers: wrap your other hand round each one and stroke it lightly from tip to base 3 times.',
      ],
      [
        'Przedramię: oprzyj je na udzie i prowadź kciuk lub piłkę od nadgarstka ku łokciowi, po 30 s z obu stron.',
        'Forearm: lay it on your thigh and run your thumb or the ball from wrist towards elbow, 30 s on each side.',
      ],
      [
        'Otwórz i zamknij obie dłonie, porównaj, która jest lżejsza, i wymasuj drugą rękę.',
        'Open and close both hands, notice which feels lighter and massage the other arm.',
      ],
    ],
    coaching: [
      [
        'Nacisk ma być przyjemny, jak przy sprawdzaniu, czy brzoskwinia jest dojrzała.',
        'The pressure should be pleasant, like testing whether a peach is ripe.',
      ],
      [
        'Masowana ręka leży całkiem bezwładnie; jeśli palce są sztywne, zwolnij.',
        'The arm being massaged lies quite limp; if the fingers are stiff, slow down.',
      ],
    ],
    easier: [
      [
        'Tylko turlaj piłkę między dłońmi i po przedramionach, przez 2 min.',
        'Just roll the ball between your palms and along your forearms for 2 min.',
      ],
    ],
    harder: [
      [
        'Zatrzymaj piłkę na napiętym miejscu i 5 razy powoli zegnij i wyprostuj nadgarstek.',
        'Hold the ball on a tight spot and slowly bend and straighten the wrist 5 times.',
      ],
    ],
    mistakes: [
      [
        'Wciskanie piłki aż do bólu – mięsień napina się jeszcze bardziej.',
        'Digging the ball in until it hurts – the muscle tightens even more.',
      ],
    ],
    safety: [
      [
        'Omijaj otarcia, obrzęki, zgięcie łokcia i wewnętrzną stronę nadgarstka. Gdy pojawi się mrowienie, przerwij.',
        'Avoid grazes, swellings, the crook of the elbow and the inside of the wrist. Stop if you feel tingling.',
      ],
    ],
    equipment: [floorMat, onePerPerson(['mała piłka', 'small ball'])],
    surface: 'studio',
    diagram: [
      playerAt(50, 20, 'coach', 'T'),
      peopleOnMats(...rowPoints([25, 50, 75], [60])),
      itemsAt('ball', ...rowPoints([30, 55, 80], [67])),
      numbersAt(...rowPoints([25, 50, 75], [45])),
    ],
  }),

  drill('cooldown', 'oddech-i-skan-ciala', {
    numbers: { age: [6, 99], minutes: [4, 8], players: [1, 24], levels: 'bia', intensity: 1 },
    tags: 'wyciszenie oddech skan-ciala relaks dom',
    familySafe: true,
    title: ['Oddech i wędrówka po ciele', 'Breathing and a body scan'],
    summary: [
      'Pięć minut leżenia, w czasie których uwaga wspina się od stóp po czubki palców – ciało puszcza to, co trzymało na ścianie.',
      'Five minutes of lying still while attention climbs from the feet to the fingertips – the body lets go of what it held on the wall.',
    ],
    setup: [
      'Rozłóż materace wokół trenera, w cichym miejscu z dala od ściany. Wszyscy zdejmują buty i kładą się na plecach. W domu kolejne kroki może powoli czytać rodzic.',
      'Lay the mats around the coach in a quiet place away from the wall. Everyone takes off their shoes and lies on their back. At home a parent can read the steps out slowly.',
    ],
    steps: [
      [
        'Połóż dłonie na brzuchu. Zrób 6 oddechów: wdech nosem na 3, wydech na 5, jak przy powolnym zjeździe na linie.',
        'Rest your hands on your stomach. Take 6 breaths: in through the nose for 3, out for 5, like being lowered slowly on a rope.',
      ],
      [
        'Poczuj palce stóp, które mają wreszcie miejsce. Idź uwagą przez łydki, uda i plecy, zostając wszędzie na 2 oddechy.',
        'Feel your toes, which have room at last. Move your attention through calves, thighs and back, staying 2 breaths in each.',
      ],
      [
        'Przejdź przez barki i przedramiona do dłoni. Z wydechem pozwól palcom puścić ostatni chwyt.',
        'Carry on through the shoulders and forearms to the hands. As you breathe out, let your fingers release the last hold.',
      ],
      [
        'Przypomnij sobie jeden ruch, który dziś się udał. Przeciągnij się, obróć na bok i powoli usiądź.',
        'Think of one move that went well today. Stretch, roll onto your side and sit up slowly.',
      ],
    ],
    coaching: [
      [
        'Po każdym zdaniu zrób przerwę na dwa własne oddechy.',
        'After each sentence, pause for two breaths of your own.',
      ],
      [
        'Nie wymagaj zamkniętych oczu; wystarczy patrzeć w jeden punkt sufitu.',
        'Do not insist on closed eyes; looking at one spot on the ceiling is enough.',
      ],
    ],
    easier: [
      [
        'Młodsze dzieci przez 2 min obserwują, jak dłonie unoszą się na brzuchu.',
        'Younger children spend 2 min watching their hands rise on their tummy.',
      ],
    ],
    harder: [
      [
        'Ostatnią minutę leż w ciszy i przejdź w wyobraźni całą dzisiejszą drogę.',
        'Spend the last minute in silence, climbing today’s route in your mind.',
      ],
    ],
    mistakes: [
      ['Nabieranie powietrza na siłę, z unoszeniem barków.', 'Forcing the breath in and lifting the shoulders.'],
    ],
    safety: [
      [
        'Nie leżymy na materacach pod czynną ścianą. Po wysiłku ciało szybko stygnie, więc załóż bluzę lub przykryj się kocem.',
        'Never lie on the mats under a wall in use. The body cools quickly after effort, so put on a top or use a blanket.',
      ],
    ],
    equipment: [gear.mats, optional(['koce', 'blankets'])],
    surface: 'studio',
    diagram: [
      playerAt(50, 50, 'coach', 'T'),
      rowPoints([28, 72], [30, 70]).map(([x, y]) => itemAt('mat', x, y, { rot: 90 })),
      playersAt('neutral', ...rowPoints([28, 72], [30, 70])),
      textAt(50, 90, '5 min'),
    ],
  }),
];
