/*
 * Draws one open invoice as a line to pick in the allocation editor, with its balance and the ways
 * to assign the transfer to it. With a `candidate`, the line also gives the reasons and the score
 * of the suggestion. It holds no state: the parent tells it whether it is chosen.
 */
import { joinFacts } from '../../../../core/facts';
import { formatMoney } from '../../../../core/money';
import { Button, Icon, LinkButton, Pill } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import type { MatchCandidate, OpenInvoice } from '../api';
import { dateLabel } from '../labels';
import { matchReasonText, scoreText } from '../match';

interface Props {
  invoice: OpenInvoice;
  /** Where the server suggests the invoice. */
  candidate?: MatchCandidate;
  /**
   * Puts a pill in place of both buttons, so an invoice cannot be added to the split twice from
   * here. The pressed button disappears with that, and the parent has to move the focus.
   */
  chosen: boolean;
  onChoose: () => void;
  /** Given while a rest can be added. */
  onAddRest?: () => void;
}

/** An open invoice that the transfer could pay. */
export function PickLine({ invoice, candidate, chosen, onChoose, onAddRest }: Props) {
  const { name, participant, description, due, outstanding } = invoice;
  // The buttons read the same on each line, so the invoice name is added for screen readers. The
  // leading space keeps it apart from the visible label.
  const forReaders = <span class="sr-only">{` ${name ?? ''}`}</span>;
  return (
    <li class="bi-pick">
      <p class="grow">
        <b>{name}</b>
        <small class="sub">{joinFacts(participant, description, due && translate('termin {0}', dateLabel(due)))}</small>
        {candidate && <small class="sub">{joinFacts(...(candidate.reasons ?? []).map(matchReasonText))}</small>}
      </p>
      <p class="bi-pick-sum">
        <b class="amount">{formatMoney(outstanding)}</b>
        {candidate && <small class="sub">{scoreText(candidate.score)}</small>}
      </p>
      <div class="bi-pick-actions">
        {chosen ? (
          <Pill tone="green">
            <Icon name="Check" size={13} />
            {translate('Wybrano')}
          </Pill>
        ) : (
          <>
            <Button type="button" lead onClick={onChoose}>
              {translate('Wybierz')}
              {forReaders}
            </Button>
            {onAddRest && (
              <LinkButton icon="Plus" onClick={onAddRest}>
                {translate('Dodaj resztę')}
                {forReaders}
              </LinkButton>
            )}
          </>
        )}
      </div>
    </li>
  );
}
