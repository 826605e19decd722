import { Icon } from '../../ui';
import { portfolioPhoto } from '../marketing-photos';
import { Heading, Lines } from '../parts/Headings';
import { ArrowButton } from '../parts/Links';
import { ordinal, tie } from '../parts/text';

const features = [
  {
    icon: 'CreditCard',
    lane: 'violet',
    title: 'Przelewy24 i Stripe',
    text: 'Płatność w serwisie operatora, zweryfikowane potwierdzenie i pełna historia wpłat.',
  },
  {
    icon: 'ReceiptText',
    lane: 'gold',
    title: 'Fakturownia',
    text: 'Dane nabywcy, stawka VAT, podgląd do zatwierdzenia i faktura w PDF.',
  },
  {
    icon: 'Building2',
    lane: 'green',
    title: 'Twoja firma i kontakt',
    text: 'Profil sprzedawcy, wersje dokumentów i zapytania według aplikacji oraz tematu.',
  },
] as const;

export function BusinessShowcase() {
  return (
    <section class="mk-business mk-dark">
      <div class="mk-business-photo">
        <img
          loading="lazy"
          {...portfolioPhoto('business', '(max-width: 1000px) 130vw, 80vw')}
          alt="Różowe pointy, segregatory i dokumenty na biurku, w tle drążek baletowy"
        />
        <div>
          <p class="eyebrow">WIĘCEJ CZASU NA TO, CO WAŻNE</p>
          <h2 class="mk-title">
            <Lines lines={['Ty rozwijasz pasje.', 'Rozliczenia mają swoje miejsce.']} />
          </h2>
          <p class="mk-note">
            <Icon name="CheckCircle2" size={18} />
            Dobry porządek daje przestrzeń.
          </p>
        </div>
      </div>
      <div class="mk-business-body">
        <Heading eyebrow="OD PIERWSZEGO KONTAKTU DO FAKTURY" title="Profesjonalnie," second="na Twoich zasadach." />
        <p class="mk-text">
          {tie(
            'Podłącz własne konta dostawców, uzupełnij dane firmy i sprawdzaj dokumenty przed wystawieniem. Status każdej rozpoczętej operacji masz przed oczami.',
          )}
        </p>
        <ol class="mk-numbered">
          {features.map(({ icon, lane, title, text }, place) => (
            <li key={title} class={`lane-${lane}`}>
              <span class="num">{ordinal(place)}</span>
              <div>
                <h3>{tie(title)}</h3>
                <p>{tie(text)}</p>
              </div>
              <Icon name={icon} size={26} />
            </li>
          ))}
        </ol>
        <ArrowButton href="/kontakt">Porozmawiajmy o wdrożeniu</ArrowButton>
        <small class="mk-fine">
          {tie('Uruchomienie integracji wymaga własnej umowy, konfiguracji i sprawdzenia konta dostawcy.')}
        </small>
      </div>
    </section>
  );
}
