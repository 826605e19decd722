/*
 * Builds the default-exported list of board-game exercises from one preset plus a short call for
 * each exercise. The preset is made once with the audience figures, table setup, equipment and
 * safety wording, so the calls below it carry only what differs: a stage, a slug, the texts and a
 * diagram. Wording comes in pairs, Polish first and English second, and both halves have to say
 * the same thing. The list is evaluated when the module loads, so the preset has to exist before
 * the array that calls it. Entries run from intro through warmup, practice, application and game
 * to reflection.
 */
import { exerciseAuthoring, threeStages } from '../notation';

/**
 * None of the exercises below sets its own numbers, setup, equipment or safety, so an edit here
 * has to suit all twelve. The closing words of the setup, "unless the activity says otherwise",
 * matter: the default move is one or two spaces by choice, yet one exercise draws its steps from
 * dotted cards, another sells an extra step for a token, and another offers one sure step against
 * a card worth three or none. The pause signal agreed in the safety text is used again in
 * 'fair-play-runda', so dropping it here would leave that step without its explanation.
 */
const drill = exerciseAuthoring('gry-planszowe', 'room', {
  numbers: { age: [6, 99], minutes: [5, 12], players: [2, 24], levels: 'bi', intensity: 1 },
  setup: [
    'Usiądźcie przy stołach po dwie, trzy lub cztery osoby i narysujcie własną planszę: ścieżkę z dwunastu dużych pól od startu do mety, po której przesuwacie żetony o jedno lub dwa pola na turę, jak wolicie, chyba że ćwiczenie mówi inaczej.',
    'Sit at tables in twos, threes or fours and draw a board of your own: a path of twelve large spaces from start to finish, along which you move your tokens one or two spaces a turn, as you choose, unless the activity says otherwise.',
  ],
  equipment: [['papierowa plansza, duże żetony i karty z symbolami', 'paper board, large tokens and symbol cards']],
  safety: [
    [
      'Dobierz elementy do uczestników, tak by nie dało się ich połknąć. Gramy bez zakładów i nagród pieniężnych. Umówcie spokojny znak pauzy, na przykład uniesioną dłoń.',
      'Choose pieces that suit the players and are too big to swallow. There is no betting and there are no money prizes. Agree on a calm pause signal, such as a raised hand.',
    ],
  ],
});

/**
 * Figures inside an exercise depend on each other, so change them together and in both languages.
 * Six pairs make 12 cards, which fills three rows of four. The bridge is six cards wide because
 * six pairs give six different symbols and none may repeat. Three saved tokens are worth 3 points,
 * the same as finishing first, so spending is a real choice: winning with one token left gives 3 +
 * 1 = 4. The draw averages (3 + 0) / 2 = 1.5 steps against a sure 1. At the fork, cards of 1 and 2
 * dots end on the third space, the trap of the short route.
 */
export default [
  drill('intro', 'czytamy-cel', {
    title: ['Kiedy gra się kończy', 'When the game ends'],
    summary: ['Poznaj cel gry, zanim zrobisz pierwszy ruch.', 'Know the goal before you make your first move.'],
    steps: [
      [
        'Prowadzący czyta zasadę: gra się kończy, gdy pierwszy żeton stanie na mecie.',
        'The instructor reads out the rule: the game ends when the first token lands on the finish.',
      ],
      [
        'Powiedz to własnymi słowami i pokaż na planszy. Rozegraj jedną turę na próbę, a potem wróć na start.',
        'Say it in your own words and show it on the board. Play one trial turn, then go back to the start.',
      ],
    ],
    coaching: [
      [
        'Kiwnięcie głową to za mało. Cel zna ten, kto umie ustawić żetony jak na końcu gry.',
        'A nod is not enough. You know the goal when you can set the tokens as they stand at the end.',
      ],
    ],
    diagram: threeStages,
  }),

  drill('warmup', 'kolejka-ruchu', {
    title: ['Czyja teraz kolej', 'Whose turn is it'],
    summary: ['Pilnuj kolejki, także gdy zmienia kierunek.', 'Keep track of turns, even when the order reverses.'],
    steps: [
      [
        'Wybierz jedną kartę na znacznik tury i daj ją osobie, która zaczyna.',
        'Choose one card as the turn marker and give it to the player who starts.',
      ],
      [
        'Kto ma znacznik, robi ruch i podaje go w lewo. Po dwóch okrążeniach prowadzący klaszcze i podajecie w prawo.',
        'Whoever holds the marker moves and passes it left. After two rounds the instructor claps and it travels right instead.',
      ],
    ],
    coaching: [
      [
        'Bez znacznika ręce zostają przy sobie, nawet gdy ktoś długo się namyśla.',
        'No marker means hands off the board, even when someone takes a while to think.',
      ],
    ],
    diagram: threeStages,
  }),

  drill('practice', 'dwa-ruchy-naprzod', {
    title: ['Dwa ruchy naprzód', 'Two moves ahead'],
    summary: ['Sprawdź obie drogi, zanim ruszysz żeton.', 'Check both routes before you move your token.'],
    steps: [
      [
        'Dorysuj rozwidlenie: drogę z trzech pól, z których ostatnie zabiera turę, i drogę z czterech bez pułapki. Zrób po dwie karty z jedną i z dwiema kropkami.',
        'Add a fork to the board: a route of three spaces, the last of which costs you a turn, and a route of four with no trap. Make two cards with one dot and two with two.',
      ],
      [
        'Stań przed rozwidleniem i wylosuj dwa ruchy: tyle kroków, ile kropek. Opisz je na obu drogach, wybierz jedną i zagraj.',
        'Stand just before the fork and draw two moves: as many steps as dots. Describe them on each route, then choose one and play it.',
      ],
    ],
    coaching: [
      [
        'Najpierw idzie palec, potem żeton. Pierwszy pomysł nie zawsze jest najlepszy.',
        'The finger goes first and the token second. Your first idea is not always the best.',
      ],
    ],
    diagram: threeStages,
  }),

  drill('practice', 'pamiec-par', {
    title: ['Sześć ukrytych par', 'Six hidden pairs'],
    summary: ['Znajdź własny sposób na zapamiętanie kart.', 'Find your own way of remembering the cards.'],
    steps: [
      [
        'Potasuj sześć par kart i rozłóż je symbolami do dołu w trzech rzędach po cztery.',
        'Shuffle six pairs of cards and lay them face down in three rows of four.',
      ],
      [
        'W swojej turze odkryj dwie: parę zabierz, różne zakryj. Na koniec powiedz, co pomagało ci je zapamiętać.',
        'On your turn flip two: keep a pair, or turn them back if they differ. At the end, say what helped you remember.',
      ],
    ],
    coaching: [
      [
        'Odkładaj kartę tam, gdzie leżała, i powtórz w myślach jej miejsce: słońce jest w rogu.',
        'Put each card back where it was and tell yourself its place: the sun is in the corner.',
      ],
    ],
    diagram: threeStages,
  }),

  drill('practice', 'wspolny-most', {
    title: ['Most z naszych kart', 'A bridge of our cards'],
    summary: ['Dołóż kartę tak, by pomóc następnej osobie.', 'Place your card so that it helps the next player.'],
    steps: [
      [
        'Narysuj rzekę szeroką na sześć kart i rozdaj graczom sześć par kart, symbolami do góry.',
        'Draw a river six cards wide and share out six pairs of cards among the players, face up.',
      ],
      [
        'Kolejno dokładajcie po jednym nowym symbolu. Pełny most to wspólna wygrana, a gdy ktoś nie ma ruchu, rozdajcie karty na nowo.',
        'Take turns to add a symbol that the bridge does not have yet. If it reaches the far bank, everyone wins; if a player cannot move, deal again.',
      ],
    ],
    coaching: [
      [
        'Spójrz w karty sąsiada i zostaw mu symbol, bez którego nie miałby ruchu.',
        'Look at your neighbour’s cards and leave them the symbol they need for their move.',
      ],
    ],
    diagram: threeStages,
  }),

  drill('practice', 'zasob-na-ture', {
    title: ['Wydać czy zachować', 'Spend or save'],
    summary: ['Zaplanuj, na co wystarczy mały zapas żetonów.', 'Plan how to make a few tokens go a long way.'],
    steps: [
      [
        'Weź trzy żetony zapasu. Każdy zachowany do końca to punkt, a pierwsze miejsce na mecie daje trzy punkty.',
        'Take three spare tokens. Each one you still have at the end is worth a point, and reaching the finish first earns three.',
      ],
      [
        'W każdej turze możesz oddać żeton za dodatkowy krok albo oszczędzać. Na mecie porównaj, co dało więcej.',
        'On each turn you may pay a token for one extra step, or save up. At the finish, compare which gained more.',
      ],
    ],
    coaching: [
      [
        'Zanim zapłacisz, policz, ile ci zostanie. Wydany żeton już nie wraca.',
        'Before you pay, count what you will have left. A spent token does not come back.',
      ],
    ],
    diagram: threeStages,
  }),

  drill('practice', 'regula-wyjatku', {
    title: ['Dwa żetony, jedno pole', 'Two tokens, one space'],
    summary: ['Ustal zasadę, zanim wybuchnie spór.', 'Agree a rule before an argument starts.'],
    steps: [
      [
        'Ustaw dwa żetony tak, żeby następny ruch jednego kończył się na polu drugiego.',
        'Place two tokens so that the next move of one would end on the other’s space.',
      ],
      [
        'Uzgodnij z grupą, czy wtedy się czeka, przeskakuje, czy dzieli pole. Zapisz to i sprawdź w trzech turach.',
        'Agree as a group whether it waits, jumps over or shares the space. Write the rule down and test it for three turns.',
      ],
    ],
    coaching: [
      [
        'Zamień żetony miejscami: uczciwa zasada odpowiada ci także po drugiej stronie.',
        'Swap the tokens round: a fair rule still suits you when you are on the other side of it.',
      ],
    ],
    diagram: threeStages,
  }),

  drill('application', 'ryzyko-bez-zakladu', {
    title: ['Pewny krok czy losowanie', 'Sure step or lucky draw'],
    summary: ['Odróżnij dobrą decyzję od łutu szczęścia.', 'Tell a good decision from a stroke of luck.'],
    steps: [
      [
        'Weź dwie karty: jedna daje trzy kroki, druga żadnego. Zakryj je i mieszaj przed każdą turą.',
        'Take two cards: one is worth three steps, the other none. Mix them face down before every turn.',
      ],
      [
        'Przez pięć tur wybieraj: jeden pewny krok albo karta. Notuj wybory i wyniki, a potem porównaj je z grupą.',
        'For five turns, choose one sure step or a card. Note each choice and its result, then compare with the group.',
      ],
    ],
    coaching: [
      [
        'Pech nie znaczy, że wybór był zły, ani że następna karta musi być lepsza.',
        'Bad luck does not mean that the choice was wrong, or that the next card must be better.',
      ],
    ],
    diagram: threeStages,
  }),

  drill('application', 'pomoc-partnerowi', {
    title: ['Zapytaj, zanim podpowiesz', 'Ask before you advise'],
    summary: ['Pomagaj tak, żeby partner grał sam.', 'Help in a way that leaves your partner in charge.'],
    steps: [
      [
        'Narysuj gwiazdki na pięciu polach. Jednym wspólnym żetonem stańcie w sześciu turach na jak największej ich liczbie: jedno z was gra, drugie doradza.',
        'Draw stars on five spaces. With one shared token, land on as many of them as you can in six turns: one of you plays and the other advises.',
      ],
      [
        'Doradca pyta, czy może pomóc, i po zgodzie daje jedną radę. Ruch wybiera gracz; po trzech turach zmiana.',
        'The adviser offers help and gives one tip only if it is wanted. The player picks the move; swap after three turns.',
      ],
    ],
    coaching: [
      [
        'Radź słowami, nie rękami. Gracz może odmówić i nie musi się z tego tłumaczyć.',
        'Advise with words, not hands. The player may say no without having to explain.',
      ],
    ],
    diagram: threeStages,
  }),

  drill('application', 'projekt-pol', {
    title: ['Trzy pola specjalne', 'Three special spaces'],
    summary: ['Wymyśl własne pola i sprawdź je w grze.', 'Invent spaces of your own and try them in play.'],
    steps: [
      [
        'Oznacz z partnerem trzy pola i narysuj obok, co robią, na przykład dają dodatkowy ruch.',
        'With your partner, mark three spaces and draw what each one does, such as giving an extra move.',
      ],
      [
        'Inna para gra na tej planszy bez twoich objaśnień. Patrz, gdzie się waha, i popraw jedno pole.',
        'Another pair plays on your board with no explanation from you. Watch where they hesitate and improve one space.',
      ],
    ],
    coaching: [
      [
        'Jedno pole to jedno działanie. Sprawdź, czy dwa pola nie odsyłają do siebie bez końca.',
        'One space has one effect. Check that two spaces do not send a token back and forth for ever.',
      ],
    ],
    diagram: threeStages,
  }),

  drill('game', 'fair-play-runda', {
    title: ['Runda fair play', 'A round of fair play'],
    summary: ['Rozstrzygaj wątpliwości zasadą, a nie kłótnią.', 'Settle doubts with the rules rather than a row.'],
    steps: [
      [
        'Zapisz lub narysuj z grupą trzy zasady waszej gry i połóż je obok planszy.',
        'As a group, write or draw three rules for your game and put them beside the board.',
      ],
      [
        'Rozegraj partię. Gdy masz wątpliwość, daj znak pauzy: ktoś czyta zasadę na głos i gracie zgodnie z nią.',
        'Play a full game. When in doubt, give the pause signal: someone reads the rule aloud and play goes on by it.',
      ],
    ],
    coaching: [
      [
        'Zgłoś pomyłkę także wtedy, gdy jest na twoją korzyść. Po partii podziękuj za grę.',
        'Point out a mistake even when it favours you. Thank the others when the game is over.',
      ],
    ],
    diagram: threeStages,
  }),

  drill('reflection', 'wniosek-po-grze', {
    title: ['Ruch, do którego wracam', 'A move worth revisiting'],
    summary: ['Wynieś z partii jeden pomysł na następną.', 'Take one idea from this game into the next.'],
    steps: [
      [
        'Ustaw żetony tak, jak stały przed jedną z twoich dzisiejszych decyzji.',
        'Set the tokens as they stood before one of the choices you made today.',
      ],
      [
        'Pokaż grupie swój ruch i jego skutek. Powiedz, jaką jedną rzecz zrobisz inaczej w następnej grze.',
        'Show the group your move and what it led to. Name one thing you will do differently in the next game.',
      ],
    ],
    coaching: [
      [
        'Omawiaj własne ruchy, nie cudze błędy. Zwycięzca też szuka czegoś do poprawy.',
        'Discuss your own moves, not other people’s slips. The winner looks for a change too.',
      ],
    ],
    diagram: threeStages,
  }),
];
