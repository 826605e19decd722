/*
 * Draws one piece of the kit page, with buttons that open a form window, a confirmation, a side
 * drawer and a message. All state lives in the component: the buttons set it, the overlays are
 * drawn from it, and their callbacks reset it. Submitting the form lays a second dialog over it,
 * while the separate confirmation plays a write that runs and then fails. Nothing is sent
 * anywhere.
 */
import { useState } from 'preact/hooks';
import {
  AppLoader,
  AskFirst,
  Avatar,
  Button,
  ConfirmDialog,
  FieldGrid,
  FormDialog,
  LoadingState,
  MoneyField,
  Notice,
  SelectField,
  SideDrawer,
  TabList,
  TabPanel,
  Toast,
} from '../..';
import { Piece } from '../../kit-page/Piece';

/**
 * The place in the list becomes the key, as text: the first label gets '0' and the sixth '5'. The
 * initial `tab` relies on this.
 */
const tabs = ['Przegląd', 'Zapisy', 'Rozliczenia', 'Obecności', 'Nieobecności', 'Zgody'].map((label, place) => ({
  key: String(place),
  label,
}));

export function Overlays() {
  // Holds the key of the one overlay that is open, or '' for none, so a new key replaces the
  // overlay before it.
  const [open, setOpen] = useState('');
  // Two buttons write here. With '' the message box goes but `Toast` stays mounted, and no timer
  // clears the text: it stands until closed.
  const [toast, setToast] = useState('');
  // Kept apart from `open`, so that the question can lie over the form; answering or closing it
  // leaves the form where it was.
  const [second, setSecond] = useState(false);
  // While true, the confirmation is locked and shows no error. While false its error shows, even
  // at the first opening.
  const [busy, setBusy] = useState(false);
  // Text, with a decimal comma. Kept outside the dialog, a changed amount is still there when the
  // form is opened again.
  const [amount, setAmount] = useState('447,00');
  const [tab, setTab] = useState('0');
  const close = () => setOpen('');
  // `key` must equal one that is compared with `open` below, or the press draws nothing.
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
        <AskFirst
          subject={
            <>
              <b>Oliwia Szczepańska</b> · Obóz letni
            </>
          }
          loses="Miejsce może przypaść kolejnej osobie."
        >
          <Button type="button" secondary danger onClick={() => setToast('Zapis został anulowany')}>
            Anuluj zapis
          </Button>
        </AskFirst>
      </div>
      <div class="kit-loader">
        <AppLoader />
      </div>
      {open === 'form' && (
        <FormDialog
          narrow
          title="Zaksięguj otrzymaną wpłatę"
          subject={
            <>
              <b>Oliwia Szczepańska</b> · NAL/2026/0871
            </>
          }
          submitLabel="Zapisz wpłatę"
          onSubmit={() => setSecond(true)}
          onClose={close}
        >
          <Notice>Wprowadzaj wyłącznie wpłaty faktycznie otrzymane przez organizację.</Notice>
          <FieldGrid>
            <MoneyField span="half" label="Kwota (zł)" required min={1} value={amount} onValue={setAmount} />
            <SelectField
              span="half"
              label="Sposób otrzymania"
              value="transfer"
              options={[
                { value: 'transfer', label: 'Przelew bankowy' },
                { value: 'cash', label: 'Gotówka' },
              ]}
            />
          </FieldGrid>
        </FormDialog>
      )}
      {second && (
        <ConfirmDialog
          title="Zapisać wpłatę?"
          submitLabel="Zapisz"
          onSubmit={() => setSecond(false)}
          onClose={() => setSecond(false)}
        >
          Drugie okno leży na pierwszym i tylko ono słucha klawiatury.
        </ConfirmDialog>
      )}
      {open === 'confirm' && (
        <ConfirmDialog
          title="Odwołać zajęcia?"
          submitLabel="Odwołaj zajęcia"
          danger
          busy={busy}
          error={busy ? '' : 'Brak połączenia z serwerem. Sprawdź internet i spróbuj ponownie.'}
          onSubmit={() => {
            // This handler returns no promise, so `busy` alone turns away a second submit during
            // the three seconds.
            setBusy(true);
            setTimeout(() => setBusy(false), 3000);
          }}
          onClose={close}
        >
          Rodziny 12 uczestników otrzymają powiadomienie.
        </ConfirmDialog>
      )}
      {open === 'drawer' && (
        <SideDrawer
          title="Oliwia Szczepańska"
          subject="7 lat · ur. 9 mar 2019"
          avatar={<Avatar name="Oliwia Szczepańska" size={52} />}
          tabs={<TabList id="profile" look="lined" label="Sekcje profilu" items={tabs} value={tab} onChange={setTab} />}
          onClose={close}
        >
          <TabPanel id="profile" value={tab}>
            <LoadingState rows={8} />
            <LoadingState rows={8} />
          </TabPanel>
        </SideDrawer>
      )}
      <Toast onClose={() => setToast('')}>{toast}</Toast>
    </Piece>
  );
}
