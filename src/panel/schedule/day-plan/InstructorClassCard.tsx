/*
 * Draws an instructor's classes as a list of rows with a photo, group, place and state.
 * `InstructorClasses` passes the shared data, clock and rights unchanged to each card, and the
 * card looks up its group and room and works out its phase from `now`. Pressing a row calls
 * `onOpen` with its class.
 */
import { joinFacts } from '../../../core/facts';
import { type ClassOccurrence, dataIndex, occurrencePhase, offersOnline } from '../../../core/records';
import { entryOf } from '../../../core/tables';
import { categoryPhotoKeys, Icon, type Tone } from '../../../ui';
import { translate } from '../../../ui/translation';
import { ClassPhoto, ClassRow, categoryTone } from '../../families';
import { OnlineJoinButton } from '../occurrence';
import { type ClassBadge, classBadge } from './class-badge';
import type { DayPlanProps } from './day-plan-props';

interface Props extends Pick<DayPlanProps, 'data' | 'now' | 'can' | 'onOpen'> {
  occurrence: ClassOccurrence;
}

/**
 * `satisfies` demands an entry for each badge tone, so a new tone without a colour fails the type
 * check.
 */
const badgeTones = { muted: 'muted', ok: 'green', todo: 'amber', info: 'blue' } satisfies Record<
  ClassBadge['tone'],
  Tone
>;

/** Classes on their instructor's home. */
export function InstructorClasses({ classes, ...card }: Omit<Props, 'occurrence'> & { classes: ClassOccurrence[] }) {
  return (
    <ul class="card dp-classes">
      {classes.map((one) => (
        <InstructorClassCard key={one.id} occurrence={one} {...card} />
      ))}
    </ul>
  );
}

/** It opens the attendance list unless it was cancelled. */
function InstructorClassCard({ occurrence, data, now, can, onOpen }: Props) {
  const { groups, rooms, branches } = dataIndex(data);
  const room = rooms.get(occurrence.room_id ?? '');
  const group = groups.get(occurrence.group_id);
  const phase = occurrencePhase(occurrence, now);
  // Takes away the online button, the opening of the row and its hint for screen readers together,
  // so that none of them promises an action the row does not have.
  const cancelled = phase === 'cancelled';
  const badge = classBadge(data, occurrence, now, can.participants);
  // The photo is the group's own, else that of its category, else the general `sport` one. A class
  // "Judo" of the group "Judo" gets an empty group text, while an unknown group gets a general
  // word. The branch is named only when there are several, and a place with neither room nor
  // branch name falls back to a general word too.
  return (
    <ClassRow
      occurrence={occurrence}
      tone={categoryTone(group?.category)}
      live={phase === 'live'}
      clock
      picture={
        <span class="dp-photo">
          <ClassPhoto photo={group?.image ?? entryOf(categoryPhotoKeys, group?.category) ?? 'sport'} size="96px" />
          {phase === 'live' && (
            <span class="dp-live">
              <i class="ov-dot pulse green" />
              {translate('Teraz')}
            </span>
          )}
        </span>
      }
      facts={[
        // Most classes bear the name of their group.
        { icon: 'Users', text: group?.name === occurrence.name ? '' : (group?.name ?? translate('Grupa')) },
        {
          icon: 'MapPin',
          text:
            joinFacts(room?.name, branches.size > 1 && branches.get(room?.branch_id ?? '')?.name) || translate('Sala'),
        },
      ]}
      below={!cancelled && offersOnline(group) && <OnlineJoinButton occurrence={occurrence} />}
      onOpen={cancelled ? undefined : () => onOpen(occurrence)}
    >
      {badge && (
        <span class={`ov-status ${badgeTones[badge.tone]}`}>
          <Icon name={badge.icon} size={13} />
          {badge.text}
        </span>
      )}
      {!cancelled && <span class="sr-only">{translate('Otwórz listę obecności')}</span>}
    </ClassRow>
  );
}
