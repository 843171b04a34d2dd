/*
 * Shows cut stones and finished carvings side by side, to judge their materials under the
 * workshop's light. Each tile sets up a scene with table, then show builds a complete new set
 * before it replaces the old one. Stones and carvings both get their pattern from paint, and the
 * same seed with the same kind gives them matching insides. The seed also holds the stone's size.
 */
import { assets } from "#engine/assets";
import { PICTURE } from "#engine/draw";
import { clone, type Node } from "#engine/node";
import {
  Camera3D,
  group,
  holder,
  Light,
  type Material,
  Mesh,
  MODEL,
  put,
  Scene3D,
  type Setting,
  SpaceView,
  Texture3D,
} from "#engine/space";
import { seededRandom } from "#engine/time";
import { type TileGround, tile } from "#tools/tile";
import { d3TexDir } from "../../../game/names";
import { GRADE_LEVELS, gradeOf } from "./grades";
import { jadeFinish } from "./jade";
import { modelPath, STONE_NUMBERS, WORK_NAMES } from "./paths";
import { ROOM } from "./room";
import { loosenPieces } from "./stones";
import { Inside } from "./stones/inside";
import { KINDS, type Kind, TRACE } from "./stones/kinds";
import { reshape } from "./stones/reshape";
import { textureOf } from "./textures";

const OPTIONS = { antialias: true, background: "#1a1412" };
/**
 * Button labels for levels 1 to 5, so the index is the level minus 1. They are separate from the
 * colour records in grades.ts.
 */
const GRADES = ["豆种", "糯种", "冰种", "高冰种", "帝王绿"];
/**
 * Parts of the stone model that would cover or distract from the cut face. Each name must exist in
 * the model, or opened fails.
 */
const HIDDEN = ["ST_A", "ST_C", "xiao_jiemianB", "SThalfB", "ST_liefeng_a"];
/**
 * A single pixel, so every texture coordinate reads the same value and the carving looks evenly
 * polished.
 */
const POLISHED = new Texture3D(1, 1, Uint8Array.of(90, 90, 90, 255));

/** A scene with the workshop's light. Returns a node whose children can be replaced. */
function table({ root }: TileGround, lustre: number): Node {
  // Only this group is returned, so clearing it leaves camera and lamp alone. A lustre of 0 gives
  // the environment 0.7 and exposure 1; a lustre of 1 gives 1.15 and 1.2.
  const models = group("table", []);
  const scene = new Scene3D(
    { environment: ROOM, environmentIntensity: 0.7 + 0.45 * lustre, toneMapping: "filmic", exposure: 1 + 0.2 * lustre },
    holder("eye", Camera3D, { focal: 6500 }, { at: [0, 0, 5] }),
    holder("lamp", Light, { color: "#ffd8ab", intensity: 6 }, { at: [-0.24, 0.42, 0.42], lookAt: [0, 0, 0] }),
    models,
  );
  root.addComponent(SpaceView, { scene });
  return models;
}

/**
 * Each call needs its own clone, because the same stone number appears more than once in a scene
 * and a node can stand in only one place.
 */
const model = async (name: string) => clone((await assets.load(MODEL, modelPath(name)))!);

function paint(material: Material, seed: number, kind: Kind): Material {
  const { uniforms, pattern } = new Inside(seed, kind);
  return material.copy({ uniforms: { ...uniforms, pattern } });
}

async function gradePicture(level: number): Promise<Texture3D> {
  return textureOf((await assets.load(PICTURE, `${d3TexDir}Lv${level}.jpg`))!, { repeats: true });
}

/** A stone that was cut open. Level 0 has no jade. */
async function opened(number: number, seed: number, level: number, setting: Setting, traced = false): Promise<Node> {
  // The seed is the scale times 1e9: 1150000000 means a scale of 1.15. reshape gets the same two
  // numbers.
  const stone = put(await model(`ST${number}`), { ...setting, turn: [0, -90, 0], scale: seed / 1e9 });
  reshape(stone, seed, seed / 1e9);
  loosenPieces(stone);
  const face = stone.getChildByName("da_jiemianB")!.getComponent(Mesh)!;
  face.material = paint(face.material!, seed, KINDS[level]);
  // Level 0 has a kind but no picture or grade. Without this condition gradeOf(0) would fall back
  // to the first grade and give the plain stone its clearness.
  if (level > 0) face.material.set({ map: await gradePicture(level), uniforms: { clear: gradeOf(level).clear } });
  if (traced) {
    const overlay = stone.addChild(clone(face.node)).getComponent(Mesh)!;
    // The copy lies in the same plane as the face, and this small step towards the camera stops
    // the two from flickering. The turn by -90 degrees makes x point that way.
    overlay.node.x += 0.0004;
    overlay.material = paint(stone.getChildByPath("ST_C/SThalfC")!.getComponent(Mesh)!.material!, seed, TRACE);
  }
  for (const name of HIDDEN) stone.getChildByName(name)!.active = false;
  return stone;
}

/**
 * Depends on place and batch alone, so a tile shows the same stones each time it is opened, and a
 * new batch shows others. Place 2 in batch 21 starts the generator from 21035.
 */
const seedOf = (place: number, batch: number) => Math.round((1 + 0.3 * seededRandom(place * 7 + batch * 1001)()) * 1e9);

/** Twelve stones of the same grade, for comparing them. */
export const insides = tile("Insides of stones", OPTIONS, async (ground) => {
  const stones = table(ground, 0);
  let batch = 0;
  const show = async (level: number, traced = false) => {
    batch++;
    const all = Array.from({ length: 12 }, (_, place) => {
      // Three columns and four rows: place 4 is in the middle column of the second row, at x =
      // 0.012 and y = 0.09.
      const at = [((place % 3) - 1) * 0.185 + 0.012, 0.27 - Math.floor(place / 3) * 0.18, 0] as const;
      return opened(STONE_NUMBERS[place % 9], seedOf(place, batch), level, { at }, traced);
    });
    const next = await Promise.all(all);
    // The old stones stay visible until the new ones are loaded. Iterating over a reversed copy
    // keeps the loop from skipping nodes as the list shrinks.
    for (const stone of stones.children.toReversed()) stone.destroy();
    for (const stone of next) stones.addChild(stone);
  };
  await show(0);
  for (const level of GRADE_LEVELS) ground.button(GRADES[level - 1], () => show(level));
  ground.button("Traces", () => show(0, true));
});

/** Three stones of the same grade, and below each what was carved from it. */
export const carved = tile("Carvings and their stones", OPTIONS, async (ground) => {
  const models = table(ground, 1);
  let batch = 20;
  const show = async (level: number) => {
    batch++;
    const next: Node[] = [];
    for (let column = 0; column < 3; column++) {
      // One seed per column ties the carvings to the stone above them.
      const [seed, x] = [seedOf(column, batch), (column - 1) * 0.185];
      next.push(await opened(STONE_NUMBERS[column], seed, level, { at: [x + 0.012, 0.3, 0] }));
      for (let row = 0; row < 3; row++) {
        const work = put(await model(WORK_NAMES[row * 3 + column]), { at: [x, 0.13 - row * 0.19, 0], scale: 0.075 });
        const mesh = work.getComponent(Mesh)!;
        mesh.material = paint(mesh.material!.copy(jadeFinish(level)), seed, KINDS[level]);
        // Set after painting, since paint makes the material that is finally shown.
        mesh.material.set({ map: POLISHED, uniforms: { finished: POLISHED, face: await gradePicture(level) } });
        next.push(work);
      }
    }
    for (const each of models.children.toReversed()) each.destroy();
    for (const each of next) models.addChild(each);
  };
  await show(1);
  for (const level of GRADE_LEVELS.slice(1)) ground.button(GRADES[level - 1], () => show(level));
});
