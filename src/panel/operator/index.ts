export { AppDistributionLinks, ContactCenterInbox } from './contact/on-demand';
export { PlatformNoticeBanners } from './notices/PlatformNoticeBanners';
export { OwnReviewSlot } from './reviews/OwnReviewSlot';
