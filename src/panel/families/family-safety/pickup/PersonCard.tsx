/*
 * Shows one person authorized to collect a child, with the actions that fit her state. An active
 * person can be given a code, have her current code revoked or be withdrawn; a withdrawn one can
 * be restored, and either can be edited. The card keeps no state: each press calls back to the
 * parent, and `busy` disables the buttons meanwhile. Revoking a code and changing the
 * authorization are wrapped in `AskFirst`.
 */
import { formatTime } from '../../../../core/time';
import {
  AskFirst,
  Button,
  Detail,
  IconButton,
  LinkButton,
  Notice,
  Pill,
  RecordCard,
  RecordFoot,
  RecordHead,
} from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { Initial } from '../pieces';
import type { FamilySafetyChild, PickupCode, PickupPerson } from '../records';

interface Props {
  person: PickupPerson;
  /** Whom she may collect. */
  child: FamilySafetyChild;
  /** The person's active code. */
  code?: PickupCode;
  busy: boolean;
  /** No further person may be authorized. */
  isFull: boolean;
  onIssue: () => void;
  /**
   * Revokes the code alone. The authorization stays, which is why the question before it warns
   * that this person may still collect the child.
   */
  onRevoke: (code: PickupCode) => void;
  /**
   * Offered for withdrawn persons as well.
   */
  onEdit: () => void;
  /** Withdraws or restores the authorization. */
  onToggle: () => void;
}

export function PersonCard({ person, child, code, busy, isFull, onIssue, onRevoke, onEdit, onToggle }: Props) {
  const { id, name, active } = person;
  // Names person and child in both questions, since the same person may stand on the cards of
  // several children.
  const subject = (
    <>
      <b>{name}</b> · {child.name}
    </>
  );
  // The notice needs both an active person and a code, so a code still passed in for a withdrawn
  // person is not shown. `isFull` blocks restoring, which would add one more authorized person,
  // but not withdrawing, which frees a place. The warning about the other guardian is for
  // restoring when the child has more than one: with two guardians it appears, with one `loses` is
  // false.
  return (
    <RecordCard state={active ? undefined : 'ended'} className="fs-person">
      <RecordHead
        lead={<Initial id={id} name={name} />}
        title={name}
        detail={person.relation}
        pill={<Pill tone={active ? 'green' : 'purple'}>{translate(active ? 'Upoważniona' : 'Wycofana')}</Pill>}
      />
      <div class="block">
        <dl class="record-facts">
          <Detail label={translate('Telefon')}>{person.phone}</Detail>
          <Detail label={translate('Notatka')}>{person.note}</Detail>
          <Detail label={translate('Dodał(a)')}>{person.added_by_name}</Detail>
        </dl>
        {active && code && (
          <Notice
            tone="purple"
            icon="KeyRound"
            action={
              <AskFirst
                subject={subject}
                loses={translate('Ta osoba nadal może odebrać dziecko. Jeśli nie powinna, wycofaj upoważnienie.')}
              >
                <IconButton
                  icon="X"
                  label={translate('Unieważnij kod dla {0}', name)}
                  disabled={busy}
                  onClick={() => onRevoke(code)}
                />
              </AskFirst>
            }
          >
            {translate('Aktywny kod do {0}', formatTime(code.expires))}
          </Notice>
        )}
      </div>
      <RecordFoot>
        {active && (
          <Button
            type="button"
            lead
            icon="QrCode"
            aria-label={translate('Wygeneruj kod odbioru dla {0}', name)}
            disabled={busy}
            onClick={onIssue}
          >
            {translate('Wygeneruj kod')}
          </Button>
        )}
        <LinkButton
          quiet
          icon="Pencil"
          aria-label={translate('Edytuj dane: {0}', name)}
          disabled={busy}
          onClick={onEdit}
        >
          {translate('Edytuj')}
        </LinkButton>
        <AskFirst
          harmless
          subject={subject}
          loses={
            !active &&
            child.guardians.length > 1 &&
            translate('Upoważnienie mógł wycofać drugi opiekun. Uzgodnijcie to najpierw.')
          }
        >
          <LinkButton
            danger={active}
            aria-label={translate(active ? 'Wycofaj upoważnienie: {0}' : 'Przywróć upoważnienie: {0}', name)}
            disabled={busy || (!active && isFull)}
            onClick={onToggle}
          >
            {translate(active ? 'Wycofaj upoważnienie' : 'Przywróć')}
          </LinkButton>
        </AskFirst>
      </RecordFoot>
    </RecordCard>
  );
}
