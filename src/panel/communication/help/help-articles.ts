/*
 * Turns an error code of the server and a person's role into the slug of the help article to
 * offer. The role gives an ordered list of audiences, the code gives its articles by audience, and
 * the first audience that has an article decides. A code or role outside the tables leads to
 * undefined, so a caller must be ready to have no article.
 */
import type { UserRole } from '../../../core/session';
import { entryOf } from '../../../core/tables';

/** The readers for whom help articles are written. */
export type HelpAudience = 'owner' | 'staff' | 'instructor' | 'platform' | 'parent';

/** Whose articles a person reads, the most fitting first. */
const audiences: Record<UserRole, readonly HelpAudience[]> = {
  owner: ['owner', 'staff'],
  admin: ['owner', 'staff'],
  manager: ['staff'],
  reception: ['staff'],
  instructor: ['instructor'],
  platform: ['platform'],
  parent: ['parent'],
};

/**
 * A role that is not in the table gets an empty list, so the search in errorHelpSlug finds no
 * audience.
 */
function helpAudiences(role: string): readonly HelpAudience[] {
  return entryOf(audiences, role) ?? [];
}

/**
 * An audience may be left out: errorHelpSlug then tries the person's next one.
 */
type Articles = Partial<Record<HelpAudience, string>>;

/** The article that explains an error code of the server to each audience. */
export const errorHelpArticles: Readonly<Record<string, Articles>> = {
  ABSENCE_TOO_LATE: { parent: 'nieobecnosc-i-odrabianie' },
  CREDIT_UNAVAILABLE: { parent: 'nieobecnosc-i-odrabianie' },
  MAKEUP_LEVEL: { parent: 'nieobecnosc-i-odrabianie' },
  GROUP_FULL: { parent: 'lista-oczekujacych', staff: 'uczestnicy-i-zapisy' },
  OFFER_CONFIRMATION: { parent: 'lista-oczekujacych' },
  OFFER_EXPIRED: { parent: 'lista-oczekujacych', staff: 'uczestnicy-i-zapisy' },
  AGE_REQUIREMENT: { parent: 'zapis-dziecka', staff: 'uczestnicy-i-zapisy' },
  ALREADY_ENROLLED: { parent: 'zapis-dziecka', staff: 'uczestnicy-i-zapisy' },
  CHECKIN_EXPIRED: { parent: 'kod-qr-obecnosci', staff: 'skanowanie-qr', instructor: 'skanowanie-qr' },
  CHECKIN_WINDOW: { staff: 'skanowanie-qr', instructor: 'skanowanie-qr' },
  CHECKIN_INVALID: { parent: 'kod-qr-obecnosci', staff: 'skanowanie-qr', instructor: 'skanowanie-qr' },
  CHECKIN_CODE_INVALID: { staff: 'skanowanie-qr', instructor: 'skanowanie-qr' },
  SCHEDULE_CONFLICT: { staff: 'grupy-i-harmonogram' },
  ROOM_CAPACITY: { staff: 'grupy-i-harmonogram' },
  STAFF_LEAVE: { staff: 'grupy-i-harmonogram', instructor: 'dyspozycyjnosc' },
  PAYMENT_IN_PROGRESS: { parent: 'platnosci-rodzica' },
  PAYMENT_NOT_CONFIGURED: { parent: 'platnosci-rodzica', owner: 'platnosci-online' },
  POLICY_DENIED: { owner: 'uprawnienia-zespolu' },
  SCOPE_DENIED: { owner: 'uprawnienia-zespolu' },
  SCOPE_ENDPOINT_DENIED: { owner: 'uprawnienia-zespolu' },
  MODULE_DISABLED: { owner: 'moduly-organizacji' },
  MFA_ENROLLMENT_REQUIRED: {
    staff: 'bezpieczenstwo-konta',
    instructor: 'bezpieczenstwo-konta',
    platform: 'bezpieczenstwo-konta',
  },
  VERSION_CONFLICT: { instructor: 'lista-obecnosci' },
  BANK_FORMAT_UNSUPPORTED: { staff: 'import-wyciagu' },
  BANK_NO_TRANSACTIONS: { staff: 'import-wyciagu' },
  BANK_REVIEW_REQUIRED: { staff: 'import-wyciagu' },
  NOTHING_TO_ISSUE: { staff: 'taryfy-i-oplaty' },
  PREVIEW_CHANGED: { staff: 'taryfy-i-oplaty' },
  SEASON_DATES: { staff: 'taryfy-i-oplaty' },
  INSTALLMENT_SUM: { staff: 'taryfy-i-oplaty' },
  COUPON_LIMIT: { staff: 'taryfy-i-oplaty' },
  COUPON_SCOPE: { staff: 'taryfy-i-oplaty' },
  NOT_FAMILY_SAFE: { staff: 'biblioteka-cwiczen', instructor: 'biblioteka-cwiczen' },
  EXERCISE_ARCHIVED: { staff: 'biblioteka-cwiczen', instructor: 'biblioteka-cwiczen' },
};

export function errorHelpSlug(code: string | undefined, role: string): string | undefined {
  // Looked up through entryOf and not by a plain index, so that a code such as "constructor" does
  // not find an inherited member.
  const articles = entryOf(errorHelpArticles, code);
  // The order of the audiences decides. An admin reads as owner, then staff: GROUP_FULL has
  // nothing for the owner, so the staff's "uczestnicy-i-zapisy" is taken. A manager reads only as
  // staff, and PAYMENT_NOT_CONFIGURED has articles for parent and owner alone, so the result is
  // undefined.
  const audience = articles && helpAudiences(role).find((reader) => articles[reader]);
  return audience && articles?.[audience];
}
