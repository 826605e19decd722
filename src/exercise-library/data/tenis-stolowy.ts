/*
 * The default export is an array of eight table tennis exercises, written as plain data in Polish
 * and English. One factory call fixes the settings and safety text for the whole list and returns
 * a function, which is then called once per exercise while the array is being built. Seven of the
 * exercises share the same equipment list and the same two player markers, and only the cooldown
 * brings its own. Diagrams are built from hand-placed coordinates that repeat what the steps say
 * in words, so a change to one usually needs a matching change to the other.
 */
import { exerciseAuthoring, gear, numbersAt, playerAt, pointArrow, rectZone, type Text } from '../notation';

/**
 * The numbers and the safety note are given once here, and none of the eight calls below passes
 * its own, so an edit here concerns the warm-up and the cooldown as much as the game. The step
 * texts should stay within these ranges, because they state durations and group sizes in prose
 * that nothing here compares with them. The pair record game, for example, has two pairs playing
 * 90 seconds in each of two rounds, which is 6 minutes of play and falls within 5 to 10. Its setup
 * also covers a table with only two people, matching the lower player limit.
 */
const drill = exerciseAuthoring('tenis-stolowy', 'table-tennis', {
  numbers: { age: [7, 18], minutes: [5, 10], players: [2, 16], levels: 'bi', intensity: 2 },
  safety: [
    [
      'Przejście za stołami zostaje wolne: bez toreb, krzeseł i widzów. Piłeczki z podłogi zbieramy tylko na sygnał trenera, gdy nikt nie gra.',
      'Keep the way behind the tables free of bags, chairs and onlookers. Collect balls from the floor only on the coach’s signal, when nobody is playing.',
    ],
  ],
});

/**
 * Text entries are pairs with Polish first and English second, the same order as in the titles,
 * summaries, steps and coaching notes. Swapping the two strings would still type-check if both are
 * plain strings, so the order has to be kept by hand. Seven exercises refer to this one array
 * rather than to copies of it, so adding an item here adds it to those seven, and code that
 * changes the array in place would affect them together. The cooldown leaves it out because the
 * bats are put down first, and it lists only the ball basket.
 */
const tableAndBats: Text[] = [
  ['stół z siatką', 'table with a net'],
  ['rakietki i piłeczki', 'bats and balls'],
];

/**
 * Player A stands at x 25 and B at x 75, both at y 50, so the halves meet at x 50: in the serve
 * diagram the first bounce is at x 39 on A's side and the second at x 60 on B's. Arrows use
 * absolute positions and start or stop a little short of the markers, for instance from 28 to 71,
 * so moving a player here means adjusting the arrows in seven diagrams too. In the warm-up the
 * arrows run to y 28 for A and y 72 for B, because facing partners who both step to their own left
 * move in opposite directions. The array is placed in a diagram as one nested element, not spread.
 */
const pair = [playerAt(25, 50), playerAt(75, 50, 'B')];

/**
 * Entries run from warm-up through technique, tactics and game to cooldown. The second argument is
 * written by hand and not derived from the title, so a title can be reworded without touching it.
 * Rectangles take a corner, then width and height, and arrows should end inside their target: the
 * zone at 58, 35 sized 8 by 11 has its centre at 62, 40.5, and its arrow ends at 62, 41. Its
 * partner starts at y 54, leaving a gap from 46 to 54, the same band as the backhand strip. In the
 * cooldown, the zone from x 28 to 72 is centred on 50, with the three players on its middle line
 * at y 84.
 */
export default [
  drill('warmup', 'ruch-bez-pileczki', {
    title: ['Praca nóg bez piłeczki', 'Footwork without a ball'],
    summary: [
      'Krok dostawny i pewne zatrzymanie przy stole: nogi rozgrzewają się, zanim uwagę zabierze piłeczka.',
      'Side steps and steady stops at the table warm up the legs before the ball takes all the attention.',
    ],
    setup: [
      'Para staje po obu końcach stołu, na wyciągnięcie ręki od blatu. Stopy szerzej niż barki, kolana ugięte, rakietka przed brzuchem.',
      'Partners stand at either end, an arm’s length from the table. Feet are wider than the shoulders, knees bent, bat in front of the stomach.',
    ],
    steps: [
      [
        'Na hasło „lewa” lub „prawa” każdy robi dwa kroki dostawne w swoją lewą lub prawą stronę, więc partnerzy rozchodzą się do przeciwnych narożników.',
        'On the call “left” or “right”, each player takes two side steps to their own left or right, so the partners move to opposite corners.',
      ],
      [
        'Przy narożniku zatrzymaj się na dwie sekundy, zrób uderzenie w powietrzu i wróć na środek. Wykonajcie 4 serie po 40 sekund, z 20 sekundami przerwy.',
        'Hold still at the corner for two seconds, play a shadow stroke and return to the middle. Do 4 sets of 40 seconds with 20 seconds of rest.',
      ],
    ],
    coaching: [
      [
        'Patrz na głowy: mają sunąć na jednej wysokości. Kto podskakuje albo krzyżuje nogi, niech skróci krok.',
        'Watch the heads: they should glide at one height. Anyone who bobs up or crosses their feet needs shorter steps.',
      ],
    ],
    equipment: tableAndBats,
    diagram: [pair, pointArrow('move', [25, 45], [25, 28]), pointArrow('move', [75, 55], [75, 72])],
  }),

  drill('technique', 'cel-wielkosci-kartki', {
    title: ['Cel wielkości kartki', 'A target the size of a page'],
    summary: [
      'Forhend z piłeczki dorzuconej ręką. Łatwe podanie i widoczny cel pozwalają zająć się samym ruchem.',
      'Forehands from a hand-fed ball. An easy feed and a visible target let the player think about the stroke alone.',
    ],
    setup: [
      'Na połowie B, blisko końca stołu i po przekątnej od forhendu A, połóż kartkę A4 lub zaznacz takie pole. A ma rakietkę, B kilka piłeczek.',
      'On B’s half, near the end and diagonally across from A’s forehand, lay an A4 sheet or mark an area that size. A has a bat and B a few balls.',
    ],
    steps: [
      [
        'B dorzuca piłeczkę od dołu, tak by odbiła się raz po forhendowej stronie A. A uderza ją w najwyższym punkcie i celuje w kartkę.',
        'B tosses a ball underarm so that it bounces once on A’s forehand side. A strikes it at the top of the bounce and aims for the sheet.',
      ],
      [
        'Trafienie w kartkę daje 2 punkty, w resztę połowy B – 1 punkt. Po 10 piłeczkach zamieńcie się rolami; w drugiej rundzie każdy próbuje pobić własny wynik.',
        'Hitting the sheet scores 2 points and the rest of B’s half 1 point. Swap roles after 10 balls; in the second round each player tries to beat their own score.',
      ],
    ],
    coaching: [
      [
        'Rakietka idzie od biodra w przód i w górę, a kończy na wysokości brwi. Gdy piłeczki lecą za stół, każ pochylić ją nieco do przodu.',
        'The bat travels forwards and up from the hip and finishes at eyebrow height. If balls fly long, have the player tilt it forwards a little.',
      ],
    ],
    equipment: tableAndBats,
    diagram: [pair, rectZone(60, 36, 6, 9, 'yellow'), pointArrow('pass', [28, 55], [63, 41])],
  }),

  drill('technique', 'bekhend-przez-srodek', {
    title: ['Bekhend przez środek', 'Backhands down the middle'],
    summary: [
      'Spokojna wymiana bekhendem po prostej, za każdym razem o jedno odbicie dłuższa. Uczy panowania nad siłą i kierunkiem.',
      'A calm, straight backhand rally that grows by one stroke each time. It teaches control of pace and direction.',
    ],
    setup: [
      'Partnerzy stają przodem do siebie na przedłużeniu linii środkowej. Grają w pasie szerokim na dwie rakietki, biegnącym wzdłuż tej linii przez obie połowy.',
      'Partners face each other at the ends of the centre line. They play in a strip two bats wide that runs along this line across both halves.',
    ],
    steps: [
      [
        'A wprowadza piłeczkę lekkim bekhendem prosto do B, a B tak samo ją oddaje. Po tych dwóch odbiciach A łapie piłeczkę.',
        'A starts with a gentle backhand straight to B, who returns it the same way. After these two strokes A catches the ball.',
      ],
      [
        'Każda udana wymiana wydłuża następną o jedno odbicie: trzy, cztery, aż do dziesięciu. Gdy piłeczka wypadnie z pasa, powtórzcie tę samą liczbę.',
        'Each completed rally makes the next one a stroke longer: three, four and on up to ten. If the ball lands outside the strip, try the same number again.',
      ],
    ],
    coaching: [
      [
        'Piłeczkę uderza się przed brzuchem, krótkim ruchem przedramienia. Kto sięga ręką w bok, powinien najpierw przestawić nogi.',
        'The ball is struck in front of the stomach with a short forearm movement. A player who reaches sideways should move their feet first.',
      ],
    ],
    equipment: tableAndBats,
    diagram: [pair, rectZone(34, 46, 32, 8, 'yellow'), pointArrow('pass', [28, 50], [71, 50])],
  }),

  drill('technique', 'serwis-dwa-odbicia', {
    title: ['Serwis na dwa odbicia', 'The two-bounce serve'],
    summary: [
      'Pierwszy przepisowy serwis: podrzut z otwartej dłoni, odbicie na własnej połowie, a potem na połowie partnera.',
      'A first legal serve: a toss from the open palm, one bounce on the server’s half and then one on the partner’s.',
    ],
    setup: [
      'A staje za końcem stołu z piłeczką na płaskiej dłoni, powyżej blatu. B czeka po drugiej stronie bez rakietki, gotów do łapania.',
      'A stands behind the end of the table with the ball on a flat palm, above table height. B waits at the other end without a bat, ready to catch.',
    ],
    steps: [
      [
        'A podrzuca piłeczkę pionowo na co najmniej 16 cm, czyli nieco ponad wysokość siatki. Gdy opada, uderza ją tak, by odbiła się najpierw na połowie A (1), a potem na połowie B (2).',
        'A tosses the ball straight up at least 16 cm, a little more than the height of the net. As it falls, A strikes it so that it bounces first on A’s half (1) and then on B’s (2).',
      ],
      [
        'B liczy odbicia na głos – „raz, dwa” – łapie piłeczkę i ją odrzuca. Po 6 serwisach zmiana; każdy serwuje trzy takie serie.',
        'B counts the bounces aloud – “one, two” – then catches the ball and tosses it back. Swap after 6 serves; each player serves three sets.',
      ],
    ],
    coaching: [
      [
        'Jeśli serwis ląduje w siatce, sprawdź pierwsze odbicie: powinno wypaść bliżej końca stołu niż siatki.',
        'If the serve ends in the net, check the first bounce: it should be nearer the end of the table than the net.',
      ],
    ],
    equipment: tableAndBats,
    diagram: [pair, numbersAt([39, 53], [60, 47]), pointArrow('pass', [28, 53], [39, 59], [60, 53], [71, 51])],
  }),

  drill('tactics', 'dwa-kierunki-forhendem', {
    title: ['Forhend w dwóch kierunkach', 'Forehand in two directions'],
    summary: [
      'Po prostej czy po przekątnej? Gracz wybiera kierunek forhendu dopiero na hasło, więc uczy się nie zdradzać go zamachem.',
      'Down the line or across? The player picks the direction only on a call, and so learns not to give it away with the backswing.',
    ],
    setup: [
      'Wskaż dwa pola w narożnikach połowy B, po jednym przy każdej linii bocznej. A ustawia się do forhendu, B ma pod ręką kilka piłeczek.',
      'Point out two targets in the corners of B’s half, one by each sideline. A gets ready for a forehand and B keeps a few balls to hand.',
    ],
    steps: [
      [
        'B woła „prosta” albo „przekątna” i podaje łatwą piłeczkę na forhend. A kieruje ją w wywołane pole.',
        'B calls “line” or “across” and feeds an easy ball to the forehand. A plays it into the target that was called.',
      ],
      [
        'Po 10 piłeczkach zamieńcie się rolami. W drugiej rundzie hasło pada później, dopiero gdy piłeczka mija siatkę. Liczcie trafienia we właściwe pole.',
        'Swap roles after 10 balls. In the second round the call comes later, only as the ball crosses the net. Count the shots that land in the right target.',
      ],
    ],
    coaching: [
      [
        'Zamach ma być za każdym razem ten sam. Po przekątnej uderza się wcześniej, przed ciałem, a po prostej nieco później, bliżej biodra.',
        'The backswing should look the same every time. To go across, meet the ball earlier, in front of the body; to go down the line, a little later, nearer the hip.',
      ],
    ],
    equipment: tableAndBats,
    diagram: [
      pair,
      rectZone(58, 35, 8, 11, 'yellow'),
      rectZone(58, 54, 8, 11, 'yellow'),
      pointArrow('pass', [28, 55], [62, 41]),
      pointArrow('pass', [28, 57], [62, 60]),
    ],
  }),

  drill('tactics', 'powrot-po-odbiorze', {
    title: ['Odbij i wróć', 'Return and recover'],
    summary: [
      'Serie po trzy piłeczki wyrabiają nawyk powrotu na środek, zanim przeciwnik zagra w odsłoniętą część stołu.',
      'Sets of three balls build the habit of getting back to the middle before an opponent can play into the open side.',
    ],
    setup: [
      'A stoi w pozycji gotowości naprzeciw linii środkowej. B trzyma trzy piłeczki i podaje je ręką lub rakietką z drugiego końca stołu.',
      'A stands in the ready position behind the centre line. B holds three balls and feeds them by hand or with a bat from the other end.',
    ],
    steps: [
      [
        'B podaje szeroko, pod linię boczną. A dochodzi krokiem dostawnym, odbija piłeczkę i od razu wraca na środek.',
        'B feeds wide, close to the sideline. A side-steps to the ball, returns it and goes straight back to the middle.',
      ],
      [
        'Drugą i trzecią piłeczkę B podaje w dowolną stronę, ale dopiero wtedy, gdy A znów stoi gotowy. Po czterech takich seriach zamieńcie się rolami.',
        'B feeds the second and third ball to either side, but only once A is ready again. Swap roles after four of these sets.',
      ],
    ],
    coaching: [
      [
        'Chwal powrót, nie trafienie. Nogi ruszają zaraz po uderzeniu – kto stoi i ogląda swoją piłeczkę, spóźni się do następnej.',
        'Praise the recovery rather than the shot. The feet move right after the stroke – a player who stands and watches the ball will be late for the next one.',
      ],
    ],
    equipment: tableAndBats,
    diagram: [pair, pointArrow('move', [27, 74], [25, 56]), pointArrow('pass', [72, 51], [37, 64])],
  }),

  drill('game', 'seria-liczona-w-parze', {
    title: ['Rekord pary', 'The pair’s record'],
    summary: [
      'Partnerzy grają razem, nie przeciw sobie: budują jak najdłuższą wymianę, a druga para liczy odbicia.',
      'Partners play together, not against each other: they build the longest rally they can while another pair counts the strokes.',
    ],
    setup: [
      'Jedna para gra, druga stoi z boku, dwa kroki od stołu, na wysokości siatki. Jeśli przy stole są tylko dwie osoby, liczą same.',
      'One pair plays while another stands to the side, level with the net and two steps from the table. If there are only two at a table, they count for themselves.',
    ],
    steps: [
      [
        'Para przez 90 sekund odbija dowolnie, forhendem i bekhendem. Liczący mówią na głos numer każdego odbicia, a po błędzie zaczynają od jednego.',
        'The pair rallies for 90 seconds, using forehand and backhand freely. The counters call out the number of each stroke and start again from one after a miss.',
      ],
      [
        'Zapamiętajcie najdłuższą serię i zamieńcie pary. W drugiej rundzie każda para próbuje poprawić własny rekord choćby o jedno odbicie.',
        'Remember the longest rally and swap the pairs. In the second round each pair tries to beat its own record, if only by one stroke.',
      ],
    ],
    coaching: [
      [
        'Dobra piłeczka to taka, którą partner łatwo odbije: wolna, na środek jego połowy. Gdy zbliża się rekord, przypomnij, żeby nie przyspieszać.',
        'A good ball is one the partner can return easily: slow and to the middle of their half. As the record comes near, remind them not to speed up.',
      ],
    ],
    equipment: tableAndBats,
    diagram: [
      pair,
      pointArrow('pass', [28, 45], [71, 45]),
      pointArrow('pass', [72, 55], [29, 55]),
      playerAt(50, 88, 'B'),
    ],
  }),

  drill('cooldown', 'cel-na-kolejny-trening', {
    title: ['Cel na kolejny trening', 'A goal for next time'],
    summary: [
      'Kilka spokojnych oddechów, rozluźnienie ręki grającej i jedna rzecz, nad którą każdy chce popracować następnym razem.',
      'A few calm breaths, a loose playing arm and one thing that each player wants to work on next time.',
    ],
    setup: [
      'Na sygnał wszyscy odkładają rakietki i zbierają piłeczki do kosza. Potem stają w rzędzie z boku stołu, na wyciągnięcie ręki od siebie.',
      'On the signal everyone puts down their bat and collects the balls in the basket. They then line up beside the table, an arm’s length apart.',
    ],
    steps: [
      [
        'Zróbcie pięć wolnych oddechów: z wdechem unieście barki, z długim wydechem je opuśćcie. Potem przez pół minuty luźno potrząsajcie dłońmi i nogami.',
        'Take five slow breaths: lift the shoulders as you breathe in and let them drop with a long breath out. Then shake out the hands and legs for half a minute.',
      ],
      [
        'Każdy po kolei kończy dwa zdania: „Dziś udało mi się…” i „Następnym razem przypilnuję…”.',
        'Each player in turn finishes two sentences: “Today I managed to…” and “Next time I will pay attention to…”.',
      ],
    ],
    coaching: [
      [
        'Pomóż zamienić „będę grać lepiej” na coś, co widać, na przykład „wrócę na środek po każdym odbiciu”. Przypomnij te cele na początku następnych zajęć.',
        'Help turn “I will play better” into something you can see, such as “I will get back to the middle after every stroke”. Bring these goals up at the start of the next session.',
      ],
    ],
    equipment: [gear.ballBasket],
    diagram: [rectZone(28, 76, 44, 16), playerAt(37, 84), playerAt(50, 84, 'B'), playerAt(63, 84)],
  }),
];
