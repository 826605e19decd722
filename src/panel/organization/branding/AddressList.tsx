/*
 * Lists the short addresses of an organization, with a pill for whether each is active and buttons
 * to preview, switch or copy it. It holds no address data of its own: rows come from the addresses
 * prop, and the label of a row's target is looked up in groups at render time. A click hands the
 * whole address back to the parent, which does the work and passes busy down in return.
 */
import type { Group } from '../../../core/records';
import { EmptyState, Icon, LinkButton, Pill, Row, ShowMore, useShowMore } from '../../../ui';
import { translate } from '../../../ui/translation';
import type { ShortAddress } from './api';
import { offerName } from './offer-name';

/**
 * Takes the full record rather than the slug, because switching an address also needs its version
 * and its present active state.
 */
type OnAddress = (address: ShortAddress) => void;

interface Props {
  addresses: readonly ShortAddress[];
  groups: readonly Group[];
  /**
   * Blocks preview and switching while set. Copying ignores it, since it writes nothing to the
   * server.
   */
  busy: boolean;
  onPreview: OnAddress;
  onSwitch: OnAddress;
  onCopy: OnAddress;
}

export function AddressList({ addresses, groups, busy, onPreview, onSwitch, onCopy }: Props) {
  // Has to stay above the early return for an empty list: hooks must run in the same order on each
  // render, also when the list goes from empty to filled.
  const { shown, hidden, showMore } = useShowMore(addresses, 30);
  if (addresses.length === 0) {
    return (
      <EmptyState
        icon="Link2"
        title={translate('Pierwszy adres zaczyna historię')}
        text={translate('Dodaj rozpoznawalny link do placówki albo konkretnej oferty.')}
      />
    );
  }
  // The kind decides first, as a site address carries an empty target_id that would match no
  // group. A group address whose id is not among the groups gets the general label instead of
  // failing.
  const targetOf = ({ kind, target_id }: ShortAddress) => {
    if (kind === 'site') return translate('Strona organizatora');
    const group = groups.find(({ id }) => id === target_id);
    return group ? offerName(group) : translate('Oferta zajęć');
  };

  return (
    <>
      <ul class="rows brand-addresses">
        {shown.map((address) => (
          <Row
            key={address.slug}
            lead={<Icon name={address.kind === 'site' ? 'Globe' : 'Link2'} />}
            title={`/s/${address.slug}`}
            detail={targetOf(address)}
            end={
              <Pill tone={address.active ? 'green' : 'gold'}>
                {translate(address.active ? 'Aktywny' : 'Wyłączony')}
              </Pill>
            }
            actions={
              <>
                <LinkButton disabled={busy || !address.active} onClick={() => onPreview(address)}>
                  {translate('Podgląd')}
                </LinkButton>
                <LinkButton quiet disabled={busy} onClick={() => onSwitch(address)}>
                  {translate(address.active ? 'Wyłącz' : 'Włącz')}
                </LinkButton>
                <LinkButton quiet icon="Copy" onClick={() => onCopy(address)}>
                  {translate('Kopiuj adres')}
                </LinkButton>
              </>
            }
          />
        ))}
      </ul>
      <ShowMore label={translate('Pokaż więcej')} more={hidden > 0} onMore={showMore} />
    </>
  );
}
