import { entryOf } from '../../../core/tables';
import { text, translate } from '../../../ui/translation';

const iconLabels = {
  Activity: text('Sport i ruch'),
  GraduationCap: text('Edukacja'),
  BookOpen: text('Nauka i języki'),
  Music: text('Muzyka'),
  PersonStanding: text('Taniec i scena'),
  Palette: text('Sztuka'),
  Bot: text('Technologia'),
  Lightbulb: text('Pomysły'),
  Tent: text('Obozy'),
  Heart: text('Rodzina'),
  Sprout: text('Rozwój'),
  Users: text('Społeczność'),
  Building2: text('Organizacja'),
  CalendarDays: text('Wydarzenia'),
  Layers3: text('Kategorie'),
  Award: text('Osiągnięcia'),
};

const pictureLabels = {
  sport: text('Sport'),
  education: text('Edukacja'),
  music: text('Muzyka'),
  dance: text('Taniec'),
  robotics: text('Robotyka'),
  art: text('Sztuka'),
  camp: text('Obozy'),
  swimming: text('Pływanie'),
};

/** What the category has now stays among the options, even where the server no longer offers it. */
const optionsOf = (labels: Record<string, string>) => (offered: readonly string[], current: string | undefined) =>
  [...new Set(current ? [...offered, current] : offered)].map((value) => ({
    value,
    label: translate(entryOf(labels, value) ?? value),
  }));

export const iconOptions = optionsOf(iconLabels);
export const pictureOptions = optionsOf(pictureLabels);
