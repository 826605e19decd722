/*
 * Decides what a user may do with the organization's questions and shapes stored questions for
 * those who read or manage them. Every list starts from currentQuestions, and managerView builds
 * on readerView, so a text reads the same for both.
 */
import type { SessionUser } from '../../../src/core/session';
import { isManager, isOwnerOrAdmin, isStaff } from '../../../src/core/session/roles';
import type { FaqQuestion, PublicFaqItem } from '../../../src/panel/communication/help/api';
import type { World } from '../../world';
import type { Pair, Say } from './language';
import { topicIds, topics } from './ready-questions';
import { questionsOf, type StoredQuestion } from './state';

/** The whole office sees the manager; the reception only reads it. */
export function rightsOf({ role, access_policy: policy }: SessionUser) {
  // An empty list of branches or groups limits nothing, the same as no list.
  const org_wide = !policy?.branch_ids?.length && !policy?.group_ids?.length;
  // Losing either reading or writing of sites is enough to take editing away.
  const isDenied = policy?.deny_read?.includes('sites') || policy?.deny_write?.includes('sites');
  const can_edit = isManager(role) && org_wide && !isDenied;
  return { can_manage: isStaff(role), can_edit, can_publish: can_edit && isOwnerOrAdmin(role), org_wide };
}

/** Without the archived ones, topic by topic. */
export function currentQuestions(world: World): StoredQuestion[] {
  // Returns the stored objects themselves, which the paths then change in place. Within a topic
  // they keep the order in which they were added.
  return topicIds.flatMap((id) => questionsOf(world).filter(({ topic, archived }) => topic === id && !archived));
}

export function readerView({ id, topic, question, answer }: StoredQuestion, say: Say) {
  const texts = { topic_title: say(topics[topic].title), question: say(question), answer: say(answer) };
  return { id, topic, ...texts } satisfies PublicFaqItem;
}

export function familyQuestions(world: World, say: Say) {
  return currentQuestions(world)
    .filter(({ enabled }) => enabled)
    .map((question) => readerView(question, say));
}

const bothTexts = ([pl, en]: Pair) => ({ pl, en });

/**
 * The locked flag follows the same rule that the paths enforce: a published question is closed to
 * anyone without can_publish.
 */
export function managerView(stored: StoredQuestion, say: Say, user: SessionUser): FaqQuestion {
  const { version, source, enabled, publish_on_site, update_available } = stored;
  return {
    ...readerView(stored, say),
    version,
    source,
    enabled,
    publish_on_site,
    update_available,
    customized: source === 'copy',
    question_i18n: bothTexts(stored.question),
    answer_i18n: bothTexts(stored.answer),
    locked: publish_on_site && !rightsOf(user).can_publish,
  };
}
