/*
 * Draws the conversation as a live log in which each turn has its author's name, its text and, for
 * the assistant, a link for reporting the answer. The turns come in from the parent and are only
 * read here. When their number changes, an effect brings the marker at the end of the list into
 * view.
 */
import { useEffect, useRef } from 'preact/hooks';
import { apiBaseUrl } from '../../../../core/platform';
import { LinkButton } from '../../../../ui';
import { useLanguagePair } from '../../../../ui/translation';
import { recipientName } from '../providers';
import type { AssistantTurn } from './turns';

/** The region stands before its first turn, or the first answer would not be read out. */
export function Turns({ turns }: { turns: readonly AssistantTurn[] }) {
  const pair = useLanguagePair();
  const end = useRef<HTMLDivElement>(null);
  // `nearest` scrolls no further than it must, so nothing moves while the marker is visible. With
  // no turns the marker is not rendered and the ref is null.
  useEffect(() => {
    end.current?.scrollIntoView({ block: 'nearest' });
  }, [turns.length]);

  // A place can serve as the key because the conversation only appends turns or drops them all.
  return (
    <div class="ai-turns" role="log" aria-live="polite" aria-label={pair('Rozmowa', 'Conversation')}>
      {turns.map((turn, place) => (
        <Turn key={place} turn={turn} />
      ))}
      {turns.length > 0 && <div ref={end} class="ai-turns-end" />}
    </div>
  );
}

function Turn({ turn: { role, content, provider, truncated } }: { turn: AssistantTurn }) {
  const pair = useLanguagePair();
  const isOwn = role === 'user';
  return (
    <div class={isOwn ? 'ai-turn is-own' : 'ai-turn'}>
      <small>{isOwn ? pair('Ty', 'You') : (recipientName(provider) ?? 'AI')}</small>
      <p class="ai-text">{content}</p>
      {truncated && (
        <p class="footnote">
          {pair(
            'Odpowiedź osiągnęła limit długości. Poproś o kontynuację w następnej wiadomości.',
            'The answer reached the length limit. Ask to continue in your next message.',
          )}
        </p>
      )}
      {!isOwn && (
        <LinkButton quiet external icon="Flag" href={apiBaseUrl + pair('/zglos', '/en/report')}>
          {pair('Zgłoś odpowiedź', 'Report this answer')}
        </LinkButton>
      )}
    </div>
  );
}
