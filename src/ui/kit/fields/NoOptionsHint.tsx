import { Link } from 'wouter-preact';
import { entryOf } from '../../../core/tables';
import { text, translate } from '../../translation';

interface MissingRecord {
  /** The object of "Najpierw dodaj …", in Polish. */
  object: string;
  path: string;
}

const places: Readonly<Record<string, MissingRecord>> = {
  groups: { object: text('grupę'), path: '/panel/grupy' },
  rooms: { object: text('salę lub obiekt'), path: '/panel/obiekty' },
  participants: { object: text('uczestnika'), path: '/panel/uczestnicy' },
  category: { object: text('kategorię'), path: '/panel/katalog' },
  branches: { object: text('placówkę'), path: '/panel/placowki' },
};

/** Stands under a picker that has nothing to choose and leads to where that is added. */
export function NoOptionsHint({ type, what }: { type?: string; what?: MissingRecord }) {
  const place = what ?? entryOf(places, type);
  return (
    <small class="field-hint" role="note">
      {translate('Brak pozycji do wyboru. ')}
      {place ? (
        <Link href={place.path}>
          {translate('Najpierw dodaj ')}
          {translate(place.object)}
        </Link>
      ) : (
        translate('Najpierw dodaj je w odpowiedniej sekcji panelu.')
      )}
    </small>
  );
}
