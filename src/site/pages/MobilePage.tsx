/*
 * Draws the page about the mobile app in three parts: the screens for parents and participants,
 * those for instructors on a dark ground, and a grid of traits with the download links. The first
 * two share one pattern, a heading over a `DeviceShowcase`, and differ in the set of screens they
 * ask for.
 */
import { AppDownloadLinks } from '../footer/AppDownloadLinks';
import { SectionTitle } from '../parts/Headings';
import { DeviceShowcase } from '../screenshots/DeviceShowcase';
import { GridCard } from './GridCard';
import { mobileTraits } from './mobile-traits';

/**
 * Trait cards have no children, so all they show comes from `mobileTraits`, including whether a
 * card has a drawing and is thus two columns wide.
 */
export function MobilePage() {
  return (
    <>
      <section class="mk-section mp-mobile">
        <SectionTitle
          centred
          eyebrow="APLIKACJA RODZICA I UCZESTNIKA"
          title="Plan całej rodziny"
          accent="zawsze pod ręką."
          lead={[
            'Dzieci, dzisiejsze zajęcia, nieobecności, płatności i wiadomości',
            'na prawdziwych ekranach aplikacji.',
          ]}
        />
        <DeviceShowcase set="parent" />
      </section>
      <section class="mk-section mp-mobile mk-dark">
        <SectionTitle
          centred
          eyebrow="APLIKACJA PROWADZĄCEGO"
          title="Mniej formalności."
          accent="Więcej czasu na zajęcia."
          lead={[
            'Mój dzień, obecność jednym dotknięciem, wiadomości do rodziców',
            'i asystent, który przygotuje konspekt.',
          ]}
        />
        <DeviceShowcase set="instructor" />
      </section>
      <section class="mk-section mp-mobile-tech">
        <div class="mp-grid">
          {mobileTraits.map((trait) => (
            <GridCard key={trait.title} card={trait} />
          ))}
        </div>
        <AppDownloadLinks />
      </section>
    </>
  );
}
