/*
 * Gives TypeScript the signatures of what index.mjs exports for the Vite configuration.
 */
import type { Plugin } from 'vite';

export function hasSideEffects(id: string): boolean | undefined;
export function preloadFirstScreen(): Plugin;
export function drawPagesAhead(): Plugin;
export function qrFiles(): Plugin;
export function plainIcons(): Plugin;
