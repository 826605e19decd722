/*
 * Sums up a participant on one page: key figures, unsettled cancellations, contact details,
 * guardians and recent events. The helpers for tones, the balance tile and the timeline turn the
 * history into display values, and this component lays them out. Several blocks depend on what the
 * history contains or what the viewer may see, so two viewers can get different pages for the same
 * participant.
 */
import {
  Avatar,
  Card,
  Detail,
  FactList,
  Figures,
  Notice,
  Pill,
  QuietLine,
  Row,
  StatTile,
  TimelineEntry,
} from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { formatRate, formatShortDate } from '../format';
import type { ParticipantHistory } from '../history';
import { balanceTile, rateTone, recentEvents } from './overview';
import { ProfileRows } from './ProfileRows';

/**
 * The money tile needs money in the history, and the contact card needs the viewer's contact flag.
 * With that flag set, an empty e-mail or phone is drawn as a dash, so that the field does not look
 * forgotten.
 */
export function ParticipantOverviewTab({ history }: { history: ParticipantHistory }) {
  const { participant, viewer, summary, guardians, money } = history;
  // For missing documents, null and zero differ: null drops the tile, while 0 shows it in green.
  const { attendance_rate: rate, missing_documents: missing, settlements } = summary;
  // Computed once up front because its length decides both the card's padding and whether a
  // timeline or a quiet line is drawn. The events have no id, so their position serves as the key.
  const events = recentEvents(history);
  return (
    <>
      <Figures look="small">
        <StatTile icon="Users" label={translate('Aktywne zapisy')} value={summary.active_enrollments} />
        <StatTile
          icon="ChartNoAxesCombined"
          label={translate('Frekwencja')}
          value={formatRate(rate)}
          tone={rateTone(rate)}
        />
        {money && <StatTile icon="Wallet" {...balanceTile(money)} />}
        {missing != null && (
          <StatTile
            icon="FileText"
            label={translate('Dokumenty do akceptacji')}
            value={missing}
            tone={missing > 0 ? 'amber' : 'green'}
          />
        )}
      </Figures>
      {settlements > 0 && (
        <Notice tone="amber" icon="CircleAlert">
          {translate('Anulowane zapisy z nierozliczoną należnością: {0}. Rozlicz je w zakładce Zapisy.', settlements)}
        </Notice>
      )}
      {viewer.contact && (
        <Card padded title={translate('Dane kontaktowe')}>
          <FactList>
            <Detail label={translate('E-mail')}>{participant.email || '—'}</Detail>
            <Detail label={translate('Telefon')}>{participant.phone || '—'}</Detail>
            <Detail wide label={translate('Notatki')}>
              {participant.notes && <span class="typed">{participant.notes}</span>}
            </Detail>
          </FactList>
        </Card>
      )}
      <Card title={translate('Opiekunowie')}>
        <ProfileRows empty={{ icon: 'UserRound', text: translate('Brak przypisanych opiekunów.') }}>
          {guardians?.map(({ user_id, name, email, is_me }) => (
            <Row
              key={user_id}
              lead={<Avatar name={name} id={user_id} size={36} />}
              title={
                <>
                  {name} {is_me && <Pill>{translate('To Ty')}</Pill>}
                </>
              }
              detail={email}
            />
          ))}
        </ProfileRows>
      </Card>
      <Card padded={events.length > 0} title={translate('Ostatnie zdarzenia')}>
        {events.length > 0 ? (
          <ol class="timeline">
            {events.map(({ at, icon, tone, text }, position) => (
              <TimelineEntry key={position} icon={icon} tone={tone} time={formatShortDate(at)}>
                {text}
              </TimelineEntry>
            ))}
          </ol>
        ) : (
          <QuietLine icon="History">{translate('Historia pojawi się po pierwszym zapisie.')}</QuietLine>
        )}
      </Card>
    </>
  );
}
