/*
 * Saves a texture, destroys it and loads it again, with the image in local storage, in a host's
 * file, or in local storage after the file was refused.
 */
import { afterEach, expect, test, vi } from "vitest";
import { Texture } from "#engine/draw";
import { host, MemoryStore, page, storage } from "#engine/page";
import { SaveImage } from "./save-image";

/**
 * An opaque red pixel above a blue one, so that an image returned upside down would fail the
 * comparison.
 */
const BYTES = [255, 0, 0, 255, 0, 0, 255, 255];
const browser = host.id;

afterEach(() => {
  host.id = browser;
});

test.each([
  ["in local storage", browser, false, /^data:image\/png/],
  ["in a host's file", "WECHAT_GAME", false, /^1$/],
  ["in local storage, where the host's file is refused", "WECHAT_GAME", true, /^data:image\/png/],
] as const)("an image outlives its texture %s", async (_title, hostId, refuses, entry) => {
  vi.spyOn(console, "warn").mockImplementation(() => {});
  const files = new Map<string, string>();
  const system = {
    // Never throws, so the folder counts as present and the fake needs no `mkdirSync`.
    accessSync() {},
    writeFileSync(path: string, text: string) {
      if (refuses) throw new Error("full");
      files.set(path, text);
    },
    readFileSync: (path: string) => files.get(path),
    unlinkSync: (path: string) => files.delete(path),
  };
  page.setGlobal("wx", { env: { USER_DATA_PATH: "home" }, getFileSystemManager: () => system });
  host.id = hostId;
  storage.use(new MemoryStore());

  const texture = Texture.fromBytes(new Uint8Array(BYTES), 1, 2);
  expect(SaveImage.save("a/b", texture)).toBe(true);
  expect(storage.get("SaveImage::a/b")).toMatch(entry);
  const pixels = texture.readPixels();
  // Invalidates the cached texture, which forces `getImage` to decode the stored image.
  texture.destroy();
  // The second call comes while the first is still decoding, and must get the same texture.
  const [back, again] = await Promise.all([SaveImage.getImage("a/b"), SaveImage.getImage("a/b")]);
  expect([back?.readPixels(), again === back]).toEqual([pixels, true]);
  SaveImage.delete("a/b");
  expect([await SaveImage.getImage("a/b"), SaveImage.keys, files.size]).toEqual([null, [], 0]);
});
