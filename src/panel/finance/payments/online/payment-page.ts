import { openExternal } from '../../../../core/device';
import { isNative } from '../../../../core/platform';
import { checkoutHosts } from '../../../../core/settings';
import { translate } from '../../../../ui/translation';

/** The address as it was parsed, when it is a payment operator's own; else null. */
function checkoutAddress(address: string | null | undefined): string | null {
  try {
    const { protocol, hostname, username, password, href } = new URL(address ?? '');
    return protocol === 'https:' && checkoutHosts.includes(hostname) && !username && !password ? href : null;
  } catch {
    return null;
  }
}

/** Takes the payer to the operator: in the in-app browser on the phone, in this very page in a browser. */
export async function openPaymentPage(address: string | null | undefined): Promise<void> {
  const url = checkoutAddress(address);
  if (!url) throw new Error(translate('Nieprawidłowy adres operatora płatności'));
  if (isNative) await openExternal(url);
  else window.location.assign(url);
}
