/*
 * Draws a person's photograph, or the initials when there is no address for one, over a gradient
 * picked from the id, and from the name when the id is empty.
 */
import { avatarInitials, avatarTone } from './avatar';

interface AvatarProps {
  name?: string | null;
  /** The record's id keeps a person's colour when the name changes. */
  id?: string | null;
  size?: number;
  ring?: boolean;
  photoUrl?: string | null;
}

export function Avatar({ name, id, size = 44, ring = false, photoUrl }: AvatarProps) {
  return (
    <span
      class={ring ? 'ov-avatar ring' : 'ov-avatar'}
      style={{ '--size': `${size}px`, '--tone': avatarTone(id || name) }}
      aria-hidden="true"
    >
      {photoUrl ? <img src={photoUrl} alt="" /> : avatarInitials(name)}
    </span>
  );
}
