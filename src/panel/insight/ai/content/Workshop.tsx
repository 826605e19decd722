/*
 * Shows the current content draft for editing, copying and turning into a proposal, or an empty
 * state while there is none. The draft belongs to the caller: each keystroke sends a complete new
 * draft through `onDraft`, and the text shown is what comes back as a prop. Only the state of the
 * copy action is kept here.
 */
import { useLayoutEffect } from 'preact/hooks';
import { ApiError, failureText } from '../../../../core/api';
import { useAction } from '../../../../core/hooks';
import { Button, Card, EmptyState, Pill, ScreenOutcome, TextAreaField, TextField } from '../../../../ui';
import { text, translate } from '../../../../ui/translation';
import type { ProposalDraft } from '../api';
import { contentProposal } from '../proposals/drafts';
import type { ContentDraft } from './api';

interface Props {
  draft: ContentDraft | undefined;
  /**
   * Passed to `contentProposal`, where it decides whether a checklist may be proposed.
   */
  admin: boolean;
  /**
   * Holds back proposing only; editing and copying stay available.
   */
  busy: boolean;
  onDraft: (draft: ContentDraft) => void;
  onPropose: (proposal: ProposalDraft) => void;
}

/**
 * Any clipboard failure ends as one message asking the person to copy by hand. That covers a
 * refused permission and also a page without `navigator.clipboard`, since reading it happens
 * inside the try.
 */
async function copyDraft(body: string): Promise<void> {
  try {
    await navigator.clipboard.writeText(body);
  } catch {
    throw new ApiError(text('Zaznacz i skopiuj tekst z pola projektu.'));
  }
}

/**
 * The editor is a separate component so that its hooks run only when a draft exists. When the
 * draft goes away, the copy state goes with it.
 */
export function Workshop({ draft, ...editing }: Props) {
  return (
    <Card padded title={translate('Twój warsztat')}>
      {draft ? (
        <DraftEditor draft={draft} {...editing} />
      ) : (
        <EmptyState
          icon="PenLine"
          title={translate('Tu zaczyna się Twoja wersja.')}
          text={translate('Gotowy szkic pojawi się obok formularza. Zmienisz każde zdanie przed użyciem.')}
        />
      )}
    </Card>
  );
}

function DraftEditor({ draft, admin, busy, onDraft, onPropose }: Props & { draft: ContentDraft }) {
  // Worked out again on each render, so it carries the latest edits. It is undefined for a message
  // or a description, and the proposal button is then left out.
  const proposal = contentProposal(draft, admin);
  // Copying waits for no request: the text may be about to be replaced by the next draft.
  const copying = useAction();
  // "Copied" is true only of the text that was copied, so any change to the body clears the notice
  // or error before the next paint. A change of title does not, as the title is not copied.
  useLayoutEffect(copying.clear, [draft.body]);
  const copy = () => copying.run(() => copyDraft(draft.body), { notice: text('Treść skopiowana.') });
  // A title or body of spaces alone counts as empty and disables proposing, but the proposal
  // itself carries the text untrimmed.
  return (
    <>
      <p>
        <Pill tone="gold">{translate('Projekt do sprawdzenia')}</Pill>
      </p>
      <TextField
        label={translate('Tytuł projektu')}
        maxLength={200}
        value={draft.name}
        onValue={(name) => onDraft({ ...draft, name })}
      />
      <TextAreaField
        label={translate('Treść projektu')}
        rows={15}
        maxLength={6000}
        value={draft.body}
        onValue={(body) => onDraft({ ...draft, body })}
      />
      <div class="ai-actions">
        <Button type="button" secondary icon="Copy" onClick={copy}>
          {translate('Kopiuj treść')}
        </Button>
        {proposal && (
          <Button
            type="button"
            disabled={busy || !draft.name.trim() || !draft.body.trim()}
            onClick={() => onPropose(proposal)}
          >
            {translate('Zapisz do decyzji')}
          </Button>
        )}
      </div>
      <ScreenOutcome
        error={failureText(copying.error)}
        notice={copying.notice && translate(copying.notice)}
        busy={!!copying.busy}
      />
      <p class="footnote">
        {translate(
          'Wiadomości i opisy nie są automatycznie wysyłane ani publikowane. Sprawdź treść i uzupełnij konkretne informacje.',
        )}
      </p>
    </>
  );
}
