/*
 * Builds the swimming exercise collection: an array of 24 drills, each worded in Polish and
 * English and illustrated with a small picture. Wording and equipment that drills share sit in
 * constants at the top, and short helpers turn lane positions into arrows, swimmers and zones.
 * Each drill hands its stage, slug and body to the function made by `exerciseAuthoring`, with
 * those shared pieces placed in its safety, equipment, diagram and frames lists. All of it is
 * evaluated once, from top to bottom, when the module loads, so a constant has to stand above the
 * code that reads it while loading.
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
  onePerPerson,
  optional,
  playerAt,
  playersAt,
  pointArrow,
  rectZone,
  rowPoints,
  type Text,
  textAt,
} from '../notation';

/**
 * The two arguments are given once here and serve all 24 calls below, so a drill supplies only its
 * stage, such as 'warmup' or 'cooldown', its slug and its body. Three bodies also name a
 * `surface`: the poolside warm-up and the band circuit give 'stations', and the stretching gives
 * 'studio'. Those are the drills whose main diagram shows dry ground; the other 21 give no
 * surface. When adding a drill done out of the water, name its surface in the body rather than
 * changing the arguments here, because a change here reaches the whole collection.
 */
const drill = exerciseAuthoring('plywanie', 'pool');

/**
 * A bilingual pair with the Polish first and the English second, the order used by all the prose
 * below. Eight drills place it in their `safety` list, and none of the eight mentions supervision
 * in its own safety lines, so dropping it from one would leave that drill without the rule. The
 * other sixteen word supervision for their own situation, for instance cover at both walls in the
 * relay or at both ends of the pool in the ladder. A new drill therefore needs either this
 * constant or a sentence of its own. Editing the pair changes all eight drills at once.
 */
const lifeguardRule: Text = [
  'Ćwiczymy tylko pod stałym nadzorem ratownika lub trenera z uprawnieniami, który widzi całą grupę. Policz uczestników przed wejściem do wody i po wyjściu.',
  'Work only under the constant supervision of a lifeguard or qualified coach who can see the whole group. Count heads before getting in and after getting out.',
];
/**
 * Covers the time before the swimmers are in the water, so it goes with drills that involve
 * walking about on the side or a shared entry. Five drills use it. Four of them follow it directly
 * with `lifeguardRule`; the fifth, the poolside warm-up, follows it with its own sentence on
 * supervision and depth. Its second half ties in with that warm-up's fourth step, where each row
 * sits on the edge and slides in on the signal, so the mention of a signal should stay in both
 * languages if the wording is changed.
 */
const wetDeckRule: Text = [
  'Po mokrym brzegu chodzimy, nigdy nie biegamy. Do wody wchodzimy dopiero na sygnał trenera.',
  'Always walk on the wet poolside, never run. Get into the water only on the coach’s signal.',
];
/**
 * Used by the kickboard drill and the four easy lengths, whose setups give no starting interval,
 * so this is the one place where those two state the gap. Drills with a timed interval write it
 * into their setup or steps instead, and none of those goes below the 5 seconds named here. As a
 * worked case, 18 swimmers in the three lanes of the kickboard drill make six to a lane, and the
 * sixth sets off 5 × 5 = 25 seconds after the first. Breaststroke gives its spacing in metres,
 * because the reach of the kick matters there.
 */
const laneGapRule: Text = [
  'Ruszaj co najmniej 5 sekund po osobie przed tobą i utrzymuj ten odstęp aż do ściany.',
  'Set off at least 5 seconds after the swimmer ahead and keep that gap all the way to the wall.',
];

/**
 * The label itself says that there are two colours, so both users list it bare, without `counted`
 * or `onePerPerson`. Water tag needs the colours to tell the taggers, drawn as B, from the
 * runners, drawn as A; mini water polo needs them to tell the teams apart. Both setups ask for
 * different caps in their prose, so a change to the label has to agree with those two texts.
 */
const caps: Text = ['czepki w dwóch kolorach', 'caps in two colours'];
/**
 * Holds only the name of the item. How many are needed, and whether the drill can do without them,
 * is decided where it is listed: the catch-up drill wraps it in `optional`, breaststroke in
 * `onePerPerson`, while the kick sprints and the prop relay list it bare. Keep quantities out of
 * the pair, since a number written here would clash with those wrappers. Catch-up can treat boards
 * as optional because only its easier version passes one from hand to hand.
 */
const kickboards: Text = ['deski', 'kickboards'];
/**
 * Listed bare by the prop relay, where the second round is swum with a noodle, and through
 * `optional` by the star float, where noodles are just kept to hand and support the body in the
 * easier version. The pictures do not use this name: a noodle is drawn there as an item of kind
 * 'rope', as in the relay's second round at [74, 26] and [74, 76]. Changing the label therefore
 * leaves the drawings as they are, and the reverse holds too.
 */
const noodles: Text = ['makarony', 'noodles'];
/**
 * Four drills list it: catch-up, the negative split, the even 8 × 50 m and the ladder. The 8 × 50
 * m leans on it most, because its swimmers start themselves. With a cycle of 1:30 the hand makes
 * one and a half turns between starts, so a leader who goes at the top goes next at the bottom and
 * then at the top again. The mixed-stroke warm-up has a pair of its own, as it accepts a stopwatch
 * instead, so do not swap this one in there.
 */
const paceClock: Text = ['zegar treningowy', 'pace clock'];
/**
 * Names the same kind of item as `noodles` in longer words, so replacing one constant with the
 * other changes the text of the drills that use it. The fountain game wraps it in `optional`,
 * since a noodle serves only as something to lean on in its easier version. The noodle hammock
 * wraps it in `onePerPerson`, because each child lies on one at the same time; with fewer noodles
 * than children the drill as written could not run.
 */
const poolNoodles: Text = ['makarony do pływania', 'pool noodles'];
/**
 * Both users, the kickboard drill and the kick sprints, wrap it in `optional`, because fins appear
 * just in their easier versions. The main steps have to work without them. The sprints also carry
 * a safety line about taking fins off before leaving the water, so a drill that starts to use this
 * constant may need a similar line.
 */
const shortFins: Text = ['krótkie płetwy', 'short fins'];
/**
 * A fuller wording than `kickboards`, used by two drills. The front-crawl kick wraps it in
 * `onePerPerson`, in line with its setup, which calls for a board for each swimmer because whole
 * lanes kick at once. The push-off drill lists it bare, and a board comes into play there in the
 * easier version, where it keeps the swimmer at the surface. The two board labels are separate
 * values, so a correction to one does not reach the other.
 */
const swimmingKickboards: Text = ['deski do pływania', 'swimming kickboards'];

/** The centre lines of the four inner lanes. */
const lane2 = 25;
/**
 * Serves in two roles. Six drills that picture a single lane swim along it, while several drills
 * that swim lanes 2, 4 or 5 use it as a free row for a label such as '6 × 25 m'. The relay
 * changeovers write its two sides as plain numbers, 46 for the way out (42 + 4) and 38 for the way
 * back (42 − 4), and the turning arrow in the lane-sharing frame starts at 46 as well. If this
 * value moves, those coordinates have to be moved by hand.
 */
const lane3 = 42;
/**
 * Swum in six drills, and otherwise a row for numbers and captions under a picture of lane 3, as
 * with the '0:46' and '0:44' split times. Two drills add 3 to it, which puts their caption at 61,
 * well below the outward arrow at 46. It also limits how far arrows may sit from a centre line.
 * With the offset of 4, the lower arrow of lane 3 is at 46 and the upper arrow of this lane at 54;
 * an offset of 8 would put both at 50, one on top of the other.
 */
const lane4 = 58;
/**
 * The four values mirror each other around the middle of the picture: 25 + 75 and 42 + 58 both
 * make 100. Keep that in mind when shifting one of them, or the lanes will no longer sit evenly.
 * The prop relay has team B in this lane and writes its swimmers as plain numbers, 79 and 71,
 * which are this value plus and minus 4, with the balls at 75. Other drills use the row for a
 * caption, such as the '11 + 24 s = 35' sum.
 */
const lane5 = 75;

/** Swimmers keep to their right: out below the centre line, back above it. */
function makeLaneOut(y: number, left = 6, right = 94) {
  // With y growing downwards, a swimmer heading to the right of the picture has their right hand
  // towards the bottom, which is why the way out adds 4. For y = 42 the arrow runs from [6, 46] to
  // [94, 46]. The default ends leave a gap of 3 to swimmers drawn at the walls, at x = 3 and x =
  // 97, so the arrow does not start under a marker. The prop relay narrows the range to 12 and 88,
  // because baskets stand at 3 and 97 and the teams queue in front of them.
  return pointArrow('swim', [left, y + 4], [right, y + 4]);
}

/**
 * The return half of a lap, with the same parameters in the same order as `makeLaneOut`: `left`
 * stays the smaller x even though this arrow starts at the other end. A caller can therefore pass
 * one pair of bounds to both functions, as the prop relay does with 12 and 88. Swapping the two
 * arguments here to suit the direction would turn the arrow round and make it point away from the
 * start wall.
 */
function makeLaneBack(y: number, left = 6, right = 94) {
  // The points are listed in swimming order, so the right end comes first and the arrow leads back
  // to the start wall. Subtracting 4 keeps the swimmer on their own right, which is towards the
  // top when heading left. In the second round of the prop relay, y = 25 with bounds 12 and 88
  // gives [88, 21] to [12, 21], which begins just in front of team A's first swimmer at [92, 21].
  // The two directions of a lane end up 4 + 4 = 8 apart, so they never share a line.
  return pointArrow('swim', [right, y - 4], [left, y - 4]);
}

/**
 * For drills whose repeats finish where they began, such as 4 × 50 m or 4 × 100 m; single lengths
 * call `makeLaneOut` on its own. It takes any number of centre lines but no bounds, so the arrows
 * run from 6 to 94. A picture that needs shorter arrows has to call the two lane functions
 * directly, as the prop relay does. The result is an array, and callers put it into a diagram or
 * frame without spreading it, next to single elements; `shallowStrip` is used in the same nested
 * way.
 */
function outAndBack(...lanes: number[]) {
  // Each lane yields its outward arrow followed by its return arrow, and `flatMap` joins the pairs
  // into one flat list. For lanes 25 and 58 the result is four arrows, at heights 29, 21, 62 and
  // 54. With no lanes the list is empty. The callback passes on just `y` for a reason: `flatMap`
  // also supplies the index and the array, and handing `makeLaneOut` over directly would let the
  // index land in its `left` parameter, so the first arrow would start at 0 and the second at 1.
  return lanes.flatMap((y) => [makeLaneOut(y), makeLaneBack(y)]);
}

/**
 * The parameter is a list of heights rather than lanes, because a caller may want a swimmer beside
 * a centre line. The mixed-stroke warm-up does this with `lane2 + 4` and `lane2 - 4`, which gives
 * two people in one lane at 29 and 21; the first stands level with the start of the outward arrow
 * at [6, 29]. The other callers pass centre lines and get one swimmer per lane. The order of the
 * arguments matters, since the markers are numbered.
 */
function swimmersAtWall(...heights: number[]) {
  // `rowPoints` combines the single x of 3 with each height, so heights 25 and 58 become the
  // points [3, 25] and [3, 58], and the spread hands them over as separate arguments. The x of 3
  // fits the lane arrows, which begin at 6 by default; moving the swimmers further in would put
  // them on the arrows. The team is fixed as 'A', so a picture that needs two teams at the wall
  // places its swimmers itself, as the race against your own time does with an A and a B.
  return numberedPlayersAt('A', ...rowPoints([3], heights));
}

/**
 * Draws the shallow end for four drills: the fountain, the treasure hunt, the noodle hammock and
 * the star float. The depth comes as two strings rather than a number because the languages write
 * it differently, '0,6 m' in Polish and '0.6 m' in English, and the word before it changes too.
 * Both strings have to give the same depth, as nothing here compares them. Water tag and mini
 * water polo are also played in shallow water but draw their own zones, since they need a bounded
 * playing area.
 */
function shallowStrip(depthPl: string, depthEn: string) {
  // The zone is given as x, y, width and height, so it fills the left 38 units over the full
  // height of the picture. The label sits at x = 19, half of that width, and has to be moved along
  // if the width changes. Its height of 7 keeps it above the players: the highest markers in the
  // four drills that use the strip are at about 25. Those drills also place everything at x = 35
  // or less, so a narrower strip would leave some children or the coach outside the shallow water.
  return [rectZone(0, 0, 38, 100), textAt(19, 7, depthPl, depthEn)];
}

/**
 * For drills in which the coach stands at the side: halfway along the pool and at height 8, clear
 * of the upper arrow of lane 2 at 21. Where the coach is in the water, on dry ground or on the
 * opposite side, the drill places its own marker, for example at [50, 92] in the kick sprints. One
 * value is shared by several pictures, so treat it as read-only. Frames that place swimmers of
 * their own list it again, as in the push-off drill and the lane-sharing drill.
 */
const coachOnDeck = playerAt(50, 8, 'coach', 'T');

/**
 * Drills stand in the order of a session, four to each stage: warmup, technique, tactics,
 * conditioning, game, cooldown. In `numbers` each pair runs from low to high, and intensity stays
 * between 1 and 4. Figures recur in prose, fields and pictures, so change them together. Eight
 * starts on a 1:30 cycle take 8 × 90 = 720 seconds, the 12 minutes that open that drill's range;
 * the ladder's 25 + 50 + 75 + 100 + 75 + 50 + 25 makes the 400 m in its summary. Bracketed digits
 * such as (1) in setups and steps refer to number marks in the pictures.
 */
export default [
  drill('warmup', 'fontanna-i-babelki', {
    numbers: { age: [4, 8], minutes: [8, 12], players: [4, 12], levels: 'b', intensity: 1 },
    tags: 'oswajanie-z-woda wydech zabawa dzieci plytka-woda',
    title: ['Fontanna i bąbelki', 'Fountain and bubbles'],
    summary: [
      'Od chlapania przez dmuchanie do zanurzenia twarzy: pierwsze zabawy, w których dziecko samo decyduje, kiedy zrobi następny krok.',
      'From splashing to blowing to putting the face in: first water games in which each child decides when to take the next step.',
    ],
    setup: [
      'Płytka część basenu, woda najwyżej do pasa najmniejszego dziecka. Dzieci stoją przy ścianie, trener w wodzie przodem do nich. Między nimi pływają zabawki.',
      'Use the shallow end, no deeper than the smallest child’s waist. The children stand by the wall and the coach faces them in the water, with toys floating in between.',
    ],
    steps: [
      [
        'Deszczyk: dzieci stukają palcami o wodę, a potem „myją” ramiona, uszy i policzki. Kto chce, wylewa sobie garść wody na głowę.',
        'Drizzle: the children patter on the water with their fingers, then “wash” their shoulders, ears and cheeks. Anyone who wants to pours a handful over their own head.',
      ],
      [
        'Wiatr: każde dziecko wybiera zabawkę i z brodą na wodzie dmucha tak, by dopłynęła do trenera. Powtórzcie 3 razy.',
        'Wind: each child picks a toy and, chin on the water, blows it across to the coach. Do this 3 times.',
      ],
      [
        'Fontanna: stańcie w kole wokół trenera, idźcie powoli w jedną stronę i na „trzy” wyrzucajcie wodę dłońmi prosto w górę.',
        'Fountain: make a ring around the coach, walk slowly in one direction and on “three” scoop the water straight up with both hands.',
      ],
      [
        'Bąbelki: zatrzymajcie się, nabierzcie powietrza nad wodą, zanurzcie usta i dmuchajcie jak na gorącą zupę. Zróbcie to 5 razy.',
        'Bubbles: stop, breathe in above the water, dip your mouth and blow as if cooling hot soup. Do it 5 times.',
      ],
      [
        'Rybka: chętni zanurzają całą twarz i puszczają bąbelki, a trener liczy do trzech. Pozostali dalej dmuchają samymi ustami.',
        'Little fish: those who feel ready put their whole face in and blow bubbles while the coach counts to three. The others carry on with just the mouth.',
      ],
    ],
    coaching: [
      [
        'Każdą zabawę pokaż najpierw na sobie, z barkami w wodzie i twarzą na wysokości dziecięcych oczu.',
        'Show every game yourself first, with your shoulders under and your face at the children’s eye level.',
      ],
      [
        'Nie widzisz bąbelków? Dziecko wstrzymuje oddech. Poproś, żeby zamruczało w wodzie jak motorówka.',
        'No bubbles means the child is holding their breath. Ask them to hum in the water like a motorboat.',
      ],
      [
        'Uniesione barki i zaciśnięte pięści zdradzają lęk. Wróć wtedy do zabawy, która już się udała.',
        'Hunched shoulders and clenched fists are signs of fear. Go back to a game that has already gone well.',
      ],
    ],
    easier: [
      [
        'Dziecko siedzi na schodkach albo opiera się o makaron i dmucha w wodę nabraną w dłonie.',
        'The child sits on the steps or leans on a noodle and blows into water cupped in their hands.',
      ],
    ],
    harder: [
      ['Bąbelki tylko nosem, z zamkniętymi ustami.', 'Blow bubbles through the nose only, mouth closed.'],
      [
        'Pięć zanurzeń twarzy z rzędu, z jednym wdechem pomiędzy nimi.',
        'Five face dips in a row with just one breath between them.',
      ],
    ],
    mistakes: [
      ['Wdech, gdy usta są jeszcze w wodzie.', 'Breathing in while the mouth is still in the water.'],
      [
        'Tarcie oczu po każdym chlapnięciu, choć wystarczy pomrugać.',
        'Rubbing the eyes after every splash when blinking would do.',
      ],
    ],
    safety: [
      wetDeckRule,
      lifeguardRule,
      [
        'Nigdy nie zanurzaj dziecka na siłę. Te, które stoją niepewnie, miej na wyciągnięcie ręki; przy większej grupie potrzebny jest drugi dorosły w wodzie.',
        'Never force a child under. Keep those who are unsteady within arm’s reach; a larger group needs a second adult in the water.',
      ],
    ],
    equipment: [
      ['pływające zabawki (kaczki, małe piłki)', 'floating toys (ducks, small balls)'],
      optional(poolNoodles),
    ],
    diagram: [
      shallowStrip('głębokość 0,6 m', 'depth 0.6 m'),
      playerAt(20, 54, 'coach', 'T'),
      playersAt('neutral', ...rowPoints([4], [26, 40, 54, 68, 82])),
      itemsAt('ball', [13, 49], [14, 60]),
    ],
    frames: [
      {
        caption: ['Fontanna: koło idzie wokół trenera', 'Fountain: the ring walks around the coach'],
        elements: [
          playerAt(20, 54, 'coach', 'T'),
          playersAt('neutral', [32, 54], [26, 74], [14, 74], [8, 54], [14, 34], [26, 34]),
          pointArrow('move', [13, 25], [21, 21], [30, 27], [35, 43]),
        ],
      },
    ],
  }),

  drill('warmup', 'rozgrzewka-na-brzegu', {
    numbers: { age: [8, 99], minutes: [6, 10], players: [4, 24], levels: 'bia', intensity: 2 },
    tags: 'rozgrzewka mobilnosc barki wejscie-do-wody suchy-trening',
    title: ['Rozgrzewka na brzegu', 'Poolside warm-up'],
    summary: [
      'Kilka minut dla barków, tułowia i stóp, a potem spokojne wejście do wody. Pierwsza długość nie zaskakuje już zimnych mięśni.',
      'A few minutes for the shoulders, trunk and feet, then a calm entry, so that the first length does not catch the muscles cold.',
    ],
    setup: [
      'Grupa staje w klapkach w dwóch rzędach, przodem do trenera, co najmniej 2 m od krawędzi basenu. Odstępy na rozpiętość ramion.',
      'The group stands in pool sandals in two rows facing the coach, at least 2 m from the edge, with a full arm span between neighbours.',
    ],
    steps: [
      [
        'W rzędach (1) maszerujcie minutę w miejscu, coraz wyżej unosząc kolana i coraz mocniej pracując rękami.',
        'In your rows (1), march on the spot for a minute, lifting the knees higher and swinging the arms harder as you go.',
      ],
      [
        'Zróbcie po 10 krążeń barków, prawej ręki, lewej ręki i obu naraz – najpierw w przód, potem w tył.',
        'Do 10 circles each with the shoulders, the right arm, the left arm and both arms together – first forwards, then backwards.',
      ],
      [
        'Wykonajcie 10 skrętów tułowia i 8 półprzysiadów z rękami złączonymi nad głową. Potem, trzymając się sąsiada, pokręćcie każdą stopą 10 razy.',
        'Do 10 trunk twists and 8 half squats with the hands joined overhead. Then hold on to a neighbour and circle each foot 10 times.',
      ],
      [
        'Rząd po rzędzie podejdźcie do płytkiego końca (2), odstawcie klapki i usiądźcie na krawędzi. Ochlapcie kark i na sygnał zsuńcie się do wody, obracając się przodem do ściany.',
        'One row at a time, walk to the shallow end (2), leave your sandals and sit on the edge. Splash your neck and, on the signal, turn to face the wall and slide in.',
      ],
      [
        'Zróbcie 5 wydechów do wody i przepłyńcie kolejno jedną spokojną długość (3) ulubionym stylem.',
        'Breathe out into the water 5 times, then take turns to swim one easy length (3) of your favourite stroke.',
      ],
    ],
    coaching: [
      [
        'Krążenia zaczynają się od małych i rosną stopniowo. Ręka ma być prowadzona, a nie rzucana.',
        'Circles start small and grow gradually. The arm should be guided, not flung.',
      ],
      [
        'Przy rękach nad głową spójrz z boku: jeśli żebra wychodzą do przodu, każ napiąć brzuch.',
        'With the arms overhead, look from the side: if the ribs flare, ask for a firmer stomach.',
      ],
      [
        'Objaśnij pierwsze zadanie w wodzie jeszcze przed rozgrzewką, żeby grupa nie stygła na brzegu.',
        'Explain the first task in the water before the warm-up, so that nobody cools down on the side.',
      ],
    ],
    easier: [
      [
        'Po 5 powtórzeń, a na koniec wejście po drabince i marsz w płytkiej wodzie zamiast pływania.',
        'Do 5 of each, then get in by the ladder and walk in the shallows instead of swimming.',
      ],
    ],
    harder: [
      [
        'Jedna ręka krąży w przód, a druga w tym samym czasie w tył.',
        'Circle one arm forwards while the other circles backwards.',
      ],
    ],
    mistakes: [
      ['Gwałtowne wymachy od pierwszego powtórzenia.', 'Violent arm swings from the very first repetition.'],
      ['Wskakiwanie do wody zamiast zsunięcia się z krawędzi.', 'Jumping in instead of sliding off the edge.'],
    ],
    safety: [
      wetDeckRule,
      [
        'Na płytkach nie robimy podskoków. Grupa wchodzi do wody pod nadzorem trenera lub ratownika, a kto nie przepływa długości, zostaje tam, gdzie ma grunt.',
        'No jumping on the tiles. The group gets in under a coach’s or lifeguard’s supervision, and anyone who cannot swim a length stays within their depth.',
      ],
    ],
    equipment: [['klapki basenowe', 'pool sandals']],
    surface: 'stations',
    diagram: [
      playerAt(50, 20, 'coach', 'T'),
      playersAt('A', ...rowPoints([29, 43, 57, 71], [38, 54])),
      numberAt(20, 46, 1),
    ],
    frames: [
      {
        caption: ['Wejście do wody i jedna spokojna długość', 'Into the water for one easy length'],
        elements: [
          rectZone(6, 74, 88, 20),
          textAt(50, 79, 'basen', 'pool'),
          pointArrow('move', [26, 57], [16, 66], [13, 80]),
          pointArrow('swim', [14, 87], [90, 87]),
          numberAt(9, 68, 2),
          numberAt(87, 79, 3),
        ],
      },
    ],
  }),

  drill('warmup', 'berek-wodny', {
    numbers: { age: [7, 14], minutes: [6, 10], players: [6, 20], levels: 'bi', intensity: 3 },
    tags: 'berek rozgrzewka zwinnosc plytka-woda zabawa',
    title: ['Berek wodny', 'Water tag'],
    summary: [
      'Pościg w płytkiej wodzie, w którym złapanego ratuje się, przepływając pod jego ręką. Opór wody rozgrzewa szybciej niż bieg po sali.',
      'A chase in shallow water where you free a caught player by swimming under their arm. The drag warms everyone up faster than running in a hall.',
    ],
    setup: [
      'Odgrodź liną pole około 10 × 10 m z wodą najwyżej do piersi i zaznacz jej końce bojkami. Dwoje berków (B) zakłada czepki w innym kolorze niż uciekający.',
      'Rope off an area of about 10 × 10 m, no more than chest deep, and mark the ends of the rope with buoys. Two taggers (B) wear a different cap colour from the runners.',
    ],
    steps: [
      [
        'Na sygnał berkowie ruszają w pościg. Wszyscy mogą biec po dnie lub płynąć, ale tylko wewnątrz pola.',
        'On the signal the taggers give chase. Everyone may wade or swim, but only inside the area.',
      ],
      [
        'Kto zostanie dotknięty w ramię, staje w miejscu (!) i kładzie rozłożone ręce na wodzie.',
        'A player tagged on the shoulder stands still (!) with both arms spread on the surface.',
      ],
      [
        'Kolega uwalnia go, przepływając pod jego ręką. Ratującego nie wolno złapać, dopóki się nie wynurzy i nie stanie.',
        'A teammate frees them by swimming under one arm. The rescuer cannot be tagged until they have surfaced and stood up.',
      ],
      [
        'Po 60 sekundach policzcie złapanych i przekażcie czepki nowym berkom. Zagrajcie 4–5 rund z półminutowymi przerwami.',
        'After 60 seconds, count who is caught and hand the caps to new taggers. Play 4–5 rounds with half-minute breaks.',
      ],
    ],
    coaching: [
      [
        'Podpowiedz, że z barkami w wodzie i rękami pracującymi jak wiosła skręca się dużo szybciej.',
        'Point out that turning is much quicker with the shoulders under and the hands working like paddles.',
      ],
      [
        'Jeśli ktoś stoi złapany dłużej niż 10 sekund, zawołaj jego imię, żeby drużyna ruszyła na pomoc.',
        'If someone has been stuck for more than 10 seconds, call their name so that the team comes to help.',
      ],
    ],
    easier: [
      [
        'Jeden berek, a do uwolnienia wystarczy przybić piątkę nad wodą.',
        'Use one tagger; a high five above the water is enough to free a player.',
      ],
    ],
    harder: [
      [
        'Przemieszczać się wolno tylko wpław; stanąć można jedynie dla złapania oddechu.',
        'Players may travel only by swimming, standing up just to catch their breath.',
      ],
    ],
    mistakes: [
      [
        'Ucieczka z głową odwróconą do tyłu, prosto na inną osobę.',
        'Fleeing while looking back, straight into someone else.',
      ],
      ['Chowanie się przed berkiem pod wodą.', 'Hiding from the tagger under water.'],
    ],
    safety: [
      [
        'Nie wolno nikogo przytrzymywać, podtapiać ani wypływać za linę. Przepływamy tylko pod ręką, nigdy między nogami, i z dala od ściany.',
        'No holding, no ducking others and no going past the rope. Swim only under an arm, never between the legs, and well away from the wall.',
      ],
      wetDeckRule,
      lifeguardRule,
    ],
    equipment: [caps, counted(['bojki', 'buoys'], 2), ['lina torowa', 'lane rope']],
    diagram: [
      rectZone(0, 12, 40, 76),
      itemsAt('buoy', [40, 12], [40, 88]),
      textAt(53, 50, '10 × 10 m'),
      playerAt(7, 32, 'B', 'B'),
      playerAt(7, 70, 'B', 'B'),
      playersAt('A', [23, 25], [22, 48], [24, 76], [35, 62]),
      pointArrow('run', [9, 35], [19, 46]),
      pointArrow('run', [10, 71], [21, 75]),
      pointArrow('move', [26, 25], [36, 32]),
    ],
    frames: [
      {
        caption: ['Kolega przepływa pod ręką złapanego', 'A teammate swims under the caught player’s arm'],
        elements: [
          playerAt(16, 25, 'B', 'B'),
          playerAt(15, 78, 'B', 'B'),
          playerAt(22, 48, 'neutral', '!'),
          playersAt('A', [34, 28], [29, 80], [35, 60]),
          pointArrow('swim', [32, 59], [22, 56], [10, 52]),
        ],
      },
    ],
  }),

  drill('warmup', 'rozplywanie-mieszane', {
    numbers: { age: [10, 99], minutes: [8, 12], players: [2, 18], levels: 'ia', intensity: 3 },
    tags: 'rozgrzewka style-zmienne rozplywanie tempo technika',
    title: ['Rozpływanie ze zmianą stylów', 'Mixed-stroke warm-up swim'],
    summary: [
      'Cztery odcinki po 50 m, każdy inny i każdy trochę żwawszy. Zmiana stylów budzi po kolei barki, plecy i nogi.',
      'Four 50 m repeats, each different and each a little brisker. Changing strokes wakes the shoulders, back and legs in turn.',
    ],
    setup: [
      'Podziel grupę na tory według tempa, najwyżej po 6 osób. Pływacy czekają w wodzie, ruszają co 10 sekund i trzymają się prawej strony. Po każdym odcinku 30 sekund przerwy.',
      'Sort the group into lanes by speed, up to 6 in each. Swimmers wait in the water, leave 10 seconds apart and keep to the right. Rest for 30 seconds after each repeat.',
    ],
    steps: [
      [
        'Pierwsze 50 m płyń kraulem, tak wolno, jak umiesz bez gubienia rytmu. Wydychaj do wody całe powietrze.',
        'Swim the first 50 m front crawl, as slowly as you can without losing the rhythm. Breathe all the way out into the water.',
      ],
      [
        'Drugie 50 m płyń grzbietem, odrobinę szybciej. Przy każdym ruchu wynurz bark.',
        'Swim the second 50 m backstroke, slightly faster. Roll the shoulder clear of the water on every stroke.',
      ],
      [
        'Trzecie 50 m płyń żabką w średnim tempie: tam z długim poślizgiem, z powrotem w zwykłym rytmie.',
        'Swim the third 50 m breaststroke at a moderate pace: out with a long glide, back at your normal rhythm.',
      ],
      [
        'Czwarte 50 m to znów kraul. Przyspieszaj równo, aż na ostatnich 10 m dojdziesz do mniej więcej 80% możliwości.',
        'The fourth 50 m is front crawl again. Build steadily until you reach about 80% effort over the last 10 m.',
      ],
    ],
    coaching: [
      [
        'Po pierwszym odcinku każdy powinien swobodnie mówić. Kto dyszy, zaczął za ostro.',
        'After the first repeat everyone should be able to talk easily. Anyone panting has started too hard.',
      ],
      [
        'Tempo ma rosnąć dzięki mocniejszemu odepchnięciu wody, a nie krótszym ruchom.',
        'The pace should come from a firmer push on the water, not from shorter strokes.',
      ],
      [
        'Porównuj obie ręce: oszczędzany bark widać już teraz. Zapytaj o niego przed główną serią.',
        'Compare both arms: a swimmer nursing a shoulder shows it now. Ask about it before the main set.',
      ],
    ],
    easier: [['Odpocznij 15 sekund także po każdych 25 m.', 'Take 15 seconds of rest after every 25 m as well.']],
    harder: [
      [
        'Wydłuż odcinki do 100 m, a ostatni popłyń stylem zmiennym.',
        'Make each repeat 100 m and swim the last as an individual medley.',
      ],
    ],
    mistakes: [
      ['Ściganie się z sąsiadem od pierwszej długości.', 'Racing a neighbour from the first length.'],
      ['Stawanie na dnie kilka metrów przed ścianą.', 'Standing up a few metres short of the wall.'],
    ],
    safety: [
      [
        'Rozpływanie też odbywa się pod nadzorem trenera lub ratownika: nikt nie zaczyna, dopóki jeden z nich nie stanie przy torach.',
        'The warm-up swim needs supervision too: nobody starts until the coach or lifeguard is beside the lanes.',
      ],
      [
        'Na grzbiecie licz ruchy od chorągiewek i kończ z wyciągniętą ręką, żeby nie uderzyć głową w ścianę.',
        'On backstroke, count your strokes from the flags and finish with an arm outstretched so that your head does not hit the wall.',
      ],
    ],
    equipment: [['zegar treningowy lub stoper', 'pace clock or stopwatch']],
    diagram: [swimmersAtWall(lane2 + 4, lane2 - 4), outAndBack(lane2), textAt(50, lane3, '4 × 50 m')],
  }),

  drill('technique', 'kraul-nogi-z-deska', {
    numbers: { age: [6, 99], minutes: [10, 15], players: [3, 18], levels: 'bi', intensity: 3 },
    tags: 'kraul nogi deska technika kopanie',
    title: ['Nogi do kraula z deską', 'Front-crawl kick with a board'],
    summary: [
      'Drobne, równe kopnięcia z biodra i luźne stopy. Deska podtrzymuje ręce, więc można myśleć tylko o nogach.',
      'Small, even kicks from the hip with loose feet. The board holds up the arms, leaving only the legs to think about.',
    ],
    setup: [
      'Rozdziel grupę na trzy tory, z deską dla każdego. Zaczynamy na płytkim końcu; najmniej pewni pływacy ćwiczą na torze najbliżej trenera.',
      'Spread the group over three lanes with a board each. Start at the shallow end, with the least confident swimmers in the lane nearest the coach.',
    ],
    steps: [
      [
        'Usiądź na krawędzi, wyprostuj nogi i przez 20 sekund „gotuj wodę” stopami. Kolana prawie się nie zginają.',
        'Sit on the edge with straight legs and make the water “boil” with your feet for 20 seconds. The knees hardly bend.',
      ],
      [
        'W wodzie chwyć się brzegu, połóż na brzuchu i kop 2 razy po 15 sekund, tak by pięty muskały powierzchnię.',
        'In the water, hold the side, lie on your front and kick twice for 15 seconds so that your heels just break the surface.',
      ],
      [
        'Oprzyj wyprostowane ręce na desce, odepchnij się od ściany i przepłyń 2 × 25 m z brodą na wodzie. Po każdej długości odpocznij 30 sekund.',
        'Rest your straight arms on the board, push off and kick 2 × 25 m with your chin on the water. Rest for 30 seconds after each length.',
      ],
      [
        'Chwyć deskę za bliższą krawędź i przepłyń 4 × 25 m z twarzą w wodzie: sześć kopnięć na wydech, krótki wdech i twarz z powrotem.',
        'Hold the near edge of the board and kick 4 × 25 m with your face in: six kicks while you breathe out, a quick breath and face back in.',
      ],
      [
        'Na ostatniej z tych długości sprawdź, czy umiesz kopać bez jednej przerwy, także podczas wdechu.',
        'On the last of those lengths, see whether you can kick without a single pause, even while breathing in.',
      ],
    ],
    coaching: [
      [
        'Gdy z wody wychodzi cała łydka, ruch idzie z kolana. Poproś o „długie nogi” i mniejszy plusk.',
        'If the whole calf comes out, the kick is coming from the knee. Ask for “long legs” and a smaller splash.',
      ],
      [
        'Kto kopie i stoi w miejscu, zwykle zadziera stopy. Niech strząsa z nich niewidzialne skarpetki.',
        'A swimmer who kicks and goes nowhere usually has hooked feet. Have them shake off invisible socks.',
      ],
      [
        'Tonące biodra poprawiaj od głowy: wzrok w dno, uszy między ramionami.',
        'Fix sinking hips from the head: eyes on the bottom, ears between the arms.',
      ],
    ],
    easier: [
      ['Odcinki po 8–10 m, tylko tam, gdzie można stanąć.', 'Kick 8–10 m at a time, staying within standing depth.'],
      [
        'Krótkie płetwy na dwie pierwsze długości pomagają poczuć ruch stopy.',
        'Short fins on the first two lengths help the swimmer feel the foot working.',
      ],
    ],
    harder: [
      [
        'Płyń na boku z jedną ręką na desce i zmieniaj stronę co długość.',
        'Kick on your side with one hand on the board, changing sides each length.',
      ],
      [
        'Odłóż deskę i płyń z rękami złączonymi w strzałkę.',
        'Put the board aside and kick with the arms in a streamline.',
      ],
    ],
    mistakes: [
      ['„Rowerek”, czyli podciąganie kolan pod brzuch.', '“Cycling”: drawing the knees under the stomach.'],
      ['Wciskanie deski pod wodę ugiętymi rękami.', 'Pressing the board under with bent arms.'],
      ['Szerokie, wolne nożyce zamiast drobnych kopnięć.', 'Wide, slow scissors instead of small kicks.'],
    ],
    safety: [
      laneGapRule,
      [
        'Deska nie jest sprzętem ratunkowym. Kto nie utrzyma się bez niej na wodzie, ćwiczy tylko na płyciźnie, pod bezpośrednim nadzorem trenera.',
        'A kickboard is not a lifesaving aid. Anyone who cannot stay afloat without it works only in the shallows, under the coach’s close supervision.',
      ],
    ],
    equipment: [onePerPerson(swimmingKickboards), optional(shortFins)],
    diagram: [
      swimmersAtWall(lane2, lane4, lane5),
      makeLaneOut(lane2),
      makeLaneOut(lane4),
      makeLaneOut(lane5),
      textAt(50, lane3, '6 × 25 m'),
    ],
  }),

  drill('technique', 'kraul-lapka-rece', {
    numbers: { age: [9, 99], minutes: [12, 18], players: [2, 16], levels: 'ia', intensity: 3 },
    tags: 'kraul rece technika oddech lokiec',
    title: ['Dokładanka do kraula', 'Front-crawl catch-up'],
    summary: [
      'Jedna ręka czeka z przodu, aż druga ją dotknie. Zwolniony kraul daje czas na długi ruch, wysoki łokieć i oddech w bok.',
      'One hand waits out in front until the other touches it. Slowing the stroke leaves time for a long reach, a high elbow and a side breath.',
    ],
    setup: [
      'Dwa tory, starty z wody co 10 sekund. Pokaż chorągiewki wiszące 5 m od każdej ściany (na rysunku bojki). Pływamy 8 × 25 m z przerwami po 30 sekund.',
      'Two lanes, starting in the water 10 seconds apart. Point out the flags 5 m from each wall (buoys in the picture). Swim 8 × 25 m with 30 seconds of rest.',
    ],
    steps: [
      [
        'Stojąc w płytkiej wodzie, pochyl się i zrób po 5 ruchów każdą ręką: sięgnij, skieruj palce do dna, odepchnij wodę do uda.',
        'Standing in the shallows, lean forwards and take 5 strokes with each arm: reach, point the fingers at the bottom, push the water to your thigh.',
      ],
      [
        'Długości 1–2: dopłyń w strzałce do chorągiewek, a dalej pracuj rękami na zmianę. Następna rusza dopiero wtedy, gdy dłonie się spotkają.',
        'Lengths 1–2: streamline to the flags, then use the arms in turn. The next one starts only when the hands meet.',
      ],
      [
        'Długości 3–4: przenoś rękę z łokciem w górze, muskając wodę czubkami palców.',
        'Lengths 3–4: bring the arm over with the elbow up, trailing your fingertips along the surface.',
      ],
      [
        'Długości 5–6: gdy dłoń mija biodro, obróć głowę w jej stronę i weź wdech. Pierwszą długość oddychaj w prawo, drugą w lewo.',
        'Lengths 5–6: as the hand passes your hip, turn your head to that side and breathe in. Breathe to the right on one length and to the left on the other.',
      ],
      [
        'Długości 7–8: płyń dokładanką do połowy basenu, a potem zwykłym kraulem, z równie długim ruchem aż za drugie chorągiewki.',
        'Lengths 7–8: swim catch-up to halfway, then normal front crawl, keeping the stroke just as long until you are past the second flags.',
      ],
    ],
    coaching: [
      [
        'Pod wodą łokieć zostaje wyżej niż dłoń, jak przy sięganiu za beczkę.',
        'Under water the elbow stays higher than the hand, as if reaching over a barrel.',
      ],
      [
        'Przy wdechu jedno szkło okularów zostaje w wodzie. Widzisz oba? Niech pływak położy ucho na ramieniu.',
        'One goggle lens stays in the water during the breath. If you can see both, have the swimmer lay an ear on their arm.',
      ],
      [
        'Nogi pracują także wtedy, gdy ręce czekają; inaczej biodra toną po każdym ruchu.',
        'The legs keep going while the arms wait; otherwise the hips sink after every stroke.',
      ],
    ],
    easier: [
      [
        'Trzymaj z przodu deskę i przekładaj ją z ręki do ręki.',
        'Hold a board out in front and pass it from hand to hand.',
      ],
    ],
    harder: [
      ['Oddychaj co trzeci ruch, raz w prawo, raz w lewo.', 'Breathe every third stroke, alternating sides.'],
      [
        'Płyń z dłońmi zaciśniętymi w pięści, chwytając wodę przedramieniem.',
        'Swim with closed fists, holding the water with the forearm.',
      ],
    ],
    mistakes: [
      ['Przednia ręka opada podczas wdechu.', 'The lead arm drops during the breath.'],
      [
        'Dłoń przy wkładaniu do wody przekracza oś ciała i pływak wężykuje.',
        'The hand enters across the midline and the swimmer snakes.',
      ],
      ['Ruch kończy się przy pasie zamiast przy udzie.', 'The push ends at the waist instead of the thigh.'],
    ],
    safety: [
      [
        'Oba tory pozostają pod nadzorem trenera. Kto czuje kłucie w barku, przerywa pracę rąk i dopływa do ściany na samych nogach.',
        'Both lanes stay under the coach’s supervision. Anyone who feels a pinch in the shoulder stops using the arms and kicks to the wall.',
      ],
    ],
    equipment: [optional(kickboards), paceClock],
    diagram: [
      swimmersAtWall(lane2, lane4),
      makeLaneOut(lane2),
      makeLaneOut(lane4),
      itemsAt('buoy', [20, lane3], [80, lane3]),
      textAt(50, lane3, '8 × 25 m'),
    ],
  }),

  drill('technique', 'zabka-kop-slizg', {
    numbers: { age: [8, 99], minutes: [12, 18], players: [2, 16], levels: 'bi', intensity: 3 },
    tags: 'zabka koordynacja rytm technika slizg',
    title: ['Żabka: ręce, nogi, poślizg', 'Breaststroke: pull, kick, glide'],
    summary: [
      'Żabka złożona z trzech części we właściwej kolejności. Pływak odkrywa, że najdalej sunie wtedy, gdy spokojnie leży.',
      'Breaststroke built from three parts in the right order. Swimmers discover that they travel furthest while lying still.',
    ],
    setup: [
      'Trzy tory; deski i ósemki leżą na obu końcach. Trener idzie brzegiem i podaje rytm: ręce (1), nogi (2), poślizg (3). Po każdej długości 30 sekund przerwy.',
      'Three lanes, with boards and pull buoys at both ends. The coach walks along the side calling the rhythm: pull (1), kick (2), glide (3). Rest for 30 seconds after each length.',
    ],
    steps: [
      [
        'Ręce, 2 × 25 m z ósemką między udami: rozsuń dłonie nieco szerzej niż barki, zagarnij wodę pod brodę, weź wdech i wysuń ręce w przód.',
        'Arms, 2 × 25 m with a pull buoy between the thighs: press the hands a little wider than the shoulders, scoop in under the chin, breathe and shoot them forwards.',
      ],
      [
        'Nogi, 2 × 25 m z deską: pięty do pośladków, stopy na zewnątrz, kopnięcie po łuku w tył, aż kostki się zetkną.',
        'Legs, 2 × 25 m with a board: heels to your seat, feet turned out, then kick round and back until the ankles touch.',
      ],
      [
        'Poślizg, 2 × 25 m bez sprzętu: po jednym ruchu rąk zrób dwa kopnięcia w strzałce i po każdym policz do dwóch. Potem weź kolejny oddech.',
        'Glide, 2 × 25 m without floats: follow one pull with two kicks in a streamline, counting to two after each. Then take your next breath.',
      ],
      [
        'Całość, 4 × 25 m: powtarzaj w myślach „ręce – nogi – leżę”. Policz cykle na pierwszej długości i spróbuj urwać jeden na ostatniej.',
        'Whole stroke, 4 × 25 m: say “pull – kick – glide” to yourself. Count your strokes on the first length and try to take one fewer on the last.',
      ],
    ],
    coaching: [
      [
        'Kopnięcie rusza, gdy ręce są już prawie proste, a twarz wraca do wody.',
        'The kick fires when the arms are almost straight and the face is going back in.',
      ],
      [
        'Stań za pływakiem: przed kopnięciem obie stopy mają być zadarte i odwrócone tak samo.',
        'Stand behind the swimmer: before the kick both feet should be flexed and turned out equally.',
      ],
      [
        'Dłonie zostają w polu widzenia. Kto ciągnie je do bioder, nie zdąży z powrotem przed nogami.',
        'The hands stay in sight. Anyone who pulls to the hips cannot get them back ahead of the kick.',
      ],
    ],
    easier: [
      [
        'Płyń po pół długości na płyciźnie, a ruch rąk ćwicz w marszu po dnie.',
        'Swim half lengths in the shallows and practise the arms while walking.',
      ],
    ],
    harder: [
      [
        'Przepłyń 25 m w najwyżej 10 cyklach, nie zatrzymując się w poślizgu.',
        'Cover 25 m in 10 strokes or fewer without stalling in the glide.',
      ],
      [
        'Płyń 50 m: tam z długim poślizgiem, z powrotem z krótkim.',
        'Swim 50 m: out with a long glide, back with a short one.',
      ],
    ],
    mistakes: [
      ['Ręce i nogi pracują jednocześnie.', 'Arms and legs work at the same time.'],
      ['Kolana idą pod brzuch i hamują.', 'The knees come under the stomach and act as a brake.'],
      ['Głowa cały czas nad wodą.', 'The head stays up throughout.'],
    ],
    safety: [
      [
        'Pływamy pod nadzorem trenera, w odstępach co najmniej 5 m: kopnięcie do żabki sięga daleko w bok i w tył.',
        'Swim under the coach’s supervision and at least 5 m apart: a breaststroke kick reaches a long way out and back.',
      ],
      [
        'Nie wykręcaj stóp na siłę. Przy bólu po wewnętrznej stronie kolana przejdź na nogi do kraula.',
        'Never force the feet outwards. If the inside of the knee hurts, switch to a front-crawl kick.',
      ],
    ],
    equipment: [onePerPerson(kickboards), ['ósemki', 'pull buoys']],
    diagram: [
      swimmersAtWall(lane2, lane4, lane5),
      coachOnDeck,
      makeLaneOut(lane2),
      makeLaneOut(lane4),
      makeLaneOut(lane5),
      numbersAt([30, lane3], [50, lane3], [70, lane3]),
    ],
  }),

  drill('technique', 'start-slizg-zwrot', {
    numbers: { age: [9, 99], minutes: [10, 15], players: [2, 16], levels: 'ia', intensity: 3 },
    tags: 'slizg zwrot odbicie technika strzalka',
    title: ['Odbicie, strzałka i nawrót', 'Push-off, streamline and turn'],
    summary: [
      'Przy ścianie pływak jest najszybszy. Uczymy się nie tracić tej prędkości ani po starcie z wody, ani w nawrocie odkrytym.',
      'A swimmer is fastest off the wall. Learn to keep that speed both from a push start and through an open turn.',
    ],
    setup: [
      'Na torze ćwiczy jedna osoba naraz, w wodzie o głębokości co najmniej 1,2 m. Chorągiewki 5 m od ścian (na rysunku bojki) służą za cel poślizgu. Trener stoi z boku ze stoperem.',
      'One swimmer works in each lane at a time, in water at least 1.2 m deep. The flags 5 m from the walls (buoys in the picture) are the glide target. The coach stands at the side with a stopwatch.',
    ],
    steps: [
      [
        'Ułóż strzałkę na stojąco: dłoń na dłoni, łokcie proste, ramiona ściskają głowę tuż za uszami.',
        'Make a streamline while standing: hand on hand, elbows straight, arms squeezing the head just behind the ears.',
      ],
      [
        'Zanurz się, oprzyj obie stopy o ścianę i odbij poziomo, pół metra pod powierzchnią. Suń bez ruchu w stronę chorągiewek. Powtórz 4 razy.',
        'Sink, plant both feet on the wall and push off level, half a metre down. Glide towards the flags without moving. Do this 4 times.',
      ],
      [
        'W kolejnych 3 próbach dodaj nogi, gdy tylko zaczniesz zwalniać, i wypłyń kraulem. Ostatnią próbę dokończ do drugiej ściany.',
        'On the next 3 tries add the kick as soon as you start to slow, and break out into front crawl. On the last one swim on to the far wall.',
      ],
      [
        'Nawrót: napłyń od chorągiewek, dotknij ściany, podciągnij kolana i obróć się bokiem. Weź wdech, przenieś rękę nad głową i odbij się w strzałce. Zrób 4 próby.',
        'Turn: swim in from the flags, touch, tuck the knees and pivot onto your side. Breathe, bring your arm over your head and push off in a streamline. Have 4 tries.',
      ],
      [
        'Trener mierzy dwa nawroty, od chorągiewek do chorągiewek (5 m + 5 m). W drugim spróbuj poprawić czas.',
        'The coach times two turns from flags to flags (5 m + 5 m). Try to make the second one quicker.',
      ],
    ],
    coaching: [
      [
        'Kolejność brzmi „zanurz, ułóż, odbij”. Fala na powierzchni oznacza, że odbicie przyszło za wcześnie.',
        'The order is “sink, shape, push”. A wave on the surface means the push came too soon.',
      ],
      [
        'Stopy stoją na szerokość bioder, kolana są zgięte mniej więcej pod kątem prostym, jak do wyskoku.',
        'Feet are hip-width apart and knees at roughly a right angle, as for a jump.',
      ],
      [
        'Do ściany napływa się pełnym tempem. Kto drobi ruchy, niech policzy je od chorągiewek.',
        'Come into the wall at full pace. A swimmer who shortens the last strokes should count them from the flags.',
      ],
    ],
    easier: [
      [
        'Odbijaj się po powierzchni z deską w rękach, a nawrót zaczynaj z miejsca, trzymając się brzegu.',
        'Push off along the surface holding a board, and start the turn from rest, holding the side.',
      ],
    ],
    harder: [
      ['Po odbiciu dodaj 3 kopnięcia delfinowe.', 'Add 3 dolphin kicks after the push-off.'],
      [
        'Zrób dwa nawroty w jednym odcinku 75 m, za każdym razem wypływając za chorągiewkami.',
        'Make two turns in one 75 m swim, surfacing beyond the flags each time.',
      ],
    ],
    mistakes: [
      ['Patrzenie przed siebie w strzałce.', 'Looking ahead in the streamline.'],
      ['Podciąganie się oburącz na krawędź przy nawrocie.', 'Hauling up on the edge with both hands at the turn.'],
      ['Czekanie z kopnięciem, aż ciało całkiem stanie.', 'Waiting to kick until the body has stopped completely.'],
    ],
    safety: [
      [
        'Każdą próbę wykonujemy pod nadzorem trenera, na wolnym torze, z rękami przed głową. W tym ćwiczeniu nie skaczemy z brzegu.',
        'Every attempt is made under the coach’s supervision, into a clear lane, with the hands ahead of the head. There is no diving in this drill.',
      ],
      [
        'Żadnych zawodów w pływaniu pod wodą ani serii szybkich wdechów przed odbiciem: grożą omdleniem. Wynurz się, gdy tylko chcesz odetchnąć.',
        'No underwater distance contests and no rapid breathing before the push: both can cause a blackout. Surface as soon as you want to breathe.',
      ],
    ],
    equipment: [swimmingKickboards, gear.stopwatch],
    diagram: [
      swimmersAtWall(lane3),
      coachOnDeck,
      itemsAt('buoy', [20, lane2], [80, lane2]),
      textAt(12, lane2, '5 m'),
      textAt(88, lane2, '5 m'),
    ],
    frames: [
      {
        caption: ['Odbicie i poślizg do chorągiewek', 'Push off and glide to the flags'],
        elements: [pointArrow('swim', [6, lane3], [21, lane3])],
      },
      {
        caption: ['Napłynięcie, nawrót i odbicie od drugiej ściany', 'Swim in, turn and push off the far wall'],
        elements: [
          playerAt(77, lane3 + 4, 'A', '1'),
          coachOnDeck,
          pointArrow('swim', [80, lane3 + 4], [98, lane3 + 4]),
          pointArrow('swim', [98, lane3 - 4], [80, lane3 - 4]),
        ],
      },
    ],
  }),

  drill('tactics', 'tempo-wyscigowe-negative-split', {
    numbers: { age: [12, 99], minutes: [20, 30], players: [1, 12], levels: 'ia', intensity: 4 },
    tags: 'rozlozenie-sil tempo negative-split wyscig dystans',
    title: ['Druga połowa szybciej', 'Negative split'],
    summary: [
      'Cztery setki, w których drugie 50 m ma być szybsze od pierwszego. Międzyczasy uczą zostawiać siły na koniec wyścigu.',
      'Four 100 m swims with the second 50 m quicker than the first. Split times teach swimmers to save something for the end of a race.',
    ],
    setup: [
      'Po rozpływaniu ustaw najwyżej 4 osoby na torze, ze startami co 15 sekund. Trener odczytuje z zegara czasy po 50 i 100 m i zapisuje je na tablicy.',
      'After a warm-up swim, put up to 4 swimmers in a lane, starting 15 seconds apart. The coach reads the 50 m and 100 m times off the clock and writes them on the board.',
    ],
    steps: [
      [
        'Ustal czas pierwszej połowy: o 6–8 sekund wolniej niż twój rekord na 50 m.',
        'Set your time for the first half: 6–8 seconds slower than your best for 50 m.',
      ],
      [
        'Pierwsze 50 m (1) płyń długim, swobodnym ruchem, z lekką pracą nóg. Nie goń sąsiadów.',
        'Swim the first 50 m (1) with a long, relaxed stroke and a light kick. Do not chase your neighbours.',
      ],
      [
        'Po drugim nawrocie zacznij drugie 50 m (2): wzmocnij nogi, a na ostatniej długości przyspiesz także ręce.',
        'The second turn begins the second 50 m (2): strengthen the kick, and on the last length speed up the arms as well.',
      ],
      [
        'Odpoczywaj 2 minuty. Zgadnij oba czasy, zanim spojrzysz na tablicę; celem jest druga połowa szybsza o 1–2 sekundy.',
        'Rest for 2 minutes. Guess both times before you look at the board; the aim is a second half 1–2 seconds quicker.',
      ],
      [
        'Przepłyń tak 4 × 100 m, za każdym razem poprawiając tempo otwarcia. Zakończ luźnymi 100 m.',
        'Swim 4 × 100 m like this, adjusting your opening pace each time. Finish with an easy 100 m.',
      ],
    ],
    coaching: [
      [
        'Różnica ponad 4 sekundy to nie sukces, tylko zbyt wolny początek. Następną setkę każ otworzyć odważniej.',
        'A gap of over 4 seconds is not a success but too slow a start. Ask for a bolder opening next time.',
      ],
      [
        'Patrz na trzecią długość: to tam tempo najczęściej siada niezauważenie.',
        'Watch the third length: that is where the pace most often slips unnoticed.',
      ],
      [
        'Międzyczas łap zawsze w tej samej chwili, na przykład gdy stopy opuszczają ścianę.',
        'Always take the split at the same moment, for example as the feet leave the wall.',
      ],
    ],
    easier: [
      [
        'Płyń 4 × 50 m i porównuj pierwszą długość z drugą.',
        'Swim 4 × 50 m and compare the first length with the second.',
      ],
    ],
    harder: [
      ['Płyń 3 × 200 m z szybszą drugą setką.', 'Swim 3 × 200 m with a quicker second 100 m.'],
      [
        'Każda kolejna setka ma być też o sekundę szybsza od poprzedniej.',
        'Make each 100 m a second faster than the one before as well.',
      ],
    ],
    mistakes: [
      ['Sprint na pierwszej długości, bo „płynie się lekko”.', 'Sprinting the first length because “it feels easy”.'],
      ['Przyspieszenie odkładane na ostatnie 10 m.', 'Leaving the acceleration to the last 10 m.'],
    ],
    safety: [
      [
        'Mierzenie czasu odciąga wzrok, więc nadzór nad wodą sprawuje też ratownik lub drugi trener. Zawroty głowy albo ból w klatce piersiowej kończą serię.',
        'Timing takes your eyes off the water, so a lifeguard or second coach shares the supervision. Dizziness or chest pain ends the set.',
      ],
    ],
    equipment: [paceClock, ['tablica na międzyczasy', 'board for split times']],
    diagram: [swimmersAtWall(lane3), coachOnDeck, textAt(50, lane5, '4 × 100 m')],
    frames: [
      {
        caption: ['Pierwsze 50 m: swobodnie i pod kontrolą', 'First 50 m: relaxed and controlled'],
        elements: [outAndBack(lane3), numberAt(38, lane4, 1), textAt(50, lane4, '0:46')],
      },
      {
        caption: ['Drugie 50 m: o 1–2 sekundy szybciej', 'Second 50 m: 1–2 seconds quicker'],
        elements: [outAndBack(lane3), numberAt(38, lane4, 2), textAt(50, lane4, '0:44')],
      },
    ],
  }),

  drill('tactics', 'plywanie-w-torze', {
    numbers: { age: [8, 99], minutes: [10, 15], players: [3, 7], levels: 'bia', intensity: 3 },
    tags: 'tor zasady wyprzedzanie kultura-plywania zwrot',
    title: ['Kilka osób na jednym torze', 'Sharing a lane'],
    summary: [
      'Ruch prawostronny, wyprzedzanie przy ścianie i odpoczynek w rogu: zasady, dzięki którym pływacy na siebie nie wpadają.',
      'Keep right, overtake at the wall and rest in the corner: the rules that stop swimmers running into each other.',
    ],
    setup: [
      'Jeden tor między linami. Wypisz na tablicy kolejność startu, od najszybszej osoby. Na rysunku A płyną tam, a B już wracają drugą połową toru.',
      'One roped lane. Write the starting order on the board, fastest first. In the picture the A swimmers are heading out while the Bs return along the other half.',
    ],
    steps: [
      [
        'Ruszajcie co 5 sekund i przepłyńcie 2 długości, mając linę zawsze przy prawej ręce. Pas na dnie oddziela oba kierunki.',
        'Leave 5 seconds apart and swim 2 lengths with the rope always by your right hand. The line on the bottom separates the two directions.',
      ],
      [
        'Na kolejnych 2 długościach ćwiczcie nawrót: za chorągiewkami sprawdź, czy nikt nie wraca, skieruj się ku środkowi i odbij się już na drugą połowę toru.',
        'Practise the turn on the next 2 lengths: past the flags, check that nobody is coming back, move to the middle and push off into the other half of the lane.',
      ],
      [
        'Odwróćcie kolejność i przepłyńcie 4 długości. Kto kogoś dogoni, raz dotyka jego stopy; dogoniony dopływa do ściany i tam go przepuszcza.',
        'Reverse the order and swim 4 lengths. If you catch someone up, tap their foot once; they swim on to the wall and let you pass there.',
      ],
      [
        'Podczas ostatnich 4 długości każdy raz odpoczywa w prawym rogu toru. Włącza się z powrotem, gdy nikt nie jest między chorągiewkami a ścianą.',
        'During the last 4 lengths everyone rests once in the right-hand corner, rejoining when nobody is between the flags and the wall.',
      ],
    ],
    coaching: [
      [
        'Stań na chwilę na końcu toru: stamtąd najlepiej widać, kogo znosi na środek.',
        'Stand at the end of the lane for a while: it is the best place to see who drifts to the middle.',
      ],
      [
        'Pochwal głośno tego, kto przepuścił kolegę. Ustąpienie nie może wyglądać na przegraną.',
        'Praise anyone who lets a teammate through. Giving way must not look like losing.',
      ],
      [
        'Jeśli tworzy się korek, zmień kolejność na tablicy, zamiast poganiać prowadzącego.',
        'If a queue builds up, change the order on the board rather than hurrying the leader.',
      ],
    ],
    easier: [
      [
        'Płyńcie z deskami i głową nad wodą, w odstępach 10 sekund.',
        'Kick with boards and heads up, 10 seconds apart.',
      ],
    ],
    harder: [
      [
        'Każdy płynie innym stylem lub tempem, a tor ma działać 4 minuty bez podpowiedzi.',
        'Everyone swims a different stroke or pace, and the lane has to run for 4 minutes without prompting.',
      ],
    ],
    mistakes: [
      [
        'Odpoczynek na środku ściany, tam gdzie inni robią nawrót.',
        'Resting in the middle of the wall, where others turn.',
      ],
      ['Ruszanie tuż przed nosem szybszej osoby.', 'Pushing off just in front of a faster swimmer.'],
    ],
    safety: [
      [
        'Tor jest cały czas pod nadzorem trenera. Na umówiony sygnał wszyscy dopływają do najbliższej ściany lub chwytają linę.',
        'The lane is under the coach’s supervision throughout. On an agreed signal everyone swims to the nearest wall or takes hold of the rope.',
      ],
      [
        'Nie wyprzedzamy środkiem ani pod wodą i nie łapiemy nikogo za kostki.',
        'No overtaking down the middle or underneath, and no grabbing ankles.',
      ],
    ],
    equipment: [
      ['tor wydzielony linami', 'roped pool lane'],
      ['tablica z kolejnością startu', 'start-order board'],
    ],
    diagram: [
      coachOnDeck,
      outAndBack(lane3),
      playerAt(36, lane3 - 4, 'B', '1'),
      playerAt(64, lane3 - 4, 'B', '2'),
      playerAt(76, lane3 + 4, 'A', '3'),
      playerAt(50, lane3 + 4, 'A', '4'),
      playerAt(24, lane3 + 4, 'A', '5'),
      textAt(50, lane4 + 3, 'odstęp 5 s', '5 s apart'),
    ],
    frames: [
      {
        caption: [
          'Odpoczynek w rogu, środek ściany wolny do nawrotu',
          'Rest in the corner and leave the middle free for turns',
        ],
        elements: [
          coachOnDeck,
          playerAt(98, lane3 + 6, 'neutral', '3'),
          playerAt(72, lane3 + 4, 'A', '4'),
          playerAt(46, lane3 + 4, 'A', '5'),
          playerAt(10, lane3 - 4, 'B', '1'),
          playerAt(36, lane3 - 4, 'B', '2'),
          pointArrow('swim', [75, 46], [88, 45], [97, 41], [90, 37], [76, 37]),
        ],
      },
    ],
  }),

  drill('tactics', 'sztafeta-zmiana', {
    numbers: { age: [10, 99], minutes: [12, 18], players: [4, 16], levels: 'ia', intensity: 4 },
    tags: 'sztafeta zmiana zespol refleks start',
    title: ['Zmiana w sztafecie', 'Relay changeovers'],
    summary: [
      'Start z wody dokładnie na dotknięcie ściany przez kolegę. Czwórka zyskuje sekundy, choć nikt nie płynie szybciej.',
      'Push off at the very moment your teammate touches. The four gain seconds without anyone swimming faster.',
    ],
    setup: [
      'Każda czwórka ma własny tor. Numery 1 i 3 czekają w wodzie przy ścianie startowej, 2 i 4 przy przeciwnej. Czekający trzyma się brzegu jedną ręką, ze stopami na ścianie.',
      'Each four has its own lane. Numbers 1 and 3 wait in the water at the start wall, 2 and 4 at the far end. The waiting swimmer holds the side with one hand, feet on the wall.',
    ],
    steps: [
      [
        'W parach przy tej samej ścianie zróbcie po 3 zmiany: jedno napływa z 5 m, drugie patrzy na jego dłoń i odbija się po dotknięciu.',
        'In pairs at the same wall, do 3 changeovers each: one swims in from 5 m while the other watches their hand and pushes off on the touch.',
      ],
      [
        'Na gwizdek przepłyńcie spokojnie 4 × 25 m. Każdy trzyma się swojej prawej strony, więc przy zmianach (1, 2, 3) mijacie się bez zderzenia.',
        'On the whistle, swim an easy 4 × 25 m. Everyone keeps to their own right, so you pass cleanly at the changeovers (1, 2, 3).',
      ],
      [
        'Popłyńcie dwie sztafety na czas, z 2 minutami przerwy. Oderwanie stóp przed dotknięciem kosztuje drużynę 3 sekundy.',
        'Swim two timed relays with 2 minutes of rest. Feet leaving the wall before the touch cost the team 3 seconds.',
      ],
      [
        'Ostatnią sztafetę płyńcie na samych nogach, z deską jako pałeczką: najpierw dłoń dotyka ściany, potem deska zmienia właściciela.',
        'Swim the last relay on legs only, with a kickboard as the baton: the hand touches the wall first, then the board changes hands.',
      ],
    ],
    coaching: [
      [
        'Zmierz czas od dotknięcia do odbicia. Poniżej sekundy to dobra zmiana.',
        'Time the gap from touch to push-off. Under a second is a good changeover.',
      ],
      [
        'Kończący dopływa pełnym ruchem, na wyprostowaną rękę. Niespodziewane dodatkowe pociągnięcie prowokuje falstart.',
        'The incoming swimmer finishes on a full stroke with a straight arm. An unexpected extra pull invites a false start.',
      ],
      [
        'Gdy kolega mija chorągiewki, czekający ma już ugięte kolana i wolną rękę wyciągniętą w stronę toru.',
        'By the time their teammate passes the flags, the next swimmer has bent knees and the free arm pointing down the lane.',
      ],
    ],
    easier: [
      [
        'Bez pomiaru czasu; druga osoba przy ścianie woła „hop!” w chwili dotknięcia.',
        'Leave out the timing; the other swimmer at the wall calls “go!” at the touch.',
      ],
    ],
    harder: [
      [
        'Każdy płynie innym stylem, więc za każdym razem trzeba odczytać inne dopłynięcie.',
        'Everyone swims a different stroke, so each finish has to be read differently.',
      ],
    ],
    mistakes: [
      [
        'Start na doping kolegów, a nie na widok dłoni przy ścianie.',
        'Going on the team’s shouts rather than on seeing the hand touch.',
      ],
      ['Zwalnianie i podnoszenie głowy przed ścianą.', 'Slowing down and lifting the head before the wall.'],
    ],
    safety: [
      [
        'Sztafety odbywają się pod nadzorem obejmującym obie ściany. Wszyscy startują z wody, nikt nie skacze nad dopływającym.',
        'Relays need supervision at both walls. Everyone starts in the water and nobody dives over an incoming swimmer.',
      ],
      [
        'Po swojej długości od razu zwolnij miejsce przy ścianie i trzymaj się liny lub brzegu.',
        'After your length, clear the wall at once and hold the rope or the side.',
      ],
    ],
    equipment: [gear.stopwatch, gear.whistle, ['deska do ostatniej sztafety', 'kickboard for the last relay']],
    diagram: [numberedPlayersAt('A', [3, 46], [97, 38], [3, 38], [97, 46]), textAt(50, lane5, '4 × 25 m')],
    frames: [
      {
        caption: ['Numer 1 rusza na gwizdek', 'Number 1 goes on the whistle'],
        elements: [numberedPlayersAt('A', [3, 46], [97, 38], [3, 38], [92, 38]), makeLaneOut(lane3)],
      },
      {
        caption: [
          'Pierwsza zmiana: numer 2 rusza po dotknięciu ściany',
          'First changeover: number 2 goes on the touch',
        ],
        elements: [
          numberedPlayersAt('A', [97, 46], [97, 38], [3, 46], [92, 46]),
          makeLaneBack(lane3),
          numberAt(96, lane4, 1),
        ],
      },
      {
        caption: ['Druga zmiana: płynie numer 3', 'Second changeover: number 3 swims'],
        elements: [
          numberedPlayersAt('A', [92, 38], [3, 38], [3, 46], [97, 38]),
          makeLaneOut(lane3),
          numberAt(4, lane4, 2),
        ],
      },
      {
        caption: ['Trzecia zmiana: numer 4 kończy sztafetę', 'Third changeover: number 4 brings the relay home'],
        elements: [
          numberedPlayersAt('A', [92, 46], [3, 46], [97, 46], [97, 38]),
          makeLaneBack(lane3),
          numberAt(96, lane4, 3),
        ],
      },
    ],
  }),

  drill('tactics', 'liczenie-ruchow-swolf', {
    numbers: { age: [10, 99], minutes: [12, 18], players: [1, 8], levels: 'ia', intensity: 3 },
    tags: 'swolf ekonomia liczenie-ruchow analiza tempo',
    title: ['SWOLF: ruchy plus sekundy', 'SWOLF: strokes plus seconds'],
    summary: [
      'Dodaj liczbę cykli rąk do czasu jednej długości i szukaj najniższej sumy. Tak znajdziesz rytm, który daje prędkość najmniejszym kosztem.',
      'Add your arm cycles to your time for one length and look for the lowest total. It shows which rhythm gives you speed at the least cost.',
    ],
    setup: [
      'Pływamy pojedynczo 6 × 25 m kraulem, z przerwami po 45 sekund. Trener mierzy czas i prowadzi kartę. Jeden cykl to ruch obu rąk; chorągiewki (na rysunku tyczki) pomagają wyrównać odbicia.',
      'Swim 6 × 25 m front crawl one at a time, with 45 seconds of rest. The coach times and keeps the sheet. One cycle is a stroke of each arm; the flags (poles in the picture) help keep push-offs equal.',
    ],
    steps: [
      [
        'Odbij się do pierwszych chorągiewek (1), a dalej licz każde włożenie prawej ręki do wody (2). Przy ścianie (3) podaj wynik trenerowi.',
        'Push off to the first flags (1), then count every time your right hand enters the water (2). At the wall (3), tell the coach your count.',
      ],
      [
        'Dodaj cykle do sekund: 11 cykli i 24 sekundy to 35 punktów. To twój wynik wyjściowy.',
        'Add cycles to seconds: 11 cycles and 24 seconds make 35 points. That is your starting score.',
      ],
      [
        'Drugą długość płyń jak najdłuższym ruchem, trzecią jak najszybciej. Zobacz, co każda z nich zrobiła z sumą.',
        'Swim the second length with the longest stroke you can and the third as fast as you can. See what each does to the total.',
      ],
      [
        'Na trzech ostatnich długościach szukaj rytmu pośrodku. Zakreśl najniższy wynik i nazwij jedną rzecz, która pomogła.',
        'Use the last three lengths to find a rhythm in between. Circle your lowest score and name one thing that helped.',
      ],
    ],
    coaching: [
      [
        'Porównuj pływaka tylko z nim samym: wyższa osoba prawie zawsze zrobi mniej ruchów.',
        'Compare swimmers only with themselves: a taller person will nearly always take fewer strokes.',
      ],
      [
        'Zadawaj jedną zmianę na długość, na przykład niższą głowę albo odepchnięcie do uda.',
        'Set one change per length, such as a lower head or a push through to the thigh.',
      ],
      [
        'Co jakiś czas licz razem z pływakiem. Zmęczeni chętnie gubią jeden cykl.',
        'Count along now and then. Tired swimmers tend to lose a cycle.',
      ],
    ],
    easier: [['Licz same cykle, bez mierzenia czasu.', 'Count cycles only, without timing.']],
    harder: [
      [
        'Utrzymaj najlepszy wynik, z dokładnością do punktu, na 4 długościach z przerwami po 15 sekund.',
        'Hold your best score to within a point over 4 lengths with 15 seconds of rest.',
      ],
    ],
    mistakes: [
      [
        'Poprawianie wyniku coraz dłuższym nurkowaniem po odbiciu.',
        'Improving the score by staying under longer and longer after the push-off.',
      ],
      ['Tak długie wyleżenie, że ciało staje między ruchami.', 'Gliding so long that the body stops between strokes.'],
    ],
    safety: [
      [
        'Oddychaj normalnie, nie oszczędzaj ruchów kosztem wdechów. Trener zachowuje nadzór nad wodą i notuje dopiero wtedy, gdy wszyscy są przy ścianie.',
        'Breathe normally and never skip breaths to save strokes. The coach keeps up supervision of the water and writes only when everyone is at the wall.',
      ],
    ],
    equipment: [
      ['zegarek lub stoper', 'watch or stopwatch'],
      ['karta wyników', 'results sheet'],
    ],
    diagram: [
      swimmersAtWall(lane3),
      coachOnDeck,
      makeLaneOut(lane3),
      itemsAt('pole', [20, lane2], [80, lane2]),
      numbersAt([20, lane4], [50, lane4], [95, lane4]),
      textAt(50, lane5, '11 + 24 s = 35'),
    ],
  }),

  drill('conditioning', 'seria-8x50', {
    numbers: { age: [11, 99], minutes: [12, 18], players: [1, 18], levels: 'ia', intensity: 4 },
    tags: 'wytrzymalosc interwal seria tempo kraul',
    title: ['Równe 8 × 50 m', 'An even 8 × 50 m'],
    summary: [
      'Osiem odcinków kraulem ze startem co półtorej minuty. Sztuką jest popłynąć ósmy tak samo jak pierwszy.',
      'Eight front-crawl repeats leaving every minute and a half. The skill is to swim the eighth just like the first.',
    ],
    setup: [
      'Podziel rozgrzaną grupę na tory według tempa, najwyżej po 6 osób, startujących co 5 sekund. Cykl 1:30 obejmuje pływanie i przerwę; dobierz go tak, by zostawało 20–30 sekund odpoczynku.',
      'Sort the warmed-up group into lanes by speed, up to 6 in each, leaving 5 seconds apart. The 1:30 cycle covers both swim and rest; adjust it to leave 20–30 seconds at the wall.',
    ],
    steps: [
      [
        'Prowadzący tor rusza, gdy wskazówka zegara jest na górze. Jego następny start wypadnie na dole tarczy, kolejny znów na górze.',
        'The lane leader goes when the clock hand is at the top. Their next start falls at the bottom of the dial, and the one after at the top again.',
      ],
      [
        'Odcinki 1–2 płyń na mniej więcej 75% możliwości. Odczytaj swój czas, odejmując opóźnienie startu, i zapamiętaj go.',
        'Swim repeats 1–2 at about 75% effort. Read off your time, take away your starting delay and remember it.',
      ],
      [
        'Na odcinkach 3–6 trzymaj ten czas z dokładnością do 2 sekund. W przerwie oddychaj głęboko i wypij łyk wody.',
        'Hold that time to within 2 seconds on repeats 3–6. Breathe deeply and take a sip of water during the rests.',
      ],
      [
        'Na odcinkach 7–8 pilnuj długiego ruchu i mocnego nawrotu. Po serii podaj trenerowi swój najlepszy i najsłabszy czas.',
        'On repeats 7–8 keep the stroke long and the turn strong. After the set, tell the coach your fastest and slowest times.',
      ],
    ],
    coaching: [
      [
        'Nie wołaj startów. Pływacy mają sami czytać zegar; ty sprawdzaj, czy nie ruszają za wcześnie.',
        'Do not call the starts. Swimmers should read the clock themselves; you check that they do not leave early.',
      ],
      [
        'Policz komuś ruchy na drugim i szóstym odcinku. Jeśli przybyło więcej niż trzy na długość, tempo jest za mocne.',
        'Count someone’s strokes on the second and sixth repeats. More than three extra per length means the pace is too hard.',
      ],
    ],
    easier: [['Płyń 6 × 50 m co 2 minuty.', 'Swim 6 × 50 m every 2 minutes.']],
    harder: [
      [
        'Skróć cykl o 10 sekund, nie zmieniając czasu odcinka.',
        'Cut the cycle by 10 seconds and keep the same swim time.',
      ],
    ],
    mistakes: [
      [
        'Dwa popisowe odcinki na początku i sześć coraz wolniejszych.',
        'Two showy repeats at the start followed by six ever slower ones.',
      ],
    ],
    safety: [
      [
        'Seria wymaga stałego nadzoru z brzegu. Kto ma mniej niż 10 sekund przerwy albo nie odzyskuje oddechu, opuszcza jeden odcinek.',
        'The set needs constant supervision from the side. Anyone getting under 10 seconds of rest or not recovering their breath sits out a repeat.',
      ],
      [
        'Przy skurczu łydki chwyć linę, daj znak ręką i przyciągnij palce stopy do siebie.',
        'If your calf cramps, hold the rope, raise a hand and pull your toes towards you.',
      ],
    ],
    equipment: [paceClock, ['bidon na brzegu', 'water bottle on the poolside']],
    diagram: [
      swimmersAtWall(lane2, lane4),
      outAndBack(lane2, lane4),
      textAt(50, lane3, '8 × 50 m'),
      textAt(50, lane5, 'start co 1:30', 'go every 1:30'),
    ],
  }),

  drill('conditioning', 'drabinka-odleglosci', {
    numbers: { age: [12, 99], minutes: [15, 25], players: [1, 12], levels: 'ia', intensity: 4 },
    tags: 'drabinka wytrzymalosc dystans tempo tlenowa',
    title: ['Drabinka do 100 m i z powrotem', 'Up the ladder to 100 m and back'],
    summary: [
      'Odcinki rosną o jedną długość, a potem maleją. Razem wychodzi 400 m, które mijają szybciej niż pływane jednym ciągiem.',
      'Each repeat grows by a length, then they shrink again. It adds up to 400 m that pass more quickly than one long swim.',
    ],
    setup: [
      'Najwyżej 4 osoby na torze, starty co 10 sekund. Kolejność odcinków: 25, 50, 75, 100, 75, 50 i 25 m. Część przerw wypada przy dalszej ścianie, więc zegar musi być widoczny z obu końców.',
      'Up to 4 swimmers per lane, leaving 10 seconds apart. The order is 25, 50, 75, 100, 75, 50 and 25 m. Some rests fall at the far wall, so the clock must be visible from both ends.',
    ],
    steps: [
      [
        'Wejdź po drabince: 25, 50 i 75 m kraulem, w tempie, które utrzymasz na setce. Odpoczywaj 15 sekund za każdą przepłyniętą długość.',
        'Climb the ladder: 25, 50 and 75 m front crawl at a pace you could hold for 100 m. Rest 15 seconds for each length swum.',
      ],
      [
        'Na szczycie przepłyń równo 100 m, bez postojów przy nawrotach. Sprawdź czas i odpocznij minutę.',
        'At the top, swim an even 100 m without stopping at the turns. Check your time and rest for a minute.',
      ],
      [
        'Zejdź: 75, 50 i 25 m z takimi samymi przerwami. Każdy odcinek ma być trochę szybszy niż jego odpowiednik w drodze w górę.',
        'Come down: 75, 50 and 25 m with the same rests. Each should be a little quicker than its twin on the way up.',
      ],
      [
        'Policz tętno przez 15 sekund, rozpłyń się 50 m grzbietem i po minucie odpoczynku policz je ponownie: powinno wyraźnie spaść.',
        'Count your pulse for 15 seconds, loosen off with 50 m backstroke and count it again after a minute’s rest: it should have dropped clearly.',
      ],
    ],
    coaching: [
      [
        'Czas setki powinien być bliski czterokrotności pierwszej długości. Duża różnica oznacza za szybki początek.',
        'The 100 m time should be close to four times the first length. A big difference means the start was too fast.',
      ],
      [
        'Przed każdym startem zapytaj prowadzącego tor, ile długości teraz płynie. Zmęczona grupa łatwo gubi szczebel.',
        'Before each start, ask the lane leader how many lengths come next. A tired group easily misses a rung.',
      ],
    ],
    easier: [
      [
        'Zawróć na 75 m i co drugą długość płyń ulubionym stylem.',
        'Make 75 m the top rung and swim every other length in your favourite stroke.',
      ],
    ],
    harder: [
      [
        'Przepłyń drabinkę dwa razy, z przerwą 10 sekund za długość.',
        'Swim the ladder twice with 10 seconds of rest per length.',
      ],
    ],
    mistakes: [
      [
        'Coraz rzadszy oddech na długich odcinkach i zadyszka przy ścianie.',
        'Breathing less and less often on the long repeats and gasping at the wall.',
      ],
    ],
    safety: [
      [
        'Nadzór obejmuje oba końce basenu; na głębokim odpoczywamy, trzymając się brzegu. Kto blednie lub ma zawroty głowy, wychodzi z wody z pomocą trenera.',
        'Supervision covers both ends of the pool; at the deep end, hold the side while resting. Anyone who turns pale or dizzy is helped out by the coach.',
      ],
    ],
    equipment: [paceClock],
    diagram: [
      swimmersAtWall(lane3),
      outAndBack(lane3),
      textAt(50, lane2, '25–50–75–100 m'),
      textAt(50, lane4 + 3, '75–50–25 m'),
    ],
  }),

  drill('conditioning', 'nogi-sprint-25', {
    numbers: { age: [9, 99], minutes: [10, 15], players: [1, 18], levels: 'bia', intensity: 4 },
    tags: 'nogi sprint deska moc kopanie',
    title: ['Sprinty na samych nogach', 'Kick sprints'],
    summary: [
      'Sześć mocnych długości z deską i długie przerwy. Nogi uczą się pracować szybko także wtedy, gdy zaczynają piec.',
      'Six hard lengths with a board and long rests. The legs learn to keep moving fast even when they start to burn.',
    ],
    setup: [
      'Dwa tory lub więcej, w każdej fali jedna osoba na torze. Trener daje starty gwizdkiem z boku basenu. Cała grupa kończy długość, zanim pierwsza fala ruszy z powrotem.',
      'Use two or more lanes, with one swimmer per lane in each wave. The coach starts them by whistle from the side. The whole group finishes a length before the first wave heads back.',
    ],
    steps: [
      [
        'Na początek przepłyń z deską 2 spokojne długości nogami do kraula, żeby rozruszać stopy.',
        'Start with 2 easy lengths of front-crawl kick on the board to loosen the feet.',
      ],
      [
        'Na gwizdek odbij się i kop najszybciej, jak umiesz, aż deska dotknie ściany. Następna fala rusza po 10 sekundach.',
        'On the whistle, push off and kick as fast as you can until the board touches the wall. The next wave goes 10 seconds later.',
      ],
      [
        'Odpocznij co najmniej 45 sekund, luźno potrząsając nogami. Wykonaj 6 sprintów, po trzecim z minutą przerwy więcej.',
        'Rest for at least 45 seconds, shaking out your legs. Do 6 sprints, with an extra minute’s rest after the third.',
      ],
      [
        'Zakończ dwiema wolnymi długościami na plecach, z deską przytuloną do piersi; od chorągiewek wyciągnij jedną rękę ku ścianie.',
        'Finish with two slow lengths on your back, hugging the board; from the flags, reach one arm towards the wall.',
      ],
    ],
    coaching: [
      [
        'Słuchaj wody: dobry sprint szumi równo. Pojedyncze głośne klapnięcia to kopanie z kolan.',
        'Listen to the water: a good sprint makes a steady fizz. Separate loud slaps mean kicking from the knees.',
      ],
      [
        'Jeśli ktoś wyraźnie zwalnia już w połowie basenu, wydłuż mu przerwę. Tu liczy się szybkość, nie liczba długości.',
        'If someone fades by halfway, give them a longer rest. Speed matters here, not the number of lengths.',
      ],
    ],
    easier: [
      [
        'Sprint tylko do połowy basenu, dalej luźno; można założyć krótkie płetwy.',
        'Sprint only to halfway and kick easily from there; short fins may be worn.',
      ],
    ],
    harder: [
      [
        'Trzymaj deskę pionowo, do połowy zanurzoną, i pchaj ją jak pług.',
        'Hold the board upright and half under, pushing it like a plough.',
      ],
    ],
    mistakes: [
      ['Wstrzymywanie oddechu na czas sprintu.', 'Holding the breath through the sprint.'],
      [
        'Kładzenie się piersią na desce, przez co nogi toną.',
        'Climbing onto the board with the chest, which sinks the legs.',
      ],
    ],
    safety: [
      [
        'Ćwiczymy pod nadzorem trenera. Całą długość płyną tylko ci, którzy pokonują 25 m bez pomocy. Pozostali ćwiczą na krótszym odcinku z gruntem.',
        'Work under the coach’s supervision. Only those who can swim 25 m unaided sprint the full length. The others use a shorter stretch within their depth.',
      ],
      [
        'Skurcz stopy lub ból krzyża kończy powtórzenie. Płetwy zdejmujemy przed wyjściem z wody.',
        'Foot cramp or lower-back pain ends the repeat. Take fins off before leaving the water.',
      ],
    ],
    equipment: [kickboards, optional(shortFins), gear.whistle],
    diagram: [
      swimmersAtWall(lane2, lane5),
      playerAt(50, 92, 'coach', 'T'),
      makeLaneOut(lane2),
      makeLaneOut(lane5),
      textAt(50, lane3, '6 × 25 m'),
      textAt(50, lane4, 'przerwa 45 s', 'rest 45 s'),
    ],
  }),

  drill('conditioning', 'sila-na-brzegu-gumy', {
    numbers: { age: [11, 99], minutes: [12, 18], players: [4, 16], levels: 'bia', intensity: 3 },
    tags: 'sila suchy-trening guma core barki',
    title: ['Obwód siłowy z gumami', 'Dry-land circuit with bands'],
    summary: [
      'Cztery stacje dla pleców, brzucha i bioder. Mocny tułów trzyma ciało płasko na wodzie i odciąża barki.',
      'Four stations for the back, stomach and hips. A strong trunk keeps the body flat in the water and takes strain off the shoulders.',
    ],
    setup: [
      'W suchym miejscu wyznacz cztery stacje w rogach prostokąta: na pierwszej połóż gumy, na pozostałych materace. Na stacji ćwiczą 1–4 osoby: 30 sekund pracy, 30 sekund na przejście. Zróbcie 3 okrążenia, z minutą przerwy między nimi.',
      'In a dry area, set four stations at the corners of a rectangle: bands at the first and mats at the others. Each station takes 1–4 people: 30 seconds of work, 30 seconds to move on. Do 3 laps with a minute’s rest between them.',
    ],
    steps: [
      [
        'Stacja 1: trzymaj gumę przed sobą na wysokości piersi i rozciągaj ją na boki, ściągając łopatki. Wracaj dwa razy wolniej.',
        'Station 1: hold the band in front of you at chest height and pull it apart, squeezing the shoulder blades. Return twice as slowly.',
      ],
      [
        'Stacja 2: podpór na przedramionach. Ciało tworzy prostą linię od uszu do pięt, oddech płynie swobodnie.',
        'Station 2: forearm plank. The body makes a straight line from ears to heels and the breath flows freely.',
      ],
      [
        'Stacja 3: leżąc na brzuchu z rękami w strzałce, unoś nisko prawą rękę z lewą nogą, potem odwrotnie. Patrz w materac.',
        'Station 3: lying face down in a streamline, lift the right arm and left leg a little, then the other pair. Keep looking at the mat.',
      ],
      [
        'Stacja 4: leżąc na plecach z ugiętymi nogami, unieś biodra, zatrzymaj na 2 sekundy i opuść. Stąd wracasz na stację 1.',
        'Station 4: lying on your back with bent knees, lift the hips, hold for 2 seconds and lower. From here go back to station 1.',
      ],
    ],
    coaching: [
      [
        'Guma jest dobrze dobrana, jeśli w ostatnim powtórzeniu barki nadal są daleko od uszu.',
        'The band is the right strength if the shoulders are still well away from the ears on the last repetition.',
      ],
      [
        'Gdy w podporze opadają biodra, każ od razu oprzeć kolana, zamiast czekać do końca czasu.',
        'When the hips sag in the plank, have the knees put down at once rather than waiting out the time.',
      ],
      [
        'Poproś o liczenie powtórzeń na głos: kto liczy, ten oddycha.',
        'Ask for repetitions to be counted aloud: anyone counting is breathing.',
      ],
    ],
    easier: [
      [
        'Dwa okrążenia po 20 sekund pracy, z szerszym chwytem gumy.',
        'Do two laps of 20-second efforts with a wider grip on the band.',
      ],
    ],
    harder: [
      [
        'Pracuj 40 sekund; w podporze i przy unoszeniu bioder odrywaj na zmianę jedną nogę.',
        'Work for 40 seconds, lifting one leg at a time in the plank and the hip raise.',
      ],
    ],
    mistakes: [
      ['Puszczanie gumy, by sama ściągnęła ręce.', 'Letting the band snap the arms back.'],
      ['Wysokie wymachy i zadarta głowa na stacji 3.', 'High swings and a raised head at station 3.'],
    ],
    safety: [
      [
        'Stacje stoją co najmniej 2 m od wody, a grupa pozostaje pod nadzorem trenera: nikt nie wskakuje w przerwie do basenu.',
        'Stations are at least 2 m from the water and the group stays under the coach’s supervision: nobody jumps in during a break.',
      ],
      [
        'Sprawdź, czy gumy nie są naderwane. Chwytamy je suchymi dłońmi i nie naciągamy na wysokości twarzy.',
        'Check the bands for nicks. Hold them with dry hands and never stretch them at face height.',
      ],
    ],
    equipment: [counted(gear.mats, 4), gear.resistanceBands, gear.stopwatch],
    surface: 'stations',
    diagram: [
      playerAt(50, 50, 'coach', 'T'),
      itemAt('rope', 22, 31),
      itemsAt('mat', [78, 25], [78, 75], [22, 75]),
      playersAt('A', [22, 25], [78, 25], [78, 75], [22, 75]),
      pointArrow('move', [31, 25], [69, 25]),
      pointArrow('move', [78, 34], [78, 66]),
      pointArrow('move', [69, 75], [31, 75]),
      numbersAt([22, 15], [78, 15], [78, 86], [22, 86]),
    ],
  }),

  drill('game', 'pilka-wodna-mini', {
    numbers: { age: [8, 16], minutes: [10, 15], players: [6, 12], levels: 'bia', intensity: 4 },
    tags: 'pilka-wodna podanie gra-zespolowa wspolpraca plytka-woda',
    title: ['Mała piłka wodna', 'Mini water polo'],
    summary: [
      'Mecz w płytkiej wodzie, bez kontaktu i bez chodzenia z piłką. Gola zdobywa drużyna, która podaje i szuka wolnego miejsca.',
      'A shallow-water match with no contact and no walking with the ball. Goals come from passing and finding space.',
    ],
    setup: [
      'Wyznacz pole długości około 12 m, z wodą najwyżej do piersi. Na obu końcach połóż obręcz lub pływającą bramkę. Drużyny po 3–6 osób, w czepkach różnych kolorów, grają bez bramkarzy.',
      'Mark out an area about 12 m long and no more than chest deep. Float a hoop or goal at each end. Teams of 3–6 in different caps play without goalkeepers.',
    ],
    steps: [
      [
        'Drużyna A zaczyna spod własnej obręczy. Kto ma piłkę, stoi i w ciągu 5 sekund ją podaje; pozostali chodzą lub płyną.',
        'Team A starts from its own hoop. The player with the ball stands still and passes within 5 seconds; the others wade or swim.',
      ],
      [
        'Po co najmniej 3 podaniach wolno rzucać. Gol jest wtedy, gdy piłka wpadnie do obręczy rywali.',
        'After at least 3 passes the team may shoot. A goal is scored when the ball lands in the opponents’ hoop.',
      ],
      [
        'Obrońcy przechwytują tylko piłkę lecącą albo leżącą na wodzie. Stoją na długość ręki od rywala i metr od obręczy; po faulu piłka wraca do atakujących.',
        'Defenders may take the ball only in the air or loose on the water. They stay an arm’s length from an opponent and a metre from the hoop; after a foul the attackers keep the ball.',
      ],
      [
        'Po golu lub stracie atakuje druga drużyna i od razu wychodzi na wolne pozycje. Zagrajcie 3 części po 3 minuty, za każdym razem zmieniając strony.',
        'After a goal or turnover the other team attacks, moving into space straight away. Play 3 periods of 3 minutes, changing ends each time.',
      ],
    ],
    coaching: [
      [
        'Gdy wszyscy tłoczą się przy piłce, zatrzymaj grę i zapytaj, gdzie jest pusta woda.',
        'When everyone crowds the ball, stop play and ask where the empty water is.',
      ],
      [
        'Rzut wychodzi z łokcia uniesionego nad wodę; ręka ciągnięta po powierzchni traci całą siłę.',
        'The throw starts with the elbow clear of the water; an arm dragged along the surface loses all its power.',
      ],
      [
        'Słabiej łapiącym podaje się na wodę tuż przed nimi, a nie prosto w ręce.',
        'Pass to weaker catchers on the water just in front of them, not straight into their hands.',
      ],
    ],
    easier: [
      [
        'Dodaj pomocnika, który gra zawsze z atakującymi; gol liczy się już za trafienie w brzeg obręczy.',
        'Add a helper who always plays for the attackers, and count a hit on the rim as a goal.',
      ],
    ],
    harder: [
      [
        'Łapiemy i rzucamy jedną ręką, a przed golem piłkę musi mieć każdy z drużyny.',
        'Catch and throw with one hand, and everyone in the team must touch the ball before a goal.',
      ],
    ],
    mistakes: [
      ['Czekanie na podanie za plecami obrońcy.', 'Waiting for a pass behind a defender.'],
      ['Chowanie piłki pod wodą.', 'Hiding the ball under water.'],
    ],
    safety: [
      [
        'Za wieszanie się na rywalu, podtapianie lub rzut w twarz schodzi się na minutę. Piłkę, która odpłynie na głębszą wodę, podaje dorosły.',
        'Hanging on an opponent, ducking them or throwing at a face means a minute out. An adult returns any ball that drifts into deeper water.',
      ],
      lifeguardRule,
    ],
    equipment: [
      ['miękka piłka (1–2)', 'soft ball (1–2)'],
      caps,
      ['pływające bramki lub obręcze', 'floating goals or hoops'],
    ],
    diagram: [
      rectZone(1, 14, 50, 72),
      itemAt('hoop', 5, 50, { color: 'yellow' }),
      itemAt('hoop', 47, 50, { color: 'yellow' }),
      itemAt('ball', 14, 45),
      numberedPlayersAt('A', [11, 42], [33, 24], [20, 76]),
      numberedPlayersAt('B', [21, 50], [36, 48], [31, 70]),
    ],
    frames: [
      {
        caption: [
          'Trzecie podanie trafia do wolnego gracza, który rzuca',
          'The third pass finds a free player, who shoots',
        ],
        elements: [pointArrow('pass', [15, 42], [30, 27]), pointArrow('shot', [35, 28], [45, 46])],
      },
      {
        caption: [
          'Gdy A straci piłkę, drużyna B wychodzi na wolną wodę',
          'When A loses the ball, team B moves into space',
        ],
        elements: [pointArrow('move', [19, 54], [10, 66]), pointArrow('move', [33, 45], [20, 27])],
      },
    ],
  }),

  drill('game', 'skarby-na-dnie', {
    numbers: { age: [5, 10], minutes: [8, 12], players: [4, 16], levels: 'b', intensity: 2 },
    tags: 'zabawa oswajanie-z-woda zbieranie plytka-woda dzieci',
    title: ['Skarby na dnie', 'Treasure on the bottom'],
    summary: [
      'Dzieci wyławiają kolorowe kółka i znoszą je do koszy. Zajęte szukaniem, zanurzają twarz, nawet o tym nie myśląc.',
      'The children fish out coloured rings and carry them to the baskets. Busy searching, they put their faces in without thinking about it.',
    ],
    setup: [
      'Rozrzuć 15 tonących kółek w wodzie sięgającej dzieciom najwyżej do pasa, kilka z nich na schodkach. Na brzegu postaw 3 kosze. Dzieci stoją parami przy ścianie.',
      'Scatter 15 sinking rings in water no deeper than the children’s waists, a few of them on the steps. Stand 3 baskets on the edge. The children wait in pairs by the wall.',
    ],
    steps: [
      [
        'Opowiedz o statku, który zgubił skarb. Pokaż, jak się go wyławia: wdech, przysiad, bąbelki, chwyt i w górę.',
        'Tell the story of a ship that lost its treasure. Show how to get it back: breathe in, squat, blow bubbles, grab and come up.',
      ],
      [
        'Z każdej pary rusza jedno dziecko, podnosi jedno kółko i odnosi je do kosza. Wtedy wyrusza drugie.',
        'One child from each pair sets off, picks up one ring and takes it to a basket. Then the other has a turn.',
      ],
      [
        'Gdy dno jest puste, policzcie razem skarby. Dzieci wracają do ściany, a ty rozrzucasz kółka od nowa.',
        'When the bottom is clear, count the treasure together. The children go back to the wall while you scatter the rings again.',
      ],
      [
        'W drugiej rundzie wywołuj kolory: „Piraci szukają czerwonych!”. Kto nie znajdzie kółka, pomaga wypatrywać.',
        'In the second round call out colours: “Pirates are looking for red!” Anyone who does not find a ring helps to spot them.',
      ],
      [
        'W trzeciej rundzie cała załoga próbuje napełnić kosze, zanim skończysz śpiewać piosenkę.',
        'In the third round the whole crew tries to fill the baskets before you finish singing a song.',
      ],
    ],
    coaching: [
      [
        'Kto nie może dosięgnąć dna, zwykle trzyma powietrze. Z bąbelkami schodzi się łatwiej.',
        'A child who cannot reach the bottom is usually holding their air. Blowing bubbles makes it easier to go down.',
      ],
      [
        'Jeśli dziecko maca na oślep, zaproponuj okularki i zapytaj potem, co widziało.',
        'If a child gropes blindly, offer goggles and then ask what they saw.',
      ],
      [
        'Chwal każde głębsze zanurzenie, a nie liczbę kółek. Nieśmiałym podsuń skarb bliżej.',
        'Praise every deeper dip, not the number of rings. Move some treasure closer to the shy ones.',
      ],
    ],
    easier: [
      [
        'Dziecko podnosi kółko stopą albo bierze je z twojej dłoni tuż pod powierzchnią.',
        'The child lifts a ring with a foot or takes it from your hand just below the surface.',
      ],
    ],
    harder: [['Do kółka trzeba dopłynąć strzałką od ściany.', 'Reach the ring with a push and glide from the wall.']],
    mistakes: [
      ['Zatykanie nosa palcami zamiast wydechu.', 'Pinching the nose instead of breathing out.'],
      ['Dwoje dzieci schyla się naraz po to samo kółko.', 'Two children bend down for the same ring at once.'],
    ],
    safety: [
      [
        'Jedno zanurzenie to jedno kółko; nie sprawdzamy, kto dłużej wytrzyma. Kółka leżą z dala od kratek odpływowych i spadku dna.',
        'One dip, one ring; never test who can stay under longest. Keep the rings away from drain covers and from where the floor slopes.',
      ],
      wetDeckRule,
      lifeguardRule,
    ],
    equipment: [
      counted(['tonące kółka', 'sinking rings'], 15),
      counted(['kosze lub wiaderka', 'baskets or buckets'], 3),
      optional(['okularki pływackie', 'swimming goggles']),
    ],
    diagram: [
      shallowStrip('głębokość 0,6 m', 'depth 0.6 m'),
      itemsAt('box', ...rowPoints([2], [25, 54, 83])),
      itemAt('ring', 24, 25, { color: 'red' }),
      itemAt('ring', 32, 42, { color: 'blue' }),
      itemAt('ring', 23, 57, { color: 'yellow' }),
      itemAt('ring', 31, 74, { color: 'green' }),
      itemAt('ring', 17, 91, { color: 'orange' }),
      numberedPlayersAt('A', [7, 39], [7, 68]),
      pointArrow('move', [10, 37], [21, 27]),
      pointArrow('move', [10, 69], [28, 74]),
    ],
  }),

  drill('game', 'sztafeta-z-rekwizytami', {
    numbers: { age: [7, 14], minutes: [10, 15], players: [6, 16], levels: 'bi', intensity: 3 },
    tags: 'sztafeta rekwizyty zabawa druzyna plywanie-zabawowe',
    title: ['Sztafeta z rekwizytami', 'Relay with props'],
    summary: [
      'Deska, makaron, piłka: w każdej rundzie płynie się z czymś innym, więc za każdym razem kto inny okazuje się najlepszy.',
      'Board, noodle, ball: each round is swum with something different, so someone new turns out best each time.',
    ],
    setup: [
      'Dwie równe drużyny, A i B, czekają w wodzie na osobnych torach. Na obu końcach każdego toru stoi na brzegu kosz. Deski i piłki leżą w bliższych koszach, makarony w dalszych, po jednej sztuce na osobę.',
      'Two even teams, A and B, wait in the water in separate lanes. A basket stands on the edge at both ends of each lane. Boards and balls are in the near baskets and noodles in the far ones, one per swimmer.',
    ],
    steps: [
      [
        'Runda z deską: płyń na samych nogach do drugiej ściany i włóż deskę do kosza. To znak do startu dla następnej osoby.',
        'Board round: kick to the far wall and put your board in the basket. That is the signal for the next swimmer to go.',
      ],
      [
        'Runda z makaronem: gdy wszyscy są po drugiej stronie i odpoczęli, wracajcie kolejno z makaronem pod pachami, pracując rękami jak do żabki.',
        'Noodle round: once everyone is across and rested, come back one by one with a noodle under your arms, pulling as in breaststroke.',
      ],
      [
        'Runda z piłką: płyń z głową nad wodą i popychaj piłkę przed sobą. W ręce wolno ją wziąć dopiero przy koszu.',
        'Ball round: swim with your head up, nudging the ball ahead of you. You may pick it up only at the basket.',
      ],
      [
        'Za wygraną rundę drużyna dostaje punkt. Drugi punkt dostaje każda drużyna, w której nikt nie ruszył za wcześnie.',
        'Winning a round earns a point. Every team in which nobody left early earns another.',
      ],
    ],
    coaching: [
      [
        'Każdą rundę niech najpierw pokaże jedno dziecko na kilku metrach. W hałasie pływalni pokaz działa lepiej niż opis.',
        'Have one child show each round over a few metres first. In a noisy pool a demonstration beats an explanation.',
      ],
      [
        'Jeśli jedna drużyna wygrywa o całą długość, zamień dwie osoby przed następną rundą.',
        'If one team wins by a whole length, swap two swimmers before the next round.',
      ],
    ],
    easier: [
      [
        'Przestaw kosze i pływajcie w poprzek płytkiej części, gdzie wolno stanąć.',
        'Move the baskets and race across the shallow end, where standing up is allowed.',
      ],
    ],
    harder: [
      [
        'W ostatniej rundzie płyń na plecach i wieź piłkę na desce.',
        'In the last round, swim on your back and carry the ball on a board.',
      ],
    ],
    mistakes: [
      ['Rzucanie rekwizytu do kosza z daleka.', 'Throwing the prop at the basket from a distance.'],
      ['Podciąganie się na linie torowej.', 'Pulling along the lane rope.'],
    ],
    safety: [
      [
        'Całą długość płyną tylko dzieci, które pokonują ją także bez rekwizytu. Czekający trzymają się brzegu; makaronami nikogo nie uderzamy.',
        'Only children who can swim the length without a prop race all of it. Those waiting hold the side, and noodles are never used for hitting.',
      ],
      wetDeckRule,
      lifeguardRule,
    ],
    equipment: [kickboards, noodles, gear.balls, counted(['kosze', 'baskets'], 4)],
    diagram: [
      itemsAt('box', ...rowPoints([3, 97], [lane2, lane5])),
      numberedPlayersAt('A', [8, 29], [8, 21], [12, 21]),
      numberedPlayersAt('B', [8, 79], [8, 71], [12, 71]),
      makeLaneOut(lane2, 12, 88),
      makeLaneOut(lane5, 12, 88),
    ],
    frames: [
      {
        caption: ['Runda druga: powrót z makaronem', 'Round two: back with a noodle'],
        elements: [
          numberedPlayersAt('A', [92, 21], [92, 29], [88, 29]),
          numberedPlayersAt('B', [92, 71], [92, 79], [88, 79]),
          itemsAt('rope', [74, 26], [74, 76]),
          makeLaneBack(lane2, 12, 88),
          makeLaneBack(lane5, 12, 88),
        ],
      },
      {
        caption: ['Runda trzecia: piłka popychana przed sobą', 'Round three: nudging the ball ahead'],
        elements: [itemsAt('ball', [22, 25], [22, 75]), makeLaneOut(lane2, 12, 88), makeLaneOut(lane5, 12, 88)],
      },
    ],
  }),

  drill('game', 'wyscig-z-wlasnym-czasem', {
    numbers: { age: [8, 99], minutes: [12, 18], players: [4, 18], levels: 'bia', intensity: 4 },
    tags: 'gra punkty rekord-osobisty motywacja druzyna',
    title: ['Wyścig z własnym czasem', 'Race your own time'],
    summary: [
      'Punkty dla drużyny zdobywa ten, kto poprawi własny wynik. Najwolniejszy pływak może tu przesądzić o zwycięstwie.',
      'You score for your team by beating your own time. Here the slowest swimmer can decide the match.',
    ],
    setup: [
      'Drużyny A i B mają po jednym torze i wypuszczają po jednej osobie naraz. Każdy wybiera styl na całą grę. Czasy mierzą pomocnicy na brzegu, a trener zapisuje je na tablicy.',
      'Teams A and B have a lane each and send one swimmer at a time. Everyone picks a stroke for the whole game. Helpers on the side do the timing and the coach puts the times on the board.',
    ],
    steps: [
      [
        'Przepłyń mocno 25 m ze startu z wody. Ten czas jest twoim wynikiem do pobicia; za pierwszą próbę nie ma punktów.',
        'Swim a hard 25 m from a push start. This is your time to beat; the first swim earns no points.',
      ],
      [
        'Odpoczywając co najmniej 2 minuty, wybierz z drużyną jedną rzecz do poprawy: odbicie, pracę nóg albo dopłynięcie.',
        'While you rest for at least 2 minutes, agree with your team on one thing to improve: the push-off, the kick or the finish.',
      ],
      [
        'Popłyń jeszcze dwa razy, z takim samym odpoczynkiem. Pobicie własnego najlepszego czasu daje 2 punkty, a wynik słabszy najwyżej o pół sekundy – 1 punkt.',
        'Swim twice more with the same rest. Beating your own best scores 2 points, and coming within half a second of it scores 1.',
      ],
      [
        'Zsumujcie punkty; w mniejszej drużynie wynik jednej wylosowanej osoby liczy się podwójnie. Kto się poprawił, mówi, co mu pomogło.',
        'Add up the points; in a smaller team one swimmer, drawn by lot, counts twice. Those who improved say what helped.',
      ],
    ],
    coaching: [
      [
        'Ogłaszaj różnicę, nie czas: „Pół sekundy lepiej!” cieszy każdego tak samo.',
        'Announce the difference, not the time: “Half a second better!” pleases everyone equally.',
      ],
      [
        'Jeśli ktoś celowo oszczędza się w pierwszej próbie, przyjmij jego czas z poprzednich zajęć.',
        'If someone holds back on purpose in the first swim, use their time from an earlier session.',
      ],
    ],
    easier: [
      [
        'Początkujący płyną pół długości, z deską i tam, gdzie mają grunt.',
        'Beginners swim half a length with a board, within their depth.',
      ],
    ],
    harder: [
      [
        'Płyń 50 m z nawrotem; dodatkowy punkt jest za odgadnięcie swojego czasu co do sekundy.',
        'Swim 50 m with a turn, and earn a bonus point for guessing your time to the second.',
      ],
    ],
    mistakes: [
      ['Oglądanie się na pływaka z drugiego toru.', 'Looking across at the swimmer in the other lane.'],
      [
        'Młócenie rękami, które skraca ruch i pogarsza czas.',
        'Thrashing the arms, which shortens the stroke and costs time.',
      ],
    ],
    safety: [
      [
        'Nie urywamy sekund pływaniem bez oddechu. Następna para rusza dopiero wtedy, gdy poprzednia jest przy ścianie.',
        'Never save seconds by swimming without breathing. The next pair goes only when the last has reached the wall.',
      ],
      lifeguardRule,
    ],
    equipment: [['stopery', 'stopwatches'], gear.scoreboard],
    diagram: [
      playerAt(3, lane2, 'A', '1'),
      playerAt(3, lane4, 'B', '1'),
      coachOnDeck,
      makeLaneOut(lane2),
      makeLaneOut(lane4),
      textAt(50, lane5, 'rekord = 2 pkt', 'own best = 2 pts'),
    ],
  }),

  drill('cooldown', 'luzne-plywanie-grzbietem', {
    numbers: { age: [8, 99], minutes: [4, 8], players: [1, 18], levels: 'bia', intensity: 1 },
    tags: 'wyciszenie grzbiet luzne-plywanie oddech barki',
    title: ['Cztery luźne długości', 'Four easy lengths'],
    summary: [
      'Wolne 100 m, głównie na plecach. Twarz jest nad wodą, więc oddech sam się uspokaja, a barki odpoczywają po kraulu.',
      'A slow 100 m, mostly on the back. With the face clear the breathing settles by itself and the shoulders recover from front crawl.',
    ],
    setup: [
      'Pływacy zostają na swoich torach i trzymają się prawej strony. Nikt nie mierzy czasu i nikt nie wyprzedza.',
      'Swimmers stay in their lanes and keep to the right. Nobody is timed and nobody overtakes.',
    ],
    steps: [
      [
        'Pierwszą długość płyń powolnym grzbietem. Rozluźnij dłoń za każdym razem, gdy wędruje nad wodą.',
        'Swim the first length as slow backstroke. Let your hand go limp each time it travels over the water.',
      ],
      [
        'Wróć na plecach, przenosząc obie ręce naraz. Po każdym pociągnięciu suń, aż skończysz wydech.',
        'Come back on your back, moving both arms together. After each pull, glide until you have finished breathing out.',
      ],
      [
        'Trzecią długość płyń na samych nogach, z dłońmi lekko wiosłującymi przy biodrach.',
        'Swim the third length on legs alone, with your hands sculling gently by your hips.',
      ],
      [
        'Czwartą popłyń dowolnym stylem, najciszej, jak umiesz. Przy ścianie zrób 5 długich wydechów do wody.',
        'Swim the fourth in any stroke, as quietly as you can. At the wall, breathe out slowly into the water 5 times.',
      ],
    ],
    coaching: [
      [
        'Uszy leżą w wodzie, wzrok idzie w sufit. Kto patrzy na stopy, zaczyna siadać.',
        'Ears lie in the water and eyes look at the ceiling. Anyone watching their feet starts to sit.',
      ],
      [
        'Puść przodem kogoś, kto umie płynąć wolno: reszta toru przejmie jego tempo.',
        'Let someone who can swim slowly lead: the rest of the lane will take their pace.',
      ],
    ],
    easier: [
      [
        'Przytul ósemkę do piersi i odpocznij po każdej długości.',
        'Hug a pull buoy to your chest and rest after every length.',
      ],
    ],
    harder: [
      [
        'Każdą długość grzbietem pokonaj o jeden ruch oszczędniej, bez mocniejszej pracy nóg.',
        'Take one stroke fewer on each backstroke length without kicking any harder.',
      ],
    ],
    mistakes: [['Pośpiech, żeby być pierwszym pod prysznicem.', 'Rushing to be first in the showers.']],
    safety: [
      [
        'Od chorągiewek płyń z ręką wyciągniętą ku ścianie. Nadzór trenera trwa, dopóki ostatnia osoba nie wyjdzie z wody.',
        'From the flags, keep one arm stretched towards the wall. The coach’s supervision lasts until the last swimmer is out of the water.',
      ],
      laneGapRule,
    ],
    equipment: [optional(['ósemka', 'pull buoy'])],
    diagram: [swimmersAtWall(lane2, lane4), outAndBack(lane2, lane4), textAt(50, lane3, '4 × 25 m')],
  }),

  drill('cooldown', 'plywanie-z-makaronem', {
    numbers: { age: [4, 12], minutes: [4, 8], players: [4, 16], levels: 'b', intensity: 1 },
    tags: 'wyciszenie unoszenie-sie makaron oddech dzieci',
    title: ['Hamak z makaronu', 'The noodle hammock'],
    summary: [
      'Dzieci leżą na wodzie podparte makaronem i słuchają własnego oddechu. Lekcja kończy się poczuciem, że woda niesie.',
      'The children lie on the water supported by a noodle and listen to their own breathing. The lesson ends with the feeling that water holds you up.',
    ],
    setup: [
      'Woda najwyżej do pasa. Każde dziecko ma makaron i tyle miejsca, by się położyć, nie dotykając ściany ani sąsiada. Trener stoi w wodzie tak, by widzieć wszystkie twarze.',
      'Water is no more than waist deep. Each child has a noodle and room to lie down without touching the wall or a neighbour. The coach stands in the water where every face can be seen.',
    ],
    steps: [
      [
        'Przełóż makaron za plecami, pod obiema pachami. Kucnij, aż barki schowają się w wodzie.',
        'Pass the noodle behind your back and under both arms. Crouch until your shoulders are under.',
      ],
      [
        'Odchyl głowę jak na poduszkę i pozwól stopom wypłynąć. Od razu przećwicz wstawanie: broda do piersi, kolana do brzucha, stopy na dno.',
        'Lay your head back as if on a pillow and let your feet drift up. Straight away, practise standing up again: chin to chest, knees to tummy, feet to the floor.',
      ],
      [
        'Połóż się znowu na 5 spokojnych oddechów. Poszukaj na suficie lampy i posłuchaj, jak szumi woda. Powtórz 3 razy.',
        'Lie back again for 5 calm breaths. Find a light on the ceiling and listen to the sound of the water. Do this 3 times.',
      ],
      [
        'Trener po kolei delikatnie kołysze każdy „hamak”. Ukołysane dziecko wstaje i czeka przy ścianie, aż wszyscy wyjdą razem.',
        'The coach gently rocks each “hammock” in turn. Once rocked, the child stands up and waits at the wall until everyone gets out together.',
      ],
    ],
    coaching: [
      [
        'Z uszami w wodzie dzieci cię nie słyszą. Umów się wcześniej, że dotknięcie ramienia znaczy „wstajemy”.',
        'With their ears under, the children cannot hear you. Agree beforehand that a touch on the shoulder means “stand up”.',
      ],
      [
        'Do spiętego dziecka podejdź od strony głowy i podłóż dłoń pod potylicę, tak by cię widziało.',
        'Go to a tense child’s head and put a hand beneath it, standing where they can see you.',
      ],
    ],
    easier: [
      [
        'Dziecko leży na brzuchu z makaronem pod pachami i brodą nad wodą.',
        'The child lies on their front with the noodle under their arms and their chin above the water.',
      ],
    ],
    harder: [
      ['Trzymaj makaron tylko dłońmi, nad brzuchem.', 'Hold the noodle with your hands only, above your tummy.'],
    ],
    mistakes: [
      [
        'Unoszenie głowy, przez które biodra toną, a makaron wyjeżdża spod pach.',
        'Lifting the head, which sinks the hips and lets the noodle slip out.',
      ],
    ],
    safety: [
      [
        'Makaron może się wysunąć, więc dzieci, które nie wstają samodzielnie, kładą się tylko przy dorosłym. Kto drży lub ma sine usta, wychodzi się ogrzać.',
        'A noodle can slip, so children who cannot stand up unaided lie back only beside an adult. Anyone shivering or blue-lipped gets out to warm up.',
      ],
      lifeguardRule,
    ],
    equipment: [onePerPerson(poolNoodles)],
    diagram: [
      shallowStrip('głębokość 0,6 m', 'depth 0.6 m'),
      playerAt(35, 56, 'coach', 'T'),
      playersAt('neutral', ...rowPoints([10, 24], [29, 56, 83])),
      itemAt('rope', 13, 29, { rot: 90 }),
      itemAt('rope', 27, 83, { rot: 90 }),
    ],
  }),

  drill('cooldown', 'rozciaganie-na-brzegu', {
    numbers: { age: [8, 99], minutes: [5, 8], players: [1, 24], levels: 'bia', intensity: 1 },
    tags: 'rozciaganie wyciszenie barki mobilnosc dom',
    familySafe: true,
    title: ['Rozciąganie po pływaniu', 'Stretching after the swim'],
    summary: [
      'Cztery spokojne pozycje dla barków, klatki piersiowej i nóg. Łatwo je zapamiętać i powtórzyć w domu.',
      'Four quiet positions for the shoulders, chest and legs, easy to remember and to repeat at home.',
    ],
    setup: [
      'Wytrzyjcie się, załóżcie koszulki i usiądźcie w rzędzie na materacach lub ręcznikach, w ciepłym miejscu. W domu wystarczy kawałek dywanu.',
      'Dry off, put on a T-shirt and sit in a row on mats or towels somewhere warm. At home a patch of carpet will do.',
    ],
    steps: [
      [
        'Barki (1): przełóż prostą rękę przed klatką piersiową i przyciągnij ją drugą, chwytając powyżej łokcia. Trzymaj 20 sekund na stronę.',
        'Shoulders (1): bring one straight arm across your chest and draw it in with the other, holding above the elbow. Stay for 20 seconds on each side.',
      ],
      [
        'Klatka piersiowa (2): spleć dłonie za plecami, ściągnij łopatki i unieś mostek na 5 oddechów.',
        'Chest (2): clasp your hands behind your back, draw the shoulder blades together and lift your breastbone for 5 breaths.',
      ],
      [
        'Tył nóg (3): wyprostuj jedną nogę, zadrzyj stopę i pochyl się ku niej z długimi plecami. Po 20 sekundach zmień nogę.',
        'Backs of the legs (3): straighten one leg, pull the toes up and lean towards it with a long back. Change legs after 20 seconds.',
      ],
      [
        'Przód ud (4): połóż się na boku, chwyć górną stopę i przybliż piętę do pośladka na 20 sekund. Zmień stronę, a potem powtórz całą czwórkę.',
        'Fronts of the thighs (4): lie on your side, take the top foot and ease the heel towards your seat for 20 seconds. Change sides, then repeat all four.',
      ],
    ],
    coaching: [
      [
        'Ma lekko ciągnąć w mięśniu, nie w stawie. Grymas na twarzy to znak, żeby odpuścić.',
        'There should be a mild pull in the muscle, not the joint. A grimace is the sign to ease off.',
      ],
      [
        'Pływacy często mają bardzo ruchome barki. Takim osobom wystarczy połowa zakresu.',
        'Swimmers often have very mobile shoulders. For them, half the range is enough.',
      ],
    ],
    easier: [
      [
        'Trzymaj ręcznik między dłońmi lub zaczep go o stopę, jeśli nie sięgasz.',
        'If you cannot reach, hold a towel between your hands or loop it round your foot.',
      ],
    ],
    harder: [
      [
        'Zostań w każdej pozycji 40 sekund i rozluźniaj się z każdym wydechem.',
        'Stay in each position for 40 seconds, softening with every breath out.',
      ],
    ],
    mistakes: [
      ['Sprężynowanie w skłonie.', 'Bouncing in the forward lean.'],
      ['Wyginanie krzyża przy przyciąganiu pięty.', 'Arching the lower back while drawing in the heel.'],
    ],
    safety: [
      [
        'Dzieci ćwiczą pod nadzorem dorosłego, na suchym podłożu z dala od wody. Nikt nikogo nie dociska; ból lub drętwienie kończy pozycję.',
        'Children stretch under adult supervision, on a dry surface away from the water. Nobody pushes anyone further; pain or numbness ends the stretch.',
      ],
    ],
    equipment: [['materace lub ręczniki', 'mats or towels']],
    surface: 'studio',
    diagram: [
      playerAt(50, 22, 'coach', 'T'),
      itemsAt('mat', ...rowPoints([18, 34, 50, 66, 82], [62])),
      playersAt('A', ...rowPoints([18, 34, 50, 66, 82], [62])),
      numbersAt(...rowPoints([38, 46, 54, 62], [38])),
    ],
  }),

  drill('cooldown', 'gwiazda-i-oddech', {
    numbers: { age: [5, 99], minutes: [4, 8], players: [1, 16], levels: 'bia', intensity: 1 },
    tags: 'wyciszenie unoszenie-sie gwiazda oddech zaufanie',
    title: ['Gwiazda na plecach', 'Star float'],
    summary: [
      'Leżenie na wodzie z szeroko rozłożonymi rękami i nogami. Wycisza po treningu i uczy odpoczywać tam, gdzie nie ma się czego chwycić.',
      'Lying on the water with arms and legs spread wide. It calms swimmers after training and teaches them to rest where there is nothing to hold.',
    ],
    setup: [
      'Płytka część basenu, co najmniej 2 m odstępu między ćwiczącymi. Trener stoi w wodzie przy ścianie. Większa grupa ćwiczy na zmianę, czwórkami; makarony leżą pod ręką.',
      'Use the shallow end, with at least 2 m between swimmers. The coach stands in the water by the wall. A larger group takes turns in fours; keep noodles to hand.',
    ],
    steps: [
      [
        'Stań przodem do ściany, zanurz barki, połóż tył głowy na wodzie i bardzo lekko odepchnij się nogami.',
        'Face the wall, sink your shoulders, lay the back of your head on the water and push off very gently.',
      ],
      [
        'Gdy się zatrzymasz, rozłóż ręce i nogi jak ramiona gwiazdy. Brzuch unieś ku sufitowi.',
        'When you stop moving, spread your arms and legs like the points of a star. Lift your tummy towards the ceiling.',
      ],
      [
        'Leż przez 5 oddechów. Zauważ, że wdech trochę cię unosi, a wydech opuszcza.',
        'Lie there for 5 breaths. Notice how breathing in lifts you a little and breathing out lowers you.',
      ],
      [
        'Żeby wstać, przyciągnij kolana, pochyl głowę i zagarnij wodę rękami do przodu. Wróć do ściany i zrób jeszcze 3 gwiazdy.',
        'To stand, tuck your knees, bring your head forwards and scoop the water forwards with your arms. Return to the wall and make 3 more stars.',
      ],
    ],
    coaching: [
      [
        'Komu toną nogi, ten niech przesunie ręce za głowę i ugnie kolana. U szczupłych osób to normalne.',
        'If the legs sink, move the arms beyond the head and bend the knees. It is normal in lean swimmers.',
      ],
      [
        'Podtrzymuj pod łopatkami i zawsze uprzedź, zanim zabierzesz dłoń.',
        'Support under the shoulder blades and always give warning before you take your hand away.',
      ],
    ],
    easier: [
      [
        'Podłóż jeden makaron pod łopatki, a drugi pod kolana.',
        'Put one noodle under the shoulder blades and another under the knees.',
      ],
    ],
    harder: [
      [
        'Przejdź powoli z gwiazdy w strzałkę i z powrotem, tak by woda nie zalała twarzy.',
        'Move slowly from a star to a streamline and back without letting water wash over your face.',
      ],
    ],
    mistakes: [
      [
        'Ręce trzymane nad powierzchnią, które wciskają resztę ciała pod wodę.',
        'Holding the arms above the surface, which pushes the rest of the body under.',
      ],
    ],
    safety: [
      [
        'Leżymy tylko twarzą do góry, stale oddychając, w miejscu z gruntem. Przy pierwszych próbach dorosły stoi tuż za głową ćwiczącego.',
        'Float only face up, breathing all the time and within your depth. For first attempts an adult stands just behind the swimmer’s head.',
      ],
      lifeguardRule,
    ],
    equipment: [optional(noodles)],
    diagram: [
      shallowStrip('głębokość 0,8 m', 'depth 0.8 m'),
      playerAt(3, 56, 'coach', 'T'),
      playersAt('neutral', ...rowPoints([18], [25, 45, 67, 87])),
      [25, 45, 67, 87].map((y) => pointArrow('swim', [3, y], [15, y])),
      itemAt('rope', 22, 25, { rot: 90 }),
      itemAt('rope', 22, 67, { rot: 90 }),
    ],
  }),
];
