/*
 * Passes an empty state on to StateCard; unlike EmptyState it has no default texts, so the caller
 * must give a title.
 */
import type { ComponentChildren } from 'preact';
import type { IconName } from '../icons/Icon';
import { StateCard } from './StateCard';

interface PanelEmptyStateProps {
  icon?: IconName;
  title: string;
  text?: string;
  action?: ComponentChildren;
  compact?: boolean;
}

export function PanelEmptyState({ icon = 'Info', title, text, action, compact = false }: PanelEmptyStateProps) {
  return <StateCard icon={icon} title={title} text={text} compact={compact} actions={action} />;
}
