/*
 * Draws the head of the goals screen: a text suited to the reader, a decorative picture and three
 * counts. All the counts are worked out here from the goals passed in, so they follow whatever the
 * parent has already filtered out. The picture block is hidden from assistive technology, as it
 * only decorates.
 */
import type { DevelopmentGoal } from '../../../core/records';
import { Button, photoSources, ScreenIntro } from '../../../ui';
import { translate } from '../../../ui/translation';
import { isCompleted } from './goal';

interface Props {
  /** What is counted; undefined until it is known. */
  goals: readonly DevelopmentGoal[] | undefined;
  /**
   * Chooses the text and leaves out the button for a new goal, so onNew cannot be called from a
   * guardian's screen.
   */
  forParent: boolean;
  onNew: () => void;
}

export function GoalsIntro({ goals, forParent, onNew }: Props) {
  // The dash stands in only while the goals are undefined. An empty list gives a real 0, because
  // ?? replaces null and undefined but not 0. For goals at 40, 100 and 100 percent the completed
  // count is 2.
  const count = (counts: (goal: DevelopmentGoal) => boolean) => goals?.filter(counts).length ?? '–';
  return (
    <ScreenIntro
      eyebrow={translate('KAŻDY MA SWOJE TEMPO')}
      title={[translate('Małe kroki.'), translate('Wielkie możliwości.')]}
      text={
        forParent
          ? translate('Zobacz, jak rozwijają się pasje Twojej rodziny. Każda obserwacja to część ich historii.')
          : translate(
              'Zamień obserwacje w czytelną ścieżkę rozwoju. Doceniaj wysiłek, pokazuj kolejne kroki i dziel się postępami.',
            )
      }
      action={
        !forParent && (
          <Button type="button" icon="Plus" onClick={onNew}>
            {translate('Nowy cel rozwoju')}
          </Button>
        )
      }
      aside={
        <div class="intro-aside goal-motto" aria-hidden="true">
          <img {...photoSources('art', '260px')} alt="" />
          <p>
            {translate('Rozwój zaczyna się')} <b>{translate('od ciekawości.')}</b>
            <small>{translate('Zauważaj. Wspieraj. Doceniaj.')}</small>
          </p>
        </div>
      }
      facts={[
        { icon: 'Sprout', tone: 'green', value: count(() => true), label: translate('Celów rozwoju') },
        { icon: 'Award', tone: 'gold', value: count(isCompleted), label: translate('Ukończonych celów') },
        {
          icon: 'Heart',
          tone: 'pink',
          value: count(({ approved }) => approved),
          label: translate('Udostępnionych obserwacji'),
        },
      ]}
    />
  );
}
