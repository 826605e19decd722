import type { ComponentChildren } from 'preact';
import { errorText, failureText } from '../../../core/api';
import type { ScreenRecords } from '../../../core/hooks';
import { ErrorState, LoadFailure, LoadingState, ScreenOutcome } from '../../../ui';
import { translate } from '../../../ui/translation';

/** What became of a tab's last write. A failed read is told by `EngagementView`. */
export function EngagementFeedback<Data>({ records }: { records: ScreenRecords<Data> }) {
  const { refusal, notice, busy } = records;
  return <ScreenOutcome error={failureText(refusal)} notice={notice} busy={!!busy} />;
}

interface Props<Data> {
  records: ScreenRecords<Data>;
  loadingText?: string;
  /** For a failure without a message of its own. */
  failureText?: string;
  /** For an answer without content. */
  missingText?: string;
  children: (data: NonNullable<Data>) => ComponentChildren;
}

/** A tab's records once they are read. */
export function EngagementView<Data>({
  records: { data, loading, loadFailure, reload },
  loadingText = translate('Ładowanie danych…'),
  failureText = translate('Nie udało się pobrać danych'),
  missingText = translate('Brak danych'),
  children,
}: Props<Data>) {
  if (data === undefined && loading) return <LoadingState label={loadingText} />;
  const text = errorText(loadFailure, failureText);
  return (
    <>
      <LoadFailure of={{ data, error: loadFailure, loading, reload }} text={text} />
      {data ? children(data) : loadFailure === undefined && <ErrorState text={missingText} onRetry={reload} />}
    </>
  );
}
