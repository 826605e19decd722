/*
 * Lists the travel and lodging plans of a tournament, grouped under a heading for each kind. The
 * logistics block comes in beside the desk props, and both are passed on whole to each PlanCard,
 * so a card can run its own actions. Adding a plan only opens the dialog, and is offered to those
 * with the block's own can_manage.
 */
import { Fragment } from 'preact';
import { Block, Button, Icon, PanelEmptyState } from '../../../ui';
import { translate } from '../../../ui/translation';
import { PlanCard } from './PlanCard';
import type { DeskProps } from './page';
import { planKinds } from './plan-kinds';
import type { TournamentLogisticsBlock } from './records';

/** Getting to the tournament and staying over. */
export function TournamentLogistics(props: DeskProps & { logistics: TournamentLogisticsBlock }) {
  const { logistics, busy, onOpen } = props;
  return (
    <Block
      eyebrow={translate('PLAN WYJAZDU')}
      title={translate('Transport i noclegi')}
      note={translate('Sprawdź miejsca, czas w Polsce i instrukcje organizatora.')}
      action={
        logistics.can_manage && (
          <Button secondary icon="Plus" disabled={busy} onClick={() => onOpen({ kind: 'plan' })}>
            {translate('Dodaj plan wyjazdu')}
          </Button>
        )
      }
    >
      {logistics.items.length === 0 && (
        <PanelEmptyState
          icon="Bus"
          title={translate('Nie ma jeszcze planów wyjazdu')}
          text={translate('Gdy pojawi się transport lub nocleg, szczegóły znajdziesz tutaj.')}
        />
      )}
      {Object.entries(planKinds).map(([kind, { label, icon }]) => {
        // The order of planKinds sets the order of the groups, and plans keep their given order
        // within one. A kind without plans draws no heading. A plan whose kind has no entry in
        // planKinds isn't drawn, so a new kind needs one.
        const plans = logistics.items.filter((plan) => plan.kind === kind);
        return (
          plans.length > 0 && (
            <Fragment key={kind}>
              <h3 class="trn-subhead">
                <Icon name={icon} size={18} />
                {translate(label)}
              </h3>
              {plans.map((plan) => (
                <PlanCard key={plan.id} {...props} plan={plan} />
              ))}
            </Fragment>
          )
        );
      })}
    </Block>
  );
}
