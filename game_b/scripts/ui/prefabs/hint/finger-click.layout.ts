/*
 * Defines the finger and its endless tap. The clip computes the pose of hand and ripple from the
 * time alone, so it keeps no state, and the loop closes without a jump because the pose at 1.1
 * seconds equals the one at 0.
 */
import { at, box, part, picture } from "#engine/layout";
import type { Node } from "#engine/node";
import { ease } from "#engine/time";
import { Animation, type AnimationClip } from "#engine/widgets";
import { FingerClick } from "./finger-click";

const SECONDS = 1.1;
const [DOWN, UP] = [0.35, 0.6];
/** Position of the hand between two taps. */
const AWAY = { x: 20, y: -26 };

/**
 * Progress from `from` to `to`, limited to 0 and 1: `share(0.85, 0.6, 1.1)` is 0.5.
 */
const share = (time: number, from: number, to: number) => Math.min(1, Math.max(0, (time - from) / (to - from)));

const tap: AnimationClip = {
  name: "tap",
  seconds: SECONDS,
  loops: true,
  // The children are taken by position, so the ripple has to stay before the hand in the box
  // below.
  show({ children: [ripple, hand] }: Node, time) {
    // 1 is fully away and 0 is the touch. The value falls to 0 between 0.1 and 0.35 seconds, stays
    // there until 0.6 and is back at 1 at the end.
    const away = 1 - ease.quadIn(share(time, 0.1, DOWN)) + ease.sineInOut(share(time, UP, SECONDS));
    hand.setPosition(AWAY.x * away, AWAY.y * away);
    hand.setScale(0.93 + 0.07 * away);
    const spread = share(time, DOWN, SECONDS);
    ripple.setScale(0.25 + 0.75 * ease.quadOut(spread));
    ripple.opacity = time < DOWN ? 0 : 255 * (1 - spread);
  },
};

/** The anchor is at the tip of the finger. */
export const fingerClick = box(
  "FingerClick",
  { ...at(0, 0, 130, 140), parts: [part(FingerClick), part(Animation, { clips: [tap], playsOnEnable: true })] },
  [
    picture("ripple", "prefabs://ripple", at(0, 0)),
    picture("hand", "publicRes://hud/finger", { ...at(0, 0), pivot: [30 / 130, 10 / 140] }),
  ],
);
