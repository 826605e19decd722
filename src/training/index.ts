export { ActivityArt, type ArtFamily, artFamilyResolver, LazyArt } from './art';
export { aggregateEquipment, type ExerciseMap, stageExerciseIds, useExercisesByIds } from './library';
export { LazyTrainingPlanner } from './planner';
