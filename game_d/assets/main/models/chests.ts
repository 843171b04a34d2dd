import { Component, type Node } from "#engine/node";
import { type Effect, group, holder, mesh, mixTones, Outline, Particles, type Shape, shapes } from "#engine/space";
import { CANDY, GOLDEN } from "./candy";
import { coin } from "./coins";
import { CREAM, GOLD, INK, MINT, PINK, RED, SKY, VIOLET } from "./colors";
import { ball, bothSides, fused, hoop, plate, slab, star } from "./kit";

interface Design {
  width: number;
  color: number;
  lining: number;
  jewels: number[];
  coins: number;
}

/** Each chest is larger and richer than the one before. */
const DESIGNS: Design[] = [
  { width: 1.3, color: 0xa8551f, lining: 0x6e3410, jewels: [], coins: 18 },
  { width: 1.45, color: RED, lining: 0x9c1f2e, jewels: [SKY], coins: 21 },
  { width: 1.6, color: VIOLET, lining: 0x53309e, jewels: [MINT, PINK, SKY], coins: 24 },
];

// The bottom stands on the bench, and the lock is at the height of the key. The front is close enough to the origin for
// the chest to tilt without touching the bench.
const [FOOT, LOCK, RIM, FRONT, BACK, DOME] = [-0.69, -0.35, -0.02, -0.26, 0.36, 0.33];
const [DEPTH, MIDDLE] = [BACK - FRONT, (FRONT + BACK) / 2];

const jewel = (color: number, size: number) => shapes.ball(size, 6).creased(10).turned(90, 0, 0).painted(color);

function lock(): Shape[] {
  const shield = new Outline().to(-0.15, 0.17).to(0.15, 0.17).to(0.15, -0.02);
  shield.curveTo(0.14, -0.17, 0, -0.22).curveTo(-0.14, -0.17, -0.15, -0.02);
  const hole = new Outline().arc(0, 0.035, 0.062, -55, 235).to(-0.052, -0.115).to(0.052, -0.115);
  return [
    plate(GOLD, shield.points(), 0.1, 0.035),
    shapes.extrude(hole.points(), 0.02).moved(0, 0, -0.045).painted(INK),
  ].map((part) => part.moved(0, LOCK, FRONT - 0.03));
}

function box({ width, color, lining }: Design): Shape[] {
  const plank = (RIM - FOOT - 0.1) / 3;
  return [
    ...[0, 1, 2].map((row) =>
      slab(color, [width, plank + 0.02, DEPTH], 0.05, 0.03).moved(0, FOOT + 0.06 + (row + 0.5) * plank, MIDDLE),
    ),
    slab(GOLD, [width + 0.08, 0.11, DEPTH + 0.08], 0.05).moved(0, FOOT + 0.055, MIDDLE),
    slab(GOLD, [width + 0.08, 0.1, DEPTH + 0.08], 0.05).moved(0, RIM - 0.05, MIDDLE),
    shapes
      .box(width - 0.1, 0.02, DEPTH - 0.1)
      .moved(0, RIM - 0.005, MIDDLE)
      .painted(lining),
    ...bothSides((side) => [
      slab(GOLD, [0.15, RIM - FOOT - 0.04, DEPTH + 0.06], 0.04, 0.03).moved(
        side * width * 0.33,
        (RIM + FOOT) / 2,
        MIDDLE,
      ),
      ...[-0.22, -0.48].map((y) => ball(CREAM, 0.03, [side * width * 0.33, y, FRONT - 0.03])),
      hoop(GOLD, 0.1, 0.028, [side * (width / 2 + 0.04), LOCK, MIDDLE], [side * -12, 90, 0]),
    ]),
    ...lock(),
  ];
}

/** The origin is at the hinge; the front is towards +z. */
function lid({ width, color, lining, jewels }: Design): Shape[] {
  const vault = (tone: number, across: number, grown: number) => {
    const arch = new Outline().arc(0, 0, 1, 0, 180).points(8);
    const outline = arch.map(([x, y]) => [x * (DEPTH / 2 - 0.03 + grown), 0.04 + y * (DOME - 0.07 + grown)] as const);
    const bare = shapes.extrude(outline, across, { bevel: 0.03 }).creased(40);
    return bare.placed({ at: [0, 0, DEPTH / 2], turn: [0, 90, 0] }).painted(tone);
  };
  const onDome = (shape: Shape, x: number) => shape.placed({ at: [x, DOME * 0.66, DEPTH * 0.9], turn: [-38, 0, 0] });
  return [
    vault(color, width, 0),
    ...bothSides((side) => [vault(GOLD, 0.15, 0.025).moved(side * width * 0.33, 0, 0)]),
    slab(GOLD, [width + 0.08, 0.09, DEPTH + 0.08], 0.045).moved(0, 0.05, DEPTH / 2),
    shapes
      .box(width - 0.12, 0.02, DEPTH - 0.12)
      .moved(0, 0.01, DEPTH / 2)
      .painted(lining),
    plate(GOLD, star(0.12), 0.03, 0.012).placed({ at: [0, 0, DEPTH / 2], turn: [90, 0, 0] }),
    slab(GOLD, [0.17, 0.2, 0.07], 0.07, 0.03).moved(0, 0, DEPTH + 0.06),
    ...jewels.flatMap((tone, index) => {
      const [x, size] = [(index - (jewels.length - 1) / 2) * 0.27, index * 2 === jewels.length - 1 ? 0.1 : 0.065];
      return [jewel(tone, size).scaled(1, 1, 0.7), hoop(GOLD, size, 0.022, [0, 0, 0], [0, 0, 0])].map((part) =>
        onDome(part, x),
      );
    }),
  ];
}

/** The origin is the middle of the chest's opening. */
function gold({ width, coins, jewels }: Design): Shape[] {
  const one = coin(14).scaled(0.115);
  const columns = coins / 3;
  const pile = Array.from({ length: coins }, (_, index) => {
    const [across, row] = [((index % columns) / (columns - 1)) * 2 - 1, Math.floor(index / columns) - 1];
    const [x, wobble] = [across * (width / 2 - 0.19 - Math.abs(row) * 0.02), Math.sin(index * 12.9)];
    const y = 0.05 + (row === 0 ? 0.12 : 0.05) * (1 - across ** 2) + (index % 2) * 0.025;
    return one
      .turned(0, index * 41, 0)
      .placed({ at: [x, y, row * 0.14 + wobble * 0.03], turn: [row * 16 - 10, 0, wobble * 16 - across * 12] });
  });
  const bed = shapes.box(width - 0.12, 0.05, DEPTH - 0.12).painted(mixTones(GOLD, RED, 0.45));
  return [
    bed,
    ...pile,
    ...jewels.map((tone, index) => jewel(tone, 0.08).moved(0.32 - index * 0.31, 0.17 + (index % 2) * 0.05, -0.1)),
  ];
}

const COINS: Effect = {
  look: shapes.later(() => coin(14)),
  material: GOLDEN,
  capacity: 30,
  burst: 10,
  rate: 40,
  seconds: 0.45,
  life: [0.9, 1.2],
  size: [0.08, 0.12],
  area: [0.7, 0, 0.1],
  direction: [0, 1, -0.2],
  spread: 24,
  speed: [3.6, 5.6],
  gravity: 9,
  spin: [500, 300, 300],
};

const GLINTS: Effect = {
  look: "point",
  colors: [0xffd54a, 0xffb300],
  burst: 10,
  rate: 22,
  seconds: 1.6,
  life: [0.5, 0.9],
  size: [0.07, 0.16],
  endSize: 0.3,
  area: [1.1, 0.2, 0.3],
  spread: 35,
  speed: [0.4, 1.4],
};

/** The gold is low while the lid is closed, rises as it opens, and then bursts out once. */
class Treasure extends Component {
  #hasLeapt = false;

  override update(): void {
    const opened = -this.node.parent!.getChildByName("top")!.eulerX / 90;
    this.node.visible = opened > 0;
    this.node.scaleY = 0.4 + 0.7 * opened;
    if (this.#hasLeapt || opened < 0.8) return;
    this.#hasLeapt = true;
    Particles.play(this.node);
  }
}

const SHAPES = DESIGNS.map((design) => [box, lid, gold].map((part) => fused(() => part(design))));

export const CHEST_COUNT = DESIGNS.length;

/** Stands on the bench at y = 0.35. To open it, rotate its child "top" to -90 degrees about x. */
export function chest(index: number): Node {
  const [boxShape, lidShape, goldShape] = SHAPES[index];
  const treasure = mesh("gold", goldShape, GOLDEN, { at: [0, RIM, MIDDLE], castsShadow: false, takesShadow: false });
  for (const effect of [COINS, GLINTS]) treasure.addChild(holder("spray", Particles, { effect }, { at: [0, 0.1, 0] }));
  treasure.addComponent(Treasure).node.visible = false;
  return group(`chest${index}`, [
    mesh("box", boxShape, CANDY),
    mesh("top", lidShape, CANDY, { at: [0, RIM, BACK], turn: [0, 180, 0] }),
    treasure,
  ]);
}
