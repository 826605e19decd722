import { useState } from 'preact/hooks';
import { Icon } from '../../ui';
import { portfolioPhoto } from '../marketing-photos';
import { SectionTitle } from '../parts/Headings';
import { ArrowLink } from '../parts/Links';
import { ordinal, tie } from '../parts/text';
import { Chooser } from './Chooser';
import { PassScreen, SearchScreen, WeekScreen } from './JourneyScreens';

const steps = [
  {
    icon: 'Search',
    name: 'Odkryj',
    title: 'Pasja, która pasuje do Was.',
    text: 'Szukaj według wieku, ulubionego dnia i wolnych miejsc. Ciekawe propozycje zapisz na później.',
    label: 'TWOJA NASTĘPNA PRZYGODA',
    screen: 'Odkrywaj możliwości',
    Body: SearchScreen,
    chip: 'Robotyka · 8–12 lat',
    detail: 'Zajęcia dla młodych odkrywców',
    action: 'Poznaj zajęcia',
    page: '/dla-kogo',
  },
  {
    icon: 'CreditCard',
    name: 'Zaplanuj',
    title: 'Więcej spotkań. Jeden karnet.',
    text: 'Ważność pakietu, pozostałe wejścia i historia rezerwacji są pod ręką, w przeglądarce i w aplikacji.',
    label: 'TWÓJ CZAS NA ROZWÓJ',
    screen: 'Mój karnet',
    Body: PassScreen,
    chip: 'Lekcje indywidualne',
    detail: 'Cztery kroki do nowej pasji',
    action: 'Wybierz termin',
    page: '/aplikacja-mobilna',
  },
  {
    icon: 'CalendarCheck',
    name: 'Bądź na bieżąco',
    title: 'Plan się zmienia. Ty masz kontrolę.',
    text: 'Rodzinny kalendarz łączy zajęcia wszystkich dzieci. Organizator sprawdza każdą zmianę serii, zanim zatwierdzi nowy plan.',
    label: 'DOBRZE BYĆ RAZEM',
    screen: 'Nasz dobry tydzień',
    Body: WeekScreen,
    chip: 'Rodzinny kalendarz',
    detail: 'Wszystkie plany pod ręką',
    action: 'Otwórz kalendarz',
    page: '/funkcje',
  },
] as const;

type Step = (typeof steps)[number];

export function JourneyShowcase() {
  const [step, setStep] = useState<Step>(steps[0]);
  return (
    <section class="mk-section mk-tint" aria-labelledby="mk-journey-title">
      <SectionTitle
        id="mk-journey-title"
        eyebrow="OD PIERWSZEGO POMYSŁU DO KOLEJNEGO SPOTKANIA"
        title="Mniej organizowania."
        accent="Więcej przeżywania."
        lead={['Piękne chwile potrzebują miejsca.', 'Dobrej organizacji też.']}
      />
      <Chooser className="mk-steps" label="Poznaj codzienne możliwości" items={steps} chosen={step} onChoose={setStep}>
        {({ icon, name }, place) => (
          <>
            <span class="num">{ordinal(place)}</span>
            <Icon name={icon} size={19} />
            <b>{name}</b>
          </>
        )}
      </Chooser>
      <div class="mk-journey-stage">
        <figure class="mk-shade mk-dark">
          <img
            loading="lazy"
            {...portfolioPhoto('family', '(max-width: 1000px) 130vw, 930px')}
            alt="Dwa plecaki, futerał na skrzypce i piłka czekają przy drzwiach"
          />
          <figcaption>
            <span class="eyebrow">{step.label}</span>
            <b>{step.detail}</b>
          </figcaption>
        </figure>
        <div class="mk-journey-body">
          <p class="eyebrow">{`${ordinal(steps.indexOf(step))} / TWOJA CODZIENNOŚĆ`}</p>
          <h3 class="mk-title">{step.title}</h3>
          <p class="mk-text">{tie(step.text)}</p>
          <AppScreen step={step} />
          <ArrowLink href={step.page}>{step.action}</ArrowLink>
        </div>
      </div>
    </section>
  );
}

function AppScreen({ step: { screen, Body, chip } }: { step: Step }) {
  return (
    <figure class="mk-app mk-float" aria-label="Widok aplikacji">
      <header>
        <i aria-hidden="true">O</i>
        <b>{screen}</b>
        <Icon name="Bell" size={17} />
      </header>
      <Body />
      <footer>
        <b>{chip}</b>
        <Icon name="CircleCheck" size={17} />
        <small>Widok aplikacji</small>
      </footer>
    </figure>
  );
}
