export { ChildChips } from './ChildChips';
export { ClassPhoto, ClassRow } from './ClassRow';
export { categoryIcon, categoryTone } from './category-look';
export { classStatusChips } from './class-status';
export { GuestNotice } from './GuestNotice';
export { StatusChipRow } from './StatusChipRow';
export { classCountText } from './words';
