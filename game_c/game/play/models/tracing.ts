import { clone, type Node } from "#engine/node";
import { group } from "#engine/space";
import { ease, tween } from "#engine/time";
import { Fw } from "../../../framework";
import { GameEvent } from "../../names";

const RISES = { scaleZ: 2.4, scaleX: 1.08, scaleY: 1.08 };
const SECONDS = 1.4;

/** What an accepted mask leaves on the face: the work, which rises under the chisel and goes with the stone. */
export function tracingOf(mask: Node): Node {
  const relief = clone(mask.getChildByName("relief")!);
  const tracing = group("tracing", [relief]);
  tracing.position = mask.position;
  tween(relief).to(SECONDS, RISES, { easing: ease.quadIn }).start();
  Fw.once(GameEvent.StoneRemove, tracing, () => tracing.destroy());
  tracing.once("destroyed", () => Fw.offAllCaller(tracing));
  return tracing;
}
