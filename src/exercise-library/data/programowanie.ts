/*
 * Builds and exports a list of twelve bilingual exercises that teach programming ideas with paper,
 * cards and a partner. One exerciseAuthoring call holds what they have in common, namely the
 * numbers, setup, equipment and safety advice, and returns the function that turns each exercise's
 * own title, summary, steps and coaching into a list entry. Text is held as pairs, Polish first
 * and English second. The entries run from intro through warmup, practice and application to
 * reflection, and each one points at the same imported threeStages diagram. The drill calls run
 * while the module loads, so the authoring function has to be created before the list.
 */
import { exerciseAuthoring, threeStages } from '../notation';

/**
 * None of the drill calls below repeats the four fields given here, so an edit reaches the whole
 * list and must suit every exercise in it. The lower limit of 2 players goes with the setup, which
 * needs one person to write commands and another to carry them out. Ranges are written as lowest
 * then highest. Mind the brackets: setup is a single Polish and English pair, while equipment and
 * safety are lists of such pairs and therefore keep an outer bracket even with one entry. Dropping
 * it would leave two loose strings where a list of pairs is expected.
 */
const drill = exerciseAuthoring('programowanie', 'grid', {
  numbers: { age: [8, 99], minutes: [5, 12], players: [2, 24], levels: 'bi', intensity: 1 },
  setup: [
    'Usiądźcie w parach przy stole: jedna osoba pisze polecenia, druga wykonuje je jak komputer, a potem się zamieniacie. Pracujcie na papierze w kratkę albo w edytorze zainstalowanym na komputerze, bez zakładania kont.',
    'Sit in pairs at a table: one of you writes commands, the other carries them out like a computer, and then you swap. Work on squared paper or in an editor installed on the computer, without creating any accounts.',
  ],
  equipment: [['papier w kratkę, ołówki, opcjonalnie komputer', 'squared paper, pencils, optional computer']],
  safety: [
    [
      'Używaj tylko zmyślonych danych, nigdy prawdziwych nazwisk, adresów ani haseł. Nie otwieraj nieznanych linków ani plików. Po każdym ćwiczeniu przy ekranie wstań i popatrz w dal.',
      'Use only invented data, never real names, addresses or passwords. Do not open unfamiliar links or files. After each activity at a screen, stand up and look into the distance.',
    ],
  ],
});

/**
 * Several texts state results that depend on the commands around them, so change both together and
 * in both languages. The score exercise goes 0, 3, 5, 4, 8, 6, which is why it must end on six.
 * The Stair card holds four commands, and three uses expand to twelve. On the five by five board,
 * two squares right takes a robot from the middle column to the right edge, from the left corner
 * to the middle, and from the right edge nowhere. The maze tip counts moves, so five squares give
 * four steps. The second string of each entry is its identifier and differs throughout the list.
 */
export default [
  drill('intro', 'robot-na-siatce', {
    title: ['Robot robi, co każesz', 'A robot does as it is told'],
    summary: ['Doprowadź robota do celu dokładnymi poleceniami.', 'Guide a robot to its goal with exact commands.'],
    steps: [
      [
        'Zaznacz na kratkach start i cel. Na starcie połóż robota, czyli papierową strzałkę.',
        'Mark a start and a goal on the grid. Put the robot, a paper arrow, on the start.',
      ],
      [
        'Zapisz trasę poleceniami: naprzód, obrót w lewo, obrót w prawo. Partner wykonuje je dosłownie.',
        'Write the route with these commands: forward, turn left and turn right. Your partner follows them to the letter.',
      ],
    ],
    coaching: [
      [
        'Naprzód to jedna kratka, a obrót to ćwierć koła w miejscu. Patrz oczami robota.',
        'Forward is one square; a turn is a quarter turn on the spot. Take the robot’s point of view.',
      ],
    ],
    diagram: threeStages,
  }),

  drill('warmup', 'sortowanie-kart', {
    title: ['Te same karty, inna reguła', 'Same cards, different rule'],
    summary: ['Zobacz, jak reguła wyznacza kolejność.', 'See how a rule decides the order.'],
    steps: [
      [
        'Napisz na sześciu karteczkach różne liczby dwucyfrowe i ułóż je w przypadkowym rzędzie.',
        'Write different two-digit numbers on six slips of paper and lay them in a jumbled row.',
      ],
      [
        'Uporządkuj je rosnąco, zamieniając tylko sąsiednie. Zrób to samo według ostatniej cyfry i porównaj wynik.',
        'Sort them from smallest to largest by swapping neighbours only. Do it again by the last digit and compare the orders.',
      ],
    ],
    coaching: [
      [
        'Koniec jest wtedy, gdy przejdziesz cały rząd bez zamiany. Przy remisie nie zamieniaj.',
        'You are done when you go along the whole row without a swap. In a tie, do not swap.',
      ],
    ],
    diagram: threeStages,
  }),

  drill('practice', 'petla-kwadrat', {
    title: ['Kwadrat w pętli', 'A square in a loop'],
    summary: ['Skróć program, w którym coś się powtarza.', 'Shorten a program that repeats itself.'],
    steps: [
      [
        'Zapisz cztery razy parę poleceń: trzy kratki naprzód, obrót w prawo. Partner rysuje trasę.',
        'Write this pair of commands four times: forward three squares, turn right. Your partner draws the route.',
      ],
      [
        'Zostaw jedną parę i obrysuj ją blokiem z napisem: powtórz cztery razy. Sprawdź, czy wyjdzie ten sam kwadrat.',
        'Keep one pair and draw a block round it with the label: repeat four times. Check that it gives the same square.',
      ],
    ],
    coaching: [
      [
        'Obrót też musi być w środku pętli, inaczej zamiast kwadratu wyjdzie prosta linia.',
        'The turn must be inside the loop too, or you will get a straight line instead of a square.',
      ],
    ],
    diagram: threeStages,
  }),

  drill('practice', 'warunek-kolor', {
    title: ['Jeżeli czerwona, klaśnij', 'If it is red, clap'],
    summary: ['Niech kolor karty wybiera jedno z dwóch działań.', 'Let a card’s colour choose between two actions.'],
    steps: [
      [
        'Ułóż sześć kart w trzech kolorach. Zapisz: jeżeli czerwona, klaśnij, w przeciwnym razie tupnij.',
        'Lay out six cards in three colours. Write: if the card is red, clap, else stamp.',
      ],
      [
        'Policz, ile będzie klaśnięć. Wskazuj karty po kolei, a partner wykonuje regułę; porównaj wynik z rachunkiem.',
        'Work out how many claps there will be. Point to each card in turn as your partner follows the rule, and check your count.',
      ],
    ],
    coaching: [
      [
        'Każda karta wywołuje dokładnie jedno działanie, także kolor, którego nie ma w regule.',
        'Every card triggers exactly one action, even a colour that the rule does not mention.',
      ],
    ],
    diagram: threeStages,
  }),

  drill('practice', 'zmienna-punkty', {
    title: ['Pudełko na punkty', 'A box for the score'],
    summary: ['Śledź, jak zmienna zmienia swoją wartość.', 'Follow a variable as its value changes.'],
    steps: [
      [
        'Narysuj okienko o nazwie Punkty i wpisz w nim zero. Po każdym poleceniu zmieniaj tę liczbę.',
        'Draw a box named Score and write zero in it. Update the number after every command.',
      ],
      [
        'Partner dyktuje: dodaj trzy, dodaj dwa, odejmij jeden, podwój, odejmij dwa. Sprawdź, czy masz sześć.',
        'Your partner reads out: add three, add two, take away one, double, take away two. Check that you end on six.',
      ],
    ],
    coaching: [
      [
        'Zmienna pamięta tylko jedną wartość. Starą skreśl, ale tak, by dało się znaleźć błąd.',
        'A variable holds only one value. Cross out the old one lightly so that you can trace a slip.',
      ],
    ],
    diagram: threeStages,
  }),

  drill('practice', 'zdarzenie-przycisk', {
    title: ['Czekam na przycisk', 'Waiting for the button'],
    summary: ['Uruchom działanie tylko właściwym zdarzeniem.', 'Make an action wait for the right event.'],
    steps: [
      [
        'Narysuj na karcie przycisk i zapisz regułę: kiedy przycisk zostanie naciśnięty, pomachaj.',
        'Draw a button on a card and write the rule: when the button is pressed, wave.',
      ],
      [
        'Naciskaj kartę, a dla zmyłki klaszcz i stukaj obok. Sprawdź, czy partner macha tylko po naciśnięciu.',
        'Press the card, mixing in claps and taps beside it as decoys. Check that your partner waves only after a press.',
      ],
    ],
    coaching: [
      [
        'Jedno naciśnięcie to jedna reakcja. Program, który spokojnie czeka, też działa dobrze.',
        'One press means one reaction. A program that sits and waits is working properly too.',
      ],
    ],
    diagram: threeStages,
  }),

  drill('practice', 'debug-jeden-krok', {
    title: ['Polowanie na błąd', 'Hunting the bug'],
    summary: ['Znajdź pierwsze polecenie, które psuje trasę.', 'Find the first command that spoils the route.'],
    steps: [
      [
        'Partner rysuje trasę i zapisuje ją w ośmiu poleceniach, z których jedno celowo przekręca.',
        'Your partner draws a route and writes it as eight commands, getting one wrong on purpose.',
      ],
      [
        'Wykonuj je pojedynczo, aż ruch nie zgodzi się z rysunkiem. Popraw to polecenie i przejdź trasę od startu.',
        'Carry them out one at a time until a move differs from the drawing. Fix that command and run the route from the start.',
      ],
    ],
    coaching: [
      [
        'Po każdym kroku sprawdź pole i kierunek. Zły obrót łatwo zauważyć za późno.',
        'Check both square and direction after every step. A wrong turn is easily noticed too late.',
      ],
    ],
    diagram: threeStages,
  }),

  drill('practice', 'funkcja-znak', {
    title: ['Moje własne polecenie', 'A command of my own'],
    summary: ['Nazwij kilka kroków i używaj ich jak jednego.', 'Name a few steps and use them as one.'],
    steps: [
      [
        'Nazwij osobną kartę Schodek i zapisz na niej: naprzód, obrót w lewo, naprzód, obrót w prawo.',
        'Name a separate card Stair and write on it: forward, turn left, forward, turn right.',
      ],
      [
        'Użyj tej nazwy trzy razy. Partner rozpisuje program na dwanaście zwykłych poleceń i rysuje schody.',
        'Use that name three times. Your partner expands the program into twelve basic commands and draws the staircase.',
      ],
    ],
    coaching: [
      [
        'Nazwa ma mówić, co polecenie robi. Poprawka na karcie zmienia każde jego użycie.',
        'A name should say what the command does. One change on the card alters every use of it.',
      ],
    ],
    diagram: threeStages,
  }),

  drill('application', 'test-brzegowy', {
    title: ['Test na krawędzi', 'Testing at the edge'],
    summary: ['Sprawdź program tam, gdzie kończy się plansza.', 'Check a program where the board runs out.'],
    steps: [
      [
        'Obrysuj planszę pięć na pięć. Program brzmi: idź dwa pola w prawo, a przed ścianą stań.',
        'Outline a board of five by five squares. The program is: go two squares right, but stop at a wall.',
      ],
      [
        'Zapisz, gdzie robot ma stanąć po starcie ze środka, z rogu i z prawego brzegu. Partner sprawdza każdy test.',
        'Write where the robot should stop if it starts in the middle, in a corner and at the right edge. Your partner runs each test.',
      ],
    ],
    coaching: [
      [
        'Oczekiwany wynik zapisz przed próbą, bo po niej każdy wydaje się poprawny.',
        'Write the expected result before the run, because afterwards any result looks right.',
      ],
    ],
    diagram: threeStages,
  }),

  drill('application', 'dane-wejscie', {
    title: ['Jeden przepis, różne dane', 'One recipe, different data'],
    summary: ['Zmieniaj dane, nie ruszając programu.', 'Change the data and leave the program alone.'],
    steps: [
      [
        'Zapisz przepis: zapamiętaj pierwszą liczbę, a gdy trafisz na większą, zapamiętaj ją zamiast tamtej.',
        'Write this procedure: remember the first number, and whenever you meet a bigger one, remember that instead.',
      ],
      [
        'Daj partnerowi trzy zestawy po cztery liczby. Notuj wyniki i sprawdź, czy zawsze zostaje największa.',
        'Give your partner three sets of four numbers. Note the results and check that the largest is always the one left.',
      ],
    ],
    coaching: [
      [
        'Dobierz różne zestawy: z największą liczbą na początku, na końcu i ze wszystkimi równymi.',
        'Vary the sets: one with the largest number first, one with it last and one with all four equal.',
      ],
    ],
    diagram: threeStages,
  }),

  drill('application', 'projekt-labirynt', {
    title: ['Wyjście z labiryntu', 'Out of the maze'],
    summary: ['Napisz, przetestuj i popraw własny program.', 'Write, test and improve a program of your own.'],
    steps: [
      [
        'Narysuj labirynt sześć na sześć kratek z wejściem, wyjściem i jednym długim korytarzem.',
        'Draw a maze of six by six squares with an entrance, an exit and one long corridor.',
      ],
      [
        'Zapisz drogę, używając choć jednej pętli. Partner testuje ją i zaznacza, gdzie utknął, a ty poprawiasz zapis.',
        'Write the way out using at least one loop. Your partner tests it and marks where they get stuck, then you revise it.',
      ],
    ],
    coaching: [
      [
        'Licz przejścia między kratkami: korytarz z pięciu pól to tylko cztery kroki.',
        'Count the moves between squares: a corridor five squares long takes only four steps.',
      ],
    ],
    diagram: threeStages,
  }),

  drill('reflection', 'pokaz-i-wniosek', {
    title: ['Przed poprawką i po niej', 'Before and after the fix'],
    summary: ['Opowiedz, czego nauczył cię jeden błąd.', 'Tell others what one bug taught you.'],
    steps: [
      [
        'Połóż obok siebie dwie wersje dzisiejszego programu i podkreśl zmienione polecenie.',
        'Put two versions of one of today’s programs side by side and underline the command that changed.',
      ],
      [
        'Pokaż, co działo się przed poprawką, a co po niej. Wymyśl ze słuchaczami jeszcze jeden test i wykonaj go.',
        'Show what happened before the fix and what happens now. Think up one more test with your listeners and run it.',
      ],
    ],
    coaching: [
      [
        'Mów, jak udało się znaleźć błąd, a nie kto go zrobił. Ten sposób przyda się innym.',
        'Say how the bug was found, not who made it. The method is what others can use.',
      ],
    ],
    diagram: threeStages,
  }),
];
