/*
 * Shows the reported content in one of three states: not opened, gone, or loaded. It fetches
 * nothing itself; the parent loads through `onLoad` and passes the result back as `excerpt`. For
 * an announcement it also names the version on display and warns when that differs from the
 * reported one.
 */
import { Button, LinkButton } from '../../../../ui';
import { useLanguagePair } from '../../../../ui/translation';
import type { SafetyContentExcerpt, SafetyReportKind } from '../report';

interface Props {
  kind: SafetyReportKind;
  /** Nothing until it is opened; null when the content is gone. */
  excerpt: SafetyContentExcerpt | null | undefined;
  loading: boolean;
  disabled: boolean;
  onLoad: () => void;
}

/** The reported content, only on request: every opening goes into the audit log. */
export function Excerpt({ kind, excerpt, loading, disabled, onLoad }: Props) {
  const pair = useLanguagePair();
  // The strict comparison matters: null means that loading ended without content, and it must
  // reach the text below and the refresh link.
  if (excerpt === undefined) {
    return (
      <Button secondary icon="Eye" className="safety-alone" busy={loading} disabled={disabled} onClick={onLoad}>
        {pair('Otwórz fragment treści', 'Open content excerpt')}
      </Button>
    );
  }
  // Null leaves out the version line, as for messages and AI replies. A missing `reported_version`
  // counts as unchanged. With `content_version` 3 and `reported_version` 2 the warning appears.
  const version = kind === 'announcement' ? (excerpt?.content_version ?? null) : null;
  return (
    <div class="block">
      {excerpt ? (
        <blockquote class="safety-outcome">
          <b>{excerpt.subject || excerpt.provider}</b>
          <p>{excerpt.excerpt}</p>
        </blockquote>
      ) : (
        <p>{pair('Źródłowa treść jest niedostępna.', 'The original content is unavailable.')}</p>
      )}
      <LinkButton icon="RefreshCw" className="safety-alone" disabled={disabled} onClick={onLoad}>
        {pair('Odśwież fragment treści', 'Refresh content excerpt')}
      </LinkButton>
      {version !== null && (
        <p>
          {pair('Sprawdzana wersja ogłoszenia', 'Announcement version under review')}: {version}
          {(excerpt?.reported_version ?? version) !== version && (
            <b>
              {' · '}
              {pair(
                'Treść zmieniono po zgłoszeniu. Decyzja dotyczy otwartego podglądu.',
                'Content changed after reporting. The decision applies to the inspected version.',
              )}
            </b>
          )}
        </p>
      )}
    </div>
  );
}
