export { ActivityArt, type ArtFamily, artFamilyResolver } from './art';
