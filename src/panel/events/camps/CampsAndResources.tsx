/*
 * Loads the camp data once for the whole screen and shares it between the turns and the equipment.
 * Both tabs receive the same `records`, so their writes, busy state, errors and notices meet in
 * the one outcome bar at the top. That bar also offers the refresh, which is disabled while
 * something is under way.
 */
import { useState } from 'preact/hooks';
import { useScreenRecords } from '../../../core/hooks';
import type { BootstrapData } from '../../../core/records';
import type { Reload } from '../../../core/screen-props';
import { LinkButton, photoSources, ScreenIntro, ScreenOutcome, SegmentedTabs, Skeleton } from '../../../ui';
import { translate } from '../../../ui/translation';
import { loadCamps } from './api';
import { EquipmentTab } from './EquipmentTab';
import { TurnsTab } from './TurnsTab';

interface Props {
  data: BootstrapData;
  /** The staff also keeps the turns and the equipment. */
  admin: boolean;
  /**
   * Handed to `useScreenRecords` together with the loader, so the tabs need not call it
   * themselves.
   */
  onDone: Reload;
}

/** The turns of camps and trips with their bookings, and the equipment that the organization lends. */
export function CampsAndResources({ data, admin, onDone }: Props) {
  const records = useScreenRecords(loadCamps, { key: 'camps', onDone });
  // The tab switch is drawn only for `admin`; without it the state keeps its first value and a
  // family sees the turns alone.
  const [tab, setTab] = useState<'turns' | 'equipment'>('turns');
  // Undefined until the camps have loaded. The skeleton needs both missing data and a load in
  // progress, so a refresh does not replace the tabs while data is held, and a failed first load
  // leaves the outcome bar with its refresh button.
  const camps = records.data;

  return (
    <div class="screen">
      <ScreenOutcome
        error={records.error}
        notice={records.notice}
        busy={!!records.busy}
        action={
          <LinkButton disabled={!!records.busy} onClick={() => records.refresh()}>
            {translate('Odśwież')}
          </LinkButton>
        }
      />
      <ScreenIntro
        eyebrow={translate('Organizacja w ruchu')}
        title={[translate('Wielkie przygody.'), translate('Dobrze przygotowane.')]}
        text={translate(
          'Turnusy, zaliczki, dokumenty i obecność dzienna. Wspólny kalendarz wyposażenia pomaga przygotować sprzęt, instrumenty i transport.',
        )}
        aside={
          <img
            class="intro-aside"
            {...photoSources('camp', '176px')}
            alt={translate('Wspólna aktywność podczas wyjazdu')}
          />
        }
      />
      {admin && (
        <SegmentedTabs
          look="page"
          label={translate('Turnusy i zasoby')}
          value={tab}
          onChange={setTab}
          items={[
            { key: 'turns', label: translate('Turnusy i wyjazdy'), icon: 'Tent' },
            { key: 'equipment', label: translate('Zasoby i rezerwacje'), icon: 'Package' },
          ]}
        />
      )}
      {!camps && records.loading && <Skeleton shape="cards" />}
      {camps && tab === 'turns' && <TurnsTab camps={camps} records={records} data={data} admin={admin} />}
      {camps && tab === 'equipment' && <EquipmentTab camps={camps} records={records} branches={data.branches ?? []} />}
    </div>
  );
}
