// First, because it sets the order of the layers.
import '../../src/ui/styles/index.css';
import { render, type VNode } from 'preact';
import { useState } from 'preact/hooks';
import {
  Button,
  Checklist,
  ConfirmDialog,
  CopyButton,
  ExportDownloadButton,
  FormDialog,
  Icon,
  lazyDialog,
  lazyScreen,
  Modal,
  MoneyField,
  PasswordField,
  SecretField,
  SegmentedTabs,
  SideDrawer,
  StoredIcon,
  TabList,
  TabPanel,
} from '../../src/ui';
import { KitPage } from '../../src/ui/kit-page/KitPage';

/** Pieces of the kit in the situations that the stories try out. */
function Stage() {
  // One value for both, so the window and the drawer are never open together. The question has its
  // own flag because it lies on top of the window.
  const [open, setOpen] = useState<'window' | 'drawer'>();
  const [asking, setAsking] = useState(false);
  // Nothing sets this back to false, so once confirmed the question stays busy until the page is
  // reloaded.
  const [busy, setBusy] = useState(false);
  const [tab, setTab] = useState('first');
  // Kept here and not inside the window, so the text outlives closing and is there again on
  // reopening.
  const [typed, setTyped] = useState('');
  // A new callback with every letter typed: a dialog has to call the newest.
  const close = () => {
    setOpen(undefined);
    // Leaves a trace that can be read after the dialog is gone. The drawer shares this callback,
    // so closing it changes the title as well.
    document.title = `closed with "${typed}"`;
  };
  return (
    <main class="app-shell" style={{ display: 'block', '--font-scale': 1.3 }}>
      <h1>Stage</h1>
      <Button type="button" onClick={() => setOpen('window')}>
        Open window
      </Button>
      <Button type="button" onClick={() => setOpen('drawer')}>
        Open drawer
      </Button>
      <ExportDownloadButton path="/api/v1/reports/list.csv" name="list.csv">
        Download list
      </ExportDownloadButton>
      <p>
        <Icon name="Bell" />
        <StoredIcon name="constructor" />
        <Icon name="Sparkles" />
      </p>
      <form onSubmit={(event) => event.preventDefault()} aria-label="Access">
        <PasswordField aria-label="Password" value="secret" />
        <SecretField aria-label="Key" value="key" />
        <Button>Send</Button>
      </form>
      <TabList
        id="stage"
        label="Views"
        value={tab}
        onChange={setTab}
        items={[
          { key: 'first', label: 'First' },
          { key: 'second', label: 'Second' },
          { key: 'third', label: 'Third' },
        ]}
      />
      <TabPanel id="stage" value={tab}>
        {tab}
      </TabPanel>
      {open === 'window' && (
        <Modal title="Window" onClose={close}>
          <div class="modal-body">
            <input aria-label="Name" value={typed} onInput={(event) => setTyped(event.currentTarget.value)} />
            <Button type="button" onClick={() => setAsking(true)}>
              Ask
            </Button>
            <label>
              <input type="radio" name="scope" checked />
              One
            </label>
            <label>
              <input type="radio" name="scope" />
              All
            </label>
            <Button type="button" disabled>
              Unavailable
            </Button>
          </div>
        </Modal>
      )}
      {open === 'drawer' && (
        <SideDrawer title="Drawer" onClose={close}>
          <input aria-label="Search" />
        </SideDrawer>
      )}
      {asking && (
        <ConfirmDialog
          title="Question"
          submitLabel="Do it"
          busy={busy}
          onSubmit={() => setBusy(true)}
          onClose={() => setAsking(false)}
        >
          Sure?
        </ConfirmDialog>
      )}
    </main>
  );
}

/**
 * Values run from p0 to p299. The one accented label sits at index 250, beyond the 200 boxes that
 * the list draws at first, so only a search brings it up. "Person 3" is also the start of "Person
 * 30", which is why a lookup by label has to be exact.
 */
const people = Array.from({ length: 300 }, (_, n) => ({ value: `p${n}`, label: n === 250 ? 'Łucja' : `Person ${n}` }));

function Forms() {
  // Holds the text as typed, such as "69,50", and is sent that way. The limits of the field count
  // hundredths: 100 is 1,00 and 50000 is 500,00.
  const [amount, setAmount] = useState('');
  // Starts with a value that no option has, to show that the list does not drop choices it cannot
  // display.
  const [chosen, setChosen] = useState(['gone']);
  // Must be one of the first 20 people, as only those become tabs; p0 is the first tab.
  const [tab, setTab] = useState('p0');
  const [open, setOpen] = useState(true);
  // Stands below all the hooks, so their number and order are the same whether the form is open or
  // closed.
  if (!open) return <p>Closed</p>;
  // The submit handler returns the promise of the request, so the dialog can tell how long the
  // write is under way.
  return (
    <FormDialog
      title="Form"
      submitLabel="Save"
      onClose={() => setOpen(false)}
      onSubmit={() => fetch('/saved', { method: 'POST', body: JSON.stringify({ amount, chosen }) })}
    >
      <MoneyField label="Amount" required min={100} max={50000} value={amount} onValue={setAmount} />
      <Checklist label="People" searchLabel="Find" options={people} value={chosen} onValue={setChosen} />
      <SegmentedTabs
        label="Many"
        value={tab}
        onChange={setTab}
        items={people.slice(0, 20).map(({ value, label }) => ({ key: value, label }))}
      />
      <CopyButton text="copied text" />
    </FormDialog>
  );
}

/**
 * Lives in the module and not in component state, so unmounting, reopening or retrying cannot
 * reset it.
 */
let broken = true;
/**
 * Throws while rendering, not in an event handler, so the error reaches whatever error boundary
 * surrounds the place where it is drawn.
 */
function Fragile() {
  if (broken) throw new Error('Broken on purpose');
  return <p>Whole</p>;
}
/**
 * The loader resolves to the component itself, not to a module with a default export. Loading
 * therefore succeeds, and the failure comes only from drawing.
 */
const FragileScreen = lazyScreen(async () => Fragile);
/**
 * The dialog is handed onClose, but Fragile ignores its props. While it fails, a way to close can
 * come only from the wrapper.
 */
const FragileDialog = lazyDialog<{ onClose: () => void }>(async () => Fragile);

/**
 * The buttons are siblings of the broken piece, so they stay usable only if the error is caught
 * below this component. Their texts double as the keys that decide what is drawn.
 */
function Failures() {
  const [open, setOpen] = useState('');
  const close = () => setOpen('');
  return (
    <main>
      {['screen', 'window', 'drawer', 'lazy dialog'].map((place) => (
        <Button key={place} onClick={() => setOpen(place)}>
          {place}
        </Button>
      ))}
      {open === 'screen' && <FragileScreen />}
      {open === 'window' && (
        <Modal title="Window" onClose={close}>
          <Fragile />
        </Modal>
      )}
      {open === 'drawer' && (
        <SideDrawer title="Drawer" onClose={close}>
          <Fragile />
        </SideDrawer>
      )}
      {open === 'lazy dialog' && <FragileDialog onClose={close} />}
    </main>
  );
}
// Changes a plain variable, which causes no render: the failure stays on screen until something
// draws the component again, such as a retry.
addEventListener('mend', () => {
  broken = false;
});

/**
 * Creating these elements runs none of the components; only the one passed to render is drawn.
 */
const stages: Record<string, VNode> = { '#kit': <KitPage />, '#forms': <Forms />, '#failures': <Failures /> };
// The hash is read once, at load, and does not include the query. With no hash, or one that is not
// listed, the general stage appears.
render(stages[location.hash] ?? <Stage />, document.body);
