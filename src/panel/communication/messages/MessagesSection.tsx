import type { ComponentProps } from 'preact';
import { useEffect } from 'preact/hooks';
import { canUseQuickAnswers, QuickAnswersButton } from '../help';
import type { ComposerAddon } from './compose/insert';
import { MessageCenter } from './MessageCenter';

/** The message centre as the panel shows it: the team gets its ready answers in both composers. */
export function MessagesSection(props: Omit<ComponentProps<typeof MessageCenter>, 'composerAddon'>) {
  const { role, tenant_id } = props.user;
  // Coming later than the reply's field, the button would push it aside. It tells of a failure itself, when it is drawn.
  useEffect(() => {
    if (canUseQuickAnswers(role)) QuickAnswersButton.preload().catch(() => {});
  }, [role]);
  const quickAnswers: ComposerAddon = ({ insert }) =>
    canUseQuickAnswers(role) && <QuickAnswersButton scope={tenant_id} onInsert={insert} />;
  return <MessageCenter {...props} composerAddon={quickAnswers} />;
}
