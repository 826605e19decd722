import type { ComponentChildren } from 'preact';
import { useState } from 'preact/hooks';
import { Button } from '../../../ui';
import { translate } from '../../../ui/translation';
import { canPrint } from './can-print';
import { PrintPortal } from './PrintPortal';

interface Props {
  label?: string;
  disabled?: boolean;
  /** The sheet, which is drawn only while it is printed. */
  children: ComponentChildren;
}

/** Left out where there is no printing. */
export function PrintButton({ label = translate('Drukuj'), disabled, children }: Props) {
  const [printing, setPrinting] = useState(false);
  if (!canPrint()) return null;
  return (
    <>
      <Button type="button" secondary icon="Printer" disabled={disabled} onClick={() => setPrinting(true)}>
        {label}
      </Button>
      {printing && <PrintPortal onDone={() => setPrinting(false)}>{children}</PrintPortal>}
    </>
  );
}
