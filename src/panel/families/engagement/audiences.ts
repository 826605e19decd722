/*
 * Maps a role to the wording and tabs of the engagement hub. The tab table is the source of the
 * tab key type, so an audience can name only tabs that have a label and an icon. Texts are marked
 * here with `text` and translated by the hub when it renders.
 */
import { isStaff } from '../../../core/session';
import type { IconName } from '../../../ui';
import { text } from '../../../ui/translation';

export const engagementTabs = {
  renewals: { label: text('Odnowienia'), icon: 'Repeat' },
  offers: { label: text('Oferty kontynuacji'), icon: 'Repeat' },
  makeup: { label: text('Propozycje odrabiania'), icon: 'CalendarCheck' },
  signals: { label: text('Frekwencja — sygnały'), icon: 'TrendingUp' },
} satisfies Record<string, { label: string; icon: IconName }>;

export type EngagementTab = keyof typeof engagementTabs;

interface Audience {
  title: string;
  lead: string;
  /**
   * The tuple type demands at least one tab, which lets the hub use `tabs[0]` as its fallback
   * without a check.
   */
  tabs: readonly [EngagementTab, ...EngagementTab[]];
}

const staff: Audience = {
  title: text('Odnowienia, odrabianie i frekwencja'),
  lead: text(
    'Spokojnie prowadź rodziny przez kolejny okres: oferty kontynuacji, propozycje terminów odrabiania i neutralne sygnały o frekwencji. Decyzje zawsze podejmuje człowiek.',
  ),
  tabs: ['renewals', 'makeup', 'signals'],
};

const parents: Audience = {
  title: text('Kontynuacja i odrabianie zajęć'),
  lead: text('Zachowaj miejsce na kolejny okres i wybierz dogodny termin odrabiania — wszystko w jednym miejscu.'),
  tabs: ['offers', 'makeup'],
};

const instructors: Audience = {
  title: text('Sygnały frekwencji w Twoich grupach'),
  lead: text('Informacje pomagają zapytać rodzinę, czy plan zajęć nadal jej odpowiada.'),
  tabs: ['signals'],
};

/** What the hub says and offers to a role. */
export function audienceOf(role: string): Audience | undefined {
  // Staff roles are settled first, and a role matching none of the three tests yields undefined.
  if (isStaff(role)) return staff;
  if (role === 'parent') return parents;
  return role === 'instructor' ? instructors : undefined;
}
