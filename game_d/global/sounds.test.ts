import { expect, test, vi } from "vitest";
import { sound } from "#engine/sound";
import { Sound } from "./codes";
import { soundManage } from "./sounds";
import { state } from "./state";

test("no two snaps of the ground wood sound the same", () => {
  state.data.sound = true;
  const play = vi.spyOn(sound, "play").mockReturnValue(null!);
  for (let snap = 0; snap < 10; snap++) soundManage(Sound.grinding);
  const snaps = play.mock.calls.flatMap(([clip, options]) => (clip === "damo.mp3" ? [options!] : []));
  expect(new Set(snaps.map(({ speed, volume }) => `${speed} ${volume}`)).size).toBe(10);
  expect(snaps.every(({ offset }) => offset === 1.7)).toBe(true);
});
