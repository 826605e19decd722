/*
 * Draws one module as a switch row with its description, its audience and a mark for an unsaved
 * change. It keeps no state: selected is the caller's draft, module.enabled the loaded setting,
 * and a flip is only reported through onSwitch.
 */
import { joinFacts } from '../../../core/facts';
import { entryOf } from '../../../core/tables';
import { Icon, type IconName, Pill, SettingRow } from '../../../ui';
import { text, translate } from '../../../ui/translation';
import type { OrgModule } from './api';

const audiences = {
  admin: text('Administracja'),
  reception: text('Recepcja'),
  instructor: text('Trenerzy'),
  parent: text('Rodzice'),
};

interface Props {
  module: OrgModule;
  selected: boolean;
  disabled: boolean;
  onSwitch: (selected: boolean) => void;
}

export function ModuleRow({ module, selected, disabled, onSwitch }: Props) {
  // Compares with the loaded setting, not the last click: an enabled module switched off and on
  // again is unchanged.
  const isChanged = selected !== module.enabled;
  // A role that audiences lacks appears under its own key, and a module without roles gives an
  // empty list.
  const seenBy = (module.roles ?? []).map((role) => translate(entryOf(audiences, role) ?? role));
  return (
    <SettingRow
      // A name that the icon set lacks draws its stand-in.
      icon={module.icon as IconName}
      title={module.label}
      pill={<Pill tone={selected ? 'green' : 'gold'}>{translate(selected ? 'Włączony' : 'Wyłączony')}</Pill>}
      text={
        <>
          {module.description}{' '}
          {module.key === 'pickup' && !selected && <b>{translate('Rodziny nie zmienią teraz zgód na zdjęcia.')}</b>}
        </>
      }
      note={
        <>
          <Icon name="Users" size={14} />
          {translate('Widzą: {0}', joinFacts(...seenBy))}
        </>
      }
      state={
        <>
          {translate(selected ? 'Moduł włączony' : 'Moduł wyłączony')}
          {isChanged && (
            <>
              <span class="dot"> · </span>
              <b>{translate('niezapisana zmiana')}</b>
            </>
          )}
        </>
      }
      checked={selected}
      dirty={isChanged}
      disabled={disabled}
      onValue={onSwitch}
    />
  );
}
