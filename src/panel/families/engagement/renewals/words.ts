/*
 * Turns the statuses, counts and answers of the renewals API into the labels and sentences that
 * the screens show. The two tables serve StatusPill, and `campaignState` supplies a key that is
 * sure to be in its table. The other functions build text for rows and notices and read a missing
 * count as zero.
 */
import { joinFacts } from '../../../../core/facts';
import type { StatusLook } from '../../../../ui';
import { plural, text, translate } from '../../../../ui/translation';
import { formatDeadline } from '../formats';
import type { CampaignCreated, Passage, Reminded, RenewalCampaign, RenewalOfferStatus } from './api';

/**
 * `satisfies` ties the table to the status type: a status added there without a look here fails to
 * compile.
 */
export const offerStates = {
  pending: { label: text('Czeka na odpowiedź'), tone: 'purple' },
  accepted: { label: text('Przyjęta'), tone: 'green' },
  declined: { label: text('Odrzucona'), tone: 'pink' },
  waitlisted: { label: text('Lista oczekujących'), tone: 'gold' },
  expired: { label: text('Wygasła'), tone: 'muted' },
} satisfies Record<RenewalOfferStatus, StatusLook>;

export const campaignStates = {
  active: { label: text('Aktywna'), tone: 'green' },
  closed: { label: text('Zamknięta'), tone: 'muted' },
} satisfies Record<string, StatusLook>;

/**
 * Maps the server's free string to one of two keys, so an unfamiliar status is drawn as closed and
 * gets no actions.
 */
export const campaignState = ({ status }: RenewalCampaign) => (status === 'active' ? 'active' : 'closed');

/**
 * Empty names are dropped before joining: "A" and "B" give "A → B", but a missing source leaves
 * "B" without a stray arrow.
 */
export const passageText = (passage: Passage) =>
  [passage.source_group_name, passage.target_group_name].filter(Boolean).join(' → ');

/**
 * With 3 accepted of 10 offered and 4 pending, the facts are "przyjęte 3/10" and "czeka 4"; with
 * none pending the second is false instead of text.
 */
export function progressText({ deadline, stats }: RenewalCampaign): string {
  return joinFacts(
    translate('Do {0} · przyjęte {1}/{2}', formatDeadline(deadline), stats?.accepted ?? 0, stats?.offered ?? 0),
    !!stats?.pending && translate('czeka {0}', stats.pending),
  );
}

export function createdText({ idempotent, created, skipped }: CampaignCreated): string {
  // Tested first, because a repeated request must not be announced as a new campaign.
  if (idempotent) return translate('Kampania już istnieje.');
  // Polish needs three forms, as in 1 ofertę, 2 oferty, 5 ofert.
  const offers = plural(created ?? 0, 'ofertę', 'oferty', 'ofert');
  return skipped
    ? translate('Utworzono kampanię i {0} (pominięto {1} — uczestnik jest już w grupie docelowej).', offers, skipped)
    : translate('Utworzono kampanię i {0}.', offers);
}

export function remindedText({ sent, skipped }: Reminded): string {
  return translate(
    'Wysłano przypomnień: {0}. Pominięto (przypomnienie w ciągu ostatnich 24 godzin lub brak oczekujących albo konta opiekuna): {1}.',
    sent ?? 0,
    skipped ?? 0,
  );
}

/**
 * Zero and a missing count read alike: nobody was left to add.
 */
export function addedText({ created }: { created?: number }): string {
  return created ? translate('Dodano ofert: {0}.', created) : translate('Wszyscy aktualni uczestnicy mają już ofertę.');
}

export function movedText({ reopened }: { reopened?: number }): string {
  return reopened
    ? translate('Zmieniono termin. Przywrócono wygasłe oferty: {0}.', reopened)
    : translate('Zmieniono termin odpowiedzi.');
}
