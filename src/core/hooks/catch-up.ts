import { useEffect } from 'preact/hooks';
import { useLatest } from './latest';

/** Loads again without a word: a failure leaves the screen as it stands. False when trying later may help. */
type QuietLoad = () => Promise<boolean>;

const loads = new Set<QuietLoad>();

/** Takes part in every `catchUp` while the screen is open. */
export function useCatchUp(load: QuietLoad): void {
  const latest = useLatest(load);
  useEffect(() => {
    const member = () => latest.current();
    loads.add(member);
    return () => {
      loads.delete(member);
    };
  }, []);
}

/** Loads everything that is shown once more, quietly. False when some of it could not be had for want of an answer. */
export async function catchUp(): Promise<boolean> {
  const outcomes = await Promise.all([...loads].map((load) => load()));
  return outcomes.every(Boolean);
}
