/*
 * Checks which fields an edit of a question sends, and when its English counts as behind the
 * Polish.
 */
import { expect, test } from 'vitest';
import type { FaqQuestion } from '../api';
import { changesOf, isEnglishBehind, startingForm } from './question-form';

const item: FaqQuestion = {
  id: 'faktura',
  topic: 'platnosci',
  question: 'Faktura?',
  answer: 'Tak.',
  question_i18n: { pl: 'Faktura?', en: 'Invoice?' },
  answer_i18n: { pl: 'Tak.', en: null },
  enabled: true,
  publish_on_site: true,
};
const start = startingForm(item, [], true);

// The third row changes only the Polish answer: both languages are sent, the missing English as
// "", and the English is behind because the question already has a translation.
test.each([
  [{}, {}, false],
  [{ questionEn: ' An invoice? ' }, { question: { pl: 'Faktura?', en: 'An invoice?' } }, false],
  [{ answerPl: 'Nie.' }, { answer: { pl: 'Nie.', en: '' } }, true],
  [{ answerPl: 'Nie.', answerEn: 'No.' }, { answer: { pl: 'Nie.', en: 'No.' } }, false],
  [{ topic: 'zapisy', onSite: false }, { topic: 'zapisy', publish_on_site: false }, false],
])('the edit %j sends %j; the English is behind: %s', (edit, changes, behind) => {
  expect(changesOf({ ...start, ...edit }, start)).toStrictEqual(changes);
  expect(isEnglishBehind({ ...start, ...edit }, start)).toBe(behind);
});

test('somebody who may not publish never takes a question off the site by editing it', () => {
  // Without the right to publish, onSite starts as false although the question is published, and
  // being unchanged it is not sent.
  const own = startingForm(item, [], false);
  expect(changesOf({ ...own, topic: 'zapisy' }, own)).toStrictEqual({ topic: 'zapisy' });
});
