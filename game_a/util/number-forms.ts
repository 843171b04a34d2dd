// @unseen: the highest units are left to the system's font.
const MYRIADS = [..."万亿兆京垓秭穰沟涧正载"];
const FABULOUS = ["极", "恒河沙", "阿僧祇", "那由他", "不可思议"].map((name) => `\u200c${name}`);
const NAMED = [...MYRIADS, ...FABULOUS];
const UNITS = ["", ...NAMED, "\u200c无量大数", ...NAMED.map((name) => `${name}无量大数`)];

/** The largest `power`, up to `most`, for which `unit` = 10^(power * zeros) isn't above the value. */
export function largestPower(value: number, zeros: number, most: number): { power: number; unit: number } {
  // Parsed from text, since `10 ** n` has rounding errors.
  const unitOf = (power: number) => Number(`1e${power * zeros}`);
  let power = 0;
  while (power < most && unitOf(power + 1) <= value) power++;
  return { power, unit: unitOf(power) };
}

/** "9999", "1.00万". */
export function toFixedNumberCN(value: number, decimals = 2): string {
  const { power, unit } = largestPower(value, 4, UNITS.length - 1);
  return power === 0 ? String(value) : (value / unit).toFixed(decimals) + UNITS[power];
}

/** All digits up to twelve, then whole 亿. */
export function toFixedNumberCNYI(value: number): string {
  return value < 1e12 ? String(value) : `${Math.floor(value / 1e8)}亿`;
}

/** "999", "1.5M". */
export function toFixedNumberEN(value: number, decimals = 1): string {
  const { power, unit } = largestPower(value, 3, 4);
  if (power === 0) return value === (value | 0) ? String(value) : value.toFixed(decimals);
  return (value / unit).toFixed(decimals) + "KMBT"[power - 1];
}

export function toFixedFloat(value: number, digits = 3): number {
  return Math.round(value * 10 ** digits) / 10 ** digits;
}

export { toFixedFloat as toFixedFloatString };
