import { Vec3 } from "../math";
import type { AnimationClip } from "./animation";

/** Keyframes of a node's position. */
export interface PositionTrack {
  /** In seconds, in ascending order. */
  times: readonly number[];
  /** x, y and z of the first keyframe, then of the second, and so on. */
  values: readonly number[];
}

/** Creates a clip that moves the node linearly between the keyframes. */
export function positionClip(name: string, positions: PositionTrack, loops = false): AnimationClip {
  const { times, values } = positions;
  const keyAt = (index: number) => new Vec3(...values.slice(3 * index, 3 * index + 3));
  return {
    name,
    loops,
    positions,
    seconds: times.at(-1) ?? 0,
    show(node, time) {
      if (times.length === 0) return;
      const next = times.findIndex((at) => at > time);
      if (next <= 0) node.position = keyAt(next < 0 ? times.length - 1 : 0);
      else
        node.position = keyAt(next - 1).lerp(keyAt(next), (time - times[next - 1]) / (times[next] - times[next - 1]));
    },
  };
}
