/*
 * Lists the saved versions of the company profile as folds, in the order received, with the number
 * and time in the title and a few facts inside. The page loads the versions and passes them in.
 */
import { joinFacts } from '../../../core/facts';
import { formatDeviceDateTime } from '../../../core/time';
import { Card, Fold, QuietLine } from '../../../ui';
import { translate } from '../../../ui/translation';
import type { ProfileVersion } from './api';

/**
 * Undefined versions mean that nothing has arrived, which is not the same as an empty array: only
 * the latter gives the quiet line. `loading` counts only while there are no versions, so a list
 * already on screen is not replaced during a reload.
 */
export function ProfileHistory({ versions, loading }: { versions?: ProfileVersion[]; loading: boolean }) {
  return (
    <Card title={translate('Historia zmian profilu')} loading={loading && !versions}>
      {versions?.length === 0 ? (
        <QuietLine icon="History">{translate('Historia pojawi się po pierwszym zapisaniu danych firmy.')}</QuietLine>
      ) : (
        <ul class="rows">
          {versions?.map(({ version, created_at, data }) => (
            <li key={version}>
              <Fold title={joinFacts(translate('Wersja {0}', version), formatDeviceDateTime(created_at))}>
                <p>
                  {joinFacts(
                    data.legal_name || translate('Brak nazwy'),
                    data.city,
                    data.contact_email,
                    data.bank_account,
                  )}
                </p>
              </Fold>
            </li>
          ))}
        </ul>
      )}
    </Card>
  );
}
