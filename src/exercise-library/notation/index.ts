// The notation in which every built-in drill is written; data/tenis-stolowy.ts is a small example.
//
// A discipline is one file, data/<key>.ts, whose default export lists its drills. The order is data: of two equally
// good drills the planner takes the earlier. A text is ['Polish', 'English']. A diagram is a list of elements and of
// groups of them, placed in percent of the surface from its top left corner. library.test.ts holds the rules.
export { type Drawing, exerciseAuthoring, type Text } from './authoring';
export * from './boards';
export * from './elements';
export * from './equipment';
export * from './formations';
export * from './progressions';
export * from './room-fitting';
export * from './three-stages';
