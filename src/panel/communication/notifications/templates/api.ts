import { apiChange, apiPath } from '../../../../core/api';
import { loadDeliveryCentre } from '../delivery/api';

export interface TemplateText {
  title: string;
  body: string;
}

/** `title` and `body` are the Polish text in force: the organization's own when `customized`, else the built-in one. */
export interface NotificationTemplate extends TemplateText {
  key: string;
  /** The category of the notifications that it writes. */
  group: string;
  customized?: boolean;
  version: number;
  variables?: string[] | null;
  default_title?: string;
  default_body?: string;
  english_title?: string;
  english_body?: string;
}

export function saveTemplate({ key, version }: NotificationTemplate, { title, body }: TemplateText): Promise<unknown> {
  return apiChange(apiPath`/notifications/templates/${key}`, { title, body, version }, loadDeliveryCentre);
}

export function resetTemplate({ key, version }: NotificationTemplate): Promise<unknown> {
  const leaves = { customized: false };
  return apiChange(apiPath`/notifications/templates/${key}/reset`, { version }, loadDeliveryCentre, { leaves });
}
