import { expect, test, vi } from "vitest";
import { assets } from "#engine/assets";
import { box, PREFAB } from "#engine/layout";
import { ObjTextManager } from "..";
import { openScene } from "../test-ground";

test.each([
  ["nnn", "nnw", 2, [-1.5, -0.5, 0.5]],
  ["nnn", "nn", 2, [-0.5, 0.5]],
  ["n", "wn", 0, [-1, 2]],
  ["nn", "n?n", 1, [-0.5, 0.5]],
  ["n", "", 0, []],
])("from %j to %j, %d nodes stay", async (before, after, kept, places) => {
  vi.spyOn(console, "error").mockImplementation(() => {});
  const canvas = openScene("type", [PREFAB.at({ letter: box("letter") })]);
  await assets.load(PREFAB, "type://letter");
  ObjTextManager.instance.Regist("letter", "type", "n".charCodeAt(0), 1);
  ObjTextManager.instance.Regist("letter", "type", "w".charCodeAt(0), 3);
  const text = ObjTextManager.instance.createText(before, canvas);
  const [row] = text.rootObj.children;
  const old = [...row.children];
  text.text = after;
  expect(old.filter(({ isValid }) => isValid)).toHaveLength(kept);
  expect(row.children.map(({ x }) => x + row.x)).toEqual(places);
});
