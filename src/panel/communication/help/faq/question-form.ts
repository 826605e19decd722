/*
 * Turns a question into flat form fields and the fields back into what the server takes. The form
 * from startingForm must be kept untouched as the baseline: changesOf and isEnglishBehind both
 * compare the edited form with it.
 */
import type { FaqContent, FaqQuestion, FaqTopic } from '../api';

interface QuestionForm {
  topic: string;
  questionPl: string;
  answerPl: string;
  questionEn: string;
  answerEn: string;
  enabled: boolean;
  onSite: boolean;
}

/**
 * Without an item the form is for a new question: the first topic, empty texts, enabled. For
 * somebody who is not a publisher onSite is false whatever the item says, so it must be compared
 * with this form and not with the item.
 */
export function startingForm(
  item: FaqQuestion | undefined,
  topics: readonly FaqTopic[],
  publisher: boolean,
): QuestionForm {
  return {
    topic: item?.topic || topics[0]?.id || 'zapisy',
    questionPl: item?.question_i18n?.pl ?? '',
    answerPl: item?.answer_i18n?.pl ?? '',
    questionEn: item?.question_i18n?.en ?? '',
    answerEn: item?.answer_i18n?.en ?? '',
    enabled: !item || !!item.enabled,
    onSite: publisher && !!item?.publish_on_site,
  };
}

/**
 * Gives the whole content, with texts trimmed here and not while the person types.
 */
export function contentOf(form: QuestionForm): FaqContent {
  return {
    topic: form.topic,
    question: { pl: form.questionPl.trim(), en: form.questionEn.trim() },
    answer: { pl: form.answerPl.trim(), en: form.answerEn.trim() },
    enabled: form.enabled,
    publish_on_site: form.onSite,
  };
}

/**
 * Compares the fields as typed, before trimming.
 */
const differ = (form: QuestionForm, start: QuestionForm, ...names: (keyof QuestionForm)[]) =>
  names.some((name) => form[name] !== start[name]);

/** Only what the person changed; a text always travels in both languages. */
export function changesOf(form: QuestionForm, start: QuestionForm): Partial<FaqContent> {
  const { topic, question, answer, enabled, publish_on_site } = contentOf(form);
  // An unchanged field spreads false, which adds no key, so an untouched form gives {}.
  return {
    ...(differ(form, start, 'questionPl', 'questionEn') && { question }),
    ...(differ(form, start, 'answerPl', 'answerEn') && { answer }),
    ...(differ(form, start, 'topic') && { topic }),
    ...(differ(form, start, 'enabled') && { enabled }),
    ...(differ(form, start, 'onSite') && { publish_on_site }),
  };
}

export const hasEnglish = (form: QuestionForm) => !!(form.questionEn || form.answerEn);

/** The Polish text has moved on, and its translation has not. */
export function isEnglishBehind(form: QuestionForm, start: QuestionForm): boolean {
  return (
    hasEnglish(start) && differ(form, start, 'questionPl', 'answerPl') && !differ(form, start, 'questionEn', 'answerEn')
  );
}
