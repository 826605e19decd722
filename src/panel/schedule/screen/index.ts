import './screen.css';

export { CardsSkeleton, RowSkeleton } from './CardsSkeleton';
export { ParticipantField } from './ParticipantField';
export { ScreenIntro } from './ScreenIntro';
export { ScreenOutcome } from './ScreenOutcome';
export { type ScreenRecords, useScreenRecords } from './screen-records';
