import type { ComponentType } from 'preact';
import type { BootstrapData } from '../records';
import type { Act, Depart, Edit, Navigate, Reload, WriteAttendance } from '../screen-props';
import type { SessionUser, UserRole } from '../session';
import type { PanelSectionKey } from './gates';

/** What the frame offers to the screens it shows. */
export interface Shell {
  user: SessionUser;
  data: BootstrapData;
  stats: Record<string, unknown>;
  act: Act;
  writeAttendance: WriteAttendance;
  reload: Reload;
  edit: Edit;
  navigate: Navigate;
  depart: Depart;
  onLogout: () => void;
  font: number;
  setFont: (font: number) => void;
  setUnreadMessages: (count: number) => void;
}

export interface SectionScreen<Props extends object = object> {
  section: PanelSectionKey;
  /** Who gets this screen; without it everybody whom the section's gate lets in. */
  roles?: readonly UserRole[];
  /** Who has another screen there. All others get this one, also in a role that the server has added. */
  notRoles?: readonly UserRole[];
  /** Several screens of one section stand below one another, the lowest first; the main one has 0. */
  order?: number;
  load: () => Promise<ComponentType<Props>>;
  props: (shell: Shell) => Props;
  /** Whether there is anything to draw. */
  when?: (shell: Shell) => boolean;
}

/** Puts a screen into a section; a folder lists these as the default export of its `screens.ts`. */
export function screen<Props extends object>(entry: SectionScreen<Props>): SectionScreen {
  // `props` has just been checked against the component; the frame only hands one to the other.
  return entry as unknown as SectionScreen;
}
