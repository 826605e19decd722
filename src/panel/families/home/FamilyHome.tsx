/*
 * Puts together the home page of a family: the strip of children, the classes of today or the next
 * ones, absences, payments and shortcuts. The chosen child narrows one list of slots and one sum
 * of charges, and the parts below draw from these. State holds only ids and a pending absence
 * request, while the records themselves are looked up again on each render. Opening a row sets the
 * id of the class, which brings up its sheet; reporting an absence from there closes the sheet and
 * passes a request on to the absence block.
 */
import { useState } from 'preact/hooks';
import { joinFacts } from '../../../core/facts';
import { useEnabledModules } from '../../../core/modules';
import { type BootstrapData, firstName, nameInFamily } from '../../../core/records';
import type { Act, Edit } from '../../../core/screen-props';
import type { SessionUser } from '../../../core/session';
import { formatDate, longDay, useNow, warsawToday } from '../../../core/time';
import { Icon, LinkButton, PanelSectionTitle, ScreenHeader } from '../../../ui';
import { translate } from '../../../ui/translation';
import { classCountText } from '../classes';
import { AbsenceBlock, type AbsenceRequest } from './AbsenceBlock';
import { ChildrenStrip } from './ChildrenStrip';
import { ClassSheet } from './ClassSheet';
import { type ClassSlot, classSlots, familyPlan, weekCount } from './class-slots';
import { FamilyClassItem } from './FamilyClassItem';
import { moneyDue } from './money-due';
import { NoClasses } from './NoClasses';
import { PaymentsCard } from './PaymentsCard';
import { QuickLinks } from './QuickLinks';
import { quickLinksFor } from './quick-links';
import './family-home.css';

interface Props {
  data: BootstrapData;
  user: SessionUser;
  edit: Edit;
  act: Act;
}

/** What a parent sees first: the children, their classes today, and what is left to pay. */
export function FamilyHome({ data, user, edit, act }: Props) {
  // The defaults let the page render while these lists are absent from the data.
  const { participants = [], staff = [], invoices = [] } = data;
  const now = useNow();
  // The day in Warsaw, not on the device, because the classes and due dates are compared with it.
  const today = warsawToday(now);
  const { enabled } = useEnabledModules();
  // Id of the child the page is narrowed to; "" stands for the whole family.
  const [chosen, setChosen] = useState('');
  const [openedId, setOpenedId] = useState('');
  // Set from the class sheet and cleared by `onOpened`, so that one request is not acted on twice.
  const [absence, setAbsence] = useState<AbsenceRequest>();

  // An id that no longer matches a participant gives undefined, and the page falls back to the
  // whole family.
  const child = participants.find(({ id }) => id === chosen);
  // The plan, the count for the week and the opened sheet all draw on this list, so each of them
  // follows the chosen child.
  const slots = classSlots(data, child?.id ?? '');
  const { isToday, main, next } = familyPlan(slots, today);
  const due = moneyDue(invoices, child?.id ?? '', today);
  // Found anew on each render: the sheet shows current data, and it closes by itself when its
  // class drops out of the list.
  const opened = slots.find(({ occurrence }) => occurrence.id === openedId);
  // Nothing due and no classes here says nothing of the family's other clubs.
  const club = (user.memberships?.length ?? 0) > 1 && user.tenant_name;
  // An empty list of enrollments is enough here; only a missing one turns reporting off.
  const canReportAbsence = participants.length > 0 && !!data.enrollments;
  // What the rows of both lists share. `showDate` stays out because it differs between them.
  const row = { now, staff, family: participants, onOpen: setOpenedId };

  // Prefills the absence form for the opened class. With two children coming and nothing reported,
  // `child` is "" and the family chooses; once one of them is reported, the other is filled in if
  // they have a place in the group.
  const reportAbsence = ({ kids, members, occurrence }: ClassSlot) => {
    setOpenedId('');
    const reported = data.absences?.filter((one) => one.occurrence_id === occurrence.id) ?? [];
    // Children whose absence from this class has not been reported yet, guests included.
    const left = kids.filter(({ id }) => reported.every((one) => one.participant_id !== id));
    // Only a member can be prefilled, since a guest reports no absence. When no member is left,
    // the first one is taken all the same; the sheet offers the button only if there is at least
    // one.
    const member = members.find((one) => left.includes(one)) ?? members[0];
    // Of two who go there, also as a guest, the family says which one stays away.
    setAbsence({ child: left.length > 1 ? '' : (member?.id ?? ''), occurrence });
  };

  // Rows under today's heading carry no date, as they share it; the upcoming ones do, in either
  // list. When there are no classes to show, the button of the empty state turns secondary if
  // something is left to pay, which leaves the payments button as the main one.
  return (
    <div class="fh">
      <ScreenHeader
        title={
          <>
            {translate('Dzień dobry, {0}!', firstName(user.name))} <span aria-hidden="true">👋</span>
          </>
        }
        subtitle={
          <>
            {joinFacts(club, formatDate(now, longDay))}. {translate('Tu zaczyna się ich lepsze jutro.')}
          </>
        }
      />
      <div class="fh-main">
        <ChildrenStrip items={participants} chosen={child} onChoose={setChosen} onAdd={() => edit('participants')} />
        <p class="fh-week">
          <Icon name="Sprout" />
          <span>
            <b>{translate('Małe kroki. Wielkie możliwości.')}</b> {weekText(weekCount(slots, today))}
          </span>
        </p>
        <section class="fh-classes">
          <PanelSectionTitle
            title={isToday ? translate('Dzisiaj') : translate('Najbliższe zajęcia')}
            action={
              <LinkButton href="/panel/kalendarz">
                {translate('Cały plan')}
                <Icon name="ArrowRight" size={16} className="go" />
              </LinkButton>
            }
          />
          {main.length > 0 ? (
            <ul class="card">
              {main.map((slot) => (
                <FamilyClassItem key={slot.occurrence.id} slot={slot} showDate={!isToday} {...row} />
              ))}
            </ul>
          ) : (
            <NoClasses isNew={slots.length === 0} secondary={due.total > 0} />
          )}
        </section>
        {next.length > 0 && (
          <section class="fh-classes compact">
            <PanelSectionTitle title={translate('Następne zajęcia')} />
            <ul class="card">
              {next.map((slot) => (
                <FamilyClassItem key={slot.occurrence.id} slot={slot} showDate {...row} />
              ))}
            </ul>
          </section>
        )}
        {canReportAbsence && (
          <AbsenceBlock
            data={data}
            act={act}
            child={child?.id ?? ''}
            requested={absence}
            onOpened={() => setAbsence(undefined)}
          />
        )}
      </div>
      <div class="fh-side">
        <PaymentsCard due={due} club={club} child={child && nameInFamily(child.name, participants)} />
        <QuickLinks items={quickLinksFor(user, enabled)} />
      </div>
      {opened && (
        <ClassSheet
          slot={opened}
          now={now}
          data={data}
          onReportAbsence={canReportAbsence && opened.members.length > 0 ? () => reportAbsence(opened) : undefined}
          onClose={() => setOpenedId('')}
        />
      )}
    </div>
  );
}

/**
 * Zero and one have sentences of their own; from two up, `classCountText` supplies the wording of
 * the number.
 */
function weekText(count: number): string {
  if (count === 0) return translate('W tym tygodniu nie ma zaplanowanych zajęć.');
  if (count === 1) return translate('W tym tygodniu: jedne zajęcia.');
  return translate('W tym tygodniu: {0}.', classCountText(count));
}
