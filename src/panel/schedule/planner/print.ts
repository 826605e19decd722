import { printPage } from '../../../core/printing';

/** Prints the planner alone, its grid on one landscape page. */
export function printPlanner(): void {
  const root = document.documentElement;
  const page = document.createElement('style');
  page.textContent = '@page { size: A4 landscape; margin: 10mm; }';
  document.head.append(page);
  root.classList.add('wp-printing');
  printPage(() => {
    page.remove();
    root.classList.remove('wp-printing');
  });
}
