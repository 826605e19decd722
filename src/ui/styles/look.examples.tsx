/*
 * Shows the basic look in three independent samples: colours, type, and the small labels that
 * carry a tone. The `tones` table feeds two of them: the colour sample uses only the tone names,
 * while the labels also show the word that belongs to each. The names in `people` become avatars.
 * Nothing here keeps state; each function maps constants to markup.
 */
import { Avatar, Icon, Pill, photoSources, type Tone } from '..';
import { Piece } from '../kit-page/Piece';

/**
 * The first half of each pair serves as class, as `Pill` tone and as key, so a tone may stand here
 * only once. The `Tone` type lets the compiler refuse a name that the kit does not know. The text
 * in `Tones` speaks of ten tones, so a row added or removed here calls for a change there too.
 */
const tones: readonly (readonly [Tone, string])[] = [
  ['purple', 'Zaplanowane'],
  ['blue', 'Zgłoszono'],
  ['green', 'Opłacona'],
  ['success', 'Zatwierdzone'],
  ['gold', 'Częściowo opłacona'],
  ['amber', 'Wkrótce termin'],
  ['orange', 'Rozgrzewka'],
  ['red', 'Po terminie'],
  ['pink', 'Do zapłaty'],
  ['muted', 'Wyciszenie'],
];
/**
 * Each name is also the key of its avatar, so the names must differ from one another.
 */
const people = [
  'Anna Wiśniewska',
  'Ewa Lis',
  'Piotr Zając',
  'Ola Sikora',
  'Karolina Wójcik',
  'Maks Adamski',
  'Jan Gil',
  'Zofia Pająk',
];

export function Tones() {
  // Both ramps use a prefix of four characters, which is why `token.slice(4)` leaves just the step
  // as the caption: `--n-150` reads 150 and `--b-50` reads 50. A longer prefix would leave part of
  // itself in the caption. The first token of a ramp is also the key of its row.
  const neutrals = [0, 25, 50, 100, 150, 200, 300, 400, 500, 600, 700, 900, 950].map((step) => `--n-${step}`);
  const brand = [50, 100, 200, 300, 400, 500, 600, 700].map((step) => `--b-${step}`);
  return (
    <Piece title="Barwy" text="Neutralna podłoga, jeden fiolet działania, dziesięć tonów znaczenia.">
      {[neutrals, brand].map((ramp) => (
        <div key={ramp[0]} class="kit-ramp">
          {ramp.map((token) => (
            <div key={token}>
              <i style={{ background: `var(${token})` }} />
              <small>{token.slice(4)}</small>
            </div>
          ))}
        </div>
      ))}
      <div class="kit-tones">
        {tones.map(([tone]) => (
          <div key={tone} class={tone}>
            <i />
            <span>{tone}</span>
          </div>
        ))}
      </div>
    </Piece>
  );
}

/**
 * The inline `font` values set weight, size, line height and family in that order, as the
 * shorthand demands. If one of the variables were undefined, the whole declaration would be
 * dropped, not only its part. The last three lines take their look from the page's styles and
 * classes instead.
 */
export function Type() {
  return (
    <Piece title="Pismo" text="Inter Variable, cztery grubości, cyfry równej szerokości tam, gdzie się je porównuje.">
      <div class="kit-type">
        <p style={{ font: 'var(--w-title) var(--fs-44) / 1.08 var(--font)' }}>Małe kroki</p>
        <p style={{ font: 'var(--w-title) var(--fs-30) / 1.15 var(--font)' }}>Witaj, Anna!</p>
        <p style={{ font: 'var(--w-title) var(--fs-24) / 1.2 var(--font)' }}>Grupy i zajęcia</p>
        <p style={{ font: 'var(--w-title) var(--fs-20) / 1.25 var(--font)' }}>Sprawdź plan zmian</p>
        <p style={{ font: 'var(--w-strong) var(--fs-17) / 1.3 var(--font)' }}>Najbliższe zajęcia</p>
        <p style={{ font: 'var(--w-strong) var(--fs-15) / 1.4 var(--font)' }}>Oczekujące płatności</p>
        <p>Źdźbło trawy pod łąkową ścieżką. Zażółć gęślą jaźń.</p>
        <p class="sub">Pomocnicza linia: 13 pikseli, trzeci atrament.</p>
        <p class="eyebrow">KONDYCJA OPERACYJNA</p>
      </div>
    </Piece>
  );
}

/**
 * The bars get their fill from an inline width. The first has no tone class on its wrapper and
 * sets `--tone-solid` itself; the other two name a tone.
 */
export function Labels() {
  return (
    <Piece title="Etykiety, liczniki, awatary" text="Kolor zawsze idzie w parze ze słowem lub ikoną.">
      <div class="kit-line">
        {tones.map(([tone, word]) => (
          <Pill key={tone} tone={tone}>
            {word}
          </Pill>
        ))}
      </div>
      <div class="kit-line">
        <span class="ov-status green">
          <Icon name="Play" size={13} />
          Trwa teraz
        </span>
        <span class="ov-status amber">
          <Icon name="MapPinned" size={13} />
          Zmiana sali
        </span>
        <span class="ov-status red">
          <Icon name="CalendarX2" size={13} />
          Odwołane
        </span>
        <span class="ov-count">3</span>
        <span class="ov-count">99+</span>
        <span class="ov-dot green" />
        <span class="ov-dot pulse green" />
      </div>
      <div class="kit-line">
        {people.map((name) => (
          <Avatar key={name} name={name} />
        ))}
        <Avatar name="Helena Zając" ring />
        <Avatar name="Helena Zając" photoUrl={photoSources('sport').src} />
        <Avatar name="Bartek" size={28} />
      </div>
      <div class="kit-line kit-bars">
        <span class="ov-progress">
          <span style={{ width: '34%', '--tone-solid': 'var(--primary)' }} />
        </span>
        <span class="ov-progress green">
          <span style={{ width: '82%' }} />
        </span>
        <span class="ov-progress amber">
          <span style={{ width: '100%' }} />
        </span>
      </div>
    </Piece>
  );
}
