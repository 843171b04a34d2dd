import { expect, test, vi } from "vitest";
import { Node, Scene, scenes } from "#engine/node";
import { page } from "#engine/page";
import { loop } from "#engine/time";
import { scriptedHost } from "#tests/hosts";

const failures: Record<string, unknown> = {};
const host = scriptedHost({ failures });
page.setGlobal("wx", host);

test("the ranking is asked for once the login is valid, and not after it was hidden", async () => {
  vi.spyOn(console, "log").mockImplementation(() => {});
  const { RankList } = await import("./rank-list");
  scenes.run(new Scene());
  const { node } = scenes.current.addChild(new Node()).addComponent(RankList);
  await loop.step(0.1);
  expect([RankList.Inst?.node, node.active]).toEqual([node, false]);

  const asked = () => host.calls.splice(0).map(([operation]) => operation);
  const message = { event: "friend", key: "level", data: 128 };
  await RankList.Inst!.show(128);
  expect([node.active, host.calls.at(-1)]).toEqual([true, ["OpenDataContext.postMessage", message]]);
  expect(asked()).toEqual(["checkSession", "getOpenDataContext", "OpenDataContext.postMessage"]);

  for (const failing of [["checkSession"], ["checkSession", "login"]]) {
    for (const operation of failing) failures[operation] = {};
    RankList.Inst!.hide();
    await RankList.Inst!.show(1);
    expect(asked()).toEqual(["checkSession", "login", "getOpenDataContext", "OpenDataContext.postMessage"]);
  }
  const pending = RankList.Inst!.show(2);
  RankList.Inst!.hide();
  await pending;
  expect([node.active, asked()]).toEqual([false, ["checkSession", "login"]]);
});
