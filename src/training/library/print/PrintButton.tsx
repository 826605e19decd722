import type { ComponentChildren } from 'preact';
import { useState } from 'preact/hooks';
import { canPrint } from '../../../core/printing';
import { Button } from '../../../ui';
import { translate } from '../../../ui/translation';
import { PrintPortal } from './PrintPortal';

interface Props {
  label?: string;
  disabled?: boolean;
  /** The sheet, which is drawn only while it is printed. */
  children: ComponentChildren;
}

/** Left out where there is no printing. */
export function PrintButton({ label = translate('Drukuj'), disabled, children }: Props) {
  /** Counts the presses: a second one prints anew, also where the first is not known to be over. */
  const [printing, setPrinting] = useState(0);
  if (!canPrint()) return null;
  return (
    <>
      <Button type="button" secondary icon="Printer" disabled={disabled} onClick={() => setPrinting(printing + 1)}>
        {label}
      </Button>
      {printing > 0 && (
        <PrintPortal key={printing} onDone={() => setPrinting(0)}>
          {children}
        </PrintPortal>
      )}
    </>
  );
}
