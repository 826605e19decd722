import { apiRequest, withQuery } from '../../../core/api';
import type { Language } from '../../../ui/translation';
import type { MessageTemplate } from './template';

export interface TemplateList {
  items?: MessageTemplate[] | null;
  /** Polish labels, by a category's and by a placeholder's key. */
  categories?: Record<string, string> | null;
  variables?: Record<string, string> | null;
}

/** A message can be written without templates, so a failure only means that there are none. */
export function loadMessageTemplates(locale: Language): Promise<TemplateList> {
  return apiRequest<TemplateList>(withQuery('/message-templates', { include: 'builtin', locale })).catch(() => ({}));
}
