/*
 * Shows the discounts tab: the sibling discount, the standing rules, the coupon codes and the
 * codes already assigned. One resource loads all of it, and its answer is split by kind into the
 * blocks. Switching a discount and withdrawing a code go through records.change, whereas the
 * dialogs save through records.save. At most one dialog is open at a time, held by useOpened.
 */
import { useOpened } from '../../../../core/hooks';
import type { BootstrapData } from '../../../../core/records';
import { Block, Button, LoadingState, Notice, ScreenOutcome } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { PricingErrorAlert } from '../notices';
import { usePricingResource } from '../resource';
import { AssignCouponDialog } from './AssignCouponDialog';
import {
  type CouponRedemption,
  type Discount,
  type DiscountKind,
  loadDiscounts,
  toggleDiscountActive,
  withdrawRedemption,
} from './api';
import { DiscountEditor } from './DiscountEditor';
import { DiscountRows } from './DiscountRows';
import { listedRedemptions, siblingDiscount } from './discount';
import { usePeople } from './people';
import { RedemptionRows } from './RedemptionRows';

/**
 * Either the word for the coupon assignment or the props that tell the editor what to open. The
 * object is spread into DiscountEditor, so its keys must match the props there; without initial
 * the editor adds a new discount.
 */
type OpenDialog = 'assignment' | { kind: DiscountKind; initial?: Discount };

export function DiscountsTab({ canEdit, data }: { canEdit: boolean; data: BootstrapData }) {
  const records = usePricingResource(loadDiscounts);
  const { data: answer, busy, save } = records;
  const { dialog, open, close } = useOpened<OpenDialog>();
  // Loaded once here and handed to both dialogs, together with its own error text.
  const people = usePeople(data);
  // Editing needs the caller's permission and no explicit refusal from the server. An answer that
  // is still on its way, or that lacks can_edit, does not block it.
  const editing = canEdit && answer?.can_edit !== false;
  const discounts = answer?.items ?? [];
  const tariffs = answer?.tariffs ?? [];
  const sibling = siblingDiscount(discounts);
  // Disabled coupons stay in this list, because their rows offer to switch them on again and the
  // assigned codes are shown with it. The assignment dialog gets the active ones alone.
  const coupons = discounts.filter(({ kind }) => kind === 'coupon');
  const activeCoupons = coupons.filter(({ active }) => active);
  const redemptions = listedRedemptions(answer?.redemptions ?? []);

  // Passing the record's own kind keeps the editor's fields in step with the record.
  const onEdit = (initial: Discount) => open({ kind: initial.kind, initial });
  // The discount is the one from before the change, so an active one leads to the notice that it
  // was disabled. Its id becomes the busy id that DiscountRows compares with each row.
  const onToggle = (discount: Discount) =>
    records.change(discount.id, () => toggleDiscountActive(discount), {
      notice: translate(
        discount.active ? 'Rabat wyłączony. Nie obejmie kolejnych należności.' : 'Rabat ponownie aktywny.',
      ),
      fallback: translate('Nie udało się zmienić rabatu.'),
    });
  const withdraw = (redemption: CouponRedemption) =>
    records.change(redemption.id, () => withdrawRedemption(redemption), {
      notice: translate('Cofnięto przypisanie kodu.'),
      fallback: translate('Nie udało się cofnąć przypisania.'),
    });
  // Undefined removes the edit and switch buttons from all three lists at once.
  const actions = editing ? { busy, onEdit, onToggle } : undefined;
  // Gives false when editing is off, which Preact draws as nothing. The sibling button is the one
  // primary button; the other two are secondary.
  const addButton = (kind: DiscountKind, label: string) =>
    editing && (
      <Button type="button" secondary={kind !== 'sibling'} icon="Plus" onClick={() => open({ kind })}>
        {label}
      </Button>
    );

  // The three discount blocks wait for the first answer, but the assigned codes and the dialog
  // stand outside that branch and depend on their own conditions. The button for a sibling
  // discount is offered just while none is found, so a second one cannot be added from here.
  // Assigning needs at least one active coupon, since the dialog starts with the first of them.
  return (
    <>
      <Notice calm>
        {translate(
          'Kolejność naliczania: proporcja lub liczba zajęć, rabat rodzeństwa, rabaty stałe (najpierw procentowe, potem kwotowe), na końcu kod rabatowy. Należność nigdy nie spada poniżej 0 zł, a wystawione należności nie zmieniają się.',
        )}
      </Notice>
      <ScreenOutcome notice={records.notice} error={records.refusal} busy={!!busy} />
      <PricingErrorAlert text={records.error} onRetry={records.retry} />
      {records.waiting ? (
        <LoadingState rows={4} label={translate('Wczytywanie')} />
      ) : (
        <>
          <Block
            title={translate('Rabat rodzeństwa')}
            action={!sibling && addButton('sibling', translate('Ustaw rabat'))}
            note={
              sibling &&
              translate(
                'Rodzinę tworzą uczestnicy z tym samym opiekunem. Pełną kwotę płaci dziecko z najwyższą opłatą w miesiącu, kolejne otrzymują rabat. Dzieci rozliczone wcześniej w tym miesiącu zachowują swoją kolejność.',
              )
            }
          >
            <DiscountRows
              discounts={sibling ? [sibling] : []}
              actions={actions}
              empty={translate('Rabat rodzeństwa nie jest ustawiony.')}
            />
          </Block>
          <Block title={translate('Rabaty stałe')} action={addButton('rule', translate('Nowy rabat'))}>
            <DiscountRows
              discounts={discounts.filter(({ kind }) => kind === 'rule')}
              actions={actions}
              empty={translate('Brak rabatów stałych, np. stypendium lub Karta Dużej Rodziny.')}
            />
          </Block>
          <Block
            title={translate('Kody rabatowe')}
            action={
              editing && (
                <div class="row-actions">
                  {activeCoupons.length > 0 && (
                    <Button type="button" secondary icon="UserRoundPlus" onClick={() => open('assignment')}>
                      {translate('Przypisz kod')}
                    </Button>
                  )}
                  {addButton('coupon', translate('Nowy kod'))}
                </div>
              )
            }
          >
            <DiscountRows
              discounts={coupons}
              actions={actions}
              empty={translate(
                'Brak kodów rabatowych. Kod przypisany uczestnikowi zostanie naliczony przy najbliższym wystawieniu należności.',
              )}
            />
          </Block>
        </>
      )}
      {redemptions.length > 0 && (
        <Block title={translate('Przypisane kody')}>
          <RedemptionRows
            redemptions={redemptions}
            coupons={coupons}
            busy={busy}
            onWithdraw={editing ? withdraw : undefined}
          />
        </Block>
      )}
      {dialog &&
        (dialog === 'assignment' ? (
          <AssignCouponDialog coupons={activeCoupons} tariffs={tariffs} people={people} save={save} onClose={close} />
        ) : (
          <DiscountEditor {...dialog} tariffs={tariffs} people={people} save={save} onClose={close} />
        ))}
    </>
  );
}
