/*
 * Turns numbers into short texts for display: padded, as a percentage, or with a Chinese or
 * English unit. The unit comes from `largestPower`, which gets the absolute value, while the
 * division keeps the sign. Below the first unit both forms fall back to `wholeText`.
 */
import { largestPower } from "./number-forms";

const MYRIADS = ["", "万", "亿", "万亿", "兆", "万兆", "亿兆", "万亿兆", "京"];
const THOUSANDS = ["", "K", "M", "B", "T"];

/**
 * Without the replacement, -0.4 would give "-0".
 */
const wholeText = (value: number) => value.toFixed(0).replace(/^-0$/, "0");

export function pad(value: number | string, width: number, fill = "0"): string {
  return fill.repeat(Math.max(0, width - String(value).length)) + value;
}

/** Rounded to an integer, and padded with the pattern's first character to the length of the pattern. */
export function formatNumber(value: number, pattern = "000"): string {
  return pad(wholeText(value), pattern.length, pattern[0]);
}

export function formatNumberPercentage(fraction: number, decimals = 1, roundsDown = true): string {
  const percent = 100 * fraction;
  if (Number.isInteger(percent)) return `${percent}%`;
  // 0.9999 shows as "99.9%"; without rounding down, `toFixed` would make it "100.0%".
  const shown = roundsDown ? Math.floor(percent * 10 ** decimals) / 10 ** decimals : percent;
  return `${shown.toFixed(decimals)}%`;
}

/** "9999", "1.2万". */
export function formatNumberCN(value: number): string {
  // Rounding comes before the choice of the unit, so 9999.6 becomes "1.0万", not "10000".
  const whole = Number(value.toFixed(0));
  const { power, unit } = largestPower(Math.abs(whole), 4, MYRIADS.length - 1);
  return power === 0 ? wholeText(whole) : (whole / unit).toFixed(1) + MYRIADS[power];
}

/** "999", "1.23K", "5.00e-4". */
export function formatNumberEN(value: number, digits = 3): string {
  const size = Math.abs(value);
  if (size >= 1e15 || (size > 0 && size < 0.001)) return value.toExponential(digits - 1);
  const { power, unit } = largestPower(size, 3, THOUSANDS.length - 1);
  return power === 0 ? wholeText(value) : (value / unit).toFixed(digits - 1) + THOUSANDS[power];
}
