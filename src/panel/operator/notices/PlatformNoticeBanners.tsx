/*
 * Shows the active platform notices as a stack of banners, asks for them again every five minutes
 * and draws nothing when there are none to show. The ids of dismissed notices live in component
 * state and are mirrored to visitStorage, from which the first render restores them.
 */
import { useState } from 'preact/hooks';
import { useLoad } from '../../../core/hooks';
import { visitStorage } from '../../../core/storage';
import { formatStamp } from '../../../core/time';
import { IconButton, Notice, type Tone } from '../../../ui';
import { translate } from '../../../ui/translation';
import { loadActiveNotices } from './api';

const hiddenKey = 'pc_hidden_notices';
const tones = { info: 'purple', warning: 'amber', critical: 'pink' } satisfies Record<string, Tone>;
const fiveMinutes = 300_000;

function storedHidden(): string[] {
  // Missing, malformed or oddly shaped storage must not break the panel. Text that does not parse,
  // or is not an array, counts as nothing hidden, and a stored ["a", 5] comes back as ["a"].
  try {
    const stored = JSON.parse(visitStorage.get(hiddenKey) ?? '[]');
    return Array.isArray(stored) ? stored.filter((id) => typeof id === 'string') : [];
  } catch {
    return [];
  }
}

/** News from the platform's operator above every section. What is critical cannot be put away. */
export function PlatformNoticeBanners() {
  const { data } = useLoad(loadActiveNotices, { key: 'notices', every: fiveMinutes });
  const [hidden, setHidden] = useState(storedHidden);
  // There is no data before the first answer, and the answer's type allows items to be absent;
  // both count as no notices.
  const notices = Array.isArray(data?.items) ? data.items : [];
  const shown = notices.filter(({ id, severity }) => severity === 'critical' || !hidden.includes(id));
  if (!shown.length) return null;

  const hide = (id: string) => {
    const next = [...hidden, id];
    setHidden(next);
    // Storage keeps the latest 20 ids while the state keeps them all. After 21 dismissals the
    // first notice stays hidden until the component mounts again, and then returns if it is still
    // active.
    visitStorage.set(hiddenKey, JSON.stringify(next.slice(-20)));
  };
  return (
    <section class="stack" aria-label={translate('Komunikaty platformy')}>
      {shown.map(({ id, title, body, severity, visible_to }) => (
        <Notice
          key={id}
          tone={tones[severity] ?? 'purple'}
          icon={severity === 'info' ? 'Info' : 'AlertTriangle'}
          live={severity === 'critical' ? 'alert' : 'status'}
          action={
            severity !== 'critical' && (
              <IconButton icon="X" label={`${translate('Ukryj komunikat: ')}${title}`} onClick={() => hide(id)} />
            )
          }
        >
          <b>{title}</b>
          <p style={{ whiteSpace: 'pre-line' }}>{body}</p>
          <small>
            {translate('Do ')}
            {formatStamp(visible_to)}
          </small>
        </Notice>
      ))}
    </section>
  );
}
