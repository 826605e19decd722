import { useState } from 'preact/hooks';
import { Link } from 'wouter-preact';
import { apiPath, apiRequest } from '../../../core/api';
import type { BootstrapData, Pass, PassProduct } from '../../../core/records';
import type { Reload } from '../../../core/screen-props';
import { Button, EmptyState, Icon, PanelSectionTitle, SelectField } from '../../../ui';
import { translate } from '../../../ui/translation';
import { CardsSkeleton, ScreenIntro, ScreenOutcome, useScreenRecords } from '../screen';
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
  onDone: Reload;
}

type OpenDialog =
  { kind: 'buy'; product: PassProduct } | { kind: 'history' | 'revoke'; pass: Pass } | { kind: 'product' };

/** Prepaid visits to individual appointments: what each participant has left, and the offer. */
export function PassesPage({ data, admin, onDone }: Props) {
  const records = useScreenRecords<{ items: Pass[]; products: PassProduct[] }>('/passes', { onDone });
  const [participant, setParticipant] = useState('');
  const [dialog, setDialog] = useState<OpenDialog>();
  const { error, busy, loading } = records;
  const open = (next: OpenDialog) => {
    // What was refused before has nothing to do with the new dialog.
    records.clearError();
    setDialog(next);
  };
  const close = () => setDialog(undefined);

  const { items = [], products = [] } = records.data ?? {};
  const passes = participant ? items.filter(({ participant_id }) => participant_id === participant) : items;
  const totals = passTotals(passes);
  const waiting = loading && !records.data;
  const count = (total: number) => (records.data ? total : '–');

  const write = (path: string, body: object, name?: string) =>
    records.write(() => apiRequest(path, body), { name, onSaved: close });

  return (
    <div class="scr">
      <ScreenOutcome
        error={error}
        notice={records.notice}
        busy={!!busy}
        action={
          <button type="button" class="small-link" disabled={!!busy} onClick={() => records.refresh()}>
            {translate('Odśwież')}
          </button>
        }
      />
      <ScreenIntro
        eyebrow={translate('DOBRY RYTM. WIĘCEJ MOŻLIWOŚCI.')}
        title={[translate('Twoja pasja.'), translate('Wejście po wejściu.')]}
        text={translate(
          'Karnety na zajęcia indywidualne. Wybierz pakiet, zaplanuj termin i miej całą historię pod ręką.',
        )}
        action={
          <Link class={admin ? 'button secondary' : 'button'} href="/panel/rezerwacje">
            {translate('Zobacz wolne terminy')}
            <Icon name="ArrowUpRight" size={18} />
          </Link>
        }
        aside={<Ticket visits={count(totals.visits)} />}
        facts={[
          { icon: 'CreditCard', value: count(totals.usable), label: translate('karnety gotowe lub zaplanowane') },
          { icon: 'Clock3', value: count(totals.unpaid), label: translate('karnety do opłacenia') },
          { icon: 'ShieldCheck', value: translate('Pełna historia'), label: translate('każde wejście i anulowanie') },
        ]}
      />

      <section class="pas-part">
        <div class="pas-bar">
          <h2>{translate(admin ? 'Karnety uczestników' : 'Moje karnety')}</h2>
          <SelectField
            label={translate('Uczestnik')}
            value={participant}
            onValue={setParticipant}
            options={[
              { value: '', label: translate('Wszyscy uczestnicy') },
              ...(data.participants ?? []).map(({ id, name }) => ({ value: id, label: name })),
            ]}
          />
        </div>
        {waiting ? (
          <CardsSkeleton label={translate('Wczytywanie karnetów…')} />
        ) : passes.length === 0 ? (
          <div class="card">
            <EmptyState
              icon="CreditCard"
              title={translate('Miejsce na kolejne możliwości')}
              text={translate('Wybierz karnet poniżej. Saldo i historia pojawią się tutaj po zamówieniu.')}
            />
          </div>
        ) : (
          <ul class="res-grid">
            {passes.map((pass) => (
              <PassCard
                key={pass.id}
                pass={pass}
                admin={admin}
                onHistory={() => open({ kind: 'history', pass })}
                onRevoke={() => open({ kind: 'revoke', pass })}
              />
            ))}
          </ul>
        )}
      </section>

      <section class="pas-part">
        <div>
          <p class="eyebrow">{translate('WYBIERZ SWÓJ RYTM')}</p>
          <PanelSectionTitle
            title={translate('Oferta karnetów')}
            action={
              admin && (
                <Button type="button" secondary onClick={() => open({ kind: 'product' })}>
                  <Icon name="Plus" size={18} />
                  {translate('Nowy pakiet')}
                </Button>
              )
            }
          />
          <p class="sub">
            {translate(
              'Jeden karnet należy do jednego uczestnika. Pełna wpłata odblokowuje rezerwacje w okresie ważności. Anulowanie w terminie oddaje wejście bez przedłużania ważności.',
            )}
          </p>
        </div>
        {!waiting && products.length === 0 && (
          <div class="card">
            <EmptyState
              icon="Package"
              title={translate('Organizator przygotowuje pakiety')}
              text={translate(
                admin
                  ? 'Dodaj ofertę, określ liczbę wejść, cenę i zakres terminów.'
                  : 'Nowe karnety pojawią się w tym miejscu.',
              )}
            />
          </div>
        )}
        <ul class="res-grid">
          {products.map((product) => (
            <ProductCard
              key={product.id}
              product={product}
              admin={admin}
              busy={busy}
              onBuy={() => open({ kind: 'buy', product })}
              onPublish={(published) =>
                write(
                  apiPath`/passes/products/${product.id}/publication`,
                  { version: product.version, published },
                  product.id,
                )
              }
            />
          ))}
        </ul>
      </section>

      {dialog?.kind === 'buy' && (
        <BuyPassDialog
          product={dialog.product}
          participants={data.participants ?? []}
          participant={participant}
          error={error}
          busy={!!busy}
          onBuy={(order) => write('/passes', order)}
          onClose={close}
        />
      )}
      {dialog?.kind === 'product' && (
        <NewProductDialog
          error={error}
          busy={!!busy}
          onSave={(product) => write('/passes/products', product)}
          onClose={close}
        />
      )}
      {dialog?.kind === 'history' && <PassHistoryDialog pass={dialog.pass} onClose={close} />}
      {dialog?.kind === 'revoke' && (
        <RevokePassDialog
          error={error}
          busy={!!busy}
          onRevoke={(reason) =>
            write(apiPath`/passes/${dialog.pass.id}/revoke`, { version: dialog.pass.version, reason })
          }
          onClose={close}
        />
      )}
    </div>
  );
}

function Ticket({ visits }: { visits: number | string }) {
  return (
    <section class="pas-ticket" aria-label={translate('Dostępne wejścia')}>
      <p>
        {'Orvano '}
        <Icon name="Sparkles" size={16} />
      </p>
      <b>{visits}</b>
      <span>{translate('opłacone wejścia w karnetach')}</span>
      <footer class="eyebrow">
        {translate('TWÓJ NASTĘPNY KROK')}
        <Icon name="ArrowRight" size={16} />
      </footer>
    </section>
  );
}
