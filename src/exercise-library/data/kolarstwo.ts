/*
 * Builds a bilingual set of beginner cycling drills and exports it as an array. One authoring call
 * fixes what the whole set has in common: number ranges, course layout, equipment and safety
 * advice. The function it returns is then called once per drill with a category, a slug and the
 * drill's own texts. A single diagram is built once from notation helpers and handed to every
 * drill, so the shared layout text, the picture and the steps all describe the same course and
 * have to be changed together. Both shared constants must be initialised before the exported
 * array, because its elements are evaluated as the module loads.
 */
import { exerciseAuthoring, itemsAt, pointArrow, rectZone } from '../notation';

/**
 * Values here are given once and no drill below passes its own, so an edit reaches the whole set.
 * Text pairs hold Polish first and English second; swapping them would put the wrong language in
 * both places. `setup` is one bare pair, whereas `equipment` and `safety` are lists of pairs,
 * hence their extra brackets. The lower bound of 2 players matters to the drills that need a
 * partner, such as `odstep-w-parze`. Tighter limits stay in the steps: the range goes up to 16,
 * yet `spokojna-petla` lets at most six ride at once and `prowadzenie-osemka` lets four walk.
 */
const drill = exerciseAuthoring('kolarstwo', 'stations', {
  numbers: { age: [8, 99], minutes: [5, 12], players: [2, 16], levels: 'bi', intensity: 2 },
  setup: [
    'Na zamkniętym, płaskim placu około 30 × 20 m wyznacz jednokierunkowy tor szerokości 3 m: od startu szerokim łukiem do dużej strefy zatrzymania. Trzy pachołki stoją po przekątnej, ostatni u wjazdu do strefy. Na start wraca się brzegiem placu. Rysunek pokazuje ten wspólny układ; zmiany podają kroki ćwiczenia.',
    'On a closed, flat area of about 30 × 20 m, mark a one-way lane 3 m wide, curving broadly from the start to a large stopping zone. Three cones stand on the diagonal, the last at the entrance to the zone. Riders return along the edge of the area. The picture shows this common layout; a drill’s steps give any changes.',
  ],
  equipment: [['rower, kask i pachołki', 'bicycle, helmet and cones']],
  safety: [
    [
      'Przed jazdą sprawdź hamulce, opony i zapięcie kasku każdej osoby. Ćwiczymy wyłącznie na terenie zamkniętym dla aut i pieszych, nigdy w ruchu drogowym.',
      'Before riding, check everyone’s brakes, tyres and helmet strap. Practise only in an area closed to cars and pedestrians, never in traffic.',
    ],
  ],
});

/**
 * The steps depend on this geometry. The cones rise by 30 and 25 each time, which keeps them on
 * one diagonal, and [20, 25] is the one "farthest from the zone". The arrow starts at [15, 75] and
 * passes the middle cone at height 35, while a straight run to the zone stays near 75; the cone at
 * 50 therefore separates the two lanes in `wybor-wolnego-pasa`. If the 30 × 20 m area is read as
 * 100 × 100, neighbouring cones are 9 m and 5 m apart, about 10.3 m, so one extra cone per gap
 * gives the slalom's 5 m. All drills receive this same array, so mutating it would affect every
 * one.
 */
const course = [
  itemsAt('cone', [20, 25], [50, 50], [80, 75]),
  pointArrow('move', [15, 75], [30, 35], [65, 35], [85, 65]),
  rectZone(75, 75, 15, 15),
];

/**
 * Entries run from warm-up through technique, tactics, conditioning and games to the cool-down,
 * and braking is practised before the bend and the slalom-free choice of lanes. Slugs are distinct
 * and written without Polish diacritics. A drill that departs from the common layout has to say so
 * in its steps, as `start-po-prostej` does by skipping the curve, since its picture still shows
 * the curve. Numbers in the texts depend on each other: in `punkty-kontroli` 3 points × 3 runs × 2
 * partners give the target of 18, and in `odstep-w-parze` 6 runs with alternating order let each
 * partner lead 3 times. Change such figures in both languages.
 */
export default [
  drill('warmup', 'kontrola-przed-jazda', {
    title: ['Kontrola przed jazdą', 'The pre-ride check'],
    summary: [
      'Kask, opony, hamulce, łańcuch: każdy sam sprawdza sprzęt, a potem, jeszcze pieszo, uczy się reagować na sygnał „stop”.',
      'Helmet, tyres, brakes, chain: riders check their own kit and then, still on foot, learn to react to the signal “stop”.',
    ],
    steps: [
      [
        'Załóż kask prosto, dwa palce nad brwiami; pod pasek ma wejść jeden palec. Ściśnij opony, obejrzyj łańcuch, sprawdź, czy koła i siodełko nie mają luzu. Pchnij rower, zaciskając po kolei każdy hamulec. Schowaj sznurówki i luźne nogawki.',
        'Set the helmet level, two fingers above the eyebrows, with room for one finger under the strap. Squeeze the tyres, look over the chain and check that wheels and saddle are tight. Push the bike against each brake in turn. Tuck in laces and loose trouser legs.',
      ],
      [
        'Prowadźcie rowery po łuku do strefy, jeden za drugim, co 3 m. Gdy instruktor podniesie rękę i zawoła „stop”, każdy hamuje i staje. Przejdźcie tor dwa razy, z kilkoma takimi sygnałami.',
        'Walk the bikes round the curve to the zone in single file, 3 m apart. When the instructor raises a hand and calls “stop”, everyone brakes and stands still. Walk the course twice, with several such signals.',
      ],
    ],
    coaching: [
      [
        'Zapytaj każdego, który hamulec jest przedni. Jeśli klamka dochodzi do kierownicy albo palce jej nie sięgają, rower nie jedzie przed regulacją.',
        'Ask each rider which brake is the front one. If a lever pulls to the handlebar or is out of the fingers’ reach, the bike is not ridden until it is adjusted.',
      ],
    ],
    diagram: course,
  }),

  drill('warmup', 'prowadzenie-osemka', {
    title: ['Ósemka z rowerem u boku', 'Walking a figure of eight'],
    summary: [
      'Prowadzenie roweru przez szerokie zakręty w obie strony. Bez wsiadania można poczuć jego ciężar i sprawdzić, ile miejsca potrzebuje na skręt.',
      'Pushing the bike through wide turns both ways. Without getting on, riders feel its weight and find out how much room it needs to turn.',
    ],
    steps: [
      [
        'Stań po lewej stronie roweru, z obiema dłońmi na kierownicy i palcami na hamulcach. Poprowadź go łukiem od startu do strefy, trzymając nogi z dala od pedału.',
        'Stand on the left of the bike with both hands on the handlebar and fingers on the brakes. Walk it round the curve from the start to the zone, keeping your legs clear of the pedal.',
      ],
      [
        'Teraz obejdź środkowy pachołek w lewo, a najdalszy od strefy w prawo, rysując dużą ósemkę. Naraz idą najwyżej cztery osoby i przepuszczają się na skrzyżowaniu. Zrób dwie ósemki, odpocznij i powtórz je z drugiej strony roweru.',
        'Now go left round the middle cone and right round the one farthest from the zone, drawing a big eight. Up to four walk at once, giving way where the paths cross. Do two eights, rest, then repeat from the other side of the bike.',
      ],
    ],
    coaching: [
      [
        'Tylne koło jedzie ciaśniej niż przednie. Kto potrąca nim pachołek, niech zaczyna skręt szerzej i lekko pochyli rower ku sobie.',
        'The back wheel takes a tighter line than the front. Anyone who clips a cone with it should start the turn wider and lean the bike slightly towards them.',
      ],
    ],
    diagram: course,
  }),

  drill('technique', 'start-po-prostej', {
    title: ['Start po prostej', 'A straight start'],
    summary: [
      'Ruszanie jednym pewnym naciśnięciem pedału, bez odpychania się nogami i bez wężyka, a potem prosta jazda do strefy zatrzymania.',
      'Moving off with one firm push on the pedal, without scooting or wobbling, then riding straight to the stopping zone.',
    ],
    steps: [
      [
        'Tym razem pomiń łuk: ustaw rower na starcie przodem do strefy. Na lekkim biegu, z zaciśniętymi hamulcami, podnieś pedał mocniejszej nogi do przodu i w górę, na „godzinę drugą”. Drugą stopą podeprzyj się o ziemię.',
        'Skip the curve this time: line the bike up at the start, facing the zone. In an easy gear and with the brakes on, bring your stronger foot’s pedal up and forward to “two o’clock”. Keep the other foot on the ground.',
      ],
      [
        'Obejrzyj się, puść hamulce, naciśnij pedał i dostaw drugą stopę. Jedź prosto i zatrzymaj się w strefie. Następna osoba rusza, gdy z niej wyjdziesz. Każdy startuje 5 razy.',
        'Look behind, release the brakes, press the pedal and bring up the other foot. Ride straight and stop in the zone. The next rider goes once you have left it. Everyone makes 5 starts.',
      ],
    ],
    coaching: [
      [
        'Wężyk po starcie bierze się zwykle z patrzenia na pedały. Stań za strefą, nieco z boku, i poproś o odczytanie, ile palców pokazujesz.',
        'A wobbly start usually comes from looking at the pedals. Stand beyond the zone, a little to one side, and ask how many fingers you are holding up.',
      ],
    ],
    diagram: course,
  }),

  drill('technique', 'strefa-hamowania', {
    title: ['Strefa hamowania', 'The braking zone'],
    summary: [
      'Płynne zatrzymanie oboma hamulcami w dużym, wyznaczonym polu. Rowerzysta poznaje swoją drogę hamowania, zanim będzie jej naprawdę potrzebować.',
      'A smooth stop with both brakes inside a large marked area. Riders learn their stopping distance before they really need it.',
    ],
    steps: [
      [
        'Jedź łukiem w tempie truchtu. Po wyjściu z zakrętu wyprostuj rower, ustaw pedały poziomo i cofnij biodra. Przed ostatnim pachołkiem zacznij stopniowo zaciskać oba hamulce.',
        'Ride the curve at jogging pace. Coming out of the bend, straighten the bike, level the pedals and shift your hips back. Before the last cone, start squeezing both brakes gradually.',
      ],
      [
        'Stań tak, by oba koła były w strefie, i dopiero wtedy postaw stopę. Wyprowadź rower, zwalniając tor następnej osobie. Po trzech zatrzymaniach bez poślizgu zrób trzy kolejne z nieco większej prędkości.',
        'Stop with both wheels in the zone and only then put a foot down. Wheel the bike out to free the lane for the next rider. After three stops without a skid, do three more from a slightly higher speed.',
      ],
    ],
    coaching: [
      [
        'Klamki ściska się jak gąbkę. Szarpnięcie przedniej grozi lotem przez kierownicę, więc gdy tył podskakuje lub się ślizga, każ hamować wcześniej i łagodniej.',
        'Squeeze the levers like a sponge. Grabbing the front one can throw a rider over the bars, so if the rear lifts or skids, ask for earlier, gentler braking.',
      ],
    ],
    diagram: course,
  }),

  drill('technique', 'szeroki-slalom', {
    title: ['Szeroki slalom', 'A wide slalom'],
    summary: [
      'Trzy pachołki w dużych odstępach i łagodne przejścia ze skrętu w skręt. Liczy się płynny tor jazdy, nie czas.',
      'Three widely spaced cones and gentle changes from one turn to the next. A smooth line counts, not the clock.',
    ],
    steps: [
      [
        'Zamiast jechać łukiem, podjedź do pachołka najdalszego od strefy i objedź go szeroko, mając go po prawej ręce. Środkowy miń tak, by był po lewej, a ostatni znów po prawej, i zatrzymaj się w strefie.',
        'Instead of following the curve, ride to the cone farthest from the zone and go wide round it, keeping it on your right. Keep the middle one on your left and the last on your right again, then stop in the zone.',
      ],
      [
        'Jedźcie pojedynczo, około metra od pachołków. Po trzech przejazdach bez podparcia dostaw w linii dwa pachołki, tak by odstępy miały około 5 m, i przejedźcie slalom jeszcze trzy razy.',
        'Ride one at a time, about a metre from the cones. After three runs without a foot down, add two cones to the line so that the gaps are about 5 m, and ride the slalom three more times.',
      ],
    ],
    coaching: [
      [
        'Rower jedzie tam, gdzie patrzą oczy. Kto najeżdża na pachołki, wpatruje się w nie; niech szuka wzrokiem następnej przerwy.',
        'The bike goes where the eyes go. A rider who hits cones is staring at them; have them look for the next gap instead.',
      ],
    ],
    diagram: course,
  }),

  drill('technique', 'duzy-luk', {
    title: ['Duży łuk', 'The broad bend'],
    summary: [
      'Jeden długi zakręt przejechany równo: hamowanie przed łukiem, wewnętrzny pedał w górze i wzrok na wyjeździe.',
      'One long bend ridden evenly: brake before it, keep the inside pedal up and look to the exit.',
    ],
    steps: [
      [
        'Rozpędź się lekko i jeszcze na prostej zwolnij do tempa, w którym czujesz się pewnie. Wjedź w łuk w prawo, szeroko wokół środkowego pachołka, z prawym pedałem w górze i ciężarem na lewym.',
        'Pick up a little speed and, while still going straight, slow to a pace you trust. Take the right-hand bend wide round the middle cone, with the right pedal up and your weight on the left one.',
      ],
      [
        'Odwróć głowę ku strefie, pozwól rowerowi się wyprostować i dopiero wtedy zahamuj. Po 4 przejazdach instruktor zamienia miejscami start i strefę, a cała grupa ćwiczy łuk w lewo, z lewym pedałem w górze.',
        'Turn your head towards the zone, let the bike come upright and only then brake. After 4 runs the instructor swaps the start and the zone, and the whole group rides the bend to the left, with the left pedal up.',
      ],
    ],
    coaching: [
      [
        'Stań wewnątrz łuku i patrz na pedały: opuszczony wewnętrzny może zahaczyć o ziemię. Kto hamuje w zakręcie, powinien wjeżdżać wolniej.',
        'Stand inside the bend and watch the pedals: a low inside pedal can catch the ground. Anyone who brakes in the bend should enter it more slowly.',
      ],
    ],
    diagram: course,
  }),

  drill('tactics', 'wybor-wolnego-pasa', {
    title: ['Wybierz wolny pas', 'Choose the open lane'],
    summary: [
      'Do strefy prowadzą dwie drogi, ale jedna jest zamknięta. Rowerzysta rozgląda się i decyduje, zanim ruszy, a nie w ostatniej chwili.',
      'Two ways lead to the zone, but one is closed. The rider looks and decides before setting off, not at the last moment.',
    ],
    steps: [
      [
        'Wyznacz drugi pas, prosto od startu do strefy, tak by środkowy pachołek oddzielał go od łuku. Gdy rowerzysta stoi i patrzy w bok, zagrodź jeden z pasów dwoma pachołkami i zejdź z toru.',
        'Mark a second lane straight from the start to the zone, so that the middle cone separates it from the curve. While the rider stands looking away, block one lane with two cones and step off the course.',
      ],
      [
        'Rowerzysta ogląda oba pasy, mówi „łuk” albo „prosta”, zerka przez ramię i jedzie wolnym pasem do strefy. Każdy ma 5 prób. Czasem zamknij oba: wtedy dobra odpowiedź brzmi „czekam”.',
        'The rider checks both lanes, says “curve” or “straight”, glances over a shoulder and takes the open one to the zone. Everyone has 5 tries. Now and then close both: the right answer is then “I’ll wait”.',
      ],
    ],
    coaching: [
      [
        'Chwal za obejrzenie całej drogi, nie za szybki start. Kto źle wybrał, ma się zatrzymać, a nie gwałtownie skręcać na drugi pas.',
        'Praise a look along the whole route, not a quick start. A rider who chose wrongly should stop rather than swerve into the other lane.',
      ],
    ],
    diagram: course,
  }),

  drill('tactics', 'odstep-w-parze', {
    title: ['Odstęp w parze', 'Keeping the gap'],
    summary: [
      'Jazda za partnerem w stałej odległości trzech rowerów. To przygotowanie do wycieczki, na której trzeba zdążyć zahamować za poprzednikiem.',
      'Following a partner at a steady three bike lengths. It prepares riders for a group outing, where they must be able to stop behind the person ahead.',
    ],
    steps: [
      [
        'Pokaż na ziemi, ile to trzy długości roweru: około 5 m. Prowadzący rusza wolno po łuku, a partner jedzie jego śladem w takiej odległości, z palcami na hamulcach i bez wyprzedzania.',
        'Show on the ground what three bike lengths look like: about 5 m. The leader rides slowly round the curve and the partner follows the same line at that distance, fingers on the brakes and without overtaking.',
      ],
      [
        'Prowadzący raz po drodze woła „zwalniam”, a przed strefą „stop”, i dopiero po haśle hamuje. Partner staje za nim, po czym oboje oceniają odstęp. Zróbcie 6 przejazdów, za każdym razem zmieniając kolejność.',
        'The leader calls “slowing” once on the way and “stopping” before the zone, braking only after the call. The partner stops behind and both judge the gap. Do 6 runs, changing the order each time.',
      ],
    ],
    coaching: [
      [
        'Jadący z tyłu patrzy ponad ramieniem partnera, nie na jego oponę. Gdy odstęp maleje, najpierw przestaje pedałować; koła nigdy nie zachodzą na siebie.',
        'The follower looks past the partner’s shoulder, not at their tyre. If the gap shrinks, stop pedalling first; wheels must never overlap.',
      ],
    ],
    diagram: course,
  }),

  drill('conditioning', 'spokojna-petla', {
    title: ['Spokojna pętla', 'Easy laps'],
    summary: [
      'Równa jazda w jednym kierunku, przeplatana odpoczynkiem. Buduje wytrzymałość i uczy kręcić lekko, w tempie pozwalającym rozmawiać.',
      'Steady one-way riding broken up by rests. It builds stamina and teaches light pedalling at a pace that still allows talking.',
    ],
    steps: [
      [
        'Połącz łuk i drogę powrotną w pętlę, omijającą strefę zatrzymania. Wypuszczaj rowerzystów co 8 m, najwyżej sześcioro naraz. Przez 2 minuty jadą zgodnie z ruchem wskazówek zegara, na lekkim biegu i bez wyprzedzania.',
        'Join the curve and the way back into a loop that bypasses the stopping zone. Send riders off 8 m apart, no more than six at once. They ride clockwise for 2 minutes in an easy gear, without overtaking.',
      ],
      [
        'Na sygnał kolejno zjeżdżają do strefy, wyprowadzają z niej rowery i odpoczywają co najmniej minutę, popijając wodę; w tym czasie może jechać następna grupa. Każdy robi 2–3 takie odcinki.',
        'On the signal they pull into the zone one by one, wheel their bikes out and rest for at least a minute with a drink; the next group can ride meanwhile. Everyone does 2–3 such spells.',
      ],
    ],
    coaching: [
      [
        'Zagadnij przejeżdżających. Kto nie może odpowiedzieć całym zdaniem, jedzie za szybko; kto kołysze tułowiem, potrzebuje lżejszego biegu.',
        'Chat to riders as they pass. Anyone who cannot answer in a full sentence is going too fast; anyone rocking from side to side needs an easier gear.',
      ],
    ],
    diagram: course,
  }),

  drill('game', 'punkty-kontroli', {
    title: ['Trzy punkty kontroli', 'Three checkpoints'],
    summary: [
      'Start, łuk i zatrzymanie w jednym przejeździe, każde warte punkt. Nikt nie mierzy czasu, więc wygrywa dokładność.',
      'A start, a bend and a stop in one run, each worth a point. Nobody is timed, so accuracy wins.',
    ],
    steps: [
      [
        'Jedźcie pojedynczo. Pierwszy punkt jest za start z obejrzeniem się i bez odpychania, drugi za łuk bez podparcia i wyjechania z toru, trzeci za zatrzymanie obu kół w strefie bez poślizgu.',
        'Ride one at a time. The first point is for starting with a look behind and no scooting, the second for a bend with no foot down and no leaving the lane, the third for stopping both wheels in the zone without a skid.',
      ],
      [
        'Partner obserwuje przejazd spoza toru i pokazuje wynik na palcach, po czym się zamieniacie. Każdy jedzie trzy razy. Zsumujcie punkty pary i sprawdźcie, ile zabrakło do 18.',
        'A partner watches from outside the course and shows the score on their fingers; then you swap. Each rides three times. Add up the pair’s points and see how close you came to 18.',
      ],
    ],
    coaching: [
      [
        'Przed kolejną próbą niech każdy nazwie jedno miejsce, które chce poprawić. Gdy ktoś zaczyna się ścigać, przypomnij, że za prędkość punktów nie ma.',
        'Before the next try, have each rider name one checkpoint to improve. If anyone starts racing, remind them that speed scores nothing.',
      ],
    ],
    diagram: course,
  }),

  drill('game', 'obserwator-toru', {
    title: ['Obserwator toru', 'Course inspector'],
    summary: [
      'Zabawa w inspektorów: zespoły oglądają tor z zewnątrz i szukają miejsc, w których jazda byłaby niebezpieczna. Uczy oceniać drogę przed wjazdem.',
      'Teams play inspectors, studying the course from outside for places that would be unsafe to ride. It teaches judging a route before entering it.',
    ],
    steps: [
      [
        'Rowery zostają z boku, a grupa odwraca się plecami. Instruktor wprowadza dwie lub trzy usterki: zwęża łuk, kładzie pachołek na torze albo skraca strefę zatrzymania. Pary mają minutę, by wypatrzyć je zza linii.',
        'Bikes stay at the side and the group turns away. The instructor introduces two or three faults: narrowing the bend, laying a cone in the lane or shortening the stopping zone. Pairs have a minute to spot them from outside the lines.',
      ],
      [
        'Para dostaje punkt za wskazanie usterki i drugi za wyjaśnienie, czym grozi. Naprawcie tor i zagrajcie jeszcze dwie rundy. Na koniec, gdy wszystko jest na miejscu, jedna osoba sprawdza go powolnym przejazdem.',
        'A pair earns a point for naming a fault and another for explaining the danger. Mend the course and play two more rounds. At the end, with everything back in place, one rider tests it slowly.',
      ],
    ],
    coaching: [
      [
        'Ucz oglądać trasę po kolei, od startu do strefy, z pytaniem „gdzie tu zwolnię i gdzie stanę?”. Nagradzaj też prawdziwe znaleziska, jak piasek czy kałuża.',
        'Teach scanning the route in order, from start to zone, asking “where will I slow and where will I stop?” Reward real finds too, such as sand or a puddle.',
      ],
    ],
    diagram: course,
  }),

  drill('cooldown', 'koniec-i-parkowanie', {
    title: ['Koniec jazdy i parkowanie', 'Finishing and parking'],
    summary: [
      'Ostatni wolny przejazd, spokojne zsiadanie i rowery odstawione tak, żeby się nie przewróciły i nikomu nie zagradzały drogi.',
      'One last slow run, a calm dismount and bikes left so that they neither fall over nor block anyone’s way.',
    ],
    steps: [
      [
        'Przejedź łuk najspokojniej, jak umiesz, i jeszcze w ruchu wrzuć lekki bieg na następny start. Zatrzymaj się w strefie, zsiądź z zaciśniętymi hamulcami i wyprowadź rower poza tor.',
        'Ride the curve as calmly as you can, shifting into an easy gear for next time while still moving. Stop in the zone, get off with the brakes on and wheel the bike off the course.',
      ],
      [
        'Postaw rower w stojaku lub na nóżce, metr od sąsiedniego, albo połóż go łańcuchem do góry. Kask zdejmij, gdy nikt już nie jeździ. Rozluźnij dłonie i kark, a potem powiedz instruktorowi, czy coś w rowerze stukało lub ocierało.',
        'Put the bike in a rack or on its stand, a metre from the next, or lay it down chain side up. Take your helmet off once nobody is riding. Loosen your hands and neck, then tell the instructor if anything rattled or rubbed.',
      ],
    ],
    coaching: [
      [
        'Pod koniec uwaga słabnie, więc zostań przy strefie do ostatniej osoby. Kto zeskakuje z jadącego roweru, powtarza zatrzymanie.',
        'Attention fades at the end, so stay by the zone until the last rider is in. Anyone who hops off a moving bike repeats the stop.',
      ],
    ],
    diagram: course,
  }),
];
