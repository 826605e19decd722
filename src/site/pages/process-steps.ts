/*
 * Supplies the six steps that `ProcessSteps` draws, in the order in which an organization goes
 * through them.
 */
import type { IconName } from '../../ui';
import type { Lane } from '../parts/lanes';

/**
 * `ProcessSteps` takes the parts by position and derives the number from the place in the list, so
 * no number is stored. Title and text are both strings, and swapping them would still compile. The
 * titles serve as keys and must differ. Each step has a lane of its own, and the six use up all
 * the colours of `Lane`.
 */
export const processSteps: readonly [icon: IconName, title: string, text: string, lane: Lane][] = [
  [
    'Settings2',
    'Skonfiguruj',
    'Dodaj placówki, sale, kadrę, kategorie i zasady odrabiania. Listy uczestników przeniesiesz z pliku CSV.',
    'blue',
  ],
  [
    'Megaphone',
    'Opublikuj ofertę',
    'Grupy, ceny i wolne miejsca trafiają na stronę placówki, a jeśli chcesz, także do publicznego katalogu.',
    'green',
  ],
  [
    'UserRoundPlus',
    'Przyjmij zapisy',
    'Rodzic zapisuje dziecko w kilku krokach. Limit miejsc pilnuje się sam, a kolejni chętni czekają na liście.',
    'gold',
  ],
  [
    'Wallet',
    'Zautomatyzuj płatności',
    'Należności, przypomnienia i wpłaty online przez Twojego operatora. Faktury po połączeniu i weryfikacji Fakturowni.',
    'orange',
  ],
  [
    'ClipboardCheck',
    'Prowadź zajęcia',
    'Obecność jednym dotknięciem, konspekty, postępy i wiadomości do rodzin. Także w aplikacji.',
    'pink',
  ],
  [
    'TrendingUp',
    'Rozwijaj biznes',
    'Raporty frekwencji i przychodów, odnowienia na kolejny semestr i propozycje asystenta do akceptacji.',
    'violet',
  ],
];
