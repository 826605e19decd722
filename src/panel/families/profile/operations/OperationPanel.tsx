/*
 * Gives the operations on an enrollment a common frame of back link, heading and content, and
 * supplies the loading placeholder and reason field that they share.
 */
import type { ComponentChildren } from 'preact';
import { LinkButton, Skeleton, TextAreaField } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { beginFace } from '../face';

interface Props {
  title: string;
  onBack: () => void;
  children: ComponentChildren;
}

/** An operation on an enrollment, in place of the profile's tabs. */
export function OperationPanel({ title, onBack, children }: Props) {
  // `beginFace` is passed as it is, not wrapped in an inline function: Preact calls a ref again
  // when its identity changes, so a new function on each render would scroll the drawer to the top
  // while someone types.
  return (
    <div class="pp-panel">
      <LinkButton icon="ArrowLeft" onClick={onBack}>
        {translate('Wróć do zapisów')}
      </LinkButton>
      <h3 ref={beginFace} tabIndex={-1}>
        {title}
      </h3>
      {children}
    </div>
  );
}

export function PreviewPlaceholder() {
  return (
    <div class="card" aria-busy="true">
      <Skeleton shape="rows" count={2} label={translate('Przygotowujemy podgląd rozliczenia')} />
    </div>
  );
}

/**
 * The text belongs to the calling panel, so it outlasts this field being taken away and shown
 * again.
 */
export function ReasonField(props: { placeholder: string; value: string; onValue: (value: string) => void }) {
  return (
    <TextAreaField
      label={translate('Powód (opcjonalnie)')}
      hint={translate('Opiekunowie uczestnika mogą zobaczyć ten powód.')}
      rows={2}
      maxLength={500}
      {...props}
    />
  );
}
