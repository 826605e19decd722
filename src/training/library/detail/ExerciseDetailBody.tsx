import type { ComponentChildren } from 'preact';
import { labelOf } from '../../../core/labels';
import { Icon, type IconName, pickLocalized } from '../../../ui';
import { translate } from '../../../ui/translation';
import { ActivityArt } from '../../art';
import { DrillDiagram } from '../../diagram';
import { disciplineArtName } from '../disciplines';
import type { LibraryExercise } from '../exercise';
import { IntensityMeter } from '../IntensityMeter';
import { ageRangeLabel, levelLabels, minutesRange } from '../labels';
import { TextList, type TextListProps } from '../TextList';
import './detail.css';

interface Props {
  exercise: LibraryExercise;
  /** Under the facts. */
  aside?: ComponentChildren;
  /** At the end of the text. */
  footer?: ComponentChildren;
}

export function ExerciseDetailBody({ exercise, aside, footer }: Props) {
  const setup = pickLocalized(exercise.setup);
  return (
    <div class="ex-detail">
      <div class="ex-visual">
        {exercise.diagram ? (
          <DrillDiagram className="card" diagram={exercise.diagram} title={pickLocalized(exercise.title)} />
        ) : (
          <div class="ex-undrawn">
            <ActivityArt name={disciplineArtName(exercise.discipline)} />
            <p>{translate('To ćwiczenie nie wymaga rysunku.')}</p>
          </div>
        )}
        <FactsCard exercise={exercise} />
        {aside}
      </div>
      <div class="card ex-text">
        {setup && (
          <Section icon="MapPin" title={translate('Organizacja ćwiczenia')}>
            <p>{setup}</p>
          </Section>
        )}
        <Section icon="ListChecks" title={translate('Przebieg')}>
          <TextList numbered items={exercise.steps} />
        </Section>
        <Points icon="Lightbulb" title={translate('Na co zwrócić uwagę')} items={exercise.coaching_points} />
        <div class="ex-variants">
          <Points
            className="green"
            icon="ChevronDown"
            title={translate('Łatwiej')}
            items={exercise.variations_easier}
          />
          <Points
            className="orange"
            icon="ChevronUp"
            title={translate('Trudniej')}
            items={exercise.variations_harder}
          />
        </div>
        <Points icon="CircleAlert" title={translate('Częste błędy')} items={exercise.common_mistakes} />
        <Points
          className="ex-safety amber"
          icon="TriangleAlert"
          title={translate('Zasady bezpieczeństwa')}
          items={exercise.safety}
        />
        <footer>{footer}</footer>
      </div>
    </div>
  );
}

function FactsCard({ exercise: { minutes, players, age, levels, intensity, equipment } }: Pick<Props, 'exercise'>) {
  const facts: [IconName, string, ComponentChildren][] = [
    ['Clock3', translate('Czas'), minutesRange(minutes, ' min')],
    ['Users', translate('Liczba osób'), minutesRange(players)],
    ['Cake', translate('Wiek'), ageRangeLabel(age)],
    ['TrendingUp', translate('Poziom'), levels?.map((level) => labelOf(levelLabels, level)).join(', ')],
    ['Flame', translate('Intensywność'), intensity && <IntensityMeter value={intensity} />],
  ];
  return (
    <div class="card">
      <dl class="ex-facts">
        {facts.map(([icon, term, value]) => (
          <div key={icon}>
            <dt>
              <Icon name={icon} size={15} />
              {term}
            </dt>
            <dd>{value || '–'}</dd>
          </div>
        ))}
      </dl>
      {!!equipment?.length && (
        <div class="ex-gear">
          <p>
            <Icon name="Dumbbell" size={15} />
            {translate('Sprzęt')}
          </p>
          <ul>
            {equipment.map((thing, index) => (
              <li key={index}>{pickLocalized(thing)}</li>
            ))}
          </ul>
        </div>
      )}
    </div>
  );
}

interface SectionProps {
  icon: IconName;
  title: string;
  className?: string;
}

function Section({ icon, title, className, children }: SectionProps & { children: ComponentChildren }) {
  return (
    <section class={className}>
      <h2>
        <Icon name={icon} size={18} />
        {title}
      </h2>
      {children}
    </section>
  );
}

function Points({ items, ...section }: SectionProps & TextListProps) {
  if (!items?.length) return null;
  return (
    <Section {...section}>
      <TextList items={items} />
    </Section>
  );
}
