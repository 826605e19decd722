/*
 * Builds the volleyball drill set as plain data and exports whatever progressionDrills returns for
 * the key 'siatkowka' and one object literal. Nothing is computed here, so the behaviour lies in
 * that helper and this module only supplies its input. Equipment, safety, easier and harder are
 * given once for the whole set, while each entry in drills carries its own phase, slug, template
 * and texts. Every text is a two-element array with Polish first and English second. The drills
 * run in session order: warmup, technique, tactics, conditioning, game, cooldown.
 */
import { progressionDrills } from '../notation';

/**
 * Position alone marks the language, so swapping a pair's strings puts Polish where English
 * belongs, and an edit to one must be repeated in the other: "Po 10 chwytach" pairs with "After 10
 * catches". Title, summary, setup and coaching are single pairs, but steps is an array of pairs,
 * so a drill's two steps make four strings; flattening them would lose the pairing. Slugs are
 * distinct and share the r53- prefix. Template must suit the setup: volley drills place two A
 * players opposite B across the net, while lane, triangle and stations drills stay on one side and
 * say the picture shows only the general layout.
 */
export default progressionDrills('siatkowka', {
  equipment: [
    'lekkie piłki, taśma lub siatka na miarę grupy, pachołki',
    'light balls, a tape or net to suit the group, cones',
  ],
  safety: [
    'Gdy na pole wtoczy się piłka, wszyscy się zatrzymują. Nie przechodzimy pod siatką i nie stajemy tam, gdzie może wylądować partner.',
    'Everyone stops when a loose ball rolls in. Keep out from under the net and away from where a partner may land.',
  ],
  easier: [
    'Weź lżejszą piłkę i pozwól ją złapać po pierwszym kontakcie.',
    'Use a lighter ball and allow a catch after the first touch.',
  ],
  harder: [
    'Wprowadź dwa kontrolowane odbicia z rzędu, bez łapania piłki.',
    'Ask for two controlled touches in a row, with no catch.',
  ],
  drills: [
    {
      phase: 'warmup',
      slug: 'r53-gotowosc-na-sygnal',
      template: 'volley',
      title: ['Gotowi na sygnał', 'Ready on the call'],
      summary: [
        'Mały krok pod pionowo podrzuconą piłkę uczy ruszać z pozycji gotowości, a nie z prostych nóg.',
        'A small step under a ball tossed straight up teaches players to start from the ready position, not from straight legs.',
      ],
      setup: [
        'Dwoje graczy A staje przed pachołkami, o krok od siebie, z jedną piłką, a B daje sygnały z drugiej strony boiska.',
        'Two A players stand in front of the cones, a step apart, with one ball, and B gives the calls from the other side of the court.',
      ],
      steps: [
        [
          'Na „gotów!” gracz bez piłki ugina kolana, a na „hop!” partner podrzuca ją pionowo. Trzeba zrobić mały krok pod piłkę i złapać ją nad czołem.',
          'On “ready!” the player without the ball bends their knees, and on “up!” the partner tosses it straight up. Take a small step under the ball and catch it above your forehead.',
        ],
        [
          'Podrzucajcie na zmianę. Po 10 chwytach przerzućcie piłkę do B, który obchodzi z nią słupek i zastępuje jednego z was.',
          'Take turns to toss. After 10 catches throw the ball to B, who walks round the post with it and replaces one of you.',
        ],
      ],
      coaching: [
        'Podrzucający od razu cofa się o krok, a łapiący ma stać nieruchomo, zanim piłka dotknie jego dłoni.',
        'The feeder steps back at once, and the catcher should be standing still before the ball reaches their hands.',
      ],
    },
    {
      phase: 'warmup',
      slug: 'r53-kroki-do-bazy',
      template: 'lane',
      title: ['Złap, odrzuć, do bazy', 'Catch, throw, back to base'],
      summary: [
        'Po każdym rzucie gracz rusza do pachołka, więc przyzwyczaja się, że oddanie piłki nie kończy pracy.',
        'After every throw the player moves to a cone and so gets used to the work not ending when the ball has gone.',
      ],
      setup: [
        'Po jednej stronie siatki A i B stają na odległość łatwego rzutu w korytarzu z czterech pachołków, każdy między swoimi dwiema „bazami”; rysunek pokazuje tylko ogólny układ.',
        'On one side of the net, A and B stand an easy throw apart in a lane of four cones, each between their own two “bases”; the picture shows only the general layout.',
      ],
      steps: [
        [
          'A rzuca piłkę łukiem. B łapie ją, odrzuca i krokiem dostawnym idzie dotknąć jednego ze swoich pachołków.',
          'A lobs the ball. B catches it, throws it back and side-steps over to touch one of their cones.',
        ],
        [
          'Gdy B wróci na środek, A rzuca znowu, a B wybiera drugą bazę. Po 8 rzutach zamiana ról; zróbcie po dwie serie.',
          'Once B is back in the middle, A throws again and B goes to the other base. Swap roles after 8 throws and do two sets each.',
        ],
      ],
      coaching: [
        'W drodze do bazy pierś i oczy zostają zwrócone do partnera z piłką.',
        'On the way to the base, the chest and eyes stay turned to the partner with the ball.',
      ],
    },
    {
      phase: 'technique',
      slug: 'r53-platforma-do-celu',
      template: 'lane',
      title: ['Platforma patrzy na cel', 'Point the platform at the target'],
      summary: [
        'Gracz odkrywa, że o kierunku odbicia dolnego decyduje kąt przedramion, a nie zamach.',
        'Players discover that a forearm pass is steered by the angle of the arms, not by a swing.',
      ],
      setup: [
        'Po jednej stronie siatki partnerzy stają 3–4 m od siebie w korytarzu z pachołków, A z piłką, B ze złączonymi, prostymi rękami; rysunek pokazuje tylko ogólny układ.',
        'On one side of the net, partners stand 3–4 m apart in a lane of cones, A with the ball and B with arms straight and together; the picture shows only the general layout.',
      ],
      steps: [
        [
          'A dorzuca od dołu prosto na przedramiona B. B nie macha rękami, tylko ustawia je tak, by piłka wróciła do A.',
          'A tosses underarm straight onto B’s forearms. B does not swing but angles them so that the ball goes back to A.',
        ],
        [
          'Po 5 piłkach A zaraz po rzucie robi krok ku jednemu z pachołków, a B kieruje tam platformę. Po kolejnych 5 zmiana.',
          'After 5 balls A takes a step towards one of the cones straight after tossing, and B turns the platform that way. Swap after 5 more.',
        ],
      ],
      coaching: [
        'Każ zastygnąć po odbiciu i sprawdzić, czy przedramiona są zwrócone do partnera.',
        'Have the player freeze after the pass and check whether the forearms face their partner.',
      ],
    },
    {
      phase: 'technique',
      slug: 'r53-wystawa-zatrzymanie',
      template: 'volley',
      title: ['Stań, potem wystaw', 'Stop, then set'],
      summary: [
        'Najpierw stopy docierają pod piłkę, a dopiero potem palce posyłają ją do partnera.',
        'The feet get under the ball first, and only then do the fingers send it to a partner.',
      ],
      setup: [
        'Jeden gracz A dorzuca sprzed pachołków, drugi stoi bliżej obniżonej siatki, a B czeka za nią z uniesionymi rękami.',
        'One A player tosses from in front of the cones, the other stands nearer the lowered net and B waits beyond it with hands raised.',
      ],
      steps: [
        [
          'Dorzucający posyła wysoką piłkę o krok od partnera. Ten wchodzi pod nią, ustawia stopy w stronę B i mówi „stoję”.',
          'The feeder sends a high ball a step away from their partner, who moves under it, points their feet at B and says “stopped”.',
        ],
        [
          'Dopiero wtedy odbija ją palcami znad czoła do B, który łapie i odrzuca piłkę. Po 6 próbach wszyscy zmieniają miejsca.',
          'Only then do they play it with the fingers from above the forehead to B, who catches and returns it. Everyone changes places after 6 tries.',
        ],
      ],
      coaching: [
        'Jeśli „stoję” pada razem z odbiciem, poproś o wyższy dorzut, żeby nogi miały czas.',
        'If “stopped” comes together with the contact, ask for a higher toss to give the feet time.',
      ],
    },
    {
      phase: 'technique',
      slug: 'r53-zagrywka-niski-cel',
      template: 'volley',
      title: ['Lekka zagrywka nad niską siatką', 'An easy serve over a low net'],
      summary: [
        'Z bliska i bez wysiłku łatwo poczuć, w które miejsce piłki trafić przy zagrywce dolnej.',
        'From close in and without effort it is easy to feel where to strike the ball on an underarm serve.',
      ],
      setup: [
        'Zagrywający A staje 3 m od obniżonej siatki, drugi A czeka za nim z boku, a B jest celem po przeciwnej stronie.',
        'The A server stands 3 m from the lowered net, the other A waits behind and to the side, and B is the target on the far side.',
      ],
      steps: [
        [
          'Trzymaj piłkę nisko przed ręką uderzającą, zrób krok przeciwną nogą i uderz nasadą dłoni tak lekko, żeby B mógł złapać.',
          'Hold the ball low in front of your hitting arm, step with the opposite foot and strike with the heel of the hand, gently enough for B to catch.',
        ],
        [
          'Po dwóch złapanych zagrywkach cofnij się o krok w stronę pachołków. Po 6 próbach idziesz łapać, a zagrywa czekający.',
          'After two serves have been caught, take a step back towards the cones. After 6 tries you go to catch and the waiting player serves.',
        ],
      ],
      coaching: [
        'Kto nie trafia czysto w piłkę, zwykle podrzuca ją za wysoko – wystarczy ją wypuścić tuż przed uderzeniem.',
        'A player who mishits is usually tossing too high – it is enough to let go just before the strike.',
      ],
    },
    {
      phase: 'technique',
      slug: 'r53-przyjecie-krok-bok',
      template: 'lane',
      title: ['Krok w bok do przyjęcia', 'Step across to pass'],
      summary: [
        'Do piłki lecącej obok dochodzi się nogami, żeby odbić ją przed środkiem ciała.',
        'A ball to one side is reached with the feet, so that it can be played in front of the body.',
      ],
      setup: [
        'Po jednej stronie siatki A z piłką i B stają 4 m od siebie na środku korytarza, którego pachołki wyznaczają granice dorzutów; rysunek pokazuje tylko ogólny układ.',
        'On one side of the net, A, with the ball, and B stand 4 m apart in the middle of a lane whose cones mark the limits for the tosses; the picture shows only the general layout.',
      ],
      steps: [
        [
          'A dorzuca na przemian metr w lewo i metr w prawo od B. B robi krok dostawny, zatrzymuje się i odbija dołem do A.',
          'A tosses alternately a metre to B’s left and a metre to the right. B takes a side step, stops and plays a forearm pass to A.',
        ],
        [
          'Po każdym odbiciu B wraca na środek. Zmieniajcie się co 8 piłek; w drugiej serii A nie zdradza, w którą stronę rzuci.',
          'B returns to the middle after each pass. Swap every 8 balls; in the second set A does not let on which side is coming.',
        ],
      ],
      coaching: [
        'Nieodbita piłka powinna spaść między stopy; jeśli spadłaby obok, zabrakło kroku.',
        'Left alone, the ball should land between the feet; if it would land outside them, a step was missing.',
      ],
    },
    {
      phase: 'tactics',
      slug: 'r53-moja-twoja',
      template: 'triangle',
      title: ['Moja, twoja', 'Mine, yours'],
      summary: [
        'Dwoje przyjmujących uczy się głosem rozstrzygać, kto bierze piłkę lecącą między nich.',
        'Two receivers learn to settle by voice who takes a ball that is coming between them.',
      ],
      setup: [
        'Po jednej stronie siatki gracze stają w trójkątach o bokach 3–4 m, gdzie jedna osoba dorzuca, a dwie stoją przodem do niej; rysunek pokazuje tylko ogólny układ.',
        'On one side of the net, players stand in triangles with 3–4 m sides, where one player tosses and the other two face them; the picture shows only the general layout.',
      ],
      steps: [
        [
          'Piłka leci łukiem, najpierw wyraźnie do jednej osoby, potem coraz bliżej środka. Kto jest bliżej, woła „moja!”, podbiega i odbija ją do dorzucającego.',
          'The ball is lobbed, first clearly to one player and then nearer and nearer the middle. Whoever is closer calls “mine!”, runs in and passes it to the feeder.',
        ],
        [
          'Partner odpowiada „twoja!” i robi miejsce. Po odbiciu przyjmujący biegnie na pozycję partnera, a ten zajmuje zwolnioną. Po 8 piłkach dorzuca następna osoba.',
          'The partner answers “yours!” and makes room. After the pass the receiver runs to the partner’s spot and the partner takes the empty one. After 8 balls the next player tosses.',
        ],
      ],
      coaching: [
        'Zawołanie ma paść, zanim piłka zacznie opadać, a gdy zawołają oboje, gra ten, kto był pierwszy.',
        'The call should come before the ball starts to drop, and if both call, whoever was first plays it.',
      ],
    },
    {
      phase: 'tactics',
      slug: 'r53-przyjecie-do-wystawiajacego',
      template: 'volley',
      title: ['Dograj do wystawiającego', 'Find the setter'],
      summary: [
        'Pierwsza piłka nie wraca za siatkę, tylko trafia do kolegi, który mógłby ją wystawić.',
        'The first ball does not go back over the net but to a teammate who could set it.',
      ],
      setup: [
        'Przyjmujący A stoi przed pachołkami, drugi A bliżej siatki jako wystawiający, a B z piłką po przeciwnej stronie.',
        'The A receiver stands in front of the cones, the other A nearer the net as setter, and B on the far side with the ball.',
      ],
      steps: [
        [
          'B przerzuca łatwą piłkę. Wystawiający unosi rękę i woła „tu!”, a przyjmujący dogrywa do niego wysokim odbiciem dolnym.',
          'B throws an easy ball over. The setter raises a hand and calls “here!”, and the receiver sends them a high forearm pass.',
        ],
        [
          'Wystawiający łapie piłkę nad czołem i odrzuca ją do B. Policzcie, ile z 6 piłek dało się tak złapać, i zmieńcie role.',
          'The setter catches the ball above the forehead and throws it back to B. Count how many out of 6 could be caught that way, then change roles.',
        ],
      ],
      coaching: [
        'Wymagaj najpierw wysokości: do wysokiej, choć niedokładnej piłki wystawiający zdąży podejść.',
        'Ask for height first: a setter can still get to a high ball that is off target.',
      ],
    },
    {
      phase: 'conditioning',
      slug: 'r53-krotka-praca-powrot',
      template: 'stations',
      title: ['Cztery pachołki, cztery platformy', 'Four cones, four platforms'],
      summary: [
        'Krótkie odcinki bez piłki przyzwyczajają nogi do niskiej pozycji i pewnego zatrzymania.',
        'Short trips without a ball get the legs used to a low stance and a steady stop.',
      ],
      setup: [
        'Po jednej stronie siatki ustaw pachołki 1–4 w prostokąt o bokach 3–4 m, po jednym na czworo ćwiczących; rysunek pokazuje tylko ogólny układ.',
        'On one side of the net, set cones 1–4 in a rectangle with 3–4 m sides, one rectangle for every four players; the picture shows only the general layout.',
      ],
      steps: [
        [
          'Stojąc przodem do środka, przejdź krokiem dostawnym od pachołka 1 do 2. Zatrzymaj się i na sekundę pokaż platformę; to samo zrób przy 3 i 4.',
          'Facing the middle, side-step from cone 1 to cone 2. Stop and show a platform for a second; do the same at 3 and 4.',
        ],
        [
          'Wróć marszem do 1 i odpocznij, gdy ćwiczą pozostali. Każdy robi 4 okrążenia, co drugie w przeciwną stronę.',
          'Walk back to 1 and rest while the others go. Everyone does 4 laps, every other one in the opposite direction.',
        ],
      ],
      coaching: [
        'Tempo jest dobre, dopóki gracz potrafi zastygnąć przy pachołku bez dodatkowego kroku.',
        'The pace is right as long as the player can freeze at the cone without an extra step.',
      ],
    },
    {
      phase: 'game',
      slug: 'r53-dwa-kontakty-chwyt',
      template: 'volley',
      title: ['Dwa odbicia i chwyt', 'Two touches and a catch'],
      summary: [
        'Trójka gra razem, żeby piłka jak najwięcej razy z rzędu przeszła nad siatką.',
        'A trio works together to get the ball over the net as many times in a row as it can.',
      ],
      setup: [
        'Dwoje graczy A stoi między pachołkami a obniżoną siatką, jeden głębiej, drugi bliżej niej, a B z piłką po drugiej stronie.',
        'Two A players stand between the cones and the lowered net, one deeper and one closer, with B and the ball on the other side.',
      ],
      steps: [
        [
          'B przerzuca piłkę do dalszego gracza. Ten odbija ją do partnera, partner przebija nad siatką, a B łapie i od razu rzuca znowu.',
          'B throws the ball to the deeper player, who passes to their partner. The partner plays it over the net, and B catches it and throws again at once.',
        ],
        [
          'Każdy chwyt B to wspólny punkt; po upadku piłki liczycie od zera. Co 2 minuty zmieńcie miejsca i spróbujcie pobić rekord.',
          'Each catch by B is a point for all three; if the ball drops, count from zero. Change places every 2 minutes and try to beat the record.',
        ],
      ],
      coaching: [
        'Gracz przy siatce powinien stać bokiem, tak by widzieć i partnera, i miejsce, w które przebija.',
        'The player at the net should stand side-on, so as to see both the partner and where the ball is to go.',
      ],
    },
    {
      phase: 'game',
      slug: 'r53-strefa-wolna-decyzja',
      template: 'volley',
      title: ['Gdzie jest wolne?', 'Where is the space?'],
      summary: [
        'Przed przebiciem gracz zerka za siatkę i wybiera tę część pola, której nikt nie pilnuje.',
        'Before playing the ball over, the player glances across the net and picks the part of the court nobody is guarding.',
      ],
      setup: [
        'Dwoje graczy A stoi z piłką przed pachołkami, a B za siatką, na granicy lewej i prawej połowy swojego pola; rysunek pokazuje tylko ogólny układ.',
        'Two A players stand in front of the cones with a ball, and B beyond the net, on the border between the left and right halves of that side; the picture shows only the general layout.',
      ],
      steps: [
        [
          'B robi dwa wyraźne kroki w lewo lub w prawo i tam zostaje. Dalszy gracz A dorzuca piłkę partnerowi, a ten przebija ją palcami w pustą połowę.',
          'B takes two clear steps left or right and stays there. The deeper A tosses to their partner, who volleys the ball into the empty half.',
        ],
        [
          'Dobry wybór daje punkt, a trafienie w pole drugi. Po 6 piłkach zmieńcie role; w następnej kolejce B rusza dopiero w chwili dorzutu.',
          'The right choice earns a point and landing the ball in court another. Change roles after 6 balls; next time round B moves only as the ball is tossed.',
        ],
      ],
      coaching: [
        'Pytaj po akcji, gdzie stał B – kto nie wie, patrzył wyłącznie na piłkę.',
        'Ask afterwards where B was standing – anyone who does not know was watching only the ball.',
      ],
    },
    {
      phase: 'cooldown',
      slug: 'r53-spacer-ramiona-luz',
      template: 'lane',
      title: ['Spacer z luźnymi ramionami', 'A stroll with loose arms'],
      summary: [
        'Wolny marsz wzdłuż boiska uspokaja oddech i daje chwilę na rozmowę o tym, które okrzyki pomagały w grze.',
        'A slow walk along the court calms the breathing and leaves a moment to talk about which calls helped in play.',
      ],
      setup: [
        'Po jednej stronie siatki partnerzy stają na dwóch końcach korytarza z pachołków, A z piłką; rysunek pokazuje tylko ogólny układ.',
        'On one side of the net, partners stand at either end of a lane of cones, A with the ball; the picture shows only the general layout.',
      ],
      steps: [
        [
          'A turla piłkę do B i idzie za nią, wolno krążąc barkami i potrząsając dłońmi. B odkłada piłkę poza korytarz.',
          'A rolls the ball to B and walks after it, slowly rolling the shoulders and shaking out the hands. B puts the ball down outside the lane.',
        ],
        [
          'Przejdźcie razem cztery długości boiska, omijając słupek siatki. Po drodze każdy mówi, które zawołanie kolegów, na przykład „moja!” albo „aut!”, dziś mu pomogło.',
          'Walk four lengths of the court together, going round the net post. On the way each of you names a teammate’s call, such as “mine!” or “out!”, that helped today.',
        ],
      ],
      coaching: [
        'Przejdź kawałek z najcichszą parą i przypomnij jedno jej zawołanie, które uratowało piłkę.',
        'Walk a little way with the quietest pair and remind them of one call of theirs that saved a ball.',
      ],
    },
  ],
});
