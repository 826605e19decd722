import { LazyArt } from '../../../training';
import { Button, EmptyState } from '../../../ui';
import { translate } from '../../../ui/translation';

interface Props {
  /** The family has had no class at all yet. */
  isNew: boolean;
  /** When the page has a more urgent thing to do. */
  secondary: boolean;
}

export function NoClasses({ isNew, secondary }: Props) {
  const action = (
    <Button secondary={secondary} href="/panel/odkrywaj">
      {translate('Odkrywaj')}
    </Button>
  );
  return (
    <div class="card">
      {isNew ? (
        <EmptyState
          title={translate('Przestrzeń na nową pasję')}
          text={translate('Odkryj zajęcia i zapisz uczestnika.')}
          art={<LazyArt family="general" />}
          action={action}
        />
      ) : (
        <EmptyState
          icon="CalendarDays"
          title={translate('Brak nadchodzących zajęć')}
          text={translate('Nowe terminy pojawią się tutaj, gdy organizator je opublikuje.')}
          action={action}
        />
      )}
    </div>
  );
}
