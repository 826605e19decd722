import { lazyComponent } from '../../ui';
import type { ActivityArtProps } from './ActivityArt';
import './art.css';

const place = () => <svg class="ov-art" viewBox="0 0 320 160" aria-hidden="true" />;

/** For a picture that few visitors see: its place is kept until the drawings are there. */
export const LazyArt = lazyComponent<ActivityArtProps>(
  () => import('./ActivityArt').then((module) => module.ActivityArt),
  place,
  place,
);
