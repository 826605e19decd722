/*
 * Builds the mathematics exercise data: a default-exported array of bilingual lesson plans, each
 * with texts, number ranges, equipment and either a diagram or null. Importing the module runs
 * everything once, from top to bottom: shared equipment names and small drawing helpers come
 * first, then the array passes each plan through one authoring function. The helpers turn counts
 * and positions into zones or items, and a diagram takes the resulting lists unflattened, next to
 * single shapes. No code links the numbers in a plan's texts to those in its diagram, so a changed
 * example has to be edited in both places.
 */
import {
  type Cell,
  type ColorName,
  cellArrow,
  circleZone,
  exerciseAuthoring,
  gear,
  gridCell,
  itemAt,
  itemsAt,
  numberedPlayersAt,
  numbersAt,
  playerAt,
  pointArrow,
  rectZone,
  ringPoints,
  rowPoints,
  type Text,
  textAt,
} from '../notation';

/**
 * Fixes the two arguments that the plans have in common, so that each call below passes just three
 * things: a lesson stage such as 'warmup', a slug and the plan object. It has to stand above the
 * exported array, because a const can't be read before its own line has run and the array calls it
 * during import. Some plans also carry a surface of their own, 'grid' or 'stations', while the
 * rest leave that key out. The slugs in the array are all different, and a new plan should keep it
 * that way.
 */
const drill = exerciseAuthoring('matematyka', 'room');

/**
 * The Polish wording comes first and the English second, as in every text pair of the plans. Both
 * halves are plain strings, so a swapped pair is hard to notice except by reading it. The Text
 * annotation matters too: without it TypeScript would widen the literal to string[] and lose the
 * fixed pair. Three plans name this constant in their equipment, and all of them hold the same
 * array object, so changing it in place would show up in each.
 */
const board: Text = ['tablica', 'board'];
/**
 * Used by the quick-fire cards and by bingo, which need different cards: 20 with the answer on the
 * back for each pair in one, 24 with different answers for the caller in the other. The wording
 * therefore has to stay general, and the amounts belong in each plan's setup text.
 */
const calculationCards: Text = ['karty z działaniami', 'calculation cards'];
/**
 * Shared by the exam study plan and the three-day revision plan. In both, the steps have the
 * student write topics or sessions into it, so a new wording has to suit weeks as well as single
 * days.
 */
const calendar: Text = ['kalendarz', 'calendar'];
/**
 * Names two things in a single pair, so it fills one slot of an equipment list. A plan that needs
 * crayons without paper writes its own pair instead, as the paper fractions plan does.
 */
const paperAndCrayons: Text = ['kartki i kredki', 'paper and crayons'];
/**
 * Listed in plans that have students rule a graph, a scaled room plan or a bar chart. It goes into
 * an equipment list as it stands, without brackets around it, because it is already a complete
 * pair.
 */
const ruler: Text = ['linijka', 'ruler'];
/**
 * The most reused pair here, found in six equipment lists, so a change of wording reaches area
 * tiles, graphs, scale drawings, surveys, word problems and dice alike. It is only the name of the
 * material: listing it has no effect on the drawing, and a plan asks for a grid separately with
 * its surface key. The room plan, for instance, lists this paper but sets no surface.
 */
const squaredPaper: Text = ['papier w kratkę', 'squared paper'];

/**
 * Gives the whole numbers from 0 up to count - 1, so indices(4) is [0, 1, 2, 3] and indices(0) is
 * an empty list. Going through keys() is what makes it work: Array(count) has only empty slots,
 * and calling map on it directly would skip them all and never run the callback. A negative or
 * fractional count makes Array throw a RangeError, and since the helpers run while the module
 * loads, that would stop the import. Callers count from zero, so the first part or tile sits
 * exactly on the starting position.
 */
const indices = (count: number) => [...Array(count).keys()];

/**
 * Draws one counter for the balance model of 2x + 3 = 11, where blue stands for x and white for 1.
 * The left pan gets two blue and three white calls, placed in a row of three at x = 21, 27 and 33
 * and a row of two at x = 24 and 30, all inside the circle of radius 12 around (27, 56). The right
 * pan shows the number 11 as text instead of eleven counters. If the equation changes, the number
 * and colours of these calls have to change with it.
 */
function ballAt(x: number, y: number, color: ColorName) {
  // The colour goes in as a property of an options object, not as a fourth plain argument, and the
  // shorthand works because the parameter has the property's name. Other calls in the plans leave
  // the options out, but here a colour is required, since the two kinds of counter differ in
  // nothing else.
  return itemAt('ball', x, y, { color });
}

/** One whole, cut into equal parts of alternating colours. */
function stripRow(count: number, y: number) {
  // Every row shares the same 80 units, however many parts it has: 1 part is 80 wide, 2 are 40
  // each, 4 are 20 and 8 are 10. Because of this, equal fractions end at the same place. The
  // halfway edge falls on x = 54 in three rows, as 14 + 40, 14 + 2 × 20 and 14 + 4 × 10, which is
  // the 1/2 = 2/4 = 4/8 that the children are asked to find on the strips. A count of 0 gives
  // Infinity here, but no part is then created to use it.
  const width = 80 / count;
  // Parts start at x = 14, which leaves room for the labels at x = 6, and the last one ends at 94.
  // Colours go by the index: even parts are blue and odd ones orange, so two neighbours never
  // match and each cut stays visible, while a single part is simply blue. With count 4 the left
  // edges are 14, 34, 54 and 74. The height of 14 goes with the calls, which lie 20 apart and so
  // leave gaps of 6, and with the labels, which sit 7 below each row's y, at its middle.
  return indices(count).map((part) => rectZone(14 + part * width, y, width, 14, part % 2 ? 'orange' : 'blue'));
}

/** Unit squares, from the block's top left corner. */
function tileBlock(x: number, y: number, columns: number, rows: number, color: ColorName) {
  // The step of 10 has to equal the tile width used in the return line: a larger step would open
  // gaps between tiles and a smaller one would make them overlap. For the 4 × 3 block at x = 10
  // the left edges are 10, 20, 30 and 40, so the block ends at 50. For the 6 × 2 block they run
  // from 10 to 60 and it ends at 70, still clear of the size labels at x = 78.
  const lefts = indices(columns).map((column) => x + 10 * column);
  // The same step is used downwards, which keeps the tiles square, and y grows towards the bottom
  // of the picture. Three rows from y = 20 start at 20, 30 and 40 and end at 50; two rows from y =
  // 60 start at 60 and 70 and end at 80. The two blocks therefore stay 10 units apart, and a
  // fourth row in the upper one would make them touch.
  const tops = indices(rows).map((row) => y + 10 * row);
  // The picture is right only if rowPoints pairs every left edge with every top edge: 4 lefts and
  // 3 tops must give 12 tiles, and 6 lefts and 2 tops must give 12 as well, since the lesson
  // compares two shapes of equal area. The order of the pairs doesn't matter, because the tiles of
  // a block share one colour and do not overlap. Each tile is a zone of its own, so that the
  // children can count them and follow the tile sides around the edge.
  return rowPoints(lefts, tops).map(([left, top]) => rectZone(left, top, 10, 10, color));
}

/**
 * Draws the bar model for the word problem about 24 pupils, 3/8 of whom cycle. Unlike the paper
 * strips, the parts have a fixed width of 10, so the bar grows with count: 8 parts run from x = 10
 * to 90, 9 would reach 100, and more would pass the highest coordinate used in these diagrams. The
 * position is fixed as well, so two bars in one diagram would lie on top of each other. The caller
 * adds the labels itself and must place them to match.
 */
function fractionBar(count: number, shaded: number) {
  // Shaded parts come first, from the left, because the test compares the index with shaded. For
  // fractionBar(8, 3) parts 0, 1 and 2 are orange and cover x = 10 to 40, while parts 3 to 7 are
  // blue and cover 40 to 90. The labels 3/8 and 5/8 stand at the middles of these stretches, x =
  // 25 and 65, and the 24 above stands at the middle of the whole bar, x = 50. A shaded value of 0
  // leaves the bar blue, and one equal to count or higher turns it all orange.
  return indices(count).map((part) => rectZone(10 + 10 * part, 45, 10, 12, part < shaded ? 'orange' : 'blue'));
}

/**
 * Marks points of a graph by grid cell instead of by coordinates. The graph plan passes C10, D8,
 * E6, F4 and G2 for y = 2x − 3 with x from 0 to 4. Column C stands for x = 0, and row 7 for y = 0
 * with rows numbered downwards, so y is 7 minus the row: C10 is (0, −3) and G2 is (4, 5). The
 * second line, from C2 to H7, follows the same rule and joins (0, 5) to (5, 0). The drawn axes
 * depend on this origin, so moving it means moving them too.
 */
function plottedPoints(...cells: Cell[]) {
  // The spread passes the result of gridCell as the x and y arguments, so it has to be a pair of
  // exactly two numbers: a third would push the options object out of its place. TypeScript
  // accepts a spread in this position only for a tuple type. Each cell gives one ring, in the
  // order passed, and a call without cells gives an empty list. The line through the points is not
  // drawn here; the plan adds it as an arrow between the first and last cell.
  return cells.map((cell) => itemAt('ring', ...gridCell(cell), { color: 'blue' }));
}

/** In how many ways two dice give each of the sums 2 to 12. */
const diceBars = [1, 2, 3, 4, 5, 6, 5, 4, 3, 2, 1].map((ways, index) =>
  rectZone(8 + 8 * index, 88 - 11 * ways, 7, 11 * ways, ways === 6 ? 'orange' : 'blue'),
);

/**
 * Plans are grouped by stage, from 'intro' to 'reflection', four to each. Title, summary and setup
 * are one text pair, while steps, coaching, easier, harder, mistakes, safety and equipment are
 * lists of pairs, so a single entry still needs double brackets. Ranges in numbers put the lower
 * bound first. Tags are one string split by spaces, with hyphens inside a tag. The keys
 * familySafe, safety and surface may be left out, but diagram is always written, as null when
 * there is no drawing. Answers in brackets within the texts are typed in, so recalculate them in
 * both languages when an example changes.
 */
export default [
  drill('intro', 'liczby-wokol-nas', {
    numbers: { age: [5, 9], minutes: [15, 25], players: [2, 24], levels: 'b', intensity: 2 },
    tags: 'liczby wprowadzenie obserwacja',
    familySafe: true,
    title: ['Liczby wokół nas – do czego służą', 'Numbers around us – what they are for'],
    summary: [
      'Dzieci tropią liczby w sali i odkrywają, że jedne coś liczą, inne oznaczają lub mierzą, a jeszcze inne są kodem.',
      'Children track down numbers in the room and find that some count things, some label or measure them and some are codes.',
    ],
    setup: [
      'Rozłóż w sali 6 kart z obrazkami: 4 jabłka, 6 jajek, autobus nr 12, butelka 2 l, miarka 120 cm, kłódka z kodem 357. Dzieci szukają w parach.',
      'Place 6 picture cards around the room: 4 apples, 6 eggs, a number 12 bus, a 2 l bottle, a 120 cm height chart, a padlock set to 357. Children search in pairs.',
    ],
    steps: [
      [
        'Zapytaj: „Jaką liczbę widzieliście dziś po drodze i co ona wam powiedziała?”. Zbierz 3–4 odpowiedzi i nadaj parom numery.',
        'Ask: “What number did you see on your way here, and what did it tell you?” Take 3–4 answers and give each pair a number.',
      ],
      [
        'Daj parom 5 minut na obejście sali. Każdą znalezioną liczbę przepisują lub rysują na osobnej kartce; karty zostają na miejscu.',
        'Give the pairs 5 minutes to go round the room. They copy or draw each number they find on its own sheet and leave the cards in place.',
      ],
      [
        'Ułóżcie kartki w cztery stosy: liczba liczy (jabłka, jajka), oznacza (autobus), mierzy (butelka, miarka) albo jest kodem (kłódka).',
        'Sort the sheets into four piles: the number counts (apples, eggs), labels (bus), measures (bottle, height chart) or is a code (padlock).',
      ],
      [
        'Zapytaj: „Czy autobus 12 jest większy od autobusu 3?” (nie, to tylko nazwa). Każda para znajduje w sali jeszcze jedną liczbę i wybiera dla niej stos.',
        'Ask: “Is bus 12 bigger than bus 3?” (no, it is only a name). Each pair finds one more number in the room and chooses its pile.',
      ],
    ],
    coaching: [
      [
        'Pytaj „co ta liczba mówi?”, a nie tylko „jaka to liczba?”.',
        'Ask “what does it tell us?”, not just “what number is it?”',
      ],
      ['Najmłodszym pozwól czytać duże liczby cyfra po cyfrze.', 'Let the youngest read large numbers digit by digit.'],
    ],
    easier: [
      [
        'Użyj liczb do 10 i tylko dwóch stosów: „mówi, ile jest” i „mówi coś innego”.',
        'Use numbers up to 10 and just two piles: “tells us how many” and “tells us something else”.',
      ],
    ],
    harder: [
      [
        'Pary wymyślają cztery zdania z liczbą 5, po jednym do każdego stosu.',
        'Pairs make up four sentences with the number 5, one for each pile.',
      ],
    ],
    mistakes: [
      [
        'Branie każdej liczby, nawet numeru domu, za odpowiedź na pytanie „ile?”.',
        'Taking every number, even a house number, as an answer to “how many?”',
      ],
    ],
    equipment: [['karty z obrazkami i liczbami (6)', 'picture cards with numbers (6)'], paperAndCrayons],
    diagram: [
      itemsAt('card', [14, 26], [42, 14], [86, 30], [20, 78], [62, 82], [88, 70]),
      numberedPlayersAt('A', [30, 45], [52, 62], [72, 45]),
    ],
  }),

  drill('intro', 'ulamki-z-papieru', {
    numbers: { age: [7, 11], minutes: [20, 30], players: [1, 20], levels: 'b', intensity: 1 },
    tags: 'ulamki model praca-reczna',
    familySafe: true,
    title: ['Ułamki z papieru – składamy i tniemy', 'Paper fractions – fold and cut'],
    summary: [
      'Dzieci dzielą papierowe koła na połowy, ćwiartki i ósme części, a potem sprawdzają, które kawałki są sobie równe.',
      'Children divide paper discs into halves, quarters and eighths, then find out which pieces match.',
    ],
    setup: [
      'Każde dziecko dostaje 4 koła o średnicy 16 cm, nożyczki i kredki. Na tablicy narysuj 4 równe paski podzielone na 1, 2, 4 i 8 części, jak na rysunku.',
      'Each child has 4 discs 16 cm across, scissors and crayons. On the board draw 4 equal strips split into 1, 2, 4 and 8 parts, as in the diagram.',
    ],
    steps: [
      [
        'Pierwsze koło dzieci podpisują „1”. Drugie składają brzeg do brzegu, rozcinają po zgięciu i na obu częściach piszą 1/2.',
        'The children label the first disc “1”. They fold the second edge to edge, cut along the crease and write 1/2 on both pieces.',
      ],
      [
        'Trzecie koło każ złożyć na pół dwa razy, a czwarte trzy razy. Przed rozłożeniem pytaj: „Ile będzie części?” (4 i 8). Dzieci tną je i podpisują.',
        'Have them fold the third disc in half twice and the fourth three times. Before unfolding, ask: “How many parts?” (4 and 8). They cut and label them.',
      ],
      [
        'Poleć przykryć połówkę ćwiartkami, a potem ósmymi częściami. Zapiszcie wynik (1/2 = 2/4 = 4/8) i odszukajcie go na paskach.',
        'Ask them to cover a half with quarters, then with eighths. Write down the result (1/2 = 2/4 = 4/8) and find it on the strips.',
      ],
      [
        'Daj 5 minut na ułożenie całego koła z różnych kawałków na trzy sposoby, np. 1/2 + 1/4 + 1/8 + 1/8.',
        'Allow 5 minutes to build a whole disc from mixed pieces in three ways, such as 1/2 + 1/4 + 1/8 + 1/8.',
      ],
    ],
    coaching: [
      [
        'Części muszą być równe: sprawdzajcie, kładąc jedną na drugiej.',
        'The parts must be equal: check by laying one on another.',
      ],
      ['Najpierw ułożenie z kawałków, dopiero potem zapis.', 'Build it with the pieces first, write it down second.'],
    ],
    easier: [
      [
        'Zostań przy połowach i ćwiartkach, a linie zgięcia narysuj na kołach wcześniej.',
        'Keep to halves and quarters, and draw the fold lines on the discs beforehand.',
      ],
    ],
    harder: [
      [
        'Dzieci układają i obliczają 1/2 + 1/8 (5/8) oraz 3/4 − 3/8 (3/8).',
        'Children build and work out 1/2 + 1/8 (5/8) and 3/4 − 3/8 (3/8).',
      ],
    ],
    mistakes: [
      [
        'Przekonanie, że 1/8 to więcej niż 1/4, bo 8 jest większe od 4.',
        'Believing that 1/8 is more than 1/4 because 8 is more than 4.',
      ],
    ],
    safety: [
      [
        'Dzieci tną na siedząco, pod okiem dorosłego, nożyczkami o zaokrąglonych końcach. Po cięciu odkładają je zamknięte na stół.',
        'Children cut while seated, with an adult watching, using round-ended scissors. Afterwards the scissors lie closed on the table.',
      ],
    ],
    equipment: [
      ['papierowe koła (4 na osobę)', 'paper discs (4 per person)'],
      ['nożyczki o zaokrąglonych końcach', 'round-ended scissors'],
      ['kredki', 'crayons'],
    ],
    surface: 'grid',
    diagram: [
      stripRow(1, 10),
      stripRow(2, 30),
      stripRow(4, 50),
      stripRow(8, 70),
      textAt(6, 17, '1'),
      textAt(6, 37, '1/2'),
      textAt(6, 57, '1/4'),
      textAt(6, 77, '1/8'),
    ],
  }),

  drill('intro', 'rozmowa-diagnostyczna', {
    numbers: { age: [7, 18], minutes: [20, 30], players: [1, 2], levels: 'bia', intensity: 1 },
    tags: 'diagnoza korepetycje cele',
    title: ['Pierwsze spotkanie – rozmowa i diagnoza', 'First meeting – a talk and a skills check'],
    summary: [
      'Korepetytor poznaje poziom, obawy i mocne strony ucznia, po czym razem ustalają jeden cel na cztery tygodnie.',
      'The tutor learns the student’s level, worries and strengths, and together they set one goal for the next four weeks.',
    ],
    setup: [
      'Usiądźcie po dwóch stronach stołu w cichej sali. Przygotuj 6 krótkich zadań, od materiału sprzed dwóch lat po bieżący, i poproś o szkolny zeszyt.',
      'Sit on opposite sides of a table in a quiet room. Prepare 6 short problems, ranging from work done two years ago to current work, and ask for the school exercise book.',
    ],
    steps: [
      [
        'Zacznij od 5 minut rozmowy: „Co w matematyce ci wychodzi? Przy czym czujesz, że się gubisz?”. Powiedz, że dziś nie ma ocen.',
        'Begin with a 5-minute chat: “What goes well for you in maths? Where do you start to feel lost?” Say that nothing is marked today.',
      ],
      [
        'Podawaj zadania pojedynczo przez 10 minut i proś o myślenie na głos. Nie poprawiaj; notuj, przy którym kroku uczeń się zatrzymuje.',
        'Hand over the problems one at a time for 10 minutes and ask the student to think aloud. Do not correct; note the step at which they get stuck.',
      ],
      [
        'Przejrzyjcie rozwiązania i zeszyt. Nazwij dwie rzeczy, które uczeń już umie, i jedną lukę, która najbardziej mu przeszkadza.',
        'Look through the solutions and the exercise book together. Name two things the student can already do and the one gap that holds them back most.',
      ],
      [
        'Zapiszcie cel, który da się sprawdzić, np. „Za 4 tygodnie rozwiążę bez pomocy 8 z 10 zadań z ułamkami”, i datę sprawdzenia.',
        'Write down a goal that can be checked, such as “In 4 weeks I will solve 8 out of 10 fraction problems unaided”, and the date for checking it.',
      ],
    ],
    coaching: [
      [
        'Po pytaniu odczekaj 10 sekund. Cisza to czas na myślenie.',
        'Wait 10 seconds after a question. Silence is thinking time.',
      ],
      [
        'Po dwóch nieudanych zadaniach z rzędu wróć do łatwiejszego.',
        'After two failed problems in a row, go back to an easier one.',
      ],
    ],
    easier: [
      [
        'Z młodszym lub spiętym uczniem zrób tylko 3 zadania, na klockach albo rysunkach.',
        'With a young or nervous student, do just 3 problems, using blocks or drawings.',
      ],
    ],
    harder: [
      [
        'Przed każdym zadaniem uczeń ocenia swoją pewność od 1 do 5; potem porównajcie oceny z wynikami.',
        'Before each problem the student rates their confidence from 1 to 5; afterwards compare the ratings with the results.',
      ],
    ],
    mistakes: [
      [
        'Tłumaczenie materiału już przy pierwszym błędzie, zanim widać jego przyczynę.',
        'Starting to teach at the first error, before its cause is clear.',
      ],
    ],
    equipment: [
      ['zestaw 6 zadań diagnostycznych', 'set of 6 diagnostic problems'],
      ['notatnik i długopis', 'notepad and pen'],
    ],
    diagram: [itemAt('box', 50, 50), itemsAt('chair', [33, 50], [67, 50]), playerAt(20, 50, 'coach'), playerAt(80, 50)],
  }),

  drill('intro', 'plan-nauki-i-cele', {
    numbers: { age: [12, 18], minutes: [20, 30], players: [1, 2], levels: 'bia', intensity: 1 },
    tags: 'egzamin plan motywacja',
    title: ['Plan nauki do egzaminu', 'A study plan for the exam'],
    summary: [
      'Uczeń ocenia, jak pewnie czuje się w każdym dziale, rozkłada działy na tygodnie i podpisuje umowę o wspólnej pracy.',
      'The student rates their confidence in each topic, spreads the topics over the weeks and signs a working agreement.',
    ],
    setup: [
      'Połóż na stole listę działów egzaminu, kalendarz z zaznaczoną datą i naklejki. Poproś ucznia o jego tygodniowy plan lekcji i zajęć.',
      'Lay out the list of exam topics, a calendar with the date marked and the stickers. Ask the student to bring their weekly timetable, clubs included.',
    ],
    steps: [
      [
        'Uczeń oznacza działy naklejkami: zielona – „umiem”, żółta – „czasem wychodzi”, czerwona – „nie umiem”. Dwa zielone sprawdź krótkim zadaniem.',
        'The student puts a sticker on each topic: green for “I can”, yellow for “sometimes”, red for “I can’t”. Test two of the greens with a quick problem.',
      ],
      [
        'Policzcie tygodnie do egzaminu. Odejmijcie wyjazdy i dwa ostatnie, przeznaczone na arkusze: z 16 tygodni, w tym 2 wolnych, zostaje 12.',
        'Count the weeks to the exam. Take off holidays and the last two, kept for past papers: 16 weeks with 2 away leaves 12.',
      ],
      [
        'Wpiszcie działy do kalendarza: czerwonym dajcie po 2 tygodnie, żółtym po 1, a zielonym 10 minut powtórki w każdym tygodniu.',
        'Put the topics in the calendar: 2 weeks for each red, 1 for each yellow, and 10 minutes of revision every week for the greens.',
      ],
      [
        'Spiszcie i podpiszcie umowę, np. uczeń ćwiczy 3 razy w tygodniu po 25 minut, ty sprawdzasz prace w 2 dni. Ustalcie przegląd planu za miesiąc.',
        'Write and sign an agreement: say, the student practises for 25 minutes 3 times a week and you mark work within 2 days. Book a review in a month.',
      ],
    ],
    coaching: [
      ['Długopis trzyma uczeń: to ma być jego plan.', 'The student holds the pen: it has to be their plan.'],
      [
        'Zacznijcie od działów, na których opierają się pozostałe.',
        'Start with the topics that the others are built on.',
      ],
    ],
    easier: [
      [
        'Zaplanujcie tylko najbliższe 3 tygodnie: jeden dział czerwony i jeden żółty.',
        'Plan only the next 3 weeks, with one red topic and one yellow.',
      ],
    ],
    harder: [
      [
        'Uczeń liczy w dwóch starych arkuszach punkty za każdy dział i według nich ustala kolejność.',
        'The student totals the marks for each topic in two past papers and sets the order by them.',
      ],
    ],
    mistakes: [
      [
        'Plan bez dnia zapasu, który rozsypuje się po pierwszym przeziębieniu.',
        'A plan with no spare days that collapses at the first cold.',
      ],
    ],
    equipment: [
      ['lista działów egzaminu', 'list of exam topics'],
      calendar,
      ['naklejki w trzech kolorach', 'stickers in three colours'],
    ],
    diagram: null,
  }),

  drill('warmup', 'szybkie-rachunki-karty', {
    numbers: { age: [6, 15], minutes: [5, 10], players: [1, 30], levels: 'bia', intensity: 2 },
    tags: 'rachunek-pamieciowy rozgrzewka karty',
    familySafe: true,
    title: ['Szybkie rachunki z kartami', 'Quick-fire calculation cards'],
    summary: [
      'Minuta głośnego liczenia z kart, wymiana sprytnych sposobów i druga minuta, w której widać, ile one dają.',
      'A minute of answering cards aloud, a swap of clever shortcuts, then a second minute to see how much they help.',
    ],
    setup: [
      'Każda para dostaje 20 kart z działaniem z przodu i wynikiem z tyłu, dobranych do wieku: od 8 + 7 po 25 × 12. Z jednym uczniem parę tworzysz ty.',
      'Each pair has 20 cards with a calculation on the front and its answer on the back, suited to their age: from 8 + 7 to 25 × 12. Partner a lone student yourself.',
    ],
    steps: [
      [
        'Włącz stoper na 60 sekund. Jedna osoba pokazuje karty, druga podaje wyniki na głos; trudną kartę wolno odłożyć. Potem zamiana.',
        'Time 60 seconds. One partner shows the cards and the other answers aloud; a hard card may be put aside. Then they swap.',
      ],
      [
        'Każdy liczy swoje dobre odpowiedzi i wybiera jedną kartę, która zabrała mu najwięcej czasu.',
        'Everyone counts their correct answers and picks the one card that took them longest.',
      ],
      [
        'Omów 2–3 takie karty, pytając: „Kto policzył inaczej?”. Pokaż skrót, np. 49 + 26 = 50 + 25 (75) albo 25 × 12 = 100 × 3 (300).',
        'Discuss 2–3 of those cards, asking: “Who did it another way?” Show a shortcut, such as 49 + 26 = 50 + 25 (75) or 25 × 12 = 100 × 3 (300).',
      ],
      [
        'Każ potasować karty i daj znów po 60 sekund. Każdy porównuje wynik z własnym z pierwszej rundy.',
        'Have the cards shuffled and give each partner another 60 seconds. Everyone compares the score with their own from round one.',
      ],
    ],
    coaching: [
      ['Chwal sposób liczenia, nie samą szybkość.', 'Praise the method, not just the speed.'],
      [
        'Nie odczytuj wyników na forum: każdy ściga się ze sobą.',
        'Do not read scores out: everyone races only themselves.',
      ],
    ],
    easier: [
      [
        'Zrezygnuj ze stopera i daj 10 kart z dodawaniem do 20.',
        'Drop the stopwatch and use 10 addition cards with totals up to 20.',
      ],
    ],
    harder: [
      [
        'Dołóż karty z luką, np. 7 × ? = 84 (12), i z liczbami ujemnymi.',
        'Add missing-number cards, such as 7 × ? = 84 (12), and negative numbers.',
      ],
    ],
    mistakes: [
      ['Zgadywanie w pośpiechu, byle przejść do następnej karty.', 'Guessing in a hurry just to get to the next card.'],
    ],
    equipment: [calculationCards, gear.stopwatch],
    diagram: null,
  }),

  drill('warmup', 'liczba-dnia', {
    numbers: { age: [6, 16], minutes: [5, 10], players: [1, 30], levels: 'bia', intensity: 1 },
    tags: 'liczby rozgrzewka wlasnosci',
    familySafe: true,
    title: ['Liczba dnia', 'Number of the day'],
    summary: [
      'Grupa zbiera wszystko, co da się powiedzieć o jednej liczbie, i widzi, na ile sposobów można ją zapisać.',
      'The group gathers everything that can be said about one number and sees how many ways there are to write it.',
    ],
    setup: [
      'Napisz na środku tablicy jedną liczbę: 12 dla najmłodszych, 36 dla starszych. Zostaw wokół niej miejsce na około 15 zapisów.',
      'Write one number in the middle of the board: 12 for the youngest, 36 for older students. Leave room around it for about 15 entries.',
    ],
    steps: [
      [
        'Daj minutę ciszy. Każdy wymyśla dwa różne działania, których wynikiem jest liczba dnia.',
        'Allow one silent minute. Everyone thinks of two different calculations whose answer is the number of the day.',
      ],
      [
        'Zapisuj pomysły wokół liczby, np. 30 + 6, 40 − 4, 4 × 9, 72 : 2. Grupa sprawdza każdy i potwierdza go kciukiem w górę.',
        'Write the ideas around the number, such as 30 + 6, 40 − 4, 4 × 9, 72 ÷ 2. The group checks each one and gives it a thumbs-up.',
      ],
      [
        'Pytaj o własności: „Czy jest parzysta? Przez co się dzieli?” (36 jest parzysta i dzieli się przez 1, 2, 3, 4, 6, 9, 12, 18 i 36).',
        'Ask about its properties: “Is it even? What divides into it?” (36 is even, and its factors are 1, 2, 3, 4, 6, 9, 12, 18 and 36).',
      ],
      [
        'Poszukajcie jej w życiu (3 tuziny, liczba miesięcy w 3 latach). Autor najbardziej zaskakującego zapisu wybiera liczbę na następne zajęcia.',
        'Look for it in real life (3 dozen, the months in 3 years). Whoever gave the most surprising entry picks next time’s number.',
      ],
    ],
    coaching: [
      [
        'Błędny pomysł też zapisz i pozwól grupie go naprawić.',
        'Write up a wrong idea too, and let the group repair it.',
      ],
      [
        'Gdy padają same sumy, poproś o inne działanie.',
        'If you get nothing but additions, ask for another operation.',
      ],
    ],
    easier: [
      [
        'Wybierz liczbę do 10 i rozkładajcie ją na dwa składniki na palcach.',
        'Choose a number up to 10 and split it into two parts on your fingers.',
      ],
    ],
    harder: [
      [
        'Wymagaj potęgi, pierwiastka lub procentu, np. 6², √1296, 75% z 48.',
        'Require a power, a root or a percentage, such as 6², √1296, 75% of 48.',
      ],
    ],
    mistakes: [
      [
        'Seria zapisów według jednego wzoru: 35 + 1, 34 + 2, 33 + 3.',
        'A string of entries that follow one pattern: 35 + 1, 34 + 2, 33 + 3.',
      ],
    ],
    equipment: [board],
    diagram: null,
  }),

  drill('warmup', 'tabliczka-w-rytmie', {
    numbers: { age: [6, 10], minutes: [8, 12], players: [4, 30], levels: 'b', intensity: 2 },
    tags: 'tabliczka-mnozenia ruch rytm',
    familySafe: true,
    title: ['Tabliczka mnożenia w rytmie', 'Times tables to a beat'],
    summary: [
      'Dzieci maszerują w kole i skandują wielokrotności, a rytm i ruch pomagają im zapamiętać kolejne iloczyny.',
      'Children march in a circle chanting multiples, and the beat and movement help the products stick.',
    ],
    setup: [
      'Ustaw dzieci w kole o średnicy około 6 m, na wyciągnięcie rąk od siebie. Przygotuj bębenek i karty z wielokrotnościami liczby 3, od 3 do 30.',
      'Stand the children in a circle about 6 m across, an arm’s length apart. Have a drum and cards with the multiples of 3, from 3 to 30.',
    ],
    steps: [
      [
        'Wybijaj wolny rytm. Dzieci idą po kole i liczą kroki do 30: „raz, dwa” szeptem, „trzy” głośno i z klaśnięciem, i tak co trzeci krok.',
        'Beat a slow pulse. The children walk round counting their steps to 30: “one, two” in a whisper, “three” aloud with a clap, and so on at every third step.',
      ],
      [
        'W drugiej rundzie szept znika. Przy co trzecim kroku wszyscy wołają tylko: „3, 6, 9…”, aż do 30.',
        'In the second round the whisper goes. On every third step everyone calls just “3, 6, 9…”, up to 30.',
      ],
      [
        'Zatrzymaj koło i rozdaj karty po kolei, zgodnie z ruchem wskazówek zegara. Dzieci podnoszą je w rytmie: „raz trzy – 3, dwa razy trzy – 6”.',
        'Stop the circle and deal the cards in order, clockwise. The children raise them on the beat: “one three is 3, two threes are 6”.',
      ],
      [
        'Zadaj 6 pytań na wyrywki, np. „Cztery razy trzy?” (12). Odpowiadają wszyscy, a kto ma tę kartę, robi krok do środka. Przekażcie karty dalej.',
        'Ask 6 questions out of order, such as “Four threes?” (12). Everyone answers, and whoever has that card steps in. Then pass the cards on.',
      ],
    ],
    coaching: [
      [
        'Gdy chór się rozsypuje, zwolnij, zamiast grać głośniej.',
        'When the chant falls apart, slow down rather than drum louder.',
      ],
      ['Po pomyłce nikt nie odpada: powtarza całe koło.', 'Nobody is out for a slip: the whole circle says it again.'],
    ],
    easier: [
      [
        'Liczcie dwójkami do 20 albo dziesiątkami do 100, maszerując w miejscu.',
        'Count in twos to 20 or in tens to 100 while marching on the spot.',
      ],
    ],
    harder: [
      ['Skandujcie wielokrotności 7 do 70, a potem wspak.', 'Chant the multiples of 7 up to 70, then backwards.'],
    ],
    mistakes: [
      [
        'Recytowanie ciągu bez kojarzenia, że 12 to cztery trójki.',
        'Reciting the sequence without seeing that 12 is four threes.',
      ],
    ],
    safety: [
      [
        'Dzieci idą spokojnie, w jedną stronę i z odstępem na wyciągnięcie rąk. Odsuń od koła krzesła i plecaki.',
        'Children walk calmly, all in one direction and an arm’s length apart. Move chairs and bags away from the circle.',
      ],
    ],
    equipment: [
      ['bębenek', 'hand drum'],
      ['karty z wielokrotnościami', 'cards with multiples'],
    ],
    diagram: [
      circleZone(50, 50, 30),
      ringPoints(6, 50, 50, 30, { start: -Math.PI / 2 }).map(([x, y], index) =>
        playerAt(x, y, 'A', String(3 * (index + 1))),
      ),
    ],
  }),

  drill('warmup', 'szacowanie-fasoli', {
    numbers: { age: [8, 14], minutes: [12, 20], players: [3, 24], levels: 'bi', intensity: 1 },
    tags: 'szacowanie proporcje praca-w-grupie',
    familySafe: true,
    title: ['Ile fasolek jest w słoiku?', 'How many beans in the jar?'],
    summary: [
      'Zespoły najpierw zgadują, a potem szacują liczbę ziaren na podstawie zważonej próbki i porównują obie metody.',
      'Teams first guess, then estimate the number of beans from a weighed sample, and compare the two methods.',
    ],
    setup: [
      'Wsyp do słoika 500 g suchej fasoli i wcześniej policz ziarna. Postaw obok wagę kuchenną i po jednym kubku dla każdego 3–4-osobowego zespołu.',
      'Fill a jar with 500 g of dried beans and count them beforehand. Put out kitchen scales and one cup for each team of 3–4.',
    ],
    steps: [
      [
        'Pokaż słoik przez 10 sekund. Każdy zespół podaje liczbę „na oko” oraz taką, która na pewno jest za mała, i taką, która jest za duża.',
        'Show the jar for 10 seconds. Each team gives a guess, a number that is surely too small and one that is surely too big.',
      ],
      [
        'Zapytaj: „Jak to sprawdzić, nie licząc wszystkich?”. Zdradź masę fasoli; zespoły odważają do kubków po 20 g i liczą ziarna w próbce.',
        'Ask: “How could we check without counting them all?” Reveal the weight of the beans; teams weigh 20 g into their cups and count that sample.',
      ],
      [
        'Ustalcie, ile takich próbek mieści się w 500 g (25). Zespoły mnożą: przy 42 ziarnach w kubku wychodzi 25 × 42 (1050).',
        'Work out how many such samples make 500 g (25). Teams multiply: with 42 beans in the cup they get 25 × 42 (1,050).',
      ],
      [
        'Podaj prawdziwą liczbę. Zespoły obliczają, o ile pomyliły się na oko, a o ile z próbką, i wyjaśniają, czemu ich wyniki się różnią.',
        'Reveal the true number. Teams work out how far off the guess and the estimate were, and explain why their results differ.',
      ],
    ],
    coaching: [
      ['Dopilnuj wyzerowania wagi z pustym kubkiem.', 'See that the scales are zeroed with the empty cup on them.'],
      ['Szacunek podajemy ze słowem „około”.', 'An estimate always comes with the word “about”.'],
    ],
    easier: [
      [
        'Użyj 10 równych kubków fasoli: dzieci liczą ziarna w jednym i mnożą wynik przez 10.',
        'Use 10 equal cups of beans: the children count one cup and multiply by 10.',
      ],
    ],
    harder: [
      [
        'Zespoły biorą średnią z trzech próbek i podają swój błąd w procentach.',
        'Teams take the mean of three samples and give their error as a percentage.',
      ],
    ],
    mistakes: [['Wybieranie do próbki samych największych ziaren.', 'Picking only the biggest beans for the sample.']],
    safety: [
      [
        'Ziaren nie wolno wkładać do ust, nosa ani uszu: surowa fasola szkodzi i można się nią zadławić. Rozsypane od razu zbierzcie.',
        'Beans never go in the mouth, nose or ears: raw beans are harmful and can cause choking. Pick up any spills straight away.',
      ],
    ],
    equipment: [
      ['plastikowy słoik z suchą fasolą (500 g)', 'plastic jar of dried beans (500 g)'],
      ['waga kuchenna', 'kitchen scales'],
      ['kubki', 'cups'],
    ],
    diagram: null,
  }),

  drill('practice', 'linia-liczbowa-na-podlodze', {
    numbers: { age: [6, 9], minutes: [15, 25], players: [2, 24], levels: 'b', intensity: 2 },
    tags: 'dodawanie linia-liczbowa dziesiatki',
    familySafe: true,
    title: ['Skoki po osi – przez pełną dziesiątkę', 'Number line jumps – through the next ten'],
    summary: [
      'Dzieci dodają dwoma skokami po osi na podłodze: najpierw do pełnej dziesiątki, a potem o to, co zostało.',
      'Children add in two jumps along a floor number line: first to the next ten, then by whatever is left.',
    ],
    setup: [
      'Przyklej na podłodze 5 m taśmy, zaznacz kreski co 25 cm i połóż przy nich karty od 40 do 60. Pełne dziesiątki wyróżnij kolorem.',
      'Stick 5 m of tape to the floor, mark it every 25 cm and lay cards from 40 to 60 beside the marks. Pick out the tens in colour.',
    ],
    steps: [
      [
        'Zapisz 47 + 8. Postaw jedno dziecko na 47, a drugie na 50 i zapytaj: „Ile brakuje do pełnej dziesiątki?” (3).',
        'Write 47 + 8. Stand one child on 47 and another on 50, and ask: “How far is it to the next ten?” (3).',
      ],
      [
        'Zapytaj: „Z ośmiu dodaliśmy trzy, ile zostało?” (5). Trzecie dziecko, a w parze ty, staje o 5 dalej, na 55. Zapisz: 47 + 3 + 5 = 55.',
        'Ask: “We have added three of the eight, so how many are left?” (5). A third child, or you if there are only two, stands 5 further on, at 55. Write 47 + 3 + 5 = 55.',
      ],
      [
        'Dalej pracują pary: jedno dziecko zapowiada oba skoki, drugie pokonuje je po osi. Zadaj 48 + 5 (53), 46 + 7 (53), 49 + 8 (57) i 45 + 9 (54).',
        'Now work in pairs: one child announces both jumps and the other makes them along the line. Set 48 + 5 (53), 46 + 7 (53), 49 + 8 (57) and 45 + 9 (54).',
      ],
      [
        'Zamieniaj role po każdym działaniu. Pary czekające na swoją kolej rysują oś na kartce i zaznaczają oba skoki łukami.',
        'Swap roles after each sum. Pairs waiting their turn draw the line on paper and show both jumps as arcs.',
      ],
    ],
    coaching: [
      [
        'Na dziesiątce stop: dziecko mówi, ile jeszcze zostało.',
        'Stop on the ten: the child says how many are still to add.',
      ],
      [
        'Dłuższy skok można przejść krokami. Liczy się rachunek.',
        'A long jump can be walked. It is the sum that matters.',
      ],
    ],
    easier: [
      [
        'Ułóż oś od 0 do 20 i zacznij od 8 + 5 (8 + 2 + 3 = 13).',
        'Lay out a line from 0 to 20 and start with 8 + 5 (8 + 2 + 3 = 13).',
      ],
    ],
    harder: [
      [
        'Odejmujcie, cofając się przez dziesiątkę: 53 − 7 = 53 − 3 − 4 (46).',
        'Subtract by going back through the ten: 53 − 7 = 53 − 3 − 4 (46).',
      ],
    ],
    mistakes: [
      [
        'Liczenie kreski, na której się stoi, jako pierwszego kroku.',
        'Counting the mark you are standing on as the first step.',
      ],
    ],
    equipment: [gear.maskingTape, ['karty z liczbami', 'number cards'], paperAndCrayons],
    diagram: [
      pointArrow('move', [10, 50], [90, 50]),
      playerAt(41, 45, 'A', '47'),
      playerAt(50, 45, 'A', '50'),
      playerAt(65, 45, 'A', '55'),
      textAt(45, 62, '+3'),
      textAt(58, 62, '+5'),
    ],
  }),

  drill('practice', 'rownanie-jak-waga', {
    numbers: { age: [11, 15], minutes: [20, 35], players: [1, 20], levels: 'bi', intensity: 1 },
    tags: 'rownania algebra model',
    familySafe: true,
    title: ['Równanie jak waga', 'An equation is a balance'],
    summary: [
      'Uczniowie rozwiązują równania na modelu wagi i przekonują się, że każdą zmianę trzeba zrobić po obu stronach.',
      'Students solve equations on a model balance and see that every change has to be made on both sides.',
    ],
    setup: [
      'Każda para rysuje wagę z dwiema szalkami i dostaje 6 niebieskich oraz 20 białych żetonów. Niebieski to niewiadoma x, biały to 1.',
      'Each pair draws a balance with two pans and takes 6 blue and 20 white counters. Blue is the unknown x and white is 1.',
    ],
    steps: [
      [
        'Poleć ułożyć 2x + 3 = 11: na lewej szalce 2 niebieskie i 3 białe żetony, na prawej 11 białych (na rysunku zastępuje je liczba). Zapytaj: „Co można zdjąć, żeby waga nie drgnęła?”.',
        'Have them build 2x + 3 = 11: 2 blue and 3 white counters on the left pan, 11 white on the right (the diagram just gives the number). Ask: “What can we take off without tipping it?”',
      ],
      [
        'Uczniowie zdejmują po 3 białe z obu szalek (2x = 8), a potem zostawiają połowę każdej strony (x = 4). Każdy ruch zapisują w nowym wierszu.',
        'Students take 3 white from each pan (2x = 8), then keep half of each side (x = 4). They write each move on a new line.',
      ],
      [
        'Sprawdźcie wynik w pierwszym równaniu: 2 × 4 + 3 = 11. Zapytaj, co zrobiłaby waga, gdyby zdjąć żetony tylko z lewej szalki.',
        'Check the answer in the original equation: 2 × 4 + 3 = 11. Ask what the balance would do if counters came off the left pan only.',
      ],
      [
        'Daj 12 minut na 3x + 2 = 14 (4), 4x + 1 = 9 (2) i 3x + 1 = x + 11 (5). Jedna osoba przekłada żetony, druga zapisuje; zamiana co równanie.',
        'Allow 12 minutes for 3x + 2 = 14 (4), 4x + 1 = 9 (2) and 3x + 1 = x + 11 (5). One moves the counters, the other writes; swap for each equation.',
      ],
    ],
    coaching: [
      ['Mów „odejmuję od obu stron”, a nie „przenoszę”.', 'Say “subtract from both sides”, not “move it across”.'],
      ['Niech zdejmują żetony obiema rękami naraz.', 'Have them lift the counters off with both hands at once.'],
    ],
    easier: [
      [
        'Zacznij od równań na jeden ruch: x + 4 = 9 (5) i 3x = 12 (4).',
        'Start with one-move equations: x + 4 = 9 (5) and 3x = 12 (4).',
      ],
    ],
    harder: [
      [
        'Odłóż żetony i daj równanie z odejmowaniem: 5x − 4 = 2x + 11 (5).',
        'Put the counters away and set an equation with subtraction: 5x − 4 = 2x + 11 (5).',
      ],
      [
        'Pary układają dla sąsiadów równanie z nawiasem, którego rozwiązaniem jest 3.',
        'Pairs write their neighbours an equation with brackets whose solution is 3.',
      ],
    ],
    mistakes: [
      [
        'Podzielenie tylko jednego składnika zamiast całej strony równania.',
        'Dividing just one term instead of the whole side of the equation.',
      ],
    ],
    equipment: [['żetony niebieskie i białe', 'blue and white counters'], gear.paper],
    diagram: [
      itemAt('bench', 50, 36),
      circleZone(27, 56, 12),
      circleZone(73, 56, 12),
      ballAt(21, 54, 'blue'),
      ballAt(27, 54, 'blue'),
      ballAt(33, 54, 'white'),
      ballAt(24, 62, 'white'),
      ballAt(30, 62, 'white'),
      textAt(27, 80, '2x + 3'),
      textAt(73, 80, '11'),
      textAt(50, 56, '='),
    ],
  }),

  drill('practice', 'pole-i-obwod-z-plytek', {
    numbers: { age: [8, 12], minutes: [20, 30], players: [2, 24], levels: 'bi', intensity: 1 },
    tags: 'geometria pole obwod',
    familySafe: true,
    title: ['Pole i obwód z płytek', 'Area and perimeter with tiles'],
    summary: [
      'Z tych samych 12 płytek dzieci budują różne prostokąty i odkrywają, że równe pola nie oznaczają równych obwodów.',
      'Children build different rectangles from the same 12 tiles and discover that equal areas need not have equal perimeters.',
    ],
    setup: [
      'Każda para dostaje 24 kwadratowe płytki, po 12 w dwóch kolorach, i kartkę w kratkę z tabelą: wymiary, pole, obwód. Bok płytki to 1.',
      'Each pair has 24 square tiles, 12 in each of two colours, and squared paper with a table: size, area, perimeter. A tile’s side is 1.',
    ],
    steps: [
      [
        'Poleć ułożyć niebieski prostokąt 4 × 3. Dzieci liczą płytki (pole 12), a potem obwodzą brzeg palcem, licząc boki płytek (obwód 14).',
        'Ask for a blue 4 × 3 rectangle. The children count the tiles (area 12), then run a finger round the edge, counting tile sides (perimeter 14).',
      ],
      [
        'Pod nim układają pomarańczowy 6 × 2. Zanim policzą, zapytaj: „Czy płot wokół tej działki będzie tak samo długi?” (pole 12, obwód 16).',
        'Below it they build an orange 6 × 2. Before they count, ask: “Will the fence round this plot be just as long?” (area 12, perimeter 16).',
      ],
      [
        'Daj 8 minut na szukanie trzeciego prostokąta z 12 płytek (12 × 1, obwód 26) i innych figur. Każdą dzieci rysują i wpisują do tabeli.',
        'Allow 8 minutes to find a third 12-tile rectangle (12 × 1, perimeter 26) and other shapes. They draw each one and enter it in the table.',
      ],
      [
        'Porównajcie wyniki: „Który prostokąt ma najkrótszy obwód?” (najbardziej podobny do kwadratu). Sprawdźcie to na 16 płytkach (4 × 4, obwód 16).',
        'Compare results: “Which rectangle has the shortest perimeter?” (the one most like a square). Test this with 16 tiles (4 × 4, perimeter 16).',
      ],
    ],
    coaching: [
      ['Pole to trawnik, obwód to płot wokół niego.', 'Area is the lawn; perimeter is the fence around it.'],
      ['Niech zaznaczą róg, od którego zaczynają liczyć.', 'Have them mark the corner where they start counting.'],
    ],
    easier: [
      [
        'Użyj 6 płytek i porównaj tylko 3 × 2 (obwód 10) z 6 × 1 (obwód 14).',
        'Use 6 tiles and compare just 3 × 2 (perimeter 10) with 6 × 1 (perimeter 14).',
      ],
    ],
    harder: [
      [
        'Odwróć zadanie, tym razem na kratkach: który prostokąt o obwodzie 20 ma największe pole (5 × 5, pole 25)?',
        'Turn it round, this time on squared paper: which rectangle with a perimeter of 20 has the largest area (5 × 5, area 25)?',
      ],
    ],
    mistakes: [
      [
        'Liczenie płytek przy brzegu zamiast ich boków, przez co narożnik liczy się tylko raz.',
        'Counting the edge tiles instead of their sides, so that a corner is counted only once.',
      ],
    ],
    equipment: [['kwadratowe płytki (24 na parę)', 'square tiles (24 per pair)'], squaredPaper],
    surface: 'grid',
    diagram: [
      tileBlock(10, 20, 4, 3, 'blue'),
      tileBlock(10, 60, 6, 2, 'orange'),
      textAt(78, 35, '4 × 3'),
      textAt(78, 70, '6 × 2'),
    ],
  }),

  drill('practice', 'funkcja-liniowa-wykres', {
    numbers: { age: [12, 17], minutes: [25, 40], players: [1, 20], levels: 'ia', intensity: 1 },
    tags: 'funkcje wykres algebra',
    familySafe: true,
    title: ['Funkcja liniowa – od tabeli do wykresu', 'Linear functions – from table to graph'],
    summary: [
      'Uczniowie liczą wartości dwóch funkcji, rysują ich wykresy i odczytują z nich, co oznaczają liczby we wzorze.',
      'Students tabulate two functions, draw their graphs and read from them what the numbers in the formula mean.',
    ],
    setup: [
      'Każdy rysuje na papierze w kratkę układ współrzędnych: oś x od −2 do 7, oś y od −3 do 6. Jedna kratka to jedna jednostka.',
      'Everyone draws axes on squared paper: x from −2 to 7 and y from −3 to 6. One square is one unit.',
    ],
    steps: [
      [
        'Podaj wzór y = 2x − 3. Uczniowie wypełniają tabelę dla x = 0, 1, 2, 3, 4 (−3, −1, 1, 3, 5), zaznaczają pięć punktów i prowadzą przez nie prostą.',
        'Give the formula y = 2x − 3. Students fill in a table for x = 0, 1, 2, 3, 4 (−3, −1, 1, 3, 5), plot the five points and rule a line through them.',
      ],
      [
        'Zapytaj: „O ile rośnie y, gdy idziemy o 1 w prawo?” (o 2) i „Gdzie prosta przecina oś y?” (w −3). Niech znajdą obie liczby we wzorze.',
        'Ask: “How much does y rise when we go 1 to the right?” (by 2) and “Where does the line cross the y-axis?” (at −3). Have them find both in the formula.',
      ],
      [
        'Zapisz y = −x + 5. Uczniowie przewidują, czy funkcja rośnie, czy maleje, po czym rysują jej wykres przez punkty (0, 5) i (5, 0).',
        'Write y = −x + 5. Students predict whether the line rises or falls, then draw it through the points (0, 5) and (5, 0).',
      ],
      [
        'Porównajcie współczynniki kierunkowe (2 i −1). Każdy kończy na piśmie zdanie: „We wzorze y = ax + b liczba a mówi…, a liczba b…”.',
        'Compare the gradients (2 and −1). Everyone completes in writing: “In y = ax + b, the number a tells us… and b tells us…”',
      ],
    ],
    coaching: [
      [
        'Punkt poza prostą? Niech uczeń sam sprawdzi rachunek.',
        'A point off the line? Let the student recheck the working.',
      ],
      [
        'Nachylenie pokazuj schodkiem: 1 w prawo, potem w górę lub w dół.',
        'Show the gradient as a step: 1 across, then up or down.',
      ],
    ],
    easier: [
      [
        'Daj gotowe osie i zacznij od y = x oraz y = x + 2.',
        'Hand out ready-drawn axes and start with y = x and y = x + 2.',
      ],
    ],
    harder: [
      [
        'Odczytajcie, a potem obliczcie punkt przecięcia obu prostych (x = 8/3, y = 7/3).',
        'Read off, then calculate, the point where the two lines cross (x = 8/3, y = 7/3).',
      ],
      [
        'Uczniowie szukają wzoru prostej przez punkty (1, 1) i (3, 7), czyli y = 3x − 2.',
        'Students find the line through (1, 1) and (3, 7), which is y = 3x − 2.',
      ],
      [
        'Poproś o równoległą do pierwszej prostej przez punkt (0, 1), bez tabeli (y = 2x + 1).',
        'Ask for the parallel to the first line through (0, 1), without a table (y = 2x + 1).',
      ],
    ],
    mistakes: [
      [
        'Zamiana kolejności współrzędnych przy zaznaczaniu punktu.',
        'Swapping the two coordinates when plotting a point.',
      ],
    ],
    equipment: [squaredPaper, ruler],
    surface: 'grid',
    diagram: [
      rectZone(0, 64, 100, 2),
      rectZone(24, 0, 2, 100),
      textAt(96, 58, 'x'),
      textAt(31, 4, 'y'),
      plottedPoints('C10', 'D8', 'E6', 'F4', 'G2'),
      cellArrow('move', 'C10', 'G2'),
      cellArrow('run', 'C2', 'H7'),
      textAt(80, 10, 'y = 2x − 3'),
      textAt(86, 76, 'y = −x + 5'),
    ],
  }),

  drill('application', 'procenty-w-sklepie', {
    numbers: { age: [11, 16], minutes: [25, 40], players: [1, 24], levels: 'bia', intensity: 1 },
    tags: 'procenty zakupy zycie-codzienne',
    familySafe: true,
    title: ['Procenty w sklepie – co się opłaca?', 'Percentages in the shop – which deal wins?'],
    summary: [
      'Na cenach z gazetek uczniowie liczą rabaty i VAT oraz sprawdzają, która promocja naprawdę jest korzystniejsza.',
      'Using prices from shop leaflets, students work out discounts and VAT and check which offer really is better.',
    ],
    setup: [
      'Rozdaj parom po 2 gazetki z różnych sklepów i kalkulator, który posłuży tylko do sprawdzania. Zakreśl wcześniej kilka promocji.',
      'Give each pair 2 leaflets from different shops and a calculator, to be used only for checking. Circle a few offers beforehand.',
    ],
    steps: [
      [
        'Zacznij od bluzy za 120 zł przecenionej o 25%. Uczniowie liczą rabat (30 zł) i nową cenę (90 zł), a potem to samo dla 3 towarów z gazetki.',
        'Start with a 120 zł hoodie at 25% off. Students find the discount (30 zł) and the new price (90 zł), then do the same for 3 items in a leaflet.',
      ],
      [
        'Porównajcie oferty na 2 soki po 8 zł: „drugi za pół ceny” (12 zł) i „wszystko 30% taniej” (11,20 zł). Najpierw głosowanie, potem rachunek.',
        'Compare two offers on 2 juices at 8 zł each: “second one half price” (12 zł) and “30% off everything” (11.20 zł). Vote first, then calculate.',
      ],
      [
        'Wyjaśnij, że cena na półce zawiera podatek. Słuchawki kosztują 200 zł netto, a VAT wynosi 23%: ile płaci klient (246 zł)?',
        'Explain that the shelf price includes tax. Headphones cost 200 zł before VAT, which is 23%: what does the customer pay (246 zł)?',
      ],
      [
        'Daj 10 minut na zakupy z gazetek za najwyżej 150 zł. Pary podają, ile zaoszczędziły w złotych i jaki to procent ceny sprzed obniżek.',
        'Allow 10 minutes to shop from the leaflets with up to 150 zł. Pairs report their saving in złoty and as a percentage of the full price.',
      ],
    ],
    coaching: [
      ['Zawsze pytaj: „Procent z jakiej kwoty?”.', 'Always ask: “A percentage of what amount?”'],
      ['Najpierw 10% w pamięci, a z tego 5%, 20% i 30%.', 'Find 10% mentally first, and from it 5%, 20% and 30%.'],
    ],
    easier: [
      [
        'Zostań przy cenach w pełnych dziesiątkach i rabatach 10% oraz 50%.',
        'Keep to prices in whole tens and discounts of 10% and 50%.',
      ],
    ],
    harder: [
      [
        'Cenę 100 zł obniżono o 20%, a potem podniesiono o 20%. Ile wynosi teraz (96 zł)?',
        'A price of 100 zł is cut by 20%, then raised by 20%. What is it now (96 zł)?',
      ],
      [
        'Gra kosztuje 123 zł z 23% VAT. Uczniowie szukają ceny netto (100 zł).',
        'A game costs 123 zł including 23% VAT. Students find the price before tax (100 zł).',
      ],
    ],
    mistakes: [['Podawanie kwoty rabatu jako nowej ceny.', 'Giving the amount of the discount as the new price.']],
    equipment: [
      ['gazetki sklepowe', 'shop leaflets'],
      ['kalkulator', 'calculator'],
    ],
    diagram: null,
  }),

  drill('application', 'plan-pokoju-w-skali', {
    numbers: { age: [10, 15], minutes: [30, 45], players: [1, 20], levels: 'bia', intensity: 1 },
    tags: 'skala pole geometria',
    familySafe: true,
    title: ['Plan pokoju w skali 1 : 50', 'A room plan at 1 : 50'],
    summary: [
      'Uczniowie mierzą salę i meble, przeliczają wymiary i rysują plan, z którego można odczytać prawdziwe odległości.',
      'Students measure the room and its furniture, convert the lengths and draw a plan from which real distances can be read.',
    ],
    setup: [
      'Wybierz prostokątną salę lub jej część oraz 3 meble. Zespoły 2–3-osobowe dostają miarę 5 m, linijkę i kartkę A4 w kratkę.',
      'Choose a rectangular room, or part of one, and 3 pieces of furniture. Teams of 2–3 have a 5 m tape measure, a ruler and A4 squared paper.',
    ],
    steps: [
      [
        'Daj 10 minut na pomiar ścian, mebli i ich odległości od dwóch sąsiednich ścian. Wyniki, w centymetrach, trafiają na odręczny szkic.',
        'Allow 10 minutes to measure the walls, the furniture and its distance from two adjoining walls. The results go on a rough sketch, in centimetres.',
      ],
      [
        'Wyjaśnij skalę: 1 cm na planie to 50 cm w sali. Przeliczcie razem salę 7 m × 4 m (14 cm × 8 cm) i stół 150 cm × 100 cm (3 cm × 2 cm).',
        'Explain the scale: 1 cm on the plan is 50 cm in the room. Together convert a 7 m × 4 m room (14 cm × 8 cm) and a 150 cm × 100 cm table (3 cm × 2 cm).',
      ],
      [
        'Zespoły rysują obrys sali i trzy meble widziane z góry, nad planem piszą skalę i obliczają pole podłogi (w przykładzie 28 m²).',
        'Teams draw the outline and the three pieces of furniture from above, write the scale over the plan and find the floor area (28 m² in the example).',
      ],
      [
        'Każ odczytać z planu odległość między dwoma meblami, a potem ją zmierzyć. Różnica do 15 cm oznacza dobry plan.',
        'Have them read the gap between two pieces of furniture off the plan, then measure it. Within 15 cm means a good plan.',
      ],
    ],
    coaching: [
      ['Najpierw wszystko w centymetrach, potem dzielenie.', 'Put everything in centimetres before dividing.'],
      ['Miara ma być napięta i przyłożona od zera.', 'The tape must be taut and start from zero.'],
    ],
    easier: [
      [
        'Zaokrąglajcie do pół metra i rysujcie w skali 1 : 100, w której 1 m to 1 cm.',
        'Round to the nearest half metre and draw at 1 : 100, where 1 m is 1 cm.',
      ],
    ],
    harder: [
      [
        'Zapytaj, ile razy pole planu jest mniejsze od pola podłogi (2500), i poproś o uzasadnienie.',
        'Ask how many times the plan’s area fits into the floor’s (2,500), and why.',
      ],
    ],
    mistakes: [['Ściany narysowane w skali, a meble na oko.', 'Walls drawn to scale but furniture drawn by eye.']],
    equipment: [['miara zwijana (5 m)', 'tape measure (5 m)'], ruler, squaredPaper],
    diagram: [rectZone(15, 20, 70, 56), itemsAt('box', [30, 35], [65, 55], [50, 65]), textAt(50, 16, '1 : 50')],
  }),

  drill('application', 'ankieta-i-wykresy', {
    numbers: { age: [11, 16], minutes: [35, 50], players: [4, 28], levels: 'bi', intensity: 1 },
    tags: 'statystyka wykres srednia',
    title: ['Ankieta w grupie – wykres i średnia', 'A class survey – chart and mean'],
    summary: [
      'Zespoły zbierają odpowiedzi na własne pytanie, rysują wykres słupkowy i opisują dane średnią oraz dominantą.',
      'Teams collect answers to a question of their own, draw a bar chart and describe the data with the mean and the mode.',
    ],
    setup: [
      'Podziel grupę na zespoły po 2–4 osoby. Każdy zespół ma papier w kratkę na tabelę i wykres oraz linijkę. Odpowiedzi zbieramy bez imion.',
      'Form teams of 2–4. Each has squared paper for a table and a chart, and a ruler. Answers are collected without names.',
    ],
    steps: [
      [
        'Każdy zespół układa pytanie, na które odpowiada się liczbą, np. „Ile masz zwierząt?”. Zatwierdź pytania, zanim ruszy ankieta.',
        'Each team writes a question that is answered with a number, such as “How many pets do you have?” Approve the questions before the survey starts.',
      ],
      [
        'Daj 8 minut na zebranie odpowiedzi, zaznaczanych kreskami w tabeli. Kresek ma być tyle, ile zapytanych osób.',
        'Allow 8 minutes to collect the answers in a tally chart. There must be as many tallies as people asked.',
      ],
      [
        'Pokaż na danych 0, 1, 1, 1, 2, 3, 6 średnią (14 : 7 = 2) i dominantę (1). Zespoły liczą swoje i rysują wykres z tytułem i opisem osi.',
        'Use the data 0, 1, 1, 1, 2, 3, 6 to show the mean (14 ÷ 7 = 2) and the mode (1). Teams find their own and draw a chart with a title and labelled axes.',
      ],
      [
        'Każdy zespół ma minutę na pokazanie wykresu i odpowiedź na pytanie: „Która z tych dwóch liczb lepiej opisuje naszą grupę i dlaczego?”.',
        'Each team has a minute to show its chart and answer: “Which of the two numbers describes our group better, and why?”',
      ],
    ],
    coaching: [
      ['Odrzuć pytania o wagę, oceny i pieniądze w domu.', 'Turn down questions about weight, marks or family money.'],
      ['Słupki są równej szerokości, a oś zaczyna się od zera.', 'Bars are equally wide and the axis starts at zero.'],
    ],
    easier: [
      [
        'Cała grupa bada jedno pytanie i buduje wspólny wykres, do którego każdy dorysowuje swoją kratkę.',
        'The whole group takes one question and builds a shared chart, each adding their own square.',
      ],
    ],
    harder: [
      [
        'Dopiszcie jedną skrajną odpowiedź i sprawdźcie, jak zmienia się średnia, a jak mediana.',
        'Add one extreme answer and see what it does to the mean and to the median.',
      ],
    ],
    mistakes: [
      [
        'Pomijanie odpowiedzi „zero” przy liczeniu średniej.',
        'Leaving out the zero answers when working out the mean.',
      ],
    ],
    equipment: [squaredPaper, ruler],
    diagram: null,
  }),

  drill('application', 'zadania-tekstowe-strategia', {
    numbers: { age: [8, 16], minutes: [25, 40], players: [1, 20], levels: 'bia', intensity: 1 },
    tags: 'zadania-tekstowe strategia modelowanie',
    familySafe: true,
    title: ['Zadanie z treścią w czterech krokach', 'Word problems in four stages'],
    summary: [
      'Przeczytaj, narysuj, oblicz, sprawdź: rysunek paska pomaga uczniom zobaczyć, jakiego działania wymaga treść.',
      'Read, draw, calculate, check: a bar model helps students see which operation the story calls for.',
    ],
    setup: [
      'Zapisz zadanie: „W klasie jest 24 uczniów, 3/8 z nich dojeżdża rowerem. Ilu nie dojeżdża rowerem?”. Przygotuj 3 podobne na kartach.',
      'Write up: “A class has 24 pupils and 3/8 of them cycle to school. How many do not?” Prepare 3 similar problems on cards.',
    ],
    steps: [
      [
        'Przeczytaj: uczniowie czytają zadanie dwa razy, opowiadają je własnymi słowami i podkreślają pytanie. Na razie niczego nie liczą.',
        'Read: students read the problem twice, retell it in their own words and underline the question. They calculate nothing yet.',
      ],
      [
        'Narysuj: pasek to cała klasa, czyli 24. Każ podzielić go na 8 równych części, zamalować 3 i podpisać oba kawałki: 3/8 i 5/8.',
        'Draw: the bar is the whole class of 24. Have them split it into 8 equal parts, shade 3 and label the two pieces 3/8 and 5/8.',
      ],
      [
        'Oblicz: zapytaj, ilu uczniów przypada na jedną część (24 : 8 = 3), a ilu na pięć niezamalowanych (5 × 3 = 15).',
        'Calculate: ask how many pupils make one part (24 ÷ 8 = 3), and how many make the five unshaded parts (5 × 3 = 15).',
      ],
      [
        'Sprawdź: 9 rowerzystów i 15 pozostałych to 24. Po zapisaniu odpowiedzi zdaniem daj 15 minut na zadania z kart, tą samą drogą.',
        'Check: 9 cyclists and 15 others make 24. Once the answer is written as a sentence, allow 15 minutes for the cards, using the same stages.',
      ],
    ],
    coaching: [
      ['Zanim podpowiesz, poproś o pokazanie rysunku.', 'Ask to see the drawing before you give a hint.'],
      ['Znak zapytania na pasku wskazuje, czego szukamy.', 'A question mark on the bar shows what we are looking for.'],
    ],
    easier: [
      [
        'Daj gotowy pasek i zadanie o połowie lub ćwierci z 12.',
        'Provide a ready-made bar and a problem about a half or a quarter of 12.',
      ],
    ],
    harder: [
      [
        'Podaj część, a zapytaj o całość: 3/8 książki to 45 stron, ile stron ma książka (120)?',
        'Give the part and ask for the whole: 3/8 of a book is 45 pages, so how long is the book (120)?',
      ],
    ],
    mistakes: [
      [
        'Zatrzymanie się na wyniku pośrednim (9) bez powrotu do pytania.',
        'Stopping at an in-between result (9) without going back to the question.',
      ],
    ],
    equipment: [['karty z zadaniami tekstowymi', 'word problem cards'], squaredPaper],
    surface: 'grid',
    diagram: [fractionBar(8, 3), textAt(50, 36, '24'), textAt(25, 66, '3/8'), textAt(65, 66, '5/8')],
  }),

  drill('game', 'bingo-dzialan', {
    numbers: { age: [7, 14], minutes: [15, 25], players: [4, 36], levels: 'bia', intensity: 2 },
    tags: 'bingo rachunek-pamieciowy gra',
    familySafe: true,
    title: ['Bingo z działaniami', 'Calculation bingo'],
    summary: [
      'Prowadzący czyta działania, a gracze liczą w pamięci i szukają wyników na własnych planszach, aż ktoś skreśli linię.',
      'The caller reads out calculations; players work them out mentally and hunt for the answers on their grids until someone has a line.',
    ],
    setup: [
      'Przygotuj 24 karty z działaniami o różnych wynikach i wypisz te wyniki na tablicy. Każdy gracz rysuje na kartce planszę 4 × 4.',
      'Prepare 24 calculation cards, all with different answers, and list those answers on the board. Each player draws a 4 × 4 grid on paper.',
    ],
    steps: [
      [
        'Daj 2 minuty na wpisanie w pola 16 różnych liczb z tablicy, w dowolnej kolejności. Potem niczego już się nie zmienia.',
        'Allow 2 minutes to fill the grid with 16 different numbers from the board, in any order. After that nothing may be changed.',
      ],
      [
        'Losuj kartę i czytaj działanie dwa razy, np. „7 razy 8” (56). Gracze mają 10 sekund, by po cichu policzyć i skreślić wynik, jeśli go mają.',
        'Draw a card and read it twice, such as “7 times 8” (56). Players have 10 seconds to work it out silently and cross off the answer if they have it.',
      ],
      [
        'Kto skreśli 4 pola w wierszu, kolumnie lub po przekątnej, woła „Bingo!” i czyta swoje liczby. Grupa dopasowuje je do wylosowanych kart.',
        'Whoever crosses off 4 in a row, column or diagonal calls “Bingo!” and reads out the numbers. The group matches them to the cards drawn.',
      ],
      [
        'Grajcie do trzeciego bingo, omówcie dwa najtrudniejsze działania i zacznijcie od nowych plansz. Tym razem losuje zwycięzca.',
        'Play on to the third bingo, go over the two hardest calculations and start again with new grids. This time the winner draws the cards.',
      ],
    ],
    coaching: [
      ['Wyników nie mówimy głośno: każdy ma policzyć sam.', 'No calling out answers: everyone does their own working.'],
      ['Tempo dopasuj do tych, którzy jeszcze liczą.', 'Set the pace by those who are still working.'],
    ],
    easier: [
      [
        'Grajcie na planszy 3 × 3, z 15 kartami na dodawanie do 20, i każdą kartę także pokazuj.',
        'Play on a 3 × 3 grid with 15 cards of addition to 20, and show each card as well as reading it.',
      ],
    ],
    harder: [
      [
        'Czytaj działania dwuetapowe i procenty, np. 6 × 7 − 15 (27) lub 20% z 90 (18).',
        'Call two-step calculations and percentages, such as 6 × 7 − 15 (27) or 20% of 90 (18).',
      ],
    ],
    mistakes: [
      [
        'Skreślanie liczby usłyszanej w działaniu zamiast jego wyniku.',
        'Crossing off a number heard in the calculation instead of its answer.',
      ],
    ],
    equipment: [calculationCards, ['kartki i ołówki', 'paper and pencils']],
    diagram: null,
  }),

  drill('game', 'matematyczna-ucieczka', {
    numbers: { age: [10, 17], minutes: [25, 45], players: [4, 30], levels: 'bia', intensity: 2 },
    tags: 'pokoj-zagadek logika zespol',
    title: ['Matematyczny pokój zagadek', 'Maths escape room'],
    summary: [
      'Zespoły rozwiązują łańcuch zadań, w którym każdy wynik otwiera kolejną kłódkę, i składają hasło przed upływem czasu.',
      'Teams solve a chain of puzzles in which each answer opens the next lock, and piece together a password before time runs out.',
    ],
    setup: [
      'Rozstaw 4 ponumerowane pudełka z kłódkami. W każdym zamknij literę hasła PLUS i zagadkę do następnego pudełka, a w czwartym – do pierwszego. Zespoły czekają na środku, a potem idą według numerów pudełek.',
      'Set out 4 numbered, padlocked boxes. Each holds a letter of the password PLUS and the puzzle for the next box; box 4 leads to box 1. Teams wait in the middle, then follow the box numbers.',
    ],
    steps: [
      [
        'Ustaw kody według zagadek. Pudełko 1: 25 × 12 − 57 (243); 2: 3/4 z 480 (360); 3: obwód prostokąta 85 × 40 (250); 4: następny wyraz ciągu 7, 21, 63 (189).',
        'Set the codes from the puzzles. Box 1: 25 × 12 − 57 (243); 2: 3/4 of 480 (360); 3: the perimeter of an 85 × 40 rectangle (250); 4: the next term of 7, 21, 63 (189).',
      ],
      [
        'Daj zespołowi A kopię zagadki do pudełka 1, zespołowi B – do pudełka 3, a kolejnym do 2 i 4. Włącz stoper na 20 minut.',
        'Give team A a copy of the puzzle for box 1, team B the one for box 3, and any others 2 and 4. Start the clock for 20 minutes.',
      ],
      [
        'Po otwarciu pudełka zespół przepisuje literę i zagadkę, zamyka je i miesza cyfry. Może dwa razy poprosić o wskazówkę, każdą za minutę kary.',
        'On opening a box, the team copies the letter and the puzzle, locks it and scrambles the dials. It may ask for two hints, at a one-minute penalty each.',
      ],
      [
        'Zespół z czterema literami wraca na środek i podaje ci hasło szeptem. Zapisz czasy, a potem niech każdy zespół objaśni jedną zagadkę.',
        'A team with all four letters returns to the middle and whispers the password to you. Note the times, then have each team explain one puzzle.',
      ],
    ],
    coaching: [
      ['Do kłódki podchodzi się z zapisanym rachunkiem.', 'Nobody tries a lock without written working.'],
      ['Przy każdym pudełku kod wybiera inna osoba.', 'A different team member dials the code at each box.'],
    ],
    easier: [
      [
        'Użyj zagadek z jednym działaniem i graj bez limitu czasu.',
        'Use one-step puzzles and play without a time limit.',
      ],
    ],
    harder: [
      [
        'Ukryj kody w równaniach, np. 2x − 86 = 400 (243), i dopisz do zadań zbędne dane.',
        'Hide the codes in equations, such as 2x − 86 = 400 (243), and add data that is not needed.',
      ],
    ],
    mistakes: [['Jedna osoba licząca za cały zespół.', 'One person doing the sums for the whole team.']],
    safety: [
      [
        'Sprawdź, czy pudełka i kłódki nie mają ostrych krawędzi. Ucieczka jest tylko na niby: drzwi nie zamykamy na klucz, a droga do wyjścia zostaje wolna.',
        'Check that boxes and locks have no sharp edges. The escape is only pretend: doors stay unlocked and the way out stays clear.',
      ],
    ],
    equipment: [
      ['pudełka z kłódkami na 3 cyfry (4)', 'boxes with 3-digit padlocks (4)'],
      ['karty z zagadkami i literami', 'puzzle and letter cards'],
      gear.stopwatch,
    ],
    surface: 'stations',
    diagram: [
      itemsAt('box', [20, 25], [70, 25], [20, 70], [70, 70]),
      playerAt(45, 50, 'A', 'A'),
      playerAt(55, 50, 'B', 'B'),
      textAt(20, 15, '1'),
      textAt(70, 15, '2'),
      textAt(20, 85, '3'),
      textAt(70, 85, '4'),
    ],
  }),

  drill('game', 'sklepik-kupiec', {
    numbers: { age: [6, 10], minutes: [20, 30], players: [4, 24], levels: 'b', intensity: 2 },
    tags: 'pieniadze reszta zabawa-w-sklep',
    familySafe: true,
    title: ['Sklepik – płacimy i wydajemy resztę', 'The little shop – paying and giving change'],
    summary: [
      'Dzieci kupują i sprzedają za zabawkowe pieniądze, ćwicząc dodawanie cen i wydawanie reszty przez doliczanie.',
      'Children buy and sell with play money, practising adding up prices and counting on to give change.',
    ],
    setup: [
      'Urządź 2 stoiska z towarami po 1–9 zł i drobnymi w kasie. Zespół A kupuje przy stoisku 1, zespół B przy 2; każdy klient ma banknot 20 zł.',
      'Set up 2 stalls with goods at 1–9 zł and coins in the till. Team A shops at stall 1 and team B at stall 2; each customer has a 20 zł note.',
    ],
    steps: [
      [
        'Pokaż zakup: kredki za 7 zł i piłka za 6 zł (13 zł). Wydaj resztę z 20 zł, doliczając na głos: „13 i 2 to 15, i 5 to 20” (7 zł).',
        'Act out a sale: crayons at 7 zł and a ball at 6 zł (13 zł). Give change from 20 zł, counting on aloud: “13 and 2 is 15, and 5 is 20” (7 zł).',
      ],
      [
        'Wyznacz w każdym zespole sprzedawcę. Klienci podchodzą pojedynczo, wybierają 2 rzeczy i sami mówią, ile mają zapłacić.',
        'Choose a shopkeeper in each team. Customers come up one at a time, pick 2 items and say for themselves how much they owe.',
      ],
      [
        'Sprzedawca wydaje resztę, a klient ją przelicza; kolejka sprawdza rachunek. Za dobrze rozliczony zakup zespół dostaje punkt.',
        'The shopkeeper gives the change and the customer counts it, while the queue checks the sum. A correct sale earns the team a point.',
      ],
      [
        'Co 3 klientów zmieniaj sprzedawcę, zwracaj towary i wymieniaj pieniądze. Po 15 minutach policzcie punkty i ułóżcie 7 zł na trzy sposoby.',
        'After every 3 customers, change the shopkeeper and reset the goods and money. After 15 minutes add up the points and make 7 zł in three ways.',
      ],
    ],
    coaching: [
      [
        'Banknot leży na ladzie, dopóki klient nie sprawdzi reszty.',
        'The note stays on the counter until the change is checked.',
      ],
      [
        'Niech doliczają najpierw do pełnej piątki lub dziesiątki.',
        'Have them count on to the next five or ten first.',
      ],
    ],
    easier: [
      [
        'Klient kupuje jedną rzecz i płaci odliczoną kwotę monetami 1 zł i 2 zł.',
        'The customer buys one item and pays the exact amount in 1 zł and 2 zł coins.',
      ],
    ],
    harder: [
      [
        'Wprowadź grosze: 4,50 zł i 7,80 zł to 12,30 zł, a reszta z 20 zł to 7,70 zł.',
        'Bring in prices with grosze: 4.50 zł and 7.80 zł make 12.30 zł, and the change from 20 zł is 7.70 zł.',
      ],
    ],
    mistakes: [
      [
        'Liczenie monet na sztuki zamiast według ich wartości.',
        'Counting how many coins there are instead of what they are worth.',
      ],
    ],
    equipment: [
      ['zabawkowe pieniądze', 'play money'],
      ['drobne przedmioty z cenami', 'small items with price tags'],
    ],
    surface: 'stations',
    diagram: [
      itemsAt('box', [25, 30], [75, 30]),
      playerAt(25, 68),
      playerAt(75, 68, 'B'),
      numbersAt([25, 16], [75, 16]),
      pointArrow('move', [25, 62], [25, 40]),
      pointArrow('move', [75, 62], [75, 40]),
    ],
  }),

  drill('game', 'szansa-z-kostkami', {
    numbers: { age: [11, 16], minutes: [25, 40], players: [2, 28], levels: 'bi', intensity: 1 },
    tags: 'prawdopodobienstwo kostki doswiadczenie',
    familySafe: true,
    title: ['Dwie kostki – która suma wygra?', 'Two dice – which total will win?'],
    summary: [
      'Uczniowie typują sumę oczek, rzucają dwiema kostkami i porównują wyniki z tym, co przewiduje rachunek szans.',
      'Students predict a total, roll two dice and compare their results with what probability says should happen.',
    ],
    setup: [
      'Każda para ma 2 kostki w różnych kolorach i tabelę z sumami od 2 do 12. Taką samą tabelę, na wyniki całej grupy, narysuj na tablicy.',
      'Each pair has 2 dice of different colours and a table of the totals 2 to 12. Draw the same table on the board for the whole group’s results.',
    ],
    steps: [
      [
        'Każdy typuje sumę, która wypadnie najczęściej. Pary rzucają 36 razy i stawiają kreski w tabeli; po 18 rzutach zamieniają się rolami.',
        'Everyone predicts which total will come up most. Pairs roll 36 times and keep a tally, swapping roles after 18 rolls.',
      ],
      [
        'Zsumuj wyniki na tablicy i narysuj słupki. Ogłoś, kto trafił, i zapytaj: „Czemu środek jest wyższy niż brzegi?”.',
        'Pool the results on the board and draw the bars. Announce who was right and ask: “Why is the middle higher than the ends?”',
      ],
      [
        'Pary wpisują sumy do tabeli 6 × 6 i liczą, na ile sposobów powstaje każda: 7 na sześć (6/36), a 2 i 12 tylko na jeden (1/36).',
        'Pairs fill in a 6 × 6 table of totals and count the ways to make each: six for 7 (6/36), but only one each for 2 and 12 (1/36).',
      ],
      [
        'Narysujcie wykres szans, jak na rysunku. Porównajcie go z wynikiem jednej pary i całej grupy: więcej rzutów daje zwykle podobniejszy kształt.',
        'Chart the chances, as in the diagram. Compare this with one pair’s results and with the group’s: more rolls usually give a closer shape.',
      ],
    ],
    coaching: [
      [
        'Kolory kostek pokazują, że 2 i 5 to inny rzut niż 5 i 2.',
        'The colours show that 2 and 5 is a different roll from 5 and 2.',
      ],
      ['Kostka nie ma pamięci: żadna suma się nie „należy”.', 'Dice have no memory: no total is ever “due”.'],
    ],
    easier: [
      [
        'Urządź wyścig sum: po każdym rzucie zamalujcie kratkę, wygrywa pierwsza suma z ośmioma.',
        'Hold a race of totals: shade a square after each roll, and the first total to reach eight wins.',
      ],
    ],
    harder: [
      [
        'Uczniowie liczą szansę na sumę co najmniej 10 (6/36) i na sumę parzystą (18/36).',
        'Students find the chance of a total of at least 10 (6/36) and of an even total (18/36).',
      ],
      [
        'Zbadajcie różnicę oczek zamiast sumy. Która jest najczęstsza (1, z szansą 10/36)?',
        'Investigate the difference instead of the total. Which is the most likely (1, with a chance of 10/36)?',
      ],
    ],
    mistakes: [
      ['Założenie, że każda z 11 sum ma taką samą szansę.', 'Assuming that all 11 totals are equally likely.'],
    ],
    equipment: [['kostki do gry (2 na parę)', 'dice (2 per pair)'], squaredPaper],
    surface: 'grid',
    diagram: [diceBars, textAt(11, 94, '2'), textAt(51, 94, '7'), textAt(91, 94, '12'), textAt(51, 14, '6/36')],
  }),

  drill('reflection', 'dziennik-bledow', {
    numbers: { age: [9, 18], minutes: [8, 15], players: [1, 20], levels: 'bia', intensity: 1 },
    tags: 'bledy refleksja samoocena',
    familySafe: true,
    title: ['Dziennik błędów', 'The error log'],
    summary: [
      'Uczeń zapisuje swój błąd, jego przyczynę i poprawną metodę, żeby następnym razem w porę rozpoznać pułapkę.',
      'The student records an error, its cause and the right method, so as to spot the same trap in time on the next occasion.',
    ],
    setup: [
      'Każdy ma sprawdzoną pracę i osobny zeszyt z czterema kolumnami: zadanie, mój błąd, przyczyna, poprawne rozwiązanie.',
      'Everyone has a piece of marked work and a separate notebook with four columns: problem, my error, cause, correct solution.',
    ],
    steps: [
      [
        'Poproś o wybranie 1–2 błędów z dzisiejszej pracy. Uczeń przepisuje zadanie i zakreśla pierwszy wiersz, w którym coś poszło źle.',
        'Ask for 1–2 errors from today’s work. The student copies the problem and circles the first line where something went wrong.',
      ],
      [
        'Pomóż nazwać przyczynę: źle przeczytana treść, rachunek albo metoda. Przy 1/2 + 1/3 = 2/5 będzie to: „Dodaję mianowniki”.',
        'Help them name the cause: misreading, arithmetic or method. For 1/2 + 1/3 = 2/5 it would be: “I add the denominators.”',
      ],
      [
        'Uczeń rozwiązuje zadanie od nowa (3/6 + 2/6 = 5/6) i dopisuje radę dla siebie, np. „Najpierw wspólny mianownik”.',
        'The student solves it afresh (3/6 + 2/6 = 5/6) and adds a note to self, such as “Common denominator first.”',
      ],
      [
        'Daj podobny przykład, np. 1/4 + 1/3 (7/12). Za tydzień uczeń wraca do wpisu z zasłoniętym rozwiązaniem i odhacza go, jeśli poradzi sobie sam.',
        'Set a similar example, such as 1/4 + 1/3 (7/12). A week later the student retries the entry with the solution covered and ticks it off if they manage alone.',
      ],
    ],
    coaching: [
      [
        '„Nieuwaga” to za mało: dopytaj, co dokładnie się stało.',
        '“Careless” is not enough: ask exactly what happened.',
      ],
      ['Dziennika nie oceniaj i nie pokazuj go grupie.', 'Never mark the log or show it to the group.'],
    ],
    easier: [
      [
        'Wskaż uczniowi błędny wiersz i daj trzy przyczyny do wyboru.',
        'Point out the faulty line yourself and offer three causes to choose from.',
      ],
    ],
    harder: [
      [
        'Raz w miesiącu uczeń zlicza przyczyny i układa 3 zadania z pułapką, w którą wpada najczęściej.',
        'Once a month the student tallies the causes and writes 3 problems around the trap they fall into most.',
      ],
    ],
    mistakes: [
      [
        'Przepisanie dobrego wyniku bez ustalenia, skąd wziął się zły.',
        'Copying the right answer without finding out where the wrong one came from.',
      ],
    ],
    equipment: [['zeszyt na dziennik błędów', 'notebook for the error log']],
    diagram: null,
  }),

  drill('reflection', 'wyjasnij-kolezance', {
    numbers: { age: [9, 18], minutes: [12, 25], players: [2, 24], levels: 'bia', intensity: 1 },
    tags: 'wyjasnianie komunikacja refleksja',
    familySafe: true,
    title: ['Wyjaśnij to koleżance lub koledze', 'Explain it to a classmate'],
    summary: [
      'Uczniowie tłumaczą sobie rozwiązane zadania własnymi słowami i sprawdzają, czy rozumieją każdy swój krok.',
      'Students explain solved problems to each other in their own words and find out whether they understand every step.',
    ],
    setup: [
      'Dobierz pary. Każda osoba ma inne zadanie z dzisiejszego tematu, już rozwiązane i sprawdzone, oraz czystą kartkę do rysowania.',
      'Form pairs. Each partner has a different problem on today’s topic, already solved and checked, and a blank sheet to draw on.',
    ],
    steps: [
      [
        'Daj 2 minuty na przygotowanie trzech zdań: „Szukam…”, „Najpierw…, bo…”, „Wiem, że wynik jest dobry, bo…”.',
        'Allow 2 minutes to prepare three sentences: “I am looking for…”, “First I…, because…”, “I know the answer is right because…”',
      ],
      [
        'Pierwsza osoba tłumaczy przez 3 minuty, nie zaglądając do zeszytu. Druga co najmniej dwa razy pyta: „Dlaczego tak można?”.',
        'The first partner explains for 3 minutes without looking at their book. The other asks “Why can you do that?” at least twice.',
      ],
      [
        'Słuchacz streszcza metodę i próbuje jej na zadaniu ze zmienioną jedną liczbą. Potem zarządź zamianę ról.',
        'The listener sums up the method and tries it on the same problem with one number changed. Then call a swap.',
      ],
      [
        'Zapytaj, który krok najtrudniej było uzasadnić. Jedna chętna osoba wyjaśnia go przy tablicy, a grupa pomaga dobrać słowa.',
        'Ask which step was hardest to justify. A volunteer explains it at the board and the group helps to find the words.',
      ],
    ],
    coaching: [
      ['Nasłuchuj słowa „bo”: po nim poznasz zrozumienie.', 'Listen for the word “because”: it signals understanding.'],
      ['Nie kończ zdań za ucznia.', 'Do not finish a student’s sentences.'],
    ],
    easier: [
      ['Pozwól korzystać z zeszytu i objaśnić tylko jeden krok.', 'Let them use their book and explain just one step.'],
    ],
    harder: [
      [
        'Poproś o wyjaśnienie dla kogoś młodszego o trzy lata: z rysunkiem i bez wzorów.',
        'Ask for an explanation fit for someone three years younger, with a drawing and no formulae.',
      ],
    ],
    mistakes: [
      [
        'Odczytywanie kolejnych działań bez mówienia, po co się je wykonuje.',
        'Reading out the operations without saying what they are for.',
      ],
    ],
    equipment: [gear.paper, board],
    diagram: null,
  }),

  drill('reflection', 'sygnalizacja-pewnosci', {
    numbers: { age: [7, 18], minutes: [5, 10], players: [1, 30], levels: 'bia', intensity: 1 },
    tags: 'samoocena powtorka refleksja',
    title: ['Światła – jak pewnie się czuję', 'Traffic lights – how sure am I?'],
    summary: [
      'Uczniowie oceniają każdy temat jednym z trzech kolorów, a prowadzący dowiaduje się, od czego zacząć powtórkę.',
      'Students rate each topic with one of three colours, which tells the instructor where the review should start.',
    ],
    setup: [
      'Wypisz na tablicy 3–4 umiejętności z zajęć, np. „Skracam ułamki”. Każdy dostaje trzy kartoniki: zielony, żółty i czerwony.',
      'List 3–4 skills from the lesson on the board, such as “I can simplify fractions”. Everyone has three cards: green, yellow and red.',
    ],
    steps: [
      [
        'Objaśnij kolory: zielony – „zrobię bez pomocy”, żółty – „zrobię, patrząc na przykład”, czerwony – „potrzebuję wyjaśnienia”.',
        'Explain the colours: green is “I can do it alone”, yellow “I can with an example to look at”, red “I need it explained”.',
      ],
      [
        'Czytaj umiejętności po kolei. Na „trzy” wszyscy pokazują kartonik tuż przy piersi, tak żeby widzieć go mógł tylko prowadzący.',
        'Read out the skills one by one. On “three”, everyone holds a card close to their chest so that only you can see it.',
      ],
      [
        'Zapisz przy każdym punkcie liczbę żółtych i czerwonych. Najbardziej zielony sprawdź jednym przykładem, np. „Skróć 12/18” (2/3).',
        'Note the number of yellows and reds beside each skill. Test the greenest one with a single example, such as “Simplify 12/18” (2/3).',
      ],
      [
        'Zapowiedz, że następne zajęcia zaczniecie od tematu, który zebrał najwięcej czerwonych. Po powtórce zagłosujcie jeszcze raz.',
        'Announce that the next lesson will open with the topic that got the most reds. Vote again after that review.',
      ],
    ],
    coaching: [
      ['Podziękuj za czerwone: to najcenniejsza informacja.', 'Say thank you for the reds: they tell you the most.'],
      [
        'Dodaj do kolorów znaki, bo nie każdy je rozróżnia.',
        'Add symbols to the colours, as not everyone can tell them apart.',
      ],
    ],
    easier: [
      [
        'Zapytaj o jedną umiejętność i pokaż przy tym przykładowe zadanie.',
        'Ask about one skill only and show a sample problem with it.',
      ],
    ],
    harder: [
      [
        'Kto pokazał żółty lub czerwony, zapisuje konkretne pytanie, a kto zielony – układa zadanie dla grupy.',
        'Those who showed yellow or red write down a precise question; the greens write a problem for the group.',
      ],
    ],
    mistakes: [
      ['Wybieranie zielonego tylko dlatego, że tak zrobił sąsiad.', 'Choosing green just because a neighbour did.'],
    ],
    equipment: [['kartoniki zielone, żółte i czerwone', 'green, yellow and red cards'], board],
    diagram: null,
  }),

  drill('reflection', 'powtorka-przed-sprawdzianem', {
    numbers: { age: [11, 18], minutes: [15, 25], players: [1, 6], levels: 'bia', intensity: 1 },
    tags: 'powtorka sprawdzian plan',
    familySafe: true,
    title: ['Trzy dni do sprawdzianu – plan powtórki', 'Three days to the test – a revision plan'],
    summary: [
      'Uczeń rozkłada materiał na trzy krótkie sesje i każdą kończy małym testem, zamiast czytać zeszyt w ostatni wieczór.',
      'The student splits the material into three short sessions, each ending in a self-test, instead of rereading notes the night before.',
    ],
    setup: [
      'Przygotuj zakres sprawdzianu, kalendarz i około 20 krótkich zadań z odpowiedziami na osobnej kartce. Pracuj z 1–6 uczniami przy jednym stole.',
      'Have the list of test topics, a calendar and about 20 short problems with the answers on a separate sheet. Work with 1–6 students at one table.',
    ],
    steps: [
      [
        'Daj 8 minut na 4 zadania z różnych tematów, bez notatek. Po sprawdzeniu każdy zaznacza swoje dwa najsłabsze tematy.',
        'Allow 8 minutes for 4 problems on different topics, without notes. After marking, everyone picks out their two weakest topics.',
      ],
      [
        'Wpiszcie do kalendarza trzy sesje po 25 minut, z godziną. Dzień 1: najsłabszy temat, jeden przykład z zeszytu i test z 3 zadań.',
        'Put three 25-minute sessions in the calendar, with times. Day 1: the weakest topic, one worked example and a 3-problem self-test.',
      ],
      [
        'Dzień 2: drugi temat, znów z testem z 3 zadań, oraz wczorajsze pomyłki. Dzień 3: próba z 5 wymieszanych zadań, z zegarkiem.',
        'Day 2: the second topic, again with a 3-problem test, plus yesterday’s slips. Day 3: a timed mock of 5 mixed problems.',
      ],
      [
        'Uczniowie od razu wybierają zadania na każdy dzień i zostawiają miejsce na wynik. Ustalcie, kogo zapytają, jeśli utkną.',
        'Students choose each day’s problems now and leave a space for the score. Agree whom they will ask if they get stuck.',
      ],
    ],
    coaching: [
      ['Powtórka to rozwiązywanie przy zamkniętym zeszycie.', 'Revision means solving with the book closed.'],
      ['Ostatni wieczór jest na sen, nie na nowy temat.', 'The last evening is for sleep, not for a new topic.'],
    ],
    easier: [
      [
        'Daj gotowy plan z sesjami po 15 minut; uczeń wpisuje tylko godziny.',
        'Provide a ready-made plan with 15-minute sessions; the student adds only the times.',
      ],
    ],
    harder: [
      [
        'Uczeń sam układa próbny sprawdzian z punktacją i wymienia się nim z kolegą lub z tobą.',
        'The student writes a mock test with a mark scheme and swaps it with a classmate or with you.',
      ],
    ],
    mistakes: [
      ['Powtarzanie tylko tych zadań, które już wychodzą.', 'Practising only the problems that already go well.'],
    ],
    equipment: [calendar, ['zadania powtórkowe z odpowiedziami', 'revision problems with answers']],
    diagram: null,
  }),
];
