/** Joins the classes that apply: `classNames('button', small && 'small')`. */
export function classNames(...names: (string | false | null | undefined)[]): string {
  return names.filter(Boolean).join(' ');
}
