import { Emitter } from "#engine/events";
import { storage } from "#engine/page";

/** "StartGame": the player may enter. */
export const compliance = new Emitter<{ StartGame: [] }>();

const [SIGNED, BIRTHDAY] = ["statement_signed", "birthday"];

/** What the device remembers of the player's consent and age. */
export const consent = {
  get isSigned(): boolean {
    return storage.get(SIGNED) === "1";
  },

  sign(): void {
    storage.set(SIGNED, "1");
  },

  /** Eight digits, yyyymmdd. Anything else that is stored counts as none. */
  get birthday(): string | null {
    const stored = storage.get(BIRTHDAY);
    return stored && isDate(stored) ? stored : null;
  },

  /** Returns whether it is a date, and so was kept. */
  keepBirthday(birthday: unknown): boolean {
    const text = String(birthday);
    return isDate(text) && storage.set(BIRTHDAY, text);
  },
};

function isDate(text: string): boolean {
  const [, year, month, day] = /^(\d{4})(\d\d)(\d\d)$/.exec(text) ?? [];
  const date = new Date(Date.UTC(Number(year), Number(month) - 1, Number(day)));
  return date.getUTCMonth() + 1 === Number(month) && date.getUTCDate() === Number(day);
}
