import { useEffect } from 'preact/hooks';
import { errorCode, failureText, isOutdated } from '../../../../core/api';
import { raise } from '../../../../core/events';
import { useAction, useLoad, useMountedRef, useRequestKey } from '../../../../core/hooks';
import { amountLeft, type Invoice } from '../../../../core/records';
import { loadPaymentOptions, type PaymentProviderKey, startCheckout } from '../api';
import { openPaymentPage } from './payment-page';

/** Paying one charge online. The server is asked for nothing until the options are `wanted`. */
export function useCheckout(invoice: Invoice, wanted: boolean) {
  const options = useLoad(wanted ? () => loadPaymentOptions(invoice.id) : null, {
    key: `${invoice.id}:${invoice.version}`,
    onChange: 'keep',
  });
  const action = useAction();
  // One reference for every try, with whichever operator, so that a lost answer cannot become a second payment.
  const reference = useRequestKey();
  const isShown = useMountedRef();

  // The operator has told the server of a payment, and what is shown around this still knows nothing of it.
  const amount = options.data?.amount ?? Number.POSITIVE_INFINITY;
  const isBehind = amount < amountLeft(invoice);
  useEffect(() => {
    if (isBehind) raise('orva-outdated');
  }, [isBehind]);

  const checkOut = async (provider: PaymentProviderKey) => {
    try {
      const { state, url } = await startCheckout(invoice, provider, reference.current());
      await options.reload();
      // Whoever has gone on to something else is not torn away from it: the attempt waits to be finished.
      if (state === 'pending' && isShown.current) await openPaymentPage(url);
    } catch (failure) {
      if (errorCode(failure) === 'PAYMENT_PROVIDER_REJECTED') reference.renew();
      if (isOutdated(failure)) raise('orva-outdated');
      await options.reload();
      throw failure;
    }
  };

  const failure = action.busy ? undefined : (action.error ?? options.error);
  return {
    options: options.data,
    loading: options.loading,
    /** The operator whose checkout runs, or "resume", or "". */
    busy: action.busy,
    error: failureText(failure),
    clear: action.clear,
    pay: (provider: PaymentProviderKey) => action.run(() => checkOut(provider), { name: provider }),
    resume: (url: string | null | undefined) => action.run(() => openPaymentPage(url), { name: 'resume' }),
    refresh() {
      action.clear();
      void options.reload();
    },
  };
}
