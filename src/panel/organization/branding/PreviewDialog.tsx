/*
 * Shows in a dialog what a short address leads to: the site's picture, title and description, and
 * its groups with their free places. All of it comes from the view prop, which the parent has
 * fetched beforehand, so nothing is loaded here.
 */
import { Modal, Pill, photoSources } from '../../../ui';
import { plural, translate } from '../../../ui/translation';
import type { PublicSiteView } from './api';

/**
 * Title, description and groups may be missing and are then left out, and a site without a hero
 * picture gets the one named 'hero'. Free places are tested by type and not by truth, so 0 is
 * still shown as a count, while a missing number shows nothing.
 */
export function PreviewDialog({ view: { site, groups }, onClose }: { view: PublicSiteView; onClose: () => void }) {
  return (
    <Modal title={translate('Podgląd adresu')} onClose={onClose}>
      <div class="modal-body brand-preview">
        <img {...photoSources(site.hero ?? 'hero', '640px')} alt={translate('Zdjęcie ilustracyjne')} />
        <Pill>{translate('Podgląd po zalogowaniu')}</Pill>
        {site.title && <h3>{site.title}</h3>}
        {site.description && <p>{site.description}</p>}
        <ul class="rows">
          {groups?.map(({ id, name, available }) => (
            <li key={id} class="row">
              <b class="grow">{name}</b>
              {typeof available === 'number' && (
                <small>{plural(available, 'wolne miejsce', 'wolne miejsca', 'wolnych miejsc')}</small>
              )}
            </li>
          ))}
        </ul>
      </div>
    </Modal>
  );
}
