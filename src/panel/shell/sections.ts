import { type ComponentType, h, type VNode } from 'preact';
import type { BootstrapData } from '../../core/records';
import type { Act, Edit, Navigate, Reload } from '../../core/screen-props';
import { isNative, isStaff, type SessionUser, type UserRole } from '../../core/session';
import { entryOf } from '../../core/tables';
import { LoadingState, lazyScreen } from '../../ui';
import type { PanelSectionKey } from './gates';
import { SectionInPreparation } from './SectionInPreparation';

/** What the frame offers to the screens it shows. */
export interface Shell {
  user: SessionUser;
  data: BootstrapData;
  stats: Record<string, unknown>;
  act: Act;
  reload: Reload;
  edit: Edit;
  navigate: Navigate;
  onLogout: () => Promise<void>;
  font: number;
  setFont: (font: number) => void;
  setUnreadMessages: (count: number) => void;
}

interface SectionScreen {
  draw: (shell: Shell) => VNode;
  when: (shell: Shell) => boolean;
  preload?: () => Promise<void>;
}

/** Rows are tried in order: the first whose roles fit is shown, all its screens below one another. */
interface SectionRow {
  roles?: readonly UserRole[];
  screens: SectionScreen[];
}

const always = () => true;
const waiting = () => LoadingState({});

function screen<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  props: (shell: Shell) => Props,
  when: SectionScreen['when'] = always,
): SectionScreen {
  const Screen = lazyScreen(load, waiting);
  return { draw: (shell) => h<Props>(Screen, props(shell)) as VNode, when, preload: Screen.preload };
}

/** A section whose screen is still being built. */
const later: SectionScreen = { draw: () => h(SectionInPreparation, {}), when: always };

const staff: UserRole[] = ['owner', 'admin', 'manager', 'reception'];
const office: UserRole[] = ['owner', 'admin', 'manager'];
const owners: UserRole[] = ['owner', 'admin'];

/** What only the phone app shows above its homes; a browser never fetches it. */
const pushCard = isNative
  ? [
      screen(
        () => import('../device/PushOnboardingCard').then((m) => m.PushOnboardingCard),
        ({ user }) => ({ user }),
      ),
    ]
  : [];
const reminderCard = isNative
  ? [
      screen(
        () => import('../device/ClassReminderPrompt').then((m) => m.ClassReminderPrompt),
        ({ data }) => ({ occurrences: data.occurrences ?? [] }),
      ),
    ]
  : [];

const codeCard = screen(
  () => import('../schedule/checkin/AttendanceCodeCard').then((m) => m.AttendanceCodeCard),
  ({ data }) => ({ participants: data.participants ?? [] }),
  ({ data }) => !!data.participants?.length,
);

const staffingPlan = screen(
  () => import('../schedule/staffing/StaffingPlan').then((m) => m.StaffingPlan),
  ({ user, data, reload }) => ({ user, data, onDone: reload }),
);

export const sections: Partial<Record<PanelSectionKey, SectionRow[]>> = {
  '': [
    { roles: ['platform'], screens: [later] },
    {
      roles: ['parent'],
      screens: [
        ...pushCard,
        ...reminderCard,
        screen(
          () => import('../families/home/FamilyHome').then((m) => m.FamilyHome),
          ({ data, user, edit, act }) => ({ data, user, edit, act }),
        ),
        codeCard,
      ],
    },
    {
      roles: ['instructor'],
      screens: [
        ...pushCard,
        ...reminderCard,
        screen(
          () => import('../schedule/day-plan/InstructorDayPlan').then((m) => m.InstructorDayPlan),
          ({ data, user, navigate }) => ({ data, user, navigate }),
        ),
      ],
    },
    {
      screens: [
        ...pushCard,
        screen(
          () => import('../insight/dashboard/OrganizerDashboard').then((m) => m.OrganizerDashboard),
          ({ data, stats, user, edit }) => ({ data, stats, user, edit }),
        ),
      ],
    },
  ],
  obsada: [{ screens: [staffingPlan] }],
  dyspozycyjnosc: [{ screens: [staffingPlan] }],
  cwiczenia: [{ screens: [later] }],
  materialy: [{ screens: [later] }],
  branze: [{ screens: [later] }],
  uprawnienia: [{ screens: [later] }],
  'ochrona-danych': [{ roles: owners, screens: [later] }],
  dziennik: [{ roles: office, screens: [later] }],
  zaangazowanie: [{ screens: [later] }],
  turnieje: [{ screens: [later] }],
  moduly: [{ roles: owners, screens: [later] }],
  'partner-api': [{ roles: ['owner', 'admin', 'platform'], screens: [later] }],
  'bezpieczenstwo-rodziny': [{ screens: [later] }],
  automatyzacje: [{ screens: [later] }],
  sklep: [{ roles: ['instructor'], screens: [later] }, { screens: [later] }],
  firma: [{ screens: [later] }],
  wyciagi: [{ screens: [later] }],
  cennik: [{ roles: staff, screens: [later] }],
  rozliczenia: [{ screens: [later] }],
  biblioteka: [{ roles: staff, screens: [later] }],
  katalog: [{ screens: [later] }],
  marka: [{ screens: [later] }],
  postepy: [{ screens: [later] }],
  operacje: [{ roles: staff, screens: [later] }],
  pomoc: [{ screens: [later] }],
  crm: [{ screens: [later] }],
  zadania: [{ screens: [later] }],
  strona: [{ roles: staff, screens: [later] }],
  dostepy: [{ roles: office, screens: [later] }],
  wynagrodzenia: [
    {
      roles: [...office, 'instructor'],
      screens: [
        screen(
          () => import('../schedule/payroll/PayrollSettlement').then((m) => m.PayrollSettlement),
          ({ user }) => ({ admin: isStaff(user.role) }),
        ),
      ],
    },
  ],
  import: [{ roles: office, screens: [later] }],
  karnety: [
    {
      roles: [...staff, 'parent'],
      screens: [
        screen(
          () => import('../schedule/passes/PassesPage').then((m) => m.PassesPage),
          ({ data, user, reload }) => ({ data, admin: isStaff(user.role), onDone: reload }),
        ),
      ],
    },
  ],
  rezerwacje: [
    {
      screens: [
        screen(
          () => import('../schedule/appointments/AppointmentsAndSeatOffers').then((m) => m.AppointmentsAndSeatOffers),
          ({ data, user, reload }) => ({
            data,
            admin: isStaff(user.role),
            trainer: user.role === 'instructor',
            onDone: reload,
          }),
        ),
      ],
    },
  ],
  kalendarz: [
    {
      roles: ['parent'],
      screens: [
        screen(
          () => import('../schedule/family-calendar/FamilyCalendar').then((m) => m.FamilyCalendar),
          () => ({}),
        ),
      ],
    },
    {
      screens: [
        screen(
          () => import('../schedule/calendar/CalendarScreen').then((m) => m.CalendarScreen),
          ({ data, user, edit, act }) => ({ data, editable: isStaff(user.role), edit, act, prefill: true }),
        ),
      ],
    },
  ],
  obecnosci: [
    {
      screens: [
        screen(
          () => import('../schedule/attendance/AttendanceList').then((m) => m.AttendanceList),
          ({ data, user, act, reload }) => ({ data, user, act, refresh: reload }),
        ),
      ],
    },
  ],
  ogloszenia: [{ screens: [later] }],
  wiadomosci: [{ screens: [later] }],
  odkrywaj: [{ screens: [later] }],
  odrabianie: [{ screens: [later] }],
  raporty: [{ screens: [later] }],
  powiadomienia: [{ screens: [later] }],
  ai: [{ screens: [later] }],
  ustawienia: [{ screens: [later] }],
  konto: [
    {
      screens: [
        screen(
          () => import('../organization/MyAccount').then((m) => m.MyAccount),
          ({ user, onLogout, font, setFont }) => ({ user, onLogout, font, setFont }),
        ),
      ],
    },
  ],
  platnosci: [{ roles: ['parent'], screens: [later] }],
};

function rowOf(key: string, role: UserRole): SectionRow | undefined {
  return entryOf(sections, key)?.find(({ roles }) => !roles || roles.includes(role));
}

/** The screens of a section for this person; undefined where no row takes it. */
export function screensOf(key: string, shell: Shell): SectionScreen[] | undefined {
  return rowOf(key, shell.user.role)?.screens.filter(({ when }) => when(shell));
}

/** Fetches a section's screens while its data is still under way. */
export function preloadSection(key: string, role: UserRole): void {
  for (const { preload } of rowOf(key, role)?.screens ?? []) {
    // A screen that cannot be fetched says so itself once it is drawn.
    preload?.().catch(() => undefined);
  }
}

/** Who may add and change rows in the generic list of a kind. */
export function isListEditable(kind: string, { role }: SessionUser): boolean {
  if (isStaff(role) || kind === 'support') return true;
  if (role === 'parent') return kind === 'participants';
  return role === 'instructor' && ['skills', 'lesson_plans', 'availability'].includes(kind);
}
