import { useState } from 'preact/hooks';
import { Icon } from '../../ui';
import { portfolioPhoto } from '../marketing-photos';
import { SectionTitle } from '../parts/Headings';
import { ArrowLink } from '../parts/Links';
import { ordinal, tie } from '../parts/text';
import { Chooser } from './Chooser';
import { Strip } from './Strip';

const scenes = [
  {
    icon: 'ContactRound',
    name: 'Zamień kontakt w relację',
    label: 'CRM ORGANIZATORA',
    title: 'Dobry początek ma znaczenie.',
    text: 'Zanotuj, czego szuka rodzina, i poprowadź rozmowę od pierwszego pytania aż do zapisu.',
    steps: ['Nowy kontakt', 'Rozmowa', 'Oferta', 'Zapis na zajęcia'],
    card: 'Rodzina zainteresowana robotyką',
    detail: 'Opiekun kontaktu · historia rozmowy · kolejny krok',
    caption: 'Każda rozmowa ma ciąg dalszy.',
  },
  {
    icon: 'MessageCircle',
    name: 'Bądź blisko każdej sprawy',
    label: 'CENTRUM OBSŁUGI',
    title: 'Usłysz. Odpowiedz. Rozwiąż.',
    text: 'Rodzic widzi swoją rozmowę. Zespół ma przypisania, terminy odpowiedzi i notatki wewnętrzne.',
    steps: ['Zgłoszenie', 'Przypisanie', 'Odpowiedź', 'Rozwiązanie'],
    card: 'Pytanie o organizację treningu',
    detail: 'Rozmowa z rodziną · priorytet · historia rozwiązania',
    caption: 'Jasna odpowiedź. Mniej niepewności.',
  },
  {
    icon: 'ListTodo',
    name: 'Nadaj codzienności dobry rytm',
    label: 'ZADANIA I CENTRUM DNIA',
    title: 'Małe kroki. Duży spokój.',
    text: 'Zaległe kontakty, pytania bez odpowiedzi i zadania w jednym widoku, każde z osobą i listą kroków.',
    steps: ['Sprawa do uwagi', 'Osoba i termin', 'Lista kroków', 'Zrobione'],
    card: 'Przygotowanie nowego semestru',
    detail: 'Odpowiedzialna osoba · termin · lista kroków',
    caption: 'Wspólny plan daje przestrzeń na pasję.',
  },
] as const;

const promises = [
  ['Clock3', 'Terminy pod kontrolą'],
  ['BellRing', 'Powiadomienia o sprawach'],
  ['Files', 'Zachowana historia'],
  ['Heart', 'Bliżej ludzi'],
] as const;

type Scene = (typeof scenes)[number];

export function OperationsShowcase() {
  const [scene, setScene] = useState<Scene>(scenes[0]);
  return (
    <section class="mk-section mk-operations mk-dark" aria-labelledby="mk-operations-title">
      <SectionTitle
        id="mk-operations-title"
        eyebrow="OD PIERWSZEJ ROZMOWY. PRZEZ KAŻDY KOLEJNY DZIEŃ."
        title="Dobre relacje."
        second="Pięknie zorganizowane."
        lead={['Twoja organizacja to ludzie, rozmowy i małe sprawy.', 'Daj im miejsce, w którym nic nie ginie.']}
      />
      <div class="mk-ops">
        <div class="mk-ops-side">
          <Chooser
            className="mk-list"
            label="Poznaj przestrzeń organizatora"
            items={scenes}
            chosen={scene}
            onChoose={setScene}
          >
            {({ icon, name }, place) => (
              <>
                <span class="num">{ordinal(place)}</span>
                <Icon name={icon} />
                <b>{tie(name)}</b>
                <Icon name="ArrowUpRight" size={18} />
              </>
            )}
          </Chooser>
          <p class="mk-note">
            <Icon name="ShieldCheck" size={22} />
            <span>
              Odpowiedni widok <b>dla każdej roli.</b>
            </span>
          </p>
        </div>
        <div class="mk-scene" aria-live="polite">
          <div class="mk-scene-copy">
            <p class="eyebrow">{scene.label}</p>
            <h3 class="mk-title">{scene.title}</h3>
            <p class="mk-text">{tie(scene.text)}</p>
            <ArrowLink href="/logowanie">Otwórz swoją przestrzeń</ArrowLink>
          </div>
          <figure>
            <img loading="lazy" {...portfolioPhoto('operations')} alt="" />
            <figcaption>{scene.caption}</figcaption>
          </figure>
          <WorkPreview scene={scene} />
        </div>
      </div>
      <Strip items={promises} />
    </section>
  );
}

function WorkPreview({ scene: { icon, card, detail, steps } }: { scene: Scene }) {
  return (
    <div class="mk-flow mk-float">
      <div>
        <p class="eyebrow">PRZEBIEG PRACY</p>
        <p class="mk-flow-card">
          <Icon name={icon} size={22} />
          <b>{tie(card)}</b>
        </p>
        <small>{tie(detail)}</small>
      </div>
      <ol>
        {steps.map((step, place) => {
          const isDone = place < steps.length - 1;
          return (
            <li key={step} class={isDone ? 'done' : undefined}>
              <span>
                <Icon name={isDone ? 'Check' : 'ArrowRight'} size={13} />
              </span>
              {tie(step)}
            </li>
          );
        })}
      </ol>
    </div>
  );
}
