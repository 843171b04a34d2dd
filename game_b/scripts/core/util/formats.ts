import { clock } from "#engine/time";
import { verifyNumber } from "./values";

/** Each unit is ten thousand times the previous one. */
const UNITS =
  " 万 亿 兆 京 垓 秭 穣 沟 涧 正 载 极 恒河沙 阿僧祇 那由他 不思议 无量 大数 天数 无极 弹指 无间 须臾 虚 仄 净 瞬息 漠 坞 灵 玉 晶 砂 髓 魄 子 丑 寅 卯 辰 巳 午 未 申 酉 戌 亥 乾 坤 巽 震 坎 离 艮 兑 天魁 天罡 天机 天闲 天勇 天雄 天猛 天威 天英 天贵 天富 天满 天孤 天伤 天玄 天健 天暗 天佑 天空 天速".split(
    " ",
  );
const UNIT_STEP = 10_000;
/** Compensates for rounding errors: 11000 may be stored as 10999.999999999998. */
const ROUNDING = 1 + 1e-12;

const DAY = 86_400;
const HOUR = 3600;
const MINUTE = 60;

/** Formats money and amounts, always rounded down: "9999", "1.23万", "1亿2345万". */
export function formatNumUnit(number: number, { bShowPlusSign = false } = {}): string {
  const sign = number < 0 ? "-" : bShowPlusSign ? "+" : "";
  const value = Math.abs(number) * ROUNDING;
  if (!Number.isFinite(value)) return String(number);
  const unit = unitOf(value);
  if (unit === 0) return sign + Math.floor(value);
  if (unit === 1) return `${sign}${Math.floor(value / (UNIT_STEP / 100)) / 100}${UNITS[1]}`;
  const leading = Math.floor(value / UNIT_STEP ** unit);
  const rest = Math.floor(value / UNIT_STEP ** (unit - 1)) % UNIT_STEP;
  return sign + leading + UNITS[unit] + (rest > 0 ? rest + UNITS[unit - 1] : "");
}

/** The part of an amount that `formatNumUnit` shows: 12300 of 12345.6. */
export function shownPart(number: number): number {
  const value = Math.abs(number) * ROUNDING;
  const unit = unitOf(value);
  const lastDigit = unit === 0 ? 1 : unit === 1 ? UNIT_STEP / 100 : UNIT_STEP ** (unit - 1);
  return Math.floor(value / lastDigit) * lastDigit;
}

/** Without a fraction. Rounding errors are ignored. */
export function wholePart(number: number): number {
  return Math.trunc(number * ROUNDING);
}

export function convertToPercentage(share: number, decimals = 0): string {
  return `${(share * 100).toFixed(decimals)}%`;
}

export function lt10(number: number): string {
  return number < 10 ? `0${number}` : String(number);
}

/** The last `width` digits, with leading zeros. */
export function formatNum(number: number, width = 6): string {
  return ("0".repeat(width) + number).slice(-width);
}

/** The date of a time in milliseconds, as yyyymmdd. */
export function formatDate(time = clock.wallTime): number {
  const date = new Date(time);
  return date.getFullYear() * 10_000 + (date.getMonth() + 1) * 100 + date.getDate();
}

/** Seconds as "1:01:01" (type 1) or "1时01分01秒" (type 2). */
export function formatTime(seconds: unknown, type = 1, separator = ":"): string | null {
  const total = Math.max(0, verifyNumber(seconds));
  const days = Math.floor(total / DAY);
  const hours = Math.floor((total % DAY) / HOUR);
  const minutes = lt10(Math.floor((total % HOUR) / MINUTE));
  const rest = lt10(Math.floor(total % MINUTE));
  const before = (dayMark: string, hourMark: string) => {
    const shownHours = hours > 0 ? hours + hourMark : days > 0 ? `00${hourMark}` : "";
    return (days > 0 ? days + dayMark : "") + shownHours;
  };
  if (type === 1) return before(separator, separator) + minutes + separator + rest;
  if (type === 2) return `${before("天", "时")}${minutes}分${rest}秒`;
  return null;
}

/** Whole periods of 24 hours. */
export function daysBetweenDates(a: Date, b: Date): number {
  return Math.floor(Math.abs(a.getTime() - b.getTime()) / (DAY * 1000));
}

/** The index of the largest unit that the value reaches. */
function unitOf(value: number): number {
  let unit = 0;
  while (unit < UNITS.length - 1 && value >= UNIT_STEP ** (unit + 1)) unit++;
  return unit;
}
