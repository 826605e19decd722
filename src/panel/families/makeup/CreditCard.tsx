/*
 * Shows one makeup credit and, while it is available, a form that books a class with it. The
 * chosen class is kept in state but compared with the offered ones on each render. Choosing starts
 * a reload, and the button stays disabled while that is under way; submitting sends the ids of the
 * credit and the class through bookMakeup.
 */
import { useRef, useState } from 'preact/hooks';
import { joinFacts } from '../../../core/facts';
import { useAction, useUnderWay } from '../../../core/hooks';
import { distinctName } from '../../../core/namesakes';
import { type BootstrapData, dataIndex, type MakeupCredit } from '../../../core/records';
import type { Act, Reload } from '../../../core/screen-props';
import { formatDate, formatHours } from '../../../core/time';
import {
  Button,
  EnterGuard,
  Icon,
  RecordCard,
  RecordFact,
  RecordFacts,
  RecordHead,
  SelectField,
  StatusPill,
  useKeptFocus,
} from '../../../ui';
import { translate } from '../../../ui/translation';
import { bookMakeup } from './api';
import { creditState, creditStates, offeredOccurrences } from './credit';

interface Props {
  credit: MakeupCredit;
  data: BootstrapData;
  now: number;
  act: Act;
  reload: Reload;
}

export function CreditCard({ credit, data, now, act, reload }: Props) {
  const [chosen, setChosen] = useState('');
  // `act` tells a refusal in the toast.
  const { run, busy } = useAction();
  const [isLooking, untilLooked] = useUnderWay();
  const pill = useRef<HTMLSpanElement>(null);
  useKeptFocus(pill, !!busy);

  const state = creditState(credit);
  // A used or expired credit gets no offers, and its form is left out below as well.
  const offered = state === 'available' ? offeredOccurrences(data, credit, now) : [];
  // Time passes and reloads change the data, so the chosen class may have dropped out of the
  // offer. The value is then empty and the select goes back to its prompt, which keeps an outdated
  // id out of the booking. Example: 'a' was chosen and only 'b' is still offered, so the value is
  // ''. The state itself is kept, so the choice returns if the class does.
  const occurrence_id = offered.some(({ id }) => id === chosen) ? chosen : '';
  const choose = (id: string) => {
    // Set before the reload starts, so that the select shows the choice without waiting for it.
    setChosen(id);
    // The office may have moved this class a minute ago, and tells only those who were already coming.
    void untilLooked(reload);
  };
  const book = (event: Event) => {
    // Otherwise the browser would submit the form itself and leave the page.
    event.preventDefault();
    void run(() => bookMakeup(act, { credit_id: credit.id, occurrence_id }));
  };

  // Each state other than available is drawn as ended. If the participant is not in the data, the
  // title is undefined.
  return (
    <RecordCard state={state === 'available' ? undefined : 'ended'}>
      <RecordHead
        lead={<Icon name="CalendarCheck" size={24} />}
        title={dataIndex(data).participants.get(credit.participant_id)?.name}
        detail={joinFacts(credit.category, credit.level)}
      />
      <RecordFacts look="line">
        <RecordFact icon="Hourglass">{translate('Ważny do {0}', formatDate(credit.expires))}</RecordFact>
        <li>
          <span ref={pill} tabIndex={-1}>
            <StatusPill states={creditStates} status={state} />
          </span>
        </li>
      </RecordFacts>
      {state === 'available' && (
        <form class="block" onSubmit={book}>
          <EnterGuard />
          <SelectField
            label={translate('Termin odrabiania')}
            required
            hint={translate(offered.length ? 'Tego nie cofniesz tutaj.' : 'Brak terminów do rezerwacji')}
            value={occurrence_id}
            onValue={choose}
            options={[
              { value: '', label: translate('Wybierz termin') },
              ...offered.map(({ id, group_id, name, start }) => ({
                value: id,
                label: `${distinctName({ id: group_id, name })} · ${formatDate(start)} · ${formatHours(start)}`,
              })),
            ]}
          />
          <Button lead busy={!!busy} disabled={isLooking}>
            {translate(isLooking ? 'Sprawdzanie…' : 'Zarezerwuj termin')}
          </Button>
        </form>
      )}
    </RecordCard>
  );
}
