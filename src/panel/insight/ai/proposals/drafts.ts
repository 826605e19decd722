/*
 * Builds the proposal drafts that a person then edits and decides on: a lesson plan for a group, a
 * general task, or one made from a content studio text. Nothing is sent from here.
 */
import type { Group } from '../../../../core/records';
import { deviceDateTimeInput } from '../../../../core/time';
import { translate } from '../../../../ui/translation';
import type { ProposalDraft } from '../api';
import type { ContentDraft } from '../content/api';

/**
 * Seven times 24 hours, not seven calendar days, so the local hour can shift when the clocks
 * change.
 */
const inAWeek = () => new Date(Date.now() + 7 * 86_400_000);

function task(name: string, description: string, due: string): ProposalDraft {
  return { kind: 'tasks', data: { name, description, due, status: 'todo', priority: 'normal' } };
}

/**
 * The five steps add up to a 60-minute class: 5 + 10 + 30 + 10 + 5.
 */
function lessonTemplate(groupName: string): string {
  return [
    `${translate('Cel: wprowadzenie i ćwiczenie umiejętności grupy ')}${groupName}.`,
    '',
    translate('1. Powitanie i omówienie celu (5 minut).'),
    translate('2. Rozgrzewka lub zadanie wprowadzające (10 minut).'),
    translate('3. Ćwiczenie główne dostosowane do poziomu grupy (30 minut).'),
    translate('4. Wspólne podsumowanie i informacja zwrotna (10 minut).'),
    translate('5. Zapowiedź kolejnych zajęć (5 minut).'),
    '',
    translate(
      'Sprawdź dostępność sali, materiały oraz indywidualne potrzeby uczestników. Uzupełnij własne instrukcje bezpieczeństwa.',
    ),
  ].join('\n');
}

/**
 * A reply replaces the whole template; an empty one falls back to it.
 */
export function lessonDraft({ id, name }: Pick<Group, 'id' | 'name'>, reply?: string): ProposalDraft {
  return {
    kind: 'lesson_plans',
    data: { name: translate('Plan zajęć — ') + name, body: reply || lessonTemplate(name), group_id: id },
  };
}

/** Due in a week by the device's calendar. */
export function taskDraft(description?: string): ProposalDraft {
  // The first ten characters are the date without the time.
  return task(
    translate('Sprawdź organizację zajęć'),
    description || translate('Przejrzyj nadchodzący tydzień, dostępność kadry oraz przygotowanie sal.'),
    deviceDateTimeInput(inAWeek()).slice(0, 10),
  );
}

/** What a text of the content studio may be proposed as, if anything. A checklist is due in a week by UTC. */
export function contentProposal(
  { kind, name, body, group_id }: ContentDraft,
  admin: boolean,
): ProposalDraft | undefined {
  // A lesson may be proposed by anyone and keeps its group.
  if (kind === 'lesson') return { kind: 'lesson_plans', data: { name, body, group_id } };
  // A task has no group field, so the checklist's `group_id` is dropped.
  return kind === 'checklist' && admin ? task(name, body, inAWeek().toISOString().slice(0, 10)) : undefined;
}
