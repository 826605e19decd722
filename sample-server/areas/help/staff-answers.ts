import type { Pair } from './language';
import type { Topic } from './ready-questions';

/** The platform's ready replies for the message field. */
export const staffAnswers: { id: string; topic: Topic; title: Pair; body: Pair }[] = [
  {
    id: 'zapis-przyjety',
    topic: 'zapisy',
    title: ['Potwierdzenie zapisu', 'Enrollment confirmed'],
    body: [
      'Dzień dobry, zapis został przyjęty. Terminy zajęć są już w kalendarzu w aplikacji. Na pierwsze spotkanie prosimy przyjść 10 minut wcześniej, żeby spokojnie się przebrać i poznać prowadzącego. Do zobaczenia!',
      "Hello, the enrollment is confirmed. The class dates are already in the app's calendar. Please come 10 minutes early the first time, to change without hurry and meet the instructor. See you soon!",
    ],
  },
  {
    id: 'brak-miejsc',
    topic: 'zapisy',
    title: ['Brak miejsc w grupie', 'The group is full'],
    body: [
      'Dzień dobry, w tej grupie nie mamy teraz wolnych miejsc. Zachęcamy do dołączenia do listy oczekujących. Chętnie podpowiemy też podobne zajęcia w innym terminie.',
      'Hello, this group has no free places at the moment. You are welcome to join the waiting list. We can also suggest similar classes at another time.',
    ],
  },
  {
    id: 'choroba',
    topic: 'nieobecnosci',
    title: ['Choroba dziecka', 'A child is ill'],
    body: [
      'Dziękujemy za informację i życzymy szybkiego powrotu do zdrowia. Prosimy jeszcze zgłosić nieobecność w aplikacji na ekranie „Start” — zgłoszone na czas zajęcia można odrobić.',
      "Thank you for letting us know, and get well soon. Please also report the absence on the app's “Home” screen: a class reported in time can be made up.",
    ],
  },
  {
    id: 'termin-odrabiania',
    topic: 'nieobecnosci',
    title: ['Wybór terminu odrabiania', 'Choosing a make-up date'],
    body: [
      'Wolne terminy są w aplikacji, w sekcji „Odrabianie”. Jeśli żaden nie pasuje, prosimy napisać, które dni wchodzą w grę.',
      'The free dates are in the app under “Make-up class”. If none suits you, please tell us which days would.',
    ],
  },
  {
    id: 'wplata-dotarla',
    topic: 'platnosci',
    title: ['Wpłata dotarła', 'Payment received'],
    body: [
      'Dziękujemy, wpłata jest już zaksięgowana. Potwierdzenie można pobrać z historii w sekcji „Płatności”.',
      'Thank you, the payment has been booked. You can download the confirmation from the history under “Payments”.',
    ],
  },
  {
    id: 'przypomnienie-o-platnosci',
    topic: 'platnosci',
    title: ['Przypomnienie o płatności', 'Payment reminder'],
    body: [
      'Dzień dobry, nie widzimy jeszcze wpłaty za zajęcia. Kwota i dane do przelewu są w sekcji „Płatności”. Jeśli przelew już wyszedł, prosimy zignorować tę wiadomość.',
      'Hello, we have not received the payment for the classes yet. The amount and the transfer details are under “Payments”. If you have already paid, please ignore this message.',
    ],
  },
  {
    id: 'zgubiona-rzecz',
    topic: 'zajecia',
    title: ['Zgubiona rzecz', 'Lost property'],
    body: [
      'Sprawdzimy w sali i w szatni. Jeśli zguba się znajdzie, damy znać i zostawimy ją w recepcji.',
      'We will look in the room and the changing room. If it turns up, we will let you know and leave it at reception.',
    ],
  },
  {
    id: 'rozmowa-o-postepach',
    topic: 'zajecia',
    title: ['Rozmowa o postępach', 'Talking about progress'],
    body: [
      'Chętnie opowiem, jak dziecko radzi sobie na zajęciach. Czy pasuje Państwu kilka minut po najbliższym spotkaniu?',
      'I would be glad to tell you how your child is doing. Would a few minutes after the next class suit you?',
    ],
  },
];
