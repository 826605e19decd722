/*
 * Edits a new or existing promotion campaign and offers its media card once it has an id. The form
 * holds what is typed, known holds the campaign as it was opened or last returned by a write, and
 * records holds the server's list. Comparing these decides which version accompanies the next
 * write.
 */
import { useState } from 'preact/hooks';
import { isAnswerLost, isHeld } from '../../../core/api';
import { type ScreenRecords, useForm, useReturned } from '../../../core/hooks';
import type { Promotion } from '../../../promotions';
import { Button, CheckField, SaveBar } from '../../../ui';
import { useLanguagePair } from '../../../ui/translation';
import { removeCampaignMedia, type StudioData, saveCampaign, uploadCampaignMedia } from './api';
import { CampaignFields } from './CampaignFields';
import { CampaignMediaCard } from './CampaignMediaCard';
import { contentOf, formOf, nextWeek } from './campaign';

interface Props {
  /** As it was chosen from the list, or a new one. */
  opened: Promotion;
  records: ScreenRecords<StudioData>;
  onSaved: (campaign: Promotion) => void;
}

export function CampaignEditor({ opened, records, onSaved }: Props) {
  const pick = useLanguagePair();
  const [known, setKnown] = useState(opened);
  const editor = useForm(() => formOf(opened), ['starts_at', 'ends_at']);
  // Kept outside the form, so it starts unticked with each mount and is not filled from the stored
  // campaign. It is sent with a save and also handed to the media card.
  const [rights, setRights] = useState(false);
  const [file, setFile] = useState<File>();
  const { form, change } = editor;

  // While the server holds what was opened or what is typed, there is nothing of anybody else's to write over: only an
  // unanswered change of one's own, maybe of the file, has moved the version.
  const stored = records.data?.campaigns.find((one) => one.id === known.id);
  // Say known has version 3 and the list has 4. If the stored content matches known or the form, 4
  // is sent; if it matches neither, 3 is still sent as the expected version, which lets the server
  // notice the difference.
  const isOwn = [formOf(known), form].some((one) => isHeld(contentOf(one), stored));
  const campaign = stored && isOwn ? stored : known;
  const { id, version } = campaign;
  // Only a campaign without an id gets a new week; the dates of a stored one are left alone.
  useReturned(() => {
    if (!id) editor.fill(nextWeek());
  });

  const save = (event: Event) => {
    event.preventDefault();
    void records.write(() => saveCampaign(id, { ...contentOf(form), expected_version: version, rights }), {
      name: 'save',
      // The form is filled again from the answer, so it shows what was stored. known has to move
      // too, or a later write could carry the old version while the list does not yet match.
      onSaved(saved) {
        setKnown(saved);
        change(formOf(saved));
        onSaved(saved);
      },
    });
  };
  const upload = (chosen: File) =>
    records.write(() => uploadCampaignMedia(campaign, chosen), {
      reloadIf: isAnswerLost,
      // The form is not touched, so unsaved text survives an upload. The chosen file is dropped
      // only on success, which keeps it ready for another try after a failure.
      onSaved(saved) {
        setKnown(saved);
        setFile(undefined);
      },
    });

  return (
    <>
      <form class="block" onSubmit={save}>
        <CampaignFields isNew={!id} editor={editor}>
          <CheckField
            required
            label={pick(
              'Mam prawa do publikacji materiału i sprawdziłem treść oraz adres docelowy.',
              'I have publishing rights and have reviewed the content and destination.',
            )}
            checked={rights}
            onValue={setRights}
          />
        </CampaignFields>
        <SaveBar state={form.title}>
          <Button icon="Check" busy={records.busy === 'save'}>
            {pick('Zapisz kampanię', 'Save campaign')}
          </Button>
        </SaveBar>
      </form>
      {id && (
        <CampaignMediaCard
          campaign={campaign}
          published={form.state === 'scheduled'}
          rights={rights}
          file={file}
          onFile={setFile}
          onUpload={upload}
          onRemove={() => records.write(() => removeCampaignMedia(campaign), { onSaved: setKnown })}
        />
      )}
    </>
  );
}
