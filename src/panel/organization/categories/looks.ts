/*
 * Builds the icon and picture choices for a category from fixed labels and the keys the server
 * offers. Both exports come from one function that takes the labels first and returns a function
 * of the offered keys and the current one.
 */
import { type Labels, optionsOf } from '../../../core/labels';
import { photoLabels } from '../../../ui';
import { text } from '../../../ui/translation';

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
const offerOf = (labels: Labels) => (offered: readonly string[], current: string | undefined) =>
  optionsOf(labels, [...new Set(current ? [...offered, current] : offered)]);

/**
 * With ['Music'] offered and 'Tent' current, the keys are Music and Tent; with 'Music' current,
 * the Set keeps it just once.
 */
export const iconOptions = offerOf(iconLabels);
export const pictureOptions = offerOf(photoLabels);
