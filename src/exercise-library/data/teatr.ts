/*
 * Builds the stage exercises for the library as one default-exported array, with every entry
 * produced by the same authoring function while the module loads. An entry passes a phase, a slug
 * and a content object holding numeric ranges, Polish and English wording, equipment and a
 * diagram. Prose is written as pairs with Polish first and English second, so a swapped pair still
 * compiles but puts the wording in the wrong language slot. Diagrams are composed by hand: layout
 * helpers yield points, and the player, item, zone, text and arrow helpers turn those points or
 * literal coordinates into drawing elements.
 */
import {
  circleZone,
  counted,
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
  playerAt,
  pointArrow,
  rectZone,
  ringPoints,
  rowPoints,
  type Text,
  textAt,
} from '../notation';

/**
 * One authoring function, configured once, serves all the entries, so a change to its arguments
 * reaches every exercise in the array. The fitting function is handed over by reference and is not
 * called here. This constant has to stand above the exported array, because the array literal
 * calls it during module evaluation and a const cannot be read before its initialiser has run.
 * Each call takes the phase first, then a slug that is distinct within this list, then the
 * content; some contents name 'room' as their surface, while the others leave that key out.
 */
const drill = exerciseAuthoring('teatr', 'stage', { fit: fitRoomDiagram });

/**
 * Shared by three equipment lists: the changing object, the mini show, and freeze and swap.
 * Editing the wording here therefore changes all three, and the setups of the first and last
 * mention the basket in their own prose, which has to be edited separately. The annotation matters
 * because a bare array literal would be inferred as string[], losing both the length of two and
 * the meaning of each position. The entries refer to the same array object rather than to copies,
 * so it should be treated as read-only.
 */
const propBasket: Text = ['kosz z rekwizytami', 'basket of props'];
/**
 * Used by the neighbour introductions and the 60-second monologue, where participants jot down a
 * few cue words before speaking. It names slips and pencils as a single equipment item; entries
 * that need pencils beside worksheets or notebooks list gear.pencils separately instead. Keep the
 * Polish text at index 0 and the English text at index 1, as in the other pairs.
 */
const slipsAndPencils: Text = ['karteczki i ołówki', 'slips of paper and pencils'];

/**
 * Start angle in radians for the three ring layouts. On a canvas where y grows downwards, minus a
 * quarter turn has cosine 0 and sine -1, so the first point sits straight above the centre: centre
 * (50, 54) with radius 32 gives (50, 22). The names exercise relies on this, since index 0 becomes
 * the coach and a fixed arrow starts just below at (50, 26). In the feedback circle the first of
 * eight chairs lands at (50, 16), beside the arrow starting at (54, 17). Changing the angle moves
 * the points but not those literal arrows.
 */
const fromTheTop = { start: -Math.PI / 2 };

/**
 * Entries are grouped by phase, four each, from intro to reflection. Coordinates and prose must
 * change together: markers such as (1) or (M) in a setup refer to labels in its diagram, and the
 * mini show repeats its numbered positions across its frames. Grid spacing is worked out by hand:
 * in the stage map, columns start at 10, 37 and 64 with zones 26 wide, leaving gaps of 1, and the
 * first column's centre is 10 + 13 = 23, where its labels stand. Mapped points may stay as nested
 * arrays in a diagram, whereas points given to itemsAt are spread into separate arguments.
 */
export default [
  drill('intro', 'krag-imion-i-gestow', {
    numbers: { age: [6, 99], minutes: [8, 12], players: [6, 24], levels: 'bi', intensity: 2 },
    tags: 'poznanie-grupy imiona gest odwaga',
    title: ['Krąg imion i gestów', 'Names and gestures'],
    summary: [
      'Każdy wchodzi do środka, mówi swoje imię i dodaje gest, a grupa odpowiada jak echo – to nauka imion i pierwsze, kilkusekundowe wyjście przed innych.',
      'Each person steps in, says their name and adds a gesture, and the group echoes it – a way to learn names and a first few seconds in front of others.',
    ],
    setup: [
      'Grupa stoi w kręgu o średnicy 5–6 m, ty razem z nią (1). Na środku wyklej taśmą koło o średnicy 2 m; każdy ma naklejkę z imieniem.',
      'The group stands in a circle 5–6 m across, and you stand in it too (1). Tape a ring 2 m across in the middle; everyone wears a name sticker.',
    ],
    steps: [
      [
        'Zacznij od siebie: wejdź do środka, zatrzymaj się, powiedz imię z jednym prostym gestem i wróć na miejsce.',
        'Go first: walk to the middle, stop, say your name with one simple gesture and return to your place.',
      ],
      [
        'Wszyscy razem powtórzcie imię i gest, tym samym tonem i z tą samą energią. Potem wchodzi kolejna osoba z lewej.',
        'All together, repeat the name and gesture with the same tone and energy. Then the next person on the left steps in.',
      ],
      [
        'W drugiej rundzie zakryjcie naklejki. Osoba w środku pokazuje sam gest, a krąg woła jej imię.',
        'In the second round cover your stickers. The person in the middle shows only the gesture and the circle calls their name.',
      ],
      [
        'Na koniec przejdźcie cały krąg jednym ciągiem: wszystkie imiona i gesty chórem, po 2 sekundy na osobę.',
        'Finish by going round the circle in one run: every name and gesture in chorus, 2 seconds each.',
      ],
    ],
    coaching: [
      ['Najpierw stań i spójrz na grupę, dopiero potem mów.', 'Stop and look at the group first, and only then speak.'],
      [
        'Pierwszy gest, który przyjdzie do głowy, jest wystarczająco dobry.',
        'The first gesture that comes to mind is good enough.',
      ],
    ],
    easier: [
      [
        'Imię i gest można pokazać ze swojego miejsca albo wejść do środka z sąsiadem.',
        'Name and gesture can be given from one’s own place, or with a neighbour for company.',
      ],
    ],
    harder: [
      [
        'Dodaj pamięć: przed swoim imieniem powtórz imiona i gesty trzech poprzednich osób.',
        'Add memory: before your own name, repeat the names and gestures of the three people before you.',
      ],
    ],
    mistakes: [
      ['Mówienie imienia już w drodze powrotnej.', 'Saying the name while already walking back.'],
      ['Przedrzeźnianie zamiast wiernego echa.', 'Mocking instead of echoing faithfully.'],
    ],
    safety: [
      [
        'Wybieramy gesty, które każdy może powtórzyć: bez skoków z obrotem, padania i dotykania sąsiadów.',
        'We choose gestures that everyone can copy: no spinning jumps, falls or touching neighbours.',
      ],
    ],
    equipment: [gear.maskingTape, ['naklejki na imiona', 'name stickers']],
    surface: 'room',
    diagram: [
      circleZone(50, 48, 14),
      textAt(50, 52, 'Środek', 'Middle'),
      ringPoints(7, 50, 54, 32, fromTheTop).map(([x, y], index) =>
        playerAt(x, y, index === 0 ? 'coach' : 'neutral', String(index + 1)),
      ),
      pointArrow('move', [50, 26], [50, 44]),
      numberAt(50, 12, 1),
    ],
  }),

  drill('intro', 'mapa-sceny', {
    numbers: { age: [7, 99], minutes: [10, 15], players: [6, 24], levels: 'bi', intensity: 2 },
    tags: 'scena orientacja przestrzen ruch-sceniczny',
    title: ['Mapa sceny', 'A map of the stage'],
    summary: [
      'Uczestnicy przechodzą na wywołane pola sceny i sprawdzają, jak widać ich z widowni – uczą się słów, którymi reżyser ustawia aktorów.',
      'Participants move to the stage areas called out and see how they look from the house – they learn the words a director uses to place actors.',
    ],
    setup: [
      'Podziel scenę taśmą na 9 pól, 3×3, każde około 2×2 m. Przód jest przy widowni; lewą i prawą stronę nazywamy tak, jak widzi je widz. Grają zespoły do 6 osób.',
      'Tape the stage into 9 areas, 3×3, each about 2×2 m. The front is by the audience; left and right are named as the audience sees them. Teams of up to 6 play.',
    ],
    steps: [
      [
        'Obejdź z grupą wszystkie pola i nazwij je: tył, środek i przód, a w każdym rzędzie lewa, środek i prawa.',
        'Walk the group through all the areas and name them: back, middle and front, with left, centre and right in each row.',
      ],
      [
        'Pierwszy zespół staje pośrodku, reszta siada. Wywołaj 6 pól, np. „przód, prawa”; idźcie tam i zatrzymajcie się twarzą do widowni.',
        'The first team stands in the centre and the rest sit. Call 6 areas, such as “front right”; walk there and stop facing the audience.',
      ],
      [
        'Każdy losuje kartę z innym polem, staje na nim i mówi „jestem tutaj”. Widzowie oceniają, kogo widać najlepiej, a kto jest zasłonięty.',
        'Each person draws a card with a different area, stands there and says “here I am”. The audience says who is seen best and who is hidden.',
      ],
      [
        'Zmieniaj zespoły co 3 minuty. Na koniec ustalcie, gdzie postawilibyście króla, a gdzie kogoś, kto podsłuchuje.',
        'Change teams every 3 minutes. To finish, decide where you would put a king and where an eavesdropper.',
      ],
    ],
    coaching: [
      [
        'Stojąc twarzą do widowni, jej prawą stronę masz po swojej lewej ręce.',
        'When you face the audience, their right is on your left.',
      ],
      ['Jeśli nie widzisz widza, on też cię nie widzi.', 'If you cannot see the audience, they cannot see you.'],
    ],
    easier: [
      [
        'Połóż karty z nazwami na polach i wywołuj tylko przód, środek i tył.',
        'Lay the name cards in the areas and call only front, middle and back.',
      ],
    ],
    harder: [
      [
        'Podaj trasę przez trzy pola naraz, do przejścia z pamięci.',
        'Give a route through three areas at once, to be walked from memory.',
      ],
    ],
    mistakes: [['Podążanie za grupą bez słuchania nazwy pola.', 'Following the crowd without listening to the call.']],
    safety: [
      [
        'Chodzimy, nie biegamy i nie cofamy się ku widowni; przednie pola kończą się metr od krawędzi sceny.',
        'We walk, never run, and do not back towards the audience; the front areas end a metre from the edge of the stage.',
      ],
    ],
    equipment: [gear.maskingTape, ['karty z nazwami pól', 'cards with the names of the areas']],
    diagram: [
      rowPoints([10, 37, 64], [5, 24, 43]).map(([x, y]) => rectZone(x, y, 26, 18)),
      textAt(23, 14, 'Tył, lewa', 'Back left'),
      textAt(50, 14, 'Tył, środek', 'Back centre'),
      textAt(77, 14, 'Tył, prawa', 'Back right'),
      textAt(23, 56, 'Przód, lewa', 'Front left'),
      textAt(50, 56, 'Przód, środek', 'Front centre'),
      textAt(77, 56, 'Przód, prawa', 'Front right'),
      playerAt(50, 33, 'A', '1'),
      pointArrow('move', [53, 35], [75, 49]),
      itemsAt('chair', ...rowPoints([30, 50, 70], [82])),
    ],
  }),

  drill('intro', 'umowa-bezpiecznej-sceny', {
    numbers: { age: [6, 99], minutes: [8, 12], players: [4, 24], levels: 'bia', intensity: 1 },
    tags: 'zasady bezpieczenstwo grupa zaufanie',
    title: ['Umowa bezpiecznej sceny', 'The safe stage agreement'],
    summary: [
      'Grupa sama spisuje kilka zasad pracy i wybiera znak, którym można wycofać się z zadania – kto może odmówić, ten śmielej próbuje.',
      'The group writes its own few working rules and picks a sign for opting out of a task – people who may say no are bolder about trying.',
    ],
    setup: [
      'Ustaw krzesła w kręgu, a na podłodze pośrodku połóż duży arkusz i flamastry. Usiądź przy arkuszu, wewnątrz kręgu (P). Czas: 8–12 minut.',
      'Set the chairs in a circle with a large sheet and markers on the floor in the middle. Sit by the sheet, inside the circle (P). Time: 8–12 minutes.',
    ],
    steps: [
      [
        'Zapytaj: „Czego potrzebujesz od grupy, żeby odważyć się wyjść na scenę?”. Daj sąsiadom minutę na rozmowę.',
        'Ask: “What do you need from the group to dare to go on stage?” Give neighbours a minute to talk.',
      ],
      [
        'Zbierz odpowiedzi i zapisz najwyżej 5 zasad słowami grupy. Dopilnuj, by znalazło się wśród nich pytanie o zgodę na dotyk.',
        'Gather the answers and write at most 5 rules in the group’s words. Make sure that asking before touching is one of them.',
      ],
      [
        'Wybierzcie znak „pas”, np. ręce skrzyżowane na piersi. Przećwiczcie go w parach: jedna osoba proponuje zadanie, druga pasuje i słyszy „w porządku”.',
        'Choose a “pass” sign, such as arms crossed on the chest. Try it in pairs: one suggests a task, the other passes and hears “that’s fine”.',
      ],
      [
        'Każdy podpisuje arkusz imieniem lub rysunkiem, ty także. Powieś go tam, gdzie będzie widoczny na każdych zajęciach.',
        'Everyone signs the sheet with a name or a drawing, you included. Hang it where it will be seen at every class.',
      ],
    ],
    coaching: [
      [
        'Zamieniaj zakazy na czynności: zamiast „nie gadamy” – „słuchamy do końca”.',
        'Turn bans into actions: “we listen to the end” instead of “no chatting”.',
      ],
      [
        'Pierwszy prawdziwy „pas” przyjmij bez pytań, bo grupa patrzy, czy umowa działa.',
        'Accept the first real “pass” without questions; the group is watching to see if the agreement holds.',
      ],
    ],
    easier: [
      [
        'Z młodszymi wybierz trzy zasady i narysuj je jako proste znaki.',
        'With younger children choose three rules and draw them as simple signs.',
      ],
    ],
    harder: [
      [
        'Do każdej zasady zagrajcie krótką scenkę, w której ktoś ją łamie i naprawia błąd.',
        'For each rule play a short scene in which someone breaks it and puts things right.',
      ],
    ],
    mistakes: [['Dyktowanie gotowego regulaminu przez prowadzącego.', 'The leader dictating ready-made rules.']],
    safety: [
      [
        'Nikt nie musi tłumaczyć, dlaczego pasuje; o przykrych przeżyciach rozmawiamy z prowadzącym na osobności.',
        'Nobody has to explain why they pass; we talk about upsetting experiences with the leader in private.',
      ],
    ],
    equipment: [
      ['duży arkusz papieru', 'large sheet of paper'],
      ['flamastry', 'felt-tip pens'],
    ],
    surface: 'room',
    diagram: [
      itemsAt('chair', ...ringPoints(7, 50, 50, 36, fromTheTop)),
      rectZone(35, 38, 30, 18),
      textAt(50, 47, 'Nasza umowa', 'Our agreement'),
      playerAt(50, 68, 'coach', 'P'),
    ],
  }),

  drill('intro', 'przedstawiam-sasiada', {
    numbers: { age: [8, 99], minutes: [12, 20], players: [6, 24], levels: 'bi', intensity: 1 },
    tags: 'wystapienia przedstawianie pary sluchanie',
    title: ['Przedstawiam sąsiada', 'Meet my neighbour'],
    summary: [
      'Po krótkim wywiadzie w parze każdy przedstawia grupie partnera – o kimś innym mówi się łatwiej niż o sobie, a trzeba przy tym uważnie słuchać.',
      'After a short interview in pairs, each person introduces their partner – it is easier to talk about someone else, and it takes careful listening.',
    ],
    setup: [
      'Pary A i B siadają z jednej strony sali. Z drugiej wyznacz miejsce mówcy 2×2 m, z którego poprowadzisz pokaz (M); krzesła widowni ustaw w rzędzie.',
      'Pairs A and B sit on one side of the room. On the other mark a 2×2 m speaking spot, from which you will host (M); set the audience chairs in a row.',
    ],
    steps: [
      [
        'Przez 2 minuty A pyta B o imię, ulubione zajęcie i coś, czego nikt by się nie domyślił. Notuje trzy słowa; potem zmiana.',
        'For 2 minutes A asks B for their name, a favourite pastime and something nobody would guess. A notes three words; then they swap.',
      ],
      [
        'Sprawdźcie z partnerem, czy wszystko się zgadza i czy można to powiedzieć przy grupie. Przejdźcie na widownię.',
        'Check with your partner that it is all correct and may be told to the group. Move to the audience seats.',
      ],
      [
        'Zapraszaj pary na miejsce mówcy. Każdy ma 20–30 sekund: zaczyna od „Poznajcie…”, a ciekawostkę zostawia na koniec.',
        'Invite the pairs to the speaking spot. Each person has 20–30 seconds, starting with “Please meet…” and saving the surprise for last.',
      ],
      [
        'Po każdej parze bijemy brawo. Na koniec wymień kilka ciekawostek, a grupa przypomina sobie, kogo dotyczyły.',
        'We applaud each pair. To finish, mention a few of the surprises and let the group recall whose they were.',
      ],
    ],
    coaching: [
      [
        'Mów do widowni, a partnera wskaż otwartą dłonią.',
        'Speak to the audience and present your partner with an open hand.',
      ],
      [
        'Jeden szczegół zapada w pamięć lepiej niż pięć ogólników.',
        'One detail is remembered better than five generalities.',
      ],
    ],
    easier: [
      [
        'Wystarczy imię i jedno zdanie, powiedziane ze swojego krzesła.',
        'A name and one sentence, spoken from one’s own chair, are enough.',
      ],
    ],
    harder: [
      [
        'Zapowiedz partnera bez kartki, jak gościa wielkiej gali.',
        'Announce your partner without notes, like the guest at a grand gala.',
      ],
    ],
    mistakes: [
      ['Czytanie z kartki ze spuszczoną głową.', 'Reading from the notes with head down.'],
      ['Dopowiadanie żartów kosztem partnera.', 'Adding jokes at the partner’s expense.'],
    ],
    safety: [
      [
        'Mówimy tylko to, na co partner się zgodził; nie pytamy o zdrowie, pieniądze ani kłopoty w domu.',
        'We say only what our partner has agreed to; we do not ask about health, money or troubles at home.',
      ],
    ],
    equipment: [gear.chairs, slipsAndPencils],
    surface: 'room',
    diagram: [
      itemsAt('chair', [14, 32], [28, 32]),
      [24, 54].map((y) => [playerAt(14, y, 'A', 'A'), playerAt(28, y, 'B', 'B')]),
      rectZone(60, 18, 28, 32),
      textAt(74, 24, 'Miejsce mówcy', 'Speaking spot'),
      playerAt(78, 38, 'coach', 'M'),
      pointArrow('move', [33, 25], [66, 37]),
      itemsAt('chair', ...rowPoints([22, 36, 50, 64, 78], [84])),
    ],
  }),

  drill('warmup', 'oddech-i-przepona', {
    numbers: { age: [6, 99], minutes: [6, 10], players: [1, 30], levels: 'bia', intensity: 1 },
    tags: 'oddech glos przepona rozgrzewka-glosu',
    familySafe: true,
    title: ['Oddech i przepona', 'Breath and diaphragm'],
    summary: [
      'Niski wdech i długi, równy wydech przechodzą w syczenie, mruczenie i słowo – dzięki temu głos niesie się daleko bez ściskania gardła.',
      'A low in-breath and a long, even out-breath turn into a hiss, a hum and a word – so the voice carries far without a tight throat.',
    ],
    setup: [
      'Grupa stoi w dwóch rzędach, w odstępach 1,5 m, na lekko ugiętych kolanach. Przewietrz salę i przeznacz na całość 6–10 minut, wliczając przerwy.',
      'The group stands in two rows, 1.5 m apart, with knees slightly bent. Air the room and allow 6–10 minutes in all, including pauses.',
    ],
    steps: [
      [
        'Połóżcie jedną dłoń na brzuchu, drugą na dolnych żebrach. Weźcie 4 oddechy tak, by dłonie się poruszały, a barki nie.',
        'Put one hand on your belly and the other on your lower ribs. Take 4 breaths so that the hands move out and the shoulders stay still.',
      ],
      [
        'Wdech nosem na 4, wydech na równym „sss” na 8. Licz głośno; po 4 powtórzeniach daj pół minuty zwykłego oddechu.',
        'In through the nose for 4, out on an even “sss” for 8. Count aloud; after 4 repetitions allow half a minute of normal breathing.',
      ],
      [
        'Zróbcie 3 serie po 5 krótkich „ps!”, czując, jak pracuje brzuch. Potem mruczcie „mmm”, aż zaswędzą wargi, i otwórzcie je w „maaa”.',
        'Do 3 sets of 5 short “ps!” sounds, feeling the belly work. Then hum “mmm” until your lips tingle and open them into “maaa”.',
      ],
      [
        'Poślijcie „dzień dobry” na metr, na środek sali i do najdalszej ściany, za każdym razem na nowym wdechu.',
        'Send “good morning” a metre away, then to the middle of the room and to the furthest wall, with a fresh breath each time.',
      ],
    ],
    coaching: [
      [
        'Syk ma być tak samo mocny na końcu jak na początku.',
        'The hiss should be as strong at the end as at the start.',
      ],
      [
        'Dalej nie znaczy wyżej: zostań przy swoim zwykłym tonie.',
        'Further does not mean higher: stay on your usual pitch.',
      ],
    ],
    easier: [
      [
        'Połóżcie się na plecach z książką na brzuchu i skróćcie wydech do 4.',
        'Lie on your back with a book on your belly and shorten the out-breath to 4.',
      ],
    ],
    harder: [
      [
        'Powiedz na jednym wydechu wszystkie dni tygodnia dwa razy, nie cichnąc.',
        'Say all the days of the week twice on one breath without fading.',
      ],
    ],
    mistakes: [
      [
        'Unoszenie barków i wciąganie brzucha przy wdechu.',
        'Raising the shoulders and sucking in the belly to inhale.',
      ],
      ['Dociskanie dźwięku na resztce powietrza.', 'Forcing the sound on the last scrap of air.'],
    ],
    safety: [
      [
        'Nie urządzamy zawodów na najdłuższy wydech; przy zawrotach głowy siadamy, a z chrypką ćwiczymy bez głosu.',
        'We hold no contest for the longest breath; anyone dizzy sits down, and anyone hoarse works without voice.',
      ],
    ],
    equipment: [nothingNeeded('opcjonalnie książka na brzuch', 'optionally a book for the belly')],
    surface: 'room',
    diagram: [
      numberedPlayersAt('neutral', ...rowPoints([26, 50, 74], [36, 62])),
      textAt(50, 12, 'Wdech na 4, wydech na 8', 'In for 4, out for 8'),
      numberAt(50, 86, 1),
    ],
  }),

  drill('warmup', 'lustro-w-parach', {
    numbers: { age: [6, 99], minutes: [5, 8], players: [4, 30], levels: 'bia', intensity: 2 },
    tags: 'lustro uwaznosc ruch wspolpraca',
    familySafe: true,
    title: ['Lustro w parach', 'Mirrors in pairs'],
    summary: [
      'Jedna osoba porusza się powoli, a druga jest jej odbiciem, aż nie widać, kto prowadzi – ćwiczenie uczy uwagi na partnera i wspólnego tempa.',
      'One person moves slowly and the other is their reflection, until no one can tell who leads – it teaches attention to a partner and a shared tempo.',
    ],
    setup: [
      'Każda para ma pole około 2×2 m; A i B stają twarzą w twarz, metr od siebie. Trzy rundy bez słów i krótka rozmowa zajmą 5–8 minut.',
      'Each pair has an area of about 2×2 m; A and B stand face to face, a metre apart. Three silent rounds and a short talk take 5–8 minutes.',
    ],
    steps: [
      [
        'Przez 90 sekund prowadzi A: najpierw same dłonie, potem ramiona, głowa i tułów. Na prawą rękę A odpowiada lewa ręka B.',
        'A leads for 90 seconds: hands alone at first, then arms, head and trunk. B’s left hand answers A’s right.',
      ],
      [
        'Powiedz „zmiana”. B przejmuje ruch bez zatrzymania i dodaje krok w przód, krok w tył oraz zejście niżej.',
        'Say “change”. B takes over without stopping and adds a step forwards, a step back and a lower level.',
      ],
      [
        'W trzeciej rundzie nikt nie jest wyznaczony: przekazujcie sobie prowadzenie bez znaku. Chodź między parami i zgaduj, kto prowadzi.',
        'In the third round nobody is named: pass the lead between you with no signal. Walk among the pairs and guess who is leading.',
      ],
      [
        'Znajdźcie wspólny bezruch i wytrzymajcie 3 sekundy. Powiedzcie sobie, kiedy najłatwiej było być razem.',
        'Find a shared stillness and hold it for 3 seconds. Tell each other when it was easiest to stay together.',
      ],
    ],
    coaching: [
      [
        'Gdy odbicie się spóźnia, zwalnia ten, kto prowadzi.',
        'When the reflection lags, it is the leader who slows down.',
      ],
      [
        'Patrz partnerowi w twarz, a ręce łap kątem oka.',
        'Watch your partner’s face and catch the hands from the corner of your eye.',
      ],
    ],
    easier: [
      [
        'Usiądźcie i odbijajcie znaną czynność, na przykład mycie zębów.',
        'Sit down and mirror a familiar action, such as brushing your teeth.',
      ],
    ],
    harder: [
      [
        'Dodaj uczucie, które powoli narasta w twarzy i w całym ciele.',
        'Add a feeling that slowly grows in the face and the whole body.',
      ],
    ],
    mistakes: [
      ['Zaskakiwanie partnera nagłym ruchem, żeby go zgubić.', 'Trying to lose the partner with a sudden move.'],
    ],
    safety: [
      [
        'Nie dotykamy się i zostajemy w swoim polu; proponujemy tylko takie pozycje, które partner wykona bez bólu.',
        'We do not touch and we stay in our own area; we offer only positions our partner can take without pain.',
      ],
    ],
    equipment: [optional(gear.quietMusic)],
    surface: 'room',
    diagram: [
      rowPoints([18, 56], [20, 56]).map(([x, y]) => [
        rectZone(x, y, 26, 20),
        playerAt(x + 5, y + 10, 'A', 'A'),
        playerAt(x + 21, y + 10, 'B', 'B'),
      ]),
      pointArrow('move', [26, 30], [36, 30]),
      pointArrow('move', [36, 66], [26, 66]),
    ],
  }),

  drill('warmup', 'dykcja-lamance-jezyka', {
    numbers: { age: [7, 99], minutes: [6, 10], players: [1, 24], levels: 'bia', intensity: 1 },
    tags: 'dykcja lamance artykulacja glos',
    familySafe: true,
    title: ['Dykcja: łamańce językowe', 'Diction: tongue twisters'],
    summary: [
      'Trudne zdania mówione najpierw bardzo wolno, a potem coraz szybciej – wargi i język uczą się zachować każdą głoskę także w tempie.',
      'Tricky sentences spoken very slowly at first and then faster and faster – lips and tongue learn to keep every sound even at speed.',
    ],
    setup: [
      'Grupa stoi w półkolu, 2–3 m od ciebie (P), tak by widzieć twoje usta. Rozdaj kartki z dwoma łamańcami, wydrukowanymi dużą czcionką. Czas: 6–10 minut.',
      'The group stands in a semicircle 2–3 m from you (P), where they can see your mouth. Hand out sheets with two twisters in large print. Time: 6–10 minutes.',
    ],
    steps: [
      [
        'Rozgrzejcie usta: parsknijcie jak koń, 8 razy zmieńcie dzióbek w uśmiech i powiedzcie 5 razy „pa-ta-ka”.',
        'Warm up your mouths: blow through loose lips like a horse, go from pout to smile 8 times and say “pa-ta-ka” 5 times.',
      ],
      [
        'Podawaj słowo po słowie: „Szczupły szczur Szczepan szuka w szafie sześciu suchych szyszek”. Grupa powtarza z przesadną starannością.',
        'Give it word by word: “Six shy shrimps sell Sasha’s shiny silver shells”. The group repeats with exaggerated care.',
      ],
      [
        'Powiedzcie całość w trzech tempach: spacer, trucht, bieg. Tak samo przećwiczcie: „Trzy krępe krety kruszą krakersy w kredensie”.',
        'Say it all at three speeds: walk, jog, run. Do the same with: “Three thrifty crickets crunch crisp crackers in the crockery”.',
      ],
      [
        'Każdy wybiera jedno zdanie i mówi je 2 razy w najszybszym tempie, w którym wciąż słychać końcówki.',
        'Each person picks one sentence and says it twice at the fastest speed at which the endings can still be heard.',
      ],
    ],
    coaching: [
      ['Gdy zgubisz głoskę, wróć o jedno tempo niżej.', 'If you lose a sound, drop back one speed.'],
      [
        'Opowiadaj to zdanie komuś, jakby było ważną wiadomością.',
        'Tell the sentence to someone as if it were important news.',
      ],
    ],
    easier: [
      [
        'Ćwicz tylko trzy pierwsze słowa, klaszcząc na każdą sylabę.',
        'Practise only the first three words, clapping on each syllable.',
      ],
    ],
    harder: [
      [
        'Dodaj intencję: powiedz łamaniec jako plotkę, rozkaz i przeprosiny.',
        'Add an intention: say the twister as gossip, an order and an apology.',
      ],
    ],
    mistakes: [
      ['Przyspieszanie kosztem końcówek wyrazów.', 'Speeding up at the cost of word endings.'],
      ['Mówienie przez zaciśnięte zęby.', 'Speaking through clenched teeth.'],
    ],
    safety: [
      [
        'Ćwiczymy z pustymi ustami, bez gumy i korków; kto się jąka lub ma wadę wymowy, sam wybiera tempo.',
        'We work with empty mouths, no gum or corks; anyone who stammers or has a speech difficulty chooses their own speed.',
      ],
    ],
    equipment: [['kartki z łamańcami językowymi', 'tongue-twister sheets']],
    surface: 'room',
    diagram: [
      rectZone(14, 36, 72, 46),
      playerAt(50, 24, 'coach', 'P'),
      numberedPlayersAt('neutral', [22, 46], [33, 64], [50, 72], [67, 64], [78, 46]),
      numberAt(50, 12, 1),
    ],
  }),

  drill('warmup', 'tempo-chodzenia-od-1-do-10', {
    numbers: { age: [6, 99], minutes: [5, 8], players: [2, 30], levels: 'bia', intensity: 2 },
    tags: 'chodzenie tempo przestrzen rozgrzewka',
    familySafe: true,
    title: ['Tempo od 1 do 10', 'Pace from 1 to 10'],
    summary: [
      'Grupa chodzi po scenie w tempie podawanym liczbą i zastyga na sygnał – uczy się wypełniać przestrzeń i budować postać samym krokiem.',
      'The group walks the stage at a pace given as a number and freezes on a signal – learning to fill the space and build a character from the walk alone.',
    ],
    setup: [
      'Opróżnij scenę, co najmniej 6×6 m, i rozstaw grupę w rozsypce. Tempo 1 to ruch ledwie widoczny, 5 to zwykły chód, a 10 to najszybszy marsz bez biegu.',
      'Clear the stage, at least 6×6 m, and spread the group out. Pace 1 is barely visible movement, 5 an ordinary walk and 10 the fastest walk short of running.',
    ],
    steps: [
      [
        'Chodźcie minutę w tempie 5, zawsze tam, gdzie akurat jest pusto. Nie rozmawiajcie i nie krążcie za innymi.',
        'Walk for a minute at pace 5, always heading for an empty spot. Do not talk or trail round after others.',
      ],
      [
        'Co 15 sekund podawaj nową liczbę, najpierw sąsiednie, potem skokami: 3, 8, 1, 10. Na klaśnięcie lub bębenek wszyscy zastygają.',
        'Call a new number every 15 seconds, neighbouring ones first and then in leaps: 3, 8, 1, 10. At a clap or a drumbeat everyone freezes.',
      ],
      [
        'Zapytaj: „Kto chodzi w tempie 2, a kto w 9?”. Każdy wybiera postać, np. zaspanego stróża lub kelnera, i idzie jak ona przez 30 sekund.',
        'Ask: “Who walks at 2, and who at 9?” Each picks a character, such as a sleepy watchman or a waiter, and walks like them for 30 seconds.',
      ],
      [
        'Zejdźcie bez komend od 5 do 1, patrząc na siebie, i spróbujcie zatrzymać się w tej samej chwili.',
        'With no calls, come down from 5 to 1 by watching each other, and try to stop at the same moment.',
      ],
    ],
    coaching: [
      [
        'W wolnym tempie zwalnia wszystko, także ręce i wzrok.',
        'At a slow pace everything slows, including hands and eyes.',
      ],
      [
        'Zastygnij tak, jak cię zastał sygnał, bez poprawiania pozy.',
        'Freeze just as the signal finds you, without tidying the pose.',
      ],
    ],
    easier: [
      [
        'Używaj tylko trzech prędkości: żółw, człowiek i mrówka w pośpiechu.',
        'Use just three speeds: tortoise, person and ant in a hurry.',
      ],
    ],
    harder: [
      [
        'Niech nogi idą w tempie 2, a ręce i spojrzenie pracują w tempie 8.',
        'Let the legs walk at 2 while hands and eyes work at 8.',
      ],
    ],
    mistakes: [
      ['Chodzenie całą grupą w kółko.', 'The whole group walking round in a ring.'],
      ['Jednakowe tempo dla liczb od 4 do 7.', 'The same pace for every number from 4 to 7.'],
    ],
    safety: [
      [
        'Mijamy się bez dotykania i trzymamy metr od krawędzi sceny; w ciasnej sali kończymy skalę na 7.',
        'We pass without touching and keep a metre from the edge of the stage; in a cramped room the scale ends at 7.',
      ],
    ],
    equipment: [optional(['bębenek', 'hand drum'])],
    diagram: [
      numberedPlayersAt('neutral', [20, 18], [48, 14], [78, 20], [36, 34], [62, 36], [18, 46], [82, 46]),
      pointArrow('move', [23, 19], [36, 22]),
      pointArrow('move', [75, 21], [61, 24]),
      pointArrow('move', [38, 37], [48, 48]),
      textAt(50, 57, 'Tempo 1–10', 'Pace 1–10'),
    ],
  }),

  drill('practice', 'zywe-obrazy', {
    numbers: { age: [7, 99], minutes: [12, 20], players: [8, 24], levels: 'bia', intensity: 2 },
    tags: 'statuy kompozycja cialo praca-zespolowa',
    title: ['Żywe obrazy', 'Living pictures'],
    summary: [
      'Zespoły układają z własnych ciał nieruchomy obraz, a widzowie go odczytują – to nauka wyrazistej sylwetki, poziomów i kompozycji sceny.',
      'Teams build a still picture out of their own bodies and the audience reads it – a lesson in clear silhouette, levels and stage composition.',
    ],
    setup: [
      'Wyznacz ramę obrazu 4×3 m i postaw w niej niski podest. Podziel grupę na czwórki; każda losuje temat, np. „spóźniony pociąg” lub „znaleziony skarb”.',
      'Mark a 4×3 m picture frame and put a low platform in it. Split the group into fours; each draws a theme, such as “the late train” or “treasure found”.',
    ],
    steps: [
      [
        'Pokaż na ochotnikach trzy poziomy: przy podłodze, na siedząco i na stojąco. Sprawdźcie, jak spojrzenia wskazują środek obrazu.',
        'Use volunteers to show three levels: on the floor, seated and standing. See how the gazes point to the centre of the picture.',
      ],
      [
        'Czwórki mają 3 minuty na próbę. Wchodźcie do obrazu pojedynczo, każdy dopełnia pozę poprzednika na innym poziomie.',
        'The teams have 3 minutes to rehearse. Enter the picture one at a time, each completing the last pose at a different level.',
      ],
      [
        'Widzowie zamykają oczy, ty liczysz do 5, a zespół zastyga na 15 sekund. Widownia mówi, co widzi, i proponuje tytuł.',
        'The audience close their eyes, you count to 5 and the team freezes for 15 seconds. The audience say what they see and suggest a title.',
      ],
      [
        'Zespół zdradza temat, wprowadza jedną poprawkę od widzów i pokazuje obraz jeszcze raz. Potem wchodzi następny.',
        'The team reveals its theme, makes one change suggested by the audience and shows the picture again. Then the next team goes up.',
      ],
    ],
    coaching: [
      [
        'Odsuń ręce od tułowia: pozę powinno dać się odczytać z samego cienia.',
        'Move your arms away from your body: the pose should be readable from its shadow alone.',
      ],
      ['Zastygają także oczy, ale oddech płynie dalej.', 'The eyes freeze too, but the breath keeps flowing.'],
    ],
    easier: [
      [
        'Jedna osoba jest rzeźbiarzem i ustawia pozostałych, pokazując im pozy.',
        'One person is the sculptor and places the others by showing them poses.',
      ],
    ],
    harder: [
      [
        'Dodaj obraz sprzed chwili i obraz chwilę później, zmieniane na klaśnięcie.',
        'Add a picture from just before and one from just after, changed on a clap.',
      ],
    ],
    mistakes: [
      ['Ustawianie się w jednej linii, na tej samej wysokości.', 'Lining up in a row at the same height.'],
      ['Zasłanianie najważniejszej postaci.', 'Hiding the most important figure.'],
    ],
    safety: [
      [
        'Nie podnosimy się nawzajem i nie budujemy piramid; na podeście jest jedna osoba, a o dotyk najpierw pytamy.',
        'No lifts or pyramids; one person at a time is on the platform, and we ask before touching.',
      ],
    ],
    equipment: [
      ['karty z tematami obrazów', 'picture theme cards'],
      ['niski, stabilny podest', 'low, stable platform'],
    ],
    diagram: [
      rectZone(30, 18, 40, 38),
      itemAt('box', 50, 36),
      numberedPlayersAt('A', [39, 32], [52, 26], [61, 38], [45, 47]),
      textAt(50, 12, 'Rama obrazu', 'Picture frame'),
      itemsAt('chair', ...rowPoints([26, 42, 58, 74], [82]), [42, 90], [58, 90]),
    ],
  }),

  drill('practice', 'jedno-zdanie-szesc-emocji', {
    numbers: { age: [8, 99], minutes: [10, 15], players: [2, 24], levels: 'bia', intensity: 2 },
    tags: 'emocje intonacja glos zamiar',
    familySafe: true,
    title: ['Jedno zdanie, sześć emocji', 'One line, six emotions'],
    summary: [
      'Te same słowa brzmią raz radośnie, raz groźnie, a partner zgaduje uczucie – widać, jak zamiar, tempo i pauza zmieniają sens kwestii.',
      'The same words sound joyful, then threatening, and a partner guesses the feeling – showing how intention, pace and pause change a line’s meaning.',
    ],
    setup: [
      'A i B stają 3 m od siebie. Między nimi leżą karta ze zdaniem, np. „A więc to już jutro”, i zakryty stos emocji: radość, smutek, złość, strach, zdziwienie, nuda.',
      'A and B stand 3 m apart. Between them lie a card with a line, such as “So it’s tomorrow, then”, and a face-down pile of emotions: joy, sadness, anger, fear, surprise, boredom.',
    ],
    steps: [
      [
        'Powiedzcie zdanie zupełnie obojętnie, a potem 3 razy, za każdym razem akcentując inne słowo.',
        'Say the line quite neutrally, then 3 more times, stressing a different word each time.',
      ],
      [
        'A losuje emocję, wraca na miejsce i wymyśla, co się przed chwilą stało. Po jednym oddechu mówi zdanie do B.',
        'A draws an emotion, goes back to their place and imagines what has just happened. After one breath A says the line to B.',
      ],
      [
        'B zgaduje i mówi, co pomogło: tempo, głośność czy pauza. Jeśli nie trafi, A próbuje jeszcze raz. Po 6 kartach zmiana ról.',
        'B guesses and says what helped: pace, volume or pause. If the guess is wrong, A tries once more. Swap roles after 6 cards.',
      ],
      [
        'Każda para pokazuje grupie dwie najbardziej różne wersje. Na koniec strząśnijcie emocje z rąk i nóg.',
        'Each pair shows the group its two most different versions. To finish, shake the emotions out of your arms and legs.',
      ],
    ],
    coaching: [
      [
        'Myśl o tym, czego chcesz od partnera, a mina zrobi się sama.',
        'Think about what you want from your partner and the face will follow.',
      ],
      ['Cicha złość bywa wyraźniejsza od krzyku.', 'Quiet anger is often clearer than a shout.'],
    ],
    easier: [
      [
        'Zostaw trzy karty: radość, smutek i złość, i pozwól pomagać sobie gestem.',
        'Keep three cards, joy, sadness and anger, and allow gestures to help.',
      ],
    ],
    harder: [
      ['B odwraca się plecami i zgaduje z samego głosu.', 'B turns their back and guesses from the voice alone.'],
    ],
    mistakes: [
      ['Granie każdej emocji samą głośnością.', 'Playing every emotion with volume alone.'],
      ['Dodawanie słów, które podpowiadają odpowiedź.', 'Adding words that give the answer away.'],
    ],
    safety: [
      [
        'Sięgamy po wymyślone sytuacje, nie po własne bolesne wspomnienia, i nie zdzieramy gardła krzykiem.',
        'We draw on invented situations, not our own painful memories, and do not strain our throats by shouting.',
      ],
    ],
    equipment: [
      ['karty z sześcioma emocjami', 'cards with six emotions'],
      ['karty ze zdaniami', 'cards with lines'],
    ],
    diagram: [
      rectZone(16, 20, 20, 30),
      rectZone(64, 20, 20, 30),
      playerAt(26, 35, 'A', 'A'),
      playerAt(74, 35, 'B', 'B'),
      pointArrow('pass', [30, 33], [70, 33]),
      textAt(26, 14, 'Mówi', 'Speaker'),
      textAt(74, 14, 'Zgaduje', 'Guesser'),
      itemsAt('card', [46, 43], [54, 43]),
      textAt(50, 55, '3 m'),
    ],
  }),

  drill('practice', 'monolog-60-sekund', {
    numbers: { age: [9, 99], minutes: [15, 30], players: [4, 20], levels: 'bia', intensity: 2 },
    tags: 'wystapienia struktura czas przemowa',
    title: ['Monolog w 60 sekund', 'A 60-second monologue'],
    summary: [
      'Minutowa wypowiedź z czterech części: zaczepki, myśli, przykładu i puenty – uczy wybierać to, co ważne, i kończyć o czasie.',
      'A one-minute talk in four parts: hook, point, example and closing line – it teaches choosing what matters and finishing on time.',
    ],
    setup: [
      'Naklej na scenie znak dla mówcy (M). Słuchacze siadają łukiem 3–4 m dalej; jeden z nich mierzy czas. Każdy dostaje karteczkę. Grupę ponad 10 osób podziel na dwie, które pracują naraz w dwóch końcach sali.',
      'Tape a mark on the stage for the speaker (M). Listeners sit in an arc 3–4 m away; one of them keeps time. Everyone gets a cue card. Split a group of more than 10 into two that work at the same time at opposite ends of the room.',
    ],
    steps: [
      [
        'Podaj plan: pytanie na zaczepkę (10 s), główna myśl (10 s), przykład z życia (30 s) i puenta (10 s). Temat: „Miejsce, do którego wracam”.',
        'Give the plan: a question as the hook (10 s), the main point (10 s), a real example (30 s) and a closing line (10 s). Topic: “A place I go back to”.',
      ],
      [
        'W 3 minuty zapiszcie po jednym haśle do każdej części i powiedzcie całość półgłosem do ściany.',
        'In 3 minutes note one cue word for each part and run through it all quietly, facing a wall.',
      ],
      [
        'Mówca staje na znaku, bierze oddech i zaczyna. W 50. sekundzie mierzący czas podnosi rękę: pora na puentę.',
        'The speaker stands on the mark, takes a breath and begins. At 50 seconds the timekeeper raises a hand: time for the closing line.',
      ],
      [
        'Po brawach jeden słuchacz powtarza główną myśl własnymi słowami. Mówca sprawdza, czy o to chodziło, i przejmuje stoper.',
        'After the applause one listener repeats the main point in their own words. The speaker says whether that was it and takes over the stopwatch.',
      ],
    ],
    coaching: [
      [
        'Naucz się na pamięć tylko pierwszego i ostatniego zdania.',
        'Learn only your first and last sentences by heart.',
      ],
      [
        'Jedno zdanie, jedna para oczu; zamiast „yyy” zrób pauzę.',
        'One sentence, one pair of eyes; pause instead of saying “er”.',
      ],
    ],
    easier: [['Mów 30 sekund, na siedząco, do jednej osoby.', 'Speak for 30 seconds, seated, to one person.']],
    harder: [
      [
        'Wylosuj temat i zacznij po 30 sekundach namysłu, bez karteczki.',
        'Draw a topic and start after 30 seconds of thought, with no cue card.',
      ],
    ],
    mistakes: [
      ['Wstęp, który zjada połowę czasu.', 'An opening that eats up half the time.'],
      ['Kończenie słowami „no i to tyle”.', 'Ending with “so, yeah, that’s it”.'],
    ],
    safety: [
      [
        'Kto straci wątek lub poczuje silną tremę, może przerwać i spróbować później; nie komentujemy tego.',
        'Anyone who loses the thread or feels very nervous may stop and try later; we make no comment on it.',
      ],
    ],
    equipment: [counted(gear.stopwatch, ['1–2', '1–2']), slipsAndPencils, gear.maskingTape],
    diagram: [
      rectZone(38, 14, 24, 32),
      textAt(50, 19, 'Znak mówcy', 'Speaker’s mark'),
      playerAt(50, 29, 'A', 'M'),
      itemAt('target', 50, 39),
      pointArrow('pass', [50, 47], [50, 77]),
      numberedPlayersAt('neutral', [20, 76], [35, 82], [50, 85], [65, 82], [80, 76]),
    ],
  }),

  drill('practice', 'przedmiot-zmienia-sie', {
    numbers: { age: [6, 99], minutes: [10, 15], players: [3, 20], levels: 'bia', intensity: 2 },
    tags: 'rekwizyt pantomima wyobraznia improwizacja',
    familySafe: true,
    title: ['Przedmiot się zmienia', 'The changing object'],
    summary: [
      'Zwykły kij staje się wiosłem, fletem albo wędką tylko dzięki temu, jak się go używa – ćwiczenie rozwija wyobraźnię i dokładność pantomimy.',
      'A plain stick becomes an oar, a flute or a fishing rod purely by how it is used – the exercise develops imagination and precise mime.',
    ],
    setup: [
      'Grupa siada w podkowie otwartej ku widowni, wokół wolnego pola 3×3 m. Na środku połóż lekki kij lub tekturową tubę i postaw kosz z rekwizytami.',
      'The group sits in a horseshoe open to the house, around a clear 3×3 m space. In the middle lay a light stick or cardboard tube and stand the basket of props.',
    ],
    steps: [
      [
        'Podnieś kij i bez słowa powiosłuj nim przez 10 sekund. Zapytaj, co to było i po czym dało się to poznać.',
        'Pick up the stick and row with it silently for 10 seconds. Ask what it was and what gave it away.',
      ],
      [
        'Kolejne osoby wchodzą do środka i zmieniają kij w coś nowego. Pokaz ma trzy części: biorę, używam, odkładam.',
        'One by one people go into the middle and turn the stick into something new. Each turn has three parts: I take it, I use it, I put it down.',
      ],
      [
        'Zgadujcie dopiero wtedy, gdy rekwizyt wróci na podłogę. Po pełnej rundzie wyjmij z kosza inny, np. chustę lub miskę.',
        'Guess only once the prop is back on the floor. After a full round take another from the basket, such as a scarf or a bowl.',
      ],
      [
        'W ostatniej rundzie do grającego dołącza osoba, która już rozpoznała przedmiot, i przez 15 sekund używają go razem.',
        'In the last round someone who has recognised the object joins the player, and they use it together for 15 seconds.',
      ],
    ],
    coaching: [
      [
        'Pokaż, ile to waży i czy jest zimne, kruche albo śliskie.',
        'Show how much it weighs and whether it is cold, fragile or slippery.',
      ],
      [
        'Patrz na przedmiot tak, jakby naprawdę się zmienił; wtedy uwierzy i widz.',
        'Look at the object as if it really had changed, and the audience will believe it too.',
      ],
    ],
    easier: [['Podpowiedz szeptem pomysł i pozwól dodać dźwięk.', 'Whisper an idea and allow a sound to be added.']],
    harder: [
      [
        'Zmień rekwizyt trzy razy w jednej krótkiej historii, nie odkładając go.',
        'Change the prop three times in one short story without putting it down.',
      ],
    ],
    mistakes: [
      ['Tłumaczenie słowami zamiast działania.', 'Explaining in words instead of doing.'],
      ['Urywanie pokazu po jednym pospiesznym ruchu.', 'Breaking off after one hurried movement.'],
    ],
    safety: [
      [
        'Kijem nie rzucamy, nie celujemy w ludzi i nie wkładamy go do ust; siedzący są poza jego zasięgiem.',
        'We never throw the stick, point it at people or put it in our mouths; those seated stay beyond its reach.',
      ],
    ],
    equipment: [propBasket, ['lekki kij lub tekturowa tuba', 'light stick or cardboard tube']],
    diagram: [
      rectZone(35, 24, 30, 28),
      textAt(50, 29, 'Pole gry', 'Playing space'),
      itemAt('pole', 44, 41, { rot: 20 }),
      itemAt('box', 57, 42),
      numberedPlayersAt('neutral', [24, 52], [22, 34], [32, 17], [50, 12], [68, 17], [78, 34], [76, 52]),
    ],
  }),

  drill('application', 'scenka-z-trzech-slow', {
    numbers: { age: [8, 99], minutes: [20, 30], players: [6, 24], levels: 'bia', intensity: 2 },
    tags: 'scenka improwizacja fabula zespol',
    title: ['Scenka z trzech słów', 'A scene from three words'],
    summary: [
      'Z wylosowanego miejsca, postaci i przedmiotu zespół układa krótką scenkę – uczy się budować historię z początkiem, kłopotem i zakończeniem.',
      'From a place, a character and an object drawn at random, a team makes a short scene – learning to build a story with a beginning, a problem and an ending.',
    ],
    setup: [
      'Wyznacz pole gry 5×3 m z jednym krzesłem, wejściem z lewej (1) i wyjściem z prawej (2). Podziel grupę na trójki i przygotuj trzy stosy kart ze słowami.',
      'Mark a 5×3 m acting area with one chair, an entrance on the left (1) and an exit on the right (2). Split the group into threes and prepare three piles of word cards.',
    ],
    steps: [
      [
        'Każda trójka losuje miejsce, postać i przedmiot, np. „winda”, „detektyw”, „tort”. Wszystkie trzy muszą być ważne w scence.',
        'Each trio draws a place, a character and an object, such as “lift”, “detective”, “cake”. All three must matter in the scene.',
      ],
      [
        'W 2 minuty ustalcie, kto czego chce, co mu przeszkadza i jak to się skończy. Potem wstańcie i próbujcie przez 6 minut.',
        'In 2 minutes settle who wants what, what gets in the way and how it ends. Then get up and rehearse for 6 minutes.',
      ],
      [
        'Zespoły grają po kolei, najwyżej 90 sekund. Scenkę otwiera wejście z lewej, a zamyka wyraźne ostatnie zdanie i wyjście w prawo.',
        'The teams play in turn, for 90 seconds at most. A scene opens with an entrance from the left and closes with a clear last line and an exit to the right.',
      ],
      [
        'Widzowie zgadują trzy słowa i mówią, w której chwili zaczął się kłopot. Zespół wraca na ukłon.',
        'The audience guess the three words and say at what moment the problem began. The team comes back for a bow.',
      ],
    ],
    coaching: [
      [
        'W dwóch pierwszych kwestiach pokaż, gdzie jesteście i kim dla siebie jesteście.',
        'Use the first two lines to show where you are and who you are to each other.',
      ],
      ['Jeden kłopot wystarczy na całą scenkę.', 'One problem is enough for a whole scene.'],
    ],
    easier: [
      [
        'Daj gotowy szkielet: ktoś coś gubi, wszyscy szukają, zguba się znajduje.',
        'Give a ready outline: someone loses something, everyone searches, it turns up.',
      ],
    ],
    harder: [
      [
        'Dodaj czwartą kartę z gatunkiem, np. kryminał, opera albo wiadomości.',
        'Add a fourth card with a genre, such as crime story, opera or news report.',
      ],
    ],
    mistakes: [
      ['Przegadanie całej próby na siedząco.', 'Talking away the whole rehearsal sitting down.'],
      ['Mówienie jednocześnie i plecami do widowni.', 'Speaking all at once with backs to the audience.'],
    ],
    safety: [
      [
        'Konflikt gramy słowem, bez popychania i bójek; na krześle wolno siedzieć, ale nie stawać.',
        'We play conflict in words, with no shoving or fights; the chair is for sitting on, not standing on.',
      ],
    ],
    equipment: [
      ['karty z miejscami, postaciami i przedmiotami', 'cards with places, characters and objects'],
      gear.chairs,
      gear.maskingTape,
    ],
    diagram: [
      rectZone(24, 18, 52, 36),
      textAt(50, 12, 'Pole gry', 'Acting area'),
      playerAt(34, 38, 'A', '1'),
      playerAt(50, 44, 'B', '2'),
      playerAt(66, 38, 'A', '3'),
      itemAt('chair', 50, 28),
      pointArrow('move', [8, 38], [30, 38]),
      pointArrow('move', [70, 38], [92, 38]),
      numbersAt([15, 31], [85, 31]),
      itemsAt('chair', [26, 79], [42, 85], [58, 85], [74, 79]),
    ],
  }),

  drill('application', 'przemowa-cztery-kroki', {
    numbers: { age: [12, 99], minutes: [25, 35], players: [6, 24], levels: 'ia', intensity: 2 },
    tags: 'przemowa perswazja struktura wystapienia-publiczne',
    title: ['Przemowa w czterech krokach', 'A speech in four steps'],
    summary: [
      'Problem, propozycja, dowód i wezwanie składają się na dwuminutową przemowę, sprawdzaną w trójkach – to ćwiczenie przekonywania konkretnego słuchacza.',
      'Problem, proposal, evidence and a call to act make up a two-minute speech tried out in threes – practice in persuading a particular listener.',
    ],
    setup: [
      'Trójki zajmują trzy rogi sali: mówca (M), słuchacz (S) i obserwator (O). W czwartym rogu wyznacz miejsce mówcy, z którego dasz przykład i poprowadzisz finał.',
      'Trios take three corners of the room: speaker (M), listener (S) and observer (O). In the fourth mark a speaking spot for your own example and the finale.',
    ],
    steps: [
      [
        'Pokaż cztery kroki na przykładzie stojaka na rowery: co nie działa, co proponuję, skąd wiem, że to pomoże, i o co was proszę.',
        'Show the four steps using a bike rack as the example: what is wrong, what I propose, how I know it will help and what I ask of you.',
      ],
      [
        'Wybierzcie sprawę ze szkoły, pracy lub okolicy. W 5 minut zapiszcie po jednym zdaniu do każdego kroku.',
        'Choose an issue from school, work or your neighbourhood. In 5 minutes write one sentence for each step.',
      ],
      [
        'Mówca ma 2 minuty, słuchacz zgłasza jedną wątpliwość, a obserwator mówi, który krok był najmocniejszy i którego zabrakło. Role zmieniają się 2 razy.',
        'The speaker has 2 minutes, the listener raises one doubt and the observer says which step was strongest and which was missing. Roles rotate twice.',
      ],
      [
        'Poprawcie swój najsłabszy krok. Troje chętnych wygłasza nową wersję z miejsca mówcy, a grupa powtarza, o co prosili.',
        'Rework your weakest step. Three volunteers give the new version from the speaking spot, and the group repeats what they asked for.',
      ],
    ],
    coaching: [
      [
        'Mów o tym, co zyska słuchacz, a nie tylko o tym, co cię złości.',
        'Talk about what the listener gains, not just about what annoys you.',
      ],
      [
        'Wezwanie to jedna rzecz, którą da się zrobić jeszcze w tym tygodniu.',
        'The call is one thing that can be done this very week.',
      ],
    ],
    easier: [
      [
        'Daj początki zdań: „Martwi mnie…”, „Proponuję…”, „Wiem, że…”, „Proszę was o…”.',
        'Give sentence starters: “I am worried that…”, “I propose…”, “I know that…”, “I ask you to…”.',
      ],
    ],
    harder: [
      [
        'Wpleć w przemowę najmocniejszy argument przeciwnika i odpowiedz na niego.',
        'Work the other side’s strongest argument into the speech and answer it.',
      ],
    ],
    mistakes: [
      ['Podawanie własnej opinii jako dowodu.', 'Offering an opinion as evidence.'],
      ['Długie narzekanie bez żadnej prośby na końcu.', 'A long complaint with no request at the end.'],
    ],
    safety: [
      [
        'Spieramy się o pomysły, nie o ludzi; nie wybieramy tematów, które uderzają w kogoś z grupy.',
        'We argue about ideas, not people; we do not choose topics that target anyone in the group.',
      ],
    ],
    equipment: [gear.stopwatch, ['arkusze z czterema krokami', 'four-step worksheets'], gear.pencils],
    surface: 'room',
    diagram: [
      [
        { x: 12, y: 16 },
        { x: 68, y: 16 },
        { x: 12, y: 68 },
      ].map(({ x, y }) => [
        playerAt(x, y, 'A', 'M'),
        playerAt(x + 20, y, 'B', 'S'),
        playerAt(x + 10, y + 16, 'neutral', 'O'),
      ]),
      pointArrow('pass', [15, 16], [29, 16]),
      rectZone(64, 60, 28, 30),
      textAt(78, 66, 'Miejsce mówcy', 'Speaking spot'),
      playerAt(78, 79, 'coach', 'M'),
    ],
  }),

  drill('application', 'bajka-na-glosy', {
    numbers: { age: [7, 99], minutes: [20, 30], players: [6, 16], levels: 'bia', intensity: 1 },
    tags: 'sluchowisko czytanie barwa-glosu dzwiek',
    title: ['Bajka na głosy', 'A tale in many voices'],
    summary: [
      'Grupa czyta bajkę z podziałem na role i sama tworzy do niej odgłosy – jak w słuchowisku, całą postać trzeba zbudować barwą i tempem głosu.',
      'The group reads a tale in parts and makes its own sound effects – as in a radio play, a whole character must be built from vocal colour and pace.',
    ],
    setup: [
      'Narrator (N) stoi w głębi przy pulpicie, czworo czytających przed nim. Dźwiękowcy siadają po lewej; jeden instrument leży po prawej, na odgłosy z oddali.',
      'The narrator (N) stands upstage at a lectern with four readers in front. The sound team sits on the left; one instrument lies on the right for distant sounds.',
    ],
    steps: [
      [
        'Przeczytaj na głos bajkę na 3–4 minuty. Rozdziel role, a pozostali zaznaczają w tekście 5 miejsc na odgłosy.',
        'Read aloud a tale lasting 3–4 minutes. Share out the parts while the others mark 5 places in the text for sounds.',
      ],
      [
        'Przez 5 minut czytający szukają głosu postaci: wysoki czy niski, szybki czy wolny. Dźwiękowcy próbują wiatru, kroków i pukania.',
        'For 5 minutes the readers look for their character’s voice: high or low, quick or slow. The sound team tries out wind, footsteps and knocking.',
      ],
      [
        'Zróbcie próbę z zatrzymaniami. Narrator daje ręką znak na odgłos, a następna kwestia pada dopiero, gdy dźwięk ucichnie.',
        'Rehearse with stops. The narrator cues each sound by hand, and the next line comes only when it has died away.',
      ],
      [
        'Zagrajcie całość bez przerw, a potem jeszcze raz, zamieniając czytających z dźwiękowcami. Powiedzcie, co było „widać” uszami.',
        'Play it straight through, then again with readers and sound team swapped. Say what you could “see” with your ears.',
      ],
    ],
    coaching: [
      [
        'Trzymaj kartkę na wysokości piersi, żeby głos szedł nad nią.',
        'Hold the page at chest height so that your voice goes over it.',
      ],
      [
        'Śledź tekst także wtedy, gdy milczysz, i weź oddech przed swoją kwestią.',
        'Follow the text even when silent, and breathe in before your line.',
      ],
    ],
    easier: [
      [
        'Kto czyta niepewnie, dostaje jedno powracające zawołanie do zapamiętania.',
        'A hesitant reader gets one recurring call to learn by heart.',
      ],
    ],
    harder: [
      [
        'Jedna osoba czyta dwie postacie, które ze sobą rozmawiają.',
        'One person reads two characters who talk to each other.',
      ],
    ],
    mistakes: [
      ['Gubienie głosu postaci po kilku zdaniach.', 'Losing the character’s voice after a few lines.'],
      ['Zagłuszanie słów efektami dźwiękowymi.', 'Drowning the words in sound effects.'],
    ],
    safety: [
      [
        'Nie chrypimy ani nie piszczymy na siłę, a na instrumentach gramy z dala od cudzych uszu.',
        'We do not force a rasp or a squeak, and we play instruments well away from other people’s ears.',
      ],
    ],
    equipment: [
      ['egzemplarze bajki z podziałem na role', 'copies of a tale set out in parts'],
      ['drobne instrumenty perkusyjne', 'small percussion instruments'],
      ['pulpit lub krzesło dla narratora', 'lectern or chair for the narrator'],
    ],
    diagram: [
      playerAt(54, 13, 'coach', 'N'),
      itemAt('chair', 54, 22),
      playerAt(38, 40, 'A', '1'),
      playerAt(49, 45, 'B', '2'),
      playerAt(60, 45, 'A', '3'),
      playerAt(71, 40, 'B', '4'),
      rectZone(10, 24, 18, 30),
      textAt(19, 18, 'Odgłosy', 'Sounds'),
      itemsAt('instrument', [19, 33], [19, 46], [85, 30]),
    ],
  }),

  drill('application', 'mini-przedstawienie-w-grupach', {
    numbers: { age: [7, 99], minutes: [30, 45], players: [8, 24], levels: 'bia', intensity: 2 },
    tags: 'przedstawienie prezentacja zespol proby',
    title: ['Miniprzedstawienie w grupach', 'A mini show in groups'],
    summary: [
      'Zespoły przygotowują trzyminutowy spektakl oparty na trzech ustawieniach i grają go przed resztą – przechodzą całą drogę od próby do ukłonu.',
      'Teams prepare a three-minute show built on three stage positions and play it to the rest – going the whole way from rehearsal to bow.',
    ],
    setup: [
      'Zespół to narrator (N) i 3–4 aktorów. Wyznacz scenę 6×4 m z kulisami po obu stronach i oznacz trzy ustawienia: wejście (1), środek (2) i linię ukłonu (3).',
      'A team is a narrator (N) and 3–4 actors. Mark a 6×4 m stage with wings on both sides and three positions: entrance (1), centre (2) and bow line (3).',
    ],
    steps: [
      [
        'W 5 minut wybierzcie znaną baśń, streśćcie ją w trzech zdaniach i rozdzielcie role. Każdy bierze najwyżej jeden rekwizyt.',
        'In 5 minutes choose a well-known tale, sum it up in three sentences and cast it. Each person takes one prop at most.',
      ],
      [
        'Próbujcie 12 minut: narrator zaczyna, aktorzy wchodzą z obu kulis (1), schodzą się na środku na główną scenę (2) i kończą w jednej linii (3).',
        'Rehearse for 12 minutes: the narrator opens, actors enter from both wings (1), meet in the centre for the main scene (2) and end in one line (3).',
      ],
      [
        'Daj każdemu zespołowi minutę na scenie na sprawdzenie wejść i tylko jedną uwagę, najważniejszą.',
        'Give each team a minute on stage to check entrances, and just one note, the most important.',
      ],
      [
        'Zespoły grają po 3 minuty, bez zatrzymywania, i kłaniają się razem. Widzowie wymieniają obraz, który zapamiętają.',
        'The teams play for 3 minutes each without stopping and bow together. The audience name one image they will remember.',
      ],
    ],
    coaching: [
      [
        'Jesteś w roli od pierwszego kroku zza kulisy, także gdy nic nie mówisz.',
        'You are in role from your first step out of the wings, even when silent.',
      ],
      [
        'Po pomyłce graj dalej: widz nie zna waszego planu.',
        'After a slip, play on: the audience does not know your plan.',
      ],
    ],
    easier: [
      [
        'Ty jesteś narratorem, a zespół pokazuje trzy nieruchome obrazy.',
        'You narrate while the team shows three still pictures.',
      ],
    ],
    harder: [
      [
        'Opowiedzcie baśń z punktu widzenia jej czarnego charakteru.',
        'Tell the tale from the point of view of its villain.',
      ],
    ],
    mistakes: [
      ['Przebieranie się przez większość próby.', 'Spending most of the rehearsal dressing up.'],
      ['Powtarzanie przez aktorów słów narratora.', 'Actors repeating what the narrator has just said.'],
    ],
    safety: [
      [
        'Kulisy są oświetlone i wolne od rzeczy; kostium nie ciągnie się po podłodze i nie zasłania oczu.',
        'Keep the wings lit and clear; costumes must not trail on the floor or cover the eyes.',
      ],
    ],
    equipment: [propBasket, ['chusty i nakrycia głowy', 'scarves and hats'], gear.maskingTape],
    diagram: [
      rectZone(10, 8, 80, 50),
      numberedPlayersAt('A', [16, 22], [16, 34], [84, 22], [84, 34]),
      playerAt(20, 51, 'B', 'N'),
      numbersAt([26, 14], [50, 28], [50, 52]),
      pointArrow('move', [20, 28], [44, 28]),
      pointArrow('move', [80, 28], [56, 28]),
      itemsAt('chair', ...rowPoints([26, 42, 58, 74], [84])),
    ],
    frames: [
      {
        caption: ['Aktorzy wchodzą z obu kulis', 'The actors enter from both wings'],
        elements: [
          numberedPlayersAt('A', [16, 22], [16, 34], [84, 22], [84, 34]),
          playerAt(20, 51, 'B', 'N'),
          pointArrow('move', [20, 28], [32, 28]),
          pointArrow('move', [80, 28], [68, 28]),
          numberAt(26, 14, 1),
        ],
      },
      {
        caption: ['Obie grupy schodzą się na środku', 'The two groups close in on the centre'],
        elements: [
          numberedPlayersAt('A', [34, 22], [32, 34], [66, 22], [68, 34]),
          playerAt(20, 51, 'B', 'N'),
          pointArrow('move', [36, 28], [46, 28]),
          pointArrow('move', [64, 28], [54, 28]),
          numberAt(50, 28, 2),
        ],
      },
      {
        caption: ['Wspólna linia i ukłon', 'One line and a bow'],
        elements: [
          numberedPlayersAt('A', ...rowPoints([38, 50, 62, 74], [43])),
          playerAt(26, 43, 'B', 'N'),
          pointArrow('move', [38, 47], [38, 57]),
          pointArrow('move', [62, 47], [62, 57]),
          numberAt(50, 52, 3),
        ],
      },
    ],
  }),

  drill('game', 'tak-i-wejscie', {
    numbers: { age: [8, 99], minutes: [10, 20], players: [6, 24], levels: 'bia', intensity: 2 },
    tags: 'improwizacja slyszenie wspolpraca gra-aktorska',
    title: ['„Tak, i…” na wejście', 'Enter with “Yes, and…”'],
    summary: [
      'Para buduje dialog, w którym każda kwestia przyjmuje pomysł partnera i dokłada jeden szczegół – to podstawowy nawyk improwizacji.',
      'A pair builds a dialogue in which every line accepts the partner’s idea and adds one detail – the basic habit of improvisation.',
    ],
    setup: [
      'A i B stają naprzeciw siebie w kole o średnicy około 4 m. Dwie następne osoby (1 i 2) czekają po bokach sceny, a reszta grupy siedzi na widowni.',
      'A and B face each other in a circle about 4 m across. The next two (1 and 2) wait at the sides of the stage and the rest sit in the audience.',
    ],
    steps: [
      [
        'Zagraj z ochotnikiem dwie próbki: w pierwszej odpowiadaj „nie, bo…”, w drugiej „tak, i…”. Zapytaj, która historia ruszyła z miejsca.',
        'Play two samples with a volunteer: answer “no, because…” in the first and “yes, and…” in the second. Ask which story got moving.',
      ],
      [
        'A losuje miejsce i zaczyna stwierdzeniem, np. „Nasza łódź przecieka”. B odpowiada: „Tak, i mamy tylko kapelusz do wylewania wody”.',
        'A draws a place and opens with a statement, such as “Our boat is leaking”. B replies: “Yes, and all we have to bail with is a hat”.',
      ],
      [
        'Mówcie na zmianę po jednym zdaniu i róbcie to, o czym mówicie. Po 8 kwestiach dzwonek kończy scenę.',
        'Take turns with one sentence each, and do what you are talking about. After 8 lines the bell ends the scene.',
      ],
      [
        'Z boków wchodzi czekająca para z nowym miejscem, a dwoje widzów zajmuje jej pozycje. Grajcie, aż każdy wystąpi 2 razy.',
        'The waiting pair enters from the sides with a new place, and two spectators take their spots. Play until everyone has had 2 turns.',
      ],
    ],
    coaching: [
      [
        'Odpowiadaj na ostatnie zdanie partnera, nie na to, które masz w planie.',
        'Answer your partner’s last sentence, not the one you had planned.',
      ],
      [
        'Oczywisty pomysł jest lepszy od błyskotliwego, na który trzeba czekać.',
        'An obvious idea beats a brilliant one that keeps everyone waiting.',
      ],
    ],
    easier: [
      [
        'Planujcie w kręgu wymarzoną wycieczkę, dodając po jednym zdaniu.',
        'Plan a dream outing round a circle, adding one sentence each.',
      ],
    ],
    harder: [
      [
        'Przyjmuj pomysły samym działaniem, nie wypowiadając słów „tak, i”.',
        'Accept ideas through action alone, without saying the words “yes, and”.',
      ],
    ],
    mistakes: [
      ['Ukryta odmowa w postaci „tak, ale…”.', 'A hidden refusal in the form of “yes, but…”.'],
      ['Zadawanie pytań zamiast dokładania faktów.', 'Asking questions instead of adding facts.'],
    ],
    safety: [
      [
        '„Tak” dotyczy fikcji: na dotyk lub krępujący temat zawsze wolno się nie zgodzić i zacząć od nowa.',
        '“Yes” applies to the fiction: anyone may refuse touch or an embarrassing subject and start again.',
      ],
    ],
    equipment: [
      ['karty z miejscami akcji', 'location cards'],
      ['dzwonek', 'bell'],
    ],
    diagram: [
      circleZone(50, 38, 16),
      playerAt(39, 38, 'A', 'A'),
      playerAt(61, 38, 'B', 'B'),
      pointArrow('pass', [42, 34], [58, 34]),
      pointArrow('pass', [58, 42], [42, 42]),
      numberedPlayersAt('neutral', [15, 38], [85, 38]),
      textAt(50, 9, 'Tak, i…', 'Yes, and…'),
      itemsAt('chair', ...rowPoints([30, 50, 70], [84])),
    ],
  }),

  drill('game', 'stop-i-zamiana', {
    numbers: { age: [9, 99], minutes: [12, 20], players: [6, 24], levels: 'ia', intensity: 2 },
    tags: 'improwizacja zamiana pozy refleks',
    title: ['Stop i zamiana', 'Freeze and swap'],
    summary: [
      'Widz zatrzymuje scenę, przejmuje pozę jednego z aktorów i zaczyna z niej zupełnie inną historię – gra ćwiczy refleks i myślenie ciałem.',
      'A spectator stops the scene, takes over one actor’s pose and starts a completely new story from it – the game trains quick wits and thinking with the body.',
    ],
    setup: [
      'Na scenie są dwie osoby (1 i 2) i dwa krzesła do dowolnego użycia. Reszta siedzi na widowni, z wolnym dojściem do sceny; kosz z rekwizytami stoi w kulisie.',
      'Two people (1 and 2) are on stage with two chairs to use as they like. The rest sit in the audience with a clear way up; the basket of props is in the wings.',
    ],
    steps: [
      [
        'Podaj pierwszej parze czynność pełną ruchu, np. wieszanie firanek. Grają co najmniej 20 sekund, często zmieniając pozycję.',
        'Give the first pair an activity full of movement, such as hanging curtains. They play for at least 20 seconds, changing position often.',
      ],
      [
        'Kto z widzów zobaczy ciekawą pozę, woła „stop!”. Aktorzy zastygają, a wołający (3) wchodzi i mówi, kogo zastępuje.',
        'A spectator who sees an interesting pose calls “stop!” The actors freeze, and the caller (3) comes up and says who they are replacing.',
      ],
      [
        'Nowa osoba dokładnie kopiuje pozę i pierwszym zdaniem nadaje jej inny sens: ręce przy karniszu trzymają teraz sztangę. Partner to podejmuje.',
        'The newcomer copies the pose exactly and gives it a new meaning with their first line: hands at the curtain rail now hold a barbell. The partner goes with it.',
      ],
      [
        'Nikt nie zostaje dłużej niż przez 2 sceny. Gdy każdy zagra, zapowiedz ostatnią zamianę i zakończ ją brawami.',
        'Nobody stays for more than 2 scenes. Once everyone has played, announce the last swap and end it with applause.',
      ],
    ],
    coaching: [
      [
        'Wołaj „stop” dla pozy; pomysł przyjdzie, kiedy już w niej staniesz.',
        'Call “stop” for the pose; the idea will come once you are in it.',
      ],
      [
        'Pierwsze zdanie ma powiedzieć partnerowi, kim teraz jest.',
        'Your first line should tell your partner who they are now.',
      ],
    ],
    easier: [
      [
        'To ty zatrzymujesz scenę i zbierasz od widowni trzy pomysły, zanim ktoś wejdzie.',
        'Stop the scene yourself and collect three ideas from the audience before anyone goes up.',
      ],
    ],
    harder: [
      [
        'Dodaj rekwizyt z kosza, który w każdej scenie musi być czymś innym.',
        'Add a prop from the basket that has to be something different in every scene.',
      ],
    ],
    mistakes: [
      ['Porzucanie pozy przed pierwszym zdaniem.', 'Dropping the pose before the first line.'],
      ['Ciągnięcie poprzedniej historii po zamianie.', 'Carrying on the old story after the swap.'],
    ],
    safety: [
      [
        'Na „stop” najpierw łapiemy równowagę; nie stajemy na krzesłach, a na scenę wchodzimy po schodkach, bez biegu.',
        'On “stop” we find our balance first; we do not stand on chairs, and we walk up to the stage by the steps.',
      ],
    ],
    equipment: [['dwa stabilne krzesła', 'two stable chairs'], propBasket],
    diagram: [
      playerAt(38, 34, 'A', '1'),
      playerAt(60, 34, 'B', '2'),
      itemsAt('chair', [30, 30], [68, 30]),
      playerAt(78, 75, 'neutral', '3'),
      pointArrow('move', [76, 71], [62, 40]),
      textAt(50, 13, 'Stop!', 'Stop!'),
      itemsAt('chair', ...rowPoints([22, 36, 50, 64, 78], [85])),
    ],
  }),

  drill('game', 'sprzedaj-przedmiot', {
    numbers: { age: [9, 99], minutes: [15, 25], players: [6, 24], levels: 'ia', intensity: 2 },
    tags: 'perswazja prezentacja gra humor',
    title: ['Sprzedaj przedmiot', 'Sell that object'],
    summary: [
      'Sprzedawca ma 45 sekund, by zachwalić zwykłą rzecz jako wynalazek, a widzowie głosują żetonami – gra uczy mówić o korzyściach i odpowiadać na pytania.',
      'A seller has 45 seconds to pitch an ordinary thing as an invention and the audience votes with tokens – the game teaches talking benefits and fielding questions.',
    ],
    setup: [
      'Na scenie ustaw stolik jako stoisko: sprzedawca (S) staje za nim, a towar leży z przodu. Kupujący siedzą łukiem na widowni, każdy z trzema żetonami. W grupie ponad 12 osób ustaw dwa stoiska w dwóch końcach sali, z własnymi kupującymi.',
      'Set a small table on stage as a stall: the seller (S) stands behind it with the goods at the front. Buyers sit in an arc in the audience, each with three tokens. With more than 12 people, set up two stalls at opposite ends of the room, each with its own buyers.',
    ],
    steps: [
      [
        'Każdy losuje przedmiot, np. klamerkę lub jedną skarpetkę. W 2 minuty wymyślcie mu nazwę, nabywcę i kłopot, który rozwiązuje.',
        'Everyone draws an object, such as a clothes peg or a single sock. In 2 minutes invent its name, its buyer and the problem it solves.',
      ],
      [
        'Sprzedawca ma 45 sekund: pyta widzów o ten kłopot, pokazuje przedmiot w działaniu i kończy hasłem reklamowym.',
        'The seller has 45 seconds: ask the audience about that problem, show the object at work and end on a slogan.',
      ],
      [
        'Jeden kupujący zadaje podchwytliwe pytanie. Sprzedawca odpowiada w 15 sekund, zamieniając wadę w zaletę.',
        'One buyer asks an awkward question. The seller answers in 15 seconds, turning the flaw into a virtue.',
      ],
      [
        'Na koniec połóżcie żetony przy cudzych przedmiotach, które chcecie kupić. Ogłoś tylko przebój stoiska i zapytaj, co przekonało kupujących.',
        'At the end put your tokens by other people’s objects that you would buy. Announce only the stall’s best seller and ask what won the buyers over.',
      ],
    ],
    coaching: [
      [
        'Zamiast mówić, jaki jest przedmiot, pokaż, co zmieni w życiu kupującego.',
        'Instead of saying what the object is like, show what it will change in the buyer’s life.',
      ],
      [
        'Im bardziej niedorzeczny towar, tym poważniej go sprzedawaj.',
        'The sillier the goods, the more seriously you sell them.',
      ],
    ],
    easier: [
      [
        'Sprzedawajcie w parach: jedna osoba mówi, druga demonstruje.',
        'Sell in pairs: one talks while the other demonstrates.',
      ],
    ],
    harder: [
      [
        'Dodaj wylosowanego klienta, np. pirata lub astronautkę, i mów tylko do niego.',
        'Add a customer drawn at random, such as a pirate or an astronaut, and pitch only to them.',
      ],
    ],
    mistakes: [
      ['Mówienie do przedmiotu zamiast do ludzi.', 'Talking to the object instead of the people.'],
      ['Wyliczanie przymiotników bez żadnego przykładu.', 'Listing adjectives without a single example.'],
    ],
    safety: [
      [
        'Towar jest lekki, nietłukący i bez ostrych krawędzi; nie demonstrujemy go na widzach i nie żartujemy z ich wyglądu.',
        'The goods are light, unbreakable and free of sharp edges; we do not demonstrate them on spectators or joke about their looks.',
      ],
    ],
    equipment: [
      ['przedmioty codziennego użytku', 'everyday objects'],
      ['żetony do głosowania', 'voting tokens'],
      counted(gear.stopwatch, ['1–2', '1–2']),
    ],
    diagram: [
      rectZone(35, 12, 30, 42),
      textAt(50, 17, 'Stoisko', 'Stall'),
      playerAt(50, 27, 'A', 'S'),
      itemAt('box', 50, 37),
      itemAt('card', 50, 47),
      numberedPlayersAt('neutral', [18, 76], [30, 82], [43, 85], [57, 85], [70, 82], [82, 76]),
    ],
  }),

  drill('game', 'pantomima-zawody', {
    numbers: { age: [7, 99], minutes: [15, 25], players: [4, 20], levels: 'bia', intensity: 2 },
    tags: 'pantomima gra-zespolowa zawody cialo',
    familySafe: true,
    title: ['Pantomima: zawody', 'Mime contest: jobs'],
    summary: [
      'Dwie drużyny na zmianę odgadują zawody pokazywane bez słów, a szybsza odpowiedź daje więcej punktów – wygrywa ruch prosty i dokładny.',
      'Two teams take turns guessing jobs shown without words, and a quicker answer earns more points – simple, precise movement wins.',
    ],
    setup: [
      'Drużyny A i B siadają po dwóch stronach pola gry 4×4 m. Karty z zawodami leżą zakryte w głębi pola, a pokazujący (M) staje na jego środku.',
      'Teams A and B sit on either side of a 4×4 m playing space. The job cards lie face down at the back of it and the mime (M) stands in the middle.',
    ],
    steps: [
      [
        'Osoba z drużyny A losuje kartę, np. „fryzjer”, i ma 10 sekund na wybór trzech typowych czynności.',
        'A player from team A draws a card, such as “hairdresser”, and has 10 seconds to choose three typical actions.',
      ],
      [
        'Włącz stoper. Zgaduje tylko własna drużyna: do 20 sekund zdobywa 3 punkty, do 40 sekund 2, a do minuty 1.',
        'Start the stopwatch. Only the mime’s own team guesses: 3 points within 20 seconds, 2 within 40 and 1 within a minute.',
      ],
      [
        'Po minucie rywale mają jedną próbę za 1 punkt. Słowo, dźwięk lub pisanie w powietrzu kończy pokaz bez punktów.',
        'After a minute the other team has one guess for 1 point. A word, a sound or writing in the air ends the turn with no score.',
      ],
      [
        'Drużyny grają na zmianę, aż każdy wystąpi i obie będą miały tyle samo pokazów. Podliczcie punkty i powtórzcie razem najczytelniejszy gest.',
        'The teams alternate until everyone has mimed and both have had the same number of turns. Add up the points and repeat the clearest gesture together.',
      ],
    ],
    coaching: [
      [
        'Niewidzialne narzędzie ma kształt i ciężar: weź je, użyj i odłóż.',
        'An invisible tool has shape and weight: pick it up, use it and put it down.',
      ],
      [
        'Gdy nie zgadują, zmień czynność, zamiast powtarzać ją szybciej.',
        'If they are not getting it, change the action rather than repeating it faster.',
      ],
    ],
    easier: [
      [
        'Użyj kart z obrazkami, pozwól pokazywać we dwoje i nie mierz czasu.',
        'Use picture cards, let two people mime together and leave out the timing.',
      ],
    ],
    harder: [
      [
        'Dodaj do zawodu cechę, którą też trzeba odgadnąć, np. „śpiący dentysta”.',
        'Add a trait that must be guessed too, such as “a sleepy dentist”.',
      ],
    ],
    mistakes: [
      ['Bezgłośne wypowiadanie hasła ustami.', 'Silently mouthing the answer.'],
      ['Drobne ruchy, widoczne tylko z bliska.', 'Tiny movements that can be seen only close up.'],
    ],
    safety: [
      [
        'Pokazujemy w granicach pola, bez upadków i akrobacji; zgadujący zostają na swoich miejscach.',
        'We mime inside the space, with no falls or acrobatics; those guessing stay in their seats.',
      ],
    ],
    equipment: [['karty z nazwami zawodów', 'job cards'], gear.stopwatch, gear.scoreboard, gear.maskingTape],
    diagram: [
      rectZone(30, 16, 40, 40),
      itemAt('card', 50, 22),
      playerAt(50, 38, 'A', 'M'),
      numberedPlayersAt('A', ...rowPoints([18], [26, 38, 50])),
      numberedPlayersAt('B', ...rowPoints([82], [26, 38, 50])),
      textAt(18, 16, 'Drużyna A', 'Team A'),
      textAt(82, 16, 'Drużyna B', 'Team B'),
    ],
  }),

  drill('reflection', 'krag-informacji-zwrotnej', {
    numbers: { age: [8, 99], minutes: [10, 15], players: [4, 24], levels: 'bia', intensity: 1 },
    tags: 'informacja-zwrotna refleksja kultura-pracy sluchanie',
    title: ['Krąg informacji zwrotnej', 'The feedback circle'],
    summary: [
      'Po pokazie widzowie mówią, co zobaczyli, co zadziałało i czego są ciekawi – grupa uczy się dawać konkretne uwagi i spokojnie je przyjmować.',
      'After a showing the audience say what they saw, what worked and what they are curious about – the group learns to give specific notes and take them calmly.',
    ],
    setup: [
      'Wszyscy siadają w kręgu, grający na przemian z widzami. Zacznij ze środka (P), z piłką, która daje prawo głosu, i połóż na podłodze trzy początki zdań.',
      'Everyone sits in a circle, performers and spectators mixed. Start from the middle (P) with the ball that gives the right to speak, and lay three sentence starters on the floor.',
    ],
    steps: [
      [
        'Odczytaj początki: „Widzę w pamięci…”, „Zadziałało na mnie…”, „Ciekawi mnie, co by było, gdyby…”. Daj przykład do każdego.',
        'Read out the starters: “I can still picture…”, “What worked for me was…”, “I wonder what would happen if…”. Give an example of each.',
      ],
      [
        'Najpierw grający mówią, z czego są zadowoleni, i zadają widzom jedno pytanie o swój pokaz.',
        'First the performers say what they are pleased with and ask the audience one question about their showing.',
      ],
      [
        'Piłka idzie z rąk do rąk w lewo. Kto ją trzyma, kończy jedno ze zdań w 20 sekund albo podaje dalej; grający tylko słuchają.',
        'The ball goes from hand to hand to the left. Whoever holds it finishes one of the sentences in 20 seconds or passes; the performers just listen.',
      ],
      [
        'Grający dziękują i wybierają jedną uwagę, którą sprawdzą na następnej próbie. Zapisz ją.',
        'The performers say thank you and choose one note to try at the next rehearsal. Write it down.',
      ],
    ],
    coaching: [
      [
        'Na „było fajnie” odpowiedz pytaniem: „W której chwili?”.',
        'Answer “it was nice” with a question: “At what moment?”',
      ],
      [
        'Uwaga to propozycja; nie trzeba się przed nią bronić.',
        'A note is an offer; there is no need to defend yourself against it.',
      ],
    ],
    easier: [
      [
        'Zróbcie jedną rundę, tylko o ulubionej chwili pokazu.',
        'Do one round only, about a favourite moment of the showing.',
      ],
    ],
    harder: [
      [
        'Grający od razu powtarzają 20 sekund sceny z wybraną uwagą.',
        'The performers replay 20 seconds of the scene at once, using the chosen note.',
      ],
    ],
    mistakes: [
      ['Ocenianie osoby zamiast tego, co zrobiła na scenie.', 'Judging the person instead of what they did on stage.'],
      ['Tłumaczenie się po każdej uwadze.', 'Explaining oneself after every note.'],
    ],
    safety: [
      [
        'Nie komentujemy wyglądu ani wad wymowy i nie porównujemy osób; raniącą wypowiedź prowadzący przerywa od razu.',
        'We do not comment on looks or speech difficulties or compare people; the leader stops a hurtful remark at once.',
      ],
    ],
    equipment: [
      ['miękka piłka', 'soft ball'],
      ['kartki z początkami zdań', 'sheets with sentence starters'],
    ],
    surface: 'room',
    diagram: [
      circleZone(50, 50, 14),
      itemsAt('chair', ...ringPoints(8, 50, 50, 34, fromTheTop)),
      playerAt(47, 50, 'coach', 'P'),
      itemAt('ball', 54, 50),
      pointArrow('pass', [54, 17], [70, 24]),
    ],
  }),

  drill('reflection', 'dziennik-sceny', {
    numbers: { age: [7, 99], minutes: [5, 8], players: [1, 30], levels: 'bia', intensity: 1 },
    tags: 'dziennik samoocena refleksja cele',
    familySafe: true,
    title: ['Dziennik sceny', 'The stage journal'],
    summary: [
      'Każdy zapisuje dla siebie jedną rzecz nową, jedną trudną i jeden cel – po kilku tygodniach z tych notatek widać własne postępy.',
      'Each person notes for themselves one new thing, one hard thing and one goal – after a few weeks the notes show their own progress.',
    ],
    setup: [
      'Każdy siada osobno z zeszytem i dzieli stronę na trzy pola: „Nowe”, „Trudne” i „Mój cel”. U góry wpisuje datę. W sali panuje cisza. Czas: 5–8 minut.',
      'Everyone sits alone with a notebook and divides a page into three boxes: “New”, “Hard” and “My goal”. The date goes at the top. The room is quiet. Time: 5–8 minutes.',
    ],
    steps: [
      [
        'Wymień po kolei dzisiejsze ćwiczenia. Zamknijcie oczy na 20 sekund i wróćcie do chwili, którą pamiętacie najlepiej.',
        'List today’s exercises in order. Close your eyes for 20 seconds and go back to the moment you remember best.',
      ],
      [
        'W pierwszym polu zapiszcie, co zrobiliście dziś pierwszy raz, a w drugim, co sprawiło kłopot. Na każde macie minutę.',
        'In the first box write what you did for the first time today, and in the second what gave you trouble. You have a minute for each.',
      ],
      [
        'W trzecim wpiszcie mały cel na następne zajęcia, np. „spojrzę na widzów, zanim zacznę mówić”.',
        'In the third write a small goal for the next class, such as “I will look at the audience before I speak”.',
      ],
      [
        'Zajrzyjcie do poprzedniego wpisu i zaznaczcie, czy tamten cel się udał. Kto chce, czyta jedno zdanie na głos.',
        'Look back at your last entry and mark whether that goal worked out. Anyone who wishes reads one sentence aloud.',
      ],
    ],
    coaching: [
      [
        'Dobry cel to czynność, po której poznasz, że się udało.',
        'A good goal is an action that lets you tell you have done it.',
      ],
      [
        'Pisz razem z grupą i nie zaglądaj nikomu przez ramię.',
        'Write along with the group and do not look over anyone’s shoulder.',
      ],
    ],
    easier: [
      [
        'Zamiast pisać, narysuj w każdym polu minę lub mały obrazek.',
        'Instead of writing, draw a face or a small picture in each box.',
      ],
    ],
    harder: [
      [
        'Przeczytaj cztery ostatnie wpisy i nazwij jednym zdaniem, co się zmieniło.',
        'Read your last four entries and say in one sentence what has changed.',
      ],
    ],
    mistakes: [
      ['Ogólniki w rodzaju „będę grać lepiej”.', 'Vague aims such as “I will act better”.'],
      ['Wypełnianie tylko pola z trudnościami.', 'Filling in only the box for difficulties.'],
    ],
    safety: [
      [
        'Dziennik jest prywatny: nie czytamy go bez zgody właściciela i nie stawiamy za niego ocen.',
        'The journal is private: we do not read it without its owner’s consent and never mark it.',
      ],
    ],
    equipment: [['zeszyty', 'notebooks'], gear.pencils, optional(['kredki', 'crayons'])],
    surface: 'room',
    diagram: [
      [10, 38, 66].map((x) => [rectZone(x, 20, 24, 40), itemAt('card', x + 12, 45)]),
      textAt(22, 28, 'Nowe', 'New'),
      textAt(50, 28, 'Trudne', 'Hard'),
      textAt(78, 28, 'Mój cel', 'My goal'),
      playerAt(50, 80, 'neutral', 'Ja'),
    ],
  }),

  drill('reflection', 'nagranie-i-obserwacja', {
    numbers: { age: [10, 99], minutes: [15, 25], players: [2, 12], levels: 'ia', intensity: 1 },
    tags: 'nagranie samoocena wystapienia rodo',
    title: ['Nagranie i obserwacja', 'Record and observe'],
    summary: [
      'Uczestnik ogląda pół minuty własnego wystąpienia, wybiera jedną rzecz do zmiany i próbuje ponownie – widzi siebie tak, jak widzi go publiczność.',
      'A participant watches half a minute of their own talk, picks one thing to change and tries again – seeing themselves as the audience does.',
    ],
    setup: [
      'Ustaw kamerę na statywie, na wysokości oczu, 3 m od znaku mówcy (M). Obserwatorzy siedzą w rogach, poza kadrem. Przed zajęciami zbierz zgody na nagrywanie.',
      'Set the camera on a tripod at eye level, 3 m from the speaker’s mark (M). Observers sit in the corners, out of shot. Collect consent to record before the class.',
    ],
    steps: [
      [
        'Powiedz, kto zobaczy nagrania i że znikną jeszcze dziś. Zapytaj każdego o zgodę; kto odmówi, dostaje uwagi na żywo.',
        'Say who will see the recordings and that they will be gone today. Ask each person for consent; anyone who declines gets live notes instead.',
      ],
      [
        'Mówca staje na znaku i przez 30 sekund opowiada o czymś, co dobrze zna. Nagraj całą sylwetkę, bez cięć.',
        'The speaker stands on the mark and talks for 30 seconds about something they know well. Record the whole figure in one take.',
      ],
      [
        'Obejrzyjcie nagranie. Mówca pierwszy wymienia 2 rzeczy, które zostawia, i jedną do zmiany; obserwatorzy dodają, co im się podobało. Potem mówca powtarza początek z tą zmianą.',
        'Watch the recording. The speaker goes first, naming 2 things to keep and one to change; the observers add what they liked. The speaker then repeats the opening with that change.',
      ],
      [
        'Skasuj wszystkie pliki przy uczestnikach, także z kosza urządzenia. Każdy zabiera ze sobą tylko jeden wniosek.',
        'Delete all the files in front of the participants, from the device’s bin too. Each person takes away just one conclusion.',
      ],
    ],
    coaching: [
      [
        'Opisuj to, co da się policzyć: pauzy, spojrzenia, kroki.',
        'Describe what can be counted: pauses, glances, steps.',
      ],
      [
        'Własny głos z nagrania dziwi prawie każdego; uprzedź o tym.',
        'Nearly everyone is startled by their recorded voice; warn them.',
      ],
    ],
    easier: [
      [
        'Nagraj sam dźwięk i odsłuchaj go z mówcą na osobności.',
        'Record sound only and listen to it with the speaker in private.',
      ],
    ],
    harder: [
      [
        'Obejrzyj nagranie bez dźwięku i sprawdź, czy gesty mówią to samo co słowa.',
        'Watch with the sound off and check whether the gestures say the same as the words.',
      ],
    ],
    mistakes: [
      ['Skupianie się na wyglądzie zamiast na przekazie.', 'Dwelling on looks instead of the message.'],
      ['Poprawianie pięciu rzeczy naraz.', 'Trying to fix five things at once.'],
    ],
    safety: [
      [
        'Niepełnoletnich nagrywamy tylko za pisemną zgodą opiekuna, sprzętem organizatora, bez kopii w chmurze i bez udostępniania.',
        'We record minors only with a guardian’s written consent, on the organiser’s device, with no cloud copy and no sharing.',
      ],
    ],
    equipment: [
      ['kamera lub tablet na statywie', 'camera or tablet on a tripod'],
      ['formularze zgody na nagranie', 'recording consent forms'],
    ],
    surface: 'room',
    diagram: [
      rectZone(38, 22, 24, 26),
      textAt(50, 16, 'Znak mówcy', 'Speaker’s mark'),
      playerAt(50, 35, 'A', 'M'),
      itemAt('pole', 50, 86),
      textAt(59, 86, 'REC'),
      pointArrow('pass', [50, 78], [50, 41]),
      itemsAt('chair', ...rowPoints([16, 84], [20, 64])),
    ],
  }),

  drill('reflection', 'ukon-i-brawa', {
    numbers: { age: [6, 99], minutes: [5, 8], players: [4, 30], levels: 'bia', intensity: 1 },
    tags: 'ukon brawa zakonczenie rytual',
    familySafe: true,
    title: ['Ukłon i brawa', 'A bow and applause'],
    summary: [
      'Grupa staje w jednej linii, kłania się na wspólny oddech i przyjmuje oklaski – rytuał zamyka zajęcia i uczy spokojnie zostać na scenie do końca.',
      'The group stands in one line, bows on a shared breath and takes its applause – a ritual that closes the class and teaches staying calmly on stage to the end.',
    ],
    setup: [
      'Grupa staje w rzędzie w poprzek sceny, twarzą do widowni; ponad 12 osób podziel na dwie tury. Ty siadasz na widowni jako pierwszy widz (W).',
      'The group stands in a row across the stage, facing the house; split more than 12 people into two groups. You sit in the audience as its first member (W).',
    ],
    steps: [
      [
        'Strząśnijcie z siebie dzisiejsze role i wyrównajcie linię. Przez 3 sekundy po prostu patrzcie na widownię.',
        'Shake off today’s roles and straighten the line. For 3 seconds simply look at the audience.',
      ],
      [
        'Osoba pośrodku bierze słyszalny wdech. Na ten znak pochylcie się, policzcie w myślach do 2 i razem się wyprostujcie. Przećwiczcie to 3 razy.',
        'The person in the middle takes an audible breath. On that cue bend forwards, count silently to 2 and come up together. Practise this 3 times.',
      ],
      [
        'Każdy po kolei robi krok w przód, kłania się i zostaje przez 3 sekundy braw. Klaszczesz ty i cały rząd.',
        'Each in turn steps forwards, bows and stays for 3 seconds of applause. You and the whole row clap.',
      ],
      [
        'Ukłońcie się wspólnie ostatni raz, powiedzcie „dziękujemy” i zejdźcie rzędem w jedną kulisę.',
        'Bow together one last time, say “thank you” and file off into one wing.',
      ],
    ],
    coaching: [
      [
        'Ukłon znaczy „dziękuję”, więc nie przepraszaj miną za pomyłki.',
        'A bow means “thank you”, so do not let your face apologise for slips.',
      ],
      [
        'Każdy dostaje brawa tak samo długie i tak samo głośne.',
        'Everyone gets applause of the same length and volume.',
      ],
    ],
    easier: [
      [
        'Kłaniajcie się tylko wspólnie, na głośne „raz, dwa, trzy”.',
        'Bow only as a group, on a spoken “one, two, three”.',
      ],
    ],
    harder: [
      [
        'Wejdźcie z obu kulis, ukłońcie się i zejdźcie do muzyki, bez żadnej komendy.',
        'Enter from both wings, bow and leave to music with no spoken cue at all.',
      ],
    ],
    mistakes: [
      ['Uciekanie ze sceny, zanim ucichną brawa.', 'Fleeing the stage before the applause has ended.'],
      ['Zerkanie na sąsiadów w trakcie ukłonu.', 'Peeking at neighbours during the bow.'],
    ],
    safety: [
      [
        'Stajemy co najmniej 2 m od krawędzi sceny i nie ciągniemy sąsiadów za ręce; przy bólu pleców wystarczy skinienie głową.',
        'We stand at least 2 m from the edge of the stage and do not pull neighbours by the hand; with a sore back a nod is enough.',
      ],
    ],
    equipment: [optional(gear.speaker)],
    diagram: [
      rectZone(8, 18, 84, 22),
      numberedPlayersAt('neutral', ...rowPoints([15, 29, 43, 57, 71, 85], [28])),
      pointArrow('move', [15, 33], [15, 45]),
      pointArrow('move', [85, 33], [85, 45]),
      textAt(50, 48, 'Ukłon', 'Bow'),
      playerAt(50, 84, 'coach', 'W'),
    ],
  }),
];
