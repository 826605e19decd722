/*
 * Builds a bilingual set of drills for ultimate, covering warm-up, technique, tactics, a game and
 * a cooldown, and exports them as one array. Defaults are bound into a local function, wording
 * that several places need is held in constants, and the exported list calls the function once per
 * drill with a phase, a slug and the content. Content joins Polish and English pairs with a
 * diagram made from the notation helpers. Distances in the prose and coordinates in the diagram
 * are typed separately, so a changed distance must be edited in both languages and in the drawing.
 */
import { coneAt, conesAt, exerciseAuthoring, playerAt, playersAt, pointArrow, rectZone, type Text } from '../notation';

/**
 * An entry passes its own numbers object only where it differs from these. Four players is the
 * smallest group for the open side drill: thrower, receiver, defender and the one who counts
 * catches. The three against three game asks for [6, 24], because two trios need six. The cooldown
 * gives just intensity 1 in place of 2. Both overrides name a single key and so rely on the other
 * values coming from here. Minutes have to suit the steps as well: with games lasting 3 minutes, a
 * span of 6 to 12 has room for two to four of them.
 */
const drill = exerciseAuthoring('ultimate', 'field', {
  numbers: { age: [8, 18], minutes: [6, 12], players: [4, 24], levels: 'bi', intensity: 2 },
});

/**
 * Listed as equipment in the six drills where a disc is thrown, ahead of the cones each time. The
 * warm-up leaves it out because players only clap as if catching, and its setup says that no discs
 * are needed yet. The cooldown has no equipment field, and its safety note has the discs bagged
 * before the walk. The same six drills carry throwingLanes, so a drill that gains or loses
 * throwing needs both changed together. As in the other pairs here, Polish comes first and English
 * second, and that order is all that tells the two languages apart.
 */
const discs: Text = ['miękkie dyski', 'soft discs'];
/**
 * Needed by every drill except the cooldown, even where the diagram shows no single cone, because
 * the areas drawn with rectZone have to be marked out on the ground. Those rectangles read as x,
 * y, width and height, and the two axes are not to the same scale. The 8 × 8 m warm-up square is
 * drawn 32 wide and 48 high, and the 5 × 5 m zones are 18 by 27, so a square on the field needs a
 * height of 1.5 times its width. Equal width and height would look like a flattened area.
 */
const fieldCones: Text = ['pachołki do wyznaczenia pola', 'cones to mark the field'];
/**
 * Shared by the six drills with live throws, so one edit here changes the safety advice in all of
 * them and the wording has to fit a pair in a lane as well as a full game. That is why it speaks
 * of a lane or an area. The safety field takes a list of pairs, which lets the game put a second
 * rule about contact after this one. The backhand drill shows the spacing it depends on: its lane
 * spans y 40 to 60 and the throw runs along y 50, leaving the same margin on either side.
 */
const throwingLanes: Text = [
  'Rzucamy tylko do osoby, która jest gotowa i patrzy na dysk. Każdy trzyma się swojego pasa lub pola; po dysk u sąsiadów idziemy dopiero wtedy, gdy przerwą rzuty.',
  'Throw only to someone who is ready and watching the disc. Keep to your own lane or area, and fetch a disc from the next one only when they have stopped throwing.',
];

/**
 * Serves the two-handed catch drill twice, bare as its summary and inside brackets as its only
 * coaching point, since summary takes one pair and coaching a list of pairs. Any edit therefore
 * shows up in both places, and the sentence must work as an introduction for a reader and as a cue
 * for a coach. It also sets the order the second step builds on: after 10 catches in a row the
 * throw is aimed a step aside, and the catcher moves behind the disc first, so that the hands can
 * still close in front of the body.
 */
const closeBothHands: Text = [
  'Dłonie zamykają się na dysku jednocześnie, z góry i z dołu, przed tułowiem, a oczy śledzą go do samego chwytu.',
  'Both hands close on the disc at once, one above and one below, in front of the body, and the eyes follow it all the way in.',
];
/**
 * Used as both the summary and the single coaching point of the fake and cut drill, so the two
 * change together. The diagram follows the same sequence and should be kept in step with it. Its
 * path starts at (48.5, 46), heads for the upper zone to (58, 36), turns at (61, 37) and ends at
 * (72, 66). The zones begin at x 64, so the turn comes before the receiver enters the first one,
 * and the end lies in the second, which spans y 57 to 84. The pass stops a little further on, at
 * (71, 72).
 */
const sellTheFake: Text = [
  'Zwód działa, gdy wygląda jak prawdziwe wyjście: kilka kroków ku jednej strefie, mocne odbicie z nogi i ostry skręt do drugiej.',
  'A fake works when it looks like a real cut: a few steps towards one zone, a firm push off one foot and a sharp turn into the other.',
];

/**
 * Six entries describe the ground in setup; the last two have none and place the players in their
 * first step, so that step has to stay first. Slugs are typed apart from the titles and do not
 * follow a changed title. Arrows leave room around the markers: the backhand players are at x 28
 * and 72, and the pass runs from 31 to 69. In the open side drill the defender at (71, 30) fills
 * the upper zone, the run ends at (70, 66) in the lower one, and the pass lands at (70, 73), ahead
 * of the runner.
 */
export default [
  drill('warmup', 'krok-stop-piwot', {
    title: ['Krok, stop, piwot', 'Step, stop, pivot'],
    summary: [
      'Z dyskiem nie wolno biegać, więc rozgrzewka uczy tego, co następuje po każdym chwycie: zatrzymania i obrotu na jednej nodze.',
      'You cannot run with the disc, so this warm-up teaches what follows every catch: stopping and turning on one foot.',
    ],
    setup: [
      'Każda para ma kwadrat 8 × 8 m z jednym pachołkiem w środku pola. A staje kilka metrów od pachołka, B z boku, skąd dobrze widzi jego stopy. Dyski nie są jeszcze potrzebne.',
      'Each pair has an 8 × 8 m square with one cone inside it. A stands a few metres from the cone and B to one side, with a good view of A’s feet. No discs are needed yet.',
    ],
    steps: [
      [
        'A rusza w stronę pachołka, najpierw marszem, w kolejnych próbach truchtem. Na hasło B „stop” klaszcze, jakby łapał dysk, i zatrzymuje się w dwóch krokach na ugiętych nogach.',
        'A sets off towards the cone, walking at first and jogging on later tries. When B calls “stop”, A claps as if catching a disc and comes to a halt in two steps, knees bent.',
      ],
      [
        'Na hasło „piwot” A zostawia jedną stopę w miejscu, a drugą robi wykrok w lewo i w prawo, jakby szukał podania. Po 5 próbach zamieńcie się rolami; zróbcie po trzy serie.',
        'On “pivot”, A keeps one foot planted and steps left and right with the other, as if looking for a pass. Swap roles after 5 tries and do three sets each.',
      ],
    ],
    coaching: [
      [
        'Praworęczni obracają się na lewej stopie, leworęczni na prawej. Pięta może się unieść, ale jeśli przesuwają się palce, każ skrócić wykrok.',
        'Right-handers pivot on the left foot and left-handers on the right. The heel may lift, but if the toes slide, ask for a shorter step.',
      ],
    ],
    safety: [
      [
        'Partnerzy zachowują 2 m odstępu, a między kwadratami są co najmniej 3 m, żeby nikt nie wpadł na sąsiada przy hamowaniu lub obrocie.',
        'Partners stay 2 m apart and squares at least 3 m apart, so that nobody runs into a neighbour while stopping or turning.',
      ],
    ],
    equipment: [fieldCones],
    diagram: [
      rectZone(34, 26, 32, 48),
      playerAt(38, 56),
      playerAt(50, 33, 'B'),
      coneAt(54, 56),
      pointArrow('move', [41, 56], [52, 56]),
    ],
  }),

  drill('technique', 'krotki-rzut-backhand', {
    title: ['Krótki rzut backhandem', 'The short backhand'],
    summary: [
      'Podstawowy rzut w ultimate, ćwiczony z bliska. Dysk ma lecieć płasko i mocno wirować; odległość przyjdzie później.',
      'The basic throw in ultimate, practised at close range. The disc should fly flat with plenty of spin; distance can come later.',
    ],
    setup: [
      'Wyznacz równoległe pasy szerokości 4 m, po jednym na parę. A i B stają w swoim pasie naprzeciw siebie, 6–8 m od siebie, z jednym dyskiem.',
      'Mark parallel lanes 4 m wide, one for each pair. A and B face each other along their lane, 6–8 m apart, with one disc.',
    ],
    steps: [
      [
        'A chwyta dysk kciukiem od góry, a pozostałe palce zaciska pod rantem. Staje barkiem ręki rzucającej do B, cofa dysk do przeciwnego biodra i z wykrokiem wypuszcza go szybkim ruchem nadgarstka.',
        'A grips the disc with the thumb on top and the fingers curled under the rim. With the throwing shoulder towards B, A draws it back to the opposite hip, steps out and releases it with a snap of the wrist.',
      ],
      [
        'B łapie oburącz i odrzuca tak samo. Po 10 podaniach, które doleciały między kolana a barki, oboje cofnijcie się o krok. Gdy dysk dwa razy z rzędu opuści pas, podejdźcie bliżej.',
        'B catches with both hands and throws back the same way. After 10 passes that arrive between knee and shoulder, both take a step back. If the disc leaves the lane twice running, move closer.',
      ],
    ],
    coaching: [
      [
        'Dysk ma być poziomy, jakby stała na nim szklanka wody. Jeśli skręca, każ lekko opuścić zewnętrzny brzeg i skończyć ruch dłonią skierowaną do partnera.',
        'The disc stays level, as if a glass of water stood on it. If it veers off, have the thrower dip the outer edge slightly and finish pointing at the partner.',
      ],
    ],
    safety: [throwingLanes],
    equipment: [discs, fieldCones],
    diagram: [
      rectZone(22, 40, 56, 20),
      playerAt(28, 50),
      playerAt(72, 50, 'B'),
      pointArrow('pass', [31, 50], [69, 50]),
    ],
  }),

  drill('technique', 'chwyt-przed-linia', {
    title: ['Chwyt przed linią', 'Catch at the line'],
    summary: [
      'Odbierający wychodzi dyskowi naprzeciw, zamiast na niego czekać. W meczu ten nawyk nie pozwala obrońcy przeciąć podania.',
      'The receiver comes to meet the disc instead of waiting for it. In a game, this habit stops a defender cutting off the pass.',
    ],
    setup: [
      'A z dyskiem i B stają 12 m od siebie. W połowie drogi dwa pachołki, rozstawione na 4 m, wyznaczają linię chwytu.',
      'A, holding the disc, and B stand 12 m apart. Halfway between them two cones, 4 m apart, mark the catching line.',
    ],
    steps: [
      [
        'B pokazuje dłonie i rusza żwawym marszem w stronę linii. Gdy zostają mu do niej trzy kroki, A posyła lekki, płaski rzut między pachołki.',
        'B shows both hands and walks briskly towards the line. When B is three steps from it, A sends a soft, flat throw between the cones.',
      ],
      [
        'B łapie dysk w ruchu, tuż przed linią, zatrzymuje się, odrzuca go i wraca na start. Po 6 chwytach zmiana ról. Kto złapie pięć z sześciu, w następnej serii podbiega truchtem.',
        'B catches on the move just before the line, stops, throws the disc back and returns to the start. Swap after 6 catches. Anyone who holds five out of six jogs in for the next set.',
      ],
    ],
    coaching: [
      [
        'Patrz na dwa ostatnie kroki: kolejność to chwyt, potem stop. Kto staje przed chwytem, niech dostaje wolniejsze rzuty, aż nabierze odwagi.',
        'Watch the last two steps: the order is catch, then stop. Give slower throws to anyone who stops before the catch, until their confidence grows.',
      ],
    ],
    safety: [throwingLanes],
    equipment: [discs, fieldCones],
    diagram: [
      playerAt(24, 50),
      playerAt(76, 50, 'B'),
      conesAt([50, 37], [50, 63]),
      pointArrow('run', [73, 50], [52, 50]),
      pointArrow('pass', [27, 50], [50, 50]),
    ],
  }),

  drill('tactics', 'wyjscie-do-wolnej-strony', {
    title: ['Wyjście na wolną stronę', 'Cut to the open side'],
    summary: [
      'Obrońca zamyka jedną z dwóch stref. Odbierający ma to zauważyć i pobiec do drugiej, a rzucający podać mu na dobieg.',
      'A defender closes one of two zones. The receiver has to notice and run to the other, and the thrower has to lead them into it.',
    ],
    setup: [
      'Około 10 m od rzucającego wyznacz obok siebie dwie strefy 5 × 5 m, z przerwą 3 m. Drugi gracz A, odbierający, staje przed nimi, na wprost przerwy. Obrońca B czeka między strefami. Czwarta osoba liczy chwyty i wchodzi przy zmianie.',
      'About 10 m from the thrower, mark two 5 × 5 m zones side by side with a 3 m gap. The second A player, the receiver, stands in front of them, opposite the gap. Defender B waits between the zones. A fourth player counts the catches and rotates in.',
    ],
    steps: [
      [
        'Na hasło rzucającego „gramy” B wchodzi do wybranej strefy i już w niej zostaje. Odbierający sprawdza, która jest wolna, i rusza do niej biegiem, wyciągając rękę.',
        'When the thrower calls “play”, B steps into either zone and stays there. The receiver checks which one is free and runs for it with a hand held out.',
      ],
      [
        'Rzucający podaje do wolnej strefy, krok lub dwa przed partnera. Chwyt w strefie to punkt. Po 4 próbach rzucający zostaje odbierającym, odbierający obrońcą, a obrońca rzuca lub odpoczywa.',
        'The thrower passes into the free zone, a step or two ahead of the receiver. A catch in the zone scores a point. After 4 tries the thrower becomes the receiver, the receiver defends and the defender throws or rests.',
      ],
    ],
    coaching: [
      [
        'Najpierw spojrzenie, potem bieg, na końcu rzut. Jeśli dysk leci, zanim partner wybrał stronę, niech rzucający czeka na jego wyciągniętą rękę.',
        'Look first, then run, then throw. If the disc flies before the receiver has picked a side, have the thrower wait for the outstretched hand.',
      ],
    ],
    safety: [throwingLanes],
    equipment: [discs, fieldCones],
    diagram: [
      rectZone(62, 16, 18, 27),
      rectZone(62, 57, 18, 27),
      playersAt('A', [22, 54], [52, 48]),
      playerAt(71, 30, 'B'),
      pointArrow('run', [54.5, 50], [70, 66]),
      pointArrow('pass', [25, 55], [70, 73]),
    ],
  }),

  drill('game', 'trzy-podania-dysk', {
    numbers: { players: [6, 24] },
    title: ['Trzy podania i zona', 'Three passes to score'],
    summary: [
      'Małe ultimate trzech na trzech. Punkt liczy się dopiero po trzech podaniach, więc dysk krąży i każdy musi wychodzić na pozycję.',
      'Small-sided ultimate, three against three. A goal needs three passes, so the disc keeps moving and everyone has to get free.',
    ],
    setup: [
      'Dla każdych dwóch trójek wyznacz boisko 25 × 15 m z zoną, czyli polem punktowym o głębokości 4 m, na obu końcach. Drużyna A zaczyna z dyskiem przed własną zoną. Dodatkowi gracze wchodzą po każdym punkcie. Rysunek pokazuje dwa ostatnie podania akcji: do zony wbiega trzeci gracz A.',
      'For every two teams of three, mark a 25 × 15 m pitch with an end zone 4 m deep at each end. Team A starts with the disc in front of its own end zone. Extra players come on after each goal. The picture shows the last two passes of a move, with the third A player running into the end zone.',
    ],
    steps: [
      [
        'Kto ma dysk, stoi i w ciągu 10 sekund podaje. Drużyna liczy podania na głos; trzecie lub dalsze, złapane w zonie rywali, daje punkt. Po nim zaczynają ci, którzy go stracili.',
        'Whoever has the disc stands still and passes within 10 seconds. The team counts its passes aloud; the third or any later one caught in the opponents’ end zone scores. The side that conceded restarts.',
      ],
      [
        'Gdy dysk spadnie, wyleci na aut albo zostanie przechwycony, rywale grają z tego miejsca i liczą od zera. Mecz trwa 3 minuty, bez sędziego: przy sporze dysk wraca do rzucającego.',
        'When the disc is dropped, goes out or is intercepted, the other team plays from that spot and counts from zero. A game lasts 3 minutes, with no referee: if players disagree, the disc goes back to the thrower.',
      ],
    ],
    coaching: [
      [
        'Gdy wszyscy tłoczą się przy dysku, zatrzymaj grę i ustal: jedna osoba wychodzi po podanie, druga robi jej miejsce, a potem się zamieniają.',
        'When everyone crowds the disc, stop play and agree that one player cuts for the pass while the other clears space, and then they trade.',
      ],
    ],
    safety: [
      throwingLanes,
      [
        'Gra jest bezkontaktowa: obrońca stoi na długość ręki od rzucającego i nie wytrąca mu dysku. Nie skaczemy po dysk, jeśli grozi to zderzeniem.',
        'There is no contact: the defender stays an arm’s length from the thrower and never knocks the disc from their hand. Do not jump for a disc if you might collide.',
      ],
    ],
    equipment: [discs, fieldCones],
    diagram: [
      rectZone(8, 14, 13, 72),
      rectZone(79, 14, 13, 72),
      playersAt('A', [32, 64], [56, 32]),
      playerAt(54, 60, 'B'),
      pointArrow('pass', [34, 61], [54, 35]),
      pointArrow('pass', [59, 33], [85, 48]),
    ],
  }),

  drill('cooldown', 'kolo-fair-play', {
    numbers: { intensity: 1 },
    title: ['Koło fair play', 'The fair play circle'],
    summary: [
      'Spokojne okrążenie i rozmowa w kole, jak po każdym meczu ultimate. Gracze sami nazywają to, co było dziś uczciwe i życzliwe.',
      'An easy lap and a talk in a circle, as after every game of ultimate. The players themselves name what was honest and kind today.',
    ],
    setup: [
      'Grupa zbiera się w narożniku boiska. Jedna drużyna (A) rusza pierwsza, druga (B) tuż za nią.',
      'The group gathers at a corner of the pitch. One team (A) sets off first, with the other (B) just behind.',
    ],
    steps: [
      [
        'Obejdźcie boisko: dwa pierwsze boki luźnym truchtem lub żwawym marszem, dwa następne spacerem. Po drodze rozluźnijcie barki i strząśnijcie dłonie.',
        'Go round the pitch: the first two sides at an easy jog or brisk walk, the other two at a stroll. Loosen your shoulders and shake out your hands on the way.',
      ],
      [
        'Stańcie w kole, na przemian z obu drużyn. Każdy, kto chce, mówi o jednym zachowaniu fair, które zauważył u rywala, na przykład o przyznaniu się do autu. Na koniec przybijcie piątkę sąsiadom.',
        'Stand in a circle with the teams alternating. Anyone who wishes names one fair act they saw from an opponent, such as owning up to being out of bounds. Finish by high-fiving your neighbours.',
      ],
    ],
    coaching: [
      [
        'Zacznij od własnego, konkretnego przykładu i doceń w nim kogoś, kogo grupa może pominąć. Nie pozwól wracać do sporów o wynik.',
        'Start with a specific example of your own, and use it to credit someone the group might overlook. Do not let arguments about the score reopen.',
      ],
    ],
    safety: [
      [
        'Przed marszem zbierzcie wszystkie dyski do torby: na leżącym łatwo się poślizgnąć, a rzucony znienacka może trafić kogoś w twarz.',
        'Bag all the discs before the walk: one on the grass is easy to slip on, and one thrown without warning can hit someone in the face.',
      ],
    ],
    diagram: [
      playerAt(20, 82),
      playerAt(13, 82, 'B'),
      pointArrow('move', [23, 82], [70, 82], [82, 79], [85, 64], [85, 18]),
    ],
  }),

  drill('technique', 'chwyt-na-dwie-dlonie', {
    title: ['Chwyt na dwie dłonie', 'The two-handed catch'],
    summary: closeBothHands,
    steps: [
      [
        'A i B stają 4–5 m od siebie, każde przed swoim pachołkiem. B rozchyla dłonie jak paszczę krokodyla, a A rzuca lekko i płasko na wysokość jego brzucha.',
        'A and B stand 4–5 m apart, each in front of their own cone. B opens both hands like a crocodile’s jaws, and A throws softly and flat at stomach height.',
      ],
      [
        'B zatrzaskuje dysk między dłońmi i odrzuca go. Po 10 chwytach z rzędu podawajcie o krok w lewo lub w prawo: łapiący najpierw przesuwa się za dysk, a dopiero potem zamyka dłonie.',
        'B snaps the disc between the palms and throws it back. After 10 catches in a row, aim a step to the left or right: the catcher first moves behind the disc and only then closes the hands.',
      ],
    ],
    coaching: [closeBothHands],
    safety: [throwingLanes],
    equipment: [discs, fieldCones],
    diagram: [
      playerAt(36, 50),
      playerAt(64, 50, 'B'),
      pointArrow('pass', [39, 50], [61, 50]),
      conesAt([30, 50], [70, 50]),
    ],
  }),

  drill('tactics', 'wyjscie-na-wolne-pole', {
    title: ['Zwód i wyjście na wolne pole', 'Fake and cut into space'],
    summary: sellTheFake,
    steps: [
      [
        'Wyznacz obok siebie dwie strefy 5 × 5 m, około 10 m od rzucającego A. Odbierający B staje przed nimi, robi trzy lub cztery kroki ku jednej, po czym skręca i przyspiesza do drugiej.',
        'Mark two 5 × 5 m zones side by side, about 10 m from thrower A. Receiver B starts in front of them, takes three or four steps towards one, then turns and speeds up into the other.',
      ],
      [
        'A czeka na skręt i na spojrzenie partnera, a wtedy podaje w środek drugiej strefy, tak by B złapał dysk w ruchu. B sam wybiera stronę zwodu. Po 5 podaniach zamieńcie się rolami.',
        'A waits for the turn and for eye contact, then throws to the middle of the second zone so that B catches on the move. B chooses which way to fake. Swap roles after 5 passes.',
      ],
    ],
    coaching: [sellTheFake],
    safety: [throwingLanes],
    equipment: [discs, fieldCones],
    diagram: [
      rectZone(64, 16, 18, 27),
      rectZone(64, 57, 18, 27),
      playerAt(22, 56),
      playerAt(46, 48, 'B'),
      pointArrow('move', [48.5, 46], [58, 36], [61, 37], [72, 66]),
      pointArrow('pass', [25, 57], [71, 72]),
    ],
  }),
];
