import { expect, test } from "vitest";
import { readMarkup } from "./markup";

test.each([
  ["出价[color=#cd5801]38[/color]元", [{ text: "出价" }, { text: "38", color: "#cd5801" }, { text: "元" }]],
  [
    "[color=#f00]a[color=#0f0]b[/color]c",
    [
      { text: "a", color: "#f00" },
      { text: "b", color: "#0f0" },
      { text: "c", color: "#f00" },
    ],
  ],
  ["[b][size=46]a[/b]b[/size]c", [{ text: "a", bold: true, size: 46 }, { text: "b", size: 46 }, { text: "c" }]],
  [
    "[b]a[/color]b",
    [
      { text: "a", bold: true },
      { text: "b", bold: true },
    ],
  ],
  [
    "<size=40><color=red><outline color=#000000 width=4>a</size></color></outline>b < c",
    [{ text: "a", size: 40, color: "#ff0000" }, { text: "b < c" }],
  ],
  ["[玉] [color=] [size=0]", [{ text: "[玉] [color=] [size=0]" }]],
])("reads %s", (markup, runs) => {
  expect(readMarkup(markup)).toEqual(runs);
});
