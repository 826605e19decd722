import { useMemo, useState } from 'preact/hooks';
import { useLocation } from 'wouter-preact';
import type { BootstrapData } from '../../core/records';
import { EmptyState, Icon, Modal } from '../../ui';
import { translate } from '../../ui/translation';
import { resourceKinds } from '../resources';
import { findInPalette, paletteEntries } from './palette-search';

interface Props {
  data: BootstrapData;
  open: boolean;
  onClose: () => void;
  /** The sections that the person may open. */
  paths: readonly string[];
}

export function CommandPalette({ open, ...props }: Props) {
  return open ? <OpenPalette {...props} /> : null;
}

function OpenPalette({ data, onClose, paths }: Omit<Props, 'open'>) {
  const [query, setQuery] = useState('');
  const [, navigate] = useLocation();
  const entries = useMemo(() => paletteEntries(data, paths), [data, paths.join()]);
  const results = findInPalette(entries, query);

  return (
    <Modal title={translate('Znajdź w swojej przestrzeni')} onClose={onClose}>
      <div class="palette-search">
        <Icon name="Search" size={18} />
        <input
          class="input"
          type="search"
          value={query}
          aria-label={translate('Wyszukaj w dostępnych modułach')}
          placeholder={translate('Uczestnik, grupa, dokument, zadanie…')}
          onInput={(event) => setQuery(event.currentTarget.value)}
        />
        <kbd>Esc</kbd>
      </div>
      <p class="field-hint">{translate('Przeszukujesz wyłącznie wpisy dostępne w Twojej roli i organizacji.')}</p>
      {results.length === 0 ? (
        <EmptyState
          icon="SearchX"
          title={translate('Brak wyników')}
          text={translate('Spróbuj krótszej nazwy lub innego modułu.')}
        />
      ) : (
        <div class="palette-list">
          {results.map(({ target, kind, id, name }) => (
            <button
              key={`${kind}:${id}`}
              class="menu-item"
              type="button"
              onClick={() => {
                navigate(`/panel/${target}`);
                onClose();
              }}
            >
              <Icon name={resourceKinds[kind].icon || 'Files'} size={18} />
              <span>
                <b>{name}</b> <small>{translate(resourceKinds[kind].title)}</small>
              </span>
              <Icon name="ArrowRight" size={16} />
            </button>
          ))}
        </div>
      )}
    </Modal>
  );
}
