/*
 * Tests the sound manager by listing what the engine plays after a short step of its loop. The
 * clips are declared in a bundle `shop`, each two seconds long, so a sound that was just started
 * is still heard one step later. Before each test, fresh settings and a manager for `shop` are
 * made; afterwards control returns to the default manager.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { assets } from "#engine/assets";
import { SOUND, sound } from "#engine/sound";
import { loop } from "#engine/time";
import { type AudioRow, CommonSaveData, ConfigTable, rowsById, Vq, VqAudioMgr } from "..";

const ROWS: AudioRow[] = [
  { id: 1, path: "day", type: 0 },
  { id: 2, path: "night", type: 0 },
  { id: 3, path: "coin", type: 1 },
  { id: 4, path: "saw", type: 2 },
  { id: 5, path: "late", type: 0 },
];
/**
 * Keys carry the folder that the manager puts before a path: `day` is requested as `audio/day`.
 */
const clips = ROWS.map(({ path }) => [`audio/${path}`, { file: "", seconds: 2 }]);
const table = new ConfigTable<AudioRow>("AudioConfig");
table.fill(rowsById(ROWS));

let audio: VqAudioMgr;

/**
 * The step also moves the clock past the default gap of 50 ms, so a sound can be requested again
 * after it. A sound that plays twice is listed twice.
 */
async function heard(): Promise<string> {
  await loop.step(0.1);
  return sound.playing
    .map((name) => name.slice("audio/".length))
    .sort()
    .join(" ");
}

beforeEach(() => {
  vi.spyOn(console, "error").mockImplementation(() => {});
  assets.declare({ made: null, bundles: { shop: async () => ({ default: [SOUND.at(Object.fromEntries(clips))] }) } });
  // Must precede `Create`, which applies these settings at once.
  Vq.settings = new CommonSaveData();
  // Becomes the default in the first test only. In later tests the next `Create` destroys it, and
  // the first one stays the default.
  VqAudioMgr.Create("resources");
  VqAudioMgr.Create("shop", table);
  audio = Vq.audio!;
});

afterEach(() => VqAudioMgr.Destroy());

test("only the last requested tune is played, and a failed one can be requested again", async () => {
  audio.play("day");
  audio.play("night");
  expect(await heard()).toBe("night");
  const failing = vi.spyOn(SOUND.maker, "make").mockRejectedValueOnce(new Error("offline"));
  audio.play("late");
  expect(await heard()).toBe("");
  failing.mockRestore();
  audio.play("late");
  expect(await heard()).toBe("late");
});

test("music that was requested while the volume was 0 starts when it is raised", async () => {
  audio.volumeMusic = 0;
  audio.play(1);
  expect([await heard(), Vq.settings.data.isMusicOn]).toEqual(["", false]);
  // Raising the volume flips the music switch, which starts the waiting request.
  audio.volumeMusic = 0.5;
  expect([await heard(), sound.music.volume]).toEqual(["day", 0.5]);
});

test("an effect is played once per interval, and at most five times simultaneously", async () => {
  audio.play("coin");
  await heard();
  audio.play("coin");
  audio.play("coin");
  // The first coin still sounds, the second starts, and the third comes 0 ms after it and is
  // ignored.
  expect(await heard()).toBe("coin coin");
  // A gap of 0 lets all nine requests through, so only the limit of simultaneous plays holds them
  // back.
  for (let i = 0; i < 9; i++) audio.play("coin", 0);
  expect((await heard()).split(" ")).toHaveLength(5);
});

test("a pause holds music and loops, even if they are still loading, and ends effects", async () => {
  audio.play("coin");
  await heard();
  audio.play("day");
  const saw = audio.play("saw");
  audio.pauseAll();
  expect(await heard()).toBe("");
  audio.resumeAll();
  expect(await heard()).toBe("day saw");
  saw?.node.destroy();
  expect(await heard()).toBe("day");
  VqAudioMgr.Destroy();
  expect([await heard(), Vq.audio?.bundle]).toEqual(["", "resources"]);
});
