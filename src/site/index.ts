export { pageHead } from './page-meta';
export { hasAccessFooter, marketingPathOf, marketingPaths, normalPath } from './paths';
export { preloadSlots } from './slot';
