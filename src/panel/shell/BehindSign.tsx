import { type DataNote, Icon } from '../../ui';
import { text, translate } from '../../ui/translation';
import type { Behind } from './shared-data';

export const dataNotes: Partial<Record<Behind, DataNote>> = {
  loading: { text: text('Wczytujemy najnowsze dane…'), isLoading: true },
  missing: { text: text('Dane mogą być nieaktualne') },
};

/** Says below the top bar that what is shown is old. It takes neither room nor presses. */
export function BehindSign({ note }: { note: DataNote | undefined }) {
  return (
    <div class="behind-sign" role="status">
      {note && (
        <p class={note.isLoading ? undefined : 'amber'}>
          <Icon name={note.isLoading ? 'RefreshCw' : 'TriangleAlert'} size={12} />
          {translate(note.text)}
        </p>
      )}
    </div>
  );
}
