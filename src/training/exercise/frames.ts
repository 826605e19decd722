import { type DiagramElement, type DiagramFrame, diagramLimits, type ExerciseDiagram } from './diagram-format';
import { formatTemplate, round1 } from './markup';
import { diagramLabel } from './vocabulary';

type StoredDiagram = Partial<ExerciseDiagram> | null | undefined;

/** A step that shows one of these kinds replaces all of that kind in the setup. */
const replacedKinds = new Set(['player', 'arrow', 'number', 'fen']);

/** The entries of a stored list of elements that can be elements at all. */
function elementsOf(list: unknown): DiagramElement[] {
  return Array.isArray(list) ? list.filter((entry) => typeof entry === 'object' && entry !== null) : [];
}

function framesOf(diagram: StoredDiagram): (Partial<DiagramFrame> | null)[] {
  return Array.isArray(diagram?.frames) ? diagram.frames.slice(0, diagramLimits.frames) : [];
}

/** The setup and the steps. */
export function frameCount(diagram: StoredDiagram): number {
  return 1 + framesOf(diagram).length;
}

/** What frame 0 (the setup) or a step shows. Every step starts again from the setup. */
export function frameElements(diagram: StoredDiagram, frame: number): DiagramElement[] {
  const base = elementsOf(diagram?.elements);
  const step = elementsOf(framesOf(diagram)[frame - 1]?.elements);
  if (step.length === 0) return base;
  const kinds = new Set(step.map((element) => element.t));
  const repeated = new Set(step.map(signatureOf));
  const stays = (element: DiagramElement) =>
    replacedKinds.has(element.t) ? !kinds.has(element.t) : !repeated.has(signatureOf(element));
  return [...base.filter(stays), ...step];
}

function signatureOf(element: DiagramElement): string {
  const { t, x, y, color, text, en, shape }: Record<string, unknown> = { ...element };
  return [t, round1(x), round1(y), color, text, en, shape].join(':');
}

export function stepCaption(diagram: StoredDiagram, frame: number, language: string): string {
  if (frame === 0) return diagramLabel(language, 'setup');
  const caption = framesOf(diagram)[frame - 1]?.caption;
  if (!caption) return formatTemplate(diagramLabel(language, 'step'), frame, frameCount(diagram) - 1);
  return (language === 'en' ? caption.en || caption.pl : caption.pl || caption.en) || '';
}
