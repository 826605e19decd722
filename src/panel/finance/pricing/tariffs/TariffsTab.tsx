/*
 * Lists the tariffs and lets those who may edit add, change, pause or resume them. One resource
 * loads the list and carries both kinds of write: `change` for the toggle on a card, `save` for
 * the editor. The editor is opened by setting `dialog`, and it works on the same tariffs and
 * groups that the tab shows.
 */
import { useOpened } from '../../../../core/hooks';
import type { BootstrapData } from '../../../../core/records';
import { Block, Button, LongList, PanelEmptyState, RecordGrid, ScreenOutcome, Skeleton } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { PricingErrorAlert } from '../notices';
import { usePricingResource } from '../resource';
import { loadTariffs, type Tariff, toggleTariffActive } from './api';
import { TariffCard } from './TariffCard';
import { TariffEditor } from './TariffEditor';
import { besideText } from './tariff-form';

/**
 * `data` is renamed to `shared` to keep the panel's data apart from the tab's own answer.
 */
export function TariffsTab({ canEdit, data: shared }: { canEdit: boolean; data: BootstrapData }) {
  const records = usePricingResource(loadTariffs);
  const { data, waiting, error, busy } = records;
  // An empty object means a new tariff. It is still truthy, so the editor opens, with `initial`
  // undefined.
  const { dialog, open, close } = useOpened<{ tariff?: Tariff }>();
  // Empty while loading and after a failed first load too, hence the checks of `waiting` and
  // `error` before the empty state is drawn.
  const tariffs = data?.items ?? [];
  const groups = data?.groups ?? [];
  // An answer without `can_edit` leaves the decision to `canEdit`; an explicit false turns editing
  // off.
  const editing = canEdit && data?.can_edit !== false;
  // While waiting, the groups are not known yet, so the button is shown but disabled. Once loaded,
  // it goes away if there is no group to price.
  const canAdd = editing && (waiting || groups.length > 0);

  const add = () => open({});
  // The tariff's id names the write, and the card compares it with `busy`. A paused tariff names
  // no others, so the notice about resuming asks `besideText` with `active: true`; `trim` drops
  // the trailing space when nothing is charged beside it.
  const toggle = (tariff: Tariff) =>
    records.change(tariff.id, () => toggleTariffActive(tariff), {
      notice: tariff.active
        ? translate('Taryfa wstrzymana. Nie będzie uwzględniana przy wystawianiu należności.')
        : `${translate('Taryfa ponownie aktywna.')} ${besideText({ ...tariff, active: true }, tariffs)}`.trim(),
      fallback: translate('Nie udało się zmienić taryfy.'),
    });

  return (
    <>
      <ScreenOutcome notice={records.notice} error={records.refusal} busy={!!busy} />
      <Block
        title={translate('Taryfy grup')}
        action={
          canAdd && (
            <Button type="button" icon="Plus" disabled={waiting} onClick={add}>
              {translate('Nowa taryfa')}
            </Button>
          )
        }
        note={translate(
          'Taryfa określa, ile i jak często płacą uczestnicy grupy. Na jej podstawie wystawisz należności za wybrany miesiąc.',
        )}
      >
        <PricingErrorAlert text={error} onRetry={records.retry} />
        {waiting && <Skeleton shape="cards" label={translate('Wczytywanie')} />}
        {!waiting && !error && tariffs.length === 0 && (
          <NoTariffs hasGroups={groups.length > 0} onAdd={canAdd ? add : undefined} />
        )}
        <RecordGrid>
          <LongList
            rows={tariffs}
            draw={(tariff) => (
              <TariffCard
                key={tariff.id}
                tariff={tariff}
                editing={editing}
                busy={busy}
                onEdit={() => open({ tariff })}
                onToggle={() => toggle(tariff)}
              />
            )}
          />
        </RecordGrid>
      </Block>
      {dialog && (
        <TariffEditor
          initial={dialog.tariff}
          tariffs={tariffs}
          groups={groups}
          passes={data?.pass_products ?? []}
          data={shared}
          save={records.save}
          onClose={close}
        />
      )}
    </>
  );
}

/**
 * Without groups it points to creating one, whether or not the user may edit. With groups but no
 * `onAdd`, it offers no button.
 */
function NoTariffs({ hasGroups, onAdd }: { hasGroups: boolean; onAdd?: () => void }) {
  return (
    <PanelEmptyState
      icon="Tag"
      title={translate('Nie masz jeszcze taryf')}
      text={translate(
        hasGroups
          ? 'Dodaj taryfę dla grupy, aby co miesiąc wystawiać należności jednym kliknięciem.'
          : 'Najpierw utwórz grupę zajęć, a potem dodaj dla niej taryfę.',
      )}
      action={
        hasGroups ? (
          onAdd && (
            <Button type="button" secondary icon="Plus" onClick={onAdd}>
              {translate('Dodaj pierwszą taryfę')}
            </Button>
          )
        ) : (
          <Button secondary href="/panel/grupy">
            {translate('Przejdź do grup')}
          </Button>
        )
      }
    />
  );
}
