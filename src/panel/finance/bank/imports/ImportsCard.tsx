/*
 * Lists the uploaded statements and lets the user open one of them. The list arrives as a `Loaded`
 * value from the parent, which also holds the id of the open import; a click only passes an id up
 * through `onOpen`, and the new `current` comes back down as a prop. Each row sums up one import
 * and shows whether transfers in it still wait for a decision.
 */
import { errorText } from '../../../../core/api';
import { joinFacts } from '../../../../core/facts';
import type { Loaded } from '../../../../core/hooks';
import { formatMoney } from '../../../../core/money';
import { Icon, LoadFailure, LoadingState, PanelSectionTitle, Pill, QuietLine } from '../../../../ui';
import { polishForm, translate } from '../../../../ui/translation';
import type { BankImport, ImportList } from '../api';
import { bankAndFormat, formatIcon, instantLabel, periodLabel } from '../labels';

interface Props {
  /**
   * The whole load state, not just the data, since the card draws loading, failure, empty and
   * filled lists itself.
   */
  imports: Loaded<ImportList>;
  /** The id of the open import. */
  current: string;
  onOpen: (id: string) => void;
}

/**
 * Data wins over `loading`: while `data` is there, its rows stay on screen during a reload. The
 * placeholder shows only when nothing has come yet. The failure line stands outside that choice,
 * so it can appear above rows that are already loaded.
 */
export function ImportsCard({ imports, current, onOpen }: Props) {
  const { data, loading, error } = imports;
  // The count that comes with the list itself, not a sum over the rows. It is 0 until data
  // arrives, and at 0 the heading has no pill.
  const pending = data?.pending ?? 0;
  return (
    <section class="card bi-imports">
      <PanelSectionTitle
        title={translate('Importy')}
        action={
          pending > 0 && (
            <Pill tone="amber">
              {translate(
                polishForm(pending, '{0} wpływ do decyzji', '{0} wpływy do decyzji', '{0} wpływów do decyzji'),
                pending,
              )}
            </Pill>
          )
        }
      />
      <LoadFailure small of={imports} text={errorText(error, translate('Nie udało się wczytać importów.'))} />
      {!data ? (
        loading && <LoadingState compact rows={3} label={translate('Wczytywanie importów…')} />
      ) : data.items?.length ? (
        <ul class="rows">
          {data.items.map((statement) => (
            <li key={statement.id}>
              <ImportButton statement={statement} current={statement.id === current} onOpen={onOpen} />
            </li>
          ))}
        </ul>
      ) : (
        <QuietLine icon="Inbox">
          {translate(
            'Nie wgrano jeszcze żadnego wyciągu. Pierwszy import pokaże, które należności zostały opłacone przelewem.',
          )}
        </QuietLine>
      )}
    </section>
  );
}

/**
 * One row of the list, pressed as a whole. The period leaves out the year of its first day to keep
 * the line short; the last day still carries it.
 */
function ImportButton({
  statement,
  current,
  onOpen,
}: { statement: BankImport; current: boolean } & Pick<Props, 'onOpen'>) {
  // `pending` picks the pill: 3 gives "3 do decyzji", while 0 or a missing count gives "Gotowe".
  // The settled amount is shown in both cases.
  const { id, file_name, created_at, user_name, pending, settled_amount } = statement;
  return (
    <button type="button" class="row is-tall bi-import" aria-current={current} onClick={() => onOpen(id)}>
      <Icon name={formatIcon(statement)} size={18} />
      <span class="grow">
        <b>{file_name}</b>
        <small>{joinFacts(bankAndFormat(statement), periodLabel(statement, { firstYear: false }))}</small>
        <small>{joinFacts(translate('Wgrano {0}', instantLabel(created_at)), user_name)}</small>
        <span class="bi-import-state">
          {pending ? (
            <Pill tone="amber">{translate('{0} do decyzji', pending)}</Pill>
          ) : (
            <Pill tone="green">
              <Icon name="Check" size={13} />
              {translate('Gotowe')}
            </Pill>
          )}
          <small class="num">{translate('Rozliczono {0}', formatMoney(settled_amount))}</small>
        </span>
      </span>
    </button>
  );
}
