import type { SessionUser } from '../../../core/session';
import { lazyCard } from '../../../ui';

const MyReviewCard = lazyCard(() => import('./own/MyReviewCard').then((m) => m.MyReviewCard));

/** The operator moderates reviews and writes none. */
export function OwnReviewSlot({ user }: { user: SessionUser }) {
  return user.role === 'platform' ? null : <MyReviewCard />;
}
