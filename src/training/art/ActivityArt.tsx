import { type ArtTone, artFamilyResolver, artFamilyTones, artTones, isArtFamily } from './art-families';
import { artIllustrations } from './art-illustrations';
import { artBackdrop } from './art-shapes';
import './art.css';

export interface ActivityArtProps {
  /** A key of the scenes; anything else is passed over in favour of the name. */
  family?: string;
  /** What the activity is called, in Polish or English. */
  name?: string;
  /** The theme of the activity's photograph, for a name that says nothing. */
  hint?: string;
  tone?: string;
  /** Read out; without it the picture is decoration. */
  title?: string;
  className?: string;
}

/** A small scene for an activity that has no picture of its own. It fills the box that the caller gives it. */
export function ActivityArt({ family, name, hint, tone, title, className }: ActivityArtProps) {
  const scene = isArtFamily(family) ? family : artFamilyResolver(name, hint);
  const shownTone = artTones.includes(tone as ArtTone) ? tone : artFamilyTones[scene];
  return (
    <svg
      xmlns="http://www.w3.org/2000/svg"
      viewBox="0 0 320 160"
      preserveAspectRatio="xMidYMid slice"
      class={['ov-art', `tone-${shownTone}`, className].filter(Boolean).join(' ')}
      data-family={scene}
      role={title ? 'img' : undefined}
      aria-label={title || undefined}
      aria-hidden={title ? undefined : true}
      focusable={title ? undefined : 'false'}
    >
      {artBackdrop()}
      {artIllustrations[scene]()}
    </svg>
  );
}
