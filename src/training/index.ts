export { ActivityArt, type ArtFamily, artFamilyResolver } from './art';
export { DrillDiagram, DrillDiagramFrames } from './diagram';
export { aggregateEquipment, type ExerciseMap, stageExerciseIds, useExercisesByIds } from './library';
export { LazyTrainingPlanner } from './planner';
