/*
 * Lets the user pick the month and the tariffs of a billing run and ask for a new preview. It
 * keeps no choice of its own: the current one comes in, and changes go back to the parent, which
 * decides what follows.
 */
import { Button, FilterBar, FilterMenu, MonthFilter } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { TariffMultiPicker } from '../fields';
import type { TariffChoice } from '../records';

export interface RunChoice {
  /** Empty while none is chosen. */
  month: string;
  /** None: all the active ones. */
  tariffIds: string[];
}

interface Props {
  choice: RunChoice;
  tariffs: readonly TariffChoice[];
  loading: boolean;
  /**
   * Gets the whole choice, not a change to it. Each field therefore adds the half it does not
   * edit, and leaving that out would lose the other filter.
   */
  onChoice: (choice: RunChoice) => void;
  onRefresh: () => void;
}

/**
 * An empty month disables the refresh, since there is nothing to preview. An empty tariff list
 * does not, because it means all the active ones.
 */
export function RunToolbar({ choice, tariffs, loading, onChoice, onRefresh }: Props) {
  const { month, tariffIds } = choice;
  return (
    <FilterBar>
      <MonthFilter
        label={translate('Miesiąc rozliczenia')}
        value={month}
        onValue={(month) => onChoice({ tariffIds, month })}
      />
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
        disabled={!month}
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
