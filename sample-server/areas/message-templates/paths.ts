/*
 * Answers GET /message-templates with the organization's own templates, followed on request by
 * built-in ones for the asked locale, together with the catalogue's categories and variables.
 */
import type { Hono } from 'hono';
import { staffRoles } from '../../../src/core/session/roles';
import type { TemplateList } from '../../../src/panel/communication/templates/api';
import { allow, type Env } from '../../http';
import { builtinTemplates, categories, variables } from './catalogue';
import { messageTemplatesOf } from './state';

export function messageTemplatePaths(api: Hono<Env>): void {
  api.get('/message-templates', (call) => {
    allow(call, ...staffRoles, 'instructor');
    const builtin = call.req.query('include') === 'builtin' ? builtinTemplates(call.req.query('locale')) : [];
    // The spread builds a new array, so the built-in templates never end up in the organization's
    // stored list.
    const items = [...messageTemplatesOf(call.get('world')), ...builtin];
    return call.json({ items, categories, variables } satisfies TemplateList);
  });
}
