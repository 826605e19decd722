/*
 * Lists the account's active sessions and offers to end one of them or all but the current one. It
 * sends nothing itself: `onEnd` and `onEndOthers` pass the wish to the caller, whose running
 * action comes back as `busy`. While an action runs, the controls that end sessions are disabled.
 */
import { dayAndTime, formatDate } from '../../../core/time';
import { Button, deviceLabel, Icon, LinkButton, Pill, Row, Skeleton } from '../../../ui';
import { translate } from '../../../ui/translation';
import type { AuthSession } from './api';
import { SettingsCard } from './SettingsCard';

interface ActiveSessionsProps {
  /** Missing until they are loaded, and when that failed. */
  sessions?: readonly AuthSession[];
  /**
   * Tells apart the two reasons for missing sessions: true draws the skeleton, false the message
   * that loading failed.
   */
  loading: boolean;
  /**
   * The name of the running action, or "" when there is none. Only `end-others` shows the lower
   * button as busy; other names just disable it.
   */
  busy: string;
  onEnd: (session: AuthSession) => void;
  onEndOthers: () => void;
}

/**
 * The current session gets a pill in place of the link, so it cannot be ended from its row. The
 * lower button needs at least two sessions, because with a single one there is no other to end.
 */
export function ActiveSessions({ sessions, loading, busy, onEnd, onEndOthers }: ActiveSessionsProps) {
  return (
    <SettingsCard
      title={translate('Twoje aktywne sesje')}
      lead={translate('Zakończ dostęp na urządzeniu, z którego już nie korzystasz.')}
    >
      {!sessions &&
        (loading ? (
          <Skeleton shape="rows" count={2} label={translate('Wczytywanie…')} />
        ) : (
          <p class="sub">{translate('Nie udało się wczytać danych.')}</p>
        ))}
      <ul class="rows">
        {sessions?.map((session) => (
          <Row
            key={session.id}
            lead={<Icon name="ShieldCheck" />}
            title={deviceName(session.agent)}
            detail={`${translate('Od ')}${formatDate(session.created_at, dayAndTime)}`}
            button={
              session.current ? (
                <Pill tone="green">{translate('Bieżąca')}</Pill>
              ) : (
                <LinkButton danger disabled={busy !== ''} onClick={() => onEnd(session)}>
                  {translate('Zakończ sesję')}
                </LinkButton>
              )
            }
          />
        ))}
      </ul>
      <div class="line">
        <Button
          type="button"
          secondary
          busy={busy === 'end-others'}
          disabled={busy !== '' || !sessions || sessions.length < 2}
          onClick={onEndOthers}
        >
          {translate('Zakończ pozostałe sesje')}
        </Button>
      </div>
    </SettingsCard>
  );
}

/** The label joins a program and a system; only the first is a word of some language. */
function deviceName(agent: string): string {
  // Each part is looked up by itself, since the translation of a whole label would need an entry
  // for every pairing. "A · B" is split, A and B are translated, and the same separator joins them
  // again.
  return deviceLabel(agent)
    .split(' · ')
    .map((part) => translate(part))
    .join(' · ');
}
