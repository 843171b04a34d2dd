import { clock } from "#engine/time";

/** Categories of log messages, as bits. */
export enum LogType {
  Net = 1,
  Model = 2,
  Business = 4,
  View = 8,
  Config = 16,
  Trace = 32,
  Log = 64,
  Warn = 128,
  Error = 256,
}

const ALL_TAGS = 511;

const CATEGORIES = {
  [LogType.Net]: { label: "网络日志", colour: "#ee7700" },
  [LogType.Model]: { label: "数据日志", colour: "Violet" },
  [LogType.Business]: { label: "业务日志", colour: "#3a5fcd" },
  [LogType.View]: { label: "视图日志", colour: "green" },
  [LogType.Config]: { label: "配置日志", colour: "gray" },
};

const CHANNELS = { [LogType.Log]: "log", [LogType.Warn]: "warn", [LogType.Error]: "error" } as const;

/** Logs to the console by category, with the time and the calling function. Categories can be switched off. */
export class Logger {
  static tags = 0;

  static {
    Logger.init();
  }

  static init(): void {
    Logger.setTags(ALL_TAGS);
  }

  /** Enables only these categories. */
  static setTags(tags = 0): void {
    Logger.tags = tags;
  }

  static isOpen(tag: LogType): boolean {
    return (Logger.tags & tag) !== 0;
  }

  static start(label = "Time"): void {
    console.time(label);
  }

  static end(label = "Time"): void {
    console.timeEnd(label);
  }

  static table(data: unknown, title?: string, columns?: string[]): void {
    if (!Logger.isOpen(LogType.Trace)) return;
    if (title) console.log(`${title}: `);
    console.table(data, columns);
  }

  static trace(message: unknown, style = "color:#000000;"): void {
    if (Logger.isOpen(LogType.Trace)) console.trace(`%c${timeStamp()}%o`, style, message);
  }

  static logNet(message?: unknown, title?: string): void {
    categoryLine(LogType.Net, message, title);
  }

  static logModel(message?: unknown, title?: string): void {
    categoryLine(LogType.Model, message, title);
  }

  static logBusiness(message?: unknown, title?: string): void {
    categoryLine(LogType.Business, message, title);
  }

  static logView(message?: unknown, title?: string): void {
    categoryLine(LogType.View, message, title);
  }

  static logConfig(message?: unknown, title?: string): void {
    categoryLine(LogType.Config, message, title);
  }

  static log(message?: unknown, title?: string): void {
    levelLine(LogType.Log, message, title);
  }

  static warn(message?: unknown, title?: string): void {
    levelLine(LogType.Warn, message, title);
  }

  static error(message?: unknown, title?: string): void {
    levelLine(LogType.Error, message, title);
  }
}

function categoryLine(tag: keyof typeof CATEGORIES, message: unknown, title?: string): void {
  if (!Logger.isOpen(tag)) return;
  const { label, colour } = CATEGORIES[tag];
  const heading = title && message !== undefined ? `${title}: ` : "";
  console.log(`%c${timeStamp()}[${label}]${callerTag()}:${heading}`, `color:${colour};`, message);
}

function levelLine(tag: keyof typeof CHANNELS, message: unknown, title?: string): void {
  if (!Logger.isOpen(tag)) return;
  console[CHANNELS[tag]](`${timeStamp()}${callerTag()}:${title ? `${title}: ` : ""}`, message);
}

function timeStamp(): string {
  const now = clock.date();
  const parts = [now.getHours(), now.getMinutes(), now.getSeconds()].map((part) => String(part).padStart(2, "0"));
  return `[${parts.join(":")}:${String(now.getMilliseconds()).padStart(3, "0")}]`;
}

/** Stack frames between the caller and this function. */
const CALLER_FRAME = 4;

/** "[Class->method]", or the file of a plain function; empty if the browser's stack trace doesn't contain it. */
function callerTag(): string {
  const frame = new Error().stack?.split("\n")[CALLER_FRAME] ?? "";
  const [, isNew, name, file] =
    frame.match(/^\s*at (?:async )?(new )?(\S+) (?:\[as \S+\] )?\((?:.*\/)?([^/.]+)[^/]*\)$/) ?? [];
  if (!name) return "";
  const [owner, method] = name.split(".");
  if (isNew) return `[${name}]`;
  return method && owner !== "Object" && owner !== "Function" ? `[${owner}->${method}]` : `[${file}]`;
}
