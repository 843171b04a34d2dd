import { toRadians } from "#engine/math";
import type { Node } from "#engine/node";
import { group, Material, mesh, type Pair, type Shape } from "#engine/space";
import { SLANT } from "../stones/cuts";

const { cos, hypot, max, sin, tan, PI } = Math;

/** The radius of the circle into which every stencil fits, and its thickness. */
const RADIUS = 0.0355;
const DEPTH = 0.012;
const PROBES = 20;
const PROBE_LEAD = 0.02;

/** Name of the node that an accepted stencil leaves on the face. Its children "p (0)", "p (1)" ... mark the outline. */
export const TRACING = "tracing";

const UNSEEN = new Material({ kind: "unlit", blend: "depth" });

/** Bright edges and dark hollows, to be visible even on pale jade. `face` is the opacity of what faces the player. */
const inked = (color: string, emissive: string, face: number) => () =>
  new Material({
    color,
    emissive,
    roughness: 0.55,
    opacity: 0.86,
    uniforms: { face },
    glsl: {
      declare: "varying float open;",
      declareVertex: "attribute vec3 stone;",
      placed: "open = stone.y;",
      final:
        "diffuseColor.a *= mix(1., face, pow(saturate(normal.z), 3.)); outgoingLight *= mix(.25, 1., open) * mix(.3, 1., smoothstep(.35, .95, dot(normal, nonPerturbedNormal) * normal.z));",
    },
  });

/** A soft shadow, slightly larger than the carving: the hollow that the chisel leaves around it. */
const HOLLOW = new Material({
  color: "#000000",
  roughness: 1,
  opacity: 0,
  depthWrite: false,
  glsl: {
    position: "transformed += objectNormal * .16;",
    final: "outgoingLight = vec3(0., .012, .008); diffuseColor.a *= smoothstep(.05, .75, normal.z);",
  },
});

/** An accepted stencil shows the jade below it. */
export const SEE_THROUGH = 0.3;

export const STENCIL_MATERIALS = {
  white: inked("#b9c6dc", "#8c9096", SEE_THROUGH),
  red: inked("#c01808", "#a00c04", 0.7),
};

/**
 * A flattened carving, with the same slant as the sawn face. Its probes are in front of its outermost points and face
 * -z.
 */
export function stencil(name: string, work: Shape): Node {
  const { center, size } = work.bounds;
  const positions = work.values("position");
  const spots = Array.from(
    { length: work.cornerCount },
    (_, at): Pair => [positions[at * 3] - center.x, positions[at * 3 + 1]],
  );
  const scale = RADIUS / spots.reduce((far, spot) => max(far, hypot(...spot)), 0);
  // The face is seen at an angle, so shapes are widened by this factor to look undistorted.
  const slant = toRadians(SLANT);
  const wide = scale / cos(slant);
  const setting = {
    at: [-center.x * wide, 0, 0.001 + (DEPTH / size.z) * (size.z / 2 - center.z)],
    scale: [wide, scale, DEPTH / size.z],
    castsShadow: false,
    takesShadow: false,
  } as const;
  // Depth is drawn first, so that hidden parts don't shine through.
  const layers = [
    Object.assign(mesh("hollow", work, HOLLOW, { ...setting, order: -1 }), { visible: false }),
    mesh("depth", work, UNSEEN, { ...setting, order: 1 }),
    mesh("ink", work, STENCIL_MATERIALS.red(), setting),
  ];

  const probes = Array.from({ length: PROBES }, (_, index) => {
    const reach = ([x, y]: Pair) => x * cos((index * 2 * PI) / PROBES) + y * sin((index * 2 * PI) / PROBES);
    const [x, y] = spots.reduce((best, spot) => (reach(spot) > reach(best) ? spot : best)).map((part) => part * scale);
    return group(`p (${index})`, [], { at: [x, y, PROBE_LEAD - x * tan(slant)], turn: [-90, 0, 0] });
  });
  return group(name, [group("relief", layers, { turn: [0, SLANT, 0] }), ...probes]);
}
