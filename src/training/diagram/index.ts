export { DrillDiagram, DrillDiagramFrames } from './DrillDiagram';
