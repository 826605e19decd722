/*
 * Shows the outcome of the last bank writes as up to two notices, one for a settlement and one for
 * skipping or restoring a transfer. The state lives in `writes`; here it is only read, and the
 * close buttons call back into it. A settlement goes through `resultOf` together with the loaded
 * transfers, and the result picks headline, tone and live role. Failures turn a notice red and
 * announce it as an alert.
 */
import { useRef } from 'preact/hooks';
import { errorText } from '../../../../core/api';
import { classNames, IconButton, Notice, useIsNews, useKeptFocus } from '../../../../ui';
import { polishForm, translate } from '../../../../ui/translation';
import type { BankTransaction } from '../api';
import { resultOf, type SettlementResult } from './result';
import type { BankWrites } from './writes';

interface Props {
  writes: BankWrites;
  /** As the server has them now; none while they cannot be loaded. */
  transfers: readonly BankTransaction[] | null | undefined;
}

/** What became of the last writes. It follows the list for a moment, and a failure until it is closed. */
export function WriteNotices({ writes, transfers }: Props) {
  const { settlement, information, busy } = writes;
  // Worked out anew at each render, so after a lost answer the headline can go from "unknown" to a
  // number once newer transfers come in.
  const result = settlement && resultOf(settlement, transfers);
  const isRefused = information?.error !== undefined;
  const hasFailure = isRefused || !!result?.failures.length;

  const place = useRef<HTMLDivElement>(null);
  useKeptFocus(place, busy);
  // Information goes first because it is the later of the two when both stand: settling clears
  // both notices before it starts, while skipping or restoring leaves an old settlement in place.
  const isNews = useIsNews(information ?? settlement, busy);

  return (
    <div ref={place} class={classNames('outcome bi-notices', (isNews || hasFailure) && 'is-news')} tabIndex={-1}>
      {result && <ResultNotice result={result} onClose={writes.closeSettlement} />}
      {information && (
        <Notice
          icon="Info"
          tone={isRefused ? 'red' : 'blue'}
          live={isRefused ? 'alert' : 'status'}
          action={<CloseNotice onClose={writes.closeInformation} />}
        >
          {errorText(information.error, translate(information.text))}
        </Notice>
      )}
    </div>
  );
}

function CloseNotice({ onClose }: { onClose: () => void }) {
  return <IconButton icon="X" label={translate('Zamknij komunikat')} onClick={onClose} />;
}

/**
 * Null must be told apart from 0: null means nobody knows yet, 0 that nothing was booked. Polish
 * needs three forms after that: 1 przelew, 2 przelewy, 5 przelewów.
 */
function headline(settled: number | null): string {
  if (settled === null) return translate('Nie wiadomo jeszcze, czy przelewy zostały rozliczone');
  if (settled === 0) return translate('Nic nie zostało rozliczone');
  return translate(
    polishForm(settled, 'Rozliczono {0} przelew', 'Rozliczono {0} przelewy', 'Rozliczono {0} przelewów'),
    settled,
  );
}

/**
 * A partial success shows both sides: with 3 settled and 1 refused the notice is red, yet it still
 * says that the payments are in the ledger. That sentence is left out for 0 and for null.
 */
function ResultNotice({ result: { settled, failures }, onClose }: { result: SettlementResult; onClose: () => void }) {
  const failed = failures.length > 0;
  return (
    <Notice
      tone={failed ? 'red' : 'green'}
      icon={failed ? 'CircleAlert' : 'CircleCheckBig'}
      live={failed ? 'alert' : 'status'}
      action={<CloseNotice onClose={onClose} />}
    >
      <b>{headline(settled)}</b>
      {!!settled && <p>{translate('Wpłaty są w księdze, a rodziny widzą je w swoich płatnościach.')}</p>}
      {failures.map(({ label, message }, place) => (
        <p key={place}>
          <b>{label}</b>: {message}
        </p>
      ))}
    </Notice>
  );
}
