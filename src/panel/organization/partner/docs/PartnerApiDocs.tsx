/*
 * Renders the partner API's documentation as a column of topics, from a quick start to the
 * checking of webhook signatures. The base address is worked out once in PartnerApiDocs and handed
 * to the topics that print it, so the text, the curl samples and the OpenAPI link agree. The scope
 * table is generated from the contract module, while limits, error codes and lead fields are
 * written out here as prose.
 */
import { CopyButton, DataTable, Icon, LinkButton } from '../../../../ui';
import { text, translate } from '../../../../ui/translation';
import { partnerApiBaseUrl, partnerScopes } from '../contract';
import { CodeSample } from './CodeSample';
import { authorization, leadRequest, offersRequest } from './samples';
import { code, Topic } from './Topic';
import { Signatures, Webhooks } from './WebhookTopics';

export function PartnerApiDocs() {
  const base = partnerApiBaseUrl();
  return (
    <>
      <QuickStart base={base} />
      <Scopes />
      <Limits />
      <Leads base={base} />
      <Webhooks />
      <Signatures />
    </>
  );
}

/**
 * The same base goes to the visible code, the copy button, the sample and the link to
 * openapi.json, so what is copied matches what is read.
 */
function QuickStart({ base }: { base: string }) {
  return (
    <Topic title={translate('Szybki start')} icon="Code">
      <p>
        {translate(
          'Partner API pozwala własnej stronie lub aplikacji pobierać ofertę i harmonogram oraz zgłaszać kontakty do CRM. Zapytania wysyłaj z serwera, nigdy z przeglądarki czy aplikacji mobilnej. Adres bazowy:',
        )}
      </p>
      <p class="meta">
        {code(base)} <CopyButton text={base} />
      </p>
      <CodeSample label={translate('Przykład zapytania (curl)')} text={offersRequest(base)} />
      <p class="footnote">
        {translate('Dokument OpenAPI 3.1 do importu w narzędziach (Postman, Swagger, generatory klientów): ')}
        <LinkButton external href={`${base}/openapi.json`}>
          openapi.json <Icon name="ExternalLink" size={14} />
        </LinkButton>
      </p>
    </Topic>
  );
}

/**
 * Built once when the module loads, so the descriptions stay as text() values and are translated
 * in the cell that renders them. Each scope of the contract becomes a row, such as offers:read
 * with GET /offers. The whoami row is added by hand, and its empty scope is printed as a dash.
 */
const operations = [
  ...Object.entries(partnerScopes).map(([scope, { operation, description }]) => ({ scope, operation, description })),
  { scope: '', operation: 'GET /whoami', description: text('Informacje o używanym kluczu (nazwa, zakresy, limity).') },
];

/**
 * Rows are keyed by operation and not by scope, because whoami has an empty scope. Two scopes that
 * shared one operation would therefore clash.
 */
function Scopes() {
  return (
    <Topic title={translate('Uwierzytelnianie i zakresy')} icon="KeyRound">
      <p>
        {translate('Każde zapytanie wymaga nagłówka ')}
        {code(authorization)}
        {translate(
          '. Klucz należy do jednej organizacji i ma nadane zakresy. Nigdy nie zwraca danych uczestników ani innych organizacji. Klucz możesz w każdej chwili wymienić lub unieważnić.',
        )}
      </p>
      <DataTable
        caption={translate('Zakresy kluczy')}
        rows={operations}
        rowKey={({ operation }) => operation}
        columns={[
          { key: 'scope', label: translate('Zakres'), cell: ({ scope }) => (scope ? code(scope) : '—') },
          { key: 'operation', label: translate('Endpoint'), cell: ({ operation }) => code(operation) },
          { key: 'description', label: translate('Opis'), cell: ({ description }) => translate(description) },
        ]}
      />
    </Topic>
  );
}

/**
 * The figures are fixed text, so a change of the server's limits has to be carried over here by
 * hand, whereas PartnerApiKeys prints the limits it loads. Sentences are cut up around code() to
 * keep literals such as RateLimit-Reset and 429 out of the translated fragments. The blanks at the
 * ends of those fragments separate the words and must survive a rewording.
 */
function Limits() {
  return (
    <Topic title={translate('Limity')} icon="Zap">
      <ul>
        <li>
          {translate(
            '120 zapytań na minutę na klucz (kubełek żetonów, odnawiany na bieżąco). Zgłoszenia kontaktowe: 10 na minutę na klucz i 500 na dobę na organizację.',
          )}
        </li>
        <li>
          {translate('Każda odpowiedź zawiera nagłówki ')}
          {code('RateLimit-Limit')}, {code('RateLimit-Remaining')}
          {translate(' i ')}
          {code('RateLimit-Reset')}
          {translate('. Po przekroczeniu limitu otrzymasz ')}
          {code('429')}
          {translate(' z nagłówkiem ')}
          {code('Retry-After')}
          {translate(' (sekundy).')}
        </li>
        <li>
          {translate('Listy mają paginację kursorem: parametry ')}
          {code('limit')}
          {translate(' (1–100) i ')}
          {code('cursor')}
          {translate(' (wartość ')}
          {code('next_cursor')}
          {translate('). Kwoty podawane są w groszach.')}
        </li>
        <li>
          {translate('Błędy mają postać ')}
          {code('{"code":"…","message":"…"}')}
          {translate('. Najczęstsze kody: ')}
          {code('INVALID_API_KEY')} (401), {code('INSUFFICIENT_SCOPE')} (403), {code('VALIDATION')} (400),{' '}
          {code('RATE_LIMITED')} (429).
        </li>
      </ul>
    </Topic>
  );
}

/**
 * The fields named here have to stay in step with leadRequest, whose example sends all six: the
 * four required ones, name, email, message and consent, and the optional phone and external_id.
 */
function Leads({ base }: { base: string }) {
  return (
    <Topic title={translate('Zgłaszanie kontaktu')} icon="ContactRound">
      <p>
        {translate('Wymagane: ')}
        {code('name')}, {code('email')}, {code('message')}
        {translate(' i ')}
        {code('consent: true')}
        {translate(' (potwierdzenie, że osoba zgodziła się na kontakt). Opcjonalnie ')}
        {code('phone')}
        {translate(' i ')}
        {code('external_id')}
        {translate(' — ten sam ')}
        {code('external_id')}
        {translate(' nie utworzy drugiego kontaktu. Nie wysyłaj danych dzieci; pola spoza schematu są odrzucane.')}
      </p>
      <CodeSample label={translate('Przykład zgłoszenia (curl)')} text={leadRequest(base)} />
    </Topic>
  );
}
