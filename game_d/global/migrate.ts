import { isBoxLevel } from "../levels/level-rule";
import { MODELS } from "../levels/models";
import { begindata, beginmdata, type GameData, type MissionData, NO_TRIAL, SKIN_COUNT } from "./records";

const MODEL_COUNT = MODELS.length;

/** Fields that were added in later versions of the game, in that order. */
const LATER_FIELDS = "tips spskins today freechoujinag inserttime bannertime getsignskin lastlevel".split(" ");

/** Completes a record of an earlier version, or what is left of a damaged one. */
export function migrateGameData(stored: Partial<GameData>): GameData {
  const order = [...Object.keys(stored), ...LATER_FIELDS].map((field) => [field, Reflect.get(stored, field)]);
  const data: GameData = { ...Object.fromEntries(order), ...mended(stored, begindata) };
  data.level = Math.max(1, data.level);
  data.signday = Math.max(0, data.signday);
  if (!isWithin(data.usingskin, 0, SKIN_COUNT - 1)) data.usingskin = 0;
  if (!isWithin(data.shiyongskin, 0, SKIN_COUNT - 1)) data.shiyongskin = NO_TRIAL;
  if (!Number.isInteger(stored.getsignskin)) data.getsignskin = nextSixthDay(data.signday);
  data.skindata[0][0] = 1;
  if (!isWithin(stored.lastlevel, 1, MODEL_COUNT)) data.lastlevel = data.level % MODEL_COUNT || MODEL_COUNT;
  const isKeyModel = data.lastlevel % 5 === 0;
  if (isBoxLevel(data.level) !== isKeyModel) data.lastlevel = isKeyModel ? 4 : 5;
  return data;
}

/** Missions that no longer exist are dropped. */
export function migrateMissionData(stored: Partial<MissionData>): MissionData {
  return mended(stored, beginmdata);
}

/** Names of fields with invalid values, and of missing fields that every version of the game has stored. */
export function damagedFields(stored: object, model: object): string[] {
  return Object.entries(model).flatMap(([field, sound]) => {
    const value = Reflect.get(stored, field);
    const isWhole = value === undefined ? LATER_FIELDS.includes(field) : fits(value, sound);
    return isWhole ? [] : field;
  });
}

function fits(stored: unknown, model: unknown): boolean {
  if (typeof model !== "object") return mended(stored, model) === stored;
  return Object.entries(model!).every(([key, value]) => fits(Object(stored)[key], value));
}

/** A copy of `model` that contains all stored values of the right type. */
function mended<Value>(stored: unknown, model: Value): Value {
  if (typeof model === "number") return (Number.isInteger(stored) ? stored : model) as Value;
  if (typeof model !== "object") return (typeof stored === typeof model ? stored : model) as Value;
  const fields = Object.entries(model!).map(([key, value]) => [key, mended(Object(stored)[key], value)]);
  return (Array.isArray(model) ? fields.map(([, value]) => value) : Object.fromEntries(fields)) as Value;
}

function isWithin(value: unknown, least: number, most: number): boolean {
  return Number.isInteger(value) && Number(value) >= least && Number(value) <= most;
}

function nextSixthDay(signday: number): number {
  const inWeek = signday % 7;
  return inWeek <= 5 ? signday - inWeek + 5 : signday + 6;
}
