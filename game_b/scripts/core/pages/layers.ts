import { Node, scenes } from "#engine/node";
import { LAYER, type Layer } from "../layer";

export type Layers = ReadonlyMap<Layer, Node>;

/** In design pixels. The height is that of the screen. */
const WIDTH = 750;

/** Creates the layers on top of the other nodes of the scene's canvas. Without a canvas there are none. */
export function makeLayers(): Layers {
  const canvas = canvasNode();
  if (!canvas) return new Map();
  const layers = new Map(Object.values(LAYER).map((name) => [name, new Node(name)]));
  const fit = () => {
    for (const layer of layers.values()) layer.setSize(WIDTH, canvas.height);
  };
  fit();
  canvas.on("size-changed", fit);
  for (const layer of layers.values()) canvas.addChild(layer);
  return layers;
}

/** The parent of dialogs and toasts that are shown above all layers. */
export function canvasNode(): Node | null {
  return scenes.current.getChildByName("Canvas");
}
