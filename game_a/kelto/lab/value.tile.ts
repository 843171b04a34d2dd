/*
 * Shows how a stone's value arises and how the carvings' hulls fit their pictures. The first tile
 * puts a stone on the bench, draws its layers and hulls once, and then follows the price as the
 * stone is opened. The second draws each preview picture with the hulls derived from it.
 */
import { Label, Sprite } from "#engine/draw";
import { box, middle, part, picture, text } from "#engine/layout";
import { tile } from "#tools/tile";
import { previewPolygons } from "../carving/preview-polygons";
import { KeltoDebugDraw } from "../debug";
import { buildDeepCrackHulls, buildStoneContainmentHull } from "../geometry";
import { JADE_SIZE, JADE_TYPES, JadeRes } from "../jade";
import type { KeltoStone } from "../stone";
import { KELTO_VALUE_EVENT_UPDATED } from "../value";
import { Bench, LETTERS } from "./bench";
import { type LayerName, LayerPicture } from "./layer-pictures";
import { addAssetPools, newStock } from "./stones";

const LAYERS: LayerName[] = ["shape", "jade", "crack"];

export const value = tile("What a stone is worth", { background: "#220a02" }, async (ground) => {
  await addAssetPools(ground);
  const bench = await Bench.open(ground);
  const layers = LAYERS.map((layer, index) =>
    box(layer, {
      ...middle(135 + 240 * index, ground.root.height - 240, 200, 200),
      parts: [part(LayerPicture, { layer })],
    }),
  );
  const panel = await ground.add(box("panel", {}, [text("price", "0", LETTERS, middle(375, 120)), layers]));
  const price = panel.getComponentInChildren(Label)!;
  let number = 6;
  const next = () => {
    const stone = bench.put(newStock(`jade ${++number}`, 0.4));
    const valuer = stone.valueCal!;
    stone.mask!.brushSize = 15;
    // A new stone has sent no value yet, so the price of the one before must be cleared.
    price.text = "0";
    // Each stone brings its own valuer, so the listener is attached anew. It reads the estimate
    // when the event arrives.
    valuer.node.on(KELTO_VALUE_EVENT_UPDATED, () => Object.assign(price, { text: String(valuer.estimatedValue) }));
    for (const layer of panel.getComponentsInChildren(LayerPicture)) {
      layer.show(valuer.layers!);
      // The layers are drawn unrotated, so the pictures take the stone's angle to match it.
      layer.node.angle = stone.node.angle;
    }
    drawHulls(stone);
  };
  next();
  ground.button("Open it", () => bench.mask?.fillShape());
  ground.button("Next stone", next);
});

export const previews = tile("Hulls of the twelve carvings", { background: "#402112" }, async ({ add }) => {
  const pictures = JADE_TYPES.map((type, index) => {
    // Three columns: the twelfth picture, index 11, is in column 2 and row 3, at (620, 980).
    const place = middle(130 + 245 * (index % 3), 170 + 270 * Math.floor(index / 3), JADE_SIZE, JADE_SIZE);
    return picture(type, JadeRes.previewUrl(type), { ...place, scale: 0.54 });
  });
  // The hulls are made from the sprites' frames, so the pictures have to be added and awaited
  // first.
  const sheet = await add(box("previews", {}, pictures));
  KeltoDebugDraw.enabled = true;
  KeltoDebugDraw.drawJadePreviews(
    sheet.children.map((node) => {
      // Each node was named after its carving type, so its name selects the type here.
      const hulls = previewPolygons(node.name, node.getComponent(Sprite)!.frame!);
      return { node, hulls, valid: true, gapMargin: 0 };
    }),
  );
});

/** The interior is in the middle of the stone and not rotated, so its hulls can be drawn in the stone's coordinates. */
function drawHulls(stone: KeltoStone): void {
  const { node, baseShape, maskNode } = stone;
  KeltoDebugDraw.enabled = true;
  KeltoDebugDraw.drawStoneHull(node, buildStoneContainmentHull(baseShape, maskNode!)!);
  // The parts of all cracks are joined into one list, since they share the stone's node.
  KeltoDebugDraw.drawDeepCrackHulls([
    { node, hulls: buildDeepCrackHulls(stone).flatMap((crack) => crack.maskLocalSubHulls) },
  ]);
}
