// Where the models and what they are made of lie in the bundle.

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

/** Takes the place of a work whose file can't be had. */
export const STAND_IN = "standIn";

export const STONE_NUMBERS = [1, 2, 3, 4, 5, 6, 7, 8, 9];

const FOLDER = "d3/models/";

export const SCENE_PATH = `${FOLDER}GameScene.scene3d`;
export const modelPath = (name: string) => `${FOLDER}${name}.model`;
export const materialPath = (name: string) => `${FOLDER}Assets/Art/Material/${name}.material`;
export const texturePath = (name: string) => `${FOLDER}Assets/Art/Tex/${name}`;
export const shapePath = (name: string) => `d3/shapes/${name}`;
