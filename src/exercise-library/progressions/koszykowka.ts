/*
 * Builds the closing basketball drills of the library and exports them as finished exercise
 * records. The whole work is one call, made when the module is loaded: the texts at the top are
 * copied into every drill, while each row brings its own title, setup, steps and coaching hint and
 * names a ready drawing. Rows run from warm-up through technique, tactics and conditioning to
 * games and the cool-down, and the exported array keeps that order. Ages, durations and group
 * sizes are not set here, since progressionDrills gives the same ones to all its drills.
 */
import { progressionDrills } from '../notation';

/**
 * The key selects the basketball surface and starts each id, as in
 * koszykowka.warmup.r53-oczy-nad-pilka. In each pair Polish comes first, and both versions need
 * editing together. The setups lean on the drawings: stations numbers its corners 1 to 4 clockwise
 * from the top left, which is the order the steps walk, triangle shows three players, and square
 * has two As facing two Bs. Before changing a template, or a row's choice of one, compare the
 * picture with the text. Equipment is a single text naming several things, so it makes one entry
 * in the record's list.
 */
export default progressionDrills('koszykowka', {
  equipment: ['piłki dobrane do wieku, pachołki i narzutki', 'balls to suit the age group, cones and bibs'],
  safety: [
    'Pod koszem nie leżą piłki i nikt tam nie czeka. Ćwiczymy bez kontaktu. Po piłkę po rzucie idziemy dopiero na sygnał trenera.',
    'Keep the area under the basket clear of balls and waiting players. There is no contact. Go for rebounds only on the coach’s signal.',
  ],
  easier: [
    'Skróć odległość i pozwól zatrzymać się z piłką w rękach przed następnym ruchem.',
    'Shorten the distance and allow a pause with the ball in the hands before the next move.',
  ],
  harder: [
    'Wprowadź słabszą rękę albo „cień”, który podąża za ćwiczącym, ale nie odbiera piłki.',
    'Bring in the weaker hand, or a “shadow” who follows the player without going for the ball.',
  ],
  drills: [
    {
      phase: 'warmup',
      slug: 'r53-oczy-nad-pilka',
      template: 'lane',
      title: ['Oczy nad piłką', 'Eyes above the ball'],
      summary: [
        'Kozłujący odczytuje liczby z palców partnera, więc uczy się czuć piłkę bez patrzenia na nią.',
        'The dribbler reads numbers off a partner’s fingers and so learns to feel the ball without looking at it.',
      ],
      setup: [
        'Para staje na końcach korytarza z czterech pachołków: A z piłką, B przodem do niego.',
        'A pair stands at the ends of a lane of four cones, A with the ball and B facing A.',
      ],
      steps: [
        [
          'A idzie z kozłem w stronę B, który co dwie sekundy pokazuje inną liczbę palców. A mówi każdą liczbę na głos.',
          'A walks towards B dribbling, while B shows a different number of fingers every two seconds. A says each number aloud.',
        ],
        [
          'Po piątej liczbie A zatrzymuje się, podaje do B i wraca na miejsce; teraz kozłuje B. Każdy robi po 3 przejścia prawą i lewą ręką.',
          'After the fifth number A stops, passes to B and goes back; now B dribbles. Each has 3 turns with the right hand and 3 with the left.',
        ],
      ],
      coaching: [
        'Zgubiona piłka przy podniesionej głowie to lepsza próba niż równy kozioł ze wzrokiem w podłodze.',
        'A ball lost with the head up is a better attempt than a tidy dribble with eyes on the floor.',
      ],
    },
    {
      phase: 'warmup',
      slug: 'r53-lustro-praca-stop',
      template: 'lane',
      title: ['Stopy w lustrze', 'Mirror feet'],
      summary: [
        'Jeden prowadzi krokiem dostawnym, drugi jest jego odbiciem i zatrzymuje się w tej samej chwili.',
        'One leads with side steps while the other is the reflection and stops at the very same moment.',
      ],
      setup: [
        'A z piłką w rękach i B stają twarzą do siebie w korytarzu z pachołków, w odległości wygodnego podania.',
        'A, holding the ball, and B face each other in a lane of cones, a comfortable pass apart.',
      ],
      steps: [
        [
          'A przesuwa się krokiem dostawnym od brzegu do brzegu korytarza i znienacka staje. B stara się cały czas być dokładnie naprzeciwko.',
          'A side-steps from one edge of the lane to the other and stops without warning. B tries to stay exactly opposite throughout.',
        ],
        [
          'Po trzecim zatrzymaniu A podaje piłkę, a z nią prowadzenie. Każdy prowadzi 5 razy, za każdym razem nieco żwawiej.',
          'After the third stop A passes the ball, and the lead goes with it. Each leads 5 times, a little more briskly every time.',
        ],
      ],
      coaching: [
        'Po zatrzymaniu obie stopy stoją szeroko, a tułów się nie chwieje; jeśli „lustro” nie nadąża, zwolnij prowadzącego.',
        'At each stop both feet are wide and the trunk does not sway; if the “mirror” cannot keep up, slow the leader down.',
      ],
    },
    {
      phase: 'technique',
      slug: 'r53-podanie-do-celu',
      template: 'lane',
      title: ['Podanie w otwartą dłoń', 'Pass to the open palm'],
      summary: [
        'Uniesiona dłoń partnera wskazuje, dokąd dokładnie ma dolecieć podanie oburącz.',
        'A partner’s raised palm shows exactly where the two-handed pass has to arrive.',
      ],
      setup: [
        'Każda para ma piłkę i własny korytarz z pachołków, w którym A i B stają 4 m od siebie.',
        'Each pair has a ball and its own lane of cones, in which A and B stand 4 m apart.',
      ],
      steps: [
        [
          'B unosi dłoń obok prawego lub lewego barku. A robi krok i podaje oburącz prosto w nią, a B dokłada drugą rękę i łapie.',
          'B raises a palm beside the right or left shoulder. A steps and passes two-handed straight at it, and B brings the other hand across to catch.',
        ],
        [
          'Teraz cel pokazuje A. Liczcie podania złapane bez ruszania stóp; po dziesięciu cofnijcie się o pół kroku.',
          'Now A shows the target. Count the passes caught without moving the feet; after ten, move half a step back.',
        ],
      ],
      coaching: [
        'Po podaniu palce obu rąk powinny wskazywać dłoń partnera, bo piłka leci tam, gdzie kończy się ruch.',
        'After the pass the fingers of both hands should point at the partner’s palm, because the ball goes where the movement ends.',
      ],
    },
    {
      phase: 'technique',
      slug: 'r53-kozlowanie-bramka',
      template: 'stations',
      title: ['Zmiana ręki w bramce', 'Change hands at the gate'],
      summary: [
        'Marsz z kozłem przez cztery bramki daje czas, by każdą zmianę ręki zrobić nisko i dokładnie.',
        'A walking dribble through four gates leaves time to make every change of hands low and tidy.',
      ],
      setup: [
        'W rogach prostokąta (1–4) ustaw bramki z dwóch pachołków, szerokie na 1,5 m, i rozdziel między nie graczy z piłkami.',
        'Set a gate of two cones, 1.5 m wide, at each corner of a rectangle (1–4) and share the players out among them, each with a ball.',
      ],
      steps: [
        [
          'Idź od bramki 1 do 2, kozłując prawą ręką. W bramce ugnij kolana i jednym kozłem przed sobą przełóż piłkę do lewej.',
          'Walk from gate 1 to gate 2, dribbling with the right hand. In the gate bend your knees and switch to the left with one bounce in front of you.',
        ],
        [
          'Zmieniaj rękę w każdej następnej bramce, trzymając 3 m odstępu od poprzednika. Po trzech okrążeniach cała grupa zawraca.',
          'Change hands in every gate that follows, keeping 3 m behind the player ahead. After three laps the whole group turns round.',
        ],
      ],
      coaching: [
        'Ręka przejmująca czeka nisko, zanim piłka się odbije, a kozioł rysuje literę V przed stopami.',
        'The receiving hand is waiting low before the ball lands, and the bounce draws a V in front of the feet.',
      ],
    },
    {
      phase: 'technique',
      slug: 'r53-pivot-dwie-drogi',
      template: 'triangle',
      title: ['Piwot i dwie drogi podania', 'One pivot, two ways to pass'],
      summary: [
        'Obrót na jednej stopie otwiera podanie do każdego z dwóch partnerów bez błędu kroków.',
        'Turning on one foot opens a pass to either of two partners without travelling.',
      ],
      setup: [
        'Trójka z jedną piłką staje w trójkącie o boku 4–5 m, a każdy wybiera na podłodze linię lub punkt dla swojej stopy obrotu.',
        'Three players with one ball form a triangle with 4–5 m sides, and each picks a line or spot on the floor for their pivot foot.',
      ],
      steps: [
        [
          'Z piłką pod brodą i stopą na swoim punkcie obróć się do jednego partnera, potem do drugiego. Podaj temu, który pokaże dłonie.',
          'With the ball under your chin and a foot on your spot, pivot to one partner and then the other. Pass to the one who shows their hands.',
        ],
        [
          'Odbierający robi to samo, a po swoim podaniu podbiega przybić piątkę trzeciemu i wraca. Po 2 minutach wszyscy zmieniają stopę obrotu.',
          'The receiver does the same and, after passing, jogs over to high-five the third player and returns. After 2 minutes everyone changes pivot foot.',
        ],
      ],
      coaching: [
        'Obrót odbywa się na przodzie stopy, z uniesioną piętą, żeby kolano skręcało razem ze stopą.',
        'The turn is made on the ball of the foot with the heel up, so that the knee turns with the foot.',
      ],
    },
    {
      phase: 'technique',
      slug: 'r53-rzut-blisko-rownowaga',
      template: 'stations',
      title: ['Bliski rzut w równowadze', 'A balanced shot from close in'],
      summary: [
        'Rzut z małej odległości liczy się wtedy, gdy gracz potrafi po nim ustać bez ruchu.',
        'A short shot counts when the player can stand perfectly still after it.',
      ],
      setup: [
        'Wyznacz cztery stanowiska, po dwa przy każdym koszu, 2 m od obręczy, i ustaw przy nich graczy z piłkami; rysunek pokazuje tylko ogólny układ.',
        'Mark four stations, two at each basket and 2 m from the rim, and place players with balls at them; the picture shows only the general layout.',
      ],
      steps: [
        [
          'Pierwsi ze stanowisk rzucają po kolei i zostają na dwie sekundy z ręką w górze. Po piłki idą dopiero na hasło „zbiórka”.',
          'The first players at the stations shoot one after another and hold the arm up for two seconds. They fetch the balls only on the call “rebound”.',
        ],
        [
          'Za utrzymaną równowagę jest punkt, za trafienie drugi. Gdy każdy rzuci 3 razy, grupy przechodzą z 1 na 2, z 2 na 3 i tak dalej.',
          'Holding your balance earns one point and a basket another. When everyone has had 3 shots, the groups move from 1 to 2, from 2 to 3 and so on.',
        ],
      ],
      coaching: [
        'Kto po rzucie musi zrobić krok do przodu, pcha piłkę tułowiem i powinien mocniej ugiąć nogi albo podejść bliżej.',
        'A player who has to step forwards after the shot is pushing with the trunk and should bend the legs more or move closer.',
      ],
    },
    {
      phase: 'tactics',
      slug: 'r53-podaj-odejdz-wroc',
      template: 'triangle',
      title: ['Podaj, odejdź, wróć do gry', 'Pass, move, be ready again'],
      summary: [
        'Podający zmienia miejsce, a trzeci gracz wypełnia lukę, dzięki czemu piłka zawsze ma dwie drogi.',
        'The passer moves and the third player fills the gap, so the ball always has two places to go.',
      ],
      setup: [
        'Trzy pachołki co 5 m tworzą trójkąt, przy każdym stoi gracz, a jeden z nich ma piłkę.',
        'Three cones 5 m apart form a triangle, with a player at each and one of them holding the ball.',
      ],
      steps: [
        [
          'Podaj do jednego partnera i przebiegnij do pachołka drugiego. Ten w tej samej chwili rusza na miejsce, które właśnie się zwolniło.',
          'Pass to one partner and run to the other one’s cone. That player sets off at the same moment for the spot you have just left.',
        ],
        [
          'Gracz z piłką czeka, aż obaj pokażą dłonie, podaje i sam odchodzi. Zróbcie 10 podań w marszu i dwie serie po 10 w truchcie, mijając się prawym barkiem.',
          'The new holder waits until both show their hands, passes and moves in turn. Make 10 passes walking and two sets of 10 jogging, going by each other right shoulder to right shoulder.',
        ],
      ],
      coaching: [
        'Pierwszy krok następuje zaraz po wypuszczeniu piłki, a biegnący ani na chwilę nie odwraca się do niej plecami.',
        'The first step comes as soon as the ball is released, and the runner never turns their back on it.',
      ],
    },
    {
      phase: 'tactics',
      slug: 'r53-dwoje-na-jednego-cien',
      template: 'triangle',
      title: ['Dwoje przeciw cieniowi', 'Two against a shadow'],
      summary: [
        'Obrońca, który tylko chodzi, daje atakującym czas, by zobaczyli, którędy podać.',
        'A defender who only walks gives the attackers time to see which way to pass.',
      ],
      setup: [
        'Dwoje atakujących z piłką staje 5 m od siebie, a trzeci gracz zakłada narzutkę i zaczyna z boku jako „cień”.',
        'Two attackers with a ball stand 5 m apart, and a third player puts on a bib and starts to one side as the “shadow”.',
      ],
      steps: [
        [
          'Cień wchodzi marszem między atakujących z rękami w górze albo w dole i nie przechwytuje. Przy rękach w górze podaj kozłem, przy opuszczonych – górą.',
          'The shadow walks in between the attackers with arms either up or down and does not intercept. If the arms are up, bounce the pass; if they are down, go over the top.',
        ],
        [
          'Gdy cień całkiem zasłoni drogę, partner bez piłki odbiega w bok, aż znów ją zobaczy. Po 8 podaniach cieniem zostaje następna osoba.',
          'When the shadow blocks the way completely, the partner without the ball moves aside until they can see it again. After 8 passes the next player becomes the shadow.',
        ],
      ],
      coaching: [
        'Pytaj „Dlaczego tędy?”, bo podanie ma wynikać z ustawienia obrońcy, a nie z przyzwyczajenia.',
        'Ask “Why that way?”, because the pass should follow from where the defender is and not from habit.',
      ],
    },
    {
      phase: 'conditioning',
      slug: 'r53-kroki-reakcja-chwyt',
      template: 'stations',
      title: ['Cztery kroki, stop i chwyt', 'Four steps, stop and catch'],
      summary: [
        'Krótkie odcinki krokiem dostawnym wzmacniają nogi i uczą stanąć pewnie, zanim nadleci piłka.',
        'Short spells of side steps strengthen the legs and teach a firm stop before the ball arrives.',
      ],
      setup: [
        'Przy każdym z czterech pachołków (1–4) ćwiczą jedna lub dwie pary, w których podający stoi z piłką 3 m przed partnerem.',
        'One or two pairs work at each of four cones (1–4), the passer standing with the ball 3 m in front of the partner.',
      ],
      steps: [
        [
          'Zrób cztery kroki dostawne w stronę następnego pachołka, zatrzymaj się nisko i pokaż dłonie. Złap podanie, odegraj je i tak samo wróć.',
          'Take four side steps towards the next cone, stop low and show your hands. Catch the pass, return it and come back the same way.',
        ],
        [
          'Po 30 sekundach zamieńcie się rolami. Gdy oboje skończycie, przejdźcie marszem do kolejnego pachołka, aż odwiedzicie wszystkie.',
          'Swap roles after 30 seconds. When you have both had a turn, walk on to the next cone until you have visited them all.',
        ],
      ],
      coaching: [
        'Podający wypuszcza piłkę dopiero wtedy, gdy stopy partnera znieruchomieją.',
        'The passer lets the ball go only once the partner’s feet are still.',
      ],
    },
    {
      phase: 'game',
      slug: 'r53-wszyscy-dotykaja',
      template: 'triangle',
      title: ['Piłka u każdego', 'Everyone gets a touch'],
      summary: [
        'Trójka zdobywa punkt tylko wtedy, gdy piłka przejdzie przez ręce wszystkich, więc nikt nie stoi z boku.',
        'A trio scores only when the ball has been through everyone’s hands, so nobody is left out.',
      ],
      setup: [
        'Każda trójka dostaje piłkę i własny kawałek boiska, na którym ustawia się w trójkąt o boku co najmniej 4 m.',
        'Each trio gets a ball and its own patch of court, where it forms a triangle with sides of at least 4 m.',
      ],
      steps: [
        [
          'Podawajcie bez kozłowania, a po każdym podaniu przebiegnijcie w nowe miejsce. Punkt jest wtedy, gdy cała trójka po kolei czysto złapie piłkę.',
          'Pass without dribbling and run to a new spot after every pass. You score when all three catch the ball cleanly in a row.',
        ],
        [
          'Upuszczona piłka przerywa serię, ale nie odbiera punktów. Zagrajcie 4 rundy po minucie i w każdej spróbujcie poprawić własny wynik.',
          'A dropped ball breaks the sequence but costs no points. Play 4 one-minute rounds and try to better your own score in each.',
        ],
      ],
      coaching: [
        'Chwal tych, którzy wołają partnera po imieniu i dopasowują siłę podania do tego, kto łapie.',
        'Praise those who call their partner’s name and match the pace of the pass to whoever is catching.',
      ],
    },
    {
      phase: 'game',
      slug: 'r53-chron-pilke-bez-kontaktu',
      template: 'square',
      title: ['Chroń piłkę bez kontaktu', 'Protect the ball without contact'],
      summary: [
        'Gracz z piłką obraca się tak, by jego ciało było zawsze między nią a krążącym rywalem.',
        'The holder pivots so that their body is always between the ball and a circling opponent.',
      ],
      setup: [
        'W kwadracie z pachołków stają dwie pary: A z jedną piłką, a naprzeciw nich B w narzutkach.',
        'Two pairs stand in a square of cones: the As with one ball and the Bs opposite them in bibs.',
      ],
      steps: [
        [
          'Bliższy B podchodzi do gracza z piłką i obchodzi go marszem na długość ręki, próbując stanąć na wprost piłki. A przez 4 sekundy odwraca się od niego piwotem.',
          'The nearer B approaches the holder and walks round at arm’s length, trying to get in front of the ball. A pivots away for 4 seconds.',
        ],
        [
          'Jeśli A zasłoni piłkę i celnie poda partnerowi, para ma punkt, a do akcji rusza drugi B. Po 6 próbach pary zamieniają się rolami.',
          'If A keeps the ball covered and finds the partner with a pass, the pair scores and the other B steps in. The pairs swap roles after 6 tries.',
        ],
      ],
      coaching: [
        'Piłka jest przy dalszym biodrze, a głowa wysoko, bo skulony gracz nie zobaczy partnera.',
        'The ball sits by the far hip and the head stays up, because a hunched player cannot see their partner.',
      ],
    },
    {
      phase: 'cooldown',
      slug: 'r53-oddech-i-podanie',
      template: 'lane',
      title: ['Oddech i miękkie podanie', 'A breath and a soft pass'],
      summary: [
        'Wolny marsz z lekkimi podaniami uspokaja oddech i daje chwilę, by zapamiętać najlepszą wskazówkę dnia.',
        'A slow walk with gentle passes settles the breathing and gives a moment to remember the best tip of the day.',
      ],
      setup: [
        'Partnerzy z jedną piłką stają naprzeciw siebie na końcach korytarza z pachołków.',
        'Partners with one ball face each other from the ends of a lane of cones.',
      ],
      steps: [
        [
          'Idźcie powoli ku sobie, podając miękko kozłem: wdech przy chwycie, długi wydech przy podaniu. Gdy się spotkacie, wróćcie spacerem na końce.',
          'Walk slowly towards each other making soft bounce passes: breathe in on the catch and slowly out on the pass. When you meet, stroll back to the ends.',
        ],
        [
          'Przy czwartym spotkaniu zatrzymajcie się. Kto trzyma piłkę, mówi, która wskazówka najbardziej mu dziś pomogła, i oddaje ją partnerowi.',
          'Stop when you meet for the fourth time. Whoever holds the ball says which tip helped most today, then hands it to the partner.',
        ],
      ],
      coaching: [
        'Posłuchaj kilku par, a dowiesz się, które twoje słowa naprawdę zostały w głowach.',
        'Listen in on a few pairs and you will learn which of your words really stuck.',
      ],
    },
  ],
});
