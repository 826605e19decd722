/*
 * Lets a family browse the materials shared with it and confirm homework. useStudio supplies the
 * items, the selection and the calls; PlanShelf lists the items and holds the opened one in a
 * Workspace. A confirmation runs from FamilyLearningContent through calls.write to
 * toggleCompletion. While a call is busy, the shelf, the close button and the confirmations are
 * disabled together.
 */
import { type BootstrapData, dataIndex } from '../../core/records';
import type { Reload } from '../../core/screen-props';
import { PanelEmptyState } from '../../ui';
import { plural, text, translate } from '../../ui/translation';
import { type FamilyItem, toggleCompletion } from './api';
import { DetailHead } from './DetailHead';
import { FamilyLearningContent } from './FamilyLearningContent';
import { dueLabel } from './family-part';
import { PlanShelf } from './PlanShelf';
import { StudioHead } from './StudioHead';
import { useStudio } from './use-studio';
import { Workspace } from './Workspace';

/** What the instructors have shared with a family, and its word that the homework is done. */
export function FamilyStudio({ data, onDone }: { data: BootstrapData; onDone: Reload }) {
  const { calls, items, loading, selected, select } = useStudio<FamilyItem>(onDone);
  // The group can be undefined, in which case DetailHead falls back to a general heading.
  const group = dataIndex(data).groups.get(selected?.group_id ?? '');

  // The Workspace is keyed by the selected id, so another item mounts it anew and a history opened
  // for the last one does not stay on screen. Passing complete is what brings up the confirmation
  // rows, which the staff preview lacks. The same handler confirms and takes back, with one
  // message for both.
  return (
    <div class="screen">
      <StudioHead
        calls={calls}
        eyebrow={translate('BLISKO TEGO, CO WAŻNE')}
        title={[translate('Małe odkrycia.'), translate('Dalszy ciąg w domu.')]}
        text={translate('Materiały z zajęć, wskazówki i zadania udostępnione przez prowadzących.')}
      />
      <PlanShelf
        items={items}
        data={data}
        loading={loading}
        selectedId={selected?.id}
        disabled={calls.busy}
        countLabel={(count) =>
          plural(count, 'udostępniony materiał', 'udostępnione materiały', 'udostępnionych materiałów')
        }
        stateOf={({ due }) => ({
          tone: 'green',
          label: translate('Dla Twojej rodziny'),
          line: due ? dueLabel(due) : translate('Materiał z zajęć'),
        })}
        empty={
          <PanelEmptyState
            icon="BookOpen"
            title={translate('Materiały pojawią się tutaj')}
            text={translate('Prowadzący udostępni informacje dla grup, do których zapisane są Twoje dzieci.')}
          />
        }
        onSelect={select}
      >
        {selected && (
          <Workspace
            key={selected.id}
            name={translate('Szczegóły materiału')}
            label={translate('DLA RODZINY')}
            group={group}
          >
            <DetailHead plan={selected} group={group} calls={calls} onClose={() => select('')} />
            <div class="ls-part">
              <FamilyLearningContent
                item={selected}
                busy={calls.busy}
                complete={(child) =>
                  calls.write(() => toggleCompletion(selected, child), text('Potwierdzenie zapisane.'))
                }
              />
            </div>
          </Workspace>
        )}
      </PlanShelf>
    </div>
  );
}
