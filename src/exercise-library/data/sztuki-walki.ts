/*
 * Builds a catalogue of martial-arts exercises in Polish and English and exports it as one array,
 * grouped in order from warm-ups through technique, tactics, conditioning and games to cool-downs.
 * Each entry is made by calling one pre-configured builder with a group, a slug and a content
 * object, and all of those calls run while the module loads. The content object mixes plain
 * bilingual text pairs, Polish first, with results of the imported notation helpers, which supply
 * equipment items and diagram shapes. Diagrams are nested lists of shapes placed by x and y
 * numbers, so the wording of a setup and the coordinates of its picture have to be changed
 * together. A few shared texts, one list of x positions and a two-player helper keep repeated
 * pieces identical between entries.
 */
import {
  circleZone,
  conesAt,
  counted,
  type Drawing,
  exerciseAuthoring,
  gear,
  itemAt,
  itemsAt,
  numberedPlayersAt,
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
 * Fixes the two arguments common to the whole catalogue, so a call below passes only a group, a
 * slug and the content. It has to stand above the exported array: the array literal calls it at
 * once during module load, and a const read before its declaration throws. The same holds for the
 * other constants here, whereas a function declaration such as pairAt is hoisted. The slugs are
 * distinct, lower-case and written without Polish diacritics; keep a new one that way.
 */
const drill = exerciseAuthoring('sztuki-walki', 'tatami');

/**
 * Plain mats with no requirement on thickness or layout. Drills that depend on a particular kind
 * spell it out in their own pair instead, as the breakfall drill does with its 4 cm minimum, so
 * don't swap this constant in there. The Text annotation matters: without it TypeScript would
 * infer string[] rather than a Polish–English pair. The same array object is referenced from many
 * equipment lists, so treat it as read-only; changing it in place would alter the text at each
 * point of use.
 */
const mats: Text = ['maty', 'mats'];
/**
 * Holds the noun without a quantity because it is used in two ways: the uchikomi drill wraps it in
 * counted with "2 na parę" / "2 per pair", while the grip-fighting drill lists it bare. A number
 * written into this text would therefore appear beside the count in the first case. New wording
 * has to read well both alone and with a quantity, in both languages.
 */
const judoSuits: Text = ['judogi', 'judo suits'];

/** Partners side by side, A on the left. */
function pairAt(xA: number, xB: number, y: number): Drawing {
  // The order holds only while xA is smaller than xB, which nothing checks. The result is itself a
  // list, so callers nest it inside a diagram or a map without spreading it. In the
  // king-of-the-mat drill the square at x 13, y 15 is 30 wide, so pairAt(x + 3, x + 27, y + 15)
  // puts A at (16, 30) and B at (40, 30), on either side of the centre at 28; the two arrows there
  // stop at 27.5 and 28.5 so their tips don't touch. The labels are fixed, so drills with roles
  // such as T and U call playerAt directly.
  return [playerAt(xA, y, 'A', 'A'), playerAt(xB, y, 'B', 'B')];
}

/**
 * X positions of the four breakfall places, 18 apart: 27, 45, 63, 81. The diagram uses the list
 * twice, for the mats at y 46 and for the numbers at y 31, so each number stays in line with its
 * mat when a value changes. Keep the values ascending, because the places are numbered along the
 * lane in the direction of the arrow, which runs from x 15 to 90. Adding or removing a value also
 * means rewriting the setup, the summary and the steps, which describe exactly four places.
 */
const breakfallStages = [27, 45, 63, 81];

/**
 * Figures recur across fields, so edit them together. In the pad intervals, 30 steady seconds plus
 * a 10-second burst make a 40-second cycle: three give the 2-minute round, two the 80-second one
 * for under-15s. The relay's 8 cones are two per lane on two lanes, leaving four for the start.
 * Shapes follow similar sums: the animal-walk strips start at y 20, 45 and 70 and are 16 high, so
 * players and arrows sit at 28, 53 and 78. Age, minutes and players are lowest–highest pairs, and
 * a drill without a picture sets diagram to null, as the closing circle does.
 */
export default [
  drill('warmup', 'berek-na-macie', {
    numbers: { age: [6, 12], minutes: [6, 8], players: [8, 20], levels: 'bi', intensity: 4 },
    tags: 'zabawa berek praca-nog dzieci rozgrzewka',
    title: ['Berek na macie', 'Tag on the mat'],
    summary: [
      'Złapany zastyga w postawie walki i czeka na ratunek. Szybka rozgrzewka pełna zwodów i zmian kierunku.',
      'Whoever is tagged freezes in fighting stance and waits for rescue. A quick warm-up full of feints and changes of direction.',
    ],
    setup: [
      'Wyznacz pachołkami kwadrat około 8 × 8 m, metr od brzegu tatami; powyżej 12 dzieci grajcie w dwóch turach. Dwoje berków (B) zakłada narzutki, reszta rozbiega się po polu.',
      'Cone off a square of about 8 × 8 m, a metre inside the edge of the tatami; with more than 12 children play in two shifts. Two taggers (B) put on bibs and the rest spread out.',
    ],
    steps: [
      [
        'Na „hajime!” berki gonią i łapią lekkim dotknięciem barku lub pleców. Kto wybiegnie za pachołki, też jest złapany.',
        'On “hajime!” the taggers give chase and tag with a light touch on the shoulder or back. Running outside the cones also counts as being caught.',
      ],
      [
        'Złapany staje w postawie walki, z gardą w górze, i nie rusza się z miejsca.',
        'A tagged child stands in fighting stance, guard up, and stays on the spot.',
      ],
      [
        'Uwalnia go kolega, który stanie naprzeciw i wymieni z nim ukłon. Podczas ukłonu żadnego z nich nie wolno złapać.',
        'A teammate frees them by standing opposite and exchanging a bow. Neither can be tagged during the bow.',
      ],
      [
        'Po minucie zawołaj „mate!”: wszyscy stają, a narzutki przejmują nowe berki. Rozegrajcie 4–5 rund.',
        'After a minute call “mate!”: everyone stops and new taggers take the bibs. Play 4–5 rounds.',
      ],
    ],
    coaching: [
      [
        'Chwal zwód i odskok na ugiętych nogach. Kto tylko biega w kółko przy linii, niech spróbuje minąć berka środkiem.',
        'Praise a feint and a side-step on bent legs. Ask anyone who only laps the edge to try passing a tagger through the middle.',
      ],
      [
        'Sprawdzaj reakcję na „mate”. Ta sama komenda będzie później przerywać walkę, więc ma działać natychmiast.',
        'Check the response to “mate”. The same command will later stop a bout, so it must work instantly.',
      ],
    ],
    easier: [
      ['Goni jeden berek, a wszyscy poruszają się szybkim marszem.', 'Use one tagger and have everyone walk briskly.'],
    ],
    harder: [
      [
        'Wolno poruszać się tylko krokiem dostawnym, w postawie.',
        'Everyone may move only with shuffle steps, in stance.',
      ],
      ['Dodaj trzeciego berka, nie powiększając pola.', 'Add a third tagger without enlarging the area.'],
    ],
    mistakes: [
      ['Ucieczka z głową odwróconą do tyłu.', 'Running away while looking backwards.'],
      ['Popychanie zamiast dotknięcia.', 'Shoving instead of touching.'],
    ],
    safety: [
      [
        'Przed grą dosuń maty, bo w szczelinach łatwo wybić palec. Nie łapiemy za ubranie, a kłaniamy się z odległości dużego kroku, by nie zderzyć się głowami.',
        'Close any gaps between mats first, as they catch toes. No grabbing clothes, and bow from a long step apart so that heads cannot clash.',
      ],
    ],
    equipment: [counted(gear.cones, 4), counted(gear.bibs, ['2–3', '2–3']), ['maty tatami', 'tatami mats']],
    diagram: [
      rectZone(10, 10, 80, 80),
      conesAt(...rowPoints([10, 90], [10, 90])),
      playerAt(28, 44, 'B', 'B'),
      playerAt(60, 60, 'B', 'B'),
      playersAt('A', [46, 27], [78, 77], [25, 75], [78, 44]),
      pointArrow('run', [31, 41], [42, 31]),
      pointArrow('run', [63, 63], [74, 73]),
      pointArrow('run', [50, 25], [60, 20], [72, 21]),
    ],
  }),

  drill('warmup', 'zwierzece-poruszanie', {
    numbers: { age: [5, 12], minutes: [6, 8], players: [4, 20], levels: 'b', intensity: 3 },
    tags: 'zabawa sila koordynacja dzieci rozgrzewka',
    familySafe: true,
    title: ['Niedźwiedź, krab i żaba', 'Bear, crab and frog'],
    summary: [
      'Zwierzęce chody wzdłuż mat wzmacniają ręce i tułów oraz oswajają z ruchem blisko podłogi.',
      'Animal walks along the mats strengthen the arms and trunk and get children used to moving close to the floor.',
    ],
    setup: [
      'Ułóż z mat trzy pasy po 8 m: 1 dla niedźwiedzi, 2 dla krabów, 3 dla żab. Przy dwóch pasach żaby skaczą na pierwszym, w osobnej kolejce. Dzieci stają w rzędach na starcie, po lewej.',
      'Lay three 8 m strips of mats: 1 for bears, 2 for crabs, 3 for frogs. With two strips the frogs take a separate turn on the first. The children line up at the start, on the left.',
    ],
    steps: [
      [
        'Pas 1, niedźwiedź: idź na dłoniach i stopach, z kolanami nad matą. Prawa ręka rusza razem z lewą nogą.',
        'Strip 1, bear: walk on hands and feet with your knees off the mat. The right hand moves with the left foot.',
      ],
      [
        'Pas 2, krab: usiądź, oprzyj dłonie za sobą, unieś biodra i idź stopami do przodu.',
        'Strip 2, crab: sit, put your hands behind you, lift your hips and travel feet first.',
      ],
      [
        'Pas 3, żaba: z przysiadu skocz w przód, wyląduj cicho na stopach i dopiero potem dotknij dłońmi maty.',
        'Strip 3, frog: jump forwards from a squat, land quietly on your feet and only then touch the mat with your hands.',
      ],
      [
        'Wracaj marszem obok mat i stań przy następnym pasie. Kolejne dziecko rusza, gdy poprzednie minie połowę. Zróbcie 3 obiegi.',
        'Walk back beside the mats and join the next strip. The next child starts when the one ahead is past halfway. Do 3 circuits.',
      ],
    ],
    coaching: [
      [
        'Ogłoś konkurs na najcichsze zwierzę, nie najszybsze: ruch od razu robi się dokładniejszy.',
        'Hold a contest for the quietest animal, not the fastest: the movement becomes more exact at once.',
      ],
      [
        'Gdy krab szoruje pośladkami po macie, ręce mają już dość. Pozwól usiąść i ruszyć po chwili.',
        'When a crab’s bottom drags on the mat, the arms have had enough. Let the child sit and go on after a moment.',
      ],
    ],
    easier: [
      [
        'Skróć pasy do 4 m, a niedźwiedziowi pozwól iść na kolanach.',
        'Shorten the strips to 4 m and let the bear crawl on its knees.',
      ],
    ],
    harder: [
      [
        'Niedźwiedź i krab idą bokiem, raz prawym, raz lewym.',
        'Bear and crab travel sideways, right side first and then left.',
      ],
      [
        'Na klaśnięcie niedźwiedź obraca się w kraba, nie siadając.',
        'On a clap the bear flips into a crab without sitting down.',
      ],
    ],
    mistakes: [
      ['Żaba ląduje na kolanach albo na rękach.', 'The frog lands on its knees or hands.'],
      [
        'Niedźwiedź chowa głowę i nie widzi, kto jest przed nim.',
        'The bear tucks its head in and cannot see who is ahead.',
      ],
    ],
    safety: [
      [
        'Przed startem rozruszajcie nadgarstki. Na pasie się nie wyprzedza, a między stopami jednego dziecka i twarzą następnego są co najmniej 2 m.',
        'Loosen the wrists before starting. No overtaking on a strip, and keep at least 2 m between one child’s feet and the next child’s face.',
      ],
    ],
    equipment: [['maty ułożone w 2–3 pasy', 'mats laid in 2–3 strips']],
    diagram: [
      [20, 45, 70].map((y) => rectZone(10, y, 80, 16)),
      numberedPlayersAt('A', ...rowPoints([14], [28, 53, 78])),
      pointArrow('move', [19, 28], [87, 28]),
      pointArrow('move', [19, 53], [87, 53]),
      pointArrow('jump', ...rowPoints([19, 36, 53, 70, 87], [78])),
      textAt(50, 13, 'Start → 8 m', 'Start → 8 m'),
    ],
  }),

  drill('warmup', 'lustro-w-parach', {
    numbers: { age: [7, 99], minutes: [5, 8], players: [4, 24], levels: 'bia', intensity: 2 },
    tags: 'reakcja dystans uwaga pary rozgrzewka',
    familySafe: true,
    title: ['Lustro w postawie walki', 'Mirror in fighting stance'],
    summary: [
      'Jeden prowadzi, drugi naśladuje jego kroki i pilnuje odległości. Rozgrzewka nóg i uwagi bez żadnego kontaktu.',
      'One leads while the other copies the steps and keeps the gap. A warm-up for legs and attention with no contact at all.',
    ],
    setup: [
      'Pary stają twarzą do siebie w odległości 2 m, z gardą w górze. L to lider, M to jego lustro. Między parami zostaw miejsce na dwa kroki w bok.',
      'Partners face each other 2 m apart, guards up. L is the leader and M the mirror. Leave room for two side steps between pairs.',
    ],
    steps: [
      [
        'L robi pojedyncze kroki w prawo i w lewo. M przesuwa się razem z nim, żeby zawsze stać dokładnie naprzeciw.',
        'L takes single steps right and left. M moves along, so as always to stay directly opposite.',
      ],
      [
        'Dodajcie przód i tył: gdy L naciera, M się cofa, gdy L odchodzi, M idzie za nim. Odstęp się nie zmienia.',
        'Add forwards and back: when L advances M retreats, and when L backs off M follows. The gap never changes.',
      ],
      [
        'L dokłada zmianę nogi wykrocznej i unik w dół, a M powtarza je jak najszybciej.',
        'L adds a switch of the lead leg and a duck, and M copies them as quickly as possible.',
      ],
      [
        'Co 40 sekund trener woła „stop”: sprawdźcie odległość i zamieńcie role. Każdy prowadzi 3 razy.',
        'Every 40 seconds the coach calls “stop”: check the gap and swap roles. Each of you leads 3 times.',
      ],
    ],
    coaching: [
      [
        'Wzrok na mostek partnera. Kto patrzy na stopy, spóźnia się i opuszcza ręce.',
        'Eyes on the partner’s breastbone. Anyone who watches the feet is late and drops their hands.',
      ],
      [
        'Pierwsza rusza noga bliższa kierunku ruchu, druga ją dogania. Po każdym kroku postawa ma tę samą szerokość.',
        'The foot nearer the direction of travel moves first and the other follows. After each step the stance is as wide as before.',
      ],
    ],
    easier: [
      [
        'Lider porusza się tylko na boki i głośno zapowiada kierunek.',
        'The leader moves only sideways and calls the direction aloud.',
      ],
    ],
    harder: [
      ['Lider może markować krok samym tułowiem.', 'The leader may fake a step with the upper body alone.'],
      ['Na klaśnięcie role zmieniają się bez zatrzymania.', 'On a clap the roles change without a pause.'],
    ],
    mistakes: [
      ['Krzyżowanie nóg w ruchu bocznym.', 'Crossing the feet when moving sideways.'],
      [
        'Lider ucieka tak szybko, że z lustra robi się berek.',
        'The leader darts about so fast that the mirror turns into tag.',
      ],
    ],
    safety: [
      [
        'Lider widzi, co jest za plecami partnera, i nie prowadzi go na ścianę, meble ani inną parę. Ćwiczymy boso lub w butach, nigdy w skarpetkach.',
        'The leader can see behind the partner and never steers them into a wall, furniture or another pair. Work barefoot or in shoes, never in socks.',
      ],
    ],
    equipment: [['maty lub nieśliska podłoga', 'mats or a non-slip floor']],
    diagram: [
      rowPoints([26, 74], [24, 60]).map(([x, y]) => [playerAt(x, y, 'A', 'L'), playerAt(x, y + 17, 'B', 'M')]),
      pointArrow('move', [30, 24], [41, 24]),
      pointArrow('move', [74, 28], [74, 37]),
      textAt(50, 19, '2 m'),
    ],
  }),

  drill('warmup', 'mobilizacja-i-wykroki', {
    numbers: { age: [10, 99], minutes: [5, 7], players: [4, 30], levels: 'bia', intensity: 3 },
    tags: 'mobilnosc biodra wykroki rozgrzewka mlodziez',
    title: ['Mobilizacja w marszu i wykroki', 'Walking mobility and lunges'],
    summary: [
      'Cztery ćwiczenia w marszu przez matę przygotowują barki, biodra i kolana do kopnięć, rzutów i niskich postaw.',
      'Four exercises walked across the mat prepare the shoulders, hips and knees for kicks, throws and low stances.',
    ],
    setup: [
      'Grupa ustawia się w szeregach przy jednym brzegu tatami, trener pokazuje z narożnika. Szereg ćwiczy, idąc przez środkowy pas, i wraca truchtem po bokach. Następny rusza, gdy pierwszy minie środek.',
      'The group form rows at one edge of the tatami, with the coach demonstrating from the corner. A row works its way across the middle band and jogs back along the sides. The next starts when the first is past the centre.',
    ],
    steps: [
      [
        'Maszeruj, krążąc ramionami: za pierwszym razem w przód, za drugim w tył. Zacznij od małych kół.',
        'March with arm circles: forwards on the first trip, backwards on the second. Start with small circles.',
      ],
      [
        'Co krok unieś kolano i odprowadź je łukiem w bok, jak nad płotkiem. W drugim przejściu prowadź je z boku do środka.',
        'With each step lift a knee and swing it outwards as if over a hurdle. On the second trip bring it from the side inwards.',
      ],
      [
        'Idź wykrokami, zatrzymując tylne kolano tuż nad matą. W każdym obróć tułów w stronę przedniej nogi. Dwa przejścia.',
        'Walk in lunges, stopping the back knee just above the mat. In each, turn your trunk towards the front leg. Two trips.',
      ],
      [
        'Na koniec dwa przejścia z luźnym wymachem prostej nogi do przeciwnej dłoni: najpierw do wysokości kolana, potem pasa.',
        'Finish with two trips of loose straight-leg swings to the opposite hand: first to knee height, then to the belt.',
      ],
    ],
    coaching: [
      [
        'Stań na wprost idących i patrz na kolana w wykroku: mają iść nad stopą, nie do środka.',
        'Look at the lunges head-on and watch the knees: they should track over the foot, not inwards.',
      ],
      [
        'Zakres rośnie z każdym krokiem. Kto przy wymachu garbi plecy, unosi nogę za wysoko.',
        'The range grows with each step. Anyone who hunches during a swing is lifting the leg too high.',
      ],
    ],
    easier: [
      [
        'Rób płytkie wykroki bez skrętu i dostawiaj nogę po każdym.',
        'Take shallow lunges without the turn, bringing the feet together after each.',
      ],
    ],
    harder: [
      [
        'Z wykroku wstawaj od razu do uniesienia kolana i wytrzymaj tak 2 sekundy.',
        'Rise from each lunge straight into a knee lift and hold it for 2 seconds.',
      ],
      [
        'W wykroku oprzyj dłoń przy stopie, a drugą rękę wyciągnij do sufitu.',
        'In the lunge put one hand down by your foot and reach the other to the ceiling.',
      ],
    ],
    mistakes: [
      ['Uderzanie tylnym kolanem o matę.', 'Banging the back knee on the mat.'],
      ['Kopanie z całej siły zamiast swobodnego wymachu.', 'Kicking at full power instead of swinging freely.'],
    ],
    safety: [
      [
        'W szeregu stoimy na rozpiętość ramion od siebie, a szeregi dzielą 3 m, żeby wymach nikogo nie dosięgnął. Przy bólu kolana pomiń wykroki.',
        'Stand an arm span apart within a row and keep 3 m between rows, so that no swing reaches anyone. Skip the lunges if a knee hurts.',
      ],
    ],
    equipment: [mats],
    diagram: [
      playerAt(10, 10, 'coach', 'T'),
      playersAt('A', ...rowPoints([30, 52, 74], [28, 15])),
      [30, 52, 74].map((x) => pointArrow('move', [x, 33], [x, 86])),
      rectZone(0, 38, 100, 36),
    ],
  }),

  drill('technique', 'padanie-ukemi', {
    numbers: { age: [7, 99], minutes: [10, 15], players: [4, 16], levels: 'bia', intensity: 2 },
    tags: 'padanie ukemi judo bezpieczenstwo technika',
    title: ['Pad w tył: ukemi od leżenia do stania', 'The back breakfall: ukemi from lying to standing'],
    summary: [
      'Bezpieczne padanie w czterech etapach, za każdym razem z nieco większej wysokości. Głowa nigdy nie dotyka maty.',
      'Safe falling in four stages, each from a little higher. The head never touches the mat.',
    ],
    setup: [
      'Wyznacz pas z czterema stanowiskami: 1 – leżenie, 2 – siad, 3 – przysiad, 4 – stanie. Na każdym ćwiczy jedna osoba. Trener stoi z boku i sam decyduje, kto przechodzi dalej.',
      'Mark a lane with four places: 1 – lying, 2 – sitting, 3 – squatting, 4 – standing. One person works at each. The coach stands alongside and alone decides who moves on.',
    ],
    steps: [
      [
        'Stanowisko 1: połóż się na plecach, ugnij nogi, unieś głowę i spójrz na węzeł pasa. Uderz w matę całymi prostymi rękami, dłońmi w dół, około 45° od tułowia. Powtórz 10 razy.',
        'Place 1: lie on your back, knees bent, lift your head and look at your belt knot. Slap the mat with the whole of both straight arms, palms down, about 45° from your body. Repeat 10 times.',
      ],
      [
        'Stanowisko 2: usiądź z rękami przed sobą i przetocz się w tył po okrągłych plecach. Uderz w matę, gdy dotkną jej łopatki. Zrób 8 padów.',
        'Place 2: sit with your arms out in front and roll back along a rounded spine. Slap as your shoulder blades touch. Do 8 falls.',
      ],
      [
        'Stanowisko 3: z przysiadu usiądź tuż za piętami i przetocz się tak samo. Nogi unoszą się skośnie, ale nie lecą za głowę. Zrób 6 padów.',
        'Place 3: from a squat, sit just behind your heels and roll in the same way. The legs rise at an angle but do not go over your head. Do 6 falls.',
      ],
      [
        'Stanowisko 4: ze stania zrób krok w tył, zejdź do przysiadu i bez zatrzymania wykonaj pad. Po 4 próbach wróć bokiem na początek.',
        'Place 4: from standing, step back, sink into a squat and fall without pausing. After 4 tries walk round to the start.',
      ],
    ],
    coaching: [
      [
        'Patrz przede wszystkim na głowę. Jeśli choć raz dotknie maty, ćwiczący cofa się o jedno stanowisko.',
        'Watch the head above all. If it touches the mat even once, the student goes back one place.',
      ],
      [
        'Słuchaj: dobry pad to jedno klaśnięcie obu rąk. Głuchy łomot oznacza płaskie plecy.',
        'Listen: a good fall is one clap of both arms. A dull thud means a flat back.',
      ],
      [
        'Przy uderzeniu wymagaj krótkiego wydechu, z zębami razem i językiem schowanym.',
        'Ask for a short out-breath on the slap, teeth together and tongue in.',
      ],
    ],
    easier: [
      [
        'Zostań przy kołysce z siadu, przytrzymując brodą złożony koniec pasa.',
        'Stay with rocking from a seat, holding the folded end of your belt under your chin.',
      ],
    ],
    harder: [
      ['Padaj z marszu w tył, na sygnał trenera.', 'Fall from a backward walk, on the coach’s signal.'],
      [
        'Przejdź te same etapy w padzie bocznym, uderzając jedną ręką.',
        'Go through the same stages with the side breakfall, slapping with one arm.',
      ],
    ],
    mistakes: [
      ['Podpieranie się dłonią lub łokciem za plecami.', 'Reaching back with a hand or elbow.'],
      ['Odchylanie głowy w chwili zetknięcia z matą.', 'Letting the head tip back on landing.'],
      ['Rzucanie się w tył z prostych nóg.', 'Toppling backwards from straight legs.'],
    ],
    safety: [
      [
        'Padamy tylko na zsuniętych matach grubości co najmniej 4 cm, wszyscy w tę samą stronę, z 2 m wolnego miejsca za plecami.',
        'Fall only on close-fitted mats at least 4 cm thick, all in the same direction, with 2 m clear behind.',
      ],
      [
        'Kto uderzy głową i ma ból, zawroty lub nudności, kończy trening, zostaje pod opieką dorosłego i wymaga oceny lekarza. Z urazem szyi nie ćwiczy się padów.',
        'Anyone who hits their head and has pain, dizziness or nausea stops training, stays with an adult and needs a doctor. No breakfalls with a neck injury.',
      ],
    ],
    equipment: [['maty tatami o grubości co najmniej 4 cm', 'tatami mats at least 4 cm thick']],
    diagram: [
      rectZone(5, 36, 90, 24),
      itemsAt('mat', ...rowPoints(breakfallStages, [46])),
      playerAt(11, 54),
      pointArrow('move', [15, 54], [90, 54]),
      numbersAt(...rowPoints(breakfallStages, [31])),
      playerAt(50, 78, 'coach', 'T'),
    ],
  }),

  drill('technique', 'postawa-i-prosty-cios', {
    numbers: { age: [8, 99], minutes: [10, 15], players: [4, 24], levels: 'bi', intensity: 3 },
    tags: 'cios postawa tarcza biodra technika',
    title: ['Postawa i cios prosty', 'Stance and straight punch'],
    summary: [
      'Od stabilnej postawy do ciosu w tarczę. Siła idzie z nogi i biodra, a ręka wraca do gardy tą samą drogą.',
      'From a steady stance to a punch on the pad. The power comes from leg and hip, and the hand returns to guard the way it went.',
    ],
    setup: [
      'Pary podobnego wzrostu stają jedna obok drugiej. B trzyma tarczę na wysokości barku A, z boku od własnej twarzy. A odmierza odległość wyciągniętą ręką. Trener obserwuje z końca sali.',
      'Pairs of similar height line up side by side. B holds the pad at A’s shoulder height, away to the side of their own face. A measures the distance with an outstretched arm. The coach watches from the end.',
    ],
    steps: [
      [
        'Rozstaw stopy na szerokość barków i stań słabszą nogą o krok z przodu, na miękkich kolanach. Zaciśnij pięści z kciukiem na zewnątrz i unieś je do policzków, łokcie przy żebrach.',
        'Stand with feet shoulder-width apart, weaker leg a step ahead, knees soft. Make fists with the thumbs outside and raise them to your cheeks, elbows by the ribs.',
      ],
      [
        'Uderz 10 razy przednią ręką, powoli, po prostej. Trafiaj kostkami palca wskazującego i środkowego.',
        'Punch 10 times with the lead hand, slowly and in a straight line. Land with the knuckles of the index and middle fingers.',
      ],
      [
        'Uderz 10 razy tylną ręką: odepchnij się tylną stopą, obróć biodro i dopiero wtedy wypuść pięść, z krótkim wydechem.',
        'Punch 10 times with the rear hand: push off the back foot, turn the hip and only then release the fist, with a short out-breath.',
      ],
      [
        'Połącz oba ciosy w „raz, dwa” i powtórz 10 razy połową siły. Oddaj rolę partnerowi; każdy wykonuje 3 kolejki.',
        'Join the two into a “one-two” and repeat 10 times at half power. Swap with your partner; each does 3 turns.',
      ],
    ],
    coaching: [
      [
        'Obserwuj rękę, która nie bije: ma zostać przy policzku.',
        'Watch the hand that is not punching: it must stay by the cheek.',
      ],
      [
        'Jeśli węzeł pasa nie obraca się ku tarczy, cios idzie z samej ręki. Każ zrobić kilka obrotów bioder bez uderzenia.',
        'If the belt knot does not turn towards the pad, it is an arm punch. Ask for a few hip turns without striking.',
      ],
      [
        'Grzbiet dłoni i przedramię tworzą linię. Gdy nadgarstek się łamie, zmniejsz siłę.',
        'The back of the hand lines up with the forearm. If the wrist buckles, reduce the power.',
      ],
    ],
    easier: [
      [
        'Ćwicz w powietrzu, na komendę, zatrzymując każdy cios do sprawdzenia.',
        'Punch the air on command, holding each punch out to be checked.',
      ],
    ],
    harder: [
      [
        'B cofa się o krok, a A skraca dystans i dopiero uderza.',
        'B takes a step back and A closes the gap before punching.',
      ],
      ['B pokazuje tarczę znienacka, tylko na sekundę.', 'B flashes the pad without warning, for just a second.'],
    ],
    mistakes: [
      ['Cofanie pięści, żeby wziąć zamach.', 'Drawing the fist back to wind up.'],
      ['Łokieć odchodzący w bok.', 'The elbow flaring out.'],
      ['Wychylanie głowy przed przednie kolano.', 'Leaning the head out beyond the front knee.'],
    ],
    safety: [
      [
        'Bijemy tylko w tarczę i tylko wtedy, gdy partner jest gotów. Bez rękawic najwyżej połową siły; łokcia nie prostujemy do oporu.',
        'Hit only the pad, and only when the partner is ready. Without gloves use half power at most, and never snap the elbow fully straight.',
      ],
    ],
    equipment: [onePerPair(['tarcze treningowe na dłoń', 'training focus pads']), mats],
    diagram: [
      [24, 50, 76].map((y) => [pairAt(28, 56, y), itemAt('target', 49, y), pointArrow('shot', [32, y], [45, y])]),
      playerAt(84, 50, 'coach', 'T'),
    ],
  }),

  drill('technique', 'kopniecie-frontalne', {
    numbers: { age: [8, 99], minutes: [10, 14], players: [4, 24], levels: 'bi', intensity: 3 },
    tags: 'kopniecie taekwondo karate tarcza technika',
    title: ['Kopnięcie frontalne', 'The front kick'],
    summary: [
      'Kolano w górę, wyprost, powrót, odstawienie. Mae-geri z karate i ap chagi z taekwondo rozłożone na cztery tempa.',
      'Knee up, extend, pull back, step down. Karate’s mae-geri and taekwondo’s ap chagi broken into four counts.',
    ],
    setup: [
      'K kopie, T trzyma tarczę oburącz, przyciśniętą do tułowia, i stoi w wykroku. Dzieli ich długość nogi K. Wszystkie pary kopią w tę samą stronę.',
      'K kicks; T holds the shield tight to the body with both hands and stands with one foot back. The gap between them is the length of K’s leg. All pairs kick in the same direction.',
    ],
    steps: [
      [
        'Z postawy walki unieś kolano tylnej nogi do wysokości pasa, z piętą pod udem. Wytrzymaj 2 sekundy i odstaw. Po 5 razy na nogę.',
        'From fighting stance lift the rear knee to belt height, heel under the thigh. Hold for 2 seconds and step back. Do 5 on each leg.',
      ],
      [
        'Ćwicz na cztery: kolano, wyprost do tarczy, ponowne ugięcie, odstawienie. Dotykaj poduszką stopy, z palcami zadartymi do siebie. Po 6 razy.',
        'Work to a count of four: knee, extend to the shield, bend again, step down. Touch with the ball of the foot, toes pulled back. Do 6 on each leg.',
      ],
      [
        'Połącz tempa w jeden ruch i przy trafieniu wypchnij biodro. Kopnij 8 razy każdą nogą, średnią siłą.',
        'Blend the counts into one movement and push the hip through on contact. Kick 8 times with each leg at medium power.',
      ],
      [
        'Przejmij tarczę od partnera. W drugiej kolejce T mówi po każdym kopnięciu, czy garda została w górze.',
        'Take the shield from your partner. On the second turn T says after every kick whether the guard stayed up.',
      ],
    ],
    coaching: [
      [
        'Stopa trafia tam, gdzie celuje kolano. Jeśli ślizga się po tarczy w górę, kolano było za nisko.',
        'The foot goes where the knee points. If it skids up the shield, the knee was too low.',
      ],
      [
        'Noga wraca równie szybko, jak wyszła. Kto po kopnięciu wpada na tarczę, niech wróci do liczenia na cztery.',
        'The leg comes back as fast as it went out. Anyone who falls into the shield should return to the count of four.',
      ],
      [
        'Noga podporowa jest lekko ugięta, a jej pięta zostaje na macie.',
        'The standing leg is slightly bent, with its heel on the mat.',
      ],
    ],
    easier: [
      [
        'Kop na wysokość kolana, w powietrze, trzymając się ściany.',
        'Kick the air at knee height with a hand on the wall.',
      ],
    ],
    harder: [
      ['Kopnij dwa razy tą samą nogą, nie odstawiając jej.', 'Kick twice with the same leg without putting it down.'],
      ['Kop przednią nogą po doskoku z większej odległości.', 'Kick with the lead leg after a skip from further away.'],
    ],
    mistakes: [
      ['Wymach prostą nogą, jak przy kopaniu piłki.', 'Swinging a straight leg as if kicking a ball.'],
      ['Odchylanie tułowia i opuszczanie rąk.', 'Leaning back and dropping the hands.'],
    ],
    safety: [
      [
        'Trafienie czubkami palców grozi ich wybiciem, więc siłę dodajemy dopiero przy dobrym ułożeniu stopy. Tarcza osłania brzuch i krocze, a partnerzy ważą podobnie.',
        'Landing with the tips of the toes can sprain them, so add power only once the foot is right. The shield covers belly and groin, and partners are of similar weight.',
      ],
    ],
    equipment: [onePerPair(['tarcze do kopnięć', 'kick shields']), mats],
    diagram: [
      [33, 67].map((y) => [
        playerAt(34, y, 'A', 'K'),
        itemAt('target', 57, y),
        playerAt(64, y, 'B', 'T'),
        pointArrow('shot', [38, y], [53, y]),
      ]),
    ],
  }),

  drill('technique', 'uchikomi-bez-rzutu', {
    numbers: { age: [10, 99], minutes: [12, 18], players: [4, 20], levels: 'ia', intensity: 3 },
    tags: 'judo uchikomi rzut rownowaga technika',
    title: ['Uchikomi: wejścia bez rzutu', 'Uchikomi: entries without the throw'],
    summary: [
      'Wielokrotne wejście do rzutu przez biodro o-goshi, zatrzymane przed upadkiem partnera. Utrwala wychylenie, obrót i pracę nóg.',
      'Repeated entries for the hip throw o-goshi, stopped before the partner falls. They ingrain the off-balancing, the turn and the leg drive.',
    ],
    setup: [
      'Pary o zbliżonej wadze i wzroście stają w polu ćwiczeń, 3 m od sąsiedniej pary. Tori (T) wchodzi do rzutu, uke (U) stoi prosto i nie stawia oporu. Opis dotyczy strony prawej.',
      'Pairs of similar weight and height stand in the working area, 3 m from the next pair. Tori (T) makes the entry; uke (U) stands upright and does not resist. The steps describe the right side.',
    ],
    steps: [
      [
        'T chwyta lewą ręką rękaw, prawą kołnierz. Ciągnie do siebie i w górę, aż U stanie na palcach, i stawia prawą stopę przed jego prawą stopą.',
        'T grips the sleeve with the left hand and the lapel with the right, pulls forwards and up until U is on the toes, and steps the right foot in front of U’s right foot.',
      ],
      [
        'T przekłada prawą rękę pod pachą na plecy U i obraca się tyłem, dostawiając lewą stopę. Ugina kolana, a biodra przykleja do partnera poniżej jego pasa.',
        'T slides the right arm under U’s arm onto the back and turns in, bringing the left foot alongside. T bends the knees and fits the hips against the partner, below U’s belt.',
      ],
      [
        'T prostuje nogi i unosi U kilka centymetrów nad matę. Od razu stawia go z powrotem i wychodzi tą samą drogą.',
        'T straightens the legs and lifts U a few centimetres off the mat, then sets U straight back down and turns out the same way.',
      ],
      [
        'Po 10 wejściach zmiana ról. Zróbcie po 4 serie: w pierwszej bez unoszenia, w następnych z uniesieniem przy co piątym wejściu.',
        'Swap roles after 10 entries. Do 4 sets each: no lifting in the first, then a lift on every fifth entry.',
      ],
    ],
    coaching: [
      [
        'Najpierw wychylenie, potem obrót. Jeśli pięty uke stoją na macie, tori ma zacząć od nowa.',
        'Off-balance first, then turn. If uke’s heels are on the mat, tori should start again.',
      ],
      [
        'Po obrocie stopy tori stoją między stopami uke i wskazują ten sam kierunek.',
        'After the turn tori’s feet are between uke’s and point the same way.',
      ],
      [
        'Unoszą nogi, nie plecy. Gdy partner wydaje się ciężki, biodra są za wysoko albo za daleko.',
        'The legs lift, not the back. If the partner feels heavy, the hips are too high or too far away.',
      ],
    ],
    easier: [
      [
        'Ćwicz samo wychylenie i obrót, w trzech tempach, bez unoszenia.',
        'Practise only the pull and the turn, to three counts, with no lift.',
      ],
    ],
    harder: [
      ['Wchodź w ruchu, gdy uke robi krok w twoją stronę.', 'Enter on the move, as uke steps towards you.'],
      ['Wykonuj wejścia na przemian w prawo i w lewo.', 'Alternate right-sided and left-sided entries.'],
    ],
    mistakes: [
      ['Zginanie się w pasie przy prostych kolanach.', 'Bending at the waist with straight knees.'],
      ['Poluzowanie rękawa w trakcie obrotu.', 'Letting the sleeve go slack during the turn.'],
    ],
    safety: [
      [
        'Nikt nie kończy rzutu, nawet gdy wejście wyszło idealnie. Uke musi znać pady, a tori trzyma rękaw, dopóki partner pewnie nie stanie.',
        'Nobody completes the throw, however good the entry. Uke must know the breakfalls, and tori holds the sleeve until the partner stands firmly.',
      ],
      [
        'Ręka obejmuje plecy, nigdy szyję. Przy bólu kręgosłupa lub wyraźnie cięższym partnerze ćwicz bez unoszenia.',
        'The arm goes round the back, never the neck. With back pain or a clearly heavier partner, leave out the lift.',
      ],
    ],
    equipment: [counted(judoSuits, ['2 na parę', '2 per pair']), ['maty do judo', 'judo mats']],
    diagram: [
      rectZone(12, 20, 76, 60),
      [34, 66].map((x) => [playerAt(x, 60, 'A', 'T'), playerAt(x, 40, 'B', 'U'), pointArrow('move', [x, 56], [x, 44])]),
    ],
    frames: [
      {
        caption: ['Chwyt, wychylenie i krok tori w stronę uke', 'Grip, pull and tori’s step towards uke'],
        elements: [playerAt(50, 60, 'A', 'T'), playerAt(50, 42, 'B', 'U'), pointArrow('move', [50, 56], [50, 46])],
      },
      {
        caption: ['Obrót tyłem: biodra blisko partnera', 'Turning in: hips close to the partner'],
        elements: [playerAt(50, 49, 'A', 'T'), playerAt(50, 42, 'B', 'U'), pointArrow('move', [62, 61], [53, 52])],
      },
      {
        caption: ['Wyprost nóg unosi uke, ale rzutu nie ma', 'The legs straighten and lift uke, with no throw'],
        elements: [playerAt(50, 49, 'A', 'T'), playerAt(50, 42, 'B', 'U'), pointArrow('jump', [58, 49], [58, 35])],
      },
    ],
  }),

  drill('tactics', 'dystans-maai', {
    numbers: { age: [9, 99], minutes: [10, 15], players: [4, 20], levels: 'bia', intensity: 3 },
    tags: 'dystans maai taktyka praca-nog pary',
    title: ['Maai: trzy strefy dystansu', 'Maai: three zones of distance'],
    summary: [
      'Skąd jeszcze nie sięgam, skąd sięgnę po kroku, a skąd od razu? Lekkie dotknięcia uczą oceniać odległość na oko.',
      'From where can I not reach, from where with a step, and from where at once? Light touches teach judging distance by eye.',
    ],
    setup: [
      'Obrońca (2) stoi w środku dwóch umownych kręgów, atakujący (1) poza nimi. Strefa A jest bezpieczna, z B sięga się po jednym kroku, z C bez kroku. Pachołkami zaznacz granice u pary pokazowej.',
      'The defender (2) stands at the centre of two imagined circles, the attacker (1) outside them. Zone A is safe, from B one step brings you in reach, and from C no step is needed. Cone the borders for the demonstration pair.',
    ],
    steps: [
      [
        'Zmierzcie strefy: 1 dotyka barku partnera wyciągniętą ręką (C), cofa się o krok (B) i o jeszcze jeden (A).',
        'Measure the zones: 1 touches the partner’s shoulder at arm’s length (C), then takes one step back (B) and another (A).',
      ],
      [
        '1 podchodzi łukiem ze strefy A i mówi „teraz”, gdy uzna, że jest w B. Sprawdza to jednym krokiem i dotknięciem barku. Po 6 próbach zmiana.',
        '1 approaches in a curve from zone A and says “now” on judging that they are in B, then checks with one step and a touch on the shoulder. Swap after 6 tries.',
      ],
      [
        'Teraz 2 może odskoczyć o krok. 1 zdobywa punkt za dotknięcie i powrót do A, 2 za unik, po którym ręka trafia w powietrze.',
        'Now 2 may spring one step away. 1 scores for touching and getting back to A; 2 scores for making the hand miss.',
      ],
      [
        'Grajcie po minucie w każdej roli. Potem zmieńcie partnera na wyższego lub niższego i zmierzcie strefy od nowa.',
        'Play for a minute in each role. Then change to a taller or shorter partner and measure the zones afresh.',
      ],
    ],
    coaching: [
      [
        'Odległość pokonują nogi. Kto sięga, pochylając się i unosząc tylną stopę, ruszył ze zbyt dużej odległości.',
        'The legs cover the distance. Anyone who leans and lifts the back foot to reach started from too far away.',
      ],
      [
        'W strefie C się nie stoi. Podawaj rytm: „wejdź, dotknij, wyjdź”.',
        'Nobody lingers in zone C. Give the rhythm: “in, touch, out”.',
      ],
    ],
    easier: [
      [
        'Obrońca się nie rusza i wystawia dłoń jako cel.',
        'The defender stays still and holds out a palm as the target.',
      ],
    ],
    harder: [
      ['Obie osoby mogą atakować w dowolnej chwili.', 'Either partner may attack at any moment.'],
      [
        'Punkt liczy się tylko po zwodzie i wyjściu w bok.',
        'A point counts only after a feint and with an exit to the side.',
      ],
    ],
    mistakes: [
      ['Ucieczka o kilka kroków, gdy wystarczy pół.', 'Fleeing several steps when half a step would do.'],
      ['Wchodzenie w zasięg z opuszczonymi rękami.', 'Coming into range with the hands down.'],
    ],
    safety: [
      [
        'Dotykamy tylko barku, otwartą dłonią ze złączonymi palcami, z dala od oczu. Przed grą w ruchu zbierz pachołki spod nóg.',
        'Touch only the shoulder, with an open hand and fingers together, well away from the eyes. Clear the cones before the moving game.',
      ],
    ],
    equipment: [counted(gear.cones, ['4–6', '4–6']), mats],
    diagram: [
      circleZone(66, 50, 24),
      circleZone(66, 50, 13, 'red'),
      playerAt(66, 50, 'B', '2'),
      playerAt(16, 60, 'A', '1'),
      pointArrow('move', [20, 61], [34, 64], [47, 57]),
      textAt(28, 47, 'A'),
      textAt(47, 47, 'B'),
      textAt(58, 47, 'C'),
    ],
  }),

  drill('tactics', 'blok-i-kontra', {
    numbers: { age: [10, 99], minutes: [12, 16], players: [4, 20], levels: 'ia', intensity: 3 },
    tags: 'blok kontra obrona reakcja pary',
    title: ['Blok i kontra', 'Block and counter'],
    summary: [
      'Umówiony, powolny atak, na który obrońca odpowiada blokiem i własnym ciosem. Obrona staje się początkiem akcji, a nie jej końcem.',
      'A slow, agreed attack that the defender answers with a block and a punch. Defence becomes the start of an action rather than its end.',
    ],
    setup: [
      'Pary stają w postawie walki, 2 m od siebie, wszystkie wzdłuż jednej osi. A atakuje, B się broni i ma za sobą miejsce na krok. Tempo: połowa normalnego.',
      'Partners take fighting stance 2 m apart, all pairs along the same axis. A attacks; B defends and has room for a step behind. The pace is half speed.',
    ],
    steps: [
      [
        'A zapowiada „tułów” i z krokiem w przód wyprowadza cios prosty na wysokość mostka. Zostawia rękę wyciągniętą.',
        'A announces “body” and steps in with a straight punch at breastbone height, leaving the arm extended.',
      ],
      [
        'B cofa się o krok i przednim przedramieniem odprowadza cios w bok, tuż poza linię własnego barku.',
        'B takes a step back and uses the lead forearm to guide the punch aside, just past their own shoulder line.',
      ],
      [
        'Bez pauzy B kontruje tylną ręką na odsłonięte żebra, zatrzymuje pięść 5 cm przed celem i wraca do gardy.',
        'Without a pause B counters with the rear hand to the open ribs, stops the fist 5 cm short and returns to guard.',
      ],
      [
        'Po 5 atakach każdą ręką zamieńcie role. Zróbcie po 4 serie; przyspieszajcie dopiero po serii bez pomyłki.',
        'Swap roles after 5 attacks with each hand. Do 4 sets each, speeding up only after a set with no mistakes.',
      ],
    ],
    coaching: [
      [
        'Blok i kontra mają brzmieć jak „ta-tam”. Jeśli obrońca musi dojść do kontry, cofnął się za daleko.',
        'Block and counter should go “ta-dum”. If the defender has to walk in for the counter, the step back was too long.',
      ],
      [
        'Atak jest wolny, ale celny. Cios posłany z grzeczności obok niczego nie uczy.',
        'The attack is slow but on target. A punch sent politely wide teaches nothing.',
      ],
    ],
    easier: [
      [
        'Trener liczy: „raz” – atak, „dwa” – blok, „trzy” – kontra.',
        'The coach counts: “one” – attack, “two” – block, “three” – counter.',
      ],
    ],
    harder: [
      ['A nie zapowiada, którą ręką ani kiedy zaatakuje.', 'A does not say which hand will attack, or when.'],
      [
        'Dodaj wolne kopnięcie frontalne, bronione zejściem z linii i blokiem w dół.',
        'Add a slow front kick, met by stepping off line with a downward block.',
      ],
    ],
    mistakes: [
      ['Zamaszysty blok, który odsłania cały tułów.', 'A sweeping block that opens up the whole body.'],
      ['Blokowanie z pamięci, zanim atak ruszy.', 'Blocking from memory before the attack has begun.'],
    ],
    safety: [
      [
        'Ciosy zatrzymujemy przed ciałem i nie kierujemy ich w głowę. Blokujemy z zamkniętą dłonią, a do wersji z kopnięciem zakładamy ochraniacze goleni.',
        'Punches stop short of the body and never go to the head. Block with a closed hand, and wear shin guards for the version with kicks.',
      ],
    ],
    equipment: [optional(['ochraniacze dłoni i goleni', 'hand and shin guards']), mats],
    diagram: [[36, 68].map((y) => pairAt(40, 60, y)), textAt(50, 22, '2 m')],
    frames: [
      {
        caption: ['A atakuje zapowiedzianym ciosem prostym', 'A attacks with the announced straight punch'],
        elements: [[36, 68].map((y) => [pairAt(40, 60, y), pointArrow('shot', [44, y], [56, y])])],
      },
      {
        caption: ['B cofa się o krok i blokuje', 'B steps back and blocks'],
        elements: [[36, 68].map((y) => [pairAt(51, 68, y), pointArrow('move', [58, y + 6], [70, y + 6])])],
      },
      {
        caption: ['B kontruje i zatrzymuje pięść przed celem', 'B counters and stops the fist short'],
        elements: [[36, 68].map((y) => [pairAt(51, 68, y), pointArrow('shot', [64, y], [55, y])])],
      },
    ],
  }),

  drill('tactics', 'walka-o-chwyt', {
    numbers: { age: [11, 99], minutes: [10, 15], players: [4, 20], levels: 'ia', intensity: 4 },
    tags: 'judo chwyt taktyka rundy rownowaga',
    title: ['Walka o chwyt', 'Grip fighting'],
    summary: [
      'Krótkie rundy kumi-kata bez rzutów. Wygrywa ten, kto pierwszy założy swój chwyt i potrafi nim poprowadzić partnera.',
      'Short rounds of kumi-kata with no throws. The winner is the one who sets their grip first and can steer the partner with it.',
    ],
    setup: [
      'Pary w judogach, dobrane wagą, stają w polu walki, co najmniej 3 m od sąsiedniej pary. Zaczynają bez chwytu, z rękami przed sobą. Trener mierzy 30 sekund walki i 30 sekund przerwy.',
      'Pairs in judo suits, matched by weight, stand in the contest area, at least 3 m from the next pair. They start without a grip, hands in front. The coach times 30 seconds of work and 30 of rest.',
    ],
    steps: [
      [
        'Na „hajime” zbliżcie się i spróbujcie najpierw złapać rękaw tej ręki, którą partner sięga po kołnierz.',
        'On “hajime” close in and try first to catch the sleeve of the hand your partner reaches for your lapel with.',
      ],
      [
        'Sprowadź ten rękaw w dół i drugą ręką chwyć kołnierz na wysokości obojczyka. Partner może zerwać chwyt, cofając łokieć i obracając tułów.',
        'Draw that sleeve down and take the lapel at collarbone height with your other hand. Your partner may break the grip by pulling the elbow back and turning the body.',
      ],
      [
        'Punkt zdobywa ten, kto utrzyma oba chwyty przez 3 sekundy i zmusi partnera do dwóch kroków. Puśćcie się i zacznijcie od nowa.',
        'A point goes to whoever keeps both grips for 3 seconds and makes the partner take two steps. Let go and start again.',
      ],
      [
        'Stoczcie 8 rund, co dwie zmieniając partnera. W przerwie powiedzcie sobie, co zadziałało.',
        'Fight 8 rounds, changing partners every two. In the rest, tell each other what worked.',
      ],
    ],
    coaching: [
      [
        'Głowa nad biodrami. Kto zgina się wpół na sztywnych rękach, nie wykona z tego chwytu żadnego rzutu.',
        'Head over hips. Anyone bent double behind stiff arms could never throw from that grip.',
      ],
      [
        'Gdy przedramiona szybko „puchną”, przypomnij: trzymają mały i serdeczny palec, reszta dłoni jest luźniejsza.',
        'If forearms tire quickly, remind them: the little and ring fingers hold, and the rest of the hand stays looser.',
      ],
    ],
    easier: [
      [
        'Przez całą rundę jedna osoba zakłada chwyt, a druga tylko lekko przeszkadza.',
        'For a whole round one person takes the grip and the other only hinders lightly.',
      ],
    ],
    harder: [
      [
        'Punkt liczy się dopiero po wychyleniu i wejściu do rzutu, bez jego kończenia.',
        'A point counts only after off-balancing and entering for a throw, without finishing it.',
      ],
      [
        'Zacznij rundę z chwytem już założonym przez partnera.',
        'Start the round with your partner’s grip already set.',
      ],
    ],
    mistakes: [
      [
        'Sięganie po kołnierz z daleka, bez kontroli rękawa.',
        'Reaching for the lapel from afar without controlling the sleeve.',
      ],
      ['Samo zrywanie chwytów, bez próby założenia własnego.', 'Only breaking grips and never trying for one’s own.'],
    ],
    safety: [
      [
        'Paznokcie są krótkie, biżuteria zdjęta. Nie wkładamy palców do rękawa, nie odginamy palców partnera i nie uderzamy go przy sięganiu po kołnierz.',
        'Nails are short and jewellery is off. No fingers inside the sleeve, no bending a partner’s fingers and no striking when reaching for the lapel.',
      ],
    ],
    equipment: [judoSuits, gear.stopwatch],
    diagram: [
      rectZone(16, 18, 68, 68),
      pairAt(32, 68, 36),
      pairAt(45, 55, 69),
      pointArrow('move', [36, 36], [49, 36]),
      pointArrow('move', [64, 36], [51, 36]),
      textAt(50, 11, '30 s / 30 s'),
    ],
  }),

  drill('tactics', 'sparing-z-jednym-zadaniem', {
    numbers: { age: [12, 99], minutes: [15, 25], players: [4, 16], levels: 'a', intensity: 4 },
    tags: 'sparing taktyka kontra ochraniacze zaawansowani',
    title: ['Sparing z jednym zadaniem', 'Sparring with one task'],
    summary: [
      'Lekka walka, w której każdy losuje jedno ograniczenie. Zawodnik musi odłożyć ulubioną akcję i poszukać innego rozwiązania.',
      'Light sparring in which each fighter draws one constraint. They have to set their favourite move aside and find another answer.',
    ],
    setup: [
      'Wyznacz dwa pola 4 × 4 m, każde z parą podobną wiekiem i wagą oraz sędzią (S); przy czterech osobach jedno pole. Reszta czeka z dala od linii. Zadania na kartkach: tylko przednia ręka, tylko kontry, tylko po zwodzie, wyjście w bok po każdej akcji.',
      'Mark two 4 × 4 m areas, each with a pair of similar age and weight and a referee (S); with four people use one. The rest wait well clear. Tasks on slips: lead hand only, counters only, only after a feint, exit sideways after every action.',
    ],
    steps: [
      [
        'A i B losują po jednym zadaniu i pokazują je tylko sędziemu; gdy obaj wylosują kontry, jeden losuje ponownie. Sędzia sprawdza ochraniacze.',
        'A and B each draw a task and show it only to the referee; if both draw counters, one draws again. The referee checks the protective gear.',
      ],
      [
        'Po ukłonie zawodnicy ruszają do siebie i walczą 90 sekund, z lekkim kontaktem. Punktują wyłącznie akcje zgodne z zadaniem.',
        'After the bow the fighters close in and spar for 90 seconds with light contact. Only actions that fit the task score.',
      ],
      [
        'W minutowej przerwie każdy zgaduje zadanie rywala, a czekający podają jedną akcję, która się udała.',
        'In the one-minute break each guesses the other’s task, and those waiting name one action that worked.',
      ],
      [
        'Na pola wchodzą następne pary. Każdy toczy 3–4 walki, zawsze z nowym zadaniem.',
        'The next pairs step in. Everyone has 3–4 bouts, always with a new task.',
      ],
    ],
    coaching: [
      [
        'Oceniaj liczbę prób wykonania zadania, nie wynik. Przegrywający najszybciej wraca do starych nawyków.',
        'Judge how often the task is attempted, not the score. Whoever is behind is quickest to fall back on old habits.',
      ],
      [
        'Gdy ciosy robią się głośniejsze, przerwij od razu i zarządź 10 sekund w zwolnionym tempie.',
        'When the strikes get louder, stop at once and order 10 seconds in slow motion.',
      ],
    ],
    easier: [
      [
        'Zadania są jawne, a walka trwa minutę, w połowie tempa.',
        'Tasks are open and the bout lasts a minute at half speed.',
      ],
    ],
    harder: [
      [
        'Kto odgadnie zadanie rywala w trakcie walki, próbuje je wykorzystać.',
        'A fighter who works out the other’s task during the bout tries to exploit it.',
      ],
      [
        'Ostatnie 20 sekund rozgrywaj z umowną stratą dwóch punktów.',
        'Fight the last 20 seconds as if two points behind.',
      ],
    ],
    mistakes: [
      ['Bierne czekanie pod pretekstem zadania.', 'Using the task as an excuse to wait passively.'],
      ['Oddawanie mocniej po otrzymanym trafieniu.', 'Hitting back harder after being scored on.'],
    ],
    safety: [
      [
        'Bez ochraniacza na zęby, kasku, rękawic i nagolenników nikt nie walczy. Niepełnoletni nie atakują głowy; nikt nie uderza w szyję, plecy ani poniżej pasa.',
        'Nobody spars without mouthguard, head guard, gloves and shin guards. Under-18s do not attack the head; nobody strikes the neck, back or below the belt.',
      ],
      [
        'Trener widzi oba pola, a „stop” może zawołać każdy. Przy podejrzeniu wstrząśnienia mózgu zawodnik kończy trening i trafia do lekarza.',
        'The coach can see both areas and anyone may call “stop”. If concussion is suspected, the fighter stops training and sees a doctor.',
      ],
    ],
    equipment: [
      ['ochraniacz na zęby', 'mouthguard'],
      ['rękawice, kask i ochraniacze goleni', 'gloves, head guard and shin guards'],
      gear.stopwatch,
    ],
    diagram: [
      rectZone(5, 8, 40, 40, 'red'),
      rectZone(55, 8, 40, 40, 'red'),
      textAt(50, 56, '4 × 4 m'),
      pairAt(12, 34, 32),
      pairAt(66, 88, 32),
      playerAt(25, 15, 'coach', 'S'),
      playerAt(75, 15, 'coach', 'S'),
      pointArrow('move', [16, 32], [27, 32]),
      pointArrow('move', [84, 32], [73, 32]),
      playersAt('neutral', ...rowPoints([32, 44, 56, 68], [84])),
    ],
  }),

  drill('conditioning', 'obwod-szesciostacyjny', {
    numbers: { age: [10, 99], minutes: [12, 15], players: [6, 24], levels: 'bia', intensity: 4 },
    tags: 'obwod sila wytrzymalosc burpees kondycja',
    title: ['Obwód sześciu stacji', 'The six-station circuit'],
    summary: [
      'Nogi, ręce i tułów pracują na zmianę, tylko z ciężarem ciała. Rytm wysiłku i przerwy przypomina walkę.',
      'Legs, arms and trunk take turns, using body weight alone. The rhythm of effort and rest resembles a bout.',
    ],
    setup: [
      'Rozmieść sześć stacji wokół tatami, zgodnie z ruchem wskazówek zegara, i wypisz je na tablicy. Na każdej stają 1–4 osoby. Praca trwa 30 sekund, przejście z odpoczynkiem 20.',
      'Set six stations clockwise round the tatami and list them on the board. Each takes 1–4 people. Work lasts 30 seconds, and the change-over with rest 20.',
    ],
    steps: [
      [
        'Stacja 1: przysiady z gardą, po każdym wstaniu kolano w górę. Stacja 2: pompki z łokciami blisko tułowia.',
        'Station 1: squats with the guard up and a knee lift each time you rise. Station 2: press-ups with elbows close to the body.',
      ],
      [
        'Stacja 3: walka z cieniem, szybkie ciosy proste w ruchu. Stacja 4: deska na przedramionach.',
        'Station 3: shadow boxing, quick straight punches on the move. Station 4: a forearm plank.',
      ],
      [
        'Stacja 5: burpees, czyli przysiad, wyrzut nóg do podporu, powrót i wyskok. Stacja 6: unoszenie bioder w leżeniu na plecach. Stąd wraca się na stację 1.',
        'Station 5: burpees – squat, jump back to a plank, jump in and leap. Station 6: hip lifts lying on your back. From here go on to station 1.',
      ],
      [
        'Po pełnym obwodzie odpocznijcie 2 minuty i napijcie się wody. W drugim spróbujcie powtórzyć swoje wyniki.',
        'After a full circuit rest for 2 minutes and have a drink. In the second, try to match your own scores.',
      ],
    ],
    coaching: [
      [
        'Stań między deską a burpees: tam najszybciej zapadają się plecy. Lepiej przerwać na 5 sekund, niż ćwiczyć krzywo.',
        'Stand between the plank and the burpees, where backs sag first. A 5-second break is better than poor form.',
      ],
      [
        'Tempo ma być równe do końca. Kto staje w połowie czasu, na następnej stacji zaczyna wolniej.',
        'The pace should hold to the end. Anyone who stalls halfway starts the next station more slowly.',
      ],
    ],
    easier: [
      [
        'Pracuj 20 sekund, pompki rób na kolanach, a burpees krokiem, bez skoków.',
        'Work for 20 seconds, with press-ups from the knees and stepped burpees without jumps.',
      ],
    ],
    harder: [
      ['Wydłuż pracę do 40 sekund przy tej samej przerwie.', 'Extend the work to 40 seconds with the same rest.'],
      ['Między stacjami przechodź w postawie walki, z gardą.', 'Travel between stations in fighting stance, guard up.'],
    ],
    mistakes: [
      ['Skracanie ruchu, żeby nabić więcej powtórzeń.', 'Cutting the movement short to pile up repetitions.'],
      ['Kładzenie się w przerwie i spóźniony start.', 'Lying down in the break and starting late.'],
    ],
    safety: [
      [
        'Kto blednie, ma zawroty głowy lub ból w klatce piersiowej, natychmiast przerywa i mówi o tym trenerowi. Na stacjach 3 i 5 zachowujemy 2 m odstępu.',
        'Anyone who turns pale, feels dizzy or has chest pain stops at once and tells the coach. Keep 2 m apart at stations 3 and 5.',
      ],
    ],
    equipment: [gear.stopwatch, mats, ['tablica z opisem stacji', 'a board listing the stations']],
    diagram: [
      numberedPlayersAt('A', [16, 20], [50, 20], [84, 20], [84, 80], [50, 80], [16, 80]),
      pointArrow('move', [21, 20], [45, 20]),
      pointArrow('move', [55, 20], [79, 20]),
      pointArrow('move', [84, 25], [84, 75]),
      pointArrow('move', [79, 80], [55, 80]),
      pointArrow('move', [45, 80], [21, 80]),
      pointArrow('move', [16, 75], [16, 25]),
      textAt(50, 50, '30 s / 20 s'),
    ],
  }),

  drill('conditioning', 'interwaly-na-tarczach', {
    numbers: { age: [12, 99], minutes: [15, 20], players: [4, 16], levels: 'ia', intensity: 5 },
    tags: 'interwaly tarcze wytrzymalosc rundy boks',
    title: ['Interwały na tarczach i workach', 'Pad and bag intervals'],
    summary: [
      'Rundy długie jak w walce, z mocnymi zrywami i minutą przerwy. Uczą trzymać gardę i oddech mimo zmęczenia.',
      'Bout-length rounds with hard bursts and a minute’s rest. They teach keeping guard and breath together when tired.',
    ],
    setup: [
      'Po jednej stronie stają pary: A bije, B trzyma tarczę. Po drugiej ćwiczący przy workach, po jednym na worek; dla kogo go zabraknie, ten walczy z cieniem. Wszyscy są rozgrzani, w owijkach i rękawicach. Runda trwa 2 minuty (poniżej 15 lat 80 sekund, czyli dwa cykle), przerwa minutę.',
      'Pairs stand on one side: A strikes and B holds the pad. On the other side one person works at each bag; anyone without a bag shadow boxes. Everyone is warmed up, wrapped and gloved. A round lasts 2 minutes (80 seconds, or two cycles, for under-15s) and the rest one minute.',
    ],
    steps: [
      [
        'Przez 30 sekund bij równym rytmem „lewy, prawy”, robiąc krok po każdej kombinacji.',
        'For 30 seconds throw steady one-twos, taking a step after each combination.',
      ],
      [
        'Na hasło „tempo!” przez 10 sekund uderzaj prostymi najszybciej, jak umiesz. Trzy takie cykle tworzą rundę.',
        'On the call “go!” throw straight punches as fast as you can for 10 seconds. Three such cycles make a round.',
      ],
      [
        'W przerwie chodź i wydłużaj wydech. Zmieńcie miejsca: od tarczy do worka, od worka do trzymania, od trzymania do bicia w tarczę.',
        'In the break, walk and lengthen your out-breath. Rotate: from pad to bag, from bag to holding, from holding to hitting the pad.',
      ],
      [
        'Po 6 rundach każdy ma za sobą cztery rundy bicia. Zakończcie 2 minutami marszu.',
        'After 6 rounds everyone has punched for four. Finish with 2 minutes of walking.',
      ],
    ],
    coaching: [
      [
        'Zmęczenie widać po rękach wracających do pasa zamiast do brody. Każ wtedy bić lżej, ale w tym samym rytmie.',
        'Fatigue shows in hands that return to the belt instead of the chin. Ask for lighter punches at the same rhythm.',
      ],
      [
        'Pod koniec przerwy zawodnik powinien móc powiedzieć całe zdanie. Jeśli nie może, opuszcza rundę.',
        'By the end of the break a fighter should be able to say a full sentence. If not, they sit out a round.',
      ],
    ],
    easier: [
      [
        'Skróć rundę do 80 sekund, z dwoma zrywami; tak ćwiczą też wszyscy poniżej 15 lat.',
        'Cut the round to 80 seconds with two bursts; this is also the version for everyone under 15.',
      ],
    ],
    harder: [
      [
        'Wydłuż zrywy do 20 sekund, skracając spokojną część.',
        'Lengthen the bursts to 20 seconds and shorten the steady part.',
      ],
      ['Po każdej kombinacji dodaj unik i zejście z linii.', 'Add a slip and a step off line after every combination.'],
    ],
    mistakes: [
      ['Wystrzelanie się w pierwszych 30 sekundach.', 'Burning out in the first 30 seconds.'],
      ['Pchanie worka zamiast krótkiego uderzenia.', 'Pushing the bag instead of hitting it crisply.'],
    ],
    safety: [
      [
        'Sprawdź mocowanie worków i nie pozwól stawać za nimi. Ból nadgarstka, zawroty głowy lub ucisk w klatce kończą ćwiczenie; wodę pijemy w każdej przerwie.',
        'Check the bag fixings and let nobody stand behind them. Wrist pain, dizziness or a tight chest end the drill; drink water in every break.',
      ],
    ],
    equipment: [
      ['rękawice i owijki', 'gloves and hand wraps'],
      onePerPair(['tarcze bokserskie', 'focus pads']),
      counted(['worki bokserskie', 'heavy bags'], ['2–4', '2–4']),
      gear.stopwatch,
    ],
    diagram: [
      [36, 70].map((y) => [
        pairAt(13, 39, y),
        itemAt('target', 32, y),
        pointArrow('shot', [17, y], [28, y]),
        playerAt(65, y, 'A', 'A'),
        itemAt('target', 85, y),
        pointArrow('shot', [69, y], [81, y]),
      ]),
      textAt(50, 21, '2 min / 1 min'),
    ],
  }),

  drill('conditioning', 'sila-chwytu-i-tulowia', {
    numbers: { age: [10, 99], minutes: [10, 15], players: [4, 20], levels: 'bia', intensity: 4 },
    tags: 'sila-chwytu przedramiona brzuch pary judo',
    title: ['Mocny chwyt, mocny tułów', 'Strong grip, strong trunk'],
    summary: [
      'Cztery stacje w parach dla dłoni, przedramion i brzucha: tych mięśni, które w walce w chwycie męczą się pierwsze.',
      'Four partner stations for hands, forearms and belly: the muscles that tire first in grappling.',
    ],
    setup: [
      'Pary o podobnej wadze rozchodzą się na cztery stacje, każda z ręcznikiem lub pasem. Na stacji 2 jest niski drążek albo ławka. Na każdej ćwiczy się 2 razy po 20 sekund, z 20 sekundami przerwy, i idzie dalej zgodnie z ruchem wskazówek zegara. Zróbcie 2 obiegi.',
      'Pairs of similar weight spread over four stations, each pair with a towel or belt. Station 2 has a low bar or a bench. At each, work twice for 20 seconds with 20 seconds of rest, then move on clockwise. Do 2 circuits.',
    ],
    steps: [
      [
        'Stacja 1: stańcie w wykroku naprzeciw siebie, chwyćcie końce ręcznika i ciągnijcie każdy w swoją stronę, równo i bez szarpania.',
        'Station 1: face each other in a split stance, take the ends of the towel and each pull your own way, evenly and without jerking.',
      ],
      [
        'Stacja 2: A wisi na drążku, z barkami ściągniętymi w dół. Przy ławce kładzie się na niej na brzuchu i przeciąga rękami. B ubezpiecza z boku, potem zmiana.',
        'Station 2: A hangs from the bar with shoulders drawn down. With a bench, A lies face down on it and pulls along by the arms. B spots from the side, then you swap.',
      ],
      [
        'Stacja 3: ustawcie się w podporze przodem, głowami do siebie, i przybijajcie piątki na zmianę prawą i lewą ręką.',
        'Station 3: take a high plank, heads towards each other, and trade high fives with alternate hands.',
      ],
      [
        'Stacja 4: B siedzi z ugiętymi nogami, odchylony w tył, i trzyma ręcznik. A stoi pewnie z drugim końcem, a B podciąga się ku niemu, przekładając dłonie, i wolno wraca. Potem zmiana.',
        'Station 4: B sits leaning back, knees bent, holding the towel. A stands firm with the other end while B climbs towards A hand over hand and lowers slowly. Then swap.',
      ],
    ],
    coaching: [
      [
        'Przy ciągnięciu łokcie idą wzdłuż żeber, a nadgarstki są proste. Barki przy uszach to znak, że opór jest za duży.',
        'When pulling, the elbows travel along the ribs and the wrists stay straight. Shoulders up by the ears mean too much resistance.',
      ],
      [
        'W podporze biodra się nie kołyszą. Pomaga szersze rozstawienie stóp.',
        'The hips do not sway in the plank. Setting the feet wider helps.',
      ],
    ],
    easier: [
      [
        'Pracuj po 10 sekund, wiś ze stopami na macie, a podpór rób na kolanach.',
        'Work for 10 seconds, hang with your feet on the mat and do the plank from your knees.',
      ],
    ],
    harder: [
      ['Na stacjach 1 i 4 trzymaj ręcznik jedną ręką.', 'Hold the towel with one hand at stations 1 and 4.'],
      ['Wiś, trzymając pas przerzucony przez drążek.', 'Hang from a belt thrown over the bar.'],
    ],
    mistakes: [
      ['Odchylanie się całym ciężarem zamiast pracy rąk.', 'Leaning back with full weight instead of using the arms.'],
      ['Wstrzymywanie oddechu przy mocnym chwycie.', 'Holding the breath when gripping hard.'],
    ],
    safety: [
      [
        'Ręcznika ani pasa nie owijamy wokół dłoni i nie puszczamy bez uprzedzenia. Pod drążkiem leży mata, a stopy wiszącego są tuż nad nią.',
        'Never wrap the towel or belt round a hand, or let go without warning. A mat lies under the bar, and the feet hang just above it.',
      ],
    ],
    equipment: [
      onePerPair(['ręczniki lub pasy do judo', 'towels or judo belts']),
      ['drążek lub ławka gimnastyczna', 'a bar or a gym bench'],
      mats,
    ],
    diagram: [
      numbersAt([27, 17], [73, 17], [73, 60], [27, 60]),
      pairAt(22, 32, 29),
      pointArrow('move', [18, 29], [8, 29]),
      pointArrow('move', [36, 29], [46, 29]),
      itemAt('bench', 73, 33),
      playerAt(73, 27, 'A', 'A'),
      pairAt(68, 78, 72),
      pairAt(16, 38, 72),
      pointArrow('move', [34, 72], [21, 72]),
    ],
  }),

  drill('conditioning', 'drabinka-i-skoki', {
    numbers: { age: [8, 99], minutes: [8, 12], players: [4, 16], levels: 'bia', intensity: 4 },
    tags: 'drabinka szybkosc skoki koordynacja kopniecie',
    title: ['Drabinka i kopnięcie z wyskoku', 'Ladder and jumping kick'],
    summary: [
      'Szybkie stopy w drabince, a zaraz po nich wyskok z kopnięciem. Łączy rytm, odbicie i pewne lądowanie w postawie.',
      'Quick feet in the ladder, followed at once by a jumping kick. It combines rhythm, take-off and a firm landing in stance.',
    ],
    setup: [
      'Rozłóż płasko drabinkę (1). Dwa metry za nią zaznacz pachołkami miejsce odbicia (2). Cel wskazuje trener: stoi z boku toru i wyciąga dłoń na wysokości pasa ćwiczącego. Grupa czeka w rzędzie przed drabinką.',
      'Lay the ladder flat (1). Two metres beyond it, cone the take-off spot (2). The coach gives the target, standing beside the lane with a hand out at the student’s belt height. The group queue before the ladder.',
    ],
    steps: [
      [
        'Przebiegnij drabinkę z gardą w górze, stawiając w każdym polu obie stopy.',
        'Run the ladder with your guard up, putting both feet in every square.',
      ],
      [
        'Przy pachołkach poderwij jedno kolano i odbij się z drugiej nogi. W pierwszych dwóch przejściach na tym poprzestań.',
        'At the cones drive one knee up and take off from the other leg. For the first two runs, do no more than that.',
      ],
      [
        'W następnych zmień nogi w locie i kopnij w przód nogą odbijającą, tuż przed celem. Wyląduj miękko i zastygnij w postawie na 2 sekundy.',
        'On later runs switch legs in the air and kick forwards with the take-off leg, just short of the target. Land softly and freeze in stance for 2 seconds.',
      ],
      [
        'Wróć marszem obok toru. Zrób 2 serie po 4 przejścia, w drugiej z odbiciem z przeciwnej nogi; między nimi minuta przerwy.',
        'Walk back beside the lane. Do 2 sets of 4 runs, taking off from the other leg in the second, with a minute’s rest between.',
      ],
    ],
    coaching: [
      [
        'W drabince najpierw czysty rytm, potem szybkość. Kto depcze szczeble, niech liczy sobie „raz-dwa”.',
        'In the ladder, clean rhythm comes before speed. Anyone treading on rungs should count “one-two” to themselves.',
      ],
      [
        'Skok idzie w górę, nie w dal. Głośne lądowanie oznacza sztywne kolana albo zmęczenie.',
        'The jump goes up, not along. A loud landing means stiff knees or tiredness.',
      ],
    ],
    easier: [
      [
        'Po drabince zatrzymaj się i kopnij z miejsca, bez wyskoku.',
        'Stop after the ladder and kick from standing, without the jump.',
      ],
    ],
    harder: [
      ['Pokonaj drabinkę bokiem, w postawie walki.', 'Go through the ladder sideways in fighting stance.'],
      [
        'Trener dopiero pod koniec drabinki woła, która noga kopie.',
        'The coach calls the kicking leg only near the end of the ladder.',
      ],
    ],
    mistakes: [
      ['Kopnięcie przed odbiciem, jeszcze z maty.', 'Kicking before the take-off, while still on the mat.'],
      ['Rozrzucanie rąk na boki w locie.', 'Flinging the arms out in the air.'],
    ],
    safety: [
      [
        'Następna osoba rusza, gdy miejsce lądowania jest puste. Zawiniętą drabinkę od razu popraw; przy bólu pięty lub kolana ćwicz bez skoku.',
        'The next person starts only when the landing area is empty. Straighten a rucked ladder at once; with heel or knee pain leave out the jump.',
      ],
    ],
    equipment: [gear.ladder, mats, gear.cones],
    diagram: [
      itemAt('ladder', 33, 62, { rot: 90, color: 'blue' }),
      playerAt(19, 62, 'A', 'A'),
      pointArrow('run', [23, 62], [58, 62]),
      pointArrow('jump', [60, 62], [76, 62]),
      itemAt('target', 80, 62),
      numbersAt([33, 70], [61, 70]),
    ],
  }),

  drill('game', 'wypychanie-z-kregu', {
    numbers: { age: [8, 14], minutes: [8, 12], players: [6, 24], levels: 'bi', intensity: 3 },
    tags: 'gra rownowaga pary sumo dzieci',
    title: ['Małe sumo', 'Little sumo'],
    summary: [
      'Kto wypchnie partnera z kręgu? Prosta walka, w której niska postawa i praca nóg dają więcej niż sama siła.',
      'Who can push their partner out of the ring? A simple contest in which a low stance and footwork count for more than strength.',
    ],
    setup: [
      'Wyklej na środku mat krąg o średnicy 3 m. Wchodzi do niego para o podobnej wadze, reszta siada 2 m od linii. Dla ponad 12 dzieci przygotuj drugi krąg z osobnym sędzią.',
      'Tape a ring 3 m across in the middle of the mats. A pair of similar weight step in and the rest sit 2 m from the line. For more than 12 children make a second ring with its own referee.',
    ],
    steps: [
      [
        'A i B kłaniają się, podchodzą do siebie i na ugiętych nogach opierają dłonie na barkach partnera.',
        'A and B bow, move towards each other and, knees bent, place their hands on each other’s shoulders.',
      ],
      [
        'Na sygnał pchają, starając się wyprowadzić rywala za linię. Wolno też ustąpić w bok i wykorzystać jego napór.',
        'On the signal they push, trying to move the opponent over the line. They may also give way to the side and use the other’s drive.',
      ],
      [
        'Punkt traci ten, kto stanie poza kręgiem albo dotknie maty czymś innym niż stopą. Po 15 sekundach bez rozstrzygnięcia jest remis.',
        'Whoever steps out or touches the mat with anything but a foot loses the point. After 15 seconds with no result it is a draw.',
      ],
      [
        'Po dwóch starciach para kłania się i ustępuje następnej. Widzowie pilnują linii, a w kolejnej turze każdy dostaje innego rywala.',
        'After two bouts the pair bow and make way for the next. The spectators watch the line, and in the next round everyone gets a new opponent.',
      ],
    ],
    coaching: [
      [
        'Podpowiadaj: „biodra nisko, małe kroki”. Kto się prostuje, zaraz jedzie do tyłu.',
        'Prompt: “hips low, small steps”. Whoever stands up tall is soon sliding backwards.',
      ],
      [
        'Zatrzymaj zabawę, gdy ktoś wygra zejściem z linii, i poproś, by pokazał to wszystkim.',
        'Stop the game when someone wins by stepping aside, and ask them to show everyone.',
      ],
    ],
    easier: [
      [
        'Jedno dziecko pcha, a drugie stawia lekki opór i powoli się cofa; bez punktów.',
        'One child pushes while the other resists lightly and backs away slowly, with no scoring.',
      ],
    ],
    harder: [
      ['Silniejszy zaczyna z piętami tuż przy linii.', 'The stronger child starts with heels right by the line.'],
    ],
    mistakes: [
      ['Napieranie opuszczoną głową.', 'Driving in with the head down.'],
      ['Złączone stopy i pchanie samymi rękami.', 'Feet together and pushing with the arms alone.'],
    ],
    safety: [
      [
        'Bez rozbiegu, podcięć, rzutów i chwytania za szyję. Za linią muszą być jeszcze 2 m maty, a po jej przekroczeniu pchanie natychmiast ustaje.',
        'No run-ups, trips, throws or neck holds. There must be 2 m of mat beyond the line, and pushing stops the moment it is crossed.',
      ],
    ],
    equipment: [['taśma lub sznurek do wyznaczenia kręgu', 'tape or cord to mark the ring'], mats],
    diagram: [
      circleZone(50, 47, 15),
      pairAt(38, 62, 47),
      pointArrow('move', [41, 47], [49.5, 47]),
      pointArrow('move', [59, 47], [50.5, 47]),
      playersAt('neutral', ...ringPoints(6, 50, 47, 35)),
      textAt(50, 68, 'Ø 3 m'),
    ],
  }),

  drill('game', 'straznik-skarbu', {
    numbers: { age: [6, 12], minutes: [8, 12], players: [5, 12], levels: 'bi', intensity: 3 },
    tags: 'gra praca-nog unik dzieci zabawa',
    title: ['Strażnik skarbu', 'The treasure guard'],
    summary: [
      'Jeden strażnik broni piłki przed kilkoma śmiałkami. Zabawa w zwody, szybkie wejścia i jeszcze szybsze odskoki.',
      'One guard defends a ball against several raiders. A game of feints, quick entries and even quicker escapes.',
    ],
    setup: [
      'Wyklej krąg o średnicy 4 m i połóż w środku miękką piłkę lub pachołek. Strażnik (S) staje w kręgu, pozostali dookoła, za linią. Nadaj im numery.',
      'Tape a circle 4 m across and put a soft ball or a cone in the middle. The guard (S) stands inside and the others round the outside. Give each of them a number.',
    ],
    steps: [
      [
        'Trener wywołuje dwa numery. Te dzieci krążą przy linii i wbiegają po skarb, gdy zobaczą okazję.',
        'The coach calls two numbers. Those children prowl along the line and dart in for the treasure when they see a chance.',
      ],
      [
        'Strażnik porusza się w postawie walki i stara się dotknąć barku lub pleców intruza. Sam nie może ruszać skarbu ani nad nim stawać.',
        'The guard moves in fighting stance and tries to touch a raider’s shoulder or back. The guard may not move the treasure or stand over it.',
      ],
      [
        'Dotknięty odkłada skarb, wychodzi za linię, robi 3 pajacyki i próbuje znowu. Co 15 sekund trener wywołuje nową dwójkę.',
        'A tagged raider puts the treasure back, steps out, does 3 star jumps and tries again. Every 15 seconds the coach calls a new pair.',
      ],
      [
        'Kto wyniesie skarb niedotknięty, zostaje strażnikiem. Strażnik, który wytrzyma minutę, wygrywa i wskazuje następcę spośród tych, którzy jeszcze nie bronili.',
        'Whoever carries the treasure out untouched becomes the guard. A guard who lasts a minute wins and picks a successor who has not yet had a turn.',
      ],
    ],
    coaching: [
      [
        'Naprowadź atakujących na współpracę: jeden wywabia strażnika, drugi wchodzi za jego plecami.',
        'Lead the raiders towards teamwork: one lures the guard and the other slips in behind.',
      ],
      [
        'Strażnik wraca do skarbu po każdym wypadzie. Jeśli goni jedną osobę, zapytaj: „a gdzie jest druga?”.',
        'The guard returns to the treasure after every sortie. If they chase one raider, ask: “and where is the other?”',
      ],
    ],
    easier: [
      [
        'Atakuje jedno dziecko i wystarczy, że dotknie skarbu.',
        'One child raids at a time and need only touch the treasure.',
      ],
    ],
    harder: [
      [
        'Atakujący także poruszają się wyłącznie w postawie walki.',
        'The raiders too may move only in fighting stance.',
      ],
      ['W większym kręgu strażnik pilnuje dwóch skarbów.', 'In a larger circle the guard watches two treasures.'],
    ],
    mistakes: [
      ['Wbieganie prosto na strażnika, bez zwodu.', 'Running straight at the guard with no feint.'],
      [
        'Schylanie się po piłkę na prostych nogach, bez patrzenia wokół.',
        'Stooping for the ball on straight legs without looking round.',
      ],
    ],
    safety: [
      [
        'W kręgu jest najwyżej dwoje atakujących, a po skarb schyla się ten, kto był pierwszy, żeby nie zderzyć się głowami. Nie wolno rzucać się na piłkę ani jej kopać.',
        'At most two raiders are in the circle, and only the first to arrive bends for the treasure, so heads cannot clash. No diving on the ball or kicking it.',
      ],
    ],
    equipment: [
      ['miękka piłka lub pachołek', 'one soft ball or cone'],
      ['taśma do wyznaczenia kręgu', 'tape to mark the circle'],
      mats,
    ],
    diagram: [
      circleZone(50, 50, 20),
      itemAt('ball', 50, 50),
      playerAt(47, 39, 'B', 'S'),
      pointArrow('move', [51, 38], [60, 41]),
      playersAt('A', [50, 20], [79, 41], [68, 75], [32, 75], [21, 41]),
      pointArrow('run', [75, 43], [55, 49]),
      pointArrow('run', [34, 71], [47, 54]),
    ],
  }),

  drill('game', 'krol-maty', {
    numbers: { age: [7, 14], minutes: [12, 18], players: [8, 24], levels: 'bi', intensity: 3 },
    tags: 'turniej dotyk fair-play dystans dzieci',
    title: ['Król maty', 'King of the mat'],
    summary: [
      'Krótkie pojedynki na dotknięcie barku. Zwycięzca zostaje na polu, a pokonany zaraz dostaje nową szansę na sąsiednim.',
      'Short duels for a touch on the shoulder. The winner stays on, and the loser gets a fresh chance in the next square straight away.',
    ],
    setup: [
      'Wyklej cztery pola 3 × 3 m, z przejściami między nimi. Na każdym staje para, a sędzia (S) ze stoperem pośrodku. Pozostali czekają przy zewnętrznych bokach pól i liczą punkty.',
      'Tape four 3 × 3 m squares with walkways between them. A pair stand in each, and the referee (S) in the centre with a stopwatch. The others wait along the outer sides and keep score.',
    ],
    steps: [
      [
        'Na sygnał pary kłaniają się i ruszają do siebie. Punkt daje dotknięcie otwartą dłonią barku rywala albo jego wyjście z pola.',
        'On the signal the pairs bow and close in. A point is scored by touching the opponent’s shoulder with an open hand, or when the opponent steps out.',
      ],
      [
        'Dotknięty sam podnosi rękę, po czym oboje wracają na miejsca. Walka trwa do 3 punktów, najwyżej 45 sekund; remis rozstrzyga „papier, kamień, nożyce”.',
        'Whoever is touched raises a hand, and both return to their places. A bout goes to 3 points or 45 seconds; rock, paper, scissors settles a tie.',
      ],
      [
        'Zwycięzca zostaje jako król. Pokonany kłania się i idzie do kolejki przy następnym polu, zgodnie z ruchem wskazówek zegara; wchodzi pierwszy czekający.',
        'The winner stays as king. The loser bows and joins the queue at the next square clockwise; the first in line steps in.',
      ],
      [
        'Po trzech wygranych z rzędu król schodzi niepokonany i na pole wchodzi nowy zawodnik. Po 10–12 rundach wyróżnij królów i tych, którzy najuczciwiej przyznawali punkty.',
        'After three wins in a row the king retires unbeaten and someone new steps in. After 10–12 rounds praise the kings and those who were most honest in giving points.',
      ],
    ],
    coaching: [
      [
        'Szukaj wejścia i natychmiastowego wyjścia. Gdy para stoi i macha rękami, rozsuń ją na dwa kroki.',
        'Look for an entry and an immediate exit. If a pair stand still flailing, move them two steps apart.',
      ],
      [
        'Zauważaj, kto przegrywa kilka razy z rzędu, i skieruj go do rywala o podobnym zasięgu.',
        'Notice who loses several times running and send them to an opponent of similar reach.',
      ],
    ],
    easier: [
      [
        'Przez pół walki jedno dziecko tylko atakuje, a drugie tylko unika; potem odwrotnie.',
        'For half the bout one child only attacks and the other only dodges; then the reverse.',
      ],
    ],
    harder: [['Król może zdobywać punkty wyłącznie słabszą ręką.', 'The king may score only with the weaker hand.']],
    mistakes: [
      ['Cofanie się po prostej aż za linię.', 'Backing away in a straight line and out of the square.'],
      ['Kłótnia o punkt zamiast powtórzenia akcji.', 'Arguing over a point instead of replaying it.'],
    ],
    safety: [
      [
        'Ręka nie idzie wyżej niż bark, a dotknięcie nie jest klapsem. Za ruch w stronę twarzy, chwyt lub pchnięcie sędzia przerywa walkę.',
        'Hands go no higher than the shoulder, and a touch is not a slap. The referee stops the bout for any move at the face, grab or push.',
      ],
    ],
    equipment: [['taśma do wyznaczenia pól', 'tape to mark the squares'], mats, gear.stopwatch],
    diagram: [
      rowPoints([13, 57], [15, 59]).map(([x, y]) => [rectZone(x, y, 30, 30), pairAt(x + 3, x + 27, y + 15)]),
      playerAt(50, 52, 'coach', 'S'),
      pointArrow('move', [19, 30], [27.5, 30]),
      pointArrow('move', [37, 30], [28.5, 30]),
      textAt(50, 8, '3 × 3 m'),
    ],
  }),

  drill('game', 'sztafeta-techniczna', {
    numbers: { age: [6, 14], minutes: [10, 15], players: [8, 24], levels: 'bi', intensity: 4 },
    tags: 'sztafeta zespol technika przewrot dzieci',
    title: ['Sztafeta techniczna', 'The technique relay'],
    summary: [
      'Przewrót, slalom w postawie i ciosy w tarczę na jednym torze. Drużyna wygrywa dopiero wtedy, gdy jest i szybka, i dokładna.',
      'A roll, a slalom in stance and punches on a pad in one lane. A team wins only by being both quick and accurate.',
    ],
    setup: [
      'Zbuduj dwa takie same tory; rysunek pokazuje jeden. Na każdym: mata (1), dwa pachołki (2) i tarcza (3), którą trzyma trener lub starszy pomocnik. Pozostałymi pachołkami zaznacz start. Drużyny stają w rzędach.',
      'Build two identical lanes; the picture shows one. Each has a mat (1), two cones (2) and a pad (3) held by the coach or an older helper. Mark the start with the other cones. The teams stand in file.',
    ],
    steps: [
      [
        'Dobiegnij do maty (1), zatrzymaj się w przysiadzie i zrób przewrót w przód, z brodą przy mostku.',
        'Run to the mat (1), stop in a squat and do a forward roll, chin to chest.',
      ],
      [
        'Omiń oba pachołki (2) slalomem, krokiem dostawnym i z gardą w górze.',
        'Weave round both cones (2) with shuffle steps, guard up.',
      ],
      [
        'Stań przed tarczą (3) i zadaj 4 ciosy proste, ostatni z okrzykiem. Wróć biegiem obok toru i klepnij w dłoń następną osobę.',
        'Stop at the pad (3) and throw 4 straight punches, the last with a shout. Run back beside the lane and tag the next person’s hand.',
      ],
      [
        'Pierwsze przejście jest próbne. Potem rozegrajcie 3 wyścigi: jeden punkt dostaje drużyna szybsza, a dwa dokładniejsza.',
        'The first run is a practice. Then hold 3 races: the faster team gets one point and the more accurate team two.',
      ],
    ],
    coaching: [
      [
        'Przed wyścigiem powiedz, co tym razem oceniasz, np. gardę w slalomie. Jedną rzecz dzieci zapamiętają.',
        'Before a race say what you are judging this time, such as the guard in the slalom. Children can remember one thing.',
      ],
      [
        'Trzymający tarczę liczy tylko ciosy zadane z postawy, po zatrzymaniu.',
        'The pad holder counts only punches thrown from a stance, after stopping.',
      ],
    ],
    easier: [
      ['Zamiast przewrotu przeturlaj się bokiem jak naleśnik.', 'Replace the forward roll with a sideways log roll.'],
    ],
    harder: [
      [
        'Przy tarczy wykonaj kombinację: dwa ciosy i kopnięcie frontalne.',
        'At the pad throw a combination: two punches and a front kick.',
      ],
      [
        'Slalom pokonuj bokiem, a trener po drodze każe zmienić nogę wykroczną.',
        'Take the slalom sideways, switching the lead leg when the coach calls.',
      ],
    ],
    mistakes: [
      ['Uderzanie w tarczę z rozpędu.', 'Hitting the pad on the run.'],
      ['Start przed klepnięciem w dłoń.', 'Setting off before the hand tag.'],
    ],
    safety: [
      [
        'Przewrót robi się z miejsca, bez opierania głowy, i tylko jeśli dziecko już go umie; pozostali się turlają. Drogi powrotne biegną po zewnętrznych stronach torów.',
        'The roll is done from a standstill, with no weight on the head, and only by children who already know it; the rest log-roll. Return routes run outside the lanes.',
      ],
    ],
    equipment: [mats, counted(['tarcze', 'pads'], 2), counted(gear.cones, 8)],
    diagram: [
      playersAt('A', ...rowPoints([10], [45, 37, 29, 21])),
      itemAt('mat', 30, 45),
      itemsAt('cone', [52, 45], [66, 45]),
      itemAt('target', 88, 45),
      numbersAt([30, 33], [59, 33], [88, 33]),
      pointArrow('run', [14, 45], [30, 45], [42, 45], [52, 39], [66, 51], [75, 46], [84, 45]),
      pointArrow('run', [88, 51], [78, 62], [26, 62], [12, 50]),
    ],
  }),

  drill('cooldown', 'mokuso-oddech', {
    numbers: { age: [6, 99], minutes: [3, 5], players: [1, 30], levels: 'bia', intensity: 1 },
    tags: 'oddech cisza ceremonia wyciszenie dzieci',
    familySafe: true,
    title: ['Mokuso: chwila ciszy', 'Mokuso: a moment of silence'],
    summary: [
      'Trening kończy się w siadzie, ciszą i ukłonem. Oddech zwalnia, a emocje z walki zostają na macie.',
      'Training ends seated, with silence and a bow. The breath slows and the emotions of the bout stay on the mat.',
    ],
    setup: [
      'Grupa poprawia stroje i siada w równych rzędach, twarzą do trenera, w seiza, czyli na piętach. Poza matą podłóż pod kolana złożony ręcznik.',
      'The group straighten their kit and sit in even rows facing the coach, in seiza, that is, on their heels. Off the mat, put a folded towel under the knees.',
    ],
    steps: [
      [
        'Wyprostuj plecy, połóż dłonie na udach i opuść barki. Na komendę „mokuso” przymknij oczy.',
        'Sit tall, rest your hands on your thighs and drop your shoulders. On the command “mokuso” lower your eyelids.',
      ],
      [
        'Wdychaj nosem na trzy, wydychaj na pięć. Pierwsze 4 oddechy trener liczy półgłosem.',
        'Breathe in through the nose for three and out for five. The coach counts the first 4 breaths in a low voice.',
      ],
      [
        'Przez minutę oddychaj w ciszy i licz wydechy. Jeśli się zgubisz, spokojnie zacznij od jednego.',
        'Breathe in silence for a minute, counting your out-breaths. If you lose count, calmly start again from one.',
      ],
      [
        'Na „mokuso yame” otwórz oczy. Na „rei” połóż dłonie na macie i ukłoń się trenerowi, a potem partnerom.',
        'On “mokuso yame” open your eyes. On “rei” place your hands on the mat and bow to the coach, then to your partners.',
      ],
    ],
    coaching: [
      [
        'Siedź tak samo nieruchomo, jak oczekujesz od grupy. Chichot przeczekaj, zamiast przerywać ciszę uwagą.',
        'Sit as still as you expect the group to. Wait out a giggle rather than break the silence with a remark.',
      ],
      [
        'Nowym osobom wyjaśnij wcześniej, że ukłon to podziękowanie za wspólny trening.',
        'Explain to newcomers beforehand that the bow is a thank-you for training together.',
      ],
    ],
    easier: [
      [
        'Usiądź skrzyżnie i pozostań w ciszy przez 5 oddechów, z otwartymi oczami.',
        'Sit cross-legged and stay silent for 5 breaths, eyes open.',
      ],
    ],
    harder: [
      [
        'Wydłuż ciszę do 3 minut i odtwórz w myślach jedną dzisiejszą technikę.',
        'Extend the silence to 3 minutes and replay one of today’s techniques in your mind.',
      ],
    ],
    mistakes: [
      ['Sztywne siedzenie na wstrzymanym oddechu.', 'Sitting rigidly with the breath held.'],
      ['Wstawanie, zanim skończy się ukłon.', 'Getting up before the bow is over.'],
    ],
    safety: [
      [
        'Po mocnym wysiłku najpierw pochodź. Przy bólu kolan lub kostek siedź skrzyżnie, a ze zdrętwiałymi stopami wstawaj dopiero, gdy wróci czucie.',
        'After hard work, walk about first. Sit cross-legged if knees or ankles hurt, and if your feet go numb wait for the feeling to return before standing.',
      ],
    ],
    equipment: [['maty lub ręczniki', 'mats or towels']],
    diagram: [playersAt('A', ...rowPoints([23, 41, 59, 77], [58, 77])), playerAt(50, 24, 'coach', 'T')],
  }),

  drill('cooldown', 'rozciaganie-w-parach', {
    numbers: { age: [8, 99], minutes: [6, 10], players: [2, 30], levels: 'bia', intensity: 1 },
    tags: 'rozciaganie pary elastycznosc wyciszenie biodra',
    title: ['Rozciąganie z partnerem', 'Stretching with a partner'],
    summary: [
      'Trzy spokojne pozycje na uda, biodra i plecy. Partner tylko podtrzymuje, a o zakresie decyduje osoba rozciągana.',
      'Three calm positions for thighs, hips and back. The partner only supports; the person being stretched decides how far.',
    ],
    setup: [
      'Pary podobnego wzrostu siadają na matach. A się rozciąga, B pomaga, jeśli A zgadza się na dotyk. Ustalcie dwa hasła: „dalej” i „stop”. Numery na rysunku to kolejne pozycje.',
      'Pairs of similar height sit on the mats. A stretches and B helps, provided A agrees to be touched. Settle on two words: “more” and “stop”. The numbers in the picture are the positions in order.',
    ],
    steps: [
      [
        'Pozycja 1, tył uda: A leży na plecach i sam unosi prawie prostą nogę. B podtrzymuje ją pod piętą przez 20 sekund. Potem druga noga.',
        'Position 1, back of the thigh: A lies face up and raises an almost straight leg unaided. B supports it under the heel for 20 seconds. Then the other leg.',
      ],
      [
        'Pozycja 2, biodra: A siedzi ze złączonymi podeszwami i pozwala kolanom opaść. B siada plecami do jego pleców i przez 30 sekund służy za oparcie.',
        'Position 2, hips: A sits with soles together and lets the knees fall open. B sits back to back with A and acts as a backrest for 30 seconds.',
      ],
      [
        'Pozycja 3, plecy: A siada na piętach i wyciąga ręce w przód. Chwyta przedramiona klęczącego przed nim B i sam cofa biodra na 30 sekund.',
        'Position 3, back: A sits on the heels and reaches forwards, holds the forearms of B, who kneels in front, and draws the hips back for 30 seconds.',
      ],
      [
        'Z każdej pozycji wychodźcie powoli, na hasło A. Po trzeciej zamieńcie się rolami.',
        'Come out of each position slowly, on A’s word. After the third, swap roles.',
      ],
    ],
    coaching: [
      [
        'Pomocnik patrzy na twarz partnera, a nie na sąsiednią parę. Grymas znaczy tyle samo co „stop”.',
        'The helper watches the partner’s face, not the next pair. A wince means the same as “stop”.',
      ],
      [
        'Jeśli w pozycji 1 biodro odrywa się od maty, noga jest za wysoko.',
        'If the hip lifts off the mat in position 1, the leg is too high.',
      ],
    ],
    easier: [
      [
        'Rozciągaj się samodzielnie, z pasem założonym na stopę; partner tylko odlicza czas.',
        'Stretch by yourself with a belt round the foot while your partner just keeps time.',
      ],
    ],
    harder: [
      [
        'W pozycji 1 przez 5 sekund lekko naciskaj piętą na dłonie partnera, rozluźnij się i sam unieś nogę odrobinę wyżej.',
        'In position 1 press your heel lightly into your partner’s hands for 5 seconds, relax and lift the leg a little higher yourself.',
      ],
    ],
    mistakes: [
      ['Pulsowanie nogą partnera.', 'Bouncing the partner’s leg.'],
      [
        'Znoszenie bólu, żeby nie wypaść gorzej od innych.',
        'Putting up with pain so as not to look worse than others.',
      ],
    ],
    safety: [
      [
        'Nie naciskamy na kolana ani plecy i nie siadamy na partnerze. Ma być czuć ciągnięcie, nie ból; świeżo naciągniętego mięśnia się nie rozciąga.',
        'Never press on knees or back, or sit on a partner. It should pull, not hurt; a freshly strained muscle is not stretched.',
      ],
    ],
    equipment: [mats],
    diagram: [pairAt(22, 32, 33), pairAt(69, 76, 33), pairAt(45, 55, 72), numbersAt([27, 23], [72.5, 23], [50, 62])],
  }),

  drill('cooldown', 'kata-w-zwolnionym-tempie', {
    numbers: { age: [9, 99], minutes: [4, 6], players: [1, 30], levels: 'bia', intensity: 1 },
    tags: 'kata wolne-tempo oddech skupienie wyciszenie',
    familySafe: true,
    title: ['Kata w zwolnionym tempie', 'Kata in slow motion'],
    summary: [
      'Dobrze znana forma wykonana trzy razy wolniej i bez siły. Tętno opada, a na wierzch wychodzą szczegóły, które gubi szybkość.',
      'A well-known form done three times slower and without force. The pulse falls, and details that speed hides come to the surface.',
    ],
    setup: [
      'Ćwiczący stają w szeregu, co 2 m, twarzą do trenera. Wybierz formę, którą znają wszyscy, albo pierwsze osiem jej ruchów.',
      'Students stand in a row 2 m apart, facing the coach. Choose a form that everyone knows, or its first eight moves.',
    ],
    steps: [
      [
        'Cofnij się o dwa kroki, żeby mieć przed sobą wolną matę. Zapamiętaj to miejsce, ukłoń się i weź 3 spokojne oddechy w postawie gotowości.',
        'Take two steps back to have clear mat ahead. Note the spot, bow and take 3 calm breaths in ready stance.',
      ],
      [
        'Wykonaj formę razem z trenerem, po około 5 sekund na ruch: wdech przy przygotowaniu, wydech przy technice. Okrzyk zastąp dłuższym wydechem.',
        'Do the form with the coach, about 5 seconds to a move: in as you prepare, out on the technique. Replace the shout with a longer out-breath.',
      ],
      [
        'Powtórz ją bez liczenia i myśl tylko o jednym: jak ciężar przechodzi ze stopy na stopę.',
        'Repeat it without a count, thinking of one thing only: how the weight passes from foot to foot.',
      ],
      [
        'Zostań w ostatniej pozycji na 2 oddechy. Wróć do postawy gotowości, sprawdź, jak daleko jesteś od miejsca startu, i ukłoń się.',
        'Stay in the last position for 2 breaths. Return to ready stance, see how far you are from where you began, and bow.',
      ],
    ],
    coaching: [
      [
        'Ręka i noga kończą ruch razem. W wolnym tempie od razu widać, która się spieszy.',
        'Hand and foot finish together. At this pace it is obvious which one is hurrying.',
      ],
      [
        'Nie poprawiaj w trakcie. Zapamiętaj, na którym obrocie grupa się chwieje, i wróć do niego na następnym treningu.',
        'Do not correct during the form. Note which turn makes the group wobble and come back to it next session.',
      ],
    ],
    easier: [
      [
        'Wykonuj w miejscu same techniki rąk, patrząc na trenera.',
        'Do only the hand techniques on the spot, watching the coach.',
      ],
    ],
    harder: [
      [
        'Wykonaj formę w lustrzanym odbiciu, zaczynając w przeciwną stronę.',
        'Do the form in mirror image, starting to the opposite side.',
      ],
    ],
    mistakes: [
      ['Wolne techniki, ale szybkie, „spadające” kroki.', 'Slow techniques but quick, falling steps.'],
      ['Napinanie całego ciała jak w ćwiczeniu siłowym.', 'Tensing the whole body as if in a strength exercise.'],
    ],
    safety: [
      [
        'Stój wyżej niż zwykle i obracaj stopę razem z kolanem. Kopnięcia rób nisko, a skoki zastąp krokiem; w domu odsuń meble.',
        'Stand higher than usual and turn the foot with the knee. Keep kicks low and replace jumps with a step; at home, move the furniture back.',
      ],
    ],
    equipment: [mats],
    diagram: [
      playerAt(50, 20, 'coach', 'T'),
      [20, 40, 60, 80].map((x) => [playerAt(x, 48), pointArrow('move', [x, 52], [x, 66])]),
    ],
  }),

  drill('cooldown', 'krag-podsumowania', {
    numbers: { age: [6, 99], minutes: [4, 8], players: [3, 30], levels: 'bia', intensity: 1 },
    tags: 'refleksja automasaz krag podsumowanie dzieci',
    familySafe: true,
    title: ['Krąg na zakończenie', 'The closing circle'],
    summary: [
      'Mała piłka rozmasowuje zmęczone mięśnie, a każdy mówi jedno zdanie o treningu. Trener słyszy, co grupa z niego wynosi.',
      'A small ball kneads tired muscles while everyone says one sentence about the session. The coach hears what the group is taking away.',
    ],
    setup: [
      'Wszyscy, razem z trenerem, siadają w kręgu na matach. Każdy ma małą piłkę, np. tenisową.',
      'Everyone, the coach included, sits in a circle on the mats. Each has a small ball, such as a tennis ball.',
    ],
    steps: [
      [
        'Połóż piłkę pod stopą i wolno roluj od pięty do palców, po 30 sekund na stronę. W tym czasie trener pyta: „Co ci dziś wyszło lepiej niż ostatnio?”.',
        'Put the ball under one foot and roll slowly from heel to toes, 30 seconds a side. Meanwhile the coach asks: “What went better today than last time?”',
      ],
      [
        'Przenieś piłkę na udo i zataczaj nią dłonią małe kółka. Trener odpowiada pierwszy, jednym zdaniem.',
        'Move the ball to your thigh and roll it in small circles with your palm. The coach answers first, in one sentence.',
      ],
      [
        'Głos idzie po kręgu; kto nie chce mówić, daje znak sąsiadowi. Słuchający masują drugie udo, a potem przedramiona.',
        'The turn passes round the circle; anyone who would rather not speak nods to their neighbour. Listeners massage the other thigh and then the forearms.',
      ],
      [
        'Trener nazywa jedną rzecz, która udała się całej grupie, i zapowiada następny trening. Odłóżcie piłki i podziękujcie sobie ukłonem.',
        'The coach names one thing the whole group did well and says what comes next time. Put the balls away and thank each other with a bow.',
      ],
    ],
    coaching: [
      [
        'Na „wszystko” albo „nie wiem” odpowiedz wyborem: „bardziej pady czy praca nóg?”.',
        'Answer “everything” or “I don’t know” with a choice: “more the falls or the footwork?”',
      ],
      [
        'Dziękuj za wypowiedź i jej nie oceniaj. Skargą na ból lub kolegę zajmij się zaraz po zajęciach, na boku.',
        'Thank each speaker without judging. Take up a complaint about pain or a partner straight after class, to one side.',
      ],
    ],
    easier: [
      [
        'Zamiast mówić, każdy pokazuje kciukiem, jak mu się dziś ćwiczyło.',
        'Instead of speaking, everyone shows with a thumb how the session went.',
      ],
    ],
    harder: [
      [
        'Dodaj podziękowanie dla partnera za konkretną pomoc.',
        'Add a thank-you to a partner for one specific bit of help.',
      ],
    ],
    mistakes: [
      ['Odbijanie i podrzucanie piłki, gdy ktoś mówi.', 'Bouncing or tossing the ball while someone is speaking.'],
      ['Zamiana kręgu w wykład trenera.', 'Turning the circle into a lecture by the coach.'],
    ],
    safety: [
      [
        'Masujemy tylko siebie i tylko mięśnie, omijając siniaki, stawy i szyję. Przed wstaniem zbierz piłki, żeby nikt na nie nie nadepnął.',
        'Massage only yourself and only muscle, avoiding bruises, joints and the neck. Collect the balls before standing so that nobody treads on one.',
      ],
    ],
    equipment: [onePerPerson(['małe piłki', 'small balls']), mats],
    diagram: null,
  }),
];
