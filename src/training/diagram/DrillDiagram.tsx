/*
 * Shows a drill's drawing either one frame at a time with a step bar or as a row of all frames.
 * Both ways end in one canvas, which turns the diagram into an SVG string and inserts it. The
 * current step lives in the interactive figure unless the caller supplies a frame. A drawing with
 * a legend is first measured, because its lettering depends on the shown width.
 */
import { useId, useLayoutEffect, useMemo, useState } from 'preact/hooks';
import { Icon, useElementWidth } from '../../ui';
import { getLanguage, translate } from '../../ui/translation';
import { type DiagramTheme, type ExerciseDiagram, frameCount, stepCaption } from '../exercise';
import { type DiagramOptions, diagramSurround, frameWithin, renderDiagramSvg } from './render';
import './diagram.css';

/** Of one of two frames side by side on A4, in pixels. */
const printedWidth = 340;

interface FigureProps {
  diagram: ExerciseDiagram | null | undefined;
  title?: string;
  theme?: DiagramTheme;
}

interface DrillDiagramProps extends FigureProps {
  /** A small figure that fills its box; unless asked for, it has neither legend nor step bar. */
  compact?: boolean;
  legend?: boolean;
  stepper?: boolean;
  className?: string;
  /** The frame to show, when the caller steers it. */
  frame?: number;
  /**
   * Called with the new frame number after a press of a step button, not when a new diagram resets
   * the step.
   */
  onFrame?: (frame: number) => void;
}

/** A drill's drawing for the screen, one frame at a time. */
export function DrillDiagram({
  diagram,
  title,
  theme = 'color',
  compact = false,
  legend = !compact,
  stepper = !compact,
  className,
  frame,
  onFrame,
}: DrillDiagramProps) {
  // Ids in inline SVG are shared by the whole document, so each figure and frame needs a prefix of
  // its own.
  const id = useId();
  const [step, setStep] = useState(0);
  // Goes back to the first frame before the browser paints. The diagram is compared by identity,
  // so an equal copy resets the step too.
  useLayoutEffect(() => setStep(0), [diagram]);
  // Must stay below the hooks, which have to run in the same order on every render.
  if (!diagram) return null;

  // Switching the legend changes the component type, so the canvas is mounted afresh.
  const Drawing = legend ? MeasuredCanvas : Canvas;
  const count = frameCount(diagram);
  // A frame of 0 from the caller counts as given; only null or undefined falls back to the own
  // step.
  const shown = frameWithin(diagram, frame ?? step);
  const stepBy = (by: number) => {
    // Adding the count keeps the remainder from going negative: with 4 frames, stepping back from
    // 0 gives 3 % 4 = 3.
    const next = (shown + by + count) % count;
    // While the caller supplies a frame, this state is not what is shown. The caller must pass the
    // number from onFrame back in, or the buttons change nothing.
    setStep(next);
    onFrame?.(next);
  };

  return (
    <figure
      class={['dd-figure', compact && 'is-compact', className].filter(Boolean).join(' ')}
      style={{ '--surround': diagramSurround(diagram, theme) }}
    >
      <Drawing
        diagram={diagram}
        frame={shown}
        title={title}
        legend={legend}
        theme={theme}
        idPrefix={`dd${id}f${shown}`}
      />
      {stepper && count > 1 && <StepBar diagram={diagram} frame={shown} onStep={stepBy} />}
    </figure>
  );
}

/** Every frame side by side, as on a printed sheet. */
export function DrillDiagramFrames({ diagram, title, theme = 'print' }: FigureProps) {
  const id = useId();
  if (!diagram) return null;

  const count = frameCount(diagram);
  // The legend goes under the last frame only, so the sheet carries it once.
  return (
    <div class="dd-frames">
      {Array.from({ length: count }, (_, frame) => (
        <figure key={frame} class="dd-figure is-print">
          <MeasuredCanvas
            diagram={diagram}
            frame={frame}
            title={title}
            legend={frame === count - 1}
            theme={theme}
            idPrefix={`dp${id}f${frame}`}
          />
          {count > 1 && (
            <figcaption>
              {frameName(frame, count)}
              {frame > 0 && `: ${stepCaption(diagram, frame, getLanguage())}`}
            </figcaption>
          )}
        </figure>
      ))}
    </div>
  );
}

/**
 * Frame 0 is the starting position and not a step, so 3 frames read as step 1 of 2 and step 2 of
 * 2.
 */
function frameName(frame: number, count: number): string {
  return frame === 0 ? translate('Ustawienie') : translate('Krok {0} z {1}', frame, count - 1);
}

/**
 * The type admits an absent diagram, but both exported components return before they get here
 * without one.
 */
type CanvasProps = FigureProps & Pick<DiagramOptions, 'frame' | 'legend' | 'idPrefix' | 'shownWidth'>;

/** For a legend, whose letters must not shrink with the drawing. */
function MeasuredCanvas(props: CanvasProps) {
  // While no width is known, the printed width stands in, so the first drawing already has a
  // usable scale.
  const { ref, width } = useElementWidth();
  return (
    <div ref={ref}>
      <Canvas {...props} shownWidth={width || printedWidth} />
    </div>
  );
}

function Canvas({ diagram, frame, title, legend, theme, idPrefix, shownWidth }: CanvasProps) {
  const lang = getLanguage();
  // Whatever the markup depends on must be listed, the language included, or an outdated drawing
  // stays on screen.
  const markup = useMemo(
    () => renderDiagramSvg(diagram, { lang, frame, title, legend, theme, idPrefix, shownWidth }),
    [diagram, lang, frame, title, legend, theme, idPrefix, shownWidth],
  );
  // The string goes in as HTML, so escaping the title and other texts falls to the renderer.
  return <div class="dd-canvas" dangerouslySetInnerHTML={{ __html: markup }} />;
}

function StepBar({
  diagram,
  frame,
  onStep,
}: {
  diagram: ExerciseDiagram;
  frame: number;
  /**
   * Receives a direction, -1 or 1; the wrap-around happens in the caller.
   */
  onStep: (by: number) => void;
}) {
  const count = frameCount(diagram);
  return (
    <figcaption class="dd-stepper">
      <button
        type="button"
        class="dd-step-btn"
        data-steps
        aria-label={translate('Poprzedni krok rysunku')}
        onClick={() => onStep(-1)}
      >
        <Icon name="ChevronLeft" size={18} />
      </button>
      <span class="dd-step-caption" aria-live="polite" aria-atomic="true">
        <b>{frameName(frame, count)}</b>
        {frame > 0 && stepCaption(diagram, frame, getLanguage())}
      </span>
      <span class="dd-step-dots" aria-hidden="true">
        {Array.from({ length: count }, (_, dot) => (
          <i key={dot} class={dot === frame ? 'active' : undefined} />
        ))}
      </span>
      <button
        type="button"
        class="dd-step-btn"
        data-steps
        aria-label={translate('Następny krok rysunku')}
        onClick={() => onStep(1)}
      >
        <Icon name="ChevronRight" size={18} />
      </button>
    </figcaption>
  );
}
