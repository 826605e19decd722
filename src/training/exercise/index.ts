export * from './diagram-format';
export * from './exercise';
export * from './frames';
export * from './markup';
export * from './palette';
export * from './surfaces';
export * from './vocabulary';
