/*
 * Documents outgoing webhooks in two topics: what is sent and when it is retried, and how a
 * receiver checks the signature. The event list is generated from the contract's labels. The
 * receiver sample is the source of example-receiver.ts, imported raw as a string, so readers see
 * the same code that its test runs.
 */
import { translate } from '../../../../ui/translation';
import { webhookEventLabels } from '../contract';
import { CodeSample } from './CodeSample';
import receiver from './example-receiver.ts?raw';
import { envelope } from './samples';
import { code, Topic } from './Topic';

/**
 * The delays in the text grow fourfold: 30 s, 2 min, 8 min, 32 min and 128 min, which is 2 h 8
 * min. These five waits plus the first attempt make the six tries it names.
 */
export function Webhooks() {
  return (
    <Topic title={translate('Webhooki wychodzące')} icon="Webhook">
      <p>
        {translate('Zarejestruj adres HTTPS w zakładce Webhooki. Orvano wyśle na niego żądanie ')}
        {code('POST')}
        {translate(
          ' z JSON-em poniżej. Payload zawiera wyłącznie identyfikatory — szczegóły pobierzesz przez Partner API. Odpowiedz kodem 2xx w ciągu 8 sekund. W razie błędu ponowimy wysyłkę (łącznie 6 prób: po 30 s, 2 min, 8 min, 32 min i 2 h 8 min), a potem oznaczymy dostawę jako nieudaną. Dostawa jest „co najmniej raz”, więc deduplikuj po polu ',
        )}
        {code('id')}.
      </p>
      <CodeSample label={translate('Koperta zdarzenia')} text={envelope} />
      <p>{translate('Zdarzenia: ')}</p>
      <ul>
        {Object.entries(webhookEventLabels).map(([event, label]) => (
          <li key={event}>
            {code(event)} — {translate(label)}
          </li>
        ))}
      </ul>
      <p>
        {translate('Odwołanie zajęć generuje zarówno ')}
        {code('class.changed')}
        {translate(', jak i ')}
        {code('class.cancelled')}.
      </p>
    </Topic>
  );
}

/**
 * The five-minute limit, the signed string and the two v1 values described here mirror isSigned in
 * the sample below, where the tolerance is 300 seconds, so they have to change together.
 */
export function Signatures() {
  return (
    <Topic title={`${translate('Weryfikacja podpisu')} (Node.js)`} icon="ShieldCheck">
      <p>
        {translate('Każda dostawa ma nagłówki ')}
        {code('X-Orva-Event')}, {code('X-Orva-Delivery')}
        {translate(' i ')}
        {code('X-Orva-Signature: t=<unix>,v1=<hex>')}
        {translate(', gdzie ')}
        {code(translate('v1 = HMAC-SHA256(sekret, t + "." + surowe_body)'))}
        {translate(
          '. Sprawdzaj podpis w stałym czasie i odrzucaj żądania starsze niż 5 minut. Podczas wymiany sekretu z karencją nagłówek zawiera dwa podpisy ',
        )}
        {code('v1')}
        {translate(' — wystarczy, że jeden pasuje.')}
      </p>
      <CodeSample label={`${translate('Odbiornik webhooka')} (Node.js, Hono)`} text={receiver} />
    </Topic>
  );
}
