/*
 * Draws the enquiry form and sends it so that a repeated attempt does not become a second enquiry.
 * The fields hold their own values, and `send` reads them from the form element at the moment of
 * sending. One request id serves all attempts until an answer comes; `unanswered` remembers what
 * went out meanwhile. On success the id is renewed and the receipt shown, and the form is emptied
 * unless the server may hold an older wording.
 */
import { useRef, useState } from 'preact/hooks';
import { errorText, isAnswerLost } from '../../core/api';
import { useAction, useLoad, useRequestKey } from '../../core/hooks';
import { Button, CheckField, ErrorNote, Icon, Notice, Pill } from '../../ui';
import { text, translate, useLanguage } from '../../ui/translation';
import { type ContactTexts, loadContactOptions, sendEnquiry } from './api';
import { ContactFields } from './ContactFields';

const sendCorrections = text(
  'Mogliśmy otrzymać treść sprzed poprawek. Jeśli są ważne, wyślij formularz jeszcze raz, jako osobną sprawę.',
);

export function Contact() {
  const language = useLanguage();
  // Without options the button stays disabled, so nothing can be sent before the server has named
  // its topics and the privacy revision.
  const { data: options, error: loadError } = useLoad(loadContactOptions, { key: 'contact-options' });
  const action = useAction();
  const requestId = useRequestKey();
  /** What has gone out without an answer. The server keeps the first that it gets under one id. */
  const unanswered = useRef<string[]>([]);
  const [receipt, setReceipt] = useState('');
  // A failed sending is shown ahead of a failed loading of the options.
  const error = action.error ?? loadError;

  const send = (form: HTMLFormElement) =>
    action.run(async () => {
      const fields = new FormData(form);
      // An unticked checkbox is absent from FormData, so its presence is turned into a boolean.
      // This has to follow the spread, which would otherwise put the checkbox's text back.
      const enquiry = {
        ...(Object.fromEntries(fields) as ContactTexts),
        privacy_ack: fields.has('privacy_ack'),
        privacy_revision: options?.privacy_revision,
        request_id: requestId.current(),
      };
      // Taken as one string so that attempts can be compared. The id is the same in each of them,
      // so a difference comes from edited fields or another privacy revision.
      const content = JSON.stringify(enquiry);
      const { reference, message } = await sendEnquiry(enquiry).catch((failure) => {
        // Noted just when the answer was lost, as the server may then have stored this content.
        // The failure is thrown on, which skips the steps below: the id and the typed text stay
        // for the next attempt.
        if (isAnswerLost(failure)) unanswered.current.push(content);
        throw failure;
      });
      // Say A went out unanswered and was then edited to B: the server may have kept A under this
      // id, so the visitor is told and B stays in the form. Had A been repeated unchanged, nothing
      // differs and the form is emptied.
      const mayLackCorrections = unanswered.current.some((sent) => sent !== content);
      unanswered.current = [];
      // From here on a sending is a new enquiry, which is what the hint about corrections relies
      // on.
      requestId.renew();
      if (!mayLackCorrections) form.reset();
      setReceipt(`${reference} · ${message}${mayLackCorrections ? ` ${translate(sendCorrections)}` : ''}`);
    });

  return (
    <form
      class="mk-form"
      lang={language}
      onSubmit={(event) => {
        event.preventDefault();
        // The form is handed over at once, because `currentTarget` is reset when the event has
        // been dispatched.
        void send(event.currentTarget);
      }}
    >
      <header>
        <Pill>
          <Icon name="MessageCircle" size={14} />
          {translate('Porozmawiajmy o Twoich planach')}
        </Pill>
        <h3>{translate('Dobre pomysły zaczynają się od rozmowy.')}</h3>
        <p>{translate('Wybierz aplikację i temat. Twoja sprawa trafi do centrum obsługi Tessaro.')}</p>
      </header>
      <ContactFields options={options} />
      <CheckField
        name="privacy_ack"
        required
        label={
          <>
            {translate('Zapoznałem/am się z ')}
            <a href="/polityka-prywatnosci" target="_blank" rel="noreferrer">
              {translate('informacją o przetwarzaniu danych')}
            </a>
            {translate('. Dane podaję w celu obsługi tej sprawy.')}
          </>
        }
      />
      <div>
        <Button className="mk-button" busy={!!action.busy} disabled={!options}>
          {action.busy ? translate('Zapisywanie zgłoszenia…') : translate('Wyślij zgłoszenie')}
          {!action.busy && <Icon name="Send" size={18} />}
        </Button>
        <small class="mk-fine">
          {translate('Po zapisaniu otrzymasz numer sprawy. Formularz nie zapisuje Cię do newslettera.')}
        </small>
      </div>
      {receipt && (
        <Notice tone="green" live="status">
          {receipt}
        </Notice>
      )}
      {!!error && <ErrorNote>{errorText(error)}</ErrorNote>}
    </form>
  );
}
