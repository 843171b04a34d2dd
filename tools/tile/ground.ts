import { bundles } from "virtual:library";
import { assets } from "#engine/assets";
import { Canvas, loadLetters } from "#engine/draw";
import { buildNodes, type Element, needsOf } from "#engine/layout";
import { Node, Scene, scenes } from "#engine/node";
import { startEngine } from "#engine/start";
import { madeAddress } from "./owner";

export interface GroundOptions {
  /** The owner of the bundles, for example "game_a". By default the tile file's own game, or tools/gallery/assets. */
  owner?: string;
  /** Starts with an empty scene, for tiles that create their own stage or cameras. */
  bare?: boolean;
  background?: string;
  antialias?: boolean;
}

export interface Ground {
  /** Covers the page and is 750 wide. Its anchor is the top left corner, so y is negative inside it. */
  root: Node;
  /** The parent of `root`, whose anchor is the middle of the page. */
  canvas: Node;
  /** Loads the assets of a layout, and builds it inside `root`. */
  add(layout: Element): Promise<Node>;
}

let started: Promise<void> | undefined;

/** Starts the engine with a new scene, for a tile or a browser test. Options only count in the page's first call. */
export async function openGround(options: GroundOptions = {}): Promise<Ground> {
  started ??= start(options);
  await started;
  scenes.run(new Scene());
  const canvas = new Node("Canvas");
  const root = canvas.addChild(new Node("Tile"));
  if (!options.bare) {
    scenes.current.addChild(canvas).addComponent(Canvas);
    const fit = () => {
      root.setSize(canvas.width, canvas.height);
      root.setPosition(-canvas.width / 2, canvas.height / 2);
    };
    root.setAnchor(0, 1);
    canvas.on("size-changed", fit);
    fit();
  }
  const add = async (layout: Element) => {
    await Promise.all(needsOf(layout).map(({ kind, address }) => assets.load(kind, address)));
    return root.addChild(buildNodes(layout));
  };
  return { root, canvas, add };
}

async function start({ owner = "gallery", background = "#23262e", antialias, bare }: GroundOptions): Promise<void> {
  assets.declare({ bundles: bundles[owner], made: madeAddress(owner) });
  const container = document.body.appendChild(document.createElement("div"));
  container.style.cssText = "position: fixed; inset: 0";
  await loadLetters();
  await startEngine({ container, background, antialias, column: bare ? undefined : { width: 750, height: 1334 } });
}
