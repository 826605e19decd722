import { printPage } from '../../../core/printing';

const drawingTime = 60;

/** Marks the page for printing and prints it. What it gives ends that early, without `onDone`. */
export function startPrinting(onDone: () => void): () => void {
  const restore = () => document.body.classList.remove('ov-printing');
  let stopWaiting = () => {};
  const timer = setTimeout(() => {
    stopWaiting = printPage(() => {
      restore();
      onDone();
    });
  }, drawingTime);
  document.body.classList.add('ov-printing');
  return () => {
    clearTimeout(timer);
    stopWaiting();
    restore();
  };
}
