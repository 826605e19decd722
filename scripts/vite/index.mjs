export { hasSideEffects } from './chunks.mjs';
export { preloadFirstScreen } from './preload.mjs';
