/*
 * Builds four preview tiles in which stones, finished works, masks and tools turn slowly on a lit
 * 3D stage. Each tile hands its model names to one shared function, which loads and clones the
 * models, places them on a grid and returns them in the order of the names. The tiles with stones,
 * works and tools then use the returned models to open them, label them or start their effects.
 */
import { assets } from "#engine/assets";
import { middle, text } from "#engine/layout";
import { Component, clone, type Node } from "#engine/node";
import {
  BoxCollider,
  Camera3D,
  Collider,
  group,
  holder,
  Light,
  Material,
  Mesh,
  MODEL,
  mesh,
  Particles,
  put,
  Scene3D,
  type Setting,
  SpaceView,
  shapes,
} from "#engine/space";
import { type TileGround, tile } from "#tools/tile";
import { GoodsTable } from "../../../game/tables/goods-table";
import { modelPath, STONE_NUMBERS, WORK_NAMES } from "./paths";
import { ROOM } from "./room";
import { loosenPieces } from "./stones";
import { coverageOf } from "./works/coverage";

const OPTIONS = { antialias: true, background: "#1a1412" };
const COLLIDER = new Material({ kind: "unlit", color: "#38b6ff", opacity: 0.3, depthWrite: false, side: "both" });
const PROBE = new Material({ kind: "unlit", color: "#ffe14a" });

class Turntable extends Component {
  override update(dt: number): void {
    this.node.eulerY += 30 * dt;
  }
}

/** Makes probes and colliders visible: a probe as a needle in its ray's direction, a collider as a blue surface. */
function markOf(node: Node): Node | null {
  // Matches "p" and numbered copies such as "p (3)". The shift of 0.012 is half the needle's
  // length, so it starts at the probe's origin and points along its y axis.
  if (/^p( \(\d+\))?$/.test(node.name)) return mesh("mark", shapes.cylinder(0.0007, 0.024).moved(0, 0.012, 0), PROBE);
  const collider = node.getComponent(Collider);
  if (!collider) return null;
  // Other colliders borrow the shape of the mesh on the same node, so that node must have one. The
  // scale of 1.02 keeps the mark from coinciding with the surface.
  if (!(collider instanceof BoxCollider))
    return mesh("mark", node.getComponent(Mesh)!.shape!, COLLIDER, { scale: 1.02 });
  const { size, center } = collider;
  return mesh("mark", shapes.box(size.x, size.y, size.z).moved(center.x, center.y, center.z), COLLIDER);
}

/** Shows the models in rows of three, each rotating. */
async function show({ root, button }: TileGround, names: readonly string[], settings: Setting[] = [], scale = 1) {
  const masters = await Promise.all(names.map((name) => assets.load(MODEL, modelPath(name))));
  const models = masters.map((master, index) => put(clone(master!), settings[index] ?? {}));
  const spots = models.map((model, index) => {
    const at = [((index % 3) - 1) * 0.22, 0.3 - Math.floor(index / 3) * 0.3, 0] as const;
    // The spot carries position, scale and rotation, so the model inside keeps its own setting
    // while it turns.
    return group("spot", [model], { at, scale }).addComponent(Turntable).node;
  });
  const scene = new Scene3D(
    { environment: ROOM, environmentIntensity: 0.8, toneMapping: "filmic" },
    holder("eye", Camera3D, { focal: 2200 }, { at: [0, 0, 2] }),
    holder("lamp", Light, { color: "#ffd8ab", intensity: 5 }, { at: [-1, 1.6, 2], lookAt: [0, 0, 0] }),
    ...spots,
  );
  root.addComponent(SpaceView, { scene });

  // The walk is copied into an array first, because the loop adds marks to the same tree.
  const marks = [...scene.walk()].flatMap((node) => {
    const mark = markOf(node);
    return mark ? node.addChild(put(mark, { active: false })) : [];
  });
  button("Probes and colliders", () => {
    for (const mark of marks) mark.active = !mark.active;
  });
  return models;
}

export const stones = tile("Raw stones", OPTIONS, async (ground) => {
  const models = await show(
    ground,
    STONE_NUMBERS.map((number) => `ST${number}`),
  );
  ground.button("Open them", () => {
    for (const stone of models) {
      loosenPieces(stone);
      // These are the two pieces to the right of the big cut, so hiding them exposes its face.
      for (const piece of ["ST_A", "ST_C"]) stone.getChildByName(piece)!.active = false;
      stone.eulerY = -90;
    }
  });
});

export const works = tile("Works, and how much of their texture can be polished", OPTIONS, async (ground) => {
  const models = await show(ground, WORK_NAMES);
  for (const [index, work] of models.entries()) {
    const { texRate } = Object.values(GoodsTable).find(({ mesh }) => mesh === WORK_NAMES[index])!;
    const share = coverageOf(work.getComponent(Mesh)!.shape!);
    const words = `${Math.floor(share * 100)} %, needs ${Math.round(texRate * 100)}`;
    // The steps match the grid as the camera sees it: 0.22 * 2200 / 2 = 242 and 0.3 * 2200 / 2 =
    // 330. Index 5 gives x = 617 in the middle row.
    const [x, y] = [375 + ((index % 3) - 1) * 242, ground.root.height / 2 + 172 + (Math.floor(index / 3) - 1) * 330];
    const style = { font: "SimHei", size: 26, fill: share > texRate ? "#8ff0bd" : "#ff5a4a" };
    await ground.add(text("coverage", words, style, middle(x, y)));
  }
});

export const masks = tile("Masks", OPTIONS, async (ground) => {
  await show(
    ground,
    WORK_NAMES.map((name) => `mask_${name}`),
    [],
    2.6,
  );
});

export const tools = tile("Tools and effects", OPTIONS, async (ground) => {
  const settings: Setting[] = [{ turn: [-90, 0, 0] }, { turn: [90, 0, 0] }, { scale: 1.5 }];
  const models = await show(ground, ["juxiao", "juda", "paoguang", "FxDiaoke", "FxWancheng"], settings);
  ground.button("Sparks", () => {
    for (const model of models) {
      // Spark nodes are activated before the particles are played.
      for (const node of model.walk()) if (node.name.startsWith("FXhuoxing")) node.active = true;
      Particles.play(model);
    }
  });
});
