export { ActivityArt } from './ActivityArt';
export { type ArtFamily, artFamilyResolver } from './art-families';
export { LazyArt } from './LazyArt';
