/*
 * Benchmarks of the bank import page with 1,000 transfers: opening the statement and ticking one
 * row. The slow upload happens in prepare, so that cost measures only the action in run.
 */
import { cost, painted } from '../../scripts/bench/measures.mjs';

/** Uploads 1,000 transfers, first those for the open invoices, and comes back to the list of imports. */
async function importThousand(page) {
  const { invoices } = await (await page.request.get('/api/v1/bootstrap')).json();
  const lines = invoices
    .sort((a, b) => b.status.localeCompare(a.status))
    .slice(0, 1000)
    .map(({ name, description, amount }) => `2026-03-09;Anna Nowak;${name} ${description};${amount / 100}`);
  const buffer = Buffer.from(['Data;Nadawca;Tytuł;Kwota', ...lines].join('\n'));
  await page.goto('/panel/wyciagi');
  await page.locator('.bi-drop input').setInputFiles({ name: 'tysiac.csv', mimeType: 'text/csv', buffer });
  await painted(page, '.bi-summary', '1000 przelewów');
  // Starts the page afresh, so opening is not helped by what the upload left in memory.
  await page.reload();
  await painted(page, '.bi-import', 'tysiac.csv');
}

async function openImport(page) {
  await page.locator('.bi-import').first().click();
  await painted(page, '.bi-row');
}

async function importAndOpen(page) {
  await importThousand(page);
  await openImport(page);
}

export default [
  {
    name: 'Opening a statement of 1,000 transfers',
    role: 'owner',
    aims: { script: 100 },
    prepare: importThousand,
    run: (page) => cost(page, () => openImport(page)),
  },
  {
    name: 'Ticking one of 1,000 transfers',
    role: 'owner',
    aims: { script: 16 },
    prepare: async (page) => {
      await importAndOpen(page);
      // Focus is set beforehand, so that the measured step is the key press alone.
      await page.locator('.bi-row input:enabled').first().focus();
    },
    run: (page) => cost(page, () => page.keyboard.press('Space')),
  },
];
