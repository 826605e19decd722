/*
 * Takes a statement file, refuses it early or sends it to the server, and shows what came of it. A
 * file goes from `DropZone` to `upload`, which checks it, uploads it, keeps the answer for the
 * result box and then hands the same answer to the parent. Refusals and failed uploads both end up
 * in `action.error`, so there is a single red notice for them.
 */
import { useState } from 'preact/hooks';
import { errorText } from '../../../../core/api';
import { useAction } from '../../../../core/hooks';
import { Detail, Icon, Notice, PanelSectionTitle, SumList } from '../../../../ui';
import { polishForm, translate } from '../../../../ui/translation';
import { type UploadAnswer, type UploadSummary, uploadBankStatement } from '../api';
import { bankAndFormat, periodLabel } from '../labels';
import { DropZone } from './DropZone';
import { defaultFileLimit, fileRefusal } from './upload';

interface Props {
  /** The server's, in bytes. */
  limit: number | null | undefined;
  /**
   * Awaited inside the upload action, so the action is not over until the parent has finished. If
   * it rejects, the run fails as a failed upload would, though the answer has been stored by then.
   */
  onUploaded: (answer: UploadAnswer) => Promise<void>;
}

export function UploadCard({ limit: given, onUploaded }: Props) {
  // `||` and not `??`: a limit of 0 also falls back to the default of 3 MB, where it would
  // otherwise refuse any file with content.
  const limit = given || defaultFileLimit;
  const action = useAction();
  const [answer, setAnswer] = useState<UploadAnswer>();
  // An answer may come without `summary`; the figures of the import it names then take its place.
  const summary = answer?.summary ?? answer?.import;

  const upload = (file: File) =>
    action.run(async () => {
      // Clears the result of the previous file first, so that a refusal or failure does not appear
      // next to an older success.
      setAnswer(undefined);
      const refusal = fileRefusal(file, limit);
      // Thrown rather than returned, so a local refusal takes the same way to the notice as an
      // error from the server, and nothing is sent.
      if (refusal) throw new Error(refusal);
      const answer = await uploadBankStatement(file);
      // Stored before the parent is called, so the result does not depend on how long `onUploaded`
      // takes or whether it succeeds.
      setAnswer(answer);
      await onUploaded(answer);
    });

  // `repeated` needs both an answer without its own `summary` and the `already_imported` flag.
  // With a `summary` present, the counts of new transfers decide the message instead.
  return (
    <section class="card pad block bi-upload" data-form>
      <PanelSectionTitle title={translate('Wgraj wyciąg')} />
      <DropZone limit={limit} busy={!!action.busy} onFile={upload} />
      <ul class="pill-row bi-formats" aria-label={translate('Obsługiwane formaty')}>
        {['mBank', 'PKO BP', 'ING', 'Santander', 'Pekao', 'MT940', translate('inne CSV')].map((name) => (
          <li key={name} class="pill muted">
            {name}
          </li>
        ))}
      </ul>
      {action.error !== undefined && (
        <Notice tone="red" live="alert">
          {errorText(action.error, translate('Nie udało się wczytać pliku.'))}
        </Notice>
      )}
      {summary && <UploadResult summary={summary} repeated={!answer?.summary && !!answer?.already_imported} />}
      <details class="bi-help">
        <summary class="grow-target">
          {translate('Jak pobrać wyciąg z banku?')}
          <Icon name="ChevronDown" size={16} />
        </summary>
        <p class="footnote">
          {translate(
            'W bankowości internetowej otwórz historię rachunku, wybierz okres i eksport do CSV lub MT940 (czasem „Eksport operacji” albo „Pobierz historię”). PDF nie zawiera danych do automatycznego rozliczenia.',
          )}
        </p>
        <p class="footnote">
          {translate(
            'Wgrywaj wyciągi nawet z nakładającymi się okresami — te same przelewy nie zostaną dodane drugi raz.',
          )}
        </p>
      </details>
    </section>
  );
}

/**
 * The message is chosen in order: a repeated file first, then new transfers, then none. With
 * `added` at 3 the green notice counts them; at 0 or missing, it says that the system has them
 * already. In the list below, the totals show 0, while duplicates and skipped operations pass null
 * for 0.
 */
function UploadResult({ summary, repeated }: { summary: UploadSummary; repeated: boolean }) {
  const added = summary.added ?? 0;
  return (
    <div class="bi-upload-result" role="status">
      {repeated ? (
        <Notice>{translate('Ten plik był już wgrany — otwieramy wcześniejszy import.')}</Notice>
      ) : added > 0 ? (
        <Notice tone="green" icon="CircleCheckBig">
          {translate(
            polishForm(added, 'Dodano {0} nowy wpływ', 'Dodano {0} nowe wpływy', 'Dodano {0} nowych wpływów'),
            added,
          )}
        </Notice>
      ) : (
        <Notice icon="Copy">{translate('Wszystkie wpływy z tego pliku są już w systemie.')}</Notice>
      )}
      <SumList>
        <Detail label={translate('Bank i format')}>{bankAndFormat(summary)}</Detail>
        <Detail label={translate('Okres')}>{periodLabel(summary) || '—'}</Detail>
        <Detail label={translate('Operacje w pliku')}>{summary.total ?? 0}</Detail>
        <Detail label={translate('Wpływy')}>{summary.incoming ?? 0}</Detail>
        <Detail label={translate('Już zaimportowane')}>{summary.duplicates || null}</Detail>
        <Detail label={translate('Pominięte (wydatki, blokady)')}>{summary.skipped || null}</Detail>
      </SumList>
    </div>
  );
}
