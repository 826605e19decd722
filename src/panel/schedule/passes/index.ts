export { passesToBookWith, typedGrosze } from './pass';
