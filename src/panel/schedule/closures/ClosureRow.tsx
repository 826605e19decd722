/*
 * Draws one day off as a list item, with a warning when classes are still planned in it.
 * `ClosureRow` prepares the texts and passes the remaining props on to `RowActions`, which shows
 * one of four things: a locked note, restoring, the question about removal, or the edit and remove
 * buttons. Nothing is stored here: the bin only reports through `onAsk`, and the entry is archived
 * on the answer to the question.
 */
import type { Branch, Closure } from '../../../core/records';
import { daysBetween } from '../../../core/time';
import { Button, Icon, IconButton, Pill, takeFocus } from '../../../ui';
import { translate } from '../../../ui/translation';
import { branchName, closureKindLabels, closureKindTones, formatClosureRange, knownKind } from './closures';

interface Props {
  closure: Closure;
  branches: readonly Branch[];
  today: string;
  removed: boolean;
  /** How many classes are still planned in it. */
  planned: number;
  busy: boolean;
  /** Its removal waits for an answer. */
  asked: boolean;
  /**
   * True opens the question about removal, false takes it back.
   */
  onAsk: (open: boolean) => void;
  onEdit: () => void;
  onArchive: (archived: boolean) => void;
}

export function ClosureRow({ closure, branches, today, planned, ...rest }: Props) {
  const { name, start_day, end_day, branch_id, note } = closure;
  // Labels and tones are looked up by kind, so the stored value goes through `knownKind` first.
  const kind = knownKind(closure.kind);
  // The last day belongs to the break too, hence the one added: a single day gives 0 + 1 = 1 and
  // shows no count, 18 to 31 January gives 13 + 1 = 14.
  const days = daysBetween(start_day, end_day) + 1;
  return (
    <li class={end_day < today ? 'clo-row past' : 'clo-row'}>
      <div class="grow">
        <p class="clo-name">
          <b>{name}</b>
          <Pill tone={closureKindTones[kind]}>{translate(closureKindLabels[kind])}</Pill>
        </p>
        <span>
          {formatClosureRange(start_day, end_day)}
          {days > 1 && ` · ${translate('dni: {0}', days)}`}
        </span>
        <small>{branch_id ? branchName(branch_id, branches) : translate('Cała organizacja')}</small>
        {note && <small>{note}</small>}
        {planned > 0 && (
          <p class="clo-planned">
            <Icon name="TriangleAlert" size={16} />
            {translate('W tym czasie zaplanowano zajęcia: {0}. Odwołaj je lub przenieś w planie.', planned)}
          </p>
        )}
      </div>
      <RowActions name={name} mayEdit={closure.can_edit !== false} {...rest} />
    </li>
  );
}

type ActionsProps = Pick<Props, 'removed' | 'busy' | 'asked' | 'onAsk' | 'onEdit' | 'onArchive'> & {
  name: string;
  /**
   * False only for an entry that came with `can_edit: false`; one without the field may be
   * changed.
   */
  mayEdit: boolean;
};

function RowActions({ name, mayEdit, removed, busy, asked, onAsk, onEdit, onArchive }: ActionsProps) {
  // The order of these checks matters. This one stands first, so a locked entry cannot be restored
  // from the removed view either.
  if (!mayEdit) {
    return <small class="clo-locked">{translate('Zmienia administrator z dostępem do wszystkich placówek')}</small>;
  }
  if (removed) {
    return (
      <div class="clo-actions">
        <Button type="button" secondary small disabled={busy} onClick={() => onArchive(false)}>
          {translate('Przywróć')}
        </Button>
      </div>
    );
  }
  // Focus goes to the refusing button, so pressing Enter once more takes the question back instead
  // of removing the entry.
  if (asked) {
    return (
      <div class="clo-actions asked">
        <span>{translate('Usunąć z kalendarza?')}</span>
        <Button type="button" ref={takeFocus} secondary small disabled={busy} onClick={() => onAsk(false)}>
          {translate('Nie')}
        </Button>
        <Button type="button" danger small disabled={busy} onClick={() => onArchive(true)}>
          {translate('Usuń')}
        </Button>
      </div>
    );
  }
  // The labels carry the entry's name, since the same two icons stand in other rows as well; the
  // titles can stay short.
  return (
    <div class="clo-actions">
      <IconButton
        icon="Pencil"
        label={translate('Edytuj: {0}', name)}
        title={translate('Edytuj')}
        disabled={busy}
        onClick={onEdit}
      />
      <IconButton
        icon="Trash2"
        label={translate('Usuń: {0}', name)}
        title={translate('Usuń')}
        disabled={busy}
        onClick={() => onAsk(true)}
      />
    </div>
  );
}
