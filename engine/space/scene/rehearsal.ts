import { Matrix4, type Object3D } from "three";
import type { Node } from "../../node";
import { Particles } from "../particles/particles";
import { Swarm } from "../particles/swarm";
import { Body } from "../things/body";
import type { Scene3D } from "./scene";

/** Models whose shaders must still be compiled, with the functions that are called when they are linked. */
const waiting = new Map<Node, (() => void)[]>();
const ANYWHERE = new Matrix4();

/**
 * Compiles the shaders of a model and its particles in advance, so that its first frame isn't delayed. The browser does
 * this in the background. It starts when the next 3D scene is drawn, with the lights of that scene, and with one model
 * per frame. Resolves when the model can be drawn without a delay.
 */
export function rehearse(model: Node): Promise<void> {
  return new Promise((done) => waiting.set(model, [...(waiting.get(model) ?? []), done]));
}

/** Returns everything that the next model can display. Only used inside `engine/space`. */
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
