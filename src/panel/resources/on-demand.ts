/*
 * Defers loading the editor and the list until their dynamic imports run.
 */
import { lazyDialog, lazyScreen } from '../../ui';

export const ResourceEditor = lazyDialog(() => import('./ResourceEditor').then((m) => m.ResourceEditor));
export const ResourceList = lazyScreen(() => import('./ResourceList').then((m) => m.ResourceList));
