/*
 * Registers the messages section, whose code is imported when its load function is called.
 */
import { screen } from '../../../core/sections';

export default [
  screen({
    section: 'wiadomosci',
    load: () => import('./MessagesSection').then((m) => m.MessagesSection),
    props: ({ user, data, setUnreadMessages }) => ({ user, data, onUnread: setUnreadMessages }),
  }),
];
