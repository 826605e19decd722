/*
 * Builds the bilingual general fitness activities for children and exports them as one array, from
 * warm-ups through technique, tactics, conditioning and games to cool-downs. Each entry joins
 * coaching text, limits for age, time and group size, an equipment list and a diagram put together
 * from small drawing helpers. The equipment names and the coach marker used in several entries are
 * defined once, ahead of the array, because the array literal reads them while the module loads.
 * Text and picture depend on each other: station numbers, player letters and item counts in the
 * setup are meant to be found again in the diagram, so they need to be edited side by side.
 */
import {
  circleZone,
  coneAt,
  counted,
  exerciseAuthoring,
  gear,
  itemAt,
  itemsAt,
  numberAt,
  numbersAt,
  onePerPair,
  onePerPerson,
  optional,
  playerAt,
  playersAt,
  pointArrow,
  rectZone,
  ringPoints,
  rowPoints,
  type Text,
  textAt,
} from '../notation';

/**
 * Only the collection name and one further setting are passed, with no shared defaults, so every
 * entry below spells out its own numbers, setup, equipment and safety. That suits activities whose
 * limits differ widely: the climbing entry stops at 10 players, while the breathing one goes up to
 * 30. Copying an entry therefore copies its limits too, and they have to be judged afresh. Fields
 * such as familySafe, surface and frames appear only on the entries that need them. The constant
 * has to stay above the array, since calling it earlier would throw a ReferenceError during module
 * loading.
 */
const drill = exerciseAuthoring('ogolnorozwojowe', 'stations');

/**
 * Polish comes first and English second, as in the texts below. The Text annotation matters:
 * without it TypeScript would infer a plain string[] and lose the fixed two places. The name
 * carries no amount, so one constant serves a fixed count of 3 in the team games, a range of 4–6
 * in the wheelbarrow activity, one per person in the breathing activity and one per pair in the
 * back massage. The same array object is handed to all of them, so treat it as read-only.
 */
const exerciseMats: Text = ['maty', 'exercise mats'];
/**
 * Kept apart from the exercise mats because these lie under or beside obstacles or form part of a
 * course, such as the train's tunnel or the sides of the bench. Entries give the amount through
 * counted: 2 for the train, the balance path and the three trails, 4 for the obstacle course.
 * Those 4 follow from its setup: two mats at station 1, one at the box and one at the wall bars.
 * Change the amount when a station gains or loses a mat. Thick or blue mats are written out where
 * they are needed, since the plain name would not say so.
 */
const gymMats: Text = ['materace gimnastyczne', 'gym mats'];
/**
 * Listed without an amount, because the wall bars are a fixture of the hall and not something to
 * count out. The obstacle course and the climbing activity share this wording; in both diagrams
 * they are drawn with the ladder item.
 */
const wallBars: Text = ['drabinki gimnastyczne', 'wall bars'];
/**
 * Used by the animal poses and the back massage as a complete equipment line, so it needs no
 * count. The cloud story takes gear.quietMusic instead, so rewording this constant leaves that
 * entry as it is.
 */
const calmMusic: Text = ['łagodna muzyka', 'calm music'];
/**
 * This is an amount, not an item: it goes in as the second argument of counted, which is given
 * either a number or a bilingual pair here. A pair is needed because the total depends on the
 * group. With 20 children in the throwing activity it means 20 beanbags, and with 4 it means 4, so
 * no single number would hold. Beanbags, footballs and the stickers with cards use it. Ranges such
 * as 8–12 are passed as pairs too, with the same text in both places.
 */
const perChild: Text = ['1 na dziecko', '1 per child'];

/**
 * Fixes the role and the letter T so that the coach is marked alike in every diagram that calls
 * this, and callers give only a position. Coordinates are the diagram's own units, not metres; the
 * positions written in this array stay between 0 and 100. In the breathing activity coachAt(50,
 * 50) lands on the centre of circleZone(50, 50, 32), matching the setup, where the children sit
 * round the coach. When a setup text moves the coach, this position has to move with it. Other
 * special roles, such as the wolf W or the engine L, pass their letter to playerAt directly.
 */
const coachAt = (x: number, y: number) => playerAt(x, y, 'coach', 'T');

/**
 * Diagram lists may hold nested arrays, since several helpers and map calls yield groups.
 * rowPoints pairs each x with each y: [13, 87] with [18, 80] gives four points, the four dens of
 * the forest story. In the team games a station at x = 5 is 14 wide, so its number sits at 5 + 7 =
 * 12, the middle, and index + 1 makes it 1; the last, at 81, gets 5 at 88. Keep amounts in step
 * with the text as well: the treasure game needs 20 beanbags because 4 colours times 5 each makes
 * 20, and a team finishes with 5.
 */
export default [
  drill('warmup', 'zwierzeta-w-lesie-ruchowa-opowiesc', {
    numbers: { age: [3, 7], minutes: [6, 8], players: [4, 20], levels: 'b', intensity: 3 },
    tags: 'opowiesc rozgrzewka zwierzeta wyobraznia',
    familySafe: true,
    title: ['Wyprawa do lasu', 'A trip to the forest'],
    summary: [
      'Trener opowiada, a dzieci zamieniają się w napotkane zwierzęta. W jednej historii mieszczą się czworakowanie, skoki i bieg.',
      'The coach tells a story and the children turn into the animals they meet. One tale holds crawling, jumping and running.',
    ],
    setup: [
      'Na polu około 12 × 8 m oznacz w rogach cztery norki obręczami lub pachołkami. Pośrodku rozstaw pachołki-drzewa, co najmniej 2 m od siebie. Dzieci siadają przy norkach, po równo. Opowieść trwa około 6 minut.',
      'On an area of about 12 × 8 m, mark four dens in the corners with hoops or cones. Stand the cone trees in the middle, at least 2 m apart. The children sit by the dens in equal groups. The story takes about 6 minutes.',
    ],
    steps: [
      [
        '„Wstaje słońce”: dzieci przeciągają się 3 razy i ruszają jako misie, na dłoniach i stopach. Przez 30 sekund szukają miodu pod drzewami.',
        '“The sun is up”: the children stretch 3 times and set off as bears, on hands and feet. For 30 seconds they look for honey under the trees.',
      ],
      [
        '„Kto tam kica?”: zajączki skaczą obunóż od drzewa do drzewa. Po każdych 5 skokach kucają i nasłuchują; bawcie się tak minutę.',
        '“Who’s that hopping?”: bunnies jump two-footed from tree to tree. After every 5 jumps they crouch and listen; play this for a minute.',
      ],
      [
        '„Sarenki wybiegły na polanę”: przez 30 sekund wszyscy biegają lekko między drzewami, żadnego nie dotykając.',
        '“The deer are out in the clearing”: for 30 seconds everyone runs lightly among the trees without touching any.',
      ],
      [
        '„Pada deszcz!”: każdy wraca do swojej norki i zwija się jak jeż na 15 sekund. Powtórzcie wyprawę z trzema zwierzętami wybranymi przez dzieci.',
        '“It’s raining!”: everyone goes back to their den and curls up like a hedgehog for 15 seconds. Repeat the trip with three animals the children choose.',
      ],
    ],
    coaching: [
      [
        'Ruszaj się razem z dziećmi. Trzylatek naśladuje to, co widzi, na długo zanim zrozumie polecenie.',
        'Move with the children. A three-year-old copies what they see long before they follow an instruction.',
      ],
      [
        'Tempem steruj głosem: gdy robi się za szybko, przejdź do szeptu, bo „sowa właśnie zasnęła”.',
        'Steer the pace with your voice: when it gets too fast, drop to a whisper because “the owl has just fallen asleep”.',
      ],
    ],
    easier: [
      ['Dwa zwierzęta, a cała grupa idzie za trenerem.', 'Two animals, with the whole group following the coach.'],
    ],
    harder: [
      [
        'Każda norka to inne zwierzę, które wychodzi tylko wtedy, gdy usłyszy swoją nazwę.',
        'Each den is a different animal that comes out only on hearing its name.',
      ],
    ],
    mistakes: [
      ['Za długa opowieść, przy której dzieci stoją.', 'Too long a story, with the children standing still.'],
      ['Zajączki lądujące na kolanach zamiast na stopach.', 'Bunnies landing on their knees instead of their feet.'],
    ],
    safety: [
      [
        'W danej chwili wszyscy są albo na czworakach, albo na nogach, żeby nikt nie nadepnął misiowi na palce.',
        'Keep everyone either on all fours or on their feet at any one time, so that nobody treads on a bear’s fingers.',
      ],
    ],
    equipment: [
      counted(['obręcze lub pachołki', 'hoops or cones'], 4),
      counted(['pachołki jako drzewa', 'cones for trees'], 6),
    ],
    diagram: [
      rowPoints([13, 87], [18, 80]).map(([x, y]) => circleZone(x, y, 8)),
      itemsAt('cone', [38, 38], [63, 42], [48, 66]),
      playersAt('A', [15, 20], [85, 20], [15, 78]),
      pointArrow('move', [18, 23], [35, 36]),
      pointArrow('jump', [82, 23], [66, 39]),
      pointArrow('run', [18, 76], [56, 50]),
      coachAt(50, 10),
    ],
  }),

  drill('warmup', 'berek-zmiana-kolorow', {
    numbers: { age: [4, 9], minutes: [6, 10], players: [6, 24], levels: 'bi', intensity: 4 },
    tags: 'berek kolory reakcja zabawa',
    title: ['Berek kolorowy', 'Colour tag'],
    summary: [
      'Przed berkiem chroni tylko wywołany kolor. Dzieci muszą się rozejrzeć, wybrać drogę i zmienić zdanie, gdy ktoś ją zastąpi.',
      'Only the called colour keeps you safe from the tagger. Children have to look round, pick a way and think again when it is blocked.',
    ],
    setup: [
      'Na obrzeżu pola 14 × 10 m rozłóż maty, obręcze i pachołki w czterech kolorach, każdy kolor w dwóch miejscach. Gdy dzieci jest więcej niż 12, pole ma 20 × 15 m, a każdy kolor trzy miejsca. Berek (B) w narzutce staje na środku, reszta wokół niego. Runda trwa 90 sekund.',
      'Round the edge of a 14 × 10 m area lay mats, hoops and cones in four colours, each colour in two places. With more than 12 children, use a 20 × 15 m area and three places for each colour. The tagger (B) stands in the middle in a bib, the others around. A round lasts 90 seconds.',
    ],
    steps: [
      [
        'Na próbę wywołaj 3 kolory bez gonienia. Dzieci dobiegają do przedmiotu w tym kolorze i dotykają go dłonią.',
        'As a trial, call 3 colours with no chasing. The children run to something of that colour and touch it with a hand.',
      ],
      [
        'Teraz po haśle, na przykład „czerwony!”, berek liczy do dwóch i goni tych, którzy jeszcze nie dotykają koloru.',
        'Now after the call, say “red!”, the tagger counts to two and chases anyone not yet touching the colour.',
      ],
      [
        'Złapany robi 3 pajacyki i bawi się dalej. Gdy wszyscy są bezpieczni, odczekaj 5 sekund i podaj nowy kolor.',
        'A tagged child does 3 star jumps and plays on. When everyone is safe, wait 5 seconds and call a new colour.',
      ],
      [
        'Zagrajcie 4 rundy, zmieniając berka. Przy ponad 12 dzieciach goni dwoje.',
        'Play 4 rounds, changing the tagger. With more than 12 children, two chase.',
      ],
    ],
    coaching: [
      [
        'Pytaj: „Gdzie jest drugi czerwony?”. Dzieci biegną za tłumem, dopóki nie nauczą się same rozglądać.',
        'Ask “Where is the other red?” Children follow the crowd until they learn to look for themselves.',
      ],
      [
        'Wołając kolor, wskaż też coś w tej barwie. Dziecko, które myli kolory, nie zostanie wtedy z tyłu.',
        'As you call a colour, point to something in it too. A child who mixes colours up will not be left behind.',
      ],
    ],
    easier: [
      [
        'Dwa kolory, a berkiem jest trener, który tylko chodzi.',
        'Two colours, with the coach as a tagger who only walks.',
      ],
    ],
    harder: [
      [
        'Zamiast koloru podaj zagadkę: „jak trawa”, „jak cytryna”.',
        'Give a riddle instead of the colour: “like grass”, “like a lemon”.',
      ],
    ],
    mistakes: [
      ['Wszyscy tłoczą się przy jednym pachołku.', 'Everyone crowds round one cone.'],
      ['Dzieci podnoszą przedmiot i uciekają razem z nim.', 'Children pick the object up and run off with it.'],
    ],
    safety: [
      [
        'Przybory leżą co najmniej 2 m od ścian. Dotyka się ich ręką, bez wskakiwania i ślizgów.',
        'The items lie at least 2 m from the walls. They are touched by hand, with no jumping on or sliding in.',
      ],
      [
        'Do przedmiotu kuca się z podniesioną głową, by nie zderzyć się czołami. Berek dotyka lekko, nie popycha.',
        'Crouch to an item with the head up so that foreheads do not meet. The tagger touches lightly and never pushes.',
      ],
    ],
    equipment: [
      counted(['kolorowe maty, obręcze i pachołki', 'coloured mats, hoops and cones'], ['8–12', '8–12']),
      counted(gear.bibs, 2),
    ],
    diagram: [
      itemAt('mat', 16, 18, { color: 'red' }),
      itemAt('mat', 84, 18, { color: 'blue' }),
      itemAt('hoop', 16, 82, { color: 'yellow' }),
      itemAt('hoop', 50, 88, { color: 'green' }),
      coneAt(8, 50, 'blue'),
      coneAt(84, 82, 'red'),
      coneAt(50, 11, 'green'),
      coneAt(92, 50, 'yellow'),
      playerAt(50, 50, 'B', 'B'),
      playersAt('A', [36, 38], [63, 62], [64, 34]),
      pointArrow('run', [34, 35], [21, 23]),
      pointArrow('run', [65, 65], [81, 79]),
    ],
  }),

  drill('warmup', 'stop-i-tancz', {
    numbers: { age: [3, 8], minutes: [5, 8], players: [3, 25], levels: 'b', intensity: 3 },
    tags: 'rytm muzyka zabawa reakcja',
    familySafe: true,
    title: ['Tańcz i stop', 'Dance and stop'],
    summary: [
      'Dzieci tańczą, dopóki gra muzyka, i zastygają w ciszy. Rozgrzewają się, a przy okazji ćwiczą najważniejszy sygnał zajęć: stop.',
      'The children dance while the music plays and freeze in the silence. They warm up and practise the class’s most important signal: stop.',
    ],
    setup: [
      'Wyznacz parkiet około 10 × 8 m. Każde dziecko znajduje miejsce, w którym może rozłożyć ręce. Trener z głośnikiem stoi z przodu. Przygotuj dwie piosenki, wolniejszą i szybszą, razem 5–6 minut.',
      'Mark a dance floor of about 10 × 8 m. Each child finds a spot with room to spread their arms. The coach stands at the front with the speaker. Prepare two songs, one slower and one faster, 5–6 minutes in all.',
    ],
    steps: [
      [
        'Przy wolniejszej piosence tańczcie w miejscu: po 15 sekund same dłonie, barki, biodra i kolana.',
        'To the slower song, dance on the spot: 15 seconds each for just the hands, shoulders, hips and knees.',
      ],
      [
        'Zatrzymaj muzykę. Wszyscy zastygają tak, jak stali, a ty liczysz szeptem do trzech.',
        'Stop the music. Everyone freezes just as they are while you whisper a count of three.',
      ],
      [
        'Przy szybszej dzieci wędrują po parkiecie krokiem tanecznym lub podskokami. Zrób 6 pauz w nierównych odstępach, co 10–25 sekund.',
        'To the faster song the children travel round the floor with dance steps or jumps. Make 6 pauses at uneven gaps of 10–25 seconds.',
      ],
      [
        'Przed 3 ostatnimi pauzami zamów figurę słowem lub kartą: wielką, malutką, szeroką. Nikt nie odpada; na koniec wszyscy się kłaniają.',
        'Before the last 3 pauses order a shape by word or card: huge, tiny, wide. Nobody is out; at the end everyone takes a bow.',
      ],
    ],
    coaching: [
      [
        'Pokaż, że najłatwiej zahamować na szeroko rozstawionych, ugiętych nogach.',
        'Show that it is easiest to stop with the feet wide and the knees bent.',
      ],
      [
        'Dziecku, które tylko patrzy, daj czas albo poproś je o naciskanie pauzy. Zwykle dołącza po chwili.',
        'Give a child who only watches some time, or ask them to press pause. They usually join in soon.',
      ],
    ],
    easier: [['Razem z pauzą powiedz „stop” i unieś rękę.', 'As you pause, say “stop” and raise a hand.']],
    harder: [
      [
        'Na odwrót: przy muzyce stoimy, w ciszy tańczymy.',
        'Reverse it: stand still to the music and dance in the silence.',
      ],
    ],
    mistakes: [
      ['Taniec zamienia się w gonitwę dookoła sali.', 'The dance turns into a chase round the room.'],
      ['Przewracanie się dla śmiechu przy każdej pauzie.', 'Falling over for a laugh at every pause.'],
    ],
    safety: [
      [
        'Muzyka gra na tyle cicho, by było słychać trenera, a kabel leży poza parkietem. Nie kręcimy się w kółko do zawrotu głowy.',
        'Keep the music low enough for the coach to be heard and the cable off the floor. No spinning until dizzy.',
      ],
    ],
    equipment: [['głośnik i muzyka', 'a speaker and music'], optional(['karty z pozami', 'pose cards'])],
    diagram: [
      rectZone(16, 12, 68, 76),
      coachAt(50, 19),
      playersAt('A', [26, 42], [54, 44], [74, 38], [34, 72], [64, 70]),
      pointArrow('jump', [29, 43], [42, 52]),
      pointArrow('jump', [67, 68], [78, 56]),
      pointArrow('move', [37, 72], [52, 64]),
    ],
  }),

  drill('warmup', 'pociag-ze-zmiana-lokomotywy', {
    numbers: { age: [3, 7], minutes: [6, 10], players: [6, 20], levels: 'b', intensity: 3 },
    tags: 'pociag wspolpraca zabawa tunel',
    title: ['Pociąg zmienia lokomotywę', 'The train changes its engine'],
    summary: [
      'Dzieci jadą jedno za drugim przez zakręty i tunel. Na każdej stacji prowadzenie przejmuje ktoś nowy.',
      'The children travel in file round bends and through a tunnel. At every station somebody new takes the lead.',
    ],
    setup: [
      'Na polu 12 × 8 m ułóż pętlę: pachołki na zakrętach, dwie obręcze jako stacje i złączone materace jako tunel, przez który idzie się na czworakach. Utwórz pociągi po 3–5 dzieci, każdy z lokomotywą (L). Jazda trwa 6–8 minut.',
      'On a 12 × 8 m area lay out a loop: cones at the bends, two hoops as stations and the mats, joined, as a tunnel to crawl along. Form trains of 3–5 children, each with an engine (L). The ride lasts 6–8 minutes.',
    ],
    steps: [
      [
        'Na „odjazd!” pociąg rusza marszem. Wagony jadą krok za lokomotywą i kręcą rękami jak kołami. Pierwsze okrążenie prowadzi trener.',
        'On “all aboard!” the train sets off at a walk. The carriages keep a step behind the engine and turn their arms like wheels. The coach leads the first lap.',
      ],
      [
        'Zakręty omijamy po zewnętrznej stronie pachołków. W tunelu wszyscy przechodzą po materacach na czworakach i wstają dopiero za nimi.',
        'Take the bends outside the cones. In the tunnel everyone crawls along the mats and stands up only beyond them.',
      ],
      [
        'Na stacji lokomotywa staje w obręczy, gwiżdże i idzie na koniec składu. Nowa wybiera sposób jazdy: na palcach, truchtem albo wielkimi krokami.',
        'At a station the engine stops in the hoop, whistles and goes to the back. The new engine chooses how to travel: on tiptoe, jogging or with giant steps.',
      ],
      [
        'Zróbcie 4–5 okrążeń, aby każdy prowadził przynajmniej 2 razy. Ostatnie jedzie się coraz wolniej, aż do zajezdni.',
        'Do 4–5 laps so that everyone leads at least twice. The last one gets slower and slower, all the way to the depot.',
      ],
    ],
    coaching: [
      [
        'Zadaniem lokomotywy jest nie zgubić wagonów. Chwal tę, która się ogląda i zwalnia.',
        'The engine’s job is not to lose its carriages. Praise one that looks back and slows down.',
      ],
      [
        'Nieśmiałemu maszyniście daj wybór z dwóch sposobów jazdy zamiast pytania „co robimy?”.',
        'Offer a shy driver a choice of two ways to travel instead of asking “what shall we do?”',
      ],
    ],
    easier: [
      [
        'Jeden pociąg, a trener cały czas idzie obok lokomotywy.',
        'One train, with the coach beside the engine throughout.',
      ],
    ],
    harder: [
      [
        'Dodaj semafor: uniesiona ręka zatrzymuje pociągi, opuszczona puszcza je dalej.',
        'Add a signal: a raised arm stops the trains and a lowered one lets them go.',
      ],
    ],
    mistakes: [
      ['Wagony wyprzedzają lokomotywę.', 'Carriages overtake the engine.'],
      ['Zmiana prowadzącego w biegu, bez postoju.', 'Changing the leader on the move, without a stop.'],
    ],
    safety: [
      [
        'Wagony nie trzymają się za ubrania ani za szyję: upadek jednego dziecka pociągnąłby resztę.',
        'Carriages do not hold on to clothes or necks: one child’s fall would bring down the rest.',
      ],
      [
        'Materace leżą płasko, nie budujemy z nich dachu. W tunelu zostaw odstęp, żeby stopy nie trafiły w twarz następnego dziecka.',
        'The mats lie flat and are not built into a roof. Leave a gap in the tunnel so that feet do not meet the next child’s face.',
      ],
    ],
    equipment: [counted(gymMats, 2), counted(gear.hoops, 2), counted(gear.cones, 6)],
    diagram: [
      itemsAt('cone', [79, 27], [79, 73], [21, 73]),
      itemAt('mat', 88, 50, { rot: 90 }),
      itemsAt('hoop', [62, 17], [48, 83]),
      playerAt(42, 17, 'A', 'L'),
      playersAt('A', [36, 17], [30, 17], [24, 18]),
      pointArrow('move', [45, 17], [58, 17]),
      pointArrow('move', [66, 17], [87, 23]),
      pointArrow('move', [88, 27], [88, 78]),
      pointArrow('move', [84, 83], [52, 83]),
    ],
  }),

  drill('technique', 'rzucanie-i-chwytanie-woreczkow', {
    numbers: { age: [4, 10], minutes: [10, 14], players: [2, 20], levels: 'bi', intensity: 2 },
    tags: 'rzut chwyt koordynacja celnosc',
    familySafe: true,
    title: ['Rzuć do celu, złap w koszyk', 'Hit the target, catch in a basket'],
    summary: [
      'Najpierw woreczek, który nie ucieka, potem miękka piłka. Dzieci uczą się celować z dołu i przyjmować rzut w obie dłonie.',
      'First a beanbag, which does not roll away, then a soft ball. Children learn to aim underarm and to take a throw in both hands.',
    ],
    setup: [
      'Dzieci dobierają się w pary, a każda para ma tor długi na 8 m i szeroki na 2 m. Wskaż linię rzutów i na każdym torze połóż obręcz 2–3 m od niej. A staje za linią, B naprzeciw, za obręczą. Na każde zadanie przeznacz około 3 minut.',
      'The children pair up, and each pair has a lane 8 m long and 2 m wide. Point out a throwing line and lay a hoop 2–3 m from it in every lane. A stands behind the line and B opposite, beyond the hoop. Allow about 3 minutes for each task.',
    ],
    steps: [
      [
        'Każdy podrzuca swój woreczek na wysokość nosa i łapie w koszyk z dłoni, 10 razy.',
        'Everyone tosses their beanbag nose-high and catches it in a basket made of their hands, 10 times.',
      ],
      [
        'A wystawia nogę przeciwną do ręki rzucającej i rzuca woreczkiem z dołu do obręczy. B go odnosi. Po 6 rzutach zmiana.',
        'A steps forward with the foot opposite the throwing hand and throws underarm into the hoop. B brings the beanbag back. Swap after 6 throws.',
      ],
      [
        'Para staje 2 m od siebie i podaje piłkę oburącz z dołu. Przed rzutem pada „hop”, a łapiący pokazuje gotowy koszyk. Zróbcie 10 podań.',
        'The pair stands 2 m apart and passes the ball underarm with both hands. The thrower says “hup” and the catcher shows a ready basket. Make 10 passes.',
      ],
      [
        'Po 3 chwytach z rzędu B cofa się o mały krok, po upuszczeniu wraca. Sprawdźcie, jak daleko dojdziecie w 2 minuty.',
        'After 3 catches in a row B takes a small step back, and after a drop steps in again. See how far you get in 2 minutes.',
      ],
    ],
    coaching: [
      [
        'Po rzucie ręka wskazuje cel. Woreczek lecący w sufit został wypuszczony za późno.',
        'After the throw the hand points at the target. A beanbag that flies at the ceiling was released too late.',
      ],
      [
        'Czterolatek może przytulać piłkę do brzucha. Starszych zachęcaj do łapania samymi dłońmi.',
        'A four-year-old may hug the ball to the tummy. Encourage older ones to catch with the hands alone.',
      ],
      [
        'Kto zamyka oczy lub odwraca głowę, boi się piłki. Podejdź i podawaj mu z pół metra.',
        'A child who shuts their eyes or turns away is afraid of the ball. Go over and feed it from half a metre.',
      ],
    ],
    easier: [
      [
        'Obręcz leży metr od linii, a piłkę toczy się w siadzie.',
        'The hoop lies a metre from the line and the ball is rolled sitting down.',
      ],
    ],
    harder: [
      [
        'Rzucaj słabszą ręką, a przed chwytem raz klaśnij.',
        'Throw with the weaker hand, and clap once before catching.',
      ],
    ],
    mistakes: [
      ['Rzut z wystawioną nogą po tej samej stronie co ręka.', 'Throwing with the same-side foot forward.'],
      [
        'Czekanie na piłkę ze sztywnymi, szeroko rozłożonymi rękami.',
        'Waiting for the ball with stiff, wide-open arms.',
      ],
    ],
    safety: [
      [
        'Wszystkie pary rzucają wzdłuż równoległych torów, 2 m od siebie, i tylko do partnera, który patrzy. Po zgubioną piłkę idzie się za plecami innych.',
        'All pairs throw along parallel lanes 2 m apart, and only to a partner who is looking. Fetch a stray ball by going behind the others.',
      ],
    ],
    equipment: [counted(gear.beanbags, perChild), onePerPair(gear.softBalls), onePerPair(gear.hoops)],
    diagram: [
      rectZone(32, 22, 1, 56),
      playersAt('A', [28, 35], [28, 65]),
      playersAt('B', [72, 35], [56, 65]),
      itemsAt('hoop', [60, 35], [68, 73]),
      itemAt('ball', 35, 65),
      pointArrow('throw', [34, 35], [58, 35]),
      pointArrow('pass', [37, 65], [53, 65]),
      textAt(60, 26, 'cel', 'target'),
    ],
  }),

  drill('technique', 'skoki-przez-linie-i-obrecze', {
    numbers: { age: [4, 10], minutes: [8, 12], players: [3, 18], levels: 'bi', intensity: 3 },
    tags: 'skoki obrecze rownowaga sila-nog',
    familySafe: true,
    title: ['Skoki przez linie i obręcze', 'Jumping lines and hoops'],
    summary: [
      'Od skoku obunóż do gry w klasy: dzieci uczą się zmieniać odbicie z dwóch nóg na jedną i miękko lądować.',
      'From a two-footed jump to hopscotch: children learn to switch between two feet and one and to land softly.',
    ],
    setup: [
      'Na 12 m ułóż trzy linie co 50 cm (1), dalej obręcze w układzie jedna–dwie–jedna (2), a na końcu drabinkę lub kratki z taśmy. Z pozostałych obręczy zrób drugi tor. Dzieci ruszają pojedynczo i wracają bokiem przez 8–10 minut.',
      'Over 12 m lay three lines 50 cm apart (1), then hoops in a one–two–one pattern (2), and last a ladder or taped squares. Make a second lane with the other hoops. The children go one at a time and return along the side, for 8–10 minutes.',
    ],
    steps: [
      [
        'Linie (1): ugnij kolana, zamachnij się rękami i przeskocz każdą obunóż, zatrzymując się po skoku. Przejdź tak 3 razy.',
        'Lines (1): bend your knees, swing your arms and jump each line with both feet, stopping after each jump. Go through 3 times.',
      ],
      [
        'Obręcze (2): w pojedynczej ląduj ze złączonymi stopami, w parze w rozkroku, i mów „razem, osobno, razem”. Też 3 razy.',
        'Hoops (2): land with feet together in a single hoop and apart in the pair, saying “together, apart, together”. 3 times as well.',
      ],
      [
        'Teraz w pojedynczej obręczy ląduj na jednej nodze: 2 przejścia na prawej i 2 na lewej.',
        'Now land on one foot in the single hoops: 2 turns on the right and 2 on the left.',
      ],
      [
        'Połącz linie i obręcze, a na końcu przeskocz drabinkę małymi skokami, po jednym w każde okienko. Zrób 3 pełne przejścia.',
        'Join lines and hoops, and finish along the ladder with little jumps, one in each square. Do 3 full turns.',
      ],
    ],
    coaching: [
      [
        'Poproś o lądowanie jak kot, nie jak słoń. Dziecko samo ugnie kolana, żeby było ciszej.',
        'Ask them to land like a cat, not an elephant. A child will bend the knees unprompted to be quieter.',
      ],
      [
        'Jeśli stopy odrywają się po kolei, podaj dziecku obie ręce i podskoczcie kilka razy razem.',
        'If the feet leave the floor one after the other, take both the child’s hands and bounce together a few times.',
      ],
    ],
    easier: [
      [
        'Wszystkie skoki obunóż, z przystankiem w każdej obręczy.',
        'All jumps are two-footed, with a stop in every hoop.',
      ],
    ],
    harder: [
      [
        'Linie pokonaj bokiem, a w parze obręczy zrób półobrót i drugi z powrotem.',
        'Take the lines sideways, and in the pair of hoops do a half turn and another one back.',
      ],
    ],
    mistakes: [
      ['Skakanie z rękami przyklejonymi do tułowia.', 'Jumping with the arms glued to the sides.'],
      ['Przebieganie przez obręcze, gdy gubi się rytm.', 'Running through the hoops when the rhythm is lost.'],
    ],
    safety: [
      [
        'Użyj płaskich obręczy i przyklej je do podłogi, bo nadepnięte odjeżdżają. Następne dziecko rusza, gdy poprzednie opuści obręcze.',
        'Use flat hoops and tape them down, as they slide when trodden on. The next child starts when the one ahead has left the hoops.',
      ],
      [
        'Skaczemy w butach lub boso, nie w skarpetkach. Najmłodszym wystarczą 2–3 skoki na jednej nodze z rzędu.',
        'Jump in shoes or barefoot, not in socks. For the youngest, 2–3 hops in a row on one leg are enough.',
      ],
    ],
    equipment: [counted(gear.hoops, ['6–9', '6–9']), ['drabinka koordynacyjna lub taśma', 'an agility ladder or tape']],
    diagram: [
      [24, 30, 36].map((x) => rectZone(x, 26, 1, 18)),
      itemsAt('hoop', [52, 35], [57, 31], [57, 39], [62, 35]),
      itemAt('ladder', 77, 58),
      playerAt(17, 35),
      pointArrow('jump', [20, 35], [42, 35]),
      pointArrow('jump', [45, 35], [69, 35]),
      pointArrow('jump', [77, 40], [77, 73]),
      numbersAt([30, 51], [57, 51]),
    ],
  }),

  drill('technique', 'rownowaga-lawka-i-linia', {
    numbers: { age: [3, 9], minutes: [10, 15], players: [3, 16], levels: 'bi', intensity: 2 },
    tags: 'rownowaga lawka linia koncentracja',
    title: ['Ścieżka, mostek i kałuże', 'Path, bridge and puddles'],
    summary: [
      'Spacer po linii i po ławce, zakończony skokami nad kałużami. Równowagę ćwiczy się najpierw na podłodze, potem trochę wyżej.',
      'A walk along a line and a bench, ending with jumps over puddles. Balance is practised first on the floor and then a little higher.',
    ],
    setup: [
      'Na 12 m naklej linię długości 3 m (1), ustaw ławkę szeroką stroną do góry, z materacami po bokach (2), i połóż trzy małe obręcze (3). Woreczki czekają na starcie. Dzieci idą pojedynczo, trener stoi przy ławce. Bawcie się 10–12 minut.',
      'Over 12 m tape a 3 m line (1), set a bench wide side up with mats alongside (2) and lay three small hoops (3). The beanbags wait at the start. The children go one by one and the coach stands at the bench. Play for 10–12 minutes.',
    ],
    steps: [
      [
        'Ścieżka (1): rozłóż ręce jak samolot i idź tak, by każda stopa stanęła na taśmie.',
        'Path (1): spread your arms like an aeroplane and walk so that each foot lands on the tape.',
      ],
      [
        'Mostek (2): wejdź na ławkę, przejdź ją małymi krokami, policz na końcu do trzech i zejdź.',
        'Bridge (2): step onto the bench, cross it in small steps, count to three at the end and step down.',
      ],
      [
        'Kałuże (3): przeskocz każdą z nogi na nogę, żeby nie zamoczyć butów. Wróć bokiem; zrób 3 okrążenia.',
        'Puddles (3): leap each one from foot to foot to keep your shoes dry. Come back along the side; do 3 laps.',
      ],
      [
        'W kolejnych 3 okrążeniach przenieś przez ścieżkę i mostek woreczek na otwartej dłoni. Przed kałużami oddaj go trenerowi.',
        'On the next 3 laps carry a beanbag on your open palm along the path and bridge. Hand it to the coach before the puddles.',
      ],
    ],
    coaching: [
      [
        'Oczy patrzą na koniec ławki. Połóż tam coś kolorowego, jeśli dzieci wpatrują się w stopy.',
        'The eyes look at the end of the bench. Put something bright there if the children stare at their feet.',
      ],
      [
        'Pomagaj coraz mniej: najpierw dłoń, potem jeden palec, w końcu tylko obecność obok.',
        'Help less and less: first a hand, then one finger, and in the end just being there.',
      ],
    ],
    easier: [
      [
        'Ławkę pokonuje się na czworakach, a do kałuż wchodzi krokiem.',
        'Cross the bench on all fours and step into the puddles.',
      ],
    ],
    harder: [
      [
        'Po linii idź tyłem, a na ławce przekrocz dwa leżące woreczki.',
        'Walk the line backwards and step over two beanbags lying on the bench.',
      ],
    ],
    mistakes: [
      ['Przyspieszanie, żeby szybciej mieć ławkę za sobą.', 'Speeding up to get the bench over with.'],
      ['Uwieszanie się na ręce dorosłego.', 'Hanging on the adult’s hand.'],
    ],
    safety: [
      [
        'Ławka ma najwyżej 30 cm wysokości i się nie chwieje. Obok trzy- i czterolatka zawsze idzie dorosły; druga ławka wymaga drugiego opiekuna.',
        'The bench is 30 cm high at most and does not rock. An adult always walks beside a three- or four-year-old; a second bench needs a second adult.',
      ],
      [
        'Na mostku jest jedno dziecko naraz. Obręcze przyklej, a kto nie sięga skokiem na drugą stronę, przeskakuje obok nich.',
        'One child is on the bridge at a time. Tape the hoops down, and let anyone who cannot clear them jump beside them.',
      ],
    ],
    equipment: [
      counted(['ławki gimnastyczne', 'gym benches'], ['1–2', '1–2']),
      counted(['taśma i woreczki', 'tape and beanbags'], 5),
      counted(gear.hoops, 3),
      counted(gymMats, 2),
    ],
    diagram: [
      rectZone(19, 49, 18, 2),
      itemAt('mat', 49, 59, { rot: 90 }),
      itemAt('bench', 49, 50),
      itemsAt('hoop', ...rowPoints([64, 72, 80], [50])),
      playerAt(15, 50),
      coachAt(56, 59),
      pointArrow('move', [19, 42], [37, 42]),
      pointArrow('move', [42, 42], [56, 42]),
      pointArrow('jump', [61, 42], [84, 42]),
      numbersAt(...rowPoints([28, 49, 72], [33])),
    ],
  }),

  drill('technique', 'toczenie-kopanie-i-celowanie', {
    numbers: { age: [4, 10], minutes: [10, 15], players: [2, 16], levels: 'bi', intensity: 3 },
    tags: 'pilka kopanie celowanie koordynacja',
    familySafe: true,
    title: ['Tocz, prowadź, strzelaj', 'Roll, dribble, shoot'],
    summary: [
      'Ta sama bramka, trzy sposoby: piłka toczona ręką, prowadzona stopą i kopnięta. Każdy ma swoją piłkę i dużo prób.',
      'One goal, three ways: the ball rolled by hand, guided by foot and kicked. Everyone has a ball of their own and plenty of tries.',
    ],
    setup: [
      'Na polu 14 × 10 m ustaw z pachołków dwie bramki szerokie na 2 m, na przeciwnych końcach. Między nimi oznacz pole strzału, 3–5 m od każdej. Grupa A ćwiczy na torze 1, grupa B na torze 2, plecami do siebie. Zadanie trwa 3 minuty.',
      'On a 14 × 10 m area make two cone goals 2 m wide at opposite ends. Mark a shooting area between them, 3–5 m from each. Group A uses lane 1 and group B lane 2, back to back. Each task lasts 3 minutes.',
    ],
    steps: [
      [
        'Kucnij w polu strzału i potocz piłkę oburącz do swojej bramki. Zrób 5 prób, wracając z piłką bokiem.',
        'Crouch in the shooting area and roll the ball with both hands into your goal. Take 5 tries, bringing the ball back along the side.',
      ],
      [
        'Poprowadź piłkę do bramki małymi dotknięciami stopy, jak pieska na krótkiej smyczy. Zatrzymaj ją podeszwą między pachołkami. Powtórz 4 razy.',
        'Take the ball to the goal with little touches of the foot, like a puppy on a short lead. Stop it with your sole between the cones. Repeat 4 times.',
      ],
      [
        'Ustaw piłkę w polu strzału, postaw jedną stopę obok niej i kopnij wewnętrzną częścią drugiej. Po 4 strzały każdą nogą.',
        'Place the ball in the shooting area, plant one foot beside it and kick with the inside of the other. 4 shots with each foot.',
      ],
      [
        'Grupy zamieniają się torami. Przez 2 minuty każdy wprowadza piłkę w pole, zatrzymuje ją i strzela; gole liczycie wspólnie.',
        'The groups swap lanes. For 2 minutes each child dribbles into the area, stops the ball and shoots; count the goals together.',
      ],
    ],
    coaching: [
      [
        'Palce stopy stojącej obok piłki pokazują, dokąd ona poleci. Sprawdź je, zanim poprawisz cokolwiek innego.',
        'The toes of the standing foot show where the ball will go. Check them before correcting anything else.',
      ],
      [
        'Gdy „piesek” ucieka, poproś o dotknięcie piłki przy każdym kroku.',
        'When the “puppy” runs away, ask for a touch of the ball with every step.',
      ],
    ],
    easier: [
      [
        'Bramka szeroka na 3 m i lekko spuszczona piłka, która toczy się wolniej.',
        'A goal 3 m wide and a slightly deflated ball, which rolls more slowly.',
      ],
    ],
    harder: [
      [
        'Postaw pośrodku bramki pachołek i próbuj go trafić toczącą się piłką.',
        'Stand a cone in the middle of the goal and try to hit it with a moving ball.',
      ],
    ],
    mistakes: [
      ['Kopanie czubkiem buta z całej siły.', 'Toe-poking as hard as possible.'],
      ['Stawanie na piłce całym ciężarem przy zatrzymaniu.', 'Standing on the ball with full weight to stop it.'],
    ],
    safety: [
      [
        'Gramy bez bramkarzy i po ziemi. Strzał pada dopiero wtedy, gdy poprzednie dziecko zabrało piłkę i zeszło z toru.',
        'Play along the ground and without goalkeepers. Shoot only when the previous child has collected their ball and left the lane.',
      ],
    ],
    equipment: [
      counted(['piłki w rozmiarze 3 lub 4', 'size 3 or 4 balls'], perChild),
      counted(gear.cones, ['10–12', '10–12']),
    ],
    diagram: [
      itemsAt('goal', [50, 11], [50, 89]),
      itemsAt('cone', ...rowPoints([43, 57], [11, 89])),
      rectZone(41, 37, 18, 26),
      playerAt(50, 46),
      itemAt('ball', 50, 40),
      playerAt(50, 57, 'B'),
      pointArrow('shot', [50, 37], [50, 14]),
      textAt(64, 27, 'tor 1', 'lane 1'),
      textAt(64, 73, 'tor 2', 'lane 2'),
    ],
  }),

  drill('tactics', 'wybierz-trase-poziomy-trudnosci', {
    numbers: { age: [5, 10], minutes: [12, 18], players: [4, 20], levels: 'bia', intensity: 3 },
    tags: 'decyzje poziomy samoocena tor',
    title: ['Trzy szlaki', 'Three trails'],
    summary: [
      'Zielony, niebieski czy czerwony? Dziecko samo ocenia, na co jest gotowe, próbuje i decyduje, co dalej.',
      'Green, blue or red? The child judges what they are ready for, has a go and decides what comes next.',
    ],
    setup: [
      'Od wspólnego startu poprowadź trzy szlaki po 8 m, 3 m od siebie: zielony z obręczami (1), niebieski z ławką (2) i czerwony z materacami i punktem zwrotnym (3). Każde dziecko dostaje kartę na naklejki. Trener stoi przy ławce. Zabawa trwa 12–15 minut.',
      'From one start lay three 8 m trails, 3 m apart: green with hoops (1), blue with a bench (2) and red with mats and a turning point (3). Each child gets a card for stickers. The coach stands by the bench. Play for 12–15 minutes.',
    ],
    steps: [
      [
        'Pokaż szlaki. Zielony: skoki obunóż przez obręcze. Niebieski: przejście po ławce. Czerwony: turlanie po materacach i 5 skoków na jednej nodze do punktu zwrotnego.',
        'Show the trails. Green: two-footed jumps through the hoops. Blue: a walk along the bench. Red: log rolls over the mats and 5 hops to the turning point.',
      ],
      [
        'Na starcie dziecko mówi, który kolor wybiera, pokonuje szlak i wraca po zewnętrznej stronie.',
        'At the start the child says which colour they choose, follows the trail and comes back round the outside.',
      ],
      [
        'Za każdą próbę przykleja naklejkę w kolorze szlaku i pokazuje kciukiem: za łatwo, w sam raz albo za trudno. Potem wybiera znowu, razem 6 razy.',
        'For every try they add a sticker in the trail’s colour and show with a thumb: too easy, just right or too hard. Then they choose again, 6 times in all.',
      ],
      [
        'Usiądźcie na 2 minuty z kartami. Każdy mówi, który szlak był dla niego w sam raz i czego spróbuje następnym razem.',
        'Sit down with the cards for 2 minutes. Each child says which trail was just right and what they will try next time.',
      ],
    ],
    coaching: [
      [
        'Wszystkie naklejki są warte tyle samo. Jeśli zachwycasz się tylko czerwonymi, wybór przestaje być wyborem.',
        'All stickers are worth the same. If you admire only the red ones, the choice stops being a choice.',
      ],
      [
        'Po nieudanej próbie zapytaj: „Jeszcze raz ten czy najpierw inny?” i przyjmij odpowiedź.',
        'After a failed try ask “This one again, or another one first?” and accept the answer.',
      ],
    ],
    easier: [
      [
        'Otwórz tylko dwa szlaki i najpierw przejdźcie oba razem.',
        'Open only two trails and walk both together first.',
      ],
    ],
    harder: [
      [
        'Dziecko wymyśla jedno utrudnienie swojego szlaku i uzgadnia je z trenerem.',
        'The child invents one way to make their trail harder and agrees it with the coach.',
      ],
    ],
    mistakes: [
      [
        'Wybieranie szlaku z najkrótszą kolejką albo za przyjacielem.',
        'Picking the trail with the shortest queue, or the one a friend took.',
      ],
      [
        'Namawianie dziecka na trudniejszy kolor, zanim samo zechce.',
        'Talking a child into a harder colour before they want it.',
      ],
    ],
    safety: [
      [
        'Na szlaku jest jedna osoba i nie przeskakuje się z jednego na drugi. Obręcze muszą leżeć nieruchomo.',
        'One child is on a trail at a time, with no crossing from one to another. The hoops must not slide.',
      ],
      [
        'Turlamy się bokiem, bez przewrotów przez głowę. Przed skokami trzeba chwilę postać, aż minie kręcenie w głowie.',
        'Roll sideways, never over the head. Before hopping, stand for a moment until any dizziness passes.',
      ],
    ],
    equipment: [
      counted(gear.hoops, 4),
      counted(gear.bench, 1),
      counted(gymMats, 2),
      counted(['naklejki i karty', 'stickers and cards'], perChild),
    ],
    diagram: [
      itemAt('hoop', 52, 27, { color: 'green' }),
      itemAt('hoop', 59, 27, { color: 'green' }),
      itemAt('bench', 55, 50, { color: 'blue' }),
      itemAt('mat', 52, 73, { color: 'red', rot: 90 }),
      coneAt(64, 73, 'red'),
      playerAt(17, 50),
      [29, 50, 71].map((y) => pointArrow('move', [21, 50], [42, y])),
      numbersAt(...rowPoints([45], [27, 50, 73])),
      textAt(76, 27, 'zielony', 'green'),
      textAt(76, 50, 'niebieski', 'blue'),
      textAt(76, 73, 'czerwony', 'red'),
    ],
  }),

  drill('tactics', 'wspolny-transport-chusta', {
    numbers: { age: [4, 10], minutes: [10, 14], players: [6, 16], levels: 'bi', intensity: 2 },
    tags: 'wspolpraca chusta komunikacja zabawa',
    title: ['Przeprowadzka na chuście', 'Parachute removals'],
    summary: [
      'Piłkę trzeba przenieść przez salę, nie dotykając jej rękami. Udaje się dopiero wtedy, gdy wszyscy idą równo i słuchają się nawzajem.',
      'A ball has to cross the hall without anyone touching it. It works only when everybody moves together and listens to one another.',
    ],
    setup: [
      'Na 12 m wyznacz trasę: dwa pachołki do ominięcia (1, 2) i obręcz jako nowy dom piłki (3). Zespół do 8 dzieci trzyma chustę oburącz na wysokości pasa, z piłką pośrodku. Dla drugiego zespołu ustaw trasę obok. Kurs trwa około 2 minut.',
      'Mark a 12 m route: two cones to pass (1, 2) and a hoop as the ball’s new home (3). A team of up to 8 holds the parachute in both hands at waist height, with the ball in the middle. Lay a route alongside for a second team. A trip takes about 2 minutes.',
    ],
    steps: [
      [
        'Stojąc w miejscu, utrzymajcie piłkę na środku przez 10 sekund. Potem razem kucnijcie i wstańcie 3 razy.',
        'Standing still, keep the ball in the middle for 10 seconds. Then crouch and stand together 3 times.',
      ],
      [
        'Wybierzcie kapitana, który mówi „idziemy” i „stop”. Przejdźcie obok pachołka 1 i skręćcie do pachołka 2.',
        'Choose a captain to say “go” and “stop”. Walk past cone 1 and turn towards cone 2.',
      ],
      [
        'Przy obręczy (3) opuśćcie jeden brzeg chusty tak, by piłka powoli się do niej stoczyła. Gdy spadnie wcześniej, włóżcie ją i idźcie dalej.',
        'At the hoop (3), lower one edge so that the ball rolls slowly into it. If it falls earlier, put it back and carry on.',
      ],
      [
        'Przez 20 sekund ustalcie, co poprawić, i zmieńcie kapitana. Zróbcie 4 kursy, ostatni z dwiema lub trzema piłkami.',
        'Take 20 seconds to agree what to do better, and change the captain. Make 4 trips, the last with two or three balls.',
      ],
    ],
    coaching: [
      [
        'Gdy piłka spadnie, pytaj „w którą stronę uciekła i dlaczego?”, a nie „przez kogo?”.',
        'When the ball falls, ask “which way did it go, and why?” and not “whose fault was it?”',
      ],
      [
        'Rozstaw wysokie dzieci równo wokół chusty i poproś, by trzymały ją na wysokości rąk najniższych.',
        'Space the tall children evenly round the parachute and ask them to hold it level with the shortest ones’ hands.',
      ],
    ],
    easier: [
      [
        'Prosta trasa długości 5 m, a trener trzyma chustę razem z dziećmi.',
        'A straight 5 m route, with the coach holding the parachute too.',
      ],
    ],
    harder: [
      ['Cały kurs bez słów: kapitan daje znaki głową.', 'The whole trip without words: the captain signals with nods.'],
    ],
    mistakes: [
      ['Ci z przodu ciągną, zanim ruszą ci z tyłu.', 'Those in front pull before those behind have started.'],
      ['Potrząsanie chustą w czasie marszu.', 'Shaking the parachute while walking.'],
    ],
    safety: [
      [
        'Idziemy wolno, bokiem lub przodem. Nikt nie wkłada głowy ani nadgarstków w uchwyty, nie wchodzi pod chustę ani na nią.',
        'Walk slowly, sideways or forwards. Nobody puts a head or wrist through a handle, or gets under or onto the parachute.',
      ],
    ],
    equipment: [
      counted(['chusty animacyjne', 'play parachutes'], ['1–2', '1–2']),
      counted(['piłki z gąbki', 'sponge balls'], 3),
      counted(gear.cones, 6),
      counted(gear.hoops, 2),
    ],
    diagram: [
      circleZone(22, 50, 14),
      playersAt('A', ...ringPoints(4, 22, 50, 21, { stretch: 2 / 3, start: Math.PI / 4 })),
      itemAt('ball', 22, 50),
      itemsAt('cone', [52, 32], [68, 68]),
      itemAt('hoop', 84, 42),
      pointArrow('move', [37, 48], [50, 37]),
      pointArrow('move', [54, 37], [66, 63]),
      pointArrow('move', [71, 64], [82, 47]),
      numbersAt([52, 24], [68, 76], [84, 33]),
    ],
  }),

  drill('tactics', 'sygnaly-kolorow-decyzje', {
    numbers: { age: [4, 10], minutes: [8, 12], players: [4, 24], levels: 'bia', intensity: 3 },
    tags: 'uwaga reakcja kolory decyzje',
    familySafe: true,
    title: ['Kolorowe sygnały', 'Colour signals'],
    summary: [
      'Każda karta oznacza inny ruch, a trener nic nie mówi. Dzieci biegają z podniesioną głową i uczą się powstrzymać pierwszy odruch.',
      'Each card means a different movement, and the coach says nothing. Children run with their heads up and learn to hold back their first impulse.',
    ],
    setup: [
      'Dzieci rozchodzą się po polu 12 × 10 m, a w grupie ponad 12 osób po polu 20 × 15 m. Trener staje na jego brzegu, dobrze widoczny, z kartą czerwoną, zieloną i niebieską; żółtą ma w zapasie. Grajcie rundami po 90 sekund, z 30 sekundami przerwy.',
      'The children spread over a 12 × 10 m area, or a 20 × 15 m one when there are more than 12. The coach stands at its edge in clear view with a red, a green and a blue card, and a yellow one in reserve. Play 90-second rounds with 30 seconds of rest.',
    ],
    steps: [
      [
        'Zacznij od dwóch kart: zielona to bieg, czerwona to stop. Zmieniaj je co 5–10 sekund i na razie nazywaj kolor.',
        'Start with two cards: green means run and red means stop. Change them every 5–10 seconds and for now say the colour.',
      ],
      [
        'W drugiej rundzie dołóż niebieską, czyli skoki obunóż, i przestań mówić.',
        'In the second round add blue, which means two-footed jumps, and stop speaking.',
      ],
      [
        'W trzeciej dzieci same wymyślają ruch dla żółtej karty. Czasem pokaż ten sam kolor dwa razy z rzędu.',
        'In the third the children invent a movement for the yellow card. Now and then show the same colour twice running.',
      ],
      [
        'W czwartej zielona i niebieska zamieniają się znaczeniem. Kto się pomyli, woła „oj!”, poprawia ruch i bawi się dalej.',
        'In the fourth, green and blue swap meanings. Anyone who slips up calls “oops!”, changes movement and plays on.',
      ],
    ],
    coaching: [
      [
        'Zobacz, kto patrzy na kartę, a kto na kolegów. Tych drugich zaproś bliżej siebie.',
        'Notice who watches the card and who watches friends. Invite the second kind closer to you.',
      ],
      [
        'Narysuj na kartach różne kształty, żeby dziecko słabo rozróżniające barwy miało równe szanse.',
        'Draw a different shape on each card so that a colour-blind child has the same chance.',
      ],
    ],
    easier: [
      [
        'Zostań przy dwóch kartach i pokazuj ruch razem z nimi.',
        'Keep to two cards and show the movement along with them.',
      ],
    ],
    harder: [
      [
        'Wołaj inny kolor, niż pokazujesz; liczy się tylko karta.',
        'Call a different colour from the one you show; only the card counts.',
      ],
    ],
    mistakes: [
      [
        'Dokładanie nowej reguły, zanim grupa opanuje poprzednią.',
        'Adding a new rule before the group has the last one.',
      ],
      [
        'Dreptanie tuż przed trenerem zamiast biegu po całym polu.',
        'Shuffling right in front of the coach instead of using the whole area.',
      ],
    ],
    safety: [
      [
        'Czerwona karta zawsze znaczy stop, także w wariantach. Trzymaj karty wysoko, by wystarczyło zerknąć i znów patrzeć przed siebie.',
        'The red card always means stop, in every variation too. Hold the cards high so that a glance is enough and eyes can go back to the way ahead.',
      ],
    ],
    equipment: [counted(['kolorowe karty', 'colour cards'], 4)],
    diagram: [
      rectZone(16, 10, 68, 78),
      coachAt(42, 22),
      itemAt('card', 49, 22, { color: 'red' }),
      itemAt('card', 54, 22, { color: 'green' }),
      itemAt('card', 59, 22, { color: 'blue' }),
      playersAt('A', [26, 46], [52, 48], [74, 42], [32, 73], [62, 70]),
      pointArrow('run', [28, 49], [44, 63]),
      pointArrow('jump', [65, 69], [78, 57]),
    ],
  }),

  drill('tactics', 'labirynt-mapa-orientacja', {
    numbers: { age: [5, 11], minutes: [10, 15], players: [4, 20], levels: 'bia', intensity: 2 },
    tags: 'orientacja mapa labirynt wspolpraca',
    title: ['Z mapą przez labirynt', 'Through the maze with a map'],
    summary: [
      'Jedno dziecko czyta mapę, drugie szuka punktów. Para uczy się łączyć rysunek z prawdziwą przestrzenią i mówić, dokąd iść.',
      'One child reads the map and the other finds the checkpoints. The pair learns to match a drawing to real space and to say where to go.',
    ],
    setup: [
      'Wyklej prostokąt 8 × 6 m z wejściem, wyjściem i dwiema ścianami w środku. Rozstaw 10 pachołków; pod pięcioma schowaj naklejki i tylko te zaznacz na mapach jako 1–5. Pary ruszają ze startu (S) co 30 sekund; przejście trwa 2–3 minuty.',
      'Tape out an 8 × 6 m rectangle with an entrance, an exit and two inner walls. Set out 10 cones; hide stickers under five and mark only those on the maps as 1–5. Pairs leave the start (S) every 30 seconds; a trip takes 2–3 minutes.',
    ],
    steps: [
      [
        'Na starcie połóżcie mapę na podłodze i obróćcie ją tak, by ściany na rysunku biegły jak prawdziwe. Przejdźcie trasę palcem od 1 do 5.',
        'At the start, lay the map on the floor and turn it until the drawn walls run like the real ones. Trace the route from 1 to 5 with a finger.',
      ],
      [
        'Pilot trzyma mapę i mówi, którędy iść. Odkrywca idzie krok przed nim, nie przekraczając taśmy.',
        'The navigator holds the map and says which way to go. The explorer walks a step ahead and never crosses the tape.',
      ],
      [
        'Pod właściwym pachołkiem weźcie 1 naklejkę i przyklejcie ją przy numerze. Jeśli jest pusty, wróćcie do ostatniego znalezionego punktu.',
        'Under the right cone take 1 sticker and put it by the number. If there is none, go back to the last checkpoint you found.',
      ],
      [
        'Z 5 naklejkami wyjdźcie z labiryntu i zamieńcie się rolami. Drugi raz idźcie od 5 do 1, gdy wszystkie pary już skończą.',
        'With 5 stickers leave the maze and swap roles. Go a second time from 5 to 1, once all the pairs have finished.',
      ],
    ],
    coaching: [
      [
        'Zagubioną parę zapytaj: „Pokażcie na mapie, gdzie stoicie”. Nie wskazuj pachołka.',
        'Ask a lost pair: “Show me on the map where you are standing.” Do not point to the cone.',
      ],
      [
        'Pięciolatki mylą prawą i lewą. Niech mówią „do okna” i „do drzwi”, a ty dorysuj jedno i drugie na mapie.',
        'Five-year-olds confuse right and left. Let them say “to the window” and “to the door”, and draw both on the map.',
      ],
    ],
    easier: [
      [
        'Trzy punkty i trasa narysowana na mapie linią.',
        'Three checkpoints, with the route drawn on the map as a line.',
      ],
    ],
    harder: [
      [
        'Pilot zostaje na starcie i prowadzi odkrywcę samym głosem.',
        'The navigator stays at the start and guides the explorer by voice alone.',
      ],
    ],
    mistakes: [
      ['Zaglądanie pod każdy pachołek po kolei.', 'Looking under every cone in turn.'],
      [
        'Mapa obraca się razem z dzieckiem i przestaje pasować do sali.',
        'The map turns with the child and no longer matches the room.',
      ],
    ],
    safety: [
      [
        'W labiryncie się chodzi, a mapę czyta na stojąco, po zatrzymaniu. Odklejoną taśmę od razu dociśnij, żeby nikt się nie potknął.',
        'Walk in the maze, and stop to read the map. Press down any loose tape at once so that nobody trips.',
      ],
    ],
    equipment: [
      gear.maskingTape,
      counted(gear.cones, 10),
      onePerPair(['mapy A4', 'A4 maps']),
      ['naklejki', 'stickers'],
    ],
    diagram: [
      rectZone(18, 14, 65, 1.5),
      rectZone(18, 85, 65, 1.5),
      rectZone(18, 14, 1, 54),
      rectZone(82, 32, 1, 54),
      rectZone(39, 34, 1, 52),
      rectZone(61, 14, 1, 52),
      playerAt(20, 77, 'A', 'S'),
      numbersAt([28, 74], [30, 25], [50, 25], [51, 75], [73, 75]),
      pointArrow('move', [28, 70], [30, 30]),
      pointArrow('move', [33, 25], [47, 25]),
      pointArrow('move', [50, 30], [51, 70]),
      pointArrow('move', [54, 75], [70, 75]),
    ],
  }),

  drill('conditioning', 'tor-przeszkod-wzmacniajacy', {
    numbers: { age: [5, 11], minutes: [12, 18], players: [6, 20], levels: 'bia', intensity: 4 },
    tags: 'tor sila wszechstronnosc przygotowanie-motoryczne',
    title: ['Podkowa siłaczy', 'The strength horseshoe'],
    summary: [
      'Sześć przeszkód, na których dzieci pełzają, wspinają się, noszą i skaczą. Siła rośnie bez liczenia pompek.',
      'Six obstacles on which children crawl, climb, carry and jump. Strength grows without anyone counting press-ups.',
    ],
    setup: [
      'Na polu 15 × 10 m ułóż tor w kształcie litery U: dwa materace (1), skrzynię z materacem (2), woreczki i kosz 3 m dalej (3; na rysunku piłki i obręcz), slalom (4), cztery linie na podłodze (5) i drabinki z materacem (6). Dzieci ruszają co 15 sekund. Trener stoi przy drabinkach.',
      'On a 15 × 10 m area lay a U-shaped course: two mats (1), the box with a mat (2), beanbags with the basket 3 m on (3; balls and a hoop in the picture), a slalom (4), four floor lines (5) and wall bars with a mat (6). Children start every 15 seconds. The coach stands at the wall bars.',
    ],
    steps: [
      [
        'Przeczołgaj się po materacach (1). Wejdź na skrzynię (2), wyprostuj się i zeskocz obunóż.',
        'Crawl on your tummy over the mats (1). Climb onto the box (2), stand tall and jump down on both feet.',
      ],
      [
        'Połóż woreczek na brzuchu i chodem kraba zanieś go 3 m do kosza (3). Wstań i przebiegnij slalom (4).',
        'Put a beanbag on your tummy and crab-walk it 3 m to the basket (3). Stand up and run the slalom (4).',
      ],
      [
        'Przeskocz żabką 4 linie (5). Wejdź na czwarty szczebel drabinek (6), policz do pięciu, zejdź i wróć marszem na start.',
        'Frog-jump the 4 lines (5). Climb to the fourth rung of the wall bars (6), count to five, climb down and walk back to the start.',
      ],
      [
        'Po próbnym przejściu zróbcie 3 rundy po 3 minuty, z minutą przerwy. Kto nie zastanie woreczków, najpierw przynosi je z kosza.',
        'After a trial lap do 3 rounds of 3 minutes with a minute’s rest. Whoever finds no beanbags left first brings them back from the basket.',
      ],
    ],
    coaching: [
      [
        'Jeśli przy którejś przeszkodzie rośnie korek, skróć zadanie zamiast poganiać dzieci.',
        'If a jam builds at one obstacle, shorten the task instead of hurrying the children.',
      ],
      [
        'Przy czołganiu patrz, czy pracują na zmianę obie ręce i obie nogi. Wiele dzieci ciągnie tylko jedną stroną.',
        'In the crawl, see that both arms and both legs take turns. Many children pull with one side only.',
      ],
    ],
    easier: [
      [
        'Woreczek niesie się w ręce, na czworakach, a ze skrzyni schodzi.',
        'Carry the beanbag in one hand on all fours, and step down from the box.',
      ],
    ],
    harder: [
      [
        'Czołgaj się tyłem, a na drabinkach wytrzymaj 5 sekund w zwisie.',
        'Crawl backwards, and hang from the wall bars for 5 seconds.',
      ],
    ],
    mistakes: [
      ['Omijanie trudniejszych przeszkód, żeby dogonić kolegę.', 'Skipping the harder obstacles to catch a friend.'],
      [
        'Żabki na prostych nogach, bez zejścia do przysiadu.',
        'Frog jumps on straight legs, without going down into a squat.',
      ],
    ],
    safety: [
      [
        'Z drabinek schodzi się szczebel po szczeblu, a pod wspinającym nikt nie stoi. Skrzynia sięga dzieciom najwyżej do kolan.',
        'Climb down the wall bars rung by rung, with nobody standing underneath. The box is no higher than the children’s knees.',
      ],
      [
        'Dziecko, które z zadyszki nie może powiedzieć zdania, odpoczywa jedno okrążenie. W przerwach wszyscy piją wodę.',
        'A child too out of breath to say a sentence rests for a lap. Everyone drinks water in the breaks.',
      ],
    ],
    equipment: [
      counted(gymMats, 4),
      counted(['niska skrzynia', 'low box'], 1),
      ['woreczki (6) i kosz', 'beanbags (6) and a basket'],
      counted(gear.cones, 5),
      wallBars,
    ],
    diagram: [
      itemAt('mat', 24, 20),
      itemAt('box', 43, 20),
      itemsAt('ball', [62, 18], [65, 18], [63.5, 22]),
      itemAt('hoop', 82, 20),
      itemsAt('cone', ...rowPoints([82], [42, 54, 66])),
      [44, 50, 56, 62].map((x) => rectZone(x, 73, 1, 14)),
      itemAt('ladder', 4, 80),
      playerAt(10, 20),
      pointArrow('move', [13, 20], [39, 20]),
      pointArrow('jump', [46, 20], [58, 20]),
      pointArrow('move', [68, 20], [78, 20]),
      pointArrow('run', [82, 27], [87, 42], [77, 54], [87, 66], [80, 78], [70, 80]),
      pointArrow('jump', [67, 80], [40, 80]),
      pointArrow('move', [36, 80], [8, 80]),
      numbersAt([24, 10], [43, 10], [72, 10], [93, 54], [53, 66], [9, 68]),
    ],
  }),

  drill('conditioning', 'pory-roku-interwaly-zabawowe', {
    numbers: { age: [4, 11], minutes: [10, 14], players: [6, 24], levels: 'bia', intensity: 4 },
    tags: 'interwaly pory-roku wytrzymalosc zabawa',
    familySafe: true,
    title: ['Cztery pory roku', 'The four seasons'],
    summary: [
      'Każdy róg sali to inna pora roku i inny ruch. Krótkie zrywy na zmianę ze spacerem ćwiczą wytrzymałość tak, jak dzieci bawią się same.',
      'Each corner of the hall is a different season and a different movement. Short bursts with walks between build stamina the way children play by themselves.',
    ],
    setup: [
      'Podziel pole 14 × 10 m na cztery części i oznacz je obrazkami. W jesieni rozsyp woreczki i postaw kosz, w zimie połóż maty. Utwórz do czterech grup. Ruch przy muzyce trwa 30 sekund; po gwizdku jest 20 sekund na przejście zgodnie z ruchem wskazówek zegara.',
      'Divide a 14 × 10 m area into four and mark the parts with pictures. Scatter beanbags and put the basket in autumn, and lay the mats in winter. Form up to four groups. Moving to music lasts 30 seconds; after the whistle there are 20 seconds to move on clockwise.',
    ],
    steps: [
      [
        'Wiosna: z przysiadu rośnij jak kwiat i wyskocz do słońca, raz za razem. Lato: biegnij w miejscu po gorącym piasku, z wysokimi kolanami.',
        'Spring: grow from a squat like a flower and jump up to the sun, again and again. Summer: run on the spot on hot sand, knees high.',
      ],
      [
        'Jesień: zbieraj woreczki-kasztany po jednym do kosza, a gdy się skończą, rozłóż je znowu. Zima: leżąc na macie, rób orła na śniegu.',
        'Autumn: collect the beanbag conkers into the basket one at a time, and when they run out, spread them again. Winter: lie on a mat and make snow angels.',
      ],
      [
        'Na gwizdek grupa idzie spacerem do następnej pory i woła jej nazwę. Cztery stacje to jeden rok.',
        'On the whistle the group strolls to the next season and calls out its name. Four stations make one year.',
      ],
      [
        'Przeżyjcie 3 lata, z minutą „wakacji” na wodę po każdym. Najmłodszym wystarczą 2.',
        'Live through 3 years, with a minute’s “holiday” for water after each. 2 are enough for the youngest.',
      ],
    ],
    coaching: [
      [
        'Pilnuj, żeby przejście było naprawdę spacerem. Bez tego odpoczynku trzeci rok będzie tylko człapaniem.',
        'See that the change really is a stroll. Without that rest the third year will be a trudge.',
      ],
      [
        'Gdy tempo siada, zmień pogodę: „piasek parzy jeszcze bardziej!” działa lepiej niż „szybciej!”.',
        'When the pace drops, change the weather: “the sand is even hotter!” works better than “faster!”',
      ],
    ],
    easier: [
      [
        'Wszyscy wędrują razem z trenerem, po 20 sekund na porę.',
        'Everyone travels with the coach, 20 seconds a season.',
      ],
    ],
    harder: [
      [
        'Po 40 sekund ruchu, a zimą zamiast orła skoki narciarza z boku na bok.',
        '40 seconds of movement, with side-to-side skier jumps in place of snow angels.',
      ],
    ],
    mistakes: [
      ['Cała energia zużyta w pierwszych 10 sekundach.', 'Spending all the energy in the first 10 seconds.'],
      ['Zgarnianie wszystkich kasztanów naraz.', 'Scooping up all the conkers at once.'],
    ],
    safety: [
      [
        'Przewietrz salę i obserwuj oddechy: kaszel, świsty lub bladość oznaczają przerwę. Dziecko z astmą ma swój lek w pobliżu.',
        'Air the hall and watch the breathing: coughing, wheezing or pallor means a rest. A child with asthma has their inhaler close by.',
      ],
    ],
    equipment: [
      counted(['obrazki pór roku', 'season pictures'], 4),
      ['maty (4), woreczki (10) i kosz', 'mats (4), beanbags (10) and a basket'],
      ['muzyka i gwizdek', 'music and a whistle'],
    ],
    diagram: [
      rectZone(8, 8, 36, 34),
      rectZone(56, 8, 36, 34),
      rectZone(56, 58, 36, 34),
      rectZone(8, 58, 36, 34),
      textAt(26, 27, 'wiosna', 'spring'),
      textAt(74, 27, 'lato', 'summer'),
      textAt(74, 73, 'jesień', 'autumn'),
      textAt(26, 73, 'zima', 'winter'),
      pointArrow('move', [42, 27], [58, 27]),
      pointArrow('move', [74, 39], [74, 61]),
      pointArrow('move', [58, 73], [42, 73]),
      pointArrow('move', [26, 61], [26, 39]),
    ],
  }),

  drill('conditioning', 'wspinanie-na-drabinkach-i-lawce', {
    numbers: { age: [4, 10], minutes: [8, 12], players: [2, 10], levels: 'bia', intensity: 3 },
    tags: 'wspinanie drabinki sila-rak chwyt',
    title: ['Małpki na drabinkach', 'Monkeys on the wall bars'],
    summary: [
      'Niska wspinaczka w górę, w bok i po pochyłej ławce wzmacnia chwyt i uczy, że zejście jest częścią zadania.',
      'Low climbs upwards, sideways and up a sloping bench strengthen the grip and teach that coming down is part of the task.',
    ],
    setup: [
      'Pod dwoma odcinkami drabinek połóż grube materace. Obok zaczep ławkę o szczebel na wysokości 40–60 cm i podłóż maty pod nią i u jej stóp. Powieś woreczki tam, gdzie dziecko sięgnie z trzeciego szczebla; koszyk postaw na dole. Grupa do 10 dzieci zmienia zadanie co 3 minuty.',
      'Lay thick mats under two sections of wall bars. Nearby, hook the bench onto a rung 40–60 cm up and put mats under it and at its foot. Hang beanbags where a child can reach from the third rung, with the basket below. A group of up to 10 changes task every 3 minutes.',
    ],
    steps: [
      [
        'Na najniższym szczeblu przećwiczcie zasadę małpki: rusza się tylko jedna łapka, trzy pozostałe trzymają. Każdy przestawia po kolei 4 łapki.',
        'On the lowest rung practise the monkey rule: only one paw moves while the other three hold on. Everyone moves all 4 paws in turn.',
      ],
      [
        'Po banana: wejdź na trzeci szczebel, zrzuć woreczek do koszyka i zejdź tą samą drogą. Powtórz 3 razy.',
        'Fetch a banana: climb to the third rung, drop a beanbag into the basket and come down the same way. Repeat 3 times.',
      ],
      [
        'Po gałęzi: przejdź 2 m w bok po drugim szczeblu, dostawiając rękę do ręki i stopę do stopy. Raz w prawo, raz w lewo.',
        'Along the branch: travel 2 m sideways on the second rung, hand to hand and foot to foot. Once to the right and once to the left.',
      ],
      [
        'Po pniu: wejdź po ławce na czworakach, trzymając jej brzegi, chwyć drabinkę i zejdź po szczeblach. Zrób to 3 razy.',
        'Up the trunk: crawl up the bench holding its edges, take hold of the wall bars and climb down the rungs. Do this 3 times.',
      ],
    ],
    coaching: [
      [
        'Kciuk obejmuje szczebel od spodu. Sprawdź to u każdego, zanim stopy oderwą się od materaca.',
        'The thumb wraps under the rung. Check this on every child before the feet leave the mat.',
      ],
      [
        'Dziecka, które zamarło, nie zdejmuj od razu. Stań tuż za nim i powiedz, którą stopę opuścić.',
        'Do not lift a child who has frozen straight off. Stand right behind them and say which foot to lower.',
      ],
    ],
    easier: [
      [
        'Woreczek wisi w zasięgu z pierwszego szczebla, a ławka stoi płasko.',
        'The beanbag hangs within reach of the first rung and the bench stands flat.',
      ],
    ],
    harder: [
      ['Po ławce podciągaj się na brzuchu samymi rękami.', 'Pull yourself up the bench on your tummy with arms alone.'],
    ],
    mistakes: [
      [
        'Sięganie rękami coraz wyżej, gdy stopy stoją w miejscu.',
        'Reaching higher and higher while the feet stay put.',
      ],
      ['Zeskakiwanie z ostatnich szczebli bez patrzenia.', 'Jumping off the last rungs without looking.'],
    ],
    safety: [
      [
        'Wspina się tyle dzieci, ile dorosły ma w zasięgu ręki; przy jednym opiekunie zadania idą po kolei. Nikt nie wchodzi wyżej niż woreczki.',
        'Only as many children climb as an adult can reach; with one adult, take the tasks in turn. Nobody goes higher than the beanbags.',
      ],
      [
        'Sprawdź zaczepy ławki i mocowanie drabinek. Zdejmijcie bluzy z kapturem, sznurki i łańcuszki, które mogą zahaczyć o szczebel.',
        'Check the bench hooks and wall-bar fixings. Take off hoodies, cords and necklaces, which can catch on a rung.',
      ],
    ],
    equipment: [
      wallBars,
      counted(gear.bench, 1),
      counted(['grube materace gimnastyczne', 'thick gym mats'], 2),
      ['woreczki i koszyk', 'beanbags and a small basket'],
    ],
    surface: 'gym',
    diagram: [
      itemsAt('ladder', [24, 14], [42, 14]),
      itemsAt('mat', [24, 28], [42, 28], [77, 14]),
      itemAt('bench', 68, 8, { rot: 20 }),
      playersAt('A', [24, 28], [42, 19], [78, 14]),
      coachAt(33, 34),
      pointArrow('move', [24, 24], [24, 9]),
      pointArrow('move', [45, 19], [54, 19]),
      pointArrow('move', [73, 18], [62, 11]),
    ],
  }),

  drill('conditioning', 'taczki-i-krab-w-parach', {
    numbers: { age: [6, 12], minutes: [8, 12], players: [4, 20], levels: 'bia', intensity: 4 },
    tags: 'taczki krab sila-podporowa pary',
    title: ['Taczki, krab i niedźwiedź', 'Wheelbarrow, crab and bear'],
    summary: [
      'Trzy sposoby chodzenia na rękach, w których para musi trzymać wspólne tempo. Mocna praca barków i brzucha na krótkim odcinku.',
      'Three ways of walking on the hands in which a pair has to keep one pace. Hard work for shoulders and tummy over a short distance.',
    ],
    setup: [
      'Wyznacz pachołkami dwa tory długości 5–6 m i wyłóż je matami. Dobierz pary o podobnej wadze. Na torze jest jedna para; wraca bokiem, strząsając ręce. Zacznijcie od pół minuty krążeń nadgarstków.',
      'Mark two lanes 5–6 m long with cones and cover them with mats. Pair children of similar weight. One pair uses a lane at a time and walks back along the side, shaking out their hands. Start with half a minute of wrist circles.',
    ],
    steps: [
      [
        'Niedźwiedzie: A i B idą obok siebie na dłoniach i stopach, tak by dojść do mety równocześnie. Dwie długości.',
        'Bears: A and B walk side by side on hands and feet so as to reach the finish together. Two lengths.',
      ],
      [
        'Kraby: w podporze tyłem idą stopami do przodu, a w połowie toru przybijają piątkę stopą. Dwie długości.',
        'Crabs: tummies up, they travel feet first and share a high five with their feet halfway. Two lengths.',
      ],
      [
        'Próba taczki: A staje w podporze, B kuca, chwyta nogi A nad kolanami i wstaje z prostymi plecami. Po 5 sekundach odstawia je i następuje zmiana.',
        'Wheelbarrow test: A takes a front support, and B squats, holds A’s legs above the knees and stands with a straight back. After 5 seconds B sets them down and they swap.',
      ],
      [
        'Kto utrzymał proste plecy, idzie na rękach do mety, a partner tylko za nim nadąża. Każdy jest taczką 2 razy.',
        'A child who kept a straight back walks on their hands to the finish while the partner simply keeps up. Each is the wheelbarrow twice.',
      ],
    ],
    coaching: [
      [
        'Gdy brzuch taczki wisi jak hamak, partner powinien chwycić bliżej bioder.',
        'If the wheelbarrow’s tummy hangs like a hammock, the partner should hold closer to the hips.',
      ],
      [
        'Tempo wyznacza ten, kto jest na rękach. Niech mówi głośno „raz, dwa” przy każdym kroku.',
        'The child on their hands sets the pace. Have them say “one, two” aloud with their steps.',
      ],
    ],
    easier: [
      [
        'Zamiast taczki podpór na własnych nogach i 3 kroki dłońmi w przód i w tył.',
        'In place of the wheelbarrow, hold a support on your own feet and take 3 hand-steps forwards and back.',
      ],
    ],
    harder: [
      [
        'Taczka zatrzymuje się w połowie toru i robi 3 kroki w tył.',
        'The wheelbarrow stops halfway and takes 3 steps backwards.',
      ],
    ],
    mistakes: [
      ['Pchanie taczki szybciej, niż przestawia ręce.', 'Pushing the wheelbarrow faster than its hands can go.'],
      ['Trzymanie partnera za kostki.', 'Holding the partner by the ankles.'],
    ],
    safety: [
      [
        'Taczek nigdy nie robimy na wyścigi: grozi to upadkiem na twarz. Na „stop” nogi partnera odstawia się powoli, nie upuszcza.',
        'Never race wheelbarrows: a child can fall on their face. On “stop” the partner’s legs are lowered slowly, not dropped.',
      ],
      [
        'Dziecko z bólem nadgarstka, barku lub pleców nie jest taczką ani jej nie prowadzi.',
        'A child with a sore wrist, shoulder or back sits out both wheelbarrow roles.',
      ],
    ],
    equipment: [
      counted(exerciseMats, ['4–6', '4–6']),
      counted(['pachołki na start i metę', 'start and finish cones'], 4),
    ],
    surface: 'gym',
    diagram: [
      itemsAt('cone', ...rowPoints([30, 70], [32, 62])),
      [40, 70].map((y) => [playerAt(28, y), playerAt(22, y, 'B'), pointArrow('move', [32, y], [70, y])]),
      textAt(30, 14, 'start', 'start'),
      textAt(70, 14, 'meta', 'finish'),
    ],
  }),

  drill('game', 'rzeka-i-kamienie', {
    numbers: { age: [4, 10], minutes: [10, 15], players: [4, 20], levels: 'bi', intensity: 3 },
    tags: 'rzeka skoki wspolpraca zabawa',
    title: ['Po kamieniach przez rzekę', 'Stepping stones'],
    summary: [
      'Cała grupa ma się dostać na drugi brzeg suchą stopą. Dzieci oceniają odległość, wybierają kamienie i podpowiadają sobie drogę.',
      'The whole group has to reach the far bank with dry feet. Children judge distances, choose their stones and help each other find a way.',
    ],
    setup: [
      'Wyklej dwa brzegi 6 m od siebie. Rozłóż między nimi obręcze-kamienie, 20–40 cm jedna od drugiej, tak by były co najmniej dwie drogi. Niebieskie materace połóż z boku jako głęboką wodę. Wszyscy zaczynają na jednym brzegu; przeprawa trwa 2–3 minuty.',
      'Tape two banks 6 m apart. Lay hoop stones between them, 20–40 cm from each other, so that there are at least two ways across. Put the blue mats to the side as deep water. Everyone starts on one bank; a crossing takes 2–3 minutes.',
    ],
    steps: [
      [
        'Pierwszy raz przejdź po kamieniach dużymi krokami. Następne dziecko rusza, gdy jesteś na trzecim.',
        'The first time, cross the stones with big steps. The next child starts when you are on the third.',
      ],
      [
        'Z powrotem skacz obunóż i na każdym kamieniu policz do dwóch. Kto wpadnie do wody, otrząsa się jak pies i wraca na ostatni kamień.',
        'Come back with two-footed jumps, counting to two on each stone. Anyone who falls in shakes like a dog and goes back to their last stone.',
      ],
      [
        'Woda przybiera: trener zabiera 2 obręcze. Grupa naradza się i może przesunąć 2 inne; zanim ruszy, trener znów je przykleja.',
        'The water rises: the coach takes away 2 hoops. The group talks it over and may move 2 others, which the coach tapes down again before anyone sets off.',
      ],
      [
        'W czwartej przeprawie idźcie parami: pierwsza osoba staje na kamieniu i podaje rękę drugiej. Wygrywacie, gdy wszyscy są na brzegu.',
        'Make the fourth crossing in pairs: the first child stands on a stone and offers the second a hand. You win when everyone is on the bank.',
      ],
    ],
    coaching: [
      [
        'Ucz kolejności „patrzę, skaczę, stoję”. Większość kąpieli bierze się z drugiego skoku bez zatrzymania.',
        'Teach the order “look, jump, stand”. Most soakings come from a second jump made without stopping.',
      ],
      [
        'Jedną drogę dopasuj do najmniejszego dziecka, drugą do najśmielszego.',
        'Fit one way across to the smallest child and the other to the boldest.',
      ],
    ],
    easier: [['Obręcze stykają się ze sobą, a rzeka ma 4 m.', 'The hoops touch and the river is 4 m wide.']],
    harder: [
      [
        'Zespół ma o jedną obręcz więcej niż osób i sam przekłada ostatnią do przodu. Po luźnych obręczach tylko się chodzi.',
        'A team has one more hoop than it has members and passes the last one to the front as it goes. Loose hoops are for stepping only.',
      ],
    ],
    mistakes: [
      ['Skok na kamień, z którego kolega jeszcze nie zszedł.', 'Jumping onto a stone a friend has not yet left.'],
      [
        'Wybieranie zbyt dalekiego kamienia zamiast dwóch bliższych.',
        'Going for one far stone instead of two near ones.',
      ],
    ],
    safety: [
      [
        'Do skoków użyj płaskich obręczy przyklejonych taśmą. Trzymając się za ręce, tylko chodzimy, bo skaczący pociągnąłby partnera.',
        'For jumping, use flat hoops taped down. When holding hands, step only, as a jumper would pull the partner over.',
      ],
    ],
    equipment: [
      counted(gear.hoops, ['8–12', '8–12']),
      counted(['niebieskie materace gimnastyczne', 'blue gym mats'], 3),
      ['taśma', 'tape'],
    ],
    diagram: [
      rectZone(26, 10, 48, 80),
      textAt(18, 30, 'ten brzeg', 'near bank'),
      textAt(83, 30, 'drugi brzeg', 'far bank'),
      itemsAt('hoop', [31, 52], [44, 42], [57, 48], [69, 42], [45, 64], [64, 64]),
      playerAt(21, 52),
      pointArrow('jump', [32, 51], [43, 43]),
      pointArrow('jump', [45, 42], [56, 47]),
      pointArrow('jump', [58, 48], [68, 43]),
    ],
  }),

  drill('game', 'zbieranie-skarbow-kolory', {
    numbers: { age: [4, 10], minutes: [10, 14], players: [8, 24], levels: 'bi', intensity: 4 },
    tags: 'skarby kolory bieg druzyna',
    title: ['Skarby w czterech kolorach', 'Treasure in four colours'],
    summary: [
      'Każda drużyna znosi do bazy tylko woreczki w swoim kolorze. Dużo krótkich biegów z hamowaniem, schylaniem się i zwrotem.',
      'Each team brings home only the beanbags of its own colour. Lots of short runs with stopping, stooping and turning.',
    ],
    setup: [
      'W rogach pola 12 × 10 m połóż cztery kolorowe obręcze: to bazy. Na środku rozrzuć szeroko 20 woreczków, po 5 w każdym kolorze (na rysunku piłki). Za każdą bazą staje drużyna 2–6 dzieci. Runda trwa 1–2 minuty.',
      'Lay four coloured hoops in the corners of a 12 × 10 m area: these are the homes. Scatter 20 beanbags widely in the middle, 5 of each colour (balls in the picture). A team of 2–6 stands behind each home. A round takes 1–2 minutes.',
    ],
    steps: [
      [
        'Na sygnał pierwsze dziecko z każdej drużyny biegnie na środek i bierze 1 woreczek w kolorze swojej bazy.',
        'On the signal the first child of each team runs to the middle and takes 1 beanbag in the colour of their home.',
      ],
      [
        'Wraca, kładzie skarb w obręczy i przybija piątkę następnemu. Z 5 skarbami drużyna siada i dopinguje pozostałych.',
        'They run back, lay the treasure in the hoop and high-five the next child. With 5 treasures the team sits down and cheers the others on.',
      ],
      [
        'Rozegrajcie 4 rundy: biegiem, w podskokach, krokiem dostawnym i z woreczkiem na głowie. Nową rundę zaczyna ten, na kogo wypadała kolej.',
        'Play 4 rounds: running, skipping, side-stepping and with the beanbag on the head. Whoever was next in line starts the new round.',
      ],
      [
        'W finale drużyny grają razem: każdy skarb trzeba zanieść do bazy w jego kolorze. Czy zdążycie, zanim trener policzy do 40?',
        'In the final the teams play together: every treasure has to go to the home of its colour. Can you finish before the coach counts to 40?',
      ],
    ],
    coaching: [
      [
        'Czekający niech już wypatrują swojego woreczka. Wtedy biegną prosto do celu, zamiast krążyć po środku.',
        'Have those waiting spot their beanbag in advance. They will then run straight to it instead of circling the middle.',
      ],
      [
        'Pokaż hamowanie: dwa krótkie kroki, ugięte kolana i dopiero ręka w dół.',
        'Show how to brake: two short steps, knees bent and only then the hand down.',
      ],
    ],
    easier: [
      [
        'Dwa kolory, a dziecko biegnie z woreczkiem na wzór w ręce.',
        'Two colours, with each child carrying a sample beanbag to match.',
      ],
    ],
    harder: [
      [
        'Drużyna przynosi po jednym skarbie każdego koloru, w kolejności podanej przed startem.',
        'The team fetches one treasure of each colour, in an order given before the start.',
      ],
    ],
    mistakes: [
      ['Rzucanie woreczka do bazy z daleka.', 'Throwing the beanbag home from a distance.'],
      ['Odkopywanie lub chowanie cudzych skarbów.', 'Kicking away or hiding other teams’ treasure.'],
    ],
    safety: [
      [
        'Woreczki leżą co najmniej pół metra od siebie, nigdy na stosie, żeby schylające się dzieci nie zderzały się głowami.',
        'The beanbags lie at least half a metre apart, never in a heap, so that stooping children do not bump heads.',
      ],
      [
        'Z każdej drużyny biegnie jedna osoba, także w finale. Nie rzucamy się na skarby ślizgiem i nie wbiegamy w obręcze.',
        'One child per team runs at a time, in the final too. No sliding onto the treasure and no running into the hoops.',
      ],
    ],
    equipment: [
      counted(['woreczki w czterech kolorach', 'beanbags in four colours'], 20),
      counted(['kolorowe obręcze', 'coloured hoops'], 4),
    ],
    diagram: [
      itemAt('hoop', 12, 16, { color: 'red' }),
      itemAt('hoop', 88, 16, { color: 'blue' }),
      itemAt('hoop', 88, 84, { color: 'green' }),
      itemAt('hoop', 12, 84, { color: 'yellow' }),
      itemAt('ball', 45, 44, { color: 'red' }),
      itemAt('ball', 55, 44, { color: 'blue' }),
      itemAt('ball', 55, 56, { color: 'green' }),
      itemAt('ball', 45, 56, { color: 'yellow' }),
      playerAt(18, 22),
      playerAt(82, 78, 'B'),
      pointArrow('run', [21, 25], [43, 42]),
      pointArrow('run', [79, 75], [57, 58]),
    ],
  }),

  drill('game', 'wilk-i-owieczki', {
    numbers: { age: [4, 10], minutes: [8, 12], players: [6, 25], levels: 'b', intensity: 4 },
    tags: 'wilk owieczki bieg zwinnosc',
    title: ['Wilk i owieczki', 'The wolf and the sheep'],
    summary: [
      'Owieczki przebiegają z zagrody do zagrody, a wilków z każdą rundą przybywa. Zabawa uczy zwodów i szukania wolnej drogi.',
      'The sheep run from one fold to the other and the wolves grow in number each round. The game teaches dodging and finding the open way.',
    ],
    setup: [
      'Na równym polu o długości 15 m i szerokości 12 m oznacz taśmą dwie zagrody na przeciwnych końcach, każdą głęboką na 3 m. Gdy dzieci jest więcej niż 12, pole ma 20 × 20 m. Owieczki stają w pierwszej, wilk (W) w narzutce na środku. Jedna gra trwa 1–3 minuty.',
      'On a level area 15 m long and 12 m wide, tape off two folds at opposite ends, each 3 m deep. With more than 12 children, use a 20 × 20 m area. The sheep stand in the first and the wolf (W), in a bib, in the middle. One game takes 1–3 minutes.',
    ],
    steps: [
      [
        'Owieczki pytają: „Wilku, wilku, czy już śpisz?”. Dopóki wilk chrapie, czekają. Gdy zawoła „nie śpię!”, wszystkie biegną do drugiej zagrody.',
        'The sheep ask: “Wolf, wolf, are you asleep?” While the wolf snores, they wait. When it shouts “I’m awake!”, they all run to the other fold.',
      ],
      [
        'Każdy wilk stara się dotknąć 1 owieczki między zagrodami. Za linią owieczki są bezpieczne; zawracać nie wolno.',
        'Each wolf tries to tag 1 sheep between the folds. Beyond the line the sheep are safe; turning back is not allowed.',
      ],
      [
        'Każda złapana zakłada narzutkę i od następnego przebiegu też jest wilkiem. Gra kończy się, gdy wilków jest więcej niż owieczek, a najpóźniej po 6 przebiegach.',
        'Each sheep caught puts on a bib and is a wolf too from the next crossing on. The game ends once there are more wolves than sheep, and after 6 crossings at the latest.',
      ],
      [
        'Odpocznijcie pół minuty i zacznijcie od jednego nowego wilka. Zagrajcie 3 razy, a w grupie do 8 dzieci 5 razy.',
        'Rest for half a minute and start again with one new wolf. Play 3 times, or 5 with up to 8 children.',
      ],
    ],
    coaching: [
      [
        'Pokaż jeden zwód: krok w jedną stronę, ucieczka w drugą. Potem chwal każdą próbę, nawet nieudaną.',
        'Show one dodge: a step one way and a dash the other. Then praise every attempt, even one that fails.',
      ],
      [
        'Dziecko, które boi się wilka, może biec z tobą za rękę albo najpierw samo być wilkiem.',
        'A child who is scared of the wolf can run holding your hand, or be the wolf first.',
      ],
    ],
    easier: [
      [
        'Wilkiem jest trener, który porusza się tylko po linii środkowej.',
        'The coach is the wolf and moves only along the middle line.',
      ],
    ],
    harder: [
      [
        'Zwęź pole o jedną trzecią, ale tylko grupie do 12 dzieci, i pozwól wilkom ustalić plan przed każdym przebiegiem.',
        'Narrow the area by a third, but only for up to 12 children, and let the wolves agree a plan before each crossing.',
      ],
    ],
    mistakes: [
      [
        'Bieg zwartą gromadą, w której dzieci depczą sobie po piętach.',
        'Running in a tight flock and treading on each other’s heels.',
      ],
      ['Dawanie się złapać specjalnie, żeby zostać wilkiem.', 'Getting caught on purpose to become the wolf.'],
    ],
    safety: [
      [
        'Sprawdź, czy w trawie nie ma dziur i czy za zagrodami jest miejsce na hamowanie. Wilk dotyka dłonią, nie łapie za ubranie i nie zagradza drogi nogą.',
        'Check the grass for holes and leave room to slow down behind the folds. The wolf tags with a hand, without grabbing clothes or sticking out a leg.',
      ],
    ],
    equipment: [
      counted(['narzutki dla wilków', 'bibs for the wolves'], ['do 12', 'up to 12']),
      ['linie z taśmy', 'tape lines'],
    ],
    surface: 'field',
    diagram: [
      rectZone(6, 14, 14, 72),
      rectZone(80, 14, 14, 72),
      textAt(13, 8, 'pierwsza zagroda', 'first fold'),
      textAt(87, 8, 'druga zagroda', 'second fold'),
      playerAt(50, 50, 'B', 'W'),
      playersAt('A', ...rowPoints([13], [24, 40, 60, 76])),
    ],
    frames: [
      { caption: ['Owieczki pytają, czy wilk śpi', 'The sheep ask whether the wolf is asleep'], elements: [] },
      {
        caption: [
          'Wilk się budzi, a owieczki biegną do drugiej zagrody',
          'The wolf wakes and the sheep run for the other fold',
        ],
        elements: [
          playerAt(52, 48, 'B', 'W'),
          playersAt('A', [38, 22], [34, 36], [36, 64], [42, 78]),
          pointArrow('run', [41, 22], [84, 22]),
          pointArrow('run', [37, 36], [84, 36]),
          pointArrow('run', [39, 64], [84, 64]),
          pointArrow('run', [45, 78], [84, 78]),
          pointArrow('run', [50, 51], [42, 61]),
        ],
      },
      {
        caption: ['Złapana owieczka zostaje drugim wilkiem', 'The sheep that was caught becomes a second wolf'],
        elements: [
          playerAt(50, 42, 'B', 'W'),
          playerAt(50, 60, 'B', 'W'),
          playersAt('A', [87, 24], [87, 40], [87, 76]),
        ],
      },
    ],
  }),

  drill('game', 'mini-olimpiada-druzynowa', {
    numbers: { age: [5, 12], minutes: [15, 25], players: [8, 24], levels: 'bia', intensity: 4 },
    tags: 'olimpiada druzyna fair-play wieloboj',
    title: ['Mała olimpiada drużynowa', 'Team mini games'],
    summary: [
      'Pięć konkurencji, w których każdy wynik dokłada się do wspólnego. Na końcu jest dekoracja i medal dla każdego.',
      'Five events in which every result adds to the team’s. It ends with a ceremony and a medal for everyone.',
    ],
    setup: [
      'Wzdłuż sali wyznacz pięć stanowisk szerokich na 3 m: skok na maty (1), rzut do obręczy (2), równowaga (3), przenoszenie woreczków (4) i sztafeta (5). Dwie wyrównane drużyny wybierają nazwy i przechodzą je razem z trenerem, po około 3 minuty na każde.',
      'Along the hall mark five stations 3 m wide: jump onto mats (1), throw into hoops (2), balance (3), beanbag carry (4) and relay (5). Two evenly matched teams choose names and go through them with the coach, about 3 minutes each.',
    ],
    steps: [
      [
        'Skok (1): każdy skacze obunóż z miejsca 2 razy; ustane lądowanie to punkt. Rzut (2): każdy rzuca 3 woreczkami do obręczy z 3 m; trafienie to punkt.',
        'Jump (1): everyone does 2 standing jumps, with a point for each held landing. Throw (2): everyone throws 3 beanbags at the hoops from 3 m, with a point for each hit.',
      ],
      [
        'Równowaga (3): punkt zdobywa każdy, kto wystoi 10 sekund na jednej nodze. Przenoszenie (4): przez minutę drużyna nosi po kolei woreczki na głowie na odległość 5 m; każdy doniesiony to punkt.',
        'Balance (3): everyone who stands on one leg for 10 seconds scores a point. Carry (4): for a minute the team takes turns carrying beanbags 5 m on their heads; each one delivered is a point.',
      ],
      [
        'Sztafeta (5): każdy biegnie z pałeczką 10 m i z powrotem. Szybsza drużyna dostaje 5 punktów, druga 3.',
        'Relay (5): everyone runs 10 m and back with the baton. The faster team gets 5 points and the other 3.',
      ],
      [
        'Zsumujcie punkty i podajcie ręce rywalom. Przez ostatnie 3 minuty wręczaj medale, mówiąc każdemu, co mu się dziś udało.',
        'Add up the points and shake hands with the other team. Spend the last 3 minutes giving out medals and telling each child what they did well today.',
      ],
    ],
    coaching: [
      [
        'Składy ustal samodzielnie, bez wybierania przez kapitanów. W mniejszej drużynie ktoś startuje dwa razy, za każdym razem kto inny.',
        'Pick the teams yourself, with no captains choosing. In a smaller team somebody goes twice, a different child each time.',
      ],
      [
        'Daj punkt fair play za doping dla rywala lub przyznanie się do błędu i powiedz głośno, za co go dajesz.',
        'Give a fair-play point for cheering an opponent or owning up to a mistake, and say aloud what it is for.',
      ],
    ],
    easier: [
      ['Trzy konkurencje i jeden wspólny wynik całej grupy.', 'Three events and one shared score for the whole group.'],
    ],
    harder: [
      [
        'Przed konkurencją drużyna może raz zagrać jokera, który podwaja jej punkty.',
        'Once, before an event, a team may play a joker that doubles its points.',
      ],
    ],
    mistakes: [
      [
        'Długie czekanie, bo próby odbywają się pojedynczo zamiast po kilka naraz.',
        'Long waits because attempts are taken singly instead of several at once.',
      ],
      ['Obwinianie kolegi za stracony punkt.', 'Blaming a teammate for a lost point.'],
    ],
    safety: [
      [
        'Maty do skoku nie mogą się ślizgać. Woreczki zbiera się dopiero po ostatnim rzucie, na znak trenera.',
        'The jumping mats must not slide. Beanbags are collected only after the last throw, on the coach’s signal.',
      ],
      [
        'Nawrót sztafety wyznacz 3 m przed ścianą, a drużynom daj osobne tory. Pałeczkę się podaje, nigdy nie rzuca.',
        'Put the relay turn 3 m short of the wall and give the teams separate lanes. The baton is handed over, never thrown.',
      ],
    ],
    equipment: [
      counted(exerciseMats, 3),
      counted(gear.beanbags, 15),
      counted(gear.hoops, 3),
      ['stoper i pałeczki sztafetowe (2)', 'a stopwatch and relay batons (2)'],
      ['papierowe medale', 'paper medals'],
    ],
    diagram: [
      [5, 24, 43, 62, 81].map((x, index) => [rectZone(x, 26, 14, 44), numberAt(x + 7, 34, index + 1)]),
      [15, 34, 53, 72].map((x) => pointArrow('move', [x, 52], [x + 13, 52])),
      coachAt(50, 78),
    ],
  }),

  drill('cooldown', 'balon-oddech-i-rozluznienie', {
    numbers: { age: [3, 99], minutes: [4, 6], players: [1, 30], levels: 'bia', intensity: 1 },
    tags: 'oddech relaks wyciszenie balon',
    familySafe: true,
    title: ['Balonik w brzuchu', 'The tummy balloon'],
    summary: [
      'Dzieci nadmuchują wyobrażony balon i powoli wypuszczają z niego powietrze. Długi wydech uspokaja po bieganiu.',
      'The children fill an imaginary balloon and slowly let the air out. A long breath out calms them after running.',
    ],
    setup: [
      'Ułóż maty w kole o średnicy 5–6 m. Dzieci siadają skrzyżnie, twarzą do trenera w środku. Zacznij, gdy po zabawie minie zadyszka; całość trwa około 5 minut.',
      'Lay the mats in a circle 5–6 m across. The children sit cross-legged facing the coach in the middle. Begin once they have their breath back from playing; it all takes about 5 minutes.',
    ],
    steps: [
      [
        'Każdy wybiera kolor swojego balonika i kładzie dłonie na brzuchu, tam gdzie balonik mieszka.',
        'Everyone chooses a colour for their balloon and puts their hands on their tummy, where the balloon lives.',
      ],
      [
        'Wciągnij powietrze nosem przez 2–3 sekundy, aż balonik urośnie. Wypuść je z długim „sss”. Powtórz 4 razy.',
        'Breathe in through your nose for 2–3 seconds until the balloon grows. Let it out with a long “sss”. Repeat 4 times.',
      ],
      [
        'Przy 3 kolejnych wdechach unieś ręce jak wielki balon, a z wydechem opuść je. Ostatni balon opada powoli w tył, aż położysz się na macie.',
        'On the next 3 breaths in, raise your arms like a huge balloon, and lower them as you breathe out. The last balloon sinks slowly backwards until you are lying on the mat.',
      ],
      [
        'Leż przez minutę i oddychaj zwyczajnie. Kto ma piórko, kładzie je na brzuchu i patrzy, jak się unosi.',
        'Lie for a minute and breathe normally. If you have a feather, put it on your tummy and watch it rise.',
      ],
    ],
    coaching: [
      [
        'Oddychaj razem z dziećmi, tak by było cię słychać. Dopasują się do ciebie szybciej niż do liczenia.',
        'Breathe with the children so that they can hear you. They will match you sooner than a count.',
      ],
      [
        'Jeśli rosną barki, a nie brzuch, przejdź od razu do leżenia. Tam balonik znajduje się sam.',
        'If the shoulders rise instead of the tummy, go straight to lying down. There the balloon finds itself.',
      ],
    ],
    easier: [
      [
        'Trzy spokojne dmuchnięcia na własną dłoń, jak na gorącą zupę.',
        'Three gentle blows on your own hand, as if on hot soup.',
      ],
    ],
    harder: [
      [
        'Wydychaj bezgłośnie przez 5 sekund, tak by piórko trzymane w palcach ledwo drżało.',
        'Breathe out silently for 5 seconds so that a feather held in the fingers barely trembles.',
      ],
    ],
    mistakes: [
      ['Szybkie, mocne dmuchanie raz za razem.', 'Quick, hard puffs one after another.'],
      ['Nadymanie policzków i trzymanie powietrza.', 'Puffing out the cheeks and holding the air in.'],
    ],
    safety: [
      [
        'Po kilku głębokich oddechach zawsze wracamy do zwykłych, żeby nie zakręciło się w głowie. Piórka trzymamy z dala od ust; prawdziwych balonów nie używamy.',
        'After a few deep breaths always return to ordinary ones, so that nobody gets dizzy. Keep feathers away from mouths and use no real balloons.',
      ],
    ],
    equipment: [onePerPerson(exerciseMats), optional(['piórka', 'feathers'])],
    diagram: [
      circleZone(50, 50, 32),
      playersAt('A', ...ringPoints(6, 50, 50, 48, { stretch: 2 / 3 })),
      coachAt(50, 50),
      pointArrow('move', [85, 50], [94, 50]),
    ],
  }),

  drill('cooldown', 'jogowe-zwierzaki', {
    numbers: { age: [4, 99], minutes: [6, 8], players: [1, 30], levels: 'bia', intensity: 1 },
    tags: 'joga zwierzeta wyciszenie rownowaga',
    familySafe: true,
    title: ['Zwierzaki idą spać', 'The animals go to bed'],
    summary: [
      'Cztery pozycje prowadzą ze stania coraz niżej, aż do zwinięcia w kłębek. Z każdym zwierzęciem w sali robi się ciszej.',
      'Four poses lead from standing lower and lower, down to a curled-up ball. With each animal the room grows quieter.',
    ],
    setup: [
      'Rozłóż maty wokół trenera, w kole o średnicy około 7 m i metr od siebie. Dzieci stają na nich boso. Włącz łagodną muzykę; każde zwierzę zajmuje około 90 sekund.',
      'Lay the mats round the coach, a metre apart, in a circle about 7 m across. The children stand on them barefoot. Put on calm music; each animal takes about 90 seconds.',
    ],
    steps: [
      [
        'Flaming zasypia: stań na jednej nodze, rozłóż skrzydła i powoli je złóż. Zostań na 3 oddechy, potem zmień nogę.',
        'The flamingo dozes off: stand on one leg, spread your wings and fold them slowly. Stay for 3 breaths, then change legs.',
      ],
      [
        'Pies się przeciąga: oprzyj dłonie i stopy na macie, unieś ogon wysoko i ziewnij. Po 3 oddechach opuść kolana; zrób to 2 razy.',
        'The dog stretches: put hands and feet on the mat, lift your tail high and yawn. After 3 breaths lower your knees; do it twice.',
      ],
      [
        'Motyl siada na kwiatku: usiądź, złącz podeszwy i 10 razy porusz kolanami, coraz wolniej, aż znieruchomieją.',
        'The butterfly settles on a flower: sit, put your soles together and flutter your knees 10 times, slower and slower until they stop.',
      ],
      [
        'Myszka chowa się w norce: usiądź na piętach, oprzyj czoło o matę i śpij przez 30 sekund. Wstaje ten, czyje imię szepnie trener.',
        'The mouse hides in its hole: sit on your heels, rest your forehead on the mat and sleep for 30 seconds. Get up when you hear your name whispered.',
      ],
    ],
    coaching: [
      [
        'Pozwól na jeden odgłos zwierzęcia przy wejściu w pozycję. Potem zwierzę jest już śpiące i tylko oddycha.',
        'Allow one animal noise on going into a pose. After that the animal is sleepy and only breathes.',
      ],
      [
        'Nie ustawiaj maluchów co do centymetra. Wystarczy, że pozycja jest wygodna i na chwilę nieruchoma.',
        'Do not arrange little ones to the centimetre. It is enough that the pose is comfortable and still for a moment.',
      ],
    ],
    easier: [
      [
        'Flaming opiera palce o matę, a pies zostaje na kolanach.',
        'The flamingo rests its toes on the mat and the dog stays on its knees.',
      ],
    ],
    harder: [
      [
        'Przejdźcie przez wszystkie pozycje z pamięci, bez słów, po 5 oddechów.',
        'Go through all the poses from memory, without words, for 5 breaths each.',
      ],
    ],
    mistakes: [
      ['Pies wyrusza na spacer poza swoją matę.', 'The dog goes for a walk off its mat.'],
      ['Dociskanie kolan motyla rękami.', 'Pressing the butterfly’s knees down with the hands.'],
    ],
    safety: [
      [
        'W pozycji psa głowa wisi swobodnie i nie opiera się o matę. Dziecko z katarem lub bólem ucha zostaje w klęku.',
        'In the dog the head hangs freely and does not rest on the mat. Anyone with a cold or earache stays on all fours.',
      ],
    ],
    equipment: [onePerPerson(exerciseMats), calmMusic],
    diagram: [
      circleZone(50, 50, 32),
      itemsAt('mat', ...rowPoints([34, 66], [28, 72])),
      playersAt('A', ...rowPoints([34, 66], [28, 72])),
      coachAt(50, 50),
    ],
  }),

  drill('cooldown', 'pada-deszcz-masazyk-w-parach', {
    numbers: { age: [4, 12], minutes: [5, 8], players: [2, 24], levels: 'bia', intensity: 1 },
    tags: 'masaz zaufanie wyciszenie pary',
    familySafe: true,
    title: ['Pada deszczyk na plecach', 'Rain on your back'],
    summary: [
      'Palce partnera opowiadają na plecach o deszczu i słońcu. Dzieci się wyciszają, uczą delikatności i pytania o zgodę.',
      'A partner’s fingers tell a story of rain and sun on your back. The children calm down and learn to be gentle and to ask first.',
    ],
    setup: [
      'Dzieci same dobierają się w pary i zajmują maty w dwóch rzędach. A kładzie się na brzuchu lub siada, B klęka obok. Trener pokazuje ruchy na wolnej macie. Przy łagodnej muzyce jedna opowieść trwa 2–3 minuty.',
      'The children choose their own partners and take mats in two rows. A lies face down or sits, and B kneels alongside. The coach shows the movements on a spare mat. With calm music, one story takes 2–3 minutes.',
    ],
    steps: [
      [
        'B pyta: „Czy mogę?” i czeka na odpowiedź. „Nadciągają chmury”: przez 20 sekund zatacza dłońmi wolne koła na łopatkach A.',
        'B asks “May I?” and waits for the answer. “Clouds are gathering”: for 20 seconds B makes slow circles with both hands on A’s shoulder blades.',
      ],
      [
        '„Kropi”: B stuka dwoma palcami, tu i tam. „Pada”: bębni lekko wszystkimi opuszkami. Każdy deszcz trwa 20 sekund.',
        '“It’s spitting”: B taps here and there with two fingers. “It’s raining”: B drums lightly with all the fingertips. Each rain lasts 20 seconds.',
      ],
      [
        '„Płyną strumyki”: B 5 razy przesuwa dłonie od barków do połowy pleców. „Wychodzi słońce”: rozciera ręce i kładzie je, ciepłe, na 10 sekund.',
        '“Streams are flowing”: B strokes from the shoulders to mid-back 5 times. “The sun comes out”: B rubs their hands and rests them, warm, for 10 seconds.',
      ],
      [
        'A mówi, która pogoda była najmilsza, i dziękuje. Zamieńcie się i opowiedzcie historię drugi raz.',
        'A says which weather felt nicest and says thank you. Swap and tell the story a second time.',
      ],
    ],
    coaching: [
      [
        'Niech każdy najpierw wypróbuje deszcz na własnym udzie. Dzieci nie wiedzą, jak mocno stukają.',
        'Have everyone try the rain on their own thigh first. Children do not know how hard they tap.',
      ],
      [
        'Kto się wierci i chichocze, ma łaskotki. Podpowiedz partnerowi płaską, spokojną dłoń zamiast palców.',
        'A child who squirms and giggles is ticklish. Suggest a flat, calm hand instead of fingers.',
      ],
    ],
    easier: [
      ['Każdy robi deszczyk sobie, na nogach i ramionach.', 'Everyone makes the rain on their own legs and arms.'],
    ],
    harder: [
      [
        'B wybiera pogodę bez słów, a A zgaduje, co dzieje się na plecach.',
        'B picks the weather without words and A guesses what is happening on their back.',
      ],
    ],
    mistakes: [
      ['Deszcz zmienia się w grad i klepanie.', 'The rain turns into hail and slapping.'],
      ['Opieranie się ciężarem na leżącym.', 'Leaning one’s weight on the child lying down.'],
    ],
    safety: [
      [
        'Udział jest dobrowolny, a „stop” kończy masaż natychmiast. Kto nie chce dotyku, rysuje deszcz na macie.',
        'Taking part is voluntary, and “stop” ends the massage at once. A child who does not want touch draws the rain on the mat.',
      ],
      [
        'Dotykamy tylko górnej części pleców i barków, przez ubranie. Omijamy szyję, nie naciskamy na kręgosłup i nie siadamy na partnerze.',
        'Touch only the upper back and shoulders, over clothing. Avoid the neck, do not press on the spine and never sit on a partner.',
      ],
    ],
    equipment: [onePerPair(exerciseMats), calmMusic],
    diagram: [
      itemsAt('mat', ...rowPoints([32, 68], [34, 66])),
      playersAt('A', [29.5, 34], [65.5, 34], [29.5, 66]),
      playersAt('B', [34.5, 34], [70.5, 34], [34.5, 66]),
      pointArrow('move', [37, 26], [27, 26]),
    ],
  }),

  drill('cooldown', 'opowiesc-relaksacyjna-chmurka', {
    numbers: { age: [3, 99], minutes: [4, 8], players: [1, 30], levels: 'bia', intensity: 1 },
    tags: 'relaksacja opowiesc wyciszenie wyobraznia',
    familySafe: true,
    title: ['Podróż na chmurce', 'A ride on a cloud'],
    summary: [
      'Krótka opowieść, w której ciało po kawałku zapada się w miękką chmurę. Dzieci wychodzą z zajęć spokojne.',
      'A short story in which the body sinks, bit by bit, into a soft cloud. The children leave the class calm.',
    ],
    setup: [
      'Ułóż maty promieniście wokół koła o średnicy około 2 m, w którym siedzi trener. Dzieci kładą się na plecach, głowami do środka, żeby słyszeć szept. Włącz spokojną muzykę i zaplanuj 4–6 minut.',
      'Lay the mats like rays round a circle about 2 m across, in which the coach sits. The children lie on their backs, heads to the middle so as to hear a whisper. Put on quiet music and plan 4–6 minutes.',
    ],
    steps: [
      [
        'Zacznij: „Twoja mata zmienia się w ciepłą chmurkę. Ułóż się wygodnie, zaraz odpłyniemy”. Poczekaj 3 oddechy.',
        'Begin: “Your mat is turning into a warm cloud. Make yourself comfortable, we are about to drift off.” Wait for 3 breaths.',
      ],
      [
        'Mów powoli: „W chmurkę zapadają się pięty… nogi… plecy… ręce… i głowa”. Po każdej części ciała zrób 10 sekund przerwy.',
        'Say slowly: “Into the cloud sink your heels… your legs… your back… your arms… and your head.” Pause for 10 seconds after each part.',
      ],
      [
        '„Chmurka płynie nisko nad łąką, słońce grzeje ci brzuch. Zobacz, co jest na dole”. Zamilknij na 30–60 sekund.',
        '“The cloud floats low over a meadow and the sun warms your tummy. See what is down there.” Stay silent for 30–60 seconds.',
      ],
      [
        '„Lądujemy w naszej sali”. Policz do pięciu, a dzieci poruszają palcami, przeciągają się i siadają. Chętni mówią jednym słowem, co widzieli.',
        '“We are landing in our hall.” Count to five while the children wiggle their fingers, stretch and sit up. Those who wish say in one word what they saw.',
      ],
    ],
    coaching: [
      [
        'Mów o połowę wolniej, niż wydaje ci się naturalne, i nie zadawaj pytań, na które dzieci zechcą odpowiedzieć na głos.',
        'Speak half as fast as feels natural, and ask no questions the children will want to answer aloud.',
      ],
      [
        'Trzylatek wytrzyma około dwóch minut. Gdy wierci się już kilkoro dzieci, ląduj wcześniej.',
        'A three-year-old lasts about two minutes. When several children are fidgeting, land early.',
      ],
    ],
    easier: [
      [
        'Tylko nogi, ręce i głowa, w dowolnej pozycji, z przytulanką.',
        'Only legs, arms and head, in any position, with a cuddly toy.',
      ],
    ],
    harder: [
      [
        'Wydłuż ciszę do 2 minut, a dzieci niech same wędrują uwagą od pięt do głowy.',
        'Stretch the silence to 2 minutes and let the children travel from heels to head by themselves.',
      ],
    ],
    mistakes: [
      ['Dodawanie przygód, które na nowo rozbudzają grupę.', 'Adding adventures that wake the group up again.'],
      ['Nagłe zakończenie klaśnięciem lub ostrym światłem.', 'Ending suddenly with a clap or a bright light.'],
    ],
    safety: [
      [
        'Nie gaś światła całkiem i nie każ zamykać oczu. Spocone dzieci zakładają bluzy, a kto czuje niepokój, może usiąść przy tobie.',
        'Do not turn the lights right off or insist on closed eyes. Sweaty children put on sweatshirts, and anyone uneasy may sit beside you.',
      ],
    ],
    equipment: [onePerPerson(exerciseMats), gear.quietMusic],
    diagram: [
      circleZone(50, 50, 10),
      itemsAt('mat', [33, 50], [67, 50]),
      itemAt('mat', 50, 25, { rot: 90 }),
      itemAt('mat', 50, 75, { rot: 90 }),
      playersAt('A', [33, 50], [67, 50], [50, 25], [50, 75]),
      coachAt(50, 50),
    ],
  }),
];
