import { Button } from '../controls/Button';
import { ErrorNote } from '../states/ErrorNote';

interface ShowMoreProps {
  label: string;
  /** Whether rows are still hidden, or the server gave a cursor. */
  more: boolean;
  onMore: () => void;
  /** The next page is on its way. */
  busy?: boolean;
  /** Why the next page did not come; the button tries again. */
  error?: string;
  /** "Pokazano 40 z 95"; it stays when there is no more. */
  note?: string;
}

/** The foot of a list that goes on: with `useShowMore`, or with the server's pages. */
export function ShowMore({ label, more, onMore, busy, error, note }: ShowMoreProps) {
  if (!more && !note) return null;
  return (
    <div class="show-more">
      <ErrorNote>{error}</ErrorNote>
      {more && (
        <Button type="button" secondary busy={busy} onClick={() => onMore()}>
          {label}
        </Button>
      )}
      {note && <p class="footnote">{note}</p>}
    </div>
  );
}
