/*
 * Brings together the passes of the participants, the products on offer and the dialogs that act
 * on them. One load supplies both lists, and useScreenRecords also carries the writes, their error
 * and notice, and the name of the one under way. The chosen participant narrows the passes and the
 * figures above them, but not the offer. Cards only ask for a dialog; the page keeps which one is
 * open and passes its result to the write.
 */
import { useState } from 'preact/hooks';
import { useOpened, useScreenRecords } from '../../../core/hooks';
import { nameOptions } from '../../../core/labels';
import { useEnabledModules } from '../../../core/modules';
import type { BootstrapData, Pass, PassProduct } from '../../../core/records';
import type { Reload } from '../../../core/screen-props';
import {
  Block,
  Button,
  FilterBar,
  FilterSelect,
  Icon,
  IntroFigure,
  LinkButton,
  LongList,
  PanelEmptyState,
  RecordGrid,
  ScreenIntro,
  ScreenOutcome,
  Skeleton,
} from '../../../ui';
import { translate } from '../../../ui/translation';
import { buyPass, createProduct, loadPasses, publishProduct, revokePass, type Saved } from './api';
import { BuyPassDialog } from './BuyPassDialog';
import { NewProductDialog } from './NewProductDialog';
import { PassCard } from './PassCard';
import { PassHistoryDialog } from './PassHistoryDialog';
import { ProductCard } from './ProductCard';
import { passTotals } from './pass';
import { RevokePassDialog } from './RevokePassDialog';
import './passes.css';

interface Props {
  data: BootstrapData;
  /** The staff also makes offers and takes passes back. */
  admin: boolean;
  /**
   * Handed on to useScreenRecords and not called directly here.
   */
  onDone: Reload;
}

/**
 * Each kind carries the record its dialog needs, so checking kind is enough for the compiler to
 * know whether product or pass is there. A new product has no record yet.
 */
type OpenDialog =
  { kind: 'buy'; product: PassProduct } | { kind: 'history' | 'revoke'; pass: Pass } | { kind: 'product' };

/** Prepaid visits to individual appointments: what each participant has left, and the offer. */
export function PassesPage({ data, admin, onDone }: Props) {
  // EndedPassNote loads the same list under the same key, so the two have to stay alike if either
  // changes.
  const records = useScreenRecords(loadPasses, { key: 'passes', onDone });
  // An empty string means everyone. It is also the first choice in the purchase dialog, so with no
  // filter set the buyer starts without a participant.
  const [participant, setParticipant] = useState('');
  // open is given the whole record, not its id, and the dialogs take the version to send from it.
  const { dialog, open, close } = useOpened<OpenDialog>(records.clear);
  const { enabled } = useEnabledModules();
  // While the modules are not known, booking counts as offered. Once they are, a missing
  // appointments module removes the link in the intro as well as those on the cards.
  const canBook = !enabled || enabled.has('appointments');
  // busy is a name, not a flag: it is made boolean for the page's own controls, while ProductCard
  // gets it whole to find out whether the write is its own.
  const { error, busy, loading } = records;

  // Both lists are empty before the first answer too, so the markup asks records.data before it
  // says that there is nothing.
  const { items = [], products = [] } = records.data ?? {};
  const passes = participant ? items.filter(({ participant_id }) => participant_id === participant) : items;
  // Counted from the filtered passes, so the intro shows one participant's figures when one is
  // chosen.
  const totals = passTotals(passes);
  // A dash stands for a figure that is not known yet; 0 appears only once the list has arrived.
  const count = (total: number) => (records.data ? total : '–');

  // For the dialogs, which are to close when the write is saved: close is passed as onSaved, and
  // the promise goes back to the form. Publishing has no dialog to close and goes through
  // records.write, named by the product id so that its card can recognise it.
  const save = (send: () => Promise<Saved>) => records.save(send, { onSaved: close });

  // The passes have four outcomes: a skeleton while they load, nothing if loading stopped without
  // data, an invitation if the filtered list is empty, and otherwise the cards. In the second case
  // the outcome at the top still offers the refresh. The same invitation appears when a chosen
  // participant has no pass though others do. The empty offer has its own text for the staff, who
  // can add to it. Dialogs are drawn only while their kind is open, so the fields of each start
  // afresh with every opening.
  return (
    <div class="screen">
      <ScreenOutcome
        error={error}
        notice={records.notice}
        busy={!!busy}
        action={
          <LinkButton disabled={!!busy} onClick={() => records.refresh()}>
            {translate('Odśwież')}
          </LinkButton>
        }
      />
      <ScreenIntro
        eyebrow={translate('DOBRY RYTM. WIĘCEJ MOŻLIWOŚCI.')}
        title={[translate('Twoja pasja.'), translate('Wejście po wejściu.')]}
        text={translate(
          'Karnety na zajęcia indywidualne. Wybierz pakiet, zaplanuj termin i miej całą historię pod ręką.',
        )}
        action={
          canBook && (
            <Button href="/panel/rezerwacje">
              {translate('Zobacz wolne terminy')}
              <Icon name="ArrowUpRight" size={18} />
            </Button>
          )
        }
        aside={<Ticket visits={count(totals.visits)} />}
        facts={[
          {
            icon: 'CreditCard',
            tone: 'green',
            value: count(totals.usable),
            label: translate('karnety gotowe lub zaplanowane'),
          },
          { icon: 'Clock3', tone: 'amber', value: count(totals.unpaid), label: translate('karnety do opłacenia') },
          { icon: 'ShieldCheck', value: translate('Pełna historia'), label: translate('każde wejście i anulowanie') },
        ]}
      />

      <Block>
        <FilterBar title={translate(admin ? 'Karnety uczestników' : 'Moje karnety')}>
          <FilterSelect
            label={translate('Uczestnik')}
            value={participant}
            onValue={setParticipant}
            options={[{ value: '', label: translate('Wszyscy uczestnicy') }, ...nameOptions(data.participants ?? [])]}
          />
        </FilterBar>
        {!records.data ? (
          loading && <Skeleton shape="cards" label={translate('Wczytywanie karnetów…')} />
        ) : passes.length === 0 ? (
          <PanelEmptyState
            icon="CreditCard"
            title={translate('Miejsce na kolejne możliwości')}
            text={translate('Wybierz karnet poniżej. Saldo i historia pojawią się tutaj po zamówieniu.')}
          />
        ) : (
          <RecordGrid>
            <LongList
              rows={passes}
              choice={participant}
              draw={(pass) => (
                <PassCard
                  key={pass.id}
                  pass={pass}
                  admin={admin}
                  canBook={canBook}
                  onHistory={() => open({ kind: 'history', pass })}
                  onRevoke={() => open({ kind: 'revoke', pass })}
                />
              )}
            />
          </RecordGrid>
        )}
      </Block>

      <Block
        eyebrow={translate('WYBIERZ SWÓJ RYTM')}
        title={translate('Oferta karnetów')}
        action={
          admin && (
            <Button type="button" secondary icon="Plus" onClick={() => open({ kind: 'product' })}>
              {translate('Nowy pakiet')}
            </Button>
          )
        }
        note={translate(
          'Jeden karnet należy do jednego uczestnika. Pełna wpłata odblokowuje rezerwacje w okresie ważności. Anulowanie w terminie oddaje wejście bez przedłużania ważności.',
        )}
      >
        {records.data && products.length === 0 && (
          <PanelEmptyState
            icon="Package"
            title={translate('Organizator przygotowuje pakiety')}
            text={translate(
              admin
                ? 'Dodaj ofertę, określ liczbę wejść, cenę i zakres terminów.'
                : 'Nowe karnety pojawią się w tym miejscu.',
            )}
          />
        )}
        <RecordGrid>
          {products.map((product) => (
            <ProductCard
              key={product.id}
              product={product}
              admin={admin}
              busy={busy}
              onBuy={() => open({ kind: 'buy', product })}
              onPublish={(published) => records.write(() => publishProduct(product, published), { name: product.id })}
            />
          ))}
        </RecordGrid>
      </Block>

      {dialog?.kind === 'buy' && (
        <BuyPassDialog
          product={dialog.product}
          participants={data.participants ?? []}
          participant={participant}
          admin={admin}
          onBuy={(order) => save(() => buyPass(order))}
          onClose={close}
        />
      )}
      {dialog?.kind === 'product' && (
        <NewProductDialog onSave={(product) => save(() => createProduct(product))} onClose={close} />
      )}
      {dialog?.kind === 'history' && <PassHistoryDialog pass={dialog.pass} onClose={close} />}
      {dialog?.kind === 'revoke' && (
        <RevokePassDialog
          pass={dialog.pass}
          onRevoke={(reason) => save(() => revokePass(dialog.pass, reason))}
          onClose={close}
        />
      )}
    </div>
  );
}

/**
 * Takes the figure ready to show: a number, or the dash that count gives before the list is there.
 */
function Ticket({ visits }: { visits: number | string }) {
  return (
    <IntroFigure
      wordsFirst
      name={translate('Dostępne wejścia')}
      head={
        <>
          {'Orvano '}
          <Icon name="Sparkles" size={14} />
        </>
      }
      value={visits}
      label={translate('opłacone wejścia w karnetach')}
      foot={
        <>
          {translate('TWÓJ NASTĘPNY KROK')}
          <Icon name="ArrowRight" size={12} />
        </>
      }
    />
  );
}
