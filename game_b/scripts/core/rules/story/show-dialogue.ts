import { page } from "#engine/page";
import { clock } from "#engine/time";
import { Core } from "../../core";
import { LAYER } from "../../layer";
import { startWhenShown } from "../../pages/arrivals";
import type { DialogueData } from "../../save/records";
import type { ChapterRow } from "../../tables/rows";
import { UI_PATH } from "../../ui-path";
import { isOnBuilding } from "./on-building";
import { buildingOfDialogue, waitingDialogue } from "./story-records";

const SETTLING_MS = 50;
const DELAY_MS = 500;

/** Prevents duplicates, since a single event may call this several times. */
let isSettling = false;
let playing: DialogueData | undefined;

/** Plays the waiting dialogue, if the player is at its building. */
export async function showDialogue({ bDelay = true } = {}): Promise<void> {
  if (isSettling) return;
  isSettling = true;
  clock.after(SETTLING_MS, () => {
    isSettling = false;
  });
  // The player first sees the page on which it takes place.
  if (bDelay) await new Promise<void>((done) => startWhenShown(() => clock.after(DELAY_MS, done)));
  const dialogueData = waitingDialogue();
  if (!dialogueData || !canPlay(dialogueData)) return;
  const dialoguePage = await Core.ui.openPage(LAYER.WINDOW_LAYER, UI_PATH.DialoguePage2, {
    about: dialogueData,
    isWanted: () => canPlay(dialogueData),
    retries: true,
  });
  if (!dialoguePage) return;
  playing = dialogueData;
  dialoguePage.init({ data: { dialogueData } });
}

/** Opens the window for voiced lines, which are independent of the sequence of chats and dialogues. */
export async function showPlotDialogue(plotConfigArr: ChapterRow[], completeCb?: () => unknown): Promise<void> {
  const dialoguePage = await Core.ui.openPage(LAYER.WINDOW_LAYER, UI_PATH.PlotDialoguePage, { about: plotConfigArr });
  dialoguePage?.init({ data: { plotConfigArr }, completeCb });
}

function canPlay(dialogue: DialogueData): boolean {
  const isRunning = playing === dialogue && Core.ui.isExistPage(UI_PATH.DialoguePage2);
  return !isRunning && !dialogue.bFinished && isOnBuilding(buildingOfDialogue(dialogue.dialogueId));
}

/** Whether to play the opening story. It is skipped if the URL ends with "?0". */
export function isShowPlot(): boolean {
  const isShown = !page.address.includes("?0");
  console.log("isShowPlot: ", isShown);
  return isShown;
}
