/*
 * Builds the default-exported list of foreign-language exercises, four for each stage from intro
 * to reflection. Unlike a list with shared defaults, each call here brings its own audience
 * figures, tags, setup, steps, coaching, easier and harder variants, common mistakes, equipment
 * and diagram, so an exercise can be edited without touching its neighbours. What is shared is
 * small: a few equipment names and a helper that draws the teacher. Diagrams are assembled from
 * the imported drawing helpers, and their coordinates, letters and captions have to agree with the
 * setup and steps they illustrate. Everything is evaluated once, at module load, in the order
 * written.
 */
import {
  conesAt,
  counted,
  ellipseFormation,
  exerciseAuthoring,
  gear,
  itemAt,
  itemsAt,
  numberedPlayersAt,
  numbersAt,
  playerAt,
  playersAt,
  pointArrow,
  rectZone,
  rowPoints,
  type Text,
  textAt,
} from '../notation';

/**
 * Only the collection slug and 'room' are passed, with no third argument of common fields. That is
 * why the entries below each spell out numbers, setup and equipment in full: there is no preset in
 * this module to supply a field that is left out. Three exercises ('slowa-miedzynarodowe',
 * 'zakupy-odgrywanie-rol' and 'sztafeta-stacji-jezykowych') also set surface to 'stations',
 * because their layouts are built around separate baskets, shops or tables. This constant must
 * stay above the exported array, since the array calls it while the module is still loading and an
 * earlier use of a const throws a ReferenceError.
 */
const drill = exerciseAuthoring('jezyki-obce', 'room');

/**
 * The Text annotation is needed on these constants: without it TypeScript would infer string[],
 * which no longer records that there is one Polish and one English string in that order. Six
 * exercises list this same pair, from the interview name cards to the self-assessment, so a new
 * wording shows up in each of them. Exercises that call for pencils use gear.pencils instead or
 * name the pencil within a longer item, so do not widen this text to cover both.
 */
const pens: Text = ['długopisy', 'pens'];
/**
 * Shared by the name cards of 'wizytowka-kim-jestem', where symbols are drawn on the front, and
 * the home-made flashcards of 'fiszki-powtorki-w-odstepach', where a drawing may stand in for a
 * translation. The wording therefore has to stay general: a number or a colour that fits one
 * activity would be wrong for the other. The grammar exercise needs markers in exactly two
 * colours, for which it writes its own item.
 */
const feltTips: Text = ['flamastry', 'felt-tip pens'];
/**
 * Ties two exercises together. In 'kontrakt-celow-i-can' the signed contract goes into the
 * learner's folder, and in 'samoocena-can-do-i-plan' the learner takes evidence from a folder of
 * work and puts the dated sheet back. Using one constant keeps the name the same in both equipment
 * lists, so a teacher can see that the same folder is meant to last from one activity to the
 * other.
 */
const folders: Text = ['teczki na prace', 'folders for work'];
/**
 * The word "soft" carries a safety rule, so keep it in both languages. In 'pilka-slow-kategorie'
 * the ball is tossed across the circle and the safety text asks for a soft one, thrown underarm;
 * in 'krag-powitan-z-pilka' it is only rolled or handed over, by children as young as four. The
 * snowball exercise does not use this item, because its balls are crumpled sheets of paper.
 */
const softBall: Text = ['miękka piłka', 'soft ball'];
/**
 * Listed only by 'opisz-nie-mow', whose first step writes up the rescue phrases that players lean
 * on while describing a word. In an equipment list it stands as one element, just like an inline
 * pair such as ['dzwonek', 'bell']; spreading it would add two loose strings instead of one
 * bilingual item.
 */
const board: Text = ['tablica', 'board'];

/**
 * Fixes the 'coach' role and the letter N so that the teacher looks the same in the six diagrams
 * that call this helper. The letter is one string for both languages, which is why English setups
 * also say "The teacher (N)"; changing it here means changing those texts as well. Other people
 * drawn with the 'coach' role, the monitor marked D and the captain marked K, call playerAt
 * directly because their letters differ. In circle layouts the point given usually repeats the
 * centre of the ellipse: ellipseFormation(8, 50, 55, 24) goes with teacherAt(50, 55), so move both
 * together, along with arrows that start there.
 */
const teacherAt = (x: number, y: number) => playerAt(x, y, 'coach', 'N');

/**
 * Text, equipment and diagram repeat the same facts. The treasure hunt names four cones, counts
 * four and draws four, with four numbered points for "route 1–4". Relay: four stations times three
 * cards gives 12. Bingo: a 3 × 3 grid needs nine words and nine counters, leaving six of the 15
 * pictures uncovered by any one player. Carousel: eight players form four pairs, so four rounds
 * are the limit before partners meet again. Diagram arrays may nest, since map calls return
 * arrays, and null means no drawing. Apostrophes in the texts are typographic; a straight one
 * would end the single-quoted string.
 */
export default [
  drill('intro', 'krag-powitan-z-pilka', {
    numbers: { age: [4, 9], minutes: [8, 12], players: [4, 16], levels: 'b', intensity: 2 },
    tags: 'powitania pilka dzieci komunikacja',
    familySafe: true,
    title: ['Krąg powitań z piłką', 'Greeting circle with a ball'],
    summary: [
      'Kto ma piłkę, wita się i mówi swoje imię – już na pierwszej lekcji każde dziecko odzywa się w obcym języku i poznaje grupę.',
      'Whoever has the ball says hello and gives their name – in the very first lesson every child speaks the new language and meets the group.',
    ],
    setup: [
      'Dzieci siedzą w kręgu na podłodze, na wyciągnięcie ręki od siebie. Nauczyciel (N) siada pośrodku z piłką i pacynką.',
      'The children sit in a circle on the floor, an arm’s length apart. The teacher (N) sits in the middle with a ball and a puppet.',
    ],
    steps: [
      [
        'Pomachaj i przedstaw się pacynce: „Hello! I’m Anna. What’s your name?”. Pacynka odpowiada: „Hello! I’m Teddy”.',
        'Wave and introduce yourself to the puppet: “Hello! I’m Anna. What’s your name?” The puppet answers: “Hello! I’m Teddy.”',
      ],
      [
        'Powtórzcie chórem „Hello!” i „What’s your name?” trzy razy: szeptem, grubym głosem misia i zwyczajnie.',
        'Say “Hello!” and “What’s your name?” together three times: in a whisper, in a deep bear’s voice and normally.',
      ],
      [
        'Poturlaj piłkę do pierwszego dziecka i zapytaj o imię. Dziecko odpowiada „I’m Zosia”, a wszyscy machają: „Hello, Zosia!”.',
        'Roll the ball to the first child and ask their name. The child answers “I’m Zosia” and everyone waves: “Hello, Zosia!”',
      ],
      [
        'Dziecko podaje piłkę sąsiadowi z lewej, a grupa pomaga mu zadać pytanie. Tak piłka obchodzi cały krąg.',
        'The child hands the ball to the neighbour on their left, and the group helps to ask the question. The ball goes all the way round.',
      ],
      [
        'Na koniec pacynka wita dzieci, myląc imiona. Dzieci ją poprawiają: „No! I’m Kuba!”.',
        'To finish, the puppet greets the children by the wrong names. They put it right: “No! I’m Kuba!”',
      ],
    ],
    coaching: [
      [
        'Nie tłumacz zwrotów: przy „I’m” wskaż siebie, przy „your” – dziecko.',
        'Do not translate: point to yourself for “I’m” and to the child for “your”.',
      ],
      [
        'Nieśmiałe dziecko może tylko pomachać; wróć do niego pod koniec.',
        'A shy child may just wave; come back to them near the end.',
      ],
    ],
    easier: [
      [
        'Dziecko mówi tylko „Hello!” i swoje imię, a pytanie zadaje pacynka.',
        'The child says only “Hello!” and their name, and the puppet does the asking.',
      ],
    ],
    harder: [
      [
        'W drugim okrążeniu dodaj pytanie „How are you?” i odpowiedzi z miną: „I’m happy”, „I’m sleepy”.',
        'On a second round add “How are you?” and answers with a face to match: “I’m happy”, “I’m sleepy”.',
      ],
    ],
    mistakes: [
      [
        'Piłka wędruje bez słowa – umówcie się, że rusza dopiero po powitaniu.',
        'The ball travels in silence – agree that it moves on only after the greeting.',
      ],
    ],
    safety: [
      [
        'Piłkę turlamy albo podajemy z rąk do rąk; nikt nie rzuca nią w stronę twarzy.',
        'The ball is rolled or handed over; nobody throws it towards a face.',
      ],
    ],
    equipment: [softBall, ['pacynka lub maskotka', 'puppet or soft toy']],
    diagram: [
      ellipseFormation(8, 50, 58, 22),
      teacherAt(50, 58),
      itemAt('ball', 54, 60),
      pointArrow('pass', [50, 58], [68, 44]),
      pointArrow('pass', [71, 42], [78, 55]),
      textAt(50, 16, 'Hello! I’m…', 'Hello! I’m…'),
    ],
  }),

  drill('intro', 'wizytowka-kim-jestem', {
    numbers: { age: [10, 99], minutes: [20, 30], players: [4, 20], levels: 'bi', intensity: 1 },
    tags: 'przedstawianie wywiad czas-terazniejszy parach',
    title: ['Kim jestem: wizytówka z wywiadu', 'Who I am: a name card from an interview'],
    summary: [
      'Partnerzy przeprowadzają wywiady, robią sobie nawzajem wizytówki i przedstawiają jeden drugiego – trzecia osoba czasownika od razu jest do czegoś potrzebna.',
      'Partners interview each other, make each other’s name cards and introduce one another – the third person of the verb has a real job from the start.',
    ],
    setup: [
      'Pary siedzą naprzeciw siebie przy zsuniętych stołach: A po jednej stronie, B po drugiej. Połącz osoby, które najmniej się znają.',
      'Pairs sit face to face along a row of tables, A on one side and B on the other. Pair up the people who know each other least.',
    ],
    steps: [
      [
        'Ułóżcie na tablicy pięć pytań, np. „What’s your name?”, „What do you do after school?”, „What food do you like?”.',
        'Build five questions together on the board, e.g. “What’s your name?”, “What do you do after school?”, “What food do you like?”',
      ],
      [
        'A przez trzy minuty wypytuje B i notuje tylko hasła, nie całe zdania. Potem role się odwracają.',
        'A interviews B for three minutes and notes key words only, not whole sentences. Then they swap roles.',
      ],
      [
        'Pokaż na przykładzie, co się zmienia w relacji: „I play chess” – „She plays chess”, „I don’t like fish” – „He doesn’t like fish”.',
        'Show what changes in a report: “I play chess” – “She plays chess”, “I don’t like fish” – “He doesn’t like fish”.',
      ],
      [
        'Każdy składa kartonik w daszek i robi wizytówkę partnera: z przodu imię i trzy symbole, z tyłu trzy zdania o nim.',
        'Everyone folds a card into a tent and makes their partner’s name card: the name and three symbols in front, three sentences on the back.',
      ],
      [
        'Po kolei przedstawcie partnerów, zaczynając od „This is…”. Słuchacze podnoszą rękę, gdy usłyszą coś, co pasuje też do nich.',
        'Take turns to introduce your partners, beginning “This is…”. Listeners raise a hand when they hear something that is true of them too.',
      ],
    ],
    coaching: [
      [
        'W czasie wywiadów nie przerywaj; zanotuj błędy i omów je bez imion.',
        'Do not interrupt the interviews; note errors and discuss them without names.',
      ],
      [
        'Słuchaj, na ile swobodnie kto mówi: to twoja pierwsza diagnoza grupy.',
        'Listen to how freely each person speaks: it is your first measure of the group.',
      ],
    ],
    easier: [
      [
        'Daj trzy gotowe pytania i początki zdań: „This is…”, „He likes…”, „She has…”.',
        'Give three ready questions and sentence starters: “This is…”, “He likes…”, “She has…”.',
      ],
    ],
    harder: [
      [
        'Do każdej odpowiedzi trzeba zadać pytanie dodatkowe, a partnera przedstawić bez notatek.',
        'Every answer needs a follow-up question, and the partner is introduced without notes.',
      ],
    ],
    mistakes: [
      [
        '„She like” bez końcówki – pokaż kartkę z dużym „-s” i poczekaj na poprawkę.',
        '“She like” without its ending – hold up a big “-s” and wait for the correction.',
      ],
      [
        'Partner sam wpisuje swoje odpowiedzi – długopis trzyma tylko osoba pytająca.',
        'The partner writes in their own answers – only the interviewer holds a pen.',
      ],
    ],
    safety: [
      [
        'Na wizytówkach nie ma nazwisk, adresów ani telefonów, a każde pytanie wolno pominąć.',
        'Name cards carry no surnames, addresses or phone numbers, and any question may be skipped.',
      ],
    ],
    equipment: [['kartoniki A5', 'A5 pieces of card'], feltTips, pens],
    diagram: [
      rectZone(10, 25, 80, 50),
      playersAt('A', ...rowPoints([18, 34, 50, 66, 82], [35])),
      playersAt('B', ...rowPoints([18, 34, 50, 66, 82], [65])),
      [18, 34, 50, 66, 82].map((x) => pointArrow('pass', [x, 40], [x, 60])),
      teacherAt(50, 17),
    ],
  }),

  drill('intro', 'slowa-miedzynarodowe', {
    numbers: { age: [8, 99], minutes: [15, 25], players: [3, 24], levels: 'bia', intensity: 1 },
    tags: 'slownictwo miedzynarodowe falszywi-przyjaciele odkrywanie',
    familySafe: true,
    title: ['Słowa międzynarodowe: ile już rozumiesz', 'International words: how much you already know'],
    summary: [
      'Grupa sortuje słowa podobne do polskich i tropi te, które tylko udają znajome – każdy odkrywa, że nie zaczyna nauki od zera.',
      'The group sorts words that resemble Polish ones and hunts for those that only look familiar – everyone finds that they are not starting from nothing.',
    ],
    setup: [
      'Trzy koszyki z podpisami: jedzenie, sport, technika. Przed nimi stos około 30 kart ze słowami, w tym trzech „fałszywych przyjaciół”.',
      'Three baskets labelled food, sport and technology. In front of them is a pile of about 30 word cards, three of them “false friends”.',
    ],
    steps: [
      [
        'Napisz „banana”, „tennis” i „computer” i zapytaj, skąd wszyscy wiedzą, co to znaczy.',
        'Write up “banana”, “tennis” and “computer” and ask how everyone knows what they mean.',
      ],
      [
        'Uczestnicy kolejno biorą kartę ze stosu, zgadują znaczenie i zanoszą ją do pasującego koszyka. Karty wątpliwe odkładają na bok.',
        'Learners take turns to draw a card, guess its meaning and carry it to the right basket. Doubtful cards are put to one side.',
      ],
      [
        'Przeczytaj słowa z każdego koszyka. Grupa powtarza i wyklaskuje akcent, który często pada inaczej niż po polsku: „CHOcolate”, „INternet”.',
        'Read out each basket. The group repeats and claps the stress, which often falls differently from Polish: “CHOcolate”, “INternet”.',
      ],
      [
        'Sprawdźcie w słowniku podejrzane karty: „lunatic” to szaleniec, „fabric” to tkanina, a „dress” to sukienka, nie strój sportowy.',
        'Look up the suspects: “lunatic” is not Polish “lunatyk” (sleepwalker), “fabric” is not “fabryka” (factory) and “dress” is not “dres” (tracksuit).',
      ],
      [
        'Każdy zapisuje pięć słów, które dostał „za darmo”, i układa zdanie z jednym fałszywym przyjacielem.',
        'Everyone writes down five words they got “for free” and makes a sentence with one false friend.',
      ],
    ],
    coaching: [
      [
        'Chwal samo zgadywanie, także nietrafione, i pytaj, co je podsunęło.',
        'Praise guessing, even when it misses, and ask what prompted it.',
      ],
      [
        'Fałszywych przyjaciół pokazuj zawsze w zdaniu lub z obrazkiem.',
        'Always present a false friend in a sentence or with a picture.',
      ],
    ],
    easier: [
      [
        'Użyj 12 kart z obrazkami i zrezygnuj z fałszywych przyjaciół.',
        'Use 12 cards with pictures and leave out the false friends.',
      ],
    ],
    harder: [
      [
        'Dołóż „actually”, „eventually” i „sympathetic”; pary ustalają ich sens z krótkich zdań.',
        'Add “actually”, “eventually” and “sympathetic”; pairs work out their meaning from short sentences.',
      ],
    ],
    mistakes: [
      [
        'Znajome słowo czytane po polsku – najpierw daj je usłyszeć, potem pokaż kartę.',
        'A familiar word is read the Polish way – let them hear it first, then show the card.',
      ],
    ],
    equipment: [
      ['karty ze słowami', 'word cards'],
      ['3 koszyki z podpisami', '3 labelled baskets'],
      ['słownik', 'dictionary'],
    ],
    surface: 'stations',
    diagram: [
      [4, 36, 68].map((x) => rectZone(x, 20, 28, 40)),
      itemsAt('box', [18, 40], [50, 40], [82, 40]),
      textAt(18, 14, 'Jedzenie', 'Food'),
      textAt(50, 14, 'Sport', 'Sport'),
      textAt(82, 14, 'Technika', 'Technology'),
      itemAt('card', 50, 78),
      textAt(50, 90, 'Stos słów', 'Word pile'),
      [18, 50, 82].map((x) => pointArrow('move', [50, 72], [x, 50])),
    ],
  }),

  drill('intro', 'kontrakt-celow-i-can', {
    numbers: { age: [12, 99], minutes: [15, 20], players: [1, 20], levels: 'bia', intensity: 1 },
    tags: 'cele motywacja plan can-do',
    title: ['Kontrakt na semestr: cele „I can”', 'A contract for the term: “I can” goals'],
    summary: [
      'Każdy zamienia ogólne „chcę lepiej mówić” na trzy sprawdzalne cele z planem i datą – po kilku tygodniach będzie widać, czy nauka działa.',
      'Everyone turns a vague “I want to speak better” into three testable goals with a plan and a date – in a few weeks it will show whether the work pays off.',
    ],
    setup: [
      'Każdy ma arkusz z trzema rubrykami: cel, co zrobię, kiedy sprawdzę. Na tablicy wypisz tematy zaplanowane na ten semestr.',
      'Everyone has a sheet with three columns: my goal, what I will do, when I will check. List this term’s topics on the board.',
    ],
    steps: [
      [
        'Poproś o wypisanie sytuacji, w których język naprawdę się przyda: wyjazd, gra w sieci, egzamin, rozmowa w pracy.',
        'Ask for a list of situations in which the language will really be needed: a trip, an online game, an exam, a call at work.',
      ],
      [
        'Porównajcie dwa cele: „I can speak well” i „I can order a meal and ask for the bill”. Który da się sprawdzić w dwie minuty?',
        'Compare two goals: “I can speak well” and “I can order a meal and ask for the bill”. Which can be tested in two minutes?',
      ],
      [
        'Każdy pisze trzy zdania zaczynające się od „I can…”, w tym co najmniej jedno o mówieniu.',
        'Everyone writes three sentences beginning “I can…”, at least one of them about speaking.',
      ],
      [
        'Do każdego celu dopisuje mały nawyk z dniem i czasem, np. „we wtorki 10 minut podcastu w autobusie”.',
        'Beside each goal they add a small habit with a day and a length, e.g. “10 minutes of a podcast on the bus on Tuesdays”.',
      ],
      [
        'Wpiszcie datę sprawdzenia za sześć tygodni. Uczestnik i nauczyciel podpisują kontrakt, który trafia do teczki.',
        'Enter a check date six weeks ahead. Learner and teacher sign the contract, and it goes into the learner’s folder.',
      ],
    ],
    coaching: [
      [
        'Przy każdym celu pytaj: „Jak mi pokażesz, że już to umiesz?”.',
        'Ask of every goal: “How will you show me that you can do it?”',
      ],
      [
        'Zapisz datę także u siebie i naprawdę wróć wtedy do kontraktów.',
        'Put the date in your own diary too, and really return to the contracts then.',
      ],
    ],
    easier: [
      [
        'Uczestnik wybiera dwa cele z gotowej listy, a plan pisze po polsku.',
        'The learner picks two goals from a ready list and writes the plan in their own language.',
      ],
    ],
    harder: [
      [
        'Do każdego celu uczestnik nagrywa lub pisze dziś próbkę, z którą porówna się w dniu sprawdzenia.',
        'For each goal the learner records or writes a sample today, to compare against on the check date.',
      ],
    ],
    mistakes: [
      [
        'Plan „godzina dziennie” – zmniejsz go do tego, co uda się w najgorszym tygodniu.',
        'A plan of “an hour a day” – shrink it to what would survive the busiest week.',
      ],
    ],
    equipment: [['arkusze kontraktu', 'contract sheets'], pens, folders],
    diagram: null,
  }),

  drill('warmup', 'pilka-slow-kategorie', {
    numbers: { age: [6, 99], minutes: [5, 10], players: [3, 24], levels: 'bi', intensity: 2 },
    tags: 'slownictwo pilka rozgrzewka kategorie',
    familySafe: true,
    title: ['Piłka słów: kategorie', 'Word ball: categories'],
    summary: [
      'Kto złapie piłkę, ma pięć sekund na słowo z podanej kategorii – znane słownictwo wraca do głowy, zanim zacznie się nowy temat.',
      'Whoever catches the ball has five seconds to give a word from the category – known vocabulary comes back to mind before the new topic begins.',
    ],
    setup: [
      'Grupa stoi w kręgu, piłka leży pośrodku. Przygotuj trzy lub cztery kategorie; ostatnia niech prowadzi do tematu lekcji.',
      'The group stands in a circle with the ball in the middle. Prepare three or four categories, the last leading into the topic of the lesson.',
    ],
    steps: [
      [
        'Podnieś piłkę, pokaż kartę kategorii, np. „animals”, podaj pierwsze słowo i rzuć piłkę do kogoś z kręgu.',
        'Pick up the ball, show a category card such as “animals”, give the first word and toss the ball to someone in the circle.',
      ],
      [
        'Łapiący w ciągu pięciu sekund mówi nowe słowo, woła po imieniu następną osobę i rzuca do niej.',
        'Within five seconds the catcher says a new word, calls the next person’s name and tosses the ball to them.',
      ],
      [
        'Kto nie ma pomysłu, woła „Help, please!”. Sąsiedzi pokazują słowo gestem i nikt nie odpada.',
        'Anyone who is stuck calls “Help, please!” The neighbours mime a word, and nobody is out.',
      ],
      [
        'Licz słowa na głos. Po trzeciej prośbie o pomoc zmień kategorię: „food”, „clothes”, „things in a kitchen”.',
        'Count the words aloud. After the third call for help change the category: “food”, “clothes”, “things in a kitchen”.',
      ],
      [
        'W ostatniej kategorii spróbujcie pobić rekord grupy, a potem powtórzcie chórem trzy najciekawsze słowa.',
        'In the last category try to beat the group’s record, then repeat the three most interesting words together.',
      ],
    ],
    coaching: [
      [
        'Słabszym rzucaj na początku rundy, póki łatwe słowa są wolne.',
        'Toss to weaker learners early in a round, while the easy words are still free.',
      ],
      [
        'Źle wymówione słowo powtórz poprawnie, nie zatrzymując gry.',
        'Echo a mispronounced word correctly without stopping the game.',
      ],
    ],
    easier: [
      [
        'Rozłóż w kręgu obrazki z danej kategorii i nie odliczaj czasu.',
        'Lay pictures of the category inside the circle and drop the time limit.',
      ],
    ],
    harder: [
      [
        'Łapiący powtarza dwa poprzednie słowa, a własne podaje w pełnym zdaniu.',
        'The catcher repeats the previous two words and gives their own in a full sentence.',
      ],
    ],
    mistakes: [
      [
        'Piłka krąży między kolegami – kto już mówił, krzyżuje ręce, aż odezwą się wszyscy.',
        'The ball stays among friends – those who have spoken fold their arms until all have had a go.',
      ],
    ],
    safety: [
      [
        'Rzucamy miękką piłką, od dołu i tylko do osoby, która na nas patrzy.',
        'Use a soft ball, thrown underarm and only to someone who is looking.',
      ],
    ],
    equipment: [softBall, ['karty z nazwami kategorii', 'category cards']],
    diagram: [
      ellipseFormation(10, 50, 58, 24),
      itemAt('ball', 50, 58),
      pointArrow('pass', [50, 58], [73, 46]),
      pointArrow('pass', [76, 44], [62, 77]),
      textAt(50, 16, '5 sekund na słowo', '5 seconds a word'),
    ],
  }),

  drill('warmup', 'szybkie-pytania-w-parach', {
    numbers: { age: [10, 99], minutes: [10, 15], players: [8, 24], levels: 'bi', intensity: 2 },
    tags: 'mowienie pytania pary karuzela',
    title: ['Karuzela: szybkie pytania w parach', 'Carousel: quick questions in pairs'],
    summary: [
      'Dwa rzędy prowadzą krótkie rozmowy i co 90 sekund zmieniają partnerów – wszyscy mówią naraz, a każda kolejna odpowiedź przychodzi łatwiej.',
      'Two rows hold short conversations and change partners every 90 seconds – everyone talks at once, and each answer comes more easily than the last.',
    ],
    setup: [
      'Rzędy A i B stoją twarzami do siebie, pary co najmniej metr od sąsiadów. Każdy ma kartę z innym pytaniem. Przy nieparzystej liczbie dołącz do gry.',
      'Rows A and B stand face to face, each pair at least a metre from the next. Everyone has a different question card. With an odd number, join in.',
    ],
    steps: [
      [
        'Pokaż z ochotnikiem dobrą odpowiedź: na „What’s your favourite place?” padają dwa zdania, w tym jedno z „because”.',
        'Model a good answer with a volunteer: “What’s your favourite place?” gets two sentences, one of them with “because”.',
      ],
      [
        'Na dzwonek A zadaje pytanie z karty, słucha i dopytuje: „Why?”, „How often?”, „Who with?”. Potem pyta B.',
        'At the bell A asks the question on the card, listens and follows up: “Why?”, “How often?”, “Who with?” Then B asks.',
      ],
      [
        'Po 90 sekundach zadzwoń znowu. Partnerzy dziękują sobie i wymieniają się kartami.',
        'Ring again after 90 seconds. Partners thank each other and exchange cards.',
      ],
      [
        'Wszyscy przesuwają się o jedno miejsce w swoją prawą stronę; kto stał na końcu, przechodzi do rzędu naprzeciwko. Rozegrajcie 4–6 rund, nie więcej, niż jest par.',
        'Everyone moves one place to their own right; whoever is at the end crosses to the opposite row. Play 4–6 rounds, and no more than there are pairs.',
      ],
      [
        'Zbierz kilka zaskakujących odpowiedzi i popraw z grupą dwa błędy, które wracały najczęściej.',
        'Collect a few surprising answers, and correct together the two errors you heard most often.',
      ],
    ],
    coaching: [
      [
        'Chodź za plecami rzędów i podsuwaj słowa tylko na prośbę.',
        'Walk behind the rows and supply words only when asked.',
      ],
      [
        'Gdy pary milkną przed dzwonkiem, skróć rundę do minuty.',
        'If pairs fall silent before the bell, cut the round to a minute.',
      ],
    ],
    easier: [
      [
        'Każdy zachowuje swoją kartę, a na jej odwrocie ma początek odpowiedzi.',
        'Everyone keeps their own card, with the start of an answer on the back.',
      ],
    ],
    harder: [
      [
        'Każdą rozmowę trzeba zacząć od streszczenia tego, co powiedział poprzedni partner.',
        'Each conversation must open with a summary of what the previous partner said.',
      ],
    ],
    mistakes: [
      [
        'Odpowiedzi kończą się na „yes” i „no” – pisz pytania od „what”, „why” i „how”.',
        'Answers stop at “yes” and “no” – write questions that begin with “what”, “why” and “how”.',
      ],
    ],
    safety: [
      [
        'Usuń torby i krzesła zza obu rzędów, bo przy zmianie miejsc nikt nie patrzy pod nogi.',
        'Clear bags and chairs from behind both rows, as nobody watches their feet while changing places.',
      ],
    ],
    equipment: [['karty z pytaniami', 'question cards'], gear.stopwatch, ['dzwonek', 'bell']],
    diagram: [
      playersAt('A', ...rowPoints([18, 32, 46, 60, 74], [40])),
      playersAt('B', ...rowPoints([18, 32, 46, 60, 74], [56])),
      pointArrow('move', [20, 66], [76, 66]),
      pointArrow('move', [76, 30], [20, 30]),
      textAt(50, 16, 'Zmiana co 90 sekund', 'Change every 90 seconds'),
    ],
  }),

  drill('warmup', 'rymowanka-z-ruchem', {
    numbers: { age: [3, 8], minutes: [8, 12], players: [4, 20], levels: 'b', intensity: 3 },
    tags: 'ruch rymowanka tpr dzieci',
    familySafe: true,
    title: ['Rymowanka z ruchem: skacz, klaszcz, obróć się', 'Action chant: jump, clap, turn'],
    summary: [
      'Dzieci skaczą, klaszczą i obracają się w rytm krótkiej rymowanki – rozumieją czasowniki całym ciałem, zanim same zaczną je mówić.',
      'The children jump, clap and turn to a short chant – they understand the verbs with their whole bodies before they start saying them.',
    ],
    setup: [
      'Dzieci stoją w luźnym kręgu, tak by rozłożone ręce się nie stykały. Nauczyciel (N) staje tuż za kręgiem, w luce między dziećmi, skąd wszyscy go widzą.',
      'The children stand in a loose circle, with outstretched arms not touching. The teacher (N) stands just outside it, in a gap where all can see.',
    ],
    steps: [
      [
        'Pokaż obrazek, powiedz „Jump!” i podskocz razem z dziećmi. Tak samo wprowadź „Clap!” i „Turn!”.',
        'Show a picture, say “Jump!” and jump with the children. Bring in “Clap!” and “Turn!” the same way.',
      ],
      [
        'Wystukuj rytm na bębenku i mów: „Jump, jump, one, two, three! Clap, clap, clap with me! Turn, turn, turn around! Now sit down without a sound!”.',
        'Tap the beat on a drum and chant: “Jump, jump, one, two, three! Clap, clap, clap with me! Turn, turn, turn around! Now sit down without a sound!”',
      ],
      [
        'Powtórzcie rymowankę z ruchami trzy razy: wolno jak żółw, szybciej i całkiem cicho.',
        'Do the chant with its actions three times: slowly like a tortoise, faster, and very quietly.',
      ],
      [
        'Podawaj polecenia w zmienionej kolejności, już bez pokazywania. Zobaczysz, które słowa dzieci rozumieją.',
        'Give the commands in a different order, no longer showing them. You will see which words the children understand.',
      ],
      [
        'Chętne dziecko staje obok ciebie i wydaje trzy polecenia. Zakończcie całą rymowanką, po której wszyscy siedzą.',
        'A volunteer stands beside you and gives three commands. End with the whole chant, which leaves everyone sitting down.',
      ],
    ],
    coaching: [
      [
        'Nie wymagaj mówienia: właściwy ruch to już dobra odpowiedź.',
        'Do not insist on speech: the right action is already a good answer.',
      ],
      [
        'Najpierw mów, a ruch pokazuj sekundę później, żeby dzieci słuchały.',
        'Speak first and move a second later, so that the children listen.',
      ],
    ],
    easier: [
      [
        'Zostań przy dwóch pierwszych wersach i cały czas pokazuj ruchy.',
        'Stay with the first two lines and keep showing the actions.',
      ],
    ],
    harder: [
      [
        'Łącz polecenia i dodawaj liczby: „Jump three times and clap twice!”.',
        'Join commands and add numbers: “Jump three times and clap twice!”',
      ],
    ],
    mistakes: [
      [
        'Dzieci tylko naśladują sąsiada – przy „Clap!” poproś, by zamknęły oczy.',
        'The children only copy a neighbour – have them close their eyes for “Clap!”',
      ],
    ],
    safety: [
      [
        'Skaczemy w miejscu, boso lub w butach, nie w skarpetkach. Obracamy się tylko raz, żeby nie zakręciło się w głowie.',
        'Jump on the spot, barefoot or in shoes, never in socks. Turn round only once so that nobody gets dizzy.',
      ],
    ],
    equipment: [
      ['obrazki z czynnościami', 'action pictures'],
      ['bębenek', 'hand drum'],
    ],
    diagram: [
      ellipseFormation(9, 50, 60, 22),
      teacherAt(50, 28),
      pointArrow('jump', [45, 37], [45, 24]),
      textAt(50, 16, 'Jump! Clap! Turn!', 'Jump! Clap! Turn!'),
    ],
  }),

  drill('warmup', 'prawda-czy-falsz-trzy-zdania', {
    numbers: { age: [12, 99], minutes: [10, 15], players: [3, 14], levels: 'ia', intensity: 1 },
    tags: 'mowienie czasy gra pytania',
    familySafe: true,
    title: ['Prawda czy fałsz: trzy zdania o mnie', 'True or false: three things about me'],
    summary: [
      'Jedno z trzech zdań jest zmyślone, a grupa szuka go, wypytując o szczegóły – pytania w różnych czasach biorą się ze zwykłej ciekawości.',
      'One of three statements is made up, and the group hunts for it by asking for details – questions in different tenses grow out of plain curiosity.',
    ],
    setup: [
      'Uczestnicy siedzą w kręgu z karteczkami, nauczyciel (N) zaczyna pośrodku. Grupę większą niż osiem osób podziel po pokazie na dwa kręgi.',
      'Learners sit in a circle with slips of paper; the teacher (N) starts in the middle. After the demonstration split more than eight into two circles.',
    ],
    steps: [
      [
        'Powiedz o sobie trzy zdania, np. „I’ve slept in a cave”, „I play the drums”, „I won a race last year”, i wskaż, kto pyta pierwszy.',
        'Say three things about yourself, e.g. “I’ve slept in a cave”, “I play the drums”, “I won a race last year”, and pick the first person to question you.',
      ],
      [
        'Grupa zadaje trzy pytania o szczegóły: „When did it happen?”, „Who were you with?”, „How long have you played?”. Potem zgaduje.',
        'The group asks three questions about details: “When did it happen?”, “Who were you with?”, “How long have you played?” Then it guesses.',
      ],
      [
        'Każdy ma dwie minuty na zapisanie dwóch zdań prawdziwych i jednego zmyślonego, w dowolnej kolejności.',
        'Everyone has two minutes to write two true statements and one invented one, in any order.',
      ],
      [
        'Kolejne osoby czytają swoje zdania i przez minutę odpowiadają na pytania; o zmyślonym zdaniu wolno zmyślać dalej.',
        'Each person reads their statements and answers questions for a minute; about the invented one they may keep inventing.',
      ],
      [
        'Na „trzy” wszyscy pokazują na palcach numer fałszywego zdania, a autor zdradza prawdę.',
        'On a count of three all show the number of the false statement on their fingers, and the author reveals the truth.',
      ],
    ],
    coaching: [
      [
        'Podpowiedz, że najlepiej działa dziwna prawda obok zwyczajnego kłamstwa.',
        'Hint that an odd truth beside an ordinary lie works best.',
      ],
      [
        'Słuchaj zmiany czasu: po „I’ve been…” pytamy „When did you go?”.',
        'Listen for the change of tense: “I’ve been…” leads to “When did you go?”',
      ],
    ],
    easier: [
      [
        'Wszystkie zdania są w czasie teraźniejszym, a wzory pytań wiszą na tablicy.',
        'All statements are in the present tense, with model questions on the board.',
      ],
    ],
    harder: [
      [
        'Głos trzeba uzasadnić: „You can’t have won, because you said that…”.',
        'Each vote needs a reason: “You can’t have won, because you said that…”',
      ],
    ],
    mistakes: [
      [
        'Pytanie „Where you went?” – odlicz słowa na palcach i pokaż miejsce na „did”.',
        'The question “Where you went?” – count the words on your fingers and show the gap for “did”.',
      ],
    ],
    safety: [
      [
        'Mówimy tylko o sobie i tylko to, co chcemy ujawnić; zdrowie, pieniądze i sprawy rodzinne zostają poza grą.',
        'We talk only about ourselves and share only what we choose; health, money and family matters stay out of the game.',
      ],
    ],
    equipment: [['małe karteczki', 'slips of paper'], gear.pencils],
    diagram: [
      ellipseFormation(8, 50, 55, 24),
      teacherAt(50, 55),
      pointArrow('pass', [50, 55], [70, 40]),
      textAt(50, 16, '2 prawdy, 1 fałsz', '2 true, 1 false'),
    ],
  }),

  drill('practice', 'fiszki-powtorki-w-odstepach', {
    numbers: { age: [9, 99], minutes: [10, 15], players: [1, 20], levels: 'bia', intensity: 1 },
    tags: 'fiszki slownictwo powtorki pamiec',
    familySafe: true,
    title: ['Fiszki: powtórki w odstępach', 'Flashcards: spaced review'],
    summary: [
      'Własnoręczne fiszki wędrują przez trzy przegródki, a trudne słowa wracają częściej niż łatwe – pięć minut dziennie w domu wystarcza, by je utrwalić.',
      'Home-made flashcards travel through three compartments, and hard words return more often than easy ones – five minutes a day at home makes them stick.',
    ],
    setup: [
      'Każdy ma osiem pustych fiszek i pudełko z trzema przegródkami (lub trzy koperty) z napisami: codziennie, co trzy dni, co tydzień.',
      'Everyone has eight blank cards and a box with three compartments (or three envelopes) marked daily, every three days and weekly.',
    ],
    steps: [
      [
        'Każdy wybiera osiem słów z ostatniej lekcji. Z przodu fiszki daje rysunek lub polskie znaczenie, z tyłu słowo w zdaniu: „borrow – Can I borrow your pen?”.',
        'Everyone picks eight words from the last lesson. A drawing or translation goes on the front, the word in a sentence on the back: “borrow – Can I borrow your pen?”',
      ],
      [
        'Sprawdź pisownię i wymowę, zanim błąd się utrwali. Wszystkie nowe fiszki trafiają do pierwszej przegródki.',
        'Check spelling and pronunciation before an error takes root. All new cards go into the first compartment.',
      ],
      [
        'Uczestnik patrzy na przód fiszki, mówi słowo na głos i dopiero wtedy ją odwraca.',
        'The learner looks at the front of a card, says the word aloud and only then turns it over.',
      ],
      [
        'Dobra odpowiedź przesuwa fiszkę o przegródkę dalej; pomyłka zawsze cofa ją do pierwszej.',
        'A right answer moves the card on one compartment; a miss always sends it back to the first.',
      ],
      [
        'Zapiszcie na pudełku dni domowych powtórek. Słowo odgadnięte z trzeciej przegródki można odłożyć na miesiąc.',
        'Write the days for reviewing at home on the box. A word recalled from the third compartment can be put away for a month.',
      ],
    ],
    coaching: [
      [
        'Pamięć ćwiczy się przy przypominaniu: zostaw pięć sekund ciszy.',
        'Memory grows in the effort to recall: allow five seconds of silence.',
      ],
      [
        'Na następnej lekcji zapytaj każdego o trzy słowa z jego pudełka.',
        'Next lesson, ask everyone three words from their own box.',
      ],
    ],
    easier: [
      [
        'Zacznij od pięciu fiszek z obrazkami i dwóch kupek: „umiem” i „jeszcze nie”.',
        'Start with five picture cards and two piles: “I know it” and “not yet”.',
      ],
    ],
    harder: [
      [
        'Z przodu jest zdanie z luką, a z tyłu całe wyrażenie, np. „make a decision”.',
        'The front shows a gapped sentence and the back a whole phrase, e.g. “make a decision”.',
      ],
    ],
    mistakes: [
      [
        'Fiszki zawsze idą w tej samej kolejności – tasuj je przed każdą powtórką.',
        'The cards always come in the same order – shuffle before every review.',
      ],
      [
        'Pierwsza przegródka pęka w szwach – nie dodawaj słów, póki jest w niej ponad 15.',
        'The first compartment overflows – add no words while it holds more than 15.',
      ],
    ],
    equipment: [
      ['puste fiszki', 'blank flashcards'],
      ['pudełka z trzema przegródkami', 'boxes with three compartments'],
      feltTips,
    ],
    diagram: null,
  }),

  drill('practice', 'gramatyka-odkrywana', {
    numbers: { age: [12, 99], minutes: [20, 30], players: [3, 20], levels: 'ia', intensity: 1 },
    tags: 'gramatyka regula odkrywanie czas-przeszly',
    title: ['Gramatyka odkrywana: czas przeszły', 'Discovering grammar: the past tense'],
    summary: [
      'Z ośmiu zdań grupy same wyprowadzają regułę tworzenia czasu przeszłego – zasada ujęta własnymi słowami zostaje w głowie dłużej niż przepisana.',
      'From eight sentences the groups work out for themselves how the past tense is formed – a rule in their own words lasts longer than a copied one.',
    ],
    setup: [
      'Z przodu sali wisi arkusz z ośmioma zdaniami o wczorajszym dniu, z formami: walked, played, stopped, tried, went, saw, ate, bought. Grupy A i B mają osobne stoły.',
      'A sheet at the front shows eight sentences about yesterday, using walked, played, stopped, tried, went, saw, ate and bought. Groups A and B have a table each.',
    ],
    steps: [
      [
        'Przeczytaj zdania jak opowieść („Yesterday I walked to town. I saw an old friend…”) i upewnij się, że wszyscy wiedzą, kiedy to było.',
        'Read the sentences as a story (“Yesterday I walked to town. I saw an old friend…”) and make sure everyone knows when it happened.',
      ],
      [
        'Grupy wypisują czasowniki, dopisują ich formy podstawowe i dzielą je na dwa zbiory według własnego pomysłu.',
        'The groups list the verbs, add their base forms and divide them into two sets in any way they see fit.',
      ],
      [
        'Każda grupa zapisuje regułę w dwóch zdaniach. Zapytaj, co stało się z pisownią w „stopped” i „tried” i czemu nie w „played”.',
        'Each group writes its rule in two sentences. Ask what happened to the spelling in “stopped” and “tried”, and why not in “played”.',
      ],
      [
        'Grupy wymieniają się regułami i testują je na „cook”, „plan”, „carry” i „take”. Ustalcie wspólną wersję: regularne mają „-ed”, nieregularne trzeba zapamiętać.',
        'The groups swap rules and test them on “cook”, “plan”, “carry” and “take”. Agree one version: regular verbs take “-ed”, irregular ones must be learnt.',
      ],
      [
        'Każdy pisze cztery prawdziwe zdania o swoim weekendzie, po dwa z czasownikami z każdego zbioru, i czyta je sąsiadowi.',
        'Everyone writes four true sentences about their weekend, two with verbs from each set, and reads them to a neighbour.',
      ],
    ],
    coaching: [
      [
        'Na błędną regułę odpowiadaj przykładem, który do niej nie pasuje.',
        'Answer a faulty rule with an example that does not fit it.',
      ],
      [
        'Pozwól dyskutować o regule po polsku; przykłady zostają w języku obcym.',
        'Let them discuss the rule in their own language; examples stay in the new one.',
      ],
    ],
    easier: [
      [
        'Podkreśl czasowniki dwoma kolorami i daj regułę z lukami do uzupełnienia.',
        'Underline the verbs in two colours and give a rule with gaps to fill.',
      ],
    ],
    harder: [
      [
        'Dodaj zdania z „did” i „didn’t”; grupy ustalają, co dzieje się wtedy z czasownikiem.',
        'Add sentences with “did” and “didn’t”; the groups work out what then happens to the verb.',
      ],
    ],
    mistakes: [
      [
        'Pojawia się „goed” i „buyed” – pochwal regułę i odeślij do zdań na arkuszu.',
        '“Goed” and “buyed” appear – praise the rule and point back to the sentences on the sheet.',
      ],
    ],
    equipment: [
      ['arkusz z ośmioma zdaniami', 'sheet with eight sentences'],
      ['duże kartki dla grup', 'large sheets for the groups'],
      ['markery w dwóch kolorach', 'markers in two colours'],
    ],
    diagram: [
      rectZone(30, 4, 40, 14),
      textAt(50, 15, '8 zdań', '8 sentences'),
      rectZone(8, 30, 40, 28),
      rectZone(52, 30, 40, 28),
      playersAt('A', ...rowPoints([16, 26, 36], [45])),
      playersAt('B', ...rowPoints([60, 70, 80], [45])),
      teacherAt(50, 82),
    ],
  }),

  drill('practice', 'czytanie-skanuj-i-szczegoly', {
    numbers: { age: [10, 99], minutes: [20, 30], players: [2, 24], levels: 'ia', intensity: 1 },
    tags: 'czytanie strategie skanowanie rozumienie',
    title: ['Trzy czytania: sens, fakty, szczegóły', 'Three readings: gist, facts, detail'],
    summary: [
      'Ten sam tekst czytamy trzy razy, za każdym razem po coś innego – uczestnicy przekonują się, że można go zrozumieć bez tłumaczenia każdego słowa.',
      'We read one text three times, each time for something different – learners find that they can understand it without translating every word.',
    ],
    setup: [
      'Każdy dostaje odwrócony tekst na 200–300 słów, z tytułem, zdjęciem, liczbami i nazwami własnymi. Pytania leżą na osobnej kartce, słowniki są zamknięte.',
      'Everyone has a 200–300-word text face down, with a title, a photo, numbers and names. The questions are on a separate sheet; dictionaries stay shut.',
    ],
    steps: [
      [
        'Pokaż sam tytuł i zdjęcie. Pary zgadują, o czym będzie tekst, i zapisują pięć słów, których się w nim spodziewają.',
        'Show only the title and photo. Pairs guess what the text is about and write five words they expect to find in it.',
      ],
      [
        'Daj minutę na przejrzenie całości. Po odwróceniu kartki każdy kończy zdanie „The text is about…”.',
        'Allow one minute to skim it all. With the page face down again, everyone completes “The text is about…”.',
      ],
      [
        'Zadaj pięć pytań o fakty: „When?”, „Where?”, „How much?”. Uczestnicy szukają wzrokiem liczb i wielkich liter, a odpowiedzi zakreślają.',
        'Ask five factual questions: “When?”, “Where?”, “How much?” Learners scan for figures and capital letters and highlight the answers.',
      ],
      [
        'Teraz osiem minut uważnej lektury: przy czterech zdaniach typu prawda–fałsz trzeba podać wiersz, który to rozstrzyga.',
        'Now eight minutes of careful reading: for each of four true-or-false statements they give the line that settles it.',
      ],
      [
        'Pary wybierają trzy nieznane słowa, odgadują je z kontekstu i dopiero potem sprawdzają w słowniku.',
        'Pairs choose three unknown words, guess them from the context and only then check a dictionary.',
      ],
    ],
    coaching: [
      [
        'Pilnuj minuty przy pierwszym czytaniu: pośpiech oducza tłumaczenia.',
        'Be strict about the first minute: haste breaks the habit of translating.',
      ],
      ['Po każdej odpowiedzi pytaj: „Where does it say that?”.', 'After every answer ask: “Where does it say that?”'],
    ],
    easier: [
      [
        'Weź menu lub plakat do 100 słów i poprzestań na szukaniu faktów.',
        'Use a menu or poster of up to 100 words and stop at finding facts.',
      ],
    ],
    harder: [
      [
        'Dodaj odpowiedź „brak informacji” oraz pytanie o to, co autor sądzi, choć nie pisze tego wprost.',
        'Add the answer “not stated” and a question on what the writer thinks but does not say outright.',
      ],
    ],
    mistakes: [
      [
        'Czytelnik staje na pierwszym obcym słowie – niech postawi kropkę i czyta dalej.',
        'The reader stops at the first unknown word – have them put a dot by it and read on.',
      ],
    ],
    equipment: [
      ['kopie tekstu', 'copies of the text'],
      ['kartki z pytaniami do tekstu', 'question sheets for the text'],
      ['zakreślacze', 'highlighters'],
      ['słownik', 'dictionary'],
    ],
    diagram: null,
  }),

  drill('practice', 'dyktando-biegane', {
    numbers: { age: [8, 99], minutes: [15, 20], players: [4, 24], levels: 'bi', intensity: 3 },
    tags: 'pisownia dyktando para ruch pamiec',
    title: ['Dyktando biegane', 'Running dictation'],
    summary: [
      'Biegacz zapamiętuje zdanie ze ściany i dyktuje je partnerowi, który ma zapisać je bez błędu – czytanie, wymowa, słuchanie i pisownia pracują naraz.',
      'A runner memorises a sentence on the wall and dictates it for a partner to copy exactly – reading, pronunciation, listening and spelling all work at once.',
    ],
    setup: [
      'Powieś na ścianie sześć ponumerowanych zdań, osobną kopię dla każdej pary. Piszący (P) siedzą 4–5 m dalej, biegacze (B) zaczynają przy ścianie.',
      'Put six numbered sentences on the wall, one copy for each pair. The writers (P) sit 4–5 m away and the runners (B) start at the wall.',
    ],
    steps: [
      [
        'Przećwiczcie potrzebne zwroty: „Say it again, please”, „How do you spell it?”, „capital letter”, „full stop”.',
        'Practise the phrases they will need: “Say it again, please”, “How do you spell it?”, “capital letter”, “full stop”.',
      ],
      [
        'Biegacz czyta pierwsze zdanie, np. „My brother walks to school on Wednesdays”, truchta do partnera i dyktuje je półgłosem.',
        'The runner reads the first sentence, e.g. “My brother walks to school on Wednesdays”, jogs to the writer and dictates it quietly.',
      ],
      [
        'Do ściany wolno wracać dowolnie często, ale biegacz nie dotyka ołówka i nie woła z daleka.',
        'Runners may go back to the wall as often as they like, but may not touch the pencil or call out from a distance.',
      ],
      [
        'Po trzecim zdaniu partnerzy zamieniają się rolami. Kto skończy, czyta całość jeszcze raz i nanosi poprawki.',
        'Partners swap roles after the third sentence. A pair that has finished reads it all through and makes corrections.',
      ],
      [
        'Pary zdejmują oryginał i porównują litera po literze. Każde bezbłędne zdanie to punkt; czas rozstrzyga tylko remis.',
        'Pairs take down the original and compare letter by letter. Each perfect sentence scores a point; time only breaks a tie.',
      ],
    ],
    coaching: [
      [
        'Zachęcaj do noszenia całych fraz, a nie pojedynczych słów.',
        'Encourage carrying whole phrases rather than single words.',
      ],
      [
        'Słowa przekręcone przez kilka par przećwicz na końcu z całą grupą.',
        'Practise with everyone the words that several pairs got wrong.',
      ],
    ],
    easier: [
      [
        'Daj cztery krótkie zdania, a piszącemu kartkę z lukami do wypełnienia.',
        'Use four short sentences and give the writer a sheet with gaps to fill.',
      ],
    ],
    harder: [
      [
        'Na każde zdanie przypada jeden kurs, a z zapisanych zdań trzeba jeszcze ułożyć historyjkę.',
        'Only one trip is allowed per sentence, and the sentences must then be ordered into a story.',
      ],
    ],
    mistakes: [
      [
        'Biegacz dyktuje tak, jak się pisze – wymagaj poprawnej wymowy, potem literowania.',
        'The runner says words as they are spelt – insist on proper pronunciation, then spelling.',
      ],
      [
        'Pary gubią kropki i wielkie litery – uprzedź, że one też decydują o punkcie.',
        'Pairs drop full stops and capitals – warn them that these count towards the point too.',
      ],
    ],
    safety: [
      [
        'Każda para ma własny tor bez toreb i krzeseł, a biegacz zwalnia przed ścianą. W ciasnej sali tylko maszerujemy.',
        'Each pair has its own lane free of bags and chairs, and runners slow down before the wall. In a cramped room, walk.',
      ],
    ],
    equipment: [
      ['kartki ze zdaniami i taśma', 'sentence sheets and tape'],
      ['podkładki z kartką i ołówkiem', 'clipboards with paper and pencil'],
    ],
    diagram: [
      rectZone(8, 6, 84, 12),
      textAt(50, 15, 'Zdania 1–6', 'Sentences 1–6'),
      playerAt(25, 30, 'A', 'B'),
      playerAt(60, 30, 'B', 'B'),
      pointArrow('run', [25, 30], [25, 70]),
      pointArrow('run', [60, 30], [60, 70]),
      itemsAt('chair', [25, 78], [60, 78]),
      playerAt(25, 84, 'A', 'P'),
      playerAt(60, 84, 'B', 'P'),
    ],
  }),

  drill('application', 'zakupy-odgrywanie-rol', {
    numbers: { age: [7, 99], minutes: [20, 30], players: [6, 24], levels: 'bi', intensity: 2 },
    tags: 'zakupy role-play rozmowa liczby',
    title: ['Na zakupach: scenki w trzech sklepach', 'Going shopping: role plays in three shops'],
    summary: [
      'Klienci z listą i odliczonym budżetem obchodzą trzy sklepy – ceny, ilości i uprzejme prośby ćwiczą się w rozmowie, która ma prawdziwy cel.',
      'Customers with a list and a fixed budget visit three shops – prices, quantities and polite requests are practised in talk with a real purpose.',
    ],
    setup: [
      'Trzy stoły to piekarnia, warzywniak i sklep papierniczy. Sprzedawcy (S) mają obrazki towarów z ceną na odwrocie, klienci (K) listę i 20 funtów na niby.',
      'Three tables are a bakery, a greengrocer’s and a stationer’s. Shopkeepers (S) have goods cards priced on the back; customers (K) a list and £20 in play money.',
    ],
    steps: [
      [
        'Odegraj z ochotnikiem wzór: „Can I have two apples, please?” – „Here you are.” – „How much are they?” – „That’s one pound fifty.”',
        'Act out a model with a volunteer: “Can I have two apples, please?” – “Here you are.” – “How much are they?” – “That’s one pound fifty.”',
      ],
      [
        'Przećwiczcie ilości („a loaf of bread”, „a kilo of carrots”) i liczby, które łatwo pomylić: „thirteen” i „thirty”.',
        'Practise quantities (“a loaf of bread”, “a kilo of carrots”) and numbers that are easy to confuse: “thirteen” and “thirty”.',
      ],
      [
        'Klienci rozchodzą się po sklepach i przez osiem minut kupują rzeczy z listy: witają się, pytają o cenę, płacą i liczą resztę.',
        'Customers spread out among the shops and have eight minutes to buy what is on their list: they greet, ask the price, pay and count their change.',
      ],
      [
        'Towary wracają na lady, a sprzedawcy oddają swoje miejsca klientom. W drugiej rundzie czegoś brakuje: „Sorry, we haven’t got any rolls”.',
        'The goods go back on the counters and customers take over as shopkeepers. In round two something has run out: “Sorry, we haven’t got any rolls.”',
      ],
      [
        'Klienci mówią, co mają w koszyku i ile im zostało, a sprzedawcy wskazują najuprzejmiejszą prośbę dnia.',
        'Customers say what is in their basket and how much is left, and the shopkeepers name the politest request of the day.',
      ],
    ],
    coaching: [
      [
        'W dużej grupie postaw po 2–3 sprzedawców przy ladzie, by nie było kolejek.',
        'In a large group put 2–3 shopkeepers at each counter to avoid queues.',
      ],
      [
        'Ścieraj wzór dialogu z tablicy po kawałku, aż przestanie być potrzebny.',
        'Rub the model dialogue off the board bit by bit until it is not needed.',
      ],
    ],
    easier: [
      [
        'Lista ma trzy obrazki, a ceny są pełnymi liczbami od 1 do 5.',
        'The list has three pictures, and prices are whole numbers from 1 to 5.',
      ],
    ],
    harder: [
      [
        'Klient wraca z wadliwym towarem, wyjaśnia problem i prosi o wymianę albo zwrot pieniędzy.',
        'A customer comes back with a faulty item, explains the problem and asks for an exchange or a refund.',
      ],
    ],
    mistakes: [
      [
        'Klient wskazuje palcem i mówi „give me” – sprzedawca podaje towar dopiero po „please”.',
        'The customer points and says “give me” – the shopkeeper serves only after a “please”.',
      ],
    ],
    safety: [
      [
        'Używaj obrazków zamiast prawdziwej żywności, która może uczulać, i zostaw wolne przejścia między stołami.',
        'Use pictures rather than real food, which may cause allergies, and keep the paths between the tables clear.',
      ],
    ],
    equipment: [
      ['obrazki towarów z cenami', 'goods cards with prices'],
      ['pieniądze do zabawy', 'play money'],
      ['listy zakupów', 'shopping lists'],
    ],
    surface: 'stations',
    diagram: [
      [4, 36, 68].map((x) => rectZone(x, 12, 28, 38)),
      itemsAt('box', ...rowPoints([18, 50, 82], [30])),
      textAt(18, 8, 'Piekarnia', 'Bakery'),
      textAt(50, 8, 'Warzywniak', 'Greengrocer’s'),
      textAt(82, 8, 'Papierniczy', 'Stationer’s'),
      [18, 50, 82].map((x) => [
        playerAt(x, 40, 'A', 'S'),
        playerAt(x, 70, 'B', 'K'),
        pointArrow('move', [x, 66], [x, 46]),
      ]),
    ],
  }),

  drill('application', 'plan-wycieczki-luka-informacyjna', {
    numbers: { age: [12, 99], minutes: [25, 40], players: [2, 24], levels: 'ia', intensity: 1 },
    tags: 'komunikacja plan-wycieczki negocjacja pary',
    title: ['Plan wycieczki: każdy wie połowę', 'Planning a trip: each knows half'],
    summary: [
      'Jedna osoba zna rozkład pociągów, druga godziny i ceny atrakcji – wspólny plan dnia powstanie tylko wtedy, gdy będą pytać, słuchać i się dogadają.',
      'One partner knows the trains, the other the sights’ hours and prices – a plan for the day emerges only if they ask, listen and come to an agreement.',
    ],
    setup: [
      'Partnerzy siedzą naprzeciw siebie i nie pokazują sobie kart. A ma rozkład pociągów z cenami, B godziny otwarcia i ceny pięciu atrakcji.',
      'Partners sit face to face and keep their cards hidden. A has a train timetable with fares; B has the opening hours and prices of five sights.',
    ],
    steps: [
      [
        'Podaj zadanie: sobota w obcym mieście, dwie atrakcje i obiad, 50 funtów na osobę, powrót do 20.00. Każdy zapisuje w tajemnicy jedno własne życzenie.',
        'Set the task: a Saturday in another city, two sights and lunch, £50 each, home by 8 p.m. Each partner secretly notes one wish of their own.',
      ],
      [
        'Zbierzcie na tablicy pytania: „What time does it leave?”, „When does it close?”, „How much is a return ticket?”.',
        'Gather questions on the board: “What time does it leave?”, “When does it close?”, “How much is a return ticket?”',
      ],
      [
        'Przez osiem minut partnerzy wypytują się nawzajem i notują dane, upewniając się: „Did you say nine fifteen?”.',
        'For eight minutes the partners question each other and take notes, checking as they go: “Did you say nine fifteen?”',
      ],
      [
        'Para uzgadnia plan z godzinami i kosztami, używając „Why don’t we…?”, „I’d rather…” i „That’s too expensive”.',
        'The pair agrees a plan with times and costs, using “Why don’t we…?”, “I’d rather…” and “That’s too expensive”.',
      ],
      [
        'Partnerzy odkrywają karty, sprawdzają, czy plan jest wykonalny, i opowiadają, kto z czego zrezygnował.',
        'The partners reveal their cards, check that the plan would work and report who gave up what.',
      ],
    ],
    coaching: [
      [
        'Ustal ceny tak, by nie starczało na wszystko; inaczej nie ma negocjacji.',
        'Set prices so that they cannot afford everything, or there is no negotiation.',
      ],
      [
        'Nie wyjaśniaj nieporozumień za parę; podsuń „Could you repeat that?”.',
        'Do not clear up confusion for a pair; offer “Could you repeat that?”',
      ],
    ],
    easier: [
      [
        'Zostaw dwa pociągi i trzy atrakcje, a pytania wydrukuj na kartach.',
        'Keep two trains and three sights, and print the questions on the cards.',
      ],
    ],
    harder: [
      [
        'W połowie pracy ogłoś, że poranny pociąg odwołano, a jedna z atrakcji jest zamknięta.',
        'Halfway through, announce that the morning train is cancelled and one sight is closed.',
      ],
    ],
    mistakes: [
      [
        'Partnerzy zerkają sobie w karty – postaw między nimi otwartą książkę.',
        'Partners peek at each other’s cards – stand an open book between them.',
      ],
    ],
    equipment: [
      ['karty informacyjne A i B', 'information cards A and B'],
      ['puste plany dnia', 'blank day planners'],
      pens,
    ],
    diagram: [
      rectZone(10, 25, 35, 40),
      rectZone(55, 25, 35, 40),
      playerAt(25, 45, 'A', 'A'),
      playerAt(75, 45, 'B', 'B'),
      itemsAt('card', [25, 55], [75, 55]),
      pointArrow('pass', [32, 45], [68, 45]),
      pointArrow('pass', [68, 40], [32, 40]),
      textAt(50, 16, 'Luka informacyjna', 'Information gap'),
    ],
  }),

  drill('application', 'prezentacja-dwie-minuty', {
    numbers: { age: [12, 99], minutes: [30, 45], players: [4, 20], levels: 'ia', intensity: 1 },
    tags: 'prezentacja mowienie plan ocena',
    title: ['Dwie minuty na mój temat', 'Two minutes on my topic'],
    summary: [
      'Krótkie wystąpienie z samych haseł, ocenione przez słuchaczy według czterech kryteriów – uczy mówić dłużej niż jedno zdanie i nie gubić wątku.',
      'A short talk from key words alone, reviewed by the listeners on four criteria – it teaches speaking beyond a single sentence without losing the thread.',
    ],
    setup: [
      'Prezentujący (P) stoi obok flipchartu, słuchacze siedzą w dwóch rzędach z kartami oceny. Powyżej ośmiu osób wystąpienia idą równolegle w mniejszych grupach.',
      'The presenter (P) stands by a flip chart; listeners sit in two rows with feedback cards. With more than eight, talks run side by side in smaller groups.',
    ],
    steps: [
      [
        'Omów cztery kryteria z karty: jasny plan, dobór słów, płynność i kontakt ze słuchaczami.',
        'Go through the four criteria on the card: clear structure, choice of words, fluency and contact with the audience.',
      ],
      [
        'Każdy wybiera temat, na którym się zna, i w sześć minut zapisuje najwyżej dziesięć haseł: wstęp, trzy myśli, zakończenie.',
        'Everyone picks a topic they know well and has six minutes to note ten key words at most: an opening, three points and an ending.',
      ],
      [
        'Zróbcie próbę w parach ze zwrotami „I’d like to tell you about…”, „First…”, „Another thing is…”, „To sum up…”.',
        'Rehearse in pairs with “I’d like to tell you about…”, “First…”, “Another thing is…”, “To sum up…”.',
      ],
      [
        'Prezentujący mówi dwie minuty; 20 sekund przed końcem dostaje znak ręką. Potem odpowiada na jedno pytanie z sali.',
        'The presenter speaks for two minutes, with a hand signal 20 seconds before the end, then takes one question from the room.',
      ],
      [
        'Słuchacze zaznaczają na kartach najmocniejsze kryterium i dopisują jedną radę. Mówca wybiera z nich cel na następny raz.',
        'Listeners tick the strongest criterion on their cards and add one tip. From these the speaker chooses a goal for next time.',
      ],
    ],
    coaching: [
      [
        'Nie poprawiaj w trakcie; dwie uwagi językowe daj potem na karteczce.',
        'Do not correct during a talk; hand over two language points on a slip afterwards.',
      ],
      [
        'Gdy mówca utknie, odczekaj trzy sekundy i zadaj proste pytanie.',
        'If a speaker dries up, wait three seconds and ask a simple question.',
      ],
    ],
    easier: [
      [
        'Minuta o przyniesionym zdjęciu lub przedmiocie, na siedząco, dla trzech osób.',
        'One minute on a photo or object from home, seated, for three listeners.',
      ],
    ],
    harder: [
      [
        'Mówca losuje tezę, ma dwie minuty na przygotowanie i broni jej przed pytaniami z sali.',
        'The speaker draws a claim, has two minutes to prepare and defends it against questions.',
      ],
    ],
    mistakes: [
      [
        'Czytanie całych zdań z kartki – pozwól wziąć tylko mały kartonik z hasłami.',
        'Reading whole sentences from a page – allow only a small card of key words.',
      ],
      [
        'Ocena brzmi „było fajnie” – poproś o przytoczenie zwrotu, który się udał.',
        'The feedback is “it was nice” – ask for a phrase from the talk that worked.',
      ],
    ],
    safety: [
      [
        'Oceniamy wystąpienie, nie osobę ani akcent, i nikogo nie nagrywamy; kto bardzo się boi, może mówić tylko do nauczyciela.',
        'Comment on the talk, not the person or accent, and record nobody; anyone very anxious may speak to the teacher alone.',
      ],
    ],
    equipment: [
      ['flipchart', 'flip chart'],
      ['karty oceny i kartoniki na hasła', 'feedback cards and cue cards'],
      gear.stopwatch,
    ],
    diagram: [
      rectZone(35, 13, 30, 22),
      playerAt(50, 26, 'A', 'P'),
      itemAt('easel', 70, 22),
      playersAt('B', ...rowPoints([20, 32, 44, 56, 68, 80], [62]), ...rowPoints([26, 38, 50, 62, 74], [76])),
      textAt(50, 18, '2 minuty', '2 minutes'),
    ],
  }),

  drill('application', 'e-mail-do-kolegi', {
    numbers: { age: [11, 99], minutes: [30, 45], players: [1, 20], levels: 'ia', intensity: 1 },
    tags: 'pisanie email poprawianie struktura',
    title: ['E-mail do kolegi: od planu do poprawki', 'An email to a friend: from plan to final draft'],
    summary: [
      'Uczestnicy odpisują koledze z zagranicy, sprawdzają sobie nawzajem brudnopisy i nanoszą poprawki – poznają układ i ton nieformalnej wiadomości.',
      'Learners reply to a friend abroad, check each other’s drafts and revise them – they get to know the shape and tone of an informal message.',
    ],
    setup: [
      'Każdy dostaje e-mail od zmyślonego Sama, który przyjeżdża na weekend i pyta, co zabrać, co będziecie robić i gdzie się spotkacie.',
      'Everyone gets an email from an imaginary Sam, who is coming for the weekend and asks what to bring, what you will do and where to meet.',
    ],
    steps: [
      [
        'Przeczytajcie wiadomość, podkreślcie trzy pytania i nazwijcie jej części: powitanie, wstęp, rozwinięcie, zakończenie, podpis.',
        'Read the message, underline its three questions and name its parts: greeting, opening, body, closing and signature.',
      ],
      [
        'Zbierzcie zwroty na każdą część: „Hi Sam,”, „Great to hear from you!”, „By the way…”, „Can’t wait to see you!”, „Take care,”.',
        'Collect phrases for each part: “Hi Sam,”, “Great to hear from you!”, “By the way…”, “Can’t wait to see you!”, “Take care,”.',
      ],
      [
        'Każdy notuje po dwa hasła do każdego pytania, a potem przez 15 minut pisze 80–120 słów, co drugą linijkę.',
        'Everyone notes two ideas for each question, then writes 80–120 words in 15 minutes, on every other line.',
      ],
      [
        'Partner (albo nauczyciel) sprawdza, czy są trzy odpowiedzi, i zaznacza najwyżej pięć miejsc kodem: G – gramatyka, S – słowo, P – pisownia.',
        'A partner (or the teacher) checks for all three answers and marks five places at most with a code: G for grammar, W for word, Sp for spelling.',
      ],
      [
        'Autor sam poprawia zaznaczone miejsca, dopisuje temat wiadomości i przepisuje ją na czysto.',
        'The writer corrects the marked places unaided, adds a subject line and makes a clean copy.',
      ],
    ],
    coaching: [
      [
        'Najpierw pytaj, czy Sam wie już wszystko; gramatyka jest druga.',
        'First ask whether Sam now knows everything; grammar comes second.',
      ],
      [
        'Sprawdzający niech zaznaczy też jedno zdanie, które chciałby pożyczyć.',
        'Have the checker also mark one sentence they would like to borrow.',
      ],
    ],
    easier: [
      [
        'Daj szkielet z początkami zdań i skróć odpowiedź do 50 słów.',
        'Give a frame with sentence starters and cut the reply to 50 words.',
      ],
    ],
    harder: [
      [
        'Tę samą sprawę trzeba opisać formalnie, w e-mailu do hotelu, i porównać oba teksty.',
        'Write about the same visit formally, in an email to a hotel, and compare the two texts.',
      ],
    ],
    mistakes: [
      [
        'Cała wiadomość to jeden blok – każde pytanie Sama dostaje własny akapit.',
        'The whole message is one block – each of Sam’s questions gets its own paragraph.',
      ],
    ],
    safety: [
      [
        'Piszemy na papierze i niczego nie wysyłamy; adresy, numery telefonów i nazwy szkół mają być zmyślone.',
        'We write on paper and send nothing; addresses, phone numbers and school names must be made up.',
      ],
    ],
    equipment: [['wydruki e-maila od Sama', 'printouts of Sam’s email'], gear.paper, pens],
    diagram: null,
  }),

  drill('game', 'bingo-slownictwa', {
    numbers: { age: [6, 99], minutes: [12, 20], players: [2, 30], levels: 'b', intensity: 1 },
    tags: 'bingo slownictwo powtorka gra',
    familySafe: true,
    title: ['Bingo ze słówkami', 'Vocabulary bingo'],
    summary: [
      'Gracze zakrywają na planszach słowa, które usłyszą albo rozpoznają z opisu – powtarzają cały temat, słuchając uważnie do ostatniej karty.',
      'Players cover the words they hear or recognise from a description – they revise a whole topic while listening closely to the very last card.',
    ],
    setup: [
      'Każdy ma pustą planszę 3 × 3 z ołówkiem i dziewięć żetonów. Nauczyciel (N) ma 15 obrazków z jednego tematu, np. zwierząt.',
      'Everyone has a blank 3 × 3 grid, a pencil and nine counters. The teacher (N) has 15 pictures from one topic, such as animals.',
    ],
    steps: [
      [
        'Pokaż po kolei 15 obrazków, nazwijcie je chórem i wypisz słowa na tablicy.',
        'Show the 15 pictures one by one, name them together and list the words on the board.',
      ],
      [
        'Każdy wybiera dziewięć słów i wpisuje je lub szybko rysuje w dowolnych polach planszy.',
        'Everyone chooses nine of the words and writes or quickly draws them in any squares of the grid.',
      ],
      [
        'Losuj obrazki, nie pokazując ich, i mów każde słowo dwa razy. Kto je ma, kładzie na nim żeton.',
        'Pick pictures at random without showing them and say each word twice. Whoever has it covers it with a counter.',
      ],
      [
        'Kto zakryje trzy pola w rzędzie, kolumnie lub po skosie, woła „Bingo!” i mówi swoje słowa. Grajcie do trzech zwycięzców.',
        'Whoever covers three squares across, down or diagonally calls “Bingo!” and says the words. Play on until there are three winners.',
      ],
      [
        'W następnej rundzie zamiast słowa podawaj prosty opis: „It’s big and grey. It has a long nose”.',
        'In the next round give a simple description instead of the word: “It’s big and grey. It has a long nose.”',
      ],
    ],
    coaching: [
      [
        'Odkładaj wylosowane obrazki w rzędzie, żeby łatwo sprawdzić wygraną.',
        'Lay the pictures you have called in a row so that a win is easy to check.',
      ],
      [
        'Zerkaj na plansze: przeoczone słowa trzeba będzie jeszcze powtórzyć.',
        'Glance at the grids: words that get missed need more practice.',
      ],
    ],
    easier: [
      [
        'Rozdaj gotowe plansze z obrazkami i po każdym słowie pokazuj kartę.',
        'Hand out ready picture grids and show the card after each word.',
      ],
    ],
    harder: [
      [
        'Zwycięzca prowadzi następną rundę i sam opisuje wylosowane obrazki.',
        'The winner calls the next round and describes the pictures they pick.',
      ],
    ],
    mistakes: [
      [
        'Ktoś wykrzykuje tłumaczenie – umówcie się, że odpowiada się tylko żetonem.',
        'Someone shouts out the translation – agree that only the counters do the answering.',
      ],
    ],
    safety: [
      [
        'Przy młodszych dzieciach użyj dużych papierowych kółek, bo drobnymi żetonami można się zakrztusić.',
        'With younger children use large paper discs instead of small counters, which are a choking risk.',
      ],
    ],
    equipment: [
      ['plansze 3 × 3 i ołówki', '3 × 3 grids and pencils'],
      ['obrazki z jednego tematu', 'pictures from one topic'],
      ['żetony', 'counters'],
    ],
    diagram: [
      itemsAt('card', ...rowPoints([38, 50, 62], [38, 52, 66])),
      teacherAt(50, 17),
      textAt(50, 26, 'Bingo', 'Bingo'),
      playersAt('A', [18, 70], [82, 70]),
    ],
  }),

  drill('game', 'opisz-nie-mow', {
    numbers: { age: [10, 99], minutes: [15, 25], players: [4, 20], levels: 'ia', intensity: 2 },
    tags: 'opisywanie gra druzyny parafraza',
    familySafe: true,
    title: ['Opisz, ale nie nazywaj', 'Describe it, don’t name it'],
    summary: [
      'Drużyna ma minutę na odgadnięcie jak największej liczby haseł z samych opisów – gracze uczą się mówić dalej, gdy brakuje im właściwego słowa.',
      'A team has one minute to guess as many words as it can from descriptions alone – players learn to keep talking when the right word escapes them.',
    ],
    setup: [
      'Drużyny A i B siedzą po dwóch stronach sali, dyżurny (D) mierzy czas i liczy punkty. Na każdej karcie jest hasło i dwa słowa zakazane.',
      'Teams A and B sit on either side of the room; a monitor (D) keeps time and score. Each card shows a target word and two banned words.',
    ],
    steps: [
      [
        'Zapisz zwroty ratunkowe: „It’s a kind of…”, „You use it to…”, „It’s a place where…”, „It’s the opposite of…”.',
        'Write up some rescue phrases: “It’s a kind of…”, “You use it to…”, “It’s a place where…”, “It’s the opposite of…”.',
      ],
      [
        'Pokaż przykład: hasło „umbrella”, zakazane „rain” i „wet”, opis „You open it over your head in bad weather”.',
        'Give an example: the word is “umbrella”, “rain” and “wet” are banned, and the clue is “You open it over your head in bad weather”.',
      ],
      [
        'Gracz z drużyny A przez minutę opisuje swoim kolejne hasła, bez gestów i bez polskiego. Jedną kartę może pominąć.',
        'A player from team A describes word after word to their team for a minute, with no gestures and no other language. One card may be skipped.',
      ],
      [
        'Odgadnięte hasło to punkt; karta, przy której padło zakazane słowo, przepada. Potem talia przechodzi do drużyny B.',
        'Each word guessed scores a point; a card is lost if a banned word slips out. Then the pack passes to team B.',
      ],
      [
        'Gdy każdy miał swoją kolej, policzcie punkty i wspólnie opiszcie hasła, których nikt nie odgadł.',
        'When everyone has had a turn, add up the points and describe together the words that nobody guessed.',
      ],
    ],
    coaching: [
      [
        'Ucz kolejności: najpierw kategoria, potem zastosowanie, na końcu wygląd.',
        'Teach an order: first the category, then the use, and the look last.',
      ],
      [
        'Nie karz za gramatykę; liczy się to, czy drużyna zrozumiała.',
        'Do not penalise grammar; what counts is whether the team understood.',
      ],
    ],
    easier: [
      [
        'Zakazane jest tylko samo hasło, a karty można obejrzeć pół minuty wcześniej.',
        'Only the word itself is banned, and players see their cards half a minute early.',
      ],
    ],
    harder: [
      [
        'Użyj pojęć takich jak „patience” czy „freedom” i wydłuż listę zakazanych słów do czterech.',
        'Use ideas such as “patience” or “freedom” and lengthen the banned list to four words.',
      ],
    ],
    mistakes: [
      [
        'Opisujący rzuca pojedyncze skojarzenia – wymagaj, by zaczął od pełnego zdania.',
        'The describer fires off single words – require a full sentence to start with.',
      ],
    ],
    equipment: [['karty z hasłami i zakazanymi słowami', 'cards with target and banned words'], gear.stopwatch, board],
    diagram: [
      rectZone(8, 40, 38, 45),
      rectZone(54, 40, 38, 45),
      playersAt('A', ...rowPoints([15, 25, 35], [55, 72])),
      playersAt('B', ...rowPoints([63, 73, 83], [55, 72])),
      playerAt(50, 20, 'coach', 'D'),
      textAt(27, 36, 'Drużyna A', 'Team A'),
      textAt(73, 36, 'Drużyna B', 'Team B'),
      pointArrow('pass', [46, 62], [54, 62]),
    ],
  }),

  drill('game', 'skarb-z-instrukcjami', {
    numbers: { age: [6, 12], minutes: [15, 25], players: [2, 20], levels: 'bi', intensity: 3 },
    tags: 'kierunki polecenia zabawa skarb ruch',
    familySafe: true,
    title: ['Wyprawa po skarb: kapitan i pirat', 'Treasure hunt: captain and pirate'],
    summary: [
      'Kapitan samymi poleceniami prowadzi pirata między przeszkodami do skarbu – dzieci od razu widzą, czy dobrze podały i zrozumiały kierunek.',
      'Using commands alone, the captain steers the pirate past obstacles to the treasure – children see at once whether a direction was given and understood.',
    ],
    setup: [
      'Cztery pachołki to skały, krzesło to wyspa, a pudełko ze skarbem stoi w dalekim rogu. Pirat (P) i kapitan (K) zaczynają w rogu przeciwnym.',
      'Four cones are rocks, a chair is an island and the treasure box stands in the far corner. The pirate (P) and captain (K) start in the opposite corner.',
    ],
    steps: [
      [
        'Stojąc przodem w jedną stronę, przećwiczcie razem: „Go straight on”, „Turn left”, „Turn right”, „Take two steps”, „Stop!”.',
        'All facing the same way, practise together: “Go straight on”, “Turn left”, “Turn right”, “Take two steps”, “Stop!”',
      ],
      [
        'Najpierw ty jesteś piratem, a dzieci prowadzą cię chórem. Rób dokładnie to, co mówią, nawet gdy się mylą.',
        'You are the pirate first and the children steer you together. Do exactly what they say, even when they are wrong.',
      ],
      [
        'Kapitan idzie obok pirata i prowadzi go trasą 1–4, po jednym poleceniu naraz. Pirat powtarza polecenie i dopiero wtedy rusza.',
        'The captain walks beside the pirate and steers them along the route 1–4, one command at a time. The pirate repeats each command before moving.',
      ],
      [
        'Kto dotknie skały lub wyspy, cofa się o dwa kroki. Przy skarbie pada „Open the box!” i pirat bierze jedną monetę.',
        'Touching a rock or the island means two steps back. At the treasure the captain says “Open the box!” and the pirate takes one coin.',
      ],
      [
        'Następna para rusza, gdy poprzednia minie punkt 2. Po rundzie przestaw skały i zamieńcie się rolami.',
        'The next pair sets off when the one ahead passes point 2. After a round move the rocks and swap roles.',
      ],
    ],
    coaching: [
      [
        'Kapitan patrzy w tę samą stronę co pirat, inaczej pomyli lewą z prawą.',
        'The captain faces the same way as the pirate, or left and right get mixed up.',
      ],
      [
        'Czekające pary niech szeptem zgadują następne polecenie.',
        'Have the waiting pairs whisper what the next command should be.',
      ],
    ],
    easier: [
      [
        'Polecenia wydaje nauczyciel, a dzieci mają na lewej dłoni naklejkę z literą L.',
        'The teacher gives the commands, and the children wear an L sticker on the left hand.',
      ],
    ],
    harder: [
      [
        'Kapitan łączy polecenia i używa przyimków: „Go between the rocks, then turn left at the island”.',
        'The captain joins commands and uses prepositions: “Go between the rocks, then turn left at the island.”',
      ],
    ],
    mistakes: [
      [
        'Kapitan pokazuje drogę ręką – niech trzyma dłonie za plecami, jak na mostku.',
        'The captain points the way – have them keep their hands behind their back, as on the bridge.',
      ],
    ],
    safety: [
      [
        'Pirat idzie, nie biegnie, i ma otwarte oczy. Opaski wolno użyć tylko na pustej podłodze, z dorosłym tuż obok.',
        'The pirate walks, with eyes open. A blindfold may be used only on an empty floor with an adult alongside.',
      ],
    ],
    equipment: [counted(gear.cones, 4), ['krzesło', 'chair'], ['pudełko z papierowymi monetami', 'box of paper coins']],
    diagram: [
      playerAt(12, 85, 'A', 'P'),
      playerAt(12, 70, 'coach', 'K'),
      conesAt([34, 78], [45, 52], [62, 72], [70, 47]),
      itemAt('chair', 40, 38),
      itemAt('box', 85, 18, { color: 'yellow' }),
      textAt(88, 10, 'Skarb', 'Treasure'),
      pointArrow('move', [12, 85], [26, 85], [26, 62], [55, 62], [55, 38], [85, 38], [85, 22]),
      numbersAt([22, 76], [40, 66], [61, 52], [91, 32]),
    ],
  }),

  drill('game', 'sztafeta-stacji-jezykowych', {
    numbers: { age: [8, 99], minutes: [15, 25], players: [8, 24], levels: 'bi', intensity: 4 },
    tags: 'sztafeta stacje powtorka ruch druzyny',
    title: ['Sztafeta językowa: cztery stacje', 'Language relay: four stations'],
    summary: [
      'Zawodnicy biegają po zadania z pisowni, tłumaczenia i budowy zdań, a drużyna je sprawdza – powtórka działu dla grupy, która nie może już usiedzieć.',
      'Runners tackle spelling, translation and sentence tasks and their team checks them – a unit review for a group that cannot sit still any longer.',
    ],
    setup: [
      'Cztery stoły w rzędzie, na każdym koperta zadań dla każdej drużyny. Drużyny po 4–6 osób stoją w kolejkach około 6 m od stołów.',
      'Four tables in a row, each with an envelope of tasks for every team. Teams of 4–6 line up about 6 m from the tables.',
    ],
    steps: [
      [
        'Pokaż stacje: 1 – ułóż słowo z liter („ohseu” to „house”), 2 – przetłumacz zwrot, 3 – ułóż zdanie z rozsypanki, 4 – popraw błąd („He go to school”).',
        'Show the stations: 1 – unscramble a word (“ohseu” is “house”), 2 – translate a phrase, 3 – order a jumbled sentence, 4 – fix an error (“He go to school”).',
      ],
      [
        'Na sygnał ruszają pierwsi zawodnicy: z drużyny A do stacji 1, z drużyny B do stacji 2, z kolejnych drużyn do następnych.',
        'On the signal the first runners set off: team A’s to station 1, team B’s to station 2, and any further teams’ to the next ones.',
      ],
      [
        'Zawodnik wyjmuje jedną kartę, zapisuje na niej rozwiązanie i wraca. Drużyna czyta je na głos i może je poprawić.',
        'The runner takes one card, writes the answer on it and comes back. The team reads it aloud and may correct it.',
      ],
      [
        'Następna osoba przejmuje ołówek i biegnie do kolejnej stacji; po czwartej przychodzi pierwsza. Gramy do 12 kart, po trzy z każdej stacji.',
        'The next person takes over the pencil and runs to the next station; station 1 follows station 4. Play to 12 cards, three from each station.',
      ],
      [
        'Drużyny sprawdzają sobie nawzajem karty z kluczem: 2 punkty za dobrą odpowiedź i 1 dodatkowy dla najszybszej drużyny.',
        'Teams mark each other’s cards against the key: 2 points for a right answer and 1 extra point for the fastest team.',
      ],
    ],
    coaching: [
      [
        'Ustal składy z góry, mieszając szybkich biegaczy z mocnymi w języku.',
        'Pick the teams yourself, mixing fast runners with strong linguists.',
      ],
      [
        'Zapamiętaj stację z największą liczbą błędów i zacznij od niej za tydzień.',
        'Note the station with the most errors and begin with it next week.',
      ],
    ],
    easier: [
      [
        'Biegają pary, a na każdej karcie są dwie odpowiedzi do wyboru.',
        'Pairs run together, and each card offers two answers to choose from.',
      ],
    ],
    harder: [
      [
        'Karta zostaje na stacji: zawodnik musi zapamiętać zadanie i przekazać je drużynie ustnie.',
        'The card stays at the station: the runner must memorise the task and pass it on to the team by word of mouth.',
      ],
    ],
    mistakes: [
      [
        'Najlepszy rozwiązuje za wszystkich – poprawkę wpisuje tylko ten, kto przyniósł kartę.',
        'The strongest does it all – only the person who brought the card may write a correction.',
      ],
      [
        'Ktoś tkwi przy stacji bez końca – po 30 sekundach wraca z kartą po pomoc.',
        'Someone is stuck at a station – after 30 seconds they bring the card back for help.',
      ],
    ],
    safety: [
      [
        'Ołówek nosimy w zamkniętym piórniku. Wracamy marszem, bokiem sali, a przed stołami zwalniamy, bo trasy drużyn się krzyżują.',
        'Carry the pencil in a closed case. Walk back along the side of the room and slow down before the tables, as the teams’ paths cross.',
      ],
    ],
    equipment: [
      ['koperty z zadaniami i klucz', 'task envelopes and answer key'],
      ['piórnik z ołówkiem dla drużyny', 'pencil in a case for each team'],
      gear.cones,
    ],
    surface: 'stations',
    diagram: [
      [3, 28, 53].map((x) => rectZone(x, 10, 22, 35)),
      rectZone(78, 10, 20, 35),
      textAt(14, 6, '1 Litery', '1 Letters'),
      textAt(39, 6, '2 Tłumaczenie', '2 Translation'),
      textAt(64, 6, '3 Zdanie', '3 Sentence'),
      textAt(88, 6, '4 Błąd', '4 Error'),
      numberedPlayersAt('A', [10, 75], [10, 85]),
      numberedPlayersAt('B', [30, 75], [30, 85]),
      pointArrow('run', [10, 70], [14, 45]),
      pointArrow('run', [30, 70], [39, 45]),
      pointArrow('run', ...rowPoints([14, 39, 64, 88], [40])),
    ],
  }),

  drill('reflection', 'kula-sniegowa-3-2-1', {
    numbers: { age: [8, 99], minutes: [8, 12], players: [3, 30], levels: 'bia', intensity: 1 },
    tags: 'refleksja podsumowanie powtorka pytania',
    familySafe: true,
    title: ['Kula śniegowa: 3-2-1', 'Snowballs: 3-2-1'],
    summary: [
      'Trzy słowa, dwa zwroty i jedno pytanie lądują w koszu jako papierowe kule – grupa powtarza lekcję, a o niejasności można zapytać anonimowo.',
      'Three words, two phrases and one question land in a basket as paper snowballs – the group reviews the lesson, and doubts can be raised anonymously.',
    ],
    setup: [
      'Wszyscy siedzą w kręgu wokół pustego kosza. Każdy ma pół kartki i długopis; zeszyty są zamknięte, a tablica starta.',
      'Everyone sits in a circle round an empty basket with half a sheet of paper and a pen. Notebooks are shut and the board is wiped.',
    ],
    steps: [
      [
        'Każdy zapisuje z pamięci trzy nowe słowa i dwa zwroty z dzisiejszej lekcji. Kartek nie podpisujemy.',
        'From memory, everyone writes three new words and two phrases from today’s lesson. Nobody signs their paper.',
      ],
      [
        'Pod spodem dopisuje jedno pytanie o to, co zostało niejasne, np. „What’s the difference between say and tell?”.',
        'Underneath they add one question about something still unclear, e.g. “What’s the difference between say and tell?”',
      ],
      [
        'Zgniećcie kartki w kule, odliczcie „Three, two, one!” i wrzućcie je do kosza.',
        'Crumple the papers into balls, count “Three, two, one!” and toss them into the basket.',
      ],
      [
        'Każdy losuje jedną kulę, czyta ją sąsiadowi i układa zdanie z wybranym słowem lub zwrotem.',
        'Everyone picks out a snowball, reads it to a neighbour and makes a sentence with one of its words or phrases.',
      ],
      [
        'Odczytajcie trzy pytania i odpowiedzcie na nie wspólnie. Resztę kartek zabierz, by zacząć od nich następną lekcję.',
        'Read out three of the questions and answer them together. Take the other papers away to open the next lesson with.',
      ],
    ],
    coaching: [
      [
        'Zanim odpowiesz na pytanie, daj szansę komuś z grupy.',
        'Before you answer a question, give someone in the group a chance.',
      ],
      [
        'Sprawdź, których słów nie zapisał nikt: te wymagają powtórki.',
        'See which words nobody wrote down: those need another look.',
      ],
    ],
    easier: [
      [
        'Wystarczy jedno słowo, jeden zwrot i pytanie zadane po polsku.',
        'One word, one phrase and a question in their own language are enough.',
      ],
    ],
    harder: [
      [
        'Ze wszystkich pięciu wylosowanych słów i zwrotów trzeba ułożyć krótką historyjkę.',
        'All five words and phrases on the snowball must go into one short story.',
      ],
    ],
    mistakes: [
      [
        'Ktoś pisze „nie mam pytań” – niech ułoży pytanie sprawdzające dla grupy.',
        'Someone writes “no questions” – have them set a quiz question for the group.',
      ],
    ],
    safety: [
      [
        'Odkładamy długopisy i rzucamy od dołu, tylko do kosza; chybione kule zbieramy, gdy wszyscy już rzucili.',
        'Put pens down and throw underarm, at the basket only; pick up the misses once everyone has thrown.',
      ],
    ],
    equipment: [gear.paper, pens, ['kosz lub pudełko', 'basket or box']],
    diagram: [
      ellipseFormation(8, 50, 55, 24),
      itemAt('box', 50, 55),
      pointArrow('throw', [28, 40], [48, 52]),
      pointArrow('throw', [72, 70], [52, 58]),
      textAt(50, 16, '3 - 2 - 1'),
    ],
  }),

  drill('reflection', 'dziennik-bledow', {
    numbers: { age: [12, 99], minutes: [10, 15], players: [1, 20], levels: 'ia', intensity: 1 },
    tags: 'bledy dziennik refleksja gramatyka',
    familySafe: true,
    title: ['Dziennik błędów', 'The error log'],
    summary: [
      'Każdy wybiera ze swoich prac powracające błędy i przerabia je na krótkie reguły – powstaje osobista lista rzeczy do sprawdzenia przed oddaniem tekstu.',
      'Everyone picks recurring errors from their own work and turns them into short rules – the result is a personal checklist to use before handing in a text.',
    ],
    setup: [
      'Każdy ma dwie lub trzy sprawdzone prace i stronę zeszytu podzieloną na cztery kolumny: błąd, poprawnie, moja reguła, nowy przykład.',
      'Everyone has two or three marked pieces of work and a notebook page in four columns: error, correct form, my rule, new example.',
    ],
    steps: [
      [
        'Wypełnij na tablicy wzór: „I have 14 years” – „I am 14” – „wiek podaję z be” – „My sister is nine”.',
        'Fill in a model on the board: “I have 14 years” – “I am 14” – “age goes with be” – “My sister is nine”.',
      ],
      [
        'Uczestnicy przeglądają prace i wybierają trzy błędy, które zdarzyły się więcej niż raz. Zwykłe literówki pomijają.',
        'Learners look through their work and choose three errors that occurred more than once. Mere slips of the pen are ignored.',
      ],
      [
        'Przepisują błędne zdanie, przekreślają je, a obok wyraźnie zapisują wersję poprawną.',
        'They copy the faulty sentence, cross it out and write the correct version clearly beside it.',
      ],
      [
        'Do każdego błędu dopisują regułę własnymi słowami i nowe, prawdziwe zdanie o sobie. Sprawdź oba zapisy.',
        'For each error they add a rule in their own words and a new, true sentence about themselves. Check both.',
      ],
      [
        'Każdy zakreśla jeden „błąd tygodnia”. Odhaczy go, gdy nie pojawi się w trzech kolejnych pracach.',
        'Everyone circles one “error of the week”. It is ticked off once it has stayed out of three pieces of work in a row.',
      ],
    ],
    coaching: [
      [
        'Zacznij od własnego dawnego błędu; to ośmiela grupę.',
        'Begin with an error you used to make yourself; it puts the group at ease.',
      ],
      [
        'Pytaj, skąd błąd się wziął: często to dosłowna kalka z polskiego.',
        'Ask where an error came from: it is often a word-for-word translation.',
      ],
    ],
    easier: [
      [
        'Wskaż jeden błąd i daj dwie reguły, z których trzeba wybrać właściwą.',
        'Point out one error yourself and offer two rules to choose between.',
      ],
    ],
    harder: [
      [
        'Uczestnik układa ze swoich błędów test z pięciu zdań i rozwiązuje go po tygodniu bez zaglądania.',
        'The learner turns their errors into a five-sentence test and takes it a week later without looking.',
      ],
    ],
    mistakes: [
      [
        'Reguła brzmi „muszę uważać” – dopytaj, na co dokładnie i w jakim zdaniu.',
        'The rule says “I must be careful” – ask of what exactly, and in what kind of sentence.',
      ],
    ],
    equipment: [
      ['zeszyty', 'notebooks'],
      ['sprawdzone prace uczestników', 'learners’ marked work'],
    ],
    diagram: null,
  }),

  drill('reflection', 'samoocena-can-do-i-plan', {
    numbers: { age: [12, 99], minutes: [15, 20], players: [1, 20], levels: 'bia', intensity: 1 },
    tags: 'samoocena can-do plan poziom',
    title: ['Co już potrafię: samoocena i plan', 'What I can do now: self-assessment and a plan'],
    summary: [
      'Uczestnicy oceniają swoje umiejętności, popierają ocenę dowodem i wybierają następny krok – sami zaczynają kierować własną nauką.',
      'Learners rate their skills, back each rating with evidence and choose a next step – they begin to steer their own learning.',
    ],
    setup: [
      'Każdy ma teczkę ze swoimi pracami i listę ośmiu zdań „I can…” z ostatniego działu: po dwa na słuchanie, czytanie, mówienie i pisanie.',
      'Everyone has their folder of work and a list of eight “I can…” statements from the last unit: two each for listening, reading, speaking and writing.',
    ],
    steps: [
      [
        'Przeczytajcie listę i do każdego zdania podajcie przykład, np. do „I can ask the way” – „How do I get to the station?”.',
        'Read the list and give an example for each statement, e.g. “How do I get to the station?” for “I can ask the way”.',
      ],
      [
        'Każdy zaznacza przy zdaniach jedną z trzech odpowiedzi: „on my own”, „with help” albo „not yet”.',
        'Everyone marks each statement with one of three answers: “on my own”, “with help” or “not yet”.',
      ],
      [
        'Przy każdym „on my own” wpisuje dowód: pracę z teczki albo sytuację, w której się udało.',
        'Beside each “on my own” they note the evidence: a piece from the folder or a situation in which they managed it.',
      ],
      [
        'Partner lub nauczyciel wybiera dwa zdania i prosi „Show me!”. Po krótkiej próbie ocenę można zmienić w górę lub w dół.',
        'A partner or the teacher picks two statements and says “Show me!” After a short try the rating may go up or down.',
      ],
      [
        'Każdy wybiera jedną umiejętność do poprawy i zapisuje dwa działania na najbliższe dwa tygodnie. Arkusz z datą wraca do teczki.',
        'Everyone chooses one skill to improve and writes two actions for the next fortnight. The dated sheet goes back in the folder.',
      ],
    ],
    coaching: [
      [
        'Powiedz na wstępie, że z tej kartki nie będzie stopnia.',
        'Say at the outset that this sheet will not be graded.',
      ],
      [
        'Zbyt surowym wobec siebie pokaż ich pracę sprzed kilku miesięcy.',
        'Show those who are hard on themselves their work from a few months ago.',
      ],
    ],
    easier: [
      [
        'Daj cztery zdania po polsku i trzy kolory świateł do zaznaczania.',
        'Give four statements in their own language and traffic-light colours to mark them.',
      ],
    ],
    harder: [
      [
        'Uczestnik porównuje swoje dowody z opisem poziomów A2, B1 i B2 i uzasadnia w języku obcym, gdzie jest.',
        'The learner compares their evidence with levels A2, B1 and B2 and argues in the new language where they stand.',
      ],
    ],
    mistakes: [
      [
        'Wszystko odhaczone w pół minuty – zaznaczenie bez dowodu się nie liczy.',
        'Everything is ticked in half a minute – a tick without evidence does not count.',
      ],
    ],
    equipment: [['listy „I can…”', '“I can…” checklists'], folders, pens],
    diagram: null,
  }),

  drill('reflection', 'piosenka-z-luka', {
    numbers: { age: [6, 99], minutes: [8, 12], players: [1, 30], levels: 'bi', intensity: 1 },
    tags: 'piosenka sluchanie wyciszenie luki',
    familySafe: true,
    title: ['Piosenka z lukami', 'A song with gaps'],
    summary: [
      'Grupa słucha spokojnej piosenki i uzupełnia brakujące słowa – lekcja kończy się wyciszeniem, a zwroty zostają w uchu razem z melodią.',
      'The group listens to a gentle song and fills in the missing words – the lesson ends calmly, and the phrases stay in the ear along with the tune.',
    ],
    setup: [
      'Wybierz wolną, wyraźnie śpiewaną zwrotkę z refrenem, do 90 sekund. Z tekstu usuń 6–8 znanych słów i rozdaj kartki zapisaną stroną do dołu.',
      'Choose a slow, clearly sung verse and chorus of up to 90 seconds. Remove 6–8 familiar words from the lyrics and hand the sheets out face down.',
    ],
    steps: [
      [
        'Za pierwszym razem tylko słuchajcie, choćby z zamkniętymi oczami. Zapytaj potem: „Is it happy or sad?”.',
        'The first time just listen, with eyes closed if you like. Then ask: “Is it happy or sad?”',
      ],
      [
        'Uczestnicy odwracają kartki i z sensu oraz rymu zgadują, co może być w lukach.',
        'Learners turn the sheets over and use the sense and the rhymes to guess what might go in the gaps.',
      ],
      [
        'Puść nagranie drugi raz, z krótką pauzą po każdym wersie z luką, żeby był czas na wpisanie słowa.',
        'Play the recording again, pausing briefly after each gapped line to give time for writing.',
      ],
      [
        'Sprawdźcie odpowiedzi razem, a wers, który sprawił kłopot, odtwórz jeszcze raz.',
        'Check the answers together, and replay any line that caused trouble.',
      ],
      [
        'Zaśpiewajcie lub zanućcie cicho refren. Każdy podkreśla jeden zwrot, który zabiera ze sobą.',
        'Sing or hum the chorus softly. Everyone underlines one phrase to take away with them.',
      ],
    ],
    coaching: [
      ['Usuwaj słowa akcentowane, najwyżej jedno w wersie.', 'Remove stressed words, and no more than one to a line.'],
      [
        'Uznaj dobrze usłyszane słowo, nawet gdy jest zapisane z błędem.',
        'Accept a word that was heard correctly even if it is misspelt.',
      ],
    ],
    easier: [
      [
        'Dzieci, które nie piszą, podnoszą obrazek, gdy usłyszą jego nazwę.',
        'Children who do not write yet hold up a picture when they hear its word.',
      ],
    ],
    harder: [
      [
        'Zamiast luk wstaw do tekstu sześć błędnych słów, które trzeba wychwycić i poprawić.',
        'Instead of gaps, plant six wrong words in the lyrics to be spotted and corrected.',
      ],
    ],
    mistakes: [
      [
        'Jedna przegapiona luka i uczestnik się gubi – niech wodzi palcem po tekście.',
        'One missed gap and the learner is lost – have them follow the lyrics with a finger.',
      ],
    ],
    safety: [
      [
        'Odtwarzaj umiarkowanie głośno, z legalnego źródła, i sprawdź wcześniej, czy cały tekst pasuje do wieku grupy.',
        'Play at a moderate volume from a licensed source, and check beforehand that all the lyrics suit the group’s age.',
      ],
    ],
    equipment: [gear.speaker, ['teksty piosenki z lukami', 'gapped lyric sheets'], gear.pencils],
    diagram: null,
  }),
];
