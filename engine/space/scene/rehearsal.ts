import { Matrix4, type Object3D } from "three";
import type { Node } from "../../node";
import { Particles } from "../particles/particles";
import { Swarm } from "../particles/swarm";
import { Body } from "../things/body";
import type { Scene3D } from "./scene";

const waiting: Node[] = [];
const ANYWHERE = new Matrix4();

/**
 * Has the programs of a model and of its particles compiled ahead, so that no frame stalls when it first shows.
 * That happens under the lights of the next scene that is drawn, one model in each frame.
 */
export function rehearse(model: Node): void {
  if (!waiting.includes(model)) waiting.push(model);
}

/** All that the next waiting model could ever show. For the engine only. */
export function nextRehearsal(scene: Scene3D): Object3D[] {
  const model = waiting.shift();
  if (!model) return [];
  const swarms = model
    .getComponentsInChildren(Particles)
    .flatMap(({ effect }) => (effect ? Swarm.of(scene, effect) : []));
  return [...model.getComponentsInChildren(Body), ...swarms].flatMap((body) => body.prepare(ANYWHERE) ?? []);
}
