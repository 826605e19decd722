export { ActivityArt, type ArtFamily, artFamilyResolver } from './art';
export { DrillDiagram, DrillDiagramFrames } from './diagram';
