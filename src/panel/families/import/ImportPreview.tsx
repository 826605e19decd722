/*
 * Shows what the server's check found before an import: the correct rows, the faulty ones with
 * their messages, and the button that confirms. It keeps no state of its own; the parent holds the
 * skip choice and the busy flag and hears of changes through callbacks. While there are errors,
 * the button stays disabled until the user agrees to skip the faulty rows.
 */
import { Button, CheckField, Pill } from '../../../ui';
import { plural, translate, translateServerMessage } from '../../../ui/translation';
import type { ParticipantImportPreview } from './api';

interface Props {
  preview: ParticipantImportPreview;
  skipErrors: boolean;
  onSkipErrors: (skip: boolean) => void;
  busy: boolean;
  onConfirm: () => void;
}

/**
 * The limits shorten the lists on screen and nothing else: the numbers in the headings come from
 * the full data.
 */
const mostRows = 10;
/**
 * With 18 errors, 15 are listed and a last line tells of 3 more; with exactly 15 that line is left
 * out.
 */
const mostErrors = 15;

export function ImportPreview({ preview, skipErrors, onSkipErrors, busy, onConfirm }: Props) {
  // The server may send null or leave a list out; both read as empty here, so the lengths below
  // can be taken without a check.
  const valid = preview.valid ?? [];
  const errors = preview.errors ?? [];
  return (
    <div class="imp-preview">
      <div class="side-by-side">
        <div class="imp-list">
          <header>
            <h3>{translate('Podgląd ({0})', plural(preview.count, 'wiersz', 'wiersze', 'wierszy'))}</h3>
            <Pill tone="green">{translate('Poprawne: {0}', valid.length)}</Pill>
          </header>
          <ul class="rows">
            {valid.slice(0, mostRows).map(({ name, birth_date }, place) => (
              <li key={place}>
                <b>{name}</b>
                <time>{birth_date}</time>
              </li>
            ))}
          </ul>
        </div>
        {errors.length > 0 && (
          <div class="imp-list is-errors">
            <header>
              <h3>{translate('Błędy: {0}', errors.length)}</h3>
            </header>
            <ul class="rows">
              {errors.slice(0, mostErrors).map(({ row, message }, place) => (
                <li key={place}>{translate('Wiersz {0}: {1}', row, translateServerMessage(message))}</li>
              ))}
              {errors.length > mostErrors && <li>{translate('i {0} więcej', errors.length - mostErrors)}</li>}
            </ul>
            <CheckField label={translate('Pomiń niepoprawne wiersze')} checked={skipErrors} onValue={onSkipErrors} />
          </div>
        )}
      </div>
      <p class="footnote">
        {translate(
          'Istniejący uczestnicy o tym samym imieniu i dacie urodzenia zostaną pominięci. Ponowienie tego samego pliku nie tworzy duplikatów.',
        )}
      </p>
      <Button type="button" icon="Check" busy={busy} disabled={errors.length > 0 && !skipErrors} onClick={onConfirm}>
        {translate('Potwierdź import')}
      </Button>
    </div>
  );
}
