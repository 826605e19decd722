/*
 * Draws a participant's reported absences and booked make-up classes, with the credits for making
 * up listed under the latter. Whether a class is still to come decides between a fixed pill and
 * the label of its attendance status. The credit wording is shared, so a credit reads the same
 * beside its absence and in the list of credits.
 */
import { joinFacts } from '../../../../core/facts';
import { Card, Icon, Pill, Row } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { attendanceStatusLabel } from '../../../schedule';
import { classFacts, formatShortDate } from '../format';
import type { ParticipantHistory, ProfileClass, ProfileCredit } from '../history';
import { ProfileRows } from './ProfileRows';

/**
 * Compared with the clock at each draw, so a pill changes only when the tab is drawn again. A
 * start that cannot be parsed gives NaN, which is not greater than any number, and the class then
 * counts as past.
 */
const isComing = ({ start }: ProfileClass) => Date.parse(start) > Date.now();

/**
 * Any status other than used or expired reads as a credit with an end date. The pill in the list
 * below is stricter: it is green only for 'available'.
 */
function creditText({ status, expires }: ProfileCredit): string {
  if (status === 'used') return translate('Kredyt wykorzystany');
  if (status === 'expired') return translate('Kredyt wygasł');
  return translate('Kredyt do {0}', formatShortDate(expires));
}

/**
 * A past absence without an attendance status is shown as excused, while a make-up's status goes
 * to the label as it is. The credits' length is turned into a boolean because Preact would print
 * the 0 of an empty list.
 */
export function ParticipantAbsencesTab({ history: { absences, makeups, credits } }: { history: ParticipantHistory }) {
  return (
    <>
      <Card title={translate('Zgłoszone nieobecności')}>
        <ProfileRows empty={{ icon: 'CalendarCheck', text: translate('Brak zgłoszonych nieobecności.') }}>
          {absences?.map((absence) => (
            <Row
              key={absence.id}
              lead={<Icon name="CalendarX2" />}
              title={absence.name}
              detail={classFacts(absence)}
              end={
                isComing(absence) ? (
                  <Pill tone="blue">{translate('Nadchodzące')}</Pill>
                ) : (
                  <Pill tone="muted">{attendanceStatusLabel(absence.attendance_status || 'excused')}</Pill>
                )
              }
            >
              {absence.reason && <small class="typed">{translate('Powód: {0}', absence.reason)}</small>}
              {absence.credit && <small>{creditText(absence.credit)}</small>}
            </Row>
          ))}
        </ProfileRows>
      </Card>
      <Card title={translate('Odrabianie zajęć')}>
        <ProfileRows empty={{ icon: 'Repeat', text: translate('Brak rezerwacji odrabiania.') }}>
          {makeups?.map((makeup) => (
            <Row
              key={makeup.id}
              lead={<Icon name="Repeat" />}
              title={makeup.name}
              detail={classFacts(makeup)}
              end={
                isComing(makeup) ? (
                  <Pill tone="purple">{translate('Zarezerwowane')}</Pill>
                ) : (
                  <Pill tone="muted">{attendanceStatusLabel(makeup.attendance_status)}</Pill>
                )
              }
            />
          ))}
        </ProfileRows>
        {!!credits?.length && (
          <div class="pp-after-rows">
            <h3>{translate('Kredyty na odrobienie')}</h3>
            <p class="pill-row">
              {credits.map((credit) => (
                <Pill key={credit.id} tone={credit.status === 'available' ? 'green' : 'muted'}>
                  {joinFacts(credit.source_name || translate('Zajęcia'), creditText(credit))}
                </Pill>
              ))}
            </p>
          </div>
        )}
      </Card>
    </>
  );
}
