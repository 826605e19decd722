import { useEffect, useState } from 'preact/hooks';
import { loadOfflineSnapshot, type OfflineSnapshot } from '../../core/device';
import type { SessionUser } from '../../core/session';
import { Button, Icon } from '../../ui';
import { translate } from '../../ui/translation';

/** Offers the week that this phone keeps to whoever waits for the panel's data; nothing where none is kept. */
export function KeptPlanButton({ user, onOpen }: { user: SessionUser; onOpen: (snapshot: OfflineSnapshot) => void }) {
  const [snapshot, setSnapshot] = useState<OfflineSnapshot | null>(null);
  useEffect(() => void loadOfflineSnapshot(user).then(setSnapshot), []);
  if (!snapshot) return null;
  return (
    <Button type="button" onClick={() => onOpen(snapshot)}>
      <Icon name="CalendarDays" size={16} />
      {translate('Twój plan bez internetu')}
    </Button>
  );
}
