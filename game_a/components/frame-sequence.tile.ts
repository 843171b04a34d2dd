/*
 * Draws the frames of a turning coin into one texture and plays them on three sprites, each
 * starting with a different animation. The buttons and touches control only the large coin in the
 * middle.
 */
import { Frame, Sprite, Texture } from "#engine/draw";
import { picture } from "#engine/layout";
import { clamp, Rect } from "#engine/math";
import { Node } from "#engine/node";
import { tile } from "#tools/tile";
import { type FrameInfo, FrameSequenceCmp } from "./frame-sequence";

const SIZE = 160;
const FRAMES = 12;

/** A bronze coin with a square hole, in the poses of half a turn. */
function coinFrames(): Frame[] {
  const bytes = new Uint8Array(4 * SIZE * FRAMES * SIZE);
  for (let index = 0; index < FRAMES; index++) {
    const turn = Math.cos((index / FRAMES) * Math.PI);
    // The lower limit keeps the coin visible edge-on, at index 6, where the cosine is 0.
    const width = Math.max(0.08, Math.abs(turn));
    for (let y = 0; y < SIZE; y++)
      for (let x = 0; x < SIZE; x++) {
        // Maps the pixel's centre back onto the unsqueezed coin: at width 0.5, a pixel 37 from the
        // middle lies on the edge, at 74.
        const [across, up] = [(x - SIZE / 2 + 0.5) / width, y - SIZE / 2 + 0.5];
        const [radius, hole] = [Math.hypot(across, up), Math.max(Math.abs(across), Math.abs(up))];
        const cover = clamp((74 - radius) * width, 0, 1) * clamp((hole - 20) * width, 0, 1);
        const rim = clamp(Math.max(radius - 62, 28 - hole) * width + 0.5, 0, 1);
        const light = (0.74 + 0.26 * rim) * (0.8 + 0.2 * turn - 0.0016 * (up + across * turn));
        // Light can exceed 1, and a byte array wraps instead of clamping, so red needs the limit;
        // 196 and 92 leave enough room. A row spans all frames, so frame 1 starts at byte 640.
        bytes.set(
          [255 * clamp(light, 0, 1), 196 * light, 92 * light, 255 * cover],
          4 * (y * SIZE * FRAMES + index * SIZE + x),
        );
      }
  }
  const texture = Texture.fromBytes(bytes, SIZE * FRAMES, SIZE);
  return Array.from(
    { length: FRAMES },
    (_, index) => new Frame(texture, { name: `coin_${index}`, rect: new Rect(index * SIZE, 0, SIZE, SIZE) }),
  );
}

export const sequences = tile("Scene components: frame sequences", async ({ root, add, button }) => {
  await add(picture("", "kelto://places/counter"));
  const atlas = coinFrames();
  const coin: FrameInfo = { suffix: "coin", frame: FRAMES, mode: true, value: 18, loop: true };
  // The order matches both defaultAnim and the buttons: 18 frames a second, 8 ticks per frame, and
  // a single pass.
  const animations = [coin, { ...coin, mode: false, value: 8 }, { ...coin, loop: false }];
  const sequence = [375, 130, 620].map((x, index) => {
    const node = root.addChild(new Node("coin"));
    node.setPosition(x, -740);
    const frame = node.addComponent(Sprite, { frame: atlas[0] });
    return node.addComponent(FrameSequenceCmp, { frame, atlas, animations, defaultAnim: index });
  })[0];
  sequence.node.setScale(2);
  // A finished single pass also disables the component, so the next touch starts the fast loop.
  sequence.node.on("touch-start", () => (sequence.enabled ? sequence.stop() : sequence.playAnim(0)));
  button("Fast", () => sequence.playAnim(0));
  button("Slow", () => sequence.playAnim(1));
  button("Once", () => sequence.playAnim(2));
  button("Stop", () => sequence.stop());
});
