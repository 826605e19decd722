/*
 * Shows an organization's questions to readers, grouped by topic, with a search box and topic
 * chips. Search text and topic live here and filter the loaded items on each render, without a
 * request. The filtered list is then split into one section for each topic.
 */
import { useState } from 'preact/hooks';
import type { SessionUser } from '../../../../core/session';
import { Block, Button, FilterBar, PanelEmptyState } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import type { OrganizationFaq } from '../api';
import { HelpContactCard } from '../HelpContactCard';
import { FaqSection } from './FaqAnswerItem';
import { FaqSearchBox, FaqTopicChips } from './FaqFilters';
import { filterFaqItems } from './questions';

interface Props {
  data: OrganizationFaq;
  user: SessionUser;
  onReport: () => void;
}

/** The organization's answers, for those who only read them. */
export function FamilyFaqList({ data, user, onReport }: Props) {
  // Both state hooks stand above the early return, because hooks must run in the same order on
  // each render, also when the items go from none to some.
  const [search, setSearch] = useState('');
  const [topic, setTopic] = useState('');
  if (!data.items?.length) return <NoAnswers isParent={user.role === 'parent'} />;

  // Sections follow the order of this list. A topic without matches leaves no heading, since its
  // section returns null for an empty list.
  const topics = data.topics ?? [];
  const shown = filterFaqItems(data.items, search, topic);
  return (
    <>
      <Block>
        <FilterBar>
          <FaqSearchBox value={search} onChange={setSearch} />
        </FilterBar>
        <FaqTopicChips topics={topics} topic={topic} setTopic={setTopic} />
      </Block>
      {topics.map(({ id, title }) => (
        <FaqSection key={id} title={title} items={shown.filter((item) => item.topic === id)} />
      ))}
      {shown.length === 0 && (
        <PanelEmptyState
          icon="Search"
          title={translate('Brak pasujących pytań')}
          text={translate('Zmień wyszukiwane słowo lub temat.')}
        />
      )}
      <HelpContactCard user={user} onReport={onReport} />
    </>
  );
}

/**
 * Parents are invited to write a message and get a button for it. For other roles `action` is
 * false, so there is a text and no button.
 */
function NoAnswers({ isParent }: { isParent: boolean }) {
  return (
    <PanelEmptyState
      icon="MessageSquare"
      title={translate('Organizacja nie dodała jeszcze odpowiedzi')}
      text={
        isParent
          ? translate('Masz pytanie? Napisz do organizatora — chętnie pomoże.')
          : translate('Gdy organizacja włączy pytania rodziców, pojawią się tutaj i w gotowych odpowiedziach.')
      }
      action={isParent && <Button href="/panel/wiadomosci">{translate('Napisz wiadomość')}</Button>}
    />
  );
}
