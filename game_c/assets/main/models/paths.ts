// Asset paths of the models, their materials and textures.
import { d3Dir } from "../../../game/names";

export const WORK_NAMES = [
  "shouzhuo",
  "jiezhi",
  "ruyi",
  "hulu",
  "baicai",
  "zhangfei",
  "guanyu",
  "liubei",
  "xianglu",
] as const;

export type WorkName = (typeof WORK_NAMES)[number];

/** Replaces a carving whose file can't be loaded. */
export const STAND_IN = "standIn";

export const STONE_NUMBERS = [1, 2, 3, 4, 5, 6, 7, 8, 9];

export const SCENE_PATH = `${d3Dir}GameScene.scene3d`;
export const modelPath = (name: string) => `${d3Dir}${name}.model`;
export const materialPath = (name: string) => `${d3Dir}Assets/Art/Material/${name}.material`;
export const texturePath = (name: string) => `${d3Dir}Assets/Art/Tex/${name}`;
export const shapePath = (name: string) => `d3/shapes/${name}`;
