import { AssetKind, download, type Need } from "../assets";
import type { Node } from "../node";
import type { Scene3D } from "./scene/scene";
import type { Shape } from "./shape/shape";
import { shapeFromBytes } from "./shape/shape-file";
import type { Material } from "./surface/material";

/**
 * A function that creates an asset. `needs` are loaded before, so it can use `assets.get`. It returns null if one of
 * them is missing.
 */
export type Recipe<Asset> = (() => Asset) | { needs: Need[]; make(): Asset | null };

function madeByCode<Asset>() {
  return {
    needs: (recipe: Recipe<Asset>) => (typeof recipe === "function" ? [] : recipe.needs),
    make: (recipe: Recipe<Asset>) => (typeof recipe === "function" ? recipe() : recipe.make()),
  };
}

/** A tree of 3D nodes. Games show clones of it. */
export const MODEL = new AssetKind<Node, Recipe<Node>>("model", {
  ...madeByCode<Node>(),
  release: (master) => master.destroy(),
});

/** Scenes can't be cloned. Therefore the asset is a function that creates a new scene. */
export const SCENE_3D = new AssetKind<() => Scene3D, { needs: Need[]; create(): Scene3D }>("scene3d", {
  needs: ({ needs }) => needs,
  make: ({ create }) => create,
});

export const MATERIAL = new AssetKind<Material, Recipe<Material>>("material", madeByCode());

/**
 * A file with the format of `shapeToBytes`: one that was generated for the bundle, or one that was imported with
 * "?url".
 */
export const SHAPE = new AssetKind<Shape, { file: string } | { url: string }>("shape", {
  async make(entry, { bundle }) {
    const response = await download("url" in entry ? entry.url : bundle.urlOf(entry.file));
    return shapeFromBytes(await response.arrayBuffer());
  },
});
