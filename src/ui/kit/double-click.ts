/**
 * The second half of a double click may land on another button: that of a dialog or step which the first half has
 * opened, or one that a quick answer has put in the place. Such a button's `onClick` goes through this.
 */
export const firstClick = (press: () => unknown) => (event: MouseEvent) => event.detail < 2 && press();

/** The same for a button that submits its form. */
export function ignoreSecondClick(event: MouseEvent) {
  if (event.detail > 1) event.preventDefault();
}
