import type { ComponentChildren, ComponentType } from 'preact';
import { useLayoutEffect, useRef, useState } from 'preact/hooks';
import { formatMoney } from '../../core/money';
import type { BootstrapData } from '../../core/records';
import type { ResourceKind } from '../../core/screen-props';
import { formatDate } from '../../core/time';
import { Icon, type IconName, Pill, ProgressBar } from '../../ui';
import { plural, translate } from '../../ui/translation';
import type { CardList } from './card-list';
import { InvoiceFacts } from './InvoiceFacts';
import type { ResourceRow } from './list-search';

interface FactsProps<Kind extends ResourceKind> {
  row: NonNullable<BootstrapData[Kind]>[number];
  list: CardList;
}

/** What a card shows below its head. Kinds with screens of their own have no row here. */
const facts: { [Kind in ResourceKind]?: ComponentType<FactsProps<Kind>> } = {
  participants: ParticipantFacts,
  groups: GroupFacts,
  programs: ({ row }) => <Excerpt>{row.description}</Excerpt>,
  branches: ({ row }) => <Fact icon="MapPin">{[row.address, row.city].filter(Boolean).join(', ')}</Fact>,
  rooms: ({ row }) => (
    <Fact icon="MapPin">
      {translate('Pojemność: ')}
      <span class="num">{row.capacity}</span>
    </Fact>
  ),
  staff: ({ row }) => <Fact icon="Mail">{row.email}</Fact>,
  invoices: InvoiceFacts,
  documents: DocumentFacts,
  events: EventFacts,
};

export function resourceFacts(kind: ResourceKind) {
  return facts[kind] as ComponentType<{ row: ResourceRow; list: CardList }> | undefined;
}

function ParticipantFacts({ row, list }: FactsProps<'participants'>) {
  return (
    <>
      <div class="res-fact">
        <Fact icon="Cake">{formatDate(row.birth_date)}</Fact>
        <span class="num">
          {plural(list.places.byParticipant.get(row.id) ?? 0, 'aktywna grupa', 'aktywne grupy', 'aktywnych grup')}
        </span>
      </div>
      {row.notes && <p class="sub res-text">{row.notes}</p>}
    </>
  );
}

function GroupFacts({ row, list }: FactsProps<'groups'>) {
  const taken = list.places.byGroup.get(row.id) ?? 0;
  const filled = row.capacity > 0 ? Math.min(100, (taken / row.capacity) * 100) : 100;
  return (
    <>
      <p class="res-fact">
        <span class="num">
          <b>
            {taken}/{row.capacity}
          </b>
          {translate(' miejsc')}
        </span>
        <b class="num">{formatMoney(row.price)}</b>
      </p>
      <ProgressBar value={filled} max={100} />
      {row.description && <p class="sub res-text">{row.description}</p>}
      <footer>
        {row.published ? (
          <Pill tone="green">{translate('Oferta opublikowana')}</Pill>
        ) : (
          <Pill tone="gold">{translate('Oferta prywatna')}</Pill>
        )}
        <CardLink onClick={() => list.open({ type: 'group', group: row })}>{translate('Uczestnicy i zapisy')}</CardLink>
      </footer>
    </>
  );
}

function DocumentFacts({ row, list }: FactsProps<'documents'>) {
  const body = row.body ?? '';
  return (
    <>
      <p class="sub res-text">{body.length > 200 ? `${body.slice(0, 200)}…` : body}</p>
      <footer>
        <span class="sub num">
          {translate('Wersja ')}
          {row.version}
        </span>
        <CardLink onClick={() => list.open({ type: 'document', document: row })}>
          {translate('Przeczytaj dokument')}
        </CardLink>
      </footer>
    </>
  );
}

function EventFacts({ row, list }: FactsProps<'events'>) {
  return (
    <>
      {row.description && <p class="sub res-text">{row.description}</p>}
      <Fact icon="CalendarDays">
        {formatDate(row.start)} – {formatDate(row.end)}
      </Fact>
      <p class="res-fact">
        <span>
          <b class="num">{row.capacity}</b>
          {row.location ? `${translate(' miejsc · ')}${row.location}` : translate(' miejsc')}
        </span>
        <b class="num">{formatMoney(row.price)}</b>
      </p>
      <footer>
        <CardLink onClick={() => list.open({ type: 'booking', event: row })}>{translate('Zapisz uczestnika')}</CardLink>
      </footer>
    </>
  );
}

/** An icon and a few words; nothing where the words are missing. */
function Fact({ icon, children }: { icon: IconName; children?: ComponentChildren }) {
  if (!children) return <span />;
  return (
    <p class="res-line">
      <Icon name={icon} size={16} />
      <span>{children}</span>
    </p>
  );
}

/** A long text in a window of its own, which the keyboard can reach once there is something to scroll. */
function Excerpt({ children }: { children?: string }) {
  const box = useRef<HTMLParagraphElement>(null);
  const [scrolls, setScrolls] = useState(false);
  useLayoutEffect(() => {
    if (box.current) setScrolls(box.current.scrollHeight > box.current.clientHeight);
  }, [children]);
  if (!children) return null;
  return (
    <p ref={box} class="sub res-text res-excerpt" tabIndex={scrolls ? 0 : undefined}>
      {children}
    </p>
  );
}

function CardLink({ onClick, children }: { onClick: () => void; children: string }) {
  return (
    <button type="button" class="small-link" onClick={onClick}>
      {children}
      <Icon name="ArrowRight" size={16} className="go" />
    </button>
  );
}
