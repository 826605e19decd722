/*
 * Renders one audit entry as a button that unfolds its resource and details. The parent holds
 * which entry is open; the row only reports a click, with its own id to open or "" to close.
 */
import { joinFacts } from '../../../core/facts';
import { formatDate } from '../../../core/time';
import { Detail, FactList, Icon, memo, Pill } from '../../../ui';
import { translate } from '../../../ui/translation';
import { describeAuditAction } from './action';
import type { AuditEntry } from './api';

interface Props {
  entry: AuditEntry;
  isOpen: boolean;
  /** With the id of the entry to open, or "" for none. */
  onOpen: (id: string) => void;
}

/**
 * Objects and lists become JSON, and so does null, which reads "null". Of the simple values only
 * an empty string ends up as a dash in the row: 0 and false give the texts "0" and "false".
 */
const valueText = (value: unknown) => (typeof value === 'object' ? JSON.stringify(value) : String(value));

/**
 * Memoized because the parent renders anew with each letter typed in a filter. This works as long
 * as onOpen stays the same function, as a state setter does.
 */
export const AuditRow = memo(({ entry, isOpen, onOpen }: Props) => {
  const { module, line } = describeAuditAction(entry.action);
  const time = formatDate(entry.created_at, { dateStyle: 'medium', timeStyle: 'short' });
  return (
    <li>
      <button type="button" class="row" aria-expanded={isOpen} onClick={() => onOpen(isOpen ? '' : entry.id)}>
        <Icon name="ShieldCheck" />
        <span class="grow">
          <b lang="pl">{joinFacts(module, line)}</b>
          <small>{joinFacts(entry.actor || translate('System'), time)}</small>
        </span>
        <Pill tone="muted">{entry.action}</Pill>
        <Icon name={isOpen ? 'ChevronUp' : 'ChevronDown'} size={18} />
      </button>
      {isOpen && (
        <FactList>
          <Detail wide label={translate('Zasób')}>
            {entry.resource_id ? <code class="code">{entry.resource_id}</code> : '—'}
          </Detail>
          {Object.entries(entry.detail ?? {}).map(([name, value]) => (
            <Detail key={name} label={name}>
              {valueText(value) || '—'}
            </Detail>
          ))}
        </FactList>
      )}
    </li>
  );
});
