export { ClassPhoto, ClassRow, type ClassRowProps } from './ClassRow';
export { categoryIcon, categoryTone } from './category-look';
export { occurrenceStatusChips, type StatusChip } from './class-status';
export { KidsRow } from './KidsRow';
export { StatusChipRow } from './StatusChipRow';
export { classCountLabel, firstName } from './words';
