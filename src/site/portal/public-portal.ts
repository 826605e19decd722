/** The catalogue leads to the organizers' pages, so the two are fetched as one. */
export { PublicCatalog } from '../catalogue/PublicCatalog';
export { OrganizerSite } from '../organizer/OrganizerSite';
