/*
 * Supplies a football progression as data, passing one object literal to progressionDrills under
 * the key 'pilka-nozna' and exporting the result as the module's default. Wording is held in
 * Polish-then-English pairs, with steps being a list of such pairs. The equipment, safety, easier
 * and harder entries stand outside the drill list and are worded to suit the session as a whole.
 * Drills go from warm-up to cool-down, and the habit of looking up before receiving, introduced in
 * the first, is what the closing walk asks players to recall.
 */
import { progressionDrills } from '../notation';

/**
 * A drill's template and its wording must change together. Lane and square drills name sides A and
 * B, triangle drills speak of three players, and stations drills refer to numbers 1–4; the last
 * game even mentions players "as drawn". The shared safety text forbids tackling, heading and
 * pushing, so opponents in the drills only walk across, block the way or intercept passes, and any
 * new drill has to fit that. Keep numbers equal in both languages and recheck what follows from
 * them: five cones 60 cm apart leave four gaps over 2.4 m, so a sixth cone adds a gap and
 * lengthens the row to 3 m.
 */
export default progressionDrills('pilka-nozna', {
  equipment: ['piłki, pachołki i narzutki', 'balls, cones and bibs'],
  safety: [
    'Sprawdź murawę i zostaw co najmniej 3 m między grupami. Nie wolno atakować nóg rywala, grać głową ani popychać. Każda bramka na boisku musi być zakotwiczona.',
    'Check the pitch and leave at least 3 m between groups. Tackling, heading and pushing are not allowed. Every goal on the pitch must be anchored.',
  ],
  easier: [
    'Skróć podania o połowę i pozwól ćwiczyć bez nacisku rywala i czasu.',
    'Halve the passing distances and take away any pressure from opponents or the clock.',
  ],
  harder: [
    'Dodaj biernego obrońcę, który zasłania jedną drogę, ale nie odbiera piłki.',
    'Add a passive defender who blocks one route but does not take the ball.',
  ],
  drills: [
    {
      phase: 'warmup',
      slug: 'r53-skan-przed-kontaktem',
      template: 'lane',
      title: ['Spójrz, zanim dotkniesz piłki', 'Look before you touch'],
      summary: [
        'Odczytywanie kolorów podczas prowadzenia uczy podnosić wzrok między kolejnymi dotknięciami piłki.',
        'Reading colours on the dribble teaches players to look up between touches.',
      ],
      setup: [
        'W korytarzu 12 × 5 m A staje z piłką na jednym końcu, a B na drugim, z dwiema narzutkami w różnych kolorach za plecami.',
        'In a 12 × 5 m lane, A stands at one end with a ball and B at the other, hiding two bibs of different colours behind their back.',
      ],
      steps: [
        [
          'A powoli prowadzi piłkę w stronę B, który co 2–3 sekundy pokazuje jedną z narzutek. A nazywa kolor, zanim znów dotknie piłki.',
          'A dribbles slowly towards B, who shows one of the bibs every 2–3 seconds. A names the colour before touching the ball again.',
        ],
        [
          'Po trzecim kolorze A podaje do B i wraca na start, a B odsyła piłkę. Po 4 przejściach zamieńcie się rolami.',
          'After the third colour A passes to B and returns to the start, and B sends the ball back. Swap roles after 4 runs.',
        ],
      ],
      coaching: [
        'Czas na spojrzenie jest tuż po dotknięciu, więc kto nie zdąża, niech prowadzi wolniej i lżej.',
        'The time to look is just after a touch, so anyone who cannot manage it should dribble more slowly and softly.',
      ],
    },
    {
      phase: 'warmup',
      slug: 'r53-bramki-na-kolor',
      template: 'square',
      title: ['Bramki na kolor', 'Colour gates'],
      summary: [
        'Na hasło trzeba odnaleźć właściwą bramkę i doprowadzić do niej piłkę, nie wpadając na nikogo.',
        'On a call, players find the right gate and dribble to it without bumping into anyone.',
      ],
      setup: [
        'Każdy bok kwadratu 12 × 12 m to bramka między dwoma pachołkami, oznaczona narzutką innego koloru; w środku pary A i B mają po jednej piłce.',
        'Each side of a 12 × 12 m square is a gate between two cones, marked with a bib of its own colour; inside, pairs A and B have a ball each.',
      ],
      steps: [
        [
          'Partnerzy truchtają i podają do siebie. Gdy trener zawoła kolor, ten, kto ma piłkę, przeprowadza ją przez wskazaną bramkę i zatrzymuje podeszwą.',
          'Partners jog and pass to each other. When the coach calls a colour, whoever has the ball dribbles through that gate and stops it with the sole.',
        ],
        [
          'Potem podaje do partnera i wraca do kwadratu. Zróbcie 3 rundy po 6 haseł, a przed ostatnią zamieńcie kolory miejscami.',
          'They then pass to their partner and come back in. Play 3 rounds of 6 calls, moving the colours around before the last one.',
        ],
      ],
      coaching: [
        'Chwal tych, którzy przed ruszeniem sprawdzają, którędy jedzie druga para, i wybierają wolną część bramki.',
        'Praise those who check where the other pair is going before they set off, and choose the free part of the gate.',
      ],
    },
    {
      phase: 'technique',
      slug: 'r53-otwarta-pozycja',
      template: 'triangle',
      title: ['Otwarta pozycja', 'An open stance'],
      summary: [
        'Biodra ustawione przed przyjęciem sprawiają, że już pierwszy kontakt kieruje piłkę do następnego partnera.',
        'Setting the hips before the ball arrives lets the first touch take it towards the next partner.',
      ],
      setup: [
        'Trójka z jedną piłką staje w trójkącie o boku 8 m.',
        'Three players with one ball form a triangle with 8 m sides.',
      ],
      steps: [
        [
          'Pierwsza osoba podaje do drugiej. Ta ustawia się tak, by widzieć oboje partnerów, przyjmuje dalszą nogą i rusza za piłką w stronę trzeciej.',
          'The first player passes to the second, who stands so as to see both partners, receives with the far foot and follows the ball towards the third.',
        ],
        [
          'Po dwóch krokach podaje i wraca na swój róg, a trzecia osoba robi to samo. Po 8 okrążeniach piłki zmieńcie kierunek.',
          'After two steps they pass and return to their corner, and the third player does the same. Reverse direction after 8 laps of the ball.',
        ],
      ],
      coaching: [
        'Sprawdzaj ustawienie, zanim piłka dotrze: pępek ma wskazywać środek trójkąta, a nie podającego.',
        'Check the stance before the ball arrives: the belly button should point to the middle of the triangle, not at the passer.',
      ],
    },
    {
      phase: 'technique',
      slug: 'r53-podanie-po-odejsciu',
      template: 'lane',
      title: ['Dwa kroki po podanie', 'Two steps to get the pass'],
      summary: [
        'Krótkie odejście w bok pokazuje partnerowi, kiedy i dokąd zagrać.',
        'A short move to the side shows a partner when and where to pass.',
      ],
      setup: [
        'A z piłką i B stają naprzeciw siebie na końcach korytarza 10 × 5 m.',
        'A, with the ball, and B face each other from the ends of a 10 × 5 m lane.',
      ],
      steps: [
        [
          'Gdy A podniesie głowę, B robi dwa szybkie kroki w stronę jednego ze swoich pachołków i wskazuje dłonią, gdzie chce piłkę. A podaje właśnie tam.',
          'When A looks up, B takes two quick steps towards one of the cones at that end and points to where the ball is wanted. A passes to that spot.',
        ],
        [
          'B przyjmuje, wraca z piłką na środek i teraz A odchodzi w bok. Wykonajcie 3 serie po 10 podań, wybierając obie strony.',
          'B controls the ball and brings it back to the middle, and now A moves aside. Do 3 sets of 10 passes, using both sides.',
        ],
      ],
      coaching: [
        'Najpierw kontakt wzrokowy, potem ruch, na końcu podanie – kto odchodzi za wcześnie, znów czeka na piłkę w miejscu.',
        'Eye contact comes first, then the move, then the pass – a player who goes too early ends up waiting for the ball again.',
      ],
    },
    {
      phase: 'technique',
      slug: 'r53-zwod-stop-tempo',
      template: 'stations',
      title: ['Stop i ucieczka w bok', 'Stop and slip away'],
      summary: [
        'Najprostszy zwód: nagłe zatrzymanie piłki podeszwą i szybkie wyjście w bok.',
        'The simplest feint of all: a sudden stop with the sole and a quick exit to the side.',
      ],
      setup: [
        'Cztery pachołki tworzą kwadrat o boku 8 m ze stacjami 1–4, a przy każdej zaczyna jedna osoba z piłką.',
        'Four cones make an 8 m square with stations 1–4, and one player starts at each with a ball.',
      ],
      steps: [
        [
          'Prowadź piłkę spokojnie od stacji 1 do 2. Krok przed pachołkiem zatrzymaj ją podeszwą, jakby akcja się skończyła.',
          'Dribble gently from station 1 to 2. A step before the cone, stop the ball with your sole as if the move were over.',
        ],
        [
          'Wypchnij ją zewnętrzną częścią stopy w bok, ku stacji 3, i przyspiesz na trzy kroki. Tak samo miń pozostałe stacje; po 3 okrążeniach wszyscy zmieniają kierunek i nogę.',
          'Push it sideways towards station 3 with the outside of your foot and speed up for three steps. Do the same at every station; after 3 laps everyone changes direction and foot.',
        ],
      ],
      coaching: [
        'Noga postawna ma być ugięta już przy zatrzymaniu, bo z prostej nie da się szybko odepchnąć.',
        'The standing leg should already be bent at the stop, because nobody can push off quickly from a straight one.',
      ],
    },
    {
      phase: 'tactics',
      slug: 'r53-trzeci-zawodnik',
      template: 'triangle',
      title: ['Podanie do trzeciego', 'Finding the third player'],
      summary: [
        'Gdy dwie osoby wymieniają piłkę, trzecia wybiega na wolne miejsce i dostaje następne podanie.',
        'While two players exchange the ball, the third moves into space for the next pass.',
      ],
      setup: [
        'Trzy osoby stają w trójkącie, 8–10 m od siebie, i ustalają, która jest pierwsza, druga i trzecia.',
        'Three players stand in a triangle 8–10 m apart and agree who is first, second and third.',
      ],
      steps: [
        [
          'Pierwsza osoba podaje do drugiej. Kiedy piłka się toczy, trzecia odbiega o 3–4 m na wolne miejsce, w którym druga ją widzi.',
          'The first player passes to the second. While the ball is rolling, the third runs 3–4 m into a space where the second can see them.',
        ],
        [
          'Druga zagrywa jej na dobieg i biegnie na zwolniony róg. Odbudujcie trójkąt i zacznijcie od osoby z piłką; powtórzcie akcję 12 razy.',
          'The second plays the ball into their path and runs to the corner they have left. Rebuild the triangle and start from whoever has the ball; repeat 12 times.',
        ],
      ],
      coaching: [
        'Patrz na osobę bez piłki: ma ruszyć razem z pierwszym podaniem, a nie dopiero po przyjęciu.',
        'Watch the player off the ball: they should set off with the first pass, not after it has been controlled.',
      ],
    },
    {
      phase: 'tactics',
      slug: 'r53-dwie-bramki-wybor',
      template: 'square',
      title: ['Która bramka jest wolna?', 'Which gate is open?'],
      summary: [
        'Atakujący czeka na ruch obrońcy i wybiera bramkę, którą ten zostawił.',
        'The attacker waits for the defender to move and takes the gate that has been left.',
      ],
      setup: [
        'Para A staje z piłką na jednym boku kwadratu 12 × 12 m, a para B przy przeciwnych rogach, z których każdy jest bramką szeroką na 2 m.',
        'Pair A stands with a ball on one side of a 12 × 12 m square and pair B by the opposite corners, each of which is a gate 2 m wide.',
      ],
      steps: [
        [
          'A podaje do partnera, a ten rusza z piłką środkiem. Jeden z B wychodzi przed bramki i marszem zasłania wybraną; drugi czeka z boku na swoją kolej.',
          'One A passes to the other, who dribbles up the middle. One B steps in front of the gates and walks across to block one; the other stands aside and waits their turn.',
        ],
        [
          'Atakujący skręca do wolnej bramki i przeprowadza przez nią piłkę. Partnerzy zmieniają się co akcję, a po 6 akcjach pary zamieniają się rolami.',
          'The attacker turns to the open gate and dribbles through it. Partners alternate each time, and the pairs swap roles after 6 attacks.',
        ],
      ],
      coaching: [
        'Kto wybiera bramkę już na starcie, niech jedzie prosto na obrońcę i skręci dopiero po jego kroku.',
        'Anyone who picks a gate at the start should head straight for the defender and turn only after they have moved.',
      ],
    },
    {
      phase: 'tactics',
      slug: 'r53-wsparcie-po-stracie',
      template: 'triangle',
      title: ['Nowa piłka, nowe wsparcie', 'New ball, new support'],
      summary: [
        'Po stracie piłki trójka od razu ustawia się wokół następnej tak, by były dwie drogi podania.',
        'When one ball is lost, the three reshape at once around the next so that there are two ways to pass.',
      ],
      setup: [
        'Trójka podaje w trójkącie o boku 8 m, a trener stoi obok z zapasowymi piłkami.',
        'Three players pass in a triangle with 8 m sides while the coach stands nearby with spare balls.',
      ],
      steps: [
        [
          'Na hasło „strata!” zatrzymajcie piłkę i ją zostawcie. Trener toczy nową kilka metrów dalej, a najbliższa osoba woła „moja!” i do niej dobiega.',
          'On the call “lost!” stop the ball and leave it. The coach rolls a new one a few metres away, and the nearest player calls “mine!” and runs to it.',
        ],
        [
          'Pozostałe dwie ustawiają się po skosie, z lewej i z prawej, 6–8 m od piłki. Wymieńcie 3 podania i oddajcie starą piłkę trenerowi; powtórzcie to 8 razy.',
          'The other two take up angles to the left and right, 6–8 m from the ball. Make 3 passes and return the old ball to the coach; repeat 8 times.',
        ],
      ],
      coaching: [
        'Jeśli trójka stanie w jednej linii, zatrzymaj ją i zapytaj, kto jednym ruchem może odtworzyć trójkąt.',
        'If the three end up in a line, freeze them and ask who can restore the triangle with one move.',
      ],
    },
    {
      phase: 'conditioning',
      slug: 'r53-rytm-kroki-pilka',
      template: 'stations',
      title: ['Rytm kroków i odegranie', 'Step in rhythm, pass it back'],
      summary: [
        'Równe kroki bokiem nad znacznikami kończą się odegraniem, do którego trzeba zachować równowagę.',
        'Even side steps over markers end in a return pass that calls for good balance.',
      ],
      setup: [
        'Między stacjami 1 i 2 oraz 3 i 4 połóż po pięć płaskich pachołków co 60 cm, a przy stacjach 2 i 4 postaw podających z piłkami.',
        'Lay five flat cones 60 cm apart between stations 1 and 2 and again between 3 and 4, and put a server with a ball at 2 and at 4.',
      ],
      steps: [
        [
          'Przejdź bokiem od stacji 1 do 2, stawiając obie stopy w każdej przerwie. Za ostatnim pachołkiem odegraj piłkę, którą podający toczy ci pod nogi.',
          'Go sideways from station 1 to 2, putting both feet in every gap. Past the last cone, pass back the ball that the server rolls to you.',
        ],
        [
          'Przemaszeruj do stacji 3 i powtórz to drugim bokiem w drodze do 4. Po 4 okrążeniach zamień się z podającym.',
          'Walk to station 3 and repeat on the way to 4, leading with the other side. Swap with a server after 4 laps.',
        ],
      ],
      coaching: [
        'Stopy nie mogą się krzyżować, a podający zagrywa dopiero wtedy, gdy obie miną ostatni pachołek.',
        'The feet must not cross, and the server plays the ball only once both are past the last cone.',
      ],
    },
    {
      phase: 'game',
      slug: 'r53-trzy-podania-punkt',
      template: 'triangle',
      title: ['Trzy podania, jeden punkt', 'Three passes, one point'],
      summary: [
        'Trójka punktuje tylko wtedy, gdy piłki dotknie każdy, więc nikt nie zostaje poza grą.',
        'A trio scores only when everyone has touched the ball, so nobody is left out.',
      ],
      setup: [
        'Każda trójka ma piłkę i własne pole 12 × 12 m, na którym ustawia się w szeroki trójkąt.',
        'Each trio has a ball and its own 12 × 12 m area, where it spreads into a wide triangle.',
      ],
      steps: [
        [
          'Podawajcie na co najmniej 5 m i po każdym zagraniu przebiegajcie w inne miejsce. Trzy kolejne podania, po jednym od każdej osoby, dają punkt.',
          'Pass over at least 5 m and run to a new spot after every pass. Three passes in a row, one from each player, score a point.',
        ],
        [
          'Piłka poza polem przerywa serię, ale zdobyte punkty zostają. Zagrajcie 3 rundy po 90 sekund i w każdej spróbujcie pobić własny wynik.',
          'A ball out of the area breaks the sequence, but points already won stay. Play 3 rounds of 90 seconds and try to beat your own score each time.',
        ],
      ],
      coaching: [
        'Gdy pośpiech psuje podania, każ najpierw zawołać imię partnera i poczekać, aż spojrzy.',
        'When haste spoils the passing, have players call their partner’s name and wait for a look first.',
      ],
    },
    {
      phase: 'game',
      slug: 'r53-zmiana-kierunku-gry',
      template: 'square',
      title: ['Stop! Gramy w drugą stronę', 'Stop! Attack the other way'],
      summary: [
        'Gra trójek, w której hasło odwraca kierunek ataku i zmusza do rozejrzenia się od nowa.',
        'A three-a-side game in which a call reverses the attack and makes everyone look around afresh.',
      ],
      setup: [
        'Na polu 18 × 18 m zespoły A i B grają po troje (w małej grupie po dwoje, jak na rysunku) i atakują przeciwne linie końcowe.',
        'In an 18 × 18 m area, teams A and B play three-a-side (two-a-side in a small group, as drawn) and attack opposite end lines.',
      ],
      steps: [
        [
          'Punkt zdobywa się, zatrzymując piłkę podeszwą na linii rywali. Obrońcy mogą tylko zastawiać drogę i przecinać podania.',
          'Score by stopping the ball with the sole on the opponents’ line. Defenders may only block the way and intercept passes.',
        ],
        [
          'Mniej więcej co 30 sekund trener woła „stop!”. Wszyscy stają, wskazują ręką przeciwną linię i na hasło „gra!” atakują właśnie ją. Rozegrajcie 2–3 części po 2 minuty.',
          'About every 30 seconds the coach calls “stop!” Everyone freezes, points to the opposite line and, on “play!”, attacks that one. Play 2–3 periods of 2 minutes.',
        ],
      ],
      coaching: [
        'W chwili zatrzymania zapytaj osobę z piłką, który partner jest teraz najbliżej celu.',
        'During the freeze, ask the player on the ball which teammate is now nearest the target.',
      ],
    },
    {
      phase: 'cooldown',
      slug: 'r53-spacer-przeglad',
      template: 'lane',
      title: ['Spacer z piłką i jedno dobre spojrzenie', 'A walk with the ball and one good look'],
      summary: [
        'Prowadzenie w marszu uspokaja oddech i daje czas, by przypomnieć sobie, kiedy rozejrzenie się pomogło.',
        'A walking dribble settles the breath and leaves time to recall when looking around paid off.',
      ],
      setup: [
        'Partnerzy A i B stają z jedną piłką na końcach korytarza 10 × 5 m.',
        'Partners A and B stand with one ball at the ends of a 10 × 5 m lane.',
      ],
      steps: [
        [
          'A prowadzi piłkę spacerem do połowy korytarza, lekko podaje do B i wraca. B robi to samo; chodźcie tak 3 minuty, coraz wolniej.',
          'A walks the ball to the middle of the lane, passes softly to B and strolls back. B does the same; keep going for 3 minutes, slower and slower.',
        ],
        [
          'Spotkajcie się pośrodku. Każdy opowiada o jednej chwili z treningu, w której spojrzał przed przyjęciem: co zobaczył i co dzięki temu zrobił.',
          'Meet in the middle. Each of you describes one moment from the session when you looked before receiving: what you saw and what it let you do.',
        ],
      ],
      coaching: [
        'Jeśli komuś nic nie przychodzi do głowy, przypomnij mu jego udaną akcję i zapytaj, co wtedy widział.',
        'If someone cannot think of anything, remind them of a good move of theirs and ask what they saw at the time.',
      ],
    },
  ],
});
