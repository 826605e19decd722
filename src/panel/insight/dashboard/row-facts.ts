import { panelHref } from '../../../core/links';

/** Where a row of the server leads: never out of the panel. */
export function panelPath(path: string | undefined, otherwise: string): string {
  return panelHref(path) ?? otherwise;
}

/** The known facts about something in one line, without the name that stands above them. */
export function factLine(name: string, ...facts: (string | null | undefined)[]): string {
  return facts.filter((fact) => fact && fact !== name).join(' · ');
}
