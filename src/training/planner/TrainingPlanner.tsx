/*
 * Takes the details of a group, and on submit loads the drills of the chosen discipline and builds
 * a plan from them in the browser. The form object itself marks what was asked: a plan is searched
 * for only while the sent form is the current one. The outcome has three states, undefined before
 * an answer, null when nothing fits, and a plan, and the screen below the form follows them. A
 * plan can then be carried to the editor through the navigation's state, unless the screen is
 * offline or transfer is turned off.
 */
import { useId, useRef, useState } from 'preact/hooks';
import { useLocation } from 'wouter-preact';
import { useForm, useLoad } from '../../core/hooks';
import { optionsOf } from '../../core/labels';
import { type PlannerDiscipline, plannerDisciplines } from '../../exercise-library/disciplines';
import { loadDiscipline } from '../../exercise-library/loaders';
import { Button, CheckField, FieldGrid, Icon, Notice, NumberField, SelectField, useKeptFocus } from '../../ui';
import { translate } from '../../ui/translation';
import { ActivityArt } from '../art';
import type { ExerciseLevel } from '../exercise';
import { levelLabels } from '../library';
import { PlanResult } from './PlanResult';
import { plannerText } from './planner-text';
import { trainingDraftOf } from './training-draft';
import { buildTrainingPlan, requestBounds } from './training-plan';
// The offline plan shows this screen without the panel's frame.
import '../../ui/styles/patterns.css';
import './planner.css';

interface Props {
  offline?: boolean;
  /**
   * The key of a discipline. An empty or unknown key ends up as the first discipline in the list.
   */
  initialDiscipline?: string;
  /** Whether the plan may go on to the studio's editor. */
  canTransfer?: boolean;
}

/**
 * Numbers are kept as text, as the fields hold them; findPlan converts them.
 */
const plannerFormDefaults = {
  age: '10',
  people: '12',
  minutes: '45',
  level: 'beginner' as ExerciseLevel,
  noEquipment: false,
};

const plannerLevelOptions = () => optionsOf(levelLabels);

/** Draws up a lesson from the built-in drills. It asks the server nothing. */
export function TrainingPlanner({ offline = false, initialDiscipline = '', canTransfer = true }: Props) {
  const [, navigate] = useLocation();
  const { form, change, field } = useForm({ ...plannerFormDefaults, discipline: initialDiscipline });
  // The select below shows this discipline's key and not the form's own value, so after a fallback
  // the screen names the discipline that is really searched.
  const discipline = plannerDisciplines.find(({ key }) => key === form.discipline) ?? plannerDisciplines[0]!;

  // Every change makes a new form, and with that the plan of the one that was sent is gone.
  const [sent, setSent] = useState<typeof form>();
  // Compared by identity, not by content: typing 12, then 13, then 12 again still needs a new
  // submit.
  const isAsked = sent === form;
  // Null means there is nothing to load. The key never changes, so it is the switch between null
  // and a loader, or a reload, that starts a search.
  const search = useLoad(isAsked ? () => findPlan(discipline, form) : null, { key: 'plan' });
  // The empty default leaves plan undefined while there is no data. That must stay apart from
  // null, which brings up the notice that nothing fits.
  const { data: { plan, most } = {}, loading } = search;
  const frame = useRef<HTMLFormElement>(null);
  useKeptFocus(frame, loading);

  // Sending the same form twice would set the same object and change nothing, so a repeated
  // submit, such as one after a failed load, has to reload instead.
  const submit = (event: Event) => {
    event.preventDefault();
    if (isAsked) void search.reload();
    else setSent(form);
  };

  // The number fields take their limits from requestBounds, which the plan builder checks as well,
  // so the two cannot drift apart. The load error is hidden while a new attempt runs.
  return (
    <div class="block">
      <Hero discipline={discipline} offline={offline} />
      <form ref={frame} class="card pad form-card" onSubmit={submit}>
        <FieldGrid>
          <SelectField
            label={translate('Dyscyplina')}
            options={plannerDisciplines.map(({ key, name }) => ({ value: key, label: plannerText(name) }))}
            {...field('discipline')}
            value={discipline.key}
          />
          <NumberField label={translate('Wiek uczestników')} short required {...requestBounds.age} {...field('age')} />
          <NumberField label={translate('Liczba osób')} short required {...requestBounds.people} {...field('people')} />
          <NumberField
            label={translate('Czas zajęć (min)')}
            span="half"
            required
            {...requestBounds.minutes}
            {...field('minutes')}
          />
          <SelectField label={translate('Poziom')} span="half" options={plannerLevelOptions()} {...field('level')} />
          <div class="tp-submit">
            <CheckField
              label={translate('Bez sprzętu')}
              checked={form.noEquipment}
              onValue={(noEquipment) => change({ noEquipment })}
            />
            <Button icon="ListChecks" secondary={!!plan} busy={loading}>
              {translate(loading ? 'Wczytywanie…' : 'Ułóż plan z biblioteki')}
            </Button>
          </div>
        </FieldGrid>
      </form>
      {search.error !== undefined && !loading && (
        <Notice tone="red" live="alert">
          {translate('Nie udało się wczytać pakietu ćwiczeń. Spróbuj ponownie.')}
        </Notice>
      )}
      {plan === null && (
        <Notice tone="amber" live="status">
          {most
            ? translate('Podziel grupę: plan powstanie przy liczbie osób do {0}.', most)
            : translate(
                'Brakuje pasującej rozgrzewki lub części głównej. Zmień czas, liczbę osób, wiek lub poziom zgodnie z rzeczywistą grupą.',
              )}
        </Notice>
      )}
      {plan && <PlanResult plan={plan} />}
      {plan && !offline && canTransfer && (
        <Button
          type="button"
          className="tp-transfer"
          onClick={() =>
            navigate('/panel/materialy', { state: { trainingDraft: trainingDraftOf(plan, discipline.name) } })
          }
        >
          {translate('Przenieś do szkicu konspektu')}
          <Icon name="ArrowRight" size={18} />
        </Button>
      )}
    </div>
  );
}

/**
 * Besides the plan, it finds the largest group, no bigger than the one asked for, that would get a
 * plan. If 30 people get none and 24 is the first lower number that works, the answer is a null
 * plan with 24, and the screen suggests splitting the group. If no number works, the count ends at
 * 0 and the general advice is shown instead.
 */
async function findPlan({ key, phases }: PlannerDiscipline, form: typeof plannerFormDefaults) {
  const drills = await loadDiscipline(key);
  // A discipline counts as classroom work when its phases include an introduction. The people here
  // are still text; planFor puts a number over them.
  const group = { ...form, age: Number(form.age), minutes: Number(form.minutes), classroom: phases.includes('intro') };
  const planFor = (people: number) => buildTrainingPlan(drills, { ...group, people });
  let most = Number(form.people);
  const plan = planFor(most);
  // When the plan exists the loop stops at once, and most stays the number of people asked for.
  while (most > 0 && !planFor(most)) most--;
  return { plan, most };
}

/**
 * The picture follows the discipline's first category, or its key where it has no categories. The
 * generated id ties the section to its heading as its accessible name.
 */
function Hero({ discipline, offline }: { discipline: PlannerDiscipline; offline: boolean }) {
  const titleId = useId();
  return (
    <section class="card intro" aria-labelledby={titleId}>
      <div class="intro-text">
        <div>
          <p class="pill-row tp-badges">
            <span class="ov-status gold">
              <Icon name="NotebookPen" size={13} />
              {translate('Warsztat prowadzącego')}
            </span>
            {offline && (
              <span class="ov-status blue">
                <Icon name="WifiOff" size={13} />
                {translate('Dostępne bez internetu')}
              </span>
            )}
          </p>
          <h2 id={titleId}>{translate('Gotowy plan zajęć')}</h2>
          <p>{translate('Wybierz dyscyplinę i parametry grupy. Plan połączy ćwiczenia z wbudowanej biblioteki.')}</p>
        </div>
      </div>
      <div class="intro-aside tp-art">
        <ActivityArt name={discipline.categories[0] ?? discipline.key} />
      </div>
    </section>
  );
}
