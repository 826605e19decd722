/*
 * Leads from a choice of classes to a finished announcement draft. The loaded sources feed two
 * tabs, a recorded change or classes picked by hand, and both write into one `choices` object.
 * Effects correct that object after loading and derive day and hours from a single chosen class.
 * Submitting checks the choices, builds a source from them and hands the prepared draft to
 * `onReady`.
 */
import { useLayoutEffect, useState } from 'preact/hooks';
import { useAction, useForm, useLoad } from '../../../../core/hooks';
import { FormDialog, LoadFailure, SegmentedTabs, Skeleton } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { announcementErrorText } from '../announcement';
import { loadChangeSources } from '../api';
import type { AnnouncementDraft } from '../editor/draft';
import { ChangeFields } from './ChangeFields';
import { ClassPicker } from './ClassPicker';
import {
  buildChangeSource,
  type ChangeChoices,
  endFrom,
  firstChoices,
  missingChoice,
  prepareScheduleChangeDraft,
  presentStart,
  singleClass,
} from './choices';
import { RecentChanges } from './RecentChanges';
import '../forms.css';

interface Props {
  initialChangeId?: string;
  initialOccurrenceId?: string;
  onClose: () => void;
  /**
   * Called once the draft is prepared. The wizard does not call `onClose` itself then, so the
   * caller has to take it away.
   */
  onReady: (draft: AnnouncementDraft) => void;
}

/** Words an announcement about a change of the timetable. The timetable itself stays as it is. */
export function ScheduleChangeWizard({ initialChangeId, initialOccurrenceId, onClose, onReady }: Props) {
  const sources = useLoad(loadChangeSources, { key: 'sources' });
  const action = useAction();
  const { form: choices, change, fill } = useForm(() => firstChoices(initialChangeId, initialOccurrenceId));
  const [fault, setFault] = useState('');
  // While nothing is loaded this is a new array at each render, so the effect below depends on
  // `sources.data` instead.
  const upcoming = sources.data?.upcoming ?? [];
  const changes = sources.data?.changes ?? [];
  const single = singleClass(choices, upcoming);

  // For choices made by hand: besides storing the values it drops the messages of the last
  // attempt, which no longer fit.
  const choose = (values: Partial<ChangeChoices>) => {
    change(values);
    setFault('');
    action.clear();
  };

  useLayoutEffect(() => {
    if (!sources.data) return;
    // With nothing recorded the manual tab is more use. A link that named a change stays on the
    // recent tab, where the empty list explains itself.
    if (changes.length === 0 && !initialChangeId) choose({ tab: 'manual' });
    // A link may name none, or one that is not offered any more.
    if (!changes.some(({ id }) => id === choices.changeId)) choose({ changeId: '' });
  }, [sources.data]);
  // Choosing another single class replaces a typed day and start with its own. `single` is the
  // same object until the choice or the data changes, so other renders do not overwrite typing.
  useLayoutEffect(() => fill(presentStart(single)), [single]);
  // Moves the end along with the start: for a class of an hour, 18:30 gives 19:30. Typing an end
  // does not run this, so another length can be entered, but a later change of the start replaces
  // it.
  useLayoutEffect(() => fill(endFrom(choices.newStart, single)), [single, choices.newStart]);

  const prepare = async () => {
    const missing = missingChoice(choices);
    const source = buildChangeSource(choices, upcoming);
    setFault(missing);
    // Both tests are needed: classes chosen with no switch ticked do give a source, yet `missing`
    // is set. If the preview fails, `onReady` is not reached.
    if (source && !missing) await action.run(async () => onReady(await prepareScheduleChangeDraft(source)));
  };

  return (
    <FormDialog
      noValidate
      title={translate('Zmiana terminu lub miejsca')}
      cancelLabel={translate('Anuluj')}
      submitLabel={translate('Przygotuj ogłoszenie')}
      busyLabel={translate('Przygotowywanie…')}
      submitIcon="ArrowRight"
      submitDisabled={!sources.data}
      busy={!!action.busy}
      error={translate(fault) || announcementErrorText(action.error)}
      onSubmit={prepare}
      onClose={onClose}
    >
      <div class="an-dialog">
        <p class="footnote">
          {translate(
            'Wybierz zajęcia, a przygotujemy ogłoszenie z dotychczasowym i nowym terminem lub miejscem. Przed publikacją możesz poprawić treść i odbiorców.',
          )}
        </p>
        {sources.loading && <Skeleton shape="rows" label={translate('Wczytywanie planu zajęć')} />}
        <LoadFailure small of={sources} text={announcementErrorText(sources.error)} />
        {sources.data && (
          <>
            <SegmentedTabs
              look="lined"
              label={translate('Źródło zmiany')}
              value={choices.tab}
              onChange={(tab) => choose({ tab })}
              items={[
                { key: 'recent', label: translate('Ostatnie zmiany w grafiku'), count: changes.length },
                { key: 'manual', label: translate('Wybierz zajęcia') },
              ]}
            />
            {choices.tab === 'recent' ? (
              <RecentChanges changes={changes} value={choices.changeId} onValue={(changeId) => choose({ changeId })} />
            ) : (
              <ClassPicker
                upcoming={upcoming}
                value={choices.occurrenceIds}
                onValue={(occurrenceIds) => choose({ occurrenceIds })}
              />
            )}
            {choices.tab === 'manual' && choices.occurrenceIds.length > 0 && (
              <ChangeFields choices={choices} onChange={choose} single={!!single} rooms={sources.data.rooms ?? []} />
            )}
          </>
        )}
      </div>
    </FormDialog>
  );
}
