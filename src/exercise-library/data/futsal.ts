/*
 * Builds a list of bilingual futsal exercises from a local builder that holds the sport's common
 * numbers, equipment and safety note. Unlike those three, the setup is written out in each entry,
 * because distances and group sizes change from one exercise to the next. Many entries reuse one
 * basic drawing of a coned area with two players, either as it stands or with yellow zones laid
 * over it, and the rest draw their own positions. The builder and the basic drawing are constants
 * read while the array is being built, so both must be defined before it.
 */
import { conesAt, exerciseAuthoring, playerAt, playersAt, pointArrow, rectZone } from '../notation';

/**
 * Every entry takes its numbers, equipment and safety from here, as none gives its own. A new
 * exercise therefore has to work with balls, cones and bibs and keep within 5 to 10 minutes, or
 * state its own values. The games do: three rounds of two minutes come to 6 minutes of play. The
 * safety note also sets rules that steps build on. Contact and slide tackles are ruled out, so the
 * passing game lets defenders win the ball only by interception. The order to stop for a stray
 * ball matters because several pairs may be working side by side.
 */
const drill = exerciseAuthoring('futsal', 'futsal', {
  numbers: { age: [8, 18], minutes: [5, 10], players: [4, 16], levels: 'bi', intensity: 2 },
  equipment: [['piłki futsalowe, pachołki i narzutki', 'futsal balls, cones and bibs']],
  safety: [
    [
      'Sprawdź, czy podłoga nie jest śliska, i zostaw wolny pas przy ścianach. Gramy bez wślizgów i kontaktu. Gdy na pole wpadnie cudza piłka, wszyscy stają.',
      'Check that the floor has grip and leave free space by the walls. Play without slide tackles or contact. If another ball rolls into the area, everyone stops.',
    ],
  ],
});

/**
 * The cones enclose x 20 to 80 and y 25 to 75, with the centre at 50, 50. A and B stand 20 units
 * either side of it, and the arrow runs from 35 to 65 so that it stops 5 units short of each
 * player. The drawing has no fixed scale: it serves partners standing 4, 6 or 8 m apart, so real
 * distances must be read from the setup text. Five entries use the array directly and four place
 * it beside extra zones. Those zones are positioned against these coordinates, so moving a cone or
 * player here means checking all four.
 */
const futsalSharedDiagram = [
  conesAt([20, 25], [80, 25], [20, 75], [80, 75]),
  playerAt(30, 50),
  playerAt(70, 50, 'B'),
  pointArrow('pass', [35, 50], [65, 50]),
];

/**
 * Where zones are added, the shared drawing goes in as one element and is not spread, so the
 * diagram is an array inside an array and whatever reads it has to accept that nesting. Overlays
 * are fitted by number: the gates at y 20 and 68, each 12 high, have centres at 26 and 74, which
 * is 24 either side of B at y 50. The neutral strip covers y 10 to 25 and so ends on the upper
 * cone line. The three games show only A and B for whole teams, which is why their setups call the
 * picture a general layout.
 */
export default [
  drill('warmup', 'stop-pod-podeszwa', {
    title: ['Stop pod podeszwą', 'Stop it with the sole'],
    summary: [
      'Stopy oswajają się z piłką, która szybko sunie po parkiecie.',
      'The feet get used to a ball that runs fast on the floor.',
    ],
    setup: [
      'Para z jedną piłką zajmuje pole z czterech pachołków, długie na dziesięć metrów.',
      'A pair with one ball takes an area of four cones, ten metres long.',
    ],
    steps: [
      [
        'Prowadź piłkę truchtem po swojej połowie. Na hasło partnera „stop” zatrzymaj ją podeszwą.',
        'Jog with the ball around your half. When your partner calls “stop”, halt it with your sole.',
      ],
      [
        'Po trzech zatrzymaniach podaj i teraz ty dawaj hasła. Zróbcie po sześć kolejek, zmieniając nogę.',
        'After three stops, pass and take over the calling. Have six turns each, changing feet every time.',
      ],
    ],
    coaching: [
      [
        'Na piłce spoczywa lekko przód stopy, a ciężar ciała zostaje na drugiej nodze.',
        'The front of the foot rests lightly on the ball while the weight stays on the other leg.',
      ],
    ],
    diagram: futsalSharedDiagram,
  }),

  drill('warmup', 'lustro-z-pilka', {
    title: ['Lustro z piłką', 'Mirror dribbling'],
    summary: [
      'Naśladowanie partnera odrywa wzrok od własnych stóp.',
      'Copying a partner takes the eyes off your own feet.',
    ],
    setup: [
      'A i B stają przodem do siebie, cztery metry od siebie, każdy ze swoją piłką.',
      'A and B face each other four metres apart, each with a ball.',
    ],
    steps: [
      [
        'Jako A tocz piłkę podeszwą w bok, cofaj ją i zatrzymuj. Jako B powtarzaj każdy ruch jak w lustrze.',
        'As A, roll the ball sideways with your sole, drag it back and stop it. As B, mirror every move.',
      ],
      [
        'Po trzydziestu sekundach wymieńcie się piłkami, podając po ziemi, i zmieńcie role. Zróbcie sześć rund.',
        'After thirty seconds, swap balls with a pass along the floor and change roles. Do six rounds.',
      ],
    ],
    coaching: [
      [
        'Prowadzący nie ma zgubić partnera, więc zwalnia, gdy ten musi patrzeć pod nogi.',
        'The leader is not trying to lose their partner, and slows down if the partner has to look at the floor.',
      ],
    ],
    diagram: futsalSharedDiagram,
  }),

  drill('technique', 'podanie-i-przyjecie-podeszwa', {
    title: ['Podanie i przyjęcie podeszwą', 'Pass and sole control'],
    summary: [
      'Dwa kontakty, z których składa się większość gry w hali.',
      'The two touches that make up most of the indoor game.',
    ],
    setup: [
      'Partnerzy stają na środku pola, sześć metrów od siebie; piłkę ma A.',
      'Partners stand six metres apart in the middle of the area; A has the ball.',
    ],
    steps: [
      [
        'Podaj płasko wewnętrzną częścią stopy. Przyjmując, nakryj piłkę podeszwą i wytocz ją lekko po skosie.',
        'Pass flat with the inside of the foot. To receive, trap the ball under your sole and roll it out at an angle.',
      ],
      [
        'Odegraj drugim kontaktem. Wymieńcie dwadzieścia podań prawą nogą i dwadzieścia lewą, po dwa razy.',
        'Pass back with your second touch. Make twenty passes with the right foot and twenty with the left, twice over.',
      ],
    ],
    coaching: [
      [
        'Palce w górę, pięta nisko: jeśli piłka przechodzi pod butem, stopa jest za wysoko.',
        'Toes up and heel low: if the ball slips under the shoe, the foot is too high.',
      ],
    ],
    diagram: futsalSharedDiagram,
  }),

  drill('technique', 'pierwszy-kontakt-w-bramke', {
    title: ['Przyjęcie przez bramkę', 'First touch through a gate'],
    summary: [
      'Przyjęcie od razu wynosi piłkę na wolne miejsce.',
      'The first touch takes the ball straight into space.',
    ],
    setup: [
      'Dwa metry w lewo i w prawo od B ustaw bramki z pachołków; A podaje z naprzeciwka.',
      'Set a cone gate two metres to either side of B; A serves from the opposite end.',
    ],
    steps: [
      [
        'Podaj do B i zawołaj „lewa” lub „prawa”. Jako B przetocz piłkę podeszwą przez tę bramkę jednym ruchem.',
        'Pass to B and call “left” or “right”. As B, roll the ball through that gate with one touch of the sole.',
      ],
      [
        'Dobiegnij do piłki, odegraj ją i wróć na środek. Zmieniajcie się co osiem podań, po trzy razy.',
        'Follow the ball, pass it back and return to the middle. Swap every eight passes, three times each.',
      ],
    ],
    coaching: [
      [
        'Ciało rusza w stronę bramki razem z piłką, bez zatrzymania między przyjęciem a pierwszym krokiem.',
        'The body sets off for the gate with the ball, with no pause between the touch and the first step.',
      ],
    ],
    diagram: [futsalSharedDiagram, rectZone(60, 20, 18, 12, 'yellow'), rectZone(60, 68, 18, 12, 'yellow')],
  }),

  drill('technique', 'klepka-i-ruch', {
    title: ['Klepka i wyjście na pozycję', 'Wall pass and move'],
    summary: ['Kto podał, ten biegnie i dostaje piłkę z powrotem.', 'Whoever passes runs on and gets the ball back.'],
    setup: [
      'Dwie osoby stają dwanaście metrów od siebie, trzecia z boku, w połowie drogi.',
      'Two players stand twelve metres apart, with a third halfway and off to one side.',
    ],
    steps: [
      [
        'Podaj do osoby z boku i wybiegnij po skosie, oddalając się od niej. Odbierz piłkę odegraną bez przyjęcia.',
        'Pass to the side player and run forward at an angle away from them. Collect their first-time return.',
      ],
      [
        'Oddaj ją osobie z naprzeciwka i wróć; teraz klepkę gra ona. Co osiem akcji zmieniajcie odgrywającego.',
        'Give it to the player opposite and jog back while they take their turn. Change the wall every eight goes.',
      ],
    ],
    coaching: [
      [
        'Odegranie ma trafić tam, gdzie biegnący będzie za dwa kroki, a nie tam, gdzie jest.',
        'The return goes where the runner will be in two strides, not where they are now.',
      ],
    ],
    diagram: [
      playersAt('A', [25, 60], [50, 30], [75, 60]),
      pointArrow('pass', [30, 55], [45, 35]),
      pointArrow('move', [25, 60], [50, 75]),
    ],
  }),

  drill('technique', 'dwa-niskie-cele', {
    title: ['Strzał w dwa niskie cele', 'Two low targets'],
    summary: [
      'Płaski, mierzony strzał tam, gdzie bramkarzowi najtrudniej.',
      'A low, placed shot where a keeper finds it hardest.',
    ],
    setup: [
      'Osiem metrów od A ustaw dwa cele, każdy szeroki na metr; B staje przed nimi.',
      'Set two targets, each a metre wide, eight metres from A; B stands in front of them.',
    ],
    steps: [
      [
        'Podaj do B, który odgrywa i odchodzi za linię boczną. Dopiero wtedy nazwij cel i strzel po ziemi.',
        'Pass to B, who lays it back and steps off to the side. Only then name a target and shoot along the floor.',
      ],
      [
        'Oddaj sześć strzałów, po trzy każdą nogą, i zamień się z B. Policzcie trafienia w trzech seriach.',
        'Take six shots, three with each foot, then swap with B. Count your hits over three sets.',
      ],
    ],
    coaching: [
      [
        'Gdy piłka się podrywa, każ postawić nogę bliżej niej i pochylić się nad nią.',
        'If the ball lifts, have the player plant the standing foot closer and lean over it.',
      ],
    ],
    diagram: [futsalSharedDiagram, rectZone(77, 30, 10, 12, 'yellow'), rectZone(77, 60, 10, 12, 'yellow')],
  }),

  drill('tactics', 'trojkat-wsparcia', {
    title: ['Trójkąt wsparcia', 'The support triangle'],
    summary: ['Osoba z piłką zawsze ma dwie drogi podania.', 'The player on the ball always has two ways to pass.'],
    setup: [
      'Trójka z piłką ustawia się w trójkąt: dwie osoby szeroko, jedna pośrodku, wyżej.',
      'Three players with a ball form a triangle: two wide and one central, further up.',
    ],
    steps: [
      [
        'Przenieście piłkę z boku na bok przez osobę środkową. Przed każdym przyjęciem zróbcie dwa kroki do piłki.',
        'Move the ball from side to side through the central player. Take two steps towards it before receiving.',
      ],
      [
        'Co czwarte podanie poprowadź piłkę w nowe miejsce, a partnerzy odbudują trójkąt. Grajcie trzy razy po dwie minuty.',
        'Every fourth pass, dribble to a new spot while the others rebuild the triangle. Play three two-minute rounds.',
      ],
    ],
    coaching: [
      [
        'Osoba z piłką powinna widzieć oboje partnerów naraz, jednego po lewej, drugiego po prawej.',
        'The player on the ball should see both partners at once, one to the left and one to the right.',
      ],
    ],
    diagram: [
      playersAt('A', [25, 70], [50, 25], [75, 70]),
      pointArrow('pass', [30, 65], [46, 31]),
      pointArrow('pass', [55, 30], [71, 65]),
    ],
  }),

  drill('tactics', 'powolne-dwa-na-jeden', {
    title: ['Dwa na jeden w marszu', 'Two against one at a walk'],
    summary: ['Wolne tempo daje czas, by odczytać ruch obrońcy.', 'A slow pace leaves time to read the defender.'],
    setup: [
      'Dwoje atakujących staje szeroko, obrońca między nimi a metą odległą o dwanaście metrów.',
      'Two attackers start wide, with a defender between them and a line twelve metres away.',
    ],
    steps: [
      [
        'Prowadź piłkę marszem ku mecie. Podaj, gdy obrońca zajdzie ci drogę; idź dalej, gdy pilnuje partnera.',
        'Walk the ball towards the line. Pass if the defender blocks your way; keep going if they mark your partner.',
      ],
      [
        'Zdobądźcie punkt, zatrzymując piłkę podeszwą na mecie. Zmieniajcie obrońcę co cztery akcje.',
        'Score by stopping the ball on the line with your sole. Change the defender every four attacks.',
      ],
    ],
    coaching: [
      [
        'Partner bez piłki idzie szeroko i równo z nią, żeby obrońca nie mógł zasłonić obu dróg.',
        'The player off the ball stays wide and level with it, so the defender cannot cover both options.',
      ],
    ],
    diagram: [playersAt('A', [25, 35], [25, 70]), playerAt(55, 50, 'B'), pointArrow('move', [25, 35], [72, 35])],
  }),

  drill('game', 'gra-na-cztery-bramki', {
    title: ['Gra na cztery bramki', 'The four-goal game'],
    summary: ['Gdy jedna bramka jest zamknięta, szukaj drugiej.', 'When one goal is shut, look for the other.'],
    setup: [
      'Grają zespoły po dwie do czterech osób, z bramką w każdym rogu pola; rysunek pokazuje tylko ogólny układ.',
      'Teams of two to four, with a goal in each corner of the area; the picture shows only the general layout.',
    ],
    steps: [
      [
        'Atakujcie obie bramki na końcu rywali i brońcie dwóch swoich. Gole zdobywajcie podaniem po ziemi.',
        'Attack both goals at the far end and defend your own two. Score with a pass along the floor.',
      ],
      [
        'Po golu oddajcie piłkę i wróćcie na swoją połowę. Zagrajcie trzy mecze po dwie minuty.',
        'After scoring, give up the ball and drop back into your half. Play three two-minute games.',
      ],
    ],
    coaching: [
      [
        'Chwal podanie do tyłu, po którym zespół przenosi atak na niepilnowaną bramkę.',
        'Praise the backward pass that lets a team move its attack to the unguarded goal.',
      ],
    ],
    diagram: [futsalSharedDiagram, rectZone(10, 15, 10, 15, 'yellow'), rectZone(80, 70, 10, 15, 'yellow')],
  }),

  drill('game', 'piec-podan', {
    title: ['Pięć podań z rzędu', 'Five passes in a row'],
    summary: [
      'Bez bramek wygrywa ten, kto lepiej wychodzi do piłki.',
      'With no goals, the team that gets free best wins.',
    ],
    setup: [
      'Dwa zespoły po dwie do czterech osób grają w narzutkach wewnątrz pola z pachołków; rysunek pokazuje tylko ogólny układ.',
      'Two teams of two to four, in bibs, play inside the coned area; the picture shows only the general layout.',
    ],
    steps: [
      [
        'Podawajcie w zespole i liczcie na głos. Za pięć podań z rzędu zapiszcie punkt i oddajcie piłkę.',
        'Pass within your team and count aloud. For five in a row, take a point and hand over the ball.',
      ],
      [
        'W obronie tylko przecinajcie podania; po przechwycie liczcie od zera. Grajcie trzy razy po dwie minuty.',
        'Defend only by intercepting, and count from zero when you do. Play three rounds of two minutes.',
      ],
    ],
    coaching: [
      [
        'Krytemu zawodnikowi podpowiedz zwód bez piłki: dwa kroki od partnera i nagły powrót.',
        'Show a marked player how to feint without the ball: two steps away from the passer, then sharply back.',
      ],
    ],
    diagram: futsalSharedDiagram,
  }),

  drill('game', 'neutralny-w-strefie', {
    title: ['Pomocnik w strefie', 'A helper in the side zone'],
    summary: [
      'Wolny gracz przy linii pomaga uciec spod nacisku.',
      'A free player by the line offers a way out of pressure.',
    ],
    setup: [
      'Dwa małe zespoły grają w polu, a w pasie wzdłuż jego boku stoi gracz neutralny; rysunek pokazuje tylko ogólny układ.',
      'Two small teams play in the area, with a neutral player in a strip along one side; the picture shows only the general layout.',
    ],
    steps: [
      [
        'Utrzymujcie piłkę z pomocą neutralnego. Nie wchodźcie do jego pasa i nie atakujcie go.',
        'Keep the ball with the neutral player’s help. Stay out of the strip and do not challenge them.',
      ],
      [
        'Liczcie punkt, gdy neutralny odegra do innej osoby niż podająca. Zmieniajcie go co dziewięćdziesiąt sekund.',
        'Score when the neutral player finds someone other than the passer. Change them every ninety seconds.',
      ],
    ],
    coaching: [
      [
        'Neutralny wędruje wzdłuż pasa za akcją, żeby nigdy nie stać za plecami obrońcy.',
        'The neutral player follows play along the strip so as never to be hidden behind a defender.',
      ],
    ],
    diagram: [futsalSharedDiagram, rectZone(10, 10, 80, 15, 'yellow')],
  }),

  drill('cooldown', 'spokojny-koniec', {
    title: ['Ciche podania na koniec', 'Quiet passes to finish'],
    summary: [
      'Coraz lżejsze podania uspokajają oddech po grze.',
      'Softer and softer passes settle the breath after play.',
    ],
    setup: [
      'Pary stają w swoich polach, osiem metrów od siebie, z jedną piłką.',
      'Partners stand eight metres apart in their own area with one ball.',
    ],
    steps: [
      [
        'Przez trzy minuty podawajcie tak lekko, by piłka sama stawała przy partnerze. Co pięć podań zbliżcie się o krok.',
        'For three minutes, pass so softly that the ball stops by your partner. Step closer every five passes.',
      ],
      [
        'Stańcie obok siebie, weźcie pięć wolnych oddechów i powiedzcie sobie, które zagranie wam dziś wyszło.',
        'Stand together, take five slow breaths and tell each other which move went well today.',
      ],
    ],
    coaching: [
      [
        'Słuchaj sali: piłka ma się toczyć niemal bezgłośnie, a rozmowa iść bez zadyszki.',
        'Listen to the hall: the touches should be barely audible and the talk free of puffing.',
      ],
    ],
    diagram: futsalSharedDiagram,
  }),
];
