/** After a quick answer another button stands in the place, and the second half of a double click would press it. */
export const firstClick = (press: () => unknown) => (event: MouseEvent) => event.detail < 2 && press();
