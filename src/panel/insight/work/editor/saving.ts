import { useCreation, useOwnChanges, useRequestKey } from '../../../../core/hooks';
import type { WorkItem, WorkItemKind } from '../../../../core/records';
import { creation, edit, loadWorkItem, sendWorkChange, type WorkItemFields } from '../api';

type NewItem = WorkItemFields & { request_key: string };

/** Saves what the editor holds, also when an earlier try was carried out without an answer. */
export function useWorkItemSaving(kind: WorkItemKind, managed: boolean, opened?: WorkItem) {
  const keys = useRequestKey();
  const saveChanges = useOwnChanges(opened, async () => opened && (await loadWorkItem(kind, opened.id)).item);
  const change = (item: WorkItem, fields: WorkItemFields, version: number) =>
    sendWorkChange(edit(kind, item, fields), { version, request_key: keys.current([fields, version]) });
  const create = useCreation<NewItem, WorkItem>({
    // Who does not manage the items can change none that exists, so other words are another item.
    ownerOf: ({ request_key, ...fields }) => (managed ? '' : JSON.stringify(fields)),
    create: ({ request_key, ...fields }) => sendWorkChange(creation(kind, fields), { request_key }),
    update: ({ request_key, ...fields }, created) => change(created, fields, created.version),
  });
  return (fields: WorkItemFields): Promise<WorkItem> =>
    opened
      ? saveChanges(fields, (version) => change(opened, fields, version))
      : create({ ...fields, request_key: keys.current() });
}
