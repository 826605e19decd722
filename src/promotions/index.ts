export type { Promotion, PromotionPlacement, PromotionState } from './api';
export { PromotionPreference, PromotionSlot, PublicPromotionSlot } from './PromotionSlot';
export { defaultSeconds, isFilm } from './promotion';
