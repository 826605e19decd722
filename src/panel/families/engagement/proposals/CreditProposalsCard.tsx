/*
 * Shows one make-up credit as a card with its proposed classes, or a quiet line when there are
 * none. Both buttons of a proposal hand the whole proposal back to the parent, which does the
 * writing and reports it through `busy`. The card itself holds no state.
 */
import { joinFacts } from '../../../../core/facts';
import { Button, Pill, QuietLine, Row } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { engagementClassStart, formatDeadline } from '../formats';
import type { CreditProposals, MakeupProposal } from './api';

interface Props {
  credit: CreditProposals;
  /** The name of the write under way: a choice's is the id of its proposal. */
  busy: string;
  /**
   * Gets the full proposal, since the parent needs its id for the write and, when dismissing, its
   * group name and start for the dialog.
   */
  onChoose: (proposal: MakeupProposal) => void;
  onDismiss: (proposal: MakeupProposal) => void;
}

/**
 * One free seat gets a wording of its own. Any other number is written out, so 3 is shown as a
 * count and so is 0.
 */
const seatsText = (free: number) =>
  free === 1 ? translate('Ostatnie wolne miejsce') : translate('Wolne miejsca: {0}', free);

/** One credit with the classes at which it could be used. */
export function CreditProposalsCard({ credit, busy, onChoose, onDismiss }: Props) {
  const { participant_name, category, level, expires, proposals } = credit;
  // Shared by both buttons of a row. Any write under way disables them throughout the card, while
  // the busy look goes to the choice whose proposal id equals `busy`.
  const button = { type: 'button', secondary: true, small: true, disabled: !!busy } as const;

  // The dismiss button has no busy look because it sends nothing by itself; the parent opens a
  // dialog first.
  const drawProposal = (proposal: MakeupProposal) => {
    const { id, group_name, free_seats } = proposal;
    const start = engagementClassStart(proposal.start);
    return (
      <Row
        key={id}
        title={group_name}
        detail={
          <>
            <span class="eng-start">{start}</span>
            {seatsText(free_seats)}
          </>
        }
        actions={
          <>
            <Button
              {...button}
              lead
              icon="Check"
              aria-label={translate('Wybieram termin: {0}, {1}', group_name, start)}
              busy={busy === id}
              onClick={() => onChoose(proposal)}
            >
              {translate('Wybieram')}
            </Button>
            <Button
              {...button}
              icon="X"
              aria-label={translate('Nie pasuje: {0}, {1}', group_name, start)}
              onClick={() => onDismiss(proposal)}
            >
              {translate('Nie pasuje')}
            </Button>
          </>
        }
      />
    );
  };

  // A null, missing or empty `proposals` leads to the quiet line, while the card head with the
  // expiry day is still drawn, so the family sees that the credit exists.
  return (
    <section class="card titled-card" aria-label={translate('Propozycje dla: {0}', participant_name)}>
      <div class="card-head">
        <div>
          <h3>{participant_name}</h3>
          <p>{joinFacts(category, level)}</p>
        </div>
        <Pill tone="gold">{translate('Ważny do {0}', formatDeadline(expires))}</Pill>
      </div>
      <div class="card-rows">
        {proposals?.length ? (
          <ul class="rows">{proposals.map(drawProposal)}</ul>
        ) : (
          <QuietLine icon="CalendarDays">
            {translate('Obecnie nie mamy wolnych terminów pasujących do tego kredytu. Sprawdź ponownie później.')}
          </QuietLine>
        )}
      </div>
    </section>
  );
}
