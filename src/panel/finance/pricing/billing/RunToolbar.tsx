import { Button, Filter, FilterBar, FilterMenu } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { TariffMultiPicker } from '../fields';
import type { TariffChoice } from '../records';
import { isMonthKey } from '../wording';

export interface RunChoice {
  /** As typed, which need not be a month. */
  month: string;
  /** None: all the active ones. */
  tariffIds: string[];
}

interface Props {
  choice: RunChoice;
  tariffs: readonly TariffChoice[];
  loading: boolean;
  onChoice: (choice: RunChoice) => void;
  onRefresh: () => void;
}

export function RunToolbar({ choice, tariffs, loading, onChoice, onRefresh }: Props) {
  const { month, tariffIds } = choice;
  return (
    <FilterBar>
      <Filter label={translate('Miesiąc rozliczenia')}>
        {(id) => (
          <input
            id={id}
            class="input"
            type="month"
            required
            pattern="\d{4}-\d{2}"
            placeholder="2026-11"
            value={month}
            onInput={(event) => onChoice({ tariffIds, month: event.currentTarget.value })}
          />
        )}
      </Filter>
      <FilterMenu
        summary={
          tariffIds.length ? translate('Wybrane taryfy: {0}', tariffIds.length) : translate('Wszystkie aktywne taryfy')
        }
      >
        <TariffMultiPicker
          label={translate('Taryfy w rozliczeniu')}
          hint={translate('Bez zaznaczenia uwzględniamy wszystkie aktywne taryfy.')}
          tariffs={tariffs}
          value={tariffIds}
          onValue={(tariffIds) => onChoice({ month, tariffIds })}
        />
      </FilterMenu>
      <Button
        type="button"
        secondary
        className="push"
        icon="RefreshCw"
        title={translate('Odśwież podgląd')}
        busy={loading}
        disabled={!isMonthKey(month)}
        onClick={onRefresh}
      >
        <span class="wide-only">{translate('Odśwież podgląd')}</span>
      </Button>
      <p class="footnote">
        {translate(
          'Podgląd niczego nie zapisuje. Należności, które już wystawiono za ten okres, nie zostaną powielone.',
        )}
      </p>
    </FilterBar>
  );
}
