import { useState } from 'preact/hooks';
import { joinFacts } from '../../../core/facts';
import { Button, Card, SelectField } from '../../../ui';
import { useLanguagePair } from '../../../ui/translation';
import type { HidingRight } from './api';

interface Props {
  organizations: HidingRight[];
  onFlip: (organization: HidingRight) => void;
}

export function HidingRightCard({ organizations, onFlip }: Props) {
  const pick = useLanguagePair();
  const [chosenId, setChosenId] = useState('');
  const chosen = organizations.find(({ id }) => id === chosenId);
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
          onValue={setChosenId}
          options={[
            { value: '', label: pick('Wybierz organizację', 'Select an organisation') },
            ...organizations.map(({ id, name, slug }) => ({ value: id, label: joinFacts(name, slug) })),
          ]}
        />
        {chosen && (
          <Button type="button" secondary danger={chosen.allowed} onClick={() => onFlip(chosen)}>
            {chosen.allowed ? pick('Odbierz prawo', 'Revoke access') : pick('Nadaj prawo', 'Grant access')}
          </Button>
        )}
      </div>
    </Card>
  );
}
