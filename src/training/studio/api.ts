import { apiChange, apiCreation, apiPath, apiQuestion, apiRequest } from '../../core/api';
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

/** What the editor decides, without what the server adds. */
export function contentOf(draft: LessonDraft) {
  const { name, body, objective, minutes, stages, family_summary, homework, due, materials } = draft;
  return { name, body, objective, minutes, stages, family_summary, homework, due, materials };
}

/** As the server has it now; undefined when it is gone. */
export async function loadLessonPlan(wanted: string): Promise<LessonPlan | undefined> {
  return (await loadLessonPlans()).find(({ id }) => id === wanted);
}

export function saveLessonPlan(plan: LessonDraft): Promise<LessonPlan> {
  const { id } = plan;
  if (id) {
    const leaves = contentOf(plan);
    return apiChange(apiPath`/learning/${id}`, plan, () => loadLessonPlan(id), { method: 'PATCH', leaves });
  }
  return apiCreation('/learning', plan, {
    lasting: ['group_id'],
    contentOf,
    load: async (created: LessonPlan) => (await loadLessonPlan(created.id)) ?? created,
    change: ({ id, version }) => saveLessonPlan({ ...plan, id, version }),
  });
}

export async function proposeStages({ group_id, name, minutes }: LessonDraft): Promise<LessonStage[]> {
  const order = { recipe_id: 'builtin-konspekt', group_id, topic: name, minutes };
  return (await apiQuestion<Pick<LessonPlan, 'stages'>>('/ai/studio/draft', order)).stages ?? [];
}

export function decidePublication({ id, version }: LessonPlan, step: 'publish' | 'withdraw'): Promise<unknown> {
  const decision: Decision = { version, confirm: true };
  const leaves = { publication: step === 'publish' ? { active: true, version } : { active: false } };
  return apiChange(apiPath`/learning/${id}/${step}`, decision, () => loadLessonPlan(id), { leaves });
}

export async function loadPublications(id: string): Promise<LessonPublication[]> {
  return (await apiRequest<Items<LessonPublication>>(apiPath`/learning/${id}/publications`)).items ?? [];
}

export function loadConfirmations(id: string): Promise<FamilyConfirmations> {
  return apiRequest(apiPath`/learning/${id}/family`);
}

export function toggleCompletion(item: FamilyItem, child: HomeworkCompletion): Promise<unknown> {
  const { participant_id, version } = child;
  const status = child.status === 'done' ? 'todo' : 'done';
  const completion: Completion = { participant_id, publication_version: item.version, version, status };
  const load = async () => {
    const stored = (await loadLessonPlans<FamilyItem>()).find(({ id }) => id === item.id);
    return stored?.children?.find((one) => one.participant_id === participant_id);
  };
  return apiChange(apiPath`/learning/${item.id}/completion`, completion, load, { leaves: { status } });
}
