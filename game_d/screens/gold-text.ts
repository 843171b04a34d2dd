/** "999", "6.2k", "1.2M". Rounded down, so that it never shows more than there is. */
export function goldText(gold: number): string {
  if (gold < 1000) return String(gold);
  const [unit, letter] = gold < 1_000_000 ? [1000, "k"] : [1_000_000, "M"];
  return `${Math.floor(gold / unit)}.${Math.floor((gold % unit) / (unit / 10))}${letter}`;
}
