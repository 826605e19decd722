export {
  addButtonLabel,
  type ResourceField,
  type ResourceFieldType,
  type ResourceSchema,
  resourceKinds,
  resourceOptions,
  sectionResourceKind,
} from './kinds';
export { ResourceEditor, type ResourceEditorProps } from './ResourceEditor';
export { ResourceList, type ResourceListProps } from './ResourceList';
