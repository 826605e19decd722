/*
 * Decides what fills the panel for a section. Availability is checked first, then drawScreens may
 * supply a special screen, and only then is the section matched to a resource kind for the generic
 * list. A section that passes none of these ends in a locked message.
 */
import type { Shell } from '../../core/sections';
import { canRead } from '../../core/session';
import { EmptyState, ErrorBoundary, memo, Skeleton } from '../../ui';
import { translate } from '../../ui/translation';
import { ResourceList, resourceKindOf } from '../resources';
import { everyModule, isSectionAvailable, type NavItem, visibleSections } from './navigation';
import { drawScreens, isListEditable } from './sections';

interface Props {
  section: string;
  shell: Shell;
  visible: readonly NavItem[];
  modules: ReadonlySet<string> | undefined;
}

/** The screen of a section: its own one, the generic list of its records, or a word that it is not for this person. */
export const SectionView = memo(({ section, shell, visible, modules }: Props) => {
  if (!isSectionAvailable(section, visible, shell.user)) {
    // While the modules are unknown, gated sections are missing from the visible list. A parent at
    // 'karnety' therefore gets a skeleton, whereas 'crm', which no module could open for a parent,
    // is refused at once.
    const mayCome = !modules && visibleSections(shell.user, everyModule).some(({ key }) => key === section);
    if (mayCome) return <Skeleton shape="page" label={translate('Wczytywanie danych')} />;
    return <Unavailable text={translate('Wybierz moduł z nawigacji.')} />;
  }
  const screens = drawScreens(section, shell);
  if (screens) return screens;
  const kind = resourceKindOf(section);
  if (!kind) return <Unavailable text={translate('Wybierz dostępny moduł z nawigacji.')} />;
  // The boundary is keyed by kind, so moving to another list mounts a new one and an earlier error
  // does not linger.
  const { data, edit, act, user } = shell;
  return (
    <ErrorBoundary key={kind}>
      <ResourceList
        kind={kind}
        items={data[kind] ?? []}
        data={data}
        editable={isListEditable(kind, user)}
        seesParticipants={canRead(user, 'participants')}
        edit={edit}
        act={act}
      />
    </ErrorBoundary>
  );
});

function Unavailable({ text }: { text: string }) {
  return <EmptyState icon="Lock" title={translate('Ta sekcja nie jest dostępna dla Twojej roli')} text={text} />;
}
