export type UserRole = 'owner' | 'admin' | 'manager' | 'reception' | 'instructor' | 'parent' | 'platform';

/** Who may change the organization itself. */
export const ownerRoles: readonly UserRole[] = ['owner', 'admin'];

/** The owners, and the platform's operator acting for them. */
export const leaderRoles: readonly UserRole[] = [...ownerRoles, 'platform'];

/** The office without the reception. */
export const managerRoles: readonly UserRole[] = [...ownerRoles, 'manager'];

/** The organizer's own people in the office; instructors are not among them. */
export const staffRoles: readonly UserRole[] = [...managerRoles, 'reception'];

/** Everybody who works for the organizer. */
export const teamRoles: readonly UserRole[] = [...staffRoles, 'instructor'];

const isAmong = (roles: readonly string[]) => (role: string) => roles.includes(role);

export const isOwnerOrAdmin = isAmong(ownerRoles);
export const isManager = isAmong(managerRoles);
export const isStaff = isAmong(staffRoles);
export const isTeam = isAmong(teamRoles);
