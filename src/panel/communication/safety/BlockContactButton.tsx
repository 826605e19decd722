import { useState } from 'preact/hooks';
import { failureText } from '../../../core/api';
import { useAction } from '../../../core/hooks';
import { ConfirmDialog, LinkButton } from '../../../ui';
import { useLanguagePair } from '../../../ui/translation';
import { blockContact } from './api';
import { DoneNote } from './DoneNote';

interface Props {
  /** The other person's user id. */
  target: string;
  refresh: () => unknown;
}

export function BlockContactButton({ target, refresh }: Props) {
  const pair = useLanguagePair();
  const action = useAction();
  const [step, setStep] = useState<'link' | 'asking' | 'done'>('link');

  const block = async () => {
    if (!(await action.run(() => blockContact(target)))) return;
    setStep('done');
    refresh();
  };
  const close = () => {
    action.clear();
    setStep('link');
  };

  if (step === 'done') return <DoneNote>{pair('Kontakt zablokowany.', 'Contact blocked.')}</DoneNote>;
  const title = pair('Zablokuj kontakt', 'Block contact');
  return (
    <>
      <LinkButton quiet onClick={() => setStep('asking')}>
        {title}
      </LinkButton>
      {step === 'asking' && (
        <ConfirmDialog
          danger
          title={title}
          submitLabel={pair('Potwierdź blokadę', 'Confirm block')}
          busy={!!action.busy}
          error={failureText(action.error)}
          onSubmit={block}
          onClose={close}
        >
          {pair(
            'Blokada zatrzyma nowe wiadomości prywatne w obu kierunkach w tej organizacji. Historia i ogłoszenia grupowe pozostaną dostępne.',
            'Blocking stops new direct messages in both directions in this organisation. History and group announcements remain available.',
          )}
        </ConfirmDialog>
      )}
    </>
  );
}
