import { Look, Particles } from "#engine/draw";
import type { Component, Node } from "#engine/node";

/**
 * An emitter of `#engine/space`. It is recognised by class name, so that pages without 3D don't download that module.
 */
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

/** Components of a node and all its descendants, including the 3D scenes shown there. */
export function partsIn(root: Node): Component[] {
  return [...root.walk()].flatMap(({ components }) => {
    const scenes = components.flatMap((part) => (part instanceof Look && part.shownTree) || []);
    return [...components, ...scenes.flatMap(partsIn)];
  });
}
