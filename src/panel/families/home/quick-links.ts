/*
 * Holds the shortcuts a family can be offered and picks those that suit the user and the
 * organization. Labels are kept in Polish and translated when drawn, so the list can be built once
 * for every language.
 */
import type { EnabledModules, OrgModuleKey } from '../../../core/modules';
import { type AccessArea, canRead, type SessionUser } from '../../../core/session';
import type { IconName, Tone } from '../../../ui';
import { text } from '../../../ui/translation';

export interface QuickLink {
  icon: IconName;
  /** Polish; translated when it is drawn. */
  label: string;
  description: string;
  /**
   * Last part of the address under `/panel/`; it also serves as the key when the links are drawn,
   * so it must be unique.
   */
  section: string;
  tone: Tone;
  /** Hidden once it is known that the organization does without this tool. */
  module?: OrgModuleKey;
  /** Hidden from a person who may not read this area. */
  area?: AccessArea;
}

/**
 * The links appear in this order. An entry with neither `module` nor `area` is shown to everybody.
 */
const familyQuickLinks: readonly QuickLink[] = [
  {
    icon: 'Search',
    label: text('Odkrywaj'),
    description: text('Znajdź nowe zajęcia'),
    section: 'odkrywaj',
    tone: 'purple',
  },
  {
    icon: 'CalendarCheck',
    label: text('Odrabianie'),
    description: text('Zaplanuj odrabianie'),
    section: 'odrabianie',
    tone: 'blue',
  },
  {
    icon: 'Award',
    label: text('Postępy'),
    description: text('Sprawdź postępy'),
    section: 'postepy',
    tone: 'gold',
    module: 'progress',
    area: 'learning',
  },
  {
    icon: 'BookOpen',
    label: text('Materiały'),
    description: text('Materiały i zadania'),
    section: 'materialy',
    tone: 'green',
    module: 'learning',
    area: 'learning',
  },
  {
    icon: 'MessageCircle',
    label: text('Wiadomości'),
    description: text('Bądź w kontakcie'),
    section: 'wiadomosci',
    tone: 'pink',
    area: 'messages',
  },
];

/**
 * While `enabled` is undefined the modules are not known yet and hide nothing; the check of the
 * area applies regardless. A link with both conditions has to meet both.
 */
export function quickLinksFor(user: SessionUser, enabled: EnabledModules | undefined): QuickLink[] {
  return familyQuickLinks.filter(
    ({ module, area }) => !(module && enabled && !enabled.has(module)) && !(area && !canRead(user, area)),
  );
}
