/*
 * Builds the yoga and Pilates part of the exercise library as one array of drills, each holding
 * Polish and English text, numeric ranges, tags, equipment and a diagram. The shared texts, mat
 * layouts and point lists are made once as the module loads, and the drill calls in the exported
 * array then draw on them. A diagram is a plain value or a nested list of marks made by the
 * notation helpers, so a whole mat grid can sit beside a single arrow. Positions are hand-set
 * numbers that have to agree with the written instructions, so moving a mat can mean changing
 * text, arrows and number labels too.
 */
import {
  circleZone,
  counted,
  type Drawing,
  exerciseAuthoring,
  gear,
  itemAt,
  itemsAt,
  numberAt,
  numberedPlayersAt,
  numbersAt,
  onePerPerson,
  optional,
  type Point,
  playerAt,
  playersAt,
  pointArrow,
  rectZone,
  ringPoints,
  rowPoints,
  type Text,
} from '../notation';

/**
 * Binds the two fixed arguments once, so the entries below give only a phase such as 'warmup', a
 * slug and the drill's content. It has to stand above the exported array, because those calls run
 * while the module is loading and a const cannot be read before its own line has run.
 */
const drill = exerciseAuthoring('joga-pilates', 'studio');

/**
 * The order inside a pair is Polish first, English second, as in the other bilingual pairs below.
 * The same pair is listed bare in some drills and wrapped in others: onePerPerson(mats),
 * counted(mats, 6) for the treasure trail, and counted(mats, ['2 na parę', '2 per pair']) for the
 * mirror game. Keep quantities out of this wording, since they are added by the wrapper, and
 * expect a change here to show up in the equipment of many drills.
 */
const mats: Text = ['maty do ćwiczeń', 'exercise mats'];
/**
 * Listed as equipment where the steps themselves send people to the wall: the triangle done with
 * the back to it, and the roll-down that peels the back off it. It is only text. The strip drawn
 * in the diagram is a separate value, studioWallStrip, so a drill that needs both has to name
 * both.
 */
const wall: Text = ['wolna ściana', 'a clear wall'];
/**
 * Stands for both items together, as the child and frog drill and the final relaxation use a
 * blanket and a cushion at the same time. Cat and cow spells out its own "blankets or cushions"
 * because there either one will do, so the two wordings should not be merged.
 */
const blanketsAndCushions: Text = ['koce i poduszki', 'blankets and cushions'];

/** Mats in rows, with a participant on each. */
function makeMatGrid(columns: number, rows: number, x0 = 18, y0 = 35, dx = 32, dy = 32, rot = 0): Drawing {
  // Column centres run left to right from x0 in steps of dx. With three columns and the defaults
  // this gives 18, 50 and 82, which puts the middle column at x = 50, in line with the coach mark.
  // The sequence-building drill passes 2 columns, x0 = 16 and dx = 68 to get 16 and 84, which
  // pushes the mats out to the corners and leaves the middle for the cards. A count of 0 gives an
  // empty list, and so no mats.
  const xs = Array.from({ length: columns }, (_, column) => x0 + column * dx);
  // Row centres work the same way on the other axis, where a larger y is further from the coach,
  // who is drawn near y = 13. Two rows with the defaults give 35 and 67. The sequence-building
  // drill passes y0 = 24 and dy = 52 to get 24 and 76, so its cards at y = 54 and their numbers at
  // y = 45 fall between the two rows.
  const ys = Array.from({ length: rows }, (_, row) => y0 + row * dy);
  // Combines the two lists into grid points and turns each point into a pair of marks with the
  // same centre, a mat and a player, so nobody can end up beside their mat. The result stays
  // nested, one small array for each mat, which a Drawing allows. The rotation goes to the mat
  // alone. When rot is 0 the options object is left empty instead of carrying rot: 0, so an
  // unturned mat is described just as if no rotation had been mentioned.
  return rowPoints(xs, ys).map(([x, y]) => [itemAt('mat', x, y, rot ? { rot } : {}), playerAt(x, y)]);
}

/**
 * The teacher's usual place, centred in front of the first row: x = 50 matches the middle column
 * of a three-column grid, and y = 13 is well above the first mats at y = 35 or 38. Drills that
 * need the teacher elsewhere make their own mark instead of moving this one. Downward dog and
 * plank, for example, sets the coach at (95, 50), because its text has the teacher watching from
 * the side of the room.
 */
const studioCoach = playerAt(50, 13, 'coach', 'T');
/**
 * A narrow, tall band near the right-hand edge: x = 94 is 12 units beyond the last mat column,
 * centred on 82, and the sizes 4 and 64 carry it from y = 18 down to y = 82, past both rows of
 * mats. It goes with drills whose text speaks of a side wall and is added next to a grid, as in
 * [standingGrid, studioWallStrip]. The balance drill has its wall in front, so it draws a
 * different band of its own along the top.
 */
const studioWallStrip = rectZone(94, 18, 4, 64);
/**
 * Six unturned mats, centred on x = 18, 50 and 82 and y = 35 and 67, plus the coach. Besides the
 * standing drills it also serves the kneeling ones, such as cat and cow, the planks and the child
 * and frog poses. The short sun salutation lays arrows over it with x values typed by hand as 18,
 * 50 and 82, running from y = 31 to y = 19, just above the first row. If the grid defaults change,
 * those arrows have to be moved as well, or they will no longer sit over the front participants.
 */
const standingGrid = [makeMatGrid(3, 2), studioCoach];
/**
 * The same six places for drills done lying down, with the mats turned by 90. The rows start at 38
 * instead of 35, which gives y = 38 and 70 and leaves a little more room below the coach. The turn
 * is the seventh argument of makeMatGrid, so the start and step values before it must be written
 * out even where they equal the defaults: 18, 32 and 32 here. Several drills share this one value,
 * so an edit for one of them alters the diagram of the others.
 */
const lyingGrid = [makeMatGrid(3, 2, 18, 38, 32, 32, 90), studioCoach];

/**
 * The order is the walking order: numberedPlayersAt numbers the children along it and the arrow
 * follows it, so the third point has to stay the frog mat of the text and the fifth the lion mat.
 * The list must also keep five points, as the story names mats 1 to 5. The arrow takes all points
 * but the last and ends at [83, 57] instead, which lies on the line from [69, 29] to [85, 62] but
 * stops short of the final mat. If either of the last two points moves, work out that end point
 * again.
 */
const jungleMats: Point[] = [
  [16, 62],
  [31, 29],
  [50, 58],
  [69, 29],
  [85, 62],
];
/**
 * Six centres in trail order, from mountain on mat 1 to stone on mat 6. The x values go up by 13
 * and y switches between 70 and 32, which makes the zigzag. The next step would be x = 91, y = 70,
 * and that is where the diagram puts the chest. The numbers are placed from a separate list, 9
 * units outside each mat: 79 for the lower ones and 23 for the upper ones. The arrow ends at [90,
 * 66], just before the chest. None of these are derived from this list, so they must be changed
 * along with it.
 */
const treasureTrailMats: Point[] = [
  [13, 70],
  [26, 32],
  [39, 70],
  [52, 32],
  [65, 70],
  [78, 32],
];

/**
 * The entries are grouped by phase, in the order of a lesson: warmup, technique, tactics,
 * conditioning, game, cooldown, with four drills in each. Slugs do not repeat, and a new one
 * should keep to that. Ranges are written lowest first, so minutes: [4, 8] means four to eight.
 * Tags form one string split by spaces, so a tag of several words needs hyphens, as in 'sila-nog'.
 * familySafe is written only where it is true and otherwise left out. Counts appear in both
 * languages and often in the diagram, so change them together.
 */
export default [
  drill('warmup', 'kot-krowa', {
    numbers: { age: [6, 99], minutes: [4, 8], players: [1, 25], levels: 'bia', intensity: 1 },
    tags: 'kregoslup oddech mobilnosc rozgrzewka joga',
    familySafe: true,
    title: ['Kot i krowa', 'Cat and cow'],
    summary: [
      'Łagodna fala przez cały kręgosłup w klęku podpartym. Budzi plecy i uczy, że to oddech wyznacza tempo ruchu.',
      'A gentle wave through the whole spine on all fours. It wakes up the back and teaches that the breath sets the pace.',
    ],
    setup: [
      'Maty leżą w rzędach, prowadzący jest z przodu, bokiem do grupy, żeby było widać linię jego pleców. Wszyscy w klęku podpartym: dłonie pod barkami, kolana pod biodrami.',
      'Mats lie in rows, with the teacher in front, side-on so that the line of the back can be seen. Everyone is on all fours: hands under shoulders, knees under hips.',
    ],
    steps: [
      [
        'Rozsuń palce dłoni, spójrz w matę i przez 3 oddechy trzymaj plecy płasko jak blat stołu.',
        'Spread your fingers, look at the mat and keep your back as flat as a table top for 3 breaths.',
      ],
      [
        'Z wdechem unieś kość ogonową, pozwól brzuchowi opaść i wysuń mostek do przodu. To krowa.',
        'Breathing in, lift your tailbone, let your belly sink and draw your breastbone forwards. This is the cow.',
      ],
      [
        'Z wydechem podwiń miednicę, odepchnij podłogę i zaokrąglij plecy, aż zobaczysz swoje uda. To kot.',
        'Breathing out, tuck your pelvis under, push the floor away and round your back until you can see your thighs. This is the cat.',
      ],
      [
        'Powtórz falę 8 razy z prowadzącym i 8 razy we własnym rytmie. Na koniec usiądź na piętach i rozruszaj nadgarstki.',
        'Repeat the wave 8 times with the teacher and 8 times at your own pace. Finish by sitting on your heels and loosening your wrists.',
      ],
    ],
    coaching: [
      [
        'Fala zaczyna się w miednicy, a głowa dołącza ostatnia. Kto tylko kiwa głową, niech przez chwilę rusza samym „ogonem”.',
        'The wave starts in the pelvis and the head joins last. Anyone who only nods should move just their “tail” for a while.',
      ],
      [
        'Jeden ruch trwa cały wdech albo cały wydech. Gdy grupa przyspiesza, licz na głos do czterech.',
        'One movement lasts a whole in-breath or out-breath. If the group speeds up, count to four aloud.',
      ],
    ],
    easier: [
      [
        'Zaokrąglaj i prostuj plecy w siadzie skrzyżnym, z dłońmi na kolanach.',
        'Round and arch your back sitting cross-legged, hands on your knees.',
      ],
    ],
    harder: [
      [
        'W krowie wyciągnij jedną nogę w tył, w kocie przyciągnij jej kolano do czoła.',
        'Stretch one leg back in the cow and draw that knee towards your forehead in the cat.',
      ],
      [
        'Podwiń palce stóp i w każdym kocie unieś kolana tuż nad matę.',
        'Tuck your toes under and hover your knees just above the mat in each cat.',
      ],
    ],
    mistakes: [
      ['Uginanie łokci zamiast ruchu w plecach.', 'Bending the elbows instead of moving the back.'],
      [
        'Zadzieranie głowy i zapadanie się między barkami.',
        'Throwing the head back and sinking between the shoulders.',
      ],
    ],
    safety: [
      [
        'Pod wrażliwe kolana podłóż koc lub poduszkę. Kogo bolą nadgarstki, ten opiera się na przedramionach.',
        'Put a blanket or cushion under tender knees. Anyone whose wrists hurt rests on their forearms.',
      ],
    ],
    equipment: [onePerPerson(mats), ['koce lub poduszki', 'blankets or cushions']],
    diagram: standingGrid,
  }),

  drill('warmup', 'powitanie-slonca-skrocone', {
    numbers: { age: [12, 99], minutes: [8, 12], players: [1, 25], levels: 'bia', intensity: 3 },
    tags: 'powitanie-slonca rozgrzewka oddech plynnosc joga',
    title: ['Krótkie powitanie słońca', 'A short sun salutation'],
    summary: [
      'Od skłonu do psa z głową w dół i z powrotem, bez skoków i pompek. Kilka rund w rytmie oddechu rozgrzewa całe ciało.',
      'From a forward fold to downward dog and back, with no jumps or press-ups. A few rounds paced by the breath warm the whole body.',
    ],
    setup: [
      'Każdy staje na początku swojej maty, ze stopami na szerokość bioder, zwrócony do prowadzącego, który pokazuje przy lustrze. Klocki można postawić po obu stronach stóp. Strzałki oznaczają wznos ramion.',
      'Everyone stands at the top of their mat, feet hip-width apart, looking towards the teacher, who demonstrates by the mirror. Blocks can stand on either side of the feet. The arrows show the arms rising.',
    ],
    steps: [
      [
        'Wdech: unieś ramiona bokiem nad głowę. Wydech: ugnij kolana i zejdź do skłonu. Wdech: oprzyj dłonie o golenie i wydłuż plecy.',
        'Inhale: sweep your arms overhead. Exhale: bend your knees and fold forwards. Inhale: put your hands on your shins and lengthen your back.',
      ],
      [
        'Wydech: połóż dłonie na macie i cofnij prawą nogę, potem lewą. Wdech: zostań w desce. Wydech: unieś biodra do psa z głową w dół i wytrzymaj 3 oddechy.',
        'Exhale: plant your hands and step back with the right leg, then the left. Inhale: stay in plank. Exhale: lift your hips into downward dog and stay for 3 breaths.',
      ],
      [
        'Wdech: podejdź stopami do dłoni, na początek maty. Wydech: skłon. Wdech: wstań z ramionami w górze. Wydech: opuść ręce.',
        'Inhale: walk your feet up to your hands at the top of the mat. Exhale: fold. Inhale: rise with your arms overhead. Exhale: lower your arms.',
      ],
      [
        'Wykonajcie 6 rund, zmieniając nogę, która cofa się pierwsza. W dwóch ostatnich prowadzący mówi już tylko „wdech” i „wydech”.',
        'Do 6 rounds, alternating the leg that steps back first. In the last two the teacher says only “in” and “out”.',
      ],
    ],
    coaching: [
      [
        'Zapowiadaj najpierw oddech, potem ruch. Jeśli słychać sapanie, dodaj jeden spokojny oddech w każdej pozycji.',
        'Cue the breath first, then the movement. If you hear panting, add one calm breath in each pose.',
      ],
      [
        'W skłonie brzuch zbliża się do ud. Komu plecy robią się okrągłe, ten mocniej ugina kolana i opiera dłonie na klockach.',
        'In the fold the belly moves towards the thighs. Anyone whose back humps should bend the knees more and use blocks.',
      ],
    ],
    easier: [
      [
        'Deskę zastąp klękiem podpartym, a w psie zostań tylko na jeden oddech.',
        'Replace the plank with all fours and stay in the dog for only one breath.',
      ],
    ],
    harder: [
      [
        'Z deski połóż się na brzuchu i przed psem dodaj niską kobrę.',
        'Lower from plank onto your front and add a low cobra before the dog.',
      ],
      [
        'Po pierwszym kroku w tył zatrzymaj się w wykroku i unieś ramiona.',
        'Pause in a lunge after the first step back and raise your arms.',
      ],
    ],
    mistakes: [
      ['Wstrzymywanie oddechu przy cofaniu nóg.', 'Holding the breath while stepping back.'],
      ['Wstawanie ze skłonu szarpnięciem, na sztywnych kolanach.', 'Jerking up out of the fold with locked knees.'],
    ],
    safety: [
      [
        'Ze skłonu wstawaj powoli. Komu zakręci się w głowie, ten siada na macie, a potem ćwiczy bez opuszczania głowy poniżej bioder.',
        'Rise slowly from the fold. Anyone who feels dizzy sits down on the mat, and afterwards keeps the head above hip level.',
      ],
    ],
    equipment: [mats, optional(['klocki do jogi', 'yoga blocks'])],
    diagram: [standingGrid, [18, 50, 82].map((x) => pointArrow('move', [x, 31], [x, 19]))],
  }),

  drill('warmup', 'oddech-trojwymiarowy', {
    numbers: { age: [12, 99], minutes: [5, 8], players: [1, 25], levels: 'bia', intensity: 1 },
    tags: 'pilates oddech miednica rdzen rozgrzewka',
    familySafe: true,
    title: ['Oddech trójwymiarowy', 'Three-dimensional breathing'],
    summary: [
      'Oddech w boki i w tył żeber oraz małe ruchy miednicy: podstawa, na której opiera się każde ćwiczenie pilates.',
      'Breathing into the sides and back of the ribs, with small pelvic movements: the base of every Pilates exercise.',
    ],
    setup: [
      'Grupa leży na plecach, stopami w stronę prowadzącego. Kolana ugięte, stopy na szerokość bioder. Komu broda ucieka do sufitu, ten kładzie pod głowę małą poduszkę.',
      'The group lie on their backs, feet towards the teacher, knees bent and feet hip-width apart. Anyone whose chin tips upwards puts a small cushion under the head.',
    ],
    steps: [
      [
        'Obejmij dłońmi dolne żebra. Wdychaj nosem tak, by rozsunęły się na boki, i wydychaj ustami, jak przy chuchaniu na szybę. Zrób 6 oddechów.',
        'Cup your lower ribs with your hands. Breathe in through the nose so that they widen, and out through the mouth as if misting a window. Take 6 breaths.',
      ],
      [
        'Przez kolejne 6 oddechów kieruj powietrze także w plecy, aż poczujesz, że żebra szerzej kładą się na macie.',
        'For the next 6 breaths send the air into your back too, until you feel the ribs spread against the mat.',
      ],
      [
        'Z wydechem przechyl miednicę, zbliżając lędźwie do maty, z wdechem odchyl ją w drugą stronę. Po 8 kołysaniach zatrzymaj się pośrodku: to pozycja neutralna.',
        'Breathing out, tilt your pelvis to bring the lower back to the mat; breathing in, tilt it the other way. After 8 rocks settle halfway: this is neutral.',
      ],
      [
        'Zostań w niej na 6 oddechów. Przy każdym wydechu lekko napnij dół brzucha, jak przy zapinaniu ciasnych spodni, nie ruszając miednicą.',
        'Stay there for 6 breaths. On each out-breath gently firm your lower belly, as if doing up tight trousers, without moving the pelvis.',
      ],
    ],
    coaching: [
      [
        'Patrz na barki: jeśli przy wdechu wędrują do uszu, poproś o mniejszy i cichszy oddech.',
        'Watch the shoulders: if they creep towards the ears on the in-breath, ask for a smaller, quieter breath.',
      ],
      [
        'Wystarczy jedna trzecia siły brzucha. Kto nie może przy tym swobodnie mówić, napina za mocno.',
        'A third of full abdominal effort is enough. Anyone who cannot talk easily is bracing too hard.',
      ],
    ],
    easier: [
      [
        'Zostań przy samym oddechu pod dłońmi, bez ruchów miednicy.',
        'Stay with the breath under your hands and leave out the pelvic movements.',
      ],
    ],
    harder: [
      [
        'Z wydechem wysuń piętę po macie aż do wyprostu nogi, zachowując pozycję neutralną.',
        'On the out-breath slide one heel away until the leg is straight, keeping neutral.',
      ],
      [
        'Unoś na zmianę ugięte nogi, kolanem nad biodro, bez kołysania miednicą.',
        'Float each bent leg up in turn, knee over hip, without rocking the pelvis.',
      ],
    ],
    mistakes: [
      [
        'Wciąganie brzucha tak mocno, że brakuje miejsca na wdech.',
        'Sucking in the belly so hard that there is no room to inhale.',
      ],
      [
        'Zaciskanie pośladków i odrywanie bioder przy kołysaniu.',
        'Clenching the buttocks and lifting the hips during the tilts.',
      ],
    ],
    safety: [
      [
        'Mrowienie palców lub zawrót głowy to znak, by wrócić do zwykłego oddechu. W drugiej połowie ciąży ćwicz na siedząco.',
        'Tingling fingers or dizziness mean it is time to breathe normally. In the second half of pregnancy, practise seated.',
      ],
    ],
    equipment: [mats, optional(['małe poduszki', 'small cushions'])],
    diagram: lyingGrid,
  }),

  drill('warmup', 'dzungla-joga-dla-dzieci', {
    numbers: { age: [3, 9], minutes: [8, 12], players: [2, 16], levels: 'b', intensity: 2 },
    tags: 'dzieci zwierzeta bajka rownowaga joga',
    familySafe: true,
    title: ['Wyprawa do dżungli', 'A jungle expedition'],
    summary: [
      'Bajka, w której dzieci spotykają pięć zwierząt i same się w nie zamieniają. Rozgrzewa całe ciało i oswaja z pierwszymi pozycjami.',
      'A story in which the children meet five animals and turn into each of them. It warms the whole body and introduces the first poses.',
    ],
    setup: [
      'Ułóż pięć mat w krętą ścieżkę, przy każdej obrazek zwierzęcia. Przy trzech matach dwie odwiedza się ponownie. Dzieci idą gęsiego od maty 1 do 5 i ćwiczą na macie lub obok niej, a ty opowiadasz z miejsca, z którego widzisz wszystkich.',
      'Lay five mats in a winding path, with an animal picture by each. With three mats, visit two of them again. The children walk in single file from mat 1 to 5 and pose on or beside the mat, while you tell the story from where you can see everyone.',
    ],
    steps: [
      [
        '„Wchodzimy do dżungli. Kto tak tupie?” Przy macie 1 dzieci są słoniami: stają szeroko, pochylają się i 6 razy kołyszą trąbą ze splecionych rąk.',
        '“Into the jungle we go. Who is that stomping?” At mat 1 the children are elephants: they stand wide, bend over and swing a trunk of clasped hands 6 times.',
      ],
      [
        '„Coś syczy w trawie!” Przy macie 2 kładą się na brzuchu i 3 razy unoszą pierś jak wąż, z długim „sss”. Przy macie 3 kucają i robią 5 żabich podskoków w miejscu.',
        '“Something is hissing in the grass!” At mat 2 they lie on their tummies and lift their chests 3 times like a snake, with a long “sss”. At mat 3 they squat and do 5 frog hops on the spot.',
      ],
      [
        '„Cicho, nad rzeką śpi flaming”. Przy macie 4 stają na jednej nodze, rozkładają skrzydła i liczą szeptem do pięciu. Potem druga noga.',
        '“Hush, a flamingo is asleep by the river.” At mat 4 they stand on one leg, spread their wings and whisper up to five. Then the other leg.',
      ],
      [
        '„A oto król zwierząt!” Przy macie 5 siadają na piętach i 3 razy ryczą jak lew, z wysuniętym językiem. W drodze powrotnej same przypominają sobie, kto gdzie mieszkał.',
        '“And here is the king of the beasts!” At mat 5 they sit on their heels and roar 3 times like a lion, tongues out. On the way back they recall who lived where.',
      ],
    ],
    coaching: [
      [
        'Pokazuj, zamiast objaśniać: maluchy naśladują to, co widzą. Pozycja ma przypominać zwierzę, nie musi być dokładna.',
        'Show rather than explain: little ones copy what they see. A pose should suggest the animal; it need not be exact.',
      ],
      [
        'Gdy robi się za głośno, zniż głos do szeptu i każ skradać się obok śpiącego tygrysa.',
        'When it gets too loud, drop to a whisper and have everyone creep past a sleeping tiger.',
      ],
    ],
    easier: [
      [
        'Z trzylatkami odwiedź trzy zwierzęta, a flamingowi pozwól oprzeć palce o podłogę.',
        'With three-year-olds visit three animals, and let the flamingo keep its toes on the floor.',
      ],
    ],
    harder: [
      [
        'Przy każdej macie inne dziecko wymyśla nowe zwierzę i pokazuje jego pozycję.',
        'At each mat a different child invents a new animal and shows its pose.',
      ],
    ],
    mistakes: [
      [
        'Tak długa opowieść, że dzieci więcej stoją, niż się ruszają.',
        'A story so long that the children stand more than they move.',
      ],
      ['Wyścig do następnej maty, zanim skończy się pozycja.', 'Racing to the next mat before the pose is over.'],
    ],
    safety: [
      [
        'Dzieci ćwiczą boso, na wyciągnięcie rąk od siebie. Wąż unosi się nisko i o własnych siłach: nikogo nie doginamy.',
        'Children work barefoot, an arm’s length apart. The snake rises only a little and by its own strength: never bend a child further.',
      ],
    ],
    equipment: [
      counted(mats, ['3–5', '3–5']),
      ['ilustrowana bajka lub karty ze zwierzętami', 'an illustrated story or animal cards'],
    ],
    diagram: [
      itemsAt('mat', ...jungleMats),
      numberedPlayersAt('A', ...jungleMats),
      pointArrow('move', ...jungleMats.slice(0, -1), [83, 57]),
      playerAt(50, 87, 'coach', 'T'),
    ],
  }),

  drill('technique', 'pies-i-deska', {
    numbers: { age: [12, 99], minutes: [10, 14], players: [1, 25], levels: 'bia', intensity: 3 },
    tags: 'pies-z-glowa-w-dol deska ustawienie barki joga',
    title: ['Pies z głową w dół i deska', 'Downward dog and plank'],
    summary: [
      'Dwie pozycje na tym samym podparciu. Uczą obciążać całą dłoń, trzymać barki daleko od uszu i wydłużać kręgosłup.',
      'Two poses on the same base. They teach loading the whole hand, keeping the shoulders away from the ears and lengthening the spine.',
    ],
    setup: [
      'Grupa jest w klęku podpartym, każdy ma przy macie dwa klocki. Prowadzący staje z boku sali, skąd najlepiej widać ustawienie pleców i bioder.',
      'The group are on all fours, each with two blocks by the mat. The teacher stands at the side of the room, where the line of backs and hips shows best.',
    ],
    steps: [
      [
        'Ustaw dłonie na szerokość barków, palcami wskazującymi do przodu. Dociśnij nasady wszystkich palców i kilka razy przenieś ciężar nad ręce.',
        'Set your hands shoulder-width apart, index fingers pointing forwards. Press down the base of every finger and rock your weight over the hands a few times.',
      ],
      [
        'Cofnij stopy do deski: barki nad nadgarstkami, ciało w jednej linii od głowy do pięt. Po 3 oddechach oprzyj kolana.',
        'Step back into plank: shoulders over wrists, one line from head to heels. After 3 breaths put your knees down.',
      ],
      [
        'Nie przesuwając dłoni, unieś biodra w górę i w tył. Kolana zostaw ugięte, uszy między ramionami. Wytrzymaj 5 oddechów i odpocznij, siedząc na piętach.',
        'Without moving your hands, lift your hips up and back. Keep the knees bent and the ears between the arms. Hold for 5 breaths, then rest on your heels.',
      ],
      [
        'Połącz obie pozycje: wdech do deski, wydech do psa. Zrób 3 serie po 5 przejść, z półminutową przerwą; jedną z dłońmi na płasko ułożonych klockach.',
        'Link the two: inhale to plank, exhale to dog. Do 3 sets of 5 changes with half a minute’s rest, one of them with your hands on blocks laid flat.',
      ],
    ],
    coaching: [
      [
        'W psie szukaj prostej od nadgarstków do bioder. Długie plecy są ważniejsze niż pięty na macie.',
        'In the dog look for a straight line from wrists to hips. A long back matters more than heels on the mat.',
      ],
      [
        'Jeśli w desce łopatki sterczą jak skrzydełka, powiedz: „odepchnij podłogę”.',
        'If the shoulder blades stick out like wings in plank, say “push the floor away”.',
      ],
    ],
    easier: [
      [
        'Deskę rób na kolanach, a psa z dłońmi na ścianie na wysokości bioder.',
        'Do the plank on your knees and the dog with your hands on a wall at hip height.',
      ],
    ],
    harder: [
      ['W psie unieś jedną nogę, nie otwierając biodra.', 'Lift one leg in the dog without opening the hip.'],
      [
        'Przy przejściu do deski przyciągaj kolano do klatki piersiowej.',
        'Draw one knee to your chest as you move into plank.',
      ],
    ],
    mistakes: [
      [
        'Cały ciężar na nadgarstkach, palce oderwane od maty.',
        'All the weight in the wrists, fingers lifting off the mat.',
      ],
      [
        'Prostowanie nóg w psie kosztem okrągłych pleców.',
        'Straightening the legs in the dog at the cost of a rounded back.',
      ],
    ],
    safety: [
      [
        'Przy bólu nadgarstka lub barku przerwij podpór. Osoby z jaskrą lub nieleczonym nadciśnieniem ćwiczą psa przy ścianie, z głową na poziomie bioder.',
        'Come down if a wrist or shoulder hurts. People with glaucoma or untreated high blood pressure do the dog at a wall, head level with the hips.',
      ],
    ],
    equipment: [mats, counted(['klocki do jogi', 'yoga blocks'], ['2 na osobę', '2 per person'])],
    diagram: [makeMatGrid(3, 2), playerAt(95, 50, 'coach', 'T')],
  }),

  drill('technique', 'wojownik-i-trojkat', {
    numbers: { age: [12, 99], minutes: [10, 15], players: [1, 25], levels: 'bia', intensity: 3 },
    tags: 'wojownik trojkat rownowaga nogi joga',
    title: ['Wojownik II i trójkąt', 'Warrior II and triangle'],
    summary: [
      'Dwie pozycje w szerokim rozkroku, które wzmacniają nogi i otwierają biodra. Ściana podpowiada, czy tułów nie ucieka do przodu.',
      'Two wide-legged poses that strengthen the legs and open the hips. The wall shows whether the trunk is tipping forwards.',
    ],
    setup: [
      'Wszyscy stają wzdłuż mat, przodem do prowadzącego, w rozkroku na długość własnej nogi. Klocek stoi za prawą stopą. Ściana z boku sali zostaje wolna.',
      'Everyone stands along their mat facing the teacher, feet one leg-length apart. A block stands behind the right foot. The wall at the side is kept clear.',
    ],
    steps: [
      [
        'Obróć prawą stopę palcami do krótkiego brzegu maty, lewą skręć lekko do środka. Unieś ramiona w bok na wysokość barków.',
        'Turn your right foot to point at the short edge of the mat and the left slightly in. Raise your arms sideways to shoulder height.',
      ],
      [
        'Ugnij prawe kolano nad kostkę i spójrz ponad prawą dłonią. Zostań w wojowniku II przez 5 oddechów, z tułowiem pionowo.',
        'Bend the right knee over the ankle and look past your right hand. Stay in warrior II for 5 breaths, trunk upright.',
      ],
      [
        'Wyprostuj nogę, sięgnij daleko w prawo i oprzyj dłoń na klocku, a lewą rękę unieś. Po 5 oddechach w trójkącie wstań z wdechem i powtórz całość w lewo.',
        'Straighten the leg, reach far to the right and rest that hand on the block, raising the left arm. After 5 breaths in triangle, rise on an in-breath and repeat both to the left.',
      ],
      [
        'Zróbcie 3 rundy. W drugiej podchodźcie po kilka osób do ściany i wykonajcie trójkąt plecami do niej, zbliżając ku niej obie łopatki.',
        'Do 3 rounds. In the second, go to the wall a few at a time and do the triangle with your back to it, easing both shoulder blades towards it.',
      ],
    ],
    coaching: [
      [
        'Ugięte kolano celuje w drugi palec stopy. Jeśli ćwiczący nie widzi swojego palucha, kolano uciekło do środka.',
        'The bent knee points over the second toe. If the student cannot see their big toe, the knee has fallen inwards.',
      ],
      [
        'W trójkącie oba boki tułowia są długie. Gdy klatka obraca się do podłogi, postaw klocek wyżej.',
        'In triangle both sides of the trunk stay long. If the chest turns to the floor, stand the block higher.',
      ],
    ],
    easier: [
      [
        'Skróć rozkrok, w wojowniku trzymaj ręce na biodrach, a w trójkącie oprzyj dłoń o udo.',
        'Shorten the stance; keep your hands on your hips in warrior and rest a hand on your thigh in triangle.',
      ],
    ],
    harder: [
      ['Wydłuż każdą pozycję do 10 oddechów.', 'Stay in each pose for 10 breaths.'],
      [
        'W trójkącie oderwij dłoń od klocka i utrzymaj tułów siłą mięśni.',
        'In triangle lift your hand off the block and hold the trunk by strength alone.',
      ],
    ],
    mistakes: [
      ['Pochylanie się w wojowniku za przednią ręką.', 'Leaning after the front arm in warrior.'],
      ['Sięganie w trójkącie do podłogi za wszelką cenę.', 'Reaching for the floor at any cost in triangle.'],
    ],
    safety: [
      [
        'Nie opieraj dłoni o kolano i nie wypychaj go w przeprost. Obie bose stopy stoją na macie, także przy ścianie, żeby się nie rozjechały.',
        'Never lean on the knee or push it back past straight. Keep both bare feet on a mat, at the wall too, so that they cannot slide apart.',
      ],
    ],
    equipment: [mats, ['klocki', 'blocks'], wall],
    diagram: [standingGrid, studioWallStrip],
  }),

  drill('technique', 'pilates-sto', {
    numbers: { age: [14, 99], minutes: [6, 10], players: [1, 25], levels: 'bia', intensity: 3 },
    tags: 'pilates sto brzuch stabilizacja oddech',
    title: ['Setka', 'The hundred'],
    summary: [
      'Sto krótkich ruchów ramion w dziesięciu oddechach. Klasyczne ćwiczenie pilates na wytrzymałość brzucha przy nieruchomym tułowiu.',
      'A hundred small arm beats in ten breaths. The classic Pilates exercise for abdominal endurance with a still trunk.',
    ],
    setup: [
      'Leżenie na plecach, nogi ugięte, ręce wzdłuż ciała. Prowadzący stoi z przodu i liczy na głos. Poduszki przydadzą się tym, którzy nie unoszą głowy.',
      'Lie on your back, knees bent, arms by your sides. The teacher stands in front and counts aloud. Cushions help those who keep their heads down.',
    ],
    steps: [
      [
        'Z wydechem unieś jedną nogę, potem drugą: kolana nad biodrami, łydki równolegle do podłogi.',
        'Breathing out, lift one leg and then the other: knees over hips, shins parallel to the floor.',
      ],
      [
        'Lekko przyciągnij brodę, unieś głowę i barki. Proste ręce wyciągnij tuż nad matą w stronę stóp.',
        'Nod your chin slightly and curl your head and shoulders up. Reach straight arms towards your feet, just above the mat.',
      ],
      [
        'Poruszaj rękami w górę i w dół o jakieś 15 cm: 5 ruchów na wdechu, 5 na wydechu. Na próbę zrób 3 takie oddechy i odpocznij.',
        'Pump your arms up and down by about 15 cm: 5 beats breathing in, 5 breathing out. Try 3 such breaths, then rest.',
      ],
      [
        'Wykonaj pełne 10 oddechów, czyli setkę. Odłóż głowę, przytul kolana, a po minucie powtórz.',
        'Do the full 10 breaths, which makes the hundred. Lower your head, hug your knees and repeat after a minute.',
      ],
    ],
    coaching: [
      [
        'Ruszają się tylko ramiona. Jeśli podskakuje głowa albo kolana, zmniejsz zakres i zwolnij liczenie.',
        'Only the arms move. If the head or knees bounce, make the beats smaller and slow the count.',
      ],
      [
        'Gdy lędźwie odrywają się od maty lub brzuch uwypukla się pośrodku, każ przysunąć kolana albo postawić stopy.',
        'If the lower back peels off the mat or the belly domes, have the knees brought closer or the feet put down.',
      ],
    ],
    easier: [
      [
        'Zostaw stopy na macie, a głowę na poduszce i zakończ po 50 ruchach.',
        'Leave your feet on the mat and your head on a cushion, and stop at 50 beats.',
      ],
    ],
    harder: [
      ['Wyprostuj nogi pionowo w górę.', 'Straighten your legs to the ceiling.'],
      [
        'Opuść proste nogi do skosu, tylko tak nisko, jak pozwalają przylegające plecy.',
        'Lower straight legs to a diagonal, only as far as your back stays down.',
      ],
    ],
    mistakes: [
      [
        'Wysuwanie brody do sufitu, przez co pracuje szyja zamiast brzucha.',
        'Poking the chin upwards, so that the neck works instead of the belly.',
      ],
      ['Machanie samymi dłońmi.', 'Flapping only the hands.'],
    ],
    safety: [
      [
        'Gdy zaboli szyja, od razu odłóż głowę. Przy osteoporozie lub dyskopatii ćwicz bez unoszenia tułowia; w ciąży i tuż po porodzie pomiń setkę.',
        'Lower your head as soon as the neck hurts. With osteoporosis or disc trouble do not curl up; in pregnancy and soon after birth skip the hundred.',
      ],
    ],
    equipment: [mats, optional(gear.cushions)],
    diagram: lyingGrid,
  }),

  drill('technique', 'rolowanie-w-dol-most', {
    numbers: { age: [12, 99], minutes: [10, 14], players: [1, 25], levels: 'bia', intensity: 2 },
    tags: 'pilates rolowanie most kregoslup posladki',
    familySafe: true,
    title: ['Rolowanie w dół i most', 'Roll-down and bridge'],
    summary: [
      'Kręgosłup porusza się kręg po kręgu: najpierw od głowy, na stojąco, potem od miednicy, w leżeniu.',
      'The spine moves one vertebra at a time: first from the head while standing, then from the pelvis while lying down.',
    ],
    setup: [
      'Maty czekają w rzędach, a grupa zaczyna przy bocznej ścianie: plecy oparte, pięty o stopę od ściany, kolana miękkie. Jeśli brakuje miejsca, połowa zaczyna od mostu.',
      'Mats wait in rows while the group starts at the side wall: backs against it, heels a foot away, knees soft. If space is short, half start with the bridge.',
    ],
    steps: [
      [
        'Z wydechem opuść brodę i odklejaj plecy od ściany jak taśmę, aż opierać się będzie tylko miednica. Ręce zwisają luźno.',
        'Breathing out, drop your chin and peel your back off the wall like tape until only the pelvis touches. Let the arms dangle.',
      ],
      [
        'Weź wdech na dole i z wydechem przyklejaj plecy z powrotem, od lędźwi po głowę. Powtórz 5 razy.',
        'Breathe in at the bottom and, breathing out, lay your back against the wall again from waist to head. Repeat 5 times.',
      ],
      [
        'Połóż się na macie z ugiętymi nogami. Z wydechem podwiń miednicę i unoś kolejno lędźwie oraz żebra, aż barki, biodra i kolana znajdą się w jednej linii.',
        'Lie on your mat with knees bent. Breathing out, tuck your pelvis and lift the lower back, then the ribs, until shoulders, hips and knees form one line.',
      ],
      [
        'Na górze zrób wdech, a potem odkładaj plecy od łopatek do kości ogonowej. Wykonaj 2 serie po 6 mostów.',
        'Breathe in at the top, then lay your back down from shoulder blades to tailbone. Do 2 sets of 6 bridges.',
      ],
    ],
    coaching: [
      [
        'Wypatruj odcinka, który odrywa się w całości jak deska. Tam poproś o wolniejszy ruch i dodatkowy wydech.',
        'Look for a stretch of spine that lifts in one piece like a board. Ask for a slower movement and an extra out-breath there.',
      ],
      [
        'Most unoszą pośladki. Kogo łapie skurcz z tyłu uda, niech przysunie pięty bliżej bioder.',
        'The buttocks lift the bridge. Anyone who cramps in the back of the thigh should bring the heels closer to the hips.',
      ],
    ],
    easier: [
      [
        'Roluj tylko do łopatek, z dłońmi na udach, a w moście unoś samą miednicę.',
        'Roll down only to the shoulder blades, hands on thighs, and lift just the pelvis in the bridge.',
      ],
    ],
    harder: [
      [
        'Roluj na środku sali, bez ściany, nie cofając bioder za pięty.',
        'Roll down away from the wall without letting the hips drift behind the heels.',
      ],
      [
        'W moście wyprostuj jedną nogę, trzymając biodra na równej wysokości.',
        'Straighten one leg in the bridge, keeping the hips level.',
      ],
    ],
    mistakes: [
      ['Skłon z prostymi plecami zamiast rolowania.', 'Hinging with a flat back instead of rolling.'],
      [
        'Wypychanie żeber tak wysoko, że most wygina lędźwie.',
        'Thrusting the ribs so high that the bridge arches the lower back.',
      ],
    ],
    safety: [
      [
        'W moście ciężar leży na łopatkach, nie na szyi; nie obracaj wtedy głowy. Przy osteoporozie lub bólu promieniującym do nogi pomiń rolowanie.',
        'In the bridge the weight is on the shoulder blades, not the neck; do not turn your head. With osteoporosis or pain running down a leg, skip the rolling.',
      ],
    ],
    equipment: [mats, wall],
    diagram: [lyingGrid, studioWallStrip],
  }),

  drill('tactics', 'budowanie-sekwencji', {
    numbers: { age: [12, 99], minutes: [12, 18], players: [2, 25], levels: 'ia', intensity: 2 },
    tags: 'sekwencja przejscia planowanie vinyasa joga',
    title: ['Ułóż własną sekwencję', 'Build your own sequence'],
    summary: [
      'Z pięciu znanych pozycji ćwiczący układają ciąg, który ma początek, kulminację i odpoczynek, a potem sprawdzają go na macie.',
      'Students arrange five familiar poses into a flow with a beginning, a peak and a rest, then test it on the mat.',
    ],
    setup: [
      'Na środku sali połóż pięć kart, np.: góra, wysoki wykrok, wojownik III, pies z głową w dół, dziecko. Maty rozłóż w czterech narożnikach; w każdym pracuje jedna osoba lub mały zespół.',
      'Lay five cards in the middle of the room, for example mountain, high lunge, warrior III, downward dog and child. Put the mats in the four corners, with one person or a small team in each.',
    ],
    steps: [
      [
        'Obejrzyjcie karty i wybierzcie najtrudniejszą pozycję. Ustalcie w swoim narożniku, co do niej przygotuje, a co da po niej odpocząć.',
        'Look at the cards and pick the hardest pose. In your corner, decide what prepares for it and what gives a rest afterwards.',
      ],
      [
        'Przez 5 minut próbujcie swojej kolejności na macie. Każdemu przejściu przypiszcie wdech albo wydech, a niewygodne przejścia zmieńcie.',
        'Spend 5 minutes trying your order on the mat. Give every transition an in-breath or an out-breath, and change any that feel awkward.',
      ],
      [
        'Narożniki po kolei układają karty na miejscach 1–5 i prowadzą resztę przez swój ciąg, na prawą i lewą stronę.',
        'Each corner in turn lays the cards in places 1–5 and leads the others through its flow, on the right and the left side.',
      ],
      [
        'Po każdej sekwencji grupa wskazuje najpłynniejsze przejście i proponuje jedną poprawkę.',
        'After each sequence the group names the smoothest transition and suggests one improvement.',
      ],
    ],
    coaching: [
      [
        'Nie podawaj rozwiązania. Zapytaj: „Gdzie są teraz twoje stopy i gdzie muszą być za chwilę?”.',
        'Do not give the answer. Ask: “Where are your feet now, and where must they be next?”',
      ],
      [
        'Wznoszenie i otwieranie zwykle idzie z wdechem, skłon i zejście z wydechem. Brak tchu zdradza zbyt długie przejście.',
        'Rising and opening usually go with the in-breath, folding and lowering with the out-breath. Breathlessness betrays too long a transition.',
      ],
    ],
    easier: [
      [
        'Podaj pierwszą i ostatnią pozycję; do ułożenia zostają trzy.',
        'Give the first and last pose, leaving three to arrange.',
      ],
    ],
    harder: [
      [
        'Każde przejście musi zmieścić się w jednym wdechu lub wydechu.',
        'Every transition must fit into a single in-breath or out-breath.',
      ],
      [
        'Autor prowadzi grupę samym głosem, bez pokazu i bez kart.',
        'The author leads by voice alone, with no demonstration or cards.',
      ],
    ],
    mistakes: [
      ['Najtrudniejsza pozycja na samym początku.', 'Putting the hardest pose first.'],
      ['Pominięcie drugiej strony w pozycjach niesymetrycznych.', 'Forgetting the second side in one-sided poses.'],
    ],
    safety: [
      [
        'Do puli trafiają tylko pozycje znane całej grupie, bez stania na głowie i głębokich wygięć. Obejrzyj każdy ciąg, zanim wykonają go inni.',
        'Use only poses the whole group knows, with no headstands or deep backbends. Watch each flow before the others try it.',
      ],
    ],
    equipment: [mats, ['karty z pozycjami', 'pose cards']],
    diagram: [
      itemsAt('card', ...rowPoints([50, 41, 59, 32, 68], [54])),
      makeMatGrid(2, 2, 16, 24, 68, 52),
      numbersAt(...rowPoints([32, 41, 50, 59, 68], [45])),
    ],
  }),

  drill('tactics', 'rownowaga-przy-scianie', {
    numbers: { age: [10, 99], minutes: [10, 15], players: [1, 20], levels: 'bia', intensity: 2 },
    tags: 'rownowaga drzewo orzel wojownik-iii joga',
    familySafe: true,
    title: ['Równowaga: od ściany do samodzielności', 'Balance: from the wall to standing free'],
    summary: [
      'Drzewo, orzeł i wojownik III z coraz mniejszym podparciem. Każdy sam ocenia, kiedy może odejść od ściany.',
      'Tree, eagle and warrior III with less and less support. Each person judges when they are ready to leave the wall.',
    ],
    setup: [
      'Ułóż maty w rzędzie wzdłuż ściany i wyznacz trzy stanowiska: 1 – drzewo, 2 – orzeł, 3 – wojownik III. Ścianę może zastąpić oparcie stabilnego krzesła.',
      'Lay the mats in a row along a wall and mark three places: 1 – tree, 2 – eagle, 3 – warrior III. The back of a steady chair can stand in for the wall.',
    ],
    steps: [
      [
        'Drzewo (1): stań bokiem do ściany i oprzyj o nią dłoń. Stopę dalszej nogi postaw na łydce, kolano odwiedź w bok. Wytrzymaj 5 oddechów na każdej nodze.',
        'Tree (1): stand side-on with a hand on the wall. Set the outer foot on your calf, knee out to the side. Hold for 5 breaths on each leg.',
      ],
      [
        'Orzeł (2): z dłonią na ścianie ugnij kolana, załóż udo na udo i cofnij biodra jak do siadu. Po 5 oddechach zmień nogę.',
        'Eagle (2): with a hand on the wall, bend your knees, cross one thigh over the other and sit back. Change legs after 5 breaths.',
      ],
      [
        'Wojownik III (3): stań przodem do ściany, oprzyj o nią wyciągnięte ręce i unieś nogę w tył, do linii z tułowiem. Zostań na 3 oddechy i zmień stronę.',
        'Warrior III (3): face the wall, reach both hands to it and lift one leg behind you in line with your trunk. Stay for 3 breaths and change sides.',
      ],
      [
        'W drugiej rundzie dotykaj ściany jednym palcem. Jeśli stoisz pewnie, w trzeciej odejdź od niej i spróbuj bez podparcia, zaczynając od drzewa.',
        'In the second round touch the wall with one finger. If you are steady, step away from it in the third and try without support, starting with the tree.',
      ],
    ],
    coaching: [
      [
        'Każ wybrać nieruchomy punkt i nie odrywać od niego oczu. Chwianie zwykle zaczyna się od rozglądania.',
        'Have everyone pick a still spot and keep their eyes on it. Wobbling usually starts with looking around.',
      ],
      [
        'Drobna praca kostki jest w porządku. Podskoki i wstrzymany oddech oznaczają, że pora wrócić do ściany.',
        'Small movements in the ankle are fine. Hopping and held breath mean it is time to go back to the wall.',
      ],
    ],
    easier: [
      [
        'We wszystkich pozycjach zostaw palce wolnej nogi na podłodze.',
        'Keep the toes of the free leg on the floor in every pose.',
      ],
    ],
    harder: [
      [
        'Przejdź z drzewa do wojownika III bez stawiania stopy.',
        'Move from tree to warrior III without putting the foot down.',
      ],
      [
        'W drzewie, z dłonią tuż przy ścianie, zamknij oczy na 3 oddechy.',
        'In the tree, with a hand close to the wall, close your eyes for 3 breaths.',
      ],
    ],
    mistakes: [
      ['Wypychanie biodra nogi podporowej w bok.', 'Letting the standing hip jut sideways.'],
      ['Kurczowe zaciskanie palców stopy.', 'Clawing the floor with the toes.'],
    ],
    safety: [
      [
        'W drzewie stopa nie naciska na kolano. Nie opieraj się o lustro, tylko o pełną ścianę. Krzesło dosuń do niej, a za wojownikiem III zostaw wolne miejsce na nogę.',
        'In the tree the foot never presses on the knee. Lean on a solid wall, never on a mirror. Push any chair against it, and leave room for the leg behind warrior III.',
      ],
    ],
    equipment: [mats, ['ściana lub krzesła', 'a wall or chairs']],
    diagram: [
      rectZone(10, 9, 80, 4),
      itemsAt('mat', ...rowPoints([25, 50, 75], [20])),
      numberedPlayersAt('A', ...rowPoints([25, 50, 75], [20])),
      pointArrow('move', [25, 25], [25, 52]),
    ],
  }),

  drill('tactics', 'pary-pomocnicze-skrety', {
    numbers: { age: [12, 99], minutes: [10, 14], players: [2, 24], levels: 'bia', intensity: 1 },
    tags: 'pary zaufanie skret sklon bezpieczenstwo',
    title: ['Skręt i skłon z pomocą partnera', 'Twist and fold with a partner’s help'],
    summary: [
      'Lekki dotyk partnera wskazuje kierunek ruchu. Ćwiczący uczą się pytać o zgodę, odmawiać i pomagać bez użycia siły.',
      'A partner’s light touch shows the direction of a movement. Students learn to ask for consent, to say no and to help without force.',
    ],
    setup: [
      'Pary dobierają się same, po jednej na macie. A siedzi, B klęczy za jego plecami. Na rysunku lewa para ćwiczy skręt (krok 2), prawa skłon (krok 3).',
      'Students choose their own partners, one pair to a mat. A sits and B kneels behind. In the picture the left pair is doing the twist (step 2) and the right pair the fold (step 3).',
    ],
    steps: [
      [
        'B pyta: „Czy mogę położyć dłonie na twoich barkach i łopatkach?”. Jeśli A woli nie, B pomaga samym słowem. Na „stop” ręce od razu się cofają.',
        'B asks: “May I put my hands on your shoulders and shoulder blades?” If A would rather not, B helps with words alone. On “stop” the hands come off at once.',
      ],
      [
        'Skręt: A w siadzie skrzyżnym wydłuża plecy i sam obraca się w prawo. Dłonie B leżą na barkach i przypominają, by ich nie unosić. Po 5 oddechach skręt w lewo.',
        'Twist: sitting cross-legged, A grows tall and turns to the right unaided. B’s hands rest on the shoulders as a reminder to keep them down. After 5 breaths, twist left.',
      ],
      [
        'Skłon: A wyciąga lekko ugięte nogi i pochyla się od bioder, trzymając golenie lub pasek założony na stopy. B kładzie dłoń między łopatkami, a A przez 6 oddechów kieruje pod nią wdech.',
        'Fold: A extends slightly bent legs and hinges from the hips, holding the shins or a strap round the feet. B lays a hand between the shoulder blades and A breathes into it for 6 breaths.',
      ],
      [
        'A mówi, co pomogło, a co przeszkadzało. Zamieńcie się rolami, zaczynając znów od pytania o zgodę. Zróbcie po dwie kolejki.',
        'A says what helped and what did not. Swap roles, beginning again by asking for consent. Take two turns each.',
      ],
    ],
    coaching: [
      [
        'Dłoń pomocnika waży tyle, co położona na plecach książka. Jeśli B pochyla się nad partnerem, już naciska.',
        'The helper’s hand weighs as much as a book laid on the back. If B is leaning over the partner, that is already pushing.',
      ],
      [
        'Patrz na twarz A. Zaciśnięte usta lub urwany oddech to sygnał, by się wycofać, nawet gdy A mówi „dobrze”.',
        'Watch A’s face. Tight lips or a caught breath are a sign to ease off, even if A says “fine”.',
      ],
    ],
    easier: [
      [
        'B siada obok i wykonuje tę samą pozycję, podpowiadając bez dotyku.',
        'B sits alongside and does the same pose, giving hints without touching.',
      ],
    ],
    harder: [
      [
        'Usiądźcie plecami do siebie i skręcajcie się jednocześnie, zgrywając oddechy.',
        'Sit back to back and twist together, matching your breathing.',
      ],
    ],
    mistakes: [
      ['Dokręcanie partnera za barki.', 'Cranking the partner round by the shoulders.'],
      ['Uznanie milczenia za zgodę.', 'Taking silence for consent.'],
    ],
    safety: [
      [
        'Zgodę można cofnąć w każdej chwili, bez tłumaczenia. Dotykamy tylko barków i górnej części pleców, nigdy szyi; nikt nie dociska ani nie pogłębia pozycji.',
        'Consent can be withdrawn at any time, with no reason given. Touch only the shoulders and upper back, never the neck; nobody presses or deepens a pose.',
      ],
    ],
    equipment: [mats, optional(['paski do jogi', 'yoga straps'])],
    diagram: [
      [34, 66].map((x) => [itemAt('mat', x, 52, { rot: 90 }), playerAt(x, 48, 'B', 'B'), playerAt(x, 56, 'A', 'A')]),
      numberAt(34, 37, 2),
      numberAt(66, 37, 3),
    ],
  }),

  drill('tactics', 'modyfikacje-i-pomoce', {
    numbers: { age: [10, 99], minutes: [12, 16], players: [4, 24], levels: 'bia', intensity: 2 },
    tags: 'pomoce modyfikacje inkluzywnosc stacje joga',
    title: ['Cztery pomoce, cztery stacje', 'Four props, four stations'],
    summary: [
      'Klocek, pasek, krzesło i koc dopasowują pozycję do ciała. Każdy porównuje wersję z pomocą i bez niej, a potem wybiera swoją.',
      'A block, a strap, a chair and a blanket fit the pose to the body. Everyone compares it with and without the prop and chooses their own version.',
    ],
    setup: [
      'Podziel salę na cztery stacje z matami: 1 – klocki, 2 – paski, 3 – krzesła, 4 – koce. Na każdej staje do 6 osób; przy krzesłach ćwiczą na zmianę. Co 3 minuty grupy przechodzą dalej zgodnie z ruchem wskazówek zegara.',
      'Divide the room into four stations with mats: 1 – blocks, 2 – straps, 3 – chairs, 4 – blankets. Up to 6 people work at each, taking turns at the chairs. Every 3 minutes the groups move on clockwise.',
    ],
    steps: [
      [
        'Stacja 1: zrób trójkąt z dłonią na goleni, a potem na klocku, w każdej z jego trzech wysokości. Zapamiętaj tę, przy której oddycha się najswobodniej.',
        'Station 1: do the triangle with your hand on your shin, then on the block at each of its three heights. Remember the one where you breathe most freely.',
      ],
      [
        'Stacja 2: leżąc na plecach, unieś nogę i przytrzymaj ją rękami, a potem paskiem założonym na stopę. Zostań po 5 oddechów, z głową na macie, i zmień nogę.',
        'Station 2: lying on your back, raise one leg and hold it with your hands, then with a strap round the foot. Stay for 5 breaths each way, head on the mat, and change legs.',
      ],
      [
        'Stacja 3: wykonaj psa z głową w dół na macie, a następnie z dłońmi na siedzisku krzesła. Sprawdź, w której wersji plecy są dłuższe.',
        'Station 3: do downward dog on the mat and then with your hands on the seat of a chair. Notice which version makes your back longer.',
      ],
      [
        'Stacja 4: usiądź skrzyżnie na podłodze, potem na brzegu złożonego koca, aż kolana znajdą się nie wyżej niż biodra. Po całym obiegu każdy mówi, z której pomocy będzie korzystać.',
        'Station 4: sit cross-legged on the floor, then on the edge of a folded blanket, high enough for the knees to be no higher than the hips. After the circuit everyone names the prop they will keep using.',
      ],
    ],
    coaching: [
      [
        'Sam pokazuj pozycje z pomocami, żeby nikt nie brał ich za wersję dla słabszych.',
        'Demonstrate with the props yourself, so that nobody takes them for the weaker person’s version.',
      ],
      [
        'Dobra modyfikacja uspokaja oddech i prostuje plecy. Pytaj „co się zmieniło?”, a nie „jak daleko sięgasz?”.',
        'A good adaptation calms the breath and straightens the back. Ask “what has changed?”, not “how far can you reach?”',
      ],
    ],
    easier: [
      [
        'Cała grupa poznaje po kolei tę samą pomoc, razem z prowadzącym.',
        'The whole group tries one prop at a time together with the teacher.',
      ],
    ],
    harder: [
      [
        'Na każdej stacji znajdźcie drugą pozycję, którą ta pomoc ułatwia.',
        'At each station find a second pose that the prop makes easier.',
      ],
    ],
    mistakes: [
      ['Ciągnięcie paska tak mocno, że unoszą się barki.', 'Hauling on the strap until the shoulders lift.'],
      [
        'Klocek ustawiony za daleko, zamiast pod barkiem.',
        'Placing the block too far away instead of under the shoulder.',
      ],
    ],
    safety: [
      [
        'Krzesła stoją oparciem do ściany, żeby nie odjechały. Pasek zakładamy wyłącznie na stopę, a koców nie zostawiamy w przejściu.',
        'Chairs stand with their backs to the wall so that they cannot slide. Straps go only round the foot, and blankets stay out of walkways.',
      ],
    ],
    equipment: [
      counted(['klocki', 'blocks'], 8),
      counted(['paski', 'straps'], 8),
      counted(gear.chairs, 4),
      counted(['koce', 'blankets'], 8),
    ],
    diagram: [
      rowPoints([10, 58], [14, 58]).map(([x, y]) => rectZone(x, y, 34, 34)),
      itemAt('box', 27, 33),
      itemAt('rope', 75, 33),
      itemAt('chair', 69, 89),
      itemAt('mat', 27, 78),
      numbersAt([15, 21], [63, 21], [63, 65], [15, 65]),
      pointArrow('move', [38, 33], [64, 33]),
    ],
  }),

  drill('conditioning', 'deska-i-boczna-deska', {
    numbers: { age: [10, 99], minutes: [8, 12], players: [1, 25], levels: 'bia', intensity: 4 },
    tags: 'deska rdzen sila barki stabilizacja',
    familySafe: true,
    title: ['Deska przodem i bokiem', 'Front and side plank'],
    summary: [
      'Krótkie podpory na czas wzmacniają brzuch, boki tułowia i barki. Liczą się tylko sekundy wytrzymane w dobrej linii.',
      'Short timed holds strengthen the belly, the sides of the trunk and the shoulders. Only seconds held in good line count.',
    ],
    setup: [
      'Każdy klęka na swojej macie i opiera przedramiona, łokcie dokładnie pod barkami. Prowadzący ze stoperem stoi z przodu i zapowiada zmiany.',
      'Everyone kneels on their mat and sets the forearms down, elbows right under the shoulders. The teacher stands in front with a stopwatch and calls the changes.',
    ],
    steps: [
      [
        'Wyprostuj nogi do deski, napnij pośladki i patrz między dłonie. Wytrzymaj 20 sekund, potem na 15 sekund oprzyj kolana.',
        'Straighten your legs into plank, firm your buttocks and look between your hands. Hold for 20 seconds, then rest on your knees for 15.',
      ],
      [
        'Ułóż się na prawym boku, na przedramieniu, z jedną stopą przed drugą. Unieś biodra na 20 sekund, lewą rękę wyciągnij w górę.',
        'Lie on your right side on the forearm, one foot in front of the other. Lift your hips for 20 seconds, reaching the left arm up.',
      ],
      ['Po 15 sekundach przerwy zrób to samo na lewym boku.', 'After 15 seconds of rest do the same on the left side.'],
      [
        'Odpocznij minutę w pozycji dziecka. Wykonajcie 3 rundy; kto stoi pewnie, w ostatniej wydłuża podpory do 30 sekund.',
        'Rest for a minute in child’s pose. Do 3 rounds; anyone who is steady holds for 30 seconds in the last one.',
      ],
    ],
    coaching: [
      [
        'Ucho, bark, biodro i kostka tworzą jedną prostą. Gdy biodra opadają, zakończ próbę tej osoby, choć stoper jeszcze biegnie.',
        'Ear, shoulder, hip and ankle form one line. When the hips sag, end that person’s hold even if the watch is still running.',
      ],
      [
        'Niech grupa odlicza ostatnie pięć sekund na głos: wtedy nikt nie wstrzyma oddechu.',
        'Have the group count the last five seconds aloud, so that nobody can hold their breath.',
      ],
    ],
    easier: [['Oba podpory wykonuj na kolanach, po 10–15 sekund.', 'Do both holds from the knees, for 10–15 seconds.']],
    harder: [
      [
        'Obracaj się z deski na bok i z powrotem bez odkładania bioder.',
        'Roll from plank to each side and back without lowering your hips.',
      ],
    ],
    mistakes: [
      ['Biodra wypchnięte wysoko w daszek.', 'Hips pushed up into a roof shape.'],
      ['Zwisanie na barku w podporze bokiem.', 'Hanging off the shoulder in the side plank.'],
    ],
    safety: [
      [
        'Drżenie mięśni jest normalne, ból lędźwi lub barku już nie: wtedy zejdź na matę. Nie urządzaj zawodów, kto wytrzyma najdłużej.',
        'Trembling muscles are normal; pain in the lower back or shoulder is not, so come down. Do not hold contests for the longest plank.',
      ],
    ],
    equipment: [mats, gear.stopwatch],
    diagram: standingGrid,
  }),

  drill('conditioning', 'nozyce-i-kolka', {
    numbers: { age: [12, 99], minutes: [8, 12], players: [1, 25], levels: 'bia', intensity: 3 },
    tags: 'pilates brzuch biodra nozyce kolka',
    title: ['Nożyce i kółka nogą', 'Scissors and leg circles'],
    summary: [
      'Nogi pracują, a miednica ani drgnie. Dwa ćwiczenia pilates w leżeniu na siłę brzucha i swobodę bioder.',
      'The legs work while the pelvis stays perfectly still. Two lying Pilates exercises for a strong belly and free hips.',
    ],
    setup: [
      'Grupa kładzie się na plecach z ugiętymi nogami, w takich odstępach, by odwiedziona noga nie sięgała sąsiada. Palce dłoni leżą na kościach biodrowych.',
      'The group lie on their backs with knees bent, far enough apart that a leg out to the side cannot reach a neighbour. Fingertips rest on the hip bones.',
    ],
    steps: [
      [
        'Wyciągnij prawą nogę do sufitu, lewą stopę zostaw na macie. Narysuj 6 kółek wielkości talerza w jedną stronę i 6 w drugą. Zmień nogę.',
        'Reach your right leg to the ceiling, leaving the left foot on the mat. Draw 6 plate-sized circles one way and 6 the other. Change legs.',
      ],
      [
        'Unieś kolejno obie nogi nad biodra i wyprostuj je, na ile możesz. Głowa zostaje na macie.',
        'Lift both legs over your hips, one at a time, and straighten them as far as you can. Your head stays on the mat.',
      ],
      [
        'Z wydechem opuść jedną nogę do połowy drogi, z wdechem wymień nogi w powietrzu jak ostrza nożyc. Zrób 12 zmian.',
        'Breathing out, lower one leg halfway; breathing in, pass the legs in the air like scissor blades. Make 12 changes.',
      ],
      [
        'Przyciągnij kolana do brzucha na 30 sekund. Całość wykonaj 3 razy.',
        'Hug your knees in for 30 seconds. Go through it all 3 times.',
      ],
    ],
    coaching: [
      [
        'Niech wyobrażą sobie pełną szklankę na brzuchu. Jeśli biodra kołyszą się pod palcami, kółko jest za duże.',
        'Have them picture a full glass on the belly. If the hips rock under their fingers, the circle is too big.',
      ],
      [
        'Zerknij z boku na lędźwie: prześwit pod nimi nie może rosnąć, kiedy noga opada.',
        'Glance at the lower back from the side: the gap under it must not grow as a leg goes down.',
      ],
    ],
    easier: [
      [
        'Kółka rysuj ugiętym kolanem, a w nożycach dotykaj maty palcami ugiętej nogi.',
        'Draw the circles with a bent knee, and for the scissors tap the mat with the toes of a bent leg.',
      ],
    ],
    harder: [
      [
        'W nożycach unieś głowę i łopatki, a dolną nogę zatrzymuj tuż nad matą.',
        'Curl the head and shoulder blades up in the scissors and stop the bottom leg just above the mat.',
      ],
      [
        'Rób kółka z drugą nogą wyprostowaną na macie i rękami uniesionymi do sufitu.',
        'Circle with the other leg straight on the mat and your arms reaching to the ceiling.',
      ],
    ],
    mistakes: [
      ['Szybkie wymachy z rozpędu.', 'Fast swings driven by momentum.'],
      ['Zapieranie się barkami i karkiem o matę.', 'Bracing the shoulders and neck against the mat.'],
    ],
    safety: [
      [
        'Przy ciągnięciu w lędźwiach ugnij kolana i trzymaj nogi wyżej. Bolesne przeskakiwanie w biodrze to powód, by zrezygnować z kółek.',
        'If the lower back pulls, bend your knees and keep the legs higher. Painful clicking in the hip is a reason to leave out the circles.',
      ],
    ],
    equipment: [mats],
    diagram: lyingGrid,
  }),

  drill('conditioning', 'krzeslo-i-wojownik', {
    numbers: { age: [12, 99], minutes: [10, 14], players: [1, 25], levels: 'bia', intensity: 4 },
    tags: 'krzeslo wojownik sila-nog wytrzymalosc joga',
    title: ['Krzesło i wojownik na wytrzymałość', 'Chair and warrior holds'],
    summary: [
      'Przysiad i wykrok utrzymywane przez kilka oddechów. Uda pracują mocno, a ćwiczący uczą się zachować przy tym spokój.',
      'A squat and a lunge held for several breaths. The thighs work hard while students learn to stay calm.',
    ],
    setup: [
      'Wszyscy stoją na początku mat, stopy równolegle, na szerokość bioder. Boczna ściana służy tym, którzy potrzebują oparcia. Klocek można włożyć między uda.',
      'Everyone stands at the top of their mat, feet parallel and hip-width apart. The side wall is for those who need support. A block can go between the thighs.',
    ],
    steps: [
      [
        'Cofnij biodra i ugnij kolana, jak przy siadaniu na odsuniętym krześle. Ramiona unieś skośnie w przód. Zostań na 5 oddechów, potem wstań i odłóż klocek.',
        'Send your hips back and bend your knees as if sitting on a distant chair. Raise your arms diagonally. Stay for 5 breaths, then stand and put the block aside.',
      ],
      [
        'Zrób długi krok lewą nogą w tył i postaw całą stopę skośnie. Ugnij prawe kolano, unieś ręce i wytrzymaj w wojowniku I przez 5 oddechów.',
        'Take a long step back with the left leg and plant the whole foot at an angle. Bend the right knee, raise your arms and hold warrior I for 5 breaths.',
      ],
      [
        'Dostaw nogę, wróć na 3 oddechy do krzesła i wykonaj wojownika z prawą nogą w tyle.',
        'Step forwards, return to the chair for 3 breaths and do the warrior with the right leg behind.',
      ],
      [
        'Roztrząśnij nogi i odpocznij 45 sekund. Zróbcie 4 rundy, w każdej kolejnej zostając w pozycjach o oddech dłużej.',
        'Shake out your legs and rest for 45 seconds. Do 4 rounds, staying one breath longer in the poses each time.',
      ],
    ],
    coaching: [
      [
        'W krześle ciężar jest na piętach. Sprawdzian: ćwiczący potrafi unieść palce stóp.',
        'In the chair the weight is in the heels. The test: the student can lift their toes.',
      ],
      [
        'Ze zmęczeniem przednie kolano wojownika ucieka do środka. Lepiej wtedy stanąć wyżej, niż trwać krzywo.',
        'With fatigue the warrior’s front knee drifts inwards. It is better to come up higher than to hold it crooked.',
      ],
    ],
    easier: [
      [
        'Krzesło wykonuj z plecami opartymi o ścianę, a wojownika w krótszym kroku, z dłonią na ścianie.',
        'Do the chair with your back against the wall, and the warrior in a shorter stance with a hand on it.',
      ],
    ],
    harder: [
      [
        'Przechodź z krzesła do wojownika i z powrotem bez prostowania przedniej nogi.',
        'Move from chair to warrior and back without straightening the front leg.',
      ],
    ],
    mistakes: [
      ['Wyginanie lędźwi przy unoszeniu rąk.', 'Arching the lower back as the arms rise.'],
      ['Stopy wojownika na jednej linii, jak na linie.', 'Setting the warrior’s feet on one line, as on a tightrope.'],
    ],
    safety: [
      [
        'Piec mogą uda, ale nie kolana: przy bólu stawu zmniejsz ugięcie. Biodra nie schodzą poniżej kolan, a oddech płynie bez przerwy.',
        'The thighs may burn but the knees must not: bend less if a joint hurts. Hips never sink below the knees, and the breath keeps flowing.',
      ],
    ],
    equipment: [mats, optional(['klocki', 'blocks'])],
    diagram: [standingGrid, studioWallStrip],
  }),

  drill('conditioning', 'seria-na-boku', {
    numbers: { age: [13, 99], minutes: [10, 14], players: [1, 25], levels: 'bia', intensity: 3 },
    tags: 'pilates posladki biodra seria-boczna stabilnosc',
    title: ['Seria w leżeniu na boku', 'The side-lying series'],
    summary: [
      'Unoszenia, kółka i muszelka wzmacniają boczne mięśnie bioder, które trzymają miednicę przy chodzeniu i staniu na jednej nodze.',
      'Lifts, circles and the clam strengthen the outer hip muscles that steady the pelvis in walking and one-legged standing.',
    ],
    setup: [
      'Połóż się na boku, plecami równo z długim brzegiem maty, z poduszką pod głową. Dolna noga ugięta, górna prosta, górna dłoń oparta przed mostkiem.',
      'Lie on your side with your back along the long edge of the mat and a cushion under your head. The bottom leg is bent, the top one straight, the top hand down in front of the chest.',
    ],
    steps: [
      [
        'Unieś górną nogę nieco powyżej biodra, z palcami stopy skierowanymi w przód, i powoli ją opuść. Powtórz 10 razy.',
        'Lift the top leg a little above hip height, toes facing forwards, and lower it slowly. Repeat 10 times.',
      ],
      [
        'Zatrzymaj nogę na wysokości biodra i zakreśl piętą 8 kółek wielkości pomarańczy w przód oraz 8 w tył.',
        'Hold the leg at hip height and trace 8 orange-sized circles forwards and 8 backwards with the heel.',
      ],
      [
        'Ugnij obie nogi i złącz pięty. Otwórz górne kolano jak muszlę i zamknij je, 12 razy.',
        'Bend both legs and join the heels. Open the top knee like a clam shell and close it, 12 times.',
      ],
      [
        'Oklep pośladek, obróć się na drugi bok i powtórz serię. Zrób po 2 serie na stronę.',
        'Pat the buttock loose, turn over and repeat the series. Do it twice on each side.',
      ],
    ],
    coaching: [
      [
        'Biodro leży nad biodrem. Kto przetacza się w tył, niech przysunie plecy do ściany.',
        'One hip is stacked on the other. Anyone who rolls backwards can lie with their back against a wall.',
      ],
      [
        'Zapytaj, gdzie czuć pracę. Jeśli z przodu uda, a nie z boku pośladka, każ cofnąć nogę o kilka centymetrów.',
        'Ask where the work is felt. If it is the front of the thigh, not the side of the buttock, move the leg back a few centimetres.',
      ],
    ],
    easier: [['Unoś nogę ugiętą w kolanie i rób po 6 powtórzeń.', 'Lift the leg with the knee bent and do 6 of each.']],
    harder: [
      ['Załóż gumę oporową tuż nad kolanami.', 'Put a resistance band just above the knees.'],
      [
        'Wyprostuj także dolną nogę, a górną dłoń połóż na biodrze.',
        'Straighten the bottom leg too and rest the top hand on your hip.',
      ],
    ],
    mistakes: [
      ['Unoszenie nogi tak wysoko, że skraca się talia.', 'Lifting the leg so high that the waist shortens.'],
      ['Obracanie palców stopy do sufitu.', 'Turning the toes to the ceiling.'],
    ],
    safety: [
      [
        'Głowa leży w przedłużeniu kręgosłupa. Gdy mata uciska biodro, złóż ją podwójnie; po operacji biodra zakres ruchu ustala fizjoterapeuta.',
        'Keep the head in line with the spine. Double the mat if it presses on the hip; after hip surgery a physiotherapist sets the range.',
      ],
    ],
    equipment: [mats, gear.cushions, optional(gear.resistanceBands)],
    diagram: lyingGrid,
  }),

  drill('game', 'joga-kostka', {
    numbers: { age: [4, 12], minutes: [8, 12], players: [3, 16], levels: 'b', intensity: 2 },
    tags: 'kostka dzieci gra pozy joga',
    familySafe: true,
    title: ['Kostka jogi', 'The yoga die'],
    summary: [
      'Każda liczba oczek to inna pozycja. Dzieci rzucają po kolei, więc każde na chwilę zostaje nauczycielem.',
      'Each number on the die is a different pose. The children roll in turn, so each becomes the teacher for a moment.',
    ],
    setup: [
      'Dzieci siedzą na matach w kręgu, kostka leży pośrodku. Jeśli masz karty, ułóż je obok, w kolejności od 1 do 6.',
      'The children sit on mats in a circle with the die in the middle. If you have cards, lay them beside it in order from 1 to 6.',
    ],
    steps: [
      [
        'Przećwiczcie razem sześć pozycji: 1 – drzewo na jednej nodze, 2 – kot z okrągłym grzbietem, 3 – pies z biodrami w górze, 4 – motyl w siadzie, stopy złączone, 5 – gwiazda w rozkroku, 6 – myszka zwinięta w kłębek.',
        'Practise six poses together: 1 – tree on one leg, 2 – cat with a round back, 3 – dog with hips high, 4 – seated butterfly, soles together, 5 – star with legs wide, 6 – mouse curled in a ball.',
      ],
      [
        'Pierwsze dziecko wchodzi do środka, turla kostkę, liczy oczka i mówi, co wypadło.',
        'The first child goes to the middle, rolls the die, counts the spots and names the pose.',
      ],
      [
        'Wraca na matę i pokazuje pozycję, a wszyscy trzymają ją przez 3 oddechy. Drzewo robimy na obu nogach po kolei.',
        'Back on the mat, the child shows the pose and everyone holds it for 3 breaths. The tree is done on each leg in turn.',
      ],
      [
        'Rzuca sąsiad z lewej, i tak dalej, aż każdy będzie miał swoją kolej. Na koniec zróbcie z pamięci trzy ostatnie pozycje.',
        'The neighbour on the left rolls next, and so on until everyone has had a go. Finish by doing the last three poses from memory.',
      ],
    ],
    coaching: [
      [
        'Daj rzucającemu chwilę na przypomnienie sobie pozycji; podpowiedz raczej odgłosem niż nazwą.',
        'Give the roller a moment to recall the pose; hint with a sound rather than its name.',
      ],
      [
        'Gdy ta sama liczba wypada znowu, zmień nastrój: kot jest teraz zaspany, a drzewo stoi na wietrze.',
        'When the same number comes up again, change the mood: now the cat is sleepy, or the tree stands in the wind.',
      ],
    ],
    easier: [
      [
        'Naklej na ścianki kostki obrazki trzech pozycji, każdy po dwa razy.',
        'Stick pictures of three poses on the die, each of them twice.',
      ],
    ],
    harder: [
      ['Drugi rzut wyznacza liczbę oddechów w pozycji.', 'A second roll sets the number of breaths in the pose.'],
    ],
    mistakes: [
      ['Rzucanie kostką przez całą salę.', 'Hurling the die across the room.'],
      ['Wychodzenie z pozycji, żeby pierwszemu dopaść kostki.', 'Leaving the pose to get to the die first.'],
    ],
    safety: [
      [
        'Użyj dużej, miękkiej kostki, której nie da się połknąć. Zostaje ona w środku kręgu, żeby nikt na nią nie stanął.',
        'Use a big, soft die that cannot be swallowed. It stays in the middle of the circle so that nobody steps on it.',
      ],
    ],
    equipment: [['duża kostka do gry', 'a large die'], mats, optional(['karty z pozycjami', 'pose cards'])],
    diagram: [
      circleZone(50, 54, 12),
      itemAt('card', 50, 54),
      playersAt('A', ...ringPoints(6, 50, 54, 30, { stretch: 2 / 3 })),
    ],
  }),

  drill('game', 'statua-i-rownowaga', {
    numbers: { age: [4, 12], minutes: [8, 10], players: [3, 20], levels: 'b', intensity: 2 },
    tags: 'rownowaga zabawa statua dzieci koncentracja',
    familySafe: true,
    title: ['Posągi na wyspach', 'Statues on islands'],
    summary: [
      'Póki gra muzyka, dzieci pływają między matami; w ciszy zastygają w równowadze. Zabawa uczy przechodzić od ruchu do skupienia.',
      'While the music plays the children swim between the mats; in the silence they freeze in a balance. The game teaches going from movement to focus.',
    ],
    setup: [
      'Rozrzuć maty po sali jako wyspy, co najmniej 2 m od siebie, po jednej na jedno lub dwoje dzieci. Przy głośniku postaw puste pudełko i połóż kamyki.',
      'Scatter the mats as islands at least 2 m apart, one for every one or two children. Put an empty box and the pebbles by the speaker.',
    ],
    steps: [
      [
        'Włącz muzykę na około 20 sekund. Dzieci wędrują między wyspami tak, jak zapowiesz: jak ryby, kraby albo meduzy.',
        'Play the music for about 20 seconds. The children travel between the islands as you call it: like fish, crabs or jellyfish.',
      ],
      [
        'Gdy muzyka cichnie, każde wchodzi na najbliższą wyspę, na której jest miejsce, i zastyga: jako bocian na jednej nodze, samolot z nogą w tyle albo wieża na palcach.',
        'When it stops, each child steps onto the nearest island with room and freezes: as a stork on one leg, an aeroplane with a leg behind or a tower on tiptoe.',
      ],
      [
        'Policz wolno do pięciu. Kto się zachwieje, podpiera się i próbuje dalej; nikt nie odpada. Jeśli na „pięć” stoją wszystkie posągi, wrzuć kamyk do pudełka.',
        'Count slowly to five. Anyone who wobbles touches down and tries again; nobody is out. If all the statues are standing on “five”, drop a pebble in the box.',
      ],
      [
        'Zagrajcie 8–10 rund, zmieniając nogę i pozycję. Na koniec wspólnie policzcie zdobyte kamyki.',
        'Play 8–10 rounds, changing leg and pose. At the end count the pebbles you have won together.',
      ],
    ],
    coaching: [
      [
        'Podpowiedz: „najpierw stań na dwóch nogach, potem zamień się w kamień”. Z rozpędu nikt nie złapie równowagi.',
        'Suggest: “stand on two feet first, then turn to stone”. Nobody finds their balance straight from a rush.',
      ],
      [
        'Chodź między posągami i chwal konkret: spokojne oczy, długie ręce, równy oddech.',
        'Walk among the statues and praise something specific: calm eyes, long arms, even breathing.',
      ],
    ],
    easier: [
      ['Posągi stoją na obu nogach, a ty liczysz do trzech.', 'The statues stand on both feet and you count to three.'],
    ],
    harder: [
      [
        'Na hasło „wiatr” posąg powoli zmienia pozycję, nie stawiając uniesionej stopy.',
        'On the call “wind” each statue slowly changes pose without putting the raised foot down.',
      ],
    ],
    mistakes: [
      ['Wskakiwanie na matę z rozbiegu.', 'Leaping onto a mat at a run.'],
      ['Krążenie wokół jednej wyspy, żeby ją sobie zająć.', 'Circling one island to keep it for oneself.'],
    ],
    safety: [
      [
        'Dzieci chodzą boso i nie biegają, a maty nie mogą się ślizgać. Kamyki trzyma dorosły, żeby nie trafiły do buzi ani pod stopy.',
        'The children walk barefoot and do not run, and the mats must not slide. An adult keeps the pebbles out of mouths and from underfoot.',
      ],
    ],
    equipment: [['maty jako wyspy', 'mats used as islands'], gear.speaker, ['pudełko i kamyki', 'a box and pebbles']],
    diagram: [
      itemsAt('mat', [20, 28], [54, 24], [83, 42], [27, 76], [67, 78]),
      playersAt('A', [20, 28], [54, 24], [67, 78], [40, 52], [62, 52]),
      pointArrow('move', [39, 55], [30, 71]),
      pointArrow('move', [65, 51], [78, 44]),
    ],
  }),

  drill('game', 'sciezka-pozycji', {
    numbers: { age: [4, 10], minutes: [10, 15], players: [2, 16], levels: 'b', intensity: 2 },
    tags: 'sciezka skarb dzieci pozy zabawa',
    familySafe: true,
    title: ['Ścieżka do skarbu', 'The treasure trail'],
    summary: [
      'Sześć mat to sześć przygód w drodze do skrzyni. Żeby pójść dalej, trzeba odgadnąć i wykonać pozycję z karty.',
      'Six mats are six adventures on the way to the chest. To go on, the children must work out and do the pose on the card.',
    ],
    setup: [
      'Ułóż sześć mat w zygzak, a na końcu postaw skrzynię z naklejką dla każdego. Przy matach połóż zakryte karty: góra, łódka, most, drzewo, pies, kamień. Dzieci idą parami lub trójkami; następne ruszają, gdy mata się zwolni.',
      'Lay six mats in a zigzag, with a chest at the end holding a sticker for everyone. Put the cards face down by the mats: mountain, boat, bridge, tree, dog, stone. The children go in twos or threes; the next set off when a mat is free.',
    ],
    steps: [
      [
        'Opowiedz o skarbie i pokaż drogę. Na macie 1 dzieci odkrywają górę: stają prosto i sięgają jak najwyżej. Na 2 płyną łódką: siedzą z uniesionymi, ugiętymi nogami i wiosłują.',
        'Tell of the treasure and show the way. On mat 1 the children uncover the mountain: they stand tall and reach high. On 2 they sail the boat: they sit with bent legs lifted and row.',
      ],
      [
        'Na macie 3 budują most: leżą na plecach z ugiętymi nogami i unoszą biodra. Na 4 wchodzą do lasu i stają jak drzewo, na jednej nodze, potem na drugiej.',
        'On mat 3 they build the bridge: lying on their backs with knees bent, they lift their hips. On 4 they enter the forest and stand like a tree, on one leg and then the other.',
      ],
      [
        'Na macie 5 witają psa strażnika: dłonie i stopy na macie, biodra w górze. Na 6 chowają się przed smokiem, zwinięte w kamień. Każda pozycja trwa 3 oddechy, po czym kartę się zakrywa.',
        'On mat 5 they greet the guard dog: hands and feet down, hips high. On 6 they hide from the dragon, curled up as a stone. Each pose lasts 3 breaths, then the card is turned back over.',
      ],
      [
        'Kto dotarł, siada przy skrzyni. Otwiera się ona dopiero wtedy, gdy są już wszyscy i razem zrobią trzy długie wydechy.',
        'Those who arrive sit by the chest. It opens only when everyone is there and they take three long out-breaths together.',
      ],
    ],
    coaching: [
      [
        'Stań przy łódce i moście: tam najczęściej trzeba pomóc i tam robi się kolejka.',
        'Stand by the boat and the bridge: that is where help is most needed and where queues form.',
      ],
      [
        'Czekającym przy skrzyni daj zadanie, np. zgadywanie szeptem, co jest w środku.',
        'Give those waiting at the chest a job, such as guessing in whispers what is inside.',
      ],
    ],
    easier: [
      [
        'Przejdź ścieżkę z całą grupą i sam pokazuj każdą pozycję.',
        'Walk the trail with the whole group and show each pose yourself.',
      ],
    ],
    harder: [
      [
        'Żeby otworzyć skrzynię, trzeba powtórzyć sześć pozycji z pamięci, od końca.',
        'To open the chest, the children repeat all six poses from memory, in reverse.',
      ],
    ],
    mistakes: [
      [
        'Zaliczanie pozycji w sekundę, byle szybciej dojść do skarbu.',
        'Ticking off a pose in a second to reach the treasure sooner.',
      ],
      ['Wchodzenie na matę, na której ktoś jeszcze ćwiczy.', 'Stepping onto a mat that someone is still using.'],
    ],
    safety: [
      [
        'Most to samo uniesienie bioder: głowa i barki leżą na macie. Karty kładź obok ścieżki, bo łatwo się na nich poślizgnąć.',
        'The bridge is only a hip lift: head and shoulders stay on the mat. Keep the cards beside the trail, as they are easy to slip on.',
      ],
    ],
    equipment: [
      counted(mats, 6),
      counted(['karty z pozycjami', 'pose cards'], 6),
      ['skrzynia ze skarbem', 'a treasure box'],
    ],
    diagram: [
      itemsAt('mat', ...treasureTrailMats),
      itemAt('box', 91, 70),
      numbersAt([13, 79], [26, 23], [39, 79], [52, 23], [65, 79], [78, 23]),
      pointArrow('move', ...treasureTrailMats, [90, 66]),
    ],
  }),

  drill('game', 'lustro-w-parach-joga', {
    numbers: { age: [5, 99], minutes: [8, 12], players: [2, 24], levels: 'bia', intensity: 2 },
    tags: 'pary lustro wspolpraca sekwencja joga',
    familySafe: true,
    title: ['Lustro w parach', 'Mirror partners'],
    summary: [
      'Jedna osoba porusza się powoli, druga jest jej odbiciem. Z ulubionych ruchów para układa potem własną krótką sekwencję.',
      'One person moves slowly and the other is their reflection. The pair then turn their favourite moves into a short sequence of their own.',
    ],
    setup: [
      'Każda para ma dwie maty, jedną naprzeciw drugiej. A i B stają twarzą do siebie, tak daleko, by wyciągnięte ręce się nie stykały. W tle może grać cicha muzyka.',
      'Each pair has two mats, one opposite the other. A and B face each other, far enough apart that outstretched hands do not meet. Quiet music can play.',
    ],
    steps: [
      [
        'Przez 90 sekund A bez słów pokazuje powolne ruchy: najpierw rąk, potem skłony w bok i znane pozycje. B odbija je jak lustro: na prawą rękę odpowiada lewą.',
        'For 90 seconds A silently makes slow movements: arms first, then side bends and familiar poses. B reflects them like a mirror, answering the right hand with the left.',
      ],
      [
        'Na sygnał zbliżcie się, złączcie na jeden oddech dłonie i wróćcie na maty. Teraz prowadzi B.',
        'On the signal move towards each other, join palms for one breath and return to your mats. Now B leads.',
      ],
      [
        'Każde z was wybiera dwie pozycje partnera, które mu się spodobały. Połączcie te cztery w ciąg i przećwiczcie go 3 razy.',
        'Each of you picks two of your partner’s poses that you liked. Link the four into a sequence and practise it 3 times.',
      ],
      [
        'Pokażcie go sąsiedniej parze lub prowadzącemu tak równo, żeby nie dało się zgadnąć, kto jest lustrem.',
        'Show it to the next pair or the teacher so evenly that nobody can guess who is the mirror.',
      ],
    ],
    coaching: [
      [
        'Jeśli odbicie się spóźnia, to prowadzący w parze jest za szybki. Podpowiedz: „ruszaj się jak w miodzie”.',
        'If the reflection lags, the leader is too fast. Suggest: “move as if through honey”.',
      ],
      [
        'Zachęcaj do pozycji, w których widać partnera; z głową w dół lustro przestaje działać.',
        'Encourage poses in which partners can see each other; the mirror stops working with the head down.',
      ],
    ],
    easier: [['Usiądźcie i naśladujcie tylko ruchy rąk oraz miny.', 'Sit down and copy only arm movements and faces.']],
    harder: [
      [
        'Przekazujcie sobie prowadzenie bez sygnału, nie przerywając ruchu.',
        'Pass the lead back and forth with no signal and no break in the movement.',
      ],
    ],
    mistakes: [
      ['Zaskakiwanie partnera, żeby się pomylił.', 'Trying to catch the partner out.'],
      ['Cały wspólny układ wymyślony przez jedną osobę.', 'One person making up the whole shared sequence.'],
    ],
    safety: [
      [
        'Pokazujemy tylko to, co partner zrobi bez bólu: bez szpagatów, mostków i stania na rękach. Odbicie zawsze może być mniejsze od wzoru.',
        'Show only what your partner can do without pain: no splits, backbends or handstands. The reflection may always be smaller than the original.',
      ],
    ],
    equipment: [counted(mats, ['2 na parę', '2 per pair']), optional(gear.speaker)],
    diagram: [
      [32, 68].map((x) => [itemsAt('mat', [x, 35], [x, 69]), playerAt(x, 35, 'A', 'A'), playerAt(x, 69, 'B', 'B')]),
      pointArrow('move', [32, 39], [32, 51]),
      pointArrow('move', [32, 65], [32, 53]),
    ],
  }),

  drill('cooldown', 'skrety-lezac', {
    numbers: { age: [6, 99], minutes: [5, 8], players: [1, 30], levels: 'bia', intensity: 1 },
    tags: 'skret wyciszenie plecy oddech relaksacja',
    familySafe: true,
    title: ['Skręty w leżeniu', 'Lying twists'],
    summary: [
      'Kolana opadają na bok pod własnym ciężarem, a dół pleców powoli puszcza napięcie po ćwiczeniach.',
      'The knees fall to the side under their own weight while the lower back slowly lets go after the work.',
    ],
    setup: [
      'Wszyscy leżą na plecach, z ugiętymi nogami i rękami rozłożonymi w bok. Poduszka czeka przy biodrze. Prowadzący mówi cicho, coraz wolniej.',
      'Everyone lies on their back, knees bent and arms out to the sides. A cushion waits by the hip. The teacher speaks softly and ever more slowly.',
    ],
    steps: [
      [
        'Rozstaw stopy na szerokość maty i kołysz kolanami w prawo i w lewo jak wycieraczkami, 10 razy.',
        'Set your feet as wide as the mat and sway your knees right and left like windscreen wipers, 10 times.',
      ],
      [
        'Złącz nogi, przyciągnij je do brzucha i z wydechem odłóż w prawo, na poduszkę. Obie łopatki zostają na macie.',
        'Bring your legs together, draw them in and, breathing out, lay them to the right on the cushion. Both shoulder blades stay on the mat.',
      ],
      [
        'Jeśli szyi jest wygodnie, obróć głowę w lewo. Poleż tak przez 8 oddechów, kierując wdech w górny bok.',
        'If your neck is comfortable, turn your head to the left. Rest there for 8 breaths, breathing into the upper side.',
      ],
      [
        'Wróć na środek, przenosząc nogi pojedynczo, przełóż poduszkę i zrób skręt w lewo. Zakończ, obejmując kolana.',
        'Come back to the centre one leg at a time, move the cushion and twist to the left. End by hugging your knees.',
      ],
    ],
    coaching: [
      [
        'Kolana mają na czymś leżeć. Jeśli wiszą w powietrzu, plecy wciąż pracują: dołóż drugą poduszkę.',
        'The knees need something to lie on. If they hang in the air the back is still working, so add a second cushion.',
      ],
      [
        'Uprzedź, że strony mogą się różnić i nie trzeba ich wyrównywać.',
        'Mention that the two sides may feel different and need not be evened out.',
      ],
    ],
    easier: [
      [
        'Zostań przy wycieraczkach, ze stopami cały czas na macie.',
        'Stay with the windscreen wipers, feet on the mat throughout.',
      ],
    ],
    harder: [
      [
        'Wyprostuj dolną nogę i przełóż nad nią tylko górne kolano.',
        'Straighten the bottom leg and take only the top knee across it.',
      ],
    ],
    mistakes: [
      ['Dociskanie kolan ręką do podłogi.', 'Forcing the knees to the floor with a hand.'],
      ['Zrzucanie nóg na bok jednym szybkim ruchem.', 'Dropping the legs sideways in one quick movement.'],
    ],
    safety: [
      [
        'Kłucie w plecach lub drętwienie nogi oznacza koniec skrętu. W ciąży i po urazie kręgosłupa wystarczy małe kołysanie kolanami.',
        'A stab in the back or a numb leg ends the twist. In pregnancy or after a spinal injury, a small sway of the knees is enough.',
      ],
    ],
    equipment: [mats, gear.cushions],
    diagram: lyingGrid,
  }),

  drill('cooldown', 'dziecko-i-zaba', {
    numbers: { age: [6, 99], minutes: [6, 10], players: [1, 30], levels: 'bia', intensity: 1 },
    tags: 'dziecko zaba sklon wyciszenie biodra',
    familySafe: true,
    title: ['Dziecko, żaba i spokojny skłon', 'Child, frog and a quiet fold'],
    summary: [
      'Trzy pozycje blisko podłogi, w których nie trzeba nic robić. Podparte ciało samo rozluźnia biodra i plecy.',
      'Three poses close to the floor in which there is nothing to do. With support, the hips and back loosen by themselves.',
    ],
    setup: [
      'Każdy klęka na kocu rozłożonym w poprzek maty i kładzie przed sobą poduszkę. Prowadzący pokazuje z przodu wszystkie trzy pozycje, zanim grupa opuści głowy.',
      'Everyone kneels on a blanket spread across the mat, with a cushion in front. The teacher shows all three poses from the front before heads go down.',
    ],
    steps: [
      [
        'Dziecko: usiądź na piętach, połóż brzuch na udach, a czoło na poduszce. Ręce ułóż wzdłuż ciała i oddychaj tak przez minutę.',
        'Child: sit on your heels, lay your belly on your thighs and your forehead on the cushion. Let your arms lie by your sides and breathe there for a minute.',
      ],
      [
        'Żaba: oprzyj się na przedramionach i rozsuń kolana, zostawiając duże palce stóp razem. Cofnij biodra do lekkiego ciągnięcia po wewnętrznej stronie ud. Zostań 30–60 sekund.',
        'Frog: come onto your forearms and widen your knees, big toes together. Ease the hips back until the inner thighs pull slightly. Stay for 30–60 seconds.',
      ],
      [
        'Skłon: zsuń kolana, usiądź i wyciągnij ugięte nogi. Połóż na nich poduszkę i oprzyj się o nią na minutę.',
        'Fold: bring the knees together, sit and extend your legs, slightly bent. Put the cushion on them and rest over it for a minute.',
      ],
      [
        'Podnieś się powoli, głowa na końcu. Wróć na 8 oddechów do tej pozycji, w której było ci najlepiej.',
        'Come up slowly, head last. Return for 8 breaths to whichever pose felt best.',
      ],
    ],
    coaching: [
      [
        'Szukaj pustych miejsc pod czołem i między piętami a pośladkami. Wypełnij je kocem lub poduszką.',
        'Look for gaps under the forehead and between heels and buttocks. Fill them with a blanket or cushion.',
      ],
      [
        'Wiercenie się często znaczy, że rozciąganie jest za mocne. W skali do dziesięciu ma być najwyżej cztery.',
        'Fidgeting often means the stretch is too strong. It should be no more than four out of ten.',
      ],
    ],
    easier: [
      [
        'Zamiast klęczeć, połóż się na plecach i obejmij kolana: najpierw złączone, potem rozsunięte.',
        'Instead of kneeling, lie on your back and hug your knees, first together and then apart.',
      ],
    ],
    harder: [
      [
        'W pozycji dziecka wyciągnij ręce i przejdź dłońmi w prawo, a po 5 oddechach w lewo.',
        'In child’s pose reach your arms out and walk your hands to the right, then after 5 breaths to the left.',
      ],
    ],
    mistakes: [
      ['Sprężynowanie biodrami w żabie.', 'Bouncing the hips in the frog.'],
      ['Przyciąganie się w skłonie za stopy.', 'Pulling on the feet in the fold.'],
    ],
    safety: [
      [
        'Przy bólu kolan lub pachwin wybierz wersję na plecach. Kolana w żabie nie mogą same się rozjeżdżać i nikt nie dociska niczyich bioder.',
        'With knee or groin pain choose the version on your back. The knees must not slide apart in the frog, and nobody presses on anyone’s hips.',
      ],
    ],
    equipment: [mats, blanketsAndCushions],
    diagram: standingGrid,
  }),

  drill('cooldown', 'savasana-relaksacja', {
    numbers: { age: [6, 99], minutes: [5, 10], players: [1, 30], levels: 'bia', intensity: 1 },
    tags: 'savasana relaksacja oddech wyciszenie odpoczynek',
    familySafe: true,
    title: ['Śawasana: napnij i puść', 'Savasana: tense and release'],
    summary: [
      'Końcowy odpoczynek w leżeniu. Napinanie i rozluźnianie kolejnych części ciała pomaga znieruchomieć nawet najbardziej ruchliwym.',
      'The final lying rest. Tensing and releasing one part of the body after another helps even the most restless to become still.',
    ],
    setup: [
      'Przygaś światło. Wszyscy kładą się na plecach, z poduszką pod kolanami, i przykrywają kocem. Ręce leżą luźno, dłońmi do góry. Prowadzący siada z przodu.',
      'Dim the lights. Everyone lies on their back with a cushion under the knees and a blanket on top. Arms lie loose, palms up. The teacher sits in front.',
    ],
    steps: [
      [
        'Zamknij oczy albo patrz w jeden punkt na suficie. Przez 3 oddechy poczuj, którymi miejscami dotykasz maty.',
        'Close your eyes or gaze at one spot on the ceiling. For 3 breaths notice where you touch the mat.',
      ],
      [
        'Z wdechem napnij stopy i nogi, z długim wydechem je puść. Tak samo po kolei: pośladki i brzuch, pięści i ramiona, barki, twarz. Po każdej części odczekaj 2 oddechy.',
        'Breathing in, tense your feet and legs; with a long out-breath let them go. Do the same with buttocks and belly, fists and arms, shoulders, face. Wait 2 breaths after each.',
      ],
      [
        'Leż w ciszy i oddychaj zwyczajnie: dzieci 1–2 minuty, dorośli do 5 minut.',
        'Lie in silence and breathe normally: 1–2 minutes for children, up to 5 for adults.',
      ],
      [
        'Porusz palcami, przeciągnij się i obróć na bok. Po kilku oddechach usiądź, pomagając sobie rękami.',
        'Wiggle your fingers and toes, stretch and roll onto your side. After a few breaths use your hands to sit up.',
      ],
    ],
    coaching: [
      [
        'Zapowiedz, jak długo potrwa cisza i że zakończysz ją głosem. Potem naprawdę milcz.',
        'Say how long the silence will last and that you will end it with your voice. Then really keep quiet.',
      ],
      [
        'Dzieciom pomaga obraz makaronu: najpierw twardy, prosto z paczki, potem ugotowany.',
        'Children are helped by the image of spaghetti: first stiff from the packet, then cooked.',
      ],
    ],
    easier: [
      [
        'Połóż na brzuchu małą poduszkę i przez minutę obserwuj, jak unosi ją oddech.',
        'Put a small cushion on your belly and watch the breath lift it for a minute.',
      ],
    ],
    harder: [
      [
        'Pomiń napinanie i tylko przenoś uwagę od stóp do czubka głowy.',
        'Leave out the tensing and simply move your attention from the feet to the crown.',
      ],
    ],
    mistakes: [
      ['Napinanie z całej siły, aż do skurczu.', 'Tensing with full force, to the point of cramp.'],
      ['Zrywanie się z maty zaraz po ostatnim słowie.', 'Springing off the mat straight after the last word.'],
    ],
    safety: [
      [
        'Koc nie zakrywa twarzy, a leżących nie dotykamy bez uprzedzenia. W ciąży odpoczywaj na lewym boku; kto czuje niepokój, może usiąść.',
        'Blankets never cover the face, and nobody is touched without warning. In pregnancy rest on the left side; anyone who feels uneasy may sit up.',
      ],
    ],
    equipment: [mats, blanketsAndCushions],
    diagram: lyingGrid,
  }),

  drill('cooldown', 'oddech-wydluzony', {
    numbers: { age: [6, 99], minutes: [4, 6], players: [1, 30], levels: 'bia', intensity: 1 },
    tags: 'oddech pranajama wyciszenie skupienie relaksacja',
    familySafe: true,
    title: ['Dłuższy wydech', 'The longer out-breath'],
    summary: [
      'Oddech z liczeniem, w którym wydech stopniowo staje się dłuższy od wdechu. Prosty sposób na wyciszenie, także przed snem czy klasówką.',
      'Counted breathing in which the out-breath gradually outlasts the in-breath. A simple way to settle, also before sleep or a test.',
    ],
    setup: [
      'Grupa siada w kręgu na matach lub krzesłach, z prostymi plecami i dłonią na brzuchu. Prowadzący siedzi w środku, żeby wszyscy słyszeli ciche liczenie.',
      'The group sit in a circle on mats or chairs, backs tall and a hand on the belly. The teacher sits in the middle so that all can hear the quiet count.',
    ],
    steps: [
      [
        'Przez pół minuty oddychaj nosem po swojemu i zauważ, jak porusza się dłoń.',
        'For half a minute breathe through your nose in your own way and notice how your hand moves.',
      ],
      [
        'Wyrównaj oddech: wdech na trzy, wydech na trzy. Powtórz 5 razy.',
        'Even out the breath: in for three, out for three. Repeat 5 times.',
      ],
      [
        'Wdech zostaje na trzy, a wydech wydłuż do czterech. Po 5 oddechach, jeśli jest wygodnie, wydłuż go do pięciu lub sześciu i zrób jeszcze 8.',
        'Keep the in-breath at three and lengthen the out-breath to four. After 5 breaths, if it is comfortable, make it five or six and take 8 more.',
      ],
      [
        'Przestań liczyć i posiedź pół minuty. Kto chce, mówi jednym słowem, jak się teraz czuje.',
        'Stop counting and sit for half a minute. Anyone who wishes says in one word how they feel now.',
      ],
    ],
    coaching: [
      [
        'Łapczywy wdech zdradza, że wydech był za długi. Skróć go o jeden.',
        'A gasping in-breath shows that the out-breath was too long. Shorten it by one.',
      ],
      [
        'Dzieci oddychają szybciej niż dorośli: licz dla nich żwawiej i zostań przy wydechu na cztery.',
        'Children breathe faster than adults: count more briskly for them and stop at an out-breath of four.',
      ],
    ],
    easier: [
      [
        'Zamiast liczyć, „powąchaj kwiatek” i powoli „ostudź zupę”.',
        'Instead of counting, “smell a flower” and slowly “cool the soup”.',
      ],
    ],
    harder: [
      [
        'Licz samodzielnie w myślach: wdech na cztery, wydech na osiem.',
        'Count silently by yourself: in for four, out for eight.',
      ],
    ],
    mistakes: [
      ['Wypuszczanie całego powietrza już na „raz”.', 'Letting all the air out on “one”.'],
      [
        'Wyciskanie końcówki wydechu i garbienie się przy tym.',
        'Squeezing out the end of the breath and slumping with it.',
      ],
    ],
    safety: [
      [
        'Nie zatrzymujemy oddechu i nie ścigamy się na długość. Przy duszności lub zawrotach głowy wróć do własnego rytmu; osoby z astmą mają inhalator pod ręką.',
        'No breath-holding and no contests for length. If short of breath or dizzy, return to your own rhythm; people with asthma keep their inhaler to hand.',
      ],
    ],
    equipment: [['maty lub krzesła', 'mats or chairs']],
    diagram: [
      circleZone(50, 54, 20),
      playersAt('A', ...ringPoints(7, 50, 54, 30, { stretch: 2 / 3, start: -Math.PI / 2 })),
      playerAt(50, 54, 'coach', 'T'),
    ],
  }),
];
