/*
 * Models the polishing tool from three outlines that are spun around one axis. They share one
 * unit, with the felt's end at the origin and the rest below it, and shrink together: 330 units at
 * 0.0004 make 0.132. Powder and glints start at the same spot as "p".
 */
import type { Node } from "#engine/node";
import { group, holder, Material, mesh, type Pair, Particles, shapes } from "#engine/space";
import { GLINTS, POWDER } from "../effects";
import { BRASS, LACQUER } from "../stuff";

const FELT = new Material({ color: "#d8cdb8", roughness: 1 });

const FELT_CONE: Pair[] = [
  [0, -38],
  [15, -37],
  [19, -31],
  [18.5, -18],
  [14, -7],
  [7, -1.5],
  [0, 0],
];
/**
 * Overlaps its neighbours by one unit, -37 against the felt's -38 and -75 against the grip's -74,
 * so that the joints have no gap.
 */
const NECK: Pair[] = [
  [13, -75],
  [16, -72],
  [16, -64],
  [13, -62],
  [12, -52],
  [6, -50],
  [6, -37],
];
const GRIP: Pair[] = [
  [0, -330],
  [20, -320],
  [22, -270],
  [18, -175],
  [21, -120],
  [19, -90],
  [14, -74],
];

/**
 * The finger holds it at the neck, so that the felt stays visible above the finger. The child "p" marks the tip,
 * slightly behind the origin.
 */
export function polisher(): Node {
  const parts = [
    mesh("felt", shapes.lathe(FELT_CONE, { around: 24, smooth: 3 }), FELT),
    mesh("neck", shapes.lathe(NECK, { around: 24 }), BRASS),
    mesh("grip", shapes.lathe(GRIP, { around: 24, smooth: 3 }), LACQUER.copy({ opacity: 1 })),
  ];
  const tip = [-0.006, 0.012, -0.002] as const;
  return group("paoguang", [
    group("p", [], { at: tip }),
    group("held", [
      group("tool", parts, { at: [tip[0] - 0.002, tip[1] + 0.003, 0], turn: [-14, 0, 30], scale: 0.0004 }),
    ]),
    holder("powder", Particles, { effect: POWDER }, { at: tip }),
    holder("glints", Particles, { effect: GLINTS }, { at: tip }),
  ]);
}
