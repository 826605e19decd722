/** Prints the planner alone, its grid on one landscape page. */
export function printPlanner(): void {
  const root = document.documentElement;
  const page = document.createElement('style');
  page.textContent = '@page { size: A4 landscape; margin: 10mm; }';
  let prepared = true;
  const restore = () => {
    if (!prepared) return;
    prepared = false;
    page.remove();
    root.classList.remove('wp-printing');
  };
  document.head.append(page);
  root.classList.add('wp-printing');
  window.addEventListener('afterprint', restore, { once: true });
  window.print();
  // Some browsers never tell that they are done.
  setTimeout(restore, 1500);
}
