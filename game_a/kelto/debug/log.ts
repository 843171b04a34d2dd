/*
 * Prints lines tagged with their channel, and lets debug and throttled lines through only while
 * that channel is in a shared set. A second shared map holds when each throttled key last printed.
 * Loading the module also publishes the class as a page global.
 */
import { page } from "#engine/page";
import { clock } from "#engine/time";

const CHANNELS = ["paint", "value", "mask", "edit", "save", "stone", "make", "show"] as const;
export type LogChannel = (typeof CHANNELS)[number];

const enabled = new Set<LogChannel>();
const lastThrottled = new Map<string, number>();

/** The shop's log. Its channels are off until switched on, also from the console; warnings and errors always show. */
export class KeltoLog {
  static enable(channel: LogChannel): void {
    // The type isn't checked for calls typed into the console, so unknown names are ignored here.
    if (CHANNELS.includes(channel)) enabled.add(channel);
  }

  static disable(channel: LogChannel): void {
    enabled.delete(channel);
  }

  static enableAll(): void {
    for (const channel of CHANNELS) enabled.add(channel);
  }

  static disableAll(): void {
    enabled.clear();
  }

  static isEnabled(channel: LogChannel): boolean {
    return enabled.has(channel);
  }

  static debug(channel: LogChannel, text: string): void {
    if (enabled.has(channel)) write(channel, text);
  }

  /** Logs at most one line per key within `seconds`. */
  static throttle(channel: LogChannel, key: string, seconds: number, text: string): void {
    const id = `${channel} ${key}`;
    // An unseen key counts as infinitely old, so its first line passes. Dropped lines don't renew
    // the wait, because the time is stored only when a line is printed.
    if (!enabled.has(channel) || clock.now - (lastThrottled.get(id) ?? -Infinity) < seconds * 1000) return;
    lastThrottled.set(id, clock.now);
    write(channel, text);
  }

  static warn(channel: LogChannel, text: string): void {
    write(channel, text);
  }

  static error(channel: LogChannel, text: string): void {
    write(channel, text);
  }
}

function write(channel: LogChannel, text: string): void {
  console.log(`[Kelto:${channel}] ${text}`);
}

page.setGlobal("KeltoLog", KeltoLog);
