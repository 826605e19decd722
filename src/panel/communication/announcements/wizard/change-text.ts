/*
 * Words the title, body and place of an announcement from a summary of the change. The distinct
 * group names make the subject of the title, `sentence` tells each listed item in a line, and a
 * greeting, the reason and a closing go around the lines.
 */
import { entryOf } from '../../../../core/tables';
import { getIntlLocale, polishForm, text, translate } from '../../../../ui/translation';
import {
  type ChangedClass,
  changedGroupName,
  changeSlotPlace,
  changeSlotWhen,
  hasChange,
  joinParts,
  moreClassesText,
  type ScheduleChangeKind,
  type ScheduleChangeSummary,
} from '../change';

const titles = {
  cancelled: text('Odwołane zajęcia: {0}'),
  restored: text('Przywrócone zajęcia: {0}'),
  moved: text('Zmiana terminu: {0}'),
  time: text('Zmiana godziny: {0}'),
  room: text('Zmiana miejsca: {0}'),
  instructor: text('Zmiana prowadzącego: {0}'),
} satisfies Record<ScheduleChangeKind, string>;

/**
 * Of 20 items, 15 get a line and one more line counts the other 5.
 */
const mostLines = 15;

function sentence(item: ChangedClass): string {
  const { before, after } = item;
  // A cancellation hides other changes of the same item: a new room is not told for a class that
  // does not take place.
  if (hasChange(item, 'cancelled')) return translate('{0}: zajęcia są odwołane.', changeSlotWhen(before));
  const when = changeSlotWhen(after);
  // Several changes of one class share a sentence, in this order; those that do not apply are left
  // out.
  const said = joinParts(
    '; ',
    hasChange(item, 'moved', 'time') && translate('termin {0} zmienia się na {1}', changeSlotWhen(before), when),
    hasChange(item, 'room') && translate('nowe miejsce: {0}', joinParts(', ', changeSlotPlace(after), after?.address)),
    hasChange(item, 'instructor') && translate('zajęcia poprowadzi {0}', after?.instructor_name ?? ''),
    hasChange(item, 'restored') && translate('zajęcia {0} wracają do planu', when),
  );
  // The parts start in lower case because they may follow a semicolon, so the first letter is
  // raised here. An item with none of these changes is told by its new slot alone.
  return said ? `${said.charAt(0).toLocaleUpperCase(getIntlLocale())}${said.slice(1)}.` : when;
}

/** The first wording of an announcement about a change. */
export function composeScheduleChangeText(change: ScheduleChangeSummary) {
  const { kind, reason } = change;
  const items = change.items ?? [];
  // The set drops repeated names and keeps their order: items of A, Judo and Judo give A and one
  // other, not two.
  const [first = '', ...others] = new Set(items.map(changedGroupName));
  const subject =
    others.length > 0
      ? translate(
          polishForm(others.length, '{0} i {1} inne', '{0} i {1} inne', '{0} i {1} innych'),
          first,
          others.length,
        )
      : first;
  // With a single group the title already names it, so the lines leave it out.
  const lines = items
    .slice(0, mostLines)
    .map((item) => joinParts(' — ', others.length > 0 && changedGroupName(item), sentence(item)));
  const untold = items.length - mostLines;
  if (untold > 0) lines.push(translate('…oraz {0}.', moreClassesText(untold)));
  // Only the first item with a new room fills the place fields; without one they stay empty.
  const place = items.find((item) => hasChange(item, 'room'))?.after;

  // The title is cut after the subject is filled in, so the 140 characters include the words
  // before it. An unlisted `kind` is titled as a move.
  return {
    title: translate(entryOf(titles, kind) ?? titles.moved, subject).slice(0, 140),
    body: joinParts(
      '\n\n',
      translate('Dzień dobry,'),
      lines.join('\n'),
      reason && translate('Powód: {0}', reason),
      translate(
        kind === 'cancelled'
          ? 'Przepraszamy za utrudnienia. Informację o odrabianiu zajęć przekażemy osobno.'
          : 'Dziękujemy za zrozumienie i do zobaczenia na zajęciach!',
      ),
    ),
    place_name: place?.room_name ?? '',
    address: place?.address ?? '',
  };
}
