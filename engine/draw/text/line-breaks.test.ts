import { expect, test } from "vitest";
import { breakLines } from "./line-breaks";

test.each([
  ["anywhere between characters", "一二三四五六", "一二三四|五六"],
  ["never before a closing mark", "一二三四，五", "一二三|四，五"],
  ["nor before several", "一二三……”五", "一二|三……”|五"],
  ["never after an opening mark", "一二三（四）", "一二三|（四）"],
  ["not within a number", "一二1.5%三", "一二|1.5%|三"],
  ["at spaces, which vanish", "ab cd   ef", "ab|cd|ef"],
  ["within a word longer than the line", "一abcdefghi", "一|abcd|efgh|i"],
  ["where the text says", "一\n\n二三四五\n六", "一||二三四五|六"],
])("breaks %s", (_, text, expected) => {
  const letters = [...text].map((char) => ({ char, advance: 1 }));
  const lines = breakLines(letters, 4).map((line) => line.map(({ char }) => char).join(""));
  expect(lines.join("|")).toBe(expected);
});
