/** The finite number that a text reads as, where an empty one is 0; else the text. */
export function numberOr(text: string): number | string {
  return Number.isFinite(Number(text)) ? Number(text) : text;
}
