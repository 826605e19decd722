/*
 * Draws the family part of a lesson: the summary, the homework with its due date, the materials
 * and, if the caller passes complete, a confirmation row for each child. It holds no state of its
 * own. A press in Confirmation hands the child to complete, and a changed status shows once the
 * caller passes a new item.
 */
import { joinFacts } from '../../core/facts';
import type { LessonMaterial } from '../../core/records';
import { entryOf } from '../../core/tables';
import { Avatar, Button, Icon, Pill, Row } from '../../ui';
import { text, translate } from '../../ui/translation';
import type { FamilyItem, HomeworkCompletion } from './api';
import { dueLabel, materialLink } from './family-part';

interface Props {
  /**
   * Staff plans and past publications are drawn here too, so the keys this view does not use are
   * not asked for.
   */
  item: Omit<FamilyItem, 'id' | 'group_id'>;
  busy?: boolean;
  /** With it, each child's task can be confirmed and taken back. */
  complete?: (child: HomeworkCompletion) => void;
}

/** What families get of a lesson. */
export function FamilyLearningContent({ item, busy = false, complete }: Props) {
  const { family_summary, homework, due, materials, children } = item;
  // A due date or children alone do not count as content, since both are drawn only along with
  // homework.
  if (!family_summary && !homework && !materials?.length) {
    return <p class="sub">{translate('Dodaj treść dla rodziny w edytorze.')}</p>;
  }
  // Confirmation rows need both complete and homework. The staff preview and the history pass no
  // complete, so they show the text without buttons.
  return (
    <div class="ls-family">
      {family_summary && (
        <div>
          <h3 class="ls-heading">{translate('Z naszego spotkania')}</h3>
          <p class="typed is-quiet">{family_summary}</p>
        </div>
      )}
      {homework && (
        <div class="ls-homework">
          <h3 class="ls-heading">
            <Icon name="Sprout" size={18} />
            {translate('Spróbujcie w domu')}
          </h3>
          <p class="typed is-quiet">{homework}</p>
          {due && <Pill tone="gold">{dueLabel(due)}</Pill>}
        </div>
      )}
      {!!materials?.length && (
        <div>
          <h3 class="ls-heading">{translate('Warto zajrzeć')}</h3>
          <ul class="rows ls-rows">
            {materials.map((material, place) => (
              <li key={place}>
                <Material material={material} />
              </li>
            ))}
          </ul>
        </div>
      )}
      {complete && homework && (
        <ul class="rows ls-rows">
          {children?.map((child) => (
            <Confirmation key={child.participant_id} child={child} busy={busy} onToggle={() => complete(child)} />
          ))}
        </ul>
      )}
    </div>
  );
}

const rightsLabels = { own: text('Materiał własny'), licensed: text('Materiał licencjonowany') };

function Material({ material }: { material: LessonMaterial }) {
  const link = materialLink(material.url);
  // Rights missing from rightsLabels, or not given, are shown as an external source.
  const rights = translate(entryOf(rightsLabels, material.rights) ?? text('Źródło zewnętrzne'));
  const words = (
    <>
      <Icon name="BookOpen" />
      <span class="grow">
        <b>{material.name}</b>
        <small>{joinFacts(link?.host, rights)}</small>
      </span>
    </>
  );
  // Without a usable link the material keeps its name and rights but is a plain row, not an
  // anchor.
  if (!link) return <div class="row">{words}</div>;
  // The page opens in a new tab; noopener denies it a handle on this window, and noreferrer keeps
  // the address of this page from it.
  return (
    <a class="row" href={link.href} target="_blank" rel="noopener noreferrer">
      {words}
      <Icon name="ArrowUpRight" size={18} />
    </a>
  );
}

function Confirmation({ child, busy, onToggle }: { child: HomeworkCompletion; busy: boolean; onToggle: () => void }) {
  // One button works both ways: a child with 'done' gets the undo label, any other status the one
  // to confirm.
  const done = child.status === 'done';
  return (
    <Row
      lead={<Avatar id={child.participant_id} name={child.name} size={36} />}
      title={child.name}
      detail={translate(done ? 'Potwierdzono wykonanie' : 'Zadanie czeka na wykonanie')}
      button={
        <Button type="button" secondary={done} icon={done ? 'Undo2' : 'Check'} disabled={busy} onClick={onToggle}>
          {translate(done ? 'Cofnij' : 'Zrobione')}
        </Button>
      }
    />
  );
}
