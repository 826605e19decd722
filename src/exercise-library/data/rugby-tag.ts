/*
 * Builds a list of tag rugby drills, with the readable text held as Polish and English pairs. One
 * authoring function is first bound to the sport, the playing surface and a set of default
 * numbers, and each entry in the exported array is the result of calling it with a category, a
 * slug and the drill's content. Wording and equipment that several entries need sit in constants
 * between the two, so those entries hold references to the same arrays and not copies. Everything
 * runs once, when the module loads, and the constants must stay above the array because a const
 * cannot be read before its declaration has run.
 */
import { coneAt, exerciseAuthoring, gear, playerAt, playersAt, pointArrow, rectZone, type Text } from '../notation';

/**
 * These numbers are the starting point for the whole list, and six of the eight drills pass none
 * of their own. The other two pass only the field that differs. The match gives players as [8,
 * 24], because its setup needs two teams of four: 2 × 4 = 8 is the smallest group that fills one
 * pitch, and 24 fills three. The closing walk gives intensity 1 in place of 3. When changing the
 * minutes range, check it against the durations written in the steps; the match, for example, asks
 * for 2–3 periods of 3 minutes, which is 6 to 9 and fits inside [6, 12].
 */
const drill = exerciseAuthoring('rugby-tag', 'field', {
  numbers: { age: [8, 18], minutes: [6, 12], players: [4, 24], levels: 'bi', intensity: 3 },
});

/**
 * In each pair the Polish string comes first and the English second. Position is the only thing
 * that marks the language, so swapping the two still type-checks but puts the words under the
 * wrong language. Six drills list this same array as equipment, so it should be treated as
 * read-only: changing it in place would change all six. The mirror warm-up leaves it out because
 * nobody carries a ball there, and the closing walk has no equipment list at all.
 */
const balls: Text = ['miękkie piłki do rugby', 'soft rugby balls'];
/**
 * Only the two drills in which a ribbon is really pulled off list the belts: the tag, stop, pass
 * exercise and the match. The support drill with the 2 × 2 m box has the carrier stop "as if
 * tagged", so it needs none, and the warm-up mentions tags only to explain why the follower
 * watches the hips. If a drill's steps are changed so that tags are pulled, add this to its
 * equipment as well, since nothing here links the two.
 */
const tagBelts: Text = ['pasy z tagami', 'tag belts'];
/**
 * Seven of the eight drills use this rule, so one edit changes the safety text of them all; the
 * closing walk has its own note about belts and balls left on the route. The safety field is a
 * list of pairs, which is why the rule appears as [noContact]. Without the brackets its two
 * language strings would take the place of list items. The match adds a second pair after it,
 * about grounding the ball on your feet and stopping play after a fall. Both languages name the
 * same five bans, so add or drop one in both strings together.
 */
const noContact: Text = [
  'Gramy bez żadnego kontaktu: nie wolno szarżować, popychać, chwytać za ubranie, odpychać ręką ani wyrywać piłki.',
  'There is no contact of any kind: no tackling, pushing, shirt pulling, handing off or ripping the ball away.',
];

/**
 * One drill uses this pair twice: as its summary, which takes a bare pair, and as its only
 * coaching point, which needs the pair wrapped in a list. The sentence therefore has to read well
 * both as a description and as advice to a coach. It also has to match that drill's diagram. The
 * carrier's arrow ends at x 59, short of the cone at x 68, and the pass goes from [59, 44] to [49,
 * 62]: x drops by 10, which is backwards, while y grows by 18, which is sideways.
 */
const passBeforeTheCone: Text = [
  'Piłka opuszcza ręce dwa kroki przed pachołkiem i leci w bok i do tyłu, a podający biegnie dalej prosto.',
  'The ball leaves the hands two steps before the cone and travels sideways and back while the passer keeps running straight.',
];
/**
 * This pair also fills both the summary and the single coaching point of one drill, so a change
 * shows up in both places. The diagram draws the same rule. The carrier stands at [60, 50], the
 * centre of the box that starts at [54, 41] and measures 12 by 18. The two supporters are at [42,
 * 26] and [42, 74], each 18 behind and 24 to one side, so both passes are equally open. Moving one
 * supporter without the other would break the picture of two equal choices.
 */
const stayBehindTheBall: Text = [
  'Wspierający trzymają się za linią piłki, po obu jej stronach, żeby zatrzymany partner miał od razu dwa podania do wyboru.',
  'Support players stay behind the ball, one on each side, so that a stopped teammate has two passes to choose from at once.',
];

/**
 * Attacks in the diagrams run towards larger x, so every pass arrow must end at a smaller x than
 * it starts, or it would show a forward pass. In the three-lane drill the rectangles start at y
 * 17, 39 and 61 and are 22 high, so they touch without gaps (17 + 22 = 39). The defender at y 31
 * closes the first lane, and the pass therefore ends at y 67, inside the third. The last two
 * drills have no setup field, so their first step has to describe the layout. Distances, counts
 * and times appear in both languages and must be changed together.
 */
export default [
  drill('warmup', 'lustrzane-kroki', {
    title: ['Lustrzane kroki', 'Mirror steps'],
    summary: [
      'Jedna osoba zmienia kierunek, druga próbuje zostać na jej wysokości. To rozgrzewka i pierwsza lekcja obrony.',
      'One player changes direction and the other tries to stay level. It is a warm-up and a first lesson in defence.',
    ],
    setup: [
      'Każda para ma kwadrat 6 × 6 m z pachołków. A i B stają w nim obok siebie, w odstępie 2 m, i zwracają się ku sobie.',
      'Each pair has a 6 × 6 m square of cones. A and B stand side by side in it, 2 m apart, and turn towards each other.',
    ],
    steps: [
      [
        'A przesuwa się krokiem dostawnym od boku do boku kwadratu, zatrzymuje się i zawraca, kiedy chce. B porusza się równolegle i nie zmniejsza odstępu.',
        'A side-steps from one side of the square to the other, stopping and turning back at will. B moves in parallel without closing the gap.',
      ],
      [
        'Po 20 sekundach odpocznijcie tyle samo i zamieńcie się rolami. Zróbcie 8 rund: dwie pierwsze wolno, ostatnie ze zwodami.',
        'After 20 seconds, rest for as long again and swap roles. Do 8 rounds, the first two slowly and the last ones with feints.',
      ],
    ],
    coaching: [
      [
        'Naśladujący patrzy na biodra partnera: głową i barkami łatwo zmylić, a tagi w grze wiszą właśnie przy biodrach.',
        'The follower watches their partner’s hips: head and shoulders can deceive, and the hips are where the tags hang in a game.',
      ],
    ],
    safety: [noContact],
    equipment: [gear.cones],
    diagram: [
      rectZone(30, 20, 40, 60),
      playerAt(43, 64),
      playerAt(57, 64, 'B'),
      pointArrow('move', [43, 58], [43, 28]),
      pointArrow('move', [57, 58], [57, 28]),
    ],
  }),

  drill('technique', 'podanie-w-tyl', {
    title: ['Biegnij w przód, podaj w tył', 'Run forwards, pass backwards'],
    summary: [
      'Trójka zdobywa teren, choć piłka wędruje tylko do tyłu. Ustawienie po skosie wchodzi w nawyk.',
      'A trio gains ground even though the ball only ever goes backwards. The staggered line becomes a habit.',
    ],
    setup: [
      'Wyznacz korytarz 25 × 10 m. Trójka staje po skosie: osoba z piłką z przodu, każda następna 3 m w bok i 2 m za poprzednią.',
      'Mark a 25 × 10 m lane. The three stand on a diagonal: the ball carrier in front, each of the others 3 m across and 2 m further back.',
    ],
    steps: [
      [
        'Ruszcie razem, najpierw marszem. Pierwsza osoba po kilku krokach podaje oburącz od dołu do środkowej, a ta wybiega na czoło i podaje do trzeciej.',
        'Set off together, walking at first. After a few steps the first player passes underarm with both hands to the middle one, who moves to the front and passes to the third.',
      ],
      [
        'Trzecia osoba dobiega do końca i przykłada piłkę do ziemi. Gdy korytarz pokonają wszystkie trójki, wróćcie, podając w drugą stronę. Zróbcie 8 długości, co dwie zmieniając środkowego.',
        'The third player runs to the end and grounds the ball. Once every trio is through, come back passing the other way. Do 8 lengths, changing the middle player every two.',
      ],
    ],
    coaching: [
      [
        'Odbierający pokazuje dłonie na wysokości klatki piersiowej. Jeśli podania lecą do przodu, niech rusza o krok później.',
        'The receiver holds both hands up at chest height. If passes drift forwards, have them set off a step later.',
      ],
    ],
    safety: [noContact],
    equipment: [balls, gear.cones],
    diagram: [
      rectZone(10, 22, 80, 56),
      playersAt('A', [44, 31], [34, 50], [24, 69]),
      pointArrow('pass', [42, 35], [36, 46]),
      pointArrow('pass', [32, 54], [26, 65]),
      pointArrow('run', [28, 69], [87, 69]),
    ],
  }),

  drill('technique', 'tag-z-zatrzymaniem', {
    title: ['Tag, stop, podanie', 'Tag, stop, pass'],
    summary: [
      'Obie strony uczą się, co robić po zerwaniu tagu: atakujący staje i podaje, obrońca woła i oddaje wstążkę.',
      'Both sides learn what follows a tag: the attacker stops and passes, and the defender calls it and hands the ribbon back.',
    ],
    setup: [
      'Wszyscy zakładają pasy z tagami na biodrach i chowają koszulki. A z piłką staje 10 m od pachołka, partner 3 m za nim po skosie, a obrońca B czeka z boku trasy.',
      'Everyone wears a belt with a tag on each hip, shirts tucked in. A stands with the ball 10 m from a cone, a partner 3 m behind at an angle, and defender B waits beside the route.',
    ],
    steps: [
      [
        'A truchta w stronę pachołka z piłką w obu dłoniach. B podbiega z boku, zrywa jeden tag, unosi go i woła „tag!”.',
        'A jogs towards the cone with the ball in both hands. B comes in from the side, pulls off one tag, holds it up and calls “tag!”',
      ],
      [
        'A staje najdalej po trzech krokach i podaje w tył do partnera, który dobiega do pachołka. B oddaje tag do ręki. Po 4 akcjach zmieńcie role.',
        'A stops within three steps and passes back to the partner, who runs on to the cone. B hands the tag back. Change roles after 4 goes.',
      ],
    ],
    coaching: [
      [
        'Obrońca biegnie obok, z głową w górze, i sięga po samą wstążkę. Atakujący nie zasłania jej ręką i nie robi obrotów.',
        'The defender runs alongside, head up, and reaches only for the ribbon. The attacker must not guard it or spin.',
      ],
    ],
    safety: [noContact],
    equipment: [balls, tagBelts, gear.cones],
    diagram: [
      playersAt('A', [50, 46], [34, 68]),
      playerAt(51, 35, 'B'),
      pointArrow('pass', [47, 50], [37, 64]),
      coneAt(78, 46),
    ],
  }),

  drill('tactics', 'dwie-linie-wsparcia', {
    title: ['Wsparcie z lewej i z prawej', 'Support on the left and right'],
    summary: [
      'Środkowy ma partnerów po obu stronach i podaje tam, gdzie obrońca zostawił wolną drogę.',
      'The middle player has a teammate on each side and passes to wherever the defender has left the way open.',
    ],
    setup: [
      'Wyznacz trzy sąsiednie korytarze 20 × 4 m. W środkowym staje osoba z piłką, w bocznych partnerzy, 2 m za nią. Obrońca B czeka 10 m dalej, pośrodku.',
      'Mark three adjoining lanes of 20 × 4 m. The carrier stands in the middle one, with a teammate 2 m further back in each outer lane. Defender B waits centrally 10 m ahead.',
    ],
    steps: [
      [
        'Trójka rusza truchtem, każdy swoim korytarzem. Gdy piłka jest około 5 m od niego, B wyraźnie przechodzi w lewo albo w prawo i zamyka jeden z boków.',
        'The three jog forwards, each in their own lane. When the ball is about 5 m away, B moves clearly left or right to shut one side.',
      ],
      [
        'Środkowy podaje w tył na przeciwną stronę, a wolny partner dobiega do końca i przykłada piłkę. Po 3 akcjach wszyscy przesuwają się o jedną pozycję.',
        'The carrier passes back to the other side, and the free teammate runs to the end and grounds the ball. After 3 attacks everyone moves round one position.',
      ],
    ],
    coaching: [
      [
        'Piłka trzymana oburącz przed sobą może pójść w obie strony. Kto wkłada ją pod pachę, zdradza zamiar i spóźnia podanie.',
        'A ball held in front in both hands can go either way. Tucking it under an arm gives the plan away and delays the pass.',
      ],
    ],
    safety: [noContact],
    equipment: [balls, gear.cones],
    diagram: [
      [17, 39, 61].map((y) => rectZone(10, y, 80, 22)),
      playersAt('A', [32, 28], [42, 50], [32, 72]),
      playerAt(62, 31, 'B'),
      pointArrow('pass', [40, 54], [34, 67]),
    ],
  }),

  drill('game', 'cztery-tagi-i-zmiana', {
    numbers: { players: [8, 24] },
    title: ['Cztery tagi i zmiana', 'Four tags and turn over'],
    summary: [
      'Mecz czwórek, w którym atak musi zdobyć przyłożenie, zanim obrona zerwie czwarty tag.',
      'A four-a-side match in which the attack must score a try before the defence pulls a fourth tag.',
    ],
    setup: [
      'Na każde dwie czwórki wyznacz boisko 25 × 18 m z polem punktowym głębokim na 3 m na obu końcach. Atak zaczyna ze środka, obrona 5 m od piłki.',
      'For every two teams of four, mark a 25 × 18 m pitch with a try zone 3 m deep at each end. The attack starts from the centre with the defence 5 m from the ball.',
    ],
    steps: [
      [
        'Biegnijcie z piłką do przodu i podawajcie tylko w bok lub w tył. Po zerwaniu tagu zawodnik staje i w ciągu 3 sekund podaje, a obrońcy cofają się na swoją stronę piłki i oddają tag.',
        'Run forwards with the ball and pass only sideways or back. A tagged player stops and passes within 3 seconds, while the defenders retreat to their side of the ball and return the tag.',
      ],
      [
        'Przyłożenie w polu punktowym daje punkt. Po nim, po czwartym tagu, podaniu do przodu albo aucie piłkę dostają rywale. Grajcie 2–3 części po 3 minuty.',
        'Grounding the ball in the try zone scores a point. After a try, a fourth tag, a forward pass or a ball in touch, the other team gets possession. Play 2–3 periods of 3 minutes.',
      ],
    ],
    coaching: [
      [
        'Licz tagi na głos i zachęcaj do biegu w lukę: lepiej stracić tag 5 m dalej, niż uciekać w poprzek boiska.',
        'Count the tags aloud and encourage running at gaps: being tagged 5 m further on beats escaping across the pitch.',
      ],
    ],
    safety: [
      noContact,
      [
        'Piłkę przykłada się, stojąc na nogach, bez rzucania się na ziemię. Rywala trzeba ominąć, a po upadku lub zderzeniu trener od razu przerywa grę.',
        'Score tries on your feet, never by diving. Run around opponents, and stop play at once after any fall or collision.',
      ],
    ],
    equipment: [balls, tagBelts, gear.cones],
    diagram: [
      rectZone(6, 15, 11, 70),
      rectZone(83, 15, 11, 70),
      playersAt('A', [46, 42], [36, 62]),
      playerAt(64, 54, 'B'),
      pointArrow('run', [49, 40], [66, 31], [88, 33]),
    ],
  }),

  drill('cooldown', 'marsz-z-trzema-pytaniami', {
    numbers: { intensity: 1 },
    title: ['Marsz z trzema pytaniami', 'A walk with three questions'],
    summary: [
      'Spokojny marsz wokół boiska wyrównuje oddech, a rozmowa w parze porządkuje to, co działo się w grze.',
      'An easy walk around the pitch evens out the breath, and a talk in pairs makes sense of what happened in the game.',
    ],
    setup: [
      'Zawodnicy zdejmują pasy i dobierają się w pary, najlepiej z kimś z przeciwnej drużyny. Pary ruszają z narożnika co kilka kroków.',
      'Players take off their belts and pair up, ideally with someone from the other team. Pairs leave the corner a few steps apart.',
    ],
    steps: [
      [
        'Przejdźcie wolno wzdłuż dwóch boków boiska. Rozluźnijcie ręce i wydłużajcie wydech, aż da się swobodnie mówić.',
        'Walk slowly along two sides of the pitch. Let your arms hang loose and lengthen each breath out until talking is easy.',
      ],
      [
        'Wracając, odpowiedzcie sobie na trzy pytania: „Co mi dziś wyszło?”, „Kto mi pomógł?” i „Czego spróbuję następnym razem?”. Na koniec każda para dzieli się z grupą jedną odpowiedzią.',
        'On the way back, answer three questions: “What worked for me today?”, “Who helped me?” and “What will I try next time?” Each pair then shares one answer with the group.',
      ],
    ],
    coaching: [
      [
        'Dołącz na chwilę do najcichszej pary i zapytaj o konkretną akcję, w której brała udział.',
        'Join the quietest pair for a moment and ask about a particular move you saw them make.',
      ],
    ],
    safety: [
      [
        'Pasy i piłki odłóżcie w jedno miejsce poza trasą marszu, żeby nikt się o nie nie potknął.',
        'Put the belts and balls down in one place off the walking route, where nobody can trip over them.',
      ],
    ],
    diagram: [playerAt(16, 18), playerAt(16, 28, 'B'), pointArrow('move', [21, 23], [76, 26], [82, 82])],
  }),

  drill('technique', 'podanie-przed-znacznikiem', {
    title: ['Podanie przed pachołkiem', 'Pass before the cone'],
    summary: passBeforeTheCone,
    steps: [
      [
        'Postaw pachołek 10 m przed parą; to obrońca. A truchta z piłką prosto na niego, a B biegnie 3 m z boku i 2 m z tyłu.',
        'Put a cone 10 m ahead of the pair to stand for a defender. A jogs straight at it with the ball while B runs 3 m to the side and 2 m behind.',
      ],
      [
        'Przed pachołkiem A obraca barki i podaje do B, który przyspiesza i mija „obrońcę”. Wracając, zamieńcie się rolami; każdy podaje 5 razy w lewo i 5 razy w prawo.',
        'Before the cone, A turns their shoulders and passes to B, who speeds past the “defender”. Swap roles on the way back; each player passes 5 times to the left and 5 to the right.',
      ],
    ],
    coaching: [passBeforeTheCone],
    safety: [noContact],
    equipment: [balls, gear.cones],
    diagram: [
      coneAt(68, 40),
      playerAt(36, 40),
      playerAt(46, 66, 'B'),
      pointArrow('move', [39, 40], [59, 40]),
      pointArrow('pass', [59, 44], [49, 62]),
    ],
  }),

  drill('tactics', 'linia-wsparcia', {
    title: ['Wsparcie za piłką', 'Support behind the ball'],
    summary: stayBehindTheBall,
    steps: [
      [
        'Oznacz pachołkami pole 2 × 2 m. A wbiega w nie z piłką i staje jak po zerwaniu tagu. Dwoje partnerów B nadbiega z tyłu, z lewej i z prawej, 3–4 m od A.',
        'Mark a 2 × 2 m box with cones. A runs into it with the ball and stops as if tagged. Two B teammates come up behind, to the left and right, 3–4 m from A.',
      ],
      [
        'Jeden z nich woła „lewa!” lub „prawa!” i pokazuje dłonie. A podaje mu w ciągu 3 sekund, a ten przebiega z piłką jeszcze 5 m. Po 4 podaniach zmienia się osoba z piłką.',
        'One of them calls “left!” or “right!” and shows their hands. A passes within 3 seconds and the receiver runs on for 5 m. Change the carrier after 4 passes.',
      ],
    ],
    coaching: [stayBehindTheBall],
    safety: [noContact],
    equipment: [balls, gear.cones],
    diagram: [
      rectZone(54, 41, 12, 18),
      playerAt(60, 50),
      playersAt('B', [42, 26], [42, 74]),
      pointArrow('pass', [57, 46], [45, 30]),
      pointArrow('pass', [57, 54], [45, 70]),
    ],
  }),
];
