/*
 * Checks the text helpers for numbers, durations, config strings and rich text, and the
 * calculations with days and weeks. Most cases are rows of one table that holds a function, its
 * arguments and the expected result. Dates are built from local fields, and the last test sets the
 * shared clock's wall time, which the helpers for passed and remaining time read.
 */
import { expect, test } from "vitest";
import { page } from "#engine/page";
import { clock } from "#engine/time";
import { UiText } from "#engine/ui";
import { toFixedFloat, toFixedNumberCN, toFixedNumberCNYI, toFixedNumberEN } from ".";
import { GameUtils, Snippet } from "./globals";

/**
 * Taken off the object and called bare, so these functions can't rely on `this`.
 */
const { formatNumberCN, formatNumberEN, formatNumberPercentage, formatSeconds, parseStrConf } = Snippet;
const { convertStringConfig, convertStringArray, autoRichTextNumber, formatNumber } = Snippet;

// The unit is chosen before rounding: 99,999 is 9.9999万 and becomes "10.0万", and 999.96 becomes
// "1000.0" while 1000 becomes "1.0K". Percentages are rounded down by default: 0.29 * 100 is
// slightly below 29 in floating point and gives "28.9%", and -12.345 gives "-12.4%". In config
// strings, keys keep their spaces, an entry without "=" is dropped if others have one, text after
// a second "=" is lost, and an empty value counts as 0.
test.each<[(...args: never[]) => unknown, unknown[], unknown]>([
  [formatNumberCN, [9999], "9999"],
  [formatNumberCN, [9999.5], "1.0万"],
  [formatNumberCN, [99_999], "10.0万"],
  [formatNumberCN, [-12_345], "-1.2万"],
  [formatNumberCN, [-0.2], "0"],
  [formatNumberCN, [1.5e12], "1.5万亿"],
  [formatNumberCN, [2e16], "2.0兆"],
  [formatNumberCN, [1e36], "10000.0京"],
  [formatNumberEN, [0.5], "1"],
  [formatNumberEN, [0.001], "0"],
  [formatNumberEN, [0.0005], "5.00e-4"],
  [formatNumberEN, [-1234], "-1.23K"],
  [formatNumberEN, [999_999], "1000.00K"],
  [formatNumberEN, [1e15], "1.00e+15"],
  [formatNumberPercentage, [0.5], "50%"],
  [formatNumberPercentage, [0.12345, 2], "12.34%"],
  [formatNumberPercentage, [-0.12345], "-12.4%"],
  [formatNumberPercentage, [0.29], "28.9%"],
  [formatNumberPercentage, [0.29, 1, false], "29.0%"],
  [formatNumber, [7], "007"],
  [formatNumber, [12_345], "12345"],
  [toFixedNumberCN, [-50_000], "-50000"],
  [toFixedNumberCN, [25_000, 0], "3万"],
  [toFixedNumberCN, [99_999_999], "10000.00万"],
  [toFixedNumberCN, [1e12], "1.00兆"],
  [toFixedNumberCN, [1e48], "1.00\u200c极"],
  [toFixedNumberCN, [1e68], "1.00\u200c无量大数"],
  [toFixedNumberCN, [1e112], "1.00载无量大数"],
  [toFixedNumberCN, [1e136], "10000.00\u200c不可思议无量大数"],
  [toFixedNumberCNYI, [999_999_999_999], "999999999999"],
  [toFixedNumberCNYI, [1.5e12], "15000亿"],
  [toFixedNumberEN, [999], "999"],
  [toFixedNumberEN, [999.96], "1000.0"],
  [toFixedNumberEN, [1000], "1.0K"],
  [toFixedNumberEN, [1e15], "1000.0T"],
  [toFixedFloat, [-2.5, 0], -2],
  [formatSeconds, [59_999], "00:00:59"],
  [formatSeconds, [90_061_000], "25:01:01"],
  [formatSeconds, [3_725_000, true], "02:05"],
  [convertStringConfig, ["a=1, b=x=y,c=,d,e=0x10,f=Infinity"], { a: 1, " b": "x", c: 0, e: 16, f: "Infinity" }],
  [convertStringConfig, ["word"], { content: "word" }],
  [convertStringArray, ["1,x, 2"], [1, "x", 2]],
  [parseStrConf, ["id=3|name=jade|pos=1,2|k=x,1"], { id: 3, name: "jade", pos: [1, 2], k: ["x", "1"] }],
  [parseStrConf, ["a=1\na=\n"], [{ a: 1 }, { a: 0 }]],
  [autoRichTextNumber, ["HP +10, cost -.5%"], "HP <color=green>+10</color>, cost <color=red>-.5%</color>"],
  [autoRichTextNumber, ["1-2 3. % ."], "1-2 3. % ."],
])("%o of %j", (format, args, result) => {
  // The table types its functions as taking `never`, so that different signatures fit in; the
  // compiler therefore doesn't check a row's arguments against its function.
  expect(format(...(args as never[]))).toEqual(result);
});

test("the address's fields are numbers or texts, and a broken escape stays as it is", () => {
  page.address = "http://game/?n=1.5&word=a%20b+%2F&broken=%E0%A4%A&__proto__=x&none=&lone#n=2";
  // The fragment's `n=2` must not replace 1.5. "%2F" and "+" stay undecoded, though "%20" becomes
  // a space. Comparing entries shows that `__proto__` is an own key and that `lone` exists
  // although its value is undefined.
  expect(Object.entries(Snippet.getParams())).toEqual([
    ["n", 1.5],
    ["word", "a b+%2F"],
    ["broken", "%E0%A4%A"],
    ["__proto__", "x"],
    ["none", 0],
    ["lone", undefined],
  ]);
});

test("rich text takes from its field what the options leave out", () => {
  const field = new UiText();
  field.style = { font: "", size: 40, fill: "#FFE9BD", outline: { color: "#123", width: 0.2 } };
  field.label.rich = true;
  // The size comes from the options and the colour from the field. A stroke of 0 counts as left
  // out, so the field's outline still appears.
  Snippet.setRichText(field, "玉", { fontSize: 50, stroke: 0 });
  expect(field.text).toBe("<size=50><color=#ffe9bd><outline color=#112233 width=4>玉</size></color></outline>");
  expect(field.label.plainText).toBe("玉");
});

/** June 3rd, 2024 is a Monday. */
const june = (day: number, hour = 0, minute = 0) => new Date(2024, 5, day, hour, minute);

// The 3rd to the 9th is one week from Monday to Sunday, and the 10th is the next Monday. Going
// back from the 10th to the 9th doesn't count as a crossing.
test.each([
  [3, 9, false],
  [9, 10, true],
  [10, 9, false],
  [0, 1, true],
])("from the %d. to the %d. a new week begins: %s", (from, to, crosses) => {
  expect(GameUtils.isCrossWeek(+june(from), +june(to))).toBe(crosses);
});

test("days end at midnight, and weeks as Monday begins", () => {
  expect([june(3), june(5, 10), june(9, 12)].map(GameUtils.getWeekEndTime)).toEqual(Array(3).fill(+june(10)));
  // From 13:30 to midnight it is 10.5 hours, or 37,800,000 ms.
  expect(GameUtils.getDayLeft(june(3, 13, 30))).toBe(37_800_000);
  // One minute past midnight, so that 23:59 on the 5th, only two minutes earlier, already counts
  // as one day ago: calendar days count, not spans of 24 hours.
  clock.wallTime = +june(6, 0, 1);
  expect([june(3), june(5, 23, 59), june(6), june(7)].map((date) => Snippet.getDayPass(+date))).toEqual([3, 1, 0, -1]);
  // With 5, the time runs out at 5:00 on the 6th, 4:59 hours after the clock's time. A moment in
  // the past gives zeros.
  expect([Snippet.getTimeLeftStr(+june(5, 20), 5), Snippet.getTimeLeftStr(+june(3))]).toEqual(["04:59:00", "00:00:00"]);
});
