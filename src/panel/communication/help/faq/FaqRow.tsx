/*
 * Draws one question of the office's list with its origin, answer, two visibility switches and the
 * actions its origin allows. Each switch writes at once through the function passed in, sending
 * just the field it stands for, and the notice is chosen before the write starts. Editing and
 * archiving only ask the caller to open a dialog. The row keeps no copy of the values, so the
 * switches show what the item says.
 */
import { useId, useState } from 'preact/hooks';
import { ActionGroup, AskFirst, CheckField, classNames, Icon, LinkButton, Pill } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { changeQuestion, type FaqQuestion, type OrganizationFaq, restoreQuestion } from '../api';

/** Runs a write of the list under a name, and says `notice` when it has succeeded. */
export type RunAction = (name: string, send: () => Promise<unknown>, notice: string) => Promise<unknown>;

/**
 * Rights hold for the whole list, while `locked` belongs to the single item, so both have to be
 * looked at.
 */
interface Props {
  item: FaqQuestion;
  rights: Pick<OrganizationFaq, 'can_edit' | 'can_publish'>;
  busy: boolean;
  run: RunAction;
  onEdit: () => void;
  onArchive: () => void;
}

export function FaqRow({ item, rights: { can_edit, can_publish }, busy, run, onEdit, onArchive }: Props) {
  const titleId = useId();
  // Covers the app switch, editing, restoring and archiving. The site switch does not use it: that
  // one depends on the right to publish and on no write being under way.
  const frozen = busy || item.locked;
  // Hiding a question here sends only the app setting, so one that is on the site stays there and
  // the notice says so. The editor behaves differently and turns both off.
  const hidden = item.publish_on_site
    ? translate('Pytanie ukryto w aplikacji. Na stronie organizacji jest nadal.')
    : translate('Pytanie zostało ukryte.');
  // The name holds the item id and the field, so writes of different rows or switches can be told
  // apart.
  const show = (enabled: boolean) =>
    run(
      `${item.id}:enabled`,
      () => changeQuestion(item, { enabled }),
      enabled ? translate('Pytanie jest widoczne dla rodziców.') : hidden,
    );
  // Sends the site setting alone and leaves the app setting out of the change.
  const publish = (publish_on_site: boolean) =>
    run(
      `${item.id}:publish_on_site`,
      () => changeQuestion(item, { publish_on_site }),
      translate(
        publish_on_site ? 'Pytanie pojawi się na stronie organizacji.' : 'Pytanie zdjęto ze strony organizacji.',
      ),
    );
  // Reached only through a question to the user first, because the organization's own wording is
  // lost.
  const restore = () => run(`${item.id}:restore`, () => restoreQuestion(item), translate('Przywrócono gotowy tekst.'));

  // Which actions appear depends on the origin: a customized copy can be restored, a custom
  // question can be archived, and a ready-made one can only be edited. Without the right to edit
  // the whole group is missing, yet the site switch still works for someone who may publish.
  return (
    <article class={classNames('hc-question', item.enabled && 'on')} aria-labelledby={titleId}>
      <div>
        <p class="line">
          <span class="sub">{item.topic_title}</span>
          <SourcePill item={item} />
          {item.update_available && <Pill tone="amber">{translate('Nowsza wersja gotowego tekstu')}</Pill>}
        </p>
        <h3 id={titleId}>{item.question}</h3>
        <ExpandableAnswerText text={item.answer} />
      </div>
      <div class="hc-switches">
        <CheckField
          instant
          label={translate('Widoczne w aplikacji')}
          checked={!!item.enabled}
          disabled={!can_edit || frozen}
          onValue={show}
        />
        <CheckField
          instant
          label={translate('Na stronie organizacji')}
          checked={!!item.publish_on_site}
          disabled={!can_publish || busy}
          onValue={publish}
        />
      </div>
      {can_edit && (
        <ActionGroup class="line" titleId={titleId}>
          <LinkButton icon="Pencil" disabled={frozen} onClick={onEdit}>
            {translate('Edytuj')}
          </LinkButton>
          {item.source === 'copy' && item.customized && (
            <AskFirst subject={item.question} loses={translate('Własna treść zostanie usunięta.')}>
              <LinkButton quiet icon="RotateCcw" disabled={frozen} onClick={restore}>
                {translate('Przywróć gotowy tekst')}
              </LinkButton>
            </AskFirst>
          )}
          {item.source === 'custom' && (
            <LinkButton danger icon="Archive" disabled={frozen} onClick={onArchive}>
              {translate('Archiwizuj')}
            </LinkButton>
          )}
          {item.locked && (
            <p class="sub hc-locked">
              <Icon name="Lock" size={14} />
              {translate('Pytanie jest na stronie organizacji — zmienia je właściciel lub administrator.')}
            </p>
          )}
        </ActionGroup>
      )}
    </article>
  );
}

/**
 * The order matters: a custom question gets its own label whether or not it is marked as
 * customized. What is left is either customized or shown as ready-made, which includes a copy with
 * unchanged text.
 */
function SourcePill({ item }: { item: FaqQuestion }) {
  if (item.source === 'custom') return <Pill tone="blue">{translate('Własne pytanie')}</Pill>;
  if (item.customized) return <Pill tone="amber">{translate('Edytowana kopia')}</Pill>;
  return <Pill tone="muted">{translate('Gotowa odpowiedź')}</Pill>;
}

/**
 * Length in characters up to which an answer is shown whole: 220 stays as it is, 221 gets clamped
 * and a toggle.
 */
const longestWhole = 220;

/**
 * Clamping is done with a class, so the full text is in the page even when folded. Short answers
 * get neither the class nor the toggle, and each row remembers its own state.
 */
function ExpandableAnswerText({ text }: { text: string }) {
  const [expanded, setExpanded] = useState(false);
  const isLong = text.length > longestWhole;
  return (
    <>
      <p class={classNames('hc-text', isLong && !expanded && 'is-clamped')}>{text}</p>
      {isLong && (
        <LinkButton quiet aria-expanded={expanded} onClick={() => setExpanded(!expanded)}>
          {translate(expanded ? 'Zwiń' : 'Pokaż całą odpowiedź')}
        </LinkButton>
      )}
    </>
  );
}
