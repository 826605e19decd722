export { LazyTrainingPlanner } from './lazy';
export type { TrainingDraft } from './training-draft';
