/*
 * Renders the form step of a semester copy: two periods, a choice of groups and the option to
 * leave out days off. The values live in the caller's `editor`, so they outlast the switch to the
 * plan and back. On each render the shift in weeks is worked out again from the two start dates,
 * and it drives both the hint and the lower limit of the last field. Submitting calls
 * `copy.prepare`, which asks for a preview. GroupChoice keeps only its search text and hands each
 * new selection up through `onChosen`.
 */
import type { ComponentChildren } from 'preact';
import { useState } from 'preact/hooks';
import type { Preview, useForm } from '../../../core/hooks';
import { distinctName } from '../../../core/namesakes';
import type { Group } from '../../../core/records';
import { includesText } from '../../../core/search';
import { formatDayKey, longDay } from '../../../core/time';
import { Button, CheckField, DialogForm, FieldGrid, LinkButton, SearchField, TextField } from '../../../ui';
import { getIntlLocale, translate } from '../../../ui/translation';
import { type CopyForm, copyWeeks, firstCopiedDay } from './copy-form';

/**
 * Shared by the four date fields. `as const` keeps 'date' and 'half' as literal types; a plain
 * object would widen them to string.
 */
const day = { type: 'date', span: 'half', short: true } as const;

interface Props {
  groups: readonly Group[];
  editor: ReturnType<typeof useForm<CopyForm>>;
  /**
   * Only `busy` and `prepare` are used here, so the types of the preview and of its result stay
   * unknown.
   */
  copy: Preview<unknown, unknown>;
  error: ComponentChildren;
  onClose: () => void;
}

export function CopyFields({ groups, editor: { form, change, field }, copy, error, onClose }: Props) {
  // Zero while a start date is incomplete, and zero or less when the new semester begins too
  // early, so the tests for `weeks > 0` below show a date only for a real shift. From 2026-09-01
  // to 2027-02-01 there are 153 days; 153 / 7 rounds to 22 weeks, and the first copied day is
  // 2027-02-02, not the entered 2027-02-01.
  const weeks = copyWeeks(form);
  const busy = !!copy.busy;
  return (
    <DialogForm
      noValidate
      submitLabel={translate('Pokaż podgląd')}
      submitDisabled={busy}
      error={error}
      actions={
        <Button type="button" secondary disabled={busy} onClick={onClose}>
          {translate('Anuluj')}
        </Button>
      }
      onSubmit={copy.prepare}
    >
      <p>
        {translate(
          'Zajęcia z wybranego okresu zostaną skopiowane o pełne tygodnie później: ten sam dzień tygodnia i ta sama godzina (czas polski). Najpierw zobaczysz podgląd — nic nie zostanie zapisane bez potwierdzenia.',
        )}
      </p>
      <fieldset class="sc-period">
        <legend>{translate('Kopiowany semestr')}</legend>
        <FieldGrid>
          <TextField {...day} required label={translate('Od')} {...field('sourceFrom')} />
          <TextField {...day} required label={translate('Do')} min={form.sourceFrom} {...field('sourceTo')} />
        </FieldGrid>
      </fieldset>
      <fieldset class="sc-period">
        <legend>{translate('Nowy semestr')}</legend>
        <FieldGrid>
          <TextField {...day} required label={translate('Początek')} {...field('targetFrom')} />
          <TextField
            {...day}
            label={translate('Koniec (opcjonalnie)')}
            min={weeks > 0 ? firstCopiedDay(form) : undefined}
            {...field('targetTo')}
          />
        </FieldGrid>
        <p class="field-hint">
          {weeks > 0
            ? translate(
                'Przesunięcie: {0} tyg. Pierwszy kopiowany dzień: {1}.',
                weeks,
                formatDayKey(firstCopiedDay(form), { ...longDay, year: 'numeric' }),
              )
            : translate('Nowy semestr zaczyna się po kopiowanym.')}
        </p>
      </fieldset>
      <GroupChoice groups={groups} chosen={form.groupIds} onChosen={(groupIds) => change({ groupIds })} />
      <CheckField
        label={translate('Pomiń dni wolne')}
        note={translate('Święta, przerwy i dni zamknięcia placówki z kalendarza „Dni wolne”.')}
        checked={form.skipClosures}
        onValue={(skipClosures) => change({ skipClosures })}
      />
      {busy && (
        <p class="sc-wait" role="status">
          <span class="ov-spinner" aria-hidden="true" />
          {translate('Sprawdzanie sal, prowadzących i dni wolnych…')}
        </p>
      )}
    </DialogForm>
  );
}

interface GroupChoiceProps {
  groups: readonly Group[];
  chosen: readonly string[];
  /**
   * Gets the complete new list of ids, not the one that changed.
   */
  onChosen: (ids: string[]) => void;
}

/** None chosen means all. A chosen group that the search hides stays chosen. */
function GroupChoice({ groups, chosen, onChosen }: GroupChoiceProps) {
  // Kept apart from the chosen ids, so that typing narrows the view and leaves the selection as it
  // is.
  const [search, setSearch] = useState('');
  const locale = getIntlLocale();
  // `filter` makes a new array, so the sort does not reorder the caller's groups. Name and
  // category are searched as one text. The locale matters for Polish letters: by plain character
  // codes Ł would come after Z.
  const shown = groups
    .filter(({ name, category }) => includesText(`${name} ${category}`, search))
    .sort((a, b) => a.name.localeCompare(b.name, locale));
  // The search field depends on the number of groups, not of those shown, so it does not vanish
  // while a search narrows the list. The summary counts hidden choices too. A newly ticked id goes
  // to the end, so `chosen` follows the order of ticking.
  return (
    <details class="sc-groups">
      <summary>{chosen.length ? translate('Wybrane grupy: {0}', chosen.length) : translate('Wszystkie grupy')}</summary>
      {groups.length > 8 && (
        <SearchField
          label={translate('Szukaj grupy')}
          value={search}
          onValue={setSearch}
          // It narrows the list while one types; sending the form would copy all groups.
          onKeyDown={(event) => {
            if (event.key === 'Enter') event.preventDefault();
          }}
        />
      )}
      {shown.length > 0 ? (
        <fieldset class="sc-list" aria-label={translate('Grupy do skopiowania')}>
          {shown.map(({ id, name, category }) => (
            <CheckField
              key={id}
              label={distinctName({ id, name })}
              note={category}
              checked={chosen.includes(id)}
              onValue={(on) => onChosen(on ? [...chosen, id] : chosen.filter((other) => other !== id))}
            />
          ))}
        </fieldset>
      ) : (
        <p>{translate('Brak grup do wyboru.')}</p>
      )}
      {chosen.length > 0 && <LinkButton onClick={() => onChosen([])}>{translate('Kopiuj wszystkie grupy')}</LinkButton>}
    </details>
  );
}
