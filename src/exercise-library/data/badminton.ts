/*
 * Builds a list of bilingual badminton exercises, each made by one call that joins a stage, a slug
 * and a record of texts and drawing parts. Values common to the sport are bound once into a local
 * builder, and wording or kit that recurs is held in constants that several entries share.
 * Everything is evaluated top to bottom when the module loads, so the builder and the constants
 * have to stand above the exported array that uses them. In each text pair the Polish version
 * comes first and the English second, and both must change together.
 */
import {
  coneAt,
  conesAt,
  exerciseAuthoring,
  numbersAt,
  onePerPair,
  playerAt,
  pointArrow,
  rectZone,
  type Text,
} from '../notation';

/**
 * Number ranges are written as low then high. They apply to the whole sport, so a new exercise has
 * to fit them or carry its own numbers. The warm-up shows the fit: 6 sets of 30 s work plus 30 s
 * rest come to 6 minutes, the low end of the minutes range. The cooldown restates only intensity,
 * as 1, and leaves age, minutes, players and levels to the values here.
 */
const drill = exerciseAuthoring('badminton', 'badminton', {
  numbers: { age: [8, 18], minutes: [6, 12], players: [4, 24], levels: 'bi', intensity: 2 },
});

/**
 * The annotation keeps the literal checked as a Text; without it TypeScript would infer a plain
 * string[]. Five exercises put this same value in their equipment lists, so a wording change here
 * reaches all five. The warm-up, the serving-court quiz and the cooldown do without it because
 * they are done with shadow strokes, mimed serves or a walk.
 */
const rackets: Text = ['rakietki do badmintona', 'badminton rackets'];
/**
 * Unlike the neighbouring constants this is the result of a helper, so its type is whatever the
 * helper returns rather than an annotated Text. The helper runs once at load, and the one result
 * goes into the same five equipment lists as the rackets. Treat it as read-only, since a change
 * made through one exercise would be visible wherever that same value is held.
 */
const shuttles = onePerPair(['lotki', 'shuttlecocks']);
/**
 * Used by the short serve and the short-or-deep exercise, the two that ask for target zones to be
 * marked on the floor while a net is up. The markers are named as flat because players move and
 * land shuttles around those zones. The rally game words its net and markers separately inside its
 * own entry, so an edit here does not touch it.
 */
const netAndFlatMarkers: Text = ['siatka i płaskie znaczniki', 'net and flat markers'];
/**
 * Seven of the eight exercises use this as their only safety note, the serving quiz without
 * rackets among them. The cooldown replaces it, because rackets are already put away there and the
 * risks are shuttles on the floor, the net and the post bases. Steps elsewhere rely on the second
 * sentence: in the serve exercise the partner brings the shuttle back on the signal, so removing
 * that rule would leave the step referring to nothing.
 */
const keepApart: Text = [
  'Między parami zostają co najmniej 2 m, żeby nikt nie dostał rakietką. Lotki zbieramy tylko na sygnał trenera.',
  'Keep at least 2 m between pairs so that nobody is hit by a racket. Collect shuttles only on the coach’s signal.',
];

/**
 * Serves the net approach exercise twice, bare as its summary and wrapped in an array as its only
 * coaching point. The wrapping matters because summary takes one language pair while coaching
 * takes a list of pairs. Any rewording must therefore read well both as a short description and as
 * a cue spoken to a player.
 */
const lungeToTheNet: Text = [
  'Do siatki idź wypadem: noga po stronie rakietki z przodu, kolano nad stopą.',
  'Reach the net with a lunge: racket leg in front, knee over the foot.',
];
/**
 * The rule goes by the server's own score, not by the total or the opponent's. For the call 4–3
 * used in the exercise, the first number belongs to the server; 4 is even, so the serve is from
 * the right court. At 3–4 it would be from the left. Like the lunge text it fills both the summary
 * and the coaching list of one exercise, so it has to stay a complete statement of the rule.
 */
const scoreGivesTheCourt: Text = [
  'Przy swoim parzystym wyniku serwuj z prawego pola, przy nieparzystym z lewego.',
  'Serve from the right court when your score is even and from the left when it is odd.',
];

/**
 * Position is not stage order: a technique and a tactics entry follow the cooldown, so go by the
 * first argument to find a stage. Those two also give no setup and describe the starting places in
 * their first step. Drawing numbers fit x, y, width, height. In the warm-up the zone 19, 30, 22,
 * 40 has its centre at 30, 50, where the player stands, and its opposite corners at 19, 30 and 41,
 * 70, where the cones are. Moving a zone means moving its cones, players and arrows too. Units are
 * not metres, as that square is 3 × 3 m.
 */
export default [
  drill('warmup', 'kroki-do-naroznikow', {
    title: ['Kroki do narożników', 'Footwork to the corners'],
    summary: [
      'Dojście do rogu i powrót na środek rozgrzewają nogi przed pierwszą wymianą.',
      'Moving to a corner and back to the middle warms up the legs before the first rally.',
    ],
    setup: [
      'Każdy staje pośrodku pola 3 × 3 m z pachołkami w dwóch przeciwległych rogach.',
      'Each player stands in the middle of a 3 × 3 m square with cones in two opposite corners.',
    ],
    steps: [
      [
        'Na hasło „przód” lub „tył” dojdź krokiem dostawnym do pachołka, zamarkuj uderzenie i wróć.',
        'On the call “front” or “back”, chassé to that cone, play a shadow stroke and come back.',
      ],
      [
        'Zrób 6 serii po 30 s z przerwami po 30 s. Po trzeciej przestaw pachołki na drugą przekątną.',
        'Do 6 sets of 30 s with 30 s of rest. After the third, move the cones to the other diagonal.',
      ],
    ],
    coaching: [
      [
        'Do tylnego rogu idzie się bokiem; kto cofa się na piętach, niech obróci biodra.',
        'Go to the back corner side-on; anyone backing up on their heels should turn their hips.',
      ],
    ],
    safety: [keepApart],
    equipment: [['pachołki do oznaczenia pól', 'cones to mark the squares']],
    diagram: [
      rectZone(19, 30, 22, 40),
      playerAt(30, 50),
      conesAt([41, 70], [19, 30]),
      pointArrow('run', [32, 54], [39, 66]),
      pointArrow('run', [28, 46], [21, 34]),
    ],
  }),

  drill('technique', 'podbijanie-lotki', {
    title: ['Podbijanie lotki na zmianę', 'Taking turns at shuttle taps'],
    summary: [
      'Lekkie podbicia uczą luźnego chwytu i trafiania środkiem naciągu.',
      'Light taps teach a relaxed grip and hitting with the middle of the strings.',
    ],
    setup: [
      'Para dzieli pole po jednej stronie siatki i stoi 3 m od siebie. Lotkę ma A.',
      'A pair shares an area on one side of the net, standing 3 m apart. A has the shuttle.',
    ],
    steps: [
      [
        'A (1) chwyta rakietkę jak dłoń na powitanie i 10 razy podbija lotkę nad głowę. B liczy.',
        'A (1) holds the racket as if shaking hands and taps the shuttle above head height 10 times. B counts.',
      ],
      [
        'Potem podbija B (2). Zróbcie po 2 kolejki forhendem, bekhendem i na przemian obiema stronami.',
        'Then it is B’s turn (2). Have 2 turns each on the forehand, on the backhand and alternating the two.',
      ],
    ],
    coaching: [
      [
        'Pracują palce i przedramię; gdy lotka ucieka, sprawdź, czy naciąg leży poziomo.',
        'Fingers and forearm do the work; if the shuttle drifts away, check that the strings are level.',
      ],
    ],
    safety: [keepApart],
    equipment: [rackets, shuttles],
    diagram: [rectZone(17, 24, 26, 52), playerAt(30, 34), playerAt(30, 66, 'B'), numbersAt([24, 34], [24, 66])],
  }),

  drill('technique', 'serwis-do-celu', {
    title: ['Krótki serwis do celu', 'Short serve to a target'],
    summary: [
      'Serwis bekhendem, który mija siatkę nisko i spada tuż za linią serwisową.',
      'A backhand serve that skims the net and drops just beyond the short service line.',
    ],
    setup: [
      'A staje w polu serwisowym. Po przekątnej, za linią, oznacz cel 1,5 × 1,5 m i jego środek.',
      'A stands in a service court. Diagonally opposite, just past the line, mark a 1.5 × 1.5 m target and its centre.',
    ],
    steps: [
      [
        'Trzymaj lotkę za pióra przed rakietką, poniżej pasa, i pchnij ją bekhendem w środek celu.',
        'Hold the shuttle by its feathers in front of the racket, below the waist, and push it backhand at the centre of the target.',
      ],
      [
        'Partner stoi z boku, liczy trafienia i na sygnał odnosi lotkę. Zmiana po 8 serwisach.',
        'Your partner stands aside, counts the hits and brings the shuttle back on the signal. Swap after 8 serves.',
      ],
    ],
    coaching: [
      [
        'Zamach jest krótki, a lotki się nie podrzuca: puszcza się ją tuż przed odbiciem.',
        'The swing is short and the shuttle is not tossed: let go of it just before contact.',
      ],
    ],
    safety: [keepApart],
    equipment: [rackets, shuttles, netAndFlatMarkers],
    diagram: [playerAt(34, 60), rectZone(62, 32, 10, 17), pointArrow('pass', [37, 58], [64, 42]), coneAt(67, 40)],
  }),

  drill('tactics', 'krotko-czy-daleko', {
    title: ['Krótko czy daleko?', 'Short or deep?'],
    summary: [
      'Gracz sprawdza, gdzie stoi partner, i posyła lotkę tam, gdzie go nie ma.',
      'The player checks where their partner is and sends the shuttle where they are not.',
    ],
    setup: [
      'Na połowie B oznacz strefę przy siatce i strefę w głębi. A czeka po drugiej stronie.',
      'On B’s half, mark one zone by the net and one deep in the court. A waits on the other side.',
    ],
    steps: [
      [
        'B zagrywa wysoką, łatwą lotkę i robi dwa kroki w przód albo w tył. A odbija do wolnej strefy.',
        'B feeds a high, easy shuttle and takes two steps forwards or back. A hits to the zone left open.',
      ],
      [
        'Dobry wybór daje punkt, trafienie w strefę drugi. Po 8 lotkach zamieńcie się rolami.',
        'The right choice scores a point and landing in the zone another. Swap roles after 8 shuttles.',
      ],
    ],
    coaching: [
      [
        'Oba uderzenia zaczynają się tak samo: bokiem do siatki, z łokciem w górze.',
        'Both strokes begin the same way: side-on to the net with the elbow up.',
      ],
    ],
    safety: [keepApart],
    equipment: [rackets, shuttles, netAndFlatMarkers],
    diagram: [
      playerAt(28, 50),
      playerAt(67, 50, 'B'),
      rectZone(52, 24, 10, 52),
      rectZone(73, 24, 9, 52),
      pointArrow('pass', [31, 52], [57, 64]),
      pointArrow('pass', [31, 48], [78, 31]),
    ],
  }),

  drill('game', 'wspolna-wymiana', {
    title: ['Najdłuższa wspólna wymiana', 'The longest rally together'],
    summary: [
      'Para gra razem, a nie przeciw sobie: liczy się każde przebicie nad siatką.',
      'Partners play with each other, not against: every shot over the net counts.',
    ],
    setup: [
      'Wyznacz krótkie boisko, po 3 m z każdej strony siatki. A i B stają naprzeciw siebie.',
      'Mark a short court reaching 3 m either side of the net. A and B stand opposite each other.',
    ],
    steps: [
      [
        'Zacznijcie serwisem od dołu i przebijajcie lotkę łagodnym łukiem, licząc odbicia na głos.',
        'Start with an underarm serve and keep the shuttle going in a gentle arc, counting the shots aloud.',
      ],
      [
        'Gdy spadnie, liczcie od nowa. Po 2 minutach zapamiętajcie rekord i zmieńcie pary; są 3 rundy.',
        'If it drops, count from the start. After 2 minutes remember your record and change partners; play 3 rounds.',
      ],
    ],
    coaching: [
      [
        'Wyższa lotka daje partnerowi czas, a rakietka po odbiciu wraca przed klatkę.',
        'A higher shuttle gives your partner time; bring the racket back in front of your chest after each shot.',
      ],
    ],
    safety: [keepApart],
    equipment: [rackets, shuttles, ['siatka i znaczniki', 'net and markers']],
    diagram: [
      rectZone(31, 28, 38, 44),
      playerAt(35, 50),
      playerAt(65, 50, 'B'),
      pointArrow('pass', [38, 45], [62, 45]),
      pointArrow('pass', [62, 55], [38, 55]),
    ],
  }),

  drill('cooldown', 'spacer-i-rozmowa', {
    numbers: { intensity: 1 },
    title: ['Spacer i rozmowa o grze', 'A walk and a talk about the game'],
    summary: [
      'Wolny marsz rozluźnia ramię i daje czas, by nazwać to, co dziś się udało.',
      'A slow walk loosens the arm and leaves time to name what went well today.',
    ],
    setup: [
      'Rakietki i lotki są odłożone. Pary stają przy linii bocznej, po jednej stronie siatki.',
      'Rackets and shuttles are put away. Pairs line up by the sideline on one side of the net.',
    ],
    steps: [
      [
        'Przez 3 minuty spacerujcie wokół swojej połowy, krążąc barkami i strząsając dłonie.',
        'Stroll around your half for 3 minutes, rolling your shoulders and shaking out your hands.',
      ],
      [
        'Idąc dalej, powiedzcie sobie, które uderzenie wyszło najlepiej, a które chcecie poćwiczyć.',
        'As you walk on, tell each other which stroke went best and which you would like to practise.',
      ],
    ],
    coaching: [
      [
        'Gdy słyszysz tylko „było dobrze”, dopytaj: „Co wtedy zrobiła twoja ręka?”.',
        'If all you hear is “it was good”, ask, “What did your hand do that time?”',
      ],
    ],
    safety: [
      [
        'Przed spacerem zbierzcie lotki z podłogi. Nie przechodźcie pod siatką i omijajcie podstawy słupków.',
        'Clear the shuttles off the floor before the walk. Do not duck under the net, and keep clear of the post bases.',
      ],
    ],
    diagram: [playerAt(18, 22), playerAt(18, 32, 'B'), pointArrow('move', [22, 26], [41, 30], [43, 76])],
  }),

  drill('technique', 'dojscie-do-siatki', {
    title: ['Dojście do siatki', 'Moving in to the net'],
    summary: lungeToTheNet,
    steps: [
      [
        'A staje przy pachołku na środku swojej połowy. B dorzuca lotkę ręką tuż za siatkę.',
        'A stands by a cone in the middle of their half. B throws the shuttle by hand just over the net.',
      ],
      [
        'A dochodzi wypadem, miękko ją przebija i wraca do pachołka. Zmiana ról po 6 lotkach.',
        'A lunges in, plays it softly back over and returns to the cone. Swap roles after 6 shuttles.',
      ],
    ],
    coaching: [lungeToTheNet],
    safety: [keepApart],
    equipment: [rackets, shuttles],
    diagram: [
      playerAt(28, 50),
      playerAt(62, 66, 'B'),
      coneAt(23, 50),
      pointArrow('move', [31, 52], [37, 61], [45, 66]),
    ],
  }),

  drill('tactics', 'wybor-pola-serwisowego', {
    title: ['Z którego pola serwuję?', 'Which court do I serve from?'],
    summary: scoreGivesTheCourt,
    steps: [
      [
        'Partner podaje wynik, np. „4:3”; pierwsza liczba jest twoja. Bez rakietki stań we właściwym polu.',
        'Your partner calls a score such as “4–3”; the first number is yours. Without a racket, go to the correct court.',
      ],
      [
        'Wskaż pole po przekątnej i zamarkuj serwis w jego stronę. Po 6 wynikach zamieńcie się.',
        'Point to the court diagonally opposite and mime a serve towards it. Swap after 6 scores.',
      ],
    ],
    coaching: [scoreGivesTheCourt],
    safety: [keepApart],
    diagram: [
      rectZone(18, 50, 20, 28),
      rectZone(62, 22, 20, 28),
      playerAt(31, 62),
      pointArrow('pass', [34, 60], [71, 37]),
    ],
  }),
];
