import type { DiagramElement, ExerciseDiagram } from '../../training/exercise';

/** The percent of the classroom's height that its whiteboard and the board's caption take. */
const roomTopBand = 14;

/** Moves a classroom diagram down, clear of the whiteboard. Diagrams on other surfaces stay as they are. */
export function fitRoomDiagram(diagram: ExerciseDiagram): ExerciseDiagram {
  if (diagram.field !== 'room') return diagram;
  const { elements, frames } = diagram;
  return {
    ...diagram,
    elements: withChairsInSight(elements.map(fitElement)),
    ...(frames && { frames: frames.map((frame) => ({ ...frame, elements: frame.elements.map(fitElement) })) }),
  };
}

function shrink(height: number): number {
  return Math.round((height * (100 - roomTopBand)) / 100);
}

function fitY(y: number): number {
  return roomTopBand + shrink(y);
}

function fitElement(element: DiagramElement): DiagramElement {
  if (element.t === 'fen') return element;
  if (element.t === 'arrow') return { ...element, points: element.points.map(([x, y]) => [x, fitY(y)]) };
  const y = fitY(element.y);
  if (element.t !== 'zone') return { ...element, y };
  if (element.shape === 'rect') return { ...element, y, h: Math.max(2, shrink(element.h ?? 0)) };
  // The radius counts in percent of the width, and the room is 10 by 7.
  const largest = Math.max(0, Math.floor((Math.min(y - 2, 98 - y) * 7) / 10));
  return { ...element, y, r: Math.min(element.r ?? 0, largest) };
}

/** Players are drawn over equipment, so a chair that somebody sits on is moved out from under them. */
function withChairsInSight(elements: DiagramElement[]): DiagramElement[] {
  const players = elements.filter((element) => element.t === 'player');
  return elements.map((element) => {
    if (element.t !== 'chair') return element;
    const taken = players.some(({ x, y }) => Math.abs(x - element.x) <= 2 && Math.abs(y - element.y) <= 2);
    return taken ? { ...element, y: Math.min(100, element.y + 4) } : element;
  });
}
