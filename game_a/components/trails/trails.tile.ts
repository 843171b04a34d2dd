/*
 * Shows three beads that pull silk ribbons through a 3D scene. In each bead `Flight` moves and
 * turns the node, and `TrailRender` lets the rows of the ribbon follow it. A touch gives the first
 * bead a goal in place of its own course until the finger is lifted, and the buttons stop or
 * restart all ribbons.
 */
import type { Touch } from "#engine/input";
import { toDegrees, Vec3 } from "#engine/math";
import { Component, type Node } from "#engine/node";
import {
  Camera3D,
  Environment,
  group,
  holder,
  Light,
  Material,
  mesh,
  Scene3D,
  SpaceView,
  shapes,
  type Tone,
} from "#engine/space";
import { tile } from "#tools/tile";
import { TrailManager } from "./trail-manager";
import { TrailRender } from "./trail-render";

const NIGHT = "#141a2c";
const ROOM = new Environment({
  wall: "#28304a",
  panels: [
    { color: "#fff1d6", power: 16, width: 5, height: 3, at: [-4, 6, 5] },
    { color: "#8fb8ff", power: 5, width: 2, height: 7, at: [6, 1, 3] },
  ],
});

/** A trail that becomes narrower and more transparent towards its end. */
const silk = (name: string, color: Tone) =>
  new Material({
    name,
    color,
    kind: "unlit",
    blend: "alpha",
    side: "both",
    depthWrite: false,
    glsl: {
      declare: "varying vec2 place;",
      placed: "place = uv;",
      color: `float across = abs(place.y * 2.0 - 1.0) / sqrt(1.0 - place.x);
        diffuseColor.rgb *= 0.7 + 0.6 * smoothstep(0.3, 0.95, across);
        diffuseColor.a *= (1.0 - place.x) * (1.0 - smoothstep(0.85, 1.0, across));`,
    },
  });

const BEADS = [
  { color: "#ffc23c", speed: 1, phase: 0 },
  { color: "#2fd695", speed: 0.8, phase: 2.1 },
  { color: "#ff5a5f", speed: 0.9, phase: 4.2 },
];

/** Follows the finger, or wanders randomly, and points in its direction of movement. */
class Flight extends Component {
  speed = 1;
  phase = 0;
  /** The finger's position. */
  goal: Vec3 | null = null;

  #seconds = 0;

  override onLoad(): void {
    // Starts on its course, so that the bead isn't first drawn in from elsewhere.
    this.node.position = this.#wander;
  }

  override update(dt: number): void {
    this.#seconds += dt;
    const { node } = this;
    // Without the limit, a frame longer than 1/9 second would carry the bead past its target.
    const next = node.position.lerp(this.goal ?? this.#wander, Math.min(1, dt * 9));
    const { x, y } = next.minus(node.position);
    // A bead that hardly moves keeps its angle, as so small a step gives no useful direction. The
    // 90 degrees turn the node's y axis into the movement, which leaves the ribbon's
    // cross-section, along x, at right angles to it.
    if (Math.hypot(x, y) > 0.001) node.angle = toDegrees(Math.atan2(y, x)) - 90;
    node.position = next;
  }

  /**
   * Depends only on time, speed and phase. As y swings at 0.71 of the rate of x, the course
   * doesn't close after one turn.
   */
  get #wander(): Vec3 {
    const turn = this.#seconds * this.speed * 1.5 + this.phase;
    return new Vec3(1.7 * Math.sin(turn), 3 * Math.sin(turn * 0.71 + this.phase), 0.6 * Math.cos(turn));
  }
}

function bead({ color, speed, phase }: (typeof BEADS)[number]): Node {
  const glaze = new Material({ color, roughness: 0.12, emissive: color }).set({ emissive: "#201008" });
  const node = group("bead", [mesh("ball", shapes.ball(0.24), glaze)]);
  node.addComponent(Flight, { speed, phase });
  // The colour in the material's name gives each bead a mesh of its own. With a common name, all
  // ribbons would use the first one's material.
  node.addComponent(TrailRender, {
    material: silk(`silk ${color}`, color),
    vertexs: [-0.2, 0.2].map((x) => ({ x, y: 0, z: x / 2 })),
    length: 48,
    lerpSpeed: 24,
  });
  return node;
}

export const trails = tile("Scene components: trails", { antialias: true }, ({ root, button }) => {
  const beads = BEADS.map(bead);
  const scene = new Scene3D(
    { background: NIGHT, environment: ROOM, toneMapping: "filmic" },
    holder("eye", Camera3D, { fov: 50 }, { at: [0, 0, 9], lookAt: [0, 0, 0] }),
    holder("lamp", Light, { intensity: 2 }, { at: [-3, 5, 6], lookAt: [0, 0, 0] }),
    holder("trails", TrailManager, { maxTrailCount: 8 }),
    ...beads,
  );
  const view = root.addComponent(SpaceView, { scene });
  const [led] = beads;
  const lead = ({ location }: Touch) => {
    const ray = view.rayThrough(location);
    // Follows the ray to the plane z = 0: from z = 9 with a direction of z = -0.9, that is -9 /
    // -0.9 = 10 times the direction.
    if (ray) led.getComponent(Flight)!.goal = ray.origin.plus(ray.direction.times(-ray.origin.z / ray.direction.z));
  };
  const letGo = () => {
    // The clock of the course has run on meanwhile, so the bead glides to where it would be by
    // now.
    led.getComponent(Flight)!.goal = null;
  };
  root.on("touch-start", lead);
  root.on("touch-move", lead);
  root.on("touch-end", letGo);
  root.on("touch-cancel", letGo);
  const all = () => beads.map((node) => node.getComponent(TrailRender)!);
  button("Stop", () => {
    for (const trail of all()) trail.stop();
  });
  button("Play", () => {
    // A ribbon that is still running also shrinks to its bead and starts anew.
    for (const trail of all()) trail.play();
  });
});
