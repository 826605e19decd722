/*
 * Lets the operator choose an organization and grant or revoke its right to hide promotions. The
 * choice is kept as an id and looked up in the current list at each render, so the button follows
 * whatever data the parent passes next. A press goes out through onChange, and its direction is
 * held until that call reports success.
 */
import { useState } from 'preact/hooks';
import { joinFacts } from '../../../core/facts';
import { Button, Card, SelectField } from '../../../ui';
import { useLanguagePair } from '../../../ui/translation';
import type { HidingRight } from './api';

interface Props {
  organizations: HidingRight[];
  /** True when it has succeeded. */
  onChange: (organization: HidingRight, allowed: boolean) => Promise<boolean>;
}

export function HidingRightCard({ organizations, onChange }: Props) {
  const pick = useLanguagePair();
  const [chosenId, setChosenId] = useState('');
  const chosen = organizations.find(({ id }) => id === chosenId);
  /** What was pressed, until it has succeeded: the next press repeats it, though the list may show it as done by now. */
  const [pressed, setPressed] = useState<boolean>();
  // A held press wins over the list. With allowed false and nothing held, grants is true; if that
  // request fails, the button goes on granting even when a reload shows allowed as true. With no
  // organization chosen it is true as well, but then no button is drawn.
  const grants = pressed ?? !chosen?.allowed;
  const send = async (organization: HidingRight) => {
    setPressed(grants);
    if (await onChange(organization, grants)) setPressed(undefined);
  };
  return (
    <Card
      padded
      title={pick('Prawo do wyłączenia reklam', 'Right to hide promotions')}
      subtitle={pick(
        'Organizacja z tym prawem sama wyłącza reklamy w swoich ustawieniach.',
        'An organisation with this right can hide promotions in its own settings.',
      )}
    >
      <div class="cmp-line">
        <SelectField
          label={pick('Organizacja', 'Organisation')}
          value={chosen?.id ?? ''}
          onValue={(id) => {
            setChosenId(id);
            // The held direction belongs to one organization. Carried over, it would decide what
            // the button does to the next one, whatever that one's own right is.
            setPressed(undefined);
          }}
          options={[
            { value: '', label: pick('Wybierz organizację', 'Select an organisation') },
            ...organizations.map(({ id, name, slug }) => ({ value: id, label: joinFacts(name, slug) })),
          ]}
        />
        {chosen && (
          <Button type="button" secondary danger={!grants} onClick={() => send(chosen)}>
            {grants ? pick('Nadaj prawo', 'Grant access') : pick('Odbierz prawo', 'Revoke access')}
          </Button>
        )}
      </div>
    </Card>
  );
}
