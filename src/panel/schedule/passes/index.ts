export { PassesPage } from './PassesPage';
export { passesToBookWith, typedGrosze } from './pass';
