import type { Plugin } from 'vite';

export function hasSideEffects(id: string): boolean | undefined;
export function preloadFirstScreen(): Plugin;
