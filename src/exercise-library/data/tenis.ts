/*
 * Builds the tennis section of an exercise library and exports it as one array of 24 drills
 * written in Polish and English, including some for badminton and table tennis. A factory bound
 * once to this section turns plain literals into entries. Equipment names and amounts shared by
 * several drills feed the equipment lists, and two shared player arrays feed diagrams and their
 * step-by-step frames. Everything is evaluated from top to bottom when the module loads, so a
 * shared constant has to stand above the exported list: a const read before its declaration
 * throws.
 */
import {
  circleZone,
  coneAt,
  conesAt,
  counted,
  exerciseAuthoring,
  gear,
  itemAt,
  itemsAt,
  numberAt,
  numberedPlayersAt,
  numbersAt,
  onePerPair,
  onePerPerson,
  optional,
  playerAt,
  playersAt,
  pointArrow,
  rectZone,
  type Text,
  textAt,
} from '../notation';

/**
 * Fixes the two section arguments once, so the calls below pass just a group name, a slug and the
 * drill's content. Every entry in the exported list goes through this one function, so changing
 * either argument here affects all 24 drills, the badminton and table tennis ones included.
 */
const drill = exerciseAuthoring('tenis', 'tennis');

/**
 * Text pairs put Polish first and English second; swapping them still type-checks as two strings
 * but shows the wrong language. This pair carries no amount, because the drills need different
 * ones: onePerPerson(rackets) for the forehand feed, counted(rackets, 4) for doubles,
 * optional(rackets) for the line warm-up. The annotation makes the compiler check the literal
 * here, where a bare array of strings would be inferred as string[].
 */
const rackets: Text = ['rakiety', 'rackets'];
/**
 * Left without an amount because its two uses count differently. The tag game takes one for each
 * child, while the balloon rally counts '2 per pair', since child and adult both hold one there.
 * With the rally's upper limit of 20 players that makes 10 pairs and 20 rackets, against 10
 * balloons from onePerPair.
 */
const juniorRackets: Text = ['rakiety dziecięce', 'junior rackets'];
/**
 * Plural form, for drills that share a supply of balls. The amount is added where it is used and
 * can be a number, as in counted(tennisBalls, 6) for the king game, or a Polish and English pair,
 * as in ['6–8', '6–8'] for the cross-court drill. A range needs both strings even when they are
 * identical.
 */
const tennisBalls: Text = ['piłki tenisowe', 'tennis balls'];
/**
 * Singular form, kept apart from the plural because the wording is not built from the amount: the
 * text is written out by hand in both languages. It suits the drills where a person uses a single
 * ball on their own body, required in the self-massage and optional in the stretching.
 */
const tennisBall: Text = ['piłka tenisowa', 'tennis ball'];
/**
 * Already includes its amount, so it goes into an equipment list as it is and must not be wrapped
 * in counted again. The 2 matches both drills that use it: the forehand feed lays hoops
 * cross-court and down the line, and the serve drill lays them at the T and in the outside corner.
 * Each of their diagrams also draws two target items, so a new count here means editing both
 * setups and both drawings.
 */
const targets = counted(['obręcze lub krążki jako cele', 'hoops or discs as targets'], 2);
/**
 * Wrapped here rather than at the point of use, because both badminton drills need the same
 * amount: one racket for each player. A badminton drill with shared rackets would need its own
 * entry instead of this constant.
 */
const badmintonRackets = onePerPerson(['rakietki do badmintona', 'badminton rackets']);
/**
 * Kept as bare text since the two badminton drills count differently. Clears and drops need '3–4
 * per pair' because several pairs rally at once, while rotating doubles needs '4–6' in total for a
 * single court, with the spares held by the queue.
 */
const shuttlecocks: Text = ['lotki', 'shuttlecocks'];
/**
 * Counts bats for the table, not for the people. Two is enough for the serve-and-attack drill with
 * its two active players, and also for round the table with up to 12, where one shared bat lies at
 * each end and is handed on after every hit. Switching this to one per person would contradict the
 * setup of that game.
 */
const bats = counted(['rakietki do tenisa stołowego', 'table tennis bats'], 2);
/**
 * Bare text that works with or without an amount: the serve drill lists it through
 * counted(tableTennisTable, 1), while round the table puts the pair straight into its equipment
 * list. An equipment list therefore mixes plain pairs and wrapped entries.
 */
const tableTennisTable: Text = ['stół do tenisa stołowego', 'table tennis table'];
/**
 * The amount is left to each drill because the pace of play differs. The serve drill asks for 10,
 * as the server works from a supply and plays 10 practice serves before the first rally. Round the
 * table asks for 3, since one ball is in play and those who have lost their lives hand over the
 * spares.
 */
const tableTennisBalls: Text = ['piłeczki do tenisa stołowego', 'table tennis balls'];
/**
 * Used without an amount in the two drills that need a mat on the floor, the band and plank
 * session and the self-massage. The stretching drill writes its own optional 'mat or towel' entry
 * instead, because sitting down is a matter of choice there.
 */
const mat: Text = ['mata do ćwiczeń', 'exercise mat'];

/**
 * Starting positions for the short-serve drill, shared by its main diagram and its first frame so
 * that the two match. The net is at x = 50 and the players mirror each other through the centre:
 * 25 + 75 = 100 and 44 + 56 = 100, which puts both on their backhand side if right-handed. The
 * array is placed inside the element lists as it stands, without spreading. The second and third
 * frames place the players afresh because both have moved by then. Moving A here also means moving
 * the ball at (30, 44) and the serve arrow that starts at (32, 44).
 */
const tableTennisPair = [playerAt(25, 44, 'A', 'A'), playerAt(75, 56, 'B', 'B')];
/**
 * The server and the waiting partner, shared by the serve drill's main diagram and both of its
 * frames. The baseline is at x = 11.4, so x = 8 keeps the server behind it, and y = 57 is to the
 * right of the centre mark at y = 50 for someone facing the net. The target box therefore lies on
 * the other side of that line, from y = 22.5 to 50. Putting the server on the left means moving
 * the box, the hoops and the arrows too. The partner at (4, 90) stands behind and beyond the
 * sideline, clear of the swing.
 */
const servers = [playerAt(8, 57, 'A', 'S'), playerAt(4, 90)];

/**
 * Drills stand in the order of a session: warmup, technique, tactics, conditioning, game,
 * cooldown, with four in each group. The first argument of a call names the group, so a drill
 * moved to another block also needs that string changed. The second is a slug in plain ASCII with
 * hyphens, unique within this list. It is typed by hand and not derived from the title:
 * 'tor-sprawnosciowy-z-drabinka' belongs to 'Tor z drabinką'. Rewording a title therefore leaves
 * the slug alone.
 */
export default [
  drill('warmup', 'berek-z-pilka-na-rakiecie', {
    numbers: { age: [5, 9], minutes: [8, 10], players: [6, 16], levels: 'b', intensity: 3 },
    tags: 'zabawa berek rownowaga kontrola-rakiety dzieci',
    title: ['Berek z piłką na rakiecie', 'Tag with a ball on the racket'],
    summary: [
      'Berek, w którym każdy niesie piłkę na naciągu. Dzieci się rozgrzewają, a przy okazji uczą się trzymać rakietę spokojnie i patrzeć dookoła.',
      'A game of tag in which everyone carries a ball on the strings. Children warm up while learning to hold the racket steady and look around them.',
    ],
    setup: [
      'Pachołki stoją w czterech rogach kortu. Zdejmij siatkę; jeśli się nie da, bawcie się na jednej połowie. Dwoje berków (B) wkłada narzutki, reszta (A) rozchodzi się po polu. Każdy, także berek, ma piłkę na rakiecie.',
      'Put a cone at each corner of the court. Take the net down; if you cannot, play on one half. Two taggers (B) wear bibs and the rest (A) spread out. Everyone, taggers included, has a ball on their racket.',
    ],
    steps: [
      [
        'Przez minutę wszyscy spacerują, niosąc piłkę jak naleśnik na patelni: rakieta płasko, na wysokości pępka.',
        'For one minute everyone walks around carrying the ball like a pancake in a pan: racket flat, at tummy height.',
      ],
      [
        'Na sygnał berkowie ruszają w pościg. Łapią wolną ręką, lekko dotykając ramienia, i tylko wtedy, gdy ich piłka leży na naciągu.',
        'On the signal the taggers give chase. They tag with a light touch of the free hand on the shoulder, and only while their own ball is on the strings.',
      ],
      [
        'Złapane dziecko zamienia się w sopel: stoi nieruchomo i podnosi wolną rękę. Komu piłka spadnie, ten ją podnosi, liczy do trzech i bawi się dalej.',
        'A tagged child turns into an icicle, standing still with the free hand raised. Anyone who drops their ball picks it up, counts to three and plays on.',
      ],
      [
        'Sopel topnieje, gdy ktoś wolny podejdzie i przybije mu piątkę, nie gubiąc własnej piłki.',
        'An icicle melts when a free player comes over and gives them a high five without dropping their own ball.',
      ],
      [
        'Co minutę zmieniaj berków. Zagrajcie 5–6 rund, ostatnią z rakietą w słabszej ręce.',
        'Change the taggers every minute. Play 5–6 rounds, the last with the racket in the weaker hand.',
      ],
    ],
    coaching: [
      [
        'Piłka leży spokojnie, gdy łokieć jest ugięty, a nadgarstek nieruchomy. Komu ucieka, niech chwyci rakietę bliżej główki.',
        'The ball sits still when the elbow is bent and the wrist is quiet. If it keeps escaping, have the child grip nearer the head.',
      ],
      [
        'Pokazuj co chwilę kilka palców i pytaj „ile?”, żeby dzieci odrywały wzrok od piłki.',
        'Hold up some fingers now and then and ask “how many?”, so that eyes come off the ball.',
      ],
      [
        'Chwal głośno ratowników. Dzięki temu nikt nie stoi zamrożony dłużej niż kilka sekund.',
        'Praise the rescuers out loud. That way nobody stays frozen for more than a few seconds.',
      ],
    ],
    easier: [
      [
        'Najmłodsi mogą przytrzymywać piłkę jednym palcem wolnej ręki.',
        'The youngest may steady the ball with one finger of the free hand.',
      ],
    ],
    harder: [
      [
        'Uciekający niosą piłkę na bekhendowej stronie rakiety, grzbietem dłoni do góry.',
        'Runners carry the ball on the backhand face, with the knuckles up.',
      ],
      [
        'Sopel topnieje dopiero wtedy, gdy ratownik podbije przy nim piłkę trzy razy.',
        'An icicle melts only when the rescuer has tapped the ball up three times beside them.',
      ],
    ],
    mistakes: [
      [
        'Przyciskanie piłki rakietą do brzucha na czas ucieczki.',
        'Trapping the ball against the tummy with the racket while escaping.',
      ],
      [
        'Długie susy, po których piłka od razu zeskakuje z naciągu.',
        'Long bounding strides that shake the ball straight off the strings.',
      ],
    ],
    safety: [
      [
        'Rakietą nikogo się nie dotyka i nie unosi się jej do wysokości twarzy. Tempo to najwyżej trucht.',
        'The racket never touches anyone and is never lifted to face height. The pace is a jog at most.',
      ],
      [
        'Gdy po korcie toczy się kilka piłek, zatrzymaj zabawę: na nadepniętej piłce łatwo skręcić kostkę.',
        'Stop the game when several balls are rolling loose: treading on one can easily turn an ankle.',
      ],
    ],
    equipment: [
      onePerPerson(juniorRackets),
      onePerPerson(gear.softBalls),
      counted(gear.bibs, 2),
      counted(gear.cones, 4),
    ],
    diagram: [
      rectZone(11.4, 13.4, 77.2, 73.2, 'yellow'),
      playersAt('B', [20, 62], [60, 32]),
      playersAt('A', [35, 34], [18, 28], [41, 70], [78, 40], [62, 68], [81, 72]),
      pointArrow('run', [22, 58], [32, 39]),
      pointArrow('run', [63, 33], [75, 39]),
      pointArrow('move', [65, 68], [78, 71]),
    ],
  }),

  drill('warmup', 'tor-sprawnosciowy-z-drabinka', {
    numbers: { age: [7, 14], minutes: [8, 10], players: [4, 16], levels: 'bi', intensity: 3 },
    tags: 'koordynacja drabinka szybkie-nogi rozgrzewka praca-nog',
    title: ['Tor z drabinką', 'Ladder circuit'],
    summary: [
      'Drabinka, slalom i krok dostawny w jednej pętli. Tor budzi stopy do drobnych kroków, którymi tenisista ustawia się do piłki.',
      'A ladder, a slalom and side steps in one loop. The circuit wakes the feet up for the small steps a player uses to adjust to the ball.',
    ],
    setup: [
      'Za linią końcową, wzdłuż niej, połóż drabinkę (1), a dalej ustaw zygzakiem cztery pomarańczowe pachołki (2). Za narożnikiem, przy linii bocznej, postaw dwa żółte w odstępie 5 m (3). Kolejka czeka przed drabinką. Dla ponad ośmiu osób połóż obok drugą drabinkę.',
      'Lay the ladder behind and along the baseline (1), followed by four orange cones in a zigzag (2). Round the corner, by the sideline, put two yellow cones 5 m apart (3). The queue waits before the ladder. For more than eight players, lay a second ladder alongside.',
    ],
    steps: [
      [
        'Przejdźcie cały tor raz marszem, za trenerem, i raz truchtem.',
        'Go through the whole circuit once at a walk, following the coach, and once at a jog.',
      ],
      [
        'Drabinka (1): przebiegnij, stawiając w każdym okienku najpierw jedną, potem drugą stopę. Następna osoba rusza, gdy miniesz drugi pachołek slalomu.',
        'Ladder (1): run through, putting first one foot and then the other in every square. The next player starts when you pass the second slalom cone.',
      ],
      [
        'Slalom (2): obiegnij każdy pachołek od zewnątrz, skracając krok przed zakrętem.',
        'Slalom (2): run round the outside of each cone, shortening your stride before the turn.',
      ],
      [
        'Żółte pachołki (3): przodem do kortu przesuń się krokiem dostawnym do dalszego i z powrotem. Do kolejki wróć marszem przez kort.',
        'Yellow cones (3): facing the court, side-step to the far one and back. Walk back to the queue across the court.',
      ],
      [
        'Zróbcie 6 okrążeń i co dwa zmieniajcie krok w drabince: przodem, bokiem, a na koniec skoki „razem – rozkrok”.',
        'Do 6 laps and change the ladder step every two: forwards, sideways and finally “in–out” jumps.',
      ],
    ],
    coaching: [
      [
        'Słuchaj kroków: mają być ciche i równe. Tupanie oznacza, że ciężar spadł na pięty.',
        'Listen to the steps: they should be quiet and even. Stamping means the weight has dropped on to the heels.',
      ],
      [
        'Kto gubi rytm w drabince, niech zwolni i mówi sobie „raz-dwa” w każdym okienku.',
        'Anyone who loses the rhythm in the ladder should slow down and say “one-two” in each square.',
      ],
      [
        'W kroku dostawnym biodra zostają nisko, a dłonie z przodu, jak przy odbiorze serwisu.',
        'In the side steps the hips stay low and the hands in front, as if waiting for a serve.',
      ],
    ],
    easier: [
      [
        'Jedna stopa w każdym okienku, a pachołki slalomu prawie w linii prostej.',
        'One foot in each square, with the slalom cones almost in a straight line.',
      ],
    ],
    harder: [
      [
        'Pokonaj tor z rakietą i przy żółtych pachołkach zrób forhend oraz bekhend bez piłki.',
        'Carry a racket and play a shadow forehand and backhand at the yellow cones.',
      ],
      [
        'Podczas kroku dostawnego złap po koźle piłkę rzuconą przez trenera.',
        'During the side steps, catch a ball from the coach after one bounce.',
      ],
    ],
    mistakes: [
      [
        'Sztywne ręce przy tułowiu, które nie pomagają nogom utrzymać rytmu.',
        'Stiff arms at the sides that do nothing to help the feet keep time.',
      ],
      [
        'Stukanie piętą o piętę i podskakiwanie w kroku dostawnym.',
        'Clicking the heels together and bobbing up in the side steps.',
      ],
    ],
    safety: [
      [
        'Drabinka musi leżeć płasko. Gdy ktoś ją zahaczy, wstrzymaj kolejkę i ją popraw.',
        'The ladder must lie flat. If someone snags it, hold the queue and straighten it.',
      ],
      [
        'Zostaw co najmniej 1,5 m między torem a ogrodzeniem; na ciasnym korcie przenieś tor przed linię końcową.',
        'Leave at least 1.5 m between the circuit and the fence; on a tight court, move it inside the baseline.',
      ],
    ],
    equipment: [
      counted(gear.ladder, ['1–2', '1–2']),
      counted(gear.cones, ['6–8', '6–8']),
      optional(['rakiety i piłki', 'rackets and balls']),
    ],
    diagram: [
      itemAt('ladder', 5, 27, { rot: 0 }),
      conesAt([4, 52], [7, 63], [4, 74], [7, 85]),
      coneAt(18, 91, 'yellow'),
      coneAt(35, 91, 'yellow'),
      playersAt('A', [5, 6], [10.5, 6], [16, 6]),
      pointArrow('run', [5, 12], [5, 43]),
      pointArrow('run', [4, 45], [1, 53], [10, 63], [1, 74], [10, 85], [8, 95]),
      pointArrow('move', [20, 90], [30, 90], [33, 93], [30, 97], [19, 97]),
      numbersAt([9, 27], [14, 63], [26, 81]),
    ],
  }),

  drill('warmup', 'podbijanie-balonu-w-parach', {
    numbers: { age: [4, 10], minutes: [6, 10], players: [2, 20], levels: 'b', intensity: 2 },
    tags: 'balon oko-reka para dom koordynacja',
    familySafe: true,
    title: ['Balonowa wymiana', 'Balloon rally'],
    summary: [
      'Dziecko i dorosły odbijają do siebie balon. Opada tak wolno, że nawet czterolatek zdąży podejść i trafić, na korcie albo w domu.',
      'A child and an adult tap a balloon to each other. It falls so slowly that even a four-year-old has time to get there and hit it, on court or at home.',
    ],
    setup: [
      'Dziecko (A) i dorosły (B) stają naprzeciw siebie w odległości 3 m, każde z małą rakietą. Siatka nie jest potrzebna. Na dworze, przy wietrze, zamiast balonu weźcie miękką piłkę i pozwólcie jej kozłować.',
      'The child (A) and the adult (B) face each other 3 m apart, each with a small racket. No net is needed. Outdoors in a breeze, use a soft ball instead of the balloon and let it bounce.',
    ],
    steps: [
      [
        'Dziecko chwyta rakietę tak, jakby podawało jej rękę, i samo podbija balon pięć razy.',
        'The child holds the racket as if shaking hands with it and taps the balloon up five times alone.',
      ],
      [
        'Dorosły posyła balon wysokim łukiem. Dziecko podchodzi i odbija go od dołu z powrotem.',
        'The adult sends the balloon over in a high arc. The child moves to it and taps it back from underneath.',
      ],
      [
        'Liczcie razem na głos, ile odbić się uda, zanim balon dotknie ziemi. Macie trzy próby na rodzinny rekord.',
        'Count aloud together how many hits you manage before the balloon touches the ground. You have three tries at a family record.',
      ],
      [
        'Na koniec dorosły kieruje balon raz trochę w lewo, raz w prawo, a dziecko odbija go to jedną, to drugą stroną rakiety.',
        'To finish, the adult sends the balloon a little to the left, then to the right, and the child uses one face of the racket, then the other.',
      ],
    ],
    coaching: [
      [
        'Mów „najpierw nogi, potem rakieta”. Dziecko ma dojść do balonu, a nie wyciągać się po niego z miejsca.',
        'Say “feet first, then racket”. The child should walk to the balloon rather than stretch for it from the spot.',
      ],
      [
        'Gdy dziecko nie trafia, narysuj na balonie buźkę i poproś, żeby patrzyło na nią aż do odbicia.',
        'If the child keeps missing, draw a face on the balloon and ask them to watch it right on to the strings.',
      ],
    ],
    easier: [
      [
        'Odłóżcie rakiety i odbijajcie balon otwartą dłonią.',
        'Put the rackets down and tap the balloon with an open hand.',
      ],
    ],
    harder: [
      ['Po każdym odbiciu dotknijcie wolną ręką ziemi.', 'Touch the ground with the free hand after every hit.'],
      [
        'Zamieńcie balon na miękką piłkę i odbijajcie ją po jednym koźle.',
        'Swap the balloon for a soft ball and play it after one bounce.',
      ],
    ],
    mistakes: [
      [
        'Uderzanie z góry jak packą na muchy, po którym balon od razu spada.',
        'Swatting from above as if at a fly, which sends the balloon straight down.',
      ],
      [
        'Dorosły oddaje balon za nisko i dziecko nie ma czasu się ustawić.',
        'The adult returns the balloon too low, leaving the child no time to get ready.',
      ],
    ],
    safety: [
      [
        'Do balonu, który opada pośrodku, idzie tylko dziecko, żeby rakiety się nie spotkały. W domu grajcie z dala od lamp i kantów mebli.',
        'Only the child goes for a balloon that drops in the middle, so that rackets never meet. At home, keep away from lamps and furniture corners.',
      ],
      [
        'Balon nadmuchuje dorosły i od razu zbiera strzępki, gdy pęknie: dziecko może się nimi zadławić. Przy uczuleniu na lateks użyjcie piłki.',
        'The adult inflates the balloon and picks up the pieces at once if it bursts: a child can choke on them. Use a ball if anyone is allergic to latex.',
      ],
    ],
    equipment: [
      onePerPair(['balony lub miękkie piłki', 'balloons or soft balls']),
      counted(juniorRackets, ['2 na parę', '2 per pair']),
    ],
    diagram: [
      playerAt(16, 50, 'A', 'A'),
      playerAt(34, 50, 'B', 'B'),
      itemAt('ball', 25, 31),
      pointArrow('pass', [32, 45], [25, 37], [18, 45]),
      pointArrow('pass', [18, 55], [25, 63], [32, 55]),
      textAt(24, 50, '3 m'),
    ],
  }),

  drill('warmup', 'dynamiczna-rozgrzewka-wzdluz-linii', {
    numbers: { age: [10, 99], minutes: [8, 12], players: [1, 24], levels: 'bia', intensity: 3 },
    tags: 'rozgrzewka dynamiczna mobilnosc linie-kortu zakroki',
    title: ['Rozgrzewka wzdłuż linii', 'Warm-up along the lines'],
    summary: [
      'Kilka okrążeń kortu, każde z innym zadaniem: od truchtu przez zakroki po przyspieszenia. Przygotowuje biodra, łydki i barki do gry.',
      'A few laps of the court, each with its own task, from jogging through lunges to accelerations. It gets hips, calves and shoulders ready to play.',
    ],
    setup: [
      'Grupa staje w rzędzie za linią końcową. Trasa prowadzi wzdłuż linii bocznej (1), za przeciwległą linią końcową (2) i z powrotem drugim bokiem (3), zawsze po zewnętrznej stronie słupków. Długi bok ma około 24 m.',
      'The group lines up in single file behind the baseline. The route runs along one sideline (1), behind the far baseline (2) and back along the other side (3), always outside the net posts. A long side is about 24 m.',
    ],
    steps: [
      [
        'Zacznijcie od dwóch okrążeń luźnym truchtem, w odstępach 3 m.',
        'Begin with two laps at an easy jog, 3 m apart.',
      ],
      [
        'Trzecie okrążenie: trucht z krążeniem ramion w przód (1), krok dostawny przodem do siatki (2), trucht z krążeniem w tył (3).',
        'Third lap: jog with forward arm circles (1), side-step facing the net (2), jog with backward arm circles (3).',
      ],
      [
        'Czwarte: do słupka bieg z wysokim unoszeniem kolan, dalej z piętami do pośladków (1), przeplatanka (2) i podskoki z wymachem ramion (3).',
        'Fourth: high knees as far as the post, then heel flicks (1), crossover steps (2) and skips with an arm swing (3).',
      ],
      [
        'Zatrzymajcie się przy linii końcowej. Zróbcie po 6 zakroków na nogę, za każdym razem skręcając tułów w stronę przedniego kolana.',
        'Stop at the baseline. Do 6 reverse lunges on each leg, turning the trunk towards the front knee each time.',
      ],
      [
        'Rozsuńcie się na dwie długości ramion i wykonajcie bez piłki po 8 forhendów, bekhendów i serwisów, z rakietą lub bez niej.',
        'Spread out two arm spans apart and shadow 8 forehands, 8 backhands and 8 serves, with or without a racket.',
      ],
      [
        'Na koniec dwa okrążenia z przyspieszeniem: na długich bokach (1 i 3) rozpędź się do trzech czwartych możliwości, krótkie przejdź marszem.',
        'Finish with two laps of accelerations: build up to three-quarter speed on the long sides (1 and 3) and walk the short ones.',
      ],
    ],
    coaching: [
      [
        'Tempo rośnie z okrążenia na okrążenie. Na czele postaw kogoś, kto nie zacznie od wyścigu.',
        'The pace builds lap by lap. Put someone at the front who will not start with a race.',
      ],
      [
        'W zakroku przednie kolano zostaje nad stopą. Gdy ucieka do środka, każ zejść płycej.',
        'In the lunge the front knee stays over the foot. If it drifts inwards, ask for a shallower lunge.',
      ],
      [
        'Krążenia ramion zaczynają się od małych kół i dopiero po kilku krokach dochodzą do pełnego zakresu.',
        'Arm circles start small and only reach their full range after several strides.',
      ],
    ],
    easier: [
      [
        'Zastąp podskoki i przyspieszenia żwawym marszem, a zakroki rób z ręką na ogrodzeniu.',
        'Replace the skips and accelerations with brisk walking, and hold the fence for the lunges.',
      ],
    ],
    harder: [
      ['W kroku dostawnym kozłuj ręką piłkę tenisową.', 'Bounce a tennis ball with one hand during the side steps.'],
      [
        'Każde przyspieszenie zacznij na klaśnięcie, z naskoku na obie nogi, czyli split-stepu.',
        'Start each acceleration on a clap, out of a split step.',
      ],
    ],
    mistakes: [
      ['Odchylanie się do tyłu przy unoszeniu kolan.', 'Leaning back during the high knees.'],
      [
        'Pośpiech w zakrokach, przez który skręt robią same ręce.',
        'Rushing the lunges, so that only the arms make the turn.',
      ],
    ],
    safety: [
      [
        'Usuń z trasy ławki, torby i piłki, a grupie pokaż wystające korby słupków.',
        'Clear benches, bags and balls from the route, and point out the winders sticking out of the net posts.',
      ],
      [
        'Mokre linie są śliskie: biegnijcie obok nich i zwalniajcie przed narożnikami.',
        'Wet lines are slippery: run beside them and slow down before the corners.',
      ],
    ],
    equipment: [optional(rackets), optional(tennisBalls)],
    diagram: [
      playersAt('A', [6, 12], [6, 27], [6, 42], [6, 57]),
      pointArrow('run', [10, 3], [91, 3]),
      pointArrow('move', [94, 9], [94, 91]),
      pointArrow('run', [91, 97], [10, 97]),
      numbersAt([25, 9], [97.5, 50], [75, 91]),
      textAt(70, 9, '24 m'),
    ],
  }),

  drill('technique', 'mini-tenis-w-polu-serwisowym', {
    numbers: { age: [6, 10], minutes: [10, 15], players: [2, 16], levels: 'b', intensity: 2 },
    tags: 'mini-tenis wymiana forhend czerwona-pilka dzieci',
    title: ['Minitenis w polach serwisowych', 'Mini tennis in the service boxes'],
    summary: [
      'Pierwsze prawdziwe wymiany: mały kort, niska siatka i wolna piłka. Dzieci grają ze sobą, a nie przeciw sobie, i wspólnie liczą odbicia.',
      'The first real rallies: a small court, a low net and a slow ball. Children play with each other, not against each other, and count their hits together.',
    ],
    setup: [
      'Boiskiem są kara serwisowe po obu stronach siatki, obniżonej do około 80 cm. A i B stają naprzeciw siebie przy liniach serwisowych. Mieszczą się tu dwie pary obok siebie; dla kolejnych rozepnij taśmę lub niską siatkę w głębi kortu, do gry w poprzek.',
      'The court is the service boxes on both sides of the net, lowered to about 80 cm. A and B face each other by the service lines. Two pairs fit side by side; for more, put up a tape or low net at the back of the court and play across it.',
    ],
    steps: [
      [
        'Zacznijcie bez rakiet: rzućcie do siebie piłkę od dołu po 5 razy i łapcie ją po jednym koźle.',
        'Start without rackets: throw the ball underarm to each other 5 times and catch it after one bounce.',
      ],
      [
        'A staje bokiem, upuszcza piłkę i po koźle lekkim forhendem posyła ją w karo B. B łapie i odrzuca. Po 6 piłkach zmiana.',
        'A stands side-on, drops the ball and, after the bounce, sends a gentle forehand into B’s box. B catches it and throws it back. Swap after 6 balls.',
      ],
      [
        'Teraz B nie łapie: czeka, aż piłka się odbije, i oddaje ją forhendem w karo A.',
        'Now B does not catch: B waits for the bounce and plays a forehand back into A’s box.',
      ],
      [
        'Grajcie dalej bez zatrzymywania piłki. Pierwszy cel to 4 odbicia z rzędu, następne 6 i 10. Wymiany zaczynajcie na zmianę.',
        'Keep the ball going. The first goal is 4 hits in a row, then 6, then 10. Take turns to start the rally.',
      ],
    ],
    coaching: [
      [
        'Niech dzieci mówią „kozioł – bach”. Kto uderza za wcześnie, szybko złapie w ten sposób rytm.',
        'Have the children say “bounce – hit”. Anyone who swings too early soon finds the rhythm this way.',
      ],
      [
        'Piłkę trafia się obok przedniego biodra. Gdy wpada dziecku na brzuch, poproś o krok w bok i w tył.',
        'The ball is met beside the front hip. If it crowds the child’s tummy, ask for a step to the side and back.',
      ],
      [
        'Proś o „tęczę” nad siatką: krótki ruch z dołu do góry daje partnerowi czas.',
        'Ask for a “rainbow” over the net: a short low-to-high swing gives the partner time.',
      ],
    ],
    easier: [
      [
        'Wolno zagrać po dwóch kozłach albo najpierw zatrzymać piłkę rakietą.',
        'Allow two bounces, or let the child stop the ball with the racket first.',
      ],
    ],
    harder: [
      ['Odbijajcie na przemian forhendem i bekhendem.', 'Alternate forehands and backhands.'],
      [
        'Po każdym uderzeniu wróćcie jedną stopą za linię serwisową.',
        'Get one foot back behind the service line after every shot.',
      ],
    ],
    mistakes: [
      [
        'Podbieganie dokładnie tam, gdzie piłka kozłuje, tak że przeskakuje nad rakietą.',
        'Running to the very spot where the ball lands, so that it hops over the racket.',
      ],
      [
        'Wielki zamach zza pleców, po którym piłka wylatuje daleko za karo.',
        'A huge swing from behind the back that sends the ball far beyond the box.',
      ],
    ],
    safety: [
      [
        'Między dziećmi grającymi obok siebie muszą być co najmniej 3 m. Po piłkę na sąsiednie boisko idzie się dopiero po zakończeniu tamtej wymiany.',
        'Children playing side by side stay at least 3 m apart. A ball on the next court is fetched only once that rally is over.',
      ],
      [
        'Siatkę i taśmę się obchodzi. Nikt przez nie nie skacze ani się na nich nie opiera.',
        'Walk round the net or tape. Nobody jumps over it or leans on it.',
      ],
    ],
    equipment: [
      onePerPerson(['rakiety 19–23 cale', '19–23 inch rackets']),
      ['piłki czerwone lub miękkie', 'red or soft balls'],
      ['taśma lub niska siatka', 'tape or a low net'],
    ],
    diagram: [
      rectZone(29.2, 22.5, 20.8, 55, 'yellow'),
      rectZone(50, 22.5, 20.8, 55, 'yellow'),
      playerAt(27, 36, 'A', 'A'),
      playerAt(73, 36, 'B', 'B'),
      itemAt('ball', 31, 42),
      pointArrow('pass', [33, 42], [50, 44], [64, 41]),
      pointArrow('pass', [70, 31], [50, 28], [36, 31]),
    ],
    frames: [
      {
        caption: ['A wprowadza piłkę w karo partnera', 'A feeds the ball into the partner’s box'],
        elements: [
          playerAt(27, 36, 'A', 'A'),
          playerAt(73, 36, 'B', 'B'),
          pointArrow('pass', [33, 42], [50, 39], [63, 33]),
        ],
      },
      {
        caption: ['B czeka na kozioł i oddaje forhendem', 'B waits for the bounce and returns a forehand'],
        elements: [
          playerAt(27, 36, 'A', 'A'),
          playerAt(71, 38, 'B', 'B'),
          pointArrow('pass', [68, 35], [50, 33], [34, 41]),
        ],
      },
    ],
  }),

  drill('technique', 'forhend-z-podrzutu-trenera', {
    numbers: { age: [9, 16], minutes: [12, 18], players: [2, 10], levels: 'bi', intensity: 3 },
    tags: 'forhend technika cele rotacja podrzut',
    title: ['Forhend z podrzutu trenera', 'Forehands from the coach’s feed'],
    summary: [
      'Równe piłki z kosza i dwie obręcze w głębi kortu. Gracz powtarza ten sam ruch z dołu do góry i uczy się wybierać kierunek.',
      'Steady balls from the basket and two hoops deep in the court. The player repeats the same low-to-high swing and learns to choose the direction.',
    ],
    setup: [
      'Po drugiej stronie siatki połóż dwie obręcze, 2–3 m przed linią końcową: po przekątnej (1) i po linii (2). Pachołkami obrysuj pole wokół każdej. A staje na linii końcowej, trener z koszem przed nim i z boku, poza torem piłki. Kolejka czeka w przeciwnym rogu.',
      'Lay two hoops on the far side of the net, 2–3 m inside the baseline: cross-court (1) and down the line (2). Mark an area round each with cones. A stands on the baseline and the coach with the basket in front and to one side, clear of the ball’s path. The queue waits in the opposite corner.',
    ],
    steps: [
      [
        'Trener podrzuca piłkę od dołu na forhend. Jeszcze przed kozłem A skręca barki i odprowadza rakietę.',
        'The coach tosses a ball underarm to the forehand. Before it bounces, A turns the shoulders and takes the racket back.',
      ],
      [
        'A opuszcza główkę rakiety poniżej piłki, trafia ją przed sobą i kończy ruch nad przeciwnym barkiem.',
        'A drops the racket head below the ball, meets it out in front and finishes over the opposite shoulder.',
      ],
      [
        'Seria to 6 piłek: trzy do celu 1 i trzy do celu 2. Obręcz daje 3 punkty, pole wokół niej 2, reszta kortu 1.',
        'A turn is 6 balls: three to target 1 and three to target 2. The hoop scores 3 points, the area round it 2 and the rest of the court 1.',
      ],
      [
        'Po serii A idzie na koniec kolejki. Gdy kosz się opróżni, wszyscy zbierają piłki. Każdy gra co najmniej trzy serie i porównuje ostatnią z pierwszą.',
        'After a turn A joins the back of the queue. When the basket is empty, everyone collects. Each player has at least three turns and compares the last with the first.',
      ],
    ],
    coaching: [
      [
        'Wolna ręka wskazuje bok kortu podczas zamachu. Jeśli zwisa, barki zwykle się nie skręciły.',
        'The free arm points to the side of the court in the backswing. If it dangles, the shoulders have usually not turned.',
      ],
      [
        'Piłka ma przechodzić metr lub dwa nad siatką i opadać dzięki rotacji. Przy autach proś o mocniejsze „czesanie” jej w górę.',
        'The ball should clear the net by a metre or two and dip with topspin. If it flies long, ask for more brushing up the back of it.',
      ],
      [
        'Każ zastygnąć na dwie sekundy po uderzeniu. Kto się chwieje, stanął za wąsko albo za daleko od piłki.',
        'Have the player hold the finish for two seconds. A wobble means the stance was too narrow or too far from the ball.',
      ],
    ],
    easier: [
      [
        'Gracz staje na linii serwisowej, a trener upuszcza piłkę pionowo przed nim i się cofa.',
        'The player stands on the service line; the coach drops the ball straight down in front of them and steps away.',
      ],
    ],
    harder: [
      [
        'Trener wywołuje numer celu dopiero w chwili podrzutu.',
        'The coach calls the target’s number only as the ball is tossed.',
      ],
      [
        'Po każdym uderzeniu gracz wraca na środek linii końcowej i dobiega do następnej piłki.',
        'After each shot the player recovers to the centre mark and runs to the next ball.',
      ],
    ],
    mistakes: [
      [
        'Zamach zaczęty dopiero po koźle i piłka trafiona za biodrem.',
        'Starting the backswing only after the bounce and meeting the ball behind the hip.',
      ],
      [
        'Otwieranie główki rakiety ku niebu, żeby „pomóc” piłce przejść nad siatką.',
        'Opening the racket face to the sky to “help” the ball over the net.',
      ],
      [
        'Zerkanie na obręcz, zanim piłka zejdzie z naciągu.',
        'Glancing at the hoop before the ball has left the strings.',
      ],
    ],
    safety: [
      [
        'Kolejka stoi co najmniej 4 m od uderzającego i nie ćwiczy zamachów. Przy graczu leworęcznym trener i kolejka zmieniają strony.',
        'The queue stands at least 4 m from the hitter and takes no practice swings. For a left-hander, the coach and the queue change sides.',
      ],
      [
        'Na stronę z obręczami wchodzi się dopiero po haśle „zbieramy”.',
        'Nobody goes to the side with the hoops until the call “collect”.',
      ],
    ],
    equipment: [onePerPerson(rackets), ['kosz z 30 piłkami', 'basket of 30 balls'], targets, gear.cones],
    diagram: [
      circleZone(80, 34, 5, 'yellow'),
      circleZone(80, 66, 5, 'yellow'),
      itemsAt('target', [80, 34], [80, 66]),
      playerAt(10, 60, 'A', 'A'),
      playersAt('A', [4, 22], [4, 11]),
      playerAt(25, 91, 'coach'),
      itemAt('ball', 21.5, 86),
      pointArrow('pass', [20, 83], [14, 69]),
      pointArrow('shot', [14, 63], [77, 35]),
      pointArrow('shot', [15, 66], [77, 66]),
      numbersAt([86, 28], [86, 72]),
    ],
  }),

  drill('technique', 'serwis-w-cele', {
    numbers: { age: [11, 99], minutes: [12, 20], players: [1, 8], levels: 'bia', intensity: 3 },
    tags: 'serwis rzut-pilki cele technika bark',
    title: ['Serwis w cele', 'Serving at targets'],
    summary: [
      'Serwis składany po kawałku: sam podrzut, uderzenie z połowy zamachu, a na końcu pełny ruch na punkty, do środka i na zewnątrz kara.',
      'The serve built piece by piece: the toss alone, a hit from a half swing, then the full motion for points, down the T and out wide.',
    ],
    setup: [
      'Serwujący (S) staje za linią końcową, na prawo od znaku środkowego. W karze po przekątnej połóż dwie obręcze: jedną przy zbiegu linii, czyli przy „T”, drugą w zewnętrznym rogu. Partner czeka z tyłu, z boku, i liczy punkty. Na korcie serwują najwyżej dwie osoby naraz, z tego samego końca.',
      'The server (S) stands behind the baseline, to the right of the centre mark. Lay two hoops in the diagonal box: one at the T, where the lines meet, and one in the outside corner. A partner waits behind and to the side, keeping score. At most two players serve at once, from the same end.',
    ],
    steps: [
      [
        'Podrzut (1): stań bokiem i 8 razy wypuść piłkę z wyprostowanej ręki nieco wyżej, niż sięga rakieta. Nie uderzaj; ma spaść tuż przed przednią stopą.',
        'Toss (1): stand side-on and release the ball 8 times from a straight arm, a little higher than the racket can reach. Do not hit it; it should land just ahead of the front foot.',
      ],
      [
        'Uderzenie (2): zacznij z rakietą uniesioną za głową, podrzuć i traf piłkę na wyprostowanym ramieniu. Zagraj tak 8 lekkich serwisów w karo (3).',
        'Strike (2): start with the racket raised behind the head, toss, and meet the ball at full stretch. Hit 8 easy serves into the box (3) this way.',
      ],
      [
        'Połącz całość: 10 serwisów, przed każdym zapowiedz „T” albo „na zewnątrz”. Zapowiedziana obręcz to 3 punkty, każde inne miejsce w karze 1.',
        'Put it together: 10 serves, calling “T” or “wide” before each. The hoop you called is worth 3 points and anywhere else in the box 1.',
      ],
      [
        'Zmień się z partnerem albo odpocznij minutę. Przenieście obręcze do drugiego kara i powtórzcie serię z lewej strony.',
        'Swap with your partner or rest for a minute. Move the hoops to the other box and repeat the set from the left.',
      ],
    ],
    coaching: [
      [
        'Piłka wychodzi z palców na wysokości oczu i prawie się nie kręci. Jeśli wiruje, podrzuca ją nadgarstek, a nie całe ramię.',
        'The ball leaves the fingers at eye level with hardly any spin. If it spins, the wrist is tossing it instead of the whole arm.',
      ],
      [
        'Sprawdź chwyt: rakietę trzyma się jak młotek, luźno, a ruch przypomina rzut w górę.',
        'Check the grip: the racket is held loosely like a hammer, and the action feels like an upward throw.',
      ],
      [
        'Gdy serwisy lądują w siatce, każ dłużej zostawić w górze brodę i rękę podrzucającą.',
        'When serves land in the net, have the player keep the chin and the tossing arm up for longer.',
      ],
    ],
    easier: [
      [
        'Serwuj z linii serwisowej w całe karo i po trzech trafieniach cofnij się o krok.',
        'Serve from the service line at the whole box and take a step back after three successes.',
      ],
    ],
    harder: [
      [
        'Cel wskazuje partner, a błąd serwisowy odejmuje punkt.',
        'Your partner names the target, and a fault costs a point.',
      ],
      [
        'Po nieudanym serwisie zagraj drugi, z rotacją; podwójny błąd zeruje wynik serii.',
        'Follow a fault with a spin second serve; a double fault wipes out the score for the set.',
      ],
    ],
    mistakes: [
      [
        'Gonienie złego podrzutu, zamiast złapać piłkę i zacząć od nowa.',
        'Chasing a bad toss instead of catching it and starting again.',
      ],
      [
        'Pchanie piłki z niskiego łokcia, z rakietą ułożoną jak taca.',
        'Pushing the ball from a low elbow, with the racket held like a tray.',
      ],
    ],
    safety: [
      [
        'Serwuj dopiero po rozgrzaniu barku; młodzieży wystarczy 40 serwisów w tym ćwiczeniu. Ból barku, łokcia lub krzyża kończy serię.',
        'Serve only with a warm shoulder; 40 serves in this drill are enough for juniors. Pain in the shoulder, elbow or lower back ends the set.',
      ],
      [
        'Nikt nie serwuje, dopóki ktokolwiek zbiera piłki lub przestawia obręcze. Kosz stoi za plecami, nie pod nogami.',
        'Nobody serves while anyone is collecting balls or moving hoops. The basket stands behind the server, not underfoot.',
      ],
    ],
    equipment: [
      onePerPerson(rackets),
      counted(['kosze z piłkami', 'baskets of balls'], ['1 na 2 osoby', '1 per 2 players']),
      targets,
    ],
    diagram: [
      rectZone(50, 22.5, 20.8, 27.5, 'yellow'),
      itemsAt('target', [67.5, 44], [67.5, 28.5]),
      textAt(73.5, 50, 'T'),
      servers,
      itemAt('ball', 12, 58),
      pointArrow('shot', [14, 58], [65, 45]),
      pointArrow('shot', [14, 56], [65, 30]),
    ],
    frames: [
      {
        caption: [
          'Podrzut: piłka idzie prosto w górę, tuż przed ciałem',
          'The toss: straight up, just in front of the body',
        ],
        elements: [servers, pointArrow('move', [13, 55], [14, 38]), numberAt(18, 43, 1)],
      },
      {
        caption: [
          'Uderzenie w najwyższym punkcie i lot do celu',
          'Strike at full stretch and send the ball to the target',
        ],
        elements: [servers, pointArrow('shot', [14, 58], [65, 45]), numberAt(16, 66, 2), numberAt(64, 56, 3)],
      },
    ],
  }),

  drill('technique', 'badminton-clear-i-drop-w-parach', {
    numbers: { age: [9, 99], minutes: [12, 16], players: [2, 12], levels: 'bi', intensity: 3 },
    tags: 'badminton clear drop technika pary',
    title: ['Badminton: clear i drop w parach', 'Badminton: clears and drops in pairs'],
    summary: [
      'Dwa uderzenia znad głowy z tego samego zamachu: clear wysoko na koniec boiska i drop, czyli skrót tuż za siatkę.',
      'Two overheads from the same swing: the clear, high to the back of the court, and the drop, soft and just over the net.',
    ],
    setup: [
      'A i B stają blisko linii końcowych. Po stronie B zaznacz pachołkami, ustawionymi poza linią boczną, strefę ostatnich 2 m boiska. Przy większej grupie na boisku ćwiczą dwie pary, każda na swojej połowie szerokości.',
      'A and B stand near the back lines. On B’s side, mark the last 2 m of the court with cones placed outside the sideline. With a larger group two pairs share a court, each using half its width.',
    ],
    steps: [
      [
        'A zagrywa wysoko w strefę (1), B odpowiada clearem na koniec boiska A (2). Przez 3 minuty wymieniajcie same cleary.',
        'A hits high into the zone (1) and B answers with a clear to the back of A’s court (2). Rally with clears only for 3 minutes.',
      ],
      [
        'Teraz dodajcie drop i podbicie (3). Po dwóch clearach A robi taki sam zamach, ale zwalnia rakietę przed lotką i gra drop tuż za siatkę.',
        'Now add a drop and a lift (3). After two clears A makes the same swing but slows the racket before contact and plays a drop just over the net.',
      ],
      [
        'B dobiega, kończy wypadem na nogę po stronie rakiety i podbija lotkę wysoko w głąb boiska. A w tym czasie wraca na środek, skąd rusza do lotki i zaczyna układ od nowa.',
        'B runs in, lunges on the racket leg and lifts the shuttle high to the back. Meanwhile A recovers to the centre, moves to the shuttle from there and starts the pattern again.',
      ],
      [
        'Po 4 minutach zamieńcie się stronami i rolami. Liczcie, ile pełnych układów zagracie bez błędu.',
        'After 4 minutes change ends and roles. Count how many full patterns you can play without a mistake.',
      ],
    ],
    coaching: [
      [
        'Gracz ustawia się bokiem, za lotką, i wskazuje ją wolną ręką. Gdyby jej nie uderzył, spadłaby przed jego barkiem.',
        'The player gets side-on behind the shuttle and points at it with the free hand. Left alone, it would fall in front of the hitting shoulder.',
      ],
      [
        'Długość cleara bierze się z obrotu przedramienia. Przy krótkich lotkach sprawdź, czy dłoń nie ściska rączki przez cały zamach.',
        'A clear gets its length from the turn of the forearm. If it falls short, check that the hand is not squeezing throughout the swing.',
      ],
      [
        'Zapytaj B, kiedy rozpoznaje drop. Jeśli przed uderzeniem, A zdradza go opuszczonym łokciem.',
        'Ask B when they can tell a drop is coming. If it is before contact, A is giving it away with a low elbow.',
      ],
    ],
    easier: [
      [
        'B podaje każdą lotkę wysokim serwisem, a A gra osobno 5 clearów i 5 dropów.',
        'B feeds every shuttle with a high serve, and A plays 5 clears and then 5 drops.',
      ],
    ],
    harder: [
      [
        'A gra drop bez uprzedzenia, w dowolnym momencie wymiany.',
        'A plays the drop without warning, at any point in the rally.',
      ],
      [
        'Drop liczy się tylko wtedy, gdy opada przed krótką linią serwisową.',
        'A drop counts only if it is falling in front of the short service line.',
      ],
    ],
    mistakes: [
      [
        'Trafianie lotki za głową, z plecami wygiętymi w łuk.',
        'Hitting the shuttle behind the head with an arched back.',
      ],
      [
        'Zatrzymanie rakiety przy dropie, przez co lotka nie dolatuje do siatki.',
        'Stopping the racket on the drop, so that the shuttle dies before the net.',
      ],
    ],
    safety: [
      [
        'Do tyłu poruszaj się bokiem, krokiem dostawnym: bieg tyłem z zadartą głową grozi upadkiem na plecy.',
        'Move to the back side-on with chassé steps: running backwards while looking up risks a fall.',
      ],
      [
        'Lotkę, która leci na połowę sąsiedniej pary, zostaw i zawołaj „stop”. Zapasowe leżą poza boiskiem.',
        'Leave any shuttle that drifts into the next pair’s half and call “stop”. Spares stay off the court.',
      ],
    ],
    equipment: [
      badmintonRackets,
      counted(shuttlecocks, ['3–4 na parę', '3–4 per pair']),
      ['pachołki do oznaczenia stref', 'cones to mark the zones'],
    ],
    surface: 'badminton',
    diagram: [
      rectZone(78.6, 16.5, 12.2, 67, 'yellow'),
      playerAt(15, 50, 'A', 'A'),
      playerAt(85, 50, 'B', 'B'),
      itemAt('ball', 18.5, 44),
      pointArrow('pass', [20, 42], [50, 26], [82, 44]),
      pointArrow('pass', [82, 56], [50, 74], [18, 56]),
      numbersAt([43, 21], [57, 79]),
    ],
    frames: [
      {
        caption: ['A gra drop, B rusza do siatki', 'A plays a drop and B runs to the net'],
        elements: [
          playerAt(15, 50, 'A', 'A'),
          playerAt(85, 50, 'B', 'B'),
          pointArrow('pass', [20, 43], [40, 39], [56, 44]),
          pointArrow('run', [82, 50], [60, 46]),
          numberAt(44, 32, 3),
        ],
      },
      {
        caption: ['B podbija lotkę w głąb, A wraca na środek', 'B lifts to the back as A recovers to the centre'],
        elements: [
          playerAt(15, 50, 'A', 'A'),
          playerAt(60, 46, 'B', 'B'),
          pointArrow('pass', [57, 42], [38, 27], [20, 41]),
          pointArrow('move', [18, 52], [31, 55]),
          numberAt(56, 33, 3),
        ],
      },
    ],
  }),

  drill('tactics', 'krosy-i-linie-rozgrywanie-punktu', {
    numbers: { age: [12, 99], minutes: [12, 18], players: [2, 8], levels: 'ia', intensity: 4 },
    tags: 'taktyka kros kierunek budowanie-punktu singiel',
    title: ['Krosy, a potem po linii', 'Cross-court, then down the line'],
    summary: [
      'Gracze budują punkt głębokimi krosami i czekają na krótszą piłkę, by zmienić kierunek. Punktacja nagradza wybór właściwej chwili.',
      'Players build the point with deep cross-court shots and wait for a shorter ball to change direction. The scoring rewards picking the right moment.',
    ],
    setup: [
      'A i B stają po przekątnej, w forhendowych narożnikach kortu singlowego. Na obu połowach postaw po dwa pachołki tuż za liniami bocznymi, 3 m przed linią końcową: za nimi zaczyna się strefa głęboka. Pozostałe pary czekają z boku kortu i wchodzą co dwa punkty.',
      'A and B stand diagonally opposite, in the forehand corners of the singles court. On each half put two cones just outside the sidelines, 3 m in from the baseline: the deep zone lies beyond them. Other pairs wait beside the court and come on every two points.',
    ],
    steps: [
      [
        'A wprowadza piłkę z ręki krosem (1), B oddaje krosem (2). Te dwa uderzenia są obowiązkowe.',
        'A drop-feeds cross-court (1) and B replies cross-court (2). These two shots are compulsory.',
      ],
      [
        'Grajcie dalej po przekątnej, celując w strefę głęboką. Kto dostanie piłkę lądującą przed pachołkami, może zagrać po linii (3).',
        'Carry on cross-court, aiming for the deep zone. Whoever gets a ball that lands short of the cones may go down the line (3).',
      ],
      [
        'Od tej chwili gra toczy się na całym korcie. Wygrana wymiana daje 1 punkt, a wygrana po własnej zmianie kierunku 2. Zagranie po linii z głębokiej piłki to punkt dla rywala.',
        'From then on the whole court is open. Winning the rally scores 1 point, or 2 if you changed the direction. Going down the line off a deep ball gives your opponent the point.',
      ],
      [
        'Grajcie do 11, wprowadzając piłkę na zmianę. Rewanż rozegrajcie na przekątnej bekhendowej.',
        'Play to 11, taking turns to feed. Play the rematch on the backhand diagonal.',
      ],
    ],
    coaching: [
      [
        'Przypomnij, czemu kros jest bezpieczniejszy: siatka jest pośrodku najniższa, a kort po przekątnej najdłuższy.',
        'Remind players why cross-court is safer: the net is lowest in the middle and the court is longest on the diagonal.',
      ],
      [
        'Po linii gra się z równowagi, stojąc w korcie i celując metr od linii bocznej. Kto uderza w biegu, powinien zostać przy krosie.',
        'Go down the line when balanced and inside the court, aiming a metre from the sideline. A player on the run should stay cross-court.',
      ],
      [
        'Patrz na pierwszy krok po zmianie kierunku: trzeba od razu minąć środek, bo odpowiedź zwykle leci krosem.',
        'Watch the first step after the change: the player must get past the centre at once, as the reply usually comes cross-court.',
      ],
    ],
    easier: [
      [
        'Kierunek zmienia tylko A, zawsze swoim trzecim uderzeniem, a B gra spokojnie.',
        'Only A changes direction, always on their third shot, while B keeps the pace gentle.',
      ],
    ],
    harder: [
      [
        'Każdy kros, który spadnie przed linią serwisową, oznacza stratę punktu.',
        'Any cross-court shot that lands short of the service line loses the point.',
      ],
      ['Zaczynajcie serwisem i returnem po przekątnej.', 'Start with a serve and a cross-court return.'],
    ],
    mistakes: [
      [
        'Zmiana kierunku z niecierpliwości, zza linii końcowej.',
        'Changing direction out of impatience, from behind the baseline.',
      ],
      [
        'Płaskie uderzenie po linii, które nie mieści się nad wyższą częścią siatki.',
        'A flat shot down the line that fails to clear the higher part of the net.',
      ],
    ],
    safety: [
      [
        'Piłkę z poprzedniej wymiany usuń z kortu przed następną; zapasowe trzymaj w kieszeni lub pod ogrodzeniem.',
        'Clear the last ball from the court before the next rally; keep spares in a pocket or against the fence.',
      ],
      [
        'Czekający stoją z boku, na wysokości siatki, a nie za narożnikami, dokąd gracze wybiegają po krosy.',
        'Waiting players stand at the side, level with the net, not behind the corners where players chase wide balls.',
      ],
    ],
    equipment: [
      onePerPerson(rackets),
      counted(tennisBalls, ['6–8', '6–8']),
      counted(['pachołki do stref głębokich', 'cones for the deep zones'], 4),
    ],
    diagram: [
      conesAt([21, 18], [21, 82], [79, 18], [79, 82]),
      playerAt(9, 69, 'A', 'A'),
      playerAt(91, 31, 'B', 'B'),
      pointArrow('shot', [12, 65], [84, 27]),
      pointArrow('shot', [88, 35], [26, 66]),
      pointArrow('shot', [24, 71], [84, 71]),
      numbersAt([35, 44], [66, 55], [60, 81]),
    ],
  }),

  drill('tactics', 'podejscie-do-siatki-i-wolej', {
    numbers: { age: [13, 99], minutes: [12, 18], players: [2, 6], levels: 'ia', intensity: 4 },
    tags: 'podejscie wolej siatka taktyka split-step',
    title: ['Podejście do siatki i wolej', 'Approach and volley'],
    summary: [
      'Krótka piłka to zaproszenie do ataku: uderzenie po linii, bieg za piłką, split-step i wolej w otwarty kort.',
      'A short ball is an invitation to attack: hit down the line, follow the ball in, split-step and volley into the open court.',
    ],
    setup: [
      'A staje na linii końcowej, trener z koszem po drugiej stronie siatki, blisko środka. Żółty pachołek, 3 m od siatki po forhendowej stronie A, wskazuje miejsce woleja. Trzema pozostałymi zaznacz cel w karze po przekątnej.',
      'A stands on the baseline and the coach, with the basket, on the far side near the middle. A yellow cone 3 m from the net on A’s forehand side shows the volley spot. Use the other three to mark a target in the diagonal service box.',
    ],
    steps: [
      [
        'Trener zagrywa krótką piłkę w okolice linii serwisowej. A wchodzi w kort i atakuje głęboko po linii (1).',
        'The coach feeds a short ball around the service line. A steps in and drives it deep down the line (1).',
      ],
      [
        'A biegnie za swoją piłką w stronę żółtego pachołka (2). Gdy trener uderza drugą piłkę, A robi split-step: niski naskok na obie nogi.',
        'A follows the shot towards the yellow cone (2). As the coach hits a second ball, A split-steps: a low hop on to both feet.',
      ],
      [
        'Z krokiem w przód A gra woleja po przekątnej, w zaznaczony cel (3). Głęboki atak i celny wolej dają po punkcie.',
        'Stepping forward, A volleys cross-court into the marked target (3). A deep approach and an accurate volley score a point each.',
      ],
      [
        'A wraca bokiem kortu, a rusza następna osoba. Po 6 akcjach każdego gracza przestawcie pachołki i atakujcie bekhendem.',
        'A returns along the side of the court as the next player starts. After 6 attacks each, move the cones and approach on the backhand.',
      ],
    ],
    coaching: [
      [
        'Z połowy kortu jest mniej miejsca, więc zamach musi być krótszy. Przy autach proś o więcej rotacji, nie o wolniejszą rękę.',
        'There is less court to hit into from midcourt, so the backswing must be shorter. If balls go long, ask for more spin, not a slower arm.',
      ],
      [
        'O chwili split-stepu decyduje uderzenie rywala, nie pachołek. Wołaj „hop”, dopóki gracz sam tego nie wyczuje.',
        'The opponent’s hit, not the cone, decides when to split-step. Call “hop” until the player feels the timing alone.',
      ],
      [
        'Przy woleju główka rakiety jest nad dłonią i nie znika za barkiem. Siłę daje krok.',
        'On the volley the racket head is above the hand and never disappears behind the shoulder. The step supplies the power.',
      ],
    ],
    easier: [
      [
        'Trener podaje obie piłki z ręki i czeka z drugą, aż gracz ustawi się przy pachołku.',
        'The coach feeds both balls by hand and holds the second until the player is set by the cone.',
      ],
    ],
    harder: [
      [
        'Druga piłka bywa lobem, który trzeba skończyć smeczem.',
        'The second ball is sometimes a lob that has to be smashed.',
      ],
      [
        'Miejsce trenera zajmuje rywal, który próbuje minąć atakującego. Grajcie do 7 punktów.',
        'An opponent takes the coach’s place and tries to pass the attacker. Play to 7 points.',
      ],
    ],
    mistakes: [
      [
        'Oglądanie własnego ataku z miejsca, przez co woleja trzeba grać spod nóg.',
        'Standing to admire the approach, so that the volley has to be dug off the shoes.',
      ],
      [
        'Bieg na środek siatki zamiast za piłką, co otwiera minięcie po linii.',
        'Running to the middle of the net instead of following the ball, which opens the pass down the line.',
      ],
    ],
    safety: [
      [
        'Drugą piłkę podawaj obok gracza, w umiarkowanym tempie, nigdy w twarz. Wolej ma iść w cel, z dala od podającego.',
        'Feed the second ball beside the player at a moderate pace, never at the face. The volley goes to the target, away from the feeder.',
      ],
      [
        'Piłki odbite od siatki toczą się prosto pod nogi wbiegającego. Usuń je przed kolejną akcją.',
        'Balls that rebound from the net roll straight into the runner’s path. Clear them before the next attack.',
      ],
    ],
    equipment: [onePerPerson(rackets), ['kosz z 20–30 piłkami', 'basket of 20–30 balls'], counted(gear.cones, 4)],
    diagram: [
      circleZone(65, 32, 4.5, 'yellow'),
      coneAt(41, 62, 'yellow'),
      playerAt(10, 56, 'A', 'A'),
      playerAt(84, 52, 'coach'),
      itemAt('ball', 27, 71),
      pointArrow('shot', [29, 72], [84, 72]),
      pointArrow('run', [13, 58], [25, 65], [38, 62]),
      pointArrow('shot', [43, 58], [64, 34]),
      numbersAt([27, 82], [33, 56], [54, 35]),
    ],
    frames: [
      {
        caption: [
          'Atak z krótkiej piłki po linii i bieg za nią',
          'Attack the short ball down the line and follow it in',
        ],
        elements: [
          playerAt(25, 64, 'A', 'A'),
          playerAt(84, 52, 'coach'),
          pointArrow('shot', [29, 72], [84, 72]),
          pointArrow('run', [28, 63], [38, 62]),
          numbersAt([27, 82], [33, 56]),
        ],
      },
      {
        caption: ['Split-step przy pachołku i wolej w cel', 'Split step by the cone and a volley to the target'],
        elements: [
          playerAt(40, 53, 'A', 'A'),
          playerAt(84, 52, 'coach'),
          pointArrow('pass', [81, 53], [45, 56]),
          pointArrow('shot', [43, 50], [64, 33]),
          numberAt(54, 32, 3),
        ],
      },
    ],
  }),

  drill('tactics', 'debel-ustawienie-i-komunikacja', {
    numbers: { age: [12, 99], minutes: [15, 20], players: [4, 8], levels: 'ia', intensity: 3 },
    tags: 'debel komunikacja ustawienie taktyka para',
    title: ['Debel: ustawienie i komunikacja', 'Doubles: positions and calls'],
    summary: [
      'Jeden przy siatce, drugi z tyłu. Pary uczą się przesuwać razem z piłką i rozstrzygać wątpliwości trzema hasłami: „moja”, „twoja”, „zmiana”.',
      'One up, one back. Pairs learn to move with the ball and to settle any doubt with three calls: “mine”, “yours” and “switch”.',
    ],
    setup: [
      'W każdej parze gracz 1 stoi przy siatce, w środku kara, a gracz 2 na linii końcowej, po drugiej stronie linii środkowej. „Dwójki”, czyli gracze z tyłu, stoją po przekątnej. Trener z piłkami staje przy słupku.',
      'In each pair, player 1 is at the net in the middle of a service box and player 2 is on the baseline, on the other side of the centre line. The two back players are diagonally opposite. The coach stands by the net post with the balls.',
    ],
    steps: [
      [
        'Trener wprowadza piłkę do A2, a dwójki wymieniają krosy. Jedynki jeszcze jej nie dotykają: idą do przodu, gdy piłka leci do tylnego rywala, i cofają się, gdy leci do partnera.',
        'The coach feeds A2 and the back players rally cross-court. The net players leave the ball for now: they move up as it travels to the opposing back player and drop back as it goes to their partner.',
      ],
      [
        'Po 3 minutach jedynki mogą przecinać piłki wolejem. Każde uderzenie poprzedza głośne „moja”, a piłkę zostawioną partnerowi – „twoja”.',
        'After 3 minutes the net players may intercept with a volley. Every shot is preceded by a loud “mine”, and a ball left for the partner by “yours”.',
      ],
      [
        'Dodajcie loby. Gdy piłka przelatuje nad jedynką, dwójka woła „zmiana” i biegnie po nią, a jedynka przechodzi na zwolnioną stronę.',
        'Add lobs. When the ball goes over the net player, the back player calls “switch” and runs for it while the net player crosses to the empty side.',
      ],
      [
        'Grajcie do 7 punktów; wymiana wygrana bez żadnego hasła się nie liczy. Potem partnerzy zamieniają się pozycjami, a czekająca para zastępuje przegranych.',
        'Play to 7 points; a rally won without a single call does not count. Then partners swap positions, and any waiting pair replaces the losers.',
      ],
    ],
    coaching: [
      [
        'Hasło ma paść, zanim piłka minie siatkę. Spóźnione „twoja” nie daje partnerowi żadnej szansy.',
        'The call should come before the ball crosses the net. A late “yours” gives the partner no chance.',
      ],
      [
        'Gdy uderza partner, gracz przy siatce obserwuje rywala przy siatce: z jego ruchu wyczyta, co się stanie.',
        'While the partner hits, the net player watches the opposing net player, whose movement shows what is coming.',
      ],
      [
        'Zatrzymaj czasem grę i pokaż lukę w środku. Gdy piłka wyciąga jednego w bok, drugi musi pójść za nim.',
        'Freeze play now and then and show the gap in the middle. When the ball pulls one player wide, the other must follow.',
      ],
    ],
    easier: [
      [
        'Grajcie wolniejszymi piłkami, bez lobów, tylko z hasłem „moja”.',
        'Use slower balls, with no lobs and “mine” as the only call.',
      ],
    ],
    harder: [
      [
        'Zaczynajcie serwisem; gracz przy siatce pokazuje za plecami, czy będzie przecinał return.',
        'Start with a serve; the net player signals behind their back whether they will poach the return.',
      ],
      [
        'Punkt zdobyty wolejem między rywali liczy się podwójnie.',
        'A point won with a volley between the opponents counts double.',
      ],
    ],
    mistakes: [
      [
        'Gracz przy siatce przez całą wymianę pilnuje korytarza i nie bierze udziału w grze.',
        'The net player guards the tramlines all rally and takes no part in it.',
      ],
      [
        'Po lobie oboje zostają po tej samej stronie kortu.',
        'Both players end up on the same side of the court after a lob.',
      ],
    ],
    safety: [
      [
        'Przy siatce trzymaj rakietę przed sobą i nie odwracaj twarzy do uderzającego partnera. Woleje i smecze kieruj w wolne miejsce, nie w rywala.',
        'At the net, keep the racket up in front and do not turn your face to your partner’s shot. Aim volleys and smashes at space, not at an opponent.',
      ],
      [
        'Piłkę w środku gra ten, kto pierwszy zawołał. Drugi cofa rakietę i robi miejsce.',
        'A ball down the middle belongs to whoever called first. The other pulls their racket away and makes room.',
      ],
    ],
    equipment: [
      counted(rackets, 4),
      counted(tennisBalls, ['8–10', '8–10']),
      ['narzutki w dwóch kolorach dla par', 'bibs in two colours for the pairs'],
    ],
    diagram: [
      numberedPlayersAt('A', [37, 34], [9, 68]),
      numberedPlayersAt('B', [59, 66], [91, 32]),
      playerAt(54, 5, 'coach'),
      pointArrow('shot', [12, 67], [85, 33]),
      pointArrow('move', [39.5, 35], [47, 40]),
      pointArrow('move', [61.5, 64], [69, 56]),
      textAt(25, 94, 'Para A', 'Pair A'),
      textAt(75, 94, 'Para B', 'Pair B'),
    ],
  }),

  drill('tactics', 'tenis-stolowy-serwis-krotki-i-atak', {
    numbers: { age: [10, 99], minutes: [12, 18], players: [2, 4], levels: 'ia', intensity: 3 },
    tags: 'tenis-stolowy serwis atak taktyka trzecia-pilka',
    title: ['Tenis stołowy: krótki serwis i atak', 'Table tennis: short serve and attack'],
    summary: [
      'Niski, podcięty serwis zmusza rywala do przebicia, a serwujący atakuje trzecią piłkę. To pierwszy prosty schemat gry po własnym serwisie.',
      'A low backspin serve forces a push, and the server attacks the third ball. A first plan for the points on your own serve.',
    ],
    setup: [
      'Na połowie B, tuż za siatką, połóż kartkę jako cel serwisu. A staje przy swoim bekhendowym narożniku z zapasem piłeczek, B po drugiej stronie, gotów do odbioru. Pozostali sędziują i zbierają piłeczki.',
      'Lay a sheet of paper on B’s half, just beyond the net, as the serve target. A stands at their backhand corner with a supply of balls and B at the other end, ready to receive. Any others umpire and collect the balls.',
    ],
    steps: [
      [
        'A serwuje z dolną rotacją tak, by piłeczka odbiła się na jego połowie, przeszła nisko nad siatką i spadła na kartkę (1). Po 10 próbnych serwisach zabierzcie kartkę.',
        'A serves with backspin so that the ball bounces on A’s half, skims the net and lands on the sheet (1). After 10 practice serves, take the sheet away.',
      ],
      [
        'B wchodzi nogą pod stół i przebija piłeczkę krótkim ruchem na forhend A, tak by po koźle ledwie wyszła za stół (2).',
        'B steps in under the table and pushes the ball with a short stroke to A’s forehand, so that it only just clears the end after the bounce (2).',
      ],
      [
        'A ugina kolana i atakuje topspinem forhendowym po przekątnej (3). B próbuje zablokować, a wymianę gracie do końca.',
        'A bends the knees and attacks with a forehand topspin across the table (3). B tries to block, and the rally is played out.',
      ],
      [
        'Po 10 akcjach zmienia się serwujący. Atak trafiony w stół daje punkt, wygrana wymiana drugi. Każdy serwuje dwie lub trzy serie.',
        'Change server after 10 rallies. An attack that lands scores a point and winning the rally another. Each player serves two or three sets.',
      ],
    ],
    coaching: [
      [
        'Dobry krótki serwis odbiłby się na połowie rywala dwa razy. Jeśli wychodzi za stół, piłeczka jest uderzana, a nie muskana od spodu.',
        'A good short serve would bounce twice on the far half. If it runs off the end, the ball is being hit rather than brushed underneath.',
      ],
      [
        'Zaraz po serwisie A odskakuje o pół kroku od stołu. Bez tego zabraknie miejsca na zamach.',
        'Straight after serving, A hops half a step back from the table. Without that there is no room to swing.',
      ],
      [
        'Podcięta piłeczka ciągnie w dół. Gdy topspin ląduje w siatce, każ zacząć ruch przy kolanie i prowadzić go bardziej w górę.',
        'Backspin drags the ball down. If the topspin goes into the net, have the player start by the knee and swing more upwards.',
      ],
    ],
    easier: [
      [
        'B oddaje piłeczkę wyżej i prawie bez rotacji, zawsze w to samo miejsce.',
        'B returns the ball higher and with hardly any spin, always to the same spot.',
      ],
    ],
    harder: [
      [
        'B przebija w dowolny narożnik, a A atakuje forhendem lub bekhendem.',
        'B pushes to either corner and A attacks with the forehand or backhand.',
      ],
      [
        'B ma prawo zaatakować każdy serwis, który wyjdzie za długi lub za wysoki.',
        'B may attack any serve that drifts long or sits up.',
      ],
    ],
    mistakes: [
      [
        'Serwis uderzony wysoko nad blatem, przez co równie wysoko odskakuje.',
        'Striking the serve high above the table, so that it bounces just as high.',
      ],
      [
        'Płaskie ścięcie podciętej piłeczki zamiast topspina.',
        'Smashing the backspin ball flat instead of spinning it up.',
      ],
    ],
    safety: [
      [
        'Piłeczki, która nie wychodzi za stół, nie atakuj topspinem z dołu: łatwo wtedy rozbić palce o kant blatu.',
        'Do not loop from below a ball that is not clearing the end: it is an easy way to smash your fingers on the table edge.',
      ],
    ],
    equipment: [
      counted(tableTennisTable, 1),
      bats,
      counted(tableTennisBalls, 10),
      ['kartki jako cele', 'sheets of paper as targets'],
    ],
    surface: 'table-tennis',
    diagram: [rectZone(52, 49, 6, 11, 'yellow'), tableTennisPair, itemAt('ball', 30, 44)],
    frames: [
      {
        caption: ['Krótki, niski serwis na kartkę', 'A short, low serve on to the sheet'],
        elements: [tableTennisPair, pointArrow('pass', [32, 44], [43, 46], [55, 54]), numberAt(43, 39, 1)],
      },
      {
        caption: ['B wchodzi do stołu i przebija na forhend', 'B steps in and pushes to the forehand'],
        elements: [
          playerAt(23, 50, 'A', 'A'),
          playerAt(70, 55, 'B', 'B'),
          pointArrow('pass', [61, 55], [37, 60]),
          numberAt(45, 52, 2),
        ],
      },
      {
        caption: ['A atakuje trzecią piłkę po przekątnej', 'A attacks the third ball across the table'],
        elements: [
          playerAt(24, 56, 'A', 'A'),
          playerAt(76, 44, 'B', 'B'),
          pointArrow('shot', [29, 62], [64, 37]),
          numberAt(43, 60, 3),
        ],
      },
    ],
  }),

  drill('conditioning', 'pajak-bieg-po-pacholkach', {
    numbers: { age: [11, 99], minutes: [10, 14], players: [1, 6], levels: 'ia', intensity: 5 },
    tags: 'szybkosc zwrotnosc praca-nog pajak kondycja',
    title: ['Pająk', 'The spider run'],
    summary: [
      'Pięć sprintów od środka do pachołków i z powrotem, na czas. Tyle startów i hamowań, ile w długiej, trudnej wymianie.',
      'Five timed sprints from the centre to the cones and back. As many starts and stops as in a long, hard rally.',
    ],
    setup: [
      'Czerwony pachołek postaw w połowie drogi między linią końcową a serwisową. Pięć pomarańczowych stoi około 5 m od niego: cztery tam, gdzie te linie spotykają boczne linie singlowe, a piąty na wprost, w stronę siatki. A czeka z rakietą przy czerwonym.',
      'Put the red cone midway between the baseline and the service line. Five orange cones stand about 5 m from it: four where those lines meet the singles sidelines and the fifth straight ahead, towards the net. A waits by the red one with a racket.',
    ],
    steps: [
      [
        'Przebiegnij trasę raz truchtem, żeby zapamiętać kolejność: lewy przedni pachołek (1), środkowy (2), prawy przedni (3), potem prawy i lewy tylny.',
        'Jog the route once to learn the order: front left cone (1), middle (2), front right (3), then back right and back left.',
      ],
      [
        'Na „start” pobiegnij do pierwszego pachołka, dotknij go rakietą i wróć do czerwonego. Tak samo zalicz cztery kolejne.',
        'On “go”, sprint to the first cone, touch it with the racket and return to the red one. Do the same with the other four.',
      ],
      [
        'Stoper zatrzymuje się po piątym powrocie. Odpocznij w marszu co najmniej 90 sekund; w tym czasie biegną następni.',
        'The watch stops on the fifth return. Walk it off for at least 90 seconds while the others run.',
      ],
      [
        'Wykonaj 3–4 biegi, co drugi w odwrotnej kolejności. Zapisz najlepszy czas i porównaj go za miesiąc.',
        'Do 3–4 runs, every other one in reverse order. Note your best time and compare it in a month.',
      ],
    ],
    coaching: [
      [
        'Hamowanie zaczyna się dwa kroki przed pachołkiem, od obniżenia bioder. Kto go przebiega, hamuje za późno.',
        'Braking starts two steps before the cone, by lowering the hips. Anyone who overruns it is braking too late.',
      ],
      [
        'Powrót zaczyna mocne odepchnięcie z nogi zewnętrznej i krok skrzyżny, tak jak po piłce w narożniku.',
        'The return starts with a strong push off the outside leg and a crossover step, just as after a ball in the corner.',
      ],
      [
        'Gdy czas pogarsza się o ponad dwie sekundy, wydłuż przerwę albo zakończ: ćwiczymy szybkość, nie bieg na zmęczeniu.',
        'When a time is more than two seconds slower, lengthen the rest or stop: this trains speed, not running on empty.',
      ],
    ],
    easier: [
      [
        'Biegnij tylko do trzech przednich pachołków, bez stopera.',
        'Run to the three front cones only, without the stopwatch.',
      ],
    ],
    harder: [
      [
        'Trener wskazuje następny pachołek dopiero wtedy, gdy wracasz na środek.',
        'The coach points to the next cone only as you get back to the centre.',
      ],
      [
        'Przy każdym pachołku wykonaj pełne uderzenie bez piłki i wracaj przodem do siatki.',
        'Play a full shadow stroke at each cone and recover facing the net.',
      ],
    ],
    mistakes: [
      ['Skłon do pachołka na prostych nogach.', 'Reaching down to the cone with straight legs.'],
      [
        'Zawracanie szerokim łukiem zamiast zatrzymania i odbicia.',
        'Looping round in a wide arc instead of stopping and pushing off.',
      ],
    ],
    safety: [
      [
        'To wysiłek maksymalny: tylko dla zdrowych i po pełnej rozgrzewce. Przy zawrotach głowy, duszności lub bólu w klatce natychmiast przerwij i zgłoś to trenerowi.',
        'This is an all-out effort, only for healthy players after a full warm-up. With dizziness, trouble breathing or chest pain, stop at once and tell the coach.',
      ],
      [
        'Biegnie jedna osoba naraz, po suchym korcie bez piłek. W upale zmniejsz liczbę biegów i pij w każdej przerwie.',
        'One player runs at a time, on a dry court with no loose balls. In hot weather cut the number of runs and drink at every rest.',
      ],
    ],
    equipment: [counted(gear.cones, 6), counted(['rakieta', 'racket'], 1), gear.stopwatch],
    diagram: [
      coneAt(20.3, 50, 'red'),
      conesAt([29.2, 22.5], [38, 50], [29.2, 77.5], [11.4, 77.5], [11.4, 22.5]),
      playerAt(16, 50, 'A', 'A'),
      pointArrow('run', [19.5, 44], [25, 28], [27.5, 27], [27.5, 32], [23, 44]),
      pointArrow('run', [24, 47.5], [33, 46.5], [35.5, 50], [33, 53.5], [24.5, 52.5]),
      pointArrow('run', [23, 57], [27.5, 68], [27.5, 73], [25, 72], [19.5, 56]),
      numbersAt([33.5, 20], [42.5, 50], [33.5, 80]),
    ],
  }),

  drill('conditioning', 'skoki-i-szybkie-nogi-na-linii', {
    numbers: { age: [11, 99], minutes: [8, 12], players: [1, 12], levels: 'ia', intensity: 4 },
    tags: 'skoki plyometria ladowanie moc linie-kortu',
    title: ['Skoki i szybkie nogi na linii', 'Line hops and quick feet'],
    summary: [
      'Krótkie serie niskich przeskoków przez linie kortu. Dają sprężysty pierwszy krok i uczą miękko lądować.',
      'Short sets of low hops over the court lines. They put spring into the first step and teach a soft landing.',
    ],
    setup: [
      'Gracze stają w karach serwisowych, w szeregu przy linii serwisowej, przodem do niej i co najmniej 2 m od siebie. Na jednej połowie ćwiczy do czterech osób; przy większej grupie jedni skaczą, a drudzy odpoczywają.',
      'Players stand in the service boxes, in a row along the service line, facing it and at least 2 m apart. Up to four work on each half; with a larger group some jump while the others rest.',
    ],
    steps: [
      [
        'Przeskakuj obunóż przez linię serwisową w przód i w tył (1). Zrób 2 serie po 10 skoków, z 30 sekundami przerwy.',
        'Hop forwards and back over the service line on both feet (1). Do 2 sets of 10 hops with 30 seconds of rest.',
      ],
      [
        'Kolejno przesuwajcie się wzdłuż linii środkowej ku siatce, skacząc obunóż z jednej jej strony na drugą (2). Po 8 skokach wróć bokiem, marszem. Powtórz 3 razy.',
        'One at a time, travel along the centre line towards the net, hopping from one side of it to the other on both feet (2). After 8 hops walk back round the side. Do this 3 times.',
      ],
      [
        'Wróć na swoje miejsce. Przez 8 sekund przestawiaj stopy jak najszybciej: prawa i lewa za linię, prawa i lewa z powrotem. Zrób 3 serie, odpoczywając po 30 sekund.',
        'Go back to your place. For 8 seconds move your feet as fast as you can: right and left over the line, right and left back. Do 3 sets, resting for 30 seconds each time.',
      ],
      [
        'Stań bokiem do linii i przeskakuj ją z nogi na nogę jak łyżwiarz. Każde lądowanie utrzymaj przez dwie sekundy. Zrób 2 serie po 6 skoków.',
        'Stand side-on to the line and bound over it from one leg to the other like a skater. Hold each landing for two seconds. Do 2 sets of 6 bounds.',
      ],
    ],
    coaching: [
      [
        'W przeskokach obunóż liczy się krótki kontakt z podłożem, nie wysokość. Podpowiedz: „kort parzy”.',
        'In the two-footed hops it is quick ground contact that counts, not height. Say “the court is hot”.',
      ],
      [
        'Stań przed skaczącym i patrz na kolana: przy lądowaniu mają wskazywać ten sam kierunek co palce stóp.',
        'Stand in front of the jumper and watch the knees: on landing they should point the same way as the toes.',
      ],
      [
        'Głośne lądowania zdradzają zmęczenie. Zakończ wtedy serię, nawet jeśli zostało kilka skoków.',
        'Loud landings give away tiredness. End the set then, even with a few hops to go.',
      ],
    ],
    easier: [
      [
        'Zrób po jednej serii i zatrzymuj się po każdym skoku, lądując zawsze na obu nogach.',
        'Do one set of each and pause after every hop, always landing on both feet.',
      ],
    ],
    harder: [
      [
        'Po ostatnim skoku w serii zrób split-step i przebiegnij 3 m w stronę linii końcowej.',
        'After the last hop of a set, split-step and sprint 3 m towards the baseline.',
      ],
      [
        'Skoki łyżwiarskie wykonuj z rakietą, dodając po lądowaniu forhend lub bekhend. Podwój wtedy odstępy.',
        'Do the skater bounds with a racket, adding a forehand or backhand on landing. Double the spacing for this.',
      ],
    ],
    mistakes: [
      ['Lądowanie na piętach, ze sztywnymi kolanami.', 'Landing on the heels with locked knees.'],
      [
        'Wpatrywanie się w linię, które pochyla cały tułów.',
        'Staring at the line, which tips the whole trunk forward.',
      ],
    ],
    safety: [
      [
        'Skacz po rozgrzewce, w zawiązanych butach z amortyzacją i tylko na suchej nawierzchni. Omijaj odstające taśmy linii.',
        'Jump after warming up, in laced, cushioned shoes and only on a dry surface. Keep away from raised line tapes.',
      ],
      [
        'Ból pięty, ścięgna Achillesa lub pod rzepką, częsty w okresie szybkiego wzrostu, wyklucza skoki. Między takimi treningami zostaw dwa dni.',
        'Pain in the heel, Achilles tendon or below the kneecap, common in a growth spurt, rules out jumping. Leave two days between such sessions.',
      ],
    ],
    equipment: [['buty z amortyzacją', 'cushioned shoes'], optional(rackets)],
    diagram: [
      rectZone(29.2, 22.5, 20.8, 55, 'yellow'),
      playersAt('A', [33, 31], [33, 50], [33, 69]),
      pointArrow('jump', [30.5, 31], [22, 31]),
      pointArrow('jump', [35.5, 50], [46, 50]),
      numbersAt([24, 40], [41, 59]),
    ],
  }),

  drill('conditioning', 'rzuty-pilka-lekarska-w-rotacji', {
    numbers: { age: [11, 99], minutes: [8, 12], players: [2, 12], levels: 'ia', intensity: 4 },
    tags: 'pilka-lekarska rotacja moc tulow pary',
    title: ['Rzuty piłką lekarską ze skrętu', 'Rotational medicine ball throws'],
    summary: [
      'Rzuty bokiem, które naśladują forhend i bekhend. Ciężka piłka pozwala poczuć, że moc uderzenia płynie z nóg i bioder.',
      'Side throws that mirror the forehand and backhand. The heavy ball shows that a stroke’s power comes from the legs and hips.',
    ],
    setup: [
      'Partnerzy podobnego wzrostu stają bokiem do siebie, w odległości 4 m, w szerokim rozkroku. Do 13 lat wystarczy piłka 0,5–1 kg, dla starszej młodzieży 1–2 kg, dla wytrenowanych dorosłych do 3 kg.',
      'Partners of similar height stand side-on to each other, 4 m apart, with feet wide. A ball of 0.5–1 kg is enough up to age 13, 1–2 kg for older teenagers and up to 3 kg for trained adults.',
    ],
    steps: [
      [
        'Każdy robi z piłką 6 powolnych skrętów bez rzutu, pozwalając tylnej pięcie oderwać się i obrócić.',
        'Each partner does 6 slow turns with the ball, without throwing, letting the back heel lift and pivot.',
      ],
      [
        'A przenosi piłkę oburącz za tylne biodro, ugina nogi i ze skrętu wyrzuca ją tak, by spadła przed B.',
        'A takes the ball behind the back hip in both hands, bends the legs and uncoils to throw it so that it lands in front of B.',
      ],
      [
        'B łapie piłkę po koźle albo podnosi ją z przysiadu i odrzuca tak samo. Po 6 rzutach każdego obróćcie się drugim bokiem.',
        'B catches the ball after the bounce or squats to pick it up, and throws it back the same way. After 6 throws each, turn to the other side.',
      ],
      [
        'Zróbcie 3 serie na obie strony, z minutą przerwy. Pierwsza idzie na pół siły, dwie następne dynamicznie.',
        'Do 3 sets on both sides with a minute’s rest between. The first is at half effort and the next two are explosive.',
      ],
    ],
    coaching: [
      [
        'Pilnuj kolejności: tylna noga, biodro, barki, a ręce na końcu. Jeśli biodra stoją, pracują same ramiona.',
        'Watch the sequence: back leg, hip, shoulders and the arms last. If the hips stay still, the arms are doing it all.',
      ],
      [
        'Po rzucie pępek wskazuje partnera, a ciężar ciała spoczywa na przedniej nodze.',
        'After the throw the navel points at the partner and the weight is on the front leg.',
      ],
      [
        'Ruch ma być szybki. Gdy rzut zamienia się w dźwiganie, daj lżejszą piłkę.',
        'The movement should be fast. When the throw turns into a heave, hand over a lighter ball.',
      ],
    ],
    easier: [
      [
        'Weźcie najlżejszą piłkę i rzucajcie z 3 m, z mniejszego skrętu.',
        'Take the lightest ball and throw from 3 m with a smaller turn.',
      ],
    ],
    harder: [
      [
        'Poprzedź rzut dwoma krokami dostawnymi, jak przy dojściu do piłki.',
        'Take two side steps before the throw, as if moving to the ball.',
      ],
      [
        'Rzucaj z pozycji otwartej: stopy przodem do partnera, ciężar na nodze zewnętrznej.',
        'Throw from an open stance: feet facing your partner, weight on the outside leg.',
      ],
    ],
    mistakes: [
      [
        'Stopy przyklejone do kortu, przez co skręt obciąża kolana i krzyż.',
        'Feet glued to the court, so that the twist loads the knees and lower back.',
      ],
      [
        'Wypychanie piłki sprzed klatki zamiast długiego ruchu od biodra.',
        'Shoving the ball from the chest instead of a long swing from the hip.',
      ],
    ],
    safety: [
      [
        'Rzucaj tylko wtedy, gdy partner patrzy, i nigdy na wysokość twarzy. Pary ćwiczą równolegle, 3 m od siebie; nikt nie przechodzi między partnerami.',
        'Throw only when your partner is looking, and never at face height. Pairs work in parallel, 3 m apart, and nobody walks between partners.',
      ],
      [
        'Ciężką piłkę przyjmuje się całymi dłońmi, nie czubkami palców. Kogo bolą plecy, ten nie rzuca.',
        'Take a heavy ball with the whole hand, not the fingertips. Anyone with back pain does not throw.',
      ],
    ],
    equipment: [onePerPair(['piłki lekarskie 0,5–3 kg', 'medicine balls of 0.5–3 kg'])],
    diagram: [
      playerAt(15, 50, 'A', 'A'),
      playerAt(36, 50, 'B', 'B'),
      itemAt('ball', 15, 58),
      pointArrow('throw', [17.5, 58], [33, 58]),
      pointArrow('throw', [34, 42], [18, 42]),
      textAt(24, 50, '4 m'),
    ],
  }),

  drill('conditioning', 'stabilizacja-barkow-i-tulowia-z-guma', {
    numbers: { age: [10, 99], minutes: [8, 12], players: [1, 12], levels: 'bi', intensity: 2 },
    tags: 'bark guma stabilizacja profilaktyka dom',
    familySafe: true,
    title: ['Stabilne barki i tułów', 'Steady shoulders and trunk'],
    summary: [
      'Trzy ćwiczenia z gumą i deska. Wzmacniają stożek rotatorów, łopatki i brzuch, czyli mięśnie, które wyhamowują rękę po serwisie. Do zrobienia także w domu.',
      'Three band exercises and a plank. They strengthen the rotator cuff, shoulder blades and core, the muscles that slow the arm after a serve. Good for home too.',
    ],
    setup: [
      'Zamocuj gumę na wysokości łokcia, do drążka albo zaczepem w zamkniętych drzwiach. Stań tak daleko, żeby była lekko napięta. Obok rozłóż matę.',
      'Fix the band at elbow height, to a bar or with an anchor in a closed door. Stand far enough away for it to be just taut. Lay a mat nearby.',
    ],
    steps: [
      [
        'Stań bokiem do zaczepu i chwyć gumę dalszą ręką. Z łokciem zgiętym pod kątem prostym i przy żebrach odwiedź przedramię od brzucha na zewnątrz. Zrób 10 powtórzeń na rękę.',
        'Stand side-on to the anchor with the band in the far hand. With the elbow bent at a right angle and against your ribs, turn the forearm out, away from your stomach. Do 10 with each arm.',
      ],
      [
        'Odwróć się i pracuj ręką bliższą zaczepu: przyciągnij przedramię z zewnątrz do brzucha. Znów po 10 razy.',
        'Turn round and use the arm nearer the anchor: draw the forearm in from the side to your stomach. Again 10 with each arm.',
      ],
      [
        'Stań przodem, chwyć gumę oburącz i 10 razy pociągnij łokcie w tył, zbliżając łopatki.',
        'Face the anchor, hold the band in both hands and pull the elbows back 10 times, drawing the shoulder blades together.',
      ],
      [
        'Na macie wytrzymaj 20 sekund w desce na przedramionach i po 15 sekund na każdym boku. Odpocznij minutę i powtórz całość.',
        'On the mat, hold a forearm plank for 20 seconds and a side plank for 15 on each side. Rest for a minute and repeat everything.',
      ],
    ],
    coaching: [
      [
        'Włóż pod łokieć złożony ręcznik. Jeśli wypada przy rotacji, ruch ucieka z barku do całego ramienia.',
        'Tuck a folded towel under the elbow. If it drops during the rotations, the whole arm is moving instead of the shoulder turning.',
      ],
      [
        'Powrót trwa dłużej niż ciągnięcie: na „raz” napnij gumę, na „dwa, trzy” ją odpuść.',
        'The return takes longer than the pull: stretch the band on “one” and ease it back on “two, three”.',
      ],
      [
        'W desce barki, biodra i pięty tworzą linię. Niech ćwiczący liczy na głos – wtedy nie wstrzyma oddechu.',
        'In the plank, shoulders, hips and heels form a line. Have the player count aloud so that they cannot hold their breath.',
      ],
    ],
    easier: [
      [
        'Podejdź bliżej zaczepu, a deskę rób z kolanami na macie.',
        'Stand closer to the anchor and do the planks with the knees on the mat.',
      ],
    ],
    harder: [
      ['Ćwiczenia z gumą wykonuj, stojąc na jednej nodze.', 'Do the band exercises standing on one leg.'],
      [
        'W desce unoś na przemian stopy, nie poruszając biodrami.',
        'In the plank, lift one foot and then the other without moving the hips.',
      ],
    ],
    mistakes: [
      [
        'Za mocna guma, przy której bark wędruje do ucha, a tułów się skręca.',
        'A band so strong that the shoulder creeps up to the ear and the trunk twists.',
      ],
      [
        'Opadające biodra i wygięty krzyż pod koniec deski.',
        'Sagging hips and an arched lower back towards the end of the plank.',
      ],
    ],
    safety: [
      [
        'Dorosły sprawdza, czy guma nie jest naderwana, zaczep trzyma, a drzwi są zamknięte na klucz. Napiętej gumy nie puszczaj i nie ciągnij ku twarzy.',
        'An adult checks that the band has no nicks, the anchor holds and the door is locked. Never let go of a stretched band or pull it towards your face.',
      ],
      [
        'Zmęczenie mięśni jest w porządku, kłucie w barku nie: wtedy przerwij. Po urazie ćwicz tylko za zgodą fizjoterapeuty.',
        'Tired muscles are fine; a sharp pain in the shoulder is not, so stop. After an injury, do this only if a physiotherapist agrees.',
      ],
    ],
    equipment: [
      ['guma oporowa, lekka lub średnia', 'resistance band, light or medium'],
      mat,
      ['zaczep do drzwi lub drążek', 'door anchor or bar'],
    ],
    diagram: null,
  }),

  drill('game', 'krol-kortu', {
    numbers: { age: [8, 99], minutes: [10, 15], players: [4, 12], levels: 'bia', intensity: 4 },
    tags: 'gra rywalizacja rotacja wymiana grupa',
    title: ['Król kortu', 'King of the court'],
    summary: [
      'Jedna wymiana decyduje o tronie: zwycięzca zostaje, przegrany wraca do kolejki. Szybka gra, w której każda piłka jest ważna.',
      'One rally decides the throne: the winner stays and the loser rejoins the queue. A fast game in which every ball matters.',
    ],
    setup: [
      'Król lub królowa (K) wkłada narzutkę i staje po jednej stronie kortu singlowego. Po drugiej gra pierwszy pretendent, a reszta czeka w kolejce z boku, pod ogrodzeniem, z piłkami. Przy ponad sześciu osobach otwórz drugi kort albo grajcie parami.',
      'The king or queen (K) wears the bib and takes one end of the singles court. The first challenger plays at the other, while the rest queue with the balls to one side, by the fence. With more than six players, open a second court or play in pairs.',
    ],
    steps: [
      [
        'Pretendent wprowadza piłkę od dołu, tak by król mógł ją swobodnie odbić. Od odpowiedzi króla gracie o punkt.',
        'The challenger feeds underarm so that the king can return it comfortably. The point is live from the king’s reply.',
      ],
      [
        'Jeśli wygra król, dolicza sobie punkt. Pretendent schodzi na koniec kolejki, a na kort od razu wchodzi następny.',
        'If the king wins, they add a point to their tally. The challenger goes to the back of the queue and the next one comes straight on.',
      ],
      [
        'Jeśli wygra pretendent, obiega słupek, przejmuje narzutkę i zostaje królem. Poprzedni król dołącza do kolejki, ale zachowuje zdobyte punkty.',
        'If the challenger wins, they run round the post, take the bib and become king. The old king joins the queue but keeps the points already won.',
      ],
      [
        'Po czterech wygranych z rzędu król oddaje tron następnej osobie. Wygrywa ten, kto po 10 minutach ma najwięcej punktów.',
        'After four wins in a row the king hands the throne to the next player. Whoever has the most points after 10 minutes wins.',
      ],
    ],
    coaching: [
      [
        'Jedna szansa kusi, by od razu uderzyć z całej siły. Proś o dwie głębokie piłki, zanim zacznie się atak.',
        'Having one chance tempts players to go for broke. Ask for two deep balls before any attack.',
      ],
      [
        'Daj kolejce zadanie: wypatrzyć słabszą stronę króla i zagrać tam w swojej wymianie.',
        'Give the queue a job: spot the king’s weaker side and play to it when their turn comes.',
      ],
      [
        'Zauważ, kto ani razu nie zasiadł na tronie, i wyrównaj szanse, na przykład dając mu korytarze deblowe.',
        'Notice who has never reached the throne and even things up, for instance by letting them hit into the tramlines.',
      ],
    ],
    easier: [
      [
        'Grajcie wolniejszą piłką na skróconym korcie, a wymiany niech zaczyna trener.',
        'Play with a slower ball on a shortened court, with the coach starting each rally.',
      ],
    ],
    harder: [
      [
        'Tron zdobywa się dopiero dwiema wygranymi wymianami z rzędu.',
        'It takes two rallies in a row to win the throne.',
      ],
      [
        'Pretendent zaczyna serwisem znad głowy i ma tylko jedną próbę.',
        'The challenger starts with an overarm serve and gets only one attempt.',
      ],
    ],
    mistakes: [
      ['Próba zdobycia punktu już samym wprowadzeniem piłki.', 'Trying to win the point with the feed itself.'],
      [
        'Król zostaje tam, gdzie skończył wymianę, zamiast wrócić na środek.',
        'The king stays where the last rally ended instead of getting back to the middle.',
      ],
    ],
    safety: [
      [
        'Kolejka stoi poza zasięgiem rakiety i poza wybiegiem grającego, a piłki trzyma w rękach.',
        'The queue stays out of racket range and out of the player’s running space, holding on to the balls.',
      ],
      [
        'Na drugą stronę biegnie się wokół słupka, nigdy przez siatkę. Nowa wymiana rusza, gdy król zawoła „gotów”.',
        'Change ends round the post, never over the net. The next rally starts when the king calls “ready”.',
      ],
    ],
    equipment: [onePerPerson(rackets), counted(tennisBalls, 6), ['narzutka dla króla', 'bib for the king']],
    diagram: [
      playerAt(9, 50, 'A', 'K'),
      playerAt(90, 50, 'B'),
      numberedPlayersAt('B', [96, 94], [90, 94], [84, 94], [78, 94]),
      pointArrow('shot', [12, 49], [80, 34]),
      pointArrow('move', [96, 88], [96, 70], [92.5, 55]),
      pointArrow('move', [87, 54], [76, 70], [73.5, 91]),
    ],
  }),

  drill('game', 'mecz-na-polu-serwisowym-do-11', {
    numbers: { age: [7, 11], minutes: [15, 20], players: [2, 16], levels: 'bi', intensity: 3 },
    tags: 'mecz punktacja fair-play mini-tenis dzieci',
    title: ['Mecz do 11 na małym korcie', 'Service-box match to 11'],
    summary: [
      'Pierwsze mecze na małym korcie. Dzieci same liczą punkty i oceniają auty, a drabinka boisk szybko dobiera im równych rywali.',
      'First matches on a small court. Children keep their own score and call their own lines, and a ladder of courts soon finds them well-matched opponents.',
    ],
    setup: [
      'Boisko tworzą kara serwisowe po obu stronach siatki; A i B stają za liniami serwisowymi. Dla większej grupy podziel je wzdłuż linii środkowej i użyj sąsiednich kortów. Ponumeruj boiska: pierwsze jest szczytem drabinki. Kto nie gra, liczy punkty i wchodzi w następnej rundzie.',
      'The court is the service boxes on both sides of the net; A and B stand behind the service lines. For a larger group, split it along the centre line and use neighbouring courts. Number the courts, with court one at the top of the ladder. Anyone not playing keeps score and comes on next round.',
    ],
    steps: [
      [
        'Wylosujcie, kto zaczyna. Serwuje się zza linii serwisowej, od dołu lub znad głowy, z dwiema próbami. Serwujący zmienia się co dwa punkty.',
        'Toss to see who starts. Serve from behind the service line, underarm or overarm, with two tries. The serve changes every two points.',
      ],
      [
        'Każda wymiana to punkt. Piłka może odbić się raz, a linia należy do boiska. Przed serwisem serwujący mówi głośno wynik.',
        'Every rally is a point. The ball may bounce once and the line is in. The server says the score aloud before serving.',
      ],
      [
        'Mecz trwa do 11 punktów albo do gwizdka po 5 minutach; przy remisie gracie jedną decydującą piłkę. Na koniec podajcie sobie ręce.',
        'A match ends at 11 points or on the whistle after 5 minutes; if it is level, play one deciding point. Shake hands at the end.',
      ],
      [
        'Zwycięzca przechodzi o boisko wyżej, przegrany o jedno niżej; kto nie ma dokąd przejść, zostaje. Rozegrajcie trzy rundy.',
        'The winner moves up a court and the loser down one; anyone with nowhere to move stays put. Play three rounds.',
      ],
    ],
    coaching: [
      [
        'Każdy ocenia piłki po swojej stronie. Ucz zasady: jeśli nie widzisz autu na pewno, piłka jest dobra.',
        'Each child calls the balls on their own side. Teach the rule: if you are not sure it was out, it is in.',
      ],
      [
        'Przy sporze o wynik nie rozstrzygaj od razu. Niech dzieci wrócą do ostatniego stanu, co do którego się zgadzają.',
        'Do not rush to settle a dispute over the score. Let the children go back to the last score they agree on.',
      ],
      [
        'Między rundami zapytaj, gdzie stał rywal przy wygranych piłkach. Tak dzieci odkrywają grę w wolne miejsce.',
        'Between rounds, ask where the opponent was standing on the points they won. That is how children discover hitting into space.',
      ],
    ],
    easier: [
      [
        'Grajcie do 7, z dwoma kozłami, a serwis można zastąpić rzutem.',
        'Play to 7, allow two bounces and let a throw replace the serve.',
      ],
    ],
    harder: [
      [
        'Serwis znad głowy musi trafić w karo po przekątnej.',
        'The serve is overarm and must land in the diagonal box.',
      ],
      [
        'Piłka, której rywal nie zdoła nawet dotknąć, daje dwa punkty.',
        'A shot the opponent cannot even touch scores two points.',
      ],
    ],
    mistakes: [
      [
        'Serwowanie, zanim rywal się ustawi i usłyszy wynik.',
        'Serving before the opponent is ready and has heard the score.',
      ],
      [
        'Zostawanie w środku kara, gdzie piłki spadają prosto pod nogi.',
        'Staying in the middle of the box, where balls land right at the feet.',
      ],
    ],
    safety: [
      [
        'Gdy na boisko wtoczy się obca piłka, wołamy „stop” i powtarzamy punkt. Boiska zmieniamy dopiero wtedy, gdy wszyscy skończą grać.',
        'When a stray ball rolls on, call “stop” and replay the point. Change courts only once everyone has finished playing.',
      ],
    ],
    equipment: [
      onePerPerson(['rakiety 21–25 cali', '21–25 inch rackets']),
      ['czerwone piłki', 'red balls'],
      optional(gear.scoreboard),
    ],
    diagram: [
      rectZone(29.2, 22.5, 41.6, 55, 'yellow'),
      playerAt(26, 62, 'A', 'A'),
      playerAt(74, 38, 'B', 'B'),
      pointArrow('shot', [29, 62], [65, 42]),
      pointArrow('shot', [71, 34], [35, 30]),
      textAt(60, 6, '7 : 5'),
    ],
  }),

  drill('game', 'badminton-wymiana-z-rotacja', {
    numbers: { age: [9, 99], minutes: [12, 18], players: [6, 10], levels: 'bi', intensity: 4 },
    tags: 'badminton gra rotacja debel wymiana',
    title: ['Badminton: debel z rotacją', 'Badminton: rotating doubles'],
    summary: [
      'Błyskawiczne deble do 3 punktów, po których przegrana para schodzi. Nikt długo nie czeka, a partnerzy ciągle się zmieniają.',
      'Quick-fire doubles to 3 points, after which the losing pair goes off. Nobody waits for long and partners keep changing.',
    ],
    setup: [
      'Pary A i B zajmują boisko deblowe. Pozostali ustawiają się w kolejce przy słupku, co najmniej metr od linii bocznej, i trzymają zapasowe lotki.',
      'Pairs A and B take the doubles court. The rest queue by the net post, at least a metre from the sideline, and hold the spare shuttles.',
    ],
    steps: [
      [
        'Para A zaczyna serwisem od dołu, po przekątnej (1). Każda wymiana daje punkt, a serwuje strona, która go zdobyła.',
        'Pair A starts with an underarm serve, diagonally (1). Every rally scores a point, and the side that won it serves.',
      ],
      [
        'Grajcie do 3 punktów. Przy lotce lecącej między partnerów ten, kto ją bierze, woła „moja”.',
        'Play to 3 points. When the shuttle comes between partners, whoever takes it calls “mine”.',
      ],
      [
        'Przegrani schodzą na koniec kolejki, a ich miejsce zajmują dwie pierwsze osoby (2). Nowa para serwuje.',
        'The losers go to the back of the queue and the first two in it take their place (2). The new pair serves.',
      ],
      [
        'Po trzech zwycięstwach z rzędu schodzą także zwycięzcy. Każdy liczy własne wygrane, bez względu na to, z kim grał.',
        'After three wins in a row the winners go off too. Everyone counts their own wins, whoever they played with.',
      ],
    ],
    coaching: [
      [
        'Para, która podbiła lotkę wysoko, staje obok siebie do obrony. Gdy sama gra w dół, ustawia się jedno za drugim.',
        'A pair that has lifted the shuttle stands side by side to defend. When hitting down, they go front and back.',
      ],
      [
        'Krótki serwis ma przejść tuż nad taśmą. Jeśli rywale go zbijają, poproś o pchnięcie lotki zamiast uderzenia.',
        'A short serve should skim the tape. If opponents keep killing it, ask for a push rather than a hit.',
      ],
      [
        'Przy parzystej liczbie graczy pary się powtarzają, więc co kilka minut przestaw jedną osobę w kolejce.',
        'With an even number the same pairs keep recurring, so move one person in the queue every few minutes.',
      ],
    ],
    easier: [
      [
        'Bez smeczów i z dwiema próbami serwisu, który może spaść w dowolne miejsce boiska.',
        'No smashes, and two tries at a serve that may land anywhere in the court.',
      ],
    ],
    harder: [
      ['Zmiana następuje po każdej przegranej wymianie.', 'Pairs change after every lost rally.'],
      ['Zwycięzcy zaczynają następną grę od stanu 0:1.', 'The winners start the next game 0–1 down.'],
    ],
    mistakes: [
      [
        'Rakietka opuszczona do kolan, gdy uderza partner.',
        'Letting the racket hang by the knees while the partner hits.',
      ],
      [
        'Oboje ruszają do tej samej lotki i odsłaniają resztę boiska.',
        'Both players going for the same shuttle and leaving the rest of the court open.',
      ],
    ],
    safety: [
      [
        'Gracz z przodu nie ogląda się na uderzającego partnera i nie cofa pod jego rakietkę: lotka może trafić w oko. Na boisko wchodzi się dopiero po wymianie.',
        'The front player never looks round at a partner who is hitting, or backs into their swing: a shuttle can hit the eye. Come on court only once the rally is over.',
      ],
    ],
    equipment: [badmintonRackets, counted(shuttlecocks, ['4–6', '4–6'])],
    surface: 'badminton',
    diagram: [
      playersAt('A', [34, 60], [21, 40]),
      playersAt('B', [69, 35], [76, 63]),
      numberedPlayersAt('neutral', [55, 94], [49, 94], [43, 94]),
      pointArrow('pass', [37, 58], [65.5, 38]),
      pointArrow('move', [58, 93], [66, 87], [70, 72]),
      numbersAt([44, 44], [71, 90]),
    ],
  }),

  drill('game', 'tenis-stolowy-dookola-stolu', {
    numbers: { age: [8, 99], minutes: [10, 15], players: [4, 12], levels: 'bi', intensity: 3 },
    tags: 'tenis-stolowy gra-grupowa dookola-stolu zabawa zycia',
    title: ['Tenis stołowy: dookoła stołu', 'Table tennis: round the table'],
    summary: [
      'Odbij, zostaw rakietkę i biegnij na drugi koniec. Każdy ma trzy życia, a im mniej osób zostaje, tym szybciej trzeba krążyć.',
      'Hit, leave the bat and run to the other end. Everyone has three lives, and the fewer players remain, the faster they have to circle.',
    ],
    setup: [
      'Grupa dzieli się na dwa rzędy, A i B, przy końcach stołu. Na każdym końcu leży jedna wspólna rakietka. Pierwsi w rzędach (1) biorą je do ręki; zaczyna strona, po której stoi więcej osób, a przy równej liczbie A.',
      'The group forms two files, A and B, at the ends of the table. One shared bat lies at each end. The first in each file (1) picks it up; the end with more players starts, or A if they are equal.',
    ],
    steps: [
      [
        'Pierwsza osoba serwuje łatwą piłeczkę, kładzie rakietkę przy rogu stołu i biegnie w swoją prawą stronę na koniec przeciwnego rzędu.',
        'The first player serves an easy ball, lays the bat by the corner of the table and runs round to their right to the back of the opposite file.',
      ],
      [
        'Każdy kolejny gracz bierze rakietkę, odbija raz i robi to samo. Wszyscy krążą przeciwnie do ruchu wskazówek zegara.',
        'Each player in turn picks up the bat, hits once and does the same. Everyone circles anticlockwise.',
      ],
      [
        'Kto nie zdąży albo nie trafi w stół, traci jedno z trzech żyć. Po stracie ostatniego odchodzi na bok, sędziuje i podaje zapasowe piłeczki.',
        'Anyone who is too late or misses the table loses one of three lives. After losing the last, they step aside to umpire and hand over spare balls.',
      ],
      [
        'Dwie ostatnie osoby grają finał do 3 punktów, już bez biegania. Potem wszyscy wracają z kompletem żyć.',
        'The last two play a final to 3 points, with no running. Then everyone comes back with a full set of lives.',
      ],
    ],
    coaching: [
      [
        'Wysoka, wolna piłeczka daje czas na przejęcie rakietki. Gdy wymiany urywają się po dwóch odbiciach, zakaż ścinania.',
        'A high, slow ball gives time to take over the bat. If rallies keep dying after two hits, ban smashes.',
      ],
      [
        'Kto uderza już w biegu, zwykle wyrzuca piłeczkę w bok. Powtarzaj: „stań, odbij, dopiero biegnij”.',
        'A player who hits while already running usually sends the ball wide. Keep saying “stop, hit, then run”.',
      ],
    ],
    easier: [
      [
        'Zamiast odbijać, łapcie piłeczkę po koźle i rzucajcie ją od dołu na drugą połowę.',
        'Instead of hitting, catch the ball after the bounce and toss it underarm on to the other half.',
      ],
    ],
    harder: [
      ['Wolno odbijać wyłącznie bekhendem.', 'Only backhands are allowed.'],
      [
        'Po każdym straconym życiu zmienia się kierunek biegu, co trener głośno zapowiada.',
        'The running direction changes after every lost life, announced loudly by the coach.',
      ],
    ],
    mistakes: [
      [
        'Zabieranie rakietki ze sobą albo rzucanie jej na blat.',
        'Running off with the bat or throwing it on to the table.',
      ],
      [
        'Stawanie tuż za plecami odbijającego, który nie ma wtedy miejsca na ruch.',
        'Standing right behind the hitter, who then has no room to move.',
      ],
    ],
    safety: [
      [
        'Wokół stołu potrzeba 2 m wolnej podłogi. Rogi i uchwyty siatki omijamy szerokim łukiem, nie chwytając się blatu.',
        'The table needs 2 m of clear floor all round. Give the corners and net clamps a wide berth, and do not grab the table.',
      ],
      [
        'Nikt nie wyprzedza ani nie popycha. Po piłeczkę z podłogi schylamy się dopiero wtedy, gdy wszyscy staną.',
        'No overtaking and no pushing. Pick a ball up from the floor only when everyone has stopped.',
      ],
    ],
    equipment: [tableTennisTable, bats, counted(tableTennisBalls, 3)],
    surface: 'table-tennis',
    diagram: [
      playerAt(26, 50, 'A', '1'),
      playersAt('A', [16, 50], [9, 50]),
      playerAt(74, 50, 'B', '1'),
      playersAt('B', [84, 50], [91, 50]),
      itemsAt('paddle', [35.5, 60], [64.5, 39]),
      itemAt('ball', 36, 48),
      pointArrow('pass', [38, 48], [63, 52]),
      pointArrow('move', [26, 56], [33, 80], [60, 85], [85, 78], [95, 57]),
      pointArrow('move', [74, 44], [67, 20], [40, 15], [15, 22], [5, 43]),
    ],
  }),

  drill('cooldown', 'rozciaganie-barkow-i-przedramion', {
    numbers: { age: [8, 99], minutes: [5, 8], players: [1, 24], levels: 'bia', intensity: 1 },
    tags: 'rozciaganie bark nadgarstek wyciszenie dom',
    familySafe: true,
    title: ['Rozciąganie barków i przedramion', 'Shoulder and forearm stretches'],
    summary: [
      'Spokojne pozycje dla mięśni, które przez cały trening trzymały rakietę. Kilka minut, które warto powtarzać po każdej grze.',
      'Quiet stretches for the muscles that held the racket all session. A few minutes worth repeating after every game.',
    ],
    setup: [
      'Odłóżcie rakiety i stańcie łukiem przed trenerem, na rozpiętość ramion od siebie. Kto woli, siada na macie lub ręczniku. Trener pokazuje każdą pozycję, a potem przechodzi wzdłuż łuku.',
      'Put the rackets away and stand in an arc facing the coach, an arm span apart. Anyone who prefers can sit on a mat or towel. The coach shows each position and then walks along the arc.',
    ],
    steps: [
      [
        'Przełóż prostą rękę przed klatką i przyciągnij ją drugą, trzymając powyżej łokcia. Wytrzymaj 20 sekund i zmień stronę.',
        'Bring one straight arm across your chest and draw it in with the other, holding above the elbow. Stay for 20 seconds and change sides.',
      ],
      [
        'Unieś łokieć i opuść dłoń między łopatki. Drugą ręką lekko poprowadź łokieć w tył, po 20 sekund na stronę.',
        'Raise one elbow and drop the hand between your shoulder blades. Ease the elbow back with the other hand, 20 seconds each side.',
      ],
      [
        'Wyciągnij rękę przed siebie, jak w geście „stop”, i delikatnie przyciągnij dłoń ku sobie. Po 20 sekundach skieruj palce w dół i naciśnij grzbiet dłoni. Zmień rękę.',
        'Hold one arm out as if signalling “stop” and gently draw the hand towards you. After 20 seconds point the fingers down and press the back of the hand. Change arms.',
      ],
      [
        'Spleć dłonie za plecami, ściągnij łopatki i weź cztery wolne oddechy.',
        'Clasp your hands behind your back, draw the shoulder blades together and take four slow breaths.',
      ],
      [
        'Na koniec zrób pięć krążeń barkami w tył i strząśnij dłonie. Jeśli masz piłkę, przetocz ją lekko po przedramieniu.',
        'Finish with five backward shoulder rolls and shake out your hands. If you have a ball, roll it lightly along your forearm.',
      ],
    ],
    coaching: [
      [
        'Przechodząc, patrz na barki: rozciągany ma zostać nisko, daleko od ucha.',
        'As you walk along, look at the shoulders: the one being stretched should stay low, far from the ear.',
      ],
      [
        'Przedramię rozciąga się tylko przy prostym łokciu. Kto nic nie czuje, zwykle go ugiął.',
        'The forearm stretches only with a straight elbow. Anyone who feels nothing has usually bent it.',
      ],
      [
        'Ręka grająca bywa sztywniejsza. Daj jej drugie powtórzenie, zamiast ciągnąć mocniej.',
        'The playing arm is often tighter. Give it a second go rather than a harder pull.',
      ],
    ],
    easier: [
      [
        'Trzymaj pozycje po 10 sekund i pomiń tę z łokciem nad głową.',
        'Hold each position for 10 seconds and skip the one with the elbow overhead.',
      ],
    ],
    harder: [
      [
        'Wydłuż każdą pozycję do 30 sekund, rozluźniając się z każdym wydechem.',
        'Lengthen each hold to 30 seconds, letting go a little with each breath out.',
      ],
      [
        'Chwyć ręcznik za plecami, jedną ręką z góry, drugą z dołu, i powoli zbliżaj dłonie.',
        'Hold a towel behind your back, one hand from above and one from below, and slowly walk the hands together.',
      ],
    ],
    mistakes: [
      ['Pogłębianie pozycji szarpnięciami.', 'Bouncing to get deeper into a stretch.'],
      [
        'Skręcanie tułowia za ręką, przez co bark wcale się nie rozciąga.',
        'Turning the trunk with the arm, so that the shoulder is not stretched at all.',
      ],
    ],
    safety: [
      [
        'Ma lekko ciągnąć, nie boleć; przy bólu lub mrowieniu palców odpuść. Każdy rozciąga się sam i nikt nie dociska rąk dziecku.',
        'It should pull gently, not hurt; release if there is pain or tingling in the fingers. Everyone stretches unaided, and nobody pushes on a child’s arms.',
      ],
    ],
    equipment: [optional(['mata lub ręcznik', 'mat or towel']), optional(tennisBall)],
    diagram: [
      playersAt('A', [27, 22], [21, 34], [19, 50], [21, 66], [27, 78]),
      playerAt(39, 50, 'coach'),
      pointArrow('move', [36, 43], [31, 32], [26.5, 39], [25, 50], [26.5, 61], [32, 72]),
    ],
  }),

  drill('cooldown', 'automasaz-pilka-tenisowa', {
    numbers: { age: [8, 99], minutes: [5, 10], players: [1, 24], levels: 'bi', intensity: 1 },
    tags: 'automasaz regeneracja pilka-tenisowa stopy dom',
    familySafe: true,
    title: ['Automasaż piłką tenisową', 'Self-massage with a tennis ball'],
    summary: [
      'Zwykła piłka rozluźnia stopy, łydki, przedramiona i okolice łopatek. Przyjemne zakończenie treningu albo wieczoru po turnieju.',
      'An ordinary ball loosens the feet, calves, forearms and upper back. A pleasant end to a session or to the evening after a tournament.',
    ],
    setup: [
      'Każdy zdejmuje buty i bierze piłkę, najlepiej starą i miękką. Maty rozłóżcie przy ścianie, żeby było się o co oprzeć.',
      'Everyone takes off their shoes and picks a ball, ideally an old, soft one. Lay the mats by a wall so that there is something to lean on.',
    ],
    steps: [
      [
        'Oprzyj dłoń o ścianę i powoli tocz piłkę pod stopą, od pięty do palców. Po 30 sekundach zmień nogę.',
        'Rest a hand on the wall and slowly roll the ball under one foot, from heel to toes. Change feet after 30 seconds.',
      ],
      [
        'Usiądź na macie, podeprzyj się z tyłu i połóż łydkę na piłce. Przesuwaj nogę w przód i w tył, po 30 sekund każdą.',
        'Sit on the mat, lean on your hands and rest one calf on the ball. Move the leg back and forth, 30 seconds on each side.',
      ],
      [
        'Oprzyj przedramię na udzie i drugą dłonią zataczaj na nim piłką małe kółka, od nadgarstka w stronę łokcia. Każdej ręce daj 30 sekund.',
        'Rest a forearm on your thigh and use the other palm to roll the ball over it in small circles, from the wrist towards the elbow. Give each arm 30 seconds.',
      ],
      [
        'Wstań i przyciśnij piłkę plecami do ściany, między łopatką a kręgosłupem. Uginaj i prostuj kolana przez 30 sekund, potem przełóż ją na drugą stronę.',
        'Stand and trap the ball between your back and the wall, between the shoulder blade and the spine. Bend and straighten your knees for 30 seconds, then move it to the other side.',
      ],
    ],
    coaching: [
      [
        'Piłka ma wędrować w tempie ślimaka. Grymas albo wstrzymany oddech znaczą, że nacisk jest za duży.',
        'The ball should travel at a snail’s pace. A grimace or held breath means too much pressure.',
      ],
      [
        'Po pierwszej stopie każ stanąć na obu i porównać wrażenia. Dzieci chętniej ćwiczą, gdy same poczują różnicę.',
        'After the first foot, have everyone stand on both and compare. Children are keener once they have felt the difference.',
      ],
    ],
    easier: [
      [
        'Masuj tylko stopy i przedramiona, siedząc na ławce.',
        'Massage only the feet and forearms, sitting on a bench.',
      ],
    ],
    harder: [
      [
        'Zatrzymaj piłkę pod napiętym miejscem łydki i pięć razy powoli zegnij i wyprostuj stopę.',
        'Stop the ball under a tight spot in the calf and slowly flex and point the foot five times.',
      ],
    ],
    mistakes: [
      [
        'Dociskanie z całej siły w przekonaniu, że masaż musi boleć.',
        'Pressing as hard as possible in the belief that massage has to hurt.',
      ],
      ['Toczenie piłki po kościach zamiast po mięśniach.', 'Rolling the ball over bone instead of muscle.'],
    ],
    safety: [
      [
        'Omijaj kręgosłup, szyję, dół pod kolanem, żylaki i siniaki. Miejsc obrzękniętych i świeżych urazów się nie masuje.',
        'Avoid the spine, neck, back of the knee, varicose veins and bruises. Never massage a swelling or a fresh injury.',
      ],
      [
        'Nie stawaj na piłce całym ciężarem: może wyskoczyć spod stopy.',
        'Do not put your whole weight on the ball: it can shoot out from under your foot.',
      ],
    ],
    equipment: [onePerPerson(tennisBall), mat],
    diagram: null,
  }),

  drill('cooldown', 'zbieranie-pilek-w-parach', {
    numbers: { age: [5, 10], minutes: [4, 6], players: [4, 20], levels: 'b', intensity: 1 },
    tags: 'wspolpraca wyciszenie porzadek pary dzieci',
    title: ['Zbieranie piłek w parach', 'Collecting balls in pairs'],
    summary: [
      'Sprzątanie kortu zamienione w ciche grzybobranie. Oddech się uspokaja, a dzieci uczą się, że porządek to część treningu.',
      'Tidying the court becomes a quiet mushroom hunt. Breathing settles, and children learn that clearing up is part of the session.',
    ],
    setup: [
      'Piłki zostają tam, gdzie upadły; rakiety odłóżcie pod ogrodzenie. Każda para dostaje swój kawałek kortu i koszyk, który stawia przy najbliższym końcu siatki. Na początku powiedz, ile piłek trzeba znaleźć.',
      'Leave the balls where they fell and put the rackets by the fence. Each pair gets its own patch of court and a basket, which it sets down at the nearest end of the net. Start by saying how many balls there are to find.',
    ],
    steps: [
      [
        'Pary ruszają spacerem „na grzyby”. Dziecko 1 kuca po piłkę i podaje ją dziecku 2, które robi z dłoni miseczkę.',
        'The pairs stroll off “mushroom picking”. Child 1 crouches for a ball and hands it to child 2, who cups their hands.',
      ],
      [
        'Z dwiema lub trzema piłkami idźcie razem do koszyka i włóżcie je tak cicho, żeby nie było słychać.',
        'With two or three balls, walk to the basket together and put them in so quietly that nobody hears.',
      ],
      [
        'Po każdym kursie zamieńcie się rolami. Gdy wasz kawałek jest pusty, pomóżcie sąsiadom.',
        'Swap roles after each trip. When your patch is empty, help your neighbours.',
      ],
      [
        'Usiądźcie przy koszykach i policzcie wspólnie wszystkie piłki. Jeśli którejś brakuje, poszukajcie jej pod siatką i w rogach.',
        'Sit by the baskets and count all the balls together. If any are missing, look under the net and in the corners.',
      ],
    ],
    coaching: [
      [
        'Mów coraz ciszej i chodź powoli. Twoje tempo działa na dzieci lepiej niż polecenie.',
        'Speak more and more softly and walk slowly yourself. Children pick up your pace sooner than an instruction.',
      ],
      [
        'Ogłaszaj tylko wynik całej grupy. Porównywanie koszyków od razu zamienia spacer w wyścig.',
        'Announce only the whole group’s total. Comparing baskets turns the stroll into a race at once.',
      ],
    ],
    easier: [
      [
        'Para zabiera koszyk ze sobą i wkłada do niego piłki po jednej.',
        'The pair takes the basket along and drops the balls in one at a time.',
      ],
    ],
    harder: [
      [
        'Nieście piłkę we dwoje, ściśniętą między dłonią jednej i drugiej osoby.',
        'Carry a ball together, pressed between one palm of each partner.',
      ],
      ['Zbierajcie bez słów, porozumiewając się tylko gestami.', 'Collect without a word, using only gestures.'],
    ],
    mistakes: [
      ['Rzucanie piłek do koszyka z daleka.', 'Throwing balls at the basket from a distance.'],
      [
        'Jedno dziecko zbiera wszystko, a drugie tylko za nim chodzi.',
        'One child collects everything while the other just trails behind.',
      ],
    ],
    safety: [
      [
        'Zbieranie zaczyna się, gdy nikt już nie odbija, także na korcie obok. Po jedną piłkę schyla się jedno dziecko, żeby nie zderzyć się głowami.',
        'Collecting starts once nobody is hitting, on the next court too. Only one child bends for each ball, so that heads do not bump.',
      ],
    ],
    equipment: [
      onePerPair(['koszyki lub wiaderka', 'baskets or buckets']),
      counted(['piłki tenisowe lub miękkie', 'tennis or soft balls'], ['20–30', '20–30']),
    ],
    diagram: [
      itemsAt('box', [45, 7], [55, 93]),
      itemsAt('ball', [28, 40], [37, 31], [17, 70], [73, 60], [63, 70]),
      numberedPlayersAt('A', [21, 42], [16, 35]),
      numberedPlayersAt('B', [80, 57], [85, 65]),
      pointArrow('move', [24, 44], [31, 44], [39, 34], [44, 13]),
      pointArrow('move', [77, 56], [70, 56], [61, 66], [56, 87]),
    ],
  }),

  drill('cooldown', 'spacer-i-trzy-pytania', {
    numbers: { age: [6, 99], minutes: [4, 7], players: [1, 24], levels: 'bia', intensity: 1 },
    tags: 'wyciszenie oddech rozmowa refleksja spacer',
    familySafe: true,
    title: ['Spacer i trzy pytania', 'A walk and three questions'],
    summary: [
      'Wolne okrążenie kortu, kilka długich oddechów i krótka rozmowa w kole. Każdy wychodzi z jedną myślą na następny trening.',
      'A slow lap of the court, a few long breaths and a short talk in a circle. Everyone leaves with one thought for the next session.',
    ],
    setup: [
      'Rakiety są już w torbach, każdy ma swoją wodę. Grupa zbiera się w narożniku kortu (1). Trener czeka z jedną piłką na środku najbliższej połowy, gdzie stanie koło (3).',
      'Rackets are in their bags and everyone has their own water. The group gathers at a corner of the court (1). The coach waits with one ball in the middle of the nearest half, where the circle will form (3).',
    ],
    steps: [
      [
        'Ruszcie spacerem dookoła kortu, po zewnętrznej stronie słupków, z luźno opuszczonymi rękami.',
        'Set off at a stroll round the court, outside the net posts, with arms hanging loose.',
      ],
      [
        'Od połowy okrążenia oddychajcie w rytmie marszu: wdech nosem na trzy kroki, wydech ustami na cztery lub pięć.',
        'From halfway round, breathe in time with your walk: in through the nose for three steps, out through the mouth for four or five.',
      ],
      [
        'Stańcie w kole wokół trenera i napijcie się wody. Trener pyta po kolei: „Co ci dziś wyszło?”, „Co było trudne?”, „Czego spróbujesz następnym razem?”.',
        'Form a circle round the coach and have a drink. The coach asks in turn: “What went well today?”, “What was hard?” and “What will you try next time?”',
      ],
      [
        'Mówi ten, kto trzyma piłkę: jedno zdanie i piłka idzie dalej. W dużej grupie każdy odpowiada tylko na jedno pytanie. Można też podać piłkę bez słowa.',
        'Whoever holds the ball speaks: one sentence, then the ball moves on. In a large group each person answers just one question. It is fine to pass the ball on in silence.',
      ],
    ],
    coaching: [
      [
        'Gdy słyszysz „wszystko” albo „nic”, dopytaj o jedną konkretną piłkę z dzisiejszej gry.',
        'When you hear “everything” or “nothing”, ask about one particular ball from today’s play.',
      ],
      [
        'Nie poprawiaj odpowiedzi. Zapamiętaj, co się powtarza, i zacznij od tego następne zajęcia.',
        'Do not correct the answers. Remember what keeps coming up and start the next session with it.',
      ],
    ],
    easier: [
      [
        'Najmłodszym zadaj tylko pierwsze pytanie; odpowiedź mogą pokazać ruchem.',
        'Ask the youngest only the first question; they may mime the answer.',
      ],
    ],
    harder: [
      [
        'Każdy zamienia trzecią odpowiedź w cel, który da się policzyć, na przykład „sześć serwisów z dziesięciu w karze”.',
        'Each player turns the third answer into a goal that can be counted, such as “six serves out of ten in the box”.',
      ],
    ],
    mistakes: [
      [
        'Rozmowa zmienia się w wykład trenera albo w wytykanie cudzych błędów.',
        'The talk turns into a lecture from the coach or a list of other people’s mistakes.',
      ],
    ],
    safety: [
      [
        'W chłodny dzień włóżcie bluzy przed spacerem, w upał stańcie w cieniu. Kto jest blady lub ma zawroty głowy, siada i zostaje pod opieką dorosłego.',
        'On a cold day put tops on before the walk; in the heat, gather in the shade. Anyone pale or dizzy sits down and stays with an adult.',
      ],
    ],
    equipment: [
      ['piłka dla osoby, która mówi', 'a ball for whoever is speaking'],
      ['butelki z wodą', 'water bottles'],
    ],
    diagram: [
      circleZone(33, 50, 8, 'yellow'),
      playerAt(33, 50, 'coach'),
      playersAt('A', [6, 8], [6, 19], [6, 30], [6, 41], [6, 52]),
      pointArrow('move', [10, 5], [50, 3], [89, 6], [95, 50], [89, 94], [50, 97], [14, 92], [25, 60]),
      numberAt(14, 18, 1),
      numberAt(36, 41, 3),
    ],
  }),
];
