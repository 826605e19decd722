/*
 * Lets a person type the assumptions for a new group and shows the revenue, cost and margin that
 * the server works out from them. One table of fields drives both the inputs and the reading of
 * their text, so the two cannot drift apart. Nothing is calculated here except the conversion of
 * text into numbers.
 */
import { useState } from 'preact/hooks';
import { failureText } from '../../../core/api';
import { useAction, useForm } from '../../../core/hooks';
import { formatMoney, groszeHint, readGrosze } from '../../../core/money';
import { Button, Card, Detail, ErrorNote, FieldGrid, MoneyField, NumberField, SumList } from '../../../ui';
import { text, translate } from '../../../ui/translation';
import { type Assumptions, type Scenario, simulateGroup } from './api';
import './ai.css';

/**
 * Each row gives the key, the label and the function that reads the typed text. That function also
 * picks the control when the form is drawn. A new assumption needs a row here and a starting value
 * in the form.
 */
const fields: readonly [name: keyof Assumptions, label: string, read: typeof readGrosze][] = [
  ['participants', text('Liczba uczestników'), Number],
  ['price', text('Opłata (grosze)'), readGrosze],
  ['hours', text('Godziny zajęć'), Number],
  ['staff_cost', text('Koszt prowadzącego / h (grosze)'), readGrosze],
  ['room_cost', text('Koszt sali / h (grosze)'), readGrosze],
];

export function GroupScenarioSimulator() {
  const action = useAction();
  // The form holds text, and the money is in grosze: '14900' stands for 149 zł.
  const { form, field } = useForm({
    participants: '12',
    price: '14900',
    hours: '8',
    staff_cost: '10000',
    room_cost: '5000',
  });
  // Replaced only when a calculation succeeds, so after a failure the earlier result stays below
  // the error.
  const [result, setResult] = useState<Scenario>();

  const calculate = (event: Event) => {
    event.preventDefault();
    // '8' hours becomes the number 8 through Number, while the amounts go through readGrosze. The
    // cast is needed because Object.fromEntries forgets the key names, so the compiler will not
    // notice a row missing from the table.
    const assumptions = Object.fromEntries(fields.map(([name, , read]) => [name, read(form[name])])) as Assumptions;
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
          {fields.map(([name, label, read]) => {
            // Compares the function itself, so wrapping readGrosze in another function would turn
            // the field into a plain number field without its hint.
            const inGrosze = read === readGrosze;
            const Control = inGrosze ? MoneyField : NumberField;
            return (
              <Control
                key={name}
                required
                span="third"
                min={0}
                label={translate(label)}
                hint={inGrosze && groszeHint(form[name])}
                {...field(name)}
              />
            );
          })}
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
