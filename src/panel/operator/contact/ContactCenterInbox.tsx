/*
 * Lists the enquiries, each with its e-mails and a way to answer. Replies and retries both go
 * through the write of the inbox, so they share one busy flag and one outcome line at the top. A
 * reply form opens inside its enquiry, and only one is open at a time because a single enquiry id
 * is held. The form hands its request up, and the inbox runs it and closes the form once it is
 * saved.
 */
import { joinFacts } from '../../../core/facts';
import { useOpened, useScreenRecords } from '../../../core/hooks';
import { Block, Fold, LinkButton, LoadingState, QuietLine, ScreenOutcome } from '../../../ui';
import { text, translate } from '../../../ui/translation';
import { loadEnquiries, retryDelivery } from './api';
import { DeliveryLine } from './DeliveryLine';
import { ReplyForm } from './ReplyForm';
import './contact.css';

/** What visitors wrote through the public contact form, and every e-mail about it. */
export function ContactCenterInbox() {
  const inbox = useScreenRecords(loadEnquiries, { key: 'enquiries' });
  const { dialog: replying, open, close } = useOpened<{ enquiryId: string }>(inbox.clear);
  // Undefined until the first answer, which keeps the card away; an empty list shows it with a
  // line saying so.
  const enquiries = inbox.data?.items;
  const busy = !!inbox.busy;

  /** A colleague may have answered since the list was loaded. */
  const answer = (enquiryId: string) => {
    // A new object for every opening, even of the same enquiry. It is also the key of ReplyForm,
    // so opening again mounts a new form with its own request key.
    open({ enquiryId });
    void inbox.follow();
  };
  // Handed to ReplyForm as its way to send. Closing hangs on onSaved, so a failed reply leaves the
  // form open with its text.
  const write = (send: () => Promise<unknown>) =>
    inbox.write(send, { notice: text('Odpowiedź zapisana w kolejce wysyłki.'), onSaved: close });

  return (
    <Block
      title={translate('Centrum kontaktu Tessaro')}
      note={translate(
        'Zgłoszenia z formularza, potwierdzenia i odpowiedzi. Przyjęcie przez SMTP nie potwierdza przeczytania ani doręczenia do skrzynki.',
      )}
    >
      <ScreenOutcome error={inbox.error} notice={inbox.notice} busy={busy} />
      {inbox.loading && <LoadingState />}
      {enquiries && (
        <div class="card pc-inbox" data-form>
          {enquiries.length === 0 && (
            <QuietLine icon="Inbox">{translate('Nie ma jeszcze zgłoszeń w tej przestrzeni.')}</QuietLine>
          )}
          {enquiries.map(({ id, reference, name, topic, email, application, locale, message, deliveries }) => (
            <Fold key={id} title={joinFacts(reference, name, topic)}>
              <p class="footnote">{joinFacts(email, application, locale || 'pl')}</p>
              <p>{message}</p>
              <ul>
                {deliveries?.map((delivery) => (
                  <DeliveryLine
                    key={delivery.id}
                    delivery={delivery}
                    busy={busy}
                    onRetry={(retry) => inbox.write(() => retryDelivery(delivery.id, retry), { notice: '' })}
                  />
                ))}
              </ul>
              <LinkButton icon="Reply" onClick={() => answer(id)}>
                {translate('Odpowiedz')}
              </LinkButton>
              {replying?.enquiryId === id && <ReplyForm key={replying} enquiryId={id} busy={busy} onSend={write} />}
            </Fold>
          ))}
        </div>
      )}
    </Block>
  );
}
