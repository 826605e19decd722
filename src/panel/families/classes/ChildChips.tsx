import { firstName } from '../../../core/records';
import { Avatar } from '../../../ui';

export function ChildChips({ kids }: { kids: readonly { id: string; name: string }[] }) {
  if (!kids.length) return null;
  return (
    <span class="kids">
      {kids.map(({ id, name }) => (
        <span key={id}>
          <Avatar size={22} name={name || '?'} id={id} />
          {firstName(name)}
        </span>
      ))}
    </span>
  );
}
