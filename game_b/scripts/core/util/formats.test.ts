/*
 * Pins down the exact output of the number, time, text and version helpers with tables of inputs
 * and results, including negative, huge and invalid values.
 */
import { expect, it, vi } from "vitest";
import { convertToPercentage, formatDate, formatNum, formatNumUnit, formatTime } from "./formats";
import { findAllLetter, findAllNum, formatParams, formatString, splitByUppercase } from "./texts";
import { compareVersion } from "./versions";

// Amounts are cut, not rounded: 99999 gives 9.99万. From 亿 on, a second unit follows unless it is
// zero, so 100009999 is just 1亿. Beyond the last unit the leading number simply grows, as in
// 200天速.
it.each([
  [0, "0"],
  [9999.9, "9999"],
  [10_000, "1万"],
  [11_500, "1.15万"],
  [10_999.999999999998, "1.1万"],
  [12_345, "1.23万"],
  [99_999, "9.99万"],
  [1_234_567, "123.45万"],
  [100_000_000, "1亿"],
  [100_009_999, "1亿"],
  [105_000_000, "1亿500万"],
  [123_456_789, "1亿2345万"],
  [1_234_560_000_000, "1兆2345亿"],
  [-12_345, "-1.23万"],
  [2e302, "200天速"],
])("shows the amount %d as %s", (amount, text) => {
  expect(formatNumUnit(amount)).toBe(text);
});

it("marks a gain when asked to, never a loss", () => {
  expect([5, 0, -15_000].map((amount) => formatNumUnit(amount, { bShowPlusSign: true }))).toEqual([
    "+5",
    "+0",
    "-1.5万",
  ]);
});

// Minutes and seconds have two digits, hours don't. 90061 is 86400 + 3600 + 60 + 1. Negative and
// unreadable input counts as 0.
it.each([
  [0, "00:00", "00分00秒"],
  [59.9, "00:59", "00分59秒"],
  [125, "02:05", "02分05秒"],
  [3599, "59:59", "59分59秒"],
  [3600, "1:00:00", "1时00分00秒"],
  [86_400, "1:00:00:00", "1天00时00分00秒"],
  [90_061, "1:1:01:01", "1天1时01分01秒"],
  [-5, "00:00", "00分00秒"],
  ["soon", "00:00", "00分00秒"],
])("shows %s seconds as %s and %s", (seconds, clock, words) => {
  expect([formatTime(seconds), formatTime(seconds, 2), formatTime(seconds, 3)]).toEqual([clock, words, null]);
});

// `$&` must appear literally instead of acting as a replacement pattern, and only the first `{0}`
// is filled in. The month 2 of a `Date` is March.
it.each([
  [convertToPercentage(0.15), "15%"],
  [formatNum(42), "000042"],
  [formatNum(1_234_567), "234567"],
  [formatDate(new Date(2025, 2, 5, 23, 59).getTime()), 20250305],
  [findAllNum("买3.5斤"), 3.5],
  [findAllLetter("a1|b2"), "a|b"],
  [splitByUppercase("bagItemBtn"), ["bag", "Item", "Btn"]],
  [formatString("{0}+{1}={0}", "$&", 2), "$&+2={0}"],
  [formatParams({ a: 1, b: [2, 3], c: { d: "x y" }, e: null }), "a=1&b%5B%5D=2&b%5B%5D=3&c%5Bd%5D=x%20y"],
])("writes %j", (text, expected) => {
  expect(text).toEqual(expected);
});

// Parts compare as numbers, so 1.10 is above 1.9. A missing version is below an existing one, and
// a fourth part doesn't count.
it.each([
  ["0.0.6", null, 1],
  [null, "0.0.6", -1],
  [undefined, "", 0],
  ["1.10.0", "1.9.9", 1],
  ["1.2", "1.2.5", 0],
  ["1.2.3.1", "1.2.3.9", 0],
] as const)("compares the version %s with %s", (own, other, order) => {
  const callbacks = { selfLessThanCb: vi.fn(), sameCb: vi.fn(), selfGreaterThanCb: vi.fn() };
  expect(compareVersion(own, other, callbacks)).toBe(order);
  // The mocks are listed in the order less, same, greater, so order 1 expects the calls 0, 0, 1.
  expect(Object.values(callbacks).map(({ mock }) => mock.calls.length)).toEqual(
    [-1, 0, 1].map((at) => +(at === order)),
  );
});
