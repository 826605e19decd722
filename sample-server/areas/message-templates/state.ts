import type { MessageTemplate } from '../../../src/panel/communication/templates/template';
import { organizationState } from '../../world';

/** The organization's own. */
export const messageTemplatesOf = organizationState<MessageTemplate[]>(() => []);
