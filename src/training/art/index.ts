export { ActivityArt, type ActivityArtProps } from './ActivityArt';
export { type ArtFamily, artFamilyResolver } from './art-families';
