import type { ComponentProps } from 'preact';
import { canUseQuickAnswers, QuickAnswersButton } from '../help';
import type { ComposerAddon } from './compose/insert';
import { MessageCenter } from './MessageCenter';

/** The message centre as the panel shows it: the team gets its ready answers in both composers. */
export function MessagesSection(props: Omit<ComponentProps<typeof MessageCenter>, 'composerAddon'>) {
  const { role, tenant_id } = props.user;
  const quickAnswers: ComposerAddon = ({ insert }) =>
    canUseQuickAnswers(role) && <QuickAnswersButton scope={tenant_id} onInsert={insert} />;
  return <MessageCenter {...props} composerAddon={quickAnswers} />;
}
