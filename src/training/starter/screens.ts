import { screen } from '../../core/sections';
import { ownerRoles, staffRoles } from '../../core/session';
import { lazyCard } from '../../ui';

export default [
  screen({
    section: 'biblioteka',
    roles: staffRoles,
    load: () => import('./StarterLibrary').then((m) => m.StarterLibrary),
    props: ({ reload }) => ({ onDone: reload }),
  }),
  screen({
    section: '',
    roles: ownerRoles,
    order: -2.5,
    when: ({ data }) => !data.programs?.length && !data.groups?.length,
    // A home fetches its screens ahead. Few homes show this one, so it waits until it is drawn.
    load: async () => lazyCard(() => import('./StarterLibraryPrompt').then((m) => m.StarterLibraryPrompt)),
    props: ({ user, navigate }) => ({ user, onOpen: () => navigate('/panel/biblioteka') }),
  }),
];
