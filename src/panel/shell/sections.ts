import { h, type VNode } from 'preact';
import type { SectionScreen, Shell } from '../../core/sections';
import { isStaff, type SessionUser, type UserRole } from '../../core/session';
import { LoadingState, lazyScreen } from '../../ui';
import { ResourceList } from '../resources';

/** Every folder with screens of the panel names them in a `screens.ts` of its own. */
const lists = import.meta.glob<SectionScreen[]>(['../**/screens.ts', '../../training/**/screens.ts'], {
  eager: true,
  import: 'default',
});

/** The cards above a section's main screen mostly draw nothing, so they keep no place while their code is fetched. */
const waitingFor = ({ order = 0 }: SectionScreen) => (order < 0 ? null : LoadingState({}));

const screens = Object.values(lists)
  .flat()
  .sort((a, b) => (a.order ?? 0) - (b.order ?? 0))
  .map((entry, id) => ({ ...entry, id, Screen: lazyScreen(entry.load, () => waitingFor(entry)) }));

function screensFor(key: string, role: UserRole) {
  return screens.filter(
    ({ section, roles, notRoles }) => section === key && (!roles || roles.includes(role)) && !notRoles?.includes(role),
  );
}

/** The screens of a section for this person, drawn; undefined where the section has none for the role. */
export function drawScreens(key: string, shell: Shell): VNode[] | undefined {
  const found = screensFor(key, shell.user.role);
  if (found.length === 0) return undefined;
  return found
    .filter(({ when }) => when?.(shell) ?? true)
    .map(({ id, Screen, props }) => h(Screen, { ...props(shell), key: id }) as VNode);
}

/** Fetches a section's screens while its data is still under way. */
export function preloadSection(key: string, role: UserRole): void {
  // A screen that cannot be fetched says so itself once it is drawn.
  const own = screensFor(key, role).map(({ Screen }) => Screen);
  for (const Screen of own.length ? own : [ResourceList]) Screen.preload().catch(() => undefined);
}

/** Who may add and change rows in the generic list of a kind. */
export function isListEditable(kind: string, { role }: SessionUser): boolean {
  if (isStaff(role) || kind === 'support') return true;
  if (role === 'parent') return kind === 'participants';
  return role === 'instructor' && ['skills', 'lesson_plans', 'availability'].includes(kind);
}
