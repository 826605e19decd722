/*
 * Shows the image or film stored for a campaign and lets the operator pick, upload or remove one.
 * The chosen file and the rights and published flags belong to the parent, so the card keeps no
 * state of its own beyond a handle on the file input. Picking a file merely reports it through
 * onFile; sending it takes a second step, the upload button, which hands the same file to
 * onUpload.
 */
import { useEffect, useRef } from 'preact/hooks';
import { useObjectUrl } from '../../../core/hooks';
import { isFilm, type Promotion } from '../../../promotions';
import { Button, Card, Field } from '../../../ui';
import { useLanguagePair } from '../../../ui/translation';
import { fetchCampaignMedia } from './api';

interface Props {
  campaign: Promotion;
  /** Saved or not, the form says that viewers see it. */
  published: boolean;
  /** The declaration of rights is ticked. */
  rights: boolean;
  file: File | undefined;
  onFile: (file: File | undefined) => void;
  onUpload: (file: File) => void;
  onRemove: () => void;
}

export function CampaignMediaCard({ campaign, published, rights, file, onFile, onUpload, onRemove }: Props) {
  const pick = useLanguagePair();
  const { id, version, media_type, title } = campaign;
  // Without a media_type there is nothing to fetch, so null takes the loader's place. The version
  // belongs in the key because a PNG put in place of another PNG leaves the id and the media type
  // as they were.
  const { url } = useObjectUrl(media_type ? (signal) => fetchCampaignMedia(id, signal) : null, {
    key: `${id} ${media_type} ${version}`,
  });
  const input = useRef<HTMLInputElement>(null);
  // A script can empty a file input but not set it to a path, so it follows the parent's state in
  // this one direction. Without the reset it would go on showing a file that the parent has
  // dropped, and picking that file again would fire no change event.
  useEffect(() => {
    if (!file && input.current) input.current.value = '';
  }, [file]);

  return (
    <Card padded className="cmp-media" title={pick('Zdjęcie lub film', 'Image or video')}>
      {url &&
        (isFilm(campaign) ? (
          // biome-ignore lint/a11y/useMediaCaption: a campaign is one file, without a track of captions
          <video src={url} controls playsInline preload="metadata" aria-label={title} />
        ) : (
          <img src={url} alt={title} />
        ))}
      <Field
        label={pick('Wybierz plik', 'Choose file')}
        hint={pick(
          'PNG do 2 MB lub MP4 do 8 MB. Przed wymianą pliku zapisz kampanię jako wstrzymaną.',
          'PNG up to 2 MB or MP4 up to 8 MB. Save as paused before replacing published media.',
        )}
      >
        {(control) => (
          <input
            {...control}
            ref={input}
            type="file"
            class="file-input"
            accept="image/png,video/mp4"
            onChange={(event) => onFile(event.currentTarget.files?.[0])}
          />
        )}
      </Field>
      <div class="cmp-line">
        <Button
          type="button"
          secondary
          icon="Upload"
          disabled={!file || !rights || published}
          onClick={() => file && onUpload(file)}
        >
          {pick('Wgraj materiał', 'Upload media')}
        </Button>
        {media_type && (
          <Button type="button" secondary danger disabled={published} onClick={onRemove}>
            {pick('Usuń materiał', 'Remove media')}
          </Button>
        )}
      </div>
    </Card>
  );
}
