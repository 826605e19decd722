import type { AssistantAnswer, AssistantMessage } from './api';

export type AssistantTurn = AssistantMessage & Omit<AssistantAnswer, 'text'>;

const rememberedTurns = 6;
const rememberedLength = 1500;

/** What travels with a question: the beginnings of the last turns, then the question whole. */
export function messagesFor(turns: readonly AssistantTurn[], question: string): AssistantMessage[] {
  const earlier = turns
    .slice(-rememberedTurns)
    .map(({ role, content }) => ({ role, content: content.slice(0, rememberedLength) }));
  return [...earlier, { role: 'user', content: question }];
}
