import { Mask, Sprite } from "#engine/draw";
import { box, middle, part, partAt, picture } from "#engine/layout";
import { JADE_SIZE, KeltoJade } from "../../kelto/jade";

const whole = middle(JADE_SIZE / 2, JADE_SIZE / 2, JADE_SIZE, JADE_SIZE);

const jade = part(KeltoJade, {
  maskSprite: partAt("mask", Sprite),
  lightSprite: partAt("light", Sprite),
  outlineSprite: partAt("outline", Sprite),
});

/**
 * A finished carving. The stone from which it was cut is added to "mask", whose hard edge is covered by the outline.
 */
export const jadePrefab = box("jade", { ...middle(0, 0, JADE_SIZE, JADE_SIZE), parts: [jade] }, [
  picture("mask", null, { ...whole, parts: [part(Mask, { threshold: 0.5 })] }),
  picture("light", null, whole),
  picture("outline", null, whole),
]);
