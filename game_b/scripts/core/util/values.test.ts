/*
 * Checks conversions and type tests as a table of results and expected values, and the object
 * helpers in a test of their own. The table's calls run while the tests are being collected, so an
 * exception there would stop the file and not just fail one row.
 */
import { expect, it } from "vitest";
import { BLOW_SKILL_TYPE, GUIDE_STAGE } from "../enums";
import { getKeyArrOfEnum, getValueArrOfEnum } from "./enumerations";
import { clone, getType, isEmptyObj, isJsonString, verifyDefault, verifyNumber, verifyObject } from "./values";

it.each([
  [verifyNumber(" 5 "), 5],
  [verifyNumber("abc", 3), 3],
  [verifyNumber(null, 3), 0],
  [verifyNumber({}, "x"), 0],
  [verifyDefault(null, 3, true), 3],
  [verifyDefault(false, true), false],
  [["true", "[1]", "12", "abc", ""].map(isJsonString), [true, true, false, false, false]],
  [[[], {}, 0, "", 5, "a", true, new Date()].map(isEmptyObj), [true, true, true, true, false, false, false, false]],
  [
    [1, [], null, undefined, /a/, new Map()].map(getType),
    ["number", "array", "null", "undefined", "regExp", undefined],
  ],
  [getKeyArrOfEnum(BLOW_SKILL_TYPE), ["blow", "inhale"]],
  [getValueArrOfEnum(GUIDE_STAGE).length, 16],
])("reads %j", (value, expected) => {
  expect(value).toEqual(expected);
});

it("completes options in place, and copies at every depth", () => {
  // A count of null is treated like the missing time: both are filled in.
  const options: { time?: number; count: number | null } = { count: null };
  const complete = verifyObject(options, { time: 0.5, count: 2 });
  expect([complete, complete === options]).toEqual([{ time: 0.5, count: 2 }, true]);
  const source = { list: [{ deep: 1 }] };
  // Writes two levels down, where a shallow copy would still share the record with the source.
  clone(source).list[0].deep = 2;
  expect(source.list[0].deep).toBe(1);
});
