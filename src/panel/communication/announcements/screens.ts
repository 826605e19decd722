/*
 * Registers the announcements page and the home widget; each component is imported when its load
 * is called, and props picks what it is given.
 */
import { screen } from '../../../core/sections';

export default [
  screen({
    section: 'ogloszenia',
    load: () => import('./Announcements').then((m) => m.Announcements),
    props: ({ user, data }) => ({ user, data }),
  }),
  screen({
    section: '',
    notRoles: ['platform'],
    // Below the phone's invitations, above the home itself.
    order: -0.5,
    load: () => import('./home/AnnouncementsHomeWidget').then((m) => m.AnnouncementsHomeWidget),
    props: () => ({ limit: 3 }),
  }),
];
