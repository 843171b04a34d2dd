import type { Node } from "#engine/node";
import { Material, mesh, shapes } from "#engine/space";
import { clouds } from "../noise";

const { cos, sin } = Math;

const [COLUMNS, ROWS] = [96, 116];
const [NEAR, FAR] = [1.2, -0.16];

/** Only the backs of its folds shine, and its edges are lost in the dark. */
const SATIN = new Material({
  color: "#040405",
  roughness: 0.36,
  blend: "alpha",
  fog: false,
  glsl: {
    declare: "varying vec2 vOnTable;",
    placed: "vOnTable = position.xz;",
    // Warm light must not turn black into brown.
    light: "reflectedLight.directSpecular *= vec3(.32, .39, .46); reflectedLight.indirectSpecular *= .55;",
    final: `diffuseColor.a = smoothstep(${FAR}, .4, vOnTable.y) * smoothstep(.75, .5, abs(vOnTable.x));`,
  },
});

function lift(x: number, z: number): number {
  const warp = 3.4 * clouds(x * 4, z * 4, 5, 3);
  const fold = (way: number, often: number) => (0.5 + 0.5 * sin((x * cos(way) + z * sin(way)) * often + warp)) ** 2;
  return 0.013 * fold(0.9, 28) + 0.007 * fold(-0.5, 39) + 0.0016 * fold(0.3, 95);
}

/** Its grid is finest in the middle, which a phone shows. */
const FOLDS = shapes.later(() =>
  shapes.sheet(COLUMNS, ROWS, (column, row) => {
    const [across, back] = [(2 * column) / COLUMNS - 1, row / ROWS];
    const [x, z] = [across * 0.3 + across ** 5 * 0.45, NEAR + (FAR - NEAR) * (back * 0.6 + back * back * 0.4)];
    return [x, lift(x, z), z];
  }),
);

/** Black satin on the table. It is drawn before all else that is see-through. */
export const cloth = (): Node => mesh("cloth", FOLDS, SATIN, { at: [0, -0.255, 0], order: -1 });
