/*
 * Shows four lathe-turned things on a floor, which hop when they receive "clicked". A touch
 * reaches them through the Clicker on the camera's node, while one button emits the event directly
 * and another switches the Clicker off and on. The room's lights, fog and materials only affect
 * the look.
 */
import { Vec3 } from "#engine/math";
import type { Node } from "#engine/node";
import {
  BoxCollider,
  Camera3D,
  Environment,
  holder,
  Light,
  Material,
  mesh,
  type Pair,
  Scene3D,
  SpaceView,
  shapes,
} from "#engine/space";
import { ease, tween } from "#engine/time";
import { tile } from "#tools/tile";
import { openUi } from "../../ui/tile-ground";
import { Clicker } from "./clicker";

/**
 * Shared by the background and the fog, so that the far floor fades into the background without a
 * visible edge.
 */
const EVENING = "#2a1c1a";
const ROOM = new Environment({
  wall: "#2a201c",
  panels: [
    { color: "#ffe2b8", power: 15, width: 5, height: 3, at: [-4, 6, 4] },
    { color: "#a8ccff", power: 5, width: 2, height: 7, at: [6, 2, 2] },
  ],
});

/**
 * Pairs of radius and height, turned about the vertical axis. The vase and the cup end by going
 * back down inside, which makes them hollow.
 */
const GOURD: Pair[] = [
  [0, 0],
  [0.42, 0.06],
  [0.5, 0.38],
  [0.2, 0.72],
  [0.3, 0.95],
  [0.16, 1.16],
  [0.04, 1.22],
  [0.03, 1.4],
];
const VASE: Pair[] = [
  [0, 0],
  [0.26, 0],
  [0.46, 0.5],
  [0.14, 1.05],
  [0.24, 1.4],
  [0.16, 1.36],
  [0, 1],
];
const CUP: Pair[] = [
  [0, 0],
  [0.22, 0],
  [0.16, 0.14],
  [0.46, 0.5],
  [0.5, 0.82],
  [0.42, 0.8],
  [0, 0.3],
];

const THINGS: [profile: Pair[], color: string, x: number, z: number][] = [
  [GOURD, "#17a566", -0.9, -1.6],
  [VASE, "#d9432f", 0.9, -1.2],
  [CUP, "#f0b73a", -0.8, 0.9],
  [GOURD, "#8fe0c0", 0.8, 1.3],
];

function thing([profile, color, x, z]: (typeof THINGS)[number]): Node {
  const glaze = new Material({ color, roughness: 0.16, side: "both" });
  const node = mesh("thing", shapes.lathe(profile, { smooth: 8 }), glaze, { at: [x, 0, z] });
  // Stands on the floor and fits the tallest profile: 0.7 up and down from its centre covers
  // heights 0 to 1.4. The cup is only 0.82 high, so touches just above it count too.
  node.addComponent(BoxCollider, { size: new Vec3(1, 1.4, 1), center: new Vec3(0, 0.7, 0) });
  node.on("clicked", () => hop(node));
  return node;
}

function hop(node: Node): void {
  // Ignores clicks in the air, which would otherwise start further tweens on the same height and
  // angle.
  if (node.y > 0) return;
  tween(node).to(0.28, { y: 1.1 }, { easing: ease.quadOut }).to(0.28, { y: 0 }, { easing: ease.quadIn }).start();
  // Lasts as long as the rise and fall together, 0.28 + 0.28, and a full turn ends at the starting
  // angle.
  tween(node).by(0.56, { eulerY: 360 }).start();
}

export const clicks = tile(
  "Scene components: clicks on 3D things",
  { antialias: true },
  async ({ canvas, root, button }) => {
    await openUi(canvas);
    const things = THINGS.map(thing);
    const scene = new Scene3D(
      {
        background: EVENING,
        fog: { color: EVENING, near: 9, far: 17 },
        environment: ROOM,
        environmentIntensity: 0.8,
        toneMapping: "filmic",
      },
      holder("eye", Camera3D, { fov: 42 }, { at: [0, 6, 8.4], lookAt: [0, 1, 0] }),
      holder("lamp", Light, { intensity: 2.5, shadow: {} }, { at: [-3, 7, 4], lookAt: [0, 0, 0] }),
      mesh("floor", shapes.plane(40).turned(-90, 0, 0), new Material({ color: "#6a4632", roughness: 0.7 })),
      ...things,
    );
    const clicker = scene.camera!.node.addComponent(Clicker);
    root.addComponent(SpaceView, { scene });
    // Skips the ray, so the things hop even while the Clicker isn't touchable.
    button("All of them", () => {
      for (const node of things) node.emit("clicked");
    });
    button("Not touchable", () => {
      clicker.touchable = !clicker.touchable;
    });
  },
);
