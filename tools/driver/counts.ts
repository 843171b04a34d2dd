import { Emitter } from "#engine/events";
import { Node } from "#engine/node";
import { screenMeter } from "./frame-cost";

export interface Counts {
  nodes: number;
  listeners: number;
  textures: number;
}

const known = new WeakSet<Emitter>();
let emitters: WeakRef<Emitter>[] = [];

for (const name of ["on", "once"] as const) {
  const bind = Emitter.prototype[name];
  function noted(this: Emitter, ...binding: Parameters<Emitter["on"]>): void {
    if (!known.has(this)) emitters.push(new WeakRef(this));
    known.add(this);
    bind.apply(this, binding);
  }
  Object.assign(Emitter.prototype, { [name]: noted });
}

/** Emitters that are no longer used are counted until they are garbage-collected. */
export function counts(): Counts {
  emitters = emitters.filter((emitter) => emitter.deref());
  const listeners = emitters.reduce((sum, emitter) => sum + (emitter.deref()?.listenerCount ?? 0), 0);
  return { nodes: Node.count, listeners, textures: screenMeter()?.textureCount ?? 0 };
}
