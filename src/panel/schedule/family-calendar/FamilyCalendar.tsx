/*
 * Loads the family's classes and offers them as a plan of one day or as a full calendar. Data run
 * one way: the answer becomes items through familyClasses, items give the children for the chips,
 * the chosen child narrows them to shown, and shown feeds either view. Overlaps are sought in all
 * items, whichever child is chosen. The day, the child and the opened class are state of this
 * component, so they outlast a change of view; only the view is stored on the device.
 */
import { useMemo, useState } from 'preact/hooks';
import { errorText } from '../../../core/api';
import { useLoad, useTodays } from '../../../core/hooks';
import { nameMarks } from '../../../core/namesakes';
import { type BootstrapData, type FamilyClass, nameInFamily } from '../../../core/records';
import { canRead, type SessionUser } from '../../../core/session';
import { deviceStorage } from '../../../core/storage';
import { useNow, warsawToday } from '../../../core/time';
import {
  Avatar,
  Button,
  EmptyState,
  ExportDownloadButton,
  Icon,
  LinkButton,
  LoadingState,
  Notice,
  TabList,
  TabPanel,
} from '../../../ui';
import { translate } from '../../../ui/translation';
import { calendarExport } from '../calendar/api';
import { ScheduleCalendar } from '../calendar/ScheduleCalendar';
import { loadFamilyCalendar } from './api';
import { FamilyAgenda } from './FamilyAgenda';
import { FamilyClassDetails } from './FamilyClassDetails';
import {
  type Child,
  childrenOf,
  classesOfChild,
  classKey,
  familyClasses,
  findScheduleOverlaps,
  guestsOf,
} from './family-classes';
import { OverlapWarning } from './OverlapWarning';
import './family-calendar.css';

type View = 'agenda' | 'full';

const viewKey = 'orvano.family.calendar.view';

/** The classes of all the family's children, in every organization they belong to. */
export function FamilyCalendar({ shared, user }: { shared: BootstrapData; user: SessionUser }) {
  const { data, loading, error, reload } = useLoad(loadFamilyCalendar, { key: 'calendar' });
  // Stays undefined until an answer brings items, which lets the bar below tell a first load from
  // an empty list. The value of nameMarks() is among the dependencies although the callback does
  // not use it directly: a change of it builds the items anew.
  const items = useMemo(() => data?.items && familyClasses(data.items, shared), [data, shared, nameMarks()]);
  const now = useNow();
  // Anything stored other than 'full', or nothing at all, gives the agenda. As a function it reads
  // the storage on the first render alone.
  const [view, setView] = useState<View>(() => (deviceStorage.get(viewKey) === 'full' ? 'full' : 'agenda'));
  const [day, setDay] = useTodays(warsawToday);
  const [childId, setChildId] = useState('');
  // The class as it was when pressed. The details look up its present state by classKey and fall
  // back to this copy when a newer answer no longer has the class.
  const [opened, setOpened] = useState<FamilyClass>();

  // Taken from all items rather than from shown: otherwise the choice of one child would remove
  // the chips of the others.
  const children = useMemo(() => childrenOf(items ?? []), [items]);
  // A sister without classes shares the surname all the same.
  const family = [...children, ...(shared.participants ?? [])];
  // Looked up afresh on each render: if a new answer no longer has the chosen child, nobody is
  // found and the classes of all are shown.
  const child = children.find(({ id }) => id === childId);
  const shown = useMemo(() => (child ? classesOfChild(items ?? [], child.id) : (items ?? [])), [items, child]);
  // Counts distinct names and leaves out blank ones; from two on, the agenda names the organizer
  // in its rows.
  const organizations = new Set(items?.map(({ organization }) => organization).filter(Boolean));
  // As the class stands now: the details may stay open while it is moved or cancelled.
  const detailed = opened && (items?.find((one) => classKey(one) === classKey(opened)) ?? opened);
  // Renders that come from the clock or from opening a class leave this object as it is, so the
  // full calendar is not handed new data for them.
  const calendarData = useMemo(() => ({ occurrences: shown }), [shown]);

  // State changes the view at once; the stored value decides with which view the calendar opens
  // next time.
  const chooseView = (next: View) => {
    setView(next);
    deviceStorage.set(viewKey, next);
  };

  // Items stay on screen beside an error notice, and loading rows appear only while there are
  // none. The empty state needs a finished load without an error, so that a failure does not pass
  // for a calendar without classes.
  return (
    <div class="fc">
      {/* With its contents: the children would push the switch down */}
      <div class="fc-bar" hidden={loading && !items}>
        {children.length > 1 && (
          <ChildChips items={children} family={family} chosen={child?.id ?? ''} onChoose={setChildId} />
        )}
        <TabList
          id="fc"
          className="ov-segments"
          label={translate('Widok kalendarza')}
          value={view}
          onChange={chooseView}
          items={[
            { key: 'agenda', label: translate('Plan dnia'), icon: 'ListChecks' },
            { key: 'full', label: translate('Pełny kalendarz'), icon: 'CalendarDays' },
          ]}
        />
      </div>
      {error !== undefined && (
        <Notice
          tone="red"
          icon="WifiOff"
          live="alert"
          action={
            <LinkButton disabled={loading} onClick={() => reload()}>
              {translate('Spróbuj ponownie')}
            </LinkButton>
          }
        >
          {errorText(error)}
        </Notice>
      )}
      <TabPanel id="fc" value={view} className="fc-body">
        {loading && !items?.length && <LoadingState rows={4} label={translate('Wczytywanie kalendarza…')} />}
        {!!items?.length && (
          <>
            {view === 'agenda' ? (
              <FamilyAgenda
                items={shown}
                child={child}
                family={family}
                severalOrganizations={organizations.size > 1}
                day={day}
                onDay={setDay}
                now={now}
                onOpen={setOpened}
              />
            ) : (
              <ScheduleCalendar data={calendarData} compact />
            )}
            <div class="fc-side">
              <OverlapWarning overlaps={findScheduleOverlaps(items, now).slice(0, 5)} />
              <ExportDownloadButton {...calendarExport} className="button secondary">
                {translate('Eksport kalendarza ')}
                <Icon name="Download" size={18} />
              </ExportDownloadButton>
              <Notice>
                {translate(
                  'Kalendarz łączy zajęcia Twojej rodziny ze wszystkich organizacji. Aby zgłosić nieobecność lub anulowanie, wybierz właściwy kontekst organizacji.',
                )}
              </Notice>
            </div>
          </>
        )}
        {!loading && error === undefined && !items?.length && (
          <EmptyState
            icon="CalendarDays"
            title={translate('Kalendarz rodziny jest jeszcze pusty')}
            text={translate('Gdy zapiszesz dziecko na zajęcia, terminy pojawią się tutaj automatycznie.')}
            action={<Button href="/panel/odkrywaj">{translate('Odkrywaj')}</Button>}
          />
        )}
      </TabPanel>
      {detailed && (
        <FamilyClassDetails
          item={detailed}
          guests={guestsOf(detailed, shared)}
          family={family}
          canWrite={canRead(user, 'messages')}
          now={now}
          onClose={() => setOpened(undefined)}
        />
      )}
    </div>
  );
}

interface ChipsProps {
  items: readonly Child[];
  family: readonly Child[];
  /**
   * The id of the child that was found, not the raw state: with an id that no longer fits anybody,
   * the chip for everyone is shown as pressed.
   */
  chosen: string;
  onChoose: (id: string) => void;
}

/**
 * Chips that narrow the calendar to one child. A second press on the chosen chip clears the
 * choice, just as the first chip does. The caller draws them from two children on, since with one
 * there is nothing to choose.
 */
function ChildChips({ items, family, chosen, onChoose }: ChipsProps) {
  return (
    // biome-ignore lint/a11y/useSemanticElements: a fieldset would need its own look taken away again
    <div class="fc-kids" role="group" aria-label={translate('Pokaż zajęcia dziecka')}>
      <button type="button" class="chip" aria-pressed={!chosen} onClick={() => onChoose('')}>
        {translate('Wszyscy')}
      </button>
      {items.map(({ id, name }) => (
        <button
          key={id}
          type="button"
          class="chip"
          aria-pressed={id === chosen}
          onClick={() => onChoose(id === chosen ? '' : id)}
        >
          <Avatar name={name} id={id} size={32} />
          {nameInFamily(name, family)}
        </button>
      ))}
    </div>
  );
}
