/*
 * Shows the form for channels, categories, quiet hours and language, with the phone card below it.
 * Edits live in a draft over `pref` and reach the server only on saving; the answer then goes to
 * the parent through onSaved. Saving, test messages, device registration and the phone card share
 * one `operations`, so they block one another and most of their results appear in the save bar. A
 * new `pref` object discards the draft, so the fields are disabled while one is expected.
 */
import { useRef } from 'preact/hooks';
import { useDraft, useLoad } from '../../../../core/hooks';
import { minutesToClock } from '../../../../core/time';
import {
  Button,
  CheckField,
  FormCard,
  FormSection,
  Notice,
  SaveBar,
  SelectField,
  SettingRow,
  useKeptFocus,
} from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { usualCategories } from '../categories';
import { channelIcon, channelLabel, channels } from '../channels';
import { loadPhone, type NotificationPreferences, type ReceivingChoices, savePreferences } from './api';
import { CategoryMatrix } from './CategoryMatrix';
import { ChannelActions } from './ChannelActions';
import { useOperations } from './operations';
import { PhoneCard } from './PhoneCard';
import { channelLine, choicesOf } from './preferences';

interface Props {
  pref: NotificationPreferences;
  /** The centre is about to hand over other preferences. */
  locked: boolean;
  /**
   * Called with the server's answer to a save, before the draft is dropped.
   */
  onSaved: (pref: NotificationPreferences) => void;
  reload: () => Promise<unknown>;
}

/**
 * Select values are strings, so the hours 0 to 23 are turned into text here and back with Number()
 * on a change. Labels are made from minutes: hour 22 is passed as 1320.
 */
const hours = Array.from({ length: 24 }, (_, hour) => ({ value: String(hour), label: minutesToClock(hour * 60) }));

/** How a person is reached outside the application. */
export function NotificationPreferencesPage({ pref, locked, onSaved, reload }: Props) {
  // The draft belongs to this very `pref` object. Another object, even with equal content, makes
  // the form start from its values again.
  const draft = useDraft(pref, choicesOf);
  // Loaded apart from the preferences; until it arrives, the channel lines and the phone card get
  // an empty object.
  const phone = useLoad(loadPhone, { key: 'phone' });
  const operations = useOperations();
  const { running, outcome } = operations;
  const { values } = draft;
  const outcomeLine = useRef<HTMLDivElement>(null);
  // Pressed buttons become disabled during an operation and would lose focus, so the outcome line
  // is there to take it.
  useKeptFocus(outcomeLine, running !== '');

  // Clears the last result first, so that "saved" does not stand beside unsaved changes. The draft
  // merges only the top level, so a change to the matrix has to bring all of it.
  const edit = (changes: Partial<ReceivingChoices>) => {
    operations.clear();
    draft.edit(changes);
  };
  const undo = () => {
    operations.clear();
    draft.undo();
    // The button goes with the changes.
    outcomeLine.current?.focus({ preventScroll: true });
  };
  const save = (event: Event) => {
    event.preventDefault();
    if (!draft.changed) return;
    // A failed save throws before draft.undo(), so the edits remain in the form for another try.
    operations.run('save', async () => {
      onSaved(await savePreferences(draft.source, values));
      draft.undo();
      return translate('Ustawienia zapisane.');
    });
  };
  // Covers the operations that end with new preferences, since anything typed meanwhile would be
  // lost with the old draft. Test messages are not among them, so editing can go on while one is
  // sent.
  const isReplacing = locked || running === 'save' || running === 'enable' || running === 'disable';

  // Registering or removing the phone reloads the preferences and then drops the draft, so unsaved
  // edits go too. Each channel's `dirty` compares it with the stored value, not with the rest of
  // the draft. PhoneCard stands outside the form, so its controls neither submit the form nor are
  // disabled by its fieldset.
  return (
    <>
      <form class="block nc-preferences" onSubmit={save}>
        <fieldset disabled={isReplacing}>
          <FormCard
            title={translate('Jak chcesz otrzymywać informacje?')}
            text={translate(
              'Centrum w aplikacji jest zawsze dostępne. Wybierz kanały, a poniżej — o czym informować Cię każdym z nich.',
            )}
          >
            <ul class="rows">
              {channels.map((channel) => (
                <SettingRow
                  key={channel}
                  icon={channelIcon(channel)}
                  title={channelLabel(channel)}
                  text={channelLine(channel, pref, phone.data ?? {})}
                  checked={values[channel]}
                  dirty={values[channel] !== !!pref[channel]}
                  onValue={(on) => edit({ [channel]: on })}
                />
              ))}
            </ul>
            <ChannelActions pref={pref} operations={operations} reload={() => reload().then(draft.undo)} />
            <CategoryMatrix
              categories={pref.relevant ?? usualCategories}
              choices={values}
              onMatrix={(matrix) => edit({ matrix })}
            />
            <FormSection icon="Moon" title={translate('Cisza nocna')}>
              <SelectField
                short
                label={translate('Od')}
                options={hours}
                value={String(values.quiet_start)}
                onValue={(hour) => edit({ quiet_start: Number(hour) })}
              />
              <SelectField
                short
                label={translate('Do')}
                options={hours}
                value={String(values.quiet_end)}
                onValue={(hour) => edit({ quiet_end: Number(hour) })}
              />
              <p class="footnote">
                {translate('Godziny w strefie Europe/Warsaw. Identyczne godziny wyłączają ciszę nocną.')}
              </p>
              <CheckField
                label={translate(
                  'Pilne zmiany (np. odwołane zajęcia tego samego dnia) dostarczaj także w ciszy nocnej',
                )}
                checked={values.urgent_bypass}
                onValue={(urgent_bypass) => edit({ urgent_bypass })}
              />
            </FormSection>
            <FormSection icon="Languages" title={translate('Język')}>
              <SelectField
                span="half"
                label={translate('Język powiadomień (e-mail, SMS i push)')}
                value={values.language}
                onValue={(language) => edit({ language: language === 'en' ? 'en' : 'pl' })}
                options={[
                  { value: 'pl', label: translate('Polski') },
                  { value: 'en', label: translate('Angielski') },
                ]}
              />
            </FormSection>
          </FormCard>
        </fieldset>
        <SaveBar dirty={draft.changed} state={draft.changed && translate('Niezapisane zmiany')}>
          <div ref={outcomeLine} class="outcome" tabIndex={-1}>
            {outcome?.tone === 'error' && (
              <Notice tone="red" live="alert">
                {outcome.text}
              </Notice>
            )}
            {outcome?.tone === 'ok' && (
              <Notice tone="green" live="status">
                {outcome.text}
              </Notice>
            )}
          </div>
          {draft.changed && (
            <Button type="button" secondary disabled={running !== ''} onClick={undo}>
              {translate('Cofnij zmiany')}
            </Button>
          )}
          <Button icon="Check" busy={running === 'save'} disabled={!draft.changed || running !== ''}>
            {translate('Zapisz ustawienia')}
          </Button>
        </SaveBar>
      </form>
      <PhoneCard phone={phone.data ?? {}} operations={operations} onVerified={phone.reload} />
    </>
  );
}
