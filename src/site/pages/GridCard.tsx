import type { ComponentChildren } from 'preact';
import { classNames, Icon, type IconName, type Tone } from '../../ui';
import { tie } from '../parts/text';
import { type DrawingName, FloorDrawing } from './FloorDrawing';

export interface CardContent {
  icon: IconName;
  title: string;
  text?: string;
  /** The colour of its icons; on a dark or violet ground they take the ground's accent. */
  tone?: Tone;
  /** Without a ground the card is only outlined. */
  ground?: 'dark' | 'violet' | 'warm' | 'tint';
  /** A card with a drawing is two columns wide. */
  drawing?: DrawingName;
}

interface GridCardProps {
  card: CardContent;
  iconSize?: number;
  heading?: 'h2' | 'h3';
  children?: ComponentChildren;
}

/** One card of an `mp-grid`. */
export function GridCard({ card, iconSize = 24, heading: Title = 'h3', children }: GridCardProps) {
  const { icon, title, text, tone, ground, drawing } = card;
  return (
    <article class={classNames('mp-card reveal', tone, ground ? `mk-${ground}` : 'is-quiet', drawing && 'wide')}>
      {drawing && <FloorDrawing name={drawing} />}
      <Icon name={icon} size={iconSize} />
      <Title>{tie(title)}</Title>
      {text && <p>{tie(text)}</p>}
      {children}
    </article>
  );
}
