import { useState } from 'preact/hooks';
import { publicHost } from '../../core/settings';
import { Icon } from '../../ui';
import { brandScenePhoto } from '../marketing-photos';
import { Lines, SectionTitle } from '../parts/Headings';
import { ArrowButton } from '../parts/Links';
import { ordinal } from '../parts/text';
import { Chooser } from './Chooser';
import { Strip } from './Strip';

const scenes = [
  {
    key: 'art',
    name: 'Pracownia sztuki',
    headline: 'Zostaw miejsce na wyobraźnię.',
    theme: 'warm',
    alias: 'pracownia-wyobrazni',
    tag: 'Tworzymy po swojemu.',
  },
  {
    key: 'swimming',
    name: 'Akademia pływania',
    headline: 'Mały krok. Wielka odwaga.',
    theme: 'ocean',
    alias: 'akademia-plywania',
    tag: 'Pewniej z każdym ruchem.',
  },
  {
    key: 'music',
    name: 'Studio muzyczne',
    headline: 'Daj swojej pasji wybrzmieć.',
    theme: 'night',
    alias: 'studio-dzwiekow',
    tag: 'W Twoim własnym rytmie.',
  },
] as const;

const promises = [
  ['Palette', 'Własny charakter'],
  ['Link', 'Krótkie adresy'],
  ['Search', 'Alternatywne nazwy zajęć'],
  ['Smartphone', 'Wygoda na telefonie'],
] as const;

type Scene = (typeof scenes)[number];

export function BrandShowcase() {
  const [scene, setScene] = useState<Scene>(scenes[0]);
  return (
    <section class="mk-section mk-brand mk-canvas" aria-label="Prezentacja własnej marki">
      <SectionTitle
        centred
        eyebrow="TECHNOLOGIA, KTÓRA ROBI MIEJSCE TWOJEJ MARCE"
        title="Wasza historia."
        accent="Wasz własny świat."
        lead={['Ta sama wygoda, Wasz charakter i adres, który łatwo zapamiętać.']}
      />
      <Chooser className="mk-pills" label="Wybierz branżę" items={scenes} chosen={scene} onChoose={setScene}>
        {({ name }, place) => (
          <>
            <span class="num">{ordinal(place)}</span>
            {name}
            <Icon name="ArrowUpRight" size={18} />
          </>
        )}
      </Chooser>
      <BrowserWindow scene={scene} />
      <Strip items={promises} />
    </section>
  );
}

function BrowserWindow({ scene: { key, name, headline, theme, alias, tag } }: { scene: Scene }) {
  return (
    <div class={`mk-window ${theme}`}>
      <div class="mk-window-bar">
        <span aria-hidden="true">● ● ●</span>
        <p>
          <Icon name="Lock" size={12} />
          <span>
            {`${publicHost}/s/`}
            <b>{alias}</b>
          </span>
        </p>
        <small>Krótki adres placówki</small>
      </div>
      <div class="mk-window-page">
        <div>
          <p class="eyebrow">{name}</p>
          <h3>{headline}</h3>
          <p class="mk-text">
            <Lines lines={['Odkryj zajęcia, poznaj nasz rytm.', 'Rozwijaj to, co lubisz najbardziej.']} />
          </p>
          <ArrowButton href="/funkcje">Poznaj możliwości</ArrowButton>
          <small class="mk-fine">Widok strony placówki</small>
        </div>
        <figure>
          <img loading="lazy" {...brandScenePhoto(key)} alt={`${name} — zdjęcie ilustracyjne`} />
          <figcaption>{tag}</figcaption>
        </figure>
      </div>
    </div>
  );
}
