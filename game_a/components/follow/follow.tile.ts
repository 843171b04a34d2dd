/*
 * Builds two scenes for trying the follower components by hand. In the first, several nodes copy
 * parts of a draggable dragon's transform, and a cord is stretched between the dragon and a fixed
 * knob. In the second, figures are drawn in order of height, a sign slants and a strip is widened.
 * Nodes are found by the names given in the layouts, so both have to change together.
 */
import { screen } from "#engine/draw";
import type { Touch } from "#engine/input";
import { box, middle, picture, text } from "#engine/layout";
import { clamp, toDegrees, Vec2 } from "#engine/math";
import { tween } from "#engine/time";
import { tile } from "#tools/tile";
import { CAPTION, ON_PAPER, sized } from "../../assets/pieces";
import { Vq } from "../../framework";
import { draggable } from "../draggable";
import { ComLength } from "./com-length";
import { noRotation } from "./no-rotation";
import { RemoteParent } from "./remote-parent";
import { Skew } from "./skew";
import { SyncMatrixCmp } from "./sync-matrix";
import { SyncPositionCmp } from "./sync-position";
import { UniformScaleCmp } from "./uniform-scale";
import { YSort } from "./y-sort";

const BAND = 200;
const RING = 320;

/**
 * The name is both the caption and the key for getChildByName. The caption is centred 24 below the
 * picture's edge: at size 130, 65 + 24 = 89 below the middle.
 */
const named = (name: string, url: string, x: number, y: number, size: number) =>
  box(name, { x, y }, [picture("", url, middle(0, 0, size)), text("", name, CAPTION, middle(0, size / 2 + 24))]);

const table = box("table", {}, [
  picture("", "kelto://places/counter"),
  box("cord", { x: 375, y: 240 }, [picture("", "kelto://shop/band", { x: 0, y: -14, w: BAND, h: 28 })]),
  picture("knob", "resources://ui/knob", middle(375, 240, 92)),
  picture("SyncMatrixCmp", "resources://ui/glow", middle(0, 0, 640)),
  named("RemoteParent", "resources://gold", 130, 1120, 130),
  named("SyncPositionCmp", "resources://diamond", 0, 0, 110),
  box("dragon", { ...middle(375, 780, RING, RING) }, [
    picture("", "kelto://res/加工/long_ui", middle(RING / 2, RING / 2, RING)),
    named("noRotation", "kelto://shop/pendant", 320, 60, 110),
  ]),
]);

export const followers = tile("Scene components: followers", async ({ add, button }) => {
  const scene = await add(table);
  const [dragon, cord, knob] = ["dragon", "cord", "knob"].map((name) => scene.getChildByName(name)!);
  const follower = (name: string) => scene.getChildByName(name)!;

  // The relative transform is recorded now, so the gold keeps its place. As the offset is in world
  // space, the gold turns and grows on its own spot instead of circling the dragon.
  follower("RemoteParent").addComponent(RemoteParent).sync(dragon, true, true, true);
  SyncMatrixCmp.AddSync(follower("SyncMatrixCmp"), dragon);
  SyncPositionCmp.AddSync(follower("SyncPositionCmp"), dragon, { x: 230, y: -340 });
  dragon.getChildByName("noRotation")!.addComponent(noRotation);
  const length = cord.addComponent(ComLength, { baseLength: BAND, scalarTarget: cord });
  length.schedule(() => {
    const way = Vec2.from(dragon).minus(knob);
    // The cord ends inside the dragon's ring: at a distance of 540 and scale 1 its length is 540 -
    // 128 = 412, at scale 1.4 it is 360.8. Only scaleX is read, so the scale has to stay uniform.
    length.setLength(way.length - 0.4 * RING * dragon.scaleX);
    cord.angle = toDegrees(Math.atan2(way.y, way.x));
  });

  draggable(dragon);
  button("Turn", () => tween(dragon).by(1, { angle: 120 }).start());
  button("Grow", () => tween(dragon).to(0.5, { scaleX: 1.4, scaleY: 1.4 }).start());
  button("Shrink", () => tween(dragon).to(0.5, { scaleX: 0.7, scaleY: 0.7 }).start());
});

/**
 * Listed from far to near, because YSort records the starting positions without sorting and first
 * sorts after a figure has moved.
 */
const FIGURES: [url: string, x: number, y: number, size: number][] = [
  ["kelto://res/加工/fo_ui", 210, 760, 300],
  ["kelto://res/加工/guanyin_ui", 520, 800, 300],
  ["kelto://res/加工/hulu_ui", 360, 900, 260],
  ["resources://ui/chest", 200, 1020, 260],
  ["kelto://shop/stone", 540, 1060, 260],
];

/** The anchor is at its feet, so that its y position shows how near it is. */
const figure = ([url, x, y, size]: (typeof FIGURES)[number]) => picture("", url, { x, y, w: size, pivot: [0.5, 0.9] });

const shelf = box("shelf", {}, [
  picture("", "kelto://places/counter"),
  picture("strip", "resources://ui/strip", middle(375, 1240)),
  box("figures", {}, FIGURES.map(figure)),
  box("sign", { x: 375, y: 320 }, [
    picture("", "resources://ui/card", middle(0, 0, 420, 200)),
    text("", "Skew", sized(ON_PAPER, 64), middle(0, 0)),
  ]),
]);

export const order = tile("Scene components: order by height, slant and width", async ({ add, button }) => {
  // UniformScaleCmp reads this width once, as it loads, so it has to be set before the last button
  // is pressed.
  Vq.viewportSize = screen.visibleSize;
  const scene = await add(shelf);
  const figures = scene.getChildByName("figures")!;
  figures.addComponent(YSort);
  for (const node of figures.children) draggable(node);

  const sign = scene.getChildByName("sign")!;
  const skew = sign.addComponent(Skew);
  sign.setSize(420, 200);
  sign.on("touch-move", ({ delta }: Touch) => {
    // A drag of 40 adds 10 degrees. The limit stays clear of 90, where the slope and with it
    // Skew's scale grow without bound; at 60 the scale is already about 2.2.
    skew.skew = clamp(skew.skew + delta.x / 4, -60, 60);
  });
  button("Slant to the left", () => tween(skew).to(0.4, { skew: -30 }).start());
  button("Slant to the right", () => tween(skew).to(0.4, { skew: 30 }).start());
  button("As wide as the screen", () => scene.getChildByName("strip")!.addComponent(UniformScaleCmp));
});
