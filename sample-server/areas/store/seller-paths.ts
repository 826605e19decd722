/*
 * Serves the list of sellers and lets managers add, edit and verify them. Each change answers with
 * the whole directory, so the panel can redraw from one reply. Whatever the client sends passes
 * through readSeller, which leaves out the id, the version and the verified mark, as these are set
 * here. visibleSellers also decides whose settlements a member of the team may see.
 */
import { randomUUID } from 'node:crypto';
import type { Hono } from 'hono';
import type { UserRole } from '../../../src/core/session';
import { teamRoles } from '../../../src/core/session/roles';
import type { Versioned } from '../../../src/panel/store/api';
import type { StoreSellerDirectory } from '../../../src/panel/store/records';
import type { SellerDraft } from '../../../src/panel/store/sellers/api';
import { allow, body, type Call, change, checkVersion, type Env, refuseValue, type Sent } from '../../http';
import { find, numberField, textField } from '../../records';
import type { World } from '../../world';
import { membersOf } from '../members/people';
import { isReady, type Seller, sellersOf } from './state';

export const managers: readonly UserRole[] = ['owner', 'admin'];

/**
 * The prefix ties an account to its provider. After p24_ come one to ten digits without a leading
 * zero: p24_1 fits, p24_01 does not.
 */
const accountForms = { stripe: /^acct_[A-Za-z0-9]{8,64}$/, p24: /^p24_[1-9]\d{0,9}$/ };

const teamOf = (world: World) =>
  membersOf(world)
    .filter(({ role }) => teamRoles.includes(role))
    .map(({ account }) => ({ id: account.id, name: account.name }));

/** All of them for those who manage them; for anybody else of the team, those delegated to them. */
export function visibleSellers(call: Call): Seller[] {
  // Anybody outside the team is turned away here. A seller without a delegate has null, which
  // equals no user's id, so only managers see it.
  const { id, role } = allow(call, ...teamRoles);
  return sellersOf(call.get('world')).filter(({ delegate_id }) => managers.includes(role) || delegate_id === id);
}

function directory(call: Call): StoreSellerDirectory {
  const can_manage = managers.includes(call.get('user').role);
  // `ready` is worked out for each answer and not stored, so it follows `verified` and `active` at
  // once.
  return {
    items: visibleSellers(call).map((seller) => ({ ...seller, ready: isReady(seller) })),
    can_manage,
    staff: can_manage ? teamOf(call.get('world')) : [],
  };
}

/**
 * Returns a full set of values, not a patch: an edit that leaves out `active` switches the seller
 * off, and one without a delegate clears it.
 */
function readSeller(world: World, sent: Sent<SellerDraft>): Omit<Seller, 'id' | 'version' | 'verified'> {
  const provider = sent.provider === 'p24' ? 'p24' : 'stripe';
  const account_id = String(sent.account_id);
  const tax_no = String(sent.tax_no);
  if (!accountForms[provider].test(account_id)) refuseValue('account_id', 'Sprawdź identyfikator konta u operatora.');
  if (!/^\d{10}$/.test(tax_no)) refuseValue('tax_no', 'NIP sprzedawcy musi mieć 10 cyfr.');
  return {
    provider,
    account_id,
    tax_no,
    legal_name: textField(sent.legal_name, 'legal_name', 1, 150),
    contact_email: textField(sent.contact_email, 'contact_email', 3, 150),
    address: textField(sent.address, 'address', 1, 400),
    pickup_address: textField(sent.pickup_address, 'pickup_address', 1, 400),
    terms: textField(sent.terms, 'terms', 50, 10_000),
    commission_bps: numberField(sent.commission_bps, 'commission_bps', 0, 5000),
    shipping_price:
      sent.shipping_price === null ? null : numberField(sent.shipping_price, 'shipping_price', 0, 100_000),
    delegate_id: sent.delegate_id ? find(teamOf(world), sent.delegate_id).id : null,
    active: sent.active === true,
  };
}

export function sellerPaths(api: Hono<Env>) {
  api.get('/store/sellers', (call) => call.json(directory(call)));

  api.post('/store/sellers', async (call) => {
    allow(call, ...managers);
    const world = call.get('world');
    const values = readSeller(world, await body(call));
    // A new seller starts unverified and is not ready to sell until the verify path has been
    // called.
    sellersOf(world).push({ ...values, id: randomUUID(), version: 1, verified: false });
    return call.json(directory(call));
  });

  api.post('/store/sellers/:id', async (call) => {
    allow(call, ...managers);
    const world = call.get('world');
    const sent = await body<Sent<Versioned<SellerDraft>>>(call);
    const seller = find(sellersOf(world), call.req.param('id'));
    // An edit based on an older version stops here, before any value is read or written.
    checkVersion(seller, sent.expected_version);
    const values = readSeller(world, sent);
    // A new account loses the verified mark. Changing the provider does too, since the account's
    // prefix must change with it. The comparison runs before `change` writes the new account.
    change(seller, { ...values, verified: seller.verified && values.account_id === seller.account_id });
    return call.json(directory(call));
  });

  // The played operator knows every account.
  api.post('/store/sellers/:id/verify', async (call) => {
    allow(call, ...managers);
    const seller = find(sellersOf(call.get('world')), call.req.param('id'));
    checkVersion(seller, (await body(call)).expected_version);
    change(seller, { verified: true });
    return call.json(directory(call));
  });
}
