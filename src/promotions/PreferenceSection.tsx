/*
 * Shows an organization's promotion setting with a button that turns it round. The component keeps
 * no copy of the setting: it draws from feed, sends the change through flipPreference and hands
 * the resulting feed to onSaved, so the owner must pass that back in for the button to change its
 * text.
 */
import { useRef } from 'preact/hooks';
import { errorText } from '../core/api';
import { useAction } from '../core/hooks';
import { Button, ErrorNote, Icon, useKeptFocus } from '../ui';
import { useLanguage } from '../ui/translation';
import type { PromotionFeed } from './api';
import { promotionLabels } from './labels';
import { flipPreference } from './preference';
import './promotions.css';

interface Props {
  tenant: string;
  feed: PromotionFeed;
  onSaved: (feed: PromotionFeed) => void;
}

/** For an organization that holds the right to hide promotions. */
export function PreferenceSection({ tenant, feed, onSaved }: Props) {
  const labels = promotionLabels(useLanguage());
  const { run, busy, error } = useAction();
  const section = useRef<HTMLElement>(null);
  useKeptFocus(section, !!busy);
  // onSaved runs only after the change has succeeded; when it fails, the feed stays as it was and
  // the error appears under the note.
  const flip = () => run(async () => onSaved(await flipPreference(tenant, feed)));
  return (
    <section ref={section} class="card promo-preference" aria-label={labels.preference}>
      <Icon name="Megaphone" />
      <div>
        <h2>{labels.preference}</h2>
        <p class="sub">{labels.preferenceNote}</p>
        {error !== undefined && <ErrorNote>{errorText(error)}</ErrorNote>}
      </div>
      <Button type="button" secondary busy={!!busy} onClick={flip}>
        {feed.hidden ? labels.restore : labels.hide}
      </Button>
    </section>
  );
}
