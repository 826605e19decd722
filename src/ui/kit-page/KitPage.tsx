import type { ComponentChildren } from 'preact';
import { useLayoutEffect, useState } from 'preact/hooks';
import {
  AppLoader,
  Avatar,
  Button,
  CheckField,
  ConfirmDialog,
  EmptyState,
  ErrorState,
  ExportDownloadButton,
  Field,
  Icon,
  LanguagePicker,
  LoadingState,
  Logo,
  Modal,
  NoOptionsHint,
  Notice,
  PanelEmptyState,
  PanelSectionTitle,
  PasswordField,
  Pill,
  photoSources,
  ScreenHeader,
  SearchField,
  SecretField,
  SegmentedTabs,
  SelectField,
  SideDrawer,
  TabList,
  TabPanel,
  TextAreaField,
  TextField,
  Toast,
  type Tone,
} from '..';
import { allIcons } from '../kit/icons/all-icons';
import { useLanguage } from '../translation';
import './kit-page.css';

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

/** Every piece of the kit in every state. Part of the development build only. */
export function KitPage() {
  useLanguage();
  const asked = new URLSearchParams(location.search);
  const [scale, setScale] = useState(asked.get('size') ?? '1');
  const [contrast, setContrast] = useState(asked.has('contrast'));
  useLayoutEffect(() => {
    document.documentElement.classList.toggle('ov-contrast', contrast);
    return () => document.documentElement.classList.remove('ov-contrast');
  }, [contrast]);
  return (
    <div class="app-shell kit-page" style={{ '--font-scale': scale }}>
      <main>
        <Logo />
        <ScreenHeader
          title="Elementy interfejsu"
          subtitle="Każdy element we wszystkich stanach, w barwach, odstępach i krojach systemu."
          action={
            <div class="kit-line">
              <LanguagePicker compact />
              <SegmentedTabs
                label="Wielkość tekstu"
                value={scale}
                onChange={setScale}
                items={[
                  { key: '1', label: '100%' },
                  { key: '1.3', label: '130%' },
                ]}
              />
              <CheckField instant label="Kontrast" checked={contrast} onValue={setContrast} />
            </div>
          }
        />
        <Tones />
        <Type />
        <Buttons />
        <Fields />
        <Labels />
        <Tabs />
        <Cards />
        <Lists />
        <Calendar />
        <States />
        <Overlays />
        <Menus />
        <Icons />
      </main>
    </div>
  );
}

function Piece({ title, text, children }: { title: string; text: string; children: ComponentChildren }) {
  return (
    <section class="kit-piece">
      <header>
        <h2>{title}</h2>
        <p>{text}</p>
      </header>
      <div>{children}</div>
    </section>
  );
}

function Sample({ name, children }: { name: string; children: ComponentChildren }) {
  return (
    <div>
      {children}
      <small>{name}</small>
    </div>
  );
}

function Tones() {
  const neutrals = [0, 25, 50, 100, 150, 200, 300, 400, 500, 600, 700, 800, 900, 950].map((step) => `--n-${step}`);
  const brand = [50, 100, 200, 300, 400, 500, 600, 700, 800, 900].map((step) => `--b-${step}`);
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

function Type() {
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

function Buttons() {
  return (
    <Piece title="Przyciski" text="Jedno działanie główne na widok. Wysokość 40 px, na dotyk 44 px.">
      <div class="kit-line">
        <Sample name="zwykły">
          <Button type="button">
            <Icon name="Check" size={18} />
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
          <Button type="button" className="button pp-danger">
            <Icon name="Trash2" size={18} />
            Odwołaj zajęcia
          </Button>
        </Sample>
        <Sample name="niebezpieczny w toku">
          <Button type="button" className="button pp-danger" busy>
            Odwołaj zajęcia
          </Button>
        </Sample>
        <Sample name="mały">
          <Button type="button" className="button secondary small">
            Szczegóły
          </Button>
        </Sample>
      </div>
      <div class="kit-line">
        <Sample name="link">
          <a class="small-link" href="#przyciski">
            Cały plan
            <Icon name="ArrowRight" size={16} className="go" />
          </a>
        </Sample>
        <Sample name="pobieranie">
          <ExportDownloadButton path="/api/v1/reports/sample.pdf" name="zestawienie.pdf">
            <Icon name="Download" size={16} />
            Zestawienie PDF
          </ExportDownloadButton>
        </Sample>
        <Sample name="ikona">
          <button class="icon-button" type="button" aria-label="Edytuj">
            <Icon name="Pencil" />
          </button>
        </Sample>
        <Sample name="z obrysem">
          <button class="icon-button lined" type="button" aria-label="Wstecz">
            <Icon name="ChevronLeft" />
          </button>
        </Sample>
        <Sample name="wyłączona">
          <button class="icon-button" type="button" aria-label="Edytuj" disabled>
            <Icon name="Pencil" />
          </button>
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

function Fields() {
  const [reason, setReason] = useState('Zawody w hali, zajęcia przenosimy do Sali gimnastycznej.');
  const [search, setSearch] = useState('');
  const [module, setModule] = useState(true);
  return (
    <Piece title="Pola" text="Etykieta nad polem, podpowiedź lub błąd pod nim. Obrys pola ma kontrast 3:1.">
      <div class="fields">
        <TextField label="Nazwa grupy" placeholder="np. Balet 6–8 lat" hint="Widoczna dla rodzin." />
        <TextField label="E-mail" type="email" value="anna@" error="Podaj pełny adres e-mail." />
        <TextField label="Numer należności" value="2026/10/0148" disabled hint="Nadawany automatycznie." />
        <SelectField
          label="Prowadzący"
          value="kd"
          options={[
            { value: 'kd', label: 'Karolina Dąbrowska' },
            { value: 'mk', label: 'Michał Kaczmarek' },
          ]}
        />
        <SelectField
          label="Sala"
          disabled
          value=""
          options={[{ value: '', label: 'Brak pozycji' }]}
          hint={<NoOptionsHint type="rooms" />}
        />
        <TextField label="Nowy dzień" type="date" value="2026-10-15" />
        <Field label="Hasło">{(control) => <PasswordField {...control} value="trudnehaslo1" />}</Field>
        <div class="field">
          <SearchField label="Szukaj w sekcji" value={search} onValue={setSearch} placeholder="Wpisz nazwę lub opis…" />
        </div>
        <TextAreaField
          label="Powód"
          note="(opcjonalnie, widoczny dla rodzin)"
          value={reason}
          onValue={setReason}
          maxLength={500}
        />
        <Field label="Klucz dostępu" wide>
          {(control) => <SecretField {...control} rows={3} value={'-----BEGIN KEY-----\nMIIBOgIBAAJBAKj34G'} />}
        </Field>
      </div>
      <div class="kit-checks">
        <CheckField
          label="Powiadom rodziny i prowadzących"
          note="Jedno powiadomienie z dotychczasowym i nowym terminem, także dla całej serii."
          checked
        />
        <CheckField label="Publikuj ofertę" />
        <CheckField label="Wymagana akceptacja" checked disabled />
        <CheckField type="radio" name="scope" label="Tylko ten termin" checked />
        <CheckField type="radio" name="scope" label="Ten i kolejne przyszłe terminy serii" />
        <CheckField instant label="Moduł włączony" checked={module} onValue={setModule} />
        <CheckField instant label="Moduł wyłączony" />
      </div>
    </Piece>
  );
}

function Labels() {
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

function Tabs() {
  const [view, setView] = useState('today');
  const [filter, setFilter] = useState('all');
  const [own, setOwn] = useState(true);
  return (
    <Piece title="Zakładki i filtry" text="Okrągłe przełącza widok albo filtr, linia pod słowem zawęża listę.">
      <SegmentedTabs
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
    </Piece>
  );
}

function Cards() {
  return (
    <Piece
      title="Karty zasobów"
      text="Zdjęcie tylko tam, gdzie pomaga rozpoznać rzecz. Trzy kolumny, na telefonie jedna."
    >
      <div class="res-grid">
        {(['dance', 'robotics', 'swimming'] as const).map((photo) => (
          <article key={photo} class="card res">
            <img {...photoSources(photo, '(max-width: 720px) 100vw, 33vw')} alt="" loading="lazy" />
            <div class="res-body">
              <header>
                <Icon name="Layers3" size={24} />
                <div>
                  <h3>Taniec 10–13 lat</h3>
                  <p class="sub">Taniec nowoczesny</p>
                </div>
                <button class="icon-button" type="button" aria-label="Edytuj Taniec 10–13 lat">
                  <Icon name="Pencil" size={18} />
                </button>
              </header>
              <p class="res-fact">
                <span class="num">
                  <b>12/14</b> miejsc
                </span>
                <b class="num">189,00 zł</b>
              </p>
              <span class="ov-progress">
                <span style={{ width: '86%' }} />
              </span>
              <p class="sub">Choreografie, praca w parach i pierwszy występ w czerwcu.</p>
              <footer>
                <Pill tone="green">Oferta opublikowana</Pill>
                <a class="small-link" href="#karty">
                  Uczestnicy i zapisy
                  <Icon name="ArrowRight" size={16} className="go" />
                </a>
              </footer>
            </div>
          </article>
        ))}
      </div>
    </Piece>
  );
}

function Lists() {
  const rows = [
    ['Oliwia Szczepańska', 'Balet 6–8 lat', '21 września', 'red', 'Do zapłaty', '447,00 zł'],
    ['Franciszek Wołodkiewicz', 'Robotyka 10–13 lat', '28 września', 'gold', 'Częściowo opłacona', '298,00 zł'],
    ['Hanna Zielińska', 'Akrobatyka, grupa średnia', '20 października', 'green', 'Opłacona', '149,00 zł'],
  ] as const;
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

function Calendar() {
  const blocks = [
    ['', '#337ee3', 'Akrobatyka średnia', 'zwykły'],
    ['conflict', '#ca4b85', 'Balet I', 'kolizja'],
    ['cancelled', '#07995a', 'Gitara', 'odwołany'],
    ['past', '#9e7b07', 'Ceramika', 'miniony'],
    ['individual', '#07995a', 'Gitara, lekcja', 'indywidualny'],
  ] as const;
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

function States() {
  return (
    <Piece title="Stany danych" text="Szkielet zamiast kręcącego się kółka. Błąd mówi, co dalej. Pustka zaprasza.">
      <div class="kit-three">
        <LoadingState />
        <ErrorState onRetry={() => undefined} />
        <PanelEmptyState
          icon="CalendarDays"
          title="Brak nadchodzących zajęć"
          text="Nowe terminy pojawią się tutaj, gdy organizator je opublikuje."
          action={<Button type="button">Odkrywaj</Button>}
        />
        <LoadingState compact rows={2} />
        <ErrorState compact text="Brak połączenia z serwerem. Sprawdź internet i spróbuj ponownie." />
        <PanelEmptyState compact icon="Bell" title="Brak powiadomień" />
      </div>
      <div class="card">
        <EmptyState />
      </div>
      <Notice>Zgłoszone nieobecności: 2.</Notice>
      <Notice tone="amber">Te zajęcia zostały odwołane. Obecność zwykle nie jest potrzebna.</Notice>
      <Notice
        tone="red"
        action={
          <button type="button" class="small-link">
            Odśwież dane
          </button>
        }
      >
        Plan zmienił się w międzyczasie.
      </Notice>
      <Notice tone="success">Gotowe. Powiadomienia na tym telefonie są włączone.</Notice>
    </Piece>
  );
}

function Overlays() {
  const [open, setOpen] = useState('');
  const [toast, setToast] = useState('');
  const [second, setSecond] = useState(false);
  const [busy, setBusy] = useState(false);
  const close = () => setOpen('');
  const opener = (key: string, label: string) => (
    <Button type="button" secondary onClick={() => setOpen(key)}>
      {label}
    </Button>
  );
  return (
    <Piece
      title="Okno, szuflada, komunikat"
      text="Okno ma tytuł, treść i działania po prawej; na telefonie stoi przy dolnej krawędzi."
    >
      <div class="kit-line">
        {opener('form', 'Okno z formularzem')}
        {opener('confirm', 'Potwierdzenie')}
        {opener('drawer', 'Szuflada')}
        <Button type="button" secondary onClick={() => setToast('Zmiany zostały zapisane')}>
          Komunikat
        </Button>
      </div>
      <div class="kit-loader">
        <AppLoader />
      </div>
      {open === 'form' && (
        <Modal title="Przenieś termin lub serię" onClose={close}>
          <form class="modal-body" onSubmit={(event) => event.preventDefault()}>
            <p>Balet I · środa, 14 października, 16:30. Godzina pozostaje zgodna z czasem Europe/Warsaw.</p>
            <div class="fields">
              <TextField label="Nowy dzień" type="date" value="2026-10-15" />
              <SelectField
                label="Zakres zmiany"
                value="one"
                options={[
                  { value: 'one', label: 'Tylko ten termin' },
                  { value: 'all', label: 'Ten i kolejne przyszłe terminy serii' },
                ]}
              />
            </div>
            <div class="modal-actions">
              <Button type="button" secondary onClick={close}>
                Anuluj
              </Button>
              <Button type="button" onClick={() => setSecond(true)}>
                Sprawdź konflikty i pokaż podgląd
              </Button>
            </div>
          </form>
        </Modal>
      )}
      {second && (
        <ConfirmDialog
          title="Zapisać mimo kolizji?"
          confirmLabel="Zapisz"
          onConfirm={() => setSecond(false)}
          onClose={() => setSecond(false)}
        >
          Drugie okno leży na pierwszym i tylko ono słucha klawiatury.
        </ConfirmDialog>
      )}
      {open === 'confirm' && (
        <ConfirmDialog
          title="Odwołać zajęcia?"
          confirmLabel="Odwołaj zajęcia"
          danger
          busy={busy}
          error={busy ? '' : 'Brak połączenia z serwerem. Sprawdź internet i spróbuj ponownie.'}
          onConfirm={() => {
            setBusy(true);
            setTimeout(() => setBusy(false), 3000);
          }}
          onClose={close}
        >
          Rodziny 12 uczestników otrzymają powiadomienie.
        </ConfirmDialog>
      )}
      {open === 'drawer' && (
        <SideDrawer title="Ćwiczenia do etapu 2" onClose={close}>
          <SearchField label="Szukaj ćwiczeń" value="" onValue={() => undefined} />
          <LoadingState rows={8} />
          <LoadingState rows={8} />
        </SideDrawer>
      )}
      <Toast onClose={() => setToast('')}>{toast}</Toast>
    </Piece>
  );
}

function Menus() {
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

function Icons() {
  return (
    <Piece title="Ikony" text={`${Object.keys(allIcons).length} nazw, kreska 1,7.`}>
      <div class="kit-icons">
        {Object.keys(allIcons).map((name) => (
          <span key={name} title={name}>
            <Icon name={name} />
            <small>{name}</small>
          </span>
        ))}
      </div>
    </Piece>
  );
}
