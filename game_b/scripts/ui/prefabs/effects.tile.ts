/*
 * Puts the game's effects on a page of their own, where buttons trigger them by hand. `startGame`
 * has to finish first, because the page and the buttons work through `Core`: it loads the tables,
 * creates new data and sets the balance. Then the page is added and its `$` nodes are looked up
 * through a collector. The buttons act on these few shared nodes, so one effect can start while
 * another still runs on the same node.
 */
import { assets, DATA } from "#engine/assets";
import { Label } from "#engine/draw";
import { Skeleton, skeleton } from "#engine/figures";
import { at, picture, shape, text, use } from "#engine/layout";
import type { Node } from "#engine/node";
import { Button } from "#engine/widgets";
import { tile } from "#tools/tile";
import { backdrop, bubble, mainButton, page, sized, TALK, travelButton } from "../../../assets/pieces";
import { DialogMgr } from "../../../FrameWork/dialogs/dialog-mgr";
import { COIN_TYPE, Core, GUIDE_STAGE, Util } from "../../core";
import { ReferenceCollector } from "../../core/pages/reference-collector";
import { initRecordUsers } from "../../core/start-up";
import { menuGold } from "./menu/menu-gold.layout";

/**
 * Shared by the spotlight and the finger. Both end buttons therefore make the same call, and
 * either one finishes the stage.
 */
const STAGE = GUIDE_STAGE.shop;

const ground = page("Ground", {}, [
  backdrop(),
  use(menuGold, { x: 30, y: 40, follow: { y: 0 } }),
  bubble("$talkNd", "", { x: 175, y: 250, w: 400, h: 130, size: 34 }),
  picture("$thingSp", "publicRes://img/itemIcon/120004", at(0, 30, 230, 230)),
  text("$numberLb", "0", sized(TALK, 48), at(0, -130)),
  skeleton("$heroSkel", "figures://hero", { ...at(250, -380), scale: 0.7 }),
  mainButton("$buyBtn", "购买", { x: 80, y: 1130, w: 250 }),
  travelButton("$backBtn", "返回", { x: 420, y: 1130, w: 250 }),
  shape("$blackNd", { ...at(0, 0, 4000, 4000), fill: "#000000", hidden: true }),
]);

/** Loads the tables and starts a new game, without a server and without pages. */
async function startGame(): Promise<void> {
  // Imported at this point, so that the module has run before the lines below replace members of
  // `Core`.
  await import("../../core/fill-core");
  Core.config.loadConfig = async (name) => (await assets.load(DATA, `configs://${name}`)) as unknown[];
  await Promise.all([Core.config.init(), DialogMgr.load()]);
  Core.dialog = DialogMgr;
  Core.data.initData(null);
  Core.audio.init();
  initRecordUsers();
  // Enough for four presses on "Pay", which takes 500 each time.
  Core.coin.set(COIN_TYPE.gold, 2000);
}

export const effects = tile("Effects, coins, the typewriter and the spotlight", async ({ add, button }) => {
  await startGame();
  const root = await add(ground);
  Core.ui.init();
  // The keys below are the layout names without their `$`.
  const rc = root.addComponent(ReferenceCollector);
  const thing = rc.get("thingSp");
  const buy = rc.get("buyBtn", Button);
  // Binds an effect to the item picture. These buttons all change the same node, so an effect
  // starts from whatever state the previous one left.
  const press = (name: string, act: (node: Node) => unknown) => button(name, () => act(thing));

  button("Gain gold", () => Core.coin.modify(COIN_TYPE.gold, 12_345, { flyFromNode: thing, flyNum: 8 }));
  button("Pay", () => Core.coin.modify(COIN_TYPE.gold, -500));
  const wordLb = Util.findComp(rc.get("talkNd"), "words", Label);
  const talk = { wordLb, dialogNode: rc.get("talkNd"), bPlaySound: true, bAutoHide: true };
  button("Type a line", () => Core.printer.init({ ...talk, words: "年轻人，别急，慢慢来。" }));

  let bought = 0;
  // The number shows whether a click gets through to the button, for example while the spotlight
  // or the finger is on it.
  buy.node.on("click", () => (rc.get("numberLb", Label).text = `${++bought}`));
  button("Spotlight", () => {
    Core.guide.init(STAGE);
    Core.guide.openGuidePage(STAGE, buy.node);
  });
  button("End of the spotlight", () => Core.guide.finishGuide(STAGE));
  button("Finger", () => {
    Core.guide.init(STAGE);
    Core.guide.addFingerClick(STAGE, buy.node);
  });
  button("No finger", () => Core.guide.finishGuide(STAGE));

  press("Press", (node) => Util.btnAct(node));
  press("Float", (node) => Util.floatAct(node));
  press("Pulse", (node) => Util.scaleAct(node, { duration: 1.5 }));
  press("Wiggle", (node) => Util.shakeAct(node, { duration: 1.5 }));
  press("Explosion", (node) => Util.shakeEffectAct(node, { duration: 0.3, shakeEffctCoef: 3 }));
  // The shake waits for `completeCb`, so that it follows the blow instead of mixing with it.
  press("Hammer", (node) => Util.hammerAct(node, { angleArr: [0, 50], completeCb: () => Util.shakeAct(node) }));
  press("Fade out", (node) => Util.fadeOutAct(node));
  press("Fade in", (node) => Util.fadeInAct(node));
  press("Drop", (node) => Util.logoDropAct(node));
  press("Stamp", (node) => Util.logoScaleAct(node));
  press("Grey", (node) => Util.setGrayMaterial(node));
  press("Colour", (node) => Util.setNormalMaterial(node));
  press("Turn", (node) => Util.lightTurnAct(node));
  button("All black", () => Util.blackInterlude(rc.get("blackNd"), { startTime: 0.6, delayTime: 0.4 }));
  // Rolls the label that also shows the number of purchases. `bought` is not touched, so the next
  // click on the buy button writes its own count over the result.
  button("Count", () => Util.numRollAct(rc.get("numberLb", Label), 0, 86_400, { bFormatNumUnit: true }));
  button("Wave", () => Util.playSkel(rc.get("heroSkel", Skeleton), 0, "wave", false));
});
