import type { ParticleEffect } from "#engine/draw";

/** Chips seen from above: they fly off, slide to a stop, and lie there for a moment. */
export const CHIPS: ParticleEffect = {
  most: 160,
  life: [0.5, 1.1],
  speed: [70, 380],
  spread: 200,
  gravity: 160,
  drag: 6,
  size: [4, 12],
  angle: [0, 360],
  spin: [-260, 260],
  sizeOverLife: [0.8, 1.25, 1, 0.9, 0.9, 0.8],
  alphaOverLife: [1, 1, 1, 1, 0],
};

export const DUST: ParticleEffect = {
  most: 50,
  life: [0.45, 0.9],
  speed: [20, 90],
  drag: 3,
  size: [34, 58],
  angle: [0, 360],
  spin: [-50, 50],
  colors: ["#f2d7a6", "#e6c79a", "#fff0d2"],
  sizeOverLife: [0.5, 1.1, 1.5],
  alphaOverLife: [0.5, 0.4, 0.16, 0],
};

/** Emitted where the tool uncovers green jade. */
export const GLINTS: ParticleEffect = {
  most: 30,
  life: [0.35, 0.7],
  speed: [15, 80],
  drag: 3,
  size: [18, 38],
  angle: [-8, 8],
  colors: ["#ffffff", "#c8ffd8", "#8df5ae"],
  sizeOverLife: [0.2, 1, 0.7, 0],
  blend: "add",
};

/** Light from a newly opened window over green jade. */
export const BLOOM: ParticleEffect = {
  most: 10,
  life: [0.6, 0.9],
  size: [130, 190],
  angle: [0, 360],
  spin: [-14, 14],
  colors: ["#2fe07c"],
  sizeOverLife: [0.5, 0.9, 1, 1.1, 1.15],
  alphaOverLife: [0, 0.3, 0.2, 0.08, 0],
  blend: "add",
};

/** Behind a stone whose skin falls off. Not blended additively: green added to the brown leather gives lime. */
export const HALO: ParticleEffect = {
  most: 4,
  carried: true,
  life: 1.7,
  size: [680, 780],
  angle: [0, 360],
  spin: [-12, 12],
  sizeOverLife: [0.45, 0.85, 0.97, 1.03, 1.07, 1.1],
  alphaOverLife: [0, 0.85, 0.7, 0.4, 0.14, 0],
};
