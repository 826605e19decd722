import { joinFacts } from '../../../../core/facts';
import { useLoad } from '../../../../core/hooks';
import type { BootstrapData } from '../../../../core/records';
import { Notice } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { loadDiscounts } from '../discounts/api';
import { leftBehind } from '../discounts/discount';
import type { PreparedRun } from './preview';

interface Props extends PreparedRun {
  data: BootstrapData;
}

/** A discount does not follow its group to a new tariff by itself. */
export function DiscountReminder({ preview, tariffs, requestKey, data }: Props) {
  // Each preview asks anew: a colleague may have changed the discount meanwhile.
  const discounts = useLoad(loadDiscounts, { key: requestKey, onChange: 'await' }).data?.items ?? [];
  const names = joinFacts(...leftBehind(discounts, tariffs, preview.month, data).map(({ name }) => name));
  return names && <Notice tone="amber">{translate('Sprawdź, czy dodać nową taryfę do rabatu: {0}', names)}</Notice>;
}
