// Particle effects. Sizes and speeds are small, since a stone is only 0.17 long.
import { type Effect, Material, shapes } from "#engine/space";

/** A soft particle without the bright centre of the default one. */
const cloud = (strength: number) =>
  new Material({
    kind: "unlit",
    opacity: strength,
    depthWrite: false,
    depthTest: false,
    toneMapped: false,
    glsl: {
      declare: "varying vec3 puff;",
      declareVertex: "attribute float age;",
      placed: "puff = vec3(position.xy * 2., age);",
      color: /* glsl */ `
        float thick = smoothstep(1., 0., length(puff.xy));
        diffuseColor.rgb *= 1. + .45 * (puff.y - puff.x);
        diffuseColor.a *= thick * thick * smoothstep(0., .08, puff.z) * (1. - puff.z) * (1. - puff.z);`,
    },
  });

/**
 * The star grows from nothing to full size at half its age and shrinks again, as the sine divides
 * the distances; the lower limit of .01 avoids a division by zero at both ends. The square roots
 * make four points: (0.5, 0) still gives 0.29, while (0.5, 0.5) is below 0. Each max is needed
 * because pow is undefined for a negative base. The second term adds a round glow.
 */
const STAR = new Material({
  kind: "unlit",
  blend: "add",
  depthTest: false,
  toneMapped: false,
  glsl: {
    declare: "varying vec3 star;",
    declareVertex: "attribute float age;",
    placed: "star = vec3(position.xy * 2., age);",
    color: /* glsl */ `
      vec2 away = abs(star.xy) / max(.01, sin(star.z * PI));
      diffuseColor.a *= pow(max(0., 1. - sqrt(away.x) - sqrt(away.y)), .8) * 2.2 + .3 * pow(max(0., 1. - length(away) * 1.6), 2.);`,
  },
});

/**
 * Shearing and flattening make the ball uneven, so that its spin can be seen: the point (0, 0.5,
 * 0) moves to (0.25, 0.4, 0).
 */
const SPLINTER = shapes
  .ball(0.5, 4)
  .bent(({ position: { x, y, z } }) => [x + y * 0.5, y * 0.8 + z * 0.3, z * 0.6])
  .creased(1);
/**
 * Shared by the crumbs, the rubble and the jade chips, so a change here affects them together. The
 * const assertion keeps spin a triple, where a plain literal would widen to number[].
 */
const TUMBLING = { look: SPLINTER, spin: [700, 700, 700], gravity: 1.5, floor: -0.245 } as const;

/**
 * The burst fills the air at the start, as the rate alone would take long to do so. Later about 76
 * motes exist at a time, from a rate of 9 and a mean life of 8.5.
 */
export const MOTES: Effect = {
  look: "point",
  blend: "add",
  colors: ["#8a6c44", "#4a3822", "#2e2418"],
  fadeIn: 0.2,
  burst: 40,
  rate: 9,
  life: [6, 11],
  size: [0.0009, 0.0026],
  area: [0.42, 0.75, 0.5],
  spread: 180,
  speed: [0.001, 0.007],
  gravity: 0.0006,
};

/**
 * A rate of 560 and a mean life of 0.36 keep about 202 sparks alive; with the burst of 24 they fit
 * the capacity of 240. The two larger spark effects inherit whatever they don't override, such as
 * the colours and gravity.
 */
export const SPARKS: Effect = {
  look: "streak",
  blend: "add",
  colors: ["#ffe9b8", "#ffd27a"],
  endColor: "#ff4a0a",
  capacity: 240,
  burst: 24,
  rate: 560,
  life: [0.12, 0.6],
  size: [0.0008, 0.0022],
  endSize: 0.5,
  trail: 0.045,
  area: [0.003, 0.008, 0.008],
  spread: 34,
  speed: [0.12, 0.8],
  gravity: 0.9,
  drag: 1.6,
};

/** For the big saw, whose cut takes less than half a second. */
export const SPARK_SHEAF: Effect = {
  ...SPARKS,
  capacity: 380,
  burst: 70,
  rate: 850,
  life: [0.2, 0.9],
  size: [0.001, 0.003],
  trail: 0.06,
  spread: 42,
  speed: [0.15, 1],
};

/** When the saw breaks through the last of the crust. */
export const SPARK_BURST: Effect = { ...SPARK_SHEAF, area: [0.004, 0.08, 0.08], spread: 180, drag: 2.6 };

/**
 * The dust for cut stones spreads this object and so uses the same material instance: changing its
 * opacity changes both.
 */
export const SAW_DUST: Effect = {
  look: "point",
  material: cloud(0.3),
  colors: ["#b98a5c", "#8d7460"],
  capacity: 36,
  rate: 26,
  life: [0.6, 1.2],
  size: [0.015, 0.03],
  endSize: 3,
  spread: 60,
  speed: [0.04, 0.16],
  drag: 2,
};

/** Fine dust that hangs in the air after a stone was cut, or has hit the table. */
export const GRIT: Effect = {
  ...SAW_DUST,
  life: [0.5, 1.1],
  size: [0.04, 0.07],
  endSize: 2.2,
  area: [0.05, 0.05, 0.05],
  spread: 180,
  speed: [0.08, 0.3],
  drag: 3,
};

/**
 * The rubble takes over this material along with the tumbling, and replaces colours, sizes and
 * motion.
 */
export const CRUMBS: Effect = {
  ...TUMBLING,
  material: new Material({ roughness: 0.9 }),
  colors: ["#6b5a48", "#3d332b", "#9a9184"],
  life: [0.9, 1.8],
  size: [0.0015, 0.006],
  area: [0.01, 0.06, 0.06],
  spread: 180,
  speed: [0.04, 0.25],
};

/** Fragments of the stone from which the finished carving appears. */
export const RUBBLE: Effect = {
  ...CRUMBS,
  colors: ["#3a2e24", "#26201b", "#4d463c", "#1d4a34"],
  life: [0.7, 1.3],
  size: [0.008, 0.026],
  area: [0.11, 0.1, 0.03],
  direction: [0, 0.4, -0.2],
  spread: 130,
  speed: [0.2, 0.5],
};

/**
 * The faint green emission keeps chips from going black in shadow, and the low roughness gives
 * them highlights the crumbs lack.
 */
export const JADE_CHIPS: Effect = {
  ...TUMBLING,
  material: new Material({ roughness: 0.15, emissive: "#06301c" }),
  colors: ["#2fae72", "#8fd8ae", "#0f7a4c"],
  life: [0.7, 1.4],
  size: [0.002, 0.008],
  direction: [-0.3, 1, 0.5],
  spread: 75,
  speed: [0.12, 0.45],
};

/**
 * A depth of 0 in area starts the puffs in one plane. Their material ignores depth, so they also
 * cover what stands in front of them, which the stone dust derived from this relies on to hide the
 * exchange.
 */
export const CHALK_DUST: Effect = {
  look: "point",
  material: cloud(0.55),
  colors: ["#b8b8a4", "#8f9a88"],
  capacity: 40,
  life: [0.6, 1.1],
  size: [0.025, 0.055],
  endSize: 2.4,
  area: [0.02, 0.02, 0],
  spread: 180,
  speed: [0.03, 0.16],
  drag: 2.5,
};

/** Hides the moment in which the stone is replaced by the carving. */
export const STONE_DUST: Effect = {
  ...CHALK_DUST,
  material: cloud(0.5),
  colors: ["#9c9684", "#7d7a68", "#6b5a48"],
  life: [0.5, 1],
  size: [0.07, 0.11],
  endSize: 1.7,
  area: [0.12, 0.13, 0],
};

export const POWDER: Effect = {
  look: "point",
  colors: ["#dfe8d8", "#b6d6bc"],
  life: [0.3, 0.8],
  size: [0.0005, 0.0014],
  area: [0.008, 0.008, 0],
  spread: 180,
  speed: [0.02, 0.12],
  gravity: 0.35,
  drag: 2,
};

/**
 * No speed is set here, as the movement comes from the star material, which opens and closes with
 * age. It ignores depth, so a glint isn't swallowed by the surface it sits on.
 */
export const GLINTS: Effect = {
  look: "point",
  material: STAR,
  colors: ["#ffffff", "#d8ffe8"],
  life: [0.35, 0.6],
  size: [0.012, 0.026],
  area: [0.03, 0.03, 0],
};

/**
 * The burst of 6 is followed by about 27 more, from a rate of 9 over 3 seconds.
 */
export const TWINKLES: Effect = {
  ...GLINTS,
  colors: ["#fff4d8", "#ffffff"],
  burst: 6,
  rate: 9,
  seconds: 3,
  life: [0.5, 0.9],
  area: [0.11, 0.14, 0],
};

/**
 * Capacity equals burst, since the whole effect is released at once and has no rate. Weak gravity
 * and strong drag let the streaks slow down and hang, unlike the sparks of the saw.
 */
export const GOLD_BURST: Effect = {
  look: "streak",
  blend: "add",
  colors: ["#ffe9b0", "#ffcf7a"],
  endColor: "#ff8a2a",
  capacity: 140,
  burst: 140,
  life: [0.8, 2.2],
  size: [0.001, 0.003],
  trail: 0.06,
  spread: 180,
  speed: [0.15, 0.6],
  gravity: 0.06,
  drag: 2.6,
};
