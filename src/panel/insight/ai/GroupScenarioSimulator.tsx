import { useState } from 'preact/hooks';
import { failureText } from '../../../core/api';
import { useAction, useForm } from '../../../core/hooks';
import { formatMoney, groszeHint } from '../../../core/money';
import { Button, Card, Detail, ErrorNote, FieldGrid, NumberField, SumList } from '../../../ui';
import { text, translate } from '../../../ui/translation';
import { type Assumptions, type Scenario, simulateGroup } from './api';
import './ai.css';

const fields: readonly [name: keyof Assumptions, label: string, hint?: typeof groszeHint][] = [
  ['participants', text('Liczba uczestników')],
  ['price', text('Opłata (grosze)'), groszeHint],
  ['hours', text('Godziny zajęć')],
  ['staff_cost', text('Koszt prowadzącego / h (grosze)'), groszeHint],
  ['room_cost', text('Koszt sali / h (grosze)'), groszeHint],
];

export function GroupScenarioSimulator() {
  const action = useAction();
  const { form, field } = useForm({
    participants: '12',
    price: '14900',
    hours: '8',
    staff_cost: '10000',
    room_cost: '5000',
  });
  const [result, setResult] = useState<Scenario>();

  const calculate = (event: Event) => {
    event.preventDefault();
    const assumptions = Object.fromEntries(fields.map(([name]) => [name, Number(form[name])])) as Assumptions;
    action.run(() => simulateGroup(assumptions).then(setResult));
  };

  return (
    <Card
      padded
      className="form-card"
      icon="Calculator"
      title={translate('Co, jeśli… uruchomimy nową grupę?')}
      subtitle={translate('Symulator operacyjny na podanych założeniach, bez użycia modelu AI.')}
    >
      <form class="ai-form" onSubmit={calculate}>
        <FieldGrid>
          {fields.map(([name, label, hint]) => (
            <NumberField
              key={name}
              required
              span="third"
              min={0}
              label={translate(label)}
              hint={hint?.(form[name])}
              {...field(name)}
            />
          ))}
        </FieldGrid>
        <div class="ai-actions">
          <Button secondary busy={!!action.busy}>
            {translate('Oblicz wariant')}
          </Button>
        </div>
      </form>
      <ErrorNote>{failureText(action.error)}</ErrorNote>
      <div class="ai-scenario" aria-live="polite">
        {result && (
          <SumList>
            <Detail label={translate('Przychód')}>{formatMoney(result.revenue)}</Detail>
            <Detail label={translate('Koszt')}>{formatMoney(result.cost)}</Detail>
            <Detail total label={translate('Marża przed innymi kosztami')}>
              {formatMoney(result.margin)}
            </Detail>
          </SumList>
        )}
      </div>
    </Card>
  );
}
