/** The whole numbers of a range as the options of a list. */
export function numberOptions(from: number, to: number, label: (number: number) => string = String) {
  return Array.from({ length: to - from + 1 }, (_, step) => ({ value: `${from + step}`, label: label(from + step) }));
}
