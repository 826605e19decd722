/*
 * Turns the records of family safety into words for the screen: names, stamps, labels and one-line
 * descriptions of events. The tables hold Polish texts marked with `text`, and the functions
 * translate them when asked, so the result follows the language at that moment. Values come from
 * the server as plain strings, so each lookup has an answer for an unknown one: an empty string
 * for methods and request kinds, the key itself for consents and events.
 */
import { joinFacts } from '../../../core/facts';
import { labelOf, namesOf } from '../../../core/labels';
import type { BootstrapData } from '../../../core/records';
import { entryOf } from '../../../core/tables';
import { formatTerm } from '../../../core/time';
import type { IconName } from '../../../ui';
import { text, translate } from '../../../ui/translation';
import type { ConsentChange, HandoverMethod, MediaConsentKind, SafetyEvent } from './records';

/** "Krystyna Bąk (babcia)". */
export const withBrackets = (name: string, addition?: string | null) => (addition ? `${name} (${addition})` : name);

/** Tells children of one name apart. */
export function withDistinctNames<Item extends { participant_id: string; name: string }>(
  items: readonly Item[],
  { participants = [] }: BootstrapData,
): Item[] {
  const names = namesOf(participants);
  // Gives copies and leaves the items as they were. One whose participant is not in the data keeps
  // its own name.
  return items.map((item) => ({ ...item, name: names.get(item.participant_id) ?? item.name }));
}

export function formatSafetyStamp(instant: string | null | undefined): string {
  return formatTerm(instant, { day: 'numeric', month: 'short' });
}

/**
 * Spreading the string splits it by code points, so a character outside the basic plane is not cut
 * in half. " ola" gives "O"; null, empty and blank names give "?".
 */
export function initialLetter(name: string | null | undefined): string {
  return [...(name ?? '').trim()][0]?.toUpperCase() ?? '?';
}

/**
 * `satisfies` makes a method added to `HandoverMethod` without a label here a type error.
 */
const methodLabels = {
  list: text('Osoba z listy'),
  code: text('Kod jednorazowy'),
  guardian: text('Opiekun osobiście'),
} satisfies Record<HandoverMethod, string>;

/**
 * A missing method counts as an unknown one. The empty result lets `joinFacts` leave the method
 * out: "Ewa", without a separator after it.
 */
export function handoverMethodLabel(method = ''): string {
  const label = entryOf(methodLabels, method);
  return label ? translate(label) : '';
}

/**
 * The keys are those of `ConsentChoices`, and the labels also name the kinds in the descriptions
 * of changes.
 */
export const consentKinds: readonly { key: MediaConsentKind; label: string; description: string; icon: IconName }[] = [
  {
    key: 'photos_internal',
    label: text('Zdjęcia w zamkniętej galerii'),
    description: text('Zdjęcia z zajęć widoczne wyłącznie dla rodzin uczestników tej grupy.'),
    icon: 'Camera',
  },
  {
    key: 'photos_public',
    label: text('Zdjęcia publiczne'),
    description: text('Publikacja na stronie internetowej i w mediach społecznościowych organizatora.'),
    icon: 'Globe',
  },
  {
    key: 'video_recording',
    label: text('Nagrania wideo'),
    description: text('Nagrywanie dziecka podczas zajęć, np. pokazów i występów.'),
    icon: 'Video',
  },
  {
    key: 'name_with_photo',
    label: text('Imię i nazwisko przy zdjęciu'),
    description: text('Podpisywanie zdjęć lub nagrań danymi dziecka. Wymaga zgody na zdjęcia lub nagrania.'),
    icon: 'BadgeCheck',
  },
];

/**
 * A kind that the table lacks still shows up, under its key, so no change of consent goes
 * unmentioned.
 */
function consentKindLabel(key: string): string {
  const kind = consentKinds.find((one) => one.key === key);
  return kind ? translate(kind.label) : key;
}

/**
 * An empty list gives 0 and a missing one gives undefined; the filter removes both, so no heading
 * stands without kinds. Only `withdrawn: ['photos_public']` gives "Wycofano: Zdjęcia publiczne",
 * and two filled lists are joined by ". ".
 */
export function describeConsentChange({ granted, withdrawn }: ConsentChange): string {
  const labels = (keys: string[]) => keys.map(consentKindLabel).join(', ');
  return [
    granted?.length && translate('Udzielono: {0}', labels(granted)),
    withdrawn?.length && translate('Wycofano: {0}', labels(withdrawn)),
  ]
    .filter(Boolean)
    .join('. ');
}

const requestKinds = { add: text('Dodanie opiekuna'), remove: text('Usunięcie opiekuna') };

export function requestKindLabel(kind = ''): string {
  const label = entryOf(requestKinds, kind);
  return label ? translate(label) : '';
}

const eventLabels = {
  request_created: text('Złożono wniosek o zmianę opiekunów'),
  request_approved: text('Wniosek zatwierdzony'),
  request_rejected: text('Wniosek odrzucony'),
  request_cancelled: text('Wniosek anulowany'),
  request_auto_approved: text('Rezygnacja z roli opiekuna'),
  dispute_flagged: text('Oznaczono jako sprawę sporną'),
  guardian_added: text('Dodano opiekuna'),
  guardian_removed: text('Usunięto opiekuna'),
  person_added: text('Dodano osobę upoważnioną'),
  person_updated: text('Zmieniono dane osoby upoważnionej'),
  person_deactivated: text('Wycofano upoważnienie osoby'),
  person_reactivated: text('Przywrócono upoważnienie osoby'),
  code_created: text('Wygenerowano kod odbioru'),
  code_revoked: text('Unieważniono kod odbioru'),
  code_failed: text('Nieudana próba użycia kodu'),
  handover_recorded: text('Zarejestrowano odbiór'),
  handover_voided: text('Unieważniono wpis odbioru'),
  consent_changed: text('Zmieniono zgody na wizerunek'),
};

export function safetyEventLabel(event: string): string {
  return labelOf(eventLabels, event);
}

/**
 * The order of the cases matters. A handover also belongs to the domain "pickup" and may carry a
 * `name`, so it is handled first: with `person_name` "Ewa" and `name` "Ola" the text is "Ewa",
 * where the next case would give "Ola". An event with nothing to add gives an empty string.
 */
export function describeSafetyEvent({
  domain,
  event,
  detail,
}: Pick<SafetyEvent, 'domain' | 'event' | 'detail'>): string {
  if (!detail) return '';
  if (domain === 'consent') return describeConsentChange(detail);
  if (event === 'handover_recorded') {
    return joinFacts(
      withBrackets(detail.person_name ?? '', detail.person_relation),
      handoverMethodLabel(detail.method),
    );
  }
  if (domain === 'pickup' && detail.name) return withBrackets(detail.name, detail.relation);
  // A count of 0 or none is not worth a line and ends in the empty string below.
  if (event === 'guardian_removed' && detail.deactivated_persons) {
    return translate('Wycofane upoważnienia osób: {0}', detail.deactivated_persons);
  }
  return event === 'request_created' ? requestKindLabel(detail.kind) : '';
}
