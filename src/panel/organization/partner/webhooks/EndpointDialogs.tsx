/*
 * Holds the dialogs for adding or editing a webhook endpoint, replacing its signing secret and
 * deleting it. Each keeps at most its own form state and hands the result to a callback that
 * returns a promise; the parent does the rest and decides when to close. Editing differs in that
 * the dialog also prepares the call that sends the change.
 */
import { useState } from 'preact/hooks';
import { useForm } from '../../../../core/hooks';
import { entryOf } from '../../../../core/tables';
import { Checklist, ChoiceGroup, ConfirmDialog, FormDialog, TextField } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { webhookEventLabels } from '../contract';
import { changeEndpoint, type EndpointTerms, type WebhookEndpoint } from './api';

/**
 * The raw event name is the label, since that is what the receiver deals with, and its translated
 * description is a note beside it. An event without an entry in the table gets no note but can
 * still be chosen.
 */
function eventChoice(event: string) {
  const label = entryOf(webhookEventLabels, event);
  return { value: event, label: event, note: label && translate(label) };
}

interface EndpointProps {
  /** Without it the form is for a new one. */
  endpoint?: WebhookEndpoint;
  /**
   * The events the server offers at present; an edited endpoint may hold others as well.
   */
  offered: string[];
  /** `change` sends the terms to an endpoint that is edited. */
  onSave: (terms: EndpointTerms, change?: () => Promise<unknown>) => Promise<unknown>;
  onClose: () => void;
}

/**
 * One form serves both cases, and the presence of endpoint decides the texts, the starting values
 * and whether onSave gets a change to run.
 */
export function EndpointDialog({ endpoint, offered, onSave, onClose }: EndpointProps) {
  // A new endpoint starts with lead.created ticked, but only if it is offered; otherwise no event
  // is ticked. An edited one starts from its own values, and ?? keeps an empty description or list
  // as it is instead of replacing it.
  const { form, field } = useForm<EndpointTerms>({
    url: endpoint?.url ?? 'https://',
    description: endpoint?.description ?? '',
    events: endpoint?.events ?? offered.filter((event) => event === 'lead.created'),
  });
  // Stays undefined for a new endpoint, which is how onSave tells adding from editing. It is made
  // anew on each render, so it sends the form as it stands and not as it was opened.
  const change = endpoint && (() => changeEndpoint(endpoint, form));
  // An event that the server no longer offers must stay in sight to be unticked.
  const events = [...new Set([...offered, ...(endpoint?.events ?? [])])];
  // With a and b offered and b and c on the endpoint, the list shows a, b and c; the Set keeps b
  // from appearing twice. At least one event must stay ticked, or the button is disabled, so an
  // endpoint cannot be saved without events.
  return (
    <FormDialog
      narrow
      title={translate(endpoint ? 'Edytuj endpoint' : 'Nowy endpoint webhook')}
      submitLabel={translate(endpoint ? 'Zapisz zmiany' : 'Dodaj endpoint')}
      busyLabel={translate('Zapisywanie…')}
      submitDisabled={form.events.length === 0}
      send={() => onSave(form, change)}
      onClose={onClose}
    >
      <TextField
        label={translate('Adres HTTPS odbiorcy')}
        hint={translate('Adres musi używać HTTPS i publicznej nazwy domeny. Adresy lokalne i prywatne są odrzucane.')}
        type="url"
        inputMode="url"
        autoComplete="off"
        placeholder="https://partner.example/orva-webhook"
        required
        maxLength={500}
        {...field('url')}
      />
      <TextField
        label={translate('Opis (opcjonalnie)')}
        placeholder={translate('np. System CRM partnera')}
        maxLength={200}
        {...field('description')}
      />
      <Checklist
        className="pa-events"
        label={translate('Zdarzenia')}
        options={events.map(eventChoice)}
        {...field('events')}
      />
    </FormDialog>
  );
}

interface RotateSecretProps {
  url: string;
  /**
   * Receives hours as a number, where 0 is a real choice and must not be taken for a missing
   * value.
   */
  onRotate: (graceHours: number) => Promise<unknown>;
  onClose: () => void;
}

export function RotateSecretDialog({ url, onRotate, onClose }: RotateSecretProps) {
  // Kept as text because the choices have text values, and converted on sending: '24' becomes 24
  // and '0' becomes 0. The overlap is preselected, so an immediate replacement has to be chosen on
  // purpose.
  const [grace, setGrace] = useState('24');
  return (
    <FormDialog
      narrow
      title={translate('Nowy sekret podpisu')}
      subject={<b class="pa-address">{url}</b>}
      submitLabel={translate('Wygeneruj nowy sekret')}
      busyLabel={translate('Generowanie…')}
      send={() => onRotate(Number(grace))}
      onClose={onClose}
    >
      <ChoiceGroup
        label={translate('Dotychczasowy sekret')}
        value={grace}
        onValue={setGrace}
        options={[
          {
            value: '24',
            label: translate('Podpisuj obydwoma przez 24 godziny'),
            note: translate('Nagłówek zawiera podpis starym i nowym sekretem, więc odbiorca ma czas na zmianę.'),
          },
          {
            value: '0',
            label: translate('Wymień natychmiast'),
            note: translate('Stary sekret przestaje być używany od razu.'),
          },
        ]}
      />
    </FormDialog>
  );
}

interface DeleteEndpointProps {
  url: string;
  onConfirm: () => Promise<unknown>;
  onClose: () => void;
}

/**
 * Needs no form: the question, the address and what happens to waiting deliveries are all the user
 * has to weigh. The address is shown so that the right endpoint can be recognised before it goes.
 */
export function DeleteEndpointDialog({ url, onConfirm, onClose }: DeleteEndpointProps) {
  return (
    <ConfirmDialog
      danger
      title={translate('Usunąć endpoint?')}
      subject={<b class="pa-address">{url}</b>}
      submitLabel={translate('Usuń endpoint')}
      send={onConfirm}
      onClose={onClose}
    >
      {translate('Oczekujące dostawy zostaną pominięte. Dziennik dostaw pozostanie dostępny.')}
    </ConfirmDialog>
  );
}
