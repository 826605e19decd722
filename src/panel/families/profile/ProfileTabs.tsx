/*
 * Draws the tab bar of a profile and the content of the chosen tab. Both take their names from one
 * table of labels, whose keys also form the ProfileTab type, and both leave money out when the
 * history carries none. The choice itself belongs to the caller: the bar reports a change through
 * onChange, and the enrollments tab asks for an operation panel through onOpen.
 */
import { SegmentedTabs } from '../../../ui';
import { text, translate } from '../../../ui/translation';
import { beginFace } from './face';
import type { ParticipantHistory } from './history';
import type { PanelRequest } from './operations/panel';
import { ParticipantAbsencesTab } from './tabs/ParticipantAbsencesTab';
import { ParticipantAttendanceTab } from './tabs/ParticipantAttendanceTab';
import { ParticipantConsentsTab } from './tabs/ParticipantConsentsTab';
import { ParticipantEnrollmentsTab } from './tabs/ParticipantEnrollmentsTab';
import { ParticipantMoneyTab } from './tabs/ParticipantMoneyTab';
import { ParticipantOverviewTab } from './tabs/ParticipantOverviewTab';

/**
 * The order of the keys is the order of the tabs. A new key widens ProfileTab and needs its own
 * line in ProfileTabPanel too, or its tab would open empty.
 */
const labels = {
  overview: text('Przegląd'),
  enrollments: text('Zapisy'),
  money: text('Płatności'),
  attendance: text('Frekwencja'),
  absences: text('Nieobecności'),
  consents: text('Zgody i dokumenty'),
};

export type ProfileTab = keyof typeof labels;

interface TabProps {
  tab: ProfileTab;
  history: ParticipantHistory;
}

export function ProfileTabBar({ tab, history, onChange }: TabProps & { onChange: (tab: ProfileTab) => void }) {
  // Tabs without an entry here get an undefined count.
  const counts: Partial<Record<ProfileTab, number>> = {
    enrollments: history.summary.active_enrollments,
    absences: history.summary.upcoming_absences,
  };
  // Object.keys is typed as plain strings, hence the cast back to the keys of the table.
  const items = (Object.keys(labels) as ProfileTab[])
    .filter((key) => key !== 'money' || history.money)
    .map((key) => ({ key, label: translate(labels[key]), count: counts[key] }));
  const label = translate('Sekcje profilu uczestnika');
  return <SegmentedTabs look="lined" label={label} items={items} value={tab} onChange={onChange} />;
}

interface PanelProps extends TabProps {
  busy: boolean;
  onOpen: (request: PanelRequest) => void;
}

export function ProfileTabPanel({ tab, history, busy, onOpen }: PanelProps) {
  // Money is tested along with the tab below, so this tab without data would draw an empty panel;
  // the drawer avoids that by falling back to the overview. Attendance may be missing, and its tab
  // then gets an empty object.
  const { viewer, money, attendance } = history;
  return (
    // biome-ignore lint/a11y/noNoninteractiveTabindex: a tab without controls is reached and scrolled by the keyboard
    <div ref={beginFace} role="tabpanel" tabIndex={0} aria-label={translate(labels[tab])} aria-busy={busy}>
      {tab === 'overview' && <ParticipantOverviewTab history={history} />}
      {tab === 'enrollments' && <ParticipantEnrollmentsTab history={history} manage={viewer.manage} onOpen={onOpen} />}
      {tab === 'money' && money && <ParticipantMoneyTab money={money} staff={viewer.role !== 'parent'} />}
      {tab === 'attendance' && <ParticipantAttendanceTab attendance={attendance ?? {}} />}
      {tab === 'absences' && <ParticipantAbsencesTab history={history} />}
      {tab === 'consents' && <ParticipantConsentsTab history={history} />}
    </div>
  );
}
