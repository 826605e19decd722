/*
 * Holds the search box and topic chips shared by the readers' list and the office's list. Neither
 * keeps state: the value comes in and changes go out through the setter.
 */
import { FilterChips, SearchField } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import type { FaqTopic } from '../api';

export function FaqSearchBox({ value, onChange }: { value: string; onChange: (value: string) => void }) {
  return (
    <SearchField
      clearable
      label={translate('Szukaj w pytaniach')}
      maxLength={100}
      autocomplete="off"
      value={value}
      onValue={onChange}
    />
  );
}

/**
 * The topic is an id, compared with the topic of each question by the lists.
 */
interface ChipsProps {
  topics: readonly FaqTopic[];
  topic: string;
  setTopic: (topic: string) => void;
}

export function FaqTopicChips({ topics, topic, setTopic }: ChipsProps) {
  return <FilterChips label={translate('Tematy pytań')} options={topics} value={topic} onValue={setTopic} />;
}
