/*
 * Renders a person's safety cases as three sections: the reports they made, the decisions about
 * their own content, and the contacts they blocked. It keeps no state and sends no requests. A
 * click on an appeal or unblock button goes up through the callbacks, and the new state comes back
 * down as fresh `cases`. The entries turn kinds, states and reasons into text through the label
 * helpers and leave the display of appeals to `AppealOutcome`.
 */
import type { VNode } from 'preact';
import { formatDate } from '../../../../core/time';
import { Button, LinkButton } from '../../../../ui';
import { useLanguagePair } from '../../../../ui/translation';
import { AppealOutcome } from '../AppealOutcome';
import type { Appealable, SafetyCases } from '../api';
import {
  type Pair,
  type SafetyReport,
  type SafetyRestriction,
  safetyKindLabel,
  safetyReasonLabel,
  safetyStateLabel,
} from '../report';

interface Props {
  cases: SafetyCases;
  /** While what is shown may be outdated. */
  disabled: boolean;
  /**
   * Gets the whole item, a report or a restriction, because the caller files the appeal from it.
   */
  onAppeal: (item: Appealable) => void;
  onUnblock: (userId: string) => void;
}

export function CaseLists({ cases, disabled, onAppeal, onUnblock }: Props) {
  const pair = useLanguagePair();
  // Shared by reports and restrictions. Whether an appeal is possible is read from `may_appeal`
  // and not worked out from the state here, so an item without that flag gets no button.
  const appealButton = (item: SafetyReport | SafetyRestriction) =>
    item.may_appeal && (
      <Button type="button" secondary small disabled={disabled} onClick={() => onAppeal(item)}>
        {pair('Złóż odwołanie', 'File appeal')}
      </Button>
    );
  return (
    <>
      <Section title={pair('Twoje zgłoszenia', 'Your reports')} empty={pair('Brak zgłoszeń.', 'No reports.')}>
        {cases.reports.map((report) => (
          <li key={report.id}>
            <ReportEntry report={report} />
            {appealButton(report)}
          </li>
        ))}
      </Section>
      <Section
        title={pair('Decyzje dotyczące Twoich treści', 'Decisions about your content')}
        empty={pair('Brak decyzji.', 'No decisions.')}
      >
        {cases.restrictions.map((restriction) => (
          <li key={restriction.id}>
            <RestrictionEntry restriction={restriction} />
            {appealButton(restriction)}
          </li>
        ))}
      </Section>
      <Section
        title={pair('Zablokowane kontakty', 'Blocked contacts')}
        empty={pair('Brak blokad.', 'No blocked contacts.')}
      >
        {cases.contacts.map(({ target_id, name }) => (
          <li key={target_id} class="safety-contact">
            <b>{name}</b>
            <LinkButton disabled={disabled} onClick={() => onUnblock(target_id)}>
              {pair('Odblokuj', 'Unblock')}
            </LinkButton>
          </li>
        ))}
      </Section>
    </>
  );
}

/**
 * Expects a single `map` result as its child, so that `children` is the array of entries and its
 * length tells whether the section is empty. A second child beside the `map` would nest that
 * array, and the text for an empty section would no longer appear.
 */
function Section({ title, empty, children }: { title: string; empty: string; children: VNode[] }) {
  return (
    <section class="safety-section">
      <h3>{title}</h3>
      {children.length ? <ul class="safety-cases">{children}</ul> : <p>{empty}</p>}
    </section>
  );
}

/**
 * The sentence about a moderation action depends on the action being `hide`, while the operator's
 * reasoning shows for any decision that has one. Appeals are keyed by the decision they contest,
 * so two in one list must not share a `decision_version`.
 */
function ReportEntry({ report }: { report: SafetyReport }) {
  const pair = useLanguagePair();
  const { kind, state, created_at, reason, decision, appeals } = report;
  return (
    <>
      <div>
        <b>
          {safetyKindLabel(pair, kind)} · {safetyStateLabel(pair, state)}
        </b>
        <small>
          {formatDate(created_at)} · {safetyReasonLabel(pair, reason)}
        </small>
      </div>
      {decision?.action === 'hide' && (
        <p>{pair('Treść została objęta decyzją moderacyjną.', 'A moderation action was taken on the content.')}</p>
      )}
      {decision?.rationale && <p>{decision.rationale}</p>}
      {appeals?.map((appeal) => (
        <AppealOutcome key={appeal.decision_version} appeal={appeal} />
      ))}
    </>
  );
}

/**
 * `active` is tested first: a lifted restriction gets the same title whatever its kind, so `{
 * active: false, kind: 'announcement' }` reads "Restriction lifted".
 */
function restrictionTitle({ active, kind }: SafetyRestriction): Pair {
  if (!active) return ['Ukrycie cofnięte', 'Restriction lifted'];
  return kind === 'announcement'
    ? ['Ogłoszenie ukryte', 'Announcement hidden']
    : ['Wiadomość ukryta', 'Message hidden'];
}

function RestrictionEntry({ restriction }: { restriction: SafetyRestriction }) {
  const pair = useLanguagePair();
  // The case number shown is the first eight characters of `id`: "1a2b3c4d5e6f" appears as
  // "1a2b3c4d".
  const { id, sent_at, rationale, appeal } = restriction;
  return (
    <>
      <div>
        <b>{pair(...restrictionTitle(restriction))}</b>
        <small>
          {pair('Wysłano', 'Sent')} {formatDate(sent_at)} · {pair('Sprawa', 'Case')} {id.slice(0, 8)}
        </small>
      </div>
      {rationale && <p>{rationale}</p>}
      {appeal && <AppealOutcome appeal={appeal} />}
    </>
  );
}
