import { Quat, Vec3 } from "#engine/math";
import type { Node } from "#engine/node";
import {
  type Effect,
  group,
  holder,
  mesh,
  Outline,
  type Pair,
  Particles,
  type Setting,
  shapes,
  type Triple,
} from "#engine/space";
import { SAW_DUST, SPARK_SHEAF, SPARKS } from "../effects";
import { glow, glowing } from "../glow";
import { SLANT } from "../stones/cuts";
import { BRASS, IRON, LACQUER, STEEL } from "../stuff";
import { blade, onBothSides } from "./blade";

/** Always faces the camera, and is drawn with a depth offset so that it doesn't intersect the stone. */
const EMBER = glowing(
  "float near = max(0., 1. - length(at)); light = vec3(1., .4, .08) * near * near * .85 + vec3(1., .9, .7) * pow(near, 12.) * 1.5;",
  {},
  `mvPosition = modelViewMatrix[3];
  mvPosition.xyz += vec3(position.xy * .085, 0.) - normalize(mvPosition.xyz) * .05;
  gl_Position = projectionMatrix * mvPosition;`,
);

/** Sparks that fly along the node's y axis. */
function sparks(name: string, setting: Setting, effect: Effect = SPARKS): Node {
  const parts = [
    holder("sparks", Particles, { effect }),
    holder("dust", Particles, { effect: SAW_DUST }),
    glow("ember", EMBER),
  ];
  return group(name, parts, { ...setting, active: false });
}

/** `parts` are modelled upright. The game rotates the saw by `held`, which is compensated here. */
function saw(name: string, held: Triple, parts: Node[]): Node {
  const frame = group("frame", parts);
  frame.rotation = Quat.fromEuler(new Vec3(...held))
    .inverse()
    .times(Quat.fromEuler(new Vec3(0, SLANT, 0)));
  return group(name, [frame]);
}

/** Gets dark towards the bottom of the picture, where buttons cover it. */
const GRIP = LACQUER.copy({
  glsl: {
    declare: "varying float vHeight;",
    placed: "vec4 onScreen = projectionMatrix * mvPosition; vHeight = onScreen.y / onScreen.w;",
    final: "outgoingLight *= smoothstep(-.8, -.62, vHeight);",
  },
});

/** A segment of a ring about x, between two angles. */
function arch(inner: number, outer: number, from: number, to: number, thickness: number) {
  const outline = new Outline().arc(0, 0, outer, from, to).arc(0, 0, inner, to, from).points(14);
  return shapes.extrude(outline, thickness, { bevel: 0.0012, bevelSteps: 2 }).creased(40).turned(0, 90, 0);
}

/**
 * The hand-held saw, which cuts from below. It looks the same from behind, since the game turns it round for the other
 * end of the stone.
 */
export function smallSaw(): Node {
  const fork = shapes.extrude(Outline.roundRect(0.011, 0.07, 0.0054).points(3), 0.003, {
    bevel: 0.0008,
    bevelSteps: 2,
  });
  const prongs = [-1, 1].map((side) => fork.turned(0, 90, 0).moved(side * 0.0085, -0.029, 0));
  const collar: Pair[] = [
    [0.012, -0.08],
    [0.0155, -0.077],
    [0.0155, -0.072],
    [0.013, -0.07],
    [0.013, -0.063],
    [0.011, -0.059],
    [0, -0.058],
  ];
  const grip: Pair[] = [
    [0, -0.42],
    [0.019, -0.4],
    [0.02, -0.22],
    [0.016, -0.14],
    [0.019, -0.1],
    [0.014, -0.078],
  ];
  return saw(
    "juxiao",
    [-90, 0, 0],
    [
      blade(0.052),
      mesh("guard", arch(0.043, 0.056, 205, 335, 0.011), IRON),
      mesh(
        "fork",
        shapes.fuse([...prongs, shapes.lathe(collar, { around: 24 }), arch(0.056, 0.0565, 204, 336, 0.012)]),
        BRASS,
      ),
      mesh("grip", shapes.lathe(grip, { around: 24, smooth: 3 }), GRIP),
      sparks("FXhuoxing1", { at: [0, 0.026, 0.046], turn: [118, -14, 0] }),
      sparks("FXhuoxing2", { at: [0, 0.026, -0.046], turn: [118, 166, 0] }),
    ],
  );
}

/** The big saw, which hangs from above. Its blade is so large that the axle is above the saw's origin. */
export function bigSaw(): Node {
  const rivets = [20, 55, 90, 125, 160].map((turn) =>
    onBothSides(shapes.ball(0.0026, 8).moved(0, 0.0085, 0))
      .moved(0, 0, 0.102)
      .turned(-turn, 0, 0),
  );
  const trim = [arch(0.118, 0.119, 7, 173, 0.019), arch(0.084, 0.085, 7, 173, 0.018)];
  const collar = shapes.cylinder(0.017, 0.012).moved(0, 0.125, 0);
  const head = [
    blade(0.11),
    mesh("hood", arch(0.086, 0.118, 8, 172, 0.017), IRON),
    mesh("trim", shapes.fuse([...trim, ...rivets, collar]), BRASS),
    mesh("ram", shapes.cylinder(0.011, 0.4).moved(0, 0.32, 0), STEEL),
    sparks("FXhuoxing", { at: [0, -0.088, 0.062], turn: [52, 24, 0] }, SPARK_SHEAF),
  ];
  return saw("juda", [90, 0, 0], [group("head", head, { at: [0, 0.022, 0] })]);
}
