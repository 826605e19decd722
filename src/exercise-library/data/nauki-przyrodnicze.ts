/*
 * Builds the bilingual science activities and exports them as one array. A single authoring
 * function is set up with defaults shared by the whole set: numbers, table setup, basic equipment
 * and safety rules. Each entry then supplies just its category, its slug and the texts that
 * differ, so an activity is complete only together with those defaults. Every text is a pair with
 * Polish first and English second, and both halves must change together. The activities lean on
 * one record sheet with boxes for prediction, result and conclusion, which the closing reflection
 * takes up again, so that entry needs an experiment done earlier the same day.
 */
import { exerciseAuthoring, threeStages } from '../notation';

/**
 * The third argument holds what no entry below repeats, so an edit here reaches the whole set at
 * once. Check a change against the extremes: a minimum of 2 players fits the steps that speak to a
 * partner, and the ban on picking unidentified plants fits the leaf activity, where the instructor
 * brings the leaves. Keeping water away from electronics matters for the bowl, rain gauge and
 * umbrella activities. The equipment line stays general; particular things such as the magnet,
 * torch or dropper are named in the steps, so a new activity has to name its own there.
 */
const drill = exerciseAuthoring('nauki-przyrodnicze', 'room', {
  numbers: { age: [6, 99], minutes: [5, 12], players: [2, 24], levels: 'bi', intensity: 1 },
  setup: [
    'Przygotujcie wolny stół do obserwacji i kartę badacza z trzema polami, w których będziecie po kolei pisać lub rysować: przewidywanie, wynik i wniosek.',
    'Clear a table for your observations and prepare a record sheet with three boxes to write or draw in, one after another: prediction, result and conclusion.',
  ],
  equipment: [
    ['papier, ołówki i bezpieczne materiały codziennego użytku', 'paper, pencils and safe everyday materials'],
  ],
  safety: [
    [
      'Każdy materiał zatwierdza prowadzący. Niczego nie smakuj ani nie podgrzewaj, nie używaj ostrych narzędzi i nie zrywaj nierozpoznanych roślin. Wodę trzymaj z dala od elektroniki.',
      'The instructor approves every material. Do not taste or heat anything, use sharp tools or pick plants that nobody has identified. Keep water away from electronics.',
    ],
  ],
});

/**
 * Entries run from intro and warmup through practice and application to game and reflection. Keep
 * slugs distinct within the array. The experiments change one thing at a time, and the coaching
 * line often guards that, so edit steps and coaching together. In the shadow activity the block
 * stands 1 hand from the paper and the torch 3 hands behind it, so a small light gives a shadow
 * about (3 + 1) / 3 = 1.33 times the block. At 1.5 hands it is (1.5 + 1) / 1.5 = 1.67 times, a
 * difference children can trace. Moving the block too would blur the cause.
 */
export default [
  drill('intro', 'pytanie-obserwatora', {
    title: ['Od patrzenia do pytania', 'From looking to asking'],
    summary: ['Zamień to, co widzisz, w pytanie do zbadania.', 'Turn what you see into a question you can test.'],
    steps: [
      [
        'Połóż na kartce szyszkę, kamyk lub muszlę i obejrzyj ten okaz ze wszystkich stron.',
        'Put a pine cone, pebble or shell on a sheet of paper and look at it from every side.',
      ],
      [
        'Wymień trzy widoczne cechy. O jedną zadaj pytanie, które da się sprawdzić, na przykład czy mokry okaz zmieni kolor.',
        'Name three features you can see. Ask a testable question about one, such as whether it changes colour when wet.',
      ],
    ],
    coaching: [
      [
        'Brązowy i chropowaty to obserwacje, a ładny to opinia. Notuj tylko obserwacje.',
        'Brown and rough are observations; pretty is an opinion. Record only observations.',
      ],
    ],
    diagram: threeStages,
  }),

  drill('warmup', 'klasyfikacja-lisci', {
    title: ['Liście na dwa sposoby', 'Leaves sorted two ways'],
    summary: ['Odkryj, że jeden liść pasuje do różnych grup.', 'Discover that one leaf can fit different groups.'],
    steps: [
      [
        'Rozłóż osiem różnych liści od prowadzącego tak, żeby się nie zasłaniały.',
        'Spread out eight different leaves from the instructor so that none covers another.',
      ],
      [
        'Podziel je na wąskie i szerokie, potem według brzegu: gładki czy ząbkowany. Znajdź liść zarazem szeroki i ząbkowany.',
        'Sort them into narrow and broad, then by edge: smooth or toothed. Find a leaf that is both broad and toothed.',
      ],
    ],
    coaching: [
      [
        'Dziel według jednej cechy naraz, tak żeby partner umiał sam dołożyć kolejny liść.',
        'Sort by one feature at a time, so that your partner can place the next leaf unaided.',
      ],
    ],
    diagram: threeStages,
  }),

  drill('practice', 'magnes-przewidywanie', {
    title: ['Co przyciągnie magnes', 'What a magnet attracts'],
    summary: ['Sprawdź, czy magnes przyciąga każdy metal.', 'Find out whether a magnet attracts every metal.'],
    steps: [
      [
        'Weź od prowadzącego duży magnes w obudowie, stalowy spinacz, folię aluminiową i korek.',
        'Get a large encased magnet, a steel paper clip, some kitchen foil and a cork from the instructor.',
      ],
      [
        'Zaznacz na karcie, co twoim zdaniem magnes przyciągnie. Zbliż go kolejno do każdej rzeczy i dopisz wyniki.',
        'Mark on your sheet what you think it will attract. Bring it close to each thing in turn and add the results.',
      ],
    ],
    coaching: [
      [
        'Nie używaj luźnych magnesików ani magnesu z pękniętą obudową: połknięte są groźne.',
        'Never use small loose magnets or one with a cracked case: they are dangerous if swallowed.',
      ],
    ],
    diagram: threeStages,
  }),

  drill('practice', 'plywa-tonie', {
    title: ['Pływa czy tonie', 'Float or sink'],
    summary: [
      'Przekonaj się, czy lekkie rzeczy zawsze pływają.',
      'See for yourself whether light things always float.',
    ],
    steps: [
      [
        'Postaw na tacy płytką miskę z wodą, a obok korek, kamyk, spinacz i drewniany klocek.',
        'Stand a shallow bowl of water on a tray, with a cork, a pebble, a paper clip and a wooden block beside it.',
      ],
      [
        'Przewidź, co zatonie. Zanurzaj rzeczy pojedynczo, puszczaj i rysuj, gdzie się zatrzymały.',
        'Predict what will sink. Put the things under water one at a time, let go and draw where each comes to rest.',
      ],
    ],
    coaching: [
      [
        'Porównaj w dłoniach klocek i spinacz: o pływaniu nie decyduje sam ciężar.',
        'Weigh the block and the clip in your hands: weight alone does not decide what floats.',
      ],
    ],
    diagram: threeStages,
  }),

  drill('practice', 'papier-most', {
    title: ['Most z jednej kartki', 'A bridge from one sheet'],
    summary: ['Wzmocnij papier, zmieniając tylko jego kształt.', 'Make paper stronger by changing only its shape.'],
    steps: [
      [
        'Rozsuń dwie grube książki na długość dłoni. Weź dwie kartki i jedną złóż wzdłuż w harmonijkę.',
        'Set two thick books a hand’s length apart. Take two sheets and fold one lengthways into a concertina.',
      ],
      [
        'Przerzuć nad przerwą płaską kartkę i dokładaj po klocku, aż opadnie. Powtórz z harmonijką i porównaj.',
        'Bridge the gap with the flat sheet and add blocks one by one until it gives way. Repeat with the folded one and compare.',
      ],
    ],
    coaching: [
      [
        'Zagięcia mają biec od książki do książki. Nie zmieniaj odstępu ani rodzaju klocków.',
        'The folds must run from book to book. Keep the gap and the kind of block the same.',
      ],
    ],
    diagram: threeStages,
  }),

  drill('practice', 'cien-przedmiotu', {
    title: ['Cień rośnie i maleje', 'A shadow grows and shrinks'],
    summary: ['Zbadaj, od czego zależy wielkość cienia.', 'Investigate what decides the size of a shadow.'],
    steps: [
      [
        'Oprzyj kartkę pionowo o pudełko. Klocek postaw w odległości jednej dłoni od niej, a latarkę połóż trzy dłonie za klockiem.',
        'Prop a sheet upright against a box, stand a block one hand in front of it and lay a torch three hands further off.',
      ],
      [
        'Obrysuj cień klocka. Przysuń latarkę o połowę bliżej, obrysuj cień ponownie i porównaj oba kontury.',
        'Trace the block’s shadow. Bring the torch halfway in, trace the shadow again and compare the two outlines.',
      ],
    ],
    coaching: [
      [
        'Przesuwaj tylko latarkę, nie klocek ani kartkę. Nie świeć nikomu w oczy.',
        'Move only the torch, not the block or the paper. Never shine it in anyone’s eyes.',
      ],
    ],
    diagram: threeStages,
  }),

  drill('practice', 'deszczomierz-model', {
    title: ['Deszczomierz na stole', 'A tabletop rain gauge'],
    summary: ['Zrób podziałkę i odczytaj z niej poziom wody.', 'Make a scale and read the water level from it.'],
    steps: [
      [
        'Na prosty kubek z przezroczystego plastiku naklej pasek taśmy i od dna zaznacz kreski co centymetr.',
        'Stick a strip of tape up a clear, straight plastic cup and mark every centimetre from the bottom.',
      ],
      [
        'Wlej miarkę wody jako deszcz i zapisz jej poziom. Przewidź, dokąd sięgnie po drugiej miarce, i sprawdź.',
        'Pour in one measure of water as rain and record the level. Predict where a second measure will bring it, then check.',
      ],
    ],
    coaching: [
      [
        'Zostaw kubek na stole i schyl się, aż oczy znajdą się na wysokości wody.',
        'Leave the cup on the table and bend down until your eyes are level with the water.',
      ],
    ],
    diagram: threeStages,
  }),

  drill('practice', 'nasiono-dziennik', {
    title: ['Dziennik jednego nasiona', 'The diary of a seed'],
    summary: ['Uchwyć na rysunkach powolne kiełkowanie.', 'Capture a seed’s slow sprouting in drawings.'],
    steps: [
      [
        'Połóż nasiono grochu na wilgotnej wacie w podpisanym kubku i ustal stałą porę obserwacji.',
        'Lay a dried pea on damp cotton wool in a labelled cup and fix a regular time to observe it.',
      ],
      [
        'Narysuj je dziś i wpisz datę. Przez tydzień dodawaj rysunek o ustalonej porze i zaznaczaj, co się zmieniło.',
        'Draw it today and add the date. For a week, make a new dated drawing at the set time and mark what has changed.',
      ],
    ],
    coaching: [
      [
        'Brak zmiany to też wynik. Wata ma być wilgotna, ale nasiono nie może pływać.',
        'No change is a result too. Keep the cotton wool damp, but do not let the seed sit in water.',
      ],
    ],
    diagram: threeStages,
  }),

  drill('application', 'powietrze-wiatr', {
    title: ['Złap wiatr w żagiel', 'Catch the wind in a sail'],
    summary: ['Znajdź ustawienie żagla, które niesie najdalej.', 'Find the sail angle that carries furthest.'],
    steps: [
      [
        'Przyklej plasteliną kartonowy żagiel do lekkiego autka i zaznacz na stole linię startu.',
        'Fix a card sail to a light toy car with modelling clay and mark a start line on the table.',
      ],
      [
        'Ustaw żagiel w poprzek, ukośnie i wzdłuż. Za każdym razem machnij tekturką pięć razy i zmierz drogę.',
        'Set the sail across the car, then at a slant, then along it. Each time, fan five times with a card and measure the run.',
      ],
    ],
    coaching: [
      [
        'Wachluje zawsze ta sama osoba, z tego samego miejsca i z podobną siłą.',
        'The same person fans every time, from the same spot and with about the same force.',
      ],
    ],
    diagram: threeStages,
  }),

  drill('application', 'woda-material', {
    title: ['Z czego zrobić parasol', 'What makes a good umbrella'],
    summary: ['Wybierz materiał, który nie przepuszcza wody.', 'Choose a material that keeps water out.'],
    steps: [
      [
        'Na suchej kartce na tacy połóż równe kawałki folii, bawełny i ręcznika papierowego.',
        'Lay equal pieces of plastic film, cotton cloth and kitchen paper on a dry sheet of paper on a tray.',
      ],
      [
        'Na każdy upuść pięć kropli. Po minucie zapisz, gdzie jest woda: na wierzchu, w materiale czy pod nim.',
        'Let five drops fall on each. After a minute, record where the water is: on top, in the material or underneath.',
      ],
    ],
    coaching: [
      [
        'Używaj jednego zakraplacza i nie dotykaj kropli, bo palec wciska wodę w materiał.',
        'Use the same dropper and leave the drops alone, as a finger pushes water into the material.',
      ],
    ],
    diagram: threeStages,
  }),

  drill('game', 'model-obiegu', {
    title: ['Podróż kropli wody', 'A water drop’s journey'],
    summary: ['Ułóż z grupą obieg wody, ogniwo po ogniwie.', 'Build the water cycle together, link by link.'],
    steps: [
      [
        'Narysuj z grupą pięć kart: morze, parę wodną, chmurę, deszcz i rzekę. Rozdaj je parom.',
        'As a group, draw five cards: sea, water vapour, cloud, rain and river. Share them among the pairs.',
      ],
      [
        'Zacznijcie od morza. Każda para dokłada kartę i wyjaśnia, jak woda tam trafia, aż łańcuch zamknie się w koło.',
        'Start with the sea. Each pair adds a card and explains how the water gets there, until the chain closes into a ring.',
      ],
    ],
    coaching: [
      [
        'Pary wodnej nie widać. Chmura to już kropelki, które powstały, gdy para ostygła.',
        'Water vapour is invisible. A cloud is made of droplets that formed when the vapour cooled.',
      ],
    ],
    diagram: threeStages,
  }),

  drill('reflection', 'dowod-wniosek', {
    title: ['Skąd to wiesz', 'How do you know'],
    summary: ['Poprzyj swój wniosek tym, co masz w notatkach.', 'Back up your conclusion with what you recorded.'],
    steps: [
      [
        'Wybierz kartę z jednego dzisiejszego doświadczenia i zakreśl na niej dwie obserwacje.',
        'Take the sheet from one of today’s experiments and circle two observations on it.',
      ],
      [
        'Powiedz partnerowi, co z nich wynika, i połącz je strzałką z wnioskiem. Dodaj jedno pytanie bez odpowiedzi.',
        'Tell your partner what they show and join them to your conclusion with an arrow. Add one question that is still open.',
      ],
    ],
    coaching: [
      [
        'Nie wymazuj nietrafionego przewidywania: ono pokazuje, czego uczy doświadczenie.',
        'Do not rub out a prediction that missed: it shows what the experiment taught you.',
      ],
    ],
    diagram: threeStages,
  }),
];
