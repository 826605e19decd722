export { saveRecord } from './api';
export { resourceKindOf, resourceKinds, sectionResourceKind } from './kinds';
export { ResourceEditor } from './ResourceEditor';
export { ResourceList } from './ResourceList';
