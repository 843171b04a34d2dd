import { beforeEach, expect, it, vi } from "vitest";
import { Label } from "#engine/draw";
import { clock } from "#engine/time";
import {
  type ChapterRow,
  COMMAND_TYPE,
  ComponentBase,
  Core,
  DATA_NAME,
  Dao,
  type DialogueData,
  GameUtil,
  LAYER,
  UI_PATH,
} from "../../core";
import { shownWith } from "../../core/pages/arrivals";
import { openGame, pass } from "../../core/pages/test-pages";
import { dialoguePage } from "./dialogue-page.layout";
import { dialoguePage2 } from "./dialogue-page2.layout";
import { plotDialoguePage } from "./plot-dialogue-page.layout";

const RING = 9001;
/** Scenes at home: one ends with a narration and a gift, the other begins with a narration. */
const [EVENING, MORNING] = [10002, 10004];

const page = () => Core.ui.getLayer(LAYER.WINDOW_LAYER)!.getComponentInChildren(ComponentBase);
const words = (key = "dialogLb") => page()!.rc.get(key, Label).text;
const isShown = (key: string) => page()!.rc.get(key).active;
const tap = () => page()!.node.emit("touch-end");

async function play(dialogueId: number, path: string = UI_PATH.DialoguePage2): Promise<DialogueData> {
  const known = Core.data.get(DATA_NAME.dialogueDataArr).at(-1);
  const dialogueData = known ?? { dialogueId, bFinished: false };
  Core.data.set(DATA_NAME.dialogueDataArr, { value: [dialogueData] });
  (await Core.ui.openPage(LAYER.WINDOW_LAYER, path))!.init({ data: { dialogueData } });
  return dialogueData;
}

beforeEach(async () => {
  await openGame(
    [UI_PATH.DialoguePage, dialoguePage],
    [UI_PATH.DialoguePage2, dialoguePage2],
    [UI_PATH.PlotDialoguePage, plotDialoguePage],
  );
  await pass();
});

it("has room for each line at full size, and while it is typed", async () => {
  await play(EVENING);
  const rows = [...Core.config.get("Dialogue").values()].flat();
  const small = rows.filter(({ TalkNpc, Text }) => {
    const label = page()!.rc.get(TalkNpc ? "dialogLb" : "blackLb", Label);
    if (TalkNpc) label.node.width = TalkNpc === Dao.selfNpcId ? 450 : 690;
    return [Text!, Text!.slice(0, 14)].some((words) => {
      label.text = words;
      const { scale, letters } = label.layOut();
      return scale < 1 || letters.length < words.length;
    });
  });
  expect(small).toEqual([]);
});

it("tells the page below to hide who speaks here only when it is visible", async () => {
  const isTold = () => Core.mc.countOf(COMMAND_TYPE.startDialogue) > before;
  const before = Core.mc.countOf(COMMAND_TYPE.startDialogue);
  await play(EVENING);
  shownWith(clock.sleep(1000));
  await pass(0.9);
  expect([isTold(), page()!.node.visible]).toEqual([false, false]);
  await pass(0.2);
  expect([isTold(), page()!.node.visible]).toEqual([true, true]);
});

it("shows each line once despite fast taps, and ends automatically after a narration", async () => {
  const dialogue = await play(EVENING);
  const seen: string[] = [];
  for (let i = 0; i < 18; i++) {
    tap();
    seen.push(words());
  }
  const rows = Core.config.getDialogueConfig(EVENING)!;
  expect(seen.filter((text) => text.length > 1)).toEqual(rows.slice(0, 9).map(({ Text }) => Text));
  tap();
  tap();
  expect([words("blackLb"), isShown("skipNd")]).toEqual([rows[9].Text, true]);
  await pass(0.9);
  expect(dialogue.bFinished).toBe(false);
  await pass(1.2);
  expect([dialogue.bFinished, page()]).toEqual([true, null]);
});

it("shows who speaks next behind a narration that is about to open", async () => {
  await play(MORNING);
  await pass(1.1);
  expect(isShown("dialogNd")).toBe(false);
  tap();
  expect([isShown("blackNd"), isShown("npcSkel"), isShown("dialogNd")]).toEqual([true, true, true]);
});

it("gives nothing twice after an interruption", async () => {
  await play(MORNING);
  const readToRing = async () => {
    await pass(8);
    while (!words().startsWith("我妈的")) tap();
    return Core.data.getItem(RING).itemNum;
  };
  expect(await readToRing()).toBe(1);
  Core.ui.closePage(UI_PATH.DialoguePage2);
  await pass();
  await play(MORNING);
  expect(words("blackLb")).toBe("");
  expect(await readToRing()).toBe(1);
});

it("keeps the last figure visible while the player replies", async () => {
  const [uncle, hero, aunt] = [3002, 1001, 3001];
  const [row] = Core.config.getDialogueConfig(10001)!;
  const rows = [uncle, hero, aunt].map((TalkNpc) => ({ ...row, TalkNpc }));
  vi.spyOn(Core.config, "getDialogueConfig").mockReturnValue(rows);
  await play(10001);
  const heights = rows.map(() => {
    const { y } = page()!.rc.get("npcSkel");
    tap();
    tap();
    return y;
  });
  expect(heights).toEqual([-240, -240, -600]);
});

it("keeps a line that another text would replace", async () => {
  await play(10001);
  const [{ Text }] = Core.config.getDialogueConfig(10001)!;
  Core.printer.stop(true);
  expect([words(), isShown("dialogNd"), isShown("skipNd")]).toEqual([Text, true, true]);
  Core.printer.init({ words: "别处有人说话" });
  Core.printer.stop(true);
  expect([words(), isShown("dialogNd")]).toEqual([Text, true]);
});

it("shows a line as fast as its voice, and calls back before it closes", async () => {
  Core.audio2 = { playSound: async () => 2, stopEffect: vi.fn() } as never;
  const plotConfigArr = Core.config
    .get("Chapter")
    .filter(({ Id, Type }) => Id === 3 && Type === 2)
    .slice(0, 2);
  const [first, second] = plotConfigArr as ChapterRow[];
  const order: string[] = [];
  vi.spyOn(Core.mc, "sendCustomMessage").mockImplementation((...[, command]: unknown[]) => {
    if (command === COMMAND_TYPE.finishPlotDialogue) order.push(`message, closing: ${page()?.bOnClose}`);
  });
  GameUtil.showPlotDialogue(plotConfigArr, () => order.push(`opener, closing: ${page()?.bOnClose}`));
  await pass(1);
  expect(words().length / first.Text.length).toBeCloseTo(0.5, 1);
  await pass(1.1);
  expect([words(), isShown("skipNd")]).toEqual([first.Text, true]);
  tap();
  // Tapped again before the next line's voice has been loaded.
  tap();
  expect(words()).toBe(second.Text);
  tap();
  expect([order, plotConfigArr]).toEqual([["opener, closing: false", "message, closing: true"], []]);
});

it.each([
  [0, [-1, 1]],
  [1, [1, -1]],
])("the older dialogue page shows the portrait on the speaker's side (mirrored: %d)", async (mirrored, sides) => {
  vi.spyOn(Core.config, "getConstantConfig").mockReturnValue(mirrored as never);
  const dialogue = await play(10001, UI_PATH.DialoguePage);
  const sideOf = (key: string) => Math.sign(page()!.rc.get(key).x);
  const seen = [sideOf("npcNd")];
  tap();
  tap();
  seen.push(sideOf("npcNd"));
  expect([seen, sideOf("dialogLb")]).toEqual([sides, -sides[1]]);
  while (!dialogue.bFinished) tap();
  expect(words()).not.toBe(Core.config.getDialogueConfig(10001)!.at(-1)!.Text);
});
