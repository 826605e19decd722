import { entryOf } from '../../../core/tables';
import { Button, classNames, Pill, type StatusLook, StatusPill } from '../../../ui';
import { text, translate } from '../../../ui/translation';
import { formatDateTimeShort } from '../centre/format';
import type { PlatformNotice } from './api';
import { noticeAudienceLabels, noticeSeverityLabels } from './notice';

const states: Record<string, StatusLook> = {
  active: { label: text('Aktywny'), tone: 'green' },
  scheduled: { label: text('Zaplanowany'), tone: 'gold' },
  expired: { label: text('Zakończony'), tone: 'purple' },
  withdrawn: { label: text('Wycofany'), tone: 'pink' },
};

interface Props {
  notice: PlatformNotice;
  busy: boolean;
  /** It asks whether the notice is really to be withdrawn. */
  confirming: boolean;
  onConfirming: (asks: boolean) => void;
  onWithdraw: () => void;
}

export function NoticeCard({ notice, busy, confirming, onConfirming, onWithdraw }: Props) {
  const { title, body, severity, audience, state, synthetic, visible_from, visible_to } = notice;
  return (
    <article aria-label={title} class={classNames('card pc-notice', entryOf(noticeSeverityLabels, severity)?.tone)}>
      <div class="pill-row">
        <StatusPill states={noticeSeverityLabels} status={severity} />
        <StatusPill states={states} status={state} otherTone="purple" />
        {synthetic && <Pill tone="gold">{translate('PRZYKŁAD')}</Pill>}
        <StatusPill states={noticeAudienceLabels} status={audience} />
      </div>
      <h3>{title}</h3>
      <p class="typed">{body}</p>
      <p class="footnote">
        {formatDateTimeShort(visible_from)} – {formatDateTimeShort(visible_to)}
      </p>
      {(state === 'active' || state === 'scheduled') && (
        // biome-ignore lint/a11y/useSemanticElements: it holds buttons, not fields
        <div class="line" role="group" aria-label={confirming ? translate('Potwierdź wycofanie komunikatu') : title}>
          {confirming && (
            <Button small danger disabled={busy} onClick={onWithdraw}>
              {translate('Potwierdź wycofanie')}
            </Button>
          )}
          {/* One button for both, so that it keeps the focus. */}
          <Button secondary small danger={!confirming} disabled={busy} onClick={() => onConfirming(!confirming)}>
            {translate(confirming ? 'Anuluj' : 'Wycofaj')}
          </Button>
        </div>
      )}
    </article>
  );
}
