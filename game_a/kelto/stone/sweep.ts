// A highlight that sweeps across the stone from the upper left. The node "flow" marks its position.
import { Vec2 } from "#engine/math";
import { ease, stopTweens, tween } from "#engine/time";
import type { KeltoStone } from "./kelto-stone";

export const SWEEP_DURATION = 0.6;

/** From the stone's middle to the end of the sweep, in world space. */
const HALF_WAY = new Vec2(500, -500);

export function playSweep(stone: KeltoStone): void {
  const { maskNode } = stone;
  const flow = stone.flowSprite?.node;
  if (!flow || !maskNode) {
    stone.warn(`playSkinnedSweep ${flow ? "flow 不在 mask 下" : "缺 flowSprite"}`);
    return;
  }
  const middle = stone.node.worldPosition;
  const { x, y } = maskNode.toLocal(middle.plus(HALF_WAY));
  stopTweens(flow);
  flow.parent = maskNode;
  flow.worldPosition = middle.minus(HALF_WAY);
  flow.active = true;
  console.log("扫光开始", flow.worldPosition);
  const hide = () => Object.assign(flow, { active: false });
  tween(flow).to(SWEEP_DURATION, { x, y }, { easing: ease.sineInOut }).call(hide).start();
}

/** The highlight's position from -1 to 1; null while there is no sweep. */
export function sweepPlace({ flowSprite, node }: KeltoStone): number | null {
  if (!flowSprite?.node.active) return null;
  return HALF_WAY.dot(flowSprite.node.worldPosition.minus(node.worldPosition)) / HALF_WAY.dot(HALF_WAY);
}
