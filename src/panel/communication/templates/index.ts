export { useMessageTemplates } from './message-templates';
export { TemplateFields } from './TemplateFields';
export { TemplateHints } from './TemplateHints';
