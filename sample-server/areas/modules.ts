/*
 * Reports which modules an organization has switched on, lets an owner or admin change them, and
 * refuses writes below the paths of a module that is off. The catalogue drives all of this: it
 * gives the items to show, the keys that may be stored and the paths to guard. The choice lives in
 * the world's modules object, which the guards read on every request, so a change takes effect at
 * once. Hono runs handlers in the order they are registered, so a guard holds just for routes
 * added after modulePaths has run.
 */
import type { Hono } from 'hono';
import { allow, body, type Call, type Env, refuse } from '../http';

/** The tools that an organization may switch off, and the paths whose writes then rest. */
const catalogue: [key: string, label: string, icon: string, description: string, roles: string[], paths?: string[]][] =
  [
    [
      'learning',
      'Materiały i ćwiczenia',
      'BookOpen',
      'Konspekty, biblioteka ćwiczeń i zadania domowe.',
      ['admin', 'instructor', 'parent'],
    ],
    ['progress', 'Postępy', 'Award', 'Cele rozwojowe i osiągnięcia uczestników.', ['admin', 'instructor', 'parent']],
    [
      'appointments',
      'Rezerwacje',
      'CalendarCheck',
      'Terminy indywidualne, które rodziny rezerwują same.',
      ['admin', 'reception', 'instructor', 'parent'],
      ['/appointments'],
    ],
    [
      'passes',
      'Karnety',
      'CreditCard',
      'Pakiety wejść na zajęcia indywidualne.',
      ['admin', 'reception', 'parent'],
      ['/passes'],
    ],
    [
      'renewals',
      'Odnowienia i frekwencja',
      'Repeat',
      'Propozycje na kolejny okres i sygnały frekwencji.',
      ['admin', 'instructor', 'parent'],
    ],
    [
      'pickup',
      'Odbiory dzieci',
      'ShieldCheck',
      'Opiekunowie, osoby upoważnione i kody odbioru.',
      ['admin', 'reception', 'instructor', 'parent'],
    ],
    [
      'camps',
      'Obozy i wyjazdy',
      'Tent',
      'Turnusy, zaliczki i wyposażenie.',
      ['admin', 'reception', 'parent'],
      ['/event-bookings'],
    ],
    ['tournaments', 'Turnieje', 'Trophy', 'Zgłoszenia, drabinki i wyniki.', ['admin', 'instructor', 'parent']],
    [
      'store',
      'Sklep klubowy',
      'ShoppingBag',
      'Stroje i wyposażenie z odbiorem w klubie.',
      ['admin', 'reception', 'parent'],
    ],
    ['partner_api', 'Integracje API', 'KeyRound', 'Klucze i powiadomienia dla innych systemów.', ['admin']],
  ];

/**
 * Gives the same answer after reading and after saving. The roles are passed on for display; the
 * guards do not look at them.
 */
function answer(call: Call) {
  const { enabled, version } = call.get('world').modules;
  const items = catalogue.map(([key, label, icon, description, roles]) => ({
    key,
    label,
    icon,
    description,
    roles,
    enabled: enabled.includes(key),
  }));
  return { items, enabled, version, can_edit: ['owner', 'admin'].includes(call.get('user').role) };
}

export function modulePaths(api: Hono<Env>) {
  // An entry without paths gets no guard, so switching off 'learning' changes only what is
  // reported here.
  for (const [key, , , , , paths = []] of catalogue) {
    for (const path of paths) {
      api.use(`${path}/*`, async (call, next) => {
        // With 'passes' off, a POST to /passes answers 403 while a GET goes through, which keeps
        // old records readable.
        if (call.req.method !== 'GET' && !call.get('world').modules.enabled.includes(key)) {
          refuse(403, 'MODULE_DISABLED', 'Ten moduł jest wyłączony w Twojej organizacji.');
        }
        await next();
      });
    }
  }

  api.get('/org-modules', (call) => call.json(answer(call)));

  api.put('/org-modules', async (call) => {
    allow(call, 'owner', 'admin');
    const { enabled = [], expected_version } = await body<{ enabled?: string[]; expected_version?: number }>(call);
    const { modules } = call.get('world');
    // Guards against lost updates. If two admins both loaded version 3, the first save makes it 4
    // and the second gets 409. A missing expected_version matches no number and is refused as
    // well.
    if (expected_version !== modules.version) {
      refuse(409, 'VERSION_CONFLICT', 'Ustawienia modułów zmieniły się w międzyczasie. Odśwież je i spróbuj ponownie.');
    }
    // Filtering the catalogue, and not the sent list, drops unknown keys and duplicates and fixes
    // the order: ['store', 'x', 'learning', 'store'] is stored as ['learning', 'store'].
    Object.assign(modules, {
      enabled: catalogue.map(([key]) => key).filter((key) => enabled.includes(key)),
      version: modules.version + 1,
    });
    return call.json(answer(call));
  });
}
