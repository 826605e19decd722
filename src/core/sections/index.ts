export { type PanelSectionKey, type SectionGate, sectionGates } from './gates';
export { type SectionScreen, type Shell, screen } from './screen';
