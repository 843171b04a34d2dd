import { Matrix4, type Object3D } from "three";
import type { Node } from "../../node";
import { Particles } from "../particles/particles";
import { Swarm } from "../particles/swarm";
import { Body } from "../things/body";
import type { Scene3D } from "./scene";

/** Models whose programs are still to be compiled, and whom to tell once they are linked. */
const waiting = new Map<Node, (() => void)[]>();
const ANYWHERE = new Matrix4();

/**
 * Has the programs of a model and of its particles compiled ahead, so that no frame stalls when it first shows.
 * That begins under the lights of the next scene that is drawn, with one model in each frame; the browser compiles
 * and links them while the game goes on. Done when the model can be drawn without a wait.
 */
export function rehearse(model: Node): Promise<void> {
  return new Promise((done) => waiting.set(model, [...(waiting.get(model) ?? []), done]));
}

/** All that the next waiting model could ever show. For the engine only. */
export function nextRehearsal(scene: Scene3D): { things: Object3D[]; done(): void } | null {
  const [next] = waiting;
  if (!next) return null;
  const [model, listeners] = next;
  waiting.delete(model);
  const swarms = model
    .getComponentsInChildren(Particles)
    .flatMap(({ effect }) => (effect ? Swarm.of(scene, effect) : []));
  const things = [...model.getComponentsInChildren(Body), ...swarms].flatMap((body) => body.prepare(ANYWHERE) ?? []);
  return { things, done: () => listeners.forEach((tell) => void tell()) };
}
