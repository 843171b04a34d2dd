/*
 * Runs `HostFiles` on a fake disk, a map from path to text in which a folder is an empty string.
 */
import { expect, test, vi } from "vitest";
import { host } from "#engine/page";
import { HostFiles } from "./host-files";

test("hosts with a file system store images as files, and errors are returned instead of thrown", () => {
  vi.spyOn(console, "warn").mockImplementation(() => {});
  const disk = new Map<string, string>();
  // Throws for a missing path, as `HostFiles` expects of a host; an empty text counts as present.
  const need = (path: string) => disk.get(path) ?? expect.unreachable(`no ${path}`);
  const system = {
    accessSync: need,
    readFileSync: need,
    mkdirSync: (path: string) => disk.set(path, ""),
    writeFileSync: vi.fn((path: string, text: string) => disk.set(path, text)),
    unlinkSync: (path: string) => need(path) && disk.delete(path),
  };
  vi.stubGlobal("wx", { env: { USER_DATA_PATH: "home" }, getFileSystemManager: () => system });
  // The host's object exists, but the host's id doesn't match yet.
  expect(HostFiles.open()).toBeNull();

  host.id = "WECHAT_GAME";
  const files = HostFiles.open()!;
  expect([files.write("a/b:c", "data"), files.read("a/b:c")]).toEqual([true, "data"]);
  expect([...disk.keys()]).toEqual(["home/SaveImage", "home/SaveImage/a%2Fb%3Ac.txt"]);

  files.remove("a/b:c");
  // The second removal finds no file, and its error must be swallowed.
  files.remove("a/b:c");
  system.writeFileSync.mockImplementation(() => expect.unreachable("full"));
  expect([files.write("a/b:c", "data"), files.read("a/b:c")]).toEqual([false, ""]);
});
