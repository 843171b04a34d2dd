import { clock } from "#engine/time";

const twoDigits = (count: number) => String(count).padStart(2, "0");

function split(milliseconds: number): [hours: number, minutes: number, seconds: number] {
  const seconds = Math.floor(Math.max(0, milliseconds) / 1000);
  return [Math.floor(seconds / 3600), Math.floor(seconds / 60) % 60, seconds % 60];
}

/** "01:02:03", or "02:03" when short. Whole days are dropped. */
export function formatTime(time = clock.wallTime, short = false, inSeconds = false): string {
  const [hours, ...rest] = split(inSeconds ? time * 1000 : time);
  return (short ? rest : [hours % 24, ...rest]).map(twoDigits).join(":");
}

/** "01:02:03", or "02:03" within the first hour. */
export function toHHMMSS(milliseconds: number): string {
  const [hours, ...rest] = split(milliseconds);
  return (hours > 0 ? [hours, ...rest] : rest).map(twoDigits).join(":");
}

export function toHHMMSSCN(milliseconds: number): string {
  const [hours, minutes, seconds] = split(milliseconds);
  return `${hours > 0 ? `${hours}时` : ""}${minutes}分${seconds}秒`;
}
