/*
 * Renders the finding of a connection check as a notice whose colour and icon follow its tone.
 */
import { type IconName, Notice, type Tone } from '../../../../ui';
import type { Finding } from './connection';

const looks = {
  success: { tone: 'green', icon: 'CircleCheck' },
  warning: { tone: 'amber', icon: 'AlertTriangle' },
  error: { tone: 'red', icon: 'CircleX' },
  info: { tone: 'muted', icon: 'Info' },
} satisfies Record<Finding['tone'], { tone: Tone; icon: IconName }>;

/**
 * An error is announced as an alert, the other tones as a status.
 */
export function IntegrationNotice({ tone, text }: Finding) {
  return (
    <Notice {...looks[tone]} live={tone === 'error' ? 'alert' : 'status'}>
      {text}
    </Notice>
  );
}
