/*
 * Builds the default-exported list of volleyball drills as plain data, with wording in Polish and
 * English side by side. Each entry goes through one shared authoring function, which receives a
 * category, a slug and a record of ranges, texts, equipment and a court diagram. Diagrams are
 * assembled from the imported notation helpers in one shared coordinate system, and a few records
 * add frames that show later moments of the same play or a variant of it. The equipment names and
 * two court shapes declared first are reused by many entries. Everything is evaluated once, when
 * the module loads, and the imported progressions are appended after the drills written here.
 */
import {
  circleZone,
  coneAt,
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
  playerAt,
  playersAt,
  pointArrow,
  rectZone,
  rowPoints,
  type Text,
  textAt,
} from '../notation';
import progressions from '../progressions/siatkowka';

/**
 * Binds the sport's two names once, so that the entries below pass only a category, a slug and the
 * drill's content. The array further down calls this function while the module is still loading,
 * so the declaration has to stay above it: a const read before its own line has run throws a
 * ReferenceError, and the whole import would fail. The same order applies to the equipment and
 * court constants that follow. Changing either argument here affects every drill written in the
 * array, but not the imported progressions, which arrive already built.
 */
const drill = exerciseAuthoring('siatkowka', 'volleyball');

/**
 * Each Text holds Polish at index 0 and English at index 1, and titles, steps, captions and
 * equipment follow the same order. Both slots are strings, so swapping them still compiles and
 * would only show up as the wrong language on screen. These three names appear in equipment lists
 * either bare, as this one does, or wrapped with an amount: counted(volleyballs, 10) for a plain
 * number, or counted(volleyballs, ['6–8 na siatkę', '6–8 per net']) when the amount itself needs
 * two languages. The bare form puts this very array into several records, so changing it in place
 * would alter all of them.
 */
const net: Text = ['siatka do siatkówki', 'volleyball net'];
const volleyballs: Text = ['piłki do siatkówki', 'volleyballs'];
const lightVolleyballs: Text = ['lekkie piłki do siatkówki', 'light volleyballs'];

/**
 * Diagrams place the net at x = 50 and the court from x = 12.5 to 87.5 and y = 20 to 80. The
 * half-court rectangle below starts at (12.5, 20) and measures 37.5 by 60, so it ends at the net.
 * A real half is 9 m by 9 m, which makes one metre about 4.17 units along x but 6.67 along y. A 3
 * m square is therefore 12.5 by 20, as in the serving targets, and the attack line, 3 m from the
 * net, falls at x = 37.5. Moving the net or the half court means shifting the players, cones and
 * arrows too.
 */
const volleyballNet = itemAt('net', 50, 50, { rot: 90 });
const halfCourt = rectZone(12.5, 20, 37.5, 60);

/**
 * Entries run warmup, technique, tactics, conditioning, game, cooldown, with the progressions
 * last. Figures are repeated by hand, so change them together: the serving drill lists 12 cones
 * because three targets need four corners each, and the shuttle lists 6 for two triangles of
 * three. Pairs such as age: [7, 14] give minimum, then maximum. The points given to numbersAt
 * carry no labels, so their order supplies the numbers: [83, 30], [71, 50], [83, 70] become
 * targets 1, 2 and 3, matching the setup text. Reordering them would break references such as (1)
 * and (2) in the steps.
 */
export default [
  drill('warmup', 'berek-lancuchowy', {
    numbers: { age: [7, 14], minutes: [6, 8], players: [8, 24], levels: 'bi', intensity: 4 },
    tags: 'zabawa berek rozgrzewka dzieci wspolpraca',
    title: ['Berek łańcuchowy', 'Chain tag'],
    summary: [
      'Każdy złapany dołącza do łańcucha berków, więc nikt nie odpada, a cała grupa rozgrzewa się w zwrotach i unikach.',
      'Everyone who is caught joins the chain of taggers, so nobody sits out and the whole group warms up by turning and dodging.',
    ],
    setup: [
      'Zdejmij siatkę i oznacz pachołkami narożniki jednej połowy boiska. Gdy dzieci jest więcej niż 8, wyznacz sześcioma pachołkami całe boisko, a gdy więcej niż 16, rozstaw je 2 m za jego liniami. Pierwszy berek (B) zakłada narzutkę, reszta rozbiega się po polu.',
      'Take the net down and mark the corners of one half of the court with cones. With more than 8 children, mark out the whole court with six cones, and with more than 16, set them 2 m outside its lines. The first tagger (B) puts on a bib and the rest spread out.',
    ],
    steps: [
      [
        'Na sygnał berek goni uciekających i łapie ich lekkim dotknięciem w plecy lub ramię. Kto wybiegnie za pachołki, też jest złapany.',
        'On the signal the tagger chases the runners and catches them with a light touch on the back or arm. Running outside the cones also counts as being caught.',
      ],
      [
        'Złapany podaje berkowi rękę i dalej gonią razem. Łapać wolno tylko wolnymi rękami na końcach łańcucha i tylko wtedy, gdy nie jest rozerwany.',
        'Whoever is caught takes the tagger’s hand and they chase together. Only the free hands at the ends may tag, and only while the chain is unbroken.',
      ],
      [
        'Gdy łańcuch urośnie do czterech osób, dzieli się na dwie pary, które polują osobno.',
        'When a chain grows to four, it splits into two pairs that hunt separately.',
      ],
      [
        'Runda trwa najwyżej 90 sekund. Ostatni wolny zaczyna następną jako berek; zagrajcie trzy rundy, z półminutowym marszem między nimi.',
        'A round lasts 90 seconds at most. The last free runner starts the next one as tagger; play three rounds with half a minute of walking in between.',
      ],
    ],
    coaching: [
      [
        'Niech łańcuch głośno ustala, kogo goni. Para, która ciągnie w dwie strony, nie złapie nikogo.',
        'Have each chain say aloud who it is after. A pair that pulls two ways will catch nobody.',
      ],
      [
        'Pokaż unik na ugiętych kolanach: krok w jedną stronę, odbicie w drugą. Tak samo rusza się potem do piłki.',
        'Show a dodge on bent knees: step one way, push off the other. It is the same start they will later use to reach the ball.',
      ],
      [
        'Pierwszą rundę poprowadź truchtem, a pełną szybkość dopuść dopiero od drugiej.',
        'Keep the first round to a jog and allow full speed only from the second.',
      ],
    ],
    easier: [
      [
        'Wszyscy poruszają się szybkim marszem, a zabawę od razu zaczyna para berków.',
        'Everyone moves at a brisk walk, and the game starts with a pair of taggers.',
      ],
    ],
    harder: [
      ['Uciekającym wolno poruszać się tylko krokiem dostawnym.', 'Runners may move only with side steps.'],
      [
        'Złapanie liczy się dopiero wtedy, gdy dwie pary zamkną uciekającego między sobą.',
        'A catch counts only when two pairs have trapped the runner between them.',
      ],
    ],
    mistakes: [
      [
        'Szybsze dziecko wlecze za sobą wolniejsze, zamiast dostosować tempo.',
        'The faster child drags the slower one along instead of matching their pace.',
      ],
      [
        'Uciekający chowają się w narożniku, z którego nie ma już wyjścia.',
        'Runners hide in a corner, where there is no way out.',
      ],
    ],
    safety: [
      [
        'Trzymamy się za dłonie, nie za nadgarstki, i puszczamy, gdy ktoś się potknie. Nie wolno przebiegać pod rękami łańcucha ani go taranować.',
        'Hold hands, not wrists, and let go if anyone stumbles. No ducking under the chain’s arms or charging through it.',
      ],
      [
        'Słupki wyjmij lub osłoń, pachołki odsuń co najmniej 2 m od ścian, a z pola zabierz wszystkie piłki.',
        'Remove or pad the posts, keep the cones at least 2 m from the walls and clear every ball from the area.',
      ],
    ],
    equipment: [counted(gear.cones, ['4–6', '4–6']), ['narzutka dla berka (1)', 'bib for the tagger (1)']],
    diagram: [
      halfCourt,
      itemsAt('cone', ...rowPoints([12.5, 50], [20, 80])),
      playersAt('A', [35, 36], [36, 62], [19, 70]),
      playerAt(19, 42, 'B', 'B'),
      playerAt(19, 49, 'B', 'B'),
      pointArrow('run', [22, 45], [32, 39]),
      pointArrow('run', [37, 33], [40, 27], [46, 29]),
      pointArrow('run', [38, 65], [42, 70], [46, 66]),
    ],
  }),

  drill('warmup', 'podrzuty-i-chwyty-w-parach', {
    numbers: { age: [5, 99], minutes: [6, 8], players: [1, 20], levels: 'b', intensity: 2 },
    tags: 'chwyt koordynacja zabawa dzieci oswajanie-pilki',
    familySafe: true,
    title: ['Podrzuć, zdąż, złap', 'Toss it, do it, catch it'],
    summary: [
      'Małe zadania między podrzutem a chwytem uczą oceniać, gdzie i kiedy spadnie piłka.',
      'Small tasks between the toss and the catch teach players to judge where and when the ball will come down.',
    ],
    setup: [
      'Każdy ma lekką piłkę lub balon. Partnerzy stają naprzeciw siebie w odległości 3 m, a pary co najmniej 2 m od siebie. W domu wystarczy balon i kawałek wolnej podłogi; można ćwiczyć samemu.',
      'Everyone has a light ball or a balloon. Partners face each other 3 m apart, with at least 2 m between pairs. At home a balloon and a patch of clear floor will do, with or without a partner.',
    ],
    steps: [
      [
        'Podrzuć piłkę oburącz, nieco wyżej niż sięgasz, i złap ją przed brzuchem. Powtórz 10 razy, starając się nie ruszać z miejsca.',
        'Toss the ball with both hands, a little higher than you can reach, and catch it in front of your tummy. Do this 10 times, trying to stay on the spot.',
      ],
      [
        'Zanim złapiesz, klaśnij. Potem dotknij kolan, a na koniec podłogi. Każde zadanie zrób po 5 razy.',
        'Clap before you catch. Then touch your knees, and finally the floor. Do each task 5 times.',
      ],
      [
        'Złap 8 podrzutów nad czołem, w szeroko rozstawione palce, tak by widzieć piłkę przez „okienko” między dłońmi.',
        'Catch 8 tosses above your forehead with fingers spread wide, so that you see the ball through the “window” between your hands.',
      ],
      [
        'Odłóżcie jedną piłkę, a drugą rzućcie do siebie 10 razy wysokim łukiem; łapiący klaszcze przed chwytem. Kto ćwiczy sam, podrzuca piłkę krok przed siebie i podchodzi pod nią.',
        'Put one ball away and throw the other to each other 10 times in a high arc; the catcher claps first. If you are on your own, toss the ball one step ahead and move under it.',
      ],
    ],
    coaching: [
      [
        'Dobry podrzut wychodzi z nóg i prostych rąk. Jeśli piłka ucieka za głowę, każ wypuszczać ją już na wysokości oczu.',
        'A good toss comes from the legs and straight arms. If the ball drifts behind the head, have the player let go at eye level.',
      ],
      [
        'Patrz, czy oczy śledzą piłkę także w czasie klaśnięcia i skłonu.',
        'Check that the eyes stay on the ball during the clap and the bend too.',
      ],
      [
        'Chwyt ma być cichy: dłonie wychodzą piłce na spotkanie i cofają się razem z nią.',
        'The catch should be quiet: the hands go out to meet the ball and give with it.',
      ],
    ],
    easier: [
      [
        'Pozwól piłce raz odbić się od podłogi albo zamień ją na balon, który spada wolniej.',
        'Let the ball bounce once, or swap it for a balloon, which falls more slowly.',
      ],
    ],
    harder: [
      [
        'Przed chwytem klaśnij raz z przodu i raz za plecami.',
        'Clap once in front and once behind your back before the catch.',
      ],
      [
        'Partnerzy rzucają jednocześnie dwie piłki: jedna leci wysoko, druga nisko.',
        'Partners throw two balls at once: one travels high, the other low.',
      ],
    ],
    mistakes: [
      [
        'Podrzut tak wysoki, że zamiast wykonać zadanie, trzeba gonić piłkę.',
        'Tossing so high that the player has to chase the ball instead of doing the task.',
      ],
      [
        'Przygarnianie piłki przedramionami do brzucha zamiast chwytu dłońmi.',
        'Hugging the ball to the body with the forearms instead of catching it in the hands.',
      ],
    ],
    safety: [
      [
        'Kto patrzy w górę, nie widzi sąsiada: po piłkę, która uciekła, idziemy, a nie biegniemy. W domu odsuńcie się od lampy i kantów mebli.',
        'Someone looking up cannot see a neighbour, so walk after a stray ball rather than run. At home, keep away from lamps and the corners of furniture.',
      ],
      [
        'Balony dmucha dorosły i od razu wyrzuca pęknięte, bo ich kawałkami można się zadławić.',
        'An adult blows up the balloons and bins burst ones at once, as the pieces are a choking hazard.',
      ],
    ],
    equipment: [onePerPerson(['lekkie piłki lub balony', 'light balls or balloons'])],
    diagram: [
      halfCourt,
      playersAt('A', ...rowPoints([21, 34], [37, 66])),
      itemAt('ball', 17.5, 35),
      pointArrow('throw', [22, 33], [27.5, 27], [33, 33]),
      pointArrow('throw', [33, 62], [27.5, 56], [22, 62]),
      textAt(27.5, 45, '3 m'),
    ],
  }),

  drill('warmup', 'praca-nog-przy-siatce', {
    numbers: { age: [12, 99], minutes: [8, 10], players: [6, 18], levels: 'bia', intensity: 3 },
    tags: 'praca-nog rozgrzewka przy-siatce blok pozycja-gotowa',
    title: ['Praca nóg wzdłuż siatki', 'Footwork along the net'],
    summary: [
      'Krok dostawny, zatrzymanie i lekki wyskok do bloku rozgrzewają nogi w ruchu, którego wymaga gra w pierwszej linii.',
      'Side steps, a stop and a light block jump warm up the legs with the very movement the front row needs.',
    ],
    setup: [
      'Po dwóch minutach truchtu grupa ustawia się w kolejce przy słupku. Pierwsza osoba staje przodem do siatki, pół metra od niej, z dłońmi na wysokości twarzy. Trasa ma 9 m, od jednej linii bocznej do drugiej.',
      'After two minutes of jogging the group queues by a post. The first player faces the net, half a metre from it, with hands at face height. The route is 9 m long, from one sideline to the other.',
    ],
    steps: [
      [
        'Na gwizdek przejdź krokiem dostawnym wzdłuż całej siatki, a potem wróć do kolejki truchtem, biegnąc za linią ataku. Następna osoba rusza, gdy miniesz środek. Zróbcie 2 przejścia.',
        'On the whistle, side-step along the whole net, then jog back to the queue, keeping behind the attack line. The next player sets off when you pass the middle. Go through twice.',
      ],
      [
        'W dwóch kolejnych przejściach zatrzymaj się co 3 m, wespnij na palce i wyciągnij ręce jak do bloku.',
        'On the next two trips, stop every 3 m, rise onto your toes and reach up as if blocking.',
      ],
      [
        'Teraz w tych samych miejscach wyskocz pionowo, na pół siły. Wyląduj na obu stopach i dopiero wtedy ruszaj dalej. Znów 2 przejścia.',
        'Now jump straight up at the same spots, at half effort. Land on both feet before you move on. Again go through twice.',
      ],
      [
        'Przenieście kolejkę do drugiego słupka i powtórzcie po jednym przejściu każdego rodzaju w przeciwną stronę.',
        'Move the queue to the other post and do one trip of each kind in the opposite direction.',
      ],
    ],
    coaching: [
      [
        'Barki zostają równolegle do siatki. Kto obraca się bokiem, ten biegnie, zamiast dostawiać nogę.',
        'The shoulders stay parallel to the net. A player who turns sideways is running, not side-stepping.',
      ],
      [
        'Noga prowadząca hamuje przed wyskokiem. Sprawdź, czy lądowanie wypada w miejscu odbicia.',
        'The lead foot brakes before the jump. Check that the landing is on the take-off spot.',
      ],
      [
        'Dłonie mają być widoczne przez całą drogę – stąd jest najbliżej nad siatkę.',
        'The hands stay up the whole way – from there it is the shortest trip over the net.',
      ],
    ],
    easier: [
      [
        'Zostań przy wspięciach na palce i odsuń trasę na metr od siatki.',
        'Stay with rising onto the toes and move the route a metre back from the net.',
      ],
    ],
    harder: [
      [
        'Dwie osoby idą naprzeciw siebie po obu stronach siatki i starają się wyskakiwać w tej samej chwili.',
        'Two players travel face to face on opposite sides of the net and try to jump at the same instant.',
      ],
    ],
    mistakes: [
      [
        'Stopy stukają o siebie, a tułów podskakuje przy każdym kroku.',
        'The feet click together and the body bobs with every step.',
      ],
      [
        'Zamach rękami zza pleców, po którym dłonie zahaczają o siatkę.',
        'Swinging the arms from behind the back, so that the hands catch the net.',
      ],
    ],
    safety: [
      [
        'Osłoń słupki i kończ trasę na linii bocznej, zanim do nich dojdziesz.',
        'Pad the posts and end the route at the sideline, short of them.',
      ],
      [
        'Między ćwiczącymi muszą być co najmniej 3 m, żeby nikt nie wylądował na cudzej stopie.',
        'Keep at least 3 m between players so that nobody lands on another’s foot.',
      ],
      [
        'Przed ćwiczeniem zdejmijcie pierścionki, bransoletki i zegarki – zaczepiają się o oczka siatki.',
        'Take off rings, bracelets and watches first – they snag in the mesh.',
      ],
    ],
    equipment: [net, gear.whistle],
    diagram: [
      volleyballNet,
      numberedPlayersAt('A', [46, 52], [46, 23]),
      pointArrow('move', [46, 56], [46, 79]),
      pointArrow('run', [43, 80], [33, 74], [32, 50], [33, 26], [42, 18]),
      textAt(56, 50, '9 m'),
    ],
  }),

  drill('warmup', 'balon-w-gorze', {
    numbers: { age: [4, 12], minutes: [5, 8], players: [2, 20], levels: 'b', intensity: 2 },
    tags: 'balon zabawa refleks wspolpraca dzieci',
    familySafe: true,
    title: ['Balon w górze', 'Keep the balloon up'],
    summary: [
      'Dzieci wspólnie pilnują, żeby balon nie spadł, liczą odbicia i po raz pierwszy wołają „moja!”.',
      'The children work together to keep a balloon off the floor, count their touches and call “mine!” for the first time.',
    ],
    setup: [
      'Podziel dzieci na kółka po 2–5 osób i daj każdemu kółku balon. Dzieci stoją dwa kroki od siebie, a kółka daleko jedno od drugiego. W domu dziecko gra z rodzicem na środku pokoju.',
      'Split the children into rings of 2–5 and give each ring a balloon. Children stand two steps apart, with the rings well away from one another. At home a child plays with a parent in the middle of the room.',
    ],
    steps: [
      [
        'Na początek każde dziecko trzy razy podbija balon otwartą dłonią i oddaje go sąsiadowi.',
        'To begin, each child taps the balloon up three times with an open hand and gives it to a neighbour.',
      ],
      [
        'Teraz balon wędruje po kółku: jedno odbicie i kolej na następną osobę. Wszyscy liczą na głos, a gdy balon spadnie, zaczynają od nowa.',
        'Now the balloon travels round the ring: one touch, then it is the next child’s turn. Everyone counts aloud and starts again if it lands.',
      ],
      [
        'Po dwóch minutach kolejność przestaje obowiązywać. Odbija ten, kto jest najbliżej i zawoła „moja!”, ale nie dwa razy z rzędu.',
        'After two minutes the order no longer matters. Whoever is nearest and calls “mine!” takes the touch, but never twice in a row.',
      ],
      [
        'Na koniec każde kółko ma minutę na swój rekord. Najmłodszym wystarczy dojść do pięciu, starsi niech celują w dwadzieścia.',
        'To finish, each ring has a minute to set its record. Five is plenty for the youngest; older children can aim for twenty.',
      ],
    ],
    coaching: [
      [
        'Mów „do sufitu!”. Balon podbity od spodu leci wysoko i daje koledze czas.',
        'Say “up to the ceiling!”. A balloon tapped from underneath goes high and gives the next child time.',
      ],
      [
        'Zachęcaj, żeby podejść pod balon małymi kroczkami, zamiast sięgać po niego z daleka.',
        'Encourage little steps to get under the balloon rather than a long stretch towards it.',
      ],
      [
        'Zauważ dziecko, które jeszcze nie odbijało, i poproś kółko o podanie właśnie do niego.',
        'Spot the child who has not had a touch yet and ask the ring to send it their way.',
      ],
    ],
    easier: [
      [
        'Balon wolno złapać oburącz i podrzucić do kolegi.',
        'The balloon may be caught in both hands and tossed up for a friend.',
      ],
    ],
    harder: [
      [
        'Wywołuj, czym odbijamy: samymi palcami nad głową albo złączonymi przedramionami.',
        'Call out what to play it with: just the fingers overhead, or the forearms held together.',
      ],
      [
        'Po każdym swoim odbiciu dziecko kuca, dotyka podłogi i szybko wstaje.',
        'After each touch the child crouches, pats the floor and gets up quickly.',
      ],
    ],
    mistakes: [
      [
        'Mocne uderzenie w bok, po którym balon wylatuje z kółka.',
        'A hard sideways swipe that sends the balloon out of the ring.',
      ],
      [
        'Wszyscy naraz biegną do balonu i nikt nie ma miejsca, żeby go odbić.',
        'Everyone rushes at the balloon at once and nobody has room to hit it.',
      ],
    ],
    safety: [
      [
        'Dzieci nie biorą balonów do ust, a strzępy pękniętego natychmiast zbiera dorosły. Przy uczuleniu na lateks użyj piłki plażowej.',
        'Balloons never go in mouths, and an adult picks up the scraps of a burst one straight away. Use a beach ball if anyone is allergic to latex.',
      ],
      [
        'Nie rzucamy się na podłogę i nie kopiemy balonu. Usuń z otoczenia wszystko, o co można się potknąć, patrząc w górę.',
        'No diving and no kicking the balloon. Remove anything a child could trip over while looking up.',
      ],
    ],
    equipment: [counted(['balony', 'balloons'], ['2–4', '2–4'])],
    diagram: [
      halfCourt,
      playersAt('A', [22, 50], [31, 35], [40, 50], [31, 65]),
      itemAt('ball', 31, 50, { color: 'yellow' }),
      pointArrow('pass', [22, 46], [24, 39], [28.5, 35]),
      pointArrow('pass', [33.5, 35], [38, 39], [40, 46]),
      pointArrow('pass', [40, 54], [38, 61], [33.5, 65]),
    ],
  }),

  drill('technique', 'odbicie-gorne-w-parach', {
    numbers: { age: [10, 99], minutes: [10, 14], players: [4, 24], levels: 'bia', intensity: 2 },
    tags: 'odbicie-gorne technika pary palce pozycja',
    title: ['Odbicie górne w parach', 'Overhead passing in pairs'],
    summary: [
      'Od chwytu w „koszyczek” do płynnej wymiany: piłkę odbija się palcami nad czołem, prostując całe ciało.',
      'From a catch in cupped hands to a flowing rally: the ball is played with the fingers above the forehead as the whole body extends.',
    ],
    setup: [
      'Partnerzy stają naprzeciw siebie w odległości 4 m, po tej samej stronie siatki. Wszystkie pary odbijają wzdłuż boiska, co najmniej 2 m jedna od drugiej. Większa grupa zajmuje obie połowy i pas za liniami.',
      'Partners face each other 4 m apart on the same side of the net. All pairs pass along the court, at least 2 m from one another. A bigger group uses both halves and the space outside the lines.',
    ],
    steps: [
      [
        'Partner dorzuca piłkę łukiem. Wejdź pod nią i złap ją tuż nad czołem w „koszyczek”: palce rozstawione, kciuki i palce wskazujące tworzą trójkąt. Po 8 chwytach zmiana.',
        'Your partner lobs the ball. Get under it and catch it just above your forehead in cupped hands: fingers spread, thumbs and forefingers making a triangle. Swap after 8 catches.',
      ],
      [
        'Złap tak samo, na ugiętych kolanach, i od razu wypchnij piłkę do partnera, prostując nogi i ręce. Przez 10 powtórzeń skracaj chwyt coraz bardziej.',
        'Catch it the same way, knees bent, and push it straight back by extending your legs and arms. Over 10 repetitions make the catch shorter and shorter.',
      ],
      [
        'Odbijaj dorzuconą piłkę już bez chwytu, co najmniej 2 m ponad głowę partnera. Każdy robi 2 serie po 10 odbić.',
        'Now play the tossed ball without catching it, sending it at least 2 m higher than your partner’s head. Each player does 2 sets of 10.',
      ],
      [
        'Przez 3 minuty odbijajcie bez przerwy i liczcie najdłuższą serię. Piłkę, pod którą nie da się wejść, złapcie i zacznijcie od nowa.',
        'Rally for 3 minutes and count your longest run. If you cannot get under a ball, catch it and start again.',
      ],
    ],
    coaching: [
      [
        'Gdyby gracz rozsunął dłonie, piłka powinna trafić go w czoło. Jeśli spadłaby na pierś, brakuje kroku do przodu.',
        'If the player parted their hands, the ball should land on their forehead. If it would hit the chest, they are a step short.',
      ],
      [
        'Słuchaj odbić: opuszki pracują cicho, a klaśnięcie oznacza, że piłka dotknęła wnętrza dłoni.',
        'Listen to the contacts: finger pads are quiet, while a slap means the ball has touched the palms.',
      ],
      [
        'Za krótką piłkę naprawiają nogi. Po odbiciu kolana i łokcie są proste, a dłonie zostają na chwilę w górze.',
        'A short ball is cured by the legs. After the pass the knees and elbows are straight and the hands stay up for a moment.',
      ],
    ],
    easier: [
      [
        'Stańcie 2–3 m od siebie i odbijajcie z własnego podrzutu; partner łapie każdą piłkę.',
        'Stand 2–3 m apart and pass from your own toss; your partner catches every ball.',
      ],
    ],
    harder: [
      [
        'Pierwsze odbicie wykonaj nad sobą, drugie do partnera.',
        'Play the first touch straight up to yourself and the second to your partner.',
      ],
      [
        'Odbijajcie na przemian krótko i długo, żeby partner musiał podbiec i się cofnąć.',
        'Alternate short and long balls so that your partner has to move in and drop back.',
      ],
    ],
    mistakes: [
      [
        'Kciuki wystawione do przodu, prosto w nadlatującą piłkę.',
        'Thumbs pointing forwards, straight at the incoming ball.',
      ],
      [
        'Odbicie sprzed klatki piersiowej, po którym piłka leci płasko.',
        'Playing the ball from the chest, which sends it flat.',
      ],
      ['Odbijanie w biegu, zanim stopy się zatrzymają.', 'Passing on the move, before the feet have stopped.'],
    ],
    safety: [
      [
        'Rozgrzejcie palce i nadgarstki przed pierwszym chwytem. Kto stłucze palec, przerywa ćwiczenie i pokazuje go trenerowi.',
        'Warm up fingers and wrists before the first catch. Anyone who jars a finger stops and shows it to the coach.',
      ],
      [
        'Gdy piłka toczy się pod nogi innej pary, wołamy „piłka!” i ta para łapie swoją.',
        'If a ball rolls towards another pair’s feet, shout “ball!” and that pair catches theirs.',
      ],
    ],
    equipment: [onePerPair(lightVolleyballs)],
    diagram: [
      playersAt('A', ...rowPoints([18, 35], [32, 52, 72])),
      pointArrow('pass', [20, 29], [26.5, 24], [33, 29]),
      pointArrow('pass', [33, 35], [26.5, 40], [20, 35]),
      pointArrow('pass', [20, 50], [26.5, 46], [33, 50]),
      pointArrow('pass', [33, 69], [26.5, 64], [20, 69]),
      volleyballNet,
      textAt(26.5, 75, '4 m'),
    ],
  }),

  drill('technique', 'odbicie-dolne-w-trojkach', {
    numbers: { age: [10, 99], minutes: [10, 14], players: [6, 24], levels: 'bia', intensity: 2 },
    tags: 'odbicie-dolne przyjecie technika trojki platforma',
    title: ['Odbicie dolne w trójkach', 'Forearm passing in threes'],
    summary: [
      'Jedna osoba dorzuca, druga odbija przedramionami, a trzecia liczy piłki, które wróciły prosto do rąk.',
      'One player tosses, another passes with the forearms and the third counts the balls that come straight back to the hands.',
    ],
    setup: [
      'Dorzucający (1) stoi z piłką plecami do siatki. Odbijający (2) czeka 5 m od niego, tuż przed pachołkiem. Liczący (3) staje z boku, skąd widzi ręce odbijającego. Na połowie boiska mieszczą się trzy trójki.',
      'The feeder (1) holds the ball, back to the net. The passer (2) waits 5 m away, just in front of a cone. The counter (3) stands to the side with a view of the passer’s arms. Three trios fit on half a court.',
    ],
    steps: [
      [
        'Odbijający układa „platformę”: dłoń w dłoni, kciuki obok siebie, łokcie proste. Stopy stawia szerzej niż barki, a barki wysuwa przed kolana.',
        'The passer makes a platform: one hand in the other, thumbs side by side, elbows straight. The feet are wider than the shoulders and the shoulders ahead of the knees.',
      ],
      [
        'Dorzucający rzuca oburącz od dołu, na wysokość bioder. Odbijający przyjmuje piłkę tuż nad nadgarstkami i, lekko prostując nogi, odsyła ją łukiem.',
        'The feeder throws underarm with both hands, to hip height. The passer takes the ball just above the wrists and sends it back in an arc with a slight push from the legs.',
      ],
      [
        'Liczący daje punkt za każdą piłkę, którą dorzucający złapie, robiąc najwyżej jeden krok. Po 10 piłkach podaje wynik i mówi, co wyszło dobrze.',
        'The counter gives a point for every ball the feeder can catch within one step. After 10 balls they give the score and say what went well.',
      ],
      [
        'Zmiana: liczący idzie odbijać, odbijający dorzucać, a dorzucający liczyć. Zróbcie trzy pełne kolejki; w ostatniej piłki lecą o krok w lewo lub w prawo.',
        'Rotate: the counter goes to pass, the passer to feed and the feeder to count. Do three full rounds; in the last, the tosses go a step to the left or right.',
      ],
    ],
    coaching: [
      [
        'Piłka leci tam, dokąd „patrzy” platforma. Gdy odbija się pionowo, ręce są za wysoko; gdy płasko – za nisko.',
        'The ball goes where the platform faces. If it pops straight up the arms are too high; if it flies flat they are too low.',
      ],
      [
        'Najpierw dojście, potem złączenie dłoni. Z gotową platformą biega się wolno.',
        'Move first, then join the hands. Running with the platform already made is slow.',
      ],
      [
        'Pilnuj też dorzucających: bez równego, miękkiego podania nie da się ćwiczyć odbicia.',
        'Watch the feeders too: nobody can practise passing without an even, gentle feed.',
      ],
    ],
    easier: [
      [
        'Skróć odległość do 3 m i dorzucaj prosto na ułożone już przedramiona.',
        'Cut the distance to 3 m and toss straight onto a platform that is already set.',
      ],
    ],
    harder: [
      [
        'Po każdym odbiciu odbijający cofa się, dotyka pachołka i wraca do następnej piłki.',
        'After each pass the passer drops back, touches the cone and returns for the next ball.',
      ],
      [
        'Dorzucający nie łapie piłki, tylko odgrywa ją sposobem górnym.',
        'Instead of catching, the feeder plays the ball back with an overhead pass.',
      ],
    ],
    mistakes: [
      [
        'Zamach rękami powyżej barków, który posyła piłkę za plecy.',
        'Swinging the arms above the shoulders, which sends the ball backwards.',
      ],
      ['Uginanie łokci w chwili odbicia.', 'Bending the elbows at contact.'],
      [
        'Piłka trafia w kciuki zamiast w przedramiona i odskakuje w bok.',
        'The ball hits the thumbs rather than the forearms and shoots sideways.',
      ],
    ],
    safety: [
      [
        'Nie splatamy palców: przy niskiej piłce albo upadku łatwo je wtedy wybić.',
        'Do not interlock the fingers: a low ball or a fall can easily sprain them.',
      ],
      [
        'Początkującym szybko czerwienieją przedramiona. Daj im miękką piłkę, a przy bólu skróć serię.',
        'Beginners’ forearms redden quickly. Give them a soft ball and cut the set short if it hurts.',
      ],
    ],
    equipment: [counted(lightVolleyballs, ['1 na trójkę', '1 per trio']), counted(gear.cones, 3)],
    diagram: [
      volleyballNet,
      numberedPlayersAt('A', [45, 46], [24, 46], [33, 68]),
      itemAt('cone', 18, 46),
      pointArrow('throw', [42, 48], [27, 48]),
      pointArrow('pass', [26, 42], [34.5, 35], [43, 42]),
      pointArrow('move', [30.5, 67], [25, 61], [24, 51]),
    ],
  }),

  drill('technique', 'zagrywka-dolna-i-gorna-w-strefy', {
    numbers: { age: [9, 99], minutes: [12, 15], players: [4, 16], levels: 'bia', intensity: 2 },
    tags: 'zagrywka technika celnosc float strefy',
    title: ['Zagrywka dolna i górna w trzy pola', 'Underarm and overarm serves at three targets'],
    summary: [
      'Zagrywający zapowiada cel i uczy się w niego trafiać, najpierw sposobem dolnym, potem szybującą zagrywką górną.',
      'The server names a target and learns to hit it, first underarm and then with an overarm float serve.',
    ],
    setup: [
      'Za siatką wyznacz pachołkami trzy pola 3 × 3 m: pola 1 i 3 w tylnych narożnikach, pole 2 na środku, tuż za linią ataku. Zagrywający (A) stoją z koszem piłek za przeciwną linią końcową. Ich partnerzy (B) czekają za polami, poza boiskiem.',
      'Beyond the net, mark three 3 × 3 m targets with cones: 1 and 3 in the back corners and 2 in the middle, just behind the attack line. The servers (A) stand behind the opposite end line with a basket of balls. Their partners (B) wait off court, behind the targets.',
    ],
    steps: [
      [
        'Zagrywka dolna: wysuń nogę przeciwną do ręki uderzającej i trzymaj piłkę na wysokości biodra. Wypuść ją i uderz nasadą dłoni, prowadząc prostą rękę jak wahadło. Zagraj po 2 piłki w każde pole.',
        'Underarm serve: put the foot opposite your hitting arm forward and hold the ball at hip height. Release it and strike with the heel of the hand, swinging a straight arm like a pendulum. Serve 2 balls at each target.',
      ],
      [
        'B woła, gdzie spadła piłka, łapie ją po koźle i odnosi bokiem do kosza. Po 6 zagrywkach zamieńcie się miejscami.',
        'B calls out where the ball landed, catches it after the bounce and carries it round the side to the basket. Change places after 6 serves.',
      ],
      [
        'Zagrywka górna: podrzuć piłkę nisko przed barkiem ręki uderzającej, zrób krok i uderz sztywną, otwartą dłonią w sam środek. Znów po 2 piłki w każde pole i zmiana.',
        'Overarm serve: toss the ball low in front of the hitting shoulder, step in and strike its very centre with a firm, open hand. Again serve 2 balls at each target and change over.',
      ],
      [
        'Konkurs: 6 zagrywek wybranym sposobem, każda z zapowiedzianym numerem. Trafione pole daje 3 punkty, reszta boiska 1 punkt.',
        'Contest: 6 serves in the style of your choice, naming the target each time. The named target scores 3 points and anywhere else in court 1 point.',
      ],
    ],
    coaching: [
      [
        'Zacznij od podrzutu: nieuderzona piłka powinna spaść tuż przed stopami, po stronie ręki zagrywającej.',
        'Start with the toss: left alone, the ball should drop just in front of the feet on the hitting side.',
      ],
      [
        'Celuje się całym ciałem. Przednia stopa i biodra wskazują pole jeszcze przed zamachem.',
        'Aim with the whole body. The front foot and hips point at the target before the swing begins.',
      ],
      [
        'Dobra zagrywka szybująca się nie kręci. Jeśli piłka wiruje, każ usztywnić nadgarstek i zatrzymać dłoń zaraz po uderzeniu.',
        'A good float serve does not spin. If it does, have the player firm up the wrist and stop the hand right after contact.',
      ],
    ],
    easier: [
      [
        'Zagrywaj tylko dołem, 4–5 m od siatki, i cofaj się o krok po każdych dwóch udanych próbach.',
        'Serve underarm only, 4–5 m from the net, and take a step back after every two that go in.',
      ],
    ],
    harder: [
      [
        'Numer pola pokazuje na palcach B, tuż przed podrzutem.',
        'B shows the target number on their fingers just before the toss.',
      ],
      [
        'Traf po kolei w pola 1, 2 i 3; zagrywka w siatkę lub w aut cofa do początku.',
        'Hit targets 1, 2 and 3 in order; a serve into the net or out sends you back to the start.',
      ],
    ],
    mistakes: [
      [
        'Uderzanie źle podrzuconej piłki, z wygięciem pleców do tyłu.',
        'Hitting a poor toss anyway, with the back arched.',
      ],
      [
        'Opuszczony łokieć w zagrywce górnej: piłka jest pchana i nie dolatuje do siatki.',
        'A dropped elbow on the overarm serve: the ball is pushed and falls short of the net.',
      ],
      ['Nadepnięcie linii końcowej przed uderzeniem.', 'Stepping on the end line before contact.'],
    ],
    safety: [
      [
        'Zagrywamy tylko z jednej strony i dopiero wtedy, gdy partner patrzy. Zbierający nie odwracają się plecami do zagrywających.',
        'Serve from one end only, and only when your partner is looking. Collectors never turn their backs on the servers.',
      ],
      [
        'Zagrywka górna wymaga rozgrzanego barku. Dziecko, które musi włożyć w nią całą siłę, podchodzi bliżej albo zagrywa dołem.',
        'Overarm serving needs a warm shoulder. A child who has to put everything into it moves closer or serves underarm.',
      ],
    ],
    equipment: [
      counted(volleyballs, ['6–8 na siatkę', '6–8 per net']),
      counted(['pachołki do oznaczenia pól', 'cones to mark the targets'], 12),
      gear.ballBasket,
    ],
    diagram: [
      volleyballNet,
      playerAt(8, 50),
      playerAt(93, 50, 'B'),
      rectZone(75, 20, 12.5, 20, 'blue'),
      rectZone(62.5, 40, 12.5, 20, 'blue'),
      rectZone(75, 60, 12.5, 20, 'blue'),
      numbersAt([83, 30], [71, 50], [83, 70]),
      pointArrow('shot', [11, 47], [79, 30]),
      pointArrow('shot', [11, 50], [67, 50]),
      pointArrow('shot', [11, 53], [79, 70]),
    ],
  }),

  drill('technique', 'atak-z-trzykrokiem-z-rzuconej-pilki', {
    numbers: { age: [12, 99], minutes: [12, 18], players: [4, 14], levels: 'ia', intensity: 4 },
    tags: 'atak rozbieg trzykrok technika wyskok',
    title: ['Atak z trzech kroków po dorzucie', 'Three-step spike from a toss'],
    summary: [
      'Równy dorzut trenera pozwala połączyć rytm rozbiegu, wyskok z obu nóg i uderzenie wyprostowaną ręką.',
      'A steady toss from the coach lets players join up the approach rhythm, a two-footed jump and a hit at full reach.',
    ],
    setup: [
      'Trener (T) stoi z piłkami przy siatce, blisko środka. Na lewym skrzydle, pół metra za linią ataku, ustaw pachołek startowy; kolejka czeka za nim. Drugi pachołek postaw tak samo na prawym skrzydle, na dwie ostatnie serie.',
      'The coach (T) stands at the net near the middle, with the balls. Put a start cone on the left wing, half a metre behind the attack line; the queue waits behind it. Place the second cone likewise on the right wing for the last two sets.',
    ],
    steps: [
      [
        'Najpierw 4 rozbiegi bez piłki. Praworęczni stawiają kroki lewa, prawa–lewa, leworęczni odwrotnie: pierwszy spokojnie, drugi długo, trzeci szybko dostawiony. Ręce idą w tył, a przy odbiciu mocno w górę.',
        'Start with 4 approaches without a ball. Right-handers step left, right–left and left-handers the reverse: the first step easy, the second long, the third closing quickly. The arms swing back, then hard up at take-off.',
      ],
      [
        'Trener dorzuca piłkę wysoko, metr od siatki. Rusz, gdy dochodzi do szczytu lotu, wyskocz i złap ją oburącz jak najwyżej. Każdy ma 2 próby.',
        'The coach tosses the ball high, a metre off the net. Go as it nears the top of its flight, jump and catch it in both hands as high as you can. Everyone has 2 tries.',
      ],
      [
        'Teraz atakuj: cofnij wysoko łokieć, uderz piłkę otwartą dłonią przed barkiem i skieruj ją po skosie w boisko.',
        'Now spike: draw the elbow back high, hit the ball with an open hand in front of the shoulder and send it cross-court.',
      ],
      [
        'Wyląduj na obu nogach, odejdź od siatki i wróć bokiem do kolejki. Seria kończy się, gdy trener dorzuci ostatnią piłkę; wtedy zbieracie je wszyscy razem. Zróbcie 4 serie z lewego skrzydła i 2 z prawego.',
        'Land on both feet, step back from the net and return round the side to the queue. A set ends when the coach has tossed the last ball; then everyone collects them together. Play 4 sets from the left wing and 2 from the right.',
      ],
    ],
    coaching: [
      [
        'Rozbieg ma przyspieszać. Wyklaskuj rytm „raz… dwa-trzy”, aż dwa ostatnie kroki niemal się zleją.',
        'The approach should speed up. Clap the rhythm “one… two-three” until the last two steps almost merge.',
      ],
      [
        'Kto ma piłkę za głową, ruszył za wcześnie. Przytrzymaj go przy pachołku do swojego „teraz”.',
        'A player who finds the ball behind their head left too early. Hold them at the cone until you say “now”.',
      ],
      [
        'Dłoń nakrywa piłkę od góry i nadaje jej rotację. Siłę dodawaj dopiero, gdy ataki wpadają w boisko.',
        'The hand wraps over the top of the ball to give it topspin. Add power only once the spikes are landing in court.',
      ],
    ],
    easier: [
      [
        'Obniż siatkę i atakuj z samego naskoku, bez pierwszego kroku.',
        'Lower the net and spike from the last two steps alone.',
      ],
    ],
    harder: [
      [
        'W chwili dorzutu trener woła „prosta” albo „skos”.',
        'As the ball is tossed, the coach calls “line” or “cross”.',
      ],
      [
        'Dorzut zastąp wystawą rozgrywającego, któremu atakujący sam dogrywa piłkę.',
        'Replace the toss with a set, the hitter first passing the ball to the setter.',
      ],
    ],
    mistakes: [
      ['Skok w dal zamiast w górę, zakończony w siatce.', 'Jumping forwards instead of up and ending in the net.'],
      ['Odbicie z jednej nogi, jak w koszykarskim dwutakcie.', 'Taking off from one foot, as for a basketball lay-up.'],
      ['Uderzenie ugiętą ręką, na wysokości ucha.', 'Hitting with a bent arm, level with the ear.'],
    ],
    safety: [
      [
        'Nie dorzucaj, dopóki pod siatką leży lub toczy się piłka: lądowanie na niej grozi skręceniem kostki.',
        'Never toss while a ball is lying or rolling near the net: landing on it can sprain an ankle.',
      ],
      [
        'Połowa, w którą lecą ataki, jest pusta. Po piłki idziecie dopiero na znak trenera, gdy nikt już nie atakuje.',
        'The half that the spikes land in stays empty. Fetch the balls only on the coach’s signal, when nobody is hitting any more.',
      ],
      [
        'Między seriami zrób minutę przerwy. Ból kolana lub barku kończy skakanie na ten dzień.',
        'Rest for a minute between sets. Knee or shoulder pain ends the jumping for that day.',
      ],
    ],
    equipment: [net, counted(volleyballs, 10), counted(['pachołki startowe', 'start cones'], 2)],
    diagram: [
      volleyballNet,
      playerAt(46, 55, 'coach', 'T'),
      playerAt(34, 24),
      coneAt(34, 16),
      pointArrow('throw', [46, 51], [46, 33]),
      pointArrow('run', [36.5, 25], [44, 28]),
      pointArrow('shot', [47, 29], [76, 66]),
    ],
    frames: [
      {
        caption: ['Dorzut i trzy kroki rozbiegu', 'The toss and the three-step approach'],
        elements: [
          playerAt(46, 55, 'coach', 'T'),
          playerAt(34, 24),
          pointArrow('throw', [46, 51], [46, 33]),
          pointArrow('run', [36.5, 25], [44, 28]),
        ],
      },
      {
        caption: ['Wyskok z obu nóg i atak po skosie', 'A two-footed jump and a cross-court hit'],
        elements: [playerAt(46, 55, 'coach', 'T'), playerAt(45, 28), pointArrow('shot', [47.5, 30], [76, 66])],
      },
      {
        caption: ['Miękkie lądowanie i odejście od siatki', 'A soft landing and a step back from the net'],
        elements: [playerAt(46, 55, 'coach', 'T'), playerAt(46, 28), pointArrow('move', [43.5, 28], [36, 28])],
      },
    ],
  }),

  drill('tactics', 'przyjecie-zagrywki-w-ukladzie-w', {
    numbers: { age: [12, 99], minutes: [15, 20], players: [7, 14], levels: 'ia', intensity: 3 },
    tags: 'przyjecie uklad-w komunikacja taktyka-przyjecia zagrywka',
    title: ['Przyjęcie zagrywki w układzie W', 'Serve receive in the W formation'],
    summary: [
      'Pięcioro przyjmujących dzieli między siebie boisko i dogrywa każdą zagrywkę w to samo miejsce przy siatce.',
      'Five receivers divide up the court and pass every serve to the same spot at the net.',
    ],
    setup: [
      'Ułóż pięć znaczników w literę W: trzy około 4 m od siatki, dwa w lukach między nimi, 7 m od siatki. Rozgrywający (R) stoi przy siatce, nieco na prawo od środka, a cel wskazuje pachołek postawiony obok, pod samą siatką. Zagrywający (B) czeka z piłkami za przeciwną linią końcową.',
      'Lay five markers in a W: three about 4 m from the net and two in the gaps between them, 7 m from the net. The setter (R) stands at the net, a little right of centre, with the target cone beside them, right under the net. The server (B) waits with the balls behind the opposite end line.',
    ],
    steps: [
      [
        'Ustalcie podział: przednia trójka bierze piłki spadające do wysokości piersi, a wyższe przepuszcza do tylnej dwójki. Piłka między dwiema osobami w jednej linii należy do tej z lewej.',
        'Agree who takes what: the front three play balls arriving up to chest height and leave higher ones to the back two. A ball between two players in the same line belongs to the one on the left.',
      ],
      [
        'B zagrywa (1). Przyjmujący woła „moja!”, zanim piłka minie siatkę, a sąsiedzi obracają się do niego i robią mu miejsce.',
        'B serves (1). The receiver calls “mine!” before the ball crosses the net, and the neighbours turn towards them and make room.',
      ],
      [
        'Przyjmujący dogrywa wysoko w stronę pachołka (2), a R łapie piłkę nad czołem. Zespół dostaje punkt, jeśli R zrobił najwyżej jeden krok.',
        'The receiver passes high towards the cone (2) and R catches the ball over the forehead. The team scores if R needed no more than one step.',
      ],
      [
        'Po 8 zagrywkach wszyscy przesuwają się o jedno miejsce, a czekający wchodzą na zagrywkę. Cel to 5 punktów na 8 możliwych.',
        'After 8 serves everyone moves round one place and waiting players come in to serve. Aim for 5 points out of the 8.',
      ],
    ],
    coaching: [
      [
        'Stań za zagrywającym: powinno być stamtąd widać całą piątkę. Kto jest zasłonięty, przesuwa się w lukę.',
        'Stand behind the server: all five should be visible from there. Anyone who is hidden moves into a gap.',
      ],
      [
        'Platforma obraca się do celu przed odbiciem. Przy piłce z boku pomaga opuszczenie barku bliższego celowi.',
        'The platform turns to the target before contact. On a ball to the side it helps to drop the shoulder nearer the target.',
      ],
      [
        'Lepiej dograć metr od siatki niż na samą taśmę – z takiej piłki wciąż da się wystawić.',
        'A pass a metre off the net is better than one on the tape – it can still be set.',
      ],
    ],
    easier: [
      [
        'Zamiast zagrywać, przerzucaj piłkę oburącz ze środka przeciwnej połowy.',
        'Instead of serving, throw the ball over with both hands from the middle of the opposite half.',
      ],
    ],
    harder: [
      [
        'Zagrywający celuje wyłącznie w styki między przyjmującymi.',
        'The server aims only at the seams between receivers.',
      ],
      [
        'R wystawia na skrzydło, a punkt liczy się dopiero po ataku w boisko.',
        'R sets to a wing, and the point counts only after an attack lands in court.',
      ],
    ],
    mistakes: [
      [
        'Gracz z przodu cofa się po wysoką piłkę i zabiera ją lepiej ustawionemu koledze.',
        'A front player backs up for a high ball and takes it from a better-placed teammate.',
      ],
      [
        'Dwie osoby patrzą na siebie w milczeniu, a piłka spada między nie.',
        'Two players look at each other in silence while the ball drops between them.',
      ],
    ],
    safety: [
      [
        'Pierwsze zawołanie rozstrzyga: druga osoba się zatrzymuje, żeby nie doszło do zderzenia.',
        'The first call settles it: the other player stops, so that they do not collide.',
      ],
      [
        'Następna zagrywka leci, gdy R odłoży piłkę poza boisko i wszyscy patrzą. Znaczniki muszą być płaskie i nieśliskie.',
        'The next serve comes once R has put the ball off court and everyone is watching. The markers must be flat and non-slip.',
      ],
    ],
    equipment: [
      counted(volleyballs, 10),
      ['pachołek jako cel (1)', 'target cone (1)'],
      counted(['znaczniki stref', 'zone markers'], 5),
    ],
    diagram: [
      volleyballNet,
      playersAt('A', [33, 27], [33, 50], [33, 73], [21, 38], [21, 62]),
      playerAt(46, 63, 'A', 'R'),
      playerAt(92, 32, 'B', 'B'),
      coneAt(48, 56),
      pointArrow('shot', [89, 32], [24, 37]),
      pointArrow('pass', [24, 40], [36, 43], [44.5, 53]),
      numbersAt([72, 28], [43, 43]),
    ],
  }),

  drill('tactics', 'rozegranie-na-skrzydla-4-2', {
    numbers: { age: [13, 99], minutes: [15, 20], players: [6, 12], levels: 'ia', intensity: 3 },
    tags: 'rozegranie atak system-4-2 skrzydla taktyka-ataku',
    title: ['Rozegranie na skrzydła w systemie 4–2', 'Setting the wings in a 4–2 system'],
    summary: [
      'Rozgrywający ze środka siatki ocenia przyjęcie i wybiera lewe albo prawe skrzydło, a obaj atakujący są gotowi do końca.',
      'From the middle of the net the setter judges the pass and picks the left or right wing, while both hitters stay ready to the last moment.',
    ],
    setup: [
      'W systemie 4–2 wystawia ten z dwóch rozgrywających, który jest w pierwszej linii: tu staje on na znaczniku w strefie 3. Skrzydłowi ze stref 4 i 2 czekają za linią ataku, przyjmujący w strefach 5 i 1. Trener (T) zagrywa zza siatki, a pozostali podają mu piłki.',
      'In a 4–2 system, whichever of the two setters is in the front row sets: here they stand on the marker in zone 3. The hitters in zones 4 and 2 wait behind the attack line, the receivers in zones 5 and 1. The coach (T) serves from across the net and the others keep the balls coming.',
    ],
    steps: [
      [
        'Trener posyła łatwą zagrywkę (1). Przyjmujący dogrywa ją wysoko nad znacznik (2), a rozgrywający staje pod piłką, twarzą do lewej antenki.',
        'The coach sends over an easy serve (1). The receiver passes it high above the marker (2) and the setter gets under it, facing the left antenna.',
      ],
      [
        'Przez pierwszych 6 piłek wystawa idzie do przodu, do strefy 4 (3). Skrzydłowy nabiega i atakuje, a przyjmujący podchodzą do asekuracji.',
        'For the first 6 balls the set goes forwards to zone 4 (3). The hitter approaches and attacks while the receivers move in to cover.',
      ],
      [
        'Następnych 6 piłek rozgrywający wystawia za siebie, do strefy 2, nie zmieniając ustawienia stóp.',
        'The setter sends the next 6 balls backwards to zone 2, without changing the position of the feet.',
      ],
      [
        'W trzeciej szóstce rozgrywający wybiera sam: po dokładnym przyjęciu dowolne skrzydło, po niedokładnym to, które ma przed sobą. Potem wchodzi drugi rozgrywający, a skrzydłowi zamieniają się z przyjmującymi.',
        'For the third six the setter chooses: either wing after a good pass, the one they are facing after a poor one. Then the second setter comes in and the hitters swap with the receivers.',
      ],
    ],
    coaching: [
      [
        'Spróbuj zza siatki odgadnąć kierunek wystawy. Jeśli ci się udaje, rozgrywający za wcześnie odchyla się albo wysuwa ręce.',
        'Try to guess the set from across the net. If you can, the setter is leaning back or reaching forwards too early.',
      ],
      [
        'Wystawa ma opadać metr od siatki i metr przed antenką, żeby atakujący miał i prostą, i skos.',
        'The set should come down a metre off the net and a metre inside the antenna, leaving the hitter both line and cross-court.',
      ],
      [
        'Obaj skrzydłowi wołają o piłkę w każdej akcji. Rozgrywający nie widzi tego za plecami, więc musi go słyszeć.',
        'Both hitters call for the ball every time. The setter cannot see the one behind and so has to hear them.',
      ],
    ],
    easier: [
      [
        'Trener dorzuca piłkę prosto do rozgrywającego, a skrzydłowi przebijają ją palcami.',
        'The coach tosses straight to the setter and the hitters volley the ball over.',
      ],
    ],
    harder: [
      [
        'Jeden blokujący rusza w czasie przyjęcia ku wybranej antence; wystawa ma pójść na przeciwne skrzydło.',
        'During the pass a single blocker moves towards one antenna; the set must go to the other wing.',
      ],
    ],
    mistakes: [
      [
        'Skrzydłowy czeka pod siatką i nie ma skąd wziąć rozbiegu.',
        'The hitter waits at the net and has no room for an approach.',
      ],
      [
        'Rozgrywający na siłę wystawia za siebie piłkę, do której ledwo dobiegł.',
        'The setter forces a back set on a ball they only just reached.',
      ],
    ],
    safety: [
      [
        'Wystawę na samą siatkę atakujący odpuszcza albo lekko przebija; nie wolno lądować za linią środkową.',
        'If a set is right on the net, the hitter leaves it or tips it over; nobody may land across the centre line.',
      ],
      [
        'Podający piłki stoją za linią końcową i obserwują atak, a trener po zagrywce schodzi z jego toru.',
        'Those feeding balls stay behind the end line and watch the attack, and the coach steps out of its path after serving.',
      ],
    ],
    equipment: [counted(volleyballs, 12), ['znacznik celu (1)', 'target marker (1)']],
    diagram: [
      volleyballNet,
      playerAt(46, 52, 'A', '3'),
      playerAt(34, 23, 'A', '4'),
      playerAt(34, 77, 'A', '2'),
      playerAt(21, 38, 'A', '5'),
      playerAt(21, 62, 'A', '1'),
      playerAt(80, 38, 'coach', 'T'),
      pointArrow('shot', [77, 38], [24, 38]),
      pointArrow('pass', [23, 41], [33, 49], [43, 52]),
      pointArrow('pass', [46, 48], [46, 29]),
      pointArrow('run', [36.5, 23.5], [44, 26]),
      numbersAt([68, 33], [32, 55], [42, 32]),
    ],
    frames: [
      {
        caption: ['Ta sama akcja na prawe skrzydło: wystawa za siebie', 'The same play to the right wing: a back set'],
        elements: [
          playerAt(46, 52, 'A', '3'),
          playerAt(34, 23, 'A', '4'),
          playerAt(34, 77, 'A', '2'),
          playerAt(21, 38, 'A', '5'),
          playerAt(21, 62, 'A', '1'),
          playerAt(80, 62, 'coach', 'T'),
          pointArrow('shot', [77, 62], [24, 62]),
          pointArrow('pass', [23, 59], [33, 52], [43, 51]),
          pointArrow('pass', [46, 56], [46, 72]),
          pointArrow('run', [36.5, 76.5], [44, 74]),
          numbersAt([68, 67], [32, 46], [42, 68]),
        ],
      },
    ],
  }),

  drill('tactics', 'blok-i-asekuracja-w-trojce', {
    numbers: { age: [13, 99], minutes: [15, 20], players: [6, 12], levels: 'ia', intensity: 4 },
    tags: 'blok asekuracja obrona taktyka-obrony wspolpraca',
    title: ['Podwójny blok z asekuracją', 'Double block with cover'],
    summary: [
      'Dwie osoby zamykają blok na skrzydle, a trzecia zbiera za ich plecami kiwki i piłki odbite od rąk.',
      'Two players close the block on the wing while a third picks up tips and deflections behind them.',
    ],
    setup: [
      'Trójka A broni: skrzydłowy (S) i środkowy (M) stoją przy siatce, asekurujący na linii ataku za skrzydłowym. Trójka B to dorzucający w głębi pola, rozgrywający (R) i atakujący na skrzydle naprzeciw S. Pozostali podają piłki.',
      'Trio A defends: the wing blocker (S) and the middle (M) stand at the net, with the cover player on the attack line behind S. Trio B is a feeder in the back court, a setter (R) and a hitter on the wing opposite S. The others supply the balls.',
    ],
    steps: [
      [
        'Dorzucający podaje do R, a ten wystawia wysoko na skrzydło (1). Skrzydłowy bloku ustawia się na wprost ręki atakującego.',
        'The feeder throws to R, who sets high to the wing (1). The wing blocker lines up with the hitter’s arm.',
      ],
      [
        'Środkowy dochodzi do niego bark w bark (2). Na hasło skrzydłowego „hop!” obaj skaczą i przekładają dłonie nad siatkę.',
        'The middle closes in shoulder to shoulder (2). On the wing blocker’s “up!” both jump and press their hands over the net.',
      ],
      [
        'Atakujący uderza na pół siły w blok albo kiwa tuż za niego (3). Asekurujący podbija piłkę wysoko do środka, a blokujący po lądowaniu odwracają się i ją łapią.',
        'The hitter strikes into the block at half power or tips just behind it (3). The cover player digs the ball high to the middle, and the blockers land, turn and catch it.',
      ],
      [
        'Udany blok albo złapana obrona to punkt dla A. Co 4 piłki gracze w trójkach zmieniają role, a po 12 piłkach trójki zamieniają się zadaniami.',
        'A successful block or a caught dig is a point for A. Every 4 balls the players change roles within their trio, and after 12 balls the trios swap jobs.',
      ],
    ],
    coaching: [
      [
        'Wzrok blokujących wędruje od rozgrywającego przez piłkę na atakującego. Kto do końca patrzy na piłkę, ustawia się obok ataku.',
        'The blockers’ eyes go from setter to ball to hitter. Anyone who keeps watching the ball lines up in the wrong place.',
      ],
      [
        'Blok skacze chwilę po atakującym, tym później, im dalej od siatki jest wystawa.',
        'The block jumps just after the hitter, and the further the set is from the net, the later.',
      ],
      [
        'Asekurujący stoi nisko i nieruchomo już przed uderzeniem. Gdy ręka atakującego zwalnia, a palce się rozchylają, będzie kiwka.',
        'The cover player is low and still before the hit. A hitter’s arm slowing down with the fingers spread gives away a tip.',
      ],
    ],
    easier: [
      [
        'Atakujący nie skacze, tylko przerzuca piłkę oburącz nad obniżoną siatką, w blok lub za niego.',
        'The hitter stays on the floor and throws the ball two-handed over a lowered net, into the block or behind it.',
      ],
    ],
    harder: [
      [
        'Po obronie trójka A nie łapie piłki, lecz wystawia ją i kontratakuje.',
        'After the dig trio A does not catch the ball but sets it and counter-attacks.',
      ],
    ],
    mistakes: [
      [
        'Środkowy nie dochodzi do końca i między blokującymi zostaje dziura na piłkę.',
        'The middle stops short and leaves a ball-sized hole between the blockers.',
      ],
      [
        'Asekurujący podchodzi pod same plecy bloku i kiwka przelatuje mu nad głową.',
        'The cover player creeps right up behind the block and the tip sails over their head.',
      ],
    ],
    safety: [
      [
        'Środkowy hamuje przed wyskokiem i skacze pionowo. Lądowanie na stopie kolegi lub atakującego to częsta przyczyna skręcenia kostki.',
        'The middle brakes before jumping and goes straight up. Landing on a teammate’s or the hitter’s foot is a common cause of ankle sprains.',
      ],
      [
        'W bloku palce są rozstawione i napięte, a kciuki skierowane w górę, nie w stronę piłki.',
        'When blocking, the fingers are spread and firm, with the thumbs pointing up rather than at the ball.',
      ],
    ],
    equipment: [net, counted(volleyballs, 10)],
    diagram: [
      volleyballNet,
      playerAt(46.5, 25, 'A', 'S'),
      playerAt(46.5, 52, 'A', 'M'),
      playerAt(35, 33),
      playerAt(54, 56, 'B', 'R'),
      playersAt('B', [57, 28], [76, 56]),
      pointArrow('pass', [55, 52], [57.5, 43], [57, 32]),
      pointArrow('move', [46.5, 48], [46.5, 33]),
      pointArrow('shot', [54.5, 29], [39, 31]),
      numbersAt([61, 43], [42.5, 44], [41, 24]),
    ],
  }),

  drill('tactics', 'obrona-w-polu-i-kontra', {
    numbers: { age: [14, 99], minutes: [15, 25], players: [9, 14], levels: 'ia', intensity: 4 },
    tags: 'obrona kontra obrona-w-polu taktyka-obrony rotacja',
    title: ['Obrona w polu i kontra', 'Dig and counter-attack'],
    summary: [
      'Szóstka czyta atak ze skrzydła, podbija piłkę i od razu przechodzi z obrony do własnej akcji.',
      'A team of six reads an attack from the wing, digs the ball and switches at once from defence to its own attack.',
    ],
    setup: [
      'Zespół A w narzutkach broni; numery oznaczają strefy. Gracze 2 i 3 blokują, 4 schodzi na linię ataku, 1 pilnuje prostej, 5 skosu, a 6 końca boiska. Trójka B to dorzucający, rozgrywający (R) i atakujący z lewego skrzydła.',
      'Team A, in bibs, defends; the numbers are zones. Players 2 and 3 block, 4 drops to the attack line, 1 guards the line, 5 the cross-court shot and 6 the back of the court. Trio B is a feeder, a setter (R) and a left-wing hitter.',
    ],
    steps: [
      [
        'R wystawia dorzuconą piłkę na skrzydło. W czasie jej lotu obrońcy wychodzą z cienia bloku, tak by widzieć piłkę i ramię atakującego.',
        'R sets the tossed ball to the wing. While it is in the air the defenders step out of the block’s shadow, so that they can see the ball and the hitter’s arm.',
      ],
      [
        'B atakuje, przez pierwsze akcje tylko po skosie. Obrońca podbija piłkę wysoko na środek, około 2 m od siatki.',
        'B attacks, only cross-court for the first few plays. The defender digs the ball high to the middle, about 2 m off the net.',
      ],
      [
        'Gracz 3 po lądowaniu wbiega pod piłkę i wystawia. Gracze 4 i 2 cofają się po rozbieg, jeden z nich atakuje, a tylna linia podchodzi do asekuracji.',
        'Player 3 lands, runs under the ball and sets. Players 4 and 2 pull back for an approach, one of them attacks and the back row moves in to cover.',
      ],
      [
        'Obrona daje 1 punkt, kontra w boisko drugi. Po 6 atakach A robi przejście o jedną strefę, a po trzech przejściach wymień trójkę B.',
        'A dig earns 1 point and a counter-attack into court another. After 6 attacks A rotates one zone, and after three rotations change trio B.',
      ],
    ],
    coaching: [
      [
        'W chwili uderzenia wszyscy obrońcy już stoją, z ciężarem na śródstopiu. Lepiej stanąć pół metra obok niż być w biegu.',
        'At the moment of the hit every defender is still, weight on the balls of the feet. Stopping half a metre out of place beats being on the move.',
      ],
      [
        'Pytaj „co było widać?”. Kierunek rozbiegu i barki atakującego zdradzają więcej niż sama piłka.',
        'Ask “what did you see?”. The hitter’s approach and shoulders give away more than the ball does.',
      ],
      [
        'Przy mocnym ataku ręce tylko amortyzują. Zamach odsyła piłkę rywalom i kontry nie ma.',
        'Against a hard spike the arms only cushion. A swing sends the ball back over, and the counter-attack is gone.',
      ],
    ],
    easier: [
      [
        'Atakujący uderza z podłogi, lekko, i zapowiada, do kogo zagra.',
        'The hitter plays gently from the floor and says who the ball is going to.',
      ],
    ],
    harder: [
      [
        'Atakujący dowolnie miesza skos, prostą i kiwkę.',
        'The hitter freely mixes cross-court shots, line shots and tips.',
      ],
      [
        'Przejście przysługuje dopiero za dwie udane kontry z rzędu.',
        'The team earns a rotation only with two successful counter-attacks in a row.',
      ],
    ],
    mistakes: [
      [
        'Obrońca chowa się za blokiem, gdzie mocny atak i tak nie doleci.',
        'A defender hides behind the block, where a hard spike cannot reach anyway.',
      ],
      [
        'Blokujący po lądowaniu zostają pod siatką i nie ma komu wystawić.',
        'The blockers stay at the net after landing, so there is nobody to set to.',
      ],
    ],
    safety: [
      [
        'Dopasuj siłę ataku do najsłabszego obrońcy. Nie atakujemy w osobę, która wstaje z podłogi albo nie patrzy.',
        'Match the power of the attack to the weakest defender. Never hit at someone who is getting up or not looking.',
      ],
      [
        'Pady wykonują tylko ci, którzy już się ich nauczyli, i tylko w nakolannikach. Mokry ślad na parkiecie od razu wytrzyj.',
        'Only players who have been taught to dive may do so, and only in knee pads. Wipe any wet patch off the floor at once.',
      ],
    ],
    equipment: [counted(volleyballs, 12), counted(gear.bibs, 6)],
    diagram: [
      volleyballNet,
      numberedPlayersAt('A', [23, 76], [46.5, 76], [46.5, 69], [37, 27], [19, 27], [16, 54]),
      playerAt(54, 46, 'B', 'R'),
      playersAt('B', [56, 73], [76, 46]),
      pointArrow('pass', [55, 50], [57.5, 60], [56.5, 69]),
      pointArrow('shot', [54, 70], [46, 59], [28, 37]),
      pointArrow('move', [21, 29], [26, 35]),
    ],
    frames: [
      {
        caption: [
          'Kontra: obrona na środek, wystawa i atak ze strefy 4',
          'The counter: a dig to the middle, a set and a hit from zone 4',
        ],
        elements: [
          numberedPlayersAt('A', [28, 66], [36, 76], [42, 54], [44, 25], [26, 35], [22, 52]),
          playerAt(54, 46, 'B', 'R'),
          playersAt('B', [56, 73], [76, 46]),
          pointArrow('pass', [28, 38], [39.5, 51]),
          pointArrow('pass', [42.5, 50], [44, 29]),
          pointArrow('shot', [47, 25], [80, 28]),
        ],
      },
    ],
  }),

  drill('conditioning', 'skoki-przy-siatce-blok', {
    numbers: { age: [14, 99], minutes: [8, 12], players: [4, 14], levels: 'ia', intensity: 4 },
    tags: 'skoki blok skocznosc ladowanie przy-siatce',
    title: ['Skoki do bloku przy siatce', 'Block jumps at the net'],
    summary: [
      'Niewiele skoków, ale każdy z pełną mocą i cichym lądowaniem, buduje skoczność bez przeciążania kolan.',
      'A small number of jumps, each at full power with a quiet landing, builds spring without overloading the knees.',
    ],
    setup: [
      'Naklej na siatce i antenkach kawałki taśmy na kilku wysokościach, żeby każdy miał swój cel. Do pięciu osób staje w szeregu wzdłuż siatki, twarzą do niej, co 1,5 m. Pozostali tworzą następne zmiany i czekają za linią ataku.',
      'Stick pieces of tape at several heights on the net and antennas so that everyone has a mark to aim for. Up to five players line up along the net, facing it, 1.5 m apart. The rest form the next shifts and wait behind the attack line.',
    ],
    steps: [
      [
        'Zacznij od 3 niskich podskoków. Każde lądowanie zatrzymaj na dwie sekundy, z biodrami cofniętymi i kolanami nad stopami.',
        'Begin with 3 low jumps. Hold each landing for two seconds, hips back and knees over the feet.',
      ],
      [
        'Wykonaj 5 skoków do bloku z miejsca, sięgając obiema dłońmi do wysokości swojego znaku, ale nie dotykając siatki. Przed każdym ustaw się od nowa.',
        'Do 5 standing block jumps, reaching both hands to the height of your mark without touching the net. Reset before each one.',
      ],
      [
        'Odejdź za linię ataku i odpoczywaj co najmniej 60 sekund; w tym czasie skacze następna zmiana.',
        'Walk back behind the attack line and rest for at least 60 seconds while the next shift jumps.',
      ],
      [
        'Zrób łącznie 4 serie. W dwóch ostatnich cały szereg przed każdym skokiem robi na komendę krok dostawny, na przemian w prawo i w lewo.',
        'Do 4 sets in all. In the last two, the whole line takes one side step on command before each jump, alternately right and left.',
      ],
    ],
    coaching: [
      [
        'Gdy ktoś dwa razy z rzędu nie sięga swojego znaku, zakończ jego serię. Zmęczone skoki nie dodają mocy.',
        'When someone falls short of their mark twice running, end their set. Tired jumps add no power.',
      ],
      [
        'Zejście do skoku jest krótkie i szybkie, mniej więcej do ćwierćprzysiadu, z dłońmi cały czas w górze.',
        'The dip is short and quick, to about a quarter squat, with the hands up throughout.',
      ],
      [
        'Obejrzyj lądowania od tyłu: kolana nie mogą schodzić się do środka.',
        'Watch the landings from behind: the knees must not cave inwards.',
      ],
    ],
    easier: [
      [
        'Zrób 3 serie po 3 skoki, wszystkie z miejsca i z zatrzymanym lądowaniem.',
        'Do 3 sets of 3 jumps, all from standing and with the landing held.',
      ],
    ],
    harder: [
      [
        'Skacz parami bark w bark, tak by cztery dłonie znalazły się w górze jednocześnie.',
        'Jump in pairs, shoulder to shoulder, so that all four hands are up at the same time.',
      ],
      [
        'Ćwicząc pojedynczo, dochodź do skoku krokiem skrzyżnym z 3 m; liczba skoków się nie zmienia.',
        'One at a time, approach the jump with a crossover step from 3 m; the number of jumps stays the same.',
      ],
    ],
    mistakes: [
      ['Głośne lądowanie na piętach i prostych nogach.', 'A loud landing on the heels with straight legs.'],
      [
        'Odchylanie głowy i wyginanie pleców, żeby sięgnąć wyżej.',
        'Throwing the head back and arching the spine to reach higher.',
      ],
    ],
    safety: [
      [
        'Skaczemy po pełnej rozgrzewce, na sprężystej podłodze i nie więcej niż 30 razy. Po treningu z wieloma atakami pomiń to ćwiczenie.',
        'Jump only when fully warmed up, on a sprung floor and no more than 30 times. Skip this drill after a session with a lot of spiking.',
      ],
      [
        'Kto czuje ból pod rzepką, w pięcie lub ścięgnie Achillesa, nie skacze.',
        'Anyone with pain below the kneecap, in the heel or in the Achilles tendon does not jump.',
      ],
    ],
    equipment: [net, ['taśma do oznaczenia wysokości', 'tape for height marks']],
    diagram: [
      volleyballNet,
      playersAt('A', ...rowPoints([46], [25, 35, 45, 55, 65])),
      pointArrow('jump', [46, 68.5], [46, 78]),
      pointArrow('move', [43, 45], [32, 45]),
    ],
  }),

  drill('conditioning', 'obrona-w-polu-i-powrot', {
    numbers: { age: [14, 99], minutes: [10, 15], players: [4, 12], levels: 'ia', intensity: 5 },
    tags: 'obrona interwaly wytrzymalosc zjazd powrot',
    title: ['Obroń i wracaj', 'Dig and get back'],
    summary: [
      'Krótkie, ostre serie niskich obron, przysiadów i powrotów sprintem przygotowują do najdłuższych wymian w meczu.',
      'Short, sharp sets of low digs, squats and sprints back prepare players for the longest rallies of a match.',
    ],
    setup: [
      'Wyznacz pole około 5 × 5 m z bramką startową z dwóch pachołków z tyłu i materacem z boku, do nauki ślizgu. Obrońca staje w bramce, trener (T) z piłkami przed polem. Reszta zbiera piłki; przy większej grupie zbuduj drugie takie pole.',
      'Mark an area of about 5 × 5 m, with a two-cone start gate at the back and a mat to one side for learning the slide. The defender stands in the gate and the coach (T) in front of the area with the balls. The rest collect; set up a second area for a larger group.',
    ],
    steps: [
      [
        'Przed seriami każdy 3 razy ćwiczy na materacu wyjście z obrony: głęboki wypad, a z niego miękki ślizg na bok uda i biodro.',
        'Before the sets, everyone practises the finish of a dig 3 times on the mat: a deep lunge, then a soft slide onto the side of the thigh and hip.',
      ],
      [
        'Trener rzuca piłkę nisko, 3–4 m przed obrońcę. Ten dochodzi do niej na ugiętych nogach i podbija ją wysoko (1).',
        'The coach throws a low ball 3–4 m in front of the defender, who moves to it on bent legs and digs it high (1).',
      ],
      [
        'Po obronie zawodnik staje na obu stopach, robi jeden przysiad i sprintem wraca do bramki (2). Następna piłka leci, gdy znów patrzy na trenera.',
        'After the dig the player gets onto both feet, does one squat and sprints back to the gate (2). The next ball comes once they are facing the coach again.',
      ],
      [
        'Seria trwa 20 sekund, a odpoczynek co najmniej minutę. Każdy robi 4 serie i liczy piłki podbite ponad głowę.',
        'A set lasts 20 seconds and the rest at least a minute. Everyone does 4 sets and counts the balls dug above head height.',
      ],
    ],
    coaching: [
      [
        'Rzucaj na granicy zasięgu, ale nie poza nią. Cztery z pięciu piłek powinny być do obrony.',
        'Throw to the edge of the player’s reach, not beyond it. Four balls in five should be playable.',
      ],
      [
        'Pod piłkę schodzą biodra. Gdy zamiast nich zaczynają zginać się plecy, zwolnij tempo rzutów.',
        'It is the hips that get under the ball. When the back starts bending instead, slow the feeds.',
      ],
      [
        'Najpierw odbicie, potem ewentualny ślizg. Kto pada przed kontaktem, traci i piłkę, i czas.',
        'The dig comes first and any slide afterwards. A player who falls before contact loses both the ball and time.',
      ],
    ],
    easier: [
      [
        'Pracuj po 15 sekund, bez przysiadu, z piłkami rzucanymi wyżej i bliżej.',
        'Work for 15 seconds with no squat and with higher, closer feeds.',
      ],
    ],
    harder: [
      [
        'Trener przeplata krótkie wrzutki lekkimi atakami prosto w obrońcę.',
        'The coach mixes short drops with gentle spikes straight at the defender.',
      ],
      [
        'Liczą się tylko piłki, które kolega stojący obok trenera złapie bez biegu.',
        'Only digs that a teammate beside the coach can catch without running count.',
      ],
    ],
    mistakes: [
      ['Opadanie całym ciężarem na oba kolana.', 'Dropping onto both knees with the full body weight.'],
      [
        'Prostowanie się po powrocie, przez co następny start jest spóźniony.',
        'Standing upright on getting back, which makes the next start late.',
      ],
    ],
    safety: [
      [
        'Materac leży poza drogą biegu, a zbierający od razu usuwają z pola każdą piłkę. Ślizg na parkiecie wykonujemy tylko w nakolannikach.',
        'The mat lies clear of the running path and collectors remove every ball from the area at once. Slide on the bare floor only in knee pads.',
      ],
      [
        'To bardzo duży wysiłek: w przerwach maszerujcie i pijcie wodę. Zawroty głowy, mdłości lub ból w klatce piersiowej kończą ćwiczenie.',
        'This is very hard work: walk and drink water in the breaks. Dizziness, nausea or chest pain ends the drill.',
      ],
    ],
    equipment: [
      counted(volleyballs, 10),
      counted(gear.cones, 4),
      counted(['materace asekuracyjne', 'safety mats'], 2),
      optional(['nakolanniki', 'knee pads']),
    ],
    diagram: [
      rectZone(15, 33, 22, 34),
      playerAt(17, 50),
      playerAt(46, 44, 'coach', 'T'),
      itemsAt('cone', [16, 41], [16, 60]),
      itemAt('mat', 26, 74),
      pointArrow('throw', [43, 44], [34, 45]),
      pointArrow('move', [19.5, 48], [32, 45]),
      pointArrow('run', [33, 49], [29, 56], [20, 53]),
      numbersAt([32, 38], [31, 62]),
    ],
  }),

  drill('conditioning', 'stacje-sily-ramion-i-nog', {
    numbers: { age: [13, 99], minutes: [15, 20], players: [8, 16], levels: 'bia', intensity: 4 },
    tags: 'sila obwod tulow barki nogi',
    title: ['Cztery stacje siły', 'Four strength stations'],
    summary: [
      'Obwód z pompkami, wykrokami, deską i rzutami piłką lekarską wzmacnia barki, nogi i tułów siatkarza.',
      'A circuit of push-ups, lunges, planks and medicine-ball throws strengthens a volleyball player’s shoulders, legs and trunk.',
    ],
    setup: [
      'Zdejmij siatkę i rozstaw stacje w czterech rogach boiska: ławki (1), materace do wykroków (2), materace do deski (3) i piłki lekarskie (4). Na każdej ćwiczą 2–4 osoby. Praca trwa 30 sekund, odpoczynek z przejściem też 30; zróbcie 3 obwody z dwuminutowymi przerwami.',
      'Take the net down and set up stations in the four corners of the court: benches (1), mats for lunges (2), mats for planks (3) and medicine balls (4). Each takes 2–4 people. Work for 30 seconds and take 30 to rest and move on; do 3 circuits with two-minute breaks.',
    ],
    steps: [
      [
        'Stacja 1, pompki: oprzyj dłonie na ławce nieco szerzej niż barki. Opuść klatkę piersiową do jej krawędzi, prowadząc łokcie skośnie w tył, i wypchnij się z wydechem.',
        'Station 1, push-ups: put your hands on the bench a little wider than your shoulders. Lower your chest to its edge, elbows angled back, and push up as you breathe out.',
      ],
      [
        'Stacja 2, wykroki: stań przed materacem, tyłem do niego. Cofnij jedną nogę, zatrzymaj kolano tuż nad materacem i wstań, naciskając na przednią piętę. Zmieniaj nogi.',
        'Station 2, lunges: stand just off the mat with your back to it. Step one leg back, stop the knee just above the mat and stand up by pressing through the front heel. Alternate legs.',
      ],
      [
        'Stacja 3, deska: oprzyj się na przedramionach i palcach stóp, z łokciami pod barkami. Napnij brzuch i pośladki, oddychaj równo.',
        'Station 3, plank: rest on your forearms and toes with your elbows under your shoulders. Tighten your stomach and buttocks and breathe evenly.',
      ],
      [
        'Stacja 4, rzuty: z półprzysiadu wypchnij piłkę lekarską oburącz sprzed klatki do partnera stojącego 4 m dalej. Partner podnosi ją dopiero po upadku. Stąd wracasz na stację 1.',
        'Station 4, throws: from a half squat, push the medicine ball from your chest with both hands towards a partner 4 m away, who picks it up only after it lands. From here go back to station 1.',
      ],
    ],
    coaching: [
      [
        'Stań tak, by widzieć z boku pompki i deskę: ucho, biodro i kostka mają tworzyć jedną linię.',
        'Stand where you see the push-ups and planks side-on: ear, hip and ankle should make one line.',
      ],
      [
        'Nie ogłaszaj wyścigu na powtórzenia. Każdy kończy serię z zapasem na dwa poprawne ruchy.',
        'Do not make it a race for repetitions. Everyone finishes a set with two good ones still in reserve.',
      ],
    ],
    easier: [
      [
        'Pracuj po 20 sekund: pompki przy ścianie, płytkie wykroki, deska na kolanach i piłka 1 kg.',
        'Work for 20 seconds: wall push-ups, shallow lunges, a kneeling plank and the 1 kg ball.',
      ],
    ],
    harder: [
      [
        'Pompki rób na podłodze, w wykroku trzymaj ręce jak do bloku, a w desce unoś na zmianę stopy.',
        'Do push-ups on the floor, hold the arms in a block during lunges and lift one foot at a time in the plank.',
      ],
    ],
    mistakes: [
      ['Zapadnięte biodra i wstrzymany oddech w desce.', 'Sagging hips and held breath in the plank.'],
      ['Rzut samymi rękami, bez wyprostu nóg.', 'Throwing with the arms alone, without driving from the legs.'],
    ],
    safety: [
      [
        'Piłki lekarskiej nie odbijamy i nie łapiemy na palce. Rzuty idą z dala od innych stacji; młodzież i początkujący biorą 1–2 kg.',
        'Never volley a medicine ball or catch it on the fingers. Throw away from the other stations; teenagers and beginners use 1–2 kg.',
      ],
      [
        'Sprawdź, czy ławki nie ślizgają się pod naciskiem. Ból stawu lub pleców to sygnał, żeby przerwać.',
        'Check that the benches do not slide when pushed. Joint or back pain is the signal to stop.',
      ],
    ],
    equipment: [
      ['ławki gimnastyczne (2)', 'gym benches (2)'],
      counted(gear.mats, 4),
      counted(['piłki lekarskie 1–3 kg', 'medicine balls of 1–3 kg'], 3),
    ],
    diagram: [
      rectZone(14, 22, 22, 23),
      rectZone(64, 22, 22, 23),
      rectZone(64, 55, 22, 23),
      rectZone(14, 55, 22, 23),
      numbersAt([17, 27], [67, 27], [67, 60], [17, 60]),
      itemAt('bench', 27, 29),
      itemsAt('mat', [76, 35], [76, 68]),
      itemAt('ball', 23, 70),
      playersAt('A', [27, 38], [19, 70]),
      pointArrow('move', [37, 33], [63, 33]),
    ],
  }),

  drill('conditioning', 'wahadlo-przemieszczen', {
    numbers: { age: [12, 99], minutes: [10, 15], players: [4, 16], levels: 'bia', intensity: 5 },
    tags: 'przemieszczenia interwaly szybkosc wytrzymalosc pacholki',
    title: ['Wahadło między trzema pachołkami', 'Three-cone shuttle'],
    summary: [
      'Krok dostawny i dwa krótkie sprinty, powtarzane w rytmie wymian i przerw, wyrabiają szybkość, której wystarcza na cały set.',
      'Side steps and two short sprints, repeated in the rhythm of rallies and pauses, build speed that lasts a whole set.',
    ],
    setup: [
      'Na każdej połowie ustaw trójkąt: pachołki 1 i 2 blisko linii końcowej, 5 m od siebie, a pachołek 3 na środku linii ataku. Ćwiczący staje przy pachołku 1, twarzą do środka sali. Kolejka czeka za linią końcową.',
      'Set out a triangle on each half: cones 1 and 2 near the end line, 5 m apart, and cone 3 in the middle of the attack line. The player stands at cone 1, facing the middle of the hall. The queue waits behind the end line.',
    ],
    steps: [
      ['Każdy raz pokonuje trasę truchtem, żeby ją zapamiętać.', 'Everyone jogs the route once to learn it.'],
      [
        'Na gwizdek przejdź niskim krokiem dostawnym od pachołka 1 do 2 i dotknij go dłonią.',
        'On the whistle, side-step low from cone 1 to cone 2 and touch it.',
      ],
      [
        'Pobiegnij sprintem do pachołka 3, wyhamuj i pokaż platformę jak do obrony. Obróć się, wróć sprintem do 1 i zacznij kolejne okrążenie.',
        'Sprint to cone 3, brake and show a platform as if digging. Turn, sprint back to 1 and begin another lap.',
      ],
      [
        'Po 15 sekundach gwizdek wpuszcza następną osobę. Każdy robi 4 serie, z co najmniej 45 sekundami odpoczynku; po dwóch odwróćcie kierunek.',
        'After 15 seconds the whistle brings on the next player. Everyone does 4 sets with at least 45 seconds of rest; reverse the direction after two.',
      ],
    ],
    coaching: [
      [
        'Hamowanie zaczyna się dwa kroki przed pachołkiem, od obniżenia bioder.',
        'Braking starts two steps before the cone, by lowering the hips.',
      ],
      [
        'Pierwszy krok sprintu idzie od razu w stronę celu. Wyłapuj tych, którzy najpierw się prostują.',
        'The first step of the sprint goes straight at the target. Look out for those who stand up first.',
      ],
      [
        'Licz dotknięte pachołki. Jeśli wynik spada o więcej niż dwa, wydłuż przerwę.',
        'Count the cones touched. If the total drops by more than two, lengthen the rest.',
      ],
    ],
    easier: [
      [
        'Zmniejsz boki trójkąta do 3 m i skróć serię do 10 sekund.',
        'Shrink the triangle to 3 m sides and cut the set to 10 seconds.',
      ],
    ],
    harder: [
      [
        'Przy pachołku 3 partner dorzuca piłkę, którą trzeba odbić mu dokładnie do rąk.',
        'At cone 3 a partner tosses a ball, which must be passed right back into their hands.',
      ],
    ],
    mistakes: [
      ['Krzyżowanie nóg na odcinku kroku dostawnego.', 'Crossing the feet on the side-step leg.'],
      [
        'Sięganie do pachołka skłonem na prostych kolanach.',
        'Reaching for the cone by bending over with straight knees.',
      ],
    ],
    safety: [
      [
        'Ostre zwroty wymagają suchej podłogi i zasznurowanych butów halowych. Na jednym trójkącie biega jedna osoba.',
        'Sharp turns need a dry floor and laced-up indoor shoes. Only one player runs on a triangle at a time.',
      ],
      [
        'Ćwiczenie wykonujemy po rozgrzewce. Kto po przerwie wciąż nie może swobodnie mówić, opuszcza kolejkę.',
        'Do this only after a warm-up. Anyone who still cannot talk easily after the rest misses a turn.',
      ],
    ],
    equipment: [counted(gear.cones, 6), gear.whistle, counted(gear.balls, ['2, opcjonalnie', '2, optional'])],
    diagram: [
      halfCourt,
      itemsAt('cone', [19, 33], [19, 67], [37.5, 50]),
      playerAt(15, 33),
      numbersAt([19, 25], [19, 75], [42, 50]),
      pointArrow('move', [19, 37], [19, 63]),
      pointArrow('run', [21.5, 66], [35.5, 53]),
      pointArrow('run', [35.5, 47], [21.5, 34]),
    ],
  }),

  drill('game', 'mini-siatkowka-2-na-2', {
    numbers: { age: [9, 99], minutes: [15, 25], players: [4, 16], levels: 'bia', intensity: 3 },
    tags: 'mini-siatkowka gra-2x2 odbicie pozycjonowanie gra',
    title: ['Minisiatkówka 2 na 2', 'Mini volleyball, 2 v 2'],
    summary: [
      'Na małym boisku każdy dotyka piłki niemal w każdej akcji i szybko uczy się, gdzie stanąć, żeby pomóc partnerowi.',
      'On a small court everyone touches the ball in almost every rally and soon learns where to stand to help a partner.',
    ],
    setup: [
      'Wyklej po obu stronach siatki pola około 4 × 4,5 m; wzdłuż jednej siatki zmieszczą się dwa takie boiska. Dzieciom obniż siatkę do około 2 m. Na boisku grają dwie pary, a czekające sędziują.',
      'Tape out an area of about 4 × 4.5 m on each side of the net; two such courts fit along one net. For children, lower the net to about 2 m. Two pairs play on a court and waiting pairs referee.',
    ],
    steps: [
      [
        'Akcję zaczyna zagrywka dolna zza linii końcowej małego boiska. Partnerzy zagrywają na zmianę.',
        'A rally starts with an underarm serve from behind the small court’s end line. Partners take turns to serve.',
      ],
      [
        'Kto nie przyjmuje, biegnie pod siatkę. Przyjmujący dogrywa do niego (1), a on przebija piłkę w wolne miejsce (2) albo wystawia ją partnerowi.',
        'Whoever is not receiving runs to the net. The receiver passes to them (1), and they play the ball over into space (2) or set it for their partner.',
      ],
      [
        'Para musi odbić piłkę dwa lub trzy razy; przebicie za pierwszym razem to błąd. Każda akcja daje punkt, a zagrywa para, która ją wygrała.',
        'A pair must use two or three touches; sending the first ball over is a fault. Every rally scores a point and its winners serve next.',
      ],
      [
        'Mecz trwa do 11 punktów lub 4 minuty. Potem zmieńcie przeciwników, tak by żadna para nie czekała dłużej niż jeden mecz.',
        'A match goes to 11 points or 4 minutes. Then change opponents, so that no pair waits longer than one match.',
      ],
    ],
    coaching: [
      [
        'Pierwsza piłka ma iść wysoko i do przodu, nie w bok. Wtedy partner zdąży pod nią wejść.',
        'The first ball should go high and forwards, not sideways. That gives the partner time to get under it.',
      ],
      [
        'Po przebiciu oboje wracają w głąb pola i dzielą je na pół. Wołaj „baza!”, dopóki nie wejdzie im to w nawyk.',
        'Once the ball is over, both drop back and take half the court each. Call “base!” until it becomes a habit.',
      ],
      [
        'Między meczami zapytaj, gdzie rywale zostawiali najwięcej miejsca.',
        'Between matches, ask where the opponents left the most space.',
      ],
    ],
    easier: [
      [
        'Pierwszą piłkę wolno złapać i podrzucić partnerowi, a zagrywkę zastąpić rzutem.',
        'The first ball may be caught and tossed up for the partner, and a throw may replace the serve.',
      ],
    ],
    harder: [
      [
        'Obowiązują dokładnie trzy odbicia, a pierwsze musi być dolne.',
        'Exactly three touches are required, and the first must be a forearm pass.',
      ],
      [
        'Wydłuż pola do 6 m i dopuść atak z wyskoku oraz blok.',
        'Lengthen each side to 6 m and allow jump attacks and blocking.',
      ],
    ],
    mistakes: [
      [
        'Partner przyjmującego stoi i patrzy, zamiast ruszyć pod siatkę.',
        'The receiver’s partner stands and watches instead of heading for the net.',
      ],
      [
        'Lepszy gracz zabiera wszystkie pierwsze piłki, także z cudzej połowy pola.',
        'The stronger player takes every first ball, even on the partner’s side.',
      ],
    ],
    safety: [
      [
        'Zostaw metr odstępu między boiskami. Nie wbiegamy po piłkę do sąsiadów; gdy wpadnie cudza, przerywamy i powtarzamy akcję.',
        'Leave a metre between courts. Never chase a ball onto the next court; if another ball comes in, stop and replay the rally.',
      ],
      [
        'Sprawdź mocowanie słupków, zwłaszcza przenośnych, i nie pozwalaj ciągnąć za siatkę.',
        'Check that the posts are secure, portable ones above all, and let nobody pull on the net.',
      ],
    ],
    equipment: [
      optional(['niska siatka', 'low net']),
      counted(lightVolleyballs, ['1 na boisko', '1 per court']),
      ['taśma do wyklejenia boisk', 'tape for court lines'],
    ],
    diagram: [
      volleyballNet,
      rectZone(31, 20, 19, 27),
      rectZone(50, 20, 19, 27),
      playersAt('A', [34, 41], [45, 27]),
      playersAt('B', [57, 41], [65, 40]),
      itemAt('ball', 33, 34),
      pointArrow('pass', [36, 38.5], [43, 30]),
      pointArrow('pass', [47.5, 26], [56, 23.5], [65, 26]),
      numbersAt([42, 40], [57, 30]),
    ],
  }),

  drill('game', 'siatkowka-z-lapaniem', {
    numbers: { age: [5, 11], minutes: [10, 15], players: [4, 16], levels: 'b', intensity: 3 },
    tags: 'zabawa siatkowka-z-lapaniem dzieci chwyt wspolpraca',
    familySafe: true,
    title: ['Siatkówka z łapaniem', 'Catch volleyball'],
    summary: [
      'Najmłodsi grają prawdziwy mecz przez siatkę, tyle że piłkę łapią i rzucają, zamiast ją odbijać.',
      'The youngest play a real match over the net, except that they catch and throw the ball instead of hitting it.',
    ],
    setup: [
      'Zawieś siatkę lub linkę nieco wyżej, niż dzieci sięgają rękami. Po obu stronach wyznacz pola około 4 × 4 m, dla 2–4 dzieci każde; większa grupa gra na dwóch boiskach. W domu grajcie balonem nad szalikiem położonym na podłodze.',
      'Hang a net or rope a little higher than the children can reach. Mark an area of about 4 × 4 m on each side, for 2–4 children each; a larger group plays on two courts. At home, play with a balloon over a scarf laid on the floor.',
    ],
    steps: [
      [
        'Na próbę obie drużyny grają razem: przerzucają piłkę oburącz nad siatką i próbują złapać ją 5 razy z rzędu.',
        'As a try-out both teams play together: they throw the ball over the net with two hands and try for 5 catches in a row.',
      ],
      [
        'Zaczyna się mecz. Jedno dziecko woła „gramy!” i przerzuca piłkę, a po drugiej stronie łapie ją ten, kto zawoła „moja!”.',
        'Now the match begins. One child shouts “play!” and throws the ball over, and on the other side whoever calls “mine!” catches it.',
      ],
      [
        'Z piłką się nie chodzi. Trzeba podać ją koledze z drużyny i dopiero on rzuca nad siatką, tam gdzie nikt nie stoi.',
        'There is no walking with the ball. It must be passed to a teammate, who then throws it over the net to where nobody is standing.',
      ],
      [
        'Piłka, która spadnie w polu rywali, daje punkt; rzut w aut lub pod siatką to punkt dla nich. Gracie do 7, a każdą akcję zaczyna inne dziecko.',
        'A ball that lands in the other team’s area scores a point; a throw that goes out or under the net is their point. Play to 7, with a different child starting each rally.',
      ],
    ],
    coaching: [
      [
        'Pokaż „pozycję kotka”: ugięte kolana i łapki z przodu, zanim piłka wyleci z rąk rywala.',
        'Show the “cat position”: knees bent and paws out in front before the ball leaves the other team’s hands.',
      ],
      [
        'Dzieciom, którym piłka nie przelatuje nad siatką, podpowiedz rzut od dołu, z przysiadu, i pozwól podejść bliżej.',
        'For children who cannot clear the net, suggest an underarm throw from a squat and let them come closer.',
      ],
      [
        'Zmieniaj składy po każdym meczu i chwal dobre podanie tak samo głośno jak punkt.',
        'Mix the teams after each match and praise a good pass as loudly as a point.',
      ],
    ],
    easier: [
      [
        'Piłka może raz odbić się od podłogi, zanim ktoś ją złapie.',
        'The ball may bounce once before someone catches it.',
      ],
    ],
    harder: [
      [
        'Drugie dziecko podrzuca sobie piłkę i przebija ją palcami, zamiast rzucać.',
        'The second child tosses the ball up and volleys it over instead of throwing.',
      ],
    ],
    mistakes: [
      [
        'Cała drużyna stoi pod siatką, a piłki spadają za plecami.',
        'The whole team stands at the net and the balls land behind them.',
      ],
      [
        'Długie trzymanie piłki – pomaga wspólne liczenie do trzech.',
        'Holding the ball too long – counting to three together helps.',
      ],
    ],
    safety: [
      [
        'Linka musi być dobrze widoczna i wisieć powyżej głów, nigdy na wysokości szyi. Dzieci nie przebiegają pod nią w czasie gry.',
        'A rope must be easy to see and hang above head height, never at neck level. Children do not run under it during play.',
      ],
      [
        'Gramy miękką piłką i rzucamy łukiem, nie w kolegę. Resztki pękniętego balonu od razu sprząta dorosły.',
        'Use a soft ball and throw in an arc, never at another child. An adult clears away a burst balloon immediately.',
      ],
    ],
    equipment: [
      counted(['miękkie piłki lub balony', 'soft balls or balloons'], ['2–3', '2–3']),
      counted(['siatka lub linka', 'net or rope'], 1),
    ],
    diagram: [
      volleyballNet,
      rectZone(33, 36, 17, 28),
      rectZone(50, 36, 17, 28),
      playersAt('A', [42, 44], [38, 57]),
      playersAt('B', [57, 57], [63, 52]),
      itemAt('ball', 45.3, 43),
      pointArrow('throw', [47, 42], [55, 39], [63, 42]),
    ],
  }),

  drill('game', 'krol-boiska-6-na-6', {
    numbers: { age: [12, 99], minutes: [15, 25], players: [12, 24], levels: 'bia', intensity: 4 },
    tags: 'gra krol-boiska przejscie turniej rywalizacja',
    title: ['Król boiska 6 na 6', 'King of the court, 6 v 6'],
    summary: [
      'Punkty zdobywa się tylko po stronie króla, a jedna wygrana akcja wystarcza, żeby się tam dostać.',
      'Points can be scored only on the king’s side, and winning a single rally is enough to get there.',
    ],
    setup: [
      'Zespół A zaczyna po stronie króla, zespół B po stronie pretendentów. Pozostali czekają za linią końcową pretendentów. Trener (T) stoi z piłkami przy słupku.',
      'Team A starts on the king’s side and team B on the challengers’ side. Everyone else waits behind the challengers’ end line. The coach (T) stands by a post with the balls.',
    ],
    steps: [
      [
        'Trener wrzuca łatwą piłkę pretendentom. Akcja toczy się według zwykłych przepisów.',
        'The coach throws an easy ball to the challengers. The rally is played under the normal rules.',
      ],
      [
        'Jeśli wygrają królowie, dostają punkt, robią przejście i zostają. Pretendenci schodzą na koniec kolejki.',
        'If the kings win, they take a point, rotate and stay on. The challengers go to the back of the queue.',
      ],
      [
        'Jeśli wygrają pretendenci, obiegają słupek i zajmują stronę króla, jeszcze bez punktu. Pokonani schodzą drugą stroną boiska.',
        'If the challengers win, they run round the post and take the king’s side, with no point yet. The beaten team leaves by the other side of the court.',
      ],
      [
        'Na wolną stronę wchodzi następna szóstka; gdy czekających jest mniej, uzupełniają ich schodzący. Każdy liczy własne punkty. Zagrajcie 3 rundy po 5 minut.',
        'The next six take the free side; if fewer are waiting, players coming off make up the number. Everyone keeps their own score. Play 3 rounds of 5 minutes.',
      ],
    ],
    coaching: [
      [
        'Trzymaj tempo: na zmianę stron daj 10 sekund i odliczaj ostatnie trzy.',
        'Keep the pace up: allow 10 seconds for the changeover and count down the last three.',
      ],
      [
        'Nowa szóstka musi przed wrzutem powiedzieć, kto wystawia. Bez tego druga piłka będzie niczyja.',
        'A new six must say who is setting before the throw. Otherwise the second ball will be nobody’s.',
      ],
      [
        'Wyrównuj szanse wrzutem: słabszym podawaj wysoko do rąk, mocniejszym w róg boiska.',
        'Even things out with the throw: high and straight to a weaker team, into a corner for a stronger one.',
      ],
    ],
    easier: [
      [
        'Zespół może złapać jedną piłkę w akcji, a o zmianie stron decydują dwie wygrane wymiany.',
        'A team may catch one ball per rally, and it takes two won rallies to decide who stays.',
      ],
    ],
    harder: [
      [
        'Pretendenci zaczynają własną zagrywką; zepsuta oznacza zejście z boiska.',
        'The challengers start with their own serve; a miss sends them off.',
      ],
    ],
    mistakes: [
      [
        'Oddawanie piłki za pierwszym razem ze strachu przed błędem.',
        'Sending the first ball straight back for fear of a mistake.',
      ],
      [
        'Królowie zapominają o przejściu i wciąż atakują te same osoby.',
        'The kings forget to rotate, so the same players keep attacking.',
      ],
    ],
    safety: [
      [
        'Strony zmieniamy wokół słupków, nigdy pod siatką: zwycięzcy biegną przy trenerze, pokonani po przeciwnej stronie.',
        'Change sides round the posts, never under the net: winners pass the coach and the beaten team takes the far side.',
      ],
      [
        'Kolejka stoi co najmniej 2 m za linią. Nie wrzucaj piłki, dopóki poprzednia nie zniknie z boiska.',
        'The queue stands at least 2 m behind the line. Do not throw a ball in until the last one is off the court.',
      ],
    ],
    equipment: [net, counted(volleyballs, 6), counted(gear.bibsInTwoColours, 12)],
    diagram: [
      volleyballNet,
      numberedPlayersAt('A', [23, 70], [43, 70], [43, 50], [43, 30], [23, 30], [20, 50]),
      numberedPlayersAt('B', [77, 30], [57, 30], [57, 50], [57, 70], [77, 70], [80, 50]),
      playerAt(54, 92, 'coach', 'T'),
      playersAt('neutral', ...rowPoints([96], [41, 50, 59])),
      pointArrow('throw', [56, 89], [66, 68], [77.5, 53]),
    ],
  }),

  drill('game', 'trzy-odbicia-za-punkt', {
    numbers: { age: [12, 99], minutes: [15, 25], players: [8, 16], levels: 'ia', intensity: 4 },
    tags: 'gra trzy-odbicia rozegranie atak gra-4x4',
    title: ['Punkt za trzy odbicia', 'A point for three touches'],
    summary: [
      'W grze czwórkami punktacja nagradza pełną akcję: przyjęcie, wystawę i atak.',
      'In this four-a-side game the scoring rewards the full build-up: pass, set and attack.',
    ],
    setup: [
      'Czwórki ustawiają się w romb: rozgrywający przy siatce, dwoje skrzydłowych po bokach i obrońca z tyłu. Gracie na całym boisku, a z młodszymi na polach 7 × 7 m. Czekający liczą odbicia i punkty.',
      'Each four lines up in a diamond: a setter at the net, two wing players and a defender at the back. Use the full court, or 7 × 7 m sides with younger players. Those waiting count touches and points.',
    ],
    steps: [
      [
        'Po zagrywce zespół stara się przyjąć piłkę do rozgrywającego (1), wystawić na skrzydło (2) i zaatakować (3). Wszyscy głośno liczą odbicia.',
        'After the serve the team tries to pass to the setter (1), set to a wing (2) and attack (3). Everyone counts the touches aloud.',
      ],
      [
        'Każda taka akcja zakończona atakiem w boisko daje od razu punkt, nawet jeśli rywale ją obronią. Wymiana trwa dalej.',
        'Every such build-up that ends with an attack into court scores a point at once, even if the opponents dig it. The rally goes on.',
      ],
      [
        'Wygrana wymiana to jeszcze jeden punkt i prawo zagrywki. Trudną piłkę wolno przebić wcześniej, ale bez premii.',
        'Winning the rally brings one more point and the serve. A difficult ball may be sent over early, but earns no bonus.',
      ],
      [
        'Po odzyskaniu zagrywki zespół robi przejście, więc każdy rozgrywa. Set trwa do 21 punktów, potem wchodzą czekający.',
        'A team rotates when it wins back the serve, so everyone gets to set. Play to 21 points, then bring on those waiting.',
      ],
    ],
    coaching: [
      [
        'Gdy zespół nie dochodzi do trzeciego odbicia, szukaj przyczyny w pierwszym: zwykle jest za niskie.',
        'When a team cannot get to the third touch, look at the first: it is usually too low.',
      ],
      [
        'Jeśli pierwszą piłkę bronił rozgrywający, wystawia prawy skrzydłowy. Ustal to przed setem.',
        'If the setter digs the first ball, the right wing sets. Agree this before play starts.',
      ],
      [
        'Doceniaj odważny atak także po błędzie, inaczej wszyscy wrócą do bezpiecznego przebijania.',
        'Praise a brave attack even when it misses, or everyone will go back to patting the ball over.',
      ],
    ],
    easier: [
      [
        'Za atak uznaj też celne przebicie palcami, a zagrywaj tylko dołem.',
        'Count a well-placed volley as an attack too, and serve underarm only.',
      ],
    ],
    harder: [
      [
        'Premia należy się tylko wtedy, gdy piłki dotknęły trzy różne osoby, a atak był z wyskoku.',
        'The bonus counts only if three different players touched the ball and the hitter jumped.',
      ],
      [
        'Przebicie pierwszej lub drugiej piłki oznacza przegraną wymianę.',
        'Sending the first or second ball over loses the rally.',
      ],
    ],
    mistakes: [
      [
        'Skrzydłowy po przyjęciu ogląda piłkę, zamiast wyjść na rozbieg.',
        'After passing, the wing player watches the ball instead of getting out for an approach.',
      ],
      [
        'Zespół cieszy się z premii i nie wraca do obrony.',
        'The team celebrates the bonus and does not get back to defend.',
      ],
    ],
    safety: [
      [
        'W czwórkach biega się daleko, więc odsuń ławki i torby co najmniej 3 m od linii.',
        'With four a side players chase a long way, so move benches and bags at least 3 m from the lines.',
      ],
      [
        'Odgwizduj każde dotknięcie siatki i przejście linii środkowej – to tam atakujący zderza się z blokującym.',
        'Call every net touch and every step over the centre line – that is where hitter and blocker collide.',
      ],
    ],
    equipment: [net, counted(volleyballs, 4), counted(gear.bibsInTwoColours, 8)],
    diagram: [
      volleyballNet,
      playersAt('A', [20, 50], [34, 72], [45, 54], [41, 26]),
      playersAt('B', [80, 50], [66, 28], [55, 48], [66, 72]),
      pointArrow('pass', [23, 50], [42, 54]),
      pointArrow('pass', [45, 50], [45, 39], [42.5, 30]),
      pointArrow('shot', [44, 27], [80, 66]),
      numbersAt([31, 46], [40.5, 41], [66, 44]),
    ],
  }),

  drill('cooldown', 'rozciaganie-barkow-i-ud', {
    numbers: { age: [8, 99], minutes: [6, 10], players: [2, 24], levels: 'bia', intensity: 1 },
    tags: 'rozciaganie wyciszenie barki uda mobilnosc',
    familySafe: true,
    title: ['Rozciąganie barków i ud', 'Shoulder and thigh stretches'],
    summary: [
      'Cztery spokojne pozycje rozluźniają mięśnie, które najwięcej pracowały przy odbiciach i skokach.',
      'Four quiet positions ease the muscles that worked hardest in passing and jumping.',
    ],
    setup: [
      'Po minucie marszu stańcie w dwóch szeregach albo w kole, na rozpiętość ramion od siebie. Każdą pozycję trzymajcie 20 sekund i powtórzcie dwa razy na stronę. W domu wystarczy dywan i oparcie krzesła.',
      'After a minute’s walk, stand in two lines or a circle, an arm span apart. Hold each position for 20 seconds, twice on each side. At home a rug and the back of a chair are all you need.',
    ],
    steps: [
      [
        'Tył barku: przełóż prostą rękę przed klatką piersiową i przyciągnij ją drugą ręką, trzymając powyżej łokcia.',
        'Back of the shoulder: bring one straight arm across your chest and draw it in with the other hand, holding above the elbow.',
      ],
      [
        'Tył ramienia: unieś rękę, zegnij ją i połóż dłoń między łopatkami. Drugą dłonią lekko cofnij łokieć.',
        'Back of the arm: raise one arm, bend it and rest the hand between your shoulder blades. Ease the elbow back with the other hand.',
      ],
      [
        'Przód uda: oprzyj się o ścianę lub krzesło, chwyć nogę nad kostką i zbliż piętę do pośladka. Kolana trzymaj obok siebie.',
        'Front of the thigh: steady yourself on a wall or chair, hold one leg above the ankle and bring the heel towards your bottom. Keep your knees side by side.',
      ],
      [
        'Tył uda: usiądź na materacu, jedną nogę wyprostuj, drugą ugnij. Pochyl się od bioder nad prostą nogą. Po ostatniej zmianie posiedź przez trzy wolne oddechy.',
        'Back of the thigh: sit on the mat with one leg straight and the other bent. Lean from the hips over the straight leg. After the last change, sit for three slow breaths.',
      ],
    ],
    coaching: [
      [
        'Odmierzaj czas za ćwiczących i mów coraz ciszej – grupa przejmie twój ton.',
        'Keep the time yourself and speak more and more softly – the group will pick up your tone.',
      ],
      [
        'Rozciągany bark zostaje nisko. Jeśli wędruje do ucha, niech ćwiczący opuści trochę rękę.',
        'The shoulder being stretched stays down. If it creeps towards the ear, have the player lower the arm a little.',
      ],
      [
        'Pytaj, gdzie czuć ciągnięcie. Powinno być w środku mięśnia, nie w stawie.',
        'Ask where they feel the pull. It should be in the middle of the muscle, not in a joint.',
      ],
    ],
    easier: [
      [
        'Trzymaj pozycje po 10 sekund, a przód uda rozciągaj, leżąc na boku.',
        'Hold for 10 seconds and stretch the front of the thigh lying on your side.',
      ],
    ],
    harder: [
      [
        'Wydłuż pozycje do 30 sekund i z każdym wydechem pogłębiaj je o odrobinę.',
        'Hold for 30 seconds and sink a fraction deeper with each breath out.',
      ],
    ],
    mistakes: [
      ['Sprężynowanie zamiast spokojnego trwania w pozycji.', 'Bouncing instead of staying still in the position.'],
      ['Garbienie się, byle tylko dosięgnąć stopy.', 'Hunching over just to reach the foot.'],
    ],
    safety: [
      [
        'Rozciąganie nie może boleć i nikt nikogo nie dociska. Świeżo naciągnięty mięsień zostaw w spokoju.',
        'Stretching must not hurt and nobody pushes anyone further. Leave a recently strained muscle alone.',
      ],
      [
        'Przy bólu kolana nie przyciągaj pięty do pośladka. Krzesło do podparcia ma być stabilne, bez kółek.',
        'If a knee is sore, do not pull the heel in. A chair used for support must be steady, with no castors.',
      ],
    ],
    equipment: [optional(gear.mats), ['ściana lub krzesło do podparcia', 'wall or chair for support']],
    diagram: [itemsAt('mat', ...rowPoints([19, 31, 43], [62])), playersAt('A', ...rowPoints([19, 31, 43], [38, 62]))],
  }),

  drill('cooldown', 'spokojne-podbijanie-w-parach', {
    numbers: { age: [10, 99], minutes: [5, 8], players: [2, 24], levels: 'bia', intensity: 1 },
    tags: 'wyciszenie odbicie pary oddech podsumowanie',
    title: ['Spokojne odbicia na koniec', 'A gentle rally to finish'],
    summary: [
      'Wolna wymiana bez punktów uspokaja oddech i zostawia z treningu wspomnienie czystego odbicia.',
      'A slow rally with no score settles the breathing and leaves players remembering a clean touch.',
    ],
    setup: [
      'Pary stają w odstępach po całej sali, partnerzy 3–4 m od siebie. Każda para ma jedną lekką piłkę; pozostałe są już w koszu.',
      'Pairs spread round the hall with partners 3–4 m apart. Each pair has one light ball; the others are already in the basket.',
    ],
    steps: [
      [
        'Przez 2 minuty odbijajcie sposobem górnym, miękko i wysoko, tak by partner nie musiał się ruszać.',
        'For 2 minutes play soft, high overhead passes, so that your partner does not have to move.',
      ],
      [
        'Przez następną minutę odbijajcie dowolnie, ale bez słów. Z każdym swoim odbiciem zróbcie długi wydech.',
        'For the next minute use any pass, but no words. Breathe out slowly with each of your touches.',
      ],
      [
        'Podchodźcie do siebie po pół kroku i odbijajcie coraz niżej, aż piłkę da się po prostu podać z rąk do rąk.',
        'Come half a step closer at a time and play lower and lower, until you can simply hand the ball over.',
      ],
      [
        'Powiedz partnerowi, które jego dzisiejsze zagranie ci się podobało. Odnieście piłkę i podejdźcie do trenera na krótkie podsumowanie.',
        'Tell your partner which of their plays you liked today. Put the ball away and gather round the coach for a short wrap-up.',
      ],
    ],
    coaching: [
      [
        'Nie poprawiaj już techniki. Pilnuj tylko, żeby w sali robiło się coraz ciszej.',
        'No more technical corrections. Just see that the hall gets quieter and quieter.',
      ],
      [
        'Podsumuj trening w dwóch zdaniach: co grupa zrobiła lepiej niż ostatnio i co czeka ją następnym razem.',
        'Sum up the session in two sentences: what the group did better than last time and what comes next.',
      ],
    ],
    easier: [['Łap każdą piłkę i odbijaj ją z własnego podrzutu.', 'Catch every ball and pass it from your own toss.']],
    harder: [
      [
        'Odbijajcie na przemian górą i dołem, nie odrywając jednej stopy od podłogi.',
        'Alternate overhead and forearm passes while keeping one foot planted.',
      ],
    ],
    mistakes: [
      ['Wymiana zmienia się w pojedynek na ataki.', 'The rally turns into a spiking duel.'],
      [
        'Tak duże rozluźnienie, że piłka spada na wiotkie palce.',
        'Relaxing so much that the ball lands on floppy fingers.',
      ],
    ],
    safety: [
      [
        'Zmęczone nogi gorzej hamują, więc niedokładnej piłki nie ratujemy: pozwól jej spaść i podejdź po nią.',
        'Tired legs brake badly, so do not rescue a stray pass: let it drop and walk over for it.',
      ],
    ],
    equipment: [onePerPair(lightVolleyballs)],
    diagram: [
      playersAt('A', ...rowPoints([19, 34], [37, 66])),
      itemAt('ball', 15.5, 64),
      pointArrow('pass', [21, 34], [26.5, 29], [32, 34]),
      pointArrow('pass', [32, 40], [26.5, 45], [21, 40]),
      pointArrow('pass', [21, 63], [26.5, 58], [32, 63]),
    ],
  }),

  drill('cooldown', 'rozluznianie-nadgarstkow-i-palcow', {
    numbers: { age: [8, 99], minutes: [4, 6], players: [1, 24], levels: 'bia', intensity: 1 },
    tags: 'wyciszenie nadgarstki palce barki rodzina',
    familySafe: true,
    title: ['Luźne nadgarstki i palce', 'Loose wrists and fingers'],
    summary: [
      'Krążenia, strząsanie i lekkie rozciąganie przedramion dają odpocząć dłoniom po setkach odbić.',
      'Circles, shaking and light forearm stretches give the hands a rest after hundreds of touches.',
    ],
    setup: [
      'Grupa staje lub siada w dwóch rzędach, przodem do trenera (T), który pokazuje każdy ruch. W domu zrobisz to samo na krześle, także w przerwie od lekcji czy komputera.',
      'The group stands or sits in two rows facing the coach (T), who shows each movement. At home you can do the same on a chair, even as a break from homework or the computer.',
    ],
    steps: [
      [
        'Zatocz 10 wolnych kół nadgarstkami w każdą stronę, a potem 5 kół barkami do tyłu.',
        'Make 10 slow wrist circles each way, then roll your shoulders back 5 times.',
      ],
      [
        'Rozstaw palce jak najszerzej i zamknij je w luźną pięść, 8 razy. Potem dotknij kciukiem po kolei każdej opuszki.',
        'Spread your fingers as wide as they go and close them into a loose fist, 8 times. Then touch each fingertip in turn with your thumb.',
      ],
      [
        'Wyciągnij rękę jak do znaku „stop” i drugą ręką lekko odchyl całą dłoń ku sobie. Po 15 sekundach skieruj palce w dół, też na 15 sekund. Zmień rękę.',
        'Hold one arm out as if signalling “stop” and gently ease the whole hand back with the other. After 15 seconds point the fingers down for another 15. Change arms.',
      ],
      [
        'Opuść ręce i przez 20 sekund strząsaj z nich niewidzialne krople wody, coraz wolniej, aż znieruchomieją.',
        'Let your arms hang and shake invisible drops of water off them for 20 seconds, slower and slower until they are still.',
      ],
    ],
    coaching: [
      [
        'Przy krążeniach przedramię stoi w miejscu. Komu rusza się cała ręka, ten niech przytrzyma ją drugą dłonią.',
        'The forearm stays still during the circles. If the whole arm moves, have the player hold it with the other hand.',
      ],
      [
        'Przy okazji obejrzyj dłonie: dzieci często nie mówią o stłuczonym palcu.',
        'Use the moment to look at their hands: children often keep quiet about a jarred finger.',
      ],
    ],
    easier: [
      [
        'Zostań przy krążeniach i strząsaniu, z łokciami opartymi na udach.',
        'Keep to the circles and shaking, with your elbows resting on your thighs.',
      ],
    ],
    harder: [
      [
        'Złóż dłonie przed mostkiem i powoli opuszczaj je do pasa, nie rozłączając nadgarstków.',
        'Press your palms together at your breastbone and slowly lower them to your waist, keeping the heels of the hands touching.',
      ],
    ],
    mistakes: [
      ['Ciągnięcie za pojedyncze palce zamiast za całą dłoń.', 'Pulling on single fingers instead of the whole hand.'],
      ['Szybkie, szarpane krążenia z uniesionymi barkami.', 'Fast, jerky circles with the shoulders hunched.'],
    ],
    safety: [
      [
        'Spuchniętego lub bolącego palca nie rozciągaj i nie „nastawiaj”. Schłodź go, a jeśli jest zniekształcony lub ból nie mija, pokaż lekarzowi.',
        'Never stretch a swollen or painful finger or try to pull it straight. Cool it, and see a doctor if it looks out of shape or the pain persists.',
      ],
    ],
    equipment: [optional(gear.chairs)],
    diagram: [playersAt('A', ...rowPoints([20, 30], [35, 50, 65])), playerAt(44, 50, 'coach', 'T')],
  }),

  drill('cooldown', 'krag-wyciszenia', {
    numbers: { age: [6, 99], minutes: [4, 6], players: [2, 24], levels: 'b', intensity: 1 },
    tags: 'wyciszenie krag podsumowanie oddech rodzina',
    familySafe: true,
    title: ['Krąg na wyciszenie', 'The quiet circle'],
    summary: [
      'Piłka wędruje po kręgu, a każdy, kto ją trzyma, zamyka trening jednym słowem.',
      'A ball travels round the circle and whoever holds it closes the session with a single word.',
    ],
    setup: [
      'Wszyscy, razem z trenerem, siadają w kręgu na podłodze. Miękka piłka leży na środku. W domu usiądźcie we dwoje lub całą rodziną i opowiedzcie tak o minionym dniu.',
      'Everyone, the coach included, sits in a circle on the floor. A soft ball lies in the middle. At home, sit as a pair or as a whole family and talk about the day in the same way.',
    ],
    steps: [
      [
        'Połóżcie dłonie na brzuchu i patrząc na piłkę, zróbcie trzy wolne oddechy: wdech nosem, dłuższy wydech ustami.',
        'Rest your hands on your tummy, look at the ball and take three slow breaths: in through the nose, and a longer one out through the mouth.',
      ],
      [
        'Trener bierze piłkę i mówi jedno słowo o dzisiejszych zajęciach, na przykład „wesoło” albo „zagrywka”.',
        'The coach picks up the ball and says one word about today’s session, such as “fun” or “serving”.',
      ],
      [
        'Piłka idzie z rąk do rąk w lewo. Mówi tylko ten, kto ją trzyma; kto nie chce, podaje ją dalej.',
        'The ball goes from hand to hand to the left. Only the person holding it speaks; anyone who would rather not simply passes it on.',
      ],
      [
        'Gdy piłka wróci, trener dziękuje grupie za jedną konkretną rzecz. Wstańcie powoli i pożegnajcie się okrzykiem drużyny.',
        'When the ball comes back, the coach thanks the group for one specific thing. Get up slowly and finish with the team cheer.',
      ],
    ],
    coaching: [
      [
        'Przyjmuj każde słowo bez oceny. Do dziecka, które powie „smutno” albo „boli”, podejdź po zajęciach.',
        'Accept every word without comment. If a child says “sad” or “sore”, talk to them after the session.',
      ],
      [
        'Daj kilka sekund na namysł i nie podpowiadaj – cisza też jest częścią tego ćwiczenia.',
        'Allow a few seconds to think and do not prompt – the silence is part of the exercise.',
      ],
    ],
    easier: [
      [
        'Zamiast mówić, pokażcie minę, która pasuje do dzisiejszego treningu.',
        'Instead of speaking, make a face that fits today’s session.',
      ],
    ],
    harder: [
      [
        'Zanim powiesz swoje słowo, powtórz słowa dwóch poprzednich osób.',
        'Before giving your word, repeat those of the two people before you.',
      ],
    ],
    mistakes: [
      ['Komentowanie cudzych słów albo śmiech z nich.', 'Commenting on other people’s words or laughing at them.'],
      ['Krąg zamienia się w długą przemowę trenera.', 'The circle turns into a long speech from the coach.'],
    ],
    safety: [
      [
        'Spocone dzieci zakładają bluzy i siadają z dala od przeciągu. Nikt obok nie gra już piłką.',
        'Sweaty children put on a top and sit out of any draught. Nobody nearby is still playing with a ball.',
      ],
    ],
    equipment: [['miękka piłka (1)', 'soft ball (1)']],
    diagram: [
      circleZone(30, 50, 8.3),
      playersAt('A', [30, 37], [38.3, 50], [30, 63], [21.7, 50]),
      itemAt('ball', 30, 50),
      pointArrow('pass', [32.5, 36], [37, 39], [39, 46]),
      pointArrow('pass', [39, 54], [37, 61], [32.5, 64]),
      pointArrow('pass', [27.5, 64], [23, 61], [21, 54]),
      pointArrow('pass', [21, 46], [23, 39], [27.5, 36]),
    ],
  }),

  ...progressions,
];
