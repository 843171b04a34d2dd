import { type ParticleEffect, Particles } from "#engine/draw";
import { type ElementOptions, middle, particles, picture } from "#engine/layout";
import { type StageNode, timer } from "#engine/stage";
import { breathes } from "./motion";

const HAZE = "#ffb060";

export const glow = (name: string, options: ElementOptions & { tint?: string }) =>
  picture(name, "ui/glow.png", { tint: HAZE, blend: "add", ...options });

/** Lamplight that comes from outside the upper left corner. */
export const lampLight = (y: number) =>
  glow("lamp", { ...middle(70, y, 1500, 1700), tint: "#ff8424", alpha: 0.15, parts: [breathes(0.04, 5)] });

const DUST: ParticleEffect = {
  rate: 3,
  burst: 14,
  area: [750, 1100],
  life: [4, 8],
  speed: [4, 14],
  size: [6, 15],
  colors: ["#ffd8ab"],
  alphaOverLife: [0, 0.4, 0.3, 0],
  blend: "add",
};

export const dust = (y: number) => particles("dust", DUST, { x: 375, y, pictures: ["ui/glow.png"] });

const GLINT = { colors: ["#fff3cf", "#ffcf7a"], sizeOverLife: [0, 1, 0.6, 0], blend: "add" } as const;
const SPARKLE = ["ui/sparkle.png"];

/** Random glints over something valuable. */
export const glints = (x: number, y: number, w: number, h: number, rate: number) =>
  particles("glints", { ...GLINT, rate, area: [w, h], life: [0.6, 1], size: [24, 54] }, { x, y, pictures: SPARKLE });

/** Emits nothing until `throwSparks` is called. */
export const sparks = (x: number, y: number) =>
  particles(
    "sparks",
    { ...GLINT, life: [0.4, 0.8], speed: [160, 460], drag: 3.5, gravity: 160, size: [18, 44] },
    { x, y, pictures: SPARKLE, idle: true },
  );

/** Sparkles that fall from here, over this width, when `rain` is called. */
export const shower = (x: number, y: number, w: number) =>
  particles(
    "shower",
    {
      ...GLINT,
      area: [w, 60],
      life: [1.4, 2.6],
      speed: [200, 420],
      direction: -90,
      spread: 16,
      gravity: 240,
      size: [14, 40],
    },
    { x, y, pictures: SPARKLE, idle: true },
  );

export function throwSparks(emitter: StageNode, count: number): void {
  emitter.getScript(Particles)?.emit(count);
}

/** Lets a `shower` rain handfuls of sparkles, one after the other. */
export function rain(emitter: StageNode, handfuls: number): void {
  for (let index = 0; index < handfuls; index++) timer.after(220 * index, emitter, () => throwSparks(emitter, 9));
}
