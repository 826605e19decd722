/*
 * Offers a link that opens a dialog where a pasted message is checked for warning signs. The text
 * and the result stay in component state, and the check is a direct call to `detectMessageRisks`,
 * made on submit and not while typing. Closing unmounts the dialog, so the next opening starts
 * empty.
 */
import { useEffect, useRef, useState } from 'preact/hooks';
import { bringIntoView, FormDialog, Icon, LinkButton, TextAreaField } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { RiskSignalList } from './RiskSignalList';
import { detectMessageRisks, examinedLength, type MessageRiskSignal } from './risks';

/** Examines a pasted message, such as an SMS, on this device. */
export function MessageSafetyCheck({ canViewPayments = false }: { canViewPayments?: boolean }) {
  const [open, setOpen] = useState(false);
  return (
    <>
      <LinkButton quiet icon="ShieldCheck" className="payment-safety-trigger" onClick={() => setOpen(true)}>
        {translate('Sprawdź wiadomość')}
      </LinkButton>
      {open && <CheckDialog canViewPayments={canViewPayments} onClose={() => setOpen(false)} />}
    </>
  );
}

interface DialogProps {
  canViewPayments: boolean;
  onClose: () => void;
}

function CheckDialog(props: DialogProps) {
  const [pasted, setPasted] = useState('');
  // Undefined means not checked yet, and an empty array means checked with nothing found. Only the
  // latter shows the result panel with its neutral text.
  const [signals, setSignals] = useState<MessageRiskSignal[]>();
  // Drops the result with each edit, so that a verdict never stands beside text it was not made
  // for.
  const change = (value: string) => {
    setPasted(value);
    setSignals(undefined);
  };
  return (
    <FormDialog
      narrow
      title={translate('Sprawdź prośbę o płatność lub kod')}
      submitLabel={translate('Sprawdź sygnały ostrzegawcze')}
      submitDisabled={!pasted.trim()}
      onSubmit={() => setSignals(detectMessageRisks(pasted))}
      onClose={props.onClose}
    >
      <div class="payment-safety-form">
        <p>
          {translate(
            'Wklej treść podejrzanej wiadomości. Sprawdzamy ją na tym urządzeniu, bez AI i bez otwierania linków.',
          )}
        </p>
        <TextAreaField
          label={translate('Treść do sprawdzenia')}
          required
          rows={5}
          maxLength={examinedLength}
          autocomplete="off"
          spellcheck={false}
          value={pasted}
          onValue={change}
        />
        {signals && <CheckResult signals={signals} {...props} />}
      </div>
    </FormDialog>
  );
}

/**
 * Even without signals the note about the sender's identity stays, because an empty result proves
 * nothing. The payments link also closes the dialog, which would otherwise remain over the page it
 * leads to.
 */
function CheckResult({ signals, canViewPayments, onClose }: DialogProps & { signals: MessageRiskSignal[] }) {
  const result = useRef<HTMLDivElement>(null);
  // On a phone it would appear below the dialog's edge.
  useEffect(() => bringIntoView(result.current), []);
  const warned = signals.length > 0;
  return (
    <div ref={result} class={`payment-safety-result ${warned ? 'amber' : 'muted'}`} role="status">
      <b>
        <Icon name={warned ? 'ShieldAlert' : 'Info'} size={18} />
        {translate(warned ? 'Znaleziono sygnały ostrzegawcze' : 'Reguły nie znalazły sygnałów ostrzegawczych')}
      </b>
      {warned && <RiskSignalList signals={signals} />}
      <p>
        {translate(
          'Wynik nie potwierdza tożsamości nadawcy. Należność sprawdź w aplikacji, a zmianę rachunku potwierdź z organizatorem znanym kanałem.',
        )}
      </p>
      {canViewPayments && (
        <LinkButton href="/panel/platnosci" onClick={onClose}>
          {translate('Otwórz swoje należności')}
        </LinkButton>
      )}
    </div>
  );
}
