/*
 * Lists the classes touched by a schedule change, with old values struck out beside the new ones.
 * A cancelled class gets a single line with its former time; any other gets a row for each thing
 * that differs. The slots are turned into text by the shared helpers before they reach
 * `Difference`, which only lays them out.
 */
import { Icon, type IconName } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import {
  type ChangedClass,
  changedGroupName,
  changeSlotPlace,
  changeSlotWhen,
  hasChange,
  moreClassesText,
  placeMapSearchLink,
  type ScheduleChangeSummary,
} from '../change';
import { MapLink } from './MapLink';

/** Each changed class as it was and as it will be. */
export function ScheduleChangeDetails({ change, limit = 12 }: { change: ScheduleChangeSummary; limit?: number }) {
  const { items, reason } = change;
  // Without classes nothing is drawn, not even the reason.
  if (!items?.length) return null;
  // With 14 classes and a limit of 12, twelve rows are drawn and the closing line speaks of the
  // other 2. Cancellation is tested first, so other differences of a cancelled class are not
  // shown.
  return (
    // biome-ignore lint/a11y/useSemanticElements: it holds facts, not fields
    <div class="an-change" role="group" aria-label={translate('Szczegóły zmiany')}>
      {items.slice(0, limit).map((item) => (
        <div key={item.occurrence_id} class="an-change-row">
          <b>{changedGroupName(item)}</b>
          {hasChange(item, 'cancelled') ? <Cancellation item={item} /> : <Differences item={item} />}
        </div>
      ))}
      {items.length > limit && <p class="footnote">{translate('i {0}', moreClassesText(items.length - limit))}</p>}
      {reason && (
        <p class="an-reason">
          <b>{translate('Powód:')}</b> {reason}
        </p>
      )}
    </div>
  );
}

function Cancellation({ item }: { item: ChangedClass }) {
  return (
    <p class="an-line">
      <Icon name="CalendarX2" size={16} />
      <s class="an-old">
        <span class="sr-only">{translate('Termin: ')}</span>
        {changeSlotWhen(item.before)}
      </s>
      <span class="pill red an-tag is-cancel">{translate('Odwołane')}</span>
    </p>
  );
}

function Differences({ item }: { item: ChangedClass }) {
  const { before, after } = item;
  // A new day and new hours share one row, as both slots are written out in full.
  const moved = hasChange(item, 'moved', 'time');
  const elsewhere = hasChange(item, 'room');
  // When the time stays the same, the last row still gives it, so that the reader knows which
  // class is meant; after a move the first row has already said it. An unknown former place gets a
  // general phrase, and a missing instructor a dash.
  return (
    <>
      {moved && <Difference icon="CalendarClock" was={changeSlotWhen(before)} willBe={changeSlotWhen(after)} />}
      {elsewhere && (
        <Difference
          icon="MapPin"
          was={changeSlotPlace(before) || translate('Dotychczasowe miejsce')}
          willBe={changeSlotPlace(after)}
        />
      )}
      {elsewhere && after?.address && (
        <p class="an-line an-address">
          {after.address} <MapLink href={placeMapSearchLink(after.room_name, after.address)} />
        </p>
      )}
      {hasChange(item, 'instructor') && (
        <Difference icon="UserRoundCheck" was={before?.instructor_name || '—'} willBe={after?.instructor_name || '—'} />
      )}
      {!moved && hasChange(item, 'room', 'instructor', 'restored') && (
        <p class="an-line an-when">
          <Icon name="CalendarDays" size={16} />
          {changeSlotWhen(after)}
          {hasChange(item, 'restored') && <span class="pill green an-tag is-ok">{translate('Ponownie w planie')}</span>}
        </p>
      )}
    </>
  );
}

/**
 * The strike and the arrow may say nothing to a screen reader, so hidden words mark the old value
 * and the new.
 */
function Difference({ icon, was, willBe }: { icon: IconName; was: string; willBe: string }) {
  return (
    <p class="an-line">
      <Icon name={icon} size={16} />
      <s class="an-old">
        <span class="sr-only">{translate('Było: ')}</span>
        {was}
      </s>
      <b class="an-new">
        <Icon name="ArrowRight" size={14} />
        <span class="sr-only">{translate('Będzie: ')}</span>
        {willBe}
      </b>
    </p>
  );
}
