/** A cell of text. What people typed must not reach a spreadsheet as a formula. */
export function quoted(text: string): string {
  return `"${text.replace(/^[=+\-@\t\r]/, "'$&").replaceAll('"', '""')}"`;
}

/** Lines of finished cells, as a spreadsheet of that language opens them: a Polish one expects semicolons. */
export function csvText(lines: readonly (readonly string[])[], inEnglish = false): string {
  return `\uFEFF${lines.map((line) => `${line.join(inEnglish ? ',' : ';')}\r\n`).join('')}`;
}
