export { CookiePolicy } from './CookiePolicy';
export { Legal } from './Legal';
