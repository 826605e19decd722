export type { ExerciseMap, LibraryExercise } from './exercise';
export {
  ageRangeLabel,
  contentLanguage,
  levelLabels,
  minutesRange,
  phaseLabel,
  phaseLabels,
  phaseTone,
  unbroken,
} from './labels';
export { ExercisePicker } from './picker/lazy';
export { PrintButton } from './print/PrintButton';
export { PrintSection, PrintSheet } from './print/PrintSheet';
export {
  addExerciseToStages,
  aggregateEquipment,
  drillMinutes,
  longestDrill,
  stageExerciseIds,
  sumMinutes,
} from './stages';
export { TextList } from './TextList';
export { useExercisesByIds } from './use-exercises-by-ids';
