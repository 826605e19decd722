/*
 * Offers a choice among classes in two ways: a row of chips for the recent ones and a select
 * grouped by day. Neither keeps the choice itself: both pass an id to onChoose, and the pressed
 * chip and the select's value follow the selected prop. After a change of choice or of the chips,
 * the row scrolls until the pressed chip is in its middle. The select is filled in two stages when
 * there are more than 600 classes, the full list coming once a pointer or the focus reaches it.
 */
import { useEffect, useLayoutEffect, useMemo, useRef, useState } from 'preact/hooks';
import { joinFacts } from '../../../core/facts';
import type { BootstrapData, ClassOccurrence } from '../../../core/records';
import { formatDate, formatTime, relativeDayWord, shortDay, warsawDayKey, warsawToday } from '../../../core/time';
import { Icon, memo } from '../../../ui';
import { text, translate } from '../../../ui/translation';
import { classesByDay, classProgress, recentClasses } from './classes';

/** Browsers need a second for ten thousand options, so a long timetable is listed only for whoever reaches for it. */
const fewClasses = 600;

interface Props {
  data: BootstrapData;
  classes: readonly ClassOccurrence[];
  selected: string;
  now: number;
  onChoose: (id: string) => void;
}

/** The recent classes side by side, and all others behind a select. */
export const ClassPicker = memo(({ data, classes, selected, now, onChoose }: Props) => {
  const today = warsawToday(now);
  const row = useRef<HTMLUListElement>(null);
  const drawn = useRef(false);
  const [reached, setReached] = useState(false);
  const reach = () => setReached(true);
  const recent = recentClasses(classes, selected, today);
  // The short list must hold the chosen class, or the select would have no option for its value.
  // It is tested by id as well because recentClasses keeps only the last fourteen matches and may
  // cut off an old chosen one. Once reached is set it stays set, so the list does not shrink
  // again.
  const listed =
    reached || classes.length <= fewClasses
      ? classes
      : classes.filter((one) => one.id === selected || recent.includes(one));

  const centreChosen = (smooth: boolean) => {
    const chip = row.current?.querySelector<HTMLElement>('[aria-pressed="true"]');
    if (!row.current || !chip) return;
    // With a chip 100 wide at offset 500 in a row 300 wide, left is 500 - (300 - 100) / 2 = 400,
    // which leaves 100 free on both sides. At offset 40 the sum is -60, and the row stays at 0.
    const left = Math.max(0, chip.offsetLeft - (row.current.clientWidth - chip.offsetWidth) / 2);
    row.current.scrollTo({ left, behavior: smooth ? 'smooth' : 'instant' });
  };
  // A layout effect places the row before the first paint, and without animation because drawn is
  // still false then. The ids are joined into a string since recent is a new array on every render
  // and would start the effect each time.
  useLayoutEffect(() => {
    centreChosen(drawn.current && !matchMedia('(prefers-reduced-motion: reduce)').matches);
    drawn.current = true;
  }, [selected, recent.map(({ id }) => id).join()]);
  useEffect(() => {
    const list = row.current;
    if (!list) return;
    let width = list.clientWidth;
    // The observer also reports when it starts and when only the height changes, so widths are
    // compared to keep a scroll made by hand. This effect keeps the first render's centreChosen,
    // which works because that finds the chip through the ref. A timer that fires after unmounting
    // finds the ref empty and does nothing.
    const observer = new ResizeObserver(() => {
      if (list.clientWidth === width) return;
      width = list.clientWidth;
      // The phone was turned: its page takes the new width in steps.
      setTimeout(() => centreChosen(false), 100);
    });
    observer.observe(list);
    return () => observer.disconnect();
  }, []);

  return (
    <fieldset class="ova-pick" aria-label={translate('Wybór zajęć')}>
      <ul ref={row} class="ova-chips" aria-label={translate('Dzisiejsze i ostatnie zajęcia')}>
        {recent.map((one) => (
          <li key={one.id}>
            <button type="button" class="ova-chip" aria-pressed={one.id === selected} onClick={() => onChoose(one.id)}>
              <span>
                <b>
                  {relativeDayWord(warsawDayKey(one.start), today) || formatDate(one.start, shortDay)},{' '}
                  {formatTime(one.start)}
                </b>
                <ProgressDot progress={classProgress(data, one, now)} />
              </span>
              <span class="clip">{one.name}</span>
            </button>
          </li>
        ))}
      </ul>
      <label class="ova-other">
        <Icon name="CalendarRange" />
        <span class="sr-only">{translate('Wybierz inne zajęcia')}</span>
        <select
          class="select"
          value={selected}
          onChange={({ currentTarget: select }) => {
            // The id has to be read first, since setting the select back overwrites it.
            const id = select.value;
            // Until the list has changed, the select names the class that it shows: one may still stay with it.
            select.value = selected;
            onChoose(id);
          }}
          onPointerEnter={reach}
          onPointerDown={reach}
          onFocus={reach}
        >
          {!selected && <option value="">{translate('Wybierz zajęcia…')}</option>}
          <ClassOptions classes={listed} today={today} />
        </select>
      </label>
    </fieldset>
  );
});

/**
 * Draws nothing for a class without progress, such as a cancelled one or one that has not begun.
 * The colour alone would tell a screen reader nothing, so hidden words say the same.
 */
function ProgressDot({ progress }: { progress: 'complete' | 'open' | undefined }) {
  if (!progress) return null;
  return (
    <>
      <i class={`ov-dot ${progress === 'complete' ? 'green' : 'amber'}`} />
      <span class="sr-only">{translate(progress === 'complete' ? 'Obecność zapisana' : 'Do uzupełnienia')}</span>
    </>
  );
}

/**
 * The order here is the order in the select, and the keys must be those that classesByDay returns.
 */
const groups = [
  ['today', text('Dziś')],
  ['later', text('Nadchodzące')],
  ['earlier', text('Wcześniejsze')],
] as const;

/**
 * The grouping is redone only for another array or another day. An unfiltered list is the caller's
 * own array and can stay the same between renders, while the short list is a new array each time
 * but costs little.
 */
const ClassOptions = memo(({ classes, today }: { classes: readonly ClassOccurrence[]; today: string }) => {
  const days = useMemo(() => classesByDay(classes, today), [classes, today]);
  return groups.map(
    ([key, label]) =>
      days[key].length > 0 && (
        <optgroup key={key} label={translate(label)}>
          {days[key].map((one) => (
            <option key={one.id} value={one.id}>
              {joinFacts(
                one.name,
                formatDate(one.start, shortDay),
                formatTime(one.start),
                one.status === 'cancelled' && translate('odwołane'),
              )}
            </option>
          ))}
        </optgroup>
      ),
  );
});
