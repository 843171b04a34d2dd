import { box, middle, picture } from "#engine/layout";
import { Node } from "#engine/node";
import { tile } from "#tools/tile";
import { JADE_ROWS } from "../jade";
import { KeltoGame } from "../kelto-game";
import { addAssetPools, newStock } from "../lab/stones";
import { CarvingShadow } from "./carving-shadow";
import { cutJade } from "./cut-jade";

const SCALE = 0.54;

/** Each is cut from another part of a stone. */
export const jades = tile("The twelve jades", async (ground) => {
  await addAssetPools(ground);
  await ground.add(picture("", "kelto://places/stall", { x: -75, y: -480, w: 900, h: 2440 }));
  const prefabs = { jadePrefab: KeltoGame.inst!.jadePrefab!, stonePrefab: KeltoGame.inst!.stonePrefab! };
  const row = (index: number) => 200 + Math.floor(index / 3) * 310;
  const places = await Promise.all(
    JADE_ROWS.map(({ type }, i) => ground.add(box(type, middle(135 + (i % 3) * 240, row(i))))),
  );

  function cutFrom(seed: string, quality: number): Promise<unknown> {
    const stone = { ...newStock(seed, quality), skinned: true, scale: 1 };
    const stoneWorld = { x: 0, y: 0, rot: 0, scale: 1.3 };
    const cuts = JADE_ROWS.map(({ type }, i) => {
      const jadeWorld = { x: 60 * Math.cos(i), y: 45 * Math.sin(i), rot: i * 50, scale: SCALE };
      places[i].destroyAllChildren();
      const shadow = places[i].addChild(new Node("shadow")).addComponent(CarvingShadow);
      return [
        shadow.cast(type, SCALE),
        cutJade(places[i], { type, stone, stoneWorld, jadeWorld }, prefabs).whenReady(),
      ];
    });
    return Promise.all(cuts.flat());
  }

  await cutFrom("jade263", 0.95);
  ground.button("From a poor stone", () => cutFrom("b", 0.25));
});
