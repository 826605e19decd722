/*
 * Lists the staff with the state of their access and opens the policy dialog for the chosen
 * person. One hook holds the loaded permissions and the outcome of writes, another the member
 * being edited. The dialog returns its request through `save`, which runs it on the screen's
 * records, so the notice appears on the screen while the dialog closes.
 */
import { joinFacts } from '../../../core/facts';
import { useOpened, useScreenRecords } from '../../../core/hooks';
import {
  Avatar,
  Button,
  Card,
  Notice,
  Pill,
  photoSources,
  QuietLine,
  Row,
  ScreenIntro,
  ScreenOutcome,
} from '../../../ui';
import { text, translate } from '../../../ui/translation';
import { isScoped, loadPermissions, type StaffMember } from './api';
import { memberRoleLabel } from './labels';
import { PolicyDialog } from './PolicyDialog';
import './permissions.css';

/** Narrows what each member of the staff may do below their role. */
export function StaffPermissions() {
  const records = useScreenRecords(loadPermissions, { key: 'permissions' });
  // What is opened is the member's record itself, not an id. The dialog therefore works with the
  // policy and version as they were when the button was pressed, and a later load of the list does
  // not change them under the form.
  const { dialog: edited, open: edit, close } = useOpened<StaffMember>(records.clear);
  // Undefined until the first load is in. The list below compares the length with 0 and does not
  // test for a falsy value, so staff that have not been loaded yet are not announced as an empty
  // organization.
  const { data: permissions } = records;
  const busy = !!records.busy;

  // Returns the promise of the write because the dialog waits for it to show its own progress and
  // error. `onSaved` is what closes the dialog on success; without it the form would stay open
  // over the notice.
  const save = (send: () => Promise<unknown>) =>
    records.save(send, {
      notice: text('Uprawnienia zapisano. Obowiązują od kolejnego żądania, również w istniejących sesjach.'),
      onSaved: close,
    });

  return (
    <div class="screen">
      <ScreenOutcome error={records.error} notice={records.notice} busy={busy} />
      <ScreenIntro
        icon="ShieldCheck"
        eyebrow={translate('Uprawnienia i zakresy')}
        title={[translate('Właściwe dane.'), translate('Właściwa osoba.')]}
        text={translate(
          'Dostosuj dostęp personelu do modułów, oddziałów i grup. Przydziały ograniczają rolę bazową; nie nadają dostępu do cudzej organizacji ani danych rodziny.',
        )}
        aside={
          <img
            class="intro-aside"
            {...photoSources('music', '176px')}
            alt={translate('Indywidualna praca z uczestnikiem')}
          />
        }
      />
      <div class="block">
        <Notice calm>
          {translate(
            'Właściciel zachowuje pełny dostęp. Nie można ograniczyć własnego konta. Osoby z zakresem oddziału lub grupy korzystają wyłącznie z operacji, których dane można bezpiecznie przypisać do tego zakresu.',
          )}
        </Notice>
        <Card title={translate('Personel organizacji')} count={permissions?.members.length} loading={records.loading}>
          {permissions?.members.length === 0 ? (
            <QuietLine icon="Users">
              {translate('Osoby pojawią się tutaj, gdy przyjmą zaproszenie do organizacji.')}
            </QuietLine>
          ) : (
            <ul class="rows">
              {permissions?.members.map((member) => (
                <MemberRow key={member.user_id} member={member} busy={busy} onEdit={() => edit(member)} />
              ))}
            </ul>
          )}
        </Card>
      </div>
      {edited && permissions && <PolicyDialog member={edited} offered={permissions} onSave={save} onClose={close} />}
    </div>
  );
}

/**
 * The detail line and the pill answer different questions: whether there is a policy at all, and
 * whether it names branches or groups. Someone with version 3 that only denies writing to finance
 * reads `Konfiguracja v3`, yet the pill still says `Zakres roli`.
 */
function MemberRow({ member, busy, onEdit }: { member: StaffMember; busy: boolean; onEdit: () => void }) {
  // A policy without a version is shown as `v0`, the same fallback that `savePolicy` uses for the
  // expected version.
  const { user_id, name, role, policy } = member;
  return (
    <Row
      lead={<Avatar id={user_id} name={name} size={36} />}
      title={name}
      detail={joinFacts(
        memberRoleLabel(role),
        policy ? translate('Konfiguracja v{0}', policy.version ?? 0) : translate('Domyślne uprawnienia roli'),
      )}
      actions={
        <div class="pm-state">
          <Pill tone={isScoped(policy) ? 'gold' : 'muted'}>
            {translate(isScoped(policy) ? 'Ograniczony zakres' : 'Zakres roli')}
          </Pill>
          <Button
            type="button"
            secondary
            small
            disabled={busy}
            aria-label={`${translate('Skonfiguruj')}: ${name}`}
            onClick={onEdit}
          >
            {translate('Skonfiguruj')}
          </Button>
        </div>
      }
    />
  );
}
