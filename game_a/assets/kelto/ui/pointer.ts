import type { ParticleEffect } from "#engine/draw";
import { box, FILL, middle, particles, picture } from "#engine/layout";
import { ease } from "#engine/time";
import { component, timeline } from "#engine/ui";

const SIDE = 40;
/** Distance of the ring from the brush, so that it is visible even for the smallest brush. */
const AROUND = 7;

const pulse = timeline({
  size: [
    [0, { scale: 1.5 }],
    [0.14, { scale: 1 }, ease.cubicOut],
  ],
});

/** Its position is the middle of the brush. */
export const pointer = component("pointer", { controllers: { isDown: false }, transitions: { t0: pulse } }, [
  box("size", { ...middle(0, 0, SIDE, SIDE), alpha: 0.7, looks: { isDown: { on: { alpha: 1 } } }, glide: 0.1 }, [
    picture("", "kelto://shop/brush-ring", {
      x: -AROUND,
      y: -AROUND,
      w: SIDE + 2 * AROUND,
      h: SIDE + 2 * AROUND,
      follow: FILL,
    }),
  ]),
]);

const SPARKS: ParticleEffect = {
  rate: 16,
  most: 14,
  life: [0.25, 0.5],
  speed: [90, 240],
  drag: 4,
  size: [10, 20],
  colors: ["#ffe9b0", "#ffc86a"],
  sizeOverLife: [0.4, 1, 0.6, 0],
  blend: "add",
};

/** Particles below the finger while it is pressed. */
export const pressParticle = particles("particle", SPARKS, { pictures: ["resources://ui/sparkle"] });
