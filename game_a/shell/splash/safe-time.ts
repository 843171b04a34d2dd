import { host, http } from "#engine/page";
import { clock } from "#engine/time";
import { SETTINGS } from "./settings";

const TIME_LIMIT = 10_000;

/** Takes the date from a web server, since players can change the date of their device. */
export const SafeTime = {
  /** Null if the server sends no date. In a browser it is the device's own time. */
  async getWebTime(): Promise<Date | null> {
    if (host.isBrowser) return new Date(clock.wallTime);
    const answer = await http.get(SETTINGS.timeServer, { timeLimit: TIME_LIMIT });
    const told = answer.outcome === "answered" && answer.status === 200;
    if (!told) console.error(`time page Error: ${answer.outcome === "answered" ? answer.status : 0}`);
    const date = new Date((told && answer.headers.get("date")) || Number.NaN);
    return Number.isNaN(date.getTime()) ? null : date;
  },

  /** Like 20260131. */
  async getDateNum(): Promise<number | null> {
    const date = await SafeTime.getWebTime();
    return date && date.getFullYear() * 10000 + (date.getMonth() + 1) * 100 + date.getDate();
  },
};
