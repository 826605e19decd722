/*
 * Shows one partner key as a card with its status, hint, scopes, dates and the actions that its
 * status still allows. It keeps no state and sends nothing: the buttons report to the parent
 * through onRotate and onRevoke, and busy disables them.
 */
import { labelOf } from '../../../../core/labels';
import { formatStamp } from '../../../../core/time';
import {
  Button,
  Detail,
  LinkButton,
  Pill,
  RecordCard,
  RecordFoot,
  RecordHead,
  type StatusLook,
  StatusPill,
} from '../../../../ui';
import { text, translate } from '../../../../ui/translation';
import { partnerScopes } from '../contract';
import { formatPartnerStamp } from '../stamp';
import type { PartnerKey } from './api';

/**
 * Built when the module loads, so the labels are wrapped in text() and not translated here.
 */
const partnerKeyStatuses: Record<string, StatusLook> = {
  active: { label: text('Aktywny'), tone: 'green' },
  rotating: { label: text('Trwa wymiana'), tone: 'gold' },
  expired: { label: text('Wygasł'), tone: 'pink' },
  revoked: { label: text('Unieważniony'), tone: 'pink' },
};

interface Props {
  partnerKey: PartnerKey;
  busy: boolean;
  onRotate: () => void;
  onRevoke: () => void;
}

/**
 * The status picks the buttons: active offers rotate and revoke, rotating offers revoke alone and
 * adds the date until which the old key works, and expired or revoked offers neither.
 */
export function PartnerKeyCard({ partnerKey, busy, onRotate, onRevoke }: Props) {
  const { name, status, hint, scopes, created_at, last_used_at, expires_at, revoked_at } = partnerKey;
  // A rotating key is accepted until expires_at, so it counts as working: the card isn't marked as
  // ended, and the key can be revoked early. The narrower test for active below keeps it from
  // being rotated a second time.
  const works = status === 'active' || status === 'rotating';
  return (
    <RecordCard label={translate('Klucz ') + name} state={works ? undefined : 'ended'}>
      <RecordHead title={name} pill={<StatusPill states={partnerKeyStatuses} status={status} />} />
      <code class="code secret-hint">{hint}</code>
      <p class="pill-row pa-pills">
        {scopes.map((scope) => (
          <Pill key={scope} tone="muted">
            {labelOf(partnerScopes, scope)}
          </Pill>
        ))}
      </p>
      <dl class="record-facts">
        <Detail label={translate('Utworzony')}>{formatPartnerStamp(created_at)}</Detail>
        <Detail label={translate('Ostatnie użycie')}>
          {formatStamp(last_used_at) || translate('Jeszcze nie użyty')}
        </Detail>
        {status === 'rotating' && (
          <Detail label={translate('Stary klucz działa do')}>{formatPartnerStamp(expires_at)}</Detail>
        )}
        <Detail label={translate('Unieważniony')}>{formatStamp(revoked_at)}</Detail>
      </dl>
      <RecordFoot>
        {status === 'active' && (
          <Button type="button" secondary small icon="RotateCcw" disabled={busy} onClick={onRotate}>
            {translate('Wymień')}
          </Button>
        )}
        {works && (
          <LinkButton danger className="push" icon="Lock" disabled={busy} onClick={onRevoke}>
            {translate('Unieważnij')}
          </LinkButton>
        )}
      </RecordFoot>
    </RecordCard>
  );
}
