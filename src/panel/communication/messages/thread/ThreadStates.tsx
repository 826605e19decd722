/*
 * Draws what stands in place of a thread that cannot be shown: none chosen, one that failed to
 * open, or one still loading. The failed and the loading state keep the back button of ThreadHead,
 * so the reader can return to the list from either.
 */
import { EmptyState, ErrorState } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { ThreadHead } from './ThreadHead';

export function NoThread() {
  return (
    <div class="msg-thread is-vacant">
      <EmptyState
        icon="MessageCircle"
        title={translate('Wybierz rozmowę')}
        text={translate('Kliknij rozmowę na liście, aby zobaczyć wiadomości i odpowiedzieć.')}
      />
    </div>
  );
}

export function ThreadFailure({ error, onRetry, onBack }: { error: string; onRetry: () => void; onBack: () => void }) {
  return (
    <div class="msg-thread is-vacant">
      <ThreadHead onBack={onBack} />
      <ErrorState title={translate('Nie udało się otworzyć rozmowy.')} text={error} onRetry={onRetry} />
    </div>
  );
}

export function ThreadLoading({ busy, onBack }: { busy: boolean; onBack: () => void }) {
  return (
    <div class="msg-thread is-loading" aria-busy={busy}>
      <ThreadHead onBack={onBack}>
        <span class="ov-skeleton" />
      </ThreadHead>
      <MessagesLoading />
    </div>
  );
}

/**
 * ThreadView also puts this in place of its log while messages are withheld, so it brings no head
 * or outer frame of its own.
 */
export function MessagesLoading() {
  return (
    <div class="msg-log" role="status">
      <span class="sr-only">{translate('Wczytywanie rozmowy…')}</span>
      {[1, 2, 3, 4].map((bubble) => (
        <span key={bubble} class="ov-skeleton" />
      ))}
    </div>
  );
}
