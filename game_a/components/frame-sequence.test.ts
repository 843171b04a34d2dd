/*
 * Checks which frames FrameSequenceCmp shows, by calling its update directly with chosen time
 * steps instead of running a loop. Each case plays a four-frame animation and compares the digits
 * at the ends of the frame names.
 */
import { beforeEach, expect, test } from "vitest";
import { Frame, Sprite, type Texture } from "#engine/draw";
import { Node, Scene, scenes } from "#engine/node";
import { type FrameInfo, FrameSequenceCmp } from "./frame-sequence";

beforeEach(() => scenes.run(new Scene()));

const texture = { width: 8, height: 8, isValid: true } as Texture;
const atlas = [0, 1, 2, 3].map((index) => new Frame(texture, { name: `run_${index}` }));
const run: FrameInfo = { suffix: "run", frame: 4, mode: false, value: 1, loop: true };

function sequence(animation: Partial<FrameInfo>, defaultAnim = 0) {
  const node = scenes.current.addChild(new Node());
  const frame = node.addComponent(Sprite);
  const cmp = node.addComponent(FrameSequenceCmp, {
    frame,
    atlas,
    animations: [{ ...run, ...animation }],
    defaultAnim,
  });
  // One digit is enough only while the atlas has at most ten frames.
  return { cmp, shown: () => frame.frame?.name.slice(-1) ?? "-" };
}

// The first digit is the frame before any update. With 0.26 s steps and 0.1 s per frame, the first
// update advances two frames and keeps 0.06; the next has 0.32 and advances three, from 2 past the
// end to 1.
test.each<[string, Partial<FrameInfo>, number, string]>([
  ["each tick, looping", {}, 0.1, "0123012"],
  ["every third tick", { value: 3 }, 0.1, "0001112"],
  ["once, then it stays on the last", { loop: false }, 0.1, "0123333"],
  ["ten a second, the rest carried over", { mode: true, value: 10 }, 0.26, "02132"],
  ["no pace", { value: 0 }, 0.1, "0000000"],
  ["no pace in a second", { mode: true, value: -1 }, 0.1, "0000000"],
])("frames: %s", (_, animation, dt, expected) => {
  const { cmp, shown } = sequence(animation);
  const seen = [...expected].map((_, tick) => {
    if (tick > 0) cmp.update(dt);
    return shown();
  });
  expect(seen.join("")).toBe(expected);
});

test("without a default it rests until it is told to play", () => {
  const { cmp, shown } = sequence({}, -1);
  expect([cmp.enabled, shown()]).toEqual([false, "-"]);
  cmp.playAnim(0);
  cmp.update(0.1);
  expect([cmp.enabled, shown()]).toEqual([true, "1"]);
  // There is no animation 5, so this stops playback but leaves frame 1 on the sprite.
  cmp.playAnim(5);
  expect([cmp.enabled, shown()]).toEqual([false, "1"]);
});
