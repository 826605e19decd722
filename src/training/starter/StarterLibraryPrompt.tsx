/*
 * Invites an owner or administrator to open the starter library and hands the click to onOpen; it
 * loads and imports nothing itself.
 */
import { isOwnerOrAdmin, type SessionUser } from '../../core/session';
import { Button, ScreenIntro } from '../../ui';
import { translate } from '../../ui/translation';

/** On the home of an organization that has no offer yet. */
export function StarterLibraryPrompt({ user, onOpen }: { user: SessionUser; onOpen: () => void }) {
  // Other roles get no section at all, not a disabled one, so the parent can render the prompt
  // without checking the role first.
  if (!isOwnerOrAdmin(user.role)) return null;
  return (
    <section aria-label={translate('Biblioteka startowa')}>
      <ScreenIntro
        icon="Sparkles"
        eyebrow={translate('Biblioteka startowa')}
        title={translate('Zacznij od gotowych treści')}
        text={translate(
          'Programy i konspekty dla 30 dyscyplin, ścieżki umiejętności dla rodziców, wzory zgód i regulaminów, szablony wiadomości i listy kontrolne — po polsku i po angielsku. Wybierasz, co dodać — nic nie importuje się samo.',
        )}
        action={
          <Button type="button" secondary onClick={onOpen}>
            {translate('Otwórz Bibliotekę startową')}
          </Button>
        }
      />
    </section>
  );
}
