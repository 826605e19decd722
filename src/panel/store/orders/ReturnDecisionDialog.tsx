/*
 * Asks for the next decision on one return and passes it on as a status, a note and a restock
 * flag. The choices come from `decisionsFor`, so a return moves one step at a time: requested to
 * approved or rejected, approved to received, received to closed. The form's status also feeds the
 * submit label, which therefore names the decision about to be saved. Submitting runs `onDecide`
 * through `useAction`, whose error is shown in the dialog.
 */
import { failureText } from '../../../core/api';
import { joinFacts } from '../../../core/facts';
import { useAction, useForm } from '../../../core/hooks';
import { labelOf, optionsOf } from '../../../core/labels';
import { CheckField, FormDialog, Notice, SelectField, TextAreaField } from '../../../ui';
import { translate } from '../../../ui/translation';
import type { ReturnDecision } from '../api';
import type { DialogFrame } from '../dialog';
import type { StoreReturn } from '../records';
import { decisionsFor, returnWords, storeStateLabels } from './states';

interface Props extends DialogFrame {
  request: StoreReturn;
  onDecide: (decision: ReturnDecision) => Promise<unknown>;
}

export function ReturnDecisionDialog({ request, onDecide, ...frame }: Props) {
  const action = useAction();
  // Any status besides `requested` and `approved` yields `closed`, even a rejected one, so this
  // relies on being opened for an open return, as `ReturnsTab` does.
  const decisions = decisionsFor(request.status);
  // The first decision is preselected. `restock` can turn true only while the request is
  // `approved`, since its checkbox is drawn only then; otherwise false is sent.
  const { form, change, field } = useForm<ReturnDecision>({ status: decisions[0], note: '', restock: false });
  return (
    <FormDialog
      {...frame}
      narrow
      closableWhileBusy
      byButton
      title={request.name}
      submitLabel={joinFacts(translate('Zapisz decyzję'), labelOf(storeStateLabels, form.status))}
      error={failureText(action.error)}
      onSubmit={() => action.run(() => onDecide(form))}
    >
      <blockquote class="shop-box typed is-quiet">{returnWords(request)}</blockquote>
      <SelectField label={translate('Decyzja')} options={optionsOf(storeStateLabels, decisions)} {...field('status')} />
      <TextAreaField
        label={translate('Uzasadnienie')}
        hint={translate('Może to przeczytać rodzina.')}
        required
        minLength={5}
        maxLength={2000}
        {...field('note')}
      />
      {request.status === 'approved' && (
        <CheckField
          label={translate('Towar odebrany i nadaje się do ponownej sprzedaży · przywróć stan')}
          note={translate('Wróciła tylko część? Nie zaznaczaj i popraw stan w edycji produktu.')}
          checked={form.restock}
          onValue={(restock) => change({ restock })}
        />
      )}
      <Notice calm>
        {translate(
          'Zamknięcie wymaga wcześniejszego wykonania i zarejestrowania zwrotu pieniędzy. Ten formularz nie zleca przelewu.',
        )}
      </Notice>
    </FormDialog>
  );
}
