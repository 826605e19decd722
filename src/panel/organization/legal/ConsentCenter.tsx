/*
 * Shows the legal documents, the consents with a button to give or withdraw each, and the history
 * of acceptances. One `records` object loads all of this and carries the requests, so its `busy`
 * and `error` serve the whole card. Most consents are decided by a single click; the one for AI
 * first fetches its terms and is granted from a dialog. Accepting new documents in the notice
 * refreshes the card, so that the history keeps up.
 */
import { useRef, useState } from 'preact/hooks';
import { joinFacts } from '../../../core/facts';
import { useOpened, useScreenRecords } from '../../../core/hooks';
import { formatDate, shortDate } from '../../../core/time';
import { Button, ErrorNote, FormDialog, LinkButton, Row, useKeptFocus } from '../../../ui';
import { useLanguage, useLanguagePair } from '../../../ui/translation';
import { SettingsCard } from '../account/SettingsCard';
import { useAiConsentFields } from './ai-consent';
import {
  type AiConsentTerms,
  type Consent,
  type ConsentEntry,
  grantAiConsent,
  grantConsent,
  loadAiConsentTerms,
  loadConsents,
  withdrawConsent,
} from './api';
import { consentActionLabels, consentKeyLabels, legalLabel } from './consents';
import { LegalReacceptNotice } from './LegalReacceptNotice';
import { documentLink } from './links';

/**
 * The key of the one consent that needs its terms read first. It has to match the key that
 * `grantAiConsent` sends.
 */
const aiKey = 'ai_processing';
const historyAtFirst = 6;

/** The product's documents, the consents that a person may give and withdraw, and what has been accepted so far. */
export function ConsentCenter() {
  const pair = useLanguagePair();
  const locale = useLanguage();
  // The wording depends on the language, so the language is the key of the load and a switch
  // fetches the records again.
  const records = useScreenRecords(() => loadConsents(locale), { key: locale, onChange: 'keep' });
  const { dialog: aiTerms, open, close } = useOpened<AiConsentTerms>();
  const { busy } = records;
  const list = useRef<HTMLUListElement>(null);
  // All the buttons are disabled while a request runs, and a disabled button cannot hold the
  // focus. The list has a `tabIndex` of -1, so that it can be focused from code without becoming a
  // tab stop.
  useKeptFocus(list, !!busy);

  // Asked under the key of the AI row, so that its button is the one that shows as busy. Nothing
  // is granted yet, and without terms no dialog opens.
  const readAiTerms = async () => {
    const terms = await records.ask(loadAiConsentTerms, { name: aiKey });
    if (terms) open(terms);
  };
  // Withdrawal comes first, so the consent for AI is taken back at once like any other. Only
  // giving it leads through the terms.
  const decide = ({ key, given }: Consent) => {
    if (given) return records.write(() => withdrawConsent(key), { name: key });
    if (key !== aiKey) return records.write(() => grantConsent(key), { name: key });
    return readAiTerms();
  };
  // The dialog closes after a refusal too, which leaves the card and its error note in view. The
  // failure still passes through `finally` to `records.write`.
  const grantAi = () => records.write(() => grantAiConsent().finally(close), { name: aiKey });
  // Follows the same order of cases as `decide`, so that the label tells what the click will do.
  // Change the two together.
  const actionLabel = ({ key, given }: Consent) => {
    if (given) return pair('Wycofaj', 'Withdraw');
    return key === aiKey ? pair('Przeczytaj i wyraź zgodę', 'Read and give consent') : pair('Wyrażam zgodę', 'I agree');
  };

  // Until the first load succeeds there is nothing but a possible error. The hooks stand above
  // this return because they must run in the same order on every draw.
  if (!records.data) return <ErrorNote>{records.error}</ErrorNote>;
  const { documents, consents, history } = records.data;
  return (
    <SettingsCard
      eyebrow={pair('TWOJE DECYZJE', 'YOUR CHOICES')}
      title={pair('Dokumenty i zgody', 'Documents and consents')}
    >
      <ul class="legal-documents">
        {documents?.map(({ id, title, url }) => {
          // A document whose address gives no usable link is still listed, by its title alone.
          const link = documentLink(url);
          return (
            <li key={id}>
              {link ? (
                <LinkButton external href={link} icon="FileText">
                  {title}
                </LinkButton>
              ) : (
                title
              )}
            </li>
          );
        })}
      </ul>
      <LegalReacceptNotice onAccepted={() => records.refresh()} />
      <ul ref={list} class="rows" tabIndex={-1}>
        {consents?.map((consent) => (
          <Row
            key={consent.key}
            title={legalLabel(consentKeyLabels, consent.key)}
            detail={
              consent.given
                ? pair('Udzielona ', 'Granted ') + formatDate(consent.at, shortDate)
                : pair('Nieudzielona', 'Not granted')
            }
            actions={
              <Button
                type="button"
                secondary
                small
                busy={busy === consent.key}
                disabled={!!busy}
                onClick={() => decide(consent)}
              >
                {actionLabel(consent)}
              </Button>
            }
          />
        ))}
      </ul>
      <ErrorNote>{records.error}</ErrorNote>
      <ConsentHistory entries={history ?? []} />
      {aiTerms && <AiConsentDialog terms={aiTerms} busy={!!records.busy} onGrant={grantAi} onClose={close} />}
    </SettingsCard>
  );
}

/**
 * The entries come newest first, so the shortened list holds the latest six. The button appears
 * from the seventh entry on; with exactly six there is nothing more to show.
 */
function ConsentHistory({ entries }: { entries: readonly ConsentEntry[] }) {
  const pair = useLanguagePair();
  const [expanded, setExpanded] = useState(false);
  return (
    <div class="legal-history">
      <h3>{pair('Historia akceptacji', 'Acceptance history')}</h3>
      {entries.length === 0 ? (
        <p class="sub">{pair('Nie zapisano jeszcze żadnych akceptacji.', 'No acceptances recorded yet.')}</p>
      ) : (
        <ul>
          {(expanded ? entries : entries.slice(0, historyAtFirst)).map((entry) => (
            <li key={entry.id}>
              <b>{legalLabel(consentKeyLabels, entry.consent_key)}</b>
              <span class="sub">
                {joinFacts(
                  legalLabel(consentActionLabels, entry.action),
                  formatDate(entry.occurred_at, shortDate),
                  entry.document_version,
                )}
              </span>
            </li>
          ))}
        </ul>
      )}
      {entries.length > historyAtFirst && (
        <LinkButton aria-expanded={expanded} onClick={() => setExpanded(!expanded)}>
          {expanded ? pair('Pokaż mniej', 'Show less') : pair('Pokaż wszystkie', 'Show all')}
        </LinkButton>
      )}
    </div>
  );
}

interface AiConsentDialogProps {
  terms: AiConsentTerms;
  busy: boolean;
  onGrant: () => unknown;
  onClose: () => void;
}

/**
 * Mounted only while there are terms to show, so each opening starts with empty boxes. Submitting
 * waits for `complete`, which matters because `grantAiConsent` declares the person an adult in
 * every request.
 */
function AiConsentDialog({ terms, busy, onGrant, onClose }: AiConsentDialogProps) {
  const pair = useLanguagePair();
  const { fields, complete } = useAiConsentFields(terms, 'all');
  return (
    <FormDialog
      focusForm={false}
      title={pair('Zanim zaczniesz korzystać z AI', 'Before you start using AI')}
      submitLabel={pair('Wyrażam zgodę', 'I agree')}
      submitDisabled={!complete}
      busy={busy}
      onSubmit={onGrant}
      onClose={onClose}
    >
      {fields}
    </FormDialog>
  );
}
