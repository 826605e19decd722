/*
 * Draws the quick actions for one class as a grid of tiles. Marks, counts and flags come from the
 * list object in the props, and tapping a button tile calls back into it or prints, so no state is
 * kept here. The tiles that change marks are left out of a read-only list, and the printing and
 * messages tiles depend on checks of their own. Whatever a tile changes comes back through the
 * same props on the next render.
 */
import type { ComponentChildren } from 'preact';
import { Link } from 'wouter-preact';
import { canPrint, printPage } from '../../../core/printing';
import { canRead } from '../../../core/session';
import { Icon, type IconName } from '../../../ui';
import { translate } from '../../../ui/translation';
import type { ClassProps } from './class-props';
import { people } from './use-saving';

export function ActionsTab({ user, list }: ClassProps) {
  // unsaved and toSave are separate counts. With unsaved 0 and toSave 2 the undo tile is disabled
  // and says that there is nothing to undo; with both at 0 it says that there are no unsaved
  // changes.
  const { counts, busy, readOnly, marking } = list;
  // Asks first, because discardAll takes back the unsaved marks in one go; a refusal leaves the
  // list as it was.
  const discard = () => {
    if (window.confirm(translate('Cofnąć niezapisane zmiany ({0})?', counts.unsaved))) marking.discardAll();
  };
  return (
    <div class="ova-tiles">
      {!readOnly && (
        <Tile
          icon="CheckCheck"
          title={translate('Oznacz nieoznaczonych jako obecnych')}
          disabled={busy || counts.unmarkedEditable === 0}
          onClick={() => marking.markAll('unmarked')}
        >
          {counts.unmarkedEditable > 0
            ? translate('Pozostało: {0}', people(counts.unmarkedEditable))
            : translate('Wszyscy są już oznaczeni')}
        </Tile>
      )}
      {canPrint() && (
        <Tile icon="Printer" title={translate('Drukuj listę')} onClick={() => printPage()}>
          {translate('Lista z bieżącymi statusami i uwagami')}
        </Tile>
      )}
      {!readOnly && (
        <Tile
          icon="Undo2"
          title={translate('Cofnij niezapisane zmiany')}
          disabled={busy || counts.unsaved === 0}
          onClick={discard}
        >
          {counts.unsaved > 0
            ? translate('Niezapisane: {0}', counts.unsaved)
            : translate(counts.toSave > 0 ? 'Nic do cofnięcia' : 'Brak niezapisanych zmian')}
        </Tile>
      )}
      <Tile
        icon="RefreshCw"
        title={translate('Odśwież dane')}
        disabled={busy}
        running={list.reloading}
        onClick={() => list.reload()}
      >
        {translate('Pobierz najnowsze statusy. Twoje niezapisane zmiany zostaną.')}
      </Tile>
      {canRead(user, 'messages') && (
        <Tile icon="MessageCircle" title={translate('Napisz wiadomość')} href="/panel/wiadomosci">
          {translate('Do rodziców lub zespołu')}
        </Tile>
      )}
      <Tile icon="CalendarDays" title={translate('Kalendarz zajęć')} href="/panel/kalendarz">
        {translate('Terminy, sale i zmiany')}
      </Tile>
    </div>
  );
}

/**
 * One shape for both kinds of tile. With href set it becomes a link, and then disabled and onClick
 * have no effect.
 */
interface TileProps {
  icon: IconName;
  title: string;
  children: ComponentChildren;
  disabled?: boolean;
  running?: boolean;
  onClick?: () => void;
  /** A link instead of a button. */
  href?: string;
}

function Tile({ icon, title, children, href, disabled, running = false, onClick }: TileProps) {
  // The same content goes into the link and the button. While running, the spinner stands in the
  // icon's place, so the text does not move to make room for it.
  const content = (
    <>
      {running ? <span class="ov-spinner" aria-hidden="true" /> : <Icon name={icon} />}
      <span>
        <b>{title}</b>
        <small>{children}</small>
      </span>
    </>
  );
  if (href) {
    return (
      <Link class="ova-tile" href={href}>
        {content}
      </Link>
    );
  }
  return (
    <button type="button" class="ova-tile" disabled={disabled} aria-busy={running} onClick={onClick}>
      {content}
    </button>
  );
}
