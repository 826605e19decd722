import type { ComponentChildren } from 'preact';
import { useLayoutEffect, useRef } from 'preact/hooks';
import type { Group } from '../../core/records';
import { Pill } from '../../ui';
import { groupPhoto } from './group-photo';

interface Props {
  /** For screen readers. */
  name: string;
  /** On the cover. */
  label: string;
  group: Group | undefined;
  children: ComponentChildren;
  /** Below the card. */
  foot?: ComponentChildren;
}

/** The card of one plan. It comes into view when it opens, since its tile may stand far down the list. */
export function Workspace({ name, label, group, children, foot }: Props) {
  const frame = useRef<HTMLElement>(null);
  const cover = useRef<HTMLDivElement>(null);
  useLayoutEffect(() => {
    frame.current?.focus({ preventScroll: true });
    cover.current?.scrollIntoView({ block: 'nearest' });
  }, []);

  return (
    <section ref={frame} class="block ls-workspace" aria-label={name} tabIndex={-1}>
      <div class="card form-card ls-sheet">
        <div ref={cover} class="ls-cover">
          <img {...groupPhoto(group, '(max-width: 1100px) 100vw, 860px')} alt="" />
          <Pill>{label}</Pill>
        </div>
        {children}
      </div>
      {foot}
    </section>
  );
}
