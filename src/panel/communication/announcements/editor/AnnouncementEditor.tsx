/*
 * Shows the dialog in which an announcement is written or corrected, and saves it. The draft lives
 * in one form state, which the sections read and alter through a shared onChange. The audience
 * options load first; they are then used to fit the draft's audience, and after that the reach is
 * counted for it. Saving runs the local checks before the request, and only a successful request
 * leads to onSaved. Once an announcement is published, its audience is locked and neither fitted
 * nor counted.
 */
import { useLayoutEffect, useRef, useState } from 'preact/hooks';
import { useWindowEvent } from '../../../../core/events';
import { useAction, useForm, useLoad } from '../../../../core/hooks';
import type { BootstrapData } from '../../../../core/records';
import { FormDialog, LoadFailure, TextAreaField, TextField } from '../../../../ui';
import { text, translate } from '../../../../ui/translation';
import { announcementErrorText } from '../announcement';
import { loadAudienceOptions, type Saved } from '../api';
import { ScheduleChangeDetails } from '../card/ScheduleChangeDetails';
import { AudienceFields } from './AudienceFields';
import { fitAudience, guestsLeftOut } from './audience';
import { draftFault } from './checks';
import { DraftPreview } from './DraftPreview';
import { type AnnouncementDraft, isPublished } from './draft';
import { PlaceSection } from './PlaceSection';
import { PublicationFields } from './PublicationFields';
import { ReachLine } from './ReachLine';
import { type ReachCount, useReach } from './reach';
import { saveAnnouncement } from './save';
import '../forms.css';

interface Props {
  initial: AnnouncementDraft;
  data: BootstrapData;
  onClose: () => void;
  /** Gets what is to be said of it. */
  onSaved: (message: string) => void;
}

export function AnnouncementEditor({ initial, data, onClose, onSaved }: Props) {
  const { form: draft, change: update } = useForm(initial);
  const [fault, setFault] = useState('');
  // A ref is enough, as nothing on screen depends on it. Only onChange sets it, so the automatic
  // fitting of the audience does not pass for typing.
  const touched = useRef(false);
  const action = useAction();
  const options = useLoad(loadAudienceOptions, { key: 'options' });
  const offered = options.data;
  const published = isPublished(draft);
  // Null stands for nothing to count: the options have not come yet, or the audience can no longer
  // change.
  const reach = useReach(offered && !published ? draft.audience : null);

  const onChange = (values: Partial<AnnouncementDraft>) => {
    touched.current = true;
    // The message was about the values before this change, so it goes until the next attempt to
    // save.
    setFault('');
    update(values);
  };

  // Runs before the browser paints, so the fields do not flash a scope or role that this writer is
  // not offered. It calls update directly, because onChange would mark the draft as touched and
  // keep the dialog open when the stored announcement changes.
  useLayoutEffect(() => {
    if (offered && !published) update({ audience: fitAudience(draft.audience, offered) });
  }, [offered]);

  // The stored announcement may be the one that changed; but nobody's typing is thrown away for that.
  useWindowEvent('orva-announcements-changed', () => {
    if (draft.id && !touched.current && !action.busy) onClose();
  });

  const save = async () => {
    // The schedule from the opening of the dialog goes along, so that the check can tell an
    // untouched planned time from a newly entered one.
    const found = draftFault(draft, reach, initial.schedule);
    setFault(found);
    // An error of an earlier request is cleared as well; otherwise it would show again as soon as
    // the next edit empties the local fault.
    if (found) return action.clear();
    let said = '';
    // The message is only kept here, and onSaved gets it once the action has succeeded. A reply
    // without a message gets the general one.
    const notice = ({ message }: Saved) => (said = message || text('Zmiany zostały zapisane'));
    if (await action.run(() => saveAnnouncement(draft, update), { notice })) onSaved(said);
  };

  return (
    <FormDialog
      noValidate
      title={dialogTitle(draft)}
      cancelLabel={translate('Anuluj')}
      submitLabel={submitLabel(draft, reach)}
      busyLabel={translate('Zapisywanie…')}
      submitDisabled={!published && !offered}
      busy={!!action.busy}
      error={translate(fault) || announcementErrorText(action.error)}
      onSubmit={save}
      onClose={onClose}
    >
      <div class="an-dialog">
        {draft.change && (
          <div class="field">
            <p class="field-label">{translate('Zmiana dołączona do ogłoszenia')}</p>
            <ScheduleChangeDetails change={draft.change} limit={6} />
          </div>
        )}
        <TextField
          label={translate('Tytuł')}
          maxLength={140}
          placeholder={translate('np. Trening w czwartek na Orliku')}
          hint={<span class="num">{translate('{0}/{1} znaków', draft.title.length, 140)}</span>}
          value={draft.title}
          onValue={(title) => onChange({ title })}
        />
        <TextAreaField
          label={translate('Treść')}
          rows={6}
          maxLength={5000}
          value={draft.body}
          onValue={(body) => onChange({ body })}
        />
        <fieldset class="block an-fieldset" disabled={published}>
          <legend>
            {translate('Odbiorcy')}
            {published && <small>{translate(' — po publikacji odbiorcy się nie zmieniają')}</small>}
          </legend>
          {options.loading && (
            <p class="footnote" role="status">
              {translate('Wczytywanie dostępnych odbiorców…')}
            </p>
          )}
          <LoadFailure small of={options} text={announcementErrorText(options.error)} />
          {offered && <AudienceFields draft={draft} onChange={onChange} options={offered} />}
          {offered && !published && <ReachLine reach={reach} leftOut={guestsLeftOut(draft, data)} />}
        </fieldset>
        <PlaceSection draft={draft} onChange={onChange} />
        <PublicationFields draft={draft} onChange={onChange} />
        <DraftPreview draft={draft} options={offered} />
      </div>
    </FormDialog>
  );
}

/**
 * A stored announcement is being edited whatever its kind; the kind matters only for a new one.
 */
function dialogTitle({ id, kind }: AnnouncementDraft): string {
  if (id) return translate('Edytuj ogłoszenie');
  return translate(kind === 'schedule_change' ? 'Ogłoszenie o zmianie w planie' : 'Nowe ogłoszenie');
}

/**
 * Publication is tested first, because a published draft also has the mode "publish" and would
 * otherwise offer to publish again.
 */
function submitLabel(draft: AnnouncementDraft, reach: ReachCount | null): string {
  if (isPublished(draft)) return translate('Zapisz zmiany');
  if (draft.mode === 'draft') return translate('Zapisz szkic');
  if (draft.mode === 'schedule') return translate('Zaplanuj publikację');
  // While the count runs, the numbers are those of the audience before.
  const people = reach?.loading ? 0 : reach?.numbers?.total;
  // Zero and an unknown count both leave the number out. Otherwise 1 gives "Opublikuj dla 1 osoby"
  // and 5 gives "Opublikuj dla 5 osób".
  if (!people) return translate('Opublikuj');
  return translate(people === 1 ? 'Opublikuj dla {0} osoby' : 'Opublikuj dla {0} osób', people);
}
