import type { LucideProps } from 'lucide-preact';
import type { ComponentType } from 'preact';
import { useEffect, useRef, useState } from 'preact/hooks';
import { memo } from '../memo';
import { findIcon, loadIcons } from './icon-registry';

export type IconName = keyof typeof import('./all-icons');

interface DrawingProps extends Omit<LucideProps, 'name' | 'size' | 'class' | 'className'> {
  size?: number;
  className?: string;
}

/** For a name that the server sent. One that is missing or unknown draws Sparkles. */
export const StoredIcon = memo(NamedDrawing);

export const Icon = StoredIcon as ComponentType<DrawingProps & { name: IconName }>;

function NamedDrawing({ name, size = 20, className, ...rest }: DrawingProps & { name?: string | null }) {
  const standIn = useRef<SVGSVGElement>(null);
  const [firstName] = useState(name);
  // One that was drawn ahead stays as it is: a long page has hundreds.
  const isDrawnAhead = () => name === firstName && !!standIn.current?.firstChild;
  const Drawing = isDrawnAhead() ? undefined : findIcon(name);
  const [, redraw] = useState(0);
  useEffect(() => {
    if (Drawing) return;
    let here = true;
    void loadIcons().then(() => {
      if (here && !isDrawnAhead()) redraw((n) => n + 1);
    });
    return () => {
      here = false;
    };
  }, [Drawing, name]);
  const classes = className ? `ov-icon ${className}` : 'ov-icon';
  // Empty markup instead of no children: a page drawn ahead keeps its icons while it is taken over.
  if (!Drawing) {
    return (
      <svg
        key={name}
        ref={standIn}
        class={classes}
        width={size}
        height={size}
        aria-hidden="true"
        dangerouslySetInnerHTML={{ __html: '' }}
      />
    );
  }
  return <Drawing size={size} strokeWidth={1.7} className={classes} {...rest} />;
}
