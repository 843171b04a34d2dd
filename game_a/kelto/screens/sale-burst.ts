import { Particles } from "#engine/draw";
import { clamp, lerp, type Point } from "#engine/math";
import { type UiComponent, UiPackage, UiRoot } from "#engine/ui";
import { Vq } from "../../framework";
import { playVoice } from "../audio";

/** The name of the burst in the UI root. */
export const SALE = "sale";
/** A sale at this price gets the full burst. */
const GREAT_PRICE = 6000;
/** From these fractions of the full burst on, a chime or a whole phrase joins the sound of the coins. */
const CHIME_FROM = 0.35;
const PHRASE_FROM = 0.7;
const SECONDS = 1.7;

/** Light, sparks and coins where something is sold, in proportion to its price. `place` is in the space of the UI root. */
export function celebrateSale(place: Point, price: number): void {
  const root = UiRoot.current;
  const burst = root && (UiPackage.create("Kelto", "sale") as UiComponent | null);
  if (!burst) return;
  const force = Math.sqrt(clamp(price / GREAT_PRICE, 0, 1));
  burst.name = SALE;
  burst.setPosition(place.x, place.y);
  burst.node.setLayerDeep(root.node.layer);
  root.addChild(burst);
  const emit = (name: string, count: number, size?: number) =>
    burst
      .getChildByName(name)
      ?.node.getComponent(Particles)
      ?.emit(Math.round(count), size ? { size } : {});
  emit("beams", lerp(1, 3, force), lerp(260, 900, force));
  emit("coins", 46 * force ** 1.5);
  emit("glints", lerp(6, 60, force));
  void burst.delay(SECONDS, () => burst.destroy());

  if (force >= PHRASE_FROM) playVoice("reward");
  else if (force >= CHIME_FROM) playVoice("priceLeaps", { volume: force });
  if (force >= CHIME_FROM) Vq.vibrate(force >= PHRASE_FROM);
}
