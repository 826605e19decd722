/*
 * Builds a list of dance exercises with Polish and English texts, each written as plain data and
 * passed through one authoring function when the module loads. Small helpers turn coordinates into
 * dancers, arrows, rings and pairs, and the entries combine their results with direct notation
 * calls to make diagrams. A few layouts are built beforehand as constants, and some of these serve
 * more than one diagram or frame. Constants and calls run from top to bottom, so a layout must
 * stand above whatever uses it. Coordinates are literal numbers throughout, so moving a dancer
 * also means adjusting the arrows drawn from that place.
 */
import {
  circleZone,
  conesAt,
  counted,
  exerciseAuthoring,
  gear,
  itemAt,
  itemsAt,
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
} from '../notation';

/**
 * Binding both arguments once gives every entry below the same pair, so a single entry can't drift
 * from the others. The returned function then takes the part of the lesson, a slug and the body of
 * the exercise. The slugs in this list all differ and use plain lower-case letters with hyphens,
 * even where the Polish title has accents: "Zamrożony taniec" becomes zamrozony-taniec. Because
 * this is a const and the exported array calls it while the module is loading, it has to be
 * initialised above that array; moving it below would throw a ReferenceError on import.
 */
const drill = exerciseAuthoring('taniec', 'studio');

/**
 * Texts are pairs with Polish first and English second, and the same order holds for the titles,
 * steps, captions and equipment written inline below. Both halves are plain strings, so swapping
 * them would compile and simply show the wrong language. The annotation matters as well: without
 * it the literal would be inferred as an ordinary string array, losing the declared shape. The
 * pair is a constant because two technique exercises, the groove and the turns, list the same
 * item, and a change of wording here reaches both of them.
 */
const mirror: Text = ['lustro', 'mirror'];

/**
 * Takes the position only, so that the role and the letter for the teacher stay the same in each
 * diagram that calls it. The position carries meaning that the setup text repeats: in the groove
 * exercise the teacher is at (50, 18), in front of rows that start at y 40, while in the endurance
 * exercise (50, 80) is behind rows at 35 and 55. When the setup wording changes the teacher's
 * place, the coordinates have to follow by hand, since nothing ties the two together.
 */
function teacherAt(x: number, y: number) {
  // The third argument is the role and the fourth the letter on the marker. The snake game needs
  // the coach role with the letter L, to match the "leader (L)" in its setup text, so it calls
  // playerAt directly instead of using this helper. Changing the letter here therefore leaves that
  // diagram alone, but alters every diagram that goes through this function.
  return playerAt(x, y, 'coach', 'T');
}

/** Halves round away from zero, which keeps a ring symmetrical. */
function roundOffset(offset: number) {
  // Math.round sends halves towards positive infinity, so 25.5 becomes 26 but -25.5 becomes -25,
  // and opposite dancers would end up at unequal distances from the centre. Rounding the absolute
  // value and then restoring the sign gives 26 and -26. The ring of radius 17 meets this case,
  // because 1.5 × 17 is 25.5: around a centre at y 52 its two end dancers stand at 78 and 26,
  // where plain rounding would give 78 and 27. Zero stays zero, and a tiny negative remainder
  // gives -0, which changes nothing once it is added to a coordinate.
  return Math.sign(offset) * Math.round(Math.abs(offset));
}

/** Eight dancers on the rim of a circle zone; the studio is one and a half times as wide as it is deep. */
function ringOfDancers(x: number, y: number, radius: number) {
  // The mapper ignores the element, which is undefined for a bare length object, and works from
  // the index alone. The ring has eight dancers whatever player range the exercise states, so it
  // illustrates a circle and doesn't count the group. The result is an array that callers place as
  // one item beside single markers, so diagrams here hold nested lists. Each caller passes the
  // same centre and radius to circleZone, for example (50, 55, 18) to both; changing only one of
  // the two calls would lift the dancers off the drawn rim.
  return Array.from({ length: 8 }, (_, index) => {
    // Steps of a quarter of π are 45°, so indexes 0 to 7 go round once and an index of 8 would
    // land on the first dancer again. The length of 8 and the divisor of 4 belong together: a ring
    // of twelve, say, would need a divisor of 6. Index 0 lies at the centre's x plus the radius,
    // and index 2 at the centre's y plus the stretched radius. Cosine at index 2 isn't exactly
    // zero in floating point, but the later rounding removes the remainder.
    const angle = (index * Math.PI) / 4;
    // The radius counts in x units, and y is stretched by 1.5 so that the ring looks round in a
    // studio wider than it is deep. With centre (50, 55) and radius 18, index 1 gives 12.73 and
    // 19.09, rounded to 13 and 19, so the dancer stands at (63, 74); the whole ring spans x 32 to
    // 68 and y 28 to 82. Nothing is clamped, so the caller must leave one and a half radii free in
    // y. The cypher's arrow starts at (38, 34), which is exactly index 5 of its ring, so changing
    // that ring means moving the arrow too.
    return playerAt(x + roundOffset(radius * Math.cos(angle)), y + roundOffset(1.5 * radius * Math.sin(angle)));
  });
}

/** One straight move for each pair of points. */
function moves(...paths: [Point, Point][]) {
  // Spreading works because pointArrow takes the kind first and then its points one by one, while
  // the tuple type makes the compiler reject a path with one point or three. Routes with corners
  // therefore call pointArrow directly, as the waltz does with (35, 42), (35, 50), (28, 50), and
  // so does the balloon's arrow, whose kind is "pass". The arrows come back in the order given, as
  // one array that sits in a diagram as a single nested item. Calling this with no paths gives an
  // empty array.
  return paths.map((path) => pointArrow('move', ...path));
}

/** The leader, with the follower a step further from the mirror. */
function couple(x: number, y: number) {
  // The gap of 12 is repeated in the literal arrows of the waltz frames. couple(35, 42) puts L at
  // (35, 42) and F at (35, 54), and the two arrows start at exactly those points. Both dancers
  // move by +8 in y and -7 in x, ending at (28, 50) and (28, 62), which is just where couple(28,
  // 50) places them in the second frame. That frame's arrows then lead back to the first places
  // and close the box. A different gap here would detach F's arrows in both frames, so the numbers
  // have to change together.
  return [playerAt(x, y, 'A', 'L'), playerAt(x, y + 12, 'B', 'F')];
}

/**
 * The balloon's height is a separate argument so that each pair can be caught at a different
 * moment of the tap, while its x always follows from the pair. In the three calls the balloon's y
 * is smaller than the dancers' y by 10, 13 and 10. The first argument is the x of dancer A and not
 * the middle of the pair, so a pair reaches 12 units further towards larger x than the number
 * suggests, which matters when placing one near the edge or beside another.
 */
function balloonPair(x: number, y: number, balloonY: number) {
  // Half of the 12 between the partners puts the balloon midway, so the 6 has to change whenever
  // the 12 does. For balloonPair(20, 35, 25) this gives A at (20, 35), B at (32, 35) and the
  // balloon at (26, 25). The exercise's own arrows rely on these results: the pass towards the
  // next pair starts at (26, 28), close by that balloon, and the move starts at (20, 35), on
  // dancer A. The order of the three elements is A, B, balloon, returned as one list to nest in
  // the diagram.
  return [playerAt(x, y, 'A', 'A'), playerAt(x + 12, y, 'B', 'B'), itemAt('ball', x + 6, balloonY)];
}

/**
 * The first list holds x values and the second y values, and three columns by two rows make six
 * places, symmetrical about x 50. The circuit exercise calls the same helper and destructures each
 * point as [x, y] to draw its six areas. There the points are corners: an area at (10, 18)
 * measuring 14 by 20 has its centre at (17, 28), which is where its number goes. Those station
 * numbers are listed by hand because they run one way along the first row and back along the
 * second, following the arrows.
 */
const sixPlaces = rowPoints([20, 50, 80], [30, 65]);
/**
 * Dancers and mats are spread from the same points, so each mat lies exactly under its dancer and
 * moving a place above moves both. The array is built once, and the very same object is the
 * diagram of two exercises, the core holds and the floor stretch. A change to it shows in both, so
 * an exercise that needs something extra should get an array of its own; pushing an element into
 * this one would alter the other diagram as well.
 */
const sixOnMats = [playersAt('A', ...sixPlaces), itemsAt('mat', ...sixPlaces)];
/**
 * Four columns by two rows, again mirrored about x 50, since 16 and 84 as well as 38 and 62 add up
 * to 100. Only the points are kept here, unlike the ready-made layout above: the leg and hip
 * stretch spreads them twice in its own diagram, once for mats and once for dancers. Both uses
 * need the same list, or the dancers would slip off their mats.
 */
const eightPlaces = rowPoints([16, 38, 62, 84], [35, 68]);
/**
 * The order of the points gives each dancer a number, so 1 stands at x 20, 3 in the middle at 50
 * and 5 at 80. The formation exercise uses this one value both as its main diagram and in its
 * first frame. Later frames list their points by hand in the same order: number 4 goes from (65,
 * 68) to (58, 50) and then to (70, 50), while 5 goes from (80, 68) to (66, 62) and (50, 72).
 * Sorting those lists by position would renumber the dancers and contradict the steps, which name
 * them by number.
 */
const lineOfFive = numberedPlayersAt('A', ...rowPoints([20, 35, 50, 65, 80], [68]));

/**
 * Entries are grouped in lesson order: warm-up, technique, tactics, conditioning, game, cool-down.
 * Ranges such as age and minutes are written lowest first, and several setups repeat the minutes
 * in words, as the closing circle does with "4–6 min", so both must change together. An exercise
 * without a drawing says so with an explicit null, as the body scan does, whereas equipment,
 * familySafe and frames are simply left out when they don't apply. Frames continue each other:
 * where dancers stand in one should match where the previous frame's arrows led, to within a few
 * units in the formation exercise and exactly in the waltz.
 */
export default [
  drill('warmup', 'zamrozony-taniec', {
    numbers: { age: [4, 10], minutes: [6, 8], players: [4, 25], levels: 'b', intensity: 3 },
    tags: 'zabawa muzykalnosc zatrzymanie dzieci rozgrzewka',
    familySafe: true,
    title: ['Zamrożony taniec', 'Freeze dance'],
    summary: [
      'Dzieci tańczą, dopóki gra muzyka, i zamieniają się w lodowe figury, gdy cichnie – uczą się słuchać i zatrzymywać całe ciało naraz.',
      'The children dance while the music plays and turn into ice statues when it stops – they learn to listen and to halt the whole body at once.',
    ],
    setup: [
      'Dzieci stoją w całej sali co 2 m, nauczyciel pośrodku; muzyka 110–120 BPM. W domu: odsuń stolik i zatrzymuj ulubioną piosenkę.',
      'Children spread out 2 m apart with the teacher in the middle; music at 110–120 BPM. At home: move the table and pause a favourite song.',
    ],
    steps: [
      [
        'Próba: przy muzyce wszyscy tańczą w miejscu. Zatrzymaj ją po 15 s, zastygnij razem z dziećmi i policz szeptem do 3.',
        'Trial run: everyone dances on the spot. Stop the music after 15 s, freeze with the children and whisper a count of 3.',
      ],
      [
        'Śnieżynki: dzieci wędrują tanecznie ku środkowi i z powrotem. Zrób 4 pauzy, raz po 5 s, raz po 20 s, żeby nie dało się ich przewidzieć.',
        'Snowflakes: the children dance towards the middle and back. Pause 4 times, sometimes after 5 s and sometimes after 20 s, so that nobody can predict it.',
      ],
      [
        'Figury: przed każdą z 4 kolejnych pauz zamów kształt – wysoki sopel, małą śnieżkę, szeroką gwiazdę, bałwana. Nikt nie odpada.',
        'Statues: before each of the next 4 pauses, order a shape – a tall icicle, a little snowball, a wide star, a snowman. Nobody is ever out.',
      ],
      [
        'Odwilż: po ostatniej pauzie wychodzi słońce. Topnieją palce, ręce i kolana, aż na 8 wszyscy leżą jak kałuże.',
        'Thaw: after the last pause the sun comes out. Fingers, arms and knees melt until, on 8, everyone is lying in a puddle.',
      ],
    ],
    coaching: [
      ['Nie wołaj „stop” – sygnałem ma być sama cisza.', 'Do not call “stop” – the silence itself is the signal.'],
      [
        'Chwiejnej figurze podpowiedz ugięte kolana i szersze stopy.',
        'Suggest bent knees and wider feet to a wobbly statue.',
      ],
    ],
    easier: [
      [
        'Ściszaj muzykę stopniowo i unoś rękę przed każdą pauzą.',
        'Fade the music out and raise a hand before each pause.',
      ],
    ],
    harder: [
      ['Figura stoi 5 s na jednej nodze.', 'The statue stands on one leg for 5 s.'],
      ['Na odwrót: taniec w ciszy, bezruch przy muzyce.', 'Reverse it: dance in the silence, freeze to the music.'],
    ],
    mistakes: [
      ['Bieganie w kółko zamiast tańca.', 'Running in circles instead of dancing.'],
      ['Patrzenie na pilota zamiast słuchania muzyki.', 'Watching the remote instead of listening to the music.'],
    ],
    safety: [
      [
        'Tańczymy boso lub w baletkach, nie w śliskich skarpetkach; zastygamy bez rzucania się na kolana.',
        'Dance barefoot or in dance shoes, not in slippery socks; freeze without dropping onto the knees.',
      ],
    ],
    equipment: [
      ['głośnik z pilotem', 'speaker with a remote'],
      ['wesołe piosenki', 'cheerful songs'],
    ],
    diagram: [
      playersAt('A', [20, 30], [50, 30], [80, 30], [30, 55], [65, 55], [20, 80], [50, 80], [80, 80]),
      teacherAt(50, 55),
      moves(
        [
          [20, 30],
          [30, 38],
        ],
        [
          [80, 30],
          [72, 40],
        ],
        [
          [20, 80],
          [28, 70],
        ],
      ),
    ],
  }),

  drill('warmup', 'izolacje-w-kole', {
    numbers: { age: [9, 99], minutes: [8, 12], players: [4, 24], levels: 'bia', intensity: 2 },
    tags: 'izolacje rozgrzewka koordynacja jazz hip-hop',
    title: ['Izolacje w kole: głowa, barki, klatka, biodra', 'Isolations in a circle: head, shoulders, ribs, hips'],
    summary: [
      'Porusza się jedna część ciała, a reszta czeka, aż przyjdzie jej kolej – to rozgrzewa kręgosłup i daje kontrolę potrzebną w jazzie i hip-hopie.',
      'One part of the body moves while the rest waits its turn – this warms the spine and builds the control that jazz and hip-hop call for.',
    ],
    setup: [
      'Koło o średnicy około 5 m, przy dużej grupie szersze; nauczyciel w środku. Stopy równolegle, kolana miękkie, muzyka 90–100 BPM.',
      'A circle about 5 m across, wider for a big group, with the teacher in the middle. Feet parallel, knees soft, music at 90–100 BPM.',
    ],
    steps: [
      [
        'Głowa: 2×8 spojrzeń w prawo i w lewo, potem 2×8 skłonów ucha do barku, po 2 liczenia na ruch. Barki ani drgną.',
        'Head: 2×8 looking right and left, then 2×8 tilting ear to shoulder, 2 counts per move. The shoulders stay quite still.',
      ],
      [
        'Barki i klatka: przez 2×8 unoś barki na zmianę. Oprzyj dłonie na biodrach i przez 4×8 przesuwaj żebra w przód, w bok, w tył i w drugi bok.',
        'Shoulders and ribs: lift each shoulder in turn for 2×8. With hands on hips, slide the ribs front, side, back and side for 4×8.',
      ],
      [
        'Biodra: ugnij mocniej kolana i przez 4×8 prowadź miednicę po tych samych czterech punktach, a potem połącz je w koło w obie strony.',
        'Hips: bend the knees further and take the pelvis to the same four points for 4×8, then join them into a circle each way.',
      ],
      [
        'Łańcuch: głowa na 1–2, barki na 3–4, klatka na 5–6, biodra na 7–8. Powtórzcie 4 razy z góry na dół i 4 razy od dołu.',
        'Chain: head on 1–2, shoulders on 3–4, ribs on 5–6, hips on 7–8. Do it 4 times from the top down and 4 times from the bottom up.',
      ],
    ],
    coaching: [
      [
        'Patrz na to, co ma stać: gdy się rusza, zmniejsz zakres.',
        'Watch what should be still: if it moves, make the action smaller.',
      ],
      ['Co ćwiczenie obróć się do innej części koła.', 'Face a different part of the circle for each exercise.'],
    ],
    easier: [
      [
        'Ćwicz klatkę w siadzie, w którym biodra nie mogą pomagać.',
        'Practise the ribs sitting down, where the hips cannot join in.',
      ],
    ],
    harder: [
      ['Jeden ruch na każde liczenie.', 'One move on every count.'],
      ['Cały łańcuch podczas marszu po kole.', 'The whole chain while walking round the circle.'],
    ],
    mistakes: [
      ['Przechył tułowia zamiast przesunięcia żeber.', 'Tilting the trunk instead of sliding the ribs.'],
      ['Zablokowane kolana przy ruchu bioder.', 'Locked knees during the hip work.'],
    ],
    safety: [
      [
        'Nie zataczamy pełnych kół głową i nie odrzucamy jej w tył; szyja pracuje wolno także przy szybszej muzyce.',
        'No full head circles and no throwing the head back; the neck moves slowly even to faster music.',
      ],
    ],
    equipment: [['muzyka z wyraźnym bitem', 'music with a clear beat']],
    diagram: [circleZone(50, 55, 18), ringOfDancers(50, 55, 18), teacherAt(50, 55)],
  }),

  drill('warmup', 'echo-rytmiczne', {
    numbers: { age: [6, 99], minutes: [6, 10], players: [3, 24], levels: 'bia', intensity: 2 },
    tags: 'rytm echo pamiec muzykalnosc klaskanie',
    familySafe: true,
    title: ['Rytmiczne echo', 'Rhythm echo'],
    summary: [
      'Grupa odpowiada klaskaniem i tupaniem na krótkie rytmy, a potem sama je wymyśla – tak rośnie pamięć, na której opiera się nauka kroków.',
      'The group claps and stamps back short rhythms and then invents its own – this grows the memory on which learning steps depends.',
    ],
    setup: [
      'Grupa stoi w łuku 3–4 m przed nauczycielem, tak by każdy widział jego dłonie i stopy. Bez muzyki, puls około 90 BPM.',
      'The group stands in an arc 3–4 m from the teacher, where all can see the teacher’s hands and feet. No music; a pulse of about 90 BPM.',
    ],
    steps: [
      [
        'Puls: maszerujcie w miejscu i liczcie głośno do 4, aż wszystkie kroki zabrzmią jak jeden.',
        'Pulse: march on the spot, counting aloud to 4, until all the steps sound like one.',
      ],
      [
        'Dłonie: wyklaszcz rytm na 4, na przykład „ta, ta, ti-ti, ta”. Grupa powtarza go od razu na następne 4. Podaj 6 różnych rytmów.',
        'Hands: clap a 4-count rhythm, such as “ta, ta, ti-ti, ta”. The group repeats it on the very next 4. Give 6 different rhythms.',
      ],
      [
        'Całe ciało: w kolejnych 6 rytmach mieszaj tupnięcia, klepnięcia w uda i klaśnięcia. W dwóch zostaw jedno liczenie ciszy.',
        'Whole body: mix stamps, thigh pats and claps in the next 6 rhythms. In two of them leave one count silent.',
      ],
      [
        'Nowy głos: każdy po kolei, od lewego końca łuku, podaje własny rytm na 4, a wszyscy odpowiadają jak echo.',
        'New voice: starting from the left of the arc, each dancer gives a 4-count rhythm of their own and everyone echoes it.',
      ],
    ],
    coaching: [
      [
        'Gdy echo się rozsypie, podaj ten sam rytm jeszcze raz.',
        'When the echo falls apart, give the same rhythm again.',
      ],
      [
        'Ciszę pokaż rozłożeniem dłoni, żeby nikt jej nie skrócił.',
        'Show a rest by opening your hands so that nobody cuts it short.',
      ],
    ],
    easier: [
      ['Same klaśnięcia do wypowiadanych słów, na przykład imion.', 'Claps only, to spoken words such as names.'],
    ],
    harder: [
      ['Rytmy długie na 8 liczeń.', 'Rhythms 8 counts long.'],
      ['Echo tyłem do prowadzącego, tylko ze słuchu.', 'Echo with backs to the leader, by ear alone.'],
    ],
    mistakes: [
      ['Przyspieszanie z każdą odpowiedzią.', 'Speeding up with every answer.'],
      ['Wchodzenie, zanim prowadzący skończy.', 'Coming in before the leader has finished.'],
    ],
    safety: [
      [
        'Tupiemy lekko, całą stopą i z ugiętym kolanem; nie klaszczemy nikomu przy uchu.',
        'Stamp lightly with a flat foot and a bent knee; never clap beside anyone’s ear.',
      ],
    ],
    equipment: [optional(['bębenek', 'hand drum'])],
    diagram: [
      teacherAt(50, 25),
      playersAt('A', [20, 60], [35, 70], [50, 75], [65, 70], [80, 60]),
      pointArrow('move', [50, 31], [50, 48]),
    ],
  }),

  drill('warmup', 'spacer-przez-przestrzen', {
    numbers: { age: [7, 99], minutes: [6, 8], players: [4, 30], levels: 'bia', intensity: 2 },
    tags: 'przestrzen poziomy tempo rozgrzewka swiadomosc',
    familySafe: true,
    title: ['Spacer przez przestrzeń', 'Walking the space'],
    summary: [
      'Marsz w puste miejsca sali ze zmianami tempa, kierunku i poziomu na hasło – tancerze zaczynają widzieć grupę, zanim staną w układzie.',
      'Walking into the empty parts of the room, changing speed, direction and level on a call – dancers start to see the group before a routine.',
    ],
    setup: [
      'Cała wolna sala, co najmniej 6×8 m. Każdy staje osobno, twarzą w inną stronę; hasła podajesz spod ściany przez 6–8 min.',
      'The whole clear studio, at least 6×8 m. Everyone stands alone, facing a different way; call from the side for 6–8 min.',
    ],
    steps: [
      [
        'Wolne miejsce: wypatrz pusty kawałek podłogi, przejdź tam i od razu szukaj następnego. Na „stop” sprawdźcie, czy sala jest równo wypełniona.',
        'Empty space: spot a bare patch of floor, walk there and look for the next. On “stop”, check whether the room is evenly filled.',
      ],
      [
        'Tempo: 1 to zwolniony film, 2 zwykły krok, 3 szybki marsz. Przez 2 min zmieniaj numer co 10–15 s.',
        'Speed: 1 is slow motion, 2 a normal walk, 3 a brisk one. Change the number every 10–15 s for 2 min.',
      ],
      [
        'Poziomy: na „góra” idziemy na palcach, na „dół” w głębokim ugięciu, na „zwrot” ostro zmieniamy kierunek. Mieszaj hasła przez 2 min.',
        'Levels: on “high” walk on tiptoe, on “low” with deeply bent knees, on “turn” change direction sharply. Mix the calls for 2 min.',
      ],
      [
        'Bez haseł: gdy ktokolwiek stanie, stają wszyscy; gdy ktoś ruszy, rusza cała grupa. Spróbujcie 3 razy.',
        'No calls: when anyone stops, everyone stops; when someone sets off, so does the group. Try it 3 times.',
      ],
    ],
    coaching: [
      [
        'Wzrok na wysokości oczu – sąsiadów widać kątem oka.',
        'Eyes level – you see your neighbours from the corner of your eye.',
      ],
      [
        'Gdy grupa krąży jak na rondzie, każ przecinać środek.',
        'If the group circles like a roundabout, send them across the middle.',
      ],
    ],
    easier: [['Tylko dwa hasła: „idź” i „stop”.', 'Just two calls: “go” and “stop”.']],
    harder: [
      ['Dwa hasła naraz, na przykład „dół, tempo 1”.', 'Two calls at once, such as “low, speed 1”.'],
      ['To samo na połowie sali.', 'The same in half the room.'],
    ],
    mistakes: [
      ['Chodzenie krok w krok za koleżanką.', 'Trailing along behind a friend.'],
      ['Tłok na środku i puste narożniki.', 'A crowded middle and empty corners.'],
    ],
    safety: [
      [
        'Najszybsze tempo to nadal marsz; zostawiamy metr od lustra i mebli, a przed zwrotem patrzymy przez ramię.',
        'The top speed is still a walk; stay a metre from the mirror and furniture, and glance over your shoulder before turning.',
      ],
    ],
    equipment: [optional(gear.speaker)],
    diagram: [
      playersAt('A', [20, 30], [45, 25], [75, 35], [30, 60], [60, 60], [80, 80], [25, 85]),
      moves(
        [
          [20, 30],
          [35, 45],
        ],
        [
          [75, 35],
          [60, 50],
        ],
        [
          [25, 85],
          [40, 72],
        ],
        [
          [80, 80],
          [68, 70],
        ],
      ),
    ],
  }),

  drill('technique', 'plie-i-releve', {
    numbers: { age: [7, 99], minutes: [10, 15], players: [3, 20], levels: 'bia', intensity: 2 },
    tags: 'balet plie releve postawa technika',
    title: ['Plié i relevé przy drążku', 'Plié and relevé at the barre'],
    summary: [
      'Powolne ugięcia kolan i wspięcia na półpalce z dłońmi na drążku – z tego ustawienia nóg i pleców wyrasta później każdy skok i obrót.',
      'Slow knee bends and rises with the hands on the barre – every later jump and turn grows out of this alignment of the legs and back.',
    ],
    setup: [
      'Tancerze stoją przodem do drążka co 1,2 m, z dłońmi lekko opartymi. Nauczyciel patrzy ze środka sali; muzyka 3/4, około 90 BPM.',
      'Dancers face the barre 1.2 m apart, hands resting lightly on it. The teacher watches from the centre; music in 3/4, about 90 BPM.',
    ],
    steps: [
      [
        'Pozycja pierwsza: złącz pięty i obróć nogi od bioder na zewnątrz, tylko tyle, ile utrzymasz bez wysiłku. Rośnij czubkiem głowy przez 4 takty.',
        'First position: heels together, turn the legs out from the hips only as far as you can hold with ease. Grow through the crown for 4 bars.',
      ],
      [
        'Demi-plié: przez 2 takty uginaj kolana nad palcami stóp, przez 2 prostuj; pięty zostają na podłodze. Zrób 4 w pierwszej pozycji i 4 w drugiej, ze stopami w rozkroku.',
        'Demi-plié: bend the knees over the toes for 2 bars and straighten for 2, heels on the floor. Do 4 in first position and 4 in second, with the feet apart.',
      ],
      [
        'Relevé: na prostych nogach wznieś się na półpalce, wytrzymaj 2 takty i bezgłośnie opuść pięty. Po 4 razy w obu pozycjach.',
        'Relevé: rise onto the balls of the feet with straight legs, hold for 2 bars and lower the heels silently. Do 4 in each position.',
      ],
      [
        'Połączenie: plié, wyprost, relevé, opuszczenie – 4 razy. W ostatnim relevé unieś dłonie nad drążek i stój 5 s.',
        'Together: plié, stretch, relevé, lower – 4 times. In the last relevé lift your hands off the barre and balance for 5 s.',
      ],
    ],
    coaching: [
      [
        'Kolano idzie nad drugi palec; jeśli nie, zwęź wykręcenie.',
        'The knee tracks over the second toe; if not, reduce the turnout.',
      ],
      ['Plecy zjeżdżają pionowo, jak po ścianie.', 'The back slides straight down, as if along a wall.'],
      [
        'W relevé ciężar leży między dużym a drugim palcem.',
        'In relevé the weight sits between the big and second toes.',
      ],
    ],
    easier: [['Stopy równolegle i niskie półpalce.', 'Feet parallel and a low rise.']],
    harder: [
      ['Bokiem do drążka, z wolną ręką w drugiej pozycji.', 'Side-on to the barre, free arm in second position.'],
      ['Całe połączenie na środku sali, bez podparcia.', 'The whole combination in the centre, without support.'],
    ],
    mistakes: [
      ['Wypięte pośladki w plié.', 'Sticking the seat out in the plié.'],
      ['Kostki uciekające na zewnątrz w relevé.', 'Ankles rolling outwards in the relevé.'],
    ],
    safety: [
      [
        'Nigdy nie dokręcaj komuś stóp na siłę; bez point i bez wieszania się na drążku; ból kolana kończy ćwiczenie.',
        'Never force anyone’s feet further out; no pointe shoes and no hanging on the barre; knee pain ends the exercise.',
      ],
    ],
    equipment: [
      ['drążek lub stabilne krzesła', 'barre or sturdy chairs'],
      ['muzyka fortepianowa', 'piano music'],
    ],
    diagram: [playersAt('A', ...rowPoints([6], [18, 30, 42, 54, 66, 78])), teacherAt(50, 50)],
  }),

  drill('technique', 'groove-bounce-rock', {
    numbers: { age: [8, 99], minutes: [10, 15], players: [4, 25], levels: 'bi', intensity: 3 },
    tags: 'hip-hop groove bounce rytm technika',
    title: ['Groove: bounce i rock', 'Groove: bounce and rock'],
    summary: [
      'Sprężynowanie w kolanach i kołysanie tułowia, najpierw w miejscu, potem z krokiem – dzięki nim nawet prosty ruch wygląda jak hip-hop.',
      'Springing in the knees and rocking the torso, first on the spot and then with a step – they make even a simple move look like hip-hop.',
    ],
    setup: [
      'Rzędy przodem do lustra, odstępy 2 m, nauczyciel przed grupą. Hip-hop z wyraźnym werblem, 85–95 BPM.',
      'Rows facing the mirror, 2 m apart, with the teacher in front. Hip-hop with a clear snare at 85–95 BPM.',
    ],
    steps: [
      [
        'Bounce: stań na szerokość bioder i na każdy bit opadnij w kolanach, a między bitami wróć. Tańcz 8×8, z całkiem luźnymi rękami i głową.',
        'Bounce: stand hip-width apart, drop through the knees on every beat and come up in between. Dance 8×8 with arms and head quite loose.',
      ],
      [
        'Rock: nie gubiąc bounce’u, kołysz tułowiem w przód na 1 i w tył na 2. Po 4×8 zmień na kołysanie z boku na bok.',
        'Rock: keep the bounce and rock the torso forwards on 1 and back on 2. After 4×8, change to rocking from side to side.',
      ],
      [
        'Z krokiem: przez 1×8 idź z bounce’em krokiem dostawnym w tył i w przód, przez 1×8 tańcz rock w miejscu. Powtórz 6 razy, w połowie zmieniając rzędy.',
        'With a step: bounce a step-touch back and forwards for 1×8, then rock on the spot for 1×8. Do it 6 times, changing rows halfway.',
      ],
      [
        'Koło: odwróćcie się od lustra i stańcie w kręgu. Każdy tańczy w środku 1×8 po swojemu, a reszta trzyma bounce.',
        'Circle: turn away from the mirror and make a ring. Each dancer takes 1×8 in the middle their own way while the rest keep the bounce.',
      ],
    ],
    coaching: [
      ['Na bicie wszystkie głowy w lustrze są na dole.', 'On the beat, every head in the mirror is down.'],
      ['Kto zgubił puls, wraca do samego kiwania głową.', 'Anyone who loses the pulse goes back to just nodding.'],
    ],
    easier: [
      [
        'Sam bounce co drugi bit, z klaśnięciem na werbel.',
        'Just the bounce on every other beat, clapping on the snare.',
      ],
    ],
    harder: [
      ['Co 1×8 zmiana akcentu: raz w dół, raz w górę.', 'Switch the accent every 1×8: down, then up.'],
      ['Rock z ćwierćobrotem co 2 liczenia.', 'Rock with a quarter turn every 2 counts.'],
    ],
    mistakes: [
      ['Podskakiwanie zamiast uginania kolan.', 'Hopping instead of bending the knees.'],
      ['Bounce znikający przy pierwszym kroku.', 'A bounce that vanishes with the first step.'],
    ],
    safety: [
      [
        'Tańczymy w zawiązanych butach sportowych; kolana uginają się nad stopami i nie prostują się z szarpnięciem.',
        'Dance in laced trainers; the knees bend over the feet and never snap straight.',
      ],
    ],
    equipment: [gear.speaker, mirror],
    diagram: [
      playersAt('A', ...rowPoints([25, 50, 75], [40, 62, 84])),
      teacherAt(50, 18),
      moves(
        [
          [25, 40],
          [25, 46],
        ],
        [
          [75, 40],
          [75, 46],
        ],
      ),
    ],
  }),

  drill('technique', 'obroty-spotting', {
    numbers: { age: [9, 99], minutes: [12, 18], players: [3, 20], levels: 'bia', intensity: 3 },
    tags: 'obroty spotting piruet rownowaga technika',
    title: ['Obroty: punkt, oś, przekątna', 'Turns: spot, axis, diagonal'],
    summary: [
      'Od szybkiego powrotu głowy przez równowagę na jednej nodze do obrotów po przekątnej – tancerz kręci się prosto i wie, gdzie skończy.',
      'From a quick return of the head through balance on one leg to turns along the diagonal – the dancer spins upright and knows where to end.',
    ],
    setup: [
      'Zaczynamy przed lustrem, co 2 m. Pachołki wyznaczają przekątną; nad dalszym wybierz punkt na wysokości oczu.',
      'Begin at the mirror, 2 m apart. Cones mark the diagonal; choose a spot at eye level above the far one.',
    ],
    steps: [
      [
        'Punkt: patrz sobie w oczy w lustrze i obracaj się drobnymi krokami. Głowa zostaje jak najdłużej, a potem wraca pierwsza. Po 4 obroty w każdą stronę.',
        'Spot: look into your own eyes in the mirror and turn with tiny steps. The head stays as long as it can, then gets back first. Do 4 turns each way.',
      ],
      [
        'Oś: z plié wejdź na półpalce jednej nogi, drugą stopę przyłóż do kolana, ręce zaokrąglij przed sobą. Wytrzymaj 3 s, po 4 razy na nogę.',
        'Axis: from a plié rise on one leg, bring the other foot to the knee and round the arms in front. Hold for 3 s, 4 times on each leg.',
      ],
      [
        'Obrót: w tej pozycji zrób 4 razy po 90°, potem 2 razy po 180°, a jeśli stoisz pewnie – pełny piruet. Powtórz w drugą stronę.',
        'Turn: in that position do 4 turns of 90°, then 2 of 180° and, if you are steady, a full pirouette. Repeat the other way.',
      ],
      [
        'Przekątna: z kolejki w rogu idź ku dalszemu pachołkowi, robiąc pół obrotu na każdy krok. Po 4 obrotach stań, odszukaj punkt i wróć wzdłuż ściany. Po 2 przejścia na stronę.',
        'Diagonal: from the queue in the corner travel towards the far cone, half a turn per step. After 4 turns stop, find your spot and return along the wall. Go twice on each side.',
      ],
    ],
    coaching: [
      [
        'Pokaż przy punkcie kilka palców i zapytaj, ile ich było.',
        'Hold up some fingers by the spot and ask how many there were.',
      ],
      ['Broda poziomo – przechylona głowa ściąga z osi.', 'Chin level – a tilted head pulls you off your axis.'],
      [
        'Kto wypada z obrotu, zwykle potrzebuje mniej zamachu.',
        'A dancer who falls out of the turn usually needs less wind-up.',
      ],
    ],
    easier: [
      [
        'Obroty na całych stopach, z krokiem marszu po każdym.',
        'Turn on flat feet, with a walking step after each turn.',
      ],
    ],
    harder: [
      ['Cała przekątna w obrotach chaînés, bez zatrzymania.', 'The whole diagonal in chaînés without stopping.'],
      ['Podwójny piruet zakończony nieruchomą pozą.', 'A double pirouette ending in a still pose.'],
    ],
    mistakes: [
      ['Wzrok wbity w podłogę.', 'Eyes fixed on the floor.'],
      ['Ręce zostające za tułowiem.', 'Arms trailing behind the body.'],
    ],
    safety: [
      [
        'Następna osoba rusza, gdy poprzednia minie środek; przy zawrotach głowy stań i patrz w jeden punkt; buty muszą dać się obrócić na podłodze.',
        'The next dancer goes when the last has passed the middle; if dizzy, stand and look at one spot; shoes must be able to pivot on the floor.',
      ],
    ],
    equipment: [mirror, counted(gear.cones, 2)],
    diagram: [
      conesAt([10, 90], [90, 20]),
      playersAt('A', [14, 86], [21, 90], [28, 94]),
      pointArrow('move', [14, 86], [35, 66], [55, 46], [75, 28]),
    ],
  }),

  drill('technique', 'krok-podstawowy-walca', {
    numbers: { age: [10, 99], minutes: [12, 18], players: [4, 24], levels: 'bi', intensity: 2 },
    tags: 'walc pary taniec-towarzyski rama technika',
    title: ['Kwadrat walca w parach', 'The waltz box step in couples'],
    summary: [
      'Sześć kroków po kwadracie w rytmie na trzy, najpierw osobno, potem w ramie – para uczy się ruszać razem bez patrzenia pod nogi.',
      'Six steps round a square in triple time, first apart and then in hold – the couple learn to move together without watching their feet.',
    ],
    setup: [
      'Pary co 3 m: osoba prowadząca (L) tyłem do lustra, podążająca (F) naprzeciw niej. Wolny walc 3/4, 84–90 BPM.',
      'Couples 3 m apart: the leader (L) with their back to the mirror, the follower (F) facing them. A slow waltz in 3/4 at 84–90 BPM.',
    ],
    steps: [
      [
        'Na 1–3, jeszcze bez trzymania: L idzie lewą w przód, prawą w bok i dostawia lewą. F idzie prawą w tył, lewą w bok i dostawia prawą.',
        'On 1–3, not yet in hold: L steps left foot forwards, right to the side and closes the left. F steps right foot back, left to the side and closes the right.',
      ],
      [
        'Na 4–6: L idzie prawą w tył, lewą w bok i dostawia prawą; F lewą w przód, prawą w bok i dostawia lewą. Zatańczcie 8 kwadratów, licząc głośno.',
        'On 4–6: L steps right foot back, left to the side and closes the right; F steps left forwards, right to the side and closes the left. Dance 8 boxes, counting aloud.',
      ],
      [
        'Rama: prawa dłoń L leży na łopatce F, lewa dłoń F na ramieniu L, wolne dłonie łączą się z boku. Stańcie lekko przesunięci w swoje lewo i zróbcie 8 kwadratów.',
        'Frame: L’s right hand is on F’s shoulder blade, F’s left on L’s upper arm, free hands joined at the side. Stand slightly to your own left and dance 8 boxes.',
      ],
      [
        'Z muzyką: tańczcie 2 min, miękko uginając kolana na 1 i unosząc się na 2–3. Potem zamieńcie się rolami albo partnerami.',
        'With music: dance for 2 min, softening the knees on 1 and rising on 2–3. Then swap roles or partners.',
      ],
    ],
    coaching: [
      ['Na 3 i 6 przenieś ciężar na dostawioną stopę.', 'On 3 and 6, put your weight on the closing foot.'],
      ['Prowadzi tułów; łokcie zostają tam, gdzie były.', 'The body leads; the elbows stay where they were.'],
    ],
    easier: [
      [
        'Trzymanie za obie dłonie, po kwadracie wyklejonym taśmą.',
        'A two-hand hold, following a square taped on the floor.',
      ],
    ],
    harder: [
      ['Obrót o 90° w lewo w każdej połowie kwadratu.', 'A 90° turn to the left in each half of the box.'],
      ['L zatrzymuje się bez uprzedzenia, a F ma to wyczuć.', 'L pauses without warning and F has to feel it.'],
    ],
    mistakes: [
      ['Dwa kroki z rzędu tą samą nogą.', 'Two steps in a row with the same foot.'],
      ['Omijanie stóp partnera szerokim krokiem.', 'Stepping wide to avoid the partner’s feet.'],
    ],
    safety: [
      [
        'Kroki dopasowujemy do niższej osoby; kto nie chce bliskiego trzymania, tańczy za dłonie.',
        'Match the steps to the shorter dancer; anyone who does not want a close hold dances hand in hand.',
      ],
    ],
    equipment: [gear.speaker, ['nagranie wolnego walca', 'slow waltz recording']],
    diagram: [couple(35, 42), couple(70, 42)],
    frames: [
      {
        caption: ['1–3: L w przód i w prawo, F w tył i w lewo', '1–3: L forwards and right, F back and left'],
        elements: [
          couple(35, 42),
          pointArrow('move', [35, 42], [35, 50], [28, 50]),
          pointArrow('move', [35, 54], [35, 62], [28, 62]),
        ],
      },
      {
        caption: ['4–6: L w tył i w lewo, F w przód i w prawo', '4–6: L back and left, F forwards and right'],
        elements: [
          couple(28, 50),
          pointArrow('move', [28, 50], [28, 42], [35, 42]),
          pointArrow('move', [28, 62], [28, 54], [35, 54]),
        ],
      },
    ],
  }),

  drill('tactics', 'formacje-i-przejscia', {
    numbers: { age: [10, 99], minutes: [12, 18], players: [6, 20], levels: 'ia', intensity: 3 },
    tags: 'formacje przejscia zespol scena choreografia',
    title: ['Formacje: linia, trójkąt, romb', 'Formations: line, triangle, diamond'],
    summary: [
      'Trzy ustawienia sceniczne i po jednej ósemce na każde przejście – zespół uczy się docierać na miejsca równocześnie i bez zderzeń.',
      'Three stage shapes with one count of eight for each change – the team learns to arrive in place at the same moment and without collisions.',
    ],
    setup: [
      'Zespoły po 5 osób tańczą na zmianę; pozostali patrzą od lustra i wchodzą za wybrany numer. Oznacz miejsca taśmą; muzyka 100 BPM.',
      'Teams of 5 take turns; the others watch from the mirror and step in for a number. Tape the places; music at 100 BPM.',
    ],
    steps: [
      [
        'Trójkąt: z linii, w której stoicie co 2 m, na 8 liczeń numer 3 wychodzi na czubek, 2 i 4 stają ukosem za nim, a 1 i 5 zamykają podstawę.',
        'Triangle: from a line spaced 2 m apart, in 8 counts number 3 walks to the tip, 2 and 4 stand diagonally behind, and 1 and 5 close the base.',
      ],
      [
        'Romb: na kolejne 8 numer 2 idzie na przód, 3 cofa się na środek, 1 i 4 zajmują boki, a 5 przechodzi na tył.',
        'Diamond: in the next 8, number 2 goes to the front, 3 backs into the centre, 1 and 4 take the sides and 5 moves to the back.',
      ],
      [
        'Linia: na trzecie 8 wszyscy wracają na swoje miejsca. Drogi 4 i 5 się krzyżują, więc 5 rusza od razu, a 4 przepuszcza tę osobę.',
        'Line: in the third 8 everyone returns to their place. The paths of 4 and 5 cross, so 5 sets off at once and 4 gives way.',
      ],
      [
        'Całość: przejdźcie cykl 2 razy marszem i 3 razy z muzyką, stojąc 1×8 w każdej formacji. Widzowie mówią, który kształt był najczytelniejszy.',
        'All together: walk the cycle twice, then do it 3 times to music, holding each shape for 1×8. The watchers say which shape was clearest.',
      ],
    ],
    coaching: [
      ['Krótka droga to małe kroki: wszyscy docierają na 8.', 'A short path means small steps: everyone arrives on 8.'],
      [
        'Równaj do osoby na środku, nie do taśmy pod nogami.',
        'Line up on the dancer in the centre, not on the tape underfoot.',
      ],
    ],
    easier: [
      ['Tylko linia i trójkąt, po 2×8 na przejście.', 'Only the line and the triangle, with 2×8 for each change.'],
    ],
    harder: [
      [
        'Przejścia krokiem z układu, bez oznaczeń na podłodze.',
        'Travel with a step from the routine and no floor marks.',
      ],
      ['Cały cykl tyłem do lustra.', 'The whole cycle facing away from the mirror.'],
    ],
    mistakes: [
      ['Dobieganie na miejsce i czekanie.', 'Running into place and waiting.'],
      ['Poprawianie ustawienia po ósemce.', 'Shuffling into position after the eight.'],
    ],
    safety: [
      [
        'Każde skrzyżowanie dróg przejdźcie najpierw wolno; kto się cofa, sprawdza wcześniej, czy ma za sobą miejsce.',
        'Walk every crossing slowly first; anyone travelling backwards checks beforehand that the way is clear.',
      ],
    ],
    equipment: [gear.maskingTape, ['muzyka do układu', 'music for the routine']],
    diagram: [lineOfFive],
    frames: [
      {
        caption: ['Z linii do trójkąta na 8 liczeń', 'From line to triangle in 8 counts'],
        elements: [
          lineOfFive,
          moves(
            [
              [22, 66],
              [34, 62],
            ],
            [
              [36, 65],
              [42, 50],
            ],
            [
              [50, 65],
              [50, 38],
            ],
            [
              [64, 65],
              [58, 50],
            ],
            [
              [78, 66],
              [66, 62],
            ],
          ),
        ],
      },
      {
        caption: ['Z trójkąta do rombu na 8 liczeń', 'From triangle to diamond in 8 counts'],
        elements: [
          numberedPlayersAt('A', [34, 62], [42, 50], [50, 38], [58, 50], [66, 62]),
          moves(
            [
              [33, 58],
              [30, 52],
            ],
            [
              [43, 46],
              [49, 31],
            ],
            [
              [50, 41],
              [50, 49],
            ],
            [
              [61, 50],
              [68, 50],
            ],
            [
              [63, 64],
              [53, 71],
            ],
          ),
        ],
      },
      {
        caption: ['Z rombu z powrotem do linii na 8 liczeń', 'From diamond back to line in 8 counts'],
        elements: [
          numberedPlayersAt('A', [30, 50], [50, 28], [50, 50], [70, 50], [50, 72]),
          moves(
            [
              [29, 54],
              [21, 65],
            ],
            [
              [49, 32],
              [36, 65],
            ],
            [
              [50, 54],
              [50, 65],
            ],
            [
              [69, 54],
              [66, 65],
            ],
            [
              [54, 72],
              [77, 69],
            ],
          ),
        ],
      },
    ],
  }),

  drill('tactics', 'liczenie-osemek-i-akcenty', {
    numbers: { age: [9, 99], minutes: [10, 15], players: [3, 24], levels: 'bia', intensity: 2 },
    tags: 'muzykalnosc osemki akcenty rytm sluch',
    familySafe: true,
    title: ['Ósemki i akcenty', 'Eights and accents'],
    summary: [
      'Grupa odnajduje w utworze jedynkę, rysuje jego mapę i dobiera ruch do mocnych miejsc – dzięki temu wchodzi w muzykę bez odliczania.',
      'The group finds the one in a track, maps it and fits movement to its strong moments – so they can come in without being counted in.',
    ],
    setup: [
      'Grupa stoi w łuku przed nauczycielem. Wybierz minutę utworu w tempie 100–120 BPM, z wyraźną zwrotką i refrenem.',
      'The group stands in an arc facing the teacher. Choose a minute of a track at 100–120 BPM with a clear verse and chorus.',
    ],
    steps: [
      [
        'Jedynka: maszerujcie w pulsie, licząc do 8, i klaszczcie tylko na 1. W połowie nagrania nauczyciel przestaje liczyć.',
        'The one: march to the pulse, counting to 8, and clap only on 1. Halfway through the recording the teacher stops counting.',
      ],
      [
        'Mapa: przy drugim słuchaniu stawiajcie kreskę za każdą ósemkę. Zaznaczcie, gdzie kończy się wstęp, a gdzie zaczyna refren.',
        'Map: on the second listen, make a tally mark for every eight. Mark where the intro ends and where the chorus begins.',
      ],
      [
        'Akcenty: znajdźcie w refrenie 2 mocne dźwięki i ustalcie, na które liczenia wypadają. Każdy dobiera do nich ostry ruch lub pozę.',
        'Accents: find 2 strong sounds in the chorus and work out which counts they fall on. Everyone picks a sharp move or pose for them.',
      ],
      [
        'Taniec: we wstępie stoimy, w zwrotce tańczymy krok dostawny, w refrenie dodajemy akcenty. Zróbcie to 3 razy, ostatni raz bez liczenia.',
        'Dance: stand still in the intro, step-touch in the verse and add the accents in the chorus. Do it 3 times, the last without counting.',
      ],
    ],
    coaching: [
      ['Jedynkę często zapowiada przejście perkusji.', 'A drum fill often announces the one.'],
      [
        'Poza ma być gotowa na dźwięk, więc rusz chwilę wcześniej.',
        'The pose must land on the sound, so set off just before it.',
      ],
    ],
    easier: [['Sam refren i jeden akcent, zawsze na 1.', 'Just the chorus and one accent, always on 1.']],
    harder: [
      ['Akcenty między liczeniami, na „i”.', 'Accents between the counts, on the “and”.'],
      ['Odszukanie jedynki w utworze w metrum 7/8.', 'Finding the one in a track in 7/8 time.'],
    ],
    mistakes: [
      ['Mylenie piątki z jedynką.', 'Mistaking the five for the one.'],
      ['Liczenie sylab wokalu zamiast pulsu.', 'Counting the singer’s syllables instead of the pulse.'],
    ],
    safety: [
      [
        'Muzyka gra tak, by było słychać liczenie; przed tańcem odłóżcie pisaki i rozsuńcie się na długość rąk.',
        'Keep the music low enough to hear the counting; before dancing, put the pens away and spread out to arm’s length.',
      ],
    ],
    equipment: [
      ['nagranie ze zwrotką i refrenem', 'track with a verse and chorus'],
      ['kartki i pisaki', 'paper and felt pens'],
    ],
    diagram: [teacherAt(50, 25), playersAt('A', [20, 65], [35, 74], [50, 78], [65, 74], [80, 65])],
  }),

  drill('tactics', 'kanon-i-unisono', {
    numbers: { age: [9, 99], minutes: [12, 18], players: [6, 24], levels: 'ia', intensity: 3 },
    tags: 'kanon unisono precyzja zespol choreografia',
    title: ['Unisono i kanon', 'Unison and canon'],
    summary: [
      'Jedna fraza tańczona równo przez wszystkich, a potem z opóźnieniem, rzędami i parami – każdy uczy się trzymać własne liczenie w grupie.',
      'One phrase danced by all as one and then staggered, by rows and by pairs – each dancer learns to hold their own count within the group.',
    ],
    setup: [
      'Trzy rzędy przodem do lustra, oznaczone 1, 2 i 3, w odstępach 2 m. Muzyka o równym pulsie, 100–110 BPM.',
      'Three rows facing the mirror, numbered 1, 2 and 3 and spaced 2 m apart. Music with a steady pulse at 100–110 BPM.',
    ],
    steps: [
      [
        'Fraza: na 1–2 ręce w górę, na 3–4 wypad w prawo, na 5–6 obrót z powrotem, na 7–8 przysiad i zatrzymanie. Ustalcie, gdzie są dłonie i wzrok.',
        'Phrase: arms up on 1–2, lunge right on 3–4, turn back to place on 5–6, crouch and hold on 7–8. Agree where the hands and eyes go.',
      ],
      [
        'Unisono: zatańczcie ją razem 4 razy. Po każdym razie wyrównajcie jeden szczegół, na przykład wysokość rąk.',
        'Unison: dance it together 4 times. After each, match one detail, such as the height of the arms.',
      ],
      [
        'Kanon rzędami: rząd 1 zaczyna na 1, rząd 2 cztery liczenia później, rząd 3 po następnych czterech. Kto skończył, trwa w pozie. Powtórzcie 3 razy, zmieniając rzędy.',
        'Canon by rows: row 1 starts on 1, row 2 four counts later and row 3 after four more. Hold the pose when you finish. Do it 3 times, rotating the rows.',
      ],
      [
        'Kanon parami: sąsiedzi tworzą pary, które wchodzą co 2 liczenia, od pierwszego rzędu. Gdy ostatnia para skończy, od najbliższej jedynki wszyscy tańczą unisono.',
        'Canon by pairs: neighbours pair up and enter every 2 counts, from the front row back. Once the last pair has finished, wait for the next 1 and everyone dances in unison.',
      ],
    ],
    coaching: [
      ['Licz od własnego wejścia, nie od ruchu sąsiada.', 'Count from your own entry, not from your neighbour’s move.'],
      [
        'Zatrzymaj grupę na 4 – różnice widać jak na zdjęciu.',
        'Stop the group on 4 – differences show as in a photograph.',
      ],
    ],
    easier: [['Dwie grupy, druga wchodzi po pełnej ósemce.', 'Two groups, the second entering after a full eight.']],
    harder: [
      [
        'Fala: każda osoba rusza jedno liczenie po poprzedniej.',
        'A ripple: each dancer starts one count after the last.',
      ],
      [
        'Kanon od ostatniego rzędu, bez podglądania w lustrze.',
        'A canon led by the back row, with no peeking in the mirror.',
      ],
    ],
    mistakes: [
      ['Doganianie rzędu, który zaczął wcześniej.', 'Catching up with the row that started earlier.'],
      ['Wiercenie się przed swoim wejściem.', 'Fidgeting before the entry.'],
    ],
    safety: [
      [
        'W kanonie jedni robią wypad, gdy inni stoją; sprawdźcie odstępy przy najszerszym ruchu frazy.',
        'In canon some lunge while others stand still; check the spacing at the widest move of the phrase.',
      ],
    ],
    equipment: [gear.speaker, gear.markers],
    diagram: [
      [20, 40, 60, 80].map((x) => playerAt(x, 30, 'A', '1')),
      [20, 40, 60, 80].map((x) => playerAt(x, 50, 'B', '2')),
      [20, 40, 60, 80].map((x) => playerAt(x, 70, 'A', '3')),
    ],
  }),

  drill('tactics', 'improwizacja-z-zadaniem', {
    numbers: { age: [11, 99], minutes: [15, 25], players: [6, 24], levels: 'ia', intensity: 3 },
    tags: 'improwizacja kreatywnosc zadanie feedback scena',
    title: ['Improwizacja z wylosowanym zadaniem', 'Improvising on a drawn task'],
    summary: [
      'Tancerze szukają ruchu w granicach jednej wylosowanej zasady i pokazują go grupie – ograniczenie wyprowadza ich poza ulubione kroki.',
      'Dancers look for movement within one rule drawn by lot and show it to the group – the limit takes them beyond their favourite steps.',
    ],
    setup: [
      'Połowa sali przy lustrze to scena, druga to widownia. Przygotuj losy z zadaniami i muzykę bez słów; całość trwa 15–25 min.',
      'The half by the mirror is the stage, the other the audience. Prepare task slips and music without words; allow 15–25 min.',
    ],
    steps: [
      [
        'Losowanie: każda trójka ciągnie w tajemnicy jedno zadanie, na przykład „prowadzi łokieć”, „dłoń przyklejona do podłogi”, „same linie proste” albo „powietrze jak miód”.',
        'The draw: each trio secretly takes one task, such as “the elbow leads”, “one hand glued to the floor”, “straight lines only” or “air like honey”.',
      ],
      [
        'Szukanie: przez 4 min wszyscy próbują naraz w całej sali. Co minutę podrzuć zmianę: inny poziom, inne tempo, pauza.',
        'Exploring: for 4 min everyone tries at once, all over the room. Offer a change each minute: another level, another speed, a pause.',
      ],
      [
        'Pokaz: trójki po kolei improwizują na scenie przez 60 s, przodem do widowni. Zaczynają i kończą w bezruchu.',
        'Showing: the trios take turns to improvise on stage for 60 s, facing the audience. They begin and end in stillness.',
      ],
      [
        'Odbiór: dwoje widzów kończy zdanie „Widać było, jak…”, bez oceniania. Potem widownia zgaduje zadanie.',
        'Response: two spectators finish the sentence “I saw how…”, without judging. Then the audience guesses the task.',
      ],
    ],
    coaching: [
      [
        'Kto utknął, niech powtórzy ostatni ruch, tylko większy.',
        'Anyone stuck can repeat their last move, only bigger.',
      ],
      ['Na „fajne” odpowiadaj pytaniem: który moment?', 'Answer “that was nice” with a question: which moment?'],
    ],
    easier: [
      [
        'Pół grupy tańczy naraz przez 30 s, ze wspólnym zadaniem.',
        'Half the group dances at once for 30 s on a shared task.',
      ],
    ],
    harder: [
      ['Dwa wylosowane zadania jednocześnie.', 'Two drawn tasks at the same time.'],
      ['W trójce zawsze dokładnie jedna osoba jest nieruchoma.', 'Exactly one of the trio is always still.'],
    ],
    mistakes: [
      ['Powrót do znanego układu po kilku sekundach.', 'Slipping into a known routine after a few seconds.'],
      ['Odgrywanie hasła minami zamiast ruchem.', 'Acting the task out with faces instead of movement.'],
    ],
    safety: [
      [
        'Bez podnoszeń i akrobacji; dotyk tylko za zgodą partnera; pokazów nie nagrywamy.',
        'No lifts or acrobatics; touch only with the partner’s consent; the showings are not filmed.',
      ],
    ],
    equipment: [gear.speaker, ['losy z zadaniami', 'task slips']],
    diagram: [
      rectZone(5, 10, 90, 45),
      rectZone(5, 62, 90, 30),
      playersAt('A', [30, 35], [50, 40], [70, 35]),
      playersAt('B', [25, 80], [45, 82], [65, 82], [85, 80]),
      pointArrow('move', [30, 35], [40, 28]),
    ],
  }),

  drill('conditioning', 'obwod-taneczny', {
    numbers: { age: [11, 99], minutes: [12, 16], players: [6, 24], levels: 'bia', intensity: 4 },
    tags: 'obwod sila skoki wytrzymalosc kondycja',
    title: ['Obwód tancerza', 'The dancer’s circuit'],
    summary: [
      'Sześć stacji na czas, w parach, na zmianę skocznych i siłowych – budują nogi i tułów, które wytrzymają układ do ostatniego taktu.',
      'Six timed stations in pairs, alternating jumps and strength – they build legs and a trunk that last to the final bar of a routine.',
    ],
    setup: [
      'Sześć pól 2×2 m, na 2, 4 i 6 materace; 1–2 pary na pole. 35 s pracy, 20 s na zmianę, muzyka 125–130 BPM.',
      'Six 2×2 m areas with mats at 2, 4 and 6; 1–2 pairs in each. Work for 35 s, change in 20 s; music at 125–130 BPM.',
    ],
    steps: [
      [
        'Stacje 1 i 2: niskie skoki z plié do plié, seriami po 8, na zmianę z partnerem; potem deska na przedramionach, głowami do siebie.',
        'Stations 1 and 2: low jumps from plié to plié in sets of 8, alternating with your partner; then a forearm plank, head to head.',
      ],
      [
        'Stacje 3 i 4: przeskoki łyżwiarskie z nogi na nogę, z sekundą zatrzymania; potem unoszenie bioder w leżeniu na plecach.',
        'Stations 3 and 4: skater leaps from leg to leg with a one-second hold; then hip raises lying on your back.',
      ],
      [
        'Stacje 5 i 6: bieg w miejscu z wysokimi kolanami, w rytmie muzyki; potem pompki z kolan, po 5 na zmianę z partnerem.',
        'Stations 5 and 6: run on the spot with high knees, in time with the music; then kneeling press-ups, 5 each in turn.',
      ],
      [
        'Przechodźcie według numerów, z 6 na 1. Po okrążeniu maszerujcie 90 s i napijcie się wody, a potem zróbcie drugie.',
        'Move on in number order, from 6 to 1. After one lap, walk for 90 s and have a drink, then do the second.',
      ],
    ],
    coaching: [
      ['Lądowania ma nie być słychać: palce, pięta, plié.', 'Landings should be silent: toes, heel, plié.'],
      [
        'Partner pilnuje kolan i pleców, nie liczby powtórzeń.',
        'Your partner watches your knees and back, not your score.',
      ],
    ],
    easier: [
      ['20 s pracy, ze wspięciami i krokami zamiast skoków.', '20 s of work, with rises and steps in place of jumps.'],
    ],
    harder: [
      ['45 s pracy i 15 s na zmianę.', '45 s of work and 15 s to change.'],
      ['Na stacji 1 ćwierć obrotu w każdym skoku.', 'A quarter turn in every jump at station 1.'],
    ],
    mistakes: [
      ['Kolana schodzące się przy lądowaniu.', 'Knees falling inwards on landing.'],
      ['Cała energia zużyta w pierwszym okrążeniu.', 'All the energy spent on the first lap.'],
    ],
    safety: [
      [
        'Skaczemy po rozgrzewce, na sprężystej podłodze, nigdy na materacu; ból piszczeli lub zawroty głowy kończą obwód.',
        'Jump only when warm and on a sprung floor, never on a mat; shin pain or dizziness ends the circuit.',
      ],
    ],
    equipment: [gear.mats, gear.stopwatch, gear.speaker],
    diagram: [
      rowPoints([10, 43, 76], [18, 60]).map(([x, y]) => rectZone(x, y, 14, 20)),
      numbersAt([17, 28], [50, 28], [83, 28], [83, 70], [50, 70], [17, 70]),
      moves(
        [
          [26, 28],
          [41, 28],
        ],
        [
          [59, 28],
          [74, 28],
        ],
        [
          [83, 41],
          [83, 57],
        ],
        [
          [74, 70],
          [59, 70],
        ],
        [
          [41, 70],
          [26, 70],
        ],
      ),
    ],
  }),

  drill('conditioning', 'stopy-i-lydki', {
    numbers: { age: [8, 99], minutes: [8, 12], players: [1, 24], levels: 'bia', intensity: 2 },
    tags: 'stopy lydki rownowaga stabilnosc balet',
    familySafe: true,
    title: ['Mocne stopy i łydki', 'Strong feet and calves'],
    summary: [
      'Piłeczka, ręcznik, powolne wspięcia i stanie na jednej nodze – drobna praca, od której zależą pewne półpalce i miękkie lądowania.',
      'A ball, a towel, slow rises and standing on one leg – the small work on which a secure demi-pointe and soft landings depend.',
    ],
    setup: [
      'Boso; część grupy przy drążku, reszta z piłeczkami na środku, zmiana po 4 min. W domu: drążek zastąpi blat kuchenny.',
      'Barefoot; some at the barre, the rest in the centre with balls, swapping after 4 min. At home: a worktop serves as the barre.',
    ],
    steps: [
      [
        'Piłeczka: na środku sali roluj ją pod stopą od pięty do palców, z lekkim naciskiem, po 45 s na nogę.',
        'Ball: in the centre, roll it under your foot from heel to toes with light pressure, 45 s on each side.',
      ],
      [
        'Ręcznik: postaw na nim stopę i przesuwaj go ku pięcie, unosząc łuk stopy; palce zostają długie. Zrób 2 serie po 8 na nogę.',
        'Towel: stand one foot on it and draw it towards the heel by lifting the arch, toes staying long. Do 2 sets of 8 on each foot.',
      ],
      [
        'Wspięcia: przy drążku, ze stopami równolegle, unieś pięty na 2 liczenia i opuszczaj na 4. Zrób 2 serie po 10, z przerwą 30 s.',
        'Rises: at the barre with feet parallel, lift the heels for 2 counts and lower for 4. Do 2 sets of 10 with 30 s of rest.',
      ],
      [
        'Równowaga: na koniec wszyscy stoją na jednej nodze, 2 razy po 20 s na stronę, prowadząc ręce powoli w górę i w dół.',
        'Balance: to finish, everyone stands on one leg, twice for 20 s each side, carrying the arms slowly up and down.',
      ],
    ],
    coaching: [
      [
        'Stój na trzech punktach: pięta, nasada dużego i małego palca.',
        'Stand on three points: the heel and the big and little toe joints.',
      ],
      ['Patrz od tyłu: pięty mają iść prosto w górę.', 'Watch from behind: the heels should go straight up.'],
    ],
    easier: [
      ['Piłeczka i ręcznik na siedząco, równowaga z podparciem.', 'Ball and towel seated, balance with support.'],
    ],
    harder: [
      ['Wspięcia na jednej nodze, po 8.', 'Single-leg rises, 8 each side.'],
      ['Równowaga z zamkniętymi oczami, tuż przy drążku.', 'Balance with eyes closed, right by the barre.'],
    ],
    mistakes: [
      ['Palce podkurczone jak szpony.', 'Toes curled like claws.'],
      ['Spadanie na pięty po wspięciu.', 'Dropping onto the heels after a rise.'],
    ],
    safety: [
      [
        'Nie stawaj na piłeczce całym ciężarem i odłóż ją po użyciu; przerwij przy bólu pięty lub ścięgna Achillesa.',
        'Never put your full weight on the ball, and clear it away after use; stop if the heel or Achilles tendon hurts.',
      ],
    ],
    equipment: [
      onePerPerson(['piłeczka', 'small ball']),
      onePerPerson(['mały ręcznik', 'hand towel']),
      ['drążek lub blat', 'barre or worktop'],
    ],
    diagram: [
      rectZone(5, 15, 90, 4),
      playersAt('A', ...rowPoints([20, 40, 60, 80], [28]), ...rowPoints([30, 50, 70], [65])),
      itemsAt('ball', ...rowPoints([32, 52, 72], [70])),
      pointArrow('move', [20, 31], [20, 20]),
    ],
  }),

  drill('conditioning', 'rdzen-i-postawa', {
    numbers: { age: [10, 99], minutes: [10, 15], players: [1, 24], levels: 'bia', intensity: 3 },
    tags: 'rdzen postawa deska stabilizacja sila',
    familySafe: true,
    title: ['Mocny środek, długie plecy', 'Strong centre, long back'],
    summary: [
      'Cztery pozycje wytrzymywane na czas – deska, podpór bokiem, mostek biodrowy i arabeska w klęku – uczą tułów trzymać pion w tańcu.',
      'Four timed holds – plank, side plank, hip bridge and kneeling arabesque – teach the trunk to stay upright and steady while dancing.',
    ],
    setup: [
      'Materace w dwóch rzędach co 2 m; 2 serie, 20 s przerwy po pozycji, minuta po serii. W domu: ćwicz na dywanie z minutnikiem.',
      'Mats in two rows 2 m apart; 2 sets, resting 20 s after a hold and a minute after a set. At home: use a carpet and a timer.',
    ],
    steps: [
      [
        'Deska: oprzyj się na przedramionach, z łokciami pod barkami, i wydłuż ciało od pięt po czubek głowy. Wytrzymaj 30 s.',
        'Plank: rest on your forearms, elbows under shoulders, and lengthen from heels to crown. Hold for 30 s.',
      ],
      [
        'Podpór bokiem: unieś biodra, a górną rękę zaokrąglij nad głową jak w tańcu. Wytrzymaj po 20 s na stronę.',
        'Side plank: lift the hips and curve the top arm overhead as you would in a dance. Hold for 20 s on each side.',
      ],
      [
        'Mostek biodrowy: leżąc na plecach z ugiętymi nogami, unieś miednicę do linii kolan i barków. Trzymaj 30 s, nie wypychając żeber.',
        'Hip bridge: lying on your back with knees bent, lift the pelvis into line with knees and shoulders. Hold for 30 s without flaring the ribs.',
      ],
      [
        'Arabeska w klęku: z klęku podpartego wyciągnij poziomo rękę i przeciwną nogę, po 20 s na stronę. Po serii wstań i poczuj tę samą długość pleców.',
        'Kneeling arabesque: on all fours, reach one arm and the opposite leg out level, 20 s each side. After the set, stand and feel the same length in your back.',
      ],
    ],
    coaching: [
      ['Szyja długa, twarz spokojna – jak na scenie.', 'Long neck, calm face – just as on stage.'],
      ['W arabesce miednica leży płasko jak taca.', 'In the arabesque the pelvis stays level like a tray.'],
    ],
    easier: [['Po 15 s, oba podpory z kolanami na materacu.', '15 s each, with the knees down in both planks.']],
    harder: [
      [
        'W desce i mostku jedna noga uniesiona, z obciągniętą stopą.',
        'One leg lifted, foot pointed, in the plank and the bridge.',
      ],
      ['Trzecia seria z przerwami po 10 s.', 'A third set with 10 s rests.'],
    ],
    mistakes: [
      ['Zapadnięty krzyż w desce.', 'A sagging lower back in the plank.'],
      ['Noga w arabesce wyżej niż biodro.', 'The arabesque leg higher than the hip.'],
    ],
    safety: [
      [
        'Oddychaj przez całą pozycję; gdy tracisz linię albo boli krzyż, opuść się przed końcem czasu.',
        'Keep breathing through each hold; if you lose the line or your lower back hurts, come down before time is up.',
      ],
    ],
    equipment: [onePerPerson(gear.mats), gear.stopwatch],
    diagram: sixOnMats,
  }),

  drill('conditioning', 'wytrzymalosc-choreograficzna', {
    numbers: { age: [12, 99], minutes: [12, 20], players: [4, 24], levels: 'ia', intensity: 5 },
    tags: 'wytrzymalosc choreografia wystep kondycja ekspresja',
    title: ['Układ trzy razy z rzędu', 'The routine three times through'],
    summary: [
      'Znana choreografia tańczona raz za razem, bez odpoczynku – zespół sprawdza, co zostaje z precyzji i wyrazu, gdy brakuje już oddechu.',
      'A familiar routine danced again and again with no rest – the team finds out what is left of precision and expression when breath runs short.',
    ],
    setup: [
      'Ustawienie jak na występie, odstępy 2 m, nauczyciel z tyłu. Zapętl 60–90 s dobrze znanego układu; grupa jest po pełnej rozgrzewce.',
      'Performance places, 2 m apart, with the teacher behind. Loop 60–90 s of a well-known routine; the group is fully warmed up.',
    ],
    steps: [
      [
        'Pierwsze przejście: tańczcie na 70% energii, z dokładnymi drogami i miejscami. Zaplanujcie, gdzie weźmiecie głębszy oddech.',
        'First run: dance at 70% energy with exact paths and places. Plan where you will take a deeper breath.',
      ],
      [
        'Drugie przejście: wróćcie na start w ciągu 1×8 i tańczcie na 85%, kończąc każdy ruch aż po palce.',
        'Second run: get back to the start within 1×8 and dance at 85%, finishing every move to the fingertips.',
      ],
      [
        'Trzecie przejście: od razu, na 100%, z twarzą i wzrokiem jak przed widownią. Pozę końcową trzymajcie 5 s.',
        'Third run: straight away, at 100%, with face and focus as for an audience. Hold the final pose for 5 s.',
      ],
      [
        'Odpoczynek: chodźcie 3 min i pijcie wodę. Nauczyciel wskazuje ósemkę, która rozsypała się pierwsza; kto odzyskał oddech, powtarza cały blok.',
        'Recovery: walk for 3 min and drink. The teacher names the eight that fell apart first; those who have their breath back repeat the block.',
      ],
    ],
    coaching: [
      ['Zmęczenie widać najpierw po rękach i płytkim plié.', 'Tiredness shows first in the arms and a shallow plié.'],
      [
        'W trakcie wołaj jedno słowo, resztę uwag zostaw na przerwę.',
        'Call one word during a run and save other notes for the break.',
      ],
    ],
    easier: [['Dwa przejścia, z 30 s marszu pomiędzy nimi.', 'Two runs with 30 s of walking between them.']],
    harder: [
      ['Cztery przejścia w jednym bloku.', 'Four runs in one block.'],
      ['Ostatnie przejście tyłem do lustra.', 'The last run facing away from the mirror.'],
    ],
    mistakes: [
      ['Markowanie środka układu, by starczyło sił na finał.', 'Marking the middle to save strength for the ending.'],
      ['Siadanie zaraz po ostatniej pozie.', 'Sitting down straight after the final pose.'],
    ],
    safety: [
      [
        'Usuń z układu podnoszenia i akrobacje; wywietrz salę; duszność, ból w klatce lub zawroty głowy oznaczają natychmiastowy koniec.',
        'Take lifts and acrobatics out of the routine; air the room; struggling for breath, chest pain or dizziness means stopping at once.',
      ],
    ],
    equipment: [gear.speaker, ['woda do picia', 'drinking water']],
    diagram: [
      playersAt('A', ...rowPoints([25, 50, 75], [35, 55])),
      teacherAt(50, 80),
      moves(
        [
          [25, 35],
          [30, 40],
        ],
        [
          [75, 35],
          [70, 40],
        ],
      ),
    ],
  }),

  drill('game', 'nasladuj-lidera', {
    numbers: { age: [4, 12], minutes: [8, 10], players: [4, 24], levels: 'b', intensity: 3 },
    tags: 'zabawa nasladowanie pamiec lider dzieci',
    familySafe: true,
    title: ['Taneczny wąż za liderem', 'Follow the dancing leader'],
    summary: [
      'Dzieci suną wężem przez salę i powtarzają ruch pierwszej osoby, a prowadzenie przechodzi dalej – każde ćwiczy patrzenie i wymyślanie.',
      'The children snake through the room copying the first in line, and the lead passes on – each of them practises watching and inventing.',
    ],
    setup: [
      'Dzieci stoją gęsiego za liderem (L), co 1,5 m; przy ponad 8 osobach zrób kilka węży. Pogodna muzyka, 100–120 BPM.',
      'The children line up behind the leader (L), 1.5 m apart; with more than 8, make several snakes. Cheerful music at 100–120 BPM.',
    ],
    steps: [
      [
        'Pierwszy prowadzi dorosły: idzie szerokim łukiem przez salę i co 2×8 zmienia ruch – bocian, samolot, cwał, skradający się kot.',
        'An adult leads first, curving widely through the room and changing the move every 2×8 – a stork, an aeroplane, a gallop, a creeping cat.',
      ],
      [
        'Na dźwięk tamburynu lider odchodzi na koniec węża, a następne dziecko rusza z własnym ruchem.',
        'At the sound of the tambourine the leader goes to the tail of the snake and the next child sets off with a move of their own.',
      ],
      [
        'Zmieniaj lidera co 30 s, aż poprowadzą wszyscy chętni. Każdy ruch nazwij głośno imieniem autora.',
        'Change the leader every 30 s until all who want to have led. Name each move aloud after the child who made it up.',
      ],
      [
        'Na koniec stańcie w kole, przypomnijcie sobie 3 ruchy liderów i zatańczcie je po kolei, każdy przez 1×8.',
        'To finish, make a circle, recall 3 of the leaders’ moves and dance them in order for 1×8 each.',
      ],
    ],
    coaching: [
      ['Dobry lider sprawdza, czy ogon węża nadąża.', 'A good leader checks that the snake’s tail is keeping up.'],
      ['Dziecku bez pomysłu szepnij nazwę zwierzęcia.', 'Whisper the name of an animal to a child who has no idea.'],
    ],
    easier: [['Naśladowanie w miejscu, w kole, samymi rękami.', 'Copy on the spot, in a circle, with arms only.']],
    harder: [
      [
        'Nowy lider powtarza ruch poprzednika i dodaje swój.',
        'The new leader repeats the last leader’s move and adds one.',
      ],
      [
        'Lider zmienia ruch bez zapowiedzi, gdy zmienia się muzyka.',
        'The leader changes the move unannounced when the music changes.',
      ],
    ],
    mistakes: [
      ['Wyprzedzanie i ścinanie zakrętów.', 'Overtaking and cutting corners.'],
      ['Zmiana ruchu, zanim inni zdążą go złapać.', 'Changing the move before the others have caught it.'],
    ],
    safety: [
      [
        'Lider nie biegnie, nie robi przewrotów i omija lustro; dzieci nie trzymają się za ubrania.',
        'The leader does not run or roll and keeps clear of the mirror; the children do not hold on to each other’s clothes.',
      ],
    ],
    equipment: [gear.speaker, ['tamburyn', 'tambourine']],
    diagram: [
      playerAt(20, 30, 'coach', 'L'),
      playersAt('A', [30, 42], [40, 55], [50, 68], [60, 80]),
      pointArrow('move', [20, 30], [50, 25], [80, 40], [85, 70]),
      pointArrow('move', [30, 42], [50, 38], [70, 50]),
    ],
  }),

  drill('game', 'balon-w-parach', {
    numbers: { age: [4, 12], minutes: [8, 10], players: [2, 24], levels: 'b', intensity: 2 },
    tags: 'balon pary wspolpraca zabawa dzieci',
    familySafe: true,
    title: ['Taniec z balonem w parach', 'Balloon dance in pairs'],
    summary: [
      'Para utrzymuje balon w powietrzu dłonią, łokciem, głową i kolanem – dzieci uczą się lekkiego ruchu i czekania na swoją kolej.',
      'A pair keeps a balloon in the air with hand, elbow, head and knee – the children learn to move lightly and to wait for their turn.',
    ],
    setup: [
      'Pary co 3 m, A i B naprzeciw siebie, z jednym balonem; muzyka 80–100 BPM. W domu: tańcz z rodzicem, z dala od mebli i lamp.',
      'Pairs 3 m apart, A facing B, with one balloon; music at 80–100 BPM. At home: dance with a parent, away from furniture and lamps.',
    ],
    steps: [
      [
        'Dłonie: A i B odbijają balon na zmianę, miękko i wysoko. Policzcie razem do 10 odbić; gdy spadnie, podnieście go i liczcie dalej.',
        'Hands: A and B tap the balloon in turn, softly and high. Count 10 taps together; if it drops, pick it up and keep counting.',
      ],
      [
        'Zaczarowane ręce: co 30 s nauczyciel podaje, czym teraz wolno odbijać – łokciem, barkiem, głową, kolanem.',
        'Enchanted hands: every 30 s the teacher calls what may touch the balloon now – elbow, shoulder, head, knee.',
      ],
      [
        'Taniec: po swoim odbiciu zrób obrót, ukłon albo pozę, zanim balon wróci od partnera. Tańczcie tak 2 min.',
        'Dance: after your tap, fit in a turn, a bow or a pose before the balloon comes back from your partner. Dance like this for 2 min.',
      ],
      [
        'Poczta: na hasło każda para odbija balon do następnej i przejmuje nowy. Po 3 wymianach opadnijcie na podłogę tak wolno jak on.',
        'Post: on the call each pair taps its balloon to the next pair and takes over a new one. After 3 swaps, sink to the floor as slowly as it does.',
      ],
    ],
    coaching: [
      [
        'Odbijaj od spodu – wysoki balon daje czas na taniec.',
        'Tap from underneath – a high balloon leaves time to dance.',
      ],
      [
        'Gdy jedno dziecko zabiera balon, niech woła imię partnera.',
        'If one child hogs the balloon, have them call their partner’s name.',
      ],
    ],
    easier: [['Balon wolno złapać przed każdym podaniem.', 'The balloon may be caught before each pass.']],
    harder: [
      ['Para cały czas trzyma się za jedną rękę.', 'The pair holds one hand throughout.'],
      ['Dwa balony na parę.', 'Two balloons per pair.'],
    ],
    mistakes: [
      ['Mocne uderzenia i gonitwa przez salę.', 'Hard hits and a chase across the room.'],
      ['Dwoje dzieci naraz pod tym samym balonem.', 'Both children going for the balloon at once.'],
    ],
    safety: [
      [
        'Balony dmucha dorosły i od razu zbiera pęknięte, bo grożą zadławieniem; przy alergii na lateks użyj piłki plażowej; głową odbijamy po kolei.',
        'An adult inflates the balloons and clears burst ones at once, as they are a choking hazard; use a beach ball for latex allergy; take turns at heading.',
      ],
    ],
    equipment: [onePerPair(['balony', 'balloons']), gear.speaker],
    diagram: [
      balloonPair(20, 35, 25),
      balloonPair(60, 55, 42),
      balloonPair(30, 80, 70),
      pointArrow('pass', [26, 28], [60, 45]),
      pointArrow('move', [20, 35], [24, 40]),
    ],
  }),

  drill('game', 'bitwa-w-kregu', {
    numbers: { age: [9, 99], minutes: [10, 15], players: [6, 24], levels: 'bia', intensity: 3 },
    tags: 'cypher hip-hop odwaga ekspresja szacunek',
    title: ['Cypher: ósemka dla każdego', 'Cypher: eight counts each'],
    summary: [
      'Każdy wchodzi do kręgu na jedną ósemkę solo, a reszta niesie go rytmem i dopingiem – tak rośnie odwaga, by tańczyć po swojemu.',
      'Each dancer steps into the circle for a solo of eight, carried by the others’ rhythm and cheers – it builds the nerve to dance your own way.',
    ],
    setup: [
      'Krąg o średnicy około 5 m, w środku miejsce dla jednej osoby (D). Hip-hop lub funk, 90–105 BPM, bez przerw między utworami.',
      'A circle about 5 m across, with room for one dancer (D) in the middle. Hip-hop or funk at 90–105 BPM, with no gaps between tracks.',
    ],
    steps: [
      [
        'Wspólny puls: cały krąg buja się i klaszcze na parzyste liczenia. Przez 4×8 każdy próbuje na swoim miejscu ruchu, który pokaże.',
        'Shared pulse: the whole circle grooves and claps on the even counts. For 4×8 everyone tries out, in place, the move they will show.',
      ],
      [
        'Pierwsza runda: po kolei wchodźcie do środka na 1×8 i kończcie pozą. Następna ósemka to czas na wyjście i wejście sąsiada.',
        'First round: go into the middle in turn for 1×8 and end on a pose. The next eight is for leaving and for your neighbour to enter.',
      ],
      [
        'Odpowiedź: w drugiej rundzie solista wskazuje następną osobę, a ta zaczyna od jego ostatniego ruchu i przerabia go po swojemu.',
        'The answer: in round two the soloist points to the next dancer, who starts from their last move and makes it their own.',
      ],
      [
        'Otwarty krąg: przez 3 min wchodzi, kto chce, gdy środek jest wolny. Zakończcie wspólną ósemką i brawami; nie wybieramy zwycięzcy.',
        'Open circle: for 3 min anyone may enter when the middle is free. End with an eight all together and applause; no winner is chosen.',
      ],
    ],
    coaching: [
      ['Otwórz krąg własnym, bardzo prostym solo.', 'Go in first yourself with something very simple.'],
      ['Pilnuj, by nieśmiali dostawali równie głośny doping.', 'See that the shy dancers get just as loud a cheer.'],
    ],
    easier: [
      [
        'Wejście we dwoje albo solo na swoim miejscu w kręgu.',
        'Go in with a friend, or solo from your place in the circle.',
      ],
    ],
    harder: [
      ['Solo na 2×8, ze zmianą poziomu.', 'A 2×8 solo with a change of level.'],
      ['Niezapowiedziana zmiana stylu muzyki.', 'An unannounced change of musical style.'],
    ],
    mistakes: [
      ['Pośpiech, żeby zmieścić wszystkie znane kroki.', 'Rushing to fit in every step you know.'],
      ['Krąg, który milknie i tylko się przygląda.', 'A circle that falls silent and just stares.'],
    ],
    safety: [
      [
        'Bez salt i obrotów na głowie; krąg nie zacieśnia się; każdy może opuścić kolejkę i nikt tego nie komentuje.',
        'No flips or headspins; the circle does not close in; anyone may pass and nobody comments on it.',
      ],
    ],
    equipment: [gear.speaker],
    diagram: [
      circleZone(50, 52, 17),
      playerAt(50, 52, 'B', 'D'),
      ringOfDancers(50, 52, 17),
      pointArrow('move', [38, 34], [46, 44]),
    ],
  }),

  drill('game', 'choreografia-z-kart', {
    numbers: { age: [8, 99], minutes: [12, 18], players: [6, 24], levels: 'bia', intensity: 3 },
    tags: 'karty choreografia kreatywnosc zespol gra',
    title: ['Choreografia z czterech kart', 'Choreography from four cards'],
    summary: [
      'Zespoły losują cztery hasła, układają z nich krótką frazę i pokazują ją reszcie – to pierwsza lekcja kompozycji i wspólnych decyzji.',
      'Teams draw four prompts, build a short phrase from them and show it to the rest – a first lesson in composing and in deciding together.',
    ],
    setup: [
      'Połóż karty w 4 polach: ruch (1), poziom (2), droga (3), nastrój (4). Zespoły po 3–4 osoby, wspólna muzyka 100–110 BPM.',
      'Lay cards in 4 areas: action (1), level (2), pathway (3), mood (4). Teams of 3–4 share one track at 100–110 BPM.',
    ],
    steps: [
      [
        'Losowanie: zespół bierze po jednej karcie z każdego pola, na przykład „obrót”, „nisko”, „zygzak” i „jak robot”.',
        'The draw: each team takes one card from every area, for example “turn”, “low”, “zigzag” and “like a robot”.',
      ],
      [
        'Układanie: w 6 min stwórzcie frazę 4×8, po jednej ósemce na kartę. Każda osoba proponuje co najmniej jeden ruch.',
        'Making: in 6 min create a 4×8 phrase, one eight for each card. Everyone contributes at least one move.',
      ],
      [
        'Próba: dodajcie pozę na początek i na koniec, po czym zatańczcie całość 3 razy z muzyką, już niczego nie zmieniając.',
        'Rehearsal: add a pose at the start and the end, then dance it through 3 times to the music without changing anything.',
      ],
      [
        'Pokaz: zespoły tańczą po kolei, a widzowie zgadują karty. Każde odgadnięte hasło to punkt dla tańczących.',
        'Showing: the teams dance in turn and the audience guesses the cards. Every prompt guessed is a point for the dancers.',
      ],
    ],
    coaching: [
      [
        'Po minucie rozmowy zespół ma już próbować na stojąco.',
        'After a minute of talk a team should be up and trying things.',
      ],
      [
        'Przy sporze każ zatańczyć obie wersje i dopiero wybrać.',
        'In a dispute, have both versions danced before choosing.',
      ],
    ],
    easier: [['Dwie karty z obrazkami i fraza 2×8.', 'Two picture cards and a 2×8 phrase.']],
    harder: [
      ['Wszystkie cztery hasła widoczne jednocześnie.', 'All four prompts visible at the same time.'],
      ['Dwa zespoły uczą się swoich fraz i łączą je w jedną.', 'Two teams learn each other’s phrases and join them.'],
    ],
    mistakes: [
      ['Jedna osoba układająca za wszystkich.', 'One person making it up for everyone.'],
      ['Ciągłe zmiany i brak czasu na próbę.', 'Endless changes and no time to rehearse.'],
    ],
    safety: [
      [
        'Każdy zespół ma własny kąt sali; karty zbieramy z podłogi przed tańcem; nie układamy podnoszeń ani piramid.',
        'Each team has its own corner; pick the cards up off the floor before dancing; no lifts or pyramids.',
      ],
    ],
    equipment: [['karty z hasłami (4 talie)', 'prompt cards (4 packs)'], gear.speaker],
    diagram: [
      [5, 29, 53, 77].map((x) => rectZone(x, 28, 18, 25)),
      itemsAt('card', ...rowPoints([14, 38, 62, 86], [40])),
      playersAt('A', ...rowPoints([14, 38, 62, 86], [70])),
      numbersAt(...rowPoints([14, 38, 62, 86], [22])),
    ],
  }),

  drill('cooldown', 'rozciaganie-lezac', {
    numbers: { age: [6, 99], minutes: [8, 12], players: [1, 30], levels: 'bia', intensity: 1 },
    tags: 'rozciaganie wyciszenie oddech muzyka elastycznosc',
    familySafe: true,
    title: ['Rozciąganie na leżąco', 'Stretching on the floor'],
    summary: [
      'Kilka miękkich pozycji na plecach przy cichej muzyce – tętno zwalnia, a kręgosłup i nogi odpoczywają po skokach i obrotach.',
      'A few soft positions on the back to quiet music – the heart slows while the spine and legs recover from the jumps and turns.',
    ],
    setup: [
      'Materace w dwóch rzędach co 2 m, muzyka 60–70 BPM; najpierw minuta marszu. W domu: połóż się na kocu, choćby przed snem.',
      'Mats in two rows 2 m apart, music at 60–70 BPM; walk for a minute first. At home: lie on a blanket, perhaps before bed.',
    ],
    steps: [
      [
        'Kołyska: połóż się na plecach, przytul kolana do piersi i przez minutę kołysz się powoli z boku na bok.',
        'Cradle: lie on your back, hug your knees to your chest and rock slowly from side to side for a minute.',
      ],
      [
        'Noga do sufitu: jedną stopę postaw, drugą nogę chwyć pod udem i prostuj do lekkiego ciągnięcia. Zostań 30 s, 2 razy na stronę.',
        'Leg to the ceiling: plant one foot, hold the other leg behind the thigh and straighten it to a mild pull. Stay for 30 s, twice on each side.',
      ],
      [
        'Skręt: rozłóż ręce, opuść złączone, ugięte kolana w prawo i spójrz w lewo. Po 45 s przenieś je na drugą stronę.',
        'Twist: spread your arms, lower your bent knees together to the right and look left. After 45 s take them to the other side.',
      ],
      [
        'Struna: wyciągnij się od palców rąk po stopy i z wydechem puść wszystko. Powtórz 3 razy, poleż minutę i wstań przez bok.',
        'Long string: stretch from fingertips to toes, then let everything go as you breathe out. Do it 3 times, lie for a minute and roll onto your side to get up.',
      ],
    ],
    coaching: [
      ['Odmierzaj pozycje oddechami, nie ósemkami.', 'Measure the positions in breaths, not in eights.'],
      [
        'W skręcie oba barki leżą, nawet jeśli kolana zostają w górze.',
        'In the twist both shoulders stay down, even if the knees do not.',
      ],
    ],
    easier: [
      [
        'Noga lekko ugięta, a w skręcie poduszka pod kolanami.',
        'Keep the leg a little bent and twist with a cushion under the knees.',
      ],
    ],
    harder: [
      [
        'Przy unoszeniu nogi druga leży prosto na materacu.',
        'While one leg is raised, the other lies straight on the mat.',
      ],
    ],
    mistakes: [
      ['Głowa i barki oderwane od materaca.', 'Head and shoulders lifted off the mat.'],
      ['Przyciąganie nogi szarpnięciami.', 'Tugging the leg in with jerks.'],
    ],
    safety: [
      [
        'Nie ciągnij za staw kolanowy; odpuść, gdy noga mrowi albo ból promieniuje od pleców.',
        'Do not pull on the knee joint; ease off if the leg tingles or pain spreads from the back.',
      ],
    ],
    equipment: [gear.mats, gear.speaker, optional(gear.cushions)],
    diagram: sixOnMats,
  }),

  drill('cooldown', 'skan-ciala', {
    numbers: { age: [6, 99], minutes: [4, 6], players: [1, 30], levels: 'bia', intensity: 1 },
    tags: 'relaksacja oddech skan-ciala wyciszenie dzieci',
    familySafe: true,
    title: ['Napnij i puść: podróż po ciele', 'Squeeze and let go: a body scan'],
    summary: [
      'Leżąc, tancerze napinają i rozluźniają kolejne części ciała w rytmie oddechu – uczą się zauważać napięcie i samodzielnie je puszczać.',
      'Lying down, the dancers tense and release each part of the body with the breath – they learn to notice tension and to let it go themselves.',
    ],
    setup: [
      'Wszyscy leżą na plecach na materacach, co najmniej 1 m od siebie. Przygaś światło i mów cicho przez 4–6 min.',
      'Everyone lies on their back on a mat, at least 1 m apart. Dim the lights and speak softly for 4–6 min.',
    ],
    steps: [
      [
        'Oddech: wyobraź sobie papierową łódkę na brzuchu. Wdech unosi ją na fali, wydech opuszcza. Policz 5 fal.',
        'Breath: imagine a paper boat on your tummy. Breathing in lifts it on a wave, breathing out lowers it. Count 5 waves.',
      ],
      [
        'Nogi: przyciągnij stopy do siebie i usztywnij nogi na 3 s jak suchy makaron. Z wydechem niech zmiękną jak ugotowany. Powtórz 2 razy.',
        'Legs: flex your feet and make your legs as stiff as dry spaghetti for 3 s. Breathe out and let them go soft, as if cooked. Do it twice.',
      ],
      [
        'Góra: tak samo napnij i puść po kolei brzuch, pięści, barki i twarz. Po każdej części odpocznij przez 2 oddechy.',
        'Upper body: squeeze and release your tummy, fists, shoulders and face in the same way. Rest for 2 breaths after each.',
      ],
      [
        'Powrót: leż 30 s w ciszy i sprawdź, co jest teraz najcięższe. Porusz palcami, ziewnij i powoli usiądź.',
        'Coming back: lie in silence for 30 s and notice what feels heaviest now. Wiggle your fingers, yawn and sit up slowly.',
      ],
    ],
    coaching: [
      ['Rozluźnienie ma trwać dwa razy dłużej niż napięcie.', 'Let each release last twice as long as the squeeze.'],
      [
        'Chichot przeczekaj – ucichnie szybciej bez upominania.',
        'Wait out any giggles – they fade sooner without a telling-off.',
      ],
    ],
    easier: [['Tylko łódka i pięści, z otwartymi oczami.', 'Just the boat and the fists, with eyes open.']],
    harder: [
      [
        'Napinanie samej prawej strony, gdy lewa zostaje miękka.',
        'Tense only the right side while the left stays soft.',
      ],
    ],
    mistakes: [
      ['Wstrzymywanie oddechu przy napinaniu.', 'Holding the breath while squeezing.'],
      ['Zrywanie się na nogi zaraz po końcu.', 'Leaping up as soon as it ends.'],
    ],
    safety: [
      [
        'Napinamy na pół siły i omijamy bolące miejsca; kto źle się czuje na leżąco, może siedzieć.',
        'Squeeze at half strength and skip sore places; anyone uneasy lying down may sit.',
      ],
    ],
    equipment: [gear.mats, optional(gear.quietMusic)],
    diagram: null,
  }),

  drill('cooldown', 'rozciaganie-nog-i-bioder', {
    numbers: { age: [9, 99], minutes: [8, 12], players: [1, 30], levels: 'bia', intensity: 1 },
    tags: 'rozciaganie biodra szpagat elastycznosc wyciszenie',
    familySafe: true,
    title: ['Nogi i biodra: w stronę szpagatu', 'Legs and hips: towards the splits'],
    summary: [
      'Cztery pozycje trzymane po obu stronach, gdy mięśnie są jeszcze ciepłe – cierpliwa droga do wyższej nogi i szpagatu bez dociskania.',
      'Four positions held on both sides while the muscles are still warm – the patient way to a higher leg and the splits, with no pushing.',
    ],
    setup: [
      'Materace w dwóch rzędach co 2 m, klocki pod ręką. Ćwiczymy 8–12 min, tylko po zajęciach albo po solidnej rozgrzewce.',
      'Mats in two rows 2 m apart, blocks to hand. Work for 8–12 min, only after class or a thorough warm-up.',
    ],
    steps: [
      [
        'Wypad w klęku: przednie kolano nad kostką, miednica podwinięta. Przesuń biodra w przód, aż poczujesz przód tylnego uda; 40 s na stronę.',
        'Kneeling lunge: front knee over the ankle, pelvis tucked. Ease the hips forwards until you feel the front of the back thigh; 40 s each side.',
      ],
      [
        'Półszpagat: cofnij biodra nad tylne kolano, wyprostuj przednią nogę i pochyl długie plecy, z dłońmi na klockach; 40 s na stronę.',
        'Half split: take the hips back over the rear knee, straighten the front leg and lean with a long back, hands on blocks; 40 s each side.',
      ],
      [
        'Czwórka: leżąc na plecach, oprzyj kostkę na przeciwnym udzie i przyciągnij to udo do siebie; 40 s na stronę.',
        'Figure four: lying on your back, rest one ankle on the opposite thigh and draw that thigh towards you; 40 s each side.',
      ],
      [
        'Pół rozkroku: w siadzie wyprostuj jedną nogę w bok, drugą ugnij i sięgnij łukiem nad prostą nogą; 40 s na stronę. Na koniec strząśnij nogi.',
        'Half straddle: sit with one leg out to the side and the other bent, and reach in an arc over the straight leg; 40 s each side. Shake your legs out to finish.',
      ],
    ],
    coaching: [
      [
        'Równe biodra są ważniejsze niż odległość od podłogi.',
        'Square hips matter more than the distance to the floor.',
      ],
      [
        'Zacznij od sztywniejszej strony i daj jej pełny czas.',
        'Start with the stiffer side and give it the full time.',
      ],
    ],
    easier: [['Po 20 s, z ugiętym kolanem i siadem na klocku.', '20 s each, with a bent knee and sitting on a block.']],
    harder: [
      [
        'Z półszpagatu zsuń się dalej, z ciężarem na klockach, na 20 s.',
        'Slide further from the half split for 20 s, weight on the blocks.',
      ],
    ],
    mistakes: [
      ['Wygięty krzyż zamiast otwartego biodra.', 'An arched lower back instead of an open hip.'],
      ['Ściganie się o to, kto zejdzie niżej.', 'Competing to see who gets lower.'],
    ],
    safety: [
      [
        'Nikt nikogo nie dociska i nie sprężynujemy; ostry ból w pachwinie, kolanie lub pod pośladkiem kończy pozycję.',
        'Nobody presses anyone down and there is no bouncing; sharp pain in the groin, knee or under the buttock ends the stretch.',
      ],
    ],
    equipment: [gear.mats, ['klocki do jogi (2 na osobę)', 'yoga blocks (2 per person)']],
    diagram: [itemsAt('mat', ...eightPlaces), playersAt('A', ...eightPlaces)],
  }),

  drill('cooldown', 'krag-informacji-zwrotnej', {
    numbers: { age: [6, 99], minutes: [4, 6], players: [3, 30], levels: 'bia', intensity: 1 },
    tags: 'refleksja krag ukon podsumowanie zespol',
    familySafe: true,
    title: ['Krąg na koniec i ukłon', 'Closing circle and bow'],
    summary: [
      'Każdy mówi jedno zdanie o swoich zajęciach, nauczyciel nazywa postęp grupy, a wspólny ukłon zamyka lekcję podziękowaniem.',
      'Everyone says one sentence about their class, the teacher names the group’s progress, and a bow together closes the lesson with thanks.',
    ],
    setup: [
      'Grupa siada w kręgu, bez muzyki. Nauczyciel zaczyna w środku i obraca się do każdej mówiącej osoby; wystarczy 4–6 min.',
      'The group sits in a circle with no music. The teacher starts in the middle and turns to each speaker; 4–6 min is enough.',
    ],
    steps: [
      [
        'Cisza: weźcie razem 3 oddechy i przypomnijcie sobie zajęcia od rozgrzewki do ostatniego tańca.',
        'Quiet: take 3 breaths together and think back over the class, from the warm-up to the last dance.',
      ],
      [
        'Runda: każdy kończy jedno zdanie – „Dziś udało mi się…” albo „Chcę jeszcze poćwiczyć…”. W dużej grupie wystarczy jedno słowo.',
        'The round: everyone finishes one sentence – “Today I managed…” or “I want to practise…”. In a big group one word is enough.',
      ],
      [
        'Głos nauczyciela: nazwij 2 rzeczy, które wyszły lepiej niż ostatnio, i jedną, od której zaczniecie następnym razem.',
        'The teacher’s turn: name 2 things that went better than last time and one that you will start with next time.',
      ],
      [
        'Ukłon: wstańcie, na 4 liczenia unieście ręce, na 4 ukłońcie się do środka. Podziękujcie obu sąsiadom i nagródźcie się brawami.',
        'The bow: stand, raise your arms for 4 counts and bow to the centre for 4. Thank both neighbours and give yourselves a round of applause.',
      ],
    ],
    coaching: [
      [
        'Mów konkretnie: „równe wejście w refren”, nie „było super”.',
        'Be specific: “you hit the chorus together”, not “that was great”.',
      ],
      ['Na każdą wypowiedź odpowiedz tylko „dziękuję”.', 'Answer each contribution with a simple “thank you”.'],
    ],
    easier: [
      [
        'Zamiast mówić, pokaż ulubiony ruch z dzisiejszych zajęć.',
        'Instead of speaking, show your favourite move from today.',
      ],
    ],
    harder: [
      [
        'Dodaj jedno zdanie o tym, co udało się sąsiadowi.',
        'Add one sentence about something your neighbour did well.',
      ],
    ],
    mistakes: [
      ['Runda zamieniona w listę poprawek.', 'A round that turns into a list of corrections.'],
      ['Pakowanie się, gdy inni jeszcze mówią.', 'Packing up while others are still speaking.'],
    ],
    safety: [
      [
        'Wolno powiedzieć „pas”; nie oceniamy niczyjego ciała ani wyglądu; o trudnych sprawach rozmawiaj po zajęciach.',
        'Anyone may say “pass”; nobody comments on bodies or looks; talk about difficult matters after class.',
      ],
    ],
    diagram: [circleZone(50, 52, 22), ringOfDancers(50, 52, 22), teacherAt(50, 52)],
  }),
];
