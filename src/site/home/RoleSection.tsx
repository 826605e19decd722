/*
 * Renders a centred heading above the role tabs, in a section whose id "produkt" lets a link on
 * the page jump to it.
 */
import { SectionTitle } from '../parts/Headings';
import { RoleShowcaseTabs } from '../screenshots/RoleShowcaseTabs';

export function RoleSection() {
  return (
    <section id="produkt" class="mk-section mk-dark">
      <SectionTitle
        centred
        eyebrow="MNIEJ KLIKNIĘĆ. WIĘCEJ MOŻLIWOŚCI."
        title="Dużo możliwości."
        second="Prosta codzienność."
        lead={['Każdy ma swój widok. Wszyscy są częścią jednej społeczności.']}
      />
      <RoleShowcaseTabs />
    </section>
  );
}
