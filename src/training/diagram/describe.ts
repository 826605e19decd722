/*
 * Builds a text alternative for one frame of a diagram by collecting sentences and joining them
 * with spaces. The surface always comes first; people, equipment, movement and chess position
 * follow only when the frame has them, and the step caption closes the text if the diagram has
 * steps.
 */
import {
  diagramLabel,
  diagramLanguage,
  type ExerciseDiagram,
  equipmentLabel,
  formatTemplate,
  frameCount,
  frameElements,
  stepCaption,
  surfaceKeyOf,
  surfaceRegistry,
  teamLabel,
} from '../exercise';
import { countDiagramElements } from './counts';
import { parseFenBoard } from './fen';

/** What one frame shows, in sentences, for those who cannot see it. */
export function describeDiagram(diagram: ExerciseDiagram | null | undefined, language = 'pl', frame = 0): string {
  const lang = diagramLanguage(language);
  const label = (key: string) => diagramLabel(lang, key);
  const { name, sport } = surfaceRegistry[surfaceKeyOf(diagram?.field)];
  const { players, equipment, arrows, position } = countDiagramElements(frameElements(diagram, frame));
  // Frame 0 is the setup, so four frames make three steps.
  const steps = frameCount(diagram) - 1;
  const listed = (counts: Map<string, number>, nameOf: (key: string) => string) =>
    [...counts].map(([key, count]) => `${nameOf(key).toLocaleLowerCase(lang)} × ${count}`).join(', ');

  const sentences = [`${name[lang]}.`];
  if (players.size > 0) {
    // This reduce has no initial value and would throw on an empty list; the size check above
    // prevents that.
    const total = [...players.values()].reduce((sum, count) => sum + count);
    const byTeam = [...players].map(([team, count]) => `${teamLabel(lang, team, sport)}: ${count}`);
    sentences.push(`${label('participants')}: ${total} (${byTeam.join(', ')}).`);
  }
  if (equipment.size > 0) {
    sentences.push(`${label('equipment')}: ${listed(equipment, (kind) => equipmentLabel(lang, kind))}.`);
  }
  if (arrows.size > 0) sentences.push(`${label('movement')}: ${listed(arrows, label)}.`);
  if (position) {
    // A placement that cannot be parsed is reported as 0 pieces.
    const pieces = parseFenBoard(position) ?? [];
    const side = (color: string) => `${label(color)}: ${pieces.filter((piece) => piece.color === color).length}`;
    sentences.push(`${label('position')}: ${pieces.length} ${label('pieces')} (${side('white')}, ${side('black')}).`);
  }
  if (steps > 0) {
    const caption = stepCaption(diagram, frame, lang);
    // Only the setup caption gets a full stop here; a step's caption ends as it was written.
    sentences.push(frame === 0 ? `${caption}.` : `${formatTemplate(label('step'), frame, steps)}: ${caption}`);
  }
  return sentences.join(' ');
}
