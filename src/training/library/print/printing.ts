const drawingTime = 60;
/** Some browsers never tell that they are done. */
const patience = 400;

/** Marks the page for printing and opens the browser's dialog. What it gives ends that early, without `onDone`. */
export function startPrinting(onDone: () => void): () => void {
  let printing = true;
  const stop = () => {
    printing = false;
    clearTimeout(timer);
    window.removeEventListener('afterprint', finish);
    document.body.classList.remove('ov-printing');
  };
  const finish = () => {
    stop();
    onDone();
  };
  let timer = setTimeout(() => {
    try {
      window.print();
    } catch {
      // A blocked dialog leaves nothing to do but to restore the page.
    }
    if (printing) timer = setTimeout(finish, patience);
  }, drawingTime);
  document.body.classList.add('ov-printing');
  window.addEventListener('afterprint', finish);
  return stop;
}
