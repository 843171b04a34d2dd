import { expect, test } from "vitest";
import { firstScreen, RANK } from "./first-screen";

/** Lets all callbacks of promises run. */
const settle = () => new Promise((done) => setTimeout(done));

test("after the first screen, two delayed downloads run at a time, in their order, and none beside what the player waits for", async () => {
  const started: string[] = [];
  const ends: Record<string, () => void> = {};
  const fetch = (name: string) => () => {
    started.push(name);
    return firstScreen.note(
      new Promise<void>((end) => {
        ends[name] = end;
      }),
    );
  };
  firstScreen.expect();
  firstScreen.after(fetch("music"), RANK.music);
  firstScreen.after(fetch("click"), RANK.sound);
  firstScreen.after(fetch("panel"));
  firstScreen.after(fetch("words"), RANK.speech);
  expect(started).toEqual([]);

  firstScreen.reached();
  expect(started).toEqual(["words", "panel"]);
  fetch("stones")();
  ends.words();
  ends.panel();
  await settle();
  expect(started).toEqual(["words", "panel", "stones"]);
  ends.stones();
  await settle();
  expect(started.slice(3)).toEqual(["click", "music"]);
});
