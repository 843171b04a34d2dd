/*
 * Builds the single scene from bare nodes and a real stone prefab, then plays one long round of
 * buying and selling. The steps share one scene and build on each other: the stone bought by code
 * is the one sold, and the shape chosen at the first sale is what the last checks compare with.
 */
import { expect, test, vi } from "vitest";
import { Sprite } from "#engine/draw";
import { Node } from "#engine/node";
import { KeltoGame } from "../kelto-game";
import { advance, openTestBench } from "../lab/test-bench";
import { KeltoMask } from "../mask";
import { KeltoAssetPool, KeltoStone, MaterialKind } from "../stone";
import { KeltoJadeItem, KeltoPage, KeltoSceneController } from ".";

async function openScene() {
  const { canvas } = await openTestBench();
  // Nodes directly under the canvas start inactive and deeper ones active, so a panel that `shown`
  // reports was turned on by the controller.
  const child = (name: string, parent = canvas) =>
    parent.addChild(Object.assign(new Node(name), { active: parent !== canvas }));
  const [stoneRoot, jadeRoot, buyPanel, processPanel, sellPanel] = ["stone", "jade", "buy", "process", "sell"].map(
    (name) => child(name),
  );
  const stone = stoneRoot.addChild(KeltoGame.inst!.stonePrefab!.instantiate()).getComponent(KeltoStone)!;
  stone.seCount = 10;
  const jadeItem = jadeRoot.addComponent(KeltoJadeItem, {
    assetPool: KeltoAssetPool.inst,
    shapeMaskSprite: child("shape", jadeRoot).addComponent(Sprite),
    jadeContainer: child("pieces", jadeRoot),
    crackContainer: child("cracks", jadeRoot),
  });
  const nodes = { stoneRoot, jadeRoot, buyPanel, processPanel, sellPanel };
  const parts = {
    stone,
    mask: stone.node.getComponentInChildren(KeltoMask),
    jadeItem,
    jadeShapes: KeltoAssetPool.inst!.baseShapes,
  };
  const shop = canvas.addComponent(KeltoSceneController, { ...nodes, ...parts });
  await advance(0);
  // Lists names in the order of `nodes`, which is why the stone comes before its panel in the
  // expectations.
  const shown = () => Object.values(nodes).flatMap(({ active, name }) => (active ? name : []));
  return { shop, jadeItem, shown };
}

test("a stone is bought by its code, and its three dearest pieces are sold", async () => {
  const { shop, jadeItem, shown } = await openScene();
  const warn = vi.spyOn(console, "warn").mockReturnValue();
  // With no stone bought yet, selling must warn once and leave the buying page open.
  shop.enterSell();
  expect([shop.page, shown(), warn.mock.calls.length]).toEqual([KeltoPage.BUY, ["buy"], 1]);

  shop.buyByCode("abc", 1);
  const first = shop.currentStone!;
  shop.buyRandom(1);
  expect(shop.currentStone).not.toEqual(first);
  // Repeating the code after a different stone shows that code and quality alone determine the
  // result, with nothing carried over from the purchase between.
  shop.buyByCode("abc", 1);
  expect([shop.currentStone, shown(), shop.canSell]).toEqual([first, ["stone", "process"], false]);

  // Must precede the sale and the later `setFromStone`, which skips cracks while the flag is off.
  jadeItem.showCracks = true;
  shop.enterSell(1);
  // Works out the values independently of the item: 2000 times the squared scale, dearest first.
  const values = first.ses.map(({ scale }) => 2000 * scale ** 2).sort((a, b) => b - a);
  // With three pieces or fewer, the limit of three would not be put to the test.
  expect(values.length).toBeGreaterThan(3);
  expect(shop.jadeItemValue).toBeCloseTo(values[0] + values[1] + values[2]);
  expect([shown(), jadeItem.jadeContainer!.children.length]).toEqual([["jade", "sell"], 3]);

  // A stone of this quality has no cracks, so some are added.
  const [shallowCracks, deepCracks] = [MaterialKind.CRACK_SHALLOW, MaterialKind.CRACK_DEEP].map((kind) => [
    { ...first.ses[0], kind },
  ]);
  // One crack of each kind gives two nodes. No limit is passed, so this call also shows all colour
  // pieces.
  jadeItem.setFromStone({ ...first, shallowCracks, deepCracks });
  expect(jadeItem.crackContainer!.children.length).toBe(2);

  // Index 99 has no shape: switching ignores it and keeps shape 1, while entering the page again
  // clears `currentShape` but leaves the old frame on the sprite.
  shop.switchShape(99);
  expect(shop.currentShape).toBe(shop.jadeShapes[1]);
  shop.enterSell(99);
  expect([shop.currentShape, jadeItem.shapeMaskSprite!.frame]).toEqual([null, shop.jadeShapes[1]]);
});
