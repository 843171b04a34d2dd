import { Emitter } from "#engine/events";
import { storage } from "#engine/page";

/** Emits "StartGame" when the player may enter. */
export const compliance = new Emitter<{ StartGame: [] }>();

const [SIGNED, BIRTHDAY] = ["statement_signed", "birthday"];

/** The player's consent and date of birth. */
export const consent = {
  get isSigned(): boolean {
    return storage.get(SIGNED) === "1";
  },

  sign(): void {
    storage.set(SIGNED, "1");
  },

  /** A verified date of birth that the device couldn't store. */
  unstoredBirthday: null as string | null,

  /** Eight digits, yyyymmdd. Null if no valid date is known. */
  get birthday(): string | null {
    const stored = storage.get(BIRTHDAY);
    return stored && isDate(stored) ? stored : consent.unstoredBirthday;
  },

  /** Returns false if it isn't a valid date. */
  keepBirthday(birthday: unknown): boolean {
    const text = String(birthday);
    if (!isDate(text)) return false;
    consent.unstoredBirthday = storage.set(BIRTHDAY, text) ? null : text;
    return true;
  },
};

function isDate(text: string): boolean {
  const [, year, month, day] = /^(\d{4})(\d\d)(\d\d)$/.exec(text) ?? [];
  const date = new Date(Date.UTC(Number(year), Number(month) - 1, Number(day)));
  return date.getUTCMonth() + 1 === Number(month) && date.getUTCDate() === Number(day);
}
