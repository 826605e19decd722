/*
 * Holds the wording and look of the four tariff kinds for the card and the editor. The texts are
 * marked with `text` here and go through `translate` where they are drawn. `satisfies` makes the
 * compiler demand an entry for each `TariffKind` while the table keeps its exact keys.
 */
import type { IconName, Tone } from '../../../../ui';
import { text } from '../../../../ui/translation';
import type { TariffKind } from './api';

/**
 * `unit` stands beside the card's price; `hint` and `amountLabel` serve the editor.
 */
interface KindLook {
  name: string;
  unit: string;
  hint: string;
  amountLabel: string;
  icon: IconName;
  tone: Tone;
}

/** In the order of the editor's choice. */
export const tariffKinds = {
  monthly: {
    name: text('Abonament miesięczny'),
    unit: text('/ miesiąc'),
    hint: text('Stała kwota za każdy miesiąc. Osobom dołączającym w trakcie miesiąca naliczamy proporcjonalnie.'),
    amountLabel: text('Kwota miesięczna'),
    icon: 'CalendarDays',
    tone: 'purple',
  },
  per_occurrence: {
    name: text('Opłata za zajęcia'),
    unit: text('/ zajęcia'),
    hint: text('Stawka razy liczba zajęć grupy w miesiącu, liczona od dnia zapisu. Odwołanych zajęć nie liczymy.'),
    amountLabel: text('Stawka za zajęcia'),
    icon: 'ListChecks',
    tone: 'blue',
  },
  season: {
    name: text('Sezon lub semestr'),
    unit: text('/ sezon'),
    hint: text('Jedna opłata za sezon lub semestr, którą możesz od razu rozłożyć na raty miesięczne.'),
    amountLabel: text('Kwota za sezon'),
    icon: 'CalendarRange',
    tone: 'gold',
  },
  pass: {
    name: text('Karnet wejść'),
    unit: text('/ karnet'),
    hint: text('Karnet grupowy na określoną liczbę wejść, wystawiany co miesiąc. Bez naliczania proporcjonalnego.'),
    amountLabel: text('Cena karnetu'),
    icon: 'Ticket',
    tone: 'green',
  },
} satisfies Record<TariffKind, KindLook>;

/**
 * Decides whether the option is shown, not what is sent: terms of the `per_occurrence` kind can
 * still carry `prorate: true`.
 */
export const canProrate = (kind: TariffKind) => kind === 'monthly' || kind === 'season';
