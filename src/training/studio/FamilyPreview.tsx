/*
 * Shows staff the family part of a plan and lets them share or withdraw it. A button only opens
 * the question: ask stores the step with the plan, StudioDialog puts it to the user, and decide
 * writes it through calls. The callback then closes the dialog and passes the plan with its new
 * publication to onChanged. Confirmations are read on request and kept here.
 */
import { useState } from 'preact/hooks';
import { useOpened } from '../../core/hooks';
import type { LessonPlan } from '../../core/records';
import { Button, LinkButton, Notice } from '../../ui';
import { text, translate } from '../../ui/translation';
import { decidePublication, type FamilyConfirmations, loadConfirmations } from './api';
import { CompletionList } from './CompletionList';
import { FamilyLearningContent } from './FamilyLearningContent';
import { StudioDialog } from './StudioDialog';
import type { StudioCalls } from './use-studio';

/**
 * The keys serve three ends: the step sent to decidePublication, the kind of dialog and the
 * message for the write. A new key here therefore widens Step for all of them.
 */
const notices = { publish: text('Materiał udostępniony rodzinom.'), withdraw: text('Udostępnienie wycofane.') };
type Step = keyof typeof notices;

interface Props {
  plan: LessonPlan;
  calls: StudioCalls;
  onChanged: (plan: LessonPlan) => void;
}

/** A plan's family part as it would be shared, and what has been shared of it. */
export function FamilyPreview({ plan, calls, onChanged }: Props) {
  // With the plan as it was read: a colleague's newer text may come in behind the question.
  const { dialog: asked, open, close } = useOpened<{ step: Step; plan: LessonPlan }>();
  const ask = (step: Step) => open({ step, plan });
  const [confirmations, setConfirmations] = useState<FamilyConfirmations>();
  const { publication, version } = plan;
  const { busy } = calls;
  // With version 2 shared and the plan at version 3 this is false, and the notice turns amber to
  // say that a newer draft is waiting.
  const isCurrent = publication?.version === version;

  // The plan taken from the question shadows the prop on purpose of scope: everything below works
  // with the version that was asked about, even if the prop has moved on.
  const decide = ({ step, plan }: NonNullable<typeof asked>) =>
    calls.write(
      () => decidePublication(plan, step),
      notices[step],
      () => {
        close();
        // The confirmations were read before this step, so they are dropped and have to be asked
        // for again.
        setConfirmations(undefined);
        // The publication is put together here, not read from an answer. Sharing version 3 gives
        // active true and version 3, so isCurrent holds; withdrawing sets active to false, which
        // hides the notice and its links.
        onChanged({ ...plan, publication: { active: step === 'publish', version: plan.version } });
      },
    );

  return (
    <>
      <div class="ls-part">
        <p class="eyebrow">{translate('PODGLĄD PRZED UDOSTĘPNIENIEM')}</p>
        <FamilyLearningContent item={plan} />
        <p class="footnote">
          {translate('Rodziny zobaczą powyższą treść. Notatki kadry, cel i etapy pozostaną prywatne.')}
        </p>
        <div class="line ls-actions">
          <Button type="button" lead small={false} icon="Send" disabled={busy} onClick={() => ask('publish')}>
            {translate('Udostępnij rodzinom')}
          </Button>
        </div>
        {publication?.active && (
          <>
            <Notice tone={isCurrent ? 'green' : 'amber'}>
              {translate('Udostępniona wersja: {0}.', publication.version ?? '')}{' '}
              {translate(isCurrent ? 'Rodziny widzą tę wersję.' : 'Nowszy szkic czeka na publikację.')}
            </Notice>
            <div class="line ls-line">
              <LinkButton
                disabled={busy}
                onClick={() => calls.ask(() => loadConfirmations(plan.id).then(setConfirmations))}
              >
                {translate('Zobacz potwierdzenia')}
              </LinkButton>
              <LinkButton danger disabled={busy} onClick={() => ask('withdraw')}>
                {translate('Wycofaj udostępnienie')}
              </LinkButton>
            </div>
          </>
        )}
      </div>
      {confirmations && (
        <div class="ls-part">
          <h3 class="ls-heading">{translate('Potwierdzenia opiekunów · v{0}', confirmations.version)}</h3>
          {confirmations.homework ? (
            <CompletionList completions={confirmations.children} openLabel={translate('Do wykonania')} />
          ) : (
            <p>{translate('Ten materiał nie zawiera zadania.')}</p>
          )}
          <p class="footnote">{translate('Potwierdzenie opiekuna nie jest oceną umiejętności.')}</p>
        </div>
      )}
      {asked && <StudioDialog kind={asked.step} calls={calls} onConfirm={() => decide(asked)} onClose={close} />}
    </>
  );
}
