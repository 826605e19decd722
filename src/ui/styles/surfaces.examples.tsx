/*
 * Shows the larger surfaces with made-up content: a table and a list of rows, calendar blocks in
 * their different states, and an account menu. The table and the blocks are mapped from small
 * tuples declared inside their functions, and the rest is written out. The samples share no data
 * and can be changed one at a time.
 */
import { Avatar, Icon, LanguagePicker, PanelSectionTitle, Pill } from '..';
import { Piece } from '../kit-page/Piece';

export function Lists() {
  // `as const` keeps 'red', 'gold' and 'green' as literal types; without it they would widen to
  // `string` and no longer be known as tones. The order in a tuple is name, group, due date, tone,
  // status, amount, and the destructuring below relies on it. The name is the row's key.
  const rows = [
    ['Oliwia Szczepańska', 'Balet 6–8 lat', '21 września', 'red', 'Do zapłaty', '447,00 zł'],
    ['Franciszek Wołodkiewicz', 'Robotyka 10–13 lat', '28 września', 'gold', 'Częściowo opłacona', '298,00 zł'],
    ['Hanna Zielińska', 'Akrobatyka, grupa średnia', '20 października', 'green', 'Opłacona', '149,00 zł'],
  ] as const;
  // The column names stand twice, in the header and in each cell's `data-label`, so a renamed
  // column has to be changed in both places. The first cell, with the participant's name, carries
  // no label.
  return (
    <Piece
      title="Tabela i lista"
      text="Liczby do prawej, równe cyfry. Na telefonie wiersz staje się kartą z nazwami kolumn."
    >
      <div class="card">
        <table class="table">
          <thead>
            <tr>
              <th>Uczestnik</th>
              <th>Grupa</th>
              <th>Termin</th>
              <th>Status</th>
              <th class="n">Kwota</th>
            </tr>
          </thead>
          <tbody>
            {rows.map(([name, group, due, tone, status, amount]) => (
              <tr key={name}>
                <td>{name}</td>
                <td data-label="Grupa">{group}</td>
                <td data-label="Termin">{due}</td>
                <td data-label="Status">
                  <Pill tone={tone}>{status}</Pill>
                </td>
                <td data-label="Kwota" class="n">
                  {amount}
                </td>
              </tr>
            ))}
          </tbody>
        </table>
      </div>
      <PanelSectionTitle
        title="Najbliższe zajęcia"
        action={
          <a class="small-link" href="#plan">
            Cały plan
          </a>
        }
      />
      <div class="card rows">
        <a class="row" href="#lista">
          <span class="ov-time">
            <b>16:00</b>
            <span>17:15</span>
          </span>
          <span class="ov-tick blue" />
          <span class="grow">
            <b>Akrobatyka średnia</b>
            <small>Sala gimnastyczna · Michał Kaczmarek</small>
          </span>
          <Pill>Trwają</Pill>
        </a>
        <a class="row" href="#lista">
          <span class="ov-time">
            <b>17:30</b>
            <span>19:00</span>
          </span>
          <span class="ov-tick pink" />
          <span class="grow">
            <b>Teatr ruchu</b>
            <small>Sala lustrzana · Aleksandra Mazur</small>
          </span>
        </a>
      </div>
    </Piece>
  );
}

/**
 * Every block is a real button with its caption outside, so the caption is not part of the
 * button's name.
 */
export function Calendar() {
  // A tuple holds the state class, the accent colour, the name and the caption. The caption is the
  // key because the accent does not identify a block: '#07995a' occurs twice. The ordinary block
  // has no state class, and only 'conflict' adds the warning icon.
  const blocks = [
    ['', '#337ee3', 'Akrobatyka średnia', 'zwykły'],
    ['conflict', '#ca4b85', 'Balet I', 'kolizja'],
    ['cancelled', '#07995a', 'Gitara', 'odwołany'],
    ['past', '#9e7b07', 'Ceramika', 'miniony'],
    ['individual', '#07995a', 'Gitara, lekcja', 'indywidualny'],
  ] as const;
  // The inset of `0 0 20px` holds the button 20 pixels above the bottom of its box and flush with
  // the other three sides, which leaves a strip for the caption. The accent is handed to the
  // styles as the custom property `--accent`.
  return (
    <Piece title="Bloki kalendarza" text="Barwa kategorii to linia i siódmy tło. Stan widać też bez koloru.">
      <div class="kit-calendar">
        {blocks.map(([state, accent, name, label]) => (
          <div key={label}>
            <button class={`cal-block ${state}`} type="button" style={{ inset: '0 0 20px', '--accent': accent }}>
              <b>{name}</b>
              <time>16:00–17:15</time>
              <span>Grupa średnia</span>
              {state === 'conflict' && (
                <span class="clash">
                  <Icon name="TriangleAlert" size={12} />
                </span>
              )}
            </button>
            <small>{label}</small>
          </div>
        ))}
      </div>
    </Piece>
  );
}

/**
 * The language row is a `div` while its neighbours are buttons, because it holds a picker of its
 * own and HTML does not allow one control inside another.
 */
export function Menus() {
  return (
    <Piece title="Menu konta" text="Menu leży nad stroną, wiersze mają wysokość przycisków.">
      <div class="menu-panel kit-menu">
        <header>
          <Avatar name="Anna Wiśniewska" />
          <div>
            <b>Anna Wiśniewska</b>
            <small>anna@przyklad.pl</small>
          </div>
        </header>
        <button type="button" class="menu-item">
          <Icon name="User" size={18} />
          <span>Moje konto</span>
        </button>
        <div class="menu-item">
          <span>Język aplikacji</span>
          <LanguagePicker compact />
        </div>
        <button type="button" class="menu-item">
          <Icon name="LogOut" size={18} />
          <span>Wyloguj</span>
        </button>
      </div>
    </Piece>
  );
}
