import { ErrorNote, Icon, roleLabel } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import type { ReplyOption } from '../message';

interface Props {
  options: readonly ReplyOption[];
  /** None once the person that was chosen is no longer offered. */
  chosen: ReplyOption | undefined;
  /** Somebody else than usually, and not by the writer's choice: that is read out. */
  isNews: boolean;
  disabled: boolean;
  onChoose: (key: string) => void;
}

function optionLabel({ mode, label, role }: ReplyOption): string {
  if (mode === 'group') return translate('Cała grupa · {0}', label || translate('Grupa'));
  return translate('Prywatnie · {0}', `${label ?? ''}${role ? ` (${translate(roleLabel(role))})` : ''}`);
}

/** Whom a reply goes to, and who will be able to read it. */
export function Addressee({ options, chosen, isNews, disabled, onChoose }: Props) {
  const toGroup = chosen?.mode === 'group';
  return (
    <>
      <p class="sr-only" role="status">
        {isNews && chosen && `${translate('Do:')} ${optionLabel(chosen)}`}
      </p>
      {options.length > 1 || !chosen ? (
        <label class="msg-to">
          {translate('Do:')}
          <select
            class="select"
            value={chosen?.key ?? ''}
            disabled={disabled}
            onChange={(event) => onChoose(event.currentTarget.value)}
          >
            {!chosen && (
              <option value="" disabled>
                {translate('Wybierz…')}
              </option>
            )}
            {options.map((option) => (
              <option key={option.key} value={option.key}>
                {optionLabel(option)}
              </option>
            ))}
          </select>
        </label>
      ) : (
        <p class="msg-to">
          {translate('Do:')} <b translate={false}>{toGroup ? optionLabel(chosen) : chosen.label}</b>
        </p>
      )}
      <ErrorNote>
        {!chosen && translate('Wybrany adresat nie jest już dostępny. Wybierz, do kogo wysłać odpowiedź.')}
      </ErrorNote>
      {chosen && (
        <p class="msg-hint">
          <Icon name={toGroup ? 'Users' : 'Lock'} size={15} />
          {toGroup
            ? translate('Odpowiedź zobaczą opiekunowie wszystkich aktywnych uczestników grupy.')
            : translate('Odpowiedź prywatna — zobaczy ją tylko adresat i administracja organizacji.')}
        </p>
      )}
    </>
  );
}
