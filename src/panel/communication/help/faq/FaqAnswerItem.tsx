/*
 * Draws questions as folds with the answer inside, either as a bare card or as a titled section
 * built on that card.
 */
import { Fold, PanelSectionTitle } from '../../../../ui';
import type { FaqAnswer } from '../api';

function FaqAnswerItem({ item }: { item: FaqAnswer }) {
  return (
    <Fold title={item.question}>
      <p class="hc-text">{item.answer}</p>
    </Fold>
  );
}

/**
 * Keyed by id, so an open fold stays with its question when filtering changes the list.
 */
export function FaqAnswers({ items }: { items: readonly FaqAnswer[] }) {
  return (
    <div class="card rows">
      {items.map((item) => (
        <FaqAnswerItem key={item.id} item={item} />
      ))}
    </div>
  );
}

/** Questions under a title; nothing without questions. */
export function FaqSection({ title, items }: { title: string; items: readonly FaqAnswer[] }) {
  // Lets callers pass a filtered list as it is; a topic without matches disappears together with
  // its title.
  if (items.length === 0) return null;
  return (
    <section class="block">
      <PanelSectionTitle title={title} />
      <FaqAnswers items={items} />
    </section>
  );
}
