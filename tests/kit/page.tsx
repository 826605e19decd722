import { render } from 'preact';
import { useState } from 'preact/hooks';
import {
  Button,
  ConfirmDialog,
  ExportDownloadButton,
  Icon,
  Modal,
  PasswordField,
  SecretField,
  SideDrawer,
  TabList,
  TabPanel,
} from '../../src/ui';
import { KitPage } from '../../src/ui/kit-page/KitPage';
import '../../src/ui/styles/index.css';

/** Pieces of the kit in the situations that the stories try out. */
function Stage() {
  const [open, setOpen] = useState<'window' | 'drawer'>();
  const [asking, setAsking] = useState(false);
  const [busy, setBusy] = useState(false);
  const [tab, setTab] = useState('first');
  const [typed, setTyped] = useState('');
  // A new callback with every letter typed: a dialog has to call the newest.
  const close = () => {
    setOpen(undefined);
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
        <Icon name="constructor" />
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
          confirmLabel="Do it"
          busy={busy}
          onConfirm={() => setBusy(true)}
          onClose={() => setAsking(false)}
        >
          Sure?
        </ConfirmDialog>
      )}
    </main>
  );
}

render(location.hash === '#kit' ? <KitPage /> : <Stage />, document.body);
