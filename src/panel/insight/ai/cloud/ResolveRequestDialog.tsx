/*
 * Asks the person to decide about a request whose result the provider did not confirm: release its
 * reservation or accept it as a cost. Both decisions go through one action, so they share the busy
 * state and the error message.
 */
import { failureText } from '../../../../core/api';
import { useAction } from '../../../../core/hooks';
import { formatDate } from '../../../../core/time';
import { Button, FormDialog } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import type { AiRequest, Resolution } from '../api';
import { microAmount } from './costs';

interface Props {
  request: AiRequest;
  /**
   * The promise is handed to `run`, so it should settle only when the decision has been dealt
   * with.
   */
  onResolve: (resolution: Resolution) => Promise<unknown>;
  onClose: () => void;
}

export function ResolveRequestDialog({ request, onResolve, onClose }: Props) {
  // Submitting the form releases the reservation. The other button therefore has the type
  // `button`: as a submit button it would release as well as settle.
  const { run, busy, error } = useAction();
  return (
    <FormDialog
      narrow
      title={translate('Rozlicz niepewne zapytanie')}
      submitLabel={translate('Zwolnij rezerwację')}
      actions={
        <Button type="button" secondary disabled={!!busy} onClick={() => run(() => onResolve('settle'))}>
          {translate('Uznaj jako koszt')}
        </Button>
      }
      busy={!!busy}
      error={failureText(error)}
      onSubmit={() => run(() => onResolve('release'))}
      onClose={onClose}
    >
      <p>
        {translate(
          'Dostawca nie potwierdził wyniku tego zapytania, więc rezerwacja nadal zajmuje limit. Sprawdź zużycie w panelu dostawcy z dnia {0}, a następnie wybierz decyzję. Zapisujemy ją w dzienniku zdarzeń.',
          formatDate(request.created_at),
        )}
      </p>
      <b class="num">{translate('Rezerwacja: {0} zł', microAmount(request.reserved))}</b>
    </FormDialog>
  );
}
