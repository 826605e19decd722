export { saveRecord } from './api';
export { resourceKindOf, resourceKinds, sectionResourceKind } from './kinds';
export { ResourceEditor, ResourceList } from './on-demand';
