import { errorText } from '../../../core/api';
import { useLoad } from '../../../core/hooks';
import { translate } from '../../../ui/translation';
import { loadParticipantHistory } from './api';

/** A reload keeps the record that is shown; another id takes it away at once. */
export function useParticipantHistory(id: string) {
  const { data, loading, error, reload } = useLoad(() => loadParticipantHistory(id), { key: id });
  const failed = error !== undefined && !loading;
  const failure = failed ? errorText(error, translate('Nie udało się wczytać profilu uczestnika.')) : '';
  return { history: data, error: failure, loading, reload };
}
