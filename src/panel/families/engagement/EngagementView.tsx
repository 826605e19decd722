import type { ComponentChildren } from 'preact';
import { errorText } from '../../../core/api';
import type { ScreenRecords } from '../../../core/hooks';
import { ErrorState, LoadingState, ScreenOutcome } from '../../../ui';
import { translate } from '../../../ui/translation';

/** What became of a tab's last write. A failed read is told by `EngagementView`. */
export function EngagementFeedback<Data>({ records }: { records: ScreenRecords<Data> }) {
  const { error, failure, loadFailure, notice, busy } = records;
  return <ScreenOutcome error={failure === loadFailure ? '' : error} notice={notice} busy={!!busy} />;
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

/** A tab's records once they are read. What a failed read has left outdated is not offered for decisions. */
export function EngagementView<Data>({
  records: { data, loading, loadFailure, reload },
  loadingText = translate('Ładowanie danych…'),
  failureText = translate('Nie udało się pobrać danych'),
  missingText = translate('Brak danych'),
  children,
}: Props<Data>) {
  if (loading) return <LoadingState label={loadingText} />;
  if (loadFailure) return <ErrorState text={errorText(loadFailure, failureText)} onRetry={reload} />;
  return data ? children(data) : <ErrorState text={missingText} onRetry={reload} />;
}
