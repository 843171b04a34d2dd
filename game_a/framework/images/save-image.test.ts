/*
 * Checks that `SaveImage` reports failure by its results where images can be neither drawn nor
 * decoded.
 */
import { expect, test, vi } from "vitest";
import { Texture } from "#engine/draw";
import { MemoryStore, storage } from "#engine/page";
import { SaveImage } from "./save-image";

test("without a canvas, saving and loading images fail, which is logged", async () => {
  const [warning, error] = (["warn", "error"] as const).map((level) => vi.spyOn(console, level).mockReturnValue());
  storage.use(new MemoryStore({ "SaveImage::old": "data:image/png;base64,AAAA" }));
  expect(SaveImage.save("new", Texture.fromBytes(new Uint8Array(4), 1, 1))).toBe(false);
  expect([await SaveImage.getImage("old"), await SaveImage.getImage("new")]).toEqual([null, null]);
  // One warning comes from encoding `new`, the other from decoding `old`. Loading `new` logs
  // nothing, since it was never stored.
  expect([warning.mock.calls.length, error.mock.calls]).toEqual([2, [[expect.stringContaining("save failed")]]]);
});
