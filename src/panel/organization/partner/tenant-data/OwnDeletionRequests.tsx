/*
 * Shows an organization's own deletion requests and, below them, the step that is open to the
 * user. That step is a note while a request is in progress, the form if the server allows filing,
 * or else a note on who may file. Filing and withdrawing are left to the parent; only the text of
 * the form lives here, and the boolean that comes back from filing decides whether it is cleared.
 */
import { useForm } from '../../../../core/hooks';
import type { UserRole } from '../../../../core/session';
import { Button, Row, StatusPill, TextAreaField, TextField } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { formatPartnerStamp } from '../stamp';
import type { DeletionOrder, DeletionRequests, TenantDeletionRequest } from './api';
import { deletionRequestStatuses, isOpen } from './rules';

interface Props {
  requests: DeletionRequests;
  role: UserRole;
  busy: boolean;
  onWithdraw: (request: TenantDeletionRequest) => void;
  /** True when the request was filed. */
  onRequest: (order: DeletionOrder) => Promise<boolean>;
}

export function OwnDeletionRequests({
  requests: { items, phrase, can_request },
  role,
  busy,
  onWithdraw,
  onRequest,
}: Props) {
  // An open request is checked before the permission, so even someone who may file gets no second
  // form. With one withdrawn and one scheduled request the first note appears; with withdrawn ones
  // only, can_request decides. The role does not affect what is allowed, it only adds the advice
  // for an admin.
  const nextStep = () => {
    if (items.some(isOpen)) {
      return (
        <p class="footnote">
          {translate('Wniosek jest w toku. Nowy wniosek można złożyć po jego zakończeniu lub wycofaniu.')}
        </p>
      );
    }
    if (can_request) return <RequestForm phrase={phrase} busy={busy} onRequest={onRequest} />;
    return (
      <p class="footnote">
        {translate('Wniosek o usunięcie organizacji składa jej właściciel')}
        {role === 'admin' ? translate('. Skontaktuj się z właścicielem konta.') : '.'}
      </p>
    );
  };
  // Withdrawing takes both the permission and an open request, and a request that is already
  // scheduled still counts as open. The planned day and the retention note appear for scheduled
  // requests only, with a dash for either one that is missing.
  return (
    <>
      {items.length > 0 && (
        <ul class="rows pa-rows">
          {items.map((request) => (
            <Row
              key={request.id}
              title={
                <>
                  {translate('Wniosek z {0}', formatPartnerStamp(request.created_at))}{' '}
                  <StatusPill states={deletionRequestStatuses} status={request.status} />
                </>
              }
              detail={
                request.status === 'scheduled' &&
                translate(
                  'Planowane usunięcie danych: {0}. Notatka o przechowywaniu: {1}',
                  request.scheduled_for ?? '—',
                  request.retention_note ?? '—',
                )
              }
              actions={
                can_request &&
                isOpen(request) && (
                  <Button type="button" secondary small disabled={busy} onClick={() => onWithdraw(request)}>
                    {translate('Wycofaj wniosek')}
                  </Button>
                )
              }
            >
              {request.reason && <small>{translate('Powód: {0}', request.reason)}</small>}
            </Row>
          ))}
        </ul>
      )}
      {nextStep()}
    </>
  );
}

/**
 * Serves as the start of the form and as what it returns to after filing. It is shared by every
 * form, so it must not be changed in place.
 */
const emptyOrder: DeletionOrder = { confirmation: '', reason: '' };

/**
 * The phrase comes from the server with the requests, so the text to be typed is not fixed here.
 */
function RequestForm({ phrase, busy, onRequest }: Pick<Props, 'busy' | 'onRequest'> & { phrase: string }) {
  const { form, change, field } = useForm(emptyOrder);
  const submit = async (event: Event) => {
    // Without this the browser would submit the form itself and load the page anew, losing the
    // pending request.
    event.preventDefault();
    // Only a filed request clears the fields. After a failure the reason and the confirmation
    // stay, so the user can try again without typing them anew.
    if (await onRequest(form)) change(emptyOrder);
  };
  // The button stays disabled until the typed text equals the phrase. Outer spaces are ignored,
  // but case and inner spaces count: for the phrase "Abc d", " Abc d " passes and "abc d" does
  // not. The reason is optional and has no part in this check.
  return (
    <form class="block" onSubmit={submit}>
      <TextAreaField label={translate('Powód (opcjonalnie)')} maxLength={1000} {...field('reason')} />
      <TextField
        label={
          <>
            {translate('Aby potwierdzić, wpisz: ')}
            <code class="code">{phrase}</code>
          </>
        }
        hint={translate('Wniosek można wycofać do czasu realizacji. Dane nie zostaną usunięte natychmiast.')}
        required
        autoComplete="off"
        spellcheck={false}
        {...field('confirmation')}
      />
      <div>
        <Button secondary danger disabled={busy || form.confirmation.trim() !== phrase}>
          {translate('Złóż wniosek o usunięcie')}
        </Button>
      </div>
    </form>
  );
}
