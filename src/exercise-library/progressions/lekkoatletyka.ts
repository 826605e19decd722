/*
 * Supplies an athletics progression as bilingual data: one object literal goes to
 * progressionDrills along with the key 'lekkoatletyka', and whatever that call returns is the
 * module's default export. Text comes in pairs, Polish first and English second, so position alone
 * tells the languages apart. Equipment, safety, easier and harder are written once beside the
 * drill list, while each drill carries its own phase, slug, template and coaching text. The drills
 * run in session order, from warm-up through technique, tactics, conditioning and games to
 * cool-down, and later ones build on movements taught earlier.
 */
import { progressionDrills } from '../notation';

/**
 * Change both halves of a pair together, since distances and counts sit inside the prose and
 * nothing here links them. Check derived numbers too: the three-section plan splits 60 m with two
 * markers into 20 m parts, so a third marker would make four of 15 m. In the changeover drill the
 * giver starts 10 m back and calls at 3 m, so jogs 7 m before calling. Baton passing at a walk
 * precedes the jogged changeover because it teaches the order of call, hand and grip. Slugs are
 * distinct and without Polish diacritics. Quiet landings uses 'stations' because its text numbers
 * stations 1–4.
 */
export default progressionDrills('lekkoatletyka', {
  equipment: ['płaskie znaczniki, pachołki i pałeczki sztafetowe', 'flat markers, cones and relay batons'],
  safety: [
    'Biegamy w jedną stronę, a wracamy osobną drogą. Nie ma sprintów na całego. Ból lub zawroty głowy oznaczają koniec ćwiczenia.',
    'Run one way and come back by a separate route. There are no all-out sprints. Pain or dizziness means stopping.',
  ],
  easier: [
    'Skróć odcinek, pokonuj go marszem i odpoczywaj, aż oddech całkiem się uspokoi.',
    'Shorten the distance, walk it and rest until the breathing is completely calm.',
  ],
  harder: [
    'Dodaj jedną serię, o ile każde powtórzenie pozostaje czyste technicznie.',
    'Add one set, as long as every repetition stays technically clean.',
  ],
  drills: [
    {
      phase: 'warmup',
      slug: 'r53-marsz-rytm-ramion',
      template: 'track',
      title: ['Marsz z rytmem ramion', 'Marching with the arms in time'],
      summary: [
        'Marsz do klaskania zgrywa rękę z przeciwną nogą, zanim ten sam ruch trzeba będzie wykonać w biegu.',
        'Marching to claps ties each arm to the opposite leg before the same movement is needed at a run.',
      ],
      setup: [
        'Na prostej postaw dwa pachołki odległe o 20 m i ustaw grupę przy pierwszym, po jednej osobie na torze.',
        'Put two cones 20 m apart on the straight and line the group up at the first, one to a lane.',
      ],
      steps: [
        [
          'Maszeruj do drugiego pachołka, robiąc krok na każde klaśnięcie trenera: prawe kolano idzie w górę z lewą ręką, lewe z prawą.',
          'March to the second cone, one step to each of the coach’s claps: the right knee rises with the left arm and the left knee with the right.',
        ],
        [
          'Wróć po trawie i powtórz 5 razy, do coraz szybszego rytmu. Gdy klaskanie ucichnie, zastygnij i sprawdź, która ręka jest z przodu.',
          'Walk back on the grass and repeat 5 times to a quickening beat. When the clapping stops, freeze and check which arm is in front.',
        ],
      ],
      coaching: [
        'Kto unosi rękę i nogę po tej samej stronie, niech przez kilka kroków dotyka dłonią przeciwnego kolana.',
        'Anyone lifting the arm and leg of the same side should touch hand to opposite knee for a few steps.',
      ],
    },
    {
      phase: 'warmup',
      slug: 'r53-kroki-przez-linie',
      template: 'track',
      title: ['Kroki między liniami', 'Steps between the lines'],
      summary: [
        'Stawianie stóp w polach między liniami uczy panować nad długością kroku.',
        'Placing the feet in the spaces between lines teaches control of stride length.',
      ],
      setup: [
        'Między dwoma pachołkami ułóż w poprzek toru 10 linii z płaskich znaczników, co 70 cm.',
        'Between two cones lay 10 lines of flat markers across the lane, 70 cm apart.',
      ],
      steps: [
        [
          'Przejdź tor 2 razy, stawiając w każdym polu jedną stopę i nie dotykając linii. Następny rusza, gdy jesteś w połowie.',
          'Walk the lane twice, putting one foot in each space and touching no line. The next person starts when you are halfway.',
        ],
        [
          'Przetruchtaj go 3 razy z dwoma drobnymi krokami w polu i 3 razy z jednym. Za każdym razem dobiegnij do pachołka i wróć bokiem.',
          'Jog it 3 times with two small steps to a space and 3 times with one. Each time run on to the cone and come back along the side.',
        ],
      ],
      coaching: [
        'Jeśli ktoś musi sięgać piętą do następnego pola, ułóż mu obok gęstsze linie.',
        'If someone has to reach for the next space with a heel, lay them a closer set of lines alongside.',
      ],
    },
    {
      phase: 'technique',
      slug: 'r53-start-z-pozycji-wygodnej',
      template: 'track',
      title: ['Start z wygodnego wykroku', 'Starting from an easy split stance'],
      summary: [
        'Cztery coraz szybsze kroki z wykroku uczą ruszać od razu do przodu.',
        'Four quickening steps from a split stance teach athletes to move forwards straight away.',
      ],
      setup: [
        'Startujący stają na osobnych torach przy pierwszym pachołku, a drugi, 15 m dalej, wyznacza koniec wybiegu.',
        'Starters stand in separate lanes at the first cone, and a second one 15 m on marks the end of the run-out.',
      ],
      steps: [
        [
          'Stań w małym wykroku, ugnij kolana i przenieś ciężar na przednią nogę. Z przodu trzymaj rękę przeciwną do tej nogi.',
          'Stand in a short split stance, bend the knees and put your weight on the front leg. Hold the opposite arm forward.',
        ],
        [
          'Na „hop” zrób cztery kroki, każdy szybszy od poprzedniego, i luźno dobiegnij do pachołka. Spróbuj po 3 razy z każdą nogą z przodu i wybierz wygodniejszą.',
          'On “go” take four steps, each quicker than the last, and coast to the cone. Try it 3 times with each foot in front and choose the more comfortable.',
        ],
      ],
      coaching: [
        'Obserwuj tylną stopę: jeśli przed startem cofa się jeszcze bardziej, ciężar był za daleko z tyłu.',
        'Watch the rear foot: if it steps further back before the start, the weight was too far behind.',
      ],
    },
    {
      phase: 'technique',
      slug: 'r53-bieg-rownym-krokiem',
      template: 'track',
      title: ['Bieg równym krokiem', 'Running with an even stride'],
      summary: [
        'Spokojne odcinki po 20 m pozwalają poczuć krok, który jest taki sam na początku i na końcu.',
        'Easy 20 m runs let athletes feel a stride that is the same at the end as at the start.',
      ],
      setup: [
        'Odmierz pachołkami 20 m prostej i dobierz pary, w których jeden biegnie, a drugi obserwuje z boku.',
        'Cone off 20 m of the straight and make pairs in which one runs while the other watches from the side.',
      ],
      steps: [
        [
          'Przebiegnij odcinek tak lekko, by móc po drodze powiedzieć, co było dziś na śniadanie. Partner liczy twoje kroki.',
          'Run the stretch easily enough to say what you had for breakfast on the way. Your partner counts your steps.',
        ],
        [
          'Wróć marszem i powtórz jeszcze 3 razy, starając się zmieścić w tej samej liczbie kroków. Potem zamieńcie się rolami.',
          'Walk back and repeat 3 more times, trying to take the same number of steps. Then swap roles.',
        ],
      ],
      coaching: [
        'Słuchaj, czy obie stopy brzmią tak samo, i nie pozwalaj naciągać wyniku ostatnim susem.',
        'Listen for both feet sounding the same, and do not allow a last leap to make the count fit.',
      ],
    },
    {
      phase: 'technique',
      slug: 'r53-ladowanie-cicha-stopa',
      template: 'stations',
      title: ['Ciche lądowanie', 'Quiet landings'],
      summary: [
        'Małe skoki z zatrzymaniem uczą lądować miękko, z kolanami nad palcami stóp.',
        'Small hops with a held finish teach soft landings with the knees over the toes.',
      ],
      setup: [
        'Na murawie wyznacz cztery stacje, każdą z dwóch płaskich znaczników leżących 40 cm od siebie.',
        'Mark four stations on the infield, each with two flat markers 40 cm apart.',
      ],
      steps: [
        [
          'Skacz obunóż od znacznika do znacznika: na stacji 1 w przód, na 2 w prawo, na 3 w lewo, na 4 z ćwierćobrotem. Po każdym lądowaniu policz bez ruchu do trzech.',
          'Hop on both feet from marker to marker: forwards at station 1, to the right at 2, to the left at 3 and with a quarter turn at 4. After each landing hold still for a count of three.',
        ],
        [
          'Po 4 skokach przetruchtaj do następnej stacji. W drugim obiegu partner odwraca się plecami i sprawdza, czy słyszy twoje lądowanie.',
          'After 4 hops jog to the next station. On the second round a partner turns their back and listens for your landing.',
        ],
      ],
      coaching: [
        'Patrz od przodu i skróć skok każdemu, czyje kolana schodzą się do środka.',
        'Watch from the front and shorten the hop for anyone whose knees fall inwards.',
      ],
    },
    {
      phase: 'technique',
      slug: 'r53-przekazanie-paleczki-marsz',
      template: 'track',
      title: ['Pałeczka w marszu', 'Passing the baton at a walk'],
      summary: [
        'W marszu jest czas, by nauczyć się kolejności: hasło, ręka, pewny chwyt i dopiero puszczenie.',
        'At a walk there is time to learn the order: call, hand, firm grip and only then the release.',
      ],
      setup: [
        'Para staje przy pierwszym z dwóch pachołków odległych o 20 m, podający z pałeczką w prawej ręce o krok za partnerem i nieco z lewej.',
        'A pair stands at the first of two cones 20 m apart, the giver with the baton in the right hand, a step behind the partner and slightly to the left.',
      ],
      steps: [
        [
          'Idźcie równym tempem. Na hasło podającego „gotowe” odbierający wyciąga w tył otwartą lewą dłoń i zaciska ją, gdy poczuje pałeczkę.',
          'Walk at the same pace. When the giver calls “ready”, the receiver reaches back with an open left hand and closes it on feeling the baton.',
        ],
        [
          'Dojdźcie do pachołka, wróćcie obok toru i zamieńcie się miejscami. Każdy podaje 5 razy.',
          'Walk on to the cone, return beside the lane and change places. Each gives the baton 5 times.',
        ],
      ],
      coaching: [
        'Podający trzyma pałeczkę za dolny koniec i rusza ręką dopiero wtedy, gdy zobaczy dłoń partnera.',
        'The giver holds the baton by its lower end and moves it only on seeing the partner’s hand.',
      ],
    },
    {
      phase: 'tactics',
      slug: 'r53-tempo-na-odcinki',
      template: 'track',
      title: ['Plan na trzy odcinki', 'A plan for three sections'],
      summary: [
        'Marsz, trucht i znów marsz to pierwszy plan biegu, którego trzeba się trzymać bez względu na innych.',
        'Walk, jog and walk again is a first race plan, to be kept whatever the others do.',
      ],
      setup: [
        'Prostą 60 m między pachołkami podziel dwoma płaskimi znacznikami na trzy równe odcinki.',
        'Divide a 60 m straight between cones into three equal sections with two flat markers.',
      ],
      steps: [
        [
          'Powiedz plan na głos, a potem go wykonaj: pierwszy odcinek marszem, drugi truchtem, trzeci marszem. Kolejne osoby ruszają co 5 s.',
          'Say the plan aloud, then carry it out: walk the first section, jog the second and walk the third. Athletes leave 5 s apart.',
        ],
        [
          'Wróć po trawie i powtórz 2 razy bez podpowiedzi trenera. Po każdej próbie oceń, czy tempo zmieniało się dokładnie przy znacznikach.',
          'Return on the grass and do it twice more with no prompts from the coach. After each go, judge whether the pace changed exactly at the markers.',
        ],
      ],
      coaching: [
        'Doceń tego, kto przechodzi do marszu zgodnie z planem, choć ktoś obok jeszcze biegnie.',
        'Give credit to the one who drops to a walk as planned while someone alongside is still running.',
      ],
    },
    {
      phase: 'tactics',
      slug: 'r53-sztafeta-strefa-zmiany',
      template: 'track',
      title: ['Kiedy ruszyć w strefie zmian', 'When to go in the changeover zone'],
      summary: [
        'Para szuka takiej chwili startu, by pałeczka zmieniła rękę w truchcie i nikt nie musiał czekać.',
        'A pair looks for the moment to leave that lets the baton change hands at a jog with nobody waiting.',
      ],
      setup: [
        'Dwa pachołki wyznaczają strefę 15 m, odbierający stoi na jej początku, a podający z pałeczką 10 m wcześniej.',
        'Two cones mark a 15 m zone, with the receiver at its start and the giver 10 m back with the baton.',
      ],
      steps: [
        [
          'Podający nadbiega truchtem i 3 m przed partnerem woła „ruszaj”. Odbierający rusza, a na hasło „ręka” bierze pałeczkę, zanim minie drugi pachołek.',
          'The giver jogs in and calls “go” 3 m from the partner. The receiver sets off and, on the call “hand”, takes the baton before the second cone.',
        ],
        [
          'W drodze powrotnej ustalcie, czy wołać wcześniej, czy później. Po 3 próbach zamieńcie się rolami.',
          'On the way back decide whether to call earlier or later. Swap roles after 3 tries.',
        ],
      ],
      coaching: [
        'Gdy para na siebie wpada, hasło padło za późno, a gdy odbierający musi zwalniać – za wcześnie.',
        'If the pair bunches up the call came too late, and if the receiver has to slow down it came too early.',
      ],
    },
    {
      phase: 'conditioning',
      slug: 'r53-trucht-marsz-rozmowa',
      template: 'track',
      title: ['Trucht, marsz i rozmowa', 'Jog, walk and talk'],
      summary: [
        'Krótki trucht na zmianę z marszem buduje wytrzymałość w tempie, które nie przerywa rozmowy.',
        'Short jogs alternating with walks build stamina at a pace that does not interrupt a conversation.',
      ],
      setup: [
        'Pary stają przy pierwszym z dwóch pachołków oddalonych o 60 m, a droga powrotna prowadzi po murawie.',
        'Pairs stand at the first of two cones 60 m apart, and the way back leads over the infield.',
      ],
      steps: [
        [
          'Truchtajcie obok siebie do drugiego pachołka, a jedno z was opowiada przez ten czas o ulubionym filmie albo grze.',
          'Jog side by side to the second cone, while one of you talks about a favourite film or game.',
        ],
        [
          'Wróćcie marszem i ruszcie znowu; teraz opowiada druga osoba. Zróbcie 4–6 takich pętli.',
          'Walk back and set off again with the other one talking. Do 4–6 of these loops.',
        ],
      ],
      coaching: [
        'Para, która zamilkła, zwykle biegnie za szybko, więc następną pętlę niech zacznie wolniej.',
        'A pair that has gone quiet is usually running too fast, so have them begin the next loop more slowly.',
      ],
    },
    {
      phase: 'game',
      slug: 'r53-rytm-zespolu',
      template: 'track',
      title: ['Czwórka w jednej linii', 'Four in a line'],
      summary: [
        'Wygrywa nie najszybsza czwórka, lecz ta, która dojdzie do mety w najrówniejszym szeregu.',
        'The winning four is not the fastest but the one that reaches the finish in the straightest line.',
      ],
      setup: [
        'Czwórki stają w szeregu na sąsiednich torach przy pierwszym pachołku, 30 m od drugiego.',
        'Fours line up abreast in neighbouring lanes at the first cone, 30 m from the second.',
      ],
      steps: [
        [
          'Maszerujcie do drugiego pachołka bez trzymania się za ręce, licząc kroki na głos. Jeśli miniecie go równocześnie, macie punkt.',
          'Walk to the second cone without holding hands, counting the steps aloud. If you pass it at the same moment, you score a point.',
        ],
        [
          'Przejdźcie trasę jeszcze 4 razy, już bez słów. Za każdym razem tempo nadaje kto inny, a reszta dopasowuje się do niego.',
          'Walk it 4 more times, now in silence. A different person sets the pace each time and the rest match it.',
        ],
      ],
      coaching: [
        'Podpowiedz, by sąsiadów widzieć kątem oka, a krok dobrać do najniższej osoby.',
        'Suggest keeping neighbours in the corner of the eye and fitting the stride to the shortest person.',
      ],
    },
    {
      phase: 'game',
      slug: 'r53-zbieranie-znacznikow',
      template: 'track',
      title: ['Zbieranie znaczników', 'Marker harvest'],
      summary: [
        'Zespół przynosi znaczniki po jednym i sam dzieli między siebie bliższe i dalsze wyprawy.',
        'A team brings markers home one at a time and shares out the near and far trips for itself.',
      ],
      setup: [
        'Między pachołkami odległymi o 20 m rozłóż wzdłuż toru 12 płaskich znaczników dla każdego zespołu z 3–4 osób.',
        'Between cones 20 m apart spread 12 flat markers along a lane for each team of 3–4.',
      ],
      steps: [
        [
          'Potruchtaj do wybranego znacznika, zatrzymaj się, podnieś go i wróć sąsiednim, pustym torem. Następna osoba rusza po przybiciu piątki.',
          'Jog to a marker of your choice, stop, pick it up and return in the empty lane alongside. The next person leaves on a high five.',
        ],
        [
          'Gdy tor jest czysty, rozłóżcie znaczniki od nowa. Przed drugą rundą umówcie się, kto które bierze, żeby każdy przebiegł mniej więcej tyle samo.',
          'When the lane is clear, lay the markers out again. Before round two agree who takes which, so that everyone runs about the same distance.',
        ],
      ],
      coaching: [
        'Po znacznik schodzi się na ugiętych nogach i po zatrzymaniu, a nie skłonem w biegu.',
        'Pick a marker up by stopping and bending the legs, not by stooping on the run.',
      ],
    },
    {
      phase: 'cooldown',
      slug: 'r53-spacer-skala-wysilku',
      template: 'track',
      title: ['Spacer ze skalą wysiłku', 'A walk and an effort score'],
      summary: [
        'Po spokojnym okrążeniu każdy ocenia swoje zmęczenie od 1 do 5 i uczy się słuchać własnego ciała.',
        'After a calm lap everyone rates their effort from 1 to 5 and learns to listen to their own body.',
      ],
      setup: [
        'Grupa zbiera się na prostej przy pierwszym pachołku, a trener czeka na nią po okrążeniu przy drugim.',
        'The group gathers on the straight at the first cone, and the coach meets it after the lap at the second.',
      ],
      steps: [
        [
          'Przejdź spokojnie jedno okrążenie. Po drodze przypomnij sobie, co dziś było najłatwiejsze, a co najcięższe.',
          'Walk one easy lap. On the way think back to what was easiest today and what was hardest.',
        ],
        [
          'Przy pachołku zamknij oczy i pokaż na palcach, jaki był trening: 1 to bardzo lekki, 3 w sam raz, 5 bardzo ciężki.',
          'At the cone close your eyes and show on your fingers how the session felt: 1 is very easy, 3 about right and 5 very hard.',
        ],
      ],
      coaching: [
        'Nie oceniaj odpowiedzi, ale z każdym, kto pokazał 5, zamień słowo na osobności.',
        'Do not judge the answers, but have a quiet word with anyone who showed a 5.',
      ],
    },
  ],
});
