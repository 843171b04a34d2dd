import { AssetKind, download, type Need } from "../assets";
import type { Node } from "../node";
import type { Shape } from "./shape/shape";
import { shapeFromBytes } from "./shape/shape-file";
import type { Material } from "./surface/material";

/** Code that makes an asset. What it `needs` is loaded before, so it can take that with `assets.get`. */
export type Recipe<Asset> = (() => Asset) | { needs: Need[]; make(): Asset };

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

export const MATERIAL = new AssetKind<Material, Recipe<Material>>("material", madeByCode());

/** What `shapeToBytes` has written: a file that the build made for the bundle, or one imported with "?url". */
export const SHAPE = new AssetKind<Shape, { file: string } | { url: string }>("shape", {
  async make(entry, { bundle }) {
    const response = await download("url" in entry ? entry.url : bundle.urlOf(entry.file));
    return shapeFromBytes(await response.arrayBuffer());
  },
});
