import { Look, Particles } from "#engine/draw";
import type { Component, Node } from "#engine/node";

/** An emitter of `#engine/space`. Its class is known by name, so that a page without 3D doesn't download any. */
export interface SpatialEmitter extends Component {
  readonly seconds: number;
  playsOnEnable: boolean;
  play(): void;
  stop(): void;
  clear(): void;
}

export const isSpatial = (part: Component): part is SpatialEmitter =>
  part.node.getComponent("SpatialParticles") === part;

export const isEmitter = (part: Component): part is Particles | SpatialEmitter =>
  part instanceof Particles || isSpatial(part);

/** Of a node and all below it, also in the 3D scenes that are shown there. */
export function partsIn(root: Node): Component[] {
  return [...root.walk()].flatMap(({ components }) => {
    const scenes = components.flatMap((part) => (part instanceof Look && part.shownTree) || []);
    return [...components, ...scenes.flatMap(partsIn)];
  });
}
