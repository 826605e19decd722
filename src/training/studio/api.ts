import { apiPath, apiQuestion, apiRequest } from '../../core/api';
import type { FamilyPart, LessonMaterial, LessonPlan, LessonStage } from '../../core/records';

export interface HomeworkCompletion {
  participant_id: string;
  name: string;
  /** Anything but "done" counts as not done. */
  status: string;
  /** Of this child's confirmation; only a parent gets it. */
  version?: number;
}

/** What a parent gets in a plan's place. Its `version` is the published one. */
export interface FamilyItem extends FamilyPart, Pick<LessonPlan, 'id' | 'version' | 'name' | 'group_id'> {
  children?: HomeworkCompletion[] | null;
}

export interface LessonPublication extends FamilyPart {
  version: number;
  published_at: string;
  /** False once it is withdrawn. */
  active: boolean;
  name: string;
  children?: HomeworkCompletion[] | null;
}

export interface FamilyConfirmations {
  version: number;
  /** Whether that version has a task. */
  homework: boolean;
  children?: HomeworkCompletion[] | null;
}

export interface Items<Item> {
  items?: Item[] | null;
}

/** A plan as the editor holds and sends it. A saved one keeps all its other fields too. */
export interface LessonDraft extends Partial<Pick<LessonPlan, 'id' | 'version'>> {
  name: string;
  group_id: string;
  body: string;
  objective: string;
  minutes: number;
  stages: LessonStage[];
  family_summary: string;
  homework: string;
  due: string;
  materials: LessonMaterial[];
  request_key: string;
}

export interface Decision {
  version: number;
  confirm: true;
}

export interface Completion {
  participant_id: string;
  publication_version: number;
  version?: number;
  status: 'done' | 'todo';
}

/** The staff's plans; for a parent, the `FamilyItem`s. */
export async function loadLessonPlans<Item extends LessonPlan | FamilyItem = LessonPlan>(): Promise<Item[]> {
  return (await apiRequest<Items<Item>>('/learning')).items ?? [];
}

export function saveLessonPlan(plan: LessonDraft): Promise<LessonPlan> {
  return plan.id ? apiRequest(apiPath`/learning/${plan.id}`, plan, 'PATCH') : apiRequest('/learning', plan);
}

export async function proposeStages({ group_id, name, minutes }: LessonDraft): Promise<LessonStage[]> {
  const order = { recipe_id: 'builtin-konspekt', group_id, topic: name, minutes };
  return (await apiQuestion<Pick<LessonPlan, 'stages'>>('/ai/studio/draft', order)).stages ?? [];
}

export function decidePublication({ id, version }: LessonPlan, step: 'publish' | 'withdraw'): Promise<unknown> {
  return apiRequest(apiPath`/learning/${id}/${step}`, { version, confirm: true } satisfies Decision);
}

export async function loadPublications(id: string): Promise<LessonPublication[]> {
  return (await apiRequest<Items<LessonPublication>>(apiPath`/learning/${id}/publications`)).items ?? [];
}

export function loadConfirmations(id: string): Promise<FamilyConfirmations> {
  return apiRequest(apiPath`/learning/${id}/family`);
}

export function toggleCompletion(item: FamilyItem, child: HomeworkCompletion): Promise<unknown> {
  return apiRequest(apiPath`/learning/${item.id}/completion`, {
    participant_id: child.participant_id,
    publication_version: item.version,
    version: child.version,
    status: child.status === 'done' ? 'todo' : 'done',
  } satisfies Completion);
}
