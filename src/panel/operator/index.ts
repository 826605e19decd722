export { PlatformNoticeBanners } from './PlatformNoticeBanners';
