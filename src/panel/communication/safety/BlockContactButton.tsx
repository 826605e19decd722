/*
 * Offers a link that blocks another person after a confirmation. `step` leads from 'link' to
 * 'asking' and, once the request has succeeded, to 'done', where a note replaces both link and
 * dialog. Closing the dialog leads back to 'link'.
 */
import { useState } from 'preact/hooks';
import { ConfirmDialog, LinkButton } from '../../../ui';
import { useLanguagePair } from '../../../ui/translation';
import { blockContact } from './api';
import { DoneNote } from './DoneNote';

interface Props {
  /** The other person's user id. */
  target: string;
  /**
   * Called after a successful block; its result is neither awaited nor used.
   */
  refresh: () => unknown;
}

export function BlockContactButton({ target, refresh }: Props) {
  const pair = useLanguagePair();
  const [step, setStep] = useState<'link' | 'asking' | 'done'>('link');

  const block = async () => {
    // A rejection ends the function here and passes to the dialog through `send`, so the step
    // stays 'asking' and nothing is refreshed.
    await blockContact(target);
    setStep('done');
    refresh();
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
          send={block}
          onClose={() => setStep('link')}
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
