import { useState } from 'preact/hooks';
import { isConflict } from '../../../core/api';
import { useOpened, useRequestKey, useScreenRecords } from '../../../core/hooks';
import type { BootstrapData, WorkItem, WorkItemKind } from '../../../core/records';
import type { SessionUser } from '../../../core/session';
import { useKeptDraft } from '../../../core/unsaved';
import { Button, Modal, ScreenOutcome, Skeleton } from '../../../ui';
import { text, translate } from '../../../ui/translation';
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
  managed: boolean;
  members: readonly WorkMember[];
  data: BootstrapData;
  user: SessionUser;
  onClose: () => void;
  onChanged: () => void;
}

const saved = text('Zmiana została zapisana');

/** One case with its history, and the changes of everyday work. */
export function WorkItemDetails({ kind, id, managed, members, data, user, onClose, onChanged }: Props) {
  const details = useScreenRecords(() => loadWorkItem(kind, id), { key: id, onDone: async () => onChanged() });
  const requestKey = useRequestKey();
  /** The item as it was when its editor opened: the save is checked against that version. */
  const { dialog: edited, open: openEditor, close: closeEditor } = useOpened<WorkItem>();
  /** Whoever has written a note for the staff goes on with notes. */
  const [internal, setInternal] = useState(false);
  const kept = useKeptDraft<Reply>(`reply to ${id}`, { body: '', internal: false });
  const draft = kept.draft.body ? kept.draft : { body: '', internal };
  const [converting, setConverting] = useState(false);
  const { busy } = details;
  const item = details.data?.item;

  const changes: Changes = {
    busy: busy || (kept.sending ? 'reply' : ''),
    send(change, name) {
      const version = item?.version;
      // A stage or a tick is shown once it is stored, so on another version it is another change. A reply is still in
      // its field, and a repeat until it is edited.
      const key = requestKey.current(change.method === 'PATCH' ? [change, version] : change);
      const write = () => sendWorkChange(change, { version, request_key: key });
      return details.write(() => (name === 'reply' ? kept.send(write) : write()), {
        name,
        // Not the answer's `message`: in a contact, that is what the family has written.
        notice: saved,
        reloadIf: isConflict,
        onSaved: () => {
          requestKey.renew();
          setConverting(false);
          if (name === 'reply') setInternal(draft.internal);
        },
      });
    },
  };

  const writeReply = (next: Reply) => {
    requestKey.renew();
    setInternal(next.internal);
    if (next.body) kept.write(next);
    else kept.drop();
  };

  if (edited) {
    return (
      <WorkItemEditor
        {...{ kind, members, managed }}
        item={edited}
        onClose={() => {
          closeEditor();
          // The editor may have been left because somebody else has changed the item.
          void details.reload();
        }}
        onSaved={() => {
          closeEditor();
          void details.refresh(saved);
        }}
      />
    );
  }

  return (
    <Modal title={item?.name ?? translate('Szczegóły sprawy')} focusForm={false} locked={!!busy} onClose={onClose}>
      <div class="modal-body work-details">
        <ScreenOutcome
          error={details.error}
          // A success shows by itself, unless the details could not load again.
          notice={details.error && details.notice}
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
                  onClick={() => openEditor(item)}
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
            <ReplyForm {...{ kind, item, managed, changes, draft }} onDraft={writeReply} />
          </>
        )}
      </div>
    </Modal>
  );
}
