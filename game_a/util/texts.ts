export function isNullOrEmpty(text: string | null | undefined): boolean {
  return !text;
}
