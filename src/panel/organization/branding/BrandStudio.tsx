/*
 * Runs the branding screen: it loads the short addresses, adds, switches, previews and copies
 * them, and saves alternative names for groups. Two sources of outcome are kept apart, addresses
 * for loading and saving and copying for the clipboard, and both feed one ScreenOutcome, where
 * copying takes precedence. For that reason an action on one side clears the other before it
 * starts. The address list belongs to this screen, while the groups come in through data, so
 * saving names ends with onDone to have the outer data reloaded.
 */
import { useState } from 'preact/hooks';
import { failureText } from '../../../core/api';
import { useAction, useOpened, useScreenRecords } from '../../../core/hooks';
import type { BootstrapData, Group } from '../../../core/records';
import type { Reload } from '../../../core/screen-props';
import type { SessionUser } from '../../../core/session';
import { publicSiteAddress } from '../../../core/settings';
import { Block, Button, IntroPhoto, LoadFailure, ScreenIntro, ScreenOutcome, Skeleton } from '../../../ui';
import { text, translate } from '../../../ui/translation';
import { AddressForm } from './AddressForm';
import { AddressList } from './AddressList';
import {
  addShortAddress,
  loadShortAddresses,
  type NewShortAddress,
  type PublicSiteView,
  previewShortAddress,
  type ShortAddress,
  switchShortAddress,
} from './api';
import { GroupNames } from './GroupNames';
import { NamesDialog } from './NamesDialog';
import { PreviewDialog } from './PreviewDialog';
import './branding.css';

interface Props {
  /**
   * Source of the groups. They are read from here on each render and not copied into state, so
   * reloaded data shows up without further steps.
   */
  data: BootstrapData;
  user: SessionUser;
  onDone: Reload;
}

async function copyAddress({ slug }: ShortAddress): Promise<void> {
  // Relies on publicSiteAddress ending in a slash, as none is put before the "s".
  const address = `${publicSiteAddress}s/${slug}`;
  // The try also covers browsers that offer no navigator.clipboard, for instance on an insecure
  // page: reading writeText from undefined throws and ends up in the same catch.
  try {
    await navigator.clipboard.writeText(address);
  } catch {
    // Puts the full address into the message, so the user can still select and copy it by hand
    // when the browser refuses.
    throw new Error(translate('Nie można skopiować automatycznie. Adres: {0}', address));
  }
}

/** The organization's short addresses, and the names under which its groups are found. */
export function BrandStudio({ data, user, onDone }: Props) {
  // The fallback lets the form, the list and the cards work with an array even when the data has
  // no groups.
  const groups = data.groups ?? [];
  const addresses = useScreenRecords(loadShortAddresses, { key: 'addresses' });
  /** An address may be copied at any time, also while something is being saved. */
  const copying = useAction();
  const {
    dialog: named,
    open: editNames,
    close: closeNames,
  } = useOpened<Group>(() => {
    // Both outcomes are cleared, so a message from an earlier action does not stay beside the
    // names dialog.
    copying.clear();
    addresses.clear();
  });
  // Holds the fetched view itself, not the address. Setting it to undefined is what closes the
  // dialog.
  const [preview, setPreview] = useState<PublicSiteView>();
  const busy = !!addresses.busy;

  // Shared path for adding and switching. The leftover copy result must go first: the outcome
  // reads copying.error and copying.notice before those of addresses, so an old "copied" notice
  // would hide the result of this write.
  const write = (send: () => Promise<unknown>, notice: string) => {
    copying.clear();
    return addresses.write(send, { notice });
  };
  const add = (address: NewShortAddress) =>
    write(() => addShortAddress(address), text('Adres został zapisany. Sprawdź podgląd przed udostępnieniem.'));
  const toggle = (address: ShortAddress) => write(() => switchShortAddress(address), text('Stan adresu zapisany.'));
  const showPreview = async (address: ShortAddress) => {
    copying.clear();
    // The dialog appears after the view has arrived. If ask comes back with nothing, the state
    // stays undefined and no dialog is drawn.
    setPreview(await addresses.ask(() => previewShortAddress(address)));
  };
  const copy = (address: ShortAddress) => {
    // An earlier refusal would otherwise remain on screen as an error next to the notice that the
    // copy succeeded.
    addresses.clear();
    void copying.run(() => copyAddress(address), { notice: translate('Adres skopiowany.') });
  };
  // Receives the request as a function from NamesDialog and chains onDone to it, so the reload
  // follows a successful save and is skipped when the request fails. Closing the dialog is left to
  // onSaved, which keeps the typed names in place after a failure.
  const saveNames = (send: () => Promise<unknown>) =>
    addresses.save(() => send().then(onDone), {
      notice: text('Alternatywne nazwy zapisane.'),
      onSaved: closeNames,
    });

  return (
    <div class="screen">
      <ScreenIntro
        eyebrow={translate('TWOJA MARKA. DOBRE PIERWSZE WRAŻENIE.')}
        title={[translate('Daj swoim pasjom'), translate('własny adres.')]}
        text={translate('Krótkie linki, rozpoznawalne nazwy i strona, która opowiada Waszą historię.')}
        action={
          <Button secondary icon="PanelsTopLeft" href="/panel/strona">
            {translate('Zaprojektuj stronę')}
          </Button>
        }
        aside={
          <IntroPhoto
            photo="art"
            alt={translate('Twórcze zajęcia — zdjęcie ilustracyjne')}
            icon="Palette"
            caption={translate('Ludzie tworzą markę.')}
          />
        }
      />
      <ScreenOutcome
        error={failureText(copying.error ?? addresses.refusal)}
        notice={copying.notice || addresses.notice}
        busy={busy}
      />
      <div class="side-by-side brand-short">
        <Block
          eyebrow={translate('01 · ADRESY DO UDOSTĘPNIANIA')}
          title={`${translate('Łatwo zapamiętać.')} ${translate('Przyjemnie odkrywać.')}`}
        >
          <AddressForm groups={groups} synthetic={user.synthetic} busy={busy} onAdd={add} />
        </Block>
        <Block eyebrow={translate('TWOJE ADRESY')} title={translate('Jedna marka. Wiele dróg.')}>
          <LoadFailure of={{ ...addresses, error: addresses.loadFailure }} />
          {addresses.loading && <Skeleton shape="rows" />}
          {addresses.data && (
            <div class="card">
              <AddressList
                addresses={addresses.data.items ?? []}
                groups={groups}
                busy={busy}
                onPreview={showPreview}
                onSwitch={toggle}
                onCopy={copy}
              />
            </div>
          )}
        </Block>
      </div>
      <GroupNames groups={groups} busy={busy} onEdit={editNames} />
      {preview && <PreviewDialog view={preview} onClose={() => setPreview(undefined)} />}
      {named && <NamesDialog group={named} onSave={saveNames} onClose={closeNames} />}
    </div>
  );
}
