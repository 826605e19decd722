/*
 * Lists the latest handovers, filters them by name on the client and lets staff void one. A row
 * opens the dialog for its record, the dialog returns the record with a reason, and `annul` sends
 * both and refreshes the list. One `action` serves the whole register: while it is busy the
 * buttons in the rows are disabled, and its error appears in the dialog if one is open, otherwise
 * in the status line.
 */
import { useState } from 'preact/hooks';
import { includesText } from '../../../../core/search';
import { Block, Button, EmptyState, FilterBar, memo, RecordList, SearchField } from '../../../../ui';
import { text, translate } from '../../../../ui/translation';
import { voidHandover } from '../api';
import { HandoverRow } from '../HandoverRow';
import { SafetyStatusLine } from '../pieces';
import type { HandoverRecord } from '../records';
import { type Refresh, useSafetyAction, useSafetyDialog } from '../safety-action';
import { withBrackets } from '../words';
import { VoidDialog } from './VoidDialog';

/** The server gives no more of them. */
const mostEntries = 100;

/** The organization's latest handovers. A wrong one is voided, never deleted. */
export function HandoverRegister({ handovers, refresh }: { handovers: HandoverRecord[]; refresh: Refresh }) {
  const action = useSafetyAction();
  const dialog = useSafetyDialog<HandoverRecord>(action);
  const [query, setQuery] = useState('');
  // The search sees the loaded entries and nothing older. With 100 loaded and no match, the text
  // therefore speaks of the last 100 entries; with 40 loaded it can say that no entry matches.
  const isCut = !!query && handovers.length >= mostEntries;
  // Both names are searched as one string, so a query can find the child or the person who
  // collected it.
  const found = handovers.filter((one) => includesText(`${one.participant_name} ${one.person_name}`, query));

  // The order matters. If voiding fails, the later steps are skipped and the dialog stays open
  // with its error and the typed reason. After success it closes before the list is refreshed, so
  // the voided record is not offered for voiding again meanwhile.
  const annul = (record: HandoverRecord, reason: string) =>
    action.run(async () => {
      await voidHandover(record, reason);
      dialog.close();
      await refresh();
      return text('Wpis unieważniono. Opiekunowie otrzymali powiadomienie.');
    });

  return (
    <Block
      title={translate('Rejestr odbiorów')}
      note={translate('Ostatnie 100 wpisów organizacji. Unieważniony wpis pozostaje w historii.')}
    >
      <SafetyStatusLine action={action} errorElsewhere={!!dialog.shown} />
      <RecordList>
        <FilterBar>
          <SearchField
            label={translate('Szukaj uczestnika lub osoby')}
            placeholder={translate('Wpisz imię lub nazwisko')}
            value={query}
            onValue={setQuery}
          />
        </FilterBar>
        {found.length === 0 ? (
          <EmptyState
            icon="DoorOpen"
            title={translate(isCut ? 'Żaden z ostatnich 100 wpisów nie pasuje do wyszukiwania.' : 'Brak wpisów')}
            text={
              isCut
                ? ''
                : translate(
                    query
                      ? 'Żaden wpis nie pasuje do wyszukiwania.'
                      : 'Gdy kadra zarejestruje odbiór dziecka, wpis pojawi się w tym rejestrze.',
                  )
            }
          />
        ) : (
          <ul class="rows">
            {found.map((record) => (
              <Entry key={record.id} record={record} busy={action.busy} onVoid={dialog.open} />
            ))}
          </ul>
        )}
      </RecordList>
      {dialog.shown && (
        <VoidDialog
          record={dialog.shown}
          busy={action.busy}
          error={action.error}
          onVoid={annul}
          onClose={dialog.close}
        />
      )}
    </Block>
  );
}

interface EntryProps {
  record: HandoverRecord;
  busy: boolean;
  /**
   * Takes the record as an argument, so the list can hand the same `dialog.open` to each row. A
   * closure made per row would be a new prop in each render and defeat `memo`.
   */
  onVoid: (record: HandoverRecord) => void;
}

const Entry = memo(({ record, busy, onVoid }: EntryProps) => {
  // A voided record keeps its row but loses the button, so it cannot be voided twice from here.
  const { participant_name, person_name, person_relation, voided } = record;
  return (
    <HandoverRow
      record={record}
      title={`${participant_name} → ${withBrackets(person_name, person_relation)}`}
      actions={
        !voided && (
          <Button
            type="button"
            secondary
            small
            aria-label={translate('Unieważnij wpis odbioru: {0}', participant_name)}
            disabled={busy}
            onClick={() => onVoid(record)}
          >
            {translate('Unieważnij')}
          </Button>
        )
      }
    />
  );
});
