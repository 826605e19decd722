import { useRequestKey } from '../../../core/hooks';
import type { WorkItem, WorkItemKind } from '../../../core/records';
import { createWorkItem, edit, sendWorkChange, type WorkItemFields } from '../api';

/** Saves what the editor holds, also when an earlier try was carried out without an answer. */
export function useWorkItemSaving(kind: WorkItemKind, managed: boolean, opened?: WorkItem) {
  const keys = useRequestKey();
  const change = (item: WorkItem, fields: WorkItemFields) => {
    const { version } = item;
    return sendWorkChange(edit(kind, item, fields), { version, request_key: keys.current([fields, version]) });
  };
  const create = (fields: WorkItemFields) => {
    // Who does not manage the items can change none that exists.
    const correct = managed ? (created: WorkItem) => change(created, fields) : undefined;
    return createWorkItem(kind, { ...fields, request_key: keys.current() }, correct);
  };
  return (fields: WorkItemFields): Promise<WorkItem> => (opened ? change(opened, fields) : create(fields));
}
