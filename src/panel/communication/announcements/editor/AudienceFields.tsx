/*
 * Lets the writer choose the scope of an announcement, the branches or groups within it, and the
 * roles that receive it. What can be chosen comes from the loaded options, while what is chosen
 * stays in the draft, and each control hands a whole new audience to onChange. For a change in the
 * timetable it also warns of affected groups outside the audience and offers to add them. The
 * component has no state of its own.
 */
import { distinctName } from '../../../../core/namesakes';
import { includesText } from '../../../../core/search';
import { entryOf } from '../../../../core/tables';
import { Checklist, LinkButton, Notice, SegmentedTabs } from '../../../../ui';
import { text, translate } from '../../../../ui/translation';
import { type AudienceChoice, type AudienceRole, scopeLabels } from '../announcement';
import type { AudienceOptions } from '../api';
import { groupsLeftOut, offeredScopes } from './audience';
import type { DraftProps } from './draft';

/**
 * The label and the note shown under it for each role. These are source texts, translated only
 * when the list is drawn.
 */
const roleTexts = {
  parents: [text('Rodzice i uczestnicy'), text('Opiekunowie uczestników zapisanych do wybranych zajęć')],
  instructors: [text('Prowadzący'), text('Osoby prowadzące wybrane zajęcia')],
  staff: [text('Cała kadra'), text('Prowadzący oraz administracja i recepcja')],
} satisfies Record<AudienceRole, [label: string, note: string]>;

export function AudienceFields({ draft, onChange, options }: DraftProps & { options: AudienceOptions }) {
  const { audience } = draft;
  // The audience is replaced as a whole, so the other choices must be copied along, or picking a
  // role would drop the chosen groups. It also means that groups picked earlier are still there
  // after a switch to branches and back.
  const choose = (values: Partial<AudienceChoice>) => onChange({ audience: { ...audience, ...values } });
  // The result has at least one scope, "groups" if the options name none. With a single scope
  // there is nothing to switch, so the tabs are not drawn.
  const scopes = offeredScopes(options);
  // Filled only for an unpublished schedule change addressed to groups. If the change touches
  // groups a, a and b and only a is chosen, this holds b once; the button below adds it and the
  // notice goes away. Until then draftFault refuses to save.
  const leftOut = groupsLeftOut(draft);

  return (
    <>
      {scopes.length > 1 && (
        <SegmentedTabs
          look="page"
          label={translate('Zakres ogłoszenia')}
          value={audience.scope}
          onChange={(scope) => choose({ scope })}
          items={scopes.map((key) => ({ key, label: translate(entryOf(scopeLabels, key) ?? key) }))}
        />
      )}
      {audience.scope === 'branch' && (
        <Checklist
          label={translate('Placówki')}
          options={(options.branches ?? []).map(({ id, name, city }) => ({ value: id, label: name, note: city }))}
          value={audience.branch_ids}
          onValue={(branch_ids) => choose({ branch_ids })}
          empty={translate('Brak placówek do wyboru.')}
        />
      )}
      {audience.scope === 'groups' && (
        <Checklist
          label={translate('Grupy')}
          options={(options.groups ?? []).map((one) => ({
            value: one.id,
            label: distinctName(one),
            note: one.category,
          }))}
          value={audience.group_ids}
          onValue={(group_ids) => choose({ group_ids })}
          searchLabel={translate('Szukaj grupy')}
          matches={({ label, note }, query) => includesText(`${label} ${note ?? ''}`, query)}
          noMatch={translate('Brak grup pasujących do wyszukiwania.')}
          empty={translate('Nie masz jeszcze grup, do których możesz pisać.')}
          hint={
            audience.group_ids.length > 0 && (
              <span class="an-chosen">
                {translate('Wybrane grupy: {0}', audience.group_ids.length)}
                <LinkButton quiet onClick={() => choose({ group_ids: [] })}>
                  {translate('Wyczyść')}
                </LinkButton>
              </span>
            )
          }
        />
      )}
      {leftOut.length > 0 && (
        <Notice tone="amber" icon="AlertTriangle" live="status">
          <p>{translate('Zmiana dotyczy też grup spoza odbiorców: {0}.', leftOut.map(distinctName).join(', '))}</p>
          <LinkButton onClick={() => choose({ group_ids: [...audience.group_ids, ...leftOut.map(({ id }) => id)] })}>
            {translate('Dodaj brakujące grupy')}
          </LinkButton>
        </Notice>
      )}
      <Checklist
        className="an-plain-choices"
        label={translate('Kto otrzyma ogłoszenie')}
        options={(options.roles ?? ['parents' as const]).map((value) => {
          // A role that has no texts is still listed, with its own key as the label and an empty
          // note.
          const [label, note] = entryOf(roleTexts, value) ?? [value, ''];
          return { value, label: translate(label), note: translate(note) };
        })}
        value={audience.roles}
        onValue={(roles) => choose({ roles })}
      />
    </>
  );
}
