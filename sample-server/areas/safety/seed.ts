/*
 * Seeds safety cases in different stages, from a fresh report to a hidden message whose author has
 * appealed. Reports on announcements point at ones already seeded, while the two hidden messages
 * are added to existing conversations first. Accounts, announcements and conversations must
 * therefore be in the world before this runs.
 */
import type { Seeding } from '../../area';
import { days, iso } from '../../clock';
import { accountOf } from '../../seed/accounts';
import { seedId, seedRows } from '../../seed/random';
import type { World } from '../../world';
import { announcementsOf } from '../announcements/state';
import { conversationsOf, type StoredMessage } from '../messages/state';
import { type SafetyCase, safetyCasesOf } from './state';

export function seedSafety(world: World, { now }: Seeding): void {
  const idOf = (name: string) => accountOf(world, name).id;
  // The second operator has decided these, so that the first may review the appeals.
  const operator_id = idOf('platform2');
  // Spread first in the cases below, so that later fields can replace these. For the hidden
  // messages created_at comes from the message, and the 0 days given there have no effect.
  const filed = (reporter: string, daysAgo: number) => ({
    tenant_id: world.organization.id,
    reporter_id: idOf(reporter),
    created_at: iso(now - days(daysAgo)),
    appeals: [],
  });

  // Counts among the published announcements, where -1 takes the last. The version at seeding is
  // recorded as the reported one.
  const announcement = (place: number) => {
    const { id, content_version } = announcementsOf(world)
      .filter(({ published_at }) => published_at)
      .at(place)!;
    return { kind: 'announcement', reference_id: id, reported_version: content_version } as const;
  };

  /** Adds a hidden message behind one that the author has written to the sample parent. */
  const hidden = (author: string, body: string, rationale: string) => {
    const author_id = idOf(author);
    const isToParent = ({ sender_id, recipient_id }: StoredMessage) =>
      sender_id === author_id && recipient_id === idOf('parent');
    // Seeding fails here if the author has no message to the sample parent, as there is then no
    // conversation to take apart.
    const { messages } = conversationsOf(world).find(({ messages }) => messages.some(isToParent))!;
    const before = messages.find(isToParent)!;
    // The copy keeps the sender, recipient and time, so it fits the conversation right after the
    // original without disturbing the order. Its own id lets the case point at it alone.
    const message = { ...structuredClone(before), id: seedId('hidden message', author), body, attachments: [] };
    messages.splice(messages.indexOf(before) + 1, 0, message);
    return {
      kind: 'message',
      reference_id: message.id,
      reason: 'privacy',
      state: 'resolved',
      created_at: message.created_at,
      decision: { action: 'hide', rationale, operator_id },
      restriction: { author_id, sent_at: message.created_at, active: true },
    } as const;
  };

  // The pending appeal in the last row names decision_version 1, so currentAppeal finds it just as
  // long as that case's version is also 1.
  const cases = seedRows<Omit<SafetyCase, 'id' | 'version'>>('safety case', [
    { ...filed('iga.zmuda', 0.1), ...announcement(0), reason: 'privacy', state: 'open' },
    {
      ...filed('admin', 10),
      ...announcement(-1),
      reason: 'privacy',
      state: 'resolved',
      decision: { action: 'hide', rationale: 'Ogłoszenie ujawniało numery telefonów rodziców.', operator_id },
      restriction: { author_id: idOf('wojciech.kepa'), sent_at: iso(now - days(10.8)), active: true },
    },
    { ...filed('manager', 3), kind: 'ai', reference_id: seedId('ai request', 1), reason: 'unsafe', state: 'reviewing' },
    {
      ...filed('parent', 0.2),
      ...announcement(1),
      reason: 'other',
      state: 'dismissed',
      decision: {
        action: 'dismissed',
        rationale: 'Ogłoszenie dotyczy organizacji zajęć i nie narusza zasad platformy.',
        operator_id,
      },
    },
    {
      ...filed('parent', 0),
      ...hidden(
        'instructor',
        'Przy okazji: Franka nie będzie do końca miesiąca, jest po zabiegu i ma zwolnienie od ortopedy.',
        'Wiadomość ujawniała innej rodzinie informacje o zdrowiu dziecka.',
      ),
    },
    {
      ...filed('parent', 0),
      ...hidden(
        'reception',
        'W sprawie wspólnych dojazdów proszę dzwonić do mamy Hani, numer przesyłam w tej wiadomości.',
        'Wiadomość przekazywała dane kontaktowe osoby trzeciej bez jej zgody.',
      ),
      appeals: [
        {
          kind: 'author',
          state: 'pending',
          version: 1,
          decision_version: 1,
          rationale: 'Ta osoba sama poprosiła o przekazanie kontaktu rodzicom z grupy. Mamy jej pisemną zgodę.',
        },
      ],
    },
  ]);
  // The rows above are not in order of date, but the list has to be newest first, since new
  // reports are put at its front.
  safetyCasesOf(world).push(...cases.sort((a, b) => b.created_at.localeCompare(a.created_at)));
}
