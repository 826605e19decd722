/*
 * Shows a map link that opens in a new tab, and tells screen readers so.
 */
import { LinkButton } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { isSecureLink } from '../announcement';

/** Draws nothing for an address that is not https. */
export function MapLink({ href }: { href: string | null | undefined }) {
  // Null, "", an http address and one with a space inside all end here.
  if (!href || !isSecureLink(href)) return null;
  return (
    <LinkButton external href={href} icon="Map">
      {translate('Mapa')}
      <span class="sr-only">{translate(' (otwiera się w nowej karcie)')}</span>
    </LinkButton>
  );
}
