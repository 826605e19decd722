/*
 * Describes what the assistant's endpoint sends and takes, and wraps its two calls. The status is
 * loaded first, since a question carries the `revision` found in it, and the answer then becomes a
 * turn of the conversation.
 */
import { apiQuestion, apiRequest, withQuery } from '../../../../core/api';
import type { Language } from '../../../../ui/translation';

export interface AiAllowance {
  blocked?: boolean;
  can_generate?: boolean;
  /**
   * A count may be null or absent, and the description then leaves it out.
   */
  remaining?: { dailyRequests?: number | null; periodRequests?: number | null } | null;
  daily_reset_at?: string | null;
}

export interface AiAssistantStatus {
  /** Present where the assistant is offered at all. */
  mode?: string | null;
  available?: boolean;
  /** The person must first declare being an adult and consent. */
  gate?: boolean;
  adult_declared?: boolean;
  consent?: { given?: boolean } | null;
  /** `send` is plain text, the others are HTML. */
  texts?: Partial<Record<'notice' | 'consent' | 'label' | 'send', string | null>> | null;
  providers?: string[] | null;
  revision?: string | number;
  allowance?: AiAllowance | null;
  account_id?: string | null;
}

export interface AssistantMessage {
  role: 'user' | 'assistant';
  content: string;
}

export interface AssistantQuestion {
  /**
   * Oldest first, with the new question as the last message.
   */
  messages: AssistantMessage[];
  revision: AiAssistantStatus['revision'];
  /**
   * The literal type means that a question with `false` here does not compile.
   */
  confirm: true;
  requestKey: string;
  locale: Language;
}

export interface AssistantAnswer {
  /**
   * Becomes the turn's `content`; the other fields keep their names there.
   */
  text: string;
  provider?: string | null;
  truncated?: boolean;
}

export function loadAssistant(locale: Language): Promise<AiAssistantStatus> {
  return apiRequest(withQuery('/ai/assistant', { locale }));
}

export function sendAssistantQuestion(question: AssistantQuestion): Promise<AssistantAnswer> {
  return apiQuestion('/ai/assistant', question);
}
