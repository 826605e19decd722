/*
 * Holds the built-in Polish and English wording of every notification and merges it with the texts
 * a world has changed. The table gives each template key its category and four texts; templatesOf
 * walks that table, looks up the world's own text for the key and lays it over the Polish default.
 * The defaults and the English wording go out beside the text in force, so a caller can compare
 * them. Placeholders such as {{name}} stay unfilled in the result; only their names are collected.
 * Nothing here writes to the world, so the list is built afresh on each call.
 */
import type { NotificationCategory } from '../../../src/panel/communication/notifications/categories';
import type { NotificationTemplate } from '../../../src/panel/communication/notifications/templates/api';
import type { NotificationTemplateKey } from '../../../src/panel/communication/notifications/templates/templates';
import type { World } from '../../world';
import { ownTextsOf } from './state';

/**
 * The order matters: templatesOf takes these five apart by position, and four of them are plain
 * strings, so swapping a title with a body, or Polish with English, would still compile. The first
 * two texts are the Polish defaults, the last two their English counterparts.
 */
type BuiltIn = [group: NotificationCategory, title: string, body: string, englishTitle: string, englishBody: string];

/**
 * The Record type makes the compiler demand an entry for each template key. The category need not
 * equal the key: invoice_issued belongs to payment, payment_digest to digest and class_moved to
 * schedule. Both languages of an entry should use the same placeholders, because the list of
 * variables is read from the Polish texts alone.
 */
const builtIn: Record<NotificationTemplateKey, BuiltIn> = {
  message: ['message', 'Nowa wiadomość', '{{message}}', 'New message', '{{message}}'],
  schedule: [
    'schedule',
    'Zmiana w planie: {{name}}',
    '{{date}}: {{message}}',
    'Schedule change: {{name}}',
    '{{date}}: {{message}}',
  ],
  class_reminder: [
    'class_reminder',
    'Wkrótce: {{name}}',
    'Zaczynamy {{date}}, {{room}}.',
    'Coming up: {{name}}',
    'We start on {{date}}, {{room}}.',
  ],
  payment: [
    'payment',
    'Przypomnienie o płatności',
    '{{message}}\n{{pay_link}}',
    'Payment reminder',
    '{{message}}\n{{pay_link}}',
  ],
  waitlist: [
    'waitlist',
    'Zwolniło się miejsce',
    '{{group}}: potwierdź zapis do {{date}}.',
    'A place is free',
    '{{group}}: confirm by {{date}}.',
  ],
  workflow: ['workflow', 'Nowe zadanie', '{{message}}', 'New task', '{{message}}'],
  invoice_issued: [
    'payment',
    'Nowa należność {{invoice}}',
    '{{amount}}, termin {{due}}.\n{{pay_link}}',
    'New invoice {{invoice}}',
    '{{amount}}, due {{due}}.\n{{pay_link}}',
  ],
  payment_due_soon: [
    'payment',
    'Termin płatności: {{due}}',
    '{{invoice}}: zostało {{amount}}.\n{{pay_link}}',
    'Payment due {{due}}',
    '{{invoice}}: {{amount}} remains.\n{{pay_link}}',
  ],
  payment_due_today: [
    'payment',
    'Dziś mija termin płatności',
    '{{invoice}}: {{amount}}.\n{{pay_link}}',
    'A payment is due today',
    '{{invoice}}: {{amount}}.\n{{pay_link}}',
  ],
  payment_overdue: [
    'payment',
    'Zaległość: {{invoice}}',
    '{{amount}}, dni po terminie: {{days}}.\n{{pay_link}}',
    'Overdue: {{invoice}}',
    '{{amount}}, days overdue: {{days}}.\n{{pay_link}}',
  ],
  payment_confirmed: [
    'payment',
    'Dziękujemy za wpłatę',
    'Zaksięgowaliśmy {{amount}} ({{invoice}}).',
    'Thank you for your payment',
    'We have received {{amount}} ({{invoice}}).',
  ],
  payment_refunded: [
    'payment',
    'Zwrot płatności',
    'Zwracamy {{amount}} ({{invoice}}).',
    'Refund',
    'We are refunding {{amount}} ({{invoice}}).',
  ],
  payment_failed: [
    'payment',
    'Płatność się nie udała',
    '{{invoice}}: spróbuj ponownie.\n{{pay_link}}',
    'The payment failed',
    '{{invoice}}: please try again.\n{{pay_link}}',
  ],
  payment_digest: [
    'digest',
    'Zaległości w tym tygodniu',
    'Po terminie: {{count}}, razem {{amount}}.',
    'Arrears this week',
    'Overdue: {{count}}, {{amount}} in all.',
  ],
  class_moved: [
    'schedule',
    'Nowy termin: {{name}}',
    '{{new_date}} zamiast {{old_date}}. {{reason}}',
    'New date: {{name}}',
    '{{new_date}} instead of {{old_date}}. {{reason}}',
  ],
  class_time: [
    'schedule',
    'Nowa godzina: {{name}}',
    '{{new_time}} zamiast {{old_time}}. {{reason}}',
    'New time: {{name}}',
    '{{new_time}} instead of {{old_time}}. {{reason}}',
  ],
  class_room: [
    'schedule',
    'Nowe miejsce: {{name}}',
    '{{date}}: {{new_room}} (dotąd {{old_room}}).',
    'New location: {{name}}',
    '{{date}}: {{new_room}} (was {{old_room}}).',
  ],
  class_instructor: [
    'schedule',
    'Zastępstwo: {{name}}',
    'Prowadzi {{new_instructor}} (dotąd {{old_instructor}}).',
    'Substitution: {{name}}',
    '{{new_instructor}} teaches instead of {{old_instructor}}.',
  ],
  class_cancelled: [
    'schedule',
    'Odwołane: {{name}}',
    'Zajęcia {{date}} nie odbędą się. {{reason}}',
    'Cancelled: {{name}}',
    'There is no class on {{date}}. {{reason}}',
  ],
  class_restored: [
    'schedule',
    'Przywrócone: {{name}}',
    'Zajęcia {{date}} jednak się odbędą.',
    'Restored: {{name}}',
    'The class on {{date}} takes place after all.',
  ],
  class_series: [
    'schedule',
    'Zmiany w serii: {{name}}',
    'Zmienione terminy: {{count}}. {{reason}}',
    'Series changed: {{name}}',
    'Dates changed: {{count}}. {{reason}}',
  ],
  class_series_cancelled: [
    'schedule',
    'Odwołana seria: {{name}}',
    'Odwołane terminy: {{count}}. {{reason}}',
    'Series cancelled: {{name}}',
    'Dates cancelled: {{count}}. {{reason}}',
  ],
  enrollment_confirmed: [
    'enrollment',
    'Zapis potwierdzony',
    '{{participant}} ma miejsce w grupie {{group}}.',
    'Enrollment confirmed',
    '{{participant}} has a place in {{group}}.',
  ],
  enrollment_waiting: [
    'enrollment',
    'Lista oczekujących',
    '{{participant}} czeka na miejsce w grupie {{group}}.',
    'Waiting list',
    '{{participant}} is waiting for a place in {{group}}.',
  ],
  enrollment_instructor: [
    'enrollment',
    'Nowa osoba w grupie',
    '{{participant}} dołącza do grupy {{group}}.',
    'New participant',
    '{{participant}} joins {{group}}.',
  ],
  absence_reported: [
    'absence',
    'Nieobecność: {{participant}}',
    '{{name}}, {{date}}.',
    'Absence: {{participant}}',
    '{{name}}, {{date}}.',
  ],
  attendance_recorded: [
    'attendance',
    'Obecność: {{participant}}',
    '{{name}}: {{status}}.',
    'Attendance: {{participant}}',
    '{{name}}: {{status}}.',
  ],
  announcement: ['announcement', '{{title}}', '{{summary}}', '{{title}}', '{{summary}}'],
  announcement_urgent: ['announcement', 'Pilne: {{title}}', '{{summary}}', 'Urgent: {{title}}', '{{summary}}'],
};

/**
 * Names come back without braces, each once, in the order they first appear. The lazy .*? stops at
 * the nearest closing braces, so '{{new_date}} zamiast {{old_date}}' gives new_date and old_date
 * instead of one long match. Spaces inside the braces are kept as part of the name, and a text
 * without placeholders gives an empty list.
 */
export const variablesIn = (text: string) => [
  ...new Set(Array.from(text.matchAll(/\{\{(.*?)\}\}/g), ([, name = '']) => name)),
];

/**
 * Templates come in the order of the table. The variables are taken from the default title and
 * body even where the world has its own text, so a placeholder dropped from a customized text is
 * still offered. For class_moved they are name, new_date, old_date and reason.
 */
export function templatesOf(world: World): NotificationTemplate[] {
  return Object.entries(builtIn).map(([key, [group, title, body, english_title, english_body]]) => {
    // An entry may be missing, or be there without a text. In the second case the defaults apply
    // and customized is false, yet the stored version still counts: an entry with version 3 and no
    // text is answered with the default wording and version 3. Without an entry the version is 1.
    const own = ownTextsOf(world)[key];
    return {
      key,
      group,
      ...(own?.text ?? { title, body }),
      customized: !!own?.text,
      version: own?.version ?? 1,
      variables: variablesIn(title + body),
      default_title: title,
      default_body: body,
      english_title,
      english_body,
    };
  });
}
