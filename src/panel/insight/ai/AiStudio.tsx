/*
 * Loads the insights, costs, proposals and history together and lays the AI studio out around
 * them. A question to a provider gives a reply, whose text can start a lesson or task draft; the
 * draft is edited in a dialog, saved as a proposal and then decided on in the list. Loading,
 * asking, saving and deciding all go through the one records object, so they share its busy state
 * and its place for errors.
 */
import { useState } from 'preact/hooks';
import { ApiError, errorText } from '../../../core/api';
import { useOpened, useRequestKey, useScreenRecords } from '../../../core/hooks';
import { type BootstrapData, firstGoingOn } from '../../../core/records';
import type { Reload } from '../../../core/screen-props';
import { ScreenOutcome } from '../../../ui';
import { text, translate } from '../../../ui/translation';
import { AiHead } from './AiHead';
import {
  type AiProposal,
  type AiRequest,
  askCloud,
  type CloudReply,
  type Decision,
  decideProposal,
  loadStudio,
  type ProposalDraft,
  resolveRequest,
  saveProposal,
} from './api';
import { AiAssistant } from './assistant/AiAssistant';
import { CostControl } from './cloud/CostControl';
import { ProviderPanel } from './cloud/ProviderPanel';
import type { ProviderTab } from './cloud/provider-choice';
import { Remedy } from './cloud/Remedy';
import { ReplyCard } from './cloud/ReplyCard';
import { RequestHistory } from './cloud/RequestHistory';
import { ResolveRequestDialog } from './cloud/ResolveRequestDialog';
import { ContentStudio } from './content/ContentStudio';
import { LocalInsights } from './LocalInsights';
import { lessonDraft, taskDraft } from './proposals/drafts';
import { ProposalDialog } from './proposals/ProposalDialog';
import { ProposalList } from './proposals/ProposalList';
import { ProposalShortcuts } from './proposals/ProposalShortcuts';

interface Props {
  /** The staff also chooses the provider, proposes tasks and sees the organization's costs. */
  admin: boolean;
  data: BootstrapData;
  /**
   * Called after an approval, when the data held outside the studio may have changed.
   */
  onDone: Reload;
}

/** The AI drafts, a person decides: nothing here becomes a record before its proposal is approved. */
export function AiStudio({ admin, data, onDone }: Props) {
  // The key carries admin because the loader gives different results for the two: without it the
  // history is not requested.
  const records = useScreenRecords(() => loadStudio(admin), { key: `ai studio ${admin}` });
  // Renewed here when the prompt is edited, the provider changes or the remedy starts a new
  // request. A failure alone does not renew it, so sending the same question again is not marked
  // as a new one.
  const requestKey = useRequestKey();
  const [tab, setTab] = useState<ProviderTab>('local');
  // Set only by a successful answer, so an earlier reply stays on the screen when the next
  // question fails.
  const [reply, setReply] = useState<CloudReply>();
  const { dialog: reviewed, open: review, close: endReview } = useOpened<ProposalDraft>(records.clear);
  const { dialog: resolving, open: openResolving, close: endResolving } = useOpened<AiRequest>(records.clear);
  // Before the first load there is no data: the lists fall back to empty ones, and the missing
  // budget hides the cost section.
  const { insights, budget, history = [], proposals = [] } = records.data ?? {};
  const groups = data.groups ?? [];
  const busy = !!records.busy;
  // A failed load speaks in the place of a failed action, whose code still decides the remedy.
  const error = busy || !records.error ? '' : errorText(records.loadFailure ?? records.refusal);

  // A refused request may leave a reservation behind, so every failure loads the costs again.
  const outcome = { notice: '', reloadIf: () => true };

  // A lesson draft needs a group to belong to. Without one, the message is sent through a write
  // that rejects at once, so it appears in the same place as a refusal from the server. The
  // shortcut and the reply card both come here, so the shortcut also picks up the text of the last
  // reply, if there is one.
  const openLocalLessonDraft = () => {
    const group = firstGoingOn(groups, data);
    if (group) review(lessonDraft(group, reply?.text));
    else records.write(() => Promise.reject(new ApiError(text('Wybierz grupę w panelu konspektów.'))));
  };
  const decide = (proposal: AiProposal, decision: Decision) =>
    records.write(() => decideProposal(proposal, decision), {
      ...outcome,
      // Only an approval calls for fresh data outside the studio. The decision is already saved by
      // then, so a failure of that reload is dropped and not shown as a failed decision.
      onSaved: () => decision === 'approve' && onDone().catch(() => {}),
    });

  return (
    <div class="screen ai-studio">
      <div class="block">
        <AiHead eyebrow={translate('TWOJE MOŻLIWOŚCI. TWOJE DECYZJE.')} title="Orva AI Studio" />
        <LocalInsights insights={insights} onTask={admin ? (suggestion) => review(taskDraft(suggestion)) : undefined} />
      </div>
      <AiAssistant />
      <ContentStudio data={data} admin={admin} onProposed={() => records.reload({ silent: true })} />
      <ProposalShortcuts
        onLesson={openLocalLessonDraft}
        onTask={admin ? () => review(taskDraft(reply?.text)) : undefined}
      />
      <ProviderPanel
        admin={admin}
        tab={tab}
        budget={budget}
        busy={busy}
        onTab={(next) => {
          setTab(next);
          // The tab is also the provider that is sent, so the same prompt under another tab is a
          // different question and needs its own key.
          requestKey.renew();
        }}
        onEdit={requestKey.renew}
        onAsk={(prompt) =>
          records.write(() => askCloud({ provider: tab, prompt, request_key: requestKey.current() }), {
            ...outcome,
            onSaved: setReply,
          })
        }
      />
      <ScreenOutcome
        error={error}
        notice=""
        busy={busy}
        action={
          <Remedy
            failure={records.refusal ?? records.loadFailure}
            inCloud={tab !== 'local'}
            onNewRequest={() => {
              // The new key makes the next send a separate request; clearing the records then
              // removes the error that offered this way out.
              requestKey.renew();
              records.clear();
            }}
            onReload={records.loadFailure ? () => records.refresh() : undefined}
          />
        }
      />
      {reply && <ReplyCard reply={reply} onLesson={openLocalLessonDraft} />}
      {budget && (
        <CostControl budget={budget} admin={admin}>
          {admin && <RequestHistory requests={history} onResolve={openResolving} />}
        </CostControl>
      )}
      <ProposalList proposals={proposals} busy={busy} onDecide={decide} />

      {reviewed && (
        <ProposalDialog
          draft={reviewed}
          groups={groups}
          onSave={(draft) => records.save(() => saveProposal(draft), { ...outcome, onSaved: endReview })}
          onClose={endReview}
        />
      )}
      {resolving && (
        <ResolveRequestDialog
          request={resolving}
          onResolve={(resolution) =>
            records.save(() => resolveRequest(resolving, resolution), { ...outcome, onSaved: endResolving })
          }
          onClose={endResolving}
        />
      )}
    </div>
  );
}
