/*
 * Builds a list of bilingual photography exercises that share one working arrangement and one
 * picture. Setup, equipment and safety are given once to the local builder, and the entries supply
 * only what differs: title, summary, steps and coaching. The arrangement lets pairs work with a
 * camera or with a cardboard frame and a sketch, and the steps are worded to suit it. The entries
 * run from an introduction through practice and application to a game and a reflection, and the
 * last two draw on pictures made earlier in the class.
 */
import { exerciseAuthoring, threeStages } from '../notation';

/**
 * None of the entries below has its own setup, equipment, safety or numbers, so these values stand
 * for the whole set and an edit here affects every exercise. Setup is a single language pair,
 * while equipment and safety are lists of pairs, which is why those two have an extra pair of
 * brackets. The camera is optional, so a new step needs wording that a pair with only a frame can
 * follow, such as a shot or a sketch. The warning about the sun belongs with the advice to sit
 * near a window, and the light exercise depends on that window.
 */
const drill = exerciseAuthoring('fotografia', 'room', {
  numbers: { age: [8, 99], minutes: [5, 12], players: [2, 16], levels: 'bi', intensity: 1 },
  setup: [
    'Pracujcie w parach przy stole, najlepiej blisko okna. Kadrujcie tylko przygotowane przedmioty i wskazane miejsca w sali: aparatem albo przez kartonową ramkę, szybko szkicując to, co w niej widać.',
    'Work in pairs at a table, ideally near a window. Frame only the objects provided and the agreed parts of the room: use a camera, or look through a cardboard frame and quickly sketch what it shows.',
  ],
  equipment: [
    ['kartonowa ramka, drobne przedmioty, opcjonalnie aparat', 'cardboard frame, small objects, optional camera'],
  ],
  safety: [
    [
      'Zanim sfotografujesz osobę lub cudzą rzecz, poproś o zgodę; nie publikuj zdjęć i nie utrwalaj danych osobowych. Nie wchodź na meble i nie kieruj wzroku ani obiektywu na słońce.',
      'Ask before photographing a person or their belongings; do not publish pictures or capture personal details. Never climb on furniture, and never look or point a lens at the sun.',
    ],
  ],
});

/**
 * Each entry has two steps, one coaching point and the imported threeStages drawing, so a change
 * to that drawing shows in all twelve. Several steps work only because one thing is held constant:
 * the objects stay untouched while the viewpoint moves, and the two blocks are identical so that
 * any difference in size comes from the camera position. The light exercise needs the ceiling
 * lamps and flash off, or the shadows to be compared disappear. The editors' game starts with six
 * pictures and drops one at a time, so three reasons are given before three remain. It and the
 * closing gallery need work from earlier exercises.
 */
export default [
  drill('intro', 'ramka-trzy-kadry', {
    title: ['Jedna scena, trzy kadry', 'One scene, three shots'],
    summary: ['Zobacz, ile zmienia miejsce, z którego patrzysz.', 'See how much your viewpoint changes a picture.'],
    steps: [
      [
        'Ustaw na stole trzy przedmioty i nie ruszaj ich do końca ćwiczenia.',
        'Arrange three objects on the table and leave them untouched until the end.',
      ],
      [
        'Spójrz na nie przez ramkę z daleka, z bliska i z boku. Wybierz jeden kadr i uzasadnij wybór partnerowi.',
        'Look at them through the frame from afar, close up and from the side. Pick one shot and tell your partner why.',
      ],
    ],
    coaching: [
      [
        'Zamknij jedno oko i sprawdź brzegi ramki: co się zmieściło, a co zostało ucięte.',
        'Close one eye and check the edges of the frame: what fits in and what is cut off.',
      ],
    ],
    diagram: threeStages,
  }),

  drill('warmup', 'trop-kolorow', {
    title: ['Na tropie koloru', 'On the trail of a colour'],
    summary: ['Połącz trzy kadry jednym kolorem lub kształtem.', 'Link three shots with one colour or shape.'],
    steps: [
      [
        'Wybierz z partnerem kolor lub kształt, na przykład czerwień albo koło.',
        'Choose a colour or a shape with your partner, such as red or a circle.',
      ],
      [
        'Wytrop go w trzech miejscach sali i w każdym zrób kadr. Porównaj, na którym tle widać go najlepiej.',
        'Track it down in three places in the room and take a shot in each. Compare which background shows it best.',
      ],
    ],
    coaching: [
      [
        'Podejdź tak blisko, żeby ktoś z innej pary odgadł temat serii bez podpowiedzi.',
        'Get close enough for another pair to guess the theme of the series without a hint.',
      ],
    ],
    diagram: threeStages,
  }),

  drill('practice', 'tlo-bez-szumu', {
    title: ['Porządek w tle', 'A tidier background'],
    summary: ['Usuń z kadru to, co odciąga wzrok od tematu.', 'Clear away what draws the eye from your subject.'],
    steps: [
      [
        'Postaw figurkę, a za nią trzy przypadkowe rzeczy. Zrób pierwszy kadr.',
        'Stand a small figure in front of three random things. Take the first shot.',
      ],
      [
        'Zabierz rzecz, która najbardziej przeszkadza, i powtórz kadr. Partner mówi, co widzi najpierw w każdym.',
        'Remove the most distracting thing and repeat the shot. Your partner says what they notice first in each version.',
      ],
    ],
    coaching: [
      [
        'Zmruż oczy: jaskrawa plama, którą wciąż widać w tle, to pierwsza rzecz do usunięcia.',
        'Squint: a bright patch that still shows in the background is the first thing to go.',
      ],
    ],
    diagram: threeStages,
  }),

  drill('practice', 'kierunek-swiatla', {
    title: ['Skąd pada światło', 'Where the light comes from'],
    summary: ['Znajdź na przedmiocie blask i cień.', 'Find the highlight and the shadow on an object.'],
    steps: [
      [
        'Postaw jasny kubek blisko okna i poproś o zgaszenie górnego światła.',
        'Stand a pale mug near the window and ask for the ceiling lights to be switched off.',
      ],
      [
        'Wykadruj go od strony okna, a potem z boku. W obu kadrach wskaż najjaśniejsze miejsce i cień.',
        'Frame it from the window side and then side on to the light. Point out the brightest spot and the shadow in both.',
      ],
    ],
    coaching: [
      [
        'Nie zasłaniaj sobą okna i wyłącz lampę błyskową, inaczej cienie znikną.',
        'Do not block the window, and turn the flash off or the shadows will vanish.',
      ],
    ],
    diagram: threeStages,
  }),

  drill('practice', 'stabilny-kadr', {
    title: ['Stój jak statyw', 'Steady as a tripod'],
    summary: ['Najpierw stań pewnie, dopiero potem kadruj.', 'Stand firmly first and compose afterwards.'],
    steps: [
      [
        'Rozstaw stopy na szerokość bioder, chwyć ramkę lub aparat oburącz i oprzyj łokcie o żebra.',
        'Stand with feet hip-width apart, hold the frame or camera in both hands and tuck in your elbows.',
      ],
      [
        'Utrzymaj przedmiot na środku kadru, licząc do pięciu. Powtórz to na wyciągniętych rękach i porównaj.',
        'Keep an object in the middle of the shot for a count of five. Try again at arm’s length and compare the wobble.',
      ],
    ],
    coaching: [
      [
        'Oddychaj spokojnie, a spust migawki naciskaj miękko, pod koniec wydechu.',
        'Breathe calmly and squeeze the shutter button gently at the end of a breath out.',
      ],
    ],
    diagram: threeStages,
  }),

  drill('practice', 'linie-prowadzace', {
    title: ['Ścieżka dla oka', 'A path for the eye'],
    summary: ['Doprowadź wzrok widza liniami do celu.', 'Use lines to lead the viewer to your subject.'],
    steps: [
      [
        'Postaw przedmiot w głębi stołu i ułóż dwa paski papieru, które zbiegają się tuż przy nim.',
        'Put an object at the far side of the table and lay two paper strips that meet just in front of it.',
      ],
      [
        'Zrób kadr wzdłuż pasków, a drugi po ułożeniu ich w poprzek. Partner pokazuje, którędy biegnie jego wzrok.',
        'Take one shot along the strips and another with them laid crossways. Your partner traces where their eye travels.',
      ],
    ],
    coaching: [
      [
        'Zejdź nisko nad blat i zacznij linie w dolnych rogach kadru.',
        'Get down close to the tabletop and start the lines in the bottom corners of the shot.',
      ],
    ],
    diagram: threeStages,
  }),

  drill('practice', 'blisko-daleko', {
    title: ['Pierwszy i drugi plan', 'Foreground and background'],
    summary: ['Pokaż głębię, zmieniając tylko punkt widzenia.', 'Show depth by changing only your viewpoint.'],
    steps: [
      [
        'Ustaw dwa jednakowe klocki: jeden przy brzegu stołu, drugi o długość ręki dalej.',
        'Set out two identical blocks: one at the edge of the table, the other an arm’s length behind it.',
      ],
      [
        'Wykadruj je z góry, a potem z poziomu blatu, tuż przy bliższym. Porównaj ich wielkość w obu kadrach.',
        'Frame them from above and then at table level, right by the nearer one. Compare their sizes in the two shots.',
      ],
    ],
    coaching: [
      [
        'Gdy bliższy klocek zasłania dalszy, przesuń w bok głowę, a nie klocek.',
        'If the near block hides the far one, move your head sideways rather than the block.',
      ],
    ],
    diagram: threeStages,
  }),

  drill('practice', 'tekstura-z-bliska', {
    title: ['Zagadka z bliska', 'A close-up riddle'],
    summary: ['Opisz fakturę, zanim zobaczysz cały przedmiot.', 'Describe a texture before you see the whole thing.'],
    steps: [
      [
        'W tajemnicy zrób zbliżenie szyszki lub gąbki albo zakryj ją kartką z małym otworem.',
        'In secret, take a close-up of a pine cone or a sponge, or cover it with paper that has a small hole in it.',
      ],
      [
        'Partner opisuje fragment trzema słowami i dopiero wtedy zgaduje. Pokaż całość i zamień się z nim rolą.',
        'Your partner describes the detail in three words and only then guesses. Reveal the whole object and swap roles.',
      ],
    ],
    coaching: [
      [
        'Światło z boku wydobywa rowki. Jeśli zdjęcie jest nieostre, odsuń trochę aparat.',
        'Light from the side brings out the grooves. If the photo is blurred, move back a little.',
      ],
    ],
    diagram: threeStages,
  }),

  drill('application', 'historia-trzech', {
    title: ['Historia w trzech kadrach', 'A story in three shots'],
    summary: ['Opowiedz o podróży przedmiotu bez słów.', 'Tell the story of an object’s journey without words.'],
    steps: [
      [
        'Zaplanuj trzy sceny: autko rusza w drogę, trafia na przeszkodę i dociera do celu.',
        'Plan three scenes: a toy car sets off, meets an obstacle and reaches its goal.',
      ],
      [
        'Zrób po kadrze z każdej sceny i pokaż je nie po kolei. Inna para układa je i opowiada, co się stało.',
        'Take a shot of each scene and show them out of order. Another pair puts them in sequence and tells the story.',
      ],
    ],
    coaching: [
      [
        'Niech bohater zmierza zawsze w tę samą stronę, inaczej widz pomyśli, że zawrócił.',
        'Keep your hero heading the same way, or viewers will think it has turned back.',
      ],
    ],
    diagram: threeStages,
  }),

  drill('application', 'podpis-i-dowod', {
    title: ['Co widać, a co zgadujesz', 'Seen or guessed'],
    summary: ['Oddziel w podpisie fakt od domysłu.', 'Tell fact from guesswork in a caption.'],
    steps: [
      [
        'Ułóż i wykadruj zagadkową scenę, na przykład przewrócony kubek i rozsypane kredki.',
        'Set up and frame a puzzling scene, such as a toppled mug and scattered crayons.',
      ],
      [
        'Napisz dwa podpisy: co widać i co mogło się stać. Partner wskazuje ten, który kadr naprawdę potwierdza.',
        'Write two captions: what can be seen and what may have happened. Your partner picks the one the shot really proves.',
      ],
    ],
    coaching: [
      [
        'Fakt da się pokazać palcem w kadrze. Resztę zacznij od słów: być może.',
        'A fact is something you can point to in the picture. Start everything else with one word: perhaps.',
      ],
    ],
    diagram: threeStages,
  }),

  drill('game', 'redakcja-serii', {
    title: ['Narada w redakcji', 'The editors’ meeting'],
    summary: ['Ułóż z zespołem serię bez zbędnych kadrów.', 'As a team, build a series with nothing to spare.'],
    steps: [
      [
        'Zbierz z zespołem sześć zdjęć lub szkiców z zajęć i wymyśl tytuł wystawy.',
        'With your team, gather six photos or sketches from the class and think of an exhibition title.',
      ],
      [
        'Kolejno odrzucajcie po jednym, podając powód, aż zostaną trzy. Ułóżcie je i obrońcie tę kolejność.',
        'Take turns to drop one, giving a reason, until three remain. Put them in sequence and argue for that order.',
      ],
    ],
    coaching: [
      [
        'Mów o kadrze, nie o autorze. Nawet świetne zdjęcie odpada, gdy powtarza inne.',
        'Talk about the shot, not who took it. Even a great picture goes if it repeats another.',
      ],
    ],
    diagram: threeStages,
  }),

  drill('reflection', 'galeria-wnioskow', {
    title: ['Galeria jednego kadru', 'The one-shot gallery'],
    summary: ['Pokaż zmianę, która poprawiła twój kadr.', 'Share the change that improved your shot.'],
    steps: [
      [
        'Wybierz z partnerem jedno dzisiejsze zdjęcie lub szkic i połóż je na wspólnym stole.',
        'With your partner, choose one of today’s photos or sketches and put it on the shared table.',
      ],
      [
        'Każda para mówi, co zmieniła w świetle, tle lub punkcie widzenia. Widzowie wskazują efekt w kadrze.',
        'Each pair names one change to the light, background or viewpoint. The viewers point to its effect in the shot.',
      ],
    ],
    coaching: [
      [
        'Zgoda na pokaz w sali nie jest zgodą na wysłanie pracy dalej ani na jej publikację.',
        'Agreeing to show a picture in class is not agreeing to have it forwarded or published.',
      ],
    ],
    diagram: threeStages,
  }),
];
