/*
 * Edits which areas a member of the staff may read and write, and which branches and groups they
 * are confined to. The form starts as a copy of the member's limits; the table changes the two
 * lists of denied areas, the checklists the two lists of ids. Nothing is sent before submit, which
 * hands the owner a function that saves the form. Closing the dialog after a success is left to
 * the owner.
 */
import { failureText } from '../../../core/api';
import { joinFacts } from '../../../core/facts';
import { useAction, useForm } from '../../../core/hooks';
import { nameOptions } from '../../../core/labels';
import type { AccessArea } from '../../../core/session';
import { Button, CheckField, Checklist, FormDialog } from '../../../ui';
import { translate } from '../../../ui/translation';
import { isScoped, type Limits, type Permissions, type StaffMember, savePolicy } from './api';
import { areaLabel, memberRoleLabel } from './labels';

interface Props {
  member: StaffMember;
  offered: Permissions;
  /**
   * Receives the request as a function, not yet sent. The promise it returns is what the dialog's
   * own `run` follows, so it has to settle with the write.
   */
  onSave: (send: () => Promise<unknown>) => Promise<unknown>;
  onClose: () => void;
}

/**
 * Fills in each missing list, so that the form can call `includes`, `filter` and `length` without
 * null checks. For a null policy all four are empty, which is what the reset button puts into the
 * form. The version is left out here; `savePolicy` takes it from the member.
 */
const limitsOf = (policy: StaffMember['policy']): Limits => ({
  deny_read: policy?.deny_read ?? [],
  deny_write: policy?.deny_write ?? [],
  branch_ids: policy?.branch_ids ?? [],
  group_ids: policy?.group_ids ?? [],
});

/**
 * The submit label changes when saving would lift an existing scope: the member has branches or
 * groups now and the form has none. Denied areas play no part in that. The reset button changes
 * only the form, so it takes a submit to have effect.
 */
export function PolicyDialog({ member, offered, onSave, onClose }: Props) {
  const { run, busy, error } = useAction();
  const { form, change, field } = useForm(() => limitsOf(member.policy));
  // The lists hold what is denied, so ticking removes an area and unticking adds it. With
  // `deny_write` at `['finance']`, allowing finance gives `[]` and denying store gives
  // `['finance', 'store']`. Each call builds a new array and leaves the form's present one as it
  // is.
  const allow = (list: 'deny_read' | 'deny_write', area: AccessArea, allowed: boolean) =>
    change({ [list]: allowed ? form[list].filter((other) => other !== area) : [...form[list], area] });

  return (
    <FormDialog
      title={translate('Dostęp · {0}', member.name)}
      subject={memberRoleLabel(member.role)}
      submitLabel={translate(
        isScoped(member.policy) && !isScoped(form) ? 'Zapisz uprawnienia · Cały zakres roli' : 'Zapisz uprawnienia',
      )}
      submitIcon="ShieldCheck"
      actions={
        <Button type="button" secondary disabled={!!busy} onClick={() => change(limitsOf(null))}>
          {translate('Przywróć zakres roli')}
        </Button>
      }
      busy={!!busy}
      closableWhileBusy
      error={failureText(error)}
      onSubmit={() => run(() => onSave(() => savePolicy(member, form)))}
      onClose={onClose}
    >
      <table class="pm-areas">
        <caption class="field-label">{translate('Ograniczenia modułów')}</caption>
        <thead>
          <tr>
            <th scope="col">{translate('Moduł')}</th>
            <th scope="col">{translate('Odczyt')}</th>
            <th scope="col">{translate('Zapis')}</th>
          </tr>
        </thead>
        <tbody>
          {offered.modules.map((area) => {
            // Writing needs reading: without it the write box is shown unticked and locked.
            // `deny_write` itself is not touched, so the earlier choice comes back when reading is
            // allowed again.
            const reads = !form.deny_read.includes(area);
            return (
              <tr key={area}>
                <th scope="row">{areaLabel(area)}</th>
                <td>
                  <CheckField
                    label={translate('Dozwolony')}
                    aria-label={joinFacts(translate('Odczyt'), areaLabel(area))}
                    checked={reads}
                    onValue={(allowed) => allow('deny_read', area, allowed)}
                  />
                </td>
                <td>
                  <CheckField
                    label={translate('Dozwolony')}
                    aria-label={joinFacts(translate('Zapis'), areaLabel(area))}
                    checked={reads && !form.deny_write.includes(area)}
                    disabled={!reads}
                    onValue={(allowed) => allow('deny_write', area, allowed)}
                  />
                </td>
              </tr>
            );
          })}
        </tbody>
      </table>
      <Checklist
        label={translate('Oddziały')}
        hint={translate('Pusty wybór pozostawia zakres roli. Wybrane grupy i oddziały działają łącznie.')}
        options={nameOptions(offered.branches)}
        {...field('branch_ids')}
      />
      <Checklist
        label={translate('Grupy')}
        searchLabel={translate('Szukaj grupy')}
        hint={
          member.role === 'instructor' &&
          form.group_ids.length > 0 &&
          translate('Na zastępstwie w innej grupie ta osoba nie zobaczy uczestników.')
        }
        options={nameOptions(offered.groups)}
        {...field('group_ids')}
      />
    </FormDialog>
  );
}
