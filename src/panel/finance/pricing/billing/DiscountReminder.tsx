import { joinFacts } from '../../../../core/facts';
import { useLoad } from '../../../../core/hooks';
import type { BootstrapData } from '../../../../core/records';
import { Notice } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { loadDiscounts } from '../discounts/api';
import { leftBehind } from '../discounts/discount';
import type { Tariff } from '../tariffs/api';

interface Props {
  month: string;
  /** The paused ones too. */
  tariffs: readonly Tariff[];
  data: BootstrapData;
}

/** A discount does not follow its group to a new tariff by itself. */
export function DiscountReminder({ month, tariffs, data }: Props) {
  const discounts = useLoad(loadDiscounts, { key: 'discounts' }).data?.items ?? [];
  const names = joinFacts(...leftBehind(discounts, tariffs, month, data).map(({ name }) => name));
  return names && <Notice tone="amber">{translate('Sprawdź, czy dodać nową taryfę do rabatu: {0}', names)}</Notice>;
}
