/*
 * Draws the selects through which a writer picks a template and then the class, room or invoice it
 * needs. All of them read one `templates` object and report a pick through its `choose`, keeping
 * no state of their own. The candidates decide which selects appear: one with nothing to offer
 * draws nothing.
 */
import { useMemo } from 'preact/hooks';
import { namesOf } from '../../../core/labels';
import { formatMoney } from '../../../core/money';
import { distinctName } from '../../../core/namesakes';
import { dataIndex, openAmount } from '../../../core/records';
import { entryOf } from '../../../core/tables';
import { formatStamp, longDay } from '../../../core/time';
import { LinkButton, SelectField } from '../../../ui';
import { textEdition, translate } from '../../../ui/translation';
import { joinCleaned } from './format';
import type { MessageTemplates } from './message-templates';
import type { MessageTemplate } from './template';

interface Props {
  templates: MessageTemplates;
  /** Called when another template is chosen. */
  onChoose?: () => void;
}

/** The choice of a template, and of the class, room and invoice that it asks for. */
export function TemplateFields({ templates, onChoose }: Props) {
  // A missing list hides all the selects, but an empty one does not: `loadMessageTemplates`
  // answers a failure with `{}`, and the template select then says that there are none.
  if (!templates.list) return null;
  return (
    <>
      <TemplateChoice templates={templates} onChoose={onChoose} />
      <OccurrenceChoice templates={templates} />
      <RoomChoice templates={templates} />
      <InvoiceChoice templates={templates} />
    </>
  );
}

function TemplateChoice({ templates: { user, list, template, choose }, onChoose }: Props) {
  const all = list?.items ?? [];
  // The organization's own templates get a heading for each category. The ready-made ones share a
  // single heading, so their category goes in front of the name instead.
  const own = all.filter(({ read_only }) => !read_only);
  const ready = all.filter(({ read_only }) => read_only);
  // A category without a label is shown by its bare key, so its templates stay reachable.
  const categoryLabel = (key: string) => translate(entryOf(list?.categories ?? {}, key) ?? key);
  const option = ({ id, name }: MessageTemplate, prefix?: string) => (
    <option key={id} value={id}>
      {joinCleaned(' · ', prefix, name)}
    </option>
  );
  // Offered only to an owner or an admin, and only while there is no template at all, ready-made
  // ones included. In other cases this is `false` and serves as an empty hint.
  const libraryLink = !all.length && (user.role === 'owner' || user.role === 'admin') && (
    <LinkButton href="/panel/biblioteka">{translate('Dodaj gotowe szablony z Biblioteki startowej')}</LinkButton>
  );
  return (
    <SelectField
      label={translate('Szablon wiadomości')}
      hint={template?.read_only ? translate('Gotowy szablon — do użycia od razu, bez importu') : libraryLink}
      value={template?.id ?? ''}
      onValue={(id) => {
        // The class and room were picked from what the previous template offered, so they are
        // cleared in the same call. The invoice is not mentioned in it.
        choose({ template: id, occurrence: '', room: '' });
        // Comes after `choose`, so the caller is told once the new choice has been passed on.
        onChoose?.();
      }}
    >
      <option value="">
        {translate(all.length ? 'Bez szablonu — piszę od zera' : 'Brak szablonów w organizacji')}
      </option>
      {[...new Set(own.map(({ category }) => category))].map((category) => (
        <optgroup key={category} label={categoryLabel(category)}>
          {own.filter((entry) => entry.category === category).map((entry) => option(entry))}
        </optgroup>
      ))}
      {ready.length > 0 && (
        <optgroup label={translate('Gotowe szablony Orvano')}>
          {ready.map((entry) => option(entry, categoryLabel(entry.category)))}
        </optgroup>
      )}
    </SelectField>
  );
}

function OccurrenceChoice({ templates: { data, candidates, chosen, choose } }: Props) {
  const { mode, occurrences } = candidates;
  const picking = mode === 'pick';
  // With `pick` nothing is preselected, so even a single class must be offered. In the other modes
  // the first class is used unasked, and a choice makes sense only from two up: one cancelled
  // class draws no select, two do.
  if (occurrences.length < (picking ? 1 : 2)) return null;
  const { groups } = dataIndex(data);
  // The value shown has to agree with `templateOccurrenceChoice`: without a pick it takes the
  // first candidate, except in `pick`, where the disabled prompt stays selected until the writer
  // decides.
  return (
    <SelectField
      label={translate('Zajęcia, których dotyczy wiadomość')}
      value={chosen.occurrence?.id ?? (picking ? '' : occurrences[0]?.id)}
      onValue={(occurrence) => choose({ occurrence })}
      options={occurrences.map(({ id, group_id, start }) => ({
        value: id,
        label: joinCleaned(' · ', distinctName(groups.get(group_id)), formatStamp(start, longDay)),
      }))}
    >
      {picking && (
        <option value="" disabled>
          {translate('Wybierz termin')}
        </option>
      )}
    </SelectField>
  );
}

/**
 * Rooms are offered only when the template's rule asks for one. None is preselected, and the
 * prompt stays selectable, so a pick can be taken back; until there is one, `templateAutoValues`
 * holds back everything about the venue.
 */
function RoomChoice({ templates: { data, candidates, chosen, choose } }: Props) {
  if (!candidates.rooms.length) return null;
  const { branches } = dataIndex(data);
  return (
    <SelectField
      label={translate('Nowa sala lub miejsce')}
      value={chosen.room?.id ?? ''}
      onValue={(room) => choose({ room })}
      options={candidates.rooms.map(({ id, name, branch_id }) => ({
        value: id,
        label: joinCleaned(' · ', name, branches.get(branch_id)?.name),
      }))}
    >
      <option value="">{translate('Wybierz salę')}</option>
    </SelectField>
  );
}

function InvoiceChoice({ templates: { data, candidates, chosen, choose } }: Props) {
  // A large club has thousands, beside a field that is typed in.
  const options = useMemo(() => {
    const names = namesOf(data.participants ?? []);
    return candidates.invoices.map((invoice) => {
      // The plain name serves only to find a repeated prefix; the label takes its name from
      // `namesOf`.
      const name = dataIndex(data).participants.get(invoice.participant_id)?.name;
      // A description may itself begin with the participant.
      const matter = (invoice.description || invoice.name).replace(`${name} · `, '');
      // For the participant Ala and the description "Ala · Styczeń", `matter` is "Styczeń", so the
      // name is not said twice. An invoice without a description is described by its own name.
      const label = joinCleaned(' · ', names.get(invoice.participant_id), matter, formatMoney(openAmount(invoice)));
      return { value: invoice.id, label };
    });
  }, [candidates.invoices, data, textEdition()]);
  // This return must stay below `useMemo`: hooks have to run in the same order on each render,
  // also when there is nothing to offer.
  if (!options.length) return null;
  // The empty option can be chosen again, since a message may go out without an invoice.
  return (
    <SelectField
      label={translate('Rachunek, którego dotyczy wiadomość')}
      value={chosen.invoice?.id ?? ''}
      onValue={(invoice) => choose({ invoice })}
      options={options}
    >
      <option value="">{translate('Bez rachunku')}</option>
    </SelectField>
  );
}
