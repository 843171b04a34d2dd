import { expect, test } from "vitest";
import { openHost } from "../../../../tests/game_a/hosts/open-host";

test("the host asks the game what to share", async () => {
  const { object } = await openHost("alipay", {}, { block: { gameName: "Shop" } });
  expect(object.onShareAppMessage()).toMatchObject({ title: "Shop", desc: "这个小游戏真好玩" });
});
