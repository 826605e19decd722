import { useLoad } from '../../../core/hooks';
import { useEnabledModules } from '../../../core/modules';
import type { Invoice } from '../../../core/records';
import { warsawToday } from '../../../core/time';
import { Notice } from '../../../ui';
import { translate } from '../../../ui/translation';
import { loadPasses } from './api';
import { isForEndedPass } from './pass';

/** Stands before the ways to pay a charge; nothing unless it is for a pass that has run out meanwhile. */
export function EndedPassNote({ invoice }: { invoice: Invoice }) {
  const { enabled } = useEnabledModules();
  const { data } = useLoad(enabled?.has('passes') ? loadPasses : null, { key: 'passes' });
  if (!isForEndedPass(invoice, data?.items ?? [], warsawToday())) return null;
  return (
    <Notice tone="amber" live="status">
      {translate('Ważność tego karnetu minęła. Zapytaj organizatora, zanim zapłacisz.')}
    </Notice>
  );
}
