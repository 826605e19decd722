/*
 * Assembles the floorball drills in Polish and English and exports them as one array running from
 * a warm-up through technique, tactics and a game to a cooldown, followed by two more short
 * drills. The sport, the rink surface and default numbers are bound once, and each entry then adds
 * its phase, slug, texts and diagram. Equipment and the stick rule are constants because nearly
 * all drills repeat them, while two teaching cues are constants because one drill shows each of
 * them twice. Prose and drawing are linked only by hand: player letters, gate positions and the
 * number 1 in the cooldown must match between them.
 */
import {
  coneAt,
  conesAt,
  exerciseAuthoring,
  numberAt,
  playerAt,
  playersAt,
  pointArrow,
  rectZone,
  type Text,
} from '../notation';

/**
 * Entries override these numbers one key at a time: the three against three game sets players to
 * [6, 24], since two trios need six, and the cooldown sets intensity to 1 in place of 3. The
 * remaining values are expected to come from here. A minimum of four suits the triangle drill,
 * where three play and the fourth rotates in every minute. The minutes agree with the steps too:
 * four rounds of 90 seconds make 6 minutes, the lower limit, and three games of 2 minutes with two
 * 1-minute rests make 8, inside the range.
 */
const drill = exerciseAuthoring('unihokej', 'rink', {
  numbers: { age: [8, 18], minutes: [6, 12], players: [4, 24], levels: 'bi', intensity: 3 },
});

/**
 * Already a list of pairs, so entries hand it to equipment as it stands; wrapping it in brackets
 * would nest one list inside another. Seven drills refer to this same array, which means that an
 * item added here appears in all seven, and code that altered the array in place would affect more
 * than one drill. Something needed by a single drill belongs in a list of its own. The cooldown
 * has no equipment field, because its players walk without sticks and the balls have been put in a
 * bag beforehand.
 */
const sticksAndMarkers: Text[] = [
  ['kije i piłeczki do unihokeja', 'floorball sticks and balls'],
  ['płaskie znaczniki lub pachołki', 'flat markers or cones'],
];
/**
 * The only safety entry in the seven drills played with a stick, so whatever is dropped from it
 * disappears from all of them at once. It has to cover solo dribbling, passing in pairs and the
 * contested game alike, which is why rules about a player's own blade stand beside rules about
 * opponents. It also limits the technique texts: the forehand pass keeps the blade on the floor
 * and finishes low, and a new drill with a high follow-through would contradict it. The cooldown
 * replaces it with a note on putting sticks and balls away before the walk.
 */
const stickRule: Text = [
  'Łopatka zostaje poniżej kolan, także przy zamachu, bo uniesiony kij grozi urazem oka. Nie uderzamy w cudzy kij, nie wkładamy swojego między nogi i nie popychamy się.',
  'The blade stays below the knee, even in a swing, because a raised stick can injure an eye. No hitting another stick, no putting yours between someone’s legs and no pushing.',
];

/**
 * Stands as the summary of the soft stop drill and, in brackets, as its one coaching point,
 * because coaching expects a list of pairs while summary expects a single pair. A change here
 * alters both. The steps turn the cue into something that can be counted: a stop with no rebound
 * is a point, after 10 points the pair passes a little faster, and after 10 more they receive on
 * the backhand. The wording therefore has to hold for both sides of the blade, so a detail that is
 * true of the forehand alone would not fit.
 */
const giveWithTheBall: Text = [
  'Łopatka przylega całą dolną krawędzią do podłogi i cofa się razem z piłeczką, która dzięki temu staje przy kiju, zamiast odskoczyć.',
  'The whole lower edge of the blade rests on the floor and gives with the ball, so that it settles by the stick instead of bouncing off.',
];
/**
 * Fills the summary and the coaching point of the line change drill, so both fields share one
 * wording. The order matters because the two players use the same 5 m zone: if the substitute went
 * early, they could meet on the rink side with sticks in hand. In the diagram the zone spans x 41
 * to 59 and y 76 to 98, and both arrows stop inside it, the outgoing player at (48, 92) and the
 * substitute at (52, 83). The different heights keep their paths apart as they pass, as the second
 * step asks.
 */
const offBeforeOn: Text = [
  'Najpierw zejście, potem wejście: zmiennik rusza dopiero wtedy, gdy schodzący jest już w strefie zmian, a przejście jest wolne.',
  'Off first, then on: the substitute goes only when the outgoing player is inside the substitution zone and the way is clear.',
];

/**
 * On the rink a square is drawn twice as high as it is wide: the 6 m triangle square runs from x
 * 44 to 68 and y 26 to 74. The passer there runs from the corner at (44, 74) to the free one at
 * (68, 74), bending out to y 81 to stay clear of play. In the turning drill the dribble crosses
 * the gate line y 74 near x 59.6, between the cones at 55 and 66. In the game, pass and run both
 * end between x 77 and 88, inside the scoring zone. The last two entries place players in their
 * first step, having no setup.
 */
export default [
  drill('warmup', 'ruch-zatrzymaj-pilke', {
    title: ['Prowadź i zatrzymaj', 'Carry and freeze'],
    summary: [
      'Prowadzenie piłeczki własnym torem i „stopklatka” na gwizdek. Od razu widać, kto ma ją przy łopatce, a kto tylko za nią biegnie.',
      'Players carry the ball along their own lane and freeze on the whistle. It shows at once who has it on the blade and who is just chasing it.',
    ],
    setup: [
      'Wyznacz tory długości 15 m i szerokości 3 m, z pachołkiem na końcu. Na tor przypadają najwyżej trzy osoby, każda z kijem i piłeczką. Kij trzyma się oburącz, górną dłonią na samym końcu.',
      'Mark lanes 15 m long and 3 m wide, with a cone at the far end. Each takes up to three players, all with a stick and ball. The stick is held in both hands, the top hand at the very end.',
    ],
    steps: [
      [
        'Prowadź piłeczkę do pachołka lekkimi dotknięciami, raz jedną, raz drugą stroną łopatki. Wróć brzegiem toru. Dwa pierwsze przejścia zrób marszem, następne truchtem.',
        'Take the ball to the cone with light touches, using one side of the blade and then the other. Come back along the edge of the lane. Walk the first two trips and jog the rest.',
      ],
      [
        'Na gwizdek nakryj piłeczkę pochyloną łopatką i zastygnij, patrząc na trenera. Kto zdąży, zanim trener policzy do dwóch, ma punkt. Zagrajcie trzy rundy po 90 sekund.',
        'On the whistle, cup the blade over the ball and freeze, looking at the coach. Doing it before the coach counts to two earns a point. Play three rounds of 90 seconds.',
      ],
    ],
    coaching: [
      [
        'Dobre prowadzenie jest prawie bezgłośne. Gdy słychać stukanie, poproś o pchanie piłeczki i mocniejsze ugięcie kolan zamiast garbienia pleców.',
        'Good ball carrying is almost silent. If you hear tapping, ask players to push the ball and to bend their knees rather than their backs.',
      ],
    ],
    safety: [stickRule],
    equipment: sticksAndMarkers,
    diagram: [
      rectZone(22, 39, 56, 22),
      playerAt(26, 50),
      coneAt(74, 50),
      pointArrow('dribble', [29, 50], [50, 47], [71, 50]),
    ],
  }),

  drill('technique', 'podanie-po-podlodze', {
    title: ['Podanie po podłodze', 'Passing along the floor'],
    summary: [
      'Podanie forhendem przez wąską bramkę. Piłeczka ma sunąć bez podskoków, tak żeby partner mógł ją od razu opanować.',
      'Forehand passes through a narrow gate. The ball should slide without bouncing, so that the partner can control it at once.',
    ],
    setup: [
      'A i B stają 6 m od siebie. W połowie drogi ustaw bramkę z dwóch pachołków, szeroką na metr. Pary podają równolegle, w odstępach 3 m.',
      'A and B stand 6 m apart. Halfway between them, set a gate of two cones one metre wide. Pairs pass in parallel, 3 m apart.',
    ],
    steps: [
      [
        'A staje bokiem, z piłeczką przy tylnej stopie. Nie odrywając łopatki od podłogi, ciągnie piłeczkę do przodu i wypuszcza ją przy przedniej stopie, prosto przez bramkę.',
        'A stands side-on with the ball by the back foot. Keeping the blade on the floor, A sweeps the ball forward and releases it by the front foot, straight through the gate.',
      ],
      [
        'B pokazuje łopatką cel, przyjmuje piłeczkę i odgrywa tak samo. Liczcie czyste przejścia przez bramkę w ciągu minuty. Przed każdą z trzech następnych rund zwęźcie ją o długość buta, jeśli było ich co najmniej 10.',
        'B shows a target with the blade, stops the ball and passes back the same way. Count the clean passes through the gate in one minute. Before each of three more rounds, narrow it by a shoe length if you made at least 10.',
      ],
    ],
    coaching: [
      [
        'Jeśli piłeczka podskakuje, została uderzona albo łopatka się otworzyła. Każ zacząć z łopatką przy piłeczce i skończyć nisko, w stronę partnera.',
        'A bobbling ball was either slapped or hit with an open blade. Have the player start with the blade touching it and finish low, towards the partner.',
      ],
    ],
    safety: [stickRule],
    equipment: sticksAndMarkers,
    diagram: [
      playerAt(30, 50),
      playerAt(70, 50, 'B'),
      conesAt([50, 42], [50, 58]),
      pointArrow('pass', [33, 50], [67, 50]),
    ],
  }),

  drill('technique', 'obrot-od-bramki', {
    title: ['Przyjęcie z obrotem', 'Receive and turn'],
    summary: [
      'Gracz przyjmuje podanie z „obrońcą” za plecami, obraca się i wyprowadza piłeczkę w bok. Uczy się osłaniać ją ciałem.',
      'The player takes a pass with a “defender” at their back, turns and carries the ball out to the side, learning to shield it with the body.',
    ],
    setup: [
      'Podający i przyjmujący stają 6 m od siebie. Metr za przyjmującym postaw pachołek, który udaje obrońcę, a 4 m w bok bramkę z dwóch pachołków, szeroką na 2 m.',
      'Passer and receiver stand 6 m apart. Put a cone one metre behind the receiver to act as a defender, and a gate of two cones, 2 m wide, 4 m off to one side.',
    ],
    steps: [
      [
        'Przyjmujący zerka przez ramię na pachołek i kładzie łopatkę na podłodze. Partner podaje, a on miękko przyjmuje piłeczkę i tym samym ruchem zaczyna obrót w stronę bramki.',
        'The receiver glances over a shoulder at the cone and puts the blade on the floor. The partner passes; the receiver cushions the ball and starts turning towards the gate in the same movement.',
      ],
      [
        'Przyjmujący przyspiesza, prowadzi piłeczkę przez bramkę, odgrywa ją i wraca. Po 5 powtórzeniach zmiana ról. Potem przestawcie bramkę na drugą stronę, żeby ćwiczyć oba obroty.',
        'The receiver speeds up, carries the ball through the gate, passes it back and returns. Swap after 5 goes. Then move the gate to the other side to practise both turns.',
      ],
    ],
    coaching: [
      [
        'Przez cały obrót ciało ma być między piłeczką a pachołkiem. Jeśli piłeczka ucieka, niech gracz obchodzi ją drobnymi krokami, zamiast sięgać rękami.',
        'The body stays between ball and cone throughout the turn. If the ball runs away, have the player move round it in small steps instead of reaching.',
      ],
    ],
    safety: [stickRule],
    equipment: sticksAndMarkers,
    diagram: [
      playersAt('A', [28, 36], [58, 36]),
      conesAt([65, 36], [55, 74], [66, 74]),
      pointArrow('pass', [31, 36], [55, 36]),
      pointArrow('dribble', [57, 41], [56, 56], [62, 86]),
    ],
  }),

  drill('tactics', 'trojkat-bez-obroncy', {
    title: ['Trójkąt bez obrońcy', 'Triangle without a defender'],
    summary: [
      'Trzech graczy i cztery miejsca: kto podał, biegnie na wolne. Tak powstaje nawyk ruchu po podaniu i ciągłego odbudowywania trójkąta.',
      'Three players and four spots: whoever passes runs to the free one. It builds the habit of moving after a pass and re-forming the triangle.',
    ],
    setup: [
      'Zaznacz cztery rogi kwadratu o boku 6 m. Troje graczy zajmuje trzy z nich, tworząc trójkąt; czwarty róg, z pachołkiem, zostaje wolny. Jeśli ktoś zostaje bez trójki, wchodzi na zmianę co minutę.',
      'Mark the four corners of a 6 m square. Three players take three of them, forming a triangle; the fourth corner, with the cone, stays free. Anyone left over rotates in every minute.',
    ],
    steps: [
      [
        'Gracz z piłeczką woła partnera po imieniu i podaje mu po podłodze. Zaraz potem biegnie do wolnego rogu, omijając tor piłeczki, i odwraca się przodem do gry.',
        'The player with the ball calls a partner’s name and passes along the floor. They then run straight away to the free corner, keeping out of the ball’s path, and turn to face play.',
      ],
      [
        'Przyjmujący zatrzymuje piłeczkę, podaje do kogoś, kto już stoi w rogu, i biegnie na miejsce, które się zwolniło. Grajcie 4 rundy po 90 sekund; celem jest 10 podań bez pomyłki.',
        'The receiver stops the ball, passes to someone already standing at a corner and runs to the spot that has been vacated. Play 4 rounds of 90 seconds, aiming for 10 passes without a slip.',
      ],
    ],
    coaching: [
      [
        'Wolny róg trzeba wypatrzyć, zanim przyjdzie piłeczka. Kto po podaniu stoi i się rozgląda, niech wcześniej mówi na głos, dokąd pobiegnie.',
        'The free corner must be spotted before the ball arrives. A player who passes and then stands looking around should say in advance where they will run.',
      ],
    ],
    safety: [stickRule],
    equipment: sticksAndMarkers,
    diagram: [
      playersAt('A', [44, 74], [44, 26], [68, 26]),
      coneAt(68, 74),
      pointArrow('pass', [44, 69], [44, 32]),
      pointArrow('run', [47, 76], [56, 81], [65.5, 76]),
    ],
  }),

  drill('game', 'trzy-podania-i-strefa', {
    numbers: { players: [6, 24] },
    title: ['Trzy podania i strefa', 'Three passes and the zone'],
    summary: [
      'Gra trzech na trzech bez bramek i strzałów. Punkt daje przyjęcie piłeczki w strefie końcowej, więc opłaca się podawać i wybiegać.',
      'Three against three with no goals and no shooting. Receiving the ball in the end zone scores, so it pays to pass and run.',
    ],
    setup: [
      'Na każde dwie trójki przygotuj pole około 16 × 10 m ze strefami głębokości 2 m na obu końcach. Drużyna A atakuje jedną strefę, B drugą. Nie ma bramkarzy; rezerwowi wchodzą co minutę. Rysunek pokazuje tylko troje graczy, w chwili ostatniego podania.',
      'For every two teams of three, set out an area of about 16 × 10 m with a zone 2 m deep at each end. Team A attacks one zone and B the other. There are no goalkeepers; substitutes come on every minute. The picture shows just three of the players, at the final pass.',
    ],
    steps: [
      [
        'Drużyna z piłeczką wymienia podania po podłodze i głośno je liczy. Punkt zdobywa, gdy trzecie lub dalsze podanie zatrzyma gracz wbiegający do strefy. Nie wolno w niej czekać.',
        'The team with the ball passes along the floor and counts aloud. It scores when a player running into the zone stops the third or any later pass. Nobody may wait in the zone.',
      ],
      [
        'Obrońcy tylko przecinają podania i po przechwycie liczą od zera. Po punkcie lub aucie wznawiają rywale, mając 3 m wolnego miejsca. Grajcie po 2 minuty, z minutą przerwy.',
        'Defenders may only intercept passes, and count from zero when they do. After a point or a ball out, the other team restarts with 3 m of space. Play for 2 minutes at a time, with a minute’s rest.',
      ],
    ],
    coaching: [
      [
        'Pytaj graczy bez piłeczki: „czy partner widzi twoją łopatkę?”. Kto stoi za obrońcą, powinien zrobić dwa szybkie kroki w bok.',
        'Ask the players off the ball, “Can your teammate see your blade?” Anyone hidden behind a defender should take two quick steps sideways.',
      ],
    ],
    safety: [stickRule],
    equipment: sticksAndMarkers,
    diagram: [
      rectZone(12, 14, 11, 72),
      rectZone(77, 14, 11, 72),
      playersAt('A', [42, 68], [60, 28]),
      playerAt(56, 47, 'B'),
      pointArrow('pass', [45, 68], [81, 55]),
      pointArrow('run', [63, 30], [82, 48]),
    ],
  }),

  drill('cooldown', 'marsz-i-podsumowanie', {
    numbers: { intensity: 1 },
    title: ['Marsz i rozmowa o podaniach', 'Walk and talk about passing'],
    summary: [
      'Spacer wzdłuż band uspokaja oddech i prostuje plecy po grze w pochyleniu. W parach gracze ustalają, co pomagało im celnie podawać.',
      'A walk along the boards settles the breathing and straightens backs after playing bent over. In pairs, players work out what helped their passing.',
    ],
    setup: [
      'Gracze, już bez kijów, dobierają się w pary w narożniku boiska. Trener wskazuje miejsce zbiórki w rogu po przekątnej (1).',
      'Without their sticks, players pair up in a corner of the rink. The coach points out the meeting place in the corner diagonally opposite (1).',
    ],
    steps: [
      [
        'Idźcie coraz wolniej wzdłuż długiego, a potem krótkiego boku. Co kilka kroków wyciągnijcie ręce w górę z wdechem i opuśćcie je z długim wydechem.',
        'Walk more and more slowly along the long side and then the short one. Every few steps, reach up as you breathe in and lower your arms with a long breath out.',
      ],
      [
        'Na miejscu zbiórki (1) opowiedzcie sobie o swoim najlepszym dzisiejszym podaniu i o tym, dlaczego doszło. Każda para przekazuje grupie jedną radę na następny trening.',
        'At the meeting place (1), tell each other about your best pass today and why it got through. Each pair gives the group one tip for the next session.',
      ],
    ],
    coaching: [
      [
        'Gdy rozmowa się nie klei, zapytaj: „po czym było widać, że partner czeka na piłeczkę?”. Doceń też tych, którzy dobrze wychodzili do podań.',
        'If the talk stalls, ask, “How could you tell your partner was ready for the ball?” Give credit to those who got free for passes, too.',
      ],
    ],
    safety: [
      [
        'Przed marszem odłóżcie kije w jedno miejsce poza boiskiem, a piłeczki do worka, żeby nikt się o nie nie potknął.',
        'Before the walk, put the sticks in one place off the rink and the balls in a bag, so that nobody trips over them.',
      ],
    ],
    diagram: [playerAt(12, 86), pointArrow('move', [15, 86], [82, 80], [89, 22]), numberAt(89, 15, 1)],
  }),

  drill('technique', 'zatrzymanie-podeszwa-kija', {
    title: ['Miękkie zatrzymanie łopatką', 'A soft stop with the blade'],
    summary: giveWithTheBall,
    steps: [
      [
        'A i B stają 4 m od siebie, każde obok swojego pachołka. A toczy wolną piłeczkę, a B wysuwa łopatkę na jej spotkanie i wyhamowuje ją, cofając kij do tylnej stopy, jakby przyjmował jajko.',
        'A and B stand 4 m apart, each beside their own cone. A rolls a slow ball; B reaches the blade out to meet it and slows it down by drawing the stick to the back foot, as if receiving an egg.',
      ],
      [
        'Gdy piłeczka stanie, B odsyła ją równie wolno. Zatrzymanie bez odskoku to punkt. Po 10 punktach pary podawajcie trochę szybciej, a po kolejnych 10 przyjmujcie bekhendem.',
        'Once the ball is still, B sends it back just as slowly. A stop with no rebound scores a point. After 10 points as a pair, pass a little faster; after 10 more, receive on the backhand.',
      ],
    ],
    coaching: [giveWithTheBall],
    safety: [stickRule],
    equipment: sticksAndMarkers,
    diagram: [
      playerAt(34, 50),
      playerAt(66, 50, 'B'),
      pointArrow('pass', [37, 50], [63, 50]),
      conesAt([34, 61], [66, 61]),
    ],
  }),

  drill('tactics', 'bezpieczna-linia-zmian', {
    title: ['Bezpieczna zmiana', 'A safe line change'],
    summary: offBeforeOn,
    steps: [
      [
        'Przy środku bocznej linii wyznacz strefę zmian długości 5 m i usuń z niej kije, piłeczki i bidony. A prowadzi piłeczkę po boisku, a zmiennik B czeka z drugiej strony strefy. Na hasło „zmiana” A zostawia piłeczkę i woła B po imieniu.',
        'Mark a 5 m substitution zone at the middle of one side and clear it of sticks, balls and bottles. A carries a ball round the rink while substitute B waits on the other side of the zone. On “change”, A leaves the ball and calls B’s name.',
      ],
      [
        'Oboje wchodzą do strefy marszem, z łopatkami przy podłodze, i mijają się, trzymając się prawej strony. B rozgląda się, wbiega na boisko i przejmuje piłeczkę. Zmieniajcie się co 30 sekund: najpierw po jednej parze, potem po trzy.',
        'Both walk into the zone with blades on the floor and pass each other keeping to the right. B looks around, runs on and takes over the ball. Change every 30 seconds: one pair at a time at first, then three.',
      ],
    ],
    coaching: [offBeforeOn],
    safety: [stickRule],
    equipment: sticksAndMarkers,
    diagram: [
      rectZone(41, 76, 18, 22),
      playerAt(26, 58),
      playerAt(72, 88, 'B'),
      pointArrow('move', [28, 62], [36, 84], [48, 92]),
      pointArrow('move', [69, 87], [52, 83]),
    ],
  }),
];
