/*
 * Shows a search window over the data already loaded. Entries are built from the data and the
 * sections open to the person, then searched again at each drawing, so the list follows the
 * typing. Pressing a result, or Enter for the first one, goes to its place in the panel and closes
 * the window.
 */
import { useMemo, useState } from 'preact/hooks';
import { useLocation } from 'wouter-preact';
import { distinctName } from '../../core/namesakes';
import type { BootstrapData } from '../../core/records';
import { EmptyState, Icon, Modal } from '../../ui';
import { translate } from '../../ui/translation';
import { resourceKinds } from '../resources';
import { findInPalette, type PaletteResult, paletteEntries } from './palette-search';

interface Props {
  data: BootstrapData;
  onClose: () => void;
  /** The sections that the person may open. */
  paths: readonly string[];
}

export function CommandPalette({ data, onClose, paths }: Props) {
  const [query, setQuery] = useState('');
  const [, navigate] = useLocation();
  // The panel passes a new `paths` array at each drawing, which would never compare as equal.
  // Joined into one string, it rebuilds the entries only when a key in it changes.
  const entries = useMemo(() => paletteEntries(data, paths), [data, paths.join()]);
  const results = findInPalette(entries, query);

  const choose = ({ target }: PaletteResult) => {
    navigate(`/panel/${target}`);
    // The panel closes this window by itself only when the section changes; a target within the
    // current section needs this call.
    onClose();
  };

  return (
    <Modal title={translate('Znajdź w swojej przestrzeni')} onClose={onClose}>
      <form
        class="modal-body"
        onSubmit={(event) => {
          // Without this the browser would submit the form itself and load the page anew.
          event.preventDefault();
          const [first] = results;
          // Enter does nothing when no result is found or the query is blank: '  ' trims to an
          // empty string, so nobody is led to an entry they did not look for.
          if (first && query.trim()) choose(first);
        }}
      >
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
            {results.map((result) => (
              <button
                key={`${result.kind}:${result.id}`}
                class="menu-item"
                type="button"
                onClick={() => choose(result)}
              >
                <Icon name={resourceKinds[result.kind].icon || 'Files'} size={18} />
                <span>
                  <b>{distinctName(result)}</b> <small>{translate(resourceKinds[result.kind].title)}</small>
                </span>
                <Icon name="ArrowRight" size={16} />
              </button>
            ))}
          </div>
        )}
      </form>
    </Modal>
  );
}
