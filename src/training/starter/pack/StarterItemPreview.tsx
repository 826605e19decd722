/*
 * Draws the content of one item in a layout that fits its kind. A switch picks the layout and
 * passes on the preview, which may be null or lack any optional part; the small helpers at the end
 * are shared between kinds and mostly draw nothing when their part is missing. Nothing here keeps
 * state or loads data.
 */
import type { ComponentChildren } from 'preact';
import { entryOf } from '../../../core/tables';
import { Detail, FactList, type IconName, Notice, RecordFact, RecordFacts } from '../../../ui';
import { translate } from '../../../ui/translation';
import { ageRangeLabel } from '../../library';
import type { Labels, StarterItem, StarterPreviews } from '../api';

type Texts = readonly string[] | null | undefined;

export function StarterItemPreview({ item, variables }: { item: StarterItem; variables: Labels }) {
  switch (item.kind) {
    case 'program':
      // Spreading a null or absent preview adds no props, so the component still renders, with
      // each of its parts undefined. The next two cases rely on the same rule.
      return <Program {...item.preview} />;
    case 'skill_map':
      return <SkillMap {...item.preview} />;
    case 'lesson_template':
      return <LessonTemplate {...item.preview} />;
    case 'document':
      // The placeholders of a document are listed without labels, as the variables cover message
      // templates only.
      return (
        <>
          <Notice tone="amber" icon="ShieldAlert">
            {translate(
              'Wzór do weryfikacji przez organizatora — nie stanowi porady prawnej. Po imporcie dokument jest widoczny tylko dla kadry, dopóki nie zmienisz odbiorców.',
            )}
          </Notice>
          <TemplateVariableList items={item.preview?.placeholders} />
          <TemplateBody name={item.title} body={item.preview?.body} />
        </>
      );
    case 'message_template':
      return (
        <>
          <Labelled label={translate('Temat: ')} text={item.preview?.subject} />
          <TemplateVariableList items={item.preview?.variables} labels={variables} />
          <TemplateBody name={item.title} body={item.preview?.body} />
        </>
      );
    case 'checklist':
      return (
        <>
          <p>{item.preview?.description}</p>
          <Checks icon="Check" items={item.preview?.items} />
        </>
      );
    // The kinds above exhaust the type, but the value comes from the server, so an unknown kind
    // draws nothing at run time.
    default:
      return null;
  }
}

function Program({
  description,
  age_min,
  age_max,
  group_size,
  duration,
  levels,
  equipment,
}: StarterPreviews['program']) {
  // An age_min of 7 without age_max gives 7 to Infinity, an open range. The typeof test, unlike a
  // test for truth, keeps an age_min of 0. Without a numeric age_min the range is null, whatever
  // age_max says.
  const age = typeof age_min === 'number' ? { min: age_min, max: age_max ?? Infinity } : null;
  return (
    <>
      <p>{description}</p>
      <FactList>
        <Detail label={translate('Wiek')}>{ageRangeLabel(age)}</Detail>
        <Detail label={translate('Grupa')}>{group_size}</Detail>
        <Detail label={translate('Czas zajęć')}>{duration}</Detail>
      </FactList>
      <StarterBulletList numbered title={translate('Poziomy')} items={levels} />
      <StarterBulletList title={translate('Wyposażenie')} items={equipment} />
    </>
  );
}

/**
 * Levels are marked by their place counted from 1, so the first gets 1, and their order in the
 * list is the order of the path. Skills are reduced to their names for the check list.
 */
function SkillMap({ description, levels }: StarterPreviews['skill_map']) {
  return (
    <>
      <p>{description}</p>
      <ol class="sl-steps">
        {levels?.map(({ id, name, summary, skills }, place) => (
          <Step key={id} mark={place + 1} name={name} text={summary}>
            <Checks icon="CircleCheck" items={skills?.map((skill) => skill.name)} />
          </Step>
        ))}
      </ol>
    </>
  );
}

/**
 * A stage is marked by its length instead of its place: 15 gives a mark of 15 min, and 0 gives an
 * empty mark rather than a zero.
 */
function LessonTemplate({ objective, stages, materials, safety }: StarterPreviews['lesson_template']) {
  return (
    <>
      <Labelled label={translate('Cel: ')} text={objective} />
      <ol class="sl-steps">
        {stages?.map(({ id, minutes, name, instructions }) => (
          <Step key={id} mark={minutes ? translate('{0} min', minutes) : ''} name={name} text={instructions} />
        ))}
      </ol>
      <StarterBulletList title={translate('Materiały')} items={materials} />
      <StarterBulletList title={translate('Uwagi bezpieczeństwa')} items={safety} />
    </>
  );
}

/**
 * The mark is whatever the caller counts by, a place or a length of time. Empty text leaves no
 * paragraph, and children follow beneath the text.
 */
function Step(props: { mark: string | number; name: string; text?: string | null; children?: ComponentChildren }) {
  return (
    <li>
      <b class="num">{props.mark}</b>
      <div>
        <b>{props.name}</b>
        {props.text && <p class="typed is-quiet">{props.text}</p>}
        {props.children}
      </div>
    </li>
  );
}

/**
 * Without text the label goes too, so no heading is left standing alone.
 */
function Labelled({ label, text }: { label: string; text?: string | null }) {
  if (!text) return null;
  return (
    <p>
      <b>{label}</b>
      {text}
    </p>
  );
}

/**
 * The texts have no ids and may repeat, so the place serves as the key; that suffices because the
 * entries keep no state.
 */
function Checks({ icon, items }: { icon: IconName; items: Texts }) {
  return (
    <RecordFacts look="checks">
      {items?.map((item, place) => (
        <RecordFact key={place} icon={icon}>
          {item}
        </RecordFact>
      ))}
    </RecordFacts>
  );
}

function StarterBulletList({ title, items, numbered }: { title: string; items: Texts; numbered?: boolean }) {
  if (!items?.length) return null;
  // The capital letter is needed: JSX takes a lower-case name for a literal element, and only a
  // capitalized one for a variable holding the tag.
  const List = numbered ? 'ol' : 'ul';
  return (
    <div class="sl-list">
      <b>{title}</b>
      <List>
        {items.map((item, place) => (
          <li key={place}>{item}</li>
        ))}
      </List>
    </div>
  );
}

/**
 * Names the fields that a template leaves to be filled in. The placeholder as received is the key,
 * so one list should not hold the same one twice.
 */
function TemplateVariableList({ items, labels }: { items: Texts; labels?: Labels }) {
  if (!items?.length) return null;
  return (
    <ul class="sl-variables" aria-label={translate('Pola do uzupełnienia')}>
      {items.map((placeholder) => {
        // One brace is taken off each end, if present, and put back when drawn. Both {name} and
        // name are looked up as name and shown as {name}. The g flag is needed, as without it only
        // the opening brace would go.
        const name = placeholder.replace(/^\{|\}$/g, '');
        // Labels are found by the bare name. With no label, the placeholder stands alone in its
        // code element.
        const label = entryOf(labels ?? {}, name);
        return (
          <li key={placeholder}>
            <code>{`{${name}}`}</code> {label && translate(label)}
          </li>
        );
      })}
    </ul>
  );
}

/**
 * The pre element keeps the line breaks and spacing of the template, which ordinary markup would
 * collapse. The item's title names the region for screen readers.
 */
function TemplateBody({ name, body }: { name: string; body?: string | null }) {
  return (
    // biome-ignore lint/a11y/noNoninteractiveTabindex: a long text is scrolled by the keyboard too
    <section class="sl-body" aria-label={name} tabIndex={0}>
      <pre>{body}</pre>
    </section>
  );
}
