import { formatMoney } from '../../../core/money';
import type { PassProduct } from '../../../core/records';
import { Button, Icon, Pill } from '../../../ui';
import { translate } from '../../../ui/translation';

interface Props {
  product: PassProduct;
  admin: boolean;
  /** The name of the write under way. */
  busy: string;
  onBuy: () => void;
  onPublish: (published: boolean) => void;
}

export function ProductCard({ product, admin, busy, onBuy, onPublish }: Props) {
  const { name, price, visits, valid_days, max_minutes, max_slot_price, published } = product;
  const terms = [
    translate('Wejścia: {0} · dni ważności: {1}', visits, valid_days),
    translate('Termin do {0} minut', max_minutes),
    translate('Cena terminu do {0}', formatMoney(max_slot_price)),
  ];
  return (
    <li class="card scr-card">
      <header>
        <span class="eyebrow">{translate('INDYWIDUALNIE')}</span>
        {published ? (
          <Pill tone="green">{translate('W ofercie')}</Pill>
        ) : (
          <Pill tone="muted">{translate('Ukryty')}</Pill>
        )}
      </header>
      <h3>{name}</h3>
      <p class="pas-price">
        <b>{formatMoney(price)}</b> <small>{translate('za cały pakiet')}</small>
      </p>
      <ul class="pas-terms">
        {terms.map((term) => (
          <li key={term}>
            <Icon name="Check" size={16} />
            {term}
          </li>
        ))}
      </ul>
      {(published || admin) && (
        <footer>
          {published && (
            <Button type="button" secondary onClick={onBuy}>
              {translate('Wybierz karnet')}
              <Icon name="ArrowRight" size={18} />
            </Button>
          )}
          {admin && (
            <button
              type="button"
              class="small-link"
              disabled={!!busy}
              aria-busy={busy === product.id || undefined}
              onClick={() => onPublish(!published)}
            >
              {translate(published ? 'Ukryj nową sprzedaż' : 'Opublikuj ofertę')}
            </button>
          )}
        </footer>
      )}
    </li>
  );
}
