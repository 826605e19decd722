export { hasSideEffects } from './chunks.mjs';
export { drawPagesAhead } from './draw-ahead.mjs';
export { plainIcons } from './plain-icons.mjs';
export { preloadFirstScreen } from './preload.mjs';
export { qrFiles } from './qr-files.mjs';
