/*
 * Lists participants with a pill each: green for the status 'done', gold with the caller's
 * openLabel for any other status. Null or undefined completions leave an empty list, with no
 * message in its place.
 */
import { Avatar, Pill } from '../../ui';
import { translate } from '../../ui/translation';
import type { HomeworkCompletion } from './api';

interface Props {
  completions?: readonly HomeworkCompletion[] | null;
  /** What a task that is not done is called. */
  openLabel: string;
}

export function CompletionList({ completions, openLabel }: Props) {
  return (
    <ul class="rows ls-rows">
      {completions?.map(({ participant_id, name, status }) => (
        <li key={participant_id} class="row">
          <Avatar id={participant_id} name={name} size={32} />
          <b class="grow">{name}</b>
          {status === 'done' ? <Pill tone="green">{translate('Wykonane')}</Pill> : <Pill tone="gold">{openLabel}</Pill>}
        </li>
      ))}
    </ul>
  );
}
