/*
 * Lets an operator read one report, open its content and decide about the report or its pending
 * appeal. The choices come from `choicesFor`, and each button is enabled by `isReady` from the
 * reasoning and the opened excerpt. Reading and deciding share one `useAction`, so they exclude
 * each other on screen and the modal is locked while either runs. A successful decision is
 * announced through `onDecided`, and closing the dialog is left to the caller.
 */
import { useState } from 'preact/hooks';
import { failureText } from '../../../../core/api';
import { joinFacts } from '../../../../core/facts';
import { useAction } from '../../../../core/hooks';
import { Button, DialogFoot, ErrorNote, Modal, Notice, useFaceFocus } from '../../../../ui';
import { useLanguagePair } from '../../../../ui/translation';
import { AppealOutcome } from '../AppealOutcome';
import { type Decision, decideSafetyReport, loadExcerpt } from '../api';
import { RationaleField } from '../RationaleField';
import { type Pair, type SafetyContentExcerpt, type SafetyReport, safetyStateLabel } from '../report';
import { choicesFor, isReady } from './decisions';
import { Excerpt } from './Excerpt';

interface Props {
  report: SafetyReport;
  onDecided: () => void;
  onClose: () => void;
}

export function ReportDialog({ report, onDecided, onClose }: Props) {
  const pair = useLanguagePair();
  const action = useAction();
  // Undefined until opened, null when the content is gone. Null does not count as read in
  // `isReady`, so content that is gone cannot be hidden from here.
  const [excerpt, setExcerpt] = useState<SafetyContentExcerpt | null>();
  const [rationale, setRationale] = useState('');
  const body = useFaceFocus(action.busy);

  // A reasoning is about what was read, so it begins anew with every reading.
  const inspect = () =>
    action.run(
      async () => {
        // Cleared before the request, so a failed reload leaves no earlier excerpt on which a
        // decision could rest. It also brings back the opening button, which shows the progress.
        setExcerpt(undefined);
        setRationale('');
        setExcerpt(await loadExcerpt(report));
      },
      { name: 'excerpt' },
    );
  // The action is named after the decision, which lets just the pressed button show as busy. The
  // excerpt is sent along with the reasoning. On failure `onDecided` is not called, and the dialog
  // keeps the text for another attempt.
  const decide = async (decision: Decision) => {
    const send = () => decideSafetyReport(report, decision, rationale, excerpt);
    if (await action.run(send, { name: decision })) onDecided();
  };

  const busy = !!action.busy;
  // Shown in the foot beside the buttons, or in the body when there are no choices and therefore
  // no foot.
  const error = failureText(action.error);
  const appealed = report.appeal?.state === 'pending';
  // Empty for a closed report without an appeal that this operator may decide. The reasoning field
  // and the foot are then left out, while the excerpt and the history can still be read. An open
  // message report without an appeal has four choices, hence the small buttons above two.
  const choices = choicesFor(report);
  return (
    <Modal
      title={appealed ? pair('Rozpatrz odwołanie', 'Review appeal') : pair('Rozpatrz zgłoszenie', 'Review report')}
      subject={joinFacts(report.organisation, safetyStateLabel(pair, report.state))}
      focusForm={false}
      locked={busy}
      onClose={onClose}
    >
      <div ref={body} class="modal-body">
        {choices.length === 0 && <ErrorNote>{error}</ErrorNote>}
        <Excerpt
          kind={report.kind}
          excerpt={excerpt}
          loading={action.busy === 'excerpt'}
          disabled={busy}
          onLoad={inspect}
        />
        <History report={report} />
        {appealed && <Notice calm>{pair(...appealCaveat(report))}</Notice>}
        {choices.length > 0 && <RationaleField value={rationale} change={setRationale} />}
      </div>
      {choices.length > 0 && (
        <DialogFoot error={error}>
          {choices.map((choice) => (
            <Button
              key={choice.decision}
              small={choices.length > 2}
              secondary={choice.decision !== 'hide' && choice.decision !== 'accepted'}
              danger={choice.decision === 'hide'}
              busy={action.busy === choice.decision}
              disabled={busy || !isReady(choice, rationale, !!excerpt)}
              onClick={() => decide(choice.decision)}
            >
              {pair(...choice.label)}
            </Button>
          ))}
        </DialogFoot>
      )}
    </Modal>
  );
}

/**
 * The order of the tests matters: an operator who may not decide is told so before any effect of
 * acceptance is described. A missing `independent_review` counts as not allowed. Of the rest, an
 * `author` appeal lifts a restriction, and any other kind reopens the case.
 */
function appealCaveat({ appeal, independent_review }: SafetyReport): Pair {
  if (!independent_review)
    return ['Decyzję odwoławczą podejmie inny operator.', 'Another operator must decide the appeal.'];
  if (appeal?.kind !== 'author') return ['Uwzględnienie ponownie otworzy sprawę.', 'Acceptance reopens the case.'];
  return [
    'Uwzględnienie cofnie ograniczenie treści. Status publikacji i termin wygaśnięcia pozostaną zachowane.',
    'Acceptance lifts the content restriction. Publication status and expiry remain unchanged.',
  ];
}

/**
 * Goes from the decision to the current appeal and its text, with earlier appeals folded away. The
 * double negation keeps an empty list from rendering as the number 0.
 */
function History({ report: { decision, appeal, appeals } }: { report: SafetyReport }) {
  const pair = useLanguagePair();
  return (
    <>
      {decision?.rationale && (
        <div class="safety-outcome">
          <b>{pair('Uzasadnienie decyzji', 'Decision reasoning')}</b>
          <p>{decision.rationale}</p>
        </div>
      )}
      {appeal && <AppealOutcome appeal={appeal} />}
      {appeal?.rationale && <p class="safety-appeal-text">{appeal.rationale}</p>}
      {!!appeals?.length && (
        <details class="safety-earlier">
          <summary>{pair('Poprzednie odwołania', 'Previous appeals')}</summary>
          {appeals.map((earlier) => (
            <AppealOutcome key={earlier.decision_version} appeal={earlier} />
          ))}
        </details>
      )}
    </>
  );
}
