/*
 * Builds the list of toddler activities, each with paired Polish and English text, numeric limits,
 * equipment and a diagram. One shared authoring function turns every entry into an exercise, so an
 * entry supplies only its phase, slug and content. Diagrams are nested lists of shapes from the
 * notation helpers, and two local helpers add the recurring picture of children paired with their
 * parents, either on a ring or at a fixed offset. The whole list is computed once, when the module
 * is first imported, so an error thrown while building one entry would stop the import and take
 * the other entries with it.
 */
import {
  circleZone,
  type Drawing,
  exerciseAuthoring,
  fitRoomDiagram,
  gear,
  itemAt,
  itemsAt,
  nothingNeeded,
  numberAt,
  numberedPlayersAt,
  numbersAt,
  optional,
  type Point,
  playerAt,
  playersAt,
  pointArrow,
  rectZone,
  ringPoints,
  rowPoints,
  textAt,
} from '../notation';

/**
 * Binds the arguments that all 24 entries share, so a change here reaches each of them, the garden
 * activity included. The fit function is handed over by reference and not called here, which
 * leaves the moment of fitting to the authoring code; coordinates below are therefore written
 * before any fitting. This constant has to stay above the exported array: the array calls it while
 * the module loads, and a const can't be read before its own line has run. The two helper
 * functions are hoisted, so their position matters less.
 */
const drill = exerciseAuthoring('maluchy', 'room', { fit: fitRoomDiagram });

/** Numbered children on an inner ring, each with a parent behind. */
function childParentRing(x: number, y: number, radius: number, count: number): Drawing {
  // Both rings take the same count and centre and leave the start angle at its default, because
  // the pairing below matches them by index alone. Change one of those for a single ring and a
  // child would be drawn with somebody else's parent, or with none. The gap between the rings is
  // 14 units whatever the radius: 28 puts the parents at 34 and the children at 20, while 26 gives
  // 32 and 18. With radius 28 the outer ring stays inside the circle zone of 40 that the hello and
  // goodbye songs draw around it.
  const parents = playersAt('neutral', ...ringPoints(count, x, y, radius + 6));
  // The radius passed in has to stay well above 8, since at exactly 8 the inner ring would shrink
  // to the centre point. The calls below use 28 and 26, which leave 20 and 18 units free around
  // the centre for the coach and a bell or a box. The teddy activity uses the space between the
  // rings instead: its ring is centred on (50, 56) and the coach sits at (50, 28), so 28 units
  // out, between the children at 18 and the parents at 32. Check such hand-placed figures whenever
  // these two offsets change.
  const children = numberedPlayersAt('A', ...ringPoints(count, x, y, radius - 8));
  // Groups the shapes pair by pair, child first and then parent, rather than all children followed
  // by all parents. The slice yields a list holding the one parent with the same index, so the
  // third child, at index 2, gets the parent at index 2. If the parents ever ran short, the slice
  // would be an empty list and the child would stand alone, whereas plain indexing would put
  // undefined into the drawing. The extra nesting is fine because a drawing may contain further
  // lists, which is also why entries place this helper's result in their diagram without spreading
  // it.
  return children.map((child, index) => [child, parents.slice(index, index + 1)]);
}

/** Numbered children, each with a parent the same way off. */
function childrenWithParents([dx, dy]: Point, ...points: Point[]): Drawing {
  // The offset is added to every point unchanged and without a bounds check, so points near the
  // edge need room for the parent too. With offset [0, 16], the point [26, 48] gives child 1 at
  // (26, 48) and a parent at (26, 64). Labels follow argument order and start again from 1 on each
  // call, so two calls in one diagram would repeat numbers. That is why the lullaby passes its row
  // of three and its two single points together: the singles become 4 and 5. Parents carry no
  // label, and no points at all gives an empty drawing.
  return points.map(([x, y], index) => [playerAt(x, y, 'A', String(index + 1)), playerAt(x + dx, y + dy, 'neutral')]);
}

/**
 * Entries run in phase order, four per phase: intro, warmup, practice, application, game,
 * reflection. Text pairs are Polish first, English second, and tags are one string split by
 * spaces, with hyphens inside a tag. Keep facts that appear twice in step: the time in each setup
 * lies within its minutes range (5–7 inside [5, 8]), and coach letters such as M, L, D and B, or
 * the course numbers 1 to 4, are named in the setup text in both languages. The goodbye song
 * reuses the hello song's tune and circle, so edit those two together.
 */
export default [
  drill('intro', 'piosenka-powitalna-z-gestami', {
    numbers: { age: [1, 4], minutes: [5, 8], players: [4, 12], levels: 'bia', intensity: 1 },
    tags: 'rytual piosenka powitanie gesty',
    familySafe: true,
    title: ['Piosenka na powitanie', 'The hello song'],
    summary: [
      'Każde dziecko słyszy w piosence swoje imię i wita się gestem – stały początek zajęć daje poczucie bezpieczeństwa i zachęca do naśladowania.',
      'Every child hears their name in the song and says hello with a gesture – an unchanging start to the class feels safe and invites imitation.',
    ],
    setup: [
      'Rodzice siadają na poduszkach w kręgu o średnicy około 4 m, dzieci przed nimi lub na kolanach. Usiądź w środku, z listą imion pod ręką. Czas: 5–7 minut.',
      'Parents sit on cushions in a circle about 4 m across, children in front of them or on their laps. Sit in the middle with the names to hand. Time: 5–7 minutes.',
    ],
    steps: [
      [
        'Zaśpiewaj na dwóch dźwiękach: „Rączki klap, nóżki tup, witaj, Zosiu, dobrze, że jesteś tu”. Klaśnij, tupnij i pomachaj.',
        'Sing on two notes: “Hands go clap, feet go tap, hello, Sophie, we’re glad you’re here”. Clap, stamp and wave.',
      ],
      [
        'Obracaj się kolejno do każdego dziecka i wstawiaj jego imię. Rodzice śpiewają z tobą i sami pokazują gesty.',
        'Face each child in turn and put their name in the song. Parents sing with you and do the actions themselves.',
      ],
      [
        'Po każdym imieniu odczekaj trzy sekundy. Uśmiech, machnięcie czy samo spojrzenie to już odpowiedź.',
        'Wait three seconds after each name. A smile, a wave or just a look already counts as an answer.',
      ],
      [
        'Ostatnią zwrotkę śpiewamy dla wszystkich, coraz ciszej, i kończymy ją przytuleniem do rodzica.',
        'We sing the last verse to everyone, more and more softly, and end it with a cuddle with a parent.',
      ],
    ],
    coaching: [
      [
        'Nie zmieniaj melodii ani gestów: maluch czeka na to, co zna.',
        'Keep the tune and actions the same: toddlers wait for what they know.',
      ],
      ['Śpiewaj dwa razy wolniej, niż masz ochotę.', 'Sing half as fast as you feel like singing.'],
    ],
    easier: [
      [
        'Z roczniakami zostaw samo machanie; rodzic kołysze dziecko na kolanach.',
        'With one-year-olds keep only the wave; the parent rocks the child on their lap.',
      ],
    ],
    harder: [
      [
        'Starsze dziecko wybiera gest do swojej zwrotki, a krąg go powtarza.',
        'An older child picks the action for their own verse and the circle copies it.',
      ],
    ],
    mistakes: [
      ['Klaskanie rękami dziecka wbrew jego woli.', 'Clapping a child’s hands against their will.'],
      ['Pominięcie imienia kogoś, kto się spóźnił.', 'Leaving out the name of a latecomer.'],
    ],
    safety: [
      [
        'Między parami zostaw odstęp na wyciągnięte ręce; torby i gorące napoje zostają poza zasięgiem dzieci.',
        'Leave an arm’s length between pairs; bags and hot drinks stay out of the children’s reach.',
      ],
    ],
    equipment: [gear.cushions, ['lista imion dzieci', 'list of the children’s names']],
    diagram: [
      circleZone(50, 50, 40),
      childParentRing(50, 50, 28, 6),
      playerAt(50, 50, 'coach', 'P'),
      textAt(50, 94, 'Krąg powitalny', 'Welcome circle'),
    ],
  }),

  drill('intro', 'kosz-skarbow', {
    numbers: { age: [1, 3], minutes: [8, 12], players: [2, 10], levels: 'bi', intensity: 1 },
    tags: 'eksploracja sensoryka kosz-skarbow dotyk',
    familySafe: true,
    title: ['Kosz skarbów', 'The treasure basket'],
    summary: [
      'Dzieci same wyjmują, ważą w dłoni i opukują zwykłe domowe przedmioty – poznają faktury i uczą się skupiać na tym, co wybrały.',
      'Children take out, weigh up and tap ordinary household things by themselves – they discover textures and learn to focus on what they have chosen.',
    ],
    setup: [
      'Rozstaw niskie kosze co 2 m, po jednym na dziecko z rodzicem. Do każdego włóż 6–8 rzeczy, np. drewnianą łyżkę, metalowy kubek, szczotkę i myjkę. Czas: 8–12 minut.',
      'Set low baskets 2 m apart, one per child and parent. Put 6–8 things in each, such as a wooden spoon, a metal cup, a brush and a flannel. Time: 8–12 minutes.',
    ],
    steps: [
      [
        'Dziecko siada przy koszu, rodzic tuż obok. Zapytaj: „Co tam się schowało?” i odsuń się, niczego nie pokazując.',
        'The child sits by a basket with the parent right beside them. Ask “What’s hiding in there?” and step back without showing anything.',
      ],
      [
        'Przez kilka minut maluch wyjmuje, obraca i stuka, czym chce. Rodzic patrzy i przyjmuje to, co dziecko mu poda.',
        'For a few minutes the child takes out, turns and taps whatever they like. The parent watches and accepts what is handed over.',
      ],
      [
        'Gdy dziecko podniesie wzrok, rodzic nazywa jedną cechę: „zimny kubek”, „szorstka szczotka”.',
        'When the child looks up, the parent names one quality: “a cold cup”, “a rough brush”.',
      ],
      [
        'Uprzedź, że skarby idą spać. Wkładamy je do kosza po jednym i każdemu mówimy „pa, pa”.',
        'Warn them that the treasures are going to bed. We put them back one at a time and say “bye-bye” to each.',
      ],
    ],
    coaching: [
      [
        'Pięć minut z jedną łyżką to skupienie, nie nuda.',
        'Five minutes with one spoon is concentration, not boredom.',
      ],
      ['Poproś rodziców, by więcej patrzyli, niż mówili.', 'Ask parents to do more watching than talking.'],
    ],
    easier: [
      [
        'Połóż przed dzieckiem tylko trzy bardzo różne przedmioty.',
        'Lay just three very different things in front of the child.',
      ],
    ],
    harder: [
      [
        'Poproś trzylatka, by z zamkniętymi oczami znalazł w koszu coś miękkiego.',
        'Ask a three-year-old to find something soft in the basket with their eyes shut.',
      ],
    ],
    mistakes: [
      ['Pokazywanie, do czego rzecz „naprawdę” służy.', 'Showing what a thing is “really” for.'],
      ['Podsuwanie nowego skarbu w środku zabawy.', 'Offering a new treasure in the middle of play.'],
    ],
    safety: [
      [
        'Wszystko trafi do buzi: rzeczy mają być umyte, większe niż 5 cm, bez drzazg, sznurków i luźnych części; rodzic nie odchodzi.',
        'Everything will be mouthed: things must be washed, over 5 cm in size and free of splinters, cords and loose parts; the parent stays close.',
      ],
    ],
    equipment: [
      ['niskie kosze', 'low baskets'],
      ['duże przedmioty domowe', 'large household objects'],
    ],
    diagram: [
      itemsAt('box', ...rowPoints([24, 76], [30, 70])),
      numberedPlayersAt('A', ...rowPoints([32, 68], [30, 70])),
      playersAt('neutral', ...rowPoints([39, 61], [30, 70])),
      playerAt(50, 10, 'coach', 'P'),
    ],
  }),

  drill('intro', 'mis-mowi-dzien-dobry', {
    numbers: { age: [1, 4], minutes: [5, 8], players: [4, 12], levels: 'bia', intensity: 1 },
    tags: 'pacynka powitanie bezpieczenstwo niesmialosc',
    familySafe: true,
    title: ['Miś mówi dzień dobry', 'Teddy says hello'],
    summary: [
      'Nieśmiała pacynka wita się z każdym tak, jak dziecko zechce – pierwszy kontakt z misiem bywa łatwiejszy niż z obcym dorosłym.',
      'A shy puppet greets each child in the way the child chooses – first contact with a teddy is often easier than with an unfamiliar adult.',
    ],
    setup: [
      'Dzieci siedzą w kręgu, rodzice tuż za nimi. Usiądź na brzegu kręgu (M), a torbę z pacynką połóż za plecami, tak by dało się wsunąć do niej rękę. Czas: 5–8 minut.',
      'Children sit in a circle with parents just behind. Sit at the edge (M) and put the bag with the puppet behind you, where you can slip a hand into it. Time: 5–8 minutes.',
    ],
    steps: [
      [
        'Szepnij: „Ktoś tu jest, ale trochę się wstydzi”. Z torby wychyla się najpierw ucho, potem nos, wreszcie cały miś.',
        'Whisper: “Somebody’s here, but he’s a little shy”. First an ear peeps out of the bag, then a nose and at last the whole teddy.',
      ],
      [
        'Przechodź z misiem od pary do pary, nie wstając z kolan. Miś zatrzymuje się o krok od dziecka i najpierw wita rodzica.',
        'Take Teddy from pair to pair, staying on your knees. Teddy stops a step away from the child and greets the parent first.',
      ],
      [
        'Miś pyta: „Łapka czy machanie?”. Dziecko wybiera; jeśli się chowa, miś tylko kiwa głową i idzie dalej.',
        'Teddy asks: “A paw or a wave?” The child chooses; if they hide, Teddy just nods and moves on.',
      ],
      [
        'Po okrążeniu miś ziewa i wraca do torby. Mówimy mu cicho: „Do zobaczenia, misiu”.',
        'After one round Teddy yawns and goes back into the bag. We tell him quietly: “See you soon, Teddy”.',
      ],
    ],
    coaching: [
      [
        'Patrz na misia, a nie na dziecko: to mniej onieśmiela.',
        'Look at Teddy rather than the child: it is less daunting.',
      ],
      ['Zacznij od malucha, który sam wyciąga ręce.', 'Begin with a child who is already reaching out.'],
    ],
    easier: [
      [
        'Miś macha z daleka, a w imieniu dziecka odpowiada rodzic.',
        'Teddy waves from a distance and the parent answers for the child.',
      ],
    ],
    harder: [
      [
        'Starsze dzieci mówią misiowi swoje imię i przedstawiają mu, z kim przyszły.',
        'Older children tell Teddy their name and introduce the person they came with.',
      ],
    ],
    mistakes: [
      ['Pacynka podsunięta nagle pod samą twarz.', 'Thrusting the puppet into a child’s face.'],
      ['Namawianie: „No, nie wstydź się”.', 'Coaxing with “Come on, don’t be shy”.'],
    ],
    safety: [
      [
        'Wybierz pacynkę z wyszywanymi oczami i pierz ją regularnie; miś nie całuje dzieci i nie dotyka ich twarzy.',
        'Choose a puppet with embroidered eyes and wash it regularly; Teddy never kisses children or touches their faces.',
      ],
    ],
    equipment: [
      ['pacynka miś', 'teddy hand puppet'],
      ['płócienna torba', 'cloth bag'],
    ],
    diagram: [
      childParentRing(50, 56, 26, 5),
      playerAt(50, 28, 'coach', 'M'),
      itemAt('box', 50, 14),
      pointArrow('move', [49, 34], [52, 49], [63, 55]),
      textAt(50, 8, 'Miś', 'Teddy'),
    ],
  }),

  drill('intro', 'dzwonek-i-cisza', {
    numbers: { age: [1, 5], minutes: [3, 6], players: [4, 12], levels: 'bia', intensity: 1 },
    tags: 'sluch cisza uwaga sygnal',
    familySafe: true,
    title: ['Dzwonek i cisza', 'The bell and the hush'],
    summary: [
      'Słuchamy dzwonka tak długo, aż całkiem ucichnie – dzieci ćwiczą uwagę słuchową i poznają sygnał, który zbiera grupę bez podnoszenia głosu.',
      'We listen to a bell until it has quite died away – children practise listening and learn a signal that gathers the group with no raised voice.',
    ],
    setup: [
      'Wyłącz muzykę i schowaj zabawki. Dzieci siedzą w kręgu oparte o rodziców, ty w środku, z dzwonkiem, który długo wybrzmiewa. Czas: 3–5 minut.',
      'Switch off the music and put toys away. Children sit in a circle leaning on their parents; you sit in the middle with a bell that rings on for a long time. Time: 3–5 minutes.',
    ],
    steps: [
      [
        'Pokaż dzwonek, przyłóż dłoń do ucha i powiedz: „Słuchamy, dokąd ucieka dźwięk”. Zadzwoń jeden raz.',
        'Show the bell, cup your ear and say: “Let’s hear where the sound goes”. Ring it once.',
      ],
      [
        'Póki dzwonek brzmi, trzymamy ręce w górze. Gdy cichnie, powoli opuszczamy je na kolana.',
        'While the bell sounds we hold our hands up. As it fades we slowly lower them to our knees.',
      ],
      [
        'Powtórz trzy razy, za każdym razem ciszej. Po każdym dźwięku wytrzymajcie w ciszy 3–5 sekund.',
        'Repeat three times, more softly each time. After each ring keep still together for 3–5 seconds.',
      ],
      [
        'Zapytaj szeptem: „Co jeszcze słychać?”. Nazwij jeden odgłos zza okna i odłóż dzwonek na stałe miejsce.',
        'Whisper: “What else can you hear?” Name one sound from outside and put the bell back in its usual place.',
      ],
    ],
    coaching: [
      [
        'Znieruchomiej pierwszy: dzieci czytają ciszę z twojej twarzy.',
        'Be the first to go still: children read the hush from your face.',
      ],
      ['Dwie sekundy skupienia roczniaka to już sukces.', 'Two seconds of attention from a one-year-old is a success.'],
    ],
    easier: [
      [
        'Zadzwoń tylko dwa razy, a ręce niech unoszą sami rodzice.',
        'Ring only twice and let just the parents raise their hands.',
      ],
    ],
    harder: [
      [
        'Starszaki zamykają oczy i pokazują palcem, z której strony zadzwoniło.',
        'Older children shut their eyes and point to where the ring came from.',
      ],
    ],
    mistakes: [
      ['Głośne uciszanie dzieci przez dorosłych.', 'Adults loudly shushing the children.'],
      ['Następny dźwięk, zanim zgaśnie poprzedni.', 'Ringing again before the sound has faded.'],
    ],
    safety: [
      [
        'Dzwoń lekko, co najmniej 1 m od uszu; dziecko wrażliwe na dźwięki może usiąść z rodzicem dalej.',
        'Ring gently, at least 1 m from any ear; a child who is sensitive to sound can sit further away with a parent.',
      ],
    ],
    equipment: [['dzwonek', 'bell']],
    diagram: [
      circleZone(50, 56, 38),
      childParentRing(50, 56, 26, 5),
      playerAt(50, 56, 'coach', 'P'),
      itemAt('instrument', 50, 40),
      textAt(50, 12, 'Ciii…', 'Shhh…'),
    ],
  }),

  drill('warmup', 'pociag-i-stacje', {
    numbers: { age: [2, 5], minutes: [6, 10], players: [4, 14], levels: 'bia', intensity: 2 },
    tags: 'pociag ruch rozgrzewka nasladowanie',
    familySafe: true,
    title: ['Pociąg i stacje', 'The train and its stations'],
    summary: [
      'Pociąg z dzieci objeżdża salę i staje na kolorowych stacjach z prostym zadaniem – rozgrzewa całe ciało, uczy ruszać i stawać na sygnał.',
      'A train of children tours the room and stops at coloured stations for a simple task – it warms the whole body and teaches starting and stopping on a signal.',
    ],
    setup: [
      'Z czterech krzeseł zrób stacje: czerwoną, niebieską, żółtą i zieloną. Wokół nich zostaw tor szeroki na 1,5 m. Dzieci stają za tobą, rodzice obok nich. Czas: 6–9 minut.',
      'Make four chairs into stations: red, blue, yellow and green. Leave a track 1.5 m wide around them. Children line up behind you, parents beside them. Time: 6–9 minutes.',
    ],
    steps: [
      [
        'Jesteś lokomotywą (L). Zawołaj: „Odjazd!” i rusz małymi krokami wokół krzeseł, kręcąc rękami: „czu, czu, czu”.',
        'You are the locomotive (L). Call “All aboard!” and set off round the chairs with small steps, circling your arms: “choo, choo, choo”.',
      ],
      [
        'Przy każdym krześle hamujemy z długim „pszszsz”. Na czerwonej stacji klaszczemy, na niebieskiej tupiemy, na żółtej kucamy, na zielonej sięgamy do nieba.',
        'At each chair we brake with a long “pshhh”. We clap at the red station, stamp at the blue, crouch at the yellow and reach for the sky at the green.',
      ],
      [
        'Zróbcie jeszcze dwa okrążenia: „pod górę”, ciężko i powoli, a potem „przez most”, na palcach.',
        'Go round twice more: “uphill”, slow and heavy, and then “over the bridge”, on tiptoe.',
      ],
      [
        'Pociąg zwalnia i wjeżdża do zajezdni. Każdy wagonik siada przy rodzicu i wypuszcza parę długim wydechem.',
        'The train slows and pulls into the shed. Each carriage sits down by a parent and lets off steam with a long breath.',
      ],
    ],
    coaching: [
      [
        'Tempo wyznacza najmłodszy wagonik, więc oglądaj się za siebie.',
        'The youngest carriage sets the pace, so keep looking back.',
      ],
      ['Zapowiadaj stację kilka kroków wcześniej.', 'Announce each station a few steps ahead.'],
    ],
    easier: [
      [
        'Zostaw dwie stacje; dziecko jedzie za rękę z rodzicem.',
        'Keep two stations; the child travels holding a parent’s hand.',
      ],
    ],
    harder: [
      [
        'Starszak zostaje lokomotywą, nazywa kolor stacji i przypomina jej zadanie.',
        'An older child becomes the locomotive, names the station’s colour and recalls its task.',
      ],
    ],
    mistakes: [
      ['Nagłe hamowanie, po którym dzieci wpadają na siebie.', 'Braking so suddenly that children pile up.'],
      ['Ciągnięcie malucha, który został w tyle.', 'Tugging a child who has fallen behind.'],
    ],
    safety: [
      [
        'Idziemy, nie biegniemy, boso lub w kapciach antypoślizgowych; nikt nie trzyma sąsiada za ubranie i nie wchodzi na krzesła.',
        'We walk rather than run, barefoot or in non-slip slippers; nobody holds another child’s clothes or climbs on the chairs.',
      ],
    ],
    equipment: [gear.chairs, ['kartki w czterech kolorach', 'sheets of paper in four colours']],
    diagram: [
      itemAt('chair', 50, 26, { color: 'red' }),
      itemAt('chair', 76, 50, { color: 'blue' }),
      itemAt('chair', 50, 74, { color: 'yellow' }),
      itemAt('chair', 24, 50, { color: 'green' }),
      playerAt(50, 14, 'coach', 'L'),
      numberedPlayersAt('A', [72, 24], [90, 50], [76, 82], [50, 92], [24, 82], [10, 50], [28, 24]),
      pointArrow('move', [56, 16], [74, 28], [84, 50], [72, 76], [50, 84], [28, 76], [16, 50], [25, 29]),
    ],
  }),

  drill('warmup', 'raczki-i-paluszki', {
    numbers: { age: [1, 4], minutes: [5, 8], players: [2, 14], levels: 'bia', intensity: 1 },
    tags: 'wierszyki maly-motor mowa relacja',
    familySafe: true,
    title: ['Rączki i paluszki', 'Little hands and fingers'],
    summary: [
      'Krótkie rymowanki pokazywane na dłoni dziecka – rozgrzewają palce, oswajają z rytmem mowy i dają chwilę bliskości z rodzicem.',
      'Short rhymes acted out on a child’s hand – they warm up the fingers, tune the ear to the rhythm of speech and give a moment of closeness with a parent.',
    ],
    setup: [
      'Rodzice siadają łukiem na dywanie, z dziećmi na kolanach, przodem do ciebie. Usiądź około 2 m od nich, tak by wszyscy widzieli twoje dłonie. Czas: 5–7 minut.',
      'Parents sit in an arc on the carpet with children on their laps, facing you. Sit about 2 m away so that everyone can see your hands. Time: 5–7 minutes.',
    ],
    steps: [
      [
        'Pokaż na sobie: „Ślimak w kółko sobie szedł, aż pod łokciem listek zjadł”. Palec krąży po dłoni i wędruje do łokcia.',
        'Show it on yourself: “Round and round the snail goes slow, up to the elbow, off we go”. A finger circles the palm and travels to the elbow.',
      ],
      [
        'Rodzice prowadzą ślimaka po jednej, potem po drugiej ręce dziecka. Za trzecim razem to maluch rysuje na dłoni rodzica.',
        'Parents walk the snail up one of the child’s arms, then the other. The third time the child draws on the parent’s palm.',
      ],
      [
        'Zaciskamy piąstki: „Pięć kurczaków w jajku śpi, puk, puk, puk – otwieram drzwi!”. Pukamy w piąstkę i prostujemy palce; trzy razy.',
        'We make fists: “Five small chicks asleep inside, knock, knock, knock – the door swings wide!” We knock on the fist and spread the fingers; three times.',
      ],
      [
        'Na koniec rodzic zamyka rączki dziecka w swoich dłoniach i ogrzewa je: „Kurczaki idą spać”.',
        'To finish, the parent cups the child’s hands in their own and warms them: “The chicks are going to sleep”.',
      ],
    ],
    coaching: [
      [
        'Zawieś głos przed ostatnim słowem: niech dopowie je dziecko.',
        'Pause before the last word so that the child can supply it.',
      ],
      [
        'Cofnięta rączka znaczy „dość” i trzeba to uszanować.',
        'A hand pulled away means “enough”, and that must be respected.',
      ],
    ],
    easier: [
      [
        'Zostańcie przy samym ślimaku; dziecko tylko patrzy i czuje dotyk.',
        'Stay with the snail alone; the child just watches and feels the touch.',
      ],
    ],
    harder: [
      [
        'Starsze dzieci wypuszczają kurczaki po jednym, licząc palce do pięciu.',
        'Older children let the chicks out one by one, counting their fingers to five.',
      ],
    ],
    mistakes: [
      ['Recytowanie szybciej, niż nadążają palce.', 'Reciting faster than the fingers can follow.'],
      ['Łaskotanie, choć dziecko się odsuwa.', 'Tickling a child who is pulling away.'],
    ],
    safety: [
      [
        'Nie odginamy ani nie ciągniemy palców dziecka; przed zabawą myjemy ręce i zdejmujemy ostre pierścionki.',
        'Never bend back or pull a child’s fingers; wash hands and take off sharp rings before playing.',
      ],
    ],
    equipment: [nothingNeeded('wystarczą dłonie', 'hands are enough')],
    diagram: [
      rectZone(14, 36, 72, 44),
      playerAt(50, 14, 'coach', 'P'),
      childrenWithParents([0, 16], [26, 48], [50, 54], [74, 48]),
      textAt(50, 90, 'Rymowanki', 'Rhymes'),
    ],
  }),

  drill('warmup', 'zwierzaki-w-ruchu', {
    numbers: { age: [2, 5], minutes: [6, 10], players: [4, 14], levels: 'bia', intensity: 2 },
    tags: 'zwierzeta nasladowanie ruch mowa',
    familySafe: true,
    title: ['Zwierzaki w ruchu', 'Animals on the move'],
    summary: [
      'Dzieci chodzą, skaczą i odzywają się jak zwierzę z obrazka – ćwiczą różne sposoby poruszania się, a przy okazji pierwsze sylaby.',
      'Children walk, hop and call like the animal in the picture – they practise different ways of moving, and their first syllables along the way.',
    ],
    setup: [
      'Przygotuj wolną przestrzeń około 6 × 5 m i duże obrazki kota, żaby, niedźwiedzia i myszy. Dzieci stają w rozsypce, każde ze swoim rodzicem. Czas: 6–10 minut.',
      'Clear a space of about 6 × 5 m and have large pictures of a cat, a frog, a bear and a mouse. Children spread out, each with their parent. Time: 6–10 minutes.',
    ],
    steps: [
      [
        'Podnieś obrazek kota: „Kto to? Jak robi?”. Przez pół minuty chodzimy na czworakach, miauczymy i prężymy grzbiety.',
        'Hold up the cat: “Who’s this? What does it say?” For half a minute we go on all fours, miaow and arch our backs.',
      ],
      [
        'Pokaż żabę: kucamy i podskakujemy z głośnym „kum, kum”. Potem niedźwiedzia: stąpamy szeroko, ciężko i mruczymy.',
        'Show the frog: we crouch and hop with a loud “ribbit”. Then the bear: we plod along with wide, heavy steps and growl.',
      ],
      [
        'Pokaż te trzy obrazki jeszcze raz, w innej kolejności. Przed każdą zmianą zawołaj „stop” i poczekaj, aż dzieci spojrzą.',
        'Show the three pictures again in another order. Before each change call “stop” and wait until the children look.',
      ],
      [
        'Ostatnia jest myszka: drepcze na palcach, piszczy cichutko i chowa się w norce, czyli w ramionach rodzica.',
        'Last comes the mouse: it patters on tiptoe, squeaks very softly and hides in its hole, which is a parent’s arms.',
      ],
    ],
    coaching: [
      [
        'Zaproś rodziców na podłogę: dzieci naśladują przede wszystkim ich.',
        'Invite parents onto the floor: they are the ones children copy most.',
      ],
      [
        'Dwulatek może tylko sprężynować w kolanach; to też żaba.',
        'A two-year-old may only bob at the knees; that is a frog too.',
      ],
    ],
    easier: [
      [
        'Wybierz dwa zwierzęta i pokazuj je w miejscu, bez wędrowania po sali.',
        'Choose two animals and act them on the spot without travelling round the room.',
      ],
    ],
    harder: [
      [
        'Starszak pokazuje zwierzę bez głosu, a pozostali zgadują, kim jest.',
        'An older child acts an animal silently and the others guess what it is.',
      ],
    ],
    mistakes: [
      ['Poprawianie ruchu, który dziecko samo wymyśliło.', 'Correcting a movement the child has invented.'],
      ['Ryk tak głośny, że najmłodsi się boją.', 'A roar so loud that the youngest are scared.'],
    ],
    safety: [
      [
        'Wszyscy są tym samym zwierzęciem naraz, by nikt nie skoczył na czyjeś dłonie; bawimy się bez butów, z dala od kantów mebli.',
        'Everyone is the same animal at once so nobody jumps on another’s hands; play without shoes, away from furniture corners.',
      ],
    ],
    equipment: [['obrazki zwierząt', 'animal pictures'], optional(gear.mats)],
    diagram: [
      rectZone(10, 16, 80, 70),
      itemAt('card', 50, 8),
      childrenWithParents([0, 14], [20, 29], [56, 26], [80, 34], [32, 61], [68, 60]),
      pointArrow('move', [22, 30], [40, 40]),
      pointArrow('jump', [34, 60], [50, 56]),
    ],
  }),

  drill('warmup', 'taniec-z-chustkami', {
    numbers: { age: [1, 5], minutes: [6, 10], players: [4, 14], levels: 'bia', intensity: 2 },
    tags: 'chustki taniec muzyka ruch',
    familySafe: true,
    title: ['Taniec z chustkami', 'Dancing with scarves'],
    summary: [
      'Lekka chustka faluje i opada w rytm spokojnej muzyki – zachęca do szerokich ruchów ramion i do wodzenia wzrokiem za kolorem.',
      'A light scarf ripples and floats down to calm music – it invites big arm movements and following a colour with the eyes.',
    ],
    setup: [
      'Kosz z chustkami około 50 × 50 cm postaw w rogu, głośnik poza zasięgiem dzieci. Każde dziecko z rodzicem zajmuje miejsce 1,5 m od sąsiadów. Czas: 6–9 minut.',
      'Put a basket of scarves about 50 × 50 cm in a corner and the speaker out of reach. Each child and parent find a place 1.5 m from their neighbours. Time: 6–9 minutes.',
    ],
    steps: [
      [
        'Dziecko wybiera z kosza chustkę dla siebie i dla rodzica. Włącz muzykę i kołysz swoją na boki: „Wieje wietrzyk”.',
        'The child picks a scarf from the basket and one for the parent. Start the music and sway yours from side to side: “Here comes the breeze”.',
      ],
      [
        'Machamy wysoko jak ptak i nisko jak rybka, a potem przez minutę każdy wędruje po sali i tańczy po swojemu.',
        'We wave high like a bird and low like a fish, then for a minute everyone wanders round the room dancing their own way.',
      ],
      [
        'Zatrzymaj muzykę: podrzucamy chustki i patrzymy, jak opadają. Kto chce, łapie. Powtórz to trzy, cztery razy.',
        'Stop the music: we toss the scarves up and watch them fall. Anyone who wants to can catch one. Do this three or four times.',
      ],
      [
        'Ścisz muzykę. Zgniatamy chustkę w kulkę i niesiemy ją w dłoniach do kosza jak śpiące pisklę.',
        'Turn the music down. We scrunch the scarf into a ball and carry it to the basket in cupped hands like a sleeping chick.',
      ],
    ],
    coaching: [
      ['Podchwyć ruch któregoś dziecka i pokaż go wszystkim.', 'Pick up one child’s movement and show it to everyone.'],
      ['Mów „wysoko” i „nisko” dokładnie wtedy, gdy to robisz.', 'Say “high” and “low” at the very moment you do it.'],
    ],
    easier: [
      [
        'Maluch siedzi, a rodzic faluje przed nim chustką i bawi się w „a kuku”.',
        'The child sits while the parent ripples the scarf in front of them and plays peekaboo.',
      ],
    ],
    harder: [
      [
        'Wywołuj kolory: tańczą tylko dzieci z chustką w tym kolorze, reszta zastyga.',
        'Call out colours: only children with that colour dance while the rest freeze.',
      ],
    ],
    mistakes: [
      ['Muzyka zagłuszająca głos prowadzącego.', 'Music that drowns the leader’s voice.'],
      ['Długie wirowanie aż do utraty równowagi.', 'Spinning on until balance is lost.'],
    ],
    safety: [
      [
        'Chustek nie owijamy wokół szyi i nie chodzimy z zakrytą twarzą; leżące od razu podnosimy, bo są śliskie.',
        'Scarves never go round the neck and nobody walks with their face covered; pick up dropped ones at once, as they are slippery.',
      ],
    ],
    equipment: [['lekkie chustki w koszu', 'light scarves in a basket'], gear.speaker],
    diagram: [
      numberedPlayersAt('A', [20, 26], [50, 20], [76, 32], [28, 60], [54, 52], [78, 70]),
      itemAt('instrument', 90, 8),
      itemAt('box', 12, 88),
      pointArrow('move', [23, 28], [32, 40], [44, 36]),
      pointArrow('move', [55, 56], [56, 72], [44, 80]),
      textAt(50, 94, 'Chustki', 'Scarves'),
    ],
  }),

  drill('practice', 'taca-z-ryzem', {
    numbers: { age: [2, 5], minutes: [10, 15], players: [2, 10], levels: 'bia', intensity: 1 },
    tags: 'sensoryka ryz maly-motor przesypywanie',
    familySafe: true,
    title: ['Taca z ryżem', 'The rice tray'],
    summary: [
      'Nabieranie i przesypywanie suchego ryżu łyżką, kubkiem i dłonią – ćwiczy chwyt oraz obrót nadgarstka, potrzebne przy samodzielnym jedzeniu.',
      'Scooping and pouring dry rice with a spoon, a cup and a hand – it trains the grip and the turn of the wrist that children need to feed themselves.',
    ],
    setup: [
      'Na prześcieradle postaw głęboką tacę z 2 kg ryżu, a w niej kubek, sitko i miskę; zapas łyżek trzymaj obok. Dwoje dzieci siada po bokach, rodzice za nimi. Czas: 10–15 minut, razem ze sprzątaniem.',
      'On a sheet set a deep tray with 2 kg of rice, a cup, a sieve and a bowl; keep spare spoons nearby. Two children sit at its sides, parents behind them. Time: 10–15 minutes, including tidying up.',
    ],
    steps: [
      [
        'Zanurz dłonie w ryżu i wypuść go między palcami: „Pada deszczyk”. Podaj jedną zasadę: „Ryż mieszka na tacy”.',
        'Dip your hands in the rice and let it run through your fingers: “It’s raining”. Give one rule: “The rice lives in the tray”.',
      ],
      [
        'Dzieci grzebią, głaszczą i zakopują dłonie. Po kilku minutach podaj łyżki: napełniamy kubek i przesypujemy go do miski.',
        'Children dig, stroke and bury their hands. After a few minutes hand out spoons: we fill the cup and pour it into the bowl.',
      ],
      [
        'Rodzic chowa łyżkę pod ryżem, a dziecko jej szuka. Potem zamieniają się rolami i sprawdzają, czy ryż przeleci przez sitko.',
        'The parent hides a spoon under the rice for the child to find. Then they swap roles and see whether rice will go through the sieve.',
      ],
      [
        'Odkładamy naczynia, dorośli zsypują ziarna z prześcieradła i wszyscy idą umyć ręce.',
        'We put the utensils away, the adults tip the grains off the sheet and everyone goes to wash their hands.',
      ],
    ],
    coaching: [
      ['Nazywaj to, co widać: „pełny”, „pusty”, „sypie się”.', 'Name what is happening: “full”, “empty”, “pouring”.'],
      [
        'Przytrzymaj dziecku miskę, zamiast prowadzić jego rękę.',
        'Steady the bowl for the child instead of guiding their hand.',
      ],
    ],
    easier: [
      [
        'Kto nie chce dotykać ziaren, potrząsa kubkiem z pokrywką i słucha szumu.',
        'A child who will not touch the grains shakes some in a lidded cup and listens.',
      ],
    ],
    harder: [
      [
        'Starsze dziecko liczy, ile łyżek ryżu mieści się w kubku.',
        'An older child counts how many spoonfuls fill the cup.',
      ],
    ],
    mistakes: [
      ['Upominanie za każde rozsypane ziarenko.', 'Telling a child off for every spilt grain.'],
      ['Wciskanie dłoni dziecka w ryż.', 'Pushing a child’s hand into the rice.'],
    ],
    safety: [
      [
        'Rodzic cały czas pilnuje, by ryż nie trafił do ust, nosa ani uszu; dziecku, które wszystko wkłada do buzi, daj inną zabawę.',
        'A parent watches throughout so that no rice goes into mouth, nose or ears; give a child who mouths everything another activity.',
      ],
      [
        'Rozsypany ryż jest śliski, więc zmiataj go od razu; przed zajęciami zapytaj o alergie i skaleczenia dłoni.',
        'Spilt rice is slippery, so sweep it up at once; ask about allergies and cuts on the hands before the class.',
      ],
    ],
    equipment: [
      ['głęboka taca', 'deep tray'],
      ['suchy ryż', 'dry rice'],
      ['łyżki, kubki, miski i sitka', 'spoons, cups, bowls and sieves'],
      ['prześcieradło', 'bed sheet'],
    ],
    diagram: [
      rectZone(30, 36, 40, 26),
      textAt(50, 42, 'Taca', 'Tray'),
      itemAt('box', 38, 53),
      itemAt('hoop', 50, 53),
      itemAt('target', 62, 53),
      numberedPlayersAt('A', [24, 48], [76, 48]),
      playersAt('neutral', [15, 48], [85, 48]),
      itemAt('box', 50, 82),
      playerAt(50, 12, 'coach', 'P'),
    ],
  }),

  drill('practice', 'malowanie-w-woreczku', {
    numbers: { age: [1, 4], minutes: [8, 12], players: [2, 10], levels: 'bia', intensity: 1 },
    tags: 'malowanie kolory sensoryka woreczek',
    familySafe: true,
    title: ['Malowanie w woreczku', 'Painting in a bag'],
    summary: [
      'Dzieci rozprowadzają farbę palcami przez szczelną folię – oglądają ślady własnych ruchów i mieszanie barw, a ręce zostają czyste.',
      'Children push paint about through sealed plastic – they see the marks their movements make and how colours mix, and their hands stay clean.',
    ],
    setup: [
      'Do woreczka daj 2 łyżki farby żółtej lub niebieskiej, a w róg łyżeczkę tej drugiej. Wyciśnij powietrze, zamknij i przyklej cztery brzegi do podłogi. Rodzic siada za dzieckiem. Czas: 8–12 minut.',
      'Put 2 tablespoons of yellow or blue paint in a bag and a teaspoon of the other in one corner. Press out the air, seal and tape all four edges to the floor. The parent sits behind the child. Time: 8–12 minutes.',
    ],
    steps: [
      [
        'Naciśnij plamę palcem i zdziw się: „Farba ucieka!”. Dzieci klepią i gładzą swoje woreczki całą dłonią.',
        'Press the blob with a finger and marvel: “The paint’s running away!” Children pat and smooth their bags with a whole hand.',
      ],
      [
        'Robimy jednym palcem kropki, drogi i kółka. Rodzic wygładza folię i można rysować od nowa.',
        'With one finger we make dots, roads and circles. The parent smooths the plastic and the drawing can start afresh.',
      ],
      [
        'Przepychamy farbę z rogu na środek i rozcieramy. Zapytaj: „Co się stało?”, a po chwili nazwij zielony.',
        'We push the paint from the corner into the middle and rub it in. Ask “What happened?” and after a moment name the green.',
      ],
      [
        'Dorośli odklejają woreczki. Oglądamy każdy pod światło i odkładamy na wysoką półkę.',
        'The adults peel up the bags. We look at each one against the light and put it on a high shelf.',
      ],
    ],
    coaching: [
      [
        'Mów o śladzie („długa kreska”), nie pytaj, co to jest.',
        'Talk about the mark (“a long line”) rather than asking what it is.',
      ],
      ['Pozwól dziecku samemu zauważyć nowy kolor.', 'Let the child be the one to notice the new colour.'],
    ],
    easier: [
      [
        'Roczniak dostaje jeden kolor i klepie woreczek, siedząc między nogami rodzica.',
        'A one-year-old has one colour and pats the bag while sitting between the parent’s legs.',
      ],
    ],
    harder: [
      [
        'Starsze dziecko odtwarza koło lub krzyżyk narysowany przez rodzica.',
        'An older child copies a circle or a cross drawn by the parent.',
      ],
    ],
    mistakes: [
      ['Tyle farby, że nie widać śladu palca.', 'So much paint that a finger leaves no mark.'],
      ['Drapanie folii paznokciem lub zabawką.', 'Scratching the plastic with a nail or a toy.'],
    ],
    safety: [
      [
        'Używaj nietoksycznej farby; folia nie może trafić do ust ani na twarz; pęknięty lub odklejony woreczek zabierz od razu.',
        'Use non-toxic paint; plastic must never reach the mouth or face; take away a split or loose bag at once.',
      ],
    ],
    equipment: [
      ['mocne woreczki strunowe', 'strong zip bags'],
      ['farby do malowania palcami', 'finger paints'],
      gear.maskingTape,
    ],
    diagram: [
      rectZone(18, 24, 24, 24),
      rectZone(58, 24, 24, 24),
      textAt(30, 36, 'Żółta', 'Yellow'),
      textAt(70, 36, 'Niebieska', 'Blue'),
      childrenWithParents([0, 16], [30, 58], [70, 58]),
      playerAt(50, 10, 'coach', 'P'),
    ],
  }),

  drill('practice', 'masa-do-lepienia', {
    numbers: { age: [2, 5], minutes: [10, 15], players: [2, 10], levels: 'bia', intensity: 1 },
    tags: 'lepienie masa maly-motor ksztalty',
    familySafe: true,
    title: ['Placki, węże i kulki', 'Pancakes, snakes and balls'],
    summary: [
      'Ugniatanie, wałkowanie i skubanie miękkiej masy – wzmacnia dłonie i palce, które kiedyś poprowadzą kredkę, i uczy nazw kształtów.',
      'Kneading, rolling and pinching soft dough – it strengthens the hands and fingers that will one day guide a crayon, and teaches the names of shapes.',
    ],
    setup: [
      'Zagnieć masę z 8 części mąki i 1 części oleju, dolewając wody. Dzieci siedzą wzdłuż niskiego stołu, rodzice za nimi; pudełko z wałkami stoi z boku. Czas: 10–15 minut.',
      'Knead a dough of 8 parts flour and 1 part oil, adding water as needed. Children sit along a low table, parents behind them; the box of rolling pins stands aside. Time: 10–15 minutes.',
    ],
    steps: [
      [
        'Daj każdemu kulę wielkości mandarynki. Ściskamy ją, robimy palcem dziurki i rozklepujemy: „Klap, klap, będzie placek”.',
        'Give everyone a ball the size of a tangerine. We squeeze it, poke holes in it and pat it flat: “Pat, pat, here’s a pancake”.',
      ],
      [
        'Pokaż, jak toczyć masę pod płaską dłonią, aż powstanie wąż. Dzieci skubią go na kawałki i zlepiają z powrotem.',
        'Show how to roll the dough under a flat hand until it becomes a snake. Children pinch it to bits and stick it back together.',
      ],
      [
        'Przynieś wałki i foremki. Przez pięć minut każdy lepi, co chce, a rodzic pracuje nad własnym kawałkiem.',
        'Bring out the rolling pins and cutters. For five minutes everyone makes what they like while the parent works on a piece of their own.',
      ],
      [
        'Oglądamy prace, zbieramy okruszki dużą kulą masy, wycieramy stół i myjemy ręce.',
        'We look at what we have made, dab up the crumbs with a big ball of dough, wipe the table and wash our hands.',
      ],
    ],
    coaching: [
      [
        'Liczy się ugniatanie; nie musi z niego nic powstać.',
        'The kneading is what matters; nothing has to come of it.',
      ],
      ['Zachęcaj, by pracowały obie ręce.', 'Encourage the use of both hands.'],
    ],
    easier: [
      [
        'Rodzic rozpłaszcza masę, a dziecko odciska w niej dłoń lub foremkę.',
        'The parent flattens the dough and the child presses a hand or a cutter into it.',
      ],
    ],
    harder: [
      [
        'Starszak toczy trzy kulki i układa je od najmniejszej do największej.',
        'An older child rolls three balls and orders them from smallest to largest.',
      ],
    ],
    mistakes: [
      ['Poprawianie figurki, żeby była ładniejsza.', 'Touching up a figure to make it prettier.'],
      ['Masa za zimna i za twarda dla małych rąk.', 'Dough too cold and stiff for small hands.'],
    ],
    safety: [
      [
        'Zapytaj o alergię na pszenicę i celiakię, w razie potrzeby użyj mąki ryżowej; surowej masy nie jemy, a po zajęciach ją wyrzucamy.',
        'Ask about wheat allergy and coeliac disease and use rice flour if needed; raw dough is not for eating and is thrown away after the class.',
      ],
    ],
    equipment: [
      ['miękka masa z mąki', 'soft flour dough'],
      ['wałki i plastikowe foremki', 'rolling pins and plastic cutters'],
      ['cerata', 'wipe-clean tablecloth'],
    ],
    diagram: [
      rectZone(24, 30, 52, 30),
      textAt(50, 36, 'Stół', 'Table'),
      childrenWithParents([0, 14], ...rowPoints([32, 50, 68], [66])),
      itemAt('box', 24, 14),
      playerAt(50, 10, 'coach', 'P'),
    ],
  }),

  drill('practice', 'tor-sensoryczny-na-bosaka', {
    numbers: { age: [2, 5], minutes: [8, 12], players: [2, 10], levels: 'bia', intensity: 2 },
    tags: 'sensoryka rownowaga stopy tor',
    familySafe: true,
    title: ['Ścieżka dla bosych stóp', 'A path for bare feet'],
    summary: [
      'Powolny spacer boso po sześciu różnych podłożach – pobudza czucie w stopach, ćwiczy równowagę i daje słowa na to, co się czuje.',
      'A slow barefoot walk over six different surfaces – it wakes up the feet, trains balance and gives children words for what they feel.',
    ],
    setup: [
      'Ułóż w rzędzie i przyklej sześć pól: koc, ręcznik, tekturę falistą, płaską gąbkę, sztuczną trawę i futerko. Za metą, z boku, postaw krzesło. Czas: 8–12 minut.',
      'Lay out and tape down six patches in a row: blanket, towel, corrugated card, flat sponge, artificial grass and fake fur. Put a chair to one side of the finish. Time: 8–12 minutes.',
    ],
    steps: [
      [
        'Zdejmujemy skarpetki. Przejdź ścieżkę od pola 1 do 6 i mów, co czujesz: „miękko”, „szorstko”, „łaskocze”.',
        'We take off our socks. Walk the path from patch 1 to 6 saying what you feel: “soft”, “rough”, “tickly”.',
      ],
      [
        'Dzieci ruszają pojedynczo, z rodzicem idącym obok. Na każdym polu stają i drepczą; następne startuje, gdy poprzednie minie połowę.',
        'Children go one at a time with a parent walking alongside. They stop and tread on each patch; the next starts when the one ahead is halfway.',
      ],
      [
        'Wracamy bokiem i idziemy jeszcze dwa razy: na palcach, a potem z dłuższym postojem na ulubionym polu.',
        'We come back along the side and go twice more: on tiptoe, and then with a longer stop on a favourite patch.',
      ],
      [
        'Na mecie dziecko siada na krześle, a rodzic wyciera mu stopy, rozciera je i pomaga włożyć skarpetki.',
        'At the finish the child sits on the chair while the parent wipes and rubs their feet and helps with the socks.',
      ],
    ],
    coaching: [
      [
        'Ominięcie pola jest w porządku; może skusi następnym razem.',
        'Skipping a patch is fine; it may tempt them next time.',
      ],
      [
        'Rodzic podaje dłoń nisko, na wysokości piersi dziecka.',
        'The parent offers a hand low down, at the child’s chest height.',
      ],
    ],
    easier: [
      [
        'Dziecko najpierw bada pola ręką, a potem idzie po nich w skarpetkach.',
        'The child first explores the patches by hand, then walks over them in socks.',
      ],
    ],
    harder: [
      [
        'Starszak, trzymany za rękę, zamyka oczy i zgaduje, na czym stoi.',
        'Holding a hand, an older child shuts their eyes and guesses what is underfoot.',
      ],
    ],
    mistakes: [
      ['Stawianie dziecka na polu, którego się boi.', 'Standing a child on a patch they fear.'],
      ['Zamiana spaceru w wyścig.', 'Turning the walk into a race.'],
    ],
    safety: [
      [
        'Sprawdź każde pole własną stopą: nie może kłuć ani się przesuwać; przy rankach i kurzajkach zostają skarpetki; po zajęciach wyczyść pola.',
        'Test each patch with your own foot: it must not prick or slide; socks stay on over cuts and verrucas; clean the patches afterwards.',
      ],
    ],
    equipment: [
      ['sześć podłoży o różnej fakturze', 'six surfaces with different textures'],
      gear.maskingTape,
      ['krzesełko i ręczniki do stóp', 'small chair and foot towels'],
    ],
    diagram: [
      itemsAt('mat', ...rowPoints([20, 32, 44, 56, 68, 80], [50])),
      pointArrow('move', [14, 50], [88, 50]),
      childrenWithParents([0, 14], [10, 50]),
      itemAt('chair', 90, 30),
      textAt(50, 36, 'Miękkie i szorstkie', 'Soft and rough'),
      numberAt(20, 42, 1),
      numberAt(80, 42, 6),
    ],
  }),

  drill('application', 'sklep-i-kuchnia', {
    numbers: { age: [2, 5], minutes: [15, 25], players: [4, 12], levels: 'bia', intensity: 2 },
    tags: 'zabawa-w-role mowa sklep kuchnia',
    familySafe: true,
    title: ['Sklep i kuchnia', 'The shop and the kitchen'],
    summary: [
      'Dzieci kupują warzywa na niby i gotują z nich zupę dla rodziców – w zabawie w role uczą się prosić, dziękować i czekać na swoją kolej.',
      'Children buy pretend vegetables and cook them into soup for their parents – role play teaches them to ask, say thank you and wait their turn.',
    ],
    setup: [
      'W jednym rogu urządź sklep z dwiema skrzynkami warzyw, w drugim kuchnię z garnkiem i pudłem naczyń. Przejście między nimi zostaw wolne. Czas: 15–20 minut.',
      'In one corner set up a shop with two crates of vegetables, in another a kitchen with a pot and a box of dishes. Keep the way between them clear. Time: 15–20 minutes.',
    ],
    steps: [
      [
        'Powiedz: „Ugotujemy zupę, ale garnek jest pusty!”. Odegraj z jednym z rodziców zakupy: „Dzień dobry, poproszę marchewkę”.',
        'Say: “We’re making soup, but the pot is empty!” Act out the shopping with one of the parents: “Hello, a carrot, please”.',
      ],
      [
        'Rodzice sprzedają, a dzieci wybierają po dwie rzeczy, płacą „piątką” przybitą w dłoń i niosą koszyk do kuchni.',
        'Parents serve while children choose two things each, pay with a high five and carry the basket to the kitchen.',
      ],
      [
        'Dzieci wrzucają, mieszają i częstują rodziców. Potem odnosimy warzywa i zamieniamy role: sprzedają dzieci, gotują dorośli.',
        'Children drop things in, stir and serve their parents. Then we take the vegetables back and swap: children sell and adults cook.',
      ],
      [
        'Ogłoś: „Zamykamy sklep”. Warzywa wracają do skrzynek, naczynia do pudła, a my dziękujemy kucharzom.',
        'Announce: “The shop is closing”. Vegetables go back in the crates, dishes in the box, and we thank the cooks.',
      ],
    ],
    coaching: [
      [
        'Rozwijaj słowa dziecka: na „to!” odpowiedz „chcesz pomidora”.',
        'Build on the child’s words: answer “that!” with “you want a tomato”.',
      ],
      [
        'Zupa z bananem też jest dobra; fabułę prowadzi dziecko.',
        'Banana soup is good too; the child leads the story.',
      ],
    ],
    easier: [
      [
        'Dwulatek wskazuje jedną rzecz palcem i zanosi ją prosto do garnka.',
        'A two-year-old points at one thing and carries it straight to the pot.',
      ],
    ],
    harder: [
      [
        'Starszak dostaje zamówienie do zapamiętania: dwie marchewki i jeden pomidor.',
        'An older child is given an order to remember: two carrots and one tomato.',
      ],
    ],
    mistakes: [
      ['Odpytywanie z nazw zamiast zabawy.', 'Quizzing children on names instead of playing.'],
      ['Jeden koszyk na kilkoro dzieci.', 'One basket between several children.'],
    ],
    safety: [
      [
        'Zabawkowe produkty mają być większe niż 5 cm i umyte; nie używamy monet, szkła ani foliowych toreb.',
        'Toy food must be washed and over 5 cm in size; use no coins, glass or plastic bags.',
      ],
    ],
    equipment: [
      ['zabawkowe warzywa i owoce', 'toy vegetables and fruit'],
      ['koszyki i skrzynki', 'shopping baskets and crates'],
      ['garnek i plastikowe naczynia', 'pot and plastic dishes'],
    ],
    diagram: [
      rectZone(8, 14, 32, 28),
      rectZone(60, 14, 32, 28),
      textAt(24, 20, 'Sklep', 'Shop'),
      textAt(76, 20, 'Kuchnia', 'Kitchen'),
      itemsAt('box', [17, 32], [31, 32], [83, 32]),
      itemAt('hoop', 69, 32),
      childrenWithParents([0, 14], [24, 54], [76, 54]),
      pointArrow('move', [28, 44], [70, 44]),
      playerAt(50, 82, 'coach', 'P'),
    ],
  }),

  drill('application', 'budowle-z-duzych-klockow', {
    numbers: { age: [2, 5], minutes: [15, 20], players: [4, 12], levels: 'bia', intensity: 2 },
    tags: 'budowanie klocki wspolpraca wyobraznia',
    familySafe: true,
    title: ['Budowle z dużych klocków', 'Building with big blocks'],
    summary: [
      'Wspólne stawianie piramidy, burzenie jej i budowa tunelu – dzieci dźwigają, planują i przekonują się, że to, co runęło, da się odbudować.',
      'Putting up a pyramid together, toppling it and making a tunnel – children lift, plan and find out that what falls down can be built again.',
    ],
    setup: [
      'Z materacy ułóż plac budowy około 3 × 3 m i przygotuj co najmniej 12 piankowych klocków. Dzieci czekają przed placem, rodzice po bokach. Czas: 15–20 minut.',
      'Lay mats for a building site of about 3 × 3 m and have at least 12 foam blocks ready. Children wait in front of the site, parents at the sides. Time: 15–20 minutes.',
    ],
    steps: [
      [
        'Połóż obok siebie trzy klocki i poproś o następne. Dzieci przynoszą je po kolei: dwa na piętro i jeden na czubek.',
        'Lay three blocks side by side and ask for more. Children bring them in turn: two for the next floor and one for the top.',
      ],
      [
        'Sprawdź, czy nikt nie stoi za piramidą. Liczymy: „Raz, dwa, trzy, bum!” i jedno dziecko ją burzy. Odbudowujemy dla kolejnych chętnych.',
        'Check that nobody is behind the pyramid. We count “One, two, three, crash!” and one child knocks it down. We rebuild it for the others who want a go.',
      ],
      [
        'Stawiamy dwie ściany i kładziemy dach. Rodzice trzymają tunel z obu stron, a dzieci przechodzą przez niego pojedynczo na czworakach.',
        'We put up two walls and add a roof. Parents hold the tunnel on both sides while children crawl through one at a time.',
      ],
      [
        'Dzieci zmieniają się w ciężarówki i odwożą klocki pod ścianę. Po pracy odpoczywamy na materacach.',
        'The children turn into lorries and haul the blocks to the wall. After work we rest on the mats.',
      ],
    ],
    coaching: [
      [
        'Gdy wieża się chwieje, zapytaj „co zrobimy?”, zanim ją poprawisz.',
        'When the tower wobbles, ask “what shall we do?” before fixing it.',
      ],
      ['Burzymy tylko za zgodą budowniczych.', 'We knock things down only if the builders agree.'],
    ],
    easier: [
      [
        'Dziecko stawia z rodzicem wieżę z dwóch klocków i od razu ją przewraca.',
        'The child stacks two blocks with a parent and topples them straight away.',
      ],
    ],
    harder: [
      [
        'Starszaki budują we dwoje dom z drzwiami, w którym oboje się zmieszczą.',
        'Two older children build a house with a door, big enough for them both.',
      ],
    ],
    mistakes: [
      ['Dorośli budują, a dzieci się przyglądają.', 'Adults building while children look on.'],
      ['Burzenie tunelu, gdy ktoś jest w środku.', 'Toppling the tunnel with someone inside.'],
    ],
    safety: [
      [
        'Używaj tylko lekkich, całych klocków z pianki; budowla sięga najwyżej do ramion dziecka i nikt się na nią nie wspina.',
        'Use only light, undamaged foam blocks; a building goes no higher than a child’s shoulders and nobody climbs on it.',
      ],
    ],
    equipment: [['duże klocki piankowe', 'large foam blocks'], gear.mats],
    diagram: [
      rectZone(30, 18, 40, 34),
      itemsAt('box', [38, 40], [46, 40], [54, 40], [42, 32], [50, 32], [46, 24]),
      numberedPlayersAt('A', [32, 64], [50, 68], [68, 64]),
      playersAt('neutral', [14, 76], [86, 76]),
      playerAt(30, 14, 'coach', 'P'),
      textAt(50, 12, 'Budowa', 'Building site'),
    ],
  }),

  drill('application', 'kuchenna-orkiestra', {
    numbers: { age: [2, 5], minutes: [10, 15], players: [4, 12], levels: 'bia', intensity: 2 },
    tags: 'muzyka rytm orkiestra dzwiek',
    familySafe: true,
    title: ['Kuchenna orkiestra', 'The kitchen orchestra'],
    summary: [
      'Garnki i miski stają się bębnami, a dzieci grają na znak dyrygenta – odkrywają rytm, różnicę między „cicho” i „głośno” oraz wspólną pauzę.',
      'Pots and bowls become drums and children play on the conductor’s sign – they discover rhythm, the difference between soft and loud, and a shared rest.',
    ],
    setup: [
      'Dzieci siadają z rodzicami w kręgu, co 1 m. Przed każdym połóż ręcznik, a na nim garnek lub miskę dnem do góry. Stań w środku jako dyrygent (D). Czas: 10–12 minut.',
      'Children sit with their parents in a circle, 1 m apart. In front of each lay a towel with an upturned pot or bowl on it. Stand in the middle as the conductor (D). Time: 10–12 minutes.',
    ],
    steps: [
      [
        'Najpierw gramy dłońmi: pukamy, drapiemy, głaszczemy dno. Potem rozdaj łyżki i daj minutę na własne próby.',
        'First we play with our hands: knocking, scratching, stroking the base. Then hand out spoons and allow a minute to experiment.',
      ],
      [
        'Naucz dwóch znaków: machasz rękami – gramy, chowasz je za plecy – cisza. Przećwiczcie to pięć razy.',
        'Teach two signs: your arms wave – we play; they hide behind your back – silence. Practise this five times.',
      ],
      [
        'Kucnij, a orkiestra gra cicho jak kapiący kran; wstań, a gra mocniej. Potem wystukujemy równo: „zu-pa, zu-pa”.',
        'Crouch and the orchestra plays as softly as a dripping tap; stand and it plays more strongly. Then we beat out evenly: “pan-cake, pan-cake”.',
      ],
      [
        'Kończymy jednym wspólnym „bum”. Odwracamy garnki, wkładamy do nich łyżki i kłaniamy się rodzicom.',
        'We end on one “boom” together. We turn the pots over, put the spoons inside and bow to the parents.',
      ],
    ],
    coaching: [
      [
        'Dyryguj całym ciałem, bo słów i tak nie będzie słychać.',
        'Conduct with your whole body, as words will not be heard anyway.',
      ],
      ['Chwal udaną ciszę tak samo jak granie.', 'Praise a good silence as much as the playing.'],
    ],
    easier: [
      [
        'Dziecko bębni dłońmi w plastikową miskę trzymaną przez rodzica.',
        'The child drums by hand on a plastic bowl held by the parent.',
      ],
    ],
    harder: [
      [
        'Starszak wystukuje sylaby swojego imienia, a orkiestra odpowiada jak echo.',
        'An older child taps out the syllables of their name and the orchestra echoes it.',
      ],
    ],
    mistakes: [
      ['Łyżki rozdane przed pokazaniem, jak ich używać.', 'Handing out spoons before showing how to use them.'],
      ['Wymaganie równego rytmu od dwulatka.', 'Expecting a steady beat from a two-year-old.'],
    ],
    safety: [
      [
        'Głośno gramy najwyżej 10 sekund i tylko na siedząco; bez szklanych pokrywek i metalowych łyżek; kto zatyka uszy, odpoczywa dalej od kręgu.',
        'Play loudly for 10 seconds at most and only while seated; no glass lids or metal spoons; a child who covers their ears rests away from the circle.',
      ],
    ],
    equipment: [
      ['lekkie garnki i miski', 'light pots and bowls'],
      ['drewniane łyżki', 'wooden spoons'],
      ['ręczniki', 'towels'],
    ],
    diagram: [
      circleZone(50, 50, 40),
      playerAt(50, 50, 'coach', 'D'),
      numberedPlayersAt('A', [26, 28], [50, 14], [74, 28], [82, 50], [74, 72], [50, 86], [26, 72], [18, 50]),
      itemsAt('instrument', [34, 30], [50, 25], [66, 30], [73, 50], [66, 70], [50, 75], [34, 70], [27, 50]),
    ],
  }),

  drill('application', 'skarby-w-ogrodzie', {
    numbers: { age: [2, 5], minutes: [20, 30], players: [4, 14], levels: 'bia', intensity: 2 },
    tags: 'natura ogrod zbieranie zmysly',
    familySafe: true,
    title: ['Skarby w ogrodzie', 'Treasures in the garden'],
    summary: [
      'Dzieci zbierają z rodzicami liście, szyszki i patyki, a potem układają z nich wspólny obraz – poznają przyrodę dotykiem, węchem i wzrokiem.',
      'Children gather leaves, pine cones and twigs with their parents and lay them out as one shared picture – they get to know nature by touch, smell and sight.',
    ],
    setup: [
      'Wybierz ogrodzony teren około 15 × 10 m. Blisko czterech rogów rozsyp liście, szyszki, krótkie patyki i korę, a na środku rozłóż jasne płótno. Czas: 20–30 minut.',
      'Choose a fenced area of about 15 × 10 m. Near its four corners scatter leaves, pine cones, short twigs and bark, and spread a pale cloth in the middle. Time: 20–30 minutes.',
    ],
    steps: [
      [
        'Pokaż granice ogrodu i po jednym skarbie z każdego rogu. Umówcie się: „Zbieramy to, co leży, i pokazujemy rodzicowi”.',
        'Show the edges of the garden and one treasure from each corner. Agree: “We collect what is on the ground and show it to our parent”.',
      ],
      [
        'Przez 10 minut pary wędrują z wiaderkami od rogu do rogu. Każde znalezisko dziecko ogląda, gładzi i wącha.',
        'For 10 minutes the pairs wander from corner to corner with buckets. The child looks at, strokes and sniffs each find.',
      ],
      [
        'Zwołaj wszystkich do płótna i układamy słońce: szyszki w środku, patyki jako promienie, liście i kora dookoła.',
        'Call everyone to the cloth and we make a sun: cones in the middle, twigs for rays, leaves and bark all round.',
      ],
      [
        'Obchodzimy obraz, a każde dziecko pokazuje swój skarb. Zostawiamy zbiory pod drzewem i myjemy ręce.',
        'We walk round the picture and each child points out their treasure. We leave the finds under a tree and wash our hands.',
      ],
    ],
    coaching: [
      [
        'Kucnij i patrz tam, gdzie dziecko; mrówka też jest odkryciem.',
        'Crouch and look where the child looks; an ant is a discovery too.',
      ],
      ['Porównuj parami: gładki liść, chropowata kora.', 'Compare in pairs: a smooth leaf, rough bark.'],
    ],
    easier: [
      [
        'Dwulatek zbiera same szyszki w jednym rogu, blisko rodzica.',
        'A two-year-old collects only cones, in one corner, close to the parent.',
      ],
    ],
    harder: [
      [
        'Starszak szuka trzech różnych liści i mówi, czym się różnią.',
        'An older child looks for three different leaves and says how they differ.',
      ],
    ],
    mistakes: [
      ['Ocenianie, kto zebrał najwięcej.', 'Judging who has collected the most.'],
      ['Bieganie z patykiem w ręce.', 'Running with a stick in hand.'],
    ],
    safety: [
      [
        'Wcześniej usuń szkło, odchody, grzyby, jagody i żołędzie; omijajcie trujące rośliny; nic nie trafia do ust; po powrocie rodzice sprawdzają, czy nie ma kleszczy.',
        'First clear away glass, droppings, fungi, berries and acorns; avoid poisonous plants; nothing goes in the mouth; parents check for ticks afterwards.',
      ],
    ],
    equipment: [
      ['wiaderka', 'small buckets'],
      ['jasne płótno', 'pale cloth'],
      ['liście, szyszki, patyki i kora', 'leaves, pine cones, twigs and bark'],
    ],
    diagram: [
      rectZone(8, 14, 84, 70),
      itemsAt('box', ...rowPoints([16, 84], [24, 74])),
      childrenWithParents([7, 4], [34, 40], [62, 44], [42, 68]),
      pointArrow('move', [31, 37], [20, 27]),
      pointArrow('move', [65, 40], [80, 27]),
      textAt(50, 8, 'Ogród', 'Garden'),
    ],
  }),

  drill('game', 'chusta-animacyjna', {
    numbers: { age: [1, 5], minutes: [10, 15], players: [4, 16], levels: 'bia', intensity: 3 },
    tags: 'chusta wspolpraca ruch zabawa-grupowa',
    familySafe: true,
    title: ['Fale na chuście', 'Parachute waves'],
    summary: [
      'Cała grupa porusza wielką chustą i podrzuca na niej piłki – dzieci wzmacniają ramiona i czują, że wspólny ruch daje więcej niż własny.',
      'The whole group moves a big parachute and bounces balls on it – children strengthen their arms and feel that moving together does more than moving alone.',
    ],
    setup: [
      'Rozłóż chustę o średnicy 3,5–4 m z dala od lamp i mebli. Dzieci stają wokół niej, a rodzice klękają między nimi. Trzy lekkie piłki trzymaj pod ręką. Czas: 10–12 minut.',
      'Spread a parachute 3.5–4 m across away from lamps and furniture. Children stand around it and parents kneel between them. Keep three light balls to hand. Time: 10–12 minutes.',
    ],
    steps: [
      [
        'Chwytamy brzeg oburącz. Na „wietrzyk” robimy małe fale, na „burza” duże, a na „cisza” kładziemy chustę. Powtórz trzy razy.',
        'We hold the edge in both hands. On “breeze” we make small waves, on “storm” big ones, and on “calm” we lay it down. Repeat three times.',
      ],
      [
        'Wrzuć na środek piłki: „Rybki skaczą!”. Podrzucamy je jak najwyżej; te, które wypadną, przynosisz ty.',
        'Toss the balls into the middle: “The fish are jumping!” We bounce them as high as we can; you fetch any that fall off.',
      ],
      [
        'Zabierz piłki. Chętne dzieci siadają pod chustą, a dorośli wstają i pięć razy powoli unoszą ją nad nimi jak dach.',
        'Take the balls away. Children who want to can sit underneath while the adults stand and slowly lift it over them five times like a roof.',
      ],
      [
        'Dzieci wychodzą do rodziców. Fale maleją, aż morze zaśnie, i razem zwijamy chustę do środka.',
        'The children come out to their parents. The waves shrink until the sea falls asleep, and together we roll the parachute inwards.',
      ],
    ],
    coaching: [
      ['Dorośli machają tylko tak wysoko, jak sięgają dzieci.', 'Adults wave only as high as the children can reach.'],
      ['Po 20 sekundach burzy daj ramionom odpocząć.', 'After 20 seconds of storm let the arms rest.'],
    ],
    easier: [
      [
        'Roczniak siedzi na kolanach rodzica i tylko dotyka falującego brzegu.',
        'A one-year-old sits on a parent’s lap and just touches the rippling edge.',
      ],
    ],
    harder: [
      [
        'Starszaki przechylają chustę tak, by piłka dotoczyła się do wywołanej osoby.',
        'Older children tilt the parachute so that a ball rolls to the person named.',
      ],
    ],
    mistakes: [
      ['Szarpnięcie, które przewraca malucha.', 'A tug that pulls a toddler over.'],
      ['Nakrycie dziecka bez uprzedzenia.', 'Covering a child without warning.'],
    ],
    safety: [
      [
        'Nikt nie chodzi po chuście i nie jest na niej podrzucany; uchwytów nie zakładamy na nadgarstki ani szyję; przed zwinięciem policz dzieci.',
        'Nobody walks on the parachute or is tossed on it; handles never go round wrists or necks; count the children before rolling it up.',
      ],
    ],
    equipment: [['chusta animacyjna', 'play parachute'], gear.softBalls, optional(gear.speaker)],
    diagram: [
      circleZone(50, 50, 20),
      ringPoints(8, 50, 50, 24, { start: -Math.PI / 2 }).map(([x, y], index) =>
        playerAt(x, y, index % 2 === 0 ? 'A' : 'neutral', String(index + 1)),
      ),
      itemsAt('ball', [44, 50], [56, 48], [51, 58]),
      pointArrow('move', [50, 50], [50, 36]),
    ],
  }),

  drill('game', 'banki-mydlane', {
    numbers: { age: [1, 5], minutes: [8, 12], players: [4, 16], levels: 'bia', intensity: 3 },
    tags: 'banki poscig wzrok radosc',
    familySafe: true,
    title: ['Pogoń za bańkami', 'Chasing bubbles'],
    summary: [
      'Dzieci wypatrują baniek, gonią je i przebijają – ćwiczą śledzenie wzrokiem, celny ruch ręki i zatrzymywanie się w biegu.',
      'Children spot bubbles, chase them and pop them – they practise tracking with their eyes, aiming a hand and stopping on the run.',
    ],
    setup: [
      'Wybierz trawnik lub wolną wykładzinę około 6 × 5 m. Stań z płynem na brzegu (B), a dzieci rozstaw luźno, z rodzicami o krok za nimi. Czas: 8–10 minut.',
      'Choose a lawn or a clear carpet of about 6 × 5 m. Stand at the edge with the mixture (B) and spread the children out, parents a step behind them. Time: 8–10 minutes.',
    ],
    steps: [
      [
        'Wypuść kilka baniek ponad głowami. Na razie tylko pokazujemy je palcem i wołamy „pyk!”, gdy pękają.',
        'Blow a few bubbles above their heads. For now we only point at them and shout “pop!” when they burst.',
      ],
      [
        'Zawołaj: „Łapiemy!” i posyłaj bańki raz w lewo, raz w prawo. Dzieci podbiegają i przebijają je palcem.',
        'Call “Catch them!” and send bubbles now to the left, now to the right. Children run up and pop them with a finger.',
      ],
      [
        'W kolejnych minutowych rundach łapiemy bańki klaśnięciem, a potem łokciem. Po każdej rundzie dzieci wracają do rodziców.',
        'In the next one-minute rounds we catch bubbles with a clap, then with an elbow. After each round children go back to their parents.',
      ],
      [
        'Zapowiedz ostatnią bańkę i pozwólcie jej spokojnie opaść. Zakręć płyn i idźcie opłukać ręce.',
        'Announce the last bubble and let it drift down untouched. Close the mixture and go and rinse your hands.',
      ],
    ],
    coaching: [
      [
        'Rozsyłaj bańki szeroko, wtedy dzieci nie zbiegną się w jedno miejsce.',
        'Spread the bubbles wide so that children do not all run to one spot.',
      ],
      [
        'Najmłodszym puszczaj osobną porcję, nisko i z boku.',
        'Blow a separate batch for the youngest, low and to one side.',
      ],
    ],
    easier: [
      [
        'Złap bańkę na obręcz i podsuń ją dziecku siedzącemu u rodzica.',
        'Catch a bubble on the wand and offer it to a child sitting with a parent.',
      ],
    ],
    harder: [
      [
        'Starszak liczy przebite bańki do pięciu albo utrzymuje jedną w górze dmuchaniem.',
        'An older child counts five popped bubbles or keeps one up by blowing.',
      ],
    ],
    mistakes: [
      ['Dmuchanie prosto w twarze dzieci.', 'Blowing straight into children’s faces.'],
      ['Otwarta butelka zostawiona na podłodze.', 'An open bottle left on the floor.'],
    ],
    safety: [
      [
        'Płyn trzyma tylko dorosły; mokrą podłogę wycieraj po każdej rundzie; gdy płyn trafi do oka, przepłucz je czystą wodą.',
        'Only an adult holds the mixture; wipe a wet floor after every round; if mixture gets in an eye, rinse it with clean water.',
      ],
    ],
    equipment: [
      ['płyn do baniek', 'bubble mixture'],
      ['obręcz do puszczania baniek', 'bubble wand'],
      ['ścierka do podłogi', 'floor cloth'],
    ],
    diagram: [
      playerAt(50, 14, 'coach', 'B'),
      childrenWithParents([4, 12], [22, 50], [40, 62], [56, 50], [68, 70], [82, 52]),
      itemsAt('ring', [36, 30], [54, 26], [70, 32]),
      pointArrow('run', [24, 46], [34, 33]),
      pointArrow('run', [80, 48], [72, 35]),
    ],
  }),

  drill('game', 'gdzie-jest-mis', {
    numbers: { age: [2, 5], minutes: [8, 15], players: [4, 12], levels: 'bia', intensity: 2 },
    tags: 'chowany mis mowa szukanie',
    familySafe: true,
    title: ['Gdzie jest miś?', 'Where is Teddy?'],
    summary: [
      'Dzieci szukają schowanego misia i mówią, gdzie siedział – w ruchu uczą się słów „w”, „na”, „pod” i „za” oraz cierpliwego sprawdzania.',
      'Children hunt for a hidden teddy and say where he was – they learn “in”, “on”, “under” and “behind” on the move, and how to keep looking.',
    ],
    setup: [
      'Wokół sali rozstaw sześć kryjówek: trzy pudła, dwa krzesła i obręcz nakrytą chustką. Dzieci z rodzicami zbierają się przy tobie na środku. Czas: 8–12 minut.',
      'Set six hiding places around the room: three boxes, two chairs and a hoop covered with a scarf. Children and parents gather round you in the middle. Time: 8–12 minutes.',
    ],
    steps: [
      [
        'Na oczach dzieci posadź misia na pudle i zapytaj: „Gdzie jest miś?”. Odpowiadamy razem: „Na pudle!”.',
        'While the children watch, sit Teddy on a box and ask: “Where is Teddy?” We answer together: “On the box!”',
      ],
      [
        'Dzieci wtulają się w rodziców, a ty chowasz misia tak, by wystawało ucho. Na „szukamy!” pary zaglądają do kryjówek.',
        'Children hide their eyes against their parents while you hide Teddy with an ear showing. On “let’s look!” the pairs check the hiding places.',
      ],
      [
        'Znalazca mówi lub pokazuje, gdzie był miś, a ty powtarzasz: „Pod krzesłem”. Zagrajcie 4–6 razy; w chowaniu pomaga coraz to inne dziecko.',
        'The finder says or shows where Teddy was and you repeat it: “Under the chair”. Play 4–6 times, with a different child helping to hide him each time.',
      ],
      [
        'Zmęczony miś wędruje z rąk do rąk, każdy go przytula, a potem kładziemy go spać w pudle.',
        'Tired Teddy goes from hand to hand for a hug from everyone, and then we put him to bed in a box.',
      ],
    ],
    coaching: [
      ['Nazywaj też puste kryjówki: „Za pudłem go nie ma”.', 'Name the empty places too: “He isn’t behind the box”.'],
      [
        'Szepnij podpowiedź dziecku, które jeszcze nic nie znalazło.',
        'Whisper a hint to a child who has not found him yet.',
      ],
    ],
    easier: [
      [
        'Chowaj misia na oczach dziecka, w jednej z dwóch kryjówek.',
        'Hide Teddy in one of two places while the child watches.',
      ],
    ],
    harder: [
      [
        'Starszak chowa misia i naprowadza innych samymi słowami, bez pokazywania.',
        'An older child hides Teddy and guides the others with words alone, no pointing.',
      ],
    ],
    mistakes: [
      ['Rodzic znajduje misia za dziecko.', 'A parent finding Teddy for the child.'],
      ['Kryjówka tak trudna, że dzieci rezygnują.', 'A hiding place so hard that children give up.'],
    ],
    safety: [
      [
        'Chowaj misia nisko, z dala od drzwi, gniazdek i regałów; chowa się tylko zabawka, dzieci zostają na widoku.',
        'Hide Teddy low down, away from doors, sockets and shelves; only the toy hides and the children stay in sight.',
      ],
    ],
    equipment: [
      ['pluszowy miś', 'teddy bear'],
      ['kryjówki: pudła, krzesła, obręcz z chustką', 'hiding places: boxes, chairs, a hoop and scarf'],
    ],
    diagram: [
      itemsAt('box', [14, 24], [84, 28], [48, 80]),
      itemsAt('chair', [20, 78], [78, 74]),
      itemAt('hoop', 50, 20),
      itemAt('target', 14, 24),
      numberedPlayersAt('A', [40, 50], [60, 56]),
      playersAt('neutral', [36, 60], [55, 65]),
      playerAt(50, 40, 'coach', 'P'),
      pointArrow('move', [37, 47], [18, 28]),
      pointArrow('move', [63, 59], [74, 70]),
      textAt(50, 94, 'Gdzie jest miś?', 'Where is Teddy?'),
    ],
  }),

  drill('game', 'tor-z-poduszek', {
    numbers: { age: [2, 5], minutes: [12, 18], players: [4, 12], levels: 'bia', intensity: 3 },
    tags: 'tor-przeszkod rownowaga czolganie sprawnosc',
    familySafe: true,
    title: ['Tor z poduszek', 'The cushion course'],
    summary: [
      'Miękkie góry, tunel i niskie schodki do pokonania po swojemu – dzieci ćwiczą równowagę, czołganie i ocenę, na co już je stać.',
      'Soft hills, a tunnel and low steps to tackle in their own way – children practise balancing, crawling and judging what they can manage.',
    ],
    setup: [
      'Ułóż w linii trzy poduchy (1), tunel z dwóch krzeseł i koca (2), dwa piankowe stopnie do 20 cm (3) i materac (4). Jeden dorosły czeka na mecie. Czas: 12–16 minut.',
      'Line up three big cushions (1), a tunnel of two chairs and a blanket (2), two foam steps up to 20 cm high (3) and a mat (4). One adult waits at the finish. Time: 12–16 minutes.',
    ],
    steps: [
      [
        'Przeprowadź po torze maskotkę i opowiadaj: „Przez góry, przez jaskinię, po schodkach i hop na łąkę”.',
        'Take a soft toy along the course and tell the story: “Over the hills, through the cave, up the steps and hop into the meadow”.',
      ],
      [
        'Dziecko idzie po poduchach, czołga się pod kocem, wchodzi na stopnie i schodzi lub zeskakuje na materac. Rodzic idzie tuż obok.',
        'The child walks over the cushions, crawls under the blanket, climbs the steps and steps or jumps down onto the mat. The parent keeps right alongside.',
      ],
      [
        'Następne dziecko rusza, gdy tunel jest pusty. Wracamy bokiem sali i robimy 3–4 przejścia, w tym jedno całe na czworakach.',
        'The next child starts once the tunnel is empty. We return along the side of the room for 3–4 goes, one of them all on hands and knees.',
      ],
      [
        'Znosimy poduchy na materac, kładziemy się na nich i sprawdzamy dłonią, jak bije serce. Potem pijemy wodę.',
        'We pile the cushions on the mat, lie down on them and feel our hearts beating with a hand. Then we have a drink of water.',
      ],
    ],
    coaching: [
      [
        'Ręce rodzica czekają przy tułowiu dziecka, ale go nie niosą.',
        'The parent’s hands hover by the child’s body but do not carry it.',
      ],
      ['Zamiast „uważaj” powiedz, gdzie postawić stopę.', 'Instead of “be careful”, say where to put a foot.'],
    ],
    easier: [
      [
        'Zdejmij koc i stopnie; rodzic woła dziecko z drugiego końca poduch.',
        'Remove the blanket and steps; the parent calls the child from the far end of the cushions.',
      ],
    ],
    harder: [
      [
        'Starszak przenosi przez cały tor maskotkę tak, by nie dotknęła podłogi.',
        'An older child carries a soft toy along the whole course without it touching the floor.',
      ],
    ],
    mistakes: [
      ['Podciąganie dziecka za jedną rękę.', 'Hauling a child up by one arm.'],
      ['Skok na materac, z którego ktoś jeszcze nie zszedł.', 'Jumping onto the mat before it is clear.'],
    ],
    safety: [
      [
        'Tor leży na nieśliskim podłożu, 1 m od ścian; krzesła tunelu przytrzymuje dorosły i nikt na nie nie wchodzi; ćwiczymy boso.',
        'The course lies on a non-slip floor 1 m from the walls; an adult steadies the tunnel chairs and nobody climbs on them; children go barefoot.',
      ],
    ],
    equipment: [
      ['duże poduchy i piankowe stopnie', 'big cushions and foam steps'],
      ['dwa krzesła, koc i maskotka', 'two chairs, a blanket and a soft toy'],
      gear.mats,
    ],
    diagram: [
      rectZone(46, 40, 14, 20),
      itemsAt('mat', ...rowPoints([14, 26, 38, 88], [50])),
      itemsAt('chair', [52, 42], [52, 58]),
      itemsAt('box', [68, 50], [76, 50]),
      pointArrow('move', [10, 50], [90, 50]),
      playerAt(8, 62, 'A', '1'),
      playersAt('neutral', [18, 70], [92, 38]),
      numbersAt(...rowPoints([26, 52, 72, 86], [32])),
    ],
  }),

  drill('reflection', 'kolysanka-i-piorko', {
    numbers: { age: [1, 4], minutes: [5, 8], players: [4, 12], levels: 'bia', intensity: 1 },
    tags: 'kolysanka wyciszenie dotyk relacja',
    familySafe: true,
    title: ['Kołysanka i piórko', 'A lullaby and a feather'],
    summary: [
      'Rodzic nuci i gładzi dziecko piórkiem – powolny, przewidywalny dotyk wycisza po zabawie i pomaga poznawać własne ciało.',
      'A parent hums and strokes the child with a feather – slow, predictable touch settles them after play and helps them get to know their own body.',
    ],
    setup: [
      'Przygaś światło. Dzieci leżą w dwóch rzędach na materacach lub kocach, rodzice siedzą przy nich, każdy z dużym piórkiem. Usiądź z brzegu. Czas: 5–7 minut.',
      'Dim the light. Children lie in two rows on mats or blankets, and parents sit by them, each with a large feather. Sit at the edge. Time: 5–7 minutes.',
    ],
    steps: [
      [
        'Zacznij nucić znaną kołysankę. Rodzic pokazuje piórko, przesuwa je po własnej dłoni i pyta: „Chcesz też?”.',
        'Start humming a familiar lullaby. The parent shows the feather, draws it across their own hand and asks: “Would you like some too?”',
      ],
      [
        'Piórko sunie powoli od ramienia do dłoni, trzy razy po każdej ręce. Rodzic szepcze: „Rączka odpoczywa”.',
        'The feather glides slowly from shoulder to hand, three times on each arm. The parent whispers: “This arm is resting”.',
      ],
      [
        'Przy drugiej zwrotce wędruje od kolan do stóp. Potem rodzic je odkłada i kładzie ciepłą dłoń na brzuchu dziecka.',
        'In the second verse it travels from knees to feet. Then the parent puts it aside and lays a warm hand on the child’s tummy.',
      ],
      [
        'Nuć coraz ciszej, aż zostanie cisza. Po kilku oddechach dzieci przeciągają się i siadają w objęciach rodziców.',
        'Hum more and more softly until only silence is left. After a few breaths the children stretch and sit up in their parents’ arms.',
      ],
    ],
    coaching: [
      [
        'Jedno pociągnięcie piórkiem trwa tyle, co wers kołysanki.',
        'One stroke of the feather lasts as long as a line of the lullaby.',
      ],
      ['Jeśli piórko drażni, lepsza będzie cała dłoń.', 'If the feather irritates, a whole hand will work better.'],
    ],
    easier: [
      [
        'Dziecko, które nie chce leżeć, słucha kołysanki kołysane na rękach.',
        'A child who will not lie down listens to the lullaby while being rocked.',
      ],
    ],
    harder: [
      [
        'Starszak z zamkniętymi oczami szepcze, gdzie czuje piórko, a potem gładzi rodzica.',
        'With eyes shut, an older child whispers where the feather is, then strokes the parent.',
      ],
    ],
    mistakes: [
      ['Łaskotanie, które rozbudza, zamiast wyciszać.', 'Tickling that excites instead of calming.'],
      ['Przytrzymywanie dziecka, które chce wstać.', 'Holding down a child who wants to get up.'],
    ],
    safety: [
      [
        'Używaj czystych, sztucznych piórek, z dala od oczu, nosa i ust; zapytaj o alergie, a po zabawie zbierz wszystkie.',
        'Use clean artificial feathers and keep them away from eyes, nose and mouth; ask about allergies and collect them all afterwards.',
      ],
    ],
    equipment: [['duże sztuczne piórka', 'large artificial feathers'], gear.mats, ['koce', 'blankets']],
    diagram: [
      itemsAt('mat', ...rowPoints([22, 50, 78], [26])),
      childrenWithParents([0, 14], ...rowPoints([22, 50, 78], [26]), [36, 60], [64, 60]),
      textAt(50, 10, 'Cichutko', 'Nice and quiet'),
      playerAt(50, 90, 'coach', 'P'),
    ],
  }),

  drill('reflection', 'swiatlo-na-suficie', {
    numbers: { age: [1, 5], minutes: [5, 8], players: [4, 12], levels: 'bia', intensity: 1 },
    tags: 'wyciszenie swiatlo oddech relaks',
    familySafe: true,
    title: ['Światełko na suficie', 'A light on the ceiling'],
    summary: [
      'Leżąc przy rodzicu, dzieci śledzą powolną plamkę światła – ciało nieruchomieje, oddech zwalnia, a oczy ćwiczą płynne wodzenie.',
      'Lying beside a parent, children follow a slow spot of light – the body grows still, breathing slows and the eyes practise smooth tracking.',
    ],
    setup: [
      'Zasłoń okna, ale zostaw półmrok, w którym widać twarze. Dzieci leżą na plecach na materacach, tuż przy rodzicach. Stań z latarką w rogu sali. Czas: 5–7 minut.',
      'Draw the curtains but leave enough light to see faces. Children lie on their backs on mats, close to their parents. Stand in a corner with a torch. Time: 5–7 minutes.',
    ],
    steps: [
      [
        'Zapal latarkę na swojej dłoni: „To świetlik, zaraz poleci do góry”. Przenieś światło po ścianie na sufit.',
        'Shine the torch on your hand: “This is a firefly, and it’s about to fly up”. Move the light up the wall to the ceiling.',
      ],
      [
        'Prowadź plamkę bardzo wolno w bok, z powrotem i po dużym kole. Dzieci wodzą za nią wzrokiem lub palcem.',
        'Move the spot very slowly to one side, back again and in a big circle. Children follow it with their eyes or a finger.',
      ],
      [
        'Świetlik siada. Dmuchamy na niego długo i lekko, a on za każdym razem odpływa kawałek dalej; cztery razy, z przerwami.',
        'The firefly lands. We blow at it long and gently, and each time it drifts a little further; four times, with pauses.',
      ],
      [
        'Szepczemy „dobranoc, świetliku” i światełko gaśnie. Odsłaniaj okna po trochu, a dzieci niech siadają bez pośpiechu.',
        'We whisper “goodnight, firefly” and the light goes out. Open the curtains little by little and let the children sit up in their own time.',
      ],
    ],
    coaching: [
      [
        'Jeśli dzieci zrywają się do pogoni, światło sunie za szybko.',
        'If children jump up to chase it, the light is moving too fast.',
      ],
      ['Z każdą minutą mów mniej i ciszej.', 'Say less, and more softly, with every minute.'],
    ],
    easier: [
      [
        'Maluch siedzi u rodzica i ogląda światełko na ścianie, przy odsłoniętym oknie.',
        'The child sits with a parent and watches the light on the wall with the curtains open.',
      ],
    ],
    harder: [
      [
        'Starszaki zgadują szeptem, czy świetlik narysował koło, kreskę czy falę.',
        'Older children guess in a whisper whether the firefly drew a circle, a line or a wave.',
      ],
    ],
    mistakes: [
      ['Zaciemnienie sali bez uprzedzenia.', 'Darkening the room without warning.'],
      ['Świecące ekrany telefonów dorosłych.', 'Adults’ phone screens glowing.'],
    ],
    safety: [
      [
        'Nie świeć w oczy, nie migaj światłem i nigdy nie używaj lasera; w półmroku nikt nie chodzi między leżącymi.',
        'Never shine the light in eyes, flash it or use a laser; nobody walks among the children in the half-dark.',
      ],
    ],
    equipment: [['latarka', 'torch'], gear.mats],
    diagram: [
      circleZone(50, 14, 10),
      itemAt('target', 50, 14),
      childrenWithParents([0, 12], ...rowPoints([22, 50, 78], [44]), [36, 72], [64, 72]),
      playerAt(86, 18, 'coach', 'P'),
      pointArrow('move', [83, 18], [54, 14]),
    ],
  }),

  drill('reflection', 'ksiazeczka-do-ogladania', {
    numbers: { age: [1, 5], minutes: [8, 12], players: [2, 12], levels: 'bia', intensity: 1 },
    tags: 'ksiazeczki czytanie mowa wiez',
    familySafe: true,
    title: ['Książeczka do oglądania', 'A book to look at'],
    summary: [
      'Dziecko wybiera książkę obrazkową i ogląda ją z rodzicem we własnym tempie – przybywa mu słów, a czytanie kojarzy się z bliskością.',
      'A child chooses a picture book and looks at it with a parent at their own pace – words grow, and reading comes to mean closeness.',
    ],
    setup: [
      'Urządź jasny kącik z poduszkami. Wzdłuż jednego boku połóż trzy stosiki kartonowych książek, więcej niż jest dzieci. Usiądź z boku. Czas: 8–12 minut.',
      'Make a bright corner with cushions. Along one side lay three small piles of board books, more books than children. Sit to one side. Time: 8–12 minutes.',
    ],
    steps: [
      [
        'Pokaż jedną ilustrację: „O, pies! Ciekawe, kto mieszka w waszych książkach”. Każde dziecko wybiera swoją i siada z rodzicem.',
        'Show one picture: “Look, a dog! I wonder who lives in your books”. Each child picks one and sits down with a parent.',
      ],
      [
        'Dziecko przewraca strony i wskazuje, a rodzic nazywa to i dodaje jedno słowo lub odgłos: „Krowa. Duża krowa, muu”.',
        'The child turns the pages and points; the parent names the thing and adds a word or a sound: “Cow. Big cow, moo”.',
      ],
      [
        'Rodzic pyta: „Gdzie jest kot?” albo „Co on robi?” i czeka. Kto skończy, ogląda od nowa lub wymienia książkę.',
        'The parent asks “Where’s the cat?” or “What’s it doing?” and waits. Anyone who finishes starts again or swaps the book.',
      ],
      [
        'Chętni pokazują grupie ulubiony obrazek. Zamykamy książki i odnosimy je oburącz na stosik.',
        'Those who want to can show the group a favourite picture. We close the books and carry them back to the pile in both hands.',
      ],
    ],
    coaching: [
      [
        'Po pytaniu policz w myślach do pięciu, zanim podpowiesz.',
        'After a question count silently to five before helping.',
      ],
      ['Wolno oglądać od końca i wciąż tę samą stronę.', 'It is fine to start at the back or stay on one page.'],
    ],
    easier: [
      [
        'Wybierz książkę z jednym przedmiotem na stronie i poprzestań na odgłosach.',
        'Choose a book with one object per page and stick to sounds.',
      ],
    ],
    harder: [
      [
        'Starszak opowiada obrazek i zgaduje, co będzie na następnej stronie.',
        'An older child tells the story of a picture and guesses what is on the next page.',
      ],
    ],
    mistakes: [
      ['Czytanie całego tekstu, gdy dziecko chce już dalej.', 'Reading every word when the child wants to move on.'],
      ['Żądanie: „Powtórz ładnie”.', 'Demanding “Say it properly”.'],
    ],
    safety: [
      [
        'Wybieraj książki o zaokrąglonych rogach, bez luźnych elementów i baterii guzikowych; po zajęciach przetrzyj okładki.',
        'Choose books with rounded corners and no loose parts or button batteries; wipe the covers after the class.',
      ],
    ],
    equipment: [['kartonowe książeczki', 'board books'], gear.cushions],
    diagram: [
      rectZone(10, 20, 80, 56),
      itemsAt('box', ...rowPoints([20], [32, 48, 64])),
      childrenWithParents([7, 0], [38, 34], [62, 46], [40, 62]),
      textAt(50, 12, 'Książeczki', 'Picture books'),
      playerAt(80, 70, 'coach', 'P'),
    ],
  }),

  drill('reflection', 'piosenka-pozegnalna', {
    numbers: { age: [1, 5], minutes: [4, 6], players: [4, 14], levels: 'bia', intensity: 1 },
    tags: 'pozegnanie rytual piosenka nagroda',
    familySafe: true,
    title: ['Piosenka na do widzenia', 'The goodbye song'],
    summary: [
      'Ta sama piosenka i naklejka zamykają każde spotkanie – dziecko wie, że zabawa się skończyła, i łatwiej mu wyjść z sali bez łez.',
      'The same song and a sticker close every class – the child knows that play is over and finds it easier to leave without tears.',
    ],
    setup: [
      'Sprzątnij zabawki z widoku. Dzieci siadają w kręgu przed rodzicami, tak jak na powitanie, a ty w środku, z koszykiem naklejek. Czas: 4–6 minut.',
      'Put the toys out of sight. Children sit in a circle in front of their parents, as they did for the welcome; you sit in the middle with a basket of stickers. Time: 4–6 minutes.',
    ],
    steps: [
      [
        'Przypomnij gestem dwie dzisiejsze zabawy: „Był pociąg, były bańki, a teraz czas do domu”.',
        'Recall two of today’s games with a gesture: “We had the train, we had the bubbles, and now it’s home time”.',
      ],
      [
        'Śpiewamy dwa razy, na melodię powitania: „Rączki pa, nóżki pa, na dziś koniec, pa, pa, pa”. Machamy dłońmi, potem stopami.',
        'We sing twice, to the hello tune: “Hands say bye, feet say bye, that’s all for today, bye-bye”. We wave our hands, then our feet.',
      ],
      [
        'Podsuń koszyk kolejno każdemu dziecku i pożegnaj je po imieniu. Rodzic przykleja wybraną naklejkę na jego ubraniu.',
        'Offer the basket to each child in turn and say goodbye by name. The parent sticks the chosen sticker on the child’s clothes.',
      ],
      [
        'Posyłamy całusa do środka kręgu, przytulamy rodzica i idziemy z nim za rękę do szatni.',
        'We blow a kiss into the circle, hug our parent and walk to the cloakroom hand in hand.',
      ],
    ],
    coaching: [
      [
        'Naklejkę dostaje każdy, także ten, kto dziś tylko patrzył.',
        'Everyone gets a sticker, even those who only watched today.',
      ],
      ['Po piosence nie zaczynaj już żadnej zabawy.', 'Do not start any more play after the song.'],
    ],
    easier: [
      [
        'Zmęczony maluch słucha na rękach rodzica i żegna się jako pierwszy.',
        'A tired toddler listens from a parent’s arms and says goodbye first.',
      ],
    ],
    harder: [
      [
        'Starszak mówi, co mu się dziś najbardziej podobało, i pomaga roznosić naklejki.',
        'An older child says what they liked best today and helps take the stickers round.',
      ],
    ],
    mistakes: [
      ['Ubieranie dzieci w trakcie piosenki.', 'Putting coats on during the song.'],
      ['Ogłoszenia dla rodziców w środku rytuału.', 'Notices for parents in the middle of the ritual.'],
    ],
    safety: [
      [
        'Dzieciom do 3 lat naklejkę przyklejamy na plecach, by nie trafiła do buzi; drzwi otwórz, gdy każde dziecko jest przy swoim opiekunie.',
        'For under-threes the sticker goes on the back, where it cannot be mouthed; open the door only when every child is with their own adult.',
      ],
    ],
    equipment: [['duże naklejki w koszyku', 'large stickers in a basket'], gear.cushions],
    diagram: [
      circleZone(50, 50, 40),
      childParentRing(50, 50, 28, 6),
      playerAt(50, 50, 'coach', 'P'),
      itemAt('box', 50, 62),
      textAt(50, 94, 'Do widzenia!', 'Goodbye!'),
    ],
  }),
];
