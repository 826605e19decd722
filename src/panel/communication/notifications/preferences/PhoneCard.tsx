/*
 * Lets a person enter a phone number, request a one-time code for it and confirm the number with
 * that code. The two forms share one `operations` object: while any operation runs both buttons
 * are disabled, and a button looks busy only for its own kind. Confirming sends the code alone,
 * without the number. The pill at the top reads the `phone` prop, so it changes only when the
 * parent passes a new state.
 */
import { useState } from 'preact/hooks';
import { plainNumber } from '../../../../core/numbers';
import { Button, FormCard, Pill, TextField } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { type PhoneState, sendPhoneCode, verifyPhone } from './api';
import type { Operations } from './operations';

interface Props {
  phone: PhoneState;
  operations: Operations;
  /**
   * Awaited before the success text is returned, so 'verify' counts as running until it settles,
   * and a rejection here withholds that text.
   */
  onVerified: () => Promise<unknown>;
}

/**
 * Caps the field and gates the button: five characters keep it disabled, six enable it. Only the
 * length is checked, not whether they are digits.
 */
const codeLength = 6;

/** The number that text messages go to, confirmed by a code sent to it. */
export function PhoneCard({ phone, operations: { run, running }, onVerified }: Props) {
  const [number, setNumber] = useState('');
  const [code, setCode] = useState('');

  const sendCode = (event: Event) => {
    // Without this the browser would submit the form itself and reload the page.
    event.preventDefault();
    run('challenge', async () => {
      await sendPhoneCode(plainNumber(number));
      return translate('Kod wysłany. Jest ważny 10 minut.');
    });
  };
  const verify = (event: Event) => {
    event.preventDefault();
    run('verify', async () => {
      await verifyPhone(code);
      // Reached only when the code was accepted; after a rejection both entries stay for another
      // try.
      setCode('');
      setNumber('');
      await onVerified();
      return translate('Numer telefonu został potwierdzony.');
    });
  };

  return (
    <FormCard title={translate('Twój numer telefonu')}>
      <div class="card-body">
        <p>
          {phone.verified ? (
            <Pill tone="green">{translate('Potwierdzony {0}', phone.masked ?? '')}</Pill>
          ) : (
            <Pill tone="gold">{translate('Numer wymaga potwierdzenia')}</Pill>
          )}
        </p>
        <p class="footnote">
          {translate('Wyślemy jednorazowy kod. Numer jest przechowywany w zaszyfrowanej konfiguracji.')}
        </p>
        <div class="nc-phone">
          <form onSubmit={sendCode}>
            <TextField
              type="tel"
              autoComplete="tel"
              placeholder="+48…"
              label={translate('Numer z prefiksem kraju')}
              value={number}
              onValue={setNumber}
            />
            <Button secondary busy={running === 'challenge'} disabled={running !== '' || !number.trim()}>
              {translate('Wyślij kod')}
            </Button>
          </form>
          <form onSubmit={verify}>
            <TextField
              inputMode="numeric"
              autocomplete="one-time-code"
              maxLength={codeLength}
              label={translate('Kod z SMS')}
              disabled={running === 'verify'}
              value={code}
              onValue={setCode}
            />
            <Button secondary busy={running === 'verify'} disabled={running !== '' || code.length !== codeLength}>
              {translate('Potwierdź numer')}
            </Button>
          </form>
        </div>
      </div>
    </FormCard>
  );
}
