/*
 * Lets the optional modules be switched in a draft and saved as one set. useScreenRecords holds
 * the loaded settings and the state of the requests, and useDraft the choice made on top of them,
 * which choiceOf reduces to a sorted list of keys. Switching edits only the draft; save sends it
 * with a version, and the stored answer then replaces the loaded settings. The save bar tells how
 * that went.
 */
import { useRef } from 'preact/hooks';
import { errorCode, errorText } from '../../../core/api';
import { raise } from '../../../core/events';
import { useDraft, useScreenRecords } from '../../../core/hooks';
import type { Reload } from '../../../core/screen-props';
import {
  Button,
  ErrorState,
  Icon,
  IntroFigure,
  Notice,
  PanelEmptyState,
  SaveBar,
  ScreenIntro,
  Skeleton,
  useKeptFocus,
} from '../../../ui';
import { text, translate } from '../../../ui/translation';
import { loadModules, type ModuleSettings, saveModules } from './api';
import { ModuleRow } from './ModuleRow';
import './modules.css';

const savedNotice = text(
  'Zapisano. Nawigacja zostanie dostosowana do włączonych modułów. Dane we wszystkich modułach pozostają bez zmian.',
);

/** In one order, so that switching a module off and on again changes nothing. */
const choiceOf = (settings?: ModuleSettings) => ({ enabled: [...(settings?.enabled ?? [])].sort() });

/** The switchboard of the optional tools. The whole enabled set is saved at once. */
export function OrganizationModules({ onDone }: { onDone: Reload }) {
  const modules = useScreenRecords(loadModules, { key: 'modules', onDone });
  const draft = useDraft(modules.data, choiceOf);
  // The save button is disabled during a save and can lose the focus. This span has a tabIndex of
  // -1, so a script can focus it, and it is handed to useKeptFocus for that.
  const outcome = useRef<HTMLSpanElement>(null);
  const saving = !!modules.busy;
  /** Once it is saved, only the reload is still to come. */
  const isSending = saving && !modules.notice;
  useKeptFocus(outcome, saving);

  const settings = modules.data;
  // Skeleton and error page stand in only while there are no settings at all. When a later reload
  // fails, the switches and the draft stay, and the failure shows in the save bar.
  if (!settings) {
    if (modules.loading)
      return <Skeleton shape="page" count={3} label={translate('Wczytywanie modułów organizacji')} />;
    const reason = errorText(modules.loadFailure, translate('Nie udało się wczytać modułów.'));
    return <ErrorState text={reason} onRetry={modules.reload} />;
  }

  const { items, can_edit } = settings;
  const selected = draft.values.enabled;
  const isDirty = draft.changed;
  // Held back while saving, so the last failure does not stand beside a new try. A refusal goes
  // before a failed load.
  const failure = saving ? undefined : (modules.refusal ?? modules.loadFailure);

  const switchModule = (key: string, on: boolean) => {
    // SaveState puts a failure or notice before the hint of unsaved changes, so an old "saved"
    // would otherwise hide that there is something new to save.
    modules.clear();
    // Keeps the order of choiceOf. From ['a', 'c'], switching b on gives ['a', 'b', 'c'], and
    // switching it off gives ['a', 'c'] again, equal to what was loaded.
    draft.edit({ enabled: on ? [...selected, key].sort() : selected.filter((other) => other !== key) });
  };
  const undo = () => {
    draft.undo();
    modules.clear();
  };
  const refresh = async () => {
    // The draft is dropped only if the reload succeeds; after a failed one the choices are still
    // there.
    if (await modules.reload()) draft.undo();
  };
  const save = () => {
    // The version belongs to the settings that the draft has as its source, or to the loaded ones
    // if it has none. An older choice sent under a newer version could overwrite a colleague's
    // change without a VERSION_CONFLICT.
    const { version } = draft.source ?? settings;
    return modules.write(() => saveModules({ ...draft.values, version }), {
      notice: savedNotice,
      onSaved(stored) {
        // The stored settings go in before the draft is dropped; the other way round, the switches
        // could fall back to the old state for a moment.
        modules.replace(stored);
        draft.undo();
        // Announces what the server has stored, not what was asked for, so listeners follow the
        // actual set.
        raise('orva-modules-changed', { enabled: stored.enabled });
      },
    });
  };

  return (
    <div class="screen">
      <ScreenIntro
        eyebrow={translate('MODUŁY ORGANIZACJI')}
        title={translate('Pokazuj tylko to, czego używasz.')}
        text={translate(
          'Włącz narzędzia potrzebne Twojej placówce. Szkoła językowa nie musi widzieć drabinek turniejowych, a trener pływacki — sklepu klubowego.',
        )}
        aside={<IntroFigure live value={selected.length} label={translate('z {0} włączonych', items.length)} />}
      />
      <div class="block" data-form>
        <Notice icon="Info">
          {translate('Wyłączenie modułu ukrywa go w nawigacji i blokuje nowe operacje, ale ')}
          <b>{translate('nigdy nie usuwa zapisanych danych')}</b>
          {translate('. Po ponownym włączeniu wszystko będzie na swoim miejscu.')}
        </Notice>
        {!can_edit && (
          <Notice calm icon="LockKeyhole">
            {translate('Moduły organizacji zmienia właściciel lub administrator. Poniżej widzisz aktualny stan.')}
          </Notice>
        )}
        {items.length === 0 ? (
          <PanelEmptyState
            icon="ToggleLeft"
            title={translate('Brak modułów opcjonalnych')}
            text={translate('Katalog modułów jest pusty.')}
          />
        ) : (
          <ul class="card rows" aria-label={translate('Moduły opcjonalne')}>
            {items.map((module) => (
              <ModuleRow
                key={module.key}
                module={module}
                selected={selected.includes(module.key)}
                disabled={!can_edit || saving}
                onSwitch={(on) => switchModule(module.key, on)}
              />
            ))}
          </ul>
        )}
        {can_edit && (
          <SaveBar
            last
            dirty={isDirty}
            label={translate('Zapis ustawień modułów')}
            state={
              <span ref={outcome} tabIndex={-1}>
                <SaveState failure={failure} notice={modules.notice} isDirty={isDirty} />
              </span>
            }
          >
            {errorCode(failure) === 'VERSION_CONFLICT' && (
              <Button type="button" secondary onClick={refresh}>
                {translate('Odśwież ustawienia')}
              </Button>
            )}
            {isDirty && (
              <Button type="button" secondary disabled={saving} onClick={undo}>
                {translate('Cofnij zmiany')}
              </Button>
            )}
            <Button type="button" busy={isSending} disabled={saving || !isDirty} onClick={save}>
              {translate(isSending ? 'Zapisywanie…' : 'Zapisz zmiany')}
            </Button>
          </SaveBar>
        )}
      </div>
    </div>
  );
}

/**
 * One message at a time: a failure, else the notice, else the hint of unsaved changes. With none
 * of them the span stays empty but in place, as it is the focus target.
 */
function SaveState({ failure, notice, isDirty }: { failure: unknown; notice: string; isDirty: boolean }) {
  // The failure is of unknown type, so only undefined counts as none; an empty notice string means
  // there is no notice.
  if (failure !== undefined) {
    return (
      <span class="form-error" role="alert">
        {errorText(failure)}
      </span>
    );
  }
  if (notice) {
    return (
      <span class="om-saved">
        <Icon name="CheckCircle2" size={18} />
        {notice}
      </span>
    );
  }
  return <>{isDirty && translate('Masz niezapisane zmiany.')}</>;
}
