/*
 * Tests the three components that control 3D particles by stepping the loop by hand and counting
 * what is alive. `show` puts the things into a 3D scene inside the running scene, where
 * `PlayParticles` can find it through its `SpaceView`. The pool is played by the tests themselves,
 * which emit "fetch" and "return" on the nodes.
 */
import { beforeEach, expect, test } from "vitest";
import { Node, Scene, scenes } from "#engine/node";
import { type Effect, group, holder, Instances, Particles, Scene3D, SpaceView } from "#engine/space";
import { loop } from "#engine/time";
import { ParticleAutoPlay } from "./particle-auto-play";
import { ParticleTrailCtrl } from "./particle-trail-ctrl";
import { PlayParticles } from "./play-particles";

const TICK = 1 / 60;
const PUFF: Effect = { look: "point", life: 0.4, size: 1, burst: 3 };
/**
 * At 60 a second and 0.4 s of life, about 24 of these are alive once the stream is steady.
 */
const SMOKE: Effect = { look: "point", life: 0.4, size: 1, rate: 60 };

beforeEach(() => scenes.run(new Scene()));

function show(...things: Node[]): Scene3D {
  const scene = new Scene3D({}, ...things);
  scenes.current.addChild(new Node()).addComponent(SpaceView, { scene });
  return scene;
}

/** The number of particles that are alive. */
const flying = (scene: Scene3D) =>
  scene.air.getComponentsInChildren(Instances).reduce((sum, { count }) => sum + count, 0);

test("particles start and stop as a pool hands their node out", async () => {
  const emitters = [PUFF, SMOKE].map((effect) => holder("", Particles, { effect }));
  const bird = group("bird", emitters, { turn: [0, 0, 30] });
  bird.addComponent(ParticleAutoPlay);
  const scene = show(bird);
  await loop.step(0.2);
  // Nothing flies before the fetch, but the emitter has already taken over the 30 degrees of its
  // parent.
  expect([flying(scene), emitters[0].angle]).toEqual([0, 30]);
  bird.emit("fetch");
  await loop.step(0.3);
  // In 0.3 s the stream gives about 18 particles and the burst 3.
  expect(flying(scene)).toBeGreaterThan(15);
  bird.emit("return");
  // Stopping leaves living particles in the air, so the wait must be longer than their 0.4 s.
  await loop.step(0.5);
  expect(flying(scene)).toBe(0);
});

test("a particle trail waits until its parent has left the pool's place", async () => {
  const trail = holder("trail", Particles, { effect: SMOKE });
  trail.addComponent(ParticleTrailCtrl);
  const arrow = group("arrow", [trail]);
  const other = holder("other", Particles, { effect: SMOKE, playsOnEnable: true });
  const scene = show(arrow, other);
  await loop.step(0.3);
  const both = flying(scene);
  arrow.emit("return");
  await loop.step(TICK);
  // Both streams had about 18 particles each. The returned one must be cleared at once, since
  // stopping alone would leave the sum near 36 instead of about 19.
  expect(flying(scene)).toBeLessThan(both * 0.6);
  // The limit itself still counts as the pool: at 1000 the trail waits, at 999 it may start.
  arrow.x = 1000;
  arrow.emit("fetch");
  await loop.step(0.1);
  expect(trail.getComponent(Particles)!.isPlaying).toBe(false);
  arrow.x = 999;
  await loop.step(2 * TICK);
  expect(trail.getComponent(Particles)!.isPlaying).toBe(true);
});

test.each([
  ["again and again", { interval: 0.5 }, [0, 3, 3, 3]],
  ["once, after a second", { interval: 0.5, once: true }, [0, 0, 3, 0]],
])("all particles of the scene play: %s", async (_, settings, expected) => {
  const scene = show(holder("", Particles, { effect: PUFF }));
  scenes.current.addComponent(PlayParticles, settings);
  const seen: number[] = [];
  for (let step = 0; step < 4; step++) {
    // The counts are taken at 0.4, 0.9, 1.4 and 1.9 s. Plays at 0.5, 1 and 1.5 s give a fresh puff
    // to each of the last three, while the single play at 1 s shows in the third alone.
    await loop.step(step === 0 ? 0.4 : 0.5);
    seen.push(flying(scene));
  }
  expect(seen).toEqual(expected);
});
