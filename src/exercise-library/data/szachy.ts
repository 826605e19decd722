/*
 * Builds the chess exercise list: bilingual lesson texts, Polish first and English second, each
 * with its settings and, for nearly every lesson, a diagram. Every entry goes through one
 * authoring function bound to the sport, and the default export is the array of its results, built
 * once when the module loads. Diagrams combine a piece placement string with arrows and labels
 * addressed by square name, while floor and table layouts use plain coordinates. Nothing here
 * compares a lesson's wording with its picture, so the two must be edited together.
 */
import {
  type ArrowStyle,
  chessSquare,
  exerciseAuthoring,
  fenElement,
  gear,
  numberAt,
  numbersAt,
  onePerPair,
  playerAt,
  playersAt,
  pointArrow,
  rectZone,
  rowPoints,
  type Square,
  squareArrow,
  type Text,
  textAt,
} from '../notation';

/**
 * Binds the sport's two words once, so the entries below pass only a lesson phase, a slug and the
 * content object. It has to be initialised before the exported array, because that array calls it
 * while the module is still loading.
 */
const drill = exerciseAuthoring('szachy', 'chess');

/**
 * Shared wording for the equipment lists, so lessons that need the same kit name it identically in
 * both languages. The order is Polish, then English, as in every text pair here. The Text
 * annotation matters: without it the literal would be inferred as string[], which loses the fixed
 * pair. Changing this line alters every lesson that lists it, but not those that spell out their
 * own combined kit, such as the dice game with its boards, pieces and dice in one item.
 */
const chessSets: Text = ['szachownice i bierki', 'boards and pieces'];
/**
 * Used by the lessons where children mark squares or pay with counters. The quantity is left to
 * the setup text, for example 6 per pair for the board addresses and 15 for the shop, so a change
 * of amount belongs there and not here.
 */
const counters: Text = ['żetony', 'counters'];
/**
 * Listed next to the ordinary sets where the whole group looks at one position, as in the memory
 * warm-up, whose covered board is this item. It adds to the pairs' own boards and does not replace
 * them.
 */
const demoBoard: Text = ['szachownica demonstracyjna', 'demonstration board'];

/**
 * Only the piece placement part of FEN: ranks run from 8 down to 1, files from a to h, capitals
 * are White, small letters Black, and a digit counts empty squares. Each rank must add up to
 * eight. For example, in '8/8/8/8/3R4/8/8/8' the fifth group is rank 4, and three empty squares
 * before R put a white rook on d4. Side to move and castling rights are not in the string, so a
 * lesson that depends on them has to say so in its text. The letters stay English even where the
 * Polish text writes W for a rook.
 */
const chessStartPosition = 'rnbqkbnr/pppppppp/8/8/8/8/PPPPPPPP/RNBQKBNR';

/** After 1.e4 e5 2.Nf3 Nc6 3.Bc4 Bc5 4.Nc3 Nf6. */
const developedPosition = 'r1bqk2r/pppp1ppp/2n2n2/2b1p3/2B1P3/2N2N2/PPPP1PPP/R1BQK2R';

/**
 * Horizontal positions of the six children per team in the living chess diagram, 7 units apart.
 * They must stay inside that diagram's board zone, which starts at 26 and is 46 wide, so it ends
 * at 72: the first child stands 5 units from the left edge and the last 6 from the right. Both
 * teams use the same columns, at heights 18 and 72, so they face each other. The count matches the
 * six a side suggested in the setup text; changing one means changing the other, along with the
 * roles handed out for a six.
 */
const floorBoardColumns = [31, 38, 45, 52, 59, 66];

/**
 * Places a label on a square by its name, by spreading the coordinate pair from chessSquare into
 * the first two arguments of textAt. The label is free text and need not be the square's name: the
 * corner labels repeat it, but the memory lesson writes '10 s' on b3 as a viewing time. That label
 * sits on an empty square of its position; on an occupied one it would share the spot with a
 * piece.
 */
function squareText(square: Square, text: string) {
  return textAt(...chessSquare(square), text);
}

/** The reach of a piece. The arrows start beside it, since eight of them would hide it. */
function arrowsFrom(style: ArrowStyle, from: Square, ...targets: Square[]) {
  // The origin is looked up once and shared by all the arrows, which fan out from it; squareArrow,
  // by contrast, is given a chain of squares for a route such as a1, b3, c5, e6. Targets are drawn
  // as given, with no check that the piece can move there, so the caller must choose them
  // correctly. For a sliding piece it is enough to name the last square in each direction: a rook
  // on d4 gets d8, a4, h4 and d1, while a knight on e4 needs all eight landing squares.
  const [x, y] = chessSquare(from);
  // Squares become coordinate pairs first, then each pair becomes one arrow, in the order the
  // targets were given. Passing chessSquare straight to map also hands it the index and the array,
  // so it must keep working from its first argument alone; an optional second parameter added to
  // it would silently receive the index. With no targets the result is an empty array. The result
  // is an array placed as one item inside a diagram's list, so diagrams have to accept nested
  // lists, as the tournament layout also requires.
  return targets.map(chessSquare).map(([toX, toY]) => {
    // The fraction of the way to the target that equals 5 drawing units, so the gap beside the
    // piece is about the same for near and far targets; a fixed fraction would leave a wide gap on
    // long arrows and almost none on short ones. For an offset of 30 across and 40 down the
    // distance is 50 and the share 0.1, which moves the start by 3 and 4. A target equal to the
    // origin gives a distance of zero, and Infinity times zero makes the start NaN, so a piece's
    // own square must not be among its targets. A target closer than 5 units would put the start
    // beyond it.
    const share = 5 / Math.hypot(toX - x, toY - y);
    // Only the start is moved and rounded; the tip stays exactly on the target's coordinates. Each
    // axis is rounded separately, so the gap is 5 units only approximately. From a whole-number
    // origin, a target 20 across and 20 down has a distance of about 28.28 and a share of about
    // 0.177; each axis moves by about 3.54 and rounds to 4, a gap of roughly 5.66. A target 30
    // straight down moves the start by exactly 5. The start comes before the end in the argument
    // order, and swapping them would turn the arrow round.
    return pointArrow(style, [Math.round(x + share * (toX - x)), Math.round(y + share * (toY - y))], [toX, toY]);
  });
}

/**
 * Entries are grouped by phase, from intro through warmup, practice, application and game to
 * reflection. When a position changes, update the placement string, its arrows, the later frames
 * and both languages, since piece letters differ: Wa6 and Ra6 are the same rook, R on the rank
 * written 'R7' in the ladder lesson. A frame may show the position after the move its arrow
 * describes, as the castling frames do, so an arrow can start from an empty square. The entries
 * laid out in a room set surface and leave out familySafe; those without a picture set diagram to
 * null explicitly.
 */
export default [
  drill('intro', 'szachownica-i-wspolrzedne', {
    numbers: { age: [5, 9], minutes: [15, 25], players: [2, 20], levels: 'b', intensity: 1 },
    tags: 'szachownica wspolrzedne poczatkujacy',
    familySafe: true,
    title: ['Szachownica i adresy pól', 'The board and the names of its squares'],
    summary: [
      'Dzieci uczą się nazywać pola literą i cyfrą, a potem samodzielnie ustawiają bierki do partii.',
      'Children learn to name squares by a letter and a number, then set up the pieces for a game by themselves.',
    ],
    setup: [
      'Każda para ma pustą szachownicę z opisanymi brzegami, bierki w pudełku i 6 żetonów. Rysunek pokazuje pozycję początkową oraz narożne pola a1 i h8.',
      'Each pair has an empty board with labelled edges, the pieces in their box and 6 counters. The diagram shows the starting position and the corner squares a1 and h8.',
    ],
    steps: [
      [
        'Poproś o ułożenie szachownicy tak, by każdy miał białe pole w prawym rogu, a rząd 1 leżał przy grającym białymi. Dzieci przejeżdżają palcem po linii a i po rzędzie 1.',
        'Have the board turned so that each player has a light square in the right-hand corner and rank 1 is on White’s side. The children run a finger along the a-file and the first rank.',
      ],
      [
        'Wyjaśnij, że każde pole ma adres: najpierw litera, potem cyfra. Pokaż a1 i h8, a pole e4 znajdźcie dwoma palcami, sunąc od „e” i od „4”, aż się spotkają.',
        'Explain that every square has an address: letter first, then number. Show a1 and h8, then find e4 with two fingers, sliding from “e” and from “4” until they meet.',
      ],
      [
        'Zabawcie się w listonosza: jedno dziecko mówi adres, drugie kładzie tam żeton. Po 6 listach zamiana ról.',
        'Play postman: one child says an address and the other delivers a counter to it. Swap roles after 6 letters.',
      ],
      [
        'Ustawiajcie bierki od rogów: wieże, skoczki, gońce, hetman na d1 i d8, król na e1 i e8. Pionki stają w rzędach 2 i 7.',
        'Set up the pieces from the corners inwards: rooks, knights, bishops, the queens on d1 and d8, the kings on e1 and e8. The pawns go on ranks 2 and 7.',
      ],
      [
        'Dzieci zamykają oczy, a ty zamieniasz im miejscami dwie figury. Para szuka pomyłki i podaje adresy obu pól. Zagrajcie 3 razy.',
        'While the children close their eyes, swap two of their pieces. The pair finds the mistake and names both squares. Play 3 times.',
      ],
    ],
    coaching: [
      ['Białe pole masz zawsze w prawym rogu.', 'You always have a light square in your right-hand corner.'],
      ['Najpierw ulica, czyli litera, potem numer domu.', 'Street first, which is the letter, then the house number.'],
      [
        'Hetman lubi swój kolor: biały stoi na białym polu, czarny na czarnym.',
        'The queen likes her own colour: White’s on a light square, Black’s on a dark one.',
      ],
    ],
    easier: [
      [
        'Dzieciom, które nie znają liter, pokazuj adres na kartce i ćwicz tylko linie a–d.',
        'For children who do not know their letters, show the address on paper and use only files a–d.',
      ],
    ],
    harder: [
      ['Para ustawia wszystkie bierki w 60 sekund.', 'The pair sets up all the pieces in 60 seconds.'],
      [
        'Dziecko podaje kolor wywołanego pola, nie patrząc na szachownicę.',
        'The child gives the colour of a named square without looking at the board.',
      ],
    ],
    mistakes: [
      ['Król i hetman zamienieni miejscami.', 'King and queen on each other’s squares.'],
      [
        'Szachownica obrócona bokiem, z czarnym polem w prawym rogu.',
        'The board turned sideways, with a dark square on the right.',
      ],
    ],
    equipment: [chessSets, demoBoard, counters],
    diagram: [fenElement(chessStartPosition), squareText('a1', 'a1'), squareText('h8', 'h8')],
  }),

  drill('intro', 'ruchy-figur-wedrowki', {
    numbers: { age: [5, 10], minutes: [20, 30], players: [2, 16], levels: 'b', intensity: 1 },
    tags: 'ruchy-figur poczatkujacy zabawa',
    familySafe: true,
    title: ['Wędrówki figur – kto jak chodzi', 'Piece journeys – how each one moves'],
    summary: [
      'Każda bierka wychodzi sama na pustą szachownicę, a dzieci odkrywają, dokąd sięga, i zbierają nią żetony.',
      'Each piece has the empty board to itself while children discover how far it reaches and collect counters with it.',
    ],
    setup: [
      'Para ma pustą szachownicę, bierki i garść żetonów. Zacznijcie od białej wieży na d4; cztery kolejne rysunki pokazują gońca, skoczka, hetmana i pionka.',
      'Each pair has an empty board, the pieces and a handful of counters. Start with a white rook on d4; four more pictures show the bishop, knight, queen and pawn.',
    ],
    steps: [
      [
        'Pokaż wieżę na d4: chodzi prosto, o dowolną liczbę wolnych pól. Dzieci kładą żetony wszędzie, dokąd dojdzie jednym ruchem (14 pól). Potem to samo z gońcem, który chodzi na ukos (13).',
        'Show the rook on d4: it moves straight, over any number of empty squares. The children put counters wherever it can go in one move (14 squares). Repeat with the bishop, which moves diagonally (13).',
      ],
      [
        'Postaw skoczka na e4 i licz z dziećmi: „raz, dwa i w bok”. Niech znajdą wszystkie 8 pól i sprawdzą, że skoczek przeskakuje bierki stojące po drodze.',
        'Put a knight on e4 and count with the children: “one, two and to the side”. Let them find all 8 squares and see that the knight jumps over anything in its way.',
      ],
      [
        'Zapytaj, dokąd dojdzie z d4 hetman, który łączy ruchy wieży i gońca (27 pól). Dla porównania postaw tam króla: też idzie w każdą stronę, ale o jedno pole (8).',
        'Ask where a queen on d4 can go, given that she moves like a rook and a bishop together (27 squares). Compare the king: he also goes every way, but only one square (8).',
      ],
      [
        'Ustaw białego pionka na e2, a czarne na d3 i f3. Dzieci pokazują jego cztery ruchy: na e3, na e4 oraz bicia na d3 i f3.',
        'Put a white pawn on e2 and black ones on d3 and f3. The children show its four moves: to e3, to e4 and the captures on d3 and f3.',
      ],
      [
        'Jedno dziecko rozkłada 5 żetonów, drugie zbiera je wieżą, stając na każdym i licząc ruchy. Zamiana, a potem rundy z hetmanem i gońcem, któremu żetony kładziemy na polach jego koloru.',
        'One child lays out 5 counters and the other collects them with the rook, landing on each and counting the moves. Swap, then play with the queen and the bishop, whose counters go on its own colour.',
      ],
    ],
    coaching: [
      [
        'Najpierw pokaż drogę palcem, potem weź figurę.',
        'Trace the path with your finger before you pick up the piece.',
      ],
      [
        'Goniec przez całą partię zostaje na polach jednego koloru.',
        'A bishop stays on one colour for the whole game.',
      ],
      [
        'Pionek idzie prosto, bije na ukos i nigdy się nie cofa.',
        'A pawn walks straight, captures diagonally and never goes back.',
      ],
    ],
    easier: [
      ['Na jednych zajęciach wprowadź tylko wieżę i gońca.', 'Introduce only the rook and bishop in one session.'],
      [
        'Kładź żetony tak, by każdy następny był o jeden ruch od poprzedniego.',
        'Lay the counters so that each is one move from the last.',
      ],
    ],
    harder: [
      ['Dostaw 3 własne pionki, które figura musi omijać.', 'Add 3 friendly pawns that the piece has to go round.'],
      [
        'Dziecko zapowiada liczbę ruchów, zanim zacznie zbierać.',
        'The child announces the number of moves before collecting.',
      ],
      ['Trzy żetony trzeba zebrać skoczkiem.', 'Three counters have to be collected with the knight.'],
    ],
    mistakes: [
      ['Skręcanie wieżą w połowie ruchu.', 'Turning a corner with the rook in mid-move.'],
      ['Goniec zjeżdżający na sąsiednią przekątną.', 'A bishop drifting onto the next diagonal.'],
      ['Bicie pionkiem na wprost.', 'Capturing straight ahead with a pawn.'],
    ],
    equipment: [chessSets, counters],
    diagram: [fenElement('8/8/8/8/3R4/8/8/8'), arrowsFrom('move', 'd4', 'd8', 'a4', 'h4', 'd1')],
    frames: [
      {
        caption: [
          'Goniec chodzi na ukos, o dowolną liczbę wolnych pól.',
          'The bishop moves diagonally, over any number of empty squares.',
        ],
        elements: [fenElement('8/8/8/8/3B4/8/8/8'), arrowsFrom('move', 'd4', 'a1', 'a7', 'h8', 'g1')],
      },
      {
        caption: [
          'Skoczek skacze o dwa pola prosto i jedno w bok, także nad bierkami.',
          'The knight jumps two squares straight and one to the side, even over pieces.',
        ],
        elements: [
          fenElement('8/8/8/8/4N3/8/8/8'),
          arrowsFrom('jump', 'e4', 'd6', 'f6', 'c5', 'g5', 'c3', 'g3', 'd2', 'f2'),
        ],
      },
      {
        caption: [
          'Hetman chodzi prosto jak wieża i na ukos jak goniec.',
          'The queen moves straight like a rook and diagonally like a bishop.',
        ],
        elements: [
          fenElement('8/8/8/8/3Q4/8/8/8'),
          arrowsFrom('move', 'd4', 'd8', 'd1', 'a4', 'h4', 'a7', 'h8', 'a1', 'g1'),
        ],
      },
      {
        caption: [
          'Pionek idzie o jedno pole naprzód, w pierwszym ruchu także o dwa. Bije na ukos.',
          'A pawn moves one square forward, or two on its first move. It captures diagonally.',
        ],
        elements: [fenElement('8/8/8/8/8/3p1p2/4P3/8'), arrowsFrom('move', 'e2', 'e4', 'd3', 'f3')],
      },
    ],
  }),

  drill('intro', 'szach-mat-pat', {
    numbers: { age: [6, 11], minutes: [15, 25], players: [2, 16], levels: 'b', intensity: 1 },
    tags: 'szach mat pat zasady',
    familySafe: true,
    title: ['Szach, mat czy pat?', 'Check, mate or stalemate?'],
    summary: [
      'Dzieci poznają trzy obrony przed szachem i uczą się odróżniać króla zaatakowanego od mata i od pata.',
      'Children learn the three ways out of check and how to tell a king in check from checkmate and stalemate.',
    ],
    setup: [
      'Pary ustawiają pozycje za tobą. Na rysunku białe: Kg1, Wa1; czarne: Kg8, pionki f7, g7, h7. Dwa kolejne rysunki pokazują mata i pata.',
      'Pairs copy your positions. In the diagram White has Kg1, Ra1 and Black Kg8, pawns f7, g7, h7. Two more pictures show mate and stalemate.',
    ],
    steps: [
      [
        'Zacznij od szacha: białe Kg1, We1; czarne Ke8, Gb4. Wieża atakuje króla. Dzieci szukają trzech obron: ucieczki (np. Kd7), zasłony (Ge7) i zbicia (Gxe1).',
        'Start with check: White Kg1, Re1; Black Ke8, Bb4. The rook attacks the king. The children look for three defences: running (Kd7, say), blocking (Be7) and capturing (Bxe1).',
      ],
      [
        'Ustaw pozycję z rysunku i zagraj 1.Wa8#. Sprawdźcie po kolei: król nie ma dokąd uciec, nie ma czym się zasłonić ani czym zbić wieży. To mat i koniec partii.',
        'Set up the diagram and play 1.Ra8#. Go through the defences: the king cannot run, and nothing can block or capture the rook. That is mate, and the game is over.',
      ],
      [
        'Cofnij wieżę, przesuń pionka z h7 na h6 i znów zagraj Wa8. Zapytaj, co się zmieniło (to tylko szach, bo król ucieka na h7).',
        'Take the rook back, move the pawn from h7 to h6 and play Ra8 again. Ask what has changed (it is only check, as the king escapes to h7).',
      ],
      [
        'Ustaw białe Kf6, Hf7 i czarnego Kh8; ruch mają czarne. Król nie jest atakowany, ale nie ma żadnego ruchu. To pat, czyli remis.',
        'Set up White Kf6, Qf7 and Black Kh8, with Black to move. The king is not attacked but has no move at all. That is stalemate, a draw.',
      ],
      [
        'Zostaw oba króle i przestawiaj hetmana, a dzieci niech wołają, co widzą: g7 (mat), h5 (szach), g6 (pat), f8 (szach). Potem pary układają po 2 własne zagadki.',
        'Leave both kings and move the queen about while the children call out what they see: g7 (mate), h5 (check), g6 (stalemate), f8 (check). Then pairs make up 2 puzzles each.',
      ],
    ],
    coaching: [
      ['Dostajesz szacha? Sprawdź: uciekam, zasłaniam, biję.', 'In check? Try all three: run, block, capture.'],
      [
        'Króla się nie bije i nie wolno go stawiać pod bicie.',
        'The king is never captured, and may never step into attack.',
      ],
      ['Bez szacha nie ma mata.', 'No check, no mate.'],
    ],
    easier: [
      [
        'Ćwicz tylko szacha i mata, a pola odebrane królowi zaznaczaj zapasowymi pionkami.',
        'Practise only check and mate, marking the squares the king cannot use with spare pawns.',
      ],
    ],
    harder: [
      [
        'Dzieci zmieniają pata w mata, przestawiając jedną bierkę.',
        'Children turn a stalemate into mate by moving one piece.',
      ],
      [
        'Para układa pata, w którym czarne mają jeszcze pionka.',
        'The pair builds a stalemate in which Black still has a pawn.',
      ],
    ],
    mistakes: [
      ['Ogłaszanie mata bez sprawdzenia zasłony i bicia.', 'Calling mate without looking for a block or a capture.'],
      ['Uznawanie pata za wygraną silniejszej strony.', 'Counting stalemate as a win for the stronger side.'],
    ],
    equipment: [chessSets, demoBoard],
    diagram: [fenElement('6k1/5ppp/8/8/8/8/8/R5K1'), squareArrow('move', 'a1', 'a8')],
    frames: [
      {
        caption: [
          'Mat: wieża atakuje cały ostatni rząd, a własne pionki zamykają królowi drogę.',
          'Mate: the rook covers the whole back rank and the king’s own pawns shut him in.',
        ],
        elements: [fenElement('R5k1/5ppp/8/8/8/8/8/6K1'), squareArrow('move', 'a8', 'g8')],
      },
      {
        caption: [
          'Pat, czyli remis: szacha nie ma, a hetman odbiera królowi g8, g7 i h7.',
          'Stalemate, a draw: there is no check, and the queen covers g8, g7 and h7.',
        ],
        elements: [fenElement('7k/5Q2/5K2/8/8/8/8/8'), arrowsFrom('move', 'f7', 'g8', 'g7', 'h7')],
      },
    ],
  }),

  drill('intro', 'wartosc-figur-sklep', {
    numbers: { age: [6, 12], minutes: [15, 25], players: [2, 20], levels: 'bi', intensity: 1 },
    tags: 'wartosc-figur wymiany liczenie',
    familySafe: true,
    title: ['Szachowy sklep – ile warta jest figura', 'The chess shop – what a piece is worth'],
    summary: [
      'Dzieci kupują bierki za żetony, zapamiętują ich wartość i liczą, czy wymiana im się opłaca.',
      'Children buy pieces with counters, learn their values and work out whether a trade pays.',
    ],
    setup: [
      'Para ustawia pozycję początkową jako wystawę i dostaje 15 żetonów. Cennik: pionek 1, skoczek 3, goniec 3, wieża 5, hetman 9. Król nie jest na sprzedaż.',
      'Each pair sets up the starting position as a shop window and takes 15 counters. Prices: pawn 1, knight 3, bishop 3, rook 5, queen 9. The king is not for sale.',
    ],
    steps: [
      [
        'Przeczytaj cennik i zapytaj, czemu hetman jest najdroższy (sięga najwięcej pól) i czemu król nie ma ceny (bez niego nie ma partii).',
        'Read the price list and ask why the queen costs most (she reaches the most squares) and why the king has no price (there is no game without him).',
      ],
      [
        'Klient kupuje bierki za dokładnie 15 żetonów, np. hetmana, wieżę i pionka, a sprzedawca sprawdza rachunek. Zagrajcie 4 razy, zamieniając role; każdy koszyk ma być inny.',
        'The customer spends exactly 15 counters, say on a queen, a rook and a pawn, and the shopkeeper checks the bill. Play 4 times, swapping roles; every basket must be different.',
      ],
      [
        'Proponuj wymiany, a dzieci niech pokazują kciukiem, czy się zgadzają: twój skoczek za moją wieżę (zysk 2), twój goniec za skoczka (po równo), twój hetman za wieżę i gońca (strata 1).',
        'Offer trades and have the children vote with their thumbs: your knight for my rook (gain 2), your bishop for a knight (even), your queen for a rook and a bishop (lose 1).',
      ],
      [
        'Każdy bierze króla, kupuje armię za 15 żetonów i ustawia ją na zwykłych polach początkowych. Po 5 minutach gry dzieci liczą, ile warte są bierki, które zbiły.',
        'Everyone takes a king, buys an army for 15 counters and sets it on the usual starting squares. After 5 minutes of play the children add up the value of what they have captured.',
      ],
    ],
    coaching: [
      [
        'Zanim zbijesz, policz, co bierzesz i co zaraz oddasz.',
        'Before you capture, count what you take and what you will lose in return.',
      ],
      [
        'Punkty pomagają wybierać ruchy, ale partię wygrywa mat.',
        'Points help you choose moves, but it is mate that wins the game.',
      ],
    ],
    easier: [
      [
        'Sprzedawaj tylko pionki, skoczki i wieże, a żetony układaj obok nich w słupki.',
        'Sell only pawns, knights and rooks, and stack the counters beside them.',
      ],
    ],
    harder: [
      [
        'Dzieci liczą wartość całej armii (39), a potem oceniają, kto prowadzi w przerwanej partii.',
        'Children total a full army (39), then judge who is ahead in an unfinished game.',
      ],
    ],
    mistakes: [
      ['Liczenie zbitych bierek na sztuki, bez ich wartości.', 'Counting captured pieces without their values.'],
      ['Bicie bronionego pionka hetmanem.', 'Taking a defended pawn with the queen.'],
    ],
    equipment: [chessSets, counters, ['cennik bierek', 'price list of the pieces']],
    diagram: [fenElement(chessStartPosition), textAt(50, 50, '1 · 3 · 3 · 5 · 9')],
  }),

  drill('warmup', 'zywe-szachy', {
    numbers: { age: [6, 13], minutes: [12, 20], players: [8, 24], levels: 'bi', intensity: 2 },
    tags: 'zywe-szachy ruch wspolpraca',
    title: ['Żywe szachy', 'Living chess'],
    summary: [
      'Dzieci stają się bierkami na wielkiej szachownicy i wykonują ruchy, które wywołują dwaj kapitanowie.',
      'Children become the pieces on a giant board and make the moves that two captains call out.',
    ],
    setup: [
      'Wyklej planszę 8 × 8 pól po 50 cm i opisz jej brzegi. Drużyny A i B stają w skrajnych rzędach, np. po 6 osób, każdy ze znakiem figury. Kapitanowie stoją po bokach.',
      'Tape out an 8 × 8 board of 50 cm squares and label its edges. Teams A and B line up on the end ranks, say 6 a side, each wearing a piece’s sign. The captains stand at the sides.',
    ],
    steps: [
      [
        'Rozdaj role: w szóstce są król, hetman, dwie wieże, goniec i skoczek; dodatkowe dzieci zostają pionkami. Każdy pokazuje jeden ruch swojej bierki i wraca na miejsce.',
        'Hand out the roles: a six has a king, a queen, two rooks, a bishop and a knight; extra children are pawns. Each shows one move of their piece and goes back.',
      ],
      [
        'Drużyna A zaczyna. Kapitan ma 15 sekund na ruch, np. „Skoczek z b1 na c3”. Wywołane dziecko sprawdza, czy tak wolno, i dopiero wtedy idzie.',
        'Team A starts. The captain has 15 seconds to call a move, such as “Knight from b1 to c3”. The child called checks that it is legal before walking.',
      ],
      [
        'Bicie to przybicie piątki. Zbite dziecko schodzi z planszy, staje przy kapitanie i odtąd mu doradza.',
        'A capture is a high five. The captured child leaves the board and becomes the captain’s adviser.',
      ],
      [
        'Grajcie do mata albo przez 6 minut; wtedy wygrywa drużyna, która zbiła więcej bierek. Przed rewanżem zmień kapitanów i role.',
        'Play to mate or for 6 minutes, when the team with more captures wins. Change captains and roles before the return game.',
      ],
    ],
    coaching: [
      [
        'Stojąc, też grasz: patrz, kogo atakujesz i kto atakuje ciebie.',
        'You are playing even when standing still: see whom you attack and who attacks you.',
      ],
      [
        'Widzisz, że coś ci grozi? Podnieś rękę, zamiast krzyczeć.',
        'Under threat? Put your hand up instead of shouting.',
      ],
      ['Kapitanie, daj się ruszyć każdej figurze.', 'Captain, give every piece a turn.'],
    ],
    easier: [
      [
        'Grajcie samymi pionkami, od rzędów 2 i 7, do pierwszego, który przejdzie planszę.',
        'Play with pawns only, from ranks 2 and 7, until one crosses the board.',
      ],
    ],
    harder: [
      [
        'Kapitan podaje tylko pole, a właściwa figura musi zgłosić się sama.',
        'The captain names only the square, and the right piece has to volunteer.',
      ],
      [
        'Grajcie bez kapitanów: drużyna uzgadnia ruch w 20 sekund.',
        'Play without captains: the team agrees on a move in 20 seconds.',
      ],
    ],
    mistakes: [
      ['Schodzenie ze swojego pola w czasie czekania.', 'Wandering off your square while waiting.'],
      ['Kapitan grający w kółko samym hetmanem.', 'A captain who moves nothing but the queen.'],
    ],
    safety: [
      [
        'Chodzimy pojedynczo, bez biegania i popychania; skoczek obchodzi innych. Podłoże musi być równe i suche.',
        'Walk one at a time, with no running or pushing; knights go round others. The ground must be level and dry.',
      ],
    ],
    equipment: [gear.maskingTape, ['znaki figur do przypięcia', 'piece signs to wear'], gear.bibsInTwoColours],
    surface: 'room',
    diagram: [
      rectZone(26, 12, 46, 66),
      textAt(49, 45, '8 × 8'),
      playersAt('B', ...rowPoints(floorBoardColumns, [18])),
      playersAt('A', ...rowPoints(floorBoardColumns, [72])),
      playersAt('coach', [11, 45], [87, 45]),
    ],
  }),

  drill('warmup', 'skoczek-wedruje', {
    numbers: { age: [7, 14], minutes: [8, 15], players: [2, 20], levels: 'bi', intensity: 1 },
    tags: 'skoczek wyobraznia rozgrzewka',
    familySafe: true,
    title: ['Skoczek wędruje – z rogu do rogu', 'The travelling knight – corner to corner'],
    summary: [
      'Dzieci szukają najkrótszej drogi skoczka do odległego pola i zauważają, że każdy skok zmienia kolor pola.',
      'Children look for the knight’s shortest way to a distant square and notice that every jump changes the colour of its square.',
    ],
    setup: [
      'Para stawia białego skoczka na a1; celem jest h8. Rysunek łączy jedną linią trzy pierwsze skoki, przez b3 i c5 na e6, a następny całą trasę. Zapasowe pionki posłużą do znaczenia pól.',
      'Each pair puts a white knight on a1; the goal is h8. The diagram joins the first three jumps, via b3 and c5 to e6, in one line, and the next picture the whole route. Spare pawns serve to mark squares.',
    ],
    steps: [
      [
        'Pokaż początek drogi: a1–b3–c5–e6. Po każdym skoku dzieci mówią kolor pola i odkrywają, że zmienia się za każdym razem.',
        'Show the start of the journey: a1–b3–c5–e6. After each jump the children say the colour of the square and find that it changes every time.',
      ],
      [
        'Daj 3 minuty na dojście z a1 do h8. Jedno dziecko skacze, drugie znaczy odwiedzone pola pionkami i liczy skoki; potem zamiana i próba skrócenia drogi.',
        'Allow 3 minutes to get from a1 to h8. One child jumps while the other marks the squares with pawns and counts; then they swap and try for a shorter way.',
      ],
      [
        'Porównajcie trasy. Najkrótsze mają 6 skoków, np. a1–b3–c5–e6–g5–f7–h8. Zapytaj, czemu nikt nie ma 5 ani 7 (oba rogi są czarne, więc liczba skoków musi być parzysta).',
        'Compare routes. The shortest take 6 jumps, such as a1–b3–c5–e6–g5–f7–h8. Ask why nobody has 5 or 7 (both corners are dark, so the number of jumps must be even).',
      ],
      [
        'Zadaj dwie nowe wyprawy z a1: na h1 (5 skoków) i na sąsiednie b2 (aż 4). Dzieci najpierw zgadują wynik, potem sprawdzają.',
        'Set two new trips from a1: to h1 (5 jumps) and to nearby b2 (a full 4). The children guess first, then check.',
      ],
    ],
    coaching: [
      [
        'Z białego pola skaczesz zawsze na czarne, a z czarnego na białe.',
        'From a light square you always land on a dark one, and the other way round.',
      ],
      [
        'Szukaj też od końca: na h8 wskoczysz tylko z f7 lub g6.',
        'Work backwards too: you can reach h8 only from f7 or g6.',
      ],
      [
        'W środku skoczek ma osiem ruchów, w rogu tylko dwa.',
        'A knight has eight moves in the centre and only two in a corner.',
      ],
    ],
    easier: [
      ['Wybieraj cele odległe o 2 skoki, np. z a1 na d4 lub c5.', 'Pick goals 2 jumps away, such as d4 or c5 from a1.'],
    ],
    harder: [
      [
        'Dziecko podaje całą trasę z pamięci, nie dotykając skoczka.',
        'The child calls out the whole route without touching the knight.',
      ],
      [
        'Postaw czarną wieżę na d5: nie wolno stawać na polach, które atakuje.',
        'Put a black rook on d5: the knight may not land on any square it attacks.',
      ],
    ],
    mistakes: [
      ['Skok o dwa pola na ukos zamiast w kształcie litery L.', 'Jumping two squares diagonally instead of in an L.'],
      ['Liczenie pola startowego jako pierwszego skoku.', 'Counting the starting square as the first jump.'],
    ],
    equipment: [chessSets],
    diagram: [fenElement('8/8/8/8/8/8/8/N7'), squareArrow('jump', 'a1', 'b3', 'c5', 'e6'), squareText('h8', 'h8')],
    frames: [
      {
        caption: [
          'Cała trasa w sześciu skokach: a1–b3–c5–e6–g5–f7–h8.',
          'The whole route in six jumps: a1–b3–c5–e6–g5–f7–h8.',
        ],
        elements: [squareArrow('jump', 'a1', 'b3', 'c5', 'e6', 'g5', 'f7', 'h8')],
      },
    ],
  }),

  drill('warmup', 'pamiec-pozycji', {
    numbers: { age: [7, 99], minutes: [8, 15], players: [2, 24], levels: 'bia', intensity: 1 },
    tags: 'pamiec koncentracja pozycja',
    familySafe: true,
    title: ['Zapamiętaj pozycję', 'Remember the position'],
    summary: [
      'Dziesięć sekund patrzenia, a potem odtwarzanie z pamięci. Gracze uczą się widzieć grupy bierek zamiast pojedynczych pól.',
      'Ten seconds of looking, then rebuilding from memory. Players learn to see groups of pieces rather than single squares.',
    ],
    setup: [
      'Pary mają puste szachownice. Na zasłoniętej demonstracyjnej ustaw 7 bierek – białe: Kg2, Sd5, pionki f2, g3; czarne: Kg8, pionki f7, g7.',
      'Pairs have empty boards. On the covered demonstration board set 7 pieces – White: Kg2, Nd5, pawns f2, g3; Black: Kg8, pawns f7, g7.',
    ],
    steps: [
      [
        'Odsłoń pozycję na 10 sekund. Wszyscy patrzą w ciszy, z rękami pod stołem.',
        'Uncover the position for 10 seconds. Everyone looks in silence, hands under the table.',
      ],
      [
        'Zasłoń ją i daj parom minutę na odtworzenie. Potem odsłoń: każda bierka na właściwym polu to punkt, razem do 7.',
        'Cover it and give the pairs a minute to rebuild it. Then reveal it: each piece on the right square scores a point, up to 7.',
      ],
      [
        'Zapytaj, kto jak zapamiętywał. Pokaż, że są tu tylko trzy rzeczy: biały król z dwoma pionkami, czarny król za dwoma pionkami i skoczek w centrum.',
        'Ask how they remembered it. Show that there are only three things here: White’s king with two pawns, Black’s king behind two pawns and a knight in the centre.',
      ],
      [
        'Zagrajcie 3 rundy z nowymi pozycjami z 9, 11 i 13 bierek, najlepiej z prawdziwych partii. Każda para zapamiętuje swój rekord na następne zajęcia.',
        'Play 3 rounds with new positions of 9, 11 and 13 pieces, ideally from real games. Each pair keeps its best score for next time.',
      ],
    ],
    coaching: [
      ['Zacznij od królów, potem pionki, na końcu reszta.', 'Start with the kings, then the pawns, then the rest.'],
      ['Zapamiętuj, co czego broni i co atakuje.', 'Remember what defends what, and what attacks what.'],
      [
        'Zanim sięgniesz po bierki, zobacz pozycję z zamkniętymi oczami.',
        'Picture the position with your eyes shut before you reach for the pieces.',
      ],
    ],
    easier: [
      [
        'Pokaż 4 bierki przez 20 sekund i pozwól raz zerknąć ponownie.',
        'Show 4 pieces for 20 seconds and allow one more peek.',
      ],
    ],
    harder: [
      ['Skróć patrzenie do 5 sekund.', 'Cut the viewing time to 5 seconds.'],
      [
        'Po zasłonięciu podaj po jednym ruchu obu stron; gracze ustawiają pozycję po tych ruchach.',
        'After covering it, call one move for each side; players set up the position after those moves.',
      ],
    ],
    mistakes: [['Dobry układ bierek, ale przesunięty o jedną linię.', 'The right pattern, but shifted by one file.']],
    equipment: [chessSets, demoBoard],
    diagram: [fenElement('6k1/5pp1/8/3N4/8/6P1/5PK1/8'), squareText('b3', '10 s')],
  }),

  drill('warmup', 'szach-bicie-grozba', {
    numbers: { age: [10, 99], minutes: [12, 15], players: [2, 24], levels: 'ia', intensity: 1 },
    tags: 'taktyka szach-bicie-grozba ruchy-kandydujace rozgrzewka',
    familySafe: true,
    title: ['Szach, bicie, groźba – zanim zrobisz ruch', 'Checks, captures, threats – before you move'],
    summary: [
      'Gracze na czas wypisują wszystkie szachy, bicia i groźby, a ruch wybierają dopiero z gotowej listy.',
      'Against the clock, players list every check, capture and threat, and choose a move only from the finished list.',
    ],
    setup: [
      'Pary ustawiają pozycję po 1.e4 e5 2.Sf3 d6 3.Gc4 Gg4 4.Sc3 g6 5.Sxe5 Gxd1. Białe właśnie straciły hetmana i mają ruch. Drugi rysunek pokazuje finał.',
      'Pairs set up the position after 1.e4 e5 2.Nf3 d6 3.Bc4 Bg4 4.Nc3 g6 5.Nxe5 Bxd1. White has just lost the queen and is to move. The second picture shows the finish.',
    ],
    steps: [
      [
        'Poproś o podzielenie kartki na trzy kolumny: szachy, bicia, groźby. Daj 90 sekund na wypisanie ruchów białych, bez dotykania bierek.',
        'Have them rule three columns: checks, captures, threats. Allow 90 seconds to list White’s moves without touching the pieces.',
      ],
      [
        'Zbierz odpowiedzi. Szachy są dwa: Gxf7+ i Gb5+. Pozostałe bicia to Sxf7, Sxg6, Sxd1 i Kxd1. Groźbę stwarza np. Sc6, atakując hetmana.',
        'Collect the answers. There are two checks, Bxf7+ and Bb5+. The other captures are Nxf7, Nxg6, Nxd1 and Kxd1. One threat is Nc6, attacking the queen.',
      ],
      [
        'Daj 2 minuty na policzenie w pamięci każdego szacha wraz z odpowiedziami czarnych. Każdy zakreśla ruch, który by zagrał.',
        'Allow 2 minutes to calculate each check and Black’s replies in their heads. Everyone circles the move they would play.',
      ],
      [
        'Pokaż rozwiązanie: 6.Gxf7+! Ke7, jedyny ruch, i 7.Sd5#. Sprawdźcie, która biała figura odbiera królowi każde z wolnych pól.',
        'Show the solution: 6.Bxf7+! Ke7, the only move, and 7.Nd5#. Work out which white piece covers each of the king’s free squares.',
      ],
      [
        'Cofnijcie się do pozycji po 5.Sxe5 i zróbcie listę za czarne, w 60 sekund. Które bicie było lepsze od wzięcia hetmana (5…dxe5)?',
        'Go back to the position after 5.Nxe5 and make Black’s list in 60 seconds. Which capture was better than taking the queen (5…dxe5)?',
      ],
    ],
    coaching: [
      ['Zawsze w tej kolejności: szachy, bicia, groźby.', 'Always in this order: checks, captures, threats.'],
      [
        'Zapisz także ruch, który wygląda głupio. Ocenisz go później.',
        'List even the move that looks silly. You will judge it later.',
      ],
      [
        'Gdy rywal coś oddaje, sprawdź najpierw jego szachy.',
        'When your opponent gives something away, look at their checks first.',
      ],
    ],
    easier: [
      [
        'Szukajcie tylko szachów i bić, w parach i bez stopera.',
        'Look only for checks and captures, in pairs and without the stopwatch.',
      ],
    ],
    harder: [
      [
        'Skróć czas do 45 sekund i wymagaj list dla obu stron.',
        'Cut the time to 45 seconds and require lists for both sides.',
      ],
      [
        'Daj pozycję, w której żaden szach ani bicie nie działa, a najlepszy jest cichy ruch.',
        'Set a position where no check or capture works and a quiet move is best.',
      ],
    ],
    mistakes: [
      ['Odruchowe odbicie gońca na d1.', 'Recapturing the bishop on d1 by reflex.'],
      ['Przerwanie listy po pierwszym obiecującym ruchu.', 'Abandoning the list at the first promising move.'],
    ],
    equipment: [chessSets, ['kartki i ołówki', 'paper and pencils'], gear.stopwatch],
    diagram: [fenElement('rn1qkbnr/ppp2p1p/3p2p1/4N3/2B1P3/2N5/PPPP1PPP/R1BbK2R'), squareArrow('move', 'c4', 'f7')],
    frames: [
      {
        caption: [
          '6.Gxf7+ Ke7 7.Sd5# – trzy lekkie figury dają mata.',
          '6.Bxf7+ Ke7 7.Nd5# – three minor pieces deliver mate.',
        ],
        elements: [fenElement('rn1q1bnr/ppp1kB1p/3p2p1/3NN3/4P3/8/PPPP1PPP/R1BbK2R'), squareArrow('move', 'c3', 'd5')],
      },
    ],
  }),

  drill('practice', 'mat-drabina', {
    numbers: { age: [8, 99], minutes: [15, 25], players: [2, 20], levels: 'bi', intensity: 2 },
    tags: 'mat wieze koncowka',
    familySafe: true,
    title: ['Mat dwiema wieżami – drabinka', 'Mate with two rooks – the ladder'],
    summary: [
      'Dwie wieże na zmianę odbierają królowi rząd po rzędzie, aż dają mu mata na brzegu szachownicy.',
      'Two rooks take turns to cut off one rank after another until they mate the king at the edge of the board.',
    ],
    setup: [
      'Pary ustawiają białe: Kh1, Wa6, Wb5; czarne: Ke7. Ruch mają białe. Dwa kolejne rysunki pokazują ostatni szczebel drabinki i mata.',
      'Pairs set up White: Kh1, Ra6, Rb5; Black: Ke7. White is to move. Two more pictures show the last rung of the ladder and the mate.',
    ],
    steps: [
      [
        'Zapytaj, czemu czarny król nie może zejść niżej (wieża z a6 pilnuje całego szóstego rzędu). Ta wieża jest płotem i na razie stoi.',
        'Ask why the black king cannot come down the board (the rook on a6 guards the whole sixth rank). That rook is the fence and stays put for now.',
      ],
      [
        'Zagraj 1.Wb7+ Ke8. Teraz płotem jest wieża z b7; niech dzieci same znajdą 2.Wa8#.',
        'Play 1.Rb7+ Ke8. Now the rook on b7 is the fence; let the children find 2.Ra8# themselves.',
      ],
      [
        'Pokaż, co robić, gdy król podchodzi do wież: w pozycji z rysunku postaw go na c7. Zamiast 1.Wb7+ Kxb7 białe odjeżdżają daleko po rzędzie, 1.Wh5, i szachują z drugiej strony.',
        'Show what to do when the king comes close: in the diagram, put him on c7. Instead of 1.Rb7+ Kxb7, White swings far along the rank with 1.Rh5 and checks from the other side.',
      ],
      [
        'Pary zaczynają z wieżami na a1 i b1, białym królem na h1 i czarnym na e5. Czarne uciekają i polują na wieże. Po macie zamiana kolorów; każdy matuje 3 razy.',
        'Pairs start with rooks on a1 and b1, the white king on h1 and the black king on e5. Black runs and hunts the rooks. Swap colours after the mate; each player mates 3 times.',
      ],
      [
        'Na koniec sprawdzian: mat z tej samej pozycji w najwyżej 12 ruchach, bez straty wieży i bez pata.',
        'Finish with a test: mate from the same position in 12 moves at most, without losing a rook or giving stalemate.',
      ],
    ],
    coaching: [
      [
        'Jedna wieża pilnuje, druga szachuje, a potem się zamieniają.',
        'One rook guards, the other checks, and then they swap jobs.',
      ],
      [
        'Król blisko wieży? Odjedź nią na drugi koniec tego samego rzędu.',
        'King close to a rook? Slide it to the far end of the same rank.',
      ],
    ],
    easier: [
      [
        'Czarny król chodzi tylko po liniach e–h, więc nie może zaatakować wież.',
        'The black king keeps to files e–h, so he cannot attack the rooks.',
      ],
    ],
    harder: [
      ['Trzeba dać mata w 30 sekund.', 'The mate has to be given within 30 seconds.'],
      ['Obrońca wybiera brzeg, na którym ma paść mat.', 'The defender chooses the edge where the mate must happen.'],
    ],
    mistakes: [
      ['Szach wieżą, która miała pilnować rzędu.', 'Checking with the rook that should be guarding the rank.'],
      ['Niebroniona wieża postawiona tuż obok króla.', 'An undefended rook placed right next to the king.'],
      [
        'Obie wieże na jednej linii, gdzie zagradzają sobie drogę.',
        'Both rooks on one file, where they block each other.',
      ],
    ],
    equipment: [chessSets, demoBoard],
    diagram: [fenElement('8/4k3/R7/1R6/8/8/8/7K'), squareArrow('move', 'b5', 'b7')],
    frames: [
      {
        caption: [
          'Po 1.Wb7+ Ke8 król stoi na brzegu. Teraz druga wieża idzie na a8.',
          'After 1.Rb7+ Ke8 the king is on the edge. Now the other rook goes to a8.',
        ],
        elements: [fenElement('4k3/1R6/R7/8/8/8/8/7K'), squareArrow('move', 'a6', 'a8')],
      },
      {
        caption: [
          '2.Wa8# – jedna wieża szachuje, a druga zamyka siódmy rząd.',
          '2.Ra8# – one rook checks while the other seals the seventh rank.',
        ],
        elements: [fenElement('R3k3/1R6/8/8/8/8/8/7K'), squareArrow('move', 'a8', 'e8')],
      },
    ],
  }),

  drill('practice', 'mat-w-jednym-ruchu', {
    numbers: { age: [7, 99], minutes: [15, 25], players: [1, 24], levels: 'bi', intensity: 2 },
    tags: 'taktyka mat zadania',
    familySafe: true,
    title: ['Mat w jednym ruchu', 'Mate in one'],
    summary: [
      'Seria krótkich zadań uczy stałej kolejności: znajdź wszystkie szachy, a potem sprawdź, czy król ma ratunek.',
      'A series of short puzzles teaches a fixed routine: find every check, then see whether the king has a way out.',
    ],
    setup: [
      'Ustaw pozycję po 1.e4 e5 2.Gc4 Sc6 3.Hh5 Sf6; ruch mają białe. Gracze pracują sami lub w parach, z szachownicą i kartą 8 zadań na mata w jednym ruchu.',
      'Set up the position after 1.e4 e5 2.Bc4 Nc6 3.Qh5 Nf6, White to move. Players work alone or in pairs, with a board and a sheet of 8 mate-in-one puzzles.',
    ],
    steps: [
      [
        'Poproś o wszystkie szachy białych (Hxf7, Gxf7, Hxe5) i przy każdym o obronę czarnych. Nie ma jej tylko po 4.Hxf7#: hetmana broni goniec, a król nie ma wolnego pola.',
        'Ask for all of White’s checks (Qxf7, Bxf7, Qxe5) and Black’s defence to each. Only 4.Qxf7# leaves none: the bishop protects the queen and the king has no safe square.',
      ],
      [
        'Rozwiążcie razem dwa zadania. Białe Kb6, Wh1; czarne Ka8 (1.Wh8#). Białe Kg1, Sg5; czarne Kh8, Wg8, pionki g7, h7 (1.Sf7#).',
        'Solve two together. White Kb6, Rh1; Black Ka8 (1.Rh8#). White Kg1, Ng5; Black Kh8, Rg8, pawns g7, h7 (1.Nf7#).',
      ],
      [
        'Daj 10 minut na zadania z karty. Ruch trzeba najpierw zapisać, a dopiero potem wykonać; trafienie za pierwszym razem to 2 punkty, za drugim 1.',
        'Allow 10 minutes for the sheet. The move is written down first and only then played; a first-time hit scores 2 points and a second try 1.',
      ],
      [
        'Omów najtrudniejsze zadanie. Wróćcie do pierwszej pozycji i poszukajcie, czym czarne mogły się obronić zamiast 3…Sf6 (3…g6 lub 3…He7).',
        'Go over the hardest puzzle. Return to the first position and find what Black could have played instead of 3…Nf6 (3…g6 or 3…Qe7).',
      ],
    ],
    coaching: [
      [
        'Obejrzyj każde pole wokół króla i powiedz, kto go pilnuje.',
        'Look at every square round the king and say who guards it.',
      ],
      [
        'Figura, która matuje tuż przy królu, musi być broniona.',
        'A piece that mates right next to the king must be protected.',
      ],
    ],
    easier: [
      [
        'Podpowiedz, która figura daje mata, i wybieraj pozycje z najwyżej 5 bierkami.',
        'Say which piece gives mate, and pick positions with 5 pieces at most.',
      ],
    ],
    harder: [
      [
        'Daj 20 sekund na zadanie i domieszaj pozycję, w której mata nie ma.',
        'Allow 20 seconds a puzzle and slip in a position with no mate at all.',
      ],
    ],
    mistakes: [
      ['Zagranie pierwszego zauważonego szacha.', 'Playing the first check you notice.'],
      [
        'Przeoczenie obrońcy, który zbija lub zasłania z daleka.',
        'Missing a defender that captures or blocks from afar.',
      ],
    ],
    equipment: [chessSets, ['karty z zadaniami na mata', 'mate puzzle sheets']],
    diagram: [fenElement('r1bqkb1r/pppp1ppp/2n2n2/4p2Q/2B1P3/8/PPPP1PPP/RNB1K1NR'), squareArrow('move', 'h5', 'f7')],
  }),

  drill('practice', 'widelki-skoczka', {
    numbers: { age: [8, 99], minutes: [15, 25], players: [1, 24], levels: 'bi', intensity: 2 },
    tags: 'taktyka widelki skoczek',
    familySafe: true,
    title: ['Widełki skoczkiem', 'The knight fork'],
    summary: [
      'Gracze szukają pola, z którego skoczek atakuje naraz króla i drugą figurę, i zdobywają ją po szachu.',
      'Players look for the square from which a knight attacks the king and another piece at once, and win that piece after the check.',
    ],
    setup: [
      'Gracze ustawiają białe: Ke1, Sd5; czarne: Ke8, Wa8. Ruch mają białe. Drugi rysunek pokazuje skoczka już na c7.',
      'Players set up White: Ke1, Nd5; Black: Ke8, Ra8. White is to move. The second picture shows the knight on c7.',
    ],
    steps: [
      [
        'Poproś o oba szachy skoczkiem (Sc7+ i Sf6+). Zapytaj, który z nich atakuje coś jeszcze.',
        'Ask for both knight checks (Nc7+ and Nf6+), and which of them attacks something else as well.',
      ],
      [
        'Zagraj 1.Sc7+ Kd7 2.Sxa8: król musiał odejść, więc wieża zginęła. Nazwij to widełkami. Dodaj, że sam skoczek mata nie da, ale ratuje tu białym remis.',
        'Play 1.Nc7+ Kd7 2.Nxa8: the king had to move, so the rook fell. Name this a fork. Add that a lone knight cannot mate, but here it saves White the draw.',
      ],
      [
        'Daj po 2 minuty na trzy zadania, z białym królem na b1. Sd5 przeciw Kg8 i Hc8 (1.Se7+); Se5 przeciw Kh8 i Hd8 (1.Sf7+); Se4 przeciw Ke8 i Wh7 (1.Sf6+).',
        'Allow 2 minutes each for three puzzles, with the white king on b1. Nd5 against Kg8 and Qc8 (1.Ne7+); Ne5 against Kh8 and Qd8 (1.Nf7+); Ne4 against Ke8 and Rh7 (1.Nf6+).',
      ],
      [
        'Każdy układa 2 własne zadania z widełkami i daje je sąsiadowi albo tobie. Rozwiązujący pokazuje skok i obie zaatakowane figury.',
        'Everyone composes 2 fork puzzles for a neighbour or for you. The solver shows the jump and both pieces under attack.',
      ],
    ],
    coaching: [
      [
        'Skoczek łapie w widełki tylko figury stojące na polach tego samego koloru.',
        'A knight can fork only pieces that stand on squares of the same colour.',
      ],
      ['Przed szachem skoczka nie można się zasłonić.', 'A knight’s check cannot be blocked.'],
    ],
    easier: [
      [
        'Postaw tylko czarnego króla i wieżę; dziecko dostawia skoczka tak, by atakował obie figury.',
        'Set up only the black king and rook; the child adds a knight so that it attacks both.',
      ],
    ],
    harder: [
      [
        'Widełki w dwóch ruchach: białe Kb1, Wd1, Se5; czarne Kh8, He7, Wd8, pionki g7, h7 (1.Wxd8+ Hxd8 2.Sf7+).',
        'A fork in two moves: White Kb1, Rd1, Ne5; Black Kh8, Qe7, Rd8, pawns g7, h7 (1.Rxd8+ Qxd8 2.Nf7+).',
      ],
    ],
    mistakes: [
      [
        'Skok na pole, na którym rywal po prostu zbija skoczka.',
        'Jumping to a square where the knight is simply captured.',
      ],
    ],
    equipment: [chessSets],
    diagram: [fenElement('r3k3/8/8/3N4/8/8/8/4K3'), squareArrow('jump', 'd5', 'c7')],
    frames: [
      {
        caption: [
          '1.Sc7+ – skoczek atakuje naraz króla na e8 i wieżę na a8.',
          '1.Nc7+ – the knight attacks the king on e8 and the rook on a8 at once.',
        ],
        elements: [fenElement('r3k3/2N5/8/8/8/8/8/4K3')],
      },
    ],
  }),

  drill('practice', 'ruchy-specjalne', {
    numbers: { age: [8, 99], minutes: [15, 25], players: [2, 24], levels: 'bi', intensity: 1 },
    tags: 'roszada bicie-w-przelocie zasady',
    familySafe: true,
    title: ['Roszada i bicie w przelocie', 'Castling and en passant'],
    summary: [
      'Gracze ćwiczą obie roszady oraz bicie w przelocie i rozstrzygają jak sędziowie, kiedy te ruchy są dozwolone.',
      'Players practise castling on both sides and the en passant capture, and rule like arbiters on when these moves are allowed.',
    ],
    setup: [
      'Białe: Ke1, Wa1, Wh1, pionek e5; czarne: Ke8, Wa8, Wh8, pionek d5, który właśnie przyszedł z d7. Trzy kolejne rysunki pokazują obie roszady i bicie.',
      'White: Ke1, Ra1, Rh1, pawn e5; Black: Ke8, Ra8, Rh8, pawn d5, just arrived from d7. Three more pictures show both castlings and the capture.',
    ],
    steps: [
      [
        'Pokaż roszadę: król idzie o dwa pola w stronę wieży, a ona staje na polu, które minął. Każdy wykonuje 3 razy krótką (Kg1, Wf1) i długą (Kc1, Wd1).',
        'Show castling: the king goes two squares towards the rook, which lands on the square he crossed. Everyone castles short (Kg1, Rf1) and long (Kc1, Rd1) 3 times.',
      ],
      [
        'Podaj warunki: król i ta wieża jeszcze się nie ruszały, między nimi jest pusto, a król nie stoi w szachu, nie mija atakowanego pola ani na takim nie staje.',
        'Give the conditions: neither the king nor that rook has moved, the squares between are empty, and the king is not in check and neither crosses nor lands on an attacked square.',
      ],
      [
        'Dostawiaj czarnego gońca, a pary niech orzekają, którą roszadę wolno zrobić: na c4 (tylko długą), na g4 (tylko krótką), na b4 (żadnej, bo jest szach), na h7 (obie).',
        'Add a black bishop and let the pairs rule on which castling is legal: on c4 (long only), on g4 (short only), on b4 (neither, as it is check), on h7 (both).',
      ],
      [
        'Zdejmij gońca, cofnij pionka na d7 i zagraj d7–d5. Białe biją go tak, jakby stanął na d6: exd6. Pary powtarzają to na 3 innych liniach, zamieniając się kolorami.',
        'Remove the bishop, put the pawn back on d7 and play d7–d5. White takes it as if it had stopped on d6: exd6. Pairs repeat this on 3 other files, swapping colours.',
      ],
    ],
    coaching: [
      ['Roszadę zaczynaj od króla i wykonuj jedną ręką.', 'Castle with one hand, and move the king first.'],
      [
        'Wieża może być atakowana; liczą się tylko pola króla.',
        'The rook may be under attack; only the king’s squares matter.',
      ],
      ['W przelocie bijesz od razu albo wcale.', 'En passant is now or never.'],
    ],
    easier: [
      [
        'Ćwicz tylko krótką roszadę, a bicie w przelocie zostaw na następne zajęcia.',
        'Practise only short castling and leave en passant for the next session.',
      ],
    ],
    harder: [
      [
        'Pary układają pozycję, w której bicie w przelocie jest jedyną obroną przed szachem.',
        'Pairs build a position in which en passant is the only way out of check.',
      ],
      [
        'Kto od pozycji początkowej najszybciej zrobi długą roszadę (w 5. ruchu)?',
        'Who can castle long soonest from the starting position (on move 5)?',
      ],
    ],
    mistakes: [
      ['Król na b1 po długiej roszadzie.', 'The king on b1 after castling long.'],
      ['Roszada królem, który odszedł i wrócił na e1.', 'Castling with a king that has moved and come back to e1.'],
      ['Pionek zbity w przelocie zostawiony na szachownicy.', 'Leaving the pawn taken en passant on the board.'],
    ],
    equipment: [chessSets, demoBoard],
    diagram: [
      fenElement('r3k2r/8/8/3pP3/8/8/8/R3K2R'),
      squareArrow('move', 'e1', 'g1'),
      squareArrow('move', 'e5', 'd6'),
    ],
    frames: [
      {
        caption: [
          'Krótka roszada: król staje na g1, a wieża na f1.',
          'Castling short: the king lands on g1 and the rook on f1.',
        ],
        elements: [
          fenElement('r3k2r/8/8/3pP3/8/8/8/R4RK1'),
          squareArrow('move', 'e1', 'g1'),
          squareArrow('move', 'h1', 'f1'),
        ],
      },
      {
        caption: [
          'Długa roszada: król staje na c1, a wieża na d1.',
          'Castling long: the king lands on c1 and the rook on d1.',
        ],
        elements: [
          fenElement('r3k2r/8/8/3pP3/8/8/8/2KR3R'),
          squareArrow('move', 'e1', 'c1'),
          squareArrow('move', 'a1', 'd1'),
        ],
      },
      {
        caption: [
          'Bicie w przelocie: biały pionek staje na d6, a czarny znika z d5.',
          'En passant: the white pawn lands on d6 and the black one leaves d5.',
        ],
        elements: [fenElement('r3k2r/8/3P4/8/8/8/8/R3K2R'), squareArrow('move', 'e5', 'd6')],
      },
    ],
  }),

  drill('application', 'szpilka-w-praktyce', {
    numbers: { age: [9, 99], minutes: [15, 25], players: [1, 24], levels: 'bia', intensity: 2 },
    tags: 'taktyka szpilka zadania',
    familySafe: true,
    title: ['Związanie – figura przypięta do króla', 'The pin – a piece tied to its king'],
    summary: [
      'Figura, która zasłania króla, nie może zejść z linii ataku. Gracze uczą się to dostrzegać i zdobywać ją pionkiem.',
      'A piece that shields its king cannot leave the line of attack. Players learn to spot this and win the piece with a pawn.',
    ],
    setup: [
      'Gracze ustawiają białe: Ke1, Gb5, pionek d4; czarne: Ke8, Sc6. Ruch mają białe. Drugi rysunek pokazuje pionka atakującego skoczka.',
      'Players set up White: Ke1, Bb5, pawn d4; Black: Ke8, Nc6. White is to move. The second picture shows the pawn attacking the knight.',
    ],
    steps: [
      [
        'Przeciągnij palcem od b5 do e8 i zapytaj, czy skoczek mógłby zbić na d4 (nie, bo odsłoniłby króla). Jest związany, jakby przypięty szpilką.',
        'Run a finger from b5 to e8 and ask whether the knight could take on d4 (no, it would expose the king). It is pinned.',
      ],
      [
        'Zagraj 1.d5: skoczek nie może uciec i ginie. Kto zauważy 1.Gxc6+, ma rację; dostaw wtedy czarnego pionka na b7. Teraz bicie to tylko wymiana, a 1.d5! nadal zdobywa figurę.',
        'Play 1.d5: the knight cannot run and is lost. Anyone who spots 1.Bxc6+ is right; add a black pawn on b7. Now the capture is only a trade, while 1.d5! still wins the piece.',
      ],
      [
        'Daj po 3 minuty na dwa zadania. Białe Kh1, We1, pionek f2; czarne Ke8, Se5, pionek d6 (1.f4). Białe Kg1, Gf1, pionek a4; czarne Ke8, Hd7 (1.Gb5, wiążąc hetmana).',
        'Allow 3 minutes each for two puzzles. White Kh1, Re1, pawn f2; Black Ke8, Ne5, pawn d6 (1.f4). White Kg1, Bf1, pawn a4; Black Ke8, Qd7 (1.Bb5, pinning the queen).',
      ],
      [
        'Wróćcie do pierwszej pozycji, tym razem z ruchem czarnych. Gracze szukają obrony: król może bronić skoczka, 1…Kd7, ale związanie zostaje i 2.d5 znów wygrywa figurę. Omówcie, czemu z linii schodzi się zawczasu.',
        'Return to the first position with Black to move and look for a defence. The king can protect the knight with 1…Kd7, but the pin remains and 2.d5 wins it anyway. Discuss why you leave the line early.',
      ],
    ],
    coaching: [
      [
        'Związanej figury nie bij w pośpiechu: zaatakuj ją jeszcze raz, najlepiej pionkiem.',
        'Do not rush to take a pinned piece: attack it again, ideally with a pawn.',
      ],
      [
        'Sprawdzaj, co stoi na liniach i przekątnych prowadzących do obu królów.',
        'Check what stands on the files, ranks and diagonals leading to both kings.',
      ],
    ],
    easier: [
      [
        'Dziecko tylko wskazuje trzy figury: wiążącą, związaną i króla za nią.',
        'The child just points out three pieces: the pinner, the pinned piece and the king behind it.',
      ],
    ],
    harder: [
      [
        'Do pozycji z pionkiem b7 dodaj czarnego pionka a7 i poszukajcie obrony po 1.d5 (1…a6 2.Ga4 b5).',
        'Add a black pawn on a7 to the position with the b7 pawn and find the defence to 1.d5 (1…a6 2.Ba4 b5).',
      ],
      [
        'Gracze układają związanie do hetmana i sprawdzają, kiedy figura może jednak odejść.',
        'Players build a pin against the queen and test when the piece can move away after all.',
      ],
    ],
    mistakes: [
      ['Ruch związaną figurą, który odsłania własnego króla.', 'Moving a pinned piece and exposing your own king.'],
      ['Wymiana związanej figury, którą można było zdobyć.', 'Trading off a pinned piece that could have been won.'],
    ],
    equipment: [chessSets],
    diagram: [fenElement('4k3/8/2n5/1B6/3P4/8/8/4K3'), squareArrow('move', 'b5', 'e8')],
    frames: [
      {
        caption: [
          '1.d5 – związany skoczek nie może uciec i zginie w następnym ruchu.',
          '1.d5 – the pinned knight cannot run and falls next move.',
        ],
        elements: [fenElement('4k3/8/2n5/1B1P4/8/8/8/4K3'), squareArrow('move', 'd5', 'c6')],
      },
    ],
  }),

  drill('application', 'przebicie-wiezy', {
    numbers: { age: [9, 99], minutes: [15, 25], players: [1, 24], levels: 'bia', intensity: 2 },
    tags: 'taktyka przebicie wieza',
    familySafe: true,
    title: ['Przebicie wieżą – szach na wylot', 'The rook skewer – a check right through'],
    summary: [
      'Szach zmusza króla do zejścia z linii i odsłania figurę, która stała za nim. Gracze uczą się szukać takich ustawień.',
      'A check forces the king off the line and uncovers the piece behind him. Players learn to look for such line-ups.',
    ],
    setup: [
      'Gracze ustawiają białe: Kf3, Wh1; czarne: Ka5, Wa8. Ruch mają białe. Dwa kolejne rysunki pokazują szacha i zdobycie wieży.',
      'Players set up White: Kf3, Rh1; Black: Ka5, Ra8. White is to move. Two more pictures show the check and the capture of the rook.',
    ],
    steps: [
      [
        'Zapytaj, co łączy czarnego króla i wieżę (stoją na linii a). Daj minutę na znalezienie szacha, który to wykorzysta.',
        'Ask what the black king and rook have in common (both are on the a-file). Allow a minute to find a check that exploits it.',
      ],
      [
        'Zagraj 1.Wa1+ Kb5 2.Wxa8. Niech gracze sprawdzą też 1…Kb4 i 1…Kb6. To przebicie, zwane też rożnem. Porównaj je ze związaniem: tam król stoi z tyłu, a tutaj z przodu.',
        'Play 1.Ra1+ Kb5 2.Rxa8, and let the players try 1…Kb4 and 1…Kb6 too. This is a skewer. Compare it with a pin: there the king is at the back, here he is in front.',
      ],
      [
        'Daj po 3 minuty na dwa zadania. Białe Kg2, Wa1; czarne Ke5, He8 (1.We1+). Białe Kg1, Gf1, pionek h2; czarne Kd5, Ha8 (1.Gg2+).',
        'Allow 3 minutes each for two puzzles. White Kg2, Ra1; Black Ke5, Qe8 (1.Re1+). White Kg1, Bf1, pawn h2; Black Kd5, Qa8 (1.Bg2+).',
      ],
      [
        'W pierwszej pozycji przestaw czarnego króla na a6 i zapytaj, czy przebicie nadal działa (nie: po 1.Wa1+ Kb7 król broni wieży). Każdy układa potem jedno własne zadanie.',
        'In the first position move the black king to a6 and ask whether the skewer still works (no: after 1.Ra1+ Kb7 the king protects the rook). Then everyone composes a puzzle of their own.',
      ],
    ],
    coaching: [
      [
        'Król i figura na jednej linii? Szukaj szacha od strony króla.',
        'King and piece on one line? Look for a check from the king’s side.',
      ],
      [
        'Sprawdź, czy uciekający król nie obroni figury za sobą.',
        'Make sure the fleeing king cannot protect the piece behind him.',
      ],
    ],
    easier: [
      [
        'Połóż ołówek wzdłuż linii a i zapytaj, gdzie powinna stanąć biała wieża.',
        'Lay a pencil along the a-file and ask where the white rook belongs.',
      ],
    ],
    harder: [
      [
        'Białe Kg2, Wa8, pionek a7; czarne Kf7, Wa1. Znajdźcie wygraną (1.Wh8! Wxa7 2.Wh7+).',
        'White Kg2, Ra8, pawn a7; Black Kf7, Ra1. Find the win (1.Rh8! Rxa7 2.Rh7+).',
      ],
      [
        'Oddaj w pierwszej pozycji ruch czarnym: mają uniknąć straty wieży na trzy sposoby.',
        'Give Black the move in the first position: they must avoid losing the rook in three ways.',
      ],
    ],
    mistakes: [
      ['Szach z boku, 1.Wh5+, który niczego nie odsłania.', 'A check from the side, 1.Rh5+, which uncovers nothing.'],
      [
        'Szach z tak bliska, że król zbija atakującą figurę.',
        'Checking from so close that the king takes the attacker.',
      ],
    ],
    equipment: [chessSets],
    diagram: [fenElement('r7/8/8/k7/8/5K2/8/7R'), squareArrow('move', 'h1', 'a1')],
    frames: [
      {
        caption: [
          '1.Wa1+ – król musi zejść z linii a i odsłonić wieżę.',
          '1.Ra1+ – the king must leave the a-file and uncover the rook.',
        ],
        elements: [fenElement('r7/8/8/k7/8/5K2/8/R7'), squareArrow('move', 'a1', 'a5')],
      },
      {
        caption: ['1…Kb5 2.Wxa8 – białe zdobyły całą wieżę.', '1…Kb5 2.Rxa8 – White has won a whole rook.'],
        elements: [fenElement('R7/8/8/1k6/8/5K2/8/8'), squareArrow('move', 'a1', 'a8')],
      },
    ],
  }),

  drill('application', 'opozycja-i-pionek', {
    numbers: { age: [10, 99], minutes: [20, 35], players: [2, 24], levels: 'ia', intensity: 2 },
    tags: 'koncowka opozycja pionek pole-krytyczne',
    familySafe: true,
    title: ['Król i pionek – opozycja i pola krytyczne', 'King and pawn – opposition and key squares'],
    summary: [
      'Gracze sprawdzają, na które pola musi wejść król, by doprowadzić pionka do promocji, i kiedy o wyniku decyduje to, czyj jest ruch.',
      'Players find out which squares the king must reach to promote the pawn, and when the result depends on whose move it is.',
    ],
    setup: [
      'Pary ustawiają białe: Ke6, pionek e5; czarne: Ke8. Drugi rysunek to ten sam układ o rząd niżej (Ke5, e4 przeciw Ke7), a trzeci to jego remisowy finał.',
      'Pairs set up White: Ke6, pawn e5; Black: Ke8. The second picture is the same position one rank lower (Ke5, e4 against Ke7) and the third its drawn finish.',
    ],
    steps: [
      [
        'Pokaż wygraną: 1.Kf6 Kf8 2.e6 Ke8 3.e7 Kd7 4.Kf7 i pionek dochodzi. Z królem na szóstym rzędzie przed tym pionkiem białe wygrywają bez względu na to, kto zaczyna.',
        'Show the win: 1.Kf6 Kf8 2.e6 Ke8 3.e7 Kd7 4.Kf7 and the pawn queens. With the king on the sixth rank in front of this pawn, White wins whoever starts.',
      ],
      [
        'Ustaw drugą pozycję i wskaż pola krytyczne pionka e4: d6, e6 i f6. Króle stoją w opozycji, więc ten, kto ma ruch, musi ustąpić. Jeśli to czarne, po 1…Kd7 2.Kf6 białe wygrywają.',
        'Set up the second position and point out the e4 pawn’s key squares: d6, e6 and f6. The kings are in opposition, so whoever is to move must give way. If that is Black, 1…Kd7 2.Kf6 wins for White.',
      ],
      [
        'Teraz niech zaczną białe: 1.Kd5 Kd7! 2.e5 Ke7 3.e6 Ke8! 4.Kd6 Kd8 5.e7+ Ke8 6.Ke6 i jest pat. Zapytaj, czemu czarny król cofnął się prosto (żeby znów wziąć opozycję).',
        'Now let White start: 1.Kd5 Kd7! 2.e5 Ke7 3.e6 Ke8! 4.Kd6 Kd8 5.e7+ Ke8 6.Ke6 is stalemate. Ask why the black king stepped straight back (to take the opposition again).',
      ],
      [
        'Pary rozgrywają drugą pozycję 4 razy, tak by każdy atakował i bronił się zarówno przy swoim ruchu, jak i przy ruchu rywala. Przed grą zapowiadają wynik.',
        'Pairs play the second position 4 times, so that each attacks and defends both with and without the move. They announce the result before they play.',
      ],
      [
        'Na koniec cofnij pionka na e3 i daj ruch białym. Kto znajdzie 1.e4!, które oddaje ruch czarnym, wyjaśnia to grupie.',
        'Finally put the pawn back on e3 and give White the move. Whoever finds 1.e4!, handing the move to Black, explains it to the group.',
      ],
    ],
    coaching: [
      ['Król idzie pierwszy, pionek za nim.', 'The king goes first and the pawn follows.'],
      [
        'W obronie stawaj naprzeciw króla rywala, z jednym polem odstępu.',
        'When defending, face the other king with one square in between.',
      ],
      [
        'Jeśli pionek wchodzi na siódmy rząd z szachem, zwykle będzie pat.',
        'If the pawn reaches the seventh rank with check, stalemate usually follows.',
      ],
    ],
    easier: [
      [
        'Ćwiczcie tylko pierwszą pozycję, aż każdy wygra ją 3 razy z rzędu.',
        'Practise only the first position until everyone wins it 3 times running.',
      ],
    ],
    harder: [
      [
        'Zacznijcie od Ke1 i pionka e2 przeciw Ke8; białe mają ruch i wygrywają.',
        'Start from Ke1 and pawn e2 against Ke8; White moves and wins.',
      ],
      [
        'Przenieście pierwszą pozycję na linię a i wyjaśnijcie, czemu teraz jest remis.',
        'Move the first position to the a-file and explain why it is now a draw.',
      ],
    ],
    mistakes: [
      [
        'Pchanie pionka, zanim król zajmie pole krytyczne.',
        'Pushing the pawn before the king has reached a key square.',
      ],
      [
        'Cofanie broniącego się króla na ukos zamiast prosto.',
        'Retreating the defending king diagonally instead of straight back.',
      ],
      ['Ocena pozycji bez pytania, czyj jest ruch.', 'Judging the position without asking whose move it is.'],
    ],
    equipment: [chessSets],
    diagram: [fenElement('4k3/8/4K3/4P3/8/8/8/8'), squareArrow('move', 'e6', 'f6')],
    frames: [
      {
        caption: [
          'Ruch czarnych: po 1…Kd7 2.Kf6 białe wygrywają. Ruch białych: remis.',
          'Black to move: 1…Kd7 2.Kf6 wins for White. White to move: a draw.',
        ],
        elements: [fenElement('8/4k3/8/4K3/4P3/8/8/8'), squareArrow('move', 'e5', 'f6')],
      },
      {
        caption: [
          '6.Ke6 – król obronił pionka, ale czarne nie mają ruchu. Pat.',
          '6.Ke6 – the king protects the pawn, but Black has no move. Stalemate.',
        ],
        elements: [fenElement('4k3/4P3/4K3/8/8/8/8/8'), squareArrow('move', 'd6', 'e6')],
      },
    ],
  }),

  drill('application', 'rozwoj-i-centrum', {
    numbers: { age: [8, 99], minutes: [20, 35], players: [2, 24], levels: 'bi', intensity: 2 },
    tags: 'otwarcie rozwoj plan',
    familySafe: true,
    title: ['Dobre otwarcie – centrum, rozwój, roszada', 'A good opening – centre, development, castling'],
    summary: [
      'W partiach po 10 ruchów gracze zbierają punkty za zajęcie centrum, wyprowadzenie figur i schowanie króla.',
      'In 10-move games, players score points for taking the centre, bringing out their pieces and tucking the king away.',
    ],
    setup: [
      'Pary zaczynają od pozycji początkowej. Rysunek pokazuje wzór po 1.e4 e5 2.Sf3 Sc6 3.Gc4 Gc5 4.Sc3 Sf6: białe mają ruch i są gotowe do roszady.',
      'Pairs begin from the starting position. The diagram shows a model after 1.e4 e5 2.Nf3 Nc6 3.Bc4 Bc5 4.Nc3 Nf6: White is to move and ready to castle.',
    ],
    steps: [
      [
        'Rozegraj wzór ruch po ruchu, pytając za każdym razem: „Co ten ruch daje?”. Wskaż centrum, czyli d4, e4, d5 i e5, i zakończ roszadą 5.0-0.',
        'Play through the model, asking at every move: “What does this achieve?” Point out the centre, d4, e4, d5 and e5, and finish by castling, 5.0-0.',
      ],
      [
        'Podaj punktację: 1 za pionka w centrum, po 1 za każdego wyprowadzonego skoczka i gońca, 2 za roszadę. Za figurę oddaną za darmo odejmuje się 3.',
        'Give the scoring: 1 for having a pawn in the centre, 1 for each knight and bishop brought out, 2 for castling. A piece given away for nothing costs 3.',
      ],
      [
        'Pary grają po 10 ruchów, zatrzymują partię i liczą sobie nawzajem punkty, najwyżej 7. Rozegrajcie 3 takie otwarcia, zmieniając kolory.',
        'Pairs play 10 moves each, stop and score one another, 7 at most. Play 3 such openings, changing colours.',
      ],
      [
        'Zbierz grupę przy jednej szachownicy. Zapytaj, która figura jeszcze śpi i jaki ruch ją obudzi. Ostatnią partię pary mogą dograć do końca.',
        'Gather the group at one board. Ask which piece is still asleep and what move would wake it. Pairs may play their last game to the end.',
      ],
    ],
    coaching: [
      [
        'Każdym ruchem wprowadzaj do gry nową figurę, w stronę centrum.',
        'Bring a new piece into play with every move, towards the centre.',
      ],
      [
        'Zanim zagrasz według listy, sprawdź, czym grozi rywal.',
        'Before you follow the checklist, see what your opponent is threatening.',
      ],
    ],
    easier: [
      [
        'Zacznijcie od pozycji z rysunku; wystarczy zrobić roszadę i wyprowadzić drugiego gońca.',
        'Start from the diagram; all that is needed is to castle and bring out the other bishop.',
      ],
    ],
    harder: [
      [
        'Jedna strona celowo atakuje wcześnie hetmanem, a druga ma go przeganiać, rozwijając figury.',
        'One side brings the queen out early on purpose; the other must chase her while developing.',
      ],
      [
        'Po 10 ruchach każdy podaje plan na trzy następne, w tym miejsca dla wież.',
        'After 10 moves each player gives a plan for the next three, including where the rooks go.',
      ],
    ],
    mistakes: [
      ['Wyprawa hetmanem już w drugim ruchu.', 'Sending the queen out on move two.'],
      [
        'Kilka ruchów tą samą figurą, gdy reszta stoi.',
        'Moving one piece again and again while the rest stay at home.',
      ],
      [
        'Wyprowadzanie wież bokiem, po ruchach skrajnych pionków.',
        'Bringing the rooks out sideways after pushing the edge pawns.',
      ],
    ],
    equipment: [chessSets],
    diagram: [fenElement(developedPosition), squareArrow('move', 'e1', 'g1')],
  }),

  drill('game', 'bitwa-pionkow', {
    numbers: { age: [6, 99], minutes: [15, 30], players: [2, 30], levels: 'bia', intensity: 2 },
    tags: 'pionki gra turniej',
    familySafe: true,
    title: ['Bitwa pionków', 'Pawn battle'],
    summary: [
      'Turniej samymi pionkami: kto pierwszy dojdzie do końca szachownicy, wygrywa. Uczy liczenia ruchów i wzajemnej obrony.',
      'A pawns-only tournament in which the first to reach the far side wins. It teaches counting moves and mutual protection.',
    ],
    setup: [
      'Każda para ustawia 8 białych pionków w drugim rzędzie i 8 czarnych w siódmym; figury zostają w pudełku. Wpisz graczy do tabeli na 4 rundy.',
      'Each pair sets 8 white pawns on the second rank and 8 black ones on the seventh; the other pieces stay in the box. Enter the players in a table for 4 rounds.',
    ],
    steps: [
      [
        'Przypomnij ruch i bicie pionka oraz ustal, czy gracie z biciem w przelocie. Wygrywa ten, kto dojdzie do ostatniego rzędu lub zbije wszystkie pionki; brak ruchu oznacza remis.',
        'Recap how a pawn moves and captures, and agree whether en passant applies. You win by reaching the last rank or taking every pawn; having no move is a draw.',
      ],
      [
        'Rozegrajcie 2 rundy, każdą najwyżej po 4 minuty. Wygrana to 2 punkty, remis lub partia niedokończona 1. Po rundzie zmieniaj rywali i kolory.',
        'Play 2 rounds of 4 minutes at most. A win is 2 points, a draw or an unfinished game 1. Change opponents and colours after each round.',
      ],
      [
        'Pokaż wolnego pionka, którego żaden pionek rywala nie może już zatrzymać ani zbić. Policzcie wyścig: biały z a5 potrzebuje 3 ruchów, czarny z h5 aż 4.',
        'Show a passed pawn, one that no enemy pawn can block or capture any more. Count a race: White’s on a5 needs 3 moves, Black’s on h5 needs 4.',
      ],
      [
        'W 2 ostatnich rundach kojarz graczy o podobnej liczbie punktów. Ogłoś wyniki i poproś o pokazanie jednego sprytnego przejścia.',
        'For the last 2 rounds pair players with similar scores. Announce the results and ask someone to show a clever way through.',
      ],
    ],
    coaching: [
      [
        'Idź pionkami razem, żeby jeden bronił drugiego.',
        'Advance your pawns together so that they protect each other.',
      ],
      [
        'Zanim ruszysz do wyścigu, policz ruchy swoje i rywala.',
        'Before you start a race, count your moves and your opponent’s.',
      ],
    ],
    easier: [['Grajcie czterema pionkami na stronę, na liniach c–f.', 'Play with four pawns a side, on files c–f.']],
    harder: [
      [
        'Zadaj przełom: białe a5, b5, c5 przeciw a7, b7, c7 (1.b6! axb6 2.c6! bxc6 3.a6).',
        'Set the breakthrough: White a5, b5, c5 against a7, b7, c7 (1.b6! axb6 2.c6! bxc6 3.a6).',
      ],
    ],
    mistakes: [['Samotny pionek wysłany naprzód, prosto pod bicie.', 'A lone pawn sent ahead, straight into capture.']],
    equipment: [chessSets, gear.scoreboard],
    diagram: [fenElement('8/pppppppp/8/8/8/8/PPPPPPPP/8')],
  }),

  drill('game', 'szachy-z-kostka', {
    numbers: { age: [7, 99], minutes: [15, 25], players: [2, 30], levels: 'bi', intensity: 2 },
    tags: 'kostka wariant zabawa',
    familySafe: true,
    title: ['Szachy z kostką', 'Dice chess'],
    summary: [
      'Kostka wskazuje rodzaj bierki, a gracz szuka dla niej najlepszego ruchu. Los wyrównuje szanse i wprowadza do gry całą armię.',
      'The die picks the kind of piece and the player finds its best move. Luck evens the odds and brings the whole army into play.',
    ],
    setup: [
      'Para ma kostkę i bierki w pozycji początkowej. Rysunek to ściąga, a nie pozycja do gry: 1 – pionek, 2 – skoczek, 3 – goniec, 4 – wieża, 5 – hetman, 6 – król.',
      'Each pair has a die and the starting position. The diagram is a key, not a position to play: 1 pawn, 2 knight, 3 bishop, 4 rook, 5 queen, 6 king.',
    ],
    steps: [
      [
        'Wyjaśnij, że przed ruchem rzuca się kostką i gra bierką wskazanego rodzaju. Jeśli żadna taka nie ma ruchu, rzuca się ponownie; po trzecim pustym rzucie gracz wybiera sam.',
        'Explain that you roll before each move and play a piece of the kind shown. If none of them can move, roll again; after a third blank roll the choice is free.',
      ],
      [
        'Dodaj wyjątek: kto dostał szacha, broni się bez rzucania, dowolną bierką. Roszadę wolno zrobić po wyrzuceniu szóstki.',
        'Add one exception: a player in check defends with any piece, without rolling. Castling is allowed on a six.',
      ],
      [
        'Pary grają 2 partie po 7 minut, ze zmianą kolorów. Wygrywa mat, a gdy czas minie – większa wartość zbitych bierek.',
        'Pairs play 2 games of 7 minutes, changing colours. Mate wins, or, when time is up, the higher value of captured pieces.',
      ],
      [
        'Zapytaj, które liczby na początku były bezużyteczne (3, 4, 5 i 6) i jakie ruchy pionków najszybciej to zmieniały.',
        'Ask which numbers were useless at the start (3, 4, 5 and 6) and which pawn moves changed that fastest.',
      ],
    ],
    coaching: [
      [
        'Kostka wybiera bierkę, ale pole wybierasz ty: porównaj dwa ruchy.',
        'The die picks the piece but you pick the square: compare two moves.',
      ],
      [
        'Otwieraj drogę figurom, a każdy rzut da ci dobry ruch.',
        'Open lines for your pieces and every roll will give you a good move.',
      ],
    ],
    easier: [
      [
        'Gracz rzuca dwa razy i wybiera wynik, który mu bardziej pasuje.',
        'The player rolls twice and takes whichever result suits better.',
      ],
    ],
    harder: [
      [
        'Przed rzutem gracz zapowiada swój najlepszy ruch dla trzech różnych wyników.',
        'Before rolling, the player announces the best move for three different results.',
      ],
      [
        'Każdy ma w partii dwa ruchy bez kostki i sam decyduje, kiedy je wykorzysta.',
        'Each player has two moves without the die per game and decides when to spend them.',
      ],
    ],
    mistakes: [
      [
        'Zostawianie figury pod biciem w nadziei na zły rzut rywala.',
        'Leaving a piece hanging in the hope that the opponent rolls badly.',
      ],
      ['Rzucanie kostką na szachownicę, między bierki.', 'Rolling the die onto the board, among the pieces.'],
    ],
    equipment: [['szachownice, bierki i kostki (1 na parę)', 'boards, pieces and dice (1 per pair)']],
    diagram: [
      fenElement('8/8/8/8/PNBRQK2/8/8/8'),
      numbersAt(...(['a5', 'b5', 'c5', 'd5', 'e5', 'f5'] as const).map(chessSquare)),
    ],
  }),

  drill('game', 'szachy-tandem', {
    numbers: { age: [8, 99], minutes: [20, 35], players: [4, 24], levels: 'bia', intensity: 2 },
    tags: 'tandem wspolpraca gra-zespolowa',
    title: ['Tandem – dwie głowy, jeden ruch', 'Tandem – two heads, one move'],
    summary: [
      'Dwie pary grają jedną partię. Doradca proponuje, kapitan decyduje, a oboje uczą się uzasadniać swoje pomysły.',
      'Two pairs share one game. The adviser suggests, the captain decides, and both learn to give reasons for their ideas.',
    ],
    setup: [
      'Przy jednej szachownicy siadają naprzeciw siebie pary A, z białymi, i B. Kapitanami są najpierw A1 i B1, doradcami A2 i B2. Dobierz pary o zbliżonej łącznej sile.',
      'Pair A, with White, and pair B sit facing each other at one board. A1 and B1 start as captains, A2 and B2 as advisers. Make the pairs about equal in combined strength.',
    ],
    steps: [
      [
        'Objaśnij role: doradca szeptem proponuje ruch i podaje powód, a kapitan go przyjmuje albo wyjaśnia, czemu woli inny. Bierek dotyka tylko kapitan.',
        'Explain the roles: the adviser whispers a move and a reason, and the captain accepts it or explains why another is better. Only the captain touches the pieces.',
      ],
      [
        'Rozpocznijcie partię, z naradą do 30 sekund na ruch. Co 5 ruchów kapitan i doradca zamieniają się rolami.',
        'Start the game, with up to 30 seconds of conferring per move. Captain and adviser swap roles every 5 moves.',
      ],
      [
        'Po 10 minutach zatrzymaj grę. Każdy z partnerów osobno mówi ci na ucho, jaki plan ma jego para; jeśli odpowiedzi się różnią, daj minutę na uzgodnienie.',
        'Stop play after 10 minutes. Each partner separately whispers the pair’s plan to you; if the answers differ, give them a minute to agree.',
      ],
      [
        'Grajcie jeszcze 8–15 minut, do mata lub do porównania wartości bierek. Na koniec każdy wskazuje jeden pomysł partnera, na który sam by nie wpadł.',
        'Play on for 8–15 minutes, to mate or to a count of material. At the end everyone names one idea of their partner’s that they would have missed.',
      ],
    ],
    coaching: [
      ['Mów „proponuję ten ruch, bo…”, a nie „graj to”.', 'Say “I suggest this because…”, not “play that”.'],
      ['Ruch jest wspólny, więc błąd też.', 'The move belongs to you both, and so does the mistake.'],
    ],
    easier: [
      [
        'Grajcie królami, wieżami i pionkami, a każda para może dwa razy poprosić cię o radę.',
        'Play with kings, rooks and pawns, and let each pair ask your advice twice.',
      ],
    ],
    harder: [
      [
        'Doradca podaje tylko nazwę figury, a kapitan sam musi znaleźć jej ruch.',
        'The adviser names only the piece, and the captain must find its move.',
      ],
    ],
    mistakes: [['Silniejszy gracz dyktujący wszystkie ruchy.', 'The stronger player dictating every move.']],
    equipment: [chessSets],
    surface: 'room',
    diagram: [
      rectZone(35, 35, 30, 30),
      playerAt(25, 40, 'A', 'A1'),
      playerAt(25, 62, 'A', 'A2'),
      playerAt(75, 40, 'B', 'B1'),
      playerAt(75, 62, 'B', 'B2'),
      textAt(50, 50, '2 vs 2'),
    ],
  }),

  drill('game', 'piramida-szachowa', {
    numbers: { age: [9, 99], minutes: [40, 60], players: [6, 40], levels: 'bia', intensity: 3 },
    tags: 'turniej zegar fair-play',
    title: ['Piramida szachowa – turniej drabinkowy', 'The chess pyramid – a ladder tournament'],
    summary: [
      'Szybkie partie z zegarem: zwycięzca idzie szczebel wyżej, pokonany niżej, więc wkrótce każdy gra z równym sobie.',
      'Quick games with clocks: the winner goes up a rung and the loser down, so everyone soon meets an equal opponent.',
    ],
    setup: [
      'Ustaw stoliki w rzędzie i ponumeruj je jak szczeble, od 1 na dole; na rysunku są trzy. Przy każdym siada wylosowana para. Zegary nastaw na 5 minut dla gracza.',
      'Line the tables up and number them like rungs, from 1 at the bottom; the diagram shows three. Draw a pair for each. Set the clocks to 5 minutes a player.',
    ],
    steps: [
      [
        'Przypomnij zasady: uścisk dłoni, dotknięta bierka idzie, zegar naciska ręka, która wykonała ruch. W razie sporu gracze zatrzymują zegar i podnoszą rękę.',
        'Recap the rules: shake hands, touch-move, press the clock with the hand that moved. In a dispute, players stop the clock and raise a hand.',
      ],
      [
        'Wszyscy zaczynają na twój sygnał. Wygrywa się matem albo na czas, chyba że zwycięzcy nie zostało nic, czym mógłby dać mata; wtedy jest remis.',
        'Everyone starts on your signal. Games are won by mate or on time, unless the winner has nothing left to mate with, which is a draw.',
      ],
      [
        'Po rundzie zwycięzca idzie o stolik wyżej, a pokonany niżej; przy remisie awansują czarne. Zwycięzca z góry i pokonany z dołu zostają. Kolory losujcie, a przy nieparzystej grupie pokonany z dołu pauzuje.',
        'After a round the winner moves up a table and the loser down; in a draw Black goes up. The top winner and bottom loser stay. Draw for colours; with an odd number, the bottom loser sits out a round.',
      ],
      [
        'Rozegrajcie 3–5 rund. Nagródź brawami zwycięzcę z najwyższego stolika oraz gracza, który wspiął się o najwięcej szczebli, i zapisz kolejność na następny turniej.',
        'Play 3–5 rounds. Applaud the winner at the top table and the player who climbed furthest, and note the order for next time.',
      ],
    ],
    coaching: [
      [
        'Zerkaj na zegar co kilka ruchów, a myśl także na czasie rywala.',
        'Glance at the clock every few moves, and think on your opponent’s time too.',
      ],
      [
        'Po porażce podaj rękę, ustaw bierki i weź oddech: następna partia jest od zera.',
        'After a loss, shake hands, reset the pieces and breathe: the next game starts level.',
      ],
    ],
    easier: [
      [
        'Grajcie bez zegarów; po 10 minutach o wyniku decyduje wartość bierek.',
        'Play without clocks; after 10 minutes the material count decides.',
      ],
    ],
    harder: [
      ['Grajcie po 3 minuty z dodatkiem 2 sekund na ruch.', 'Play 3 minutes each with 2 seconds added per move.'],
      [
        'Kto wygra na najwyższym szczeblu, ma w następnej partii o minutę mniej.',
        'Whoever wins on the top rung has a minute less in the next game.',
      ],
    ],
    mistakes: [
      ['Błyskawiczne ruchy mimo dużego zapasu czasu.', 'Moving instantly with plenty of time left.'],
      [
        'Podpowiadanie przy sąsiednim stoliku po własnej partii.',
        'Giving hints at the next table once your own game is over.',
      ],
    ],
    equipment: [chessSets, onePerPair(['zegary szachowe', 'chess clocks'])],
    surface: 'room',
    diagram: [
      [12, 38, 64].map((y) => rectZone(22, y, 58, 20)),
      numberAt(12, 22, 3),
      numberAt(12, 48, 2),
      numberAt(12, 74, 1),
      [22, 48, 74].map((y) => [playerAt(38, y), playerAt(64, y, 'B')]),
      pointArrow('move', [88, 70], [88, 26]),
    ],
  }),

  drill('reflection', 'analiza-partii', {
    numbers: { age: [8, 99], minutes: [15, 30], players: [1, 20], levels: 'bia', intensity: 1 },
    tags: 'analiza refleksja notacja',
    familySafe: true,
    title: ['Analiza własnej partii', 'Analysing your own game'],
    summary: [
      'Gracz odtwarza swoją partię, znajduje chwilę, w której odwróciły się jej losy, i szuka tam lepszego ruchu.',
      'A player replays their own game, finds the moment when it turned and looks for a better move there.',
    ],
    setup: [
      'Każdy ma szachownicę i zapis własnej partii. Do pokazu użyj pozycji z rysunku, po 1.e4 e5 2.Sf3 Sc6 3.Gc4 Gc5 4.Sc3 Sf6; ruch mają białe.',
      'Everyone has a board and the score of one of their games. For the demonstration use the diagram, after 1.e4 e5 2.Nf3 Nc6 3.Bc4 Bc5 4.Nc3 Nf6, White to move.',
    ],
    steps: [
      [
        'Pokaż punkt zwrotny: pozycja jest równa, ale po 5.Sxe5 Sxe5 białe oddały skoczka za pionka. Zapytaj, co przeoczyły (obrońcę z c6) i co było lepsze (np. 5.d3 lub roszada).',
        'Show a turning point: the position is level, but after 5.Nxe5 Nxe5 White has given a knight for a pawn. Ask what was missed (the defender on c6) and what was better (5.d3 or castling, say).',
      ],
      [
        'Daj 6 minut na odtworzenie własnych partii. Co 5 ruchów gracz ocenia, kto stoi lepiej, i zaznacza w zapisie ruch, po którym ocena się zmieniła.',
        'Allow 6 minutes to replay their own games. Every 5 moves the player judges who stands better, and marks the move after which that changed.',
      ],
      [
        'Każdy ustawia pozycję sprzed tego ruchu, przypomina sobie, o czym wtedy myślał, i szuka 2 innych możliwości. Lepszą sprawdza w grze z sąsiadem albo z tobą.',
        'Everyone sets up the position before that move, recalls what they were thinking and finds 2 alternatives. They test the better one against a neighbour or you.',
      ],
      [
        'Poproś o dwa zdania pod zapisem: który ruch był najlepszy w tej partii i co gracz następnym razem zrobi inaczej.',
        'Ask for two sentences under the score: the player’s best move of the game, and what they will do differently next time.',
      ],
    ],
    coaching: [
      ['Szukaj pierwszego poważnego błędu, a nie ostatniego.', 'Look for the first serious mistake, not the last one.'],
      [
        'Wygrane partie też oglądaj: rywal mógł czegoś nie zauważyć.',
        'Go over your wins too: your opponent may have missed something.',
      ],
    ],
    easier: [
      [
        'Wskaż graczowi ważną pozycję i daj dwa ruchy do wyboru.',
        'Point out the critical position yourself and offer two moves to choose from.',
      ],
    ],
    harder: [
      [
        'Gracz zapisuje lepszy wariant na 3 ruchy naprzód, nie dotykając bierek.',
        'The player writes out the better line 3 moves deep without touching the pieces.',
      ],
      [
        'Rywale analizują partię osobno i porównują swoje punkty zwrotne.',
        'The two opponents analyse separately and compare their turning points.',
      ],
      [
        'Po własnej analizie gracz sprawdza wnioski programem szachowym.',
        'After their own analysis, the player checks the conclusions with a chess engine.',
      ],
    ],
    mistakes: [
      [
        'Szybkie przerzucanie ruchów bez pytania, po co zostały zagrane.',
        'Rushing through the moves without asking why they were played.',
      ],
    ],
    equipment: [['szachownice, bierki i zapisy partii', 'boards, pieces and game scores']],
    diagram: [fenElement(developedPosition)],
  }),

  drill('reflection', 'notacja-szachowa', {
    numbers: { age: [8, 99], minutes: [15, 25], players: [2, 20], levels: 'bi', intensity: 1 },
    tags: 'notacja zapis pamiec',
    familySafe: true,
    title: ['Notacja – zapisujemy partię', 'Notation – writing a game down'],
    summary: [
      'Gracze zapisują ruchy literami figur i nazwami pól, a potem sprawdzają, czy ktoś inny odtworzy z tego ich partię.',
      'Players record moves with piece letters and square names, then see whether someone else can replay the game from them.',
    ],
    setup: [
      'Każda para ma szachownicę z opisanymi brzegami, a każdy gracz blankiet i ołówek. Rysunek pokazuje pozycję po 1.e4 e5 2.Sf3, ze strzałką ostatniego ruchu.',
      'Each pair has a board with labelled edges, and each player a scoresheet and pencil. The diagram shows the position after 1.e4 e5 2.Nf3, with an arrow for the last move.',
    ],
    steps: [
      [
        'Podaj litery: K – król, H – hetman, W – wieża, G – goniec, S – skoczek; pionek nie ma litery. Zagraj 1.e4 e5 2.Sf3 i zapiszcie to razem: numer, ruch białych, ruch czarnych.',
        'Give the letters: K king, Q queen, R rook, B bishop, N knight; a pawn has none. Play 1.e4 e5 2.Nf3 and write it together: number, White’s move, Black’s move.',
      ],
      [
        'Dodaj znaki: x to bicie, + szach, # mat, 0-0 krótka roszada. Pokaż bez słów dalsze ruchy, a gracze niech je zapiszą: 2…Sc6 3.Gb5 a6 4.Gxc6 dxc6 5.0-0.',
        'Add the signs: x is a capture, + check, # mate, 0-0 short castling. Show the next moves in silence for the players to record: 2…Nc6 3.Bb5 a6 4.Bxc6 dxc6 5.0-0.',
      ],
      [
        'Pary grają 10 ruchów od pozycji początkowej. Oboje zapisują każdy ruch zaraz po jego wykonaniu, a co 5 ruchów porównują blankiety.',
        'Pairs play 10 moves from the starting position. Both write down each move as soon as it is made, and compare scoresheets every 5 moves.',
      ],
      [
        'Pary wymieniają się zapisami i odtwarzają cudzą partię na głos; jedyna para odtwarza własną. Jeśli pozycja końcowa się nie zgadza, szukają pierwszego niejasnego ruchu.',
        'Pairs swap scores and replay the other game aloud; a lone pair replays its own. If the final position does not match, they look for the first unclear move.',
      ],
    ],
    coaching: [
      [
        'Figurę pisz wielką literą, a pole małą: Gg5.',
        'Write the piece as a capital and the square in lower case: Bb5.',
      ],
      [
        'Gdy na pole mogą wejść dwie takie same figury, dopisz, która: Sbd2.',
        'When two like pieces can reach the square, say which one: Nbd2.',
      ],
    ],
    easier: [
      ['Używajcie pełnego zapisu, z polem wyjścia: Sg1–f3.', 'Use long notation, with the starting square: Ng1–f3.'],
    ],
    harder: [
      [
        'Podyktuj 1.f3 e5 2.g4 bez szachownicy i poproś o zapisanie mata (2…Hh4#).',
        'Dictate 1.f3 e5 2.g4 without a board and ask them to write down the mate (2…Qh4#).',
      ],
    ],
    mistakes: [
      [
        'Pominięty ruch rywala, po którym mylą się kolumny.',
        'A skipped reply that puts every later move in the wrong column.',
      ],
    ],
    equipment: [chessSets, ['blankiety do zapisu i ołówki', 'scoresheets and pencils']],
    diagram: [fenElement('rnbqkbnr/pppp1ppp/8/4p3/4P3/5N2/PPPP1PPP/RNBQKB1R'), squareArrow('move', 'g1', 'f3')],
  }),

  drill('reflection', 'blad-tygodnia', {
    numbers: { age: [7, 99], minutes: [12, 20], players: [2, 20], levels: 'bia', intensity: 1 },
    tags: 'blad nawyk refleksja',
    familySafe: true,
    title: ['Błąd tygodnia', 'Mistake of the week'],
    summary: [
      'Każdy wybiera jeden własny błąd z ostatnich partii i zamienia go w krótki nawyk, który da się sprawdzić za tydzień.',
      'Everyone picks one mistake from their recent games and turns it into a short habit that can be checked a week later.',
    ],
    setup: [
      'Usiądźcie w kręgu wokół jednej szachownicy. Każdy ma kartkę i ołówek oraz w pamięci lub w zapisie jedną partię z tego tygodnia.',
      'Sit in a circle round one board. Everyone has a slip of paper, a pencil and one game from this week, remembered or written down.',
    ],
    steps: [
      [
        'Zacznij od siebie: pokaż własny błąd i powiedz, skąd się wziął, np. „Tak mnie zajął mój atak, że umknął mi goniec rywala”.',
        'Go first: show a mistake of your own and say where it came from, such as “I was so busy attacking that I never saw my opponent’s bishop.”',
      ],
      [
        'Daj 4 minuty na rozmowę w parach. Każdy opowiada o jednym błędzie, a partner pyta tylko: „Co wtedy przyciągnęło twoją uwagę, a co ci umknęło?”.',
        'Allow 4 minutes in pairs. Each describes one mistake, and the partner asks only: “What had your attention then, and what did you miss?”',
      ],
      [
        'Każdy zapisuje nawyk w jednym zdaniu, np. „Zanim dotknę bierki, sprawdzam, co atakuje ostatni ruch rywala”, i rysuje pod nim 5 kratek. Chętni czytają go grupie.',
        'Everyone writes a habit in one sentence, such as “Before I touch a piece, I check what the last move attacks”, and draws 5 boxes under it. Volunteers read theirs out.',
      ],
      [
        'Przez 5 następnych partii gracz czyta kartkę przed grą, a po grze zaznacza kratkę, jeśli nawyku dopilnował. Za tydzień zacznij zajęcia od przejrzenia kartek.',
        'For the next 5 games the player reads the slip beforehand and ticks a box afterwards if they kept the habit. Open next week’s session by looking at the slips.',
      ],
    ],
    coaching: [
      [
        'Mów o ruchu, nie o sobie: „przeoczony szach”, a nie „nie umiem grać”.',
        'Talk about the move, not yourself: “a missed check”, not “I’m no good”.',
      ],
      ['Jeden nawyk na tydzień wystarczy.', 'One habit a week is enough.'],
    ],
    easier: [
      [
        'Daj do wyboru trzy gotowe nawyki, z obrazkami.',
        'Offer three ready-made habits, with pictures, to choose from.',
      ],
    ],
    harder: [
      [
        'Gracz przegląda 5 zapisanych partii i wybiera błąd, który powtarza się najczęściej.',
        'The player goes through 5 recorded games and picks the mistake that recurs most.',
      ],
    ],
    mistakes: [
      [
        'Postanowienie „będę uważać”, którego nie da się sprawdzić.',
        'A resolution such as “I’ll be careful”, which cannot be checked.',
      ],
    ],
    equipment: [['szachownica z bierkami, kartki i ołówki', 'a chess set, paper and pencils']],
    diagram: null,
  }),

  drill('reflection', 'etykieta-i-fair-play', {
    numbers: { age: [6, 99], minutes: [10, 20], players: [2, 30], levels: 'bia', intensity: 1 },
    tags: 'fair-play etykieta wartosci',
    familySafe: true,
    title: ['Etykieta i fair play przy szachownicy', 'Manners and fair play at the board'],
    summary: [
      'W krótkich scenkach gracze ćwiczą powitanie, ciszę, zasadę dotkniętej bierki oraz wygrywanie i przegrywanie z klasą.',
      'In short scenes, players practise the greeting, silence, the touch-move rule and how to win and lose with grace.',
    ],
    setup: [
      'Postaw na środku stolik z szachownicą. Przygotuj 4 karty ze scenkami: cofanie ruchu, podpowiadający kolega, przechwałki po wygranej, złość po przegranej.',
      'Put a table with a board in the middle. Prepare 4 scene cards: taking a move back, a friend giving hints, boasting after a win, anger after a loss.',
    ],
    steps: [
      [
        'Odegraj z ochotnikiem początek partii, celowo źle: nie witaj się, stukaj bierką i cofnij ruch. Dzieci wołają „stop” przy każdym uchybieniu.',
        'Act out the start of a game with a volunteer, badly on purpose: skip the greeting, tap a piece and take a move back. The children call “stop” at each lapse.',
      ],
      [
        'Ustalcie zasady: przed partią podajemy rękę, gramy w ciszy, dotknięta bierka idzie, jeśli ma ruch, a puszczona zostaje. Kto chce ją tylko wyrównać, mówi przedtem „poprawiam”.',
        'Agree the rules: shake hands first, play in silence, a touched piece moves if it can and a released piece stays. To straighten a piece, say “I adjust” beforehand.',
      ],
      [
        'Pary losują scenki i mają 2 minuty na przygotowanie dobrego zakończenia. Po każdej zapytaj, jak czuł się rywal i kiedy trzeba zawołać sędziego.',
        'Pairs draw a scene and have 2 minutes to prepare a good ending. After each, ask how the opponent felt and when the arbiter should be called.',
      ],
      [
        'Wszyscy grają 3-minutową partię na próbę. Bez względu na wynik kończą ją uściskiem dłoni, słowami „dziękuję za partię” i wspólnym ustawieniem bierek.',
        'Everyone plays a 3-minute practice game. Whatever the result, it ends with a handshake, “thank you for the game” and setting up the pieces together.',
      ],
    ],
    coaching: [
      [
        'Myśl z rękami na kolanach, a po bierkę sięgaj, gdy znasz ruch.',
        'Think with your hands in your lap, and reach out only when you know your move.',
      ],
      [
        'Po przegranej wolno się smucić, ale rywalowi dziękujesz zawsze.',
        'It is fine to be sad after a loss, but you always thank your opponent.',
      ],
    ],
    easier: [
      [
        'Z najmłodszymi ćwicz tylko powitanie, ciszę i podziękowanie.',
        'With the youngest, practise only the greeting, silence and the thank-you.',
      ],
    ],
    harder: [
      [
        'Gracze po kolei są sędzią i rozstrzygają spory, np. o nieprawidłowy ruch lub dzwoniący telefon.',
        'Players take turns as arbiter and settle disputes, such as an illegal move or a ringing phone.',
      ],
    ],
    mistakes: [
      ['Mówienie „poprawiam” dopiero po dotknięciu bierki.', 'Saying “I adjust” only after touching the piece.'],
    ],
    equipment: [chessSets, ['karty ze scenkami (4)', 'scene cards (4)']],
    diagram: null,
  }),
];
