/*
 * Fills the area with one old export and four deletion requests in different states, so that both
 * the owner's history and the operator's queue have something to show. Times are counted back from
 * the given now, and the scheduled day forward from today. Rows are pushed in the order written,
 * which therefore has to be newest first.
 */
import type { Seeding } from '../../area';
import { addDays, days, daytimeAgo, iso } from '../../clock';
import { seedId, seedRows } from '../../seed/random';
import type { World } from '../../world';
import { deletionRequestsOf, exportsOf } from './state';

/** The club took its data once; the requests are those of organizations that only the operator knows. */
export function seedTenantData(world: World, { now, today }: Seeding): void {
  // Made 41 days back and valid for 7, so it has long expired. It has no file either, and a
  // download is refused on both grounds.
  const exported = daytimeAgo(now, 41 * 24);
  exportsOf(world).push({
    id: seedId('tenant export', 1),
    created_at: iso(exported),
    expires_at: iso(exported + days(7)),
    size_bytes: 471_860,
    counts: { entities: 1492 },
    download_count: 1,
  });

  // The tenant_id comes from the slug, so a request always points to the same made-up
  // organization.
  const filed = (tenant_name: string, tenant_slug: string, requested_by_name: string, hoursAgo: number) => ({
    tenant_id: seedId('organization', tenant_slug),
    tenant_name,
    tenant_slug,
    requested_by_name,
    created_at: iso(daytimeAgo(now, hoursAgo)),
  });
  // The ages of 28, 103, 460 and 1310 hours keep the newest at the front, where
  // fileDeletionRequest also adds.
  deletionRequestsOf(world).push(
    ...seedRows('deletion request', [
      {
        ...filed('Pracownia Ceramiki Glinka', 'glinka', 'Beata Sośnicka', 28),
        status: 'requested',
        reason: 'Zamykamy pracownię z końcem semestru.',
        records: { participants: 46, invoices: 512, ledger_entries: 498 },
      },
      {
        ...filed('Międzyszkolny Uczniowski Klub Szachowy Skoczek', 'muks-skoczek', 'Grzegorz Wróblewski', 103),
        status: 'requested',
        reason: 'Łączymy się z klubem, który ma już własne konto.',
        records: { participants: 128, invoices: 1873, ledger_entries: 1902 },
      },
      {
        ...filed('Szkoła Pływania Foczka', 'foczka', 'Marta Kędzierska', 460),
        status: 'scheduled',
        scheduled_for: addDays(today, 26),
        retention_note:
          'Faktury i zapisy rozliczeń zostają na 5 lat od końca roku podatkowego. Usuwa dyżurny operator.',
        records: { participants: 74, invoices: 690, ledger_entries: 701 },
      },
      {
        ...filed('Studio Tańca Piruet', 'piruet', 'Karolina Śliwa', 1310),
        status: 'withdrawn',
        reason: 'Tracimy salę.',
        records: { participants: 59, invoices: 344, ledger_entries: 331 },
      },
    ]),
  );
}
