import { classNames } from '../../ui';
import { tie } from './text';

/** A text in two lines. The space keeps its words apart where a narrow page drops the break. */
export function Lines({ lines: [first, second] }: { lines: readonly [string, string?] }) {
  if (!second) return <>{tie(first)}</>;
  return (
    <>
      {`${tie(first)} `}
      <br />
      {tie(second)}
    </>
  );
}

interface HeadingProps {
  id?: string;
  eyebrow: string;
  title: string;
  /** A second line of the title, in the accent colour. */
  accent?: string;
  /** A second line in the title's own colour. */
  second?: string;
  lead?: readonly [string, string?];
}

/** Eyebrow, heading and lead, one under another. */
export function Heading({ id, eyebrow, title, accent, second, lead }: HeadingProps) {
  return (
    <>
      <p class="eyebrow">{tie(eyebrow)}</p>
      <h2 id={id} class="mk-display">
        <Lines lines={[title, second]} />
        {accent && (
          <>
            <br />
            <em>{tie(accent)}</em>
          </>
        )}
      </h2>
      {lead && <Lead lines={lead} />}
    </>
  );
}

export function Lead({ lines }: { lines: readonly [string, string?] }) {
  return (
    <p class="mk-lead">
      <Lines lines={lines} />
    </p>
  );
}

/** The head of a section: the lead stands beside the heading, or under it when the head is centred. */
export function SectionTitle({ centred, lead, ...heading }: HeadingProps & { centred?: boolean }) {
  return (
    <header class={classNames('mk-head', centred && 'centre')}>
      <div>
        <Heading {...heading} />
      </div>
      {lead && <Lead lines={lead} />}
    </header>
  );
}
