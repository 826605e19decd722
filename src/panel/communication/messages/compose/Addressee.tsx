import { ErrorNote, Icon, roleLabel } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import type { ReplyOption } from '../message';

interface Props {
  options: readonly ReplyOption[];
  /** None once the person that was chosen is no longer offered. */
  chosen: ReplyOption | undefined;
  inGroup: boolean;
  disabled: boolean;
  onChoose: (key: string) => void;
}

function optionLabel({ mode, label, role }: ReplyOption): string {
  if (mode === 'group') return translate('Cała grupa · {0}', label || translate('Grupa'));
  return translate('Prywatnie · {0}', `${label ?? ''}${role ? ` (${translate(roleLabel(role))})` : ''}`);
}

/** Whom a reply goes to, and who will be able to read it. */
export function Addressee({ options, chosen, inGroup, disabled, onChoose }: Props) {
  const toGroup = chosen?.mode === 'group';
  return (
    <>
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
      {chosen && (toGroup || inGroup) && (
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
