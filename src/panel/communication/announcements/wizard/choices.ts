import { deviceDateTimeInput, formatTime, warsawDayKey } from '../../../../core/time';
import { text } from '../../../../ui/translation';
import { previewChange, type UpcomingClass } from '../api';
import type { ScheduleChangeSource } from '../change';
import { type AnnouncementDraft, newAnnouncementDraft } from '../editor/draft';
import { composeScheduleChangeText } from './change-text';

/** Everything that the writer has chosen or typed in the wizard. */
export interface ChangeChoices {
  tab: 'recent' | 'manual';
  changeId: string;
  occurrenceIds: string[];
  time: boolean;
  day: boolean;
  place: boolean;
  cancel: boolean;
  newDay: string;
  newStart: string;
  newEnd: string;
  /** A room's id, `otherPlace` or "". */
  room: string;
  place_name: string;
  address: string;
  reason: string;
}

export const otherPlace = 'other';

export function firstChoices(changeId = '', occurrenceId = ''): ChangeChoices {
  return {
    tab: occurrenceId ? 'manual' : 'recent',
    changeId,
    occurrenceIds: occurrenceId ? [occurrenceId] : [],
    time: true,
    day: false,
    place: false,
    cancel: false,
    newDay: '',
    newStart: '',
    newEnd: '',
    room: '',
    place_name: '',
    address: '',
    reason: '',
  };
}

/** The only chosen class, when it is listed. A link may also have chosen one that is not. */
export function singleClass({ occurrenceIds }: ChangeChoices, upcoming: UpcomingClass[]): UpcomingClass | undefined {
  return occurrenceIds.length === 1 ? upcoming.find(({ id }) => id === occurrenceIds[0]) : undefined;
}

/** The present start of the only chosen class. Several have none: they get hours only when somebody types them. */
export const presentStart = (single?: UpcomingClass) => ({
  newDay: warsawDayKey(single?.start),
  newStart: formatTime(single?.start),
});

/** A class that starts at another hour keeps its length. */
export function endFrom(newStart: string, single?: UpcomingClass) {
  const length = Date.parse(single?.end ?? '') - Date.parse(single?.start ?? '');
  return { newEnd: deviceDateTimeInput(Date.parse(`2000-01-01T${newStart}`) + length).slice(11) };
}

const isClockTime = (value: string) => /^(?:[01]\d|2[0-3]):[0-5]\d$/.test(value);

export function buildChangeSource(choices: ChangeChoices, upcoming: UpcomingClass[]): ScheduleChangeSource | null {
  const { tab, changeId, occurrenceIds, newStart, newEnd, room } = choices;
  if (tab === 'recent') return changeId ? { change_id: changeId } : null;
  if (occurrenceIds.length === 0) return null;

  const source: ScheduleChangeSource = { occurrence_ids: occurrenceIds, reason: choices.reason.trim() };
  if (choices.cancel) return { ...source, cancelled: true };
  if (choices.day && singleClass(choices, upcoming)) source.new_day = choices.newDay;
  if (choices.time || choices.day) {
    if (isClockTime(newStart)) source.new_start = newStart;
    if (isClockTime(newEnd)) source.new_end = newEnd;
  }
  if (!choices.place) return source;
  if (room && room !== otherPlace) return { ...source, new_room_id: room };
  if (choices.place_name.trim()) source.new_place_name = choices.place_name.trim();
  if (choices.address.trim()) source.new_address = choices.address.trim();
  return source;
}

/** What is still to be chosen, as a Polish source text; or "". */
export function missingChoice({ tab, changeId, occurrenceIds, cancel, time, day, place }: ChangeChoices): string {
  if (tab === 'recent') return changeId ? '' : text('Wybierz zmianę z listy.');
  if (occurrenceIds.length === 0) return text('Wybierz co najmniej jedne zajęcia.');
  return cancel || time || day || place ? '' : text('Zaznacz, co się zmienia.');
}

const shortNotice = 36 * 3_600_000;

/** Has the server describe the change, and words an announcement to everybody whom it concerns. */
export async function prepareScheduleChangeDraft(source: ScheduleChangeSource): Promise<AnnouncementDraft> {
  const { change } = await previewChange(source);
  const draft = newAnnouncementDraft(['parents', 'instructors']);
  const isSoon = change.items?.some(({ before }) => Date.parse(before?.start ?? '') - Date.now() < shortNotice);
  return {
    ...draft,
    ...composeScheduleChangeText(change),
    kind: 'schedule_change',
    urgent: change.kind === 'cancelled' && !!isSoon,
    audience: { ...draft.audience, group_ids: change.group_ids ?? [] },
    change,
    change_source: source,
  };
}
