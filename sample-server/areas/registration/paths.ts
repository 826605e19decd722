/*
 * Founds organizations: it offers the list of industries, looks up a taxpayer by number and takes
 * the registration itself. A registration is checked in full against the fields, the consents and
 * the existing accounts before anything is stored. Then the new world is made, and the owner, the
 * staff entry, the first branch, the consents and the audit entry are put into it. Other areas
 * hear of it last, through organizationRegistered.
 */
import { randomUUID } from 'node:crypto';
import type { Hono } from 'hono';
import type {
  OrganizationRegistrationRequest,
  RegistrationOptions,
  Taxpayer,
} from '../../../src/panel/organization/registration/api';
import { body, type Env, refuse, type Sent } from '../../http';
import { signInName } from '../../seed/accounts';
import type { Platform } from '../../world';
import { findAccount } from '../account/paths';
import { audit } from '../audit/state';
import { keepSignupConsents, requireSignupConsents } from '../legal/signup';
import { addAccount, isEmail, joinStaff } from '../members/people';
import { organizationRegistered } from './happenings';

/**
 * Both offered to the form and used to check what it sends, so a new entry here is accepted at
 * once.
 */
const industries = ['Sport', 'Języki obce', 'Muzyka', 'Taniec', 'Robotyka', 'Sztuka', 'Obozy i półkolonie', 'Inne'];

/** Invented entries of the VAT register. The first has the number that the form gives as an example. */
const taxpayers = new Map<string, Taxpayer>([
  [
    '5260250274',
    {
      name: 'Akademia Żuraw sp. z o.o.',
      regon: '000000017',
      street: 'ul. Przykładowa 12',
      postal_code: '00-950',
      city: 'Warszawa',
    },
  ],
  [
    '1234563218',
    { name: 'Fundacja Dobry Takt', regon: '', street: 'ul. Próbna 3', postal_code: '30-001', city: 'Kraków' },
  ],
]);

/**
 * Makes the last part of the page's address from the name. Each run of other characters becomes
 * one hyphen, and a hyphen at either end goes: "abc -- def!" turns into "abc-def". If that is
 * taken while the platform has 3 worlds, the result is "abc-def-3". A name that leaves nothing
 * becomes "organizacja".
 */
function freeSlug({ worlds }: Platform, name: string): string {
  const wanted =
    signInName(name)
      .replace(/[^a-z0-9]+/g, '-')
      .replace(/^-|-$/g, '') || 'organizacja';
  const isTaken = [...worlds.values()].some(({ organization }) => organization.slug === wanted);
  return isTaken ? `${wanted}-${worlds.size}` : wanted;
}

export function registrationPaths(api: Hono<Env>) {
  api.get('/public/register/options', (call) => call.json({ industries } satisfies RegistrationOptions));

  api.get('/public/nip-lookup', (call) => {
    // Spaces and hyphens are dropped, so "526-025-02-74" finds the entry 5260250274.
    const taxpayer = taxpayers.get((call.req.query('nip') ?? '').replace(/[\s-]/g, ''));
    if (!taxpayer)
      refuse(404, 'NIP_NOT_FOUND', 'Nie znaleźliśmy tego NIP w wykazie podatników VAT. Wpisz dane ręcznie.');
    return call.json(taxpayer);
  });

  api.post('/public/register', async (call) => {
    const sent = await body<Sent<OrganizationRegistrationRequest>>(call);
    // A field that was not sent reads as an empty text, so the checks below need no case for it.
    const typed = (field: keyof typeof sent) => String(sent[field] ?? '').trim();
    const { platform } = call.get('world');
    // The password is not trimmed, since spaces at its ends belong to it. The e-mail is put in
    // lower case before it is checked, looked up and stored.
    const [name, email, password] = [typed('organization'), typed('email').toLowerCase(), String(sent.password ?? '')];

    // Each entry holds a field, whether its rule is kept, and the message. Only the first broken
    // rule is reported, so the order here decides which one the form shows.
    const fault = (
      [
        ['organization', name.length >= 3, 'Nazwa organizacji musi mieć co najmniej 3 znaki.'],
        ['industry', industries.includes(typed('industry')), 'Wybierz branżę z listy.'],
        ['name', typed('name') !== '', 'Podaj imię i nazwisko'],
        ['email', isEmail(email), 'Podaj poprawny e-mail'],
        ['password', password.length >= 12, 'Hasło musi mieć co najmniej 12 znaków'],
      ] as const
    ).find(([, holds]) => !holds);
    if (fault) {
      const [field, , message] = fault;
      // Here alone the fields of a refusal are an object.
      return call.json({ code: 'VALIDATION', message, fields: { [field]: message } }, 422);
    }
    requireSignupConsents(sent);
    if (findAccount(call.get('world'), email)) {
      refuse(409, 'ACCOUNT_EXISTS', 'Konto z tym adresem już istnieje. Zaloguj się albo podaj inny e-mail.');
    }

    // From here on data is stored. The steps below write to this new world and not to the one the
    // call came in with.
    const world = platform.found({ id: randomUUID(), name, slug: freeSlug(platform, name) });
    // The account comes before the rest, because the staff entry, the consents and the audit all
    // refer to it.
    const owner = addAccount(world, 'owner', { name: typed('name'), email, password });
    joinStaff(world, owner, 'Właściciel');
    const [street, city] = [typed('street'), typed('city')];
    // Every organization starts with a branch, even when no name, street or town was typed.
    world.data.branches.push({
      id: randomUUID(),
      version: 1,
      name: typed('branch') || 'Siedziba główna',
      address: street,
      city,
    });
    keepSignupConsents(world, owner.id, sent, 'org_terms_dpa');
    audit(world, owner, 'business.profile_created', world.organization.id);
    // Told once the owner, the staff entry and the branch exist, so a listener can find them in
    // the world. The tax number loses its spaces and hyphens just as in the lookup.
    organizationRegistered.tell(world, {
      tax_no: typed('tax_no').replace(/[\s-]/g, ''),
      regon: typed('regon'),
      postal_code: typed('postal_code'),
      phone: typed('phone'),
      industry: typed('industry'),
      street,
      city,
    });
    return call.json({ message: 'Twoja organizacja jest gotowa. Zostały dwa kroki.' });
  });
}
