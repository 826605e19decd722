import { errorCode } from '../../../../core/api';
import { LinkButton } from '../../../../ui';
import { translate } from '../../../../ui/translation';

const lacksConsent = ['AI_CONSENT_REQUIRED', 'AI_ADULTS_ONLY'];
const uncertain = ['AI_RESULT_UNKNOWN', 'AI_REQUEST_UNCERTAIN'];
/** After these the request's key is spent. After any other failure the same request may be sent again. */
const closed = [...uncertain, 'AI_REJECTED', 'AI_REQUEST_CLOSED', 'AI_EMPTY_REPLY', 'PROVIDER_RATE_LIMITED'];

interface Props {
  failure: unknown;
  inCloud: boolean;
  onNewRequest: () => void;
  /** While the studio's records could not be loaded. */
  onReload?: () => void;
}

/** The way out of a failure, beside its message. */
export function Remedy({ failure, inCloud, onNewRequest, onReload }: Props) {
  const code = errorCode(failure);
  if (lacksConsent.includes(code)) return <LinkButton href="/panel/konto">{translate('Dokumenty i zgody')}</LinkButton>;
  if (inCloud && closed.includes(code)) {
    return (
      <LinkButton onClick={onNewRequest}>
        {translate(
          uncertain.includes(code)
            ? 'Przygotuj nowe zapytanie (poprzednia próba może zostać rozliczona)'
            : 'Przygotuj nowe zapytanie',
        )}
      </LinkButton>
    );
  }
  return onReload ? <LinkButton onClick={onReload}>{translate('Odśwież')}</LinkButton> : null;
}
