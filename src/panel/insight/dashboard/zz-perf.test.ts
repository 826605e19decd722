/*
 * Prints the CPU and wall time, in milliseconds, of the index, the week plan and the fallback over
 * five rounds; it asserts nothing and needs the JSON file it reads to exist.
 */
import { readFileSync } from 'node:fs';
import { test } from 'vitest';
import { dataIndex } from '../../../core/records';
import { dashboardFallback } from './fallback';
import { groupOccupancy, weekPlan } from './week-plan';
test('perf', async () => {
  // `cpuUsage` counts in microseconds, hence the division by 1000.
  const cpu = (name: string, run: () => unknown) => { const a = process.cpuUsage(); const t = performance.now(); run(); const b = process.cpuUsage(a); console.log(name, ((b.user + b.system) / 1000).toFixed(1), (performance.now() - t).toFixed(1)); };
  const raw = JSON.parse(readFileSync('/tmp/dash/bootstrap.json', 'utf8'));
  await new Promise((r) => setTimeout(r, 1500));
  for (let i = 0; i < 5; i++) {
    // A new object each round, so nothing remembered by its identity carries over.
    const data = { ...raw };
    cpu('index', () => dataIndex(data));
    cpu('week', () => weekPlan(data, 0));
    cpu('fallback', () => dashboardFallback(data, {}, { role: 'owner' } as never));
  }
});
