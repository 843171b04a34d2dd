import { expect, it, vi } from "vitest";
import { MemoryStore } from "./storage";

/** The storage of a new page, which has code and variables of its own. */
async function openPage(store: MemoryStore, game = "game") {
  vi.resetModules();
  const { storage } = await import("./storage");
  storage.use(store);
  storage.claim(game);
  return storage;
}

it("lets only the newest page of a game write", async () => {
  const store = new MemoryStore({ gold: "1" });
  const older = await openPage(store);
  const newer = await openPage(store);
  const otherGame = await openPage(store, "other");
  expect([newer.set("gold", "9"), older.set("gold", "2"), older.remove("gold")]).toEqual([true, false, false]);
  expect([older.get("gold"), older.isOwn, otherGame.set("coins", "1")]).toEqual(["9", false, true]);

  const reloaded = await openPage(store);
  expect([newer.set("gold", "3"), reloaded.set("gold", "10")]).toEqual([false, true]);
});

it("locks nobody out if the owner can't be stored, or was deleted", async () => {
  const store = new MemoryStore();
  const older = await openPage(store);
  const { setItem } = store;
  store.setItem = () => {
    throw new Error("full");
  };
  vi.spyOn(console, "error").mockReturnValueOnce();
  const newer = await openPage(store);
  store.setItem = setItem;
  expect([newer.set("gold", "2"), newer.set("gold", "3")]).toEqual([true, true]);
  store.texts.clear();
  expect(older.set("gold", "4")).toBe(true);
});

it("keeps the text that was damaged first", async () => {
  const storage = await openPage(new MemoryStore());
  vi.spyOn(console, "error").mockReturnValue();
  for (const text of ["{torn", "[1]"]) {
    storage.set("record", text);
    expect(storage.getRecord("record")).toBeNull();
  }
  expect(storage.get("record_damaged")).toBe("{torn");
});
