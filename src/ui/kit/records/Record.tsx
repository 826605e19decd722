import { type ComponentChildren, createContext, toChildArray } from 'preact';
import { useContext, useId } from 'preact/hooks';
import { classNames } from '../class-names';
import { IconButton } from '../controls/Button';
import { Icon, type IconName } from '../icons/Icon';
import { photoSources } from '../pictures/photos';
import { ActionGroup } from './Details';

/** Cards, up to three in a line. Their parts stand level across it. */
export function RecordGrid({ children }: { children: ComponentChildren }) {
  return <div class="record-grid">{children}</div>;
}

interface RecordListProps {
  /** The heading for screen readers, where none stands above the list. */
  label?: string;
  /** The widths of the actions' columns on a wide list ("3.6em 12em"); an action picks its own with `--slot`. */
  slots?: string;
  /** A `FilterBar` if any, then the rows or what stands in their place, then `ShowMore`. */
  children: ComponentChildren;
}

export function RecordList({ label, slots, children }: RecordListProps) {
  return (
    <section class="card record-list" style={{ '--slots': slots }}>
      {label && <h2 class="sr-only">{label}</h2>}
      {children}
    </section>
  );
}

/** Only colours a record: a pill or a note must say it in words. */
export type RecordState = 'overdue' | 'waiting' | 'ended' | 'void';

interface RecordProps {
  /** Its name for screen readers. */
  label?: string;
  state?: RecordState;
  className?: string;
  /** The pencil in the corner; its label names the record. */
  edit?: { label: string; onClick: () => void };
  /** `RecordHead`, then any of `RecordKey`, `RecordFacts`, `RecordFoot`, in this order. */
  children: ComponentChildren;
}

/** The id of a record's head, which names its actions. */
const HeadId = createContext<string | undefined>(undefined);

/** One record in a `RecordList`. */
export function RecordRow({ label, state, className, edit, children }: RecordProps) {
  return (
    <article
      data-form
      aria-label={label}
      class={classNames('record', state && `is-${state}`, state === 'void' && 'is-ended', className)}
    >
      <HeadId.Provider value={useId()}>{children}</HeadId.Provider>
      {edit && <IconButton className="record-edit" icon="Pencil" label={edit.label} onClick={() => edit.onClick()} />}
    </article>
  );
}

/** One record in a `RecordGrid`. */
export function RecordCard({ className, ...record }: RecordProps) {
  return <RecordRow {...record} className={classNames('card', className)} />;
}

interface RecordCoverProps {
  /** The key of a stock photograph. */
  photo: string;
  /** Its width on the screen. */
  size?: string;
  alt?: string;
  /** Pills and small controls along its upper edge; the class `push` sends one to the right. */
  children?: ComponentChildren;
}

/** The photograph across the top of a `RecordCard`, before its head. */
export function RecordCover({ photo, size = '(max-width: 720px) 100vw, 400px', alt = '', children }: RecordCoverProps) {
  return (
    <div class="record-cover">
      <img loading="lazy" decoding="async" {...photoSources(photo, size)} alt={alt} />
      {children}
    </div>
  );
}

interface RecordHeadProps {
  title: ComponentChildren;
  /** The second line. A list of short facts wraps whole, without its empty ones. */
  detail?: ComponentChildren;
  /** Before the title: `<Avatar size={36}>`, a tile or a time. */
  lead?: ComponentChildren;
  /** Above the title, where there is no `lead`. */
  eyebrow?: string;
  /** For a record without a `RecordKey`, or with an eyebrow. */
  pill?: ComponentChildren;
  /** Given to the `RecordFoot` too, where no `RecordRow` is around them. */
  headId?: string;
}

export function RecordHead({ title, detail, lead, eyebrow, pill, headId }: RecordHeadProps) {
  return (
    <header id={useContext(HeadId) ?? headId} class="record-head">
      {lead}
      {eyebrow && <p class="eyebrow">{eyebrow}</p>}
      {eyebrow && pill}
      <h3>
        {title}
        {Array.isArray(detail) ? <Meta facts={detail} /> : detail && <small>{detail}</small>}
      </h3>
      {!eyebrow && pill}
    </header>
  );
}

function Meta({ facts }: { facts: ComponentChildren[] }) {
  return (
    <small class="meta">{toChildArray(facts).map((fact, place) => fact && <span key={place}>{fact}</span>)}</small>
  );
}

interface RecordKeyProps {
  /** A formatted amount, or a number, which is drawn large as a count. */
  value?: string | number;
  note?: ComponentChildren;
  pill?: ComponentChildren;
}

/** The record's one figure, and its state. */
export function RecordKey({ value, note, pill }: RecordKeyProps) {
  return (
    <p class="record-key">
      {value !== undefined && <b class={typeof value === 'number' ? 'num is-count' : 'amount'}>{value}</b>}
      {note && <small>{note}</small>}
      {pill}
    </p>
  );
}

interface RecordFactsProps {
  /** `line`: side by side; `checks`: their icons are green. */
  look?: 'line' | 'checks';
  children: ComponentChildren;
}

export function RecordFacts({ look, children }: RecordFactsProps) {
  return <ul class={classNames('record-facts', look && `is-${look}`)}>{children}</ul>;
}

interface RecordFactProps {
  icon?: IconName;
  /** In red: "23 dni po terminie". */
  overdue?: boolean;
  /** Without a text the fact is left out. */
  children: ComponentChildren;
}

export function RecordFact({ icon, overdue, children }: RecordFactProps) {
  if (!children && children !== 0) return null;
  return (
    <li class={overdue ? 'overdue-note' : undefined}>
      {icon && <Icon name={icon} size={16} />}
      <span>{children}</span>
    </li>
  );
}

/** One line of actions: one lead, the quiet ones, the destructive one last. The class `push` sends one to the right. */
export function RecordFoot({ headId, children }: { headId?: string; children: ComponentChildren }) {
  const ownHeadId = useContext(HeadId) ?? headId;
  if (toChildArray(children).length === 0) return null;
  return (
    <ActionGroup class="record-foot" titleId={ownHeadId}>
      {children}
    </ActionGroup>
  );
}
