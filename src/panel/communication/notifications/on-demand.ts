import { lazyScreen } from '../../../ui';

/** For the bell's dialog: the frame must not wait for this code. */
export const NotificationCentre = lazyScreen(() => import('./NotificationCentre').then((m) => m.NotificationCentre));
