/*
 * Edits the links that belong to a plan. It keeps no state: adding, changing and removing each
 * build a new array and hand it to the parent, which passes it back as a prop. The fields of one
 * link report only what was touched, and the list merges that into the entry at its place.
 */
import type { LessonMaterial } from '../../../core/records';
import { Button, FieldGrid, LinkButton, SelectField, TextField } from '../../../ui';
import { translate } from '../../../ui/translation';
import { limits } from './draft';

interface Props {
  materials: readonly LessonMaterial[];
  /**
   * Gets the complete new list. The old array and its entries must not be altered in place,
   * because the editor compares the form with the draft it started from, and the two may share
   * these objects.
   */
  onChange: (materials: LessonMaterial[]) => void;
}

/**
 * Links have no id, so the place serves as key and as address. After removing the second of A, B,
 * C, the link C takes over place 1 and the number 2; this works because each field shows its value
 * from the props. Adding stops at limits.materials.
 */
export function MaterialsPart({ materials, onChange }: Props) {
  return (
    <div class="ls-part">
      <div>
        <h3 class="ls-heading">{translate('Linki do materiałów')}</h3>
        <p class="footnote">
          {translate('Dodawaj własne lub legalnie udostępnione materiały. Link otworzy zewnętrzną stronę.')}
        </p>
      </div>
      {materials.map((material, place) => (
        <MaterialFields
          key={place}
          material={material}
          number={place + 1}
          onChange={(values) => onChange(materials.map((old, at) => (at === place ? { ...old, ...values } : old)))}
          onRemove={() => onChange(materials.filter((_, at) => at !== place))}
        />
      ))}
      <div class="line ls-actions">
        <Button
          type="button"
          secondary
          data-steps
          icon="Link"
          disabled={materials.length >= limits.materials}
          onClick={() => onChange([...materials, { name: '', url: '', rights: 'reference' }])}
        >
          {translate('Dodaj odnośnik')}
        </Button>
      </div>
    </div>
  );
}

interface MaterialFieldsProps {
  material: LessonMaterial;
  /**
   * From 1. It is part of the legend and of the removal link, so that several links can be told
   * apart by their labels.
   */
  number: number;
  /**
   * A single changed field, such as the name alone; the list spreads it over the old entry, which
   * keeps the others.
   */
  onChange: (values: Partial<LessonMaterial>) => void;
  onRemove: () => void;
}

/**
 * A link without rights is shown as "reference", but nothing is written to it until a choice is
 * made. The pattern has to match the whole address, so one that starts with http: does not pass.
 */
function MaterialFields({ material, number, onChange, onRemove }: MaterialFieldsProps) {
  return (
    <fieldset class="le-entry">
      <legend>{translate('Materiał {0}', number)}</legend>
      <FieldGrid>
        <TextField
          label={translate('Nazwa materiału')}
          required
          maxLength={150}
          value={material.name}
          onValue={(name) => onChange({ name })}
        />
        <TextField
          label={translate('Adres HTTPS')}
          type="url"
          span="half"
          required
          pattern="https://.*"
          value={material.url}
          onValue={(url) => onChange({ url })}
        />
        <SelectField
          label={translate('Pochodzenie')}
          span="half"
          value={material.rights ?? 'reference'}
          onValue={(rights) => onChange({ rights })}
          options={[
            { value: 'own', label: translate('Materiał własny') },
            { value: 'licensed', label: translate('Mam licencję na udostępnianie') },
            { value: 'reference', label: translate('Odnośnik do źródła') },
          ]}
        />
        <div class="le-entry-foot">
          <LinkButton danger onClick={onRemove}>
            {translate('Usuń materiał {0}', number)}
          </LinkButton>
        </div>
      </FieldGrid>
    </fieldset>
  );
}
