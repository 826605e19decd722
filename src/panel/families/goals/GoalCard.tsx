import { joinFacts } from '../../../core/facts';
import type { DevelopmentGoal } from '../../../core/records';
import { entryOf } from '../../../core/tables';
import { formatDayKey } from '../../../core/time';
import {
  Button,
  categoryPhotoKeys,
  Icon,
  Pill,
  RecordCard,
  RecordCover,
  RecordFact,
  RecordFacts,
  RecordFoot,
  RecordHead,
} from '../../../ui';
import { translate } from '../../../ui/translation';
import { areaOf } from './goal';
import { LevelRing } from './LevelRing';

interface Props {
  goal: DevelopmentGoal;
  participantName?: string;
  /**
   * The screen sets this for all cards at once while a goal is being loaded, which holds back a
   * second opening.
   */
  disabled: boolean;
  onOpen: () => void;
}

export function GoalCard({ goal, participantName, disabled, onOpen }: Props) {
  // Null milestones count as no steps. With 3 steps of which 1 is done the fact reads "1 z 3
  // kroków"; with none it names the observation instead.
  const steps = goal.milestones ?? [];
  // Used untranslated as the key of the cover photo, with "education" when the table has no such
  // entry, and translated only for the eyebrow.
  const area = areaOf(goal);
  return (
    <RecordCard className="goal-card">
      <RecordCover photo={entryOf(categoryPhotoKeys, area) ?? 'education'}>
        <Pill tone={goal.approved ? 'green' : 'gold'}>
          {goal.approved ? translate('Udostępnione') : translate('Tylko dla kadry')}
        </Pill>
        <LevelRing level={goal.level} className="push" />
      </RecordCover>
      <RecordHead eyebrow={joinFacts(translate(area), participantName)} title={goal.name} />
      <p class="sub goal-excerpt">{goal.description || translate('Tu zaczyna się kolejny etap rozwoju.')}</p>
      <RecordFacts look="line">
        <RecordFact icon={steps.length ? 'ListChecks' : 'Eye'}>
          {steps.length
            ? translate('{0} z {1} kroków', steps.filter(({ done }) => done).length, steps.length)
            : translate('Obserwacja prowadzącego')}
        </RecordFact>
        <RecordFact icon="CalendarDays">{goal.target_date && formatDayKey(goal.target_date)}</RecordFact>
      </RecordFacts>
      <RecordFoot>
        <Button type="button" lead disabled={disabled} onClick={onOpen}>
          {translate('Zobacz ścieżkę')}
          <Icon name="ArrowUpRight" size={16} />
        </Button>
      </RecordFoot>
    </RecordCard>
  );
}
