import type { Node } from "#engine/node";
import { group, holder, rehearse as link, mesh, Particles, scatter, shapes } from "#engine/space";
import { pause } from "../motion";
import { POLISHED } from "./blade";
import { Block } from "./block";
import { chalk } from "./dashes";
import { LAYERS } from "./flash";
import { RED } from "./flaws";
import { CRUMBS, CURLS, GLINTS, HEAT, PEEL_SKIN, SPARKS } from "./shavings";

export const SPLINTER = { low: [0], top: [0.1] };

/**
 * Draws a sample of every material behind the wall, one after the other, and keeps it there. The first use of a
 * material can block a phone for a moment, which should happen now and not during play. Each sample waits until its
 * shaders have been linked, so that the menu isn't blocked either.
 */
export async function rehearse(scene: Node): Promise<void> {
  const backstage = scene.addChild(group("backstage", [], { at: [0, 1, 6], scale: 0.01 }));
  const painted = shapes.box().painted(0xffffff);
  const samples = [
    Block.make(SPLINTER, SPLINTER).node,
    chalk(1).node,
    mesh("peel", shapes.box(), PEEL_SKIN, { castsShadow: false, takesShadow: false }),
    mesh("blade", painted, POLISHED),
    mesh("flaws", painted, RED, { castsShadow: false }),
    ...LAYERS.map(({ shape, material }) => mesh("flash", shape, material)),
  ];
  await pause(backstage, 600);
  // All shaders are linked in parallel.
  const looks = [
    ...[SPARKS, HEAT, CURLS, CRUMBS, GLINTS].map((effect) => ({
      linked: link(holder("sample", Particles, { effect })),
      draw: () => scatter(backstage, effect, 1, [0, 0, 0]),
    })),
    ...samples.map((sample) => ({ linked: link(sample), draw: () => backstage.addChild(sample) })),
  ];
  for (const { linked, draw } of looks) {
    await linked;
    if (!backstage.isValid) return;
    draw();
    await pause(backstage, 50);
  }
  backstage.active = false;
}
