import type { ConsentChoices, MediaConsentKind } from '../records';
import { consentKinds } from '../words';

/** The four answers of a saved decision, without the rest of its record. */
export function choicesOf(consent: ConsentChoices): ConsentChoices {
  return Object.fromEntries(consentKinds.map(({ key }) => [key, !!consent[key]])) as ConsentChoices;
}

export const allowsPictures = (choices: ConsentChoices) =>
  choices.photos_internal || choices.photos_public || choices.video_recording;

/** A name can only stand beside a picture, so it goes with the last of them. */
export function withChoice(choices: ConsentChoices, kind: MediaConsentKind, granted: boolean): ConsentChoices {
  const next = { ...choices, [kind]: granted };
  return allowsPictures(next) ? next : { ...next, name_with_photo: false };
}
