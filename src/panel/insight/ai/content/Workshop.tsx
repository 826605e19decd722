import { Button, Card, EmptyState, Pill, TextAreaField, TextField } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import type { ProposalDraft } from '../api';
import { contentProposal } from '../proposals/drafts';
import type { ContentDraft } from './api';

interface Props {
  draft: ContentDraft | undefined;
  admin: boolean;
  busy: boolean;
  onDraft: (draft: ContentDraft) => void;
  onCopy: (body: string) => void;
  onPropose: (proposal: ProposalDraft) => void;
}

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

function DraftEditor({ draft, admin, busy, onDraft, onCopy, onPropose }: Props & { draft: ContentDraft }) {
  const proposal = contentProposal(draft, admin);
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
        <Button type="button" secondary icon="Copy" onClick={() => onCopy(draft.body)}>
          {translate('Kopiuj treść')}
        </Button>
        {proposal && (
          <Button
            type="button"
            disabled={busy || !draft.name.trim() || !draft.body.trim()}
            onClick={(event) => event.detail <= 1 && onPropose(proposal)}
          >
            {translate('Zapisz do decyzji')}
          </Button>
        )}
      </div>
      <p class="footnote">
        {translate(
          'Wiadomości i opisy nie są automatycznie wysyłane ani publikowane. Sprawdź treść i uzupełnij konkretne informacje.',
        )}
      </p>
    </>
  );
}
