/*
 * Draws one workflow rule as a card: pills for its state, a short account of its event, conditions
 * and actions, and the buttons. It keeps no state and writes nothing itself; each button calls
 * back to the parent, which passes `busy` to block editing and pausing during a write.
 */
import { joinFacts } from '../../../core/facts';
import { labelOf } from '../../../core/labels';
import { Button, Detail, LinkButton, Pill, RecordCard, RecordFoot, RecordHead } from '../../../ui';
import { plural, translate } from '../../../ui/translation';
import type { StoredWorkflow } from './api';
import { domainEvents } from './vocabulary';

interface Props {
  rule: StoredWorkflow;
  /** While any write runs, the card's version may be about to change. */
  busy: boolean;
  /**
   * Receives the state asked for, not the present one: the card calls it with `!paused`.
   */
  onPause: (paused: boolean) => void;
  onEdit: () => void;
  onHistory: () => void;
}

export function WorkflowCard({ rule, busy, onPause, onEdit, onHistory }: Props) {
  const { version, published_version, enabled, paused, conditions, actions } = rule;
  // Saving past the published version makes the card a draft. Version 5 with 3 published shows a
  // draft v5 and, unless paused, v3 as the one in force; 5 with 5 shows it as published.
  const isLive = published_version === version;
  // Any value but "any" reads as "all". The word appears only when there are conditions.
  const match = translate(rule.match === 'any' ? 'dowolny' : 'wszystkie');
  // The "off" pill is tied to a live version, so a switched-off draft does not show it. A rule
  // never published has no pause button. The `!!` before `published_version` keeps a zero from
  // being drawn as text.
  return (
    <RecordCard>
      <p class="pill-row">
        {isLive ? (
          <Pill tone="green">{translate('Opublikowana v{0}', version)}</Pill>
        ) : (
          <Pill tone="gold">{translate('Szkic v{0}', version)}</Pill>
        )}
        {!isLive && !!published_version && !paused && (
          <Pill tone="muted">{translate('Obowiązuje v{0}', published_version)}</Pill>
        )}
        {isLive && !enabled && <Pill tone="muted">{translate('Wyłączona')}</Pill>}
        {paused && <Pill tone="gold">{translate('Wstrzymany')}</Pill>}
      </p>
      <RecordHead title={rule.name} />
      <dl class="wf-nodes">
        <Detail label={translate('KIEDY')}>{labelOf(domainEvents, rule.event)}</Detail>
        <Detail label={translate('JEŻELI')}>
          {conditions.length > 0
            ? joinFacts(plural(conditions.length, 'warunek', 'warunki', 'warunków'), match)
            : translate('Bez dodatkowych warunków')}
        </Detail>
        <Detail label={translate('TO')}>{plural(actions.length, 'akcja', 'akcje', 'akcji')}</Detail>
      </dl>
      <RecordFoot>
        <Button type="button" lead disabled={busy} onClick={onEdit}>
          {translate('Edytuj i testuj')}
        </Button>
        <LinkButton quiet onClick={onHistory}>
          {translate('Historia')}
        </LinkButton>
        {!!published_version && (
          <LinkButton quiet className="push" disabled={busy} onClick={() => onPause(!paused)}>
            {translate(paused ? 'Wznów proces' : 'Wstrzymaj proces')}
          </LinkButton>
        )}
      </RecordFoot>
    </RecordCard>
  );
}
