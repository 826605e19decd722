/*
 * Draws one or two large tiles that start a lesson plan or a task proposal. The tiles only call
 * back; preparing the draft is up to the caller.
 */
import { Icon, type IconName } from '../../../../ui';
import { translate } from '../../../../ui/translation';

/**
 * Leaving out `onTask` removes the task tile, which is how a caller withholds it.
 */
export function ProposalShortcuts({ onLesson, onTask }: { onLesson: () => void; onTask?: () => void }) {
  return (
    <div class="side-by-side">
      <Shortcut
        icon="NotebookPen"
        title={translate('Projekt konspektu')}
        text={translate('Edytuj i zatwierdź przed zapisaniem')}
        onClick={onLesson}
      />
      {onTask && (
        <Shortcut
          icon="ListTodo"
          title={translate('Propozycja zadania')}
          text={translate('Przegląd treści i świadoma decyzja')}
          onClick={onTask}
        />
      )}
    </div>
  );
}

function Shortcut({
  icon,
  title,
  text,
  onClick,
}: {
  icon: IconName;
  title: string;
  text: string;
  onClick: () => void;
}) {
  // The explicit type keeps a click from submitting a form around it.
  return (
    <button type="button" class="card row ai-shortcut" onClick={onClick}>
      <Icon name={icon} />
      <span class="grow">
        <b>{title}</b>
        <small>{text}</small>
      </span>
      <Icon name="ChevronRight" size={18} />
    </button>
  );
}
