/*
 * Draws whichever dialog the calendar's state names: the details of a class, or the form for one
 * kind of change to it. The parent holds that state. Choosing a change in the details replaces it
 * through `show`, so the change form takes their place on the next render.
 */
import type { BootstrapData } from '../../../core/records';
import type { Act, Edit } from '../../../core/screen-props';
import type { SessionUser } from '../../../core/session';
import { warsawDayKey } from '../../../core/time';
import { type ClassChange, ClassChangeDialog } from '../ClassChangeDialog';
import { ClassDetails } from './ClassDetails';
import type { CalendarItem } from './days';

/** The one dialog that the calendar has open. */
export type CalendarDialog = { kind: 'details'; item: CalendarItem } | ClassChange;

interface Props {
  dialog: CalendarDialog;
  show: (dialog: CalendarDialog | undefined) => void;
  data: BootstrapData;
  user?: SessionUser;
  /**
   * The open class is looked up here by key at each render; one that the filters or a reload
   * removed keeps the copy it was opened with.
   */
  items: ReadonlyMap<string, CalendarItem[]>;
  editable: boolean;
  edit?: Edit;
  act?: Act;
}

export function CalendarDialogs({ dialog, show, data, user, items, editable, edit, act }: Props) {
  const close = () => show(undefined);
  if (dialog.kind !== 'details') return <ClassChangeDialog change={dialog} {...{ data, user, act }} onClose={close} />;
  // As the class stands now: the data may have been loaded again.
  const item = [...items.values()].flat().find(({ key }) => key === dialog.item.key) ?? dialog.item;
  const { occurrence } = item;
  return (
    <ClassDetails
      item={item}
      editable={editable}
      onClose={close}
      onEdit={() => {
        // The details are dismissed first, then the class goes to the editor; without `edit` they
        // only close.
        close();
        edit?.('occurrences', occurrence);
      }}
      onChange={(kind) => show({ kind, occurrence, day: warsawDayKey(occurrence.start) })}
    />
  );
}
