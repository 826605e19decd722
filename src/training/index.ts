export { ActivityArt, type ActivityArtProps, type ArtFamily, artFamilyResolver } from './art';
