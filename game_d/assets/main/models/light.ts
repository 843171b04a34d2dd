import type { Node } from "#engine/node";
import { Environment, group, holder, Light, linear, Scene3D } from "#engine/space";

/** The environment map of a small photo studio, which creates the glossy highlights. */
const STUDIO = new Environment({
  floor: linear(0xf3cfa6, 0.78),
  wall: linear(0xb4daff, 0.78),
  ceiling: linear(0xd6ebff, 0.78),
  panels: [
    { color: [1, 1, 0.97], power: 9, width: 5, height: 4, at: [5, 6, -5] },
    { color: [1, 1, 0.97], power: 3, width: 1, height: 7, at: [-8, 1, -3] },
  ],
});

/** A scene with lighting settings but no lights. It has no tone mapping, which would make the colours pale. */
export function litScene(...children: Node[]): Scene3D {
  return new Scene3D({ environment: STUDIO, environmentIntensity: 0.62, shadows: "blurred" }, ...children);
}

/** For what shadows needn't fall on. Everything else is drawn into the shadow map too, whether it casts any or not. */
export const WITHOUT_SHADOW = { castsShadow: false, takesShadow: false };

/** The main light from the player's upper left, and ambient light from sky and floor. */
export function light(): Node {
  const area = { left: -3, right: 3, top: 2.8, bottom: -3 };
  const shadow = { size: 256, blur: 6, darkness: 0.6, normalBias: 0.015, near: 1, far: 14, area };
  return group("light", [
    holder("key", Light, { color: 0xfff3e2, intensity: 2.15, shadow }, { at: [2.8, 6, -5.4], lookAt: [0, 0.9, 0] }),
    holder("fill", Light, { kind: "sky", color: 0xdff0ff, ground: 0xffdfb8, intensity: 0.4 }),
  ]);
}
