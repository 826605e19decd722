/*
 * Shows the record, table, figure and skeleton parts at work on a kit page, one `Piece` for each
 * exported component. Four sample charges feed the first two pieces, and their sum and number go
 * into the third as well. Only `Records` holds state: its status filter narrows the charges, and
 * the portion left after that is drawn twice, as rows and as cards. The table gets all the charges
 * and does its own sorting.
 */
import { useState } from 'preact/hooks';
import { formatMoney } from '../../../core/money';
import {
  Avatar,
  Block,
  Button,
  Card,
  type Column,
  DataTable,
  Detail,
  FactList,
  Figures,
  FilterBar,
  FilterSelect,
  LinkButton,
  QuietLine,
  RecordCard,
  RecordFact,
  RecordFacts,
  RecordFoot,
  RecordGrid,
  RecordHead,
  RecordKey,
  RecordList,
  RecordRow,
  type RecordState,
  Row,
  ShowMore,
  Skeleton,
  StatTile,
  type StatusLook,
  StatusPill,
  SumList,
  TimelineEntry,
  useShowMore,
} from '../..';
import { Piece } from '../../kit-page/Piece';

interface Charge {
  id: string;
  name: string;
  group: string;
  amount: number;
  /**
   * Left out where there is none; the table then shows a dash.
   */
  discount?: number;
  /**
   * Looked up in `states` for the words of the pill, while `state` below only colours the record.
   */
  status: string;
  state?: RecordState;
}

/**
 * Has no entry for `disputed`, the status of NAL/1110, so that pill shows the bare word in the
 * muted tone.
 */
const states: Record<string, StatusLook> = {
  open: { label: 'Do zapłaty', tone: 'pink' },
  paid: { label: 'Opłacona', tone: 'green' },
  cancelled: { label: 'Anulowana', tone: 'muted' },
};

const charges: Charge[] = [
  {
    id: 'NAL/0934',
    name: 'Franciszek Wołodkowicz',
    group: 'Robotyka',
    amount: 29800,
    status: 'open',
    state: 'overdue',
  },
  { id: 'NAL/1102', name: 'Amelia Borkowska', group: 'Akrobatyka', amount: 14900, discount: 1650, status: 'paid' },
  { id: 'NAL/1107', name: 'Łucja Górecka', group: 'Balet', amount: 16000, status: 'cancelled', state: 'void' },
  { id: 'NAL/1110', name: 'Igor Maliszewski', group: 'Pływanie', amount: 22000, status: 'disputed' },
];

/** The same parts make a row and a card. */
function charge(Record: typeof RecordRow, { id, name, group, amount, status, state }: Charge) {
  // `charge` is called as a plain function, not drawn as a component, so the key has to stand on
  // this outermost element. Only NAL/0934 is both overdue and open: for the others the second fact
  // gets `false` and is left out, and so is the payment button. The foot still stands, because the
  // correction link is always in it.
  return (
    <Record key={id} state={state} edit={{ label: `Edytuj ${id}`, onClick: () => {} }}>
      <RecordHead lead={<Avatar name={name} size={36} />} title={name} detail={[id, group]} />
      <RecordKey value={formatMoney(amount)} pill={<StatusPill states={states} status={status} />} />
      <RecordFacts look="line">
        <RecordFact>Termin 28 września</RecordFact>
        <RecordFact overdue icon="Clock3">
          {state === 'overdue' && '16 dni po terminie'}
        </RecordFact>
      </RecordFacts>
      <RecordFoot>
        {status === 'open' && (
          <Button type="button" lead>
            Zaksięguj wpłatę
          </Button>
        )}
        <LinkButton quiet style={{ '--slot': '2' }}>
          Korekta
        </LinkButton>
      </RecordFoot>
    </Record>
  );
}

export function Records() {
  // Empty means every status, the same value as the first option of the filter.
  const [status, setStatus] = useState('');
  const chosen = charges.filter((row) => !status || row.status === status);
  // With no filter three of the four charges are shown and one is hidden, so the button appears;
  // with `open` one is shown and none is hidden. The status is passed as the choice, so another
  // filter begins again at three rows. The list and the cards share `shown`, and one press
  // lengthens both.
  const { shown, hidden, showMore } = useShowMore(chosen, 3, status);
  // Built from the table of looks, so a charge with a status outside it is found only while no
  // filter is set.
  const options = Object.entries(states).map(([value, { label }]) => ({ value, label }));
  return (
    <Piece title="Rekordy" text="Te same części tworzą wiersz listy i kartę.">
      <RecordList slots="11em 4em">
        <FilterBar title="Należności">
          <FilterSelect
            label="Status"
            value={status}
            onValue={setStatus}
            options={[{ value: '', label: 'Wszystkie' }, ...options]}
          />
        </FilterBar>
        {shown.map((row) => charge(RecordRow, row))}
        <ShowMore label="Pokaż kolejne" more={hidden > 0} onMore={showMore} />
      </RecordList>
      <Block eyebrow="PAŹDZIERNIK" title="Jako karty" note="Drobny druk pada raz na całą listę.">
        <RecordGrid>{shown.map((row) => charge(RecordCard, row))}</RecordGrid>
      </Block>
    </Piece>
  );
}

/**
 * Reckoned once, when the module loads: 29800 + 14900 + 16000 + 22000 = 82700, then formatted. The
 * table's last line, the main tile and the sum list all show this one text.
 */
const total = formatMoney(charges.reduce((sum, { amount }) => sum + amount, 0));

/**
 * Kept outside the component so that each `sortBy` stays the same function: `DataTable` memoizes
 * its sorted rows by it, and a new one at each drawing would sort them again. The group has no
 * `sortBy`, so its head is plain text and not a button.
 */
const columns: Column<Charge>[] = [
  {
    key: 'name',
    label: 'Uczestnik',
    cell: ({ name, id }) => (
      <>
        {name}
        <small>{id}</small>
      </>
    ),
    sortBy: ({ name }) => name,
    total: 'Razem',
  },
  { key: 'group', label: 'Grupa', cell: ({ group }) => group },
  {
    key: 'discount',
    label: 'Rabat',
    numeric: true,
    // Without a discount this gives `undefined`, which the table takes for a blank cell.
    cell: ({ discount }) => discount && formatMoney(discount),
    sortBy: ({ discount }) => discount,
  },
  {
    key: 'amount',
    label: 'Do zapłaty',
    numeric: true,
    main: true,
    cell: ({ amount }) => formatMoney(amount),
    // Sorts by the number, not by its formatted text. As the column is numeric, the first press
    // puts 29800 on top and the second 14900.
    sortBy: ({ amount }) => amount,
    total,
  },
];

/**
 * The last tile gets `null` to show the dash of an unknown figure. The table has no `initialSort`,
 * so its rows begin in the order of `charges`.
 */
export function FiguresAndTable() {
  return (
    <Piece title="Liczby i tabela" text="Poniżej 720 px wiersz tabeli staje się kartą.">
      <Figures>
        <StatTile main label="Do zapłaty" value={total} />
        <StatTile icon="Users" tone="blue" label="Uczestnicy" value={charges.length} note="w czterech grupach" />
        <StatTile tone="green" label="Rabaty" value={formatMoney(1650)} />
        <StatTile label="Frekwencja" value={null} />
      </Figures>
      <div class="card">
        <DataTable caption="Podgląd należności" columns={columns} rows={charges} rowKey={({ id }) => id} />
      </div>
    </Piece>
  );
}

/**
 * The `Row` here has neither a button nor actions, so it draws only its `end` and no group of
 * buttons.
 */
export function Details() {
  return (
    <Piece title="Szczegóły w karcie" text="Fakty, wyliczenie, wiersze i historia.">
      <div class="side-by-side">
        <Card padded title="Kontakt i saldo">
          <FactList>
            <Detail label="E-mail">borkowscy@poczta.example</Detail>
            <Detail wide label="Notatki">
              We wtorki odbiera babcia.
            </Detail>
          </FactList>
          <SumList>
            <Detail label="Należności">{charges.length}</Detail>
            <Detail total label="Łącznie">
              {total}
            </Detail>
          </SumList>
        </Card>
        <Card padded title="Historia">
          <ol class="timeline">
            <TimelineEntry icon="Wallet" tone="green" time="6 paź 2026">
              Wpłata 160,00 zł
            </TimelineEntry>
            <TimelineEntry icon="Users" time="7 wrz 2026">
              Zapis do grupy
            </TimelineEntry>
          </ol>
        </Card>
        <Card icon="Wallet" tone="gold" title="Wpłaty" count={1} link={{ label: 'Wszystkie', path: '/kit' }}>
          <ul class="rows">
            <Row title="Przelew" detail="6 paź 2026" end={<span class="amount">160,00 zł</span>} />
          </ul>
        </Card>
        <Card title="Zaległości">
          <QuietLine>Wszystko opłacone.</QuietLine>
        </Card>
      </div>
    </Piece>
  );
}

/**
 * The shapes for rows and for a form are set into a card here, while the one for cards stands by
 * itself.
 */
export function Skeletons() {
  return (
    <Piece title="Szkielety" text="W kształcie tego, co nadejdzie.">
      <Skeleton shape="cards" />
      <div class="side-by-side">
        <div class="card">
          <Skeleton shape="rows" count={2} />
        </div>
        <div class="card pad">
          <Skeleton shape="form" />
        </div>
      </div>
    </Piece>
  );
}
