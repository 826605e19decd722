/*
 * Takes enquiries from the public contact form. The choices offered and the choices accepted come
 * from the same operator profile, so the form and the check agree. An enquiry is checked, filed
 * with the contact centre and answered with a reference, which is remembered by request id so that
 * a repeated sending files nothing new.
 */
import type { Hono } from 'hono';
import type { ContactEnquiry, ContactOptions, ContactReceipt } from '../../../src/site/contact/api';
import { body, type Env, refuseValue, type Sent } from '../../http';
import { textField } from '../../records';
import { platformState, type World } from '../../world';
import { fileEnquiry } from '../contact-centre/state';
import { operatorProfile } from './operator-profile';

/** The references given, by request id. */
const referencesOf = platformState(() => new Map<string, string>());

/**
 * A profile without applications or topics gives empty lists, and then no enquiry can pass the
 * check.
 */
function optionsOf(world: World) {
  const { profile, revision } = operatorProfile(world);
  return {
    applications: profile.contact_apps ?? [],
    topics: profile.contact_topics ?? [],
    privacy_revision: revision,
  } satisfies ContactOptions;
}

function checked(world: World, sent: Sent<ContactEnquiry>) {
  const { applications, topics } = optionsOf(world);
  // Built field by field, so nothing else that was sent gets filed. A missing application becomes
  // the text "undefined", which the list check below turns down.
  const enquiry = {
    name: textField(sent.name, 'name', 2, 150),
    email: textField(sent.email, 'email', 1, 254),
    application: String(sent.application),
    topic: String(sent.topic),
    message: textField(sent.message, 'message', 10, 6000),
  };
  if (!/^\S+@\S+\.\S+$/.test(enquiry.email)) refuseValue('email', 'Podaj prawidłowy adres e-mail.');
  if (!applications.includes(enquiry.application) || !topics.includes(enquiry.topic))
    refuseValue('topic', 'Wybierz aplikację i temat z listy.');
  if (sent.privacy_ack !== true)
    refuseValue('privacy_ack', 'Potwierdź zapoznanie się z informacją o przetwarzaniu danych.');
  // People do not see a honeypot field, so a filled one points to an automated sender.
  if (sent.honeypot) refuseValue('honeypot', 'Nie udało się przyjąć zgłoszenia.');
  return enquiry;
}

export function contactPaths(api: Hono<Env>) {
  api.get('/public/contact-options', (call) => call.json(optionsOf(call.get('world'))));

  api.post('/public/contact', async (call) => {
    const sent = await body<Sent<ContactEnquiry>>(call);
    const world = call.get('world');
    const requestId = textField(sent.request_id, 'request_id', 1, 100);
    // A repeat gets the first reference whatever it holds: the form keeps its id until it has seen a success.
    const reference = referencesOf(world).get(requestId) ?? fileEnquiry(world, checked(world, sent)).reference;
    // Reached only after filing has succeeded. A refused enquiry leaves no entry, so it can be
    // corrected and sent again with the same id.
    referencesOf(world).set(requestId, reference);
    const message = 'Dziękujemy, zgłoszenie zostało zapisane. Odpowiemy na podany adres e-mail.';
    return call.json({ reference, message } satisfies ContactReceipt);
  });
}
