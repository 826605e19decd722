/*
 * Draws questions as native `details` elements, so the browser keeps track of which are open and
 * no state is needed here.
 */
import { Icon } from '../../ui';
import { tie } from './text';

/**
 * A pair read by position: the question comes first.
 */
export type Question = readonly [question: string, answer: string];

/** Closed disclosures, for a section with the class `mk-faq`. */
export function Questions({ items }: { items: readonly Question[] }) {
  // The question is the key, so it must be unique within `items`.
  return (
    <div>
      {items.map(([question, answer]) => (
        <details key={question}>
          <summary>
            {tie(question)}
            <Icon name="Plus" size={22} />
          </summary>
          <p class="mk-text">{tie(answer)}</p>
        </details>
      ))}
    </div>
  );
}
