/*
 * Rewrites a plan as a draft lesson for the editor. Each drill becomes one stage holding that
 * single exercise, and the texts are fixed in the language in use at that moment.
 */
import { newClientId } from '../../core/client-id';
import { joinFacts } from '../../core/facts';
import type { LessonStage } from '../../core/records';
import { translate } from '../../ui/translation';
import type { TextPair } from '../exercise';
import { plannerText } from './planner-text';
import type { TrainingPlan } from './training-plan';

/** A plan on its way to the studio's editor, in the navigation's state. */
export interface TrainingDraft {
  name: string;
  minutes: number;
  stages: LessonStage[];
}

/**
 * The minutes are those of the drills without the spare ones: a 45-minute lesson with 13 to spare
 * becomes a draft of 32.
 */
export function trainingDraftOf(plan: TrainingPlan, disciplineName: TextPair): TrainingDraft {
  return {
    name: joinFacts(plannerText(disciplineName), translate('{0} min', plan.minutes)),
    minutes: plan.minutes,
    stages: plan.stages.map(({ drill, minutes }) => ({
      id: newClientId(),
      name: plannerText(drill.title),
      phase: drill.phase,
      minutes,
      instructions: plannerText(drill.summary),
      exercises: [{ id: drill.id, minutes, note: '' }],
    })),
  };
}
