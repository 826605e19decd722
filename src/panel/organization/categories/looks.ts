import { entryOf } from '../../../core/tables';
import { photoLabels } from '../../../ui';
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

/** What the category has now stays among the options, even where the server no longer offers it. */
const optionsOf = (labels: Record<string, string>) => (offered: readonly string[], current: string | undefined) =>
  [...new Set(current ? [...offered, current] : offered)].map((value) => ({
    value,
    label: translate(entryOf(labels, value) ?? value),
  }));

export const iconOptions = optionsOf(iconLabels);
export const pictureOptions = optionsOf(photoLabels);
