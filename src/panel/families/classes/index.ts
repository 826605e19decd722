export { ChildChips } from './ChildChips';
export { ClassPhoto, ClassRow, type ClassRowProps } from './ClassRow';
export { categoryIcon, categoryTone } from './category-look';
export { classStatusChips, type StatusChip } from './class-status';
export { StatusChipRow } from './StatusChipRow';
export { classCountText, firstName } from './words';
