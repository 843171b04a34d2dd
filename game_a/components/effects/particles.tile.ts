/*
 * Shows 3D particles whose nodes act as if a pool handed them out and took them back. The buttons
 * flip a flag and emit the matching pool event on the comet or the fountain, and the components on
 * these groups or their children start and stop the emitters. No real pool is involved: the comet
 * merely jumps to a far place while it is returned.
 */
import { Vec3 } from "#engine/math";
import { Component, type Node } from "#engine/node";
import {
  Camera3D,
  type Effect,
  Environment,
  group,
  holder,
  Light,
  Material,
  mesh,
  Particles,
  Scene3D,
  SpaceView,
  shapes,
} from "#engine/space";
import { tile } from "#tools/tile";
import { UserNodeEvents } from "../user-node-events";
import { ParticleAutoPlay } from "./particle-auto-play";
import { ParticleTrailCtrl } from "./particle-trail-ctrl";
import { PlayParticles } from "./play-particles";

const NIGHT = "#10162a";
/**
 * This x must not be below the 1000 that `ParticleTrailCtrl` takes as the edge of the pool, or the
 * trail would begin out here.
 */
const POOL = { x: 2000, y: 0 };
const ROOM = new Environment({
  wall: "#1c2440",
  panels: [{ color: "#ffe2b8", power: 14, width: 5, height: 3, at: [-3, 5, 5] }],
});

// biome-ignore format: an effect reads best in few lines
const TAIL: Effect = { look: "point", blend: "add", colors: ["#ffd98a", "#ffb45a"], endColor: "#ff5a2a", capacity: 260,
  rate: 110, life: [0.7, 1.3], size: [0.08, 0.26], endSize: 0.2, speed: [0.1, 0.5], spread: 180, drag: 1 };
// biome-ignore format: an effect reads best in few lines
const FOUNTAIN: Effect = { look: "streak", blend: "add", colors: ["#7df2c0", "#c9ffe6"], endColor: "#1f8f6a", capacity: 300,
  rate: 160, life: [0.8, 1.2], size: 0.05, trail: 0.08, spread: 16, speed: [5, 6.5], gravity: 8 };
// biome-ignore format: an effect reads best in few lines
const FIREWORK: Effect = { look: "streak", blend: "add", colors: ["#ff7a8a", "#ffd34d", "#8ec5ff"], capacity: 160, delay: [0, 0.4],
  burst: 60, life: [0.7, 1.2], size: 0.05, trail: 0.1, spread: 180, speed: [2, 4], drag: 1.6, gravity: 2 };

/** Flies in a wide circle until it is returned to the pool. */
class Comet extends Component {
  isOut = true;
  #turn = 0;

  /**
   * The angle grows by 1.7 radians a second, so a round takes about 3.7 s. It also grows while the
   * comet is away, which therefore comes back at another point of its path. The height runs from
   * -0.8 to 2.6.
   */
  override update(dt: number): void {
    this.#turn += dt * 1.7;
    const place = new Vec3(1.5 * Math.cos(this.#turn), 0.9 + 1.7 * Math.sin(this.#turn), 0.8 * Math.sin(this.#turn));
    this.node.position = this.isOut ? place : POOL;
  }
}

export const pooled = tile("Scene components: 3D particles", { antialias: true }, ({ root, button }) => {
  const ball = mesh("ball", shapes.ball(0.24), new Material({ color: "#ffc23c", emissive: "#8a4a08", roughness: 0.2 }));
  // At 110 particles a second, each living 1.3 s at most, about 143 are alive together, well
  // within the capacity of 260.
  const tail = holder("tail", Particles, { effect: TAIL });
  tail.addComponent(ParticleTrailCtrl);
  const comet = group("comet", [ball, tail]);
  const flight = comet.addComponent(Comet);

  // `ParticleAutoPlay` sits on the group and finds the emitter among its children, so the pool
  // events must be emitted on the group.
  const fountain = group("fountain", [holder("water", Particles, { effect: FOUNTAIN })], { at: [0, -3, 0] });
  fountain.addComponent(ParticleAutoPlay);
  // The rockets have no pool component and stay dark until `PlayParticles` plays the whole scene.
  const rockets = [-1.2, 1.2].map((x) => holder("rocket", Particles, { effect: FIREWORK }, { at: [x, 3.4, -1] }));

  const scene = new Scene3D(
    { background: NIGHT, environment: ROOM, toneMapping: "filmic" },
    holder("eye", Camera3D, { fov: 50 }, { at: [0, 0.4, 9.5], lookAt: [0, 0.4, 0] }),
    holder("lamp", Light, { intensity: 2 }, { at: [-3, 5, 6], lookAt: [0, 0, 0] }),
    comet,
    fountain,
    ...rockets,
  );
  root.addComponent(SpaceView, { scene });

  const tell = (node: Node, isFetched: boolean) =>
    node.emit(isFetched ? UserNodeEvents.PoolFetch : UserNodeEvents.PoolReturn);
  const toggle = () => {
    // The event goes out before the next `update` moves the comet, so on a fetch it is still at x
    // = 2000. This is the case for which the trail waits. On a return the trail is cleared at
    // once, before the jump.
    flight.isOut = !flight.isOut;
    tell(comet, flight.isOut);
  };
  // It starts as false because `ParticleAutoPlay` doesn't play before the first fetch, unlike the
  // trail, which plays from its `start`.
  let isRunning = false;
  const toggleFountain = () => {
    isRunning = !isRunning;
    tell(fountain, isRunning);
  };
  root.on("touch-start", toggleFountain);
  button("Fountain", toggleFountain);
  button("Comet", toggle);
  button("All, once in two seconds", () => root.addComponent(PlayParticles, { interval: 2 }));
});
