/*
 * Edits when an announcement appears, how long it stays visible, and whether it is pinned or
 * urgent. The choice of mode and the planned time are offered only before publication; the expiry
 * and both checkboxes stay open afterwards. Times are held in the draft as Warsaw wall time, the
 * form that the date inputs read and write.
 */
import { CheckField, FieldGrid, LinkButton, SegmentedTabs, TextField } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { type DraftProps, isPublished } from './draft';
import { toWarsawWallTime } from './wall-time';

export function PublicationFields({ draft, onChange }: DraftProps) {
  // The planned time needs the mode "schedule" besides this. Its input suggests a minimum five
  // minutes ahead, but draftFault has the last word and asks only for more than one: at 12:00 the
  // input starts at 12:05, while 12:02 can still be saved. The note on urgency depends on this
  // flag too, since marking a published announcement as urgent notifies nobody.
  const open = !isPublished(draft);
  return (
    <fieldset class="block an-fieldset">
      <legend>{translate('Publikacja')}</legend>
      {open && (
        <SegmentedTabs
          look="page"
          label={translate('Sposób publikacji')}
          value={draft.mode}
          onChange={(mode) => onChange({ mode })}
          items={[
            { key: 'publish', label: translate('Teraz') },
            { key: 'schedule', label: translate('Zaplanuj') },
            { key: 'draft', label: translate('Szkic') },
          ]}
        />
      )}
      <FieldGrid>
        {open && draft.mode === 'schedule' && (
          <TextField
            span="half"
            type="datetime-local"
            label={translate('Data i godzina publikacji')}
            required
            min={toWarsawWallTime(Date.now() + 5 * 60_000)}
            value={draft.schedule}
            onValue={(schedule) => onChange({ schedule })}
          />
        )}
        <TextField
          span="half"
          type="datetime-local"
          label={translate('Widoczne do (opcjonalnie)')}
          value={draft.expires}
          onValue={(expires) => onChange({ expires })}
          hint={
            draft.expires && (
              <LinkButton quiet onClick={() => onChange({ expires: '' })}>
                {translate('Bez daty wygaśnięcia')}
              </LinkButton>
            )
          }
        />
      </FieldGrid>
      <div>
        <CheckField
          label={translate('Przypnij na górze listy')}
          note={translate('Przypięte ogłoszenia są widoczne jako pierwsze na ekranie startowym.')}
          checked={draft.pinned}
          onValue={(pinned) => onChange({ pinned })}
        />
        <CheckField
          label={translate('Pilne')}
          note={translate(
            open
              ? 'Wyróżnia ogłoszenie i oznacza powiadomienie jako pilne. Używaj dla zmian w ostatniej chwili.'
              : 'Wyróżnia ogłoszenie, ale nikogo nie powiadamia: o ważnej zmianie opublikuj nowe.',
          )}
          checked={draft.urgent}
          onValue={(urgent) => onChange({ urgent })}
        />
      </div>
    </fieldset>
  );
}
