/*
 * Draws grey placeholders in the shape of the article cards while the articles load.
 */
import { translate } from '../../../ui/translation';

/** Placeholder lines, by their widths in percent. */
export function Bars({ widths }: { widths: readonly number[] }) {
  // Hidden from screen readers, as bars say nothing to them. The place can serve as key because
  // the bars have no state of their own.
  return (
    <div class="hc-bars" aria-hidden="true">
      {widths.map((width, place) => (
        <span key={place} class="ov-skeleton" style={{ width: `${width}%` }} />
      ))}
    </div>
  );
}

export function HelpArticlesSkeleton() {
  // The hidden text in this status element tells screen readers about the loading.
  return (
    <div class="hc-grid" role="status">
      <span class="sr-only">{translate('Wczytywanie…')}</span>
      {Array.from({ length: 6 }, (_, place) => (
        <div key={place} class="card hc-card">
          <span class="ov-skeleton" />
          <Bars widths={[70, 92, 40]} />
        </div>
      ))}
    </div>
  );
}
