/*
 * Gives each content format its label and icon; labels are translated only when asked for, not
 * when the table is built.
 */
import { entryOf } from '../../../../core/tables';
import type { IconName } from '../../../../ui';
import { text, translate } from '../../../../ui/translation';
import type { ContentFormat } from './api';

export const formats: Record<ContentFormat, { label: string; icon: IconName }> = {
  lesson: { label: text('Konspekt zajęć'), icon: 'NotebookPen' },
  message: { label: text('Wiadomość'), icon: 'MessageCircle' },
  description: { label: text('Opis oferty'), icon: 'Feather' },
  checklist: { label: text('Lista przygotowań'), icon: 'ListTodo' },
};

/**
 * A kind outside the table is shown as it stands: "quiz" gives "quiz", with the Sparkles icon.
 */
export function formatLabel(kind: string): string {
  const format = entryOf(formats, kind);
  return format ? translate(format.label) : kind;
}

export const formatIcon = (kind: string): IconName => entryOf(formats, kind)?.icon ?? 'Sparkles';
