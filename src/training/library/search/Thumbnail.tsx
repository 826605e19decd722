import { useRef } from 'preact/hooks';
import { useInView } from '../../../core/hooks';
import { DrillDiagram } from '../../diagram';
import type { ExerciseDiagram } from '../../exercise';
import './search.css';

/** A diagram in a list, drawn shortly before it is scrolled to: a whole page of them at once holds a slow phone up. */
export function Thumbnail({ diagram, title }: { diagram: ExerciseDiagram; title: string }) {
  const place = useRef<HTMLDivElement>(null);
  const near = useInView(place, { threshold: 0, margin: 300 });
  return (
    <div ref={place} class="ex-thumbnail">
      {near && <DrillDiagram compact diagram={diagram} title={title} />}
    </div>
  );
}
