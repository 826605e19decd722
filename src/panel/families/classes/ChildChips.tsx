/*
 * Draws children as small avatars with names worded by `nameInFamily` against the whole family,
 * and nothing for an empty list.
 */
import { nameInFamily } from '../../../core/records';
import { Avatar } from '../../../ui';

interface Child {
  id: string;
  name: string;
}

export function ChildChips({ kids, family }: { kids: readonly Child[]; family: readonly Child[] }) {
  if (!kids.length) return null;
  return (
    <span class="kids">
      {kids.map(({ id, name }) => (
        <span key={id}>
          <Avatar size={22} name={name || '?'} id={id} />
          {nameInFamily(name, family)}
        </span>
      ))}
    </span>
  );
}
