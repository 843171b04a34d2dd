/*
 * Builds a demo tile around a counter with three pictures, a price made of character nodes, and a
 * list of trays. The setup opens the UI, connects an event dispatcher to the net overlay and fills
 * the wallet's tables and save before it adds the buttons. Each button then triggers one effect,
 * either by calling a helper on those nodes or by sending a socket event through the dispatcher.
 */
import { box, buildNodes, middle, picture, text } from "#engine/layout";
import type { Node } from "#engine/node";
import { buildItem, component, list, type UiList } from "#engine/ui";
import { tile } from "#tools/tile";
import { GOLDEN, ON_WOOD, sized, slate } from "../assets/pieces";
import { netOverlay } from "../assets/pieces/net-overlay";
import { TABLES } from "../assets/resources/tables";
import { DATAHelper, GameData, gEvents, ResConfig, startUpEvents, Vq } from "../framework";
import { ResManager } from "../framework/wallet/res-manager";
import { EventDispatcher, NetEvent, type NetManager, VqCommon } from "../sdk";
import { NetWorkTips } from "../sdk/net/network-tips";
import { hideAllWindows, ObjCharFactory, ObjText } from "../ui";
import { openUi } from "../ui/tile-ground";
import { Snippet } from "./globals";

/**
 * Used as picture names, as resource paths and for the lookup by name in the tile, so an entry has
 * to be valid for all three.
 */
const THINGS = ["gold", "diamond", "energy"];

const thing = (name: string, x: number, y: number) => picture(name, `resources://${name}`, middle(x, y, 120));
const tray = (name: string) => component("", { w: 190, h: 190 }, [slate({ w: 190, h: 190 }), thing(name, 95, 95)]);

/**
 * The pictures are centred at x = 185, 375 and 565, which puts the middle one at the centre of the
 * slate (60 + 630 / 2 = 375).
 */
const counter = box("counter", {}, [
  picture("", "kelto://places/counter"),
  slate({ x: 60, y: 300, w: 630, h: 380 }),
  THINGS.map((name, index) => thing(name, 185 + 190 * index, 410)),
  box("price", { x: 375, y: 570 }),
  text("", `<outline color=#000000 width=5>${Snippet.autoRichTextNumber("+10  -2.5%")}</outline>`, sized(ON_WOOD, 56), {
    ...middle(375, 1000),
    rich: true,
  }),
]);

function showPrice(parent: Node): ObjText {
  // The factory is shared, so its hooks are set before the first `ObjText` is created.
  ObjCharFactory.gen = (charCode) => {
    const viewObj = buildNodes(text("", String.fromCharCode(charCode), sized(GOLDEN, 96), middle(0, 0)));
    return { viewObj, charCode, width: 62, height: 96 };
  };
  ObjCharFactory.return = ({ viewObj }) => viewObj?.destroy();
  const price = new ObjText("980");
  parent.addChild(price.rootObj);
  return price;
}

/** Returns the event dispatcher that the overlay listens to. */
async function showOverlay(canvas: Node, add: (layout: typeof netOverlay) => Promise<Node>): Promise<EventDispatcher> {
  const events = new EventDispatcher();
  Vq.config.game = { version: "", package: "", useWebSocket: true };
  // Only `netTips` is provided; the cast hides that the other members of a `NetManager` are
  // undefined here.
  VqCommon.login.net = { netTips: new NetWorkTips(events) } as NetManager;
  (await add(netOverlay)).reparent(canvas);
  // Sent last, when the tips and the overlay are both in place.
  startUpEvents.emit(gEvents.on_net_connect_end);
  return events;
}

export const effects = tile("Blinks, shakes, the net overlay and the wallet", async ({ canvas, add, button }) => {
  const scene = await add(counter);
  await openUi(canvas);
  const [gold, diamond, energy] = THINGS.map((name) => scene.getChildByName(name)!);
  const price = showPrice(scene.getChildByName("price")!);
  // Three trays and two gaps take 3 * 190 + 2 * 20 = 610 of the 630 units, so the row fits without
  // scrolling.
  const wares = list("", { x: 60, y: 1100, w: 630, h: 190, columns: 3, gap: 20, scrolls: false }, THINGS.map(tray));
  const shelf = Vq.gui.getParent(0).addChild(buildItem(wares)) as UiList;
  const connection = await showOverlay(canvas, add);
  ResConfig.fill(TABLES["config/ResConfig"]);
  DATAHelper.datas[0] = new GameData.SaveInfo();

  button("Shake, red, white, count", () => {
    // 45 random offsets at 30 per second, each at most 12 units either way on both axes; then the
    // node returns home.
    Snippet.shakeNode(gold, 1.5, 24);
    Snippet.blinkRed(diamond, 3);
    // The text itself holds the count: the first press turns 980 into 1015, which also adds a
    // fourth digit.
    price.text = String(Number(price.text) + 35);
    return Snippet.blinkWhite(energy, 1.5);
  });
  button("Bounce", () => Snippet.bounceList(shelf, 0.4));
  button("Connecting", () => connection.dispatchEvent(NetEvent.SOCKET_CONNECTING));
  button("Lost", () => connection.dispatchEvent(NetEvent.SOCKET_CLOSE));
  button("Short of gold", () => {
    // The two buttons above may have left the overlay in a disconnected state, so a connection is
    // reported before the payment.
    connection.dispatchEvent(NetEvent.SOCKET_CONNECTED);
    return ResManager.Inst.payGold(50);
  });
  button("Short of diamonds", () => {
    hideAllWindows();
    return ResManager.Inst.paytDiamond(50);
  });
});
