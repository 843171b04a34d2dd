/** The text as a finite number, 0 if it is empty, or else the text itself. */
export function numberOr(text: string): number | string {
  return Number.isFinite(Number(text)) ? Number(text) : text;
}
