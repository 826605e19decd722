/*
 * A foldable section for the optional place, address and map link, which passes edits on through
 * onChange and keeps none of them itself.
 */
import { useState } from 'preact/hooks';
import { FieldGrid, Icon, TextField } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { PlaceFields } from '../PlaceFields';
import type { DraftProps } from './draft';

export function PlaceSection({ draft, onChange }: DraftProps) {
  // Decided once, from the draft as first drawn, and kept in state. Were it worked out anew,
  // emptying the last field would fold the section under the writer's hands.
  const [startsOpen] = useState(!!(draft.place_name || draft.address || draft.map_url));
  return (
    <details class="an-fold" open={startsOpen}>
      <summary>
        <Icon name="MapPin" size={18} />
        {translate('Miejsce i mapa (opcjonalnie)')}
        <Icon name="ChevronDown" size={18} />
      </summary>
      <FieldGrid>
        <PlaceFields place={draft} onChange={onChange} />
        <TextField
          type="url"
          label={translate('Link do mapy (opcjonalnie)')}
          maxLength={500}
          placeholder="https://"
          hint={translate('Bez linku utworzymy odnośnik do mapy na podstawie adresu.')}
          value={draft.map_url}
          onValue={(map_url) => onChange({ map_url })}
        />
      </FieldGrid>
    </details>
  );
}
