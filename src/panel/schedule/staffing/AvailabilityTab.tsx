/*
 * Draws the time ranges in the plan as cards, and lets the user add a range or archive one. What
 * it shows comes from the plan it is given, and both changes go back through that same plan, so
 * the buttons here also wait for work started elsewhere on the screen. Its own state is just
 * whether the form is open.
 */
import { useState } from 'preact/hooks';
import type { StaffAvailability } from '../../../core/records';
import type { SessionUser } from '../../../core/session';
import { formatTerm } from '../../../core/time';
import {
  AskFirst,
  Avatar,
  Block,
  Button,
  PanelEmptyState,
  Pill,
  RecordCard,
  RecordFact,
  RecordFacts,
  RecordFoot,
  RecordGrid,
  RecordHead,
} from '../../../ui';
import { text, translate } from '../../../ui/translation';
import { AvailabilityForm } from './AvailabilityForm';
import { addRange, archiveRange } from './api';
import type { Staffing } from './use-staffing';

interface Props {
  user: SessionUser;
  plan: Staffing;
}

/** When people are ready to lead classes, and when they are away. */
export function AvailabilityTab({ user, plan }: Props) {
  // Mounts the form when true. Each opening is a new mount, so the fields begin empty again.
  const [adding, setAdding] = useState(false);
  // Before the data arrives, availability stays undefined while staff falls back to an empty list.
  // The empty state asks for a length of exactly 0, so it doesn't claim that there are no ranges
  // while they are still unknown.
  const { availability, staff = [] } = plan.data ?? {};
  // A range may name somebody who is not in the staff list; the card then shows the general word
  // for an instructor instead of a blank.
  const nameOf = (userId: string) => staff.find(({ user_id }) => user_id === userId)?.name ?? translate('Prowadzący');

  // The range id doubles as the name of the write. Each card compares plan.busy with its own id,
  // so one button shows progress while the archive buttons of all cards are disabled.
  const archive = (range: StaffAvailability) =>
    plan.write(() => archiveRange(range), {
      name: range.id,
      notice: text('Przedział przeniesiono do archiwum. Historia została zachowana.'),
    });

  // The warning about open substitute requests is given only for an absence that has not ended: an
  // absence that ended yesterday yields false and no warning, one ending tomorrow yields the text.
  // A range with any status other than 'leave' gets the green availability pill.
  return (
    <Block>
      <div class="stf-bar">
        <p class="footnote">
          {translate('Nieobecność blokuje nowe przypisania. Istniejące zajęcia wymagają osobnej prośby o zastępstwo.')}
        </p>
        <Button
          type="button"
          secondary
          icon="Plus"
          onClick={() => {
            // The plan is cleared before the form opens, the same order that StaffingPlan keeps
            // for its request form.
            plan.clear();
            setAdding(true);
          }}
        >
          {translate('Dodaj przedział')}
        </Button>
      </div>
      {availability?.length === 0 && (
        <PanelEmptyState
          icon="CalendarDays"
          title={translate('Dodaj swój czas')}
          text={translate('Zaznacz gotowość do prowadzenia zajęć lub planowaną nieobecność.')}
        />
      )}
      <RecordGrid>
        {availability?.map((range) => (
          <RecordCard key={range.id}>
            <RecordHead
              lead={<Avatar id={range.staff_id} name={nameOf(range.staff_id)} size={36} />}
              title={range.name}
              detail={nameOf(range.staff_id)}
              pill={
                range.status === 'leave' ? (
                  <Pill tone="gold">{translate('Nieobecność')}</Pill>
                ) : (
                  <Pill tone="green">{translate('Dostępność')}</Pill>
                )
              }
            />
            <RecordFacts>
              <RecordFact icon="CalendarDays">{formatTerm(range.start)}</RecordFact>
              <RecordFact icon="ArrowRight">{translate('do {0}', formatTerm(range.end))}</RecordFact>
            </RecordFacts>
            <RecordFoot>
              <AskFirst
                subject={
                  <>
                    <b>{nameOf(range.staff_id)}</b> · {formatTerm(range.start)}
                  </>
                }
                loses={
                  range.status === 'leave' &&
                  Date.parse(range.end) > Date.now() &&
                  translate('Otwarte prośby o zastępstwo anuluj osobno.')
                }
              >
                <Button
                  type="button"
                  secondary
                  small
                  disabled={!!plan.busy}
                  busy={plan.busy === range.id}
                  onClick={() => archive(range)}
                >
                  {translate('Archiwizuj')}
                </Button>
              </AskFirst>
            </RecordFoot>
          </RecordCard>
        ))}
      </RecordGrid>
      {adding && (
        <AvailabilityForm
          user={user}
          staff={staff}
          onSave={(range) =>
            plan.save(() => addRange(range), {
              notice: text('Przedział zapisany. Sprawdź istniejące zajęcia w swoim kalendarzu.'),
              // Closing is left to onSaved and not done on submit, so the form and what was typed
              // into it stay mounted while the write is under way.
              onSaved: () => setAdding(false),
            })
          }
          onClose={() => setAdding(false)}
        />
      )}
    </Block>
  );
}
