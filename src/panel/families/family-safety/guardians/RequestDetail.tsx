/*
 * Shows the office one guardian request in full: who filed it, whom it concerns, why, and what has
 * happened among the child's guardians before. The decision is passed in as children and placed
 * between the facts and the history, so this component needs to know nothing of verdicts or
 * saving. On mounting it takes the focus and comes into view, which is why the parent gives it a
 * new key for each choice.
 */
import type { ComponentChildren } from 'preact';
import { useLayoutEffect, useRef } from 'preact/hooks';
import { joinFacts } from '../../../../core/facts';
import { bringIntoView, LinkButton, Notice } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import type { GuardianRequest } from '../records';
import { SafetyHistory } from '../SafetyHistory';
import { formatSafetyStamp, requestKindLabel } from '../words';
import { RequestPills } from './RequestPills';
import { isOpenRequest } from './request';

interface Props {
  request: GuardianRequest;
  mayInvite: boolean;
  children: ComponentChildren;
}

/** All that the office knows of a request. Its children are the decision. */
export function RequestDetail({ request, mayInvite, children }: Props) {
  const { kind, target_name, reason, review_note } = request;
  const card = useRef<HTMLElement>(null);
  // The empty dependencies tie this to mounting: a refresh of the same request does not pull the
  // focus away from somebody writing a note. Focusing would scroll by itself, so that is prevented
  // and `bringIntoView` alone moves the page. The section can take focus from code because of its
  // `tabIndex` of -1, which keeps it out of the tab order.
  useLayoutEffect(() => {
    card.current?.focus({ preventScroll: true });
    bringIntoView(card.current);
  }, []);

  // The request's version serves as the history's `refreshKey`, so a decision that raises it also
  // renews the list below. A missing account changes what is offered: those who may invite get the
  // link, others learn who can.
  return (
    <section ref={card} class="card block fs-request" aria-label={translate('Szczegóły wniosku')} tabIndex={-1}>
      <RequestPills request={request} />
      <h2>{`${requestKindLabel(kind)}: ${request.participant_name}`}</h2>
      <Passage title={translate('Szczegóły')}>
        <p>{translate('Wnioskodawca: {0}', request.requester_name)}</p>
        <p>
          {kind === 'add'
            ? translate(
                'Adres e-mail osoby: {0}{1}',
                request.target_email ?? '',
                target_name ? ` (${target_name})` : '',
              )
            : translate('Dotyczy opiekuna: {0}', target_name || translate('osoba'))}
        </p>
        <p>{translate('Złożono: {0}', formatSafetyStamp(request.created_at))}</p>
      </Passage>
      {reason && (
        <Passage title={translate('Uzasadnienie wnioskodawcy')}>
          <p class="fs-remark">{reason}</p>
        </Passage>
      )}
      {request.status === 'needs_invite' && (
        <>
          <Notice tone="amber">
            {translate(
              'Osoba nie ma jeszcze konta opiekuna w organizacji. Zatwierdzenie będzie możliwe po jej dołączeniu — możesz też odrzucić wniosek.',
            )}
          </Notice>
          {mayInvite && request.custody_dispute && (
            <p>{translate('W zaproszeniu wybierz „Bez powiązania”. Dostęp do dziecka da potem „Zatwierdź”.')}</p>
          )}
          {mayInvite ? (
            <LinkButton href="/panel/dostepy">{translate('Zaproś tę osobę')}</LinkButton>
          ) : (
            <p class="footnote">{translate('Zaproszenie wysyła właściciel lub administrator')}</p>
          )}
        </>
      )}
      {kind === 'remove' && isOpenRequest(request) && (
        <Notice tone="amber">
          {translate(
            'Zatwierdzenie zamknie opiekunowi dostęp do dziecka oraz wycofa osoby upoważnione przez niego i ich kody. Ostatniego opiekuna system nie pozwoli usunąć.',
          )}
        </Notice>
      )}
      {review_note && (
        <Passage title={joinFacts(translate('Notatka z weryfikacji'), request.reviewed_by_name)}>
          <p class="fs-remark">{review_note}</p>
        </Passage>
      )}
      {children}
      <Passage title={translate('Historia opiekunów dziecka')}>
        <SafetyHistory participantId={request.participant_id} domains={['guardian']} refreshKey={request.version} />
      </Passage>
    </section>
  );
}

/**
 * Its `h3` sits below the `h2` of the request, so a passage belongs inside the details and not on
 * its own.
 */
function Passage({ title, children }: { title: string; children: ComponentChildren }) {
  return (
    <div class="fs-passage">
      <h3>{title}</h3>
      {children}
    </div>
  );
}
