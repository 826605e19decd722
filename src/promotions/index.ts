export type { Promotion, PromotionPlacement, PromotionState } from './api';
export { PromotionSlot, PublicPromotionSlot } from './PromotionSlot';
export { defaultSeconds, isFilm } from './promotion';
