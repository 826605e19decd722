/*
 * Builds the bilingual basketball exercise collection as plain data and exports it as one array.
 * The notation helpers first turn names, quantities and court positions into shared equipment and
 * drawing pieces, and the drill entries then combine those pieces with their own texts, number
 * ranges and arrows. All of this happens while the module loads, so a shared constant has to be
 * declared above the first entry that uses it. Several entries hold the very same constant, which
 * means that editing one piece changes each exercise that refers to it. Entries from the
 * progressions module are added after the ones written here.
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
import progressions from '../progressions/koszykowka';

/**
 * The two arguments are fixed once for the whole collection, so an entry passes just its category,
 * its slug and its content. Slugs are hyphenated Polish words without diacritics, and they differ
 * from one another here; keep a new one distinct, because two similar exercises are otherwise told
 * apart by title alone. Inside an entry, age, minutes and players are pairs running from low to
 * high: [8, 10] minutes means eight to ten. An open-ended age is written with 99 as its upper
 * bound.
 */
const drill = exerciseAuthoring('koszykowka', 'basketball');

/**
 * Bilingual text is a pair with Polish first and English second, the order followed by the titles,
 * summaries and steps below. Both halves are ordinary strings, so a swapped pair is easy to miss
 * when editing. The noun is plural because it is combined with different amounts: the helpers
 * below reuse it, and some entries pass it to counted directly with wording such as one per trio
 * or one per line. The shooting duel needs a single ball of a stated size, so it writes its own
 * singular text instead.
 */
const basketballs: Text = ['piłki do koszykówki', 'basketballs'];
/**
 * For exercises in which nobody waits for a ball, such as dribble tag or the closing walk. The
 * amount follows the group instead of being a fixed number: dribble tag with 8 to 24 players needs
 * 8 to 24 balls. Building the item once keeps the wording identical in the entries that share it.
 * An item needed by a single exercise is made in place, as the leg massage does with its mats.
 */
const ballEach = onePerPerson(basketballs);
/**
 * For exercises where two players work with one ball, whether they pass to each other or one
 * attacks and the other defends. The need is half the group: the one-on-one channel takes 4 to 16
 * players, so it calls for 2 to 8 balls. If an exercise is changed so that both partners hold a
 * ball, switch it to the per-person item and do not alter this one, since the passing exercises
 * share it.
 */
const ballPerPair = onePerPair(basketballs);
/**
 * The amount is given as a pair of phrases because it depends on how many baskets are in use,
 * which no single number can express. For example, the silent free throws put up to five players
 * at a basket and allow ten in all, so a full group uses two baskets and therefore two balls. The
 * phrase must be supplied in both languages, in the same Polish and English order as the item
 * name.
 */
const ballPerBasket = counted(basketballs, ['1 na kosz', '1 per basket']);
/**
 * Here the amount is a bare number, which reads the same in both languages and so needs no
 * translated pair. A range cannot be written this way, which is why the layup exercise gives the
 * string 4–6 twice, once for each language. In the give and go the second ball belongs to the
 * first waiting trio, so that it can start without waiting for the ball just used.
 */
const twoBalls = counted(basketballs, 2);
/**
 * Two sides can be told apart when just one of them wears bibs, so the amount is worded per team
 * and not per player. The phrase also lets one constant serve teams of different sizes: three bibs
 * in the three-a-side exercises and four in the four-a-side game. Where the number of wearers is
 * fixed, as with the two taggers in dribble tag, the entry counts the bibs itself.
 */
const teamBibs = counted(gear.bibs, ['dla jednej drużyny', 'for one team']);

/**
 * Positions are x, y pairs on a plan that runs from 0 to 100 along each side of the court, with x
 * along its length and y across it. This hoop lies near the left baseline, halfway across. Shot
 * arrows in the entries end at literal points close to it, such as [7.4, 50], and are not
 * calculated from this position. Moving the hoop would therefore leave them pointing at empty
 * floor until each one is adjusted by hand.
 */
const leftHoop = itemAt('hoop', 5.6, 50);
/**
 * The mirror image of the left hoop about the halfway line at x = 50: 100 − 5.6 = 94.4, with the
 * same y. The two numbers are written separately, so a change to one has to be repeated in the
 * other to keep the court symmetrical. Diagrams of play towards this end finish their shots just
 * short of it, for instance at [93, 52], and full-court exercises list both hoops.
 */
const rightHoop = itemAt('hoop', 94.4, 50);
/**
 * The key reaches from the baseline to x = 21 and is centred on the hoop: it starts at y = 34 and
 * is 32 high, so its middle is 34 + 16 = 50. Diagrams insert this array as a single entry without
 * spreading it, so they rely on nested lists being accepted. It already contains the left hoop;
 * adding that hoop again beside it would list it twice. Frame sequences do not repeat this group
 * in their own element lists, which hold the players, arrows and numbers of that moment.
 */
const basketAndKey = [rectZone(0, 34, 21, 32), leftHoop];
/**
 * The left half of the plan, 50 by 100 units. The tag exercise describes this area as 14×15 m,
 * which gives the scale: one unit of x is 14 / 50 = 0.28 m, while one unit of y is 15 / 100 = 0.15
 * m. The axes differ, so the same distance needs different numbers in each direction. Slalom cones
 * 3.5 m apart along the court are 12.5 units apart, but the 5 m wide defensive channel is 34 units
 * across, about 5.1 m.
 */
const halfCourt = rectZone(0, 0, 50, 100);
/**
 * This cone marks the middle of the free-throw line. Its x of 21 equals the depth of the key drawn
 * above, and its y of 50 lines it up with the hoop, so a change to the key's depth must be made
 * here too. At 0.28 m per unit, 21 is about 5.9 m from the baseline, in keeping with the 6 m given
 * for that line in the sprint exercise. No colour is passed, unlike the three coloured cones
 * around it in the shooting duel.
 */
const freeThrowSpot = coneAt(21, 50);

/** Numbered clockwise from the top left. */
const stationCorners: Point[] = [
  [4, 8],
  [28, 8],
  [28, 58],
  [4, 58],
];
/**
 * Each corner becomes a 20 by 30 box with its number centred near the top edge. The array index
 * starts at 0, hence the + 1. For the third corner, [28, 58], the box covers x 28 to 48 and y 58
 * to 88, and the number 3 sits at (38, 62). The order of the corners therefore decides the station
 * numbers, which the steps and the clockwise rotation refer to. Players and equipment are placed
 * inside the boxes by literal coordinates in both circuit exercises, so moving a corner means
 * moving them as well.
 */
const stationGrid = stationCorners.map(([x, y], index) => [rectZone(x, y, 20, 30), numberAt(x + 10, y + 4, index + 1)]);

/**
 * Entries are grouped from warm-up to cool-down, with the progressions spread in last, so the
 * result is one flat array. Text and drawing are linked by hand. In the give and go, the bracketed
 * numbers in a caption match markers in the same frame: numbersAt receives positions alone and
 * serves 1 and 2, while the second frame continues the count by passing 3 and 4 to numberAt. The
 * order of points in numberedPlayersAt likewise decides who is who, so keep it the same from frame
 * to frame when a player moves.
 */
export default [
  drill('warmup', 'berek-z-kozlowaniem-pilki', {
    numbers: { age: [7, 14], minutes: [8, 10], players: [8, 24], levels: 'bi', intensity: 4 },
    tags: 'kozlowanie zabawa berek kontrola-pilki dzieci',
    title: ['Berek z kozłowaniem piłki', 'Dribble tag'],
    summary: [
      'Kozłują wszyscy, także berki. Kto chce uciec, musi oderwać wzrok od piłki, a przy okazji rozgrzewa się w zwrotach i zrywach.',
      'Everyone dribbles, taggers included. To get away you have to take your eyes off the ball, and the turns and bursts do the warming up.',
    ],
    setup: [
      'Gra toczy się na połowie boiska (14×15 m), a przy ponad 12 osobach na całym. Każdy ma piłkę. Dwa berki (B) zakładają narzutki, reszta rozbiega się po polu.',
      'Play on half the court (14×15 m), or all of it with more than 12 players. Everyone has a ball. Two taggers (B) put on bibs and the rest spread out.',
    ],
    steps: [
      [
        'Na sygnał wszyscy ruszają z kozłem. Berek goni i wolną dłonią dotyka ramienia uciekającego; dotknięcie liczy się tylko wtedy, gdy sam nie przestał kozłować.',
        'On the signal everyone sets off dribbling. A tagger chases and touches a runner’s shoulder with the free hand; the tag counts only if the tagger is still dribbling.',
      ],
      [
        'Kto został dotknięty albo wybiegł za linię, staje w miejscu i unosi piłkę nad głowę.',
        'Anyone who is tagged or runs over a line stands still and holds the ball overhead.',
      ],
      [
        'Złapanego uwalnia kolega, który okrąży go z kozłem. W czasie okrążania nie wolno łapać żadnego z nich.',
        'A teammate frees a caught player by dribbling once around them. Neither can be tagged while this is happening.',
      ],
      [
        'Zagrajcie 5 rund po minucie, z 30 sekundami przerwy na zmianę berków. W drugiej i czwartej rundzie wszyscy kozłują słabszą ręką.',
        'Play 5 one-minute rounds, with a 30-second break to change taggers. In rounds two and four everyone uses the weaker hand.',
      ],
    ],
    coaching: [
      [
        'Zapytaj w biegu: „Gdzie są berki?”. Kto nie umie ich wskazać, wciąż patrzy na piłkę.',
        'Ask on the move, “Where are the taggers?” Whoever cannot point to them is still watching the ball.',
      ],
      [
        'W tłoku kozioł schodzi do kolan, na wolnym polu może sięgać biodra.',
        'In a crowd the dribble drops to the knee; in open space it can rise to the hip.',
      ],
      [
        'Chwal ucieczkę zwodem i zmianą kierunku, żeby nie wygrywała sama szybkość.',
        'Praise escapes made with a fake and a change of direction, so that speed alone does not win.',
      ],
    ],
    easier: [
      ['Wszyscy poruszają się marszem, a goni tylko jeden berek.', 'Everyone walks, and there is only one tagger.'],
    ],
    harder: [
      [
        'Dodaj trzeciego berka; przy uwalnianiu trzeba kozłować ręką dalszą od kolegi.',
        'Add a third tagger; a rescuer must dribble with the hand further from the teammate.',
      ],
    ],
    mistakes: [
      [
        'Łapanie piłki i bieg z nią pod pachą, gdy berek jest tuż-tuż.',
        'Picking the ball up and running with it when a tagger gets close.',
      ],
      ['Czekanie w narożniku, z którego nie ma potem dokąd uciec.', 'Waiting in a corner that leaves no way out.'],
    ],
    safety: [
      [
        'Berek dotyka, nie popycha. Po zgubioną piłkę idziemy z podniesioną głową i nie rzucamy się po nią pod cudze nogi.',
        'Taggers touch and never push. Fetch a lost ball with your head up and do not dive for it among other people’s legs.',
      ],
    ],
    equipment: [ballEach, counted(gear.bibs, 2)],
    diagram: [
      halfCourt,
      numberedPlayersAt('A', [16, 26], [40, 16], [36, 72], [10, 80], [8, 60]),
      playerAt(28, 38, 'B', 'B'),
      playerAt(24, 60, 'B', 'B'),
      pointArrow('dribble', [26, 36], [19, 29]),
      pointArrow('dribble', [14, 22], [5, 10]),
      pointArrow('dribble', [26, 62], [33, 69]),
      pointArrow('dribble', [38, 68], [46, 48]),
    ],
  }),

  drill('warmup', 'kozlowanie-do-czterech-kolorow', {
    numbers: { age: [5, 10], minutes: [6, 10], players: [2, 20], levels: 'b', intensity: 2 },
    tags: 'kozlowanie koordynacja zabawa dzieci reakcja',
    familySafe: true,
    title: ['Kozłowanie do czterech kolorów', 'Dribble to the colour'],
    summary: [
      'Dzieci wędrują z piłką do pachołka w wywołanym kolorze. Pierwsze kozły w ruchu, połączone ze słuchaniem i rozglądaniem się.',
      'Children take the ball to the cone of the colour called. Their first dribbles on the move come with listening and looking around.',
    ],
    setup: [
      'Cztery kolorowe pachołki wyznaczają kwadrat 10×10 m. Dzieci stoją z piłkami w środku, trener z boku. W domu kolory wywołuje rodzic, a wystarczą cztery zabawki na podwórku, co 3 m.',
      'Four coloured cones mark a 10×10 m square. The children stand inside with a ball each, the coach to one side. At home a parent calls the colours, and four toys 3 m apart in the yard will do.',
    ],
    steps: [
      [
        'Dzieci kozłują w miejscu: 10 razy jedną ręką i 10 razy drugą. Wskaż po kolei pachołki i nazwijcie razem ich kolory.',
        'The children dribble on the spot, 10 times with each hand. Point to the cones in turn and name the colours together.',
      ],
      [
        'Zawołaj kolor, na przykład „czerwony!”. Wszyscy idą z kozłem w stronę tego pachołka, stają w jego pobliżu i łapią piłkę oburącz.',
        'Call a colour, such as “red!” Everyone dribbles towards that cone, stops somewhere near it and catches the ball in both hands.',
      ],
      [
        'Na hasło „do domu!” dzieci wracają na środek, kozłując drugą ręką. Powtórz 6–8 razy, mieszając kolory.',
        'On “home!” the children dribble back to the middle with the other hand. Repeat 6–8 times, mixing up the colours.',
      ],
      [
        'Na koniec zamiast nazwy koloru podawaj zagadki: „trawa”, „słońce”, „truskawka”, „niebo”. Ostatnie trzy wymyślają dzieci.',
        'To finish, give clues instead of colours: “grass”, “sun”, “strawberry”, “sky”. The children think up the last three.',
      ],
    ],
    coaching: [
      [
        'Piłkę popychają palce. Jeśli słychać klaskanie, poproś, by dziecko ją „głaskało w dół”.',
        'The fingers push the ball. If you hear slapping, ask the child to “stroke it downwards”.',
      ],
      [
        'Nie nagradzaj pierwszego na miejscu, tylko każdego, komu piłka po drodze nie uciekła.',
        'Praise everyone whose ball did not escape on the way, rather than whoever arrives first.',
      ],
    ],
    easier: [
      [
        'Pięciolatki odbijają piłkę oburącz i łapią ją po każdym koźle.',
        'Five-year-olds bounce the ball with both hands and catch it every time.',
      ],
    ],
    harder: [
      [
        'Podaj dwa kolory naraz: dzieci odwiedzają je w tej kolejności, nie łapiąc piłki.',
        'Call two colours at once: the children visit them in that order without catching the ball.',
      ],
    ],
    mistakes: [
      [
        'Kozłowanie tuż przed stopami, przez co dziecko kopie własną piłkę.',
        'Bouncing right in front of the feet, so that the child kicks their own ball.',
      ],
    ],
    safety: [
      [
        'Przy pachołku dzieci stają na długość ręki od siebie i nie pochylają twarzy nad piłką.',
        'At the cone children stop an arm’s length apart and keep their faces away from the bounce.',
      ],
      [
        'Na podwórku wybierz równe miejsce, z którego piłka nie wytoczy się na ulicę.',
        'Outdoors, choose a level spot from which the ball cannot roll into the road.',
      ],
    ],
    equipment: [ballEach, ['pachołki w czterech kolorach (4)', 'cones in four colours (4)']],
    diagram: [
      coneAt(8, 16, 'red'),
      coneAt(44, 16, 'blue'),
      coneAt(44, 83, 'green'),
      coneAt(8, 83, 'yellow'),
      numberedPlayersAt('A', [22, 54], [30, 40], [32, 58]),
      playerAt(55, 50, 'coach', 'T'),
      pointArrow('dribble', [20, 50], [9, 25]),
      pointArrow('dribble', [28, 37], [13, 18]),
    ],
  }),

  drill('warmup', 'podania-w-biegu-parami', {
    numbers: { age: [10, 99], minutes: [8, 10], players: [4, 20], levels: 'bia', intensity: 3 },
    tags: 'podanie rozgrzewka dwutakt bieg pary',
    title: ['Podania w biegu parami', 'Passing on the run in pairs'],
    summary: [
      'Para przenosi piłkę przez całe boisko samymi podaniami i kończy dwutaktem. Rozgrzewa nogi i uczy podawać przed biegnącego.',
      'A pair carries the ball the length of the court by passing alone and ends with a layup. It warms the legs and teaches leading the runner.',
    ],
    setup: [
      'Dwa rzędy stoją przy linii końcowej, 5 m od siebie, przodem do dalekiego kosza. Każda para ma jedną piłkę. Pasy wzdłuż linii bocznych zostają wolne na powrót.',
      'Two lines stand at the baseline, 5 m apart, facing the far basket. Each pair has one ball. The strips along the sidelines stay clear for the way back.',
    ],
    steps: [
      [
        'Gracze 1 i 2 ruszają truchtem i bez kozłowania podają sobie piłkę sprzed klatki piersiowej, zawsze o krok przed partnera.',
        'Players 1 and 2 set off at a jog and exchange chest passes without dribbling, always aiming a step ahead of the partner.',
      ],
      [
        'Kto dostanie piłkę na wysokości linii rzutów wolnych, kończy dwutaktem, w razie potrzeby po jednym koźle. Partner zbiera.',
        'Whoever receives the ball level with the free-throw line finishes with a layup, after one dribble if needed. The partner rebounds.',
      ],
      [
        'Para wraca wzdłuż linii bocznej i zamienia się rzędami. Następna (3 i 4) startuje, gdy poprzednia minie połowę.',
        'The pair returns along the sideline and swaps lines. The next pair (3 and 4) starts when the one ahead crosses halfway.',
      ],
      [
        'Zróbcie trzy długości truchtem, trzy z podaniami kozłem i dwie żwawym biegiem.',
        'Do three lengths at a jog, three with bounce passes and two at a brisk run.',
      ],
    ],
    coaching: [
      [
        'Biodra i stopy biegną do kosza; do partnera obracają się tylko barki.',
        'Hips and feet head for the basket; only the shoulders turn to the partner.',
      ],
      [
        'Jeśli odbierający zwalnia, podanie było spóźnione. Niech pokaże dłońmi, gdzie chce piłkę.',
        'If the receiver slows down, the pass was behind them. Have them show with their hands where they want it.',
      ],
      [
        'Licz głośno „chwyt, podanie”: piłka opuszcza ręce przed trzecim krokiem.',
        'Call out “catch, pass”: the ball leaves the hands before a third step.',
      ],
    ],
    easier: [
      [
        'Zmniejsz odstęp do 3 m i pozwól na jeden kozioł przed każdym podaniem.',
        'Close the gap to 3 m and allow one dribble before each pass.',
      ],
    ],
    harder: [
      [
        'Para ma dotrzeć pod kosz najwyżej czterema podaniami, a piłka nie może dotknąć podłogi.',
        'The pair must reach the basket in four passes at most, and the ball may not touch the floor.',
      ],
    ],
    mistakes: [
      ['Bieg bokiem, krokiem dostawnym.', 'Shuffling sideways instead of running.'],
      ['Zbieganie się partnerów ku środkowi boiska.', 'Partners drifting together into the middle of the court.'],
    ],
    safety: [
      [
        'Nikt nie wraca środkiem: nadbiegająca para patrzy na piłkę, a nie przed siebie.',
        'Nobody comes back down the middle: the oncoming pair is watching the ball, not the way ahead.',
      ],
    ],
    equipment: [ballPerPair],
    diagram: [
      rightHoop,
      numberedPlayersAt('A', [9, 33], [9, 67], [3, 33], [3, 67]),
      pointArrow('run', [12, 31], [74, 31]),
      pointArrow('run', [12, 69], [80, 69], [88, 60]),
      pointArrow('pass', [12, 36], [30, 65]),
      pointArrow('pass', [34, 65], [53, 35]),
      pointArrow('pass', [57, 35], [77, 65]),
      pointArrow('shot', [88, 58], [93, 52]),
    ],
  }),

  drill('warmup', 'rzuty-spod-samego-kosza', {
    numbers: { age: [10, 99], minutes: [6, 8], players: [2, 12], levels: 'bia', intensity: 2 },
    tags: 'rzut technika-rzutu mikan nadgarstek rozgrzewka',
    title: ['Rzuty spod samego kosza', 'Shooting from close in'],
    summary: [
      'Najpierw rzuty o tablicę na przemian prawą i lewą ręką, potem z jednego, dwóch i trzech metrów. Nadgarstek łapie czucie piłki.',
      'First off the backboard with right and left hands in turn, then from one, two and three metres. The wrist finds its feel for the ball.',
    ],
    setup: [
      'Na wprost kosza ustaw pachołki 1, 2 i 3 m od tablicy; rzuca się, stojąc obok nich. Przy jednym koszu ćwiczy do czterech osób, każda z piłką. Czekający stoją za linią rzutów wolnych.',
      'Set cones 1, 2 and 3 m straight out from the backboard; players shoot from beside them. Up to four share a basket, each with a ball. Those waiting stand behind the free-throw line.',
    ],
    steps: [
      [
        'Gracz 1 zaczyna pod obręczą ćwiczeniem Mikana: odbicie z lewej nogi i rzut prawą ręką o tablicę, zbiórka, a potem to samo z drugiej strony, z prawej nogi lewą ręką. Po 6 rzutach wchodzi następny.',
        'Player 1 starts under the rim with the Mikan drill: off the left foot, bank it in right-handed, rebound, then the same on the other side, off the right foot with the left hand. After 6 shots the next player steps in.',
      ],
      [
        'Stań przy pierwszym pachołku i oddaj 3 rzuty jedną ręką, z drugą schowaną za plecami. Zbierz piłkę i wróć do kolejki.',
        'Stand by the first cone and take 3 one-handed shots, with the other hand behind your back. Collect the ball and rejoin the line.',
      ],
      [
        'Przy drugim pachołku dołóż z boku piłki rękę podtrzymującą i rzuć kolejne 3 razy.',
        'At the second cone add the guide hand on the side of the ball and shoot 3 more.',
      ],
      [
        'Przy trzecim oddaj 3 rzuty z wyraźnym ugięciem i wyprostem nóg. Policz trafienia, w których piłka nie dotknęła obręczy.',
        'At the third, take 3 shots with a clear bend and push of the legs. Count the baskets that did not touch the rim.',
      ],
    ],
    coaching: [
      [
        'Pod koszem piłka po zbiórce zostaje na wysokości brody, nie opada do brzucha.',
        'Under the basket the ball stays at chin height after the rebound and does not drop to the stomach.',
      ],
      [
        'Patrz na rotację: równy obrót wsteczny oznacza, że piłka zeszła z palca wskazującego i środkowego.',
        'Watch the spin: even backspin means the ball came off the index and middle fingers.',
      ],
      [
        'Z bliska też rzucamy łukiem. Piłka ma wpaść z góry, a nie przetoczyć się przez obręcz.',
        'Close shots need an arc too. The ball should drop in from above rather than roll over the rim.',
      ],
    ],
    easier: [
      [
        'Pod koszem rzucaj z obu nóg i tylko lepszą ręką; pomiń trzeci pachołek.',
        'Under the basket shoot off both feet with the stronger hand only, and skip the third cone.',
      ],
    ],
    harder: [
      [
        'Do następnego pachołka przechodzi się dopiero po dwóch czystych trafieniach z rzędu.',
        'A player moves back a cone only after two clean baskets in a row.',
      ],
    ],
    mistakes: [
      [
        'Stawanie pod samą tablicą, skąd nie ma już kąta do rzutu.',
        'Standing right under the backboard, where there is no angle left.',
      ],
      ['Sztywny nadgarstek i wypychanie piłki barkiem.', 'A stiff wrist, with the shoulder shoving the ball.'],
    ],
    safety: [
      [
        'Pod obręczą jest jedna osoba naraz. Na czas rzutów spod kosza zabierz najbliższy pachołek, żeby nikt na nim nie wylądował.',
        'One person under the rim at a time. Take the nearest cone away during the Mikan drill so that nobody lands on it.',
      ],
    ],
    equipment: [ballEach, counted(gear.cones, 3)],
    diagram: [
      basketAndKey,
      conesAt([8, 50], [11.5, 50], [15, 50]),
      textAt(13, 60, '1 · 2 · 3 m'),
      numberedPlayersAt('A', [14, 38], [26, 42], [31, 42]),
      pointArrow('shot', [12, 39.5], [6.2, 46]),
    ],
  }),

  drill('technique', 'slalom-ze-zmiana-reki', {
    numbers: { age: [8, 14], minutes: [10, 12], players: [6, 16], levels: 'bi', intensity: 3 },
    tags: 'kozlowanie slalom zmiana-reki technika dwutakt',
    title: ['Slalom ze zmianą ręki', 'Crossover slalom'],
    summary: [
      'Każdy pachołek to obrońca, którego mija się z piłką w dalszej ręce. Slalom uczy niskiej zmiany przed sobą i kończy się rzutem.',
      'Each cone is a defender, to be passed with the ball in the far hand. The slalom teaches a low crossover and ends with a shot.',
    ],
    setup: [
      'Wzdłuż boiska ustaw dwa tory po 4 pachołki, co 3,5 m. Przed każdym torem staje rząd graczy z piłkami. Oba tory prowadzą do tego samego kosza, jeden z prawej, drugi z lewej strony.',
      'Lay out two lanes of 4 cones along the court, 3.5 m apart. A line of players with balls waits at each. Both lanes lead to the same basket, one from the right and one from the left.',
    ],
    steps: [
      [
        'Przejdź slalom marszem. Mijając pachołek z prawej strony, kozłuj prawą ręką, a mijając z lewej – lewą.',
        'Walk the slalom first. Going to the right of a cone, dribble with the right hand; going to the left, use the left.',
      ],
      [
        'Między pachołkami przełóż piłkę jednym niskim kozłem przed sobą i odepchnij się zewnętrzną nogą w nowym kierunku.',
        'Between cones switch hands with one low bounce in front of you and push off the outside foot in the new direction.',
      ],
      [
        'Za ostatnim pachołkiem przyspiesz do kosza i rzuć z dwutaktu. Zbierz piłkę i wróć wzdłuż linii bocznej do drugiego rzędu.',
        'After the last cone speed up to the basket and shoot a layup. Collect the ball and return along the sideline to the other line.',
      ],
      [
        'Rzędy startują na przemian, gdy poprzednik z sąsiedniego toru minie drugi pachołek. Każdy robi 2 przejścia marszem i 6 biegiem.',
        'The lines start alternately, as the player in the other lane passes the second cone. Everyone walks it twice and runs it 6 times.',
      ],
    ],
    coaching: [
      [
        'Zmiana ręki odbywa się poniżej kolan; wyższy kozioł obrońca by wybił.',
        'The crossover stays below the knees; a defender would knock a higher bounce away.',
      ],
      [
        'Wolne przedramię osłania piłkę od strony pachołka.',
        'The free forearm shields the ball on the side of the cone.',
      ],
      [
        'Szukaj zmiany tempa: spokojnie do pachołka, dwa szybkie kroki po zmianie.',
        'Look for a change of pace: easy up to the cone, two quick steps after the crossover.',
      ],
    ],
    easier: [
      [
        'Zatrzymaj się przed pachołkiem, zmień rękę w miejscu, a na końcu rzuć po zatrzymaniu.',
        'Stop in front of each cone, change hands on the spot, and shoot from a standstill at the end.',
      ],
    ],
    harder: [
      ['Zmieniaj rękę kozłem między nogami lub za plecami.', 'Change hands between the legs or behind the back.'],
    ],
    mistakes: [
      ['Cały slalom pokonany lepszą ręką.', 'Doing the whole slalom with the stronger hand.'],
      [
        'Podkładanie dłoni pod piłkę i przenoszenie jej na drugą stronę.',
        'Getting the palm under the ball and carrying it across.',
      ],
      [
        'Szerokie łuki zamiast ostrego skrętu tuż przy pachołku.',
        'Wide curves instead of a sharp cut close to the cone.',
      ],
    ],
    safety: [
      [
        'Tory schodzą się pod koszem. Kto dobiega drugi, czeka z kozłem, aż poprzednik zabierze piłkę.',
        'The lanes meet under the basket. Whoever arrives second dribbles on the spot until the first has cleared the ball.',
      ],
    ],
    equipment: [ballEach, counted(gear.cones, 8)],
    diagram: [
      rightHoop,
      conesAt(...rowPoints([24, 36.5, 49, 61.5], [26, 74])),
      numberedPlayersAt('A', [11, 26], [11, 74], [5, 26], [5, 74]),
      pointArrow('dribble', [14, 26], [24, 16], [36.5, 36], [49, 16], [61.5, 36], [74, 30], [86, 39]),
      pointArrow('dribble', [14, 74], [24, 84], [36.5, 64], [49, 84], [61.5, 64], [74, 70], [86, 61]),
      pointArrow('shot', [87, 40], [92.5, 47]),
      pointArrow('shot', [87, 60], [92.5, 53]),
    ],
  }),

  drill('technique', 'trzy-podania-oburacz', {
    numbers: { age: [8, 16], minutes: [10, 12], players: [4, 24], levels: 'bi', intensity: 2 },
    tags: 'podanie podanie-oburacz technika pary chwyt',
    title: ['Trzy podania oburącz', 'Three two-handed passes'],
    summary: [
      'Sprzed klatki piersiowej, kozłem i znad głowy: pary ćwiczą trzy podstawowe podania oraz chwyt, po którym piłka zostaje w rękach.',
      'Chest, bounce and overhead: pairs practise the three basic passes and a catch that keeps the ball in the hands.',
    ],
    setup: [
      'Partnerzy stają naprzeciw siebie w odległości 4–5 m, z jedną piłką. Pary tworzą dwa szeregi, co najmniej 2 m jedna od drugiej, więc wszystkie piłki latają równolegle.',
      'Partners face each other 4–5 m apart with one ball. The pairs form two rows, at least 2 m from one pair to the next, so that all the balls travel in parallel.',
    ],
    steps: [
      [
        'Podanie sprzed klatki: zrób krok do partnera, wyprostuj ręce i skończ z kciukami w dół. Celuj w jego mostek. Każdy podaje 15 razy.',
        'Chest pass: step towards your partner, straighten the arms and finish with the thumbs down. Aim at the breastbone. Make 15 passes each.',
      ],
      [
        'Podanie kozłem: tym samym ruchem skieruj piłkę w podłogę w dwóch trzecich drogi, tak by doszła do pasa partnera. Znów po 15 podań.',
        'Bounce pass: with the same action send the ball into the floor two thirds of the way across, so that it reaches your partner’s waist. Again 15 each.',
      ],
      [
        'Podanie znad głowy: cofnijcie się o krok, unieście piłkę nad czoło i wyrzućcie ją przedramionami i nadgarstkami. Po 10 podań.',
        'Overhead pass: take a step back, hold the ball above the forehead and send it with forearms and wrists. Make 10 each.',
      ],
      [
        'Przez minutę podawajcie na zmianę wszystkimi trzema sposobami i liczcie czyste chwyty. W drugiej próbie pobijcie swój wynik.',
        'For one minute cycle through all three passes and count the clean catches. Try to beat your score at a second attempt.',
      ],
    ],
    coaching: [
      [
        'Siła bierze się z kroku. Gdy piłka nie dolatuje, sprawdź najpierw nogi.',
        'The power comes from the step. When a pass falls short, check the legs first.',
      ],
      [
        'Odbierający wysuwa dłonie, z kciukami blisko siebie, i wyhamowuje piłkę, uginając łokcie.',
        'The receiver reaches out with the thumbs close together and cushions the ball by bending the elbows.',
      ],
      [
        'Obie ręce prostują się równo; boczna rotacja zdradza, że pracuje tylko jedna.',
        'Both arms extend evenly; sidespin shows that only one is working.',
      ],
    ],
    easier: [
      [
        'Stańcie 3 m od siebie z lżejszą piłką i zacznijcie od podań kozłem.',
        'Stand 3 m apart with a lighter ball and begin with bounce passes.',
      ],
    ],
    harder: [
      [
        'Przed każdym podaniem zamarkuj inne: pokaż górą, podaj kozłem.',
        'Fake a different pass before each one: show overhead, then bounce it.',
      ],
    ],
    mistakes: [
      ['Łokcie rozstawione szeroko na boki.', 'Elbows sticking out wide.'],
      ['Zamach zza karku przy podaniu znad głowy.', 'Winding up behind the neck for the overhead pass.'],
      [
        'Przyjmowanie piłki na brzuch zamiast w dłonie.',
        'Trapping the ball against the stomach instead of catching it.',
      ],
    ],
    safety: [
      [
        'Podajemy tylko do kogoś, kto patrzy. Palce przy chwycie są skierowane w górę, nie w stronę piłki, bo tak najłatwiej je wybić.',
        'Pass only to someone who is looking. Catch with the fingers pointing up, not at the ball, which is how they get jammed.',
      ],
    ],
    equipment: [ballPerPair],
    diagram: [
      numberedPlayersAt('A', [30, 33], [30, 67], [50, 33], [50, 67], [70, 33], [70, 67]),
      itemsAt('ball', [33.5, 35], [53.5, 35], [73.5, 35]),
      pointArrow('pass', [30, 38], [30, 62]),
      pointArrow('pass', [50, 38], [50, 62]),
      pointArrow('pass', [70, 38], [70, 62]),
    ],
  }),

  drill('technique', 'rzut-z-miejsca-w-trojkach', {
    numbers: { age: [9, 15], minutes: [12, 15], players: [6, 18], levels: 'bi', intensity: 2 },
    tags: 'rzut technika-rzutu rzut-z-miejsca tor-lotu nadgarstek',
    title: ['Rzut z miejsca w trójkach', 'The set shot in threes'],
    summary: [
      'Jeden rzuca, drugi zbiera, trzeci podaje. Serie z trzech bliskich pozycji utrwalają ustawienie stóp, łokcia i wysoki łuk piłki.',
      'One shoots, one rebounds, one feeds. Sets from three close spots groove the feet, the elbow and a high arc.',
    ],
    setup: [
      'Trzy kolorowe pachołki stoją około 3 m od kosza: na wprost i skośnie po obu stronach. Rzucający (1) zaczyna przy czerwonym, zbierający czeka pod koszem, podający z boku. Na kosz przypadają najwyżej dwie trójki.',
      'Three coloured cones stand about 3 m from the basket: in front and at an angle on each side. The shooter (1) starts at red, the rebounder waits under the basket and the feeder to one side. No more than two trios share a basket.',
    ],
    steps: [
      [
        'Ustaw stopy na szerokość bioder, tę po stronie ręki rzucającej o pół buta z przodu. Ugnij kolana i pokaż dłonie podającemu.',
        'Set your feet hip-width apart, with the one on the shooting side half a shoe ahead. Bend the knees and show your hands to the feeder.',
      ],
      [
        'Po chwycie ułóż piłkę na palcach ręki rzucającej, z łokciem pod nią. Druga dłoń tylko przytrzymuje ją z boku.',
        'After the catch rest the ball on the fingers of the shooting hand, elbow underneath. The other hand only steadies it from the side.',
      ],
      [
        'Jednym ruchem wyprostuj nogi i rękę, a na końcu zegnij nadgarstek. Zostaw rękę w górze, dopóki piłka nie doleci do kosza.',
        'Straighten legs and arm in one movement and finish with a flick of the wrist. Leave the arm up until the ball reaches the basket.',
      ],
      [
        'Zbierający oddaje piłkę podającemu, a ten rzucającemu. Po 8 rzutach zmieńcie role; gdy rzucą wszyscy, przejdźcie do niebieskiego, a potem zielonego pachołka.',
        'The rebounder gives the ball to the feeder, who passes to the shooter. Change roles after 8 shots; when all have shot, move on to the blue cone and then the green.',
      ],
    ],
    coaching: [
      [
        'Stań za rzucającym: stopa, łokieć i dłoń powinny układać się w linię do obręczy.',
        'Stand behind the shooter: foot, elbow and hand should line up with the rim.',
      ],
      [
        'Płaski rzut poprawisz jedną uwagą: łokieć kończy wyżej niż brwi.',
        'One cue mends a flat shot: the elbow finishes above the eyebrows.',
      ],
      [
        'Pudło za krótkie to zwykle sprawa nóg, pudło w bok – ręki. Poprawiaj jedną rzecz naraz.',
        'A short miss is usually the legs and a wide miss the arm. Correct one thing at a time.',
      ],
    ],
    easier: [
      [
        'Przysuń pachołki na 2 m i daj piłkę w rozmiarze 5; jeśli się da, obniż kosz.',
        'Bring the cones in to 2 m and use a size 5 ball; lower the basket if you can.',
      ],
    ],
    harder: [
      [
        'Dobiegnij do pachołka dwa kroki, złap piłkę w naskoku i rzuć bez poprawiania stóp.',
        'Take two running steps to the cone, catch in a jump stop and shoot without resetting the feet.',
      ],
    ],
    mistakes: [
      ['Pchanie piłki obiema rękami sprzed klatki.', 'Pushing the ball from the chest with both hands.'],
      [
        'Zatrzymanie piłki nad głową, gdy nogi już się wyprostowały.',
        'Pausing with the ball overhead after the legs have straightened.',
      ],
      [
        'Odprowadzanie piłki wzrokiem zamiast patrzenia na obręcz.',
        'Following the ball with the eyes instead of looking at the rim.',
      ],
    ],
    safety: [
      [
        'Dwie trójki przy jednym koszu rzucają na przemian, żeby zbierający nie dostał drugą piłką w głowę.',
        'Two trios at one basket shoot in turn, so that a rebounder is not hit on the head by the other ball.',
      ],
    ],
    equipment: [
      counted(basketballs, ['1 na trójkę', '1 per trio']),
      ['kolorowe pachołki (3 na kosz)', 'coloured cones (3 per basket)'],
    ],
    diagram: [
      basketAndKey,
      coneAt(13, 35, 'red'),
      coneAt(16.5, 50, 'blue'),
      coneAt(13, 65, 'green'),
      playerAt(16, 29, 'A', '1'),
      playersAt('neutral', [5, 60], [27, 58]),
      pointArrow('shot', [15.5, 36], [7.4, 48]),
      pointArrow('pass', [7.5, 59], [24.5, 58]),
      pointArrow('pass', [26, 54], [18, 33]),
    ],
  }),

  drill('technique', 'dwutakt-z-obu-stron', {
    numbers: { age: [10, 18], minutes: [12, 15], players: [6, 16], levels: 'bia', intensity: 3 },
    tags: 'dwutakt rzut-z-biegu kozlowanie technika wejscie-pod-kosz',
    title: ['Dwutakt z obu stron kosza', 'Layups from both sides'],
    summary: [
      'Od samych kroków do wejścia z kozłem: rytm „prawa, lewa, w górę” i miękki rzut o tablicę, najpierw z prawej, potem z lewej strony.',
      'From the bare steps to a full drive: the “right, left, up” rhythm and a soft shot off the board, first from the right and then from the left.',
    ],
    setup: [
      'Rząd z piłkami stoi na prawym skrzydle, 7 m od kosza. Pachołek 3,5 m od obręczy wskazuje miejsce ostatniego kozła. Po drugiej stronie kosza czeka zbierający.',
      'A line with balls stands on the right wing, 7 m from the basket. A cone 3.5 m from the rim marks the last dribble. A rebounder waits on the other side of the basket.',
    ],
    steps: [
      [
        'Zacznij od pachołka, bez kozła: krok prawą, krok lewą, wyskok z prawym kolanem w górze i rzut prawą ręką. Powtórz 3 razy, mówiąc rytm na głos.',
        'Start at the cone with no dribble: step right, step left, jump with the right knee up and shoot right-handed. Do it 3 times, saying the rhythm aloud.',
      ],
      [
        'Teraz rusz ze skrzydła, kozłując prawą ręką. Przy pachołku złap piłkę oburącz, zrób te same dwa kroki i połóż ją w bliższy górny róg prostokąta na tablicy.',
        'Now start from the wing, dribbling right-handed. Gather the ball at the cone, take the same two steps and lay it on the near top corner of the square on the backboard.',
      ],
      [
        'Zbierający łapie piłkę i idzie z nią na koniec rzędu, a rzucający zajmuje jego miejsce. Każdy wykonuje 6 wejść.',
        'The rebounder takes the ball to the back of the line and the shooter becomes the rebounder. Everyone drives 6 times.',
      ],
      [
        'Przenieście rząd i pachołek na lewą stronę i powtórzcie całość odwrotnie: lewa, prawa, rzut lewą ręką.',
        'Move the line and the cone to the left side and repeat it all the other way round: left, right, shoot left-handed.',
      ],
    ],
    coaching: [
      [
        'Pierwszy krok jest długi, drugi krótszy: to on zamienia rozpęd w skok do góry.',
        'The first step is long and the second shorter: that is the one that turns speed into height.',
      ],
      [
        'Kolano i ręka rzucająca unoszą się razem, jakby łączył je sznurek.',
        'The knee and the shooting hand rise together, as if tied by a string.',
      ],
      [
        'Po słabszej stronie chwal właściwą nogę i rękę, nawet jeśli piłka nie wpada.',
        'On the weaker side praise the correct foot and hand even when the ball does not go in.',
      ],
    ],
    easier: [
      [
        'Trzymaj piłkę na wyciągniętej dłoni przy pachołku; gracz zabiera ją w marszu i robi tylko dwa kroki.',
        'Hold the ball out at the cone; the player takes it while walking and makes just the two steps.',
      ],
    ],
    harder: [
      [
        'Wejście zaczyna się od podania w biegu, bez kozła.',
        'The drive starts from a pass caught on the run, with no dribble.',
      ],
      [
        'Przebiegnij pod obręczą i skończ z drugiej strony kosza.',
        'Run under the rim and finish on the far side of the basket.',
      ],
    ],
    mistakes: [
      [
        'Drobienie przed pachołkiem i trzeci krok z piłką.',
        'Stuttering before the cone and taking a third step with the ball.',
      ],
      ['Skok w dal, który kończy się za tablicą.', 'A long jump that ends behind the backboard.'],
      [
        'Zbyt mocny rzut, choć sam rozbieg daje piłce dość siły.',
        'Shooting too hard, when the run already gives the ball enough pace.',
      ],
    ],
    safety: [
      [
        'Zbierający nie wchodzi pod kosz, dopóki rzucający nie wyląduje. Jeśli ściana jest blisko linii końcowej, osłoń ją materacem.',
        'The rebounder stays out until the shooter has landed. If the wall is close to the baseline, pad it with a mat.',
      ],
    ],
    equipment: [counted(basketballs, ['4–6', '4–6']), counted(gear.cones, 1)],
    diagram: [
      basketAndKey,
      coneAt(17, 38),
      numberedPlayersAt('A', [24, 16], [29, 11], [34, 7]),
      playerAt(8, 72, 'neutral'),
      pointArrow('dribble', [22.5, 19], [15, 31]),
      pointArrow('run', [14.5, 32], [9.5, 41]),
      pointArrow('shot', [9, 41.5], [6, 47]),
    ],
    frames: [
      {
        caption: [
          'Gracz 1 kozłuje do pachołka i łapie piłkę oburącz.',
          'Player 1 dribbles to the cone and gathers the ball in both hands.',
        ],
        elements: [
          numberedPlayersAt('A', [24, 16], [29, 11], [34, 7]),
          playerAt(8, 72, 'neutral'),
          pointArrow('dribble', [22.5, 19], [14.5, 32]),
        ],
      },
      {
        caption: [
          'Prawa noga (1), lewa (2), wyskok i rzut o tablicę.',
          'Right foot (1), left foot (2), up and off the backboard.',
        ],
        elements: [
          numberedPlayersAt('A', [16, 28], [24, 16], [29, 11]),
          playerAt(8, 72, 'neutral'),
          numbersAt([10.5, 28], [6.5, 36]),
          pointArrow('run', [14.8, 31], [9.5, 41]),
          pointArrow('shot', [9, 41.5], [6, 47]),
        ],
      },
    ],
  }),

  drill('tactics', 'podaj-i-wyjdz-pod-kosz', {
    numbers: { age: [12, 18], minutes: [12, 15], players: [3, 12], levels: 'ia', intensity: 3 },
    tags: 'podaj-i-wyjdz ciecie gra-bez-pilki taktyka-ataku wspolpraca',
    title: ['Podaj i wyjdź pod kosz', 'Give and go'],
    summary: [
      'Po podaniu obrońca na moment zerka za piłką. Atakujący uczy się wykorzystać tę chwilę: zwód, cięcie do kosza i piłka z powrotem.',
      'After a pass the defender glances at the ball. The attacker learns to use that moment: a fake, a cut to the basket and the ball comes back.',
    ],
    setup: [
      'A stoi z piłką na wprost kosza, za linią rzutów za trzy, B na prawym skrzydle. Obrońca X kryje A. Pozostałe trójki czekają przy linii środkowej, pierwsza z drugą piłką.',
      'A has the ball at the top, outside the three-point line, and B is on the right wing. Defender X guards A. The other trios wait at halfway, the first with the second ball.',
    ],
    steps: [
      [
        'A podaje do B i robi dwa spokojne kroki w stronę przeciwną do piłki, pociągając za sobą X.',
        'A passes to B and takes two easy steps away from the ball, drawing X along.',
      ],
      [
        'A odpycha się zewnętrzną nogą i tnie do kosza między obrońcą a piłką, z ręką wyciągniętą po podanie.',
        'A pushes off the outside foot and cuts to the basket between the defender and the ball, one hand out for the pass.',
      ],
      [
        'B podaje kozłem przed biegnącego, A kończy dwutaktem. Po akcji A idzie do obrony, X na skrzydło, a B na środek.',
        'B leads the cutter with a bounce pass and A finishes with a layup. Then A becomes the defender, X goes to the wing and B to the top.',
      ],
      [
        'Przez pierwsze 5 minut X tylko towarzyszy. Potem broni naprawdę: jeśli zamknie drogę od strony piłki, A tnie za jego plecami.',
        'For the first 5 minutes X only shadows. After that the defence is live: if X shuts off the ball side, A cuts behind X’s back.',
      ],
    ],
    coaching: [
      [
        'O przewadze decyduje zmiana tempa: zwód w marszu, cięcie sprintem.',
        'The change of pace makes the gap: walk the fake, sprint the cut.',
      ],
      [
        'B po chwycie staje przodem do kosza i podaje, gdy tylko bark A minie obrońcę.',
        'B faces the basket on the catch and passes as soon as A’s shoulder is past the defender.',
      ],
      [
        'Kto nie dostał piłki, dobiega do obręczy i wychodzi do przeciwnego rogu, zwalniając środek.',
        'A cutter who does not get the ball runs on to the rim and out to the far corner, clearing the middle.',
      ],
    ],
    easier: [
      [
        'X stoi nieruchomo z rękami za plecami, a A może zrobić kozioł przed rzutem.',
        'X stands still with hands behind the back, and A may dribble once before shooting.',
      ],
    ],
    harder: [
      [
        'Dodaj obrońcę przy B i grajcie 2 na 2; kosz po cięciu liczy się podwójnie.',
        'Add a defender on B and play 2-on-2; a basket off a cut counts double.',
      ],
    ],
    mistakes: [
      ['Stanie po podaniu i przyglądanie się piłce.', 'Standing and watching the ball after the pass.'],
      [
        'Podanie zwrotne dopiero wtedy, gdy A jest już pod tablicą.',
        'Returning the pass only when A is already under the backboard.',
      ],
    ],
    safety: [
      [
        'Minięty obrońca odpuszcza: nie pcha w plecy i nie wbiega pod gracza, który jest w powietrzu.',
        'A beaten defender lets the play go: no push in the back and no running under a player who is in the air.',
      ],
    ],
    equipment: [twoBalls],
    diagram: [
      basketAndKey,
      playerAt(34, 50, 'A', 'A'),
      playerAt(21, 13, 'A', 'B'),
      playerAt(27, 54, 'B', 'X'),
      pointArrow('pass', [33, 46], [23, 17]),
      pointArrow('run', [31.5, 48], [24, 43], [12, 44]),
      pointArrow('pass', [19.5, 17], [13, 40]),
    ],
    frames: [
      {
        caption: [
          'A podaje na skrzydło (1) i odciąga obrońcę od piłki (2).',
          'A passes to the wing (1) and draws the defender away from the ball (2).',
        ],
        elements: [
          playerAt(34, 50, 'A', 'A'),
          playerAt(21, 13, 'A', 'B'),
          playerAt(27, 54, 'B', 'X'),
          pointArrow('pass', [33, 46], [23, 17]),
          pointArrow('move', [34, 54], [32, 69]),
          numbersAt([32, 29], [37, 63]),
        ],
      },
      {
        caption: [
          'A tnie przed obrońcą (3), dostaje piłkę (4) i rzuca.',
          'A cuts in front of the defender (3), gets the ball back (4) and shoots.',
        ],
        elements: [
          playerAt(32, 65, 'A', 'A'),
          playerAt(21, 13, 'A', 'B'),
          playerAt(24, 66, 'B', 'X'),
          pointArrow('run', [31, 61], [25, 48], [13, 44]),
          pointArrow('pass', [19.5, 17], [13.5, 40]),
          pointArrow('shot', [12, 44], [7, 48]),
          numberAt(30, 45, 3),
          numberAt(13, 25, 4),
        ],
      },
    ],
  }),

  drill('tactics', 'zaslona-na-pilce-z-obrotem', {
    numbers: { age: [14, 99], minutes: [15, 20], players: [6, 15], levels: 'ia', intensity: 4 },
    tags: 'zaslona pick-and-roll taktyka-ataku obrona gra-3x3',
    title: ['Zasłona na piłce z obrotem do kosza', 'Pick and roll'],
    summary: [
      'Dwójkowa akcja w grze 3 na 3. Kozłujący korzysta z zasłony, patrzy, co robi obrona, i wybiera: wejście, podanie pod kosz albo do rogu.',
      'A two-player action inside 3-on-3. The ball handler uses the screen, reads the defence and picks the drive, the roller or the corner.',
    ],
    setup: [
      'Gracz 1 ma piłkę na wprost kosza, 5 stoi przy prawym końcu linii rzutów wolnych, 2 w lewym rogu. Kryją ich X1, X5 i X2. Kolejna trójka czeka za linią środkową.',
      'Player 1 has the ball at the top, 5 stands at the right end of the free-throw line and 2 in the left corner. X1, X5 and X2 guard them. The next trio waits beyond halfway.',
    ],
    steps: [
      [
        'Gracz 5 podbiega do boku X1 i staje nieruchomo: stopy szeroko, ręce przy tułowiu. Gracz 1 czeka, aż zasłona stanie.',
        'Player 5 runs up to X1’s side and stands still, feet wide and arms tucked in. Player 1 waits until the screen is set.',
      ],
      [
        'Gracz 1 mija zasłonę bark w bark i robi co najmniej dwa kozły. Wtedy 5 obraca się przodem do piłki i biegnie do kosza.',
        'Player 1 goes past the screen shoulder to shoulder and takes at least two dribbles. Then 5 pivots to face the ball and rolls to the basket.',
      ],
      [
        'Jeśli X5 zostaje z tyłu, 1 rzuca lub wchodzi. Jeśli wychodzi do piłki, 1 podaje do 5. Gdy pod kosz pomaga X2, wolny jest 2 w rogu.',
        'If X5 stays back, 1 shoots or drives. If X5 steps up to the ball, 1 passes to 5. When X2 helps under the basket, 2 is free in the corner.',
      ],
      [
        'Przećwiczcie każdy wariant 3 razy z umówioną obroną, potem grajcie swobodnie. Po 4 akcjach atak przechodzi do obrony, a obrona odpoczywa.',
        'Rehearse each option 3 times against an agreed defence, then play live. After 4 possessions the attack defends and the defence rests.',
      ],
    ],
    coaching: [
      [
        'Plecy zasłaniającego wskazują miejsce, do którego ma pobiec kozłujący.',
        'The screener’s back points to where the ball handler is meant to go.',
      ],
      [
        'Po akcji zapytaj gracza 1: „Co zrobił X5?”. Oceniaj wybór, nie trafienie.',
        'After the play ask player 1, “What did X5 do?” Judge the choice, not the basket.',
      ],
      [
        'Obrona rozmawia: X5 zawczasu woła, z której strony idzie zasłona i czy zmieniają krycie.',
        'The defence talks: X5 calls early which side the screen is on and whether they switch.',
      ],
    ],
    easier: [
      [
        'Grajcie 2 na 2, a X5 za każdym razem wychodzi do piłki.',
        'Play 2-on-2, with X5 stepping up to the ball every time.',
      ],
    ],
    harder: [
      [
        'Obrona może podwajać kozłującego, a atak ma 8 sekund na rzut.',
        'The defence may trap the ball handler, and the attack has 8 seconds to shoot.',
      ],
    ],
    mistakes: [
      [
        'Start przed ustawieniem zasłony, co kończy się faulem w ataku.',
        'Going before the screen is set, which ends in an offensive foul.',
      ],
      [
        'Luka przy zasłonie, przez którą X1 swobodnie przechodzi.',
        'Leaving a gap at the screen for X1 to slip through.',
      ],
    ],
    safety: [
      [
        'Zasłaniający nie wystawia biodra, kolana ani łokcia, a obrońcy, który go nie widzi, zostawia krok miejsca.',
        'The screener never sticks out a hip, knee or elbow, and leaves a step of room for a defender who cannot see the screen.',
      ],
      [
        'Dobieraj trójki o zbliżonej wadze; nastolatki nie zderzają się z dorosłymi.',
        'Match the trios by weight; teenagers should not be colliding with adults.',
      ],
    ],
    equipment: [ballPerBasket, teamBibs],
    diagram: [
      basketAndKey,
      playerAt(36, 52, 'A', '1'),
      playerAt(21, 30, 'A', '5'),
      playerAt(6, 94, 'A', '2'),
      playerAt(30, 52, 'B', 'X1'),
      playerAt(16, 36, 'B', 'X5'),
      playerAt(8, 78, 'B', 'X2'),
      pointArrow('run', [23, 33], [29.5, 45]),
    ],
    frames: [
      {
        caption: [
          'Zasłona stoi (1), a kozłujący mija ją bark w bark (2).',
          'The screen is set (1) and the ball handler goes past shoulder to shoulder (2).',
        ],
        elements: [
          playerAt(36, 52, 'A', '1'),
          playerAt(30, 44, 'A', '5'),
          playerAt(6, 94, 'A', '2'),
          playerAt(30, 52, 'B', 'X1'),
          playerAt(22, 40, 'B', 'X5'),
          playerAt(8, 78, 'B', 'X2'),
          pointArrow('dribble', [35.5, 48], [32, 35], [23, 24]),
          numbersAt([26, 47], [36, 31]),
        ],
      },
      {
        caption: [
          'X5 wychodzi do piłki, więc 5 biegnie do kosza i dostaje podanie.',
          'X5 steps up to the ball, so 5 rolls to the basket and gets the pass.',
        ],
        elements: [
          playerAt(23, 22, 'A', '1'),
          playerAt(29, 45, 'A', '5'),
          playerAt(6, 94, 'A', '2'),
          playerAt(30, 31, 'B', 'X1'),
          playerAt(16, 25, 'B', 'X5'),
          playerAt(8, 78, 'B', 'X2'),
          pointArrow('run', [26.5, 46], [14, 49]),
          pointArrow('pass', [22, 26], [15, 45]),
          pointArrow('shot', [13, 49], [7.4, 50]),
        ],
      },
    ],
  }),

  drill('tactics', 'obrona-1x1-w-korytarzu', {
    numbers: { age: [10, 99], minutes: [10, 12], players: [4, 16], levels: 'bia', intensity: 4 },
    tags: 'obrona obrona-1x1 slizg praca-nog pozycja-obronna',
    title: ['Obrona 1 na 1 w korytarzu', 'One-on-one defence in a channel'],
    summary: [
      'Obrońca cofa się ślizgiem przed kozłującym i pilnuje, by zawsze być między nim a koszem. Wygrywa nogami, a nie sięganiem po piłkę.',
      'The defender slides back in front of the dribbler, always staying between ball and basket. It is won with the feet, not by reaching.',
    ],
    setup: [
      'Czterema pachołkami wyznacz korytarz szeroki na 5 m, od linii środkowej do linii rzutów wolnych. A staje z piłką na jego początku, obrońca B na długość ręki przed nim, plecami do kosza.',
      'With four cones mark a channel 5 m wide from halfway to the free-throw line. A starts at its mouth with the ball and defender B an arm’s length in front, back to the basket.',
    ],
    steps: [
      [
        'B przyjmuje pozycję: stopy szerzej niż barki, biodra nisko, plecy proste. A kozłuje zygzakiem od brzegu do brzegu, na razie na pół szybkości.',
        'B gets into a stance: feet wider than the shoulders, hips low, back straight. A dribbles in a zigzag from edge to edge, at half speed for now.',
      ],
      [
        'B przesuwa się ślizgiem, czyli niskim krokiem odstawno-dostawnym. Gdy A skręca, B cofa nogę po tej stronie i znów zamyka mu drogę.',
        'B slides: one foot steps out and the other follows, staying low. When A turns, B drops the foot on that side back and shuts the way again.',
      ],
      [
        'Za korytarzem zaczyna się gra: A ma 3 kozły na oddanie rzutu. B unosi rękę do piłki, a po rzucie zastawia i zbiera.',
        'Beyond the channel the play is live: A has 3 dribbles to get a shot off. B raises a hand to the ball, then boxes out and rebounds.',
      ],
      [
        'Wróćcie bokiem i zamieńcie się rolami. Każdy broni 5 razy i dostaje punkt za każdą akcję bez straconego kosza i bez faulu.',
        'Return along the side and swap roles. Everyone defends 5 times, scoring a point for each stop without a foul.',
      ],
    ],
    coaching: [
      [
        'Obrońca patrzy na pępek rywala: piłką i głową da się zmylić, tułowiem nie.',
        'The defender watches the attacker’s navel: the ball and the head can fake, the trunk cannot.',
      ],
      [
        'Pierwsza rusza noga bliższa kierunku ruchu, a pięty nigdy się nie stykają.',
        'The foot nearer the direction of travel moves first, and the heels never touch.',
      ],
      [
        'Minięty gracz przestaje się ślizgać: obraca się, wyprzedza rywala biegiem i wraca do pozycji.',
        'A beaten player stops sliding: turn, sprint ahead of the dribbler and get back into the stance.',
      ],
    ],
    easier: [
      [
        'Zwęź korytarz do 3 m, a A niech idzie i zapowiada każdy skręt.',
        'Narrow the channel to 3 m and have A walk and announce each turn.',
      ],
    ],
    harder: [
      [
        'A może mijać od pierwszego kozła, a B ma go spychać na słabszą rękę.',
        'A may attack from the first dribble, and B must force A onto the weaker hand.',
      ],
    ],
    mistakes: [
      ['Krzyżowanie nóg w ślizgu.', 'Crossing the feet in the slide.'],
      ['Sięganie po piłkę z ciężarem ciała na palcach.', 'Lunging for the ball with the weight on the toes.'],
      ['Wyskok do każdego zwodu rzutowego.', 'Jumping at every shot fake.'],
    ],
    safety: [
      [
        'Obrońca porusza się tyłem, więc następna para rusza dopiero wtedy, gdy pole pod koszem jest puste.',
        'The defender is moving backwards, so the next pair starts only when the area under the basket is empty.',
      ],
    ],
    equipment: [ballPerPair, counted(gear.cones, 4)],
    diagram: [
      leftHoop,
      rectZone(21, 33, 29, 34),
      conesAt(...rowPoints([21, 50], [33, 67])),
      playerAt(49, 50, 'A', 'A'),
      playerAt(43, 50, 'B', 'B'),
      pointArrow('dribble', [48, 46], [42, 37], [35, 60], [26, 39]),
      pointArrow('move', [41, 48], [36.5, 39], [29.5, 62], [20, 42]),
      pointArrow('shot', [17, 44], [7.4, 49]),
    ],
  }),

  drill('tactics', 'szybki-atak-3-na-2', {
    numbers: { age: [13, 99], minutes: [12, 18], players: [5, 15], levels: 'ia', intensity: 4 },
    tags: 'szybki-atak przewaga-liczebna przejscie podanie gra-3x2',
    title: ['Szybki atak trzech na dwóch', 'Three-on-two fast break'],
    summary: [
      'Trójka biegnie trzema pasami na dwóch obrońców. Uczy rozciągnąć obronę i znaleźć wolnego gracza, zanim przewaga zniknie.',
      'Three attackers fill three lanes against two defenders. They learn to stretch the defence and find the free player before the advantage is gone.',
    ],
    setup: [
      'Trójka startuje spod własnego kosza: 1 z piłką w środku, 2 i 3 przy liniach bocznych. Pod drugim koszem obrońcy stoją jeden za drugim: X przed linią rzutów wolnych, Y przy obręczy.',
      'The trio starts at its own basket: 1 in the middle with the ball, 2 and 3 by the sidelines. At the other end the defenders stand one behind the other: X above the free-throw line, Y by the rim.',
    ],
    steps: [
      [
        'Gracz 1 kozłuje szybko środkiem. Skrzydłowi 2 i 3 wyprzedzają piłkę i trzymają się linii bocznych aż do łuku rzutów za trzy.',
        'Player 1 pushes the ball up the middle. Wings 2 and 3 run ahead of it and hug the sidelines as far as the three-point arc.',
      ],
      [
        'Gracz 1 atakuje, dopóki X go nie zatrzyma. Wtedy podaje na skrzydło i zostaje przy linii rzutów wolnych.',
        'Player 1 attacks until X stops the ball, then passes to a wing and stays at the free-throw line.',
      ],
      [
        'Y wychodzi do piłki, a X cofa się pod kosz. Skrzydłowy rzuca, jeśli jest wolny; jeśli nie, szuka tnącego z drugiej strony albo oddaje do 1.',
        'Y takes the first pass and X drops to the basket. The wing shoots if open; if not, they look for the cutter on the far side or pass back to 1.',
      ],
      [
        'Akcję kończy kosz lub zbiórka obrony. Rzucający i ostatni podający zostają w obronie, reszta wraca bokiem. Grajcie 3 serie po 4 minuty.',
        'A basket or a defensive rebound ends the play. The shooter and the last passer stay to defend while the rest return along the side. Play 3 spells of 4 minutes.',
      ],
    ],
    coaching: [
      [
        'Gdy skrzydłowi zbiegają do środka za wcześnie, jeden obrońca kryje dwóch. Zatrzymaj akcję i pokaż to.',
        'When the wings come in too early, one defender can guard two. Freeze the play and show them.',
      ],
      [
        'Rzut ma paść najpóźniej po trzecim podaniu; w meczu obrona zdążyłaby już wrócić.',
        'The shot should come by the third pass; in a game the defence would be back by then.',
      ],
      [
        'Obrońcy dzielą się głośno zadaniami: „Piłka!” i „Kosz!”.',
        'The defenders share the jobs out loud: “Ball!” and “Basket!”',
      ],
    ],
    easier: [['Zacznijcie od linii środkowej, trzech na jednego.', 'Start from halfway, three against one.']],
    harder: [
      [
        'Trzeci obrońca wbiega z boku, gdy piłka minie połowę.',
        'A third defender runs in from the side as the ball crosses halfway.',
      ],
    ],
    mistakes: [
      [
        'Podanie, zanim którykolwiek obrońca wyszedł do piłki.',
        'Passing before either defender has committed to the ball.',
      ],
      ['Wyskok z piłką bez pomysłu, komu ją oddać.', 'Leaving the floor with the ball and no idea where it is going.'],
    ],
    safety: [
      [
        'Nie blokujemy dwutaktu od tyłu ani nie podstawiamy się pod rozpędzonego gracza. Za linią końcową muszą być 2 m wolnego miejsca.',
        'No blocking a layup from behind and no stepping in under a player at full speed. There must be 2 m of free space beyond the baseline.',
      ],
    ],
    equipment: [twoBalls, counted(gear.bibs, 2)],
    diagram: [
      leftHoop,
      rightHoop,
      numberedPlayersAt('A', [14, 50], [14, 12], [14, 88]),
      playerAt(74, 50, 'B', 'X'),
      playerAt(88, 50, 'B', 'Y'),
      pointArrow('dribble', [17, 50], [67, 50]),
      pointArrow('run', [17, 12], [66, 12], [81, 25]),
      pointArrow('run', [17, 88], [66, 88], [81, 75]),
    ],
    frames: [
      {
        caption: [
          'X zatrzymuje piłkę, więc 1 podaje do skrzydłowego 2.',
          'X stops the ball, so 1 passes to 2 on the wing.',
        ],
        elements: [
          numberedPlayersAt('A', [69, 50], [81, 20], [78, 82]),
          playerAt(75, 50, 'B', 'X'),
          playerAt(88, 50, 'B', 'Y'),
          pointArrow('pass', [70.5, 46], [79, 24]),
          pointArrow('run', [87.5, 46], [84, 29]),
        ],
      },
      {
        caption: [
          'Y wychodzi do piłki, X nie zdążył wrócić: 3 tnie, dostaje podanie i rzuca.',
          'Y comes out and X is late getting back: 3 cuts, takes the pass and shoots.',
        ],
        elements: [
          numberedPlayersAt('A', [72, 46], [81, 20], [78, 82]),
          playerAt(78, 50, 'B', 'X'),
          playerAt(87, 28, 'B', 'Y'),
          pointArrow('pass', [81.5, 24], [87, 58]),
          pointArrow('run', [79.5, 79], [87, 63]),
          pointArrow('shot', [88, 60], [93, 52.5]),
        ],
      },
    ],
  }),

  drill('conditioning', 'sprinty-do-czterech-linii', {
    numbers: { age: [12, 99], minutes: [8, 12], players: [4, 12], levels: 'bia', intensity: 5 },
    tags: 'sprint wytrzymalosc zmiana-kierunku kondycja linie',
    title: ['Sprinty do czterech linii', 'Four-line sprints'],
    summary: [
      'Bieg do coraz dalszych linii i z powrotem, razem około 140 m. Przygotowuje do ciągłego hamowania i ruszania, z jakiego składa się mecz.',
      'Out and back to lines further and further away, about 140 m in all. It prepares players for the constant braking and starting of a game.',
    ],
    setup: [
      'Gracze stają na linii końcowej co 2 m, w falach po cztery osoby. Pachołki wskazują nawroty: na bliższej linii rzutów wolnych, linii środkowej, dalszej linii rzutów wolnych i przeciwnej linii końcowej.',
      'Players line up on the baseline 2 m apart, in waves of four. Cones show the turns: at the near free-throw line, halfway, the far free-throw line and the opposite baseline.',
    ],
    steps: [
      [
        'Pokonajcie całą trasę truchtem, ćwicząc nawrót: skróć krok, obniż biodra, dotknij linii stopą. Rysunek pokazuje każdy odcinek osobno, ale każdy biegnie wszystkie cztery.',
        'Jog the whole route to rehearse the turn: shorten the stride, drop the hips, touch the line with a foot. The picture shows each leg separately, but everyone runs all four.',
      ],
      [
        'Na gwizdek pierwsza fala biegnie do linii odległej o 6 m i wraca, a potem bez przerwy do linii na 14, 22 i 28 m, za każdym razem wracając na start.',
        'On the whistle the first wave runs to the line 6 m away and back, then straight on to the lines at 14, 22 and 28 m, returning to the start each time.',
      ],
      [
        'Podaj każdemu czas. Fala odpoczywa w marszu co najmniej 90 sekund, a wtedy biegną następne.',
        'Give everyone their time. The wave walks for at least 90 seconds while the others run.',
      ],
      [
        'Wykonajcie 3–4 biegi. Kto pobiegnie o ponad 4 sekundy wolniej niż za pierwszym razem, kończy ćwiczenie.',
        'Do 3–4 runs. Anyone more than 4 seconds slower than on their first run has finished.',
      ],
    ],
    coaching: [
      [
        'Niech gracze zawracają zawsze przodem do tej samej ściany: nogi będą hamować na zmianę.',
        'Have the players always turn facing the same wall, so that the legs take turns at braking.',
      ],
      [
        'Przy nawrocie kolano zostaje nad stopą. Jeśli ucieka do środka, każ zwolnić.',
        'In the turn the knee stays over the foot. If it caves in, slow the player down.',
      ],
      [
        'Porównuj gracza z jego własnym czasem i nigdy nie dawaj tego biegu za karę.',
        'Compare players with their own times, and never hand this run out as a punishment.',
      ],
    ],
    easier: [
      [
        'Początkujący i dwunastolatki biegają tylko do dwóch pierwszych linii.',
        'Beginners and twelve-year-olds run only to the first two lines.',
      ],
    ],
    harder: [
      ['Biegnij z kozłem: tam prawą ręką, z powrotem lewą.', 'Run it dribbling: right hand out, left hand back.'],
    ],
    mistakes: [
      ['Hamowanie na jednej, wyprostowanej nodze.', 'Braking on one straight leg.'],
      ['Zawracanie łukiem, pół kroku przed linią.', 'Looping round half a step short of the line.'],
    ],
    safety: [
      [
        'Tylko po pełnej rozgrzewce i na suchej podłodze. Nikt nie hamuje rękami o ścianę.',
        'Only after a full warm-up and on a dry floor. Nobody uses the wall as a brake.',
      ],
      [
        'Zawroty głowy, ból w klatce piersiowej lub świszczący oddech oznaczają natychmiastowy koniec biegu i pomoc trenera.',
        'Dizziness, chest pain or wheezing means stopping at once and getting the coach’s help.',
      ],
    ],
    equipment: [counted(gear.cones, 4), gear.whistle, gear.stopwatch],
    diagram: [
      numberedPlayersAt('A', [2, 24], [2, 41], [2, 59], [2, 76]),
      pointArrow('run', [5, 22], [21, 24], [5, 27]),
      pointArrow('run', [5, 39], [50, 41], [5, 44]),
      pointArrow('run', [5, 57], [79, 59], [5, 62]),
      pointArrow('run', [5, 74], [96, 76], [5, 79]),
      conesAt([21, 18], [50, 35], [79, 53], [96, 70]),
      textAt(50, 90, '6 · 14 · 22 · 28 m'),
    ],
  }),

  drill('conditioning', 'obwod-sily-i-skocznosci', {
    numbers: { age: [13, 99], minutes: [15, 20], players: [8, 20], levels: 'bia', intensity: 4 },
    tags: 'skocznosc sila obwod tulow stacje',
    title: ['Obwód siły i skoczności', 'Strength and spring circuit'],
    summary: [
      'Cztery stacje z ciężarem własnego ciała: płotki, podpory, skrzynia i skakanka. Budują wyskok do zbiórki i tułów, który zniesie kontakt.',
      'Four bodyweight stations: hurdles, planks, box and rope. They build the jump for a rebound and a trunk that can take contact.',
    ],
    setup: [
      'Na połowie boiska urządź cztery stacje, dla 2–5 osób każda. Praca trwa 30 sekund, przerwa i przejście zgodnie z ruchem wskazówek zegara – 45. Zróbcie 3 obwody, z minutą odpoczynku między nimi.',
      'Set four stations in one half of the court, for 2–5 players each. Work for 30 seconds, then take 45 to rest and move on clockwise. Do 3 circuits with a minute between them.',
    ],
    steps: [
      [
        'Stacja 1: przeskocz obunóż dwa niskie płotki, po drugim zastygnij na sekundę i wróć marszem. Najwyżej 4 przejścia.',
        'Station 1: jump two low hurdles with feet together, freeze for a second after the second and walk back. No more than 4 goes.',
      ],
      [
        'Stacja 2: podpór na przedramionach na materacu. W pierwszym obwodzie przodem, w drugim bokiem (po 15 sekund na stronę), w trzecim przodem z unoszeniem nóg na zmianę.',
        'Station 2: a forearm plank on the mat. Front plank in the first circuit, side plank in the second (15 seconds a side), front plank with alternate leg lifts in the third.',
      ],
      [
        'Stacja 3: postaw całą stopę na skrzyni, wejdź do wyprostu, unosząc drugie kolano jak w dwutakcie, i powoli zejdź. Zmieniaj nogę; ćwiczący wchodzą po kolei.',
        'Station 3: put the whole foot on the box, step up tall, driving the other knee as in a layup, and step down slowly. Alternate legs; players take turns.',
      ],
      [
        'Stacja 4: niskie, szybkie skoki przez skakankę, 15 sekund obunóż i 15 sekund z nogi na nogę.',
        'Station 4: low, quick skips with the rope, 15 seconds on both feet and 15 seconds from foot to foot.',
      ],
    ],
    coaching: [
      [
        'Stań przy płotkach i słuchaj: głośne lądowanie to znak, że pora skończyć serię.',
        'Stand by the hurdles and listen: a loud landing means it is time to end the set.',
      ],
      [
        'W podporze barki, biodra i kostki tworzą linię. Lepiej uklęknąć, niż wisieć w lędźwiach.',
        'In the plank shoulders, hips and ankles form a line. Dropping to the knees is better than sagging in the back.',
      ],
      [
        'Na skrzyni pracuje noga górna; dolna nie odbija się od podłogi.',
        'On the box the top leg does the work; the bottom one does not bounce off the floor.',
      ],
    ],
    easier: [
      [
        'Dwa obwody po 20 sekund pracy, ze skokami przez linię zamiast płotków.',
        'Two circuits of 20 seconds’ work, jumping a line instead of the hurdles.',
      ],
    ],
    harder: [
      [
        'Na skrzynię wskakuj obunóż, ale nadal z niej schodź, a nie zeskakuj.',
        'Jump onto the box with both feet, but still step down rather than jump.',
      ],
    ],
    mistakes: [
      ['Kolana schodzące się przy lądowaniu.', 'Knees knocking together on landing.'],
      ['Wstrzymywanie oddechu w podporze.', 'Holding the breath in the plank.'],
    ],
    safety: [
      [
        'Skrzynia sięga najwyżej kolana i nie może się ślizgać. Skaczący przez skakankę stoją 2 m od siebie.',
        'The box is knee height at most and must not slide. Skippers stand 2 m apart.',
      ],
      [
        'Kogo boli pod rzepką lub w pięcie, co w okresie wzrostu jest częste, ten omija stacje ze skokami.',
        'Anyone with pain below the kneecap or in the heel, which is common while growing, skips the jumping stations.',
      ],
    ],
    equipment: [
      ['niskie płotki (2) i skrzynia (1)', 'low hurdles (2) and a box (1)'],
      counted(gear.mats, ['2–5', '2–5']),
      ['skakanki (2–5)', 'skipping ropes (2–5)'],
    ],
    diagram: [
      stationGrid,
      itemAt('hurdle', 14, 27, { rot: 90 }),
      itemAt('hurdle', 20, 27, { rot: 90 }),
      itemAt('mat', 41, 27),
      itemAt('box', 41, 77),
      itemsAt('rope', [17, 72], [17, 82]),
      numberedPlayersAt('A', [8, 27], [32, 27], [33, 77], [8, 77]),
    ],
  }),

  drill('conditioning', 'cztery-wyspy-z-pilka', {
    numbers: { age: [6, 11], minutes: [10, 15], players: [8, 20], levels: 'b', intensity: 3 },
    tags: 'obwod dzieci kozlowanie rzut zabawa',
    title: ['Cztery wyspy z piłką', 'Four islands with a ball'],
    summary: [
      'Dzieci płyną z piłką od wyspy do wyspy, a na każdej czeka inne zadanie. Dużo ruchu i kontaktów z piłką, prawie bez stania w kolejce.',
      'Children sail from island to island with a ball and find a different task on each. Plenty of movement and touches, with hardly any queuing.',
    ],
    setup: [
      'Wyznacz na połowie boiska cztery wyspy, czwartą obok kosza. Na każdej staje 2–5 dzieci z piłkami. Po minucie wołasz „Odpływamy!” i załogi kozłują na następną wyspę. Opłyńcie wszystkie dwa razy.',
      'Mark four islands in one half of the court, the fourth next to the basket. Put 2–5 children with balls on each. After a minute call “Set sail!” and the crews dribble to the next island. Go round twice.',
    ],
    steps: [
      [
        'Wyspa Palm (1): kozłuj między trzema pachołkami, nie potrącając żadnego. Wracaj bokiem, drugą ręką.',
        'Palm Island (1): dribble in and out of three cones without knocking one. Come back along the side using the other hand.',
      ],
      [
        'Wyspa Kangurów (2): przytul piłkę do brzucha i zrób 5 skoków obunóż, potem 5 kozłów w miejscu. I od nowa.',
        'Kangaroo Island (2): hug the ball to your tummy and do 5 two-footed jumps, then 5 bounces on the spot. Then start again.',
      ],
      [
        'Wyspa Wirów (3): stań w rozkroku i tocz piłkę palcami po ósemce wokół stóp. Po trzech ósemkach przełóż ją 3 razy wokół bioder.',
        'Whirlpool Island (3): stand with feet apart and roll the ball in a figure of eight around them. After three eights pass it 3 times around your waist.',
      ],
      [
        'Wyspa Skarbów (4): po kolei podejdź z kozłem do kosza, rzuć i zbierz piłkę. Dotknięcie obręczy to jedna moneta dla załogi, trafienie – dwie.',
        'Treasure Island (4): one at a time, dribble up to the basket, shoot and fetch the ball. Touching the rim earns the crew one coin and a basket two.',
      ],
    ],
    coaching: [
      [
        'Przed startem obejdźcie wyspy razem i pokaż zadania; sześciolatki nie zapamiętają ich z opisu.',
        'Tour the islands together first and show each task; six-year-olds will not remember them from words.',
      ],
      [
        'Stań przy koszu, twarzą do reszty wysp: tu pomoc jest najbardziej potrzebna.',
        'Stand by the basket facing the other islands: this is where help is needed most.',
      ],
      [
        'Gdy kangury ciężko dyszą, skróć rundę i zrób przerwę na wodę.',
        'When the kangaroos are puffing hard, cut the round short and stop for water.',
      ],
    ],
    easier: [
      [
        'W slalomie piłkę się toczy, a rzuca do obręczy położonej na podłodze.',
        'Roll the ball through the slalom and throw into a hoop lying on the floor.',
      ],
    ],
    harder: [
      [
        'W drugim rejsie kozłujemy tylko słabszą ręką, także między wyspami.',
        'On the second voyage all dribbling is with the weaker hand, between islands too.',
      ],
    ],
    mistakes: [
      ['Wyścig na następną wyspę z piłką w rękach.', 'Racing to the next island with the ball in the hands.'],
      [
        'Rzucanie z tak daleka, że piłka nie dolatuje do obręczy.',
        'Shooting from so far out that the ball cannot reach the rim.',
      ],
    ],
    safety: [
      [
        'Rzuca jedno dziecko naraz, a na hasło „Odpływamy!” rzuty ustają, bo droga na pierwszą wyspę wiedzie obok kosza. Nikt nie siada ani nie staje na piłce.',
        'One child shoots at a time, and shooting stops on “Set sail!” because the way to the first island passes the basket. Nobody sits or stands on a ball.',
      ],
    ],
    equipment: [ballEach, counted(gear.cones, 3), counted(gear.markers, 16)],
    diagram: [
      stationGrid,
      leftHoop,
      conesAt([13, 27], [17, 27], [21, 27]),
      numberedPlayersAt('A', [7.5, 27], [36, 27], [36, 77], [9, 74]),
      itemsAt('ball', [40, 27], [40, 77]),
      pointArrow('shot', [8.5, 70], [6, 53]),
      pointArrow('dribble', [38, 39], [38, 56]),
    ],
  }),

  drill('conditioning', 'interwaly-w-pozycji-obronnej', {
    numbers: { age: [13, 99], minutes: [8, 12], players: [4, 15], levels: 'ia', intensity: 5 },
    tags: 'obrona slizg interwaly wytrzymalosc przejscie',
    title: ['Interwały w pozycji obronnej', 'Defensive intervals'],
    summary: [
      'Doskok, ślizgi i sprint pod drugi kosz w jednym krótkim wysiłku. Dzięki nim obrońca trzyma niską pozycję także w końcówce meczu.',
      'A closeout, slides and a sprint to the other basket in one short effort, so that a defender can still stay low at the end of a game.',
    ],
    setup: [
      'Postaw trzy pachołki: pierwszy na skrzydle, 6 m od kosza, drugi 5 m dalej w stronę środka, trzeci na przeciwnym skrzydle, przed połową. Gracze czekają przy linii końcowej i ruszają co 5 sekund.',
      'Set three cones: the first on the wing 6 m from the basket, the second 5 m on towards the middle, the third on the opposite side short of halfway. Players wait at the baseline and go every 5 seconds.',
    ],
    steps: [
      [
        'Na gwizdek dobiegnij do pierwszego pachołka jak do rzucającego: ostatnie kroki drobne, biodra nisko, jedna ręka w górze.',
        'On the whistle close out to the first cone as if to a shooter: short last steps, hips low, one hand high.',
      ],
      [
        'Przejdź ślizgiem do drugiego pachołka, zrób obrót o pół koła i ślizgaj się do trzeciego, prowadząc drugą nogą.',
        'Slide to the second cone, make a half turn and slide to the third with the other leg leading.',
      ],
      [
        'Od trzeciego pachołka wracaj sprintem do obrony pod daleki kosz. Odwróć się przodem do boiska i przez 3 sekundy drób w miejscu.',
        'From the third cone sprint back on defence to the far basket. Turn to face the court and patter your feet for 3 seconds.',
      ],
      [
        'Wróć marszem wzdłuż linii bocznej, tak by odpocząć 45 sekund. Zróbcie 2 serie po 4 powtórzenia, z 2 minutami przerwy.',
        'Walk back along the sideline, taking 45 seconds to recover. Do 2 sets of 4, with 2 minutes between them.',
      ],
    ],
    coaching: [
      [
        'Zmęczenie najpierw prostuje kolana. Gdy głowa gracza idzie w górę, daj mu dłuższą przerwę.',
        'Tiredness straightens the knees first. When a player’s head starts to rise, give them a longer rest.',
      ],
      [
        'W ślizgu napędza noga tylna, która odpycha; przednia tylko sięga.',
        'The back leg drives the slide by pushing; the front one only reaches.',
      ],
      [
        'Pierwsze trzy kroki powrotu są najszybsze, dopiero potem spojrzenie przez ramię.',
        'The first three steps back are the fastest; the look over the shoulder comes after them.',
      ],
    ],
    easier: [
      [
        'Sprint kończy się tuż za połową, a seria ma 3 powtórzenia.',
        'End the sprint just past halfway and make it 3 to a set.',
      ],
    ],
    harder: [
      [
        'Na dodatkowy gwizdek w czasie ślizgu cofnij się o dwa kroki i rusz znowu.',
        'On an extra whistle during a slide, go back two steps and then on again.',
      ],
    ],
    mistakes: [
      ['Pochylanie pleców zamiast uginania nóg.', 'Bending the back instead of the legs.'],
      ['Doskok w pełnym biegu, zakończony za pachołkiem.', 'Closing out at full speed and overrunning the cone.'],
    ],
    safety: [
      [
        'Między seriami wytrzyj pot z podłogi przy pachołkach: poślizg w szerokim rozkroku grozi naderwaniem pachwiny.',
        'Wipe sweat off the floor by the cones between sets: a slip in a wide stance can tear the groin.',
      ],
      [
        'Kto blednie albo ma mdłości, kończy ćwiczenie i zostaje przy trenerze.',
        'Anyone who turns pale or feels sick stops and stays with the coach.',
      ],
    ],
    equipment: [counted(gear.cones, 3), gear.whistle, gear.stopwatch],
    diagram: [
      leftHoop,
      rightHoop,
      conesAt([21, 22], [31, 50], [41, 78]),
      numberedPlayersAt('A', [7, 36], [2.5, 29], [2.5, 20]),
      pointArrow('run', [9, 34], [19, 24]),
      pointArrow('move', [22.5, 26], [29.5, 46]),
      pointArrow('move', [32.5, 54], [39.5, 74]),
      pointArrow('run', [44, 77], [89, 53]),
      numbersAt([14, 20], [32, 33], [66, 73]),
    ],
  }),

  drill('game', 'trzy-na-trzy-do-jednego-kosza', {
    numbers: { age: [9, 99], minutes: [15, 25], players: [6, 12], levels: 'bia', intensity: 4 },
    tags: 'gra-3x3 mini-koszykowka decyzje gra rzut',
    title: ['Trzy na trzy do jednego kosza', 'Half-court three-on-three'],
    summary: [
      'Krótkie mecze trójek na połowie boiska. Jest dużo miejsca i nie ma się za kim schować, więc każdy często rzuca, podaje i broni.',
      'Short games of threes on half a court. There is plenty of room and nobody to hide behind, so everyone shoots, passes and defends often.',
    ],
    setup: [
      'Podziel grupę na wyrównane trójki. Atak (1, 2, 3) staje za łukiem: na środku i na obu skrzydłach. Obrońcy X, Y i Z kryją każdy swego. Przy czterech trójkach grajcie na obu połowach.',
      'Split the group into even threes. The attack (1, 2, 3) starts outside the arc, at the top and on both wings. X, Y and Z each guard their own player. With four teams, use both halves.',
    ],
    steps: [
      [
        'Obrońca podaje piłkę graczowi 1 na znak, że jego drużyna jest gotowa. Kosz daje 1 punkt, a zza łuku 2.',
        'A defender hands the ball to player 1 to show that the defence is ready. A basket is worth 1 point, or 2 from outside the arc.',
      ],
      [
        'Po zbiórce w obronie lub przechwycie trzeba wyprowadzić piłkę za łuk. Po zbiórce w ataku wolno rzucać od razu.',
        'After a defensive rebound or a steal the ball must be taken outside the arc. After an offensive rebound you may shoot at once.',
      ],
      [
        'Po koszu grę wznawia ze środka drużyna, która go straciła. Po faulu piłkę dostaje faulowany, po aucie – rywale.',
        'After a basket the team that conceded restarts from the top. After a foul the fouled team gets the ball, and after an out the opponents do.',
      ],
      [
        'Mecz trwa 4 minuty lub do 7 punktów. W minutowej przerwie każda trójka ustala jedną rzecz do poprawy, po czym zmienia rywala.',
        'A game lasts 4 minutes or to 7 points. In the one-minute break each team agrees one thing to improve, then meets new opponents.',
      ],
    ],
    coaching: [
      [
        'Po chwycie najpierw spojrzenie na kosz: wolny rzuca, kryty z bliska mija, podwojony podaje.',
        'On the catch, look at the basket first: shoot if open, drive if guarded tightly, pass if doubled.',
      ],
      [
        'Gdy troje atakujących stoi po jednej stronie, zawołaj „stop” i zapytaj, gdzie jest wolne miejsce.',
        'When all three attackers are on one side, call “freeze” and ask where the space is.',
      ],
      [
        'Uwagi zostaw na przerwy. W trakcie akcji decyzje należą do graczy.',
        'Save other comments for the breaks. During play the decisions belong to the players.',
      ],
    ],
    easier: [
      [
        'Nie wolno wyrywać piłki z rąk, a początkującym odpuszcza się drobne błędy kroków.',
        'No taking the ball out of a player’s hands, and let beginners’ small travels go.',
      ],
    ],
    harder: [
      [
        'Na akcję jest 12 sekund, a każdy ma najwyżej 3 kozły po chwycie.',
        'Allow 12 seconds for a possession and 3 dribbles at most after each catch.',
      ],
    ],
    mistakes: [
      ['Kozłowanie w miejscu zaraz po otrzymaniu piłki.', 'Dribbling on the spot as soon as the ball arrives.'],
      [
        'Cała obrona biegnie do piłki i zostawia swoich graczy.',
        'The whole defence chasing the ball and leaving their players.',
      ],
    ],
    safety: [
      [
        'Przed grą zdejmujemy zegarki i biżuterię. Gdy dwie osoby trzymają piłkę, przerwij akcję, zanim zaczną się szarpać.',
        'Watches and jewellery come off before the game. When two players have hold of the ball, stop play before the tugging starts.',
      ],
    ],
    equipment: [ballPerBasket, teamBibs],
    diagram: [
      halfCourt,
      leftHoop,
      numberedPlayersAt('A', [35, 50], [24, 13], [24, 87]),
      playerAt(28, 50, 'B', 'X'),
      playerAt(20, 25, 'B', 'Y'),
      playerAt(19, 73, 'B', 'Z'),
      pointArrow('pass', [34, 46], [26, 17]),
      pointArrow('dribble', [21.5, 14], [13, 22], [10, 37]),
      pointArrow('shot', [9.5, 39], [6.4, 46.5]),
    ],
  }),

  drill('game', 'pojedynek-rzutowy-na-litery', {
    numbers: { age: [7, 99], minutes: [10, 20], players: [2, 4], levels: 'bia', intensity: 2 },
    tags: 'horse rzut pojedynek zabawa gra',
    familySafe: true,
    title: ['Pojedynek rzutowy na litery', 'H-O-R-S-E shooting duel'],
    summary: [
      'Trafiasz, a rywal musi powtórzyć twój rzut albo dostaje literę słowa KONIK. Zabawa, w której dziecko może wygrać z dorosłym.',
      'Make a shot and your rival must copy it or take a letter of the word HORSE. It is a game in which a child can beat an adult.',
    ],
    setup: [
      'Wystarczy kosz i jedna piłka. Pachołki podpowiadają pozycje: dwie blisko kosza, jedną z boku i jedną na linii rzutów wolnych. Ustalcie kolejność; zaczyna najmłodszy.',
      'A basket and one ball are enough. Cones suggest the spots: two close in, one at the side and one on the free-throw line. Agree an order; the youngest starts.',
    ],
    steps: [
      [
        'Gracz 1 wybiera miejsce, zapowiada rzut, na przykład „o tablicę, lewą ręką”, i rzuca.',
        'Player 1 picks a spot, announces the shot, such as “off the board, left hand”, and shoots.',
      ],
      [
        'Jeśli trafi, pozostali po kolei powtarzają ten sam rzut z tego samego miejsca. Kto spudłuje, dostaje literę: najpierw K, potem O i tak dalej.',
        'If it goes in, the others take the same shot from the same spot in turn. Whoever misses gets a letter: first H, then O and so on.',
      ],
      [
        'Jeśli zadający nie trafi, nikt nie dostaje litery, a rzut wymyśla następna osoba. Udanego rzutu nie wolno zadać drugi raz.',
        'If the leader misses, nobody gets a letter and the next player invents a shot. A successful shot may not be set twice.',
      ],
      [
        'Partia kończy się, gdy ktoś uzbiera całe słowo KONIK. Wygrywa ten, kto ma najmniej liter, a przegrany zaczyna rewanż.',
        'The game ends when someone has spelt HORSE. The player with the fewest letters wins, and the loser starts the rematch.',
      ],
    ],
    coaching: [
      [
        'Podpowiedz, że opłaca się rzut, który samemu trafia się często, a nie ten najefektowniejszy.',
        'Point out that the shot that pays is the one you usually make, not the flashiest.',
      ],
      [
        'Przy ostatniej literze patrz, czy gracz się nie spieszy: oddech, stopy, dopiero rzut.',
        'On the last letter check that the player is not rushing: breathe, set the feet, then shoot.',
      ],
      [
        'Jeśli dziecko ciska piłkę z biodra, miejsce jest za daleko. Niech rzuca dwa kroki bliżej.',
        'If a child is heaving the ball from the hip, the spot is too far. Let them shoot from two steps closer.',
      ],
    ],
    easier: [
      [
        'Młodszy gracz ma dwie próby, a dorosły rzuca słabszą ręką.',
        'The younger player gets two tries and the adult shoots with the weaker hand.',
      ],
    ],
    harder: [
      [
        'Liczą się tylko trafienia, w których piłka nie dotknie obręczy.',
        'Only baskets that do not touch the rim count.',
      ],
    ],
    mistakes: [['Dopowiadanie warunków dopiero po trafieniu.', 'Adding conditions only after the ball has gone in.']],
    safety: [
      [
        'Nie ma rzutów z ławki, murku ani z wieszaniem się na obręczy. Przenośny kosz musi mieć obciążoną podstawę.',
        'No shots from a bench or a wall and no hanging on the rim. A portable hoop must have a weighted base.',
      ],
    ],
    equipment: [['piłka do koszykówki (rozmiar 5–7)', 'basketball (size 5–7)'], optional(gear.cones)],
    diagram: [
      leftHoop,
      freeThrowSpot,
      coneAt(12, 36, 'red'),
      coneAt(12, 64, 'blue'),
      coneAt(6, 80, 'green'),
      playerAt(25, 50, 'A', '1'),
      playerAt(29, 70, 'B', '2'),
      pointArrow('shot', [19, 50], [7.4, 50]),
      pointArrow('move', [27.5, 67], [22.5, 55]),
    ],
  }),

  drill('game', 'cztery-na-cztery-bez-kozla', {
    numbers: { age: [12, 99], minutes: [15, 25], players: [8, 16], levels: 'ia', intensity: 4 },
    tags: 'gra-4x4 podanie ruch-bez-pilki ustawienie gra',
    title: ['Cztery na cztery bez kozła', 'No-dribble four-on-four'],
    summary: [
      'Mecz na dwa kosze, w którym piłka wędruje wyłącznie podaniami. Atak posuwa się tylko wtedy, gdy troje pozostałych się uwalnia.',
      'A full-court game in which the ball travels only by passing. The attack moves only when the other three work to get free.',
    ],
    setup: [
      'Dwie czwórki grają na całym boisku. Atakujący 1–4 ustawiają się szeroko, 4–5 m od siebie, a obrońcy a–d kryją każdy swego. Pozostałe czwórki czekają poza boiskiem.',
      'Two fours play on the full court. Attackers 1–4 spread out 4–5 m apart and defenders a–d each guard their own player. Any other fours wait off the court.',
    ],
    steps: [
      [
        'Grajcie według zwykłych przepisów, ale bez kozłowania. Z piłką wolno się obracać i trzymać ją do 5 sekund; kozioł oznacza stratę.',
        'Play by the usual rules but with no dribbling. The holder may pivot and keep the ball for up to 5 seconds; a dribble is a turnover.',
      ],
      [
        'Po każdym podaniu tnij do kosza albo postaw zasłonę koledze bez piłki. Zwolnione miejsce zajmuje najbliższy partner.',
        'After every pass cut to the basket or screen for a teammate away from the ball. The nearest player fills the spot you left.',
      ],
      [
        'Kosz daje 2 punkty, a zdobyty po podaniu do tnącego – 3. Rywale wznawiają grę zza linii końcowej.',
        'A basket is worth 2 points, or 3 if it comes from a pass to a cutter. The opponents restart from behind the baseline.',
      ],
      [
        'Rozegrajcie 3–5 części po 4 minuty, z minutą na wodę i zmianę drużyn. W ostatniej pozwól na jeden kozioł, tylko w stronę kosza.',
        'Play 3–5 periods of 4 minutes, with a minute for water and changing teams. In the last one allow a single dribble, towards the basket only.',
      ],
    ],
    coaching: [
      [
        'Gracz z piłką powinien mieć dwa bliskie podania. Jeśli nie ma, poprawiaj partnerów, nie jego.',
        'The ball holder should have two short passes on. If not, correct the teammates rather than the holder.',
      ],
      [
        'Do piłki się wychodzi: krok naprzeciw podaniu odbiera obrońcy przechwyt.',
        'Come to meet the ball: a step towards the pass takes the steal away from the defender.',
      ],
      [
        'Gdy obrońca odcina podanie ręką, odpowiedzią jest cięcie za jego plecy.',
        'When a defender denies the pass with an arm, the answer is a backdoor cut.',
      ],
    ],
    easier: [
      [
        'Dodaj neutralnego gracza, który zawsze pomaga atakującym i nie rzuca.',
        'Add a neutral player who always helps the attack and does not shoot.',
      ],
    ],
    harder: [
      [
        'Piłkę wolno trzymać 2 sekundy i nie można jej oddać temu, kto ją podał.',
        'The ball may be held for 2 seconds and may not go straight back to the passer.',
      ],
    ],
    mistakes: [
      [
        'Wszyscy zbiegają się do piłki i przyprowadzają ze sobą obrońców.',
        'Everyone crowding the ball and bringing their defenders along.',
      ],
      ['Wysokie loby przez pół boiska.', 'High lobs across half the court.'],
    ],
    safety: [
      [
        'Naciskany gracz obraca się bez wymachiwania łokciami: twarz obrońcy jest dokładnie na ich wysokości.',
        'A player under pressure pivots without swinging the elbows: the defender’s face is at exactly that height.',
      ],
    ],
    equipment: [ballPerBasket, teamBibs, gear.whistle],
    diagram: [
      leftHoop,
      rightHoop,
      numberedPlayersAt('A', [62, 36], [76, 12], [62, 68], [77, 88]),
      playerAt(68, 47, 'B', 'a'),
      playerAt(81, 21, 'B', 'b'),
      playerAt(69, 66, 'B', 'c'),
      playerAt(82, 75, 'B', 'd'),
      pointArrow('pass', [63.5, 33], [73.5, 16]),
      pointArrow('run', [64.5, 36], [76, 37], [88, 45]),
      pointArrow('run', [61, 64], [60, 43]),
    ],
  }),

  drill('game', 'sztafeta-rzutowa-na-dwa-kosze', {
    numbers: { age: [8, 16], minutes: [8, 12], players: [8, 24], levels: 'bi', intensity: 3 },
    tags: 'sztafeta rzut zbiorka wspolpraca zabawa',
    title: ['Sztafeta rzutowa na dwa kosze', 'Two-basket shooting relay'],
    summary: [
      'Dwie drużyny ścigają się do dziesięciu trafień. Kozioł, rzut, własna zbiórka i podanie muszą się udać mimo pośpiechu i dopingu.',
      'Two teams race to ten baskets. The dribble, the shot, the rebound and the pass all have to hold up amid the hurry and the cheering.',
    ],
    setup: [
      'Drużyny stają w rzędach przy linii środkowej, każda przodem do swojego kosza. Pachołek 3 m od kosza wyznacza miejsce rzutu. Przy ponad 12 osobach zrób po dwa rzędy na kosz.',
      'The teams line up near halfway, each facing its own basket. A cone 3 m from the basket marks the shooting spot. With more than 12 players make two lines at each basket.',
    ],
    steps: [
      [
        'Na sygnał pierwszy z rzędu kozłuje do pachołka, zatrzymuje się na obu nogach i rzuca.',
        'On the signal the first in line dribbles to the cone, stops on both feet and shoots.',
      ],
      [
        'Sam zbiera piłkę. Po pudle ma jedną dobitkę spod kosza, a potem wraca bez względu na wynik.',
        'The shooter gets their own rebound. After a miss there is one putback from under the basket, and then they return whatever happens.',
      ],
      [
        'Wraca z kozłem i z 4 m podaje następnemu, po czym idzie na koniec rzędu. Drużyna głośno liczy trafienia.',
        'They dribble back, pass to the next player from 4 m and join the end of the line. The team counts its baskets aloud.',
      ],
      [
        'Rundę wygrywa ten, kto pierwszy trafi 10 razy albo prowadzi po 3 minutach. Zagrajcie trzy rundy, zmieniając kosze i stronę pachołka.',
        'The first team to 10 baskets, or the one ahead after 3 minutes, wins the round. Play three rounds, changing baskets and the side of the cone.',
      ],
    ],
    coaching: [
      [
        'Powtarzaj: „Szybko biegnij, spokojnie rzucaj”. Pudło kosztuje więcej czasu niż zatrzymanie.',
        'Keep saying, “Run fast, shoot slow.” A miss costs more time than a proper stop.',
      ],
      [
        'Dobra zbiórka to piłka złapana oburącz, zanim spadnie na podłogę.',
        'A good rebound is caught in both hands before it hits the floor.',
      ],
      [
        'Po jednostronnej rundzie wymieszaj składy, a jęki po cudzym pudle ucinaj od razu.',
        'Mix the teams after a one-sided round, and stop any groaning at a teammate’s miss straight away.',
      ],
    ],
    easier: [['Rzut jest z 1,5 m, a runda trwa do 6 trafień.', 'Shoot from 1.5 m and play to 6 baskets.']],
    harder: [
      [
        'Dobitka liczy się tylko wtedy, gdy piłka po pudle nie dotknęła podłogi.',
        'A putback counts only if the miss did not touch the floor.',
      ],
    ],
    mistakes: [
      ['Rzut w biegu, bez zatrzymania przy pachołku.', 'Shooting on the run without stopping at the cone.'],
      ['Wybieganie z rzędu naprzeciw piłce.', 'Leaving the line early to meet the ball.'],
    ],
    safety: [
      [
        'Następny w rzędzie czeka z dłońmi gotowymi do chwytu. Nie wolno ciskać piłki spod kosza w stronę kolejki.',
        'The next in line waits with hands ready to catch. Hurling the ball at the line from under the basket is not allowed.',
      ],
    ],
    equipment: [counted(basketballs, ['1 na rząd', '1 per line']), counted(gear.cones, ['2–4', '2–4'])],
    diagram: [
      leftHoop,
      rightHoop,
      conesAt([15, 38], [85, 62]),
      numberedPlayersAt('A', [37, 38], [42, 38], [47, 38]),
      numberedPlayersAt('B', [63, 62], [58, 62], [53, 62]),
      pointArrow('dribble', [34.5, 38], [18, 38]),
      pointArrow('shot', [13.5, 40], [7, 48]),
      pointArrow('dribble', [8, 56], [22, 55], [34, 44]),
      pointArrow('dribble', [65.5, 62], [82, 62]),
      pointArrow('shot', [86.5, 60], [93, 52]),
      pointArrow('dribble', [92, 44], [78, 45], [66, 56]),
    ],
  }),

  drill('cooldown', 'spacer-z-kozlem-i-oddechem', {
    numbers: { age: [7, 99], minutes: [4, 6], players: [4, 24], levels: 'bia', intensity: 1 },
    tags: 'wyciszenie oddech kozlowanie podsumowanie regeneracja',
    title: ['Spacer z kozłem i oddechem', 'Walk, dribble and breathe'],
    summary: [
      'Coraz wolniejszy marsz po kole, w którym kozły odmierzają oddech. Tętno opada, sala cichnie i można spokojnie podsumować trening.',
      'An ever slower walk in a circle, with the bounces timing the breath. Pulses drop, the hall goes quiet and the session can be summed up.',
    ],
    setup: [
      'Gracze z piłkami stają na dużym kole o średnicy około 12 m, zwróceni w tę samą stronę i równo rozstawieni. Trener stoi w środku.',
      'Players with balls space themselves evenly on a large circle about 12 m across, all facing the same way. The coach stands in the middle.',
    ],
    steps: [
      [
        'Idźcie po kole przez minutę, kozłując lekko zewnętrzną ręką, jeden kozioł na dwa kroki.',
        'Walk round for a minute, dribbling lightly with the outside hand, one bounce to two steps.',
      ],
      [
        'Zawróćcie i zmieńcie rękę. Przez dwa kozły wdychajcie powietrze nosem, przez trzy wydychajcie ustami.',
        'Turn round and change hands. Breathe in through the nose for two bounces and out through the mouth for three.',
      ],
      [
        'Kozłujcie coraz ciszej, aż wszystkie piłki zamilkną. Stańcie i trzy razy unieście piłkę z wdechem, opuszczając ją z długim wydechem.',
        'Dribble more and more softly until every ball is silent. Stand still and three times raise the ball as you breathe in, lowering it on a long breath out.',
      ],
      [
        'Podejdźcie do środka. Kilka osób kończy zdanie „Dziś wyszło mi…”, a trener mówi, czym zajmiecie się następnym razem.',
        'Come in to the middle. A few players finish the sentence “Today I managed…”, and the coach says what you will work on next time.',
      ],
    ],
    coaching: [
      [
        'Mów coraz ciszej i wolniej; grupa dostroi się do twojego głosu szybciej niż do polecenia.',
        'Speak more and more quietly and slowly; the group will follow your voice sooner than an instruction.',
      ],
      [
        'Kto wciąż unosi barki przy wdechu, niech przejdzie jeszcze jedno koło.',
        'Anyone whose shoulders still heave on each breath should walk another lap.',
      ],
    ],
    easier: [
      ['Nieś piłkę pod pachą i licz oddech krokami.', 'Carry the ball under an arm and count the breath in steps.'],
    ],
    harder: [
      [
        'Bez słów zgrajcie kozły tak, żeby brzmiały jak jedna piłka.',
        'Without a word, match your bounces until they sound like one ball.',
      ],
    ],
    mistakes: [
      [
        'Sztuczki i rzuty do kosza, które na nowo rozkręcają grupę.',
        'Tricks and shots at the basket that wind the group up again.',
      ],
    ],
    safety: [
      [
        'Rytm oddechu jest tylko podpowiedzią. Komu brakuje powietrza lub kręci się w głowie, oddycha po swojemu i mówi o tym trenerowi.',
        'The breathing rhythm is only a guide. Anyone short of air or light-headed breathes their own way and tells the coach.',
      ],
    ],
    equipment: [ballEach],
    diagram: [
      circleZone(25, 50, 21),
      numberedPlayersAt('A', [46, 50], [35.5, 84], [14.5, 84], [4, 50], [14.5, 16], [35.5, 16]),
      playerAt(25, 50, 'coach', 'T'),
      pointArrow('dribble', [46, 55], [43.5, 68], [38.5, 80]),
      pointArrow('dribble', [4, 45], [6.5, 32], [11.5, 20]),
    ],
  }),

  drill('cooldown', 'rzuty-wolne-w-ciszy', {
    numbers: { age: [9, 99], minutes: [6, 8], players: [2, 10], levels: 'bia', intensity: 1 },
    tags: 'wolne-rzuty koncentracja wyciszenie rutyna rzut',
    title: ['Rzuty wolne w ciszy', 'Free throws in silence'],
    summary: [
      'Po dwa rzuty wolne na zmęczonych nogach, zawsze po tym samym rytuale. Cisza pomaga uspokoić oddech i skupić się na jednej rzeczy.',
      'Two free throws at a time on tired legs, always after the same routine. The silence helps to settle the breath and focus on one thing.',
    ],
    setup: [
      'Przy koszu ćwiczy do pięciu osób. Rzucający (1) staje za linią rzutów wolnych, dzieci metr lub dwa bliżej. Jedna osoba zbiera, reszta czeka wzdłuż pola trzech sekund.',
      'Up to five share a basket. The shooter (1) stands behind the free-throw line, children a metre or two closer. One player rebounds and the rest wait along the key.',
    ],
    steps: [
      [
        'Każdy wybiera krótki rytuał, na przykład: ustawiam stopy, dwa kozły, wydech, patrzę na obręcz. Od tej chwili nikt nic nie mówi.',
        'Everyone picks a short routine, such as: set the feet, two bounces, breathe out, look at the rim. From now on nobody speaks.',
      ],
      [
        'Wykonaj rytuał i rzuć. Zbierający oddaje piłkę kozłem; przed drugim rzutem zacznij wszystko od początku.',
        'Go through the routine and shoot. The rebounder bounces the ball back; start the whole routine again before the second shot.',
      ],
      [
        'Po dwóch rzutach idź zbierać, a pozostali przesuwają się marszem o jedno miejsce w stronę linii.',
        'After two shots become the rebounder, while the others walk one place round towards the line.',
      ],
      [
        'Po trzech kolejkach każdy pokazuje na palcach, przy ilu z sześciu rzutów zachował cały rytuał.',
        'After three turns everyone shows on their fingers how many of the six shots had the full routine.',
      ],
    ],
    coaching: [
      [
        'Licz w myślach czas od chwytu do rzutu: powinien być taki sam po trafieniu i po pudle.',
        'Count silently from catch to release: it should take as long after a miss as after a basket.',
      ],
      [
        'Teraz nie poprawiaj techniki. Zapamiętaj, co widzisz, i wróć do tego na następnym treningu.',
        'Do not correct technique now. Remember what you see and come back to it next session.',
      ],
    ],
    easier: [
      [
        'Rzucaj z takiej odległości, z jakiej piłka dolatuje bez wyskoku.',
        'Shoot from wherever the ball gets there without a jump.',
      ],
    ],
    harder: [
      [
        'Przed rzutem wyobraź sobie remis i ostatnią sekundę meczu; zmieść się w 5 sekundach.',
        'Imagine a tied game and no time left before each shot, and release within 5 seconds.',
      ],
    ],
    mistakes: [
      ['Zmienianie rytuału po każdym pudle.', 'Changing the routine after every miss.'],
      [
        'Odchodzenie od linii, gdy piłka jest jeszcze w powietrzu.',
        'Stepping away while the ball is still in the air.',
      ],
    ],
    safety: [
      [
        'W ciszy nikt nie krzyknie „uwaga”, więc czekający stoją przodem do kosza i śledzą odbitą piłkę.',
        'In the silence nobody will shout a warning, so those waiting face the basket and follow the rebound.',
      ],
    ],
    equipment: [ballPerBasket, counted(gear.cones, 1)],
    diagram: [
      basketAndKey,
      freeThrowSpot,
      numberedPlayersAt('A', [24.5, 50], [17, 28], [11, 28]),
      playerAt(5, 61, 'neutral'),
      pointArrow('shot', [19, 49], [7.4, 49]),
      pointArrow('pass', [7.5, 62], [16, 61], [22.5, 55]),
    ],
  }),

  drill('cooldown', 'rozciaganie-w-kregu-z-pilka', {
    numbers: { age: [5, 99], minutes: [5, 8], players: [2, 20], levels: 'bia', intensity: 1 },
    tags: 'rozciaganie wyciszenie krag mobilnosc rodzina',
    familySafe: true,
    title: ['Rozciąganie w kręgu z piłką', 'Circle stretch with a ball'],
    summary: [
      'Piłka wędruje powoli z rąk do rąk, a każde okrążenie rozciąga co innego: boki, plecy, nogi. Łagodne zakończenie dla małych i dużych.',
      'The ball travels slowly from hand to hand and each lap stretches something else: sides, back, legs. A gentle ending for young and old.',
    ],
    setup: [
      'Stańcie w kręgu na wyciągnięcie rąk, z jedną piłką na 4–6 osób; na początku leży ona w środku. W domu dziecko i rodzic ćwiczą obok siebie na dywanie, a siadają naprzeciwko.',
      'Stand in a circle an arm’s reach apart, with one ball for every 4–6 people; it starts in the middle. At home a child and a parent stand side by side on a rug and sit facing each other.',
    ],
    steps: [
      [
        'Unieś piłkę wysoko nad głowę, przechyl się w bok i po jednym spokojnym oddechu oddaj ją sąsiadowi. Zróbcie po okrążeniu w każdą stronę.',
        'Lift the ball high overhead, lean sideways and after one calm breath hand it to your neighbour. Do one lap each way.',
      ],
      [
        'Odwróćcie się plecami do środka i przekazujcie piłkę skrętem tułowia, nie odrywając stóp. Znów w obie strony.',
        'Turn your backs to the middle and hand the ball on by twisting the trunk, feet still. Again go both ways.',
      ],
      [
        'Usiądźcie w rozkroku przodem do środka. Kto ma piłkę, toczy ją palcami do jednej stopy i do drugiej, a potem turla do sąsiada. Reszta sięga tak samo, po 15 sekund do każdej nogi.',
        'Sit facing in with legs apart. Whoever has the ball walks it to one foot and the other with their fingers, then rolls it on. The rest reach the same way, 15 seconds to each leg.',
      ],
      [
        'Odłóżcie piłkę na środek. Złączcie podeszwy, pozwólcie kolanom opaść i zostańcie tak przez pięć wolnych oddechów.',
        'Put the ball back in the middle. Bring the soles together, let the knees fall open and stay for five slow breaths.',
      ],
    ],
    coaching: [
      [
        'Daj maluchom obraz: piłka śpi i nie wolno jej obudzić. Ruchy same zwolnią.',
        'Give little ones a picture: the ball is asleep and must not be woken. The movements will slow down by themselves.',
      ],
      [
        'W skłonie liczą się długie plecy, a nie to, kto dosięgnie stopy.',
        'In the forward reach a long back matters, not who can touch their foot.',
      ],
    ],
    easier: [
      [
        'Siedź z lekko ugiętymi kolanami i tocz piłkę tylko do łydki.',
        'Sit with the knees slightly bent and roll the ball only as far as the calf.',
      ],
    ],
    harder: [
      [
        'Skłony w bok wykonuj w klęku jednonóż, wysuwając biodra do przodu.',
        'Do the side bends kneeling on one knee, with the hips eased forwards.',
      ],
    ],
    mistakes: [['Pogłębianie skłonu szarpnięciami.', 'Jerking to get deeper into the stretch.']],
    safety: [
      [
        'Ma lekko ciągnąć, nigdy boleć. Dorosły nie dociska pleców ani kolan dziecka.',
        'It should pull a little and never hurt. An adult does not press on a child’s back or knees.',
      ],
    ],
    equipment: [counted(basketballs, ['1 na 4–6 osób', '1 per 4–6 people'])],
    diagram: [
      circleZone(25, 50, 9),
      itemAt('ball', 25, 50),
      numberedPlayersAt('A', [25, 33], [34, 50], [25, 67], [16, 50]),
      pointArrow('pass', [27.5, 34], [31.5, 38], [33.5, 45]),
      pointArrow('pass', [33.5, 55], [31.5, 62], [27.8, 66]),
    ],
  }),

  drill('cooldown', 'automasaz-nog-po-treningu', {
    numbers: { age: [10, 99], minutes: [6, 10], players: [2, 20], levels: 'bia', intensity: 1 },
    tags: 'wyciszenie automasaz regeneracja rozciaganie nogi',
    title: ['Automasaż nóg po treningu', 'Leg self-massage after practice'],
    summary: [
      'Piłka do koszykówki służy za wałek. Powolne rolowanie łydek i ud rozluźnia mięśnie, które najwięcej pracowały w skokach i hamowaniu.',
      'A basketball serves as a roller. Slow rolling of calves and thighs eases the muscles that did most of the jumping and braking.',
    ],
    setup: [
      'Rozłóż materace w szeregu, z dala od koszy, tak by każdy widział prowadzącego. Gracze zdejmują buty i siadają, każdy z piłką obok siebie.',
      'Lay the mats in a row away from the baskets, where everyone can see the instructor. Players take off their shoes and sit down, each with a ball beside them.',
    ],
    steps: [
      [
        'Połóż łydkę na piłce, podeprzyj się rękami z tyłu i przetaczaj ją od kostki prawie do kolana. Po 45 sekund na nogę.',
        'Rest a calf on the ball, lean on your hands behind you and roll from the ankle almost to the knee. Take 45 seconds on each leg.',
      ],
      [
        'Wyprostuj nogę, dociśnij piłkę dłońmi do przodu uda i zataczaj nią małe koła od kolana do biodra. Po minucie zmień nogę.',
        'Straighten a leg, press the ball onto the front of the thigh with your hands and work it in small circles from knee to hip. Change legs after a minute.',
      ],
      [
        'Odłóż piłkę. Ugnij kolano i przez 30 sekund ugniataj dłońmi tył uda, a potem kciukami podeszwę. To samo z drugiej strony.',
        'Put the ball aside. Bend a knee and knead the back of the thigh for 30 seconds, then the sole with your thumbs. Do the same on the other side.',
      ],
      [
        'Połóż się na boku, chwyć kostkę górnej nogi i przyciągnij piętę w stronę pośladka. Wytrzymaj po 20 sekund na stronę.',
        'Lie on your side, take hold of the top ankle and draw the heel towards your bottom. Hold for 20 seconds on each side.',
      ],
    ],
    coaching: [
      [
        'Jeden przejazd po łydce trwa około pięciu sekund. Zaciśnięte zęby znaczą, że nacisk jest za duży.',
        'One pass along the calf takes about five seconds. Gritted teeth mean there is too much pressure.',
      ],
      [
        'Przejdź wzdłuż materaców i zapytaj, czy coś boli; teraz najłatwiej usłyszeć o drobnych urazach.',
        'Walk along the mats and ask whether anything hurts; this is when you are likeliest to hear about small injuries.',
      ],
    ],
    easier: [
      [
        'Masuj nogi samymi dłońmi, siedząc z plecami opartymi o ścianę.',
        'Massage the legs with the hands alone, sitting with your back against a wall.',
      ],
    ],
    harder: [
      [
        'Zatrzymaj piłkę pod napiętym miejscem łydki i pięć razy powoli zegnij i wyprostuj stopę.',
        'Stop the ball under a tight spot in the calf and slowly flex and point the foot five times.',
      ],
    ],
    mistakes: [['Szybkie wałkowanie napiętej nogi.', 'Rolling quickly over a tensed leg.']],
    safety: [
      [
        'Omijaj rzepkę, dół pod kolanem, żylaki oraz miejsca stłuczone lub spuchnięte. Każdy masuje tylko siebie.',
        'Avoid the kneecap, the back of the knee, varicose veins and anything bruised or swollen. Everyone massages only themselves.',
      ],
    ],
    equipment: [ballEach, onePerPerson(gear.mats)],
    diagram: [
      itemsAt('mat', [32, 26], [50, 26], [68, 26]),
      numberedPlayersAt('A', [32, 26], [50, 26], [68, 26]),
      itemsAt('ball', [38, 26], [56, 26], [74, 26]),
    ],
  }),

  ...progressions,
];
