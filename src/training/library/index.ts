export type { ExerciseMap, LibraryExercise } from './exercise';
export { levelLabels, minutesRange, phaseKeys, phaseLabel, phaseTone } from './labels';
export { ExercisePicker } from './picker/lazy';
export { PrintButton } from './print/PrintButton';
export { PrintSection, PrintSheet } from './print/PrintSheet';
export { aggregateEquipment, stageExerciseIds, sumMinutes } from './stages';
export { TextList } from './TextList';
export { useExercisesByIds } from './use-exercises-by-ids';
