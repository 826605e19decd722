/*
 * Holds the rules for goals that the screen, the cards and the editor share: the areas, when a
 * goal is completed, the views, the starting values and the groups on offer. It works on the data
 * passed in and sends no requests. The list of views is the one source for the filter's options,
 * its type and the test that each view applies.
 */
import { newClientId } from '../../../core/client-id';
import type { BootstrapData, DevelopmentGoal, Group } from '../../../core/records';
import { includesText } from '../../../core/search';
import { text } from '../../../ui/translation';
import type { NewGoal } from './api';

/** The Polish word is also the stored value. */
export const developmentAreas = [
  text('Rozwój'),
  text('Sport'),
  text('Pływanie'),
  text('Języki'),
  text('Robotyka'),
  text('Muzyka'),
  text('Taniec'),
  text('Sztuka'),
] as const;
export type DevelopmentArea = (typeof developmentAreas)[number];

const generalArea: DevelopmentArea = 'Rozwój';

/**
 * An empty category falls back to the general area just as a null one does.
 */
export const areaOf = ({ category }: Pick<DevelopmentGoal, 'category'>): string => category || generalArea;

/**
 * Needs nothing but a level, so goals, history entries and the bare level of a ring share one
 * limit: 99 is still growing, 100 is completed.
 */
export const isCompleted = ({ level }: Pick<DevelopmentGoal, 'level'>) => level >= 100;

export const goalViews = [
  { value: 'all', label: text('Wszystkie cele'), shows: () => true },
  { value: 'growing', label: text('W rozwoju'), shows: (goal) => !isCompleted(goal) },
  { value: 'completed', label: text('Ukończone'), shows: isCompleted },
  { value: 'private', label: text('Nieudostępnione'), shows: ({ approved }) => !approved },
] as const satisfies { value: string; label: string; shows: (goal: DevelopmentGoal) => boolean }[];
export type GoalView = (typeof goalViews)[number]['value'];

/**
 * A missing or unreadable date parses to NaN, which would upset the sorting; 0 puts such goals
 * last.
 */
const savedAt = ({ updated_at }: DevelopmentGoal) => Date.parse(updated_at ?? '') || 0;

/** The goals that a search and a view leave, the last saved first. */
export function shownGoals(goals: readonly DevelopmentGoal[], search: string, view: GoalView): DevelopmentGoal[] {
  // A value that matches no view falls back to the first one, which shows everything.
  const { shows } = goalViews.find(({ value }) => value === view) ?? goalViews[0];
  return goals
    .filter((goal) => shows(goal) && includesText(`${goal.name} ${goal.description ?? ''}`, search))
    .sort((a, b) => savedAt(b) - savedAt(a));
}

/**
 * Starts private and at level 0. Each call makes a fresh request key, so one draft should keep the
 * object it was given instead of asking for another.
 */
export function newGoal(participant_id: string): NewGoal {
  return {
    name: '',
    participant_id,
    description: '',
    level: 0,
    approved: false,
    category: generalArea,
    target_date: '',
    group_id: '',
    milestones: [],
    request_key: newClientId(),
  };
}

/** The participant's groups, and the one that the goal belongs to even when the participant has left it. */
export function groupChoices(data: BootstrapData, participantId: string, savedGroupId?: string | null): Group[] {
  // Only active enrolments count. A participant who is active in group A and has ended group B is
  // offered A alone, unless B is the saved group.
  const own = (data.enrollments ?? [])
    .filter(({ participant_id, status }) => participant_id === participantId && status === 'active')
    .map(({ group_id }) => group_id);
  // Filtering the groups themselves keeps their order and lists a group once, even if it is both
  // saved and active.
  return (data.groups ?? []).filter(({ id }) => own.includes(id) || id === savedGroupId);
}
