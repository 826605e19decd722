/*
 * Collects the note and the confirmation that go with a verdict on a guardian request, and hands
 * them to `onDecide`. Both live in this component alone, so they last as long as it stays mounted;
 * saving, the busy state and the error belong to the parent.
 */
import { useState } from 'preact/hooks';
import { Button, CheckField, ErrorNote, Notice, TextAreaField } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import type { Verdict } from '../api';

interface Props {
  /** A dispute, which this person may not decide. */
  locked: boolean;
  busy: boolean;
  error: string;
  onDecide: (verdict: Verdict) => void;
}

/**
 * Serves both the field's `minLength` and the check on the buttons, so the two cannot drift apart.
 */
const shortestNote = 3;

export function DecisionForm({ locked, busy, error, onDecide }: Props) {
  const [note, setNote] = useState('');
  const [verified, setVerified] = useState(false);
  // Shared by both buttons; approving also needs the confirmation ticked, while rejecting does
  // not. Spaces at the ends do not count: " ok " trims to 2 characters and is too short, "abc" is
  // enough. The note itself is passed on untrimmed.
  const mayDecide = !busy && !locked && note.trim().length >= shortestNote;
  return (
    <div class="block fs-decision" data-form>
      {locked && (
        <Notice tone="amber" icon="Lock">
          {translate('To sprawa sporna — rozpatruje ją wyłącznie administrator lub kierownik organizatora.')}
        </Notice>
      )}
      <TextAreaField
        label={translate('Notatka z weryfikacji (wymagana)')}
        minLength={shortestNote}
        maxLength={1000}
        placeholder={translate(
          'Np. okazano dokument tożsamości, potwierdzono telefonicznie. Nie wpisuj numerów dokumentów.',
        )}
        value={note}
        onValue={setNote}
      />
      <CheckField
        label={translate('Zweryfikowałem(-am) tożsamość i uprawnienia osób, których dotyczy wniosek.')}
        checked={verified}
        onValue={setVerified}
      />
      <ErrorNote>{error}</ErrorNote>
      <div class="row-actions">
        <Button
          type="button"
          icon="Check"
          disabled={!mayDecide || !verified}
          onClick={() => onDecide({ decision: 'approve', note, verified })}
        >
          {translate('Zatwierdź')}
        </Button>
        <Button
          type="button"
          secondary
          danger
          disabled={!mayDecide}
          onClick={() => onDecide({ decision: 'reject', note })}
        >
          {translate('Odrzuć')}
        </Button>
      </div>
    </div>
  );
}
