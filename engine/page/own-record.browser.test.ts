import { beforeEach, expect, test, vi } from "vitest";
import { ownRecord } from "./own-record";
import { page } from "./page";
import { MemoryStore, storage } from "./storage";

const reload = vi.spyOn(page, "reload").mockReturnValue();
const end = vi.fn();
const store = new MemoryStore();
const lines = () => [...document.querySelectorAll("span")].map(({ textContent }) => textContent);

/** What happens in this page when a newer one is opened. */
function openElsewhere(): void {
  store.texts.set("game_owner", "another page");
  for (let written = 0; written < 3; written++) window.dispatchEvent(new StorageEvent("storage"));
}

// As in Chromium up to 89, which ignores the "signal" of a listener.
const { addEventListener } = window;
vi.spyOn(window, "addEventListener").mockImplementation((type, listener) => addEventListener(type, listener));

beforeEach(() => {
  vi.clearAllMocks();
  storage.offAll();
  document.body.replaceChildren();
  storage.use(store);
  ownRecord("game", end);
});

test("a visible page ends when the game is opened elsewhere, and goes on at a tap", () => {
  window.dispatchEvent(new StorageEvent("storage"));
  expect(end).not.toHaveBeenCalled();
  openElsewhere();
  expect([end.mock.calls.length, reload.mock.calls.length, lines().length]).toEqual([1, 0, 1]);
  document.querySelector("button")!.click();
  expect(reload).toHaveBeenCalledOnce();
});

test("a hidden page ends, and starts again when the player returns", () => {
  page.emit("hidden");
  openElsewhere();
  expect([end.mock.calls.length, reload.mock.calls.length, lines()]).toEqual([1, 0, []]);
  page.emit("shown");
  expect(reload).toHaveBeenCalled();
});

test("the player is told once that nothing can be stored, but not if only a copy is missing", () => {
  vi.spyOn(console, "error").mockReturnValue();
  vi.spyOn(store, "setItem").mockImplementation(() => {
    throw new Error("full");
  });
  storage.set("copy", "1", { isSpare: true });
  expect(lines()).toEqual([]);
  for (const text of ["1", "2"]) storage.set("gold", text);
  expect(lines()).toEqual(["无法保存进度，退出后会丢失"]);
});
