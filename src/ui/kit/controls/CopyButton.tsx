import { useEffect, useState } from 'preact/hooks';
import { translate } from '../../translation';
import { Button, LinkButton } from './Button';

interface CopyButtonProps {
  text: string;
  label?: string;
  /** A secondary button, as beside a secret; otherwise it looks like a link. */
  outlined?: boolean;
}

const confirmationMs = 2000;

/** Says "Skopiowano" for a moment. When the clipboard refuses, it stays as it was. */
export function CopyButton({ text, label = translate('Kopiuj'), outlined = false }: CopyButtonProps) {
  const [copied, setCopied] = useState<{ text: string }>();
  useEffect(() => {
    if (!copied) return;
    const timer = setTimeout(() => setCopied(undefined), confirmationMs);
    return () => clearTimeout(timer);
  }, [copied]);

  const copy = async () => {
    try {
      await navigator.clipboard.writeText(text);
      setCopied({ text });
    } catch {
      setCopied(undefined);
    }
  };
  const done = copied?.text === text;
  const props = {
    type: 'button',
    icon: done ? 'Check' : 'Copy',
    'aria-label': label,
    onClick: copy,
    children: <span aria-live="polite">{done ? translate('Skopiowano') : label}</span>,
  } as const;
  return outlined ? <Button secondary {...props} /> : <LinkButton {...props} />;
}
