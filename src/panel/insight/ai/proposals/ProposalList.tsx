/*
 * Shows a person's proposals as cards and offers approval or rejection for those still pending.
 * The list picks between an empty state and the cards; a card only reports the decision through
 * `onDecide`. Nothing changes here until the caller passes in updated proposals.
 */
import { entryOf } from '../../../../core/tables';
import { formatDate } from '../../../../core/time';
import {
  Block,
  Button,
  Icon,
  LongList,
  PanelEmptyState,
  Pill,
  RecordCard,
  RecordFact,
  RecordFacts,
  RecordFoot,
  RecordGrid,
  RecordHead,
} from '../../../../ui';
import { text, translate } from '../../../../ui/translation';
import type { AiProposal, Decision } from '../api';

/**
 * Marked for translation here and translated when drawn.
 */
const statusLabels = {
  pending: text('Czeka na decyzję'),
  approved: text('Zatwierdzona'),
  rejected: text('Odrzucona'),
  expired: text('Wygasła'),
};

/**
 * Taken by the list and passed on whole to every card, so one `busy` flag disables the buttons on
 * all of them.
 */
interface Deciding {
  busy: boolean;
  onDecide: (proposal: AiProposal, decision: Decision) => void;
}

export function ProposalList({ proposals, ...deciding }: Deciding & { proposals: AiProposal[] }) {
  return (
    <Block title={translate('Twoje propozycje')}>
      {proposals.length === 0 ? (
        <PanelEmptyState
          icon="ShieldCheck"
          title={translate('Masz kontrolę nad każdym działaniem')}
          text={translate('Projekt zadania lub konspektu pojawi się tutaj do zatwierdzenia.')}
        />
      ) : (
        <RecordGrid>
          <LongList
            rows={proposals}
            draw={(proposal) => <ProposalCard key={proposal.id} proposal={proposal} {...deciding} />}
          />
        </RecordGrid>
      )}
    </Block>
  );
}

/**
 * Tasks keep their text in `description` and lesson plans in `body`; an empty description also
 * falls through to the body.
 */
function ProposalCard({ proposal, busy, onDecide }: Deciding & { proposal: AiProposal }) {
  const { kind, data, status, created_at } = proposal;
  // Undefined for a status outside the table, in which case the pill shows the raw value.
  const label = entryOf(statusLabels, status);
  // Gives both buttons the same busy rule and handler, differing only in the decision.
  const deciding = (decision: Decision) => ({
    disabled: busy,
    onClick: () => onDecide(proposal, decision),
  });
  // Only an approved proposal gets the green pill; pending, rejected and expired ones share gold
  // and differ by their label.
  return (
    <RecordCard>
      <RecordHead lead={<Icon name={kind === 'tasks' ? 'ListTodo' : 'NotebookPen'} />} title={data?.name} />
      <p>
        <Pill tone={status === 'approved' ? 'green' : 'gold'}>{label ? translate(label) : status}</Pill>
      </p>
      <p class="ai-text">{data?.description || data?.body}</p>
      <RecordFacts>
        <RecordFact icon="Clock3">{translate('Utworzono ') + formatDate(created_at)}</RecordFact>
      </RecordFacts>
      {status === 'pending' && (
        <RecordFoot>
          <Button type="button" lead {...deciding('approve')}>
            {translate('Zatwierdź i zapisz')}
          </Button>
          <Button type="button" secondary small {...deciding('reject')}>
            {translate('Odrzuć')}
          </Button>
        </RecordFoot>
      )}
    </RecordCard>
  );
}
