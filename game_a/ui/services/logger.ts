// @unseen: its texts are for the log.
import { clock } from "#engine/time";

/**
 * Each value is a bit of its own, so categories can be combined in one mask: Net | View is 1 + 8 =
 * 9.
 */
export enum LogType {
  Net = 1,
  Model = 2,
  Business = 4,
  View = 8,
  Config = 16,
  Trace = 32,
}

/**
 * The Record type makes the compiler ask for a name when a category is added.
 */
const NAMES: Record<LogType, string> = {
  [LogType.Net]: "网络日志",
  [LogType.Model]: "数据日志",
  [LogType.Business]: "业务日志",
  [LogType.View]: "视图日志",
  [LogType.Config]: "配置日志",
  [LogType.Trace]: "标准日志",
};

/**
 * The sum of all categories, 1 + 2 + 4 + 8 + 16 + 32. A new category needs its bit added here, or
 * it is off by default.
 */
const EVERY_TYPE = 63;
/** Stack frames between the log call and `stack`: `stack`, `print`, the colour and the category. */
const CALLER_DEPTH = 5;
/** "at Shop.open (file:1:2)" or "at file:1:2" in some browsers, "open@file:1:2" in others. */
const FRAME = /^\s*at (?:(?:async |new )?(\S+) .*?\()?(.*?)\)?$|^([^@]*)@(.*)$/;

/** Logs coloured lines by category, with time and calling function. */
export class Logger {
  /** Bit mask of the enabled categories. */
  static tags = EVERY_TYPE;

  static init(): void {
    Logger.tags = EVERY_TYPE;
  }

  /** 0 changes nothing. */
  static setTags(mask = 0): void {
    if (mask) Logger.tags = mask;
  }

  static isOpen(type: LogType): boolean {
    // With a mask of 9, View gives 9 & 8 = 8 and is open, while Model gives 9 & 2 = 0 and is
    // closed.
    return (Logger.tags & type) !== 0;
  }

  /**
   * Timers are paired with `end` by their label and run whatever the mask is.
   */
  static start(label = "Time"): void {
    console.time(label);
  }

  static end(label = "Time"): void {
    console.timeEnd(label);
  }

  static table(data: unknown): void {
    if (Logger.isOpen(LogType.Trace)) console.table(data);
  }

  static trace(message: unknown): void {
    if (Logger.isOpen(LogType.Trace)) console.log(message);
  }

  /**
   * This method and its siblings are part of the call chain that CALLER_DEPTH counts: `stack`,
   * `print`, `orange`, `logNet`, then the caller as the fifth frame. Another call in between, or
   * one fewer, would make the line name the wrong function.
   */
  static logNet(message: unknown, description?: string): void {
    Logger.orange(LogType.Net, message, description);
  }

  static logModel(message: unknown, description?: string): void {
    Logger.violet(LogType.Model, message, description);
  }

  static logBusiness(message: unknown, description?: string): void {
    Logger.blue(LogType.Business, message, description);
  }

  static logView(message: unknown, description?: string): void {
    Logger.green(LogType.View, message, description);
  }

  static logConfig(message: unknown, description?: string): void {
    Logger.gray(LogType.Config, message, description);
  }

  static orange(type: LogType, message: unknown, description?: string): void {
    Logger.print(type, message, "color:#ee7700;", description);
  }

  static violet(type: LogType, message: unknown, description?: string): void {
    Logger.print(type, message, "color:Violet;", description);
  }

  static blue(type: LogType, message: unknown, description?: string): void {
    Logger.print(type, message, "color:#3a5fcd;", description);
  }

  static green(type: LogType, message: unknown, description?: string): void {
    Logger.print(type, message, "color:green;", description);
  }

  static gray(type: LogType, message: unknown, description?: string): void {
    Logger.print(type, message, "color:gray;", description);
  }

  static print(type: LogType, message: unknown, style: string, description?: string): void {
    // Checked first, so a disabled category doesn't cost a stack trace.
    if (!Logger.isOpen(type)) return;
    // The order matches the placeholders below: the style goes to %c, and time, category and
    // caller to the three %s.
    const head = [style, Logger.getDateString(), `[${NAMES[type]}]`, Logger.stack(CALLER_DEPTH)];
    if (description) console.log("%c%s%s%s:%s%o", ...head, description, message);
    else console.log("%c%s%s%s:%o", ...head, message);
  }

  /** "[Class->method]" for a method, "[file]" for another function, and an empty string for an anonymous one. */
  static stack(depth: number): string {
    // Lines that aren't frames, such as the "Error" heading in some browsers, are dropped, so the
    // first entry is `stack` itself in both formats. Groups 1 and 2 belong to the "at" format, 3
    // and 4 to the "@" format.
    const frames = (new Error().stack ?? "").split("\n").flatMap((line) => {
      const found = FRAME.exec(line);
      return found ? { name: found[1] ?? found[3], place: found[2] ?? found[4] } : [];
    });
    // `depth` counts from 1, so 5 reads index 4. If the stack is shorter, the empty object leads
    // to an empty string.
    const { name, place } = frames[depth - 1] ?? {};
    // Covers frames without a name as well as names like "Object.<anonymous>".
    if (!name || name.includes("<")) return "";
    // Only the first dot is replaced: "Shop.open" becomes "[Shop->open]", and "a.b.c" would become
    // "[a->b.c]".
    if (name.includes(".")) return `[${name.replace(".", "->")}]`;
    // Takes the part between the last slash and the last dot, so "/ui/services.test.ts:9:5" gives
    // "services.test". A place that doesn't fit is used whole.
    return `[${/\/([^/?]+)\.[^/]*$/.exec(place)?.[1] ?? place}]`;
  }

  /** "[09:05:03:007]". */
  static getDateString(): string {
    // Uses the engine's clock, which tests can set, instead of the system time.
    const now = clock.date();
    const fields = [now.getHours(), now.getMinutes(), now.getSeconds()].map((field) => String(field).padStart(2, "0"));
    return `[${fields.join(":")}:${String(now.getMilliseconds()).padStart(3, "0")}]`;
  }
}
