import type { IconName } from '../../../ui';
import { text } from '../../../ui/translation';
import type { PlanKind } from './records';

/** In the order in which they are listed, with the names of the fields that differ. */
export const planKinds = {
  transport: {
    label: text('Transport'),
    icon: 'Bus',
    place: text('Miejsce zbiórki'),
    start: text('Wyjazd (czas polski)'),
    end: text('Przyjazd (czas polski)'),
  },
  lodging: {
    label: text('Nocleg'),
    icon: 'BedDouble',
    place: text('Adres noclegu'),
    start: text('Zameldowanie (czas polski)'),
    end: text('Wymeldowanie (czas polski)'),
  },
} satisfies Record<PlanKind, { icon: IconName } & Record<'label' | 'place' | 'start' | 'end', string>>;
