import { Component, type Node } from "#engine/node";
import { group, put, SpaceView } from "#engine/space";
import { ease, tween } from "#engine/time";
import { type TileGround, tile } from "#tools/tile";
import { GRIND_HEADS, SHAFT_HEIGHT } from "../../../levels/grind-heads";
import * as models from ".";
import { coinHeap } from "./coins";
import { Loose } from "./targets/loose";

const OPTIONS = { antialias: true, background: "#e2f1ff" };

class Turntable extends Component {
  override update(dt: number): void {
    this.node.eulerY -= 30 * dt;
  }
}

const several = (count: number, make: (index: number) => Node) => Array.from({ length: count }, (_, at) => make(at));

function show({ root }: TileGround, lens: Partial<models.ShiftLens>, ...things: Node[]): Node {
  const scene = models.litScene(models.camera(lens), models.light(), ...things);
  root.addComponent(SpaceView, { scene });
  return scene;
}

/** Arranges the models in rows, starting at the upper left, each rotating. */
function shelf(things: Node[], columns: number, top: number, rowHeight: number, scale: number): Node[] {
  return things.map((thing, index) => {
    const x = ((columns - 1) / 2 - (index % columns)) * (2.16 / columns);
    const spot = group("spot", [thing], { at: [x, top - Math.floor(index / columns) * rowHeight, 0], scale });
    return spot.addComponent(Turntable).node;
  });
}

const FLAT_ON = { middle: 0, aside: 0.3, above: 1.4 };

export const heads = tile("Tool heads", OPTIONS, (ground) => {
  const things = several(8, (index) => models.toolHead(index + 1));
  show(ground, FLAT_ON, ...shelf(things, 2, 1.6, 1.05, 1.25));
});

export const handles = tile("Handles", OPTIONS, (ground) => {
  show(ground, FLAT_ON, ...shelf(several(models.HANDLE_COUNT, models.handle), 4, 2.2, 0.9, 0.66));
});

export const prizes = tile("Chests and gold", OPTIONS, (ground) => {
  show(
    ground,
    FLAT_ON,
    ...shelf([...several(models.CHEST_COUNT, models.chest), put(coinHeap(), { at: [0, -0.5, 0] })], 1, 1.95, 1.15, 0.8),
  );
});

/** Shows six whole targets. Each button shows them cut in one of the four ways. */
function targets(ground: TileGround, first: number): void {
  const things = several(6, (index) => put(models.swingTarget(first + index), { turn: [0, -180, 0] }));
  const spots = shelf(things, 2, 1.55, 1.55, 0.58);
  show(ground, FLAT_ON, ...spots);
  for (const [type, label] of ["Across", "Upright", "Falling", "Rising"].entries())
    ground.button(label, () => {
      for (const spot of spots) put(spot, { turn: [0, 0, 0] }).getComponent(Turntable)!.enabled = false;
      for (const { children } of things) for (const [index, cut] of children.entries()) part(cut, index === type);
    });
}

/** Shows each half shortly after it has started to fall. */
function part(cut: Node, active: boolean): void {
  cut.active = active;
  for (const half of cut.children) {
    const loose = half.getComponent(Loose)!;
    loose.enabled = false;
    models.bareCut(half);
    half.euler = loose.spin.times(0.4);
    half.setPosition(loose.spin.y / 300, -loose.spin.x / 300);
  }
}

export const firstTargets = tile("Targets 0 to 5", OPTIONS, (ground) => targets(ground, 0));
export const lastTargets = tile("Targets 6 to 11", OPTIONS, (ground) => targets(ground, 6));

export const workshop = tile("The room", OPTIONS, (ground) => {
  const machine = group("machine", [models.toolHead(8), models.carriage(4, 1, GRIND_HEADS[7].reach)], {
    at: [0, SHAFT_HEIGHT, 0],
  });
  const scene = show(ground, {}, models.room(), machine);
  let shown = machine;
  const bring = (thing: Node) => {
    shown.destroy();
    shown = scene.addChild(thing);
    Object.assign(scene.getComponentInChildren(models.ShiftLens)!, { aside: 0, zoom: 0.95 });
    return thing;
  };
  ground.button("Target", () => bring(put(models.swingTarget(0), { at: [0, 1, 1.5], turn: [0, -180, 0] })));
  ground.button("Win", () => bring(models.win()));
  ground.button("Chest", () => bring(put(models.chest(0), { at: [0, 0.35, 2] })));
  ground.button("Open", () => {
    const chest = bring(put(models.chest(2), { at: [0, 0.35, 2] }));
    const quickly = { easing: ease.circOut };
    tween(chest.getChildByName("top")!)
      .to(0.4, { eulerX: -90 }, quickly)
      .sequence(tween(chest).to(0.4, { eulerX: -40 }, quickly))
      .start();
  });
});
