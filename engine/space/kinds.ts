import { AssetKind, download, type Need } from "../assets";
import type { Node } from "../node";
import type { Scene3D } from "./scene/scene";
import type { Shape } from "./shape/shape";
import { shapeFromBytes } from "./shape/shape-file";
import type { Material } from "./surface/material";

/** Code that makes an asset. What it `needs` is loaded before, so it can take that with `assets.get`, or give up. */
export type Recipe<Asset> = (() => Asset) | { needs: Need[]; make(): Asset | null };

function madeByCode<Asset>() {
  return {
    needs: (recipe: Recipe<Asset>) => (typeof recipe === "function" ? [] : recipe.needs),
    make: (recipe: Recipe<Asset>) => (typeof recipe === "function" ? recipe() : recipe.make()),
  };
}

/** A tree of 3D nodes: the master, of which a game takes `clone`s. */
export const MODEL = new AssetKind<Node, Recipe<Node>>("model", {
  ...madeByCode<Node>(),
  release: (master) => master.destroy(),
});

/** A scene isn't cloned: the asset makes a new one at each call. */
export const SCENE_3D = new AssetKind<() => Scene3D, { needs: Need[]; create(): Scene3D }>("scene3d", {
  needs: ({ needs }) => needs,
  make: ({ create }) => create,
});

export const MATERIAL = new AssetKind<Material, Recipe<Material>>("material", madeByCode());

/** What `shapeToBytes` has written: a file that the build made for the bundle, or one imported with "?url". */
export const SHAPE = new AssetKind<Shape, { file: string } | { url: string }>("shape", {
  async make(entry, { bundle }) {
    const response = await download("url" in entry ? entry.url : bundle.urlOf(entry.file));
    return shapeFromBytes(await response.arrayBuffer());
  },
});
