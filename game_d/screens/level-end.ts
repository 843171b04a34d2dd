import type { StageNode } from "#engine/stage";
import { GlobalData } from "../global";
import { douyin, TtAdapter } from "../hosts/douyin";
import { modelOfLevel } from "../levels";
import { level } from "./level-ui";
import { alternativeButton, badge, coin, onlyOn, ribbon, rises, shakeHead } from "./pieces";
import { sign } from "./sign";

export const SHARE_GOLD = 1000;

// The small term compensates for floating-point errors: 0.29 * 100 is slightly less than 29.
export const percentOf = (score: number) => Math.floor(100 * score + 1e-9);
export const completion = (score: number) => `完成度: ${percentOf(score)}%`;

/** The caller must save the record. */
export function advanceLevel(): void {
  const { data } = GlobalData;
  data.level++;
  data.lastlevel = modelOfLevel(data.level);
}

export function startLevel(): void {
  level.ui.close("_finish");
  level.ui.startgame();
}

/** Skips the offer of a trial skin, which would otherwise hide the banner and start the recording. */
export function startLevelAtOnce(): void {
  startLevel();
  GlobalData.hidebanner();
  TtAdapter.GameRecorder_Start();
}

export function goHome(): void {
  startLevel();
  level.ui.open("_menu");
  level.ui.open("_gamebox");
  sign.instance.init();
}

/** Without a recorder there is nothing to share, so no reward is granted. */
export function shareRecording(origin: number, button: StageNode): void {
  TtAdapter.Lptype = origin;
  if (TtAdapter.gameRecorder) TtAdapter.GameRecorder_Release();
  else shakeHead(button);
}

/** The static ribbon of a result panel. It has the same position as the one that counts up with the bar. */
export const scoreRibbon = (kind: "won" | "lost", name = "title") =>
  ribbon("", { name, label: "score", isStill: true, kind });

/** The lowest row of buttons, which both result panels have. */
export const alternativeButtons = (name: string, said: string) => [
  badge("back", "主页", "ui/icon-house.png", { x: 112, y: 1377, parts: [rises(260)] }),
  alternativeButton(name, 1385, said, { parts: [rises(220)] }),
  badge(
    "share",
    "分享录屏",
    "ui/sign-share.png",
    { x: 638, y: 1377, tone: "mint", breath: 0.001, parts: [rises(260), onlyOn(douyin)] },
    [coin(40, 40, 34)],
  ),
];
