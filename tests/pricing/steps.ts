/*
 * Clicks a button by its whole name, or by a pattern.
 */
import type { Page } from '@playwright/test';

export const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).click();
