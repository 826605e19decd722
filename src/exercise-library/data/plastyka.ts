/*
 * Builds the bilingual list of art-class activities, covering drawing, colour, clay and group
 * work, as plain data that is computed once when the module loads. Each activity passes through
 * the same `drill` authoring function, which receives a lesson phase, a slug and one object
 * holding ranges, prose and an optional picture. Wording shared between activities sits in
 * constant pairs, and geometry shared between the clay diagrams sits in small helpers. Both must
 * be declared above the default export, because the array literal calls them immediately. Prose,
 * number ranges and diagrams describe the same activity separately, so a change to one usually has
 * to be carried over to the others by hand.
 */
import {
  ellipseFormation,
  exerciseAuthoring,
  gear,
  itemAt,
  itemsAt,
  numbersAt,
  playerAt,
  playersAt,
  pointArrow,
  rectZone,
  rowPoints,
  type Text,
  textAt,
} from '../notation';

/**
 * Binds the two arguments common to this collection, so each entry supplies only its phase, slug
 * and content object. Some content keys may be left out: `safety` is missing from the chain
 * drawing, sketchbook and portfolio entries, and `familySafe` is either `true` or absent, never
 * `false`. `surface` is given only by the four activities that rotate through stations. `diagram`
 * is different: it is written out in each entry, as `null` where there is no picture. Slugs use
 * unaccented Polish with hyphens, while titles keep their accents.
 */
const drill = exerciseAuthoring('plastyka', 'room');

/**
 * Polish comes first and English second, and the same order holds for each prose pair below and
 * for the two label arguments of `textAt`. A swapped pair would still satisfy a tuple of two
 * strings, so the compiler would not notice. These constants go into an `equipment` list as whole
 * elements, never spread: `[aprons, paints]` is two items, whereas `[...aprons]` would turn the
 * two languages into two items. Aprons are listed by the studio rules, whose first step puts them
 * on, and by the mural.
 */
const aprons: Text = ['fartuchy', 'aprons'];
/**
 * Shared by the surprise box, the scribbles, the nature rubbings and the drawing to music. The
 * word wax matters in two of them: rubbings are made with the side of the crayon laid flat, which
 * a pencil point cannot do. The sketchbook page therefore lists ordinary coloured pencils in a
 * pair of its own instead of reusing this one. Rewording the constant changes the equipment list
 * of all four activities at once.
 */
const crayons: Text = ['kredki świecowe', 'wax crayons'];
/**
 * Thinness is a requirement here, because the surprise box ends with rubbings and the relief of
 * lace or corrugated card has to press through the sheet. The nature rubbings need thin paper too,
 * but they write their own pair since the same item also names the coloured A5 backings. The chain
 * drawing asks for plain A4, so this constant would be too specific there.
 */
const thinPaper: Text = ['cienki papier A4', 'thin A4 paper'];
/**
 * Used by the scribbles, the light-and-shade study and the street in perspective, where the paper
 * is an item by itself. The self-portrait also works on A3 but folds the paper into one item with
 * pencils and pastels, and the poster needs A3 card. Those two do not follow a change made here.
 */
const paperA3: Text = ['papier A3', 'A3 paper'];
/**
 * Belongs to the chain drawing, where each person holds one pen and the sheet is folded into three
 * strips. The quick sketch game asks for thick water-based markers in its own pair, because its
 * drawings are read from the back row and not from across a table.
 */
const feltTips: Text = ['flamastry', 'felt-tip pens'];
/**
 * One item that bundles paint, brushes and water, shared by the poster and the mural. It names no
 * colours or amounts because the two differ: the poster allows at most three colours, while the
 * mural group agrees on five. Those limits live in the setup and step texts. The colour wheel
 * cannot use this pair, as it depends on exactly yellow, red, blue and white and serves them with
 * separate teaspoons.
 */
const paints: Text = ['farby plakatowe, pędzle, kubki z wodą', 'poster paints, brushes, water pots'];
/**
 * Carries no weight, since the amount belongs to each activity: the ball, coil and spiral exercise
 * gives 200 g per person in three pieces, and the coil pot gives 600 g. Adding a quantity here
 * would contradict one of the two. The relief tile lists grogged clay in its own pair, and the
 * blind modelling game accepts modelling clay as well, so neither refers to this constant.
 */
const clay: Text = ['glina ceramiczna', 'pottery clay'];
/**
 * Boards are more than table protection in the station exercises, because the work travels on them
 * from one station to the next. The coil pot needs boards too, but names them together with the
 * plastic that covers the work, so only the ball, coil and spiral exercise uses this pair.
 */
const clayBoards: Text = ['podkładki do lepienia', 'modelling boards'];
/**
 * Slip is runny clay used for joining: surfaces are scored, coated with it and pressed together, a
 * sequence that both activities using this pair spell out in their steps. The damp sponges travel
 * in the same item because the coil pot smooths its rim with one. Splitting the pair would mean
 * updating both equipment lists, otherwise a step would call for something that is not listed.
 */
const slip: Text = ['szlikier, wilgotne gąbki', 'slip, damp sponges'];
/**
 * The material is part of the safety wording, not decoration: the coil pot tells participants to
 * cut with a wooden tool. In the ball, coil and spiral exercise the sticks mark the eyes and skin
 * pattern, and its safety note keeps them on the table. Replacing them with another kind of tool
 * would mean rereading the steps and safety texts of both activities.
 */
const modellingTools: Text = ['drewniane szpatułki i patyczki', 'wooden modelling tools and sticks'];
/**
 * Used by the gallery walk and the portfolio. In the gallery each person gets three notes for the
 * three works after their own, wrapping from the last to the first. With four works, the author of
 * the fourth writes for the first, second and third, so each work receives three notes and nobody
 * reaches their own. With three works the third note would land on the writer's own piece, which
 * is why the lower limit of four players there should not be reduced.
 */
const stickyNotes: Text = ['karteczki samoprzylepne, ołówki', 'sticky notes, pencils'];

/**
 * Fixes the role and the label so that the adult looks the same in the surprise box, the picture
 * talk and the colour hunt, leaving only the position to choose. The quick sketch game calls
 * `playerAt` directly with the same 'coach' role but the label 'R', because that marker is the
 * drawing participant whom its setup text introduces as (R). Using this helper there would break
 * the link between text and picture.
 */
const instructorAt = (x: number, y: number) => playerAt(x, y, 'coach', 'N');
/**
 * Three zones side by side with gaps of 2: the first runs from x 4 to 34, the second from 36 to 66
 * and the third from 68 to 96, so the last is 28 wide and not 30. Callers choose only the vertical
 * extent; `threeStations(20, 40)` covers y 20 to 60. The result is an array and goes into
 * `diagram` as one nested element, just like the mapped zones of the colour wheel, so it needs no
 * spreading. Changing an x or width here also means changing `stationCentres` and the literal
 * label positions.
 */
const threeStations = (y: number, height: number) => [
  rectZone(4, y, 30, height),
  rectZone(36, y, 30, height),
  rectZone(68, y, 28, height),
];
/**
 * The x values are the midpoints of the zones from `threeStations`: 4 + 30/2 = 19, 36 + 30/2 = 51
 * and 68 + 28/2 = 82. Callers spread the result, since `itemsAt`, `numbersAt` and `pointArrow`
 * take points as separate arguments, and the left-to-right order sets the direction of the route.
 * In the clay forms diagram the zones cover y 20 to 60, so 40 centres the boxes and 66 puts the
 * arrow just below. The colour wheel and studio rules use zones 28 wide starting at 5, 36 and 67,
 * centred on 19, 50 and 81, so these points would not fit them.
 */
const stationCentres = (y: number) => rowPoints([19, 51, 82], [y]);

/**
 * Entries are grouped by phase, four in each: intro, warmup, practice, application, game,
 * reflection. The ranges in `numbers` are lower and upper limits that the prose relies on but
 * nothing here checks. The chain drawing starts at 3 players because three people draw each
 * figure. In the quick sketch everyone draws for 60 seconds, so 20 players use 20 of the 25
 * minutes, and a longer turn or larger group would overrun. The mural allows about 50 cm of paper
 * per person, or 15 m for its limit of 30.
 */
export default [
  drill('intro', 'pudelko-niespodzianek', {
    numbers: { age: [3, 9], minutes: [10, 15], players: [4, 16], levels: 'b', intensity: 1 },
    tags: 'faktura dotyk zmysly obserwacja',
    familySafe: true,
    title: ['Pudełko niespodzianek: co czują palce', 'The surprise box: what fingers can feel'],
    summary: [
      'Dzieci rozpoznają dotykiem ukryte przedmioty, a potem odbijają ich powierzchnię kredką – odkrywają, że fakturę można poczuć i zobaczyć.',
      'Children identify hidden objects by touch, then make crayon rubbings of them – they find that texture can be both felt and seen.',
    ],
    setup: [
      'Krąg na podłodze, pośrodku trzy pudełka z otworem na rękę; w nich płaskie rzeczy, np. tektura falista, koronka, duży liść.',
      'A circle on the floor round three boxes with hand holes; inside are flat things such as corrugated card, lace and a large leaf.',
    ],
    steps: [
      [
        'Pogłaszczcie swój policzek, rękaw i podłogę, szukając słów: gładkie, miękkie, szorstkie.',
        'Stroke your cheek, your sleeve and the floor, looking for words: smooth, soft, rough.',
      ],
      [
        'Podawaj pudełka po kręgu; dziecko wkłada rękę i mówi, jakie to jest, ale jeszcze nie, co to jest.',
        'Send the boxes round; each child reaches in and says what it is like, but not yet what it is.',
      ],
      [
        'Gdy każdy dotknął, zgadujcie razem i otwierajcie pudełka po kolei.',
        'When everyone has had a feel, guess together and open the boxes one by one.',
      ],
      [
        'Każde dziecko przykrywa jedną rzecz kartką i pociera ją bokiem kredki, aż pojawi się wzór.',
        'Each child covers one object with paper and rubs with the side of a crayon until a pattern appears.',
      ],
      [
        'Rozłóżcie odbitki w kręgu i dopasujcie do każdej przedmiot, z którego powstała.',
        'Lay the rubbings out in the circle and match each to the object it came from.',
      ],
    ],
    coaching: [
      ['Podsuwaj słowa parami: „gładkie czy w prążki?”.', 'Offer words in pairs: “smooth or ridged?”'],
      ['Kto boi się włożyć rękę, może najpierw zajrzeć.', 'A child who is wary of reaching in may peep first.'],
    ],
    easier: [
      [
        'Pokaż najmłodszym wszystkie rzeczy, zanim je schowasz.',
        'Show the youngest all the objects before you hide them.',
      ],
    ],
    harder: [
      [
        'Dziecko ogląda gotową odbitkę i samym dotykiem szuka w pudełku pasującej rzeczy.',
        'The child looks at a finished rubbing and finds the matching object in the box by touch alone.',
      ],
    ],
    mistakes: [
      [
        'Kartka ucieka spod kredki – niech sąsiad przytrzyma ją obiema dłońmi.',
        'The paper slides about under the crayon – have a neighbour hold it with both hands.',
      ],
    ],
    safety: [
      [
        'Wkładaj tylko rzeczy czyste, bez ostrych brzegów i za duże, by zmieściły się w buzi.',
        'Use only clean objects with no sharp edges, too big to fit in a mouth.',
      ],
    ],
    equipment: [['3 pudełka z rzeczami o różnej fakturze', '3 boxes of textured objects'], thinPaper, crayons],
    diagram: [
      ellipseFormation(8, 50, 60, 22),
      itemsAt('box', [50, 64], [44, 56], [56, 56]),
      instructorAt(50, 22),
      textAt(50, 48, 'Pudełka', 'Boxes'),
    ],
  }),

  drill('intro', 'widze-mysle-zastanawiam-sie', {
    numbers: { age: [6, 99], minutes: [12, 20], players: [4, 30], levels: 'bia', intensity: 1 },
    tags: 'obserwacja rozmowa obraz interpretacja',
    title: ['Widzę, myślę, zastanawiam się: rozmowa o obrazie', 'I see, I think, I wonder: talking about a picture'],
    summary: [
      'Grupa ogląda jeden obraz, nie znając autora ani tytułu, i oddziela to, co widać, od domysłów – uczy się patrzeć dłużej niż chwilę.',
      'The group studies one picture without knowing its artist or title and separates what is there from guesses – learning to look for longer.',
    ],
    setup: [
      'Duża reprodukcja z zakrytym podpisem, np. „Babie lato” Chełmońskiego; dwa rzędy miejsc, obok arkusz z trzema kolumnami.',
      'A large reproduction with its caption covered, e.g. Chełmoński’s “Indian Summer”; two rows of seats and a sheet with three columns.',
    ],
    steps: [
      [
        'Przez minutę patrzymy w ciszy, wędrując wzrokiem od środka obrazu do każdego rogu.',
        'We look in silence for a minute, letting our eyes travel from the centre to each corner.',
      ],
      [
        'W kolumnie „Widzę” zapisz tylko to, co da się wskazać palcem, np. „żółta chustka”, „czarny pies”.',
        'Under “I see” write only what can be pointed to, e.g. “a yellow scarf”, “a black dog”.',
      ],
      [
        'W kolumnie „Myślę” zbierz domysły o tym, co się dzieje; przy każdym pytaj: „Po czym to poznajesz?”.',
        'Under “I think” collect guesses about what is happening, asking each time: “How can you tell?”',
      ],
      [
        'Pary układają po jednym pytaniu do malarza lub postaci; to kolumna „Zastanawiam się”.',
        'Pairs each think of one question for the painter or a figure; these go under “I wonder”.',
      ],
      [
        'Odsłoń autora i tytuł, dodaj dwa zdania o obrazie i sprawdźcie, które pytania pozostały otwarte.',
        'Reveal the artist and title, add two sentences about the picture and see which questions remain open.',
      ],
    ],
    coaching: [
      [
        'Wskazuj na obrazie każdy szczegół, o którym ktoś mówi.',
        'Point to each detail in the picture as someone mentions it.',
      ],
      [
        'Sprzeczne domysły zapisuj obok siebie, nie wybierając lepszego.',
        'Write conflicting guesses side by side without picking a winner.',
      ],
    ],
    easier: [
      [
        'Z młodszymi szukajcie kolorów i postaci, a potem przyjmijcie pozę bohatera.',
        'With younger children look for colours and figures, then strike the main figure’s pose.',
      ],
    ],
    harder: [
      [
        'Weź obraz abstrakcyjny i uzasadniajcie domysły tylko barwą, linią i kompozycją.',
        'Take an abstract picture and support guesses with colour, line and composition alone.',
      ],
    ],
    mistakes: [
      [
        '„Jest smutna” trafia do „Widzę” – zapytaj, co dokładnie widać na twarzy.',
        '“She is sad” lands under “I see” – ask what exactly can be seen in the face.',
      ],
      [
        'Mówią wciąż te same osoby – daj najpierw pół minuty na rozmowę z sąsiadem.',
        'The same people keep talking – allow half a minute with a neighbour first.',
      ],
    ],
    safety: [
      [
        'Dobierz obraz do wieku, bez scen przemocy, i umówcie się, że z cudzych skojarzeń się nie śmiejemy.',
        'Choose a picture that suits the age, with no violence, and agree that nobody laughs at another’s ideas.',
      ],
    ],
    equipment: [
      ['duża reprodukcja obrazu', 'large reproduction of a painting'],
      ['arkusz z trzema kolumnami, marker', 'three-column sheet, marker'],
    ],
    diagram: [
      rectZone(35, 4, 30, 14),
      textAt(50, 15, 'Obraz', 'Picture'),
      playersAt('A', ...rowPoints([22, 34, 46, 58, 70, 82], [60]), ...rowPoints([28, 40, 52, 64, 76], [76])),
      instructorAt(50, 28),
    ],
  }),

  drill('intro', 'kolo-barw-z-trzech-kolorow', {
    numbers: { age: [5, 99], minutes: [15, 25], players: [2, 20], levels: 'bi', intensity: 1 },
    tags: 'kolory kolo-barw mieszanie farby',
    familySafe: true,
    title: ['Koło barw z trzech kolorów', 'A colour wheel from three colours'],
    summary: [
      'Z żółtej, czerwonej i niebieskiej farby uczestnicy sami uzyskują barwy pochodne, jaśniejsze odcienie i szarość bez użycia czerni.',
      'From yellow, red and blue paint the participants make their own secondary colours, tints and a grey that uses no black.',
    ],
    setup: [
      'Trzy stanowiska, każde z jedną barwą podstawową, na środkowym biel i wzór koła; dla każdego paleta i koło podzielone na sześć pól.',
      'Three stations, each with one primary colour, the middle one also with white and a sample wheel; a palette and a six-part wheel each.',
    ],
    steps: [
      [
        'Obejdź stanowiska, nabierz po łyżeczce każdej farby i zamaluj nimi co drugie pole koła.',
        'Visit the stations, take a teaspoon of each paint and fill every other segment of the wheel with them.',
      ],
      [
        'Do żółtej dodaj odrobinę czerwonej, a osobno odrobinę niebieskiej: pomarańcz i zieleń wmaluj między ich składniki.',
        'Add a touch of red to some yellow, and a touch of blue to some more; paint the orange and green between their parents.',
      ],
      [
        'Z czerwonej i niebieskiej zmieszaj fiolet do ostatniego pola i porównaj go z fioletem sąsiada.',
        'Mix red and blue into violet for the last segment, and compare it with your neighbour’s.',
      ],
      [
        'Dodaj po trochu każdej barwy do bieli i postaw jasne plamki na zewnątrz koła.',
        'Add a little of each colour to white and dab the tints round the outside of the wheel.',
      ],
      [
        'Połącz niebieską z leżącą naprzeciw pomarańczową, rozjaśnij bielą i powstałą szarością zamaluj środek.',
        'Mix blue with the orange opposite it, lighten it with white and paint the centre with the resulting grey.',
      ],
    ],
    coaching: [
      ['Ciemną farbę dodaje się do jasnej, na czubku pędzla.', 'Dark paint goes into light, on the tip of the brush.'],
      [
        'Wybierz czerwień zbliżoną do magenty, bo ceglasta da bury fiolet.',
        'Choose a red close to magenta; a brick red gives a muddy violet.',
      ],
    ],
    easier: [
      [
        'Najmłodsi mieszają tylko dwie barwy i malują nową plamę między nimi.',
        'The youngest mix just two colours and paint the new patch between them.',
      ],
    ],
    harder: [
      [
        'Namaluj koło z dwunastu pól, z barwami pośrednimi, np. żółtozieloną.',
        'Paint a twelve-part wheel with in-between colours such as yellow-green.',
      ],
    ],
    mistakes: [
      [
        'Wszystko wychodzi brązowe – płucz i osuszaj pędzel przed każdą barwą.',
        'Everything turns brown – rinse and blot the brush before each colour.',
      ],
      [
        'Farby mieszają się w słoikach – nabieraj je osobnymi łyżeczkami.',
        'Colours get mixed in the jars – serve each with its own spoon.',
      ],
    ],
    safety: [
      [
        'Używaj nietoksycznych farb wodnych. Rozlaną wodę wycieraj od razu, a po pracy umyjcie ręce.',
        'Use non-toxic water-based paints. Wipe up spills at once, and wash hands afterwards.',
      ],
    ],
    equipment: [
      ['farby: żółta, czerwona, niebieska, biała', 'paints: yellow, red, blue, white'],
      ['pędzle, palety, łyżeczki', 'brushes, palettes, teaspoons'],
      ['kartki z kołem na sześć pól', 'sheets with a six-part wheel'],
      ['kubki z wodą, ręczniki papierowe', 'water pots, paper towels'],
    ],
    surface: 'stations',
    diagram: [
      [5, 36, 67].map((x) => rectZone(x, 15, 28, 45)),
      textAt(19, 10, 'Żółty', 'Yellow'),
      textAt(50, 10, 'Czerwony', 'Red'),
      textAt(81, 10, 'Niebieski', 'Blue'),
      itemAt('target', 50, 35, { color: 'orange' }),
      playersAt('A', [14, 62], [50, 62], [86, 62]),
    ],
  }),

  drill('intro', 'zasady-pracowni-glina-i-farby', {
    numbers: { age: [5, 99], minutes: [12, 20], players: [4, 24], levels: 'bia', intensity: 1 },
    tags: 'pracownia zasady bezpieczenstwo porzadek',
    title: ['Zasady pracowni: glina, farby, porządek', 'Studio rules: clay, paint and tidying up'],
    summary: [
      'Poznajemy strefy pracowni, ustalamy pięć zasad i próbujemy sprzątania na czas – dzięki temu później zostaje więcej minut na tworzenie.',
      'We tour the studio’s areas, agree five rules and rehearse a timed tidy-up – so that later lessons leave more minutes for making.',
    ],
    setup: [
      'Trzy strefy oznaczone taśmą: glina, farby i suszenie prac; wolne dojście do zlewu, przy nim wiadro do płukania rąk z gliny.',
      'Three areas marked with tape: clay, paint and drying; a clear way to the sink, with a bucket beside it for rinsing off clay.',
    ],
    steps: [
      [
        'Załóżcie fartuchy, podwińcie rękawy i obejdźcie strefy, zgadując, co się w każdej robi.',
        'Put on aprons, roll up your sleeves and walk round the areas, guessing what happens in each.',
      ],
      [
        'Pokaż, że glina wraca do zamkniętego worka, a ręce płucze się najpierw w wiadrze, bo glina zatyka zlew.',
        'Show that clay goes back in a sealed bag and hands are rinsed in the bucket first, because clay blocks the sink.',
      ],
      [
        'Umyjcie na próbę pędzel, odstawcie go włosiem do góry i zanieście podpisaną kartkę do suszenia.',
        'Practise washing a brush, standing it bristles up and carrying a named sheet to the drying area.',
      ],
      [
        'Ustalcie pięć zasad, np. „cudze prace oglądamy oczami”, i narysujcie do każdej znak na plakacie.',
        'Agree five rules, e.g. “we look at other people’s work with our eyes”, and draw a sign for each on a poster.',
      ],
      [
        'Rozłóż przybory w złych miejscach, przydziel dyżury i sprawdźcie, czy posprzątacie w 3 minuty bez biegania.',
        'Put some tools in the wrong places, hand out jobs and see if you can tidy up in 3 minutes without running.',
      ],
    ],
    coaching: [
      [
        'Zasada ma mówić, co robić, a nie tylko czego nie wolno.',
        'A rule should say what to do, not just what is forbidden.',
      ],
      ['Naklej na półkach zdjęcia tego, co ma na nich stać.', 'Label the shelves with photos of what belongs on them.'],
    ],
    easier: [
      [
        'Z najmłodszymi wybierzcie trzy zasady z gotowych obrazków.',
        'With the youngest, choose three rules from ready-made pictures.',
      ],
    ],
    harder: [
      [
        'Każdy zespół układa instrukcję jednej strefy i sam oprowadza po niej resztę.',
        'Each team writes the instructions for one area and gives the others a tour of it.',
      ],
    ],
    mistakes: [
      [
        'Wszyscy naraz idą do zlewu – wysyłaj stoliki po kolei.',
        'Everyone heads for the sink at once – send one table at a time.',
      ],
      [
        'Ktoś zdmuchuje lub zmiata suchą glinę – zbieramy ją mokrą gąbką.',
        'Someone blows or sweeps dry clay away – lift it with a wet sponge.',
      ],
    ],
    safety: [
      [
        'W pracowni nie jemy, a pyłu z gliny nie wdychamy, więc sprzątamy na mokro. Piec i szkliwa obsługuje tylko prowadzący.',
        'No eating in the studio, and clean wet, as clay dust must not be inhaled. Only the instructor handles the kiln and glazes.',
      ],
    ],
    equipment: [
      aprons,
      gear.maskingTape,
      ['wiadro, gąbki, ścierki', 'bucket, sponges, cloths'],
      ['karton na plakat, markery', 'poster card, markers'],
    ],
    diagram: [
      [5, 36, 67].map((x) => rectZone(x, 25, 28, 30)),
      textAt(19, 20, 'Glina', 'Clay'),
      textAt(50, 20, 'Farby', 'Paint'),
      textAt(81, 20, 'Suszenie', 'Drying'),
      itemsAt('box', [14, 40], [50, 40]),
      itemAt('easel', 81, 40),
      itemAt('target', 94, 80),
      textAt(88, 88, 'Zlew', 'Sink'),
      playersAt('A', [20, 75], [40, 75], [60, 75]),
    ],
  }),

  drill('warmup', 'gryzmoly-i-linie', {
    numbers: { age: [4, 99], minutes: [6, 10], players: [1, 24], levels: 'bia', intensity: 1 },
    tags: 'rysunek linie rozgrzewka gryzmoly',
    familySafe: true,
    title: ['Gryzmoły: linia idzie na spacer', 'Scribbles: a line goes for a walk'],
    summary: [
      'Jedna nieprzerwana linia biegnie najpierw z całego ramienia, potem z samych palców – ręka się rozluźnia, a pusta kartka przestaje straszyć.',
      'One unbroken line runs first from the whole arm, then from the fingers alone – the hand loosens and the blank page stops being scary.',
    ],
    setup: [
      'Dla każdego kartka A3 przyklejona do stołu i trzy kredki w różnych kolorach; krzesła odsunięte, gumki schowane.',
      'An A3 sheet taped to the table and three crayons of different colours each; chairs pushed back, erasers put away.',
    ],
    steps: [
      [
        'Wstań i narysuj w powietrzu kilka wielkich kół oraz leżących ósemek.',
        'Stand up and draw a few huge circles and sideways figures of eight in the air.',
      ],
      [
        'Przenieś ten ruch na papier: przez minutę prowadź linię z barku, nie odrywając kredki.',
        'Bring that movement on to the paper: for a minute lead a line from the shoulder without lifting the crayon.',
      ],
      [
        'Zmień kolor; co 15 sekund linia dostaje nowe hasło, np. „skrada się”, „skacze”, „złości się”, „zasypia”.',
        'Change colour; every 15 seconds the line gets a new cue, e.g. “creeping”, “jumping”, “getting angry”, “falling asleep”.',
      ],
      [
        'Usiądź, oprzyj dłoń i samymi palcami wypełnij trzy oczka plątaniny drobnymi pętelkami lub zygzakami.',
        'Sit down, rest your hand and, using only the fingers, fill three gaps in the tangle with tiny loops or zigzags.',
      ],
      [
        'Obejrzyj kartkę z każdej strony, znajdź ukryte stworzenie i obrysuj je trzecim kolorem.',
        'Look at the sheet from every side, find a hidden creature and outline it in the third colour.',
      ],
    ],
    coaching: [
      [
        'Przy dużych liniach łokieć jest w powietrzu, nie na stole.',
        'For big lines the elbow is in the air, not on the table.',
      ],
      [
        'Gryzmol razem z grupą, żeby było widać, że nie ma być ładnie.',
        'Scribble along with the group to show that it need not be pretty.',
      ],
    ],
    easier: [
      [
        'Kredka to autko, które jeździ po kartce i staje na hasło „stop”.',
        'The crayon is a little car that drives round the page and halts on “stop”.',
      ],
    ],
    harder: [
      [
        'Rysuj obiema rękami naraz, w lustrzanym odbiciu, stopniowo zmieniając nacisk.',
        'Draw with both hands at once in mirror image, gradually changing the pressure.',
      ],
    ],
    mistakes: [
      [
        'Linia krąży tylko pośrodku – niech odwiedzi wszystkie cztery rogi.',
        'The line stays in the middle – have it visit all four corners.',
      ],
    ],
    safety: [
      [
        'Stańcie na wyciągnięcie ręki od siebie; koła w powietrzu rysujemy pustą dłonią.',
        'Stand an arm’s length apart, and draw the circles in the air with an empty hand.',
      ],
    ],
    equipment: [paperA3, crayons, gear.maskingTape],
    diagram: null,
  }),

  drill('warmup', 'slepy-rysunek-konturowy', {
    numbers: { age: [8, 99], minutes: [8, 12], players: [1, 24], levels: 'bia', intensity: 1 },
    tags: 'rysunek kontur obserwacja uwaznosc',
    familySafe: true,
    title: ['Ślepy kontur: patrz tylko na przedmiot', 'Blind contour: eyes on the object only'],
    summary: [
      'Uczestnicy rysują, ani razu nie zerkając na kartkę – oko uczy się śledzić prawdziwy kształt zamiast tego zapamiętanego.',
      'Participants draw without once glancing at the page – the eye learns to follow the real shape instead of the remembered one.',
    ],
    setup: [
      'Przed każdym przedmiot o ciekawym obrysie, np. but lub pęk kluczy; kartka przyklejona z boku, po stronie rysującej ręki.',
      'An object with an interesting outline in front of each person, e.g. a shoe or keys; the paper taped to the side of the drawing hand.',
    ],
    steps: [
      [
        'Wybierz punkt na brzegu przedmiotu, postaw ołówek na kartce i od tej chwili na nią nie patrz.',
        'Pick a point on the edge of the object, set the pencil on the paper and from now on do not look at it.',
      ],
      [
        'Przez 2 minuty suń wzrokiem po krawędzi wolno jak mrówka; ołówek idzie w tym samym tempie, bez odrywania.',
        'For 2 minutes move your eyes along the edge as slowly as an ant; the pencil keeps pace and never lifts.',
      ],
      [
        'Spójrz na rysunek i zakreśl jeden odcinek, który naprawdę przypomina przedmiot.',
        'Look at the drawing and circle one stretch that really resembles the object.',
      ],
      [
        'Obróć przedmiot i rysuj 3 minuty, wchodząc linią także w fałdy i szwy; wolno zerknąć trzy razy.',
        'Turn the object and draw for 3 minutes, following folds and seams inwards too; you may glance three times.',
      ],
      [
        'Porównaj oba rysunki i nazwij szczegół, który wcześniej umykał twojej uwadze.',
        'Compare the two drawings and name a detail you had never noticed before.',
      ],
    ],
    coaching: [
      [
        'Uprzedź, że rysunki wyjdą krzywe i że tak ma być.',
        'Warn them that the drawings will be wonky, and are meant to be.',
      ],
      ['Obserwuj oczy rysujących, nie ich kartki.', 'Watch their eyes, not their paper.'],
    ],
    easier: [
      [
        'Rysuj przez minutę coś płaskiego, np. liść, obwiedziony najpierw palcem.',
        'Draw something flat such as a leaf for one minute, after tracing round it with a finger.',
      ],
    ],
    harder: [
      [
        'Narysuj tak własną zgiętą dłoń albo twarz osoby siedzącej naprzeciw.',
        'Draw your own curled hand this way, or the face of the person opposite.',
      ],
    ],
    mistakes: [
      [
        'Wzrok sam ucieka na papier – zasłoń rysującą rękę drugą kartką.',
        'The eyes keep straying to the paper – cover the drawing hand with a second sheet.',
      ],
      [
        'Gotowe po 15 sekundach – zwolnij tak, by zauważyć każde wgłębienie.',
        'Finished in 15 seconds – slow down enough to notice every dent.',
      ],
    ],
    safety: [
      [
        'Nie wybieraj przedmiotów ostrych ani szklanych. Śmiać się wolno tylko z własnego rysunku.',
        'Avoid sharp or glass objects. The only drawing you may laugh at is your own.',
      ],
    ],
    equipment: [
      ['papier A4, taśma', 'A4 paper, tape'],
      ['miękkie ołówki 2B', 'soft 2B pencils'],
      ['przedmioty do rysowania', 'objects to draw'],
    ],
    diagram: null,
  }),

  drill('warmup', 'odbitki-z-natury', {
    numbers: { age: [4, 99], minutes: [10, 15], players: [1, 24], levels: 'bia', intensity: 1 },
    tags: 'faktura odbitki natura kolaz',
    familySafe: true,
    title: ['Odbitki z natury: frotaż i kolaż', 'Nature rubbings: frottage and collage'],
    summary: [
      'Żyłki liści i rysunek kory pojawiają się pod kredką, a wycięte odbitki układają się w małą kompozycję z samych faktur.',
      'Leaf veins and bark patterns appear under the crayon, and the cut-out rubbings become a small composition made entirely of textures.',
    ],
    setup: [
      'Na środku stołu osuszone liście, trawy i płaskie kawałki kory; dla każdego cienka kartka, tło A5 i kredki bez papierków.',
      'Leaves, grasses and flat bits of bark, dry to the touch, in the middle of the table; thin paper, an A5 backing and unwrapped crayons each.',
    ],
    steps: [
      [
        'Zbadaj liść palcami, połóż go wypukłymi żyłkami do góry i przykryj kartką.',
        'Feel a leaf with your fingers, lay it raised veins up and cover it with the paper.',
      ],
      [
        'Przytrzymaj kartkę i pocieraj ją bokiem ciemnej kredki, zawsze w jedną stronę.',
        'Hold the paper still and rub it with the side of a dark crayon, always in one direction.',
      ],
      [
        'W 4 minuty zrób jeszcze trzy odbitki, każdą z innej powierzchni i w innym kolorze.',
        'In 4 minutes make three more rubbings, each from a different surface and in a different colour.',
      ],
      [
        'Wytnij lub wydrzyj najciekawsze fragmenty i ułóż z nich na tle np. ptaka, rybę albo drzewo.',
        'Cut or tear out the best parts and arrange them on the backing as a bird, a fish or a tree, say.',
      ],
      [
        'Wypróbuj dwa układy, przyklej lepszy i daj komuś zgadnąć, skąd pochodzi każda faktura.',
        'Try two arrangements, glue down the better one and let someone guess where each texture came from.',
      ],
    ],
    coaching: [
      [
        'Zaczynaj od lekkiego nacisku; przyciemnić można zawsze.',
        'Start with light pressure; it can always be made darker.',
      ],
      ['Zachęcaj, by gęstą fakturę kłaść obok delikatnej.', 'Encourage placing a dense texture beside a delicate one.'],
    ],
    easier: [
      [
        'Przyklej liść i kartkę taśmą, a zamiast wycinać, wydzierajcie.',
        'Tape down both leaf and paper, and tear instead of cutting.',
      ],
    ],
    harder: [
      [
        'Ułóż pejzaż z trzech planów: im dalej, tym jaśniejsza i drobniejsza faktura.',
        'Build a landscape in three planes: the further away, the paler and finer the texture.',
      ],
    ],
    mistakes: [
      [
        'Widać kreski zamiast żyłek – połóż kredkę płasko, nie rysuj czubkiem.',
        'Strokes show instead of veins – lay the crayon flat rather than using its tip.',
      ],
      [
        'Liść kruszy się pod kartką – weź świeży, jeszcze giętki.',
        'The leaf crumbles under the paper – take a fresh one that still bends.',
      ],
    ],
    safety: [
      [
        'Przynieś tylko znane, nietrujące i nieparzące rośliny. Tniemy na siedząco, a po pracy myjemy ręce.',
        'Bring only plants you know to be neither poisonous nor stinging. Cut sitting down, and wash hands afterwards.',
      ],
    ],
    equipment: [
      ['liście, trawy, kora', 'leaves, grasses, bark'],
      ['cienki papier, kolorowe tła A5', 'thin paper, coloured A5 backings'],
      crayons,
      ['nożyczki z zaokrąglonymi końcami, klej', 'round-ended scissors, glue'],
    ],
    diagram: null,
  }),

  drill('warmup', 'glina-kula-walek-slimak', {
    numbers: { age: [5, 99], minutes: [12, 20], players: [1, 20], levels: 'bia', intensity: 1 },
    tags: 'glina ceramika formy rzezba',
    title: ['Glina w dłoniach: kula, wałek, ślimak', 'Clay in the hands: ball, coil, spiral'],
    summary: [
      'Uczestnicy lepią trzy podstawowe formy i łączą je w małe stworzenie – dłonie poznają, ile nacisku potrzebuje glina.',
      'Participants make three basic forms and join them into a little creature – their hands learn how much pressure clay needs.',
    ],
    setup: [
      'Trzy stanowiska z wzorem kuli, wałka i ślimaka; dla każdego podkładka i 200 g gliny podzielone na trzy części.',
      'Three stations with a sample ball, coil and spiral; a board and 200 g of clay in three pieces for each person.',
    ],
    steps: [
      [
        'Przy pierwszym stanowisku ugnieć kawałek gliny i tocz go między dłońmi, aż powstanie gładka kula.',
        'At the first station knead a piece of clay and roll it between your palms into a smooth ball.',
      ],
      [
        'Przejdź z podkładką dalej i z drugiego kawałka utocz wałek gruby jak palec, od środka ku końcom.',
        'Carry your board on and roll the second piece into a finger-thick coil, from the middle outwards.',
      ],
      [
        'Przy trzecim stanowisku zrób cieńszy, dłuższy wałek i zwiń go ciasno w ślimaka.',
        'At the third station make a thinner, longer coil and wind it tightly into a spiral.',
      ],
      [
        'Złóż z trzech form stworzenie: miejsca styku ponacinaj, posmaruj szlikierem, czyli rzadką gliną, i dociśnij.',
        'Build a creature from the three forms: score where they meet, dab on slip (runny clay) and press together.',
      ],
      [
        'Zaznacz patyczkiem oczy i wzór na skórze, a potem przedstaw stworzenie grupie.',
        'Mark eyes and a skin pattern with a stick, then introduce the creature to the group.',
      ],
    ],
    coaching: [
      [
        'Pokazuj ruch na własnej glinie, nie poprawiaj cudzej.',
        'Show the movement on your own clay; do not fix theirs.',
      ],
      [
        'Pęknięcia wygładza wilgotny palec; polana wodą glina się maże.',
        'A damp finger smooths cracks; poured water turns clay to mud.',
      ],
    ],
    easier: [
      [
        'Wystarczą dwie formy: wałek jako ciało ślimaka i kula jako domek.',
        'Two forms are enough: a coil for a snail’s body and a ball for its shell.',
      ],
    ],
    harder: [
      [
        'Ulep pięć coraz mniejszych kul i wałek długi na 30 cm, wszędzie równej grubości.',
        'Make five balls of decreasing size and a 30 cm coil of even thickness throughout.',
      ],
    ],
    mistakes: [
      [
        'Wałek robi się płaski – naciskaj lżej i tocz dłuższym ruchem.',
        'The coil goes flat – press less and roll with a longer stroke.',
      ],
      [
        'Części odpadają – zatrzyj szew palcem dookoła.',
        'Parts drop off – smooth the seam all the way round with a finger.',
      ],
    ],
    safety: [
      [
        'Gliny nie bierzemy do ust, a skaleczenia zaklejamy plastrem. Patyczki zostają na stole; po pracy myjemy ręce.',
        'Keep clay out of mouths and cover cuts with a plaster. Sticks stay on the table; wash hands afterwards.',
      ],
    ],
    equipment: [clay, clayBoards, slip, modellingTools],
    surface: 'stations',
    diagram: [
      threeStations(20, 40),
      itemsAt('box', ...stationCentres(40)),
      textAt(19, 15, 'Kula', 'Ball'),
      textAt(51, 15, 'Wałek', 'Coil'),
      textAt(82, 15, 'Ślimak', 'Spiral'),
      pointArrow('move', ...stationCentres(66)),
    ],
  }),

  drill('practice', 'swiatlocien-trzy-bryly', {
    numbers: { age: [9, 99], minutes: [25, 40], players: [1, 16], levels: 'ia', intensity: 1 },
    tags: 'rysunek swiatlocien bryly martwa-natura',
    title: ['Światłocień: kula, sześcian i walec', 'Light and shade: sphere, cube and cylinder'],
    summary: [
      'Uczestnicy rysują trzy białe bryły oświetlone jedną lampą i stopniują szarości ołówka, aż płaski kontur nabierze objętości.',
      'Participants draw three white solids lit by a single lamp, grading their pencil tones until the flat outlines gain volume.',
    ],
    setup: [
      'Kula, sześcian i walec na jasnym stole, lampa z prawej, z góry i nieco z tyłu; górne światło zgaszone, rysujący siedzą w łuku.',
      'A sphere, cube and cylinder on a pale table, lit from the right, above and slightly behind; ceiling lights off, seats in an arc.',
    ],
    steps: [
      [
        'Na brzegu kartki zrób skalę pięciu tonów, od bieli papieru do najciemniejszego 4B.',
        'At the edge of the sheet make a scale of five tones, from the white of the paper to the darkest 4B.',
      ],
      [
        'Naszkicuj lekko bryły ołówkiem HB, porównując ich wysokości, i zaznacz strzałką kierunek światła.',
        'Sketch the solids lightly in HB, comparing their heights, and mark the direction of the light with an arrow.',
      ],
      [
        'Zmruż oczy, znajdź światło, półcień, cień własny i cień rzucony, a wszystkie cienie pokryj jednym jasnym tonem.',
        'Squint to find the light, half-tone, form shadow and cast shadow, then cover all the shadows with one pale tone.',
      ],
      [
        'Przez 15 minut dokładaj warstwy: na ścianach sześcianu ton zmienia się skokiem, na kuli i walcu płynnie.',
        'Build up layers for 15 minutes: the tone jumps from face to face on the cube and changes smoothly on the sphere and cylinder.',
      ],
      [
        'Przyciemnij styk brył ze stołem, wybierz gumką refleks na brzegu cienia kuli i oceń rysunek z 2 m.',
        'Darken where the solids touch the table, lift out the reflected light in the sphere’s shadow and judge the drawing from 2 m.',
      ],
    ],
    coaching: [
      [
        'Pytaj o porównania: która ściana jest ciemniejsza i o ile tonów?',
        'Ask for comparisons: which face is darker, and by how many tones?',
      ],
      [
        'Refleks należy do cienia, więc musi być ciemniejszy niż półcień.',
        'Reflected light belongs to the shadow, so keep it darker than the half-tone.',
      ],
    ],
    easier: [
      [
        'Narysuj sam sześcian w trzech tonach, po jednym na ścianę.',
        'Draw only the cube in three tones, one for each face.',
      ],
    ],
    harder: [
      [
        'Nie używaj konturu: jasne brzegi brył ma wydobyć tylko ciemniejsze tło.',
        'Use no outline: only a darker background may bring out the lit edges.',
      ],
    ],
    mistakes: [
      [
        'Wszystko jest jednakowo szare – przyłóż skalę i znajdź miejsce na piąty ton.',
        'Everything is the same grey – hold up the scale and find a place for the fifth tone.',
      ],
      [
        'Dłoń rozmazuje rysunek – podłóż pod nią czystą kartkę.',
        'The hand smudges the drawing – rest it on a clean sheet.',
      ],
    ],
    safety: [
      [
        'Użyj lampy LED, która się nie nagrzewa, osłoń ją, by nie świeciła w oczy, i przyklej kabel do podłogi.',
        'Use an LED lamp that stays cool, shade it from people’s eyes and tape its cable to the floor.',
      ],
    ],
    equipment: [
      ['białe bryły: kula, sześcian, walec', 'white solids: sphere, cube, cylinder'],
      ['lampa biurkowa LED', 'LED desk lamp'],
      ['ołówki HB, 2B i 4B, gumki chlebowe', 'HB, 2B and 4B pencils, putty rubbers'],
      paperA3,
    ],
    diagram: [
      itemAt('ball', 36, 48),
      itemAt('box', 50, 46),
      itemAt('pole', 64, 47),
      itemAt('target', 78, 18, { color: 'yellow' }),
      pointArrow('move', [78, 22], [60, 42]),
      textAt(78, 12, 'Światło', 'Light'),
      playersAt('A', [20, 70], [40, 76], [60, 76], [80, 70]),
    ],
  }),

  drill('practice', 'akwarela-mokre-na-mokre', {
    numbers: { age: [7, 99], minutes: [25, 40], players: [1, 16], levels: 'bi', intensity: 1 },
    tags: 'akwarela malarstwo pejzaz kolory',
    familySafe: true,
    title: ['Akwarela: niebo mokre na mokre', 'Watercolour: a wet-on-wet sky'],
    summary: [
      'Barwy same przenikają się na zwilżonym papierze, a szczegóły pejzażu dochodzą w miarę schnięcia – uczymy się wybierać właściwą chwilę.',
      'Colours flow together on damp paper and the landscape’s details are added as it dries – we learn to choose the right moment.',
    ],
    setup: [
      'Papier akwarelowy A4 przyklejony z czterech stron do deski, pasek na próby, szeroki i cienki pędzel, dwa kubki wody na osobę.',
      'A4 watercolour paper taped to a board on all four sides, a test strip, a wide and a fine brush and two pots of water each.',
    ],
    steps: [
      [
        'Rozrób błękit, róż i żółć, po czym porównaj na pasku plamę położoną na suchym i na mokrym papierze.',
        'Mix puddles of blue, pink and yellow, then compare a dab on dry paper with one on wet on the test strip.',
      ],
      [
        'Zwilż całą kartkę czystą wodą, tak by równo lśniła, ale nie miała kałuż.',
        'Wet the whole sheet with clean water so that it shines evenly but has no puddles.',
      ],
      [
        'Połóż u góry pas błękitu, niżej różu, nad horyzontem żółci, i lekko przechyl deskę, by się połączyły.',
        'Lay a band of blue at the top, pink below it and yellow at the horizon, and tilt the board a little to merge them.',
      ],
      [
        'Gdy połysk zacznie znikać, namaluj gęstszą farbą daleki las; jego brzegi same się rozmyją.',
        'As the shine begins to go, paint a distant wood with thicker paint; its edges will blur by themselves.',
      ],
      [
        'Odczekaj około 10 minut, a na suchym papierze dodaj cienkim pędzlem ciemne drzewo i trawy.',
        'Wait about 10 minutes, then add a dark tree and grasses on the dry paper with the fine brush.',
      ],
    ],
    coaching: [
      [
        'Akwarela jaśnieje po wyschnięciu, więc zachęcaj do mocniejszych barw.',
        'Watercolour dries paler, so encourage stronger colour.',
      ],
      [
        'W czasie schnięcia niech ćwiczą gałązki na pasku do prób.',
        'While it dries, have them practise twigs on the test strip.',
      ],
    ],
    easier: [['Namaluj na kartce A5 samo niebo z dwóch kolorów.', 'Paint just a two-colour sky on an A5 sheet.']],
    harder: [
      [
        'Zbierz chusteczką chmury z mokrego nieba i dodaj jezioro z odbiciem drzew.',
        'Lift clouds out of the wet sky with a tissue, and add a lake with reflected trees.',
      ],
    ],
    mistakes: [
      [
        'Na niebie rosną „kalafiory” – odsącz pędzel, zanim dotkniesz schnącej farby.',
        '“Cauliflowers” bloom in the sky – blot the brush before touching paint that is drying.',
      ],
      [
        'Kolory szarzeją od poprawiania – pociągnij raz i zostaw resztę wodzie.',
        'Colours go grey from fiddling – make one stroke and leave the rest to the water.',
      ],
    ],
    safety: [
      [
        'Pędzli nie formujemy ustami, a wody do płukania nie nalewamy do kubków, z których się pije.',
        'Never point a brush with your lips, or put rinsing water in a cup that people drink from.',
      ],
    ],
    equipment: [
      ['akwarele, palety', 'watercolours, palettes'],
      ['papier akwarelowy 300 g/m², deski, taśma', '300 gsm watercolour paper, boards, tape'],
      ['miękkie pędzle: szeroki i cienki', 'soft brushes, wide and fine'],
      ['kubki z wodą, ręczniki papierowe', 'water pots, paper towels'],
    ],
    diagram: null,
  }),

  drill('practice', 'naczynie-z-walkow', {
    numbers: { age: [8, 99], minutes: [40, 60], players: [1, 16], levels: 'ia', intensity: 2 },
    tags: 'ceramika glina zwijanie naczynie',
    title: ['Naczynie z wałków: ceramika bez koła', 'A coil pot: pottery without a wheel'],
    summary: [
      'Na płaskim dnie rosną kolejne pierścienie gliny, zacierane w równą ściankę – tak powstaje pierwsze ręcznie zbudowane naczynie.',
      'Rings of clay rise from a flat base and are blended into an even wall – the making of a first hand-built pot.',
    ],
    setup: [
      'Trzy stanowiska: dno, wałki, ścianki; dla każdego 600 g gliny pod folią i podkładka, na której praca wędruje dalej.',
      'Three stations: base, coils, walls; 600 g of clay under plastic for each person and a board on which the work travels.',
    ],
    steps: [
      [
        'Na stanowisku 1 rozpłaszcz kulę gliny do grubości 1 cm i wytnij z niej dno o średnicy 8 cm.',
        'At station 1 flatten a ball of clay to 1 cm thick and cut out a base 8 cm across.',
      ],
      [
        'Na stanowisku 2 utocz sześć wałków o grubości 1,5 cm i długości około 25 cm; trzymaj je pod folią.',
        'At station 2 roll six coils 1.5 cm thick and about 25 cm long; keep them under plastic.',
      ],
      [
        'Na stanowisku 3 ponacinaj brzeg dna, posmaruj go szlikierem i dociśnij pierwszy wałek, odcinając nadmiar.',
        'At station 3 score the rim of the base, brush it with slip and press on the first coil, trimming what is left over.',
      ],
      [
        'Dokładaj wałki, łącząc ich końce za każdym razem gdzie indziej; każdy zatrzyj od środka, podpierając ściankę dłonią.',
        'Add coils with each join in a new place; blend every one on the inside while a hand supports the wall.',
      ],
      [
        'Wygładź brzeg gąbką, podpisz pracę i odstaw ją pod luźną folią, by schła co najmniej tydzień przed wypałem.',
        'Smooth the rim with a sponge, sign the pot and leave it under loose plastic to dry for at least a week before firing.',
      ],
    ],
    coaching: [
      [
        'Co dwa wałki każ obrócić pracę i obejrzeć ją z wysokości stołu.',
        'Every two coils, have them turn the pot and view it from table height.',
      ],
      [
        'Sprawdzaj palcami, czy ścianka ma wszędzie tę samą grubość.',
        'Check with your fingers that the wall is equally thick all round.',
      ],
    ],
    easier: [
      [
        'Zbuduj niską miseczkę z trzech wałków na gotowym dnie.',
        'Build a low dish from three coils on a ready-made base.',
      ],
    ],
    harder: [
      [
        'Uformuj brzusiec i szyjkę, kładąc wałki najpierw bardziej na zewnątrz, potem do środka.',
        'Shape a belly and a neck by setting the coils first further out, then further in.',
      ],
    ],
    mistakes: [
      [
        'Naczynie rozjeżdża się na boki – kładź wałek bliżej wewnętrznej krawędzi.',
        'The pot spreads outwards – set each coil nearer the inner edge.',
      ],
      [
        'Ścianka siada – nie dodawaj wody i daj glinie 10 minut na stężenie.',
        'The wall slumps – add no water and give the clay 10 minutes to firm up.',
      ],
    ],
    safety: [
      [
        'Tniemy drewnianą szpatułką i nie szlifujemy suchej gliny, bo pyli. Piec obsługuje wyłącznie prowadzący.',
        'Cut with a wooden tool and never sand dry clay, which makes dust. Only the instructor operates the kiln.',
      ],
    ],
    equipment: [
      clay,
      ['podkładki, folia do przykrycia prac', 'boards, plastic to cover the work'],
      slip,
      modellingTools,
    ],
    surface: 'stations',
    diagram: [
      threeStations(20, 45),
      itemAt('box', 19, 38),
      itemAt('ring', 51, 38),
      itemAt('hoop', 82, 38),
      numbersAt(...stationCentres(52)),
      textAt(19, 14, 'Dno', 'Base'),
      textAt(51, 14, 'Wałki', 'Coils'),
      textAt(82, 14, 'Ścianki', 'Walls'),
      pointArrow('move', ...stationCentres(70)),
    ],
  }),

  drill('practice', 'perspektywa-ulica-punkt-zbiegu', {
    numbers: { age: [10, 99], minutes: [30, 45], players: [1, 20], levels: 'ia', intensity: 1 },
    tags: 'perspektywa rysunek geometria ulica',
    familySafe: true,
    title: ['Ulica w perspektywie: jeden punkt zbiegu', 'A street in perspective: one vanishing point'],
    summary: [
      'Z linii horyzontu, jednego punktu i kilku linii pomocniczych powstaje ulica biegnąca w głąb kartki – widać, dlaczego dalekie rzeczy maleją.',
      'A horizon, one point and a few guidelines become a street running into the page – showing why distant things look smaller.',
    ],
    setup: [
      'Kartka A3 ułożona poziomo, długa linijka i ołówek dla każdego; na widoku zdjęcie prostej ulicy zrobione wzdłuż jezdni.',
      'An A3 sheet laid landscape, a long ruler and a pencil each; on display, a photo taken looking straight down a street.',
    ],
    steps: [
      [
        'Przyłóżcie linijkę do dachów i krawężników na zdjęciu i znajdźcie punkt, w którym te linie się spotykają.',
        'Lay a ruler along the roofs and kerbs in the photo and find the point where these lines meet.',
      ],
      [
        'Narysuj lekko horyzont, zaznacz na nim punkt zbiegu i poprowadź do niego z dołu kartki dwa brzegi jezdni.',
        'Lightly draw a horizon, mark a vanishing point on it and run the two edges of the road to it from the bottom of the page.',
      ],
      [
        'Przy jezdni postaw prostokąt pierwszego domu, połącz jego rogi od strony ulicy z punktem i utnij ścianę pionową kreską.',
        'Stand a rectangle by the road as the first house, join its street-side corners to the point and end the wall with a vertical.',
      ],
      [
        'Dodaj po trzy domy z każdej strony; góra i dół okien wychodzących na ulicę też biegną do punktu zbiegu.',
        'Add three houses on each side; the tops and bottoms of windows facing the street also run to the vanishing point.',
      ],
      [
        'Dorysuj coraz mniejsze latarnie, popraw kontury cienkopisem i zetrzyj linie pomocnicze.',
        'Add lamp posts that get smaller and smaller, ink the outlines and rub out the guidelines.',
      ],
    ],
    coaching: [
      [
        'Pytaj o każdą krawędź: pionowa, pozioma czy do punktu?',
        'Ask of every edge: vertical, horizontal or to the point?',
      ],
      [
        'Horyzont to wysokość oczu, więc głowy przechodniów wypadają na nim.',
        'The horizon is eye level, so the heads of passers-by fall on it.',
      ],
    ],
    easier: [
      [
        'Na kartce z gotowymi liniami zbiegu narysuj drogę i rząd drzew.',
        'On a sheet with ready guidelines draw a road and a row of trees.',
      ],
    ],
    harder: [
      [
        'Narysuj narożną kamienicę z dwoma punktami zbiegu na krańcach horyzontu.',
        'Draw a corner building with two vanishing points at the ends of the horizon.',
      ],
    ],
    mistakes: [
      [
        'Domy się przewracają – piony prowadź równolegle do boku kartki.',
        'The houses topple – keep verticals parallel to the side of the page.',
      ],
      [
        'Dalekie okna są tak szerokie jak bliskie – zwężaj je razem z odstępami.',
        'Far windows are as wide as near ones – narrow both them and the gaps between.',
      ],
    ],
    safety: [
      [
        'Długie linijki zostają płasko na stole. Co kwadrans wyprostuj plecy i popatrz w dal.',
        'Long rulers stay flat on the table. Every quarter of an hour straighten your back and look into the distance.',
      ],
    ],
    equipment: [
      paperA3,
      ['linijki 40–50 cm', '40–50 cm rulers'],
      ['ołówki HB, gumki, cienkopisy', 'HB pencils, erasers, fineliners'],
      ['zdjęcie ulicy', 'photo of a street'],
    ],
    diagram: null,
  }),

  drill('application', 'plakat-kompozycja-i-litery', {
    numbers: { age: [10, 99], minutes: [35, 50], players: [1, 20], levels: 'ia', intensity: 1 },
    tags: 'plakat kompozycja litery projekt',
    title: ['Plakat: kompozycja i litery', 'A poster: layout and lettering'],
    summary: [
      'Uczestnicy projektują plakat wydarzenia z jednym mocnym znakiem i ręcznym liternictwem – decydują, co widz przeczyta najpierw.',
      'Participants design an event poster with one strong image and hand lettering – deciding what the viewer will read first.',
    ],
    setup: [
      'Trzy różne plakaty na ścianie; dla każdego kartka na szkice, brystol A3, linijka oraz farby w najwyżej trzech kolorach.',
      'Three different posters on the wall; sketch paper, A3 card, a ruler and no more than three paint colours for each person.',
    ],
    steps: [
      [
        'Pokaż każdy plakat na 5 sekund i zapytaj, co zostało w pamięci i dlaczego.',
        'Show each poster for 5 seconds and ask what stuck, and why.',
      ],
      [
        'Wymyśl wydarzenie i zapisz według ważności: hasło do trzech słów, termin, miejsce.',
        'Invent an event and list in order of importance: a headline of up to three words, the date, the place.',
      ],
      [
        'W 6 minut zrób trzy szkice wielkości dłoni, każdy z inaczej umieszczonym znakiem i hasłem.',
        'In 6 minutes make three palm-sized sketches, each placing the image and headline differently.',
      ],
      [
        'Przenieś najlepszy na brystol: zostaw 2 cm marginesu, wyznacz linie pisma i rozmieść litery ołówkiem od środka.',
        'Transfer the best to the card: leave a 2 cm margin, rule guidelines and pencil the letters from the centre outwards.',
      ],
      [
        'Pomaluj duże plamy, potem litery, i sprawdź z 3 m, czy w 5 sekund wiadomo, co, kiedy i gdzie.',
        'Paint the large shapes, then the letters, and test from 3 m whether what, when and where are clear in 5 seconds.',
      ],
    ],
    coaching: [
      [
        'Hasło ma być co najmniej trzy razy wyższe od reszty tekstu.',
        'The headline should be at least three times as tall as the other text.',
      ],
      [
        'Sprawdź pisownię, póki litery są jeszcze w ołówku.',
        'Check the spelling while the letters are still in pencil.',
      ],
    ],
    easier: [
      [
        'Wytnij znak i litery z papieru i przesuwaj je, zanim przykleisz.',
        'Cut the image and letters from paper and move them about before gluing.',
      ],
    ],
    harder: [
      [
        'Użyj tylko dwóch kolorów i spraw, by jedna z liter była zarazem ilustracją.',
        'Use only two colours and make one of the letters double as the illustration.',
      ],
    ],
    mistakes: [
      [
        'Ozdobniki wypełniają każdy kąt – zostaw jedną trzecią kartki pustą.',
        'Decoration fills every corner – leave a third of the sheet empty.',
      ],
      [
        'Napis ginie w tle – daj ciemne litery na jasnym albo odwrotnie.',
        'The words vanish into the background – put dark letters on light, or the reverse.',
      ],
    ],
    safety: [
      [
        'Używaj farb i markerów wodnych, nie aerozoli. Na plakacie nie podajemy prywatnych adresów ani telefonów.',
        'Use water-based paints and markers, not sprays. Put no private addresses or phone numbers on a poster.',
      ],
    ],
    equipment: [
      ['brystol A3, kartki na szkice', 'A3 card, sketch paper'],
      paints,
      ['ołówki, linijki, czarne markery', 'pencils, rulers, black markers'],
      ['3 przykładowe plakaty', '3 sample posters'],
    ],
    diagram: null,
  }),

  drill('application', 'autoportret-w-stylu-artysty', {
    numbers: { age: [10, 99], minutes: [40, 60], players: [1, 20], levels: 'ia', intensity: 1 },
    tags: 'portret styl artysta inspiracja',
    title: ['Autoportret: dwie cechy od mistrza', 'Self-portrait: two traits from a master'],
    summary: [
      'Każdy pożycza od wybranego artysty dwie cechy stylu i rysuje nimi własną twarz – poznaje różnicę między inspiracją a kopią.',
      'Everyone borrows two traits of a chosen artist’s style and draws their own face with them – learning how inspiration differs from copying.',
    ],
    setup: [
      'Reprodukcje portretów, np. van Gogha, Wyspiańskiego i Modiglianiego; dla każdego stojące lusterko, papier A3 i pastele olejne.',
      'Portraits by, say, Van Gogh, Wyspiański and Modigliani in reproduction; a standing mirror, A3 paper and oil pastels each.',
    ],
    steps: [
      [
        'Nazwijcie to, po czym poznać każdego artystę, np. wirujące kreski, giętki kontur, wydłużona szyja.',
        'Name what gives each artist away, e.g. swirling strokes, a flowing outline, an elongated neck.',
      ],
      [
        'Wybierz jednego twórcę, zapisz dwie jego cechy i wypróbuj je przez 3 minuty na skrawku papieru.',
        'Choose one artist, write down two of their traits and try them out on a scrap of paper for 3 minutes.',
      ],
      [
        'Patrząc w lusterko, naszkicuj dużą głowę; oczy wypadają w połowie drogi między czubkiem głowy a brodą.',
        'Looking in the mirror, sketch a large head; the eyes fall halfway between the crown and the chin.',
      ],
      [
        'Odłóż reprodukcję i przez 25 minut pracuj kolorem, stosując obie cechy; w tle umieść coś, co lubisz.',
        'Put the reproduction away and work in colour for 25 minutes, using both traits; put something you love in the background.',
      ],
      [
        'Połóż pracę obok reprodukcji i daj innym odgadnąć, co jest pożyczone, a co twoje.',
        'Lay the portrait beside the reproduction and let others guess what is borrowed and what is yours.',
      ],
    ],
    coaching: [
      [
        'Cecha ma być czynnością: „kładę krótkie kreski”, nie „jak van Gogh”.',
        'A trait should be an action: “I use short strokes”, not “like Van Gogh”.',
      ],
      [
        'Gdy ktoś martwi się podobieństwem, wróć do jego dwóch cech.',
        'When someone frets about likeness, bring them back to their two traits.',
      ],
    ],
    easier: [
      [
        'Pożycz tylko kolory i pracuj na gotowym owalu z linią oczu.',
        'Borrow only the colours, and work on a ready oval with an eye line.',
      ],
    ],
    harder: [
      [
        'Ustaw twarz w trzech czwartych i wyraź stylem jeden wybrany nastrój.',
        'Turn the face to a three-quarter view and use the style to express one chosen mood.',
      ],
    ],
    mistakes: [
      [
        'Powstaje twarz z reprodukcji – znajdź w lusterku trzy własne szczegóły.',
        'The face from the reproduction appears – find three details of your own in the mirror.',
      ],
    ],
    safety: [
      [
        'Lusterka mają być nietłukące. Rozmawiamy o kresce i barwie, nigdy o czyimś wyglądzie.',
        'Mirrors must be shatterproof. Talk about line and colour, never about anyone’s looks.',
      ],
    ],
    equipment: [
      ['reprodukcje portretów', 'reproductions of portraits'],
      ['nietłukące lusterka', 'shatterproof mirrors'],
      ['papier A3, ołówki, pastele olejne', 'A3 paper, pencils, oil pastels'],
    ],
    diagram: null,
  }),

  drill('application', 'plytka-ceramiczna-z-reliefem', {
    numbers: { age: [8, 99], minutes: [40, 60], players: [1, 16], levels: 'ia', intensity: 1 },
    tags: 'ceramika plytka relief projekt',
    title: ['Płytka z reliefem: od projektu do wypału', 'A relief tile: from design to firing'],
    summary: [
      'Płaski szkic zmienia się w ozdobną płytkę z wypukłym i wgłębionym wzorem – uczestnicy planują pracę, którą dokończy piec.',
      'A flat sketch becomes a decorative tile with raised and sunken patterns – participants plan a piece that the kiln will finish.',
    ],
    setup: [
      'Trzy stanowiska: projekt, glina i wypalone próbki szkliw; dla każdego papierowy kwadrat 10 × 10 cm i 350 g gliny.',
      'Three stations: design, clay and fired glaze samples; a 10 × 10 cm paper square and 350 g of clay for each person.',
    ],
    steps: [
      [
        'Narysuj na kwadracie prosty motyw, np. rybę lub liść, i oznacz plusem części wypukłe, a minusem wgłębione.',
        'Draw a simple motif on the square, e.g. a fish or a leaf, marking raised parts with a plus and sunken ones with a minus.',
      ],
      [
        'Rozwałkuj glinę między listwami na 1 cm, wytnij płytkę według kwadratu i odciśnij rysunek ołówkiem przez papier.',
        'Roll the clay to 1 cm between guide sticks, cut the tile round the square and press the drawing through with a pencil.',
      ],
      [
        'Wypukłe części do 5 mm ulep osobno, ponacinaj i przyklej szlikierem, nie zamykając pod nimi powietrza.',
        'Model the raised parts separately, up to 5 mm thick, then score and fix them with slip, trapping no air.',
      ],
      [
        'Wyżłob wgłębienia, wygładź brzegi, podpisz spód i odłóż płytkę pod folię do powolnego schnięcia.',
        'Carve the hollows, smooth the edges, sign the back and leave the tile under plastic to dry slowly.',
      ],
      [
        'Wybierz z próbek dwa szkliwa i zaznacz je na projekcie. Prowadzący wypali suchą płytkę, poszkliwi ją i wypali ponownie.',
        'Pick two glazes from the samples and note them on the design. The instructor will fire the dry tile, glaze it and fire it again.',
      ],
    ],
    coaching: [
      [
        'Poświeć z boku: dobry relief widać po samych cieniach.',
        'Shine a light from the side: a good relief reads from its shadows alone.',
      ],
      [
        'Uprzedź, że płytka skurczy się o około 10% i wróci za 2–3 tygodnie.',
        'Warn that the tile will shrink by about 10% and be back in 2–3 weeks.',
      ],
    ],
    easier: [
      [
        'Na gotowej płytce odciśnij liście lub stemple i doklej jedną kulkę.',
        'Press leaves or stamps into a ready-cut tile and add one small ball.',
      ],
    ],
    harder: [
      [
        'Zaprojektuj wzór, który łączy się na krawędziach, gdy ułoży się obok siebie cztery płytki.',
        'Design a pattern that joins up at the edges when four tiles are laid together.',
      ],
    ],
    mistakes: [
      [
        'Rogi płytki się unoszą – przenoś ją tylko na podkładce i susz powoli.',
        'The corners of the tile curl up – move it only on its board and dry it slowly.',
      ],
    ],
    safety: [
      [
        'Szkliwa i piec obsługuje wyłącznie prowadzący; uczestnicy dotykają tylko wypalonych próbek. Stoły myjemy na mokro.',
        'Only the instructor handles glazes and the kiln; participants touch fired samples only. Clean the tables wet.',
      ],
    ],
    equipment: [
      ['glina z szamotem, szlikier, folia', 'grogged clay, slip, plastic sheet'],
      ['wałki, listwy 1 cm, podkładki, szpatułki', 'rolling pins, 1 cm guide sticks, boards, tools'],
      ['papierowe kwadraty 10 × 10 cm, ołówki', '10 × 10 cm paper squares, pencils'],
      ['wypalone próbki szkliw', 'fired glaze samples'],
    ],
    surface: 'stations',
    diagram: [
      threeStations(18, 45),
      itemAt('card', 19, 38),
      itemAt('box', 51, 38),
      itemAt('mat', 82, 38),
      textAt(19, 12, 'Projekt', 'Design'),
      textAt(51, 12, 'Glina', 'Clay'),
      textAt(82, 12, 'Szkliwo', 'Glaze'),
      pointArrow('move', ...stationCentres(70)),
    ],
  }),

  drill('application', 'wspolny-mural-na-papierze', {
    numbers: { age: [5, 99], minutes: [40, 60], players: [3, 30], levels: 'bia', intensity: 2 },
    tags: 'mural wspolpraca malowanie temat',
    familySafe: true,
    title: ['Wspólny mural na papierze', 'A shared mural on paper'],
    summary: [
      'Cała grupa maluje jeden długi obraz w trzech pasach, ze wspólnym tematem i paletą – własny pomysł trzeba uzgodnić z sąsiadem.',
      'The whole group paints one long picture in three bands, with a shared theme and palette – each idea has to be agreed with a neighbour.',
    ],
    setup: [
      'Papier z rolki na ścianie, około 50 cm na osobę, z dwiema poziomymi liniami; folia na podłodze, farby na stoliku z tyłu.',
      'Roll paper on the wall, about 50 cm per person, with two horizontal lines; plastic on the floor, paints on a table behind.',
    ],
    steps: [
      [
        'Wybierzcie temat, pięć wspólnych kolorów i treść trzech pasów, np. niebo, miasto, rzeka.',
        'Choose a theme, five shared colours and what the three bands will show, e.g. sky, town, river.',
      ],
      [
        'Każdy dostaje numer i swój odcinek papieru, po czym szkicuje na nim jedną rzecz większą od własnej głowy.',
        'Everyone gets a number and a stretch of the paper, and sketches there one thing bigger than their own head.',
      ],
      [
        'Przez 10 minut malujcie gąbkami tło, omijając szkice: zespół A górny pas, zespół B środkowy, na końcu razem dolny.',
        'Sponge in the background round the sketches for 10 minutes: team A the top band, team B the middle, then everyone the bottom.',
      ],
      [
        'Przez 20 minut każdy maluje swój motyw i ustala z sąsiadem coś, co połączy ich odcinki, np. most.',
        'For 20 minutes everyone paints their own motif and agrees with a neighbour on something to link their stretches, e.g. a bridge.',
      ],
      [
        'Odejdźcie na drugi koniec sali, wskażcie puste miejsca, uzupełnijcie je i nadajcie muralowi tytuł.',
        'Step back to the far side of the room, spot the gaps, fill them and give the mural a title.',
      ],
    ],
    coaching: [
      [
        'Na cudzym fragmencie maluje się tylko za zgodą autora.',
        'Nobody paints on another’s part without asking its author.',
      ],
      [
        'Powtórz jeden mocny kolor na całej długości, a obraz się scali.',
        'Repeat one strong colour along the whole length to pull the picture together.',
      ],
    ],
    easier: [
      [
        'Połóż papier na podłodze i stemplujcie łąkę gąbkami oraz dłońmi.',
        'Lay the paper on the floor and print a meadow with sponges and hands.',
      ],
    ],
    harder: [
      [
        'Zróbcie najpierw mały projekt i powiększcie go za pomocą siatki kwadratów.',
        'Make a small design first and enlarge it with a grid of squares.',
      ],
    ],
    mistakes: [
      [
        'Farba spływa na niższy pas – nie rozcieńczaj jej i ocieraj pędzel o brzeg kubka.',
        'Paint runs into the band below – do not thin it, and wipe the brush on the rim of the pot.',
      ],
    ],
    safety: [
      [
        'Powieś papier w zasięgu rąk, by nikt nie stawał na krześle. Folię przyklej i od razu wycieraj z niej plamy.',
        'Hang the paper within reach so that nobody stands on a chair. Tape the plastic down and wipe spills off it at once.',
      ],
    ],
    equipment: [
      ['papier z rolki, folia ochronna, taśma', 'roll paper, plastic sheeting, tape'],
      paints,
      ['gąbki, kreda do szkicu', 'sponges, chalk for sketching'],
      aprons,
    ],
    diagram: [
      rectZone(10, 8, 80, 22),
      textAt(50, 20, 'Mural', 'Mural'),
      rectZone(10, 8, 80, 8),
      rectZone(10, 16, 80, 7),
      playerAt(20, 45, 'A', '1'),
      playerAt(35, 50, 'A', '2'),
      playerAt(50, 45, 'B', '3'),
      playerAt(65, 50, 'B', '4'),
      playerAt(80, 45, 'A', '5'),
      itemAt('box', 50, 80),
    ],
  }),

  drill('game', 'rysunek-w-lancuszku', {
    numbers: { age: [6, 99], minutes: [12, 20], players: [3, 24], levels: 'bia', intensity: 1 },
    tags: 'rysunek zabawa lancuszek wyobraznia',
    familySafe: true,
    title: ['Rysunek w łańcuszku: składany stwór', 'Chain drawing: a folded creature'],
    summary: [
      'Trzy osoby rysują kolejne części jednej postaci, nie widząc poprzednich – niespodzianka po rozłożeniu kartki ośmiela wyobraźnię.',
      'Three people draw the parts of one figure without seeing the others – the surprise of unfolding it frees the imagination.',
    ],
    setup: [
      'Po 3–6 osób wokół stołu; każdy ma flamaster i pionową kartkę A4 złożoną na trzy poziome pasy.',
      'Groups of 3–6 round a table; everyone has a felt-tip and an upright A4 sheet folded into three horizontal strips.',
    ],
    steps: [
      [
        'W górnym pasie narysuj w 2 minuty głowę człowieka, zwierzęcia albo maszyny, zasłaniając ją przed innymi.',
        'In the top strip take 2 minutes to draw the head of a person, animal or machine, hiding it from the others.',
      ],
      [
        'Przeciągnij dwie kreski szyi tuż za zgięcie, zagnij głowę do tyłu i podaj kartkę w lewo.',
        'Run the two lines of the neck just over the fold, fold the head back and pass the sheet to the left.',
      ],
      [
        'Do otrzymanych kresek dorysuj tułów z rękami lub skrzydłami; znów zostaw dwie kreski, zagnij i podaj.',
        'Add a body with arms or wings to the lines you receive; again leave two lines, fold and pass on.',
      ],
      [
        'Trzecia osoba rysuje nogi, ogon albo koła oraz to, na czym stwór stoi.',
        'The third person draws legs, a tail or wheels, and whatever the creature stands on.',
      ],
      [
        'Rozłóżcie kartki jednocześnie, nadajcie stworom imiona i wymyślcie, gdzie mieszkają i co jedzą.',
        'Unfold the sheets all at once, name the creatures and decide where they live and what they eat.',
      ],
    ],
    coaching: [
      [
        'Kartki wędrują na sygnał, żeby u nikogo nie rósł stos.',
        'Sheets move on your signal, so that nobody gets a pile.',
      ],
      ['Kto skończył wcześniej, dodaje łuski, futro albo guziki.', 'Early finishers add scales, fur or buttons.'],
    ],
    easier: [
      [
        'Zaznacz wcześniej na zgięciach kropki, w których części mają się łączyć.',
        'Mark dots on the folds beforehand to show where the parts should join.',
      ],
    ],
    harder: [
      [
        'Przerysuj stwora w ruchu i z profilu, zachowując wszystkie jego dziwactwa.',
        'Redraw the creature moving and in profile, keeping all its oddities.',
      ],
    ],
    mistakes: [
      [
        'Części do siebie nie trafiają – przed podaniem sprawdź, czy widać obie kreski.',
        'The parts do not meet – check that both lines show before passing the sheet.',
      ],
    ],
    equipment: [['papier A4', 'A4 paper'], feltTips],
    diagram: null,
  }),

  drill('game', 'szybki-szkic-60-sekund', {
    numbers: { age: [8, 99], minutes: [15, 25], players: [4, 20], levels: 'bia', intensity: 2 },
    tags: 'rysunek gra druzyny szkic zgadywanka',
    familySafe: true,
    title: ['Szybki szkic: hasło w 60 sekund', 'Quick sketch: a word in 60 seconds'],
    summary: [
      'Rysownik ma minutę, by jego drużyna odgadła hasło – uczy się wybierać te kilka linii, po których rzecz poznaje się od razu.',
      'The artist has one minute to get their team to guess a word – learning to choose the few lines that make a thing instantly recognisable.',
    ],
    setup: [
      'Sztaluga z dużym blokiem, przed nią drużyny A i B; rysownik (R) podchodzi do niej sam, karty z hasłami leżą zakryte.',
      'An easel with a large pad, teams A and B in front of it; the artist (R) comes up to it alone, the word cards lie face down.',
    ],
    steps: [
      [
        'Narysuj żyrafę pięcioma liniami i zapytaj, która z nich ją zdradziła.',
        'Draw a giraffe in five lines and ask which of them gave it away.',
      ],
      [
        'Rysownik z drużyny A losuje hasło, np. „latarnia morska”, i ma 5 sekund na pomysł.',
        'Team A’s artist picks a word card, e.g. “lighthouse”, and has 5 seconds to think.',
      ],
      [
        'Rysuje przez 60 sekund bez słów, liter, cyfr i gestów, a jego drużyna zgaduje na głos.',
        'They draw for 60 seconds with no words, letters, numbers or gestures while their team guesses aloud.',
      ],
      [
        'Trafienie daje 2 punkty; po czasie rywale mają jedną próbę za 1 punkt. Potem rysuje drużyna B.',
        'A right guess scores 2 points; when time is up the other team gets one try for 1 point. Then team B draws.',
      ],
      [
        'Gdy każdy był rysownikiem, policzcie punkty i wybierzcie szkic, który powiedział najwięcej najmniejszą liczbą kresek.',
        'When everyone has drawn, add up the points and pick the sketch that said the most with the fewest lines.',
      ],
    ],
    coaching: [
      [
        'Podpowiadaj: najpierw duża sylwetka, potem jeden znak szczególny.',
        'Prompt them: the big silhouette first, then one telling feature.',
      ],
      ['Niepewnemu rysownikowi pozwól wybrać jedną z dwóch kart.', 'Let an unsure artist choose between two cards.'],
    ],
    easier: [
      [
        'Losujcie tylko zwierzęta i przedmioty, a kategorię podawajcie głośno.',
        'Use only animals and objects, and announce the category.',
      ],
    ],
    harder: [
      [
        'Rysujcie czynności i przysłowia jedną linią, bez odrywania markera.',
        'Draw actions and proverbs in a single line, without lifting the marker.',
      ],
    ],
    mistakes: [
      [
        'Szkic jest za mały dla ostatniego rzędu – ma zająć pół arkusza.',
        'The sketch is too small for the back row – it should fill half the sheet.',
      ],
      [
        'Rysownik pogrubia wciąż tę samą kreskę – niech dorysuje otoczenie.',
        'The artist keeps going over the same line – have them add the surroundings.',
      ],
    ],
    safety: [
      [
        'Zablokuj nogi sztalugi; zgadujący siedzą, a do rysowania podchodzi się spokojnie. Nikt nie wyśmiewa szkiców.',
        'Lock the easel’s legs; guessers stay seated and artists walk up calmly. Nobody mocks a sketch.',
      ],
    ],
    equipment: [
      ['sztaluga z dużym blokiem', 'easel with a large pad'],
      ['grube markery wodne', 'thick water-based markers'],
      ['karty z hasłami', 'word cards'],
      gear.stopwatch,
    ],
    diagram: [
      itemAt('easel', 50, 22),
      playerAt(50, 34, 'coach', 'R'),
      rectZone(8, 50, 38, 36),
      rectZone(54, 50, 38, 36),
      playersAt('A', ...rowPoints([16, 28, 40], [66])),
      playersAt('B', ...rowPoints([62, 74, 86], [66])),
      textAt(27, 46, 'Drużyna A', 'Team A'),
      textAt(73, 46, 'Drużyna B', 'Team B'),
    ],
  }),

  drill('game', 'lowcy-kolorow', {
    numbers: { age: [3, 8], minutes: [15, 25], players: [4, 24], levels: 'b', intensity: 2 },
    tags: 'kolory szukanie zabawa palety',
    familySafe: true,
    title: ['Łowcy kolorów', 'Colour hunters'],
    summary: [
      'Dzieci szukają w sali kolorowych rzeczy i zapełniają nimi wielką paletę – zauważają, że jedna barwa ma wiele odcieni.',
      'Children search the room for coloured things to fill a giant palette – and notice that one colour comes in many shades.',
    ],
    setup: [
      'Dwie strefy z klockami i szmatkami: w jednej czerwone i żółte, w drugiej niebieskie i zielone; dla każdej drużyny paleta z czterema polami.',
      'Two areas scattered with blocks and cloths, red and yellow in one, blue and green in the other; a four-patch palette for each team.',
    ],
    steps: [
      [
        'Nazwijcie kolory na palecie: czerwony, niebieski, żółty, zielony, i poszukajcie ich na swoich ubraniach.',
        'Name the colours on the palette: red, blue, yellow, green, and look for them on your clothes.',
      ],
      [
        'Drużyna A łowi czerwony, B niebieski: każde dziecko znajduje w swojej strefie jedną rzecz i kładzie ją na właściwym polu.',
        'Team A hunts red and team B blue: each child finds one thing in their area and lays it on the matching patch.',
      ],
      [
        'Złówcie żółty i zielony, a potem zamieńcie się strefami; po każdą barwę idźcie inaczej: na palcach, jak bocian, jak żółw.',
        'Hunt yellow and green, then swap areas; go after each colour with a new walk: on tiptoe, like a stork, like a tortoise.',
      ],
      [
        'Drużyny układają rzeczy z jednego pola od najjaśniejszej do najciemniejszej i oglądają palety sąsiadów.',
        'The teams line up the things from one patch from lightest to darkest and visit each other’s palettes.',
      ],
      [
        'Ułóżcie ze wszystkich zdobyczy wspólny obrazek, a potem posprzątajcie je kolorami.',
        'Arrange all the finds into one shared picture, then tidy them away colour by colour.',
      ],
    ],
    coaching: [
      [
        'Nazywając barwę, zawsze ją pokazuj; nie każde dziecko zna nazwy.',
        'Always show a colour as you name it; not every child knows the names.',
      ],
      [
        'Spór o turkus to okazja: połóżcie go między dwoma polami.',
        'A dispute over turquoise is an opportunity: lay it between two patches.',
      ],
    ],
    easier: [
      ['Trzylatki szukają dwóch kolorów, z próbką w ręce.', 'Three-year-olds hunt two colours, with a swatch in hand.'],
    ],
    harder: [
      [
        'Zadawaj zagadki: „Znajdź kolor, który powstaje z żółtego i niebieskiego”.',
        'Set riddles: “Find the colour that yellow and blue make.”',
      ],
    ],
    mistakes: [
      [
        'Najszybsi zbierają wszystko – na jedno hasło przynosi się jedną rzecz.',
        'The quickest grab everything – one call means one object each.',
      ],
    ],
    safety: [
      [
        'Rzeczy muszą mieć ponad 5 cm, by nie dało się ich połknąć, i leżeć nisko. Chodzimy, nie biegamy i nie wspinamy się.',
        'Objects must be over 5 cm so that they cannot be swallowed, and lie low down. We walk, and nobody climbs.',
      ],
    ],
    equipment: [
      ['2 duże palety z kartonu', '2 large cardboard palettes'],
      ['kolorowe klocki, szmatki, papierki', 'coloured blocks, cloths, paper scraps'],
    ],
    diagram: [
      rectZone(8, 30, 40, 55),
      rectZone(52, 30, 40, 55),
      playerAt(20, 50, 'A', '1'),
      playerAt(35, 68, 'A', '2'),
      playerAt(65, 52, 'B', '3'),
      playerAt(80, 72, 'B', '4'),
      itemAt('box', 28, 38, { color: 'red' }),
      itemAt('box', 70, 42, { color: 'blue' }),
      itemAt('box', 38, 78, { color: 'yellow' }),
      itemAt('box', 84, 60, { color: 'green' }),
      instructorAt(50, 17),
    ],
  }),

  drill('game', 'zgadnij-co-to-modelowanie-na-slepo', {
    numbers: { age: [6, 99], minutes: [15, 25], players: [2, 20], levels: 'bia', intensity: 1 },
    tags: 'rzezba glina dotyk zgadywanka',
    familySafe: true,
    title: ['Zgadnij, co to: lepienie na ślepo', 'Guess what it is: modelling blind'],
    summary: [
      'Uczestnik lepi bez patrzenia według wskazówek partnera, a potem dotykiem zgaduje, co zrobił – uczy się myśleć bryłami.',
      'A participant models unseen from a partner’s directions, then guesses by touch what they have made – learning to think in solid forms.',
    ],
    setup: [
      'Pary przy stołach, przed każdą podkładka i kula gliny wielkości mandarynki; A ma kartę z obrazkiem, B zamyka lub zasłania oczy.',
      'Pairs at tables, each with a board and a tangerine-sized ball of clay; A has a picture card, B closes or covers their eyes.',
    ],
    steps: [
      [
        'A ogląda w tajemnicy kartę, np. z grzybem, kubkiem lub bałwanem, i przysuwa glinę do rąk B.',
        'A secretly looks at the card, e.g. a mushroom, a mug or a snowman, and slides the clay into B’s hands.',
      ],
      [
        'A mówi tylko o kształtach: „Zrób gruby wałek, postaw go, na górze połóż placek”.',
        'A talks only about shapes: “Make a thick coil, stand it up, put a pancake on top.”',
      ],
      [
        'B lepi przez 4 minuty i może dopytywać o wielkość oraz miejsce każdej części.',
        'B models for 4 minutes and may ask about the size and position of each part.',
      ],
      [
        'Wciąż nie patrząc, B bada palcami gotową rzeźbę i ma trzy próby, by zgadnąć, co ulepił.',
        'Still without looking, B feels the finished model all over and has three tries to guess what it is.',
      ],
      [
        'Porównajcie rzeźbę z kartą, wskażcie najlepszą podpowiedź i zamieńcie się rolami.',
        'Compare the model with the card, pick the most helpful direction and swap roles.',
      ],
    ],
    coaching: [
      [
        'Przed grą ustalcie słownik: kula, wałek, placek, stożek, dołek.',
        'Agree a vocabulary first: ball, coil, pancake, cone, hollow.',
      ],
      [
        'Jedna wskazówka naraz; następna dopiero, gdy ręce skończą.',
        'One direction at a time; the next only when the hands have finished.',
      ],
    ],
    easier: [
      [
        'Lepiący zna wcześniej trzy możliwe obrazki, każdy złożony z dwóch brył.',
        'The modeller knows the three possible pictures beforehand, each made of two forms.',
      ],
    ],
    harder: [
      [
        'Zamiast słuchać wskazówek, zbadaj dotykiem ukrytą figurkę i ulep jej kopię.',
        'Instead of following directions, explore a hidden figurine by touch and model a copy.',
      ],
    ],
    mistakes: [
      [
        'A zdradza hasło słowem „kapelusz” – nazywamy bryły, nie części rzeczy.',
        'A gives it away by saying “cap” – name the forms, not the parts of the object.',
      ],
      [
        'A poprawia glinę własnymi rękami – niech trzyma oburącz kartę.',
        'A fixes the clay with their own hands – have them hold the card with both hands.',
      ],
    ],
    safety: [
      [
        'Lepimy na siedząco i bez narzędzi. Opaska jest dobrowolna, a zdejmuje ją partner, żeby glina nie trafiła do oczu.',
        'Model sitting down and without tools. A blindfold is optional, and the partner removes it so that no clay gets in the eyes.',
      ],
    ],
    equipment: [
      ['glina lub plastelina, podkładki', 'pottery clay or modelling clay, boards'],
      ['karty z prostymi obrazkami', 'simple picture cards'],
      ['czyste opaski na oczy', 'clean blindfolds'],
    ],
    diagram: [
      itemsAt('box', [30, 50], [70, 50]),
      playerAt(22, 62, 'A', 'A'),
      playerAt(38, 62, 'B', 'B'),
      playerAt(62, 62, 'A', 'A'),
      playerAt(78, 62, 'B', 'B'),
      pointArrow('pass', [32, 53], [36, 59]),
      pointArrow('pass', [72, 53], [76, 59]),
      textAt(50, 16, 'Pary', 'Pairs'),
    ],
  }),

  drill('reflection', 'wernisaz-klasowy', {
    numbers: { age: [6, 99], minutes: [20, 30], players: [4, 30], levels: 'bia', intensity: 1 },
    tags: 'wystawa opinie galeria prezentacja',
    title: ['Wernisaż: spacer po naszej galerii', 'Private view: a walk round our gallery'],
    summary: [
      'Grupa urządza wystawę i zostawia przy pracach pochwały oraz po jednej podpowiedzi – uczy się mówić o sztuce konkretnie i życzliwie.',
      'The group hangs a show and leaves praise and one suggestion by the works – learning to talk about art precisely and kindly.',
    ],
    setup: [
      'Prace na sztalugach lub ścianie, w jednym rzędzie na wysokości oczu; przed nimi miejsce na pętlę spaceru, dla każdego trzy karteczki.',
      'Works on easels or a wall, in one row at eye level; room in front for a walking loop, and three sticky notes each.',
    ],
    steps: [
      [
        'Każdy wystawia jedną pracę i dodaje podpis: imię, tytuł, technika.',
        'Everyone puts up one piece and adds a label: first name, title, medium.',
      ],
      [
        'Otwórz wystawę; w ciszy idziemy wzdłuż prac z bliska, a wracamy dalej od ściany, patrząc na całość.',
        'Open the show; in silence we walk along the works close up and come back further from the wall, taking in the whole.',
      ],
      [
        'W drugim okrążeniu zostaw karteczki przy trzech pracach następnych po swojej; za ostatnią w rzędzie liczy się pierwsza.',
        'On the second lap leave notes by the three works that follow yours; after the last in the row comes the first.',
      ],
      [
        'Napisz, co się udało i dlaczego, oraz jedną podpowiedź zaczynającą się od „A gdyby…”.',
        'Write what works and why, plus one suggestion beginning “What if…”.',
      ],
      [
        'Autorzy czytają karteczki, a chętni mówią, którą radę wypróbują. Kończymy brawami dla wszystkich.',
        'The artists read their notes, and volunteers say which tip they will try. We end with applause for everyone.',
      ],
    ],
    coaching: [
      ['Przejrzyj karteczki, zanim trafią do autorów.', 'Read through the notes before the artists get them.'],
      [
        'Nie wybierajcie najlepszej pracy; wystawa to nie konkurs.',
        'Do not pick a best piece; a show is not a contest.',
      ],
    ],
    easier: [
      [
        'Dzieci, które nie piszą, pokazują ulubiony fragment i mówią o nim jedno zdanie.',
        'Children who do not write yet point to a favourite part and say one sentence about it.',
      ],
    ],
    harder: [
      [
        'Dwoje kuratorów układa prace według własnego klucza i oprowadza po nich gości.',
        'Two curators arrange the works by a theme of their own and give guests a tour.',
      ],
    ],
    mistakes: [
      [
        'Na karteczce jest tylko „ładne” – dopisz, który kolor, kształt lub pomysł.',
        'A note says only “nice” – add which colour, shape or idea.',
      ],
    ],
    safety: [
      [
        'Piszemy o pracy, nie o autorze, i nikt nie musi pokazywać pracy. Nogi sztalug nie mogą wystawać na trasę spaceru.',
        'Write about the work, not the artist, and nobody has to exhibit. Keep easel legs out of the walkway.',
      ],
    ],
    equipment: [
      ['sztalugi lub taśma do wieszania prac', 'easels or tape for hanging work'],
      ['kartoniki na podpisy', 'cards for labels'],
      stickyNotes,
    ],
    diagram: [
      rectZone(5, 13, 90, 14),
      itemsAt('easel', ...rowPoints([14, 32, 50, 68, 86], [20])),
      pointArrow('move', [10, 40], [82, 40], [82, 60], [10, 60]),
      playersAt('A', [25, 50], [60, 50], [40, 70]),
    ],
  }),

  drill('reflection', 'dziennik-szkicownika', {
    numbers: { age: [8, 99], minutes: [8, 12], players: [1, 24], levels: 'bia', intensity: 1 },
    tags: 'szkicownik refleksja dziennik nauka',
    familySafe: true,
    title: ['Szkicownik: strona z dzisiejszych zajęć', 'Sketchbook: a page about today'],
    summary: [
      'Mały szkic, próbka techniki i dwa zdania zatrzymują to, czego uczestnik się dziś nauczył, razem z pytaniem na następny raz.',
      'A small sketch, a sample of the technique and two sentences capture what was learnt today, along with a question for next time.',
    ],
    setup: [
      'Sprzątnięty stół, dzisiejsza praca w zasięgu wzroku, szkicownik otwarty na nowej stronie, ołówek i kilka kredek.',
      'A cleared table, today’s work in view, the sketchbook open at a new page, a pencil and a few coloured pencils.',
    ],
    steps: [
      [
        'Wpisz datę i nazwę techniki, a stronę podziel na cztery okienka.',
        'Write the date and the name of the technique, and divide the page into four panels.',
      ],
      [
        'W pierwszym naszkicuj w 2 minuty swoją pracę i wskaż strzałką miejsce, które lubisz najbardziej.',
        'In the first sketch your piece in 2 minutes and point an arrow at the part you like best.',
      ],
      [
        'W drugim zostaw próbkę do zapamiętania: rodzaj kreski, zestaw barw albo schemat łączenia gliny.',
        'In the second leave a sample to remember: a kind of stroke, a set of colours or a diagram of a clay join.',
      ],
      [
        'W trzecim dokończ zdania „Dziś już wiem, że…” i „Najtrudniej było…”.',
        'In the third complete “Now I know that…” and “The hardest part was…”.',
      ],
      [
        'W ostatnim zapisz pytanie do sprawdzenia, np. „Co się stanie, jeśli zacznę od tła?”.',
        'In the last write a question to test, e.g. “What happens if I start with the background?”',
      ],
    ],
    coaching: [
      [
        'Szkicownika nie oceniaj i nie poprawiaj w nim pisowni.',
        'Do not grade the sketchbook or correct its spelling.',
      ],
      [
        'Na początku następnych zajęć daj minutę na powrót do pytania.',
        'Start the next lesson with a minute for going back to the question.',
      ],
    ],
    easier: [
      [
        'Wystarczy szkic i trzy słowa, a pytanie można podyktować.',
        'A sketch and three words will do, and the question can be dictated.',
      ],
    ],
    harder: [
      [
        'Dorysuj dwie miniatury pokazujące, jak inaczej można było zakomponować tę pracę.',
        'Add two thumbnails showing other ways the piece could have been composed.',
      ],
    ],
    mistakes: [
      [
        'Ktoś wyrywa nieudane strony – niech dopisze obok, czego go nauczyły.',
        'Someone tears out pages that went wrong – have them note what those pages taught them instead.',
      ],
    ],
    equipment: [
      ['szkicowniki A5', 'A5 sketchbooks'],
      ['ołówki, kredki', 'pencils, coloured pencils'],
    ],
    diagram: null,
  }),

  drill('reflection', 'rysowanie-do-muzyki-wyciszenie', {
    numbers: { age: [4, 99], minutes: [6, 10], players: [1, 30], levels: 'bia', intensity: 1 },
    tags: 'wyciszenie muzyka rysowanie relaks',
    familySafe: true,
    title: ['Rysowanie do muzyki: spokojna linia', 'Drawing to music: a quiet line'],
    summary: [
      'Kredka płynie po kartce w tempie spokojnej muzyki, bez tematu i bez oceny – zajęcia kończą się w ciszy i skupieniu.',
      'The crayon drifts over the page at the pace of calm music, with no subject and no judging – the lesson ends quiet and focused.',
    ],
    setup: [
      'Luźny krąg na podłodze, kartka na twardej podkładce i kilka kredek dla każdego; głośnik poza kręgiem, wolny utwór bez słów.',
      'A loose circle on the floor, paper on a firm board and a few crayons each; a speaker outside the circle, a slow piece without words.',
    ],
    steps: [
      [
        'Przez pierwsze pół minuty tylko słuchamy, z dłońmi na kolanach.',
        'For the first half minute we only listen, hands on knees.',
      ],
      [
        'Wybierz kolor pasujący do nastroju muzyki i postaw kredkę na brzegu kartki.',
        'Choose a colour that suits the mood of the music and set the crayon at the edge of the page.',
      ],
      [
        'Przez 3 minuty prowadź łagodną falę: w górę, gdy melodia się wznosi, w dół, gdy opada.',
        'For 3 minutes lead a gentle wave: up when the melody rises, down when it falls.',
      ],
      [
        'Gdy muzyka cichnie, naciskaj coraz lżej, aż linia zniknie razem z ostatnim dźwiękiem.',
        'As the music fades, press more and more lightly until the line vanishes with the last note.',
      ],
      [
        'Popatrz na swój ślad i nazwij go jednym słowem, szeptem albo tylko w myślach.',
        'Look at your trace and name it in one word, in a whisper or just in your head.',
      ],
    ],
    coaching: [
      [
        'Posprzątajcie wcześniej, żeby po muzyce nie wracał gwar.',
        'Tidy up beforehand so that the bustle does not return after the music.',
      ],
      ['Nie pytaj, co to jest, i nie komentuj w trakcie.', 'Do not ask what it is, or comment while they draw.'],
    ],
    easier: [
      [
        'Najmłodsi przez minutę kołyszą jedną kredką tam i z powrotem.',
        'The youngest rock one crayon to and fro for a minute.',
      ],
    ],
    harder: [
      [
        'Śledź dwa instrumenty, każdy innym kolorem i innym rodzajem śladu.',
        'Follow two instruments, each with its own colour and kind of mark.',
      ],
    ],
    mistakes: [
      [
        'Ręka pędzi szybciej niż muzyka – niech jedna linia trwa cały wydech.',
        'The hand races ahead of the music – let one line last a whole out-breath.',
      ],
    ],
    safety: [
      [
        'Muzyka ma być cichsza od rozmowy. Kto źle się przy niej czuje, może odłożyć kredkę i po prostu posiedzieć.',
        'Keep the music quieter than speech. Anyone it unsettles may put the crayon down and simply sit.',
      ],
    ],
    equipment: [['papier A4, twarde podkładki', 'A4 paper, firm boards'], crayons, gear.quietMusic],
    diagram: [
      ellipseFormation(8, 50, 58, 22, 'neutral'),
      itemAt('instrument', 50, 24),
      textAt(50, 16, 'Cisza', 'Quiet'),
      pointArrow('move', [35, 55], [50, 63], [65, 55]),
    ],
  }),

  drill('reflection', 'portfolio-wybieramy-prace', {
    numbers: { age: [10, 99], minutes: [15, 25], players: [1, 20], levels: 'ia', intensity: 1 },
    tags: 'portfolio wybor cel rozwoj',
    title: ['Portfolio: wybieramy prace', 'Portfolio: choosing our work'],
    summary: [
      'Uczestnicy oceniają ostatnie prace według czterech kryteriów, wybierają trzy do teczki i stawiają sobie cel – widzą własny postęp.',
      'Participants review recent work against four criteria, choose three pieces for the folder and set a goal – seeing their own progress.',
    ],
    setup: [
      'Dla każdego wolny stół lub kawałek podłogi, 6–8 ostatnich prac (ceramika na zdjęciach) i karta z czterema kryteriami.',
      'A free table or patch of floor each, 6–8 recent pieces (ceramics as photos) and a card with the four criteria.',
    ],
    steps: [
      [
        'Rozłóż prace od najstarszej do najnowszej i przez minutę szukaj tego, co się zmieniło.',
        'Lay your work out from oldest to newest and spend a minute looking for what has changed.',
      ],
      [
        'Oceń każdą od 1 do 3 za pomysł, kompozycję, technikę i włożony wysiłek.',
        'Rate each from 1 to 3 for idea, composition, technique and effort.',
      ],
      [
        'Wybierz trzy: najmocniejszą, najbardziej własną i tę, która najwięcej cię nauczyła.',
        'Choose three: the strongest, the most personal and the one that taught you most.',
      ],
      [
        'Do każdej dołącz karteczkę „Wybieram ją, bo…” i przedstaw wybór partnerowi lub prowadzącemu.',
        'Attach a note to each, “I chose this because…”, and explain your choice to a partner or the instructor.',
      ],
      [
        'Z najsłabszego kryterium zrób cel na miesiąc, np. „przed każdą pracą dwa szkice”, i włóż go do teczki.',
        'Turn your weakest criterion into a goal for the month, e.g. “two sketches before every piece”, and put it in the folder.',
      ],
    ],
    coaching: [
      [
        'Porównuj uczestnika tylko z jego wcześniejszymi pracami.',
        'Compare a participant only with their own earlier work.',
      ],
      [
        'Gdy twój wybór byłby inny, zapytaj o powód, ale go nie zmieniaj.',
        'If you would have chosen differently, ask why, but let the choice stand.',
      ],
    ],
    easier: [
      [
        'Wybierz jedną pracę z trzech i powiedz, co się w niej udało.',
        'Choose one piece out of three and say what works in it.',
      ],
    ],
    harder: [
      [
        'Ułóż z pięciu prac spójny zestaw i napisz do niego pięć zdań wstępu.',
        'Arrange five pieces into a coherent set and write a five-sentence introduction to it.',
      ],
    ],
    mistakes: [
      [
        'Do teczki trafiają tylko prace „czyste” – odważna próba też pokazuje rozwój.',
        'Only “neat” pieces make the folder – a bold attempt shows growth too.',
      ],
    ],
    equipment: [['teczki A3 z pracami', 'A3 folders of work'], ['karty z kryteriami', 'criteria cards'], stickyNotes],
    diagram: null,
  }),
];
