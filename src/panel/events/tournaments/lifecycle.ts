/*
 * Runs a tournament's lifecycle steps and holds the words that go with them. `stepQuestions` has
 * the dialog texts for `advance`, `reset` and `cancel`, while `generate` and `restore` have no
 * question there. `runStep` itself does not ask: it hands the request and its notice straight to
 * `onAction`, so a confirmation has to come before the call.
 */
import { text, translate } from '../../../ui/translation';
import { withAdviceToTell } from '../advice';
import { type LifecycleStep, takeStep } from './api';
import type { DeskProps } from './page';

const stepNotices = {
  generate: text('Harmonogram został wygenerowany.'),
  advance: text('Następna faza gotowa.'),
  reset: text('Harmonogram zresetowany. Możesz zmienić listę zgłoszeń.'),
  cancel: text('Turniej został anulowany.'),
  restore: text('Turniej został przywrócony.'),
} satisfies Record<LifecycleStep, string>;

/** The steps that ask first. */
export const stepQuestions = {
  advance: {
    title: text('Utworzyć następną fazę?'),
    consequence: text('Po utworzeniu fazy wcześniejsze wyniki zostaną zablokowane.'),
    confirm: text('Potwierdź pary'),
    danger: false,
  },
  reset: {
    title: text('Zresetować harmonogram?'),
    consequence: text(
      'Mecze zostaną usunięte, a lista zgłoszeń znów będzie edytowalna. Nie wpisano jeszcze żadnych wyników.',
    ),
    confirm: text('Resetuj harmonogram'),
    danger: true,
  },
  cancel: {
    title: text('Anulować turniej?'),
    consequence: text(
      'Turniej zostanie oznaczony jako anulowany i zniknie z widoku publicznego. Dane i wyniki zostaną zachowane — turniej można przywrócić.',
    ),
    confirm: text('Anuluj turniej'),
    danger: true,
  },
};

export function runStep({ tournament, onAction }: Pick<DeskProps, 'tournament' | 'onAction'>, step: LifecycleStep) {
  const notice = translate(stepNotices[step]);
  const isAwaited = step === 'cancel' && tournament.entrant_count > 0;
  // The request goes in as a function, so `onAction` decides when it starts. Only cancelling a
  // tournament that has entrants puts the notice through `withAdviceToTell`.
  return onAction(() => takeStep(tournament, step), isAwaited ? withAdviceToTell(notice) : notice);
}
