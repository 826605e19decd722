import { ApiError, errorText } from '../../../core/api';
import { addDays, formatDate, formatTime, type Instant, warsawDayKey, warsawToday } from '../../../core/time';
import { text, translate, translateServerMessage } from '../../../ui/translation';
import { joinParts, type ScheduleChangeSummary } from './change';

export type AnnouncementStatus = 'published' | 'scheduled' | 'draft' | 'archived' | 'failed' | 'moderated';
export type AnnouncementKind = 'general' | 'schedule_change';
export type AudienceScope = 'organization' | 'branch' | 'groups';
export type AudienceRole = 'parents' | 'instructors' | 'staff';
/** As which a single person is counted. */
export type RecipientRole = 'parent' | 'instructor' | 'staff';

/** An audience as the writer chooses it. */
export interface AudienceChoice {
  scope: AudienceScope;
  branch_ids: string[];
  group_ids: string[];
  roles: AudienceRole[];
}

export interface AnnouncementAudience extends Partial<AudienceChoice> {
  branches?: string[] | null;
  groups?: string[] | null;
  branch_count?: number | null;
  group_count?: number | null;
}

export interface ReadCount {
  total?: number | null;
  read?: number | null;
}

export interface Recipient {
  user_id: string;
  name: string;
  role: RecipientRole;
  read_at?: string | null;
}

/** What a card draws. The editor's preview has no more than this. */
export interface AnnouncementContent {
  id: string;
  title: string;
  body?: string | null;
  place_name?: string | null;
  address?: string | null;
  /** The author's own link, or else a search for the address. */
  map_link?: string | null;
  pinned?: boolean;
  urgent?: boolean;
  schedule_at?: string | null;
  published_at?: string | null;
  created_at?: string | null;
  edited_at?: string | null;
  expires_at?: string | null;
  expired?: boolean;
  author?: { name?: string | null } | null;
  audience?: AnnouncementAudience | null;
  change?: ScheduleChangeSummary | null;
  /** Only false means unread. */
  read?: boolean | null;
  content_version?: number | string;
  may_report?: boolean;
  moderated?: boolean;
}

export interface Announcement extends AnnouncementContent {
  version: number;
  status: AnnouncementStatus;
  kind: AnnouncementKind;
  map_url?: string | null;
  /** Why the publication failed. This and what follows only the sender gets. */
  failure?: string | null;
  stats?: (ReadCount & { by_role?: Partial<Record<RecipientRole, ReadCount>> | null }) | null;
  recipients?: Recipient[] | null;
}

export const scopeLabels = {
  organization: text('Cała organizacja'),
  branch: text('Placówki'),
  groups: text('Grupy'),
} satisfies Record<AudienceScope, string>;

/** For a link to one that the person does not get; which of the reasons it is, the server does not tell. */
export const goneText = text('Tego ogłoszenia już tu nie ma. Mogło zostać wycofane albo wygasnąć.');

export const isUnread = ({ read }: AnnouncementContent) => read === false;

export const isSecureLink = (link: string) => /^https:\/\/\S+$/.test(link);

export function shownTitle({ moderated, title }: AnnouncementContent): string {
  return moderated ? translate('Ogłoszenie ukryte przez moderację') : title;
}

export function shownBody({ moderated, body }: AnnouncementContent): string {
  return moderated
    ? translate('Uzasadnienie i możliwość odwołania są dostępne w historii moderacji autora.')
    : (body ?? '');
}

/** What to say about a failed call; "" when there is no failure. */
export function announcementErrorText(error: unknown): string {
  if (error === undefined) return '';
  const message = errorText(error, translate('Nie udało się wykonać operacji'));
  const detail = error instanceof ApiError && Array.isArray(error.fields) ? error.fields[0]?.message : undefined;
  return detail ? translate('{0}: {1}', message, translateServerMessage(String(detail))) : message;
}

export function announcementStamp(instant: Instant | null | undefined, now = Date.now()): string {
  const day = warsawDayKey(instant);
  if (!day) return '';
  const today = warsawToday(now);
  const time = formatTime(instant);
  if (day === today) return translate('dziś, {0}', time);
  return day === addDays(today, -1) ? translate('wczoraj, {0}', time) : `${formatDate(instant)}, ${time}`;
}

export function audienceSummary(audience: AnnouncementAudience | null | undefined): string {
  if (!audience) return '';
  if (audience.scope === 'organization') return translate(scopeLabels.organization);
  const [names, count] =
    audience.scope === 'branch' ? [audience.branches, audience.branch_count] : [audience.groups, audience.group_count];
  if (!names?.length) return '';
  const more = (count ?? names.length) - 2;
  return joinParts(' ', names.slice(0, 2).join(', '), more > 0 && translate('i {0} więcej', more));
}
