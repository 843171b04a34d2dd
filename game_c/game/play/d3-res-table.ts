/*
 * Lists the models, materials and the scene that the 3D cache can load, keyed by the names the
 * play code asks for. Small helpers turn lists of names into entries, so a model's key and its
 * path come from the same string, whereas a material's key can differ from its file.
 */
import type { ComponentClass } from "#engine/node";
import {
  materialPath,
  modelPath,
  SCENE_PATH,
  STAND_IN,
  STONE_NUMBERS,
  WORK_NAMES,
} from "../../assets/main/models/paths";
import type { D3Conf } from "../../framework/d3-cache";
import { GoodsMaskScript } from "./models/goods-mask-script";
import { PolishPainter } from "./models/polish-painter";
import { SawSpinner } from "./models/saw-spinner";
import { StoneScript } from "./models/stone-script";

const WORKS = [...WORK_NAMES, STAND_IN];
/** The face texture of each stone, from 1 to 9. */
const CUT_FACES = [1, 2, 3, 2, 3, 1, 3, 1, 2];

/**
 * Passing no script leaves the list empty, as for "paoguang". `pool` marks models that go back to
 * the cache for reuse instead of being destroyed with the scene.
 */
const sprites = (names: string[], pool: boolean, ...script: ComponentClass[]) =>
  Object.fromEntries(
    names.map((name) => [
      name,
      { url: modelPath(name), cache: true, pool, script, data: {}, type: "sprite3d" as const },
    ]),
  );

const material = (file: string) => ({ url: materialPath(file), cache: true, data: {}, type: "material" as const });

/**
 * Cut faces share files: ST4_JM has index 3 in CUT_FACES, whose value is 2, so it loads jiemian2.
 */
export const D3ResTable: D3Conf = {
  sprite3d: {
    ...sprites(WORKS, false, PolishPainter),
    ...sprites(
      WORKS.map((name) => `mask_${name}`),
      true,
      GoodsMaskScript,
    ),
    ...sprites(
      STONE_NUMBERS.map((number) => `ST${number}`),
      false,
      StoneScript,
    ),
    ...sprites(["juda", "juxiao"], true, SawSpinner),
    ...sprites(["paoguang"], true),
    ...sprites(["FxDiaoke", "FxWancheng"], false),
  },
  material: {
    ...Object.fromEntries(STONE_NUMBERS.map((number) => [`ST${number}`, material(`ST_base${number}`)])),
    ...Object.fromEntries(CUT_FACES.map((kind, index) => [`ST${index + 1}_JM`, material(`jiemian${kind}`)])),
    YS: material("YS_High"),
    white: material("white"),
    red: material("red"),
  },
  scene3d: { GameScene: { url: SCENE_PATH } },
};
