/*
 * Explains a refused move under one of two titles: a code containing 'CONFLICT', such as
 * SCHEDULE_CONFLICT, gets the one about a conflict, other codes the general one.
 */
import { errorCode, errorText } from '../../../core/api';
import { translate } from '../../../ui/translation';
import { Refusal } from '../Refusal';

export function MoveProblem({ error, fallback }: { error: unknown; fallback: string }) {
  return (
    <Refusal
      title={translate(
        errorCode(error).includes('CONFLICT') ? 'Wykryto konflikt w planie' : 'Nie można przygotować tej zmiany',
      )}
      error={error}
    >
      {errorText(error, fallback)}
    </Refusal>
  );
}
