/*
 * Fills the contact centre with three enquiries whose deliveries stand in different states:
 * accepted, unknown, blocked and dead letter. The tests look deliveries up by these states, so
 * removing the last one of a state leaves a test without its subject.
 */
import type { ContactDelivery } from '../../../src/panel/operator/contact/api';
import { seedId, seedRows } from '../../seed/random';
import type { World } from '../../world';
import { enquiriesOf, referenceOf } from './state';

/**
 * A delivery counts as accepted at the first attempt unless rest says otherwise.
 */
const sent = (kind: string, rest: Partial<ContactDelivery> = {}) => ({
  kind,
  status: 'accepted',
  attempts: 1,
  ...rest,
});

const enquiries = [
  {
    name: 'Weronika Dębska',
    email: 'weronika.debska@przyklad.test',
    topic: 'Prezentacja',
    message: 'Dzień dobry,\nprowadzimy szkołę tańca w dwóch dzielnicach. Czy możemy umówić prezentację na wtorek?',
    deliveries: [sent('operator'), sent('confirmation', { status: 'unknown' })],
  },
  {
    name: 'Oliver Sample',
    email: 'oliver@przyklad.test',
    locale: 'en',
    topic: 'Pomoc techniczna',
    message: 'Can parents use the app in English while our staff keep it in Polish?',
    deliveries: [
      sent('operator'),
      sent('confirmation', { status: 'blocked', attempts: 0, last_code: 'SYNTHETIC_RECIPIENT' }),
    ],
  },
  {
    name: 'Przemysław Źdźbło-Kołodziejczyk',
    email: 'przemyslaw@przyklad.test',
    topic: 'Przeniesienie danych',
    message: 'Mamy 240 uczestników w arkuszu. Czy da się ich wczytać razem z opiekunami?',
    deliveries: [
      sent('operator', { status: 'dead_letter', attempts: 8 }),
      sent('confirmation'),
      sent('reply', { body: 'Tak, w sekcji Import danych.\nChętnie pomożemy przy pierwszym pliku.' }),
    ],
  },
];

export function seedEnquiries(world: World): void {
  // The list runs from the newest to the oldest, so references count down: with three enquiries
  // they are ORV-1043, ORV-1042 and ORV-1041. The next one filed takes length + 1, which gives
  // ORV-1044. Identifiers follow the place in the list, so a new entry at the top shifts them.
  enquiriesOf(world).push(
    ...enquiries.map(({ deliveries, ...enquiry }, place) => ({
      ...enquiry,
      id: seedId('enquiry', place),
      reference: referenceOf(enquiries.length - place),
      application: 'Orvano',
      deliveries: seedRows(`enquiry ${place} delivery`, deliveries),
    })),
  );
}
