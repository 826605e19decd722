/*
 * Draws a table of checkboxes with a row for each category and a cell for each channel. The ticks
 * are read from `choices`, and a press builds a new matrix with withCell and hands it up, so
 * nothing is stored here. Whether a channel is switched on decides if its cells can be changed.
 */
import { CheckField, Icon } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { categoryHint, categoryIcon, notificationCategoryLabel } from '../categories';
import { channelLabel, channels } from '../channels';
import type { MatrixRow, ReceivingChoices } from './api';
import { withCell } from './preferences';

interface Props {
  categories: readonly string[];
  choices: ReceivingChoices;
  /**
   * Receives the whole matrix, not the changed cell, so the caller can replace the old one with
   * it.
   */
  onMatrix: (matrix: ReceivingChoices['matrix']) => void;
}

/** Which category goes to which channel. */
export function CategoryMatrix({ categories, choices, onMatrix }: Props) {
  const { matrix } = choices;
  return (
    <div class="nc-matrix">
      <h3>{translate('O czym Cię informować?')}</h3>
      <p class="footnote">{translate('Wyłączony kanał nie wysyła niczego, nawet jeśli kategoria jest zaznaczona.')}</p>
      <fieldset aria-label={translate('Kategorie i kanały powiadomień')}>
        {categories.map((category) => {
          const name = notificationCategoryLabel(category);
          // Supplies the tick and its handler for one checkbox. A category missing from the
          // matrix, or a row without that key, shows as unticked.
          const cell = (key: keyof MatrixRow) => ({
            checked: !!matrix[category]?.[key],
            onValue: (ticked: boolean) => onMatrix(withCell(matrix, category, key, ticked)),
          });
          // Only `attendance` has a choice for the in-app cell; other categories show a fixed
          // check mark there. Cells of a switched-off channel are disabled but keep their ticks,
          // so the selection is still visible and applies again once the channel is on. The longer
          // aria-label adds the category, since the visible label repeats in each row.
          return (
            <div key={category} class="row">
              <Icon name={categoryIcon(category)} />
              <div class="grow">
                <b>{name}</b>
                <small>{categoryHint(category)}</small>
              </div>
              <div class="nc-cells">
                {category === 'attendance' ? (
                  <CheckField
                    label={translate('W aplikacji')}
                    aria-label={translate('{0}: w aplikacji', name)}
                    {...cell('inapp')}
                  />
                ) : (
                  <span class="nc-always" title={translate('Centrum powiadomień w aplikacji jest zawsze włączone')}>
                    <Icon name="Check" size={20} />
                    {translate('W aplikacji')}
                  </span>
                )}
                {channels.map((channel) => (
                  <CheckField
                    key={channel}
                    label={channelLabel(channel)}
                    aria-label={translate('{0}: {1}', name, channelLabel(channel))}
                    disabled={!choices[channel]}
                    {...cell(channel)}
                  />
                ))}
              </div>
            </div>
          );
        })}
      </fieldset>
    </div>
  );
}
