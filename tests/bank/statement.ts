import type { Page } from '@playwright/test';

/** Uploads a statement of these transfers on the open page of statements. */
export async function uploadTransfers(page: Page, transfers: [payer: string, title: string, amount: string][]) {
  const lines = ['Data;Nadawca;Tytuł;Kwota', ...transfers.map((cells) => ['2026-03-09', ...cells].join(';'))];
  const file = { name: 'marzec.csv', mimeType: 'text/csv', buffer: Buffer.from(lines.join('\n')) };
  await page.getByLabel('Wybierz plik').setInputFiles(file);
}

export const transferOf = (page: Page, payer: string) => page.getByRole('listitem', { name: payer });
