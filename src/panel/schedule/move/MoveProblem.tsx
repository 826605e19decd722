import { errorCode, errorText } from '../../../core/api';
import { Notice } from '../../../ui';
import { translate } from '../../../ui/translation';

export function MoveProblem({ error, fallback }: { error: unknown; fallback: string }) {
  if (error === undefined) return null;
  return (
    <Notice tone="red" live="alert">
      <b>
        {translate(
          errorCode(error).includes('CONFLICT') ? 'Wykryto konflikt w planie' : 'Nie można przygotować tej zmiany',
        )}
      </b>
      <p>{errorText(error, fallback)}</p>
    </Notice>
  );
}
