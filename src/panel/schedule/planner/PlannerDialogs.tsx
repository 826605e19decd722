/*
 * Turns the planner's one dialog value into the matching dialog. Opening, replacing and closing
 * all go through `show`, so two of these dialogs can't be open together. From the details the user
 * can move on to a change of the class, which replaces them, or to the edit form, which closes
 * them first.
 */
import type { BootstrapData, Closure } from '../../../core/records';
import type { Act, Edit } from '../../../core/screen-props';
import type { SessionUser } from '../../../core/session';
import { type ClassChange, ClassChangeDialog } from '../ClassChangeDialog';
import { ClosuresDialog, closureLabel, closuresOnDay } from '../closures';
import { SemesterCopyDialog } from '../semester';
import { BlockDetails } from './BlockDetails';
import { closureOfBlock, type PlannerBlock } from './blocks';

/** The one dialog that the planner has open. */
export type PlannerDialog = { kind: 'details'; block: PlannerBlock } | ClassChange | { kind: 'closures' | 'semester' };

interface Props {
  dialog: PlannerDialog;
  show: (dialog: PlannerDialog | undefined) => void;
  data: BootstrapData;
  user: SessionUser;
  blocks: readonly PlannerBlock[];
  closures: readonly Closure[];
  editable: boolean;
  edit: Edit;
  act: Act;
}

export function PlannerDialogs({ dialog, show, data, user, blocks, closures, editable, edit, act }: Props) {
  const close = () => show(undefined);
  switch (dialog.kind) {
    case 'details': {
      // As the class stands now: the clock goes on, and the data may have been loaded again.
      const block = blocks.find(({ key }) => key === dialog.block.key) ?? dialog.block;
      const { occurrence } = block;
      // Narrowed to the day first, then to the closure that applies to this block; without one,
      // `dayOff` stays undefined.
      const closure = closureOfBlock(block, closuresOnDay(closures, block.day));
      return (
        <BlockDetails
          block={block}
          dayOff={closure && closureLabel(closure, data.branches)}
          editable={editable}
          onClose={close}
          onEdit={() => {
            // Closes before editing starts, so that the details don't stay open along with the
            // form.
            close();
            edit('occurrences', occurrence);
          }}
          onChange={(kind) => show({ kind, occurrence, day: block.day })}
        />
      );
    }
    case 'closures':
      return <ClosuresDialog data={data} onClose={close} />;
    case 'semester':
      return <SemesterCopyDialog data={data} act={act} onClose={close} />;
    // The kinds left over are those of `ClassChange`. A new kind of planner dialog needs its own
    // case above, or it would end up here.
    default:
      return <ClassChangeDialog change={dialog} {...{ data, user, act }} planner={{ edit }} onClose={close} />;
  }
}
