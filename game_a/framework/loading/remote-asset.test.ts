import { expect, test, vi } from "vitest";
import { ResLoader } from "./res-loader";

test.each([
  ["data:,note.txt?a.png", null, "note.txt?a.png"],
  ["data:,%7B%22gold%22:5%7D", { ext: ".json" }, { gold: 5 }],
  ["data:,ab", { ext: ".bin" }, new Uint8Array([97, 98]).buffer],
  ["data:,broken", { ext: ".json" }, null],
  ["data:image/png;base64,AAAA", { ext: ".png" }, null],
])("%s with %j is loaded as %j", async (url, options, expected) => {
  vi.spyOn(console, "error").mockImplementation(() => {});
  const loader = new ResLoader();
  const load = (done: (asset: unknown) => void) =>
    options ? loader.loadRemote(url, options, done) : loader.loadRemote(url, done);
  expect(await new Promise(load)).toEqual(expected);
});
