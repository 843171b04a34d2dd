import { Particles } from "#engine/draw";
import type { Node } from "#engine/node";
import { ease, scaled, stopTweens, tween } from "#engine/time";
import { type ComponentBase, Util } from "../../core";

const RUN_SECONDS = 0.26;
const FAR = 420;

/** The end of the fight: light behind the loser, confetti, and cheering passers-by on both sides. */
export function showTriumph({ rc }: ComponentBase): void {
  const rays = rc.get("raysNd");
  rays.active = true;
  rays.setScale(0.2);
  Util.lightTurnAct(rays);
  tween(rays).to(0.25, scaled(1.5), { easing: ease.backOut }).start();
  rc.get("confettiNd", Particles).play();
  gather(rc.get("fans1Nd"), -FAR);
  gather(rc.get("fans2Nd"), FAR);
  const knockout = rc.get("knockoutNd");
  knockout.active = true;
  knockout.setScale(0.3);
  tween(knockout).to(0.12, scaled(2.3), { easing: ease.backOut }).delay(0.1).to(0.14, { opacity: 0 }).start();
}

/** They run in from one side, then jump. */
function gather(fans: Node, from: number): void {
  const { x, y } = fans;
  fans.active = true;
  fans.x = x + from;
  stopTweens(fans);
  tween(fans).to(RUN_SECONDS, { x }, { easing: ease.quadOut }).start();
  tween(fans)
    .to(0.12, { y: y + 34 }, { easing: ease.quadOut })
    .to(0.12, { y }, { easing: ease.quadIn })
    .repeat(8)
    .start();
}
