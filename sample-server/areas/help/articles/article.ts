import type { OrgModuleKey } from '../../../../src/core/modules';
import type { PanelSectionKey } from '../../../../src/core/sections';
import type { UserRole } from '../../../../src/core/session';
import type { HelpAudience } from '../../../../src/panel/communication/help/help-articles';
import type { Pair } from '../language';

export const categories = {
  zapisy: { title: ['Zapisy', 'Enrollment'], icon: 'UserPlus' },
  zajecia: { title: ['Zajęcia i obecności', 'Classes and attendance'], icon: 'CalendarCheck' },
  platnosci: { title: ['Płatności', 'Payments'], icon: 'Wallet' },
  komunikacja: { title: ['Komunikacja', 'Communication'], icon: 'MessageCircle' },
  organizacja: { title: ['Konto i ustawienia', 'Account and settings'], icon: 'Settings' },
  platforma: { title: ['Platforma', 'Platform'], icon: 'ServerCog' },
} satisfies Record<string, { title: Pair; icon: string }>;

export interface Article {
  slug: string;
  category: keyof typeof categories;
  icon: string;
  audiences: readonly HelpAudience[];
  /** Those of its audiences who see it first. */
  recommendedTo?: readonly HelpAudience[];
  /** The article is gone while this module is off. */
  module?: OrgModuleKey;
  title: Pair;
  summary: Pair;
  steps: readonly Pair[];
  tips?: readonly Pair[];
  /** `roles` narrows a link whose section is closed to some of the article's readers. */
  links?: readonly [section: PanelSectionKey, label: Pair, roles?: readonly UserRole[]][];
}
