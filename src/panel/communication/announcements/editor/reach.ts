import { useDebounced, useLoad } from '../../../../core/hooks';
import { type AudienceChoice, announcementErrorText } from '../announcement';
import { previewAudience, type Reach } from '../api';
import { isIncomplete } from './audience';

export interface ReachCount {
  /** While `loading`, the numbers of the audience before. */
  numbers?: Reach;
  loading: boolean;
  error: string;
}

/** How many people an audience reaches, asked once the clicking has paused. Null without a complete audience. */
export function useReach(audience: AudienceChoice | null): ReachCount | null {
  const key = audience && !isIncomplete(audience) ? JSON.stringify(audience) : '';
  const settled = useDebounced(key, 350) === key;
  const { data, loading, error } = useLoad(audience && key && settled ? () => previewAudience(audience) : null, {
    key,
    onChange: 'await',
  });
  return key ? { numbers: data, loading: loading || !settled, error: announcementErrorText(error) } : null;
}
