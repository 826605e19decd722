/*
 * Draws the choice of disciplines as a grid of tile buttons with a note on use beneath. The grid
 * binds each discipline's key into the handler of its tile, so a tile only reports that it was
 * pressed. What a tile says and whether it can be pressed both follow from its number of
 * exercises.
 */
import { memo, PanelSectionTitle, pickLocalized } from '../../ui';
import { plural, translate } from '../../ui/translation';
import { ActivityArt } from '../art';
import { disciplineArtName, type ExerciseDiscipline, exerciseCount, phaseCounts } from './disciplines';
import { IconNote } from './IconNote';
import { phaseTone } from './labels';

interface Props {
  disciplines: readonly ExerciseDiscipline[];
  onChoose: (key: string) => void;
}

export const DisciplineGrid = memo(({ disciplines, onChoose }: Props) => {
  return (
    <section class="block">
      <PanelSectionTitle title={translate('Wybierz dyscyplinę')} />
      <div class="ex-tiles">
        {disciplines.map((discipline) => (
          <Tile key={discipline.key} discipline={discipline} onChoose={() => onChoose(discipline.key)} />
        ))}
      </div>
      <IconNote icon="ShieldCheck">
        {translate(
          'Biblioteka zawiera instrukcje i schematy ćwiczeń. Dostosuj je do wieku, zdrowia i możliwości uczestników.',
        )}
      </IconNote>
    </section>
  );
});

/**
 * A discipline without exercises stays visible but disabled, and says that it is coming soon in
 * place of a number. In the strip of phases each part grows by its own count, so 6 exercises get
 * twice the growth of 3.
 */
function Tile({ discipline, onChoose }: { discipline: ExerciseDiscipline; onChoose: () => void }) {
  const count = exerciseCount(discipline);
  return (
    <button type="button" class="card ex-tile" disabled={count === 0} onClick={onChoose}>
      <ActivityArt name={disciplineArtName(discipline.key)} />
      <b>{pickLocalized(discipline.name)}</b>
      <small>{count ? plural(count, 'ćwiczenie', 'ćwiczenia', 'ćwiczeń') : translate('Wkrótce')}</small>
      {!!discipline.count && (
        <span class="ex-phases" aria-hidden="true">
          {phaseCounts(discipline).map(({ phase, count }) => (
            <i key={phase} class={phaseTone(phase)} style={{ flexGrow: count }} />
          ))}
        </span>
      )}
    </button>
  );
}
