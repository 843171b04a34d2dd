import { ALL_LAYERS, Camera, Frame, RenderTexture, Sprite } from "#engine/draw";
import type { Touch } from "#engine/input";
import { box, middle, picture, text } from "#engine/layout";
import { type ComponentClass, Node } from "#engine/node";
import { buildItem, component } from "#engine/ui";
import { tile } from "#tools/tile";
import { CAPTION, slate } from "../../assets/pieces";
import { Vq } from "../../framework";
import { openUi } from "../../ui/tile-ground";
import { draggable } from "../draggable";
import { EffectCamera, FixOrtho, UITopCam } from "./ortho-cameras";
import { uiCamera } from "./ui-camera";

const shop = component("shop", { w: 750, h: 1334 }, [
  picture("", "kelto://places/counter"),
  ["gold", "diamond", "energy"].map((name, index) =>
    picture(name, `resources://${name}`, middle(165 + 210 * index, 930, 120)),
  ),
]);

/** Layer of the sprites that show the cameras' pictures: the cameras don't render it. */
const FINDERS = 1 << 20;
const SIDE = 210;

const finder = (name: string, index: number) =>
  box(name, { ...middle(135 + 240 * index, 1160, SIDE, SIDE), layer: FINDERS }, [
    slate({ x: -8, y: -8, w: SIDE + 16, h: SIDE + 66 }),
    picture("view", null, { w: SIDE, h: SIDE }),
    text("", name, CAPTION, middle(SIDE / 2, SIDE + 26)),
  ]);

const desk = box("desk", {}, [
  picture("", "kelto://places/counter"),
  picture("", "kelto://shop/cushion", middle(375, 700, 640)),
  picture("", "kelto://res/加工/long_ui", middle(375, 640, 330)),
  picture("", "kelto://res/加工/hulu_ui", middle(140, 900, 200)),
  picture("", "kelto://shop/stone", middle(620, 920, 220)),
  picture("lens", "kelto://shop/lens", { ...middle(375, 640, 220), layer: FINDERS }),
  ["FixOrtho", "EffectCamera", "UITopCam"].map(finder),
]);

export const heights = tile("Scene components: cameras of a fixed height", async ({ canvas, add }) => {
  const scene = await add(desk);
  const lens = draggable(scene.getChildByName("lens")!);
  const whole = { halfHeight: canvas.height / 2, layers: ALL_LAYERS };
  const screenEye = canvas.parent!.addChild(new Node("eye")).addComponent(Camera, whole);
  screenEye.node.position = canvas.worldPosition;

  const cameraFor = (parent: Node, name: string, Class: ComponentClass) => {
    const target = new RenderTexture(2 * SIDE, 2 * SIDE);
    scene.getChildByPath(`${name}/view`)!.getComponent(Sprite)!.frame = new Frame(target, { density: 2 });
    const eye = parent.addChild(new Node(name));
    eye.addComponent(Camera, { target, layers: ~FINDERS });
    return eye.addComponent(Class);
  };
  Object.assign(cameraFor(lens, "FixOrtho", FixOrtho), { ortho_height: 90 });
  const wide = lens.addChild(new Node("wide"));
  wide.addComponent(Camera, { halfHeight: 260, target: new RenderTexture(1, 1) });
  cameraFor(wide, "EffectCamera", EffectCamera);
  const page = lens.addChild(new Node("page"));
  page.setSize(750, 1334);
  cameraFor(page, "UITopCam", UITopCam);
});

export const viewCamera = tile("Scene components: a camera over a view", async ({ canvas, add, button }) => {
  // Only loads the textures. The view itself is shown by the UI.
  (await add(shop)).destroy();
  await openUi(canvas);
  const view = Vq.gui.getParent(0).addChild(buildItem(shop));
  const camera = new uiCamera(view);
  camera.lerp_rate = 0.12;
  camera.enableUpdate();
  canvas.on("touch-move", ({ delta }: Touch) => {
    camera.pan(delta.x, -delta.y);
    camera.clamp();
  });
  button("Closer", () => camera.zoom_by_pivot(375, 667, 1.5));
  button("To the diamond", () => camera.to_target_state(375, 930, 2.4, 0.12));
  button("Shake", () => camera.shake(1, 24));
  button("All of it", () => camera.to_target_state(375, 667, 1, 0.12));
});
