/*
 * Lets three animations of one object interrupt each other and checks where it comes to rest.
 */
import { expect, test } from "vitest";
import { loop } from "#engine/time";
import { UiComponent } from "#engine/ui";
import { dropIn, pickUp, putDown } from "./stone-motion";

test("a stone that is touched while it appears ends up opaque and at its position", async () => {
  // `dropIn` doesn't reset `shiftX`, so the 80 must be removed by the animations that follow.
  const gcom = Object.assign(new UiComponent(), { shiftX: 80 });
  dropIn({ gcom }, 3);
  pickUp(gcom);
  // 0.03 s is less than the 0.12 s of the lift, so `putDown` starts from a half-raised, still
  // partly transparent stone.
  await loop.step(0.03);
  putDown(gcom);
  await loop.step(1);
  expect([gcom.alpha, gcom.scaleX, gcom.shiftX, gcom.shiftY]).toEqual([1, 1, 0, 0]);
});
