import { Component, type Node } from "#engine/node";
import { group, put, SpaceView } from "#engine/space";
import { ease, tween } from "#engine/time";
import { type TileGround, tile } from "#tools/tile";
import { GRIND_HEADS, SHAFT_HEIGHT } from "../../../levels/grind-heads";
import * as models from ".";
import { coinHeap } from "./coins";
import { wholeTarget } from "./targets";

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

/** In rows from the upper left, each turning on its own spot. */
function shelf(things: Node[], columns: number, top: number, rowHeight: number, scale: number): Node[] {
  return things.map((thing, index) => {
    const x = ((columns - 1) / 2 - (index % columns)) * (2.16 / columns);
    const spot = group("spot", [thing], { at: [x, top - Math.floor(index / columns) * rowHeight, 0], scale });
    return spot.addComponent(Turntable).node;
  });
}

const FLAT_ON = { middle: 0, aside: 0.3, above: 1.4 };

export const tools = tile("Heads and handles", OPTIONS, (ground) => {
  const heads = several(8, (index) => models.toolHead(index + 1));
  const handles = several(models.HANDLE_COUNT, models.handle);
  show(ground, FLAT_ON, ...shelf(heads, 4, 2.05, 0.58, 0.68), ...shelf(handles, 5, 1.05, 0.84, 0.58));
});

export const targets = tile("Targets, chests and gold", OPTIONS, (ground) => {
  const prizes = [...several(models.CHEST_COUNT, models.chest)];
  const things = several(models.TARGET_COUNT, wholeTarget);
  show(
    ground,
    FLAT_ON,
    ...shelf(things, 3, 1.95, 0.9, 0.42),
    ...shelf(prizes, 3, -1.4, 0, 0.38),
    ...shelf([coinHeap()], 1, -2.2, 0, 0.45),
  );
});

export const cuts = tile("Every target, cut", OPTIONS, (ground) => {
  const things = several(models.TARGET_COUNT, (skin) => put(models.swingTarget(skin), { turn: [0, -180, 0] }));
  const spots = shelf(things, 3, 1.7, 1.15, 0.4);
  for (const spot of spots) spot.getComponent(Turntable)!.enabled = false;
  show(ground, FLAT_ON, ...spots);
  for (const [type, label] of ["Across", "Upright", "Falling", "Rising"].entries())
    ground.button(label, () => {
      for (const thing of things) {
        for (const [index, cut] of thing.children.entries()) cut.active = index === type;
        const [first, second] = thing.children[type].children;
        const lean = [
          [-35, 0, 0],
          [0, -35, 0],
          [-25, 25, 0],
          [-25, -25, 0],
        ][type];
        put(first, { turn: [lean[0], lean[1], 0], at: [lean[1] / 120, -lean[0] / 120, 0] });
        put(second, { turn: [-lean[0], -lean[1], 0], at: [-lean[1] / 120, lean[0] / 120, 0] });
        for (const half of [first, second]) half.getComponent("Loose")!.enabled = false;
      }
    });
});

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
