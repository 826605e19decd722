/*
 * Builds the football section of an exercise library as a single exported array. Each entry comes
 * from `drill`, which is bound once to the sport and then takes a category, a slug and a spec with
 * paired Polish and English texts, number ranges, equipment and a diagram. Small helpers keep
 * equipment wording and goal drawings alike wherever several drills need them. Diagrams are lists
 * of elements, sometimes nested, placed on coordinates from 0 to 100 on both axes, and one drill
 * passes null instead. All of it is evaluated once, when the module loads, and the imported
 * progressions are appended after the drills written here.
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
  type Point,
  playerAt,
  playersAt,
  pointArrow,
  rectZone,
  rowPoints,
  type Text,
} from '../notation';
import progressions from '../progressions/pilka-nozna';

/**
 * Fixes the two arguments shared by all the drills below, so each call gives only its category,
 * slug and spec. It has to stand above the exported array, because that literal calls `drill`
 * while the module is loading, and a `const` can't be read before its own line has run. Six drills
 * name another `surface` in their spec: 'football' four times, 'stations' and 'futsal' once each.
 * The football and futsal diagrams place no goal elements of their own, even where a shot arrow
 * ends near the edge, so check the picture again if you change or drop their `surface`.
 */
const drill = exerciseAuthoring('pilka-nozna', 'field');

/**
 * Shared by the tag game and the fish and sharks game, the two drills for ages 5 to 10. The
 * quantity is a pair of phrases instead of a number because the total grows with the group, and
 * the phrases follow the same Polish, English order as the item name. Both equipment lists receive
 * this same value, not separate copies, so an in-place change made through one entry would show up
 * in the other. In both games the taggers or sharks play without a ball, which makes one per child
 * an upper limit.
 */
const childBalls = counted(['piłki dziecięce', 'child-size balls'], ['1 na dziecko', '1 per child']);
/**
 * Holds only the name, with no quantity, because the drills need different amounts: 2 for the
 * slalom, the 2 v 1 and the indoor tournament, 4 for the four-goal game, and '2 per pitch' for the
 * duels, where two pitches make 4 goals in the diagram. The wording is plural, so the ladder
 * drill, which needs a single goal, writes its own singular pair instead of using this one. The
 * `Text` annotation matters: without it TypeScript would infer `string[]` and lose the fact that
 * there is exactly one Polish and one English form.
 */
const miniGoals: Text = ['minibramki', 'mini-goals'];

/**
 * Covers equipment that is needed again for each group working in parallel, as in the rondo and
 * the first-touch drill. The count is for one group and is never multiplied by the number of
 * groups, so a rondo with 25 players in fives still lists 2 balls per group, although five groups
 * would need 10 in all. Only a plain number fits here. Ranges such as '8–10', or units such as
 * 'per triangle', go straight to `counted` as a ready pair of phrases. The item name is passed on
 * as it is, so the caller picks singular or plural.
 */
function perGroup(item: Text, count: number): Text {
  // Writes the same number into both phrases, so the two languages can't drift apart. With
  // `gear.balls` and a count of 2, the second argument becomes '2 na grupę' and '2 per group'. The
  // Polish phrase must come first, because it has to line up with the Polish name in `item`;
  // swapping the two would put an English quantity beside a Polish name. The count isn't checked,
  // so 0 or a fraction would be printed just as given.
  return counted(item, [`${count} na grupę`, `${count} per group`]);
}

/**
 * Goal for the left end of a diagram, turned the opposite way from its partner for the right end.
 * Only the duels and the four-goal game use it, since both teams or players have a goal to attack
 * there. The x value should be the left edge of the drawn pitch: `rectZone(5, 10, 90, 80)` starts
 * at 5, so the goals of the four-goal game stand at x = 5. In the duels y is worked out from the
 * pitch: each is 36 high, so adding 18 to the tops at 7 and 57 centres the goals at 25 and 75.
 */
const leftGoalAt = (x: number, y: number) => itemAt('goal', x, y, { rot: -90 });
/**
 * Goal for the right end, with the opposite sign of rotation, so the two helpers can't be swapped
 * without turning the goal the wrong way round. Drills with play in one direction, such as the
 * slalom, the ladder and the 2 v 1, use this one alone and run their arrows from left to right.
 * When a zone is drawn, x is its left edge plus its width: the 2 v 1 area starts at 10 and is 80
 * wide, so its goals stand at 90. If you resize a zone, move its goals and the ends of the shot
 * arrows with it.
 */
const rightGoalAt = (x: number, y: number) => itemAt('goal', x, y, { rot: 90 });

/**
 * Top-left corners of the five practice squares in the 'Five moves' diagram, which draws each one
 * 22 wide and 30 high. The upper row covers x from 11 to 33, 39 to 61 and 67 to 89, leaving gaps
 * of 6; the lower row covers 25 to 47 and 53 to 75, so both rows are centred on x = 50. The upper
 * row ends at y = 40 and the lower runs from 50 to 80, clear of the coach at y = 92. The player
 * and ball are offsets from the corner: [11, 10] gives a player at (22, 22) and a ball at (22,
 * 30).
 */
const ownSquares: Point[] = [
  [11, 10],
  [39, 10],
  [67, 10],
  [25, 50],
  [53, 50],
];

/**
 * Order matters to whoever reads the array: four drills each for warmup, technique, tactics,
 * conditioning, game and cooldown, then the spread progressions in their own order. Within an
 * entry, several facts are written more than once and must be changed together. Marks such as (1)
 * and (2) in the steps refer to the positions given to `numbersAt`; in the triangle drill, mark
 * (3) is drawn in the extra frame. Quantities also follow the setup: the warm-up lanes have 2 rows
 * of 6 cones, so the equipment says 12 and `rowPoints` gets 2 x values and 6 y values.
 */
export default [
  drill('warmup', 'berek-z-pilka-przy-nodze', {
    numbers: { age: [5, 10], minutes: [8, 12], players: [6, 20], levels: 'b', intensity: 3 },
    tags: 'prowadzenie-pilki zabawa dzieci orientacja',
    title: ['Berek z piłką przy nodze', 'Dribbling tag'],
    summary: [
      'Dzieci uciekają przed berkami, prowadząc piłkę, więc same zaczynają podnosić głowę, skręcać i szukać wolnego miejsca.',
      'Children dribble away from the taggers, and so start to lift their heads, turn and look for space without being told to.',
    ],
    setup: [
      'Wyznacz pachołkami pole 20 × 15 m. Dwoje berków (B) zakłada narzutki i biega bez piłek. Każde z pozostałych dzieci ma swoją piłkę.',
      'Mark a 20 × 15 m area with cones. Two taggers (B) wear bibs and run without a ball. Every other child has a ball of their own.',
    ],
    steps: [
      [
        'Przez pierwszą minutę wszyscy spokojnie prowadzą piłki po polu, a berki chodzą między nimi i jeszcze nie łapią.',
        'For the first minute everyone dribbles gently around the area while the taggers walk among them without tagging.',
      ],
      [
        'Na hasło „berek!” zaczyna się pościg. Berek łapie, dotykając dłonią ramienia; piłki nie wybija.',
        'The chase begins on the call “tag!” A tagger catches someone by touching their shoulder and leaves the ball alone.',
      ],
      [
        'Kto został złapany albo wyjechał z pola, staje w rozkroku i unosi piłkę nad głowę.',
        'Anyone who is tagged or dribbles out of the area stands with feet apart and holds the ball overhead.',
      ],
      [
        'Wraca do zabawy, gdy inne dziecko przetoczy mu stopą swoją piłkę między nogami.',
        'They are back in as soon as another child taps a ball through their legs.',
      ],
      [
        'Rozegrajcie 5 rund po 60 s z przerwami po 30 s. Po każdej rundzie narzutki przejmuje nowa dwójka.',
        'Play 5 rounds of 60 s with 30 s breaks. A new pair takes the bibs after each round.',
      ],
    ],
    coaching: [
      [
        'Piłka jest jak piesek na krótkiej smyczy: nie odbiega dalej niż na krok.',
        'The ball is a puppy on a short lead: it never gets more than a step away.',
      ],
      [
        'Pytaj w trakcie: „Gdzie jest berek?”. Żeby odpowiedzieć, trzeba oderwać wzrok od piłki.',
        'Keep asking, “Where’s the tagger?” To answer, they have to look up from the ball.',
      ],
      [
        'Chwal po imieniu dzieci, które zawracają, żeby kogoś uwolnić.',
        'Praise by name the children who turn back to free someone.',
      ],
    ],
    easier: [
      ['Zostaw jednego berka, który może tylko szybko maszerować.', 'Use a single tagger who may only walk briskly.'],
      [
        'Urządź w rogach domki, w których wolno schować się na 5 s.',
        'Make the corners dens where a child is safe for 5 s.',
      ],
    ],
    harder: [
      [
        'Zmniejsz pole do 15 × 12 m, żeby częściej trzeba było skręcać.',
        'Shrink the area to 15 × 12 m so that they have to turn more often.',
      ],
      [
        'Przez całą rundę wolno dotykać piłki tylko słabszą nogą.',
        'For a whole round only the weaker foot may touch the ball.',
      ],
    ],
    mistakes: [
      [
        'Dziecko kopie piłkę daleko i ją goni – poproś o lekkie dotknięcie przy każdym kroku.',
        'The child kicks the ball far ahead and chases it – ask for a light touch with every step.',
      ],
      ['Wszyscy uciekają do tego samego rogu.', 'Everyone flees to the same corner.'],
      [
        'Na widok berka dziecko zostawia piłkę i ucieka bez niej.',
        'At the sight of a tagger the child leaves the ball behind and runs.',
      ],
    ],
    safety: [
      [
        'Berek dotyka lekko: nie popycha i nie chwyta za koszulkę.',
        'Taggers touch lightly, with no pushing or shirt pulling.',
      ],
      [
        'Przy grupie większej niż 12 dzieci powiększ pole do 25 × 20 m, żeby uniknąć zderzeń.',
        'With more than 12 children, enlarge the area to 25 × 20 m to prevent collisions.',
      ],
    ],
    equipment: [childBalls, counted(gear.cones, 4), counted(['narzutki dla berków', 'bibs for the taggers'], 2)],
    diagram: [
      rectZone(10, 10, 80, 80),
      conesAt([10, 10], [90, 10], [10, 90], [90, 90]),
      playersAt('A', [22, 26], [46, 22], [74, 26], [30, 72], [72, 74]),
      playerAt(48, 50, 'B', 'B'),
      playerAt(78, 54, 'B', 'B'),
      pointArrow('dribble', [27, 69], [19, 59], [19, 44]),
      pointArrow('dribble', [69, 77], [59, 82], [47, 80]),
      pointArrow('run', [45, 54], [34, 67]),
    ],
  }),

  drill('warmup', 'piec-ruchow-we-wlasnym-polu', {
    numbers: { age: [6, 16], minutes: [6, 10], players: [1, 24], levels: 'bi', intensity: 2 },
    tags: 'panowanie-nad-pilka technika-uzytkowa koordynacja trening-domowy',
    familySafe: true,
    title: ['Pięć ruchów we własnym polu', 'Five moves in your own square'],
    summary: [
      'Setki lekkich dotknięć piłki obiema stopami na kilku metrach kwadratowych, do powtórzenia także na podwórku.',
      'Hundreds of light touches with both feet in a few square metres, easy to repeat in the garden or the yard.',
    ],
    setup: [
      'Każdy układa ze znaczników pole 3 × 3 m i staje w nim z piłką. Między polami zostaje 1 m odstępu. Trener (T) pokazuje ruchy z miejsca, które wszyscy widzą.',
      'Each player lays out a 3 × 3 m square and stands in it with a ball. Leave 1 m between squares. The coach (T) demonstrates from where everyone can see.',
    ],
    steps: [
      [
        'Schodki: dotykaj wierzchu piłki podeszwą, na zmianę prawą i lewą, tak żeby piłka stała w miejscu.',
        'Toe taps: touch the top of the ball with your right sole, then your left, so lightly that it stays still.',
      ],
      [
        'Dzwon: ugnij kolana i przerzucaj piłkę między wewnętrznymi częściami stóp.',
        'The bell: bend your knees and knock the ball from side to side between the insides of your feet.',
      ],
      [
        'Wałek: przetaczaj piłkę podeszwą w bok aż do brzegu pola i wróć, używając drugiej nogi.',
        'The rolling pin: roll the ball sideways with your sole to the edge of the square and come back with the other foot.',
      ],
      [
        'Litera V: cofnij piłkę podeszwą, po czym wypchnij ją po skosie wewnętrzną częścią tej samej stopy. Zmień nogę.',
        'The V: pull the ball back with your sole, then push it out at an angle with the inside of the same foot. Change feet.',
      ],
      [
        'Kółko: objedź pole drobnymi dotknięciami zewnętrzną częścią stopy, a potem drugą nogą w przeciwną stronę.',
        'The circle: go round the square with small touches of the outside of the foot, then the other way with the other foot.',
      ],
      [
        'Każdy ruch ćwicz 30 s i odpoczywaj 10 s. Zrób 2 rundy: pierwszą powoli, drugą tak szybko, jak pozwala piłka.',
        'Do each move for 30 s and rest for 10 s. Complete 2 rounds: the first slowly, the second as fast as you can keep control.',
      ],
    ],
    coaching: [
      [
        'Ciężar ciała zostaje na nodze stojącej na ziemi; druga tylko muska piłkę.',
        'The weight stays on the standing leg; the other foot only brushes the ball.',
      ],
      [
        'Najpierw równy rytm, potem szybkość. Pomaga głośne liczenie „raz, dwa”.',
        'An even rhythm comes before speed. Counting “one, two” aloud helps.',
      ],
      [
        'Co kilka dotknięć zerknij przed siebie, nie przerywając ruchu.',
        'Glance ahead every few touches without breaking off the move.',
      ],
    ],
    easier: [
      [
        'Zostań przy trzech pierwszych ruchach i spuść z piłki trochę powietrza, żeby wolniej uciekała.',
        'Keep to the first three moves and let a little air out of the ball so that it rolls away more slowly.',
      ],
    ],
    harder: [
      [
        'Połącz ruchy w układ: 4 schodki, 4 dzwony i litera V każdą nogą.',
        'Link the moves into a routine: 4 toe taps, 4 bells and a V with each foot.',
      ],
      [
        'Trener lub rodzic pokazuje liczbę na palcach, a ćwiczący odczytuje ją bez zatrzymania.',
        'The coach or a parent holds up fingers and the player calls the number without stopping.',
      ],
    ],
    mistakes: [
      [
        'Ćwiczący staje na piłce całym ciężarem i traci równowagę.',
        'The player puts their whole weight on the ball and loses balance.',
      ],
      [
        'Nogi są sztywne w kolanach – piłka odskakuje poza pole.',
        'The knees are locked – the ball bounces out of the square.',
      ],
      ['Słabsza noga robi o połowę mniej powtórzeń.', 'The weaker foot does only half as many repetitions.'],
    ],
    safety: [
      [
        'Po piłkę, która wpadła do sąsiada, idź dopiero wtedy, gdy ten się zatrzyma.',
        'If your ball rolls into a neighbour’s square, wait for them to stop before you fetch it.',
      ],
      [
        'W domu ćwicz w butach, na nieśliskim podłożu, z dala od szyb, schodów i ulicy.',
        'At home, wear shoes and practise on a non-slip surface away from glass, stairs and the road.',
      ],
    ],
    equipment: [onePerPerson(gear.balls), counted(gear.markers, ['4 na osobę', '4 per person'])],
    diagram: [
      ownSquares.map(([x, y]) => [rectZone(x, y, 22, 30), playerAt(x + 11, y + 12), itemAt('ball', x + 11, y + 20)]),
      playerAt(50, 92, 'coach', 'T'),
    ],
  }),

  drill('warmup', 'rozgrzewka-w-korytarzach', {
    numbers: { age: [9, 45], minutes: [10, 15], players: [2, 24], levels: 'bia', intensity: 3 },
    tags: 'rozgrzewka-dynamiczna mobilnosc profilaktyka-urazow szybkosc',
    title: ['Rozgrzewka dynamiczna w korytarzach', 'Dynamic warm-up in lanes'],
    summary: [
      'Od truchtu przez wymachy i wypady do przyspieszeń: biodra, uda i stawy skokowe krok po kroku szykują się do gry.',
      'From a jog through swings and lunges to accelerations, the hips, thighs and ankles are made ready to play step by step.',
    ],
    setup: [
      'Ustaw 2 rzędy po 6 pachołków, oddalone o 20 m; powstanie 5 korytarzy szerokich na 4 m. W każdym ćwiczy do 5 osób. Ćwiczenie wykonuje się w jedną stronę, a wraca truchtem przy brzegu korytarza.',
      'Set 2 rows of 6 cones 20 m apart to make 5 lanes, each 4 m wide and for up to 5 players. Do each exercise on the way out and jog back along the edge of the lane.',
    ],
    steps: [
      [
        'Zacznijcie od 4 długości truchtu z krążeniami ramion w przód i w tył.',
        'Begin with 4 lengths of jogging, circling the arms forwards and backwards.',
      ],
      [
        'Co trzeci krok unieś kolano i odprowadź je łukiem na zewnątrz; w drugiej długości prowadź je do środka.',
        'Every third step, lift a knee and circle it outwards; on the second length circle it inwards.',
      ],
      [
        'Pokonaj jedną długość z wysokim unoszeniem kolan i jedną, uderzając piętami o pośladki.',
        'Cover one length with high knees and one flicking your heels up to your seat.',
      ],
      [
        'Idź wypadami do połowy korytarza, a dalej marszem z wymachem prostej nogi do przeciwnej dłoni.',
        'Lunge to the middle of the lane, then walk on, swinging each straight leg up to the opposite hand.',
      ],
      [
        'Przejdź 2 długości krokiem dostawnym na ugiętych nogach: raz prawym, raz lewym bokiem.',
        'Side-step 2 lengths with knees bent, leading once with the right side and once with the left.',
      ],
      [
        'Biegnij 5 kroków, zahamuj na ugiętych nogach, cofnij się o 2 kroki i ruszaj dalej, aż do pachołków.',
        'Run 5 steps, brake with bent knees, take 2 steps back and set off again until you reach the cones.',
      ],
      [
        'Zakończcie 3 przyspieszeniami na 60, 75 i 90% możliwości. Po każdym wracajcie marszem.',
        'Finish with 3 accelerations at 60, 75 and 90% effort, walking back after each.',
      ],
    ],
    coaching: [
      [
        'Stań naprzeciw korytarzy: przy wypadzie i hamowaniu kolano ma być nad stopą.',
        'Stand facing the lanes: in lunges and stops the knee should be over the foot.',
      ],
      [
        'Zakres wymachu rośnie z każdym powtórzeniem, a tułów zostaje prosty.',
        'Each swing goes a little higher than the last while the trunk stays tall.',
      ],
      [
        'Wypuszczaj kolejną piątkę, gdy poprzednia minie połowę, żeby nikt nie stygł w kolejce.',
        'Send the next five when the last are halfway, so that nobody cools down in the queue.',
      ],
    ],
    easier: [
      [
        'Skróć korytarze do 12 m i przechodź każde ćwiczenie razem z grupą.',
        'Shorten the lanes to 12 m and go through each exercise alongside the group.',
      ],
    ],
    harder: [
      [
        'Zaczynaj przyspieszenia na klaśnięcie, stojąc bokiem albo tyłem do kierunku biegu.',
        'Start the accelerations on a clap, standing side-on or facing away from the lane.',
      ],
      [
        'Dodaj długość przeskoków z nogi na nogę z zatrzymaniem na 2 s po każdym lądowaniu.',
        'Add a length of bounds from foot to foot, holding each landing for 2 s.',
      ],
    ],
    mistakes: [
      [
        'Zawodnicy ścigają się od pierwszej długości – do przyspieszeń niech trzymają równy szereg.',
        'Players race from the first length – have them stay in line until the accelerations.',
      ],
      [
        'Przy wymachu plecy się garbią, a noga idzie w górę szarpnięciem.',
        'The back rounds in the swings and the leg is jerked upwards.',
      ],
      [
        'Wypad jest tak krótki, że przednia pięta odrywa się od ziemi.',
        'The lunge is so short that the front heel leaves the ground.',
      ],
    ],
    safety: [
      [
        'Sprawdź, czy w korytarzach nie ma dołków ani piłek, i zostaw za pachołkami 5 m na wyhamowanie.',
        'Check the lanes for holes and stray balls, and leave 5 m beyond the cones for slowing down.',
      ],
    ],
    equipment: [counted(gear.cones, 12)],
    diagram: [
      conesAt(...rowPoints([20, 80], [20, 32, 44, 56, 68, 80])),
      playersAt('A', ...rowPoints([17], [26, 38, 50, 62, 74])),
      [26, 50, 74].map((y) => pointArrow('run', [21, y], [78, y])),
    ],
  }),

  drill('warmup', 'rondo-4-na-1', {
    numbers: { age: [9, 45], minutes: [10, 15], players: [5, 25], levels: 'ia', intensity: 3 },
    tags: 'rondo podanie utrzymanie-pilki przyjecie decyzje',
    title: ['Rondo 4 na 1', '4 v 1 rondo'],
    summary: [
      'Czworo zawodników utrzymuje piłkę przeciw jednemu, rozgrzewając nogi i głowę krótkimi podaniami oraz szybkimi wyborami.',
      'Four players keep the ball from one defender, warming up legs and minds with short passes and quick choices.',
    ],
    setup: [
      'Na każdą piątkę przypada pole 10 × 8 m. Zawodnicy 1–4 stają na środkach boków, obrońca w środku, z narzutką w dłoni. Zapasowa piłka leży za pachołkiem.',
      'Each group of five has a 10 × 8 m box. Players 1–4 stand at the middles of the sides and the defender inside, holding a bib. A spare ball lies behind a cone.',
    ],
    steps: [
      [
        'Zawodnik 1 zaczyna podaniem do 2, którego obrońca jeszcze nie przecina. Dalej gracie po ziemi, najwyżej na 2 kontakty.',
        'Player 1 starts with a free pass to 2. From then on, keep the ball on the ground and take no more than 2 touches.',
      ],
      [
        'Sąsiedzi zawodnika z piłką przesuwają się ku niemu po swoich bokach, żeby miał podanie w lewo i w prawo.',
        'The players on either side of the ball slide along their lines towards it, offering a pass to the left and to the right.',
      ],
      [
        'Gdy obrońca dotknie piłki albo ta wyjdzie z pola, do środka wchodzi ten, kto się pomylił. Po 30 s bez straty i tak zmieńcie obrońcę.',
        'If the defender touches the ball or it goes out, whoever made the error goes in. After 30 s without a loss, change the defender anyway.',
      ],
      [
        'Grajcie 4 serie po 2 min z 30 s przerwy. Za 10 podań z rzędu albo podanie przez środek czwórka dostaje punkt.',
        'Play 4 sets of 2 min with 30 s of rest. The four score a point for 10 passes in a row or a pass through the middle.',
      ],
    ],
    coaching: [
      [
        'Ustaw się tak, żeby widzieć całe pole, i przyjmuj nogą dalszą od podającego.',
        'Stand so that you can see the whole box, and receive with the foot further from the passer.',
      ],
      [
        'Jeśli obrońca nie podchodzi, poczekaj z podaniem; zagraj, gdy ruszy.',
        'If the defender holds off, wait; pass when they commit.',
      ],
      [
        'Obrońca dobiega po łuku, żeby zasłonić jednego z sąsiadów.',
        'The defender curves their run to block off one of the neighbours.',
      ],
    ],
    easier: [
      [
        'Powiększ pole do 12 × 12 m, by dać więcej czasu na przyjęcie.',
        'Enlarge the box to 12 × 12 m to allow more time for the first touch.',
      ],
      [
        'Znieś limit kontaktów, a obrońcy pozwól tylko przecinać podania.',
        'Drop the touch limit and let the defender intercept only.',
      ],
    ],
    harder: [
      [
        'Po zagraniu na 2 kontakty następna osoba musi podać bez przyjęcia.',
        'After a two-touch pass, the next player must pass first time.',
      ],
      ['Nie wolno oddać piłki temu, od kogo się ją dostało.', 'The ball may not go back to the player it came from.'],
    ],
    mistakes: [
      [
        'Zawodnik czeka schowany za obrońcą – dwa kroki w bok otwierają linię podania.',
        'A player waits hidden behind the defender – two steps sideways open the passing line.',
      ],
      [
        'Piłka po przyjęciu zostaje pod stopami i nie da się jej od razu zagrać.',
        'The first touch leaves the ball under the feet, where it cannot be passed at once.',
      ],
    ],
    safety: [
      [
        'Zacznijcie po kilku minutach truchtu. Obrońca nie robi wślizgów ani nie sięga po piłkę w głębokim rozkroku.',
        'Jog for a few minutes first. The defender does not slide or overstretch for the ball.',
      ],
    ],
    equipment: [perGroup(gear.balls, 2), perGroup(gear.cones, 4), perGroup(gear.bibs, 1)],
    diagram: [
      rectZone(25, 20, 50, 60),
      conesAt([25, 20], [75, 20], [25, 80], [75, 80]),
      numberedPlayersAt('A', [25, 50], [50, 20], [75, 50], [50, 80]),
      playerAt(50, 50, 'B'),
      itemAt('ball', 29, 46),
      pointArrow('pass', [31, 43], [47, 24]),
      pointArrow('pass', [53, 24], [72, 46]),
      pointArrow('move', [50, 45], [50, 30]),
    ],
  }),

  drill('technique', 'trojkat-podaj-i-biegnij', {
    numbers: { age: [8, 45], minutes: [10, 15], players: [4, 24], levels: 'bi', intensity: 2 },
    tags: 'podanie przyjecie technika otwarcie-ciala',
    title: ['Trójkąt: podaj i biegnij za piłką', 'Triangle: pass and follow'],
    summary: [
      'Piłka krąży po trójkącie, a zawodnicy ćwiczą podanie wewnętrzną częścią stopy i przyjęcie w stronę następnego partnera.',
      'The ball travels round a triangle as players practise the side-foot pass and a first touch towards the next partner.',
    ],
    setup: [
      'Dla każdej czwórki ustaw trójkąt o boku 10 m. Zawodnicy 1, 2 i 3 stają na zewnątrz pachołków, a 4 czeka za zawodnikiem 1, który ma piłkę.',
      'Set out a triangle with 10 m sides for each four. Players 1, 2 and 3 stand outside the cones, and 4 waits behind player 1, who has the ball.',
    ],
    steps: [
      [
        'Zawodnik 1 woła partnera po imieniu i podaje po ziemi do zawodnika 2 (1).',
        'Player 1 calls their partner’s name and passes along the ground to player 2 (1).',
      ],
      [
        'Zaraz po podaniu biegnie za piłką po zewnętrznej stronie trójkąta i zajmuje miejsce partnera (2).',
        'Straight after passing, they follow the ball along the outside of the triangle and take their partner’s place (2).',
      ],
      [
        'Zawodnik 2 cofa się o krok od pachołka, przyjmuje dalszą nogą, podaje do zawodnika 3 i biegnie za piłką (3).',
        'Player 2 steps back from the cone, receives with the far foot, passes to player 3 and follows the ball (3).',
      ],
      [
        'Zawodnik 3 tak samo gra do zawodnika 4, który stanął przy pierwszym pachołku, i obieg trwa dalej.',
        'Player 3 does the same to player 4, who has stepped up to the first cone, and the pattern carries on.',
      ],
      [
        'Wykonajcie 4 serie po 2 min. Po każdej zmieńcie kierunek, żeby pracowała druga noga.',
        'Do 4 sets of 2 min, reversing direction after each to work the other foot.',
      ],
    ],
    coaching: [
      [
        'Stopa postawna stoi obok piłki i wskazuje cel; kostka nogi podającej jest usztywniona.',
        'The standing foot is beside the ball and points at the target; the kicking ankle is firm.',
      ],
      [
        'Przyjmujący otwiera biodra tak, by widzieć oba pozostałe pachołki.',
        'The receiver opens their hips to see both the other cones.',
      ],
      [
        'Pierwszy kontakt wysuwa piłkę na krok, drugi jest już podaniem.',
        'The first touch moves the ball a step ahead; the second is the pass.',
      ],
    ],
    easier: [
      ['Zsuń pachołki na 6 m.', 'Bring the cones in to 6 m.'],
      [
        'Pozwól zatrzymać piłkę i poprawić ją przed podaniem.',
        'Let players stop the ball and set it again before passing.',
      ],
    ],
    harder: [
      [
        'Przy każdym pachołku dodaj klepkę: odegranie do podającego i ponowne podanie na dalszą nogę.',
        'Add a one-two at every cone: a lay-off to the passer, who plays the ball on to the far foot.',
      ],
      [
        'Na klaśnięcie trenera piłka od razu rusza w przeciwnym kierunku.',
        'When the coach claps, the ball goes the other way at once.',
      ],
    ],
    mistakes: [
      [
        'Podanie podskakuje – stopa trafia pod piłkę zamiast w jej środek.',
        'The pass bobbles – the foot is striking under the ball instead of through its middle.',
      ],
      [
        'Przyjmujący stoi przodem do podającego i traci kontakt na obrót.',
        'The receiver stands square to the passer and wastes a touch on turning.',
      ],
      [
        'Zawodnik ogląda swoje podanie i spóźnia się do następnego pachołka.',
        'The player watches their pass and is late to the next cone.',
      ],
    ],
    equipment: [
      counted(gear.balls, ['1 na trójkąt', '1 per triangle']),
      counted(gear.cones, ['3 na trójkąt', '3 per triangle']),
    ],
    diagram: [
      conesAt([30, 76], [50, 26], [70, 76]),
      numberedPlayersAt('A', [25, 80], [50, 16], [75, 80], [19, 87]),
      pointArrow('pass', [27, 74], [47, 21]),
      pointArrow('run', [22, 74], [28, 42], [44, 15]),
      numbersAt([42, 48], [24, 38]),
    ],
    frames: [
      {
        caption: [
          'Zawodnik 2 podaje do 3 i biegnie za piłką; 1 zajmuje jego miejsce.',
          'Player 2 passes to 3 and follows the ball; 1 takes their place.',
        ],
        elements: [
          conesAt([30, 76], [50, 26], [70, 76]),
          numberedPlayersAt('A', [45, 15], [54, 19], [75, 80], [25, 80]),
          pointArrow('pass', [56, 25], [74, 74]),
          pointArrow('run', [58, 20], [73, 42], [79, 74]),
          numberAt(60, 50, 3),
        ],
      },
    ],
  }),

  drill('technique', 'przyjecie-w-strone-koloru', {
    numbers: { age: [10, 45], minutes: [12, 15], players: [3, 18], levels: 'ia', intensity: 2 },
    tags: 'przyjecie-kierunkowe pierwszy-kontakt orientacja technika',
    title: ['Przyjęcie w stronę koloru', 'First touch towards the colour'],
    summary: [
      'Zawodnik spogląda przez ramię, odczytuje kolor i już pierwszym kontaktem zabiera piłkę w stronę właściwej bramki.',
      'The receiver looks over their shoulder, reads a colour and takes the ball towards the right gate with the very first touch.',
    ],
    setup: [
      'Podający A i B stoją 24 m od siebie, przyjmujący (1) pośrodku, w polu 3 × 3 m. Po stronie B, 5 m po skosie od pola, ustaw bramki szerokie na 2 m: żółtą i niebieską. Trener (T) stoi za nimi.',
      'Servers A and B stand 24 m apart, with the receiver (1) midway in a 3 × 3 m box. On B’s side, 5 m diagonally from the box, set a yellow and a blue gate 2 m wide. The coach (T) stands beyond them.',
    ],
    steps: [
      [
        'A podaje po ziemi do pola (1). W tej samej chwili trener podnosi żółtą albo niebieską kartkę; przy kilku trójkach robi to B.',
        'A passes along the ground into the box (1). At that moment the coach raises a yellow or a blue card; with several groups, B does it.',
      ],
      [
        'Gdy piłka się toczy, przyjmujący zerka przez ramię i głośno nazywa kolor.',
        'While the ball is rolling, the receiver glances over their shoulder and calls out the colour.',
      ],
      [
        'Pierwszym kontaktem wyprowadza piłkę z pola ku bramce tego koloru i przeprowadza ją między pachołkami (2).',
        'Their first touch takes the ball out of the box towards the gate of that colour, and they dribble through it (2).',
      ],
      [
        'Za bramką podaje do B (3) i wraca do pola, a B odsyła piłkę długim podaniem do A.',
        'Beyond the gate they pass to B (3) and return to the box, while B sends the ball back to A with a long pass.',
      ],
      [
        'Po 6 piłkach zmieńcie się rolami. Każdy robi 2 serie i liczy przyjęcia, po których nie musiał poprawiać kierunku.',
        'Change roles after 6 balls. Everyone does 2 sets and counts the first touches that needed no correction.',
      ],
    ],
    coaching: [
      [
        'Kolejność spojrzeń: piłka, przez ramię, znowu piłka.',
        'The eyes go to the ball, over the shoulder and back to the ball.',
      ],
      [
        'Czekaj półbokiem, na lekko ugiętych nogach; wtedy obrót jest w połowie gotowy.',
        'Wait side-on with soft knees, and half the turn is already done.',
      ],
      ['Stopa nadaje kierunek, a siłę daje samo podanie.', 'The foot sets the direction; the pass supplies the pace.'],
      [
        'Dwa pierwsze kroki po przyjęciu mają być najszybsze.',
        'The first two steps after the touch should be the quickest.',
      ],
    ],
    easier: [
      ['Wołaj kolor, zanim A zagra piłkę.', 'Call the colour before A plays the ball.'],
      ['Poszerz bramki do 4 m i poproś o lżejsze podania.', 'Widen the gates to 4 m and ask for softer passes.'],
    ],
    harder: [
      [
        'Kartka oznacza bramkę zajętą przez rywala, więc trzeba wybrać drugą.',
        'The card now shows the gate an opponent is guarding, so take the other one.',
      ],
      [
        'A dorzuca piłkę rękami, tak by skozłowała przed polem.',
        'A throws the ball in so that it bounces in front of the box.',
      ],
    ],
    mistakes: [
      [
        'Zawodnik zatrzymuje piłkę i dopiero wtedy szuka koloru.',
        'The player stops the ball and only then looks for the colour.',
      ],
      [
        'Spojrzenie jest spóźnione – piłka przechodzi pod stopą.',
        'The glance comes too late – the ball slips under the foot.',
      ],
      ['Zbyt mocny pierwszy kontakt posyła piłkę obok bramki.', 'A heavy first touch sends the ball wide of the gate.'],
    ],
    equipment: [
      perGroup(gear.balls, 1),
      perGroup(gear.markers, 4),
      perGroup(['żółte pachołki', 'yellow cones'], 2),
      perGroup(['niebieskie pachołki', 'blue cones'], 2),
      perGroup(['kartki żółte i niebieskie', 'yellow and blue cards'], 2),
    ],
    diagram: [
      playerAt(10, 50, 'A', 'A'),
      playerAt(90, 50, 'A', 'B'),
      rectZone(45, 44, 10, 12),
      playerAt(50, 50, 'B', '1'),
      coneAt(60, 25, 'yellow'),
      coneAt(66, 37, 'yellow'),
      coneAt(66, 63, 'blue'),
      coneAt(60, 75, 'blue'),
      playerAt(82, 76, 'coach', 'T'),
      pointArrow('pass', [13, 50], [46, 50]),
      pointArrow('dribble', [53, 46], [69, 24]),
      pointArrow('pass', [71, 25], [87, 46]),
      numbersAt([29, 44], [54, 35], [83, 32]),
    ],
  }),

  drill('technique', 'slalom-zwod-strzal', {
    numbers: { age: [6, 14], minutes: [10, 15], players: [4, 16], levels: 'bi', intensity: 3 },
    tags: 'prowadzenie-pilki zwod drybling strzal zmiana-tempa',
    title: ['Slalom, zwód i strzał', 'Slalom, feint and shoot'],
    summary: [
      'Drobne dotknięcia w slalomie, zwód przed tyczką udającą obrońcę i przyspieszenie, po którym pada strzał na bramkę.',
      'Small touches through a slalom, a feint at a pole that stands in for a defender, and a burst of speed that ends in a shot.',
    ],
    setup: [
      'Zbuduj 2 jednakowe tory, 8 m od siebie: 6 pachołków co 2 m, 5 m dalej tyczka, a 8 m za nią minibramka. Dzieci czekają z piłkami przed pierwszym pachołkiem.',
      'Build 2 identical courses 8 m apart: 6 cones at 2 m intervals, a pole 5 m further on and a mini-goal 8 m beyond it. The children queue with a ball each at the first cone.',
    ],
    steps: [
      [
        'Poprowadź piłkę slalomem, omijając pachołki na zmianę z lewej i z prawej strony (1).',
        'Dribble through the slalom, going left and right of the cones in turn (1).',
      ],
      [
        'Jedź prosto na tyczkę. Dwa kroki przed nią stąpnij mocno w bok i pochyl bark, udając, że miniesz ją z tej strony.',
        'Head straight for the pole. Two paces from it, step hard to one side and drop your shoulder as if going that way.',
      ],
      [
        'Zewnętrzną częścią drugiej stopy zabierz piłkę w przeciwną stronę i przyspiesz obok tyczki (2).',
        'Take the ball the other way with the outside of your other foot and speed past the pole (2).',
      ],
      [
        'Strzel po ziemi (3), zabierz piłkę i wróć zewnętrzną stroną toru. Następne dziecko rusza, gdy mijasz tyczkę.',
        'Shoot low (3), collect your ball and return along the outside of the course. The next child starts as you pass the pole.',
      ],
      [
        'Zrób 4 przejazdy, mijając tyczkę z prawej, i 4 z lewej. Gol daje 1 punkt, a gol słabszą nogą 2.',
        'Do 4 runs passing the pole on the right and 4 on the left. A goal scores 1 point, or 2 with the weaker foot.',
      ],
    ],
    coaching: [
      [
        'W zwodzie „kłamie” całe ciało: noga, bark i wzrok.',
        'The whole body tells the lie in a feint: leg, shoulder and eyes.',
      ],
      [
        'Do tyczki spokojnie, od tyczki szybko; zmianę tempa ma być widać z daleka.',
        'Slowly up to the pole, fast away from it; the change of pace should show from a distance.',
      ],
      [
        'Przed strzałem jedno spojrzenie na bramkę, potem oczy na piłkę.',
        'One look at the goal before the shot, then eyes on the ball.',
      ],
    ],
    easier: [
      [
        'Rozstaw pachołki co 3 m i pozwól pokonać slalom marszem.',
        'Space the cones 3 m apart and let the children walk the slalom.',
      ],
      [
        'Przećwiczcie zwód najpierw bez piłki, a potem przy piłce stojącej.',
        'Rehearse the feint without a ball first, then with the ball standing still.',
      ],
    ],
    harder: [
      ['Zastąp krok w bok przełożeniem nogi nad piłką.', 'Replace the side step with a step-over.'],
      [
        'Stań w miejscu tyczki i w ostatniej chwili zasłoń jedną stronę.',
        'Stand in for the pole yourself and block one side at the last moment.',
      ],
    ],
    mistakes: [
      [
        'Zwód zaczyna się przy samej tyczce – prawdziwy obrońca miałby już piłkę.',
        'The feint starts right at the pole – a real defender would have the ball by then.',
      ],
      [
        'Dziecko trąca piłkę czubkiem buta i nie mieści się między pachołkami.',
        'The child toe-pokes the ball and overshoots the gaps between the cones.',
      ],
      [
        'Po minięciu tyczki dziecko staje, żeby ustawić sobie piłkę.',
        'Once past the pole, the child stops to tee the ball up.',
      ],
    ],
    safety: [
      [
        'Nie wolno strzelać, dopóki ktoś wyjmuje piłkę z bramki.',
        'Nobody shoots while someone is taking a ball out of the goal.',
      ],
      [
        'Użyj giętkich tyczek wyższych od dzieci, żeby ich końce nie były na wysokości oczu.',
        'Use flexible poles taller than the children, so that the tips are not at eye level.',
      ],
    ],
    equipment: [
      onePerPerson(['piłki nr 3 lub 4', 'size 3 or 4 balls']),
      counted(gear.cones, 12),
      counted(['tyczki', 'poles'], 2),
      counted(miniGoals, 2),
    ],
    diagram: [
      playersAt('A', [10, 50], [4, 50]),
      conesAt(...rowPoints([19, 26, 33, 40, 47, 54], [50])),
      itemAt('pole', 71, 50),
      rightGoalAt(95, 50),
      pointArrow('dribble', [13, 49], [19, 42], [26, 58], [33, 42], [40, 58], [47, 42], [54, 58], [59, 51]),
      pointArrow('dribble', [61, 50], [65, 51], [71, 62], [79, 58]),
      pointArrow('shot', [81, 57], [92, 51]),
      numbersAt([36, 32], [71, 71], [86, 45]),
    ],
  }),

  drill('technique', 'strzal-po-odegraniu', {
    numbers: { age: [10, 45], minutes: [12, 20], players: [5, 16], levels: 'ia', intensity: 4 },
    tags: 'strzal wykonczenie odegranie podanie bramkarz',
    title: ['Strzał po odegraniu', 'Finishing from a lay-off'],
    summary: [
      'Podanie do partnera przed polem karnym, wybiegnięcie na odegraną piłkę i strzał w pełnym biegu na bramkę z bramkarzem.',
      'A pass into a partner outside the box, a run on to the lay-off and a shot in full stride against a goalkeeper.',
    ],
    setup: [
      'Dwie kolejki z piłkami stają przy pachołkach 35 m od bramki, 20 m od siebie. Trener jako partner (P) czeka tyłem do bramki przed polem karnym. Dla dzieci przesuń całość o 8 m bliżej.',
      'Two queues with balls stand at cones 35 m from goal and 20 m apart. The coach, as partner (P), waits outside the box with their back to goal. For children, move everything 8 m closer.',
    ],
    steps: [
      [
        'Zawodnik 1 podaje mocno po ziemi do P (1) i od razu rusza łukiem w stronę pola karnego.',
        'Player 1 passes firmly along the ground to P (1) and sets off at once on a curved run towards the box.',
      ],
      [
        'P bez przyjęcia odgrywa piłkę w bok, na 2–3 kroki przed nadbiegającego (2).',
        'P lays the ball off to the side first time, 2–3 strides ahead of the runner (2).',
      ],
      [
        'Zawodnik strzela pierwszym lub drugim kontaktem (3), zabiera piłkę i idzie do drugiej kolejki. Wtedy z przeciwnej strony rusza zawodnik 2.',
        'The player shoots with the first or second touch (3), collects the ball and joins the other queue. Player 2 then goes from the opposite side.',
      ],
      [
        'Wykonajcie 3 serie po 4 min z 1 min przerwy. Celny strzał to 1 punkt, gol to 2.',
        'Do 3 sets of 4 min with 1 min of rest. A shot on target scores 1 point and a goal 2.',
      ],
    ],
    coaching: [
      [
        'Sprawdź, gdzie stoi bramkarz, gdy piłka jest jeszcze u partnera.',
        'Check where the keeper is while your partner still has the ball.',
      ],
      [
        'Ostatnie kroki przed strzałem skróć, żeby trafić stopą postawną obok piłki.',
        'Shorten your last strides so that the standing foot lands beside the ball.',
      ],
      [
        'Uderzaj podbiciem, z palcami w dół i kolanem nad piłką.',
        'Strike with the laces, toes down and knee over the ball.',
      ],
      [
        'Celuj nisko w dalszy róg; po takim strzale jest jeszcze szansa na dobitkę.',
        'Aim low for the far corner, where even a save leaves a chance of a rebound.',
      ],
    ],
    easier: [
      [
        'P najpierw zatrzymuje piłkę, a potem lekko wytacza ją podeszwą pod strzał.',
        'P stops the ball first and then rolls it gently into the shooter’s path with the sole.',
      ],
    ],
    harder: [
      ['Liczą się tylko strzały bez przyjęcia.', 'Only first-time shots count.'],
      [
        'Z lewej strony strzela się lewą nogą, z prawej prawą.',
        'Shoot left-footed from the left and right-footed from the right.',
      ],
      [
        'Po odegraniu P odwraca się i próbuje zasłonić drogę do bramki.',
        'After the lay-off, P turns and tries to block the way to goal.',
      ],
    ],
    mistakes: [
      [
        'Strzelec odchyla się do tyłu – piłka leci nad poprzeczką.',
        'The shooter leans back – the ball flies over the bar.',
      ],
      [
        'Zawodnik wyprzedza odegranie i musi sięgać po piłkę za siebie.',
        'The player overruns the lay-off and has to reach back for the ball.',
      ],
      [
        'Pierwsze podanie jest za słabe, by dało się je odegrać od razu.',
        'The first pass is too soft to be laid off first time.',
      ],
    ],
    safety: [
      [
        'Następna akcja zaczyna się, gdy bramkarz wstanie i da znak, a za bramką nikogo nie ma.',
        'The next attack starts only when the keeper is up and signals, and nobody is behind the goal.',
      ],
      [
        'Mocne strzały dopiero po pełnej rozgrzewce; kto poczuje kłucie w udzie lub pachwinie, kończy serię.',
        'Shoot hard only after a full warm-up; anyone who feels a twinge in the thigh or groin stops.',
      ],
    ],
    equipment: [
      counted(gear.balls, 10),
      counted(gear.cones, 2),
      ['bramka z siatką (1)', 'goal with a net (1)'],
      ['rękawice bramkarskie (1 para)', 'goalkeeper’s gloves (1 pair)'],
    ],
    surface: 'football',
    diagram: [
      playerAt(98, 46, 'gk'),
      playerAt(79, 52, 'coach', 'P'),
      numberedPlayersAt('A', [63, 35], [63, 65]),
      playersAt('A', [57, 35], [57, 65]),
      conesAt([63, 28], [63, 72]),
      pointArrow('pass', [66, 38], [76, 49]),
      pointArrow('pass', [80, 47], [84, 37]),
      pointArrow('run', [66, 33], [74, 29], [83, 32]),
      pointArrow('shot', [86, 39], [99, 54]),
      numbersAt([69, 49], [77, 39], [92, 37]),
    ],
  }),

  drill('tactics', '2-na-1-na-dwie-bramki', {
    numbers: { age: [9, 16], minutes: [12, 18], players: [3, 15], levels: 'bi', intensity: 4 },
    tags: 'przewaga-liczebna 2-na-1 decyzje podanie atak',
    title: ['2 na 1: podać czy prowadzić?', '2 v 1: pass or keep going?'],
    summary: [
      'Dwoje atakujących uczy się ściągać na siebie obrońcę i z jego ruchu odczytywać, czy podać, czy samemu kończyć akcję.',
      'Two attackers learn to draw the defender and to read from their movement whether to pass or to finish the move alone.',
    ],
    setup: [
      'Na końcu pola 20 × 12 m stoją 2 minibramki, a między nimi obrońca. Atakujący 1 i 2 zaczynają z drugiego końca, 6 m od siebie. Pachołki wyznaczają rogi i połowę pola; reszta czeka w trójkach.',
      'At one end of a 20 × 12 m area stand 2 mini-goals with the defender between them. Attackers 1 and 2 start at the other end, 6 m apart. Cones mark the corners and halfway; the rest wait in threes.',
    ],
    steps: [
      [
        'Zawodnik 2 podaje do 1. To podanie jest dla obrońcy sygnałem do wyjścia.',
        'Player 2 passes to 1. That pass is the defender’s signal to come out.',
      ],
      [
        'Zawodnik 1 prowadzi piłkę szybko na bliższą bramkę, a 2 biegnie szeroko, na wysokości piłki.',
        'Player 1 dribbles quickly at the nearer goal while 2 runs wide, level with the ball.',
      ],
      [
        'Jeśli obrońca podchodzi do piłki, 1 podaje do wolnego partnera. Jeśli zasłania podanie, 1 jedzie dalej sam.',
        'If the defender comes to the ball, 1 passes to the free partner. If the defender covers the pass, 1 carries on alone.',
      ],
      [
        'Strzał ma paść po minięciu połowy, w ciągu 8 s. Obrońca ma punkt, gdy odbierze piłkę i wyprowadzi ją za linię startu.',
        'Shots must come from the attacking half within 8 s. The defender scores by winning the ball and dribbling it over the start line.',
      ],
      [
        'Po każdej akcji zmieńcie role w trójce. Grajcie 3 serie po 4 min, zaczynając raz z lewej, raz z prawej strony.',
        'Rotate roles within the three after each attack. Play 3 sets of 4 min, starting from the left and the right in turn.',
      ],
    ],
    coaching: [
      [
        'Patrz na obrońcę: podaj, gdy jest 2–3 kroki od ciebie i nie zdąży już zawrócić.',
        'Watch the defender: pass when they are 2–3 steps away and can no longer turn back in time.',
      ],
      [
        'Podanie idzie przed partnera, żeby nie musiał zwalniać.',
        'Play the pass ahead of your partner so that they need not slow down.',
      ],
      [
        'Po akcji zapytaj: „Co zrobił obrońca?”. Chwal dobry wybór, nawet gdy gol nie padł.',
        'After the attack ask, “What did the defender do?” Praise a good choice even if there was no goal.',
      ],
    ],
    easier: [
      ['Obrońca porusza się tylko wzdłuż linii połowy.', 'The defender may move only along the halfway line.'],
      ['Poszerz pole do 16 m i nie odliczaj czasu.', 'Widen the area to 16 m and drop the time limit.'],
    ],
    harder: [
      [
        'Po 3 s z linii startu rusza w pościg drugi obrońca.',
        'After 3 s a second defender gives chase from the start line.',
      ],
      [
        'Po podaniu otwierającym atakujący mogą podać już tylko raz.',
        'After the opening pass, the attackers have just one more.',
      ],
    ],
    mistakes: [
      [
        'Podanie pada za wcześnie – obrońca przesuwa się i przewaga znika.',
        'The pass comes too early – the defender shifts across and the overload is gone.',
      ],
      [
        'Partner zbiega do piłki, więc jeden obrońca pilnuje obojga.',
        'The partner drifts towards the ball, so one defender can mark both.',
      ],
      ['Prowadzący zatrzymuje się, żeby pomyśleć.', 'The ball carrier stops to think.'],
    ],
    safety: [
      [
        'Obrońca odbiera piłkę na stojąco, a po akcji cała trójka wraca poza polem, nie pod nogi następnej.',
        'The defender tackles standing up, and afterwards all three return outside the area, clear of the next group.',
      ],
    ],
    equipment: [
      counted(gear.balls, 6),
      counted(gear.cones, 6),
      counted(miniGoals, 2),
      ['narzutki dla obrońców (1–5)', 'bibs for the defenders (1–5)'],
    ],
    diagram: [
      rectZone(10, 15, 80, 70),
      rightGoalAt(90, 30),
      rightGoalAt(90, 70),
      numberedPlayersAt('A', [14, 33], [14, 68]),
      playerAt(85, 50, 'B'),
      pointArrow('pass', [14, 63], [14, 38]),
      pointArrow('dribble', [17, 33], [46, 33]),
      pointArrow('run', [17, 68], [48, 70]),
      pointArrow('run', [82, 48], [60, 36]),
    ],
    frames: [
      {
        caption: [
          'Obrońca podszedł do piłki: 1 podaje, a 2 podprowadza ją i strzela.',
          'The defender has come to the ball: 1 passes, and 2 drives on and shoots.',
        ],
        elements: [
          rectZone(10, 15, 80, 70),
          rightGoalAt(90, 30),
          rightGoalAt(90, 70),
          numberedPlayersAt('A', [50, 33], [52, 70]),
          playerAt(58, 34, 'B'),
          pointArrow('pass', [51, 38], [56, 67]),
          pointArrow('dribble', [57, 70], [73, 70]),
          pointArrow('shot', [75, 70], [87, 70]),
        ],
      },
    ],
  }),

  drill('tactics', 'piec-sekund-na-odbior', {
    numbers: { age: [13, 45], minutes: [15, 22], players: [10, 14], levels: 'ia', intensity: 5 },
    tags: 'kontrpressing odbior-pilki przejscie-do-obrony zwartosc gra-pozycyjna',
    title: ['Pięć sekund na odbiór', 'Five seconds to win it back'],
    summary: [
      'Gra na utrzymanie, w której najwięcej punktów zdobywa się tuż po stracie, doskakując do piłki całym zespołem.',
      'A possession game in which most points are won just after losing the ball, by closing it down as a whole team.',
    ],
    setup: [
      'Na polu 25 × 20 m grają zespoły A i B po 4–6 osób. Dwóch jokerów (J) stoi na krótszych bokach i pomaga tym, którzy mają piłkę. Zapasowe piłki trzyma trener.',
      'Teams A and B of 4–6 players share a 25 × 20 m area. Two jokers (J) stand on the short sides and play for whoever has the ball. The coach keeps the spare balls.',
    ],
    steps: [
      [
        'Zespół A utrzymuje piłkę z pomocą jokerów. Za 8 podań z rzędu dostaje 1 punkt.',
        'Team A keeps the ball with the jokers’ help, scoring 1 point for 8 passes in a row.',
      ],
      [
        'Gdy B przejmie piłkę, trener głośno odlicza 5 s. Najbliższy zawodnik A natychmiast atakuje rywala z piłką.',
        'When B wins it, the coach counts down 5 s aloud. The nearest A player presses the ball at once.',
      ],
      [
        'Dwaj następni doskakują z boków i zamykają krótkie podania, a ostatni pilnuje drogi do dalszego jokera.',
        'The next two close in from the sides to cut off the short passes, while the last guards the line to the far joker.',
      ],
      [
        'Odbiór przed końcem odliczania daje 2 punkty. Jeśli się nie uda, B zbiera podania i to on naciska po następnej stracie.',
        'Winning it back before the count ends scores 2 points. Otherwise B builds up passes and is the team to press after the next loss.',
      ],
      [
        'Rozegrajcie 4–5 serii po 2 min z 2 min przerwy. W każdej serii jokerami jest inna dwójka.',
        'Play 4–5 sets of 2 min with 2 min of rest. A different pair are the jokers in each set.',
      ],
    ],
    coaching: [
      [
        'Obserwuj pierwszy krok po stracie: ma być w stronę piłki.',
        'Watch the first step after the loss: it should be towards the ball.',
      ],
      [
        'Dobiegaj tak, żeby jeden z rywali został za twoimi plecami, odcięty od podania.',
        'Approach so that one opponent is left behind your back, cut off from the pass.',
      ],
      [
        'Krótkie odległości w ataku to krótka droga do odbioru.',
        'Staying close together in attack leaves a short run to win the ball back.',
      ],
      [
        'Pierwsze podanie po odbiorze zagraj poza tłok, najlepiej do jokera.',
        'Play the first pass after the regain out of the crowd, ideally to a joker.',
      ],
    ],
    easier: [
      [
        'Wydłuż odliczanie do 8 s i uznawaj za odbiór także wybicie piłki z pola.',
        'Extend the count to 8 s and let knocking the ball out of the area count as a regain.',
      ],
    ],
    harder: [
      [
        'Powiększ pole do 30 × 25 m, by doskok wymagał lepszego ustawienia.',
        'Enlarge the area to 30 × 25 m so that pressing depends more on good positions.',
      ],
      [
        'Zespół, który w ciągu 5 s po przejęciu dogra do dalszego jokera, zabiera rywalom punkt.',
        'A team that reaches the far joker within 5 s of winning the ball takes a point off its opponents.',
      ],
    ],
    mistakes: [
      ['Zawodnik po stracie staje i rozkłada ręce.', 'The player who lost the ball stops and throws up their arms.'],
      [
        'Naciska tylko jeden – rywale mijają go jednym podaniem.',
        'Only one player presses – a single pass takes them out of the game.',
      ],
      [
        'Naciskający nie hamuje przed rywalem i daje się minąć zwodem.',
        'The presser fails to brake and is beaten by a simple feint.',
      ],
    ],
    safety: [
      [
        'Wszyscy grają w ochraniaczach. Wślizgi i ataki na nogi od tyłu są zabronione.',
        'Everyone wears shin pads. Slide tackles and challenges from behind are banned.',
      ],
      [
        'Nie skracaj przerw i dopilnuj picia; w upale zrób o jedną serię mniej.',
        'Do not cut the rests short, and see that players drink; in hot weather play one set fewer.',
      ],
    ],
    equipment: [
      counted(gear.balls, 6),
      counted(gear.cones, 8),
      gear.bibsInTwoColours,
      counted(['białe narzutki dla jokerów', 'white bibs for the jokers'], 2),
    ],
    diagram: [
      rectZone(10, 10, 80, 80),
      playersAt('A', [40, 48], [60, 22], [66, 70], [28, 62]),
      playersAt('B', [56, 46], [72, 20], [72, 80], [30, 26]),
      playerAt(10, 50, 'neutral', 'J'),
      playerAt(90, 50, 'neutral', 'J'),
      itemAt('ball', 52, 48),
      pointArrow('run', [43, 48], [50, 48]),
      pointArrow('run', [61, 27], [62, 39]),
      pointArrow('run', [65, 65], [61, 54]),
    ],
  }),

  drill('tactics', 'wyjscie-od-bramkarza', {
    numbers: { age: [13, 45], minutes: [18, 25], players: [10, 14], levels: 'ia', intensity: 4 },
    tags: 'budowanie-gry bramkarz wyprowadzenie-pilki gra-pozycyjna pressing',
    title: ['Wyjście spod pressingu od bramkarza', 'Playing out from the goalkeeper'],
    summary: [
      'Bramkarz, czworo obrońców i pomocnik szukają wolnego zawodnika, by pod naciskiem rywali wyprowadzić piłkę do linii środkowej.',
      'The keeper, a back four and a midfielder look for the free player so as to carry the ball to halfway against a press.',
    ],
    setup: [
      'Gracie na połowie boiska. Stoperzy 4 i 5 stają po bokach pola karnego, obrońcy 2 i 3 przy liniach, pomocnik 6 w środku. Naciska 4 rywali. Na linii środkowej ustaw przy bokach 2 bramki szerokie na 8 m.',
      'Use half a pitch. Centre-backs 4 and 5 split to the sides of the box, full-backs 2 and 3 hug the lines and 6 holds the middle. Four opponents press. Set 2 gates, 8 m wide, out wide on the halfway line.',
    ],
    steps: [
      [
        'Bramkarz zaczyna podaniem do jednego ze stoperów. Rywale czekają za 2 pachołkami przed polem karnym i ruszają, gdy piłka jest w grze.',
        'The keeper starts with a pass to a centre-back. The opponents wait behind 2 cones outside the box and go once the ball is played.',
      ],
      [
        'Stoper przyjmuje do przodu. Gdy rywal nadbiega od środka, gra do bocznego obrońcy; gdy od linii, szuka zawodnika 6.',
        'The centre-back takes a touch forwards. Pressed from inside, they find the full-back; pressed from the line, they look for 6.',
      ],
      [
        'Jeśli obie drogi są zamknięte, piłka wraca do bramkarza i idzie na drugą stronę.',
        'If both routes are closed, the ball goes back to the keeper and out to the other side.',
      ],
      [
        'Przeprowadzenie piłki przez bramkę z pachołków daje punkt. Rywale po odbiorze mają 8 s na strzał do dużej bramki.',
        'Dribbling through a gate scores a point. If the opponents win the ball, they have 8 s to shoot at the big goal.',
      ],
      [
        'Grajcie 4 serie po 4 min, każdą akcję zaczynając od bramkarza. W przerwach wymieniaj naciskających i wprowadzaj rezerwowych.',
        'Play 4 sets of 4 min, restarting from the keeper every time. Change the pressers and bring on substitutes in the breaks.',
      ],
    ],
    coaching: [
      [
        'Z bramkarzem jest was 6 na 4, więc ktoś zawsze jest wolny: zwykle tam, skąd wybiegł rywal.',
        'With the keeper it is 6 v 4, so somebody is always free: usually where the presser came from.',
      ],
      [
        'Zawodnik 6 pokazuje się w luce między napastnikami i przed przyjęciem patrzy za siebie.',
        'The 6 shows in the gap between the forwards and looks behind before receiving.',
      ],
      [
        'Boczny obrońca stoi plecami do linii, żeby pierwszym kontaktem ruszyć w górę boiska.',
        'The full-back has their back to the touchline, so the first touch can go up the pitch.',
      ],
      [
        'Nie gań za stratę po odważnym podaniu; odtwórz ustawienie i zapytaj o inne wyjście.',
        'Do not scold a brave pass that fails; recreate the positions and ask what else was on.',
      ],
    ],
    easier: [
      [
        'Naciska tylko 3 rywali i nie wolno im wbiegać w pole karne przed drugim podaniem.',
        'Only 3 opponents press, and they may not enter the box before the second pass.',
      ],
    ],
    harder: [
      ['Dodaj piątego rywala, który kryje zawodnika 6.', 'Add a fifth opponent to mark the 6.'],
      ['Na dotarcie do linii środkowej jest tylko 15 s.', 'Allow only 15 s to reach the halfway line.'],
    ],
    mistakes: [
      [
        'Stoperzy stoją blisko siebie i jeden napastnik odcina obu.',
        'The centre-backs stand close together and one forward cuts off both.',
      ],
      [
        'Podanie do bramkarza idzie w światło bramki – graj obok słupka.',
        'The back pass is aimed between the posts – play it wide of the goal.',
      ],
      [
        'Boczny obrońca ucieka za wysoko i znika za rywalem.',
        'The full-back pushes too high and disappears behind an opponent.',
      ],
    ],
    safety: [
      [
        'Gdy bramkarz sięga po piłkę rękami, naciskający cofa nogę i go omija.',
        'When the keeper goes for the ball with their hands, the presser pulls out and runs past.',
      ],
    ],
    equipment: [
      counted(gear.balls, 8),
      counted(gear.cones, 6),
      gear.bibsInTwoColours,
      ['bramka pełnowymiarowa (1)', 'full-size goal (1)'],
    ],
    surface: 'football',
    diagram: [
      playerAt(3, 50, 'gk'),
      playerAt(11, 75, 'A', '4'),
      playerAt(11, 25, 'A', '5'),
      playerAt(28, 91, 'A', '2'),
      playerAt(28, 9, 'A', '3'),
      playerAt(28, 50, 'A', '6'),
      playersAt('B', [20, 38], [20, 62], [36, 32], [36, 68]),
      conesAt([50, 4], [50, 16], [50, 84], [50, 96]),
      pointArrow('pass', [4, 45], [9, 30]),
      pointArrow('pass', [14, 22], [25, 12]),
      pointArrow('dribble', [31, 9], [55, 10]),
    ],
  }),

  drill('tactics', 'przesuwanie-linii-obrony', {
    numbers: { age: [13, 45], minutes: [15, 20], players: [8, 16], levels: 'ia', intensity: 2 },
    tags: 'obrona ustawienie linia-obrony asekuracja taktyka-druzynowa',
    title: ['Przesuwanie linii obrony', 'Shifting the back line'],
    summary: [
      'Obrońcy w spokojnym tempie uczą się, kto wychodzi do piłki, kto asekuruje i jak zachować odstępy, gdy rywal zmienia stronę.',
      'At an easy pace, defenders learn who steps to the ball, who covers and how to keep their spacing when play is switched.',
    ],
    setup: [
      'Obrońcy 2, 4, 5 i 3 stają przed polem karnym co 10 m, przed nimi pomocnicy 6 i 8, za nimi bramkarz. Czworo podających stoi w poprzek boiska na znacznikach. W ósemkę ćwiczcie bez pomocników i bramkarza.',
      'Defenders 2, 4, 5 and 3 stand 10 m apart outside the box, with 6 and 8 ahead and the keeper behind. Four servers stand on markers across the pitch. With eight, leave out the midfielders and keeper.',
    ],
    steps: [
      [
        'Podający grają między sobą po ziemi. Każdy przytrzymuje piłkę 3 s, żeby obrona zdążyła się ustawić.',
        'The servers pass along their line. Each holds the ball for 3 s to let the defence take shape.',
      ],
      [
        'Gdy piłka trafia na skrzydło, boczny obrońca woła „moja!”, wychodzi do niej i staje 2 m przed rywalem.',
        'When the ball goes wide, the full-back calls “mine!”, steps out and stops 2 m from the server.',
      ],
      [
        'Bliższy stoper asekuruje go po skosie z tyłu, pozostali zawężają do środka, a bliższy pomocnik zamyka podanie do wewnątrz.',
        'The near centre-back covers diagonally behind, the others tuck in and the near midfielder blocks the pass inside.',
      ],
      [
        'Gdy piłka wraca do środka, wychodzi do niej 6 lub 8, a czwórka wyrównuje linię. Na gwizdek wszyscy stają i sprawdzają odstępy.',
        'When the ball comes back inside, 6 or 8 steps to it and the back four level up. On the whistle everyone freezes and checks the gaps.',
      ],
      [
        'Zróbcie 4 serie po 3 min: pierwszą marszem, kolejne truchtem. Po 2 seriach podający zamieniają się z obrońcami.',
        'Do 4 sets of 3 min, the first walking and the rest jogging. After 2 sets the servers swap with the defenders.',
      ],
    ],
    coaching: [
      [
        'Przesuwajcie się, gdy piłka się toczy, a stójcie gotowi, gdy rywal ją przyjmuje.',
        'Move while the ball is travelling and be set when the server receives it.',
      ],
      [
        'Między sąsiadami zostaje 8–10 m, jakby łączyła ich lina.',
        'Neighbours stay 8–10 m apart, as if roped together.',
      ],
      [
        'Dalszy boczny obrońca stoi półbokiem i widzi zarówno piłkę, jak i swojego skrzydłowego.',
        'The far full-back stands side-on and can see both the ball and their winger.',
      ],
      [
        'Linią kieruje jeden stoper krótkimi hasłami: „lewo”, „prawo”, „wyżej”.',
        'One centre-back runs the line with short calls: “left”, “right”, “up”.',
      ],
    ],
    easier: [
      [
        'Zamiast podawać piłkę, wywołuj podającego, który ją „ma”, i przeprowadź obronę na miejsca krok po kroku.',
        'Instead of passing, name the server who “has” the ball and walk the defence into position.',
      ],
    ],
    harder: [
      [
        'Podający mogą ominąć sąsiada i przerzucić piłkę od razu na drugie skrzydło.',
        'Servers may miss out a neighbour and switch straight to the other wing.',
      ],
      [
        'Na hasło „gra!” podający przez 15 s atakują bramkę.',
        'On the call “play!” the servers attack the goal for 15 s.',
      ],
    ],
    mistakes: [
      ['Do piłki wychodzą dwie osoby naraz.', 'Two players step to the ball at once.'],
      [
        'Dalszy obrońca zostaje przy linii bocznej – w środku otwiera się luka.',
        'The far full-back stays by the touchline – a gap opens in the middle.',
      ],
      [
        'Asekurujący stoi na równi z partnerem, więc jedno podanie mija obu.',
        'The covering player stands level with their partner, so one pass beats both.',
      ],
    ],
    safety: [
      [
        'W chłodny dzień objaśniaj krótko, a przed wariantem z atakiem dogrzej grupę kilkoma przebieżkami.',
        'On a cold day keep explanations short, and warm the group up again with a few runs before any live attack.',
      ],
    ],
    equipment: [counted(gear.balls, 2), counted(gear.markers, 4), gear.bibsInTwoColours],
    surface: 'football',
    diagram: [
      playerAt(3, 50, 'gk'),
      playerAt(21, 78, 'A', '2'),
      playerAt(21, 60, 'A', '4'),
      playerAt(21, 42, 'A', '5'),
      playerAt(23, 24, 'A', '3'),
      playerAt(33, 58, 'A', '6'),
      playerAt(33, 40, 'A', '8'),
      playersAt('B', [45, 12], [45, 38], [45, 62], [45, 88]),
      itemAt('ball', 41, 13),
      pointArrow('pass', [45, 33], [45, 17]),
      pointArrow('move', [26, 22], [37, 15]),
      pointArrow('move', [22, 37], [28, 27]),
      pointArrow('move', [21, 55], [21, 47]),
      pointArrow('move', [21, 73], [21, 65]),
      pointArrow('move', [34, 35], [38, 25]),
    ],
  }),

  drill('conditioning', 'sprint-na-kolor', {
    numbers: { age: [8, 45], minutes: [10, 15], players: [1, 20], levels: 'bia', intensity: 5 },
    tags: 'szybkosc reakcja start sprint przygotowanie-motoryczne',
    title: ['Sprint na kolor', 'Sprint to the colour'],
    summary: [
      'Krótkie starty na sygnał wzrokowy, z pełnym odpoczynkiem, ćwiczą te pierwsze kroki, które w meczu decydują, kto dopadnie piłki.',
      'Short starts on a visual signal, with full recovery, train the first few steps that decide who reaches the ball in a match.',
    ],
    setup: [
      'Wyznacz pole startowe 2 × 2 m. W odległości 8 m ustaw łukiem 7 pachołków: zielony na wprost, a po obu jego stronach kolejno żółty, niebieski i czerwony. Trener (T) stoi za zielonym.',
      'Mark a 2 × 2 m start box. Set 7 cones in an arc 8 m away: green straight ahead, then yellow, blue and red on each side of it. The coach (T) stands behind the green one.',
    ],
    steps: [
      [
        'Zawodnik drobi w miejscu w polu startowym i patrzy na trenera. Pozostali czekają 3 m za nim.',
        'The player patters on the spot in the start box, watching the coach. The others wait 3 m behind.',
      ],
      [
        'Po 1–3 s trener unosi kolorową kartkę. Kartka wskazuje pachołek, a ręka, która ją trzyma, stronę łuku.',
        'After 1–3 s the coach raises a coloured card. The card gives the cone, and the hand holding it gives the side of the arc.',
      ],
      [
        'Zawodnik rusza z całych sił, mija wskazany pachołek i dopiero za nim zwalnia.',
        'The player sprints flat out past that cone and slows down only beyond it.',
      ],
      [
        'Wraca marszem, z boku toru biegu. Następna osoba dostaje sygnał, gdy droga jest wolna.',
        'They walk back, keeping out of the running lines. The next player gets a signal once the way is clear.',
      ],
      [
        'Każdy robi 2 serie po 4 starty, a w grupie ponad 12 osób po 2. Między startami odpoczywa co najmniej 40 s, między seriami 2 min.',
        'Everyone does 2 sets of 4 starts, or of 2 in a group of more than 12, resting at least 40 s between starts and 2 min between sets.',
      ],
    ],
    coaching: [
      [
        'Czekaj nisko, na przedniej części stóp, rozstawionych na szerokość barków.',
        'Wait low, on the balls of the feet, with the feet shoulder-width apart.',
      ],
      [
        'Odepchnij się nogą dalszą od celu, pochyl tułów i mocno pracuj ramionami.',
        'Push off the leg further from the target, lean in and drive with the arms.',
      ],
      [
        'Gdy starty robią się wolniejsze, zakończ serię: szybkość ćwiczy się na świeżo.',
        'End the set when the starts get slower: speed is trained on fresh legs.',
      ],
    ],
    easier: [
      [
        'Zostaw 3 pachołki w różnych kolorach, 5 m od startu, i dodatkowo wołaj kolor.',
        'Leave 3 cones of different colours 5 m from the start and call the colour as well.',
      ],
    ],
    harder: [
      [
        'Zawodnik stoi tyłem, odwraca się na klaśnięcie i dopiero wtedy widzi kartkę.',
        'The player faces away, turns on a clap and only then sees the card.',
      ],
      [
        'Po 2 krokach zawodnika pokaż czasem inną kartkę, która zmienia cel.',
        'Now and then show a second card after 2 strides to change the target.',
      ],
    ],
    mistakes: [
      [
        'Zawodnik zgaduje i rusza przed sygnałem – zmieniaj czas oczekiwania.',
        'The player guesses and goes before the signal – vary the wait.',
      ],
      ['Tułów prostuje się już w pierwszym kroku.', 'The body comes upright on the very first step.'],
      ['Hamowanie zaczyna się przed pachołkiem.', 'The player starts braking before the cone.'],
    ],
    safety: [
      [
        'Sprinty rób po pełnej rozgrzewce, na równej i nieśliskiej nawierzchni z 5 m wybiegu.',
        'Sprint only after a full warm-up, on an even surface with good grip and 5 m of run-off.',
      ],
      [
        'Ciągnięcie z tyłu uda oznacza koniec sprintów na dziś; nie wolno go „rozbiegać”.',
        'Tightness in the back of the thigh ends sprinting for the day; never try to run it off.',
      ],
    ],
    equipment: [
      counted(['pachołki w 4 kolorach', 'cones in 4 colours'], 7),
      counted(['znaczniki pola startowego', 'start box markers'], 4),
      counted(['kartki w kolorach pachołków', 'cards matching the cones'], 4),
    ],
    diagram: [
      rectZone(45, 75, 10, 10),
      playerAt(50, 80),
      coneAt(17, 67, 'red'),
      coneAt(24, 47, 'blue'),
      coneAt(36, 34, 'yellow'),
      coneAt(50, 29, 'green'),
      coneAt(64, 34, 'yellow'),
      coneAt(76, 47, 'blue'),
      coneAt(83, 67, 'red'),
      playerAt(50, 14, 'coach', 'T'),
      pointArrow('run', [52, 75], [76, 40]),
      pointArrow('move', [80, 41], [90, 66], [80, 85], [58, 88]),
    ],
  }),

  drill('conditioning', 'drabinka-przyjecie-podanie', {
    numbers: { age: [8, 18], minutes: [10, 15], players: [4, 16], levels: 'bi', intensity: 4 },
    tags: 'koordynacja praca-nog szybkosc przyjecie podanie',
    title: ['Drabinka, przyjęcie, podanie', 'Ladder, control, pass'],
    summary: [
      'Po szybkich krokach w drabince trzeba od razu uspokoić ciało, przyjąć piłkę i dokładnie podać ją do małej bramki.',
      'After quick feet in the ladder, the player must settle at once, control a ball and pass it accurately into a small goal.',
    ],
    setup: [
      'Rozłóż drabinkę, 5 m za nią postaw pachołek, a 10 m dalej minibramkę. Trener jako partner (P) stoi z piłkami 8 m w bok od pachołka. Kolejka czeka przed drabinką.',
      'Lay out the ladder with a cone 5 m beyond it and a mini-goal 10 m further on. The coach, as partner (P), stands with the balls 8 m to the side of the cone. Players queue at the ladder.',
    ],
    steps: [
      [
        'Przebiegnij drabinkę zadanym krokiem i przyspiesz do pachołka (1).',
        'Go through the ladder with the set footwork and speed up to the cone (1).',
      ],
      [
        'Zawołaj o piłkę. P podaje po ziemi (2), a ty przyjmujesz ją w stronę bramki.',
        'Call for the ball. P passes along the ground (2) and you take your first touch towards the goal.',
      ],
      [
        'Drugim kontaktem podaj do bramki (3), odprowadź piłkę do P i wróć marszem. Następna osoba rusza po twoim przyjęciu.',
        'Pass into the goal with your second touch (3), take the ball back to P and walk to the queue. The next player starts on your first touch.',
      ],
      [
        'Zróbcie 3 serie po 3 min: po 2 kroki w każdym okienku, to samo bokiem, a na koniec 2 kroki w okienku i 2 po jego bokach. Odpoczywajcie 1 min.',
        'Do 3 sets of 3 min: 2 steps in every square, the same side-on, and finally 2 steps in and 2 either side of the square. Rest for 1 min.',
      ],
    ],
    coaching: [
      [
        'Kroki mają być ciche i niskie, a ręce pracują w ich rytmie.',
        'Steps should be quiet and low, with the arms keeping time.',
      ],
      ['Po ostatnim szczeblu wzrok przenosi się na podającego.', 'After the last rung the eyes go up to the passer.'],
      [
        'W połowie serii przejdź na drugą stronę toru, żeby przyjmowała druga noga.',
        'Halfway through a set, feed from the other side so that the other foot receives.',
      ],
    ],
    easier: [
      [
        'Nowy krok przejdźcie najpierw marszem, a piłkę wolno zatrzymać przed podaniem.',
        'Walk through each new pattern first, and allow the ball to be stopped before the pass.',
      ],
    ],
    harder: [
      ['Podanie do bramki trzeba zagrać bez przyjęcia.', 'The pass into the goal must be played first time.'],
      [
        'P dorzuca piłkę rękami na udo, a zawodnik sprowadza ją na ziemię.',
        'P tosses the ball to the thigh and the player brings it down.',
      ],
    ],
    mistakes: [
      [
        'Pośpiech gubi rytm i stopy depczą szczeble – zwolnij do pierwszego czystego przejścia.',
        'Rushing breaks the rhythm and the feet hit the rungs – slow down until one run is clean.',
      ],
      ['Zawodnik ląduje na piętach.', 'The player lands on their heels.'],
      ['Przyjęcie w pełnym pędzie odbija piłkę za daleko.', 'A touch taken at full tilt knocks the ball too far.'],
    ],
    safety: [
      [
        'Drabinka musi leżeć płasko. Gdy ktoś zahaczy o nią korkiem, wstrzymaj kolejkę i ją wyprostuj.',
        'The ladder must lie flat. If a stud catches it, hold the queue and straighten it.',
      ],
    ],
    equipment: [
      counted(gear.ladder, 1),
      ['pachołek (1)', 'cone (1)'],
      ['minibramka (1)', 'mini-goal (1)'],
      counted(gear.balls, ['8–10', '8–10']),
    ],
    diagram: [
      playersAt('A', [13, 58], [7, 58]),
      itemAt('ladder', 27, 58, { rot: 90 }),
      coneAt(58, 65),
      playerAt(58, 20, 'coach', 'P'),
      itemAt('ball', 58, 28),
      rightGoalAt(92, 58),
      pointArrow('run', [35, 58], [56, 58]),
      pointArrow('pass', [58, 31], [59, 54]),
      pointArrow('pass', [62, 58], [89, 58]),
      numbersAt([46, 51], [63, 40], [75, 51]),
    ],
  }),

  drill('conditioning', 'obwod-mocnych-nog', {
    numbers: { age: [12, 45], minutes: [15, 20], players: [6, 24], levels: 'bia', intensity: 3 },
    tags: 'profilaktyka-urazow sila rownowaga ladowanie stabilizacja',
    title: ['Obwód: mocne nogi, stabilny tułów', 'Circuit: strong legs, steady trunk'],
    summary: [
      'Sześć stacji z ciężarem własnego ciała wzmacnia to, co piłkarzom dokucza najczęściej: uda, pachwiny, kolana i stawy skokowe.',
      'Six bodyweight stations strengthen the parts that trouble footballers most: thighs, groins, knees and ankles.',
    ],
    setup: [
      'Ułóż 6 materacy w kręgu i ponumeruj je. Przy każdym staje 1–4 osób, trener (T) w środku. Praca trwa 40 s, przejście do następnej stacji 30 s. Zróbcie 2 obiegi z 2 min przerwy.',
      'Lay 6 numbered mats in a ring, with 1–4 players at each and the coach (T) in the middle. Work for 40 s and take 30 s to move to the next station. Do 2 laps with 2 min of rest.',
    ],
    steps: [
      [
        'Stacja 1: w podporze na przedramionach unoś na zmianę stopy na 2 s, nie ruszając bioder.',
        'Station 1: in a forearm plank, lift each foot in turn for 2 s without moving your hips.',
      ],
      [
        'Stacja 2: wytrzymaj w podporze bokiem, z łokciem pod barkiem. Po 20 s zmień stronę.',
        'Station 2: hold a side plank with your elbow under your shoulder. Change sides after 20 s.',
      ],
      [
        'Stacja 3: leżąc na plecach z piętami daleko od pośladków, ściśnij piłkę kolanami, unieś biodra i opuszczaj je przez 3 s.',
        'Station 3: lie on your back with heels well away from your seat, squeeze a ball between your knees, lift your hips and take 3 s to lower them.',
      ],
      [
        'Stacja 4: stań obok materaca na jednej, lekko ugiętej nodze i przekładaj piłkę wokół bioder. Po 20 s zmień nogę.',
        'Station 4: stand beside the mat on one slightly bent leg and pass a ball around your hips. Change legs after 20 s.',
      ],
      [
        'Stacja 5: rób powolne wypady w tył, na zmianę nogami, zatrzymując kolano tuż nad materacem.',
        'Station 5: do slow reverse lunges on alternate legs, stopping the knee just above the mat.',
      ],
      [
        'Stacja 6: obok materaca przeskakuj w bok z nogi na nogę i po każdym lądowaniu zastygnij na 2 s. Wystarczy 10 skoków.',
        'Station 6: beside the mat, leap sideways from one foot to the other and freeze for 2 s on each landing. Stop at 10 leaps.',
      ],
    ],
    coaching: [
      [
        'Najczęściej zaglądaj na stacje 5 i 6: biodro, kolano i stopa mają tworzyć jedną linię.',
        'Look in on stations 5 and 6 most often: hip, knee and foot should be in one line.',
      ],
      ['Dobrego lądowania prawie nie słychać.', 'A good landing can hardly be heard.'],
      [
        'W podporach każ liczyć na głos, a nikt nie wstrzyma oddechu.',
        'Have players count aloud in the planks and nobody will hold their breath.',
      ],
      [
        'Kto nie utrzymuje już pozycji, odpoczywa, choćby czas jeszcze biegł.',
        'Anyone who can no longer hold the shape rests, even with time on the clock.',
      ],
    ],
    easier: [
      [
        'Skróć pracę do 20 s, podpory rób na kolanach, a ze skoków ląduj obunóż.',
        'Cut the work to 20 s, do the planks from the knees and land the leaps on both feet.',
      ],
    ],
    harder: [
      [
        'Na stacji 3 odłóż piłkę i unoś biodra na jednej nodze.',
        'At station 3, put the ball aside and lift the hips on one leg.',
      ],
      [
        'Na stacji 4 partner dorzuca piłkę, którą trzeba odegrać z powietrza bez podparcia.',
        'At station 4, a partner tosses the ball to be volleyed back without putting the foot down.',
      ],
    ],
    mistakes: [
      ['Kolano ucieka do środka przy lądowaniu – skróć skok.', 'The knee caves in on landing – shorten the leap.'],
      ['Biodra w podporze opadają, a lędźwie się wyginają.', 'The hips sag in the plank and the lower back arches.'],
      ['Zawodnicy licytują się na liczbę powtórzeń.', 'Players compete over the number of repetitions.'],
    ],
    safety: [
      [
        'Ból stawu lub kręgosłupa kończy ćwiczenie; zmęczenie mięśni jest w porządku.',
        'Pain in a joint or the spine ends the exercise; tired muscles are fine.',
      ],
      [
        'Skacze się na równym podłożu, z dala od krawędzi materaca i leżących piłek.',
        'Jump on level ground, clear of the mat’s edge and of loose balls.',
      ],
      [
        'Osoba po urazie robi tylko te stacje, na które zgodził się lekarz lub fizjoterapeuta.',
        'A player returning from injury does only the stations their doctor or physiotherapist has cleared.',
      ],
    ],
    equipment: [
      counted(gear.mats, 6),
      counted(gear.balls, ['2–8', '2–8']),
      counted(['kartki z numerami stacji', 'station number cards'], 6),
      gear.stopwatch,
    ],
    surface: 'stations',
    diagram: [
      itemsAt('mat', [33, 20], [67, 20], [84, 50], [67, 80], [33, 80], [16, 50]),
      numbersAt([33, 9], [67, 9], [94, 50], [67, 91], [33, 91], [6, 50]),
      playersAt('A', [30, 30], [36, 30], [67, 30], [74, 50], [67, 70], [33, 70], [26, 50]),
      playerAt(50, 50, 'coach', 'T'),
      pointArrow('move', [42, 20], [58, 20]),
      pointArrow('move', [75, 24], [83, 42]),
    ],
  }),

  drill('conditioning', 'pojedynki-1-na-1', {
    numbers: { age: [10, 45], minutes: [15, 20], players: [4, 16], levels: 'ia', intensity: 5 },
    tags: '1-na-1 wytrzymalosc-specjalna drybling obrona interwaly',
    title: ['Pojedynki 1 na 1 w interwałach', '1 v 1 interval duels'],
    summary: [
      'Pół minuty nieprzerwanego dryblingu i obrony, potem odpoczynek: wytrzymałość buduje się tu z piłką i z rywalem.',
      'Half a minute of non-stop dribbling and defending, then a rest: stamina built with a ball and an opponent.',
    ],
    setup: [
      'Wyznacz obok siebie 2 boiska 16 × 8 m z minibramką na każdym końcu. Trener (T) stoi z piłkami w pasie między nimi. Dobierz pary według wzrostu i umiejętności; na boisku gra jedna para.',
      'Mark 2 pitches of 16 × 8 m side by side, with a mini-goal at each end. The coach (T) stands with the balls in the strip between them. Match pairs by size and ability; one pair plays on each pitch.',
    ],
    steps: [
      [
        'Trener zagrywa po piłce na oba boiska. Kto ją dostał, atakuje, a rywal wychodzi mu naprzeciw.',
        'The coach plays a ball on to each pitch. Whoever gets it attacks, and the opponent comes out to meet them.',
      ],
      [
        'Gol liczy się tylko z połowy rywala. Po odbiorze obrońca od razu atakuje przeciwną bramkę.',
        'Goals count only from the opponent’s half. A defender who wins the ball attacks the other goal at once.',
      ],
      [
        'Po golu lub aucie trener natychmiast podaje nową piłkę temu, kto przegrał akcję. Odpoczywający zbierają piłki.',
        'After a goal or a ball out, the coach immediately feeds the player who lost that duel. Those resting collect the balls.',
      ],
      [
        'Pojedynek trwa 30 s, odpoczynek 90 s. Zagrajcie 2 serie po 4 pojedynki; między seriami odpocznijcie 3 min i zmieńcie rywali.',
        'A duel lasts 30 s and the rest 90 s. Play 2 sets of 4 duels, with 3 min off and new opponents between the sets.',
      ],
    ],
    coaching: [
      [
        'Atakujący jedzie prosto na obrońcę, żeby mieć do wyboru obie strony.',
        'The attacker runs straight at the defender to keep both sides open.',
      ],
      [
        'Obrońca staje półbokiem, na wyciągnięcie ręki, i spycha rywala do linii.',
        'The defender gets side-on at arm’s length and steers the attacker towards the line.',
      ],
      [
        'Po stracie najpierw wróć między piłkę a swoją bramkę.',
        'When you lose it, first get back between the ball and your goal.',
      ],
    ],
    easier: [
      [
        'Skróć pojedynki do 20 s, nie zmieniając długości przerw.',
        'Shorten the duels to 20 s and keep the rests as they are.',
      ],
    ],
    harder: [
      [
        'Gol liczy się dopiero po minięciu rywala dryblingiem.',
        'A goal counts only after dribbling past the opponent.',
      ],
      [
        'Trener podaje do zawodnika stojącego tyłem do bramki, z obrońcą na plecach.',
        'The coach feeds a player who has their back to goal and the defender tight behind.',
      ],
    ],
    mistakes: [
      [
        'Obrońca od razu wystawia nogę – lepiej poczekać, aż piłka odskoczy rywalowi.',
        'The defender dives in – better to wait for a heavy touch.',
      ],
      [
        'Atakujący robi zwody w miejscu i nie przyspiesza.',
        'The attacker does tricks on the spot and never accelerates.',
      ],
      ['Zawodnicy oszczędzają siły na ostatni pojedynek.', 'Players save themselves for the last duel.'],
    ],
    safety: [
      [
        'Zmęczeni spóźniają się z odbiorem, dlatego gracie w ochraniaczach i wyłącznie na stojąco.',
        'Tired players mistime tackles, so wear shin pads and stay on your feet.',
      ],
      [
        'Kto ma zawroty głowy, mdłości albo nie odzyskał oddechu w przerwie, schodzi z boiska i zostaje pod okiem trenera.',
        'Anyone dizzy, sick or still breathless after the rest comes off and stays where the coach can see them.',
      ],
    ],
    equipment: [
      counted(gear.balls, 10),
      counted(gear.cones, 8),
      counted(miniGoals, ['2 na boisko', '2 per pitch']),
      gear.stopwatch,
    ],
    diagram: [
      [7, 57].map((y) => [rectZone(10, y, 80, 36), leftGoalAt(10, y + 18), rightGoalAt(90, y + 18)]),
      playersAt('A', [32, 25], [44, 75]),
      playersAt('B', [56, 25], [68, 75]),
      playerAt(50, 50, 'coach', 'T'),
      itemAt('ball', 54, 50),
      pointArrow('dribble', [35, 25], [52, 15], [72, 19]),
      pointArrow('dribble', [65, 76], [48, 85], [28, 81]),
    ],
  }),

  drill('game', '4-na-4-na-cztery-bramki', {
    numbers: { age: [8, 45], minutes: [16, 24], players: [6, 12], levels: 'bia', intensity: 4 },
    tags: 'gra-uproszczona zmiana-strony orientacja gra-4-na-4',
    title: ['4 na 4 na cztery bramki', '4 v 4 with four goals'],
    summary: [
      'Każdy zespół ma do wyboru dwie bramki, więc wygrywa ten, kto zauważy słabiej bronioną i szybko przeniesie tam piłkę.',
      'Each team has two goals to aim at, so the winners are those who spot the less guarded one and move the ball there quickly.',
    ],
    setup: [
      'Na obu końcach boiska 30 × 25 m postaw po 2 minibramki, 3 m od narożników. Gracie 4 na 4 bez bramkarzy; przy innej liczbie osób 3 na 3 albo ze zmianami.',
      'At each end of a 30 × 25 m pitch place 2 mini-goals, 3 m in from the corners. Play 4 v 4 without keepers; with other numbers, play 3 v 3 or use substitutes.',
    ],
    steps: [
      [
        'Zespół A atakuje obie bramki na jednym końcu, B na drugim. Strzelać wolno z połowy rywali.',
        'Team A attacks both goals at one end and B those at the other. Shots must come from the opponents’ half.',
      ],
      [
        'Gdy obrońcy zbiegną się przy jednej bramce, podaj na drugą stronę. Wolny partner podprowadza piłkę i strzela.',
        'When the defenders crowd one goal, pass to the other side. The free teammate drives forward and shoots.',
      ],
      [
        'Po aucie piłkę podaje się lub wprowadza nogą z linii, a po golu spomiędzy własnych bramek. Rywale cofają się o 3 m.',
        'Restart by passing or dribbling in from the line, or from between your own goals after conceding. Opponents stand 3 m off.',
      ],
      [
        'Rozegrajcie 4 mecze po 3–4 min z 1 min przerwy. Gol tuż po zmianie strony liczy się podwójnie.',
        'Play 4 games of 3–4 min with 1 min of rest. A goal straight after a switch of play counts double.',
      ],
    ],
    coaching: [
      [
        'Z piłką ustawcie się w romb: ktoś z tyłu, dwoje szeroko, ktoś z przodu.',
        'In possession make a diamond: one back, two wide and one ahead.',
      ],
      ['Przed przyjęciem spójrz na dalszą bramkę.', 'Look at the far goal before you receive.'],
      [
        'Uwagi zostaw na przerwę i zacznij od pytania: „Która bramka była pusta?”.',
        'Save your comments for the break and begin with, “Which goal was open?”',
      ],
    ],
    easier: [
      [
        'Dodaj jokera, który zawsze gra z zespołem mającym piłkę.',
        'Add a joker who always plays for the team with the ball.',
      ],
    ],
    harder: [
      ['Na własnej połowie wolno grać najwyżej na 2 kontakty.', 'Allow no more than 2 touches in a team’s own half.'],
      [
        'Gol jest ważny tylko wtedy, gdy cały zespół przeszedł na połowę rywali.',
        'A goal stands only if the whole team has crossed halfway.',
      ],
    ],
    mistakes: [
      [
        'Wszyscy biegną za piłką – nie ma do kogo zmienić strony.',
        'Everyone follows the ball – there is nobody to switch it to.',
      ],
      [
        'Zespół uparcie atakuje zatłoczoną bramkę, zamiast wycofać piłkę.',
        'The team keeps forcing the crowded goal instead of passing back.',
      ],
      ['Obrońca staje w bramce i wyłącza się z gry.', 'A defender parks in a goal and drops out of the game.'],
    ],
    safety: [
      [
        'Przymocuj minibramki do podłoża, a zapasowe piłki trzymaj poza boiskiem, żeby nikt na nie nie nadepnął.',
        'Peg the mini-goals down and keep spare balls off the pitch, where nobody can tread on them.',
      ],
    ],
    equipment: [counted(miniGoals, 4), counted(gear.balls, 4), counted(gear.cones, 10), gear.bibsInTwoColours],
    diagram: [
      rectZone(5, 10, 90, 80),
      leftGoalAt(5, 25),
      leftGoalAt(5, 75),
      rightGoalAt(95, 25),
      rightGoalAt(95, 75),
      playersAt('A', [46, 26], [28, 48], [56, 74], [70, 40]),
      playersAt('B', [56, 24], [62, 42], [80, 26], [36, 36]),
      itemAt('ball', 47, 33),
      pointArrow('pass', [48, 36], [55, 69]),
      pointArrow('dribble', [59, 75], [76, 75]),
      pointArrow('shot', [78, 75], [92, 75]),
    ],
  }),

  drill('game', 'rybki-i-rekiny', {
    numbers: { age: [5, 10], minutes: [8, 12], players: [6, 20], levels: 'b', intensity: 4 },
    tags: 'zabawa prowadzenie-pilki oslanianie-pilki dzieci',
    title: ['Rybki i rekiny', 'Fish and sharks'],
    summary: [
      'Rybki przeprawiają się z piłką przez ocean i uczą się zasłaniać ją własnym ciałem, gdy tylko podpłynie rekin.',
      'The fish cross the ocean with a ball and learn to shield it with their bodies whenever a shark swims near.',
    ],
    setup: [
      'Oceanem jest pole 20 × 15 m. Rybki stają z piłkami na jednym z krótszych boków, a 2 rekiny (R), w narzutkach i bez piłek, czekają na środku.',
      'The ocean is a 20 × 15 m area. The fish, a ball each, line up on one short side, and 2 sharks (R), in bibs and without a ball, wait in the middle.',
    ],
    steps: [
      [
        'Na hasło „rybki, do wody!” dzieci prowadzą piłki na drugi brzeg i zatrzymują je podeszwą za linią.',
        'On the call “swim, fish!” the children dribble to the far shore and stop the ball with a sole beyond the line.',
      ],
      [
        'Rekiny próbują odebrać piłkę nogą i wyprowadzić ją z oceanu.',
        'The sharks try to win a ball with their feet and dribble it out of the ocean.',
      ],
      [
        'Zaatakowana rybka obraca się bokiem do rekina, chowa piłkę przy dalszej nodze i ucieka, gdy zrobi się miejsce.',
        'A fish under attack turns side-on to the shark, hides the ball by the far foot and escapes when there is room.',
      ],
      [
        'Czyja piłka wypłynie z oceanu, ten odkłada ją na bok, zakłada narzutkę i w następnej przeprawie jest rekinem.',
        'A child whose ball leaves the ocean puts it aside, pulls on a bib and is a shark for the next crossing.',
      ],
      [
        'Gdy rekinów jest tyle co rybek, zacznijcie od nowa z inną dwójką. Zagrajcie 3–4 razy, z 30 s odpoczynku.',
        'When there are as many sharks as fish, start again with a new pair. Play 3–4 games with 30 s of rest.',
      ],
    ],
    coaching: [
      [
        'Pokaż kolejność: rekin, ja, piłka. Dziecko zawsze jest w środku.',
        'Show the order: shark, me, ball. The child is always in the middle.',
      ],
      [
        'Ugięte kolana i szeroko rozstawione stopy pomagają ustać.',
        'Bent knees and a wide stance help them stay on their feet.',
      ],
      [
        'Nie trzeba ruszać od razu: sprytna rybka czeka, aż rekin popłynie za kimś innym.',
        'There is no need to go at once: a clever fish waits until the shark chases someone else.',
      ],
    ],
    easier: [
      [
        'Ułóż z pachołków 2 wyspy, na których rekin nie może atakować.',
        'Make 2 islands out of cones where the sharks cannot attack.',
      ],
    ],
    harder: [
      [
        'Zwęź ocean do 10 m, żeby trudniej było ominąć rekiny.',
        'Narrow the ocean to 10 m so that the sharks are harder to avoid.',
      ],
      [
        'Rybka musi wytrzymać w wodzie 10 s, zanim wyjdzie na brzeg.',
        'A fish must survive 10 s in the water before going ashore.',
      ],
    ],
    mistakes: [
      [
        'Dziecko wykopuje piłkę na drugi brzeg – przeprawa liczy się tylko z piłką przy nodze.',
        'The child boots the ball to the far shore – a crossing counts only with the ball at their feet.',
      ],
      ['Rybka staje przodem do rekina i podsuwa mu piłkę.', 'The fish faces the shark and shows it the ball.'],
    ],
    safety: [
      [
        'Rekiny nie podcinają i nie kopią od tyłu, a rybki nie odpychają się łokciami.',
        'Sharks do not trip or kick from behind, and fish do not use their elbows.',
      ],
      [
        'Nowa przeprawa rusza, gdy wszyscy są na brzegu, żeby nikt nie biegł pod prąd.',
        'Start a new crossing only when everyone is ashore, so that nobody runs against the flow.',
      ],
    ],
    equipment: [
      childBalls,
      counted(gear.cones, ['8–12', '8–12']),
      ['narzutki dla rekinów (3–10)', 'bibs for the sharks (3–10)'],
    ],
    diagram: [
      rectZone(10, 15, 80, 70),
      playersAt('A', ...rowPoints([10], [26, 42, 58, 74])),
      playerAt(52, 37, 'B', 'R'),
      playerAt(52, 65, 'B', 'R'),
      pointArrow('dribble', [13, 26], [50, 22], [88, 26]),
      pointArrow('dribble', [13, 42], [40, 44]),
      pointArrow('dribble', [13, 58], [50, 52], [88, 54]),
      pointArrow('dribble', [13, 74], [42, 78]),
    ],
  }),

  drill('game', '7-na-7-ze-skrzydlami', {
    numbers: { age: [11, 45], minutes: [16, 30], players: [12, 16], levels: 'ia', intensity: 4 },
    tags: 'gra-7-na-7 atak-skrzydlem dosrodkowanie wykonczenie',
    title: ['7 na 7 z wolnymi skrzydłami', '7 v 7 with free wings'],
    summary: [
      'Mecz z chronionymi pasami przy liniach bocznych, który nagradza grę szeroko, dośrodkowanie i wbiegnięcie w pole karne w tempo.',
      'A match with protected channels along the touchlines that rewards width, a good cross and well-timed runs into the box.',
    ],
    setup: [
      'Na boisku około 60 × 45 m oddziel znacznikami pasy szerokie na 6 m wzdłuż obu linii bocznych. Każdy zespół ma bramkarza i 6 zawodników w polu; przy 12 osobach po 5, przy 16 po 7.',
      'On a pitch of about 60 × 45 m, mark off a 6 m channel along each touchline. Each team has a keeper and 6 outfield players; 5 with a group of 12, or 7 with 16.',
    ],
    steps: [
      [
        'Gracie zwykły mecz, ale do pasa może wejść tylko jeden zawodnik zespołu z piłką. Rywale go tam nie atakują.',
        'Play a normal match, except that only one player from the team in possession may enter a channel. Opponents cannot challenge there.',
      ],
      [
        'Skrzydłowy (7) ma 5 s, by poprowadzić piłkę w stronę linii końcowej i dośrodkować.',
        'The winger (7) has 5 s to drive towards the goal line and cross.',
      ],
      [
        'Gdy podnosi głowę, napastnik 9 wbiega na bliższy słupek, a 10 na dalszy.',
        'As the winger looks up, striker 9 attacks the near post and 10 the far post.',
      ],
      [
        'Gol po dośrodkowaniu daje 2 punkty, każdy inny 1. Zagrajcie 2–3 części po 7–8 min, zmieniając w przerwach skrzydłowych.',
        'A goal from a cross scores 2 points and any other 1. Play 2–3 periods of 7–8 min, changing the wingers at each break.',
      ],
    ],
    coaching: [
      [
        'Ostatnie dotknięcie przed dośrodkowaniem kieruj lekko do środka; łatwiej wtedy obrócić biodra.',
        'Angle the last touch before the cross slightly infield, which makes it easier to turn the hips.',
      ],
      [
        'Dogrywaj mocno między obrońców a bramkarza albo wycofuj po ziemi.',
        'Drive the ball between the defenders and the keeper, or cut it back along the ground.',
      ],
      [
        'Przy wykończeniu wystarczy dobrze dostawić stopę, bez zamachu.',
        'To finish, a firm, well-angled foot is enough; there is no need to swing.',
      ],
    ],
    easier: [
      [
        'Postaw w każdym pasie stałego skrzydłowego, który gra dla obu zespołów i nie ma limitu czasu.',
        'Put a permanent winger in each channel who plays for both teams with no time limit.',
      ],
    ],
    harder: [
      [
        'Po przyjęciu skrzydłowego do pasa może wbiec jeden obrońca.',
        'One defender may enter the channel after the winger’s first touch.',
      ],
      ['Premię daje tylko gol strzelony bez przyjęcia.', 'Only a first-time finish earns the bonus.'],
    ],
    mistakes: [
      [
        'Napastnicy wbiegają za wcześnie – stoją potem w miejscu i łatwo ich pokryć.',
        'The forwards arrive too early – they end up standing still and are easy to mark.',
      ],
      ['Skrzydłowy dośrodkowuje, nie patrząc w pole karne.', 'The winger crosses without looking into the box.'],
      ['Obaj napastnicy biegną na ten sam słupek.', 'Both forwards run to the same post.'],
    ],
    safety: [
      [
        'W grupach dziecięcych dośrodkowuje się po ziemi i nie gra głową; u starszych ogranicz główki do kilku.',
        'In children’s groups, cross along the ground and allow no heading; keep older players to a few headers.',
      ],
      [
        'Po uderzeniu w głowę zawodnik nie wraca tego dnia do gry, a przy podejrzeniu wstrząśnienia mózgu musi go zbadać lekarz.',
        'After a blow to the head a player takes no further part that day, and must see a doctor if concussion is suspected.',
      ],
      [
        'Przed meczem sprawdź zakotwiczenie obu bramek; nikt nie wiesza się na poprzeczce.',
        'Check that both goals are anchored before the match; nobody swings on the crossbar.',
      ],
    ],
    equipment: [
      counted(['bramki 5 × 2 m', '5 × 2 m goals'], 2),
      counted(gear.balls, ['6–8', '6–8']),
      counted(gear.markers, 20),
      gear.bibsInTwoColours,
    ],
    surface: 'football',
    diagram: [
      rectZone(0, 0, 100, 13),
      rectZone(0, 87, 100, 13),
      playersAt('gk', [3, 50], [97, 50]),
      playerAt(64, 93, 'A', '7'),
      playerAt(72, 60, 'A', '9'),
      playerAt(70, 36, 'A', '10'),
      playersAt('A', [32, 36], [32, 66], [56, 44]),
      playersAt('B', [80, 49], [79, 75], [79, 27], [62, 54], [58, 74], [40, 48]),
      pointArrow('dribble', [67, 93], [89, 92]),
      pointArrow('pass', [90, 89], [91, 61]),
      pointArrow('run', [75, 60], [89, 57]),
      pointArrow('run', [73, 37], [91, 42]),
    ],
  }),

  drill('game', 'turniej-halowy-3-na-3', {
    numbers: { age: [8, 45], minutes: [20, 30], players: [9, 16], levels: 'bia', intensity: 4 },
    tags: 'futsal turniej gra-3-na-3 hala strzal',
    title: ['Halowy turniej 3 na 3', 'Indoor 3 v 3 tournament'],
    summary: [
      'Krótkie mecze piłką futsalową, w których każdy atakuje, broni i często strzela, a zespoły zmieniają się co kilka minut.',
      'Short matches with a futsal ball in which everyone attacks, defends and shoots often, and teams change every few minutes.',
    ],
    setup: [
      'Podziel grupę na 3–4 zespoły po 3 osoby; czwarta osoba jest rezerwowym. Minibramki postaw na liniach końcowych, a dla dzieci 24 m od siebie. Pauzujący czekają za linią boczną i liczą gole.',
      'Make 3–4 teams of 3; a fourth player is a substitute. Put the mini-goals on the goal lines, or 24 m apart for children. Teams not playing wait beyond the touchline and keep score.',
    ],
    steps: [
      [
        'Dwa zespoły grają 3 min bez bramkarzy. Gole zdobywa się tylko z połowy rywali.',
        'Two teams play for 3 min without keepers. Goals can be scored only from the opponents’ half.',
      ],
      [
        'Aut wykonuje się nogą w ciągu 4 s. Po golu strzelcy wracają na swoją połowę, a rywale zaczynają spod bramki.',
        'Kick-ins must be taken within 4 s. After a goal the scorers retreat to their half and the other team restarts from its goal.',
      ],
      [
        'Po gwizdku wchodzi zespół pauzujący. Kolejność meczów ustal z góry, żeby wszyscy grali tyle samo.',
        'On the whistle the waiting team comes on. Fix the order of matches beforehand so that everyone plays equally.',
      ],
      [
        'Rozegrajcie 6 meczów: 3 zespoły każdy z każdym dwa razy, 4 zespoły raz. Wygrana daje 3 punkty, remis 1.',
        'Play 6 matches: 3 teams meet each other twice, 4 teams once. A win is worth 3 points and a draw 1.',
      ],
    ],
    coaching: [
      [
        'Na parkiecie przyjmuj podeszwą; piłka zostaje wtedy gotowa do zagrania w każdą stronę.',
        'Indoors, receive with the sole, which leaves the ball ready to go in any direction.',
      ],
      [
        'Po podaniu biegnij, a po strzale partnera zamykaj dalszy słupek.',
        'Move after you pass, and close in on the far post when a teammate shoots.',
      ],
      ['Jedna osoba z trójki zawsze zostaje za linią piłki.', 'One of the three always stays behind the ball.'],
    ],
    easier: [
      [
        'Zespół, który przegrywa 2 golami, dobiera czwartego zawodnika.',
        'A team that is 2 goals down brings on a fourth player.',
      ],
    ],
    harder: [
      ['Na oddanie strzału jest 10 s od przejęcia piłki.', 'A team has 10 s to shoot after winning the ball.'],
      [
        'Każdy kryje jednego, wskazanego rywala i tylko jemu może odebrać piłkę.',
        'Each player marks one named opponent and may tackle nobody else.',
      ],
    ],
    mistakes: [
      [
        'Cała trójka ustawia się w jednej linii i nie ma podania do przodu.',
        'All three stand in a flat line, leaving no forward pass.',
      ],
      ['Po własnym strzale nikt nie wraca do obrony.', 'Nobody tracks back after the team’s own shot.'],
    ],
    safety: [
      [
        'Gracie w butach halowych, bez wślizgów i bez pchania przy ścianach. Mokry parkiet wytrzyj przed wznowieniem gry.',
        'Play in indoor shoes, with no sliding and no pushing near the walls. Dry any wet patch before play resumes.',
      ],
    ],
    equipment: [
      counted(['piłki futsalowe', 'futsal balls'], 2),
      counted(miniGoals, 2),
      ['narzutki w 3–4 kolorach', 'bibs in 3–4 colours'],
      gear.stopwatch,
      gear.scoreboard,
    ],
    surface: 'futsal',
    diagram: [
      playersAt('A', [40, 50], [66, 22], [60, 74]),
      playersAt('B', [50, 58], [68, 46], [70, 64]),
      itemAt('ball', 43, 45),
      playersAt('neutral', [28, 99], [34, 99], [40, 99]),
      pointArrow('pass', [45, 43], [63, 25]),
      pointArrow('run', [63, 77], [80, 76], [94, 60]),
      pointArrow('shot', [69, 25], [98, 48]),
    ],
  }),

  drill('cooldown', 'spokojna-zonglerka-w-parach', {
    numbers: { age: [7, 45], minutes: [5, 8], players: [2, 24], levels: 'bia', intensity: 1 },
    tags: 'wyciszenie zonglerka czucie-pilki oddech trening-domowy',
    familySafe: true,
    title: ['Spokojna żonglerka w parach', 'Quiet juggling in pairs'],
    summary: [
      'Kilka miękkich podbić i podanie do rąk partnera pozwalają uspokoić oddech, a przy okazji poprawiają czucie piłki.',
      'A few soft touches and a lob into a partner’s hands let the breathing settle while improving feel for the ball.',
    ],
    setup: [
      'Partnerzy stają 3 m od siebie z jedną piłką, co najmniej 4 m od innych par. W domu partnerem może być rodzic.',
      'Partners stand 3 m apart with one ball, at least 4 m from other pairs. At home a parent can be the partner.',
    ],
    steps: [
      [
        'Upuść piłkę z rąk na podbicie, odbij ją do wysokości pasa i złap. Po 5 próbach każdą nogą oddaj ją partnerowi.',
        'Drop the ball on to your laces, tap it to waist height and catch it. After 5 tries with each foot, hand over to your partner.',
      ],
      [
        'Teraz podbij piłkę 2–3 razy stopą lub udem, a ostatnim dotknięciem poślij ją łagodnie do rąk partnera.',
        'Now juggle 2–3 times with foot or thigh and use the last touch to lob the ball gently into your partner’s hands.',
      ],
      [
        'Kto złapał piłkę, robi spokojny wdech nosem i długi wydech, a dopiero potem zaczyna swoją kolej.',
        'Whoever catches it takes a calm breath in through the nose and a long breath out before starting their turn.',
      ],
      [
        'Przez ostatnie 2 min liczcie wspólnie podbicia bez upadku piłki i spróbujcie poprawić wynik pary o jedno.',
        'For the last 2 min count your touches together until the ball drops, and try to beat the pair’s best by one.',
      ],
    ],
    coaching: [
      [
        'Stopa jest płaska jak półka, a ruch wychodzi z kolana.',
        'The foot is as flat as a shelf and the movement comes from the knee.',
      ],
      [
        'Dobrze trafiona piłka leci pionowo i prawie się nie kręci.',
        'A well-struck ball goes straight up with hardly any spin.',
      ],
      [
        'Mów ciszej niż podczas gry, a grupa sama zwolni.',
        'Speak more softly than during the game and the group will slow down by itself.',
      ],
    ],
    easier: [
      ['Między podbiciami piłka może raz odbić się od ziemi.', 'Let the ball bounce once between touches.'],
      ['Najmłodszym daj balon albo piłkę plażową.', 'Give the youngest a balloon or a beach ball.'],
    ],
    harder: [
      [
        'Grajcie bez łapania: każdy dotyka piłki raz lewą i raz prawą nogą, po czym ją oddaje.',
        'Play without catching: one touch with the left, one with the right, then send it back.',
      ],
    ],
    mistakes: [
      ['Palce są zadarte – piłka wraca w stronę twarzy.', 'The toes point up – the ball comes back towards the face.'],
      [
        'Ćwiczący rzuca się za uciekającą piłką, zamiast zacząć od nowa.',
        'The player lunges after a stray ball instead of starting again.',
      ],
    ],
    safety: [
      [
        'Nie podbijajcie piłki głową. W domu wybierzcie ogród lub podwórko, daleko od okien i jezdni.',
        'Do not head the ball. At home, use a garden or yard well away from windows and traffic.',
      ],
    ],
    equipment: [onePerPair(gear.balls)],
    diagram: rowPoints([16, 60], [30, 70]).map(([x, y]) => [
      playersAt('A', [x, y], [x + 24, y]),
      itemAt('ball', x + 4, y),
      pointArrow('pass', [x + 6, y - 1], [x + 13, y - 7], [x + 21, y - 2]),
    ]),
  }),

  drill('cooldown', 'rozciaganie-w-kregu', {
    numbers: { age: [7, 60], minutes: [8, 12], players: [1, 30], levels: 'bia', intensity: 1 },
    tags: 'wyciszenie rozciaganie regeneracja mobilnosc trening-domowy',
    familySafe: true,
    title: ['Rozciąganie w kręgu', 'Stretching in a circle'],
    summary: [
      'Łagodne rozciąganie łydek, ud, pachwin i pośladków, od stania do leżenia, zamyka trening i wycisza grupę.',
      'Gentle stretches for the calves, thighs, groin and glutes, from standing to lying, close the session and calm the group.',
    ],
    setup: [
      'Grupa staje w kręgu, w odstępach na rozłożone ręce; każdy ma matę lub ręcznik. Trener (T) pokazuje pozycje ze środka. W domu wystarczy kawałek wolnej podłogi.',
      'The group forms a circle, arms’ width apart, each with a mat or towel. The coach (T) shows the positions from the middle. At home a patch of clear floor will do.',
    ],
    steps: [
      [
        'Maszerujcie 1 min po okręgu, strząsając ręce i nogi, aż oddech się uspokoi.',
        'Walk round the circle for 1 min, shaking out arms and legs until the breathing settles.',
      ],
      [
        'Łydka: zrób długi krok, ugnij przednie kolano i dociśnij tylną piętę do ziemi. Wytrzymaj po 25 s na nogę.',
        'Calf: take a long step, bend the front knee and press the back heel down. Hold for 25 s on each leg.',
      ],
      [
        'Przód uda: stojąc, chwyć stopę z tyłu i zbliż piętę do pośladka, trzymając kolana razem. Po 25 s zmień nogę.',
        'Front of the thigh: standing, hold one foot behind you and draw the heel to your seat, knees together. Change after 25 s.',
      ],
      [
        'Tył uda: usiądź, wyprostuj jedną nogę i pochyl się ku niej z prostymi plecami. Zostań 25 s, potem to samo z drugą.',
        'Back of the thigh: sit with one leg straight and lean towards it with a long back. Stay for 25 s, then do the other.',
      ],
      [
        'Pachwiny: w siadzie złącz podeszwy i przez 30 s pozwól kolanom opadać na boki.',
        'Groin: sit with your soles together and let your knees sink outwards for 30 s.',
      ],
      [
        'Pośladek: połóż się, oprzyj kostkę na przeciwnym kolanie i przyciągnij dolne udo do siebie, po 25 s na stronę.',
        'Glutes: lie back, rest one ankle on the opposite knee and draw the lower thigh towards you, 25 s a side.',
      ],
      [
        'Powtórz pozycję, w której mięśnie były najbardziej spięte, i zakończ 5 wolnymi oddechami w leżeniu.',
        'Repeat whichever position felt tightest and finish with 5 slow breaths lying down.',
      ],
    ],
    coaching: [
      [
        'Ma lekko ciągnąć, a nie boleć; twarz i barki zostają rozluźnione.',
        'It should pull gently, never hurt; the face and shoulders stay relaxed.',
      ],
      ['Wchodź w pozycję na wydechu.', 'Ease into each position as you breathe out.'],
      [
        'Nazwij mięsień i poproś, by każdy pokazał, gdzie go czuje.',
        'Name the muscle and ask everyone to point to where they feel it.',
      ],
    ],
    easier: [
      [
        'Trzymaj pozycje po 15 s, a przód uda rozciągaj, leżąc na boku.',
        'Hold for 15 s, and stretch the front of the thigh lying on your side.',
      ],
    ],
    harder: [
      [
        'Każdą pozycję prowadzi inny zawodnik: pokazuje ją, nazywa mięsień i odlicza czas.',
        'A different player leads each stretch, showing it, naming the muscle and counting the time.',
      ],
    ],
    mistakes: [
      ['Ćwiczący sprężynuje, zamiast trwać w bezruchu.', 'The player bounces instead of holding still.'],
      [
        'W skłonie do kolana zbliża się głowa, a nie brzuch.',
        'In the forward lean it is the head, not the belly, that moves towards the leg.',
      ],
      ['Przy rozciąganiu łydki tylna stopa skręca na zewnątrz.', 'The back foot turns out in the calf stretch.'],
    ],
    safety: [
      [
        'Nikt nikogo nie dociska, a mięśnia, który zabolał w grze, się nie rozciąga. W zimny dzień przejdźcie pod dach.',
        'Nobody pushes anyone deeper, and a muscle that hurt during play is not stretched. On a cold day go indoors.',
      ],
    ],
    equipment: [onePerPerson(['mata lub ręcznik', 'mat or towel'])],
    diagram: [
      circleZone(50, 50, 30),
      playerAt(50, 50, 'coach', 'T'),
      playersAt('A', [80, 50], [71, 82], [50, 95], [29, 82], [20, 50], [29, 18], [50, 5], [71, 18]),
    ],
  }),

  drill('cooldown', 'luzne-biodra-na-macie', {
    numbers: { age: [12, 60], minutes: [6, 10], players: [1, 30], levels: 'bia', intensity: 1 },
    tags: 'mobilnosc regeneracja biodra wyciszenie trening-domowy',
    familySafe: true,
    title: ['Luźne biodra na macie', 'Loose hips on the mat'],
    summary: [
      'Powolne ruchy w pełnym, wygodnym zakresie rozluźniają biodra zesztywniałe od sprintów i strzałów, także dzień po meczu.',
      'Slow movements through a full, comfortable range ease hips made stiff by sprinting and shooting, even the day after a match.',
    ],
    setup: [
      'Każdy rozkłada matę tak, by móc wyciągnąć ręce i nogi na boki, i zdejmuje buty. Cały zestaw wykonuje się bez pośpiechu, w rytmie oddechu.',
      'Everyone lays out a mat with room to spread arms and legs, and takes off their boots. The whole sequence is unhurried and follows the breath.',
    ],
    steps: [
      [
        'Połóż się na plecach, ugnij nogi i rozstaw stopy na szerokość maty. Opuszczaj oba kolana w prawo i w lewo, po 8 razy.',
        'Lie on your back with knees bent and feet as wide as the mat. Lower both knees to the right and to the left, 8 times each way.',
      ],
      [
        'W klęku podpartym zataczaj kolanem duże, wolne koła: 5 na zewnątrz i 5 do środka, potem drugą nogą.',
        'On all fours, draw big, slow circles with one knee: 5 outwards and 5 inwards, then the other leg.',
      ],
      [
        'Zostań w klęku, wyprostuj jedną nogę w bok i 8 razy cofnij biodra ku pięcie. Zmień stronę.',
        'Still on all fours, straighten one leg out to the side and rock your hips back towards your heel 8 times. Change sides.',
      ],
      [
        'Uklęknij na jednym kolanie, napnij pośladek tej nogi i przesuń biodra lekko w przód. Zostań na 5 oddechów po każdej stronie.',
        'Kneel on one knee, tighten the buttock on that side and ease your hips forwards. Stay for 5 breaths on each side.',
      ],
      [
        'Na koniec usiądź na piętach z szeroko rozstawionymi kolanami, wyciągnij ręce po macie i oddychaj tak przez 1 min.',
        'To finish, sit back on your heels with knees wide, reach your arms along the mat and breathe there for 1 min.',
      ],
    ],
    coaching: [
      [
        'Przy krążeniach porusza się samo udo; na plecach mogłaby stać szklanka wody.',
        'In the circles only the thigh moves; a glass of water could stand on your back.',
      ],
      [
        'Jedno powtórzenie trwa tyle, co spokojny wdech i wydech.',
        'One repetition lasts as long as a calm breath in and out.',
      ],
      [
        'Porównaj strony i sztywniejszej daj 2 powtórzenia więcej.',
        'Compare the two sides and give the stiffer one 2 extra repetitions.',
      ],
    ],
    easier: [
      [
        'Podłóż pod kolana złożoną bluzę i zmniejsz zakres ruchów o połowę.',
        'Put a folded sweatshirt under your knees and halve the range of each movement.',
      ],
    ],
    harder: [
      [
        'Pierwsze ćwiczenie zrób w siadzie, przekładając kolana z boku na bok bez podpierania się rękami.',
        'Do the first exercise sitting up, swinging the knees from side to side without using your hands.',
      ],
    ],
    mistakes: [
      [
        'W klęku na jednym kolanie wyginają się lędźwie, a biodro stoi w miejscu.',
        'In the half-kneel the lower back arches while the hip stays where it was.',
      ],
      ['Koła są szybkie i małe, robione z rozpędu.', 'The circles are quick and small, driven by momentum.'],
    ],
    safety: [
      [
        'Kłucie w pachwinie lub blokowanie biodra to znak, by przerwać; jeśli się powtarza, idź do lekarza lub fizjoterapeuty.',
        'Stop if the groin pinches or the hip catches; if it keeps happening, see a doctor or physiotherapist.',
      ],
    ],
    equipment: [onePerPerson(['mata do ćwiczeń', 'exercise mat'])],
    diagram: null,
  }),

  drill('cooldown', 'pilka-daje-glos', {
    numbers: { age: [5, 14], minutes: [4, 6], players: [4, 24], levels: 'bi', intensity: 1 },
    tags: 'wyciszenie refleksja komunikacja dzieci',
    title: ['Kto ma piłkę, ten ma głos', 'Whoever has the ball speaks'],
    summary: [
      'Piłka wędruje po kręgu, a każde dziecko mówi jednym zdaniem, co mu się dziś udało, i wraca do domu z tą myślą.',
      'The ball travels around the circle and each child says in one sentence what went well today, then takes that thought home.',
    ],
    setup: [
      'Dzieci stają w kręgu o średnicy około 6 m, a trener (T) razem z nimi. Zostaje jedna piłka, resztę schowajcie. Przy więcej niż 12 dzieciach wystarczy odpowiedź w 2–3 słowach.',
      'The children stand in a circle about 6 m across, and the coach (T) joins it. Keep one ball and put the rest away. With more than 12 children, answers of 2–3 words are enough.',
    ],
    steps: [
      [
        'Weźcie razem 3 głębokie oddechy. Trener pyta: „Co ci dziś wyszło lepiej niż ostatnio?” i sam odpowiada pierwszy.',
        'Take 3 deep breaths together. The coach asks, “What went better today than last time?” and answers first.',
      ],
      [
        'Potem mówi imię dziecka i lekko podaje mu piłkę po ziemi. Dziecko zatrzymuje ją podeszwą i odpowiada.',
        'The coach then names a child and passes gently along the ground. The child stops the ball with a sole and answers.',
      ],
      [
        'Piłka idzie dalej do kogoś, kto jeszcze jej nie miał. Kto nie chce mówić, po prostu podaje.',
        'The ball goes on to someone who has not had it yet. Anyone who would rather not speak simply passes.',
      ],
      [
        'Gdy piłka była u wszystkich, trener chwali grupę za jedną konkretną rzecz i kończycie wspólnym okrzykiem.',
        'When everyone has had the ball, the coach praises the group for one specific thing and you finish with a team cheer.',
      ],
    ],
    coaching: [
      [
        'Przy najmłodszych przykucnij, żeby rozmawiać na wysokości ich oczu.',
        'Crouch with the youngest so that you talk at their eye level.',
      ],
      ['Daj dziecku kilka sekund ciszy, zanim podpowiesz.', 'Give a child a few seconds of silence before you prompt.'],
      ['Doceniaj próby i pomoc innym tak samo jak gole.', 'Value trying and helping others as highly as goals.'],
    ],
    easier: [
      [
        'Daj wybór z dwóch odpowiedzi, na przykład: „Lepiej szło ci prowadzenie czy strzały?”.',
        'Offer a choice of two, such as, “Which went better, your dribbling or your shooting?”',
      ],
    ],
    harder: [
      [
        'Przed podaniem dziecko mówi, co dobrego zrobiła dziś osoba, do której podaje.',
        'Before passing, the child says one thing that the receiver did well today.',
      ],
    ],
    mistakes: [
      [
        'Trener omawia każdą odpowiedź i rozmowa zmienia się w wykład.',
        'The coach comments on every answer and the talk turns into a lecture.',
      ],
      [
        'Piłka krąży między przyjaciółmi – niech ci, którzy jeszcze nie mówili, uniosą rękę.',
        'The ball stays among friends – have those who have not spoken raise a hand.',
      ],
    ],
    equipment: [['piłka (1)', 'ball (1)']],
    diagram: [
      circleZone(50, 50, 28),
      playerAt(50, 8, 'coach', 'T'),
      playersAt('A', [72, 24], [77, 59], [62, 88], [38, 88], [23, 59], [28, 24]),
      itemAt('ball', 51, 16),
      pointArrow('pass', [52, 19], [61, 83]),
      pointArrow('pass', [59, 85], [26, 61]),
    ],
  }),

  ...progressions,
];
