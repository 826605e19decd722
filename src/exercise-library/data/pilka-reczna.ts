/*
 * Builds the list of handball exercises, grouped in order as warm-ups, technique, tactics,
 * conditioning, games and cool-downs. Shared wording, keeper positions and court zones are
 * prepared first, and each drill call then combines them with its own texts, equipment and
 * diagram. Texts are Polish and English pairs, in that order, so an edit to one half needs the
 * same edit to the other. Diagram positions are percentages of the court, with x along its length
 * and y across it. Everything is evaluated once, when the module loads, so the constants must stay
 * above the exported array that reads them.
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
 * Fixes the discipline's Polish and English names once, so the entries below pass only a section
 * such as 'warmup', an identifier and a definition object. A change to either string therefore
 * reaches every exercise in the list, while a change to an entry's own identifier affects that
 * entry alone. Because this is a const that the array calls while the module loads, moving it
 * below the array would throw a ReferenceError before anything is exported.
 */
const drill = exerciseAuthoring('pilka-reczna', 'handball');

/**
 * Names the goal without a quantity and goes straight into the equipment lists of drills that
 * attack one end, such as the jump shot and the 6–0 defence. Drills played towards both ends use
 * the two-goal wording instead, and the mini-handball game has its own entry because its goals are
 * a different size. As in every pair here, Polish comes first; both halves are plain strings, so
 * the compiler would not notice if they were swapped.
 */
const goal: Text = ['bramka', 'goal'];
/**
 * The quantity is part of the wording in both languages, so the lists use this pair directly
 * instead of passing it through counted. The fast break and the 6 v 6 match need it, and their
 * diagrams accordingly show a keeper at each end. If the number ever changes, it has to be edited
 * in both strings.
 */
const twoGoals: Text = ['bramki (2)', 'goals (2)'];
/**
 * Covers one keeper and appears without a count in the shooting, keeper and 3 v 2 drills. The fast
 * break has keepers in both goals and so spells out its own plural entry; using this pair there
 * would understate what to bring. Editing this wording does not update that separate entry.
 */
const keeperGear: Text = ['strój ochronny bramkarza', 'goalkeeper’s protective gear'];
/**
 * Holds only the noun, because the number differs by drill: the jump shot and the defensive
 * footwork pass it to counted with 3, and the keeper's arc with 5. Keep digits out of this pair,
 * or the text would carry a number that is wrong for some of those drills. The shoulder warm-up
 * has a separate phrase that also says what its 6 discs are for, so rewording this one leaves that
 * one unchanged.
 */
const discMarkers: Text = ['talerzyki', 'disc markers'];
/**
 * The single ball is already stated in the text, so the defensive footwork drill and the closing
 * passing circle list it without counted. It names no size, unlike the entries made by
 * ballsOfSize, which suits drills where the ball is a signal or is passed gently. A drill needing
 * several balls, or a particular size, should build its own entry.
 */
const oneBall: Text = ['piłka (1)', 'ball (1)'];

/**
 * Puts one size label into the Polish and the English phrase together, so the two languages cannot
 * show different sizes. For example, '2–3' gives 'piłki ręczne rozm. 2–3' and 'size 2–3
 * handballs'. The result holds no quantity: callers add it by wrapping the pair, as in
 * counted(ballsOfSize('2–3'), 12) for wing shooting or onePerPair(ballsOfSize('1–3')) for the
 * shoulder warm-up. As a function declaration it is hoisted, so unlike the constants around it, it
 * could be called from code placed above it.
 */
function ballsOfSize(sizes: string): Text {
  // The label is inserted exactly as given, with no parsing or range check, which is why it is a
  // string: the callers pass ranges such as '0–2', written with an en dash. An empty label would
  // still produce a phrase, only with a gap where the size belongs. Both nouns are plural, so a
  // drill that needs one ball uses a different text.
  return [`piłki ręczne rozm. ${sizes}`, `size ${sizes} handballs`];
}

/**
 * Stands at the left end, halfway across the court, and is added only where both goals are in
 * play: the fast break, mini handball and the 6 v 6 match. The fast break relies on this spot in
 * particular, as the coach's shot arrow stops at x 5, just in front of it, and the long throw
 * starts from x 4.5. Those arrows have their own coordinates and do not follow this value, so
 * moving the keeper means adjusting them as well.
 */
const leftKeeper = playerAt(2, 50, 'gk');
/**
 * The usual keeper, since the diagrams with one goal attack from left to right. The same constant
 * also serves the second frames of the 3 v 2 and the fast break, so the keeper stays put between
 * the two pictures. Many shot arrows end at x 99 with y 43.5 or 56.5, which is past this keeper
 * and to one side of the centre at y 50, so they read as shots into a corner. A change here shifts
 * the keeper in every diagram that uses it, but none of those arrows.
 */
const rightKeeper = playerAt(97.5, 50, 'gk');
/**
 * The arguments are left, top, width and height in percent, so this covers the court's whole width
 * from the left end line to the centre line at x 50. Passing tag and the ten-passes game both mark
 * out half the court and share it. Their players and arrows all stay below x 50, the furthest
 * being a run that ends at x 46; anything added to those diagrams should keep to that limit or it
 * will be drawn outside the marked area.
 */
const halfCourt = rectZone(0, 0, 50, 100);
/**
 * The radius is in percent of the court's length. The line-to-line shuttles label x 50 as 20 m, so
 * one percent is 0.4 m and a radius of 16 comes to 6.4 m. The stretching drill and the closing
 * passing circle draw it with the coach at its centre, 50, 50, and with players placed on it by
 * playersOnGroupCircle. That function repeats the centre and size as its own numbers, so a change
 * here must be made there too or the players will leave the line.
 */
const groupCircle = circleZone(50, 50, 16);

/** The court is twice as long as it is wide, so a round ring is half as wide as tall in percent. */
function playersOnGroupCircle(count: number) {
  // The radius of 32 applies across the court, and the stretch of 0.5 halves it lengthwise to 16,
  // the same figure as groupCircle. With 0.4 m to a percent of length and 0.2 m to a percent of
  // width, both come to 6.4 m, so players sit on the drawn line. Their x stays within 34 to 66 and
  // their y within 18 to 82. The spread hands each point over as a separate argument, the form
  // playersAt takes everywhere else. Callers ask for 8 players in the stretching drill and 6 in
  // the passing circle.
  return playersAt('A', ...ringPoints(count, 50, 50, 32, { stretch: 0.5 }));
}

/**
 * Entries stay grouped by section, and each identifier occurs once. Age, minutes and players are
 * pairs of lowest and highest value. Numbers in brackets in the steps, such as (1) to (3) in the
 * jump shot, refer to the numbersAt points in the order listed, so reordering those points breaks
 * the text. Distances must agree too: 2.5 percent of length or 5 percent of width is one metre, so
 * the 5 m pass runs from x 50 to 62.5. Some parts are optional: the self-massage has no harder
 * version and a null diagram, and the passing circle has no safety notes.
 */
export default [
  drill('warmup', 'berek-z-podaniami', {
    numbers: { age: [7, 12], minutes: [8, 10], players: [8, 24], levels: 'bi', intensity: 4 },
    tags: 'zabawa podanie chwyt zasada-trzech-krokow dzieci',
    title: ['Berek z podaniami', 'Passing tag'],
    summary: [
      'Berkom nie wolno biegać z piłką, więc uciekających mogą dopaść tylko podaniami. Dzieci same odkrywają, po co wybiegać na pozycję.',
      'The taggers may not run with the ball, so passing is their only way to reach the runners. The children find out for themselves why it pays to move into space.',
    ],
    setup: [
      'Oznacz czterema pachołkami połowę boiska. Troje berków (B) zakłada narzutki i dostaje miękką piłkę, pozostali (A) rozbiegają się po polu. Zapasowe narzutki połóż przy linii. Gdy dzieci jest więcej niż 16, berkowie mają dwie piłki.',
      'Mark half the court with four cones. Three taggers (B) put on bibs and take a soft ball; the others (A) spread over the area. Leave spare bibs by the line. With more than 16 children, the taggers have two balls.',
    ],
    steps: [
      [
        'Berkowie podają sobie piłkę. Kto ją trzyma, może zrobić najwyżej 3 kroki i nie kozłuje; dwoje pozostałych biega swobodnie.',
        'The taggers pass the ball among themselves. Whoever holds it may take at most 3 steps and may not dribble; the other two run freely.',
      ],
      [
        'Berek bez piłki podbiega do uciekającego i woła o podanie. Po chwycie próbuje dotknąć go piłką, nie wypuszczając jej z rąk.',
        'A tagger without the ball runs up close to a runner and calls for a pass. After the catch they try to touch the runner with the ball, without letting go of it.',
      ],
      [
        'Kto został dotknięty albo wybiegł z pola, zakłada narzutkę i pomaga berkom.',
        'Anyone who is touched or leaves the area puts on a bib and joins the taggers.',
      ],
      [
        'Runda kończy się po 2 minutach albo gdy zabraknie narzutek. Zagrajcie 3 rundy z 30 sekundami przerwy, za każdym razem z nową trójką berków.',
        'A round ends after 2 minutes or when the bibs run out. Play 3 rounds with 30 seconds of rest and three new taggers each time.',
      ],
    ],
    coaching: [
      [
        'Podpowiedz berkom, żeby wybrali jedną osobę i zachodzili ją z dwóch stron.',
        'Suggest that the taggers pick one runner and close in from two sides.',
      ],
      [
        'Podanie na 3–4 m dochodzi częściej niż rzut przez całe pole. Chwal krótkie.',
        'A pass of 3–4 m arrives more often than a throw across the whole area. Praise the short ones.',
      ],
      [
        'Licz kroki na głos, zamiast od razu gwizdać: dzieci szybko zaczną liczyć same.',
        'Count the steps aloud rather than blowing the whistle straight away: the children will soon count for themselves.',
      ],
    ],
    easier: [
      [
        'Zmniejsz pole do 10 × 10 m i pozwól uciekającym tylko maszerować.',
        'Shrink the area to 10 × 10 m and let the runners only walk.',
      ],
    ],
    harder: [
      [
        'Dotknięcie liczy się dopiero po 3 podaniach bez upadku piłki.',
        'A tag counts only after 3 passes without a drop.',
      ],
      [
        'Uciekający mogą przechwycić podanie; przechwyt uwalnia ostatnio złapane dziecko.',
        'Runners may intercept a pass; an interception frees the last child caught.',
      ],
    ],
    mistakes: [
      [
        'Berek zapomina o podaniu i goni z piłką pod pachą.',
        'A tagger forgets to pass and gives chase with the ball under an arm.',
      ],
      [
        'Po podaniu dziecko stoi, zamiast biec dalej za uciekającym.',
        'After passing, the child stands still instead of keeping up the chase.',
      ],
      ['Podanie leci do kogoś, kto akurat nie patrzy.', 'The pass goes to someone who is not looking.'],
    ],
    safety: [
      [
        'Piłką dotykamy pleców lub ramienia. Nie rzucamy nią w uciekających i nie popychamy.',
        'Touch the back or arm with the ball. Never throw it at a runner, and no pushing.',
      ],
      [
        'Jeśli bramka lub ściana jest tuż przy linii, przesuń pachołki 2 m w głąb boiska.',
        'If a goal or wall is right by the line, move the cones 2 m into the court.',
      ],
    ],
    equipment: [
      counted(['miękka piłka rozm. 0–1', 'soft size 0–1 ball'], ['1–2', '1–2']),
      counted(gear.bibs, ['6–10', '6–10']),
      counted(gear.cones, 4),
    ],
    diagram: [
      halfCourt,
      playerAt(19, 34, 'B', 'B'),
      playerAt(33, 44, 'B', 'B'),
      playerAt(23, 78, 'B', 'B'),
      itemAt('ball', 21.8, 30),
      playersAt('A', [38, 55], [34, 16], [9, 20], [10, 66], [42, 88]),
      pointArrow('pass', [21.5, 36], [30.5, 42]),
      pointArrow('run', [25.5, 76], [35, 68]),
      pointArrow('run', [40, 52], [46, 36]),
      pointArrow('run', [36.5, 15], [45, 10]),
    ],
  }),

  drill('warmup', 'oswajanie-z-pilka', {
    numbers: { age: [5, 11], minutes: [8, 12], players: [1, 24], levels: 'b', intensity: 2 },
    tags: 'kozlowanie chwyt czucie-pilki dzieci trening-domowy',
    familySafe: true,
    title: ['Ja i moja piłka', 'Me and my ball'],
    summary: [
      'Sześć prostych sztuczek, od toczenia po kozłowanie w marszu. Każde dziecko ma piłkę cały czas w rękach i ćwiczy we własnym tempie.',
      'Six simple tricks, from rolling to dribbling at a walk. Every child has a ball the whole time and works at their own pace.',
    ],
    setup: [
      'Dzieci stają z piłkami w dwóch rzędach, co najmniej 2 m od siebie, a trener (T) pośrodku. Z boku wskaż koło o średnicy około 6 m do kozłowania. W domu wystarczy miękka piłka i kawałek twardej podłogi albo podwórko.',
      'The children take a ball each and stand in two rows, at least 2 m apart, with the coach (T) in the middle. To one side, point out a circle about 6 m across for dribbling. At home a soft ball and a patch of hard floor or a yard will do.',
    ],
    steps: [
      [
        'Stań w rozkroku i tocz piłkę palcami po podłodze, rysując ósemkę wokół stóp. Zrób 5 ósemek.',
        'Stand with your feet apart and roll the ball along the floor with your fingers in a figure of eight round your feet. Make 5 eights.',
      ],
      [
        'Przekładaj piłkę z ręki do ręki wokół brzucha, a potem wokół kolan, po 5 kółek w każdą stronę.',
        'Pass the ball from hand to hand round your tummy and then round your knees, 5 circles each way.',
      ],
      [
        'Podrzuć piłkę trochę ponad głowę i złap ją w obie dłonie. Po 5 chwytach spróbuj jeszcze 5 razy z klaśnięciem.',
        'Toss the ball a little above your head and catch it in both hands. After 5 catches try 5 more with a clap.',
      ],
      [
        'Pchnij piłkę jedną ręką w podłogę i złap ją oburącz, 8 razy prawą i 8 razy lewą.',
        'Push the ball at the floor with one hand and catch it with both, 8 times with the right and 8 with the left.',
      ],
      [
        'Kozłuj w miejscu, nie wyżej niż do pasa. Policz, ile kozłów zrobisz w 30 sekund jedną ręką, a ile drugą.',
        'Dribble on the spot, no higher than your waist. Count how many bounces you make in 30 seconds with one hand, and then with the other.',
      ],
      [
        'Po kilkoro wchodźcie na koło i obejdźcie je 2 razy z kozłem, wszyscy w tę samą stronę. Na „stop!” złapcie piłkę i unieście ją jedną ręką.',
        'A few at a time, go to the circle and dribble round it twice, all the same way. On “stop!” catch the ball and hold it up in one hand.',
      ],
    ],
    coaching: [
      [
        'Mów „palce jak pająk”: szeroko rozstawione, a środek dłoni nie dotyka piłki.',
        'Say “spider fingers”: spread wide, with the middle of the palm off the ball.',
      ],
      [
        'Pokazuj zamiast tłumaczyć i zmieniaj zadanie, zanim się znudzi – mniej więcej co minutę.',
        'Show rather than explain, and change the task before it gets dull – about once a minute.',
      ],
      [
        'Sprawdź rozmiar: dziecko powinno utrzymać piłkę w jednej dłoni. Jeśli nie może, daj mniejszą.',
        'Check the size: the child should be able to hold the ball in one hand. If not, give them a smaller one.',
      ],
    ],
    easier: [
      [
        'Pięcio- i sześciolatki łapią piłkę po każdym koźle, a koło obchodzą, tocząc ją ręką.',
        'Five- and six-year-olds catch the ball after every bounce and roll it by hand round the circle.',
      ],
    ],
    harder: [
      [
        'Kozłując, usiądź i wstań tak, żeby piłka się nie zatrzymała.',
        'Sit down and get up again while dribbling, without letting the ball stop.',
      ],
      [
        'Na kole zmieniaj rękę co 3 kozły i mów, ile palców pokazuje trener.',
        'On the circle, change hands every 3 bounces and say how many fingers the coach is showing.',
      ],
    ],
    mistakes: [
      [
        'Klepanie piłki sztywną dłonią zamiast popychania jej palcami.',
        'Slapping the ball with a stiff palm instead of pushing it with the fingers.',
      ],
      [
        'Kozioł tuż przed stopami, przez co dziecko kopie własną piłkę.',
        'Bouncing right in front of the feet, so that the child kicks their own ball.',
      ],
      ['Zamykanie oczu przy chwycie.', 'Shutting the eyes for the catch.'],
    ],
    safety: [
      [
        'Po piłkę, która uciekła, idziemy z podniesioną głową, nie nurkując pod nogi innych. Na piłce się nie staje; w domu ćwiczcie z dala od schodów i szyb.',
        'Walk after a stray ball with your head up and never dive among other people’s feet. No standing on the ball; at home, keep away from stairs and glass.',
      ],
    ],
    equipment: [counted(['piłki rozm. 0–1 lub miękkie', 'size 0–1 or soft balls'], ['1 na dziecko', '1 per child'])],
    diagram: [
      playerAt(50, 50, 'coach', 'T'),
      playersAt('A', ...rowPoints([40, 50, 60], [27, 73])),
      itemsAt('ball', ...rowPoints([43.2, 53.2, 63.2], [29, 75])),
      circleZone(31, 50, 7.5),
      pointArrow('dribble', [34, 61], [26, 59], [26, 41], [35, 39], [37, 54]),
    ],
  }),

  drill('warmup', 'rozgrzewka-barkow', {
    numbers: { age: [11, 45], minutes: [10, 12], players: [2, 24], levels: 'bia', intensity: 2 },
    tags: 'rozgrzewka bark profilaktyka-urazow podanie rzut',
    title: ['Bark gotowy do rzutu', 'A shoulder ready to throw'],
    summary: [
      'Ćwiczenia z gumą budzą stożek rotatorów i mięśnie łopatki, a coraz dłuższe podania stopniowo przygotowują rękę do rzutów.',
      'Band exercises wake up the rotator cuff and the shoulder-blade muscles, then longer and longer passes build the arm up for shooting.',
    ],
    setup: [
      'Każdy ma lekką gumę, każda para piłkę. Gracze A stają co 3 m na linii środkowej, a w dużej grupie na bocznej. Przed nimi oznacz talerzykami odległości 5, 10 i 15 m, na które będą kolejno cofać się partnerzy B.',
      'Everyone has a light band and each pair a ball. The A players stand 3 m apart on the centre line, or on a sideline in a large group. In front of them, mark 5, 10 and 15 m with discs: their B partners will move back to each in turn.',
    ],
    steps: [
      [
        'Truchtajcie przez 2 minuty, krążąc ramionami w przód i w tył, od małych kół do dużych.',
        'Jog for 2 minutes, circling your arms forwards and backwards, from small circles to large ones.',
      ],
      [
        'Chwyć gumę oburącz, zegnij łokcie pod kątem prostym i przyciśnij je do boków. Rozchylaj przedramiona na zewnątrz i wolno wracaj, 2 serie po 12 razy.',
        'Hold the band in both hands with your elbows bent at a right angle and pressed to your sides. Turn the forearms outwards and return slowly, 2 sets of 12.',
      ],
      [
        'Wyciągnij proste ręce przed siebie i rozciągaj gumę na boki, aż zbliży się do mostka, ściągając łopatki. Powtórz 12 razy.',
        'Hold your arms straight out in front and pull the band apart until it nears your breastbone, squeezing the shoulder blades. Repeat 12 times.',
      ],
      [
        'Odłóżcie gumy. Z 5 m wymieńcie po 10 luźnych podań, samym przedramieniem i nadgarstkiem.',
        'Put the bands away. From 5 m play 10 loose passes each, with just the forearm and wrist.',
      ],
      [
        'B cofa się na 10 m. Wykonajcie po 10 podań z wykroku, ze skrętem tułowia, na pół siły.',
        'B moves back to 10 m. Play 10 passes each at half power, stepping in and turning the trunk.',
      ],
      [
        'Z 15 m podajcie po 6 razy z trzech kroków, najwyżej na trzy czwarte siły. Gracze poniżej 13 lat zostają na 10 m.',
        'From 15 m pass 6 times each off three steps, at no more than three-quarter power. Players under 13 stay at 10 m.',
      ],
    ],
    coaching: [
      [
        'Guma ma wracać dwa razy dłużej, niż się rozciąga. Jeśli szarpie ręce, trzeba chwycić ją szerzej.',
        'The band should take twice as long to go back as to stretch. If it snaps the hands in, the player needs a wider grip.',
      ],
      [
        'Barki zostają daleko od uszu, a żebra nie wysuwają się do przodu.',
        'The shoulders stay well away from the ears and the ribs do not flare.',
      ],
      [
        'Dodatkowe metry mają dawać nogi i biodra. Ruch ręki wygląda tak samo z 10 i z 15 m.',
        'The extra metres should come from the legs and hips. The arm action looks the same from 10 m and from 15 m.',
      ],
    ],
    easier: [
      [
        'Zrób po jednej serii z gumą i podawaj z 4, 6 i 8 m.',
        'Do one set of each band exercise and pass from 4, 6 and 8 m.',
      ],
    ],
    harder: [
      [
        'Dodaj 10 rotacji z łokciem na wysokości barku; koniec gumy trzyma partner stojący z przodu, nisko przy biodrze.',
        'Add 10 rotations with the elbow at shoulder height; a partner in front holds the end of the band low, by their hip.',
      ],
      [
        'Z 5 i 10 m co drugie podanie wykonuj słabszą ręką.',
        'From 5 and 10 m make every other pass with the weaker hand.',
      ],
    ],
    mistakes: [
      ['Łokcie odrywają się od tułowia podczas rotacji.', 'The elbows drift away from the body during the rotations.'],
      ['Za twarda guma, z którą walczą plecy i szyja.', 'A band so stiff that the back and neck do the work.'],
      ['Pierwsze podanie rzucone z całej siły.', 'Throwing the very first pass flat out.'],
    ],
    safety: [
      [
        'Obejrzyj gumy, czy nie są naderwane, i nie pozwalaj napinać ich na wysokości twarzy.',
        'Check the bands for nicks and never let them be stretched at face height.',
      ],
      [
        'Kłucie w barku lub łokciu oznacza koniec rzucania na dziś. Ból, który wraca, powinien ocenić lekarz lub fizjoterapeuta.',
        'A sharp pain in the shoulder or elbow means no more throwing today. Pain that keeps coming back needs a doctor or physiotherapist.',
      ],
    ],
    equipment: [
      onePerPerson(['lekkie gumy oporowe', 'light resistance bands']),
      onePerPair(ballsOfSize('1–3')),
      counted(['talerzyki do oznaczenia odległości', 'disc markers for the distances'], 6),
    ],
    diagram: [
      playersAt('A', ...rowPoints([50], [25, 52, 79])),
      playersAt('B', [62.5, 25], [75, 52], [87.5, 79]),
      itemsAt('cone', [62.5, 33], [75, 60], [87.5, 87]),
      textAt(56, 18, '5 m'),
      textAt(62, 45, '10 m'),
      textAt(68, 72, '15 m'),
      pointArrow('pass', [52.5, 25], [60, 25]),
      pointArrow('pass', [52.5, 52], [72.5, 52]),
      pointArrow('pass', [52.5, 79], [85, 79]),
    ],
  }),

  drill('warmup', 'podania-w-rzedach', {
    numbers: { age: [9, 45], minutes: [8, 10], players: [6, 14], levels: 'bia', intensity: 3 },
    tags: 'podanie chwyt rozgrzewka zasada-trzech-krokow',
    title: ['Podaj i biegnij w dwóch rzędach', 'Pass and follow in two files'],
    summary: [
      'Piłka krąży między dwoma rzędami, a każdy biegnie za swoim podaniem. Rozgrzewka utrwala chwyt w ruchu i rytm trzech kroków.',
      'The ball shuttles between two files and everyone follows their pass. This warm-up grooves catching on the move and the three-step rhythm.',
    ],
    setup: [
      'Postaw dwa pachołki 12 m od siebie, a za każdym rząd co najmniej trzech osób, twarzą do drugiego rzędu. Piłkę ma pierwszy w rzędzie A; zapasowa leży obok trenera.',
      'Put two cones 12 m apart with a file of at least three players behind each, facing the other file. The first player in file A has the ball; a spare lies by the coach.',
    ],
    steps: [
      [
        'Gracz 1 rusza truchtem i podaje do gracza 2 (1), który wybiega piłce naprzeciw z dłońmi przed klatką piersiową.',
        'Player 1 sets off at a jog and passes to player 2 (1), who runs to meet the ball with hands in front of the chest.',
      ],
      [
        'Podający odbiega w swoją prawą stronę i staje na końcu przeciwnego rzędu (2).',
        'The passer peels off to their own right and joins the back of the opposite file (2).',
      ],
      [
        'Gracz 2 po najwyżej 3 krokach podaje do następnej osoby z rzędu A i też biegnie prawą stroną. Utrzymajcie ten rytm przez 2 minuty.',
        'Within 3 steps player 2 passes to the next person in file A and also runs off to the right. Keep this going for 2 minutes.',
      ],
      [
        'Kolejne 2 minuty podawajcie kozłem, a ostatnie 2 znów górą, już w szybszym biegu. Na koniec spróbujcie wykonać 20 podań bez upadku piłki.',
        'Use bounce passes for the next 2 minutes and direct ones again for the last 2, now running faster. Finish by trying for 20 passes without a drop.',
      ],
    ],
    coaching: [
      [
        'Następny rusza, gdy podający unosi rękę. Kto startuje wcześniej, wbiega na piłkę ze zbyt bliska.',
        'The next player starts as the passer’s arm goes up. Anyone who leaves earlier meets the ball at too close a range.',
      ],
      [
        'Podanie do nadbiegającego musi być miększe niż do stojącego, bo obie prędkości się sumują.',
        'A pass to someone running at you must be softer than to someone standing, as the two speeds add up.',
      ],
      [
        'Patrz na stopy: praworęczny stawia kroki lewa–prawa–lewa i wypuszcza piłkę na trzecim.',
        'Watch the feet: a right-hander steps left–right–left and releases the ball on the third.',
      ],
    ],
    easier: [
      [
        'Zbliż pachołki do 6 m; chwyt i podanie wykonujcie w miejscu, a biegnijcie dopiero potem.',
        'Bring the cones in to 6 m; catch and pass standing still, and only then run.',
      ],
    ],
    harder: [
      [
        'Rozsuń rzędy na 16 m i podawaj w wyskoku albo już po pierwszym kroku.',
        'Move the files 16 m apart and pass in a jump, or straight after the first step.',
      ],
    ],
    mistakes: [
      ['Zatrzymywanie się do chwytu.', 'Stopping to catch.'],
      [
        'Czwarty i piąty krok na poprawienie piłki w dłoni.',
        'Taking a fourth and fifth step to adjust the ball in the hand.',
      ],
      ['Rzędy podchodzą coraz bliżej i mijają pachołki.', 'The files creep forwards past the cones.'],
    ],
    safety: [
      [
        'Wszyscy odbiegają w prawo, poza tor piłki – inaczej zderzą się z nadbiegającym. Upuszczonej piłki nie gonimy przez środek.',
        'Everyone peels off to the right, out of the ball’s path, or they will run into the oncoming player. Never chase a dropped ball through the middle.',
      ],
    ],
    equipment: [counted(ballsOfSize('1–3'), ['2–3', '2–3']), counted(gear.cones, 2)],
    diagram: [
      itemsAt('cone', [35, 41], [65, 41]),
      playerAt(35, 50, 'A', '1'),
      playersAt('A', [30, 50], [25, 50]),
      playerAt(65, 50, 'B', '2'),
      playersAt('B', [70, 50], [75, 50]),
      itemAt('ball', 38.3, 49),
      pointArrow('pass', [40.5, 49], [62, 49]),
      pointArrow('run', [37, 55], [48, 66], [70, 66], [79, 56]),
      numbersAt([54, 41], [58, 76]),
    ],
  }),

  drill('technique', 'podanie-polgorne-i-chwyt', {
    numbers: { age: [7, 16], minutes: [10, 15], players: [2, 24], levels: 'bi', intensity: 2 },
    tags: 'podanie chwyt technika podanie-polgorne',
    familySafe: true,
    title: ['Podanie półgórne i chwyt', 'The overarm pass and the catch'],
    summary: [
      'Podstawowe podanie piłki ręcznej krok po kroku: wysoki łokieć, przeciwna noga z przodu i miękki chwyt w obie dłonie.',
      'Handball’s basic pass, step by step: a high elbow, the opposite foot forward and a soft catch in both hands.',
    ],
    setup: [
      'Wyznacz pachołkami dwie linie odległe o 6 m. Gracze A stają na jednej, ich partnerzy B naprzeciwko, a pary co 3 m. Dzieci do 9 lat zaczynają z 4 m. W domu partnerem może być rodzic w ogrodzie.',
      'Mark two lines 6 m apart with cones. The A players stand on one with their B partners opposite, and 3 m between pairs. Children up to 9 start at 4 m. At home a parent in the garden can be the partner.',
    ],
    steps: [
      [
        'Pokaż partnerowi cel: dłonie przed klatką piersiową, palce w górę, kciuki prawie się stykają. Złap tak 10 piłek dorzuconych lekko od dołu.',
        'Show your partner a target: hands in front of the chest, fingers up, thumbs almost touching. Catch 10 gentle underarm tosses this way.',
      ],
      [
        'Wysuń nogę przeciwną do ręki rzucającej. Unieś piłkę nad bark i lekko za głowę, z łokciem zgiętym, co najmniej na wysokości barku.',
        'Put the foot opposite your throwing arm forward. Lift the ball above your shoulder and slightly behind your head, elbow bent and at least shoulder high.',
      ],
      [
        'Przenieś ciężar na przednią nogę, obróć tułów i wyprostuj rękę, kończąc ruch palcami w stronę partnera. Każdy podaje 15 razy.',
        'Shift your weight onto the front foot, turn your trunk and straighten the arm, finishing with the fingers pointing at your partner. Pass 15 times each.',
      ],
      [
        'Połącz ruchy: chwyć, od razu unieś piłkę i podaj z jednym krokiem. Zrób 15 podań lepszą ręką i 5 słabszą.',
        'Link the movements: catch, take the ball straight up and pass with one step. Make 15 passes with your stronger hand and 5 with the weaker.',
      ],
      [
        'Przez 30 sekund liczcie podania złapane bez ruszania się z miejsca. Po chwili odpoczynku spróbujcie poprawić wynik.',
        'For 30 seconds count the passes caught without moving the feet. After a short rest try to beat the score.',
      ],
    ],
    coaching: [
      [
        'Zawołaj „zdjęcie!” w chwili zamachu i niech partnerzy sprawdzą sobie nawzajem wysokość łokcia.',
        'Call “photo!” at the top of the backswing and have partners check each other’s elbow height.',
      ],
      [
        'Dziecku, które myli nogi, pokaż linię do przekroczenia właściwą stopą.',
        'Give a child who mixes up their feet a line to step over with the correct one.',
      ],
      [
        'Piłkę trzymają palce, a dłoń jest za nią, nie pod nią jak pod tacą.',
        'The fingers hold the ball, with the hand behind it rather than under it like a tray.',
      ],
      [
        'Przy chwycie łokcie się uginają. Głośne klaśnięcie oznacza za sztywne ręce.',
        'The elbows give on the catch. A loud smack means the arms are too stiff.',
      ],
    ],
    easier: [
      [
        'Podawajcie z 3 m piłką piankową, którą można ścisnąć w dłoni.',
        'Pass from 3 m with a foam ball that can be squeezed in the hand.',
      ],
    ],
    harder: [
      [
        'Po każdych 6 podaniach bez upadku cofnijcie się o krok, aż do 10 m.',
        'After every 6 passes without a drop, take a step back, up to 10 m.',
      ],
      [
        'Łapiący pokazuje cel za każdym razem gdzie indziej: nad głową, przy lewym lub prawym barku.',
        'The catcher shows a different target each time: overhead, or by the left or right shoulder.',
      ],
    ],
    mistakes: [
      ['Pchanie piłki sprzed barku, jak kuli.', 'Pushing the ball from the shoulder like a shot put.'],
      [
        'Z przodu stoi noga po stronie ręki rzucającej, więc tułów nie pracuje.',
        'The throwing-side foot is in front, so the trunk cannot help.',
      ],
      [
        'Chwyt z boków, z rozsuniętymi kciukami: piłka przelatuje między dłońmi.',
        'Catching from the sides with the thumbs apart, so the ball goes through the hands.',
      ],
    ],
    safety: [
      [
        'Podajemy tylko do osoby, która patrzy i pokazuje dłonie. Palce łapiącego celują w górę, nie w piłkę, bo tak łatwo je wybić.',
        'Pass only to someone who is looking and showing their hands. The catcher’s fingers point up, not at the ball, which is how they get jarred.',
      ],
    ],
    equipment: [
      onePerPair(['piłki rozm. 0–2 dobrane do wieku', 'size 0–2 balls to suit the age']),
      counted(gear.cones, 6),
    ],
    diagram: [
      playersAt('A', ...rowPoints([32, 44, 56, 68], [35])),
      playersAt('B', ...rowPoints([32, 44, 56, 68], [65])),
      pointArrow('pass', [32, 40], [32, 60]),
      pointArrow('pass', [44, 60], [44, 40]),
      pointArrow('pass', [56, 40], [56, 60]),
      pointArrow('pass', [68, 60], [68, 40]),
      textAt(27, 50, '6 m'),
    ],
  }),

  drill('technique', 'rzut-z-wyskoku', {
    numbers: { age: [11, 45], minutes: [15, 20], players: [4, 16], levels: 'ia', intensity: 4 },
    tags: 'rzut-z-wyskoku rzut rozegranie technika druga-linia',
    title: ['Rzut z wyskoku z drugiej linii', 'Jump shot from the back court'],
    summary: [
      'Chwyt w biegu, trzy kroki i wyskok w górę: rozgrywający uczy się rzucać ponad blokiem, zamiast na niego wpadać.',
      'A catch on the run, three steps and a leap upwards: a back learns to shoot over the block instead of running into it.',
    ],
    setup: [
      'Rząd rzucających staje przy piłkach, 16 m od bramki, podający (P) z boku, 12 m od niej. Talerzykami oznacz start, miejsce P i punkt odbicia tuż przed linią 9 m. Trener (T) z tarczą stoi na 6,5 m, bramkarz w bramce.',
      'The shooters queue beside the balls, 16 m from goal, with a feeder (P) to the side, 12 m out. Use discs to mark the start, P’s spot and the take-off point just short of the 9 m line. The coach (T) stands at 6.5 m with a pad, and the keeper is in goal.',
    ],
    steps: [
      [
        'Zacznijcie od 4 wyskoków bez piłki, wszyscy naraz. Praworęczni biegną lewa–prawa–lewa i odbijają się z lewej nogi, unosząc prawe kolano; leworęczni odwrotnie.',
        'Start with 4 jumps without a ball, all at once. Right-handers run left–right–left and take off from the left foot, driving the right knee up; left-handers do the reverse.',
      ],
      [
        'Gracz 1 oddaje piłkę do P, rusza i dostaje ją z powrotem w biegu (1).',
        'Player 1 gives the ball to P, sets off and gets it back on the run (1).',
      ],
      [
        'Robi 3 coraz szybsze kroki i odbija się obok talerzyka (2). Ręka z piłką idzie w tym czasie wysoko w tył.',
        'They take 3 quickening steps and take off beside the disc (2), while the ball arm goes high and back.',
      ],
      [
        'W najwyższym punkcie rzuca ponad tarczą w róg bramki (3) i ląduje na ugiętych nogach, co najmniej metr przed trenerem.',
        'At the top of the jump they shoot over the pad into a corner (3) and land on bent legs, at least a metre short of the coach.',
      ],
      [
        'Rzucający wraca bokiem do rzędu. Gdy piłki się skończą, zbieracie je razem; wtedy też zmienia się podający.',
        'The shooter returns round the side to the queue. When the balls run out, collect them together, and change the feeder then too.',
      ],
      [
        'Rzucacie w 3 seriach po 4–5 minut: w pierwszej trener stoi z boku, poza linią rzutu, w drugiej blokuje uniesioną tarczą, a w trzeciej zasłania nią jeden róg.',
        'Shoot in 3 sets of 4–5 minutes: in the first the coach stands aside, out of the line of the shot, in the second blocks with the pad raised and in the third covers one corner with it.',
      ],
    ],
    coaching: [
      [
        'Zmierz wzrokiem lot: więcej niż 1,5 m do przodu oznacza, że ostatni krok nie zamienił rozbiegu na wysokość.',
        'Judge the flight: more than 1.5 m forwards means the last step did not turn speed into height.',
      ],
      [
        'Najpierw skok, potem rzut. Komu piłka wychodzi w czasie wznoszenia, ten niech mówi sobie „hop – i – rzut”.',
        'Jump first, then throw. A player who releases on the way up can say “up – and – shoot” to themselves.',
      ],
      [
        'Bark wolnej ręki celuje w bramkę aż do zamachu; z jego obrotu bierze się siła.',
        'The free shoulder points at the goal until the throw; the power comes from turning it.',
      ],
    ],
    easier: [
      [
        'Zacznij z piłką w rękach, bez podania, i rzucaj do pustej bramki.',
        'Start with the ball in hand, with no pass, and shoot at an empty goal.',
      ],
      [
        'Graczom w wieku 11–12 lat przesuń odbicie na 8 m i usuń blok.',
        'For players aged 11–12, move the take-off to 8 m and take the block away.',
      ],
    ],
    harder: [
      ['Odbijaj się z 10 m, po jednym lub dwóch krokach.', 'Take off from 10 m after only one or two steps.'],
      [
        'Bramkarz w czasie wyskoku przesuwa się do słupka, a rzut ma trafić w przeciwny róg.',
        'The keeper shifts towards a post during the jump and the shot must go to the other corner.',
      ],
    ],
    mistakes: [
      [
        'Odbicie z niewłaściwej nogi, które blokuje skręt tułowia.',
        'Taking off from the wrong foot, which stops the trunk from turning.',
      ],
      ['Łokieć opada i piłka trafia w blok.', 'The elbow drops and the ball hits the block.'],
      ['Rozbieg zaczyna się dopiero po chwycie, z miejsca.', 'The run-up starts from standing, only after the catch.'],
    ],
    safety: [
      [
        'Rzucamy dopiero wtedy, gdy rozgrzany bramkarz stoi gotowy, i nigdy w okolice jego głowy. Bramka musi być przymocowana.',
        'Shoot only when the keeper is warmed up and set, and never near the head. The goal must be anchored.',
      ],
      [
        'Trener osłania tarczą własną twarz, nie wychodzi do rzucającego i nie dotyka go w powietrzu.',
        'The coach keeps the pad in front of their own face, does not step out and never touches a shooter in the air.',
      ],
      [
        'Talerzyk leży obok toru biegu, a w miejscu lądowania nie może być żadnej piłki.',
        'The disc lies beside the running line, and there must be no ball where players land.',
      ],
    ],
    equipment: [
      counted(ballsOfSize('2–3'), 10),
      goal,
      counted(discMarkers, 3),
      ['tarcza do blokowania', 'blocking pad'],
      keeperGear,
    ],
    diagram: [
      rightKeeper,
      playerAt(70, 20, 'coach', 'P'),
      playerAt(60, 52, 'A', '1'),
      playersAt('A', [55, 52], [50, 52]),
      itemAt('cone', 76, 59),
      playerAt(83.5, 54, 'coach', 'T'),
      pointArrow('pass', [69.7, 25], [68, 48]),
      pointArrow('run', [62.5, 52], [76, 51]),
      pointArrow('shot', [77.5, 49], [87, 45], [99, 43.5]),
      numbersAt([65, 35], [70, 60], [89, 37]),
    ],
  }),

  drill('technique', 'trening-bramkarza', {
    numbers: { age: [10, 45], minutes: [15, 20], players: [2, 8], levels: 'bia', intensity: 3 },
    tags: 'bramkarz obrona-rzutow ustawienie technika',
    title: ['Bramkarz na łuku', 'The keeper’s arc'],
    summary: [
      'Rzuty z pięciu pozycji uczą bramkarza przesuwać się za piłką, stawać na linii rzutu i bronić z równowagi.',
      'Shots from five positions teach the keeper to move with the ball, get on the line of the shot and save from a balanced stance.',
    ],
    setup: [
      'Rozłóż 5 talerzyków łukiem, około 8 m od bramki, od lewej strony ataku (1) przez środek (3) do prawej (5). Przy każdym zostaw 2–3 piłki. Bramkarz staje pół metra przed linią bramkową, a rzucający przechodzi od talerzyka do talerzyka.',
      'Lay 5 discs in an arc about 8 m from goal, from the attack’s left (1) through the centre (3) to its right (5). Leave 2–3 balls at each. The keeper stands half a metre off the goal line and the shooter moves from disc to disc.',
    ],
    steps: [
      [
        'Bramkarz przyjmuje postawę: stopy na szerokość bioder, kolana miękkie, dłonie na wysokości głowy, widoczne kątem oka.',
        'The keeper takes up the stance: feet hip-width apart, knees soft, hands at head height and just in view.',
      ],
      [
        'Rzucający przechodzi z uniesioną piłką od 1 do 5 i z powrotem. Bramkarz drobnymi krokami sunie po małym łuku od słupka do słupka, zawsze między piłką a środkiem bramki.',
        'The shooter walks from 1 to 5 and back holding the ball up. With small steps the keeper glides along a shallow arc from post to post, always between the ball and the centre of the goal.',
      ],
      [
        'Z każdego talerzyka padają 2 lekkie, zapowiedziane rzuty w górne rogi. Bramkarz odpycha się dalszą nogą i sięga do piłki, jeśli zdąży – oburącz.',
        'From each disc come 2 gentle, announced shots at the top corners. The keeper pushes off the far leg and reaches for the ball, with both hands if there is time.',
      ],
      [
        'Druga seria idzie w dolne rogi: wypad w bok, stopa odwrócona na zewnątrz, ręka zamyka miejsce nad nogą.',
        'The second set goes to the bottom corners: a side lunge with the foot turned out and the hand covering the space above the leg.',
      ],
      [
        'W dwóch ostatnich seriach róg jest dowolny, a siła rośnie do trzech czwartych. Po każdych 10 rzutach jest minuta przerwy na zebranie piłek i zmianę rzucającego.',
        'In the last two sets any corner is allowed and the power rises to three-quarters. After every 10 shots take a minute to collect the balls and change the shooter.',
      ],
    ],
    coaching: [
      [
        'Stań za rzucającym: po obu stronach bramkarza powinno być widać tyle samo siatki.',
        'Stand behind the shooter: you should see the same amount of net on each side of the keeper.',
      ],
      [
        'Gdy ręka rzucającego rusza do przodu, bramkarz już stoi na obu stopach.',
        'By the time the shooter’s arm comes forwards, the keeper is set on both feet.',
      ],
      [
        'Oceniaj ustawienie, nie liczbę bramek. Dobra decyzja przy puszczonej piłce też zasługuje na pochwałę.',
        'Judge the positioning, not the goals conceded. A good decision deserves praise even when the ball goes in.',
      ],
    ],
    easier: [
      [
        'Rzucaj piłką piankową tylko z pozycji 2, 3 i 4, zawsze zapowiadając róg.',
        'Shoot a foam ball from positions 2, 3 and 4 only, always naming the corner.',
      ],
    ],
    harder: [
      [
        'Dwoje graczy wymienia 1–3 podania między sąsiednimi talerzykami i rzuca bez zapowiedzi.',
        'Two players make 1–3 passes between neighbouring discs and shoot unannounced.',
      ],
      [
        'Po obronie bramkarz w 3 sekundy podnosi piłkę i podaje ją na linię środkową.',
        'After a save the keeper has 3 seconds to pick up the ball and pass it to the centre line.',
      ],
    ],
    mistakes: [
      ['Odchylanie się na pięty i cofanie w głąb bramki.', 'Leaning back on the heels and retreating into the goal.'],
      ['Zgadywanie rogu przed rzutem.', 'Guessing the corner before the shot.'],
      ['Opuszczanie rąk podczas przesuwania się.', 'Dropping the hands while moving across.'],
    ],
    safety: [
      [
        'Leci tylko jedna piłka naraz, nigdy w głowę ani wtedy, gdy bramkarz się schyla lub wstaje.',
        'One ball at a time, never at the head and never while the keeper is bending down or getting up.',
      ],
      [
        'Bramkarz ma długie rękawy, długie spodnie i ochraniacze. Przed seriami sprawdź mocowanie bramki, a piłki usuwaj mu spod nóg.',
        'The keeper wears long sleeves, long trousers and protectors. Check the goal’s anchoring first and keep balls away from the keeper’s feet.',
      ],
      [
        'Po trafieniu w głowę bramkarz schodzi i zostaje pod opieką. Ból głowy, zawroty lub mdłości wymagają pilnej oceny lekarza.',
        'After a hit to the head the keeper comes off and is not left alone. Headache, dizziness or nausea needs urgent medical attention.',
      ],
    ],
    equipment: [counted(ballsOfSize('2–3'), ['12–15', '12–15']), goal, counted(discMarkers, 5), keeperGear],
    diagram: [
      rightKeeper,
      itemsAt('cone', [89, 10], [82, 26], [80, 50], [82, 74], [89, 90]),
      numbersAt([85, 6], [78, 21], [76, 50], [78, 79], [85, 94]),
      playerAt(80, 33),
      pointArrow('shot', [82.5, 35], [99, 43.5]),
      pointArrow('move', [95.5, 45], [93.8, 52], [97.5, 60]),
    ],
  }),

  drill('technique', 'rzut-ze-skrzydla', {
    numbers: { age: [12, 45], minutes: [15, 20], players: [5, 14], levels: 'ia', intensity: 4 },
    tags: 'rzut skrzydlo technika wykonczenie',
    title: ['Rzut ze skrzydła', 'Shooting from the wing'],
    summary: [
      'Z narożnika bramki prawie nie widać. Rozbieg po łuku i skok w stronę linii 7 m otwierają kąt i dają czas, by spojrzeć na bramkarza.',
      'From the corner there is hardly any goal to see. A curved run and a jump towards the 7 m line open the angle and buy time to look at the keeper.',
    ],
    setup: [
      'Skrzydłowi czekają w narożnikach: lewi (LS) i prawi (PS). Dwoje podających (P) stoi z piłkami na lewym i prawym rozegraniu. Na każdym skrzydle jeden pachołek oznacza start, a drugi, przy linii pola bramkowego, udaje skrajnego obrońcę.',
      'The wings wait in the corners, left (LS) and right (PS). Two feeders (P) stand at left and right back with the balls. On each wing one cone marks the start and another, by the goal-area line, stands in for the outside defender.',
    ],
    steps: [
      [
        'Podający robi krok ku bramce i podaje przed ruszającego z narożnika skrzydłowego (1).',
        'The feeder takes a step towards goal and passes ahead of the wing, who is starting from the corner (1).',
      ],
      [
        'Skrzydłowy łapie w biegu i w 3 krokach zakręca łukiem do pola bramkowego (2). Odbija się tuż przed linią, między pachołkiem a linią końcową.',
        'The wing catches on the run and curves towards the goal area in 3 steps (2), taking off just outside the line, between the cone and the end line.',
      ],
      [
        'Skacze w stronę linii 7 m, z piłką wysoko. Rzuca przed lądowaniem (3): w długi róg albo w krótki, jeśli bramkarz odszedł od słupka.',
        'They jump towards the 7 m line with the ball high and shoot before landing (3): at the far corner, or the near one if the keeper has left the post.',
      ],
      [
        'Po lądowaniu wychodzi z pola najkrótszą drogą. Gdy bramkarz ustawi się przy drugim słupku, rusza przeciwne skrzydło.',
        'After landing they leave the area by the shortest route. Once the keeper is set at the other post, the opposite wing goes.',
      ],
      [
        'Po 12 rzutach zbierzcie piłki i zmieńcie podających. Każdy oddaje 8 rzutów ze swojego skrzydła i 4 z przeciwnego.',
        'After 12 shots collect the balls and change the feeders. Everyone takes 8 shots from their own wing and 4 from the other.',
      ],
    ],
    coaching: [
      [
        'Kierunek skoku poznasz po lądowaniu: ma wypaść bliżej środka pola niż odbicie.',
        'The landing tells you where the jump went: it should be nearer the middle of the area than the take-off.',
      ],
      [
        'Skrzydłowy czeka z rzutem do szczytu lotu. Kto pierwszy pokaże zamiar – on czy bramkarz – zwykle przegrywa.',
        'The wing holds the shot until the top of the flight. Whoever commits first, wing or keeper, usually loses.',
      ],
      [
        'Praworęczny na prawym skrzydle musi odchylić tułów ku środkowi, żeby wynieść piłkę dalej od linii końcowej.',
        'A right-hander on the right wing has to lean towards the middle to bring the ball away from the end line.',
      ],
    ],
    easier: [
      [
        'Przesuń pachołek obrońcy 2 m ku środkowi i zaczynaj rozbieg z piłką w rękach.',
        'Move the defender cone 2 m towards the middle and start the run with the ball in hand.',
      ],
    ],
    harder: [
      [
        'Zastąp pachołek nieruchomym obrońcą, który zostawia tylko 2 m miejsca od linii końcowej.',
        'Replace the cone with a stationary defender who leaves only 2 m of room from the end line.',
      ],
      [
        'Gdy bramkarz wychodzi daleko, kończ lobem; gdy unosi nogę – rzutem z kozłem.',
        'Finish with a lob when the keeper comes far out, and with a bounce shot when they lift a leg.',
      ],
    ],
    mistakes: [
      [
        'Skok prosto na bliższy słupek, który zamyka kąt.',
        'Jumping straight at the near post, which closes the angle.',
      ],
      ['Nadepnięcie linii pola bramkowego przy odbiciu.', 'Stepping on the goal-area line at take-off.'],
      [
        'Start przed podaniem i czekanie na piłkę w miejscu odbicia.',
        'Leaving before the pass and waiting for the ball at the take-off spot.',
      ],
    ],
    safety: [
      [
        'Lądujemy na nogach. Rzuty z padem zostaw tym, którzy opanowali je na materacu, a z pola usuwaj każdą piłkę.',
        'Land on the feet. Leave diving shots to those who have mastered them on a mat, and clear every ball from the area.',
      ],
      [
        'Rzut pada z bliska, więc nie celujemy koło głowy bramkarza. Bramkarz nie wbiega w tor lotu skrzydłowego.',
        'The shot is from close range, so never aim near the keeper’s head. The keeper stays out of the wing’s flight path.',
      ],
    ],
    equipment: [counted(ballsOfSize('2–3'), 12), goal, counted(gear.cones, 4), keeperGear],
    diagram: [
      rightKeeper,
      playerAt(93, 4, 'A', 'LS'),
      playerAt(98, 4),
      playerAt(72, 24, 'A', 'P'),
      playerAt(72, 76, 'A', 'P'),
      playerAt(96, 96, 'A', 'PS'),
      pointArrow('pass', [74, 21], [85, 8]),
      pointArrow('run', [90.5, 4], [86.5, 8], [87.5, 18], [89, 31]),
      pointArrow('shot', [90, 33], [99, 43.5]),
      numbersAt([77, 10], [92, 19], [91, 45]),
    ],
  }),

  drill('tactics', 'atak-3-na-2', {
    numbers: { age: [10, 16], minutes: [12, 18], players: [6, 15], levels: 'bi', intensity: 4 },
    tags: 'przewaga-liczebna gra-rownolegla atak decyzje podanie',
    title: ['Atak 3 na 2', 'Attacking 3 v 2'],
    summary: [
      'Wolny gracz pojawia się dopiero wtedy, gdy ktoś ściągnie na siebie obrońcę. Trójka uczy się najpierw grozić rzutem, a potem podawać.',
      'A player comes free only when someone has drawn a defender. The three learn to threaten the goal first and pass second.',
    ],
    setup: [
      'Troje atakujących (1, 2, 3) staje 14 m od bramki, co 5 m; piłkę ma środkowy (2). Dwoje obrońców (B) w narzutkach czeka przed polem bramkowym, bramkarz w bramce. Następne trójki stoją na linii środkowej.',
      'Three attackers (1, 2, 3) stand 14 m from goal and 5 m apart; the middle one (2) has the ball. Two defenders (B) in bibs wait in front of the goal area, with the keeper in goal. The next trios stand on the centre line.',
    ],
    steps: [
      [
        'Cała trójka rusza równolegle, każdy swoim torem. Gracz 2 biegnie w lukę między obrońcami z piłką uniesioną jak do rzutu.',
        'All three set off in parallel, each in their own lane. Player 2 runs at the gap between the defenders with the ball up as if to shoot.',
      ],
      [
        'Jeśli nikt nie zastąpi mu drogi, rzuca sam. Jeśli obrońca wyjdzie, podaje na tę stronę, którą ten opuścił.',
        'If nobody steps across, 2 shoots. If a defender comes out, 2 passes to the side that defender has left.',
      ],
      [
        'Partner łapie w biegu i rzuca sprzed linii 6 m. Gdyby zdążył do niego drugi obrońca, piłka wraca przez środek na przeciwną stronę.',
        'The teammate catches on the run and shoots from just outside the 6 m line. Should the other defender get across, the ball goes back through the middle to the far side.',
      ],
      [
        'Na akcję jest 8 sekund i najwyżej 4 podania. Bramka to punkt dla ataku, a obroniony rzut, przechwyt lub błąd kroków – dla obrońców.',
        'An attack has 8 seconds and at most 4 passes. A goal is a point for the attack; a save, an interception or too many steps is a point for the defence.',
      ],
      [
        'Trójka wraca bokiem i zamienia się torami. Obrońców zmieniaj co 6 akcji.',
        'The trio goes back round the side and changes lanes. Swap the defenders every 6 attacks.',
      ],
    ],
    coaching: [
      [
        'Podanie wychodzi, gdy obrońca jest około 1,5 m od piłki. Wcześniej zdąży wrócić, później ją zablokuje.',
        'The pass goes when the defender is about 1.5 m from the ball. Any earlier and they recover; any later and they block it.',
      ],
      [
        'Boczni biegną pół kroku za piłką. Kto ją wyprzedzi, musi stanąć i traci rozpęd.',
        'The outside players run half a step behind the ball. Anyone who gets ahead of it has to stop and loses speed.',
      ],
      [
        'Po stracie zapytaj „kto był wolny?” i powtórz tę samą sytuację w marszu.',
        'After a turnover ask “who was free?” and walk through the same situation again.',
      ],
    ],
    easier: [
      [
        'Obrońcy trzymają ręce za plecami, a czas akcji nie jest liczony.',
        'The defenders keep their hands behind their backs and there is no time limit.',
      ],
    ],
    harder: [
      ['Zwęź pole gry do 10 m i zabroń kozłowania.', 'Narrow the playing area to 10 m and ban dribbling.'],
      [
        'Trzeci obrońca rusza w pościg z linii środkowej razem z początkiem akcji.',
        'A third defender gives chase from the centre line as the attack starts.',
      ],
    ],
    mistakes: [
      [
        'Podania w poprzek, daleko od obrońców, które nikogo nie wiążą.',
        'Passing across, far from the defenders, without committing either.',
      ],
      [
        'Boczni zbiegają do środka i jeden obrońca kryje dwie osoby.',
        'The outside players drift in, so one defender can mark two.',
      ],
      [
        'Podanie z przyzwyczajenia, choć droga do bramki jest otwarta.',
        'Passing out of habit when the way to goal is open.',
      ],
    ],
    safety: [
      [
        'Obrońca zatrzymuje tylko z przodu. Nie wolno łapać za rękę rzucającą ani popychać gracza w wyskoku.',
        'Defenders make contact from the front only. No grabbing the throwing arm and no pushing a player in the air.',
      ],
      [
        'Z 6 m rzucamy w rogi, z dala od twarzy bramkarza; początkujący tylko z kozłem.',
        'From 6 m shoot at the corners, away from the keeper’s face; beginners use bounce shots only.',
      ],
    ],
    equipment: [counted(ballsOfSize('1–3'), 8), goal, gear.bibsInTwoColours, keeperGear],
    diagram: [
      rightKeeper,
      playersAt('B', [83, 36], [83, 64]),
      numberedPlayersAt('A', [65, 25], [65, 50], [65, 75]),
      pointArrow('run', [67.5, 25], [76, 24]),
      pointArrow('run', [67.5, 50], [76, 50]),
      pointArrow('run', [67.5, 75], [76, 76]),
      pointArrow('move', [82.5, 40.5], [79, 49]),
    ],
    frames: [
      {
        caption: [
          'Obrońca wyszedł do piłki: podanie na wolną stronę i rzut',
          'The defender has stepped out: a pass to the open side and a shot',
        ],
        elements: [
          rightKeeper,
          playersAt('B', [80.5, 49], [83, 64]),
          numberedPlayersAt('A', [83, 25], [75.5, 50], [76, 76]),
          pointArrow('pass', [76.5, 45.5], [81.5, 29]),
          pointArrow('shot', [85.5, 28], [99, 43.5]),
        ],
      },
    ],
  }),

  drill('tactics', 'obrona-6-0', {
    numbers: { age: [13, 45], minutes: [15, 25], players: [12, 16], levels: 'ia', intensity: 3 },
    tags: 'obrona obrona-6-0 asekuracja komunikacja taktyka-druzynowa',
    title: ['Obrona strefowa 6:0', 'The 6–0 zone defence'],
    summary: [
      'Sześcioro obrońców przesuwa się za piłką jak jedna ściana: jeden wychodzi do rzucającego, a sąsiedzi zamykają miejsce za jego plecami.',
      'Six defenders shift with the ball like a single wall: one steps out to the shooter while the neighbours close the space behind.',
    ],
    setup: [
      'Obrońcy (B) stają wzdłuż pola bramkowego, pół metra przed linią, najwyżsi w środku; za nimi bramkarz. Atak (A) gra w piątkę: dwoje skrzydłowych i troje rozgrywających, 11–12 m od bramki. Pozostali czekają na zmianę.',
      'The defenders (B) line the goal area, half a metre off the line, with the tallest in the middle and the keeper behind. The attack (A) has five players: two wings and three backs, 11–12 m from goal. The rest wait to come on.',
    ],
    steps: [
      [
        'Każdy obrońca wskazuje ręką i nazywa atakującego, za którego odpowiada. Dwoje środkowych ustala, kto pierwszy wychodzi do środkowego rozgrywającego.',
        'Each defender points to and names the attacker they are responsible for. The two central defenders agree who steps out first to the centre back.',
      ],
      [
        'Przez 2 minuty atak wolno podaje od skrzydła do skrzydła, bez rzutu. Cała obrona przesuwa się krokiem dostawnym w stronę piłki.',
        'For 2 minutes the attack passes slowly from wing to wing without shooting. The whole defence side-steps towards the ball.',
      ],
      [
        'Teraz rozgrywający nabiegają na bramkę. Obrońca naprzeciw piłki woła „mój!” i wychodzi na 8–9 m, z ręką uniesioną po stronie ręki rzucającej.',
        'Now the backs drive at goal. The defender opposite the ball calls “mine!” and steps out to 8–9 m, one arm raised on the side of the throwing arm.',
      ],
      [
        'Dwaj sąsiedzi zsuwają się za nim, tworząc trójkąt. Po podaniu wychodzący od razu wraca skosem na linię, w stronę piłki.',
        'The two neighbours slide in behind to form a triangle. As soon as the pass goes, the defender drops back to the line, angling towards the ball.',
      ],
      [
        'Zagrajcie 8 akcji po najwyżej 30 sekund, z prawem rzutu i wejścia w lukę. Blok, przechwyt, koniec czasu lub rzut zza 9 m to punkt dla obrony, czysty rzut z 6 m – dla ataku.',
        'Play 8 attacks of up to 30 seconds, with shots and breakthroughs allowed. A block, a steal, time running out or a shot from beyond 9 m scores for the defence; a clear shot from 6 m scores for the attack.',
      ],
      [
        'Omówcie przez minutę, gdzie powstawały luki, i zamieńcie role; jeden obrońca zostaje na drugą serię.',
        'Take a minute to discuss where the gaps opened, then swap roles; one defender stays in for the second set.',
      ],
    ],
    coaching: [
      [
        'Obrona rusza, gdy piłka leci, nie po chwycie. Zatrzymaj grę w chwili chwytu i pokaż, kto się spóźnił.',
        'The defence moves while the ball is in the air, not after the catch. Freeze play on the catch and show who is late.',
      ],
      [
        'Po stronie piłki sąsiedzi niemal sięgają się rękami. Wolne miejsce wolno zostawić tylko na dalekim skrzydle.',
        'On the ball side, neighbours can almost touch hands. The only space to give away is on the far wing.',
      ],
      [
        'Cicha obrona to zła obrona. Wymagaj głośnego „mój”, „przekazuję” i „mam”.',
        'A silent defence is a poor one. Insist on a loud “mine”, “yours” and “got it”.',
      ],
      [
        'Uzgodnij z bramkarzem, że blok zasłania róg po stronie ręki rzucającej, a on bierze drugi.',
        'Agree with the keeper that the block covers the corner on the throwing-arm side and the keeper takes the other.',
      ],
    ],
    easier: [
      [
        'Atakujący trzymają piłkę po 2 sekundy i podają tylko do najbliższego partnera.',
        'Attackers hold the ball for 2 seconds and pass only to the nearest teammate.',
      ],
    ],
    harder: [
      [
        'Dodaj kołowego, którego obrońcy muszą sobie przekazywać.',
        'Add a pivot, whom the defenders have to hand over to one another.',
      ],
      [
        'Pozwól rozgrywającym na krzyżówki i podania z pominięciem jednej pozycji.',
        'Allow the backs to cross and to skip a position with their passes.',
      ],
    ],
    mistakes: [
      ['Dwie osoby wychodzą do tej samej piłki.', 'Two defenders step out to the same ball.'],
      [
        'Obrońca po wyjściu zostaje na 9 m i ogląda dalszą akcję.',
        'After stepping out, the defender stays at 9 m and watches the play.',
      ],
      ['Skracanie drogi przez pole bramkowe.', 'Taking a short cut through the goal area.'],
    ],
    safety: [
      [
        'Kontakt jest dozwolony tylko od przodu, ugiętymi rękami, na tułowiu. Przerywaj każde złapanie za szyję lub szarpnięcie ręki od tyłu.',
        'Contact is from the front only, with bent arms, on the trunk. Stop play for any hold round the neck or pull on the arm from behind.',
      ],
      [
        'Ustawiaj naprzeciw siebie graczy o podobnej wadze. Blokujący trzyma ręce blisko siebie, przed twarzą.',
        'Match players of similar weight. A blocker keeps the arms close together, in front of the face.',
      ],
    ],
    equipment: [counted(ballsOfSize('2–3'), 6), goal, gear.bibsInTwoColours],
    diagram: [
      rightKeeper,
      playersAt('B', [91, 12], [84.5, 26], [83, 45], [83, 62], [85, 77], [91, 88]),
      playersAt('A', [96, 4], [73, 19], [70, 52], [73, 81], [96, 96]),
      itemAt('ball', 73, 49),
      pointArrow('pass', [70.3, 47], [72.5, 24]),
      pointArrow('move', [82.2, 25], [76, 21]),
      pointArrow('move', [83, 41], [83.7, 31]),
      pointArrow('move', [89, 14], [86.5, 22]),
    ],
  }),

  drill('tactics', 'kontratak-dwie-fale', {
    numbers: { age: [11, 45], minutes: [15, 20], players: [8, 16], levels: 'ia', intensity: 5 },
    tags: 'kontratak pierwsza-fala przejscie-do-ataku szybkosc bramkarz',
    title: ['Kontratak w dwóch falach', 'Fast break in two waves'],
    summary: [
      'Po obronie bramkarza skrzydłowi ruszają po długie podanie, a rozgrywający biegną za nimi, żeby dokończyć akcję, gdy pierwsza fala utknie.',
      'After a save the wings break for the long pass, and the backs follow to finish the move if the first wave is held up.',
    ],
    setup: [
      'W obu bramkach stoją bramkarze. Przed własnym polem ustawiają się skrzydłowi (LS, PS) i dwoje rozgrywających. Trener (T) z piłkami stoi 11 m od ich bramki, a obrońca (B) przy linii środkowej. Następna czwórka czeka poza boiskiem.',
      'There is a keeper in each goal. The wings (LS, PS) and two backs line up in front of their own area. The coach (T) stands 11 m from their goal with the balls, and a defender (B) by the centre line. The next four wait off court.',
    ],
    steps: [
      [
        'Trener oddaje łatwy rzut. Gdy tylko piłka opuści jego rękę, LS i PS ruszają sprintem wzdłuż linii bocznych – to pierwsza fala.',
        'The coach takes an easy shot. The moment the ball leaves the hand, LS and PS sprint along the sidelines – the first wave.',
      ],
      [
        'B cofa się i wybiera, którego skrzydłowego pilnować. Bramkarz opanowuje piłkę i podaje łukiem przed tego drugiego.',
        'B drops back and chooses which wing to cover. The keeper gathers the ball and throws it in an arc ahead of the other one.',
      ],
      [
        'Skrzydłowi grają 2 na 1: gracz z piłką biegnie na bramkę i podaje dopiero wtedy, gdy B zastąpi mu drogę.',
        'The wings play 2 v 1: the ball carrier heads for goal and passes only when B steps across.',
      ],
      [
        'Rozgrywający ruszają, gdy bramkarz ma piłkę, i biegną środkiem, około 10 m za skrzydłowymi – to druga fala. Jeśli długie podanie jest ryzykowne, dostają krótkie.',
        'The backs go once the keeper has the ball and run through the middle, about 10 m behind the wings – the second wave. If the long pass is risky, they get a short one.',
      ],
      [
        'Gdy pierwsza fala nie ma czystej pozycji, odgrywa do nadbiegających. Rzut musi paść w ciągu 10 sekund od obrony.',
        'If the first wave has no clear chance, it lays the ball back to the arriving players. The shot must come within 10 seconds of the save.',
      ],
      [
        'Czwórka wraca marszem poza boiskiem i odpoczywa co najmniej minutę. Każdy biegnie 6 razy, zmieniając falę; obrońcę wymieniaj co 2 akcje.',
        'The four walk back off court and rest for at least a minute. Everyone runs 6 times, changing waves; replace the defender every 2 breaks.',
      ],
    ],
    coaching: [
      [
        'O kontrze decydują pierwsze trzy kroki. Skrzydłowy najpierw przyspiesza, a dopiero potem ogląda się przez ramię.',
        'The first three steps decide a break. The wing accelerates first and only then looks over the shoulder.',
      ],
      [
        'Bramkarz celuje 3–4 m przed biegnącego, tak by ten nie musiał zwalniać.',
        'The keeper aims 3–4 m ahead of the runner, so that there is no need to slow down.',
      ],
      [
        'Skrzydłowi trzymają szerokość aż do linii 9 m; wtedy jeden obrońca nie upilnuje obojga.',
        'The wings stay wide as far as the 9 m line; that way one defender cannot cover both.',
      ],
      [
        'Pochwal bramkarza, który zrezygnował z długiego podania do krytego gracza.',
        'Praise a keeper who decides against a long pass to a marked player.',
      ],
    ],
    easier: [
      [
        'Graj bez obrońcy. Bramkarz w wieku 11–12 lat podaje krótko do rozgrywającego, a ten dalej na skrzydło.',
        'Play without the defender. A keeper aged 11–12 passes short to a back, who relays the ball to a wing.',
      ],
    ],
    harder: [
      [
        'Wprowadź trzech obrońców, żeby akcję musiała kończyć druga fala w przewadze 4 na 3.',
        'Bring in three defenders, so that the second wave has to finish 4 v 3.',
      ],
      ['Zabroń kozłowania i skróć czas do 7 sekund.', 'Ban dribbling and cut the time to 7 seconds.'],
    ],
    mistakes: [
      ['Bieg tyłem w oczekiwaniu na piłkę.', 'Running backwards while waiting for the ball.'],
      ['Kozłowanie, choć z przodu jest wolny partner.', 'Dribbling when a teammate is free ahead.'],
      ['Druga fala zwalnia, uznając akcję za skończoną.', 'The second wave eases off, assuming the move is over.'],
    ],
    safety: [
      [
        'Gracz patrzący na długą piłkę nie widzi, co ma przed sobą. Obrońca nie staje mu wtedy na drodze, a drugi bramkarz nie wychodzi z pola bramkowego.',
        'A player tracking a long ball cannot see what is ahead. The defender must not stand in their path, and the far keeper stays in the goal area.',
      ],
      [
        'Nie wolno dotykać rzucającego od tyłu. Trener po rzucie stoi w miejscu, a następną akcję zaczyna dopiero na pustym boisku.',
        'Never touch a shooter from behind. The coach stands still after shooting and starts the next break only when the court is clear.',
      ],
    ],
    equipment: [
      counted(ballsOfSize('2–3'), 10),
      twoGoals,
      gear.bibsInTwoColours,
      ['stroje ochronne dla obu bramkarzy', 'protective gear for both goalkeepers'],
    ],
    diagram: [
      leftKeeper,
      rightKeeper,
      playerAt(27.5, 53, 'coach', 'T'),
      playerAt(11, 13, 'A', 'LS'),
      playerAt(11, 87, 'A', 'PS'),
      playersAt('A', [17, 30], [17, 68]),
      playerAt(53, 56, 'B'),
      pointArrow('shot', [25, 53], [5, 52]),
      pointArrow('run', [13.5, 12], [38, 8], [64, 14]),
      pointArrow('run', [13.5, 88], [38, 92], [64, 86]),
      pointArrow('throw', [4.5, 47], [32, 35], [64, 19]),
      pointArrow('run', [55.5, 58], [69, 70]),
    ],
    frames: [
      {
        caption: [
          'Dwoje na jednego pod bramką, druga fala nadbiega',
          'Two against one at the goal, with the second wave arriving',
        ],
        elements: [
          leftKeeper,
          rightKeeper,
          playerAt(27.5, 53, 'coach', 'T'),
          playerAt(77, 26, 'A', 'LS'),
          playerAt(81, 72, 'A', 'PS'),
          playersAt('A', [54, 38], [54, 62]),
          playerAt(82.5, 34, 'B'),
          pointArrow('pass', [77.3, 31], [80.3, 67]),
          pointArrow('shot', [83.5, 70], [99, 56.5]),
          pointArrow('run', [56.5, 38], [69, 40]),
          pointArrow('run', [56.5, 62], [69, 60]),
        ],
      },
    ],
  }),

  drill('tactics', 'krzyzowka-i-zaslona', {
    numbers: { age: [13, 45], minutes: [15, 20], players: [6, 16], levels: 'a', intensity: 3 },
    tags: 'krzyzowka zaslona kolowy rozegranie taktyka-ataku',
    title: ['Krzyżówka z zasłoną kołowego', 'A cross with a pivot screen'],
    summary: [
      'Środkowy odciąga obrońcę, lewy rozgrywający przecina jego tor, a kołowy zasłania drugiego obrońcę. Powstaje miejsce na rzut albo podanie na koło.',
      'The centre back draws a defender, the left back cuts behind and the pivot screens the other defender. That opens up a shot or a pass to the line.',
    ],
    setup: [
      'Środkowy rozgrywający (SR) z piłką i lewy rozgrywający (LR) stają 13–14 m od bramki. Dwoje obrońców (B) ustawia się naprzeciw nich, a kołowy (K) na linii 6 m, obok obrońcy środkowego. Bramkarz broni, następne trójki czekają z tyłu.',
      'The centre back (SR), with the ball, and the left back (LR) stand 13–14 m from goal. Two defenders (B) face them, with the pivot (K) on the 6 m line beside the central one. The keeper is in goal and the next trios wait behind.',
    ],
    steps: [
      [
        'SR atakuje z jednym kozłem skosem w lewo (1), tak ostro, żeby obrońca z tej strony musiał do niego wyjść.',
        'SR drives diagonally left with one bounce (1), hard enough to force the defender on that side to step out.',
      ],
      [
        'LR robi krok w lewo, po czym przebiega za plecami SR do środka (2) i dostaje krótkie, miękkie podanie.',
        'LR takes a step to the left, then cuts behind SR towards the middle (2) and takes a short, soft pass.',
      ],
      [
        'W tym czasie K staje nieruchomo przy boku środkowego obrońcy, od strony, w którą biegnie LR, i zamyka mu drogę tułowiem.',
        'Meanwhile K sets up, motionless, at the central defender’s side – the side LR is heading for – and blocks the way with the trunk.',
      ],
      [
        'Jeśli obrońca został na zasłonie, LR rzuca z wyskoku z 8–9 m. Jeśli ją obszedł i wyszedł do piłki, K obraca się ku bramce i dostaje podanie kozłem.',
        'If the defender is caught on the screen, LR takes a jump shot from 8–9 m. If they get round it and come out, K turns to goal and takes a bounce pass.',
      ],
      [
        'Przejdźcie akcję 3 razy w marszu i 5 razy z biernymi obrońcami, a potem rozegrajcie 8 prób z obroną aktywną. Następnie zmieńcie role lub stronę.',
        'Walk the move 3 times, run it 5 times against passive defenders and then play 8 attempts against live ones. Then change roles or sides.',
      ],
    ],
    coaching: [
      [
        'SR musi naprawdę grozić rzutem. Gdy obrońca nie reaguje, niech kończy akcję sam.',
        'SR must be a real threat. If the defender does not react, SR should go through and score.',
      ],
      [
        'LR rusza później, niż mu się wydaje: dopiero na drugi krok SR. Ma złapać piłkę w pełnym biegu.',
        'LR leaves later than feels right, only on SR’s second step, so as to take the ball at full speed.',
      ],
      [
        'Zasłona powstaje w chwili podania. Postawioną za wcześnie obrońca spokojnie obejdzie.',
        'The screen is set as the pass is made. Set too early, it is easily walked round.',
      ],
    ],
    easier: [
      [
        'Ćwicz samą krzyżówkę przeciw jednemu obrońcy, a kołowego dodaj po 5 udanych próbach.',
        'Practise the cross alone against one defender and add the pivot after 5 good attempts.',
      ],
    ],
    harder: [
      [
        'Dodaj prawego rozgrywającego i trzeciego obrońcę; LR ma wtedy także podanie w prawo.',
        'Add a right back and a third defender, which gives LR a pass to the right as well.',
      ],
      [
        'Obrońcy przed każdą akcją ustalają po cichu, czy przekazują krycie, czy idą za swoimi graczami.',
        'Before each attack the defenders secretly agree whether to switch or follow their own players.',
      ],
    ],
    mistakes: [
      [
        'Krzyżówka biegana w poprzek boiska, zbyt daleko od obrony.',
        'Running the cross sideways, too far from the defence.',
      ],
      [
        'Kołowy odpycha rękami albo wystawia biodro, co jest faulem w ataku.',
        'The pivot pushes with the arms or sticks out a hip, which is an attacking foul.',
      ],
      [
        'LR wybiera rozwiązanie z góry i nie patrzy na obrońcę.',
        'LR decides in advance and never looks at the defender.',
      ],
    ],
    safety: [
      [
        'Przy krzyżówce gracz z piłką zawsze biegnie bliżej bramki, a partner co najmniej metr za nim.',
        'In the cross the ball carrier always runs nearer the goal, with the teammate at least a metre behind.',
      ],
      [
        'Zasłonę stawia się z rękami przy ciele, bez wysuwania kolan i łokci. Obrońcy nie ciągną obracającego się kołowego.',
        'Set the screen with the arms in and no knees or elbows out. Defenders do not drag the pivot down on the turn.',
      ],
    ],
    equipment: [counted(ballsOfSize('2–3'), 8), goal, gear.bibsInTwoColours],
    diagram: [
      rightKeeper,
      playersAt('B', [82, 25], [82, 42]),
      playerAt(65, 54, 'A', 'SR'),
      itemAt('ball', 66, 61),
      playerAt(67, 18, 'A', 'LR'),
      playerAt(83, 68, 'A', 'K'),
      pointArrow('dribble', [67, 50], [78, 28]),
      pointArrow('run', [67, 23], [69, 38], [73, 52], [78, 58]),
      pointArrow('move', [83, 63.5], [82.5, 47]),
      pointArrow('shot', [79.5, 58], [99, 56.5]),
      numbersAt([74, 23], [64, 34]),
    ],
  }),

  drill('conditioning', 'bieg-wahadlowy-po-liniach', {
    numbers: { age: [12, 45], minutes: [10, 15], players: [4, 24], levels: 'ia', intensity: 5 },
    tags: 'szybkosc zmiana-kierunku hamowanie wytrzymalosc przygotowanie-motoryczne',
    title: ['Bieg wahadłowy po liniach', 'Line-to-line shuttles'],
    summary: [
      'Siedemdziesiąt metrów sprintu z pięcioma nawrotami. Trening hamowania i ponownego startu, jak między atakiem a powrotem do obrony.',
      'Seventy metres of sprinting with five turns. It trains braking and starting again, as between an attack and the run back to defend.',
    ],
    setup: [
      'Postaw po jednym pachołku na linii końcowej oraz 6, 9 i 20 m od niej: na wysokości pola bramkowego, linii rzutów wolnych i linii środkowej. Podziel grupę na 4 fale. Biegnący stają na linii końcowej co 2 m, nie przed bramką.',
      'Put one cone on the end line and one each at 6, 9 and 20 m from it: level with the goal area, the free-throw line and the centre line. Split the group into 4 waves. Runners stand on the end line 2 m apart, clear of the goal.',
    ],
    steps: [
      [
        'Każda fala raz przebiega trasę na pół szybkości, ćwicząc nawrót: dwa krótkie kroki, niskie biodra, stopa na wysokości pachołka.',
        'Each wave runs the course once at half speed to practise the turn: two short steps, low hips, one foot level with the cone.',
      ],
      [
        'Na sygnał biegnij do 6 m i z powrotem, do 9 m i z powrotem, a na koniec do linii środkowej i z powrotem.',
        'On the signal run to 6 m and back, to 9 m and back, and finally to the centre line and back.',
      ],
      [
        'Trener podaje czasy na mecie. Fale startują co 30 sekund, więc każdy ma około 100 sekund na marsz i oddech.',
        'The coach calls out the times at the finish. Waves start every 30 seconds, which gives everyone about 100 seconds to walk and recover.',
      ],
      [
        'Gracze do 15 lat biegną 4 razy, starsi 5–6 razy. Ostatni bieg nie powinien być wolniejszy od pierwszego o więcej niż 2 sekundy.',
        'Players up to 15 run 4 times and older ones 5–6 times. The last run should be no more than 2 seconds slower than the first.',
      ],
    ],
    coaching: [
      [
        'Każ zawracać zawsze twarzą do tej samej ściany – obie nogi pracują wtedy na zmianę.',
        'Have them face the same wall on every turn – that way they push off each leg alternately.',
      ],
      [
        'Przy nawrocie kolano zostaje nad stopą, a tułów już pochyla się w nowym kierunku.',
        'In the turn the knee stays over the foot while the trunk is already leaning the new way.',
      ],
      [
        'Porównuj zawodnika z jego własnym czasem. Gdy traci ponad 2 sekundy, zakończ jego serię.',
        'Compare each player with their own time. Once they lose more than 2 seconds, end their set.',
      ],
    ],
    easier: [
      [
        'Pomiń odcinek do linii środkowej: zostaje 30 m i trzy nawroty.',
        'Leave out the run to the centre line, which leaves 30 m and three turns.',
      ],
    ],
    harder: [
      [
        'Z 6 i 9 m wracaj krokiem obronnym, bokiem do kierunku ruchu, a ostatni odcinek biegnij sprintem.',
        'Come back from 6 and 9 m with sideways defensive steps, then sprint the last leg.',
      ],
    ],
    mistakes: [
      ['Zawracanie przed linią.', 'Turning short of the line.'],
      ['Hamowanie jednym długim krokiem na prostej nodze.', 'Braking with one long stride on a straight leg.'],
      [
        'Szeroki łuk zamiast nawrotu, z wbieganiem na tor sąsiada.',
        'Running a wide loop instead of turning, and straying into the next lane.',
      ],
    ],
    safety: [
      [
        'Za metą muszą być co najmniej 3 m na wyhamowanie; jeśli ściana jest bliżej, przesuń całą trasę. Podłoga ma być sucha.',
        'There must be at least 3 m to slow down beyond the finish; if the wall is closer, shift the whole course. The floor must be dry.',
      ],
      [
        'Biegamy po rozgrzewce, nigdy za karę ani tuż po infekcji. Duszność, ból w klatce piersiowej lub zawroty głowy kończą ćwiczenie.',
        'Run only when warmed up, never as a punishment or just after an illness. Trouble breathing, chest pain or dizziness ends the drill.',
      ],
    ],
    equipment: [gear.stopwatch, counted(gear.cones, 4)],
    diagram: [
      playersAt('A', ...rowPoints([0], [12, 29, 72])),
      itemsAt('cone', ...rowPoints([15, 22.5, 50], [50])),
      textAt(15, 58, '6 m'),
      textAt(23, 58, '9 m'),
      textAt(50, 58, '20 m'),
      pointArrow('run', [2.5, 9], [12, 9], [15, 12], [12, 15], [3, 15]),
      pointArrow('run', [2.5, 26], [19, 26], [22.5, 29], [19, 32], [3, 32]),
      pointArrow('run', [2.5, 69], [43, 69], [50, 72], [43, 75], [3, 75]),
    ],
  }),

  drill('conditioning', 'skocznosc-i-ladowanie', {
    numbers: { age: [11, 45], minutes: [12, 18], players: [4, 20], levels: 'bia', intensity: 4 },
    tags: 'skocznosc ladowanie profilaktyka-urazow pliometria kolano',
    title: ['Skocz i wyląduj: pięć stacji', 'Jump and land: five stations'],
    summary: [
      'Obwód skoków, w którym najważniejsze jest lądowanie: ciche, stabilne, z kolanem nad stopą. Taki nawyk chroni kolana przy rzutach i zwodach.',
      'A jumping circuit in which the landing matters most: quiet, steady, knee over foot. That habit protects the knees in shots and feints.',
    ],
    setup: [
      'Ustaw kolejno: twardy materac (1), skrzynie (2), 4 płotki co 80 cm (3), linię z taśmy (4) i drugi materac (5). Na stacji są najwyżej 4 osoby: skaczą po kolei i obserwują się nawzajem. Zmiana co 75 sekund; zróbcie 2 obwody z 2 minutami przerwy.',
      'Set out in order: a firm mat (1), the boxes (2), 4 hurdles 80 cm apart (3), a taped line (4) and a second mat (5). A station takes up to 4 players, who jump in turn and watch one another. Move on every 75 seconds; do 2 circuits with a 2-minute break.',
    ],
    steps: [
      [
        'Stacja 1: na materacu wyskocz pionowo z obu nóg i wyląduj w półprzysiadzie. Wytrzymaj 3 sekundy bez ruchu. Zrób 5 skoków.',
        'Station 1: on the mat, jump straight up off both feet and land in a half squat. Hold still for 3 seconds. Do 5 jumps.',
      ],
      [
        'Stacja 2: zrób krok ze skrzyni w przód, bez podskoku, i wyląduj miękko na obu stopach jednocześnie. Powtórz 5 razy, wchodząc z powrotem krokiem.',
        'Station 2: step forwards off the box, without jumping up, and land softly on both feet at once. Repeat 5 times, stepping back up each time.',
      ],
      [
        'Stacja 3: przeskocz obunóż 4 płotki, zatrzymując się po każdym. Wróć bokiem i zrób drugie przejście.',
        'Station 3: jump the 4 hurdles with both feet, stopping after each. Walk back round the side and go through again.',
      ],
      [
        'Stacja 4: przeskakuj bokiem nad linią z nogi na nogę, jak łyżwiarz. Każde z 6 lądowań utrzymaj przez 2 sekundy.',
        'Station 4: hop sideways over the line from one leg to the other, like a skater. Hold each of the 6 landings for 2 seconds.',
      ],
      [
        'Stacja 5: z jednego kroku odbij się jak do rzutu, unieś rękę i wyląduj na środku materaca na obu nogach. Wykonaj po 2 skoki z każdej nogi.',
        'Station 5: off one step, take off as if to shoot, raise your arm and land on both feet in the middle of the mat. Do 2 jumps from each leg.',
      ],
    ],
    coaching: [
      [
        'Patrz od przodu: biodro, kolano i drugi palec stopy mają być w jednej linii.',
        'Watch from the front: hip, knee and second toe should be in one line.',
      ],
      [
        'Ogłoś konkurs na najcichsze lądowanie, nie na najwyższy skok.',
        'Make it a contest for the quietest landing, not the highest jump.',
      ],
      [
        'Partner po każdym skoku mówi jedno słowo: „prosto” albo „kolano”. Dwa razy „kolano” oznacza przejście do łatwiejszej wersji.',
        'After each jump the partner says one word: “straight” or “knee”. Two “knees” mean moving to the easier version.',
      ],
    ],
    easier: [
      [
        'Początkujący i gracze poniżej 13 lat robią jeden obwód, ze skrzynią 20 cm i liniami zamiast płotków.',
        'Beginners and players under 13 do one circuit, with a 20 cm box and lines in place of the hurdles.',
      ],
    ],
    harder: [
      [
        'Płotki pokonuj płynnie, a zatrzymaj dopiero ostatnie lądowanie.',
        'Take the hurdles in one flow and hold only the last landing.',
      ],
      [
        'Na stacji 1 dodaj ćwierć obrotu w powietrzu, na zmianę w lewo i w prawo.',
        'At station 1 add a quarter turn in the air, alternately left and right.',
      ],
    ],
    mistakes: [
      ['Kolana schodzą się do środka przy odbiciu lub lądowaniu.', 'The knees cave inwards on take-off or landing.'],
      ['Sztywne lądowanie z wyprostowanym tułowiem.', 'A stiff landing with the trunk bolt upright.'],
      ['Dokładanie skoków, żeby wypełnić czas na stacji.', 'Adding jumps to fill the time at the station.'],
    ],
    safety: [
      [
        'Skrzynie i materace nie mogą się ślizgać, a płotki muszą przewracać się po potrąceniu.',
        'Boxes and mats must not slide, and the hurdles must tip over when clipped.',
      ],
      [
        'Zrób ten obwód zaraz po rozgrzewce, nie na zmęczonych nogach, i nie przekraczaj 60 skoków.',
        'Do this circuit straight after the warm-up, not on tired legs, and keep within 60 jumps.',
      ],
      [
        'Ból kolana, pięty lub piszczeli wyklucza skoki. Po urazie wraca się do nich za zgodą lekarza lub fizjoterapeuty.',
        'Knee, heel or shin pain rules out jumping. After an injury, return to it only when a doctor or physiotherapist agrees.',
      ],
    ],
    equipment: [
      counted(['skrzynie lub stepy 20–30 cm', 'boxes or steps, 20–30 cm'], 3),
      counted(['płotki 20–30 cm', 'hurdles, 20–30 cm'], 4),
      counted(gear.mats, 2),
      ['taśma do wyklejenia linii', 'tape for a floor line'],
    ],
    surface: 'stations',
    diagram: [
      numbersAt([18, 16], [48, 16], [77, 16], [70, 84], [30, 84]),
      itemAt('mat', 18, 28),
      itemsAt('box', [44, 28], [52, 28]),
      rowPoints([70, 76, 82, 88], [29]).map(([x, y]) => itemAt('hurdle', x, y, { rot: 90 })),
      rectZone(60, 71, 20, 2),
      itemAt('mat', 30, 72),
      playersAt('A', [18, 39], [48, 39], [63, 29], [70, 65], [39, 72]),
      pointArrow('jump', [66, 23], [93, 23]),
    ],
  }),

  drill('conditioning', 'obwod-z-pilka-lekarska', {
    numbers: { age: [13, 45], minutes: [15, 20], players: [6, 16], levels: 'ia', intensity: 4 },
    tags: 'sila moc pilka-lekarska tulow obwod',
    title: ['Obwód z piłką lekarską', 'Medicine-ball circuit'],
    summary: [
      'Trzy rodzaje rzutów o ścianę, przysiad i dwa ćwiczenia tułowia uczą przenosić siłę z nóg przez biodra do ręki.',
      'Three kinds of wall throw, a squat and two trunk exercises teach players to send power from the legs through the hips to the arm.',
    ],
    setup: [
      'Oznacz pachołkami 6 stacji: 1–3 przy pełnej ścianie, 2–3 m od niej i co najmniej 4 m od siebie, a 4–6 w głębi sali, dwie ostatnie z materacami. Gracze w wieku 13–15 lat biorą piłki 1–2 kg, starsi 2–4 kg. Na stacji ćwiczą na zmianę 1–3 osoby.',
      'Mark 6 stations with cones: 1–3 along a solid wall, 2–3 m from it and at least 4 m apart, and 4–6 further into the hall, the last two with mats. Players aged 13–15 take 1–2 kg balls and older ones 2–4 kg. At each station 1–3 players take turns.',
    ],
    steps: [
      [
        'Stacja 1: stań w wykroku i wypchnij piłkę oburącz sprzed klatki piersiowej w ścianę, odpychając się tylną nogą. Zrób 8 rzutów.',
        'Station 1: in a split stance, drive the ball from your chest at the wall with both hands, pushing off the back leg. Do 8 throws.',
      ],
      [
        'Stacja 2: najlżejszą piłkę rzuć oburącz znad głowy, z krokiem w przód i napiętym brzuchem. Zrób 6 rzutów, zmieniając nogę.',
        'Station 2: throw the lightest ball from overhead with both hands, stepping in with a tight stomach. Do 6 throws, changing the lead leg.',
      ],
      [
        'Stacja 3: stań bokiem do ściany z piłką przy dalszym biodrze. Obróć tylną stopę, biodra i barki, i rzuć. Po 4 razy na stronę.',
        'Station 3: stand side-on to the wall with the ball at your far hip. Turn the back foot, hips and shoulders, and throw. Do 4 on each side.',
      ],
      [
        'Stacja 4: zejdź do przysiadu z piłką przy mostku, a wstając, wyciśnij ją nad głowę. Powtórz 8 razy.',
        'Station 4: squat with the ball at your breastbone and press it overhead as you stand. Repeat 8 times.',
      ],
      [
        'Stacja 5: na materacu utrzymaj podpór bokiem na przedramieniu, po 10 sekund na stronę.',
        'Station 5: on the mat, hold a side plank on your forearm for 10 seconds each side.',
      ],
      [
        'Stacja 6: leżąc na plecach, unieś ręce i ugięte nogi. Opuszczaj powoli przeciwną rękę i nogę, nie odrywając lędźwi od materaca. Po 4 razy na stronę.',
        'Station 6: lie on your back with your arms and bent legs raised. Slowly lower the opposite arm and leg, keeping your lower back on the mat. Do 4 on each side.',
      ],
      [
        'Co 75 sekund przejdźcie na następną stację, z szóstej na pierwszą. Zróbcie 2 obwody, a między nimi odpocznijcie 2 minuty.',
        'Every 75 seconds move to the next station, and from the sixth to the first. Do 2 circuits with 2 minutes of rest between them.',
      ],
    ],
    coaching: [
      [
        'Każdy rzut ma być szybki. Jeśli piłka ledwo dolatuje do ściany, daj lżejszą.',
        'Every throw should be fast. If the ball barely reaches the wall, hand out a lighter one.',
      ],
      [
        'W rzucie bokiem biodro wyprzedza ręce – tak samo jak w rzucie na bramkę.',
        'In the side throw the hip leads the arms – just as in a shot at goal.',
      ],
      [
        'Wydech przypada na wyrzut. Kto czerwienieje w podporze, niech liczy sekundy na głos.',
        'Breathe out on the release. Anyone going red in the plank should count the seconds aloud.',
      ],
    ],
    easier: [
      [
        'Używaj piłki 1 kg, zmniejsz liczbę rzutów o połowę, a podpór wykonuj na kolanie.',
        'Use a 1 kg ball, halve the number of throws and do the plank from the knee.',
      ],
    ],
    harder: [
      [
        'Poprzedź rzuty na stacjach 1 i 3 dynamicznym doskokiem, a w podporze unieś górną nogę.',
        'Add a quick shuffle step before the throws at stations 1 and 3, and lift the top leg in the plank.',
      ],
    ],
    mistakes: [
      ['Wyginanie lędźwi przy zamachu znad głowy.', 'Arching the lower back in the overhead backswing.'],
      [
        'Skręt w samym kręgosłupie, ze stopami przyklejonymi do podłogi.',
        'Twisting only the spine, with the feet glued to the floor.',
      ],
      ['Podnoszenie piłki z podłogi z okrągłymi plecami.', 'Picking the ball up with a rounded back.'],
    ],
    safety: [
      [
        'Rzucaj w ścianę bez okien, drabinek i grzejników. Sprawdź lekkim rzutem, jak piłka się odbija, i podnoś ją dopiero po koźle.',
        'Throw at a wall with no windows, wall bars or radiators. Test the rebound with a gentle throw and pick the ball up only after it has bounced.',
      ],
      [
        'Piłką lekarską nie rzucamy jednorącz. Czekający stoją 2 m z boku, nigdy między rzucającym a ścianą.',
        'Never throw a medicine ball one-handed. Those waiting stand 2 m to the side, never between the thrower and the wall.',
      ],
    ],
    equipment: [
      counted(['piłki lekarskie 1–4 kg', 'medicine balls of 1–4 kg'], ['6–8', '6–8']),
      counted(gear.mats, 2),
      gear.stopwatch,
      counted(['pachołki do oznaczenia stacji', 'cones to mark the stations'], 6),
    ],
    surface: 'stations',
    diagram: [
      rectZone(0, 0, 100, 5),
      numbersAt([14, 20], [44, 20], [74, 20], [80, 82], [50, 82], [20, 82]),
      itemsAt('ball', ...rowPoints([20, 50, 80], [14]), [83.5, 70]),
      itemsAt('mat', [50, 71], [20, 71]),
      playersAt('A', ...rowPoints([20, 50, 80], [20, 71])),
      pointArrow('move', [24, 20], [40, 20]),
    ],
  }),

  drill('conditioning', 'praca-nog-w-obronie', {
    numbers: { age: [10, 45], minutes: [10, 15], players: [3, 18], levels: 'bia', intensity: 4 },
    tags: 'obrona praca-nog postawa-obronna wytrzymalosc-specjalna',
    title: ['Nogi obrońcy: w bok, do przodu, z powrotem', 'Defender’s feet: across, out and back'],
    summary: [
      'Przesuwanie wzdłuż pola, doskok na 9 m i powrót, powtarzane tak długo, jak trwa atak rywali.',
      'Sliding along the area, closing out to 9 m and dropping back, repeated for as long as an opposing attack lasts.',
    ],
    setup: [
      'Połóż 3 talerzyki na linii 6 m, co 3 m, a naprzeciw nich 3 czerwone pachołki na linii 9 m. Obrońca (B) staje przy skrajnym talerzyku, plecami do bramki i bramkarza, a trener (T) z piłką na 12 m. Przy większej grupie pracują trzy osoby naraz, przesuwając się razem w odstępach 3 m.',
      'Lay 3 discs on the 6 m line, 3 m apart, with 3 red cones opposite them on the 9 m line. The defender (B) stands at an end disc, back to the goal and its keeper, and the coach (T) at 12 m with a ball. In a larger group three work at once, moving together 3 m apart.',
    ],
    steps: [
      [
        'Stań w postawie obronnej: stopy szerzej niż barki, kolana ugięte, ręce uniesione. Przesuwaj się krokiem dostawnym wzdłuż talerzyków, w stronę, którą trener wskazuje piłką.',
        'Take a defensive stance: feet wider than the shoulders, knees bent, hands up. Side-step along the discs in the direction the coach points with the ball.',
      ],
      [
        'Gdy trener uniesie piłkę do rzutu, wybiegnij do najbliższego czerwonego pachołka. Zatrzymaj się w wykroku, z jedną ręką wysoko, a drugą na wysokości biodra rywala.',
        'When the coach raises the ball to shoot, run out to the nearest red cone. Stop in a split stance with one hand high and the other at an opponent’s hip height.',
      ],
      [
        'Gdy piłka opadnie, cofnij się skosem do sąsiedniego talerzyka, nie odwracając głowy. Bramkarz podpowiada z tyłu: „lewo”, „prawo”, „linia!”.',
        'When the ball is lowered, drop back diagonally to the next disc without turning your head. The keeper guides you from behind: “left”, “right”, “line!”.',
      ],
      [
        'Pracuj 20 sekund i odpoczywaj co najmniej 60. Gracze do 12 lat robią 4 serie, starsi po 5.',
        'Work for 20 seconds and rest for at least 60. Players up to 12 do 4 sets and older ones 5.',
      ],
    ],
    coaching: [
      [
        'Stopy suną tuż nad podłogą i nigdy się nie stykają. Podskakujący obrońca nie zareaguje na zwód.',
        'The feet skim the floor and never touch. A bouncing defender cannot react to a feint.',
      ],
      [
        'Przeciw praworęcznemu z przodu jest lewa noga i w górze lewa ręka. Przełóż czasem piłkę i sprawdź, kto to zauważy.',
        'Against a right-hander the left foot leads and the left hand is up. Switch the ball over now and then and see who notices.',
      ],
      [
        'Najwięcej mówi ostatnie 5 sekund: jeśli kolana się prostują, skróć serię.',
        'The last 5 seconds tell you most: if the knees straighten, shorten the set.',
      ],
    ],
    easier: [
      [
        'Pracuj po 12 sekund w stałej kolejności: w bok, do przodu, z powrotem.',
        'Work for 12 seconds in a fixed order: across, out, back.',
      ],
    ],
    harder: [
      ['Po każdym wyjściu wyskocz pionowo do bloku.', 'Finish every close-out with a vertical block jump.'],
      [
        'Trener znienacka podaje piłkę kozłem obok obrońcy, a ten próbuje ją przechwycić.',
        'Without warning the coach bounces a pass past the defender, who tries to intercept it.',
      ],
    ],
    mistakes: [
      ['Przekładanie nogi za nogę w ruchu bocznym.', 'Crossing one leg over the other when moving sideways.'],
      [
        'Wyjście bez hamowania, zakończone za pachołkiem.',
        'Rushing out without braking and ending up beyond the cone.',
      ],
      ['Ręce opadają wraz ze zmęczeniem.', 'The arms sink as tiredness sets in.'],
    ],
    safety: [
      [
        'Cofaj się na śródstopiu, z tułowiem pochylonym do przodu, żeby nie upaść na plecy. Na 6 m leżą tylko płaskie talerzyki, a czekający stoją z boku.',
        'Back-pedal on the balls of the feet, leaning forwards, so as not to fall over backwards. Only flat discs go on the 6 m line, and those waiting stand to the side.',
      ],
    ],
    equipment: [counted(discMarkers, 3), counted(gear.cones, 3), oneBall, gear.stopwatch],
    diagram: [
      rightKeeper,
      itemsAt('cone', [86, 33], [85.5, 50], [86, 67]),
      coneAt(77.5, 33, 'red'),
      coneAt(77, 50, 'red'),
      coneAt(77.5, 67, 'red'),
      playerAt(83, 29, 'B'),
      playerAt(69, 50, 'coach', 'T'),
      itemAt('ball', 72, 46),
      pointArrow('move', [83, 33.5], [83, 48]),
      pointArrow('run', [84, 51], [78.3, 52]),
      pointArrow('move', [78.5, 55], [84, 66]),
    ],
  }),

  drill('game', 'gra-w-dziesiec-podan', {
    numbers: { age: [7, 16], minutes: [10, 15], players: [8, 14], levels: 'bi', intensity: 4 },
    tags: 'gra podanie uwalnianie-sie wspolpraca zasada-trzech-krokow',
    title: ['Gra w dziesięć podań', 'Ten passes'],
    summary: [
      'Bez bramek i bez kozłowania: punkt zdobywa drużyna, która dziesięć razy z rzędu znajdzie wolnego partnera.',
      'No goals and no dribbling: a team scores by finding a free teammate ten times in a row.',
    ],
    setup: [
      'Wyznacz pachołkami połowę boiska; pole bramkowe jest tu zwykłą częścią placu gry. Podziel grupę na dwie drużyny po 4–7 osób, w różnych narzutkach. Każdy wybiera sobie rywala podobnego wzrostu do krycia.',
      'Mark out half the court with cones; the goal area is simply part of the playing space here. Make two teams of 4–7 in different bibs. Everyone picks an opponent of similar height to mark.',
    ],
    steps: [
      [
        'Drużyna A zaczyna i głośno liczy każde złapane podanie. Z piłką wolno zrobić 3 kroki i trzymać ją 3 sekundy.',
        'Team A starts and counts every caught pass aloud. A player may take 3 steps with the ball and hold it for 3 seconds.',
      ],
      [
        'Po podaniu od razu biegnij w wolne miejsce. Oddanie piłki temu, od kogo przyszła, jest dozwolone, ale się nie liczy.',
        'As soon as you have passed, run into space. Giving the ball straight back is allowed but does not count.',
      ],
      [
        'Drużyna B próbuje przeciąć podanie. Przechwyt, upadek piłki, aut lub błąd kroków daje jej piłkę i liczenie zaczyna się od zera.',
        'Team B tries to cut out a pass. An interception, a drop, a ball out of play or too many steps gives them the ball, and the count starts from zero.',
      ],
      [
        'Dziesiąte podanie to punkt. Drużyna kładzie wtedy piłkę na podłodze, a rywale zaczynają z tego miejsca.',
        'The tenth pass scores a point. The team then puts the ball on the floor and the opponents start from that spot.',
      ],
      [
        'Zagrajcie 3 części po 3 minuty. W minutowych przerwach każda drużyna ustala jedną rzecz do poprawy.',
        'Play 3 periods of 3 minutes. In the one-minute breaks each team agrees on one thing to improve.',
      ],
    ],
    coaching: [
      [
        'Gdy wszyscy zbiegną się do piłki, zawołaj „stop!” i poproś, żeby pokazali puste miejsca.',
        'When everyone swarms round the ball, call “freeze!” and ask them to point at the empty spaces.',
      ],
      [
        'Ucz uwalniania się: dwa wolne kroki od piłki, potem zryw w jej stronę z wyciągniętą ręką.',
        'Teach getting free: two slow steps away from the ball, then a burst towards it with a hand out.',
      ],
      [
        'Jeśli rywal stoi na linii podania, podpowiedz zwód ręką i podanie kozłem.',
        'If an opponent is in the passing line, suggest a fake and a bounce pass.',
      ],
    ],
    easier: [
      [
        'Dzieci w wieku 7–9 lat grają do 5 podań, a upuszczoną piłkę mogą podnieść i liczyć dalej.',
        'Children aged 7–9 play to 5 passes and may pick up a dropped ball and keep counting.',
      ],
    ],
    harder: [
      [
        'Punkt liczy się tylko wtedy, gdy piłkę miał każdy z drużyny.',
        'A point counts only if everyone in the team has had the ball.',
      ],
      ['Zmniejsz pole do 12 × 12 m i zabroń podań lobem.', 'Shrink the area to 12 × 12 m and ban lobbed passes.'],
    ],
    mistakes: [
      ['Wołanie o piłkę zza pleców obrońcy.', 'Calling for the ball from behind a defender.'],
      ['Wysoki rzut na oślep, byle pozbyć się piłki.', 'A high, blind throw just to get rid of the ball.'],
      ['Po stracie drużyna dyskutuje, zamiast kryć.', 'After losing the ball the team argues instead of marking.'],
    ],
    safety: [
      [
        'Gramy bez kontaktu: obrońca stoi na długość ręki i nie wyrywa piłki. Nie rzucamy się po nią na podłogę, a od słupków bramki trzymamy się z daleka.',
        'Play without contact: a defender stays at arm’s length and never snatches the ball. No diving on a loose ball, and keep well clear of the goalposts.',
      ],
    ],
    equipment: [counted(ballsOfSize('0–2'), ['1–2', '1–2']), gear.bibsInTwoColours, counted(gear.cones, 4)],
    diagram: [
      halfCourt,
      playersAt('A', [11, 28], [31, 14], [43, 48], [33, 85], [10, 74]),
      playersAt('B', [17, 33], [29, 28], [37, 55], [27, 77], [12, 62]),
      itemAt('ball', 10, 20.5),
      pointArrow('pass', [13.5, 25], [28.5, 15]),
      pointArrow('pass', [33, 18], [41.7, 43.5]),
      pointArrow('run', [12, 32.5], [18, 48], [28, 52]),
    ],
  }),

  drill('game', 'stracanie-pacholkow', {
    numbers: { age: [6, 11], minutes: [10, 15], players: [8, 16], levels: 'b', intensity: 3 },
    tags: 'zabawa rzut-do-celu dzieci podanie celnosc',
    title: ['Strącanie pachołków', 'Knock down the cones'],
    summary: [
      'Zamiast jednej bramki jest pięć celów, więc każde dziecko znajdzie okazję do rzutu, a obrońcy mają czego pilnować.',
      'Five targets take the place of one goal, so every child finds a chance to throw and the defenders have something to guard.',
    ],
    setup: [
      'Na obu końcach pola długiego na około 20 m ustaw po 5 pachołków, co 2–3 m. Trzy metry przed nimi przyklej taśmę: za nią nie wchodzi ani atak, ani obrona. Drużyna A celuje w niebieskie pachołki, B w przeciwne. Gracie 4 na 4, reszta wchodzi na zmiany.',
      'At each end of an area about 20 m long, stand 5 cones 2–3 m apart. Tape a line 3 m in front of them: neither attackers nor defenders may cross it. Team A aims at the blue cones and B at the others. Play 4 a side, with the rest taking turns to come on.',
    ],
    steps: [
      [
        'Na próbę każde dziecko rzuca 3 razy zza taśmy, jedną ręką znad barku.',
        'As a try-out every child has 3 throws from behind the tape, one-handed from above the shoulder.',
      ],
      [
        'Drużyna A zaczyna na swojej połowie i podaniami przenosi piłkę pod pachołki rywali. Z piłką wolno zrobić 3 kroki.',
        'Team A starts in its own half and passes the ball up to the opponents’ cones. A child may take 3 steps with the ball.',
      ],
      [
        'Po co najmniej 2 podaniach można rzucać. Obrońcy zasłaniają cele rękami i przechwytują podania, ale nie dotykają rywali.',
        'After at least 2 passes they may throw. Defenders screen the targets with their arms and intercept passes but do not touch opponents.',
      ],
      [
        'Strącony pachołek zostaje na podłodze. Po każdym rzucie jeden obrońca idzie po piłkę i wznawia grę z taśmy.',
        'A cone that is knocked over stays down. After every throw one defender fetches the ball and restarts from the tape.',
      ],
      [
        'Rundę wygrywa drużyna, która strąci wszystkie 5 albo więcej niż rywale w ciągu 3 minut. Zagrajcie 3 rundy, zmieniając czekających co minutę.',
        'A round goes to the team that knocks down all 5, or more than the other in 3 minutes. Play 3 rounds and bring on waiting children every minute.',
      ],
    ],
    coaching: [
      [
        'Pytaj „którego pachołka nikt nie pilnuje?” – tam warto podać, zanim się rzuci.',
        'Ask “which cone is nobody guarding?” – that is where to pass before throwing.',
      ],
      [
        'Wolna ręka pokazuje cel, a oczy patrzą na podstawę pachołka.',
        'The free hand points at the target and the eyes look at the base of the cone.',
      ],
      [
        'Jeśli rzuca ciągle ta sama osoba, umówcie się, że każdy pachołek strąca ktoś inny, dopóki nie trafią wszyscy.',
        'If the same child always throws, agree that each cone must fall to someone new until everyone has scored.',
      ],
    ],
    easier: [
      [
        'Z dziećmi w wieku 6–7 lat przyklej taśmę 2 m od celów i nie licz kroków zbyt surowo.',
        'For children aged 6–7, put the tape 2 m from the targets and go easy on counting steps.',
      ],
    ],
    harder: [
      ['Odsuń taśmę na 5 m od pachołków.', 'Move the tape to 5 m from the cones.'],
      [
        'Strącony pachołek przenosi się do własnego rzędu, więc prowadzący mają więcej do bronienia.',
        'A fallen cone is carried to the scorers’ own row, so the leaders have more to defend.',
      ],
    ],
    mistakes: [
      [
        'Rzut z połowy boiska, choć bliżej stoi wolny kolega.',
        'Throwing from halfway when a teammate is free closer in.',
      ],
      [
        'Turlanie piłki jak w kręglach zamiast rzutu znad barku.',
        'Rolling the ball as in bowling instead of throwing overarm.',
      ],
    ],
    safety: [
      [
        'Gramy wyłącznie miękką piłką, bo obrońcy stoją na linii rzutu. Nie wolno bronić nogą ani kucać twarzą na wysokości piłki.',
        'Use only a soft ball, as defenders stand in the line of the throw. No saving with the feet and no crouching with the face at ball height.',
      ],
      [
        'Po piłkę i do pachołków wchodzi się dopiero, gdy nikt nie rzuca. Pachołek, który wytoczy się na boisko, od razu zabierz.',
        'Go in for the ball or the cones only when nobody is throwing. Remove any cone that rolls onto the court at once.',
      ],
    ],
    equipment: [
      counted(gear.softBalls, ['2–3', '2–3']),
      counted(['pachołki lub kręgle', 'cones or skittles'], 10),
      gear.bibsInTwoColours,
      ['taśma do oznaczenia stref', 'tape to mark the zones'],
    ],
    diagram: [
      itemsAt('cone', ...rowPoints([25], [22, 36, 50, 64, 78])),
      rowPoints([75], [22, 36, 50, 64, 78]).map(([x, y]) => coneAt(x, y, 'blue')),
      playersAt('A', [48, 44], [63, 22], [57, 78], [38, 62]),
      playersAt('B', [54, 50], [65, 44], [64, 70], [43, 70]),
      pointArrow('pass', [50, 41], [61, 25]),
      pointArrow('throw', [65.5, 22], [73.5, 22]),
    ],
  }),

  drill('game', 'minipilka-reczna-4-plus-1', {
    numbers: { age: [7, 12], minutes: [15, 25], players: [10, 16], levels: 'bi', intensity: 4 },
    tags: 'minipilka-reczna gra dzieci krycie-indywidualne rzut',
    title: ['Minipiłka ręczna 4 + 1', 'Mini handball, 4 + 1'],
    summary: [
      'Pierwszy mecz: czworo dzieci w polu, bramkarz, miękka piłka i tylko kilka zasad. Każdy kryje swojego rywala i każdy może zdobyć bramkę.',
      'A first match: four court players, a keeper, a soft ball and only a few rules. Everyone marks their own opponent and everyone can score.',
    ],
    setup: [
      'Wyznacz boisko około 20 × 13 m, z bramkami do minipiłki i polami bramkowymi o promieniu 5 m; starsze dzieci mogą grać na większym. Każda drużyna wystawia 4 graczy i bramkarza. Rezerwowi siedzą przy linii bocznej.',
      'Mark a court of about 20 × 13 m, with mini-handball goals and goal areas of 5 m radius; older children can use a bigger one. Each team fields 4 players and a keeper. Substitutes sit by the sideline.',
    ],
    steps: [
      [
        'Pokaż trzy zasady: najwyżej 3 kroki z piłką, w polu bramkowym stoi tylko bramkarz, rywala nie wolno trzymać ani pchać.',
        'Show the three rules: no more than 3 steps with the ball, only the keeper in the goal area, and no holding or pushing an opponent.',
      ],
      [
        'Dzieci podają rękę rywalowi, którego będą kryć. Po stracie piłki każdy szuka swojej pary i staje między nią a własną bramką.',
        'The children shake hands with the opponent they will mark. When the ball is lost, each finds that player and gets between them and the goal.',
      ],
      [
        'Atak podaje i wybiega na wolne pole, aż ktoś znajdzie miejsce do rzutu. Wolno zrobić jeden kozioł. Po bramce grę od razu wznawia bramkarz.',
        'The attack passes and runs into space until someone has room to shoot. One bounce is allowed. After a goal the keeper restarts at once.',
      ],
      [
        'Po faulu lub błędzie piłkę dostają rywale w tym samym miejscu, a obrońcy odsuwają się na 3 m. Powiedz jednym zdaniem, co się stało.',
        'After a foul or a fault the other team gets the ball on that spot and the defenders move 3 m away. Say in one sentence what happened.',
      ],
      [
        'Zagrajcie 3–4 części po 4 minuty, z minutą przerwy. Rezerwowi wchodzą co 2 minuty, a w każdej części broni inne dziecko.',
        'Play 3–4 periods of 4 minutes with a minute’s break. Substitutes come on every 2 minutes, and a different child keeps goal in each period.',
      ],
    ],
    coaching: [
      [
        'Gwiżdż mało. Początkującemu daruj czwarty krok, ale nigdy nie daruj popchnięcia.',
        'Use the whistle sparingly. Forgive a beginner a fourth step, but never a push.',
      ],
      [
        'Po chwycie najpierw spojrzenie do przodu. Kozioł przydaje się tylko wtedy, gdy droga jest pusta.',
        'After the catch, look ahead first. A bounce helps only when the way is clear.',
      ],
      [
        'Licz, ile różnych dzieci rzucało na bramkę, i ogłaszaj to razem z wynikiem.',
        'Count how many different children have had a shot and announce it along with the score.',
      ],
    ],
    easier: [
      [
        'Z dziećmi w wieku 7–8 lat graj po stronie atakujących jako dodatkowy podający, którego nie wolno kryć.',
        'With children aged 7–8, join the attacking side as an extra passer who may not be marked.',
      ],
    ],
    harder: [
      ['Grajcie zupełnie bez kozłowania.', 'Play with no bouncing at all.'],
      [
        'Bramka po akcji „podaj i biegnij”, z podaniem zwrotnym, liczy się podwójnie.',
        'A goal from a give-and-go counts double.',
      ],
    ],
    mistakes: [
      [
        'Wszyscy obrońcy biegną do piłki i gubią swoje pary.',
        'All the defenders run to the ball and lose their players.',
      ],
      ['Atakujący czekają nieruchomo na linii pola bramkowego.', 'Attackers wait motionless on the goal-area line.'],
      ['Kozioł z przyzwyczajenia zaraz po każdym chwycie.', 'Bouncing the ball out of habit after every catch.'],
    ],
    safety: [
      [
        'Przenośne bramki przymocuj lub obciąż zgodnie z instrukcją. Nikt nie wiesza się na poprzeczce.',
        'Anchor or weight portable goals as their instructions say. Nobody hangs from the crossbar.',
      ],
      [
        'Rzut w głowę bramkarza oznacza stratę piłki. Dziecka, które boi się bronić, nie stawiaj w bramce na siłę.',
        'A shot at the keeper’s head loses possession. Never force a child who is afraid to go in goal.',
      ],
    ],
    equipment: [
      counted(['piłki rozm. 0 lub miękkie', 'size 0 or soft balls'], 2),
      counted(['bramki do minipiłki ręcznej', 'mini-handball goals'], 2),
      gear.bibsInTwoColours,
      ['taśma lub pachołki do oznaczenia pola bramkowego', 'tape or cones for the goal area'],
    ],
    diagram: [
      leftKeeper,
      rightKeeper,
      playersAt('A', [38, 52], [56, 20], [64, 60], [52, 84]),
      playersAt('B', [44, 57], [62, 14], [69, 69], [58, 86]),
      itemAt('ball', 37, 44.5),
      pointArrow('pass', [40, 49], [54, 23]),
      pointArrow('run', [66.5, 58], [80, 47]),
      pointArrow('pass', [58.5, 23], [80, 42]),
      pointArrow('shot', [82, 44], [99, 43.5]),
    ],
  }),

  drill('game', 'gra-6-na-6-kara-2-minut', {
    numbers: { age: [13, 45], minutes: [25, 30], players: [14, 16], levels: 'ia', intensity: 5 },
    tags: 'gra-kontrolna przewaga-liczebna oslabienie kontratak taktyka-druzynowa',
    title: ['Mecz 6 na 6 z karami dwuminutowymi', 'A 6 v 6 match with two-minute suspensions'],
    summary: [
      'Gra kontrolna, w której trener znienacka odsyła zawodników na ławkę. Obie drużyny uczą się wykorzystywać przewagę i przetrwać osłabienie.',
      'A practice match in which the coach sends players off without warning. Both teams learn to use an extra player and to hold out when short-handed.',
    ],
    setup: [
      'Dwie drużyny, każda z 6 graczami w polu i bramkarzem, grają na całym boisku. Miejsce dla ukaranych jest przy linii bocznej, na wysokości środka. Trener sędziuje i mierzy kary; wynik prowadzi rezerwowy lub odsiadujący karę.',
      'Two teams of 6 and a keeper play on the full court. Suspended players sit by the sideline, level with the centre. The coach referees and times the suspensions; a substitute or the suspended player keeps the score.',
    ],
    steps: [
      [
        'Grajcie 2 połowy po 10–12 minut według zwykłych przepisów. Uprzedź, że kary z twojego wyboru są częścią ćwiczenia, a nie oceną gracza.',
        'Play 2 halves of 10–12 minutes under the normal rules. Explain that the suspensions you hand out are part of the drill, not a verdict on the player.',
      ],
      [
        'Mniej więcej co 4 minuty, w przerwie w grze, odeślij jedną osobę na 2 minuty, na zmianę z każdej drużyny. Kara trwa do końca także po stracie bramki.',
        'About every 4 minutes, at a stoppage, send one player off for 2 minutes, alternating teams. The suspension runs its full time even if a goal is conceded.',
      ],
      [
        'Drużyna w przewadze gra szeroko. Każdy atakuje lukę, ściąga obrońcę i podaje dalej, aż wolny zostanie skrzydłowy lub kołowy.',
        'The team with the extra player spreads wide. Each player attacks a gap, draws a defender and passes on until a wing or the pivot is free.',
      ],
      [
        'Osłabieni bronią ciasno w piątkę, oddając raczej rzut ze skrzydła niż ze środka. W ataku szanują piłkę, a po stracie natychmiast wracają, żeby nie dać kontry.',
        'The short-handed five defend compactly, conceding a shot from the wing rather than the middle. In attack they look after the ball, and on losing it they sprint back to stop the break.',
      ],
      [
        'Zapisuj osobno wynik każdej kary. W 3-minutowej przerwie i po meczu omów jedną udaną przewagę i jedno osłabienie.',
        'Note the score for each suspension separately. In the 3-minute interval and after the match, go over one good spell with the extra player and one a player down.',
      ],
    ],
    coaching: [
      [
        'W przewadze licz nie tylko bramki, ale i rzuty z 6 m. Rzut z 10 m przez blok to prezent dla rywali.',
        'With the extra player, count shots from 6 m as well as goals. A 10 m shot through a block is a gift to the opposition.',
      ],
      [
        'Odsyłaj czasem lidera obrony i słuchaj, kto przejmie ustawianie kolegów.',
        'Sometimes send off the leader of the defence and listen for who takes over the organising.',
      ],
      [
        'Zapowiadaj ostatnie 10 sekund kary: wracający musi wiedzieć, na którą pozycję wbiega.',
        'Announce the last 10 seconds of a suspension: the returning player must know which position to run to.',
      ],
    ],
    easier: [
      [
        'Skróć kary do minuty i przed każdą daj drużynom 20 sekund na naradę.',
        'Cut suspensions to one minute and give the teams 20 seconds to confer before each.',
      ],
    ],
    harder: [
      [
        'Raz w każdej połowie nałóż dwie kary naraz, żeby zagrać 6 na 4.',
        'Once in each half give two suspensions at once, making it 6 v 4.',
      ],
      ['Bramka zdobyta w osłabieniu liczy się podwójnie.', 'A goal scored while short-handed counts double.'],
    ],
    mistakes: [
      [
        'Pośpiech w przewadze i rzut po pierwszym podaniu.',
        'Rushing with the extra player and shooting after one pass.',
      ],
      [
        'Osłabiona obrona wychodzi wysoko i zostawia kołowego samego.',
        'The short-handed defence pushes high and leaves the pivot alone.',
      ],
    ],
    safety: [
      [
        'Prawdziwe faule karz jak w meczu, zwłaszcza popchnięcie w powietrzu i atak na rękę lub twarz. Nie łącz w grze kontaktowej młodzików z dorosłymi.',
        'Punish real fouls as in a match, above all a push in the air or a hit to the arm or face. Do not mix young teenagers with adults in contact play.',
      ],
      [
        'Przy krótkiej ławce zmęczenie przychodzi szybko: zmieniaj graczy i dawaj pić. Kto uderzył się w głowę, nie wraca tego dnia do gry.',
        'With few substitutes tiredness comes quickly: rotate players and let them drink. Anyone who takes a blow to the head does not play again that day.',
      ],
    ],
    equipment: [
      counted(['piłki meczowe', 'match balls'], 3),
      twoGoals,
      gear.bibsInTwoColours,
      gear.stopwatch,
      gear.whistle,
      gear.scoreboard,
    ],
    diagram: [
      leftKeeper,
      rightKeeper,
      playersAt('A', [90, 7], [74, 22], [69, 50], [73, 78], [94, 95], [83, 58]),
      playersAt('B', [83.5, 27], [82.5, 39], [82, 49], [83.5, 68], [88, 82], [50, 100]),
      textAt(57, 95, '2 min'),
      itemAt('ball', 66, 47),
      pointArrow('pass', [70, 45.5], [73.3, 27]),
      pointArrow('pass', [76.3, 20], [87.5, 9]),
      pointArrow('shot', [90.7, 12], [99, 43.5]),
    ],
  }),

  drill('cooldown', 'spokojne-podania-w-marszu', {
    numbers: { age: [6, 45], minutes: [5, 8], players: [2, 24], levels: 'bia', intensity: 1 },
    tags: 'wyciszenie podanie oddech regeneracja trening-domowy',
    familySafe: true,
    title: ['Spacer z podaniami', 'A passing stroll'],
    summary: [
      'Pary idą coraz wolniej i wymieniają miękkie podania, aż tętno opadnie, a oddech się wyrówna.',
      'Pairs walk slower and slower, swapping soft passes until the pulse drops and the breathing evens out.',
    ],
    setup: [
      'Partnerzy stają obok siebie, 3 m jeden od drugiego, z jedną piłką. Pary ruszają jedna za drugą, co 5 m, wzdłuż boiska i wracają jego drugą stroną. Poza salą sprawdzi się alejka w parku albo ogród.',
      'Partners stand side by side, 3 m apart, with one ball. Pairs set off one behind another, 5 m apart, down the court and come back along its other side. Away from the hall, a park path or a garden works well.',
    ],
    steps: [
      [
        'Przez 2 minuty idźcie żwawo i podawajcie oburącz od dołu, pół kroku przed partnera.',
        'For 2 minutes walk briskly and pass underarm with both hands, half a step ahead of your partner.',
      ],
      [
        'Zwolnijcie i przez minutę podawajcie lekkim kozłem, słabszą ręką.',
        'Slow down and for a minute play light bounce passes with the weaker hand.',
      ],
      [
        'Przez następną minutę dopasujcie podania do oddechu: wdech nosem z piłką w rękach, długi wydech przy podaniu.',
        'For the next minute match the passes to your breathing: in through the nose while holding the ball, a long breath out as you pass.',
      ],
      [
        'Zatrzymajcie się, odłóżcie piłkę i przez 20 sekund swobodnie kołyszcie rękami. Potem napijcie się wody.',
        'Stop, put the ball away and let your arms swing loosely for 20 seconds. Then have a drink of water.',
      ],
    ],
    coaching: [
      [
        'Idź w pierwszej parze i to ty nadawaj tempo; nikt nie wyprzedza.',
        'Walk in the front pair and set the pace; nobody overtakes.',
      ],
      [
        'Piłka ma lecieć tak lekko, żeby chwytu nie było słychać.',
        'The ball should travel so gently that the catch makes no sound.',
      ],
      [
        'Pod koniec każdy powinien swobodnie mówić pełnymi zdaniami. Kto jeszcze dyszy, idzie minutę dłużej.',
        'By the end everyone should be talking easily in full sentences. Anyone still panting walks a minute longer.',
      ],
    ],
    easier: [
      [
        'Dzieci w wieku 6–7 lat idą metr od siebie i przekazują piłkę z rąk do rąk.',
        'Children aged 6–7 walk a metre apart and hand the ball over.',
      ],
    ],
    harder: [
      [
        'Łapcie jedną ręką, na zmianę prawą i lewą, nie przyspieszając kroku.',
        'Catch with one hand, right and left in turn, without walking any faster.',
      ],
    ],
    mistakes: [
      [
        'Podania robią się coraz mocniejsze, a spacer kończy się rzutem na bramkę.',
        'The passes get harder and harder, and the stroll ends in a shot at goal.',
      ],
    ],
    safety: [
      [
        'Patrząc na partnera, łatwo na coś wejść, więc trasa musi być wolna od piłek i ławek, a na dworze prowadzić z dala od jezdni.',
        'It is easy to walk into things while watching a partner, so keep the route clear of balls and benches and, outdoors, well away from roads.',
      ],
    ],
    equipment: [onePerPair(['piłka', 'ball'])],
    diagram: [
      playersAt('A', ...rowPoints([30, 43, 56], [14, 36])),
      pointArrow('pass', [30.3, 18.5], [31, 31.5]),
      pointArrow('pass', [43.3, 31.5], [44, 18.5]),
      pointArrow('pass', [56.3, 18.5], [57, 31.5]),
      pointArrow('move', [60, 25], [71, 29], [74, 52], [68, 74], [34, 76]),
    ],
  }),

  drill('cooldown', 'rozciaganie-barkow-i-bioder', {
    numbers: { age: [9, 60], minutes: [8, 12], players: [1, 30], levels: 'bia', intensity: 1 },
    tags: 'wyciszenie rozciaganie bark biodra trening-domowy',
    familySafe: true,
    title: ['Rozciąganie barków i bioder', 'Shoulder and hip stretches'],
    summary: [
      'Sześć nieruchomych pozycji dla mięśni, które napinają się od rzutów, wyskoków i niskiej postawy w obronie.',
      'Six held positions for the muscles that tighten with throwing, jumping and a low defensive stance.',
    ],
    setup: [
      'Grupa staje w szerokim kole, a trener (T) pokazuje pozycje w środku; tylko do pierwszej podchodzicie do ściany lub drabinek. Każdą trzymajcie 30 sekund na stronę. W domu ścianę zastąpi framuga drzwi, a materac koc.',
      'The group forms a wide circle and the coach (T) shows the positions from the middle; only the first needs a wall or wall bars. Hold each for 30 seconds a side. At home a door frame serves as the wall and a blanket as the mat.',
    ],
    steps: [
      [
        'Klatka piersiowa: oprzyj przedramię o ścianę, z łokciem nieco poniżej barku, i powoli odwróć od niej tułów.',
        'Chest: rest your forearm on the wall, elbow a little below the shoulder, and slowly turn your body away from it.',
      ],
      [
        'Tył barku: wróć do koła, połóż dłoń na przeciwnym barku i drugą ręką przyciągnij łokieć do piersi.',
        'Back of the shoulder: return to the circle, put one hand on the opposite shoulder and draw the elbow to your chest with the other.',
      ],
      [
        'Przód biodra: uklęknij na jedno kolano, napnij pośladek, podwiń miednicę i przesuń ją odrobinę do przodu.',
        'Front of the hip: kneel on one knee, tighten that buttock, tuck the pelvis under and ease it slightly forwards.',
      ],
      [
        'Wnętrze ud: usiądź, złącz podeszwy i pozwól kolanom opaść. Pochyl się z prostymi plecami.',
        'Inner thighs: sit with the soles of your feet together and let the knees fall. Lean forwards with a straight back.',
      ],
      [
        'Pośladek: połóż się na plecach, oprzyj kostkę na przeciwnym udzie i przyciągnij to udo oburącz do siebie.',
        'Buttock: lie on your back, rest one ankle on the opposite thigh and draw that thigh towards you with both hands.',
      ],
      [
        'Boki tułowia: z klęku usiądź na piętach i wyciągnij ręce daleko po podłodze. Przejdź dłońmi w lewo, potem w prawo, a na koniec powoli wstań.',
        'Sides of the trunk: kneel, sit back on your heels and reach far along the floor. Walk your hands to the left, then to the right, and finally get up slowly.',
      ],
    ],
    coaching: [
      [
        'Ustal skalę: ciągnięcie na 4–5 z 10. Kto się krzywi, poszedł za daleko.',
        'Set a scale: a pull of 4–5 out of 10. Anyone grimacing has gone too far.',
      ],
      [
        'Niech każdy porówna obie strony. Tył barku rzucającego bywa sztywniejszy i warto dać mu drugie 30 sekund.',
        'Have everyone compare sides. The back of the throwing shoulder is often tighter and is worth a second 30 seconds.',
      ],
      [
        'Obracaj się w środku koła, żeby każdy zobaczył pozycję z boku.',
        'Turn round in the middle so that everyone sees each position from the side.',
      ],
    ],
    easier: [
      [
        'Skróć pozycje do 15 sekund, a przód biodra rozciągaj w wykroku na stojąco, z ręką na ścianie.',
        'Hold for 15 seconds and stretch the front of the hip in a standing lunge, one hand on the wall.',
      ],
    ],
    harder: [
      [
        'W klęku unieś rękę po stronie opartego kolana i pochyl się lekko w przeciwny bok.',
        'While kneeling, raise the arm on the side of the grounded knee and lean gently the other way.',
      ],
    ],
    mistakes: [
      ['Wyginanie lędźwi zamiast podwinięcia miednicy.', 'Arching the lower back instead of tucking the pelvis.'],
      ['Wciskanie kolan w podłogę rękami.', 'Forcing the knees to the floor with the hands.'],
      ['Wstrzymywanie oddechu.', 'Holding the breath.'],
    ],
    safety: [
      [
        'Wyjdź z pozycji, gdy poczujesz ból, mrowienie lub drętwienie. Po zwichnięciu barku albo przy uczuciu, że „ucieka”, pomiń rozciąganie przy ścianie.',
        'Come out of a position if you feel pain, tingling or numbness. After a dislocation, or if the shoulder feels unstable, skip the wall stretch.',
      ],
    ],
    equipment: [
      counted(gear.mats, ['opcjonalnie, 1 na osobę', 'optional, 1 per person']),
      ['ściana lub drabinki', 'wall or wall bars'],
    ],
    diagram: [groupCircle, playerAt(50, 50, 'coach', 'T'), playersOnGroupCircle(8)],
  }),

  drill('cooldown', 'automasaz-pileczka', {
    numbers: { age: [12, 60], minutes: [6, 8], players: [1, 30], levels: 'bia', intensity: 1 },
    tags: 'regeneracja automasaz wyciszenie dlonie trening-domowy',
    familySafe: true,
    title: ['Automasaż piłeczką', 'Self-massage with a small ball'],
    summary: [
      'Powolne rolowanie dłoni, przedramienia, okolic barku i stóp zmniejsza uczucie napięcia po treningu rzutowym.',
      'Slow rolling of the hand, forearm, shoulder area and feet eases the tightness that follows a throwing session.',
    ],
    setup: [
      'Każdy bierze piłeczkę tenisową lub do masażu, zdejmuje buty i siada na materacu. Zaczynacie od strony ręki rzucającej. W domu można to zrobić wieczorem na dywanie.',
      'Everyone takes a tennis or massage ball, removes their shoes and sits on a mat. Start on the side of the throwing arm. At home this can be done on a rug in the evening.',
    ],
    steps: [
      [
        'Połóż piłeczkę na podłodze i roluj po niej wnętrze dłoni, zwłaszcza mięsień u nasady kciuka. Po 30 sekund na rękę.',
        'Put the ball on the floor and roll your palm over it, especially the muscle at the base of the thumb. Take 30 seconds for each hand.',
      ],
      [
        'Oprzyj przedramię na udzie i drugą dłonią tocz po nim piłeczkę, z wierzchu i od spodu, omijając nadgarstek i łokieć. Po 40 sekund na rękę.',
        'Rest a forearm on your thigh and roll the ball along it with the other hand, top and underside, avoiding the wrist and elbow. Take 40 seconds for each arm.',
      ],
      [
        'Zataczaj piłeczką małe koła na mięśniu piersiowym, dwa palce poniżej obojczyka, po 20 sekund z każdej strony.',
        'Make small circles with the ball on the chest muscle, two fingers below the collarbone, for 20 seconds on each side.',
      ],
      [
        'Połóż się z ugiętymi nogami i wsuń piłeczkę między łopatkę a kręgosłup. Przesuwaj się na niej o kilka centymetrów, po 40 sekund na stronę.',
        'Lie down with your knees bent and slip the ball between a shoulder blade and the spine. Shift a few centimetres over it, 40 seconds on each side.',
      ],
      [
        'Usiądź i roluj podeszwę od pięty do palców, po 30 sekund na stopę. Potem schowaj piłeczkę, żeby nikt na niej nie stanął.',
        'Sit up and roll the sole from heel to toes, 30 seconds for each foot. Then put the ball away so that nobody steps on it.',
      ],
    ],
    coaching: [
      [
        'Nacisk jest dobry, jeśli da się przy nim spokojnie oddychać i rozluźnić twarz.',
        'The pressure is right if the player can breathe calmly and keep the face relaxed.',
      ],
      [
        'Piłeczka wędruje wolno, 2–3 cm na sekundę. W napiętym miejscu można zatrzymać ją na dwa oddechy.',
        'The ball travels slowly, 2–3 cm a second. It can rest on a tight spot for two breaths.',
      ],
      [
        'Miejsca pokazuj na sobie; każdy masuje się sam i sam dobiera siłę.',
        'Show the spots on yourself; everyone does their own massage and chooses their own pressure.',
      ],
    ],
    easier: [
      [
        'Weź miękką piłeczkę z pianki, a plecy masuj na stojąco, opierając się o ścianę.',
        'Use a soft foam ball and do the back standing up, leaning against a wall.',
      ],
    ],
    mistakes: [
      [
        'Dociskanie do bólu w przekonaniu, że wtedy działa lepiej.',
        'Pressing until it hurts in the belief that it works better.',
      ],
      ['Rolowanie po kościach zamiast po mięśniach.', 'Rolling over bone instead of muscle.'],
    ],
    safety: [
      [
        'Omijaj kręgosłup, szyję, pachę, siniaki, obrzęki i świeże urazy. Gdy pojawi się mrowienie lub ostry ból, od razu przerwij.',
        'Stay off the spine, neck, armpit, bruises, swelling and fresh injuries. Stop at once if there is tingling or sharp pain.',
      ],
    ],
    equipment: [onePerPerson(['piłeczka tenisowa lub do masażu', 'tennis or massage ball']), ['materac', 'mat']],
    diagram: null,
  }),

  drill('cooldown', 'kolko-podan-z-ocena', {
    numbers: { age: [7, 18], minutes: [4, 6], players: [4, 20], levels: 'bia', intensity: 1 },
    tags: 'wyciszenie refleksja samoocena komunikacja',
    title: ['Kółko podań z samooceną', 'Passing circle with self-assessment'],
    summary: [
      'Kto złapie piłkę, ocenia swój trening i mówi, co mu wyszło. Trener dowiaduje się, jak grupa naprawdę przeżyła zajęcia.',
      'Whoever catches the ball rates their own session and says what went well. The coach learns how the group really found it.',
    ],
    setup: [
      'Zawodnicy stają w kole, na odległość lekkiego podania od środka. Trener (T) stoi w środku z piłką i ma pod ręką notes.',
      'The players stand in a circle, an easy pass away from its centre. The coach (T) stands in the middle with a ball and has a notebook to hand.',
    ],
    steps: [
      [
        'Trener przypomina temat zajęć i daje 15 sekund ciszy na pytanie: „Jak mi to dziś szło, od 1 do 5?”.',
        'The coach recalls the theme of the session and allows 15 seconds of silence for the question “How did I do at that today, from 1 to 5?”.',
      ],
      [
        'Potem woła kogoś po imieniu i lekko podaje mu piłkę. Ta osoba mówi swoją ocenę i jedną rzecz, która się udała; może też powiedzieć „pas”.',
        'The coach then calls a name and passes gently. That player gives their rating and one thing that went well, or may simply say “pass”.',
      ],
      [
        'Piłka wraca do trenera i idzie do następnej osoby, aż każdy będzie ją miał raz.',
        'The ball goes back to the coach and out to the next player, until everyone has had it once.',
      ],
      [
        'Na koniec wszyscy naraz pokazują na palcach, jak bardzo są zmęczeni, też od 1 do 5. Trener notuje wyniki i zapowiada następny trening.',
        'Finally everyone shows at once, on their fingers, how tired they are, again from 1 to 5. The coach notes the results and says what the next session holds.',
      ],
    ],
    coaching: [
      [
        'Nie poprawiaj cudzej oceny. Przy niskiej dodaj jeden konkretny dobry moment, który udało ci się zauważyć.',
        'Do not correct anyone’s rating. After a low one, add one specific good moment that you noticed.',
      ],
      [
        'Zacznij od kogoś, kto mówi krótko i szczerze – reszta pójdzie za tym wzorem.',
        'Start with someone who is brief and honest – the rest will follow that model.',
      ],
      [
        'Z osobą, która kilka razy z rzędu ocenia się nisko albo jest skrajnie zmęczona, porozmawiaj na osobności.',
        'Have a private word with anyone who rates themselves low, or is exhausted, several sessions running.',
      ],
    ],
    easier: [
      [
        'Dzieci w wieku 7–9 lat zamiast liczby pokazują kciuk w górę, w bok lub w dół.',
        'Children aged 7–9 show a thumb up, sideways or down instead of a number.',
      ],
    ],
    harder: [
      [
        'Każdy dodaje cel, który da się policzyć, na przykład „3 przechwyty w następnej grze”.',
        'Everyone adds a goal that can be counted, such as “3 interceptions in the next game”.',
      ],
    ],
    mistakes: [
      ['Ocenianie kolegów zamiast siebie.', 'Rating teammates instead of oneself.'],
      ['Powtarzanie odpowiedzi poprzednika bez namysłu.', 'Repeating the previous answer without thinking.'],
    ],
    equipment: [oneBall, ['notes trenera', 'coach’s notebook']],
    diagram: [
      groupCircle,
      playerAt(50, 50, 'coach', 'T'),
      itemAt('ball', 47, 46),
      playersOnGroupCircle(6),
      pointArrow('pass', [52.5, 47.5], [63.5, 47.5]),
      pointArrow('pass', [63.5, 52.5], [52.5, 52.5]),
    ],
  }),
];
