/*
 * Shows one work item in a modal and carries out the small changes made there. The item is loaded
 * through one screen record, whose `busy`, `error` and `data` steer the whole modal. The child
 * forms do not write by themselves: they get the shared `changes` object, which adds the item's
 * version and a request key to what they send. Full editing swaps the modal for `WorkItemEditor`,
 * and leaving it loads the item again.
 */
import { useState } from 'preact/hooks';
import { useRequestKey, useScreenRecords } from '../../../../core/hooks';
import type { BootstrapData, WorkItem, WorkItemKind } from '../../../../core/records';
import type { SessionUser } from '../../../../core/session';
import { Button, Modal, ScreenOutcome, Skeleton } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { loadWorkItem, type Reply, sendWorkChange, type WorkMember } from '../api';
import { WorkItemEditor } from '../editor/WorkItemEditor';
import { StagePill } from '../StagePill';
import { isFinished } from '../work-item';
import type { Changes } from './changes';
import { LeadConversion } from './LeadConversion';
import { ReplyForm } from './ReplyForm';
import { TaskPlan } from './TaskPlan';
import { WorkHistory } from './WorkHistory';
import { WorkItemFacts } from './WorkItemFacts';

interface Props {
  kind: WorkItemKind;
  id: string;
  /**
   * Needed for the edit button and for lead conversion, each of which has further conditions of
   * its own.
   */
  managed: boolean;
  members: readonly WorkMember[];
  data: BootstrapData;
  user: SessionUser;
  onClose: () => void;
  onChanged: () => void;
}

/** One case with its history, and the changes of everyday work. */
export function WorkItemDetails({ kind, id, managed, members, data, user, onClose, onChanged }: Props) {
  const details = useScreenRecords(() => loadWorkItem(kind, id), { key: id, onDone: async () => onChanged() });
  const requestKey = useRequestKey();
  /** The item as it was when its editor opened: the save is checked against that version. */
  const [edited, setEdited] = useState<WorkItem>();
  // Held here and not in `ReplyForm`, because the editor takes the place of the whole modal: the
  // form is unmounted then, but a half-written reply survives.
  const [draft, setDraft] = useState<Reply>({ body: '', internal: false });
  const [converting, setConverting] = useState(false);
  // While this is set the modal is locked and the edit button disabled; the child forms learn of
  // it through `changes`.
  const { busy } = details;
  // Undefined until the first load succeeds, so the title has a fallback and the skeleton stays
  // until there is an item or an error.
  const item = details.data?.item;

  // The version sent is that of the item in the render that built this object, so a change is sent
  // against what the person was looking at.
  const changes: Changes = {
    busy,
    // The version is no part of the key: after a lost answer and a refresh, the same change is still a repeat.
    send: (change, name) =>
      details.write(() => sendWorkChange(change, { version: item?.version, request_key: requestKey.current(change) }), {
        name,
        onSaved: () => {
          // Without a new key, a second deliberate change with the same content, such as the same
          // short reply sent twice, would pass for a repeat of the first.
          requestKey.renew();
          // Runs after every saved change, so a reply or a plan change also closes an open
          // conversion.
          setConverting(false);
          // Only a saved reply empties the text; other changes and failed sends leave it. The
          // `internal` choice stays as it was for the next reply.
          if (name === 'reply') setDraft((old) => ({ ...old, body: '' }));
        },
      }),
  };

  // This return must stay below the hooks, which have to run in the same order on every render.
  // The editor gets the frozen `edited` and not `item`, so a later load cannot swap the version
  // under it.
  if (edited) {
    return (
      <WorkItemEditor
        {...{ kind, members, managed }}
        item={edited}
        onClose={() => {
          // Brings the modal back at once with the data it already has; the reload is not awaited.
          setEdited(undefined);
          // The editor may have been left because somebody else has changed the item.
          void details.reload({ silent: true });
        }}
        onSaved={() => {
          setEdited(undefined);
          void details.refresh();
        }}
      />
    );
  }

  // An item with status "won" has no edit button, even for those who manage it. Conversion is
  // offered only for an unfinished lead, to a managing user whose role is not "platform".
  return (
    <Modal title={item?.name ?? translate('Szczegóły sprawy')} focusForm={false} locked={!!busy} onClose={onClose}>
      <div class="modal-body work-details">
        <ScreenOutcome
          error={details.error}
          notice=""
          busy={!!busy}
          action={
            <Button type="button" secondary small busy={details.loading} onClick={() => details.reload()}>
              {translate('Odśwież szczegóły')}
            </Button>
          }
        />
        {!item && !details.error && <Skeleton shape="form" label={translate('Wczytywanie…')} />}
        {item && (
          <>
            <div class="work-line">
              <StagePill kind={kind} item={item} />
              <span class="footnote">{translate('Wersja {0}', item.version)}</span>
              {managed && item.status !== 'won' && (
                <Button
                  type="button"
                  secondary
                  small
                  icon="Pencil"
                  className="push"
                  disabled={!!busy}
                  onClick={() => setEdited(item)}
                >
                  {translate('Edytuj szczegóły')}
                </Button>
              )}
            </div>
            <WorkItemFacts {...{ kind, item, members, user }} />
            {kind === 'tasks' && <TaskPlan task={item} changes={changes} />}
            {kind === 'leads' && managed && !isFinished(item) && user.role !== 'platform' && (
              <LeadConversion lead={item} data={data} changes={changes} open={converting} onOpen={setConverting} />
            )}
            <WorkHistory kind={kind} events={details.data?.events ?? []} />
            <ReplyForm {...{ kind, item, managed, changes, draft }} onDraft={setDraft} />
          </>
        )}
      </div>
    </Modal>
  );
}
