/*
 * Lets a guardian answer the renewal offers made to the family's children. One records object
 * loads the list, carries out both kinds of answer and supplies the feedback and the busy name the
 * cards share. Accepting is sent straight from the card, while declining first opens a dialog that
 * asks for a reason. A missing or empty list of offers gives the empty state.
 */
import { useState } from 'preact/hooks';
import { useOpened, useScreenRecords } from '../../../../core/hooks';
import type { Reload } from '../../../../core/screen-props';
import { FormDialog, Notice, PanelEmptyState, RecordGrid, TextAreaField } from '../../../../ui';
import { text, translate } from '../../../../ui/translation';
import { EngagementFeedback, EngagementView } from '../EngagementView';
import { acceptOffer, declineOffer, type FamilyOffer, loadFamilyOffers } from './api';
import { OfferCard } from './OfferCard';

/** The places that are offered to the family's children for the next period. */
export function ParentRenewalOffers({ onDone }: { onDone: Reload }) {
  const records = useScreenRecords(loadFamilyOffers, { key: 'offers', onDone });
  // Holds the whole offer, not just its id, because the decline request needs its version and the
  // dialog its names.
  const { dialog: declining, open, close } = useOpened<FamilyOffer>(records.clear);

  // The write is named by the offer's id, which is how OfferCard recognises its own acceptance
  // among those of its neighbours.
  const accept = (offer: FamilyOffer) =>
    records.write(() => acceptOffer(offer), {
      name: offer.id,
      // The server's message wins when it has one; null, a missing message and an empty string all
      // fall back to the general text.
      notice: ({ message }) => message || text('Odpowiedź została zapisana.'),
    });
  // `close` is passed as `onSaved`, so closing the dialog is tied to a saved answer and not to the
  // press itself.
  const decline = (offer: FamilyOffer, reason: string) =>
    records.save(() => declineOffer(offer, reason), { notice: text('Zapisano rezygnację z oferty.'), onSaved: close });

  return (
    <div class="screen">
      <Notice calm>
        {translate(
          'Organizator proponuje kontynuację zajęć w kolejnym okresie. Odpowiedź należy do Ciebie — po przyjęciu oferty miejsce zostaje zarezerwowane lub uczestnik trafia na listę oczekujących.',
        )}
      </Notice>
      <EngagementFeedback records={records} />
      <EngagementView records={records}>
        {({ offers }) =>
          offers?.length ? (
            <RecordGrid>
              {offers.map((offer) => (
                <OfferCard
                  key={offer.id}
                  offer={offer}
                  busy={records.busy}
                  onAccept={() => accept(offer)}
                  onDecline={() => open(offer)}
                />
              ))}
            </RecordGrid>
          ) : (
            <PanelEmptyState
              icon="Repeat"
              title={translate('Brak ofert kontynuacji')}
              text={translate('Gdy organizator przygotuje ofertę dla Twojego dziecka, zobaczysz ją tutaj.')}
            />
          )
        }
      </EngagementView>
      {declining && (
        <DeclineDialog offer={declining} onDecline={(reason) => decline(declining, reason)} onClose={close} />
      )}
    </div>
  );
}

interface DeclineDialogProps {
  offer: FamilyOffer;
  /**
   * Returns the promise of the write, which the dialog hands on to FormDialog through `send`.
   */
  onDecline: (reason: string) => Promise<unknown>;
  onClose: () => void;
}

function DeclineDialog({ offer, onDecline, onClose }: DeclineDialogProps) {
  // Lives in the dialog, so it starts empty at each opening. It is trimmed on sending: "  za
  // daleko " goes out as "za daleko", and blanks alone as an empty string.
  const [reason, setReason] = useState('');
  return (
    <FormDialog
      narrow
      danger
      title={translate('Rezygnacja z oferty')}
      subject={
        <>
          <b>{offer.participant_name}</b>: {offer.target_group_name}
        </>
      }
      submitLabel={translate('Potwierdzam rezygnację')}
      cancelLabel={translate('Wróć')}
      send={() => onDecline(reason.trim())}
      onClose={onClose}
    >
      <p>{translate('Tego nie cofniesz tutaj.')}</p>
      <TextAreaField
        label={translate('Powód (opcjonalnie)')}
        hint={translate('Powód widzą też pozostali opiekunowie dziecka.')}
        placeholder={translate('Pomoże nam lepiej planować kolejne okresy')}
        maxLength={500}
        value={reason}
        onValue={setReason}
      />
    </FormDialog>
  );
}
