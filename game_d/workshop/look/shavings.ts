import { type Effect, Material, shapes } from "#engine/space";
import { BENCH_TOP, candy } from "../../assets/main/models";

/** Pale inside and brown outside, like an orange peel. */
export const PEEL_SKIN = candy({
  color: 0xffffff,
  vertexColors: false,
  roughness: 0.55,
  side: "both",
  emissive: 0x421a04,
  glsl: [{ color: "diffuseColor.rgb *= gl_FrontFacing ? vec3(0.95, 0.72, 0.44) : vec3(0.60, 0.25, 0.07);" }],
});

/** A short shaving, rolled into a loose cone with thin ends. */
const CURL = shapes.sheet(1, 28, (side, row) => {
  const [share, turns] = [row / 28, (1.7 * row) / 28];
  const width = 0.04 * Math.sqrt(Math.min(1, 5 * share + 0.1, 3 * (1 - share) + 0.05));
  const [angle, radius] = [turns * Math.PI * 2, 0.016 + 0.026 * turns];
  return [Math.cos(angle) * radius, Math.sin(angle) * radius, 0.012 * turns + (side - 0.5) * width];
});

/** Keep their spiral turned towards the player. */
const curls = {
  look: CURL,
  material: PEEL_SKIN,
  tilt: [50, 50, 180],
  spin: [30, 30, 420],
  gravity: 5.5,
  drag: 0.9,
} as const;

export const CURLS: Effect = {
  ...curls,
  capacity: 40,
  life: 1.7,
  size: [0.7, 1.5],
  direction: [0, 1, -0.45],
  spread: 75,
  speed: [1.4, 3.2],
};

/** A few large shavings that remain on the bench. */
export const KEEPSAKES: Effect = {
  ...curls,
  capacity: 14,
  life: 5,
  size: [1.2, 1.9],
  direction: [0, 0.6, 1],
  spread: 32,
  speed: [1.5, 2.2],
  floor: BENCH_TOP + 0.09,
};

export const CRUMBS: Effect = {
  look: shapes.ball(0.014, 4),
  material: candy({ roughness: 0.7, vertexColors: false }),
  colors: [0xe09a55, 0xffdca8, 0xcd7c31],
  capacity: 70,
  life: 0.9,
  size: [0.6, 1.4],
  direction: [0, 1, -0.5],
  spread: 80,
  speed: [1.2, 3.2],
  gravity: 5.5,
  drag: 0.9,
  spin: [400, 400, 400],
};

/** Larger, from small remains of wood that break off. */
export const CHIPS: Effect = {
  ...CRUMBS,
  colors: [0xb5651d, 0xcd7c31, 0xffdca8],
  size: [1.3, 2.8],
  direction: [0, 0.8, -1],
  spread: 60,
  speed: [0.8, 2.2],
};

/**
 * White, yellow and orange from inside to outside, or red. An additive glow wouldn't be visible on the bright wall.
 */
const ember = (isRed: 0 | 1) =>
  new Material({
    kind: "unlit",
    blend: "alpha",
    depthWrite: false,
    uniforms: { isRed },
    glsl: {
      declare: "varying vec3 inEmber;",
      declareVertex: "attribute float age;",
      placed: "inEmber = vec3(position.xy * 2.0, age);",
      color: /* glsl */ `
      float far = length(inEmber.xy);
      vec3 heat = mix(vec3(1.0, 0.97, 0.72), vec3(1.0, 0.6, 0.02), smoothstep(0.05, 0.36, far + 0.25 * inEmber.z));
      heat = mix(heat, vec3(1.0, 0.24, 0.0), smoothstep(0.36, 0.8, far));
      heat = mix(heat, vec3(0.95, 0.02, 0.03), isRed * smoothstep(0.0, 0.2, far));
      diffuseColor = vec4(heat, pow(1.0 - smoothstep(0.15, 1.0, far), 1.6));`,
    },
  });
const EMBER = ember(0);

/** They fly up and to the side, so that they don't hide the dashed line. */
export const SPARKS: Effect = {
  look: "streak",
  material: EMBER,
  capacity: 60,
  life: [0.16, 0.34],
  size: [0.055, 0.085],
  endSize: 0.3,
  trail: 0.05,
  direction: [0, 1, -0.35],
  spread: 88,
  speed: [2.2, 4.2],
  gravity: 3,
  drag: 1.5,
};

/** Where the head cuts into the blade. */
export const RED_SPARKS: Effect = {
  ...SPARKS,
  material: ember(1),
  size: [0.08, 0.13],
  life: [0.25, 0.45],
  direction: [0, 0.5, -1],
};

/** Warm light where the head touches the wood. */
export const HEAT: Effect = {
  look: "point",
  material: EMBER,
  capacity: 1,
  life: 0.12,
  size: [0.28, 0.38],
  endSize: 0.3,
};

/** Shown where something was completed. */
export const GLINTS: Effect = {
  look: shapes.extrude(
    Array.from({ length: 8 }, (_, corner) => {
      const [angle, radius] = [(corner * Math.PI) / 4, corner % 2 ? 0.3 : 1];
      return [Math.cos(angle) * radius, Math.sin(angle) * radius] as const;
    }),
    0.01,
  ),
  material: new Material({ kind: "unlit", side: "both", toneMapped: false }),
  colors: [0xffffff, 0xffd23c, 0xffb91f],
  capacity: 60,
  life: [0.35, 0.65],
  size: [0.035, 0.085],
  endSize: 0.5,
  direction: [0, 0.5, -1],
  spread: 90,
  speed: [0.4, 1.6],
  drag: 3,
  tilt: [0, 0, 20],
  spin: [0, 0, 120],
};
