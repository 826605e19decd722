/*
 * Builds a list of 24 exercises for people aged 60 and over, each with Polish and English wording,
 * numeric limits and a room diagram. The entries are plain data passed through one shared
 * authoring function, and its results form the default export. Wording that recurs in safety and
 * equipment lists sits in constants, so one edit reaches each exercise that uses it. Two helpers
 * turn seat positions into chairs with numbered people, the ring version handing its points to the
 * general one, and their output is nested beside other shapes in a diagram. Everything is
 * evaluated once, when the module loads.
 */
import {
  circleZone,
  conesAt,
  type Drawing,
  exerciseAuthoring,
  fitRoomDiagram,
  gear,
  itemAt,
  itemsAt,
  numberAt,
  numberedPlayersAt,
  numbersAt,
  optional,
  type Point,
  playerAt,
  pointArrow,
  rectZone,
  ringPoints,
  rowPoints,
  type Team,
  type Text,
  textAt,
} from '../notation';

/**
 * The audience key, the room setting and the fit function are bound here once, so an entry below
 * supplies just its category, its slug and its content. Changing an argument here therefore
 * affects all 24 exercises together. The diagrams are written in one common coordinate range: the
 * positions used below lie between 4 and 96 on both axes, with 50 as the middle. They are drawing
 * units, not metres, so a distance given in a setup text has to be kept in step with the picture
 * by hand. This constant must stay above the exported array, which calls it while the module
 * loads.
 */
const drill = exerciseAuthoring('seniorzy', 'room', { fit: fitRoomDiagram });

/**
 * Polish comes first and English second, as in the other text pairs here, so swapping the two
 * would show the wrong language. The note opens the safety list of 19 exercises. The five without
 * it, four walking routes and the half squats at a table, state their own rules about the route or
 * the furniture. The wording has to suit chairs in rows, chairs in a circle and chairs used as a
 * standing support, which is why it covers both bracing and the open floor. Those exercises refer
 * to this one array, so changing it in place would alter them all.
 */
const chairSafetyNote: Text = [
  'Krzesło musi być stabilne, bez kółek i zaparte o ścianę lub stół; gdy stoi w kręgu lub na środku sali, sprawdź, czy się nie ślizga.',
  'The chair must be stable, without wheels and braced against a wall or a table; where it stands in a circle or in the open, check that it cannot slide.',
];

/**
 * Used by three exercises in place of the general chair entry, where armrests would get in the way
 * of the movement: the seated warm-up and the beanbag throws ask people to hold the seat itself,
 * and the chain of movements has them pull both hands in to their ribs. An exercise that gains a
 * step of that kind should list this entry too, since the equipment list is separate data and does
 * not follow from the steps.
 */
const armlessChairs: Text = ['krzesła bez podłokietników', 'chairs without armrests'];
/**
 * Listed by the marching warm-up and the circle dance, where the beat sets the pace: 90–105 beats
 * per minute for the march and 80–100 for the dance. It is therefore not wrapped in the optional
 * marker, unlike the speaker in the seated warm-up, whose steps never mention music. The
 * stretching and breathing cooldowns use the quiet music entry instead, because there the sound is
 * just background.
 */
const speakerWithMusic: Text = ['głośnik z muzyką', 'speaker with music'];

/** A chair and its participant at each point, numbered from `first`. */
function seated(points: Point[], team: Team = 'A', first = 1): Drawing {
  // Each point becomes a pair, the chair and then its occupant at the same spot, so the result is
  // a nested list that a diagram takes as one element. Labels follow the order of the points: in
  // the exercise on getting up, the front row takes 1 to 3 and the back row passes team B with a
  // first number of 4, giving 4, 5 and 6. Leaving out that number restarts at 1, as balloon
  // volleyball does for its second team. An empty list draws nothing. Where people stand beside or
  // behind their chairs, the exercises place chairs and players separately instead.
  return points.map(([x, y], index) => [itemAt('chair', x, y), playerAt(x, y, team, String(first + index))]);
}

/** Seats clockwise from the top. */
function chairRing(x: number, y: number, radius: number, count: number): Drawing {
  // The start angle of minus a quarter turn puts seat 1 straight above the centre, because y grows
  // downwards in these drawings. With centre (50, 50), radius 30 and 10 seats, as in the closing
  // circle, seat 1 is at (50, 20) and seat 2, 36 degrees on, is near (68, 26). The passing arrow
  // there, from (53, 21) to (65, 25), is typed by hand to run between those two seats, so changing
  // the angle, radius or count means moving such arrows as well. Everyone in a ring belongs to
  // team A and numbering starts at 1, since both defaults apply.
  return seated(ringPoints(count, x, y, radius, { start: -Math.PI / 2 }));
}

/**
 * Entries are grouped in the order of a class, four per category, with intensity rising to 3 in
 * conditioning and falling to 1 in the cooldown. Several facts are stated twice and must change
 * together: the time closing each setup text, in both languages, stays inside the minutes range.
 * Interval walking shows how it adds up: 3 minutes of strolling, 5 rounds of 2 minutes and 3
 * minutes of slowing down make 16, the lower end of its 16–20. Diagram positions are likewise
 * literal numbers, so moving a chair does not move its arrow. Slugs are unique within the list.
 */
export default [
  drill('warmup', 'rozgrzewka-na-krzesle', {
    numbers: { age: [60, 95], minutes: [8, 12], players: [4, 24], levels: 'bia', intensity: 1 },
    tags: 'rozgrzewka krzeslo stawy oddech',
    familySafe: true,
    title: ['Rozgrzewka na krześle', 'A seated warm-up'],
    summary: [
      'Łagodne ruchy kolejnych stawów, od szyi po stopy, wykonywane na siedząco – zmniejszają sztywność i przygotowują ciało do dalszych ćwiczeń.',
      'Gentle movements of one joint after another, from neck to feet, done sitting down – they ease stiffness and prepare the body for the rest of the class.',
    ],
    setup: [
      'Krzesła stoją w kręgu, co 1,5 m. Instruktor pokazuje ze środka i co ćwiczenie zwraca się w inną stronę. Stopy całe na podłodze. Czas: 8–10 minut.',
      'Chairs stand in a circle, 1.5 m apart. The instructor demonstrates from the middle, facing a new way for each exercise. Feet are flat on the floor. Time: 8–10 minutes.',
    ],
    steps: [
      [
        'Usiądź prosto, nie opierając pleców. Spójrz powoli w prawo i w lewo, po 5 razy, potem zatocz barkami 8 kół w tył.',
        'Sit tall, clear of the backrest. Look slowly right and left, 5 times each way, then roll your shoulders backwards 8 times.',
      ],
      [
        'Zegnij i wyprostuj łokcie 8 razy, zaciśnij i otwórz dłonie 10 razy. Obróć lekko tułów, po 4 razy w każdą stronę.',
        'Bend and straighten your elbows 8 times, close and open your hands 10 times. Turn your trunk gently, 4 times each way.',
      ],
      [
        'Chwyć siedzisko. Unieś na zmianę kolana, potem wyprostuj na zmianę nogi, po 6 razy. Przetocz stopy z pięt na palce 10 razy.',
        'Hold the seat. Lift alternate knees, then straighten alternate legs, 6 times each. Rock your feet from heels to toes 10 times.',
      ],
      [
        'Oprzyj się, strząśnij dłonie i weź 3 spokojne oddechy. Powiedz, jeśli coś dziś boli.',
        'Lean back, shake out your hands and take 3 calm breaths. Say if anything hurts today.',
      ],
    ],
    coaching: [
      [
        'Pierwszy ruch mały, każdy następny odrobinę większy.',
        'Make the first movement small and each one after it a little bigger.',
      ],
      ['Nazwij ruch, pokaż go i dopiero wtedy licz.', 'Name the movement, show it and only then start counting.'],
    ],
    easier: [
      [
        'Ćwicz z podpartymi plecami, a stopy przesuwaj po podłodze, zamiast je unosić.',
        'Keep your back supported and slide your feet along the floor instead of lifting them.',
      ],
    ],
    harder: [
      [
        'Prostując nogę, sięgaj w przód przeciwną ręką.',
        'As you straighten a leg, reach forwards with the opposite arm.',
      ],
    ],
    mistakes: [
      ['Odrzucanie głowy do tyłu.', 'Throwing the head back.'],
      ['Zsuwanie się na samą krawędź krzesła.', 'Sliding to the very edge of the chair.'],
    ],
    safety: [
      chairSafetyNote,
      [
        'Ruch nie może boleć; przy zawrotach głowy pomiń ćwiczenia szyi; z endoprotezą biodra nie unoś kolana ponad biodro.',
        'Movement must not hurt; skip the neck exercises if dizzy; after a hip replacement keep the knee below hip height.',
      ],
    ],
    equipment: [armlessChairs, optional(gear.speaker)],
    diagram: [chairRing(50, 54, 30, 8), playerAt(50, 54, 'coach', 'I'), textAt(50, 94, 'Rozgrzewka', 'Warm-up')],
  }),

  drill('warmup', 'marsz-w-miejscu-z-rytmem', {
    numbers: { age: [60, 95], minutes: [6, 10], players: [4, 24], levels: 'bia', intensity: 2 },
    tags: 'marsz rozgrzewka rytm aerobik',
    familySafe: true,
    title: ['Marsz w miejscu do muzyki', 'Marching on the spot to music'],
    summary: [
      'Równy marsz przy krześle stopniowo podnosi tętno – rozgrzewa nogi i utrwala unoszenie stóp, które chroni przed potknięciem.',
      'Steady marching by a chair gradually raises the pulse – it warms the legs and builds the habit of lifting the feet, which prevents trips.',
    ],
    setup: [
      'Dwa rzędy, odstępy 1,5 m. Każdy stoi przodem do instruktora, z oparciem krzesła przed sobą. Muzyka: 90–105 uderzeń na minutę. Czas: 6–8 minut.',
      'Two rows, 1.5 m apart. Everyone faces the instructor with a chair back in front of them. Music: 90–105 beats per minute. Time: 6–8 minutes.',
    ],
    steps: [
      [
        'Połóż dłonie na oparciu i przez minutę odrywaj na zmianę same pięty, aż złapiesz rytm.',
        'Rest your hands on the chair back and lift alternate heels for a minute, until you have the beat.',
      ],
      [
        'Maszeruj w miejscu 2 minuty. Jeśli stoisz pewnie, puść jedną rękę i poruszaj nią jak na spacerze.',
        'March on the spot for 2 minutes. If you feel steady, let go with one hand and swing it as on a walk.',
      ],
      [
        'Zrób 8 kroków zwykłych, 8 z wyższym kolanem i 8 z dotknięciem podłogi palcami z boku. Powtórz całość 4 razy.',
        'Take 8 ordinary steps, 8 with higher knees and 8 tapping your toes out to the side. Go through it all 4 times.',
      ],
      [
        'Przez ostatnią minutę zwalniaj. Stań, odetchnij 3 razy i wypij kilka łyków wody.',
        'Slow down over the last minute. Stand still, take 3 breaths and have a few sips of water.',
      ],
    ],
    coaching: [
      [
        'Zagadnij ćwiczących: kto nie może odpowiedzieć, niech zwolni.',
        'Chat to the group: anyone who cannot answer should slow down.',
      ],
      ['Wzrok przed siebie, stopy stawiane cicho.', 'Eyes ahead, feet landing quietly.'],
    ],
    easier: [
      [
        'Maszeruj na siedząco, robiąc krok na co drugie uderzenie.',
        'March sitting down, taking a step on every other beat.',
      ],
    ],
    harder: [
      ['Maszeruj bez podparcia i klaszcz na co czwarty krok.', 'March without support and clap on every fourth step.'],
    ],
    mistakes: [
      ['Szuranie zamiast unoszenia stóp.', 'Shuffling instead of lifting the feet.'],
      ['Gonienie muzyki kosztem równowagi.', 'Chasing the music at the cost of balance.'],
    ],
    safety: [
      chairSafetyNote,
      [
        'Ćwicz w butach trzymających piętę; przy duszności lub zawrotach głowy usiądź; przy bólu w klatce piersiowej instruktor dzwoni pod 112.',
        'Wear shoes that hold the heel; sit down if breathless or dizzy; for chest pain the instructor calls 112.',
      ],
    ],
    equipment: [gear.chairs, speakerWithMusic],
    diagram: [
      itemsAt('chair', ...rowPoints([20, 38, 56, 74], [36, 58])),
      numberedPlayersAt('A', ...rowPoints([20, 38, 56, 74], [30, 52])),
      playerAt(50, 80, 'coach', 'I'),
      pointArrow('move', [25, 27], [25, 35]),
    ],
  }),

  drill('warmup', 'krazenia-stawow-przy-krzesle', {
    numbers: { age: [60, 95], minutes: [6, 10], players: [4, 24], levels: 'bia', intensity: 1 },
    tags: 'stawy mobilnosc krzeslo rozgrzewka',
    familySafe: true,
    title: ['Krążenia stawów przy krześle', 'Joint circles by a chair'],
    summary: [
      'Powolne krążenia rąk, bioder i stóp na stojąco, z dłonią na oparciu – ułatwiają ubieranie się, sięganie i chodzenie po nierównym terenie.',
      'Slow standing circles of the arms, hips and feet with a hand on a chair – they make dressing, reaching and walking on uneven ground easier.',
    ],
    setup: [
      'Krzesła w dwóch rzędach, co 2 m. Każdy staje bokiem do swojego i kładzie dłoń na oparciu; stopy na szerokość bioder. Czas: 6–9 minut.',
      'Chairs in two rows, 2 m apart. Everyone stands side-on to theirs with a hand on its back, feet hip-width apart. Time: 6–9 minutes.',
    ],
    steps: [
      [
        'Wolną ręką zatocz po 6 kół w obie strony: najpierw dłonią, potem przedramieniem, na końcu barkiem.',
        'With your free arm make 6 circles each way: first with the hand, then the forearm and lastly the shoulder.',
      ],
      [
        'Ugnij lekko kolana i zatocz biodrami po 5 małych kół w prawo i w lewo. Głowa zostaje w miejscu.',
        'Soften your knees and make 5 small hip circles to the right and 5 to the left. Your head stays where it is.',
      ],
      [
        'Nogę dalszą od krzesła oprzyj na palcach i zakręć piętą 6 kół. Obróć się drobnymi krokami i powtórz wszystko drugą stroną.',
        'Rest the leg further from the chair on its toes and circle the heel 6 times. Turn round in small steps and repeat everything on the other side.',
      ],
      [
        'Stań na obu stopach, strząśnij jedną rękę, potem drugą i zrób długi wydech.',
        'Stand on both feet, shake out one arm, then the other, and breathe out slowly.',
      ],
    ],
    coaching: [
      ['Jedno koło trwa około 3 sekund.', 'One circle takes about 3 seconds.'],
      [
        'Dłoń leży na oparciu lekko, tułów się ku niemu nie chyli.',
        'The hand rests lightly on the chair and the trunk does not lean towards it.',
      ],
    ],
    easier: [
      [
        'Krążenia rąk i stóp wykonaj na siedząco, a biodrami tylko się kołysz.',
        'Do the arm and foot circles seated and simply rock your hips.',
      ],
    ],
    harder: [
      [
        'Unieś stopę kilka centymetrów i rysuj nią w powietrzu ósemki.',
        'Lift your foot a few centimetres and draw figures of eight in the air.',
      ],
    ],
    mistakes: [
      ['Szybkie wymachy zamiast krążeń.', 'Quick swings instead of circles.'],
      ['Usztywnione kolano nogi podporowej.', 'Locking the knee of the standing leg.'],
    ],
    safety: [
      chairSafetyNote,
      [
        'Nie krąż głową ani kolanami; bolesny lub obrzęknięty staw pomiń; po operacji trzymaj się zakresu od fizjoterapeuty.',
        'Do not circle the head or knees; leave out a painful or swollen joint; after surgery keep to the range your physiotherapist set.',
      ],
    ],
    equipment: [['krzesła z wysokim oparciem', 'high-backed chairs']],
    diagram: [
      itemsAt('chair', ...rowPoints([14, 44, 74], [30, 62])),
      numberedPlayersAt('A', ...rowPoints([20, 50, 80], [30, 62])),
      textAt(50, 10, 'Krążenia', 'Joint circles'),
      pointArrow('move', [20, 30], [24, 36]),
    ],
  }),

  drill('warmup', 'oddech-i-ramiona', {
    numbers: { age: [60, 95], minutes: [5, 8], players: [2, 24], levels: 'bia', intensity: 1 },
    tags: 'oddech ramiona przepona wyciszenie',
    familySafe: true,
    title: ['Oddech i ramiona', 'Breath and arms'],
    summary: [
      'Ramiona unoszą się z wdechem i opadają z wydechem – ruch otwiera klatkę piersiową, pogłębia oddech i pomaga się wyprostować.',
      'The arms rise with the in-breath and sink with the out-breath – the movement opens the chest, deepens breathing and helps you sit tall.',
    ],
    setup: [
      'Przewietrz salę. Krzesła ustaw w kręgu tak szeroko, by rozłożone ręce sąsiadów się nie stykały. Ćwiczymy bez muzyki. Czas: 5–7 minut.',
      'Air the room. Set the chairs in a circle wide enough for neighbours’ outstretched arms not to touch. Work without music. Time: 5–7 minutes.',
    ],
    steps: [
      [
        'Usiądź prosto i obejmij dłońmi dolne żebra. Przez 4 oddechy poczuj, jak rozsuwają się i wracają.',
        'Sit tall with your hands round your lower ribs. For 4 breaths feel them widen and return.',
      ],
      [
        'Wdech nosem na 3: unieś ręce przodem do wysokości barków. Wydech ustami na 4: opuść je na uda. Powtórz 5 razy.',
        'Breathe in through your nose for 3, raising your arms forwards to shoulder height. Breathe out through your mouth for 4, lowering them to your thighs. Repeat 5 times.',
      ],
      [
        'Odpocznij pół minuty. Teraz z wdechem otwórz ramiona na boki, a z wydechem obejmij się; także 5 razy.',
        'Rest for half a minute. Now open your arms wide as you breathe in and hug yourself as you breathe out; 5 times again.',
      ],
      [
        'Połóż dłonie na udach, rozluźnij barki i przez minutę oddychaj po swojemu.',
        'Lay your hands on your thighs, relax your shoulders and breathe in your own way for a minute.',
      ],
    ],
    coaching: [
      ['To ręce idą za oddechem, nie oddech za rękami.', 'The arms follow the breath, not the other way round.'],
      ['Unoszą się ramiona, a barki zostają nisko.', 'The arms go up while the shoulders stay low.'],
    ],
    easier: [
      [
        'Trzymaj łokcie przy bokach i unoś same przedramiona.',
        'Keep your elbows at your sides and raise only your forearms.',
      ],
    ],
    harder: [
      [
        'Jeśli barki pozwalają, unoś ręce nad głowę i wydłuż wydech do 6.',
        'If your shoulders allow, raise your arms overhead and lengthen the out-breath to 6.',
      ],
    ],
    mistakes: [
      ['Zatrzymywanie powietrza z rękami w górze.', 'Holding the breath with the arms up.'],
      ['Łapczywe wdechy jeden po drugim.', 'Gulping one breath after another.'],
    ],
    safety: [
      chairSafetyNote,
      [
        'Gdy zakręci się w głowie, wróć do zwykłego oddechu; przy astmie lub POChP oddychaj własnym rytmem i miej inhalator pod ręką.',
        'If you feel light-headed, return to normal breathing; with asthma or COPD keep your own rhythm and have your inhaler to hand.',
      ],
    ],
    equipment: [gear.chairs],
    diagram: [
      chairRing(50, 56, 28, 7),
      textAt(50, 12, 'Wdech na 3, wydech na 4', 'In for 3, out for 4'),
      pointArrow('move', [50, 78], [50, 70]),
    ],
  }),

  drill('technique', 'wstawanie-z-krzesla', {
    numbers: { age: [60, 95], minutes: [8, 12], players: [2, 20], levels: 'bi', intensity: 2 },
    tags: 'wstawanie sila-nog rownowaga codziennosc',
    familySafe: true,
    title: ['Wstawanie z krzesła', 'Getting up from a chair'],
    summary: [
      'Nauka wstawania i powolnego siadania bez pomocy rąk – wzmacnia uda i pozwala samodzielnie podnieść się z fotela, łóżka czy siedzenia w autobusie.',
      'Learning to stand up and sit down slowly without the hands – it strengthens the thighs and lets you get up unaided from an armchair, a bed or a seat on the bus.',
    ],
    setup: [
      'Dwa rzędy krzeseł o siedzisku na wysokości około 45 cm, przed każdym 1 m wolnej podłogi. Rzędy A i B ćwiczą na zmianę. Czas: 8–12 minut.',
      'Two rows of chairs with seats about 45 cm high and 1 m of clear floor in front of each. Rows A and B take turns. Time: 8–12 minutes.',
    ],
    steps: [
      [
        'Przesuń się na przednią połowę siedziska, cofnij stopy nieco za kolana i skrzyżuj ręce na piersi.',
        'Move to the front half of the seat, draw your feet slightly behind your knees and cross your arms on your chest.',
      ],
      [
        'Pochyl prosty tułów, aż nos znajdzie się nad palcami stóp. Z wydechem odepchnij podłogę, wstań i postój 2 sekundy.',
        'Lean forwards with a straight back until your nose is over your toes. Breathe out, push the floor away, stand up and stay for 2 seconds.',
      ],
      [
        'Poczuj krzesło za nogami, cofnij biodra i siadaj, licząc do 3. Po 5 powtórzeniach ćwiczy drugi rząd; każdy robi 3 serie.',
        'Feel the chair behind your legs, push your hips back and sit down to a count of 3. After 5 repetitions the other row works; each does 3 sets.',
      ],
      [
        'Oprzyj się, rozetrzyj uda dłońmi i poczekaj, aż oddech się uspokoi.',
        'Lean back, rub your thighs and wait for your breathing to settle.',
      ],
    ],
    coaching: [
      ['Kolana idą nad stopy i nie schodzą się do środka.', 'The knees track over the feet and do not fall inwards.'],
      ['Dobrego siadania nie słychać.', 'A good sit-down makes no sound.'],
    ],
    easier: [
      [
        'Połóż na siedzisku twardą poduszkę i odpychaj się dłońmi od ud.',
        'Put a firm cushion on the seat and push off your thighs with your hands.',
      ],
    ],
    harder: [
      [
        'Siadaj przez 5 sekund i wstawaj, gdy tylko dotkniesz siedziska.',
        'Take 5 seconds to lower yourself and rise as soon as you touch the seat.',
      ],
    ],
    mistakes: [
      ['Rozpędzanie się bujaniem tułowia.', 'Rocking the trunk for momentum.'],
      ['Opadanie na krzesło całym ciężarem.', 'Dropping onto the chair.'],
    ],
    safety: [
      chairSafetyNote,
      [
        'Gdy po wstaniu ciemnieje w oczach, usiądź; z endoprotezą biodra użyj wyższego siedziska i nie pochylaj się głęboko; instruktor stoi przy najmniej pewnej osobie.',
        'If your vision dims on standing, sit down; after a hip replacement use a higher seat and do not lean far forwards; the instructor stands by the least steady person.',
      ],
    ],
    equipment: [
      ['krzesła z twardym siedziskiem', 'chairs with a firm seat'],
      optional(['twarde poduszki', 'firm cushions']),
    ],
    diagram: [
      seated(rowPoints([20, 50, 80], [40])),
      [20, 50, 80].map((x) => pointArrow('move', [x + 5, 48], [x + 5, 36])),
      seated(rowPoints([20, 50, 80], [74]), 'B', 4),
      textAt(50, 10, 'Wstań i usiądź', 'Stand up, sit down'),
    ],
  }),

  drill('technique', 'rownowaga-przy-oparciu', {
    numbers: { age: [60, 95], minutes: [8, 12], players: [2, 20], levels: 'bia', intensity: 2 },
    tags: 'rownowaga upadki stopy profilaktyka',
    title: ['Równowaga przy oparciu', 'Balance at the chair back'],
    summary: [
      'Trzy coraz trudniejsze ustawienia stóp z oparciem pod ręką – uczą opanować chwianie ciała i zmniejszają ryzyko upadku.',
      'Three increasingly difficult foot positions with a chair back to hand – they teach you to control sway and lower the risk of a fall.',
    ],
    setup: [
      'Każdy staje za swoim krzesłem, z dłońmi na oparciu, 2 m od sąsiada. Podłoga sucha i równa, buty płaskie i zapięte. Czas: 8–12 minut.',
      'Everyone stands behind their chair with hands on its back, 2 m from their neighbour. The floor is dry and level, shoes flat and fastened. Time: 8–12 minutes.',
    ],
    steps: [
      [
        'Pozycja 1: złącz stopy, wybierz punkt na ścianie i stój 20 sekund. Powtórz, dotykając oparcia samymi palcami.',
        'Position 1: put your feet together, pick a spot on the wall and stand for 20 seconds. Repeat with only your fingertips on the chair.',
      ],
      [
        'Pozycja 2: postaw piętę tuż przed palcami drugiej stopy. Wytrzymaj 15 sekund i zmień nogę; po 2 razy.',
        'Position 2: place one heel right in front of the other foot’s toes. Hold for 15 seconds and change feet; twice each.',
      ],
      [
        'Pozycja 3, tylko gdy druga jest pewna: unieś stopę nisko nad podłogę na 10 sekund, po 3 razy na nogę.',
        'Position 3, only once the second is steady: lift one foot just off the floor for 10 seconds, 3 times per leg.',
      ],
      [
        'Rozstaw stopy, przejdź kilka kroków w miejscu, usiądź i rozluźnij łydki.',
        'Set your feet apart, take a few steps on the spot, sit down and relax your calves.',
      ],
    ],
    coaching: [
      [
        'Drobne ruchy w kostkach są dobre: tak pracuje równowaga.',
        'Small wobbles at the ankles are good: that is balance at work.',
      ],
      ['Utrudniaj jedno naraz: albo stopy, albo chwyt.', 'Make one thing harder at a time: the feet or the grip.'],
    ],
    easier: [
      [
        'Trzymaj oparcie oburącz i wysuń stopę tylko o pół długości.',
        'Hold on with both hands and move one foot only half a length forwards.',
      ],
    ],
    harder: [
      [
        'Unieś dłonie 2 cm nad oparcie i wymieniaj miesiące od końca.',
        'Hover your hands 2 cm above the chair and say the months backwards.',
      ],
    ],
    mistakes: [
      ['Wpatrywanie się we własne stopy.', 'Staring at the feet.'],
      ['Zahaczanie uniesionej stopy o łydkę.', 'Hooking the raised foot behind the calf.'],
    ],
    safety: [
      chairSafetyNote,
      [
        'Oczy są cały czas otwarte; osoba po niedawnym upadku, z zawrotami głowy lub słabym czuciem stóp ćwiczy z asekuracją instruktora.',
        'Eyes stay open throughout; anyone with a recent fall, dizziness or numb feet works with the instructor right beside them.',
      ],
    ],
    equipment: [['ciężkie krzesła z oparciem', 'heavy chairs with a back'], gear.stopwatch],
    diagram: [
      itemsAt('chair', ...rowPoints([18, 50, 82], [30, 62])),
      numberedPlayersAt('A', ...rowPoints([18, 50, 82], [36, 68])),
      numbersAt(...rowPoints([18, 50, 82], [24])),
      textAt(50, 8, 'Równowaga', 'Balance'),
    ],
  }),

  drill('technique', 'chod-po-linii', {
    numbers: { age: [60, 90], minutes: [8, 12], players: [2, 16], levels: 'bi', intensity: 2 },
    tags: 'chod rownowaga koordynacja tandem',
    title: ['Chód po linii', 'Walking the line'],
    summary: [
      'Powolne przejście stopa za stopą po taśmie – ćwiczy równowagę w ruchu, przydatną w wąskim przejściu i na zatłoczonym chodniku.',
      'A slow heel-to-toe walk along a tape – it trains balance on the move, which helps in a narrow passage or on a crowded pavement.',
    ],
    setup: [
      'Naklej prostą linię długości 5 m i przy obu końcach postaw krzesło. Idzie jedna osoba, pozostałe czekają z boku; ponad 8 osób podziel na dwie tury. Czas: 8–12 minut.',
      'Tape a straight line 5 m long and put a chair by each end. One person walks while the rest wait to one side; split more than 8 people into two groups. Time: 8–12 minutes.',
    ],
    steps: [
      [
        'Stań na początku linii z dłonią na krześle. Pierwszy raz przejdź zwykłym krokiem, mając taśmę między stopami.',
        'Stand at the start with a hand on the chair. The first time, walk normally with the tape between your feet.',
      ],
      [
        'Teraz stawiaj piętę na taśmie tuż przed palcami drugiej stopy. Instruktor idzie obok, gotów podać przedramię.',
        'Now place each heel on the tape just in front of the other foot’s toes. The instructor walks alongside, ready to offer a forearm.',
      ],
      [
        'Na końcu chwyć krzesło, zawróć drobnymi krokami i wróć bokiem sali. Wtedy rusza następna osoba; każdy idzie 2–3 razy.',
        'At the end hold the chair, turn in small steps and return along the side of the room. Then the next person starts; everyone has 2–3 goes.',
      ],
      [
        'Po ostatnim przejściu pospaceruj pół minuty swobodnie i rozluźnij ramiona.',
        'After your last go, stroll freely for half a minute and loosen your shoulders.',
      ],
    ],
    coaching: [
      ['Patrz na koniec linii, nie pod nogi.', 'Look at the end of the line, not at your feet.'],
      ['Krok w bok to dobra reakcja: pochwal ją.', 'A step to the side is a good reaction: praise it.'],
    ],
    easier: [
      [
        'Idź pod rękę z instruktorem i stawiaj stopy po obu stronach taśmy.',
        'Take the instructor’s arm and place your feet on either side of the tape.',
      ],
    ],
    harder: [
      [
        'Co trzeci krok zatrzymaj się na 3 sekundy ze stopami w jednej linii.',
        'On every third step pause for 3 seconds with your feet in line.',
      ],
    ],
    mistakes: [
      ['Przyspieszanie, żeby ukryć chwianie.', 'Speeding up to hide a wobble.'],
      ['Zawracanie obrotem na jednej nodze.', 'Turning by pivoting on one leg.'],
    ],
    safety: [
      [
        'Instruktor asekuruje każde przejście, pół kroku z boku i z tyłu; kto chodzi o lasce, ćwiczy z laską.',
        'The instructor guards every walk from half a step to the side and behind; anyone who uses a stick keeps it.',
      ],
      [
        'Taśma musi przylegać płasko; nie używaj liny ani listwy; przy zaburzeniach błędnika potrzebna jest zgoda lekarza.',
        'The tape must lie flat; never use a rope or a batten; inner-ear disorders call for a doctor’s approval.',
      ],
    ],
    equipment: [gear.maskingTape, gear.chairs],
    diagram: [
      rectZone(10, 46, 80, 8),
      itemsAt('chair', [8, 40], [92, 40]),
      playerAt(14, 50, 'A', '1'),
      pointArrow('move', [14, 50], [86, 50]),
      playerAt(30, 74, 'neutral', '2'),
      playerAt(46, 74, 'neutral', '3'),
      playerAt(62, 74, 'neutral', '4'),
      playerAt(22, 26, 'coach', 'I'),
      textAt(50, 36, 'Linia 5 m', '5 m line'),
    ],
  }),

  drill('technique', 'kroki-w-bok-i-do-tylu', {
    numbers: { age: [60, 90], minutes: [8, 12], players: [2, 18], levels: 'bia', intensity: 2 },
    tags: 'kroki rownowaga kierunki upadki',
    title: ['Kroki w bok i do tyłu', 'Steps sideways and back'],
    summary: [
      'Krok dostawny, krok w tył i mały kwadrat przy krześle – te same ruchy ratują równowagę, gdy ktoś nas potrąci lub otwieramy drzwi do siebie.',
      'A side step, a back step and a small square by a chair – the same movements save your balance when you are jostled or pull a door open.',
    ],
    setup: [
      'Krzesła w rzędzie, co 2,5 m. Każdy stoi przodem do oparcia, z dłonią na nim, i ma za plecami 1,5 m wolnej podłogi. Czas: 8–12 minut.',
      'Chairs in a row, 2.5 m apart. Everyone faces a chair back with a hand on it and has 1.5 m of clear floor behind them. Time: 8–12 minutes.',
    ],
    steps: [
      [
        'Zrób krok w prawo i dostaw drugą stopę, potem tak samo w lewo. Powtórz po 8 razy, nie puszczając oparcia.',
        'Step to the right and bring the other foot in, then do the same to the left. Repeat 8 times each way without letting go of the chair.',
      ],
      [
        'Cofnij stopę o pół kroku: najpierw palce, potem pięta. Przenieś na nią ciężar i wróć; po 6 razy na nogę.',
        'Move one foot half a step back: toes first, then heel. Shift your weight onto it and return; 6 times per leg.',
      ],
      [
        'Połącz kroki w mały kwadrat: w prawo, w tył, w lewo i w przód. Zrób 4 kwadraty, odpocznij i 4 w drugą stronę.',
        'Join the steps into a small square: right, back, left and forwards. Make 4 squares, rest, and make 4 the other way.',
      ],
      [
        'Stań prosto, pokołysz się lekko z nogi na nogę i zrób 3 długie wydechy.',
        'Stand tall, sway gently from foot to foot and take 3 long breaths out.',
      ],
    ],
    coaching: [
      ['Zapowiadaj kierunek, zanim padnie „i krok”.', 'Call the direction before you say “and step”.'],
      [
        'Kwadrat ma być tak mały, by dłoń sięgała oparcia.',
        'The square is small enough for the hand to stay on the chair.',
      ],
    ],
    easier: [
      [
        'Trzymaj się oburącz i tylko dotykaj stopą podłogi z boku i z tyłu.',
        'Hold on with both hands and just tap your foot to the side and behind.',
      ],
    ],
    harder: [
      [
        'Instruktor podaje kierunki w przypadkowej kolejności, a ty odpowiadasz krokiem i wracasz.',
        'The instructor calls directions at random; you answer with a step and return.',
      ],
    ],
    mistakes: [
      ['Krzyżowanie nóg w kroku w bok.', 'Crossing the legs on a side step.'],
      ['Odchylanie tułowia przy cofaniu.', 'Leaning back when stepping backwards.'],
    ],
    safety: [
      chairSafetyNote,
      [
        'Zabierz spod nóg torby i laski; nie ciągnij oparcia do siebie; przy osobie niepewnej instruktor staje z tyłu.',
        'Clear bags and sticks from underfoot; do not pull the chair towards you; the instructor stands behind anyone unsteady.',
      ],
    ],
    equipment: [gear.chairs],
    diagram: [
      itemsAt('chair', ...rowPoints([20, 50, 80], [34])),
      numberedPlayersAt('A', ...rowPoints([20, 50, 80], [44])),
      pointArrow('move', [20, 44], [32, 44]),
      pointArrow('move', [50, 44], [38, 44]),
      pointArrow('move', [80, 44], [80, 56]),
      numbersAt([26, 36], [44, 36], [86, 52]),
      textAt(50, 88, 'W bok i do tyłu', 'Sideways and back'),
    ],
    frames: [
      {
        caption: ['Krok dostawny w prawo i w lewo', 'Side steps to the right and left'],
        elements: [
          numberedPlayersAt('A', [20, 44], [50, 44]),
          pointArrow('move', [20, 44], [32, 44]),
          pointArrow('move', [50, 44], [38, 44]),
          numberAt(26, 36, 1),
        ],
      },
      {
        caption: ['Krok w tył: palce, potem pięta', 'A step back: toes, then heel'],
        elements: [playerAt(50, 44, 'A', '1'), pointArrow('move', [50, 50], [50, 62]), numberAt(58, 56, 2)],
      },
      {
        caption: ['Kwadrat: w prawo, w tył, w lewo, w przód', 'The square: right, back, left, forwards'],
        elements: [
          playerAt(50, 44, 'A', '1'),
          pointArrow('move', [54, 44], [68, 44], [68, 60], [50, 60], [50, 48]),
          numberAt(74, 36, 3),
        ],
      },
    ],
  }),

  drill('tactics', 'liczenie-i-chodzenie', {
    numbers: { age: [60, 95], minutes: [10, 15], players: [6, 24], levels: 'bia', intensity: 2 },
    tags: 'dual-task pamiec chod koncentracja',
    title: ['Spacer z liczeniem', 'Walking and counting'],
    summary: [
      'Marsz po pętli połączony z liczeniem i szukaniem słów – uczy iść pewnie także wtedy, gdy głowę zajmuje rozmowa lub lista zakupów.',
      'Walking a loop while counting and finding words – it teaches you to walk steadily even when your mind is on a conversation or a shopping list.',
    ],
    setup: [
      'Osiem krzeseł wyznacza przystanki na pętli wokół pustego środka sali. Każdy zaczyna przy którymś z nich; idziemy w jedną stronę, co 2 m. Czas: 10–14 minut.',
      'Eight chairs mark stops on a loop around the empty middle of the room. Everyone starts by one of them; we all walk the same way, 2 m apart. Time: 10–14 minutes.',
    ],
    steps: [
      [
        'Idź 2 minuty zgodnie z ruchem wskazówek zegara, bez zadania. Zapamiętaj swój zwykły rytm kroków.',
        'Walk clockwise for 2 minutes with no task. Notice the usual rhythm of your steps.',
      ],
      [
        'Idąc, odliczaj półgłosem od 40 co 2 w dół. Po 2 minutach stań przy najbliższym krześle i odpocznij.',
        'As you walk, count down quietly from 40 in twos. After 2 minutes stop at the nearest chair and rest.',
      ],
      [
        'Instruktor podaje temat, np. warzywa lub rzeki. Przy każdym mijanym krześle powiedz nowe słowo; 2 rundy po 2 minuty.',
        'The instructor gives a topic, such as vegetables or rivers. Say a new word at each chair you pass; 2 rounds of 2 minutes.',
      ],
      [
        'Ostatnie okrążenie przejdź wolno i w ciszy. Napij się wody i powiedz, które zadanie bardziej zmieniało krok.',
        'Walk the last lap slowly and in silence. Have some water and say which task changed your step more.',
      ],
    ],
    coaching: [
      [
        'Krok jest ważniejszy od wyniku; pomyłek nie poprawiamy.',
        'The step matters more than the answer; slips go uncorrected.',
      ],
      ['Kto zaczyna szurać, dostaje łatwiejsze zadanie.', 'Anyone who starts to shuffle gets an easier task.'],
    ],
    easier: [
      [
        'Idź od krzesła do krzesła i odpowiadaj dopiero na postoju, z ręką na oparciu.',
        'Walk from chair to chair and answer only once stopped, with a hand on the back.',
      ],
    ],
    harder: [
      [
        'Odliczaj od 100 co 7, niosąc woreczek na otwartej dłoni.',
        'Count down from 100 in sevens while carrying a beanbag on your open palm.',
      ],
    ],
    mistakes: [
      ['Nagłe stawanie na trasie, by pomyśleć.', 'Stopping dead on the route to think.'],
      ['Oglądanie się na idących z tyłu.', 'Looking round at those behind.'],
    ],
    safety: [
      [
        'Trasa ma być sucha, jasna i wolna od toreb; nie wyprzedzamy; laska lub balkonik zostają w użyciu.',
        'The route must be dry, well lit and free of bags; no overtaking; sticks and walking frames stay in use.',
      ],
      [
        'Instruktor widzi całą pętlę i idzie przy osobie, która już upadała; przy dezorientacji lub zawrotach głowy trzeba usiąść.',
        'The instructor can see the whole loop and walks with anyone who has fallen before; anyone confused or dizzy must sit down.',
      ],
    ],
    equipment: [['osiem krzeseł na przystanki', 'eight chairs as stops'], gear.beanbags],
    diagram: [
      circleZone(50, 50, 4),
      itemsAt('chair', [50, 18], [74, 30], [82, 54], [68, 76], [44, 82], [22, 70], [16, 44], [28, 24]),
      numberedPlayersAt('A', [54, 22], [78, 34], [86, 58], [72, 80], [48, 86], [26, 74], [20, 48], [32, 28]),
      pointArrow('move', [50, 22], [70, 36], [76, 54], [64, 70], [45, 74], [29, 64], [26, 48], [30, 34]),
    ],
  }),

  drill('tactics', 'kolor-i-reakcja', {
    numbers: { age: [60, 95], minutes: [8, 12], players: [4, 24], levels: 'bia', intensity: 2 },
    tags: 'reakcja pamiec kolory uwaga',
    familySafe: true,
    title: ['Kolor i reakcja', 'Colour and response'],
    summary: [
      'Każdy kolor karty oznacza inny ruch, a czerwony – bezruch; zabawa ćwiczy uwagę i szybką decyzję, potrzebne choćby na przejściu dla pieszych.',
      'Each card colour stands for a movement and red for stillness; the game trains attention and quick decisions, as needed at a pedestrian crossing.',
    ],
    setup: [
      'Uczestnicy siedzą w kręgu, co 1,5 m. Instruktor staje tuż za kręgiem z czterema kartami A4; kto siedzi tyłem, obraca krzesło ku niemu. Czas: 8–12 minut.',
      'Participants sit in a circle, 1.5 m apart. The instructor stands just outside it with four A4 cards; anyone facing away turns their chair round. Time: 8–12 minutes.',
    ],
    steps: [
      [
        'Zacznij od dwóch kart: na zieloną maszeruj na siedząco, na czerwoną znieruchomiej. Instruktor pokazuje je 10 razy.',
        'Start with two cards: on green march in your seat, on red freeze. The instructor shows them 10 times.',
      ],
      [
        'Dochodzi niebieska: wyciągnij ręce w przód, a po minucie żółta: klaśnij 2 razy. Karta zmienia się co 4 sekundy.',
        'Blue is added: reach both arms forwards; and a minute later yellow: clap twice. The card changes every 4 seconds.',
      ],
      [
        'Zagraj 3 rundy po minucie, z przerwami. Przed ostatnią niebieska i żółta zamieniają się znaczeniem.',
        'Play 3 one-minute rounds with breaks. Before the last one, blue and yellow swap meanings.',
      ],
      [
        'Opuść ręce, odetchnij i spróbuj wymienić z pamięci wszystkie cztery ruchy.',
        'Lower your arms, take a breath and try to list all four movements from memory.',
      ],
    ],
    coaching: [
      ['Pokazuj samą kartę, bez podpowiadania ruchem.', 'Show only the card, with no hint from your own movement.'],
      ['Pomyłka to powód do śmiechu; nikt nie odpada.', 'A slip is something to laugh about; nobody is out.'],
    ],
    easier: [
      [
        'Zostań przy dwóch kolorach, które instruktor także głośno nazywa.',
        'Stay with two colours, which the instructor also names aloud.',
      ],
    ],
    harder: [
      [
        'Reaguj na kartę, choć instruktor wypowiada nazwę innego koloru.',
        'Respond to the card even though the instructor says a different colour.',
      ],
    ],
    mistakes: [
      ['Naśladowanie sąsiada zamiast patrzenia na kartę.', 'Copying a neighbour instead of watching the card.'],
      ['Gwałtowny ruch, byle zdążyć przed innymi.', 'Jerking into a movement to be first.'],
    ],
    safety: [
      chairSafetyNote,
      [
        'Wszystkie ruchy wykonujemy na siedząco; zapytaj o kłopoty ze wzrokiem i rozróżnianiem barw, a karty oznacz też dużymi symbolami.',
        'All movements are done seated; ask about trouble with sight or telling colours apart, and mark the cards with large symbols too.',
      ],
    ],
    equipment: [gear.chairs, ['duże karty w czterech kolorach', 'large cards in four colours']],
    diagram: [
      playerAt(50, 18, 'coach', 'I'),
      itemAt('card', 40, 12, { color: 'red' }),
      itemAt('card', 46, 12, { color: 'blue' }),
      itemAt('card', 54, 12, { color: 'green' }),
      itemAt('card', 60, 12, { color: 'yellow' }),
      chairRing(50, 62, 30, 7),
    ],
  }),

  drill('tactics', 'sekwencja-ruchowa-z-pamiecia', {
    numbers: { age: [60, 95], minutes: [10, 15], players: [2, 24], levels: 'bia', intensity: 2 },
    tags: 'pamiec sekwencja rytm taniec',
    familySafe: true,
    title: ['Łańcuch ruchów', 'A chain of movements'],
    summary: [
      'Do jednego ruchu dochodzą kolejne, aż powstanie krótki taniec na siedząco – ćwiczy pamięć kolejności, poczucie rytmu i koordynację.',
      'One movement is joined by others until a short seated dance appears – it trains memory for order, a sense of rhythm and coordination.',
    ],
    setup: [
      'Krąg krzeseł z odstępami na rozłożone ręce, instruktor w środku. Każdy ruch ma krótką nazwę i trwa tyle, co wolne liczenie do 4. Czas: 10–14 minut.',
      'A circle of chairs an arm span apart, the instructor in the middle. Each movement lasts 4 slow counts and has a short name. Time: 10–14 minutes.',
    ],
    steps: [
      [
        'Ruch 1, „kolana”: klepnij uda 4 razy. Ruch 2, „okno”: 4 razy przetrzyj dłonią szybę. Połącz je i powtórz 3 razy.',
        'Movement 1, “knees”: pat your thighs 4 times. Movement 2, “window”: wipe a pane 4 times. Join them and repeat 3 times.',
      ],
      [
        'Dodaj ruch 3, „pięty”: wystawiaj je na zmianę, a potem ruch 4, „wiosła”: przyciągaj obie ręce do żeber. Po każdym nowym ruchu wracaj do początku.',
        'Add movement 3, “heels”: put them out in turn; then movement 4, “oars”: pull both hands in to your ribs. After each new movement go back to the beginning.',
      ],
      [
        'Wykonaj całość 2 razy na same hasła i 2 razy bez podpowiedzi. Potem chętna osoba dokłada własny ruch.',
        'Do the whole chain twice from the names alone and twice with no prompts. Then a volunteer adds a movement of their own.',
      ],
      [
        'Zatańcz łańcuch ostatni raz, najwolniej jak umiesz, strząśnij dłonie i nagródź grupę brawami.',
        'Dance the chain one last time as slowly as you can, shake out your hands and give the group a round of applause.',
      ],
    ],
    coaching: [
      [
        'Dodawaj ruch dopiero wtedy, gdy większość zna poprzednie.',
        'Add a movement only when most people know the ones before.',
      ],
      ['Wypowiadanie nazw na głos pomaga pamiętać.', 'Saying the names aloud helps them stick.'],
    ],
    easier: [
      [
        'Zostań przy trzech ruchach i wykonuj je razem z instruktorem.',
        'Stay with three movements and do them along with the instructor.',
      ],
    ],
    harder: [['Wykonaj cały łańcuch od końca do początku.', 'Do the whole chain from last to first.']],
    mistakes: [
      ['Przerywanie po każdej pomyłce.', 'Stopping after every slip.'],
      ['Przyspieszanie w dobrze znanej części.', 'Rushing the part that is well known.'],
    ],
    safety: [
      chairSafetyNote,
      [
        'Nowe ruchy bez głębokich skłonów i szybkich obrotów głowy; osoby z zaburzeniami pamięci nie odpytujemy przy grupie.',
        'New movements include no deep bends or quick head turns; never test someone with memory problems in front of the group.',
      ],
    ],
    equipment: [armlessChairs],
    diagram: [
      chairRing(50, 52, 28, 8),
      playerAt(50, 52, 'coach', 'I'),
      numbersAt(...rowPoints([18, 34, 50, 66], [18])),
    ],
  }),

  drill('tactics', 'slalom-miedzy-krzeslami', {
    numbers: { age: [60, 90], minutes: [10, 15], players: [2, 16], levels: 'bi', intensity: 2 },
    tags: 'slalom chod planowanie zwrotnosc',
    title: ['Slalom między krzesłami', 'A slalom between chairs'],
    summary: [
      'Spokojne omijanie krzeseł raz z lewej, raz z prawej – uczy planować drogę i skręcać małymi krokami, jak między meblami w domu.',
      'Calmly passing chairs on the left and then the right – it teaches you to plan a route and turn in small steps, as between furniture at home.',
    ],
    setup: [
      'Ustaw 6 krzeseł w zygzak, z przejściami co najmniej 1 m, oraz po jednym do podparcia na starcie i mecie. Instruktor idzie wzdłuż trasy. Czas: 10–15 minut.',
      'Set 6 chairs in a zigzag with gaps of at least 1 m, and one for support at both start and finish. The instructor moves along the route. Time: 10–15 minutes.',
    ],
    steps: [
      [
        'Stań przy krześle startowym i przejdź trasę wzrokiem. Powiedz, z której strony miniesz pierwszą przeszkodę.',
        'Stand by the start chair and trace the route with your eyes. Say on which side you will pass the first obstacle.',
      ],
      [
        'Idź wolno wężykiem między krzesłami. Przed zakrętem skróć krok i obracaj stopy razem z tułowiem.',
        'Weave slowly between the chairs. Shorten your step before each bend and turn your feet together with your trunk.',
      ],
      [
        'Na mecie oprzyj dłoń, odpocznij i wróć bokiem sali. Przejdź 3 razy; w ostatnim przejściu stawaj na hasło „stop”.',
        'At the finish rest a hand on the chair, pause and return along the side. Go through 3 times; on the last go, halt at the call “stop”.',
      ],
      [
        'Usiądź, poruszaj stopami w górę i w dół i pomyśl, które przejście w domu warto poszerzyć.',
        'Sit down, pump your feet up and down and think which passage at home could do with widening.',
      ],
    ],
    coaching: [
      ['Wzrok wyprzedza stopy o jedno krzesło.', 'The eyes are one chair ahead of the feet.'],
      ['Chwal płynność; czasu nie mierzymy.', 'Praise smoothness; nobody is timed.'],
    ],
    easier: [
      [
        'Omiń tylko 3 szeroko rozstawione krzesła, idąc pod rękę z instruktorem.',
        'Pass just 3 widely spaced chairs, on the instructor’s arm.',
      ],
    ],
    harder: [
      [
        'Przenieś przez slalom pusty plastikowy kubek na tacy.',
        'Carry an empty plastic cup through the slalom on a tray.',
      ],
    ],
    mistakes: [
      ['Ścinanie zakrętu tuż przy nodze krzesła.', 'Cutting a corner close to a chair leg.'],
      ['Krzyżowanie stóp podczas skrętu.', 'Crossing the feet in a turn.'],
    ],
    safety: [
      [
        'Na trasie jest jedna osoba, z instruktorem w pobliżu; nie opieraj się o mijane krzesła, bo mogą się przesunąć.',
        'One person is on the route at a time, with the instructor close by; do not lean on the chairs you pass, as they may slide.',
      ],
      [
        'Dla osoby z balkonikiem poszerz przejścia do 1,5 m; gdy skręty wywołują zawroty głowy, zamień slalom na marsz po prostej.',
        'Widen the gaps to 1.5 m for a walking frame; if turning brings on dizziness, walk a straight line instead.',
      ],
    ],
    equipment: [gear.chairs, optional(['taca i plastikowy kubek', 'tray and plastic cup'])],
    diagram: [
      itemsAt('chair', [18, 56], [30, 44], [42, 56], [54, 44], [66, 56], [78, 44], [4, 36], [96, 64]),
      playerAt(8, 50, 'A', '1'),
      pointArrow('move', [8, 50], [18, 44], [30, 56], [42, 44], [54, 56], [66, 44], [78, 56], [92, 50]),
      playerAt(50, 82, 'coach', 'I'),
    ],
  }),

  drill('conditioning', 'sila-nog-z-guma', {
    numbers: { age: [60, 90], minutes: [12, 18], players: [4, 20], levels: 'bia', intensity: 3 },
    tags: 'sila guma-oporowa uda biodra',
    familySafe: true,
    title: ['Mocne nogi z gumą', 'Strong legs with a band'],
    summary: [
      'Trzy ćwiczenia z gumą oporową na siedząco wzmacniają uda, biodra i łydki – łatwiej potem wejść po schodach i wysiąść z samochodu.',
      'Three seated exercises with a resistance band strengthen the thighs, hips and calves – stairs and getting out of a car become easier.',
    ],
    setup: [
      'Krzesła w rzędzie, co 1,5 m, przodem do instruktora. Każdy dostaje lekką gumę długości około 1,5 m i ćwiczy w butach. Czas: 12–16 minut.',
      'Chairs in a row, 1.5 m apart, facing the instructor. Everyone has a light band about 1.5 m long and keeps their shoes on. Time: 12–16 minutes.',
    ],
    steps: [
      [
        'Załóż gumę pod środek stopy i trzymaj końce przy biodrach. Z wydechem wypchnij nogę w przód i wolno wróć; po 10 razy na nogę.',
        'Loop the band under the middle of one foot and hold the ends at your hips. Breathe out, press the leg forwards and return slowly; 10 times per leg.',
      ],
      [
        'Z gumą pod stopą oprzyj piętę o podłogę i naciskaj palcami jak na pedał, po 12 razy na stopę.',
        'With the band under your foot, rest the heel on the floor and press with your toes as on a pedal, 12 times per foot.',
      ],
      [
        'Owiń gumą uda nad kolanami i rozsuń kolana 10 razy, nie odrywając stóp. Odpocznij minutę i powtórz wszystkie trzy ćwiczenia.',
        'Wrap the band round your thighs above the knees and press them apart 10 times, feet still. Rest for a minute and repeat all three exercises.',
      ],
      [
        'Poluzuj gumę, zdejmij ją i odłóż na oparcie. Oklep lekko uda i napij się wody.',
        'Slacken the band, take it off and hang it on the chair. Pat your thighs lightly and have some water.',
      ],
    ],
    coaching: [
      ['Dwie sekundy pracy, trzy sekundy powrotu.', 'Two seconds to press, three to return.'],
      [
        'Dwa ostatnie powtórzenia mają męczyć, ale nie boleć.',
        'The last two repetitions should be tiring but not painful.',
      ],
    ],
    easier: [['Zrób jedną serię po 6 powtórzeń, bez gumy.', 'Do one set of 6 repetitions without the band.']],
    harder: [
      [
        'Chwyć gumę krócej i zatrzymuj każdy ruch na 2 sekundy.',
        'Shorten your grip on the band and hold each movement for 2 seconds.',
      ],
    ],
    mistakes: [
      ['Guma sama ściąga nogę z powrotem.', 'Letting the band snap the leg back.'],
      ['Prostowanie kolana aż do zablokowania.', 'Straightening the knee until it locks.'],
    ],
    safety: [
      chairSafetyNote,
      [
        'Sprawdź, czy guma nie jest naderwana, i nie ciągnij jej ku twarzy; nie wstawaj z gumą na nogach; zapytaj o endoprotezy i uczulenie na lateks.',
        'Check the band for nicks and never pull it towards the face; do not stand up with it on your legs; ask about joint replacements and latex allergy.',
      ],
    ],
    equipment: [gear.chairs, gear.resistanceBands],
    diagram: [
      seated(rowPoints([18, 34, 50, 66, 82], [42])),
      itemsAt('rope', ...rowPoints([18, 34, 50, 66, 82], [50])),
      playerAt(50, 82, 'coach', 'I'),
      textAt(50, 12, 'Siła nóg', 'Leg strength'),
      pointArrow('move', [50, 50], [50, 58]),
    ],
  }),

  drill('conditioning', 'hantelki-z-butelek', {
    numbers: { age: [60, 90], minutes: [12, 18], players: [4, 24], levels: 'bia', intensity: 3 },
    tags: 'sila ramiona hantelki codziennosc',
    familySafe: true,
    title: ['Hantelki z butelek', 'Bottles for dumbbells'],
    summary: [
      'Ćwiczenia ramion z dwiema butelkami wody – budują siłę potrzebną, by podnieść czajnik, przynieść zakupy i odstawić słoik na półkę.',
      'Arm exercises with two bottles of water – they build the strength to lift a kettle, carry the shopping and put a jar on a shelf.',
    ],
    setup: [
      'Krąg krzeseł w odstępach 1,5 m, instruktor w środku. Każdy trzyma dwie zakręcone plastikowe butelki po 0,5 l. Czas: 12–16 minut.',
      'A circle of chairs 1.5 m apart, the instructor in the middle. Everyone holds two sealed 0.5 l plastic bottles. Time: 12–16 minutes.',
    ],
    steps: [
      [
        '„Zakupy”: usiądź prosto, opuść ręce i trzymając łokcie przy bokach, unieś butelki do barków. Powtórz 10 razy.',
        '“Shopping”: sit tall, arms down, and with your elbows at your sides curl the bottles to your shoulders. Repeat 10 times.',
      ],
      [
        '„Półka”: wypchnij butelkę od barku skośnie w górę, do wysokości oczu, i wolno opuść; po 8 razy każdą ręką.',
        '“Shelf”: press a bottle from your shoulder diagonally up to eye level and lower it slowly; 8 times with each arm.',
      ],
      [
        '„Szuflada”: wyciągnij ręce przed siebie i cofnij łokcie, ściągając łopatki, 10 razy. Po minucie przerwy zrób drugą serię wszystkiego.',
        '“Drawer”: reach forwards and draw your elbows back, squeezing your shoulder blades, 10 times. After a minute’s rest do a second set of everything.',
      ],
      [
        'Oddaj butelki instruktorowi, rozprostuj palce i zatocz barkami 5 luźnych kół.',
        'Hand the bottles to the instructor, spread your fingers and roll your shoulders loosely 5 times.',
      ],
    ],
    coaching: [
      ['Liczcie razem na głos: kto liczy, ten oddycha.', 'Count aloud together: anyone counting is breathing.'],
      ['Nadgarstek zostaje prosty, w linii przedramienia.', 'The wrist stays straight, in line with the forearm.'],
    ],
    easier: [
      ['Odlej połowę wody i ćwicz raz jedną, raz drugą ręką.', 'Pour out half the water and work one arm at a time.'],
    ],
    harder: [['Weź butelki po 1 l i opuszczaj je, licząc do 4.', 'Use 1 l bottles and lower them to a count of 4.']],
    mistakes: [
      ['Pomaganie sobie odchyleniem pleców.', 'Leaning back to help the lift.'],
      ['Podciąganie barków do uszu.', 'Hunching the shoulders to the ears.'],
    ],
    safety: [
      chairSafetyNote,
      [
        'Nie wstrzymuj oddechu, a przy nadciśnieniu nie unoś ciężaru nad głowę; ból barku kończy serię; upuszczoną butelkę podnosi instruktor.',
        'Never hold your breath, and with high blood pressure do not lift overhead; shoulder pain ends the set; the instructor picks up a dropped bottle.',
      ],
    ],
    equipment: [gear.chairs, ['butelki z wodą 0,5 l (2 na osobę)', '0.5 l bottles of water (2 per person)']],
    diagram: [
      chairRing(50, 56, 30, 8),
      playerAt(50, 56, 'coach', 'I'),
      textAt(50, 8, 'Ramiona', 'Arms'),
      pointArrow('move', [50, 20], [50, 14]),
    ],
  }),

  drill('conditioning', 'pol-przysiady-przy-stole', {
    numbers: { age: [60, 85], minutes: [10, 15], players: [2, 16], levels: 'bia', intensity: 3 },
    tags: 'przysiady sila uda schody',
    familySafe: true,
    title: ['Półprzysiady przy stole', 'Half squats at a table'],
    summary: [
      'Płytkie ugięcia kolan z dłońmi na blacie wzmacniają uda i pośladki – pomagają na schodach i przy sięganiu do niskiej szafki.',
      'Shallow knee bends with the hands on a table strengthen the thighs and buttocks – they help on stairs and when reaching into a low cupboard.',
    ],
    setup: [
      'Uczestnicy stoją co 1 m wzdłuż ciężkiego stołu dosuniętego do ściany. Pół kroku za każdym stoi krzesło, na którym można od razu usiąść. Czas: 10–14 minut.',
      'Participants stand 1 m apart along a heavy table pushed against a wall. Half a step behind each is a chair to sit on at any moment. Time: 10–14 minutes.',
    ],
    steps: [
      [
        'Oprzyj dłonie na blacie i rozstaw stopy na szerokość bioder. Na próbę ugnij lekko kolana 5 razy.',
        'Rest your hands on the table and set your feet hip-width apart. Try 5 slight knee bends first.',
      ],
      [
        'Cofnij biodra, jak do siadania, i przez 3 sekundy uginaj kolana do około 45 stopni. Pięty zostają na podłodze.',
        'Push your hips back as if to sit and take 3 seconds to bend your knees to about 45 degrees. Your heels stay down.',
      ],
      [
        'Z wydechem wyprostuj się i napnij pośladki. Zrób 3 serie po 8 powtórzeń, a między nimi usiądź na minutę.',
        'Breathe out, straighten up and squeeze your buttocks. Do 3 sets of 8, sitting down for a minute between them.',
      ],
      [
        'Trzymając blat, pomaszeruj 20 sekund w miejscu. Usiądź i wyrównaj oddech.',
        'Still holding the table, march on the spot for 20 seconds. Sit down and let your breathing even out.',
      ],
    ],
    coaching: [
      [
        'Ruch zaczynają biodra, a mostek patrzy przed siebie.',
        'The hips start the movement and the breastbone faces forwards.',
      ],
      ['Stół daje równowagę, ale dźwigają nogi.', 'The table gives balance, but the legs do the lifting.'],
    ],
    easier: [
      [
        'Uginaj kolana tylko o kilka centymetrów, w 2 seriach po 5 razy.',
        'Bend your knees only a few centimetres, in 2 sets of 5.',
      ],
    ],
    harder: [
      [
        'Zostań na dole 3 sekundy, a po wyproście wespnij się na palce.',
        'Stay down for 3 seconds and rise onto your toes after straightening.',
      ],
    ],
    mistakes: [
      ['Kolana uciekające do środka.', 'Knees falling inwards.'],
      ['Zbyt głęboki przysiad z oderwaniem pięt.', 'Squatting so deep that the heels lift.'],
    ],
    safety: [
      [
        'Stół i krzesła nie mogą się przesuwać; przed siadaniem wyczuj krzesło nogami; przy bólu kolana lub biodra spłyć ruch albo przerwij.',
        'The table and chairs must not slide; feel the chair with your legs before sitting; with knee or hip pain go shallower or stop.',
      ],
    ],
    equipment: [
      ['ciężki, stabilny stół', 'heavy, stable table'],
      ['krzesła do asekuracji', 'chairs to sit back on'],
    ],
    diagram: [
      rectZone(10, 18, 80, 8),
      textAt(50, 12, 'Stół', 'Table'),
      itemsAt('chair', ...rowPoints([22, 42, 62, 82], [54])),
      numberedPlayersAt('A', ...rowPoints([22, 42, 62, 82], [36])),
      pointArrow('move', [27, 34], [27, 42]),
      pointArrow('move', [67, 42], [67, 34]),
      playerAt(50, 84, 'coach', 'I'),
    ],
  }),

  drill('conditioning', 'marsz-interwalowy', {
    numbers: { age: [60, 85], minutes: [15, 22], players: [4, 24], levels: 'bia', intensity: 3 },
    tags: 'marsz wytrzymalosc serce interwaly',
    title: ['Marsz: żwawo i spokojnie', 'Walking: brisk and easy'],
    summary: [
      'Odcinki żwawego marszu przeplatane spacerem – poprawiają wydolność serca i płuc, więc droga na przystanek mniej męczy.',
      'Spells of brisk walking alternate with strolling – they improve the fitness of heart and lungs, so the walk to the bus stop is less tiring.',
    ],
    setup: [
      'Cztery pachołki wyznaczają prostokąt około 7 × 4 m lub większy. Na zewnątrz, pośrodku każdego boku, stoi krzesło. Idziemy w jedną stronę, co 2 m. Czas: 16–20 minut.',
      'Four cones mark a rectangle of about 7 × 4 m or more. A chair stands outside the middle of each side. We all walk the same way, 2 m apart. Time: 16–20 minutes.',
    ],
    steps: [
      [
        'Spaceruj 3 minuty od pachołka do pachołka, zgodnie z ruchem wskazówek zegara. W rogach skręcaj łagodnym łukiem.',
        'Stroll clockwise from cone to cone for 3 minutes. Take the corners in a wide curve.',
      ],
      [
        'Na hasło „żwawo” idź przez minutę tak, jak w pośpiechu na spotkanie, pracując rękami. Na „spokojnie” spaceruj przez minutę.',
        'On “brisk”, walk for a minute as if late for a meeting, swinging your arms. On “easy”, stroll for a minute.',
      ],
      [
        'Zrób 5 takich rund; po trzeciej wszyscy stają i zmieniają kierunek. Gdy trzeba, usiądź i przeczekaj jedną rundę.',
        'Do 5 such rounds; after the third everyone stops and changes direction. Whenever you need to, sit out one round.',
      ],
      [
        'Zwalniaj przez 3 minuty, aż oddech wróci do normy. Dopiero wtedy się zatrzymaj i napij wody.',
        'Slow down over 3 minutes until your breathing is back to normal. Only then stop and have some water.',
      ],
    ],
    coaching: [
      [
        'Żwawo znaczy 5–6 w skali do 10: da się powiedzieć zdanie.',
        'Brisk means 5–6 out of 10: you can still say a sentence.',
      ],
      [
        'Szybsi idą po zewnętrznej, wolniejsi bliżej środka.',
        'Faster walkers keep to the outside, slower ones nearer the middle.',
      ],
    ],
    easier: [
      [
        'Idź żwawo tylko 30 sekund, a spokojnie 90; wystarczą 3 rundy.',
        'Walk briskly for only 30 seconds and easily for 90; 3 rounds are enough.',
      ],
    ],
    harder: [
      [
        'Wydłuż żwawy odcinek do 90 sekund, nie skracając spaceru.',
        'Lengthen the brisk spell to 90 seconds without shortening the stroll.',
      ],
    ],
    mistakes: [
      ['Ściganie się z sąsiadem.', 'Racing a neighbour.'],
      ['Nagłe zatrzymanie po szybkim odcinku.', 'Stopping dead after a brisk spell.'],
    ],
    safety: [
      [
        'Przy chorobie serca lub płuc potrzebna jest zgoda lekarza; duszność, kołatanie i zawroty głowy kończą marsz; przy bólu w klatce piersiowej dzwoń pod 112.',
        'Heart or lung disease calls for a doctor’s approval; breathlessness, palpitations or dizziness end the walk; for chest pain call 112.',
      ],
    ],
    equipment: [gear.cones, ['krzesła do odpoczynku', 'chairs for resting'], gear.stopwatch],
    diagram: [
      conesAt([16, 20], [84, 20], [84, 80], [16, 80]),
      itemsAt('chair', [50, 14], [90, 50], [50, 86], [10, 50]),
      numberedPlayersAt('A', [30, 20], [60, 20], [84, 40], [70, 80], [36, 80]),
      pointArrow('move', [20, 22], [77, 26], [77, 72], [22, 73], [16, 26]),
    ],
  }),

  drill('game', 'balonowa-siatkowka', {
    numbers: { age: [60, 95], minutes: [10, 20], players: [4, 20], levels: 'bia', intensity: 2 },
    tags: 'gra balon siatkowka zabawa',
    familySafe: true,
    title: ['Balonowa siatkówka', 'Balloon volleyball'],
    summary: [
      'Dwie drużyny odbijają na siedząco balon nad sznurkiem – wolny lot daje czas na reakcję, a sięganie ćwiczy barki i stabilny tułów.',
      'Two seated teams bat a balloon over a cord – its slow flight gives time to react, and reaching works the shoulders and steadies the trunk.',
    ],
    setup: [
      'Rozciągnij sznurek na wysokości 1,2 m. Po obu stronach, około 1,5 m od niego, ustaw rząd krzeseł, z odstępami na wyciągnięcie rąk. Czas: 10–16 minut.',
      'Stretch a cord at a height of 1.2 m. On each side, about 1.5 m from it, set a row of chairs an arm span apart. Time: 10–16 minutes.',
    ],
    steps: [
      [
        'Usiądź głęboko, ze stopami na podłodze. Na początek obie drużyny próbują wspólnie odbić balon 15 razy bez upadku.',
        'Sit well back with your feet on the floor. To begin, both teams try together to make 15 hits without the balloon landing.',
      ],
      [
        'Zagraj otwartą dłonią nad sznurkiem. Drużyna ma do 4 odbić, by oddać balon; zanim uderzysz, zawołaj „mój”.',
        'Serve over the cord with an open hand. A team has up to 4 hits to send it back; call “mine” before you strike.',
      ],
      [
        'Balon na podłodze po stronie rywali to punkt. Gracie 2 sety do 7, zagrywając po kolei; drugi set słabszą ręką.',
        'A balloon on the floor on the other side scores a point. Play 2 sets to 7, serving in turn; the second set with your weaker hand.',
      ],
      [
        'Opuść ręce, rozluźnij barki i podziękuj brawami drużynie z naprzeciwka.',
        'Lower your arms, relax your shoulders and applaud the team opposite.',
      ],
    ],
    coaching: [
      [
        'Uderzaj od dołu: wysoki balon daje sąsiadom czas.',
        'Hit from below: a high balloon gives your neighbours time.',
      ],
      [
        'Wrzucaj balon do osób, które dawno go nie dotknęły.',
        'Feed the balloon to people who have not touched it for a while.',
      ],
    ],
    easier: [
      ['Złap balon oburącz i dopiero potem odbij go dalej.', 'Catch the balloon in both hands before batting it on.'],
    ],
    harder: [
      [
        'Zanim balon wróci nad sznurkiem, muszą go dotknąć 3 różne osoby.',
        'Three different people must touch the balloon before it goes back over.',
      ],
    ],
    mistakes: [
      ['Zrywanie się z krzesła do balonu.', 'Jumping up from the chair for the balloon.'],
      ['Odchylanie się za balonem lecącym w tył.', 'Leaning back after a balloon going behind.'],
    ],
    safety: [
      chairSafetyNote,
      [
        'Pośladki zostają na siedzisku, a balon z podłogi podnosi instruktor; zapytaj o uczulenie na lateks; sznurek zdejmij, zanim grupa wstanie.',
        'Stay on the seat and let the instructor pick up the balloon; ask about latex allergy; take the cord down before the group gets up.',
      ],
    ],
    equipment: [gear.chairs, ['balony', 'balloons'], ['sznurek i dwa stojaki', 'cord and two stands']],
    diagram: [
      rectZone(8, 46, 84, 8),
      seated(rowPoints([18, 38, 58, 78], [24])),
      seated(rowPoints([18, 38, 58, 78], [76]), 'B'),
      itemAt('ball', 50, 50),
      pointArrow('throw', [38, 30], [50, 46], [58, 70]),
      textAt(22, 50, 'Sznurek', 'Cord'),
    ],
  }),

  drill('game', 'woreczki-do-celu', {
    numbers: { age: [60, 95], minutes: [10, 15], players: [4, 20], levels: 'bia', intensity: 2 },
    tags: 'rzuty cel koncentracja zabawa',
    familySafe: true,
    title: ['Woreczki do celu', 'Beanbags on target'],
    summary: [
      'Rzuty z krzesła do trzech celów, tym cenniejszych, im dalej leżą – ćwiczą ocenę odległości, dozowanie siły i skupienie.',
      'Seated throws at three targets, worth more the further away they lie – they train judging distance, measuring out force and concentration.',
    ],
    setup: [
      'Przed rzędem krzeseł połóż, od lewej: tarczę za 1 punkt, obręcz za 3 i pudło za 5. Odmierz do nich 2, 3 i 4 m; rysunek nie jest w skali. Czas: 10–15 minut.',
      'In front of a row of chairs lay, from the left, a disc worth 1 point, a hoop worth 3 and a box worth 5. Set them 2, 3 and 4 m away; the drawing is not to scale. Time: 10–15 minutes.',
    ],
    steps: [
      [
        'Rozstaw stopy i wolną ręką chwyć siedzisko. Rzuć na próbę od dołu po jednym woreczku do każdego celu.',
        'Set your feet apart and hold the seat with your free hand. Try one underarm throw at each target.',
      ],
      [
        'W swojej kolejce zapowiedz cel i rzuć 3 woreczki. Liczy się ten, który zostanie w zapowiedzianym celu.',
        'On your turn name a target and throw 3 beanbags. One counts if it stays in the target you named.',
      ],
      [
        'Rozegraj 3 rundy, w tym jedną słabszą ręką, i sumuj w pamięci swoje punkty. Po każdej rundzie instruktor zbiera woreczki.',
        'Play 3 rounds, one with your weaker hand, adding up your points in your head. The instructor collects the beanbags after each round.',
      ],
      [
        'Strząśnij rękę i podaj swój wynik. Dodajemy wszystkie: to rekord grupy do pobicia następnym razem.',
        'Shake out your arm and give your score. We add them all up: that is the group record to beat next time.',
      ],
    ],
    coaching: [
      [
        'Ręka kołysze się jak wahadło i kończy ruch, wskazując cel.',
        'The arm swings like a pendulum and finishes pointing at the target.',
      ],
      ['Po dwóch chybionych rzutach zaproponuj bliższy cel.', 'After two misses suggest a nearer target.'],
    ],
    easier: [
      ['Rzucaj oburącz do obręczy przysuniętej na 1,5 m.', 'Throw with both hands at a hoop brought in to 1.5 m.'],
    ],
    harder: [
      [
        'Dobieraj cele tak, by w 3 rzutach zdobyć dokładnie 9 punktów.',
        'Choose your targets so as to score exactly 9 points in 3 throws.',
      ],
    ],
    mistakes: [
      ['Rzut z góry, z całej siły.', 'Throwing overarm at full force.'],
      ['Wychylanie się z krzesła za rzutem.', 'Lunging out of the chair after a throw.'],
    ],
    safety: [
      chairSafetyNote,
      [
        'Nikt nie chodzi przed rzędem podczas rzutów; nie schylaj się po woreczek z krzesła; przed wstaniem grupy podłoga ma być pusta.',
        'Nobody walks in front of the row during throws; do not bend from the chair for a beanbag; the floor must be clear before the group stands.',
      ],
    ],
    equipment: [
      armlessChairs,
      gear.beanbags,
      ['cele: płaska tarcza, obręcz i pudło', 'targets: a flat disc, a hoop and a box'],
    ],
    diagram: [
      seated(rowPoints([20, 36, 50, 64, 80], [84])),
      itemAt('target', 18, 20),
      itemAt('hoop', 50, 14),
      itemAt('box', 82, 20),
      pointArrow('throw', [20, 78], [18, 27]),
      pointArrow('throw', [50, 78], [50, 22]),
      pointArrow('throw', [80, 78], [82, 27]),
      textAt(18, 8, '1'),
      textAt(50, 4, '3'),
      textAt(82, 8, '5'),
    ],
  }),

  drill('game', 'kregle-z-miekka-pilka', {
    numbers: { age: [60, 95], minutes: [12, 20], players: [6, 15], levels: 'bia', intensity: 2 },
    tags: 'kregle gra-druzynowa precyzja zabawa',
    title: ['Kręgle z miękką piłką', 'Soft-ball bowling'],
    summary: [
      'Drużyny na zmianę toczą piłkę w sześć lekkich kręgli – gra ćwiczy precyzję i kontrolowane pochylenie, a przy tym daje okazję do kibicowania.',
      'Teams take turns to roll a ball at six light pins – the game trains accuracy and a controlled lean, and gives everyone something to cheer.',
    ],
    setup: [
      'Wyklej tor 1,5 × 5 m i na końcu ustaw 6 kręgli w trójkąt. Drużyny A i B siedzą po obu stronach początku toru, skąd toczy się piłkę. Czas: 12–18 minut.',
      'Tape a lane 1.5 × 5 m and set 6 pins in a triangle at its end. Teams A and B sit on either side of the near end, where the ball is rolled from. Time: 12–18 minutes.',
    ],
    steps: [
      [
        'Podejdź na początek toru, gdzie instruktor poda ci piłkę. Wysuń jedną stopę w przód i lekko ugnij kolana.',
        'Come to the start of the lane, where the instructor hands you the ball. Put one foot forwards and soften your knees.',
      ],
      [
        'Z prostymi plecami wypuść piłkę od dołu, na wysokości kolan. Masz 2 próby; każdy przewrócony kręgiel to punkt.',
        'With a straight back release the ball underarm at knee height. You have 2 tries; each fallen pin is a point.',
      ],
      [
        'Wyprostuj się powoli i wróć na miejsce. Drużyny grają na zmianę przez 3 kolejki, a kręgle ustawia instruktor.',
        'Straighten up slowly and return to your seat. The teams alternate for 3 rounds while the instructor resets the pins.',
      ],
      [
        'Podlicz z drużyną punkty, uściśnij dłoń rywalom i napij się wody.',
        'Add up the points with your team, shake hands with your opponents and have some water.',
      ],
    ],
    coaching: [
      [
        'Celność daje kierunek dłoni, a nie siła zamachu.',
        'Accuracy comes from the line of the hand, not the force of the swing.',
      ],
      [
        'Obie stopy stoją, dopóki piłka nie dotrze do kręgli.',
        'Both feet stay planted until the ball reaches the pins.',
      ],
    ],
    easier: [
      [
        'Tocz piłkę oburącz z krzesła ustawionego 3 m od kręgli.',
        'Roll the ball with both hands from a chair set 3 m from the pins.',
      ],
    ],
    harder: [
      [
        'Przed próbą wskaż jeden skrajny kręgiel i przewróć tylko ten.',
        'Before your try name one outside pin and knock down only that one.',
      ],
    ],
    mistakes: [
      ['Rozbieg przed wypuszczeniem piłki.', 'Taking a run-up before the release.'],
      ['Głęboki skłon na prostych nogach.', 'Bending low with straight legs.'],
    ],
    safety: [
      chairSafetyNote,
      [
        'Nie zatrzymuj piłki stopą i nie wchodź na tor; przy osteoporozie lub zawrotach głowy graj na siedząco, bez skłonu.',
        'Never stop the ball with a foot or step into the lane; with osteoporosis or dizziness play seated, without bending.',
      ],
    ],
    equipment: [
      ['krzesła dla obu drużyn', 'chairs for both teams'],
      ['sześć lekkich kręgli i miękka piłka', 'six light pins and a soft ball'],
      gear.maskingTape,
    ],
    diagram: [
      rectZone(40, 10, 20, 70),
      conesAt([50, 14], [46, 18], [54, 18], [42, 22], [50, 22], [58, 22]),
      itemAt('ball', 50, 70),
      pointArrow('dribble', [50, 68], [50, 26]),
      seated([
        [16, 82],
        [30, 82],
      ]),
      seated(
        [
          [70, 82],
          [84, 82],
        ],
        'B',
        3,
      ),
    ],
  }),

  drill('game', 'taniec-w-kole', {
    numbers: { age: [60, 95], minutes: [12, 20], players: [6, 24], levels: 'bia', intensity: 2 },
    tags: 'taniec muzyka integracja krok',
    title: ['Taniec w kole', 'A circle dance'],
    summary: [
      'Prosty układ z kroków dostawnych do znanej melodii – łączy ćwiczenie równowagi i pamięci z przyjemnością bycia razem.',
      'A simple pattern of side steps to a familiar tune – it joins balance and memory practice with the pleasure of being together.',
    ],
    setup: [
      'Uczestnicy stoją w kole, twarzą do środka; krok za każdym stoi jego krzesło. Wybierzcie melodię na cztery, 80–100 uderzeń na minutę. Czas: 12–18 minut.',
      'Participants stand in a circle facing inwards, each with a chair a step behind. Choose a tune in four time at 80–100 beats per minute. Time: 12–18 minutes.',
    ],
    steps: [
      [
        'Bez muzyki zrób 4 kroki dostawne w lewo i 4 w prawo, z powrotem przed swoje krzesło. Powtórz 4 razy.',
        'Without music take 4 side steps to the left and 4 to the right, back to your own chair. Repeat 4 times.',
      ],
      [
        'Dodaj 2 małe kroki do środka i 2 z powrotem, a potem 4 kołysania z nogi na nogę i 4 klaśnięcia.',
        'Add 2 small steps to the middle and 2 back, then 4 sways from foot to foot and 4 claps.',
      ],
      [
        'Zatańcz całość do muzyki 3 razy po 2 minuty, siadając w przerwach na minutę. Kto chce, podaje dłonie sąsiadom i śpiewa.',
        'Dance it all to the music 3 times for 2 minutes, sitting for a minute in between. Anyone who likes can join hands and sing.',
      ],
      [
        'Kołysz się coraz wolniej, skiń głową sąsiadom, odszukaj wzrokiem krzesło i usiądź.',
        'Sway more and more slowly, nod to your neighbours, look for your chair and sit down.',
      ],
    ],
    coaching: [
      ['Zmianę kierunku zapowiadaj dwa kroki wcześniej.', 'Call a change of direction two steps ahead.'],
      [
        'Długość kroku wyznacza najwolniejsza osoba w kole.',
        'The slowest person in the circle sets the length of the step.',
      ],
    ],
    easier: [
      [
        'Tańcz na krześle: wystawiaj stopy w bok i w przód, kołysz się i klaszcz.',
        'Dance in your chair: tap your feet sideways and forwards, sway and clap.',
      ],
    ],
    harder: [
      [
        'Idąc do środka, unoś ręce, a przy kołysaniu wystawiaj na zmianę pięty.',
        'Raise your arms on the way to the middle and put out alternate heels as you sway.',
      ],
    ],
    mistakes: [
      ['Ciągnięcie sąsiada za rękę.', 'Pulling a neighbour by the hand.'],
      ['Długi krok w tył, prosto na krzesło.', 'A long step back into the chair.'],
    ],
    safety: [
      chairSafetyNote,
      [
        'Bez obrotów i podskoków; dłonie trzymamy luźno, bo sąsiad nie jest podporą; osoba niepewna tańczy obok instruktora lub siedzi.',
        'No spins or hops; hold hands loosely, as a neighbour is not a support; anyone unsteady dances next to the instructor or sits.',
      ],
    ],
    equipment: [gear.chairs, speakerWithMusic],
    diagram: [
      itemsAt('chair', ...ringPoints(10, 50, 52, 36)),
      numberedPlayersAt('A', ...ringPoints(10, 50, 52, 28)),
      pointArrow('move', [76, 52], [64, 76]),
      textAt(50, 52, 'Taniec', 'Dance'),
    ],
  }),

  drill('cooldown', 'rozciaganie-na-krzesle', {
    numbers: { age: [60, 95], minutes: [8, 12], players: [2, 24], levels: 'bia', intensity: 1 },
    tags: 'rozciaganie wyciszenie krzeslo mobilnosc',
    familySafe: true,
    title: ['Rozciąganie na krześle', 'Stretching on a chair'],
    summary: [
      'Łagodne rozciąganie szyi, klatki piersiowej i nóg po wysiłku – pomaga zachować zakres ruchu potrzebny przy wkładaniu butów i płaszcza.',
      'Gentle stretches for the neck, chest and legs after exercise – they help keep the range you need to put on shoes and a coat.',
    ],
    setup: [
      'Krąg krzeseł z wolnym metrem przed każdym, instruktor w środku. Włącz cichą muzykę; kto marznie, zakłada sweter. Czas: 8–10 minut.',
      'A circle of chairs with a clear metre in front of each, the instructor in the middle. Put on quiet music; anyone chilly adds a jumper. Time: 8–10 minutes.',
    ],
    steps: [
      [
        'Usiądź prosto i przechyl ucho ku barkowi. Zostań 15 sekund, wróć do środka i zmień stronę; po 2 razy.',
        'Sit tall and tilt one ear towards your shoulder. Stay for 15 seconds, return to the middle and change sides; twice each.',
      ],
      [
        'Chwyć boki oparcia za sobą i unieś mostek na 20 sekund. Potem sięgnij jedną ręką ku sufitowi, po 15 sekund na stronę.',
        'Hold the sides of the chair back behind you and lift your breastbone for 20 seconds. Then reach one arm towards the ceiling, 15 seconds per side.',
      ],
      [
        'Wyprostuj nogę, oprzyj piętę i zadrzyj palce. Z dłońmi na drugim udzie pochyl lekko proste plecy; 2 razy po 20 sekund na nogę.',
        'Straighten one leg, heel down and toes up. With your hands on the other thigh, tip your straight back slightly forwards; 20 seconds twice per leg.',
      ],
      [
        'Oprzyj się wygodnie i weź 4 wolne oddechy. Zanim wstaniesz, poruszaj stopami.',
        'Lean back comfortably and take 4 slow breaths. Move your feet before you get up.',
      ],
    ],
    coaching: [
      ['Ma lekko ciągnąć; grymas na twarzy znaczy „za daleko”.', 'It should pull a little; a grimace means too far.'],
      ['Z każdym wydechem rozluźnij szczękę i barki.', 'Let the jaw and shoulders soften with every out-breath.'],
    ],
    easier: [
      [
        'Trzymaj każdą pozycję 10 sekund, a nogę prostuj bez pochylania tułowia.',
        'Hold each position for 10 seconds and straighten the leg without leaning.',
      ],
    ],
    harder: [
      [
        'Wydłuż każdą pozycję do 30 sekund, nie pogłębiając jej na siłę.',
        'Lengthen each hold to 30 seconds without forcing it deeper.',
      ],
    ],
    mistakes: [
      ['Sprężynowanie w końcowej pozycji.', 'Bouncing at the end of the stretch.'],
      ['Dociąganie głowy ręką.', 'Pulling the head with a hand.'],
    ],
    safety: [
      chairSafetyNote,
      [
        'Przy osteoporozie nie zaokrąglaj pleców; z endoprotezą biodra pomiń pochylenie; gdy pojawi się drętwienie, wyjdź z pozycji.',
        'With osteoporosis do not round the back; after a hip replacement skip the lean; come out of a stretch if anything goes numb.',
      ],
    ],
    equipment: [gear.chairs, gear.quietMusic],
    diagram: [chairRing(50, 54, 30, 8), playerAt(50, 54, 'coach', 'I'), textAt(50, 12, 'Rozciąganie', 'Stretching')],
  }),

  drill('cooldown', 'oddech-4-6', {
    numbers: { age: [60, 95], minutes: [5, 8], players: [1, 30], levels: 'bia', intensity: 1 },
    tags: 'oddech relaks wyciszenie dom',
    familySafe: true,
    title: ['Oddech 4–6', 'Breathing 4–6'],
    summary: [
      'Wdech na cztery i dłuższy wydech na sześć uspokajają po ćwiczeniach – ten sam sposób przyda się w domu przed snem lub w poczekalni.',
      'Breathing in for four and out for a longer six calms you after exercise – the same method helps at home before sleep or in a waiting room.',
    ],
    setup: [
      'Uczestnicy siedzą w kręgu, z podpartymi plecami i rozluźnionym kołnierzykiem. Muzyka gra tak cicho, by było słychać liczenie. Czas: 5–7 minut.',
      'Participants sit in a circle with backs supported and collars loosened. The music is soft enough for the counting to be heard. Time: 5–7 minutes.',
    ],
    steps: [
      [
        'Połóż dłoń na brzuchu i spuść wzrok na podłogę w środku kręgu. Przez minutę tylko obserwuj swój oddech.',
        'Lay a hand on your belly and rest your gaze on the floor in the middle of the circle. For a minute just notice your breath.',
      ],
      [
        'Wdychaj nosem, licząc do 4. Wydychaj przez lekko zwężone usta do 6, jak przy studzeniu herbaty. Instruktor liczy 5 oddechów.',
        'Breathe in through your nose to a count of 4. Breathe out through slightly pursed lips to 6, as if cooling tea. The instructor counts 5 breaths.',
      ],
      [
        'Pooddychaj pół minuty zwyczajnie, a potem zrób 6 takich oddechów, licząc w myślach we własnym tempie.',
        'Breathe normally for half a minute, then take 6 more such breaths, counting silently at your own pace.',
      ],
      [
        'Przestań liczyć, rozejrzyj się i poruszaj palcami. Posiedź jeszcze chwilę, zanim wstaniesz.',
        'Stop counting, look around and wiggle your fingers. Sit a little longer before you get up.',
      ],
    ],
    coaching: [
      ['Oddech ma być wolny i cichy, wcale nie ogromny.', 'The breath should be slow and quiet, not huge.'],
      ['Pod dłonią unosi się brzuch, barki odpoczywają.', 'The belly rises under the hand while the shoulders rest.'],
    ],
    easier: [
      [
        'Wdychaj na 2 i wydychaj na 3; ważne tylko, by wydech był dłuższy.',
        'Breathe in for 2 and out for 3; all that matters is a longer out-breath.',
      ],
    ],
    harder: [
      [
        'Utrzymaj rytm 4–6 przez 3 minuty bez przerwy i bez podpowiedzi.',
        'Keep the 4–6 rhythm for 3 minutes with no break and no prompts.',
      ],
    ],
    mistakes: [
      ['Wyciskanie powietrza do samego końca.', 'Squeezing out the very last of the air.'],
      ['Zatrzymywanie oddechu po wdechu.', 'Holding the breath after breathing in.'],
    ],
    safety: [
      chairSafetyNote,
      [
        'Mrowienie, niepokój lub brak tchu to znak, by wrócić do zwykłego oddechu; przy chorobach płuc i serca nie wydłużaj go na siłę.',
        'Tingling, unease or breathlessness is a sign to return to normal breathing; with lung or heart disease never force a longer breath.',
      ],
    ],
    equipment: [gear.chairs, gear.quietMusic],
    diagram: [circleZone(50, 52, 6), chairRing(50, 52, 28, 6), textAt(50, 14, '4 – 6')],
  }),

  drill('cooldown', 'automasaz-dloni-i-stop', {
    numbers: { age: [60, 95], minutes: [6, 10], players: [1, 24], levels: 'bia', intensity: 1 },
    tags: 'automasaz dlonie stopy relaks',
    familySafe: true,
    title: ['Automasaż dłoni i stóp', 'Self-massage for hands and feet'],
    summary: [
      'Toczenie małej piłki w dłoniach i pod stopami – rozluźnia, pobudza czucie i ułatwia zapinanie guzików oraz wyczuwanie podłoża.',
      'Rolling a small ball in the hands and under the feet – it relaxes, wakes up sensation and helps with doing up buttons and feeling the ground.',
    ],
    setup: [
      'Krąg krzeseł; każdy ma miękką piłeczkę o średnicy 6–8 cm i ręcznik pod stopami, żeby nie uciekała. Buty zdejmujemy na siedząco. Czas: 6–10 minut.',
      'A circle of chairs; everyone has a soft ball 6–8 cm across and a towel underfoot to stop it rolling away. Take shoes off while seated. Time: 6–10 minutes.',
    ],
    steps: [
      [
        'Tocz piłeczkę między dłońmi przez minutę, od nadgarstków po opuszki. Ściśnij ją lekko po 5 razy każdą ręką.',
        'Roll the ball between your palms for a minute, from wrists to fingertips. Squeeze it lightly 5 times in each hand.',
      ],
      [
        'Odłóż ją na kolana i rozetrzyj kciukiem każdy palec, od nasady po czubek, a potem środek dłoni.',
        'Rest it in your lap and rub each finger with your thumb from base to tip, then the middle of the palm.',
      ],
      [
        'Opuść piłeczkę na ręcznik i tocz ją stopą od pięty do palców, po minucie na nogę. Porównaj, jak czujesz obie stopy.',
        'Drop the ball onto the towel and roll it under your foot from heel to toes, a minute per foot. Compare how the two feet feel.',
      ],
      [
        'Poczekaj, aż instruktor zbierze piłeczki i ręczniki. Włóż buty, odetchnij i umyj ręce.',
        'Wait for the instructor to collect the balls and towels. Put on your shoes, take a breath and wash your hands.',
      ],
    ],
    coaching: [
      [
        'Nacisk ma być przyjemny; wystarczy ciężar nogi.',
        'The pressure should be pleasant; the weight of the leg is enough.',
      ],
      ['Im wolniej toczysz, tym więcej czujesz.', 'The slower you roll, the more you feel.'],
    ],
    easier: [
      [
        'Tocz piłeczkę dłonią po udzie, a stopy tylko pocieraj o ręcznik.',
        'Roll the ball along your thigh with your hand and just rub your feet on the towel.',
      ],
    ],
    harder: [
      [
        'Napisz piłeczką pod stopą pierwszą literę swojego imienia.',
        'Write the first letter of your name with the ball under your foot.',
      ],
    ],
    mistakes: [
      ['Ugniatanie bolącego stawu.', 'Kneading a sore joint.'],
      ['Schylanie się za uciekającą piłeczką.', 'Stooping after a runaway ball.'],
    ],
    safety: [
      chairSafetyNote,
      [
        'Nigdy nie stawaj na piłeczce; omijaj rany i obrzęki; przy cukrzycy, neuropatii lub zakrzepicy masuj stopy tylko za zgodą lekarza.',
        'Never stand on the ball; avoid wounds and swelling; with diabetes, neuropathy or thrombosis massage the feet only with a doctor’s approval.',
      ],
    ],
    equipment: [
      ['krzesła i małe ręczniki', 'chairs and small towels'],
      ['miękkie piłeczki do masażu', 'soft massage balls'],
    ],
    diagram: [
      chairRing(50, 52, 28, 7),
      itemsAt('ball', [50, 34], [74, 46], [74, 72], [50, 82], [26, 72], [26, 46], [38, 36]),
      textAt(50, 12, 'Automasaż', 'Self-massage'),
    ],
  }),

  drill('cooldown', 'krag-zakonczenia', {
    numbers: { age: [60, 95], minutes: [6, 12], players: [4, 30], levels: 'bia', intensity: 1 },
    tags: 'krag integracja zakonczenie rozmowa',
    familySafe: true,
    title: ['Krąg na zakończenie', 'The closing circle'],
    summary: [
      'Piłka wędruje z rąk do rąk, a kto ją trzyma, mówi o dzisiejszych zajęciach – rozmowa zbliża grupę i pokazuje instruktorowi, jak kto się czuje.',
      'A ball goes from hand to hand and whoever holds it talks about today’s class – the talk draws the group together and shows the instructor how everyone feels.',
    ],
    setup: [
      'Zsuń krzesła w krąg tak, by dało się podać piłkę bez wychylania. Instruktor zaczyna w środku; muzyka jest wyłączona, woda pod ręką. Czas: 6–10 minut.',
      'Draw the chairs into a circle close enough to pass a ball without leaning. The instructor starts in the middle; the music is off and water is to hand. Time: 6–10 minutes.',
    ],
    steps: [
      [
        'Usiądź wygodnie i napij się wody. Instruktor przypomina, co dziś ćwiczyliśmy, i wręcza piłkę pierwszej osobie.',
        'Sit comfortably and have some water. The instructor recalls what we practised today and hands the ball to the first person.',
      ],
      [
        'Z piłką w rękach dokończ zdanie: „Dziś udało mi się…”. Podaj ją sąsiadowi z lewej; możesz też podać bez słowa.',
        'With the ball in your hands finish the sentence “Today I managed to…”. Pass it to the neighbour on your left; you may also pass in silence.',
      ],
      [
        'W drugim okrążeniu wymień jedno ćwiczenie, które powtórzysz w domu, i powiedz kiedy. W dużej grupie wystarczy jedno okrążenie.',
        'On the second round name one exercise you will repeat at home, and say when. One round is enough in a large group.',
      ],
      [
        'Weź z grupą 2 spokojne oddechy i podziękuj sąsiadom. Instruktor podaje termin następnych zajęć.',
        'Take 2 calm breaths with the group and thank your neighbours. The instructor gives the date of the next class.',
      ],
    ],
    coaching: [
      [
        'Ciche wypowiedzi powtórz głośno, twarzą do słabiej słyszących.',
        'Repeat quiet remarks aloud, facing those who are hard of hearing.',
      ],
      ['Każdemu podziękuj po imieniu, bez oceniania.', 'Thank each person by name, without judging.'],
    ],
    easier: [
      [
        'Powiedz jedno słowo o swoim samopoczuciu albo pokaż je kciukiem.',
        'Say one word about how you feel, or show it with your thumb.',
      ],
    ],
    harder: [
      [
        'Zanim powiesz coś od siebie, powtórz imię i słowa poprzednika.',
        'Before you speak, repeat the name and words of the person before you.',
      ],
    ],
    mistakes: [
      ['Wchodzenie w słowo osobie z piłką.', 'Interrupting the person with the ball.'],
      ['Udzielanie sobie porad lekarskich.', 'Giving each other medical advice.'],
    ],
    safety: [
      chairSafetyNote,
      [
        'Po dłuższym siedzeniu wstajemy powoli; kto zgłasza ból lub osłabienie, zostaje z instruktorem i nie wychodzi sam.',
        'Get up slowly after sitting for a while; anyone who reports pain or weakness stays with the instructor and does not leave alone.',
      ],
    ],
    equipment: [gear.chairs, ['miękka piłka', 'soft ball'], ['woda do picia', 'drinking water']],
    diagram: [
      circleZone(50, 50, 10),
      chairRing(50, 50, 30, 10),
      itemAt('ball', 54, 50),
      playerAt(50, 50, 'coach', 'I'),
      pointArrow('pass', [53, 21], [65, 25]),
    ],
  }),
];
