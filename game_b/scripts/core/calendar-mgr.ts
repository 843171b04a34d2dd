/*
 * Keeps a day counter and a time of day in the save record and advances them with a repeating
 * timer. `init` repairs or creates the record and reads the pace before it starts the timer. The
 * getters and the steps work on that same record, so it must exist before they are used.
 */
import { clock, type PageTimer } from "#engine/time";
import { Core } from "./core";
import { DATA_NAME } from "./save/data-name";
import type { CalendarData } from "./save/records";
import { lt10 } from "./util/formats";
import { verifyNumber } from "./util/values";

const MORNING = { date: 1, hour: 8, minute: 0 };

/** The game's own date and time. They are only displayed; no rule depends on them. */
export class CalendarMgr {
  static readonly Ins = new CalendarMgr();

  #timer?: PageTimer;
  /** Seconds between two steps, and the minutes that each step adds. */
  #timeCycle = 1;
  #timeJitter = 5;

  init(): void {
    this.initData();
    this.startTime();
  }

  initData(): void {
    const stored = Core.data.get(DATA_NAME.calendarData);
    // A copy, because the steps change the record in place and would otherwise change `MORNING`
    // too.
    const now = stored ?? { ...MORNING };
    // Each bad field is replaced by itself: day 3 at 12 without a minute becomes day 3, 12:00.
    for (const field of ["date", "hour", "minute"] as const)
      now[field] = verifyNumber(now[field] ?? Number.NaN, MORNING[field]);
    if (!stored) Core.data.set(DATA_NAME.calendarData, { value: now });
    this.#timeCycle = Core.config.getConstantConfig("TimeCycle") || 1;
    this.#timeJitter = Core.config.getConstantConfig("TimeJitter") || 5;
  }

  startTime(): void {
    // Cancelling first means that repeated starts leave one timer running.
    this.pause();
    this.#timer = clock.every(this.#timeCycle * 1000, () => this.#step());
  }

  pause(): void {
    clock.cancel(this.#timer);
  }

  resume(): void {
    this.startTime();
  }

  /** Jumps to the next morning. */
  nextDate(): void {
    Object.assign(this.#now, { ...MORNING, date: this.#now.date + 1 });
    Core.data.save();
  }

  get date(): string {
    const { date } = this.#now;
    return date < 100 ? `第 ${date} 天` : `第${date}天`;
  }

  get time(): string {
    return `${lt10(this.#now.hour)}:${lt10(this.#now.minute)}`;
  }

  get #now(): CalendarData {
    return Core.data.get(DATA_NAME.calendarData)!;
  }

  #step(): void {
    const now = this.#now;
    now.minute += this.#timeJitter;
    // The minute is checked before the hour, so that one step can pass midnight: 23:55 becomes
    // 24:00, then 00:00 of the next day.
    if (now.minute >= 60) {
      now.hour++;
      now.minute = 0;
    }
    if (now.hour >= 24) {
      now.date++;
      now.hour = 0;
    }
    Core.data.save();
  }
}
