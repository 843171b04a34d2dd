import { Canvas, Frame, Sprite, screen, Texture } from "#engine/draw";
import { Node, scenes } from "#engine/node";
import { loop } from "#engine/time";
import { KeltoMask } from "../../../game_a/kelto/mask";
import type { Side } from "../side";
import * as picture from "./picture";

const { SIDE, TICKS_PER_FRAME } = picture;

/** The mask of the jade shop, used in the same way as in the workshop and by the price calculation. */
export default (async (container) => {
  await screen.open({ container, background: picture.BACKGROUND });
  screen.setDesignSize(picture.WIDTH, picture.HEIGHT);
  const root = scenes.current.addChild(new Node()).addComponent(Canvas).node;
  const shape = root.addChild(new Node());
  shape.visible = false;
  const node = root.addChild(new Node());
  node.setSize(SIDE, SIDE);
  node.setScale(picture.SCALE);
  const mask = node.addComponent(KeltoMask, {
    maskSprite: node.addComponent(Sprite, { sizing: "node" }),
    shapeRef: shape.addComponent(Sprite),
    brushSize: picture.BRUSH.radius,
    brushHardness: picture.BRUSH.alpha,
    // Disables the mask's own readbacks for the fill rate, which the other side doesn't have.
    sampleInterval: Number.MAX_SAFE_INTEGER,
  });
  mask.applyBaseShape(new Frame(Texture.fromImage(picture.paintShape())), SIDE, SIDE);
  mask.setExternalPaintInput(true);
  mask.setEditingEnabled(true);

  return (frame) => {
    if (frame % picture.FRAMES_PER_STONE === 0) mask.clear();
    for (let tick = frame * TICKS_PER_FRAME; tick < (frame + 1) * TICKS_PER_FRAME; tick++) {
      mask.paintAtWorld(node.toWorld(picture.finger(tick)));
      loop.tick(1 / 60);
    }
    mask.buildValuationGrid();
  };
}) satisfies Side;
