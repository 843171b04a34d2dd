import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { Camera, Canvas } from "#engine/draw";
import { box, buildNodes, SCENE } from "#engine/layout";
import { Node, scenes } from "#engine/node";
import { host, page } from "#engine/page";
import { loop } from "#engine/time";
import { netOverlay } from "../../assets/pieces/net-overlay";
import { EventDispatcher, NetEvent, type NetManager, VqCommon } from "../../sdk";
import { NetWorkTips } from "../../sdk/net/network-tips";
import { openScene } from "../../ui/test-ground";
import { CommonSaveData, GameStateBase, gEvents, StateBinder, startUpEvents, Vq } from "..";
import { GlobalErrorHandler } from "./global-error-handler";
import { NetWorkTipsCmp } from "./net-work-tips-cmp";
import { StandaloneLauncher } from "./standalone-launcher";

const errors = vi.spyOn(console, "error").mockImplementation(() => {});
const entered = vi.fn();
let canvas: Node;

@StateBinder("yard")
class Yard extends GameStateBase {
  readonly bundle = "yard";
  protected override _sceneName = "Yard";
  protected _doEnterState = entered;
  protected _doDestroy(): void {}
}

beforeEach(() => {
  vi.spyOn(console, "log").mockImplementation(() => {});
  canvas = openScene("yard", [SCENE.at({ Yard: box("Yard") })]);
  Vq.config.game = { version: "1.2", package: "", useWebSocket: true };
  errors.mockClear();
});

afterEach(() => {
  host.id = "DESKTOP_BROWSER";
  vi.unstubAllGlobals();
  vi.unstubAllEnvs();
});

test("the overlay shows the state of the connection, and removes its listeners when it is destroyed", async () => {
  const events = new EventDispatcher();
  const netTips = new NetWorkTips(events);
  VqCommon.login.net = { netTips } as NetManager;
  const tips = canvas.addChild(buildNodes(netOverlay)).getComponent(NetWorkTipsCmp)!;
  startUpEvents.emit(gEvents.on_net_connect_end);
  const steps = [
    [NetEvent.SOCKET_CONNECTED, 0.1, false, false, false],
    [NetEvent.RPC_CALL_START, 0.1, true, false, false],
    [NetEvent.RPC_CALL_END, 0.5, false, false, false],
    [NetEvent.RPC_CALL_START, 0.3, true, true, false],
    [NetEvent.SOCKET_CLOSE, 0.1, true, false, "网络连接异常"],
    [NetEvent.NET_STATUS_LOGOUT, 0.1, true, false, "账号异地登录"],
    [NetEvent.SOCKET_CONNECTING, 0.5, true, true, false],
  ] as const;
  for (const [event, seconds, ...look] of steps) {
    events.dispatchEvent(event);
    await loop.step(seconds);
    expect([tips.block.enabled, tips.circleNode.active, tips.errorNode.active && tips.errorLabel.text]).toEqual(look);
  }
  expect(tips.circleNode.angle).toBeCloseTo(-180);
  tips.node.destroy();
  await loop.step(0.1);
  expect(netTips.onClosed).toBeUndefined();
});

test("in a browser an unhandled failure is logged field by field, from the registration to the end", async () => {
  const window = new EventTarget();
  vi.stubGlobal("addEventListener", window.addEventListener.bind(window));
  vi.stubEnv("DEV", false);
  const fail = () =>
    window.dispatchEvent(Object.assign(new Event("unhandledrejection", { cancelable: true }), { reason: "x" }));
  const handler = canvas.addComponent(GlobalErrorHandler);
  fail();
  handler.registerMultiPlatformErrorListener();
  expect(fail()).toBe(false);
  handler.destroy();
  await loop.step(0.1);
  fail();
  const lines = errors.mock.calls.flat();
  expect(lines.slice(0, 4)).toEqual([
    "platform：浏览器",
    "type：异步Promise错误",
    "message：未知错误",
    "stack：无调用栈信息",
  ]);
  expect(lines).toHaveLength(7);
});

test("errors are passed to the host's logger, if there is one", async () => {
  const tt = { onError: vi.fn(), offError: vi.fn(), error: vi.fn(), getLogManager: () => tt };
  vi.stubGlobal("tt", tt);
  host.id = "BYTEDANCE_MINI_GAME";
  Object.assign(VqCommon.platform, { sdk: { openId: "p7" } });
  canvas.addComponent(GlobalErrorHandler).registerMultiPlatformErrorListener();
  tt.onError.mock.calls[0][0](new Error("cracked"));
  expect(JSON.parse(tt.error.mock.calls[0][0])).toMatchObject({
    platform: "抖音小游戏",
    message: "cracked",
    version: "1.2",
    openid: expect.stringMatching(/^[0-9a-f]{32}$/),
  });
  expect(errors.mock.calls.join()).not.toContain("p7");
  canvas.destroy();
  await loop.step(0.1);
  expect(tt.offError.mock.calls).toEqual(tt.onError.mock.calls);
});

test("a scene without a canvas starts its state once, with separate records", async () => {
  canvas.destroy();
  const launch = () => scenes.current.addChild(new Node()).addComponent(StandaloneLauncher, { stateName: "yard" });
  launch();
  await loop.step(1);
  launch();
  await loop.step(1);
  expect([Vq.logic.state instanceof Yard, entered.mock.calls.length, page.global("Vq") === Vq]).toEqual([
    true,
    1,
    true,
  ]);
  expect(CommonSaveData.SAVE_NAME).toBe(`standalone@com.vq.standalone.yard_${Vq.sdk.openId}_common`);
  expect([scenes.current.name, scenes.current.getComponentsInChildren(Canvas).length]).toEqual(["Yard", 1]);
  expect(Vq.gui.UICamera).toBeInstanceOf(Camera);
});
