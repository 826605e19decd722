/*
 * Guides one irreversible anonymization from preview to request. It first asks the server what
 * would be removed, what would stay and what stands in the way. Blockers end the matter with a
 * list of reasons; without them a form shows the counts and asks for an optional reason, the proof
 * and a ticked statement. The form sends through onAnonymize and shows a failure itself, while
 * closing after a success is left to the parent.
 */
import { useState } from 'preact/hooks';
import { failureText } from '../../../core/api';
import { useAction, useLoad } from '../../../core/hooks';
import { entryOf } from '../../../core/tables';
import {
  Button,
  CheckField,
  DialogFoot,
  DialogForm,
  type IconName,
  Modal,
  Notice,
  Skeleton,
  TextAreaField,
} from '../../../ui';
import { text, translate, translateServerMessage } from '../../../ui/translation';
import { ProofFields } from '../personal-data/ProofFields';
import { isProofComplete, noProof, proofBody } from '../personal-data/proof';
import { RetryNotice } from '../personal-data/RetryNotice';
import {
  type Anonymization,
  type AnonymizationPreview,
  type KeptKind,
  type PrivacyParticipant,
  previewAnonymization,
  type RemovedKind,
} from './api';

/**
 * Keyed by the server's blocker code. A code that is not listed falls back to the Info icon, so a
 * new one still shows its message.
 */
const blockerIcons: Readonly<Record<string, IconName>> = {
  ACTIVE_ENROLLMENTS: 'Layers3',
  WAITLIST: 'Hourglass',
  BOOKINGS: 'CalendarCheck',
  ALREADY_ANONYMIZED: 'ShieldCheck',
  PROTECTED_TEST_RECORD: 'FlaskConical',
};

/**
 * With satisfies, the compiler rejects a missing or unknown kind, so a new RemovedKind does not
 * build without its label. The order here is the order on screen. The labels are translated only
 * when Counts renders them.
 */
const removedLabels = {
  contact_and_notes: text('Dane osobowe i kontaktowe'),
  guardian_links: text('Powiązania z opiekunami'),
  pickup_persons: text('Osoby upoważnione do odbioru'),
  pickup_log: text('Imiona w dzienniku odbiorów'),
  attendance_notes: text('Notatki z obecności'),
  absence_reasons: text('Powody nieobecności'),
  history_versions: text('Wcześniejsze wersje rekordu'),
  bank_transfer_texts: text('Teksty przelewów bankowych (płatnik, tytuł, notatka)'),
} satisfies Record<RemovedKind, string>;

/**
 * Kept apart from the removed kinds because the preview counts the two groups in separate objects.
 */
const keptLabels = {
  invoices: text('Faktury'),
  payments: text('Wpłaty i zwroty'),
  attendance: text('Wpisy obecności'),
  enrollments: text('Zapisy do grup'),
} satisfies Record<KeptKind, string>;

interface Props {
  participant: PrivacyParticipant;
  /**
   * Has to return the promise of the request: the form's busy state and its error both hang on it.
   */
  onAnonymize: (body: Anonymization) => Promise<unknown>;
  onClose: () => void;
}

/**
 * The rest object carries onAnonymize and onClose, which are passed on to the form together.
 */
export function ParticipantAnonymizeDialog({ participant, ...calls }: Props) {
  const { onClose } = calls;
  // The preview also brings mfa_enabled, so the form cannot know whether to ask for a code before
  // this has loaded.
  const { data: preview, error, loading } = useLoad(() => previewAnonymization(participant), { key: participant.id });
  const subject = (
    <>
      <b>{participant.name}</b>
      {participant.birth_year ? ` · ${translate('Rocznik {0}', participant.birth_year)}` : ''}
    </>
  );
  // The form appears only once a preview is there and names no blocker; null, a missing field and
  // an empty list all count as none. The other branch covers loading, failure and blockers. Its
  // close button waits until loading ends, and a failure has no retry link here, so trying again
  // means reopening the dialog.
  return (
    <Modal title={translate('Anonimizacja danych uczestnika')} subject={subject} onClose={onClose}>
      {preview && !preview.blockers?.length ? (
        <AnonymizeForm preview={preview} {...calls} />
      ) : (
        <>
          <div class="modal-body">
            {loading && <Skeleton shape="form" label={translate('Sprawdzamy powiązane dane…')} />}
            <RetryNotice failure={error} />
            {preview?.blockers?.map(({ code, message }) => (
              <Notice key={code} tone="amber" live="alert" icon={entryOf(blockerIcons, code) ?? 'Info'}>
                {translateServerMessage(message)}
              </Notice>
            ))}
          </div>
          {!loading && (
            <DialogFoot>
              <Button type="button" secondary onClick={onClose}>
                {translate('Zamknij')}
              </Button>
            </DialogFoot>
          )}
        </>
      )}
    </Modal>
  );
}

/**
 * A component of its own, so that the reason, the proof and the tick start only when a preview
 * without blockers exists.
 */
function AnonymizeForm({
  preview,
  onAnonymize,
  onClose,
}: Omit<Props, 'participant'> & { preview: AnonymizationPreview }) {
  const [reason, setReason] = useState('');
  const [proof, setProof] = useState(noProof);
  const [understood, setUnderstood] = useState(false);
  const { run, busy, error } = useAction();
  const { removes, keeps, open_balance, mfa_enabled } = preview;

  // The literal true in confirm is fixed here; what stands behind it is the tick, without which
  // the submit button stays disabled. An untouched reason goes out as an empty string.
  const send = () => onAnonymize({ ...proofBody(proof, mfa_enabled), confirm: true, reason });

  // The warning about unpaid dues needs a balance above zero: 50 shows it, while 0, null and a
  // missing value do not.
  return (
    <DialogForm
      danger
      submitLabel={translate('Anonimizuj dane')}
      submitIcon="EyeOff"
      submitDisabled={!understood || !isProofComplete(proof, mfa_enabled)}
      busy={!!busy}
      error={failureText(error)}
      actions={
        <Button type="button" secondary onClick={onClose}>
          {translate('Wróć')}
        </Button>
      }
      onSubmit={() => run(send)}
    >
      <div class="prv-pair">
        <Counts title={translate('Zostanie usunięte')} labels={removedLabels} counts={removes} />
        <Counts title={translate('Pozostanie bez danych osobowych')} labels={keptLabels} counts={keeps} />
      </div>
      {(open_balance ?? 0) > 0 && (
        <Notice calm tone="amber" icon="Wallet">
          {translate(
            'Uczestnik ma nieopłacone należności. Faktury pozostaną, ale nie będzie już danych kontaktowych do rozliczenia.',
          )}
        </Notice>
      )}
      <TextAreaField
        label={translate('Powód (opcjonalnie, do dziennika)')}
        rows={2}
        maxLength={300}
        value={reason}
        onValue={setReason}
      />
      <ProofFields passwordLabel={translate('Twoje hasło')} value={proof} onChange={setProof} needsCode={mfa_enabled} />
      <CheckField
        required
        label={translate('Rozumiem, że anonimizacji nie można cofnąć.')}
        checked={understood}
        onValue={setUnderstood}
      />
    </DialogForm>
  );
}

interface CountsProps {
  title: string;
  labels: Readonly<Record<string, string>>;
  counts: Readonly<Record<string, number | null>> | null | undefined;
}

function Counts({ title, labels, counts }: CountsProps) {
  // Walks the labels and not the counts, so a kind without a label is never shown. From invoices
  // 3, payments 0 and attendance null only the invoices remain; if nothing remains, the list says
  // so in one line.
  const rows = Object.entries(labels).filter(([kind]) => (counts?.[kind] ?? 0) > 0);
  return (
    <div>
      <h3>{title}</h3>
      <ul class="prv-counts">
        {rows.map(([kind, label]) => (
          <li key={kind}>
            {translate(label)}: <b>{counts?.[kind]}</b>
          </li>
        ))}
        {rows.length === 0 && <li>{translate('Brak')}</li>}
      </ul>
    </div>
  );
}
