import { useEffect, useRef } from 'preact/hooks';
import { type IconName, Notice, type Tone } from '../../../../ui';
import type { Finding } from './connection';

const looks = {
  success: { tone: 'green', icon: 'CircleCheck' },
  warning: { tone: 'amber', icon: 'AlertTriangle' },
  error: { tone: 'red', icon: 'CircleX' },
  info: { tone: 'muted', icon: 'Info' },
} satisfies Record<Finding['tone'], { tone: Tone; icon: IconName }>;

/** Comes into sight when it appears: in the dialog it ends a long form. */
export function IntegrationNotice({ tone, text }: Finding) {
  const place = useRef<HTMLDivElement>(null);
  useEffect(() => {
    place.current?.scrollIntoView({ block: 'nearest' });
  }, []);
  return (
    <div ref={place} class="int-finding">
      <Notice {...looks[tone]} live={tone === 'error' ? 'alert' : 'status'}>
        {text}
      </Notice>
    </div>
  );
}
