/*
 * Checks how words are filled with arguments and how a UI tree is translated, using two words that
 * are registered once for both tests.
 */
import { expect, test } from "vitest";
import { box, text } from "#engine/layout";
import { buildItem, label } from "#engine/ui";
import { LanguageData } from "./language-data";
import { LanguageManager } from "./language-manager";
import { translateUI } from "./translate-ui";

LanguageData.RegistWords(7, "{0}:{1}");
LanguageData.RegistWords("8", "八");

// Without arguments the placeholders stay, an argument "{0}" isn't filled in again, and an unknown
// id gives undefined.
test.each([
  [7, [3, 4], "3:4"],
  [7, [], "{0}:{1}"],
  [7, ["", "{0}"], ":{0}"],
  [9, ["a"], undefined],
])("word %d with %j", (id, args, words) => {
  expect(new LanguageManager().words(id, ...args)).toBe(words);
});

test("texts and titles that name a word are translated, at any depth", () => {
  const words = (name: string, content: string) => text(name, content, { font: "SimHei", size: 20 });
  // "$8abc" still gives word 8 because `parseInt` stops at the first letter, "8" stays as it has
  // no dollar sign, and "$abc" contains no number, so its text becomes empty.
  const deep = box("", {}, [words("", "$8abc"), words("", "8"), words("", "$abc")]);
  const page = buildItem(box("", {}, [label("", {}, [words("title", "$8")]), deep]));
  translateUI(page);
  expect([page.children[0], ...page.children[1].children].map(({ text }) => text)).toEqual(["八", "八", "8", ""]);
});
