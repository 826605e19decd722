/*
 * Shows the kit's buttons, tabs and filters as chapters for the page that collects examples. Each
 * export must be a component that works without props, because that page mounts it with nothing
 * but a key. `Buttons` holds no state; `Tabs` keeps the chosen values itself, since the rows it
 * shows are controlled from outside.
 */
import { useState } from 'preact/hooks';
import {
  Button,
  CopyButton,
  ExportDownloadButton,
  FilterChips,
  Icon,
  IconButton,
  LanguagePicker,
  LinkButton,
  SegmentedTabs,
  TabList,
  TabPanel,
} from '../..';
import { Piece, Sample } from '../../kit-page/Piece';

/**
 * `Button` would submit a form by default, so its samples name their type; `LinkButton` and
 * `IconButton` add `type="button"` themselves when they have no `href`. The arrow in the first
 * link is a child because the `icon` prop would draw it before the words.
 */
export function Buttons() {
  // The looks come from how the flags combine. `lead` alone also turns on `secondary` and `small`,
  // which gives `button secondary small is-lead` and 16 px icons. `danger` alone gives
  // `pp-danger`, with `secondary` it gives `is-danger`. Of the icon buttons, only the one with
  // `ChevronLeft` gets `data-steps`.
  return (
    <Piece title="Przyciski" text="Jedno działanie główne na widok. Wysokość 40 px, na dotyk 44 px.">
      <div class="kit-line">
        <Sample name="zwykły">
          <Button type="button" icon="Check">
            Zapisz
          </Button>
        </Sample>
        <Sample name="w toku">
          <Button type="button" busy>
            Zapisywanie…
          </Button>
        </Sample>
        <Sample name="wyłączony">
          <Button type="button" disabled>
            Zapisz
          </Button>
        </Sample>
        <Sample name="drugorzędny">
          <Button type="button" secondary>
            Anuluj
          </Button>
        </Sample>
        <Sample name="drugorzędny w toku">
          <Button type="button" secondary busy>
            Anuluj
          </Button>
        </Sample>
        <Sample name="drugorzędny wyłączony">
          <Button type="button" secondary disabled>
            Anuluj
          </Button>
        </Sample>
        <Sample name="niebezpieczny">
          <Button type="button" danger icon="Trash2">
            Odwołaj zajęcia
          </Button>
        </Sample>
        <Sample name="niebezpieczny w toku">
          <Button type="button" danger busy>
            Odwołaj zajęcia
          </Button>
        </Sample>
        <Sample name="niebezpieczny z obrysem">
          <Button type="button" secondary danger>
            Odwołaj
          </Button>
        </Sample>
        <Sample name="wiodący w rekordzie">
          <Button type="button" lead>
            Zaksięguj wpłatę
          </Button>
        </Sample>
        <Sample name="mały">
          <Button type="button" secondary small>
            Szczegóły
          </Button>
        </Sample>
      </div>
      <div class="kit-line">
        <Sample name="link">
          <LinkButton href="/kit">
            Cały plan
            <Icon name="ArrowRight" size={16} className="go" />
          </LinkButton>
        </Sample>
        <Sample name="cichy">
          <LinkButton quiet icon="History">
            Historia
          </LinkButton>
        </Sample>
        <Sample name="niszczący">
          <LinkButton danger>Wycofaj</LinkButton>
        </Sample>
        <Sample name="kopiowanie">
          <CopyButton text="NAL/2026/0871" />
        </Sample>
        <Sample name="pobieranie">
          <ExportDownloadButton path="/api/v1/reports/sample.pdf" name="zestawienie.pdf">
            <Icon name="Download" size={16} />
            Zestawienie PDF
          </ExportDownloadButton>
        </Sample>
        <Sample name="ikona">
          <IconButton icon="Pencil" label="Edytuj" />
        </Sample>
        <Sample name="z obrysem">
          <IconButton icon="ChevronLeft" label="Wstecz" lined />
        </Sample>
        <Sample name="wyłączona">
          <IconButton icon="Pencil" label="Edytuj" disabled />
        </Sample>
        <Sample name="język">
          <LanguagePicker />
        </Sample>
        <Sample name="język, zwarty">
          <LanguagePicker compact />
        </Sample>
      </div>
    </Piece>
  );
}

/**
 * Each row gets a value and its setter, so a press changes the state here and the next render
 * moves the mark. The four states do not affect one another.
 */
export function Tabs() {
  // The row has the look `page` and stands in no form, so a move from `today` to `next` first
  // passes this chapter's section content to `leave`. Of the counts, 3 is drawn and 0 is not.
  const [view, setView] = useState('today');
  // Goes to both `TabList` and `TabPanel`, which must also share the id `kit`: for `due` the tab
  // is `kit-tab-due` and it points to `kit-panel-due`. The panel is keyed by the value, so its
  // content is mounted anew with each change.
  const [filter, setFilter] = useState('all');
  // Empty matches the chip that `FilterChips` puts first. Pressing `zapisy` stores `zapisy`;
  // pressing it again stores the empty value and marks the first chip.
  const [topic, setTopic] = useState('');
  // Belongs to a chip outside any `ChipGroup`, which therefore sets `aria-pressed` itself and
  // flips between on and off.
  const [own, setOwn] = useState(true);
  return (
    <Piece title="Zakładki i filtry" text="Okrągłe przełącza widok albo filtr, linia pod słowem zawęża listę.">
      <SegmentedTabs
        look="page"
        label="Plan prowadzącego"
        value={view}
        onChange={setView}
        items={[
          { key: 'today', label: 'Dzisiejsze zajęcia', count: 3 },
          { key: 'next', label: 'Nadchodzące', count: 0 },
          { key: 'notes', label: 'Notatki' },
        ]}
      />
      <div class="kit-tabs">
        <TabList
          id="kit"
          label="Należności"
          value={filter}
          onChange={setFilter}
          items={[
            { key: 'all', label: 'Wszystkie', icon: 'Files' },
            { key: 'due', label: 'Do zapłaty', count: 12 },
            { key: 'paid', label: 'Opłacone' },
            { key: 'part', label: 'Częściowe' },
            { key: 'void', label: 'Anulowane' },
          ]}
        />
        <TabPanel id="kit" value={filter}>
          <p class="quiet">Wybrana zakładka: {filter}</p>
        </TabPanel>
      </div>
      <div class="kit-line">
        <button class="chip" type="button" aria-pressed={own} onClick={() => setOwn(!own)}>
          Tylko moje rozmowy
        </button>
        <button class="chip" type="button">
          <span>
            Placówka: <b>Jeżyce</b>
          </span>
          <Icon name="X" size={14} />
        </button>
      </div>
      <FilterChips
        label="Tematy"
        options={[
          { id: 'zapisy', title: 'Zapisy', icon: 'UserPlus', count: 4 },
          { id: 'platnosci', title: 'Płatności', icon: 'Wallet', count: 3 },
        ]}
        value={topic}
        onValue={setTopic}
      />
    </Piece>
  );
}
