/*
 * Lets a parent use make-up credits: choose a proposed class, dismiss it, or undo a booking. All
 * three writes go through one records object, which also supplies the lists, the name of the write
 * under way and the feedback above them. Choosing and undoing are sent straight from a row,
 * whereas dismissing first opens a dialog that asks whether to exclude the group as well. The
 * cards and rows below hold no state and report clicks back here.
 */
import { useState } from 'preact/hooks';
import { joinFacts } from '../../../../core/facts';
import { useOpened, useScreenRecords } from '../../../../core/hooks';
import type { Reload } from '../../../../core/screen-props';
import { Block, CheckField, FormDialog, Notice, PanelEmptyState, QuietLine } from '../../../../ui';
import { text, translate } from '../../../../ui/translation';
import { EngagementFeedback, EngagementView } from '../EngagementView';
import { engagementClassStart } from '../formats';
import {
  acceptProposal,
  dismissProposal,
  type MakeupBooking,
  type MakeupProposal,
  refreshProposals,
  undoBooking,
} from './api';
import { BookingRow } from './BookingRow';
import { CreditProposalsCard } from './CreditProposalsCard';

/** Where the family's credits could be used, and what is booked with them. */
export function ParentMakeupProposals({ onDone }: { onDone: Reload }) {
  // Reading is itself a request for fresh proposals, so a reload may bring other proposals than
  // those on screen. `onDone` is handed on so that the rest of the panel can be told about changes
  // made here.
  const records = useScreenRecords(refreshProposals, { key: 'proposals', onDone });
  // The opened proposal doubles as the dialog's visibility: the dialog is rendered while one is
  // set. `open` is what a card calls to dismiss, and `close` serves both cancelling and a
  // successful save.
  const { dialog: dismissing, open, close } = useOpened<MakeupProposal>(records.clear);
  // Shared by the cards and the booking rows, so one write disables the buttons in both lists.
  const { busy } = records;

  // The proposal id names the write, and the card compares that name with its own proposal ids to
  // find the button to show as busy. Changing the name here would lose that mark, though the
  // buttons would still be disabled.
  const choose = ({ id }: MakeupProposal) =>
    records.write(() => acceptProposal(id), {
      name: id,
      notice: text('Rezerwacja odrabiania została zapisana. Możesz ją cofnąć najpóźniej 2 godziny przed zajęciami.'),
    });
  // A booking carries the id of the proposal it came from, so the same id serves the request and
  // the busy mark of its row.
  const undo = ({ id }: MakeupBooking) =>
    records.write(() => undoBooking(id), {
      name: id,
      notice: text('Rezerwację cofnięto. Kredyt odrabiania jest znów dostępny.'),
    });
  // Uses `save` rather than `write` and gives no name, as no row has to show it as busy. The
  // promise is returned for the dialog's `send`, and the dialog closes through `onSaved`. The
  // notice follows the checkbox: ticked, it speaks of the group, otherwise of the one class.
  const dismiss = ({ id }: MakeupProposal, exclude_group: boolean) =>
    records.save(() => dismissProposal(id, { exclude_group }), {
      notice: exclude_group ? text('Nie będziemy już proponować tej grupy.') : text('Termin został odrzucony.'),
      onSaved: close,
    });

  // The feedback stands outside `EngagementView`, so the outcome of a write does not depend on
  // whether the lists can be drawn.
  return (
    <div class="screen">
      <Notice calm icon="Lightbulb">
        {translate(
          'Propozycje wynikają z dostępnych kredytów odrabiania — te same zajęcia (kategoria i poziom), wolne miejsca, bez kolizji z planem. To tylko podpowiedź: o rezerwacji decydujesz Ty.',
        )}
      </Notice>
      <EngagementFeedback records={records} />
      <EngagementView
        records={records}
        loadingText={translate('Przygotowujemy propozycje terminów…')}
        failureText={translate('Nie udało się pobrać propozycji')}
      >
        {({ credits, accepted }) => (
          <>
            <Block title={translate('Do wykorzystania')}>
              {credits?.map((credit) => (
                <CreditProposalsCard
                  key={credit.credit_id}
                  credit={credit}
                  busy={busy}
                  onChoose={choose}
                  onDismiss={open}
                />
              ))}
              {!credits?.length && (
                <PanelEmptyState
                  icon="CalendarCheck"
                  title={translate('Brak kredytów do wykorzystania')}
                  text={translate(
                    'Gdy zgłosisz nieobecność, pojawi się kredyt odrabiania i przygotujemy propozycje terminów.',
                  )}
                />
              )}
            </Block>
            <Block title={translate('Zarezerwowane odrabianie')}>
              <div class="card">
                {accepted?.length ? (
                  <ul class="rows">
                    {accepted.map((booking) => (
                      <BookingRow key={booking.id} booking={booking} busy={busy} onUndo={() => undo(booking)} />
                    ))}
                  </ul>
                ) : (
                  <QuietLine icon="CalendarCheck">
                    {translate('Nie masz jeszcze zarezerwowanych terminów odrabiania.')}
                  </QuietLine>
                )}
              </div>
            </Block>
          </>
        )}
      </EngagementView>
      {dismissing && (
        <DismissDialog
          proposal={dismissing}
          onDismiss={(excludeGroup) => dismiss(dismissing, excludeGroup)}
          onClose={close}
        />
      )}
    </div>
  );
}

interface DismissDialogProps {
  proposal: MakeupProposal;
  /**
   * Takes the checkbox value alone; the parent has already bound the proposal to it.
   */
  onDismiss: (excludeGroup: boolean) => Promise<unknown>;
  onClose: () => void;
}

/**
 * Asks for confirmation and for the scope of a dismissal. The subject repeats the group and the
 * start, because the dialog is opened from one of many similar rows.
 */
function DismissDialog({ proposal, onDismiss, onClose }: DismissDialogProps) {
  // Starts unticked whenever the dialog is mounted, so excluding a group is a deliberate choice
  // and does not carry over after the dialog has been closed.
  const [excludeGroup, setExcludeGroup] = useState(false);
  return (
    <FormDialog
      narrow
      title={translate('Ten termin nie pasuje')}
      subject={joinFacts(proposal.group_name, engagementClassStart(proposal.start))}
      submitLabel={translate('Odrzuć propozycję')}
      cancelLabel={translate('Wróć')}
      send={() => onDismiss(excludeGroup)}
      onClose={onClose}
    >
      <CheckField
        label={translate('Nie proponuj więcej zajęć tej grupy')}
        checked={excludeGroup}
        onValue={setExcludeGroup}
      />
    </FormDialog>
  );
}
