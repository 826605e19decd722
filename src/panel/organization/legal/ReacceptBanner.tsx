/*
 * Announces new legal documents in a notice and collects their acceptance in a dialog. The boxes
 * come from `status.required`, and saving becomes possible once all of them are ticked. The answer
 * to the acceptance is a new status, which goes to the parent, and the parent decides whether the
 * banner stays.
 */
import { Fragment } from 'preact';
import { useState } from 'preact/hooks';
import { useForm } from '../../../core/hooks';
import { formatLongDate } from '../../../core/time';
import { CheckField, FormDialog, LinkButton, Notice } from '../../../ui';
import { useLanguagePair } from '../../../ui/translation';
import { acceptDocuments, type LegalStatus } from './api';
import type { Ticks } from './consents';
import { LegalHtml } from './LegalHtml';
import { documentLink } from './links';

interface Props {
  status: LegalStatus;
  onAccepted: (status: LegalStatus) => void;
}

export function ReacceptBanner({ status, onAccepted }: Props) {
  const pair = useLanguagePair();
  // Opens by itself when the service is blocked. This is the initial value only: a status that
  // turns blocking later changes the notice but does not open the dialog.
  const [open, setOpen] = useState(!!status.blocking);
  // The ticks belong to the banner and not to the dialog, so closing and reopening the dialog
  // keeps them.
  const { form: ticks, change } = useForm<Ticks>({});
  const required = status.required ?? [];

  // Sends every required key, which is right because the submit button waits for all the ticks. If
  // the request fails, the lines after it do not run: the dialog stays open and the parent keeps
  // the old status.
  const accept = async () => {
    const next = await acceptDocuments(required.map(({ key }) => key));
    setOpen(false);
    onAccepted(next);
  };

  // Once blocking, the date no longer matters and is left out. Before that, the sentence ends with
  // the day from which acceptance is enforced.
  const demand = status.blocking
    ? pair(
        'Zaakceptuj nowy regulamin i politykę prywatności, aby dalej korzystać z usługi.',
        'Accept the new terms and privacy policy to keep using the service.',
      )
    : `${pair(
        'Mamy nowy regulamin i politykę prywatności. Zaakceptuj je do ',
        'We have new terms and a new privacy policy. Accept them by ',
      )}${formatLongDate(status.enforce_from)}.`;

  return (
    <>
      <Notice tone={status.blocking ? 'amber' : 'purple'} icon="FileCheck2" live="status">
        <div class="legal-banner">
          <span>{demand}</span>
          <LinkButton onClick={() => setOpen(true)}>{pair('Przeczytaj i zaakceptuj', 'Read and accept')}</LinkButton>
        </div>
      </Notice>
      {open && (
        <FormDialog
          narrow
          closableWhileBusy
          title={pair('Nowe dokumenty', 'New documents')}
          submitLabel={pair('Zapisz akceptację', 'Save acceptance')}
          submitDisabled={!required.every(({ key }) => ticks[key])}
          send={accept}
          onClose={() => setOpen(false)}
        >
          <p>
            {pair(
              'Przeczytaj dokumenty i zaznacz oba pola. Eksport danych i usunięcie konta pozostają dostępne bez akceptacji.',
              'Read the documents and tick both boxes. Data export and account deletion stay available without accepting.',
            )}
          </p>
          <div class="legal-boxes">
            {required.map(({ key, html, document }) => {
              // The link sits beside the box and not in its label, so opening the document does
              // not tick it. Without a usable address the box stands alone.
              const link = documentLink(document);
              return (
                <Fragment key={key}>
                  <CheckField
                    required
                    label={<LegalHtml html={html} />}
                    checked={!!ticks[key]}
                    onValue={(ticked) => change({ [key]: ticked })}
                  />
                  {link && (
                    <LinkButton external href={link}>
                      {pair('Otwórz dokument', 'Open the document')} ↗
                    </LinkButton>
                  )}
                </Fragment>
              );
            })}
          </div>
        </FormDialog>
      )}
    </>
  );
}
