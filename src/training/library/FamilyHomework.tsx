/*
 * Shows a family the exercises sent home to them, as a list of cards or as one opened exercise.
 * The list is loaded once for both, and opening a card keeps its whole record in state, so the
 * detail needs no request of its own. Going back clears that record but remembers it, so the list
 * can mark the card that was left.
 */
import { useState } from 'preact/hooks';
import { errorText } from '../../core/api';
import { joinFacts } from '../../core/facts';
import { useLoad } from '../../core/hooks';
import { formatDate } from '../../core/time';
import { ErrorState, Icon, LoadingState, PanelEmptyState, ScreenHeader } from '../../ui';
import { translate } from '../../ui/translation';
import { loadHomework } from './api';
import { ExerciseDetailBody } from './detail/ExerciseDetailBody';
import { ExerciseHead } from './detail/ExerciseHead';
import type { LibraryExercise } from './exercise';
import { IconNote } from './IconNote';
import { ExercisePrintSheet } from './print/ExercisePrintSheet';
import { PrintButton } from './print/PrintButton';
import { ExerciseCard } from './search/ExerciseCard';

/** The exercises that instructors have sent home. */
export function FamilyHomework() {
  const homework = useLoad(loadHomework, { key: 'homework' });
  // Holds the record and not its id, because the same exercise may be in the list more than once,
  // each time with its own group and note.
  const [opened, open] = useState<LibraryExercise>();
  // Compared with the items by identity: matching by id would mark every copy of an exercise that
  // was sent several times.
  const [left, setLeft] = useState<LibraryExercise>();
  // What was sent home once may have turned out unsafe there.
  const items = (homework.data?.items ?? []).filter(({ family_safe }) => family_safe !== false);

  // This return has to stay below the hooks, which must run in the same order on every render. As
  // the component itself stays mounted, the loaded list is still there on the way back.
  if (opened) {
    const back = () => {
      // Remembered before the detail closes; both updates take effect together in the next render.
      setLeft(opened);
      open(undefined);
    };
    return <Homework exercise={opened} onBack={back} />;
  }
  // `items` is also empty while loading and after a failure, so these two are tested before the
  // notice that there is no homework. An empty list after the filter gets that notice as well.
  return (
    <div class="screen">
      <ScreenHeader
        title={translate('Ćwiczenia domowe')}
        subtitle={translate('Ćwiczenia, które prowadzący poleca do wspólnej praktyki w domu.')}
      />
      {homework.loading ? (
        <LoadingState rows={3} />
      ) : homework.error !== undefined ? (
        <ErrorState text={errorText(homework.error)} onRetry={homework.reload} />
      ) : items.length === 0 ? (
        <PanelEmptyState
          icon="House"
          title={translate('Na razie brak ćwiczeń domowych')}
          text={translate(
            'Gdy prowadzący wyśle ćwiczenie dla grupy Twojego dziecka, znajdziesz je tutaj i w wiadomościach.',
          )}
        />
      ) : (
        <ul class="ex-grid">
          {items.map((exercise, index) => (
            <ExerciseCard
              // One exercise may have been sent several times.
              key={index}
              exercise={exercise}
              onOpen={open}
              returnedFrom={exercise === left}
              action={
                <IconNote icon="Send">
                  {joinFacts(exercise.shared?.group_name, formatDate(exercise.shared?.shared_at))}
                </IconNote>
              }
            />
          ))}
        </ul>
      )}
    </div>
  );
}

/**
 * The sender's note is shown as a quotation above the exercise. A note of spaces alone is left
 * out, and without a sender's name a general word for the instructor stands in.
 */
function Homework({ exercise, onBack }: { exercise: LibraryExercise; onBack: () => void }) {
  // `shared` may be absent; the empty object then leaves all three values undefined instead of
  // throwing.
  const { group_name, note, shared_by_name } = exercise.shared ?? {};
  return (
    <div class="screen">
      <ExerciseHead
        exercise={exercise}
        eyebrow={joinFacts(translate('Ćwiczenie domowe'), group_name)}
        backLabel={translate('Wróć do ćwiczeń')}
        onBack={onBack}
      >
        <PrintButton>
          <ExercisePrintSheet exercise={exercise} />
        </PrintButton>
      </ExerciseHead>
      {note?.trim() && (
        <blockquote class="card ex-quote">
          <Icon name="MessageCircle" />
          <p>
            <b>{shared_by_name || translate('Prowadzący')}</b>
            {note}
          </p>
        </blockquote>
      )}
      <ExerciseDetailBody
        exercise={exercise}
        aside={
          <IconNote icon="ShieldCheck">
            {translate('Ćwiczcie spokojnie, w bezpiecznym miejscu. Przerwijcie, jeśli coś boli.')}
          </IconNote>
        }
      />
    </div>
  );
}
