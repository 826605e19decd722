import { nameInFamily } from '../../../core/records';
import { Notice } from '../../../ui';
import { translate } from '../../../ui/translation';

interface Named {
  name: string;
}

/** Who only makes up for a missed class here: no report of their absence is taken. */
export function GuestNotice({ guests, family }: { guests: readonly Named[]; family: readonly Named[] }) {
  if (!guests.length) return null;
  const names = guests.map(({ name }) => nameInFamily(name, family)).join(', ');
  return (
    <Notice>
      {translate('Odrabia tu: {0}. Jeśli nie przyjdzie, cofnij rezerwację albo powiedz organizatorowi.', names)}
    </Notice>
  );
}
