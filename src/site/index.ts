export { loadOrganizerSite, type OrganizerSiteData } from './organizer/api';
export { brandColor, brandVariables, layoutStyle } from './organizer/look';
export { SiteHero } from './organizer/SiteHero';
export { pageHead } from './page-meta';
export { hasAccessFooter, marketingPathOf, marketingPaths, normalPath } from './paths';
export { preloadSlots } from './slot';
