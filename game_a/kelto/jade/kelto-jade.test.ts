import { expect, test, vi } from "vitest";
import { Frame, Sprite, Texture } from "#engine/draw";
import { Node } from "#engine/node";
import { JadeRes, KeltoJade } from "./index";

test("the last requested type is shown, even if another one finishes loading later", async () => {
  const deliveries: (() => void)[] = [];
  const texture = Texture.fromBytes(new Uint8Array(4), 1, 1);
  vi.spyOn(JadeRes, "loadSpriteFrame").mockImplementation(
    (name) => new Promise((answer) => deliveries.push(() => answer(new Frame(texture, { name })))),
  );
  const root = new Node();
  const sprites = ["mask", "light", "outline"].map((name) => root.addChild(new Node(name)).addComponent(Sprite));
  const jade = root.addComponent(KeltoJade);

  jade.setType("shouzhuo");
  const overtaken = jade.whenReady();
  jade.setType("long");
  for (const deliver of deliveries.splice(0).toReversed()) deliver();
  await Promise.all([overtaken, jade.whenReady()]);
  expect(sprites.map(({ frame }) => frame?.name)).toEqual(
    ["ditu", "gaoguang", "mianbian"].map((suffix) => `kelto://res/加工/long_${suffix}`),
  );

  jade.setType("long");
  expect(deliveries).toEqual([]);
});
