import { numbersAt, pointArrow } from './elements';

/** The figure of a task at a table: three stages, one after the other. */
export const threeStages = [
  numbersAt([20, 50], [50, 50], [80, 50]),
  pointArrow('move', [25, 50], [45, 50]),
  pointArrow('move', [55, 50], [75, 50]),
];
