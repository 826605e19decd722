/*
 * Shows the frequently asked questions one group at a time, with a tab for each group.
 */
import { useState } from 'preact/hooks';
import { TabList, TabPanel } from '../../ui';
import { Questions } from '../parts/Questions';
import { faqGroups } from './faq-groups';

type Group = keyof typeof faqGroups;

/**
 * Built once from the groups themselves, so the tabs follow the order of the keys in `faqGroups`.
 */
const tabs = (Object.keys(faqGroups) as Group[]).map((key) => ({ key, label: faqGroups[key].title }));

export function FaqFull() {
  // 'families' is open at first, wherever its tab stands.
  const [group, setGroup] = useState<Group>('families');
  return (
    <section class="mk-section mk-faq mp-faq">
      <TabList
        id="faq"
        panelId="faq-questions"
        className="tabs mp-faq-tabs"
        label="Tematy pytań"
        items={tabs}
        value={group}
        onChange={setGroup}
      />
      <TabPanel id="faq" panelId="faq-questions" value={group}>
        <Questions items={faqGroups[group].questions} />
      </TabPanel>
    </section>
  );
}
