import { Node, scenes } from "#engine/node";
import { LAYER, type Layer } from "../layer";
import { SecondTaps } from "./second-taps";

export type Layers = ReadonlyMap<Layer, Node>;

/** Design pixels; the height is that of the screen. */
const WIDTH = 750;

/** Makes the layers on top of what the running scene's canvas holds. A scene without one has none. */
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
  canvas.addComponent(SecondTaps);
  return layers;
}

/** Frame dialogs and toasts stand on it, above all layers. */
export function canvasNode(): Node | null {
  return scenes.current.getChildByName("Canvas");
}
