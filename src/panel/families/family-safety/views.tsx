/*
 * Lays out the family safety page in three ways: for a parent, for the administration and for
 * staff. Each view takes the loaded overview, keeps the chosen tab in its own state and passes the
 * matching lists down with `refresh`, which the tabs call after a write. The parent's view also
 * keeps a chosen child, looked up again in every new overview. The administration's view has a
 * desk and a register of handovers side by side and uses a counter to let one tell the other of a
 * change.
 */
import { useRef, useState } from 'preact/hooks';
import { useQueryParam, useVisibleInterval } from '../../../core/hooks';
import { namesOf } from '../../../core/labels';
import { type BootstrapData, nameInFamily } from '../../../core/records';
import { leave } from '../../../core/unsaved';
import { Block, ChipGroup, PanelEmptyState } from '../../../ui';
import { translate } from '../../../ui/translation';
import { GroupConsentBoard } from './consents/GroupConsentBoard';
import { MediaConsentsTab } from './consents/MediaConsentsTab';
import { GuardianRequestReview } from './guardians/GuardianRequestReview';
import { GuardiansTab } from './guardians/GuardiansTab';
import { isOpenRequest } from './guardians/request';
import { HandoverDesk } from './handovers/HandoverDesk';
import { HandoverRegister } from './handovers/HandoverRegister';
import { PickupTab } from './pickup/PickupTab';
import { Initial, SafetyTabs } from './pieces';
import type { FamilySafetyOverview } from './records';
import type { Refresh } from './safety-action';

/**
 * One set of props serves the three views, and each takes out what it needs.
 */
interface Props {
  overview: FamilySafetyOverview;
  data: BootstrapData;
  /** The section with the invitations is open to this person, and may be used. */
  mayInvite: boolean;
  refresh: Refresh;
  /** Loads quietly what others have written. */
  follow: () => Promise<unknown>;
  /** Takes away what `refresh` has said above the page. */
  clearNotice: () => void;
}

/**
 * The keys are also the type of the chosen tab, so a new tab needs an entry here and one in the
 * `tabs` list below.
 */
const familyTabs = { guardians: GuardiansTab, pickup: PickupTab, consent: MediaConsentsTab };

export function ParentSafetyView({ overview, refresh, clearNotice }: Props) {
  const children = overview.children ?? [];
  // A child's profile leads to its consents.
  const [asked] = useQueryParam('zgody');
  // An id that is not among this parent's children finds nothing, and the page then opens as it
  // does without the parameter.
  const linked = children.find(({ id }) => id === asked);
  // The linked child counts only for the first render. Afterwards the choice is the user's, even
  // if the parameter is still there.
  const [chosen, choose] = useState((linked ?? children[0])?.id);
  const [tab, setTab] = useState<keyof typeof familyTabs>(linked ? 'consent' : 'guardians');
  // After a refresh the chosen child may be missing. The first one is shown then, and the chips
  // appear even if it is the only one left, as `chosen` still holds the other id.
  const child = children.find(({ id }) => id === chosen) ?? children[0];
  const shown = useRef<HTMLDivElement>(null);
  // Comes after the hooks above, which must run in the same order whether or not there are
  // children.
  if (!child) {
    return (
      <PanelEmptyState
        icon="Users"
        title={translate('Brak przypisanych dzieci')}
        text={translate(
          'Gdy organizator przypisze Cię jako opiekuna uczestnika, zobaczysz tu opiekunów, osoby upoważnione do odbioru i zgody na wizerunek.',
        )}
      />
    );
  }
  const Tab = familyTabs[tab];
  return (
    <>
      {(children.length > 1 || child.id !== chosen) && (
        <ChipGroup
          label={translate('Wybierz uczestnika')}
          options={children.map(({ id, name }) => ({
            id,
            title: nameInFamily(name, children),
            name,
            lead: <Initial id={id} name={name} size={24} />,
          }))}
          value={child.id}
          onValue={(id) => {
            // The switch is handed to `leave` as a function instead of being done at once, with
            // the element of the shown child as the place concerned. The notice is cleared in it
            // too, so it stays if the switch does not happen.
            const show = () => {
              clearNotice();
              choose(id);
            };
            // Compared with the child on show, not with `chosen`, which may name one that is gone.
            if (id !== child.id) leave(show, { place: shown.current });
          }}
        />
      )}
      <SafetyTabs
        label={translate('Bezpieczeństwo: {0}', child.name)}
        value={tab}
        onChange={(key) => {
          // The notice stands above the whole page and would otherwise outlast the tab it speaks
          // of.
          clearNotice();
          setTab(key);
        }}
        tabs={[
          { key: 'guardians', label: translate('Opiekunowie'), icon: 'Users' },
          { key: 'pickup', label: translate('Odbiór dziecka'), icon: 'DoorOpen' },
          { key: 'consent', label: translate('Zgody na wizerunek'), icon: 'Camera' },
        ]}
      >
        {/* Neither a shown code nor an unsaved choice may pass to another child. */}
        {/* biome-ignore lint/a11y/useSemanticElements: a fieldset would need its own look taken away again */}
        <div key={child.id} ref={shown} class="screen" role="group" aria-label={child.name}>
          <Tab child={child} callName={nameInFamily(child.name, children)} refresh={refresh} />
        </div>
      </SafetyTabs>
    </>
  );
}

export function AdminSafetyView({ overview, data, mayInvite, refresh, follow }: Props) {
  const [tab, setTab] = useState<'requests' | 'handovers' | 'consents'>('requests');
  // Counts the refreshes asked for by the register. The desk gets the number as `revision`, so a
  // new value tells it that the register has changed something.
  const [voidings, setVoidings] = useState(0);
  // Undefined without a list and 0 without open requests; both leave the tab's label bare. With
  // three open ones it ends in " (3)".
  const open = overview.requests?.filter(isOpenRequest).length;
  // Names from the panel's own data take precedence, as they tell participants of one name apart.
  // A request whose participant is not there keeps the name it came with.
  const names = namesOf(data.participants ?? []);
  const requests = overview.requests?.map((request) => ({
    ...request,
    participant_name: names.get(request.participant_id) ?? request.participant_name,
  }));
  // A father calls, and an instructor has handed his child over a minute ago.
  useVisibleInterval(follow, tab === 'handovers' ? 30_000 : null);
  // Only the register gets this one. The desk gets the plain `refresh`, so its own writes do not
  // raise its revision.
  const refreshWithDesk = () => {
    setVoidings((count) => count + 1);
    return refresh();
  };
  return (
    <SafetyTabs
      label={translate('Opiekunowie, odbiory i zgody')}
      value={tab}
      onChange={setTab}
      tabs={[
        { key: 'requests', label: translate('Wnioski o opiekunów') + (open ? ` (${open})` : ''), icon: 'ShieldCheck' },
        { key: 'handovers', label: translate('Rejestr odbiorów'), icon: 'DoorOpen' },
        { key: 'consents', label: translate('Zgody w grupach'), icon: 'Camera' },
      ]}
    >
      {tab === 'requests' && (
        <GuardianRequestReview overview={{ ...overview, requests }} mayInvite={mayInvite} refresh={refresh} />
      )}
      {tab === 'handovers' && (
        <>
          <Block
            title={translate('Rejestracja odbioru')}
            note={translate('Wybierz zajęcia i potwierdź, kto odebrał dziecko.')}
          >
            <HandoverDesk occurrences={overview.occurrences ?? []} data={data} revision={voidings} refresh={refresh} />
          </Block>
          <HandoverRegister handovers={overview.handovers ?? []} refresh={refreshWithDesk} />
        </>
      )}
      {tab === 'consents' && <GroupConsentBoard groups={overview.groups ?? []} data={data} />}
    </SafetyTabs>
  );
}

/**
 * The desk stands here without a register, so there is no revision to pass.
 */
export function StaffSafetyView({ overview, data, refresh }: Props) {
  const [tab, setTab] = useState<'desk' | 'consents'>('desk');
  return (
    <SafetyTabs
      label={translate('Odbiory i zgody')}
      value={tab}
      onChange={setTab}
      tabs={[
        { key: 'desk', label: translate('Przekazanie dzieci'), icon: 'DoorOpen' },
        { key: 'consents', label: translate('Zgody na wizerunek'), icon: 'Camera' },
      ]}
    >
      {tab === 'desk' && <HandoverDesk occurrences={overview.occurrences ?? []} data={data} refresh={refresh} />}
      {tab === 'consents' && <GroupConsentBoard groups={overview.groups ?? []} data={data} />}
    </SafetyTabs>
  );
}
