/*
 * Collects the scene, the materials and the models into lists keyed by asset path, which is how
 * the rest of the program asks for them. The models are built while this module loads, including
 * one stone for each entry of STONE_NUMBERS.
 */
import type { Contents } from "#engine/assets";
import { MATERIAL, MODEL, SCENE_3D } from "#engine/space";
import { materialPath, modelPath, SCENE_PATH, STONE_NUMBERS } from "./paths";
import { STONE_MATERIALS, stone } from "./stones";
import { carvingEffect, completionEffect } from "./tools/carving";
import { polisher } from "./tools/polisher";
import { bigSaw, smallSaw } from "./tools/saws";
import { WORK_MODELS } from "./works";
import { STENCIL_MATERIALS } from "./works/stencil";
import { WORKSHOP } from "./workshop";

/**
 * Keys are turned into paths after the objects were merged by name, so of two equal names the
 * later entry wins.
 */
const byPath = <Entry>(pathOf: (name: string) => string, byName: Record<string, Entry>) =>
  Object.fromEntries(Object.entries(byName).map(([name, entry]) => [pathOf(name), entry]));

/** All 3D contents of the bundle. */
export const MODELS: Contents[] = [
  SCENE_3D.at({ [SCENE_PATH]: WORKSHOP }),
  MATERIAL.at(byPath(materialPath, { ...STONE_MATERIALS, ...STENCIL_MATERIALS })),
  MODEL.at(
    byPath(modelPath, {
      ...Object.fromEntries(STONE_NUMBERS.map((number) => [`ST${number}`, stone(number)])),
      ...WORK_MODELS,
      juda: bigSaw,
      juxiao: smallSaw,
      paoguang: polisher,
      FxDiaoke: carvingEffect,
      FxWancheng: completionEffect,
    }),
  ),
];
