import type { LucideProps } from 'lucide-preact';
import { useEffect, useState } from 'preact/hooks';
import { findIcon, loadIcons } from './icon-registry';

interface IconProps extends Omit<LucideProps, 'name' | 'size' | 'class' | 'className'> {
  name?: string;
  size?: number;
  className?: string;
}

export function Icon({ name, size = 20, className, ...rest }: IconProps) {
  const Drawing = findIcon(name);
  const [, redraw] = useState(0);
  useEffect(() => {
    if (Drawing) return;
    let here = true;
    void loadIcons().then(() => {
      if (here) redraw((n) => n + 1);
    });
    return () => {
      here = false;
    };
  }, [Drawing]);
  const classes = className ? `ov-icon ${className}` : 'ov-icon';
  // Empty markup instead of no children: a page drawn ahead keeps its icons while it is taken over.
  if (!Drawing) {
    return (
      <svg class={classes} width={size} height={size} aria-hidden="true" dangerouslySetInnerHTML={{ __html: '' }} />
    );
  }
  return <Drawing size={size} strokeWidth={1.7} className={classes} {...rest} />;
}
