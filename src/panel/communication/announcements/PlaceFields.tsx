/*
 * Two controlled fields for the name and the address of a place. Each edit reports only its own
 * key, so the caller must merge it into the values it holds; a replacement would lose the other
 * field.
 */
import { TextField } from '../../../ui';
import { translate } from '../../../ui/translation';

interface Place {
  place_name: string;
  address: string;
}

/** A place that is none of the organization's rooms; for a `FieldGrid`. */
export function PlaceFields({ place, onChange }: { place: Place; onChange: (values: Partial<Place>) => void }) {
  return (
    <>
      <TextField
        span="half"
        label={translate('Nazwa miejsca')}
        maxLength={140}
        placeholder={translate('np. Orlik przy SP 12')}
        value={place.place_name}
        onValue={(place_name) => onChange({ place_name })}
      />
      <TextField
        span="half"
        label={translate('Adres')}
        maxLength={250}
        autoComplete="street-address"
        value={place.address}
        onValue={(address) => onChange({ address })}
      />
    </>
  );
}
