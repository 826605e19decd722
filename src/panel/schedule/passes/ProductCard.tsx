/*
 * Shows the terms of one product, with a purchase button while it is published and, for the staff,
 * a switch that hides or publishes it. Both buttons only report to the parent, so the card changes
 * when it is given a changed product.
 */
import { formatMoney } from '../../../core/money';
import type { PassProduct } from '../../../core/records';
import {
  Button,
  Icon,
  LinkButton,
  Pill,
  RecordCard,
  RecordFact,
  RecordFacts,
  RecordFoot,
  RecordHead,
  RecordKey,
} from '../../../ui';
import { translate } from '../../../ui/translation';

interface Props {
  product: PassProduct;
  admin: boolean;
  /** The name of the write under way. */
  busy: string;
  onBuy: () => void;
  /**
   * Receives the state wanted, the opposite of the present one: a published product calls it with
   * false.
   */
  onPublish: (published: boolean) => void;
}

export function ProductCard({ product, admin, busy, onBuy, onPublish }: Props) {
  const { name, price, visits, valid_days, max_minutes, max_slot_price, published } = product;
  // Each line is also its own key in the list; the differing words keep the three apart even when
  // their numbers match.
  const terms = [
    translate('Wejścia: {0} · dni ważności: {1}', visits, valid_days),
    translate('Termin do {0} minut', max_minutes),
    translate('Cena terminu do {0}', formatMoney(max_slot_price)),
  ];
  // A hidden product looks ended and can't be bought, but the staff keeps its switch. Any write
  // under way disables the switch, and only the product whose id it bears shows as busy: with busy
  // 'a', card 'a' shows progress and card 'b' is merely disabled.
  return (
    <RecordCard state={published ? undefined : 'ended'}>
      <RecordHead
        eyebrow={translate('INDYWIDUALNIE')}
        title={name}
        pill={<Pill tone={published ? 'green' : 'muted'}>{translate(published ? 'W ofercie' : 'Ukryty')}</Pill>}
      />
      <RecordKey value={formatMoney(price)} note={translate('za cały pakiet')} />
      <RecordFacts look="checks">
        {terms.map((term) => (
          <RecordFact key={term} icon="Check">
            {term}
          </RecordFact>
        ))}
      </RecordFacts>
      <RecordFoot>
        {published && (
          <Button type="button" lead onClick={onBuy}>
            {translate('Wybierz karnet')}
            <Icon name="ArrowRight" size={16} />
          </Button>
        )}
        {admin && (
          <LinkButton
            quiet={published}
            className={published ? 'push' : undefined}
            disabled={!!busy}
            busy={busy === product.id}
            onClick={() => onPublish(!published)}
          >
            {translate(published ? 'Ukryj nową sprzedaż' : 'Opublikuj ofertę')}
          </LinkButton>
        )}
      </RecordFoot>
    </RecordCard>
  );
}
