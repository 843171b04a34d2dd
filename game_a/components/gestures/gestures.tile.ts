import { Label } from "#engine/draw";
import { box, middle, picture, text } from "#engine/layout";
import { clamp, type Point } from "#engine/math";
import type { Node } from "#engine/node";
import { random, tween } from "#engine/time";
import { type TileGround, tile } from "#tools/tile";
import { ON_WOOD, sized } from "../../assets/pieces";
import { TimeManager, Vq } from "../../framework";
import { openUi } from "../../ui/tile-ground";
import { nodeGesture } from "./node-gesture";
import { uiGesture } from "./ui-gesture";

const NIGHT = { background: "#1a2238" };
const HINT = "Pan, pinch or hold";

const STARS = [
  [90, 150, 60],
  [240, 330, 36],
  [400, 120, 44],
  [660, 520, 50],
  [70, 620, 40],
  [600, 980, 34],
  [150, 1060, 52],
];

const evening = box("evening", {}, [
  picture("", "kelto://shop/moon", middle(590, 200, 300)),
  STARS.map(([x, y, size]) => picture("", "kelto://stone/glint", middle(x, y, size))),
  box("lantern", { ...middle(375, 700, 400, 560) }, [
    picture("glow", "resources://ui/glow", { ...middle(200, 290, 900), alpha: 0.4 }),
    picture("", "logo://lantern", middle(200, 270, 250)),
  ]),
  text("told", HINT, sized(ON_WOOD, 40), middle(375, 1290)),
]);

interface Heard {
  on(event: string, listener: (...args: never[]) => unknown): unknown;
}

/** `down` is 1 if a pan's y coordinate increases downwards, otherwise -1. */
async function follow({ add }: TileGround, listen: (lantern: Node) => Heard | Promise<Heard>, down: 1 | -1) {
  const scene = await add(evening);
  const [lantern, told] = [scene.getChildByName("lantern")!, scene.getChildByName("told")!.getComponent(Label)!];
  const glow = lantern.getChildByName("glow")!;
  const gestures = await listen(lantern);
  const tell = (event: string, does: (...args: never[]) => unknown = () => {}) =>
    gestures.on(event, (...args: never[]) => {
      told.text = event;
      does(...args);
    });
  tell("touch");
  tell("key");
  tell("pan", ({ x, y }: Point) => lantern.setPosition(lantern.x + x, lantern.y - down * y));
  tell("zoom", (change: number) => lantern.setScale(clamp(lantern.scaleX * (1 + change / 400), 0.4, 2.5)));
  tell("hold", () => {
    glow.opacity = 215 + 40 * random();
  });
  gestures.on("off", () => {
    told.text = HINT;
    tween(glow).to(0.6, { opacity: 102 }).start();
  });
}

export const onNode = tile("Scene components: gestures on a node", NIGHT, (ground) =>
  follow(
    ground,
    (lantern) => {
      Vq.timer = ground.canvas.addComponent(TimeManager);
      lantern.addComponent(nodeGesture);
      return lantern;
    },
    -1,
  ),
);

export const onUi = tile("Scene components: gestures on the UI", NIGHT, (ground) =>
  follow(
    ground,
    async () => {
      await openUi(ground.canvas);
      return new uiGesture().ev;
    },
    1,
  ),
);
