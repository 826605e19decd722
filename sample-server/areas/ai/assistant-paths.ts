/*
 * Serves the assistant's view and answers its questions with prepared texts. The GET path tells a
 * client which providers are ready, whether consent is given, and the revision that a question
 * must send back. The POST path checks consent, then agreement, messages and allowance, and books
 * the answer through bill. The allowance is counted from the list of requests that bill writes to,
 * so no counter is kept here.
 */
import type { Hono } from 'hono';
import type {
  AiAllowance,
  AiAssistantStatus,
  AssistantAnswer,
  AssistantQuestion,
} from '../../../src/panel/insight/ai/assistant/api';
import { addDays, warsawDay, warsawInstant } from '../../clock';
import { body, type Call, type Env, invalid, refuse, type Sent } from '../../http';
import { once, textField } from '../../records';
import { hasConsent } from '../legal/state';
import { languageOf, sampleAnswer } from './answers';
import { bill, checkAgreement, checkConsent, readyProviders, requestsThisMonth, revisionOf } from './billing';

/**
 * Both request limits hold per user: daily for a Warsaw day, monthly for a calendar month. The
 * last number caps the messages in one question, so seven pass and eight are refused.
 */
const limits = { daily: 20, monthly: 200, messages: 7 };

/**
 * The notice, consent and label carry HTML. {{AI_PROVIDERS}} leaves the server as it stands; the
 * provider names travel beside it in the same answer.
 */
const texts = {
  pl: {
    notice:
      '<p>Asystent korzysta z modeli AI zewnętrznych dostawców. Odpowiedzi mogą zawierać błędy i nie zastępują porady prowadzącego ani lekarza.</p><ul><li>Do dostawcy trafia tylko Twoje pytanie i ostatnie wiadomości z rozmowy.</li><li>Rozmowa znika, gdy zamkniesz ten widok.</li><li>Zgodę możesz wycofać w każdej chwili.</li></ul>',
    consent:
      'Zgadzam się na przetwarzanie moich pytań przez dostawców AI zgodnie z <a href="/polityka-prywatnosci">polityką prywatności</a>.',
    label: 'Rozmawiasz z <strong>systemem AI</strong>. Sprawdź odpowiedź, zanim z niej skorzystasz.',
    send: 'Wyślij to pytanie i ostatnie wiadomości do: {{AI_PROVIDERS}}.',
  },
  en: {
    notice:
      '<p>The assistant uses AI models of outside providers. Answers may be wrong and do not replace the advice of an instructor or a doctor.</p><ul><li>The provider receives only your question and the last messages of the conversation.</li><li>The conversation is gone when you close this view.</li><li>You can withdraw your consent at any time.</li></ul>',
    consent:
      'I agree that AI providers process my questions as the <a href="/polityka-prywatnosci">privacy policy</a> describes.',
    label: 'You are talking to an <strong>AI system</strong>. Check an answer before you use it.',
    send: 'Send this question and the last messages to: {{AI_PROVIDERS}}.',
  },
};

/**
 * With 18 requests today and 195 this month, 2 and 5 remain, and can_generate holds until one of
 * them is 0.
 */
function allowanceOf(call: Call): AiAllowance {
  const today = warsawDay();
  const own = requestsThisMonth(call.get('world')).filter(({ user_id }) => user_id === call.get('user').id);
  const askedToday = own.filter(({ created_at }) => warsawDay(created_at) === today);
  // Requests booked by the other AI paths count here too without being bound by these limits, so
  // the difference can fall below zero and is cut off there.
  const dailyRequests = Math.max(0, limits.daily - askedToday.length);
  const periodRequests = Math.max(0, limits.monthly - own.length);
  return {
    blocked: false,
    can_generate: dailyRequests > 0 && periodRequests > 0,
    remaining: { dailyRequests, periodRequests },
    daily_reset_at: warsawInstant(addDays(today, 1), '00:00'),
  };
}

function answer(call: Call, sent: Sent<AssistantQuestion>): AssistantAnswer {
  checkAgreement(call.get('world'), sent.confirm, sent.revision);
  const { messages } = sent;
  // The array check comes first, because a body may hold anything and at() below needs a list.
  if (!Array.isArray(messages) || messages.length > limits.messages) invalid('messages', 'Ten tekst jest za długi.');
  // The answer is drawn from the last message alone. An empty list gives undefined, which
  // textField receives instead of this line throwing.
  const question = textField(messages.at(-1)?.content, 'messages', 1, 4000);
  // Has to run before bill, which knows the cost limits of providers but not these counts.
  if (!allowanceOf(call).can_generate) refuse(429, 'AI_ALLOWANCE_USED', 'Wykorzystano limit pytań do asystenta.');
  const text = sampleAnswer(question, languageOf(sent.locale));
  return { text, provider: bill(call, 'auto', question, text).provider, truncated: false };
}

export function assistantPaths(api: Hono<Env>) {
  api.get('/ai/assistant', (call) => {
    const world = call.get('world');
    const { id, tenant_id } = call.get('user');
    const providers = readyProviders(world).map(({ provider }) => provider);
    const given = hasConsent(world, id, 'ai_processing');
    return call.json({
      mode: 'cloud',
      available: providers.length > 0,
      gate: !given,
      adult_declared: hasConsent(world, id, 'age_adult'),
      consent: { given },
      texts: texts[languageOf(call.req.query('locale'))],
      providers,
      revision: revisionOf(world),
      allowance: allowanceOf(call),
      account_id: `ai-${tenant_id.slice(0, 8)}`,
    } satisfies AiAssistantStatus);
  });

  api.post('/ai/assistant', async (call) => {
    const sent = await body<Sent<AssistantQuestion>>(call);
    // Stands outside once, so a repeated request key needs the consent as well.
    checkConsent(call);
    return call.json(once(call, sent.requestKey, () => answer(call, sent)));
  });
}
