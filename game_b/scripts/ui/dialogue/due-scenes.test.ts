import { beforeEach, expect, it, vi } from "vitest";
import { assets } from "#engine/assets";
import { Node } from "#engine/node";
import { clock, pick, seededRandom, setRandomSource } from "#engine/time";
import { BUILDING_ID, COMMAND_TYPE, ComponentBase, Core, DATA_NAME, GameUtil, LAYER, UI_PATH } from "../../core";
import { openGame, openScene, pageFor, pass } from "../../core/pages/test-pages";
import { downstairsPage } from "../downstairs/downstairs-page.layout";
import { housePage } from "../house/house-page.layout";
import { dialoguePage2 } from "./dialogue-page2.layout";

const PAGES: Parameters<typeof openScene>[0] = [
  [UI_PATH.HousePage, housePage],
  [UI_PATH.DownstairsPage, downstairsPage],
  [UI_PATH.DialoguePage2, dialoguePage2],
  pageFor(UI_PATH.ShopPage),
];
const { house, downstairs } = BUILDING_ID;
/** Where each scene of this story takes place. */
const SCENES = [house, downstairs, house, house, downstairs, downstairs, house];
const FIRST = 10001;

const { load } = assets;
let isBroken = false;
let played: string[] = [];

/** Does what the game's main scene does. */
class MainScene extends ComponentBase {
  override receiveMessage({ command, data }: Parameters<ComponentBase["receiveMessage"]>[0]): void {
    if (command === COMMAND_TYPE.startDialogue) played.push("begins");
    if (command === COMMAND_TYPE.endDialogue) played.push("ends");
    if (command === COMMAND_TYPE.finishOpenWindowPage && data.uiPath !== UI_PATH.DialoguePage2) GameUtil.showDialogue();
  }
}

async function start(): Promise<void> {
  openScene(PAGES);
  if (played.at(-1) === "begins") played.pop();
  Core.ui.getLayer(LAYER.MAIN_LAYER)!.parent!.addChild(new Node("main")).addComponent(MainScene);
  Core.ui.openPage(LAYER.MAIN_LAYER, UI_PATH.HousePage);
  await pass(1);
}

const windowAt = (name: string) =>
  Core.ui.getLayer(LAYER.WINDOW_LAYER)!.getChildByName(name)?.getComponent(ComponentBase);
const isTold = () => Core.data.get(DATA_NAME.dialogueDataArr).every(({ bFinished }) => bFinished);

/** Reads the scene, or goes where it takes place. */
function follow(): void {
  const way = Core.ui.getLayer(LAYER.MAIN_LAYER)!.getChildByPath("HousePage/asks/$goDownstairsBtn");
  const scene = windowAt("DialoguePage2");
  if (scene) scene.node.emit("touch-end");
  else if (way?.active && !Core.ui.isExistWindowPage()) way.emit("click");
}

async function stray(): Promise<void> {
  isBroken = pick([true, true, false]);
  if (pick([1, 2, 3, 4, 5, 6, 7, 8]) === 1) return start();
  if (windowAt("DialoguePage2") || pick([true, false])) return follow();
  const shop = windowAt("ShopPage");
  if (shop) shop.closePage();
  else Core.ui.openPage(LAYER.WINDOW_LAYER, UI_PATH.ShopPage);
}

beforeEach(async () => {
  await openGame(...PAGES);
  Core.data.set(DATA_NAME.bFirstEnterGame, { value: false });
  const [row] = Core.config.getDialogueConfig(FIRST)!;
  vi.spyOn(Core.config, "getChatConfig").mockReturnValue(null);
  vi.spyOn(Core.config, "getDialogueConfig").mockImplementation((id) => {
    const BuildId = SCENES[Number(id) - FIRST];
    return BuildId && ([1, 2].map((TalkSort) => ({ ...row, DialogueId: id, TalkSort, BuildId })) as never);
  });
  vi.spyOn(assets, "load").mockImplementation(async (kind, address, progress) => {
    const isLost = isBroken && /DialoguePage2|DownstairsPage/.test(address);
    if (isLost) await clock.sleep(pick([0, 1000, 15_000]));
    return isLost ? null : load.call(assets, kind, address, progress);
  });
});

it.each([1, 2, 3, 4, 5, 6])("each scene comes once, as soon as it can be loaded (%i)", async (seed) => {
  setRandomSource(seededRandom(seed));
  played = [];
  GameUtil.createChatOrDialogue(FIRST);
  await start();
  while (!isTold()) {
    for (let steps = pick([1, 2, 3, 5, 8]); steps > 0; steps--) {
      await stray();
      await pass(pick([0, 0.1, 0.5, 2, 6]));
    }
    isBroken = false;
    windowAt("ShopPage")?.closePage();
    for (let waited = 0; !windowAt("DialoguePage2") && !isTold(); waited++) {
      expect(waited).toBeLessThan(40);
      follow();
      await pass(1);
    }
  }
  expect(played).toEqual(SCENES.flatMap(() => ["begins", "ends"]));
});
