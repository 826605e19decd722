import { pickLocalized } from '../../ui';
import type { TextPair } from '../exercise';
import './text-list.css';

export interface TextListProps {
  items: readonly TextPair[] | null | undefined;
  /** Steps, one after another. */
  numbered?: boolean;
}

export function TextList({ items, numbered }: TextListProps) {
  const lines = items?.map((item, index) => <li key={index}>{pickLocalized(item)}</li>);
  return numbered ? <ol class="ex-steps">{lines}</ol> : <ul class="ex-points">{lines}</ul>;
}
