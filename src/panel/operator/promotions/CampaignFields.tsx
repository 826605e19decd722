/*
 * Draws the content and schedule fields of a campaign on top of an editor that the caller owns,
 * and keeps no state of its own. The two times are bound by hand, because this form holds them as
 * instants while their inputs show the device's clock; the other fields bind through the editor's
 * field helper. Texts are given in Polish and English, and pick chooses between them.
 */
import type { ComponentChildren } from 'preact';
import type { useForm } from '../../../core/hooks';
import { deviceDateTimeInput, deviceDateTimeToUtc, formatStamp } from '../../../core/time';
import { FormCard, FormSection, NumberField, SelectField, TextAreaField, TextField } from '../../../ui';
import { useLanguagePair } from '../../../ui/translation';
import { type CampaignForm, placementLabels, stateLabels } from './campaign';

interface Props {
  /**
   * Changes only the card's title.
   */
  isNew: boolean;
  /**
   * The caller's own useForm result, so edits made here land in the draft that the caller saves.
   */
  editor: ReturnType<typeof useForm<CampaignForm>>;
  /** Stands below the last field. */
  children: ComponentChildren;
}

/**
 * There is no form element here. The caller has to wrap the fields in one, as CampaignEditor does,
 * for the browser to check the required marks and limits on submission.
 */
export function CampaignFields({ isNew, editor: { form, change, field }, children }: Props) {
  const pick = useLanguagePair();
  // Makes one select option per entry, in the order of the table, with the key as the value and
  // the picked language as the label.
  const optionsOf = (labels: Record<string, readonly [string, string]>) =>
    Object.entries(labels).map(([value, pair]) => ({ value, label: pick(...pair) }));
  // A datetime-local input accepts no zone, so the instant is turned into device time for display
  // and each edit is turned back at once. On a device in New York, noon on 15 March 2027 is held
  // as 16:00 UTC, which the hint gives as 17:00 in Warsaw. While the time is empty there is no
  // hint.
  const timeField = (name: 'starts_at' | 'ends_at', label: string) => (
    <TextField
      label={label}
      type="datetime-local"
      span="half"
      required
      hint={form[name] && `${pick('W Warszawie', 'In Warsaw')}: ${formatStamp(form[name])}`}
      value={deviceDateTimeInput(form[name])}
      onValue={(value) => change({ [name]: deviceDateTimeToUtc(value) })}
    />
  );

  return (
    <FormCard title={isNew ? pick('Nowa kampania', 'New campaign') : pick('Edytuj kampanię', 'Edit campaign')}>
      <FormSection title={pick('Treść', 'Content')} icon="Megaphone">
        <TextField
          label={pick('Tytuł', 'Title')}
          span="half"
          required
          minLength={3}
          maxLength={100}
          {...field('title')}
        />
        <TextField
          label={pick('Nazwa reklamodawcy', 'Advertiser')}
          span="half"
          required
          minLength={2}
          maxLength={100}
          {...field('sponsor')}
        />
        <TextAreaField label={pick('Opis', 'Description')} required minLength={3} maxLength={420} {...field('body')} />
        <TextField
          label={pick('Adres docelowy HTTPS (opcjonalnie)', 'Destination HTTPS URL (optional)')}
          type="url"
          span="half"
          maxLength={500}
          {...field('href')}
        />
        <TextField label={pick('Tekst odnośnika', 'Link text')} span="half" maxLength={48} {...field('link_text')} />
      </FormSection>
      <FormSection title={pick('Emisja', 'Schedule')} icon="CalendarClock">
        <SelectField
          label={pick('Miejsce emisji', 'Placement')}
          span="half"
          options={optionsOf(placementLabels)}
          {...field('placement')}
        />
        <SelectField label="Status" span="half" options={optionsOf(stateLabels)} {...field('state')} />
        {timeField('starts_at', pick('Początek (czas urządzenia)', 'Starts (device time)'))}
        {timeField('ends_at', pick('Koniec (czas urządzenia)', 'Ends (device time)'))}
        <NumberField
          label={pick('Kolejność (wyższa liczba pierwsza)', 'Priority (higher number first)')}
          span="half"
          required
          min={0}
          max={100}
          {...field('priority')}
        />
        <NumberField
          label={pick('Czas emisji w pętli (sekundy)', 'Rotation interval (seconds)')}
          span="half"
          required
          min={20}
          max={180}
          {...field('seconds')}
        />
        {children}
      </FormSection>
    </FormCard>
  );
}
