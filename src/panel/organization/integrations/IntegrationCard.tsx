/*
 * Shows one integration as a card with its status, a button that opens its settings and a link
 * that tests its connection. It keeps no state: the parent passes `busy` and handles both clicks.
 */
import { Button, Icon, LinkButton, Pill, RecordCard, RecordFoot, RecordHead } from '../../../ui';
import { translate } from '../../../ui/translation';
import type { IntegrationSetting } from './api';
import { serviceLook, serviceStatus } from './services';

interface Props {
  item: IntegrationSetting;
  /** The key of the integration that is being tested, or "". */
  busy: string;
  onConfigure: () => void;
  onTest: () => void;
}

/**
 * `busy` speaks for the whole list: when it is 'a', card 'a' shows progress and card 'b' is merely
 * disabled, so no second test can be started meanwhile.
 */
export function IntegrationCard({ item: { key, status }, busy, onConfigure, onTest }: Props) {
  const { title, icon } = serviceLook(key);
  return (
    <RecordCard label={title}>
      <RecordHead lead={<Icon name={icon} />} title={title} />
      <p>
        <Pill tone={status === 'configured_unverified' ? 'gold' : 'purple'}>{serviceStatus(status)}</Pill>
      </p>
      <p class="footnote">{translate('Połącz własne konto dostawcy i sprawdź połączenie.')}</p>
      <RecordFoot>
        <Button type="button" secondary small icon="Settings" onClick={onConfigure}>
          {translate('Konfiguruj')}
        </Button>
        <LinkButton className="push" busy={busy === key} disabled={!!busy} onClick={onTest}>
          {translate('Sprawdź połączenie ')}
          <Icon name="ArrowRight" size={16} />
        </LinkButton>
      </RecordFoot>
    </RecordCard>
  );
}
