/*
 * Builds and exports twenty-four bilingual robotics exercises, four for each phase from intro to
 * reflection, most of them with a diagram on a lettered and numbered grid. Small helpers turn cell
 * names such as C5 into coordinates through gridCell and hand these to the notation functions for
 * items, numbers, zones and arrows. A diagram lists single shapes and arrays of shapes side by
 * side, so helpers may return either. Equipment pairs and the treasure table are shared constants,
 * read and never changed. The exercise texts quote cells, step counts and scores that the diagrams
 * also show, so the two have to be edited together.
 */
import {
  type ArrowStyle,
  type Cell,
  type ColorName,
  cellArrow,
  circleZone,
  type EquipmentKind,
  exerciseAuthoring,
  gear,
  gridCell,
  itemAt,
  numberAt,
  numberedPlayersAt,
  playerAt,
  pointArrow,
  rectZone,
  ringPoints,
  type Text,
  textAt,
} from '../notation';

/**
 * No shared record is passed here, so each exercise below brings its own numbers, setup and
 * equipment, and adds safety advice where it has some. The second argument is the surface for the
 * whole set: no exercise names 'grid' again, and those held elsewhere say so with surface set to
 * 'stations' or 'room'. When adding an exercise that is not played on a grid, set that field,
 * because nothing in the call itself would reveal the mismatch.
 */
const drill = exerciseAuthoring('robotyka', 'grid');

/**
 * The Text annotation matters on these constants. Without it TypeScript would infer string[] for a
 * two-string literal, losing the fixed length and the order of Polish then English that a pair
 * relies on. Four exercises use this entry, and their cards differ: some need only forward, left
 * and right, one adds repeat cards, and the card duel uses forward 1, 2 and 3. The wording
 * therefore stays general, and the exact cards are listed in each setup text.
 */
const commandCards: Text = ['karty poleceń', 'command cards'];
/**
 * Seven exercises list this item, for uses that range from a block editor and an on-screen turtle
 * to opening logged weather data. Keep the wording broad enough for all of them. An exercise that
 * also needs particular software names it as a separate entry, as the first block program does
 * with its block programming editor.
 */
const computer: Text = ['komputer lub tablet', 'computer or tablet'];
/**
 * The obstacle course and the team mission use this mat. The mission depends on the size, since
 * its finish is J10, the last column and the last row of a ten by ten grid; the eight by eight mat
 * ends at H8. The obstacles belong to the item, so neither exercise lists boxes separately, and
 * the setup texts say which cells they stand on.
 */
const largeMat: Text = ['mata 10 × 10 pól z przeszkodami', '10 × 10 grid mat with obstacles'];
/**
 * Five exercises use this size, and their routes stay within columns A to H and rows 1 to 8. The
 * cleaning exercise also calculates with it: 8 × 8 gives 64 cells, three pieces of furniture leave
 * 61, and the striped route covers 32 of them, or about 52%. Another size would make these figures
 * and several exits, goals and flags on H8 wrong. The size of a cell is left to the setup texts.
 */
const mat: Text = ['mata 8 × 8 pól', '8 × 8 grid mat'];
/**
 * Four exercises share this pair, for station notes, number patterns, a drawn algorithm and a list
 * of workshop rules. The constants are placed in the equipment lists by reference, so one edit
 * here shows up in each of those exercises, and code that changed the array in one place would
 * change it in the others too.
 */
const paperAndPens: Text = ['kartki i pisaki', 'paper and felt pens'];
/**
 * Use this entry where a real machine is needed, because its parts are examined, its program is
 * scored or demonstrated, or its motor power is compared. Exercises that need a particular sensor
 * or a pen do not use it; they spell out their own robot, for example one with a distance sensor,
 * so that the equipment list tells the leader what to bring.
 */
const robot: Text = ['programowalny robot', 'programmable robot'];
/**
 * This is for routes that can be carried out by hand, one cell at a time. The arrow on the pawn is
 * essential: left and right are quarter turns from the current heading, so a piece with no visible
 * front could not follow the cards. The five exercises that list it are the same five that use the
 * 8 × 8 mat, which makes them playable without electronics.
 */
const robotOrPawn: Text = ['robot lub pionek ze strzałką', 'robot or pawn with an arrow'];

/**
 * The diagram reads this table twice, once for the balls and once for the value beside each ball,
 * so the two cannot drift apart. The exercise text repeats the cells and values by hand and must
 * be changed along with it. The route shown passes A3, F7, G4 and H1 for 2 + 5 + 4 + 2 = 13
 * points, using 19 steps and 3 turns, exactly the limit of 22 cards. The 14-point route collects
 * A3, C6, F7 and G4 with 15 steps and 4 turns, or 19 cards. All six treasures together are worth
 * 17.
 */
const treasures: [cell: Cell, value: number][] = [
  ['A3', 2],
  ['C6', 3],
  ['E2', 1],
  ['F7', 5],
  ['G4', 4],
  ['H1', 2],
];

/**
 * Places one piece of equipment by cell name and is the base for cellRobot and cellBoxes. The Cell
 * type lets the compiler reject a name that is not on the grid, which plain coordinates could not
 * do. Several items may share a cell: the first exercise puts a hoop and then a target on B5, and
 * nothing here checks for that. Leave the colour out unless it carries meaning, as it does for the
 * red and blue counters or for telling two robots apart.
 */
function cellItem(kind: EquipmentKind, cell: Cell, color?: ColorName) {
  // The spread fills the x and y parameters from the pair that gridCell returns, so kind comes
  // before it and the options after it. When colour is omitted, color && { color } evaluates to
  // undefined, and itemAt is called as if no options had been given. Writing { color }
  // unconditionally would instead pass an object whose color key is present but undefined. With
  // 'red' the last argument is { color: 'red' }.
  return itemAt(kind, ...gridCell(cell), color && { color });
}

/**
 * Degrees rise clockwise in quarter turns, which puts up at 0. Up has no entry because no robot in
 * these diagrams starts out facing that way; adding a key here is enough to make it a legal
 * argument of cellRobot, whose parameter type is taken from these keys. The directions are those
 * of the drawing, where row numbers grow downwards: a robot on A1 facing B1 is 'right' and one
 * facing A2 is 'down'.
 */
const headings = { right: 90, down: 180, left: 270 };

/**
 * The facing is required, unlike the colour, because routes are written as turns relative to the
 * robot, and the same cards lead elsewhere from another heading. In the card duel the blue robot
 * starts on A1 facing down, so forward 3, left, forward 3 goes to A4, turns it to the right of the
 * drawing and ends on D4. Keep this argument in line with the setup text, which tells the reader
 * which neighbouring cell the robot faces. Where heading plays no part, as at the stations, the
 * diagrams use cellItem with 'robot' instead.
 */
function cellRobot(cell: Cell, facing: keyof typeof headings, color?: ColorName) {
  // The item is copied into a new object and rot is written last, so the heading chosen here wins
  // over a rot that the item might already hold. Reversing the order would let the item's own
  // value win. An omitted colour is passed on as undefined, which cellItem treats the same as no
  // colour at all. For 'left' the result carries rot: 270.
  return { ...cellItem('robot', cell, color), rot: headings[facing] };
}

/**
 * Takes any number of cells and returns one array, which goes into the diagram as a single nested
 * entry, with no spread at the call. Cells keep their order, a repeated cell gives two boxes on
 * the same spot, and no cells give an empty array. The maze passes 17 cells, the number quoted in
 * its setup and equipment, and its route and step counts depend on exactly these positions. Moving
 * one box there means checking the 16-step shortest route and the counts of 30 and 24 for the two
 * wall-following rules again.
 */
function cellBoxes(...cells: Cell[]) {
  // The arrow function passes on the cell alone. map also supplies the index and the whole array
  // to its callback, and wrapping the call keeps these away from cellItem, whose last parameter is
  // a colour. The kind is fixed to 'box' here, so obstacles in other shapes have to be placed with
  // cellItem directly.
  return cells.map((cell) => cellItem('box', cell));
}

/**
 * Writes a number in the middle of a cell, and so belongs on a cell that holds nothing else; for a
 * cell with an item on it, use cellBadge. The diagrams use it for station numbers, for the legs of
 * a route and for the sequence 1, 2, 4, 8. Station and leg numbers are placed beside what they
 * label, such as B2 for the station on B3, and the steps refer to them by number, so renumbering a
 * diagram means changing its text as well.
 */
function cellNumber(cell: Cell, n: number) {
  // Because gridCell returns exactly two values, the spread occupies the first two parameters and
  // n lands in the third. The number is passed as a number, not as text; question marks and
  // letters in the diagrams go through textAt with the same kind of spread.
  return numberAt(...gridCell(cell), n);
}

/** A number at the upper right of whatever stands on the cell. */
function cellBadge(cell: Cell, n: number) {
  // The pair is taken apart here, where cellNumber simply spreads it, because each coordinate
  // needs its own offset before it is passed on.
  const [x, y] = gridCell(cell);
  // Adding to x moves right, and subtracting from y moves up, since y grows downwards in these
  // drawings. The shift of 3.5 is less than the half-cell of 5 used in cellSpan, so the anchor
  // point stays within its own cell, 1.5 units from the top and right edges, and clear of the
  // centre where the item stands. For a cell centred on 25, 55 the number goes to 28.5, 51.5. A
  // shift of 5 or more would put it on the border or in a neighbouring cell, where it could be
  // read as that cell's value.
  return numberAt(x + 3.5, y - 3.5, n);
}

/** Whole cells, from the top left one to the bottom right one. */
function cellSpan(from: Cell, to: Cell) {
  // Despite their names, left and top are still the centre of the first cell at this point. They
  // become edges only when half a cell is subtracted in the return line, so do not use them as
  // borders before that.
  const [left, top] = gridCell(from);
  // These are the centre of the last cell that belongs to the area, not a point just beyond it:
  // both named cells are included. The 8 × 8 mat is therefore written as A1 to H8. Naming the same
  // cell twice is valid and gives an area of one cell.
  const [right, bottom] = gridCell(to);
  // Subtracting 5 goes from a centre to the edge of a 10-unit cell, and adding 10 to the
  // difference brings back the two halves that lie outside the centres. With centres 5, 5 and 55,
  // 55, as for a six by six board, the zone starts at 0, 0 and measures 50 + 10 = 60 each way;
  // without the 10 it would cover only five columns. The order of the arguments is not checked.
  // With the corners swapped, the difference would be -50 and the width -40, measured from the
  // wrong corner.
  return rectZone(left - 5, top - 5, right - left + 10, bottom - top + 10);
}

/** One arrow for each leg: a single arrow would round the corners. */
function cellArrowChain(style: ArrowStyle, ...cells: Cell[]) {
  // Dropping the first cell leaves one element for each leg, and its index is the position in
  // cells where that leg starts, so each slice holds exactly two cells. A1, D1, D4 gives index 0
  // with A1 to D1 and index 1 with D1 to D4. A single cell or none gives an empty array. To close
  // a shape, repeat the first cell at the end, as the turtle's square does with C3. The
  // line-following track calls cellArrow directly with seven cells, because there the rounded path
  // is wanted.
  return cells.slice(1).map((_, leg) => cellArrow(style, ...cells.slice(leg, leg + 2)));
}

/**
 * Draws a string of bits as a line of balls, matching the bead code in the exercise: white stands
 * for 1 and blue for 0. Bits are given as text because leading zeros count; as a number, 00001
 * would shrink to a single digit and the five-place code would be lost. Places are worth 16, 8, 4,
 * 2 and 1 from the left, so '00011' is 2 + 1 = 3, the letter C. The function does not check the
 * length, and the callers pass five characters each time.
 */
function bitBallRow(row: number, bits: string) {
  // Spreading the string gives one character per ball, in reading order. Columns count from 0 and
  // rows from 1, hence the different formulas: column 0 is at x 5 and column 4 at x 45, while row
  // 2 is at y 15, row 5 at 45 and row 8 at 75. The letter labels in the bracelet diagram use those
  // same three heights at x 75, so moving a row means moving its label. The comparison is with the
  // character '1', and any other character, not just '0', comes out blue.
  return [...bits].map((bit, column) =>
    itemAt('ball', 5 + 10 * column, 10 * row - 5, { color: bit === '1' ? 'white' : 'blue' }),
  );
}

/**
 * Many texts give answers worked out from their own diagram, so check the sums after moving
 * anything. In the obstacle exercise the robot spends two passes reaching C5, one on the detour to
 * C8 and five reaching H8, which makes the eight repeats. The team mission adds 3 + 4 + 1 + 2 + 5
 * + 3 = 18 cells, and its two arrow chains both name E5 so that the route stays joined. The
 * cleaning stripes take 31 steps, the same number as the random drive they are compared with.
 * Exercises without a drawing set diagram to null explicitly.
 */
export default [
  drill('intro', 'czym-jest-robot', {
    numbers: { age: [6, 10], minutes: [15, 25], players: [4, 20], levels: 'b', intensity: 1 },
    tags: 'robot czujnik wprowadzenie',
    familySafe: true,
    title: ['Czym jest robot?', 'What is a robot?'],
    summary: [
      'Dzieci sprawdzają, co odróżnia robota od zwykłej maszyny: wyczuwa otoczenie, wybiera według programu i działa.',
      'Children find out what sets a robot apart from an ordinary machine: it senses, decides by its program and acts.',
    ],
    setup: [
      'Połóż w rzędzie 3 obręcze: 1 – czujnik, 2 – sterownik, 3 – działanie. Przygotuj 8 obrazków, m.in. robota sprzątającego, łazika, roweru, młotka i nakręcanej zabawki.',
      'Lay 3 hoops in a row: 1 is the sensor, 2 the controller, 3 the action. Prepare 8 pictures, including a robot vacuum, a planetary rover, a bicycle, a hammer and a wind-up toy.',
    ],
    steps: [
      [
        'Pokaż obrazki i przy każdym zapytaj: „Robot czy nie robot?”. Dzieci głosują, a ty odkładasz obrazki na dwa stosy, jeszcze niczego nie poprawiając.',
        'Show the pictures and ask of each: “Robot or not?” The children vote and you make two piles, correcting nothing yet.',
      ],
      [
        'Przejdź od obręczy 1 do 3, opowiadając o robocie sprzątającym: czujnik wykrywa ścianę, sterownik wybiera „skręć”, a silniki obracają koła.',
        'Walk from hoop 1 to hoop 3, telling the story of a robot vacuum: the sensor detects a wall, the controller chooses “turn” and the motors drive the wheels.',
      ],
      [
        'Wstaw do obręczy troje dzieci. Gdy podniesiesz rękę, czujnik mówi „widzę!”, sterownik wydaje polecenie „klaszcz”, a trzecie dziecko klaszcze. Po 3 próbach zmień trójkę.',
        'Put three children in the hoops. When you raise a hand, the sensor says “I see it!”, the controller orders “clap” and the third child claps. Change the trio after 3 goes.',
      ],
      [
        'Wróćcie do obrazków z trzema pytaniami: „Czy wyczuwa? Czy wybiera? Czy działa?”. Na stosie robotów zostaje tylko to, co dostało trzy razy „tak”.',
        'Go back to the pictures with three questions: “Does it sense? Does it decide? Does it act?” Only those with three yeses stay on the robot pile.',
      ],
    ],
    coaching: [
      [
        'Porównuj z ciałem: oczy to czujniki, mózg to sterownik, mięśnie to silniki.',
        'Compare with the body: eyes are sensors, the brain is the controller, muscles are motors.',
      ],
      [
        'Przypominaj, że regułę dla sterownika zawsze układa człowiek.',
        'Keep pointing out that a person always writes the controller’s rule.',
      ],
    ],
    easier: [
      [
        'Porównajcie tylko dwa obrazki: robota sprzątającego i miotłę.',
        'Compare just two pictures: a robot vacuum and a broom.',
      ],
    ],
    harder: [
      [
        'Dzieci wymyślają robota do podlewania kwiatów i mówią, co włożyłyby do każdej obręczy.',
        'Children invent a plant-watering robot and say what they would put in each hoop.',
      ],
    ],
    mistakes: [
      [
        'Uznawanie za robota wszystkiego, co ma twarz albo baterie.',
        'Calling anything with a face or batteries a robot.',
      ],
    ],
    equipment: [gear.hoops, ['obrazki maszyn i robotów (8)', 'pictures of machines and robots (8)']],
    surface: 'stations',
    diagram: [
      cellItem('hoop', 'B5'),
      cellItem('hoop', 'E5'),
      cellItem('hoop', 'H5'),
      cellItem('target', 'B5'),
      cellItem('robot', 'E5'),
      cellItem('instrument', 'H5'),
      cellArrow('move', 'C5', 'D5'),
      cellArrow('move', 'F5', 'G5'),
      cellNumber('B3', 1),
      cellNumber('E3', 2),
      cellNumber('H3', 3),
    ],
  }),

  drill('intro', 'czlowiek-robot-instrukcje', {
    numbers: { age: [6, 12], minutes: [15, 25], players: [4, 20], levels: 'b', intensity: 2 },
    tags: 'algorytm debugowanie zabawa',
    familySafe: true,
    title: ['Człowiek-robot – dokładne instrukcje', 'The human robot – exact instructions'],
    summary: [
      'Jedno dziecko wykonuje program z kart dosłownie, a pozostałe szukają miejsca, w którym coś poszło źle, i je poprawiają.',
      'One child follows a card program to the letter while the others find the place where it went wrong and fix it.',
    ],
    setup: [
      'Wyklej na podłodze planszę 6 × 6 pól po 40 cm. Robot staje na A1, przodem do B1, a cel leży na D4. Przygotuj karty „naprzód”, „w lewo” i „w prawo”.',
      'Tape a 6 × 6 grid of 40 cm cells on the floor. The robot stands on A1, facing B1, and the goal lies on D4. Prepare “forward”, “left” and “right” cards.',
    ],
    steps: [
      [
        'Pokaż na sobie polecenia: „naprzód” to jedno pole, a „w lewo” i „w prawo” to ćwierć obrotu w miejscu. Na „idź do celu” odpowiedz: „Nie znam takiego polecenia”.',
        'Act out the commands: “forward” is one cell, “left” and “right” a quarter turn on the spot. Answer “go to the goal” with: “Command not known.”',
      ],
      [
        'Wybierz robota. Reszta ma 3 minuty na ułożenie w rzędzie całego programu: najpierw odcinek 1, do D1, potem odcinek 2, do celu.',
        'Choose a robot. The others have 3 minutes to lay out the whole program in a row: first leg 1, to D1, then leg 2, to the goal.',
      ],
      [
        'Jedno dziecko czyta karty, a robot wykonuje je dosłownie. Gdy zboczy, zawołaj „stop”: grupa wymienia jedną kartę i uruchamia program od A1.',
        'One child reads the cards and the robot obeys them exactly. If it strays, call “stop”: the group changes one card and runs the program again from A1.',
      ],
      [
        'Odczytajcie działający program (3 razy naprzód, w prawo, 3 razy naprzód). Zmień robota, przenieś cel i zagrajcie jeszcze 3 rundy.',
        'Read out the working program (forward 3 times, right, forward 3 times). Change the robot, move the goal and play 3 more rounds.',
      ],
    ],
    coaching: [
      [
        'Robot niczego się nie domyśla. Pochwal go, gdy wiernie wykona złą kartę.',
        'A robot never guesses. Praise it for faithfully obeying a wrong card.',
      ],
      [
        'Kto myli strony, niech stanie za robotem i patrzy tam, gdzie on.',
        'Anyone mixing up left and right should stand behind the robot and face the same way.',
      ],
    ],
    easier: [
      [
        'Robot wykonuje każdą kartę od razu po jej położeniu, a na prawej ręce ma znak z taśmy.',
        'The robot obeys each card as soon as it is laid, and wears a tape mark on the right hand.',
      ],
    ],
    harder: [
      [
        'Zamknij taśmą pola C1, A3 i B4, tak by trasa wymagała kilku skrętów.',
        'Tape off cells C1, A3 and B4 so that the route needs several turns.',
      ],
    ],
    mistakes: [
      [
        'Krok w bok na kartę „w prawo” zamiast obrotu w miejscu.',
        'Stepping sideways at a “right” card instead of turning on the spot.',
      ],
    ],
    safety: [
      [
        'Dziecko-robot idzie powoli, z otwartymi oczami, i nie biega. Przed ścianą lub inną osobą staje, nawet jeśli karta każe iść dalej.',
        'The child robot walks slowly, eyes open, and never runs. It stops at a wall or another person even if the card says to go on.',
      ],
    ],
    equipment: [gear.maskingTape, commandCards, ['maskotka jako cel', 'soft toy as the goal']],
    diagram: [
      cellSpan('A1', 'F6'),
      cellRobot('A1', 'right'),
      cellItem('target', 'D4'),
      cellArrowChain('move', 'A1', 'D1', 'D4'),
      cellNumber('B2', 1),
      cellNumber('E3', 2),
    ],
  }),

  drill('intro', 'poznajemy-czesci', {
    numbers: { age: [8, 14], minutes: [20, 30], players: [4, 16], levels: 'b', intensity: 1 },
    tags: 'elektronika czesci czujniki',
    title: ['Co robot ma w środku – poznajemy części', 'Inside a robot – meet the parts'],
    summary: [
      'Na czterech stacjach uczestnicy biorą do ręki baterie, czujniki, silniki i sterownik, nazywają je i ustalają, do czego służą.',
      'At four stations participants handle batteries, sensors, motors and a controller, name them and work out what each is for.',
    ],
    setup: [
      'Urządź 4 stacje: 1 – baterie w koszyku, 2 – czujniki, 3 – silniki z kołami, 4 – sterownik w wyłączonym robocie. Grupy do 4 osób zaczynają przy różnych stacjach, każda z kartką na notatki.',
      'Set up 4 stations: 1 batteries in a holder, 2 sensors, 3 motors with wheels, 4 the controller in a switched-off robot. Groups of up to 4 start at different stations, each with a sheet for notes.',
    ],
    steps: [
      [
        'Zapowiedz, że przy każdej stacji trzeba narysować część i zapisać, co robi. Co 4 minuty grupy przechodzą dalej, zgodnie z ruchem wskazówek zegara.',
        'Explain that at each station they draw the part and note what it does. Every 4 minutes the groups move on clockwise.',
      ],
      [
        'Przy stacji 1 poleć odszukać plus, minus i napięcie baterii (np. 1,5 V). Przy stacji 2 uczestnicy ustalają, który czujnik reaguje na dotyk, który na światło, a który mierzy odległość.',
        'At station 1 have them find plus, minus and the battery’s voltage (such as 1.5 V). At station 2 they work out which sensor responds to touch, which to light and which measures distance.',
      ],
      [
        'Przy stacji 3 obracają powoli koła i zgadują, co zrobi robot, gdy pracuje tylko jeden silnik (skręci). Przy stacji 4 liczą gniazda i śledzą, dokąd biegną przewody.',
        'At station 3 they turn the wheels slowly and guess what a robot does when only one motor runs (it turns). At station 4 they count the ports and trace where the cables go.',
      ],
      [
        'Zbierz wszystkich i ułóżcie drogę sygnału: czujnik, sterownik, silnik. Zapytaj, gdzie w tym łańcuchu są baterie (zasilają wszystkie trzy części).',
        'Gather everyone and lay out the signal’s path: sensor, controller, motor. Ask where the batteries fit in (they power all three).',
      ],
      [
        'Zadaj 4 zagadki, np. „Robot jedzie, ale nie zauważa ściany. Którą część sprawdzisz?” (czujnik). Na koniec grupy przeliczają części i odkładają je na miejsce.',
        'Set 4 riddles, such as “The robot drives but does not notice the wall. Which part do you check?” (the sensor). Finally the groups count the parts and put them back.',
      ],
    ],
    coaching: [
      [
        'Najpierw niech zgadują, do czego służy część; nazwę podaj potem.',
        'Let them guess what a part is for first; give its name afterwards.',
      ],
      [
        'Pilnuj, żeby każdą część wziął do ręki każdy w grupie.',
        'See that everyone in the group gets to hold every part.',
      ],
    ],
    easier: [
      [
        'Połóż przy stacjach podpisy z obrazkami, które wystarczy dopasować do części.',
        'Put picture labels at the stations that only need matching to the parts.',
      ],
    ],
    harder: [
      [
        'Grupy rysują schemat połączeń robota i innym kolorem zaznaczają na nim zasilanie, a innym sygnały.',
        'Groups draw the robot’s wiring, with one colour for power and another for signals.',
      ],
    ],
    mistakes: [
      [
        'Branie czujnika odległości za kamerę, bo przypomina oczy.',
        'Taking the distance sensor for a camera because it looks like eyes.',
      ],
      ['Wyciąganie wtyczki za przewód.', 'Pulling a plug out by its cable.'],
    ],
    safety: [
      [
        'Używaj tylko baterii AA lub AAA, nigdy guzikowych ani luźnych ogniw litowych. Nie wolno łączyć plusa z minusem: zwarta bateria parzy. Zaizoluj końce przewodów koszyka.',
        'Use only AA or AAA batteries, never button cells or loose lithium cells. Never join plus to minus: a shorted battery gets hot enough to burn. Insulate the ends of the holder’s leads.',
      ],
      [
        'Drobne części trzymaj w pojemnikach, poza zasięgiem dzieci poniżej 6 lat, które mogłyby je połknąć.',
        'Keep small parts in containers, out of reach of children under 6, who could swallow them.',
      ],
    ],
    equipment: [
      ['baterie AA w koszyku', 'AA batteries in a holder'],
      ['czujniki i silniki z kołami', 'sensors and motors with wheels'],
      robot,
      paperAndPens,
    ],
    surface: 'stations',
    diagram: [
      cellItem('box', 'B3'),
      cellItem('target', 'F3'),
      cellItem('ring', 'F7'),
      cellItem('robot', 'B7'),
      cellNumber('B2', 1),
      cellNumber('F2', 2),
      cellNumber('F8', 3),
      cellNumber('B8', 4),
      cellArrow('move', 'C3', 'E3'),
      cellArrow('move', 'F4', 'F6'),
      cellArrow('move', 'E7', 'C7'),
    ],
  }),

  drill('intro', 'pierwszy-program-blokowy', {
    numbers: { age: [8, 14], minutes: [25, 40], players: [2, 20], levels: 'b', intensity: 1 },
    tags: 'scratch bloki petle',
    familySafe: true,
    title: ['Pierwszy program z bloków', 'A first block program'],
    summary: [
      'Pary składają z bloków program, który prowadzi duszka lub robota do celu, a potem skracają go swoją pierwszą pętlą.',
      'Pairs snap blocks together to steer a sprite or robot to a goal, then shorten the program with their first loop.',
    ],
    setup: [
      'Każda para ma komputer z otwartym edytorem bloków i planszę w kratkę, na ekranie lub na podłodze. Duszek albo robot stoi na A1, przodem do B1; cel jest na F5.',
      'Each pair has a computer with a block editor open and a grid, on screen or on the floor. The sprite or robot is on A1, facing B1; the goal is on F5.',
    ],
    steps: [
      [
        'Pokaż, jak doczepić blok ruchu do bloku startu i uruchomić program. Pary dobierają wartość tak, by jeden blok przesuwał duszka dokładnie o jedno pole.',
        'Show how to attach a move block to the start block and run it. Pairs adjust the value until one block moves the sprite exactly one cell.',
      ],
      [
        'Daj 8 minut na dojście do celu: 5 pól do F1, obrót o 90° w prawo i 4 pola do F5. Przed każdym uruchomieniem para wskazuje palcem, gdzie duszek się zatrzyma.',
        'Allow 8 minutes to reach the goal: 5 cells to F1, a 90° right turn and 4 cells to F5. Before each run the pair points to where the sprite will stop.',
      ],
      [
        'Zapytaj: „Które bloki się powtarzają?”. Pokaż blok „powtórz” i poproś o skrócenie trasy z 10 bloków do 5: dwie pętle z ruchem w środku, a między nimi obrót.',
        'Ask: “Which blocks repeat?” Show the “repeat” block and have them cut the route from 10 blocks to 5: two loops with a move inside and the turn between them.',
      ],
      [
        'Pary dodają dźwięk na mecie i zapisują projekt. Potem przestawiają cel sąsiadom, którzy mają do niego trafić, zmieniając tylko liczby w pętlach.',
        'Pairs add a sound at the finish and save the project. Then they move their neighbours’ goal, which must be reached by changing only the numbers in the loops.',
      ],
    ],
    coaching: [
      ['Co 5 minut mysz przejmuje druga osoba.', 'The mouse changes hands every 5 minutes.'],
      [
        'Podpowiadaj pytaniem i nie składaj bloków za dzieci.',
        'Hint with a question, and never place the blocks for them.',
      ],
    ],
    easier: [
      [
        'Przygotuj potrzebne bloki luzem na ekranie, tak by wystarczyło je połączyć.',
        'Leave the blocks they need loose on the screen, so that they only have to join them.',
      ],
    ],
    harder: [
      [
        'Duszek ma dojść do celu, odczekać 2 sekundy i wrócić tą samą drogą.',
        'The sprite must reach the goal, wait 2 seconds and return the same way.',
      ],
    ],
    mistakes: [
      [
        'Uruchamianie programu bez cofnięcia duszka na A1 i ustawienia go przodem do B1.',
        'Running the program without putting the sprite back on A1, facing B1.',
      ],
    ],
    safety: [
      [
        'Co 20 minut zrób przerwę od ekranu: wszyscy wstają, rozluźniają ręce i przez chwilę patrzą w dal.',
        'Take a screen break every 20 minutes: everyone stands, shakes out their hands and looks into the distance for a moment.',
      ],
    ],
    equipment: [computer, ['edytor programowania blokowego', 'block programming editor']],
    diagram: [cellRobot('A1', 'right'), cellItem('target', 'F5'), cellArrowChain('move', 'A1', 'F1', 'F5')],
  }),

  drill('warmup', 'programista-i-robot-w-parach', {
    numbers: { age: [7, 12], minutes: [10, 15], players: [2, 24], levels: 'b', intensity: 2 },
    tags: 'algorytm pary rozgrzewka',
    familySafe: true,
    title: ['Programista i robot w parach', 'Programmer and robot in pairs'],
    summary: [
      'Jedno dziecko prowadzi drugie do skarbu samymi słowami i szybko odkrywa, że polecenie musi być krótkie i jednoznaczne.',
      'One child guides another to the treasure with words alone and soon finds that a command must be short and mean only one thing.',
    ],
    setup: [
      'Wyklej planszę 5 × 5 pól po 40 cm, jedną na 2–3 pary. Robot staje na A1, przodem do B1, programista obok planszy. Pierwszy skarb połóż na C2.',
      'Tape out a 5 × 5 grid of 40 cm cells for every 2–3 pairs. The robot stands on A1, facing B1, and the programmer beside the grid. Put the first treasure on C2.',
    ],
    steps: [
      [
        'Ustal cztery polecenia: „krok”, „obrót w lewo”, „obrót w prawo” i „podnieś”. Na każde inne słowo robot odpowiada „pip!” i stoi.',
        'Agree on four commands: “step”, “turn left”, “turn right” and “pick up”. To any other word the robot says “beep!” and stands still.',
      ],
      [
        'Przejdź z jedną parą trasę z rysunku: krok, krok, obrót w prawo, krok, podnieś. Programista czeka z następnym poleceniem, aż robot skończy ruch.',
        'Take one pair through the route in the diagram: step, step, turn right, step, pick up. The programmer holds the next command until the robot has finished moving.',
      ],
      [
        'Pary wchodzą na planszę po kolei, a czekający kładą im skarb i liczą polecenia. Po każdym skarbie zamiana ról; grajcie 6 minut.',
        'Pairs take turns on the grid, while those waiting place the treasure and count the commands. Swap roles after each treasure and play for 6 minutes.',
      ],
      [
        'W ostatniej rundzie programista podaje po 3 polecenia naraz i mówi „start”. Zapytaj potem, co było trudniejsze i dlaczego.',
        'In the last round the programmer gives 3 commands at a time, then says “go”. Afterwards ask which way was harder, and why.',
      ],
    ],
    coaching: [
      [
        'Programista trzyma ręce za plecami, żeby nie pokazywać drogi.',
        'The programmer keeps both hands behind their back so as not to point.',
      ],
      ['Lewa i prawa to zawsze strony robota.', 'Left and right always mean the robot’s left and right.'],
    ],
    easier: [
      [
        'Programista idzie tuż za robotem, a skarb leży najwyżej o jeden skręt od startu.',
        'The programmer walks just behind the robot, and the treasure is no more than one turn away.',
      ],
    ],
    harder: [
      [
        'Połóż dwa skarby i zakaż obrotu w prawo (zastąpią go trzy obroty w lewo).',
        'Put out two treasures and ban the right turn (three left turns replace it).',
      ],
    ],
    mistakes: [
      [
        'Robot, który widzi skarb i sam poprawia złe polecenie.',
        'A robot that sees the treasure and quietly corrects a wrong command.',
      ],
    ],
    equipment: [gear.maskingTape, ['klocek jako skarb', 'toy brick as the treasure']],
    diagram: [
      cellSpan('A1', 'E5'),
      cellRobot('A1', 'right'),
      cellItem('target', 'C2'),
      cellArrowChain('move', 'A1', 'C1', 'C2'),
    ],
  }),

  drill('warmup', 'kodowanie-ruchem', {
    numbers: { age: [5, 8], minutes: [10, 15], players: [4, 20], levels: 'b', intensity: 3 },
    tags: 'sekwencje petle ruch',
    familySafe: true,
    title: ['Kodowanie ruchem – klaśnij, tupnij, skocz', 'Coding with movement – clap, stomp, jump'],
    summary: [
      'Dzieci wykonują całym ciałem programy z obrazków i w zabawie poznają kolejność poleceń, pętlę oraz warunek.',
      'Children run picture programs with their whole bodies and meet sequences, loops and conditions through play.',
    ],
    setup: [
      'Ustaw dzieci w kole o średnicy około 6 m i stań w środku. Weź duże karty z dłonią (klaśnięcie), butem (tupnięcie) i żabką (podskok) oraz karty z liczbami 2, 3 i 4.',
      'Stand the children in a circle about 6 m across, with you in the middle. Take large cards showing a hand (clap), a shoe (stomp) and a frog (jump), and number cards 2, 3 and 4.',
    ],
    steps: [
      [
        'Przećwicz każdą kartę osobno, obracając się tak, by wszyscy ją widzieli. Potem ułóż na podłodze program: klaśnij, tupnij, skocz. Wykonajcie go i zmieńcie kolejność.',
        'Practise each card by itself, turning so that all can see it. Then lay a program on the floor: clap, stomp, jump. Run it, then change the order.',
      ],
      [
        'Połóż liczbę 3 przed kartami „klaśnij, skocz” i powiedz: „To pętla: robimy to trzy razy”. Dzieci ćwiczą i głośno liczą powtórzenia.',
        'Put the number 3 in front of “clap, jump” and say: “This is a loop: we do it three times.” The children do it, counting the repeats aloud.',
      ],
      [
        'Dodaj warunek: „Jeśli podniosę rękę, skaczecie, a jeśli nie – tupiecie”. Zawołaj „start” 6 razy, raz z ręką w górze, raz bez.',
        'Add a condition: “If my hand is up, jump; if not, stomp.” Call “go” 6 times, sometimes with your hand up and sometimes not.',
      ],
      [
        'Odliczcie w kole. Wywołane numery układają po jednym programie z 3 kart dla całej grupy. Zakończ programem „wdech, wydech”, powtórzonym 4 razy.',
        'Number off round the circle. Each number you call builds a 3-card program for the whole group. Finish with the program “breathe in, breathe out”, repeated 4 times.',
      ],
    ],
    coaching: [
      ['Wskazuj kartę, którą grupa właśnie wykonuje.', 'Point to the card that the group is running right now.'],
      [
        'Po każdej serii skoków daj 20 sekund na „ładowanie baterii”.',
        'After each burst of jumping, allow 20 seconds to “recharge”.',
      ],
    ],
    easier: [
      [
        'Użyj dwóch kart, pomiń warunek i ćwicz razem z dziećmi.',
        'Use two cards, leave out the condition and do the moves with the children.',
      ],
    ],
    harder: [
      [
        'Wykonaj program z jednym błędem; dzieci wskazują kartę, przy której się pomylisz.',
        'Run a program with one mistake; the children point to the card where you slipped.',
      ],
    ],
    mistakes: [
      [
        'Powtarzanie w pętli tylko ostatniego ruchu zamiast całej pary.',
        'Repeating only the last move of a loop instead of both.',
      ],
    ],
    safety: [
      [
        'Dzieci stoją na wyciągnięcie rąk od siebie i skaczą w miejscu, w butach, które się nie ślizgają. Karty leżą w środku koła, z dala od stóp.',
        'Children stand an arm’s length apart and jump on the spot in non-slip shoes. The cards lie in the middle of the circle, away from their feet.',
      ],
    ],
    equipment: [
      ['duże karty z ruchami', 'large movement cards'],
      ['karty z liczbami', 'number cards'],
    ],
    surface: 'room',
    diagram: [
      circleZone(50, 50, 30),
      numberedPlayersAt('A', ...ringPoints(6, 50, 50, 30, { start: -Math.PI / 2 })),
      playerAt(50, 50, 'coach'),
    ],
  }),

  drill('warmup', 'wzory-i-ciagi', {
    numbers: { age: [7, 14], minutes: [8, 15], players: [2, 24], levels: 'bi', intensity: 1 },
    tags: 'wzory logika regula',
    familySafe: true,
    title: ['Wzory i ciągi – co będzie dalej?', 'Patterns and sequences – what comes next?'],
    summary: [
      'Uczestnicy odgadują regułę ukrytą w kolorach lub liczbach, dopisują dalszy ciąg i mówią ją tak, by zrozumiał ją robot.',
      'Participants work out the rule hidden in colours or numbers, continue the sequence and state the rule so that a robot could follow it.',
    ],
    setup: [
      'Każda para dostaje po 15 czerwonych i niebieskich żetonów oraz kartkę. Na widocznym miejscu ułóż 5 żetonów na przemian, od czerwonego, a niżej zapisz: 1, 2, 4, 8.',
      'Each pair has 15 red and 15 blue counters and a sheet of paper. Where all can see, lay 5 counters in alternating colours, starting with red, and write below: 1, 2, 4, 8.',
    ],
    steps: [
      [
        'Zapytaj, jaki żeton będzie szósty (niebieski) i który kawałek wzoru się powtarza (czerwony, niebieski). Pary układają ten wzór do dziesiątego miejsca.',
        'Ask what the sixth counter will be (blue) and which bit of the pattern repeats (red, blue). Pairs build the pattern up to the tenth place.',
      ],
      [
        'Daj minutę na ciąg liczb. Para podaje następną liczbę (16) dopiero razem z regułą: „Zacznij od 1 i za każdym razem pomnóż przez 2”.',
        'Allow a minute for the numbers. A pair may give the next one (16) only together with its rule: “Start at 1 and multiply by 2 each time.”',
      ],
      [
        'Każdy układa własny wzór z 6 żetonów lub liczb i w tajemnicy zapisuje regułę. Partner dokłada 3 następne elementy, po czym porównują reguły.',
        'Everyone makes a pattern of 6 counters or numbers and secretly writes down its rule. The partner adds the next 3 items, then they compare rules.',
      ],
      [
        'Zamieńcie jeden wzór na program, np. „Powtórz 5 razy: połóż czerwony, połóż niebieski”. Wykonaj go dosłownie i sprawdźcie, czy wyszło to samo.',
        'Turn one pattern into a program, such as “Repeat 5 times: place red, place blue”. Run it to the letter and check that it comes out the same.',
      ],
    ],
    coaching: [
      [
        'Reguła musi pasować do wszystkich elementów, nie tylko do dwóch ostatnich.',
        'A rule has to fit every item, not just the last two.',
      ],
      [
        'Inna reguła, która też pasuje, jest równie dobrą odpowiedzią.',
        'A different rule that also fits is just as good an answer.',
      ],
    ],
    easier: [
      [
        'Zostań przy kolorach i rozsuń żetony tak, by było widać powtarzające się grupki.',
        'Keep to colours and spread the counters so that the repeating groups show.',
      ],
    ],
    harder: [
      [
        'Daj ciąg 1, 1, 2, 3, 5, 8 (13) albo zapytaj o kolor 99. żetonu w pierwszym wzorze (czerwony).',
        'Set 1, 1, 2, 3, 5, 8 (13), or ask for the colour of the 99th counter in the first pattern (red).',
      ],
    ],
    mistakes: [
      [
        'Odpowiedź 12 po spojrzeniu tylko na różnicę między 4 a 8.',
        'Answering 12 after looking only at the gap between 4 and 8.',
      ],
    ],
    equipment: [['żetony czerwone i niebieskie', 'red and blue counters'], paperAndPens],
    diagram: [
      cellItem('ball', 'A2', 'red'),
      cellItem('ball', 'B2', 'blue'),
      cellItem('ball', 'C2', 'red'),
      cellItem('ball', 'D2', 'blue'),
      cellItem('ball', 'E2', 'red'),
      textAt(...gridCell('F2'), '?'),
      cellNumber('A6', 1),
      cellNumber('B6', 2),
      cellNumber('C6', 4),
      cellNumber('D6', 8),
      textAt(...gridCell('E6'), '?'),
    ],
  }),

  drill('warmup', 'bransoletki-binarne', {
    numbers: { age: [9, 15], minutes: [30, 45], players: [2, 20], levels: 'bi', intensity: 1 },
    tags: 'binarny kodowanie praca-reczna',
    title: ['Bransoletki binarne', 'Binary bracelets'],
    summary: [
      'Uczestnicy zapisują litery pięcioma bitami i nawlekają je z koralików w dwóch kolorach, tak by ktoś inny mógł je odczytać.',
      'Participants write letters as five bits each and thread them in beads of two colours for someone else to read.',
    ],
    setup: [
      'Każdy dostaje 25 cm gumki, miseczkę białych i niebieskich koralików oraz tabelę 26 liter bez polskich znaków (A = 1, Z = 26). Biały koralik to 1, niebieski to 0.',
      'Everyone has 25 cm of elastic, a bowl of white and blue beads and a table of the 26 letters (A = 1, Z = 26). A white bead is 1 and a blue bead is 0.',
    ],
    steps: [
      [
        'Zapisz wartości pięciu miejsc, od lewej: 16, 8, 4, 2, 1. Ułóż A (00001), B (00010) i C (00011), pokazując, że sumujemy tylko miejsca z białym koralikiem.',
        'Write the values of the five places, from the left: 16, 8, 4, 2, 1. Lay out A (00001), B (00010) and C (00011), showing that only places with a white bead are added up.',
      ],
      [
        'Zakodujcie razem K, czyli 11 = 8 + 2 + 1 (01011). Potem każdy zapisuje kody 3 liter, np. początku swojego imienia, i daje je sąsiadowi do sprawdzenia.',
        'Encode K together: 11 = 8 + 2 + 1 (01011). Then everyone writes the codes of 3 letters, such as the start of their name, and has a neighbour check them.',
      ],
      [
        'Daj 15 minut na nawlekanie. Początek oznacza duży supeł, za nim idzie 15 koralików, od lewej do prawej. Pomóż związać gumkę tak, by nie uciskała ręki.',
        'Allow 15 minutes for threading. A big knot marks the start, followed by the 15 beads from left to right. Help tie the elastic so that it is not tight on the wrist.',
      ],
      [
        'Pary wymieniają się bransoletkami i odczytują je piątkami. Zapytaj: „Ile różnych znaków da się zapisać pięcioma koralikami?” (32).',
        'Partners swap bracelets and read them in fives. Ask: “How many different characters can five beads stand for?” (32).',
      ],
    ],
    coaching: [
      [
        'Zaczynaj od największej wartości, która mieści się w liczbie.',
        'Start with the largest value that fits into the number.',
      ],
      ['Najpierw cały wzór na stole, potem nawlekanie.', 'Lay the whole pattern on the table before threading.'],
    ],
    easier: [
      [
        'Daj tabelę z gotowymi kodami i poproś o jedną literę.',
        'Hand out a table of ready-made codes and ask for one letter.',
      ],
    ],
    harder: [
      [
        'Po każdej literze dodajcie bit kontrolny, tak by białych była parzysta liczba, i wykryjcie literę z podmienionym koralikiem.',
        'Add a check bit after each letter to make the number of whites even, then detect the letter with a swapped bead.',
      ],
    ],
    mistakes: [
      [
        'Pomijanie zer na początku, przez co nie wiadomo, gdzie kończy się litera.',
        'Dropping the leading zeros, so that nobody can tell where a letter ends.',
      ],
    ],
    safety: [
      [
        'Koralikiem można się zadławić: nie wkładamy ich do ust ani nosa. Dzieci poniżej 6 lat mogą mieć z nimi kontakt tylko pod nadzorem dorosłego.',
        'Beads are a choking hazard and never go in the mouth or nose. Children under 6 may be near them only under adult supervision.',
      ],
    ],
    equipment: [
      ['koraliki białe i niebieskie', 'white and blue beads'],
      ['gumka do nawlekania', 'beading elastic'],
      ['tabela liter i ołówek', 'letter table and pencil'],
    ],
    diagram: [
      bitBallRow(2, '00001'),
      bitBallRow(5, '00010'),
      bitBallRow(8, '00011'),
      textAt(75, 15, 'A'),
      textAt(75, 45, 'B'),
      textAt(75, 75, 'C'),
    ],
  }),

  drill('practice', 'sciezka-na-siatce-petle', {
    numbers: { age: [8, 13], minutes: [20, 30], players: [2, 20], levels: 'bi', intensity: 1 },
    tags: 'petle siatka programowanie',
    familySafe: true,
    title: ['Ścieżka na siatce – skracamy pętlami', 'A grid path – shortened with loops'],
    summary: [
      'Pary układają długi program trasy, znajdują w nim powtórzenia i zastępują je pętlami, nie zmieniając drogi robota.',
      'Pairs lay out a long route program, spot what repeats in it and replace that with loops, without changing the robot’s path.',
    ],
    setup: [
      'Na macie 8 × 8 pól po 15 cm postaw robota na A1, przodem do B1, i zaznacz cel na F6. Każda para ma karty „naprzód”, „w lewo”, „w prawo” i „powtórz … razy”.',
      'On an 8 × 8 mat of 15 cm cells put the robot on A1, facing B1, and mark the goal on F6. Each pair has “forward”, “left”, “right” and “repeat … times” cards.',
    ],
    steps: [
      [
        'Poproś o program bez pętli: odcinek 1 do F1, skręt w prawo i odcinek 2 do F6. Pary sprawdzają go na macie i liczą karty (11).',
        'Ask for a program without loops: leg 1 to F1, a right turn and leg 2 to F6. Pairs test it on the mat and count the cards (11).',
      ],
      [
        'Pokaż, że karta „powtórz 5 razy” działa na karty ułożone pod nią z wcięciem. Pary zastępują pętlą każdy z odcinków i liczą ponownie (5 kart).',
        'Show that “repeat 5 times” acts on the cards indented beneath it. Pairs replace each leg with a loop and count again (5 cards).',
      ],
      [
        'Jedna osoba czyta program i odlicza powtórzenia na palcach, druga prowadzi robota. Ma on przejechać dokładnie przez te same pola co przedtem.',
        'One partner reads the program and counts the repeats on their fingers while the other drives the robot. It must cross exactly the same cells as before.',
      ],
      [
        'Daj 8 minut na dojście do F6 „schodkami”, z jedną pętlą (powtórz 5 razy: naprzód, w prawo, naprzód, w lewo). Policzcie, ile kart zastąpiła (20).',
        'Allow 8 minutes to reach F6 by a “staircase” with a single loop (repeat 5 times: forward, right, forward, left). Count the cards it replaces (20).',
      ],
    ],
    coaching: [
      ['Przeczytany na głos program sam zdradza swój refren.', 'Read aloud, a program gives away its chorus.'],
      [
        'Liczymy ruchy, a nie pola: z A1 do F1 jest pięć ruchów.',
        'Count moves, not cells: from A1 to F1 is five moves.',
      ],
    ],
    easier: [
      [
        'Ustaw cel na F1 i zastąp pętlą tylko ten prosty odcinek.',
        'Put the goal on F1 and replace just that straight leg with a loop.',
      ],
    ],
    harder: [
      [
        'Zapiszcie pierwszą trasę 4 kartami, z pętlą w pętli: 2 razy (5 razy naprzód, potem w prawo).',
        'Write the first route in 4 cards with a loop inside a loop: 2 times (5 times forward, then right).',
      ],
    ],
    mistakes: [
      [
        'Skręt wsunięty do pętli z krokiem, przez co robot krąży po czterech polach.',
        'A turn slipped into the loop with the step, so that the robot circles four cells.',
      ],
    ],
    equipment: [mat, robotOrPawn, commandCards],
    diagram: [
      cellRobot('A1', 'right'),
      cellItem('target', 'F6'),
      cellArrowChain('move', 'A1', 'F1', 'F6'),
      cellNumber('C1', 1),
      cellNumber('F3', 2),
    ],
  }),

  drill('practice', 'kwadrat-zolwia', {
    numbers: { age: [9, 14], minutes: [25, 40], players: [2, 16], levels: 'bi', intensity: 1 },
    tags: 'kat geometria petle',
    familySafe: true,
    title: ['Kwadrat żółwia – rysujemy figury', 'The turtle’s square – drawing shapes'],
    summary: [
      'Robot z pisakiem lub żółw na ekranie rysuje wielokąty foremne, a uczestnicy odkrywają, o jaki kąt musi skręcać.',
      'A pen robot or on-screen turtle draws regular polygons while participants discover how far it has to turn.',
    ],
    setup: [
      'Przyklej do podłogi arkusz 1 m × 1 m z kratką co 10 cm. Robot z pisakiem stoi na C3, przodem do D3. Pary bez robota pracują z żółwiem na ekranie.',
      'Tape a 1 m × 1 m sheet with a 10 cm grid to the floor. The pen robot stands on C3, facing D3. Pairs without a robot use an on-screen turtle.',
    ],
    steps: [
      [
        'Niech jedna osoba obejdzie kwadrat na podłodze, a reszta nazywa jej ruchy. Zapiszcie je: 4 razy ten sam odcinek i ten sam obrót.',
        'Have one person walk a square on the floor while the rest name the moves. Write them down: the same distance and the same turn, 4 times.',
      ],
      [
        'Pary programują: „Powtórz 4 razy: naprzód 4 pola, w prawo 90°”. Robot ma przejechać przez G3, G7 i C7, po czym stanąć na C3 tak jak na starcie.',
        'Pairs program: “Repeat 4 times: forward 4 cells, right 90°.” The robot should pass G3, G7 and C7 and end on C3, facing as it began.',
      ],
      [
        'Daj 8 minut na trójkąt równoboczny i pozwól wypróbować 60°. Gdy figura się nie zamknie, zapytaj: „O ile obraca się robot przez całą drogę?” (360°, czyli 3 × 120°).',
        'Allow 8 minutes for an equilateral triangle and let them try 60°. When it fails to close, ask: “How far does the robot turn on the whole trip?” (360°, so 3 × 120°).',
      ],
      [
        'Pary obliczają kąt dla pięciokąta (72°) i sześciokąta (60°), rysują je z bokiem 2 pól i zapisują regułę: 360° podzielone przez liczbę boków.',
        'Pairs calculate the turn for a pentagon (72°) and a hexagon (60°), draw them with 2-cell sides and write the rule: 360° divided by the number of sides.',
      ],
    ],
    coaching: [
      [
        'Kto utknął, niech sam przejdzie figurę i poczuje obrót.',
        'Anyone who is stuck should walk the shape and feel the turn.',
      ],
      [
        'Mała szpara w rysunku to zwykle poślizg kół: zmniejsz prędkość.',
        'A small gap in the drawing usually means wheel slip: lower the speed.',
      ],
    ],
    easier: [
      [
        'Daj gotowy program kwadratu; pary zmieniają tylko długość boku.',
        'Provide the square program; pairs change only the length of the side.',
      ],
    ],
    harder: [
      [
        'Narysujcie na ekranie rozetę z 12 kwadratów, każdy obrócony o 30°.',
        'Draw an on-screen rosette of 12 squares, each turned by 30°.',
      ],
      [
        'Poszukajcie kąta obrotu dla pięcioramiennej gwiazdy (144°).',
        'Search for the turn that gives a five-pointed star (144°).',
      ],
    ],
    mistakes: [
      [
        'Wpisywanie kąta wewnętrznego figury zamiast kąta obrotu.',
        'Entering the shape’s interior angle instead of the angle of turn.',
      ],
    ],
    safety: [
      [
        'Używaj zmywalnych pisaków, a przewody ładowarek i brzegi arkusza przyklej do podłogi, żeby nikt się o nie nie potknął.',
        'Use washable markers, and tape down charger cables and the edges of the sheet so that nobody trips.',
      ],
    ],
    equipment: [
      ['robot ze zmywalnym pisakiem', 'robot with a washable marker'],
      ['duży arkusz w kratkę i taśma', 'large gridded sheet and tape'],
      computer,
    ],
    diagram: [cellRobot('C3', 'right'), cellArrowChain('move', 'C3', 'G3', 'G7', 'C7', 'C3')],
  }),

  drill('practice', 'czujnik-linii', {
    numbers: { age: [10, 16], minutes: [30, 45], players: [2, 16], levels: 'bia', intensity: 1 },
    tags: 'czujnik kalibracja robot',
    title: ['Czujnik linii – próg i jazda po krawędzi', 'Line sensor – a threshold and an edge to follow'],
    summary: [
      'Pary mierzą, ile światła odbija biel i czerń, wyznaczają próg i uczą robota jechać po krawędzi linii.',
      'Pairs measure how much light white and black reflect, set a threshold and teach the robot to follow the edge of a line.',
    ],
    setup: [
      'Na białej macie 1 m × 1 m wyklej czarną taśmą owal o łagodnych łukach. Robot, z czujnikiem około 1 cm nad matą, startuje z B3 i jedzie przeciwnie do ruchu wskazówek zegara.',
      'On a white 1 m × 1 m mat lay a gently curved oval of black tape. The robot, its sensor about 1 cm above the mat, starts on B3 and travels anticlockwise.',
    ],
    steps: [
      [
        'Poleć odczytać czujnik 3 razy nad bielą i 3 razy nad czernią. Próg leży w połowie między średnimi: dla 70% i 10% wynosi 40%.',
        'Have them read the sensor 3 times over white and 3 times over black. The threshold lies halfway between the means: for 70% and 10% it is 40%.',
      ],
      [
        'Pary piszą w pętli bez końca: „Jeśli odczyt jest mniejszy od progu, jedź łukiem w prawo, w przeciwnym razie łukiem w lewo”. Szybsze koło dostaje 30% mocy, wolniejsze 5%.',
        'In an endless loop pairs write: “If the reading is below the threshold, curve right; otherwise curve left.” The faster wheel gets 30% power and the slower one 5%.',
      ],
      [
        'Każ ustawić czujnik nad zewnętrzną, czyli prawą krawędzią taśmy, i uruchomić program. Robot powinien jechać drobnym zygzakiem; zaznaczcie miejsca, w których gubi linię.',
        'Have them set the sensor over the outer, right-hand edge of the tape and run the program. The robot should move in a fine zigzag; mark where it loses the line.',
      ],
      [
        'Daj 10 minut na poprawki, po jednej zmianie naraz. Na koniec zmierz każdej parze czas okrążenia; liczy się tylko przejazd bez dotykania robota.',
        'Allow 10 minutes for tuning, one change at a time. Finally time a lap for each pair; only a run without touching the robot counts.',
      ],
    ],
    coaching: [
      [
        'Gdy zmienia się światło w sali, próg trzeba wyznaczyć od nowa.',
        'When the light in the room changes, the threshold has to be set again.',
      ],
      ['Najpierw pełne okrążenie, dopiero potem prędkość.', 'A full lap first, speed later.'],
    ],
    easier: [
      [
        'Niech robot jedzie prosto i tylko zatrzyma się na czarnej linii.',
        'Have the robot drive straight and simply stop on the black line.',
      ],
    ],
    harder: [
      [
        'Dodajcie trzeci przypadek: przy odczycie bliskim progu robot jedzie prosto.',
        'Add a third case: when the reading is near the threshold, the robot goes straight.',
      ],
      [
        'Uzależnijcie siłę skrętu od różnicy między odczytem a progiem.',
        'Make the sharpness of the turn depend on the gap between reading and threshold.',
      ],
      [
        'Niech robot przed startem sam zmierzy biel i czerń i obliczy próg.',
        'Have the robot measure white and black and calculate its own threshold before the start.',
      ],
    ],
    mistakes: [
      [
        'Próg przepisany od sąsiadów, choć ich czujnik pokazuje inne wartości.',
        'A threshold copied from neighbours whose sensor gives different readings.',
      ],
      [
        'Start po wewnętrznej stronie taśmy, skąd robot skręca w złą stronę.',
        'Starting on the inner side of the tape, where the robot turns the wrong way.',
      ],
    ],
    safety: [
      [
        'Robot jeździ po macie na podłodze, nigdy po stole, z którego mógłby spaść. Przed startem odłącz przewód i zabierz go z toru.',
        'The robot runs on the mat on the floor, never on a table it could fall from. Unplug the cable and clear it off the track before each run.',
      ],
    ],
    equipment: [
      ['robot z czujnikiem światła', 'robot with a light sensor'],
      ['biała mata i czarna taśma', 'white mat and black tape'],
      computer,
    ],
    diagram: [cellRobot('B3', 'down'), cellArrow('move', 'B3', 'B7', 'E8', 'H7', 'H3', 'E2', 'B3')],
  }),

  drill('practice', 'jesli-to-przeszkody', {
    numbers: { age: [10, 16], minutes: [30, 45], players: [2, 16], levels: 'bia', intensity: 1 },
    tags: 'warunki czujnik przeszkody',
    title: ['Jeśli przeszkoda, to objazd', 'If there is an obstacle, go round'],
    summary: [
      'Robot mierzy odległość i sam wybiera między jazdą prosto a objazdem; uczestnicy poznają warunek „jeśli – to – w przeciwnym razie”.',
      'The robot measures distance and chooses between going straight and a detour, as participants learn if–then–else.',
    ],
    setup: [
      'Na macie 10 × 10 pól po 15 cm ustaw pudełka na D4, E6, G5 i H2. Robot stoi na A5, przodem do B5, z czujnikiem odległości skierowanym na wprost.',
      'On a 10 × 10 mat of 15 cm cells put boxes on D4, E6, G5 and H2. The robot stands on A5, facing B5, with its distance sensor pointing straight ahead.',
    ],
    steps: [
      [
        'Poleć odczytać odległość do pudełka na G5 z pól B5 i C5 (około 60 i 45 cm). Pary wybierają próg między tymi odczytami, np. 55 cm.',
        'Have them read the distance to the box on G5 from B5 and from C5 (about 60 and 45 cm). Pairs choose a threshold between the two readings, such as 55 cm.',
      ],
      [
        'Zapiszcie regułę: „Jeśli odległość jest mniejsza od progu, zrób objazd, w przeciwnym razie jedź o 1 pole”. Objazd to obrót w prawo, 3 pola naprzód i obrót w lewo.',
        'Write the rule: “If the distance is below the threshold, make a detour; otherwise go forward 1 cell.” A detour is a right turn, 3 cells forward and a left turn.',
      ],
      [
        'Pary wstawiają regułę do pętli „powtórz 8 razy” i testują ją przy 30% mocy. Robot powinien dojechać do C5, zjechać na C8 i zatrzymać się na H8.',
        'Pairs put the rule inside “repeat 8 times” and test it at 30% power. The robot should reach C5, drop down to C8 and stop on H8.',
      ],
      [
        'Przestaw pudełko z G5 na F5. Pary przewidują, gdzie teraz zacznie się objazd (na B5), i sprawdzają to bez zmiany programu.',
        'Move the box from G5 to F5. Pairs predict where the detour will begin now (on B5) and test it without changing the program.',
      ],
    ],
    coaching: [
      [
        'Wyświetlaj odczyt czujnika, żeby było widać, co „widzi” robot.',
        'Display the sensor reading so that everyone knows what the robot “sees”.',
      ],
      [
        'Jeśli czujnik łapie pudełka z sąsiednich rzędów, odsuń je od trasy.',
        'If the sensor picks up boxes in the neighbouring rows, move them further from the route.',
      ],
    ],
    easier: [
      [
        'Zostaw jedno pudełko: robot ma się przed nim zatrzymać i wydać dźwięk.',
        'Leave one box: the robot has to stop in front of it and make a sound.',
      ],
    ],
    harder: [
      [
        'Przed objazdem robot mierzy odległość w lewo i w prawo i wybiera stronę, po której ma więcej miejsca.',
        'Before a detour the robot measures left and right and picks the side with more room.',
      ],
      [
        'Po minięciu przeszkody robot ma wrócić do rzędu 5.',
        'After passing the obstacle the robot has to return to row 5.',
      ],
    ],
    mistakes: [
      [
        'Pomiar tylko raz, przed pętlą, zamiast w każdym jej powtórzeniu.',
        'Measuring once, before the loop, instead of on every pass through it.',
      ],
    ],
    safety: [
      [
        'Robot jeździ tylko po macie. Zanim ktoś go podniesie, zatrzymuje program: obracające się koła wciągają włosy i przycinają palce.',
        'The robot stays on the mat. Stop the program before anyone lifts it: spinning wheels catch hair and pinch fingers.',
      ],
    ],
    equipment: [['robot z czujnikiem odległości', 'robot with a distance sensor'], largeMat, computer],
    diagram: [
      cellRobot('A5', 'right'),
      cellBoxes('D4', 'E6', 'G5', 'H2'),
      cellArrow('move', 'A5', 'C5'),
      cellArrowChain('move', 'C5', 'C8', 'H8'),
    ],
  }),

  drill('application', 'labirynt-robota', {
    numbers: { age: [9, 15], minutes: [30, 45], players: [3, 20], levels: 'bia', intensity: 2 },
    tags: 'labirynt algorytm zespol',
    title: ['Labirynt – przy ścianie czy na skróty?', 'The maze – hug the wall or take the short way?'],
    summary: [
      'Zespoły wyprowadzają robota z labiryntu regułą prawej ręki, a potem porównują tę drogę z najkrótszą, znalezioną na mapie.',
      'Teams get a robot out of a maze by the right-hand rule, then compare that path with the shortest one found on the map.',
    ],
    setup: [
      'Na macie 8 × 8 pól po 15 cm ustaw 17 pudełek według rysunku; brzeg maty też jest ścianą. Start to A1, przodem do A2, a wyjście H8. Najkrótsza droga ma 16 kroków. Zespoły liczą 3–4 osoby.',
      'On an 8 × 8 mat of 15 cm cells set 17 boxes as in the diagram; the mat’s edge is a wall too. Start on A1, facing A2; the exit is H8. The shortest route is 16 steps. Work in teams of 3–4.',
    ],
    steps: [
      [
        'Podaj regułę prawej ręki: „Jeśli możesz, skręć w prawo. Jeśli nie, idź prosto. Jeśli i tam jest ściana, skręć w lewo, a w ślepym zaułku zawróć”.',
        'Give the right-hand rule: “Turn right if you can. If not, go straight on. If that is blocked too, turn left, and at a dead end turn back.”',
      ],
      [
        'Jedna osoba prowadzi robota pole po polu, druga pilnuje reguły, trzecia liczy kroki do wyjścia (30). Po zamianie ról zespół próbuje reguły lewej ręki (24).',
        'One person moves the robot cell by cell, one checks the rule and one counts the steps to the exit (30). After swapping roles the team tries the left-hand rule (24).',
      ],
      [
        'Daj 10 minut na znalezienie najkrótszej drogi i zapisanie jej jako programu. Sprawdźcie ją robotem; jedna z takich dróg skręca na A2, B2, B4, D4, D3 i H3.',
        'Allow 10 minutes to find the shortest route and write it as a program. Test it with the robot; one such route turns on A2, B2, B4, D4, D3 and H3.',
      ],
      [
        'Przestaw pudełko z G1 na F3 i uruchomcie oba sposoby jeszcze raz. Zapytaj: „Który nadal działa i dlaczego?” (reguła, bo nie potrzebuje mapy).',
        'Move the box from G1 to F3 and run both methods again. Ask: “Which still works, and why?” (the rule, because it needs no map).',
      ],
    ],
    coaching: [
      [
        'Robot widzi tylko sąsiednie pola, więc nie omija zaułków.',
        'The robot sees only the cells next to it, so it cannot skip dead ends.',
      ],
      [
        'Krok to przejście na sąsiednie pole; obrotów nie liczymy.',
        'A step is a move to the next cell; turns are not counted.',
      ],
      [
        'Przy każdej nowej próbie robota prowadzi ktoś inny.',
        'Someone different drives the robot on each new attempt.',
      ],
    ],
    easier: [
      [
        'Użyj ćwiartki maty, od A1 do D4, z wyjściem na D4.',
        'Use a quarter of the mat, from A1 to D4, with the exit on D4.',
      ],
    ],
    harder: [
      [
        'Wpisujcie w pola ich odległość od startu, aby udowodnić, że krócej niż w 16 krokach się nie da.',
        'Write each cell’s distance from the start in it to prove that 16 steps cannot be beaten.',
      ],
      [
        'Zbudujcie labirynt z celem pośrodku, do którego reguła prawej ręki nigdy nie doprowadzi.',
        'Build a maze with a goal in the middle that the right-hand rule never reaches.',
      ],
    ],
    mistakes: [
      [
        'Ocenianie prawej strony z własnego miejsca, a nie z miejsca robota.',
        'Judging right from where you sit rather than from the robot.',
      ],
      ['Przeciskanie się po skosie między dwoma pudełkami.', 'Squeezing diagonally between two boxes.'],
    ],
    safety: [
      [
        'Ściany buduj z lekkich, pustych pudełek. Mata leży na podłodze, poza przejściem; robotów ani pudełek nie odkładamy na brzeg stołu.',
        'Build the walls from light, empty boxes. The mat lies on the floor, clear of walkways; robots and boxes are never left at a table’s edge.',
      ],
    ],
    equipment: [mat, robotOrPawn, ['lekkie pudełka (17)', 'light boxes (17)']],
    diagram: [
      cellSpan('A1', 'H8'),
      cellRobot('A1', 'down'),
      cellItem('target', 'H8'),
      cellBoxes('B1', 'E1', 'G1', 'H1', 'C2', 'C3', 'A4', 'E4', 'B5', 'D5', 'C6', 'F6', 'G6', 'A7', 'B7', 'C7', 'D7'),
      cellArrowChain('move', 'A1', 'A2', 'B2', 'B4', 'D4', 'D3', 'H3', 'H8'),
    ],
  }),

  drill('application', 'robot-sprzatajacy', {
    numbers: { age: [10, 16], minutes: [30, 45], players: [3, 20], levels: 'bia', intensity: 1 },
    tags: 'strategia pokrycie projekt',
    familySafe: true,
    title: ['Robot sprzątający – która strategia lepsza?', 'The cleaning robot – which strategy is best?'],
    summary: [
      'Zespoły sprawdzają, jaką część podłogi odwiedzi robot jeżdżący losowo, a jaką jeżdżący pasami, i projektują własny sposób.',
      'Teams test how much floor a robot covers at random and how much in stripes, then design a method of their own.',
    ],
    setup: [
      'Mata 8 × 8 pól po 15 cm to pokój z meblami na E6, B7 i G5; do sprzątnięcia zostaje 61 pól. Robot startuje z A1, przodem do B1. Każdy zespół 3–4-osobowy ma też kostkę i 3 plany pokoju.',
      'An 8 × 8 mat of 15 cm cells is a room with furniture on E6, B7 and G5, leaving 61 cells to clean. The robot starts on A1, facing B1. Each team of 3–4 also has a die and 3 plans of the room.',
    ],
    steps: [
      [
        'Zacznijcie od jazdy losowej. Rzut kostką mówi, ile pól naprzód jedzie robot (przed przeszkodą staje wcześniej) i dokąd potem skręca: parzysty w prawo, nieparzysty w lewo. Zespół zamalowuje odwiedzone pola przez 31 kroków.',
        'Start with random driving. Each roll of the die says how many cells the robot goes forward (an obstacle stops it early) and which way it then turns: even for right, odd for left. The team shades the cells visited in 31 steps.',
      ],
      [
        'Na drugim planie robot jedzie pasami, jak na rysunku: do H1, rząd niżej, z powrotem do A2 i tak aż do A4. Porównajcie wyniki (pasami: 32 pola, około 52% podłogi).',
        'On the second plan the robot drives in stripes, as in the diagram: to H1, down a row, back to A2 and so on to A4. Compare the results (stripes: 32 cells, about 52% of the floor).',
      ],
      [
        'Daj 12 minut na regułę dla dolnej połowy pokoju, gdzie pasy trafiają na meble. Zespoły zaznaczają całą trasę na trzecim planie i liczą kroki oraz pominięte pola.',
        'Allow 12 minutes to devise a rule for the lower half of the room, where the stripes run into furniture. Teams trace the whole route on the third plan and count steps and missed cells.',
      ],
      [
        'Zespoły wymieniają się regułami i wykonują je dosłownie na macie. Omówcie, która sprząta najdokładniej, która najkrócej i jakich czujników wymagają.',
        'Teams swap rules and follow them to the letter on the mat. Discuss which cleans most thoroughly, which is quickest and what sensors they need.',
      ],
    ],
    coaching: [
      ['Strategie porównujemy przy tej samej liczbie kroków.', 'Compare strategies over the same number of steps.'],
      [
        'Pole odwiedzone drugi raz oznacz kropką: to zmarnowana bateria.',
        'Dot any cell visited twice: that is wasted battery.',
      ],
    ],
    easier: [
      [
        'Sprzątajcie pokój 4 × 4 bez mebli i liczcie pola zamiast procentów.',
        'Clean a 4 × 4 room with no furniture, and count cells instead of percentages.',
      ],
    ],
    harder: [
      [
        'Bateria starcza na 40 kroków, a ładowarka stoi na A1. Zaplanujcie sprzątanie z powrotami.',
        'The battery lasts 40 steps and the charger is on A1. Plan the cleaning with return trips.',
      ],
    ],
    mistakes: [
      ['Ocena jazdy losowej na podstawie jednej szczęśliwej próby.', 'Judging random driving by one lucky run.'],
    ],
    equipment: [mat, robotOrPawn, ['3 pudełka, kostka i plany pokoju', '3 boxes, a die and room plans']],
    diagram: [
      cellSpan('A1', 'H8'),
      cellRobot('A1', 'right'),
      cellBoxes('E6', 'B7', 'G5'),
      cellArrowChain('move', 'A1', 'H1', 'H2', 'A2', 'A3', 'H3', 'H4', 'A4'),
    ],
  }),

  drill('application', 'stacja-pogodowa', {
    numbers: { age: [11, 17], minutes: [40, 60], players: [2, 16], levels: 'ia', intensity: 1 },
    tags: 'dane czujniki projekt',
    title: ['Stacja pogodowa – tydzień pomiarów', 'A weather station – a week of readings'],
    summary: [
      'Pary programują płytkę, która przez tydzień zapisuje temperaturę i światło, a potem rysują wykres i wyciągają z niego wnioski.',
      'Pairs program a board to log temperature and light for a week, then chart the data and draw conclusions from it.',
    ],
    setup: [
      'Przygotuj 3 stanowiska: 1 – sprawdzanie czujników, 2 – programowanie płytki, 3 – zapis danych i wykres. Każda para ma płytkę z bateriami. Ostatni krok wykonacie po tygodniu.',
      'Prepare 3 stations: 1 for checking sensors, 2 for programming the board, 3 for logging and charting. Each pair has a board with batteries. The last step takes place a week later.',
    ],
    steps: [
      [
        'Przy stanowisku 1 pary wyświetlają odczyty, zasłaniają czujnik światła dłonią i porównują temperaturę z termometrem. Różnicę zapisują jako poprawkę.',
        'At station 1 pairs display the readings, shade the light sensor with a hand and compare the temperature with a thermometer. They note the difference as a correction.',
      ],
      [
        'Przy stanowisku 2 piszą pętlę: „Zmierz, zapisz czas, temperaturę i światło, czekaj”. Testują ją przez 2 minuty z przerwą 10 sekund.',
        'At station 2 they write a loop: “Measure, log the time, temperature and light, wait.” They test it for 2 minutes with a 10-second pause.',
      ],
      [
        'Przy stanowisku 3 otwierają próbne dane na komputerze, po czym zmieniają przerwę na 60 minut (168 pomiarów w tydzień). Stacje zostawcie w sali, przy oknie; codziennie sprawdzaj baterie.',
        'At station 3 they open the trial data on a computer, then change the pause to 60 minutes (168 readings a week). Leave the boards indoors by a window and check the batteries daily.',
      ],
      [
        'Po tygodniu pary rysują dwa wykresy liniowe, zaznaczają noce oraz najwyższą i najniższą temperaturę. Zapytaj: „Czy najcieplej było wtedy, gdy najjaśniej?”.',
        'A week later pairs draw two line charts and mark the nights and the highest and lowest temperatures. Ask: “Was it warmest when it was brightest?”',
      ],
    ],
    coaching: [
      ['Pomiar bez godziny i jednostki nic nie mówi.', 'A reading without a time and a unit tells you nothing.'],
      [
        'Dziwnego wyniku nie kasujcie: poszukajcie jego przyczyny.',
        'Do not delete an odd reading: look for its cause.',
      ],
    ],
    easier: [
      [
        'Daj gotowy program i zbierajcie dane przez 15 minut, przenosząc płytkę z cienia pod lampę.',
        'Provide the program and log for 15 minutes, moving the board from shade to lamplight.',
      ],
    ],
    harder: [
      [
        'Postawcie dwie stacje po przeciwnych stronach budynku i porównajcie średnie dobowe.',
        'Place two stations on opposite sides of the building and compare the daily means.',
      ],
    ],
    mistakes: [
      [
        'Płytka w pełnym słońcu lub nad grzejnikiem, która mierzy własne nagrzanie.',
        'A board in full sun or over a radiator, measuring its own warmth.',
      ],
    ],
    safety: [
      [
        'Zasilaj płytki tylko bateriami o niskim napięciu, np. 2 × AA; niczego nie podłączamy do gniazdka. Stacja stoi w suchym miejscu, z dala od grzejnika.',
        'Power the boards only from low-voltage batteries, such as 2 × AA; nothing is wired to the mains. Keep the station somewhere dry, away from radiators.',
      ],
    ],
    equipment: [
      ['płytka z czujnikami, pamięcią i bateriami', 'board with sensors, memory and batteries'],
      ['termometr pokojowy', 'room thermometer'],
      computer,
    ],
    surface: 'stations',
    diagram: [
      cellItem('target', 'B4'),
      cellItem('robot', 'E4'),
      cellItem('box', 'H4'),
      cellArrow('move', 'C4', 'D4'),
      cellArrow('move', 'F4', 'G4'),
      cellNumber('B2', 1),
      cellNumber('E2', 2),
      cellNumber('H2', 3),
    ],
  }),

  drill('application', 'misja-zespolowa', {
    numbers: { age: [10, 17], minutes: [40, 60], players: [3, 24], levels: 'bia', intensity: 2 },
    tags: 'misja zespol konkurs',
    title: ['Misja zespołowa – trzy zadania', 'Team mission – three tasks'],
    summary: [
      'Zespoły dzielą się rolami, planują trasę i programują robota, który w jednym przejeździe ma zdobyć jak najwięcej punktów.',
      'Teams share out roles, plan a route and program a robot to score as many points as it can in a single run.',
    ],
    setup: [
      'Mata ma 10 × 10 pól po 15 cm. Start jest na A1, klocek na E5, przeszkody na C5 i G6, a meta na J10. W 3–4-osobowym zespole wyznacz planistę, programistę i testera.',
      'The mat has 10 × 10 cells of 15 cm. The start is A1, the block is on E5, obstacles are on C5 and G6 and the finish is J10. Each team of 3–4 has a planner, a programmer and a tester.',
    ],
    steps: [
      [
        'Ogłoś zadania: dojazd do klocka – 20 punktów, przepchnięcie go o co najmniej 2 pola – 30, postój na mecie – 50. Najechanie na przeszkodę lub dotknięcie jadącego robota kosztuje 10.',
        'Announce the tasks: reaching the block scores 20 points, pushing it at least 2 cells 30, stopping on the finish 50. Hitting an obstacle or touching the moving robot costs 10.',
      ],
      [
        'Daj 8 minut na plan na papierze. Trasa z rysunku skręca na A4 i E4, pcha klocek z E5, aż robot stanie na E7, i biegnie przez J7 do mety: razem 18 pól.',
        'Allow 8 minutes for a plan on paper. The route in the diagram turns on A4 and E4, pushes the block from E5 until the robot is on E7, and runs via J7 to the finish: 18 cells in all.',
      ],
      [
        'Przez 20 minut zespoły programują i testują zadanie po zadaniu. Matę udostępniaj na 2 minuty, według kolejki; po każdym zadaniu role się zmieniają.',
        'For 20 minutes teams program and test, one task at a time. Give out the mat in 2-minute turns; roles rotate after each task.',
      ],
      [
        'Każdy zespół ma 2 oceniane przejazdy po 90 sekund; liczy się lepszy. Po ogłoszeniu wyników zespoły mówią, która poprawka dała im najwięcej.',
        'Each team has 2 scored runs of 90 seconds, and the better one counts. After the results, teams say which fix gained them the most.',
      ],
    ],
    coaching: [
      [
        'Pewne 50 punktów jest warte więcej niż 100, które wyszło raz.',
        'A reliable 50 points is worth more than a 100 that worked once.',
      ],
      ['Przed każdą zmianą zapiszcie wersję, która działa.', 'Save the working version before every change.'],
      ['Pytaj o plan tę osobę, która mówi najmniej.', 'Ask the quietest team member to explain the plan.'],
    ],
    easier: [
      [
        'Zdejmij przeszkody i oceniaj każde zadanie w osobnym przejeździe.',
        'Remove the obstacles and score each task in a separate run.',
      ],
    ],
    harder: [
      [
        'Robot ma znaleźć klocek czujnikiem, bo przed startem przesuwasz go o jedno pole.',
        'The robot must find the block by sensor, because you move it one cell before the start.',
      ],
      [
        'Dodaj 20 punktów za dopchnięcie klocka aż do mety.',
        'Add 20 points for pushing the block all the way to the finish.',
      ],
    ],
    mistakes: [
      ['Pisanie całego programu przed pierwszym testem.', 'Writing the whole program before the first test.'],
      [
        'Ustawianie robota na starcie za każdym razem trochę inaczej.',
        'Lining the robot up slightly differently at every start.',
      ],
    ],
    equipment: [robot, largeMat, computer],
    diagram: [
      cellRobot('A1', 'down'),
      cellItem('ball', 'E5'),
      cellBoxes('C5', 'G6'),
      cellItem('target', 'J10'),
      cellArrowChain('move', 'A1', 'A4', 'E4', 'E5'),
      cellArrowChain('move', 'E5', 'E7', 'J7', 'J10'),
    ],
  }),

  drill('game', 'programowanie-kartami', {
    numbers: { age: [8, 14], minutes: [15, 25], players: [2, 8], levels: 'bi', intensity: 1 },
    tags: 'gra-planszowa programowanie logika',
    familySafe: true,
    title: ['Pojedynek na karty – wyścig do flagi', 'A card duel – race to the flag'],
    summary: [
      'Dwoje graczy układa programy w tajemnicy, odkrywa je jednocześnie i patrzy, czyj robot naprawdę jedzie tam, gdzie miał.',
      'Two players build programs in secret, reveal them together and see whose robot really goes where it was meant to.',
    ],
    setup: [
      'Na macie 8 × 8 pól niebieski robot stoi na A1, przodem do A2, pomarańczowy na A8, przodem do B8, a flaga na H8. Potasuj 30 kart: po 6 „naprzód 1”, „naprzód 2”, „naprzód 3”, „w lewo” i „w prawo”.',
      'On an 8 × 8 mat the blue robot is on A1, facing A2, the orange one on A8, facing B8, and the flag on H8. Shuffle 30 cards: 6 each of “forward 1”, “forward 2”, “forward 3”, “left” and “right”.',
    ],
    steps: [
      [
        'Rozdaj po 5 kart. Gracze mają 45 sekund, by położyć 3 z nich w rzędzie, zakryte. Przy większej grupie każdym robotem kieruje zespół.',
        'Deal 5 cards each. Players have 45 seconds to lay 3 of them face down in a row. In a larger group a team runs each robot.',
      ],
      [
        'Na „start” odkrywają programy i wykonują je karta po karcie, niebieski pierwszy. Na rysunku niebieski zagrał „naprzód 3, w lewo, naprzód 3” (D4), a pomarańczowy trzy karty „naprzód”: 2, 1 i 1 (E8).',
        'On “go” they reveal the programs and run them card by card, blue first. In the diagram blue has played “forward 3, left, forward 3” (D4) and orange three “forward” cards: 2, 1 and 1 (E8).',
      ],
      [
        'Przed brzegiem maty lub rywalem robot staje i traci resztę ruchu z tej karty. Po rundzie gracze dobierają do 5 kart, a gdy talia się skończy, tasują zużyte. Kto skończy rundę na fladze, zapisuje liczbę rund i schodzi z maty.',
        'At the mat’s edge or the other robot, a robot stops and loses the rest of that card. After each round players draw up to 5, shuffling the used cards when the pack runs out. Whoever ends a round on the flag notes the number of rounds and leaves the mat.',
      ],
      [
        'Pomarańczowy ma bliżej, więc gdy dojadą oba roboty, zarządź rewanż z zamianą miejsc. Wygrywa ten, kto w obu wyścigach zużył łącznie mniej rund.',
        'Orange starts closer, so once both robots are home play again with the places swapped. The winner is whoever needs fewer rounds over the two races.',
      ],
    ],
    coaching: [
      [
        'Program sprawdzamy w głowie, bez dotykania robota.',
        'Test the program in your head, without touching the robot.',
      ],
      [
        'Odkrytej karty nie wolno zmienić; pomyłkę naprawia następna runda.',
        'A revealed card cannot be changed; the next round repairs the slip.',
      ],
    ],
    easier: [
      [
        'Grajcie odkrytymi kartami, wybieranymi z całej talii, po 2 na rundę.',
        'Play with open cards, chosen from the whole pack, 2 per round.',
      ],
    ],
    harder: [
      [
        'Układajcie po 5 kart z 7, a przed wyścigiem każdy zamyka rywalowi jedno pole, byle nie flagę ani pole obok niej.',
        'Lay 5 cards out of 7, and before the race let each player block one cell, though not the flag or a cell next to it.',
      ],
    ],
    mistakes: [
      [
        'Planowanie ruchu po skręcie tak, jakby robot nadal patrzył w starą stronę.',
        'Planning the move after a turn as if the robot still faced the old way.',
      ],
    ],
    equipment: [mat, robotOrPawn, commandCards],
    diagram: [
      cellSpan('A1', 'H8'),
      cellRobot('A1', 'down', 'blue'),
      cellRobot('A8', 'right', 'orange'),
      cellItem('target', 'H8'),
      cellArrowChain('move', 'A1', 'A4', 'D4'),
      cellArrow('move', 'A8', 'E8'),
    ],
  }),

  drill('game', 'wyscig-debuggerow', {
    numbers: { age: [9, 16], minutes: [25, 40], players: [6, 24], levels: 'bia', intensity: 2 },
    tags: 'debugowanie wyscig zespol',
    title: ['Wyścig debuggerów', 'The debugging race'],
    summary: [
      'Zespoły krążą między wydrukowanymi programami, w każdym szukają jednego błędu i zapisują poprawkę, zanim skończy się czas.',
      'Teams move between printed programs, hunting for one bug in each and writing down the fix before time runs out.',
    ],
    setup: [
      'Na 6 stolikach w dwóch rzędach połóż po jednym programie z opisem, co ma robić, i z jednym błędem. Zespół A zaczyna przy pierwszym stoliku, B przy drugim, następne dalej; każdy liczy 3–4 osoby.',
      'On 6 tables in two rows put one program each, with a note of what it should do and one bug. Team A starts at the first table, B at the second and so on, with 3–4 in each team.',
    ],
    steps: [
      [
        'Pokaż przykład: „Kwadrat: powtórz 3 razy: naprzód, w prawo 90°” (ma być 4 razy). Na stolikach ukryj zły skręt, zły kąt, złą kolejność, brak kroku, odwrócony warunek i blok poza pętlą.',
        'Show an example: “Square: repeat 3 times: forward, right 90°” (it should be 4). At the tables hide a wrong turn, a wrong angle, a wrong order, a missing step, a reversed condition and a block outside its loop.',
      ],
      [
        'Przy stoliku zespół ma 3 minuty. Jedna osoba czyta program wiersz po wierszu, druga prowadzi pionek, trzecia zapisuje na kartce zespołu błędny wiersz i poprawkę.',
        'A team has 3 minutes at each table. One reads the program line by line, one moves the pawn and one notes the faulty line and the fix on the team’s sheet.',
      ],
      [
        'Na sygnał wszyscy przechodzą szybkim krokiem do następnego stolika, zgodnie z ruchem wskazówek zegara, i zmieniają role. Na wydrukach niczego nie piszemy.',
        'On the signal everyone walks briskly to the next table, clockwise, and changes roles. Nobody writes on the printouts.',
      ],
      [
        'Po 6 rundach sprawdźcie odpowiedzi: punkt za wskazanie błędu i 2 za działającą poprawkę, najwyżej 18. Zwycięzcy pokazują, jak wytropili najtrudniejszy błąd.',
        'After 6 rounds check the answers: 1 point for finding the bug and 2 for a fix that works, 18 at most. The winners show how they tracked down the hardest bug.',
      ],
    ],
    coaching: [
      [
        'Wykonujcie to, co jest napisane, a nie to, co autor miał na myśli.',
        'Run what is written, not what the author meant.',
      ],
      [
        'Po poprawce trzeba przejść cały program od początku.',
        'After a fix, run the whole program again from the top.',
      ],
    ],
    easier: [
      [
        'Daj programy do 6 wierszy, bez warunków, i rysunek oczekiwanej trasy.',
        'Use programs of up to 6 lines, with no conditions, and a picture of the intended route.',
      ],
    ],
    harder: [
      [
        'W jednym programie ukryj dwa błędy, a w innym żadnego, i nie mów, w których.',
        'Hide two bugs in one program and none in another, without saying which.',
      ],
    ],
    mistakes: [
      [
        'Pisanie programu od nowa zamiast szukania wadliwego wiersza.',
        'Rewriting the program instead of finding the faulty line.',
      ],
    ],
    equipment: [
      ['wydruki programów z błędami (6)', 'printed programs with bugs (6)'],
      ['pionek, kartka i pisak dla zespołu', 'a pawn, paper and a pen for each team'],
      gear.stopwatch,
    ],
    surface: 'room',
    diagram: [
      cellBoxes('B2', 'E2', 'H2', 'B8', 'E8', 'H8'),
      playerAt(15, 30, 'A', 'A'),
      playerAt(45, 30, 'B', 'B'),
      pointArrow('run', [20, 15], [45, 15]),
      pointArrow('run', [75, 15], [75, 85], [20, 85]),
    ],
  }),

  drill('game', 'sumo-robotow', {
    numbers: { age: [10, 17], minutes: [30, 50], players: [4, 20], levels: 'ia', intensity: 2 },
    tags: 'sumo czujnik turniej',
    title: ['Sumo robotów', 'Robot sumo'],
    summary: [
      'Roboty same szukają rywala i wypychają go z ringu, a zespoły między walkami poprawiają konstrukcję i program.',
      'Robots find their opponent and push it out of the ring by themselves, while teams improve build and program between bouts.',
    ],
    setup: [
      'Połóż na podłodze czarny ring o średnicy 90 cm z białym brzegiem. Każdy 2–4-osobowy zespół ma robota do 20 × 20 cm i 1 kg, z czujnikiem odległości z przodu i czujnikiem światła skierowanym w dół.',
      'Lay a black ring 90 cm across, with a white rim, on the floor. Each team of 2–4 has a robot of up to 20 × 20 cm and 1 kg, with a distance sensor in front and a light sensor facing down.',
    ],
    steps: [
      [
        'Daj 15 minut na program z trzema regułami: „Widzisz biały brzeg – cofnij się i obróć. Widzisz rywala bliżej niż 50 cm – jedź naprzód. W przeciwnym razie obracaj się w miejscu”.',
        'Allow 15 minutes for a three-rule program: “If you see the white rim, reverse and turn. If the opponent is within 50 cm, drive forward. Otherwise spin on the spot.”',
      ],
      [
        'Dopuść do walk roboty, które po uruchomieniu czekają 5 sekund, a potem przez 20 sekund same nie wyjadą z ringu.',
        'Admit robots that wait 5 seconds after being started and then stay in the ring alone for 20 seconds.',
      ],
      [
        'Ustaw dwa roboty przodem do siebie, przy przeciwnych brzegach. Operatorzy uruchamiają je i odchodzą. Przegrywa ten, który pierwszy dotknie podłogi poza ringiem; po 60 sekundach jest remis.',
        'Set two robots facing each other at opposite edges. Their operators start them and step back. The first to touch the floor outside the ring loses; after 60 seconds it is a draw.',
      ],
      [
        'Grajcie każdy z każdym: 2 punkty za wygraną, 1 za remis. W połowie turnieju daj 5 minut na jedną poprawkę, a na koniec zapytaj, co zmieniła.',
        'Play all against all: 2 points for a win and 1 for a draw. Halfway through allow 5 minutes for one improvement, and at the end ask what it changed.',
      ],
    ],
    coaching: [
      [
        'Robot zawsze najpierw sprawdza brzeg, także w czasie ataku.',
        'The robot always checks for the rim first, even during an attack.',
      ],
      [
        'Przyczepność kół i niski środek ciężkości dają więcej niż prędkość.',
        'Grip and a low centre of gravity do more than speed.',
      ],
    ],
    easier: [
      [
        'Zamiast rywala postaw w ringu puste pudełko do wypchnięcia.',
        'Put an empty box in the ring to push out in place of an opponent.',
      ],
    ],
    harder: [
      [
        'Roboty startują tyłem do siebie i muszą się najpierw odnaleźć.',
        'The robots start back to back and must find each other first.',
      ],
      [
        'Dodajcie unik: po 3 sekundach bezskutecznego pchania robot cofa się i atakuje z boku.',
        'Add a dodge: after 3 seconds of pushing in vain, the robot backs off and attacks from the side.',
      ],
    ],
    mistakes: [
      [
        'Długi blok „jedź przez 3 sekundy”, w czasie którego robot nie patrzy na brzeg.',
        'A long “drive for 3 seconds” block during which the robot ignores the rim.',
      ],
    ],
    safety: [
      [
        'Ring leży na podłodze, nigdy przy krawędzi stołu. Widzowie stoją co najmniej 1 m od niego; po roboty sięgamy dopiero na znak sędziego.',
        'The ring lies on the floor, never near a table’s edge. Spectators stay at least 1 m away, and nobody reaches for a robot until the referee says so.',
      ],
      [
        'Walczą tylko roboty na baterie o niskim napięciu, bez ostrych, wirujących ani wystrzeliwanych części. Obejrzyj każdego przed turniejem.',
        'Only low-voltage, battery-powered robots take part, with no sharp parts, spinning weapons or projectiles. Inspect each one before the tournament.',
      ],
    ],
    equipment: [
      ['robot z czujnikami odległości i światła', 'robot with distance and light sensors'],
      ['ring do sumo (90 cm)', 'sumo ring (90 cm)'],
      computer,
    ],
    diagram: [
      circleZone(50, 50, 30),
      cellRobot('C5', 'right'),
      cellRobot('H5', 'left', 'orange'),
      cellArrow('move', 'C5', 'E5'),
      cellArrow('move', 'H5', 'F5'),
    ],
  }),

  drill('game', 'zbieracz-skarbow', {
    numbers: { age: [7, 12], minutes: [20, 30], players: [2, 16], levels: 'bi', intensity: 1 },
    tags: 'optymalizacja gra planowanie',
    familySafe: true,
    title: ['Zbieracz skarbów', 'The treasure collector'],
    summary: [
      'Poleceń nie starczy na wszystkie skarby, więc pary muszą wybrać te, po które naprawdę opłaca się jechać.',
      'There are not enough commands for every treasure, so pairs must choose the ones that are really worth the trip.',
    ],
    setup: [
      'Na macie 8 × 8 pól postaw robota na A1, przodem do A2. Rozłóż skarby, czyli karteczki z wartościami: A3 – 2, C6 – 3, E2 – 1, F7 – 5, G4 – 4, H1 – 2. Każda para ma karty „naprzód”, „w lewo” i „w prawo”.',
      'On an 8 × 8 mat put the robot on A1, facing A2. Lay out the treasures, slips of paper with values: A3 – 2, C6 – 3, E2 – 1, F7 – 5, G4 – 4, H1 – 2. Each pair has “forward”, “left” and “right” cards.',
    ],
    steps: [
      [
        'Podaj zasady: program ma najwyżej 22 karty, a każdy krok i każdy obrót to jedna karta. Robot zbiera skarb, gdy wjedzie na jego pole.',
        'Give the rules: a program has 22 cards at most, and each step and each turn is one card. The robot collects a treasure by entering its cell.',
      ],
      [
        'Pokaż trasę z rysunku, przez A7, G7 i G1 do H1: 19 kroków i 3 obroty. Policzcie łup (2 + 5 + 4 + 2 = 13) i zapytaj: „Kto zbierze więcej?”.',
        'Show the route in the diagram, via A7, G7 and G1 to H1: 19 steps and 3 turns. Add up the haul (2 + 5 + 4 + 2 = 13) and ask: “Who can collect more?”',
      ],
      [
        'Daj 8 minut na planowanie. Pary próbują palcem co najmniej dwóch tras i układają z kart tę lepszą.',
        'Allow 8 minutes for planning. Pairs trace at least two routes with a finger and lay out the better one in cards.',
      ],
      [
        'Pary po kolei uruchamiają programy, a sąsiedzi liczą karty i punkty. Wyjazd poza matę kończy przejazd. Po każdej parze skarby wracają na miejsca.',
        'Pairs run their programs in turn while neighbours count the cards and points. Leaving the mat ends the run. The treasures go back after each pair.',
      ],
      [
        'Porównajcie trasy; przy remisie wygrywa krótszy program. Najwięcej da się zebrać 14 punktów: A3, C6, F7 i G4, ze skrętami na A6, F6, F7 i G7 (19 kart).',
        'Compare the routes; the shorter program wins a tie. The best possible haul is 14 points: A3, C6, F7 and G4, turning on A6, F6, F7 and G7 (19 cards).',
      ],
    ],
    coaching: [
      ['Pytaj: „Ile kart kosztuje cię ten skarb?”.', 'Ask: “How many cards does that treasure cost you?”'],
      ['Rezygnacja z taniego skarbu to też dobra decyzja.', 'Giving up a cheap treasure is a good decision too.'],
      [
        'Nie zdradzaj najlepszego wyniku, dopóki pary szukają.',
        'Keep the best score to yourself while pairs are still searching.',
      ],
    ],
    easier: [
      [
        'Zostaw skarby na A3, C6 i F7 i poproś o zebranie wszystkich, bez limitu kart.',
        'Leave the treasures on A3, C6 and F7 and ask for all three, with no card limit.',
      ],
    ],
    harder: [
      ['Zwiększ limit do 24 kart i poproś o 16 punktów.', 'Raise the limit to 24 cards and ask for 16 points.'],
      [
        'Daj 30 kart, ale punkty uznawaj tylko wtedy, gdy robot wróci na A1.',
        'Allow 30 cards, but count the points only if the robot gets back to A1.',
      ],
    ],
    mistakes: [
      ['Pomijanie obrotów przy liczeniu kart.', 'Leaving out the turns when counting cards.'],
      [
        'Jazda zawsze do najbliższego skarbu, bez patrzenia na jego wartość.',
        'Always heading for the nearest treasure, whatever it is worth.',
      ],
    ],
    equipment: [mat, robotOrPawn, commandCards],
    diagram: [
      cellSpan('A1', 'H8'),
      cellRobot('A1', 'down'),
      treasures.map(([cell]) => cellItem('ball', cell)),
      treasures.map(([cell, value]) => cellBadge(cell, value)),
      cellArrowChain('move', 'A1', 'A7', 'G7', 'G1', 'H1'),
    ],
  }),

  drill('reflection', 'pokaz-i-wyjasnij', {
    numbers: { age: [8, 17], minutes: [20, 40], players: [3, 24], levels: 'bia', intensity: 1 },
    tags: 'prezentacja komunikacja refleksja',
    familySafe: true,
    title: ['Pokaż i wyjaśnij', 'Show and explain'],
    summary: [
      'Każdy zespół uruchamia swojego robota przed grupą, tłumaczy jego algorytm prostymi słowami i odpowiada na pytania.',
      'Each team runs its robot in front of the group, explains its algorithm in plain words and takes questions.',
    ],
    setup: [
      'Zostaw na środku sali wolne miejsce 2 m × 2 m, a widownię posadź w półkolu. Każdy zespół ma swojego robota i kartkę; na jeden pokaz z pytaniami licz 4 minuty.',
      'Clear a 2 m × 2 m space in the middle of the room and seat the audience in a semicircle. Each team has its robot and a sheet of paper; allow 4 minutes per demonstration, questions included.',
    ],
    steps: [
      [
        'Daj 6 minut na narysowanie algorytmu w najwyżej 5 krokach i na podział ról: kto mówi o zadaniu, kto o programie, a kto o największym kłopocie.',
        'Allow 6 minutes to draw the algorithm in 5 steps at most and to decide who talks about the task, who about the program and who about the biggest snag.',
      ],
      [
        'Zespół zapowiada, co zrobi robot, i dopiero wtedy go uruchamia. W czasie jazdy jedna osoba wskazuje na rysunku wykonywany krok.',
        'The team says what the robot will do and only then starts it. While it runs, one person points to the current step in the drawing.',
      ],
      [
        'Widownia zadaje 3 pytania, w tym jedno zaczynające się od „Co się stanie, jeśli…?”. Zespół najpierw odpowiada, a potem, jeśli się da, sprawdza to robotem.',
        'The audience asks 3 questions, one of them beginning “What happens if…?” The team answers first and then, if possible, tests it on the robot.',
      ],
      [
        'Zakończ każdy pokaz brawami, jedną konkretną pochwałą i jedną radą od widzów. Zespół zapisuje pomysł, który wypróbuje następnym razem.',
        'End each demonstration with applause, one specific compliment and one tip from the audience. The team notes an idea to try next time.',
      ],
    ],
    coaching: [
      [
        'Gdy robot zawiedzie, zapytaj, co miał zrobić i gdzie szukać błędu.',
        'If the robot fails, ask what it should have done and where to look for the bug.',
      ],
      ['Każdy z zespołu mówi przynajmniej jedno zdanie.', 'Everyone on the team says at least one sentence.'],
    ],
    easier: [
      [
        'Zespół pokazuje robota tylko tobie i kończy zdanie: „Nasz robot umie…”.',
        'The team shows the robot only to you and completes the sentence: “Our robot can…”',
      ],
    ],
    harder: [
      [
        'Widzowie odgadują algorytm z samej jazdy, zanim zespół odsłoni rysunek.',
        'The audience works out the algorithm from the run alone before the team reveals its drawing.',
      ],
    ],
    mistakes: [
      [
        'Odczytywanie bloków po kolei zamiast wyjaśnienia pomysłu.',
        'Reading out the blocks one by one instead of explaining the idea.',
      ],
    ],
    equipment: [robot, paperAndPens],
    surface: 'stations',
    diagram: [
      cellItem('robot', 'E5'),
      playerAt(20, 75, 'neutral', '?'),
      playerAt(50, 85, 'neutral', '?'),
      playerAt(80, 75, 'neutral', '?'),
    ],
  }),

  drill('reflection', 'dziennik-inzyniera', {
    numbers: { age: [8, 17], minutes: [8, 15], players: [1, 24], levels: 'bia', intensity: 1 },
    tags: 'dokumentacja dziennik refleksja',
    familySafe: true,
    title: ['Dziennik inżyniera', 'The engineer’s log'],
    summary: [
      'Krótki wpis w pięciu kolumnach utrwala, co dziś wypróbowano i co z tego wyszło, więc następne zajęcia nie zaczynają się od zera.',
      'A short five-column entry records what was tried today and what came of it, so that the next session does not start from scratch.',
    ],
    setup: [
      'Każdy ma zeszyt z tabelą o 5 kolumnach: data, cel, próba, wynik, następny krok. Roboty stoją jeszcze na stołach, wyłączone, żeby można je było naszkicować.',
      'Everyone has a notebook with a 5-column table: date, goal, trial, result, next step. The robots are still on the tables, switched off, so that they can be sketched.',
    ],
    steps: [
      [
        'Przeczytaj wzór: „Cel: skręt o 90°. Próba: silnik przez 0,5 sekundy. Wynik: około 75°. Następny krok: 0,6 sekundy”.',
        'Read out a model entry: “Goal: a 90° turn. Trial: motor on for 0.5 seconds. Result: about 75°. Next step: 0.6 seconds.”',
      ],
      [
        'Daj 4 minuty ciszy na własny wpis. Ma się w nim znaleźć przynajmniej jedna liczba i jedna próba, która się nie udała.',
        'Allow 4 quiet minutes for their own entry. It must contain at least one number and one trial that failed.',
      ],
      [
        'Poproś o mały szkic zmienionej części robota i o nazwę pliku z ostatnim działającym programem.',
        'Ask for a small sketch of the part of the robot that changed, and for the file name of the last working program.',
      ],
      [
        'Sąsiad, a przy jednym uczestniku ty, czyta wpis i mówi, od czego zacząłby następnym razem. Jeśli nie wie, autor uzupełnia ostatnią kolumnę.',
        'A neighbour, or you if there is only one participant, reads the entry and says where they would start next time. If they cannot tell, the author adds to the last column.',
      ],
    ],
    coaching: [
      [
        'Nieudana próba to też wynik: nie trzeba będzie jej powtarzać.',
        'A failed trial is a result too: nobody will have to repeat it.',
      ],
      ['Następne zajęcia zacznij od czytania ostatniej kolumny.', 'Open the next session by reading the last column.'],
    ],
    easier: [
      [
        'Młodsi rysują próbę, oznaczają wynik buźką i dyktują ci następny krok.',
        'Younger ones draw the trial, mark the result with a face and dictate the next step to you.',
      ],
    ],
    harder: [
      [
        'Przed każdą próbą uczestnik zapisuje przewidywany wynik, a po niej wyjaśnia różnicę.',
        'Before each trial the participant writes down the expected result, and afterwards explains the difference.',
      ],
    ],
    mistakes: [
      [
        'Wpis „nie działało”, bez ustawień i bez opisu, co zrobił robot.',
        'An entry saying “didn’t work”, with no settings and no account of what the robot did.',
      ],
    ],
    equipment: [['zeszyt projektu', 'project notebook'], gear.pencils],
    diagram: null,
  }),

  drill('reflection', 'tabela-testow', {
    numbers: { age: [10, 17], minutes: [20, 30], players: [2, 20], levels: 'ia', intensity: 1 },
    tags: 'testy dane optymalizacja',
    familySafe: true,
    title: ['Tabela testów – decydują dane', 'The test table – let the data decide'],
    summary: [
      'Pary powtarzają przejazd przy trzech ustawieniach, zapisują wyniki i wybierają najlepsze na podstawie liczb, a nie wrażenia.',
      'Pairs repeat a run at three settings, record the results and pick the best one from the numbers rather than from an impression.',
    ],
    setup: [
      'Wyznacz na podłodze start i odległą o 1 m linię, na której robot ma stanąć. Każda para ma robota z programem jazdy na 1 m i tabelę: 3 wiersze na moc silników, 3 kolumny na próby.',
      'Mark a start on the floor and, 1 m away, a line where the robot should stop. Each pair has a robot programmed to drive 1 m and a table: 3 rows for motor power, 3 columns for trials.',
    ],
    steps: [
      [
        'Ustalcie przed testem, co znaczy „najlepiej”, np. „najszybciej, ale zawsze najwyżej 3 cm od linii”. Pary typują zwycięzcę: 30%, 60% czy 90% mocy.',
        'Before testing, agree what “best” means, such as “fastest, but always within 3 cm of the line”. Pairs predict the winner: 30%, 60% or 90% power.',
      ],
      [
        'Daj 12 minut na 9 przejazdów, po 3 na każdą moc. Po każdym para mierzy odległość robota od linii i od razu wpisuje ją do tabeli.',
        'Allow 12 minutes for 9 runs, 3 at each power. After each one the pair measures how far the robot is from the line and enters it at once.',
      ],
      [
        'Poleć obliczyć średnią i zakreślić najgorszy wynik w każdym wierszu. Pokaż, po co oba: błędy 2, 2, 2 cm oraz 0, 0, 6 cm dają tę samą średnią (2 cm).',
        'Have them find the mean and circle the worst result in each row. Show why both matter: errors of 2, 2, 2 cm and of 0, 0, 6 cm have the same mean (2 cm).',
      ],
      [
        'Każda para kończy zdanie: „Wybieramy moc…, ponieważ…”, podając liczby z tabeli, i potwierdza wybór jeszcze jednym przejazdem.',
        'Each pair completes “We choose … power because…”, quoting figures from the table, and confirms the choice with one more run.',
      ],
    ],
    coaching: [
      [
        'Zmieniamy tylko moc; start, podłoże i robot zostają te same.',
        'Change only the power; the start, the floor and the robot stay the same.',
      ],
      [
        'Zapisujemy każdy przejazd, także ten, który psuje średnią.',
        'Record every run, including the one that spoils the mean.',
      ],
    ],
    easier: [
      [
        'Porównajcie dwie moce i zaznaczajcie tylko, czy robot stanął na linii.',
        'Compare two powers and note only whether the robot stopped on the line.',
      ],
    ],
    harder: [
      [
        'Zróbcie po 5 prób i narysujcie wykres błędu w zależności od mocy.',
        'Do 5 trials each and plot the error against the power.',
      ],
      [
        'Powtórzcie test na innym podłożu i sprawdźcie, czy wybór się utrzyma.',
        'Repeat the test on another surface and see whether the choice holds.',
      ],
    ],
    mistakes: [['Wybór ustawienia po jednym udanym przejeździe.', 'Choosing a setting after one good run.']],
    equipment: [robot, ['miarka i tabela wyników', 'tape measure and results table']],
    diagram: null,
  }),

  drill('reflection', 'etyka-i-bezpieczenstwo', {
    numbers: { age: [10, 17], minutes: [20, 30], players: [4, 30], levels: 'bia', intensity: 1 },
    tags: 'etyka prywatnosc bezpieczenstwo',
    familySafe: true,
    title: ['Roboty, SI i my – co wolno?', 'Robots, AI and us – what is acceptable?'],
    summary: [
      'Na trzech życiowych przykładach grupa rozmawia o prywatności i odpowiedzialności, a potem spisuje własne zasady korzystania z robotów i SI.',
      'Three everyday cases start a discussion of privacy and responsibility, and the group then writes its own rules for using robots and AI.',
    ],
    setup: [
      'Przygotuj 3 karty: dron filmuje ogród sąsiadów; robot dostawczy potrąca pieszego; uczeń oddaje jako własną pracę napisaną przez SI. Podziel grupę na zespoły po 2–5 osób.',
      'Prepare 3 cards: a drone films the neighbours’ garden; a delivery robot knocks into a pedestrian; a pupil hands in work written by AI as their own. Form teams of 2–5.',
    ],
    steps: [
      [
        'Przeczytaj zdanie: „Robot z kamerą powinien pilnować szkolnego korytarza”. Kto się zgadza, staje po lewej stronie sali, kto nie – po prawej. Wysłuchaj po 2 argumenty.',
        'Read out: “A robot with a camera should patrol the school corridor.” Those who agree stand on the left of the room, the others on the right. Hear 2 arguments from each side.',
      ],
      [
        'Daj każdemu zespołowi kartę i 6 minut na trzy pytania: „Komu to może zaszkodzić? Kto za to odpowiada? Jak temu zapobiec?”.',
        'Give each team a card and 6 minutes for three questions: “Who could be harmed? Who is responsible? How could it be prevented?”',
      ],
      [
        'Zespoły przedstawiają wnioski w minutę. Dopytuj, jakie dane zbiera urządzenie, kto je zobaczy i czy ktoś się na to zgodził.',
        'Teams present their conclusions in a minute. Follow up on what data the device collects, who will see it and whether anyone agreed to that.',
      ],
      [
        'Spiszcie 5 zasad pracowni, np. „Nie nagrywamy bez zgody”, „Nie podajemy SI danych osobowych”, „Każdego robota umiemy zatrzymać”. Powtórzcie głosowanie z początku.',
        'Write 5 workshop rules, such as “No recording without consent”, “No personal data for AI”, “We know how to stop every robot”. Repeat the opening vote.',
      ],
    ],
    coaching: [
      [
        'Spieramy się z argumentem, nie z osobą; wolno zmienić zdanie.',
        'Argue with the point, not the person; changing your mind is allowed.',
      ],
      [
        'Przykłady z życia podajemy bez imion. Niepokojącą historię omów z dzieckiem na osobności.',
        'Real-life examples come without names. Follow up a worrying story with the child in private.',
      ],
    ],
    easier: [
      [
        'Omówcie wspólnie tylko przykład z dronem i ułóżcie 3 zasady.',
        'Discuss only the drone case, all together, and write 3 rules.',
      ],
    ],
    harder: [
      [
        'Urządź debatę o wypadku robota z rolami producenta, programisty, właściciela i pieszego.',
        'Hold a debate on the robot accident, with roles for the maker, programmer, owner and pedestrian.',
      ],
    ],
    mistakes: [
      [
        'Zrzucanie winy na robota, jakby nikt go nie zaprojektował ani nie włączył.',
        'Blaming the robot as though nobody had designed it or switched it on.',
      ],
    ],
    equipment: [['karty z sytuacjami (3)', 'case cards (3)'], paperAndPens],
    diagram: null,
  }),
];
