import { distinctName } from '../../../core/namesakes';
import type { Group } from '../../../core/records';
import { translate } from '../../../ui/translation';

/** Only to a published one does an address lead. */
export const offerName = (group: Group) =>
  group.published ? distinctName(group) : translate('{0} · nieopublikowana', distinctName(group));
