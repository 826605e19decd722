import { useState } from 'preact/hooks';
import { newClientId } from '../../../../core/client-id';
import { getLanguage } from '../../../../ui/translation';
import { inSameSession } from '../same-session';
import { type AiAssistantStatus, sendAssistantQuestion } from './api';
import { type AssistantTurn, messagesFor } from './turns';

export type Conversation = ReturnType<typeof useConversation>;

/** Lives only on the screen: nothing of it is stored or fetched. */
export function useConversation() {
  const [turns, setTurns] = useState<AssistantTurn[]>([]);
  const [question, setQuestion] = useState('');
  /** The consent to send, which covers one question. */
  const [confirmed, setConfirmed] = useState(false);

  /** A failed question stays in its field. Every try is a request of its own, with a key of its own. */
  const ask = async (revision: AiAssistantStatus['revision']) => {
    const content = question.trim();
    const messages = messagesFor(turns, content);
    const answer = await inSameSession(() =>
      sendAssistantQuestion({ messages, revision, confirm: true, requestKey: newClientId(), locale: getLanguage() }),
    ).finally(() => setConfirmed(false));
    if (!answer) return;
    const { text, provider, truncated } = answer;
    setTurns([...turns, { role: 'user', content }, { role: 'assistant', content: text ?? '', provider, truncated }]);
    setQuestion('');
  };

  return { turns, question, setQuestion, confirmed, setConfirmed, ask, clear: () => setTurns([]) };
}
