/*
 * Builds the music part of a bilingual exercise library: 24 lesson activities, four for each of
 * six phases, from intro to reflection. The shared equipment pairs and two marker helpers are set
 * up first, and the exported array then uses them while its drill calls run, so everything happens
 * once, when the module loads. Each entry joins ranges for age, time and group size with Polish
 * and English texts, equipment and either a diagram or null. Diagrams repeat what the texts say,
 * such as the letters N and D or the number of cards, so text and drawing have to change together.
 */
import {
  ellipseFormation,
  exerciseAuthoring,
  gear,
  itemAt,
  itemsAt,
  nothingNeeded,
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
 * Fixes 'muzyka' and 'room' once, so an entry passes only its phase, its slug and its content. Two
 * entries also give surface: 'stations': the instrument tour and the eight-bar composition, where
 * three teams work in separate areas. Slugs are distinct and written without Polish letters, as
 * 'krag-imion-w-rytmie' is for „Krąg imion w rytmie”. They need not follow the title:
 * 'zgadnij-melodie-z-rytmu' is headed „Zgadnij piosenkę po rytmie”, so a title can be reworded and
 * its slug left alone. This constant must stay above the array, which calls it during loading.
 */
const drill = exerciseAuthoring('muzyka', 'room');

/**
 * Polish comes first and English second, here and in every bilingual pair below. The Text
 * annotation matters: without it TypeScript would infer string[] and lose the fixed two-part form.
 * Listed where a step gives a tempo that nobody is asked to keep on a drum: the spiders and the
 * five-finger tune at 60 beats per minute, and the chord change at 60, then 80 in its harder
 * variant. The easier variants of the first two drop the metronome. The name circle also states a
 * tempo, about 80, but there the leader's drum supplies it, so it lists the drum instead.
 */
const metronome: Text = ['metronom', 'metronome'];
/**
 * Offers a choice of two instruments, so texts that rely on it have to work for both. The station
 * tour does this by showing hammers and strings in a piano but the vibrating speaker in a
 * keyboard. The siren warm-up needs it only to give notes, while the five-finger tune is played on
 * it. The spider warm-up mentions a closed piano lid yet does not list this item, because a table
 * serves equally well there.
 */
const piano: Text = ['pianino lub keyboard', 'piano or keyboard'];
/**
 * One drum, played by whoever leads: it carries the pulse in the name circle and the rhythm cards,
 * and sets the rhythms in the echo. The station tour does not use this constant, since its players
 * compare a large and a small drum and so need a pair of its own that names both. The same array
 * object goes into three equipment lists, so treat it as read-only; changing its contents in place
 * would alter the one value they were all given.
 */
const drum: Text = ['bębenek', 'hand drum'];
/**
 * A collective name for entries that need a mixed set rather than one instrument. What it has to
 * cover is found in their texts: drum, shakers and tambourine for the song accompaniment, drums,
 * claves and shakers for the conducted orchestra, and some percussion for each band in the
 * composing task. Narrowing the wording would leave a setup or a step asking for something the
 * equipment list no longer covers. Because of it, the orchestra entry does not list drum or claves
 * separately.
 */
const smallPercussion: Text = ['drobne instrumenty perkusyjne', 'small percussion instruments'];
/**
 * Kept apart from the mixed percussion because two activities depend on this very instrument. In
 * the rhythm echo it passes to the volunteer who takes over the lead, while the leader keeps the
 * pulse on the drum. In the song-guessing game it taps one stroke for every note of the tune. The
 * safety notes of both entries speak of claves by name, so replacing the instrument means
 * rewriting those notes and the steps as well.
 */
const claves: Text = ['klawesy', 'claves'];
/**
 * The ukulele alternative fits only where any plucked strings will do: the station tour, which
 * compares a thick and a thin string, and the harmony section of the song accompaniment. The Em
 * and Am entry deliberately has its own pair, 'gitary' and 'guitars'. Its first step checks six
 * strings and puts fingers on the fifth and fourth, which a four-string ukulele cannot follow. Do
 * not swap this constant in there to remove the apparent duplication.
 */
const guitar: Text = ['gitara lub ukulele', 'guitar or ukulele'];
/**
 * Both instruments have separate bars, and the pentatonic entry relies on that: taking off two
 * bars of the scale leaves C, D, E, G and A. Its Polish text says F and H where the English says F
 * and B, because Polish calls that note H; this is no mismatch to be evened out. In the
 * accompaniment these instruments play only the root of each chord, C, F or G, and in the
 * composing task they can serve as a band's melody instrument.
 */
const glockenspiels: Text = ['dzwonki lub ksylofony', 'glockenspiels or xylophones'];

/**
 * Draws the person the texts call (N), so the letter must match in both languages; the five-finger
 * lesson uses it for the teacher. The position follows the setup and is repeated by hand. In the
 * name circle, ellipseFormation(8, 50, 58, 22) and leaderAt(50, 58) share the point 50, 58, which
 * puts the leader in the middle; the lullaby does the same with 50, 55. Moving a circle therefore
 * means moving its leader, and often an arrow too: in body percussion the leader is at 50, 17 and
 * the arrow starts at 50, 22.
 */
const leaderAt = (x: number, y: number) => playerAt(x, y, 'coach', 'N');
/**
 * Same 'coach' marker with the letter D, for the two entries whose texts speak of a conductor (D):
 * the song accompaniment and the orchestra. Their x of 50 puts the conductor on the centre line of
 * the group. In the accompaniment the middle zone starts at 38 and is 24 wide, so its centre is 38
 * + 12 = 50; in the orchestra the players run evenly from 18 to 82, again centred on 50. Student
 * (U) and soloist (S) are drawn with playerAt directly, as each occurs once.
 */
const conductorAt = (x: number, y: number) => playerAt(x, y, 'coach', 'D');

/**
 * Entries stand in lesson order, four to a phase, each with five steps. Numbers inside one entry
 * depend on each other: eight song titles at 2 points give the 16 points of the guessing game, and
 * the 3 × 3 bingo card needs three x and three y values. Zones do too: in the round, 5 + 38 = 43
 * is where the arrow to group B starts. English texts adapt rather than translate, so
 * “Dormez-vous?” marks the same entry point as „rano wstań”. Use null for no diagram; nested
 * arrays, as from map, are accepted. Tags are space-separated, without Polish letters.
 */
export default [
  drill('intro', 'krag-imion-w-rytmie', {
    numbers: { age: [3, 9], minutes: [8, 12], players: [4, 16], levels: 'bi', intensity: 1 },
    tags: 'rytm imiona powitanie puls sylaby',
    familySafe: true,
    title: ['Krąg imion w rytmie', 'Names in rhythm round the circle'],
    summary: [
      'Każde dziecko wyklaskuje swoje imię, a grupa odpowiada jak echo – powitanie, które od pierwszej minuty uczy wspólnego pulsu.',
      'Each child claps their name and the group echoes it – a greeting that teaches a shared pulse from the first minute.',
    ],
    setup: [
      'Dzieci siedzą w kręgu na poduszkach i mają wolne ręce. Prowadzący (N) siada pośrodku z bębenkiem i zwraca się do kolejnych osób.',
      'The children sit on cushions in a circle with their hands free. The leader (N) sits in the middle with a drum and turns to each in turn.',
    ],
    steps: [
      [
        'Graj spokojny puls, około 80 uderzeń na minutę, i licz do czterech. Dzieci klepią go dłońmi o kolana.',
        'Play a calm pulse of about 80 beats per minute and count to four. The children pat it on their knees.',
      ],
      [
        'Na „raz, dwa” powiedz i wyklaszcz swoje imię, jedno klaśnięcie na sylabę; na „trzy, cztery” grupa je powtarza.',
        'On “one, two” say and clap your name, one clap to a syllable; on “three, four” the group repeats it.',
      ],
      [
        'Przysuń się do pierwszego dziecka: ono klaszcze „O-la”, wszyscy odpowiadają. Tak obejdźcie cały krąg.',
        'Move up to the first child, who claps “O-la”, and everyone answers. Go round the whole circle like this.',
      ],
      [
        'Porównajcie imiona: „Jan” to jeden długi dźwięk, a „Ka-ro-li-na” cztery krótkie w tym samym czasie.',
        'Compare names: “Jan” is one long sound, while “Ka-ro-li-na” is four short ones in the same time.',
      ],
      [
        'Zagraj czyjeś imię bez słów. Wstają i machają wszyscy, do których ten rytm pasuje.',
        'Play someone’s name without words. Everyone whose name fits the rhythm stands up and waves.',
      ],
    ],
    coaching: [
      [
        'Gdy dziecko się waha, graj puls dalej i zaproś je na następne „raz”.',
        'If a child hesitates, keep the pulse going and invite them in on the next “one”.',
      ],
      [
        'Zachowaj naturalny akcent imienia, tak jak woła się je na podwórku.',
        'Keep the natural stress of a name, the way it is called in the playground.',
      ],
    ],
    easier: [
      [
        'Klaszcz imię razem z dzieckiem, powoli i bez liczenia.',
        'Clap the name together with the child, slowly and without counting.',
      ],
    ],
    harder: [
      [
        'Połowa kręgu trzyma puls na kolanach, a druga połowa klaszcze imiona.',
        'Half the circle keeps the pulse on their knees while the other half claps the names.',
      ],
      [
        'Połączcie cztery imiona w jeden rytm i wyklaszczcie go bez mówienia.',
        'Join four names into one rhythm and clap it without speaking.',
      ],
    ],
    mistakes: [
      [
        'Grupa przyspiesza z każdym imieniem – wstaw jeden takt samego pulsu.',
        'The group speeds up with every name – put in one bar of pulse alone.',
      ],
      [
        'Klaśnięć jest więcej niż sylab – najpierw powiedzcie imię, potem dodajcie ręce.',
        'There are more claps than syllables – say the name first, then add the hands.',
      ],
    ],
    safety: [
      [
        'Graj cicho i trzymaj bębenek z dala od uszu dzieci; nikt nie klaszcze przy głowie sąsiada.',
        'Play softly and keep the drum away from the children’s ears; nobody claps beside a neighbour’s head.',
      ],
    ],
    equipment: [drum, gear.cushions],
    diagram: [
      ellipseFormation(8, 50, 58, 22),
      leaderAt(50, 58),
      textAt(50, 16, 'Puls: 1-2-3-4', 'Pulse: 1-2-3-4'),
      pointArrow('move', [50, 54], [50, 40]),
    ],
  }),

  drill('intro', 'mapa-dzwiekow', {
    numbers: { age: [6, 99], minutes: [8, 12], players: [4, 30], levels: 'bia', intensity: 1 },
    tags: 'sluchanie skupienie dzwieki cisza',
    familySafe: true,
    title: ['Mapa dźwięków: minuta ciszy', 'Sound map: a minute of quiet'],
    summary: [
      'Przez minutę słuchamy otoczenia, a potem rysujemy, skąd dochodził każdy dźwięk – grupa skupia się i nastawia uszy na lekcję.',
      'We listen to our surroundings for a minute, then draw where each sound came from – the group settles and tunes its ears for the lesson.',
    ],
    setup: [
      'Uczestnicy siedzą w szerokim kręgu, każdy z kartką i ołówkiem na podłodze przed sobą. Uchyl okno lub drzwi na korytarz.',
      'Everyone sits in a wide circle with paper and a pencil on the floor in front of them. Open a window or the corridor door a little.',
    ],
    steps: [
      [
        'Pokaż na wzorze pośrodku kręgu: kropka z napisem „ja” to słuchacz, a góra kartki to wszystko, co przed nim.',
        'Show a sample in the middle of the circle: a dot marked “me” is the listener, and the top of the page is whatever lies ahead.',
      ],
      [
        'Każdy stawia swoją kropkę, odkłada ołówek i zamyka oczy. Odmierz minutę zupełnej ciszy.',
        'Everyone draws their own dot, puts the pencil down and closes their eyes. Time one minute of complete silence.',
      ],
      [
        'Uczestnicy rysują usłyszane dźwięki tam, skąd dochodziły: długie linią, krótkie kropką, głośne grubiej.',
        'They draw each sound where it came from: long ones as lines, short ones as dots, loud ones thicker.',
      ],
      [
        'Sąsiedzi porównują mapy i szukają dźwięku, który wychwyciło tylko jedno z nich.',
        'Neighbours compare maps and look for a sound that only one of them caught.',
      ],
      [
        'Wybierzcie dźwięk najwyższy, najniższy i najcichszy, po czym spróbujcie naśladować je głosem.',
        'Choose the highest, the lowest and the quietest sound, then try to imitate them with your voices.',
      ],
    ],
    coaching: [
      [
        'Słuchaj razem z grupą, bez chodzenia po sali i bez uciszania.',
        'Listen with the group, without walking about or shushing.',
      ],
      [
        'Pytaj nie tylko „co to było?”, ale też „jak to brzmiało?”.',
        'Ask not only “what was it?” but also “what did it sound like?”',
      ],
    ],
    easier: [
      [
        'Słuchajcie 30 sekund i tylko pokażcie ręką, skąd dobiegał dźwięk.',
        'Listen for 30 seconds and simply point to where a sound came from.',
      ],
    ],
    harder: [
      [
        'Czteroosobowa grupa wykonuje jedną mapę jak partyturę, głosem i szmerami.',
        'A group of four performs one map as a score, with voices and rustling sounds.',
      ],
    ],
    mistakes: [
      [
        'Ktoś celowo hałasuje – daj mu stoper i rolę strażnika ciszy.',
        'Someone makes noises on purpose – give them the stopwatch and the job of guarding the silence.',
      ],
    ],
    safety: [
      [
        'Nie zaskakuj nagłym hałasem osób z zamkniętymi oczami; kto woli, może patrzeć w podłogę.',
        'Never startle people whose eyes are closed with a sudden noise; anyone who prefers may look at the floor.',
      ],
    ],
    equipment: [['kartki i ołówki', 'paper and pencils'], gear.stopwatch],
    diagram: [
      ellipseFormation(8, 50, 58, 24, 'neutral'),
      textAt(50, 16, '1 minuta ciszy', '1 minute of silence'),
      itemAt('card', 50, 58),
      textAt(50, 70, 'Środek kartki = ja', 'Centre of page = me'),
    ],
  }),

  drill('intro', 'poznajemy-instrumenty-trzy-stacje', {
    numbers: { age: [6, 14], minutes: [14, 20], players: [6, 18], levels: 'bi', intensity: 2 },
    tags: 'instrumenty stacje odkrywanie dzwiek',
    title: ['Poznajemy instrumenty: trzy stacje', 'Meet the instruments: three stations'],
    summary: [
      'Małe zespoły próbują strun, klawiszy i perkusji, żeby sprawdzić, co w instrumencie drga i od czego zależy wysokość dźwięku.',
      'Small teams try strings, keys and percussion to find out what vibrates in an instrument and what makes a sound higher or lower.',
    ],
    setup: [
      'Trzy stacje jak najdalej od siebie: struny, klawisze, perkusja. Każdy z trzech zespołów zaczyna przy innej i odlicza, kto gra jako 1, 2, 3…',
      'Three stations as far apart as possible: strings, keys, percussion. Each of three teams starts at a different one and numbers off to play 1, 2, 3…',
    ],
    steps: [
      [
        'Zadaj dwa pytania na całą drogę: „Co tu drga?” i „Jak zagrać wyżej?”. Podniesiona ręka oznacza ciszę i zmianę stacji co 4 minuty.',
        'Set two questions for the tour: “What vibrates here?” and “How do I play higher?” A raised hand means silence and a move, every 4 minutes.',
      ],
      [
        'Przy strunach dzieci szarpią strunę grubą i cienką, patrzą, jak drga, a potem skracają ją, dociskając palcem przy progu.',
        'At the strings, children pluck a thick and a thin string, watch it vibrate, then shorten it by pressing behind a fret.',
      ],
      [
        'Przy klawiszach grają od lewej do prawej. W pianinie pokaż młoteczki i struny, w keyboardzie – drgający głośnik.',
        'At the keys they play from left to right. Show the hammers and strings of a piano, or the vibrating speaker of a keyboard.',
      ],
      [
        'Przy perkusji porównują duży i mały bębenek oraz długą i krótką sztabkę, a dźwięk gaszą dotknięciem dłoni.',
        'At the percussion they compare a large and a small drum and a long and a short bar, and stop the sound with a touch.',
      ],
      [
        'Zbierzcie wnioski: dźwięk bierze się z drgań, a to, co krótsze lub mocniej napięte, brzmi wyżej.',
        'Pool the findings: sound comes from vibration, and whatever is shorter or tighter sounds higher.',
      ],
    ],
    coaching: [
      [
        'Przed każdą próbą poproś o przewidywanie: zabrzmi wyżej czy niżej?',
        'Ask for a prediction before each try: will it sound higher or lower?',
      ],
      [
        'Przy stacji gra jedna osoba naraz, po pół minuty; reszta patrzy z bliska.',
        'One person plays at a time, for half a minute; the rest watch closely.',
      ],
    ],
    easier: [
      [
        'Obejdźcie stacje całą grupą, szukając głosu niedźwiedzia i głosu ptaszka.',
        'Tour the stations as one group, looking for a bear’s voice and a bird’s voice.',
      ],
    ],
    harder: [
      [
        'Na strunie, klawiszach i sztabkach zespół szuka ze słuchu tego samego dźwięku.',
        'The team finds the same note by ear on a string, on the keys and on the bars.',
      ],
    ],
    mistakes: [
      [
        'Dzieci mylą „wyżej” z „głośniej” – zagraj wysoki dźwięk cicho, a niski głośno.',
        'Children confuse “higher” with “louder” – play a high note softly and a low one loudly.',
      ],
    ],
    safety: [
      [
        'Instrumenty podajemy oburącz i nie kręcimy kluczami, bo struna może pęknąć. Klapy pianina otwiera tylko dorosły.',
        'Hand instruments over with both hands and leave the tuning pegs alone, as a string can snap. Only an adult opens the piano’s lids.',
      ],
    ],
    equipment: [guitar, piano, ['duży i mały bębenek, dzwonki', 'large and small drums, glockenspiel'], gear.stopwatch],
    surface: 'stations',
    diagram: [
      [5, 37, 70].map((x) => rectZone(x, 15, 25, 40)),
      itemsAt('instrument', [17, 35], [50, 35], [82, 35]),
      textAt(17, 10, 'Struny', 'Strings'),
      textAt(50, 10, 'Klawisze', 'Keys'),
      textAt(82, 10, 'Perkusja', 'Percussion'),
      pointArrow('move', [30, 70], [50, 70], [70, 70]),
      numberedPlayersAt('A', [10, 62], [18, 62], [26, 62]),
    ],
  }),

  drill('intro', 'pszczola-i-balon-oddech', {
    numbers: { age: [5, 99], minutes: [5, 8], players: [1, 30], levels: 'bi', intensity: 1 },
    tags: 'oddech spiew przepona glos',
    familySafe: true,
    title: ['Pszczoła i balon: oddech śpiewaka', 'The bee and the balloon: a singer’s breath'],
    summary: [
      'Brzuch rośnie jak balon, a powietrze uchodzi równym bzyczeniem – tak powstaje spokojny, długi wydech potrzebny do śpiewania.',
      'The tummy swells like a balloon and the air leaves in an even buzz – this builds the long, calm out-breath that singing needs.',
    ],
    setup: [
      'Wszyscy stoją w przewietrzonej sali, stopy na szerokość bioder, kolana luźne. Jedna dłoń leży na brzuchu, druga na dolnych żebrach.',
      'Everyone stands in an aired room, feet hip-width apart and knees loose. One hand rests on the tummy, the other on the lower ribs.',
    ],
    steps: [
      [
        'Wypuśćcie powietrze i weźcie cichy wdech nosem, jak przy wąchaniu kwiatu. Poczujcie, że obie dłonie się odsuwają.',
        'Breathe out, then take a quiet breath through the nose as if smelling a flower. Feel both hands move outwards.',
      ],
      [
        '„Balon”: wdech na trzy, a potem równe „sss” na sześć, jakby powietrze uchodziło przez dziurkę. Trzy razy.',
        '“Balloon”: breathe in for three, then hiss an even “sss” for six, as if through a pinhole. Do it three times.',
      ],
      [
        'Opuśćcie ręce i przez chwilę oddychajcie zwyczajnie, lekko krążąc barkami.',
        'Drop your arms and breathe normally for a moment, gently rolling your shoulders.',
      ],
      [
        '„Pszczoła”: bzyczcie „zzz” na jednym wygodnym dźwięku, a palec leci równo i ląduje na kwiatku, zanim zabraknie tchu.',
        '“Bee”: buzz “zzz” on one comfortable note while a finger flies level and lands on a flower before the breath runs out.',
      ],
      [
        'Zamieńcie „zzz” w „zzza” i na takim samym oddechu zaśpiewajcie pierwszy wers znanej piosenki.',
        'Open “zzz” into “zzzah”, then sing the first line of a familiar song on the same kind of breath.',
      ],
    ],
    coaching: [
      [
        'Słuchaj, czy syk jest tak samo głośny na początku i na końcu.',
        'Listen for a hiss that is as loud at the end as at the start.',
      ],
      [
        'Nie urządzaj zawodów na najdłuższy wydech, bo zaciskają gardło.',
        'Hold no contest for the longest breath: it tightens the throat.',
      ],
    ],
    easier: [
      [
        'Ćwiczcie na leżąco, z wydechem na cztery; brzuch unosi się wtedy sam.',
        'Practise lying down, breathing out for four; the tummy then rises by itself.',
      ],
    ],
    harder: [
      [
        'Wydłużajcie wydech do 8, 10 i 12, a pszczoła niech zbliża się i oddala: głośniej, ciszej.',
        'Stretch the out-breath to 8, 10 and 12, and let the bee come and go: louder, then softer.',
      ],
    ],
    mistakes: [
      [
        'Barki unoszą się przy wdechu – poproś o mniejszy wdech, „do kieszeni”.',
        'The shoulders rise on the in-breath – ask for a smaller breath, “into the pockets”.',
      ],
      [
        'Całe powietrze ucieka od razu – niech syk będzie cienki jak nitka.',
        'All the air escapes at once – ask for a hiss as thin as a thread.',
      ],
    ],
    safety: [
      [
        'Nie wstrzymujemy oddechu. Kto poczuje zawrót głowy lub duszność, siada i oddycha zwyczajnie; przy astmie skróć wydechy.',
        'Nobody holds their breath. Anyone dizzy or short of breath sits down and breathes normally; with asthma, keep out-breaths short.',
      ],
    ],
    equipment: [nothingNeeded('wystarczy własny oddech', 'just your own breath')],
    diagram: null,
  }),

  drill('warmup', 'perkusja-ciala', {
    numbers: { age: [5, 99], minutes: [6, 10], players: [4, 24], levels: 'bia', intensity: 3 },
    tags: 'perkusja-ciala rytm rozgrzewka koordynacja',
    familySafe: true,
    title: ['Perkusja ciała', 'Body percussion'],
    summary: [
      'Tupnięcie, klepnięcie w uda, klaśnięcie i pstryknięcie tworzą takt, z którego znikają dźwięki – ciało się rozgrzewa i uczy liczyć pauzy.',
      'A stamp, a thigh pat, a clap and a click make a bar from which sounds then vanish – the body warms up and learns to count rests.',
    ],
    setup: [
      'Rzędy A i B stoją jeden za drugim, z przejściem pośrodku i miejscem na rozłożenie rąk. Prowadzący (N) staje przodem do grupy.',
      'Rows A and B stand one behind the other, with an aisle in the middle and room to spread their arms. The leader (N) faces the group.',
    ],
    steps: [
      [
        'Pokaż cztery brzmienia od dołu do góry: tupnięcie, uda, klaśnięcie, pstryknięcie. Każde powtórzcie osiem razy.',
        'Show four sounds from the floor up: stamp, thigh pat, clap, finger click. Repeat each eight times.',
      ],
      [
        'Złóżcie je w takt na cztery, po jednym na miarę, i grajcie w kółko, mówiąc: „tup, uda, klaśnij, pstryk”.',
        'Join them into a bar of four, one to a beat, and loop it while saying “stamp, pat, clap, click”.',
      ],
      [
        'Zamień trzecią miarę na pauzę: zamiast klasnąć, bezgłośnie rozłóżcie dłonie. Potem przenieś pauzę na inną miarę.',
        'Turn the third beat into a rest: instead of clapping, open your hands silently. Then move the rest to another beat.',
      ],
      [
        'Podejdź do grupy i rozdziel takt: rząd A gra miary 1 i 2, rząd B miary 3 i 4. Po ośmiu taktach zmiana.',
        'Step up to the group and split the bar: row A plays beats 1 and 2, row B beats 3 and 4. Swap after eight bars.',
      ],
      [
        'Zagrajcie razem cztery takty coraz głośniej i skończcie jednym wspólnym tupnięciem na „raz”.',
        'Play four bars together, growing louder, and end with a single stamp on “one”.',
      ],
    ],
    coaching: [
      [
        'Dawaj pauzie ruch, bo bez niego grupa zawsze ją skraca.',
        'Give the rest a movement; without one a group always cuts it short.',
      ],
      [
        'Zmiany zapowiadaj takt wcześniej, nie przerywając gry.',
        'Announce changes a bar ahead, without stopping the pattern.',
      ],
    ],
    easier: [
      [
        'Zostańcie przy udach i klaśnięciu; kto nie umie pstrykać, kląska językiem.',
        'Keep to pats and claps; anyone who cannot click their fingers clicks their tongue.',
      ],
    ],
    harder: [
      [
        'Na drugą miarę grajcie dwie ósemki, a rząd B niech wejdzie w kanonie dwie miary później.',
        'Play two quavers on beat two, and bring row B in two beats later as a canon.',
      ],
    ],
    mistakes: [
      [
        'Głośniej znaczy od razu szybciej – licz na głos i zmniejsz ruchy.',
        'Louder at once becomes faster – count aloud and make the movements smaller.',
      ],
      [
        'Dzieci gubią kolejność – przypomnij, że dźwięk jedzie windą od stóp w górę.',
        'Children lose the order – remind them that the sound takes a lift from the feet up.',
      ],
    ],
    safety: [
      [
        'Tupiemy lekko, na ugiętych kolanach, i klepiemy tylko własne ciało; skóra nie powinna piec.',
        'Stamp lightly with soft knees and pat only your own body; the skin should not sting.',
      ],
    ],
    equipment: [nothingNeeded('wystarczy własne ciało', 'just your own body')],
    diagram: [
      leaderAt(50, 17),
      playersAt('A', ...rowPoints([22, 36, 64, 78], [45])),
      playersAt('B', ...rowPoints([22, 36, 64, 78], [72])),
      textAt(50, 90, 'tup-uda-klaśnij-pstryk', 'stamp-pat-clap-click'),
      pointArrow('move', [50, 22], [50, 38]),
    ],
  }),

  drill('warmup', 'echo-rytmiczne', {
    numbers: { age: [4, 99], minutes: [6, 10], players: [3, 24], levels: 'bia', intensity: 2 },
    tags: 'echo rytm sluch pamiec',
    familySafe: true,
    title: ['Echo rytmiczne', 'Rhythm echo'],
    summary: [
      'Prowadzący gra jeden takt, grupa natychmiast go powtarza, a potem rytmy zadają sami uczestnicy – ćwiczy się pamięć słuchowa i odwaga.',
      'The leader plays one bar, the group plays it straight back, and then the participants set the rhythms – training aural memory and nerve.',
    ],
    setup: [
      'Grupa siedzi w półkolu, prowadzący (N) naprzeciw niej z bębenkiem. Klawesy czekają na osobę, która przejmie prowadzenie.',
      'The group sits in a semicircle facing the leader (N), who has a drum. The claves wait for whoever takes over the lead.',
    ],
    steps: [
      [
        'Umów dwa znaki: dłoń przy uchu to „słuchaj”, skinienie w stronę grupy to „teraz wy”.',
        'Agree two signs: a hand by the ear means “listen” and a nod towards the group means “your turn”.',
      ],
      [
        'Zagraj cztery równe ćwierćnuty; grupa wyklaskuje je w następnym takcie, bez chwili przerwy.',
        'Play four even crotchets; the group claps them back in the next bar without a gap.',
      ],
      [
        'Podaj 6–8 rytmów, zmieniając po jednej rzeczy: dodaj dwie ósemki, potem pauzę, potem zagraj cicho.',
        'Give 6–8 rhythms, changing one thing at a time: add two quavers, then a rest, then play softly.',
      ],
      [
        'Trzy kolejne rytmy uczestnicy powtarzają z zamkniętymi oczami, polegając tylko na słuchu.',
        'The group echoes the next three rhythms with eyes closed, relying on the ear alone.',
      ],
      [
        'Ochotnicy kolejno biorą klawesy i zadają po dwa własne takty, a ty cicho podtrzymujesz puls.',
        'Volunteers take the claves in turn and set two bars of their own while you quietly keep the pulse.',
      ],
    ],
    coaching: [
      [
        'Gdy echo się rozsypie, zagraj ten sam rytm jeszcze raz, bez komentarza.',
        'If the echo falls apart, play the same rhythm again without comment.',
      ],
      [
        'Nie graj razem z echem, bo nie usłyszysz, co grupa zapamiętała.',
        'Do not play along with the echo, or you will not hear what the group retained.',
      ],
    ],
    easier: [
      [
        'Podkładaj pod rytm słowa, np. „kot, kot, ma-ły kot”.',
        'Put words to the rhythm, e.g. “cat, cat, lit-tle cat”.',
      ],
    ],
    harder: [
      [
        'Podawaj po dwa takty z synkopą albo graj nowy takt, gdy grupa powtarza jeszcze poprzedni.',
        'Give two bars with syncopation, or play a new bar while the group is still echoing the last.',
      ],
    ],
    mistakes: [
      [
        'Echo wchodzi przed końcem taktu – na czas słuchania dłonie leżą na kolanach.',
        'The echo starts before the bar is over – hands stay on knees while listening.',
      ],
      [
        'Rytm ochotnika nie ma końca – odliczaj mu cztery miary na palcach.',
        'A volunteer’s rhythm never ends – count the four beats for them on your fingers.',
      ],
    ],
    safety: [
      [
        'Klawesy podajemy z ręki do ręki i gramy nimi na wysokości pasa, z dala od uszu i cudzych palców.',
        'Pass the claves from hand to hand and play them at waist height, away from ears and other people’s fingers.',
      ],
    ],
    equipment: [drum, claves],
    diagram: [
      leaderAt(50, 18),
      playersAt('A', [22, 60], [34, 68], [46, 72], [58, 72], [70, 68], [82, 60]),
      pointArrow('pass', [46, 26], [34, 52]),
      pointArrow('pass', [64, 52], [54, 26]),
    ],
  }),

  drill('warmup', 'rozgrzewka-glosu-syreny', {
    numbers: { age: [7, 99], minutes: [6, 10], players: [1, 30], levels: 'bia', intensity: 2 },
    tags: 'glos spiew rozgrzewka syreny',
    familySafe: true,
    title: ['Rozgrzewka głosu: syreny', 'Vocal warm-up: sirens'],
    summary: [
      'Od parskania wargami przez łagodne ślizgi do pięciu dźwięków gamy – głos budzi się bez wysiłku i jest gotowy do śpiewu.',
      'From lip trills through gentle slides to five notes of the scale – the voice wakes without effort and is ready to sing.',
    ],
    setup: [
      'Śpiewający stoją swobodnie i widzą prowadzącego, który podaje dźwięki z klawiatury. Zaczynacie cicho, w środku skali głosu.',
      'The singers stand at ease in sight of the leader, who gives notes from a keyboard. Begin softly, in the middle of the range.',
    ],
    steps: [
      [
        'Przeciągnijcie się, rozmasujcie policzki przy zawiasach żuchwy i dwa razy szeroko ziewnijcie.',
        'Stretch, massage your cheeks at the hinge of the jaw and give two wide yawns.',
      ],
      [
        '„Motorek”: parskajcie luźnymi wargami „brrr”, najpierw samym powietrzem, potem z dźwiękiem, cztery razy po 5 sekund.',
        '“Motorbike”: trill loose lips on “brrr”, first on air alone and then with a note, four times for 5 seconds.',
      ],
      [
        '„Syrena”: na „u” płyńcie głosem w górę i w dół za ręką prowadzącego. Każda z pięciu fal jest trochę szersza.',
        '“Siren”: slide up and down on “oo”, following the leader’s hand. Each of five waves is a little wider.',
      ],
      [
        'Zaśpiewajcie na „mi” stopnie 1-2-3-4-5-4-3-2-1 od C razkreślnego i przenoście je co pół tonu, aż zaczniecie od F.',
        'Sing degrees 1-2-3-4-5-4-3-2-1 on “mee” from middle C, moving up by semitones until you start on F.',
      ],
      [
        'Wróćcie w dół na „ma”, śpiewając 5-3-1, i zakończcie swobodnym westchnieniem.',
        'Come back down singing 5-3-1 on “mah”, and finish with an easy sigh.',
      ],
    ],
    coaching: [
      [
        'Im wyżej, tym lżej: jeśli głos się łamie, proś o cichszą syrenę, nie mocniejszą.',
        'The higher, the lighter: if a voice cracks, ask for a softer siren, not a stronger one.',
      ],
      [
        'Głosy męskie śpiewają oktawę niżej, a w czasie mutacji tylko tam, gdzie wygodnie.',
        'Men sing an octave lower, and changing voices only where it feels comfortable.',
      ],
    ],
    easier: [
      [
        'Zamiast parskać, mruczcie „www”, a gamę skróćcie do 1-2-3-2-1.',
        'Buzz on “vvv” instead of the lip trill, and shorten the scale to 1-2-3-2-1.',
      ],
    ],
    harder: [
      [
        'Dodaj pasaż 1-3-5-8-5-3-1 na jednym oddechu, raz legato, raz staccato.',
        'Add the arpeggio 1-3-5-8-5-3-1 on one breath, once legato and once staccato.',
      ],
    ],
    mistakes: [
      [
        'Broda wędruje w górę za dźwiękiem – patrzcie na wprost i lekko ugnijcie kolana.',
        'The chin follows the note upwards – look straight ahead and soften the knees.',
      ],
      [
        'Syrena przechodzi w pisk – niech jedzie daleko, na drugim końcu miasta.',
        'The siren turns into a shriek – make it far away, on the other side of town.',
      ],
    ],
    safety: [
      [
        'Drapanie lub ból gardła to znak, by przerwać i napić się wody. Kto ma chrypkę, dziś tylko słucha.',
        'A scratchy or sore throat is the sign to stop and drink water. Anyone who is hoarse only listens today.',
      ],
    ],
    equipment: [piano],
    diagram: null,
  }),

  drill('warmup', 'pajaki-i-palce', {
    numbers: { age: [6, 99], minutes: [5, 8], players: [1, 20], levels: 'bi', intensity: 1 },
    tags: 'palce pianino gitara technika',
    familySafe: true,
    title: ['Pająki: rozgrzewka palców', 'Spiders: a finger warm-up'],
    summary: [
      'Dłoń zamienia się w pająka, który stuka i spaceruje po blacie – palce ruszają się równo i bez napięcia, zanim dotkną klawiszy lub strun.',
      'The hand becomes a spider that taps and walks on the table – the fingers move evenly and without tension before they touch keys or strings.',
    ],
    setup: [
      'Każdy siedzi przy stole lub zamkniętej klapie pianina, z przedramionami na wysokości blatu. Liczymy jak pianiści: kciuk to 1, mały palec to 5.',
      'Everyone sits at a table or a closed piano lid, forearms level with the top. We count as pianists do: the thumb is 1, the little finger 5.',
    ],
    steps: [
      [
        'Potrzyjcie dłonie, aż będą ciepłe, i strząśnijcie z nich niewidzialne krople wody.',
        'Rub your hands until they are warm, then shake off invisible drops of water.',
      ],
      [
        'Obejmijcie luźno piłeczkę, wysuńcie ją i postawcie tak zaokrągloną dłoń na opuszkach: to pająk.',
        'Cup a small ball loosely, slip it out and stand the rounded hand on its fingertips: that is the spider.',
      ],
      [
        'Pająk stuka nogami 1-2-3-4-5-4-3-2-1, jedną na uderzenie, w tempie 60 na minutę. Po dwa razy każdą ręką.',
        'The spider taps 1-2-3-4-5-4-3-2-1, one leg to a beat, at 60 beats per minute. Do it twice with each hand.',
      ],
      [
        'Pająk idzie drobnymi krokami w przód i wraca; u gitarzystów lewa dłoń spaceruje po prawym przedramieniu jak po gryfie.',
        'The spider walks forwards and back in tiny steps; guitarists walk the left hand along the right forearm as if along the fretboard.',
      ],
      [
        'Wywołuj numery w dowolnej kolejności, np. 1-3-2-4, a na koniec niech ręce zwisną luźno na 10 sekund.',
        'Call numbers in any order, e.g. 1-3-2-4, and finally let the arms hang loose for 10 seconds.',
      ],
    ],
    coaching: [
      [
        'Czwarty palec z natury unosi się najmniej; wystarczy mu kilka milimetrów.',
        'The fourth finger naturally lifts least; a few millimetres are enough.',
      ],
      [
        'Patrz na barki i szczękę, bo tam najpierw widać napięcie.',
        'Watch the shoulders and jaw, where tension shows first.',
      ],
    ],
    easier: [
      [
        'Dotykajcie kciukiem kolejnych opuszek, jedną ręką i bez metronomu.',
        'Touch the thumb to each fingertip in turn, with one hand and no metronome.',
      ],
    ],
    harder: [
      [
        'Obie ręce stukają naraz: prawa od kciuka, lewa od małego palca, po dwa stuknięcia na miarę.',
        'Both hands tap at once, the right from the thumb and the left from the little finger, two taps to a beat.',
      ],
    ],
    mistakes: [
      [
        'Pająk kładzie się na brzuchu – wsuń na chwilę piłeczkę pod dłoń.',
        'The spider sinks on to its belly – slip the ball back under the hand for a moment.',
      ],
      [
        'Palce wciskają się w blat – stukanie ma być ledwo słyszalne.',
        'The fingers press into the table – the taps should be barely audible.',
      ],
    ],
    safety: [
      [
        'Nie odginamy palców drugą ręką. Ból lub mrowienie w dłoni czy nadgarstku kończy ćwiczenie.',
        'Never bend fingers back with the other hand. Pain or tingling in the hand or wrist ends the exercise.',
      ],
    ],
    equipment: [['małe miękkie piłeczki', 'small soft balls'], metronome],
    diagram: null,
  }),

  drill('practice', 'karty-rytmow-ta-i-ti-ti', {
    numbers: { age: [6, 12], minutes: [12, 18], players: [4, 20], levels: 'bi', intensity: 2 },
    tags: 'rytm nuty karty czytanie',
    title: ['Karty rytmów: ta i ti-ti', 'Rhythm cards: ta and ti-ti'],
    summary: [
      'Dzieci czytają i układają takty z kart, na których ćwierćnuta to „ta”, a dwie ósemki to „ti-ti” – pierwszy krok od słuchania do zapisu.',
      'Children read and build bars from cards on which a crotchet is “ta” and two quavers are “ti-ti” – a first step from hearing to notation.',
    ],
    setup: [
      'Cztery duże karty leżą w rzędzie na miejscach 1–4; jedna karta to jedna miara. Dzieci siedzą po tej samej stronie, by czytać od lewej.',
      'Four large cards lie in a row in places 1–4; one card is one beat. The children all sit on one side, so that they read from the left.',
    ],
    steps: [
      [
        'Graj puls na bębenku. Pokaż ćwierćnutę: „ta”, jedno klaśnięcie; potem dwie ósemki: „ti-ti”, dwa w tym samym czasie.',
        'Play a pulse on the drum. Show a crotchet: “ta”, one clap; then two quavers: “ti-ti”, two claps in the same time.',
      ],
      [
        'Ułóż „ta, ta, ti-ti, ta”. Wskazuj karty równo z pulsem, a dzieci najpierw mówią rytm, potem mówią i klaszczą.',
        'Lay out “ta, ta, ti-ti, ta”. Point to the cards in time while the children first say the rhythm, then say and clap it.',
      ],
      [
        'Dzieci zamykają oczy, ty wymieniasz jedną kartę. Wskazują, która to, i czytają nowy takt.',
        'The children close their eyes while you change one card. They spot which, and read the new bar.',
      ],
      [
        'Pary układają własny takt z małych kart, ćwiczą go, a potem czytają takt sąsiadów.',
        'Pairs build a bar of their own from small cards, practise it, then read their neighbours’ bar.',
      ],
      [
        'Wyklaszcz trzy razy takt, którego nie pokazujesz; pary układają go ze słuchu i sprawdzają, mówiąc sylaby.',
        'Clap a hidden bar three times; pairs build it by ear and check it by saying the syllables.',
      ],
    ],
    coaching: [
      [
        'Przed każdym czytaniem odlicz pełny takt, żeby wszyscy znali tempo.',
        'Count a full bar before each reading so that everyone has the tempo.',
      ],
      [
        'Wskazuj kartę raz, także przy „ti-ti”: twoja ręka pokazuje puls, nie rytm.',
        'Point once per card, even for “ti-ti”: your hand shows the pulse, not the rhythm.',
      ],
    ],
    easier: [
      [
        'Dodaj do nut obrazki: „kot” dla ćwierćnuty i „mysz-ka” dla ósemek.',
        'Add pictures to the notes: “cat” for the crotchet and “mon-key” for the quavers.',
      ],
    ],
    harder: [
      [
        'Dołóż kartę z pauzą ćwierćnutową i czytajcie dwa takty, tupiąc przy tym puls.',
        'Add a crotchet rest card and read two bars while stamping the pulse.',
      ],
    ],
    mistakes: [
      [
        '„Ti-ti” trwa dwie miary – maszerujcie i zmieśćcie obie sylaby w jednym kroku.',
        '“Ti-ti” takes two beats – march, and fit both syllables into one step.',
      ],
      [
        'Po czwartej karcie grupa staje – przenoś rękę od razu na pierwszą.',
        'The group stops after the fourth card – carry your hand straight back to the first.',
      ],
    ],
    safety: [
      [
        'Laminowane karty są śliskie: obchodzimy je bokiem, a przed marszem zbieramy z podłogi.',
        'Laminated cards are slippery: walk round them, and pick them up before any marching.',
      ],
    ],
    equipment: [
      ['duże karty z nutami', 'large note cards'],
      ['zestawy małych kart dla par', 'sets of small cards for pairs'],
      drum,
    ],
    diagram: [
      itemsAt('card', ...rowPoints([28, 42, 56, 70], [40])),
      numbersAt(...rowPoints([28, 42, 56, 70], [52])),
      textAt(28, 30, 'ta'),
      textAt(42, 30, 'ta'),
      textAt(56, 30, 'ti-ti'),
      textAt(70, 30, 'ta'),
      playersAt('A', ...rowPoints([30, 50, 70], [78])),
    ],
  }),

  drill('practice', 'piec-palcow-c-g', {
    numbers: { age: [6, 14], minutes: [10, 15], players: [1, 2], levels: 'b', intensity: 2 },
    tags: 'pianino palce melodia technika',
    title: ['Pięć palców: od C do G', 'Five fingers: from C to G'],
    summary: [
      'Każdy palec prawej ręki dostaje swój klawisz, a z pięciu równych dźwięków powstaje pierwsza melodia.',
      'Each finger of the right hand gets a key of its own, and five even notes grow into a first tune.',
    ],
    setup: [
      'Uczeń (U) siedzi na wprost środka klawiatury, z łokciami na wysokości klawiszy i podpartymi stopami. Nauczyciel (N) jest po jego prawej.',
      'The student (U) sits at the middle of the keyboard, elbows level with the keys and feet supported. The teacher (N) is on their right.',
    ],
    steps: [
      [
        'Ponumerujcie palce od kciuka (1) do małego (5) i znajdźcie środkowe C: biały klawisz tuż na lewo od dwóch czarnych.',
        'Number the fingers from thumb (1) to little finger (5) and find middle C: the white key just left of two black ones.',
      ],
      [
        'Uczeń kładzie zaokrąglone palce prawej ręki na C, D, E, F, G i każdym gra cztery razy, mówiąc nazwę dźwięku.',
        'The student rests curved right-hand fingers on C, D, E, F, G and plays each four times, naming the note.',
      ],
      [
        'Gra 1-2-3-4-5-4-3-2-1 w tempie 60 uderzeń na minutę; klawisz wraca w górę, gdy następny idzie w dół.',
        'They play 1-2-3-4-5-4-3-2-1 at 60 beats per minute; each key comes up as the next goes down.',
      ],
      [
        'Naucz po kawałku melodii 1-2-3-1, 3-4-5, 5-4-3-2, 3-2-1; odcinki z trzech nut kończą się dłuższą nutą.',
        'Teach the tune 1-2-3-1, 3-4-5, 5-4-3-2, 3-2-1 piece by piece; the three-note groups end on a longer note.',
      ],
      [
        'Uczeń gra całość, a ty dodajesz w basie C i G. Jeśli jest drugi uczeń, śpiewa numery palców i potem się zamieniają.',
        'The student plays it all while you add a low C and G. A second student, if there is one, sings the finger numbers; then they swap.',
      ],
    ],
    coaching: [
      [
        'Kciuk gra bokiem opuszki, a nadgarstek zostaje w linii przedramienia.',
        'The thumb plays on the side of its tip, and the wrist stays in line with the forearm.',
      ],
      [
        'Pytaj ucznia, który dźwięk był za głośny albo za cichy; niech sam to usłyszy.',
        'Ask which note was too loud or too soft; let the student hear it for themselves.',
      ],
    ],
    easier: [
      [
        'Grajcie tylko palcami 1-2-3 na C, D i E, bez metronomu.',
        'Play only fingers 1-2-3 on C, D and E, without the metronome.',
      ],
    ],
    harder: [
      [
        'Tę samą melodię gra lewa ręka oktawę niżej, z piątym palcem na C i kciukiem na G.',
        'The left hand plays the same tune an octave lower, with finger 5 on C and the thumb on G.',
      ],
    ],
    mistakes: [
      [
        'Kciuk zwisa poza klawiaturą – przesuń dłoń bliżej czarnych klawiszy.',
        'The thumb hangs off the keyboard – move the hand closer to the black keys.',
      ],
      [
        'Palce 4 i 5 grają naraz – ćwiczcie wolno samo 3-4-5-4.',
        'Fingers 4 and 5 go down together – practise just 3-4-5-4, slowly.',
      ],
    ],
    safety: [
      [
        'Co 3–4 minuty opuśćcie i rozluźnijcie ręce. Sprawdź, czy klapa pianina nie może opaść na palce.',
        'Drop and loosen the arms every 3–4 minutes. Check that the piano lid cannot fall on the fingers.',
      ],
    ],
    equipment: [piano, ['regulowany stołek z podnóżkiem', 'adjustable stool and footrest'], metronome],
    diagram: [
      itemAt('instrument', 50, 62),
      itemAt('chair', 50, 85),
      playerAt(50, 80, 'A', 'U'),
      leaderAt(72, 78),
      textAt(50, 50, 'C D E F G'),
      pointArrow('move', [36, 68], [64, 68]),
    ],
  }),

  drill('practice', 'zmiana-akordow-em-am', {
    numbers: { age: [8, 99], minutes: [10, 15], players: [1, 12], levels: 'bi', intensity: 2 },
    tags: 'gitara akordy em am zmiana',
    title: ['Zmiana akordów: Em i Am', 'Changing chords: Em and Am'],
    summary: [
      'Dwa palce przenoszą się razem o jedną strunę, a wskazujący do nich dołącza – ręka zapamiętuje drogę z e-moll do a-moll i nie gubi pulsu.',
      'Two fingers move across one string together and the index joins them – the hand learns the way from E minor to A minor without losing the pulse.',
    ],
    setup: [
      'Każdy siedzi z nastrojoną gitarą i widzi diagramy chwytów. Palce liczymy od wskazującego (1), struny od najcieńszej (1).',
      'Everyone sits with a tuned guitar in sight of the chord charts. Fingers are counted from the index (1), strings from the thinnest (1).',
    ],
    steps: [
      [
        'Złapcie Em: palec 2 na piątej strunie, palec 3 na czwartej, oba na II progu. Sprawdźcie po kolei wszystkie sześć strun.',
        'Make Em: finger 2 on the fifth string and finger 3 on the fourth, both at fret 2. Check all six strings one by one.',
      ],
      [
        'Do Am przenieście oba palce na struny czwartą i trzecią, a palec 1 dołóżcie na drugiej, na I progu. Grajcie od piątej struny.',
        'For Am move both fingers to the fourth and third strings and add finger 1 on the second, at fret 1. Strum from the fifth string.',
      ],
      [
        'Zmieńcie chwyt dziesięć razy bez grania, unosząc palce tylko tuż nad struny.',
        'Change shape ten times without strumming, lifting the fingers only just clear of the strings.',
      ],
      [
        'Przy 60 uderzeniach na minutę grajcie akord na „raz” i zmieniajcie go na „trzy, cztery”. Potem uderzajcie na każdą miarę.',
        'At 60 beats per minute strum on “one” and change during “three, four”. Then strum on every beat.',
      ],
      [
        'Policzcie, ile czystych zmian wychodzi w minutę, i zapiszcie wynik do pobicia za tydzień.',
        'Count how many clean changes you make in a minute, and note the score to beat next week.',
      ],
    ],
    coaching: [
      [
        'Prawa ręka nie czeka na lewą: lepszy niepełny akord niż dziura w pulsie.',
        'The strumming hand never waits: better half a chord than a hole in the pulse.',
      ],
      [
        'Pilnuj, by palce 2 i 3 wędrowały razem, jak sklejone.',
        'See that fingers 2 and 3 travel together, as if glued.',
      ],
    ],
    easier: [
      [
        'Zamiast Am grajcie Asus2: te same dwa palce, bez dokładania pierwszego.',
        'Play Asus2 instead of Am: the same two fingers, without adding the first.',
      ],
    ],
    harder: [
      [
        'Zmieniajcie akord co dwie miary w tempie 80, uderzając ósemkami w dół i w górę.',
        'Change every two beats at 80 beats per minute, strumming quavers down and up.',
      ],
    ],
    mistakes: [
      [
        'Struna brzęczy – przysuń palec tuż do progu, zamiast cisnąć mocniej.',
        'A string buzzes – move the finger right up behind the fret instead of pressing harder.',
      ],
      [
        'W Am pierwsza struna milczy – postaw palec 1 bardziej pionowo, na czubku.',
        'The first string is dead in Am – stand finger 1 more upright, on its tip.',
      ],
    ],
    safety: [
      [
        'Co dwie minuty zdejmijcie rękę z gryfu. Gdy opuszki pieką albo boli nadgarstek, ćwiczcie dalej tylko prawą ręką.',
        'Take the hand off the neck every two minutes. If fingertips burn or the wrist hurts, carry on with the strumming hand only.',
      ],
    ],
    equipment: [['gitary', 'guitars'], ['diagramy chwytów Em i Am', 'chord charts for Em and Am'], metronome],
    diagram: null,
  }),

  drill('practice', 'kanon-w-dwoch-glosach', {
    numbers: { age: [7, 99], minutes: [10, 15], players: [6, 30], levels: 'bi', intensity: 2 },
    tags: 'kanon spiew dwa-glosy sluch',
    title: ['Kanon w dwóch głosach', 'A round in two parts'],
    summary: [
      'Dwie grupy śpiewają tę samą melodię, zaczynając w różnych chwilach – każdy uczy się trzymać swojej partii i słyszeć drugą.',
      'Two groups sing the same tune, starting at different moments – everyone learns to hold their own part while hearing the other.',
    ],
    setup: [
      'Grupy A i B stoją około 2 m od siebie, każda z pewnym śpiewakiem w środku. Prowadzący (N) staje tak, by widziały go obie.',
      'Groups A and B stand about 2 m apart, each with a confident singer in its midst. The leader (N) stands where both can see.',
    ],
    steps: [
      [
        'Podaj dźwięk F i zaśpiewajcie „Panie Janie” jednym głosem, aż melodia będzie pewna bez twojej pomocy.',
        'Give the note F and sing “Frère Jacques” in unison until the tune is secure without your help.',
      ],
      [
        'Dodajcie po jednym geście do każdej z czterech fraz, żeby było widać, kto jest w którym miejscu.',
        'Add one gesture to each of the four phrases, so that it shows where everyone is.',
      ],
      [
        'Wszyscy śpiewają pierwszy głos, a ty wchodzisz cicho dwa takty później jako drugi.',
        'Everyone sings the first part while you come in softly two bars later as the second.',
      ],
      [
        'Zaczyna grupa A; gdy dojdzie do „rano wstań”, daj znak grupie B. Każda śpiewa całość dwa razy, więc B kończy sama.',
        'Group A starts; as it reaches “Dormez-vous?”, bring in group B. Each sings it through twice, so B finishes alone.',
      ],
      [
        'Zamieńcie kolejność wejść i zaśpiewajcie piano, tak by cały czas słyszeć drugą grupę.',
        'Swap the order of entry and sing it softly (piano), so that the other group can be heard throughout.',
      ],
    ],
    coaching: [
      [
        'Miarę przed wejściem spójrz na grupę i weź z nią oddech.',
        'One beat before an entry, look at the group and breathe with it.',
      ],
      [
        'Śpiewaj z tym głosem, który się chwieje, i milknij, gdy się umocni.',
        'Sing with whichever part is wobbling, and drop out once it is steady.',
      ],
    ],
    easier: [
      [
        'Grupa B powtarza w kółko tylko ostatnią frazę: „bim, bam, bom”.',
        'Group B simply repeats the last phrase over and over: “ding, dang, dong”.',
      ],
    ],
    harder: [
      [
        'Zaśpiewajcie kanon na cztery głosy albo w parach, po jednej osobie z A i z B.',
        'Sing the round in four parts, or in pairs with one singer from A and one from B.',
      ],
    ],
    mistakes: [
      [
        'Śpiewacy zatykają uszy i się przekrzykują – ustaw każdą grupę w ciasnym kółku.',
        'Singers block their ears and shout each other down – stand each group in a tight ring.',
      ],
      [
        'Druga grupa dogania pierwszą – niech wszyscy kołyszą się w jednym pulsie.',
        'The second group catches up with the first – have everyone sway to one pulse.',
      ],
    ],
    safety: [
      [
        'Śpiewamy najwyżej średnio głośno, bo przekrzykiwanie męczy głos. W połowie zróbcie przerwę na łyk wody.',
        'Sing no louder than medium, as competing tires the voice. Break for a sip of water halfway through.',
      ],
    ],
    equipment: [
      ['kamerton', 'tuning fork'],
      ['tekst kanonu na dużej kartce', 'words of the round on a large sheet'],
    ],
    diagram: [
      rectZone(5, 35, 38, 45),
      rectZone(57, 35, 38, 45),
      playersAt('A', ...rowPoints([14, 24, 34], [52, 68])),
      playersAt('B', ...rowPoints([66, 76, 86], [52, 68])),
      leaderAt(50, 20),
      textAt(24, 30, 'Grupa A', 'Group A'),
      textAt(76, 30, 'Grupa B', 'Group B'),
      pointArrow('pass', [43, 58], [57, 58]),
    ],
  }),

  drill('application', 'akompaniament-do-piosenki', {
    numbers: { age: [8, 16], minutes: [15, 25], players: [8, 16], levels: 'i', intensity: 2 },
    tags: 'zespol akompaniament piosenka role',
    title: ['Akompaniament: piosenka w trzech warstwach', 'Accompaniment: a song in three layers'],
    summary: [
      'Znana piosenka dostaje puls i akordy, a grupa staje się zespołem, w którym każda sekcja ma swoje zadanie i słucha pozostałych.',
      'A familiar song gains a pulse and chords, and the group becomes a band in which each section has its job and listens to the others.',
    ],
    setup: [
      'Trzy sekcje stoją obok siebie przodem do dyrygenta (D): śpiew, rytm, harmonia. Wybierz znaną piosenkę na cztery, z akordami C, F i G.',
      'Three sections face the conductor (D) side by side: voices, rhythm, harmony. Choose a familiar song in four time with the chords C, F and G.',
    ],
    steps: [
      [
        'Zaśpiewajcie wszyscy zwrotkę, wskazując w tekście miejsca, w których zmienia się akord.',
        'Everyone sings a verse, pointing to the places in the lyrics where the chord changes.',
      ],
      [
        'Sekcja rytmu zaczyna sama: bębenek gra na „raz” i „trzy”, grzechotki i tamburyn na „dwa” i „cztery”.',
        'The rhythm section starts alone: the drum plays on “one” and “three”, shakers and tambourine on “two” and “four”.',
      ],
      [
        'Dołącz harmonię: jeden akord na początku taktu, a na dzwonkach tylko jego podstawa, czyli C, F lub G.',
        'Add the harmony: one chord at the start of each bar, with glockenspiels playing only its root, C, F or G.',
      ],
      [
        'Po czterech taktach wstępu wprowadź śpiew. Ustalcie, kto gra w zwrotce, kto w refrenie i jak kończycie.',
        'Bring in the voices after a four-bar introduction. Agree who plays in the verse, who in the chorus and how you end.',
      ],
      [
        'Wykonajcie całość bez zatrzymywania, a potem każda sekcja przejmuje zadanie sąsiedniej.',
        'Perform it all without stopping, then each section takes over its neighbour’s job.',
      ],
    ],
    coaching: [
      [
        'Nową warstwę dodawaj dopiero wtedy, gdy poprzednia utrzyma równo osiem taktów.',
        'Add a new layer only when the last one has held steady for eight bars.',
      ],
      [
        'Następny akord pokazuj na palcach już na „cztery” poprzedniego taktu.',
        'Show the next chord on your fingers as early as beat four of the bar before.',
      ],
    ],
    easier: [
      [
        'Weź piosenkę na dwóch akordach i przydziel każdej osobie tylko jeden z nich.',
        'Take a two-chord song and give each player only one of the chords.',
      ],
    ],
    harder: [
      [
        'Zespół sam układa wstęp i jeden refren wykonuje a cappella, wracając potem bez dyrygenta.',
        'The band devises an introduction and sings one chorus a cappella, coming back in without the conductor.',
      ],
    ],
    mistakes: [
      [
        'Perkusja zagłusza śpiew – kto nie rozumie słów, gra za głośno.',
        'The percussion drowns the singing – anyone who cannot make out the words is too loud.',
      ],
      [
        'Po pomyłce ktoś zaczyna od nowa – niech poczeka i wejdzie na najbliższe „raz”.',
        'Someone restarts after a slip – have them wait and rejoin on the next “one”.',
      ],
    ],
    safety: [
      [
        'Ustaw bębny co najmniej metr od czyichś uszu, a kable przyklej do podłogi, zanim sekcje zamienią się miejscami.',
        'Keep drums at least a metre from anyone’s ears, and tape cables to the floor before the sections change places.',
      ],
    ],
    equipment: [['teksty piosenki z akordami', 'lyric sheets with chords'], smallPercussion, guitar, glockenspiels],
    diagram: [
      rectZone(8, 40, 28, 50),
      rectZone(38, 40, 24, 50),
      rectZone(64, 40, 28, 50),
      textAt(22, 36, 'Śpiew', 'Voices'),
      textAt(50, 36, 'Rytm', 'Rhythm'),
      textAt(78, 36, 'Harmonia', 'Harmony'),
      playersAt('A', [14, 55], [22, 55], [30, 55], [14, 72], [22, 72]),
      itemsAt('instrument', ...rowPoints([44, 56, 74, 84], [62])),
      conductorAt(50, 17),
    ],
  }),

  drill('application', 'improwizacja-pentatonika', {
    numbers: { age: [10, 99], minutes: [15, 20], players: [2, 10], levels: 'ia', intensity: 2 },
    tags: 'improwizacja pentatonika fraza burdon',
    title: ['Pentatonika: pytanie i odpowiedź', 'Pentatonic question and answer'],
    summary: [
      'Na pięciu dźwiękach, które zawsze do siebie pasują, uczestnicy prowadzą muzyczne rozmowy – improwizują bez strachu przed fałszywą nutą.',
      'On five notes that always go together the players hold musical conversations – improvising with no fear of a wrong note.',
    ],
    setup: [
      'Instrumenty stoją w rzędzie naprzeciw prowadzącego (N). Zdejmij lub oznacz sztabki F i H, tak by zostały C, D, E, G i A.',
      'The instruments stand in a row facing the leader (N). Remove or mark the F and B bars, leaving C, D, E, G and A.',
    ],
    steps: [
      [
        'Graj burdon, czyli niskie C i G razem, na „raz” i „trzy”. Przez minutę wszyscy cicho próbują pięciu dźwięków.',
        'Play a drone, low C and G together, on “one” and “three”. For a minute everyone quietly tries out the five notes.',
      ],
      [
        'Zagraj dwutaktowe pytanie zawieszone na G lub D, a po nim odpowiedź, która wraca „do domu”, na C.',
        'Play a two-bar question that is left hanging on G or D, then an answer that comes “home” to C.',
      ],
      [
        'Zadaj pytanie każdemu po kolei. Odpowiedź też ma dwa takty: pożycza twój rytm, ale zmienia melodię.',
        'Put a question to each player in turn. The answer is two bars too: it borrows your rhythm but changes the tune.',
      ],
      [
        'Sąsiedzi rozmawiają w parach na tle burdonu: cztery pytania i odpowiedzi, potem zmiana ról.',
        'Neighbours converse in pairs over the drone: four questions and answers, then they swap roles.',
      ],
      [
        'Wybierzcie najlepszą frazę na wspólny refren i przeplatajcie nim dialogi kolejnych par.',
        'Choose the best phrase as a shared refrain and play it between the pairs’ dialogues.',
      ],
    ],
    coaching: [
      [
        'Poproś o zanucenie frazy przed zagraniem; wtedy jest krótsza i ma kształt.',
        'Ask for a phrase to be hummed before it is played; it comes out shorter and has a shape.',
      ],
      [
        'Zamiast „ładnie” nazwij to, co słyszysz: powtórzenie, pauzę, skok.',
        'Instead of “nice”, name what you heard: a repeat, a rest, a leap.',
      ],
    ],
    easier: [
      [
        'Odpowiadajcie tylko na C, D i E, w jednym ustalonym rytmie.',
        'Answer on C, D and E only, to one agreed rhythm.',
      ],
    ],
    harder: [
      [
        'Wydłuż frazy do czterech taktów i zmień burdon na A i E, tak by domem stało się A.',
        'Lengthen the phrases to four bars and change the drone to A and E, so that A becomes home.',
      ],
    ],
    mistakes: [
      [
        'Potok nut bez oddechu – ogranicz frazę do pięciu dźwięków i pauzy.',
        'A stream of notes with no breath – limit the phrase to five notes and a rest.',
      ],
      [
        'Odpowiedź wychodzi poza dwa takty – grupa szeptem liczy do ośmiu.',
        'The answer runs past two bars – the group counts to eight in a whisper.',
      ],
    ],
    safety: [
      [
        'Używajcie miękkich pałek, bo twarde wydobywają z metalowych sztabek przenikliwy dźwięk. Zdjęte sztabki odłóż do pudełka, nie na podłogę.',
        'Use soft beaters, as hard ones make metal bars sound piercing. Put the removed bars in a box, not on the floor.',
      ],
    ],
    equipment: [
      glockenspiels,
      ['miękkie pałki', 'soft beaters'],
      ['niski instrument do burdonu', 'low instrument for the drone'],
    ],
    diagram: [
      itemsAt('instrument', ...rowPoints([30, 50, 70], [60])),
      playersAt('A', ...rowPoints([30, 50, 70], [76])),
      leaderAt(50, 18),
      textAt(50, 48, 'C D E G A'),
      pointArrow('pass', [50, 25], [50, 42]),
    ],
  }),

  drill('application', 'komponujemy-osiem-taktow', {
    numbers: { age: [9, 99], minutes: [20, 30], players: [6, 24], levels: 'ia', intensity: 2 },
    tags: 'kompozycja tworzenie ab zespol',
    title: ['Komponujemy osiem taktów', 'Composing eight bars'],
    summary: [
      'Trzy zespoły tworzą utwory z dwóch kontrastowych części i zapisują je własnymi znakami tak, by umiał je zagrać ktoś inny.',
      'Three bands each make a piece in two contrasting sections and write it down in signs of their own, so that someone else can play it.',
    ],
    setup: [
      'Trzy zespoły pracują w osobnych częściach sali. Każdy ma instrument melodyczny, perkusyjny i arkusz z dwoma rzędami po cztery kratki.',
      'Three bands work in separate parts of the room. Each has a melody instrument, some percussion and a sheet with two rows of four boxes.',
    ],
    steps: [
      [
        'Wyjaśnij formę AB: cztery takty jednego pomysłu, cztery wyraźnie innego. Zespoły wybierają tytuł, np. „Cisza i burza”.',
        'Explain AB form: four bars of one idea, four of a clearly different one. Each band picks a title, e.g. “Calm and storm”.',
      ],
      [
        'W 5 minut powstaje część A: grający 1 wymyśla dwa takty melodii i je powtarza, grający 2 i pozostali dodają rytm.',
        'Section A takes 5 minutes: player 1 invents two bars of melody and repeats them; player 2 and any others add a rhythm.',
      ],
      [
        'W części B zmieńcie dwie rzeczy, np. rejestr i głośność, i ustalcie wyraźne zakończenie.',
        'For section B change two things, such as register and volume, and agree a clear ending.',
      ],
      [
        'Zapiszcie utwór literami, kreskami lub kolorami, jeden takt w każdej kratce, i dodajcie legendę.',
        'Write the piece down in letters, lines or colours, one bar to a box, and explain your signs underneath.',
      ],
      [
        'Każdy zespół gra swój utwór, a potem próbuje zagrać z zapisu utwór sąsiadów. Co trzeba było dopisać?',
        'Each band plays its piece, then tries to play its neighbours’ from the score. What should have been added?',
      ],
    ],
    coaching: [
      [
        'Gdy zespół długo dyskutuje, poproś: „Zagrajcie oba pomysły i wybierzcie”.',
        'When a band keeps talking, say: “Play both ideas and choose.”',
      ],
      [
        'Sprawdź, czy słuchacze potrafią podnieść rękę dokładnie na początku części B.',
        'See whether listeners can raise a hand exactly where section B begins.',
      ],
    ],
    easier: [
      [
        'Daj gotową część A i poproś o ułożenie części B z samego rytmu.',
        'Provide section A and ask for a section B made of rhythm alone.',
      ],
    ],
    harder: [
      [
        'Rozbudujcie utwór do formy ABA i przepiszcie melodię na pięciolinię, z dynamiką.',
        'Extend the piece to ABA and write the melody on a stave, with dynamics.',
      ],
    ],
    mistakes: [
      [
        'Utwór za każdym razem brzmi inaczej – zapisujcie takt, gdy tylko się spodoba.',
        'The piece is different every time – write a bar down as soon as you like it.',
      ],
      [
        'Jedna osoba decyduje o wszystkim – część B prowadzi ktoś inny.',
        'One person decides everything – someone else leads section B.',
      ],
    ],
    safety: [
      [
        'Trzy zespoły naraz to dużo hałasu: próbujcie piano i co 5 minut zróbcie pół minuty ciszy.',
        'Three bands at once make a lot of noise: rehearse quietly and take half a minute of silence every 5 minutes.',
      ],
    ],
    equipment: [
      glockenspiels,
      smallPercussion,
      ['arkusze z ośmioma kratkami i flamastry', 'eight-box sheets and felt-tip pens'],
    ],
    surface: 'stations',
    diagram: [
      [4, 36, 68].map((x) => rectZone(x, 15, 28, 45)),
      itemsAt('instrument', [18, 35], [50, 35], [82, 35]),
      numberedPlayersAt('A', [10, 50], [26, 50]),
      numberedPlayersAt('B', [42, 50], [58, 50]),
      numberedPlayersAt('neutral', [74, 50], [90, 50]),
      textAt(18, 10, 'Zespół 1', 'Band 1'),
      textAt(50, 10, 'Zespół 2', 'Band 2'),
      textAt(82, 10, 'Zespół 3', 'Band 3'),
    ],
  }),

  drill('application', 'mini-koncert-dla-bliskich', {
    numbers: { age: [6, 99], minutes: [25, 45], players: [4, 20], levels: 'bia', intensity: 2 },
    tags: 'wystep koncert trema prezentacja',
    title: ['Minikoncert dla bliskich', 'A mini concert for family and friends'],
    summary: [
      'Krótki występ przed życzliwą publicznością, z wejściem, zapowiedzią i ukłonem – stały rytuał sceniczny pomaga oswoić tremę.',
      'A short performance for a friendly audience, with an entrance, an announcement and a bow – a fixed stage routine helps to tame nerves.',
    ],
    setup: [
      'Wyznacz scenę z nastrojonymi instrumentami i ustaw dwa rzędy krzeseł. Z prawej strony zostaw przejście, którym wchodzi solista (S).',
      'Mark out a stage with tuned instruments and set two rows of chairs. Leave an aisle on the right for the soloist (S) to enter by.',
    ],
    steps: [
      [
        'Ułóżcie program z utworów do 90 sekund: najpierw ktoś pewny siebie, zaraz po nim najbardziej stremowani.',
        'Draw up a programme of pieces of up to 90 seconds: someone confident first, the most nervous straight afterwards.',
      ],
      [
        'Przed wejściem gości przećwiczcie sam rytuał: wejście bokiem, ukłon, imię i tytuł, a po utworze drugi ukłon.',
        'Before the guests come in, rehearse just the routine: enter from the side, bow, give name and title, and bow again after the piece.',
      ],
      [
        'Pokaż sposób na tremę: stopy na podłodze, dwa długie wydechy i pierwszy takt zaśpiewany w myślach.',
        'Teach a cure for nerves: feet on the floor, two long breaths out and the first bar sung in the head.',
      ],
      [
        'Powitaj gości i zacznijcie koncert. Następny wykonawca czeka przy przejściu i rusza, gdy ucichną brawa.',
        'Welcome the guests and begin. The next performer waits by the aisle and goes on when the applause dies down.',
      ],
      [
        'Zakończcie wspólną piosenką i ukłonem. Po koncercie każdy mówi, z której chwili jest zadowolony.',
        'Close with a song and a bow all together. Afterwards everyone names a moment they are pleased with.',
      ],
    ],
    coaching: [
      [
        'Wybieraj utwory opanowane od dawna, nie te najtrudniejsze.',
        'Choose pieces that have long been secure, not the hardest ones.',
      ],
      [
        'Siedź tam, gdzie wykonawca cię widzi, a uwagi zostaw na następną lekcję.',
        'Sit where the performer can see you, and save corrections for the next lesson.',
      ],
    ],
    easier: [
      [
        'Uczestnik gra w duecie z nauczycielem, a zapowiada go ktoś inny.',
        'The student plays a duet with the teacher, and someone else announces it.',
      ],
    ],
    harder: [
      [
        'Uczestnicy grają z pamięci i sami prowadzą koncert, mówiąc dwa zdania o każdym utworze.',
        'The students play from memory and host the concert, saying two sentences about each piece.',
      ],
    ],
    mistakes: [
      [
        'Po pomyłce wykonawca wraca na początek – ustalcie miejsca, od których gra się dalej.',
        'After a slip the performer starts over – agree landmarks to carry on from.',
      ],
      [
        'Ucieczka ze sceny z ostatnią nutą – policz w myślach do trzech i dopiero się ukłoń.',
        'Fleeing the stage on the last note – count silently to three, and only then bow.',
      ],
    ],
    safety: [
      [
        'Przyklej kable i nie zastawiaj wyjścia krzesłami. Nagrywać wolno tylko za zgodą wykonawcy, a u dzieci także opiekuna.',
        'Tape down cables and keep chairs clear of the exit. Record only with the performer’s consent, and for a child the guardian’s too.',
      ],
    ],
    equipment: [
      ['instrumenty wykonawców', 'the performers’ instruments'],
      gear.chairs,
      ['pulpit na nuty', 'music stand'],
      ['program koncertu', 'concert programme'],
    ],
    diagram: [
      rectZone(15, 12, 70, 28),
      textAt(50, 17, 'Scena', 'Stage'),
      itemsAt('instrument', [35, 25], [65, 25]),
      playerAt(50, 28, 'A', 'S'),
      itemsAt('chair', ...rowPoints([22, 36, 50, 64, 78], [62, 78])),
      pointArrow('move', [92, 55], [92, 30], [70, 25]),
    ],
  }),

  drill('game', 'zamarznij-gdy-cichnie-muzyka', {
    numbers: { age: [3, 7], minutes: [8, 12], players: [4, 24], levels: 'b', intensity: 3 },
    tags: 'zabawa-muzyczna ruch sluchanie zamarznij',
    familySafe: true,
    title: ['Zamarznij, gdy cichnie muzyka', 'Freeze when the music stops'],
    summary: [
      'Dzieci poruszają się tak, jak podpowiada muzyka, a w ciszy zamieniają się w lodowe figury – całym ciałem poznają tempo i głośność.',
      'The children move as the music suggests and turn into ice statues in the silence – they meet tempo and volume with their whole bodies.',
    ],
    setup: [
      'Dzieci stoją w rozsypce na pustej podłodze. Głośnik jest w rogu, a prowadzący (N) steruje nim z miejsca, z którego widzi wszystkich.',
      'The children spread out on a clear floor. The speaker is in a corner, and the leader (N) controls it from a spot with a view of everyone.',
    ],
    steps: [
      [
        'Spróbujcie najpierw w miejscu: gdy muzyka gra, tańczą ręce, a gdy milknie, wszystko zamarza.',
        'Try it on the spot first: while the music plays the arms dance, and when it stops everything freezes.',
      ],
      [
        'Dzieci ruszają po sali. Zatrzymuj nagranie co 10–20 sekund i podziwiaj figury, licząc po cichu do trzech.',
        'The children set off round the room. Stop the music every 10–20 seconds and admire the statues for a silent count of three.',
      ],
      [
        'Zmieniaj utwory: przy wolnym dzieci kroczą jak niedźwiedzie polarne, przy szybkim drobią jak pingwiny.',
        'Switch tracks: to the slow one the children plod like polar bears, to the fast one they patter like penguins.',
      ],
      [
        'Zmieniaj głośność: przy głośniejszej muzyce ruchy są wielkie, przy cichej malutkie. Kto drgnie w ciszy, gra dalej.',
        'Vary the volume: big movements for louder music, tiny ones for soft. Anyone who wobbles in the silence stays in the game.',
      ],
      [
        'Na koniec powoli ściszaj wolny utwór, a figury topnieją, aż zostaną z nich kałuże na podłodze.',
        'Finally fade the slow track out while the statues melt into puddles on the floor.',
      ],
    ],
    coaching: [
      [
        'Nie wołaj „stop”: sygnałem ma być cisza, nie twój głos.',
        'Do not call “stop”: the signal is the silence, not your voice.',
      ],
      [
        'Nazywaj to, co widzisz: „Hania idzie wolno, bo muzyka jest wolna”.',
        'Say what you see: “Hania is walking slowly because the music is slow.”',
      ],
    ],
    easier: [
      [
        'Zostań przy jednym utworze i ruszaj się oraz zamarzaj razem z dziećmi.',
        'Keep to one track, and move and freeze along with the children.',
      ],
    ],
    harder: [
      [
        'W ciszy klaśnij dwa lub trzy razy: tyle dzieci tworzy wspólną figurę.',
        'In the silence clap two or three times: that many children make one statue together.',
      ],
    ],
    mistakes: [
      [
        'Dzieci patrzą na twoją rękę, zamiast słuchać – schowaj pilota za plecami.',
        'The children watch your hand instead of listening – hide the remote behind your back.',
      ],
      [
        'Taniec zamienia się w gonitwę – wróć do wolnego utworu.',
        'The dance turns into a chase – go back to the slow track.',
      ],
    ],
    safety: [
      [
        'Odsuń meble i kabel głośnika. Dzieci tańczą boso lub w butach, omijają się z daleka i zamarzają na obu nogach.',
        'Move furniture and the speaker cable away. Children dance barefoot or in shoes, keep well apart and freeze on both feet.',
      ],
    ],
    equipment: [gear.speaker, ['nagrania: wolne i szybkie', 'slow and fast recordings']],
    diagram: [
      playersAt('A', [20, 40], [40, 30], [65, 38], [78, 55], [30, 65], [55, 72], [85, 78]),
      pointArrow('move', [20, 40], [30, 55]),
      pointArrow('move', [65, 38], [55, 50]),
      itemAt('instrument', 92, 12),
      leaderAt(10, 85),
    ],
  }),

  drill('game', 'bingo-rytmow', {
    numbers: { age: [6, 12], minutes: [12, 18], players: [4, 24], levels: 'bi', intensity: 1 },
    tags: 'bingo rytm sluchanie gra',
    familySafe: true,
    title: ['Bingo rytmów', 'Rhythm bingo'],
    summary: [
      'Dzieci szukają na planszy taktu, który właśnie usłyszały – dyktando rytmiczne w przebraniu gry.',
      'The children search their card for the bar they have just heard – rhythm dictation dressed up as a game.',
    ],
    setup: [
      'Każdy ma żetony i inną planszę 3 × 3 z taktami z ćwierćnut, ósemek i pauz. Prowadzący (N) losuje z 12 takich taktów.',
      'Everyone has counters and a different 3 × 3 card of bars made of crotchets, quavers and rests. The leader (N) draws from 12 such bars.',
    ],
    steps: [
      [
        'Daj minutę na przeczytanie własnej planszy szeptem, sylabami „ta” i „ti-ti”, z „sza” w miejscu pauzy.',
        'Allow a minute for reading the card in a whisper, with “ta” and “ti-ti”, and “sh” for a rest.',
      ],
      [
        'Wylosuj takt, odlicz do czterech i wyklaszcz go. Po chwili odlicz i wyklaszcz go jeszcze raz.',
        'Pick a bar at random, count four and clap it. After a moment count in and clap it once more.',
      ],
      [
        'Grupa powtarza rytm jak echo. Dopiero wtedy każdy szuka go u siebie i kładzie żeton.',
        'The group echoes the rhythm. Only then does everyone look for it and place a counter.',
      ],
      [
        'Kto ma trzy żetony w linii, woła „Bingo!” i wyklaskuje swoje takty, a ty porównujesz je z wylosowanymi.',
        'Whoever has three counters in a line calls “Bingo!” and claps those bars while you check them against the ones drawn.',
      ],
      [
        'Wymieńcie się planszami i zagrajcie ponownie; zwycięzca losuje i klaszcze razem z tobą.',
        'Swap cards and play again; the winner picks and claps along with you.',
      ],
    ],
    coaching: [
      [
        'Trzymaj jedno tempo przez całą grę, inaczej ćwierćnuty zabrzmią jak ósemki.',
        'Keep one tempo for the whole game, or crotchets will sound like quavers.',
      ],
      ['Podpowiadaj pytaniem: „Na której mierze było ti-ti?”.', 'Help with a question: “Which beat had the ti-ti?”'],
    ],
    easier: [
      [
        'Użyj plansz 2 × 2 bez pauz i klaszcząc, mów sylaby.',
        'Use 2 × 2 cards without rests, and say the syllables as you clap.',
      ],
    ],
    harder: [
      [
        'Dodaj takty z czterema szesnastkami i graj każdy rytm tylko raz, bez echa.',
        'Add bars with four semiquavers and play each rhythm only once, with no echo.',
      ],
    ],
    mistakes: [
      [
        'Żeton ląduje po dwóch pierwszych miarach – do końca echa żetony leżą obok planszy.',
        'A counter goes down after two beats – counters stay beside the card until the echo ends.',
      ],
      [
        'Dzieci nie zauważają pauzy – stukajcie puls stopą przez cały takt.',
        'The children miss the rest – tap the pulse with a foot right through the bar.',
      ],
    ],
    safety: [
      [
        'Żetonów nie bierzemy do ust; po grze policz je i zbierz z podłogi, zwłaszcza gdy w pobliżu są maluchy.',
        'Counters stay out of mouths; count them afterwards and clear the floor, especially with toddlers nearby.',
      ],
    ],
    equipment: [
      ['plansze i karty z rytmami do bingo', 'rhythm bingo cards and calling cards'],
      ['żetony', 'counters'],
    ],
    diagram: [
      itemsAt('card', ...rowPoints([38, 50, 62], [38, 52, 66])),
      textAt(50, 26, 'Plansza bingo', 'Bingo card'),
      leaderAt(50, 17),
      playersAt('A', [20, 70], [80, 70]),
    ],
  }),

  drill('game', 'orkiestra-dyrygowana', {
    numbers: { age: [5, 16], minutes: [10, 15], players: [3, 20], levels: 'bi', intensity: 2 },
    tags: 'orkiestra dyrygent dynamika tempo',
    familySafe: true,
    title: ['Orkiestra i dyrygent', 'Orchestra and conductor'],
    summary: [
      'Dyrygent bez jednego słowa decyduje, kto gra, jak głośno i jak szybko, a orkiestra uczy się patrzeć i reagować razem.',
      'Without a word the conductor decides who plays, how loudly and how fast, and the orchestra learns to watch and respond as one.',
    ],
    setup: [
      'Grający siedzą w rzędzie przodem do dyrygenta (D): po lewej bębenki i klawesy, po prawej grzechotki. Instrumenty czekają za plecami.',
      'The players sit in a row facing the conductor (D): drums and claves on the left, shakers on the right. The instruments wait behind them.',
    ],
    steps: [
      [
        'Przećwiczcie na klaskaniu dwa znaki: otwarte dłonie to start, zamknięte pięści to cisza. Potem weźcie instrumenty.',
        'Practise two signs with clapping: open hands mean start, closed fists mean silence. Then pick up the instruments.',
      ],
      [
        'Ręce wysoko to forte, nisko to piano. Unoś je i opuszczaj powoli, by powstało crescendo i diminuendo.',
        'Hands high mean forte and hands low piano. Raise and lower them slowly for a crescendo and a diminuendo.',
      ],
      [
        'Pokazuj puls ruchem ręki, jedno uderzenie na każdy ruch w dół, i stopniowo przyspieszaj oraz zwalniaj.',
        'Beat the pulse with one hand, one stroke for each downward move, and gradually speed up and slow down.',
      ],
      [
        'Wskazuj, kto ma wejść: lewa strona, prawa, jeden solista albo wszyscy, czyli tutti.',
        'Point to who should come in: the left side, the right, one soloist or everyone, which is tutti.',
      ],
      [
        'Dzieci kolejno dyrygują utworem na 30 sekund, który zaczyna się i kończy ciszą. Orkiestra dziękuje brawami.',
        'The children take turns to conduct a 30-second piece that begins and ends in silence. The orchestra applauds.',
      ],
    ],
    coaching: [
      [
        'Dyrygent zaczyna dopiero wtedy, gdy widzi oczy wszystkich grających.',
        'The conductor begins only on seeing every player’s eyes.',
      ],
      [
        'Poproś o „głośno i wolno”, potem „cicho i szybko”, by oddzielić dynamikę od tempa.',
        'Ask for “loud and slow”, then “soft and fast”, to separate dynamics from tempo.',
      ],
    ],
    easier: [
      [
        'Używajcie tylko znaków „graj” i „cisza”, a dyryguj razem z dzieckiem.',
        'Use only the signs for “play” and “silence”, and conduct together with the child.',
      ],
    ],
    harder: [
      [
        'Każda ręka prowadzi inną stronę orkiestry: jedna gra coraz głośniej, druga cichnie.',
        'Each hand leads one side of the orchestra: one grows louder as the other fades.',
      ],
    ],
    mistakes: [
      [
        'Dyrygent zmienia znaki co sekundę – każdy ma trwać co najmniej cztery uderzenia.',
        'The conductor changes signs every second – each must last at least four beats.',
      ],
      [
        'Instrumenty brzęczą po znaku ciszy – pokaż, jak stłumić je dłonią.',
        'Instruments ring on after the cut-off – show how to damp them with a hand.',
      ],
    ],
    safety: [
      [
        'Forte trwa najwyżej kilka sekund i nie może boleć w uszy. Dzieci wrażliwe na hałas posadź z brzegu, z dala od bębenków.',
        'Forte lasts a few seconds at most and must never hurt the ears. Seat noise-sensitive children at the end, away from the drums.',
      ],
    ],
    equipment: [smallPercussion, gear.cushions],
    diagram: [
      conductorAt(50, 28),
      playersAt('A', ...rowPoints([18, 30, 42, 58, 70, 82], [66])),
      itemsAt('instrument', ...rowPoints([18, 30, 42, 58, 70, 82], [76])),
      textAt(50, 90, 'Ręce wyżej = głośniej', 'Hands higher = louder'),
    ],
  }),

  drill('game', 'zgadnij-melodie-z-rytmu', {
    numbers: { age: [7, 16], minutes: [12, 20], players: [4, 20], levels: 'bi', intensity: 2 },
    tags: 'rytm piosenki zgadywanka druzyny',
    familySafe: true,
    title: ['Zgadnij piosenkę po rytmie', 'Guess the song from its rhythm'],
    summary: [
      'Jedna drużyna wystukuje piosenkę, druga szuka do tego rytmu melodii – obie muszą śpiewać w myślach.',
      'One team taps out a song and the other finds the tune to fit the rhythm – both have to sing in their heads.',
    ],
    setup: [
      'Drużyny A i B siedzą naprzeciw siebie. Na kartach jest osiem tytułów piosenek, które wszyscy znają i które różnią się rytmem.',
      'Teams A and B sit facing each other. The cards carry the titles of eight songs that everyone knows and that differ in rhythm.',
    ],
    steps: [
      [
        'Zaśpiewajcie po wersie z każdej piosenki, a potem wystukaj na próbę „Sto lat”, jedno uderzenie na każdy dźwięk.',
        'Sing a line of each song, then tap out “Happy Birthday” as a trial, one tap for every note.',
      ],
      [
        'Drużyna A losuje tytuł i przez 20 sekund ćwiczy początek bezgłośnie, palcem na kolanie.',
        'Team A draws a title and has 20 seconds to rehearse the opening silently, with a finger on the knee.',
      ],
      [
        'Jedna osoba z A gra dwa wersy na klawesach, bez nucenia. Drużyna B naradza się i podaje jeden tytuł.',
        'One player from A taps two lines on the claves, without humming. Team B confers and names one title.',
      ],
      [
        'Trafienie to 2 punkty do wspólnej puli, a po podpowiedzi z trzech zanuconych dźwięków – 1 punkt.',
        'A right guess adds 2 points to a shared score, or 1 after a hint of three hummed notes.',
      ],
      [
        'Sprawdźcie odpowiedź, śpiewając z klawesami, i zamieńcie role. Ile z 16 możliwych punktów zbierzecie razem?',
        'Check by singing along with the claves, then swap roles. How many of the 16 possible points can you collect together?',
      ],
    ],
    coaching: [
      [
        'Grający ma śpiewać w myślach cały tekst; wtedy długie nuty trwają, ile trzeba.',
        'The player should sing every word silently; the long notes then get their full length.',
      ],
      [
        'Pytaj, co zdradziło piosenkę: długa nuta, pauza czy powtórzenie.',
        'Ask what gave the song away: a long note, a rest or a repeat.',
      ],
    ],
    easier: [
      [
        'Rytm gra prowadzący, a drużyny wybierają spośród trzech tytułów.',
        'The leader plays the rhythm and the teams choose from three titles.',
      ],
    ],
    harder: [
      [
        'Grajcie fragment ze środka piosenki i nie zdradzajcie wcześniej listy tytułów.',
        'Play a passage from the middle of a song, and do not reveal the titles beforehand.',
      ],
    ],
    mistakes: [
      [
        'Zamiast rytmu słychać równy puls – klawesy mają „mówić” słowa piosenki.',
        'An even pulse comes out instead of the rhythm – the claves should “speak” the words.',
      ],
      [
        'Tytuły padają w trakcie gry – liczy się tylko odpowiedź po naradzie.',
        'Titles are shouted during the playing – only the answer after conferring counts.',
      ],
    ],
    safety: [
      [
        'Klawesy zanosimy drugiej drużynie, nigdy nimi nie rzucamy, i nie stukamy nimi przy czyimś uchu.',
        'Carry the claves over to the other team, never throw them, and do not strike them near anyone’s ear.',
      ],
    ],
    equipment: [['karty z tytułami piosenek', 'song title cards'], claves],
    diagram: [
      rectZone(10, 30, 35, 45),
      rectZone(55, 30, 35, 45),
      playersAt('A', ...rowPoints([16, 26, 36], [45, 62])),
      playersAt('B', ...rowPoints([64, 74, 84], [45, 62])),
      textAt(28, 26, 'Drużyna A', 'Team A'),
      textAt(72, 26, 'Drużyna B', 'Team B'),
      pointArrow('pass', [45, 52], [55, 52]),
    ],
  }),

  drill('reflection', 'dziennik-trzy-pytania', {
    numbers: { age: [7, 99], minutes: [6, 10], players: [1, 24], levels: 'bia', intensity: 1 },
    tags: 'dziennik refleksja cel cwiczenie',
    familySafe: true,
    title: ['Dziennik muzyka: trzy pytania', 'A musician’s journal: three questions'],
    summary: [
      'Trzy krótkie odpowiedzi na koniec lekcji zamieniają ogólne „poćwicz w domu” w zadanie, od którego łatwo zacząć.',
      'Three short answers at the end of a lesson turn a vague “practise at home” into a task that is easy to start.',
    ],
    setup: [
      'Instrumenty są już odłożone, ale nuty zostają otwarte. Każdy wpisuje w swoim dzienniku datę i tytuł dzisiejszego utworu.',
      'The instruments are put away, but the music stays open. Everyone enters the date and the title of today’s piece in their journal.',
    ],
    steps: [
      [
        'Zacznijcie od poprzedniego wpisu, jeśli już jest, i zaznaczcie, czy tamten cel się udał.',
        'Start with the previous entry, if there is one, and mark whether that goal was met.',
      ],
      [
        'Zapytaj: „Co dziś zabrzmiało lepiej niż ostatnio?”. Każdy zapisuje jedną rzecz, choćby drobną.',
        'Ask: “What sounded better today than last time?” Everyone writes one thing, however small.',
      ],
      [
        'Drugie pytanie to „Gdzie jeszcze się potykam?”. Odpowiedzią jest numer taktu, słowo piosenki albo chwyt.',
        'The second question is “Where do I still stumble?” The answer is a bar number, a word in the song or a chord.',
      ],
      [
        'Trzecie to „Jak to przećwiczę?”, np. „takty 5–6, wolno, trzy razy z rzędu bez błędu”.',
        'The third is “How will I practise it?”, e.g. “bars 5–6, slowly, three times in a row without a slip”.',
      ],
      [
        'Pod wpisem każdy rysuje cztery puste nuty i podpisuje je dniami; zamaluje jedną po każdym ćwiczeniu.',
        'Under the entry everyone draws four empty notes labelled with days, to colour in one after each practice.',
      ],
    ],
    coaching: [
      [
        'Dobry cel mieści się w 5–10 minutach i mówi, po czym poznać koniec.',
        'A good goal fits into 5–10 minutes and says how to tell when it is done.',
      ],
      [
        'Następną lekcję zacznij właśnie od fragmentu z dziennika.',
        'Open the next lesson with the very passage named in the journal.',
      ],
    ],
    easier: [
      [
        'Dziecko odpowiada ustnie i rysuje buźkę, a cel zapisuje dorosły.',
        'The child answers aloud and draws a face, and an adult writes down the goal.',
      ],
    ],
    harder: [
      [
        'Notujcie tempo z każdego dnia i po miesiącu sprawdźcie, który sposób ćwiczenia dał najwięcej.',
        'Log each day’s tempo, and after a month see which way of practising helped most.',
      ],
    ],
    mistakes: [
      [
        'Wpis „nic mi nie wyszło” – przypomnij konkretną udaną chwilę z lekcji.',
        'An entry says “nothing went right” – recall one particular good moment from the lesson.',
      ],
    ],
    equipment: [['dzienniki ćwiczeń', 'practice journals'], gear.pencils],
    diagram: null,
  }),

  drill('reflection', 'dwie-wersje-jednego-utworu', {
    numbers: { age: [9, 99], minutes: [10, 15], players: [3, 30], levels: 'bia', intensity: 1 },
    tags: 'sluchanie porownanie nastroj opis',
    title: ['Dwie wersje jednego utworu', 'Two versions of one piece'],
    summary: [
      'Ta sama melodia w dwóch wykonaniach budzi inny nastrój, a słuchacze ustalają dlaczego – uczą się mówić o muzyce więcej niż „ładna”.',
      'One tune in two performances sets two moods, and the listeners work out why – they learn to say more about music than “nice”.',
    ],
    setup: [
      'Przygotuj ten sam minutowy fragment w dwóch wersjach, np. na orkiestrę i na gitarę. Każdy ma tabelę: tempo, dynamika, instrumenty, nastrój.',
      'Prepare the same one-minute passage in two versions, e.g. for orchestra and for guitar. Everyone has a table: tempo, dynamics, instruments, mood.',
    ],
    steps: [
      [
        'Zbierzcie pary przeciwieństw do opisu: szybko–wolno, forte–piano, legato–staccato, jasno–ciemno.',
        'Collect pairs of opposites to describe with: fast–slow, forte–piano, legato–staccato, bright–dark.',
      ],
      [
        'Odtwórz pierwszą wersję, nie mówiąc, kto gra. Dopiero po wybrzmieniu każdy wypełnia pierwszą kolumnę.',
        'Play the first version without saying who is performing. Only when it has died away does everyone fill in column one.',
      ],
      [
        'Po kilku sekundach ciszy odtwórz drugą; słuchacze wypełniają drugą kolumnę i zakreślają największą różnicę.',
        'After a few seconds of silence play the second; listeners fill in column two and circle the biggest difference.',
      ],
      [
        'W parach lub trójkach dokończcie zdanie: „Druga wersja wydaje się bardziej…, ponieważ…”.',
        'In twos or threes complete the sentence: “The second version seems more…, because…”.',
      ],
      [
        'Posłuchajcie jeszcze po 15 sekund obu nagrań, zdradź wykonawców i zapytaj, co warto pożyczyć do własnej gry.',
        'Hear 15 seconds of each again, reveal the performers and ask what is worth borrowing for your own playing.',
      ],
    ],
    coaching: [
      [
        'Po każdym „smutna” czy „wesoła” pytaj, co w muzyce to sprawiło.',
        'After every “sad” or “happy”, ask what in the music made it so.',
      ],
      [
        'Swoją ulubioną wersję zdradź na samym końcu albo wcale.',
        'Reveal your own favourite at the very end, or not at all.',
      ],
    ],
    easier: [
      [
        'Porównujcie tylko tempo i nastrój, wybierając słowa z gotowej listy.',
        'Compare only tempo and mood, choosing words from a ready list.',
      ],
    ],
    harder: [
      [
        'Weź dwa nagrania na tym samym instrumencie i porównajcie frazowanie oraz artykulację.',
        'Take two recordings on the same instrument and compare phrasing and articulation.',
      ],
    ],
    mistakes: [
      [
        'Rozmowa schodzi na to, która wersja jest lepsza – najpierw trzy różnice, potem gust.',
        'The talk turns to which version is better – three differences first, taste afterwards.',
      ],
    ],
    safety: [
      [
        'Wyrównaj wcześniej głośność obu nagrań, żeby drugie nie huknęło, i nie sadzaj nikogo tuż przy głośniku.',
        'Match the volume of the two recordings beforehand so that the second does not blare, and seat nobody right by the speaker.',
      ],
    ],
    equipment: [gear.speaker, ['tabele do porównania i ołówki', 'comparison tables and pencils']],
    diagram: null,
  }),

  drill('reflection', 'wyciszenie-kolysanka', {
    numbers: { age: [3, 99], minutes: [5, 10], players: [1, 20], levels: 'bia', intensity: 1 },
    tags: 'wyciszenie kolysanka oddech relaks',
    familySafe: true,
    title: ['Wyciszenie przy kołysance', 'Winding down to a lullaby'],
    summary: [
      'Kołysanka cichnie od śpiewu przez mruczenie aż do ciszy – po głośnej lekcji uspokajają się oddech, ciało i uszy.',
      'A lullaby fades from singing through humming into silence – after a noisy lesson, breath, body and ears all settle.',
    ],
    setup: [
      'Maty leżą w kręgu, światło jest przygaszone, instrumenty schowane. Prowadzący (N) siedzi pośrodku i widzi każdego.',
      'Mats lie in a circle, the lights are low and the instruments are put away. The leader (N) sits in the middle with everyone in view.',
    ],
    steps: [
      [
        'Usiądźcie na matach i kołysząc się na boki, zaśpiewajcie cicho zwrotkę, np. „Aaa, kotki dwa”.',
        'Sit on the mats and, rocking from side to side, softly sing a verse of a lullaby such as “Twinkle, Twinkle, Little Star”.',
      ],
      [
        'Wszyscy kładą się wygodnie z dłonią na brzuchu i czują, jak unosi się i opada przez trzy oddechy.',
        'Everyone lies down comfortably with a hand on the tummy and feels it rise and fall for three breaths.',
      ],
      [
        'Zanuć tę samą melodię z zamkniętymi ustami, wolniej niż przedtem. Kto chce, mruczy z tobą.',
        'Hum the same tune with closed lips, more slowly than before. Anyone who wishes hums along.',
      ],
      [
        'Za trzecim razem zanuć tylko początek; resztę każdy śpiewa w myślach. Zostańcie w ciszy pół minuty.',
        'The third time hum only the beginning; everyone sings the rest in their head. Stay silent for half a minute.',
      ],
      [
        'Uderz lekko w trójkąt. Kto przestanie go słyszeć, przeciąga się, obraca na bok i powoli siada.',
        'Tap the triangle lightly. On no longer hearing it, each person stretches, rolls on to one side and slowly sits up.',
      ],
    ],
    coaching: [
      [
        'Zacznij w tempie, w jakim jest grupa, i zwalniaj z każdą frazą.',
        'Start at the pace the group is at, and slow down with every phrase.',
      ],
      [
        'Wracaj do tej samej kołysanki przez kilka tygodni, aż stanie się sygnałem odpoczynku.',
        'Keep the same lullaby for several weeks, until it becomes a signal to rest.',
      ],
    ],
    easier: [
      [
        'Maluchy siedzą i usypiają maskotkę, a cisza trwa tylko 10 sekund.',
        'Little ones sit and rock a soft toy to sleep, and the silence lasts only 10 seconds.',
      ],
    ],
    harder: [
      [
        'Połowa grupy mruczy długi pierwszy dźwięk gamy, a reszta nuci na jego tle melodię.',
        'Half the group hums a long keynote while the rest hum the tune over it.',
      ],
    ],
    mistakes: [
      [
        'Ktoś wierci się i chichocze – zamiast upominać, usiądź bliżej i nuć jeszcze ciszej.',
        'Someone fidgets and giggles – instead of telling them off, sit closer and hum more softly still.',
      ],
    ],
    safety: [
      [
        'Nie gaś światła całkiem i nie każ zamykać oczu. Komu niewygodnie leżeć, ten siedzi; wstajemy powoli.',
        'Do not darken the room fully or insist on closed eyes. Anyone uncomfortable lying down may sit; get up slowly.',
      ],
    ],
    equipment: [
      ['maty lub koce', 'mats or blankets'],
      ['trójkąt', 'triangle'],
    ],
    diagram: [
      ellipseFormation(8, 50, 55, 22, 'neutral').map((person) => [itemAt('mat', person.x, person.y), person]),
      leaderAt(50, 55),
    ],
  }),

  drill('reflection', 'nagranie-i-samoocena', {
    numbers: { age: [10, 99], minutes: [10, 15], players: [1, 12], levels: 'ia', intensity: 1 },
    tags: 'nagranie samoocena cel postep',
    title: ['Posłuchaj siebie: nagranie i samoocena', 'Hear yourself: record and review'],
    summary: [
      'Pół minuty własnej gry odsłuchane z nagrania pokazuje to, czego nie słychać w trakcie – i podsuwa jeden konkretny cel.',
      'Half a minute of your own playing, heard back, reveals what you miss while performing – and suggests one definite goal.',
    ],
    setup: [
      'Połóż dyktafon 1–2 m od grającego, w cichym miejscu. W grupie nagrywajcie się na zmianę w parach, a odsłuchujcie na słuchawkach.',
      'Place a recorder 1–2 m from the player, somewhere quiet. In a group, take turns to record in pairs and listen back on headphones.',
    ],
    steps: [
      [
        'Każdy wybiera 30 sekund utworu i nagrywa je za jednym podejściem, nie zatrzymując się po pomyłkach.',
        'Everyone chooses 30 seconds of a piece and records it in one take, without stopping for slips.',
      ],
      [
        'Za pierwszym razem słucha jak życzliwy kolega i zapisuje dwie rzeczy, które się udały.',
        'The first time they listen as a kind friend would, and write down two things that went well.',
      ],
      [
        'Za drugim śledzi nuty, zwracając uwagę tylko na jedno: puls, czystość dźwięków albo dynamikę.',
        'The second time they follow the music, attending to one thing only: pulse, accuracy of notes or dynamics.',
      ],
      [
        'Zaznacza jedno miejsce do poprawy, ćwiczy je wolno przez dwie minuty i nagrywa fragment ponownie.',
        'They mark one place to improve, practise it slowly for two minutes and record the passage again.',
      ],
      [
        'Porównuje oba nagrania i zapisuje cel na tydzień, np. „nie przyspieszam na ósemkach w takcie 7”.',
        'They compare the two takes and write a goal for the week, e.g. “no rushing on the quavers in bar 7”.',
      ],
    ],
    coaching: [
      [
        'Uprzedź, że własny głos z nagrania każdemu wydaje się obcy.',
        'Warn them that everyone’s own voice sounds strange on a recording.',
      ],
      [
        'Wykonawca mówi pierwszy; ty dodajesz najwyżej jedną uwagę.',
        'The performer speaks first; you add one remark at most.',
      ],
    ],
    easier: [
      [
        'Nagrajcie cztery takty i sprawdźcie tylko, czy da się do nich równo klaskać.',
        'Record four bars and check only whether you can clap steadily along with them.',
      ],
    ],
    harder: [
      [
        'Nagrywaj ten sam fragment co tydzień i po miesiącu opisz różnicę między skrajnymi wersjami.',
        'Record the same passage weekly, and after a month describe how the first and last takes differ.',
      ],
    ],
    mistakes: [
      [
        'Ocena „gram okropnie” – zamień ją na fakt: w którym takcie i co się stało.',
        'The verdict is “I sound awful” – turn it into a fact: which bar, and what happened.',
      ],
    ],
    safety: [
      [
        'Nagrywaj sam dźwięk, za zgodą uczestnika, a u niepełnoletnich także opiekuna. Nagrań nie udostępniamy; słuchawki ustaw cicho.',
        'Record sound only, with the player’s consent and, for minors, a guardian’s. Do not share recordings; keep headphones low.',
      ],
    ],
    equipment: [
      ['dyktafon lub telefon', 'recorder or phone'],
      ['słuchawki', 'headphones'],
      ['nuty utworu i ołówek', 'sheet music and a pencil'],
    ],
    diagram: null,
  }),
];
