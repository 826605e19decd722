/*
 * Shows who will get a reply and who can read it, and lets the writer choose when there is a
 * choice. The component keeps no state: the parent owns the chosen option and gets the key of a
 * new one through onChoose. A single option that is already chosen is plain text; several options,
 * or none chosen, bring up the select.
 */
import type { RefObject } from 'preact';
import { useId } from 'preact/hooks';
import { ErrorNote, Icon, type IconName, roleLabel } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import type { ReplyOption } from '../message';

interface Props {
  options: readonly ReplyOption[];
  /** None while the writer has to choose. */
  chosen: ReplyOption | undefined;
  /** Who comes to the group as a guest, by name. */
  guests: readonly string[];
  /** Whoever was chosen is no longer offered. */
  isGone: boolean;
  /**
   * Points to the select, so it is null while the addressee is drawn as plain text.
   */
  choice: RefObject<HTMLSelectElement | null>;
  disabled: boolean;
  onChoose: (key: string) => void;
}

/**
 * A group called "Delfiny" reads "Cała grupa · Delfiny", and one without a label falls back to
 * "Grupa". In a private option the role follows in brackets when it is known.
 */
function optionLabel({ mode, label, role }: ReplyOption): string {
  if (mode === 'group') return translate('Cała grupa · {0}', label || translate('Grupa'));
  return translate('Prywatnie · {0}', `${label ?? ''}${role ? ` (${translate(roleLabel(role))})` : ''}`);
}

/**
 * Every mode other than "group" gets the hint of a private reply, so a new mode would need its own
 * branch here.
 */
function hintOf(chosen: ReplyOption | undefined): { icon: IconName; hint: string } {
  if (!chosen) {
    return { icon: 'CircleHelp', hint: translate('Nie wiadomo, dla kogo jest ta odpowiedź. Wybierz adresata.') };
  }
  return chosen.mode === 'group'
    ? { icon: 'Users', hint: translate('Odpowiedź zobaczą opiekunowie z kontem.') }
    : { icon: 'Lock', hint: translate('Odpowiedź prywatna — zobaczy ją tylko adresat i administracja organizacji.') };
}

/** Whom a reply goes to, and who will be able to read it. */
export function Addressee({ options, chosen, guests, isGone, choice, disabled, onChoose }: Props) {
  // The select is described by this id, which the error note and the hint share. The hint is left
  // out while isGone is true, so that the description leads to the error.
  const hintId = useId();
  const { icon, hint } = hintOf(chosen);
  return (
    <>
      {options.length > 1 || !chosen ? (
        <label class="msg-to">
          {translate('Do:')}
          <select
            ref={choice}
            class="select"
            aria-describedby={hintId}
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
          {translate('Do:')} <b translate={false}>{chosen.mode === 'group' ? optionLabel(chosen) : chosen.label}</b>
        </p>
      )}
      <ErrorNote id={hintId}>
        {isGone && translate('Wybrany adresat nie jest już dostępny. Wybierz, do kogo wysłać odpowiedź.')}
      </ErrorNote>
      {!isGone && (
        <p id={hintId} class="msg-hint">
          <Icon name={icon} size={15} />
          {hint}
          {chosen?.mode === 'group' &&
            guests.length > 0 &&
            ` ${translate('Nie obejmuje odrabiających: {0}', guests.join(', '))}`}
        </p>
      )}
    </>
  );
}
